import { StyleSheet, View } from 'react-native';
import { back } from '@/navigation/go';
import { config } from '@/platform/config';
import { mapFernlink as texts } from '@/shared/texts/conversion';
import { useAppDispatch, useAppSelector, useText } from '@/store/hooks';
import { requestFernlinkOTP } from '@/store/slices/fernlink';
import { AppText } from '@/ui/AppText';
import { Dialog } from '@/ui/Dialog';
import { evenLines } from '@/ui/evenLines';
import { CloseButtonWioutSpace } from '@/ui/LeaveButton';
import { PrimaryButton } from '@/ui/PrimaryButton';
import { fernlink } from '@/ui/pictures/images/fernlink';
import { Picture } from '@/ui/pictures/Picture';
import { size, tone } from '@/ui/theme';

/** The service has hidden a part already, as a rule. A number with the code of its country has eleven digits. */
const hidden = (mobile: string) => mobile.replace(/^(\d{5})\d{3}(\d{3,})$/, '$1***$2');

/** Shows where the code will go, and has it sent. */
export default function FernlinkModal() {
  const t = useText();
  const dispatch = useAppDispatch();
  const mobile = useAppSelector(({ fernlinkReducer }) => fernlinkReducer.userDetails_Fernlink?.mobile ?? '');
  const busy = useAppSelector(({ fernlinkReducer }) => fernlinkReducer.loading_otpRequest);
  return (
    <Dialog
      visible
      picture={<Picture of={fernlink.phone} on="white" width={size(120)} />}
      title={t(texts.fernlink_confirm)}
      onClose={busy ? undefined : back}
      actions={
        <View style={styles.buttons}>
          <PrimaryButton
            content={t(texts.fernlink_confirmBtn)}
            busy={busy}
            disabled={!mobile}
            onPress={() => dispatch(requestFernlinkOTP())}
            style={styles.button}
          />
          <PrimaryButton
            kind="outline"
            content={t(texts.fernlink_cancelBtn)}
            disabled={busy}
            onPress={back}
            style={styles.button}
          />
        </View>
      }
    >
      <View style={styles.cross}>
        <CloseButtonWioutSpace pop disabled={busy} color="rgba(125,125,125,0.5)" />
      </View>
      {mobile !== '' && (
        <AppText type="b16" style={styles.words}>
          {`${t(texts.fernlink_weWill)} ${hidden(mobile)}.`}
        </AppText>
      )}
      <AppText type="t14" style={styles.words}>
        {`${t(texts.fernlink_pleaseContact)}\n`}
        <AppText type="b14">{` ${config.CALL_CENTER} `}</AppText>
        {`\n${t(texts.fernlink_ifIncorrect)}`}
      </AppText>
      <AppText type="t12" style={[styles.words, styles.note]}>
        {evenLines(t(texts.fernlink_otpThaiOnly))}
      </AppText>
    </Dialog>
  );
}

const styles = StyleSheet.create({
  cross: { position: 'absolute', top: size(16), right: size(16) },
  words: { marginTop: size(16), textAlign: 'center' },
  note: { color: tone.grey },
  buttons: { flexDirection: 'row', gap: size(16) },
  button: { flex: 1 },
});
