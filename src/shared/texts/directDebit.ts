import { textTable } from '../textTable';
import { words } from './words';

/** Bank accounts for direct debit (ATS): the introduction, the list, the application. */
export const mapAtsSetup = textTable({
  apply: ['Apply for Automatic Transfer System (ATS)', 'สมัครบริการหักบัญชีอัตโนมัติ (ATS)'],
  description1: [
    'Pay for your funds and savings plans straight from your bank account.',
    'ชำระค่าซื้อกองทุนและแผนลงทุนประจำจากบัญชีธนาคารของท่านโดยตรง',
  ],
  newSetup: ['Apply now', 'สมัครบริการ'],
  upload: ['Upload your bank passbook', 'อัปโหลดสมุดบัญชีเงินฝากธนาคาร'],
  slip: ['First page of your bank passbook', 'หน้าแรกของสมุดบัญชีเงินฝากธนาคาร'],
  bankName: ['Bank Name', 'ธนาคาร'],
  bankAccNo: ['Account No.', 'เลขที่บัญชี'],
  bankAccName: ['Account Name', 'ชื่อบัญชี'],
  accNumber: ['Account No.', 'เลขที่บัญชี'],
  status: words.status,
  mustBeNumber: ['Please fill in numbers only', 'กรุณากรอกเฉพาะตัวเลข'],
  fullName: ['Account Name', 'ชื่อบัญชี'],
  description2: [
    'Please have your bank passbook ready. You can use the account as soon as it has been approved.',
    'กรุณาเตรียมสมุดบัญชีเงินฝากธนาคาร ท่านจะใช้บริการได้เมื่อบัญชีได้รับการอนุมัติแล้ว',
  ],
  addNewAccount: ['Add account', 'เพิ่มบัญชี'],
  atsAccount: ['Automatic Transfer System (ATS)', 'หักบัญชีอัตโนมัติ (ATS)'],
});
export const atsSetup = Object.values(mapAtsSetup);

/** The table of accounts: its columns, then what the back end calls each status. */
export const atsTableTexts = textTable({
  no: ['No.', 'ลำดับ'],
  bankName: ['Bank Name', 'ธนาคาร'],
  accountNo: ['Account No.', 'เลขที่บัญชี'],
  accountName: ['Account Name', 'ชื่อบัญชี'],
  status: words.status,
  Approved: ['Approved', 'อนุมัติแล้ว'],
  Waiting: ['Pending', 'รอการอนุมัติ'],
  Rejected: ['Rejected', 'ไม่อนุมัติ'],
  Failed: ['Failed', 'ไม่สำเร็จ'],
  Cancel: ['Cancelled', 'ยกเลิกแล้ว'],
});
