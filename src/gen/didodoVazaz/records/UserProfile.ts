import type {ChargerType} from '../enums/ChargerType';

export interface AgreementDocument {
  id: number;
  title: string;
  /** HTML text of the agreement. */
  content: string;
  /** Label of the confirmation button. */
  button: string;
}

export interface UserProfile {
  id: number;
  first_name: string;
  last_name: string;
  username: string;
  phone: string;
  email: string;
  roles: ChargerType[];
  cities: {id: number; name: string}[];
  pending_agreement_documents: AgreementDocument[];
}
