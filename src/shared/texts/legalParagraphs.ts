import { textTable } from '../textTable';

/** The terms of use of the app, shown in this order. */
export const termsOfUse = textTable({
  pdpa1: [
    'These terms apply to your use of the Varnel TH application (the “App”) of Varnel Asset Management (the “Company”). By accepting them, you agree to follow them whenever you use the App.',
    'ข้อตกลงนี้ใช้กับการใช้งานแอปพลิเคชัน Varnel TH (“แอป”) ของบริษัทหลักทรัพย์จัดการกองทุน วาร์\u2060เนล (“บริษัท”) การยอมรับข้อตกลงนี้ถือว่าท่านตกลงปฏิบัติตามทุกครั้งที่ใช้งานแอป',
  ],
  pdpa2: [
    'You must be at least 20 years of age and give information that is complete, true and current. Please tell the Company without delay when it changes.',
    'ท่านต้องมีอายุ 20 ปีบริบูรณ์ขึ้นไป และให้ข้อมูลที่ครบถ้วน ถูกต้อง และเป็นปัจจุบัน หากข้อมูลมีการเปลี่ยนแปลง กรุณาแจ้งให้บริษัททราบโดยไม่ชักช้า',
  ],
  pdpa3: [
    'Your username, password, OTP and biometric login are for you alone. Please keep them secret. If you believe that somebody else knows or uses them, change your password and contact the Company at once.',
    'รหัสผู้ใช้งาน รหัสผ่าน รหัส OTP และการเข้าสู่ระบบด้วยใบหน้าหรือลายนิ้วมือเป็นของท่านเท่านั้น กรุณาเก็บรักษาไว้เป็นความลับ หากสงสัยว่ามีผู้อื่นทราบหรือนำไปใช้ กรุณาเปลี่ยนรหัสผ่านและติดต่อบริษัททันที',
  ],
  pdpa4: [
    'An order that has been confirmed with your password or OTP counts as your own order. The Company carries it out under the prospectus of the fund and the cut-off time of the day.',
    'รายการที่ยืนยันด้วยรหัสผ่านหรือรหัส OTP ของท่าน ถือเป็นรายการที่ท่านทำด้วยตนเอง บริษัทจะดำเนินการตามหนังสือชี้ชวนของกองทุนและเวลาปิดรับรายการของแต่ละวัน',
  ],
  pdpa5: [
    'Investments carry risk. Please understand the features of a fund, its conditions of return and its risks before you invest. Past performance does not guarantee future results.',
    'การลงทุนมีความเสี่ยง ผู้ลงทุนควรทำความเข้าใจลักษณะสินค้า เงื่อนไขผลตอบแทน และความเสี่ยงก่อนตัดสินใจลงทุน ผลการดำเนินงานในอดีตมิได้เป็นสิ่งยืนยันถึงผลการดำเนินงานในอนาคต',
  ],
  pdpa6: [
    'To serve you, the Company collects the personal data you enter or upload, such as your name, ID number, address, occupation, bank account and photos, as well as data on your orders, your device and your use of the App.',
    'เพื่อให้บริการแก่ท่าน บริษัทเก็บรวบรวมข้อมูลส่วนบุคคลที่ท่านกรอกหรืออัปโหลด เช่น ชื่อ เลขบัตรประชาชน ที่อยู่ อาชีพ บัญชีธนาคาร และภาพถ่าย รวมถึงข้อมูลการทำรายการ อุปกรณ์ และการใช้งานแอป',
  ],
  pdpa7: [
    'The Company uses this data to verify your identity, open and manage your accounts, carry out your orders, assess your suitability, prevent fraud and money laundering, and meet its duties under the law.',
    'บริษัทใช้ข้อมูลดังกล่าวเพื่อยืนยันตัวตน เปิดและดูแลบัญชีของท่าน ดำเนินการตามรายการที่ท่านทำ ประเมินความเหมาะสมในการลงทุน ป้องกันการทุจริตและการฟอกเงิน และปฏิบัติตามกฎหมาย',
  ],
  pdpa8: [
    'The Company discloses your data only as far as these purposes require: to banks, registrars, identity providers and service providers that work for it, and to authorities where the law demands it.',
    'บริษัทจะเปิดเผยข้อมูลของท่านเท่าที่จำเป็นตามวัตถุประสงค์ข้างต้น ให้แก่ธนาคาร นายทะเบียน ผู้ให้บริการยืนยันตัวตน และผู้ให้บริการของบริษัท รวมถึงหน่วยงานของรัฐตามที่กฎหมายกำหนด',
  ],
  pdpa9: [
    'The Company protects your data with suitable measures and keeps it for as long as you are a customer and for the time after that which the law prescribes.',
    'บริษัทดูแลข้อมูลของท่านด้วยมาตรการรักษาความปลอดภัยที่เหมาะสม และจัดเก็บไว้ตลอดระยะเวลาที่ท่านเป็นลูกค้า รวมถึงระยะเวลาหลังจากนั้นตามที่กฎหมายกำหนด',
  ],
  pdpa10: [
    'Under the Personal Data Protection Act, you may ask to see, correct, receive, restrict or erase your data, object to its use, and withdraw a consent at any time. The Privacy Notice tells you how.',
    'ตามกฎหมายคุ้มครองข้อมูลส่วนบุคคล ท่านมีสิทธิขอเข้าถึง แก้ไข ขอรับ ระงับการใช้ หรือลบข้อมูลของท่าน คัดค้านการใช้ข้อมูล และถอนความยินยอมได้ทุกเมื่อ โดยดูรายละเอียดได้ที่คำประกาศนโยบายความเป็นส่วนตัว',
  ],
  pdpa11: [
    'The Company may change these terms. It will show you the new version in the App and ask you to accept it. These terms are governed by the laws of Thailand.',
    'บริษัทอาจเปลี่ยนแปลงข้อตกลงนี้ โดยจะแสดงข้อตกลงฉบับใหม่ในแอปเพื่อให้ท่านพิจารณายอมรับ ข้อตกลงนี้อยู่ภายใต้บังคับแห่งกฎหมายไทย',
  ],
});

/** Consent to disclose information for marketing purposes, shown in this order. */
export const marketingConsent = textTable({
  consentMkt1: [
    'With your consent, Varnel Asset Management (the “Company”) uses and discloses your information for marketing purposes as follows.',
    'เมื่อท่านให้ความยินยอม บริษัทหลักทรัพย์จัดการกองทุน วาร์\u2060เนล (“บริษัท”) จะใช้และเปิดเผยข้อมูลของท่านเพื่อวัตถุประสงค์ทางการตลาด ดังนี้',
  ],
  consentMkt2: [
    'The information is your name, contact details, age, occupation, risk level, and the funds and services you use.',
    'ข้อมูลที่ใช้ ได้แก่ ชื่อ ข้อมูลการติดต่อ อายุ อาชีพ ระดับความเสี่ยง ตลอดจนกองทุนและบริการที่ท่านใช้',
  ],
  consentMkt3: [
    'It is used to send you news, offers and invitations about funds and services that may suit you, by email, SMS, telephone or in the app.',
    'เพื่อส่งข่าวสาร ข้อเสนอ และกิจกรรมเกี่ยวกับกองทุนและบริการที่อาจเหมาะกับท่าน ทางอีเมล SMS โทรศัพท์ หรือในแอป',
  ],
  consentMkt4: [
    'It is disclosed only to companies of the Company’s financial group and to partners that carry out this work for it, and they must protect it as the Company does.',
    'บริษัทจะเปิดเผยข้อมูลแก่บริษัทในกลุ่มธุรกิจทางการเงินของบริษัทและพันธมิตรที่ดำเนินการแทนบริษัทเท่านั้น ซึ่งต้องดูแลข้อมูลเช่นเดียวกับบริษัท',
  ],
  consentMkt5: [
    'You are free to decline. Your accounts, your orders and our service to you stay the same.',
    'ท่านสามารถเลือกไม่ยินยอมได้ โดยไม่มีผลต่อบัญชี การทำรายการ หรือการให้บริการแก่ท่าน',
  ],
  consentMkt6: [
    'You can change your choice at any time in the menu, under Privacy Policy Management.',
    'ท่านสามารถเปลี่ยนความยินยอมได้ทุกเมื่อที่เมนู การจัดการนโยบายส่วนบุคคล',
  ],
});

/** The terms of identity verification by NDID, shown in this order. */
export const ndidTerms = textTable({
  termsAndConditionsNDID_1: [
    '1. National Digital ID (NDID) is a platform on which you verify your identity to one company through another that knows you already. These terms apply when you use it to open an account with Varnel Asset Management (the “Company”).',
    '1. National Digital ID (NDID) เป็นแพลตฟอร์มสำหรับยืนยันตัวตนของท่านกับผู้ให้บริการรายหนึ่ง ผ่านผู้ให้บริการอีกรายที่เคยพิสูจน์ตัวตนของท่านแล้ว ข้อตกลงนี้ใช้เมื่อท่านใช้บริการดังกล่าวเพื่อเปิดบัญชีกับบริษัทหลักทรัพย์จัดการกองทุน วาร์\u2060เนล (“บริษัท”)',
  ],
  termsAndConditionsNDID_2: [
    '2. You select the identity provider yourself, as a rule a bank whose app you use. It must have verified you in person before. Its own terms apply to its service.',
    '2. ท่านเป็นผู้เลือกผู้ให้บริการยืนยันตัวตนด้วยตนเอง โดยทั่วไปคือธนาคารที่ท่านใช้แอปอยู่ และเคยพิสูจน์ตัวตนของท่านแบบพบหน้าแล้ว ทั้งนี้ การใช้บริการของผู้ให้บริการรายนั้นเป็นไปตามข้อตกลงของผู้ให้บริการ',
  ],
  termsAndConditionsNDID_3: [
    '3. The Company sends your ID card number and a reference code to the provider through NDID. The provider then asks you in its app to approve the request.',
    '3. บริษัทจะส่งเลขบัตรประชาชนของท่านและรหัสอ้างอิงไปยังผู้ให้บริการผ่าน NDID จากนั้นผู้ให้บริการจะแจ้งให้ท่านยืนยันคำขอในแอปของผู้ให้บริการ',
  ],
  termsAndConditionsNDID_4: [
    '4. Before you approve, please check that the request comes from the Company and shows the same reference code. Never approve a request that you did not make.',
    '4. ก่อนยืนยัน กรุณาตรวจสอบว่าคำขอมาจากบริษัทและแสดงรหัสอ้างอิงเดียวกัน และโปรดอย่ายืนยันคำขอที่ท่านไม่ได้เป็นผู้ทำรายการ',
  ],
  termsAndConditionsNDID_5: [
    '5. When you approve, you allow the provider to send the Company the personal data it holds to identify you, such as your name, date of birth, address, ID card details and photo.',
    '5. เมื่อท่านยืนยัน ถือว่าท่านอนุญาตให้ผู้ให้บริการส่งข้อมูลส่วนบุคคลที่ใช้ระบุตัวตนของท่านให้แก่บริษัท เช่น ชื่อ วันเกิด ที่อยู่ ข้อมูลบัตรประชาชน และภาพถ่าย',
  ],
  termsAndConditionsNDID_6: [
    '6. The Company uses this data to verify your identity, open your account and meet its duties under the law, and protects it as its Privacy Notice describes.',
    '6. บริษัทจะใช้ข้อมูลดังกล่าวเพื่อยืนยันตัวตน เปิดบัญชี และปฏิบัติตามกฎหมาย โดยดูแลข้อมูลตามคำประกาศนโยบายความเป็นส่วนตัวของบริษัท',
  ],
  termsAndConditionsNDID_7: [
    '7. A request is open for a limited time. If you do not approve it in time, or cancel it, no account is opened and you can make a new request.',
    '7. คำขอยืนยันตัวตนมีระยะเวลาจำกัด หากท่านไม่ยืนยันภายในเวลาที่กำหนดหรือยกเลิกคำขอ บริษัทจะยังไม่เปิดบัญชีให้ท่าน และท่านสามารถทำรายการใหม่ได้',
  ],
  termsAndConditionsNDID_8: [
    '8. The Company is not liable for interruptions of NDID or of the provider. You can always select another provider or another verification method.',
    '8. บริษัทไม่รับผิดชอบต่อเหตุขัดข้องของระบบ NDID หรือของผู้ให้บริการยืนยันตัวตน ทั้งนี้ ท่านสามารถเลือกผู้ให้บริการอื่นหรือวิธียืนยันตัวตนอื่นได้เสมอ',
  ],
  termsAndConditionsNDID_9: [
    '9. By accepting these terms, you confirm that you have read and understood them and that the identity to be verified is your own.',
    '9. เมื่อยอมรับข้อตกลงนี้ ท่านยืนยันว่าได้อ่านและเข้าใจข้อตกลงแล้ว และข้อมูลที่ใช้ยืนยันตัวตนเป็นข้อมูลของท่านเอง',
  ],
});
