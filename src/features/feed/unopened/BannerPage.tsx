import { useRoute } from '@react-navigation/native';
import { back } from '@/navigation/go';
import { Header } from '@/ui/Header';
import { Screen } from '@/ui/Screen';
import { tone } from '@/ui/theme';
import * as banners from '../banners';
import { NewManualButton } from '../NewManualButton';

const pages = { ...banners, NewManualButton };

/** What stands at the head of the home also has a page of its own, under its name. */
export default function BannerPage() {
  const Banner = pages[useRoute().name as keyof typeof pages];
  return (
    <Screen
      header={<Header color={tone.ink} stepBarEnabled={false} onLeftPress={back} />}
      style={{ paddingHorizontal: 0 }}
    >
      <Banner />
    </Screen>
  );
}
