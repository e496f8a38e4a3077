/*
 * Shows a portrait in a card with buttons to retake or accept it. It keeps no state: the parent
 * owns the picture and decides what both buttons do, while the header's arrow goes straight back
 * without telling the parent.
 */
import { Image, StyleSheet, View } from 'react-native';
import { back } from '@/navigation/go';
import { mapOnboarding } from '@/shared/texts/onboarding';
import { useText } from '@/store/hooks';
import { AppText } from '@/ui/AppText';
import { Header } from '@/ui/Header';
import { Screen } from '@/ui/Screen';
import { radius, size } from '@/ui/theme';
import { PhotoButtons } from './PhotoButtons';
import { photoStepStyles } from './photoStepStyles';

const title = { english: 'Profile Picture', thai: 'ภาพโปรไฟล์ของท่าน' };

interface Props {
  uri: string;
  onRetake: () => void;
  onAccept: () => void;
}

/** The customer's portrait, before it is used. */
export function PortraitPreview({ uri, onRetake, onAccept }: Props) {
  const t = useText();
  return (
    <Screen
      ground="blue"
      header={<Header ofForm stepBarEnabled={false} headerTitle={t(title)} onLeftPress={back} />}
      footer={<PhotoButtons onRetake={onRetake} next={{ content: t(mapOnboarding.ok), onPress: onAccept }} />}
      style={photoStepStyles.page}
    >
      <View style={photoStepStyles.card}>
        <AppText type="t14" style={photoStepStyles.caption}>
          {t(title)}
        </AppText>
        <Image source={{ uri }} resizeMode="cover" style={styles.portrait} />
      </View>
    </Screen>
  );
}

/**
 * The square frame together with cover crops and never distorts. A picture of 300 by 400 in a
 * frame 300 wide loses 50 at the top and 50 at the bottom.
 */
const styles = StyleSheet.create({
  portrait: { width: '100%', aspectRatio: 1, marginTop: size(16), borderRadius: radius.card },
});
