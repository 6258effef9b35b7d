import { test } from 'node:test';
import { startPhone } from './phone.mjs';

test('the quiz of the home goes on in the feed, and the stories open', async () => {
  const { signIn, sees, press, scrollTo, open, isQuiet } = await startPhone();
  await signIn();
  await sees('Popular coins');
  await scrollTo('How many bitcoins can there ever be?');
  await press(/^21 million/);
  await press('Ask Me Another One');
  await press('21 million');
  await sees('401 have answered');
  open('ovd://?navigation=STORY');
  await sees('Prices at a glance');
  await isQuiet();
});
