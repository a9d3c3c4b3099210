/** What screen readers say of controls that only show a sign. */
export const widgetTexts = {
  en: {
    LabelBack: 'Back',
    LabelClose: 'Close',
    LabelNext: 'Next',
    LabelSearch: 'Search',
    LabelClear: 'Clear text',
    LabelEdit: 'Edit',
    LabelLoading: 'Loading',
    LabelCubesAndPop: '%{cubes} cubes, %{pop} POP',
  },
  ko: {
    LabelBack: '뒤로',
    LabelClose: '닫기',
    LabelNext: '다음',
    LabelSearch: '검색',
    LabelClear: '지우기',
    LabelEdit: '수정',
    LabelLoading: '불러오는 중',
    LabelCubesAndPop: '큐브 %{cubes}개, %{pop} POP',
  },
};
