import { View } from 'react-native';
import warning from '@/assets/pictures/notice-warning';
import type { PageProps } from '@/navigation/pages';
import { mapErrorScreens } from '@/shared/texts/errors';
import { useText } from '@/store/hooks';
import { BackButton } from './LeaveButton';
import { Picture } from './pictures/Picture';
import { Screen } from './Screen';
import { StateNotice } from './StateNotice';
import { size, tone } from './theme';

/** Tells why a flow can't go on, and leads back to the page that `backScreen` names, or else one page. */
export default function ErrorMessageBack({
  route: { params: { messages = [] } = {} },
}: PageProps<{ messages: string | readonly string[]; backScreen: string }>) {
  const t = useText();
  return (
    <Screen>
      <View style={{ height: size(40) }}>
        <BackButton color={tone.ink} pop />
      </View>
      <StateNotice
        fill
        picture={<Picture of={warning} on="white" width={size(120)} />}
        title={t(mapErrorScreens.errorSorryAboutThat)}
        text={[messages].flat().join('\n')}
      />
    </Screen>
  );
}
