import { i18n, type TextKey } from '@/i18n';

interface StatementPart {
  text: string;
  /** Underlined and bold. */
  isStrong: boolean;
}

export interface Statement {
  id: number;
  parts: readonly StatementPart[];
}

const plain = (key: TextKey): StatementPart => ({ text: i18n.t(key), isStrong: false });
const strong = (key: TextKey): StatementPart => ({ text: i18n.t(key), isStrong: true });

/** What the player has to agree to before the account is deleted, every one of them. */
export const statements: readonly Statement[] = [
  { id: 1, parts: [plain('CheckBoxFirst'), strong('CheckBoxFirstStyled'), plain('CheckBoxFirstLast')] },
  {
    id: 2,
    parts: [
      plain('CheckBoxSecond'),
      strong('CheckBoxSecondStyledFirst'),
      plain('CheckBoxSecondLast'),
      strong('CheckBoxSecondStyledLast'),
    ],
  },
  { id: 3, parts: [plain('CheckBoxThird'), strong('CheckBoxThirdStyled'), plain('CheckBoxThirdLast')] },
  { id: 4, parts: [plain('CheckBoxForthFirst'), strong('CheckBoxForthStyled')] },
  { id: 5, parts: [plain('CheckBoxFifth')] },
];
