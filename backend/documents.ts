import { randomUUID } from 'node:crypto';
import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import type { Person } from './person.ts';
import { open, own, Refusal } from './service.ts';
import type { Upload, World } from './world.ts';

const me = '/customer/api/v1/me';

const kinds = ['identification', 'bankbook', 'incomeStatement', 'avatar', 'profilePic', 'acknowledgementSignature'];
const positions = ['front', 'back', 'selfie', 'imageOnIdCard', 'passportFront'];

/** The number under which the list of documents has each paper. */
const typeCodes: Readonly<Record<string, number>> = {
  'identification-front': 1,
  'identification-back': 2,
  bankbook: 4,
  incomeStatement: 5,
  'identification-passportFront': 7,
  'identification-selfie': 9,
};
/** What was handed in with an account, by the card that the customer has. */
const handedIn = { thai: [1, 2, 4, 5, 9], passport: [4, 5, 7, 9] };

function paperOf(kind: string, { position }: { position?: string }) {
  if (kind !== 'identification') return kind;
  if (!positions.includes(position ?? ''))
    throw new Refusal(400, { message: 'The request names no side of the paper.' });
  return `${kind}-${position}`;
}

/** Each answer has a fresh address, which opens the picture for a quarter of an hour. */
const addressOf = (origin: string, { id }: Upload) => `${origin}/documents/${id}?until=${Date.now() + 900_000}`;

/** Somebody whose application is in has handed in all of them. */
const hasHandedIn = ({ unitholderId, record, idType, papers = handedIn[idType] }: Person, typeCode: number) =>
  (unitholderId !== '' || ['1', '5'].includes(record.statusCode)) && papers.includes(typeCode);

/** The picture that counts for a customer's paper: the last one that arrived. */
export const pictureOf = ({ uploads }: World, person: Person, paper: string) =>
  uploads.findLast((each) => each.isNoted && each.person === person && each.paper === paper);

/** The company has it, from whatever phone or system. */
export const isListed = (world: World, person: Person, paper: string) =>
  pictureOf(world, person, paper) !== undefined || hasHandedIn(person, typeCodes[paper] ?? 0);

export const photo = (name: string) => readFileSync(join(import.meta.dirname, `files/photos/${name}.jpg`));
/** A photograph of the demo arrives, as if its customer had sent it. */
export const handIn = ({ uploads }: World, person: Person, paper: string, name: string) =>
  uploads.push({ key: '', id: randomUUID(), person, paper, picture: photo(name), isNoted: true });

const policy = (path: string, kind: string) =>
  own(`PUT ${me}/${path}`, ({ world, person, body, origin }) => {
    const upload = { key: randomUUID(), person, paper: paperOf(kind, body), id: randomUUID() };
    world.uploads.push(upload);
    return { data: { postUrl: `${origin}/documents`, formDatas: [{ name: 'key', value: upload.key }] } };
  });

export const documentRoutes = [
  ...kinds.map((kind) => policy(`${kind}PresignedPostPolicy`, kind)),
  policy('uploadTypecode', 'avatar'),
  /** The storage knows no customer: the key alone tells whose picture comes. */
  open('POST /documents', async ({ world, body }) => {
    const [key, file] = body instanceof FormData ? [body.get('key'), body.get('file')] : [];
    const upload = world.uploads.find((each) => each.key === key && !each.picture);
    if (!upload || !(file instanceof Blob)) throw new Refusal(403);
    upload.picture = Buffer.from(await file.arrayBuffer());
    return {};
  }),
  ...kinds.map((kind) =>
    own(`PUT ${me}/${kind}UploadStat`, ({ world, person, body, origin }) => {
      const paper = paperOf(kind, body);
      const upload = world.uploads.findLast((each) => each.picture && each.person === person && each.paper === paper);
      if (!upload) throw new Refusal(404, { message: 'No picture has arrived.' });
      upload.isNoted = true;
      const url = addressOf(origin, upload);
      const details = person.profile.personalDetails;
      if (kind === 'profilePic' || kind === 'avatar') person.profile.personalDetails = { ...details, [kind]: { url } };
      return { data: { lastModified: new Date().toISOString(), url, urlExpire: null } };
    }),
  ),
  open('GET /documents/:id', ({ world, part, query }) => {
    const upload = world.uploads.find(({ id, isNoted }) => isNoted && id === part.id);
    if (!upload?.picture || Number(query.get('until')) < Date.now()) throw new Refusal(404);
    return upload.picture;
  }),
  own(`GET ${me}/documents`, ({ world, person, origin }) => ({
    data: Object.entries(typeCodes).flatMap(([paper, typeCode]) => {
      const upload = pictureOf(world, person, paper);
      if (!upload && !hasHandedIn(person, typeCode)) return [];
      return { typeCode, statusCode: '2', url: upload ? addressOf(origin, upload) : `${origin}/bench/document.svg` };
    }),
  })),
];
