/**
 * Runs the bench page around the phone: it starts the app in a frame, passes events to it through
 * the back end and draws what the back end reports. Buttons find their handler in `does` by
 * `data-do`, forms in `forms` by `data-form`. The loop at the end calls `look` about once a second
 * to fetch the state and bring the lists up to date; several actions call `look` themselves, so
 * that their effect shows at once. Options in `phone` outlast a restart of the app. The loop
 * awaits at the top level, so this has to be loaded as a module.
 */
const $ = (selector, inside = document) => inside.querySelector(selector);
/**
 * Without a body none is sent. The answer is read as JSON whatever its status, so a route used
 * here has to answer JSON, if only `{}`.
 */
const call = async (method, path, body) => {
  const answer = await fetch(`/demo/${path}`, { method, body: body && JSON.stringify(body) });
  return answer.json();
};
const tell = (event) => call('POST', 'tell', event);

let silence;
/**
 * One timer serves all messages: without clearing it, the timer of an earlier message would wipe a
 * later one too soon.
 */
const say = (text) => {
  $('#says').textContent = text;
  clearTimeout(silence);
  silence = setTimeout(() => say(''), 4000);
};

// The phone

const app = $('#app');
/** What the phone is like: it stays so from one start to the next. */
const phone = {};
/**
 * `once` goes over `phone` for this start alone, so a link is not followed again at the next
 * reload. Empty values are dropped: a version "2.1" and an empty biometry give `/app?version=2.1`.
 */
const start = (once = {}) => {
  const options = Object.entries({ ...phone, ...once }).filter(([, value]) => value);
  $('#starting').hidden = false;
  app.contentWindow.location.replace(`/app?${new URLSearchParams(options)}`);
};
/** Until the bundler is there, the answer is no app: then it is asked again. */
app.addEventListener('load', () => {
  // An empty frame can report a load too; it has no `#root` and would set off a needless reload.
  if (app.contentWindow.location.href === 'about:blank') return;
  if ($('#root', app.contentDocument)) $('#starting').hidden = true;
  else setTimeout(() => app.contentWindow.location.reload(), 2000);
});

/**
 * Never above 1: a window 700 high gives (700 - 48) / 868, about 0.75.
 */
const scale = () => document.body.style.setProperty('--scale', Math.min(1, (innerHeight - 48) / 868));
addEventListener('resize', scale);
scale();
start();

/** What waits on the phone while it is put away. */
const notifications = new Map();

const does = {
  // Wrapped, because `start` would take the click event for its options.
  reload: () => start(),
  // The app hears of it before the cover appears; `inert` then keeps taps and focus away from the
  // frame.
  async putAway() {
    await tell({ type: 'appState', state: 'background' });
    $('#away time').textContent = clock(Date.now());
    $('#away').hidden = false;
    app.inert = true;
  },
  // The pushes that still wait are delivered one by one, in the order they came, while the app
  // still counts as in the background. Only then is it told that it is active.
  async takeOut() {
    for (const data of notifications.values()) await tell({ type: 'push', how: 'background', data });
    notifications.clear();
    $('#notifications').replaceChildren();
    await tell({ type: 'appState', state: 'active' });
    $('#away').hidden = true;
    app.inert = false;
  },
  logOut: () => tell({ type: 'logOut' }),
  async expire() {
    await call('POST', 'expireTokens');
    say('All tokens have expired: the next call has to renew its own.');
  },
  async debit() {
    const { debited } = await call('POST', 'directDebits');
    say(`${debited} ${debited === 1 ? 'order was' : 'orders were'} debited.`);
    await look();
  },
  clearTroubles: () => call('DELETE', 'trouble').then(look),
};
// A `data-do` without an entry in `does` gives a button that does nothing, with no error.
for (const button of document.querySelectorAll('[data-do]')) button.addEventListener('click', does[button.dataset.do]);

// What the forms do with their values

/** JSON, or whatever else a broken service may say. */
const parsed = (text) => {
  try {
    return JSON.parse(text);
  } catch {
    // An empty field becomes undefined, which JSON leaves out, so the trouble then has no body.
    // Text such as "oops" stays a string.
    return text || undefined;
  }
};

const forms = {
  // With the phone in hand the push goes straight to the app. Put away, it becomes an item in the
  // list, titled with the text of the button that sent it.
  async push(data, { textContent: title }) {
    if ($('#away').hidden) return tell({ type: 'push', how: 'foreground', data });
    const item = document.createElement('li');
    const button = item.appendChild(document.createElement('button'));
    button.append(title, Object.assign(document.createElement('small'), { textContent: `Order ${data.order_id}` }));
    button.addEventListener('click', async () => {
      // Taken out of the map first: otherwise `takeOut` would deliver the same push again as a
      // background one.
      notifications.delete(item);
      await tell({ type: 'push', how: 'opened', data });
      does.takeOut();
    });
    notifications.set(item, data);
    $('#notifications').prepend(item);
  },
  // "start" opens the app anew with the link among its options; otherwise the running app is told
  // of it.
  link: ({ url, how }) => (how === 'start' ? start({ link: url }) : tell({ type: 'link', url })),
  open: ({ name }) => tell({ type: 'open', name }),
  // A checkbox that is off is missing from the form data, so the comparison with "on" makes it
  // false. Maintenance is sent as a boolean, the two other switches as the strings "true" and
  // "false". The installed version is a matter of the phone and goes into `phone`, not to the back
  // end; the restart makes it count.
  async configure({
    installed,
    published,
    applicationMaintenanceMode,
    forceUpdateApplication,
    payment_vud_enable,
    ...texts
  }) {
    await call('PUT', 'remoteConfig', {
      ...texts,
      applicationMaintenanceMode: applicationMaintenanceMode === 'on',
      forceUpdateApplication: String(forceUpdateApplication === 'on'),
      payment_vud_enable: String(payment_vud_enable === 'on'),
      androidVersion: published,
      iosVersion: published,
    });
    phone.version = installed;
    start();
  },
  migrate: ({ key }) => call('POST', `migrationLink/${key}`).then(look),
  fill: ({ step }) => tell({ type: 'fill', step }),
  async publish({ type }) {
    const { consentVersion } = await call('POST', `consents/${type}`);
    say(`Version ${consentVersion} is in force.`);
  },
  // One section on each line; blank lines and the spaces around line breaks fall away. "a", an
  // empty line and " b" give ["a", "b"].
  async order({ sections }) {
    await call('PUT', 'feedOrder', sections.split(/\s*\n\s*/).filter(Boolean));
    say('The home has a new order.');
  },
  sensor({ biometry }) {
    phone.biometry = biometry;
    start();
  },
  // Status and body go along for "answer" alone; spreading false adds nothing.
  trouble({ path, how, status, body }) {
    const answer = how === 'answer' && { status: Number(status), body: parsed(body) };
    return call('POST', 'trouble', { path, how, ...answer }).then(look);
  },
};
for (const form of document.querySelectorAll('[data-form]')) {
  form.addEventListener('submit', (event) => {
    event.preventDefault();
    // Passing the submitter puts the name and value of the pressed button among the data, so two
    // buttons of one form can mean different things.
    forms[form.dataset.form](Object.fromEntries(new FormData(form, event.submitter)), event.submitter);
  });
}

$('[name=isSlow]').addEventListener('change', ({ target }) => call('PUT', 'register', { isSlow: target.checked }));

// What the back end tells

const clock = (at) => new Date(at).toLocaleTimeString('en-GB', { hour: '2-digit', minute: '2-digit' });
const copy = (node, text) => {
  node.textContent = text;
  node.title = 'Copy';
  node.addEventListener('click', async () => {
    await navigator.clipboard.writeText(text);
    node.classList.add('copied');
    setTimeout(() => node.classList.remove('copied'), 1200);
  });
};
/**
 * Takes the first element of the template, so whitespace before it does no harm, and clones it
 * deeply, so the template can be used again.
 */
const make = (template) => $(template).content.firstElementChild.cloneNode(true);

const showPerson = ({ key, firstName, about, username, password }) => {
  const item = make('#person');
  // Goes by position: in the template the user name has to come before the password.
  const [address, secret] = item.querySelectorAll('.copy');
  $('span', item).textContent = key;
  $('b', item).textContent = firstName;
  $('p', item).textContent = about;
  copy(address, username);
  copy(secret, password);
  const signIn = $('.small', item);
  signIn.setAttribute('aria-label', `Sign in as ${firstName}`);
  // Sends just the key. The back end looks up the password at that moment, while this card is
  // drawn once and keeps the one it was drawn with.
  signIn.addEventListener('click', () => call('POST', `signIn/${key}`));
  return item;
};

const showMessage = ({ id, at, kind, to, title, text, link }) => {
  const item = make('#message');
  // `look` finds by this id which messages are on the page already.
  item.id = id;
  $('use', item).setAttribute('href', `/bench/icons.svg#${kind === 'sms' ? 'chat' : 'mail'}`);
  $('span', item).textContent = to;
  $('time', item).textContent = clock(at);
  $('b', item).textContent = title;
  // A one-time code is there to be copied.
  for (const part of text.split(/\b(\d{6})\b/)) {
    // The group in the pattern keeps the codes among the parts: "Code 123456 now" gives "Code ",
    // "123456" and " now". Six digits become a button, the rest plain text.
    if (!/^\d{6}$/.test(part)) $('.text', item).append(part);
    else
      copy($('.text', item).appendChild(Object.assign(document.createElement('button'), { className: 'copy' })), part);
  }
  if (link) {
    const button = item.appendChild(document.createElement('button'));
    button.className = 'small';
    button.textContent = link.label;
    // A web page opens in its own tab. Any other link goes through the back end, which confirms
    // what there is to confirm and then tells the app.
    button.addEventListener('click', () =>
      link.url.startsWith('http') ? window.open(link.url, '_blank', 'noopener') : call('POST', `inbox/${id}`),
    );
  }
  return item;
};

const showTrouble = ({ path, how, status, body }) => {
  const item = document.createElement('li');
  // Other kinds of trouble borrow their words from the option in the form that has the same value,
  // or show the bare value if there is none.
  const words =
    how === 'answer'
      ? `Answers ${status ?? 200} ${JSON.stringify(body) ?? ''}`
      : ($(`[name=how] [value=${how}]`)?.textContent ?? how);
  item.append(path, Object.assign(document.createElement('small'), { textContent: words }));
  return item;
};

/** Something that waits for an answer: by its words, the path that each answer goes to. */
const showOpen = (title, words, actions) => {
  const item = document.createElement('li');
  item.append(title, Object.assign(document.createElement('small'), { textContent: words }));
  for (const [label, path] of Object.entries(actions)) {
    const button = item.appendChild(document.createElement('button'));
    button.className = 'small';
    button.textContent = label;
    // Looks again at once, so an item that has been answered goes without waiting for the next
    // round.
    button.addEventListener('click', () => call('POST', path).then(look));
  }
  return item;
};
const showBill = ({ orderId, firstName, amount, channel, waiting }) => {
  const words = `${amount.toLocaleString('en-US', { minimumFractionDigits: 2 })} THB`;
  // `waiting` is the reference of a payment begun with a bank, and goes before the rest. Without
  // it, channel "1" can be paid by its QR bill; other bills get no button.
  const approval = waiting && { Approve: `payments/${waiting}/pay`, Decline: `payments/${waiting}/refuse` };
  return showOpen(
    `${firstName}, order ${orderId}`,
    words,
    approval || (channel === '1' && { Pay: `bills/${orderId}` }) || {},
  );
};
const showCheck = ({ key, firstName, at }) => {
  const path = `identityChecks/${key}`;
  if (at === 'shop') {
    const answers = { Verify: `${path}/verify`, 'Expire code': `${path}/expire` };
    return showOpen(firstName, 'At the counter of a shop', answers);
  }
  const answers = {
    Accept: `${path}/accept`,
    Reject: `${path}/reject`,
    Fail: `${path}/fail`,
    'Time out': `${path}/timeOut`,
  };
  return showOpen(firstName, 'In the app of a bank', answers);
};

const showApplication = ({ key, firstName, reports }) =>
  showOpen(firstName, reports.slice(-5).join(' → ') || 'Submitted', {
    'Open the account': `applications/${key}/open`,
    Refuse: `applications/${key}/refuse`,
  });

const showComing = ({ key, firstName, mobile, email, answers, isBlocked }) => {
  const contacts = [mobile, email].filter(Boolean).join(', ') || 'Neither number nor address on record';
  const words = answers ? `${contacts}. Answers to the questions: ${answers}` : contacts;
  // A button appears just for what there is to lift or take off: spreading an empty or missing
  // value adds none.
  return showOpen(firstName, words, {
    ...(isBlocked && { 'Lift the block': `questions/${key}` }),
    ...(mobile && { 'Take the number off': `contacts/${key}/mobile` }),
    ...(email && { 'Take the address off': `contacts/${key}/email` }),
  });
};

/** Where a tap on a held fund leads, by the milestone that is saved. */
const milestones = [
  'Not begun',
  '1 Selfie',
  '2 Family',
  '3 Occupation',
  '4 Questions',
  '5 Credit card',
  '6 Bank account',
  '7 Review',
  '8 Review, with photos',
];
const showUnfinished = ({ key, firstName, milestone }) => {
  const item = document.createElement('li');
  const choice = document.createElement('select');
  choice.setAttribute('aria-label', `Milestone of ${firstName}`);
  // The position in `milestones` is the number that is saved, so the order of the names matters.
  // The comparison is strict: the milestone has to come as a number.
  choice.append(...milestones.map((name, value) => new Option(name, value, false, value === milestone)));
  choice.addEventListener('change', () => call('POST', `milestones/${key}/${choice.value}`));
  item.append(firstName, choice);
  return item;
};

const showSaving = ({ key, firstName, no, about }) =>
  showOpen(`${firstName}, ${no}`, about, {
    Approve: `savings/${key}/${no}/approve`,
    Refuse: `savings/${key}/${no}/refuse`,
  });

/** What was last drawn: a button must not change under the finger. */
const drawn = {};
/**
 * Compares the items as JSON with those last drawn in the same list, and leaves the page alone if
 * they are equal. A count of zero shows as nothing.
 */
const showAll = (list, count, items, show) => {
  if (drawn[list] === JSON.stringify(items)) return;
  drawn[list] = JSON.stringify(items);
  $(list).replaceChildren(...items.map(show));
  $(count).textContent = items.length || '';
};

let config = {};
/**
 * Runs when the section is opened or closed, not at each look, which would overwrite what is being
 * typed. Switches may be booleans or strings, hence the comparison as text.
 */
const fillConfig = () => {
  for (const field of $('[data-form=configure]').elements) {
    const value = field.name === 'published' ? config.iosVersion : config[field.name];
    if (field.type === 'checkbox') field.checked = String(value) === 'true';
    else if (value !== undefined) field.value = value;
  }
};
$('[data-form=configure]').parentElement.addEventListener('toggle', fillConfig);
$('[data-form=order]').parentElement.addEventListener('toggle', async () => {
  $('[name=sections]').value = (await call('GET', 'state')).feedOrder.join('\n');
});

/** The phone is not asked for what stands on the page already: only what is new is drawn. */
async function look() {
  const state = await call('GET', 'state');
  config = state.remoteConfig;
  if (!$('#people').children.length) $('#people').append(...state.people.map(showPerson));
  const fresh = state.inbox.filter(({ id }) => !document.getElementById(id));
  // If no message of the inbox is on the page, whatever stands there is gone from the back end, as
  // after its restart. An empty inbox clears the list in the same way.
  if (fresh.length === state.inbox.length) $('#inbox').replaceChildren();
  $('#inbox').prepend(...fresh.map(showMessage));
  $('#empty').hidden = state.inbox.length > 0;
  // These items have no buttons, so they can be drawn anew each time without `showAll`.
  $('#troubles').replaceChildren(...state.troubles.map(showTrouble));
  showAll('#bills', '#owed', state.bills, showBill);
  showAll('#checks', '#unverified', state.identityChecks, showCheck);
  showAll('#applications', '#submitted', state.applications, showApplication);
  showAll('#unfinished', '#incomplete', state.yetToComplete, showUnfinished);
  showAll('#savings', '#asked', state.savings, showSaving);
  showAll('#coming', '#comingCount', state.comingAlong, showComing);
  // Set by script, this fires no change event, so nothing is sent back.
  $('[name=isSlow]').checked = state.registerIsSlow;
  $('#troubled').textContent = state.troubles.length || '';
  $('[data-do=clearTroubles]').hidden = !state.troubles.length;
  // The name by which the route table leads to the page that shows.
  $('#shown').textContent = app.contentDocument?.title ?? '';
  $('#maintained').textContent = config.applicationMaintenanceMode ? 'Closed' : '';
}

/** The paths that the app has called are those worth troubling. */
$('[name=path]').addEventListener('focus', async () => {
  // The set merges repeated calls; the same path with other fields stays an entry of its own.
  const paths = new Set(
    (await call('GET', 'calls')).map(({ path, fields }) => path + (fields ? `?fields=${fields}` : '')),
  );
  $('#calls').replaceChildren(...[...paths].sort().map((path) => new Option(path)));
});

// A failed look is caught, so the bench finds the back end again by itself. The second is counted
// from the end of a look, so those of the loop don't overlap. Code below this would never run.
for (;;) {
  await look().catch(() => say('The demo back end has stopped. Start it again with npm start.'));
  await new Promise((resolve) => setTimeout(resolve, 1000));
}
