import { textTable } from '../textTable';

export const mapErrorScreens = textTable({
  errorUhOh: ['Sorry', 'ขออภัย'],
  errorSomethingWentWrong: ['Something went wrong', 'เกิดข้อผิดพลาด'],
  errorSorryAboutThat: ['Sorry, we are unable to proceed', 'ขออภัย ไม่สามารถดำเนินการต่อได้'],
  errorBackToHomepage: ['Back to home', 'กลับไปหน้าแรก'],
});
export const errorScreens = Object.values(mapErrorScreens);
