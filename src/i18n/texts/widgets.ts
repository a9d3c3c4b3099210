/** What screen readers say of controls that only show a sign. */
export const widgetsTexts = {
  en: {
    LabelBack: 'Back',
    LabelClose: 'Close',
    LabelNext: 'Next',
    LabelSearch: 'Search',
    LabelClear: 'Clear text',
    LabelEdit: 'Edit',
    LabelLoading: 'Loading',
    LabelNeighbours: 'Neighbours',
    LabelLoadingCharacter: 'Poke the loading character',
    NotBuiltYet: 'not built yet',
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
    LabelNeighbours: '이웃',
    LabelLoadingCharacter: '로딩 캐릭터 콕 찌르기',
    NotBuiltYet: '아직 준비 중이에요',
    LabelCubesAndPop: '큐브 %{cubes}개, %{pop} POP',
  },
};
