/*
 * Lists the pictures in the profile slice as slots that can take a new one, under a heading that
 * may carry a pencil. A picture picked in a slot leaves at once as editDocument under its type
 * code, so the store owns the pictures and the only local state is whether the pencil is pressed.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { CustomerDocument } from '@/services/types';
import type { TextEntry } from '@/shared/language';
import { personalInformationLabels, mapEditProfile as texts } from '@/shared/texts/profile';
import { useAppDispatch, useAppSelector, useText } from '@/store/hooks';
import { editDocument } from '@/store/slices/profile';
import { AppText } from '@/ui/AppText';
import { Icon } from '@/ui/Icon';
import { PictureSlot } from '@/ui/kyc/PictureSlot';
import { TapArea } from '@/ui/TapArea';
import { radius, size, tone } from '@/ui/theme';
import { Status } from './Status';

/**
 * Looked up by type code as text. A code without an entry, such as 3, still gets its numbered
 * heading, only no caption.
 */
const captions: Readonly<Record<string, TextEntry>> = {
  1: texts.thaiID_front,
  2: texts.thaiID_back,
  4: texts.bankbook,
  5: texts.household,
  7: texts.passport,
};

interface Props {
  /** Any picture can be replaced. Otherwise a pencil lets those be that the company hasn't looked at, or has refused. */
  editMode?: boolean;
  showDocumentStatus?: boolean;
}

/** The pictures that the company has of the applicant's papers. */
export function Documents({ editMode = false, showDocumentStatus = false }: Props) {
  const t = useText();
  const dispatch = useAppDispatch();
  const { documents, loading } = useAppSelector(({ profileReducer }) => profileReducer);
  const [isOpen, setOpen] = useState(false);
  // In edit mode all slots are open already, so there is no pencil. Otherwise one paper with a
  // code other than 2 is enough: 2 and 3 together show it, while 2 alone or an empty list doesn't.
  const canOpen = !editMode && documents.some(({ statusCode }) => String(statusCode) !== '2');

  const draw = ({ typeCode, statusCode, url }: CustomerDocument, index: number) => {
    // Turned into text because includes compares strictly: the number 1 would not be found beside
    // '1' in the loading list.
    const code = String(typeCode);
    // Edit mode opens a slot whatever its status. The pencil opens just 1 and 3, which Status
    // shows as pending and rejected; 2 and 4 stay closed even while it is pressed.
    const isEditable = editMode || (isOpen && ['1', '3'].includes(String(statusCode)));
    return (
      <PictureSlot
        key={code}
        image={url}
        loading={loading.includes(code)}
        editMode={isEditable}
        onPicture={(uri) => dispatch(editDocument({ [code]: uri }))}
        useViewAsChildrenContainer
        containerStyle={styles.card}
      >
        <View style={styles.head}>
          <AppText type="b16" role="heading">{`${t(texts.document)} ${index + 1}`}</AppText>
          {showDocumentStatus && <Status isPaper code={statusCode} />}
        </View>
        {captions[code] && <AppText type="t14">{t(captions[code])}</AppText>}
      </PictureSlot>
    );
  };
  return (
    <View style={styles.list}>
      <View style={styles.top}>
        <AppText type="b16" role="heading" style={styles.title}>
          {t(texts.personalDocuments)}
        </AppText>
        {canOpen && (
          <TapArea
            label={t(personalInformationLabels.edit)}
            aria-pressed={isOpen}
            hitSlop={size(12)}
            onPress={() => setOpen(!isOpen)}
          >
            <Icon name="edit" size={size(24)} color={tone.white} />
          </TapArea>
        )}
      </View>
      {documents.map(draw)}
    </View>
  );
}

const styles = StyleSheet.create({
  list: { gap: size(16) },
  top: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  title: { color: tone.white },
  card: { marginBottom: 0, borderRadius: radius.card },
  head: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', minHeight: size(32) },
});
