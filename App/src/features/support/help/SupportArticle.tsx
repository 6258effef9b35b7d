import { useEffect, useState } from 'react';
import { ActivityIndicator, View } from 'react-native';
import { getAssetClassQueryTenant } from '@/core/config/assetClasses';
import { goBack } from '@/core/navigation/navigation';
import type { ScreenProps } from '@/core/navigation/routes';
import { WebPage } from '@/core/platform/WebPage';
import type { AnyRecord } from '@/core/records';
import { GET_LAYOUT } from '@/data/catalogue/pages';
import { GET_ARTICLE_WEBVIEW_FOOTER } from '@/data/catalogue/support';
import { useAsk } from '@/data/graphql/useAsk';
import { useSignInState } from '@/data/session/signInState';
import { put } from '@/data/store/put';
import { useStore } from '@/data/store/useStore';
import { Button } from '@/design-system/basics/Button';
import { Card } from '@/design-system/basics/Card';
import { PageHeader } from '@/design-system/screens/PageHeader';
import { BottomSheet } from '@/design-system/sheets/BottomSheet';
import { themes } from '@/design-system/theme/theme';
import { fetchWidgets } from '@/sdui/kit/registries';
import { tryAgain } from '@/sdui/kit/tryAgain';
import { LayoutNodes } from '@/sdui/page/LayoutNodes';
import { patchNodes } from '@/sdui/page/patchNodes';
import { readPage } from '@/sdui/page/readPage';
import { helpUser } from './helpUser';
import { usePlaceInHelp } from './usePlaceInHelp';

interface ArticleParams {
  /** The article; without it, the one that was chosen last. */
  webURL?: string;
  asset?: string;
}

declare module '@/core/navigation/routes' {
  interface Routes {
    SUPPORTARTICLEWEBVIEW: ArticleParams & AnyRecord;
  }
}

/** Hides the help centre's own header, which appears a moment after the page. */
const hideHeader = `setTimeout(() => {
  const header = document.querySelector('.header');
  if (header) header.style.display = 'none';
}, 1000)`;

async function nodesIn(answer: unknown) {
  const page = readPage(answer);
  if (!page) throw new Error('the answer is no layout');
  await fetchWidgets(page.nodes);
  return page.nodes;
}

/** Removes the chat, which needs to know who the user is. */
const withoutChat = { verificationCard_chatWithUs: () => null };

const toggleContacts = (isBottomSheetVissible: boolean) => put('support', { isBottomSheetVissible });

/** The ways to reach the support, which rise over the article. */
function Contacts({ asset }: { asset: string }) {
  const isOpen = useStore(({ support }) => support.isBottomSheetVissible);
  const isSignedIn = useSignInState() === 'signedIn';
  const [userData] = useState(helpUser);
  const params = { asset, version: 'v1', exptag: 'default', userData };
  const tenant = getAssetClassQueryTenant(asset);
  const contacts = useAsk(GET_ARTICLE_WEBVIEW_FOOTER, { params }, { tenant, read: nodesIn });
  const nodes = contacts.hasFailed ? [tryAgain(contacts.retry)] : contacts.value;
  return (
    <BottomSheet isVisible={isOpen} onClose={() => toggleContacts(false)}>
      {nodes ? (
        <LayoutNodes nodes={isSignedIn ? nodes : patchNodes(nodes, withoutChat)} />
      ) : (
        <ActivityIndicator />
      )}
    </BottomSheet>
  );
}

/** An article of the help, and below it the way to ask. Articles are white, and so is all around them. */
export function SupportArticle({ route: { params } }: ScreenProps<'SUPPORTARTICLEWEBVIEW'>) {
  const { webURL, asset = '' } = params ?? {};
  const chosen = useStore(({ support }) => support.selectedArticle);
  const isLocked = useSignInState() === 'locked';
  const tenant = getAssetClassQueryTenant(asset);
  const header = useAsk(GET_LAYOUT, { pageName: 'supportArticleWebView' }, { tenant, read: nodesIn });
  usePlaceInHelp(asset);
  useEffect(() => toggleContacts(false), []);
  return (
    <>
      <View style={{ flex: 1, backgroundColor: themes.light.screen.black01 }}>
        <Card theme="light" color="transparent" radius="zero">
          {header.value ? <LayoutNodes nodes={header.value} /> : <PageHeader title="Help" onBack={goBack} />}
        </Card>
        <WebPage
          address={webURL || chosen}
          // on a locked phone, the cookies of the last unlock would sign anybody in
          incognito={isLocked}
          script={hideHeader}
          placeholder={
            <View style={{ flex: 1, justifyContent: 'center' }}>
              <ActivityIndicator />
            </View>
          }
        />
        <View style={{ padding: 16 }}>
          <Button
            theme="light"
            title="Contact Us"
            textAccessLabel="Contact Us Button"
            isButtonFluid
            onClick={() => toggleContacts(true)}
          />
        </View>
      </View>
      <Contacts asset={asset} />
    </>
  );
}
