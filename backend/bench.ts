import { readFile } from 'node:fs/promises';
import { decide } from './banks.ts';
import { saveMilestone, yetToComplete } from './completion.ts';
import { comingAlong, takeOff } from './conversion.ts';
import { fillApplication } from './filledApplication.ts';
import { mailMigrationLink } from './passwords.ts';
import { openBills, payBill, runDirectDebits } from './payments.ts';
import { liftBlock } from './questions.ts';
import { decideOnSavings, waitingSavings } from './savings.ts';
import { open, Refusal } from './service.ts';
import { decideOn, desk } from './submission.ts';
import { answerCheck, identityChecks } from './verification.ts';

/** Stands in for the outside host: it has a picture that moves, and tells the app when that plays or pauses. */
const player = () => readFile(new URL('bench/video.html', import.meta.url), 'utf8');

/** What stands around the phone: the bench uses these, and so do the tests. */
export const benchRoutes = [
  open('GET /demo/events', ({ world, query }) =>
    world.events(query.has('after') ? Number(query.get('after')) : undefined),
  ),
  open('GET /demo/state', ({ world }) => ({
    people: world.people.map(({ key, about, username, password, firstName, firstNameTh }) => ({
      key,
      about,
      username,
      password,
      firstName,
      firstNameTh,
    })),
    inbox: world.inbox,
    bills: openBills(world),
    identityChecks: identityChecks(world),
    applications: desk(world),
    savings: waitingSavings(world),
    comingAlong: comingAlong(world),
    yetToComplete: yetToComplete(world),
    registerIsSlow: world.registerIsSlow,
    troubles: world.troubles,
    remoteConfig: world.remoteConfig,
    feedOrder: world.feedOrder,
  })),
  /** A push message, a link, a page by its name, the phone put away or taken out, a log-out. */
  open('POST /demo/tell', ({ world, body }) => {
    world.tell(body);
    return {};
  }),
  /** Following the link of a mail: the service learns first what it confirms, then the app opens. */
  open('POST /demo/inbox/:id', ({ world, part }) => {
    const link = world.inbox.find(({ id }) => id === part.id)?.link;
    if (!link) throw new Refusal(404);
    link.confirm?.();
    // A page of the service opens beside the app.
    if (!link.url.startsWith('http')) world.tell({ type: 'link', url: link.url });
    return {};
  }),
  /** With any bank's app: the QR bill of an order, or the payment that waits there. */
  open('POST /demo/bills/:orderId', ({ world, part }) => {
    payBill(world, part.orderId ?? '');
    return {};
  }),
  open('POST /demo/payments/:ref/:how', ({ world, part }) => ({
    state: decide(world, part.ref ?? '', part.how ?? '').state,
  })),
  /** In the app of the bank that vouches for the customer, or at the counter of a shop. */
  open('POST /demo/identityChecks/:key/:how', ({ world, part }) => {
    answerCheck(world, part.key, part.how);
    return {};
  }),
  /** Fills in what the steps before that one ask for; the app asks, and keeps its part of it. */
  open('POST /demo/filledApplication/:id/:step', ({ world, part }) => {
    const person = world.people.find(({ id }) => id && id === part.id);
    if (!person) throw new Refusal(404);
    return fillApplication(world, person, part.step ?? '');
  }),
  /** How far a customer of the web platform came with their application long ago; "0": not at all. */
  open('POST /demo/milestones/:key/:milestone', ({ world, part }) => {
    saveMilestone(world, part.key, part.milestone);
    return {};
  }),
  /** At the desk of the company. */
  open('POST /demo/applications/:key/:how', ({ world, part }) => {
    decideOn(world, part.key, part.how);
    return {};
  }),
  open('POST /demo/savings/:key/:no/:how', ({ world, part }) => {
    decideOnSavings(world, part.key, part.no, part.how);
    return {};
  }),
  /** What the earlier systems have of their customer: without it, who they are is proved in another way. */
  open('POST /demo/contacts/:key/:what', ({ world, part }) => {
    takeOff(world, part.key, part.what);
    return {};
  }),
  open('POST /demo/questions/:key', ({ world, part }) => {
    liftBlock(world, part.key);
    return {};
  }),
  open('PUT /demo/register', ({ world, body }) => {
    world.registerIsSlow = body.isSlow === true;
    return {};
  }),
  open('POST /demo/directDebits', ({ world }) => runDirectDebits(world)),
  open('POST /demo/trouble', ({ world, body }) => {
    world.troubles.push({ times: 1, ...body });
    return {};
  }),
  open('DELETE /demo/trouble', ({ world }) => {
    world.troubles = [];
    return {};
  }),
  /** In the running app, with the password that is right now. */
  open('POST /demo/signIn/:key', ({ world, part }) => {
    const person = world.people.find(({ key }) => key === part.key);
    if (!person) throw new Refusal(404);
    world.tell({ type: 'signIn', username: person.username, password: person.password });
    return {};
  }),
  open('POST /demo/migrationLink/:key', ({ world, part }) => {
    const person = world.people.find(({ key }) => key === part.key);
    if (!person) throw new Refusal(404);
    mailMigrationLink(world, person);
    return {};
  }),
  open('POST /demo/expireTokens', ({ world }) => {
    world.expireTokens();
    return {};
  }),
  open('GET /demo/remoteConfig', ({ world }) => world.remoteConfig),
  open('PUT /demo/remoteConfig', ({ world, body }) => Object.assign(world.remoteConfig, body)),
  open('POST /demo/analytics', ({ world, body }) => {
    world.analytics.push(body);
    return {};
  }),
  open('GET /demo/analytics', ({ world }) => world.analytics),
  open('GET /demo/languages', () => [
    { code: 'th', name: 'ภาษาไทย' },
    { code: 'en', name: 'English' },
  ]),
  open(
    'GET /demo/store',
    () => 'On a phone, the page of the app opens here in the store. The bench sets the installed version.',
  ),
  open('GET /demo/help/:name', ({ part }) => `Here stands the help page of ${part.name}.`),
  open('GET /demo/video', player),
  open('GET /demo/video/:id', player),
  /** The sections of the home, by their names, from the top. */
  open('PUT /demo/feedOrder', ({ world, body }) => {
    world.feedOrder = body;
    return {};
  }),
  open('GET /demo/calls', ({ world }) => world.calls),
  open('DELETE /demo/calls', ({ world }) => {
    world.calls = [];
    return {};
  }),
  open('GET /demo/activity', ({ world }) => world.activity),
];
