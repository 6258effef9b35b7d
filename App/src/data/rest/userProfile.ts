import { withNumbers } from '@/core/money/parse';
import type { AnyRecord } from '@/core/records';
import { identifyUser, linkEngagement, updateUserProperties } from '@/core/telemetry/analytics';
import { attempt } from '@/core/telemetry/attempt';
import { withoutNull } from '@/core/withoutNull';
import { keepAsking } from '@/data/session/keepAsking';
import { authState, sameSession } from '@/data/session/session';
import { put } from '@/data/store/put';
import { getUserInfo, updateFcmToken } from './requests';

/** Learns who has unlocked the app, and tells the analytics services. A refusal leaves all as it was. */
const learnUser = keepAsking(async () => {
  const isStillOurs = sameSession();
  const answer = await getUserInfo();
  if (answer.isUnsent || answer.isUnconfirmed) throw new Error('no answer tells who the user is');
  if (!answer.data?.user_uuid || !isStillOurs()) return;
  const data = withNumbers(answer.data, 'total_trades_count');
  put('user', { userId: data.user_uuid, userTradeCount: data.total_trades_count ?? 0 });
  identifyUser('crypto', data.user_uuid, data);
  updateUserProperties({
    is_premium_user: data.is_premium_user,
    joining_date: data.joining_date,
    total_buy_count: data.total_buy_count,
    total_sell_count: data.total_sell_count,
    total_successful_deposits_count: data.total_successful_deposits_count,
    total_inr_deposits: data.total_successful_inr_deposits,
    total_trades_count: data.total_trades_count,
    'System Language': Intl.DateTimeFormat().resolvedOptions().locale,
  });
});

/**
 * Call it after each unlock, without waiting for it. It tells analytics who the user is, and lets the backend send
 * their pushes to this device.
 */
export function greetUser(): void {
  void learnUser();
  void attempt(linkEngagement);
  if (authState().fcmToken) void updateFcmToken();
}

/** The part of a profile that the analytics services are told. */
export const additionalUserDataAppend = (profile: Readonly<AnyRecord>): AnyRecord =>
  withoutNull({
    Name: profile.full_name,
    Email: profile.email,
    Phone: profile.phone_number,
    basic_kyc_status: profile.basic_kyc_status,
    city: profile.verified_city || profile.city,
    created_at: profile.created_at,
    first_name: profile.first_name,
    last_name: profile.last_name,
    full_name: profile.full_name,
    identity_kyc_status: profile.identity_kyc_status,
    is_kyc_complete: profile.is_kyc_complete,
    is_verified_email: profile.is_verified_email,
    state: profile.verified_state || profile.state,
    age: profile.age,
    singular_data: profile.singular_data,
    pan_kyc_status: profile.pan_kyc_status,
  });
