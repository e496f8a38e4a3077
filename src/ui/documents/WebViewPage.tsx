import warning from '@/assets/pictures/notice-warning';
import { back } from '@/navigation/go';
import type { PageProps } from '@/navigation/pages';
import { isSafePage, WebPage } from '@/platform/WebPage';
import { mapErrorScreens } from '@/shared/texts/errors';
import { useText } from '@/store/hooks';
import { Arriving } from '../Arriving';
import { Header } from '../Header';
import { Picture } from '../pictures/Picture';
import { Screen } from '../Screen';
import { StateNotice } from '../StateNotice';
import { tone } from '../theme';

/** A page of the web under the app's own header. */
export default function WebViewPage({
  route: { params: { source = '', title = '' } = {} },
}: PageProps<{ source: string; title: string }>) {
  const t = useText();
  return (
    <Screen
      ground="white"
      scroll={false}
      style={{ paddingTop: 0, paddingBottom: 0 }}
      header={<Header color={tone.ink} headerTitle={title} stepBarEnabled={false} onLeftPress={back} />}
    >
      {isSafePage(source) ? (
        <Arriving>{(onEnd) => <WebPage uri={source} title={title} onEnd={onEnd} />}</Arriving>
      ) : (
        <StateNotice
          fill
          picture={<Picture of={warning} on="white" width={120} />}
          title={t(mapErrorScreens.errorSorryAboutThat)}
        />
      )}
    </Screen>
  );
}
