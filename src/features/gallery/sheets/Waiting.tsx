/*
 * Shows the ways in which the app says that something is under way, from a whole page down to one
 * late part. Each note tells when that way is used. Nothing is really loading: the busy states are
 * fixed by props, so they stay for as long as the sheet is open.
 */
import { StyleSheet, View } from 'react-native';
import { textTable } from '@/shared/textTable';
import { useText } from '@/store/hooks';
import { DropDownField } from '@/ui/DropDownField';
import { FullScreenLoader } from '@/ui/FullScreenLoader';
import { LoadingModal } from '@/ui/LoadingModal';
import { PrimaryButton } from '@/ui/PrimaryButton';
import { ProcessingOverlay } from '@/ui/ProcessingOverlay';
import { Ring } from '@/ui/Ring';
import { GradientBackground } from '@/ui/Screen';
import { Skeleton } from '@/ui/Skeleton';
import { size } from '@/ui/theme';
import { Part } from '../Part';

const texts = textTable({
  nothing: ['Nothing is known yet', 'ยังไม่ทราบข้อมูลใด ๆ'],
  sent: ['Something is being sent', 'กำลังส่งข้อมูล'],
  place: ['In a page’s place', 'แทนที่หน้าจอ'],
  list: ['A list is on its way', 'กำลังโหลดรายการ'],
  late: ['One part is late', 'บางส่วนยังโหลดไม่เสร็จ'],
  district: ['District', 'เขต/อำเภอ'],
  confirm: ['Confirm', 'ยืนยันรายการ'],
});

export default function Waiting() {
  // The loaders that fill a page stand in panes of a set height, since the sheet itself gives them
  // no page to fill. The field has no items and an empty onChange: it is here for its busy look,
  // next to a busy button and a bare Ring.
  const t = useText();
  return (
    <>
      <Part name="FullScreenLoader" note={t(texts.nothing)}>
        <View style={styles.pane}>
          <FullScreenLoader isLoading />
        </View>
      </Part>
      <Part name="ProcessingOverlay" note={t(texts.sent)}>
        <View style={styles.pane}>
          <GradientBackground>
            <ProcessingOverlay />
          </GradientBackground>
        </View>
      </Part>
      <Part name="LoadingModal" note={t(texts.place)}>
        <View style={[styles.pane, styles.page]}>
          <LoadingModal />
        </View>
      </Part>
      <Part name="Skeleton" note={t(texts.list)}>
        <Skeleton rows={3} />
      </Part>
      <Part name="Ring" note={t(texts.late)}>
        <View style={styles.late}>
          <DropDownField label={t(texts.district)} items={[]} onChange={() => {}} busy />
          <PrimaryButton busy content={t(texts.confirm)} />
          <View style={styles.below}>
            <Ring />
          </View>
        </View>
      </Part>
    </>
  );
}

/**
 * LoadingModal gets pane and page together. The later height wins, 640 over 320, and the side
 * margins of pane remain.
 */
const styles = StyleSheet.create({
  pane: { height: size(320), marginHorizontal: size(-24) },
  page: { height: size(640) },
  late: { gap: size(16) },
  below: { alignItems: 'center' },
});
