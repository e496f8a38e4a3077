import { useNavigation } from '@react-navigation/native';
import { type ReactNode, useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { go } from '@/navigation/go';
import type { TextEntry } from '@/shared/language';
import { textTable } from '@/shared/textTable';
import { useAppDispatch, useAppSelector, useText } from '@/store/hooks';
import { getUnitholderId } from '@/store/selectors';
import { showAlert } from '@/store/slices/global';
import { AppText } from '@/ui/AppText';
import { BluePage } from '@/ui/BluePage';
import { Checkbox } from '@/ui/Checkbox';
import { evenLines } from '@/ui/evenLines';
import { KycStep } from '@/ui/kyc/KycStep';
import { LoadingModal } from '@/ui/LoadingModal';
import { PageTrouble } from '@/ui/PageTrouble';
import { GradientBackground } from '@/ui/Screen';
import { size, tone } from '@/ui/theme';
import type { useAnswer } from '@/ui/useAnswer';
import { useFelt } from '@/ui/useFelt';

export const taxTexts = textTable({
  title: ['CRS Form', 'แบบฟอร์ม CRS'],
  country: ['Country of Tax Residence', 'ประเทศถิ่นที่อยู่ทางภาษี'],
  confirm: ['Confirm', 'ยืนยัน'],
  cancel: ['Cancel', 'ยกเลิก'],
  declareFirst: ['Please tick the box about your tax residence', 'กรุณาทำเครื่องหมายในช่องเกี่ยวกับถิ่นที่อยู่ทางภาษีของท่าน'],
});

/** The pages belong to the application, or to the account of a customer who has one. */
export const isApplication = (message?: string) => message === 'open_mf';

/** The account that the form belongs to; undefined for an applicant, who has none yet. */
export function useTaxAccount(message?: string) {
  const account = useAppSelector(getUnitholderId);
  return isApplication(message) ? undefined : (account ?? '');
}

interface DeclarationProps {
  children: string;
  isTicked: boolean;
  onChange: (isTicked: boolean) => void;
  /** What has to come before it: a tap says so. */
  missing?: TextEntry;
}

/** What the customer declares with the countries. */
export function Declaration({ children, isTicked, onChange, missing }: DeclarationProps) {
  const t = useText();
  const dispatch = useAppDispatch();
  const explain = () => missing && dispatch(showAlert(t(missing)));
  return (
    <View style={styles.declaration}>
      <Checkbox onBlue type="t16" checked={isTicked} onChange={missing ? explain : onChange}>
        {evenLines(children)}
      </Checkbox>
    </View>
  );
}

interface Props extends ReturnType<typeof useAnswer> {
  message?: string;
  lead?: string;
  onLeave: () => void;
  children: ReactNode;
}

/** A page of the tax form, once it knows what it needs: the fifth step of an application, or a page of its own. */
export function TaxPage({ message, answer, retry, lead, onLeave, children }: Props) {
  const t = useText();
  const isFelt = useFelt(answer === undefined);
  const hasFailed = answer === null;
  const navigation = useNavigation();
  useEffect(() => {
    if (hasFailed && navigation.isFocused()) go('Modal', { error: 'errorCrs', message });
  }, [hasFailed, message, navigation]);
  if (answer === undefined) return isFelt ? <LoadingModal /> : <GradientBackground />;

  const content = hasFailed ? (
    <PageTrouble onBlue onRetry={retry} />
  ) : (
    <>
      {lead && (
        <AppText type="t16" style={styles.lead}>
          {evenLines(lead)}
        </AppText>
      )}
      {children}
    </>
  );
  if (isApplication(message)) {
    return (
      <KycStep step={5} title={taxTexts.title} onLeave={onLeave}>
        {content}
      </KycStep>
    );
  }
  return (
    <BluePage isForm title={t(taxTexts.title)} leave={{ onPress: onLeave }}>
      <View style={styles.belowTitle}>{content}</View>
    </BluePage>
  );
}

const styles = StyleSheet.create({
  lead: { marginBottom: size(24), color: tone.white },
  belowTitle: { flexGrow: 1, marginTop: size(16) },
  declaration: { marginVertical: size(24) },
});
