/*
 * Builds the pages around a document check: a choice of document, advice on how to photograph it,
 * and a list of details for the user to read. The choice passes the document's name on as
 * `selectedDoc`, the parameter from which the photo guide takes its title and the `docType` of its
 * capture action. The list shows what arrives in `params` and stores nothing.
 */
import type { TypedNode } from '@/core/layout';
import { box, button, node, note, text } from '@/core/nodes';
import { line, link, open, page, pictureAt, section, strong, tile, withFooter } from '../../parts';
import type { Area, Caller, PageAnswer } from '../../server/area';

const rule = (words: string) =>
  box(
    { flexDirection: 'row', alignItems: 'center', gap: 12 },
    node('icon', { name: 'circled_tick_green', size: 'sm' }),
    box({ flex: 1 }, strong(words)),
  );

/** How to photograph a document. */
function guide({ selectedDoc = 'Document' }: { selectedDoc?: string }, { origin }: Caller): PageAnswer {
  // The identifier belongs on the node itself, beside what `button` returns and not among its
  // attributes, hence the spread.
  const take: TypedNode = {
    ...button('Take a photo', {
      name: 'triggerOnfido',
      params: {
        checkType: 'IDENTITY',
        docType: selectedDoc,
        redirect_uri: `${origin}/done`,
        exit_url: `${origin}/processing`,
      },
    }),
    componentIdentifier: 'idfy_next_button_main',
  };
  // `selectedDoc` comes with the request, so only a name from `DOCUMENTS` becomes the title. Other
  // text gives "Your document", though `docType` still carries it unchanged.
  return withFooter(
    page(
      DOCUMENTS.includes(selectedDoc) ? selectedDoc : 'Your document',
      box(
        { alignItems: 'center', py: 'lg' },
        node('image', { src: pictureAt(origin, 'identity_document'), width: 160, height: 160, alt: '' }),
      ),
      text('Take a clear photo', { variant: 'header4', weight: 800, mb: 'sm' }),
      tile(
        rule('The original, not a copy'),
        rule('All four corners are visible'),
        rule('No glare, no finger over the text'),
      ),
    ),
    take,
  );
}

/**
 * Must stay above `choiceOfDocuments`, which reads it while the module loads. `guide` can stand
 * earlier because it reads the list only when it is called.
 */
const DOCUMENTS = ['Passport', 'Voter ID', 'Aadhaar card'];
const choiceOfDocuments = page(
  'Your identity',
  note('Choose one that shows your name and address.', { mt: 'xs', mb: 'lg' }),
  tile(
    ...DOCUMENTS.map((selectedDoc) => link('id', selectedDoc, open('KYC_ID_VERIFICATION', { selectedDoc }))),
  ),
);

/** The names under which the app sends the details, and the labels that the user reads. */
const ADDRESS = {
  Address: 'Address',
  City: 'City',
  State: 'State',
  Pincode: 'PIN code',
  Country: 'Country',
};
/**
 * The keys have to match the app's names exactly, down to the small "w" in "Liquid worth"; a key
 * that differs shows "--".
 */
const DECLARED = {
  'Employment Status': 'Employment',
  'Employment Sector': 'Sector',
  'ABA Investment Experience': 'Investment experience',
  'Risk Tolerance': 'Risk tolerance',
  'Annual Income': 'Annual income',
  'Net Worth': 'Net worth',
  'Liquid worth': 'Liquid net worth',
};
type Given = Readonly<Record<string, unknown>>;

/** What the broker of US stocks will be told of the user. */
function details({ params = {} }: { params?: Given }): PageAnswer {
  // `||` also replaces empty text, null and 0, not just a missing value. With `{ City: 'Pune' }`,
  // the city reads "Pune" and the other four address lines read "--".
  const lines = (labels: Readonly<Record<string, string>>) =>
    tile(...Object.entries(labels).map(([name, label]) => line(label, String(params[name] || '--'))));
  return withFooter(
    page(
      'More about you',
      section('Where you live', lines(ADDRESS)),
      section('Also shared with the US broker', lines(DECLARED)),
    ),
    button('Back', { name: 'oneClickBackNav' }),
  );
}

/** What the user reads on the way to a picture or a declaration. */
export const guides: Area = {
  pages: {
    getIntroGuideLayout: guide,
    getIntroGuideSelectionLayout: choiceOfDocuments,
    getKycAdditionDetailsLayout: details,
  },
};
