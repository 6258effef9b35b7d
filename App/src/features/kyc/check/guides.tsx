import { useMemo } from 'react';
import type { LayoutNode } from '@/core/layout';
import type { ScreenProps } from '@/core/navigation/routes';
import { type AnyRecord, readPath, writePath } from '@/core/records';
import {
  KYC_ADDITIONAL_DETAILS_LAYOUT,
  KYC_INTRO_GUIDE_LAYOUT,
  KYC_INTRO_GUIDE_SELECTION_LAYOUT,
} from '@/data/catalogue/kyc';
import { BackGuard } from '@/design-system/screens/BackGuard';
import { runAction } from '@/sdui/kit/runAction';
import { PageView, ServerPage } from '@/sdui/page/ServerPage';
import { useServerPage } from '@/sdui/page/useServerPage';
import { useCheckFlow } from './flow';

interface GuideParams {
  /** Such as "PAN Card". */
  selectedDoc: string;
}

declare module '@/core/navigation/routes' {
  interface Routes {
    KYC_ADDITONAL_DETAILS: Readonly<AnyRecord>;
    KYC_ID_VERIFICATION: GuideParams;
    KYC_INTRO: GuideParams;
  }
}

const framed = { stickyHeaderIndex: 1, stickyFooterIndex: 1 };

const TITLE = '0.subComponents.1';

/** The backend has one guide for all documents. That of the PAN card has its own title, and files the picture as such. */
const forPanCard = {
  title: (nodes: readonly LayoutNode[]) =>
    readPath(nodes, TITLE) ? writePath(nodes, `${TITLE}.attributes.text`, 'PAN Card Verification') : nodes,
  patches: {
    idfy_next_button_main: (node: LayoutNode) =>
      writePath(node, 'attributes.actions.onClick.params.checkType', 'PAN'),
  },
};

/** How to photograph a document, and the way to the camera. */
export function DocumentGuide({ route: { params } }: ScreenProps<'KYC_ID_VERIFICATION' | 'KYC_INTRO'>) {
  useCheckFlow();
  const { selectedDoc = '' } = params ?? {};
  const page = useServerPage({ document: KYC_INTRO_GUIDE_LAYOUT, variables: { selectedDoc } });
  const own = selectedDoc === 'PAN Card' ? forPanCard : undefined;
  const { layout } = page;
  const titled = useMemo(
    () => (layout && own ? { ...layout, nodes: own.title(layout.nodes) } : layout),
    [layout, own],
  );
  return (
    <PageView
      page={{ ...page, layout: titled }}
      patches={own?.patches}
      body={{ shimmerType: 'profile_mandate', ...framed }}
    />
  );
}

const documents = { document: KYC_INTRO_GUIDE_SELECTION_LAYOUT, variables: {}, isCached: true };

/** Lists the accepted documents to choose from. */
export function DocumentChoice() {
  useCheckFlow();
  return <ServerPage request={documents} body={{ stickyHeaderIndex: 1 }} />;
}

/** Shows what the broker of US stocks will be told about the user, who comes here from the declaration. */
export const AdditionalDetails = ({ route: { params = {} } }: ScreenProps<'KYC_ADDITONAL_DETAILS'>) => (
  <>
    <BackGuard onBackHandler={() => runAction('oneClickBackNav')} isForPage />
    <ServerPage
      request={{ document: KYC_ADDITIONAL_DETAILS_LAYOUT, variables: { params }, isCached: true }}
      body={framed}
    />
  </>
);
