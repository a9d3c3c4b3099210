export const MAIN_BUTTON_WIDTH = 135;
export const MAIN_BUTTON_HEIGHT = 67.5;
