import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import maintenance from '@/assets/pictures/notice-maintenance';
import update from '@/assets/pictures/notice-update';
import { appControl } from '@/platform/appControl';
import { config } from '@/platform/config';
import { links } from '@/platform/links';
import { readMaintenancePeriod } from '@/services/remoteConfiguration';
import type { TextEntry } from '@/shared/language';
import { useText } from '@/store/hooks';
import { AppText } from '@/ui/AppText';
import { Over } from '@/ui/Over';
import { PrimaryButton } from '@/ui/PrimaryButton';
import { Picture } from '@/ui/pictures/Picture';
import { GradientBackground } from '@/ui/Screen';
import { mostWidth, size, tone, widthPercentageToDP } from '@/ui/theme';

interface Props {
  place: 'maintenance' | 'update';
  picture: string;
  title: TextEntry;
  lines: readonly [before: TextEntry, bold: TextEntry, after: TextEntry];
  button: TextEntry;
  onPress: () => void;
}

/** Covers the whole app and cannot be closed. */
function BlockingNotice({ place, picture, title, lines, button, onPress }: Props) {
  const t = useText();
  return (
    <Over label={t(title)} place={place}>
      <View style={styles.column}>
        <GradientBackground>
          <View style={styles.page}>
            <Picture of={picture} width={size(128)} />
            <AppText type="b20" role="heading" style={styles.title}>
              {t(title)}
            </AppText>
            {lines.map((line, index) =>
              t(line) ? (
                <AppText key={line.english} type={index === 1 ? 'b16' : 't16'} style={styles.line}>
                  {t(line)}
                </AppText>
              ) : null,
            )}
            <PrimaryButton content={t(button)} onPress={onPress} style={styles.button} />
          </View>
        </GradientBackground>
      </View>
    </Over>
  );
}

const nothing = { thai: '', english: '' };

export function MaintenanceScreen() {
  const [period, setPeriod] = useState<TextEntry>(nothing);
  useEffect(() => {
    readMaintenancePeriod().then(setPeriod, () => {});
  }, []);
  return (
    <BlockingNotice
      place="maintenance"
      picture={maintenance}
      title={{ thai: 'ปิดปรับปรุงระบบชั่วคราว', english: 'System Maintenance' }}
      lines={[
        {
          thai: 'ขณะนี้ไม่สามารถแสดงข้อมูลกองทุนรวมได้ เนื่องจากอยู่ในระหว่างปิดปรับปรุงระบบ',
          english: 'Our Mobile Services will be temporarily closed for System Maintenance.',
        },
        period,
        { thai: 'ขออภัยในความไม่สะดวก', english: 'Sorry for the inconvenience.' },
      ]}
      button={{ thai: 'ออกจากระบบ', english: 'Exit application' }}
      onPress={appControl.exit}
    />
  );
}

export const ForceUpdateScreen = () => (
  <BlockingNotice
    place="update"
    picture={update}
    title={{ thai: 'คุณจำเป็นต้องอัพเดทเวอร์ชั่น', english: 'New version available!' }}
    lines={[
      nothing,
      {
        thai: 'กรุณาอัพเดทและเปิดใช้งานแอพอีกครั้ง',
        english: 'New version available! Please update app to new version to continue.',
      },
      nothing,
    ]}
    button={{ thai: 'อัพเดท', english: 'Update' }}
    onPress={() => links.open(config.STORE_PAGE)}
  />
);

const styles = StyleSheet.create({
  column: { flex: 1, width: '100%', maxWidth: mostWidth, alignSelf: 'center' },
  page: { flex: 1, alignItems: 'center', paddingTop: size(189), paddingHorizontal: '8%' },
  title: { color: tone.white, textAlign: 'center', marginTop: size(24), marginBottom: size(16) },
  line: { color: tone.white, textAlign: 'center', marginBottom: size(8) },
  button: { position: 'absolute', bottom: size(20) + 24, width: widthPercentageToDP(60) },
});
