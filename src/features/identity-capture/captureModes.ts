import { back, go } from '@/navigation/go';
import type { RouteName } from '@/navigation/pages';
import type { TextEntry } from '@/shared/language';
import { mapOnboarding } from '@/shared/texts/onboarding';
import { textTable } from '@/shared/textTable';

const texts = textTable({
  passport: ['Take a photo of Passport (First page)', 'ถ่ายภาพหน้าแรกของพาสปอร์ต'],
  selfieWithPassport: [
    'Take a photo of you with\nyour Passport(First page)',
    'ถ่ายภาพของท่านกับพาสปอร์ตหน้าแรก\nเพื่อยืนยันตัวตน',
  ],
});

export interface CaptureMode {
  /** Drawn over what the camera sees. */
  frame?: 'card' | 'face';
  instruction: TextEntry;
  leave: () => void;
  /** The page that gets the stamped picture. Without one it is a portrait, which is shown and handed back. */
  next?: RouteName;
}

const { takePhotoFront2, takePhotoBack2, TakephotoIDcard, TakingPicture } = mapOnboarding;

const passportSelfie: CaptureMode = {
  frame: 'face',
  instruction: texts.selfieWithPassport,
  leave: () => go('Foreigner_selfie_passport_ex'),
  next: 'Foreigner_selfie_passport_action',
};

/** What each page with the camera takes pictures of, by its parameter `data`. */
export const captureModes: Readonly<Record<string, Readonly<Record<string, CaptureMode>>>> = {
  take_photo: {
    '': { frame: 'card', instruction: takePhotoFront2, leave: back, next: 'idcard_front_action' },
    idcard_front_ex: {
      frame: 'card',
      instruction: takePhotoFront2,
      leave: () => go('idcard_front_example'),
      next: 'idcard_front_action',
    },
    idcard_back_ex: {
      frame: 'card',
      instruction: takePhotoBack2,
      leave: () => go('idcard_back_example'),
      next: 'idcard_back_action',
    },
    selfie_ex: {
      frame: 'face',
      instruction: TakephotoIDcard,
      leave: () => go('selfie_idcard_example'),
      next: 'selfie_idcard_action',
    },
    foreigner_passport_ex: {
      frame: 'card',
      instruction: texts.passport,
      leave: () => go('Foreigner_passport_ex'),
      next: 'Foreigner_passport_action',
    },
    selfie_passport_ex: passportSelfie,
    selfie_passport_action: passportSelfie,
    profile: { instruction: TakingPicture, leave: back },
  },
  Converted_take_photo_idcard: {
    '': {
      frame: 'card',
      instruction: takePhotoFront2,
      leave: back,
      next: 'Converted_take_photo_idcard_front_action',
    },
    idcard_back_ex: {
      frame: 'card',
      instruction: takePhotoBack2,
      leave: () => go('Converted_take_photo_idcard_back_example'),
      next: 'Converted_take_photo_idcard_back_action',
    },
    selfie_ex: {
      frame: 'face',
      instruction: TakephotoIDcard,
      leave: () => go('Converted_selfie_idcard_example'),
      next: 'Converted_selfie_idcard_action',
    },
  },
};
