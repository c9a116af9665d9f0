import { bigFace, bubble, bust, button, cardLayer, cloud, group, placeCard, rect, states, withFace } from '#draw';

/** The gloom on his face, to be wiped off. */
const gloom = [cloud(116, 'grey').ink().at(-44, 52), cloud(136, 'stone').ink().at(38, 60)];

export const pictures = {
  office: placeCard('office'),
  /** Wears the face of the gloomy picture over it, so that only the clouds fade. */
  role: bust('dad', 210, { face: 'worry' }),
  /** The desk that he sits at, down to the card's lower edge. */
  desk: cardLayer(rect(540, 330, 'tan').at(0, -290).ink(), rect(540, 26, 'sandDeep').at(0, -122).ink()),
  /** Under the gloom, so that something is left to rub until he smiles. */
  ...states({ wisp: cloud(104, 'grey').ink(), wispJobless: withFace(cloud(200, 'grey'), 'cry') }),
  /** Lies over his head, and wears off. */
  expression_1: group(bigFace('dad', 210, { face: 'worry' }), ...gloom),
  expression_2: bigFace('dad', 210, { face: 'happy' }),
  button: button(226, 90, 'amber'),
  /** The cloud: "And what shall I do now?" */
  jobless: bubble('那我上哪儿待着？'),
  idolDoubt: bubble('可我忘带签名笔…'),
  mansionDoubt: bubble('扫地要扫三天…'),
  carDoubt: bubble('还不是一样堵车…'),
  holidayDoubt: bubble('那就没工资了…'),
  /** What he says when the rubbing stops too early: "That's lighter already. More!" */
  lighter: bubble('咦，云淡了一点…'),
};
