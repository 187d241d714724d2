// Written by tools/last-days/learn.mjs.
import type { LearntTable } from '../learnt-signs.ts';

export const COMBINATION: readonly (readonly number[])[] = [[0.475,0.795,-0.286,-0.334,-0.238,0.924,-0.051,-0.096,-0.015,0.067,-0.051,0.185,0.079,0.164,-0.077],[0.248,-0.313,0.763,-0.336,-0.346,-0.195,0.73,-0.083,0.074,-0.087,-0.134,-0.523,0.129,-0.056,0.103],[0.155,-0.241,-0.245,0.908,-0.246,-0.305,-0.246,0.113,-0.155,-0.066,0.335,-0.057,-0.43,0.083,-0.297],[-0.878,-0.241,-0.232,-0.237,0.83,-0.424,-0.434,0.067,0.097,0.086,-0.15,0.395,0.222,-0.191,0.271]];
export const DATE_TABLE: LearntTable = {
  scale: 0.03624,
  lines: `a:!	#52~
a:#	+""~
a:$	]P>V
a:.	:.>~
a::	"])~
a:;	<SOb
a:?	y:?N
a:a	DX1s
a:ab	]PNE
a:abzug	aNMI
a:account	XNZ?
a:ach	COP^
a:addres	OYOH
a:af	YOPH
a:after	JaKK
a:again	EKKe
a:agency	VVOF
a:agent	RVPH
a:all	GGJh
a:allow	NKOX
a:already	GIMc
a:am	8YVZ
a:amount	aKMG
a:an	HUUO
a:and	>X.|
a:another	NdP>
a:answer	NJOX
a:apply	IbLI
a:approv	JJM^
a:are	CNYU
a:as	VQHQ
a:at	?MJj
a:auf	SEH_
a:aus	F[OP
a:avoid	WSTB
a:balance	BOMb
a:bank	PKLZ
a:be	TUPG
a:been	AAJt
a:before	HZKR
a:begin	SQWD
a:being	UUOF
a:between	LEMb
a:bill	GSTQ
a:bis	OKNX
a:bles	YKPL
a:bring	NJMa
a:but	LIM]
a:by	?J@w
a:c	FMN^
a:call	PHL[
a:can	LWTH
a:can't	TTVC
a:cancell	GPMa
a:ch	NXPJ
a:charge	XRMI
a:check	NMMX
a:cheer	LNOX
a:christma	PMLX
a:chèque	XNOK
a:claim	I[PL
a:clos	GPQX
a:code	GXUL
a:come	UTSD
a:community	MMNX
a:compte	aMOH
a:contract	NaOH
a:could	KNNY
a:credit	CTMa
a:danach	PYMJ
a:das	YOKM
a:day	]]F@
a:de	;BYj
a:deposit	JNNZ
a:der	SEOX
a:desk	QXOH
a:did	NKNY
a:die	LMNX
a:do	HQRV
a:door	ILN]
a:dr	ZMOJ
a:each	[POF
a:een	MOZI
a:ein	dOLB
a:eingeht	aMNJ
a:eingezogen	^MOF
a:el	QIMY
a:emergency	LMOX
a:empty	LXOL
a:end	OXNK
a:envelope	RSSH
a:error	LKOZ
a:est	INO[
a:every	XNOK
a:exception	ZOOH
a:expir	MYOK
a:f	HKM_
a:fail	XQNI
a:fare	XNPK
a:fee	PJI^
a:female	ELNa
a:fine	_NOD
a:first	JIHe
a:for	N@6|
a:form	KMXP
a:forward	INO[
a:free	8CH}
a:from	OZGP
a:fully	NJOY
a:fällig	^RMC
a:g	KNOX
a:get	CKIi
a:glas	MMOX
a:go	HPQW
a:goes	aTZ6
a:gone	JXNP
a:gültigkeit	O[OG
a:h	HNRX
a:haben	MKNZ
a:hall	OHMa
a:has	HGGj
a:have	^ITF
a:home	NLNX
a:hope	NKNY
a:if	QQZD
a:ihrem	YLPJ
a:in	BAKq
a:inc	IKO]
a:insur	O^PD
a:is	9I=~
a:ist	IPK[
a:it	0abM
a:join	IMMa
a:keep	WWHI
a:konto	WFJZ
a:kwh	HNOZ
a:la	^LLI
a:landlord	XQPG
a:last	ZCJY
a:lastschrift	[NOH
a:late	XLOM
a:latest	ZLNM
a:left	CWQU
a:licens	>KMj
a:lindqvist	OXOJ
a:lock	PYNH
a:lodge	LPLX
a:longer	ObMB
a:lost	NXML
a:love	LMOX
a:m	EYUN
a:made	MMOX
a:make	WSOF
a:maken	XNNL
a:male	HLN^
a:marri	HMO]
a:matter	ZNOI
a:may	PHK]
a:month	aONA
a:move	KYOM
a:ms	KNNY
a:must	OaMI
a:my	QJLY
a:möglich	NMXM
a:n	[ONH
a:name	KXNP
a:need	BXMZ
a:net	GOPZ
a:new	AdHS
a:next	JYWG
a:night	KNNZ
a:nil	DNMa
a:no	LK>j
a:none	MYNM
a:noon	ALW]
a:not	DPJb
a:noth	<ELt
a:now	JKM^
a:o'clock	LMOX
a:of	OLIa
a:off	GSMY
a:ohne	YRKI
a:on	lKED
a:one	AMKg
a:op	EON^
a:open	^FIS
a:option	KNOX
a:or	Xal"
a:otherwise	TUUB
a:our	QSFW
a:owner	K[OK
a:paid	L<Ip
a:part	JPXN
a:pay	t8HL
a:payable	HPOY
a:payment	PJJ[
a:per	_GMM
a:permission	N^OF
a:permitt	KNL[
a:plan	N]QE
a:please	aITC
a:pls	YOSE
a:plus	]PNF
a:pm	@;Vn
a:policy	K[PJ
a:por	MLOX
a:pour	SPUH
a:pric	OGO[
a:price	EYKV
a:questrade	JNOY
a:r	^LOH
a:rate	N[OH
a:reapply	OXOI
a:refund	LNNY
a:release	MLNX
a:renew	DwK;
a:renewal	NYOJ
a:rest	YOOI
a:return	OKNY
a:rge	NXPJ
a:ring	PJKZ
a:said	LLOY
a:seine	O[OG
a:send	RHOW
a:sera	XUMF
a:service	HaPL
a:settl	JNGa
a:sex	MKOY
a:shall	]KSE
a:show	KIN_
a:sie	ObKD
a:single	FMN_
a:sister	MJN[
a:so	6CZm
a:spring	NJNZ
a:stand	XVOC
a:standard	KaOJ
a:statu	LOMX
a:still	KYPL
a:street	LMOX
a:subject	LJOa
a:suit	aMND
a:sum	cNO@
a:sur	]NOF
a:t	LMNZ
a:taken	?LTa
a:te	]JRG
a:tea	LMOX
a:th	ZPPF
a:thank	JDIi
a:that	QcJB
a:that's	ZJNN
a:the	uD6Q
a:then	SzK)
a:this	MMCc
a:three	KKJ_
a:through	IFMd
a:time	UXMF
a:to	ZB5o
a:transfer	GNOa
a:two	DIT_
a:uhr	HINa
a:unles	JxL2
a:uns	LMOX
a:until	O>Mf
a:up	OLK[
a:us	KS<g
a:uw	]JMK
a:van	aMNE
a:variable	MYPJ
a:visa	GLO^
a:von	XKLQ
a:want	TNUH
a:was	CJLg
a:we	RG[M
a:we'll	aKMM
a:weather	JNK]
a:welcome	MGM_
a:were	LHOa
a:what	HYOQ
a:when	V[HG
a:which	ZTLF
a:while	MJN[
a:will	YeN4
a:window	ZLOJ
a:wir	KRKX
a:with	7NRi
a:write	KOLY
a:x	ELLb
a:year	CUK]
a:yet	VRPH
a:you	*gMb
a:you'll	EfQD
a:your	XEF]
a:zijn	WQTE
a:zu	OKNY
a:zurück	IL[P
a:{x}	N"&~
a:£	dNGG
a:à	IHJf
a:été	LMOX
a:überwiesen	KNOX
a:€	~GJ#
a:⏎	nL0U
aa:# #	)HK~
aa:# $	;KNl
aa:# %	XUNF
aa:# .	^VU7
aa:# :	"sR^
aa:# a	QYOG
aa:# am	:_VQ
aa:# h	GKS[
aa:# in	aOPE
aa:# kwh	LLOY
aa:# pm	B>Wj
aa:# uhr	IJN_
aa:# €	yKL/
aa:# ⏎	ZGNQ
aa:$ #	aI@U
aa:. #	ZROE
aa:. after	RWOH
aa:. renew	NXOK
aa:. you	LJIa
aa:: #	FiND
aa:: $	aQNE
aa:: none	MYOJ
aa:: {x}	XKOO
aa:a free	JNM[
aa:a m	NaOC
aa:a month	YQPF
aa:a new	JdLF
aa:ab .	^QNC
aa:ach deposit	IOPX
aa:after the	VRPH
aa:again .	MGN^
aa:am $	OXPI
aa:and from	OZPH
aa:and get	HNMa
aa:and no	PXOH
aa:and pay	LNNX
aa:and the	]RLE
aa:and then	M]SC
aa:and {x}	PIMZ
aa:as its	RWOH
aa:as you	LKPY
aa:at #	=YUU
aa:at the	XPKM
aa:auf das	ZMLM
aa:auf ihr	JMO[
aa:aus .	F]OM
aa:balance $	HOPY
aa:be taken	EPQ[
aa:because of	LMOX
aa:bis {x}	LLNZ
aa:by and	MLOX
aa:by the	IPNX
aa:by {x}	XPMK
aa:ch rge	NXPJ
aa:code s	OXPI
aa:come to	NXPK
aa:date {x}	VWOE
aa:deposit $	IOPX
aa:direct debit	XNPK
aa:do noth	MLMY
aa:ein .	aLNE
aa:eingeht .	aMNJ
aa:eingezogen .	^MOF
aa:fail which	UTOG
aa:first three	MNMX
aa:for $	ZOPG
aa:for you	NYPI
aa:forward #	JOOX
aa:from #	JMOZ
aa:fällig .	bSM=
aa:get a	LOMX
aa:goes to	ZMQH
aa:gültigkeit .	O[OG
aa:h #	JMOZ
aa:has been	@ILk
aa:have your	XNPJ
aa:if you	PRaB
aa:ihr konto	JMO[
aa:ihrem konto	[MNJ
aa:in the	<NSb
aa:inc .	JLOZ
aa:insurance #	TWPE
aa:is on	MLOX
aa:it .	SFQV
aa:it goes	JMaI
aa:it is	MXNN
aa:join fee	KONX
aa:konto .	MMNX
aa:konto ab	XOOJ
aa:latest .	YLNN
aa:longer be	NXPJ
aa:m .	K^VA
aa:möglich .	NMXM
aa:need do	MLMY
aa:net pay	EOPa
aa:no change	MMNX
aa:no longer	JaNH
aa:not be	DLVY
aa:not the	WRPG
aa:noth .	LKNa
aa:of #	aNNH
aa:ohne abzug	ZNMJ
aa:on the	XKJT
aa:on your	KJQZ
aa:or it	MQXJ
aa:or the	XQUA
aa:or we	PNXJ
aa:over te	XNNL
aa:pay #	HOPZ
aa:pay the	hKO?
aa:per lastschrift	aNOG
aa:permitt .	MNLX
aa:please .	^KVA
aa:questrade inc	KNOX
aa:r #	_MOE
aa:reken .	INOZ
aa:renew .	NZOI
aa:rge $	NXPJ
aa:seine gültigkeit	O[OG
aa:single licens	FMN_
aa:so the	KLPY
aa:subject to	LJOa
aa:sum :	YOPG
aa:te maken	XNNL
aa:thank you	GHMd
aa:the #	aMPC
aa:the $	YNPI
aa:the card	QWPG
aa:the desk	MYOK
aa:the first	XLOM
aa:the matter	ZOOG
aa:then the	KXON
aa:three month	MMMY
aa:to #	HJMa
aa:to avoid	VSTB
aa:to keep	TZME
aa:to pay	lDP@
aa:to the	YRPE
aa:to you	MIL_
aa:to {x}	0?G~
aa:total ch	NXPJ
aa:unles you	JbOD
aa:until {x}	MJOY
aa:us .	OLLY
aa:van uw	aNOF
aa:von ihrem	^NOF
aa:we can't	PRVH
aa:we hope	MLNY
aa:weather permitt	LNL[
aa:which the	VTNH
aa:will no	O[PG
aa:will not	HPRW
aa:with us	OKLZ
aa:would suit	XOOK
aa:you .	^IRH
aa:you must	PYOH
aa:you the	MLNX
aa:you to	UVOF
aa:you were	NIPY
aa:you will	LaOE
aa:your account	IOOZ
aa:your bank	INOZ
aa:your card	XJOP
aa:your first	NMMX
aa:zurück .	IL[P
aa:{x} .	sAM?
aa:£ #	dEHO
aa:à #	KLOZ
aa:€ #	eKNB
aa:€ .	USPH
aa:⏎ #	kTL5
aa:⏎ $	cNO?
aa:⏎ net	EPPa
b0:#	^.?u
b0:.	[KGS
b0::	RGRU
b0:about	FOL_
b0:accident	NLMY
b0:account	NLOX
b0:added	JNOZ
b0:after	Wr<<
b0:agm	KMNY
b0:am	YX3]
b0:and	G<Lq
b0:approv	JNNZ
b0:around	BHGp
b0:as	NaOH
b0:at	KJM_
b0:au	OLMY
b0:award	MINa
b0:back	HILb
b0:balance	FNO]
b0:bank	MLNY
b0:before	+XtI
b0:began	LLOY
b0:begin	IEJh
b0:beginn	MKNZ
b0:between	LKNZ
b0:beyond	M[OI
b0:birth	NKOX
b0:bis	D^aB
b0:born	KJN]
b0:by	V=~.
b0:card	IONZ
b0:ceas	N[NH
b0:clear	KMMa
b0:collection	]NOF
b0:coming	LNMZ
b0:commenc	LFNa
b0:confidential	MHN^
b0:contract	OXOI
b0:corporation	MKMa
b0:date	QL>e
b0:dated	LGKb
b0:day	LHGe
b0:deadline	_KSC
b0:debit	mKN:
b0:del	QDXR
b0:delivery	MLNY
b0:den	KKNa
b0:dob	KIN^
b0:done	NKNX
b0:du	CFKm
b0:due	^,~5
b0:effective	EAKo
b0:el	Q_?Q
b0:end	LKL]
b0:ended	JHN_
b0:ends	=fDY
b0:exp	FmMA
b0:expect	aKOK
b0:expir	?aGZ
b0:expire	PbO@
b0:expiry	JhMA
b0:fine	]MOF
b0:finish	JaMI
b0:for	N6Hs
b0:friday	ONKY
b0:from	%/:~
b0:given	KKNa
b0:has	N[PG
b0:instalment	YMNL
b0:is	M?Ki
b0:issu	FELi
b0:it	YLOK
b0:jusqu'au	RSa?
b0:laps	NhN=
b0:latest	cMNB
b0:le	HSH]
b0:m	LYMM
b0:mail	MKNY
b0:meet	KMM[
b0:met	L[RG
b0:mon	IMaN
b0:monday	UEOW
b0:name	MLNY
b0:notice	NGN]
b0:of	9E>~
b0:on	Xc"c
b0:op	LZEU
b0:open	LKM]
b0:or	IKTX
b0:out	IXIW
b0:paid	AMOc
b0:payable	_HLM
b0:payment	bKNE
b0:period	PHNZ
b0:print	LMNY
b0:receiv	6HKw
b0:register	IKM_
b0:repayment	_OOD
b0:sat	LIQZ
b0:say	[NOH
b0:says	NYOI
b0:servic	NKOX
b0:since	A<Iz
b0:start	HDJj
b0:statement	MMOX
b0:sunday	aFMQ
b0:terminat	K_OG
b0:test	NJN[
b0:than	WFaG
b0:the	YIIU
b0:this	JIKc
b0:through	=pIK
b0:thru	F^LQ
b0:thur	OLMX
b0:thursday	aIOL
b0:till	IcJJ
b0:to	"~8O
b0:uiterlijk	aISE
b0:until	9sQD
b0:upto	YVOC
b0:van	KLOZ
b0:visit	KMNZ
b0:vom	BAIt
b0:voor	OL_E
b0:vóór	QKj9
b0:wednesday	XIMR
b0:you	PIMZ
b0:{x}	XpF3
b0:€	aNPB
b1:#	DYBa
b1:$	fNN?
b1:.	IcNE
b1::	;VMb
b1:abzug	ZMOJ
b1:accept	PLZI
b1:acces	OYOH
b1:account	e@EV
b1:advance	XOOJ
b1:after	OXPJ
b1:again	Z@UQ
b1:agreement	LMNY
b1:am	HWWK
b1:amount	ZNMK
b1:ante	VI[F
b1:appeal	LNOX
b1:apply	LMMZ
b1:aprè	M^OG
b1:arriv	OLLY
b1:arrive	MIOa
b1:as	=@Jz
b1:at	NFLa
b1:avant	ZH^@
b1:b	JaNL
b1:back	KIdH
b1:balance	PLLY
b1:bank	]GJQ
b1:bedrag	]LLK
b1:begin	HGNc
b1:betaal	YNOI
b1:bill	MNH]
b1:birth	KJOa
b1:bis	]HYB
b1:bitte	KJgD
b1:boiler	NMNX
b1:book	DNGg
b1:by	dHKI
b1:caduca	J]MM
b1:canada	NaLJ
b1:card	SHJ[
b1:cease	NXPJ
b1:change	LNYM
b1:christma	LLOZ
b1:clear	bKJI
b1:clos	F[QN
b1:close	OYa<
b1:come	SHKY
b1:conclud	MaPD
b1:coupon	M?Nf
b1:credit	LNMY
b1:cuenta	[NOH
b1:current	OXOI
b1:d'ici	YMSG
b1:daily	OIOZ
b1:date	cGEQ
b1:datum	KJO[
b1:de	RHNX
b1:deadline	PMZH
b1:debit	XJOO
b1:delinquent	mBNB
b1:delivery	JMOZ
b1:deposit	KMNZ
b1:detail	KUXI
b1:dies	O^OD
b1:disappear	MXPK
b1:dob	MLOX
b1:down	HNM]
b1:draw	MMNX
b1:due	lDKE
b1:e	YMOK
b1:effect	I]NL
b1:effective	SGOW
b1:einlösbar	KYNO
b1:en	K[RH
b1:end	@mIJ
b1:ended	KMNZ
b1:endet	KYNN
b1:ends	AnLD
b1:erlischt	N]OF
b1:et	NNXL
b1:exp	LaNE
b1:expect	ZNOH
b1:expir	CrK@
b1:expiration	LmN9
b1:expire	IaOG
b1:expiry	IjN?
b1:fall	cINF
b1:far	NZOI
b1:fee	VKHW
b1:fees	[MML
b1:fin	J^MJ
b1:final	VUNG
b1:finish	=uHF
b1:first	[FJU
b1:for	XOHP
b1:force	LXMN
b1:form	KKZP
b1:free	QEN]
b1:from	OGNa
b1:fällig	UNaA
b1:go	XHKU
b1:good	BbGU
b1:grace	^KOH
b1:guarante	MaOI
b1:gültig	IVHY
b1:half	YLNM
b1:has	LENa
b1:have	nMM8
b1:here	aMIJ
b1:ihnen	KNOX
b1:in	Z9VW
b1:insurance	ILM]
b1:invoice	GKNa
b1:is	SDXP
b1:issu	IHNa
b1:issue	IMO[
b1:ist	XKLQ
b1:join	JMMa
b1:know	FPbH
b1:ksh	^OPD
b1:laps	HbNH
b1:lapse	MZOI
b1:last	JBHk
b1:later	VJaD
b1:left	MXOL
b1:lieu	NLMY
b1:list	KQLX
b1:loan	NJM[
b1:lock	MRZG
b1:läuft	L_NF
b1:made	IHR]
b1:mail	ELNa
b1:maturity	LbOC
b1:mckinnon	MKMa
b1:member	N[OH
b1:meter	KKRX
b1:midnight	MeLC
b1:money	[OHN
b1:month	IHMc
b1:need	NWTH
b1:next	lE^0
b1:noon	QPYF
b1:of	ZKDW
b1:off	MfO>
b1:offer	MJOZ
b1:office	OH_J
b1:on	FBLl
b1:one	PLKY
b1:online	PJ_G
b1:open	NJM[
b1:order	HOGb
b1:out	GcFP
b1:outstand	XOOJ
b1:over	GaMK
b1:paid	hGEL
b1:paiement	YNPI
b1:pay	mDBM
b1:payable	dIII
b1:payment	^CFY
b1:period	=FJs
b1:place	LNNX
b1:plan	RbQ;
b1:pm	QQa>
b1:policy	LJO[
b1:post	QILZ
b1:pour	XKUI
b1:print	MJOZ
b1:protect	OYOI
b1:prélevé	[OPG
b1:r	HQMY
b1:rate	QYNH
b1:read	IIR[
b1:ready	MKLa
b1:redeem	JSKX
b1:remit	[OKL
b1:renew	OaIH
b1:renewal	I]NL
b1:requir	TaGC
b1:return	KL^L
b1:runs	C[Ga
b1:sale	IFNc
b1:schedul	_KOG
b1:second	^NNF
b1:seit	NLNX
b1:service	IJTY
b1:session	PINY
b1:settl	[ONH
b1:settle	YNML
b1:settlement	XOPJ
b1:shout	NOXK
b1:sie	EKR^
b1:so	WLXE
b1:sold	KMMZ
b1:somit	OZOH
b1:spent	LaOD
b1:spätesten	YSOE
b1:staat	JOOX
b1:stand	MKNZ
b1:start	KCMe
b1:stay	MaLH
b1:stop	HnM=
b1:surcharge	ZMOI
b1:tard	XLLP
b1:term	GXLT
b1:terminat	K^OI
b1:terminate	MaPG
b1:test	JNZN
b1:the	QIKZ
b1:this	cKLF
b1:through	IZNP
b1:ticket	LZQI
b1:to	N@Hj
b1:transfer	MLNY
b1:treasurer	YOMK
b1:uiterlijk	YMTF
b1:unpaid	aIOG
b1:up	DTQV
b1:us	a9WS
b1:use	DaIX
b1:used	GfKH
b1:valid	>cB^
b1:validity	N[OG
b1:vence	P_OB
b1:verliert	O[OG
b1:verloopt	NYNK
b1:versé	JNOY
b1:void	GfMF
b1:want	YLPK
b1:was	DKLe
b1:week	GHKf
b1:when	[NOH
b1:wird	ZNNJ
b1:without	]MOF
b1:wordt	YNOJ
b1:wurde	MKOZ
b1:year	LCGj
b1:you	Z8?o
b1:zahlung	YNNK
b1:{x}	&Q:~
b1:£	~MO"
b1:échéance	NYNK
b1:€	dKNC
b2:#	;RgL
b2:$	MFLa
b2:%	LXOM
b2:.	JMOZ
b2::	<_PU
b2:a	JaMI
b2:abc	O[PF
b2:all	XLNN
b2:and	VfK9
b2:angebot	MKMZ
b2:any	FLaN
b2:are	MRHY
b2:as	OXML
b2:asked	LNNX
b2:award	SVOG
b2:bank	ZKVF
b2:be	@aE_
b2:been	NIM]
b2:betrag	]MMI
b2:between	KHN_
b2:bill	IHNa
b2:bitte	WLTH
b2:by	PPHX
b2:came	NLOX
b2:card	SZOD
b2:claim	LMNY
b2:clear	]NLI
b2:clos	LNNX
b2:collect	^KRE
b2:columbu	MKMa
b2:come	GNL^
b2:course	LMOX
b2:cover	LaNF
b2:current	GLO^
b2:date	]NHN
b2:dated	NKNZ
b2:days	WSOF
b2:de	WUTA
b2:deposit	WOSH
b2:direct	IHOa
b2:due	bBd8
b2:early	NJOY
b2:effective	JXOO
b2:en	PINZ
b2:end	ObMB
b2:endet	M_OF
b2:expect	JMN[
b2:expir	NXPK
b2:expiration	MfO>
b2:expiry	McOA
b2:fall	XPMK
b2:final	ZLJP
b2:force	NXOK
b2:free	JZNN
b2:from	SaN?
b2:fund	YONI
b2:give	aLOI
b2:have	DVRT
b2:hold	VEYL
b2:hour	OJPX
b2:i	ZMOJ
b2:if	aJSC
b2:ihnen	IMN[
b2:ihre	XLLQ
b2:in	OaRD
b2:insurance	KKNa
b2:invoice	RIMX
b2:is	GfJI
b2:isn't	^QKF
b2:issue	LMOX
b2:ist	OWVD
b2:it	]SJF
b2:it's	L^NI
b2:its	IZON
b2:last	AfIP
b2:leave	NXKO
b2:like	YONJ
b2:list	OHUT
b2:loopt	OXOJ
b2:mail	NWTF
b2:me	^MPE
b2:membership	MZNK
b2:meter	NJLa
b2:money	aOMH
b2:monthly	ZMOJ
b2:mot	MXMO
b2:must	SFNZ
b2:my	XKPM
b2:name	RTRH
b2:next	SYX=
b2:noch	M]LJ
b2:now	^WL@
b2:of	FLGf
b2:offer	MHOa
b2:ohne	ZMOJ
b2:on	I9Ks
b2:open	JJN_
b2:or	QTUE
b2:order	JOOX
b2:original	KNOX
b2:paga	XNOK
b2:paid	[UIG
b2:pass	MYOJ
b2:pay	VGIY
b2:payment	LIKa
b2:please	YPDR
b2:plus	XOLM
b2:policy	KZMN
b2:prend	K]NJ
b2:present	OXOJ
b2:pric	OHO[
b2:price	LIN]
b2:quote	OGO[
b2:ran	NKPX
b2:reach	WIFY
b2:remain	QXNJ
b2:request	NNXM
b2:ring	ONYJ
b2:run	JXRK
b2:runs	NaMD
b2:régler	aKNK
b2:s	IhO@
b2:sale	NIO[
b2:school	MMMY
b2:season	LNNX
b2:see	JNNY
b2:settle	YNNK
b2:settlement	XPOI
b2:shall	J[OL
b2:should	NLI^
b2:sign	GJOa
b2:spend	HZKS
b2:start	NUUH
b2:statement	IJN^
b2:sticker	LXNM
b2:still	bKOE
b2:stop	NaOG
b2:switch	MYPJ
b2:take	UHNU
b2:tell	EKmC
b2:term	LISX
b2:that	IQXN
b2:the	Z>PX
b2:they	NXOK
b2:this	YHKS
b2:till	TTPH
b2:to	K@Of
b2:tot	L[RG
b2:total	JNOX
b2:uns	NZMK
b2:use	HiIF
b2:uw	KGUY
b2:valid	L[NK
b2:validity	NXPJ
b2:votre	RHMX
b2:vous	TLXG
b2:was	F<Ks
b2:were	NJOY
b2:which	QHXO
b2:who	KMPX
b2:will	R_KD
b2:wird	FLNa
b2:with	ML@g
b2:without	[JSI
b2:your	a"Op
b2:{x}	nEQ<
b2:£	LGLa
b2:été	LKOZ
b2:€	NEKb
b:#	|K"a
b:$	|&9e
b:.	]^=H
b::	dFY>
b:;	mCHH
b:a	NCmA
b:ab	OLKZ
b:abc	NZPI
b:about	ALQb
b:above	RYLI
b:abzug	[MNJ
b:accept	VNYC
b:acces	NfO=
b:accident	NKMZ
b:account	u(>e
b:ach	JOPX
b:actie	MJN[
b:active	NYOK
b:activity	MLOX
b:added	CHMi
b:addres	JNPX
b:admission	OKLY
b:admit	NYOJ
b:advance	aKOE
b:after	Rs8C
b:again	[:SX
b:age	LLOY
b:agm	NILa
b:agreement	>cHW
b:ahead	XKQL
b:aid	FWVN
b:al	YJNO
b:all	YNJO
b:allotment	SVOH
b:also	SPWF
b:am	R^?Q
b:amende	[OPF
b:amount	kCFL
b:an	HSXM
b:and	QTq+
b:andrea	[OPF
b:angebot	MKMZ
b:another	PYQF
b:answer	JJLa
b:ante	UI_C
b:antiviru	MYOJ
b:anträge	NNYK
b:any	L9hS
b:anyone	NMXM
b:appeal	IIcJ
b:application	JGQ]
b:apply	LISX
b:approv	INNa
b:aprè	M^OG
b:are	bVI?
b:around	EFFp
b:arrangement	YQNH
b:arriv	NFJb
b:as	Lf@N
b:ask	]If3
b:asked	MMH^
b:assessment	MGVV
b:at	OFaK
b:au	YNHQ
b:auf	IKPa
b:aufenthaltserlaubni	OYNJ
b:auszahlung	ELOa
b:auto	VSNH
b:autopay	YOPI
b:avant	aH^?
b:avoid	YOML
b:b	FmLA
b:baby	KJRZ
b:back	&;~U
b:badge	IaNI
b:balance	bOBL
b:bank	c3QY
b:be	iOAF
b:bedrag	bIIL
b:been	OMJY
b:bees	OOYI
b:before	aDh3
b:began	JFOa
b:begin	CBHs
b:bei	^MJK
b:berth	YRMH
b:beschreibung	MMNX
b:best	LNNX
b:betaal	YNOI
b:betaaldatum	aNOG
b:betaalt	YMNL
b:betrag	eGIL
b:between	EBNj
b:beyond	L]NI
b:bezwaar	NM[J
b:bike	LXQJ
b:bill	m)=n
b:binnen	XNNM
b:bird	LFN_
b:birth	EBLm
b:bis	PZe1
b:bitte	f8}%
b:bitten	YMSG
b:blood	IHUZ
b:board	DI]W
b:boiler	LMMZ
b:book	IGFj
b:bookkeeper	XOPI
b:booster	MOXL
b:born	HDLh
b:both	aNPE
b:bought	OKMY
b:box	DXOU
b:bring	cFIM
b:buchen	_NOD
b:builder	OKLZ
b:bus	JPNX
b:but	[RKH
b:buy	HILb
b:by	z%~"
b:c	UUPF
b:cad	JMOY
b:caduca	J]MM
b:calendar	YONJ
b:came	KGN_
b:can	T:cO
b:can't	@cSJ
b:canada	MYKN
b:cancel	JLaM
b:cancell	EQOa
b:car	EYQP
b:card	RgAF
b:cargo	YMOJ
b:carte	F_PK
b:cash	gHIH
b:ceas	LkM<
b:cease	LkO:
b:centre	NGUV
b:certificate	5~J=
b:cette	YLNL
b:chang	GG[V
b:change	ACqK
b:charg	g8KU
b:charge	y@K<
b:check	<MJm
b:chequ	ZOOI
b:cheque	jDHJ
b:choic	ML]J
b:choose	JP[K
b:christma	NIMa
b:city	LKOZ
b:claim	AA^a
b:clas	HXOQ
b:clean	KNMY
b:clear	~@E=
b:client	YNOJ
b:clinic	LMOX
b:close	Ta_1
b:cloud	MXPK
b:code	AKRb
b:collect	i<a;
b:collection	[KML
b:columbu	MKMa
b:come	Td?I
b:coming	LJL^
b:commenc	EMMa
b:comment	MGaJ
b:commission	HHNb
b:company	EFLi
b:complaint	NMMX
b:complet	HUNU
b:complete	LN]I
b:compteur	MLOX
b:concert	IJN_
b:conclud	KlO;
b:confidential	MGM_
b:confidentiality	MLOX
b:confirm	EIXZ
b:contract	AlLG
b:contractor	MLMZ
b:contrat	PZOG
b:contrato	M]OG
b:contribution	]DKS
b:copi	PMZI
b:corporation	LJM]
b:correction	NLYM
b:cost	^FUH
b:could	fECQ
b:council	CMGi
b:count	THNV
b:counter	XLVF
b:coupon	J7Mr
b:course	GJSa
b:court	GSPU
b:cover	C|B?
b:coverage	HnQ9
b:creat	LNMX
b:credit	4LGy
b:cs	KMOY
b:cuenta	]MNH
b:current	CfLJ
b:cut	e@PK
b:d	JZNN
b:d'expiration	MXOL
b:d'ici	YMSG
b:daily	OIOZ
b:dan	NN[I
b:dance	MMMY
b:das	KMGb
b:date	[P#r
b:dated	J;Ev
b:datum	JJO]
b:days	cUL<
b:de	fd?7
b:deadline	dF]9
b:deal	GYMS
b:dear	IPNY
b:debe	ZNOI
b:debit	~:L&
b:decide	MNKZ
b:decision	KLMa
b:deduct	bNP@
b:deduction	_KLJ
b:deed	IMO[
b:defendant	JONZ
b:del	RGWP
b:delinquent	u@M>
b:deliver	HLL_
b:delivery	DJIi
b:dem	JPK[
b:demand	YMOL
b:den	e>UG
b:deposit	Z?H_
b:der	hBDS
b:description	FNO^
b:detail	IQ[K
b:di	OXPJ
b:did	KLO[
b:die	SQGU
b:dies	OaQ?
b:dinner	KMNY
b:direct	JANf
b:disappear	MaPG
b:disclosure	MKOY
b:disregard	IOOY
b:district	LNNX
b:dividend	JMOY
b:do	[JZB
b:dob	HDMg
b:document	IKTX
b:domain	LZNL
b:don't	FNTX
b:done	EQP[
b:door	ILN]
b:dos	YOPH
b:dose	INXR
b:double	MFTY
b:down	KPMX
b:dr	JHNa
b:drive	J[MM
b:drop	RH[J
b:dt	YONJ
b:du	>QJg
b:due	o"~(
b:dues	ZLMM
b:duty	YLMN
b:e	OaMH
b:each	YHOP
b:early	EBNk
b:earn	JMOY
b:eat	MJOY
b:edition	LMOX
b:effect	JaLO
b:effective	@HIp
b:effectué	KNOX
b:einddatum	OgO<
b:eine	VSNH
b:einlösbar	JXNP
b:einspruch	NMaJ
b:el	T_BK
b:emisión	LLOY
b:employer	CKKg
b:en	PM]F
b:enclos	IN[N
b:end	D~C:
b:ended	IEKh
b:endet	HkLB
b:ending	IbJK
b:ends	0~>E
b:engineer	LLM[
b:enter	JMQX
b:entry	TXQD
b:envelope	ZONI
b:erhalten	KMN[
b:erlischt	N]OF
b:estate	KNOY
b:estimat	FLSZ
b:estimate	ODO^
b:eur	aLNJ
b:euro	[JNM
b:everyth	MIK^
b:ex	JLNa
b:examination	MJ[M
b:exchang	NLOX
b:exchange	KKMa
b:exemption	NXQH
b:exercis	LJO[
b:exhibit	MLOX
b:exhibition	MEO_
b:exp	A|K8
b:expect	Q@@o
b:expir	0~AA
b:expiration	F~M'
b:expire	HwM4
b:expiry	:~J"
b:extend	P[NG
b:extra	HPSV
b:facture	KFMb
b:faire	XNOK
b:fait	MIM]
b:fall	oRI7
b:far	MYOK
b:fecha	XDQR
b:fee	~7:I
b:fees	qII=
b:fence	LML[
b:file	HN^M
b:filing	QN[G
b:fill	IMYQ
b:fin	KiL?
b:final	qKL9
b:fine	lELC
b:finish	7~<H
b:first	o5@a
b:fitt	ODMa
b:fix	TZND
b:fixed	GnJA
b:flat	H[ON
b:flight	JGOa
b:floor	MLOX
b:follow	VHNT
b:for	9aOW
b:force	JaLI
b:form	=C{E
b:found	XLON
b:free	;VAn
b:friday	OMHa
b:from	d;2o
b:fuel	JONY
b:full	kVI7
b:fund	]TEI
b:funeral	LLNZ
b:fällig	aLc5
b:g	MXMN
b:garantie	MdMB
b:garden	KGNa
b:gas	IKPa
b:gave	KXMQ
b:gb	MaOC
b:geldig	IZLQ
b:get	aGGS
b:gets	[ONH
b:gift	NJM[
b:gilt	LXJR
b:give	TTVC
b:go	VHLW
b:goes	OJI^
b:gone	EaMR
b:good	?oIJ
b:grace	fHNC
b:grant	CaJR
b:ground	XHOP
b:guarante	MaNE
b:guarantee	IsN6
b:guthaben	EMO_
b:gültig	FdFP
b:had	DDLl
b:half	~8DA
b:hall	IQMX
b:hand	RAUW
b:happen	XOOK
b:harvest	LNOX
b:has	WN3h
b:hasn't	ZONI
b:hasta	P[QD
b:hauptuntersuchung	M]NI
b:have	UZT=
b:haven't	JXPO
b:health	IOaI
b:hear	EH]V
b:hedge	MHRY
b:held	NDMa
b:her	PDP]
b:here	aKIO
b:het	^HNL
b:hire	SXMH
b:hiya	LPLX
b:hold	NaV;
b:holiday	ZDLW
b:home	APMa
b:hour	FETa
b:hrs	MWUG
b:hut	WROG
b:i	NKI]
b:i'd	aOJK
b:i'll	MJMa
b:i'm	IJN_
b:if	a2n?
b:ignore	GMN_
b:ihnen	?HKo
b:ihr	:~D>
b:ihre	RgH?
b:ihrer	NXNL
b:in	]B^C
b:income	HPSU
b:increase	JNPX
b:inspection	BbQK
b:instalment	z@I=
b:insurance	8vGK
b:insurer	GOK_
b:interest	KHHf
b:internet	KNOX
b:into	?ENo
b:introductory	K]OI
b:inv	IMOZ
b:invoice	I>Io
b:is	ll'A
b:isn't	cQID
b:issu	4LFz
b:issue	CRL_
b:ist	YTOE
b:it	jaB5
b:it's	QcQ;
b:item	LPZJ
b:its	@]H[
b:jahresbeitrag	_NOD
b:je	TVZ<
b:join	EFHm
b:jonna	RWPG
b:jusqu'au	URa=
b:k	OYNI
b:kann	NMZK
b:keep	T^P=
b:kes	XNPJ
b:key	STRG
b:keys	RYRD
b:kindly	gNV5
b:know	?Sn@
b:konto	LMOX
b:kropp	[OPF
b:ksh	^LOG
b:können	LXTH
b:kündigung	LYLN
b:la	PK?g
b:laat	MMaJ
b:land	LIOa
b:landlord	SGMY
b:laps	H}J1
b:lapse	LgO>
b:las	NKNX
b:last	JqAD
b:late	aAGV
b:later	eF^7
b:latest	nJT5
b:lbs	LMOX
b:le	C[H[
b:leaflet	OJOY
b:lease	ErI@
b:leave	TaU:
b:left	I^JP
b:lesson	NLMY
b:let	FSq6
b:let's	YNOJ
b:lettre	M[MK
b:levy	bIOF
b:library	HOVT
b:licence	;~H3
b:lieu	MLMZ
b:lift	OELa
b:like	gNP;
b:limite	eMO?
b:list	FHR_
b:loan	cCQI
b:lock	HVaF
b:locker	JZSI
b:lodg	ONZI
b:longer	QaNF
b:look	@Fa^
b:loopt	L^MI
b:loyalty	NJOY
b:läuft	JhM@
b:límite	aMOH
b:m	FaJS
b:made	>;Pw
b:mail	?KSc
b:make	dGQD
b:margaret	RWPG
b:marri	LMMZ
b:matrícula	]NMI
b:matur	T^O@
b:maturity	NeO?
b:may	SOYE
b:mckinnon	MKMa
b:me	h>YA
b:mean	UXU>
b:medical	HP]J
b:meet	IEJg
b:member	_SJD
b:membership	GlKB
b:menu	LHSY
b:merci	VJaD
b:met	HVQQ
b:meter	D@Pl
b:midnight	QbIE
b:minimum	L]OH
b:miss	[GPM
b:mit	LYOL
b:mon	LG[R
b:monday	V?N]
b:money	~B==
b:montant	aNOG
b:month	RmG:
b:monthly	cNNA
b:more	FQOZ
b:mot	J]JO
b:moved	GDRc
b:mr	N?V]
b:mrs	NFQZ
b:mulhearne	MKOY
b:must	Y]a/
b:my	LLKa
b:n	LXNN
b:n'est	SVOH
b:name	BKgL
b:national	MJOY
b:natural	OZNI
b:need	_Oc/
b:needn't	LNNX
b:neue	TRRH
b:new	F:Op
b:next	]ERM
b:night	KLLa
b:no	6NQk
b:noch	IfHI
b:nog	OXOK
b:nomination	MN[J
b:non	LMNY
b:noon	SOYE
b:normally	LOLY
b:note	MHK_
b:noth	CJJh
b:notice	=NSa
b:nous	XKWF
b:now	_PGJ
b:number	TOYD
b:nur	IUJX
b:nächste	NT^@
b:o	PIOX
b:objection	JMbH
b:of	@ZG_
b:off	L[ML
b:offence	MLOX
b:offer	A9Nx
b:office	M:fS
b:ohne	aQMF
b:old	CLKg
b:on	[H:c
b:once	RYPE
b:one	hXB>
b:online	QEeE
b:only	HcLI
b:op	KYDX
b:open	A?Ku
b:or	^ANR
b:order	AD>}
b:original	JNOY
b:otherwise	YUMF
b:our	M">~
b:out	9kJQ
b:over	JhIE
b:overtime	HOSW
b:owe	aEJP
b:owed	YMNL
b:owes	KMOY
b:own	KJSX
b:package	PaOE
b:paga	ZMTE
b:page	GK[R
b:pago	YKNO
b:paid	d>6h
b:paiement	YNPI
b:paper	GVUN
b:parcel	HLQZ
b:park	JPXN
b:part	dGJK
b:parti	KLNZ
b:party	GJS[
b:parvenir	XQNI
b:pass	BsK@
b:passport	BL]U
b:past	TWNG
b:patient	OIMa
b:pay	~""b
b:payable	~0>K
b:payer	ZPMI
b:payez	aMOI
b:paying	aJNG
b:payment	~"'^
b:payroll	HMQZ
b:penalty	ZLMM
b:pension	LJPZ
b:per	aMMI
b:period	4rBX
b:periodo	PHOY
b:permit	FwO4
b:personalauswei	NYNJ
b:photograph	JN[M
b:pick	MDVY
b:pitch	R[OD
b:plac	KGS[
b:plan	OxO+
b:plann	MHO]
b:plate	M[NJ
b:please	fHh*
b:pledge	ZKPJ
b:plot	Q]OD
b:pls	YORG
b:plus	Y[IC
b:pm	GTo7
b:point	HHPa
b:policy	6~K=
b:poll	NKOX
b:pool	JNM[
b:portal	MMXN
b:post	KDTa
b:postmark	[KNK
b:pour	KQ[H
b:premis	IaNH
b:premium	dJJH
b:prend	K]NJ
b:prepar	LIN]
b:present	PaMB
b:previou	KFOa
b:pric	KCMe
b:price	G3D~
b:print	HIKd
b:prize	MJO[
b:process	NKOX
b:promis	GNKa
b:promotion	MIOZ
b:proof	JMaI
b:property	RHNX
b:protect	MaND
b:protection	M_NF
b:prélevé	^NOD
b:prélèvement	ZMOJ
b:prévu	KMOY
b:publish	LLL[
b:puede	TMWH
b:purchaser	XOPI
b:put	RJXK
b:questionnaire	LNaF
b:quote	MFO^
b:r	_CGW
b:rain	MMNX
b:ran	MHOa
b:rate	TaEF
b:re	JKQZ
b:reach	XIRL
b:read	>COp
b:ready	JEJg
b:receiv	=;K}
b:rechnungsdatum	KMOX
b:record	KHN_
b:refund	8DKy
b:register	BP[S
b:registration	XZLB
b:rego	N^KI
b:releas	ILOa
b:relevé	JJN^
b:remain	[^K<
b:remind	RVOH
b:reminder	HLRZ
b:remit	fKFI
b:rendre	RLaF
b:renew	PkI<
b:renewal	EmGG
b:rent	g@KN
b:rental	PaRB
b:reopen	LJN]
b:repair	GLLa
b:repayment	oGM=
b:replac	HTLX
b:reply	EKXW
b:request	SDaM
b:requir	SgDB
b:rest	^LKK
b:result	KOK[
b:return	48{Y
b:review	BAZc
b:reçu	IMO[
b:rijbewij	M]NH
b:road	INRX
b:roof	JMPX
b:round	QHMZ
b:rs	aFMM
b:rsvp	KN_H
b:run	O[QE
b:runs	FmBL
b:régler	fILD
b:s	OeM?
b:sacco	YNOI
b:safety	K]LL
b:salary	NHOa
b:sale	B4I~
b:sat	IMQZ
b:saturday	TIKX
b:save	JNOY
b:saver	NXOJ
b:say	YMWC
b:says	RXUA
b:scaffold	LLNY
b:scan	LKOZ
b:schedul	aHNI
b:scheme	IMN]
b:school	BNNb
b:scrutineer	MNXL
b:se	SKJX
b:second	~@I5
b:secretary	SOWG
b:seed	NNKY
b:seen	NJMa
b:seit	LHL_
b:sell	JRJZ
b:seller	KMN[
b:send	J>rF
b:sent	>BTm
b:sera	VFLX
b:service	:ZPa
b:session	PJNX
b:set	XHJU
b:settle	~FD5
b:settlement	eNO>
b:shall	FaFT
b:sheet	MNXN
b:shelf	MMXM
b:shop	MUHV
b:should	I7Uk
b:shout	MMXN
b:show	OFJa
b:shown	PHM[
b:shut	KLPX
b:si	_Ja:
b:sich	KO[K
b:side	JKN]
b:sie	TLd<
b:sign	:JcZ
b:since	:CH|
b:site	OXPI
b:slip	ROZE
b:slot	ILXS
b:small	ILOa
b:so	oaG/
b:soit	ZNOI
b:sold	GGLf
b:solicitor	MJN[
b:somit	OZOH
b:somme	YLNL
b:son	NXOL
b:special	KIO]
b:spend	A]G[
b:spent	LaNE
b:spread	XMPJ
b:spring	OIMa
b:spätesten	^TKC
b:st	ZKMO
b:staat	JNOY
b:stamp	XVME
b:stand	HPNY
b:start	F<Hv
b:statement	:1O~
b:stay	K_IM
b:sticker	H^LN
b:still	aKNG
b:stock	MLOX
b:stop	@~N1
b:storage	KaTA
b:street	CFRe
b:strike	JGOa
b:student	FUMX
b:su	LqK9
b:submit	KNYM
b:submitt	NLXO
b:subscription	W^M>
b:sum	nIJ@
b:summer	KES]
b:sunday	^@KW
b:supplier	NMMY
b:support	MYOK
b:surcharge	eJOB
b:switch	F]QL
b:séjour	LXMO
b:table	NKNX
b:take	j?JM
b:taken	^AJW
b:talk	MMNX
b:tard	YKLO
b:tariff	L[OJ
b:tarjeta	O_ND
b:tax	TKE]
b:tell	5M~7
b:temporary	KaMK
b:ten	IOM[
b:tenancy	IhO@
b:tenant	EQPY
b:term	NlF@
b:terminat	DpM>
b:terminate	KaRC
b:test	?QVZ
b:than	]Ba@
b:thank	DEMj
b:that	NaHH
b:that's	U[OA
b:the	P7]a
b:their	OFXT
b:them	K_OG
b:there	GSPW
b:there's	MKOX
b:these	RYOF
b:they	JfPA
b:they'll	MRXI
b:think	JL^K
b:third	cJQB
b:this	ZFLT
b:those	TVPG
b:three	aNLJ
b:through	FzB>
b:thru	E_KP
b:thur	OLMX
b:thursday	YINP
b:ticket	E[QP
b:till	HkHF
b:time	aERG
b:timesheet	JOXO
b:timetable	NHO[
b:title	KKO[
b:to	<YfE
b:told	JKQZ
b:top	YNLM
b:tot	E_NN
b:total	XJLQ
b:tour	NKOX
b:town	KLO[
b:trade	MZNK
b:transaction	JJN^
b:transfer	XJEX
b:travel	EaLN
b:treasurer	YOLM
b:try	^LNG
b:tu	QYNH
b:tuesday	BJYa
b:tv	MKPY
b:twelve	MaNI
b:two	RWQF
b:type	LLOY
b:u	aEMM
b:uiterlijk	hFW;
b:uiterste	YMOJ
b:um	XPPG
b:und	MKNZ
b:under	RaLF
b:unit	CURV
b:unles	jOL;
b:unpaid	gGLE
b:uns	LYTF
b:until	6~N>
b:up	NgEG
b:upi	JNOX
b:upload	LN^H
b:upto	ZYN>
b:ur	L^KK
b:us	R4~6
b:use	7zFH
b:used	<kIQ
b:usted	YNML
b:uw	BpT:
b:vaccination	HPWQ
b:valable	JaLN
b:valid	.x?Z
b:validity	JqQ3
b:van	GRH^
b:vehicle	IaNI
b:vence	S_N?
b:verliert	O[OG
b:verloopt	M^NF
b:versé	GNOa
b:vertrag	OZOH
b:very	ROXF
b:vier	VSOH
b:virement	HNPZ
b:visit	DOO^
b:void	FfNF
b:vom	=JGr
b:von	YPHN
b:voor	NL]I
b:vote	FJcM
b:votre	F{D;
b:voucher	HEOd
b:vous	XKXE
b:vóór	QKj9
b:want	dEZ<
b:ward	KNOX
b:warranty	JfMB
b:was	",A~
b:way	JKRX
b:we	r)Bc
b:we'll	x2JL
b:we're	PKI[
b:week	QFPZ
b:weekend	JILa
b:weight	LMOX
b:went	HIMb
b:were	BDLn
b:what	TJXJ
b:when	jELE
b:which	TLaD
b:will	Ec"}
b:windscreen	QYOF
b:winter	OGK_
b:wir	fGFM
b:wird	VHJX
b:wish	RTTE
b:with	SSa9
b:withdrawal	]NPE
b:without	a;[I
b:work	3b?m
b:writ	HS]H
b:write	HLeG
b:written	LLNZ
b:wrong	IMZP
b:wurde	LJM]
b:x	GOO[
b:xx	YKPL
b:year	H~C6
b:you	Or4K
b:you'd	ZLPK
b:you'll	7ZJd
b:you're	TYOD
b:your	"~ID
b:zahlbar	mDIG
b:zahlen	XLLP
b:zahlung	YKNN
b:zahlungsziel	XOPI
b:ziehen	_MNF
b:zum	HWVK
b:{x}	Kr5N
b:£	~"7W
b:à	fVT/
b:échéance	TYNF
b:été	LKOZ
b:über	HPOY
b:überweisen	PKKZ
b:€	f&?v
bb:# #	)YKr
bb:# $	ELNa
bb:# :	GuM6
bb:# a	NXOK
bb:# abc	NZPI
bb:# am	Ga[=
bb:# and	[KNL
bb:# b	BjOE
bb:# back	HNNa
bb:# by	~EJ1
bb:# cad	JMOY
bb:# come	XMPL
bb:# date	DDOi
bb:# days	YVQ@
bb:# due	XI[D
bb:# ends	NZPH
bb:# euro	ZKNM
bb:# expir	KYPL
bb:# for	XLMO
bb:# from	dMO@
bb:# gb	NXPK
bb:# hrs	MWUG
bb:# i	JOOX
bb:# is	~OJ%
bb:# k	SVOH
bb:# ksh	^OPD
bb:# month	EmN@
bb:# next	PYPG
bb:# on	sAL@
bb:# paid	GOPZ
bb:# pm	ITk8
bb:# receiv	GNP[
bb:# st	ZMOI
bb:# to	kCKG
bb:# vom	KMOY
bb:# was	NKOX
bb:# wordt	ZOPH
bb:# year	GZOP
bb:# {x}	EcOJ
bb:# £	]OPD
bb:# €	_5Dg
bb:$ #	{9<P
bb:% off	LIOa
bb:. #	TZME
bb:: #	<cMS
bb:: from	O]PE
bb:: last	IOOY
bb:: no	LMOX
bb:: you	aPNA
bb:: your	XQRE
bb:: {x}	KyI2
bb:a cheque	]NKJ
bb:a close	NYPI
bb:a free	OJOX
bb:a été	LKOZ
bb:abc #	NZPI
bb:abzug bis	aMNI
bb:account :	HKO^
bb:account by	LMH_
bb:account on	iCNE
bb:again on	^FNN
bb:agreement dated	KKM]
bb:agreement for	OXPI
bb:agreement is	LJO[
bb:am on	HXaD
bb:amount due	XONL
bb:an end	K[NL
bb:and confidential	NJNY
bb:and is	WSOG
bb:and send	JNaG
bb:and should	MKM[
bb:and the	aZT5
bb:and will	HROV
bb:ante del	TIaD
bb:aprè le	M^OG
bb:are up	PYPG
bb:arrive à	MaNE
bb:as a	OaOF
bb:as at	MLOX
bb:as far	NZOI
bb:as of	@DKq
bb:ask for	TMXG
bb:at #	ElV9
bb:at midnight	O_ND
bb:at the	oIT4
bb:at your	JKP[
bb:au plus	YKLO
bb:avant le	YH^A
bb:b .	NYPI
bb:b exp	N]PE
bb:back at	MOXL
bb:back by	GKWW
bb:back on	XLQK
bb:back the	NM[J
bb:back to	CLaT
bb:balance due	YPMJ
bb:balance on	INPY
bb:bank by	INL]
bb:bank on	eJOB
bb:bank will	XOPI
bb:be bill	XOPI
bb:be charg	iFOB
bb:be clear	[NNI
bb:be credit	LMOY
bb:be debit	aNPG
bb:be in	VMGV
bb:be on	JMZO
bb:be out	KXMP
bb:be paid	u9EM
bb:be receiv	XOQH
bb:be settl	YNNJ
bb:be spent	LZNK
bb:be submitt	ONXL
bb:be taken	YLNN
bb:be used	FeKJ
bb:be with	JHR]
bb:bedrag vóór	YNML
bb:been due	JNOY
bb:before it	LLOY
bb:before the	]KMK
bb:before you	XNOK
bb:begin on	JKO]
bb:betrag bis	aMMJ
bb:between {x}	KHN^
bb:bill period	IINa
bb:bill to	aNPG
bb:birth :	MKOY
bb:birth date	MLOX
bb:bis :	ZKNN
bb:bis zum	MKaL
bb:bitte bis	PGj?
bb:bitte zahlen	[MMK
bb:book before	KNOX
bb:book by	BYJ[
bb:book for	MJOZ
bb:book on	XOOJ
bb:by #	QRm0
bb:by :	WNSH
bb:by card	FON]
bb:by close	YNOJ
bb:by paying	YOMK
bb:by you	hKN?
bb:cad account	JMOY
bb:caduca el	J]MM
bb:can ask	NLZL
bb:can be	ESQX
bb:can't be	LaOF
bb:canada by	MaLK
bb:card again	XLOM
bb:card by	HKMa
bb:card on	cFOI
bb:card valid	O[OG
bb:card will	YOPH
bb:cease on	NXPJ
bb:cease to	NbOA
bb:certificate is	NZOJ
bb:change due	MOYK
bb:charg on	YLPK
bb:charg to	XMPK
bb:check $	IOPY
bb:clas #	N]PF
bb:clear by	cMJF
bb:clos its	XOPJ
bb:clos on	J[RI
bb:close of	ZRNG
bb:close on	M[a<
bb:collect on	YNPI
bb:columbu mckinnon	MKMa
bb:come off	RaME
bb:come to	HhP@
bb:conclud on	MaPD
bb:coupon expir	ODO^
bb:cover ends	PYPH
bb:cover to	OZOG
bb:current month	JMOZ
bb:cut off	aMOH
bb:daily until	OIOZ
bb:date :	ICFn
bb:date d'expiration	MYOK
bb:date de	LKOZ
bb:date description	HNOZ
bb:date due	sLR/
bb:date for	hQO8
bb:date is	MKPX
bb:date limite	eMO?
bb:date of	4RGt
bb:date on	OYPH
bb:date s	LaPC
bb:date without	XOPI
bb:date {x}	aUP?
bb:dated :	NKOY
bb:dated as	LKNa
bb:datum :	MKOY
bb:day for	bNT;
bb:day is	KXOO
bb:day of	KaNK
bb:days of	YMNL
bb:de emisión	MLOY
bb:de pago	ZMOK
bb:de paiement	YNPI
bb:debit on	aNPB
bb:deduct from	]OPE
bb:delinquent after	mBNB
bb:delinquent if	XMOL
bb:delivery on	MLOX
bb:den betrag	ZNMJ
bb:der betrag	]MNH
bb:detail by	LOXM
bb:dies on	O^OD
bb:direct debit	WGNS
bb:disappear on	MXPK
bb:do so	UQSG
bb:dob :	MKOY
bb:done on	MYPJ
bb:door is	OIPY
bb:due :	VVZ:
bb:due around	MOLX
bb:due back	GNiB
bb:due date	~>C6
bb:due dt	YONJ
bb:due in	ENQ]
bb:due on	]@SP
bb:due to	2UJo
bb:e .	YPOH
bb:effective date	OJOX
bb:effective {x}	OgP:
bb:einlösbar bis	KYNN
bb:en met	L[RG
bb:en su	YMOK
bb:end date	JlO;
bb:end of	ZeM4
bb:end on	GaNO
bb:ended on	LJO[
bb:endet am	KYNN
bb:endet somit	M[OI
bb:ends :	NaOF
bb:ends on	CeMJ
bb:erlischt am	N]OF
bb:estimat delivery	MMNX
bb:expect to	FJIh
bb:expir :	P]NE
bb:expir on	BfMK
bb:expiration :	NfO=
bb:expiration date	KfO?
bb:expire on	K^OG
bb:expiry :	NXOK
bb:expiry date	H|N.
bb:expiry of	OXPJ
bb:fait à	MKNZ
bb:fall due	bOLB
bb:fall on	aJOF
bb:far as	NZOI
bb:fecha de	NHSW
bb:fecha límite	]NOF
bb:fee due	IOLa
bb:fell due	LNNX
bb:fin le	J^MJ
bb:final balance	YOMK
bb:final date	ZOPG
bb:finish by	KLL^
bb:finish on	HuM6
bb:first collection	XOPI
bb:first payment	JNOY
bb:flower rota	NPXJ
bb:for #	IXOP
bb:for a	NKZM
bb:for free	OXPJ
bb:for it	XJNP
bb:for new	NKOX
bb:for payment	oLN8
bb:for renewal	MZPJ
bb:for the	[9Ja
bb:for this	RRUG
bb:for your	ITKX
bb:form back	OPXJ
bb:from #	KJP[
bb:from you	yFR/
bb:from your	~IN&
bb:from {x}	ErL=
bb:fuel payment	KOOX
bb:fällig :	MXVE
bb:fällig am	]GVE
bb:geldig tot	KZNM
bb:goes out	[KPJ
bb:good for	LYOL
bb:got your	IMO[
bb:grace period	YMOJ
bb:ground rent	XMPL
bb:guarantee on	M^OF
bb:gültig bis	JZIS
bb:gültig vom	OZOI
bb:half price	LKOZ
bb:has been	RIMX
bb:has promis	KOMY
bb:has to	aUIE
bb:has until	LENa
bb:have been	HQNY
bb:have effect	OYOI
bb:have left	L[MM
bb:have the	HQM[
bb:have until	jLN<
bb:have your	ZOSD
bb:health form	LO[J
bb:here by	_NII
bb:het bedrag	aMMJ
bb:hold good	NJOX
bb:i e	YROE
bb:if it	ZOLK
bb:if this	URPH
bb:if unpaid	ZMOJ
bb:if you	9EKv
bb:ihnen bis	INN[
bb:ihr personalauswei	NYNJ
bb:in #	TUPH
bb:in advance	[OOH
bb:in by	iHU;
bb:in force	JaLH
bb:in on	SGOX
bb:in our	^NNG
bb:in the	N?YZ
bb:in writ	HT]G
bb:in your	%UI}
bb:inspection due	KYOM
bb:instalment #	aNOG
bb:insurance :	M]NG
bb:insurer must	KOMY
bb:interest free	NYPI
bb:into your	@MOd
bb:invoice #	INOZ
bb:invoice date	MHNa
bb:is asked	[OOG
bb:is book	MJOY
bb:is by	OLZK
bb:is clos	JIO_
bb:is due	MNbC
bb:is good	LaOJ
bb:is in	KTIX
bb:is made	OJOX
bb:is on	J@Ng
bb:is over	IaOH
bb:is paid	YROF
bb:is payable	aKOJ
bb:is to	mJL=
bb:is up	GjO@
bb:is valid	JXNP
bb:is your	OYOI
bb:issue date	GQOY
bb:ist am	XHMT
bb:ist bis	MVUH
bb:it by	OKNX
bb:it can	MYOK
bb:it is	UUNH
bb:it up	[MMK
bb:it'll be	JMOZ
bb:know by	EPdG
bb:ksh #	aNOC
bb:können sie	LXTH
bb:la devolución	KOOX
bb:laps on	H_NJ
bb:lapse on	MZOI
bb:last date	kNO8
bb:last day	PgS6
bb:last payment	CNOa
bb:last until	MaOH
bb:later than	_D_>
bb:leav your	eMO?
bb:leave canada	NaLJ
bb:leave your	]MPG
bb:left the	L[MM
bb:let me	JN[M
bb:lieu le	NMNX
bb:limite de	YNPI
bb:look out	JOOX
bb:läuft am	MaNI
bb:made on	MJOZ
bb:mail by	GOOa
bb:maturity date	LaOE
bb:mckinnon corporation	MKMa
bb:me by	^LPF
bb:merci de	PNXJ
bb:meter read	JKKa
bb:midnight of	OXPI
bb:midnight on	O_NE
bb:minimum term	NaOG
bb:money by	[NIM
bb:money in	[OLI
bb:month :	GQOY
bb:month and	OXPI
bb:must be	Ya_,
bb:must decide	LOLY
bb:must end	NHN]
bb:must have	QXNI
bb:must leave	MaLK
bb:must reach	TLZF
bb:national insurance	NJPX
bb:need by	NRZG
bb:need not	INPY
bb:need the	XSOF
bb:next :	XNPK
bb:next inspection	IaTG
bb:next meter	LNLZ
bb:next service	LTYH
bb:next test	N_LH
bb:no :	LMPX
bb:no later	WJ[E
bb:no longer	M^OF
bb:noch bis	H^KN
bb:noon on	TPYC
bb:not paid	[OOG
bb:noth is	LLOX
bb:noth to	INOZ
bb:number :	JJOa
bb:of #	gAMJ
bb:of birth	HCNg
bb:of contract	OXOI
bb:of date	OZPG
bb:of expiry	JrN6
bb:of grace	cIOF
bb:of insurance	N_OC
bb:of issue	RGNZ
bb:of the	>aWO
bb:of your	aRU9
bb:of £	JLOZ
bb:off on	JgNB
bb:off the	F[PO
bb:off your	bKOD
bb:office by	KNaF
bb:ohne abzug	]MNH
bb:on :	KLOY
bb:on or	XHNR
bb:on the	HUZI
bb:on your	BoNA
bb:on {x}	PFZP
bb:open on	LLOY
bb:open the	OXPJ
bb:or about	JNOX
bb:or after	IJO^
bb:or before	gRN9
bb:order by	IQJa
bb:our account	YOOH
bb:our client	ZOPG
bb:out :	O]OE
bb:out for	KMOY
bb:out of	ZP[:
bb:over on	E^OM
bb:owes you	KMOY
bb:page #	GMRZ
bb:paid at	XOOJ
bb:paid by	WHEa
bb:paid out	JMPY
bb:paid to	GQNY
bb:paid until	YOOI
bb:paid up	RcN=
bb:paid within	XOOJ
bb:patient :	MLOY
bb:pay before	]LNI
bb:pay by	sKD>
bb:pay date	?NPc
bb:pay online	YOOJ
bb:pay period	LLPY
bb:pay the	XLHS
bb:pay without	ZMOJ
bb:pay you	7NNm
bb:payable by	XMIR
bb:payable on	iIN?
bb:payable to	@MNf
bb:payment :	aMOG
bb:payment by	ZNJN
bb:payment date	ENP]
bb:payment is	NINZ
bb:payment must	aOIL
bb:payment of	JNOZ
bb:payment receiv	ANOb
bb:payment to	JOOX
bb:payment will	IOOY
bb:period :	DPLa
bb:period of	PbO?
bb:pick up	LFVX
bb:plan end	NXPJ
bb:please pay	aNLF
bb:please remit	XONK
bb:plus tard	YKLO
bb:pm on	PQ_@
bb:policy effective	MHP[
bb:policy period	LxN.
bb:post dated	XOPI
bb:pour le	WJYE
bb:premis on	L[OJ
bb:premium of	XOPH
bb:prend fin	K]NJ
bb:pric valid	OIOY
bb:prochain relevé	KMOY
bb:proof of	KN^H
bb:prélevé le	[OPG
bb:r #	bFLL
bb:rate #	aPPD
bb:rate on	NXPJ
bb:rate shown	NKOX
bb:reach the	QPXF
bb:reach us	aHQF
bb:reach you	FKMb
bb:reach your	KNNX
bb:ready by	MMLY
bb:receiv by	]NTB
bb:redeem by	JONY
bb:relevé de	LLOZ
bb:remit by	[OKL
bb:renew by	L]JM
bb:renew on	WRPH
bb:renewal date	N]PF
bb:renewal notice	OIOZ
bb:renewal on	LYPK
bb:requir by	SaHE
bb:requir to	HTMW
bb:return to	MMZL
bb:rijbewij is	NZOJ
bb:road tax	OYOI
bb:rs .	ZMPI
bb:run out	N[OH
bb:runs out	KoK;
bb:runs until	LJMa
bb:régler avant	[LNL
bb:s $	[NPG
bb:s :	L^PF
bb:second half	aNOG
bb:seit dem	NLNX
bb:send back	MOZJ
bb:send us	MOZJ
bb:send your	MMLZ
bb:sera prélevé	aNOG
bb:service date	IfOB
bb:settl by	YONK
bb:settle by	[NMJ
bb:settle up	XNML
bb:settlement date	aOPE
bb:shall be	JPNX
bb:should arrive	MMK[
bb:should reach	IMOZ
bb:shown are	NJOY
bb:sie bis	GLZT
bb:sie den	XLVG
bb:sie sich	OMXL
bb:sie spätesten	XNOK
bb:sign up	IKKa
bb:so it	XMNN
bb:spend it	HZKS
bb:spätesten am	VSPH
bb:start date	KLOZ
bb:start {x}	P[OE
bb:statement date	MKOZ
bb:statement period	NJOX
bb:stop on	IfND
bb:stop work	MaOE
bb:su tarjeta	PZNH
bb:switch off	MYPJ
bb:t #	OXPI
bb:take place	LLOY
bb:taken on	[MPI
bb:tard le	YKLO
bb:tarjeta de	NZOI
bb:tax of	XNPJ
bb:tax year	MFO_
bb:tell us	FMkB
bb:term is	MXPK
bb:term on	NZPI
bb:terminat on	LZOJ
bb:terminate on	MaPG
bb:test due	LS[F
bb:that is	TQYB
bb:that the	LHO]
bb:that you	YOPH
bb:the #	XOLM
bb:the balance	XOOJ
bb:the bank	RHPU
bb:the board	LOXM
bb:the book	VOSH
bb:the council	JRLX
bb:the day	YJSJ
bb:the end	R_O@
bb:the first	bKQB
bb:the last	SfK<
bb:the latest	_MOE
bb:the mail	GSLZ
bb:the money	iLIC
bb:the month	ZLNL
bb:the next	XLNO
bb:the office	RNZG
bb:the one	HQNY
bb:the premis	LaOI
bb:the rest	XMNM
bb:the scrutineer	MNXL
bb:the shelf	MMXM
bb:the sum	ZOOI
bb:the third	XMSH
bb:the year	NKMZ
bb:they'll be	NNXL
bb:this by	ZOMJ
bb:this form	MOLX
bb:this on	YOOI
bb:this one	VTOG
bb:through :	O^OE
bb:time limit	ZOPG
bb:time on	WSOG
bb:to a	LYOL
bb:to be	~LR"
bb:to change	NOXK
bb:to date	XROF
bb:to finish	LMJ]
bb:to have	SWOG
bb:to its	LaNI
bb:to leave	MXLO
bb:to look	MMXN
bb:to me	]MPF
bb:to midnight	RXPG
bb:to mr	SNWH
bb:to pay	QADk
bb:to reach	ZLMM
bb:to run	NXOK
bb:to stay	Q[LH
bb:to the	^Cl3
bb:to us	_GUE
bb:to you	"OE~
bb:to your	?7E~
bb:took out	OXPI
bb:tot en	L[RG
bb:total amount	XONJ
bb:treasurer by	YOMK
bb:try your	YMPJ
bb:two year	MZOI
bb:uiterlijk op	YMTF
bb:uiterste betaaldatum	aNOG
bb:unpaid on	aMPG
bb:until :	O]OE
bb:until after	QHOX
bb:up by	aQAN
bb:up on	BnMB
bb:up to	QYY<
bb:up until	NCVY
bb:us before	MI^L
bb:us by	gKX6
bb:us on	KJM]
bb:us until	MJN[
bb:use by	FVJZ
bb:use it	FaLM
bb:use them	M[NJ
bb:used by	J^LL
bb:uw rijbewij	NZOJ
bb:valid thru	MXNM
bb:valid to	N[NH
bb:valid until	JGJf
bb:valid up	OXOJ
bb:valid upto	N[OH
bb:vence el	SZOD
bb:verliert am	O[OG
bb:verloopt op	NYNK
bb:versé le	JNOY
bb:void after	GeMG
bb:von #	WHLU
bb:vote by	MOZJ
bb:votre carte	LYMN
bb:votre contrat	N[OI
bb:want by	XMOK
bb:was due	FKKd
bb:we need	VOTG
bb:we will	aPNG
bb:we'll collect	XOPI
bb:we'll send	NLOX
bb:we'll take	XNPI
bb:we'll try	ZNOJ
bb:went through	LMPX
bb:when :	ZMOJ
bb:when you	[IMO
bb:will be	%E5~
bb:will cease	N[OH
bb:will collect	[OPE
bb:will expire	LXPL
bb:will have	GTLX
bb:will leave	YNPI
bb:will no	NXOK
bb:will pay	GQOY
bb:will stop	OZPH
bb:will terminate	OXPI
bb:wir buchen	XOPI
bb:wir ihnen	INOZ
bb:with the	LRaB
bb:with this	LMXO
bb:with us	SYCQ
bb:with you	CLJf
bb:withdrawal date	^OPC
bb:within #	[KWC
bb:without surcharge	aMOH
bb:work days	HONa
bb:would have	FMO^
bb:write to	MN[J
bb:year and	M_OE
bb:year clos	O[OG
bb:year ended	LJNa
bb:year {x}	NJPY
bb:you #	HLO]
bb:you are	KZNM
bb:you as	QXOH
bb:you book	IOOX
bb:you by	;HGv
bb:you can	GJaO
bb:you can't	MMXN
bb:you for	JKOa
bb:you have	_aL3
bb:you hold	KeNB
bb:you may	LPXL
bb:you must	PTVF
bb:you needn't	LNNX
bb:you on	a<Ma
bb:you order	OKNX
bb:you owe	]KLK
bb:you pay	bLPA
bb:you should	HRNX
bb:you the	FNM_
bb:you to	VRPH
bb:you took	OXPI
bb:you up	N]OE
bb:you were	NIOZ
bb:you'll have	GSNX
bb:your #	Q[OE
bb:your account	a=Ha
bb:your bank	^FNN
bb:your card	iBKJ
bb:your cheque	aMMJ
bb:your cover	OXPI
bb:your employer	JOOX
bb:your first	MLOX
bb:your name	NXSH
bb:your new	L>Qf
bb:your next	RCRY
bb:your parcel	MMNX
bb:your passport	LOZK
bb:your payment	XJMP
bb:your present	NZOH
bb:your previou	PIPX
bb:your return	LMM[
bb:your to	YNOJ
bb:zahlbar bis	^HKO
bb:zahlen sie	aMLJ
bb:zahlung bis	[NOH
bb:ziehen wir	[NNI
bb:{x} #	UaNB
bb:{x} $	dOP>
bb:{x} and	NCLc
bb:{x} at	PQWG
bb:{x} bis	K[MM
bb:{x} date	ZROE
bb:{x} expiration	NYPI
bb:{x} to	6eF_
bb:{x} {x}	XLOM
bb:{x} £	fOO<
bb:£ #	~&;a
bb:à payer	[LNK
bb:à rendre	OM]G
bb:à régler	^KNI
bb:échéance le	NXOK
bb:über #	IMO[
bb:überweisen wir	IOOY
bb:überweisung bis	ZMNJ
bb:€ #	VCI^
bb:€ am	]NPE
bb:€ jusqu'au	YOPH
bb:€ le	aOPE
bb:€ wird	JOOX
first	KIN^
last	&Z"~
n:#	R=@q
n:$	yCG<
n:%	PZOG
n:.	LWC[
n::	-dLc
n:;	PFL^
n:a	;LRg
n:abc	NZPI
n:about	ELOa
n:abzug	aMNI
n:accept	WIZF
n:acces	OaOB
n:accident	NKMZ
n:account	f7D^
n:active	NYOK
n:added	FKMb
n:admission	MNMY
n:advance	[NOH
n:after	Sq:B
n:again	Z<UU
n:agm	NILa
n:agreement	HKKa
n:all	[MJO
n:am	N]@U
n:amount	_IIO
n:an	BUWS
n:and	NZGP
n:angebot	MKMZ
n:annual	KHUX
n:answer	JMK^
n:ante	XI[E
n:any	PAaS
n:appeal	IKZR
n:application	IJP^
n:apply	LMMZ
n:approv	ION[
n:aprè	M^OG
n:are	YNIP
n:around	CGFp
n:arriv	LIJa
n:arrive	HRL[
n:as	:REo
n:asked	JKN^
n:assessment	NJM[
n:at	L<Hp
n:auszahlung	IOOY
n:avant	ZH^@
n:avec	MXOL
n:b	HaMJ
n:baby	NKNY
n:back	<>lZ
n:balance	LHHc
n:bank	e:MS
n:be	DX7n
n:bedrag	YJJR
n:been	IKKb
n:before	?NoD
n:began	KGO_
n:begin	D;Hy
n:beginn	JJN^
n:betaal	YNOI
n:betaaldatum	aNOG
n:betalen	XOOJ
n:betrag	eIKF
n:between	GCMi
n:beyond	M[OI
n:bill	EBCv
n:birth	HCMh
n:bis	SXe1
n:bitte	RFl=
n:blood	LIRZ
n:board	HKWV
n:book	?QIh
n:born	IELe
n:bought	JIN_
n:by	f-~)
n:caduca	J]MM
n:came	MJO[
n:can	JG[T
n:canada	MXLO
n:cancel	NMYL
n:cancell	HMQY
n:card	SRHT
n:cargo	YMOJ
n:cash	XMMN
n:ceas	MbNC
n:cease	N^OE
n:certificate	JXOO
n:chang	MKOY
n:change	HL[Q
n:charg	aANQ
n:charge	aINM
n:check	KVD[
n:choic	NL]I
n:christma	IKN^
n:claim	LGSZ
n:clean	KNNZ
n:clear	qDBI
n:client	YOPI
n:close	UWa5
n:code	GMN_
n:collect	gEPD
n:collection	[NOI
n:columbu	MKMa
n:com	UTOH
n:come	KGDj
n:coming	OJMZ
n:commenc	GHMd
n:commission	MINa
n:company	KOOX
n:compteur	MLOX
n:concert	LKOZ
n:conclud	KlO;
n:confidential	MHN^
n:contract	GaLQ
n:contribution	SHMX
n:corporation	MKMa
n:council	KOLZ
n:count	NKOY
n:coupon	K;Nl
n:course	JLO[
n:cover	JhGG
n:coverage	K_NH
n:creat	LNMX
n:credit	BNJf
n:cs	LMPX
n:cuenta	aMOH
n:current	G]NM
n:cut	aHNN
n:d'ici	YMSG
n:daily	OIOZ
n:dan	NN[I
n:dance	MMMY
n:data	LMOX
n:date	aK'n
n:dated	M=Fp
n:datum	JJO]
n:day	SPB[
n:days	aSN@
n:deadline	aG]:
n:debit	~>L8
n:decide	LOLZ
n:decision	MMNX
n:deduction	aNOB
n:deed	MNMY
n:delinquent	r@N@
n:deliver	IMM]
n:delivery	EMJd
n:den	XDPT
n:deposit	KGOa
n:der	aCIW
n:description	IOOY
n:detail	FRZM
n:did	LMOX
n:die	KEKe
n:dies	OaQ?
n:direct	MGN_
n:disappear	MXPK
n:do	[JRI
n:dob	IDMg
n:document	MKOX
n:done	JMRX
n:door	IGOb
n:dose	INXR
n:down	IOL[
n:draw	KKN]
n:drop	KKXQ
n:dt	YONJ
n:du	>KLj
n:due	k"~0
n:e	UWPD
n:early	KFNa
n:effect	J[LP
n:effective	BCIr
n:einddatum	OgO<
n:einlösbar	JXNP
n:einspruch	NMaJ
n:el	Ra=P
n:emisión	LLOY
n:end	?{BE
n:ended	EELi
n:endet	HkLB
n:ending	M[KN
n:ends	-~?K
n:erhalten	KMN[
n:erlischt	N]OF
n:estimat	HMQZ
n:even	LJQZ
n:everyth	MKM[
n:exam	HLTW
n:examination	LLYP
n:exercis	MKOX
n:exp	BxK;
n:expect	_EIS
n:expir	0~BB
n:expiration	H~N&
n:expire	HwM4
n:expiry	>~K"
n:facture	KIN^
n:fait	MIM]
n:fall	kIKA
n:far	MYOK
n:fecha	XFRP
n:fee	dGBS
n:fees	[MML
n:filing	OOaF
n:fin	KiL?
n:final	cOHF
n:fine	aJNL
n:finish	2~=N
n:first	e:IY
n:fitt	MEMa
n:flight	KIOa
n:for	J39~
n:force	JaLI
n:form	JFjF
n:free	GPL]
n:friday	NOJZ
n:frist	XNOK
n:from	>E3~
n:full	ZOPH
n:fund	YUHK
n:fällig	WLd9
n:geldig	IZLQ
n:gilt	LXJR
n:give	ZNML
n:given	RILX
n:go	UFIa
n:gone	FWNV
n:good	AgFR
n:grace	bJOE
n:grant	MJM[
n:guarante	MaNE
n:guarantee	NYOI
n:gym	SUOH
n:gültig	GdGN
n:half	iAIM
n:hall	IONZ
n:has	KJHc
n:hasta	P[QD
n:have	laF2
n:health	NOYJ
n:hear	IJYT
n:hedge	MIN[
n:held	RGNZ
n:here	]NHN
n:home	ELLc
n:hour	KGRa
n:if	XDNU
n:ihnen	BILh
n:ihr	GbJM
n:in	><Ss
n:includ	USPH
n:income	HOTU
n:instalment	hFKG
n:insurance	@PJf
n:interest	FNN^
n:into	BLNc
n:invoice	EBKn
n:is	OTGV
n:isn't	_PJF
n:issu	=;I~
n:issue	HGLe
n:ist	[SPA
n:it	qND=
n:it's	P^ME
n:its	JaNH
n:je	NMaI
n:join	EJKf
n:jusqu'au	RSa?
n:k	MZOJ
n:kann	NMZK
n:key	VSPH
n:kindly	VOSH
n:know	COlB
n:konto	LMOX
n:ksh	aNPC
n:kündigung	LYLN
n:la	YJGV
n:laps	FzL4
n:lapse	LgO>
n:last	A[>e
n:late	TGLZ
n:later	[H_>
n:latest	nJT5
n:le	HUFa
n:lease	K^MJ
n:leave	LXFV
n:left	HTLX
n:let	HSaH
n:letter	LJRX
n:licence	JaNL
n:lieu	MLMY
n:lift	LLOY
n:like	[QOF
n:limite	eMO?
n:list	IIQ]
n:lock	KU]B
n:loopt	L^MI
n:läuft	LaNF
n:límite	aMOH
n:m	G]LQ
n:made	ACRi
n:mail	;NOh
n:make	[NIM
n:marri	MMNX
n:matur	T]O@
n:maturity	OeO>
n:mckinnon	MKMa
n:me	^DXE
n:meet	KGKc
n:member	VWNE
n:membership	JaLJ
n:menu	MIO[
n:met	IZRK
n:meter	IDNf
n:midnight	QbID
n:mon	LG[R
n:monday	T@N^
n:money	jLDF
n:monthly	[KOK
n:mot	J]JO
n:moved	HHR]
n:mr	PGUS
n:mulhearne	MKOY
n:my	XGPQ
n:n	KMOZ
n:name	HOTT
n:net	aNOG
n:new	LKHa
n:next	ZV]4
n:no	HKO]
n:noch	GdIL
n:noon	SOYE
n:not	LOKZ
n:noth	EIMe
n:notice	@RHe
n:now	aRIC
n:number	SLYI
n:nur	FSKa
n:nächste	NQ^C
n:of	?<7~
n:off	QfK>
n:offer	F?Pl
n:office	KBcP
n:ohne	aMNI
n:old	LJNa
n:on	AI%~
n:one	RGFa
n:online	PGdE
n:only	E]OP
n:op	IZDZ
n:open	B=F{
n:order	>KDt
n:original	KNOY
n:our	[EOQ
n:out	2w:^
n:outstand	XOOJ
n:over	BcKP
n:package	PaOE
n:paga	]MOG
n:page	JMXQ
n:paid	aH:_
n:paiement	YNPI
n:paper	MLNY
n:party	JKM]
n:pass	GUNV
n:pay	~24P
n:payable	|:BH
n:paying	[NNI
n:payment	~)8a
n:payroll	INQY
n:penalty	[LMK
n:pension	PILZ
n:period	;HDz
n:periodo	MLOX
n:permit	MXOM
n:phone	MKNZ
n:pick	KHWV
n:plac	IHSa
n:place	KNL[
n:plan	IgQ?
n:plann	MHOa
n:please	[TKF
n:plot	NXPJ
n:pls	XOOJ
n:plus	YUKF
n:pm	JUk6
n:policy	?_JX
n:pool	MNNX
n:portal	MMXN
n:post	QEL^
n:postmark	YLNL
n:premis	K]OI
n:prend	K]NJ
n:prepar	MJN[
n:present	P^ND
n:previou	LLPY
n:pric	MCNb
n:price	M>Kk
n:print	EKLe
n:process	NKOX
n:promotion	MJOY
n:protect	N]OF
n:prélevé	[OPG
n:purchaser	XOPI
n:quarter	OINZ
n:questionnaire	MNaH
n:quote	NGOa
n:r	OKI]
n:ran	MHOa
n:reach	[MBV
n:read	BINg
n:ready	LIKa
n:receipt	JLOa
n:receiv	;AJ{
n:rechnungsdatum	KMOX
n:record	MGO^
n:redeem	IRKY
n:refund	GLNa
n:register	DLWY
n:relevé	KLN[
n:remain	PZMH
n:remit	aMIJ
n:rendre	RLaF
n:renew	QaJH
n:renewal	G_JP
n:rent	WHRO
n:reopen	LJNa
n:repayment	aKNF
n:reply	JNPX
n:report	QMIY
n:request	MJXQ
n:requir	ZaG>
n:return	??jX
n:review	DGW]
n:reçu	INOZ
n:run	OXQH
n:runs	BjCQ
n:régler	^KNI
n:s	GgND
n:sale	C:Iz
n:sans	QSUH
n:sat	LIQ[
n:say	ZNTE
n:says	MZML
n:schedul	dINE
n:school	GELh
n:scrutineer	MNXL
n:se	DPMa
n:season	HORX
n:second	eILF
n:secretary	MQXJ
n:see	GMLa
n:seed	LOMX
n:seen	MJMa
n:seit	MIM^
n:send	YHNP
n:sent	GHPa
n:servic	JNQX
n:service	:ITi
n:session	OINZ
n:settl	YILR
n:settle	iLK@
n:settlement	aOOB
n:shall	I^NK
n:should	CGCt
n:shout	NOXK
n:show	NKM[
n:si	XOPI
n:side	MKOY
n:sign	?ITe
n:since	A;I{
n:so	fJT<
n:sold	JJLa
n:somit	OZOH
n:spend	FaHR
n:spent	LbOC
n:spätesten	^TKC
n:staat	JNOY
n:stamp	[NMJ
n:stand	DMMb
n:start	B=Iw
n:statement	B=Mu
n:stay	JZHU
n:still	_HRG
n:stop	F}K2
n:street	FHR_
n:student	HJNa
n:summer	NHOa
n:sunday	[BMW
n:surcharge	_LOF
n:switch	LZOK
n:take	WELX
n:taken	UHLW
n:tard	YKLO
n:te	aLMK
n:tell	DKpA
n:term	?RKd
n:terminat	EqN<
n:terminate	L^RD
n:test	CHSb
n:than	aC^B
n:that's	ZSNE
n:the	P-ga
n:them	LYRI
n:they	KbOD
n:this	d9@c
n:through	>uBK
n:thru	FaKO
n:thur	OLMX
n:thursday	ZFNR
n:till	KhHE
n:time	ZFRO
n:timetable	NHO[
n:to	2r=^
n:tot	E_NN
n:transaction	MKOY
n:transfer	SKJX
n:travel	KYMO
n:treasurer	[NLK
n:trip	MLNY
n:try	ZMOJ
n:tuesday	GHV[
n:u	YMJP
n:uiterlijk	hFW;
n:uiterste	YMOJ
n:und	NLNX
n:unpaid	dHNF
n:uns	MXPJ
n:until	8xMC
n:up	RZOE
n:upto	XZN?
n:us	T8cR
n:use	>vDH
n:used	CeJN
n:uw	G[SK
n:vaccination	IOXP
n:valable	JXLQ
n:valid	4v>Y
n:validity	KiN>
n:vence	S_N?
n:verliert	O[OG
n:verloopt	M^NF
n:versé	JNOY
n:vertrag	OZOH
n:visa	KPMX
n:visit	JMQY
n:void	GfMF
n:vom	>FGu
n:von	VSOG
n:voor	NP_C
n:votre	UEL[
n:vous	RIaJ
n:vóór	QKj9
n:want	bIMI
n:warranty	NaNH
n:was	51E~
n:water	NHO[
n:way	KMOX
n:we	[GOO
n:we'll	ZKQI
n:wednesday	XIMR
n:week	DHNg
n:weekend	NKPX
n:went	IJP]
n:were	MJN[
n:when	XMMN
n:which	OCZT
n:who	IMNa
n:will	FZ<d
n:windscreen	OZPG
n:winter	LIN]
n:wir	YJIT
n:wird	MJK_
n:with	LGKb
n:withdrawal	aNPG
n:within	YNOK
n:without	eBUD
n:wordt	XLOM
n:work	CYKY
n:would	IJLa
n:write	LOZK
n:wurde	MKOZ
n:year	FRDd
n:you	Z%-~
n:you'll	=VM_
n:your	a"Ou
n:zahlbar	fEIL
n:zahlungsziel	XOPI
n:ziehen	YNNK
n:{x}	Vy)H
n:£	~AJ5
n:à	^UQ<
n:échéance	TYNF
n:été	LKOZ
n:€	y8GH
p:!	0<5~
p:#	~%"a
p:$	~""U
p:%	DG>w
p:.	Ge5_
p::	LaFM
p:?	%;~R
p:a	"eKv
p:ab	HOUT
p:abc	OXPI
p:about	9_dD
p:accept	PLJZ
p:accident	NMNX
p:account	e5@f
p:advance	XLMO
p:after	EKQ_
p:age	LLNZ
p:agent	OXOI
p:agre	VVQC
p:agreement	GOM^
p:ahead	JOZM
p:aid	OUWE
p:alarm	NP[G
p:all	GF@r
p:allow	TSQH
p:already	KRKX
p:am	)P|K
p:amount	aDRH
p:an	FVOT
p:and	L3D}
p:annual	XISM
p:any	7@J~
p:apply	LMOX
p:approv	@HQg
p:aprobó	YOOI
p:are	>YVR
p:area	NLNX
p:arrear	aMNC
p:arreglar	YOOI
p:as	N>Gn
p:ascensor	YNOJ
p:asked	WUTA
p:assessment	aGMK
p:at	0N|F
p:auf	aBRP
p:automatic	ZOPG
p:avant	OK]I
p:award	FSOY
p:b	BcWE
p:back	D:Ot
p:badge	MXNM
p:balance	FHIi
p:bank	RFOX
p:batch	NNLX
p:be	<M~9
p:been	7sJL
p:before	_CNP
p:beitrag	_MOE
p:benefit	HHOa
p:berechnen	YNRG
p:beste	UYMF
p:betalen	_MOE
p:between	LJXR
p:bill	~"?H
p:birth	JQMX
p:bis	NHQY
p:bitte	XFVK
p:board	[KOL
p:bonjour	K[NM
p:bonu	JNOY
p:book	W:If
p:bought	I~E0
p:branch	GSTR
p:brandt	LZKO
p:bring	HFZX
p:bundle	NXOK
p:bursary	JOOY
p:bus	SUOH
p:busines	XRPF
p:but	bNLD
p:buy	JBQc
p:by	T5Lk
p:c	JXOO
p:came	M]OG
p:cancell	@PLd
p:card	ByEA
p:carte	HcSB
p:case	HXNR
p:ce	MKNY
p:certificate	@pNC
p:chang	PKMY
p:charg	ZEHY
p:charge	~?H4
p:check	LLLa
p:cheque	aLME
p:child	XPOI
p:choose	KNXO
p:chose	^NPE
p:claim	3Dai
p:clas	CaLP
p:clear	_JPG
p:clos	BHVa
p:code	L<Nj
p:collect	QJMX
p:come	aBQM
p:coming	XNOK
p:commission	IOOY
p:company	HQMZ
p:compensation	HOOZ
p:confirm	DVOW
p:confirmation	LKOZ
p:contract	VcL;
p:contrat	L_LI
p:contribution	^OME
p:cost	mEP>
p:cotisation	_LNG
p:could	XHPO
p:council	[QJJ
p:counter	XONK
p:coupon	NANc
p:course	ZMML
p:cover	WgF<
p:coverage	N^OE
p:cr	@ONc
p:credit	KPEa
p:cut	OJMZ
p:d	SaLA
p:das	WHSN
p:date	~[/'
p:dated	HNMa
p:day	S?TZ
p:days	FbZ>
p:de	MHaO
p:dear	2kAc
p:debit	zKQ*
p:debt	YMQI
p:del	aKQH
p:delinquent	KOOX
p:demand	aLND
p:department	NJPY
p:deposit	fEHL
p:der	HGWZ
p:direct	aKQC
p:dl	MYPI
p:do	DIaV
p:document	QUSG
p:dog	LYMN
p:domain	OYOI
p:don't	[NLK
p:done	PSUH
p:door	MJNa
p:dr	JFKe
p:drainage	YMOK
p:draw	KNOX
p:drive	KRXJ
p:du	ZBMW
p:due	~&OJ
p:duty	]MMI
p:día	JLZP
p:e	KNLZ
p:each	XSLJ
p:eens	NNaH
p:effective	LkM<
p:ein	OLJZ
p:el	]INM
p:electric	JOOX
p:employee	FBNj
p:en	TIIZ
p:end	VaM@
p:ends	TXMG
p:erhalten	LMNY
p:es	NIQY
p:estimat	]LMJ
p:eur	p@JF
p:euro	aIIR
p:every	ILOa
p:example	OaOF
p:expect	MN[J
p:expir	VaJD
p:expiration	N^PD
p:expiry	KlO;
p:extend	L]NI
p:extension	XNOK
p:f	EPM^
p:fast	J[NL
p:feb	XOOJ
p:fee	iGDK
p:fees	kCKG
p:final	QFN[
p:finance	YMOK
p:fine	aHOL
p:first	_>H[
p:fitnes	MaOI
p:fitt	NJPX
p:five	I^ML
p:fixed	[UMB
p:flat	TYNE
p:flight	ILRY
p:for	gCAU
p:form	JEkE
p:fortnight	XPOI
p:frau	K_HM
p:free	GBFq
p:friday	LJJa
p:from	%kR^
p:full	LLPX
p:fund	bJNG
p:gate	NLXN
p:geehrte	JZKP
p:geehrter	MYLO
p:gesamt	[NOG
p:get	<MGp
p:gift	HbJK
p:given	QTUF
p:go	YAUQ
p:going	NXMN
p:gone	MOKY
p:good	C_HV
p:green	N[MJ
p:guthaben	GLTY
p:gültig	NaLI
p:h	SIbB
p:haben	MZKN
p:had	UZJF
p:half	v7>U
p:hall	ONaB
p:hand	TOUH
p:has	J_ES
p:hasn't	SYNG
p:hasta	NMNX
p:have	E^SJ
p:haven't	M_MG
p:head	aPNB
p:health	PXNI
p:hear	LNMX
p:heat	ISIZ
p:hello	IdJH
p:herr	KfJE
p:het	RR]?
p:hi	KcOD
p:hiermit	MZNK
p:hiya	HUOT
p:hoa	YOPH
p:holder	LeMB
p:holiday	OKNX
p:hospital	ZNNJ
p:hour	FMUX
p:hous	MJOZ
p:how	MYQI
p:i	HcDP
p:i'd	XLLO
p:i'm	aPIK
p:i've	WTMH
p:ich	SYLH
p:id	CYSQ
p:if	S?O^
p:ihnen	FVOV
p:ihr	JYQM
p:ihre	HWOR
p:ihrer	L[ML
p:im	NYOI
p:importe	WNTG
p:in	6Bai
p:inc	LLOX
p:income	FLP^
p:information	HQMZ
p:inspect	N[MJ
p:instalment	nLM9
p:insur	MXNL
p:insurance	J^KM
p:inv	NKOX
p:invoice	v>DH
p:is	ZDMU
p:issu	VmK3
p:issue	WeG=
p:it	GWXJ
p:it's	TTPH
p:its	PIJ^
p:j	JPNX
p:january	[KMM
p:je	ETMY
p:join	IOL[
p:junta	YNOJ
p:k	P^ME
p:km	XQOH
p:krijgt	INOZ
p:ksh	jEJG
p:kündigung	NZMK
p:la	_HJN
p:last	DbSH
p:late	[IPL
p:later	LHPa
p:latest	KMM[
p:le	PMc@
p:lease	F]MP
p:leav	GOL_
p:leave	KZVE
p:leclerc	RaNC
p:left	D~B0
p:less	GGNd
p:let	YKNN
p:lets	LXOM
p:letter	FKT[
p:level	TYOC
p:levy	cKLG
p:liable	aONH
p:library	SSa>
p:licence	IuJ7
p:liebe	YKNN
p:line	KLQX
p:list	HKWU
p:little	PKLY
p:loan	YHUJ
p:location	M[NJ
p:look	J]RG
p:lot	YMNM
p:lots	UOTH
p:ltd	PFO[
p:madame	NbLD
p:malik	OXOJ
p:mandat	NYPI
p:margaret	L]MJ
p:marisol	M]NH
p:me	PLGa
p:meet	LJj@
p:membership	UaN=
p:mevrouw	SVOH
p:min	XOOI
p:minimum	aOLI
p:minut	JNPY
p:mit	EPM^
p:mobile	ZTND
p:money	ZJON
p:monsieur	MaMI
p:month	aXEB
p:monthly	aNS?
p:more	YTHK
p:mr	?[Ia
p:mrs	PJG_
p:ms	EPVU
p:mulhearne	NYNL
p:must	[VNA
p:n'est	MXOL
p:name	DLJf
p:nearly	NjM:
p:need	CLWZ
p:net	YIMQ
p:new	T9Qa
p:next	VBTS
p:nguyen	OXOJ
p:nicht	RIYL
p:niet	PLbA
p:night	FQPY
p:nil	[JLO
p:no	*rPT
p:noch	UVOG
p:noreen	QWOH
p:not	NIMa
p:note	TQSH
p:noth	JIN^
p:notice	a:G_
p:now	[MQG
p:nr	GTNW
p:number	PlE?
p:numéro	NaOF
p:nur	HLP]
p:o	LNNX
p:ochoa	QaOE
p:october	XNOL
p:of	kC.d
p:off	<4K~
p:offen	bMNC
p:offer	HKO]
p:office	MPZJ
p:old	EUST
p:on	AJoF
p:one	EK[U
p:only	BNJf
p:op	FTSR
p:open	IFYW
p:or	;>af
p:order	W:Mb
p:other	KKNa
p:our	tJE=
p:out	]RKG
p:outstand	XITL
p:overdue	ZMML
p:owed	KNNY
p:own	OJMZ
p:owner	aOOE
p:p	E^PM
p:pa	KbOD
p:page	g=MO
p:paid	W9Cm
p:panel	NZOI
p:paper	YLOL
p:park	J]RF
p:part	dOT9
p:pass	IoP8
p:passport	IYSK
p:patient	LCJh
p:pay	r3KP
p:payable	KDWZ
p:payment	~5@3
p:payslip	IOPX
p:pension	MHN]
p:permit	MtP/
p:person	KKL]
p:photo	MPXL
p:pick	NKYM
p:place	NK]J
p:plan	LaX;
p:plate	P[OF
p:please	IA^X
p:plot	WORH
p:pm	=JwB
p:policy	?~N4
p:poll	MNZK
p:pool	LMM[
p:pour	VHLV
p:practis	OWSH
p:pre	MKNY
p:premium	n[K,
p:prepaid	MaOH
p:prescription	NXNL
p:previou	ELO_
p:price	KGIe
p:principal	MZRH
p:product	MYPJ
p:program	KNLZ
p:property	XSMH
p:provider	NXPK
p:préstamo	TNVH
p:public	NHSW
p:purchas	KaKN
p:quarter	YLMN
p:que	I_MK
p:r	~5AE
p:rate	U[LE
p:rather	RNXH
p:rawcliffe	PXMJ
p:rd	YNOJ
p:read	FHRa
p:ready	YIaB
p:receipt	LIOa
p:receiv	MBDm
p:rechnung	NJLa
p:rechnungsbetrag	XNOK
p:record	GUKX
p:ref	KMOX
p:refill	OXPJ
p:refund	>HLo
p:refuse	YOQG
p:registration	YaF?
p:regular	YNOJ
p:remain	RQTH
p:reminder	aPLD
p:renew	VhL6
p:renewal	ZWN@
p:rent	~JC1
p:repair	XKPL
p:repayment	hMO<
p:report	HJaS
p:reserv	ZOOH
p:reste	W]N>
p:return	aHNN
p:river	NMNX
p:roll	MLNY
p:room	TSTE
p:rosalind	N[OH
p:rs	jKGC
p:s	;OJm
p:safety	L[LM
p:said	aQJE
p:salary	JMOZ
p:sale	KFRa
p:sat	LKOZ
p:save	NKLZ
p:say	IYMQ
p:schedule	_LMH
p:school	QFMa
p:season	TaHC
p:seat	MaNJ
p:section	PJNX
p:see	IINa
p:sehr	GcGO
p:sell	NLKa
p:sera	KJ[P
p:server	JNOX
p:service	DJS_
p:sewer	YLOL
p:sex	KNNX
p:sheet	LLNZ
p:ship	YNPJ
p:should	PMaG
p:show	UDK[
p:sie	FGOc
p:sign	XOMM
p:since	PlG=
p:single	YNQG
p:site	MZOJ
p:six	QXTC
p:so	UEPW
p:sold	GRQW
p:someone	NOYJ
p:special	NIOY
p:spread	]MTB
p:spring	RGQV
p:sr	LJO[
p:st	MHN]
p:stand	ZOLK
p:start	IaRH
p:statement	]5Ie
p:stationnement	PSUH
p:statu	ISJZ
p:still	aUK?
p:straight	LNMY
p:street	NXOK
p:student	[MQG
p:subscription	YQKK
p:suite	[OPF
p:sum	^POC
p:sun	LJQY
p:supplemental	PXPH
p:survey	MIL]
p:t	JKRX
p:table	MKOY
p:tag	KaJJ
p:take	OGWR
p:taken	NYNK
p:tan	NLMX
p:tax	k8FX
p:te	_NOD
p:ten	PaMB
p:term	eTDC
p:terug	GOO[
p:test	HSXM
p:th	XJ]A
p:than	MJMa
p:thank	GNGd
p:that's	KNJ]
p:the	f9LU
p:there	GKQa
p:there's	UUNH
p:this	FO[O
p:three	ZeH8
p:through	@WZP
p:ticket	KVHX
p:tidwell	WSNH
p:till	[FKS
p:time	IXTK
p:to	F-o]
p:toll	bNMC
p:total	u7MG
p:train	ILPZ
p:travel	GdLH
p:treat	HNN[
p:trial	XSNG
p:tried	YPNI
p:truck	OZOH
p:try	LPKY
p:two	N]HN
p:type	AeUD
p:tyrecredit	]OPD
p:u	BKSa
p:uhr	LHZR
p:und	SDN[
p:under	@ORa
p:unit	YJKS
p:unpaid	dKIH
p:until	HIP_
p:unus	NZPH
p:up	aKGM
p:us	FW9k
p:usd	XOPI
p:use	OGVU
p:used	IPKa
p:vaccine	KMOY
p:van	DHSa
p:vat	aGPI
p:vehicle	MfKC
p:verwarnungsgeld	ZMOJ
p:visa	JMK^
p:visit	JZLO
p:von	VGIZ
p:vos	KXZC
p:votre	KZSH
p:voucher	NYJO
p:vous	E_IR
p:wage	HJQa
p:walk	JPZL
p:want	EPTW
p:warranty	NaNH
p:was	LOJ[
p:wasn't	YONJ
p:water	]CHW
p:way	HOLa
p:we	eSe#
p:we'll	JEOc
p:we're	HLR[
p:we've	BSFf
p:week	IUXJ
p:when	MOJ[
p:which	aPMH
p:while	MNJ[
p:who	HLR[
p:will	9C~D
p:winter	JKIb
p:wir	MWXE
p:wird	MH]M
p:with	>QMd
p:withdrawn	GNN]
p:without	XISM
p:won't	UVMG
p:work	TAN]
p:wurde	MLMZ
p:x	_JLK
p:y	OJM[
p:year	<~="
p:you	AgMK
p:you'll	IKLa
p:you're	VVOF
p:you've	EmP>
p:your	D~V'
p:zone	WaN:
p:zu	WMGT
p:zum	UOWE
p:zur	MLOX
p:{x}	+>~A
p:£	~"*o
p:à	aPPD
p:€	~"%P
p:⏎	"oC~
s:! #	XJNQ
s:# #	=kGQ
s:# $	YMJQ
s:# :	KSYI
s:# a	HKO^
s:# after	YLRI
s:# am	[VO@
s:# and	TSYA
s:# any	LLOX
s:# at	ZJON
s:# auf	OKNX
s:# be	wBJ<
s:# both	XOOI
s:# by	iICK
s:# card	FNO]
s:# cash	YOPI
s:# charge	YOPI
s:# commenc	KZPL
s:# coverage	NYPJ
s:# credit	FYOS
s:# date	MCIg
s:# debit	bMOA
s:# delinquent	fGOD
s:# deposit	KNOX
s:# discount	ZNPH
s:# due	jCSA
s:# exp	MfO>
s:# expect	XNOK
s:# expiration	O[PF
s:# expiry	M^PF
s:# final	]SOA
s:# first	aNOG
s:# for	AIMi
s:# free	NLOX
s:# good	JYON
s:# half	[MOJ
s:# instalment	IOOX
s:# issu	KMPX
s:# jusqu'au	XNOJ
s:# k	OXPI
s:# kindly	aNME
s:# le	aNPF
s:# left	JaOG
s:# m	KaSE
s:# money	YOOI
s:# month	KMNZ
s:# must	YLMM
s:# new	XNOK
s:# next	GLN_
s:# no	KOLZ
s:# of	QSVG
s:# off	D5K|
s:# on	7XcN
s:# or	SQUF
s:# out	^LPF
s:# paid	BJNf
s:# pay	uGJ:
s:# payable	hILC
s:# period	HlO=
s:# please	fRJ>
s:# policy	KZOL
s:# r	^TO?
s:# rate	aUP@
s:# reach	LMOY
s:# settle	XOOI
s:# settlement	YOPI
s:# si	WOTF
s:# tax	IMP[
s:# that	LOZL
s:# the	iIEI
s:# they	M^PE
s:# through	JNPX
s:# to	aHIN
s:# up	P[PF
s:# use	I[MO
s:# valid	IPOY
s:# van	GNNa
s:# voucher	PIOX
s:# want	XNOL
s:# was	GOOZ
s:# we	cIKI
s:# when	YJOO
s:# withdrawal	aOPA
s:# you	OLH^
s:# zahlbar	XMOL
s:# {x}	4VLj
s:# à	ONZH
s:# €	IKO]
s:# ⏎	T]<S
s:$ #	FTPW
s:$ $	ELOa
s:$ .	lELC
s:$ cad	ILOa
s:$ cr	IPOX
s:$ is	XMOL
s:$ off	MIPZ
s:$ on	EINd
s:$ to	ZNOI
s:$ ⏎	^J4d
s:% on	PXOH
s:. #	KYEV
s:. .	P^LG
s:. :	YJON
s:. account	YNML
s:. bitte	QLZI
s:. by	GSOW
s:. can't	LaNK
s:. check	LMOX
s:. date	XPML
s:. day	[QOE
s:. die	LLM[
s:. do	ZLLN
s:. ends	MZOI
s:. expir	OXPJ
s:. good	NLOX
s:. if	NIZO
s:. is	ZIJS
s:. it	VURB
s:. last	RVRG
s:. maturity	MXOK
s:. may	KNNY
s:. next	RNHX
s:. of	[LNJ
s:. one	XONK
s:. payment	aMNI
s:. please	IMaN
s:. should	JNM[
s:. the	[PGO
s:. till	M[OH
s:. to	TLaE
s:. transfer	ZNNJ
s:. two	WQPH
s:. us	LOXM
s:. valid	NIOZ
s:. vous	SRSH
s:. we	XMTF
s:. we'll	YLSI
s:. you	kDW:
s:. you're	YNNK
s:. your	ZLQJ
s:. ⏎	OjEA
s:: #	PD@k
s:: $	XNPJ
s:: %	OKNX
s:: .	RXKK
s:: :	LIOa
s:: am	NjO9
s:: be	LN[K
s:: d	NZOI
s:: days	TVOF
s:: hrs	MZUD
s:: le	STTE
s:: on	U[OA
s:: order	USPH
s:: pays	YNNK
s:: shall	KMOY
s:: to	HLPa
s:: x	]OPD
s:: {x}	TaL@
s:: £	ZNPH
s:: €	g=OM
s:: ⏎	5ZaP
s:? dan	NN[I
s:? sie	NMXM
s:? us	MOXL
s:a #	FHNd
s:a .	KYWE
s:a by	TPUF
s:a for	HNN[
s:a of	NSYF
s:a on	IXTK
s:a year	M[LL
s:a {x}	MXPK
s:a ⏎	HVLV
s:abc {x}	N_PC
s:account #	[FJU
s:account the	XKNO
s:account ⏎	XHLT
s:agency ⏎	PXPI
s:agreement agreement	LLN[
s:agreement as	MLNY
s:agreement made	MKOY
s:all by	[ONH
s:all ⏎	OJPX
s:am expiration	OZPG
s:am ⏎	LZUE
s:amount #	aLMF
s:amount $	YQLJ
s:an on	JXNP
s:and !	OIOY
s:and back	MNYK
s:and be	MLMZ
s:and due	YRKJ
s:and it	KKcH
s:and last	USPH
s:and on	GZYG
s:and to	KZOK
s:and until	PXOI
s:and your	LONX
s:angebot bis	MKMZ
s:any by	NM^G
s:any up	VHOS
s:are days	XNOK
s:are on	PaNE
s:are to	KXJS
s:are up	SRSH
s:arrive échéance	NXOK
s:as as	P^OD
s:ask a	PM[I
s:at .	LLOX
s:at :	PcO>
s:at counter	WOSG
s:at latest	YMQH
s:at on	DZMV
s:au tard	YKLP
s:b #	SaNC
s:back the	IP]K
s:back your	FLP^
s:balance #	HRQT
s:balance ⏎	PIOX
s:bank on	YMPJ
s:be after	IXNQ
s:be at	XUMF
s:be by	HaLL
s:be from	YKPL
s:be in	VJaD
s:be on	X>Hc
s:be our	YOOI
s:be the	HL_L
s:be through	YNPI
s:be to	VHJW
s:be until	WSQF
s:be you	FOL^
s:be your	BNMc
s:been .	MYLN
s:been to	JKN]
s:before :	MKOY
s:between and	IGLd
s:bill :	V@L]
s:bill date	[MPH
s:bill your	XKON
s:bitte sie	aBf<
s:book {x}	OJNY
s:bought ⏎	OaLI
s:by $	YOPH
s:by .	>FOm
s:by am	KSaF
s:by on	LKQY
s:by or	XNOJ
s:by pm	RMb?
s:by transfer	JONY
s:by ⏎	WHNR
s:c #	aNOG
s:cad :	JMOY
s:call the	XSPF
s:came on	KMPY
s:can it	TWMH
s:can paid	YNPJ
s:card be	ZOOH
s:card on	YLOK
s:cease be	OXPI
s:certificate #	K_NH
s:certificate your	N]OF
s:charg on	XNPJ
s:charg the	KNOX
s:charge #	]MNH
s:check #	GOO[
s:cheque {x}	XOPI
s:claim #	KMOY
s:clas :	NZPH
s:clear by	^NLH
s:clos book	aOOE
s:code #	ICOe
s:collect on	XOPI
s:columbu corporation	MKMa
s:come a	MZOJ
s:come its	LaNJ
s:come of	XNPJ
s:come on	KNOX
s:come the	OXKM
s:come your	XMOK
s:commenc {x}	NYPI
s:compensation #	IPOX
s:contract :	NXPJ
s:contract date	MYPK
s:contrat à	NXOJ
s:contribution #	YNPI
s:cost #	aMNI
s:cover :	OaOF
s:cover to	N[OH
s:coverage :	NXOK
s:credit #	KMNZ
s:credit your	JNOX
s:current :	IPOX
s:date #	HWOR
s:date :	RaN@
s:date amount	GOO[
s:date birth	F@Ln
s:date de	YNPI
s:date due	aNPG
s:date expiry	GyN2
s:date issue	THIZ
s:date page	aNPG
s:date payment	aMOC
s:date {x}	c]I7
s:date ⏎	pSH6
s:dated of	LKNa
s:day .	MKN[
s:days .	MXOL
s:days pay	VOSH
s:dc aeaf	aOPE
s:de le	VSOH
s:de op	MYOK
s:de €	PHM[
s:de ⏎	OINY
s:dear your	NZOI
s:debit ⏎	bMOB
s:deduct your	]OPE
s:den von	XNOK
s:deposit be	KONX
s:der ist	[MOI
s:der wurde	NLMY
s:dose :	LOXM
s:du ⏎	ZMOJ
s:due #	cIPE
s:due :	s@X5
s:due be	HNO[
s:due of	GNO[
s:due the	MSYG
s:due you	DLLd
s:due your	GNKa
s:due {x}	UFOU
s:due ⏎	^KMJ
s:effective to	PaP@
s:effective {x}	OZPG
s:effective ⏎	OXOJ
s:einspruch bis	NMYL
s:en cuenta	YMOK
s:en el	NKNY
s:end :	M[OI
s:end {x}	NZOI
s:end ⏎	QaOD
s:estimat voucher	XONK
s:eur .	XNOJ
s:eur ⏎	[LOJ
s:expir ⏎	SUPH
s:expiration :	McOA
s:expiry :	MbOB
s:fall on	[QNE
s:fecha emisión	MLOY
s:fee #	ZOMJ
s:fill the	MOXK
s:final for	XNTE
s:finish {x}	XNPK
s:first #	ZNPI
s:first on	YNNK
s:first {x}	[MNI
s:for #	:^SV
s:for .	MNLY
s:for :	hHS=
s:for by	FNJb
s:for free	NJPX
s:for half	YMOK
s:for is	[KQI
s:for month	LaMK
s:for price	MKOY
s:for review	LM[L
s:for school	QXPG
s:for who	KOMY
s:for year	>sP?
s:for ⏎	ZKQJ
s:form to	OOXJ
s:free gb	NZPH
s:from #	@VL^
s:from account	_LOF
s:from bank	eMP?
s:from by	YNSF
s:from card	ZKPK
s:from on	_KOG
s:from to	HcPE
s:from until	NJOX
s:from ⏎	QkJ:
s:fund #	[OOG
s:get #	MMNX
s:get free	OIOY
s:get to	XMOM
s:go on	MLOY
s:go the	XMOL
s:grant the	O[OG
s:grant you	NaOG
s:guarantee your	M]OF
s:guthaben #	HNO[
s:gültig {x}	NbMC
s:h ⏎	LM^I
s:half #	XNOK
s:half the	aMLJ
s:has be	fQS6
s:has been	ZOOI
s:has to	LONX
s:have be	N]OF
s:have cheque	XOLM
s:have the	M]KK
s:have your	KIM_
s:her on	NJOY
s:herr ⏎	MXMN
s:hold until	SDZO
s:i to	JOOX
s:i you	HQOX
s:i ⏎	NYPI
s:if after	XKON
s:if book	JNM[
s:if by	VOTG
s:if can't	NNXL
s:if isn't	YQMI
s:if order	MLNY
s:if out	YNNK
s:ihr endet	O[OG
s:ihr ist	NXNL
s:ihr läuft	NYOJ
s:ihr von	JOOX
s:ihre #	NYPI
s:in #	CNP^
s:in account	HQKa
s:in and	QaRB
s:in bank	CNMb
s:in by	_SJD
s:in go	YNOJ
s:in hand	UOUG
s:in mail	IOOY
s:in name	OXOJ
s:in on	OKNX
s:in part	YNPJ
s:in until	I^PI
s:in ⏎	NJK]
s:information effective	PXPH
s:instalment #	YOOJ
s:interest %	WSPF
s:into account	DNO_
s:inv :	LMPX
s:invoice #	XMOL
s:invoice :	YIMQ
s:invoice due	JOOX
s:invoice {x}	XNMM
s:ip server	JNPX
s:is #	fFJJ
s:is .	]K[=
s:is after	HQQV
s:is and	OKKZ
s:is at	VTOG
s:is back	PLYL
s:is be	nHM=
s:is by	ZSS@
s:is from	WFNU
s:is its	KLMa
s:is on	NgR8
s:is one	NYPJ
s:is to	<dDa
s:is up	OfM>
s:is your	KMM[
s:is {x}	QURG
s:isn't by	_OKG
s:issu ⏎	U]O@
s:issue de	LMOX
s:issue {x}	WYNB
s:issue ⏎	SYMG
s:it .	MMYM
s:it be	HZJT
s:it me	XNMM
s:it on	LXNM
s:it the	KIYS
s:it your	QGNZ
s:it's on	LZOK
s:its on	J[MN
s:jahresbeitrag #	XOPJ
s:la de	T[LF
s:la del	JMNZ
s:last day	KXON
s:last for	ePR9
s:last of	R[NE
s:last receiv	JOOX
s:last without	XOPI
s:le de	RZMF
s:le la	JOOY
s:le ⏎	SRVE
s:leav account	_NPD
s:leave by	MaLK
s:left #	LYOL
s:left the	PXNJ
s:let know	EOdG
s:licence #	L_PE
s:license :	OYPH
s:limite paiement	YNPI
s:loan c	XNPJ
s:look for	KONX
s:m ⏎	SMWH
s:month {x}	S[PC
s:monthly #	XMOL
s:mr ⏎	MKOY
s:must canada	MaLK
s:must in	[ONH
s:must left	L[MM
s:must paid	YLMN
s:must the	GLaL
s:must us	WLVF
s:must you	ERL]
s:n ⏎	SVPH
s:need #	YPOH
s:need pay	FMO]
s:net #	IOPX
s:net ⏎	]NOF
s:new will	LKOZ
s:next date	UUOG
s:next due	AZaI
s:next read	GIKe
s:no #	AaGX
s:no after	NXOK
s:no than	WHYH
s:noch zum	OXNL
s:not on	NKOX
s:not than	TIZI
s:not to	LJO[
s:not until	NKOX
s:noth pay	IMO[
s:now #	WQRE
s:now until	YUOC
s:nr #	GWOS
s:nur €	INOZ
s:of #	eLCM
s:of .	VHKW
s:of :	JZJQ
s:of account	XOPI
s:of date	CaMS
s:of is	WROH
s:of on	Y^O:
s:of will	LISX
s:of you	XPPI
s:of {x}	Y]HB
s:of ⏎	dTL;
s:off you	QIMY
s:ohne bis	aMNI
s:on .	KKL_
s:on ;	WMWE
s:on about	JNOX
s:on after	FLLb
s:on at	OSUH
s:on before	ePN=
s:on card	ESOZ
s:on until	LFO_
s:on way	NKMZ
s:on {x}	MLMZ
s:on £	YONI
s:one by	_OOC
s:open ⏎	OUTG
s:our by	WOTG
s:out #	LQYI
s:out date	N]PE
s:out the	LN]I
s:out your	aGNO
s:owe #	YNOJ
s:p a	OXPI
s:pa ⏎	M[OJ
s:page of	]@NU
s:paid #	JLN]
s:paid :	KXPN
s:paid card	FNN^
s:paid off	TTPH
s:paid the	]JPH
s:paid to	NXOK
s:paid your	HMOa
s:pay #	_HJO
s:pay :	GJOa
s:pay amount	ZOOI
s:pay or	YOOI
s:pay {x}	HNTU
s:pay £	GPPZ
s:pay ⏎	YMPI
s:payable or	YNOJ
s:payment #	dMKD
s:payment .	[LML
s:payment :	ANNc
s:payment account	_OND
s:payment be	HMN]
s:payment date	^KNI
s:payment ⏎	^MMG
s:per .	STQH
s:period insurance	NaOG
s:period to	QZNG
s:period ⏎	O[TC
s:permit to	OXPJ
s:plan #	OXOJ
s:plan .	OYPI
s:please by	]MFO
s:please in	ONXK
s:please it	MNXL
s:please the	>IfS
s:please us	YMMN
s:plus le	YKLP
s:policy #	OZPH
s:policy .	MXPL
s:policy :	JgO@
s:policy date	LLOY
s:policy {x}	RbO<
s:premium ⏎	XMOL
s:prend le	K]NJ
s:price due	XONK
s:quote until	OGOZ
s:r #	x@J>
s:ran on	NKPX
s:rate are	NKOX
s:rate your	M[OH
s:rate €	YOPH
s:rather it	NNZJ
s:reach by	aIMN
s:read ⏎	LKN[
s:ready collection	XNPK
s:rebate #	XOPI
s:receiv #	JNOY
s:rechnung #	ILO]
s:record {x}	LMPX
s:reference #	XNPJ
s:refund #	EMNa
s:registration {x}	USPH
s:relevé compteur	MLOX
s:remain #	TWOF
s:rent #	XMOL
s:rent the	ZMNK
s:return you	HNN[
s:rs #	oEM?
s:rs due	XPPI
s:rs ⏎	[MNJ
s:runs on	PeN=
s:régler le	aKNK
s:s {x}	MbPB
s:sale :	NJOY
s:save %	KNNY
s:se ante	IOOX
s:second on	YNOJ
s:sent your	JMOZ
s:server #	JNPX
s:service :	GZLR
s:service s	LaPC
s:shall on	I]OJ
s:shall the	USPH
s:should by	PLJZ
s:should it	JOOY
s:should you	KNNZ
s:si payez	XOPI
s:sie am	XLTH
s:sign by	JLM]
s:since .	OXOJ
s:start {x}	NYPH
s:statement :	PHOZ
s:statu ⏎	OKNX
s:still on	YMPK
s:stop on	NYOI
s:su de	JcMF
s:such .	MLOX
s:supplemental ⏎	PXPH
s:switch on	MYPJ
s:take on	OHOY
s:tan ling	OLMX
s:tax #	aILI
s:tell by	ELmB
s:tenancy #	SVPG
s:tenancy the	OYPI
s:term #	dVL:
s:term {x}	IQNX
s:test {x}	OYOI
s:thank !	LNMX
s:thank for	JIN^
s:that #	XNOK
s:that by	PLYJ
s:that due	LONX
s:the #	JTHY
s:the $	^NOE
s:the .	fEKJ
s:the after	RURH
s:the are	LNLZ
s:the asking	JOOY
s:the before	aKXA
s:the by	ZNc5
s:the card	K]NI
s:the centre	NJNZ
s:the clos	[QSB
s:the dated	MLMZ
s:the day	SXPD
s:the fee	aKLI
s:the for	MJOZ
s:the form	LOZK
s:the has	MJ?j
s:the insurance	OYPI
s:the is	RFK]
s:the isn't	XOMK
s:the must	CMKe
s:the of	L^HO
s:the office	XJYE
s:the on	JMNa
s:the part	NLMY
s:the price	VSOH
s:the rent	ZJPL
s:the shall	LMPX
s:the side	LMOX
s:the stop	MZPI
s:the tax	XMOK
s:the that	DHSa
s:the the	ZJNN
s:the ticket	NXPK
s:the to	XBTR
s:the until	KP[J
s:the will	=HJq
s:the year	RXMJ
s:the £	ZMNK
s:this .	UDTS
s:this be	TTPH
s:this is	HSLY
s:this shall	LZOL
s:title ⏎	OOYI
s:to #	^LMI
s:to :	MKK]
s:to a	LJ_K
s:to account	HLN]
s:to by	TCSU
s:to card	NHN[
s:to clear	YOOJ
s:to close	MZOJ
s:to effect	NXOK
s:to end	JaNG
s:to given	ZOOG
s:to in	YKPL
s:to includ	UTPF
s:to it	iGHH
s:to on	AFIp
s:to out	KYNO
s:to paid	pHJ>
s:to settl	^NNG
s:to should	PTUG
s:to submitt	KM[M
s:to the	?NLf
s:to to	VSQG
s:to until	IUXJ
s:to us	YNML
s:to you	3IMw
s:to your	_LGN
s:tot met	L[RG
s:total #	XLMO
s:total due	bMLE
s:try card	[MOI
s:two .	M]NH
s:um uhr	KNNY
s:until .	LOJZ
s:until :	OXPI
s:up and	USPG
s:up {x}	FKMb
s:us #	WNVE
s:us look	MNXL
s:usd #	JMOY
s:use by	KaJJ
s:uw is	MXNL
s:uw op	MLNZ
s:uw van	LMOX
s:uw verloopt	NaNC
s:valid :	N^OE
s:valid {x}	O[NH
s:van #	CKMf
s:von euro	XNOK
s:von €	NGJa
s:votre de	OYML
s:voucher #	LMOX
s:vous de	XNOK
s:vous jusqu'au	WLXE
s:was #	IPOX
s:was by	KMM[
s:was on	KCLf
s:was to	MJOY
s:we collect	YNPI
s:we debit	YOPH
s:we for	[POF
s:we to	MHP[
s:we you	FRNZ
s:we your	LGO^
s:we'll the	ZMML
s:we'll your	]HMO
s:we've your	JFNb
s:week on	URTD
s:were on	LLOY
s:what owe	XOOK
s:will be	JNNZ
s:will bill	XOPI
s:will charg	dIOD
s:will debit	^MPE
s:will in	FOM^
s:will it	OKNX
s:will longer	MaOH
s:will made	IOPX
s:will on	YZKB
s:will paid	AJNf
s:will sent	KMOY
s:will taken	ZMOJ
s:will to	QYOG
s:will you	GTNW
s:will your	[JNM
s:winter payment	IONZ
s:wird bis	HNO[
s:with by	aMBT
s:within days	aHVF
s:within work	HOOZ
s:world day	OJOY
s:would been	HPOZ
s:write the	NOXK
s:x #	aNPC
s:year .	M[LK
s:year on	L]OG
s:year {x}	[KNL
s:you #	&UH~
s:you $	INN[
s:you .	TaKD
s:you a	DRVU
s:you ask	MK[M
s:you be	JaMI
s:you before	JGR]
s:you by	FLP^
s:you get	PJNX
s:you in	TZME
s:you is	NZOI
s:you it	bQJC
s:you me	YLNN
s:you not	EORZ
s:you on	YIPN
s:you pay	^KMK
s:you see	JOOY
s:you the	sRI3
s:you to	SbQ:
s:you until	ePN=
s:you with	KXON
s:you your	aDKU
s:you £	KNNY
s:your .	MbOB
s:your :	_GVD
s:your account	ZION
s:your again	XKOM
s:your and	SHTQ
s:your bill	TDLa
s:your by	"6T~
s:your credit	MXPK
s:your detail	JL[O
s:your ends	QgN;
s:your finish	OaPE
s:your from	O@V[
s:your has	JKL_
s:your is	AVK^
s:your licence	MaOH
s:your membership	N[OG
s:your month	OYTE
s:your must	UHVM
s:your of	8TMg
s:your on	~*O=
s:your payment	SHLY
s:your pension	MKPX
s:your plan	XLRJ
s:your service	MKPX
s:your to	MbMD
s:your visa	RXOG
s:your was	MFN^
s:your will	WWKH
s:your within	INOZ
s:zu #	ZOOH
s:zusätzliche #	JNPX
s:{x} #	qDP;
s:{x} .	FKQ_
s:{x} :	BSHb
s:{x} b	NXPJ
s:{x} c	OYPH
s:{x} date	XaL<
s:{x} due	bJLG
s:{x} end	TZOC
s:{x} expir	O[OG
s:{x} if	PK]H
s:{x} it	MMMY
s:{x} no	NNMX
s:{x} of	NZPI
s:{x} pay	aNKG
s:{x} payment	[LML
s:{x} second	^MNG
s:{x} spend	N_JJ
s:{x} the	aIGN
s:{x} three	YPPH
s:{x} to	NjM;
s:{x} until	P_OC
s:{x} valid	NhM=
s:{x} you	]PJJ
s:{x} {x}	V>Ak
s:{x} €	XOPI
s:{x} ⏎	0,nv
s:£ .	hCFO
s:£ back	JOOX
s:£ due	INOY
s:£ if	LNNX
s:£ is	aMNJ
s:£ paid	IOOX
s:£ will	XLOM
s:£ {x}	WNSH
s:£ ⏎	c?9e
s:à avant	ZTKF
s:été le	LKOZ
s:€ .	YGLS
s:€ abbuchung	ZOSD
s:€ am	ETOY
s:€ auszahlung	INOZ
s:€ bitte	[NNJ
s:€ by	^OOE
s:€ de	HOPX
s:€ fällig	YNPI
s:€ vous	XOPI
s:€ will	IOPX
s:€ wordt	ZOPH
s:€ zahlbar	XNOL
s:€ {x}	^NPE
s:€ à	aLNE
s:€ €	KMOY
s:€ ⏎	dFFP
s:⏎ #	leI&
s:⏎ $	]MOG
s:⏎ :	6[Fi
s:⏎ a	OZPG
s:⏎ after	iJM@
s:⏎ and	WTNG
s:⏎ b	NhO;
s:⏎ before	QgO9
s:⏎ betaaldatum	YOPI
s:⏎ bill	LNNX
s:⏎ bis	TaEG
s:⏎ by	Jq0U
s:⏎ can	PH[M
s:⏎ carte	N]OF
s:⏎ change	MO[I
s:⏎ collection	ZOPH
s:⏎ contrat	QXOI
s:⏎ date	qj?&
s:⏎ de	XNZ@
s:⏎ deadline	YMOK
s:⏎ debit	_NMG
s:⏎ due	XSX=
s:⏎ effective	MIO[
s:⏎ end	KXNN
s:⏎ ends	M^NG
s:⏎ expir	L[NK
s:⏎ for	?I[a
s:⏎ force	OZOG
s:⏎ half	XNOL
s:⏎ have	ZINO
s:⏎ if	[POG
s:⏎ in	QHTS
s:⏎ inspection	NMYL
s:⏎ instalment	_MOE
s:⏎ invoice	GNO[
s:⏎ ksh	^OPD
s:⏎ last	XNOJ
s:⏎ lease	L[OJ
s:⏎ leave	RXJK
s:⏎ licence	NaOG
s:⏎ mail	KNNY
s:⏎ may	ONZJ
s:⏎ meet	MMNX
s:⏎ must	RPYF
s:⏎ not	PHTT
s:⏎ number	JMPY
s:⏎ of	QZFO
s:⏎ off	MIPZ
s:⏎ on	XAQU
s:⏎ pay	XMMN
s:⏎ payment	IMN]
s:⏎ period	FZMS
s:⏎ policy	LcPA
s:⏎ reach	YSJJ
s:⏎ receiv	FLNa
s:⏎ remit	[NNJ
s:⏎ repayment	[OOG
s:⏎ régler	aMNI
s:⏎ st	aNOG
s:⏎ start	LJNa
s:⏎ statement	MLOY
s:⏎ tarjeta	OXOJ
s:⏎ this	]NLI
s:⏎ through	M_NF
s:⏎ thru	NZOI
s:⏎ till	LXOM
s:⏎ to	KEPa
s:⏎ until	OjL:
s:⏎ up	TVOG
s:⏎ will	XHMT
s:⏎ with	ULXH
s:⏎ year	XFMU
s:⏎ you	JDaS
s:⏎ your	KLfD
s:⏎ {x}	JmFD
s:⏎ £	aNOC
s:⏎ ⏎	[PPE
t:# # #	/LG~
t:# # €	ELOa
t:# # ⏎	TcBG
t:# $ #	@IMk
t:# % #	YUPC
t:# % auf	LLNZ
t:# % off	C<Lu
t:# % p	QXOI
t:# . date	HPOY
t:# . rate	YOPH
t:# . we	ZNNJ
t:# . when	XOPJ
t:# . you	KNOX
t:# . ⏎	@A^a
t:# : #	=uS<
t:# : {x}	OTUG
t:# a .	O[PG
t:# a m	KaUD
t:# abc #	N^PE
t:# aeaf #	aOPE
t:# am on	IXaD
t:# am ⏎	MZOJ
t:# b .	PaPE
t:# b :	OPZG
t:# b exp	N]PF
t:# bill period	NYPI
t:# cad account	JMOY
t:# come out	XNPI
t:# cr ⏎	GPPY
t:# current month	KMOX
t:# date :	HIOa
t:# days left	MZPI
t:# dc #	aOPE
t:# due date	dKOB
t:# eur .	ZMOI
t:# eur ⏎	[KNL
t:# for #	NJOZ
t:# from you	ZNPH
t:# from your	]PPC
t:# h .	MNXM
t:# if you	FMN_
t:# is due	^LNG
t:# is to	YNOJ
t:# ksh #	^OPD
t:# month commenc	KZPL
t:# must be	[LNL
t:# nd half	YNOJ
t:# nd instalment	HPOY
t:# next bill	NYPI
t:# of #	jIKB
t:# out of	XOPI
t:# pm on	PQ_@
t:# pm ⏎	HTOT
t:# policy period	OXPI
t:# s $	XOPJ
t:# server #	JNPX
t:# to #	KKZP
t:# to be	aKNF
t:# to the	XOPJ
t:# usd $	JMOY
t:# will be	YHMR
t:# x r	]OPD
t:# {x} {x}	LXPM
t:# {x} ⏎	ZKPK
t:# £ #	^LOG
t:# € #	JPOX
t:# € .	NHKa
t:# € am	_NOC
t:# € jusqu'au	YOPH
t:# € le	aOPE
t:# € ⏎	~0C:
t:# ⏎ #	YPNI
t:# ⏎ by	YOMK
t:# ⏎ coverage	NYPJ
t:# ⏎ date	LHM^
t:# ⏎ debit	^NPE
t:# ⏎ delinquent	dHOF
t:# ⏎ discount	[OPF
t:# ⏎ due	ZGMR
t:# ⏎ exp	OZPH
t:# ⏎ final	[SOC
t:# ⏎ kindly	ZOOI
t:# ⏎ last	[MOI
t:# ⏎ new	YOPH
t:# ⏎ next	KLN[
t:# ⏎ paid	@MOd
t:# ⏎ pay	gLMA
t:# ⏎ payable	XLMP
t:# ⏎ payment	KML[
t:# ⏎ period	MYOJ
t:# ⏎ please	aTIB
t:# ⏎ settlement	YOPH
t:# ⏎ to	YPLL
t:# ⏎ use	K]MJ
t:# ⏎ valid	KMOY
t:# ⏎ withdrawal	^OPC
t:# ⏎ zahlbar	YNOJ
t:# ⏎ {x}	THOV
t:$ # #	FTPW
t:$ # $	ELOa
t:$ # .	jFLD
t:$ # cad	ILOa
t:$ # cr	IPOX
t:$ # is	XMOL
t:$ # off	MIPZ
t:$ # on	FINc
t:$ # to	ZNOI
t:$ # ⏎	^J4d
t:. # #	IYNO
t:. # ⏎	YYJD
t:. could you	ZLKN
t:. expect it	KONX
t:. if you	NUWF
t:. if you're	YNNK
t:. last day	VSOH
t:. rate #	YOPH
t:. the $	HOOY
t:. ⏎ bitte	PNXK
t:. ⏎ die	LLM[
t:. ⏎ if	ML[M
t:. ⏎ please	IMaN
t:. ⏎ service	NXPJ
t:. ⏎ the	IJLa
t:. ⏎ to	MN]H
t:. ⏎ we	ZLSG
t:. ⏎ we'll	YLSI
t:. ⏎ you	T>aN
t:: # #	GDNg
t:: # %	OKNX
t:: # :	MKPY
t:: # a	MYOK
t:: # am	NjO9
t:: # days	TVOF
t:: # hrs	MZUD
t:: # on	PaOD
t:: # x	]OPD
t:: # €	e=ON
t:: # ⏎	MER[
t:: $ #	aSKF
t:: from {x}	OaPE
t:: rs .	XNOK
t:: {x} #	OZOG
t:: {x} date	ZTOC
t:: {x} {x}	MJOY
t:: {x} ⏎	NaQA
t:: £ #	LLM[
t:: € #	YLNM
t:: ⏎ #	[OPF
t:a $ #	JKOa
t:a . ⏎	NYOJ
t:a close on	NYPI
t:a m .	KZUF
t:abc # {x}	N_PC
t:account : #	JMOZ
t:agreement dated as	NLNX
t:agreement is made	MKOY
t:am {x} ⏎	M[PI
t:am ⏎ expiration	OZPG
t:amount $ #	_QOA
t:amount due #	JOOX
t:an end on	KYNN
t:are up on	QXPG
t:arrive à échéance	NXOK
t:as far as	NZOI
t:ask for a	PM[I
t:ask us to	MNXL
t:at # :	PdO=
t:at midnight on	KaOF
t:at the latest	[NNI
t:au plus tard	YKLP
t:back to you	INNZ
t:balance # ⏎	LIOa
t:balance $ #	COP^
t:bank account on	YNPI
t:be charg to	[NPG
t:be finish by	MLNX
t:be in our	XOOJ
t:be in your	ENN_
t:be on the	PNXI
t:be paid by	PNJX
t:be paid in	ZOOI
t:be paid on	ZKOK
t:be paid until	ZMPJ
t:be with the	IN[N
t:be with you	FKMa
t:bei zahlung bis	XOPI
t:between {x} and	JHMa
t:bill date :	WHNS
t:bill date date	aNPG
t:bill period :	MJOY
t:bitte zahlen sie	ZLQI
t:bought {x} ⏎	OaLI
t:by # am	KSaF
t:by # pm	RMb?
t:by close of	XOOK
t:by you on	]OPE
t:by you ⏎	YNOJ
t:by {x} .	9FPp
t:by {x} or	XOQH
t:by {x} ⏎	GLP]
t:by ⏎ $	ZPPF
t:cad account :	JMOY
t:can be paid	YNPJ
t:card will be	ZMPI
t:cease to be	OXPI
t:certificate for your	NXOJ
t:charg # ⏎	XOOJ
t:check $ #	HOPZ
t:columbu mckinnon corporation	MKMa
t:come off the	MYNL
t:come off your	YMOJ
t:come out of	XNPJ
t:come to a	MZOJ
t:come to its	L[NK
t:current month :	JMOZ
t:date : {x}	YOKM
t:date amount ⏎	ZOPG
t:date date due	aNPG
t:date due :	aOPE
t:date due page	aNPG
t:date for payment	aNOB
t:date limite de	YNPI
t:date of birth	F@Ln
t:date of expiry	GyN2
t:date of issue	THIZ
t:date s :	L^PF
t:date {x} ⏎	aRIE
t:date ⏎ {x}	VTPF
t:dated as of	LKNa
t:day {x} ⏎	OJOY
t:dc # aeaf	aOPE
t:de # €	PHM[
t:de pago :	XLOM
t:deduct from your	]OPE
t:deposit $ #	JOOX
t:deposit £ #	ZOPG
t:due date :	nDQ=
t:due date of	JOOX
t:due in your	IONZ
t:due page #	aNPG
t:due to be	JNOX
t:due to you	ENMa
t:effective : {x}	OZPG
t:effective {x} to	PaP@
t:effective {x} ⏎	OXOJ
t:end date :	M[OH
t:estimat tax voucher	XONK
t:expiration date :	McOA
t:expiry date :	NaPB
t:fall due on	^MOF
t:fecha de emisión	MLOY
t:for $ #	JMOZ
t:for a free	NJPX
t:for a review	LM[L
t:for payment :	[NOH
t:for renewal on	MZPJ
t:for the price	MKOY
t:for the year	NKNY
t:for two year	L^OG
t:for £ #	DLQ_
t:free # gb	NZPH
t:from $ #	KNOX
t:from you by	aNT?
t:from you on	ZMPI
t:from your account	aMOH
t:from your bank	eMP?
t:from {x} #	O]PD
t:from {x} to	GeQC
t:from {x} ⏎	QhJ<
t:from £ #	JNOY
t:fund $ #	ZOOG
t:get one free	OIOX
t:goes out on	ZLPK
t:grant to you	OXPJ
t:guarantee on your	M]OF
t:guthaben von #	HNO[
t:gültig vom {x}	O[OG
t:half of the	YMMN
t:has not been	ZOOI
t:has to be	fQS6
t:have left the	L[MM
t:i e .	XROF
t:i owe you	JOOX
t:if you book	JNM[
t:if you can't	NNXL
t:if you order	MLNY
t:if you're out	YNNK
t:ihr guthaben von	JOOX
t:in one go	YNOJ
t:in the mail	IOOY
t:in your account	@MMf
t:in your bank	BNMc
t:in your name	OXOJ
t:information ⏎ effective	PXPH
t:interest # %	WSPF
t:into your account	GNOa
t:inv no :	LMPX
t:invoice date :	aKNK
t:invoice number #	]NPE
t:ip # server	JNPX
t:is about to	OXPJ
t:is book for	NKOX
t:is due on	PHWQ
t:is due to	GXNS
t:is good for	NXOK
t:is on its	KLMa
t:is over on	LaOH
t:is to be	nHM=
t:is up on	JaOG
t:issu {x} ⏎	UYOC
t:issue date de	LMOX
t:issue date {x}	WVNF
t:issue {x} ⏎	VXMF
t:it in your	GONa
t:it up by	YMLN
t:jahresbeitrag von #	XOPJ
t:last date for	ZSPD
t:last date without	XOPI
t:last day for	[MRE
t:last day of	I^NK
t:le {x} ⏎	SRVE
t:leav your account	_NPD
t:leave canada by	MaLK
t:left : #	NYOJ
t:limite de paiement	YNPI
t:loan a c	XNPJ
t:look out for	KNNX
t:m . ⏎	NPXJ
t:monthly amount $	ZOPG
t:must be paid	YLMN
t:must have left	L[MM
t:must leave canada	MaLK
t:must reach the	MNZK
t:n # ⏎	SVPH
t:need to be	OXOJ
t:need to pay	KNOX
t:net # ⏎	]NOF
t:next bill date	TYPC
t:next meter read	LNLZ
t:next schedul read	JKOa
t:no . #	KiHD
t:no : #	JJO]
t:no later than	XHZG
t:noch bis zum	OXNL
t:noth to pay	IMO[
t:nr . #	GWOS
t:number # #	WZOA
t:number : #	KFOa
t:nur # €	INOZ
t:of # ⏎	dMKC
t:of $ #	^MMH
t:of birth :	LGO^
t:of date on	OZPG
t:of expiry date	L_OF
t:of expiry ⏎	O]PD
t:of insurance :	OZPG
t:of issue date	KLOZ
t:of issue {x}	WWLG
t:of your account	XOPI
t:of £ #	UFKZ
t:of € #	HPOY
t:ohne abzug bis	aMNI
t:on account £	YONI
t:on its way	NLMZ
t:on or about	JNOX
t:on or after	IMM]
t:on or before	ePN=
t:on your card	ESOZ
t:on {x} .	NIPY
t:on {x} at	PSUH
t:one cheque by	XPPI
t:open {x} ⏎	OVTF
t:or before the	XONK
t:out of date	O]PE
t:out of the	HR]I
t:out of your	]JOI
t:pa # ⏎	M[OJ
t:page # of	]@NU
t:paid $ #	FOO]
t:paid by card	FNN^
t:paid to you	IMO[
t:paid up to	OYOI
t:pay by ⏎	ZPPF
t:pay this amount	ZOOI
t:pay you the	IPOX
t:payable by you	XOPI
t:payable on or	YNOJ
t:payable to you	INOZ
t:payment date :	HOPX
t:payment due date	YKNN
t:payment of $	IOPX
t:payment on account	_OND
t:payment to you	JOOX
t:payment will be	GNO[
t:period from {x}	OXPI
t:period of insurance	NaOG
t:period {x} to	PYOH
t:plan : #	MYPK
t:please pay by	XNNK
t:plus tard le	YKLP
t:policy effective date	MHPa
t:policy period .	MYPJ
t:policy period :	NfO=
t:policy period {x}	OaPA
t:prend fin le	K]NJ
t:r # #	x@J>
t:rate # €	YOPH
t:rate shown are	NKOX
t:reach us by	cLOB
t:reach you by	IMNa
t:read date ⏎	MLOX
t:ready for collection	XNPK
t:rechnung # #	KLOY
t:refund $ #	FONa
t:rent for the	ZMNJ
t:return to you	KNOX
t:rs # due	XPPI
t:rs # ⏎	[MNJ
t:rs . #	oEM?
t:runs out on	NaOG
t:régler avant le	[LNL
t:s : {x}	MaPC
t:sale expir :	OJOX
t:save # %	KNNY
t:schedul read date	JKOa
t:sera prélevé le	XOPI
t:server # #	JNPX
t:service date s	LaPC
t:should arrive by	ONLX
t:should reach you	KNNZ
t:si vous payez	XOPI
t:sie spätesten am	XLTH
t:sign up by	KMK]
t:since {x} .	OXOI
t:start {x} ⏎	OXNK
t:stop work on	OXOJ
t:su tarjeta de	NZOJ
t:supplemental information ⏎	PXPH
t:switch off on	MYPJ
t:tan wei ling	OLMX
t:tax voucher #	XONK
t:tell us by	KN[K
t:tenancy of the	OYPH
t:term : #	[UNA
t:thank you for	JIN^
t:that is by	OLZK
t:the $ #	FNM_
t:the end of	S^NA
t:the free #	NZPH
t:the last day	LZRH
t:the mail by	JOMZ
t:the premis on	LaOI
t:the price of	LKN[
t:the treasurer by	YOMK
t:to a close	NYPI
t:to an end	KZNL
t:to and includ	UTPF
t:to be clear	YOOJ
t:to be given	ZOOG
t:to be in	ZONJ
t:to be paid	pIJ=
t:to be settl	[NNH
t:to be submitt	KM[M
t:to have effect	NXOK
t:to invoice #	ZPPF
t:to me by	XNOK
t:to pay you	?ONc
t:to reach us	XNOK
t:to us by	XMQJ
t:to you :	BNNb
t:to you by	DNMa
t:to you on	DNJd
t:to your account	KMOY
t:to your card	NLNX
t:to {x} :	YNOI
t:to {x} ⏎	RKJZ
t:tot en met	L[RG
t:try your card	YMPJ
t:ttc : #	XOPJ
t:two year .	MaOH
t:um # uhr	KNNY
t:until {x} .	MOKY
t:up to and	UTPF
t:up to {x}	LMOX
t:us to look	MNXL
t:usd $ #	JMOY
t:uw rijbewij is	NZOJ
t:valid from {x}	O[NH
t:valid until :	PXPI
t:valid up to	OXOJ
t:van € #	ILN]
t:von # euro	XNOK
t:von # €	NGJa
t:voucher # ⏎	XONK
t:we ask for	[OOG
t:we owe you	JOPX
t:we will collect	ZOPG
t:what you owe	XOOK
t:will be bill	XOPI
t:will be charg	dIOD
t:will be debit	aNPG
t:will be in	CPLa
t:will be made	IOPX
t:will be on	KONX
t:will be paid	AJNf
t:will be sent	KMOY
t:will be taken	ZMOJ
t:will leave your	[NPG
t:will no longer	MaOH
t:winter fuel payment	JOOX
t:with us by	aTGH
t:with you by	FKKd
t:within # days	aHWE
t:world book day	OJOY
t:would have been	HPOZ
t:write to the	NOXK
t:x r #	]OPD
t:you $ #	GNOa
t:you can ask	OLYL
t:you have #	O[NH
t:you have until	cON@
t:you must have	L[MM
t:you took out	OXPI
t:you up to	N]OE
t:you £ #	>NOf
t:your # month	MaPG
t:your account by	COMa
t:your account on	aHOH
t:your bank account	YPOH
t:your bank by	FMJb
t:your bank on	bLOC
t:your card by	HMN]
t:your card on	^IOJ
t:your card will	ZNOH
t:your wage on	XNPJ
t:zusätzliche ip #	JNPX
t:{x} # #	KNOX
t:{x} # :	L]KL
t:{x} # b	NXPJ
t:{x} # €	ZPPG
t:{x} $ #	[MNJ
t:{x} . if	KNXN
t:{x} . la	KNOX
t:{x} . pay	XOMK
t:{x} . ⏎	,-yo
t:{x} and the	XLNN
t:{x} and {x}	JKL^
t:{x} at #	LWWF
t:{x} date due	aOPE
t:{x} date of	OZPH
t:{x} expiration date	NYPI
t:{x} r #	XOOJ
t:{x} to {x}	^LMI
t:{x} € #	[OPF
t:{x} ⏎ #	aQN?
t:{x} ⏎ expir	O[OG
t:{x} ⏎ next	RVSE
t:{x} ⏎ payment	YMMM
t:{x} ⏎ second	[MNI
t:{x} ⏎ to	MgKA
t:{x} ⏎ until	PYOH
t:{x} ⏎ valid	NhM=
t:£ # .	hCFO
t:£ # back	JOOX
t:£ # due	INOY
t:£ # if	LNNX
t:£ # is	aMNJ
t:£ # paid	IOOX
t:£ # will	XLOM
t:£ # {x}	WNSH
t:£ # ⏎	c?9e
t:à régler avant	[LNL
t:à échéance le	NXOK
t:€ # by	^OOE
t:€ # will	IOPX
t:€ # wordt	ZOPH
t:€ # €	KMOY
t:€ # ⏎	cLIH
t:€ ⏎ auszahlung	INOZ
t:€ ⏎ bitte	[NNJ
t:€ ⏎ fällig	YNPI
t:€ ⏎ zahlbar	XNOL
t:€ ⏎ à	[MOI
t:⏎ # #	JLOa
t:⏎ # a	OXPI
t:⏎ # b	OaPB
t:⏎ # ksh	^OPD
t:⏎ # st	aNOG
t:⏎ $ #	tJO3
t:⏎ bill period	NIO[
t:⏎ clas #	OYPI
t:⏎ date :	F@Nk
t:⏎ date due	cMS<
t:⏎ date of	GSK[
t:⏎ dated :	NKOY
t:⏎ delinquent after	jDOC
t:⏎ due :	WNTG
t:⏎ due date	YGLT
t:⏎ due on	XOPI
t:⏎ due to	HONZ
t:⏎ effective {x}	P^PB
t:⏎ expiration :	NaPA
t:⏎ expiration date	OYPH
t:⏎ expiry date	N^OE
t:⏎ from {x}	O]OE
t:⏎ fällig am	ZLOK
t:⏎ gültig vom	OXPI
t:⏎ if you	KJaP
t:⏎ in force	OZOG
t:⏎ instalment #	YOPH
t:⏎ last date	dLP@
t:⏎ last day	OYNJ
t:⏎ maturity date	LaOE
t:⏎ merci de	RNXI
t:⏎ paid by	IPOX
t:⏎ pay by	YONJ
t:⏎ pay date	GOPZ
t:⏎ payable on	aOPF
t:⏎ payable to	HOOZ
t:⏎ payment date	ENP]
t:⏎ period of	N[PG
t:⏎ please pay	ZONJ
t:⏎ please remit	XONL
t:⏎ policy effective	MJPY
t:⏎ policy period	NgO<
t:⏎ renewal date	N]PF
t:⏎ return to	OOXJ
t:⏎ service date	JfO@
t:⏎ settlement date	XOPJ
t:⏎ start {x}	OaOA
t:⏎ statement date	MLOY
t:⏎ to change	NOXK
t:⏎ uiterste betaaldatum	YOPI
t:⏎ valid thru	OYOI
t:⏎ votre carte	OYOI
t:⏎ votre contrat	QXOI
t:⏎ we will	YOOI
t:⏎ withdrawal date	^OPC
t:⏎ you can	QIYN
t:⏎ you have	ZMOK
t:⏎ you may	NOZI
t:⏎ zahlbar bis	ZLLN
t:⏎ {x} #	NaPG
t:⏎ {x} to	OHPY
t:⏎ £ #	YNOJ
t:⏎ à régler	aMNI
w:!	052~
w:#	~6"~
w:$	~&*G
w:%	TXIK
w:.	CK"~
w::	^<;k
w:;	]GIS
w:?	v:?R
w:a	OYNJ
w:ab	[LIP
w:abbuchung	ZOPG
w:abc	MYPJ
w:about	<RKf
w:abzug	gKKC
w:accept	YJaA
w:acces	OdM@
w:accident	PKMX
w:account	~#HU
w:ach	BNOa
w:acquitter	XNOK
w:actie	MJN[
w:active	MXOL
w:activity	MLOX
w:added	EFKj
w:addres	FZOQ
w:admission	OIL]
w:admit	NYOJ
w:advance	gHNC
w:af	XYO@
w:after	K~3A
w:again	O;Mi
w:age	KKO[
w:agency	UYRA
w:agent	QURH
w:agm	OIOX
w:agre	ZPJK
w:agreement	6kFY
w:aid	IYVI
w:al	XIMR
w:alegacion	NMaI
w:all	MAFk
w:allergi	LOYL
w:allotment	SVOH
w:along	NLMY
w:already	FIMe
w:also	XOXA
w:am	;bGa
w:amende	ZOPH
w:amount	p@CM
w:an	?W^K
w:and	8iHW
w:andrea	[OPF
w:angebot	MKMZ
w:another	MmQ4
w:answer	HDKi
w:ante	UI_C
w:antiviru	MYOJ
w:anträge	NNYK
w:any	CBjR
w:anyone	MMYM
w:app	OSWF
w:appeal	JHbK
w:appear	LMOX
w:application	IKSX
w:apply	E[OQ
w:approv	EHJi
w:aprè	N]OF
w:are	TNXF
w:around	EFFp
w:arrangement	[PMG
w:arriv	OFIb
w:arrive	LSIX
w:as	Xg8I
w:ask	]Ih1
w:asked	IQG_
w:assessment	IIUX
w:at	ASLa
w:attract	YNPI
w:au	YPER
w:auf	KCHj
w:aufenthaltserlaubni	OYNJ
w:aus	F[OP
w:auswei	QXNI
w:auszahlung	DKOb
w:authority	MZQI
w:auto	UZMD
w:automatic	OJOX
w:autopay	aNOC
w:avant	[G]A
w:ave	TXPD
w:avoid	cQP<
w:b	BlJG
w:baby	JIP]
w:back	"7~]
w:badge	K_MI
w:balance	aK?V
w:ballot	LMYN
w:bank	f3LZ
w:base	HRPV
w:based	PIPX
w:be	v_:0
w:because	PXOI
w:bedrag	aHIN
w:been	9EC~
w:bees	OOYI
w:before	aMb0
w:befristet	L]JN
w:began	NEN_
w:begin	ECOi
w:beginn	KKM^
w:bei	aJFP
w:being	X[KB
w:benefit	HYMR
w:berth	YSMG
w:bescheid	LJZP
w:beschreibung	MMNX
w:best	KNNY
w:betaal	YNOI
w:betaaldatum	aNOG
w:betaalt	YLNM
w:betrag	fELI
w:between	B7K|
w:beyond	LbNE
w:bezahlt	INO[
w:bezwaar	NL[L
w:bill	u%@e
w:bird	LFN_
w:birth	DALn
w:birthday	KMNZ
w:bis	LVc<
w:bit	UUQF
w:bitte	e8}&
w:bitten	aLRE
w:bleibt	NKMY
w:bles	YKPL
w:blood	HFT^
w:board	BGaZ
w:boiler	QKLX
w:book	MNCb
w:bookkeeper	XOPI
w:booster	MPXK
w:born	HDLh
w:both	WTU@
w:bought	OLLZ
w:box	>bSN
w:branch	FIV[
w:breakdown	NaPG
w:bring	c@HU
w:brought	KMOX
w:buchen	_NOD
w:builder	OKLZ
w:bus	KONY
w:but	XLGU
w:buy	IJKb
w:buyer	VHOS
w:by	Q#l_
w:cad	JMOY
w:caduca	J]MM
w:calendar	XNNM
w:came	IDMf
w:can	[Ag=
w:can't	EiX:
w:canada	MYKN
w:cancel	NLaJ
w:cancell	<NLk
w:cannot	SWNH
w:car	DaPL
w:card	_i:>
w:cargo	YMOJ
w:carry	G]PK
w:carte	G^PJ
w:case	PINY
w:cash	nBDK
w:ceas	LkM<
w:cease	LlO9
w:centre	KES]
w:certificate	5~I<
w:cette	YKSI
w:ch	OXPI
w:chang	FLZT
w:change	B?pO
w:charg	p3JS
w:charge	~@H7
w:check	9LGs
w:cheer	LNOX
w:chequ	aMQB
w:cheque	nCJE
w:chez	MKM[
w:choic	ML]J
w:choose	JP[K
w:christma	NFIc
w:city	HINa
w:claim	<KaY
w:clean	MMMY
w:clear	z<DE
w:client	^ONE
w:clinic	JKNa
w:clos	NJPX
w:close	TZ^5
w:cloud	MXPK
w:coal	LNMX
w:code	<RVa
w:collect	q;^6
w:collection	[HOO
w:columbu	MKMa
w:come	[i@<
w:commenc	EMMa
w:comment	MGaJ
w:commission	EINd
w:community	NLNX
w:company	DAJq
w:complaint	NMMX
w:complet	HWNT
w:complete	ML]J
w:compte	aHMJ
w:compteur	MLOX
w:concert	HINb
w:conclud	KlO;
w:confidential	LGMa
w:confidentiality	LKN[
w:confirm	CGX_
w:constaté	XNPJ
w:consular	VOSH
w:continue	OZNI
w:contract	>vL@
w:contractor	MLMZ
w:contrat	PZOG
w:contrato	LaTD
w:contribution	_DKR
w:copi	NL]I
w:corporation	LHLa
w:correction	RLYI
w:cost	cDQH
w:could	dCAX
w:council	DLIf
w:count	VFQS
w:counter	ZNVB
w:counterbalance	NaPF
w:coupon	J7Mr
w:course	DRRX
w:cover	@~B?
w:coverage	GqP7
w:cr	JOPX
w:creat	LNMX
w:credit	*SD~
w:cross	KMOY
w:cs	JLNa
w:cuenta	_LNG
w:current	@^KW
w:cut	j:ON
w:d	G^NM
w:d'expiration	MXOL
w:d'ici	YMSG
w:daily	IGQ_
w:dan	LP]F
w:danach	O]KI
w:dance	MMMY
w:das	TLB]
w:data	JONZ
w:date	aR"v
w:dated	L;Et
w:datum	ILO[
w:daughter	MLOY
w:day	]WJB
w:days	aSM?
w:de	XTHL
w:deadline	dEa<
w:deal	FXMV
w:debe	ZNOI
w:debit	~6K)
w:dec	MLOX
w:decide	MNKZ
w:decision	JPL[
w:deduct	bNP@
w:deduction	[KLN
w:deed	KLOY
w:defendant	JNM[
w:del	RFWP
w:delinquent	u?M>
w:deliver	IML^
w:delivery	DGEp
w:dem	MKFb
w:demand	[LOJ
w:den	f<WG
w:dep	IOPX
w:deposit	[;Fd
w:der	l9DX
w:description	EMO_
w:desk	VYNB
w:detail	HPZN
w:di	OXPJ
w:did	GGMf
w:die	ONE^
w:dies	NeQ<
w:dinner	LKN[
w:direct	M>Qd
w:disappear	MaPG
w:disc	OZPG
w:disclosure	LKN[
w:disconnection	ZOOI
w:disposez	WMTH
w:disregard	FON^
w:district	KLM]
w:dividend	JMOY
w:do	QLYK
w:dob	HDMg
w:document	FKXW
w:does	MYMM
w:domain	LZNL
w:don't	INQX
w:done	DUM[
w:door	DHLh
w:dos	XOOK
w:dose	JMXQ
w:double	KET[
w:dr	SGLZ
w:drink	JOL[
w:driv	LZPI
w:drive	G_JQ
w:drop	TFZK
w:dt	YONJ
w:du	APJe
w:due	i"~8
w:dues	aILK
w:duty	XKLQ
w:délai	VTOH
w:día	OZNI
w:e	O[MJ
w:each	cEMJ
w:early	?AQo
w:earn	IPOX
w:eat	MJOZ
w:edition	KKN[
w:ee	KNOX
w:een	MNZK
w:effect	HYKS
w:effective	;GGv
w:effectué	KNOX
w:ein	aTL@
w:einddatum	OgO<
w:eingeht	aMNJ
w:eingezogen	bLNC
w:einlösbar	JXNP
w:einspruch	MKaH
w:el	O[@V
w:electric	NKOX
w:elle	NYNK
w:else	RSTG
w:emergency	JLNa
w:emi	[KOJ
w:emisión	LLOY
w:employee	KKNa
w:employer	AKKh
w:en	UOYC
w:enclos	EOaP
w:end	A~C3
w:ended	IAKk
w:endet	GjKD
w:ending	LeIF
w:ends	-~=G
w:engineer	IQMY
w:enjoy	HSKZ
w:envelope	]RQ@
w:equal	ZOOH
w:erhalten	HPM[
w:erlischt	N]OF
w:es	GYOQ
w:est	BPN_
w:estimat	EIS_
w:estimate	MBQa
w:eur	cIMF
w:euro	aIMN
w:even	HJXV
w:every	YKTH
w:everyth	LGJd
w:ex	HJNa
w:examination	RI[K
w:exchang	NLOX
w:exchange	KKM]
w:exemption	N[QG
w:exercis	LJO[
w:exhibit	MJN[
w:exhibition	QEN[
w:exp	A|K9
w:expect	T?>o
w:expir	-~@=
w:expiration	C~M)
w:expire	HwM4
w:expiry	8~J"
w:extend	NdMA
w:f	DQKa
w:facture	KFMb
w:fair	KKRX
w:fait	MIM]
w:fall	qVH1
w:far	KYNN
w:fecha	XDQR
w:fee	~,1K
w:fees	wIF:
w:female	ELNb
w:femi	LLNZ
w:fence	LML[
w:file	NVZB
w:filing	QN[G
w:fill	GP^K
w:fin	JiLA
w:final	lNN9
w:fine	{FK5
w:finish	5~<L
w:first	m17k
w:fit	OXPH
w:fitt	NCMc
w:fix	TZND
w:fixed	HrM9
w:flat	HZOP
w:flight	IJO^
w:floor	KKO[
w:fly	GXMU
w:follow	WEI[
w:food	HQOX
w:for	dW9L
w:force	JaLI
w:form	7@~G
w:forward	FKP_
w:found	ZMML
w:frai	WMUG
w:free	/H9~
w:fresh	MZNK
w:friday	PLHa
w:from	pQ+U
w:fuel	KMNZ
w:full	m[H1
w:fully	MKOY
w:fund	gSDA
w:funeral	OKNX
w:fx	JMOZ
w:fällig	nNa%
w:g	GVLW
w:garantie	MdMB
w:garden	LGN_
w:gas	KIN]
w:gate	OSHU
w:gave	KXMQ
w:gb	IcOE
w:geldig	IZLQ
w:gender	NLNX
w:get	RA@m
w:gets	]SLD
w:gift	MHN]
w:gilt	LXJR
w:give	P]S@
w:glas	KKN[
w:go	PFO[
w:goes	^MSB
w:gone	?dKR
w:good	FtF@
w:goodbye	MXOK
w:got	FMWV
w:grab	LOMY
w:grace	iGNB
w:grant	DaIT
w:grateful	XONK
w:green	JYLQ
w:ground	ZGPN
w:group	MMNX
w:guarante	LaNE
w:guarantee	HtN6
w:guthaben	EMO_
w:gültig	FfEO
w:gültigkeit	N_OD
w:h	KLQX
w:haben	JLL^
w:had	>HKo
w:half	~4CE
w:hall	FKLc
w:hand	[ARS
w:happen	XMLO
w:harvest	LNOX
w:has	CN(~
w:hasn't	YONJ
w:hasta	P[QD
w:hauptuntersuchung	M]NI
w:have	]NSB
w:he	THLX
w:health	GN_K
w:hear	CJ]W
w:hedge	MHRZ
w:held	MCMc
w:here	aLHQ
w:het	_FMN
w:hire	VWLF
w:history	JNOY
w:hiya	LPLX
w:ho	OZPG
w:hold	PbT:
w:holiday	YBKZ
w:home	=LJl
w:hope	MHL^
w:hora	OTUH
w:hotel	aINM
w:hour	>KRe
w:house	TSQH
w:how	YITK
w:hundr	KONX
w:hut	WROG
w:i	WLFX
w:i'd	ZOJL
w:i'll	PDJb
w:i'm	PII^
w:ich	XJOO
w:id	GNVT
w:if	a7~"
w:ignore	IIMa
w:ihnen	<EJu
w:ihr	5~DB
w:ihre	PfGC
w:ihrem	XNOK
w:ihrer	MZML
w:im	NIQX
w:in	M9Xa
w:inc	FIMc
w:income	FPRW
w:informamo	PXOI
w:inspection	AePJ
w:instalment	}?H<
w:instead	SGTS
w:insur	KdLF
w:insurance	:}ED
w:insurer	FVI[
w:interest	WKDY
w:internet	INO[
w:into	>NKi
w:introductory	J]OJ
w:inv	IMOZ
w:invoice	N<Hn
w:is	aa"c
w:isn't	aUGD
w:issu	7OEu
w:issue	GRNY
w:it	RqF8
w:it's	MbPA
w:item	HOYP
w:its	A_GX
w:j	LMOX
w:jahr	TYMF
w:jahresbeitrag	_NOD
w:jan	NIMa
w:je	SUZ?
w:join	EEGo
w:jonna	RWPH
w:josie	LMOX
w:jusqu'au	TRa?
w:just	K_IM
w:k	M^NG
w:kann	ML]I
w:keep	bcK0
w:kes	aNPB
w:key	QTRH
w:keys	PYUB
w:kindly	hMW4
w:know	BUj?
w:konto	SCIa
w:krijgt	MLMZ
w:kropp	[OPF
w:ksh	_LNG
w:kwh	FON]
w:können	LXTH
w:kündigung	KcKG
w:l	LMOY
w:la	ZH@]
w:laat	MMaJ
w:ladi	SUPH
w:land	GHOb
w:landlord	XGMU
w:lantern	JMNZ
w:laps	H|J2
w:lapse	LgO>
w:last	Td?H
w:lastschrift	aMOI
w:late	j<ET
w:later	hGa5
w:latest	wEQ2
w:law	OXNL
w:lbs	LMOX
w:le	JZDX
w:leaflet	OJOY
w:lease	EwI<
w:leave	V_U5
w:left	AdJQ
w:lesson	KKO[
w:let	LWl1
w:let's	XNRG
w:letter	FHQa
w:lettre	M[MK
w:levy	cHOF
w:licence	@~G&
w:licens	<PNf
w:lieu	NKMZ
w:lift	MGM_
w:like	ePT7
w:limite	eMO?
w:lindqvist	OXOI
w:line	HWJW
w:list	KKL^
w:loan	d@PL
w:lock	H_Z?
w:locker	JaSG
w:lodg	ONZI
w:lodge	MKPX
w:longer	UnK2
w:look	;NZ]
w:loopt	L^MI
w:lose	NXOK
w:lost	KXLQ
w:loyalty	NJOY
w:lunch	LLOY
w:läuft	JkL?
w:límite	aMOH
w:m	:eOR
w:machine	LOMY
w:made	7;N~
w:mail	;LSe
w:make	mGP=
w:maken	XKRK
w:male	GKNa
w:manufacturer's	NJOY
w:mar	NKOY
w:marri	CJLh
w:mastercard	ZOPG
w:matrícula	]NMI
w:matter	ZNOJ
w:matur	T^O@
w:maturity	NeO?
w:may	ZBQT
w:mckinnon	MKMa
w:me	r;U>
w:mean	WaT9
w:medical	HP]J
w:meet	JDJi
w:member	_UFF
w:membership	JnK=
w:menu	KER^
w:merci	WJaD
w:met	EVPU
w:meter	E>Nn
w:midnight	PdHD
w:minimum	JaOK
w:minorée	XOPI
w:minut	HMM]
w:miss	^EQL
w:mit	HXQO
w:moet	SSUF
w:mon	LKZO
w:monday	U?M_
w:money	~BA9
w:montant	_MOD
w:month	csG%
w:monthly	]SLD
w:more	DTLa
w:mot	J]JO
w:motor	MLOX
w:move	EVTQ
w:moved	IEQa
w:mr	I>Te
w:mrs	MGUW
w:ms	JNL[
w:mulhearne	MKOY
w:must	afY"
w:my	PME]
w:möglich	LOYL
w:n	XVLF
w:name	=RgK
w:national	PHOY
w:nationality	MKOY
w:natural	NYNK
w:nd	LMNY
w:ne	GaMP
w:near	MJOZ
w:need	VY_2
w:needn't	KMNY
w:neighbour	NKOX
w:new	;UHh
w:next	]Oa9
w:nicht	LYIR
w:night	DJJg
w:nil	DNMa
w:no	?HAw
w:noch	KeHI
w:nog	OXOK
w:nomination	MN[J
w:non	JKM^
w:none	MXNN
w:noon	CLaR
w:normally	LOLY
w:not	BaG[
w:note	IKJa
w:noth	.?F~
w:notice	=YQY
w:nous	WLZC
w:now	YIC[
w:nr	HROW
w:number	UPTG
w:nur	IUJX
w:nächste	NT^@
w:o	QEMa
w:o'clock	LMOX
w:objection	FKhG
w:of	hM=N
w:off	B^HX
w:offer	?=Ov
w:office	H<fV
w:ohne	bSHD
w:old	@OGi
w:on	cR?M
w:once	TWNG
w:one	]_;J
w:online	VEaD
w:only	BaTM
w:op	BZBb
w:open	O<Dr
w:option	KLOZ
w:or	gAl,
w:order	D@>}
w:original	GOQY
w:other	YNPI
w:otherwise	]YR8
w:our	Y"1~
w:out	:jHT
w:over	QhFA
w:overmaken	ZNNJ
w:overtime	GNSX
w:owe	dCIP
w:owed	ZLMM
w:owes	JKO[
w:owing	[MSE
w:own	GORX
w:package	OaOF
w:paga	YKSI
w:page	IHYV
w:pago	YKNO
w:paid	e&,~
w:paiement	YNPI
w:paper	GYTL
w:parcel	KLQX
w:park	FNWU
w:part	aEQN
w:parti	IJMa
w:parvenir	WOSG
w:pass	@xG@
w:passport	EIZX
w:past	RaND
w:patient	LHLa
w:paul	KLOZ
w:pay	~""W
w:payable	~0<O
w:payer	_MKI
w:payez	^LNH
w:paying	eJOB
w:payment	~"%i
w:payroll	GMP]
w:penalty	]IOK
w:pension	IGS]
w:per	kCLF
w:period	.yAX
w:periodo	SHOV
w:permission	J_RE
w:permit	GzO0
w:permitt	JOL[
w:personal	LLNZ
w:personalauswei	NYNJ
w:photograph	IM^L
w:pick	IIUZ
w:pitch	R[OD
w:plac	KGRa
w:place	MMLY
w:plan	U~L"
w:plann	KMM[
w:plate	I_MJ
w:plazo	VMTH
w:please	y?n"
w:pledge	]KOH
w:plot	UaO@
w:pls	bMU<
w:plus	gaG6
w:pm	6?yQ
w:point	DKOa
w:policy	4~K6
w:poll	NKOX
w:pool	IQLZ
w:por	OHN[
w:port	MLNZ
w:portion	THOU
w:post	JAV_
w:postmark	aKNK
w:pour	NQa@
w:premis	IaNI
w:premium	bHIN
w:prend	K]NJ
w:prepar	MIN]
w:present	RaMA
w:president	MKOY
w:previou	BBNo
w:pric	J:Lp
w:price	;?@~
w:print	ALIj
w:prize	NHN[
w:process	NKOX
w:promis	FPKa
w:promotion	MIOZ
w:proof	IQaG
w:protect	MaNE
w:protection	KbND
w:prélevé	^NOD
w:prélevée	ZNOI
w:prélèvement	ZMOJ
w:prévu	KMOY
w:publish	LLL[
w:puede	WMWE
w:pump	KNOX
w:put	SF]J
w:quarter	XFLW
w:que	OYLK
w:questionnaire	LNaF
w:questrade	JNOY
w:quid	XNNL
w:quote	MFO_
w:r	k>ES
w:rain	LMMZ
w:ran	LGO^
w:rate	IgCL
w:rather	VRSE
w:raymond	RSTG
w:re	MIO[
w:read	:APu
w:ready	LCMd
w:reapply	OXOI
w:receipt	NGSX
w:receiv	<8J~
w:rechnung	PJNX
w:rechnungsdatum	KMOX
w:record	IINa
w:refund	2AI~
w:register	=PY[
w:registration	a[J:
w:rego	N^KI
w:releas	LKN[
w:release	LKM]
w:relevé	JJN^
w:remain	aaJ4
w:remind	V[O@
w:reminder	FLRa
w:remit	fKFI
w:rendre	RLaF
w:renew	C~A%
w:renewal	DvI=
w:rent	qAMA
w:rental	O[QD
w:reopen	KIN^
w:repair	GNJa
w:repayment	rFM;
w:replac	FUKZ
w:reply	GKXV
w:report	HOM]
w:request	P@_R
w:requir	NdJD
w:require	WSOG
w:requirement	KNOX
w:reserve	MNLX
w:respond	MML[
w:rest	hJJC
w:result	LNKZ
w:retail	KMOY
w:return	42ya
w:revenue	ZMML
w:review	CAYc
w:reçu	HMO]
w:rge	NXPJ
w:ridgefield	PaPE
w:rien	KXON
w:right	YPJN
w:rijbewij	M]NH
w:ring	OEOa
w:riverside	MMMY
w:road	GPPY
w:roof	LLPX
w:room	CWUQ
w:round	PGPY
w:rs	o@KG
w:rsvp	KN_H
w:run	NZQF
w:runs	EpAJ
w:régler	hILC
w:s	EaKO
w:sacco	YNOI
w:safety	KaLN
w:salary	IFOc
w:sale	A1H~
w:same	YHLS
w:sat	HOQX
w:saturday	SGJa
w:save	GLNa
w:saver	NXOK
w:saving	MLNY
w:say	VR];
w:saying	HOPY
w:says	XWT=
w:scaffold	LLNY
w:scan	KJQY
w:schedul	dHNF
w:schedule	FJS]
w:scheme	HLN^
w:school	CPPa
w:schriftlich	NMaI
w:schrijven	YOPH
w:scrutineer	MNXM
w:season	KXOO
w:seat	ZIQL
w:second	~?G5
w:secretary	SOWG
w:see	LKIa
w:seed	NNJZ
w:seen	LHO]
w:seine	O[OG
w:seit	LHL_
w:sell	HYHW
w:seller	KMN[
w:send	K5sL
w:sent	:<Tv
w:sera	^KIN
w:servic	FOPZ
w:service	0ZOg
w:session	NLMX
w:set	YKJR
w:settl	PGAh
w:settle	~FC3
w:settlement	fMN?
w:sex	LJOa
w:shall	U]HF
w:shelf	LOXL
w:shop	OXGR
w:short	IQOX
w:should	L9Wd
w:show	M?Gn
w:shown	OCMa
w:si	_UY3
w:sich	ITXJ
w:side	LHN_
w:sie	Q]a1
w:sign	7PfT
w:signature	GKUY
w:since	:NFr
w:single	IMNa
w:sister	NKMZ
w:site	NZOJ
w:six	FPTV
w:skonto	[OPF
w:slip	QQ^?
w:slot	IJXU
w:small	KJN]
w:sofa	NKOX
w:soit	[MOI
w:sold	KEOb
w:somit	OZOH
w:somme	^JMJ
w:son	NXOL
w:sonst	TUNH
w:special	KIO^
w:spend	@aGY
w:spent	KaNF
w:spring	LCKf
w:spätesten	^TKC
w:st	UHLX
w:staat	JNOY
w:staff	LGQa
w:standard	G[NP
w:start	N;Gp
w:statement	7.Q~
w:statu	FVKY
w:stay	KbLF
w:sticker	GcJM
w:still	_TM?
w:stock	JFNa
w:stop	C~Q+
w:stopp	FPUV
w:storage	MeS;
w:street	?EQk
w:strike	JGOa
w:student	EPOa
w:su	IoP8
w:subject	LLNZ
w:submit	KNYM
w:submitt	MKXP
w:subscription	UdL:
w:such	IJO^
w:suit	aMOD
w:sum	~DH2
w:summary	MLOX
w:summer	GETa
w:sun	JLN[
w:sunday	a=Ja
w:supper	ILRX
w:supplier	NMMY
w:supply	NGO[
w:support	JXNO
w:sur	dLT<
w:surcharge	eJOB
w:sure	ZNOJ
w:surveyor	OKNX
w:switch	G^PK
w:séjour	LXMO
w:t	GVKX
w:ta	PXPG
w:table	NJNY
w:take	dIIJ
w:taken	N=Ng
w:tard	^JLM
w:tariff	L[OJ
w:tarjeta	O_ND
w:tax	]ED[
w:te	bGNI
w:tea	KMNZ
w:technician	LMOX
w:telephone	MMNX
w:television	RVPH
w:tell	0Q~:
w:temporary	K^MJ
w:tenancy	JmN;
w:tenant	IPOX
w:term	NqF;
w:terminat	CoMA
w:terminate	I^RF
w:test	=SU[
w:th	YTNE
w:than	^H^<
w:thank	=8F~
w:that	T~?&
w:that's	^UMA
w:the	p=4_
w:their	PGVS
w:them	KYQL
w:then	XsO'
w:there	HPUR
w:there's	LLLa
w:these	RYOF
w:they	FgRA
w:think	FOaK
w:third	iIP>
w:this	TL@a
w:those	ZUR?
w:three	VGF]
w:through	>n>V
w:thru	E_KR
w:thur	OLMX
w:thursday	ZGMR
w:ticket	GYOQ
w:till	IlFD
w:time	aNME
w:timesheet	JOXO
w:timetable	MGO]
w:title	LJNa
w:to	R;dO
w:today	NMLX
w:together	WTNF
w:told	HIO_
w:top	aNJM
w:tot	B]NS
w:town	IKN^
w:trade	LYNM
w:train	FNM_
w:transaction	HINa
w:transfer	UHD_
w:travel	CcKO
w:treasurer	]NKJ
w:treat	MKNZ
w:try	^LNH
w:tt	Q]PB
w:tu	OaMG
w:tuesday	BJYa
w:twelve	J]LM
w:two	BTVS
w:type	JJO]
w:u	[JIQ
w:uhr	GGNd
w:uiterlijk	hFW;
w:uiterste	YMOJ
w:und	ROGX
w:under	KaFR
w:unit	?[PV
w:unles	gwG"
w:unpaid	hFLF
w:uns	HVSN
w:until	;iKQ
w:up	Mb>S
w:update	UOTH
w:upi	KMOX
w:upload	LN^H
w:upon	WUNF
w:upto	ZYN>
w:ur	K^MJ
w:us	O;oG
w:use	6uHM
w:used	=lCT
w:uw	OkR3
w:vacat	N[OI
w:vaccination	HPWQ
w:vaccine	LMOX
w:valable	J[LO
w:valid	,~?X
w:validity	JqQ4
w:van	RPGW
w:vanish	N_NF
w:variable	MYPJ
w:vehicle	LeLC
w:vence	S_N?
w:verliert	O[OG
w:verloopt	M^NF
w:verlängert	MYLM
w:versé	GMO]
w:vertrag	N]NG
w:very	UMXF
w:vier	UQRH
w:virement	HNO[
w:visa	GLJc
w:visit	CONa
w:void	DeMJ
w:volgende	OOZH
w:vom	=IGs
w:von	_LDQ
w:voor	QL]G
w:vote	GIfJ
w:votre	I~F3
w:voucher	GENe
w:vous	]PV>
w:vóór	QKj9
w:want	mE_0
w:ward	JMOZ
w:warranty	KeMB
w:was	"1;~
w:washington	NaPG
w:water	YKLP
w:way	JIRa
w:we	V,Iv
w:we'll	~)JC
w:we're	[GFX
w:we've	CEUd
w:weather	IOK]
w:wed	MOXM
w:wednesday	SFPW
w:week	NCR]
w:weekend	IFKf
w:weight	KMOX
w:welcome	KAOd
w:well	MMJ[
w:went	FIMe
w:were	;=K}
w:weten	MMaJ
w:when	jSC@
w:which	ZSZ8
w:while	LJM^
w:who	XLOM
w:whole	XNNL
w:widerspruch	NMXM
w:will	Mv"_
w:win	MKOY
w:window	[JKP
w:windscreen	QYOG
w:winter	QFJ_
w:wir	_GBX
w:wird	UEI]
w:wish	NVZB
w:with	DLaP
w:withdrawal	ZMOJ
w:within	TGVN
w:without	^?[H
w:won't	HUMV
w:work	+_?w
w:would	YLNM
w:writ	GT]I
w:write	DNdK
w:written	HQNY
w:wrong	HMZQ
w:wurde	JFLc
w:x	=LKm
w:xx	ZKOL
w:y	QILZ
w:year	=~@2
w:yet	UTOH
w:you	7~/J
w:you'd	ZQSC
w:you'll	2pKS
w:you're	OaQD
w:you've	MYRG
w:your	:~2"
w:yr	SSRH
w:zahlbar	kCII
w:zahlung	YKMO
w:zahlungsziel	XOPI
w:ziehen	_MNF
w:zijn	WQTE
w:zinsen	LNNX
w:zu	SHLY
w:zum	HXTL
w:zur	KISY
w:zurück	HJaN
w:{x}	H""~
w:£	~"2]
w:à	cMOA
w:échéance	SYNF
w:été	HHNc
w:über	FON]
w:überweisen	SJJX
w:überwiesen	JMOY
w:€	~"8N
w:⏎	nL0U
w:第	MOOU`,
};
export const LETTER_TABLE: LearntTable = {
  scale: 0.02975,
  lines: `!	"(ag~A
! !	WNbRN:
! ! !	[NMNPM
! ! ⏎	UMLOXL
! $	[LQLPK
! if	OONNMY
! our	NKOOZN
! the	[KNZDN
! to	]MJNLR
! valid	NIYNSO
! we	XPMOOM
! your	PZUUAJ
! ⏎	BN^<~%
! ⏎ a	KZRLLQ
! ⏎ the	IOaMSL
! ⏎ we	aJJPOK
! ⏎ your	HSVSIS
$	~"~|z"
$ $	fWS=LH
$ $ $	PRMJNY
$ $ ⏎	]UT@MM
$ .	~L:IH<
$ . your	GMQXPS
$ . ⏎	XDVHWO
$ a	OJPJ]O
$ after	PMLNZO
$ and	ZQZJGI
$ by	^KJULK
$ by ⏎	YNRLNM
$ come	aLLKNN
$ come out	aMMLON
$ cr	IOSZOM
$ day	XPNPNL
$ deposit	PLaNMJ
$ due	MSWWLG
$ due ⏎	POM[MK
$ each	VLMIaG
$ fee	YNLQON
$ for	JQaOJL
$ has	PMLXOP
$ has been	RNLXON
$ is	bD_ILG
$ january	_OLNOI
$ january ⏎	_OLNOI
$ of	YIPMRO
$ off	EELKsL
$ on	RHLeQC
$ on january	QNKZNN
$ paid	MSKYOM
$ per	HWLMUT
$ plus	YKTNMM
$ to	rD@TFP
$ to your	[JPNNN
$ usd	KXPOPP
$ usd ⏎	KXPOPO
$ was	SQKLZK
$ will	SO_ILJ
$ ⏎	~,nP45
$ ⏎ $	MQSHQV
$ ⏎ annual	EXNNOX
$ ⏎ charg	LOO[OM
$ ⏎ check	JN^LOM
$ ⏎ clos	LNNMN]
$ ⏎ credit	GM_SOK
$ ⏎ dec	ZONMNO
$ ⏎ delinquent	ZOMNMO
$ ⏎ deposit	ONM[MN
$ ⏎ due	pKPDJG
$ ⏎ employer	LMQNNY
$ ⏎ fund	F^TLMN
$ ⏎ gst	]OMKOM
$ ⏎ if	YNNOON
$ ⏎ interest	VKOJMX
$ ⏎ less	PNNYNL
$ ⏎ nd	YONMON
$ ⏎ on	JLNOaQ
$ ⏎ paid	DLRWLZ
$ ⏎ pay	aMLKOL
$ ⏎ payment	aTMHNI
$ ⏎ please	hLJJMJ
$ ⏎ service	TROTPG
$ ⏎ still	KNM^OM
$ ⏎ subtotal	^POKPI
$ ⏎ this	BQN^NR
$ ⏎ to	MNaMOM
$ ⏎ total	XQIUPI
$ ⏎ visa	HONaNM
$ ⏎ we	UMGXNQ
$ ⏎ you	ZNUENP
$ ⏎ ⏎	^ICFGj
%	_/#1~%
% $	S[IIMR
% $ ⏎	ZUJJNO
% .	F]LN]G
% . ⏎	KXMPQN
% auf	LDLNmJ
% less	MKOO]N
% of	aPOSMF
% of the	]ONNNI
% off	@BHH~=
% off your	OKOOYN
% off ⏎	NMOOYM
% on	RKMM^K
% on balance	PMNNYN
% p	ObLMLJ
% p a	P^MMMK
% penalty	XONNNN
% per month	XNNOON
% skonto	[NMNMO
% €	ENPKNd
% € ⏎	ENPKNd
% ⏎	IBJ[YW
% ⏎ ⏎	GPNYOT
.	nwAh"J
. $	UMQQXD
. %	SKXLKT
. % ⏎	TLXMJQ
. .	RaNRKF
. . ⏎	MaUWN<
. :	KMLQNa
. : ⏎	KKNROZ
. a	f^REBC
. after	UUaJMC
. after that	XSPLPI
. all	KKR]VC
. allow	MM[NMP
. am	N]OOOI
. amount	KQXOPL
. and	JPTOXK
. any	HUIbLK
. anyth	NXOPOM
. april	KXMNMV
. as	_RHRT@
. auf	YQLNOM
. bitte	YDHPM]
. book	LWMMXK
. box	OHYPOR
. brandt	QYPKKP
. bring	b>ULHW
. bring the	WGUKMU
. by	]PKPMK
. call	L^KKVJ
. call me	NYNNON
. can	RNMLMZ
. cash	aIJIYI
. check	QLTGMZ
. check your	LONOPY
. com	NOOXOM
. come	KDPJHo
. come and	NIMMMa
. could	kHIIMM
. could you	hIIJNN
. credit	LNOXSL
. damit	LQK[NO
. danach	]YHJOI
. das	HXN[MI
. date	UGUPNQ
. der	DPTVNS
. deshkar	RK[MOK
. dezember	aNiCM>
. dezember .	[JZKLJ
. dezember ⏎	JYTNOM
. dial to	MPXNNN
. die	?Q]fGF
. do	KbORKG
. do noth	LZMSMM
. don't	FO[PLT
. due	[OMMOM
. effective	MOONOY
. eine	H[KWOM
. ends	MMNNbH
. es	KPK_OL
. fast	OLNOOY
. februar	GDT>iZ
. februar .	LVNKYK
. februar auf	OMYNON
. februar und	MJLNeJ
. first	XHSRPJ
. for the	MNOONX
. from	RaKMJM
. from february	K^NOKO
. give	MXOONO
. go	MMNXMS
. good	IMNaSN
. gst	OMNaOL
. half	[QKMNM
. he	YGZOJM
. he'll	LMNNOa
. here's	[KPKSM
. i	aWJLII
. i'd	aNLNNM
. i'll	HM^LMU
. i'm	MLjKKG
. i've	JVJaLJ
. if	Oc9L6r
. if the	YNKOMQ
. if this	ZKMOOQ
. if we	IaRNMO
. if you	CaEJHf
. ihr	J]ULNK
. is	XLOOOO
. it	CmLHBa
. it'll	QH[TML
. it'll be	RLaLMM
. it's	TPHNRT
. jalan	OOOYPJ
. jan	MNMYOO
. januar	S,POkW
. januar auf	NL]NMM
. je	KRXYII
. juni	EVLMXU
. keep	ROMHO[
. kindly	aWLMMF
. kowalchuk	KNW[MH
. kowalchuk ⏎	TQJZLK
. la	DQIYLa
. leave	OIULMZ
. let	HFUMJg
. let us	GKZNOW
. mai	LJNOQa
. make	aWKLNI
. make sure	XQMMON
. mary	NMXNOO
. merci	WKJaLL
. merci de	aMMKNN
. merry	POLXNN
. merry christma	POLXNN
. miss	XTPHMO
. my	PaJPNI
. märz	NaHETP
. märz ⏎	JJNN[U
. name	MMOOOX
. ne	JONYPO
. need	XNNONP
. next	DIEsLN
. no	7J:waN
. no .	U[MLNI
. no :	MNO]OJ
. no refund	L^MMNN
. noth	BMHjNQ
. nous	PYNNOL
. nous vous	PYNNOL
. november	ULaHQF
. number	aRQMNF
. ochoa	VIMMMY
. of	THLTOU
. on	QbFJNO
. one	HCLLkR
. one per	MJNN^O
. opt	MLOOXQ
. order	KRLOaH
. order by	MTMOXK
. our	]KCN]J
. para	OYOOOL
. pay	lHHGUH
. per	XLUNNK
. please	OM@NCs
. pls	[QLMOL
. r	[KQRNJ
. renew	M_OOJM
. return	RMKPNX
. rs	[RFVNI
. sans	ZUKHSL
. security	MXOPPL
. see	KJLXNX
. shall	IMbNNL
. shall be	JKbNOM
. should you	[MMOOM
. show	NYOOPK
. sie	IM_TKL
. sorry	FIUVIa
. sorry !	IOTXNN
. standard	NYOOOK
. standard time	NXOOOL
. stay	LYNNOP
. te	GNYSOQ
. tell	PLMML_
. text	PYLMPM
. thank	ODMTJb
. thank you	MCFXLe
. that	?^RN^D
. that make	OMONXO
. that's	OLKYYI
. the	XcJ[A?
. the $	LKV]KJ
. the first	JBiNPM
. the instalment	NMN[NN
. the insurer	RXNMNM
. the landlord	KXOPON
. the last	[NLSLM
. the promotion	MIOOaL
. the remain	YMLSNK
. there's	FWXKNQ
. this	;cQZKL
. to	lUDFJJ
. to keep	XVLOMJ
. to make	XMNOOM
. treasurer	XLLXLK
. until	MPOOXN
. use	IkGNPG
. use it	FbINRO
. v	TMMYNL
. van	NJXNOR
. visit	P]LVJG
. vom	SKL[MM
. votre	K_NMNM
. vroom	XRNNML
. vroom ⏎	XRNNML
. we	cQQPEF
. we can	XLNOOP
. we can't	QXNOMM
. we cannot	NKSOYM
. we'll	ZFQFSV
. we'll keep	XLMSNO
. we're	GHRYH^
. we've	bI?[VD
. wear	UKMNKZ
. well	JN[QMP
. wij	TK^HMN
. wir	mDKNJK
. wir bitten	bKJLOM
. without	JZOOOO
. would	aPJMMM
. would you	[PKNMM
. you	S[K^3V
. you can	BKO_JZ
. you'll	GOaLMQ
. you're	LfOQIE
. you've	[WPILJ
. your	5fa[FH
. your bill	MPLXPN
. £	ZDSaFH
. £ is	RMYNMN
. £ was	JNL]OO
. € ⏎	ZNMMNN
. ⏎	i:H=Vb
. ⏎ $	YNLLNS
. ⏎ .	;[FIKo
. ⏎ a	LN]LMP
. ⏎ am	NQLN]J
. ⏎ amount	LKV_NF
. ⏎ any	M[NOPL
. ⏎ anyone	XNOOLQ
. ⏎ bitte	KYGRLW
. ⏎ call	IPMN^M
. ⏎ can	ONONNX
. ⏎ cheer	MRMOXN
. ⏎ code	MKNMaM
. ⏎ come	LQKaLK
. ⏎ date	HHRRO]
. ⏎ de	JTL]NL
. ⏎ deposit	KNSNYL
. ⏎ die	NFLTXT
. ⏎ due	ZMONPL
. ⏎ exam	YNOONM
. ⏎ fill	MONONX
. ⏎ first	cAQKTL
. ⏎ free	NMOOaL
. ⏎ gst	MOO[PK
. ⏎ gute	MVMXKM
. ⏎ hi	SMKXON
. ⏎ i	OaNNOK
. ⏎ if	QMVADh
. ⏎ ihre	QJRMOX
. ⏎ in	CREUUa
. ⏎ it	LJYMWM
. ⏎ item	OOXPOL
. ⏎ keep	QOMYNM
. ⏎ kindly	ZIOMOR
. ⏎ la	YUKRLI
. ⏎ last	ILMOYW
. ⏎ le	HW^PIJ
. ⏎ liebe	aPOJMK
. ⏎ menu	aNMNMN
. ⏎ merci	AE]PJc
. ⏎ mit	HiMLMJ
. ⏎ name	KLPZMS
. ⏎ new	_JPMNL
. ⏎ next	QHRZMM
. ⏎ not	QOKLZO
. ⏎ noth	KGPVST
. ⏎ order	ENSNaO
. ⏎ otherwise	XMNOON
. ⏎ our	EMMK^Y
. ⏎ please	>LUVHd
. ⏎ r	NOXOON
. ⏎ report	OMOOMX
. ⏎ sehr	MN^KMM
. ⏎ send	SMJNOY
. ⏎ si	I]MMNR
. ⏎ sorry	JLaRNN
. ⏎ tel	NNOaOK
. ⏎ the	0L^N[a
. ⏎ there	KIaPMS
. ⏎ this	PNGUTR
. ⏎ to	FTTHQX
. ⏎ total	RLNXOL
. ⏎ un	HSaKNQ
. ⏎ unles	[NMNOL
. ⏎ use	NMOOXN
. ⏎ vous	OJZULK
. ⏎ we	VIGIFl
. ⏎ we'll	SE[NIU
. ⏎ we're	JUXMOL
. ⏎ we've	MJQOMa
. ⏎ well	LOQXON
. ⏎ what	LSYNNM
. ⏎ wir	JIQUOX
. ⏎ x	MMXUOJ
. ⏎ you	VNQYS?
. ⏎ your	]9KiEQ
. ⏎ ⏎	)J<BB~
:	~1RF"~
: $	Aa[d:I
: $ ⏎	KWXZAL
: %	LGKNiL
: .	C;RHWq
: . ⏎	GIRNPa
: :	6<ArGt
: : pm	HLMYOY
: : ⏎	EAJaLc
: a	FWKKJc
: a m	L_JMMR
: am	PPHbMJ
: am ⏎	LPNZNN
: and	MJXONT
: april	HKcSNI
: april ⏎	KN[TOH
: c	DTOJO_
: cancell	INN^ON
: d	GaLSMM
: date	KXNLOS
: de	]JKHMX
: de ⏎	LNNNO[
: dec	XKRKLT
: dec ⏎	YMUJNM
: december	HXaOW;
: dr	FFOQMg
: dr .	KKNLOb
: es	NNLLO]
: euro	OXROOI
: f	LONMOa
: feb	VCIFX_
: feb ⏎	YKMKTP
: february	OGaHNS
: february ⏎	IRYMMR
: free	MINMcL
: friday	ONXONN
: from	K^PMOK
: health	NVOUPG
: hr	NNZOOL
: it	JIaMXM
: jan	VVKRPH
: jan ⏎	]RMLNJ
: januari	RKHR]L
: july ⏎	MXOROL
: jun	MMOMOZ
: jun ⏎	MMOMOZ
: june	JNNOOa
: june ⏎	KNNOPZ
: m	PSHRLW
: mar	LINM[V
: mar ⏎	PJON[N
: march	QNJLGd
: march ⏎	FQNNN_
: may	OPLMMZ
: may ⏎	HTNKO]
: mr	S]NFKP
: mrs	]KTNNH
: ms	MXLRNO
: next	PYOOPJ
: nil	ION^OM
: none	HPKZRQ
: november	KPSXOK
: november ⏎	LPQXOK
: oct	SYNKNL
: one	KMOPaN
: p	NYNOOL
: payment	YOMLPP
: pm	CEFmE^
: pm ⏎	IMLmHI
: r	ZFVYJH
: r .	OQXMNL
: r ⏎	PHRaNL
: receipt	LNO]PK
: refund	IMZOOQ
: rosalind	LaWMPE
: rs	WXZLM@
: rs .	XYRMNB
: see	XQLOOM
: t	G_RTMG
: t .	PWNUPF
: th	WVNNOH
: the	RULILX
: uhr	]JGJL]
: your	akJDI?
: £	YEdRJB
: £ .	QN[JOM
: £ ⏎	RLbLJK
: €	k*wd;5
: € ⏎	~1mJ:7
: ⏎	D_;P"~
: ⏎ $	XTLLNN
: ⏎ .	LIOOO^
: ⏎ account	INSKP[
: ⏎ basic	VOWNPG
: ⏎ customer	RNOJOX
: ⏎ date	GTSVOM
: ⏎ de	KOOOPY
: ⏎ el	SL[NOJ
: ⏎ fine	ZNONOL
: ⏎ gst	KMN_NN
: ⏎ in	ONZQPI
: ⏎ invoice	aMNOOG
: ⏎ la	NYLSNK
: ⏎ le	LWURNH
: ⏎ patient	KOPKP[
: ⏎ pay	LN[QOJ
: ⏎ r	KLN]PO
: ⏎ room	IOOLPa
: ⏎ su	L^KUNH
: ⏎ total	QRMaNB
: ⏎ valid	PXPPPI
: ⏎ ⏎	OTZWEG
;	Qa7u0Y
; the	OUIaLG
; we	MMOOOY
; ⏎	KKNUOX
?	~F""~Z
? %	JOOPXO
? ask	YONONM
? call .	RNXNNM
? cancel	aMNOKO
? dann	YSMNLL
? i've	YNNNOO
? no	LSOXOL
? ring	LZNOON
? tell	ONOOKY
? we	TINNYN
? your	M]OOLM
? ⏎	2:5>~S
? ⏎ our	NOOOYL
? ⏎ we're	LOOOZN
a	3i";~g
a $	aCRaMB
a %	ZMQNSH
a .	DsGD=a
a . brandt	QZQLLL
a . ⏎	DVPJLa
a :	MLOLO]
a a	KQN]NJ
a bill	BOTSMa
a busines	NNXKOQ
a c	aFVTKH
a call	O]MNML
a card	ZQMONL
a case	HKMNdM
a chara	WVRMNF
a chara ⏎	WVRMNF
a check	VJbLND
a cheque	XJfGJF
a cheque for	HNaNON
a claim	J_NSOG
a claim .	MZONOM
a close	O]NOMK
a close on	MaOPML
a collection	XONOPL
a collection agency	XONOPL
a computer	MSOXOJ
a computer generat	MSOXOJ
a courtesy	JPN[ON
a credit	KRVVNH
a current	NYOOOL
a debt	ZMOOOM
a ee	MKOZOP
a first	KPZOOL
a fortnight	[RNNLK
a free	PJIT]K
a full	GUQLQV
a half	MPOMZL
a head	aLKLVF
a iss	OZOOOI
a la	NNXMOQ
a las	LPNMN[
a late	XSNNNJ
a little	GKQM^S
a look	MXNORJ
a m	KXFOM[
a m .	OYHPNQ
a month	OcJHQJ
a month .	CaKL]M
a month to	[HNOLT
a new	ExJKKC
a new card	H]ROMM
a new deal	NYOPMN
a new one	OaKSOI
a penalty	YYMKLJ
a penalty of	XNONON
a place	]JLNKT
a prepayment	^LNNLM
a prepayment meter	YNNONN
a quick	L]MSLK
a return	XLTOOJ
a saving	NJOOYP
a second	UFLL[R
a security	M[OOOJ
a sign	YKNNLU
a small	aNMMNM
a tenner	OINU[J
a time	NOOONX
a van	XMNPON
a warrant	]MMMMN
a year	;hHJOa
a year .	IRMNP[
a £	XNLMVK
a été	AGVmLK
a €	JUMMZN
a ⏎	:A?eC}
a ⏎ ⏎	LHORM^
aa	IQZPMP
aad	NKOMN]
aadhaar	QKNOOY
aan	W_PHHJ
aan de	RaMLNK
aanslag	VKJ[MM
ab	Gc27bl
ab .	XUJMMO
ab dem	ISJKNa
ab uhr	NFKMRb
ab uhr .	RLMONX
ab €	GLJLiM
ab ⏎	KYMMOS
abbey	MLOOOZ
abbuchung	ZLIUNN
abn	YOPKOM
abn ⏎	YOPKOM
abonnement	ToEMIB
about	"kLZ7}
about $	LZOOMO
about any	NKOOOZ
about the	@H^KIf
about to	KcNOMH
about your	G_VQLG
above	Ja;MZR
above the	YNJMTM
abrechnung	XH^KMJ
abschnitt	MNOOOX
abzug	iJQHHL
abzug bis	hLKJIM
acacia	LQMNXO
academy	URUPLH
acc	[PKRMJ
acc .	XMMQNO
accept	^;eWGE
accept our	LMZOOO
accept £	YNNOOM
accordance	KLOQOZ
accordance with	LKOQOY
account	~"~Z"P
account .	UaMMGI
account . ⏎	XMORMM
account balance	DNOXOW
account by	WJnGK>
account by december	LPXOPO
account by february	KO^NNL
account clos	JNN]OL
account ending	QN[JMP
account ending .	ZNNMNO
account for	XNHVNM
account from	Q]JNMM
account goes	[NMOPM
account goes to	[NMOPM
account holder	OMONOY
account is	HFKqMI
account name	LMMNO]
account no	TVLFNV
account no .	YUNLOH
account number	NHFCMu
account number :	IKLKOe
account number ⏎	[RLJON
account of	NOKXOQ
account on	aAaFRJ
account statement	HLKKOf
account statement ⏎	FMLMOe
account up	ZNNMON
account up to	ZNNMON
account £	]OPKNL
account ⏎	IPRaGR
accru	aNWKMF
accru daily	XOMOON
acct	eMLLNH
achetée	B^JIbK
achieng	ZLMNTK
achterberg	OYMSNJ
acorn nursery ⏎	OONXNN
acquitter	ZNNMNO
act	LKSSJX
active	J_NNNN
actual	ZLRJMR
add	fSEJUB
add it	XOLOOO
add it to	XOLOOO
added	aJQIKT
added to	aNMNOM
addition	IPMNO]
addres	:eC=E{
addres :	QRJIMa
adj	NOO[OI
adjust .	POXMON
adjustment	NMNXOP
adm	OOPXPK
admin	]LPONJ
administration	IMNNO^
admission	NCKST]
adomeit	IWYNNL
adomeit ⏎	IWYNNL
adult	D]POJU
advance	bLUTI@
advice	:X{CKE
advice ⏎	:W{ELD
advisor	LNOMSX
advisory	JONYPQ
ae	BRI^Ha
af	aSHNJQ
affair	MKNPN]
afresh	MZOOOL
afresh .	MYOOOM
africa	NINOYR
africa ⏎	NINOYR
after	~~#"R=
after .	IXATUU
after april	QMMMM[
after due	[NOLPM
after due date	[NOLPM
after february	OYKNTL
after january	QKLMbI
after january .	PLMN_K
after that	RjKBOH
after the	TINRLX
after ⏎	JXMUUH
afternoon	PZNMKR
afterward	O]MNOK
afvalstoffenheff	RMKaNM
ag	PIPTIZ
again	PaC_1^
again .	=j_RL<
again from	LILJOg
again from february	NLNNM]
again on	WDJKNb
again ⏎	MNO^OH
against	ZNJLSO
age	EGINLq
aged	YNONON
agency	GLXRIZ
agent	HaSTKL
agm	]NRMKK
ago	OZOOKN
agre	aQaFDG
agre to	FWOQNU
agre with	^MNNOI
agree	NGXONW
agree :	LNXQOM
agreement	Ez@Q?P
agreement . ⏎	LNOOOX
agreement and	KMOOPZ
agreement is	GVNQNV
agreement is made	HXOQNR
agreement ⏎	EaLKLX
agua	JLXSOP
ahead	HSCeMP
ahead .	@XK_NP
ahead . ⏎	IMMbOM
ahead of	RMMYOL
ahead of the	NNM[OM
aid	MQLaJP
airport	IMN[MT
akela	aNLNLQ
aktenzeichen	OLKXOR
aktuell	NZNNOL
aktuell lichtbild	NZNNOL
aktuell lichtbild und	NZNNOL
al	ERQ<We
al .	NMONOY
al de	NJWKZL
alarm	PNIPJ_
alarm ⏎	PQMLMX
alejandro	NFOOKc
all	5CRwMR
all your	OQI^ML
alle	FEUQQ]
allocation	KM^MOO
allotment	XUHVKJ
allow	GaYUGC
allow until	MK^NMN
allowance	MNmJLA
allowance ⏎	RLXNOL
almost	QZMNNK
already	TTRVS=
already paid	TXQLNI
als	PJMLUY
also	}GGRD@
also bis	_KLNON
alter	KNMMN_
alter saldo	NLNNNa
alto	PLOOIa
altogether	YLOMNQ
am	ATUa"~
am .	i_L8AS
am . april	LQMONX
am . dezember	RX_HJE
am . februar	YQTFRJ
am . januar	_DCYUL
am . märz	YUOJNK
am . ⏎	ZRHJLV
am and	LMNOO[
am bei	IRMaNN
am bei uns	IRMaNN
am in	MLOOOZ
am on	IYKVLP
am pm	PQYNNI
am seine	N[NNOL
am seine gültigkeit	N[NNOL
am to	LIMMOc
am to pm	NILMOa
am um	[ROIMN
am um :	[RLMOL
am von	ZLLNOQ
am wurde	RLI^OL
am ⏎	Ta3VDd
ama	NMOMO[
amende	aNNMNN
amende minorée	aNNMNN
america ⏎	OXOOOL
amount	v6yh,&
amount $ ⏎	]NIMLS
amount :	LNKYMS
amount by	aOSLKK
amount due	pULDN=
amount due $	kNMGOE
amount due :	XONQPJ
amount from	JOYOOP
amount payable	GMV[OM
amount receiv	JNKaPM
amount rm	LNNaOI
amount rm tax	NOO[OJ
amount rs ⏎	ZOOOPI
amount tax	NOOXOK
amount ⏎	cGYBHS
amount ⏎ $	HOUSPQ
amt	fGXXL7
amt für	NL[MON
amt für ausbildungsförderung	NL[MON
amt ⏎	NOOXOL
an	F~K,:V
an .	WlNGGA
an die	LCQMLh
an empty	XRMNMN
an end	PXLRML
an extra	GWXNRJ
an inspection	MYOOOL
an interviewer	MJNON^
an offence	M[NONM
an offence .	MYNOON
analys	NMOOOX
and	CP%/~y
and .	PHOMLa
and . ⏎	LMSNNX
and :	NLXOOP
and a	OFQSQV
and again	SMMZLL
and all	LFQaLT
and an	MYOOOM
and any	YONONM
and between	LKOROY
and come	XOLLNS
and ends	NZPOOJ
and february	:HIPea
and february .	FILNUb
and get	FFIMqN
and has	XKMMOS
and i	LPXNOO
and i'll	PEbKSK
and i'm	[PMONL
and includ	TaKNNI
and interest	TYLNNK
and is	YAaGKT
and january	MFQMU[
and last	MYONON
and mail	JXNNOS
and march	@HIYRd
and march .	HPKWNX
and may	WKMPZH
and mr	ZPLNMO
and no	XZMIMK
and november	XMNNOP
and on	PKXOON
and other	KJNQO^
and our	XNNNPO
and paid	MOMYNP
and pay	XGLM[M
and return	LQNNOX
and save	LNON^K
and say	KXNTNN
and send	JZMOLT
and should	DHhQLN
and tell	IOQMM]
and that's	HWSUNK
and the	aY4XKQ
and then	KaKQIU
and we	ZVRHTB
and we'll	M4KD~I
and will	BJURRZ
and with	MYOPOL
and with it	NYOPOK
and would	YLNOOO
and you	aKC^SB
and you'll	M[RMOK
and you'll be	NZNNOM
and you're	FW[MKP
and your	RuCKK@
and your pension	ZLPNOM
and ⏎	IOLPM_
animal	SaKFKO
anke	WZTE<Z
anneli	aVBLCY
annika	TXDCHf
annual	F_8OCq
annual assessment	XONOPL
annual fee	THMVTM
annual multi	NYOONL
annual multi trip	NYOONL
annual statement	KNLLOa
annulée	GFMvJF
another	O~HIE5
another $	ZNNNNN
another year	PXNONM
ans	JaLNSJ
answer	NHMMLd
answer to	KONON[
ante	WMh9HS
ante del	OQj;IR
ante del de	F<lDXV
anti	MXOOPL
antrag	EXbJMJ
antrag auf	LaNOOL
antrag auf verlängerung	LaNOOL
any	"W%R~U
any branch	XQNNOM
any more	KRNOOX
any one	KLNOaP
any repair	OXOOMM
any time	YMHJXO
any time .	OOMM[M
anybody	OYNONN
anyone	LENP_R
anyth	QYRJNL
ao	NHOTOX
apartment ⏎	PXNONM
apologi	KOXNOQ
app .	KL[KNU
appartement	PLL]NM
appeal	JIEoRF
appear	VEIYMW
appear on	VJLZNK
appear on .	KNNaON
appli	FcJPTI
applianc	KQNMXQ
applianc ⏎	JLOMXU
appliance	IYNYIN
applicant	AMZHMd
applicant :	EO[JNY
application	EZKOJ]
application for	XNNNOO
apply	KaIG]K
apply .	LPML_L
apply for	ZSSMKH
apply to	LNNQNX
appointment	GFHIOr
appointment .	LMNNNa
appointment ⏎	MLOOM[
approv	;F~KE;
approv .	IMZMOT
approv for	MNYOOO
approv ⏎	GN_UMI
apr	XIDKYW
apr .	LOMMOa
apr ⏎	YRLKVG
april	:bJ0B~
april .	FPU=Fr
april . ⏎	TPXJET
april and	SPIL[L
april to	HPMNUX
april your	OIQOOZ
april £	RMMLOY
april ⏎	GJ_LLX
april ⏎ ⏎	RLMNOX
aprobó	[NMMON
aprè	QgKKKH
aprè le	KdMMMJ
apt	SZMUOC
ara	O[OQOG
are	uZ:'6z
are chang	MKMOO]
are due	JHUFMf
are entitl	HQSOOU
are entitl to	HQSOOU
are free	J[NOKT
are going	JTOO[I
are in	SH^MMN
are no	H[MSNO
are not	JWRbL@
are not returnable	NOO[OJ
are on	PKMNNa
are on the	OLNONY
are payable	aNNNNG
are payable in	]OOOOH
are still	DPQYWK
are to	ONaMNM
are to be	UPVMOH
are you	IONOaP
area	ILJL[Y
aren't	PXNOMN
around	9ULVMd
arr	NMOOOX
arrang	XNKOOQ
arrear	p=PXJA
arreglar	[NMMON
arreglar el	[NMMON
arreglar el ascensor	[NMMON
arriv	@FvKDU
arriv on	KSYKNQ
arrival	KMVHNa
arrive	PTaELN
arrive by	SLZMNL
arrive à	M_NMNL
arrive à échéance	MZONOM
art	NQMLNY
as	cFMA:o
as a	NIXOKW
as agre	aPSMLH
as agre with	XNOOOM
as at	OILMNa
as far	NXOPOM
as far as	NXOPOM
as it	OGTMM[
as usual	QLRLMX
as you	BSSZQM
as you know	MXNOON
as ⏎	ISLQNY
ascensor	XMLTOM
ascensor .	[NMMON
ask	lNMCIL
ask for	cIQJNK
ask for a	[KONMP
ask us	XMQNOL
asked	XO6xDG
asked for	HJNfLO
asked for by	GNNdML
asked us to	YLMOOO
asking	GOLkMF
asking for	GNNeNI
asks	MZOONL
asks for	NXOPOM
assessment	gELOKN
assessment statement	XPNNON
assessment ⏎	]LRIOM
assessor	HNYMRT
assignment	K]SLNL
assistance	TTNSOH
association	_HQQRE
assur	NZMNON
at	8C%"~~
at $	MXPWRB
at $ .	UXNMLK
at .	JAIKJv
at . ⏎	NNNNM]
at :	PKCJMk
at : .	JNLLQ^
at : a	KTMNNX
at a	ZUNPOC
at am	JQKMLb
at am .	MPMNOY
at any	U]HIWF
at any branch	XOONOM
at any time	FUMNSW
at least	NSLMLZ
at midnight	H_KMYH
at midnight on	HaKMVI
at no	RDLMdL
at no charge	OLOOZL
at number	LMNO[N
at on	ONNNOX
at our	JYQMYG
at pm	FIKSKh
at present	I^NULK
at present %	NYOPMN
at the	oD^?IH
at the christma	LN_MML
at the corn	KNONXS
at the desk	EVRZPH
at the gate	O^KMYC
at the latest	aFTLKM
at this	MLOOZO
at work	NXSOOJ
at your	ETXMH[
at £	ZRNWKC
at ⏎	NAMQNe
ate	LMONM]
atm	FMNMOc
attach	YMPTLJ
attach .	aKJPNM
attend	UJLONX
attendance	OLNNN[
attract	]MMLNP
attract a	]NNMNK
au	a=X9aQ
au delà	[QMLMM
au décembre	XJZKLL
au février	JJLLbR
au janvier	YILQVL
au plus	]K[DKN
au plus tard	]K[DKN
au ⏎	WKMLMY
auf	M6~5aE
auf das	WI[LNK
auf dem	^NOLIP
auf dem konto	]LSMLL
auf ihr	DKnLKM
auf ihr konto	DKnLKM
auf ihrem	JM[OOP
auf verlängerung	LaNOOL
auf verlängerung bitte	LaNOOL
aufenthaltserlaubni	LaNOOL
aug	J[MHLZ
aug ⏎	N[ONPJ
august	NJHMDo
august .	OSIMMa
august . ⏎	PJKMNa
august and	UJXNNL
august ⏎	LMJNMb
aura	aMNLNN
aura lieu	aMNLNN
aura lieu le	aMNLNN
aurora	KINNVZ
aus .	HTSNMW
aus . ⏎	JKUONZ
aus der	aLMNNK
ausbildungsförderung	NL[MON
ausbildungsförderung ⏎	NL[MON
ausgleich	YNMOON
ausländerbehörde	LaNOOL
australia	FPULaM
auswei	QZLMNN
auszahlung	6I~IIL
auth	NOOYOL
author	JNXORO
authority	KgMLLI
authority for	NYOOOK
auto	lX9XO<
auto insurance	OXPPPK
auto loan	WMHUOP
auto renew	UYMNMJ
autohau	FcJbIC
automatic	KXMWPI
automatically	WOWMMH
automatisch	ZRHJXJ
automobile	NXOOOL
autopay	iJJMJM
aux	DKJ[Ka
available	iMMLOC
avant	PQJNKa
avant le	WELQM[
avant le février	QDJG^a
avant le janvier	TJVHLX
ave	NMNEMe
ave ⏎	OIOLO^
avec	K_SNGN
average	NXPNFU
avis	hGFBJ_
avis aux	KMNMN_
avis d'échéance	_NMJON
avis d'échéance ⏎	YONLOO
avis de	aMMLML
avis de contravention	aNNMNN
avoid	hOFJLL
avoid a	XNONON
avril	OaVJJI
avril .	OaVJJI
award	=DfSJa
award you	GMZWOM
away	WP?V[I
ayuntamiento	WZKMMJ
ayuntamiento de	WZKMMJ
b	Ip:E:n
b $	YPNMOL
b .	W]IKUC
b :	OLLMN^
b b	NYOOSH
b ⏎	O^CVIP
ba	JVNJN[
baby	QRLJMY
back	'Cx:Sq
back !	QOKZRI
back .	IKO]OQ
back at	LPaMMM
back by	TUSEPN
back of	NJROOX
back on	ELZOLZ
back to	;^nBHN
back to the	GVZLKR
back to you	MOXNPO
back to your	KM^NOM
back £	[NOLON
back ⏎	NLYNNQ
bacs	HK]LOU
badge	FfK^JA
bag	HULWPP
baggage	LKNNR[
bags	MGJI[^
bal	IaNLON
balanc	_KKJQP
balanc payment	XPNNON
balance	dH"~/N
balance $	GGPaIW
balance $ ⏎	DHS^JX
balance :	?_NaLL
balance due	kNLBML
balance is	aKPONL
balance nil	KNM^OM
balance of $	K[LMOQ
balance on	CLIXNb
balance on april	MNONOY
balance owing	XPOMOM
balance transfer	PMNNYN
balance £	[JMQMQ
balance ⏎	IHGTMg
ballarat	LONN[O
band	YIMJRU
bandar	MNO^OJ
bank	TC~19W
bank :	LYVNNJ
bank account on	XNMOON
bank ag	LJNNO^
bank by	EMfMNM
bank detail	LLaNOK
bank on	aIMPNK
bank terrace	XQKMTK
bank transfer	NRZMOJ
bank ⏎	&aGTWf
banksia	HOO]OO
bar	KKLpEI
barcode	NNOOXM
barn	WVJJYE
barnaby	LPYOON
base	XJRKOR
base ⏎	XNMPON
basic	GSvDL@
basic pay	LN]NOK
basic salary	ON[OPI
basin	MXOPOL
bastien	S]MLMJ
batteri	QYOOML
battery	PSLHYP
bay	YNMNLS
be	ctl*&M
be $	NLOPPX
be at	IKSONa
be back	SIPNMX
be charg	]ZDSLF
be charg to	YMMOPO
be collect	YHTMNQ
be credit	JEdTNJ
be cut	YNMOON
be debit	[KHVOL
be empty	K^NOOK
be grateful	[MMNON
be in	TJYJNR
be in your	GNYNQS
be includ	LNYOPN
be includ in	LNYOPN
be left	[MNOOM
be lodg	]LPNOK
be lodg by	YMMOOO
be made	ALeVML
be made on	ENZWOM
be mail	OLM]NM
be no	KONONZ
be oblig	ZMMOON
be off	KOMOM^
be off for	NLNONZ
be offer	QaLONI
be on	@WSQWM
be paid	R<~EG@
be paid by	PIfRLD
be post	MM[ONM
be post to	MN[ONM
be put	YIQKWK
be refund	ELfNOM
be renew	OSJLNY
be seen	LMXNQP
be sent	WMXMNI
be taken	YL=cKN
be taken .	IOL^ON
be there	ILaNOR
be used	FbJLQR
be used by	MZOONM
be with	JDVPKa
be with the	KMOOO[
be with you	CJ]SNU
be withheld	YONOPL
beach	ZSLLJQ
bean	MRMPXM
beantragen	NZNNOL
beantragen sie	NZNNOL
because	SaaMH8
because of	FWaLNI
because of the	JQZMON
because the	aPLOOK
because you	IQPYPM
because your	ORYLOK
bedrag	aGlLF?
been	:dF~>4
been chosen	NKOOQY
been due	FMOaON
been in	YOONNN
been paid	_HPKMR
been paying	MaOOKN
been receiv	aLMMOK
been select	NNOOXN
been sold	JL_MPN
been sold .	JL_MPN
been withdrawn	KMQZOM
before	~K""{?
before .	RBOXMX
before and	IJMW]M
before april	PLLOOZ
before april .	PLLOOY
before dec .	LNYNOO
before december	MXKLRR
before feb	LMNOaN
before feb .	NLOOXN
before february	K@NJlR
before february .	VGRLSR
before february and	KKOOYS
before i	YNNNNO
before it	INNUZL
before january	YCTNOT
before march	GYPMYJ
before that	ChLMMN
before that day	KZOPOM
before the	eVJJP@
before then	iMHLLJ
before you	UIQNKY
before ⏎	L_LKVI
beforehand	W[JKHP
begin	a<PKO^
begin february	[OMONL
begin on	EJPL]W
begin on april	LQNNXN
beginn	hHCEHa
beginn balance	HNLNOa
begleichen	^MKMNN
behandlung	ZNMNON
behind	eFMEPR
bei	b?XIQM
bei .	XLRNON
bei der	UJaKMI
bei uns	NWLZKJ
bei uns eingegangen	OKJaNM
bei zahlung	[NNNMN
beim	L[MSNL
being	UQ_FGO
beitrag	fQBPLK
beitragsrechnung	XNMMOR
believe	LYOPNN
bell	QYLNKQ
bellerive	KYNSNM
bellwood	IRZOOM
bellwood ⏎	IPZOON
below	REOMUY
ben	QNXPML
ben ⏎	NNXPMN
benefit	<Pm<Ef
benefit $	EK_NOT
benefit $ ⏎	EK_NOT
benefit statement	NMNOOY
berechnen	aQIMNL
bereit	PML^NK
bergsig	_LLJJT
berth	RPKXNM
bescheid	[HdIKE
bescheid über	PNXMON
bescheid über einkommensteuer	PNXMON
beschlossen	^JQNNL
beschlossen .	^JQNNL
beschreibung	LNONOY
beschreibung ⏎	MOONOX
best	NXSKLP
best .	YMMNOQ
beste	LgB_EH
beste meneer	GUTTNN
beste mevrouw	S]KYEG
bestellen	KLJNcN
bestellen sie	KLJNcN
bestellen sie bis	KLJNcN
bestätigen	DMJaNW
betalen	cCHYTE
betrag	yBB[BG
betrag bis	dJJMOK
betrag eur	MLNYNS
beträgt	^MNOOJ
better	FaRQLO
between	32f9^~
between :	LQXONN
between am	MNOOOX
between am and	MNOOOX
between and	KCTKKh
between and .	NHPMLa
between february	KKNOS[
between february and	KKNOS[
beyond	MuHJL@
beyond the	R[KNOK
bezahlt	IRNYMQ
bezahlt .	QISLOX
bezwaar	YNNMOO
bhd	DIKvLE
bhd ⏎	ILMhNH
bic	IKLKNf
bic :	NNNMOZ
bid	ZQMMMN
bien	QGPaKL
bij	]HKMHa
bike	LXKUNN
bill	~7"~1@
bill .	@SO]KV
bill amount	YOOLPL
bill date	iOJ@NP
bill date ⏎	ZMOMON
bill due	NOO[OK
bill for	ZLLPRL
bill no	TMMXOK
bill no .	PNNXPM
bill of	OMIYOR
bill of $	XNNNOO
bill period	aTNJOF
bill period :	YNONPM
bill to	gPG;QW
bill to :	PNNEOa
bill which	JPNZON
bill ⏎	ZENHL^
bill ⏎ ⏎	FROMPa
billet	SLWIF[
bin	MLEQHh
binnen	hJHKMO
binnen eine	XOMNOO
binnen eine monat	XOMNOO
bins	TEKUMZ
biology	NMOOPX
bird	HGOOfN
birth	AnFBIa
birth :	H_LKNT
birth : ⏎	MXONON
birth certificate ⏎	OIOOPZ
birth date	N[ONOJ
birth date de	OXOOOL
birthday	OaKKKP
bis	^aM"~=
bis .	PDR6da
bis . dezember	YSKLTH
bis . februar	EHJI_a
bis . januar	FA[K_T
bis . juni	HTMN[M
bis bei	^NKMON
bis zu	MLNO]M
bis zu %	NMNO]K
bis zum	_PR>UL
bis zum .	UTTG[B
bis ⏎	Mn<URB
bit	P[SJJN
bite	bMNNNG
bitte	k<'O/~
bitte beantragen	NZNNOL
bitte beantragen sie	NZNNOL
bitte bis	TNDIGi
bitte bis .	IHJMJn
bitte bis zum	XLMNNS
bitte geben	XLNNOR
bitte geben sie	XLNNOR
bitte zahlen	XMKNOR
bitte zahlen sie	XMKNOR
bitte überweisen	PMN[OK
bitte überweisen sie	PMN[OK
bitten	nDEWKH
bitten um	XIKZNL
black	SLMMKZ
blanket	KOUaNG
bleibt	YHPMMT
block	YUJLNO
blood	CPIHGt
blowout	KNNO]N
blowout ⏎	KNNOZO
blvd	KLQNOY
bn	OYPPPI
bn ⏎	OYPPPI
board	FOa>aM
board ⏎	LO[NON
bodily	NYOOPK
body	YNLPSK
body corporate	]ONROF
boiler	DZIRJa
bon	@FGGo]
bond	NRaJLI
bond number	MMXOOO
bonjour	=bhUAC
bonu	CDnKPP
book	4>3Wxl
book .	NMONMa
book a	IPNNaJ
book before	FMNNaQ
book by	=WGLz?
book by february	JMNO_N
book by january	LONO[M
book for	UJOKK]
book on	WZMMLH
book show	[MMTKM
book ⏎	RINMO[
booking	PVNNVH
born	EBNIMu
borrow	GIHePS
both	gVSEIB
bottl	KIPNZT
bought	G~;?;J
bought by	M]MMMO
boulangerie	BML]VR
bounc	YNMNOO
bounce charg	XNNMPO
box	;VaHTW
box for	ONYNNN
box ⏎	]QLJQJ
boxe	IQLNXT
boy	SLJXNQ
bp	KJNIOe
bpay	YNMNOO
braai	QLNM[M
brake	JROLPY
branch	AZ?XP]
branch :	NOOMPY
branch ⏎	RNK[IQ
branch ⏎ brother	YNMNMR
brandt	ZjAB:a
brandt rawcliffe	][KGIM
brandt rawcliffe ⏎	WaMHJN
brandt ⏎	McLJFT
bras	MNOOOY
break	MYLMSN
breakdown	KZUJNN
breakfast	[UNMFP
breast	NKOPPY
bremen	OHaJLV
brendan	ZNNNON
bridge	WGMSMU
brightwater	NOOZPJ
bring	b,NLNj
bring the	_IOIQN
bring this	KHNKaS
bro	O_OQOB
broken	QMYLMP
broker	XTLMRJ
bronwen	KLUOMY
brother	ZEHaLP
brown	LSLMMa
bruto	HLmLNF
brutto	INYLNV
bs	JUMMMZ
buchen	gMFJOL
buchung	MKNNOa
bueno	KSXSOH
build	K^JTIP
build society	JZOWJL
building	LaNONM
bukit	FRM[NQ
burial	TTGUNN
burn	JLLVZO
bursary	CMaVNL
bus	]JKJJZ
buse	NMOOOX
busines	^G]:RQ
busines day	JOXOPO
busy	OYNNOM
but	~R:6BX
but not	QLNMN[
but the	aMIMOL
butter	NGLNXY
buy	HKJI~9
buy now	RLNNXM
buying	LZNNRL
bußgeldstelle	YNNNON
bußgeldstelle ⏎	YNNNON
by	~"n'LT
by !	NaOOGN
by .	p<aIIA
by . ⏎	]HNLRO
by :	URK^KE
by a	QJMRNX
by am	IMMWMY
by and	EKUPRZ
by and between	LKOROY
by april	bO@HMZ
by april .	TNLMLY
by april and	QJMOXP
by bank	KQXOOM
by bank transfer	JQXOPM
by candlelight	LOOONY
by card	9LIoMV
by close	]NRLNK
by close of	[NRLNK
by dec	lA[HCM
by dec .	aJ]HKJ
by december	Q=a<_W
by december .	FEbB[U
by december ?	YNMNON
by election	MNOOOX
by feb	PHQRXL
by feb .	:KZ]OV
by feb ?	ZOMNNM
by feb and	PNNNYM
by february	T"OOcl
by february .	9/nLWh
by february and	QGMTWP
by february or	XOMONO
by fri	YNONNN
by half term	XMOOON
by jan	m>VENK
by jan .	QG[PQL
by jan ⏎	[LTLKO
by january	m"HDam
by january .	N6c@Gs
by january and	GJKLlM
by january if	QNMNKa
by july	INYOOQ
by june	EQWNMX
by march	]LDA_T
by march .	UKCHUa
by may	LaJKKT
by midnight	UNNNYI
by noon	NMMNYQ
by noon on	NMMNYQ
by nov	ELWJYU
by nov .	DMRMZV
by november	K_JIKX
by november .	HZLKM[
by on	GXMZNL
by or	aKJONL
by our	XNNNNP
by phone	aMNLNO
by pm	YOKNMQ
by post	MLMOO[
by sep	NYOONM
by st	INNXNU
by the	nH<OHW
by then	KdJNQH
by to	YNNNOM
by upi	ONOZOK
by you	P^KKMN
by your	KNLeNG
by ⏎	}LBKN;
by ⏎ ⏎	XOOKOP
c	ERJ?:~
c .	LaINMO
c a	NLONOY
c ⏎	JcGDIa
ca	EUZSIP
ca $	ENaQNN
ca ⏎	O]LMNN
cadeau	>hEPYL
caduca	GYML[K
caduca el	GYML[K
café	OPONYL
cake	VNTLHU
cake .	YONNPL
calder	CPORUW
call	:a4(j~
call .	SUaJKH
call me	HXKM[N
call off	FaNNOO
call out	[NNNMN
call the	OHNNNa
call to	LLOSKY
call us	MONNNZ
calloway	ObJMNJ
calloway county	KaKNOR
callum	KSFTL[
came	XLfW>B
came in	SJI_LO
came in on	FLLaOR
came to	_LOKLN
came to $	[NMNNN
came up	JP]MOM
came up in	KN]NON
camille	GVMNOY
camp	[MLNOO
can	^^)>Om
can be	CVYL^E
can be put	SLMNXN
can be seen	MOYNQK
can have the	QLOOMX
can i	YMONNN
can stop	NKL]RK
can u	ZNOMON
can you	OQKKIa
can't	Q~7:II
can't be	QqLIL=
canada	LMYLMU
canadian	NLOOOZ
canal	HPMTWP
cancel	aOISKO
cancel any	aJNRLO
cancell	(NN~F9
cancell .	QMNXOM
cancell on	JOQ^OI
cancell your	KMKaON
cancell ⏎	@JReNQ
candlelight	LOOONY
cannot	HWOKXN
cantine	POLXON
capital	[MMMNP
captain's	ZLLULM
car	W^FSR?
card	a~>W-6
card .	PFRQQV
card . ⏎	NMQNNX
card and	OHULM[
card at the	NNOXOO
card by	KFdKVI
card ending	ZaJLGI
card ending on	aSKMKN
card in	LZOOOM
card is	FKaPNT
card need	NLOOZN
card number	XTNNOI
card on	aTQEFP
card on file	Q]NJNM
card payment	LPM[NO
card will	XTJMNN
card will be	YQKMOO
card with	OKOPPX
card you	MM[NON
card you used	JMaOOO
card ⏎	N{<BAW
card ⏎ statement	YONQOK
card ⏎ ⏎	RHOROV
care	=XPjHJ
care ⏎	JWLaIN
cargará	YJLVMN
cargará en	YJLVMN
cargará en su	YJLVMN
cargo	aMLKMO
carmen	SNMMMX
carol	JLMLMd
carol by	LOOONY
carol by candlelight	LOOONY
carpet	GKUM]N
carri	O^LLLO
carrowbeg	JNMNP^
carry	FaERPS
carry on	SaKLKO
cars	NMOOKa
carte	4~GLP<
case	INDJjQ
cash	W5B~U)
cash .	OSHYSI
cash in the	XONNNN
cash or	aKKOZE
cash rm	NNOaOG
cash rm ⏎	NOO]OH
cash to	ZLSKNN
cash value	MLNM[Q
cash ⏎	GILfMO
cash ⏎ change	NNO]OI
cashier	CJL~M;
cashier :	HMMiNF
cashier ⏎	NOOZOJ
castle	OXLMKU
casualty	LaOOPJ
casualty company	MXOOPM
cat	RRKOJX
category	MaNMNK
category ⏎	O[POPH
cats	MYONOO
cause	ONNNOX
cbc	NOOXOM
ce	LTU@ZQ
ceas	M[NOOL
cease	JfLNNG
cease to	JfLNNG
cease to be	MXOPOM
cee	NNO[OK
cellar	SKLOZM
cemetery	ZLOOOM
center	XHTMOO
central	QQLLNX
centre	EPOGMi
centre ⏎	M^TPOD
certifi	QNLLL]
certifi that	MRNMMX
certifi that ⏎	NLONN[
certificat	HcKJKU
certificate	+~5:Bv
certificate is	JZSLMQ
certificate is in	OXOOOL
certificate no	JTNLOY
certificate of	ATIHJp
certificate ⏎	GaDLGg
certificate ⏎ your	M[MOOM
certificate ⏎ ⏎	NLOOPY
certify	G9RKNu
certify that	G9RKNt
certify that the	MJOOO[
cess	NOOXPM
cette	XUHZKG
cette date	MaONOM
cette somme	^KKSML
cgst	NOOMPX
cgst %	NOOMPX
chang	S:aBBn
chang . ⏎	ZLRMOK
chang to	JHLMMh
change	D8Eo?q
change .	YHLPNU
change due	MNNLM^
change rm	NOOZOK
change ⏎	OMLbMH
chara	WVRMNF
chara ⏎	WVRMNF
charg	~:Bm6>
charg . ⏎	QNOXPK
charg :	QLJ]OM
charg a	YRMNMN
charg on	ZSJPNK
charg to	PJI_NQ
charg you	JLbNNL
charge	~L%^>0
charge $	hNJLMG
charge is	YKLSON
charge of	ZRLNNL
charge £ .	[NNLON
charge €	[KIUOM
charge ⏎	KIVLM]
chart	MLOOPY
chassi	N^OMOI
chassi no	N[OMPK
check	a.uJ3d
check .	YRMNNL
check for	KNaMMN
check for $	ONXNNN
check in	RIKPM^
check on	[PMMNM
check to	]SKNNJ
check up	JHMOV]
check will	ENbNPM
check will be	ENbNPM
check ⏎	HGJUMe
cheese	KLNR]K
chequ	^PSLJJ
cheque	m<}E>7
cheque .	XQMMNN
cheque for	KL]QNM
cheque ⏎	KNOXOP
cher	cRHQIH
cher parent	XLLWLM
chera	NOOXPL
chf	aHSKML
chf ⏎	aHSKML
chicken	JONRNY
chief	OGOOPa
child	ZCUHGa
child :	LKNNN^
child's	MOZNNN
childcare	NSKaNJ
children	INMNMa
chimney	HSMM^N
chocolate	KNOPPY
choir	ZOLLKS
choos	VSMTNH
choose	AeOMOO
chosen	NMKLO^
christma	O?dLKW
christma do	ONaLLK
chèque	RINSXK
chèque ou	ZONLOO
chère	HaMTKJ
cif	HOONPa
cinema	LQNOXN
citizen	OMONOX
citizen ⏎	OLOOOX
citizenship	LKNLOa
city	VSFUKS
city of	SOQZPB
city ⏎	JZNORL
civil	KKMQO]
claim	"T~BF;
claim .	EZaKNL
claim for	JLjINI
claim for the	LN[MPN
claim was	JOZOPN
claim was approv	JNZOPO
claim ⏎	SQ]ONB
claimant	ELdPNM
claimant :	KNYNPQ
clas	B}SBIB
clas .	JPYOPO
clas :	JZRTOG
clas c	OXOOOL
clas c ⏎	OXOOOL
clean	WF]PHN
clean .	LJXROQ
clean and	QZONLL
cleaner	ONNYNN
clear	tE@YIE
clear by	^NRKNI
clear fund	_LMNNL
clear the	OMLSMY
clearance	HaSRQG
clerk	PKWGNY
client	jRDGOJ
client :	ZTLMNL
client account	XNMOOM
clinic	KIBRGq
clos	",6{a~
clos .	AJE{MI
clos . ⏎	INJcOM
clos balance	MJHNLg
clos down	INOOaN
clos from	MMNOL]
clos on	ES[AN^
clos on february	NXMNRL
clos on jan	UMWGOQ
clos on january	INXNOT
clos ⏎	PIKaTI
close	WXIBOW
close of	[PRKMJ
close of busines	YNSLNM
close on	NaLNPI
close on february	NXOPMO
cloth	TKKNKa
cloth .	ULLOLX
club	~F@RJA
club de	RPLZLL
club ⏎	sODOJB
club ⏎ dear	aKKUML
cm	HJLNPc
cm ⏎	KMMMLa
cn	KPNYOO
cn ⏎	LQOXOM
co	PHaaH@
co .	TSRaS4
co . ⏎	MPTXRE
co op	PKYSOJ
co operative ⏎	PMZOOL
co ⏎	UQMFNY
co ⏎ ⏎	OIOJP_
coach	SKLMOZ
coal	SNMKOX
coat	QMPOXK
cod	NKXOTL
code	J>BK|O
code ⏎	PLNLPZ
codice	NSXOOI
codice fiscale	NSXOOI
cognome e	MMXNPP
cognome e nome	MMXNPP
cold	MMMTYM
colin	MOLZMP
collect	s(PhAL
collect it	JHUTOV
collect on	]KJMNS
collection	XLQX@S
collection agency	XONOPL
collector	YOPNOK
collector ⏎	XONNPM
college	bNTGPF
college ⏎	[MYKLH
collision	MXOOPM
colorado	ISONOX
com	LPG[KX
com ⏎	XSKONM
com ⏎ ⏎	XRONOI
come	SVCp,X
come .	DWZNMP
come again	KMNjOB
come again ⏎	NOO[OJ
come and	JUHQOY
come back	HXUJPR
come down	LPOONY
come in	OHYRHV
come in .	RKMNNX
come off	dRHPHI
come off your	_MLMNN
come on	KOJYLX
come out	eHOQLG
come out of	aKPPML
come out on	^MLLON
come through	HMS[ON
come to	agBHQC
come to a	L^OOLK
come to its	NZNONM
come to £	YLKMVM
come to €	[NMOPL
coming	^LJEUR
coming up	XNOMMQ
commenc	OYMNRK
comment	OENNNb
commission	BIoHKR
committee	WGNKGa
committee ⏎	YITOKP
common	QaLNML
community	]G[HJO
community college	YJRMNP
company	KZPMJT
company ⏎	FUINMa
compensation	BM^LNY
complet	C[GVQT
complet by	KYNOOP
complet ⏎	LSLXON
complete	@IMaIe
complete ⏎	GNMdMM
compte	[DHcCS
compte de	NMMXOP
computer generat	MSOXOJ
computer generat receipt	ONPYPK
comunidad	XMLTOM
comunidad de	XMLTOM
comunidad de propietario	XMLTOM
con	UaHQKG
concern	IIYROT
concert	SGKLEi
concert is	MLOOK]
conclud	L^NONK
conclud on	MXOPON
condition	M[JNKU
condition :	N]OOOH
condominium	XMMONQ
confirm	"CO~Ac
confirm that	DKGcNZ
confirm that the	HMK^OT
confirm ⏎	LMYUNL
confirmation	?FDOK~
confirmation of	NKOOPY
confirmation ⏎	KKIPNc
confirmation ⏎ ⏎	ONJMO^
congratulation	FFaORV
connor	MNNNM[
consideration	KHNMOd
consommation	aNKKNM
constaté	YKMWMK
constaté le	YKMWMK
constaté le à	YKMWMK
consultation	KNSMOX
consumer	YRNLOL
contact	KTNNKZ
contain	MMOOOX
content	M]LMNP
continue	H]MNOP
contract	[aGGKQ
contractor	]IMNOP
contrat	SaJPLG
contrato	JROMOX
contravention	_LLLMP
contravention ⏎	aNNMNN
contribute	]HNOON
contribution	oEJIFS
contribution $	RMOMMX
contribution $ ⏎	SMLMNY
control	L[LMQN
convenience	YOPPPH
convert	KaMOPM
cook	RNOMMX
copi	NFYNSR
copi .	LMORXN
copper	OZMSNI
copy	:JLTOm
copy of	IKTNN[
cork	RMLNZM
corn	LOKPZP
corn exchange on	NMNNPY
corner	QSJJNY
corporate	aOMQNI
corporation	UGRRNS
correct	JSMNNY
cost	|UG-BY
cost $	dMIKLO
cost of	RHcKMK
cost of your	ZKNOPN
cost £	eLJPLH
cost £ .	aNNONL
costume	aLMNLQ
cot	LLNLO_
cotisation	dBFaIJ
cottage	PPMWSH
cough	ZNNNLP
cough up	[MNNMO
could	iG8DiK
could have	NGON^P
could not	JMNSOY
could you	lQEFJN
council	Y_ALAZ
council ⏎	RbKMHL
count	XQFPQO
counter	^ENZKK
country	MZGFQZ
county	GVGW?e
county .	JaNOPN
county of	OJNMOa
couple	MOOOXN
coupon	?;DF~D
coupon expir	KLNO]O
courrier	OL_LMM
course	WSFMJX
course of	MKNON]
court	aDFn?H
courtesy	KRN[NM
courthouse	LMNOO[
cover	Wp2kC8
cover by	ONMZOL
cover for	QXNONM
cover it	KLKaOO
cover this	HPNZPO
cover to	NXOPNN
cover ⏎	[QOMRF
coverag	M]OOPH
coverage	BxNJMA
coverage is	MaOOOJ
coverage on	MXNPPO
covid	NHNNN_
cr	KKSbNI
cr ⏎	RNOYOI
credit	"d~~79
credit $	XOPNPL
credit $ ⏎	XOPNPL
credit .	JUMXON
credit :	F]RNOO
credit balance	BOS_PN
credit by	QKaMNI
credit card	aEKIXN
credit card ⏎	_NNMOI
credit for	HOQ[ON
credit limit	ZPOLPK
credit note	DfG[IK
credit of	B_KaOJ
credit of $	MZLOPN
credit on	GJZUPQ
credit to	DEjZMF
credit to your	IMTXOP
credit union	VKHPPW
credit ⏎	BYKWJY
creek	YPIRPM
crew	ZULLLL
cros	KYKKLY
cross	ONH^VG
crown	UKFNUW
crown court	MMOONZ
cruis	POONZK
cruise	UHMMbH
crèche	TMMXLN
crèche les	TMMXLN
crédit	LMNMTX
cs	LMNYVK
ct	PLNMNZ
cuenta	^FZRJF
cuisine	MJMNbL
cuota	MNL^OM
current	KhSIDM
current account	CJYMMa
current licence	PXOOOL
current read	XOPOPK
currently	GTUOMU
curry	LQNXMO
custom	FMLTN_
custom ⏎	LMMMO_
customer	NU?FJn
customer :	GNUQNW
customer no	YOOKPN
customer service	KQNPOX
customer your	L]LNOM
customer ⏎	JTKYLR
customer's copy ⏎	OOOJPX
cut	ZHMRTL
cut off	]LUKLK
cycle	^OUJKH
cycle :	ZMMOOM
d	0~:U7j
d .	MaLTKG
d . ⏎	KYNOOP
d d	NXNNOO
d ⏎	GTIWK[
d'armor	TOMLLY
d'armor ⏎	TOMLLY
d'habitation	[NNMNN
d'habitation sur	[NNMNN
d'ici	]NLJKU
d'une	KLLLeL
d'échéance	_NMJON
d'échéance ⏎	YONLOO
da	GMGUYX
dad	SYPMJM
dafür	YMPMNN
daily	_WLHKJ
damage	EZ_KMJ
damit	HILkJN
damit ist	KLKbNN
dan	ThMFHI
danach	aaDHME
daniel	YQTKQG
dank	DKFqHS
dann	LaFJSO
das	LA|Q=I
das guthaben	GLeMNL
das verwarnungsgeld	MMIbOL
dass	cPIPGM
dat	IaJTJT
data	FHdGJa
date	vq'd"q
date .	CWG_MS
date . ⏎	JMMSOZ
date :	3QRaDj
date : :	LJOaOM
date : dec	aONJPL
date : december	M[VNNG
date : february	HNTOPV
date : january	JNSMOX
date : march	OJNNOa
date : ⏎	;WPSGe
date amount	^LUGNL
date amount ⏎	_MMJNO
date de	PXNLNP
date de naissance	NZOOOJ
date dec	KNNZPN
date dec ⏎	KNNZPN
date december	VRVKNH
date description	OMKKO_
date description amount	NOMNOY
date for	cIHJKV
date for payment	^NMLNM
date is	LLMMP]
date issu	IUMLNZ
date issu :	NaONOK
date jan	XNLTOK
date jan ⏎	XNNPOM
date january	INaTNL
date jun	XROLPK
date jun ⏎	XPPLPL
date limite	hMKJNH
date of	IeBKBd
date of birth	AiIFK]
date of expiry	LvNMN6
date of issue	LaJFL[
date of join	NNZOPK
date of registration	OJPOPX
date rs	XOOMPN
date to	aMNNOK
date transaction	ONNMPX
date ⏎	pQJMAG
dated	<GI~GI
dated december	JNQYON
dated january	EMJjNL
dated november	RLLYNO
daten	JMXMOU
datum	]QVMKC
datum :	VGZSNG
datum : ⏎	VGZSNG
dauerauftrag	XLMNOS
day	Ux'"io
day .	JXTEMX
day :	PNMMZN
day and	SLMMNY
day for	_HLMTL
day for payment	YNNNNO
day is	JZNOOO
day new	LNNMN]
day new day	LNNMN]
day of	ANNJSf
day of november	MMOOOX
day you	JaRNNL
day you can	LYONON
day ⏎	UHKKP]
days	er3BFN
days .	OL=U]V
days . ⏎	RHLMTZ
days : ⏎	RXQOOG
days before	EVN^MK
days left	DjLMNK
days so	]LMNNO
days ⏎	R[LIRM
dayton	QJNOOY
dazu	MIMOTZ
db	LOOOXO
dd	KaMJKR
dd ⏎	NYQPOH
de	R]4OEi
de $	aMNLNL
de .	ReHUU7
de . ⏎	QSIPaF
de a	KTXMOM
de bic	JNNNOa
de contravention	aNNMNN
de contravention ⏎	aNNMNN
de diciembre	BFZaKQ
de diciembre de	FLWaOM
de décembre	ZNNMON
de enero	Y8[PUO
de enero .	IF^HRY
de enero de	[EPZNH
de enero y	LJMNR]
de febrero	]NLG_D
de febrero .	XQMKLT
de febrero de	OOPMcB
de h	LJNLR]
de h à	ONONNX
de la	aQKGDX
de marzo	N^QNKI
de marzo de	IcSPLD
de maître	ZMNNON
de naissance	LcNMNG
de nous	TXMLOL
de noviembre	aJJKLT
de noviembre de	aMKLMM
de propietario	XMLTOM
de que	RYLPML
de saint	SLLRJZ
de temasek	PNNXON
de votre	RXWKJJ
de €	Y0OwS>
de ⏎	SJFUI_
deadline	LJJaWH
deal	AOHE|F
dealer	MXOOOM
dear	cmQ<I:
dear customer	NaDWJM
dear customer your	L]LNOM
dear declan	YPLNNO
dear friend	MKLO_N
dear friend of	MJMO_N
dear homeowner	MQNOXK
dear margaret	]OOLMM
dear miss	BNRPQa
dear mr	SoRHF>
dear mr mulhearne	PKXOOO
dear mrs	=ZgVKA
dear ms	HXRLHZ
dear ms daniel	YQLONM
dear neighbour	PHNOZS
dear noreen ⏎	XLQONN
dear parent	_HLUJN
dear parent ⏎	YMNNNP
dear resident	PHQNTV
death	OQLNLZ
debit	~<%WDP
debit order	dNLKNJ
debt	kGHRMG
debt recovery	YNMOON
dec	h"BoMm
dec $	]MIXKK
dec .	D?U_Ed
dec . ⏎	ROYNML
dec :	KJM^KU
dec ?	]NLLOO
dec and	PJKZUK
dec to	OLLYLR
dec ⏎	X;SJ^R
december	a"eaOa
december ! ⏎	MMNNSX
december $	PMSILZ
december $ ⏎	MMUJLZ
december .	X(a_aD
december . ⏎	CEaNbL
december :	PKOLNa
december ?	_MMMMM
december ? ⏎	XNNNOO
december and	_FOHSR
december at	KNMOO]
december is	JMR[ON
december or	MLRNM[
december or january	MNNOK]
december ⏎	_I=aA]
decid	MYOOOM
declan	cUHGIP
declar	NXVNNH
declaration	JeMNOH
declaration ⏎	L_OOOH
deduct	MOTKNX
deduct ⏎	NMNOOY
deductible	MbLMNJ
deduction	MAySH>
deduction of	GMaOON
deduction ⏎	PGkKMF
deduction ⏎ basic	NNXOPM
deduction ⏎ net	MM[NON
dee	NOOOLY
deed	MJKVOZ
deed ⏎	MLONOZ
default	ZPMNNN
deferr	XNKOOR
degre	PLOOMZ
deine	HSWMMS
del	ULdIFL
del %	[OMNMO
del de	H=gF_P
del de enero	PGaIaH
del de noviembre	]KJLMT
delaware	OIOOPZ
delay	DM^TNO
delinquent	kLKKHK
delinquent after	cMMMJK
deliver	;@QpYJ
deliver :	OONXNN
deliver on	MMIXOU
deliver to	IMSZMO
deliveri	LNOOYN
delivery	XG=OXa
delivery .	JNNKOa
delivery on	LMON_K
delivery ⏎	YONLOP
delà	[QMLMM
dem	MMWJ?f
dem .	GgUJLF
dem . märz	L_MOOK
dem konto	]LSMLL
demand	[DE^QM
demand ⏎	[NLNOM
demande	LXNLWK
demeure	^MMLNN
den	deFC9U
den antrag	LaNOOL
den antrag auf	LaNOOL
den betrag	iTFKKG
denise	MRMMNZ
dental	LHDkGV
denuncia	[NLNNO
dep	LLNNO^
depart	IMM[VK
department	G^V?Ja
department of	NaXCKL
department of social	KOYOOM
department ⏎	LYMQNN
departure	HLNGOi
deposit	YB~B;%
deposit advice	J[SOOK
deposit advice ⏎	J[SOOK
deposit by	KO[OOM
deposit on	HKS_NM
deposit receiv	^ONMNK
deposit to	MN[OOL
deposit £	nOKJHF
deposit £ ⏎	^MLMMN
depot	FLMLPf
depot .	LMMNNa
dept	ZLQMNM
dept .	XMLNOQ
der	~6WC,Y
der .	aKRKNM
der betrag	iHNHMM
der betrag bis	ZNMOOM
der jahresbeitrag	cLLNLK
der rechnungsbetrag	FNLaOP
des	KDEPFv
des eaux	QKLRMY
des rois	QNLL[N
description	DPGDJw
description amount	JULMOY
description amount ⏎	NOMNOZ
deshalb	OXUKNJ
deshkar	MK^SIO
deshmukh	MMOOOZ
deshmukh ⏎	MMOOOY
desk	EaSUJN
desk .	OR[NIL
detail	VOTGJV
detail ⏎	KKMPO^
deutsche	LIVMM[
deutschland	MZNONO
deux	LSM[JO
devolución	JJbHKX
dezember	_KnAK<
dezember .	[JZKLJ
dezember ⏎	JYTNOM
diagnostic	NNOXON
dial	JXVMPL
dial to	LSXNMM
diciembre	BFZaKQ
diciembre de	FLWaOM
did	OLO[LN
didn't	XI[KKN
die	XAXg6R
die lieferung	KLJNcN
die rechnung	LKKeNK
die wohnung	JRaLNN
dies	KXMVLN
diese	ZJMJMX
diesel	aNKSMK
diesem	YLMLLV
diesmal	aKSKLK
difference	YJaINI
dinner	KaOLRH
diploma	MKRNOY
dir	MLaKNM
direct	BD]RL_
direct debit	UGIXNU
direct deposit	@LiMOO
direction	NQMMOX
directly	FLSYOS
director	VGMLMa
disc	LSJfLF
disc ⏎	MUNYOH
discharg	SFKUNY
discharge	PCRJLe
discharge summary	OJONOa
discharge summary ⏎	OJONOa
disclosure	FMUPOY
disconnection	bLNMOI
discount	[aKGR@
discount ⏎	RXOTOD
dishwasher	MRNPXL
dismiss	LNO]OK
disposal	XOONNO
disregard	AJG~M@
disregard the	EMKiOK
disregard the reminder	JON[OO
district	XDSEGe
district ⏎	_KPMMM
dit	VJaCKQ
dit bedrag	XLYHMM
dividend	@FzHIO
dividend ⏎	LN]MNN
dl	JaMMNN
do	R]CN9g
do anyth .	KLSOOX
do not	=GNjPU
do not need	HMTTOT
do not pay	GOLfOH
do noth	E^KPKV
do noth .	KNMSOY
do noth and	NZONMN
do so	aNOKJP
do the	PZNNNJ
dob	LYKJKa
dob :	MQNMOX
dob ⏎	OQMMMX
doctor	@XHSM_
document	IXJOKZ
doe ⏎	LPNMO[
doen	DPPZMV
does	HSYNNP
does not	GQXQNQ
doesn't	ZESKLW
dog	BXKZTM
dollar	IYLOYJ
domain	NYONOM
don't	TpOS8B
don't have	JPYNSL
don't have to	LLZNSN
don't let	JYTMNM
don't pay	LPN[PK
don't want	OMOONX
donation	OMMQNX
donc	IQQaLM
done	X^MQCI
done !	JK]RMO
done ! ⏎	MLYMNR
done ⏎	]OMJNP
donor	QYOOOJ
door	L;EMga
door .	NPFT_I
door . ⏎	MNMOZN
dos	]GKKSS
dose	QHMLNa
dossier	XJMVNM
double	IFHQmK
doubt	LNXNOP
down	gL:LPV
down for	YQMMLQ
dozen	KKLNcM
dr	X>MF8~
dr .	aFVDEZ
draft	]MLMNO
draw	JKbI]C
drawn	XIJLaM
driv	D~PJH0
driv licence	MfNNNB
driv licence ⏎	OaOOOG
drive	EePLNL
driver	Kc[KGE
driver :	ORXOOJ
driver license	N[NNMO
driver's	M]NNLO
drop	KHUW<e
drop off	FSMZJV
dropp	YLORMM
drove	YPNMNN
drum	UJZNLM
dry .	MMOONY
dt	iLNLNC
du	P<TiRD
du au	WLHMaL
du au ⏎	XNNNOO
du décembre	CKaZMM
du janvier	ECGg_K
du janvier au	KJMKcP
du novembre	PMXQMM
du val	HHPYMZ
due	y"?~"~
due $	zLGIM>
due $ ⏎	qMJRM9
due .	SQF^NJ
due :	VY_HM=
due : ⏎	O]OROD
due after	YONLOO
due amount	TOVHPN
due and	[NMSNI
due around	LNRLOZ
due back	KLHENn
due by	[LJXML
due by ⏎	aOMNOK
due date	~8>~H"
due date .	ONMXON
due date :	rKOJO<
due date of	JMN_PL
due date rs	XOOMPN
due date ⏎	dHH]MC
due dec	QOMaNI
due december	OLKYNR
due dt	jNNKO@
due feb	JLLCMo
due february	ILIaLW
due for	BO^JRU
due in	GJg=Ib
due in days	YOOLON
due in your	HNeLNK
due jan	JIDtLJ
due jan ⏎	JON]ON
due january	ZNGYKL
due march	JJNQJc
due on	hHHMLP
due on december	RNHUPT
due on receipt	ZOOKOO
due to	.P~AKP
due to you	GM_INV
due upon	YOOLPL
due £	OO]INO
due £ ⏎	QOXINP
due ⏎	a?@pCM
due ⏎ $	YOOLOM
due ⏎ ⏎	aMNLOO
dues	hCCdJE
duration	N[OONL
during	]MQMNJ
dust	HVLWMR
duty	YRJJLV
dwell	HeMNOI
décembre	a:jKX;
décembre .	OGeRJJ
décembre . ⏎	NIgJMK
défaut	aMNMNN
délai	YSMLOL
déposer	QYNMOL
día	VQFNH]
días	KSYKNO
dû :	KOL^OO
dû : €	KOL^OO
dürfen	MaQMMK
e	EDGdKb
e .	lEEWME
e mail	CTWTKS
e nome	MMXNPP
e ticket	LKMMNa
e transfer	LMHdNL
e v	XQSLMK
e v .	XQSLMK
e ⏎ ⏎	NJOPO[
ea	IaMQMP
each	~@c+Q@
each .	aGVHSH
each and	OMXNOO
each party	NMOOOX
each ⏎	aPLNMM
eae	MPNXNO
earlier	LVKMNX
early	=MQQbS
early bird	NKJMhH
earn	>a^MHN
earning	@CzGKP
earning deduction	NNXOPM
earning deduction ⏎	NNXOPM
earning statement	IMdNOH
earning statement ⏎	MO[OPK
east	UIKXMS
easter	GULMN]
eat	FRLOJb
eaux	OIJYLX
eaux du	QMK[ON
eaux du val	NMLaON
ec	JKNZLV
ed	MPNNNX
education	GSRLPX
education ⏎	OLOOOX
ee	<HF^Ct
ee a	LNOXOQ
ee ee	KKNaNN
ee ee ee	MNOXON
ee eee	LLOZOP
ee ⏎	IJM]MV
eee	CEJcIa
eee ee	LNOZON
een	T^JDSM
een nieuw	LaNMNL
eens	YNNNNO
effect	EcWNMF
effect .	NUUQOH
effect on	N[NNOL
effective	HaIKJY
effective ⏎	LONPNY
eft	LKcPMH
eftpo	LOOYOO
eg	NPZNMM
eg ⏎	PQZLML
eggs	VKMNKY
ei	MLQNOY
eigentümerversammlung	YILNNU
eight	OV^NKE
ein	bgCMI?
ein .	aHIMMY
ein . ⏎	YKLNNR
ein aktuell	NZNNOL
ein aktuell lichtbild	NZNNOL
eine	]XFSU=
eine monat	]NLMON
eine monat möglich	YNMMOO
einen	DaHKaP
einen neuen	NZNNOL
einfach	E^KWMN
eingegangen	IJIkML
eingegangen .	HLMcNM
eingeht	ZNMOOM
eingeht .	ZNMOOM
eingezogen	aKHULK
eingezogen .	aLJULL
einkommensteuer	QMZMNM
einlösbar	FmHLNK
einspruch	XMTMOK
el	SQLWHP
el .	R[JSMJ
el ascensor	[NMMON
el ascensor .	[NMMON
el de	GbN[FH
el de enero	UEG]KW
el de febrero	VaRINA
el de marzo	IfLJMN
el día	ZILONU
el recibo	TIK^MM
election	LJNOO]
electoral	MKNOOa
electricity	[LK@P^
electricity bill	XNLLPR
eleven	UYNLLM
elle	QbIQIJ
elm	OHSLPZ
elphin	aJMMNM
elphin ⏎	aKNNON
else	MXIWLO
eltern	PLMONZ
em	HON_OM
embassy of	XOKVOI
emeka	KaLKMV
emergency	dHPJNM
emi	]MITNK
emil	gOUDKE
emily	NNONOY
emisión	NMOMOZ
emp	LM[NOO
employ	MLRNL[
employee	?=~GLS
employee :	DJaMNU
employee name	KM_NOL
employee name :	LN^NOJ
employee no	MN^NPI
employee no .	OOZOPI
employee ⏎	LLRNOY
employee's	KKNNOa
employer	6JP[Hm
employer contribution	LMQNNY
employer contribution $	LNONNZ
employer's	MMOOOY
employment	ISFLMe
employment ⏎	MMMOO[
empty	LfIRJH
empty .	JaOOOM
en	bZN>PG
en demeure	YNNNON
en la	[MaMLC
en ligne	VXMLNK
en met	NaIIXH
en su	YJLVMN
en su cuenta	RKMYNO
encina	RKMYNO
encina ⏎	RKMYNO
enclos	HVXNIT
enclos .	ZOKQOM
encore	[QNKMN
end	auH4KD
end date	I]NMOQ
end of	acIFIH
end on	QaMOMK
end on march	RXNOML
ended	GOSWOP
endet	EaBAyB
endet somit	LaMNNK
ending	RpMA;U
ending .	ZQMIMR
ending balance	HNLMOb
ending balance ⏎	KONOP[
ending on	ZUMMJM
ending ⏎	EWUVJO
endorsement	K^MNNN
ends	1~>=~1
ends january	ONOOaJ
ends nov	O_OOGN
ends on	K[NNRK
energie ⏎	[NHTNN
energy	aWGLJK
enero	Y8[PUO
enero .	IF^HRY
enero de	[EPZNH
enero de .	UIIYTK
enero y	LJMNR]
enfant	YLMTNK
enfant :	YLMTNK
engine	N]ONOI
engineer	BOKOJj
england	ILNXNW
english	QFMJNc
enjoy	P^IYHG
enjoy the	XIK[NK
enough	[MRHNP
enough in	YONMOM
enough in the	YONMOM
enrollment	NLOOPX
enrolment	YILMNX
entitl to	ITYLNQ
entre	OMVJKY
entre le	KRXLLR
entrichtet	QNXMOM
entry	WTOQOG
envelope	_KWLKI
equal	ZMMLOQ
er	VQFOLW
er janvier	YLMSMN
ere	NOOYOL
erfolgt	JL^NMQ
ergibt	YKSKNP
ergibt sich	]LQLOL
ergibt sich eine	XMRMOM
erhalten	6?apOK
erhalten sie	IN]NON
erledigt	IJRdMJ
erledigt .	GMT^NL
erreur	ZHK[ML
erreur de	]KLRNL
error	FQPaMK
es	;OXWI^
es bitte	YRMLNM
es ihnen	NLaNOM
es ⏎	MPNNNY
escrow	GO]POM
essensgeld	]MLNNM
est	F<VsGO
estate	LL_LLQ
estate of	JKaLNQ
estate of the	NLXMOR
este	IMNYSP
estimada	OXG[LJ
estimado	KZZQLC
estimado vecino	YSLMNL
estimado vecino :	YSLMNL
estimat	UVOELT
et	EVUYJM
etwa	JQdLKJ
eur	~.ZR8=
eur .	]KQMOJ
eur . ⏎	YNNOPL
eur ⏎	iDXK?P
eure	WLXNKL
euro	uCORN9
euro .	aEUMXF
euro . ⏎	UHWMXG
european	PXOOPJ
even	UCEVKb
even .	RLLXMQ
event	JIYLXP
every	0a9MyU
every month	N[NQMK
everybody	QOSJH[
everyday	LSNNNX
everyone	S]MJTE
everyth	HJOK]V
ew	PIOQOX
ex	LJNVOX
exactly	KKMRO[
examination	ZBSCMa
examination form	YLOMPO
example	EfJINT
example ⏎	I^MMNR
exception	gFNPKK
exces	LTcJLF
exchang	NMN[LP
exchange	EKIR]Y
exchange on	LRMNOX
exclusion	OXPPPJ
executor	NLYMOQ
exit	KXNLNU
exit fee	MZOOOM
exp	DaRHWK
expect	JM~AGC
expect to	JMXNNU
expens	HTeGNJ
expense	N[MWOD
experience	K_NTPD
expir	?~34w"
expir .	OMNNZO
expir :	IZMM_D
expir : ⏎	L^NNTF
expir on	HvFJMF
expir ⏎	HWLM^I
expiration	HdLKUG
expiration date :	MYONWF
expire	<~CCZE
expiry	?~GLI"
expiry date	IzLLM7
expiry date :	MbNNOG
expiry date ⏎	MXOOOL
expiry ⏎	M_OPOG
expo	NLOOZN
export	HR_LNN
expres	OLO[OL
ext	XPOOLN
extend	GuILLB
extend it	K_MONL
extension	Q_QJMH
extension .	ZSNMNJ
extra	2KhUi=
extra .	LLPO^K
extract	MMOOOX
extraction	MMM^NL
eye	NGJKNh
eyes	RbOMMD
f	6m<T8u
f .	aKORNI
f ⏎	BQHaJ[
fa	GINQMd
factura	NLXINW
facture	[>EuDI
facture du	bNJINN
facture n	WKKaMI
facture n ⏎	XONMOO
factuur	RLDfKM
fail	lQOIKA
fail which	aSLLNG
fair	EKaLMa
faire	[KVILO
faire parvenir	]NMLON
fait	KTJISa
fall	x@?RRF
fall away	JTN[NL
fall due	dMKKNJ
fall due on	ZOMMON
fall on	_GPLSK
fall to	ZNMOOL
fallen	aMNNOL
famili	]GOKIY
famili who	ZMOOOL
famili ⏎	NLONLa
familie	Ke[GJD
famille	LQNYOL
family	YaCUW;
far as	NXOPOM
fare	NEL]YK
fast	F[IJM]
fast .	LROOMX
father	QLMNOY
father ⏎	OJOOOX
father's	MCOROa
father's name	NDORO^
father's name :	OFOSOY
fault	GXK_MJ
favour	KQXOPN
fax	DLKVMa
fax :	GKMVN]
fax : ⏎	HLMVN[
fay	OYOPOI
fay ⏎	OYOPOI
fe	HJNVM]
feb	_Q96mT
feb .	K^FMI[
feb . ⏎	QFJQUX
feb ?	[OMNNM
feb am	ULXMNL
feb and	QOJKaJ
feb at	OMOOMZ
feb for	OIZNKU
feb mar	XLNMNS
feb to	LIXL]K
feb to feb	MMSM^H
feb ⏎	gULBa:
febrero	]NLG_D
febrero .	XQMKLT
febrero de	OOPMcB
febrero de .	VRSITH
februar	EKR=hX
februar .	LVNKYK
februar auf	OMYNON
februar und	MJLNeJ
februari	7RUDnO
februari .	H]VLLL
february	a#DFho
february !	ZNMNPM
february .	EWf5PY
february . after	MXOPNN
february . if	KXNONS
february . you	IaMRNK
february . ⏎	a9X5Xa
february :	QESPI^
february : ⏎	OMOOMY
february ;	QOJLN]
february ?	XPMNMQ
february am	JLMONa
february am to	MNOOOX
february and	GCHNhY
february and february	?FKMiY
february and march	FOK[OU
february and we'll	UHLN]L
february at	P@TIHk
february at :	KNNON[
february at the	YLRMLQ
february between	NMOONY
february from	VGNOLZ
february has	LMMaOO
february has been	LMMaOO
february or	aOKNLL
february or the	aMMOOM
february to	QGLLaT
february £	YNLVOI
february £ ⏎	YNLVMI
february ⏎	eAJPNR
february ⏎ your	[HKNNV
fecha	_FELJa
fecha de	ZGHHLd
fed	JM_NOM
federal	KDNKMk
federal income	LMQNOY
federal income tax	LMQNOY
fee	~&?~W"
fee $	kIETIJ
fee $ ⏎	gJGSKI
fee .	WFGUZM
fee . ⏎	SMMNXM
fee due	HNUeMD
fee is	_ILROL
fee is €	YLNOOO
fee of	gJUOK?
fee receipt	MNOZPL
fee rs	UJXLON
fee rs .	[LNMPO
fee ⏎	GNVYVF
feel	NNOPYL
fees	~:CY<E
fees for	_MLULG
fees ⏎	^KLSNK
fell	ZPMNOM
fell due	aLNNOM
fellside	IOWNXK
female ⏎	OLOOOX
femi	KMXKKZ
femi ⏎	LORMLY
fenc	XNNOQL
fence	VR^QM;
fence weld	YPaKOB
fence weld llc	[QTNOC
fenwick	PMMOOX
ferreira	VRNTOG
ferry	RaNNMI
festgesetzt	]LQMOK
fetch	LUJIN^
fetch it	LLNOP[
fever	QKNOOX
fibre	NGOO]Q
fibre has	NMOOXO
file	XnBEFM
file .	[OLMON
filed	NKMNOa
filing	bJQIMM
fill	BIKJTm
fill in	JLUNNZ
fill in the	MMNON[
filter	GNNFNg
fin	DwOAa9
fin de	IaWLNJ
fin le	IVLLaI
final	]/[gII
final balance is	XNRLON
final bill	ENN_OQ
final day	LKNN[Q
final day for	NMOOXO
final demand	SMJaOK
final payment	aLLPOM
financ	ILNPPa
finance	iJR@LO
finance ⏎	aJOMNL
finanzamt	NLYKNS
finch	OPLLOY
find	JFRSRY
find a	HMTNRW
find it	LHQSVR
findet	LKUMNZ
findet am	LKUMNZ
fine	~E8aAB
fine and	XONOOM
finger	[IPOON
finish	Ev9DfB
finish on	NkHKNF
finish on feb	NYONMO
firearm	M]NOOJ
first	S"q*y_
first .	MXSNNL
first month	SESMaL
first name	LPNNOY
first of	[PLMNN
first one	XQNOOL
first payment	TK_KNH
first payment at	MN[OOL
first payment on	[OLMON
first three	NLNO[N
fiscale	NSXOOI
fit	Y[MPMB
fit a	YNNONN
fit a prepayment	YNNONN
fitnes	N^NQNG
fitt	QH@ToD
five	?oaJCI
five year	GiMNLJ
five year .	K[OONL
fixed	^hFEJF
fixed rate	HZMORP
fjord	MNNN]L
fk	NNYNOO
flat	K]MASW
flexible	MXNTNK
flight	JEWDRe
flood	FSTNMX
floor	FLQKHi
flower	LMNONa
flower rota	LOOONX
flu	KOLKMa
flue	TOLXMK
fluid	NOOLPX
fly	BoJQHK
flyer	KQNN[L
flying	NNMNZN
fo	LQMONY
folio	INOMP^
follow	iB?aDV
follow :	MHUNOX
fond	ZNLKNS
food	VS@RKZ
for	GS<4~F
for $	ASTGkF
for $ will	JNZONQ
for %	KHNNeK
for .	_KMKLS
for :	PaIaJA
for a	=]BLcU
for a new	MZOONM
for a year	K]NOQK
for an	MLMMM_
for another	XaLMLF
for anyone	JLOOaM
for anyone who	LNOOZN
for apply	MOOONX
for apply to	MOOONX
for april	KOQOMY
for by	JNNbLL
for by february	NON]LL
for days	JUKKaJ
for delivery	DKMVZT
for feb	ZKSMMN
for february	MJJaNP
for has	OMPaMJ
for has been	KMP]NN
for his	LXOOON
for information	LKMMOa
for information ⏎	LMNNOa
for is	aLNNMK
for it	VBkMIH
for it .	JN]NON
for jan	[IYOIL
for jan .	ZMNMPO
for january	TFHaLR
for jury	LLOOO[
for jury service	LLOOO[
for lett	MYOOOM
for march	XLNOMR
for month	N_KKTJ
for new	ISNMaN
for on	NLKLfI
for one	MZKMUL
for over s	NMOOOX
for paying	COMcOO
for payment	aIF^JG
for payment by	JOM]ON
for payment ⏎	aNMMOM
for six	LXQOOM
for some	NMOOOX
for tax	NMOOOX
for that .	NNNXOO
for the	g2^V9Z
for the current	NYNNOM
for the first	VIHJ[T
for the month	SJ]PMH
for the price	LGNMhK
for the whole	LOOaNM
for the year	^HKTPK
for this	M_PJPI
for those	MLROMZ
for twelve	K[SOLL
for two	=~OGG3
for two year	LaNNQF
for up	MITOOX
for up to	MITOOX
for week	KSNLNZ
for which	XQKNON
for work	JaZHNE
for work ⏎	N_OOOF
for year	OYOOOK
for you	[OoF?B
for you .	KO_MNL
for you ?	[RLKLP
for you to	WSFTNM
for your	hH8LKa
for your information	KKMPO^
for your record	MLIUN[
for £	LS?Ns@
for £ if	HNLNbO
for £ ⏎	NMONZO
for €	SHQUTL
for ⏎	FJLXVV
force	KbLMMM
force until	NZOONL
foreign	JaMNOK
forfeit	YVMMMH
forget	CSJkKJ
forgiven	GOLfML
form	2EF@>~
form by	NLOOOY
form to	IQTLNX
fortnight	]TLMKL
forward	MHMSKa
forward ⏎	MNNNOY
found	SaPTKB
found no	MN[NNN
four	KYQLWI
four week	UPXNMH
four year	LXNSOM
fourth	YOMNNN
fr	FGMLNm
france	QJMRMY
france ⏎	PIOMN]
franchise	YNOPPK
frankfurt	LNONO[
frau	XUOg<A
frau brandt	LZNQHT
frau brandt rawcliffe	N]NMNL
frau brandt ⏎	OPQKKY
free	%D%,~.
free .	OUHQYI
free for	SHNNZN
free hear	LLOO]M
free hear test	NMOOYN
free of	JNXMLW
free of charge	LRYNNM
free on	L[ONMN
free to	B_LNaI
free with	OMOOXN
free ⏎	PHLMgI
fresh	OaKMML
freya	dKLLJN
fri	DF@hDj
fri dec	TMKMMY
fri jan	KLKQN_
fri ⏎	NNOOMX
friday	RA~B>N
friday february	NNaNNI
friday february .	LOaNNI
fridge	HKROMa
friend	CQGVeJ
friend of	FHJUfM
friend of the	IQMVYK
frist	YYFRKJ
from	"W:/~z
from $	ILLMaQ
from .	OLNOOX
from . ⏎	QJOOOX
from :	EbR[HE
from account	JQXONO
from am	MNOOOX
from april	C[NMJ^
from april your	MJQOOZ
from date	MMNOOY
from date of	MMOPPX
from december	VOUFKV
from february	OQ@LV_
from february .	KOHK_U
from february to	LMOOYQ
from february ⏎	ONNOMY
from jan	HNVRRP
from jan .	LKXNPS
from january	FUKB_Y
from january to	KRMOXO
from january ⏎	HNTNTT
from march	UFOMMa
from march .	YJSONM
from midnight	OKNNNa
from november	GK^SKR
from october	JMYOOR
from pm	NLOONY
from r	MONO_I
from the	]SFFJZ
from then	O[NNNL
from then on	PYNNNM
from to	P]GGQT
from to ⏎	TaLMNG
from us	LIYNQT
from you	bZ>RLH
from you .	TTHQNR
from your	{]6S?@
from your bank	[SLNMJ
from your card	]JKSLN
from £	>RIQqE
from £ .	GRNMaL
from £ to	OSOWFQ
from ⏎	M^NNLN
front	gSPHN@
fuel	RKTK[H
ful	NKNPOZ
ful ⏎	NKNPOZ
full	L^Lj>@
full .	IRJPOa
full amount	[ONMKO
full fibre	NMOOXO
full fibre has	NMOOXO
fully	>MMpSE
fully paid	HOMfLJ
fund	uOZA=D
fund $	]OMNNL
fund $ ⏎	]OMNNL
fund .	YMMNOQ
fund ⏎	KI[KLY
funeral	YLHZNK
funeral director	]NJOOM
further	YDJfKH
further notice	ZMNNPM
further notice .	ZMNNPM
fällig	b;Fa7d
fällig .	ZZHKML
fällig am	g?K^EL
fälligkeit	NMFaLR
février	aZ/5nS
février .	Nb=JNa
février . ⏎	KRHNRZ
février au	JXMMVM
février à	RGMLMa
février à h	PKONN[
für	m^H8OG
für ausbildungsförderung	NL[MON
für ausbildungsförderung ⏎	NL[MON
für das	]PJNNM
für den	VVMUME
für die	aMQIKS
für sie	I[MNNT
g	<JBSSr
g ⏎	GJOSO^
g'day	KZMORN
ga ⏎ ⏎	PMONOX
gal	iIJJPJ
galette	LJHXaJ
galette des	QNLL[N
galette des rois	QNLL[N
gallon	XOPOLO
game	P_LKVE
garage	[VKNIN
garantie	KeRKKH
garden	VJITKZ
gas	SX;WHa
gas main	NMOPOX
gas safety	N[MLNP
gas safety record	K^NOOK
gas ⏎	OYMTMK
gate	YXMGQJ
gate .	XZSIJH
gate code	YKNQMP
gave	FZWIMS
gave on	MNNON[
gave you	L[OOOL
gb	LbOFVH
gd	NNONMZ
geachte	WMSHLU
geben	aOJMNP
geben sie	XLNNOR
gebühr	[NLMNO
geehrte	GTXUFS
geehrte frau	DP[VGU
geehrte frau brandt	RTIJL[
geehrter	aZONHE
geehrter herr	aZONHE
gegen	^KPLVE
geht	ZMQLOL
geldig	E^IJ_K
geldig tot	FYIKaL
gemeente	KUPXKN
gemeindesteuern	]LUMNG
gemeindesteuern ⏎	]LUMNG
general	;dJSQT
generat	VRMSOH
generat receipt	ONPYPK
gent	NMK^LO
gern	QZLMOM
gesamt	^MLLNP
gesamt €	_NLLNN
gesamt € ⏎	_NLLNN
get	>2h;~/
get a	IJSPbI
get it	_PMKML
get the	JQULXM
get them	LHSNWT
get £	KLXNWK
gets	lJQLMA
gett	G[SKTL
gezahlt	LKgLHM
gg	MXNMMR
gibt	HNLMYX
gibt es	JPMNYQ
gift	4~Bb8>
gift card	?fPVJK
gift voucher	LfLMHN
gilt	KYMNNR
girl	ZFHcJK
girl hostel	TLLYNL
giro	XNLNNQ
give	AqKJGQ
give blood	MNOOMZ
give it	HUUULL
give us	KYOONP
give us a	LYOPNO
give you	XJSHZI
given	]a@DOP
given name	MiNMNA
given name ⏎	O[OOOH
given to	PLNNYO
giving	HNbHUL
go	jM'ReK
go !	YMFZMN
go ! the	ZNGUMO
go .	SNITXJ
go ahead	GNMZWM
go ahead .	JLM[TN
go on	SXJORI
go out	KNMKSa
go out on	OHOMR[
go to	OEMRLa
go to the	ZMNOON
go to your	MHUNPY
goes	RFiFVC
goes back	GOVJaK
goes back to	MTYMNK
goes on	HQUTON
goes to	pBWJKB
goes to the	UKXNNL
going	FdVM[7
going back	JMaNMN
going to	XOLSOL
gold	aONOPI
golf	M^JTLI
gone	<jUTR?
good	:~4WQ6
good for	DeLMUI
good news	OLXWLI
good news about	LLXTOM
good order	NOOLPX
good sold	MNO^OH
good sold are	MNO^OH
good through	IZLN[G
good until	JlKHKL
good until january	RbNN@P
got	6N[q>R
got it	VJJ]NL
got your	EMRZKV
government	CYKSNX
government of	K_LJNR
government of india	OMOOOX
grab	GTML^N
grace	aQMJNI
gracia	ZRMMML
grade	iMOMKC
grade :	XNOOON
grand	KJNPVX
grant	AheGO=
grant .	SZMNML
grateful	[MMNON
grati	FVHJpB
green	UaENOG
grey	FOLWN[
groet	J^ULLK
gros	DFzJIH
gros earning	NNZOPL
gros pay	JNaNOJ
gros pay ⏎	MNZOOM
ground	ULHIP]
ground rent	_MMMMM
group	KQHNKb
grove	LLNOQZ
grower	KOaOOL
grown	WGSMLU
growth	KNLNO]
gruß	JdKMNK
gruß ⏎	M_LNOL
grüße	LXKVMN
gst	U;?~R#
gst %	OQMcMB
gst % ⏎	MPOaOJ
gst :	MMNaOH
gst : ⏎	NOOYOL
gst id	LNNcNF
gst id :	NOOZOJ
gst no	QNOaOH
gst no :	NNOYOL
gst reg	MNN[NM
gst summary	JMNeNG
gst summary amount	NOO[OJ
gst ⏎	TEK^RL
gstin	LPOLPY
guarante	JZMOLS
guarantee	PmMMAG
guest :	OOMLOZ
gunsten	PJaMMK
guten	QVLZKI
guten tag	QVLZKI
guten tag frau	NUI]MK
guthaben	2Hs^JJ
gutschrift	HLbMLR
gutter	GNKRaM
guy	YQNNOK
guys	ZMNNON
gwen	JLTML]
gym	RLLL_K
générale	TMMLNX
gültig	?vDGWJ
gültig bis	LZMNWI
gültig vom	IaKLTK
gültig vom bis	IaKLTK
gültigkeit	K]LLNQ
gültigkeit .	LYMMOR
h	j)7d<v
h .	PEKNGj
h . ⏎	PJNLM_
h à	TMNMMX
h à h	ONONNX
h ⏎	SCPDGp
ha	GI^aLJ
haben	NaaPFC
haben . ⏎	SLKXNO
haben sie	KMbLMM
haben wir	PaJQNJ
had	[V>ESY
haggi	KONNYQ
hail damage	LOXOOO
hair	WYNOMF
hairdresser	XNNONN
halben	LMMMdI
halben prei	LMMMdI
half	~/<Is)
half of	RNNYML
half of the	XONNNN
half off	KMOO]M
half price	OMIGnF
half price .	PNONXM
half year	aJKLMR
haliford	XOMNRL
hall	aU=AIh
hall ⏎	aSLLKO
hallo	G]aTFB
halv	ZNNKNQ
hamburg	MLNNO[
hamper	JLPMTY
hand	aVRKCK
hand it	MR_MKJ
hand out	SLKNOY
hand your	K[TMNJ
happen	eNKJMJ
happy	WkWG2N
happy to	YPOOML
harbour	LaIRQH
harbour office	MQMYOM
harbourmaster	SMLXOM
hard	XHMNNV
hardship	XNNTOI
hardware	LMNZVJ
harriet	MNOOOX
harrow	MNNOPY
has	CRV~%M
has a	JERMPc
has been	/6[~>Q
has been receiv	^MMMOK
has come	HOPSSR
has gone	LXMSOM
has not	YPNKOP
has not been	XNOKOQ
has paid	MPNZOL
has to	a^BJJL
has to be	aVDKLN
hasn't	eYGJIH
hasn't been	VYKLLM
hasta	UaIGVD
hasta el	XaKHSH
hasta el de	Q]LKSH
hat	^IVXEF
hat sich	SLL^LJ
hate	K]MOPL
hausverwaltung	UFeJKJ
haut	OQXNOK
have	_tHA;I
have .	LM[NOM
have a	[JDTLW
have agre	KNXOOQ
have been	<MFoUN
have been due	FMOaON
have coverage	LZMOPN
have it	O[YJKG
have not	ZLMNNP
have noth	IPOZPO
have paid	JOYJOU
have receiv	OIZNNS
have the	KOaGNP
have this	XNNNON
have to	Y^FNLH
have to be	KZKOOR
have to do	LLXOOQ
have two	LLOOZQ
have you	OMMO[M
have your	eHKKRL
haven't	TeFKKL
haven't paid	[NMOOL
he	PFaRDS
he'll	INUMMZ
he's	RNXMNM
head	]WLTKA
head up	O_MMKM
health	F[PDAi
health form	NKMON]
health insurance	OaONOH
health medical	SLKNOX
health medical scheme	SLKNOX
health ⏎	SOLMNX
hear	=bESUT
hear from you	MXNNTL
hear test	NMOOYN
heat	ELZRUN
hebt	PPPZKK
heeft	HPQ^ML
held	I;XHcY
held in	LHMOU[
held until	SINOYN
hello	RV^H?S
hello mrs	HQRXON
help	PQSFRS
help ⏎	XOOMON
hendrick	HM[KNW
hendrick ranch	IN]LOQ
hendrick ranch partner	IN]LOQ
her	[WEPGR
her by	KXOOMQ
here	nFW?TB
here by	cLKMNK
here's	a>THaF
here's a	RJNOYN
here's how	VIZKNM
hereby	LFLMNh
herein	MJQQOY
heron	HSQMST
herr	XwOG>=
herr adomeit	KXSNNM
herr adomeit ⏎	KXSNNM
herrn	GQLXNU
het	aYQH@M
het bedrag	UK^IML
het niet	ZNNMON
heur	XMONOO
hey	S_MRMB
hg	NXOPPK
hgt	NZNNNM
hi	wTZJ#M
hi all	ZRONMK
hi anneli	TVGMLV
hi anneli your	MRNLOX
hi margaret	QNJZOO
hi tanvi	aILOLN
hiermit	SaILMO
high	KGKKWa
high school	KKOROY
high school ⏎	NNOOOX
hill	VEFLU^
hinge	YNNMLR
hire	n_FDM<
hire £	gNLHLK
his	TSJ[HM
hiya	EUSURL
hm	MMLNOa
ho	LYNUJN
hoeft	CJOkML
hoekstra	GaJaLK
hoekstra ⏎	GaJaLK
hold	Q>bNMT
hold for	MMNNNa
hold it	YIRNSK
hold your	ZOQNNJ
holder	KeiCD@
holder :	NfRJJE
holder ⏎	HIbNLS
holder's	OZPOPI
holder's signature	OZPOPI
holiday	KCpKNI
holiday .	PJ[MNQ
hollow	XMQPLM
holloway	NYRNPJ
home	SHAPU_
home .	THPMMZ
home affair	NKOOOZ
home and	XNNOOM
home in	HPQVLU
home ⏎	YRLMLN
homeowner	PUNO[B
homestead	IQXNRN
hon	XQKRLO
hon .	YQKQLO
honda	NOONOX
hope	UJQRGX
hope to	KPPONX
hora	POMKMa
hospital	I=AcCs
hospital ⏎	UDJNKd
host	S]MLNJ
hot	I]TNPH
hotel	PQYLOK
hotel ⏎	QLWFSS
hour	LQd9I]
hour late	JOYOPN
hour of	PTUMSF
hour or	NKPPOY
hour rate	NNYOOL
hour work	LOXOOO
hour £	YONMON
hour ⏎	aLPMNM
hous	PJkDQF
house	VNVM_<
house .	QOLQXJ
household	VGLILb
householder	NLOOZN
householder ⏎	NLOOZN
how	XMWIIR
hr	DSeFLS
hrs	NM[GKX
hrs ⏎	OM[KMR
hst	XNOMQN
hst $	YNOMNO
hst $ ⏎	YNOMNO
htm	NLOOOY
hub	XOONOM
hugo	RJNMNZ
human	NMOOPX
hundr	HJR[LU
hurry	UJJM_K
husband	LZNOOM
hydro	YNLQON
höhe	KM^MON
höhe von	KM^MON
i	ldeD&A
i am	DNXONY
i can't	XPONNM
i don't	XPNONM
i e	ZMKQRJ
i e .	ZMKQRJ
i have	SNMNLX
i know	YNONOM
i need	ZONONL
i owe	EOcLNO
i owe you	EOcLNO
i will	LQYNOM
i ⏎	LQMYMP
i'd	dNNKJK
i'll	B>}JLN
i'll put	LK]OON
i'll put it	LK]OON
i'm	]JiP?A
i've	dRJYEB
ib ⏎	O]QOOE
iban	PIXHNY
iban :	RMNKOX
iban : de	PNNLOX
ich	aWKIHQ
ich den	LaMNNK
id	5JEPD~
id :	=DOQLs
id : de	MOONPX
id : ⏎	FKQYNX
id ⏎	GZQRLQ
identification	JPLLLb
identity	LPMMM]
identity card	NMONNZ
identity card ⏎	OHOOO[
if	~a""rc
if it	VQXKKK
if it isn't	MQXNNM
if it's	Q]NMMJ
if not	YJJI^K
if paid	]NMLNN
if that	[JMNNQ
if the	_aJOHD
if this	aFIMNU
if we	MaNLQI
if we don't	L[MNNO
if you	0]?*{n
if you book	JMMO]P
if you can	QMMNOX
if you can't	MJOOM^
if you don't	K^MOKP
if you order	LLNO^M
if you sign	LLNNaO
if you want	UOINMX
if you'd	KGQKOd
if you'd rather	IHUMMa
if you're	cQHJIQ
if you're out	ZNMOON
ifs	NNOOZL
ignatiu	OL[MLP
ignore	FKJrNE
ignore if	XOOLPO
ignore the	BNMfON
ihnen	7=~TNH
ihnen am	KKXVOL
ihnen bis	DKkKNN
ihnen wird	]MMNOM
ihnen wird vorgeworfen	]MMNOM
ihnen €	GLdLOO
ihr	1~o>>G
ihr konto	DKnLKM
ihr konto .	JM^NOO
ihre	EgaS:K
ihre kündigung	M]MNOM
ihre zahlung	PMMZNN
ihrem	MJaGTS
ihrem antrag	LMaNON
ihrem konto	aHVMMK
ihren	ONaIQL
ihren gunsten	HLcMNM
ihrer	@dMXPG
ii	PHTLM[
ik	OMOONX
il	UcWCIF
illnes	MJTOOX
im	GVV?[S
im neuen	NNYNNO
imag	MMOOOY
immediately	KOOOOY
immigration	PGLJOd
immunisation	MMOONZ
imogen	KQZONM
impayé	aMNMNN
important	QPKKN[
importe	aFMWJK
importe :	[MRKMM
importe : €	[MRKMM
impos	YNNNON
in	V=IBLv
in !	OL^LNM
in .	RCLPXV
in :	[LNONN
in ?	MMXOVI
in a	TMHWWI
in accordance	LLOOO[
in accordance with	LLOOOZ
in addition	LQMOOX
in advance	eRJOMD
in an	ZMNOPL
in and	VWISNH
in any	HRNPWR
in arrear	]KKMNQ
in at	PSJLPX
in by	eJCQUH
in credit	LEWaNJ
in credit .	LONYPN
in credit ⏎	GNTZON
in de	GTHU[L
in der	QJSOLX
in die	O[JMMR
in effect	OYPPPI
in england	JOOOPY
in error	KNS]OH
in force	LcLMMK
in force until	NZOONL
in full	IWCrEF
in full .	JRJPOa
in good	WKLJNZ
in good order	NOOLPX
in hand	JROYOM
in höhe	KM^MON
in höhe von	KM^MON
in ihrem	MLNOOZ
in january	ZNJNSM
in on	ECIhRU
in one	]NLRLJ
in our	WLZIIQ
in solidarity	NKKXMV
in the	L/Y<Q~
in the account	aNLKOJ
in the app	KPZTLK
in the draw	JN^NOM
in the hall	NNOOOX
in the magistrat	XONOOM
in the mail	AMaVOL
in the post	JNR[NM
in the week	KPMPPX
in this	NLMQNZ
in three	[NONOK
in total	YKNQOO
in touch	MOXNON
in touch .	MPXOOM
in two	UQULPH
in writ	GUMNM]
in your	"f~8d#
in your account	DKjINP
in your area	KOMO^L
in your bank	FJoLLI
in your favour	KQXOPN
in ⏎	RMJNMa
inc	JCMI[c
inc .	OGPINd
inc . ⏎	NKPLNa
inc gst	JNOP[N
incasso	ZMKULN
incl	ZHL[SD
incl .	TLMXSH
incl . gst	OOOYOK
includ	LYKQaD
includ .	STSIYE
includ . ⏎	YNMMQN
includ in	LOVXOH
include	RHKMVY
inclusive	GPMfNI
inclusive gst	NOOYOK
inclusive of	MOOYON
income	I?WGKn
income tax	GEOMNj
income tax withheld	MNKOO[
income ⏎	LKONO]
increase	IRXOOO
india	MKMMN_
india ⏎	OMNMOZ
ine	IPMKO_
info	ISMPMZ
informamo	RYLPML
informamo de	RYLPML
informamo de que	RYLPML
information	=;DHJ~
information .	PKNQOX
information only	LMMQOY
information ⏎	JEKIMp
information ⏎ we	MLOPOZ
infringement	OML]OL
infringement ⏎	NNMZON
injury	MXOOON
innert	]LUMNG
innert tagen	]LUMNG
inside	JRKaON
inspect	D[RSMP
inspection	JXXIGV
inspector	NXNNOO
install	MVLL]H
installment	nKCQLG
installment $	aNHTMM
instalment	~/7qE9
instalment is	]LLNON
instalment of	MEGsPD
instalment ⏎	^NNLML
instant	JLWLXO
instead	IKHUUZ
instruction	HaRTLJ
instruction for	PNXOOL
instrument	NKONO[
insur	B~EFQ<
insur :	GcLMON
insur person	OXOOOL
insurance	A~J-ID
insurance :	NZOOPK
insurance company	K]LNOO
insurance number	LLQNOX
insurance policy	KZNOOO
insurance ⏎	@w[HG@
insurance ⏎ certificate	NZOOOK
insurance ⏎ claim	IM^NNP
insurer	NiDSLG
interest	tEo.@J
interest $	XLPLOP
interest .	XMNONP
interest accru daily	XOMOON
interest added	LNNLO^
interest payable	JM[ONP
interest runs	[NKOON
interim	SNZMLL
internal	MLNQOX
international	MOLZNP
internet	WQWGPI
interruption	MMONN[
interviewer	MJNON^
into	JafAMF
into your	@MpKMK
into your account	GNaNON
inv	bFIgG@
inv no	LNNZOO
inv ⏎	dMHQNH
investment	HNJNSa
investor	HMbNMN
investor ⏎	HNcNMM
invitation	OKMM]O
invoice	~+*~:+
invoice date	kRK;NO
invoice date :	aMMEOQ
invoice date ⏎	ZOOKOM
invoice due	GNNjNE
invoice for	cLLNMJ
invoice no	aKKKNU
invoice no :	VLMGO[
invoice number	SMMIO[
invoice number :	GOOMO_
invoice number ⏎	YOOLPM
invoice ⏎	yF?VGF
invoice ⏎ invoice	CTNMO_
invoice ⏎ ⏎	aNMLON
ironbark	KNPPYN
irs	PLMOOY
is	ewMU"a
is $	VR[INE
is .	JKTNOZ
is a computer	MSOXOJ
is about	M]OOOJ
is about to	NaOOOJ
is an	KZMNNR
is an offence	M[NONM
is attach	JPQaNK
is available	XOOOOJ
is being	EK]MTR
is book	OPLNNY
is cancell	KNOYOP
is clos	@NJcNW
is clos .	ENLeOM
is clos on	LMNNO]
is coming	XSPMRF
is due	DKX4F~
is due by	LONNPY
is due on	MNMMPa
is due to	HRaNPM
is february	_NRLKJ
is february .	YQMNNM
is for	OKLMN^
is free	PGNN_N
is free for	SIONYN
is fully	JON[ON
is going	TP[MLI
is good	GgLMLL
is good for	MZNOOM
is good until	LXOOOO
is held	KIMRXV
is in	FP[PPO
is in force	NZNOOL
is in the	MJ[VLL
is includ	NOZNOM
is lost	N^LMMO
is lost .	QZMNNL
is nearly	O]QMMI
is need	SLKaNK
is not	?PQaLT
is not a	DIUZNV
is noth	DMUYOQ
is noth to	FNWUOR
is now	NEPbMN
is now clos	IMJcOM
is off	TVNSNH
is on	HG]BaQ
is on its	NIlKMD
is on the	NLMMYR
is only	OaMNLM
is only good	MXOOON
is over	ObMMNH
is over on	K[OONO
is paid	KXQPOM
is paid up	J]LROL
is payable	SMUVLH
is r	VLKZOI
is ready	VDJMNa
is ready .	RLMNPX
is receiv	ZLNNOO
is still	[ROKLM
is the	H_HQLT
is to	c;SJJ[
is to be	cJLMNL
is to certify	LATMOc
is up	N]JTQF
is up on	JaNNSJ
is up to	NNM[PM
is valid	HaMUNH
is withdrawn	PMMYOM
is your	9ViITI
is £	tAIIJN
is £ .	]KLMNP
is £ and	[KOONM
is €	hIJNNJ
is € .	[LMOON
is ⏎	NJNSOX
ish	TNNLI[
island	OKMMZR
isn't	aQXCJN
isn't a	NNOONX
iss	N]NNNK
issu	HqIKOC
issu .	OMNYOO
issu :	LZNMOO
issu for	HTNNYO
issu in	MVO]NC
issue	Zy@=KE
issue date	UcMJNC
issue date :	OaONPH
issue date ⏎	UYONOE
issue ⏎	NcNMNE
ist	a]I{-1
ist am	aIAeJK
ist am .	aLFZLM
ist bis	PaOLNK
ist damit	HMTZNN
ist der	XLSLON
ist nicht	GXFeMI
ist nicht mehr	GTL^OL
it	~~}/",
it !	RJMSKY
it .	AlE[FM
it and	ZRMNLL
it back	?aXSKO
it back by	FU[NOM
it by	bFa<BZ
it by .	]KLNOO
it by february	MKUMMY
it can	JSLN]M
it can be	JRLN]M
it for	LYRHUL
it from	RTMNVH
it goes	OO_KJN
it goes to	PNXNNM
it in	UL^NGL
it in the	XOONOM
it in your	FMeMNM
it is	CSQDPd
it isn't	IQaMNL
it look	YKNQNN
it on	QHdSIF
it should	NMYNOO
it so	ZOLNNN
it through	]NMLNO
it to	_I]NDI
it up	^MOJLP
it up by	aNNMMO
it was	LFKaJY
it will	HTNPSS
it with	YMVMNI
it'll	ODaUOI
it'll be	RFeHRI
it'll be in	KOZOOO
it's	^xC7LD
it's good	NLNOZN
it's the	NYNOKQ
it's your	KGYRRP
item	LGYfBL
item :	MOYPOL
item description	XQOMPK
its	=^dNBR
its end	MYOONN
its end on	MYOONN
its way	MPkKLA
its way and	KN^MOM
its ⏎	NMOPOX
itself	XRLNLQ
j .	UQSPOG
jaar	JPaKMN
jab	JNKPM_
jahr	X^LJIK
jahr .	JaMNOL
jahresabrechnung	XLSONK
jahresbeitrag	kJKMKI
jahresbeitrag von	bLNNLK
jalan	AFJ~K7
jan	~"9~*Q
jan $	[MKUKL
jan $ ⏎	GON_ON
jan .	lE]AFK
jan . ⏎	aMY<LR
jan :	NHJWM]
jan am ⏎	NMONM[
jan and	HIO]ZI
jan at	WHQMOT
jan feb	XLNMNS
jan is	NPMZOM
jan jan	KN_JIV
jan mar	aNOLOL
jan so	NEKaMT
jan to	OJLLaM
jan to jan	PNNOZK
jan ⏎	aS9cHH
jan ⏎ you	IIL^NU
januar	_*LMjU
januar . ⏎	aKKMRO
januar auf	NL]NMM
januar ⏎	MNMNYP
januari	T5eBQ_
januari .	CQaYKL
january	e"Pae~
january .	a=c>G[
january . a	[MQKON
january . the	MKTFR[
january . we	YNMOON
january . we'll	HJQMV[
january . you	XHTNLS
january . ⏎	NFYaUB
january :	YIIRH[
january : ⏎	TLKOLY
january ;	YXJMKN
january ; the	PYNKON
january ?	_NNKKO
january am	KMMOM_
january and	CFDHm]
january and january	JHPNTa
january and we'll	INNOaP
january at	IOLLSa
january at pm	NNOOOX
january between	JKRNOa
january by	IMNXOV
january for	QRLLZK
january has	LQLZON
january has been	MOMZON
january if	QNMNKa
january january	MNNOOY
january no	MNNRZJ
january please	XOOONL
january pm	UMLNMX
january pm ⏎	PNMOMZ
january so	QGFV_L
january the	OFJTIc
january to	GNKRbM
january £	SLQ[MF
january £ ⏎	VMIaOI
january ⏎	ILMMOb
january ⏎ dear	LXMOOR
janvier	M*MjVZ
janvier .	JNRiEG
janvier . ⏎	OI^QJO
janvier au	OILJbP
janvier au février	MKNM[R
janvier ⏎	aLGLHW
jaya	JMNbNK
jaya ⏎	MOO]OJ
je	:ff@4f
je vous	YLTLNM
jeder	KLMNZR
jl	NLOIO_
jln	NNOYOL
job	ZPRRII
joe	[OLOMN
john	DKLMMk
john doe	LNMQOX
john smith	IPOMO[
john smith ⏎	KOPNPY
join	8BNGyX
join :	MNXOOO
join fee	MINMdL
join the	INOOYR
joinery	IOTMNY
jon	MNOMOZ
jona	GULYLS
jonah	ZONOMN
jonna	TVWJMH
jour	ZFHP_H
juan	MNNNNa
judgment	MNOYNO
juice	OKORMY
juin	M]ONLM
jul	ZHNKOV
jullie	KRMMK^
july	kTNG;R
july .	_GGMJ[
july . ⏎	XKKQMT
july to	aKUPLH
july to july	YLNROL
jun	UcMFFO
june	;UD8S~
june .	KUCG]Y
june . ⏎	TRJKLZ
june ⏎	GNJGMm
juni	DUKM[T
junior	eIORKF
juniper	IPNSOX
junta	XMLTOM
junta del	XMLTOM
junta del de	XMLTOM
juror	GMSNNa
jury	DJWNMa
jury service	LLOOO[
jusqu'au	QR<:|L
jusqu'au .	PJMKQa
jusqu'au décembre	OLJKgI
jusqu'au janvier	NOON[K
just	EeGaX;
just to	NXOONM
just £	KNOOZO
k	3wHM8h
k .	IOTKMa
k ⏎	DnJPGL
kaap	XQLLNQ
kaap mutual	XQLLNQ
kan	aYHJLJ
karte	IQKXTO
kassenwart	UMLXNL
kaution	NKbKMM
kaution von	QL]KNM
kaution von €	QL]KNM
ke	RJYPOL
keep	ku=>@D
keep it	Z^JNIG
keep it .	F_MOPO
keep you	MaQNMK
keep your	TNJGYT
keine	DYNTPP
ker	[LLMMT
ker voaz	aMLKMT
kes	XMQNTH
kestrel	LPXUMI
kestrel bank	JMUXOM
kettle	YKPOLQ
kev	HQNUVM
keys	QgGZJ=
keys on	LZOOOM
kg	@KF[gM
kg ⏎	HKL]VN
kia	KTMSYH
kia ora	LQMSYI
kids	GJGYeK
kies	OQEXKX
kind	K[RKKR
kinderen	RILLYT
kindergarten	LNOOOZ
kindly	|QAGEE
kindly let	aMNNOL
kindly let us	YMONON
king	ZKLNOR
kirti	XTNNNI
kirti mandir	XTNNNI
kirti mandir college	XTNNNI
kita	[TJMNK
kitchen	MTUI^B
kkk	JMMNO^
kl ⏎	VXLTNE
klasse	LKNON^
km	iKKQGI
km h	aKLSMH
know	OQLDCm
know by	>MKMHu
know by january	LQNOLY
ko	N[OPKM
komen	KKLLIi
kommt	KQcJHO
konto	Q:~BBM
konto .	EIkLMN
konto . ⏎	IM]NOP
kontoauszug	MKNNN_
kosten	^MORLI
kowalchuk	@VbbI=
kowalchuk m	NN]MNK
kowalchuk ⏎	OVHaJH
kowalczyk	OObHJO
kowalska	OYOOOL
krankenkasse	MIaKNP
krijgt	:HmMYK
ksh	{0aS^#
ksh .	UJLYTH
ksh by	UOVPOH
ksh ⏎	bETNZ=
kt	M^QOOG
kto	KOXMOR
kuala	KMN_NM
kuala lumpur	LNO_OJ
kulkarni	HLXVOO
kunde	MXNNOP
kundennummer	LQNNOY
kunt	W[LLMI
kvp	XRNLNM
kw	LJKQYT
kwabena	LNPOOX
kwame	UOWHOM
kwh	aPNGTK
kwh ⏎	]MJQNN
kwh ⏎ ⏎	YNOMPN
können	ElMRKE
können sie	FgNSLF
kündigen	MaMNMK
kündigen .	MaMNMK
kündigung	@xDPJJ
l	RWEKDc
l ⏎	UaHJLQ
la	hbaC-E
la cuenta	LMaLOL
la encina	RKMYNO
la encina ⏎	RKMYNO
la factura	KNZLOS
la galette	[LMJVL
la junta	XMLTOM
la junta del	XMLTOM
la plaza	XTMMNL
la somme	PLM]NK
laat	JILMJi
labor	QQNJNX
labour	[PUJOH
ladle	H[NMXI
ladle ⏎	H[NMXI
lads	PMMNNZ
lady	XNNNPN
lakeshore	QKLNNa
lamb	KSNOaJ
lamp	IM]MNS
lancaster	LNKNP]
land	FKK]H_
landlord	8j^NGK
landlord and	IXUOOL
landlord's	NaNMNJ
lane	QALJJn
lane surgery	LMNNO[
lane ⏎	PJRONX
lang	LaLNSJ
lange	FZMXNM
laps	VnJIK?
laps on	QYMOOK
lapse	OsLFKA
laptop	NPKSaE
larch	K[LRRI
large	RHLMTX
large print	MNOOL[
larger	PKNOXP
larkfield	NXOPPL
las	PKGFNk
last	pf"aQH
last .	MSMOXL
last date	kIKNMG
last date for	XQONOL
last day	QZSDf9
last day :	KROO^G
last day for	aKMNLM
last day to	XPOOMM
last one	WKLZLM
last service	NZONOK
last year	[OLLKQ
lastschrift	aLLNLM
late	|3RGDT
late fee	aLJTLJ
late night	JPNXRM
late payment	]OPKOJ
later	|RU=:F
later than	z?Y>CN
later than february	ZOKMNR
later than january	VL[LNJ
latest	};ODHL
latest .	]GXLKL
laundry	EWLMKa
lave	ITLLaJ
lave vaisselle	KOMMaK
law	UaSIKH
ld	IPNNOa
le	KWY^<J
le avril	OaVJJJ
le avril .	OaVJJJ
le compte	ZNNNOM
le décembre	ZG_PGH
le er	cIKPMM
le er janvier	YLMSMN
le février	^R7BkM
le février .	RVAOSU
le février à	PKONN[
le informamo	RYLPML
le informamo de	RYLPML
le janvier	I=aQCk
le janvier .	HPX]HK
le janvier ⏎	SNJRKX
le mars	NbKILP
le mars .	JcNMNJ
le à	XJMVMN
le à h	YKMWMK
le ⏎	DYDXGa
lead	XJOMNT
lead to	YNNNOO
leaf	TUMRTC
leaflet	NMOOYO
league	XMLTQJ
learn	VGHIaR
learn to	NNNOZM
lease	CyJKJE
lease agreement	JZOOOO
lease agreement ⏎	LXOOOO
least	PSLLLZ
leav	SGWFTU
leav your	_RHLMN
leav your account	ZNKOPO
leave	XYaJ5P
leave it	aLWKIH
leave the	OONLPX
leave to	KSMZOM
leave your	UIKXMR
leclerc	b[ENGH
leclerc ⏎	QaKTKJ
lee	ZKLONR
leed	HYSLKU
left	M~>SB*
left .	MaIIXK
left . ⏎	MMNNaN
left :	JkLIKK
left : ⏎	PZONNL
left on	J^OPMK
left to	COKeMR
left to pay	HNN^OO
left with	SMXMOM
left with us	RKYMON
left your	ZOJOPO
left ⏎	EmNNMF
legal	UKOKMY
legen	GeMNML
leider	X[JLMJ
lemon	LKUNLY
lend	J[LNNS
les	oN=IIU
lesen	KLJNcN
less	aAWMd;
less deposit	[OMLON
less than	CTYLUO
lesson	OOIT_F
let	LfM?7j
let us	SJXJJW
let us have	^LOMNM
let us know	CLZMMa
let you	MaNONL
let's	ZPNNNL
lets	HgRMLF
lets you	LaOONL
lett	IbNONJ
letter	KA<cLi
letter .	MLMMSZ
letter of	KNLaOP
lettre	P[NNNL
leur	PLONOX
level	MPMOL[
levi	aKLSNL
levy	kIJcG8
levy statement	[OOROG
lf	XMNNON
li	NLONNZ
liability	WbPKN>
liability $	L]OOOJ
liable	_OMMOJ
library	LHJYFb
licenc	NXOONM
licence	P~8Z?"
licence no	PKOXOP
licence no .	PKOXOP
licence ⏎	WcINO@
licens	K^K[MC
license	PmIIII
license ⏎	LcMMLK
lichtbild	NZNNOL
lichtbild und	NZNNOL
liebe	hTV@?O
liebe eltern	PLMONZ
liebe familie	SXRKNJ
liebe frau	RYKNNL
liebe mitglieder	ZNMOOM
liebe mitglieder ⏎	ZNMOOM
lieber	Di_IIB
lieber herr	OYQNNL
lief	MNNNM[
lieferung	QKILbN
liegt bei	XLRNON
liegt bei .	XLRNON
lien	XOMMNQ
lieu	ZMEUPO
lieu de	LXNMWJ
lieu le	YIK]KK
life	LLMLT[
life .	MJOOSX
lift	_<FFPi
lighthouse	QKLRMY
ligne	]WLINI
like	bD/BYo
like .	KOMN^M
like to	QGEMHn
limit	[_I>VI
limite	hMKJNH
lindenhof	aKGSNM
lindqvist	UPNGNY
lindqvist ⏎	MNNNOY
line	PGIKYa
link	ZMOIMT
linkway	XNNNOO
lion	KFKLQf
lion ⏎	QLNNNY
lisbon	NKTJM[
list	jH;ALe
list .	_VMLLF
list for	MLOROX
list ⏎	JMNKLc
little	NDSHZY
living	FQ_LOO
ll	MMNMP[
llc	VNSHLT
loan	U@;aKe
loan .	KMNOO]
loan a	_MJNOM
loan a c	_MJNOM
loan ending	SMH[NO
loan ending ⏎	SMH[NO
loan is	GMR_OM
loan ⏎	FO]RMO
local	VKMPZH
location	PaOLNG
lock	MaGPXE
lock in	OSLMYL
locker	IaKMTJ
lockridge	]aSFEF
lodg	^IOUMG
lodg by	]MKOOM
lodge	NXQMLQ
logement	YMLRNN
logistic	PKZMNP
long	aMKMVJ
longer	Gf@dNA
look	QXZ9F]
look after	SYMONK
look at	;aYGOU
look at the	IZNNNT
loopt	L[LJbB
los	UJ[LHR
lose	SZJKKS
loss	L]OMOM
lost	QeBHIX
lost .	XZKLMI
lot	a=QaOC
lot .	QISNaI
lot . ⏎	LJTN]J
lot ⏎	aKKQLL
lots	YJKNVN
lounge	NYNPOK
love	WHRJVP
lover	HEMNoI
lover ⏎	KINNdK
lower	aOLKLN
loyer	XLKWNK
loyer de	ZMLSNL
lp	HM]KNT
lp ⏎	IN]LOQ
ltd	gAk<PB
ltd ⏎	[?nFQA
luc	UXOJLM
luck	GLTaOM
lugar	MLNMN^
lugar de	NMONOY
lump	LNYONO
lumpur	KMNaOI
lunch	WJLMLZ
lunch .	TJONLX
lund	MNNOOY
lycée	JJMXNY
lycée international	LNNYOQ
lyon	FQMQNa
lyon ⏎	EONSO[
läuft	EuHKMF
m	OPFU=i
m .	TbITID
m . kowalchuk	MNSXOK
m . on	SXNMOJ
m . standard	NYOOOK
m . ⏎	QIMNL_
m k	HNMLOa
m pesa	QLaPND
m ⏎	JSYbGB
ma	QPLKLa
maak	ZNNMON
maart	V[BJF_
maart .	XUFDGb
maart . ⏎	POKKL_
mac	NKONO[
madam	JaQNRI
madame	V^NI>X
made	?>fbMM
made .	YOJROM
made on	BNV[NQ
madrid	NNNMNa
madurai	MKOOOZ
mag	MYNNON
magistrat	[KLSNN
magistrat court	YNLSNK
mahnung	TJHcMJ
mahnung ⏎	]NLLOO
mai	HQMRPX
mail	=_vR=?
mail by	CL^TOP
mail it	OIaLNR
mail to	[MHTNM
mail to you	YMHTNO
main	IYAGKk
main street	MaLLPN
main street ⏎	PaMMPJ
maintain	[MIOOR
maintain sufficient	_MJNOM
maintain sufficient balance	^MJNON
maintenance	UHRGL_
maintenance ⏎	ONOLOX
maison	KIMKeN
make	yP<>GV
make a	Q[NNNJ
make it	[ILMMU
make sure	^RLLNK
make sure there's	ZNMMPN
maken	_JTHMN
making	PMJL[R
male	QEMJNe
male ⏎	NJOOOa
malik	MYONMP
malik ⏎	MYONMO
mall	LaMQJL
mam	JULKK_
mama	VMYLJN
man	_LMAQU
management	aOKIQQ
management ⏎	RURMSF
manager	FTRMLZ
manager :	MLOOOY
mandat	YSMNOJ
mandir	_SMNNG
mandir college	XTNNNI
mani	OLOQXM
manufacturer	HPOROW
manufacturer's	JRNOZO
many	?NKbRT
maple	JYLSTK
mar	[R=3Wk
mar .	NQOJOX
mar :	LMOPOX
mar ⏎	VWFDWS
march	bf""uy
march !	OVKKI[
march .	If9HgI
march . if	YTLNNK
march . the	Q[MONJ
march . ⏎	VV?VDZ
march and	<U[Fu8
march and we'll	JJOO^P
march at	MHMNLc
march by	HQVOPR
march is	IQN]OM
march to	PNIMQ[
march to march	PKNOOY
march £	ZNMNOM
march £ ⏎	[NMNOL
march ⏎	Th>>Ag
march ⏎ ⏎	LLLOO^
marcu	MTMKNY
mardi	SKMMNZ
margaret	_a@b@?
margaret kowalchuk	IRJ]ON
margaret kowalchuk ⏎	MPKZOO
marguerite	XPJOOQ
maria	OaONNF
marine	JPNNOZ
marisol	SaJIGR
marisol ochoa	IaMNLO
marisol's cake ⏎	PRXOLL
market ⏎	XMNORM
marlow	OOQJOX
marri	HLSNN]
marriage	PGJVOZ
marrickville	XQMOMN
mars	gbEAHI
mars .	W^KKLI
mart	OGUOSR
martin	IVNLNY
mary	NLXOOP
marzo	M]ZMKD
marzo de	IcSPLD
marzo de .	JhMKNG
massage	KcMMMK
master	WLKYNJ
mastercard	aJLSNM
mate	GKLVXT
mateo	[NJMLT
mateo's	[QOOMK
material	[NKLLU
maternity	NLiKMD
math	DNVLWU
matter	aDIXMR
matter is	MNNYPN
maturity	JfUMLB
maturity date	JaNONI
maureen	OXYKLI
mavi	MOOXNO
max mustermann	MNOOPX
may	it"(D}
may !	OZNNNM
may .	HsE=VM
may at	NKOPOY
may be	e?ELP[
may follow	aMNIOK
may lead	YONNON
may lead to	YONNON
may need	PMOOaJ
may not	QZNNNK
may ⏎	IFVBMj
mayo	KSLYNN
maître	ZMNNON
md	MNNJN_
mdm	MUYONI
me	~J%UFE
me by	jFDHTP
mean	Q]KKGT
medical	KOFEGu
medical center	[NNNOL
medical center ⏎	YNONOL
medical payment	NYOPPJ
medicare	SFQJKa
medication	MMOOPX
medicine	PKOMN[
medien	UGKSKZ
mee	QTNXNH
meer	OPDdML
meet	^<GDKp
meet :	ZOOOOH
meet : february	ZOOOOH
meet on	SGLOM_
meet you	MINOXV
mehr	BXHeMM
meine	PKaNNM
melden	IWMNNX
member	R;g<Ke
member :	JJ]HNY
member id	LRNMOX
member ⏎	YHTOPM
membership	PqFIAN
membership will	KZOOON
membership ⏎	M[OKLR
memo	XMKPNR
mend	SKPJNZ
meneer	GUTTNN
menge	MOONOX
menu	aLKPRK
merchandise	GaMMLU
merci	N?RaD]
merci de	]JNDJ]
merlion	GUULMU
merry christma	POLXNN
mes	XNKUMM
mese	MLTJ_J
mess	PNLZON
message	JRJ[NR
met	;_JVaE
met de	QNXLNN
meter	iCRMIL
meter .	^MNNNL
mevrouw	VVPTBN
mg	GRSKLa
mh	PYNPOI
midnight	EY@BmS
midnight .	OKOONZ
midnight on	R^EGWN
midnight on january	VXKJRK
miete	TKLMN[
mieter	PJZLNQ
mijn	aJHKJ]
mile	IaOIMR
mileage	KU^CNQ
milk	YNPPML
mill	HQPLM]
milner	YLLRLQ
mimosa	XNOOOM
min	TYEKVM
mind	ZPGSLP
mini	RMMOXM
minimum	aTGHJT
minimum payment	ZOMNON
minimum term	HaNNLT
minimum term is	LXOPMO
ministry	GWaLNM
ministry of	GWaLNM
minorée	aNNMNN
minut	@HKMQn
minut .	RJLNRX
minut of	INMNTY
minuten	KKXNMV
mir	[JQMLP
miriam	ZNLMNQ
mise	[LSMNK
mise en	YNNNON
miss	OMROE^
mistake	XNLRMO
mit	@uPJEM
mit dem	GWXLNQ
mit verwarnungsgeld	_MMNOI
mit verwarnungsgeld ⏎	_MMNOI
mitgli	SYMMNL
mitglieder	ZNMOOM
mitglieder ⏎	ZNMOOM
mixed	MLNOZP
mme	KLaILW
mn	LONNN[
mn ⏎	KQOMOY
mobile	UMKNF_
mobile ⏎	XLNTNL
mode	ISN]OJ
mode :	OOOXOL
model	JQLJaR
mois	HXQOVI
mokoena	^SONII
mokoena n	YONNOM
mon	MDPDOk
mon dec	KNNJOa
monat	eNIKNK
monat möglich	YNMMOO
monat möglich .	YNMMOO
monate	L^RKKO
monday	^ECFPd
monday january	[MNNNN
money	~CUPB1
money by	aHMRML
money in	aOKNNM
money on	YRMNLN
money order	]MMLNN
monsieur	PgKJGM
montant	lICJKR
month	s~K"S"
month .	.hYGaJ
month . ⏎	CVOKbL
month and	[XKLLJ
month at	K[LUML
month end	dGTFNN
month for	JNNMaL
month for the	KMON]M
month free	PNNNYM
month is	YJYLKL
month of	EYZSKJ
month to	RYPMGQ
month to month	FaNOMO
month ⏎	SMKLOZ
month's	JJLULa
monthly	VIVCEc
monthly payment	XLSLNP
monthly rent	GaOONK
moon	RJNLN[
more	=aXODX
more .	IZNVML
more than	RISHO[
more than you	XNOMOO
morn	[RRJSC
morn .	IXTMOO
mortgage	L^G]GK
moss	KLLMT]
mot	YPNNLO
mother	RGMNTW
mother's	OJOPPX
mother's name	OJPOPX
motor	XsDEU8
motor insurance	N[OOOJ
motor ⏎	RZNNNJ
motorist	MaOOOI
mount	ONOOZK
move	AaNQMR
move to	JWMOJZ
move to our	MaNOKN
moved	XQ_DGM
moved in	YQJMNP
moved out	KN^LON
moved out on	MOXNPO
moving	JYKMTP
mr	kwNC:4
mr .	GRVVLO
mr leclerc	XOMNPO
mr mulhearne	PKXOOO
mr mulhearne ⏎	PKXOOO
mr r	JTXNOM
mr rawcliffe	XNLNRM
mrs	aBsYL+
mrs e	YOLOON
mrs mulhearne	SLYLNN
ms	Mk>QDV
ms a	aMNNNL
ms daniel	YQLONM
mt	O^OONF
much	_FJLTQ
much .	^NJNOM
mulhearne	pR[?DA
mulhearne ⏎	b[QBIH
multi	KZNOMQ
multi trip	NYOONL
mum	O_HTKK
municipal	bNPMMF
museum	MdPKPD
mushroom	MLXORN
music	OKMQJ]
muss	]UEMLP
must	~n/6MA
must be	qR5MMN
must be used	MZOONM
must be with	NMNOO[
must come	MZOONM
must come back	MZOONM
must have	NXOLNP
mustermann	KPNMOZ
mutual	T[JFJW
mutual bank ⏎	HTOOOX
mutual insurance	NXOOOL
mutuelle	F_ZTGE
mutuelle des	IYYQJJ
mwst	YKWLIP
mwst .	ZLWLJM
my	kZ;N9Y
my account	aNMNOL
mytholm	YMNNNQ
märz	NaHETP
märz ⏎	JJNN[U
möchten	MbLMNJ
möchten sie	NYNOOM
möglich	^ULHMK
möglich .	^KOKNO
n	Ir1[9a
n a	FMQ]OQ
n th	GTOSPS
n th ave	HUONPV
n ⏎	VVFSGU
n ⏎ ⏎	OXPNOL
n'est	HaLVMI
na	NZNRMK
nachzahlung	NJnIHI
nacimiento	NLONOZ
nada	>IUmMJ
nadia	LQMONY
nair	KMNRPX
nairobi	a@TLRN
nairobi ⏎	aDVNOI
naissance	LcNMNG
namaste	TaLKHK
name	%}7.@~
name :	AUTBFm
name and	PHNMN^
name and addres	NMOOPX
name in	JPNNO[
name on	XMLNTM
name ⏎	J_MLNP
named	J]NNON
named insur	K]NOOL
nat	MLQLO[
national	NWXJJO
nationality	LkNLMB
natural	]XLLLG
nature	YFMPOU
nd	cGPKNM
nd half	YONNNN
ne	Co>ZBT
near	PISML[
nearly	JdMJYC
nearly over	MZOPKO
necessary	GMMWUR
need	Rj8bEF
need a	UXKL^=
need before	OQNaNI
need it	]LMMNO
need it by	ZNNNNN
need not	ILMdOK
need the	aXJLIJ
need to	:_RQDa
neft	JNYNPQ
negative	NMONNZ
neighbour	L@WIkI
neighbour of	SHONUR
neither	aJNOOM
neo	bMLJIS
neo ⏎	WUPMNH
net	c5~?=5
net pay	CIyKNB
net pay $	MOYOPL
net payable	YKTMOL
net to	JO^OLN
net ⏎	[LWHLO
netto	OIoKO?
network ⏎	MMOOOX
neu	SLLMZM
neue	SNMLNX
neuen	MeRILG
neuer	QLKLN_
neuer saldo	NLNNNa
never came	PZKONO
new	iY2.nO
new card	K]PQLJ
new certificate	NXNOOM
new customer	NLOOZM
new day	LNNMN]
new day ⏎	LNNMN]
new one	OZORKK
new rate	MMaNNJ
new rate will	MOXOPN
new year	SBKLeN
new year new	MNOOXO
new year's	PXMOOM
new year's day	PXMOOM
new you	MNOOXO
new ⏎	INOOOa
news	KI[^IJ
news about	MLXTOL
next	R;<]Lm
next bill	KRNaNK
next page	OWPSPH
next payment	KOaNPH
ngozi	MPXQOL
nguyen	N[KSML
ni	NJONOa
nicht	<aC~:>
nicht .	HKHkOK
nicht mehr	FWK^NK
niet	Sa=d?Q
niet meer	HQHeML
niet te	ILTaNM
nieuw	JgLLMK
night	BUQCnH
night ⏎	XVRINH
nil	7GJ~JB
nil ⏎	JLQeLH
nl	NPZPPI
no	/u"~AP
no .	ga>S4U
no . ⏎	K^MYBO
no :	KKJmFL
no : ⏎	bDIaKI
no appointment	NNONOY
no cash	RXMMQJ
no charge .	OHWOZK
no exception	hGNMKK
no further	MOU[NG
no jalan	LNOYOO
no join	KINMdL
no join fee	KINMdL
no later	eHaCIL
no later than	eHaCIL
no longer	F]GhHF
no need	ELZPMY
no need to	ELZPMY
no new	JQ^MNL
no obligation	LLNN^N
no payment	HMMaON
no penalty	IMN^OO
no refund	O^IQLL
no water	MLOON[
no ⏎	EYQ^KG
noah	LNNXOQ
noch	qq<>AD
noch bis	MhGJQI
noch bis .	J^LMSL
noch bis zum	NYNOON
nog	IpKJJG
nom	PaNLNL
nom ⏎	OYOOOJ
nome name	LNONPY
nominat	LOZNOM
nominee	K[NNON
non	]RJGJV
none	IOD^LZ
noon	OB?K]g
noon .	MKLNZT
noon on	RMHQVQ
noor	KYNMRO
nor	TGNYNP
nord	RL]MOI
nord ⏎	RL]MOI
noreen	XOVKGR
noreen mulhearne	R[NMNJ
noreen ⏎	ZFZLKO
normal	Q@ENKq
normal ⏎	OJONOY
north	QMMLK_
northern	aGRJLU
nos	KaQSNC
not	Al1jTD
not a	BRSVOT
not a bill	EPUTOT
not be	GVD_LU
not been	[NMJNS
not for	WZLMOH
not for you	XSMNMN
not later	aKNLLO
not later than	aLNLLN
not need	BXWQNO
not need to	HQTSOQ
not paid	cKTJMF
not pay	@MKsNH
not renew	MXOOOM
not returnable	NNOZOM
not taken	MYOOOL
not the	WNVONH
not transferable	N_ONMH
not transferable .	N_ONMH
not valid	JSMKaK
not with	OKPNXO
not you	FP^OON
note	Sq7Y?M
note ⏎	SPMINX
noth	"O5~SM
noth .	DVIRWT
noth and	LYMTMM
noth else	LQNYON
noth further	GOLaON
noth is	GQL^NP
noth to	9;PjS_
noth to pay	;ER^WX
noth will	IZJXOL
noth will be	KZKSOM
notice	rF9S*r
notice .	[PIQMO
notice :	PKMNO[
notice no	aOOOOH
notice of	[GPFJ^
notice to	KLOPM]
notice ⏎	]KVFEW
notre	USJ[JJ
nous	GrSV@?
nous faire	ZONMOO
nous faire parvenir	ZONMOO
nous vous	KZSKMP
nov	UFGcJQ
nov $	OOLYOM
nov .	LEUQYO
nov :	YNJSOL
nov to	QJMMYR
nov ⏎	BTEfHW
november	f+uH6]
november .	@IbMXP
november . ⏎	MCiHOO
november :	HMRROX
november to	IN]ONN
november ⏎	YOGXDV
november ⏎ ⏎	PKaNOM
novembre	[DWZGI
novembre .	XKWLMN
novembre :	WMH[MM
noviembre	fIHKKS
noviembre de	aMKLMM
now	EG/yjC
now .	ZaHPKG
now . ⏎	LaOONI
now clos	IMJcOM
now clos .	IMJcOM
now due	XONQOK
now £ ⏎	GUNPXN
nr	GaWUCH
nr .	I]XVDI
nr . vom	SKL[MM
nr . ⏎	M]XMJH
nr :	VR^MO>
num	KMNQOZ
number	Qc1"A~
number :	0eGAIz
number : ⏎	=LKOMq
number by	XNOOOL
number of	M^RMMH
number ⏎	^NIBK^
number ⏎ ⏎	XSNPOH
numéro	K[MLMS
nur	<T9D~<
nur noch	KaLMUJ
nur noch bis	LYMNUK
nur €	DLHMlO
nurs	ZWKLNI
nurse	HPPMN]
nursery	NRJZKP
nz	OKOOPY
nächste	JBLLFv
nötig	FUaMOM
nötig .	FUaMOM
o	V@IOIi
o .	[FVMMN
o . box	OHYPOQ
o . ⏎	YNMNOO
oat	LNONOZ
ob	NKNPMa
objet :	[RMLNL
oblig	XRLOOM
obligation	LHLNaU
obligation .	NNNNYO
ochoa	[[NGFO
ochoa :	cMMKMK
ochoa : ⏎	[PMMNL
october	SHaA?d
october .	YJTJMR
october ⏎	MKTMNY
oduya	HUUOPP
oe	BCIaTb
of	rAhT5<
of $	YNEWMP
of $ .	XMMMQP
of $ is	[NMNOM
of $ to	NQJZON
of $ will	RZGNPO
of %	aSLMNI
of .	MMXUNJ
of :	OUK]LG
of america ⏎	OXOOOL
of any	HNNPN^
of birth	?jHDJb
of birth :	H_LKNT
of birth date	OXOOOL
of birth ⏎	LYNMNS
of busines	XLRKMP
of charge	LRYNNM
of cover	MXOOON
of date	MiOLOA
of december	]DMMPU
of employment	LKLNOa
of employment ⏎	NMMOOZ
of enrolment	NMOOOX
of examination	XMONOO
of expiry	K}MLN0
of expiry date	OYPOPI
of expiry ⏎	N_OOOG
of february	ZLQIKT
of grace	ZMOMON
of gst	MOO[OK
of home	NKOOOZ
of home affair	NKOOOZ
of india	MLNNOa
of india ⏎	NLNNOa
of insurance	GqLMMC
of insurance :	NYOOPK
of insurance ⏎	NXNOON
of interest	KaOPOK
of invoice	MOONPX
of issue	LaJFLY
of issue ⏎	P]ONOG
of it	XVPKLJ
of january	QLJNJa
of join	NNZOPK
of join :	NNZOPK
of ksh	WKRUOH
of motor	LYNNNP
of november	FLWTLW
of one	OINN]P
of our	IFQNVa
of payment	ERO_MM
of payment :	LRPXOK
of r	bJOTNB
of registration	LQOMOY
of rs	cJNZL?
of rs .	iHSKMC
of s	[NMMON
of s $	[NMMON
of shar	]GRNOM
of social	JO[OOM
of stay	N^OPNG
of that	ZPNNOK
of the	@Sk?VL
of the tax	[OOOPJ
of the ⏎	NMNNOY
of their	JMROOY
of these	M]QLNK
of this	MSFLUY
of this notice	IPNNP[
of title	NJOOOZ
of us	MIaSJM
of your	XIJUHX
of £	n/RdLA
of £ .	aKKMUL
of £ is	HQ[NOO
of £ will	PKZNOM
of €	VHQYOI
of € is	KOYOOO
of ⏎	DMKNQf
off	8:"O~I
off a	IOLNbL
off for	SHLLTX
off on	EOGOZ[
off on february	MZNOMN
off your	[A>PfP
off your first	JLMOaN
off your next	NGOO_N
off ⏎	GOKY]H
offen	lEBXLJ
offen .	^JIUNL
offence	YZLLMH
offence .	MZNONM
offer	<<MG~A
offer of	MIQOOZ
offer to	^TKMMI
offer you	RNLONX
offert	LIMLfK
offerte	JQMKdI
office	L[d?+k
office .	HaMLMU
office by	QPKMLZ
office of the	VHSNOR
office on	GLZYNK
office ⏎	SWTFKQ
office ⏎ dear	KRYNOM
officer	NBMMNi
official	JNMZMU
official receipt	NOOXOL
oficina	F[WJNO
oh	SOLMLY
oh ⏎	RIONOY
ohio	PKOOOX
ohne	afC@NL
ohne abzug	lLJIIL
ohne abzug bis	hLKJIM
oil	FNMTTV
okafor	KWHMN[
okafor ⏎	LYMNOP
okonjo	LYMRNO
okonjo ⏎	LYMRNN
oktober	JKeKMM
oktober und	OMXNOO
oktober und november	OMXNOO
old	8QaKTW
old one	HRaTMI
old phone	LMWOYI
oliver	HNNSN[
oluwaseun	RHKVLY
om	FbLTLM
ome	OOPXPK
on	OPbYI=
on .	@NYiJE
on . the	PILaNM
on . ⏎	KJaUOK
on : ⏎	PQLXOL
on a	N[KKMS
on account	YOOLNO
on account £	ZOPLNM
on all	KLSMYP
on any	NRLM[L
on april	DaREYL
on april .	MNYJTN
on at	OHOPQY
on balance	PMNNYN
on balance transfer	PMNNYN
on dec	OJTZFS
on dec .	JOMZIX
on december	j1gU*^
on december .	XDeSBI
on december at	NNMOOY
on feb	RT@OTX
on feb .	KbGMIW
on february	eZDA&v
on february .	Hp[:AR
on february and	RPSSFR
on february at	PHLMP^
on file	SaOHMI
on friday	MK^RNJ
on in	KTM[NL
on it	K]IRUH
on its	LRkKL@
on its way	MPkKLA
on jan	SO[VP<
on jan .	b_R7QF
on jan ⏎	SGKZTM
on january	&AG~Jf
on january .	CUejK-
on january at	JNMNR[
on january so	LLKZSP
on january the	LMQOOY
on january ⏎	NVHYMN
on july	YKMLLU
on july .	]OKNMO
on june	M]JKVK
on june .	OUMMXI
on mar	VKJLK]
on march	BsIBMS
on march .	GbOKKQ
on march and	EXZMa@
on march at	NKNONa
on march ⏎	MXQNMN
on may	@[KPRX
on may .	FaMQSM
on new year's	PXMOOM
on nov	SGTOOT
on nov .	OLXQPM
on nov ⏎	MNMPOY
on november	U8YQK^
on november .	IGUWNV
on october	QKSKLZ
on or	XIv;GG
on or about	KJZMNV
on or before	aOkAG>
on receipt	_MNJNN
on sale	KPNO[M
on sat	II_LKW
on saturday	KPaMUG
on th	HOZYLK
on th february	BQ_VKM
on the	~V:;1c
on the back	[NNOOL
on the first	YWLLGQ
on the house	ESNS[L
on the last	NOYNNL
on the road	QXOONJ
on the spot	HXMWON
on the th	fGMIKR
on this	EcLZND
on thursday january	JLYNOU
on tuesday	OJWLLX
on tuesday february	LIZMNV
on unles	QaGNPN
on us	@@OWtG
on us .	FGLYaN
on wednesday	LMNOO[
on your	Lk^OF7
on your account	GaKTOO
on your card	>OjZEL
on your own	MQXKNP
on ⏎	cKLMJO
once	[fKQBA
once the	QZMLOM
one	ac"JrJ
one .	HTSTOO
one ?	HONPKa
one day	PLOOXN
one is	PRXMNK
one of	EQXLVP
one per	MJNN_N
one to	YOLMOP
one way	NNOOXM
one year	LZNOON
one's	PLKXOS
ones	I_IRTH
online	cZ;?K^
online at	MYONON
online by	ZGKMXO
online from	OMYOQL
only	;I8E~L
only .	ICED]o
only good	MXOOON
only till	LTLMaL
only ⏎	GIP][H
ont	IUZMNN
oo	HPMTKa
op	2H~X.b
op december	HLCkJU
op februari	BZ]QHN
op januari	P?aPAd
op januari .	ILTaMN
op maart	MTIHJd
op maart .	NMJJJg
open	aS&7Zu
open .	dHKONK
open balance	RJJKKd
open balance ⏎	MOONOY
open day	XRNOLM
open the	T[MOMH
operat	TXOONI
operative ⏎	PMZOOL
opt	IKRMaQ
opt out	KMNM]Q
optician	MYMTSE
optician ⏎	PXNUOG
option	XRNMNM
or	~~""Qf
or a	ZKRKMR
or about	KJZMNV
or after	GNMNS^
or any	LKOQOX
or before	bNkAF=
or before .	MLZOON
or before january	XMUMOK
or by	[NOLOM
or card	YLNNTK
or february	NLOO[M
or give	LaOOOL
or january	JLNNLb
or january .	KNOON[
or money	YNOOOL
or money order	YNOOOL
or other	NIOQOZ
or the	cVEKMK
or to	KTMNNX
or transfer	XNOONN
or two	MJSONX
or ⏎	KLMTNY
ora	JQMRYM
orchard	OKLQN[
order	@"IW~W
order .	NKMO[P
order a	JQOOYN
order by	FSIMhG
order for	KNL_MN
order from	MLaNTE
order to pay	NOYNON
order ⏎	ZMOLMP
ordinary	NE_JUN
ordnungsamt	ILHbNR
ore	MRXMOM
org	SM_MPE
organ	O[OOPG
original	FZN[LK
ort	LLNMN^
orthodontic	aNLNMJ
orthodontic ⏎	aNLNMJ
os	MKOQNZ
other	gINFNO
other $	XRTMKI
other half	XNPNOM
otherwise	zTCECG
otherwise .	^OMKOL
otherwise . ⏎	YOMNOM
otis	YONNON
ou	eKKFNR
our	M+9G~Q
our account	XOMOON
our client	aOJMNL
our client :	YNNOOM
our fee	ZNMMPN
our new	OKOOYO
our privacy	LLNOPa
our reference	MNNOPX
our standard	NZOOLN
our standard rate	NXOPMN
our term	ZJMNMT
our warehouse	JMdKLN
our warehouse on	LMaKMN
out	Gk;bV<
out .	R]JKLP
out at	JHRSL]
out by	GTRWKP
out for	JOSYNL
out of	XbKXI:
out of date	MiOLOA
out of your	XIG]LN
out on	^HMERV
out on february	LRKMSX
out the	GNM[NU
outer	ZNMNOM
outside	YILNTP
outstand	X@bWJE
outstand $	NNNXON
outward	NVMGK]
over	exG*R@
over .	MdMMHM
over at	KXXOMJ
over on	JaNOMM
over the	UMLJNZ
overdue	gOIOMD
overmaken	aOILNN
overpaid	RK]KNM
overpayment	aNJMOL
overtime	MKYMNT
owe	^BaQJF
owe $	ZNLPOM
owe $ ⏎	YOMMON
owe us	IML]TN
owe us noth	JMNXUO
owe you	;LuHLP
owe you £	ENbKMS
owe ⏎	XQNLON
owed	MIW_KH
owed .	LONZOO
owed to	KN[NON
owed to you	LOYNON
owing	TMDiLF
owing .	KQL^NL
own	CPMKW]
owner	YlI]E0
owner :	NbNLNH
owner name	M[NSOH
oyelaran	XNPMON
oz	MMOOXP
p	8kL=Fn
p .	R[KOOK
p :	MNONOY
p a	JhJKKN
p a .	KjKKKK
p m	YOMKNS
p m .	YOMKNR
p o	VDYMNR
p o .	SFYOOP
p per	MVYNLK
p ⏎	EPQPQX
pa	F[JMNZ
pack	PWCRVO
packag	KRXPOL
package	Q]HRLL
packet	KOOQXN
paga	QJUTVG
page	RJIGHl
page :	MNOOPX
pague	XLMLYK
paid	W"z~")
paid $ ⏎	aLRGOP
paid .	XOKMNR
paid :	OUOVOH
paid : $	OONYOK
paid at	YLLROM
paid by	@BZ~G:
paid by card	=OKlNN
paid by february	RNLXOM
paid by march	]LMNOM
paid by your	KNO[PM
paid for	WNKXLL
paid in	IXHQG_
paid in full	I]JQIV
paid in the	XONNON
paid on	FKbSKN
paid out	JOXNOQ
paid r	aMJPNL
paid to	BOfMNN
paid to you	IMaMOM
paid up	BTNeKL
paid with	HNRXMS
paid within	XKRKOP
paid you	QN_INL
paid ⏎	EaKUHS
paiement	XNNMOO
paint	XNONSJ
palm	XMOOON
pan	LMOON[
pancak	MLOOLa
panel	IZQJYI
papadaki	MRMYNM
papadaki ⏎	KRNYNM
paper	PP?WGb
par	QCMmQ@
para	M_FTLO
para el	HMLZPT
parcel	KCUQIc
parent	nC?V=]
parent even	LMNON[
parent ⏎	ZLMMMT
parish	WHKMPY
park	Kn@_ED
park charge	QLMZOM
park on	RJOONX
part	ZGRIDa
part on	PIYOOO
part ⏎	LOPNPX
parti	LKLNNa
participant	NXNMPO
partir	MQMLYO
partner	OHXJK]
partner lp	IN]LOQ
partner lp ⏎	IN]LOQ
partner ⏎	RKMMNa
party	bHGKHa
parvenir	^QLJNM
pas	]kGJGA
pass	D~L?W2
pass ⏎	LgMLFN
passenger	BKWFIm
passenger :	MKNMN_
passeport	JZMKMV
passport	ShKG>U
passport no	MaUMOF
passport no .	NZUNOE
passport passeport	NaONOI
passport ⏎	LZNQMM
passé	MbJSKI
past	SbLEKN
past due	aPLINN
patient	RH?ZDi
patient :	MTCSK^
patient name	LMOKO^
patient name :	LMOKO^
patient ⏎	MMNNNa
patrol	KUOOKX
paws	LSNXOM
pax	OOPXPK
pay	~"~aI"
pay :	GNQVOT
pay a	SXLLON
pay at	^MLNUF
pay before	dHKSKJ
pay by	~H?QL:
pay date	GJhLNM
pay date :	NOZOPK
pay for	DUNM_M
pay noth	LLOOaN
pay on	XIO]KI
pay on or	YNNOON
pay online	hIKKNI
pay period	IMaNOL
pay period :	LOZOOM
pay r	LOYOON
pay the	PQZWHE
pay this	aMOLOL
pay this amount	]ONNOI
pay you	EOfMML
pay £	INPZKT
pay £ ⏎	IMK]LV
pay ⏎	RHYOMQ
payable	d)~q&"
payable at	XLNWMJ
payable at the	YNORNL
payable by	VLBbMM
payable february	GNYXMM
payable in	]QRMMF
payable in advance	YSNNOH
payable january	LN_NLM
payable on	hTJGLG
payable on or	XRMMOM
payable r	_NKNNM
payable to	;I~IKF
payable to you	EMbNOO
payable ⏎	NOOMPX
paybill	aLMJOM
paye	KKcMOL
paye ⏎	ML^NOL
payer	_HCgEJ
payer :	KNJYNU
payer : €	KNJYNU
payer €	[NNNOL
paying	ZDJeOE
payment	~"~~""
payment .	YKK[MI
payment :	TOK^JH
payment at	MNZOOL
payment at the	MOXOPN
payment before	XNONON
payment by	QNJYMP
payment by january	NOMXOO
payment date	HOaLOM
payment date :	KOYOPN
payment due	hJfDM6
payment due :	MOXOON
payment due date	dLNOOC
payment for	gPHLLJ
payment is	RLXNOM
payment of	HCQcHY
payment of $	FMLXOZ
payment on	^MRIML
payment on account	aPLLNN
payment plan	^NLOOJ
payment receiv	aNLNOL
payment receiv thank	XOMRPJ
payment term	XOONPM
payment to	ATbLON
payment will	CNbQOM
payment will be	EM^ROM
payment would	M[NOKO
payment would go	M[NOKO
payment £	_JUKLJ
payment £ ⏎	NOYMNN
payment ⏎	JY[NKJ
paynow	UK[QKI
payout	FLsLIG
payroll	KHjAKW
pays	QYTKLL
payslip	CC~FM*
payslip for	NN[OOK
payslip for the	NNXOPM
payslip ⏎	KIzMO5
pc	HTMWSM
pd	FNNYNW
peanut	XMNPNN
pecan	aQMMMK
penalty	xJ@YAD
penalty is	YLMSNL
penalty of	aJMMNL
penalty £	ZONLNO
pencill you	MKOOO[
pencill you in	MKOOO[
pennine	JNF_SP
pension	E9rBJd
pension ⏎	LIYJMa
pensioner	ULXMRI
people	NPTGZM
per	n?V2jA
per child	]NNONK
per kwh	R[MLNM
per lastschrift	aMLOLL
per month	NJSMN[
per month ⏎	MJOOO]
per person	KPNO^I
per share	NMbNLJ
per week	LXMOOR
percentage	KNOOPY
period	C~a3@C
period :	^S]GL>
period : ⏎	XLUNOK
period ending	MNZOOM
period from	N[NONM
period of	HfMMNI
period of insurance	M[ONOK
period to	HLQMO_
period to ⏎	LLNNO]
periode	VKfMO=
periodo	ZMLJMU
permi	NaONOF
permi de	O_OOOE
permission	PXNOOL
permit	Q~EFE>
permit ⏎	IdNQNF
permitt	XNKRLQ
person	PXFK_H
persona	OXONOL
personal	OcLNLH
personal liability	NZOOPJ
personal liability $	NXOOPK
personal property	LaOOOL
personal property $	MYOOOL
personalauswei	NXOOOM
pesa	QLaPND
pet	RJJYSN
petal	NMM^UE
petal jaya	NOO[OJ
peter	KNONNa
petrol	XNNTNI
pf	INfMNI
pharmacy	HaMKMX
philippin	OYOOPI
phon	PMNMNZ
phone	T=WGTa
phone :	QMNNOX
photo	USFLGa
photograph	KSMNOX
pick	KCjKEY
pick a	NXOPMN
pick a new	NXOPMN
pick up	LBeNHW
piso	XSMMNL
pizza	IHJTeL
pkw	ONNNOX
plac	SRKKaE
place	PXA?Kn
place of	GOLKQb
place of birth	MPNMNY
plan	xa=F7R
plan :	fFGOON
plan for	]POHON
plan is	PKLXTN
plan renew	^JMNOO
plan renew soon	^JMNOO
plan will	[LMNON
plan ⏎	MOHYKW
plann	9BBkGq
plann for	FIJjMQ
plann for february	NNNYOO
plann for january	LMN[ON
plant	OZLUQD
plate	VaKMLK
play	HaLSMQ
player	K[NRPK
plaza	]OILSL
plazo	]NLMNN
plc	GMUMO[
plc ⏎	HKVMO[
pleas	GKZQOU
pleas to	GKZQOU
please	wK%L"~
please !	UMHMNa
please .	aCHNH_
please come	NMMdQD
please come again	LNOeOD
please disregard	LOMaOM
please don't	ISNZNO
please pay	nLIPL@
please remit	^NLMNL
please remit by	YOMNPN
please take	LOXNOO
pledg	_LJRML
pledge	_LLNNM
plot	aIHQFX
plot b ⏎	QXOOOK
pls	nLEHLN
plug	JLOXOU
plumber	LLNOO]
plus	e[R3NM
plus tard	]K[DKN
plus tard le	ZLaEKN
plus vat	YNMNOO
pm	G"-eH~
pm .	O@IQX_
pm . ⏎	HLMNLe
pm on	PMMIP]
pm ⏎	F7GfGo
pnr	MLNLO^
pnr :	NNNMOZ
po	TXCBKc
po box	OZFKNX
po box ⏎	^POMOH
point	JOKa[A
pointe	UK[MMJ
police	OQL^LJ
policy	H~DSC1
policy declaration ⏎	NXOOPL
policy number	DqJLNH
policy number :	EiKMNK
policy period	IgNNOE
policy period :	LaOOOK
policy schedule	MaOOOK
policy schedule ⏎	NZOOOL
policy ⏎	L_ULNF
policyholder	NhMMMC
poll	KMWIOZ
polytechnic	MOONOX
pop	Z[LHKK
pop it	cNJJMM
pop it through	]MMLNO
por	WKUTPD
port	WJH]_<
portfolio	LOOMO[
portion	^LPQOF
portion with	ZOPOPH
portion with your	ZOPOPH
pos	HRM_NK
position	HEMMNk
post	>EeQQW
post .	OJUYML
post to	KM[ONP
postal	KMONOa
postmark	ZOKOON
pot	NQGWOS
pottery	J]PSIL
pound	KLOQXR
pour	BI@QsR
pour la	JV_MJJ
pour le	[EIOIa
pour toute	PJNMcJ
pourra	RYNMMM
pouvez	XPNNON
power	OKRZRH
power ⏎	JNPZNQ
pp	JLMOXU
pp ⏎	LMNOYQ
practis	M]NNOK
prairie	OXXJLK
pre	DHNSdO
pre select	LLNNbK
prei	IOKLcN
premis	JiKPMF
premium	}e=HB6
premium $	UZLMNK
premium $ ⏎	PXNNON
premium is	YPMMOM
premium notice	aKONOM
premium of	]INOOO
premium ⏎	IfNNOF
prend	K_MMNM
prend fin	K_MMNM
prend fin le	K_MMNM
prenom	O[OOOH
prepaid	6mMdDG
prepayment	aMKMLP
prepayment meter	YNNONN
prepayment meter .	YNNONN
pres	TKZMMM
pres ⏎	IOaOPN
prescription	NgLMMF
prescription ⏎	O_POOD
present	YVCMRO
present %	NYOPMN
president	LQMNYO
president day	NNMOZN
pressure	KOLSNY
prevail	LYOOON
previou	jIQBMN
previou balance	[ONJPO
previou read	XOONPK
pric	IPLLiF
price	2*57~;
price $	OHNNO^
price .	IaMMXI
price for	LOOOZN
price good	KKNO_O
price held	LNNNaN
price of	NFMLiJ
price of one	MKOO]M
primary	OKITJ_
primary ⏎	MLNRNY
prime	LJaSNN
principal	V^HIHS
principal and	SYNNMK
principal and interest	PZNONK
print	CWJPRZ
privacy	MJNOO^
privacy notice	MJOPP[
private	TXMJNP
priya	I]QMON
prize	SDbQOG
pro	NYJOQN
probate	NMaMOM
proces	VHTNOP
prochain	WDPKL]
produce	KQXPOM
product	BYMGCn
prof	HVNOLY
prof .	HVNOLY
program	N[PQJL
program ⏎	MYSNLL
programm	MYONNO
promis	PQNNLX
promise	FVRNUO
promoción	KHMMgL
promotion	FDLTmI
prompt	NNOXPN
promptly	DNYZOL
proof of	GQSPOW
propane	XMLQQM
propane ⏎	XMLQQM
property	IqU@EK
property $	MZOOOK
property management ⏎	OVPOTH
property tax	QK_QMH
property tax ⏎	XNLROM
property ⏎	LQMMOZ
propietario	XMLTOM
protea	YKLKOU
protect	KXIKPX
protection	B^NJ[M
protection is	MXOOPM
provid	NYHNOS
provid .	TTMUOG
provident	HKWMTU
province	LPNNOY
provision	YOMTMJ
prélevé	aOLKOO
prélevée	XMLUNL
prélèvement	aMLLNL
prévu	@LuGKM
prévu le	@LuGKM
ps	MOOXON
pt	LNOLRY
pta	ILMNTa
pty	ON[KXF
pty ltd	ON[KXF
pty ltd ⏎	OH[LXH
pub	MNOONY
public	^JGLSR
public .	aPMMNL
publish	ONMNNY
puede	jUIFKH
pull	XLNPOO
pump	YQLLMP
pupil	PIMMTY
purchas	L_H^JE
purchase	UKMGYT
purchase .	UNXJOM
put	TZYFME
put it	OJaNMK
pvt	OMOMPX
póliza de	QPMXMN
q	TGQL^J
qt	ILOPO]
qt ⏎	KNOPPY
qty	RDHcGX
quai	NLN]NL
quai des	NLN]NL
quantity	[NOOOI
quarter	rEBQQE
quarter ⏎	YNLNOP
quarterly	OYPLOM
que	HcSbD=
que el recibo	RLMYNN
que su	K[MTML
queda	BKLmNL
queen	MONOOX
queri	]MLNOM
questionnaire	LLOOO[
qui	IRNaLJ
quick	LcLQPD
quittance	MNMZOP
quittung	ILJiMK
quotation	ILOMcL
quote	KHRKmD
qx	RHNJNa
r	~"hh>"
r .	aYZHEA
r a	ZKONNO
r before	YNQMOM
r for	YKRRML
r in	[OMTOG
r l	MNXUPI
r on	^LNNOK
r r	[NJKNT
r r ⏎	[NJKNT
r ⏎	~0A_J9
r ⏎ payable	gMILMK
r ⏎ payment	FOXTPO
r ⏎ refuse	XOOMPM
ra	MQOXOK
rabi	J]NMNP
railcard	NYLILW
rais	SJNNMY
ranch	NM]INP
ranch partner	IN]LOQ
ranch partner lp	IN]LOQ
rappel	QQ[IMM
rate	bau3<7
rate %	aULKMK
rate amount ⏎	QNPJOX
rate at	NYOPMN
rate at present	NYOPMN
rate of	J]MOQK
rate on	MZNOMO
rate on your	MZNOMO
rate will	MOXOPN
rather	Y<ZFM_
rather than	[KRMMO
ravensberger	GURMMW
ravensberger volkskasse	GURMMW
rawcliffe	t_D8FJ
rawcliffe ⏎	VeC@NT
ray	gP[PE:
raymond	OaLMMN
rd	]KALM^
rd ⏎	SGKSNY
re	KNQiKB
re :	QZL[JD
re : your	NXOOOM
reach	EC^RN[
reach us	^HFULT
reach us by	ZLKLNU
reach you	DLdMTJ
reach your	HLZMTQ
read	XRFICc
read date	XOOOPL
reader	FJQTaJ
ready	a6CkCY
ready .	ZGKLL[
ready to	UIMNNY
real	OaJFLT
really	QOMJXQ
rear	KMKXYL
reason for	LNOOPX
rebate	<Go[ND
rebate ⏎	JO]NOM
recall	WJLMMX
receipt	%&B~H6
receipt .	LUNXOI
receipt date	MNOZPL
receipt date :	MNOZPL
receipt from	NOOaLM
receipt no	EHMvNB
receipt no .	JLNfOG
receipt no :	KLNaOK
receipt ⏎	+FC~HD
receipt ⏎ receipt	KMNbOI
receiv	Z"V~2,
receiv $	ZNORNJ
receiv .	VI^@MV
receiv by	aLHYNH
receiv dec	MOL^NK
receiv from	GKMjNI
receiv from :	KNNbOH
receiv jan	GLM_OS
receiv jan ⏎	GLM_OS
receiv january	FOZUOM
receiv on	LKPaNL
receiv thank	XOMRPJ
receiv thank you	YONPPJ
receiv with	MNN]OK
receiv with thank	KNO^OL
receiv ⏎	NHUWMP
receive	ARdIOR
recevrez	JLeKKN
recharge	BmDQON
rechnung	i:;~?E
rechnung vom	KJJoJI
rechnung vom ⏎	NLLbKM
rechnung ⏎	YGJdKH
rechnungsbetrag	]KFYKN
rechnungsbetrag €	bNKJMO
rechnungsbetrag € ⏎	bNKJMO
rechtsanwältin	^LPMMM
rechtsanwältin dr	^LPMMM
rechtsanwältin dr .	^LPMMM
rechtzeitig	Q^KMOI
recibo	OEGiLQ
recibo de	GIJhNP
recipient	K]NNJR
recommend	JPOXOQ
reconnection	XMNNOO
record	DTLJBp
record date	LPYMOO
record ⏎	OQLONX
recover	KJ[YMJ
recovery	]NLLNN
red	GQK_ON
redeem	;YFTfL
redeem by	?NIUgN
reds	JMLOaN
reduc	NGOOaR
ree	LNNPNZ
ree ⏎	NLONOY
ref	UA@iE[
ref :	QNNKOZ
reference	?HCJI~
reference :	DJMNOi
reference : ⏎	HNNOP]
reference ⏎	OJNQPX
refill	JRJXNT
reflect the	JPYOOO
refund	"N~DAJ
refund $	>LmKNP
refund $ ⏎	?MlKOM
refund .	JaLMNN
refund to	IMaNOL
refundable	SLMZOK
refundable .	PNOXPL
refuse	WYLONF
reg	WONgK:
reg ⏎	NOOXOL
regional medical	XOOOPK
regional medical center	XOOOPK
register	DfDDDk
register in	JNOOPZ
register in england	KOOOPX
registrar	KENNOe
registration	SwAIJC
registry	LFOXNY
regular	RO]MOF
regular ⏎	QNXOPJ
rehearsal	NJNNKa
reid	NLOOOY
reimburse	RKVGWN
reimbursement	FRZNOQ
reject the	MOXPNN
reken	WOgCHI
reken .	HLfJMN
relat to	MJOQOY
relation	XNMKOT
releas	DFTaLU
release	NIYMNT
relevé	QIRPKY
remain	]mASC?
remain $	QaJPLM
remain in	SYNONI
remboursement	@LnJNN
remboursé	GPaLTM
remember	XQMLLQ
remind	]TLNNH
remind you	XSMNOK
remind you that	XSMNOK
reminder	Pb<aFP
reminder :	PMNLPZ
reminder dated	JOL^OO
reminder dated january	JOL^OO
reminder ⏎	UZJLLO
remit	gKJIMM
remit by	aNMMOM
remitt	OLV_MC
remittance	ILgGNO
remittance advice	DNiINN
remittance advice ⏎	DNiJNL
remov	QUKYNH
remov .	JSNXPM
removal	XNNOOM
remove	L[ONPL
rendre	RILIGj
renew	M~0888
renew .	S[LNOI
renew at	L[OONM
renew for	NYOOKO
renew is	OXOOOM
renew online	LQNMPX
renew soon	^JMNOO
renewal	Z~>LJ'
renewal :	HYNUOM
renewal notice	HaNNOL
renewal notice ⏎	I]OOPM
renewal ⏎	XUMNNI
renouvellement	KcNMNI
renovarla	L]NNOL
rent	~U:b81
rent :	KXNNOQ
rent a	XLTMNM
rent for	XKMWML
rent for the	ULNXML
rent is	aQMLNH
rent of	TQJ]MG
rent receipt	HMMgOH
rent receipt ⏎	KNN_OK
rent £	aSIMMO
rent £ ⏎	[OJNMQ
rental ⏎	YNNNNN
renter	LZOORJ
repa	]NMKON
repaid	RJGXNW
repair	OkJEDS
repay	UHN[MM
repayment	q@HVPA
repayment of	aKMLOM
repeat	MKNOQ[
replac	aJEKI^
replace	VXNIPK
replacement	[XROLA
reply	ELGHYf
report	@DDVB~
report and	[LNTOG
report on	LOOOOX
report ⏎	LFNNNc
republic	KaNFSN
republic of	MaLJLU
republic ⏎	OZTMOG
request	F9WbCe
request for	GIMVN^
requir	5L]XQY
requir .	GOVOWN
requir to	PKLSOX
reservation	LJUONX
reserve	IFKNdS
reserve your	KNNO]M
residence	JTNMNX
residence ⏎	OKOOOX
resident	NbIGJV
resident of	LILONb
resort	MIONYU
respond	KNNN[N
respondent	KO[NON
rest	jJOJNE
restauration	YLMTNK
reste	U_?eCE
reste dû	XMHWMM
reste dû :	KOL^OO
restrict	XLNQON
restriction	HHNNNe
result	AIYDLm
result of	NKNOO[
result ⏎	LOYNOO
retainer	^NJSMJ
retir	XLKMUP
retirement	>LJJLv
return	JP^O.m
return of	IMSPOY
return the	FQ[NMS
return ⏎	JdMKJQ
returnable	MNO]OK
rev	LKNNMa
revenu	GLXMMa
revenue	OFXGM_
revers	GJaWNN
review	QKVILY
reward	ETRKVT
reye	ZUONOF
reçu	<JLxKK
reçue	IQM_NM
rh	MPOXOL
rice	LNPZNN
ride	NWNLXI
rien	H^MVMJ
right	a_YABE
right to	XSLPOJ
right ⏎	OYPPPI
ring	1QEAhq
ring to	LJNOO]
ring us .	NXNPON
rit	NKORNX
rm	@GE~I9
rm .	NMO[OL
rm . ⏎	NNO]OH
rm tax	LNOaOH
rm tax rm	MNO^OI
rm ⏎	CKG~J?
rm ⏎ change	OOOYOK
rm ⏎ ⏎	RMMaOF
rn	JRRYMK
road	PP7=Vv
rohan	NMYOON
rois	QNLL[N
roll	RYGMMS
roman	JMNOXU
ron	LMQYQL
roof	^DMG_K
roof .	[LKNMR
room	TRBDKg
room charg	LOOMPY
room ⏎	OPLXMP
rosalind	I^VRNC
rosalinda	L[NMNP
rosalinda d	M^OOOH
rosalinda d .	M^OOOH
rose	KKNNYU
roster	KQOOMY
rota	IOMMKb
round	LXLhS5
round adj	NOOZOJ
round adjustment	NOOZOJ
round ⏎	MNOYON
round ⏎ total	NOOXOL
route	RCKLYa
route :	MHONaR
route ⏎	MNOOOX
royal	HULXNQ
royalti	MOXONP
royalty	HOaNML
royalty statement	HOaNML
rp	MNONOY
rp ⏎	NNOKO[
rr	HKMRN_
rs	~,mEJ"
rs .	sKeIK*
rs . per	XLUNNJ
rs . shall	HLbNOM
rs . ⏎	ZOMTKL
rs ⏎	wDXAM?
rs ⏎ due	WNaGNH
rs ⏎ last	aJMMNM
rue	BEISRk
rue des	DHJPSg
rufen	KaMNNL
rufen sie	KaMNNL
run	SG[HMV
runn	FUYNPO
runs	Sw:AUG
runs from	XLONMQ
runs out	EmKFSJ
runs out on	KXNOUM
runs to	QPLNYL
rupe	GOQ[OO
rx	JRONNY
rx ⏎	LNOOOX
räumungsverkauf	NMNO]K
règlement	aJLRNN
régler	dGIZLF
régler avant	aLKTNK
régler avant le	aLKTNK
régulariser	]MNMNN
réseau	LRNMNX
résidence	TYKLMN
résidence secondaire	TYKLMN
s	%HXe+~
s $	VRbWA>
s $ ⏎	P[MZFI
s .	?KOSLh
s :	LVNYOH
s a	UIMMNZ
s a .	RLNLOY
s ⏎	GUIaNQ
s'élève	_NLKNN
s'élève à	_NLKNN
s'élève à €	_NLKNN
sa	FPLaKR
sacco	dKTHMH
safe	CXIcIP
safe .	QGOXNR
safety	KdJJPM
safety record	K^NOOK
said	hDLUCO
said .	MKSZNL
saint	TKKQJ[
saisie	YJMUMO
salari	LNZOON
salary	F:wAH_
salary on	UKYLOL
saldo	_DYFHU
sale	B(fF~?
sale deed	NLONOY
sale inclusive	NOOXOL
sale ⏎	PJMO^M
salina	MNOLPZ
saltmarsh	XOLOMQ
saludo	HO_KNP
same	PZICBg
same date	K]NNOM
same date .	K]NNOM
sample	KZKHSU
sample ⏎	KdMJKN
samuel	NOXOOM
san	KNLGLh
sanjay	GNWLNZ
sanjeevani	MMPNOX
sankt	NaSKNJ
sans	QVETQO
sans frai	QIMLQ[
santo	RWQNPH
santé	I^TMNJ
sat	CKUHSb
sat jan	NLUHSV
saturday	J@TFaZ
saturday january ⏎	QNNNMX
saturday march	MRNOXM
sauf	^RMKNK
sauf erreur	aLMLNM
sauf erreur de	aLMLNM
save	>FDH~9
save $	JLNO^O
save %	LLNNaK
save a	OLNQ]I
saver	D[OKL[
saving	UNFCaT
saving of	OLOPYN
saving on	MLQNYO
say	G[[HJR
say so	KQXOOM
say yes	OLOPXN
saying	CMMfON
says	YLTNFT
sc	JJRPNa
scale	JQRXON
scan	NLNES_
schade	LZMRNM
schaden	PKZMOO
schaden nr	PKZMOO
schaden nr .	PKZMOO
schautag	NNNOXN
schedul	XIYTHK
schedul for	QIZVIN
schedul for jan	SL[LJP
schedule	T]DGJ[
schedule of	MXNOON
schedule of insurance	MXNOON
schedule ⏎	WZMLMI
schedule ⏎ policy	YQNMNM
scheme	]HTGRN
scheme ⏎	QK[KLQ
scheme ⏎ member	ZMPLOM
schlussrechnung	TKYNNM
schon	QLXMRM
school	F0FVYt
school :	LKOROX
school ⏎	SHOWLT
scienc	XNOOOM
science	ULLJL]
scolaire	YKMTNN
scolaire ⏎	YMNLOQ
score	MMNNO[
scout	aLMOMP
scout ⏎	^MNOMK
screen	LFWMRX
sdn	FJLqLF
sdn bhd	GKLmMI
sdn bhd ⏎	JMNaNN
se	JHOb=_
se cargará	YJLVMN
se cargará en	YJLVMN
sea	MJLQ^N
search	OMONOX
season	MiBKXE
season ticket	KgOMGK
seat	ZG@GTd
seat ⏎	JSMOMY
second	~&]6RI
second half	aKVKJJ
second payment	]OLMOK
second payment on	YPMNON
secondaire	T[KLMM
secretary	R_ILKO
secretary of	NXOOOL
section	_KDaIN
section ⏎	aJF[LH
security	AbaIFQ
security deposit	D]URNJ
security ⏎	MOOLO[
see	EaI]WB
see it	QJcJML
see it by	RKXNNN
see that	XNNOON
see the	RMIL[Q
see you	FVFaRJ
see you in	KOMYQO
see your	QaHNOO
seen	HLRPSX
segundo	YHJJVU
seguro	KSJ]TF
seguro la	QSMXMJ
seguro la encina	RKMYNO
sehr	S]WS>H
sehr geehrte	GTXUFS
sehr geehrte frau	DP[VGU
sehr geehrter	aZONHE
sehr geehrter herr	aZONHE
sein	bNMKMK
sein .	cONKMI
seine	N[NNOL
seine gültigkeit	N[NNOL
seine gültigkeit .	N[NNOL
selangor	ILMhMI
selangor ⏎	KMNbNJ
select	MALLiQ
select for	MKNNaK
select for a	NNOOXN
self	ZIJQMU
self assessment statement	XPNNON
self storage	[KMPNO
sell	8WMJiQ
seller	CNmJFR
sem	YNNQOK
send	WKgR9L
send you	KPZNQM
senior	MaKIIW
sennestadt	ZJLNMT
sent	OBS_GW
sent to	OLOQMX
sent to your	JO[OPM
sep	[aKGII
september	OYKAJb
september ⏎	JVJIO^
september ⏎ ⏎	OKNNO[
ser	MLOLO]
sera	gJa6HP
sera prélevée	aNNMOM
serangoon	HORNNZ
serial	QlMKGD
server	LINTOZ
servic	HaP?Dd
servic ⏎	Ec[CJP
service	^[0W2o
service :	KXMLOU
service addres	aOOMPJ
service charge	]JKZNF
service on	OMOONX
service ⏎	IIJRIj
service ⏎ ⏎	ONPMOX
session	ZNMQIP
set	M;E_bR
set up	aIMRNJ
settl	DISxK=
settl .	JNN[PN
settle	yFJNHA
settle by	ZLLTML
settle up	ZNNNNM
settlement	eLYDJH
settlement date	[NQKMN
seven	KMSKPZ
sewer	_QMLKK
sewerage	XKMUOK
sex	EpHEHV
sex sexe	N_ONOG
sexe	N_ONOH
señora	VYNLNH
sgd	[FP[MG
sgd ⏎	SKNYNL
sgst	NOOMPX
sgst %	NOOMPX
sgst % ⏎	NOOMPX
shah	SLOZNJ
shaker	MONNZN
shall	Yba?CH
shall be	KPeGJO
shall be credit	LNZNPO
shar	O?xCJN
sharda	TLLYNL
sharda girl	TLLYNL
sharda girl hostel	TLLYNL
share	SD}DGB
share $	YOMNPM
share of	INaJOO
share of the	INaJOO
share ⏎	SQYNLI
she	PUETIY
she is	NYMOON
she'll	KPLXLV
sheet	IIJRLf
shelf	LQLaOL
shift	HZONSN
ship	YOMJQO
shipp	NR]IOK
shirt	OOLaNL
shoe	IJYMRT
shop	UfJKc,
shop .	KSMOaK
shop ⏎	LRMXON
short	MEWNGa
short sleev	LKNNNa
shot	KZNMNR
should	B6qJEi
should arrive	KOYOON
should be	GB[UMZ
should have	XMPNON
should show	LO[NNN
should show up	LO[NNN
should you	XNLOTK
show	ONXZP@
show in	ZONMON
show in the	ZONOOK
show on	NHgLMK
show on your	QL[MNM
show this	JMNMbM
show up	GL^ULM
shown	XPLYMG
shut	GGWTI^
shut at	OKYOOP
si	aaCDMO
si vous	VYMLMK
sich	cVBPCS
sich bitte	PLNON[
sich bitte bis	PLNON[
sich eine	XMRMOM
side	JOJMQa
sie	Tnb35T
sie am	LYSNNL
sie bis	>F^I]W
sie bitte	IM[NOR
sie den	ZRGKLV
sie den antrag	LaNOOL
sie den betrag	aKLNOK
sie erhalten	JKYMWN
sie es	YRMLNM
sie es bitte	YRMLNM
sie nicht	ITLZLP
sie sich	MTMNLX
sie spätesten	[NLNON
sie spätesten am	[NLNON
sie uns	PSJLNY
sie €	XMRMNO
sign	9]4?bt
sign .	LRLMOY
sign by	DSPKUX
sign up	CRLLkI
sign up before	MNOOXN
sign up by	KMNN_L
signature	MSFWIZ
silver ⏎	NNNNXP
sim	GbLNPL
simon	O^FLIY
simon rawcliffe ⏎	LTLLOZ
simply	MaLNPL
sin	TFSO[I
since	OuCDMI
since :	TYOOOE
since : ⏎	UWOOPG
sincerely	JLOJNd
sincerely ⏎	EKRLNe
sind	WHRTEV
sing	QJNMQX
singapore	CKRJOf
singapore ⏎	GJUMM_
singapur	aNMMNN
singer	TKNOKZ
singer ⏎	PLOOMY
single	XVJMLO
sink	^NNLOK
sir	][KJPD
sister	VOHZET
site	JWIPNY
site .	QXOOML
sitt	WUFPUI
six	GJcLSM
six .	WGYONL
six month	<VbLQP
six month .	FP_NON
ski	TXMLQJ
skip	RKLXSK
skonto	[NMNMO
sleep	NLLQ[N
sleev	LKNNNa
slide	YNNOMO
slip	ZENMTR
slot	FJIKWe
slot .	JJMOTa
slx	OXOONN
slx b	OXOONN
small	UBXSTI
small claim	KO[OON
smart	aMLKNR
smile	YMMINW
smith	HSONOZ
smith ⏎	JRPMOX
smt	QHOMOa
so	llVw""
so by	NMYNON
so can	]MNMMN
so don't	ZKMMNS
so i'm	HOTWOO
so please	OYKVNH
so that	YMONNP
so that's	[NLNNN
so the	JSQXNL
so we	JXRNRL
so we're	MNO[NN
so we've	RLOMXN
so your	IZMUOM
so ⏎	NQOJOY
social	KCaGPZ
social security	KIWMNZ
society	MdHXJD
society ltd	XMPNON
society ⏎	I]MVLK
sock	JKKTMa
soe	OOPXPJ
sofa	RLKMQZ
soft	QNMXNN
soit	bKRILL
solar	KITJcK
sold	4;t[YI
sold .	JL_MPO
sold are	LMOaOI
sold are not	MNO_OH
solidarity	MKOXKU
some	KXKQKU
someone	HOKMMe
someth	7]UORV
somewhere	NNL]OL
somit	QaRLLH
somme	aFEgJE
somme à	[NNMOM
son .	MH_ROL
son bhd	OOOZPI
sonntag	NNNOXN
sonntag .	NNNOXN
sons	[RITNH
sonst	QYNNMM
sont	IMMaNO
soon .	IXOUNL
soon ⏎	ZOMNON
sooner	SENOYR
sorry	6:~O@b
sorry !	HNRXSM
sorry about	KL_SLL
sorry for the	NMNOOZ
sorry we	XLMLOT
sort	aNJQKO
sort it	XNONOO
soup	LMNQOY
source	MJQNOZ
south	HOQQKa
southern	OMMKZS
spa	GjIOLJ
spa ⏎	M^NNMM
sparkle	KMK_PN
speak	QXLMVG
special	Q?JSoD
special levy	WMNYOF
specialist	IISMO_
spectacle	QWNXMF
spell	ISOOJ[
spend	9gPGl=
spend it	GVZMNN
spend £	MNNO[M
spent	JaMNMM
split	ZLSLNM
sponsor	[QMONJ
sport	SOJP[J
spot	KZJRMR
spot .	KQNXQN
spread	iGGLSK
spread it	aLLOON
spring	a@GGkJ
spring concert	MOOOMX
spätesten	dYTBID
spätesten am	YZPHMH
spätesten am .	XUMLNK
squar	MNMYPN
square	UMK]JK
sr	HEakL@
sr %	NOOXOK
sr .	PJ_NNJ
sr :	OPPHPY
sr ⏎	JMNbNK
ss	HUMaKO
st	vB.F:{
st .	UMKMK[
st installment	XOOONM
st wilfrid's	MOOOOX
staat	YFcBFU
staat und	]LUMNG
staat und gemeindesteuern	]LUMNG
stadt	QSHTMS
stadtbücherei	RIJSKa
staff	JYSMHV
stage	aMLNNN
stair	KOMNN]
stall	THKRYO
stamp	TSHPLT
stamp .	POMXPL
stamp duty	QMNLN[
stand	HXJgFI
stand at	LLTYOM
stand order	LKNXOT
standard	DfKIJX
standard rate	M[NLLQ
standard time	NZOOOK
standard ⏎	MONNOY
start	2IB8d~
start :	LKOPO[
start date	GTLMO]
start jan	GgNNOI
start on	[GQNMS
stat	IXOMNV
state	PfK?Ea
state of	IRQOMX
state pension	LOXOPN
statement	^(OV.~
statement date	gIIDNU
statement date :	RKMJO^
statement for	FMPOO_
statement of	LSHPMa
statement period	LLKLOa
statement to	KPMNPZ
statement will	NOLOOX
statement will be	NOLOOX
statement ⏎	UBW=Ep
station	JVIMPZ
statistic	NKNOOa
statt	JGTLYU
statt .	LKUMNZ
statu	<9Q]a]
statu :	>ER^_N
stay	?~?NBR
stay .	LYOPOM
stay on	EaLXMN
stay on the	IRNYNP
stay with	Q]MLML
stay with us	Q[MMNL
steht	JQ[MON
steht ihnen	JQ[MON
stellen	IWMNNX
stellen sie	LaNOOL
stellen sie den	LaNOOL
step	[LQLQK
steuer	]MMNOM
steueramt	^JSLML
stick	QNLHUW
sticker	TcJOKD
still	at1]G6
still come	LMN^NM
still got	NYOONN
still in	RXMNOM
still open	YRMNOL
still unpaid	bLNKMM
still unpaid on	ZNOMNN
stitch	THLRNY
stop	Ro'Ue>
stop at	PXNOMN
stop on	KgCHWL
stop on january	RZKMNO
stop on march	KSNNXO
stop work	UaMMMH
stopp	IZJZML
storage	mYFKHB
store	VHGNYT
store .	[OOOPH
storniert	DHJyLE
storniert .	JLLcOK
story	PK[NON
straight	EHU^SM
strata	]MMRMK
straße	MKOOPZ
streak	MXOOON
street	=G/3n~
street !	MOMNZN
street addres	PINNOa
street ⏎	SbGGIS
strictly	NONXON
strip	LKOQ^K
strom	YNOMPM
strong	NMOOYO
student	VSMBTT
student loan	LONOOZ
student's	MNOOOX
studio	PVIYOI
study	KWLLNX
style	QNNXNN
su	YcWQA:
su cuenta	RKMYNO
su tarjeta	SZMLNK
sub	@WQZLS
sub total	ETNYOQ
subject :	WLTUOE
subs	bJHZJI
subscription	rV?OM=
subsidy	ONH^ON
subtotal	aKLTMH
subtotal $	ZNOQOJ
subtotal $ ⏎	[OOLPK
subtotal ⏎	]MNKOM
succeed	ITMZOM
successful	MJQcNH
such	KJNPO_
sufficient	^NJPOK
sufficient balance	^MJNON
sugar	OKOOMa
suit	ZFHWIW
suite	WEZPKO
suite à	RJ]KNN
sum	oZKNF9
sum insur	JaNNOJ
sum of	aKF[NK
sum to	XMPNON
summary	>EHkIa
summary amount	LNO_OH
summary amount rm	NOOXOL
summary ⏎	KKPNMa
summe	ULXMJO
summer	OSAZXK
summer .	JPJaRI
summon	UFKMLa
summon ⏎	KLNON^
sums	KNXRON
sun	FBRKcX
sun jan	MJTGRa
sunday	a:C_[H
sunday january	QHRMPX
sunita	OLMQOX
sunrise	LLNOO]
superior	HKMMaW
suppli	QXKHUN
suppli ⏎	OOOHP[
supply	]DIGOa
supply ⏎	YLNJQR
support	DUjRJB
support agency	IQ]MNM
sur	a@AJbR
sur la	LaNNNO
sur le	XJLIMa
sur le compte	ZNNNOM
sur votre	^JTOKJ
sur votre compte	ZMKSNN
surcharge	kJHPLF
sure	bPKKNJ
sure there's	ZNMMPN
surgery	=FMFH~
surgery :	LKOON]
surgery ⏎	NJNON]
surname	KVMMMY
surplu	COdMON
survey	L>HPYe
suspend	_MLNOK
svc	]NMPNJ
swap	EKLUJd
sweep	LPKTZL
swim	SXNNLL
switch	A]GFfO
switch off	MXMNSM
switch to	GJINeS
system	gINPKH
séjour	KXLVOL
süd	LNPYOO
t	@IJNXg
t .	OQLZPJ
t m	VJIIcJ
t ⏎	EHaKKa
ta	WUAkDC
tabby	JUNNMY
table	LCLYaM
table .	KLUNYN
tag	JmDQOE
tag frau	NUI]MK
tagen	aKTMNF
take	Cf:LYX
take five	OXOONM
take it	PCJMRd
take out	KMOP^L
take place	VGKMWU
take place on	VHKMWR
taken	_Q.vAK
taken .	IPL^ON
taken by	IROXON
taken from	XMNQNO
taken on	XTLNMN
taking	HaGQLX
talk	QaJKKO
taman	NOO]OH
tan	QLHTNY
tank	OLDE_^
tanvi	aGXXEH
tanvi sanjay	NPNMNY
tap	KKHRQ^
tard	]K[DKN
tard le	ZLaEKN
tard le février	ZMNNON
tariff	TZMKLN
tarjeta	WaLIMG
tarjeta de	KbNNOH
tarrant	LISNYP
tast	aNMNMN
tast is	aNMNMN
taste	QKNOYN
tax	o"ii'd
tax $	fLQLLF
tax $ ⏎	bMOLMH
tax %	NXNNOP
tax amount ⏎	XPPQPH
tax and	KLQMN[
tax deduct	KLQNO[
tax deduct ⏎	NMNOOY
tax due	aOOOPH
tax id	LRTWPG
tax invoice	SHHeKM
tax invoice ⏎	RJJfMH
tax rm	KNNaNJ
tax rm ⏎	KNNaNJ
tax withheld	JMNNO]
tax withheld ⏎	NNOOOX
tax ⏎	nDTHJH
tax ⏎ total	POOGP[
taxe	^DWNRG
taxe d'habitation	[NNMNN
taxe d'habitation sur	[NNMNN
taxed	LJZSNO
taxi	KOZMOP
taxpayer	cNIQOF
taxpayer :	YOMNPM
td	NYOQOK
te	_DAoID
te betalen	cIC^IJ
te doen	HMR]NN
tea	RTJ[RD
teacher	KHUKXT
team	L_XFCU
tear	APMbQP
tear up	DNNcOO
tech	NNPLNZ
tel	=AHuKZ
tel :	FGKhMS
tel : ⏎	JKM_NR
tel ⏎	KLNYOR
telecom	QNMYOL
telephone	JJMNMd
tell	1^FJ9~
tell me	SLLML[
tell the	HUSVNK
tell us	JfKGJU
tell us about	NLOOOY
temasek	PNNXON
ten	OZCXTI
ten year	N^NOLK
tenancy	?jNOKP
tenancy agreement ⏎	LZOOON
tenant	=qNQHJ
tenant .	LZOOOM
tenant :	HTNSOT
tenant ⏎	LaNOOL
tender	INXWNL
tenner	OINU[J
tenni	aMLRML
tenni club	ZILUNM
term	}z3A>6
term :	ZNJVML
term and	NKOQOX
term are	ZNMOOM
term due	[PPOPH
term is	KaNOMJ
term ⏎	YVLLLL
terme	MXOPNN
termin	HVKLLa
termin :	MJNNO^
terminat	H_MNON
terminate	L^MQNJ
terminate on	MZOOPL
termine	LaNMNK
terrace	QVFLYN
terug	=HyEIU
tes	M_NKLP
test	L^E9Jn
test :	MYONPM
test centre	OYOPOJ
test ⏎	PRNKLY
texa	KhJLJN
texa ⏎	JYMNNT
text	BXGGa[
th	hJRR?K
th .	KMKaMO
th ave	HTOMPY
th day	HLNNNa
th day of	HLNNNa
th february	EKZTUM
th january	bMOOKH
th january .	[MSTND
th of	]OMMNL
th so	UKYMMM
than	|<a,JR
than february	ZOKMNR
than january	VL[LNJ
than january .	ZLTMNK
than you	aKLKNP
thandi	bDFIL_
thandi ⏎	SHMMM]
thank	A54~.>
thank for	=YHhMN
thank from	INObNK
thank you	S7?~=W
thank you !	MJLYSR
thank you .	]JKSMN
thank you for	IQKXC_
thank you ⏎	LNQaOF
that	{~)J"1
that .	JcRRIE
that . ⏎	SZKMNL
that and	KYOOON
that come	L]NNMN
that come to	MZOOMO
that date	XONOPM
that day	R]JJJT
that is	aROLMK
that it	ZHLNOU
that price	LKOOaN
that the	QDFaEd
that time	PaLNNL
that was	JHNgNL
that were	KPOXPO
that you	aSKGJQ
that you were	_KMMNN
that your	RjLPK=
that £	YMNOON
that ⏎	LMNMM_
that's	MURaOA
that's a	KM[TKM
that's £	YMOONN
the	VRCh4Y
the $	WBRqF>
the $ deposit	NOYPNM
the %	MXOPMO
the above	J]JQNP
the account	eCQVIH
the account ending	YMQLNO
the account goes	XNNOPM
the account is	LOOXOO
the amount	MQZOOJ
the app	NLYQLP
the app .	KM[JNU
the back	aFJMUR
the balance	ZPKWLH
the balance of	XLPNON
the bank	aGTKLR
the bar	YJLULP
the barn	[OMOMM
the bill	UJLaNJ
the blood	MLOOOZ
the boiler	QLNNNY
the book	iIKLJM
the card	LdTCLM
the card you	ML[NON
the charge	bILNNM
the charge is	YLNOON
the cheque	MOYNON
the christma	OKaPJP
the clas	RXOONJ
the co	KLL^QN
the collection	LLWXMM
the committee	MPLNN[
the company	NPXOOM
the copper	MZOTNH
the corn exchange	NMNNQX
the cost	WHUMTK
the country	PXKLTM
the county	GML]NT
the course	XJNOMT
the court	XHNaKK
the credit	OZONNK
the current	KXSNON
the daily	K]NQMM
the date	DXKYMS
the day	VYBUJP
the day after	PXNONM
the debt	[KNOON
the deposit	ZGTJNS
the desk	EVRZPH
the difference	TNZJOL
the doctor	NNNOPX
the door	RJJJUa
the draw	KOaMRK
the due	PNM]OI
the due date	PNM]OI
the employee	NMNOOX
the enclos	DVQQNV
the end	PhMJMD
the end of	PhMJMD
the estate	PMXLOQ
the extra	ITYQML
the family	GPJ^UK
the fee	dEKYMF
the final	OOQLXM
the first	f5ZHQQ
the first of	[PLMNN
the first payment	KO[OOM
the fixed	MaNOLO
the flower	LNOONZ
the flower rota	MOOONX
the follow	HRLSNZ
the free	FaKMWL
the fridge	LLTMNY
the friend	MQOXNM
the full	RPYKKO
the gate	PaLGVG
the gate .	SaMNLJ
the harbourmaster	SMLXOM
the hour	M[NOLO
the house	KNOYXG
the house .	LQMSYK
the hut	YMOOMP
the instalment	IKJiNL
the instalment of	MLM_NM
the insurer	QXMMNO
the invoice	MMNaOM
the january	JO^LON
the keys	Q[NNLL
the landlord	LYNNMQ
the last	nZEY><
the last day	SYNOMK
the last one	XMOONO
the latest	gCSLKL
the latest .	aHUMLN
the lease	IgNMNG
the lift	LLMNYT
the lighthouse	LKOSMZ
the list	[JLORO
the little	KPOOYN
the lot	NJLUaJ
the lot .	RLMN]K
the magistrat	ZNNOOL
the magistrat court	XONOOM
the mail	DMaVNK
the mail by	IO^MPM
the matter	[HLTNO
the money	fTUEFF
the money in	XPLOON
the month	^H^KQA
the month of	KM_QNK
the new	]XFLJO
the new rate	MOXOPN
the next	E[YONI
the notice	MKMZOQ
the number	[QLMOL
the office	IWOMG^
the office by	NMMNL^
the old	DZ_HFU
the old one	JRaQMJ
the one	YOEUHV
the open	[LNNKS
the other	aH[HEO
the other $	ZMTNKL
the other half	XNPNOM
the paper	XOJVNK
the parti	NLMPOZ
the payment	LIaQOK
the phone	XF[MKP
the plan	@]SQJU
the policy	Q[OOOH
the pool	XNNONO
the position	MMMOOZ
the post	EMaYML
the post .	JKV[NM
the price	KLLLfK
the price of	KGNMiJ
the promotion	LGOOcL
the property	M[MNOM
the registrar	MLOOPY
the remain	aSJPLJ
the remain $	XMMSOM
the reminder	HOKaON
the reminder dated	JOL^OO
the renewal	NYPPPJ
the respondent	KO[OOL
the rest	gKPIPD
the right to	YQNNOK
the road	OaNNNK
the same	PZMHGZ
the same date	K]NNOM
the second	fCWJIN
the secretary	JaOONN
the settlement	XNNNON
the shop	^PLNKL
the sim	MYOONN
the spot	GZMWOM
the st	aMLMLM
the staff	OMNOOX
the stair	JOMON]
the statement	JNNYOR
the sticker	L]ONOJ
the sum	XKHWNO
the sum of	PMKYOP
the system	YKNOOO
the tax	[JGTOR
the tenancy	LZOPOM
the tenant	GaOOOL
the term	HXMNNW
the th	XNMPMQ
the th .	IQMYNQ
the th day	MMOOOX
the th of	ZPMNOM
the th so	UKYMMM
the third	[FPRMP
the ticket	LSMYNL
the till	RHOOZM
the time	JYMONR
the tin	aMNNLN
the top	PLOONY
the treasurer	TNNXNJ
the truste	LM]NOM
the value	LL]NRK
the wait	aPKMJR
the wait list	^SMMLH
the website	LOOOOX
the weekend	YNNNNO
the whole	QQYVJD
the year	f?SQMJ
the £	XAMnM?
the ⏎	CLJSMg
their	X@ZFHa
them	NeREQE
them .	POXJOP
them on	ZKLNNU
then	]~0:;D
then $	MXOONO
then on	TXMMNL
there	(]k@dL
there are	LWNKYL
there is	DObQMN
there is no	MRXKNP
there is noth	DMUYOQ
there will	LPMONZ
there will be	LPMONZ
there'll	HMMNS^
there'll be	HMMNS^
there's	O]POPD
there's no	LaUKPI
there's noth	PFK_NS
thereafter	_RIJRJ
these	K[GGJa
they	EwMFDN
they are	SKLONY
they vanish	JaNMML
they will	KYQOPM
they'll	LZQSLJ
they're	]MKKVH
thing	SRMJI]
think	7RQJdW
think of	GPNOaK
third	bCONJS
this	7O"R|l
this :	aONKPM
this agreement	GXMPNW
this amount	aMOLOL
this bill	ONM]NK
this by	[NMLNO
this card	I_MKPP
this certificate	KITNNa
this certificate is	MIUOOX
this document	KQMXOO
this form	MMONOY
this house	OXONON
this is	Y@KRDf
this is a	RVLUNH
this is not	EMVXNS
this is to	NBQONb
this letter	JLMQP[
this notice	KQMLOa
this one	WUNTND
this period	GSYMNQ
this policy	LZOOOM
this price	JINNgJ
this sum	ZLPNOL
this tax	NOOMNZ
this text	KPPMYO
this th	KNOOOZ
this th day	KNOOOZ
this to	LJVNMY
this week	JKMN^R
this ⏎	NPNMNY
those	aLOLGV
though	ZSLNMM
thousand	@NVZVM
three	TbL>s,
three month	LLLTaL
three week	LYOOMP
three year	IeRMKH
through	8mFHVX
through :	OXONSH
through on	LLSaNK
through on january	LMP[OL
through the	[KNGTQ
through the door	YNMLRN
through to	MYNOON
through ⏎	FXKLVU
throw	GLLRbL
throw in	NMOO^I
thrown	KKOO_N
thrown in	KKOO_N
thrown in .	KKOO_N
thru	F_IElA
thru feb	LOON[M
thu	LINOXU
thur	FEUVOa
thursday	sBP=JT
thursday december	TMXLNM
thursday february	eIJKJS
thursday january	NIVLNY
ticket	4jFsBH
ticket ⏎	MHJMLg
tidewater	GYOOUN
tidwell	fU]FJ8
tidwell fence	YPaKOB
tidwell fence weld	YPaKOB
tie	LROKOY
tiene	HYM[NI
tijd	LaNMNJ
till	QOBA~#
till .	KPMNaI
till dec	LNLLaN
till february	MKOOaN
timber	OMPXOM
time	a^K7=g
time .	IEHGXj
time :	JGLQOc
time : :	KIMIOg
time : ⏎	OOOXPK
time at	MXOOOM
time at the	NXOOOM
time on	WXKNLL
tin	XLLKWN
tip	TQIUHT
tips	INZQMQ
tire	ONXMOP
title	T=DQJp
title number	NKOOOZ
titre	L]NNOL
titular	YMMKNT
titular :	ZNMLNR
to	hX|"Er
to $	TMNJXN
to %	KKNNaR
to .	NOUGYN
to :	Ca_<LV
to a	TZRIHO
to a close	O]NOMK
to a collection	XONOPL
to account ending	HOXOOR
to all	ETNLP]
to an	QYKRLM
to an end	QYMOMM
to and	TYKKNO
to and includ	UaLKNJ
to any	KRMONY
to anyone	LOOXPN
to apply	PXNOOL
to april	HKONUY
to arrive	aKINMO
to attend	NMOPOX
to avoid	hRGLLG
to avoid a	XNONON
to award	MNXOON
to award you	MNXOON
to be	rX=>9b
to be given	aLNOOM
to be lodg	aLLOOM
to be made	CRYVOM
to be paid	cCWOKI
to be with	ZNNOOM
to book	LNNNO[
to carry on	PXNNNM
to certify	LATMOc
to certify that	LATMOc
to change	IQJLKd
to change the	OOMNOX
to check	WIYMMN
to check your	OMYNNO
to claim	HLZNPT
to claim .	LOXOOO
to come	CVVXMM
to confirm	IOLSOZ
to continue	JaNOON
to date	PDPVNX
to debt	YNMOON
to debt recovery	YNMOON
to december	CWQMWQ
to december ⏎	GQOOXR
to do	aFRIKS
to eat	NMOOOX
to every	PIOMYQ
to everyone	MZOOMO
to extend	MZNOPM
to feb	MOSM]H
to february	HdGQSI
to february .	MaITJQ
to get	ZQJMPM
to go	_H9OWZ
to go !	ZNGUMO
to go .	ZJLNUM
to have	XaIJU?
to hold	_NKOML
to holder	OLZONM
to it	ZMKMMT
to its	KYLNMU
to jan	KLHbWG
to jan ⏎	ONOQXK
to january	:VSH_U
to january .	DZIKVW
to july	YLNROL
to keep	XqKFL;
to keep it	QaJNMI
to leave	J_NOMM
to make	bJILNQ
to mar ⏎	OLONOY
to march	>NLHc]
to march .	KOPK[O
to me	aLKMMO
to me by	]MMNMN
to meet	OHMOXV
to meet you	MINOXV
to month	FaNOMO
to month at	I]OONM
to november	MSYJNP
to november .	QMaLOJ
to offer	PQKNNX
to offer you	RMLONX
to our	J_PNGQ
to our standard	NZOOLN
to pay	a38~BJ
to pay .	NHNVOW
to pay by	MMK]NN
to pay on	NNM[NN
to pay ⏎	YOLMPP
to pm	MEHKJq
to pm .	MMNON[
to pm ⏎	UJLMN[
to put	KYSOLM
to reach	MLXMTN
to reach you	IOXOUL
to receive	HQcLOI
to renew	UYKNNK
to repay	]IIVNM
to say	H_UOLI
to see	OeIRHJ
to see your	Q[HNOO
to spread	^JMOOM
to stay	FjMOKH
to stop	LQG^LQ
to take	JQQNYL
to tell	K]POOJ
to tenant	NMZOOM
to the	uKT=9U
to the account	IM_NNN
to the card	ILZNOS
to the family	MOOYOM
to the office	LMOON[
to the tenant	JaOPOL
to the wait	ZTNNMJ
to the ⏎	LLOQOX
to this	KMQMNa
to us	WTCIaH
to us .	I]QNOM
to us by	_MJMMO
to use	KaOONH
to use ⏎	MXOOON
to vote	MMNPPX
to vote by	MMNPPX
to work	IRYVNI
to you	"A~CC:
to you .	KOaMOK
to you :	CV_NOL
to you in	XNMNPP
to you on	BLoLLK
to your	4.~O@X
to your account	EL[MNY
to your agent	MQXONM
to your bank	FOTWOP
to your card	OHaTNK
to your visa	QMXNNN
to £	fEHPON
to £ .	TMMVHU
to €	aKSMOJ
to ⏎	SY@=[a
to ⏎ ⏎	VWOMOH
tochter	SQMMYI
today	WLFXaC
today !	LOMO^K
today .	OPK]LM
today ⏎	XNNLNQ
together	cLLESM
together with	YJQHRR
token	L^LXAQ
told	GSIdLM
toll	bJJTLK
tollgate	O_MMNJ
tomasz	RLXRNI
ton	WIJaLN
too	cBP<]S
too !	TYMKMM
too .	LLSNYM
too little	KOaNPM
too much	aFEKWW
too much .	^NJNOM
took	L_XJHJ
took out	MZOONN
tool	JJSYTJ
top	SHHYMW
top up	LXIaLK
tot	Ta8LcF
tot en	NaIIXH
tot en met	NaIIXH
total	~"0{,c
total $	aPLNIM
total $ ⏎	aRIQLH
total .	ZKMQPM
total :	WJI[MN
total amount	_IKLNS
total amount :	IOOQPX
total amount due	cNNIPH
total charg	HMMSO[
total charg $	IONROY
total deduction	KMdMOG
total deduction ⏎	LN_NOJ
total due	QNTVNH
total incl	LNOXUK
total of	MNNNOZ
total premium	LaONOH
total qty	MOO]OI
total qty :	NOOXOL
total rm	NNO_OG
total rm ⏎	NOOZOJ
total rs	UJMGN^
total rs .	QMNJOZ
total sale	MNOaOG
total sale inclusive	NOOXPL
total ttc	_NKFNT
total ttc €	XONINT
total £	ONLYNP
total à	XOOMOM
total € ⏎	INNROY
total ⏎	a=AbG]
total ⏎ ⏎	QNPJOX
tote	OZOOPI
touch .	LSXOOL
tout	HLMLZY
toute	NOMLbH
tow	XYMJLL
toward	[ASVXD
toward the	_JQRJI
town	>INLUj
town hall	INNJMd
toyota	MYNNOO
tq	NOOXOL
trade	NIKOaS
trade in	OMMNaM
trade in any	MOOOXN
trail	NKNOYP
train	5_WIEh
train on	ELUaKS
tran	MSLMNX
transaction	PEIPMd
transfer	P9~MJB
transfer .	XNMLNR
transfer on	HLeLNK
transfer this	OMZNNM
transfer to	OPZMOJ
transfer ⏎	IONaPO
transferable	N_ONMH
transferable .	N_ONMH
transport	R_JUJF
transportation	OTVOPH
travaux	SMMLMY
travel	>iJTYB
travel card	KYOOOO
treasurer	pDLbD;
tree	JLKTM]
trente	YONMNO
trente jour	YONMNO
trial	QZKIXI
tried	XONOON
trimestre	aHHWKQ
trip	DbKPEY
truck	QQML^F
trust	TXPMMJ
trust ⏎	KXNOLT
truste	SKaMML
try	PKLKbL
try the	MLNO[N
trésor	YONMON
trésor public	YONMON
tsv	YRTLKJ
ttc	hMIDMQ
ttc :	]OLKON
ttc : €	]OLKON
ttc €	XONINT
ttc € ⏎	XONINT
tu	LbJFRO
tue	KLNON^
tuesday	M?RBVi
tuesday february	KIZMMW
tuesday from	[MLOLR
tuesday january	KMNNN^
tuition	SJ^QLH
tuition fee	HLYSOP
tune	NPOMMY
turn	PNMWHV
turn up	HKUZNQ
tv	_RKJVD
tva	ZNKKNU
twelve	I^ONWE
twelve bottl	MKOO[O
twelve month	L^RNLK
twice	CORcML
twin	XKLKMX
two	FxDCVE
two .	OGOOSZ
two days	NIPVZI
two more	JYSOOL
two night	PNXONN
two year	@nGITN
two ⏎	MaONNI
txt	PXGPTM
type	8~G?KN
type :	IaMIUK
typed	NJOOOa
tyre	ZXKIVF
u	eIVe4C
u .	GMMaOO
u heeft	DPS^MM
u het	ZNNMON
u het niet	ZNNMON
u s	YFKGLd
u s .	MLNLO]
u ⏎	PUMaNE
uhr	P8=>G~
uhr .	SGPJLa
uhr . ⏎	MJMNNa
uhr im	YNNOOM
uhr statt	KMNOOa
uhr statt .	KMNOOa
uhr ⏎	QIKMUY
uiterlijk	kHa>EK
um	mPJMBJ
um :	ZQLMNN
um : uhr	ZQLMNN
um ausgleich	YNMOON
um uhr	PNQKMX
un	:la9^C
un an	M[OOOL
un an .	M[OOOL
una	QZTJQE
und	YPUEaA
und gemeindesteuern	]LUMNG
und gemeindesteuern ⏎	]LUMNG
und november	OMXNOO
under	KSXVGO
under our	ONNYNN
under your	OMZLNO
une	PQIQ[I
uni	NYOPOL
uninsur	M[OOOJ
union	YTFNOP
unique	MKNNOa
unit	oU@DHP
unit .	aNONOJ
unit b	ZVNLMJ
unit price	[NNIOQ
unit stat	MYNNOO
university	UBLIMg
university of	aKNLOP
university ⏎	NKNNO[
unles	j~=9><
unles you	FxGJJH
unles you'd	YQKONN
unles you'd rather	YOKOON
unlock	PUHMMY
unpaid	tJEQGD
unpaid on	ZNOMNN
uns	R^NQAP
uns eingegangen	OKJaNM
uns eingegangen .	HLMcNM
unserer	KaNNOJ
unsubscribe	KKNNbL
unter	NFVLN[
until	*~%1~"
until .	SXPJNL
until :	KeMNNF
until april	NMLMQ[
until december	[ECaWI
until december .	QIGZYL
until feb	GZ^MJI
until february	EaIKh>
until february .	IPLOfG
until february and	RXNOKN
until january	QaAHRS
until january .	PQIKOa
until june	MPMOZM
until june .	MPMOZM
until march	HfIKVG
until march .	GaNNVK
until march ⏎	MXOOLR
until may	NYOONL
until the	YRKORI
until ⏎	FeKJ_B
until ⏎ ⏎	OaOOOG
unus	CoXKK@
up	Gr(md.
up !	IXPOKU
up .	HGHpUE
up . ⏎	IIMZYM
up again	OZMNJR
up and	RWLHVL
up before	JMSN]K
up by	h]J@S>
up by feb	LaMMQL
up for	HMMRSY
up from	POaMLL
up front	aISPRG
up in	FOaTMO
up in the	FM[UMP
up on	AgRRT@
up on february	H^KNRN
up on january	QPNNXL
up the	ILKfHR
up to	]|+Bc8
up to .	YQLLTK
up to and	UaLKNJ
up to date	SIMZON
up to february	LaNNQK
up to january	GaJLRQ
up to march	MNNNYO
up until	JMSQLZ
up ⏎	aKLKKR
updat	IRPMNZ
update	XJ]JGP
update your	aLMNON
update ⏎	LLaMIV
upi	SHP_KJ
upkeep	_MJONM
upon	aNMGMP
upon receipt	XOOLPN
upto	_MKKWH
us	WT^CJJ
us .	E^]QU;
us a	S[MNKL
us about any	NLOOOY
us by	kR?CD^
us by jan	ZNNMON
us by january	]KMMMQ
us for	HhMNKK
us have	^LOMNM
us know	BNZMMa
us know by	HKOOOa
us noth	JMNXUO
us on	ULRZHL
us the	[LFQNS
us to	aMHLRK
usa	QQLJI_
usage	aPNJNM
usd	IRMOYQ
use	H~1@MS
use it	AmHMPN
use them	MaONMM
use ⏎	WXKPMI
used	SoPGAF
used .	KRXNON
used by	MaNONM
using	SKKLM^
ust	UKLKN[
ust . %	MOONOX
usted	IUXMOO
usual	NHRGKe
utama	NOOYOK
utopia	OYONNN
uur	DVHHZa
uw	^WSJQ>
uw reken	ZLYHLN
v	OXMTOJ
v .	aRZDJE
v . ⏎	bTQJKD
v :	KNORMZ
va	LYQLMQ
vaccination	LONMNa
vaccine	QEMMMc
vaisselle	KOMMaK
val	DFOWQa
valable	D]JIfF
valable jusqu'au	NQNMZL
vale	IRHSZQ
valentine's	NMNMaI
valid	"~<?~"
valid after	M^OLMM
valid from	O[OOPH
valid thru	KYNNTK
valid till	O_KPLK
valid to	INTKRX
valid until	JrLI[4
valid until :	OYPOPI
valid until ⏎	NWONYD
validity	MbNNOF
valley	SKDRWU
valu	ILZNPS
value	<XPAeU
van	NNMkX5
van de	GKVTMW
van €	EGSnIJ
vanish	IgMLLJ
vat	|>C:RV
vat £	_OKLOL
vat £ ⏎	_OKLOL
vat ⏎	XJTMMO
vecino	YSLMNL
vecino :	YSLMNL
vecino : ⏎	YSLMNL
vehicl	JaLMLR
vehicl ⏎	MXOONP
vehicle	H~>NJ@
vehicle registration	J^ONOM
vence	[XMJMH
vence el	aPMLNM
vendor	ON^MLM
ver	M[NMNO
verbrauch	[LUJOJ
verfahren	LMIbNN
verification	NMNOOY
verlengen	LdMLMI
verliert	N[NNOL
verliert am	N[NNOL
verliert am seine	N[NNOL
verlängert	KdMMMK
verlängert sich	KaMNOL
verlängerung	KcMMNJ
verlängerung bitte	LaNOOL
versement	GKaRNM
versicherung	IROaNM
versé	OKfGMM
versé le	PLaHMN
vertrag	G]ITNP
vervaldatum	INJdOL
verwarnung	]MMNOM
verwarnung mit	_MMNOI
verwarnung mit verwarnungsgeld	_MMNOI
verwarnungsgeld	UJFaNL
verwarnungsgeld ⏎	_MMNOI
verwarnungsgeld ⏎ ihnen	_MMNOI
very	XPNTNI
very good	JUNXNM
verzekeringen	IdMMLM
vessel	OSLXNK
vet	NQNNKZ
veterinary	QQMXNJ
veterinary clinic	NONYOM
vets	FTNaLO
via	kKLSJB
viel	IMYNOS
viel entrichtet	KOZNOO
vielen	KKLaNT
vier	JQIKdM
vier wochen	MXNNRM
viern	XQONNM
viern de	XQONNM
view	ZHIJZQ
vijay	MQORXH
villa	XNOOOM
villa mimosa	XNOOOM
vin	CVMGNf
vin :	H[NLOU
violation	SRLXNI
virement	BKlNIP
visa	4UKr?[
visa $	EORTNX
visa $ ⏎	IOSLOZ
visa ⏎	ONK_LM
visit	G~Ca=8
visit ⏎	O_TKIJ
vito	RNJZNM
voaz	aMLKMT
vodalink	QXLNON
void	7aKVaE
void after	BhOLOL
void if	GKMMdQ
vol	JKKQ^P
volkskasse	GURMMW
vollständig	LNMaNO
volunteer	OKMOL^
vom	N8PiQP
vom .	NLPN^J
vom . januar	KLMUZM
vom bis	MWFIWT
vom bis ⏎	KUKLYO
vom ⏎	[?U_@S
von	_:]g@B
von eur	ZHZLNJ
von eur .	YLRNOL
von euro	aJRMKJ
von ihrem	bKKNOM
von ihrem konto	bKKNOM
von selbst	KYKMYK
von selbst .	LSLNYN
von €	P<afGG
voor	BQHRNd
vor	JTPaJL
voraussichtlich	JQaMNO
voraussichtlich am	JK]MNS
vorauszahlungen	UIcGMK
vorgeworfen	]MMNOM
vorgeworfen am	]MMNOM
vorgeworfen am um	]MMNOM
vorher	SLXKMR
vos	GOmEDT
vote	QJLTKY
vote by	MMNOOZ
vote by post	MMNPPX
votre	<keKJ>
votre abonnement	JeMLML
votre carte	K]WJLK
votre charge	SYMMOK
votre charge .	SYMMOK
votre compte	UJJZMO
votre contrat	QZMMNM
votre lave	KOMMaK
votre lave vaisselle	KOMMaK
voucher	:~SKJ;
voucher no	L[ONMN
voucher no .	L[ONMN
voucher ⏎	P^VJJH
vous	Tm^EG5
vous ne	MYONON
vous pouvez	XPNNON
voyage	TMMMIa
vraag	PYNNNM
vroom	eQGJKM
vroom ⏎	aTFGIV
vóór	JcCHOZ
vóór december	@nCTEV
w	bAPNOO
wa	ULLJNa
wa ⏎	PRNKNX
wage	@GmDHa
wage on	PNYMNM
wait	OWXBXH
wait .	HSPNWP
wait for	KN_KKQ
wait for you	KQaNMM
wait list	]VMMKG
wait list .	ZTNNMJ
waiver	NNNXPM
walk	JQJYRQ
walk in	JKM[SP
wall	LWKWRH
want	q^1BMR
want a	LPOOL[
want by	^OKNMM
want it	ZTLLML
war	NDOcLO
ward	BOZVGY
ward ⏎	LRNMLZ
warden	R[NNOH
warehouse	IIhDaC
warehouse on	LMaKMN
warm	NNOOMY
warrant	aTLLMK
warranty	HdMKKQ
was	"8k~06
was $	IJJTbN
was $ ⏎	NLNM[O
was a	aGPZKH
was approv	FLiKNK
was approv .	KOYNPO
was approv for	MNYOOO
was due	NIGvL@
was due jan	FMMdNM
was grant	NXTMNK
was paid	XSKNNN
was £	PKKKOa
was £ .	NNNNNZ
wash	LOLIU[
washer	NZOOJP
washington	HTONOX
wasn't	[LPMOM
wasser	OJTLOY
waste	SLE[JW
water	y,BV<g
way	[Pd>II
way .	NYQOMM
way and	JM]MNO
way ⏎	OHUMPW
ways	[RMMNK
we	~WYB39
we agre	XRMNOL
we are	UQTEJW
we ask	aLLMQJ
we ask for	aLNNLL
we can	YHIJ[Q
we can't	LlGJIN
we cannot	NKSOYM
we collect	JMYNTN
we confirm	HMMbNN
we confirm that	LNMZOP
we could	KKOT[L
we do	SXMMOK
we don't	MaLMMM
we gave	MYOPOM
we gave you	MYOPOM
we get	XNNOON
we got	ENSaMQ
we have	KCOiIQ
we haven't	PXLLSM
we hereby	MKOOPZ
we hold	MJXLNV
we hope	JNMWLX
we hope to	LMPOOY
we may	RWMNUH
we need	bSOIIL
we offer	LOOXOO
we owe	FMbLNQ
we owe you	FMbLNQ
we pay	EMcLNP
we shall	aQOMNI
we take	ZKMONQ
we were	GNRYOQ
we will	[EKISY
we will collect	aMGLOP
we won't	OXGaLJ
we wrote on	XNNRNM
we'd	UO>WWP
we'd be grateful	YNNNPN
we'd hate	LZNOON
we'd like	MJLNOa
we'd like to	JKLNPa
we'd love	XLMORM
we'll	i"T8gc
we'll add	RMMOYL
we'll be	LMNON[
we'll charge	_LJMON
we'll give	KIMWaL
we'll keep	[KLSNN
we'll keep it	[KLSNN
we'll pay	@S_NUK
we'll take	V[KLML
we're	7+Y^I~
we're sorry	LQYMON
we've	DF?~Z9
we've been	S]LLNJ
we've cancell	KMKaON
we've cancell your	KMKaON
we've look	HL]LTO
we've put	LVHLWS
wear	XHHIGh
wear short	MLOON[
wear short sleev	MLOON[
weather	ZOKSML
website	N_FJIY
wed	IID[Na
wednesday	MAHIOq
wednesday february	MMOONY
wee	HMNSYR
week	XqJ>N@
week .	BPaJIZ
week . ⏎	HKWMMa
week and	M[NONN
week and the	MZNONN
week before	XOMONN
week of	NXQKLR
weekend	TNHIgG
weekly	MMYMNR
weg	QZLNNL
weigh	JLXOMV
weiter	EeHWMJ
weken	L]MLKS
welcome	?MRYTT
weld	[Q[KN@
weld llc	[QTNOC
weld llc ⏎	[QTNOC
well	@@][VR
well done	BLZaMP
wenn	NXMNOQ
wenn sie	KXNNOR
went	NIPPHa
went through	LRNXMN
wer	UIJLKa
werden	YEMTJV
were	Y@Vh?J
were out	XNPNNM
were so	JLR[OM
werkstatt	NaQLML
western	RHMOTV
weten	JILMJi
wharf	QONNXL
what	LVPXAU
what you	SPHQLW
what you'll	GQ[OOO
whatever	M^KNNO
wheel	_NMLNL
when	]SM0dM
when it	HWLNTS
when we	^MLONL
when you	XLHCaO
whenever	JILM^V
whenever you	LJLM^R
whenever you like	IPNNaN
where	PYINRO
whether	KOMPN[
which	zZ>a<7
which is	LLMYNV
which leav	XONOOM
which the	XPMMOP
which would	JLN[OQ
which you	KRMYNN
which you'll	JO[NON
while	DnCF_E
while you	OXLNVH
while you wait	MYMNWI
white	NQJNCf
who	VDJDWa
whom	JITNN]
whose	]MMNMM
widerspruch	ZLQLON
widerspruch ist	ZLQLON
wie	DLUO[P
wij	ODXWVH
wilfrid's	MOOOOX
will	HY~E"T
will be	QLsL5O
will be at	HOTOOW
will be charg	aYHMMJ
will be credit	HKVXOO
will be hand	PMKOOZ
will be in	HKVOTT
will be issu	HMUUPQ
will be made	HN^NPO
will be mail	OLM]NM
will be off	KOMOM^
will be on	FVVNTK
will be paid	?KwEOJ
will be taken	ZQFVNK
will be with	FMQTOY
will bring	OFaLNP
will bring it	RIXMOR
will call	LHONMb
will collect	fLFLOM
will come	JLWNKY
will follow	INIbNP
will get	MO[OOM
will go	MMZOQL
will have	IXZPNH
will not	RSDbLI
will not be	POG^NN
will reach	LL_NOL
will receive	NMKOP[
will renew	XKNOOP
will ring	SKMONX
will send	HNaKOT
will show	JL^QOM
will show on	LM_MOM
will still	NYOOOL
will stop	KaLNNM
willow	G_KTLO
wilt	SLMNNX
win	KKZOVK
wind	MWQMXF
window	cB@^WE
windscreen	P^OMPF
wine	EMNLiJ
wing	IRPL[N
winter	E@HRqQ
winter berth	SMLXOM
wiped	HSJaOM
wir	jU?K6a
wir bestätigen	GRKaNN
wir bitten	gEFWMJ
wir bitten um	XIKZNL
wir den	M]MNMN
wir ihnen	@QYIWV
wir überweisen	IKeLNM
wir überweisen ihnen	KLaMON
wird	I>~C8]
wird am	PQJMK]
wird am .	LKNOM_
wird ihnen	HMbLNN
wird vorgeworfen	]MMNOM
wird vorgeworfen am	]MMNOM
wish	SZFLIX
wish to	PYLNMQ
wish you	XJMNMT
with	bU%JYb
with $	[LNNNN
with a	HUQRa@
with any	MJON[R
with code	NNONaL
with dr	GKTMO^
with it	OfKMLG
with me	XONOMO
with me by	YNNOMN
with no	MXPMQM
with other	NJONaO
with our	NLOOXO
with receipt	NOOZOK
with respect	LLNYOR
with thank	FLLtMB
with thank .	NNOXON
with thank from	MNOYOM
with the	KGLR@q
with this	LJKV]M
with us	_xKBH5
with us .	cSIGMN
with us by	XXKMNJ
with us for	L[OONM
with you	AKWTK]
with you by	FKaMNT
with your	RHaCRP
withdrawal	BHTEKr
withdrawal ending	LONOPX
withdrawal ⏎	KNOOPY
withdrawn	@DE~QA
withdrawn .	ILLeNL
withdrawn . ⏎	ONMZOM
withdrawn on	SNGZOO
withheld ⏎	MNOOOX
within	G;fNAh
within days	UMHUHY
within days .	FNH]OW
within two	MMQNOX
without	t~;6;1
without a	PpJKFE
without further	]MMMOM
without it	IcNNMK
without it .	MXNOON
without one	M[OONL
witnes	KOOOOZ
wks	[OMNLO
wo	NNONOX
wochen	IYEKaM
wohnung	UOYFJR
wohnung .	QMNNNX
won	EMmMKI
won !	HOcMML
won't	Ac@rFE
won't be	NOCmME
won't be taken	JML^PO
wood	XQNNNM
word	VISIMX
wordt	_QOGJP
work	#_~DA[
work days	HM]KMU
work days .	MNNNOY
work in	GQSOTS
work on	KOXIQT
work ⏎	LVUWR@
worker	EaSOWF
worker :	LYTMOL
worth	AXWL_E
worth £	GQUOYK
would	V^?YIK
would be	S[LNLL
would go	M[NOKO
would have	CMMfON
would have been	DMMfON
would like	SJLPNY
would like to	QHMQO[
would you	aNPMML
wrist	PYOONL
writ	CaQKJW
write	XMSJJU
written	KXIXKQ
wrong	RGZQMP
wrote on	XNNRNM
wurde	O<MoJP
wurde die	[LQMNM
www	KJKONd
x	Y?Qb0e
x ⏎	SVIZAS
ximena	YKLKNW
xp	NYOSOH
xx	RBTMIb
xxx	JIUMN]
xxx xx	KLTNOX
xxxx	RPKYOL
y	SGR?Il
y .	LNYOOO
y el	MKNNO]
y ⏎	MLOJO_
ya	^QISLH
yard	YPOPIP
yd	aRNLML
yd kvp	XRNLNM
year	K~""5e
year .	7qUFJR
year . it	MXOOON
year . ⏎	ASXMUR
year and	T[JMOK
year have	NXOONN
year make	NJOOOZ
year new	MNOOXO
year new you	MNOOXO
year of	QOKPLX
year protection	MNOOXN
year so	MXOOON
year to	GWSMNT
year we	MXNOOM
year ⏎	MMIJU^
year's	Z[JLMH
year's day	PXMOOM
yearly	WNYJIO
yellow	ZULNMJ
yes	K[HGeF
yes by	OMOOXN
york	WLLGNa
you	"z~g*"
you $	GIkPMH
you $ ⏎	KK]RNL
you .	RHYSNN
you :	>TeLMO
you : £	KPYOOO
you ? cancel	aMNOKO
you all	KO[JOQ
you are	N?XKDm
you are due	INZMPS
you are not	IYTUNF
you are requir	PMNOOX
you asked	XQIVLL
you at	KJaMQK
you at the	JLaOMM
you believe	LYOPNN
you book	FKLNcR
you book by	JMMOaM
you both	XMMOOO
you bought	FbLLKT
you by	@HsKMM
you by february	KMYNUL
you call	QMLMZO
you can	P[>Y4j
you can give	RMNNMX
you can stop	NKL]RK
you can't	DXIK[T
you could	KTLPZJ
you could have	KHOO^P
you don't	J[YNLH
you don't have	LLZNSN
you drove	YPNMNN
you for	JO[[<U
you for the	OOaRMH
you for your	MKMRMa
you get	REcMLN
you had	KMHRSZ
you have	lY8BIX
you have a	VKIMJ_
you have been	FNSL[Q
you haven't	NaIMKT
you in	MNGUUU
you left	^HULNK
you left with	RKYMON
you let	aKONNN
you like	KOJKaR
you like .	KOMN^M
you may	=lGQPP
you may need	NLOOaL
you moved	H[YLMJ
you moved out	LN[MPN
you must	WYMKNJ
you must have	MZNOPM
you need	NYHUKR
you need not	MMN]OL
you no	KYNSOK
you now	IMKaNW
you on	6U~DAO
you on january	GTUMLV
you on or	MM]OOL
you on the	NZMOOM
you order	NJLN]Q
you order by	MOOOXN
you owe	pE>WOF
you owe $	ZNLPOM
you owe us	IML]TN
you owe ⏎	YONMON
you paid	CGOaLa
you paid $	FOWTPP
you pay	VZQILJ
you paying	MKOPYO
you purchas	NXONON
you said	]OLOLM
you sign	VVFHYL
you sign up	JXMMYK
you still	TXKNMN
you the	NHeJKP
you think	HJTNN_
you through	KYRNTI
you through to	MYNOON
you to	KZDcJI
you to pay	ONJaON
you to stay	J]NOOL
you took	KaONLK
you took out	MZOONN
you two	XQNOLM
you up	MYNNTJ
you up to	MYNNTJ
you used	SK[KOM
you used .	LOXNPO
you wait	GXVMVH
you want	VKHMP[
you want a	MQOOMX
you were	gC?fHH
you will	A^cMJH
you will be	KZPNON
you will get	MO[OOM
you will have	HT[NOL
you will receive	NNKOPZ
you wish	NXNOON
you wish to	NXNOON
you won't	RJNYRL
you won't be	RPJZNM
you £	7L~FGN
you £ ⏎	EMaLNS
you ⏎	RVLXJJ
you'd	Q^HELW
you'd have	JYROOM
you'd have to	MZNOOM
you'd rather	RFPLL_
you'll	"~~82N
you'll be	CaaFIP
you'll be paid	ENaKOT
you'll get	IRaNNM
you'll have	IM]NNR
you'll need	N[NONM
you'll see	JO^MOM
you're	YsLK.N
you're on	aOJQKJ
you're out	ZNMOON
you've	R~TN69
you've been	T[OKNI
you've got	aKPMLO
you've had	PbLMIK
you've left	KRNXON
your	"~~D"0
your $	KGgPMJ
your .	OIXSTI
your account	F/y[AV
your account .	HYQPMQ
your account by	HObMOL
your account is	DIOjPJ
your account on	OJZLNT
your account up	XNOMOO
your agent	LTXONL
your agreement	K[OONM
your application for	YMNNPN
your area	KOMO^L
your badge	M[TNOH
your balance	>aRPLS
your bank	Y<~RB7
your bank account	^NNMOJ
your bank by	DMfMOM
your bank detail	JNaOON
your bank on	^JNPNL
your bill	VSFcKB
your birthday	NMMNaM
your bond	QLXNOM
your busines	TNLHWS
your card	h;ba6D
your card .	RK[KNO
your card and	QMXNNN
your card by	FLfMNM
your card ending	aKMNOO
your card on	^HRRJL
your card will	YRKMNO
your cheque	^LKPNL
your claim	=HxINL
your claim for	ILeLOK
your claim was	JNZOPO
your clean	KNMROX
your credit	OIIaOP
your current	XMMLNT
your deposit	ZLVMMK
your door	MMYOPN
your employer	FNN[NU
your energy	M[OOLO
your favour	KQXOPN
your first	BLMKjP
your half	cQHLKM
your health	NLMXOR
your home	XRJLVJ
your home and	YLOOOM
your hour	MXSOPJ
your household	MLNOO[
your information	JILPOa
your insurer	UYIROH
your landlord	LJ^OOO
your last	SMBTPY
your lease	KaNONJ
your licence	Q]LRNF
your loan	JRNNNZ
your membership	JaMNNM
your mind	YQLNON
your minimum	NXONNO
your minimum term	LXOOOO
your month	FpKMHK
your mortgage	KVMZLK
your name	MMIN]R
your neighbour	MNSMXM
your new	lKCNKM
your next	WBENcQ
your nominat	LOZNOM
your number	YPKNMQ
your old	FR]LSL
your on	KN[OPM
your order	QH[QIQ
your own	GTQHQa
your pay	WHZLKO
your payment	[O@^NI
your pension	[ISMOM
your railcard	NQNJOY
your receipt	NOMOZM
your record	RGHTN]
your record .	PMNXOO
your refund	LOZMPO
your request	NLQNOY
your request for	MLNOOZ
your return	PFcKLO
your road	KONLTX
your salary	aLQLOK
your seat	YKKNZJ
your share	PNcGMK
your share of	INaJOO
your sincerely	OIQKO]
your sincerely ⏎	IMSMOZ
your statement	IOOOP[
your street	GGJKpM
your subscription	aMIQNK
your switch	HLVOTR
your tax	QHLNMa
your tenancy	L[NOOL
your three	PZNNMM
your to	TG[MSJ
your travel	KYOMTK
your trip	MOOOMX
your vehicle	XSNONJ
your visa	QMXNNN
your wage	KN^JLT
your £	FXSXJL
yourself	FRULNY
ytd	JLaROH
ytd ⏎	MN]OPJ
z	DGTQMb
z ⏎	LLNROY
zahlbar	eBQfB@
zahlbar bis	MJDsKF
zahlbar ohne	_NMLLN
zahlbar ohne abzug	_NMLLN
zahlen	MMaQLM
zahlen sie spätesten	[NLNON
zahlung	XDHdHO
zeitraum	aLPLOM
zeitraum ⏎	]LMMON
zero	OREOWS
ziehen	hHJMML
ziehen wir	]LMNNN
zinsen	JL]MNQ
zip	NMNOOZ
zona	XNMNOQ
zone	UaHUJC
zone on	QMNXNN
zu	W@bHZE
zu %	NMNO]K
zu .	FSXJNV
zu haben	SLKXNO
zu haben .	SLKXNO
zu ihren	NJaMNL
zu ihren gunsten	HLcMNM
zu viel	KNZNOP
zu viel entrichtet	KOZNOO
zu zahlen	ONMXOO
zum	P_PJa:
zum .	XYNKX?
zum . januar	QLRNYK
zum auf	OL]MNN
zum halben	LMMMdI
zum halben prei	LMMMdI
zur	JKJPKf
zurück	BFMRIp
zurück .	GMOTLa
zurück . ⏎	KKSNOY
£	~"~~~"
£ !	NNNOYN
£ .	~@W>S4
£ . it	ZMNNON
£ . the	XLNNSM
£ . ⏎	WIdFY=
£ :	^JMNON
£ a	JdIE]F
£ a head	ZNMNTI
£ a month	>pJLQK
£ a year	KKNNUY
£ and	l@VPO>
£ at	NL_FXJ
£ by february	]MNOMM
£ due	SMGbLJ
£ due january	]PJNNM
£ each	XPXGOK
£ each .	ZLMMRM
£ fitt	ONLMaN
£ for	qAVGLG
£ for the	_HPOJP
£ from	]JQKPL
£ has	_MMPNI
£ if	MFHLoI
£ if you	BKJMqL
£ in	FSN_PJ
£ in credit	FNQ]OO
£ is	UP_HIK
£ january	]PLNML
£ january ⏎	]PLNML
£ march	]NMONL
£ march ⏎	]NMONL
£ off	HJLMlJ
£ off a	MOOPXN
£ on	XWJVHI
£ on january	FVNaNM
£ paid	JLNcML
£ plus	_MNMNK
£ receiv	HLNaON
£ so	ZMNMOP
£ to	aJQOEQ
£ was	JMJaPM
£ will	VFjIKF
£ will be	NIiLLH
£ £	bLNOMH
£ £ ⏎	aMOPMK
£ ⏎	~>_Y60
£ ⏎ a	KNZKOS
£ ⏎ first	ZPMMOM
£ ⏎ interest	NONMOX
£ ⏎ less	ZOLMNO
£ ⏎ march	[NNOPK
£ ⏎ paid	IOPaNN
£ ⏎ pay	[OMMNN
£ ⏎ payable	?NpFMP
£ ⏎ settlement	^NQJLM
£ ⏎ the	INMZOS
£ ⏎ total	IPYHMZ
£ ⏎ we	SQYKML
£ ⏎ we'll	MNXMMR
£ ⏎ you	VEHJT_
£ ⏎ your	PKJaOL
£ ⏎ £	eLIQIL
£ ⏎ ⏎	RKLMO[
º	KNONO[
à	t_'S<V
à défaut	aMNMNN
à h	[DIQI^
à h .	RHLKLc
à la	]MIHTR
à payer	ZEFfIL
à payer :	KNJYNU
à payer €	[NNNOL
à régler	]IJaMH
à régler avant	aLKTNK
à votre	QUaIMH
à votre charge	SYMMOK
à échéance	HYMWNM
à échéance le	MZONOM
à €	bNCJYI
à € .	SSHRTM
échéance	B[DlKG
échéance le	HYMVNM
était	NLUXML
étranger	MaNNOL
étude	aLNNON
étude de	aLNNON
été	@B^pIG
último	RaNLNK
über	J[GkDE
über einkommensteuer	QMZMNM
über €	CaDjGL
übergeben	KM]NOO
übergeben .	KM]NOO
überweisen	O?cdGE
überweisen ihnen	KLaMON
überweisen sie	dGGWMI
überweisung	TDbRIK
überweisung bis	_MMNLM
überwiesen	EMdMNN
überwiesen .	IO[OOO
र	NMOOOY
€	~"~~N"
€ .	r.~5Z1
€ . ⏎	NB}CLE
€ a	ZLPNON
€ a week	XMQNOO
€ and	^KMOOM
€ by	aNMONL
€ en	HJbSNK
€ for	YLNQQL
€ from	RSHSTL
€ in	LL^NOM
€ is	RLYNOL
€ ist	NMK]NN
€ jusqu'au	aNNMNN
€ off	MLLN_M
€ par	RK^KLN
€ per	M]KMUH
€ pour	YKMVKM
€ si	[NMMNN
€ until	TJMOYM
€ will	LNYOPO
€ wird	KLeKMM
€ zu	XJUMMN
€ €	YMMJNU
€ € ⏎	YMMKNT
€ ⏎	~JI?R*
€ ⏎ auszahlung	?MlLNN
€ ⏎ bitte	dLILNM
€ ⏎ ce	ZONKOO
€ ⏎ date	XLLUOL
€ ⏎ fällig	eNHJMN
€ ⏎ gesamt	_NLLNN
€ ⏎ to	O[LOLO
€ ⏎ tva	XNKLNT
€ ⏎ we	RMXMMO
€ ⏎ wij	INRZNO
€ ⏎ wir	YNNNOO
€ ⏎ zahlbar	aNJKMO
€ ⏎ à	gMJHNM
€ ⏎ €	]MMLON
€ ⏎ ⏎	ALRXNa
₹	e=dLO?
₹ ⏎	RI]PRG
⏎	"~("~|
⏎ $	f[@N;U
⏎ $ ⏎	OaR=Bc
⏎ %	XELU]E
⏎ % off	LLON]M
⏎ .	8U;G?~
⏎ . am	OXOOOK
⏎ . rent	LXOOOO
⏎ . the	KYLONS
⏎ . ⏎	NZOXOC
⏎ :	CFGbJd
⏎ : :	LMOXOR
⏎ : am	NOOZOL
⏎ : ⏎	JMMKNd
⏎ a	KYg??W
⏎ a chara	YNSNOI
⏎ a cheque	LOZMOO
⏎ aa	NKYOOP
⏎ aanslag	YMKTNN
⏎ ab	IKOKaV
⏎ abonnement	]SKKNL
⏎ abrechnung	OLaMNN
⏎ account	aFEJFe
⏎ account name	MNMNOa
⏎ account number	VJKHO]
⏎ acct	aNLNNJ
⏎ add	XOMNON
⏎ addres	LYLDNa
⏎ addres :	QRNGOZ
⏎ admin	aMQKNL
⏎ admitt	OKONOZ
⏎ adult	OSOLMX
⏎ after	SYQGOM
⏎ age	MLOOOY
⏎ agre	XNSMNK
⏎ airport	KOOZOO
⏎ al	MEOKMh
⏎ all	HLUOQW
⏎ alter	NKNNN]
⏎ alter saldo	NLNNNa
⏎ am	MRKMaM
⏎ am .	ORMNXK
⏎ amende	aNNMNN
⏎ amende minorée	aNNMNN
⏎ amount	MDYuD=
⏎ amount due	]SJNOI
⏎ amount payable	JNR[OL
⏎ amount receiv	KNK^PN
⏎ amount ⏎	LMYNOQ
⏎ amt	fNOMOA
⏎ an	VTPGIV
⏎ and	QGKOMa
⏎ anke	MWKNC_
⏎ anneli	XKJKQX
⏎ annual	CTEPGm
⏎ anti	NXPPPK
⏎ any	HZMOQQ
⏎ applicant	BOZIN^
⏎ applicant :	EO[JNY
⏎ apt	SXOOPG
⏎ arrear	RIS[MI
⏎ arriv	MJZRLQ
⏎ arrival	JNOHOa
⏎ as	DH_NH_
⏎ as you	GWUSNL
⏎ au	PJWKLX
⏎ auszahlung	9I~JIL
⏎ auto	OVG^NH
⏎ average	NYQOGR
⏎ avis	aJIFL[
⏎ avis d'échéance	_NMJON
⏎ avis de	YNONOM
⏎ b	M_JULH
⏎ b .	QZNQOF
⏎ back	KSMMOX
⏎ balanc	XONMNO
⏎ balanc payment	XPNNON
⏎ balance	OM7~EI
⏎ balance :	LVMYNK
⏎ balance due	YNOJOQ
⏎ balance nil	KNM^OM
⏎ balance owing	XPOMOM
⏎ balance £	SLMYOL
⏎ bank	OKSLL[
⏎ base	aLLMNQ
⏎ basic	LPuHM9
⏎ basic pay	NOZOPL
⏎ basic salary	ON[OPI
⏎ beginn	MMJLNa
⏎ beginn balance	INMNO_
⏎ bei	^ISIKQ
⏎ beitragsrechnung	XNMMOR
⏎ benefit	GQQMO[
⏎ bescheid	NKfJMI
⏎ bescheid über	PNXMON
⏎ best	K[RONL
⏎ beste	_]?UQ@
⏎ beste mevrouw	V^OMHG
⏎ betrag	GKLkKL
⏎ bic	LNONOZ
⏎ bill	nGBUIK
⏎ bill date	^MMKON
⏎ bill no	ONNYOM
⏎ bill period	bMNKOH
⏎ bill to	aSM@OV
⏎ bitte	VK7^Fe
⏎ bitte geben	XLNNOR
⏎ bitte zahlen	XMKNOR
⏎ bonjour	K[aMEG
⏎ book	EgFRa;
⏎ book by	KUMNaF
⏎ bought	HlHKIQ
⏎ bring	UICRYS
⏎ bring this	LJNNaQ
⏎ brother	ZNMMLQ
⏎ building	LaNONM
⏎ buy	LQROZH
⏎ by	OLPRKX
⏎ c	JORKJa
⏎ call	HGKLa^
⏎ can	MRNNMY
⏎ can't	OLNNN[
⏎ canada	JNYOOR
⏎ car	IVN^MH
⏎ card	MbI_FD
⏎ card payment	NONXNN
⏎ cargo	_NMMNL
⏎ carol	LOOONY
⏎ carol by	LOOONY
⏎ cash	BAF~MG
⏎ cash rm	NNOaOG
⏎ cash ⏎	JLNeNH
⏎ cashier	FLMqND
⏎ cashier :	JNNbNJ
⏎ ce	YRMKNN
⏎ certificate	9kGEQ_
⏎ certificate no	MMONOZ
⏎ certificate of	GWMKM]
⏎ cgst	NOOMPX
⏎ cgst %	NOOMPX
⏎ chang to	IROOOX
⏎ change	HEI}IE
⏎ change rm	NOOYOK
⏎ change ⏎	KMNaNK
⏎ charg	MNP^LJ
⏎ charge	aLKQNO
⏎ chassi	N]OMOJ
⏎ chassi no	OZOMPK
⏎ check	GB_UJY
⏎ cher	aRIRII
⏎ cher parent	TMMXMN
⏎ chief	OHOOPZ
⏎ child	LLONN]
⏎ child :	LMOONa
⏎ chère	I^MULK
⏎ cif	HOONPa
⏎ claim	IMbJSJ
⏎ clas	IaQNSI
⏎ clear	aNNNOL
⏎ clos	KEGNRh
⏎ clos balance	IKIPMd
⏎ code	HFLWdK
⏎ code :	OLOOZM
⏎ cognome e	MMXNPP
⏎ collect	WJOaLD
⏎ come	JOJbQI
⏎ commission	HQfMGN
⏎ condition	NYOOOJ
⏎ condition :	OYOOPJ
⏎ confirmation	JJNNNb
⏎ consideration	LHONOa
⏎ consommation	^NKLON
⏎ consumer	XPOMPM
⏎ content	I[NNNR
⏎ contract	QXMMNO
⏎ contrat	OYMSNJ
⏎ contribution	ZJKNMW
⏎ cost	YXQNKF
⏎ could you	OYNOMN
⏎ council	LNNOOZ
⏎ council tax	JOOOOZ
⏎ coupon	JBLLsJ
⏎ cover	MYMVNI
⏎ coverage	NcNNOD
⏎ credit	9HcaMN
⏎ credit for	IONaPN
⏎ current	FSQOMZ
⏎ customer	WEJEJk
⏎ customer :	HOVLNY
⏎ customer id	XOONPL
⏎ customer service	NNNNOY
⏎ d	JbOIIT
⏎ daily	ZOOKOM
⏎ das	AHc[IP
⏎ das guthaben	IN_NON
⏎ date	)KJL9~
⏎ date :	7JMaLj
⏎ date description	JMLMOa
⏎ date issu	KXNMOS
⏎ date limite	ZNNMPL
⏎ date of	^UO@GW
⏎ date transaction	ONNMPX
⏎ datum	ZQNQMI
⏎ datum :	YLQTOG
⏎ days	WVMNOH
⏎ dd	N[NNOL
⏎ de	:RFaId
⏎ deal	NNONZM
⏎ dear	hH]>OF
⏎ dear declan	[MLNNQ
⏎ dear margaret	XPPLNM
⏎ dear member	TQQTNH
⏎ dear miss	?MQST[
⏎ dear mr	RcYAND
⏎ dear mrs	Ga]JLJ
⏎ dear ms	RHSOLX
⏎ dear neighbour	PJNOZO
⏎ dear parent	^LMNNL
⏎ dear resident	RHLNTW
⏎ debit	aMINNO
⏎ dec	XJG^CU
⏎ dec $	aONJNO
⏎ dec :	MNNaLK
⏎ december	[MUJKN
⏎ delinquent	bMLMIN
⏎ delinquent after	aNNNKO
⏎ deliver	SJKZQL
⏎ deliver :	OONXNN
⏎ delivery	aLLMIQ
⏎ denuncia	[NLNNO
⏎ department of	QXOOOJ
⏎ departure	MMNLOa
⏎ deposit	gJMNLH
⏎ deposit receiv	^ONMNK
⏎ deposit £	aRKMLJ
⏎ der	iMPHDN
⏎ der jahresbeitrag	cLLNLK
⏎ die	Y@MbOJ
⏎ die rechnung	JMMaOL
⏎ die wohnung	KM]NOO
⏎ diesel	ZNKTNK
⏎ dinner	GdRMKK
⏎ direct	IKYUNP
⏎ direct deposit	HMaOON
⏎ discharg	OLOOOX
⏎ discount	_SKNPE
⏎ dividend	KMYMOT
⏎ dl	O]OPOG
⏎ do	INMYKX
⏎ do not	IQL[OO
⏎ dob	M[NMNP
⏎ document	KSNMOX
⏎ door	JLNO[R
⏎ dr	ROXHLS
⏎ driv	M[OOOK
⏎ driver :	OQXOOJ
⏎ drop	NNLULX
⏎ due	r9]a<<
⏎ due date	WIFuM7
⏎ due on	_LNJON
⏎ due to	DOaMOQ
⏎ dues	QNMXON
⏎ e	GFIHWm
⏎ ea	NZOONL
⏎ early	LOLMbJ
⏎ early bird	LMLNcJ
⏎ earn	L]RQLI
⏎ earning	EInKML
⏎ earning deduction	NNXOPM
⏎ earning statement	MNZOOL
⏎ ee	LPN_NI
⏎ effective	HaMMMQ
⏎ eft	NNXSNK
⏎ ein	MYNOOO
⏎ einlösbar	FmHLNK
⏎ electricity	YPLFNW
⏎ emergency	dJMLOJ
⏎ emil	YNONOM
⏎ employee	@BzHLP
⏎ employee :	EK_MOU
⏎ employee name	LMZOON
⏎ employer	EPNQLa
⏎ employer contribution	LMQNNY
⏎ en	PKKL[S
⏎ end	PKLMN_
⏎ ending	ITNMOY
⏎ ending balance	LONNPY
⏎ endorsement	NXOOOM
⏎ ends	LQMM]K
⏎ energy	YMQHOQ
⏎ enfant	XLMUNL
⏎ enfant :	XLMUNL
⏎ engine	OZONPJ
⏎ english	OKOOOZ
⏎ enter	KYMNQN
⏎ entri	XQKONO
⏎ es	JKRLN_
⏎ escrow	MPXNOO
⏎ estate	IL[NOR
⏎ estate of	IL[NOR
⏎ estimado	KZZQLC
⏎ estimado vecino	YSLMNL
⏎ eur	]MNNMN
⏎ exam	[NOMMN
⏎ exchange	NMOTXK
⏎ exhibit	NLOOOY
⏎ exp	I^LLZH
⏎ expect	HLfLNJ
⏎ expir	P_IIaB
⏎ expiration	N[PPPH
⏎ expiration date	OXPPPI
⏎ expiry	KlLLLE
⏎ expiry date	KhMMNE
⏎ f	MHOOMa
⏎ fa	MLOOOZ
⏎ facture	eFF^GJ
⏎ facture du	]OLKNN
⏎ factuur	OLEhKN
⏎ family	V]KRGI
⏎ fare	IJLbMR
⏎ father	OJOOOY
⏎ father's	NEOSO[
⏎ father's name	OGOSOY
⏎ fax	NOONOX
⏎ fax :	MOOMOY
⏎ fay	OYOPOI
⏎ fay ⏎	OYOPOI
⏎ feb	dLIFQO
⏎ feb ⏎	YMNNON
⏎ february	eIKPHP
⏎ february £	[NNOPK
⏎ february ⏎	aNRLLG
⏎ fecha	ZGFNKa
⏎ fecha de	XHIJM_
⏎ fed	MNZOPL
⏎ federal	KJQNO]
⏎ fee	WFQkJ>
⏎ fee receipt	MNOZPL
⏎ fees and	MNOOOX
⏎ fees for	XNOOOM
⏎ filing	YNONOM
⏎ fill	MONONX
⏎ fin	NaONOF
⏎ final	[HSXMF
⏎ fine	eGIZLD
⏎ first	b4MAeV
⏎ first payment	[MPMNM
⏎ flight	ILRML_
⏎ follow	ONPNNX
⏎ for	8VJ_J_
⏎ for :	LMOYOP
⏎ form	IOLPN^
⏎ frau	]JMLOQ
⏎ free	LGMMjI
⏎ from	?HNN>~
⏎ from april	JNPNL^
⏎ from march	LJMONa
⏎ front	YPMJMS
⏎ fund	H]TKMO
⏎ fällig	jIEXJE
⏎ fällig am	hIFYJF
⏎ für	gDVIKK
⏎ für die	]JSLML
⏎ g	NOLUKX
⏎ g'day	KZMORN
⏎ geachte	WMSHLU
⏎ gebühr	[NLMNO
⏎ geht	]NLMOM
⏎ gesamt	^MLLNP
⏎ gesamt €	_NLLNN
⏎ get	PLMOYP
⏎ gift	G^RXGJ
⏎ gift card	GXTVIN
⏎ give	M[OOOJ
⏎ given	JdLMML
⏎ given name	NcONOD
⏎ good	@vNQHB
⏎ good for	KROOXM
⏎ good news	UIYNOL
⏎ good sold	NNO^OH
⏎ good until	MeNLEO
⏎ government	KMMTNY
⏎ grant	FVaMVF
⏎ groet	J^ULLK
⏎ gros	NJnHLF
⏎ gros earning	NNZOPK
⏎ gros pay	LN]NOK
⏎ gst	JGF~I5
⏎ gst %	RQN[NF
⏎ gst id	LNNcNF
⏎ gst no	PNO[OI
⏎ gst reg	MNN[NM
⏎ gst summary	KMNcNH
⏎ gst ⏎	SOOFOZ
⏎ gstin	LPOLPY
⏎ guest :	PONIOZ
⏎ gute	MVMXKM
⏎ guthaben	JLbMOM
⏎ gültig	HuJKFI
⏎ gültig bis	M]NNOK
⏎ gültig vom	McNNHL
⏎ h	XKNKOU
⏎ hallo	J^^IKG
⏎ happy	L^NNAX
⏎ has	MKNNN]
⏎ health	QLNNNX
⏎ hello	YLQRFR
⏎ here's	RLMOZL
⏎ herr	LZNNLR
⏎ het	MM^LNN
⏎ hgt	OYOOOK
⏎ hi	|>WVB8
⏎ hi anneli	ZMLRNM
⏎ hi margaret	QNJZOO
⏎ hi tanvi	]LMOMO
⏎ hiermit	L]LMNO
⏎ hire	YNOOOM
⏎ holder	JbVLKG
⏎ holder :	K]TNMI
⏎ holiday	YMQNNN
⏎ home	LONXOO
⏎ hour	RMZNOK
⏎ hous	SM^MOF
⏎ hr	QQZMNH
⏎ hurry	INMNaN
⏎ i	HZNPD]
⏎ i am	KKXNOT
⏎ iban	RLMKO[
⏎ if	R]Y1?g
⏎ if you	NW]ACZ
⏎ ignore	NNO^PH
⏎ ihnen	]MMNOM
⏎ ihnen wird	]MMNOM
⏎ ihr	Gn[EFF
⏎ ihre	QJUVHS
⏎ il	JZVLNL
⏎ im	K]MNON
⏎ in	;OVLMh
⏎ in solidarity	NKKXMV
⏎ ine	JRMKOa
⏎ information	NLNQOX
⏎ instalment	rEGFKP
⏎ insur	FsJKKG
⏎ insur :	JZMNOR
⏎ interest	kFN>IZ
⏎ interest added	LNNLO^
⏎ inv	XMJaKH
⏎ invoice	iGFUGN
⏎ invoice date	_UNGOH
⏎ invoice no	TMNJOY
⏎ invoice number	ONNKOZ
⏎ issu	MiGKQG
⏎ issue	TaNNOD
⏎ issue date	P^OOOE
⏎ it was	YNLNOP
⏎ it's	VEPLZN
⏎ item	PL^VKF
⏎ item :	NOYNON
⏎ item description	XQOMPK
⏎ jalan	ILMbNN
⏎ jan	k=CCIh
⏎ jan $	aOMHMN
⏎ january ⏎	SXSLNI
⏎ je	J]ZMHI
⏎ job	ZPJQKO
⏎ john	PMNNOX
⏎ join	HHMMcR
⏎ june	QKKNOa
⏎ june ⏎	MLMNP]
⏎ juror	JMNOO]
⏎ just	PXITNM
⏎ keep this	OHQUMV
⏎ keep your	QMLNZN
⏎ kia	NNOOYM
⏎ kia ora	NLOOZN
⏎ kindly	jFGNIQ
⏎ kontoauszug	NLNNNa
⏎ kowalchuk	KSXNNN
⏎ kuala	MNO[OK
⏎ kuala lumpur	NNOZOL
⏎ la	aPJKNK
⏎ lancaster	LNKNP]
⏎ land	LXNNOQ
⏎ landlord	H]QONL
⏎ landlord :	PXNNOM
⏎ landlord's	MXOPOM
⏎ laps	MYOOOL
⏎ laptop	QRNNXI
⏎ las	TKLMNY
⏎ last	OVJP[F
⏎ last date	kFLNMH
⏎ last day	NOWIbA
⏎ late	VJJXOO
⏎ le	Gd[UBC
⏎ le informamo	RYLPML
⏎ learn	JKOOXU
⏎ lease	UXONNH
⏎ leave	aKSLLN
⏎ leave it	^MMNMN
⏎ left	PZK_KB
⏎ left to	HNN_NO
⏎ les	aNMMOM
⏎ less	hKNOIF
⏎ letter	RINNN[
⏎ levy	_NNQNF
⏎ levy statement	[OOROG
⏎ licence	R[JWLG
⏎ licence ⏎	XLMSNO
⏎ license	N]NNNJ
⏎ liebe	cYEFHR
⏎ liebe eltern	PLMONZ
⏎ liebe familie	SXRKNJ
⏎ liebe mitglieder	ZNMOOM
⏎ lieber	Cb[LLI
⏎ lieber herr	IZTNNL
⏎ location	LZQNOL
⏎ lot	QIWaHL
⏎ loyer	QNLYOM
⏎ m	VUUKSA
⏎ m .	OYSJUF
⏎ m ⏎	OWPRPH
⏎ madame	]YLGGP
⏎ main	TYJJNP
⏎ main street	N_OOOF
⏎ march	RRFNIa
⏎ march £	[NNOPK
⏎ march ⏎	GTLSKa
⏎ marcu	OLONOY
⏎ margaret	[QJSKK
⏎ market	MZOOOK
⏎ material	[OMLNO
⏎ maturity	MYROPJ
⏎ medicine	OLOOOX
⏎ member	RNd@HT
⏎ member :	LK]INS
⏎ member ⏎	ZLVKNK
⏎ membership	Y]LHIL
⏎ menu	aNMNMN
⏎ merci	ID[MIa
⏎ merci de	NMRIL_
⏎ meter	]JXHMK
⏎ minimum	]PLONJ
⏎ mit	FeLKMP
⏎ mobile	PNMNOX
⏎ mode	LRP]OF
⏎ mode :	NPOYPI
⏎ model	KRONXN
⏎ mokoena	PMNNNY
⏎ monsieur	O_KSLH
⏎ montant	eJDMLS
⏎ month	OYONOM
⏎ mot	ZNONLO
⏎ motor	LdOLOF
⏎ mr	HWTDTT
⏎ mrs	aJWCGU
⏎ ms	KQIVKY
⏎ must	N^LOSF
⏎ n	F[NQOQ
⏎ n th	FUOSPS
⏎ name	9~GMBO
⏎ name :	L^MMKQ
⏎ named	LYNOON
⏎ named insur	LYNOON
⏎ nationality	NaONOD
⏎ nd	aLJLLS
⏎ net	H@~KD7
⏎ net pay	DJtKND
⏎ net to	JO^OLN
⏎ netto	KKqMO=
⏎ neuer	NLNNNa
⏎ neuer saldo	NLNNNa
⏎ new	k<HHL^
⏎ new york	XOOMOM
⏎ next	H>cLHc
⏎ next bill	NNK[OO
⏎ next payment	IOaOPJ
⏎ night	NKTLXO
⏎ no	*F?~Kh
⏎ no .	RFLWMX
⏎ no jalan	MNOYOO
⏎ noch	S]MNHM
⏎ nominee	K[NNON
⏎ normal	QKKMMa
⏎ north	MINNLa
⏎ not	MSL@jJ
⏎ not transferable	OYOONL
⏎ not valid	LRNLYN
⏎ note	cLJFNR
⏎ noth	BBHnQV
⏎ noth to	KDOSTZ
⏎ notice	[HKQIX
⏎ notice of	WFRKLZ
⏎ notice ⏎	LMNZOO
⏎ notre	OSMXLL
⏎ nous	?NY[MR
⏎ november	PMYPOK
⏎ november ⏎	OMZOOL
⏎ nur	CKJNpJ
⏎ nächste	LDLLGp
⏎ o	KNNQN[
⏎ ob	MMOOOY
⏎ objet	YNNNON
⏎ objet :	YNNNON
⏎ oe	LLNYMU
⏎ of	ALJRKm
⏎ offence	ZNNNOM
⏎ offer	C>HL{P
⏎ offer of	NMNOPX
⏎ office	NJNNN^
⏎ office of	MLOOPY
⏎ ohne	IbMNMM
⏎ old	OIRNMZ
⏎ on	RHQLUT
⏎ on any	KLNOaP
⏎ only	^KILVK
⏎ op	RDHTXU
⏎ open	JKKJOg
⏎ open balance	SKKML^
⏎ or	QMMKN]
⏎ order	BMaN_D
⏎ order :	QUUQMG
⏎ original	LPRYNJ
⏎ our	_7<FqV
⏎ our client	YNNOOM
⏎ our term	aLNONM
⏎ out	IKNaNP
⏎ outstand	LJaUNK
⏎ outward	NVMGK]
⏎ overdue	YONMON
⏎ overtime	JMXNOS
⏎ owing	JNLaOQ
⏎ owner	O_J[KB
⏎ owner :	P[ONOK
⏎ owner name	M[NSOH
⏎ p	M]RJHR
⏎ p o	QGSPOU
⏎ pack	XMMONQ
⏎ page	LLNJKe
⏎ pague	XLMLYK
⏎ paid	'KL~@X
⏎ paid by	@NKlNM
⏎ paid in	HVMZJQ
⏎ paid to	KOZQNM
⏎ passenger	LKMKNc
⏎ passenger :	MLNMN]
⏎ passeport	NHOMO_
⏎ passport	P[IEH]
⏎ passport ⏎	NYONNO
⏎ past	YONMOO
⏎ past due	YONMOO
⏎ patient	UMCPJb
⏎ patient :	POELLc
⏎ patient name	LMOKO^
⏎ pay	{=e:DF
⏎ pay before	^LMMNM
⏎ pay by	aMMLNK
⏎ pay date	LLcNOI
⏎ pay period	LOZOOM
⏎ pay to	IOXNOT
⏎ payable	aB~??>
⏎ payable by	[NKLNQ
⏎ payable on	[NMMON
⏎ payable to	FObNNN
⏎ paye	NMZNOM
⏎ paye ⏎	NMZNOM
⏎ payment	T?pWDB
⏎ payment date	IO_MON
⏎ payment due	^M_JN>
⏎ payment of	EMSZMU
⏎ payment receiv	_OMMOJ
⏎ payment ⏎	GUOXPM
⏎ payout	LMfMJI
⏎ payslip	LKeNOH
⏎ payslip for	NN[OOK
⏎ period	QfMJLG
⏎ period of	KbNNOH
⏎ period to	PMLOOZ
⏎ periodo	WMLJMX
⏎ permit	W_LKKG
⏎ personal	KYNTOJ
⏎ petal	NOO[OI
⏎ petal jaya	OOOYOK
⏎ peter	MMONNZ
⏎ phone	MMNOOZ
⏎ plac	TMNOYI
⏎ place	OHONO^
⏎ place of	NJOOO[
⏎ plan	YFWLMR
⏎ plan :	_FMOOP
⏎ please	XVCQ:d
⏎ please pay	eMKRMC
⏎ please remit	^NLMNL
⏎ please send	ERUTOR
⏎ pnr	MMNMO]
⏎ po	_UKJNI
⏎ policy	O~CHH@
⏎ policy number	BmJLNL
⏎ policy period	KaNNOH
⏎ policyholder	NaMNMH
⏎ pos	JSNXNO
⏎ pour	DLHJnP
⏎ premis	KaNOOH
⏎ premis :	NYOPPJ
⏎ premium	bPKMMI
⏎ premium notice	XLOOPN
⏎ prepaid	LZKYKK
⏎ previou	gHREML
⏎ previou balance	]ONJPL
⏎ pric	LMNO^L
⏎ price	LEQNdK
⏎ price held	LNNNaN
⏎ principal	aTKJKP
⏎ probate	KOXOPO
⏎ product	I^NHE^
⏎ promoción	KHMMgL
⏎ property	UZUJJI
⏎ purchas	N[NUNG
⏎ période	XNNNOO
⏎ qty	[LMVKL
⏎ quarter	^NNLNL
⏎ queri	[NLOOL
⏎ quotation	GKONcN
⏎ quote	ILUM_J
⏎ r	SB_]IF
⏎ rate	S[aKH>
⏎ ray	SQaHKG
⏎ ray ⏎	XKULNN
⏎ re	^UIYJA
⏎ re :	aVLRLD
⏎ read	ZLKSKP
⏎ ready	TML]JK
⏎ real	RMMKNa
⏎ rebate	FMWYNN
⏎ receipt	FEPrJI
⏎ receipt no	HJMkNG
⏎ receiv	>EJlJ]
⏎ receiv from	IMMbNL
⏎ rechnung	gDDeDH
⏎ rechnung vom	VLMYKM
⏎ rechnung ⏎	WLLaLJ
⏎ rechnungsbetrag	[NNLNO
⏎ recipient	M_NOKK
⏎ redeem	DXKNaO
⏎ ref	IKPaMN
⏎ refill	MTKYOM
⏎ refund	;IrLLR
⏎ refuse	ZOOLPM
⏎ refuse r	XOOMPM
⏎ register	G]MLMW
⏎ registration	P]MJMO
⏎ regular	LNaOPL
⏎ rehearsal	MKOOL_
⏎ reimbursement	JPXOOQ
⏎ relevé	QKLRMY
⏎ remain	DaOXML
⏎ remark :	OXOPOK
⏎ remittance	GN^KNT
⏎ remittance advice	JN^LNO
⏎ renew	OaMNLJ
⏎ renewal	U_KOLG
⏎ rent	[SOTJE
⏎ rent for	XKMWML
⏎ repa	]NMKON
⏎ replacement	YOKTOJ
⏎ report	RGM]JS
⏎ request	JLUNMY
⏎ reserve	ONNOYM
⏎ resident	S^MNMG
⏎ reste	QMFdLM
⏎ reste dû	XMHWMM
⏎ result	MMRLPY
⏎ retirement	KNKMOa
⏎ return	GQLQEf
⏎ review	KPOOOX
⏎ right	SYOOOF
⏎ roll	ZLNNPN
⏎ room	MQNJOa
⏎ room charg	LOOMPY
⏎ round	HLOmLD
⏎ round adj	NOOZOJ
⏎ round adjustment	NOOZOJ
⏎ route	WFLNZO
⏎ s	KIPYLW
⏎ safe	OOOZOK
⏎ salary	IJbNLR
⏎ saldo	QJ_LMM
⏎ sale	LFdHUM
⏎ sample	QaNMNJ
⏎ sample ⏎	OaONOD
⏎ sat	KHNQYU
⏎ saturday	GLMRSY
⏎ sauf	ZNNMON
⏎ sauf erreur	ZNNMON
⏎ save	LMNN^M
⏎ save $	JLNO^O
⏎ schade	LZMRNM
⏎ schaden	PKZMOO
⏎ schaden nr	PKZMOO
⏎ schedul	RP[MJK
⏎ se	GJZRKX
⏎ second	jKOGIL
⏎ second payment	YPMNOM
⏎ security	NXQMNN
⏎ see	FFNXaR
⏎ sehr	SXYOAM
⏎ sehr geehrte	JQZNGV
⏎ sehr geehrter	XWOQJH
⏎ send	RJSKLZ
⏎ serial	NjMLHG
⏎ service	VXI[KC
⏎ service addres	ZOOMPK
⏎ settle	XOOONN
⏎ settlement	]MQJLP
⏎ settlement date	[NQKMN
⏎ sex	KTLKL^
⏎ shall	KYOONP
⏎ shar	JM^LMR
⏎ show	IPML_P
⏎ show this	JNNM^O
⏎ si	LaLMNR
⏎ sign	BMMOW]
⏎ sign by	KPONOZ
⏎ sign up	LNOPZN
⏎ sincerely	JRNOOX
⏎ sincerely ⏎	KNNOOZ
⏎ sink	XNONOM
⏎ sir	PXNOOK
⏎ sister	POMZML
⏎ six	XONNON
⏎ so	PN[OMK
⏎ social security	MNYOON
⏎ solde	OKKUMX
⏎ somme	_NMKNL
⏎ somme à	[NNMOM
⏎ sorry	OIbKMN
⏎ south	NLPPOX
⏎ spend	FdKJYI
⏎ sr	ILMlND
⏎ sr %	NOOXOL
⏎ st	YJNPKT
⏎ stamp	VMKIN[
⏎ stamp duty	NNNLO[
⏎ start	A]GJbO
⏎ state	IORNOY
⏎ statement	X@EXKa
⏎ statement date	eIJFNT
⏎ statement period	NNLNO[
⏎ statu	DRLaPM
⏎ statu :	HRN]QL
⏎ stay	KaSTKH
⏎ still	TLK[ML
⏎ street	MJONO]
⏎ street addres	NJOOO[
⏎ student	YPQPMI
⏎ su	KaKTNG
⏎ sub	BYL[NQ
⏎ sub total	FTNZON
⏎ subs	aMONLM
⏎ subscription	_LKMNN
⏎ subtotal	aKLSMH
⏎ subtotal $	ZNOQOJ
⏎ subtotal ⏎	XNOLOP
⏎ suite	SI^JMN
⏎ suite à	RJ]KNN
⏎ sum	U[MJMM
⏎ sun	LINQaO
⏎ sunday	LNNYQN
⏎ surgery	MNOMOZ
⏎ survey	NLOMO[
⏎ swap	LNNNM]
⏎ t	NGL^MT
⏎ ta	XUJUIJ
⏎ table	RNO[OH
⏎ tag	NZNMSK
⏎ take	NUKXKN
⏎ taken	NNN[MN
⏎ tax	S=RlEN
⏎ tax $	YOOMPL
⏎ tax invoice	MIJdLP
⏎ taxable	GNTOOX
⏎ taxe	]KUIRI
⏎ taxe d'habitation	[NNMNN
⏎ taxpayer	bMLMOJ
⏎ taxpayer :	YOMNPM
⏎ te	_XKHKJ
⏎ te betalen	aMMKNM
⏎ tel	DFJtLL
⏎ tel :	HILhMM
⏎ tenant	IcMQNI
⏎ tender	NOOXOM
⏎ term	mJDOIM
⏎ term :	YOLQNN
⏎ test	LTMMNX
⏎ text	KONOXR
⏎ thandi	ZLLNSM
⏎ thank	AOJsHK
⏎ thank for	HUNQTP
⏎ thank you	LLOaFR
⏎ that	NOMYON
⏎ the	2ZbPBa
⏎ the committee	NJNOOa
⏎ the court	ILQaOO
⏎ the truste	MNXOON
⏎ the £	UNYGON
⏎ there	GQYLLV
⏎ there is	JRaNNL
⏎ these	OONJOZ
⏎ they	JdPLNI
⏎ this	%V7aK~
⏎ this agreement	KYOOOO
⏎ this certificate	LFUNN]
⏎ this is	GEJZJe
⏎ this price	NMOOXO
⏎ three	OMNOZL
⏎ thursday	[QNMML
⏎ ticket	APOfWC
⏎ time	HZUMMN
⏎ time :	OLPNPX
⏎ tip	OKNUJY
⏎ title	KGNMNd
⏎ title number	NKPOOY
⏎ titular	YMMKNT
⏎ titular :	ZNMLNR
⏎ to	g]TD:I
⏎ to :	KYYLLK
⏎ to avoid	ZOONPJ
⏎ to be	QLXMNO
⏎ to vote	MMNPPX
⏎ to ⏎	LPMMQX
⏎ token	KLNZPQ
⏎ top	RJMXKT
⏎ top up	MOOZON
⏎ total	a6<y9[
⏎ total $	^PHQKN
⏎ total a	LOOOOX
⏎ total amount	bKLMOJ
⏎ total charg	HNMTO[
⏎ total deduction	NNYOOL
⏎ total incl	LNOXUK
⏎ total premium	M]OOOI
⏎ total qty	MOO]OI
⏎ total rm	OOPYPJ
⏎ total rs	UKNJOY
⏎ total sale	MNOaOH
⏎ total ttc	ZOMHNT
⏎ total £	MNLZOP
⏎ total ⏎	IHJeMS
⏎ tow	[MNOMM
⏎ town	JOONOa
⏎ transaction	KKLSOa
⏎ transport	USMWNF
⏎ tu	KZMMNS
⏎ tva	ZNKKNS
⏎ twelve	MNOOZN
⏎ type	I_KOTK
⏎ u	FLZ[GR
⏎ u heeft	DPS^MM
⏎ u s	OMOLOZ
⏎ un	CPcHJW
⏎ unique	NMONOX
⏎ unit	hGHIQO
⏎ unles	^PLLOL
⏎ usa	OANMKk
⏎ usage	XROMOL
⏎ use	RaILYD
⏎ ust	RMMMOX
⏎ ust .	MOONOX
⏎ utopia	OYOOOK
⏎ uw	[TSKJH
⏎ vaccine	MIOON^
⏎ valid	9aBKvC
⏎ valid thru	KYNNTK
⏎ valid till	LbMMJM
⏎ valid to	NLMONa
⏎ valid until	MRNM^F
⏎ vat	VMMIMZ
⏎ vehicle	B~FKHG
⏎ verwarnung	YNNNON
⏎ verwarnung mit	aNNNOJ
⏎ vessel	OSLXNK
⏎ via	OOXPPJ
⏎ vin	FWMIN_
⏎ vin :	HZNLOU
⏎ visa	@VKjLI
⏎ void	GbLMQN
⏎ void after	GbLMQN
⏎ vom	PKKNXT
⏎ vom .	RKLNYQ
⏎ vos	HTTNOR
⏎ votre	?zQaA9
⏎ votre carte	N[NNNM
⏎ votre contrat	QZMMNM
⏎ voucher	N[PMNM
⏎ vous	VTVPIF
⏎ want	JULN_H
⏎ was	GNJcNQ
⏎ washington	LNOOPX
⏎ water	]DJQNW
⏎ we	K"g_/~
⏎ we are	WBUJM[
⏎ we can	QKNLXQ
⏎ we have	:IViMP
⏎ we hereby	OKOOPX
⏎ we owe	JNZMOS
⏎ we wrote	XNNRNM
⏎ we'd like	LNNON[
⏎ we'd love	YNNONM
⏎ we'll	O<iJ?d
⏎ we'll be	MNOPOX
⏎ we'll pay	HO^OOM
⏎ we're	DKYXVJ
⏎ we've	8HSiSQ
⏎ we've look	IL]MTM
⏎ week	^RIMMN
⏎ well	JOO[ON
⏎ well done	JOO[OM
⏎ what	KOZOLR
⏎ what you'll	GQ[OOO
⏎ when	BXYOKS
⏎ who	MOOPLY
⏎ wij	INRZNO
⏎ winter	MBGa]P
⏎ wir	FJNaHY
⏎ wir bestätigen	GRKaNN
⏎ with	QFIZUQ
⏎ work	NGMOLd
⏎ worker	K^SLOI
⏎ worker :	LYTMOL
⏎ world	NMOONX
⏎ x	M=VbHU
⏎ x ⏎	NNO[OK
⏎ y	OJZPOO
⏎ year	ONQKNZ
⏎ you	~:=R@V
⏎ you are	XFJLKa
⏎ you bought	MXOONO
⏎ you can	aaDKBR
⏎ you can't	KLNO_M
⏎ you chose	YMLOOO
⏎ you could	JKOQ^M
⏎ you do	GMWTOS
⏎ you drove	YONMON
⏎ you have	]TCQKP
⏎ you left	[NNLON
⏎ you may	NSENVV
⏎ you moved	LQXNON
⏎ you owe	^KEZLM
⏎ you were	_KHSMO
⏎ you will	EO]MOT
⏎ you'll	JQ[IIX
⏎ you'll be	KM^JNQ
⏎ you're	aKGRFV
⏎ you're on	[KMRNN
⏎ you've	>lOXGH
⏎ you've had	N[OOMM
⏎ your	qxOV"I
⏎ your account	HFMbNT
⏎ your card	XOJQPP
⏎ your claim	FLdMON
⏎ your current	[MNMNP
⏎ your half	]MLNON
⏎ your household	MLNOOZ
⏎ your insurer	YLLSPL
⏎ your landlord	MNXOOO
⏎ your licence	KaNOOI
⏎ your month	J]NONN
⏎ your new	dIFQMP
⏎ your next	[MLMOP
⏎ your policy	L[OOPK
⏎ your present	YMNONO
⏎ your refund	LOZMPN
⏎ your share	[QMNOK
⏎ your sincerely	OIQKO]
⏎ your ticket	NNYOON
⏎ ytd	MOYOPM
⏎ zahlbar	mGYMDC
⏎ zahlbar bis	YMLYLH
⏎ zahlbar ohne	_NMLLN
⏎ zu	GKVVNT
⏎ £	j<D]UD
⏎ £ ⏎	cLKSIL
⏎ à	b]D@OO
⏎ à régler	aNLJOM
⏎ €	f@KPSL
⏎ € ⏎	aKMKOS
⏎ ⏎	:+KG"~
⏎ ⏎ $	LJKIRc
⏎ ⏎ .	DTMSNY
⏎ ⏎ :	LLNNO]
⏎ ⏎ ae	NKOOOY
⏎ ⏎ al	OJPOOY
⏎ ⏎ as	NNOJP[
⏎ ⏎ bill	aNMEOP
⏎ ⏎ card	XPONPK
⏎ ⏎ d	RXONOH
⏎ ⏎ date	NYPJMR
⏎ ⏎ dear	DN[LKa
⏎ ⏎ do	NMNNM[
⏎ ⏎ earning	MOXOPM
⏎ ⏎ f	OLONOX
⏎ ⏎ frau	[JMLPR
⏎ ⏎ gst	MNOaOF
⏎ ⏎ in	MMOLOa
⏎ ⏎ inv	MPNYPM
⏎ ⏎ invoice	aNNJON
⏎ ⏎ june	NMNOPX
⏎ ⏎ montant	aMKLOQ
⏎ ⏎ ms	KNLNP]
⏎ ⏎ name	Q_NMOG
⏎ ⏎ no	LLO[OM
⏎ ⏎ notice	HKKROa
⏎ ⏎ of	NMONOZ
⏎ ⏎ p	MaQKMJ
⏎ ⏎ payment	HORQPV
⏎ ⏎ please	KKMSOZ
⏎ ⏎ policy	OXMMOP
⏎ ⏎ premium	XPONPL
⏎ ⏎ product	NPOKPX
⏎ ⏎ sex	O]POOE
⏎ ⏎ sincerely	LMNOOZ
⏎ ⏎ statement	OLOOPY
⏎ ⏎ tax	JQMZOO
⏎ ⏎ term	YOOMPK
⏎ ⏎ thank	OMKYNR
⏎ ⏎ the	ILKPNb
⏎ ⏎ this	IIQIMg
⏎ ⏎ to	QMMNOY
⏎ ⏎ we	KGKSOa
⏎ ⏎ y	PLZOOL
⏎ ⏎ year	NKOPPX
⏎ ⏎ you	@LONOi
⏎ ⏎ your	EPGKNl
⏎ ⏎ ⏎	HOQPHa
令和	V2MM3~`,
};
