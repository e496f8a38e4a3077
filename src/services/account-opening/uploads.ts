import { pictureFiles } from '@/platform/pictureFiles';
import { fitPicture, uploadSize } from '@/platform/pictures';
import { oneAtATime } from '@/shared/oneAtATime';
import { within } from '@/shared/within';
import { post, put } from '../http';
import { outcomeOf } from '../outcome';
import { customerPaths as paths } from '../paths/customerPaths';
import type { Answer } from '../types';

/** Each kind of picture: where the right to send one is had, and where its arrival is told. */
const kinds = {
  identification: [paths.putIdentificationPresignedPostPolicy, paths.postREIdentificationUploadStat],
  bankbook: [paths.putBankbookPresignedPostPolicy, paths.postREBankbookUploadStat],
  incomeStatement: [paths.putIncomeStatementPresignedPostPolicy, paths.postREIncomeStatementUploadStat],
  avatar: [paths.uploadTypecode, paths.postAvatarUploadStat],
  profilePic: [paths.putProfilePicPresignedPostPolicy, paths.postProfilePicUploadStat],
  signature: [paths.putAcknowledgementSignaturePresignedPostPolicy, paths.postREAcknowledgementSignatureUploadStat],
} as const;

/** Which side or paper an identification shows. */
export type Position = 'front' | 'back' | 'selfie' | 'imageOnIdCard' | 'passportFront';

interface Policy {
  data: { postUrl: string; formDatas?: { name: string; value: string }[] };
}

const patience = 10_000;

/** A newer picture goes out after an older one, and so replaces it. */
const inTurn = oneAtATime();

interface About {
  position?: Position;
  typecode?: string;
}

/** The company has the picture: that is its address there. */
export const isOnRecord = (uri: string) => /^https?:/.test(uri);

/** Undefined where this phone can't open it: it may be no picture. */
async function copyOf(uri: string) {
  const copy = () => within(patience, fitPicture(uri, uploadSize));
  return ((await copy()) ?? (await copy()))?.uri;
}

/**
 * Sends a picture that isn't there yet: the service gives the right to send one, the storage takes it, and the service notes that it is there.
 * `refusal` is what the first of them said no with; without it a picture that isn't `saved` got lost on the way.
 */
export const upload = (kind: keyof typeof kinds, uri: string, about: About = {}) =>
  inTurn(async (): Promise<Sent> => {
    if (!uri) return { saved: false };
    // A signature is the picture of another paper, and on record as that alone.
    const picture = !isOnRecord(uri) ? uri : kind === 'signature' && (await copyOf(uri));
    if (!picture) return { saved: true };
    return send(kind, picture, about).catch((error) => {
      console.warn('A picture could not be sent.', error);
      return { saved: false };
    });
  });

interface Sent {
  saved: boolean;
  refusal?: Answer;
}

async function send(kind: keyof typeof kinds, uri: string, about: About): Promise<Sent> {
  const [policyPath, recordPath] = kinds[kind];
  const policy = await put<Policy & Answer>(policyPath, { params: about });
  const { postUrl, formDatas = [] } = policy.data ?? {};
  if (!postUrl) return { saved: false, refusal: policy as Answer };
  const { uri: small } = await fitPicture(uri, uploadSize);
  const { position } = about;
  const name = kind === 'signature' ? kind : position ? `${kind}-${position}` : `${kind}PresignedPostPolicy`;
  const form = new FormData();
  form.append('file', await pictureFiles.partOf(small, name), name);
  for (const field of formDatas) form.append(field.name, field.value);
  const stored = await post(postUrl, { url: false, formData: true, params: form });
  if (stored.error) return { saved: false };
  const record = await put<{ data: object }>(`${recordPath}?fields=lastModified%2Curl%2CurlExpire`, {
    params: position ? { position } : {},
  });
  return { saved: outcomeOf(record) === 'saved' };
}
