import { wordsPage } from './browser-errand.ts';

export interface PickerConfig {
  readonly accessToken: string;
  readonly apiKey: string;
  readonly appId: string;
  readonly state: string;
}

const MIME_TYPES = [
  'application/pdf',
  'image/png',
  'image/jpeg',
  'application/vnd.openxmlformats-officedocument.wordprocessingml.document',
  'application/vnd.openxmlformats-officedocument.presentationml.presentation',
  'application/vnd.openxmlformats-officedocument.spreadsheetml.sheet',
  'application/vnd.google-apps.document',
  'application/vnd.google-apps.spreadsheet',
  'application/vnd.google-apps.presentation',
];

/** Runs in the system's browser, where Google's own script gives `gapi` and `google`. */
const SCRIPT = `
const RETURN = 'You can close this tab and return to Korvano.';
function say(heading, text) {
  const parts = [['h3', heading], ['p', text]];
  document.body.replaceChildren(
    ...parts.map(([tag, textContent]) => Object.assign(document.createElement(tag), { textContent })),
  );
}
function tell(path, options, heading) {
  fetch(path, options)
    .then(({ ok }) => { if (!ok) throw new Error(); })
    .then(() => say(heading, RETURN))
    .catch(() => say('Korvano is no longer waiting', 'Return to Korvano and choose the files again.'));
}
function readDocument(file) {
  const { ID, NAME, MIME_TYPE, URL, ICON_URL, LAST_EDITED_UTC, THUMBNAILS } = google.picker.Document;
  return {
    id: file[ID] || '',
    name: file[NAME] || 'Untitled',
    mimeType: file[MIME_TYPE] || '',
    url: file[URL] || '',
    iconUrl: file[ICON_URL] || '',
    lastEditedUtc: file[LAST_EDITED_UTC] || null,
    thumbnails: file[THUMBNAILS] || [],
  };
}
function onAction(answer) {
  const { Action, Response } = google.picker;
  const { state } = config;
  if (answer[Response.ACTION] === Action.CANCEL)
    tell('/cancel?state=' + state, {}, 'No files selected');
  if (answer[Response.ACTION] === Action.PICKED)
    tell('/picked', {
      method: 'POST',
      headers: { 'content-type': 'application/json' },
      body: JSON.stringify({ state, files: answer[Response.DOCUMENTS].map(readDocument) }),
    }, 'Files selected');
}
function openPicker() {
  const { DocsView, DocsViewMode, Feature, PickerBuilder, ViewId } = google.picker;
  const view = new DocsView(ViewId.DOCS)
    .setIncludeFolders(false)
    .setSelectFolderEnabled(false)
    .setMimeTypes(config.mimeTypes.join(','));
  if (DocsViewMode && view.setMode) view.setMode(DocsViewMode.LIST);
  new PickerBuilder()
    .addView(view)
    .enableFeature(Feature.MULTISELECT_ENABLED)
    .setDeveloperKey(config.apiKey)
    .setAppId(config.appId)
    .setOAuthToken(config.accessToken)
    .setCallback(onAction)
    .build()
    .setVisible(true);
}
const sayUnreachable = () => say('Google Drive could not be opened', 'Check your connection and load this page again.');
`;

export function renderPickerHtml(settings: PickerConfig, scriptAddress: string): string {
  const { accessToken, apiKey, appId, state } = settings;
  const config = JSON.stringify({ accessToken, apiKey, appId, state, mimeTypes: MIME_TYPES });
  const words = wordsPage(
    'Opening Google Drive',
    'Select the files you want Korvano to import. Only those files will be shared with the app.',
  );
  return (
    words.replace('<title>Korvano', '<title>Choose Drive Files') +
    `<script>const config = ${config.replaceAll('<', '\\u003c')};${SCRIPT}</script>` +
    `<script src="${scriptAddress}" onload="gapi.load('picker', openPicker)" onerror="sayUnreachable()"></script>`
  );
}
