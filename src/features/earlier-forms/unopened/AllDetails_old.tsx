/*
 * The step where the customer reviews an application, signs it, confirms it and hands it in. On
 * opening it asks for the lists and the application, and it waits or offers a retry until the
 * application is read and the places are settled. After that, `missing` names the first thing
 * still to be done, and going on sends the signature. Corrections leave earlier, one section at a
 * time through `editData`, and `editLoading` holds those still being saved.
 */
import { useCallback, useEffect, useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { nationalityOf } from '@/services/account-opening/accountOpening';
import { mapOnboarding } from '@/shared/texts/onboarding';
import { mapEditProfile } from '@/shared/texts/profile';
import { textTable } from '@/shared/textTable';
import { useAppDispatch, useAppSelector, useText } from '@/store/hooks';
import { editData, scrollDown, sendSignature } from '@/store/slices/onboarding';
import { readApplication } from '@/store/slices/profile';
import { requestOnBoarding } from '@/store/slices/reference';
import { AppText } from '@/ui/AppText';
import { Checkbox } from '@/ui/Checkbox';
import { Icon } from '@/ui/Icon';
import { useThaiAddresses } from '@/ui/kyc/AddressBlock';
import { AwaitedFields } from '@/ui/kyc/KycStep';
import { SignaturePad } from '@/ui/kyc/SignaturePad';
import { PageTrouble } from '@/ui/PageTrouble';
import { SwitchButton } from '@/ui/Segmented';
import { TapArea } from '@/ui/TapArea';
import { radius, size, tone } from '@/ui/theme';
import { EarlierForm } from '../EarlierForm';
import { AllDetailsForm } from './AllDetailsForm';
import { Documents } from './Documents';

const texts = textTable({
  shown: ['What to review', 'ข้อมูลที่ต้องการตรวจสอบ'],
  unsigned: ['Please sign first', 'กรุณาลงลายมือชื่อ'],
  unconfirmed: ['Please confirm that your information is correct', 'กรุณารับรองว่าข้อมูลของท่านถูกต้อง'],
  saving: ['Your correction is still being saved', 'กำลังบันทึกข้อมูลที่ท่านแก้ไข'],
});

/**
 * Serves both as the start and to wipe an earlier signature.
 */
const unsigned = { encoded: '', pathName: '' };

/** All that an application holds, to be corrected, signed and handed in. */
export default function AllDetails_old() {
  const t = useText();
  const dispatch = useAppDispatch();
  // What was chosen in this application comes first, then what the state tells, and "Other" if
  // neither gives anything.
  const nationality = useAppSelector((state) => state.onboardingReducer.nationality || nationalityOf(state) || 'Other');
  // The same two codes for which `lockedFields` unlocks the card's fields.
  const isCardRefused = useAppSelector(({ profileReducer: { ndidErrorCode = '' } }) =>
    ['EDOPAR', 'EDOPAF'].includes(ndidErrorCode),
  );
  const isSaving = useAppSelector(({ onboardingReducer }) => onboardingReducer.editLoading.length > 0);
  // Switching to the documents unmounts `AllDetailsForm`, and with it a section that is open and
  // the values it has kept.
  const [showsDetails, setShowsDetails] = useState(true);
  const [signature, setSignature] = useState(unsigned);
  const [signs, setSigns] = useState(false);
  const [acknowledges, setAcknowledges] = useState(false);

  const isRead = useAppSelector(({ profileReducer }) => profileReducer.isApplicationRead);
  const places = useThaiAddresses();
  // A table that couldn't be loaded but can be asked for again also counts, so that failure
  // doesn't hold up the whole page.
  const namesPlaces = !!(places.table || places.retry);
  // Kept the same between renders, since the effect below depends on it: a new function each time
  // would request everything again after every render. The retry button uses it too.
  const read = useCallback(() => {
    for (const ask of [scrollDown(true), requestOnBoarding(), readApplication()]) dispatch(ask);
  }, [dispatch]);
  useEffect(read, [read]);

  const sign = () => {
    // The old signature goes as soon as the pad opens. Whoever closes the pad without saving is
    // unsigned again and has to sign once more.
    setSignature(unsigned);
    setSigns(true);
  };
  // Whoever saves a section saves all of it: what could not be read is no empty one.
  if (!isRead || !namesPlaces) {
    // Only `false` means that reading has failed and brings the retry. Any other state waits,
    // including an application that is read while its places are still to come.
    return (
      <EarlierForm dot={5} lead={mapOnboarding.lastlyConfirm} hidesArrow>
        {isRead !== false ? <AwaitedFields /> : <PageTrouble onBlue onRetry={read} />}
      </EarlierForm>
    );
  }
  // One hint at a time, in the order of the page: signature, confirmation, then a correction still
  // on its way. With a signature but no tick, it asks for the confirmation even while something is
  // being saved. When nothing is left this is `false`, which becomes undefined below.
  const missing = !signature.encoded ? texts.unsigned : !acknowledges ? texts.unconfirmed : isSaving && texts.saving;
  // Only the path of the signature is sent from here, while its encoded image serves the preview.
  return (
    <EarlierForm
      dot={5}
      lead={mapOnboarding.lastlyConfirm}
      hidesArrow
      missing={missing || undefined}
      onNext={() => dispatch(sendSignature({ pathName: signature.pathName }))}
    >
      <View style={styles.parts}>
        <SwitchButton
          onBlue
          label={t(texts.shown)}
          labels={{ details: t(mapEditProfile.details), documents: t(mapEditProfile.documents) }}
          detailsSelected={showsDetails}
          onPress={(part) => setShowsDetails(part === 'details')}
        />
        {showsDetails ? (
          <AllDetailsForm
            nationality={nationality}
            areDopaFieldsEditable={isCardRefused}
            onSave={(section, data) => dispatch(editData({ form: section, data }))}
          />
        ) : (
          <Documents editMode />
        )}
        <TapArea label={t(mapOnboarding.customerSign)} onPress={sign} style={styles.signature}>
          <View style={styles.words}>
            <AppText type="t12" style={styles.label}>
              {t(mapOnboarding.customerSign)}
            </AppText>
            {signature.encoded ? (
              <Image
                source={{ uri: `data:image/png;base64,${signature.encoded}` }}
                resizeMode="contain"
                style={styles.drawn}
              />
            ) : (
              <AppText type="t16" style={styles.hint}>
                {t(mapOnboarding.tapToSign)}
              </AppText>
            )}
          </View>
          <Icon name="sign" size={size(24)} color={tone.blue} />
        </TapArea>
        <Checkbox onBlue checked={acknowledges} onChange={setAcknowledges}>
          {t(mapOnboarding.acknowledgeTrue)}
        </Checkbox>
      </View>
      <SignaturePad
        visible={signs}
        closeModal={() => setSigns(false)}
        onSaveEvent={(drawn) => {
          // `signature` takes both parts from the pad: `encoded` ends the request to sign and
          // fills the preview, and `pathName` is what gets sent.
          setSignature(drawn);
          setSigns(false);
        }}
      />
    </EarlierForm>
  );
}

const styles = StyleSheet.create({
  parts: { gap: size(16) },
  signature: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: size(16),
    minHeight: size(64),
    paddingHorizontal: size(16),
    paddingVertical: size(8),
    borderRadius: radius.field,
    backgroundColor: tone.white,
  },
  words: { flex: 1 },
  label: { color: tone.grey },
  hint: { color: tone.faint },
  drawn: { height: size(96), alignSelf: 'stretch' },
});
