import { languageOf } from '../../content/Words.ts';

/** A picture of the third birthday. */
export const partyPicture = (name: string, kind = 'png') =>
  `/cdn/wendlemoor/thirdAnniversary/${name}.${kind}`;

/** The same with words on it, for the player's edition. */
export const wordedPartyPicture = (name: string, regionCode: string) =>
  partyPicture(`${name}_${languageOf(regionCode)}`);
