import { createJourneyNavigator } from '#/components/global/journeyNavigator';
import { AddressProof } from './AddressProof';
import { UploadDocuments } from './UploadDocuments';

/** A sample journey in which a customer abroad proves their address. */
export const NriKyc = createJourneyNavigator<'nri_kyc'>({
  address_proof: AddressProof,
  upload_documents: UploadDocuments,
});
