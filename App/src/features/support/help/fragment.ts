import { fragment } from '@/core/layout';
import { openZendeskChat } from './contact';
import { useBankAdditionHelp, useUserVerificationHelp } from './helpByTab';
import { openSearch, SupportScreenNavigation } from './helpPages';
import { handleLanguageChange } from './language';
import { routes } from './routes';
import { useNamedChat } from './useNamedChat';
import { useSwitchButtonToggle } from './useSwitchButtonToggle';

export const help = fragment({
  routes,
  actions: {
    handleLanguageChange: { run: handleLanguageChange, logs: false },
    openZendeskChat,
    supportNavigation: SupportScreenNavigation,
  },
  changes: { supportSearch: openSearch },
  hooks: {
    bankAdditionFormHelp_main: useBankAdditionHelp,
    lang_switch_main: useSwitchButtonToggle,
    userVerificationFormHelp_main: useUserVerificationHelp,
  },
  live: { useNamedChat },
});
