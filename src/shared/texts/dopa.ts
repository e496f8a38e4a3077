import { textTable } from '../textTable';

/** The notice that what was filled in differs from the records of the Department Of Provincial Administration. */
export const mapDopa = textTable({
  dopa_oopsSomething: ['Incorrect Information', 'เกิดข้อผิดพลาดของข้อมูล'],
  dopa_notCorrect: [
    'Your information does not match the official records. Please check:',
    'ข้อมูลของท่านไม่ตรงกับฐานข้อมูลของกรมการปกครอง กรุณาตรวจสอบ',
  ],
  dopa_nameSurname: ['First and last name in Thai', 'ชื่อและนามสกุลภาษาไทย'],
  dopa_idNo: ['ID card number', 'เลขบัตรประชาชน'],
  dopa_dob: ['Date of Birth', 'วันเดือนปีเกิด'],
  dopa_laserCode: ['Laser Code', 'เลขหลังบัตรประชาชน'],
  dopa_editMyProfile: ['Edit', 'แก้ไขข้อมูล'],
  dopa_no: ['Back to home', 'กลับไปหน้าแรก'],
  dopa_passportNo: ['Passport No.', 'เลขหนังสือเดินทาง'],
  dopa_passport_name: ['First Name', 'ชื่อ'],
  dopa_passport_surname: ['Last Name', 'นามสกุล'],
  dopa_passport_dob: ['Date of Birth', 'วันเดือนปีเกิด'],
});
