import { textTable } from '../textTable';

export const mapErrorScreens = textTable({
  errorUhOh: ['Sorry', 'ขออภัย'], // not shown
  errorSomethingWentWrong: ['Something went wrong', 'เกิดข้อผิดพลาด'], // not shown
  errorSorryAboutThat: ['Sorry, we are unable to proceed', 'ขออภัย ไม่สามารถดำเนินการต่อได้'],
  errorBackToHomepage: ['Back to home', 'กลับไปหน้าแรก'],
});
export const errorScreens = Object.values(mapErrorScreens);

/** No answer came, or none that can be used. */
export const connectionError = {
  english: 'There is an issue connecting to our server, please try again later',
  thai: 'มีปัญหาในการเชื่อมต่อกับเซิร์ฟเวอร์ของเราโปรดลองอีกครั้งในภายหลัง',
};

/** The same with the step that has failed, for the customer's report. */
export const connectionErrorAt = (code: string) => ({
  english: `Connection Error\nPlease try again.[${code}]`,
  thai: `เกิดข้อผิดพลาดในการเชื่อมต่อ\nกรุณาลองอีกครั้ง[${code}]`,
});
