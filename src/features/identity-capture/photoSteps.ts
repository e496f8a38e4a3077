import cardBack from '@/assets/pictures/photo-card-back';
import cardFront from '@/assets/pictures/photo-card-front';
import passport from '@/assets/pictures/photo-passport';
import selfieWithCard from '@/assets/pictures/photo-selfie-card';
import selfieWithPassport from '@/assets/pictures/photo-selfie-passport';
import { back, go, goToTab } from '@/navigation/go';
import { analytics } from '@/platform/analytics';
import { storage } from '@/platform/storage';
import type { PictureKey } from '@/services/account-opening/applicationPictures';
import { save_milestone } from '@/services/account-opening/onboardingStorage';
import { recordScreen } from '@/services/activity';
import type { TextEntry } from '@/shared/language';
import { mapOnboarding as words } from '@/shared/texts/onboarding';
import { textTable } from '@/shared/textTable';
import { store } from '@/store';
import { isOpen } from '@/store/slices/navigation';
import { loadDocument, saveProgress, sendIdCard } from '@/store/slices/onboarding';
import { type Reported, recordPhotoPage, reported } from './recordPhotos';

const texts = textTable({
  cardHead: ['Take a photo of\nyour identification card', 'กรุณาถ่ายรูป\nบัตรประชาชนของท่าน'],
  confirmCard: ['Please confirm your\nfront ID card photo', 'กรุณายืนยัน\nรูปบัตรประชาชน'],
  selfieHead: ['Take a selfie with your\nidentification card', 'ยืนยันตัวตนด้วยการ\nถ่ายรูปคู่บัตรประชาชน'],
  selfie: ['Please take a selfie with\nyour ID card', 'ถ่ายรูปคุณถือบัตรประชาชน'],
  confirmSelfie: ['Please confirm your\nselfie with ID card photo', 'กรุณายืนยัน\nรูปคู่บัตรประชาชน'],
  selfieCaption: ['Selfie with ID card photo', 'ภาพถ่ายคู่กับบัตรประชาชน'],
  convertedSelfie: ['Taking a photo of\nIdentity confirmation', 'ยืนยันตัวตน\nด้วยการถ่ายรูปคู่บัตรประชาชน'],
  convertedSelfieCaption: ['Photo id card couple selfie', 'รูปถ่ายเซลฟี่คู่บัตรประชาชน'],
  passportHead: ['Take a photo\nof your passport', 'ยืนยันตัวตน\nด้วยการถ่ายรูปคู่พาสปอร์ต'],
  passport: ['Please take a photo on the\nfirst page of your passport', 'กรุณาถ่ายภาพ\nพาสปอร์ตหน้าแรก'],
  passportHint: [
    'Make sure you take a photo with a\nclear background and all the\ninformation on the passport.',
    'ถ่ายภาพพาสปอร์ตหน้าแรก\nบนพื้นหลังสีขาวให้เห็นข้อมูล\nทุกส่วนชัดเจน',
  ],
  confirmPassport: ['Please confirm your\npassport photo', 'กรุณายืนยัน\nรูปถ่ายพาสปอร์ต'],
  passportCaption: ['Take a photo of your passport\nfirst page', 'ถ่ายภาพพาสปอร์ตหน้าแรกของท่าน'],
  passportSelfieHead: ['Take a selfie with your\npassport', 'ยืนยันตัวตน\nด้วยการถ่ายรูปคู่พาสปอร์ต'],
  passportSelfie: ['Please take a selfie with\nyour passport', 'ถ่ายรูปคู่พาสปอร์ต'],
  passportSelfieHint: [
    'Make sure you take a photo with a\nclear face and all the information\non the passport.',
    'กรุณาถ่ายรูปหน้าตรง\nพร้อมถือพาสปอร์ตหน้าแรกของท่าน\nโดยต้องเห็นใบหน้าและข้อมูลทุกส่วน\nบนพาสปอร์ตอย่างชัดเจน',
  ],
  confirmPassportSelfie: ['Please confirm your\nselfie with passport photo', 'กรุณายืนยัน\nรูปถ่ายพาสปอร์ต'],
  passportSelfieCaption: ['Selfie with passport photo', 'ภาพถ่ายคู่กับพาสปอร์ตหน้าแรก'],
});

interface Step {
  head: TextEntry;
  leave: () => void;
  /** The name under which the reports know the page and its buttons. */
  taps?: Reported;
  opened?: () => void;
}
export interface Instruction extends Step {
  picture: string;
  title: TextEntry;
  hint: TextEntry;
  /** A link shows how it should look. */
  hasExample?: true;
  next: () => void;
}
export interface Confirmation extends Step {
  caption: TextEntry;
  /** Where the picture is kept. */
  keeps: PictureKey;
  retake: () => void;
  next: (picture: string) => void;
}

const opens =
  (...page: Parameters<typeof go>) =>
  () =>
    go(...page);
const camera = (data = '') => opens('take_photo', { data });
const convertedCamera = (data = '') => opens('Converted_take_photo_idcard', { data });

/** The application goes on here another day. */
const mark = (step: string) => () => void save_milestone(`${store.getState().auth.id}_onboarding_step`, step);
const seen = (name: string) => () => recordScreen(name, name);
const comesInPerson = () => storage.write('Account_Opening_Channel', 'Selfie');

const cardPhoto = { picture: cardFront, title: words.takePhotoFront, hint: words.takePhotoFrontdetail };
const backPhoto = { picture: cardBack, title: words.takePhotoBack, hint: words.takePhotoBackdetail };
const selfiePhoto = { picture: selfieWithCard, hint: words.PleaseSelfiedetail, hasExample: true } as const;
const { cardHead } = texts;

/** How each picture is to be taken, by the name of the page. */
export const instructions: Readonly<Record<string, Instruction>> = {
  idcard_front_example: {
    ...cardPhoto,
    head: cardHead,
    taps: reported('take front id card photo instruction'),
    opened: mark('take an id card'),
    leave: () => goToTab(),
    next: camera(),
  },
  idcard_back_example: {
    ...backPhoto,
    head: cardHead,
    leave: opens('idcard_front_action'),
    next: camera('idcard_back_ex'),
  },
  selfie_idcard_example: {
    ...selfiePhoto,
    head: texts.selfieHead,
    title: texts.selfie,
    taps: reported('take selfie with id card photo instruction'),
    opened: mark('take a selfie'),
    leave: opens('idcard_front_action'),
    next: camera('selfie_ex'),
  },
  Foreigner_passport_ex: {
    picture: passport,
    head: texts.passportHead,
    title: texts.passport,
    hint: texts.passportHint,
    opened() {
      comesInPerson();
      seen('comp_foreigner_passport_ex')();
    },
    // Whoever goes on with an application of another day hasn't come that way.
    leave: () => (isOpen(store.getState(), 'FaceToFaceVerification') ? go('FaceToFaceVerification') : goToTab()),
    next: camera('foreigner_passport_ex'),
  },
  Foreigner_selfie_passport_ex: {
    picture: selfieWithPassport,
    head: texts.passportSelfieHead,
    title: texts.passportSelfie,
    hint: texts.passportSelfieHint,
    opened: seen('comp_foreigner_selfie_passport_ex'),
    leave: opens('Foreigner_passport_action'),
    next: camera('selfie_passport_ex'),
  },
  Converted_take_photo_idcard_front_example: {
    ...cardPhoto,
    head: cardHead,
    opened() {
      comesInPerson();
      const name = 'account_opening_take_photo_idcard_front_example';
      recordScreen(`comp_mf_${name}`, `MF_${name}`);
      analytics.sale('MF_start_kyc_Selfie', {});
    },
    leave: back,
    next: convertedCamera(),
  },
  Converted_take_photo_idcard_back_example: {
    ...backPhoto,
    head: cardHead,
    leave: opens('Converted_take_photo_idcard_front_action'),
    next: convertedCamera('idcard_back_ex'),
  },
  Converted_selfie_idcard_example: {
    ...selfiePhoto,
    head: cardHead,
    title: words.PleaseSelfie,
    opened() {
      const name = 'account_opening_selfie_idcard_example';
      recordScreen(`MF_comp_mf_${name}`, `MF_${name}`);
    },
    leave: opens('Converted_take_photo_idcard_back_action'),
    next: convertedCamera('selfie_ex'),
  },
};

/** The photographs are on their way while the customer goes on. */
async function finishPhotos() {
  // After a new start the app has forgotten it, but only Thai customers have such a card.
  const nationality = store.getState().onboardingReducer.nationality || 'THAI';
  store.dispatch(saveProgress({ milestone: 1, nationality }));
  const type = (await storage.read('Account_Opening_Channel')) === '7-11' ? '7-11' : '';
  go('NDID_Personal_Details', { type, message: '', data: '' });
}

async function finishPassport() {
  const message = 'verify by id card';
  await storage.write('GET_MESSAGE', message).catch(() => {});
  go('NDID_Personal_Details', { type: '', message, data: 'selfie_passport_action' });
}

/** The picture that was taken, by the name of the page. */
export const confirmations: Readonly<Record<string, Confirmation>> = {
  idcard_front_action: {
    head: texts.confirmCard,
    caption: words.PhotoofID,
    keeps: 'imageUri_front',
    taps: reported('confirm front id card photo'),
    opened: mark('take an id card'),
    leave: camera('idcard_front_ex'),
    retake: camera('idcard_front_ex'),
    next: opens('selfie_idcard_example'),
  },
  idcard_back_action: {
    head: cardHead,
    caption: words.PhotoofIDback,
    keeps: 'imageUri_back',
    leave: camera('idcard_back_ex'),
    retake: camera('idcard_back_ex'),
    next: opens('selfie_idcard_example'),
  },
  selfie_idcard_action: {
    head: texts.confirmSelfie,
    caption: texts.selfieCaption,
    keeps: 'imageUri_selfie',
    taps: reported('confirm selfie with id card photo'),
    leave: camera('selfie_ex'),
    retake: camera('selfie_ex'),
    next: finishPhotos,
  },
  Foreigner_passport_action: {
    head: texts.confirmPassport,
    caption: texts.passportCaption,
    keeps: 'imageUri_passport',
    opened: seen('comp_foreigner_passport_action'),
    leave: camera('foreigner_passport_ex'),
    retake: camera('foreigner_passport_ex'),
    next(passportFront) {
      store.dispatch(sendIdCard({ passportFront }));
      store.dispatch(loadDocument({ passportFront }));
    },
  },
  Foreigner_selfie_passport_action: {
    head: texts.confirmPassportSelfie,
    caption: texts.passportSelfieCaption,
    keeps: 'imageUri_selfie',
    opened: seen('comp_foreigner_selfie_passport_action'),
    leave: camera('selfie_passport_ex'),
    retake: camera('selfie_passport_ex'),
    next: finishPassport,
  },
  Converted_take_photo_idcard_front_action: {
    head: cardHead,
    caption: words.PhotoofID,
    keeps: 'imageUri_front',
    leave: convertedCamera('idcard_front_ex'),
    retake: convertedCamera('idcard_front_ex'),
    next: opens('Converted_take_photo_idcard_back_example'),
  },
  Converted_take_photo_idcard_back_action: {
    head: cardHead,
    caption: words.PhotoofIDback,
    keeps: 'imageUri_back',
    leave: convertedCamera('idcard_back_ex'),
    retake: convertedCamera('idcard_back_ex'),
    next: opens('Converted_selfie_idcard_example'),
  },
  Converted_selfie_idcard_action: {
    head: texts.convertedSelfie,
    caption: texts.convertedSelfieCaption,
    keeps: 'imageUri_selfie',
    leave: convertedCamera('selfie_ex'),
    retake: convertedCamera('selfie_ex'),
    next: opens('Converted_step_3', { message: 'verify by id card' }),
  },
};

/** What every step does as it opens. */
export function openStep({ taps, opened }: Step) {
  if (taps) recordPhotoPage(taps);
  opened?.();
}
