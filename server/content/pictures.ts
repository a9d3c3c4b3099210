/**
 * Where pictures and sounds lie. All paths of the catalogue are built here, so the pictures can be drawn by pattern:
 *
 *   /cdn/fidgets/<id>.png                a fidget, 400 x 400
 *   /cdn/fidgets/<id>_pressed.png        the same fidget, squeezed flat
 *   /cdn/rarity/<id>_background.png      frame and pill of a rarity, stretched freely
 *   /cdn/rarity/<id>_badge.png           its badge, 24 : 13, for rarities 6 and 7 40 : 11
 *   /cdn/collections/<id>.png            round thumbnail
 *   /cdn/avatars/<id>.png                round
 *   /cdn/sounds/squish_<1..12>.mp3
 */
export const fidgetPicture = (id: number) => `/cdn/fidgets/${id}.png`;
export const pressedFidgetPicture = (id: number) => `/cdn/fidgets/${id}_pressed.png`;
export const rarityBackground = (id: number) => `/cdn/rarity/${id}_background.png`;
export const rarityBadge = (id: number) => `/cdn/rarity/${id}_badge.png`;
export const collectionPicture = (id: number) => `/cdn/collections/${id}.png`;
export const avatarPicture = (id: number) => `/cdn/avatars/${id}.png`;
export const squishSound = (number: number) => `/cdn/sounds/squish_${number}.mp3`;
