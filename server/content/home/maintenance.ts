/** What players read while the game is closed for work. */
export const maintenanceNotice = {
  ko: {
    title: '지금은 토뭉이들을 깨끗이 씻기는 중이에요. 금방 뽀송해져서 돌아올게요!',
    link: '/pages/maintenance?locale=ko',
  },
  en: {
    title: 'All fidgets are having a bath right now. Back soon, soft and dry!',
    link: '/pages/maintenance?locale=en',
  },
};
