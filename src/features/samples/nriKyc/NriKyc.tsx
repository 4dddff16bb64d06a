import { createJourneyNavigator } from '#/components/global/journeyNavigator';
import { AddressProof } from './AddressProof';
import { UploadDocuments } from './UploadDocuments';

/** A sample of how a customer abroad would prove an address. */
export const NriKyc = createJourneyNavigator<'nri_kyc'>({
  address_proof: AddressProof,
  upload_documents: UploadDocuments,
});
