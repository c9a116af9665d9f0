import { bubble, cloud, house, type PersonOptions, person, placeCard, shower, states, sun, withFace } from '#draw';

/** Lao Wang is a cat, and nobody likes rain less. */
const laoWang = (options: PersonOptions) => person('cat', 290, { clothes: 'shirt', colour: 'navy', ...options });

export const pictures = {
  village: placeCard('village', { ground: 0.36 }),
  house: house(270),
  ...states({
    role: laoWang({ face: 'cry', pose: 'fold' }),
    roleSorry: laoWang({ face: 'pout', pose: 'shrug' }),
    roleDry: laoWang({ face: 'happy', pose: 'cheer' }),
    roleBasks: laoWang({ face: 'happy', pose: 'sit' }),
  }),
  sun: sun(175, 'happy'),
  ...states({ rain: shower(480, 470, 1), rain2: shower(480, 470, 2), rain3: shower(480, 470, 3) }),
  ...states({ cloud_1: withFace(cloud(250, 'stone'), 'angry'), cloud_3: withFace(cloud(250), 'happy') }),
  ...states({ cloud_2: withFace(cloud(250, 'grey').flip(), 'strain'), cloud_4: withFace(cloud(250).flip(), 'smile') }),
  /** "I have forgotten my key too!" */
  excuse: bubble('钥匙也忘带了！', 'left'),
  /** "Just right for a sunbath!" */
  basking: bubble('正好晒太阳！', 'left'),
  /** "That's only a word. It leaks!" */
  onlyAWord: bubble('这是个字，漏雨！', 'left'),
};
