import { useRoute } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { back, push } from '@/navigation/go';
import { accountDetailNotes } from '@/shared/texts/profile';
import { textTable } from '@/shared/textTable';
import type { RootState } from '@/store';
import { useAppSelector, useLanguage, useText } from '@/store/hooks';
import { getUnitholderId } from '@/store/selectors';
import { receiveProfileAndWorkplaceData } from '@/store/slices/profile';
import { AppText } from '@/ui/AppText';
import { accountTexts } from '@/ui/account/AccountRow';
import { useUnknown } from '@/ui/account/useUnknown';
import { Icon } from '@/ui/Icon';
import { MenuPage } from '@/ui/MenuPage';
import { TapArea } from '@/ui/TapArea';
import { size, tone } from '@/ui/theme';
import { accountSections, labels } from './accountSections';
import { WaitingRows } from './RowGroup';

const texts = textTable({ changeMobile: ['Change mobile number', 'เปลี่ยนหมายเลขโทรศัพท์'] });

const reload = [receiveProfileAndWorkplaceData, ({ profileReducer }: RootState) => profileReducer.reloads] as const;

/** One part of what is on record about the holder of an account. The name of the page tells which. */
export default function AccountInformation() {
  const t = useText();
  const language = useLanguage();
  const section = accountSections[useRoute().name as keyof typeof accountSections];
  const account = useAppSelector(getUnitholderId) ?? '';
  const profile = useAppSelector(({ profileReducer }) => profileReducer);
  const lists = useAppSelector(({ editReducer }) => editReducer);
  const parts = section({ profile, lists, language });
  const isKnown = parts?.every(({ facts }) => facts.every(([, value]) => value !== undefined));
  const unknown = useUnknown([() => isKnown || undefined], {
    onBlue: true,
    skeleton: <WaitingRows rows={7} />,
    request: reload,
  });
  return (
    <MenuPage title={t(accountTexts.mutualFund)} note={t(accountTexts.unitholder) + account} onLeave={back} side={7}>
      {unknown ||
        parts?.map(({ title, facts }) => (
          <View key={title.english} style={styles.part}>
            <AppText type="b20" role="heading" style={styles.title}>
              {t(title)}
            </AppText>
            {facts.map(([label, value]) => (
              <View key={label.english} style={styles.fact}>
                <View style={styles.words}>
                  <AppText type="t14" style={styles.white}>
                    {t(label)}
                  </AppText>
                  <AppText type="b16" style={styles.white}>
                    {value || '-'}
                  </AppText>
                </View>
                {label === labels.mobile && (
                  <TapArea
                    label={t(texts.changeMobile)}
                    hitSlop={size(12)}
                    onPress={() => push('Password', { nextScreen: 'newMobile' })}
                  >
                    <Icon name="edit" size={size(24)} color={tone.white} />
                  </TapArea>
                )}
              </View>
            ))}
          </View>
        ))}
      {!unknown && (
        <AppText type="t14" style={styles.white}>
          {t(accountDetailNotes[1])}
        </AppText>
      )}
    </MenuPage>
  );
}

const styles = StyleSheet.create({
  part: { marginBottom: size(24), gap: size(16) },
  title: { color: tone.white, paddingBottom: size(16), borderBottomWidth: 1, borderColor: 'rgba(255,255,255,0.4)' },
  fact: { flexDirection: 'row', alignItems: 'center' },
  words: { flex: 1 },
  white: { color: tone.white },
});
