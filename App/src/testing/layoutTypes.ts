import { button, fed, node, text } from '@/core/nodes';

// Never run: the compiler is what is tested here.

export const compiled = [
  node('pills', { label: 'Buy', isHide: true, actions: { onClick: { name: 'goBack' } } }),
  // @ts-expect-error
  node('pills', { labl: 'Buy' }),
  // @ts-expect-error
  node('pills', { label: 'Buy', variant: 'primry' }),
  // @ts-expect-error
  node('pills', { label: 'Buy', actions: { onClik: { name: 'goBack' } } }),
  // @ts-expect-error
  text('Buy', { colour: 'blue01' }),

  // a widget that loads late
  node('fullScreenCarousel', { genericTitle: 'Welcome' }),
  // @ts-expect-error
  node('fullScreenCarousel', { genericTitel: 'Welcome' }),

  button('Buy', { name: 'handleShowToast', params: { message: 'Bought' } }),
  // @ts-expect-error
  button('Buy', { name: 'handleShowToast', params: { mesage: 'Bought' } }),
  // an action that leads to a page hands its parameters on to that
  button('Buy', { name: 'push', page: 'DYNAMIC', params: { pageName: 'PAGES' } }),

  fed('updateAttributes_main', text('Buy'), { mapper: { text: 'label' } }),
  // @ts-expect-error
  fed('updateAttributes_main', text('Buy'), { maper: { text: 'label' } }),
];
