import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { go, goToTab } from '@/navigation/go';
import { taxResidencesOf } from '@/services/account-opening/taxResidences';
import { makeKnown } from '@/services/makeKnown';
import { textTable } from '@/shared/textTable';
import { within } from '@/shared/within';
import { store } from '@/store';
import { useAppDispatch, useAppSelector, useText } from '@/store/hooks';
import { getUnitholderId, isForeigner } from '@/store/selectors';
import { toggleAuthLoader } from '@/store/slices/session';
import { AppText } from '@/ui/AppText';
import { useUnknown } from '@/ui/account/useUnknown';
import { BluePage } from '@/ui/BluePage';
import { Ring } from '@/ui/Ring';
import { Row } from '@/ui/Row';
import { size, tone } from '@/ui/theme';

const texts = textTable({
  title: ['Privacy Policy Management', 'การจัดการนโยบายส่วนบุคคล'],
  heading: ['Terms and Conditions Settings', 'ตั้งค่าเงื่อนไขและข้อตกลง'],
  app: ['Application Terms and Conditions', 'ข้อตกลงและเงื่อนไขการใช้งาน Application'],
  funds: ['Fund Terms and Conditions', 'ข้อตกลงและเงื่อนไขกองทุนรวม'],
  marketing: ['Consent to Disclose Information for\nMarketing', 'ความยินยอมให้เปิดเผยข้อมูลเพื่อ\nวัตถุประสงค์ทางการตลาด'],
  tax: ['Notice of intent to claim\na tax deduction', 'แจ้งความประสงค์จะใช้สิทธิ\nขอยกเว้นภาษีเงินได้'],
  crs: ['CRS Form', 'แบบฟอร์ม CRS'],
});

const patience = 15_000;
const ofSettings = { fromScreen: 'Settings' };

/** The tax residences on record, read anew with each visit. Where they can't be read no form opens: it would replace them. */
function useTaxResidences(unitholderId?: string | null) {
  const visit = useRef<{ residences: ReturnType<typeof taxResidencesOf> }>(undefined);
  const [waits, setWaits] = useState(false);
  useFocusEffect(
    useCallback(() => {
      if (unitholderId) visit.current = { residences: taxResidencesOf(unitholderId) };
      return () => {
        visit.current = undefined;
        setWaits(false);
      };
    }, [unitholderId]),
  );
  const open = async () => {
    const asked = visit.current;
    if (!asked) return;
    setWaits(true);
    const [residences, isKnown] = await Promise.all([within(patience, asked.residences), makeKnown(isForeigner)]);
    if (visit.current !== asked) return;
    setWaits(false);
    if (!residences) go('Modal', { error: 'errorCrs' });
    else if (residences.length > 0) go('crsFormList', { setting: true });
    else if (!isKnown) return;
    else if (isForeigner(store.getState())) go('crsFormCountry', { message: 'have_account', index: 0 });
    else go('crsFormList');
  };
  return { waits, open };
}

/** Everything that a customer has agreed to, to read once more or to change. */
export default function PrivacyPolicy() {
  const t = useText();
  const dispatch = useAppDispatch();
  const account = useAppSelector(getUnitholderId);
  const unknown = useUnknown([getUnitholderId], { onBlue: true });
  const crs = useTaxResidences(account);
  useFocusEffect(useCallback(() => void dispatch(toggleAuthLoader(false)), [dispatch]));
  return (
    <BluePage title={t(texts.title)} leave={{ onPress: () => goToTab('Settings') }}>
      <AppText type="b16" role="heading" style={styles.heading}>
        {t(texts.heading)}
      </AppText>
      {unknown || (
        <>
          <Row onBlue title={t(texts.app)} onPress={() => go('TermsAndConditionSetting')} />
          {account && <Row onBlue title={t(texts.funds)} onPress={() => go('FundTerms')} />}
          <Row onBlue title={t(texts.marketing)} onPress={() => go('ConsentMarketing', ofSettings)} />
          {account && (
            <>
              <Row onBlue title={t(texts.tax)} onPress={() => go('ConsentFund', ofSettings)} />
              <Row
                onBlue
                title={t(texts.crs)}
                end={crs.waits ? <Ring size={size(24)} color={tone.white} /> : undefined}
                onPress={crs.open}
              />
            </>
          )}
        </>
      )}
    </BluePage>
  );
}

const styles = StyleSheet.create({ heading: { marginTop: size(24), marginBottom: size(8), color: tone.white } });
