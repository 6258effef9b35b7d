import { calculatedENV } from '@/core/config/settings';
import { saveFile } from '@/sdui/actions/downloads';

/** Fetches the broker's contract note of one fixed day. Only a build that names a development endpoint has it. */
export async function downloadContractNote() {
  const endpoint = calculatedENV('CONTRACT_NOTE_API_URL');
  const query = new URLSearchParams({ from_date: '22/08/2023', to_date: '22/08/2023', mkt_type: 'M' });
  const path = '/indian_stocks/ie/api/v1/payments/get-contract_note';
  await saveFile(endpoint && `${endpoint}${path}?${query}`, 'fileName', 'pdf');
}
