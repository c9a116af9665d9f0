/** The recipes of the pictures of the privacy panels. */
import { person, ribbon } from '#draw';
import type { Recipes } from '../../../../pictures/recipes';

export const pictures: Readonly<Record<string, Recipes>> = {
  PrivacyAgreement: {
    title: ribbon('应用隐私政策', 'blue'),
    dog: person('dog', 150, { pose: 'salute', face: 'happy', hold: '🛡️' }),
  },
  PrivacyAgreementDetails: { title: ribbon('Quorvane', 'blue') },
};
