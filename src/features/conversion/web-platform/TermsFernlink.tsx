import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { go } from '@/navigation/go';
import { mapOnboarding } from '@/shared/texts/onboarding';
import { useText } from '@/store/hooks';
import { BluePage } from '@/ui/BluePage';
import { CheckButton } from '@/ui/CheckButton';
import { LegalDocumentList } from '@/ui/documents/LegalDocumentList';
import { TermsCheckRow } from '@/ui/documents/TermsCheckRow';
import { useGoBack } from '@/ui/LeaveButton';
import { size } from '@/ui/theme';

/** What comes with an account of the app. */
export default function TermsFernlink() {
  const t = useText();
  const goBack = useGoBack({ pop: true });
  const [isChecked, setChecked] = useState(false);
  const foot = (
    <View style={styles.foot}>
      <TermsCheckRow isChecked={isChecked} onClick={() => setChecked(!isChecked)} />
      <CheckButton
        whiteButton
        isCheckDisabled={!isChecked}
        onCheckPressed={() => go('SecureAccountFernlink')}
        style={styles.next}
      />
    </View>
  );
  return (
    <BluePage title={`${t(mapOnboarding.read)}: `} leave={{ onPress: goBack }} footer={foot}>
      <LegalDocumentList />
    </BluePage>
  );
}

const styles = StyleSheet.create({ foot: { gap: size(24) }, next: { alignSelf: 'flex-end' } });
