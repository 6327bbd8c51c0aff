import { NotReady } from '../NotReady';

export const Notice = NotReady;
export const OneOnOneQuestionHistory = NotReady;
export const TeacherQuestion = NotReady;
export const Introduction = NotReady;
export const PartnerShip = NotReady;
export const OpenSourceLicenses = NotReady;
export const CompanyInfo = NotReady;
export const CustomerService = NotReady;
export const SelectQuestionTeacher = NotReady;
