import { createJourneyNavigator } from '#/components/global/journeyNavigator';
import { AddressDetails } from './AddressDetails';
import { BasicDetails } from './BasicDetails';
import { CompleteYourKyc } from './CompleteYourKyc';
import { DateOfBirth } from './DateOfBirth';
import { MoreDetails } from './MoreDetails';
import { UploadPhotoDocuments, UploadSignatureDocuments } from './UploadedPictures';
import { UploadPhoto } from './UploadPhoto';
import { UploadSignature } from './UploadSignature';
import { AadharEsign, Digilocker } from './Verification';

/** A sample of a KYC journey. It makes no calls to the bank, and stores nothing. */
export const Kyc = createJourneyNavigator<'kyc'>({
  complete_kyc: CompleteYourKyc,
  date_of_birth: DateOfBirth,
  basic_details: BasicDetails,
  more_details: MoreDetails,
  address_details: AddressDetails,
  upload_photo: UploadPhoto,
  upload_signature: UploadSignature,
  digilocker: Digilocker,
  aadhar_esign: AadharEsign,
  photo_documents: UploadPhotoDocuments,
  sign_documents: UploadSignatureDocuments,
});
