/*
 * Joins the areas for learning, invitations and rewards into one list, and adds two plain web
 * pages of its own.
 */
import { type Area, webPage } from '../../server/area';
import { cards } from './cards';
import { invite } from './invite';
import { learn } from './learn';
import { rewards } from './rewards';
import { stories } from './stories';

const article = `<nav class="navbar">Blog</nav><div class="page-heading-bar" style="margin-top:80px"><h1>What is a blockchain?</h1></div>
<p>A blockchain is a list of records that many computers keep together. Each new record seals all the earlier ones.</p>
<p><a href="/hc/en-us">Read on</a></p><footer class="mob-footer">Share this article</footer>`;

/** The feed for learning, and the rewards. */
const common: Area = {
  rest: {
    'GET /articles/blockchain': () => webPage('What is a blockchain? An introduction for beginners', article),
    'GET /leaderboard': () => webPage('Leaderboard', '<h1 style="margin-top:56px">Leaderboard</h1>'),
  },
};

/**
 * The wildcard article route in cards also covers /articles/blockchain, but would answer it with
 * 404, since its ids are numbers.
 */
export const engagement: readonly Area[] = [common, cards, invite, learn, rewards, stories];
