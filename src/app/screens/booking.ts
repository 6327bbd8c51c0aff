import { NotReady } from '../NotReady';

export const DroperCategoryDetail = NotReady;
export const DroperReservationDetail = NotReady;
export const ReservationStepMain = NotReady;
export const ReservationSelectDate = NotReady;
export const ReservationSelectTeacher = NotReady;
export const ReservationSelectChildren = NotReady;
export const ReservationStepLast = NotReady;
export const ChildrenManagement = NotReady;
export const ChildrenRegisterNModify = NotReady;
export const ClassRegister = NotReady;
export const SearchDroperClassFilter = NotReady;
export const ClassCurriculumListPopup = NotReady;
export const EmptyTeacherPopup = NotReady;
export const AttendenceStatPopup = NotReady;
