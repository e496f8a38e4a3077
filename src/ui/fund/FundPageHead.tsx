import { StyleSheet } from 'react-native';
import { config } from '@/platform/config';
import type { Fund } from '@/services/types';
import { AppText } from '../AppText';
import { AutoFitText } from '../AutoFitText';
import { Box } from '../Box';
import { TopPanelWithoutUser } from '../home/TopPanel';
import { size, tone } from '../theme';

/** What stands on the picture of a fund's page: the ways out, and what the fund is called. */
export const FundPageHead = ({ fund }: { fund: Fund }) => (
  <>
    <TopPanelWithoutUser />
    <Box style={styles.names}>
      <AppText type={config.NEW_TRANSACTION === 'true' ? 't18' : 't14'} numberOfLines={1} style={styles.category}>
        {fund.fund_category?.trim()}
      </AppText>
      <AutoFitText type="l24" role="heading" textHeight={96} style={styles.white}>
        {fund.fund_name}
      </AutoFitText>
    </Box>
  </>
);

const styles = StyleSheet.create({
  white: { color: tone.white },
  names: { gap: size(4), marginTop: size(16), paddingHorizontal: size(24) },
  category: { color: tone.white, textTransform: 'uppercase' },
});
