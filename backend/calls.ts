import type * as auth from '@/api/auth';
import type * as classes from '@/api/classes';
import type * as common from '@/api/common';
import type * as community from '@/api/community';
import type * as mypage from '@/api/mypage';
import type * as shop from '@/api/shop';
import type * as tube from '@/api/tube';
import type * as bookingArea from '@/screens/booking/api';
import type * as communityArea from '@/screens/community/api';
import type * as helpArea from '@/screens/help/api';
import type * as mypageArea from '@/screens/mypage/api';
import type * as tubeArea from '@/screens/tube/api';

/** The modules that hold the client's functions. */
type Api = typeof auth &
  typeof classes &
  typeof shop &
  typeof common &
  typeof community &
  typeof mypage &
  typeof tube &
  typeof bookingArea &
  typeof communityArea &
  typeof helpArea &
  typeof mypageArea &
  typeof tubeArea;

/**
 * Every call of the service with the client's function for it, whose type the answer must have. `guest`: answers
 * without a token too, and is never refused for want of one.
 */
export const calls = {
  'POST /v1/adres/delete': ['member', 'deleteUserAddression'],
  'GET /v1/adres/list': ['member', 'getUserAddressList'],
  'POST /v1/adres/modify': ['member', 'modifyUserAddression'],
  'POST /v1/adres/reprsnt-modify': ['member', 'setUserAddressRepresentation'],
  'POST /v1/adres/save': ['member', 'setUserAddress'],
  'POST /v1/auth/apple/response-token': ['guest', 'appleTokenCheck'],
  'POST /v1/auth/kakao/response-token': ['guest', 'kakaoTokenCheck'],
  'POST /v1/auth/login': ['guest', 'login'],
  'POST /v1/auth/naver/response-token': ['guest', 'naverTokenCheck'],
  'POST /v1/auth/refresh': ['guest', 'refreshLogin'],
  'POST /v1/authno/send-authno': ['guest', 'getCertifiedNumberForFind'],
  'POST /v1/authno/send-authno-join': ['guest', 'getCertifiedNumber'],
  'POST /v1/authno/set-authno': ['guest', 'certifiedNumberCheck'],
  'POST /v1/bbs/block-mber': ['member', 'blockCommunityUser'],
  'GET /v1/bbs/block-mber-list': ['member', 'getBlockMemberList'],
  'GET /v1/bbs/ctgry': ['guest', 'getCommunityCategories'],
  'POST /v1/bbs/delete': ['member', 'deleteArticle'],
  'POST /v1/bbs/detail': ['guest', 'getCommunityArticleDetail'],
  'GET /v1/bbs/instrctr-list': ['member', 'getCommunityInstructors'],
  'GET /v1/bbs/list': ['guest', 'getCommunityArticleList'],
  'POST /v1/bbs/modify': ['member', 'modifyCommunityArticle'],
  'GET /v1/bbs/place-list': ['member', 'getCommunityPlaceList'],
  'POST /v1/bbs/report': ['member', 'reportCommunityArticle'],
  'POST /v1/bbs/save': ['member', 'saveCommunityArticle'],
  'POST /v1/bbs/unblock-mber': ['member', 'setUnBlockMember'],
  'GET /v1/certify/basket-category-list': ['member', 'getShopCartClassCategoryList'],
  'POST /v1/certify/basket-del': ['member', 'deleteShopCart'],
  'GET /v1/certify/basket-list': ['member', 'getShopCartList'],
  'POST /v1/certify/basket-save': ['member', 'addShopCart'],
  'POST /v1/certify/basket-upd': ['member', 'updateShopCart'],
  'GET /v1/certify/ntficn-cnt': ['member', 'getAlarmCount'],
  'GET /v1/certify/ntficn-list': ['member', 'getAlarmList'],
  'POST /v1/certify/pick-save': ['member', 'setPick'],
  'POST /v1/chldrn/delete': ['member', 'deleteUserChildren'],
  'GET /v1/chldrn/list': ['member', 'getUserChildrenList'],
  'POST /v1/chldrn/modify': ['member', 'modifyUserChildren'],
  'POST /v1/chldrn/save': ['member', 'setUserChildren'],
  'POST /v1/class/bbs/delete': ['member', 'deleteClassCommunityArticle'],
  'GET /v1/class/bbs/detail': ['guest', 'getClassCommunityArticleDetail'],
  'GET /v1/class/bbs/list': ['member', 'getClassCommunityArticleList'],
  'POST /v1/class/bbs/modify': ['member', 'modifyClassCommunityArticle'],
  'POST /v1/class/bbs/save': ['member', 'saveClassCommunityArticle'],
  'GET /v1/common/area-list': ['guest', 'getAreaList'],
  'POST /v1/common/comm/auto-word': ['guest', 'postSearchKeywordAutoComplete'],
  'GET /v1/common/comm/code': ['guest', 'getCommonCodeList'],
  'GET /v1/common/comm/write-code': ['member', 'getCommonCommunityCategory'],
  'GET /v1/common/policy-list': ['guest', 'getPrivacyTerm'],
  'GET /v1/common/terms-list': ['guest', 'getServiceTerm'],
  'POST /v1/etc/banner-accmlt-save': ['guest', 'setBannerStatistics'],
  'GET /v1/etc/banner-list': ['guest', 'getBannerList'],
  'POST /v1/etc/coprtn-save': ['guest', 'savePartnerShip'],
  'GET /v1/etc/event-detail': ['guest', 'getEventDetail'],
  'GET /v1/etc/event-list': ['guest', 'getEventList'],
  'POST /v1/etc/event-vote-check': ['guest', 'getEventVoteCheck'],
  'POST /v1/etc/event-vote-save': ['member', 'saveEventVote'],
  'GET /v1/etc/yelu-pick': ['guest', 'getYeluPickList'],
  'POST /v1/help/faq': ['guest', 'getFaqList'],
  'POST /v1/help/id-find': ['guest', 'requestFindId'],
  'GET /v1/help/qna-instrctr': ['member', 'getTeacherQuestionList'],
  'GET /v1/help/qna-list': ['member', 'getOneOnOneQuestionList'],
  'POST /v1/help/qna-modify': ['member', 'modifyOneOnOneQuestion'],
  'POST /v1/help/qna-save': ['member', 'saveOneOnOneQuestion'],
  'GET /v1/mber/chldrn-stplat-list': ['guest', 'getChildrenTerms'],
  'POST /v1/mber/id-check': ['guest', 'requestDuplicateCheckIdForJoin'],
  'POST /v1/mber/join': ['guest', 'requestJoin'],
  'POST /v1/mber/join-modify': ['guest', 'requestSnsJoin'],
  'POST /v1/mber/new-pwd': ['guest', 'requestFindPw'],
  'POST /v1/mber/nick-check': ['guest', 'requestDuplicateCheckNickNameForJoin'],
  'POST /v1/mber/resign': ['member', 'memberWithdrawal'],
  'GET /v1/mber/stplat-list': ['guest', 'getTermsList'],
  'GET /v1/misn/result-list': ['member', 'getUserMission'],
  'POST /v1/misn/save': ['member', 'setUserMission'],
  'POST /v1/my/classinfo-get': ['member', 'getCheckValidCode'],
  'POST /v1/my/classinfo-save': ['member', 'saveClass'],
  'POST /v1/my/like-save': ['member', 'setArticleLike'],
  'GET /v1/my/my-regist-class-at': ['member', 'getMyRegisterClassCheck'],
  'GET /v1/my/my-teacher-list': ['member', 'getMyTeacherList'],
  'GET /v1/mypage/my-class-atend': ['member', 'getMyClassAtend'],
  'GET /v1/mypage/my-class-detail': ['member', 'getMyClassDetail'],
  'GET /v1/mypage/my-class-list': ['member', 'getMyClassList'],
  'GET /v1/mypage/my-class-order-detail': ['member', 'getMyClassOrder'],
  'GET /v1/mypage/my-class-order-list': ['member', 'getMyClassOrderList'],
  'POST /v1/mypage/my-class-review-delete': ['member', 'setMyReviewClassDelete'],
  'GET /v1/mypage/my-class-review-detail-new': ['member', 'getClassReviewDetail'],
  'GET /v1/mypage/my-class-review-list-new': ['member', 'getMyReviewClassList'],
  'POST /v1/mypage/my-class-review-modify': ['member', 'setMyReviewClassModify'],
  'POST /v1/mypage/my-class-review-save': ['member', 'setMyReviewClassSave'],
  'GET /v1/mypage/my-class-svenr-list': ['member', 'getSouvenirList'],
  'POST /v1/mypage/my-class-svenr-save': ['member', 'setSouvenirApply'],
  'GET /v1/mypage/my-pick-class-list': ['member', 'getMyFavoriteClass'],
  'GET /v1/mypage/my-pick-instrctr-list': ['member', 'getMyFavoriteInstrctr'],
  'GET /v1/mypage/my-pick-place-list': ['member', 'getMyFavoritePlace'],
  'GET /v1/mypage/my-recent-class-info': ['member', 'getClassListWithAssociatedChildren'],
  'POST /v1/mypage/my-tchaid-fee-transfer': ['member', 'setMyClassChangeSave'],
  'GET /v1/mypage/my-tchaid-fee-transfer-detail': ['member', 'getMyClassChangeDetail'],
  'GET /v1/mypage/my-tchaid-order-cancl': ['member', 'setMyTeachingAisPaymentCancel'],
  'GET /v1/mypage/my-tchaid-order-detail': ['member', 'getMyTeachingAisPaymentDetail'],
  'GET /v1/mypage/my-tchaid-order-list': ['member', 'getMyTeachingAisPaymentList'],
  'GET /v1/mypage/myCoupon-list': ['member', 'getUserCoupon'],
  'POST /v1/mypage/myOrder-cancl': ['member', 'cancelMyShopOrder'],
  'GET /v1/mypage/myOrderProduct-list': ['member', 'getMyShopOrderList'],
  'GET /v1/mypage/myOrderProduct-one': ['member', 'getMyShopOrder'],
  'GET /v1/mypage/myPickProduct-list': ['member', 'getMyFavoriteProcuct'],
  'GET /v1/mypage/myRecomend-list': ['member', 'getRecommendCodeList'],
  'POST /v1/mypage/myRecomend-save': ['member', 'setRecommendCode'],
  'GET /v1/mypage/myReview-list': ['member', 'getMyReviewProcuctList'],
  'GET /v1/mypage/myReview-one': ['member', 'getMyReviewProcuct'],
  'GET /v1/notice/get-detail': ['guest', 'getNotice'],
  'GET /v1/notice/get-list': ['guest', 'getNoticeList'],
  'GET /v1/notice/get-popup': ['guest', 'getIntroPopup'],
  'GET /v1/on/mber/advrts-setup-list': ['member', 'getMarketingTermsAgree'],
  'POST /v1/on/mber/class-stplat-setup': ['member', 'setClassTerms'],
  'GET /v1/on/mber/info': ['member', 'requestGetUserInfo'],
  'POST /v1/on/mber/intrst-add': ['member', 'setMyInterest'],
  'GET /v1/on/mber/intrst-check': ['member', 'getMyInterestListCheck'],
  'POST /v1/on/mber/new-brthdy': ['member', 'saveBirthDay'],
  'POST /v1/on/mber/new-moblphon': ['member', 'requestChangePhoneNumber'],
  'POST /v1/on/mber/new-nick': ['member', 'requestChangeNickName'],
  'POST /v1/on/mber/new-pwd': ['member', 'requestChangePassword'],
  'POST /v1/on/mber/nick-check': ['member', 'requestDuplicateCheckNickName'],
  'GET /v1/on/mber/payment': ['member', 'requestGetUserTotalPayInfo'],
  'POST /v1/on/mber/push-setup': ['member', 'modifyAlarmSetting'],
  'GET /v1/on/mber/push-setup-list': ['member', 'getUserAlarmList'],
  'POST /v1/shop/couponList-save': ['member', 'setShopOrderRegisterCouponInfo'],
  'POST /v1/shop/deliveryAddress-save': ['member', 'setShopOrderRegisterInfo'],
  'POST /v1/shop/orderSheet-info': ['member', 'getShopOrderInfo'],
  'GET /v1/shop/permitCategory-list': ['guest', 'getShopCategoryList'],
  'POST /v1/shop/permitDeliveryFee-list': ['guest', 'getShopDeliveryFee'],
  'GET /v1/shop/permitProduct-list': ['guest', 'getShopProductList'],
  'GET /v1/shop/permitProduct-one': ['guest', 'getShopProduct'],
  'GET /v1/shop/permitProductReview-list': ['guest', 'getShopProductReviewList'],
  'GET /v1/shop/permitPromotion-list': ['guest', 'getShopPromotionList'],
  'POST /v1/shop/productReview-del': ['member', 'deleteShopProductReview'],
  'POST /v1/shop/productReview-dupCheck': ['member', 'getShopProductReviewDuplicated'],
  'POST /v1/shop/productReview-save': ['member', 'saveShopProductReview'],
  'POST /v1/shop/productReview-upd': ['member', 'modifyShopProductReview'],
  'GET /v1/sys/app/ver': ['guest', 'getAppVersion'],
  'POST /v1/sys/set-device': ['member', 'setDevice'],
  'GET /v1/tchaid/tchaid-at-get': ['member', 'getCheckClassIncludeTeachingAis'],
  'GET /v1/tchaid/tchaid-nopay-at-get': ['member', 'getMyUnPaidList'],
  'GET /v1/tube/ctgry': ['guest', 'getTubeCategory'],
  'GET /v1/tube/detail': ['guest', 'getTubePick'],
  'GET /v1/tube/main': ['guest', 'getTubeMain'],
  'POST /v1/tube/pick-del': ['member', 'deleteTubePickList'],
  'GET /v1/tube/pick-list': ['member', 'getTubePickList'],
  'POST /v1/tube/pick-set': ['member', 'setTubePickList'],
  'GET /v1/tube/rdcnt': ['guest', 'getTubeLogging'],
  'POST /v1/ylclass/order-sheet-class-exist': ['member', 'getCheckClassExist'],
  'POST /v1/ylclass/order-sheet-droper-info': ['member', 'getClassOrderInfo'],
  'POST /v1/ylclass/order-sheet-home-info': ['member', 'getClassHomeOrderInfo'],
  'GET /v1/ylhome/home-find-class': ['guest', 'getClassNumberOnYeluHome'],
  'GET /v1/ylhome/home-instrctr-list': ['guest', 'getHomeInstrctrList'],
  'GET /v1/ylhome/home-resve-at': ['guest', 'getHomeResveAt'],
  'GET /v1/ylhome/home-resve-dt': ['guest', 'getHomeResveDt'],
  'GET /v1/ylhome/home-resve-pc': ['guest', 'getHomeResvePc'],
  'GET /v1/ylsearch/class-cltur-list': ['guest', 'getChampClassList'],
  'GET /v1/ylsearch/class-detail': ['guest', 'getClassDetail'],
  'GET /v1/ylsearch/class-place-detail': ['guest', 'getClassPlaceDetail'],
  'GET /v1/ylsearch/class-place-list': ['guest', 'getClassPlaceList'],
  'GET /v1/ylsearch/droper-class-detail': ['guest', 'getDroperClassDetail'],
  'GET /v1/ylsearch/droper-class-list': ['guest', 'getDroperClassList'],
  'GET /v1/ylsearch/droper-list': ['guest', 'getDroperList'],
  'GET /v1/ylsearch/instrctr-curriculum-list': ['guest', 'getInstrctrCurriculumList'],
  'GET /v1/ylsearch/instrctr-detail': ['guest', 'getInstrctrDetail'],
  'GET /v1/ylsearch/instrctr-list': ['guest', 'getInstrctrList'],
  'GET /v1/ylsearch/my-bcnc-review-detail': ['guest', 'getBcncReviewDetail'],
  'POST /v1/ylsearch/my-bcnc-review-list': ['guest', 'getBcncReviewList'],
} as const;

export type CallName = keyof typeof calls;

/** What the client expects in the envelope's `body`; anything where it reads nothing. */
export type Answer<Name extends CallName> = (typeof calls)[Name][1] extends keyof Api
  ? Api[(typeof calls)[Name][1]] extends (...args: never[]) => Promise<infer Body>
    ? Body extends { status: number; headers: unknown }
      ? unknown
      : Body
    : unknown
  : unknown;
