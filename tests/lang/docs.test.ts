/*
 * Checks the legal and source documents of each language against a list of their headings, and
 * against the labels that the app really shows. The documents are loaded per language, reduced to
 * the first item of each row and compared with `HEADINGS`. Then `pack` supplies the interface
 * texts, so renaming a button, a tab or a title without changing the documents makes a test fail.
 */
import { expect, test } from 'vitest';
import { type LangCode, pack } from '../../public/lang/index.ts';

/**
 * The headings of a document are joined by `|`, so order and number count as well as wording. An
 * undefined entry means that the document has no rows.
 */
const HEADINGS = {
  ko: {
    DOCS: {
      privacy:
        '모으는 정보|어디에 두나|서버를 거치는 정보|웹 결제 페이지에서 산 리포트|광고|지우는 법|AI 상담|맡기는 곳|문의',
      terms: '서비스의 성격|계산|유료 리포트|청약 철회·환불|판매자 정보',
      sources: '24절기·해·달·별 위치|음력·윤달|한국 표준시·서머타임|출생지 좌표|풀이 규칙|과학적 한계',
    },
    DOCS_STORE: {
      privacy:
        '한눈에 보기|휴대폰 안에만 두는 정보|카메라(관상·손금 보기)|알림|공유와 초대 링크|광고|제휴 상품 안내|서버와 접속 기록|지우는 법|문의',
      terms: '서비스의 성격|계산|이용 요금|저장한 정보|관상·손금|문의',
      sources: undefined,
    },
  },
  ja: {
    DOCS: {
      privacy: '取得する情報|保存場所|サーバーを経由する情報|広告|削除の方法|委託先|お問い合わせ',
      terms: 'サービスの性質|計算|有料の鑑定書|キャンセル・返金|販売者情報（特定商取引法に基づく表記）',
      sources: '二十四節気・太陽・月・星の位置|旧暦・閏月|標準時・サマータイム|出生地の座標|鑑定のルール|科学的な限界',
    },
    DOCS_STORE: {
      privacy:
        'ひとことで|スマホの中だけに置く情報|カメラ（人相・手相）|通知|共有と招待リンク|広告|サーバーとアクセス記録|削除の方法|お問い合わせ',
      terms: 'サービスの性質|計算|利用料金|保存した情報|人相・手相|お問い合わせ',
      sources: undefined,
    },
  },
  en: {
    DOCS: {
      privacy:
        'What we collect|Where it is kept|What passes through servers|Ads|How to delete|Service providers|Contact',
      terms: 'What this service is|Calculation|Paid reports|Cancellation & refunds|Seller information',
      sources:
        '24 solar terms · Sun, Moon and planets|Lunar calendar · leap months|Korean standard time · daylight saving|Birthplace coordinates|Reading rules|Scientific limits',
    },
    DOCS_STORE: {
      privacy:
        'At a glance|Kept only on your phone|Camera (face & palm reading)|Notifications|Sharing and invite links|Ads|Servers and access logs|How to delete|Contact',
      terms: 'Nature of the service|Calculation|Price|Saved information|Face & palm reading|Contact',
      sources: undefined,
    },
  },
};

/**
 * The paths are written out because TypeScript can only type an import whose path is a literal.
 */
const docsOf = {
  ko: () => import('../../public/lang/ko_docs.ts'),
  ja: () => import('../../public/lang/ja_docs.ts'),
  en: () => import('../../public/lang/en_docs.ts'),
};

test.each(Object.keys(HEADINGS) as LangCode[])(
  'the documents in %s have their rows and name real controls',
  async code => {
    const { DOCS, DOCS_STORE } = await docsOf[code]();
    // The type comes from `DOCS_STORE`, where `body` may be missing; `DOCS` with its rows fits it
    // too.
    const headings = (docs: typeof DOCS_STORE) =>
      Object.fromEntries(Object.entries(docs).map(([kind, { body }]) => [kind, body?.map(([name]) => name).join('|')]));
    expect({ DOCS: headings(DOCS), DOCS_STORE: headings(DOCS_STORE) }).toEqual(HEADINGS[code]);

    const { UI, TRUST } = await pack(code);
    for (const { body } of [DOCS.privacy, DOCS_STORE.privacy]) {
      const texts = body!.flatMap(([, ...paragraphs]) => paragraphs);
      // The paragraph is found by the label of the wipe button, and the same paragraph must name
      // the tab. If no paragraph has the label, `deletion` is undefined and the next check fails.
      const deletion = texts.find(text => text.includes(UI.moreMenu.wipe));
      expect(deletion).toContain(UI.tabs.more);
    }
    // Only the first paragraph behind each heading is searched, so the title of the sources has to
    // stand there.
    expect(DOCS.terms.body.map(([, text]) => text).join()).toContain(DOCS.sources.title);
    expect(DOCS_STORE.sources.note).toContain(TRUST.title);
  },
);
