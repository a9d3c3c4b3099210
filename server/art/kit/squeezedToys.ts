/** The face that a fidget with a round face makes while it is pressed. Faces are named by the code points of their emoji. */
export const SQUEEZED_TOYS: Readonly<Record<string, string>> = {
  '1f600': '1f606',
  '1f62d': '1f62b',
  '1f634': '1f623',
  '1f92d': '1f606',
  '1f633': '1f616',
  '1f621': '1f624',
  '1f61c': '1f61d',
  '1f97a': '1f616',
  '1f60e': '1f606',
  '1f929': '1f606',
};
