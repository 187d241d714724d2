// Written by tools/last-days/learn.mjs.
import type { LearntTable } from '../learnt-signs.ts';

export const COMBINATION: readonly (readonly number[])[] = [
  [
    0.392, 0.56, -0.185, -0.299, -0.089, 0.653, -0.11, -0.059, 0.047, 0.007, 0.017, 0.131, -0.082, -0.019,
    -0.326, 0.153, -0.095, -0.082, 0.055, -0.011, -0.03, -0.108, 0.049, -0.052, 0.16, -0.067, 0.082, 0.022,
    -0.002, -0.014, 0.032, 0.317, -0.134, -0.01, 0.02, -0.105, 0.194, 0.187, -0.133,
  ],
  [
    0.229, -0.206, 0.584, -0.243, -0.314, -0.212, 0.442, -0.005, -0.005, 0.053, -0.083, -0.103, 0.073, -0.101,
    0.022, -0.063, 0.133, -0.108, -0.318, 0.042, 0.088, 0.059, -0.028, -0.043, 0.064, -0.042, 0.005, 0.086,
    0.005, 0.1, 0.078, -0.125, 0.221, -0.15, -0.073, -0.404, 0.03, -0.024, 0.092,
  ],
  [
    0.101, -0.177, -0.159, 0.7, -0.207, -0.202, -0.139, 0.05, -0.053, -0.013, 0.087, -0.123, -0.065, 0.24,
    -0.067, -0.027, -0.085, 0.149, -0.103, -0.084, 0.015, 0.124, -0.047, -0.02, 0.106, 0.018, 0.061, 0.087,
    0.139, 0.054, 0.025, -0.011, -0.269, 0.117, -0.076, -0.003, -0.328, 0.065, -0.284,
  ],
  [
    -0.722, -0.177, -0.24, -0.158, 0.61, -0.238, -0.193, 0.014, 0.011, -0.047, -0.021, 0.096, 0.074, -0.119,
    0.37, -0.063, 0.048, 0.041, 0.367, 0.052, -0.073, -0.075, 0.026, 0.115, -0.33, 0.091, -0.147, -0.196,
    -0.141, -0.139, -0.134, -0.181, 0.182, 0.044, 0.129, 0.512, 0.104, -0.229, 0.325,
  ],
];
export const DATE_TABLE: LearntTable = {
  scale: 0.03908,
  lines: `a:!	#53~
a:#	-""~
a:$	[O=Y
a:.	<-=~
a::	"^.~
a:;	ESLa
a:?	~6:A
a:a	FW0s
a:ab	_OND
a:about	KQKX
a:abzug	ZNNJ
a:account	[MX@
a:ach	FOPa
a:addres	OXOI
a:af	YOPH
a:after	PaKD
a:again	HJKb
a:agency	WVMF
a:agent	RVPH
a:ahead	KONX
a:all	DFIn
a:already	GIMb
a:am	4ZYY
a:amount	aLNE
a:and	IT*x
a:another	MdP?
a:answer	NKOX
a:any	LXMP
a:apply	IaLJ
a:approv	KKM]
a:are	@SYS
a:at	>OHl
a:auf	SFH_
a:aus	F[OP
a:avoid	WSTB
a:b	MKNZ
a:balance	ENM_
a:be	UVNH
a:bear	NKNX
a:been	=AJw
a:before	NZIO
a:begin	SQWE
a:being	WSNH
a:between	MEMa
a:bles	YKPL
a:bring	PKMY
a:but	JIMa
a:by	;J>}
a:c	GMN]
a:call	MHK_
a:came	KNOX
a:can't	STVC
a:cancell	FPM]
a:card	YTIJ
a:centre	KNNY
a:ch	NXPJ
a:change	QJMX
a:charge	_TM@
a:christma	OMLY
a:claim	J[PK
a:clos	HOQX
a:code	DWTQ
a:community	KMNZ
a:compte	[NOI
a:contract	M[OH
a:could	JNNY
a:credit	CSM]
a:danach	OYMK
a:das	ZOLK
a:day	]ZED
a:days	OMLX
a:de	?BXg
a:december	MMOX
a:deposit	KNNY
a:der	UFPV
a:desk	QXOI
a:did	NLNX
a:die	KMNZ
a:door	JLN]
a:dr	XMOL
a:drink	LOMX
a:dry	KNLZ
a:e	KNOX
a:each	YPOG
a:een	MOZJ
a:ein	aOLC
a:eingeht	ZMNK
a:eingezogen	aMOH
a:emergency	KMOY
a:empty	LXOM
a:end	NXNK
a:envelope	RSSH
a:error	LKOZ
a:est	HMN]
a:euro	[PPF
a:exception	XOPI
a:expir	MYOK
a:f	ILM^
a:fail	XQNI
a:fee	NJI_
a:female	EMNa
a:fine	^NOE
a:first	IHHg
a:for	CC7~
a:forward	INOZ
a:free	6EJ{
a:from	N[GP
a:full	SSTE
a:fully	NJOY
a:fällig	aSMD
a:get	EJIh
a:go	EPUV
a:goes	_SX6
a:gültigkeit	NaOG
a:h	DMQ^
a:haben	MLNY
a:hall	LIM^
a:has	DHHl
a:have	^ISE
a:hope	OJNY
a:hour	HTRR
a:i	XMPK
a:if	TLYH
a:ihr	IOPX
a:in	DAIr
a:inc	IKO]
a:insur	O]PD
a:is	8H=~
a:ist	GPL]
a:it	5baM
a:join	INMa
a:keep	VXIJ
a:km	KPMY
a:konto	VFJZ
a:kwh	INOZ
a:la	aMLK
a:landlord	WQPH
a:last	YDJY
a:lastschrift	ZNOI
a:late	ZKNL
a:latest	ZLNL
a:le	YLKO
a:left	CVQV
a:licens	?LMh
a:lindqvist	OXOJ
a:list	XPLM
a:lock	RYMG
a:lodge	LPLX
a:longer	QbM@
a:lost	LaMK
a:m	AWSU
a:make	XSOE
a:male	HMN]
a:marri	HMOa
a:matter	ZNOI
a:may	THJY
a:me	YNMM
a:month	aPNB
a:morn	NLNX
a:move	KYON
a:mr	KONX
a:ms	KNNY
a:must	NaMI
a:n	ZONH
a:need	EXMV
a:net	HOPY
a:new	FcHO
a:next	HYVJ
a:nicht	HWMT
a:night	KNNX
a:nil	ENMa
a:no	GL=p
a:none	KXNO
a:noon	@MV]
a:not	OLH]
a:noth	<FLs
a:now	LKL]
a:of	NMIa
a:off	HSMX
a:on	gKFI
a:one	BMKf
a:only	OHTV
a:op	ILL^
a:open	aGIS
a:option	LNOX
a:or	_[i"
a:otherwise	UUTA
a:our	ORFY
a:owner	JZOM
a:p	NLYM
a:paid	O<Ik
a:pay	s9HL
a:payable	IPOX
a:per	aHMN
a:permission	M]OF
a:permitt	LNLZ
a:plan	N]QE
a:please	cGV?
a:pls	YORF
a:plus	aONB
a:pm	<AXk
a:policy	KZPK
a:por	LMOX
a:pric	OHO[
a:price	EXLW
a:questrade	JNOY
a:r	aMMI
a:rate	N[OH
a:refund	LNNY
a:renew	CvK;
a:renewal	NYOJ
a:rest	XNSF
a:return	MKM[
a:rge	NXPJ
a:ring	OJK[
a:said	LLOY
a:sale	MMOX
a:seine	NaOG
a:send	VHNT
a:sera	WTNG
a:service	IZON
a:settl	JNGa
a:sex	MLOX
a:shall	[LSG
a:show	KHN_
a:sie	MaKH
a:single	FNN^
a:sister	MKNZ
a:so	FAUd
a:spring	MKNZ
a:stand	XTNE
a:standard	K^OH
a:statement	MLOX
a:statu	LOMX
a:still	JZPL
a:subject	LJOa
a:suit	_MNF
a:sum	bNOA
a:sur	aNOG
a:t	LMNY
a:taken	<LSd
a:tax	IOPX
a:te	aKRG
a:th	YPPG
a:thank	NDHf
a:that	TaHD
a:that's	XJNO
a:the	rD:Q
a:then	^yI"
a:this	JNDd
a:those	XOPI
a:three	JKJa
a:through	KFMb
a:time	RZKI
a:to	W?;p
a:total	RXNI
a:transfer	GNN]
a:two	DJRa
a:uhr	LHRZ
a:und	ZPKJ
a:unles	OvL0
a:uns	KKN[
a:until	O>Mf
a:up	NLK[
a:us	HR<j
a:uw	ZJMO
a:van	bLND
a:variable	NXPK
a:visa	IMO[
a:von	XKLQ
a:was	BJLh
a:we	OIZN
a:we'll	^KOH
a:weather	IOL]
a:week	KLM[
a:welcome	MHM^
a:well	LKM[
a:were	LIOa
a:what	HXOQ
a:when	UaHF
a:which	ZTLF
a:while	MJOZ
a:who	YMQI
a:will	ZeM4
a:window	YMOK
a:wir	LQKY
a:with	:NPg
a:won't	HSQU
a:work	GNP[
a:would	^RKD
a:write	FOL^
a:x	FMMa
a:year	DUK[
a:you	)lKa
a:you'll	EeRD
a:your	QFFc
a:zijn	VPSF
a:zurück	JMZP
a:{x}	M"%~
a:£	eKFJ
a:à	KGJc
a:été	LMOX
a:überwiesen	KNOX
a:€	~FJ*
a:⏎	pM0S
aa:# #	)HJ~
aa:# $	=KNj
aa:# %	YUND
aa:# .	aUT6
aa:# :	"vT]
aa:# a	PYNI
aa:# am	8aZO
aa:# h	CJSa
aa:# in	]OPE
aa:# kwh	LLOY
aa:# pm	>DYf
aa:# to	MKOY
aa:# uhr	MIRX
aa:# €	xJL1
aa:# ⏎	aGNO
aa:$ #	^I?Z
aa:. #	ZROF
aa:. after	RVOH
aa:. renew	NXOK
aa:. you	LJJa
aa:: #	AlPC
aa:: $	aQNE
aa:: none	MXOK
aa:: {x}	[KOK
aa:a free	KNMZ
aa:a m	M^OF
aa:a month	XRPF
aa:a new	JdLF
aa:a week	LLOX
aa:ab .	aQOD
aa:again .	LHO]
aa:and from	OZPH
aa:and get	HNL^
aa:and no	PZOG
aa:and pay	LNNX
aa:and so	UTPH
aa:and the	YQKJ
aa:and then	L^RD
aa:and {x}	UHLW
aa:as its	RWOH
aa:as you	KKPZ
aa:at #	?YTT
aa:auf das	XMMN
aa:auf ihr	IMOa
aa:aus .	FaON
aa:balance $	IOPX
aa:be taken	CPP]
aa:bis {x}	KLN[
aa:by and	MLOX
aa:by the	HQNZ
aa:by then	YROE
aa:ch rge	NXPJ
aa:code s	OXPJ
aa:community centre	LNNX
aa:date {x}	VVOE
aa:de #	MMOX
aa:do noth	MLNY
aa:ein .	aLNF
aa:eingeht .	ZMNK
aa:eingezogen .	aMOH
aa:fail which	VTOG
aa:first three	MNMX
aa:for $	ZOPG
aa:for you	NXPI
aa:for your	PJNX
aa:forward #	JOOX
aa:from #	JMOZ
aa:fällig .	aSN?
aa:get a	LONX
aa:goes back	SSRH
aa:goes to	aMPF
aa:gültigkeit .	NaOG
aa:h #	IMOa
aa:has been	=ILn
aa:have been	QIOX
aa:if you	RQ^@
aa:ihr konto	IMOa
aa:ihrem konto	YMNL
aa:in the	9NRf
aa:in your	XJOP
aa:inc .	JMOZ
aa:insurance #	TWPE
aa:it .	RFQW
aa:it goes	KM^I
aa:konto .	KLM[
aa:konto ab	XOPJ
aa:latest .	YLNM
aa:longer be	OXPJ
aa:lost .	MYOL
aa:m .	HaUG
aa:may be	XQNI
aa:need do	MLNY
aa:net pay	FOP[
aa:no longer	JaNG
aa:not be	EMUY
aa:not the	VRPH
aa:noth .	KKNa
aa:of #	aONG
aa:off .	HSNW
aa:ohne abzug	XNNL
aa:on the	SLJX
aa:on us	LNNX
aa:on your	JKQZ
aa:op uw	INOZ
aa:or the	XQWA
aa:or we	PNXK
aa:pay #	HOPY
aa:pay the	gKO?
aa:per lastschrift	[NOH
aa:permitt .	MOMX
aa:please .	[KVD
aa:questrade inc	KNOX
aa:r #	aLNJ
aa:reken .	JNOZ
aa:renew .	NYOI
aa:rge $	NXPJ
aa:seine gültigkeit	NaOG
aa:single licens	FNN^
aa:so the	KLPZ
aa:subject to	LJOa
aa:sum :	YPPH
aa:thank you	KHMa
aa:the #	_MPD
aa:the $	ZNPH
aa:the card	QWPH
aa:the desk	MXOK
aa:the first	YMOK
aa:the matter	ZOOG
aa:then .	[ONG
aa:then the	KXON
aa:three month	MMMY
aa:to #	FIMc
aa:to avoid	WSTC
aa:to keep	TZME
aa:to pay	lDO@
aa:to the	]ROB
aa:to you	PIKa
aa:to {x}	0?G~
aa:total ch	NXPJ
aa:unles you	JbOE
aa:until {x}	MKOY
aa:us .	OMLX
aa:van uw	aNOF
aa:von ihrem	aNOG
aa:we hope	MLNX
aa:weather permitt	KNMZ
aa:will no	OZPG
aa:with us	NKMZ
aa:you .	]HQI
aa:you must	PXOI
aa:you the	MMNX
aa:you to	TVOG
aa:you were	NJPX
aa:you will	LaOE
aa:your account	IOOY
aa:your bank	INOY
aa:your card	XJOO
aa:your first	MMLZ
aa:zurück .	JMZP
aa:{x} .	n@LF
aa:£ #	fCGP
aa:à #	KLO[
aa:€ #	aKNG
aa:⏎ #	jSL6
aa:⏎ $	cOO@
aa:⏎ net	FPP[
b0:#	]+={
b0:.	^JGQ
b0::	WFRQ
b0:ab	MKNY
b0:about	ENLa
b0:accident	NLMY
b0:account	MKOY
b0:added	JNOY
b0:after	Ps<B
b0:agm	IMN[
b0:am	aX0X
b0:and	K9Jr
b0:approv	JNOZ
b0:around	BHHn
b0:as	MaOH
b0:at	HJMb
b0:award	MIN[
b0:back	HILc
b0:balance	GNOa
b0:bank	JLN[
b0:before	)[uG
b0:began	LLOY
b0:begin	FBIo
b0:beginn	MKNZ
b0:between	KKN[
b0:beyond	MZOJ
b0:birth	MKOY
b0:bis	Eaa?
b0:born	JJN^
b0:bought	LLOY
b0:by	MA~.
b0:card	IONZ
b0:ceas	N_NE
b0:clear	KMM[
b0:close	QNXJ
b0:collection	aNOF
b0:coming	LNNY
b0:commenc	LFNa
b0:confidential	MHN]
b0:contract	OXOJ
b0:corporation	MJMa
b0:date	SI=f
b0:dated	JFJf
b0:day	OGJa
b0:deadline	aKSF
b0:debit	lKN;
b0:del	LC^R
b0:delivery	MLNY
b0:den	KKNa
b0:dob	KIN^
b0:du	@DJr
b0:due	^*~3
b0:effective	EAKo
b0:el	Oa>R
b0:end	KPLZ
b0:ended	JGNa
b0:ending	KXKR
b0:ends	;eIW
b0:exp	GmM?
b0:expect	YJNN
b0:expir	@_GZ
b0:expire	OeN>
b0:expiry	InM<
b0:fine	]NOF
b0:finish	IeMF
b0:for	X6Hj
b0:fri	ZKRI
b0:from	"-9~
b0:given	JKN^
b0:grant	MKOY
b0:has	N[PH
b0:instalment	XMOL
b0:is	N@Jg
b0:issu	CDKn
b0:it	YMOK
b0:jusqu'au	TRa>
b0:laps	NgN=
b0:latest	bMOC
b0:le	IUHZ
b0:m	MYNM
b0:mail	LKN[
b0:meet	MLL[
b0:met	N[RE
b0:mon	LL[M
b0:monday	YFOS
b0:name	MMNX
b0:notice	MHN]
b0:of	5C>~
b0:on	Eg&m
b0:op	O]DO
b0:open	JKM^
b0:or	EKSa
b0:out	JWHW
b0:paid	?LOg
b0:payable	aIMJ
b0:payment	_IMJ
b0:period	MHN]
b0:print	LMNY
b0:read	IPMZ
b0:receiv	5HKw
b0:register	IKM_
b0:reopen	MLNX
b0:repayment	cOO@
b0:sat	MGQ[
b0:saturday	]HKP
b0:say	[NOH
b0:says	NYOJ
b0:servic	NKOY
b0:since	@=Iz
b0:so	[NNI
b0:start	ICIj
b0:statement	LLNZ
b0:sunday	dEMJ
b0:terminat	LdOB
b0:test	MJNZ
b0:than	WFaF
b0:that's	^OME
b0:the	ZJIS
b0:this	HIKc
b0:through	<pIK
b0:thru	E_KP
b0:thur	MLJa
b0:thursday	]IOJ
b0:till	KcJI
b0:to	"~5Q
b0:trip	MMNX
b0:uiterlijk	^IRG
b0:until	4qVD
b0:upto	XUOD
b0:van	JLNa
b0:visit	KMM[
b0:vom	AAIu
b0:voor	OM^F
b0:vóór	RLi9
b0:wednesday	XJMP
b0:you	PIMZ
b0:zahlungsziel	aOPE
b0:zum	ISXK
b0:{x}	ZuG+
b0:€	lNO7
b1:#	FaC[
b1:$	jMM;
b1:.	IaNH
b1::	<VLa
b1:abzug	YNOJ
b1:accept	PMZJ
b1:acces	OYPH
b1:account	d@EW
b1:advance	XOOJ
b1:again	WAUS
b1:amount	ZNNK
b1:ante	THbC
b1:apply	LMMY
b1:aprè	M]OH
b1:arriv	PLLX
b1:arrive	KILa
b1:as	<@Jz
b1:at	MGLa
b1:avant	XH]B
b1:b	J]OK
b1:back	HIdK
b1:bank	^GIQ
b1:bedrag	aMLL
b1:begin	HHOa
b1:betaal	YNOJ
b1:betalen	XNOK
b1:bill	MMH_
b1:birth	KJNa
b1:bis	YJ[B
b1:bitte	JIhE
b1:book	BMGj
b1:born	MLOX
b1:by	aHIN
b1:caduca	IaMJ
b1:canada	N[MK
b1:card	TIIZ
b1:cease	NXPJ
b1:change	LNZM
b1:class	NMNX
b1:clear	aKJJ
b1:clos	DaQO
b1:close	NY[=
b1:come	VHH[
b1:conclud	L_PE
b1:coupon	M?Nf
b1:credit	LMMZ
b1:cuenta	aNOH
b1:current	OXOJ
b1:d'ici	XNSH
b1:daily	OIOY
b1:date	_JFR
b1:datum	KKO[
b1:day	YRIL
b1:de	QHNX
b1:deadline	PMZI
b1:delinquent	kCOC
b1:delivery	JMOZ
b1:deposit	KMNZ
b1:der	MXPK
b1:dies	O]PD
b1:disappear	MXPK
b1:dob	MLOX
b1:down	GNM^
b1:draw	KMNY
b1:due	lEJD
b1:e	[MOI
b1:effect	J[NM
b1:effective	SHOW
b1:einlösbar	KXNP
b1:en	N[RF
b1:end	AmII
b1:ended	KMNZ
b1:endet	KYNO
b1:ends	@nLE
b1:erfolgt	KNOX
b1:erlischt	M]OG
b1:et	ONXK
b1:exigible	XNPJ
b1:exp	LaNE
b1:expect	XNOL
b1:expir	BpKC
b1:expiration	LlO:
b1:expire	IcOF
b1:expiry	IjN>
b1:fall	bING
b1:far	NZOI
b1:fee	UKHW
b1:fees	ZMML
b1:fin	J^MJ
b1:final	VTOG
b1:finish	<uFI
b1:first	bEJN
b1:for	UNHU
b1:force	LXNN
b1:form	KKZP
b1:free	QEM]
b1:from	PHNZ
b1:fällig	QO[D
b1:go	YHKS
b1:good	DdGP
b1:grace	aMOH
b1:guarante	M[OJ
b1:gültig	HUH[
b1:half	XLNN
b1:has	LDS]
b1:hasta	URQG
b1:have	nMM8
b1:here	_NIJ
b1:ihnen	KNOX
b1:in	U:WZ
b1:insurance	JLM]
b1:interest	KNOX
b1:invoice	HKN_
b1:is	UCWR
b1:issu	IIN_
b1:issue	IMO[
b1:it	MNLZ
b1:join	KMM[
b1:know	GPaI
b1:ksh	dNP>
b1:laps	GcNG
b1:lapse	MZOJ
b1:last	PBHf
b1:later	WIaD
b1:left	M[MK
b1:lieu	MMNX
b1:list	KQLX
b1:loan	NJMZ
b1:lock	MRYG
b1:läuft	L_NG
b1:made	GHQa
b1:mail	FLN_
b1:maturity	LaPD
b1:mckinnon	MJMa
b1:member	MZNK
b1:midnight	NeL@
b1:money	^OHK
b1:month	JDLf
b1:need	MZQH
b1:next	fFa8
b1:noon	ROXF
b1:not	TFMY
b1:of	WKDZ
b1:off	QdO<
b1:offer	MJOZ
b1:office	OI^J
b1:on	e>JS
b1:one	NLK[
b1:online	PJ^G
b1:op	LKOZ
b1:open	MJMa
b1:or	MKNY
b1:order	JNGb
b1:out	DeFR
b1:over	FaML
b1:paid	lFDI
b1:paiement	YNPI
b1:paper	NLNX
b1:pay	pC?N
b1:payable	fHHJ
b1:payment	_CEY
b1:period	=IJo
b1:place	LNNX
b1:plan	RaP>
b1:pm	SP^?
b1:policy	KKNa
b1:post	NJLa
b1:protect	OXOJ
b1:prélevé	ZOPG
b1:r	JQMX
b1:rate	PXMK
b1:read	HITZ
b1:ready	MKLa
b1:refresh	N]MH
b1:register	KNYN
b1:remit	[OJL
b1:renew	OaIG
b1:renewal	I]NL
b1:requir	TaHD
b1:return	IK_M
b1:runs	A]G[
b1:sale	FFNg
b1:schedul	]JNK
b1:second	aNNH
b1:secretary	OOZH
b1:see	LNNY
b1:seit	NLNX
b1:service	IJTY
b1:session	OJNX
b1:settl	_NLG
b1:settle	XOML
b1:settlement	YOPH
b1:shout	NOXK
b1:sie	GJQ^
b1:so	WLZC
b1:soit	[MOI
b1:sold	KNMZ
b1:somit	OZOI
b1:spent	P^ME
b1:spätesten	WSOG
b1:staat	HNO[
b1:stand	MLNY
b1:start	HCLh
b1:statement	LKPY
b1:stay	M_LH
b1:stop	EoM?
b1:surcharge	YMPJ
b1:term	FXLV
b1:terminat	J]OI
b1:terminate	MaPG
b1:test	HNZP
b1:the	OHHa
b1:there	KPMX
b1:this	dKLE
b1:through	HZNP
b1:ticket	MYQI
b1:time	ZMRG
b1:to	O?Ih
b1:transfer	MLOX
b1:treasurer	XOML
b1:uiterlijk	XMTG
b1:unpaid	^JOJ
b1:up	DVMX
b1:us	a8XP
b1:use	EaIU
b1:used	HeKH
b1:valid	<eB]
b1:validity	OZOH
b1:vence	P_OC
b1:verliert	NaOG
b1:verloopt	NXNL
b1:vers	KMOY
b1:versé	JNOY
b1:vertrag	N[OH
b1:void	FgMF
b1:want	YMOK
b1:ward	JOPX
b1:warranty	OXOK
b1:was	CLLe
b1:week	LEJe
b1:when	ZNOI
b1:without	^MOF
b1:wordt	XNOJ
b1:wurde	KKO[
b1:year	KBHk
b1:you	a6Ai
b1:zahlbar	SJLX
b1:zahlung	^MNG
b1:{x}	%R<~
b1:£	~MO%
b1:échéance	QYNI
b1:überweisung	YMNK
b1:€	_KNH
b2:#	BPeI
b2:$	IFLe
b2:%	MXOL
b2::	<^PU
b2:a	LZPJ
b2:abc	OZPG
b2:after	YJON
b2:amount	XNMM
b2:an	IXRM
b2:and	WfL7
b2:angebot	MKMZ
b2:any	FM_N
b2:are	PQGX
b2:avise	NN[H
b2:award	SUOH
b2:bank	ZKUE
b2:be	>]H]
b2:bedrag	JNNZ
b2:been	THLX
b2:bei	XMOL
b2:betrag	YMMM
b2:between	KHN_
b2:bill	JHNa
b2:by	RPFX
b2:calendar	YNNK
b2:came	MLOX
b2:can	KJYR
b2:card	PYOH
b2:check	IZJS
b2:claim	LMNX
b2:clear	]OLH
b2:clos	KMNZ
b2:collect	aKRH
b2:columbu	MJMa
b2:come	JOM[
b2:cover	LaNF
b2:current	GOO[
b2:date	]NGM
b2:dated	MKMZ
b2:days	ZPNH
b2:de	UUTB
b2:deposit	VORH
b2:die	OIPX
b2:direct	IHOa
b2:due	aBb<
b2:early	NJOX
b2:effective	JXOO
b2:en	PHNZ
b2:end	PaNC
b2:endet	Q]OD
b2:expect	KNNZ
b2:expir	MaPG
b2:expiration	MeP>
b2:expiry	McOA
b2:fall	XQMK
b2:final	YLKP
b2:first	JIMa
b2:for	ZMRG
b2:force	NXOK
b2:free	JZNN
b2:from	V^Q;
b2:fund	XPNJ
b2:give	[MOI
b2:have	?YSU
b2:hold	WFXK
b2:hour	OJPX
b2:i	[LOJ
b2:if	aIUF
b2:ihnen	IMN[
b2:ihre	XKOM
b2:in	O[TA
b2:insurance	KLN[
b2:into	IMO[
b2:invoice	PIMY
b2:is	KdII
b2:isn't	aQJI
b2:ist	NWVF
b2:it	aVKC
b2:it's	K^NI
b2:its	I[OM
b2:last	CeIO
b2:leave	MXLO
b2:like	XOOJ
b2:list	OHUT
b2:loopt	NXOK
b2:mail	NWTG
b2:me	]MPE
b2:membership	MZNL
b2:meter	NJLa
b2:money	^ONE
b2:monthly	YMPJ
b2:mot	MXMO
b2:mr	QJXM
b2:must	RFN[
b2:name	RTRH
b2:next	TVY=
b2:noch	MaMK
b2:now	]VL@
b2:of	KKFd
b2:offer	MHOa
b2:ohne	YNOJ
b2:on	I:Kq
b2:one	XMMO
b2:open	JJM_
b2:or	QSTG
b2:original	KOOX
b2:paid	YVII
b2:pass	NYOK
b2:pay	SGI]
b2:payment	JIKb
b2:please	[PDQ
b2:policy	KZMM
b2:prend	K]NJ
b2:present	OXOK
b2:pric	OHO[
b2:price	LIN]
b2:quote	OHOZ
b2:rate	YNOJ
b2:reach	VJF[
b2:registration	TWPF
b2:ring	ONZJ
b2:run	JXRL
b2:runs	PaMC
b2:régler	aLNJ
b2:s	JgO@
b2:sale	MHN]
b2:say	JOXO
b2:season	LNNX
b2:service	KZJQ
b2:settle	ZNMJ
b2:settlement	XPOI
b2:shall	K[OK
b2:should	LLIa
b2:sie	SMYG
b2:sign	FJNa
b2:spend	IYLR
b2:st	VROH
b2:statement	JJN]
b2:still	aKOE
b2:stop	MaOG
b2:su	XLON
b2:switch	MYPJ
b2:take	XHNR
b2:tell	DLnB
b2:term	LJRX
b2:that	JP[K
b2:the	R;V]
b2:this	WGLV
b2:time	YKNN
b2:to	M9Ok
b2:tot	N[RE
b2:uns	NYML
b2:use	EgJJ
b2:uw	KHTY
b2:valid	LZNL
b2:validity	NXPJ
b2:votre	QIMY
b2:vous	TLXH
b2:was	C<Jw
b2:were	NJMZ
b2:which	VGWL
b2:will	PaLD
b2:wird	ELNa
b2:with	LLBf
b2:without	ZIRJ
b2:year	KYNN
b2:your	b"Nr
b2:{x}	hDNG
b2:£	PGK^
b2:été	LLOZ
b2:€	IEKg
b:#	uO%X
b:$	|&9f
b:.	a[=G
b::	cDVC
b:;	eDOI
b:a	HDmH
b:ab	MKKa
b:abbuchung	aOPE
b:abc	NZPH
b:about	=LXa
b:above	PZMI
b:abzug	aLNJ
b:accept	UNXD
b:acces	NeO>
b:accident	NLMY
b:account	v(=e
b:actie	NJNZ
b:active	NXOK
b:added	CHMh
b:addres	JNPX
b:admission	OLLY
b:admit	NYOJ
b:advance	[LOJ
b:after	Zp6?
b:again	W;S[
b:age	LMOX
b:agm	LJL^
b:agre	XPKM
b:agreement	<eHX
b:ahead	ZKOK
b:aid	FVUN
b:al	ZJNO
b:all	[MHP
b:allotment	RVOH
b:also	SPWF
b:am	[Z;O
b:amende	]OPE
b:amount	jDFL
b:an	DU[L
b:and	KSx*
b:andrea	ZOPG
b:angebot	MKM[
b:another	OYQG
b:answer	JJKa
b:ante	SHf@
b:antiviru	MXOK
b:anträge	NNXK
b:any	K9fV
b:anyone	MNXN
b:appeal	FIhH
b:application	IGR^
b:apply	LJRX
b:appointment	IKP[
b:approv	INN[
b:aprè	M]OH
b:are	fUK:
b:around	DFGo
b:arrangement	XQNI
b:arrear	MLJ]
b:arriv	MGJb
b:arrive	HVF[
b:as	Hf@R
b:ask	[Hh5
b:asked	KMHa
b:assessment	MHYS
b:at	WCaF
b:auf	IKP[
b:aufenthaltserlaubni	OYNJ
b:ausgleich	ZNLL
b:auszahlung	DLOb
b:authoris	MXPL
b:autopay	aNOF
b:avant	[H]@
b:avise	NN[H
b:avoid	XOML
b:award	LNMY
b:b	FjKE
b:baby	JJQa
b:back	";~a
b:badge	I_NJ
b:balance	aOCM
b:ballot	JMZO
b:bank	c3P[
b:be	ePCI
b:bedrag	^IJO
b:been	QKI[
b:bees	OOXJ
b:before	aDi1
b:began	KFOa
b:begin	@AGx
b:bei	aMJI
b:berth	XRMI
b:best	KNOX
b:betaal	YNOJ
b:betaaldatum	XNOK
b:betaalt	XMOL
b:betrag	aGJN
b:between	GANk
b:beyond	LaNI
b:bezwaar	NM[J
b:bike	JXUI
b:bill	j)=p
b:binnen	[MLL
b:bird	LFNa
b:birth	EBLm
b:bis	M^f/
b:bitte	g7}%
b:bitten	XMSH
b:blood	JHYV
b:board	FI[V
b:boiler	KMM[
b:book	OEDh
b:booster	MOXL
b:born	GELi
b:both	_NPC
b:bought	MKM[
b:box	FWMU
b:bridge	KOMX
b:bring	dFIM
b:buchen	^NOE
b:builder	OLLY
b:but	aRKG
b:buy	GIMc
b:by	x)~"
b:c	TUPG
b:cad	JNOY
b:caduca	IaMJ
b:calendar	^MNH
b:came	JGNa
b:camp	LKQX
b:can	S;fL
b:can't	AcSI
b:canada	MYLN
b:cancel	KM[M
b:cancell	EQO[
b:car	HZQM
b:card	Pf@I
b:cargo	XNOK
b:carte	F^PK
b:cash	bHIM
b:ceas	LnM:
b:cease	LiO<
b:centre	MHUV
b:certificate	5~J:
b:cessera	N[OH
b:cette	XMNM
b:chang	IG[U
b:change	ADpK
b:charg	h9KT
b:charge	qEM=
b:check	@OGj
b:chequ	XNOJ
b:cheque	iEHJ
b:choic	MMaJ
b:choose	IP]J
b:christma	PGMa
b:city	LKOY
b:claim	A@ac
b:clas	IXNQ
b:clean	KNMY
b:clear	~>F7
b:clinic	LMOX
b:close	Vaa.
b:cloud	NXPK
b:code	CKRa
b:collect	j=^;
b:collection	]KMK
b:columbu	MJMa
b:come	Zf<E
b:coming	MKLa
b:commenc	EMNa
b:comment	MHaK
b:commission	HGNd
b:company	HFKg
b:complaint	NMNX
b:complete	KN]J
b:concert	HILb
b:conclud	KkO<
b:confidential	MGN^
b:confidentiality	MLOX
b:confirm	GIWX
b:contract	DmLC
b:contractor	MLMZ
b:contrat	OYOI
b:contrato	M_OF
b:contribution	aEKT
b:copi	OMYJ
b:corporation	LJM]
b:correction	NMXM
b:cost	YGTL
b:could	jEAP
b:council	DMHg
b:count	XHQO
b:counter	WMVG
b:coupon	J7Mr
b:course	FKSa
b:cover	A}C@
b:coverage	HmQ:
b:creat	LONX
b:credit	1KG~
b:cs	KMOX
b:cuenta	]MNH
b:current	CiLH
b:cut	_BPO
b:d	JYNO
b:d'expiration	MXOK
b:d'ici	XNSH
b:daily	OIOZ
b:dan	NN[I
b:dance	MMMX
b:das	LLGb
b:date	ZQ"r
b:dated	G<Dy
b:datum	JJO]
b:days	lWI5
b:de	bd?:
b:deadline	aGa<
b:deal	FYMT
b:dear	GOM]
b:debe	ZONJ
b:debit	~;L"
b:decide	LNLZ
b:decision	ILOa
b:deduct	bNP@
b:deduction	aLLH
b:deed	JMOZ
b:defendant	JONZ
b:del	KD]T
b:delinquent	qAMA
b:deliver	FLP_
b:delivery	CJIi
b:den	aBTI
b:deposit	W@Ha
b:der	mJCG
b:description	GNOa
b:detail	IP[L
b:did	JLO[
b:die	NNF^
b:dies	NaQ@
b:digital	MLOX
b:direct	MBNd
b:disappear	L[OI
b:disc	OXPI
b:disclosure	MLOY
b:disregard	IOOZ
b:district	LNNX
b:dividend	IMOZ
b:do	aIYC
b:dob	HDMh
b:document	IKTX
b:domain	LYOL
b:don't	EMSZ
b:done	EPO[
b:door	GLMa
b:dos	XOPI
b:dose	HLWT
b:double	LGTY
b:dr	JHNa
b:draw	KLPX
b:drive	J[MM
b:drop	RJ[J
b:dt	YONJ
b:du	<RIi
b:due	k"~+
b:dues	XMMO
b:e	Q[LH
b:each	YHOP
b:early	DBNl
b:earn	KNOY
b:eat	OKOX
b:effect	J[LO
b:effective	?HIp
b:effectué	JNOY
b:einddatum	OeO=
b:einspruch	NM[J
b:el	Z^@H
b:emisión	LLOY
b:employer	DLKe
b:en	OQZE
b:enclos	HN]N
b:end	E~C6
b:ended	HDKj
b:endet	JmL>
b:ending	HfJH
b:ends	+~CD
b:engineer	KLMa
b:enter	IMQY
b:entri	[QOE
b:entry	SXPE
b:envelope	]OOE
b:erfolgt	JNOY
b:erhalten	KMNZ
b:erlischt	M]OG
b:estimat	FLS[
b:estimate	OFO]
b:eur	aKNK
b:euro	ZJNM
b:everyone	OMMX
b:everyth	PIK[
b:ex	JKNa
b:examination	MK[N
b:exchange	KLMa
b:exemption	NXQI
b:exercis	LKOZ
b:exhibition	MFO^
b:exigible	ZNOH
b:exp	B}L6
b:expect	M??u
b:expir	/~AA
b:expiration	G~M&
b:expire	G|M1
b:expiry	:~J"
b:extend	O[NG
b:facture	KELc
b:fail	LMOX
b:fait	LIM]
b:fall	lQI9
b:far	MYOK
b:fecha	ZDQQ
b:fee	~7:L
b:fees	uIH;
b:fell	IQNX
b:fence	LMMZ
b:file	GPaL
b:filing	QNZG
b:fill	LMYO
b:fin	JiM@
b:final	iKL@
b:fine	oDLB
b:finish	5~:G
b:first	r2?]
b:fitt	NDMb
b:fix	UYND
b:fixed	GoJA
b:flat	G[OO
b:flight	IHOa
b:follow	XHMS
b:food	HOQX
b:for	E^ON
b:force	JaLI
b:form	=ExF
b:free	4UIo
b:fri	YIQL
b:friday	VLHW
b:frist	^QNC
b:from	f93n
b:full	nTI5
b:fund	]TBM
b:funeral	KLNZ
b:fällig	ZMc6
b:garantie	MbNC
b:garden	KHN_
b:gas	JKP[
b:gb	LbOC
b:geldig	I^LM
b:get	^HEU
b:gets	cON@
b:gift	NJMa
b:give	XQUB
b:go	aGJR
b:goes	LGId
b:gone	DaMR
b:good	@pHG
b:grace	fJNB
b:grant	BbJR
b:grateful	XONK
b:guarante	L_NG
b:guarantee	IsN6
b:guthaben	DMOa
b:gutschrift	KNOX
b:gültig	DfFQ
b:had	AEPk
b:half	~9D@
b:hall	IQNX
b:hand	Z>VR
b:happen	ZNOI
b:has	ZK8c
b:hasn't	XOLM
b:hasta	TYQB
b:hauptuntersuchung	MaNI
b:have	R[V=
b:he's	XOOJ
b:health	IO_I
b:hear	GG[V
b:hedge	LIRX
b:held	MDMb
b:her	QEO[
b:here	[LIP
b:het	ZGNQ
b:hire	TWMH
b:hiya	LPLX
b:hold	PaU:
b:holiday	aAKX
b:home	DNNa
b:hour	EESb
b:hrs	MWUG
b:i	YGGX
b:i'd	_NKI
b:i'm	GKMa
b:ich	]KKM
b:if	d1p<
b:ignore	EMNa
b:ihnen	AGKm
b:ihr	9~D@
b:ihre	QeL>
b:in	ZDaA
b:increase	JOPX
b:inspect	MLOX
b:inspection	AaTK
b:instalment	xAI>
b:insurance	9vGJ
b:insurer	FPK_
b:interest	LHHe
b:internet	KNOX
b:into	<EKt
b:introductory	KaOJ
b:inv	JMOZ
b:invoice	G>Ir
b:is	ll%C
b:isn't	aQHG
b:issu	1KE~
b:issue	DRJa
b:ist	UTOH
b:it	ha>;
b:it's	PdP<
b:item	LPYL
b:its	=^H^
b:itself	YNML
b:jahresbeitrag	bMOC
b:je	QaZ9
b:join	EFHm
b:jonna	RVPH
b:jusqu'au	WRa<
b:k	OYNI
b:kann	NMYL
b:keep	V^O<
b:kes	XNPJ
b:key	UTRE
b:keys	PXRE
b:kindly	kMV2
b:know	?Tm?
b:kommt	MMNX
b:kropp	ZOPG
b:ksh	cKOC
b:können	KXWF
b:kündigung	LYMN
b:la	PP=b
b:laat	LNaK
b:land	MHN]
b:landlord	XHMS
b:laps	G|K2
b:lapse	LfO>
b:last	Io?H
b:late	YBH]
b:later	fF^6
b:latest	lJS7
b:le	E[GY
b:leaflet	OJOX
b:lease	DsI?
b:leave	QaU>
b:left	GaIP
b:lesson	OJMZ
b:let	GSr3
b:let's	YNOJ
b:lettre	MZML
b:letzte	ZOOH
b:letzter	[SOB
b:levy	aIOG
b:library	HOUT
b:licence	:~H3
b:lieu	MLNY
b:lift	OBKc
b:like	fMP<
b:limite	dMO@
b:list	FHRa
b:loan	cDPI
b:lock	GV[I
b:locker	JZSI
b:lodg	JMaM
b:longer	P]NE
b:look	ADZa
b:loopt	L]MJ
b:lot	YNNK
b:loyalty	OJOX
b:läuft	JkM>
b:límite	[MOI
b:m	EaJT
b:made	;;Oz
b:mail	<JSg
b:make	gHQ@
b:margaret	RWPG
b:marri	LMMZ
b:match	LNNX
b:matrícula	[NLJ
b:matur	S]OA
b:maturity	MjO:
b:may	OOZH
b:mckinnon	MJMa
b:me	k>Y?
b:mean	ZXT;
b:medical	HQ^J
b:meet	LEJe
b:member	aRHF
b:membership	GkKB
b:menu	IGPa
b:merci	UKaD
b:meter	E@Ol
b:midnight	QbID
b:miete	YNOI
b:minimum	NaOG
b:minorée	XOPI
b:minut	KLNZ
b:miss	ZGOO
b:mit	LXNN
b:mon	MGZR
b:monday	Z?NY
b:money	~C=9
b:montant	XNOJ
b:month	QiF?
b:monthly	bONA
b:more	FROZ
b:mot	IaJQ
b:moved	GDRc
b:mr	M>Y]
b:mrs	LFP^
b:mulhearne	MLOX
b:must	^^X,
b:n	KZNL
b:n'est	SVOH
b:nach	URQH
b:name	ALeO
b:national	MKOX
b:natural	OYOJ
b:need	aQb-
b:new	C;Mv
b:next	_DNP
b:night	MLL[
b:no	6LTj
b:noch	KdHJ
b:nomination	KN_I
b:non	LMNY
b:noon	UNZB
b:normally	KOJa
b:note	OHK_
b:noth	FJIf
b:notice	?NRa
b:nous	VLVG
b:now	_PGJ
b:nr	HSOU
b:number	QOaD
b:nur	GUJZ
b:nächste	NT]B
b:o	PIOX
b:objection	IMdF
b:of	=ZIa
b:offence	LKOZ
b:offer	A:Nw
b:office	Q:cS
b:offre	KMNY
b:ohne	]PMF
b:old	CLKf
b:on	aE9b
b:once	PYPG
b:one	lVB;
b:online	QFdE
b:only	IaJL
b:op	KYCY
b:open	?>Ps
b:or	XANZ
b:order	FC={
b:original	KNOY
b:otherwise	YTMF
b:our	Q"=~
b:out	9iKR
b:over	KhIE
b:overtime	FOUV
b:owe	aFKP
b:owed	XMNM
b:owes	LMPX
b:own	LISX
b:package	O[OF
b:paga	ZMSF
b:page	HLZS
b:pago	YKNM
b:paid	a<4p
b:paiement	YNPI
b:paper	EVSS
b:parcel	ILQY
b:part	jHIE
b:parti	KLN[
b:party	GKSa
b:pass	@sKB
b:passport	BL^T
b:past	UVNG
b:patient	MGM_
b:pay	~""c
b:payable	~.<S
b:payer	[PNG
b:payez	[MOJ
b:paying	aJNG
b:payment	~"'d
b:payroll	IMQY
b:penalty	YLMN
b:per	_MMG
b:period	0tBZ
b:periodo	PIOX
b:permit	FvO5
b:personalauswei	NZNJ
b:phone	LKQX
b:photograph	JNZN
b:pick	IDU_
b:pitch	QZOF
b:plac	IGS]
b:plan	OwM,
b:plann	LGN_
b:plate	M[NJ
b:please	aIl+
b:pledge	ZLPK
b:plot	P]OE
b:pls	XOQH
b:plus	WYMC
b:pm	IRl9
b:point	HHPa
b:policy	5~K=
b:poll	MKOX
b:pool	JOMZ
b:post	EDVa
b:postmark	aLNK
b:pour	JQ[J
b:pre	IN[N
b:premis	IaOI
b:premium	dJJH
b:prend	K]NJ
b:prepar	KJN]
b:present	QaMA
b:previou	KGOa
b:pric	KDMe
b:price	D5E~
b:print	LIKa
b:prize	MKOZ
b:process	LKOZ
b:promis	RMHX
b:promoción	LMOX
b:promotion	MJOZ
b:proof	JM_J
b:property	RHNX
b:protect	MaNE
b:protection	M^OG
b:prélevé	]NOE
b:prélèvement	]MOG
b:prévu	KMOZ
b:publish	LLM[
b:puede	RMZF
b:purchaser	XOPI
b:quarter	SILX
b:que	TSQH
b:questionnaire	LNaG
b:quotation	NKOX
b:quote	MGO]
b:r	^BHX
b:ran	MHOa
b:rate	TaEG
b:re	IKQ[
b:read	<ASp
b:ready	HDJi
b:rebate	LMOX
b:receipt	LISX
b:receiv	99M~
b:record	LIN]
b:refresh	N]MH
b:refund	8DKy
b:register	EOaP
b:registration	W]L?
b:rego	O_LF
b:releas	HLO]
b:relevé	HINa
b:remain	Z]K=
b:reminder	HLRZ
b:remit	jKEG
b:rendre	RL[G
b:renew	OlI=
b:renewal	ElHG
b:rent	iAKK
b:rental	P[QC
b:reopen	KJN]
b:repair	GMLa
b:repayment	qGN:
b:replac	HTLW
b:reply	BK]V
b:report	JNQX
b:request	SE[M
b:requir	TfEA
b:rest	_LLI
b:result	KOJ]
b:retest	NSXG
b:return	/7~V
b:review	A@[d
b:reçu	IMOZ
b:rijbewij	M]NH
b:road	INRX
b:roof	IMO[
b:round	OIM[
b:rs	bEML
b:rsvp	LN]I
b:run	NZPH
b:runs	FnBJ
b:règlement	XMOM
b:régler	eJMD
b:s	OdQ<
b:sacco	YNOJ
b:safety	KaML
b:salary	LGO^
b:sale	=3H~
b:sat	JJP[
b:saturday	aHKQ
b:save	JNOX
b:saver	NXOK
b:say	YMYA
b:says	WUT@
b:scaffold	KLNZ
b:scan	KKO[
b:schedul	bGMI
b:scheme	HLN]
b:school	CMP_
b:scrutineer	MNZK
b:season	IYPO
b:second	~?H6
b:secretary	QOaD
b:see	VOHS
b:seed	MNKZ
b:seen	MJM[
b:seit	KHMa
b:sell	JSJY
b:seller	KMNZ
b:send	K>rD
b:sent	;BSo
b:sera	TFLZ
b:servic	HPQW
b:service	9^Ma
b:session	OJNY
b:settl	_HIO
b:settle	~GD6
b:settlement	dNN@
b:shall	FaFT
b:sheet	JNZN
b:shelf	MNXN
b:shop	MXHT
b:should	B7Vq
b:shout	MNXN
b:show	LIJa
b:shown	OINZ
b:si	]Ia9
b:sich	KPZL
b:side	JKN]
b:sie	RLh9
b:sign	7GiY
b:since	8BK{
b:slip	QOZF
b:slot	HLWU
b:small	ILOa
b:so	l[I0
b:soit	aMNE
b:sold	FGLg
b:solicitor	MKN[
b:somit	OZOI
b:somme	XMNM
b:son	MYOK
b:spare	LML[
b:special	LJOa
b:spend	BaGV
b:spent	P^LG
b:spread	XNPJ
b:spring	LHKa
b:spätesten	YSKI
b:st	[JLO
b:staat	GNN]
b:stamp	WUMG
b:stand	GQNZ
b:start	D>Gw
b:statement	90M~
b:stay	KaIL
b:sticker	I]LN
b:still	]LRE
b:stitch	MMNX
b:stop	F~Q*
b:storage	KaTB
b:street	CEQg
b:strike	JGOa
b:student	FUMX
b:su	LqJ8
b:submission	ONZI
b:submit	LOYM
b:submitt	MLYN
b:subscription	TaM?
b:sum	lHJB
b:summer	JFR]
b:sunday	d?KR
b:supply	MKM[
b:support	MXOL
b:surcharge	cKOC
b:switch	EaSK
b:séjour	LXNO
b:table	NLOX
b:take	k@JK
b:taken	[EIV
b:talk	MMNX
b:tard	XJPN
b:tariff	L[OJ
b:tarjeta	N_NE
b:tax	TIE^
b:tell	4M~;
b:temporary	KaML
b:ten	JOMZ
b:tenancy	IgOA
b:tenant	GQPX
b:tenth	YNPJ
b:term	LpE>
b:terme	OYOJ
b:terminat	EtN:
b:terminate	KaRD
b:test	=PVa
b:than	^Ba?
b:thank	CDMl
b:that	MfJC
b:that's	]YN<
b:the	Z4X[
b:their	OEVU
b:them	O^OD
b:there	ERN[
b:there's	MLOX
b:these	RXOG
b:they	HePD
b:thing	NPXJ
b:think	JKaJ
b:third	aJQF
b:this	aGIP
b:thornaby	NLNY
b:those	UVNG
b:three	aOKE
b:through	F|B=
b:thru	EaKP
b:thur	MLJa
b:thursday	ZHNQ
b:ticket	DZPR
b:till	JjGE
b:time	iEQB
b:timetable	MHOa
b:title	KKO[
b:titre	MYOK
b:to	9XmB
b:told	IKPa
b:tot	GaNJ
b:total	[JLO
b:tour	NLOX
b:town	LKOZ
b:trade	LYNM
b:train	KONX
b:transaction	KJO]
b:transfer	XJDZ
b:travel	HaLM
b:treasurer	aOLJ
b:trip	JKP[
b:truck	LMNY
b:try	^LOH
b:tu	PYNI
b:tuesday	JIXV
b:tv	MKPX
b:twelve	MaNI
b:two	WWT?
b:type	LKOY
b:u	dEMJ
b:uiterlijk	eGW=
b:uiterste	XNOK
b:um	[ONH
b:und	PIMZ
b:under	U[KE
b:unit	ETPW
b:unles	mOJ:
b:unpaid	gFLG
b:uns	LYTG
b:until	7zS;
b:up	VdCC
b:upload	INaH
b:upto	YYO?
b:ur	L^LK
b:us	U4~1
b:use	5zGJ
b:used	;kHR
b:usted	XNMM
b:uw	ApS<
b:valable	JaMJ
b:valid	,z?[
b:validity	JpQ4
b:van	JTHZ
b:vehicle	I^QG
b:vence	R^OA
b:vencimiento	QYPG
b:verliert	NaOG
b:verloopt	M]NG
b:vers	KMOY
b:versé	GNOa
b:vertrag	M]OG
b:very	ROXH
b:virement	CMOa
b:visa	MOKX
b:visit	AMLe
b:void	EgNF
b:vom	<HGu
b:von	YOIO
b:voor	QLaG
b:vote	FJbN
b:votre	E{D<
b:voucher	IFOb
b:vous	ULXG
b:vóór	RLi9
b:want	jFY7
b:ward	IMO[
b:warranty	JfMB
b:was	"*A~
b:way	IKRZ
b:we	{%?b
b:we'll	v4HM
b:we're	QII]
b:week	ZGNQ
b:weekend	JJL_
b:wenn	XPMJ
b:went	HJMa
b:were	CDKn
b:when	yBJ;
b:which	WNZB
b:who	MLOX
b:whose	XONJ
b:wij	YKMO
b:will	@c"~
b:windscreen	QXOG
b:winter	OHK^
b:wir	eIEM
b:wird	RHJa
b:wish	RTTF
b:with	SRa:
b:withdrawal	^NPE
b:without	a;ZJ
b:wochen	ZSLH
b:work	1c?m
b:writ	HSaH
b:write	HMcH
b:written	LLOZ
b:wrong	IL^N
b:wurde	JJM^
b:x	HOOZ
b:xx	XOPI
b:y	MNNX
b:year	H~C6
b:you	Iu7L
b:you'd	XMPK
b:you'll	5ZJg
b:you're	RXSC
b:you've	OMYK
b:your	"~HE
b:zahlbar	jCIJ
b:zahlen	XLLP
b:zahlung	aILJ
b:zahlungsziel	^OOD
b:ziehen	aLNF
b:zu	aKMG
b:zum	JTXJ
b:zwei	^OLH
b:{x}	Jp6O
b:£	~"7a
b:à	gWX*
b:échéance	RXNH
b:été	LLOZ
b:über	GPOZ
b:überweisen	OKKa
b:€	i%>t
bb:# #	*VJv
bb:# $	ILN]
bb:# :	MtM2
bb:# a	UXOD
bb:# abc	NZPH
bb:# am	F^ZB
bb:# and	YLNM
bb:# b	CkOD
bb:# back	INMa
bb:# by	|FN1
bb:# cad	JNOY
bb:# date	DEOh
bb:# days	[XQ<
bb:# due	THZJ
bb:# ends	NYPI
bb:# euro	YKNN
bb:# expir	LXPM
bb:# for	XMMN
bb:# from	dMO@
bb:# gb	MYPJ
bb:# hrs	MWUG
bb:# i	JOOX
bb:# is	~OK'
bb:# ksh	cNP?
bb:# month	EnN?
bb:# next	QXPG
bb:# on	nKM;
bb:# paid	FNPa
bb:# payable	NMNX
bb:# pm	KSi:
bb:# receiv	GNOa
bb:# st	ZMOJ
bb:# to	iAJL
bb:# vom	KMOY
bb:# was	MJOY
bb:# will	XIMR
bb:# wordt	YOPH
bb:# year	HZOO
bb:# {x}	FaOJ
bb:# €	d5Dc
bb:$ #	z7;T
bb:% off	OIOZ
bb:. #	PYLJ
bb:: #	;dMS
bb:: from	O]PE
bb:: invoice	JOOX
bb:: last	IOOX
bb:: no	LMOX
bb:: you	_PNB
bb:: your	WRRE
bb:: {x}	P{J+
bb:a cheque	[NLK
bb:a close	NYPI
bb:a review	MMYM
bb:a été	LLOZ
bb:abc #	NZPH
bb:abzug bis	aMNI
bb:account :	GLO^
bb:account by	KLHa
bb:account on	iDOD
bb:again on	aGNO
bb:agreement dated	KKMa
bb:agreement for	OXPI
bb:agreement is	KKNa
bb:am on	IV[F
bb:amount due	XONK
bb:an end	JaNL
bb:and confidential	NJNY
bb:and ending	NYPI
bb:and is	ZQOE
bb:and send	JNaG
bb:and should	MLMZ
bb:and the	X[S9
bb:and will	GROX
bb:ante del	RHfA
bb:aprè le	M]OH
bb:are up	OYPH
bb:arrive by	OLLY
bb:arrive à	LbND
bb:as a	O[OG
bb:as at	MLOX
bb:as far	NZOI
bb:as of	@DKq
bb:ask for	SLZH
bb:at #	NjU2
bb:at midnight	N_ND
bb:at the	lIR9
bb:at your	MJPY
bb:au plus	XJPN
bb:autopay schedul	XOPI
bb:avant le	WH]C
bb:avise ante	NN[H
bb:b .	NYPI
bb:b exp	O]PE
bb:back by	FKXW
bb:back the	MM[K
bb:back to	FK]Q
bb:balance due	YOMJ
bb:balance on	INPY
bb:bank by	LNK[
bb:bank on	eJOB
bb:bank will	ZOPG
bb:be bill	XOPI
bb:be charg	hGOB
bb:be clear	[NNI
bb:be credit	JLO[
bb:be debit	aNPG
bb:be in	UMFX
bb:be lodg	RLYH
bb:be mail	KOOX
bb:be on	INZP
bb:be out	KXMP
bb:be paid	s:EO
bb:be receiv	ZNPG
bb:be sent	JKRY
bb:be settl	[NNI
bb:be spent	MZNK
bb:be submitt	NMZK
bb:be taken	XLNN
bb:be used	FeKJ
bb:be with	HHTa
bb:bedrag staat	JOOX
bb:bedrag vóór	XNMM
bb:been due	JNOX
bb:before it	KMOY
bb:before the	bJLG
bb:before you	ZNOJ
bb:begin on	JLO[
bb:bei zahlung	XOPI
bb:betalen vóór	XNOK
bb:betrag bis	XMMM
bb:between {x}	KIN^
bb:bill period	JIN^
bb:bill to	[NPG
bb:birth :	MKOZ
bb:bis :	XNNK
bb:bis zum	NJ]K
bb:bitte bis	PGj@
bb:bitte zahlen	YNML
bb:book before	INOY
bb:book by	CXJ[
bb:book for	MJOZ
bb:book on	[NOG
bb:by #	PRk3
bb:by :	WNSH
bb:by card	HON[
bb:by close	XOOK
bb:by paying	XOMK
bb:by the	aPIK
bb:by you	hKN?
bb:cad account	JNOY
bb:caduca el	IaMJ
bb:can ask	NMYL
bb:can be	DTPW
bb:can't be	KaOF
bb:canada by	M[ML
bb:card again	XLPM
bb:card by	GKLb
bb:card on	dFOG
bb:card valid	OZOH
bb:card will	YOPH
bb:cease on	NXPJ
bb:cease to	NaOB
bb:certificate is	NYOJ
bb:change due	MOYK
bb:charg on	XLPL
bb:charg to	YMPJ
bb:check $	IOPX
bb:clas #	NaPG
bb:clear by	fMJD
bb:clos on	HaRJ
bb:close of	XRNH
bb:close on	L[[=
bb:collect on	XNPJ
bb:collect the	VORH
bb:columbu mckinnon	MJMa
bb:come by	TNHV
bb:come off	QaMF
bb:come on	KLOZ
bb:come to	GjP@
bb:conclud on	L_PE
bb:could you	YNKN
bb:coupon expir	ODO_
bb:cover ends	OZPG
bb:cover to	OYOH
bb:current month	IMOZ
bb:cut off	[MOI
bb:daily until	OIOY
bb:date :	IEFl
bb:date d'expiration	NYOK
bb:date de	LLOY
bb:date description	INOY
bb:date due	rLR/
bb:date for	hQO8
bb:date limite	dMO@
bb:date of	3QFv
bb:date on	OYPI
bb:date s	LaPC
bb:date without	YOPI
bb:date {x}	aUP?
bb:dated :	MLOX
bb:dated as	LKNa
bb:datum :	MLOY
bb:day for	]MTB
bb:day of	HaNN
bb:de emisión	MLOX
bb:de pago	XMOL
bb:de paiement	YNPI
bb:debit on	aNPB
bb:debit order	[NPG
bb:deduct from	aOPE
bb:delinquent after	kCOC
bb:delivery on	MLOX
bb:den betrag	XNMM
bb:deposit £	XPPI
bb:der betrag	aMNH
bb:dies on	O]PD
bb:direct debit	VHNT
bb:disappear on	MXPK
bb:do so	UQSG
bb:dob :	MKOY
bb:done on	MYPK
bb:door is	NJPX
bb:due :	UU[:
bb:due around	MOMX
bb:due back	FNfF
bb:due before	MYGS
bb:due date	~=D3
bb:due dt	YONJ
bb:due in	FNQa
bb:due on	U@SX
bb:due to	5UJl
bb:e .	YPOH
bb:effective date	OJOX
bb:effective {x}	OfP;
bb:einlösbar bis	KXNO
bb:en met	N[RE
bb:en su	YMOK
bb:end date	KiO=
bb:end of	]dM2
bb:end on	H]MM
bb:ended on	LJO[
bb:endet am	KYNO
bb:endet somit	MZOI
bb:ends :	NaOG
bb:ends on	CfNJ
bb:erlischt am	M]OG
bb:expect to	GJIg
bb:expir #	NXPJ
bb:expir :	P]NE
bb:expir on	AeMM
bb:expiration :	NeO>
bb:expiration date	LeO?
bb:expire on	K]OH
bb:expiry :	MXOK
bb:expiry date	H{N.
bb:expiry of	OXPJ
bb:fait à	MKNZ
bb:fall due	cOLB
bb:fall on	^JOI
bb:far as	NZOI
bb:fecha límite	[NOG
bb:fee due	IOM[
bb:fin le	J^MJ
bb:final balance	XONK
bb:final date	ZOPG
bb:finish by	KLJ_
bb:finish on	FuM7
bb:first payment	FMO]
bb:fixed term	NXOJ
bb:follow by	KONX
bb:for #	JXNP
bb:for a	NK[L
bb:for new	NKOX
bb:for payment	lLN:
bb:for renewal	MYPJ
bb:for the	Z;Gd
bb:for you	HWTM
bb:form back	OPXJ
bb:from #	JKOa
bb:from you	wGQ1
bb:from your	~IN%
bb:from {x}	FqP9
bb:fällig :	MWVE
bb:fällig am	YIVH
bb:geldig tot	KZNM
bb:give you	YOMK
bb:goes out	YKOL
bb:good for	KYOL
bb:got your	JMOZ
bb:grace period	YMOK
bb:guarantee on	L_OE
bb:gültig bis	I^IP
bb:gültig vom	NXOK
bb:half $	XOPI
bb:half price	LKOZ
bb:hand in	ONZI
bb:has been	UHMV
bb:has promis	KOMY
bb:has to	aUJA
bb:has until	LDS]
bb:have been	HQNY
bb:have effect	OXOJ
bb:have it	HQPW
bb:have left	K]LL
bb:have the	HQMZ
bb:have until	lLN:
bb:have your	ZORE
bb:health form	LOZJ
bb:here by	^OJI
bb:het bedrag	ZMML
bb:hold good	NKOX
bb:i e	ZROE
bb:if it	YMGR
bb:if paid	XNNL
bb:if you	;FKu
bb:ihnen bis	INN[
bb:ihr personalauswei	NZNJ
bb:in #	SXPF
bb:in advance	[OOH
bb:in by	hIV:
bb:in force	JaLH
bb:in on	OGO[
bb:in one	[NOH
bb:in our	^NNG
bb:in the	J?Y]
bb:in writ	HTaH
bb:in your	&TI}
bb:inspection due	KXPM
bb:instalment #	]NOF
bb:insurance :	NaOG
bb:insurer must	KOMY
bb:interest free	NXPJ
bb:into your	AMOd
bb:invoice #	FNO^
bb:invoice date	NIN[
bb:is asked	ZOOH
bb:is book	MKOY
bb:is by	OMYK
bb:is clos	JJO^
bb:is due	KM^J
bb:is good	KaOJ
bb:is made	NKOX
bb:is on	I?Ni
bb:is over	IaOI
bb:is paid	YROF
bb:is to	lJL>
bb:is up	FkOA
bb:is valid	JXNP
bb:is your	OYOI
bb:issue date	HROX
bb:ist bis	MVUH
bb:it by	QKKY
bb:it can	LXOM
bb:it on	SHNV
bb:it up	ZNNJ
bb:it'll be	JMNZ
bb:know by	FPcH
bb:ksh #	eMO?
bb:können sie	KXWF
bb:laps on	GaOJ
bb:lapse on	MZOJ
bb:last date	kOO8
bb:last day	HhR=
bb:last payment	DOO^
bb:last until	MaOI
bb:later than	aD_=
bb:leav your	eLO?
bb:leave canada	N[MK
bb:leave your	aMPG
bb:left the	LZMM
bb:let me	JOZM
bb:letzte frist	ZOOH
bb:lieu le	NMNX
bb:limite de	YNPI
bb:lodg by	OOXJ
bb:läuft am	LaNJ
bb:made on	KJOa
bb:mail by	HOO[
bb:maturity date	L_OF
bb:mckinnon corporation	MJMa
bb:me by	aMPH
bb:merci de	POXJ
bb:meter read	JKKa
bb:midnight on	PaNB
bb:minimum term	MaOG
bb:money by	ZNIN
bb:money in	ZOMJ
bb:money on	XOPI
bb:month :	GQOY
bb:must be	aa^*
bb:must decide	LOLY
bb:must end	NHN]
bb:must have	O[MI
bb:must leave	M[ML
bb:must reach	TLXH
bb:need by	MVWF
bb:need not	INPZ
bb:need the	WSOG
bb:next check	MXKO
bb:next inspection	J[TH
bb:next meter	MNMY
bb:next schedul	LMOX
bb:next service	LSYG
bb:next statement	LMOX
bb:next test	N]MH
bb:no :	LMPX
bb:no later	WJ[E
bb:no longer	LaOE
bb:noch bis	H]KP
bb:nomination for	NN[I
bb:noon on	WOXA
bb:not after	[LOJ
bb:not paid	ZOOH
bb:not taken	LXNN
bb:noth is	LLOX
bb:noth to	INOY
bb:number :	KKO[
bb:of #	oAMC
bb:of birth	HCNg
bb:of contract	OXOJ
bb:of date	OZPG
bb:of expiry	JsN4
bb:of grace	_KOG
bb:of insurance	N^OE
bb:of issue	QGNZ
bb:of the	;]VR
bb:of your	^RW9
bb:of £	GLO^
bb:off on	KfN@
bb:off the	EZSO
bb:off your	aKOE
bb:office by	MNaE
bb:ohne abzug	^LNH
bb:on :	ILOa
bb:on or	THNV
bb:on sale	MKOY
bb:on sunday	XOPI
bb:on the	JWYF
bb:on your	@pNC
bb:on {x}	JGYV
bb:one go	ZNOI
bb:open on	LLOY
bb:or about	JNOY
bb:or after	HJO^
bb:or before	dRO<
bb:order by	HPJ]
bb:our account	ZOOH
bb:our client	YOPH
bb:out :	OaOF
bb:out by	HSOV
bb:out for	NLOX
bb:out of	WP_:
bb:over on	E_OM
bb:owes you	LMPX
bb:page #	HMRY
bb:paid by	aHET
bb:paid out	KMPX
bb:paid to	HQNY
bb:paid until	YOPI
bb:paid up	RbN>
bb:paid within	XOOJ
bb:patient :	LKOZ
bb:pay before	aLNJ
bb:pay by	yKA;
bb:pay date	?NPc
bb:pay online	YOOJ
bb:pay period	IKO]
bb:pay without	YMOJ
bb:pay you	:NNj
bb:payable by	XMHT
bb:payable on	dIND
bb:payable to	>LMi
bb:paying the	XNOL
bb:payment :	[NOH
bb:payment by	YOJO
bb:payment date	CNOa
bb:payment is	NJOY
bb:payment must	[OIL
bb:payment of	KNOY
bb:payment receiv	CNOa
bb:period :	EQL^
bb:period ending	LNOX
bb:period from	OYPH
bb:period of	PaO@
bb:period {x}	JXNP
bb:pick up	NFVV
bb:place on	LMOX
bb:plan end	NXPJ
bb:please pay	aNLF
bb:please remit	XONL
bb:plus tard	XJPN
bb:pm on	OO^D
bb:policy effective	MHP[
bb:policy period	LxN-
bb:pour le	VKYF
bb:premis on	K[OK
bb:premium of	XOPI
bb:prend fin	K]NJ
bb:pric valid	OIOX
bb:prochain relevé	JMOZ
bb:proof of	KO]I
bb:prélevé le	ZOPG
bb:r #	aELN
bb:rate #	^PPC
bb:re :	JNOY
bb:reach the	PP[E
bb:reach us	aIPG
bb:reach you	EKMc
bb:ready by	NNLX
bb:receiv by	[NW@
bb:redeem by	JONX
bb:register by	MOZJ
bb:relevé de	MLOY
bb:remit by	[OJL
bb:renew by	LaJM
bb:renew on	WRPH
bb:renewal date	NaPF
bb:renewal notice	OIOY
bb:renewal on	LYPK
bb:requir by	S_IE
bb:return to	MNYM
bb:rijbewij is	N[NI
bb:ring us	MOXL
bb:road tax	NXOJ
bb:rs .	YNPJ
bb:run out	RYNF
bb:runs out	IrK9
bb:runs until	LKMa
bb:régler avant	[LNK
bb:s $	ZOPH
bb:s :	M^PE
bb:say so	KOYM
bb:second half	[NOH
bb:see it	LNNX
bb:seit dem	NLNX
bb:send back	MOZJ
bb:send us	LOaI
bb:send your	MMMY
bb:sera prélevé	[NOG
bb:service date	JfOA
bb:service due	JYRL
bb:settl by	ZOMJ
bb:settle by	ZOMJ
bb:settle up	YNLL
bb:settle your	YNOJ
bb:settlement date	[OPF
bb:shall be	HPNZ
bb:shop by	PXNI
bb:should arrive	MMK[
bb:should be	PJOX
bb:shown are	NJOY
bb:sie bis	FL]Q
bb:sie den	WLVH
bb:sign and	LO[J
bb:sign up	GLKb
bb:so by	LNXM
bb:so look	JOOX
bb:son terme	OYOJ
bb:spend it	H]KP
bb:start date	KLOY
bb:start on	LLOY
bb:start {x}	P_OB
bb:statement date	MKOZ
bb:statement period	NJOX
bb:stop on	IhMA
bb:stop work	L_OE
bb:su contrato	M[OI
bb:su tarjeta	OYNI
bb:switch off	MYPJ
bb:take place	KLOZ
bb:taken by	JZNN
bb:taken on	ZLOJ
bb:tarjeta de	NZOJ
bb:tax year	MGO^
bb:tell us	EMlB
bb:term :	PUSH
bb:term is	MXPK
bb:term on	NYPI
bb:terminat on	LZPK
bb:terminate on	MaPG
bb:test due	MR[F
bb:that is	VQXA
bb:that the	KIO]
bb:the book	aNSC
bb:the day	_JRE
bb:the end	U^O>
bb:the first	]LQF
bb:the last	SdK>
bb:the latest	^NOF
bb:the mail	HSLY
bb:the money	mLI>
bb:the month	YMMM
bb:the office	PNXK
bb:the old	MMNX
bb:the one	FQN[
bb:the other	aMRE
bb:the parti	LNOX
bb:the premis	L[OI
bb:the scrutineer	MNXM
bb:the second	ZONH
bb:the shelf	MNXN
bb:the sum	YOOJ
bb:the tenth	YOPH
bb:the year	MKMZ
bb:they'll be	NOXL
bb:this by	aOME
bb:this certificate	OXPI
bb:this form	MOLX
bb:this one	UTOH
bb:through :	NaOF
bb:time limit	YOPH
bb:time on	XSOF
bb:to a	LZOK
bb:to an	LXON
bb:to be	~IX"
bb:to date	WROG
bb:to finish	LMJ]
bb:to have	SWOG
bb:to its	LaOJ
bb:to look	MLYO
bb:to me	aNPG
bb:to midnight	QWPH
bb:to mr	RNYG
bb:to pay	SACi
bb:to reach	ZMLM
bb:to run	NXOK
bb:to send	OMLX
bb:to stay	QZLH
bb:to the	aCj4
bb:to us	^GUF
bb:to you	"NI~
bb:to your	>7E~
bb:took out	OXPI
bb:tot en	N[RE
bb:total amount	XONJ
bb:treasurer by	XOML
bb:try your	YNPJ
bb:two year	MZOJ
bb:uiterlijk op	XMTG
bb:uiterste betaaldatum	[NOH
bb:um ausgleich	ZNLL
bb:unpaid on	[NPG
bb:until :	OaOF
bb:until after	PHOX
bb:until the	TVOG
bb:up by	_P?R
bb:up on	BoNB
bb:up to	OWVD
bb:up until	NDVX
bb:up with	XNLN
bb:us a	MNXL
bb:us before	OI]K
bb:us by	hKZ3
bb:us on	MHM^
bb:us to	TMWH
bb:us until	MKNZ
bb:use by	GVJX
bb:use it	D_LQ
bb:use them	M[NJ
bb:used by	K]LL
bb:uw rijbewij	N[NI
bb:valid to	N_NE
bb:valid until	IGJe
bb:valid up	OXOJ
bb:valid upto	NZOI
bb:vence el	RYOF
bb:verliert am	NaOG
bb:verloopt op	NXNL
bb:vers le	KMOY
bb:versé le	JNOY
bb:void after	FeMG
bb:von #	THLW
bb:vote by	MOYJ
bb:votre carte	LYNN
bb:votre contrat	NZOJ
bb:want by	XMOK
bb:was due	DKLe
bb:we need	XNTF
bb:we shall	XQNI
bb:we will	ZPNH
bb:we'll collect	XOPI
bb:we'll send	MLMZ
bb:we'll take	XOPI
bb:we'll try	ZNOJ
bb:week of	LMOX
bb:when :	XMOM
bb:when you	^HMM
bb:which is	YOOI
bb:will be	%E4~
bb:will cease	N[OH
bb:will collect	ZPPF
bb:will expire	LXPL
bb:will have	HTLW
bb:will leave	XNPJ
bb:will no	MZOJ
bb:will pay	HQOX
bb:will stop	NZPH
bb:will terminate	OXPI
bb:wir ihnen	JNOY
bb:with the	MR_A
bb:with us	TZBP
bb:with you	DMKe
bb:withdrawal date	^OPC
bb:within #	[KWC
bb:without surcharge	[MOH
bb:work days	INN[
bb:would have	GMO]
bb:write to	MNZK
bb:wurde am	LLOX
bb:year and	M_OF
bb:year clos	OZOH
bb:year ended	LJNa
bb:year {x}	NJPX
bb:you #	HLO]
bb:you are	LYNM
bb:you as	QWOH
bb:you book	JOOX
bb:you by	>HEu
bb:you can	GJcL
bb:you can't	LNXN
bb:you for	IKO]
bb:you have	_aL5
bb:you hold	JeNC
bb:you must	OWTF
bb:you on	Y<M^
bb:you order	NLNX
bb:you owe	]LLL
bb:you paid	GQOX
bb:you pay	aMPB
bb:you settle	XOOK
bb:you should	FQM[
bb:you the	FNM_
bb:you took	OXPI
bb:you until	URRG
bb:you up	Q[OE
bb:you were	MJOZ
bb:you £	GOPZ
bb:you'll have	FSNY
bb:your #	SZOD
bb:your account	[>H_
bb:your bank	]ENP
bb:your card	hCLI
bb:your cheque	_MLH
bb:your claim	LLOX
bb:your door	MLOX
bb:your first	KMOY
bb:your name	NWSH
bb:your new	M@Qc
bb:your next	QBQa
bb:your parcel	MNNX
bb:your passport	LO[J
bb:your present	NZOH
bb:your return	KMM[
bb:your street	MLOX
bb:your to	XOOK
bb:zahlbar bis	ZHKR
bb:zahlbar ohne	YMNL
bb:zahlen sie	aMLJ
bb:zahlung bis	aNOG
bb:ziehen wir	YNOJ
bb:zwei wochen	[PLJ
bb:{x} #	YaN<
bb:{x} $	]NPF
bb:{x} ;	PNXJ
bb:{x} and	MEMa
bb:{x} at	PRWG
bb:{x} au	MXOL
bb:{x} bis	J]ML
bb:{x} date	ZROD
bb:{x} expiration	OXPI
bb:{x} to	6dFa
bb:{x} {x}	XLOL
bb:{x} £	jNO9
bb:£ #	~%8d
bb:à payer	[LNK
bb:à rendre	OMaH
bb:à régler	^KNI
bb:à son	OYOJ
bb:échéance :	VSPG
bb:über #	HMOa
bb:überweisen wir	JOOY
bb:überweisung bis	[MNJ
bb:€ #	OCIf
bb:€ am	aOPF
bb:€ jusqu'au	[OPG
bb:€ le	aOPF
bb:€ wird	JOOX
first	LIN]
last	#a"~
n:#	Q;>u
n:$	xBG?
n:%	PXNI
n:.	RTBX
n::	0bKc
n:;	NGRY
n:a	>ITf
n:ab	MLMZ
n:abc	NZPH
n:about	CLR_
n:abzug	aMNI
n:accept	WJYF
n:acces	O_OC
n:accident	NLMY
n:account	g6Ca
n:active	NXOK
n:added	FKNa
n:admission	MNMY
n:after	Tp8D
n:again	W=TX
n:agm	LJL^
n:agreement	GNKa
n:all	]MHN
n:also	WROH
n:am	U[<S
n:amount	^IJO
n:an	AWVR
n:and	TVDR
n:angebot	MKMZ
n:annual	JHXV
n:answer	KMK]
n:ante	UHaB
n:any	S@[R
n:appeal	IKaP
n:application	HJP]
n:apply	LMMZ
n:approv	IONZ
n:aprè	M]OH
n:are	aMHK
n:around	CGGo
n:arriv	KIJa
n:arrive	FQIa
n:as	8REq
n:asked	JLN]
n:at	J9It
n:auszahlung	HNPZ
n:authoris	OXPI
n:avant	ZH]A
n:avise	NN[H
n:b	G^LN
n:baby	MKN[
n:back	<=nX
n:balance	NIIa
n:bank	f;LS
n:be	AX9n
n:been	OJJ]
n:before	;OpF
n:began	KGO_
n:begin	A:G~
n:beginn	KKN]
n:betaal	YNOJ
n:betaaldatum	XNOK
n:betalen	ZNOI
n:betrag	aJKK
n:between	FDLj
n:beyond	MZOJ
n:bill	FACv
n:birth	GCMh
n:bis	Oaf/
n:bitte	VEi<
n:board	HKWV
n:book	BOHg
n:born	GFLg
n:bought	IIMa
n:by	^0~+
n:caduca	IaMJ
n:calendar	YNNK
n:call	HMTW
n:came	LIN]
n:can	IGaT
n:canada	MXLO
n:cancel	NNXL
n:cancell	HNQY
n:card	QQGV
n:cargo	XNOK
n:ceas	MfM?
n:cease	N]OF
n:certificate	I]OK
n:change	HL[Q
n:charg	^BNS
n:charge	WHNS
n:check	RXCT
n:choic	NMaJ
n:christma	KJN^
n:claim	MGSY
n:class	NMNX
n:clean	KNNY
n:clear	pDEG
n:close	TWa4
n:code	JLNa
n:collect	iEOC
n:collection	[MNI
n:columbu	MJMa
n:com	UTPH
n:come	NHBi
n:coming	PKMX
n:commenc	GHNc
n:commission	MGN^
n:company	KOOX
n:concert	KJM^
n:conclud	KkO<
n:confidential	MHN]
n:contract	GaLQ
n:contribution	RIMX
n:corporation	MJMa
n:council	KOMY
n:coupon	K;Nl
n:course	JLO[
n:cover	GhGI
n:coverage	K_NH
n:creat	LONX
n:credit	?MJj
n:cuenta	aMOH
n:current	GaNJ
n:cut	[INN
n:d'ici	XNSH
n:daily	OIOZ
n:dan	NN[I
n:dance	MMMX
n:data	LMOX
n:date	aK&n
n:dated	J=Et
n:datum	JJO]
n:day	_NCP
n:days	]YL?
n:deadline	^Ha>
n:debit	~>L6
n:decide	KOLZ
n:decision	KLPY
n:deduction	bNOA
n:deed	MNMY
n:del	IGaU
n:delinquent	oANC
n:deliver	GMP[
n:delivery	EMJd
n:den	SEPX
n:deposit	HGOb
n:der	[NIN
n:description	JOOX
n:detail	FRZN
n:did	LMOX
n:die	KDKf
n:dies	NaQ@
n:direct	MGN^
n:disappear	MXPL
n:do	[IRI
n:dob	HDMg
n:document	MLOX
n:done	JLQX
n:door	HGMd
n:dose	HLWT
n:down	JOL[
n:draw	IKN_
n:drop	KLXQ
n:dt	YONJ
n:du	>MKj
n:due	j"~2
n:e	UVPE
n:early	KFNa
n:effect	JZLP
n:effective	ADIs
n:einddatum	OeO=
n:einspruch	NM[J
n:el	Qb<Q
n:emisión	LLOY
n:end	?}BC
n:ended	DELl
n:endet	JmL>
n:ending	L_JK
n:ends	*~EK
n:erfolgt	JNOY
n:erhalten	KMNZ
n:erlischt	M]OG
n:estimat	HMPZ
n:everyth	MKM[
n:exam	HLTX
n:examination	KLYO
n:exercis	MLOX
n:exigible	XNPJ
n:exp	BzL9
n:expect	ZDHY
n:expir	/~BA
n:expiration	I~N%
n:expire	G|M1
n:expiry	>~J"
n:facture	KIM_
n:fait	LIM]
n:fall	iJKB
n:far	MYOK
n:fecha	YFRO
n:fee	bGCT
n:fees	aMLH
n:filing	OO[G
n:fin	JiM@
n:final	^OIJ
n:fine	_INJ
n:finish	0~;M
n:first	b9Ia
n:fitt	LEMb
n:fixed	JXKR
n:flight	KIO]
n:for	Q+>~
n:force	JaLI
n:form	JGiG
n:free	FNKa
n:fri	YIQL
n:frist	_MOE
n:from	<B5~
n:full	ZOPG
n:fund	WUEO
n:fällig	VMc;
n:gb	NXPK
n:geldig	I^LM
n:gets	XOOI
n:given	RHLZ
n:go	[EHX
n:gone	EWNV
n:good	CiFN
n:grace	_MOE
n:grant	LJM]
n:guarante	L_NG
n:guarantee	NYOI
n:gültig	EeGO
n:half	kBIJ
n:hall	IONZ
n:happen	YNOJ
n:has	PIM[
n:hasta	TYQB
n:have	g^J1
n:health	OOYJ
n:hedge	MJOZ
n:held	PGN[
n:here	aOHN
n:home	GKMa
n:hour	KGR]
n:i'm	LNOX
n:if	WDNW
n:ignore	KNOX
n:ihnen	BJLh
n:ihr	EcKM
n:ihre	RVPH
n:in	8BSr
n:includ	VRPH
n:income	HOSU
n:inspect	MLOX
n:inspection	JOYO
n:instalment	hFKG
n:insurance	AQJd
n:interest	DNNa
n:into	@LMg
n:invoice	CBJp
n:is	PTDX
n:isn't	]PIJ
n:issu	:;I~
n:issue	GGJg
n:ist	VSPF
n:it	dP?M
n:it's	P^ME
n:its	JaNH
n:je	LT[D
n:join	FJKe
n:jusqu'au	TRa>
n:k	MZOJ
n:kann	NMYL
n:key	XRPF
n:know	COlB
n:ksh	eMO?
n:können	MQYI
n:kündigung	LYMN
n:la	ZHGW
n:laps	EzM5
n:lapse	LfO>
n:last	JZ>^
n:late	NGL_
n:later	ZH_?
n:latest	lJS7
n:le	HVG[
n:lease	J_MJ
n:leav	QJLY
n:leave	LWGV
n:left	GWKW
n:let	JSaH
n:letzte	ZOOH
n:letzter	[SOB
n:licence	J]MK
n:lieu	MLNY
n:lift	NIN[
n:like	ZQOF
n:limite	dMO@
n:list	IHQ^
n:little	LOMX
n:lock	JUaD
n:loopt	L]MJ
n:läuft	KdNC
n:límite	[MOI
n:m	EaLS
n:made	?CQm
n:mail	:MOj
n:make	]OIK
n:marri	MMNX
n:matur	SaOA
n:maturity	NjO9
n:mckinnon	MJMa
n:me	aDWD
n:meet	NGJa
n:membership	JaMJ
n:menu	KGLb
n:met	KZQJ
n:meter	IDMf
n:midnight	QbID
n:mon	MGZQ
n:monday	Z@NX
n:money	nLDB
n:monthly	ZLOK
n:mot	JaJO
n:moved	HIR]
n:mr	OGWR
n:mulhearne	MLOX
n:my	XFOS
n:n	KMOY
n:name	HOTU
n:net	YNOJ
n:new	JJHc
n:next	]UZ4
n:no	FKP_
n:noch	IbIL
n:noon	RNZE
n:normally	NOJY
n:not	LNJ]
n:noth	HILc
n:notice	>QHh
n:now	aRID
n:number	PKaH
n:nur	FRK]
n:nächste	MP^E
n:of	F99~
n:off	OcMA
n:offer	E@Ok
n:office	JBbR
n:ohne	aMNI
n:old	LIN]
n:on	TF%~
n:one	TFGa
n:online	QHcE
n:only	CZNU
n:op	IZCZ
n:open	@<I|
n:or	DMP_
n:order	CICq
n:original	KNOX
n:our	[ENR
n:out	8s7]
n:over	AbKR
n:package	O[OF
n:paga	aMOH
n:paid	aG9_
n:paiement	YNPI
n:paper	MLNZ
n:part	aJLM
n:party	JLNa
n:pass	GTNW
n:pay	~11T
n:payable	~;AG
n:paying	YNOJ
n:payment	}(7d
n:payroll	INQX
n:penalty	ZLML
n:period	6KD{
n:permit	MXOM
n:phone	MKNZ
n:pick	GHUa
n:plac	HHS]
n:place	JNM[
n:plan	JfP@
n:plann	LHO]
n:please	aSKF
n:plot	NXPJ
n:plus	WTOF
n:pm	LTi8
n:policy	>aJX
n:post	MELb
n:postmark	ZLNL
n:pre	NOXL
n:premis	K]OJ
n:prend	K]NJ
n:prepar	LJN[
n:present	Q]OC
n:previou	LMPX
n:pric	LDNb
n:price	L>Kk
n:print	IKLa
n:process	MKOY
n:promis	[OMI
n:promotion	MKPY
n:protect	NaOG
n:prélevé	ZOPG
n:prévu	LMOX
n:purchaser	XOPI
n:quarter	OIN[
n:questionnaire	MNaI
n:quote	NHO[
n:r	NJJ^
n:ran	MHOa
n:reach	[NCT
n:read	@GOk
n:ready	KHKb
n:receipt	HLP[
n:receiv	6?L~
n:record	OFO]
n:redeem	JRKY
n:refresh	N]MH
n:refund	FLMa
n:register	FJYV
n:registration	N[NI
n:rego	NaMI
n:releas	LMOX
n:relevé	IKN^
n:remain	PZMI
n:remit	dLHH
n:rendre	RL[G
n:renew	Q]JH
n:renewal	G_KO
n:reopen	LJNa
n:repayment	dKNB
n:reply	HNSW
n:report	OKI]
n:request	MKXQ
n:requir	YaH?
n:return	9>vS
n:review	CEXa
n:reçu	JNOY
n:runs	ClCO
n:régler	^KNI
n:s	EfRC
n:sale	?9I~
n:sat	MFQa
n:saturday	]HKP
n:say	XNVD
n:says	NYMK
n:schedul	dIMF
n:school	IEOc
n:scrutineer	MNZK
n:se	CSL^
n:season	GRQU
n:second	fGKG
n:secretary	MP]G
n:see	JKLa
n:seed	KOMY
n:seen	MKM[
n:seit	KIM_
n:send	YHKS
n:sent	EIPc
n:servic	IMQY
n:service	;NQf
n:session	OHNZ
n:settl	[IJQ
n:settle	jLJ@
n:settlement	aOOB
n:shall	J^NK
n:should	@FAy
n:shout	NOXK
n:show	MKMa
n:side	MLOX
n:sie	OKaJ
n:sign	AIRe
n:since	@;I|
n:so	hIU:
n:soit	[MOI
n:sold	IIMa
n:somit	OZOI
n:spare	MMMZ
n:spend	G_IP
n:spent	P_LD
n:spätesten	YSKI
n:staat	HNNa
n:stamp	ZNMK
n:stand	ENMa
n:start	C@Hu
n:statement	@;Lz
n:stay	I[HT
n:still	]IRG
n:stop	E~J2
n:street	FHRa
n:student	HJO_
n:summer	NHOa
n:sunday	bALQ
n:surcharge	^LOF
n:switch	KZOK
n:take	YELV
n:tard	XJPN
n:tax	SJIY
n:te	ZMML
n:tell	CKqA
n:ten	KOOX
n:term	<SKf
n:terminat	FuN8
n:terminate	L^RD
n:test	AHTc
n:than	aC_B
n:that's	aQLA
n:the	M*ma
n:their	PMLX
n:them	KYRJ
n:there	IRMX
n:they	IaOG
n:this	b9@e
n:thornaby	NLNY
n:three	ZPNH
n:through	<vBK
n:thru	EaKO
n:thur	MLJa
n:thursday	ZFNS
n:till	MgHD
n:time	bDQJ
n:timetable	MHOa
n:to	4nA]
n:tot	GaNJ
n:transaction	MLOX
n:transfer	TKIX
n:treasurer	YNLM
n:trip	KJM_
n:truck	LMNX
n:try	YNOJ
n:tuesday	NGUU
n:u	^LJL
n:uiterlijk	eGW=
n:uiterste	XNOK
n:um	XNMM
n:und	LKNZ
n:unpaid	aGNJ
n:uns	MXPK
n:until	2vSF
n:up	PZIM
n:upto	WZOA
n:us	W6fM
n:use	=uDJ
n:used	CeJM
n:uw	G[RL
n:vaccination	IOXP
n:valable	JaMM
n:valid	2v>Y
n:validity	KhO>
n:vence	R^OA
n:vencimiento	QYPG
n:verliert	NaOG
n:verloopt	M]NG
n:vers	KMOY
n:versé	JNOY
n:vertrag	M]OG
n:visa	KPMX
n:visit	GKNa
n:void	FgMF
n:vom	<EGx
n:von	ZROE
n:voor	QP]B
n:votre	TFL[
n:vous	PI[K
n:vóór	RLi9
n:want	dIMF
n:ward	IMOZ
n:warranty	M]NG
n:was	10E~
n:water	NIOZ
n:way	KMOY
n:we	UHQS
n:we'll	XKON
n:wednesday	XJMQ
n:week	LFLb
n:weekend	MLPX
n:went	JJPa
n:were	MIM]
n:when	XNLO
n:which	TFYN
n:who	LMMZ
n:will	C]<d
n:windscreen	OYPI
n:winter	KJNa
n:wir	TJIY
n:wird	IJKb
n:with	IELg
n:withdrawal	aNPF
n:without	eBTD
n:wordt	XMOM
n:work	B[KY
n:would	HKMa
n:write	LOYK
n:wurde	KKO[
n:year	FRDd
n:you	]"/~
n:you'll	=VMa
n:your	d"My
n:zahlbar	aEJP
n:zahlung	YKMP
n:zahlungsziel	^OOD
n:ziehen	XNOL
n:zu	XNOJ
n:zum	ISXK
n:{x}	L{*O
n:£	|@H<
n:à	aWQ=
n:échéance	RXNH
n:été	LLOZ
n:€	x8GI
p:!	.;4~
p:#	~("f
p:$	~"#O
p:%	?IAw
p:.	WY7Y
p::	KfEK
p:;	OIN[
p:?	"9~R
p:a	"hOk
p:ab	FQTT
p:abc	OXPI
p:about	7abF
p:accept	LMJ]
p:account	_4Di
p:advice	KMOX
p:after	JJO]
p:age	LLNZ
p:agency	RVPH
p:agre	UUQF
p:agreement	BMRa
p:ahead	LOXM
p:aid	NUWF
p:alarm	NQZG
p:all	IECn
p:already	JQKY
p:am	'O~I
p:amount	cBPK
p:an	EVPT
p:and	H5A~
p:any	4BJ~
p:appeal	KOOX
p:appointment	MOLX
p:approv	:HPn
p:aprobó	XOOJ
p:are	@UVV
p:arrear	fMM@
p:arreglar	XOOJ
p:as	H>Qi
p:ascensor	[NNI
p:asked	XUT?
p:assess	YOOH
p:assessment	^HPJ
p:at	4K~B
p:au	MKOZ
p:auf	XCRS
p:aus	PUSH
p:automatic	YOPH
p:avant	NKaK
p:award	ARNa
p:b	?cVI
p:back	A;Qt
p:badge	MXNM
p:balance	GKHf
p:bank	UENW
p:barn	PXOI
p:batch	NNLX
p:be	@J{;
p:been	;pKJ
p:before	cFNI
p:being	GVQR
p:beitrag	aNOG
p:benefit	GHOc
p:berechnen	ZNRF
p:beste	RXMI
p:betalen	^NOE
p:betrag	QIYM
p:bill	~"BJ
p:birth	JPMY
p:bis	KHQa
p:bite	ZOPF
p:bitte	VHVL
p:bonjour	JZNN
p:bonu	KNOX
p:book	R;Ii
p:bought	I~E-
p:branch	GSSS
p:brandt	KZLO
p:break	XSNG
p:bring	FGaW
p:burial	ZPOG
p:bursary	JOOX
p:bus	VTOG
p:busines	XRPF
p:but	bOLC
p:buy	IDQb
p:buyer	MLOX
p:by	T-ad
p:c	GYOQ
p:came	L]OH
p:cancell	@RLa
p:card	CzD?
p:carte	HbSC
p:case	FYNS
p:cash	QMFa
p:ce	MLNY
p:certificate	?pNC
p:chang	RILY
p:charg	aEGW
p:charge	~?H:
p:check	ILO]
p:cheque	eLNB
p:choose	JOXO
p:chose	[MPH
p:church	YONJ
p:claim	2C^m
p:claimant	KMPY
p:clas	CaLQ
p:clear	bJNE
p:clos	EHW]
p:co	NMNX
p:code	I<Kp
p:collection	YNOJ
p:come	bAPL
p:commission	IOOZ
p:company	HRMZ
p:compensation	FNOa
p:confirm	@VO[
p:confirmation	LLOY
p:contract	SbM?
p:contrat	L^MJ
p:contravention	XOPJ
p:contribution	aONG
p:cost	mFP>
p:costume	XPOI
p:cotisation	]MOH
p:could	[HPM
p:council	XPJN
p:coupon	OBNa
p:course	YOMK
p:cover	ShF>
p:coverage	N^OE
p:cr	AONb
p:credit	GOEf
p:customer	VIIX
p:cut	OKMZ
p:d	QaLB
p:das	aHSJ
p:date	~^.'
p:dated	INN[
p:day	U;S]
p:days	J_Y>
p:de	FBaX
p:dear	+k@j
p:debit	uKP0
p:debt	]MQF
p:del	gIOB
p:delight	INRX
p:delinquent	KNOX
p:demand	aMNE
p:department	MJPY
p:deposit	hDGL
p:der	GJWX
p:direct	aLPD
p:dl	NYPI
p:do	JI[R
p:document	QUSH
p:doesn't	WNSH
p:dog	KXMP
p:domain	OXOI
p:don't	]MMH
p:done	SSTF
p:door	HHNc
p:dr	IFKe
p:drainage	XMOK
p:drive	LRXJ
p:du	UFLZ
p:due	},OH
p:dues	XNRI
p:duty	aNMI
p:dwayne	OYPI
p:e	KOLZ
p:each	YRLJ
p:eens	NN[I
p:effective	IqM8
p:ein	OLIa
p:el	aJLJ
p:election	MNYL
p:employee	BBNm
p:en	RII]
p:end	Y[M?
p:ends	YWMC
p:erhalten	JLMa
p:estimat	[MNJ
p:eur	~9L>
p:euro	aHIS
p:every	DMOa
p:example	N[OG
p:exces	JOOX
p:expect	LN]I
p:expens	LMOX
p:expir	UaK?
p:expiration	N]PE
p:expiry	KjO=
p:extend	LaNJ
p:f	BPMa
p:fall	XNOK
p:fast	J[NM
p:fee	nGCH
p:fees	kDKF
p:final	OGNa
p:finance	XNOK
p:fine	_HOJ
p:first	n8LN
p:fitnes	MZOJ
p:fitt	JJOa
p:five	Q]ME
p:fixed	YWMB
p:flat	VYKE
p:for	aD@[
p:form	IFhI
p:frau	I_IO
p:free	@?Hy
p:fri	LMNY
p:friday	LIJa
p:from	(hTa
p:full	LJNa
p:fund	aJLJ
p:geehrte	IYLR
p:geehrter	LZLN
p:gesamt	ZNOH
p:get	<MGo
p:gets	ZMML
p:gift	HaKL
p:giro	VOSG
p:given	RSTH
p:go	VCTS
p:going	MXJQ
p:gone	LPKY
p:good	E^HU
p:green	NYNK
p:guthaben	DLS]
p:gültig	M^LI
p:h	SHaE
p:haben	LZKO
p:had	[ZIB
p:half	x7AP
p:hall	PO_A
p:hallo	P]OE
p:has	KaDT
p:hasn't	RXNG
p:have	@^SO
p:haven't	M_MG
p:head	]QNC
p:health	OXNK
p:hear	LNMY
p:heat	ITJY
p:hello	FeJK
p:herr	JgJF
p:het	aO[:
p:hi	GdNG
p:hiermit	MZNK
p:hoa	XPPH
p:holder	JgMB
p:home	OIYO
p:hour	FNUX
p:hous	MKOZ
p:i	JaHN
p:i'm	ZPJL
p:ich	UWLG
p:id	AXVP
p:if	Y?PX
p:ihnen	EVOV
p:ihr	GWPR
p:ihre	BZNU
p:ihrer	LZMM
p:il	TVOG
p:im	SXOE
p:importe	WNTH
p:in	=>Up
p:income	FMQ]
p:information	HQMY
p:inspect	MZNL
p:inspection	LXOM
p:instalment	vLM1
p:insur	MXNM
p:insurance	GcKK
p:invoice	q?EK
p:is	g@ET
p:issu	UmK3
p:issue	WdH=
p:it	aP[8
p:it's	RTTF
p:its	MIK_
p:j	IMNa
p:jan	ZOOH
p:january	YLMO
p:job	IONZ
p:join	IOM[
p:k	O]MH
p:kitchen	MOKX
p:kl	MZOJ
p:krijgt	HNOZ
p:ksh	mDJD
p:kündigung	NYML
p:l	GLQa
p:la	eDPG
p:last	K_KJ
p:later	KIO]
p:latest	JMPY
p:lawn	LNNX
p:le	THaD
p:lease	E]MQ
p:leav	GNL_
p:leave	IZZD
p:leclerc	RaOD
p:left	@~A3
p:less	DHNf
p:lesson	_JKM
p:let	ZKNM
p:levy	hJKC
p:liable	ZONI
p:library	RR[A
p:licence	IvK7
p:liebe	YINP
p:lift	VPRH
p:line	HKQa
p:list	HKWV
p:loan	THUO
p:location	LYOL
p:look	I]RH
p:lot	XLNO
p:lots	UOTH
p:ltd	NFO]
p:läuft	MZOI
p:m	EUZL
p:madame	MaMF
p:maintenance	[MOI
p:make	HSOU
p:mandat	NXQJ
p:margaret	LaNK
p:marisol	KaNK
p:me	VKGX
p:meet	JKhC
p:membership	T_O>
p:mevrouw	SUOH
p:mile	MYPJ
p:minimum	]NKI
p:minut	INPY
p:mit	DNRa
p:mobile	YTND
p:money	aJNL
p:monsieur	L^NI
p:month	a]C@
p:monthly	aOR>
p:more	XTIK
p:mr	5YIi
p:mrs	KLFd
p:ms	BQUX
p:mulhearne	MYNL
p:museum	NXPJ
p:must	ZVP@
p:my	XMNM
p:n'est	MXOL
p:name	AJJk
p:nearly	NjN;
p:need	BMVZ
p:net	YHMQ
p:never	XUNE
p:new	U9Nd
p:next	RCXS
p:nguyen	OXOJ
p:nicht	XG[E
p:niet	RLaA
p:nil	ZJLQ
p:no	%xQS
p:noch	aTNC
p:nog	TXNF
p:noon	KLQX
p:noth	KJM_
p:notice	a;Gb
p:november	YOOJ
p:now	ZNQG
p:nr	EaMR
p:number	PlF>
p:numéro	NaPG
p:nur	FLP^
p:ochoa	P[OE
p:of	lE2a
p:off	=4H~
p:offen	^NNE
p:offer	HLO]
p:office	KOYM
p:old	FURS
p:on	FEmH
p:one	GKXV
p:only	GLJc
p:op	FTRT
p:open	JFWY
p:or	=?_d
p:order	T:Le
p:other	PJNX
p:our	hLFG
p:out	YMPI
p:outstand	XISL
p:overdue	XNMN
p:owed	KNNX
p:own	NKMY
p:owner	]OOE
p:p	CaTH
p:pa	LaOE
p:pack	QYJL
p:page	f>MO
p:pago	YNOJ
p:paid	R8Eq
p:panel	NYOJ
p:park	J]SG
p:part	hPW1
p:pass	FrO9
p:passport	IYSK
p:patient	JCKi
p:pay	n/IZ
p:payable	MDZU
p:payment	~4D2
p:pension	LHN^
p:period	Q[OE
p:permit	LsP1
p:person	JJM_
p:photo	KO[K
p:pick	MLYN
p:place	LL[M
p:plan	KcW;
p:plate	O_OC
p:please	MB]U
p:plus	OIOY
p:pm	9KrJ
p:policy	>~N3
p:poll	LOYM
p:pool	LMMZ
p:por	XMNN
p:pound	]MSC
p:pour	XGKV
p:pre	MLNY
p:premis	N[OH
p:premium	k]K-
p:prepaid	M[OI
p:prescription	MXOM
p:previou	CMOa
p:price	BFIn
p:principal	MYQH
p:product	MYPJ
p:program	KNMZ
p:provider	NXPK
p:public	MHSX
p:purchas	KaKO
p:que	K]MJ
p:r	~5B<
p:rate	M[LL
p:rather	UMXF
p:rawcliffe	PXMJ
p:rd	XPNJ
p:read	IIQ^
p:ready	ZJ[B
p:reason	LKQX
p:receipt	KIO]
p:receiv	MCCm
p:rechnung	LJL^
p:rechnungsbetrag	[NOG
p:record	DTK]
p:ref	KLOZ
p:refill	OXPJ
p:refund	<HLp
p:refuse	YOQG
p:reg	LXOM
p:registration	WaGB
p:regular	XNOJ
p:reminder	_PLE
p:renew	ShL9
p:renewal	ZWNA
p:rent	~KD3
p:repa	YNOJ
p:repayment	gNO<
p:report	KIYR
p:reserv	ZORF
p:reste	Z[N=
p:return	]JNK
p:right	PUSH
p:river	MMNX
p:road	NLNY
p:roll	LMNY
p:rosalind	NZOI
p:round	UQRG
p:rs	oHFB
p:rule	[RMF
p:s	9OJn
p:safety	LZLN
p:said	aQJE
p:salary	KMOX
p:sale	PEQY
p:sat	LLMa
p:save	NLMZ
p:say	HXQO
p:schedule	]LNJ
p:school	PEN^
p:season	RaHD
p:seat	O[NH
p:second	YJWE
p:section	NKNZ
p:see	OFPa
p:sehr	DhGN
p:sell	NLK[
p:sera	KKZO
p:service	BNS^
p:sewer	YLOK
p:shall	GWQQ
p:sheet	LLNY
p:ship	XNPJ
p:should	MMYM
p:show	TFL[
p:sie	EGNf
p:since	RnG9
p:single	XNQI
p:site	JYNO
p:six	OXTF
p:so	YBOV
p:sold	GOUU
p:someone	NOYJ
p:spent	NZQH
p:spread	aMSC
p:spring	QGQV
p:sr	LKOZ
p:st	NIN[
p:start	K]RG
p:state	MJOY
p:statement	a5Hg
p:stationnement	RSTH
p:statu	GSJa
p:still	iUK6
p:straight	LONX
p:student	[NQG
p:subscription	[RKH
p:suite	[OPG
p:sum	[ONG
p:sun	MJQX
p:supplemental	PXPI
p:survey	LIM^
p:t	HNQY
p:table	XKON
p:tag	KdKG
p:take	QFUS
p:taken	PXNJ
p:talk	NJPX
p:tan	NLNX
p:tard	LNNX
p:tax	h9JU
p:te	]NOF
p:temporary	NXNL
p:ten	RaO?
p:term	_WEE
p:terug	GOOa
p:test	HSXN
p:th	]Ia>
p:than	LKMa
p:thank	ENHd
p:that	CPQ[
p:that's	LOJ[
p:the	k8NO
p:there	GKP]
p:there's	TUNH
p:this	FRWR
p:three	aeH6
p:through	BWYN
p:ticket	CVH^
p:tidwell	WSNH
p:till	^FJR
p:time	OUSH
p:title	JHVX
p:to	94hj
p:toll	aNMD
p:total	{7KC
p:town	LMOX
p:train	IMPY
p:transfer	ILQZ
p:travel	GbLK
p:treat	KMNZ
p:trial	ZSNE
p:tried	XPNI
p:trimestre	ZMOK
p:truck	OYOI
p:trust	VRRG
p:try	LPLY
p:turn	HRNW
p:two	K]HP
p:type	BiTA
p:tyrecredit	aOPE
p:u	EJR_
p:uhr	KIYS
p:und	RCN]
p:under	<OQe
p:unit	[IKQ
p:unpaid	eKIF
p:until	LHN^
p:unus	OYPH
p:up	_LEP
p:us	JW;e
p:use	NFSY
p:used	NOKX
p:vaccine	KNPX
p:van	DJS_
p:vat	dGPE
p:vehicle	ImK@
p:verwarnungsgeld	aMOI
p:vin	NZPH
p:visa	KNLa
p:visit	JZMO
p:vom	LPJZ
p:von	OGM]
p:vor	VVMG
p:vos	KXYD
p:votre	IXRL
p:voucher	KYKQ
p:vous	I]IQ
p:wage	HJQ^
p:walk	JQYL
p:warranty	M[NI
p:wasn't	[OLI
p:water	ZDHZ
p:we	[Vb-
p:we'd	RRTH
p:we'll	HERa
p:we've	JRCa
p:week	ERTT
p:which	XVMF
p:while	LMKa
p:who	GLSZ
p:whole	LJPZ
p:will	2C{P
p:winter	HLIc
p:wir	JWWH
p:wird	QGaH
p:with	:ROe
p:withdrawn	HNNa
p:without	[IQL
p:won't	TVNH
p:work	N?Sa
p:wurde	KLMa
p:x	aNKF
p:y	MIM]
p:year	=~="
p:year's	TTRF
p:you	DhJJ
p:you'll	MJL^
p:you've	HlO<
p:your	5~Z*
p:zahlung	MMNX
p:zone	UaN<
p:zu	[LGS
p:zum	ROVH
p:{x}	"J~E
p:£	~"'g
p:à	ePN=
p:€	~"#O
p:⏎	"c;~
s:# #	4pMN
s:# :	JSXK
s:# a	GJNa
s:# am	YVOB
s:# and	SRXC
s:# any	KMOY
s:# at	XJNO
s:# auf	NKNY
s:# be	vCJ=
s:# bis	LLOZ
s:# by	dIGK
s:# card	ENO^
s:# cash	XOPJ
s:# charge	YOPI
s:# commenc	KZPL
s:# coverage	NYPJ
s:# credit	FXOS
s:# date	MDIg
s:# debit	aMOC
s:# delinquent	dHOE
s:# deposit	INOZ
s:# discount	YOPH
s:# due	jCSA
s:# exp	MfO>
s:# expect	XNOK
s:# expiration	O[PF
s:# expiry	M^PF
s:# final	^SO@
s:# first	[LOJ
s:# for	DIQa
s:# good	IaOL
s:# gültig	OXPJ
s:# half	YLOL
s:# issu	KMOX
s:# jusqu'au	ZNOH
s:# k	OXPI
s:# kindly	aNMF
s:# last	[MMK
s:# late	HPPX
s:# le	ZQPE
s:# left	J_OH
s:# m	IaVD
s:# maturity	PaPE
s:# money	XOOJ
s:# month	LLNZ
s:# must	XMMN
s:# next	IKM_
s:# no	KOMZ
s:# of	PRUH
s:# off	F7Kx
s:# on	9ZdI
s:# or	SRTG
s:# out	^MPF
s:# paid	@JNh
s:# pay	rHJ<
s:# payable	hHKE
s:# period	IiO@
s:# please	hQL;
s:# policy	KaOJ
s:# r	aSO>
s:# rate	^TO>
s:# reach	LMOY
s:# receiv	JNOY
s:# settle	ZOOH
s:# si	ZNSD
s:# that	KOYL
s:# the	dJDO
s:# they	M]PF
s:# to	bFKM
s:# up	PZPG
s:# use	HZMQ
s:# valid	HPOY
s:# van	HON[
s:# was	KOOX
s:# we	^JKM
s:# with	GUTP
s:# withdrawal	aOPA
s:# you	QKJZ
s:# you'll	FROX
s:# {x}	9VQa
s:# à	MNYL
s:# €	GKN_
s:# ⏎	_[9N
s:$ #	GTPV
s:$ $	GLO^
s:$ .	cFLL
s:$ cad	IMO[
s:$ due	INOZ
s:$ is	XMOK
s:$ off	MJPZ
s:$ on	FINb
s:$ to	XNOK
s:$ ⏎	_D7e
s:% on	OXOI
s:. #	K^HO
s:. .	LaKH
s:. account	XNML
s:. begin	JOMY
s:. bitte	NL]H
s:. can't	K[NK
s:. day	YROF
s:. die	MKLa
s:. do	YMLN
s:. ends	MZOJ
s:. expir	OXPJ
s:. if	RIZL
s:. it	TUQE
s:. maturity	NXOK
s:. may	KONX
s:. next	TLHX
s:. of	ZMNK
s:. other	ZOOG
s:. please	KM]K
s:. said	ZNOI
s:. should	IMPY
s:. sign	LMNY
s:. the	tJD>
s:. till	MZOI
s:. to	SL[F
s:. transfer	ZONJ
s:. valid	NIOY
s:. we	_KSC
s:. you	kEU;
s:. you're	XNNK
s:. ⏎	InDD
s:: #	TB?k
s:: $	^NPE
s:: %	NKNX
s:: .	LXKQ
s:: :	LJO[
s:: am	NhT7
s:: be	NNYJ
s:: d	NYOJ
s:: days	UVOE
s:: hrs	MZUD
s:: le	RTTF
s:: of	KWWG
s:: on	UZOB
s:: pays	XNNL
s:: shall	KNOX
s:: to	GLTY
s:: x	aOPE
s:: {x}	TaL@
s:: £	[NPG
s:: €	b>NR
s:: ⏎	4W^X
s:? dan	NN[I
s:a #	HGNd
s:a .	OWWB
s:a by	SQVF
s:a for	HON[
s:a of	JRZJ
s:a on	HXSL
s:a year	M[LL
s:a {x}	NXPJ
s:abc {x}	O^PC
s:account #	ZEJW
s:account ⏎	XHMS
s:after on	YMPJ
s:agreement agreement	LLN[
s:agreement as	MLNY
s:agreement made	LKOZ
s:all by	ZONI
s:all ⏎	NJPX
s:am expiration	OYPH
s:am ⏎	JaTF
s:amount #	^KLJ
s:amount $	[QLH
s:amount ⏎	XOOI
s:an on	IYNP
s:and !	OIOX
s:and $	KNOX
s:and back	MOYK
s:and be	MLJ]
s:and due	XQJM
s:and it	KKeE
s:and last	TTPH
s:and on	MZXB
s:and the	LJRX
s:and to	KZMN
s:angebot bis	MKMZ
s:any by	NM]H
s:any up	YFOR
s:approv #	INOZ
s:are .	XTLG
s:are days	XNOK
s:are for	XLNN
s:are on	OaOG
s:are to	JVHW
s:arrear #	XOPJ
s:arrive échéance	NXOK
s:as as	O]OE
s:ask a	PL]H
s:at :	ObO@
s:at counter	VOSH
s:at latest	XNQH
s:at on	EXMW
s:at ⏎	YMOK
s:avise del	NN[H
s:b #	QZNG
s:back the	GP[N
s:back your	FLQa
s:balance #	GQQV
s:balance ⏎	PJOX
s:bank on	YNPJ
s:be after	JYMP
s:be at	XULG
s:be by	E_QK
s:be from	]LPG
s:be in	VK[D
s:be on	];Dc
s:be our	YOOI
s:be the	SKaF
s:be through	YNPI
s:be to	SHLY
s:be until	VTPF
s:be you	FPL^
s:be your	CNMb
s:been .	LYNM
s:been to	JLNa
s:before :	MKOY
s:bei bis	YNOI
s:between and	JELd
s:bill $	XOPJ
s:bill :	XAMZ
s:bill date	[MPH
s:bitte sie	ZCh;
s:book {x}	NJNZ
s:bought ⏎	R[LG
s:by $	YOPH
s:by .	=FTi
s:by am	JS[H
s:by on	JKPZ
s:by or	YNOJ
s:by pm	RMaA
s:by transfer	KOOX
s:by ⏎	UGMV
s:c #	[NOH
s:cad :	JNOY
s:call the	WRPG
s:came on	JLOZ
s:can it	XUMF
s:can paid	XNPJ
s:card be	YOOH
s:carol candlelight	MNMX
s:cease be	OXPJ
s:certificate #	L]NI
s:certificate your	MaOG
s:charg #	XNOK
s:charg on	XNPJ
s:charge #	_MNF
s:check #	HOOZ
s:cheque {x}	XOPJ
s:claim #	IKO]
s:clas :	NYPI
s:clear by	]OLH
s:clos book	aOOB
s:code #	GDNg
s:collect on	XOPJ
s:columbu corporation	MJMa
s:come a	MZOI
s:come an	LXOM
s:come its	LaOJ
s:come of	XNPJ
s:come the	NXLN
s:commenc {x}	OYPI
s:compensation #	IOOX
s:contract date	MXPK
s:contrat à	NXOK
s:contribution #	YNPI
s:cover :	O[OG
s:cover to	NZOI
s:coverage :	NXPK
s:credit #	JMNZ
s:credit your	JNOY
s:current :	IPOX
s:date :	SaN?
s:date amount	HOOY
s:date birth	F?Lo
s:date de	YNPI
s:date due	aNPG
s:date expiry	HzN1
s:date fine	ZNPI
s:date issue	TIIY
s:date page	aNPG
s:date payment	bMOB
s:date {x}	a[I;
s:date ⏎	lYG4
s:dated of	LKNa
s:day .	MLNZ
s:days grace	ZNOI
s:days pay	UOSH
s:dc aeaf	[OPF
s:de le	USOH
s:de op	LYOL
s:de €	MHM]
s:de ⏎	NIN[
s:dear your	NYOI
s:dear ⏎	IOOY
s:debit ⏎	aMOD
s:deduct your	aOPE
s:den von	XNOK
s:der am	WNSH
s:der ist	ZNOI
s:der wurde	NLMZ
s:do by	YOLL
s:dose :	MOXM
s:du ⏎	XRNH
s:due #	eHOD
s:due :	pAX6
s:due be	INM]
s:due of	HOO[
s:due the	LSXI
s:due you	FLMb
s:due your	EMLb
s:due ⏎	]JML
s:effective to	PaP@
s:effective {x}	OYPH
s:effective ⏎	O_OC
s:einspruch bis	NMXL
s:en cuenta	YMOK
s:en el	KKNa
s:end :	MZOJ
s:end {x}	NYOJ
s:end ⏎	UZOB
s:ends #	M[PI
s:ends ⏎	WUOE
s:eur ⏎	XKNN
s:expiration :	MbPA
s:expiry :	MbPB
s:f #	JOPX
s:fall on	[QOF
s:fecha emisión	MLOX
s:fee #	XOML
s:fill the	MOXL
s:final for	YNTE
s:first #	[NPG
s:first due	HPOY
s:first {x}	cKND
s:for #	1]Qa
s:for .	HMKa
s:for :	eIS?
s:for by	GMM^
s:for half	XNOK
s:for is	YLQJ
s:for month	HaMO
s:for on	^NLH
s:for price	MKOZ
s:for review	OKaJ
s:for school	QXPG
s:for who	KNMZ
s:for year	<tP@
s:for ⏎	YKUG
s:free gb	MaPG
s:from #	AUPZ
s:from account	]LOG
s:from bank	dMP?
s:from by	ZNRG
s:from card	YLPK
s:from on	bIOG
s:from to	HfPC
s:from ⏎	UiI9
s:fund #	XOOJ
s:get #	LMNY
s:get free	OIOX
s:go the	XMNM
s:goes to	JQMX
s:grant the	OZOH
s:grant you	N[OH
s:grant ⏎	QYOG
s:guarantee your	M]OG
s:guthaben #	GNO]
s:gültig {x}	MbMD
s:h ⏎	KM]K
s:half #	XMRI
s:half the	[MML
s:has be	nPT-
s:has been	YOOJ
s:has to	LONX
s:have #	MMNX
s:have be	N]OG
s:have by	ETUS
s:have cheque	YOLM
s:have the	NaLJ
s:have your	KJM^
s:her on	OJOX
s:herr ⏎	LYMN
s:ho #	PXPH
s:hold until	UDYN
s:i .	ZQOF
s:i you	HQOX
s:i ⏎	MXSG
s:i'd it	YNML
s:ich um	YNLL
s:if book	JNMZ
s:if by	XNVE
s:if can't	MNXL
s:if could	aNMJ
s:if order	MLNX
s:if out	XNNK
s:ihr endet	NZOH
s:ihr läuft	NXOK
s:ihre #	NXPJ
s:in #	DOP]
s:in account	GQL]
s:in and	P[RC
s:in bank	DLMc
s:in by	bSJA
s:in go	aNNG
s:in hand	WOTG
s:in mail	JOOX
s:in name	OXOJ
s:in on	NKNY
s:in street	NKOX
s:in until	I^PI
s:in ⏎	PFHa
s:information effective	PXPI
s:instalment #	ZOOI
s:insurance {x}	O[PE
s:interest %	VSPG
s:into account	DNO_
s:invoice #	YLOM
s:invoice :	YINP
s:invoice due	IOOY
s:invoice {x}	YNML
s:is #	jGJE
s:is .	WKZD
s:is ;	KLQX
s:is after	HQQV
s:is at	UTOH
s:is back	NLZL
s:is be	mHM?
s:is by	aRQ<
s:is for	MTGX
s:is from	VGNU
s:is its	KLMa
s:is on	MgR:
s:is one	NXPJ
s:is to	=cD]
s:is up	MfM?
s:is your	LMNZ
s:is {x}	PURH
s:isn't by	aNJK
s:issu ⏎	T_N@
s:issue de	LMOX
s:issue {x}	VXND
s:issue ⏎	SYMG
s:it .	MMXN
s:it be	JYIT
s:it by	YIPN
s:it on	JYNN
s:it the	LJXQ
s:it your	OINZ
s:it's on	KYPL
s:its on	K[NM
s:kl ⏎	NXPJ
s:ksh {x}	aOPF
s:ksh ⏎	YKMO
s:können bis	MQYI
s:la de	VYLE
s:la del	JLNa
s:la el	XNOK
s:last for	_OR@
s:last of	N[NI
s:last to	XKSI
s:last without	aNPG
s:le de	RZMG
s:le la	JOOX
s:le ⏎	RQUG
s:leav account	]NPE
s:leave by	M[ML
s:left #	MXOL
s:let know	EPcG
s:levy #	XOOK
s:licence #	L_PE
s:license :	OXPI
s:limite paiement	YNPI
s:m ⏎	RM[F
s:month the	HUNV
s:month {x}	UZPA
s:monthly $	XOPJ
s:mr by	NOYJ
s:mr ⏎	LLOZ
s:must canada	M[ML
s:must in	aONH
s:must left	J]KM
s:must paid	ZMML
s:must the	GL^P
s:must us	WLVG
s:must you	ERL]
s:n ⏎	SVPH
s:need #	[OOG
s:need pay	IMO[
s:net #	DOP]
s:net ⏎	aNOG
s:new will	LLOY
s:new ⏎	NKOX
s:next date	UUOF
s:next due	BY^G
s:next payment	XKON
s:next read	FIKf
s:no #	>cHW
s:no after	MXOL
s:no than	WHYH
s:not by	OXKN
s:not on	MKOZ
s:not than	TJYI
s:not to	OJNY
s:noth pay	HMNa
s:now #	WQRF
s:now until	YTOD
s:nr #	EWOU
s:nur €	HNOa
s:objection the	OOXJ
s:of #	cJGM
s:of .	VGLV
s:of :	JYJS
s:of date	EaMR
s:of is	ZQOE
s:of ksh	YOPH
s:of on	WaO?
s:of you	XPPI
s:of {x}	XaHC
s:of ⏎	aXK;
s:off you	QJMX
s:ohne bis	aMNI
s:old :	MLOX
s:on #	FSTS
s:on .	THNV
s:on about	JNOY
s:on after	DNMa
s:on before	aPNA
s:on card	DRO[
s:on day	YMNL
s:on last	HROW
s:on until	LDOa
s:on way	LLM[
s:on {x}	KLMa
s:on £	YONJ
s:one by	aOQC
s:open {x}	LM[L
s:open ⏎	STSF
s:other are	VSPG
s:our by	YOSF
s:out #	LQ]G
s:out date	NaPF
s:out the	KOaK
s:out your	_GNL
s:owe #	YNOJ
s:pa ⏎	NYOJ
s:paga el	YNOJ
s:page of	^@NU
s:paid #	HLN_
s:paid card	FNN^
s:paid the	[KPK
s:paid to	NXOK
s:paid your	HLOa
s:paid ⏎	YMOK
s:part ⏎	XOOJ
s:pay #	eFIL
s:pay :	HJO_
s:pay amount	YOOI
s:pay by	XNMM
s:pay or	XNOJ
s:pay {x}	GMTX
s:pay £	IPPX
s:pay ⏎	ZNOI
s:payable {x}	JNOY
s:payment #	eMKC
s:payment .	[LML
s:payment :	ANNc
s:payment account	^ONE
s:payment be	JMN[
s:payment date	aKNG
s:payment ⏎	YMMM
s:per ⏎	TUOH
s:period insurance	NaOC
s:period to	QXNI
s:period ⏎	NZSD
s:plan .	NYPI
s:please by	]MGP
s:please in	ONXK
s:please the	<IiR
s:please us	XMMN
s:policy #	NYPI
s:policy .	MYPJ
s:policy :	JgOA
s:policy date	LLOY
s:policy from	PXPH
s:policy {x}	RbP<
s:prend le	K]NJ
s:price #	KMOX
s:price due	XONK
s:quote until	OHOZ
s:r #	z@J=
s:rate #	HROX
s:rate your	MZOI
s:rate €	aOPE
s:rather it	NOYJ
s:reach .	XOOJ
s:reach by	[ILP
s:read ⏎	LLOZ
s:rebate #	XOPI
s:receiv #	JMNZ
s:rechnung #	HKO]
s:record {x}	KLPY
s:ref #	JNOY
s:reference #	XNPJ
s:refund #	EMNa
s:registration {x}	TXPD
s:remain #	TVOG
s:rent #	ZMOI
s:return by	MOXL
s:return you	INNZ
s:rs #	mGM?
s:rs due	XPPI
s:rs ⏎	_KMI
s:runs on	QeN;
s:régler le	aLNJ
s:s {x}	MaPB
s:sale :	NJOX
s:save %	KONX
s:say by	JOXO
s:se ante	JOOY
s:second on	[NOI
s:second ⏎	XROG
s:sehr herr	LXLO
s:send a	MNXL
s:sent your	KMOZ
s:service :	HYMR
s:service s	LaPC
s:shall on	I^OJ
s:should by	NLJa
s:should it	HNNa
s:should you	LNNY
s:si payez	XOPJ
s:sie zum	NMYL
s:sign by	ILM^
s:since .	OXOJ
s:start {x}	MXPK
s:start ⏎	NXNK
s:statement :	PIOX
s:statu ⏎	OLNX
s:still on	XMPK
s:stop on	NYOI
s:su de	JbMG
s:su el	XKNO
s:such .	MLOX
s:supplemental ⏎	PXPI
s:switch on	MYPJ
s:take #	XOPI
s:take on	PHOY
s:tax #	^JML
s:tell by	DLnB
s:tenancy #	SVPG
s:tenancy the	OYPI
s:term #	cVM;
s:term {x}	IONZ
s:test {x}	OXPJ
s:thank !	LNNX
s:thank for	JIO_
s:that by	QLYJ
s:that due	KONX
s:the #	IVIX
s:the $	aNOG
s:the .	^IHQ
s:the after	YTPC
s:the are	MNLY
s:the asking	JONX
s:the at	[MMJ
s:the before	dHX<
s:the book	XNOK
s:the by	VMg5
s:the card	KaNK
s:the centre	MJNZ
s:the clos	YQSC
s:the dated	LMMZ
s:the day	NYPH
s:the due	INN[
s:the fee	_KLJ
s:the form	LOYK
s:the has	LJ?l
s:the insurance	OYPI
s:the is	JFMb
s:the isn't	XOML
s:the must	FMKb
s:the of	aZFD
s:the office	ZKYB
s:the officer	MPXK
s:the part	LLNZ
s:the rent	YKPM
s:the should	ILQY
s:the stop	L[OI
s:the that	AIRe
s:the the	XKNO
s:the to	[CSO
s:the two	WSPG
s:the until	KQZJ
s:the will	CGMi
s:the year	PZMI
s:the £	ZMNK
s:this .	SETT
s:this is	ISLY
s:this shall	KZOL
s:to #	ZLPJ
s:to :	OJK[
s:to a	KJ^M
s:to account	ILN]
s:to again	MMXN
s:to bank	ILRZ
s:to by	SCSW
s:to card	NINa
s:to clear	XONJ
s:to close	LZOJ
s:to effect	NXOK
s:to end	IbNF
s:to given	ZOOH
s:to in	[KNL
s:to includ	VSPG
s:to it	fHHI
s:to on	DFIm
s:to out	KYNO
s:to paid	lIJB
s:to settl	^NMF
s:to should	QSTH
s:to submitt	KMZM
s:to the	<OLi
s:to to	URQH
s:to until	IU[H
s:to up	KYQJ
s:to us	XNLM
s:to you	4LMs
s:to your	^MHN
s:to ⏎	QGOX
s:tot met	N[RE
s:total #	[JLO
s:total due	bMLE
s:try card	ZMOI
s:two .	L]NH
s:um bis	YNML
s:um uhr	LNNX
s:until .	LOKZ
s:until :	OXPI
s:up {x}	FKLc
s:us #	WNVF
s:us look	MNYL
s:us the	ZQMH
s:usd #	JNOY
s:use by	I_JM
s:uw is	MYNL
s:uw op	LLNZ
s:uw verloopt	N_OD
s:valid :	N]OF
s:valid {x}	O[NH
s:van #	DKMd
s:vom bis	JRMX
s:von €	KHJd
s:votre de	OYML
s:votre du	MLOX
s:voucher #	LMOX
s:vous de	]MNH
s:vous jusqu'au	VLXF
s:was by	JMM[
s:was on	IBLi
s:we collect	XNPJ
s:we debit	XOPI
s:we for	[POG
s:we hold	XLNN
s:we the	YNOJ
s:we to	JGO_
s:we you	BRM^
s:we your	NGN]
s:we'll the	ZNML
s:we'll your	aHNN
s:we've your	JFPa
s:week on	XRSB
s:were on	MKOX
s:which #	NYPI
s:wij u	YNOJ
s:will bill	XOPI
s:will charg	cJOE
s:will debit	^MPE
s:will in	ENM_
s:will it	MKNZ
s:will longer	L^OG
s:will made	IOPY
s:will on	UaKC
s:will paid	CKOd
s:will sent	IMO[
s:will taken	ZMOJ
s:will to	NWSH
s:will you	GTNW
s:will your	ZKOM
s:winter payment	JONY
s:wird bis	HNO[
s:with by	aMDS
s:with on	TUOH
s:with wage	KNNX
s:within days	ZHUI
s:within work	HOOY
s:work your	NKOX
s:world day	OKOX
s:would been	HPOY
s:x #	^NPE
s:x ⏎	PXPI
s:year .	L[LL
s:year on	N[OG
s:year your	NXOK
s:year {x}	YJNN
s:you #	"TG~
s:you $	JNNZ
s:you .	U]KC
s:you a	ESUS
s:you ask	MLYM
s:you be	I_QG
s:you before	JHR]
s:you by	GLO^
s:you have	IZHV
s:you in	TZME
s:you is	NYOJ
s:you it	kOI=
s:you not	EOQ[
s:you pay	]KLL
s:you see	INOZ
s:you the	nRI7
s:you to	VaR8
s:you until	dQN>
s:you up	RIMX
s:you with	KXON
s:you your	[DKV
s:you {x}	KRKX
s:your .	NaND
s:your :	^FUF
s:your account	[INM
s:your again	XLOM
s:your bill	RDL]
s:your by	&7S~
s:your card	XKKS
s:your detail	JMZO
s:your ends	QeN<
s:your finish	OaPF
s:your from	OAV[
s:your has	JJM_
s:your is	?XK]
s:your licence	M[OH
s:your may	NMNX
s:your membership	N[OH
s:your month	NYSE
s:your of	;TMd
s:your on	~)OB
s:your pay	JKP[
s:your payment	SHMX
s:your pension	MLPX
s:your plan	XMRI
s:your service	MKPY
s:your term	OXPI
s:your to	ObMB
s:your visa	RWOH
s:your was	MFN_
s:your week	WRPH
s:your will	VYKG
s:your within	GNOa
s:your ⏎	JJRZ
s:zahlbar abzug	YMNL
s:zu #	]NOG
s:{x} #	uBN:
s:{x} .	HHS]
s:{x} :	EQL]
s:{x} b	NYPH
s:{x} by	KONX
s:{x} c	OXPI
s:{x} date	XaL<
s:{x} due	dJMD
s:{x} end	SaOB
s:{x} ending	PYPH
s:{x} expir	OaOF
s:{x} expiration	OZOH
s:{x} expiry	OZOI
s:{x} first	YLMN
s:{x} if	MKZM
s:{x} it	MMMX
s:{x} last	YPMJ
s:{x} no	MOLX
s:{x} of	NYPJ
s:{x} pay	aNJG
s:{x} payment	ZKMN
s:{x} pm	LNNX
s:{x} second	^LNH
s:{x} spend	N]KJ
s:{x} the	bHFQ
s:{x} three	XPPI
s:{x} to	MkL=
s:{x} until	P^OC
s:{x} valid	NhN=
s:{x} you	aPLH
s:{x} your	PFQY
s:{x} {x}	T<Ao
s:{x} €	]OPE
s:{x} ⏎	*"t~
s:£ .	hADR
s:£ back	JOOX
s:£ due	ENN_
s:£ is	YMNM
s:£ paid	JOOY
s:£ ⏎	e<6h
s:à avant	ZSLG
s:à h	ROWH
s:à terme	OYOJ
s:été le	LLOZ
s:€ .	XHLS
s:€ abbuchung	WOSF
s:€ am	ETOY
s:€ auszahlung	INPY
s:€ bitte	XNOK
s:€ by	YOOJ
s:€ de	IOPX
s:€ exigible	XOPI
s:€ fällig	XOPJ
s:€ in	JOOX
s:€ wordt	YOPH
s:€ zahlbar	XNOK
s:€ {x}	aNOG
s:€ à	aLNE
s:€ échéance	ZOPH
s:€ €	ILOa
s:€ ⏎	iCEO
s:⏎ #	jbH,
s:⏎ :	8WEl
s:⏎ a	OYNI
s:⏎ after	fLMA
s:⏎ b	OfO<
s:⏎ bank	XOPI
s:⏎ be	LOMX
s:⏎ before	NhN<
s:⏎ begin	LKNZ
s:⏎ betaaldatum	XOPJ
s:⏎ bill	MMNX
s:⏎ bis	PiCD
s:⏎ by	Kl+^
s:⏎ can	RG_H
s:⏎ carte	NaOG
s:⏎ change	MO[I
s:⏎ collection	YOPH
s:⏎ date	gj?0
s:⏎ de	TOYC
s:⏎ deadline	XMOK
s:⏎ debit	^NMF
s:⏎ der	TWOF
s:⏎ due	[VW8
s:⏎ effective	MIO[
s:⏎ end	KXNN
s:⏎ ends	KeNB
s:⏎ expir	L[NK
s:⏎ for	:J^^
s:⏎ force	OZOG
s:⏎ half	YNOJ
s:⏎ have	ZJNO
s:⏎ if	XPOI
s:⏎ in	THSQ
s:⏎ inspection	NMXN
s:⏎ instalment	aMOH
s:⏎ invoice	GNO]
s:⏎ it	RYKJ
s:⏎ ksh	aOPF
s:⏎ last	[NOH
s:⏎ later	YNOJ
s:⏎ lease	KaOJ
s:⏎ leave	RXKL
s:⏎ licence	NaOG
s:⏎ mail	LNNX
s:⏎ may	NNaI
s:⏎ mean	YOOI
s:⏎ meet	LMMY
s:⏎ must	WOZA
s:⏎ number	KMOY
s:⏎ of	SZDO
s:⏎ off	MJPY
s:⏎ on	WCPW
s:⏎ paid	HNOZ
s:⏎ part	[NOH
s:⏎ pay	YLLN
s:⏎ payment	@LNf
s:⏎ period	C_LQ
s:⏎ policy	MbPB
s:⏎ reach	XSJJ
s:⏎ receiv	CLNb
s:⏎ remit	ZONJ
s:⏎ repayment	_OOC
s:⏎ review	NLNX
s:⏎ régler	aMNI
s:⏎ sign	NOXK
s:⏎ st	]NOF
s:⏎ start	JIM_
s:⏎ statement	LKNZ
s:⏎ tarjeta	OXOK
s:⏎ this	ZNLL
s:⏎ through	M_NF
s:⏎ thru	NaOG
s:⏎ till	LXOM
s:⏎ to	JCX[
s:⏎ until	OjL:
s:⏎ valid	LYMM
s:⏎ was	LLOY
s:⏎ will	RGM[
s:⏎ year	ZGMR
s:⏎ you	HCaS
s:⏎ your	MJhA
s:⏎ {x}	GlFH
s:⏎ £	bNOB
s:⏎ ⏎	ZPPF
t:# # #	*PG~
t:# # €	FLO_
t:# # ⏎	KgAM
t:# $ #	DIMf
t:# % #	YUPC
t:# % auf	LKNZ
t:# % off	F=Lr
t:# . date	HPOX
t:# . rate	aOPE
t:# . ⏎	I>[_
t:# : #	;rV=
t:# : {x}	TTUC
t:# a .	O[PG
t:# a m	KaXB
t:# abc #	N^PE
t:# aeaf #	[OPF
t:# am on	JV[E
t:# am ⏎	MYTF
t:# b .	P[PE
t:# b :	OPYG
t:# b exp	NaPF
t:# bill period	OXPI
t:# by {x}	HNRW
t:# cad account	JNOY
t:# come out	XNPJ
t:# cr ⏎	HPPY
t:# current month	KMOX
t:# date :	HJO_
t:# days left	MZPI
t:# dc #	[OPF
t:# due date	fLO@
t:# eur ⏎	tEM:
t:# for #	NJOY
t:# from you	[NPG
t:# from your	]PPC
t:# h .	MNXM
t:# if you	GMN^
t:# is due	^LOG
t:# is to	ZNOI
t:# ksh #	cNP?
t:# month commenc	KZPL
t:# must be	YMNL
t:# nd instalment	HPPY
t:# next bill	OXPI
t:# of #	rJK8
t:# on {x}	WRPG
t:# pm on	NO^E
t:# pm ⏎	HTOU
t:# policy period	OXPI
t:# to #	KJZQ
t:# to be	aJMH
t:# usd $	JNOY
t:# will be	YIMQ
t:# x r	aOPE
t:# {x} $	YOPH
t:# {x} ⏎	XLPL
t:# £ #	ZKNM
t:# € #	HOOZ
t:# € .	PGJ_
t:# € am	^NOD
t:# € jusqu'au	[OPG
t:# € le	aOPF
t:# € si	WOTF
t:# € ⏎	~-AB
t:# ⏎ #	]QND
t:# ⏎ by	XOML
t:# ⏎ coverage	NYPJ
t:# ⏎ date	IIMa
t:# ⏎ debit	^NOE
t:# ⏎ delinquent	bHOF
t:# ⏎ deposit	IOPY
t:# ⏎ discount	ZOPF
t:# ⏎ due	WGMU
t:# ⏎ exp	OZPH
t:# ⏎ final	[SOB
t:# ⏎ first	XLOM
t:# ⏎ good	LXOM
t:# ⏎ gültig	OXPJ
t:# ⏎ kindly	ZONI
t:# ⏎ last	^MNG
t:# ⏎ maturity	M]PG
t:# ⏎ net	HOOZ
t:# ⏎ new	YOPI
t:# ⏎ next	ILN]
t:# ⏎ paid	?MOe
t:# ⏎ pay	eKMC
t:# ⏎ payable	aLLL
t:# ⏎ payment	LMLa
t:# ⏎ period	MXOL
t:# ⏎ please	dRI@
t:# ⏎ to	YPKL
t:# ⏎ use	JaML
t:# ⏎ valid	KMOY
t:# ⏎ withdrawal	^OPC
t:# ⏎ zahlbar	XNOK
t:# ⏎ {x}	UHOT
t:$ # #	GTPV
t:$ # $	GLO^
t:$ # .	aFLL
t:$ # cad	IMO[
t:$ # due	INOZ
t:$ # is	XMOK
t:$ # off	MJPZ
t:$ # on	GINa
t:$ # to	XNOK
t:$ # ⏎	_D7e
t:. # #	FYNS
t:. # ⏎	W[JD
t:. could you	XMLO
t:. if you	OUVG
t:. if you're	XNNK
t:. rate #	aOPE
t:. the $	IOOY
t:. the other	ZOOG
t:. you said	XOPJ
t:. ⏎ bitte	NM[J
t:. ⏎ die	MKM[
t:. ⏎ het	JNOY
t:. ⏎ if	QKZI
t:. ⏎ please	KM]K
t:. ⏎ service	NXPJ
t:. ⏎ the	hEIJ
t:. ⏎ to	MOaI
t:. ⏎ we	aJRD
t:. ⏎ you	V?^N
t:. ⏎ your	KNNY
t:. ⏎ £	HPPX
t:: # #	EFNg
t:: # %	NKNX
t:: # :	MLPX
t:: # a	MZOJ
t:: # am	NhT7
t:: # days	UVOE
t:: # hrs	MZUD
t:: # on	PaOE
t:: # x	aOPE
t:: # €	a>NS
t:: # ⏎	LFQ]
t:: $ #	^RKE
t:: from {x}	OaPE
t:: {x} #	OZOG
t:: {x} date	ZTOB
t:: {x} {x}	NKOX
t:: {x} ⏎	OZQF
t:: £ #	LJL^
t:: € #	_LNG
t:: ⏎ #	ZOPG
t:: ⏎ $	XOPI
t:a $ #	MKOY
t:a . ⏎	NXOK
t:a close on	NYPI
t:a m .	KYXE
t:abc # {x}	O^PC
t:account : #	IMOZ
t:account £ #	XONK
t:agreement dated as	MMNX
t:agreement is made	LLOY
t:am {x} .	JLSX
t:am {x} ⏎	L^NH
t:am ⏎ expiration	OYPH
t:amount $ #	aPOA
t:an end on	JZNN
t:and send it	MOXM
t:and should be	OMKX
t:are up on	PXPH
t:arrive à échéance	NXOK
t:as far as	NZOI
t:ask for a	PL]H
t:ask us to	MNYL
t:at # :	OcO?
t:at midnight on	KaOF
t:at the latest	ZNOI
t:avise ante del	NN[H
t:back to you	JNNZ
t:balance # ⏎	MJO[
t:balance $ #	BOOa
t:bank account on	YNPI
t:be charg to	[NPG
t:be in our	YOOI
t:be in your	FON^
t:be lodg by	NOXK
t:be on the	POXJ
t:be paid in	ZOOH
t:be paid on	YKOM
t:be paid until	YMPJ
t:be with the	IOZN
t:be with you	GLMa
t:before {x} .	KMOX
t:bei zahlung bis	[OPF
t:between {x} and	JHMa
t:bill date :	YINP
t:bill date date	aNPG
t:bill period :	NJOX
t:bitte zahlen sie	XLRJ
t:bitte überweisen sie	XNMM
t:bought {x} ⏎	O[MI
t:by # am	JS[H
t:by # pm	RMaA
t:by you on	]OPE
t:by you ⏎	XOPJ
t:by {x} .	6FVn
t:by {x} or	YNQH
t:by {x} ⏎	EJOb
t:by ⏎ $	ZPPG
t:cad account :	JNOY
t:can be paid	XNPJ
t:card will be	ZMPI
t:carol by candlelight	MNMX
t:cease to be	OXPJ
t:certificate for your	NXOJ
t:check $ #	IOPY
t:clos the book	XOPH
t:columbu mckinnon corporation	MJMa
t:come off the	MYNL
t:come off your	XNOK
t:come out of	XNPJ
t:come to a	MZOI
t:come to an	LXOM
t:come to its	LZOK
t:current month :	IMOZ
t:date amount ⏎	ZOPG
t:date date due	aNPG
t:date due :	aOPD
t:date due page	aNPG
t:date for payment	aNOA
t:date limite de	YNPI
t:date of birth	F?Lo
t:date of expiry	HzN1
t:date of issue	TIIY
t:date s :	M^PE
t:date without fine	ZNPI
t:date {x} ⏎	^YGB
t:date ⏎ {x}	VTPF
t:dated as of	LKNa
t:day {x} ⏎	NJNZ
t:days of grace	ZNOI
t:dc # aeaf	[OPF
t:de # €	MHM]
t:de pago :	XLOM
t:deduct from your	aOPE
t:deposit £ #	aOPE
t:due date :	lEQ>
t:due date of	JOOX
t:due in your	IOOZ
t:due page #	aNPG
t:due to be	KNMZ
t:due to you	GNM_
t:effective : {x}	OYPH
t:effective {x} to	PaP@
t:effective {x} ⏎	O_OC
t:end date :	NZPI
t:ends {x} ⏎	XNPJ
t:expiration date :	MbPA
t:expiry date :	NaPC
t:fall due on	^MOF
t:fecha de emisión	MLOX
t:first payment due	HPOY
t:for $ #	FMO^
t:for a review	LLaK
t:for payment :	ZNOI
t:for renewal on	MYPJ
t:for the price	MKOZ
t:for the year	NKNY
t:for two year	K^OH
t:for £ #	@LPd
t:free # gb	MaPG
t:from $ #	KNOY
t:from you by	_NS@
t:from you on	YNPJ
t:from your account	[MOI
t:from your bank	dMP?
t:from {x} #	OaPD
t:from {x} to	HgPA
t:from {x} ⏎	WfJ:
t:from £ #	JMOZ
t:get one free	OJOX
t:goes out on	XLPL
t:grant {x} ⏎	O[OG
t:guarantee on your	M]OG
t:guthaben von #	GNO]
t:gültig vom {x}	NYOI
t:half of the	XMMN
t:has not been	YOOI
t:has to be	nPT-
t:have left the	LZMM
t:ho # #	PXPH
t:i e .	YROF
t:if you book	JNMZ
t:if you can't	MNXL
t:if you order	MLNX
t:if you're out	XNNK
t:in full by	YONJ
t:in one go	aNNG
t:in the mail	JOOX
t:in your account	@MMe
t:in your bank	CLMd
t:in your name	OXOJ
t:in {x} ⏎	OLMX
t:information ⏎ effective	PXPI
t:interest # %	VSPG
t:into your account	FNO]
t:invoice date :	aKOJ
t:invoice number #	aOPF
t:is about to	OXPJ
t:is book for	MKOX
t:is due on	OHWR
t:is due to	GXNS
t:is free for	MNMX
t:is good for	NXOK
t:is on its	KLMa
t:is over on	LaOI
t:is to be	mHM?
t:is up on	IaOH
t:is £ #	ZMNJ
t:issu {x} ⏎	T[NC
t:issue date de	LMOX
t:issue date {x}	VUNG
t:issue {x} ⏎	UXMF
t:it in your	HON[
t:it up by	YNLM
t:kl # ⏎	NXPJ
t:ksh # {x}	aOPF
t:ksh # ⏎	YKMO
t:können sie bis	MQYI
t:last date for	YSPD
t:last date without	aNPG
t:last day of	F^NM
t:le {x} ⏎	RQVG
t:leav your account	]NPE
t:leave canada by	M[ML
t:left : #	NYOJ
t:limite de paiement	YNPI
t:m . ⏎	MOaH
t:monthly amount $	ZPPG
t:must be in	YOOJ
t:must be paid	ZMML
t:must have left	J]KM
t:must leave canada	M[ML
t:must reach the	MNXN
t:n # ⏎	SVPH
t:net # ⏎	aNOG
t:next bill date	TXPD
t:next meter read	MNMY
t:next schedul read	IKO]
t:no . #	GlIE
t:no : #	JJOa
t:no later than	WHZG
t:noth to pay	HMNa
t:nr . #	EWOU
t:number # #	WZOA
t:number : #	LGO^
t:nur # €	HNOa
t:of # ksh	YOPH
t:of # ⏎	dPKA
t:of $ #	aMMF
t:of birth :	LHO]
t:of date on	OYPH
t:of expiry date	L^OF
t:of expiry ⏎	OaPE
t:of insurance :	OZPG
t:of issue date	LMOY
t:of issue {x}	WWLF
t:of r #	XNOJ
t:of £ #	OFK_
t:of € #	IPOY
t:ohne abzug bis	aMNI
t:on account £	XONJ
t:on its way	LLM[
t:on or about	JNOY
t:on or after	GNM^
t:on or before	aPNA
t:on the last	HROW
t:on your card	EROZ
t:on {x} .	PHRU
t:open {x} ⏎	OVTG
t:out of date	OaPF
t:out of the	HRaI
t:out of your	aKOJ
t:pa # ⏎	NYOJ
t:paga hasta el	YNOJ
t:page # of	^@NU
t:paid $ #	EOO]
t:paid by card	GNN]
t:paid to you	IMOZ
t:paid up to	OYOI
t:pay by ⏎	ZPPG
t:pay this amount	YOOI
t:payable by you	XOPI
t:payable to you	GMOa
t:payment date :	FOP[
t:payment due date	[KNL
t:payment on account	^ONE
t:payment will be	JNOZ
t:period from {x}	OYPG
t:period of insurance	NaOC
t:plan : #	MXPK
t:please pay by	XNNL
t:policy effective date	MHPa
t:policy period .	MXPK
t:policy period :	NeO>
t:policy period {x}	OaPA
t:prend fin le	K]NJ
t:r # #	z@J<
t:rate # €	aOPE
t:reach us .	XOOJ
t:reach us by	cKND
t:reach you by	IMM]
t:read date ⏎	MMOX
t:rechnung # #	JLOZ
t:refund $ #	GON[
t:rent for the	YNNJ
t:rs # due	XPPI
t:rs # ⏎	_KMI
t:rs . #	mGM?
t:runs out on	M^OG
t:régler avant le	[LNK
t:s : {x}	NaPC
t:save # %	KONX
t:say so by	KOYM
t:schedul read date	JKO[
t:sehr geehrter herr	LXLO
t:send us a	MNXL
t:sera prélevé le	XOPI
t:service date s	LaPC
t:should arrive by	NNLY
t:should reach you	LNNY
t:si vous payez	XOPJ
t:sie bis zum	NMYL
t:sign up by	JMK^
t:since {x} .	OXOJ
t:start {x} ⏎	OZNI
t:stop work on	OXOJ
t:su tarjeta de	NYOJ
t:supplemental information ⏎	PXPI
t:switch off on	MYPJ
t:take place on	LMOX
t:tell us by	KN]J
t:tenancy of the	OXPI
t:term : #	ZVOB
t:thank you for	JIO_
t:that is by	OMYL
t:the $ #	FNN^
t:the day before	XNNK
t:the end of	V]N?
t:the first of	[OPF
t:the free #	MaPG
t:the last day	I[RJ
t:the mail by	KOMY
t:the money on	ZOPG
t:the premis on	L[OI
t:the price of	KJOa
t:the treasurer by	XOML
t:to a close	NYPI
t:to an end	KaNK
t:to and includ	VSPG
t:to be clear	XONJ
t:to be given	ZOOH
t:to be in	aNLJ
t:to be paid	mIJA
t:to be settl	]NNG
t:to be submitt	KMZM
t:to have effect	NXOK
t:to invoice #	ZPPG
t:to pay you	AONb
t:to reach us	XNNL
t:to us by	XMQJ
t:to you :	CNNa
t:to you by	ENM_
t:to you on	DNJc
t:to your account	MMOX
t:to your bank	KNNY
t:to your card	NLNX
t:to {x} :	XNPJ
t:to {x} ⏎	TJIY
t:tot en met	N[RE
t:total $ #	XONK
t:total amount due	XONL
t:try your card	YNPJ
t:two year .	LaOI
t:um # uhr	LNNX
t:until {x} .	LOLY
t:up to and	VSPG
t:us to look	MNYL
t:usd $ #	JNOY
t:use it by	JXMQ
t:uw rijbewij is	N[NI
t:valid from {x}	O[NH
t:valid up to	OXOJ
t:van € #	JLNa
t:vom {x} bis	JRMX
t:von # €	KHJd
t:we ask for	ZOOH
t:we can hold	XLNN
t:we owe you	JOOX
t:we will collect	YOPH
t:will be bill	XOPI
t:will be charg	cJOE
t:will be debit	[NPG
t:will be in	CPLa
t:will be made	IOPY
t:will be paid	CKOd
t:will be sent	IMO[
t:will be taken	ZMOJ
t:will leave your	ZNPH
t:will no longer	L^OG
t:with us by	^TGH
t:with you by	FLKc
t:within # days	aHVE
t:world book day	OKOX
t:would have been	HPOY
t:x r #	aOPE
t:you $ #	GNOa
t:you can ask	OMXM
t:you have #	OZNI
t:you have until	bONA
t:you must have	J]KM
t:you should see	KNOX
t:you took out	OXPI
t:you up to	Q[OE
t:you £ #	8NNl
t:your # month	MaPH
t:your account by	DOMa
t:your account on	aIOH
t:your bank by	GNKa
t:your bank on	dKOB
t:your card by	HMNa
t:your card on	]IOK
t:your card will	ZNPI
t:your next bill	KLOY
t:your wage on	XNPJ
t:zahlbar ohne abzug	YMNL
t:zu zahlen #	XOOJ
t:{x} # :	JZNM
t:{x} # b	NXPJ
t:{x} # pm	LNNX
t:{x} # €	^OPB
t:{x} . if	KNXN
t:{x} . la	KNOX
t:{x} . the	XLKQ
t:{x} . ⏎	+'{s
t:{x} and ending	PYPH
t:{x} and {x}	HKMa
t:{x} date due	aOPD
t:{x} date of	OYPH
t:{x} expiration date	OXPI
t:{x} to {x}	aKLI
t:{x} £ #	aMQB
t:{x} € #	YOPH
t:{x} ⏎ #	hTM6
t:{x} ⏎ end	TUOH
t:{x} ⏎ expir	OaOF
t:{x} ⏎ expiration	OZOH
t:{x} ⏎ expiry	OZOI
t:{x} ⏎ last	ZPNH
t:{x} ⏎ next	NWRH
t:{x} ⏎ second	[LNK
t:{x} ⏎ to	MhL?
t:{x} ⏎ until	PXOI
t:{x} ⏎ valid	NhN=
t:£ # .	hADR
t:£ # back	JOOX
t:£ # due	ENN_
t:£ # is	YMNM
t:£ # paid	JOOY
t:£ # ⏎	e<6h
t:à # h	ROWH
t:à régler avant	[LNK
t:à son terme	OYOJ
t:à échéance le	NXOK
t:€ # by	YOOJ
t:€ # wordt	YOPH
t:€ # €	ILOa
t:€ # ⏎	_JIO
t:€ . ⏎	YKMO
t:€ ⏎ auszahlung	INPY
t:€ ⏎ bitte	XNOK
t:€ ⏎ exigible	XOPI
t:€ ⏎ fällig	XOPJ
t:€ ⏎ zahlbar	XNOK
t:€ ⏎ à	aMOI
t:€ ⏎ échéance	ZOPH
t:⏎ # #	KLOZ
t:⏎ # a	PXPH
t:⏎ # b	N_PC
t:⏎ # ksh	[OPF
t:⏎ # of	XOPI
t:⏎ # st	]NOF
t:⏎ # {x}	XNPJ
t:⏎ $ #	tJN3
t:⏎ bei zahlung	YOPH
t:⏎ bill period	NIOZ
t:⏎ clas #	OYPI
t:⏎ date :	FBNj
t:⏎ date due	bNS=
t:⏎ date of	ERK^
t:⏎ dated :	MLOX
t:⏎ delinquent after	hEOD
t:⏎ due :	VNTH
t:⏎ due date	WFLV
t:⏎ due to	IONY
t:⏎ effective {x}	P^PC
t:⏎ expiration :	NaPB
t:⏎ expiration date	OYPH
t:⏎ expiry date	N^OE
t:⏎ from {x}	OaOF
t:⏎ fällig am	XMPL
t:⏎ gültig bis	MZMK
t:⏎ if you	IJ_N
t:⏎ in force	OZOG
t:⏎ instalment #	YOPH
t:⏎ last date	dMO@
t:⏎ last day	OYNJ
t:⏎ maturity date	L_PF
t:⏎ next inspection	ONYK
t:⏎ not later	XOOK
t:⏎ pay by	]OMG
t:⏎ pay date	GOPZ
t:⏎ pay period	LKPY
t:⏎ payable in	XOOI
t:⏎ payable on	YNPI
t:⏎ payable to	HOOZ
t:⏎ payment date	CNPa
t:⏎ period of	N[PG
t:⏎ please pay	ZONI
t:⏎ policy effective	MJPY
t:⏎ policy period	NhO:
t:⏎ renewal date	NaPF
t:⏎ return to	OOXJ
t:⏎ service date	KfO@
t:⏎ start {x}	OaOA
t:⏎ statement date	LLOY
t:⏎ term :	WROH
t:⏎ uiterste betaaldatum	XOPJ
t:⏎ valid thru	OXPJ
t:⏎ valid to	OYOI
t:⏎ votre carte	NYOI
t:⏎ we will	XOOJ
t:⏎ withdrawal date	^OPC
t:⏎ you can	RG]I
t:⏎ you have	YMOK
t:⏎ you may	NOZI
t:⏎ zahlbar bis	YLMN
t:⏎ {x} #	N[PG
t:⏎ à régler	aMNI
t:⏎ échéance :	VSPG
w:!	/52~
w:#	~9"~
w:$	~&(L
w:%	WUHL
w:.	NI"~
w::	a<@c
w:;	^GMN
w:?	~5:F
w:a	JZMO
w:ab	[JIR
w:abbuchung	aOPF
w:abc	NYPI
w:abonar	XNOL
w:about	6QSf
w:above	MYLN
w:abzug	fJKD
w:accept	WK[C
w:acces	OcN@
w:account	~"EU
w:ach	DNO^
w:actie	NJNZ
w:activity	MLOX
w:added	EFKj
w:addres	FYOQ
w:admission	OILa
w:admit	NYOJ
w:advance	aINH
w:af	WYOA
w:after	Z~06
w:again	N<Mi
w:age	KLO[
w:agency	VXPA
w:agent	RUQH
w:agm	MJOZ
w:agre	ZPJK
w:agreement	3lJW
w:aid	IXUI
w:al	XIMR
w:alegacion	NN[I
w:all	K?Cs
w:allergi	LOYL
w:allotment	RVOH
w:along	NLLZ
w:already	FIMd
w:also	XOXA
w:am	@_GZ
w:amende	aNOF
w:amount	qACK
w:an	EX_D
w:and	=eLR
w:andrea	ZOPG
w:angebot	MKM[
w:another	NmQ4
w:answer	GEJi
w:ante	SHf@
w:antiviru	MXOK
w:anträge	NNXK
w:any	ABhU
w:anyone	RLYJ
w:appeal	HIgI
w:appear	MLOX
w:application	GLSY
w:apply	E[OQ
w:appointment	JLPY
w:approv	FHKg
w:aprè	N]OG
w:are	SQYC
w:around	DFGo
w:arrangement	ZQNH
w:arrear	RKJY
w:arriv	NFJb
w:arrive	IUFa
w:as	Uh:I
w:ask	[Hi4
w:asked	GQGa
w:assessment	IIXV
w:at	HPK]
w:attract	XNPJ
w:au	YOHP
w:auf	KDHj
w:aufenthaltserlaubni	OYNJ
w:aus	DbOJ
w:ausgleich	ZNLL
w:auszahlung	CKOc
w:authoris	MXPL
w:authority	MYPI
w:auto	SYMF
w:automatic	NKOX
w:automatically	XJOO
w:autopay	bNOA
w:avant	[G]A
w:ave	TXPE
w:avise	NN[H
w:avoid	cQP<
w:b	BjJK
w:baby	IIP_
w:back	"8~c
w:badge	K^NI
w:balance	aJ?U
w:ballot	JMaN
w:bank	k1JZ
w:be	va;.
w:because	JXOP
w:bedrag	]IJQ
w:been	6DB~
w:bees	OOXJ
w:before	fMa-
w:befristet	L[JO
w:began	NEO_
w:begin	BBMo
w:beginn	KKM]
w:begleichen	XNOK
w:bei	gHHI
w:being	V[JF
w:berth	ZSMF
w:bescheid	OIYO
w:best	KNNY
w:betaal	YNOJ
w:betaaldatum	XNOK
w:betaalt	XMNM
w:betrag	bFLL
w:between	B4N|
w:beyond	KbNE
w:bezahlt	INO[
w:bezwaar	MLZM
w:bill	s&Be
w:binnen	ZKQI
w:bird	OFN]
w:birth	DBLn
w:birthday	KMNZ
w:bis	KYc9
w:bit	TUQF
w:bitte	i7}#
w:bitten	ZMRG
w:bleibt	NLNY
w:bles	YKPL
w:blood	HGYX
w:board	DHZ[
w:boiler	PKLY
w:bond	IRMX
w:book	QJEa
w:booster	MPXK
w:born	FDLi
w:both	ZTT>
w:bought	LMNX
w:box	AaPN
w:branch	HIU[
w:break	MJQX
w:breakdown	NaPG
w:bridge	KNMZ
w:bring	e@HS
w:buchen	^NOE
w:builder	NLLZ
w:busines	ZKMN
w:but	ULGX
w:buy	GILd
w:buyer	UGTO
w:by	K'kc
w:cad	JNOY
w:caduca	IaMJ
w:calendar	aLNJ
w:call	MNKZ
w:came	FDMi
w:can	XCi=
w:can't	EiX9
w:canada	MYLN
w:cancel	NM[J
w:cancell	<OLj
w:candlelight	LNMX
w:cannot	RZLH
w:canteen	MMMY
w:car	EaQI
w:card	_j9>
w:cargo	XNOK
w:carol	JMOZ
w:carry	I[SI
w:carte	G^PK
w:cash	kBDN
w:ceas	LnM:
w:cease	KkO;
w:centre	IFS_
w:certificate	5~I9
w:certify	LMNY
w:cessera	NZOH
w:ch	OXPI
w:chang	ILYR
w:change	A?nQ
w:charg	o5JS
w:charge	~HJ/
w:check	>NDp
w:chequ	_MQD
w:cheque	lDJF
w:chez	MLNZ
w:choic	MMaJ
w:choose	IP]J
w:christma	NDIe
w:city	IINa
w:claim	<JaZ
w:clas	GVMV
w:clean	MNMX
w:clear	~;E>
w:client	ZONI
w:clinic	JKOa
w:clos	MJNZ
w:close	UZ_2
w:cloud	NXPK
w:code	:RU_
w:collect	r<a6
w:collection	]HNM
w:columbu	MJMa
w:come	]k=<
w:commenc	EMNa
w:comment	MHaK
w:commission	EGNf
w:community	KLQX
w:company	EAKo
w:complaint	NMNX
w:complet	HWNS
w:complete	LL]K
w:compte	]IMM
w:concert	FHLg
w:conclud	KkO<
w:confidential	LGM_
w:confidentiality	LKN[
w:confirm	EGW]
w:constaté	YNOI
w:continue	NZNJ
w:contract	AvK=
w:contractor	MLMZ
w:contrat	OYOI
w:contrato	L^SC
w:contribution	^EKS
w:copi	MLaK
w:copy	HLWV
w:corporation	KHLa
w:correction	RMXJ
w:cost	]EPN
w:could	hC?V
w:council	EMJd
w:count	YETM
w:counter	[OUA
w:counterbalance	N[PG
w:coupon	J7Mr
w:course	DRRX
w:court	XMMM
w:cover	?~C>
w:coverage	GpQ8
w:cr	IOOY
w:creat	LONX
w:credit	&QD~
w:cross	KMOY
w:cs	KLNa
w:cuenta	_LNH
w:current	?aKU
w:cut	c<OR
w:d	G]NN
w:d'expiration	MXOL
w:d'ici	XNSH
w:daily	JHP^
w:dan	LP]G
w:danach	NaLJ
w:dance	MMMX
w:das	WKBa
w:data	JONY
w:date	[S"u
w:dated	I<Dw
w:datum	ILO[
w:daughter	OKNX
w:day	_TID
w:days	gSH>
w:deadline	aF[?
w:deal	EXMV
w:dear	PLKX
w:debe	ZONJ
w:debit	~6K#
w:december	MJNZ
w:decide	LNLZ
w:decision	HONa
w:deduct	bNP@
w:deduction	_LLJ
w:deed	KMOY
w:defendant	KNMZ
w:del	MD]R
w:delinquent	r@M@
w:deliver	GMO]
w:delivery	CGEp
w:dem	UKF[
w:demand	XLNM
w:den	g@VC
w:dep	JOPX
w:deposit	X;Fg
w:der	sACI
w:description	FMO]
w:desk	XYNB
w:detail	HPZN
w:did	FGMe
w:die	IJDi
w:dies	NdQ=
w:diesmal	XNOJ
w:digital	KKO[
w:dinner	NKNY
w:direct	O?Pb
w:disagree	MNYK
w:disappear	L[OI
w:disc	OZPG
w:discharg	RJLX
w:disclosure	LKNZ
w:disconnection	YOOI
w:disregard	EON^
w:district	JLMa
w:dividend	IMOZ
w:do	SKXJ
w:dob	HDMh
w:document	GKWW
w:does	UXLG
w:domain	LYOL
w:done	DTL[
w:door	BGJl
w:double	KFT[
w:dr	QGLa
w:draft	TNVH
w:drink	IOKa
w:driv	LZPJ
w:drive	F_JR
w:drop	SHZL
w:dt	YONJ
w:du	?QIg
w:due	f"~;
w:dues	aILO
w:délai	USOH
w:día	NYNJ
w:e	PZKK
w:each	dFNH
w:early	>AQp
w:eat	OJOX
w:edition	LLNZ
w:een	LNZK
w:effect	HYLS
w:effective	:HHv
w:effectué	JNOY
w:ein	dSL=
w:einddatum	OeO=
w:einer	UUOG
w:eingeht	ZMNK
w:eingezogen	_MOF
w:einspruch	MK_I
w:el	V[>R
w:electric	MKOY
w:elle	MYNL
w:else	RSTH
w:emergency	ILN]
w:emi	[LOJ
w:emisión	LLOY
w:employee	KLNa
w:employer	BLKg
w:en	RQWF
w:enclos	DO^P
w:end	A~C0
w:ended	HAKm
w:endet	HkKA
w:ending	KhID
w:ends	(~BF
w:engineer	HQLZ
w:enjoy	HSKY
w:entri	YRNF
w:envelope	aRR=
w:equal	YOPH
w:erfolgt	JNOY
w:erhalten	GOMa
w:erlischt	M]OG
w:es	GXOR
w:est	BONa
w:estimat	DIRa
w:estimate	MDQ_
w:eur	aHMJ
w:euro	fIMC
w:everyone	NJLa
w:everyth	NGJa
w:ex	HJNa
w:examination	QJZK
w:exchange	KLMa
w:exemption	NZQH
w:exercis	LJO[
w:exhibit	LJN[
w:exhibition	QEO[
w:exigible	ZNOH
w:exp	A}L6
w:expect	O>>v
w:expir	,~@<
w:expiration	D~M'
w:expire	F{M1
w:expiry	9~I"
w:extend	MdMB
w:f	CQKa
w:facture	KELc
w:fair	KKRX
w:fait	LIM]
w:fall	mVH5
w:far	KXNN
w:fecha	ZDQQ
w:fee	~-2N
w:fees	yHE:
w:fell	IQNX
w:female	ELNa
w:femi	MLNX
w:fence	LMMZ
w:file	OXX@
w:filing	QNZG
w:fill	HOaI
w:fin	IhMB
w:final	dON@
w:fine	|EK5
w:finish	3~:L
w:first	o.5n
w:fit	RWOH
w:fitt	LCKg
w:fix	UYND
w:fixed	GrM:
w:flat	GZNQ
w:flight	IJO^
w:floor	KKO[
w:follow	WFH[
w:food	FQOZ
w:for	aX;M
w:force	JaLI
w:form	7B~H
w:forward	FLP^
w:found	[MMK
w:frai	VMTH
w:free	%JB~
w:fresh	MYOL
w:fri	ZNQG
w:friday	WKGW
w:frist	^QNC
w:from	oO-U
w:full	oXL,
w:fully	MKOY
w:fund	fSAE
w:funeral	NLNY
w:fx	IMOZ
w:fällig	jOa'
w:garantie	MbNC
w:garden	LGN_
w:gas	LJNa
w:gate	SSGS
w:gave	HWMS
w:gb	IdOD
w:geld	XLNO
w:geldig	I^LM
w:genau	SWNH
w:gender	MLNX
w:get	QB>o
w:gets	bRL?
w:gift	LHMa
w:give	VYS>
w:given	QLIZ
w:glas	KKN[
w:go	XEPR
w:goes	]JPH
w:gone	=cMT
w:good	ExE>
w:goodbye	MXOL
w:got	GLYT
w:grace	hINA
w:grant	BaIT
w:grateful	YONK
w:green	JXMQ
w:ground	VHPR
w:group	MMNX
w:guarante	L_NF
w:guarantee	GuN6
w:guthaben	DMOa
w:gutschrift	KNOX
w:gültig	DgEP
w:gültigkeit	N_NE
w:h	JJTX
w:haben	IML^
w:had	=IOl
w:half	~4CD
w:hall	CKLe
w:hand	a>SN
w:happen	ZMLM
w:has	BL/~
w:hasn't	XOKN
w:hasta	TYQB
w:hauptuntersuchung	MaNI
w:have	^QT=
w:haven't	UVNG
w:he's	YNOJ
w:health	GO_K
w:hear	EH[X
w:hedge	LIRY
w:held	LDMc
w:help	ZRNF
w:her	XLNN
w:here	ZLGR
w:het	ZFMS
w:him	KKRX
w:hire	UWMG
w:history	JNOY
w:hiya	LPLX
w:ho	OYPH
w:hold	PaW8
w:holiday	a?JW
w:home	AJJj
w:hope	LHLa
w:hotel	ZJNN
w:hour	<KTe
w:house	SUPH
w:hundr	KOOX
w:i	fFCP
w:i'd	]NKJ
w:i'll	UEJa
w:i'm	QIG_
w:ich	bILI
w:id	GNVT
w:if	c/~"
w:ignore	FJMb
w:ihnen	>EJs
w:ihr	2~DF
w:ihre	PdKB
w:ihrem	YNOJ
w:ihrer	LZNL
w:in	D=Yf
w:inc	EJNc
w:income	GNUV
w:inspect	MLOX
w:inspection	@cSJ
w:instalment	{@H=
w:instead	RGTS
w:instruct	ZOPG
w:insur	KdLE
w:insurance	;}EC
w:insurer	EVIa
w:interest	YKEW
w:internet	INOZ
w:into	:NIo
w:introductory	JaOK
w:inv	IMO[
w:invoice	L<Gq
w:is	ac"d
w:isn't	]UFH
w:issu	4OEx
w:issue	FRL[
w:it	ap<4
w:it's	McOB
w:item	GOXR
w:its	?aGY
w:itself	ZPLJ
w:j	LMOX
w:jahr	SXMG
w:jahresbeitrag	bMOC
w:jan	MINa
w:je	VZY8
w:job	JOOY
w:join	DFGo
w:jonna	RVPH
w:jour	XLOM
w:jusqu'au	VQ[=
w:just	J^MK
w:k	K]NI
w:kann	MLaJ
w:keep	ccJ1
w:kes	aNPB
w:key	WSRD
w:keys	OXTD
w:kindly	jLW3
w:km	KNM[
w:know	AVj?
w:konto	VCI^
w:krijgt	MLNY
w:kropp	ZOPG
w:ksh	dKNC
w:kwh	FON]
w:können	OWWD
w:kündigung	JbLH
w:la	ZN?Z
w:laat	LNaK
w:label	NOYJ
w:land	IGNb
w:landlord	aGLQ
w:lantern	KMOY
w:laps	F|J3
w:lapse	LfO?
w:last	Td=L
w:lastschrift	]MNH
w:late	e=EY
w:later	hG]4
w:latest	vFQ3
w:le	KZDW
w:leaflet	OJOX
w:lease	DwI<
w:leave	Z]T4
w:left	?fIR
w:less	KLQX
w:lesson	LHN^
w:let	LXm/
w:let's	XNRG
w:letter	MFP]
w:lettre	MZML
w:letzte	ZOOH
w:letzter	[SOB
w:levy	aHNI
w:licence	>~G'
w:licens	<QNe
w:lieu	NKMZ
w:lift	LELc
w:like	dOR;
w:limite	dMO@
w:lindqvist	OXOJ
w:line	HWKW
w:list	NJKa
w:loan	dAPL
w:lock	I^XA
w:locker	JaSH
w:lodg	JMaM
w:lodge	MLPX
w:longer	UpK0
w:look	=KX_
w:loopt	L]MJ
w:lose	NXOK
w:lost	IaKP
w:loyalty	OJOX
w:lunch	KLNZ
w:läuft	InL=
w:límite	[MOI
w:m	7cNY
w:machine	KNMY
w:made	79P~
w:mail	9LRh
w:make	pHO8
w:male	GKN_
w:manufacturer's	NJOY
w:mar	NLOX
w:marri	CJLf
w:mastercard	ZOPG
w:matrícula	[NLJ
w:matter	YNOJ
w:matur	S]OA
w:maturity	MjO:
w:may	XCTQ
w:mckinnon	MJMa
w:me	x;U9
w:mean	Z[R8
w:medical	EP^M
w:meet	LDIg
w:member	dTDD
w:membership	JnK>
w:menu	HCOe
w:merci	WJ[C
w:met	GVOT
w:meter	H>Nl
w:midnight	PdIC
w:miete	YNOI
w:minimum	L[OJ
w:minorée	YOPI
w:minut	HLMa
w:mir	XMQJ
w:miss	aEPN
w:mit	HVPR
w:moet	SSUF
w:mon	MJYP
w:monday	Y@M[
w:money	~B@5
w:montant	aNOG
w:month	aqE*
w:monthly	]SLD
w:more	DTL[
w:mot	IaJQ
w:motor	LLNZ
w:move	CUVR
w:moved	IFQa
w:mr	G<Ug
w:mrs	JGSa
w:ms	INPX
w:mulhearne	MLOX
w:must	ehU"
w:my	^IET
w:möglich	LNXN
w:n	VYLE
w:nach	URQH
w:name	@ReJ
w:national	PJOX
w:nationality	MLOX
w:natural	NYNK
w:ne	FaMQ
w:near	MJOY
w:need	Y[]0
w:needn't	LMOX
w:neighbour	MKOY
w:net	LMNY
w:netto	XOOI
w:new	<TFk
w:next	aMW@
w:nicht	IZIT
w:night	GKJd
w:nil	ENMa
w:no	9GC}
w:noch	QcGE
w:nomination	KN_I
w:non	ILM^
w:noon	EKaO
w:normal	MNLZ
w:normally	KOJa
w:nos	NLNX
w:not	KVFX
w:note	JKJa
w:noth	1@E~
w:notice	<YP[
w:nous	WMZC
w:now	[IBZ
w:nr	GROW
w:number	RPWF
w:nur	GUJZ
w:nächste	NT]B
w:o	QFN[
w:objection	FLiE
w:of	aOBN
w:off	GZHW
w:offence	NKOY
w:offer	>>Ov
w:office	L<cU
w:offre	KMNY
w:ohne	aRHE
w:old	@PGi
w:on	cO>P
w:one	d[;E
w:online	UFaD
w:only	DYPR
w:op	HX@a
w:open	L;Ip
w:option	MLOX
w:or	g?h2
w:order	L?<y
w:original	GOQY
w:other	_NPD
w:otherwise	^ZQ7
w:our	a"/~
w:out	>hIR
w:over	ShI=
w:overmaken	XONK
w:overtime	ENUW
w:owe	cEIO
w:owed	XLMN
w:owes	JLOZ
w:owing	XMSI
w:owner	VTPG
w:p	LOaI
w:package	O[OG
w:paga	YKRJ
w:page	KHXU
w:pago	aKNK
w:paid	g%+~
w:paiement	YNPI
w:pair	LLNZ
w:paper	GXRO
w:parcel	LLQX
w:park	HOVS
w:part	_FPL
w:parti	HJMa
w:parvenir	VPSH
w:pass	>xHB
w:passport	EI[W
w:past	S[MD
w:patient	JGLc
w:paul	MMOX
w:pay	~""Y
w:payable	}.;Z
w:payer	bMKE
w:payez	]LOH
w:paying	eJOB
w:payment	~"%i
w:payroll	GMP[
w:penalty	aIOL
w:pension	KHRZ
w:per	jDLE
w:period	+{AY
w:permission	I^RF
w:permit	GyO2
w:permitt	IOK]
w:personal	LMNY
w:personalauswei	NZNJ
w:photo	HRWO
w:photograph	IM]M
w:pick	EHS_
w:pitch	PZOG
w:plac	IGR^
w:place	KNL[
w:plan	U~K"
w:plann	HLQ[
w:plant	LNNX
w:plate	J^MK
w:please	w?s"
w:pledge	aLOI
w:plot	UaNA
w:pls	aNT>
w:plus	iZK2
w:pm	5CxO
w:point	ELOa
w:policy	3~K6
w:poll	MKOX
w:pool	HQL[
w:port	MLNY
w:portion	THOU
w:post	CBWc
w:postmark	aLNJ
w:pour	LQaD
w:pre	IN[N
w:premis	I_OI
w:premium	bIIM
w:prend	K]NJ
w:prepar	LIN]
w:present	UaM=
w:president	MLOY
w:previou	ACNo
w:pric	I;Lo
w:price	8?@~
w:print	FLIe
w:prize	NIN[
w:process	LKOZ
w:promis	QOHX
w:promoción	LMOX
w:promotion	MJOZ
w:proof	IQ_G
w:protect	M_NF
w:protection	LbNE
w:prélevé	]NOE
w:prélevée	YNOI
w:prélèvement	]MOG
w:prévu	KMOZ
w:publish	LLM[
w:puede	UMZC
w:put	SGaJ
w:quarter	WFLW
w:que	UUPF
w:questionnaire	LNaG
w:questrade	JNOY
w:quotation	NKOX
w:quote	MEO_
w:r	g?DV
w:rain	KKL]
w:ran	KHO^
w:rate	IhCL
w:rather	TRSG
w:raymond	RSTH
w:re	MHO[
w:read	4?Ux
w:ready	JBLg
w:rebate	LMOX
w:receipt	KGUY
w:receiv	87M~
w:receive	HTNV
w:rechnung	PJNX
w:record	JJM_
w:refresh	N]MH
w:refund	2AI~
w:register	@MaS
w:registration	_^J8
w:rego	O_LF
w:rehearsal	OKMZ
w:releas	LKN[
w:release	PKMX
w:relevé	HINa
w:remain	_aJ6
w:remainder	XPOJ
w:remind	U[OA
w:reminder	FLRa
w:remit	jKEG
w:rendre	RL[G
w:renew	A~B&
w:renewal	DvJ=
w:rent	wBM;
w:rental	O[QE
w:reopen	JIN^
w:repair	GOJa
w:repayment	tGM8
w:replac	EUKZ
w:reply	DKaT
w:report	DLR^
w:request	PB]Q
w:requir	OdJD
w:require	WSOG
w:respond	MMLZ
w:rest	iJO>
w:result	LNJa
w:retail	LNOX
w:retest	NSXH
w:return	,1~a
w:revenue	YMMM
w:review	A?Ze
w:reçu	HMOa
w:rge	NXPJ
w:ridgefield	P[PE
w:right	XNOK
w:rijbewij	M]NH
w:ring	OFQZ
w:riverside	MMMX
w:road	FPPY
w:roof	JKOa
w:room	GVTO
w:round	NHPZ
w:rs	p?KF
w:rsvp	LN]I
w:run	MYPJ
w:runs	Er@I
w:règlement	XMOM
w:régler	gIMC
w:s	HaOI
w:sacco	YNOJ
w:safety	K[LN
w:salary	EFNg
w:sale	;0G~
w:sat	JLPZ
w:saturday	[EJV
w:save	HLN_
w:saving	MLNY
w:say	UR^;
w:saying	IOPY
w:says	ZUS=
w:scaffold	KLNZ
w:scan	JJQ[
w:schedul	eGMG
w:schedule	FJVZ
w:scheme	HLN^
w:school	DOR[
w:schriftlich	NM[J
w:schrijven	YOPH
w:scrutineer	MNZL
w:season	IZNN
w:seat	YJQL
w:second	~=F:
w:secretary	QOaD
w:see	WGG[
w:seed	LNJa
w:seen	MHOa
w:sein	YPNI
w:seine	NaOG
w:seit	KHMa
w:sell	JYHU
w:seller	KMNZ
w:send	N5rL
w:sent	7=Sx
w:sera	[KJQ
w:servic	EOP]
w:service	1^Kg
w:session	NLNX
w:set	XKJR
w:settl	XFAa
w:settle	~FC3
w:settlement	dMN@
w:sex	LJO[
w:shall	S^GH
w:share	XKLQ
w:sheet	IMZP
w:shop	NZGQ
w:short	HQOW
w:should	D9Xk
w:show	IAGo
w:shown	ODMa
w:si	aS^2
w:sich	LSXI
w:side	KHM_
w:sie	QZe1
w:sign	4MlS
w:signature	GLUY
w:since	7MIr
w:single	KMN[
w:sister	NKMZ
w:site	KXNO
w:skonto	^OOD
w:slip	RQ^?
w:slot	HKXU
w:small	KJNa
w:so	_OOC
w:sofa	NKOX
w:soit	aLNE
w:sold	IEOc
w:somit	OZOI
w:somme	aKNK
w:son	LYOL
w:sort	XNJQ
w:special	KIO]
w:spend	AcGU
w:spent	O]LH
w:spread	XMPK
w:spring	JCJj
w:spätesten	YSKI
w:st	VGKW
w:staat	FMN^
w:staff	KHPa
w:standard	G^NM
w:start	M=Ep
w:statement	6,O~
w:statu	FVLY
w:stay	JdLF
w:sticker	GbJM
w:still	aUQ>
w:stitch	MMNX
w:stock	KGNa
w:stop	I~T#
w:stopp	FPTU
w:storage	MdS=
w:straight	MMNX
w:street	?DPm
w:strike	JGOa
w:student	DPOa
w:su	JpO8
w:subject	LMNZ
w:submission	ONZI
w:submit	KOYM
w:submitt	LKYO
w:subscription	RgM;
w:such	MJO[
w:suit	^MOF
w:sum	~DH5
w:summer	GFSa
w:sun	KMN[
w:sunday	c=JV
w:supper	JMRX
w:supply	MGLa
w:sur	aLS?
w:surcharge	cKOC
w:sure	YNOJ
w:switch	F^SJ
w:séjour	LXNO
w:t	FVKY
w:ta	PXPH
w:tab	XNNL
w:table	NKNY
w:take	fHHJ
w:taken	GAMk
w:taking	YKRJ
w:tank	RKYJ
w:tard	]IOL
w:tariff	L[OJ
w:tarjeta	N_NE
w:tax	]CDa
w:te	aHNI
w:tell	1P~=
w:temporary	K]MK
w:ten	MQJX
w:tenancy	JlN<
w:tenant	JPOX
w:tenth	XNOK
w:term	IuD>
w:terme	OYOJ
w:terminat	CsM<
w:terminate	I^RF
w:test	;SU]
w:th	WSNH
w:than	^H^<
w:thank	@8F~
w:that	W~?#
w:that's	dSL=
w:the	t:6[
w:their	SFTR
w:them	QYPF
w:then	asM"
w:there	HQST
w:there's	LML[
w:these	RXOG
w:they	EfRC
w:thing	MQXJ
w:think	FMcI
w:third	bHPE
w:this	VN>_
w:thornaby	NLNY
w:those	]TQ>
w:three	ZIEX
w:through	@p>R
w:thru	D_KR
w:thur	MLJa
w:thursday	ZGMR
w:ticket	EYNS
w:till	JjFF
w:time	dOKB
w:timetable	LGO^
w:titre	MYOK
w:to	Q7lM
w:today	OLLX
w:together	WTOG
w:told	GIOa
w:top	ZNJN
w:tot	D_NO
w:total	ZQJK
w:town	IJN_
w:train	GMMa
w:transaction	IIN_
w:transfer	SHCc
w:travel	FaKN
w:treasurer	aNKF
w:treat	KKQY
w:try	^LNH
w:tt	RaPC
w:tu	NaNH
w:tuesday	JIXV
w:twelve	J]ML
w:two	GUWL
w:type	JJO]
w:u	aIIM
w:uhr	KFR]
w:uiterlijk	eGW=
w:uiterste	XNOK
w:um	XOLM
w:und	YMGT
w:under	NaFP
w:unit	@ZNW
w:unles	otE"
w:unpaid	mDKC
w:uns	GTRS
w:until	;fPO
w:up	Sa>O
w:upi	LMOX
w:upload	INaH
w:upon	WTNG
w:upto	YYO?
w:ur	K]NJ
w:us	P9qF
w:use	4uIO
w:used	;lDU
w:uw	LkQ9
w:vacat	MZOJ
w:valable	J_LK
w:valid	*~?Y
w:validity	JpQ5
w:van	UOFU
w:vanish	M^NG
w:variable	NXPK
w:vehicle	LcPA
w:vence	R^OA
w:vencimiento	QYPG
w:verliert	NaOG
w:verloopt	M]NG
w:verlängert	MXMN
w:vers	KMOZ
w:versé	GNO]
w:vertrag	LaNF
w:very	UMWG
w:virement	BMOb
w:visa	HLJb
w:visit	@NLg
w:void	BfMK
w:volgende	OOYI
w:vom	:GKt
w:von	_KEQ
w:voor	SLaF
w:vote	HJeJ
w:votre	J}E4
w:voucher	HFNc
w:vous	^PU=
w:vóór	RLi9
w:wage	QGPX
w:want	qF],
w:ward	HLOa
w:warranty	KeMB
w:was	"/;~
w:washington	N[PH
w:water	XKLQ
w:way	KIQ[
w:we	Z*Dy
w:we'd	]ONF
w:we'll	~,JA
w:we're	[EFY
w:we've	BEWc
w:weather	HOK]
w:wednesday	TGPV
w:week	SCPZ
w:weekend	IGKe
w:welcome	KCOc
w:well	KMI_
w:wenn	XPMJ
w:went	FIMd
w:were	;>J~
w:weten	LNaK
w:when	xQB4
w:whether	NNXL
w:which	]UX6
w:while	KKM]
w:who	YKNN
w:whole	YNNK
w:whose	[ONH
w:will	Pv"^
w:win	MKOX
w:window	YIKR
w:windscreen	PXOI
w:winter	PGK^
w:wir	aG@Y
w:wird	PFIa
w:wish	NVZC
w:with	EK^R
w:withdrawal	ZMOI
w:within	QHVQ
w:without	[AZJ
w:wochen	ZSLH
w:won't	DWMY
w:work	(_>{
w:would	cLME
w:writ	GTaI
w:write	?ObQ
w:written	HQNY
w:wrong	HL^O
w:wurde	HGMe
w:x	?LKj
w:xx	XNOK
w:y	OIKa
w:year	@~@/
w:yes	LOMY
w:yet	UTOH
w:you	,~0N
w:you'd	WQSE
w:you'll	.oLW
w:you're	P[SB
w:you've	OXUE
w:your	6~1#
w:yr	STRH
w:zahlbar	iCIK
w:zahlung	aHLK
w:zahlungsziel	^OOD
w:ziehen	aLNF
w:zijn	UPSG
w:zinsen	LNNX
w:zu	^FJR
w:zur	KJSX
w:zurück	IJ_N
w:zwei	aLJM
w:{x}	@""~
w:£	~"2i
w:à	fMS:
w:échéance	RXNH
w:été	HINa
w:über	FON^
w:überweisen	RJJZ
w:überwiesen	JNOY
w:€	~"7U
w:⏎	pM0S`,
};
export const LETTER_TABLE: LearntTable = {
  scale: 0.05646,
  lines: `!	%9dT~;
! !	aM]QP8
! $	ZMPMPL
! if	NOOOMX
! our	NLOOXN
! the	ZMPXGI
! to	[MKOMR
! your	ZYOSCH
! ⏎	9Nn8~/
$	~"xsp"
$ $	dXN>NJ
$ .	{OEMN6
$ a	POSKXL
$ after	NNMOYP
$ and	YQWLIJ
$ at	YNMOQL
$ by	^LJSML
$ come	aMMMON
$ cr	JOQXPN
$ deposit	PMaONK
$ down	ZOLNPO
$ due	KRTZMH
$ each	UNMK]H
$ for	TKXNJQ
$ gets	]NLNNN
$ has	OMLYOO
$ is	ZF_JMK
$ january	^OLOOI
$ of	XKONRN
$ off	FHMLmL
$ on	QJLbRE
$ to	gEISHO
$ was	RQLMXL
$ will	TPZKMJ
$ ⏎	~.xJ1>
%	J5B0~(
% $	QXMJMS
% .	D]MN[H
% apr	LMNOXS
% auf	LGLNiK
% less	NMOO[N
% of	YOSQMF
% off	AAGG~=
% on	RMLN[K
% p	OaMMMK
% penalty	YONNON
% skonto	YONNMO
% €	DNMSMa
% ⏎	IBKXWZ
.	dcNm"U
. $	]MOPVC
. .	QXNRNJ
. :	JLLQM_
. a	a_PJG?
. after	SWWKND
. all	LNQZVE
. allow	MNXONP
. am	R[LOOI
. any	JWJ^MJ
. april	GSJMMc
. as	bRHQS@
. auf	XPLOON
. b	RHTLOW
. balance	JOOYPO
. bitte	TGHWNX
. box	PHWOOS
. brandt	OXQLMP
. bring	aCTNKU
. by	XPKTMK
. call	LaLLUK
. can	OOMMNX
. cash	]KLKXJ
. come	KGPKKh
. could	gJJKMM
. damit	MQLYOO
. danach	[WJKQH
. das	ISMXMR
. date	SHSOOT
. der	HPRUOR
. deshkar	RMYNOL
. dezember	ZMjCL@
. die	@Q]aJG
. do	LaORLH
. don't	GPYPMS
. due	ZONMOM
. e	XMMOOP
. eine	JYLUON
. el	YOMNNN
. ends	MNNNaI
. es	LPLaOM
. februar	KHMAjU
. from	Q^LNJN
. good	JNOYSN
. gst	PMNYOM
. half	XQLNON
. he	QJXTLM
. he'll	NNOOOX
. here's	XMOLRM
. i	[XKMLI
. i'd	YOMONN
. i'll	LMZLNS
. i'm	KNeMLI
. i've	ISLaMP
. if	Te:K>d
. ihr	OZPMNK
. it	:kMLEa
. it'll	PJYSNM
. it's	TQHORR
. januar	T2NMjU
. je	LRTXLJ
. juni	GVLMXR
. keep	RPMIOX
. kindly	[ULMNH
. kowalchuk	MNTYOI
. la	KPJVMX
. leave	OJTMMZ
. let	IFOMKi
. mahnung	YNNNON
. mai	MLNORX
. make	aVKLNI
. merci	ULKYML
. merry	LOLaON
. my	L^KPNN
. märz	MZHGUU
. name	MLOOOX
. new	MQNXSI
. next	HKFkMO
. no	<L/ncW
. noth	CMPaNS
. november	_MWJPC
. number	YQQMOH
. of	TGORNU
. on	R_HKOL
. one	IFMMgP
. order	KRMO^I
. our	YMEOaI
. pay	gJIIVH
. please	BMKPIl
. pls	YPLNON
. renew	MaOOKM
. rs	YRHTOK
. sans	XTLJQM
. shall	JN^NOM
. sie	JL^SML
. so	YMJTOM
. sorry	HKTUKY
. standard	NXOOPL
. stay	LYNOOO
. t	MNNQXN
. tell	PMMNM[
. text	PXMNPN
. thank	LGNNKe
. that	C_PMaF
. that's	ONJYXI
. the	[cJ_B6
. there's	GVVMOQ
. this	;aTXLM
. to	ePEHIU
. unpaid	XOMOPN
. use	IgIOPH
. visit	QZMTLI
. vom	RMLYNN
. votre	NaMMNM
. we	]TROFH
. we'll	ZHQGSS
. we're	KJPXJY
. we've	]LCXVF
. wear	TLMOLX
. well	JOYQMP
. wij	RMYKNN
. wir	gIIPLL
. without	KXOOOO
. would	]PKNMM
. you	Q[A^8]
. you'll	HQ[NNP
. you're	JdSPIF
. you've	YWOJLK
. your	4fY^GI
. £	ZFNaGN
. ⏎	~%]5?l
:	z@YL"n
: $	@a[c@F
: %	LHLNeM
: .	B;PIWs
: :	8<AmGw
: a	EUKKLd
: am	KQGaMO
: approv	LPZMNN
: april	GI_RNQ
: august	KRNNOX
: buy	MOOOXM
: c	GSOKOa
: cancell	JOOZPN
: d	J^LRNK
: de	XKLKNX
: dec	ZKQKMQ
: december	OUWLVC
: dr	GHPPNc
: es	MONLP[
: eur	RILNO]
: f	JPNQOX
: feb	YEIHXY
: february	PG[JPT
: free	NJNM^O
: from	L[PNOK
: hr	OOXOPM
: it	KIXNWO
: jan	RURQPF
: januari	RMJRYL
: january	@P^LI^
: jun	NNONPX
: june	KONOOY
: mar	MINMYV
: march	PMKLHd
: mr	Q[LPLL
: mrs	[LRSNG
: nil	INRaOL
: none	HPLWQT
: of	NXOOOM
: one	OLQOYK
: pm	FMHiGV
: r	YGTXLH
: receipt	LOOZPL
: refund	KMXOPQ
: rosalind	MYUMPH
: rs	TWZMNA
: see	YPKOON
: t	IaRSNH
: th	XUONOG
: uhr	ZJHJM^
: your	[bJJJE
: £	h@gTG5
: €	c(vd;?
: ⏎	FaAU"~
;	V^=k1T
; it	KOYOON
; the	OVL[MG
?	~L""~Q
? cancel	YNOOLO
? your	MZOPLN
? ⏎	D=5<~N
a	8c.;~X
a $	ZDS]MD
a %	ZNPNRH
a .	BsHDB]
a :	NKOLO]
a a	LPOaOK
a bill	:NTQLg
a c	ZJTRLI
a call	UYMNMJ
a case	HLNOaN
a chara	UURNOG
a check	RKdLOE
a cheque	TLbJLG
a claim	J]MRNM
a close	NaNOMK
a collection	YONOPL
a computer	MROZOI
a copy	OPXOOK
a courtesy	LPOXON
a credit	LRTWOH
a day	SOXKLN
a debt	XMOOOM
a ee	NLOYOP
a fortnight	YQMNLO
a free	OKJS_J
a half	NQONXM
a head	]MLNUH
a house	XOOONM
a iss	OXOOOK
a las	OLTLMX
a little	ILQN[P
a m	JVGON]
a month	GgKITI
a new	ErJJHM
a penalty	XXNLLJ
a place	ZKLNKU
a prepayment	[MNOMN
a quick	L[NRMK
a second	TGMNYQ
a security	NXPOPK
a small	aOMNMM
a tenner	NKNTYL
a warrant	[MMNNN
a week	HEZKSa
a year	=eIKPZ
a été	DITfMK
a ⏎	KA?^Dt
aa	JQXPNO
aad	NMONOY
aan	S^PJJJ
aan de	PaMMNK
aanslag	UMKYNM
ab	@^7<_q
ab dem	KSKMO[
ab uhr	JHJMQf
ab €	GMLMfN
ab ⏎	KYNNOR
abbuchung	[LJTNL
abonar	XMKTON
abonnement	TgGMKE
abonnement €	ZOMMOO
about	"hMa<z
about $	MXOPMO
about any	NLOOOX
about february	LML[NS
about the	<JaKKd
about to	LaNOMJ
about your	J]TPLH
above	Qa<LVO
abrechnung	TJbMIJ
abzug	eKOJKK
abzug bis	cMLLKL
academic	PHNNOa
academy	YRSPMF
acc	ZPLQNK
accept	a=cVHF
accept our	KMaOOO
account	w"t_"Z
account .	Q_QLJH
account activity	MOONNX
account balance	HNOUOV
account by	OJsIK?
account clos	KNPaOL
account from	P[KNNN
account goes	ZNMOPM
account holder	OLMKO]
account is	HFNmNI
account name	KNMNOa
account no	TUMHNS
account number	NIFDMs
account of	JLIZOX
account on	ZD[NQH
account statement	IMLLOc
account to	XNMOOP
account up	XNNMPN
account £	^OMLNL
account ⏎	QPMWEV
accru	[OULNG
acct	dMHSMG
achetée	D[KK_K
achieng	XMNOSK
act	KLQTLX
active	KaNNON
activity	QLLOL[
activity ⏎	KOOQNY
actual	YLRKNP
add	hRFKUA
add a	NNOPYM
added	ZLRJLR
added to	XNPNON
addition	JQMOOZ
addres	>fF>Fr
addres :	STKIMX
adj	POOZOK
admin	ZMPPNJ
administration	JMOOO]
admission	MFLSSa
admitt	OIMSNY
adult	K[NNOP
advance	^LZMIF
advice	;VsHKI
advice ⏎	=StFMI
ae	ERJ]KW
affair	MNNONY
affect	KLMPN]
afresh	NXOOOM
after	~~/"R:
after .	OWDQUP
after april	PONNNX
after deduction	MNYOON
after due	ZNOMOM
after january	PMMN_J
after that	UiLDND
after the	PKPQLY
after this	XPNKPP
after ⏎	K[MSSH
afternoon	OXNNLQ
afterward	O[NNPJ
afvalstoffenheff	QNLZNM
again	P_;a4a
again .	HfXUK9
again from	MKMKOb
again on	OGJKOe
again ⏎	MNN[ON
age	EKIPMk
agency .	YMMRPK
agent	KaUQKH
agm	YOONKP
ago	OYOOLN
agre	aQeFEB
agre to	HXOQNR
agre with	[NNOOK
agre ⏎	JO[OOO
agree	QHRNNX
agreement	8u;O>k
agreement and	LMOOPX
agreement is	FWNTNR
agreement no	KSNKOZ
agreement ⏎	B^JKIc
agriculture	LQYJPQ
ahead	LPFaNP
ahead .	@UOaOR
aid	NULYLL
aid at	OXOPOJ
airport	IMSXMR
akela	aMLNMP
aktenzeichen	NLKaOO
aktuell	NXOOOL
aktuell lichtbild	NXOOOL
al	HPR=Wb
al de	KIYIZQ
alarm	OOJPK]
alejandro	NIOOM^
all	+HQuST
all .	JORPMX
all your	NQI^ML
alle	HKNNPa
allocation	MNZNOO
allow	E^_RFE
allow until	LL_NMN
allowance	FLtLLA
allowance ⏎	QLZNOL
almost	QXNONL
along	SWUMPE
already	GNXRRN
already paid	QVSONH
also	sMGQGA
also bis	ZMMOON
alter	KOLRNY
alter saldo	NMOOOX
am	ISUa"s
am .	g_M>FH
am and	LNNOOZ
am bei	JRNZON
am in	NMOOPX
am seine	MaNNOK
am to	KHMMMe
am um	ZROKML
am wurde	RMJ[OL
am ⏎	TY>QF^
ama	NNONOY
amende	[NNNNN
amende forfaitaire	XONNNN
amende minorée	[NNNNN
amount	n4~e--
amount :	ENWVNR
amount by	aOQLLL
amount due	wQJJL8
amount receiv	GOLbPM
amount rm	LMNaOJ
amount tax	OOOXOL
amount you	LRMXON
amount £	GMTRNX
amount ⏎	_H^?HT
amt	^JVXM=
amt für	NMYNON
an	E~K-?W
an .	PgPHJG
an die	NFPNMa
an end	M_LPMJ
an inspection	NXOPOL
an interviewer	MKNOO[
an offence	NXNOON
and	DL%3~p
and a	THOQUO
and all	MIQYNR
and december	MLPRMX
and ends	NYPPPJ
and february	<JJQca
and get	HGJNnK
and i'll	NH_LSK
and i'm	ZPMONL
and includ	UZLNOG
and is	YDZIKU
and it'll	MNQOXN
and january	OHPMSX
and march	DGGXRe
and may	VNNPXG
and mr	XTKNMM
and mrs	ONPXPK
and need	TINMNZ
and no	U]NJPG
and open	NNNMNZ
and other	LLNQOZ
and paid	LOMaNN
and pay	UHKMYP
and return	LPLNOa
and save	MNOOaK
and should	EIkPLJ
and tell	IOSNNZ
and the	ZZGVGH
and then	KZMPJS
and water	ONOONX
and we	[WPLS@
and we'll	K;JG~H
and will	AIZVQU
and with	NXOPOL
and without	NLOOPX
and you	ZJFcPD
and you'll	LXNNOR
and your	SmCJJI
and ⏎	WMINJ[
angabe	YNMNON
animal	R_LGLP
animal servic	M[ONOM
anke	SZRIBW
anneli	[VCNHV
annika	TVEGJa
annual	H^3SEo
annual assessment	XOOOOL
annual meet	RMLNNY
annual multi	NXOONM
annual statement	LNLMO]
annulée	FHMrKH
another	M~GMH6
another $	XNOOON
another year	NZNONM
ans	KaMNSL
answer	LGKMMg
answer to	LOOOOX
ante	WJj:JP
ante del	MOh>LR
antrag	GXaKMI
antrag auf	L[RNNK
any	"V3R~O
any branch	YPNNOL
any error	KONNMa
any one	KMNOZP
any time	WMIKXP
anybody	MXNNJT
anyone	RIMPaK
app .	MNXLOR
appartement	PMMZOM
appeal	EIFkQP
appear	SGJWMY
appear on	TLMYOL
appearance	LONXPO
appel	[ONLOO
appel de	XONMOO
appli	HbJPUG
appliance	H^NWIM
applicant	CMWJMa
applicant :	GOXLNY
application	CYPMJ]
application ful	NLNOOY
apply	JaIH[M
apply .	LOML[P
appointment	DGHJRq
appointment .	MNNOOY
appointment ⏎	NMOONX
approv	8D~IN;
approv $	JN^NNN
approv .	HMZNOS
approv ⏎	FNcSMI
apr	OGMGUa
apr .	JMSJN^
apr ⏎	XRMLTI
april	8bK.?~
april .	DPU=Fs
april and	VQJMYJ
april to	IPNNSX
april ⏎	HU_JIQ
aprobó	YOMNON
aprè	RaKLMI
aprè le	LaNNNK
apt	TYLTOE
ara	OYOQOH
are	g^9.9{
are chang	NMNOOY
are due	LJSHMc
are free	IWNNH]
are going	KTOOXK
are in	RJZMNM
are not	HTP]LL
are on	QLMOOX
are payable	XNRNNL
are still	FRPVVJ
are to	MOaNOK
are you	JPNOZO
area	HNTGZU
around	@VOUKZ
arrear	p<WWJ<
arreglar	YOMNON
arreglar el	YOMNON
arriv	@FrQDS
arriv on	JPYRMO
arrival	LNUIOY
arrive	IU^JML
arrive by	PL]MNL
arrive à	L_NMNL
art	QPMLNX
as	XLEJ8u
as a	NITRKX
as agre	[QQMMI
as at	NJKMNa
as it	RHRNNY
as normal	MMOOPX
as of	NLIZRR
as they	NOOOMX
as usual	MLULNX
as you	DUSWQL
as ⏎	HTLPNZ
ascensor	]MJSOL
ascensor .	YOMNON
ask	aMRHJN
ask for	cMNJNJ
asked	VQ9tGE
asked for	LLMaMN
asked to	TTIXNJ
asking	ILKeNM
asking for	JKMaNP
asks	NZNOMM
assess	XOOLOO
assessment	gCGPMR
assessment statement	YONNON
assessment ⏎	aMONOL
assignment	LZRMOL
association	_JOQRE
association ⏎	WPRSLH
assur	NYNNOM
at	EF'){~
at $	LXOWRD
at .	ODJLKm
at :	LMEQNb
at a	XTOQPD
at am	MOJMO_
at any	S[IKWH
at december	LNNNNa
at home	MMMOQZ
at midnight	H]LNXI
at no	QGMNaK
at number	NNNOYM
at once	ONZNNL
at pm	LHKRLb
at present	K^NSLJ
at the	qB]ICD
at this	MMOOXP
at with	MNOMOY
at work	NaROOG
at ⏎	NCMPNd
ate	MNOONY
atm	HNNNO_
attach .	aMKPOM
attend	NFSPNZ
attendance	MLNOO[
attract	bLLLNK
attract a	ZOONOK
au	Y?R:_^
au delà	ZPMMNM
au février	FKLL^Y
au janvier	]JLNUJ
au lieu	JNMNZS
au plus	aJZDKQ
aucune	KMXTMN
aucune démarche	PNYMMO
auf	H?~8Z>
auf das	TJ[MNL
auf dem	dMKLKM
auf ihr	ELiMMM
auf ihrem	JM[OOO
auf verlängerung	M]NOOK
auf ⏎	QMXMON
aufenthaltserlaubni	M]NOOK
aug	LYMJMW
aug ⏎	NYONPK
august	JKIRFk
august .	MSLMNY
august ⏎	KOKON_
auntie	RXMMMN
aura	YNNMON
aura lieu	YNNMON
aurora	LKNNUX
aus der	]MMNOL
ausbildungsförderung	NMYNON
ausbildungsförderung ⏎	NMYNON
ausgleich	ZNMNON
ausländerbehörde	MZNOOM
australia	GQTMZN
auswei	R[KMNL
auszahlung	8H~IKI
author	HNYNQR
authoris	JZNPOP
authority	FcQKLO
auto	bc9YM=
auto insurance	OXPOPK
auto loan	XNHTOP
auto renew	TXNNNJ
autohau	GaJ^JE
automatically	ZOSMNH
autopay	bKKPKM
aux	CKNWSZ
available	bMMLSE
avant le	QFQQPW
ave	ONNGNa
ave ⏎	OKOMO[
avec	IZPTJO
avenue	MQMOMZ
avenue ⏎	PNOOLZ
average	MUQMGY
avis	kHGCKX
avis aux	LNONO[
avis d'échéance	]NMKON
avis de	cMLKNK
avise	MJONO]
avise ante	MJONO]
avoid	gNHLMK
avoid a	XOOOOM
avoir	HMMaON
avril	OaSLLJ
avril .	OaSLLJ
award	2H~NHQ
award you	FMaUOM
award ⏎	KNYROM
away	aO@MUO
ayuntamiento	T[RKMG
ayuntamiento de	T[RKMG
b	XfBA8h
b $	ZPNMOL
b .	T[NNTA
b :	NMMNO[
b b	OXOORI
b v	GNaOOM
b ⏎	QTDTH[
ba	LTNJNZ
back	'F|5Mt
back .	CQSYPP
back at	OPXNNM
back by	QSVGNO
back on	DK^MLZ
back to	CXpDIG
back £	aNMLON
bacs	IMaMOR
badge	HaL[LD
bag	FSTTQM
baggage	LKQNQY
bags	KIKJX^
bake	MJOOKa
bal	L]MMON
balanc	]LKKPP
balanc payment	XPNNON
balance	]E"~2Q
balance $	JGM[Ja
balance .	QSLXLM
balance :	AaNZMM
balance due	iNLGNI
balance is	aKPONL
balance nil	LNN[OM
balance on	FLHYN_
balance ⏎	FGFVLj
balie	NZNNOM
balie .	NZNNOM
ballarat	LONOYO
ballot	KJJOOd
band	[KLLRP
bandar	MNO]OJ
bank	YJ|4?M
bank ag	LKNOOa
bank by	INbMOK
bank detail	MM^NNL
bank on	]KNPNL
bank statement	MNPOMY
bank transfer	LQaROG
bank will	]LJOON
bank ⏎	%dIRaa
banksia	KOQYNN
bar	SNIgHG
barn	UVJLXF
barnaby	LPXOON
basic	ES~=LA
basic pay	MN[NOL
basic salary	ONYOPJ
bastien	QYNMNL
batch ⏎	LOXNOP
batteri	OXOOLN
battery	QRLJXO
bay	VJKSKX
be	bke5)P
be $	MLMOPa
be at	KJSMM^
be charg	]XCQMK
be clear	YNNOOL
be collect	UHSMMV
be credit	EEaRNU
be debit	YLJTOM
be deliver	JOQONX
be empty	JaNOOJ
be grateful	ZNMNOM
be had	MMOP[M
be in	UIYJOP
be left	XNNOPM
be lodg	_LONOJ
be made	ANbVNL
be mail	KKVZOL
be off	HOLNNa
be offer	QZMOOJ
be on	AWRRWM
be paid	K@~NH=
be post	MNYONN
be put	ZJOMVK
be refund	GNaOOM
be renew	ONKMNa
be shut	KLNOOa
be taken	UL=dLQ
be there	JLYNOT
be used	GaKMQO
be with	KGZQMW
beantragen sie	N[NOOK
beatriz	VWOOOF
because	O[[SI>
because of	FS^MNM
because the	YPMOOK
because you	HPO]PM
bedrag	UIlNHA
bedrag staat	HNaLNN
been	<]O~B/
been award	IN_OOL
been cancell	MOOXON
been chosen	NKNOQY
been due	HNO^ON
been paid	aJNJMP
been paying	NZOOLN
been receiv	]MNMOL
been sold	LM[NPO
been withdrawn	KNPZOM
before	~O."~+
before .	MDPVPY
before and	ILMUaM
before april	OMLOOY
before december	NXKMRP
before feb	MPNNYM
before february	LGRJiH
before i	[NNNMN
before january	ZGPNOR
before march	GWPNYK
before that	EdMNNN
before the	fUJKPA
before then	gNJLKI
before you	XJONLV
before ⏎	OZLLUJ
begin	YAKLP^
begin february	XNMONP
begin on	GNOMaT
beginn	^IGGHc
beginn balance	HNLMOc
begleichen	_MLNNM
beglichen	LNN[ON
beglichen .	LNN[ON
behandlung	[NMNOM
behind	aKLHTM
behind the	KMRMYP
bei	gCOLQK
bei der	RLaMNL
bei uns	NULYLK
bei zahlung	ZONNMN
beim	QYLQNK
being	NS_HGQ
beitrag	_QEQML
beitragsrechnung	[MMMNP
bellwood ⏎	KPXOPO
below	PGMMSa
benefit	6Lx?Ea
benefit $	DKbNNR
benefit .	KOYNPP
benefit amount	KOXOOP
benefit statement	NMNOOY
berechnen	]PKNNL
bereit	MNSYNK
bergsig	aMMLLR
bescheid	ZGiHKB
bescheid über	QMaMOK
beschlossen	aKONOM
beschlossen .	aKONOM
beschreibung	LOOOPX
beste	FbG^IJ
beste mevrouw	OZOYHH
bestellen	KMKNaN
bestellen sie	KMKNaN
bestätigen	FNJ]OV
betaald	?LfOMS
betaaldatum	JMSaMN
betalen	bFIWRF
betrag	pCDYEJ
betrag bis	^JPNOL
betrag ⏎	NNONOX
betriebskostenabrechnung	KN]NON
beträgt	[NNOOJ
better	JYNOLS
between	17c9V~
between am	MNNOOX
between and	LERKLg
between february	LLNOSX
beyond	LnJLMB
beyond the	QZLOOK
bezwaar	XNNMOO
bhd	FJKoLI
bhd ⏎	JLMeNJ
bic	JLMMOc
bic :	NNNNOY
bid	XQMMNO
bien	QJOaML
bij	]JJNKW
bill	y8"~1R
bill $	NKROOX
bill .	DRO[LT
bill date	hOJBNO
bill due	MONaOJ
bill for	aMLPQK
bill is	ONMZOL
bill no	RML[OK
bill of	IMHaLV
bill period	_SNKOF
bill to	fPH;QU
bill which	KPOXPO
bill ⏎	WGJHKe
bin	INIWL]
binnen	fKILMN
bins	YGIRLY
biology	MMOOPY
bird	IIMOfK
birth	AjEBIe
birth :	H]LKNU
birth date	NZOOOK
birthday	T^KLJL
bis	Zb?#}F
bis .	QGN9ea
bis bei	[NLNON
bis spätesten	QLYMON
bis uhr	KHMNR_
bis zu	MMNN]N
bis zum	aKQAUL
bis ⏎	Lq=SS@
bit	MXQLKR
bite	cNLMNH
bite :	ZOOOOK
bitte	h@+Q7~
bitte beantragen	N[NOOK
bitte bis	TLEJJe
bitte überweisen	QML^OI
bitten	fGFWMJ
bitten um	VKKYNM
bizum	SMLXNN
black	RLMMLa
blanket	LPTYOI
bleiben	JQJSNY
blijven	NaMNNI
block	aNHPLR
blood	EOJHHp
blowout	KONOaM
blowout ⏎	LONOXO
board	MOZB]K
boat	WOKRUH
bodily	NXOOPL
body	ZMKSRI
body corporate	aNMUOF
boiler	C]IQK[
bon	DJIJgX
bond	CObJMU
bonjour	A]hRED
bonu	EGhLPP
book	7E6azX
book a	JONOaJ
book and	J[NVJN
book before	GMNNaO
book by	BUIMs@
book for	SLOLLY
book on	VXOMMH
book show	XMMTLM
book ⏎	OPKJNa
born	EEOKMp
borough	KSPYNK
borrow	OKH_PN
borrower	YKMSNO
both	dUQFJE
bottl	JJSNXR
bought	G~;A>K
bought .	ZOLOOM
bought by	N[MMNO
boulangerie	CNPXUR
box	@SVI[R
box ⏎	aQLKQK
bp	MLOJOa
bpay	XNMOOO
braai	QMONXN
brake	LQOLPX
branch	FVJTOW
branch :	NOOMPX
branch ⏎	RNQXJM
brandt	WeBFA[
brandt rawcliffe	YYLJKM
brandt ⏎	N_LLIR
break	NYPMRK
breakdown	LZTKOM
breakfast	TSPTHM
bremen	OIXLMV
bridge	SJLPJ]
bring	a4QNN_
bring the	dJNJQJ
bring this	NILK_S
bro	O]OQOD
brokerage	LOOONY
brother	[HGZMN
brown	NQLMNZ
bruto	ELmLNG
bs	JXMNNV
buchen	bNILOM
buchung	MKNNO]
build	F^LUIR
build society	FaOXKK
builder	LQOOMX
building	MYNOOM
bukit	FQMZNS
burial	^TERMJ
bursar	YNQONL
bursary	DMaTNK
bursary of	KNZOPN
bus	bIIJNT
buse	MNNONZ
busines	_KY=QO
but	{T?=EQ
but not	PMNNOX
but the	aNIMOM
buy	BQKIz?
buy two	OKON[O
buyer	LNOMN[
buying	LXNOSM
by	~"n3N[
by !	N]OOIN
by .	h=]HJL
by :	RRL^LF
by a	KKRQNY
by apr	NMNOOX
by april	[QHIMV
by bank	KQXOOM
by candlelight	JOOMOa
by card	;MImMT
by close	ZOPMNL
by dec	jC]HEJ
by december	9FgB_Y
by feb	WJOSUG
by february	L(PMkd
by jan	mBQJOH
by january	a,LGbc
by june	FPYNNV
by march	SHCAXi
by may	P]KLLP
by noon	JQKNaQ
by nov	EMVLYS
by november	LaKKMU
by or	cLIOOK
by phone	[MMNNO
by post	OMMOOX
by th	XMRMSI
by the	iMBTHL
by then	W^HMPE
by to	YONOOL
by upi	PNOXOL
by you	U[JKMM
by your	JORaNG
by ⏎	vJKKED
c	IaH?<x
c .	MbIMMM
c ⏎	FbNIHZ
ca	JTXQKO
ca $	HNaQNN
ca ⏎	PZMMNN
cabinet	[NMMOO
cadeau	AcGQWM
caduca	HaMMWJ
caduca el	HaMMWJ
café	NPOOYL
calder	EPNRTV
call	?a;0eq
call .	NT^KMH
call me	GVMNZN
call off	GaQOON
call out	]NNNMM
call the	PJNNOa
call us	MONNN[
calle	JPJPQZ
calloway	O_KNOK
calloway county	KZLOOQ
callum	MSGRMZ
came	NMh^A>
came in	NLIcMM
came to	[MPLMN
came up	HP]NON
camp	^KKQOL
can	Xa3CMe
can be	BUTN[M
can stop	PLMZQL
can you	OQNKK[
can't	I~><IF
can't be	PmLJM@
canada	LOXLNS
canadian	NLOOOY
cancel any	ZKNQLO
cancell	*OP~G;
cancell and	MNOXON
cancell on	LOP[PJ
cancell your	LNL]ON
cancell ⏎	@KVaNP
candlelight	JOOMOa
caoimhe	NLZONO
car	RZDTSJ
card	a~;X74
card $	KUNKOX
card .	SCPUOV
card and	OJTNNX
card by	HEcKYL
card ending	V^KMIK
card in	LXOOON
card need	NMOOXN
card number	YSNMOJ
card on	XVUHGN
card payment	LPMYNO
card will	YTJNNM
card you	LM]NOM
card ⏎	Pu<ICT
care	GTJcGQ
care of	YMLSNM
care ⏎	NVKZJM
carer's	LOXOON
cargará	XJLUNN
cargará en	XJLUNN
cargo	[NMLNO
carol	EMSJNd
carol by	JOOMOa
carpet	FLUN]N
carri	MYJLLY
carrowbeg	LNMNPZ
carry	J^EQQP
carry on	NZKMNR
cars	PLNOMZ
carte	9~GMP@
case	@QMOeN
cash	H8D~OC
cash .	SRIWSH
cash on	KOORNX
cash or	ZMKOXF
cash rm	NNO^OH
cash sale	NONXON
cash to	XMSKNN
cash value	NMONYP
cash ⏎	HJLdMO
cashier	EJLzM?
cashier :	IMMfNH
cashier ⏎	NOOYOK
castle	JUKLK^
casualty	M[OOPK
cat	TQKNJX
category	NaNMNL
category ⏎	OXPOPJ
ce	MVSDXO
ce jour	MZNNOM
ceas	NZOOOL
cease	LbMNOH
cease to	LbMNOH
cee	NNOYOL
cellar	QLLOYN
center	XJUNNM
centre	EPJKMh
centre ⏎	N^QPPD
certifi	QNLMM[
certificat	IaLLMS
certificate	+~4@Do
certificate is	KXRMNP
certificate no	KYNMOS
certificate of	BXIGKk
certificate ⏎	EaCQGc
certify	G;QKNt
certify that	H;QLNr
cessera	MaONOL
cette	XSJVLI
cette date	NYONOM
cette somme	[LLRNM
chair	[MJMMT
chairman	YJMRNO
chang	Z;VBCp
chang to	JKLNMd
chang ⏎	KOPOOX
change	;AFj=v
change .	SHQONW
change due	MNNLNa
change from	MOOOLZ
change given	MYMMSN
change rm	NOOYOK
change ⏎	OLLaLL
chara	UURNOG
chara ⏎	UURNOG
charg	w>Ib9G
charg :	PML[OM
charg on	YSKOOL
charg to	PLJaOP
charg you	KM^ONL
charg £	KOXKOS
charg ⏎	RNNLOX
charge	~F&Y>J
charge $	cNKNNH
charge is	YLKQOQ
charge of	XQMNOL
charge ⏎	OKSKMY
charity	KROOLX
chassi	N[OMOK
chassi no	OYONPK
check	[2uF9^
check for	LNaNNN
check in	UJJPNY
check on	aMQMML
check or	YOOOOK
check to	[RKONJ
check up	JJMOU[
check will	FNaNPM
check ⏎	FHHWLg
cheese	LMNRZL
chequ	^OPLLK
cheque	fBvGC9
cheque for	IMaPNL
cher	bQIQKI
cher parent	ZLLTMM
chez	LPMLZQ
chf	]ITLNK
chf ⏎	]ITLNK
child	aDUHJZ
child :	MLOOOZ
childcare	NSLZOK
children	IONNM^
chimney	KRLMaN
chocolate	LMOOPZ
choose	BeMMOP
chosen	MMLMP]
christma	OB]LUP
christma do	MOaNNM
chs	XNNOPM
church	[MMONN
chèque	QKLXUL
chère	J]MTMK
cif	IPONPZ
circle	SMNNLY
citizenship	MLNLO]
city	RSFZKQ
city of	RQOZOD
city ⏎	MXNOQM
civil	KMOPOZ
ck	MOOXON
ck ⏎	MOOXON
claim	"M~=D?
claim .	GUYLNR
claim :	KPXNOO
claim for	ILeKNM
claim receiv	NN[LON
claim was	KOYOPN
claim ⏎	MOcPMC
claimant	KKdOMJ
claimant :	JNYNPP
clarion	NNNOXN
clas	CsRCIL
clas :	HYPTNL
clause	OXQNOK
clean	OIYYKL
clean and	PXOOMM
clear	}D:[I@
clear by	^NPLOI
clear fund	^LMONM
clear on	LOOZOM
clear the	RLKRLX
clear £	OOKNZN
clearance	HWPYQG
client	_KGCQ[
client :	XRMMOM
clinic	IICSIo
clinic .	NMOOOX
clock	XNSLPL
clos	"49tV~
clos .	CKExMH
clos balance	OKHPMb
clos down	INOOaN
clos for	HRLTLZ
clos from	NNNONY
clos on	FSXCPa
clos ⏎	SJKZPN
close	[YHDOQ
close of	aPPLNK
close on	M^MOPI
cloth	VKKQJY
club	pK@ZK?
club de	KOKbLM
club ⏎	mPFOKC
clínica dental	XNKSNN
cm	HLMOQ_
cm ⏎	LNNNM^
cn	KPNYOO
cn ⏎	LQNYOM
co	LMaaJE
co .	RTPaR7
co ⏎	TPMGNY
code	E@GI~J
code :	JNPOYO
code chang	YMOOMN
code ⏎	PLNLPY
col	XQNONL
cold	SMLRXK
collect	m6KaDL
collect on	aLKNNQ
collection	bNKUCL
collector	YOPNOK
college	TK_MPE
college ⏎	TMYQMH
com	OQHWKV
com ⏎	ZSLNNL
come	aW?h.X
come again	KMNgND
come and	KRJPOY
come off	aSJRJJ
come on	INOUHa
come out	]KMQMM
come through	IORXPN
come to	WgEIOE
coming	aJMFRU
commenc	OXMORK
commencement	MZOOOK
comment	OHNNO]
commission	AIjHI[
commission %	LO[OMO
committee	YIMLJ[
common	P[MONK
community college	XLQNNP
como	SXMNOL
compact	L[NONN
company	MXLLJY
company ⏎	IUIOM^
compensation	GM]LMV
complet	FYITRR
complete	CKMYJb
complete ⏎	HOMaNM
compte	ODT]FU
computer generat	MROZOI
con	PaGWKF
concert	UIKLHb
concert is	NNOOMX
conclud	M[OOOL
condition	L[INLV
condition :	OZOOOJ
conferr	NLOOOX
confirm	"AV~Ea
confirm that	CHP]NZ
confirm the	OOOXOM
confirm your	HOUQOT
confirmation	AHFNMx
confirmation of	MLOOPY
confirmation ⏎	LLJOOa
congratulation	HG_RPQ
connor	MOONMY
consideration	IINMMf
consideration ⏎	LNOONY
consommation	_NLKNM
constaté	XLMUML
constaté le	XLMUML
consular section	XKKVOM
consumer	_PPINI
consumer no	YNOKOP
content	MZOMNP
continue	JaNOOO
contract	X^LEIP
contractor	ZJPNOO
contrat	SaKPMI
contrato	I]NLOQ
contravention	aMMMNO
contravention ⏎	XONNNO
contribute	XJOOOQ
contribution	jFOHGR
contribution $	RMNMNX
control	MYMNQN
convert	KXLSNP
copper	OYNSNI
copy	4IMSMw
copy of	IKVOOY
cork	QNMOXN
corn	JPQPXM
corner	PRTHOS
corporate	aNLTNH
cost	rVB:EW
cost $	_NJOLN
cost of	RJaLNN
cost £	dLJPMI
costume	[LNNMP
cot	MMOMO[
cotisation	aFLYKJ
cottage	VPKUSF
cough	[NMNMO
cough up	aMMNNN
could	jF7EcQ
could have	MIOO]P
could you	oPEGJL
council	SaAPAa
council tax	LMMXNS
council ⏎	OaOMIO
count	]NDNOS
count the	YMOOON
counter	ZFMaLJ
country	MYHHQY
county	JQIYCa
county .	JZNPPN
county of	PLNNOY
coupon	A@FH~E
coupon expir	KMNOaO
coupon ⏎	OOMNXO
courrier	SMXMMM
course	UVEMKV
course of	NLOONZ
court	dBMjAB
courtesy	LRNXOM
courthouse	MNNOOX
cover	ai3gE;
cover by	NNLXOP
cover it	OLKaON
cover this	JPNXPO
cover ⏎	XOUKQG
coverag	N[OOPI
coverage	EsMKNB
coverage is	MZOOOK
covid	OJONOa
cr	HLUaNH
cr ⏎	NNSZOI
credit	"[zz?N
credit $	NLPKOa
credit .	HSNUTM
credit :	H[PNOO
credit balance	FORaPN
credit by	RL]MNI
credit card	aGPIUK
credit for	JOPZON
credit limit	^OKLPL
credit note	AaFcKK
credit notice	KOXOPO
credit of	DaHXOP
credit on	GJZSPR
credit so	MOZLPO
credit to	DGhXNG
credit union	VKBOO_
credit ⏎	?XN[KV
creek	ZOKQOL
cros	NUHKMa
cross	LMIaSK
cross with	ONLYOO
crown	TMHMUU
crown court	NMOPOX
cruis	POOOXK
cruise	TINN^I
cs	KMLXYJ
cuenta	]HWRLG
cuisine	NKNN_M
cuota	LLJdNL
current	MeNGFR
current account	EKUMNa
custom	JNKUNZ
custom ⏎	MMMNOa
customer	HQGFQi
customer :	GOTQOW
customer your	MZMOON
cut	QOUQSG
cut off	WMYKML
cycle	aPSLMH
cycle :	XMNOON
d	2x=V=f
d .	KZKULN
d ⏎	HTJVLY
d'habitation	ZNNNON
d'habitation sur	XNNNON
d'une	MMMM_M
d'échéance	]NMKON
daarna	Q_KLNK
dad	RXPNKM
daily	aVJIKJ
daily charge	YONMON
dak	JNRNZN
damage	HYYLNK
damit	ILKfLO
damit ist	LMK^ON
dan	UbEEGX
danach	aaEHND
daniel	XPRLRH
dank	GMHiJR
dann	R]DKSN
das	TCsN@H
das guthaben	GMcMOM
das verwarnungsgeld	NNK]OM
dass	ZRJQKO
dat	MXKSLR
data	KJ_HKY
date	lpA_"_
date .	AVIaNR
date :	,RX]Ci
date amount	XLYGNM
date dec	LNM[ON
date december	XQTKOJ
date description	ONKLO^
date for	dKIJMQ
date is	OMMNPZ
date issu	KUMMNX
date jan	XNSNOK
date limite	dNLKOI
date of	HcDFBi
date rs	XOOMPN
date to	ZNNOOL
date without	[LNNON
date ⏎	mPVKA@
dated	=IKzHM
dated december	HNOWOT
dated january	HNJfNL
datum	YOTMLJ
datum :	TGWQNO
day	[f*"gs
day .	DQaFEa
day :	MPQNYK
day after	XRNNMM
day blowout	LONOYO
day new	MNNNN[
day of	=OSJRf
day to	VSNORH
day ⏎	WGJKPa
days	_q:@GP
days .	PM?T[U
days before	ITN[NL
days left	GdMNNL
days so	ZMMOON
dazu	MKMOSX
dd	K_NKMP
de	La6FPh
de $	aNNMOM
de .	UfOQT2
de bic	KONNPZ
de contravention	[NNNNN
de diciembre	KC]WJS
de décembre	XMMSOL
de enero	[8YKUU
de febrero	SSOG_E
de fond	XONMOO
de garantie	JXZLMK
de h	IJMLQc
de la	^YJGFR
de loyer	INN_OM
de m	OLNaOM
de marzo	Q^PNMG
de maître	XNNNON
de naissance	MaNNOH
de noviembre	aKJLNU
de salud	NKONO[
de €	X5TlU=
de ⏎	MISQNY
deadline	KKKaUI
deal	=QNHwE
dear	Wf_?N6
dear customer	N[EUKR
dear dr	GR[NOO
dear famili	LMOPN[
dear friend	RKLOaM
dear margaret	[ONMNM
dear miss	=LZUQW
dear mr	WhQJG@
dear mrs	DZ]TKE
dear ms	IXQOJV
dear neighbour	RHMOYR
dear parent	ZJPTLL
death	MQQNLX
debit	~?"WJQ
debit credit	LNNYPP
debit for	ZNIMOR
debit order	eMLJOI
debt	oGFQLE
debtor	ONNXON
dec	d"NkBk
dec $	XMOULK
dec .	J<W_Ca
dec :	KKM]LS
dec ?	_MMKMN
dec and	OKKaTK
december	g"j_KW
december .	a,rLSH
december :	PLPNNX
december ?	]NLNNM
december and	^EIJSW
december at	JNQOOX
december is	KNOYOQ
december or	GL[MLY
december so	aLJRLL
december to	JZ]GMK
december £	NMFUM]
december ⏎	JLIVFe
decision	GKYSMU
declan	]TJJKP
declaration	KcMNOH
declaration ⏎	M]OOOI
deduct	MNSINZ
deductible	HdRKMI
deductible $	I[RNNM
deduction	KCwQI@
deduction of	HN^OON
deduction ⏎	PHgKNH
deed	LKKXOW
default	_NLNNK
defaulter	[MMOOM
degree	OKONOZ
deine	HSUNNS
del	VDeCJS
del %	XOMNNO
del al	NM]LOM
del de	E=iE^R
delaware	OJPOPY
delay	DMaRNN
delinquent	gMKLKK
delinquent after	^NMNML
deliver	:BNj_L
deliveri	LOOOYN
delivery	RJIMXX
delivery .	LNOLO[
delivery is	LUXMOK
delivery on	MNOO[K
delà	ZPMMNM
dem	^KPKCZ
dem .	LcQLMG
dem konto	[KVMMJ
demand	_GFXPL
demand ⏎	aNLNOM
demande	JaMLTI
demeure	[MNMON
den	_aKC>U
den antrag	M]NOOK
den betrag	aSLLMH
dental	QJFdHR
denuncia	ZNMNON
dep	KKNTOY
depart	KNNXUL
department	D]a;LW
department of	Naa?LL
department ⏎	LXMQQM
departure	IMNHOe
deposit	N?~E=7
deposit advice	KXROOL
deposit at	QNYOOJ
deposit by	MOXOON
deposit date	ITZOPK
deposit on	HMT[OM
deposit receiv	]ONMNK
deposit £	jNMJJF
depot	JMLLQa
depot .	NNMOOY
der	~=e@.R
der .	YMPMON
der betrag	dINJMM
der jahresbeitrag	aMKNML
der rechnungsbetrag	GNM^OP
der vertrag	L^MNOL
dernier	HFLLa^
des	PHFGFu
des eaux	SKLQMY
des tilleul	LRNMOX
description	IPHAKs
description amount	KTLMOX
descuento	LNNN[O
deshkar	NLZTLM
desk	N[PSLI
desk .	ORXNLL
detail	VPRGJW
detail ⏎	MLNOO[
deutsche	MKSNNY
deutschland	NXOOOO
deux	JRL^LN
devolución	OJaJLV
devolver	LOaMON
dezember	_JmAJ?
dezember .	PKcKLJ
dezember ⏎	HWXNOL
dial	JXUMPL
diciembre	KC]WJS
diciembre de	ELYXOO
did	MOOYNN
die	MAXj=S
die lieferung	KMKNaN
die mahnung	HNMcOK
die rechnung	LMKbNK
die wohnung	LSXMON
die überweisung	KL]NNN
diesel	YNKSNK
diesmal	]LQMML
difference	XJXJON
digital	MKNNTX
dinner	K[KMQQ
dir	LN]MON
direct	FFVQP]
direct debit	VIBVSV
direct deposit	CMeNOO
director	RIMLN_
disappear	LSNNXN
disc	LXJ_MF
discharg	VHKTOT
discharge	TFQJM^
discharge summary	OLONOY
disconnection	fLNINI
discount	Z]LHRC
discount ⏎	SWNSOE
dismiss	LNO[OL
disregard	EKItNE
disregard the	FNMdOL
district	YALFHl
district council	NPNMNZ
district ⏎	ZLLMMT
dit	VH]ELT
dit jaar	KMZMNT
dividend	AGuIKO
dividend ⏎	MNaNNM
dl	J^NMNO
do	R[CQ9f
do not	?JNdOT
do noth	F^LQLT
do so	ZOPMKO
dob	KWKJL]
dob ⏎	NQMMNZ
doctor	HVIQMa
document	H^KOLT
doe ⏎	MQNMOY
doen	HQNYNR
does	LS[KMO
does not	BR]PNQ
doesn't	aEPKLX
dog	BUKaSO
dollar	HVLQ]I
domain	NYONOM
don't	Ni[P7G
don't need	MN[NNN
donation	KMLOMa
donc	HPO^MN
done	ZZLWCE
done !	JLZSNP
done ⏎	ZONKNP
donor	OXOQOJ
door	B<ESia
door .	MPGV]H
dos	XILLWP
dose	OIMLNa
dossier	ZKLTNM
double	KHJQfL
down	eN:OQR
down for	YOMQKO
dozen	JLKNeL
dr	Y@KG>w
dr .	dGPCG[
draft	XKQMNR
draw	IJdJaC
drawn	[JOJWK
drink	MMRPZI
driv	G~PKJ5
driv licence	MdNNOC
drive	NaLJSK
driver	P_^IHB
driver license	NZNNNN
driver will	MLZMOQ
driver's	M[NNMO
drop	QJSVAa
dropp	aINRMM
dt	aNNMOF
du	GHRiPE
du décembre	GMYXNN
du janvier	ADGd]S
du val	GLOVNZ
duches	YONNMN
due	x"J~"~
due $	|LGFM?
due .	QQGYNP
due :	WVYLMA
due after	XONMOO
due and	XONSOI
due back	KLMFNh
due before	N[OOOI
due by	[LJXMJ
due date	~:<~G"
due dec	RONXNK
due december	MLL]NO
due dt	bOOLOD
due feb	LLLEMj
due february	KMJ[LV
due for	EP[KPT
due in	FKcBK_
due jan	OKEiMK
due january	UNHaML
due march	PLMQKa
due on	^IUQLG
due to	5NxDKU
due upon	XPOMPM
due £	MO_INO
due ⏎	aAAgER
dues	aDDeJI
dues ⏎	PMNYOL
duration	NYOOOL
during	[MPMNL
dust	HULULW
duty	XTHOLQ
dwell	IdNNOH
décembre	Y7lOQC
décembre .	JEaUIR
défaut	YNNNON
délivré	NXOOOL
délivré le	NXOOOL
démarche	PNYMMO
démarche à	PNYMMO
dépôt	INaMNO
día	TVHOKT
dû	OMPZMM
dû :	INLaON
dürfen	M[PNNL
e	FGDeNa
e .	cGE]OE
e mail	FTURLS
e oe	NMON[M
e ticket	MLMMO_
e transfer	ONJ_OL
ea	KYNRNO
each	xEi2N9
each .	[IVJRI
each ⏎	YPMONN
earliest	MRNMNX
early	:MZObN
early bird	MLJMhH
earn	@^_MIL
earning	@FwHLO
earning deduction	NNXOPM
earning statement	JNbNOJ
easter	HTLMQZ
eat	HQLPK_
eaux	QJKVLY
ec	KLNYMT
education	GRSLTU
ee	?JH]Fm
ee ee	KLN_NM
ee eee	MMOYOO
ee ⏎	JKMaMU
eee	EHKaKa
eee ee	MNOYON
een	O]OGQL
een nieuw	MaNNOL
eerste	HNaMON
effect	G_TONI
effect .	NUTQPH
effect on	NYNOOL
effective	HbOKKR
effectué	KMaLNN
eft	QK]PNI
eftpo	LONZNO
eg	KNbMHP
eg ⏎	LObKIO
eggs	[JMMKU
eigentümerversammlung	XKLOOT
eight	NUYPMF
ein	agCKIA
ein .	XKJNNV
ein aktuell	NXOOOL
ein guthaben	KNZOOO
eine	U^HQT@
eine monat	[NLMON
einen	BZPKZO
einen neuen	NXOOOL
einfach	G[LVNO
eingegangen	LLJeNL
eingegangen .	INM_ON
eingeht	XOMOON
eingeht .	XOMOON
eingezogen	[MJTMM
eingezogen .	XMKTNM
einkommensteuer	SMZLNL
einlösbar	GhJMNL
either	JYKNMW
el	XZLUEH
el .	OYLSNK
el ascensor	YOMNON
el de	O_QSGH
el recibo	XIJ[NM
election	GIKNMj
electoral	NLNOOY
electricity	ZMPAOZ
electricity bill	YNMLOP
elle	P^JQLK
elphin	[MNNOM
elphin ⏎	XMOOON
em	JOOaOM
embassy	YOKTOK
embassy of	ZOKUOH
emeka	KYLKLY
emergency	aOOMNH
emi	aMISOL
emil	fPQGMF
emp	MNZNOO
employ	NMQNNX
employee	=>~FJT
employee :	GK]MOU
employee name	LM^NOL
employee no	NN[NPK
employee's	LLNNO]
employer	8MPWIi
employer contribution	LNQNOY
employer has	OLMOPZ
employer's	MNOOOX
employment	LTGLMa
employment ⏎	NMMOOZ
empty	KfJQMG
empty .	LZOOOM
en	S[PIY?
en el	JL]MNQ
en la	SMWYMD
en met	T^IIUH
en su	XJLUNN
en zona	XONNON
en ⏎	MOXPPM
enclos	GUTRKS
encore	XQNLNN
end	a}D4M=
end date	JYPNOQ
end of	[eIGKF
end on	PbKNMH
ended	HNUUNQ
endet	D^@DoJ
endet somit	M^MNOL
ending	QlIB>[
ending .	ZQKJNR
ending balance	GNKMOe
ending on	XUMNLM
ending ⏎	IYQTKN
endorsement	LaNNNN
ends	2y<?zA
ends january	OOOOZJ
ends nov	OaOOIN
ends on	LZNORK
energy	]WQFKJ
enero	[8YKUU
enero .	JF]HQZ
enero al	MMNNaM
enero de	ZEWVNE
enero y	MLNORY
enfant	YMMSOL
enfant :	YMMSOL
engagement	ONMNZM
engine	RZOMOJ
engineer	=SKLNj
engineer :	KNNSPX
english	PINKO_
enjoy	N[MXJH
enjoy the	TJOXNL
enough	[NQION
enough in	ZONMOM
enter	OTJaMK
entitl to	JTXMNP
entitlement	NaKNNO
entre	MMXKMV
entri	XTJKJU
entrichten	aMLONM
envelope	ZJWLML
equipment	KSNLN[
er	KNFYL[
er janvier	ZMLQNN
erfolgt	MIdLMM
erfolgt bis	KL]NNO
ergibt sich	ZMPMOL
erhalten	6@iiPH
erhalten sie	GMdNOK
erhoben	]LKMOP
erledigt	KLQ_NK
erledigt .	JNR[NM
erreur	WJLXNM
erreur de	ZLMRNM
error	DPNaLU
erstattung	HLaNON
es	<MOTJk
es ihnen	MNYOON
es ⏎	MPNNOX
escrow	JOZPON
escuela	QMMYON
essensgeld	]NLNOM
essential	ONPPKX
est	E<XoIO
est donc	JNKaNO
estacionar	YOMNOO
estacionar en	YOMNOO
estate	QLZOLO
estate of	MK^LNP
estimada	LWNZMI
estimado	KYXRNE
estimado vecino	XRMNOM
estimat	TVQGMQ
estimate	QLMMOZ
et	KXSULJ
etwa	KR^MMK
eur	~"sN43
eur .	WH_MOF
eur ⏎	~:eD<?
eure	YMTNMJ
euro	vBMVP5
euro .	_EUMWD
even	UFESNa
event	LKVMYM
every	/[@M{N
every month	NZNQMK
everybody	PORLJY
everyone	MYMOSK
everyth	INNLaS
ewan	INUNMY
exactly	MLNRPX
exam	ZMKPLQ
examination	XFRFN]
example	FcKJOS
example ⏎	IaMMOR
exception	bHNPMJ
exces	NRcJLF
exchang	NNOYNO
exchange	FMJS[U
excit	XNSNNK
executor	IMYROP
exigible	aNMLON
exigible le	XONNOO
exit	LXNMNS
exit fee	MXOOON
exp	F]PJWL
expect	CIzBHP
expens	LSaINJ
expens claim	LOXNPO
experience	M[NSPG
expir	?~26r+
expir :	I[MMaG
expir on	IsFJMG
expir ⏎	HZLMaI
expiration	JaMKSJ
expire	>~FGVA
expire le	ITMM[N
expiry	?~GJI"
expiry date	JtMLM<
expiry ⏎	N^OOOH
expo	NMOOXN
export	GPbLNM
extend	GqKMMD
extend .	KYOPPN
extend it	L[NOOM
extension	OcPKNG
extension .	XSNNOK
extra	2JZTdR
extra .	LNOO[L
extraction	QNLZNL
eye	MHKLMg
eyes	QaOMME
f	7k;Z<m
f .	ZJNZNF
f ⏎	DTIZKY
fa	HPNPN]
fact	LNNON[
facture	XFCqEH
facture du	ZNJQNN
facture n	XLLXNJ
factuur	PMIaLM
fahrzeug	L[NNON
fahrzeug :	L[NNON
fail	iRNKKB
fail which	^SLMOF
fair	GLZMOX
faire parvenir	ZNNMON
fait	JQJQQY
fall	mAFRPI
fall away	KSNXOM
fall due	aMKLOK
fall on	]IOMSL
fall to	YNMOOM
famili	^KLLIV
famili ⏎	MLOOM]
familie	Z_RHJC
familienkasse	LMaNOJ
family	XULST@
fare	QDKYWO
fast	G[KKNZ
father	VILNOY
father's	PDNQO_
father's name	NFORO]
fault	HXK[NM
favour	HQaOOM
fax	ELLUMa
fax :	GLMUNa
fay	OXPQOJ
fay ⏎	OXPQOJ
fe	JKNUNZ
feb	aQ;9kP
feb .	H[JOJZ
feb ?	aOMNMM
feb and	UNQIaG
feb at	NMOONX
feb please	ZONMOM
feb thru	PMONXM
feb to	KJVMZO
feb ⏎	eVKD_7
febrero	SSOG_E
febrero .	SQLKNX
febrero de	OTMNc@
februar	OLK@iQ
februar .	KUNLYM
februar und	MKMObK
februari	?QJCqQ
februari .	OaQLML
februari ⏎	TMJL[N
february	U2GFp]
february .	CVn=VF
february :	SEQPL[
february ;	OPNLNY
february ?	XPLNMO
february am	LMNON]
february and	IHLOlH
february at	M@RKHm
february between	NLOOOY
february from	TIOOMY
february has	MNNYOO
february is	NQMZNM
february or	_OKNML
february to	OJMK[U
february £	XMOTOH
february ⏎	fK=LNX
fecha	WGGTJ]
fecha de	XHJIMa
fed	LMaNON
federal	KGMKNh
federal income	LNONOZ
fee	~+>|X"
fee $	iJFRJI
fee .	XIFRXO
fee due	JOT_NG
fee is	_JKQPK
fee of	eMPRL@
fee receipt	MOOYPM
fee waiv	JNS[ML
fee £	YKRNNM
fee ⏎	CMX[UH
fees	~?BU>B
fees $	XPLSMK
fees for	aMMUMH
fees ⏎	[LLSOL
fehlt	YNMOON
fell	^OLMNL
fell due	YMNOPM
fence	TR^PN=
fence weld	XPYLOC
ferry	QYQNNI
festgesetzt	VLYLNJ
fetch	MTMJOZ
fetch it	LMPNPX
fibre	MGNOaR
fiet	FQRNaN
file	XmBFGK
file .	YPLNON
filed	OLNNOZ
filing	aLOKNM
fill	FJLKSg
fill in	JLUNNY
fils	HRSONU
filter	IOOGOd
fin	DvOEY:
fin de	KXVMOL
fin le	JWLMaJ
fin ⏎	O[OOOI
final	Z6WgKH
final bill	FNO[OR
final day	MMNOYQ
final demand	RNKXOM
final payment	XMLSOM
financ	KMNPPY
finance	^RRDML
finance ⏎	YKRPNL
finanzamt	PLYKNQ
finch	SOKLOX
find	MGVPQU
find a	HNSORW
findet	LMSNOX
findet am	LMSNOX
fine	}@3gBF
fine $	MON[NN
finger	YJPPOO
finish	<w<MbA
finish on	MhILNH
fire	MTMNJ[
firearm	N[NOOK
first	N&n'og
first aid	NYNONM
first deposit	HO_OOL
first month	RHRNaK
first of	]OLMNM
first one	XPNOOL
first part	ONOMPY
first payment	MKcKNL
first three	OMOOYN
fish	KOOMN[
fit	X[MPNB
fitnes	NaNQQF
fitt	HIAPnP
five	IiXJ@L
five year	HgMNMI
fixed	UnFFLD
fixed rate	IXMORP
fixed term	LZOPPK
fjord	MONO[L
fk	MN[NOM
flat	L_U>OS
flight	LFXEQa
flood	FOVNMY
floor	FOPLKc
flu	KNMKNa
fly	EjKQJK
flyer	MPOOYM
flying	QOMNXN
folio	HLQSOY
follow	fGD[CQ
fond	^MKJNQ
fond er	XONMOO
food	LVAVLa
for	IQ69~P
for $	9QZPgE
for %	LKNNaL
for .	eJJMKO
for :	I_M]KB
for a	@_CK^V
for an	MLMNN^
for another	UaMNMH
for anyone	KNOOaM
for by	HMP]KR
for days	IUML^K
for delivery	EMNUZQ
for february	MJJaNP
for has	NNPYNL
for information	LKMMO_
for is	[NOONK
for it	UDnJIF
for jan	XJWPJM
for january	XHH[NP
for jury	LMOOOZ
for month	NaLLUJ
for new	JSNNZN
for on	LMKMgG
for one	LXLQTL
for paying	FON_OO
for payment	^IG_LF
for that	HNRTNV
for the	a;ZN?_
for this	MZWIPI
for those	MLQNNZ
for twelve	LYSOMM
for two	>~RIH7
for week	MROLOX
for work	J_XKOE
for you	aJfDDF
for your	fK>HJ_
for £	FQAM}>
force	L_LNNL
force until	NYOOOL
foreign	L^NOOL
forfaitaire	XONNNN
forfeit	XTNNNI
forget	BTJcLR
forget the	MNNYPO
forgiven	IOLaNM
form	<DN?@~
fortnight	XQTILM
forward	JHSSLa
forward ⏎	LNNNOZ
found	TaMTNA
four	IUXMPM
four week	SOaNLH
four ⏎	NOOMLa
foyer	YNNNON
fr	ELMLNh
france	PLNQNX
france ⏎	PJONOZ
frankfurt	LNONOZ
frau	TXRc@>
frau brandt	MXMRJR
free	"E%%~Y
free .	OOGOUW
free hear	LMNO]M
free of	LMVMLX
free on	IYONLU
free to	E]LNZI
free ⏎	NKKMfI
fresh	L]ROMJ
freya	^MMNLM
fri	GFAbCl
fri dec	QMLOM[
fri jan	NMKPM]
friday	YDtD?K
friday february	NN]NNJ
fridge	FLRMNb
friend	INERkG
friend of	IIITbO
frist	aVGPLH
fristgerecht	RZNNOH
from	'b7+~r
from $	ILLNcO
from :	FaQYJF
from am	KMNNO]
from april	EaQMJX
from date	MMNOPX
from december	[NLFQU
from february	IP@MZa
from january	LSWBZM
from march	TBMMMc
from midnight	NLNNOZ
from november	HL]RMP
from pm	LMNONa
from r	MOOO[J
from the	^VAGGa
from then	N[NOOL
from to	Q^IHRN
from us	UHTMOS
from you	ZXFOLM
from your	s[8YB?
from £	:WIQrB
from ⏎	K[MNKS
front	aOUFIR
front back	ZOMMOO
fuel	SLQL[I
ful	NLNPOX
full	HVJgGK
full .	HQLSOX
full amount	ZONMLO
full by	XNONQL
fully	AMMkSG
fully paid	IPOaMK
fully settl	KOOZPM
fund	^LeC?N
fund $	[ONNNL
fund ⏎	HJaNLS
funeral	YLIXPJ
funeral director	[NKOON
further	YKG]HP
further notice	XMNLMT
fällig	^@Ee=Z
fällig .	XXHLNM
fällig am	_CKbGI
fälligkeit	NNI[NR
février	UX1:i_
février .	J^?JP_
février à	RIMMN]
für	kZL:NF
für ausbildungsförderung	NMYNON
für das	]RJNNL
für die	ZNPJLQ
für ihr	KM_NOK
für sie	KXMNOR
g	ANERRh
g ⏎	GLQRO[
g'day	HXSNQM
gafa	MLNN^M
gal	fKJJOK
galette	JKHUaR
game	Q]LLUE
garage	QTHSIW
garantie	FdXJLH
gas	PX>QM[
gas safety	N]MMNM
gate	]]OEJG
gate .	WXSIKJ
gave	EVYNNO
gave on	NNNOOX
gave you	MYOOOM
gb	LbNGVH
gb ⏎	N[NOOL
gd	NOOOMX
geachte	ZPPILQ
geben	[OKMNP
gebühr	aMLMNO
gebührenbescheid	]NLMON
geehrte	DP[SHW
geehrte frau	DO_TIQ
geehrter	VZLNJL
geehrter herr	VZLNJL
geeta	MOONPX
gegen	]MPMTF
gegenstandslo	QMMZOL
gegenstandslo .	QMMZOL
geht	XNQMOL
geld	aIPPNJ
geldig	EcJKZI
geldig tot	F[KL[L
gemeindesteuern	YLUNOH
gemeindesteuern ⏎	YLUNOH
general	>aHRQW
generat	TRMVOH
generat receipt	NMOZPK
genoeg	XULMNL
gent	ONM[MO
gern	PXMNOM
gesamt	]MKLNO
gesamt €	^NLLNN
geschlossen	SKMNNX
geschlossen .	SKMNNX
get	<3o=~4
get $	HMYOUN
get a	JLPQ_I
get in	LMTOJZ
get it	[PNMNM
get the	MPSLYK
get £	HIaNVO
gets	qGHJMH
gett	FXSLUN
gezahlt	MMaMKN
gibt	LLKMXX
gibt es	JOMNXT
gift	3~Aa=G
gift card	BcPTKL
gift voucher	JhKMIM
girl	[II_KI
girl hostel	SMLXOM
giro	YNLNOP
give	KmFGLO
give blood	NNOONX
give you	ZJPHaH
given	ae>DML
given name	MgNMNC
giving	HOaLTM
go	qO%M^O
go !	WNFXNN
go ahead	JOMXVM
go out	KNMMSY
go to	MFNQKb
goes	PCuHNB
goes back	HPWL^H
goes to	lCZJKA
going	CaaNZ:
going back	KNaONN
gold	ZONORG
golf	NaLSMJ
gone	AhQQSB
gone ⏎	KOYNQN
good	3~@UP?
good for	GaMMTJ
good news	OLXTLM
good order	OOOKPX
good sold	MNO^OI
good through	IWMRYH
good until	JjLJLK
got	@NVjAQ
got it	SKLZNM
got your	INPXMT
government	CVKXOU
government of	KZLPNQ
graag	YNKMNT
grab	IUML[N
grace	gMKHLN
grace .	ZJONPO
grade	bMUMLC
grant	<fmFO<
grant .	PYLNNO
grateful	ZNMNOM
grati	>QKItI
gratuite	ILNMU[
green	P]FUOH
grey	FORTMW
groet	K[SNNL
groetj	TLKMKa
gros	HGuJJI
gros earning	NNXOPM
gros pay	KN_NOK
ground	aJGHOa
ground rent	cKLMML
group	RQHMK^
group ⏎	ZJLMOT
grove	LMNOQX
grower	JN^NNN
growth	MOMNOZ
grundschule	PMMNNZ
grundschule am	KNNOOa
gruß	OaIMNK
gruß ⏎	MaMNOM
grüße	KXLUNN
gst	V<D~Q,
gst %	OPMaNE
gst :	MMN_OI
gst id	MNNbNG
gst no	PNOZOJ
gst reg	NNNZON
gst summary	KMNdNI
gst ⏎	SFLaQN
gstin	MPOLPX
guarante	IXNRLS
guarantee	LjLMDM
gunsten	OK^MNL
guten	OTOXLI
guten tag	OTOXLI
guthaben	4JsXLK
guthaben von	KNZOOO
guthaben €	FNUaNN
gutschrift	GIgMMP
gutter	JNKQ^N
guy	XQNOOL
gwen	MMSMMX
gym	QNMMaK
gültig	@tEHVI
gültig bis	L]LMUI
gültig vom	I_LMTL
gültigkeit	L^LMOO
gültigkeit .	LZMNOP
h	b+MX@n
h .	VFPLI_
h à	NLMMM_
h ⏎	PCNEIp
ha	EGbYML
haben	LaWQIC
haben sie	LN]MNN
haben wir	PZKQNK
hacer	KM[QOM
hacer nada	KM[QOM
had	WU=PQV
hair	UXOONH
halben	LNMNaI
halben prei	LNMNaI
half	~4BHq*
half $	XOONOM
half off	MNOOZM
half price	NMJIkF
half year	]KLMNQ
hall	STOAEd
hall ⏎	^TLMKJ
hallo	QaURHA
hamburg	NMONPX
hand	aTOJAQ
hand it	JR^NLK
hand over	XMPONN
hand your	MYRNOK
hang	HTPTNQ
happen	dMJKNM
happy	WgTJ7N
happy .	YMNOON
happy to	XOOPNM
harbour	L_JRRG
has	JLW~*I
has a	JHQNP_
has arriv	MLYROL
has been	79W~@M
has not	YPPJOO
has to	jXEJJE
hasn't	_XKKKH
hasta	[^HGTD
hasta el	W[KIRG
hat	ZGWaHD
hat sich	RNMZNL
hate	NZMOPL
hausverwaltung	RHcKMK
haute	N[ONOL
have	[hAJ>S
have .	NNXOOM
have a	[LFSMU
have been	8MSiUK
have cancell	LNNYPN
have coverage	MXMPPN
have gone	MXOOOM
have it	NXTKLP
have left	MaMNOM
have not	XMNOOO
have noth	IOQYPN
have paid	ONXJNS
have receiv	NJYNNS
have the	OP[ION
have this	YQNMNL
have to	R[KQNH
have two	LMOOYP
have you	ONNOXN
have your	_IKLQP
have £	NMQNNX
haven't	YbEKLJ
haven't paid	XNNOOM
he	VF]RFO
head	WUKUNF
head up	N]NNLM
health	IZOCDf
health form	OLNONZ
health insurance	OZONOJ
hear	D[EQUU
hear test	NMOOXN
heat	ILYPTO
hebt	NWNXMI
hecho	XONNON
hecho :	XONNON
hectar	OOZIPO
held	E>VGa_
held in	MJMOUX
held on	ILRMQa
hello	FVdLAR
help	[PPGPO
hendrick	INZLOV
hendrick ranch	JOaLOP
her	YUHPKO
here	kJRBSC
here .	XPPJRL
here by	_MLNNL
here's	_BQK]F
hereby	LGLMNf
herr	TpWEA?
herrn	HQLWOT
het	aSQC@X
het bedrag	RL]KNL
het niet	XNNNOO
heur	XNNNOO
hey	Q^MRNC
hgt	NYONNM
hi	rTWM*M
hi all	ZQONMK
hi margaret	POKXPO
hi tanvi	]KMOMO
hiermit	PZKMNO
high	NJILW]
hill	ZGFMTW
him	ZJQLKS
hinge	XNNNMQ
hire	kaGCMB
hire £	eNLJMK
his	VRJ]GI
hm	LMOOOZ
ho	LXNTKN
hoeft	CJScMQ
hoekstra	LYJYMK
hoekstra ⏎	IYKZMK
hof	TPMOXJ
hold	TBXTMQ
hold a	NPMYOM
hold for	MONOOY
hold your	^OONNH
holder	GdaADN
holder :	NdQKLE
holder ⏎	JK]OMR
holder's signature	OXPOPJ
holiday	NBpILL
hollow	XNPPMM
holloway	NXQNPK
home	cD?LUY
home .	PITMLY
home and	XOOOOM
home ⏎	^OKMLO
homeowner	PVNOYC
hon	ZQLPLL
hon .	[QLPLL
hospital	N>BgDh
hospital ⏎	[DGRK]
host	RZMMNL
hot	JYRNPM
hotel	JP_QNH
hotel ⏎	QMUGSS
hour	GPc?K]
hour of	PTSNSH
hour ⏎	YMPMON
hous	PNfFPF
house	PRLM[J
house .	MPLQXN
house is	LOLZOP
household	QHQJM_
householder	LLOOYR
householder ⏎	MMOPZM
how	ZLTJHT
how we	MNOOOX
hr	@WgDKS
hr shar	LXQOON
hrs	OMXJMV
hrs ⏎	PLYLNQ
hugo	LKUMOX
hundr	HKRaLS
hurry	SKKM^K
husband	MXOOOM
hydro	YNLPON
höhe	KN]NOM
höhe von	KN]NOM
i	yaXE+>
i am	FOVONX
i can't	XPOONL
i come	[LMNON
i need	ZONOOK
i owe	FOaMNO
i'd	bOMLLK
i'll	NBoHMK
i'll put	LM[OOO
i'm	]MbQBA
i've	]QKVHI
ib ⏎	O[QOOG
iban	UGSGNa
iban :	QNNLOX
ich	fUGIJL
ich den	M^MNOL
id	3TNNFx
id :	>FOQLo
id card	PXONOL
id ⏎	HXRQMP
identification	KQLLM_
identity	LPMMNa
identity card	OLONNZ
if	sc""jr
if it	MRaNKM
if it's	SYNMNK
if not	YKKKaK
if paid	^MLMNN
if the	]ZIPIG
if this	fHHLMQ
if we	OaMKNO
if you	/a?-yl
if you'd	JMPLO]
if you're	aPKLJO
ifs	OOOPXL
ignore	DLKrNF
ignore the	@NMiOM
ihnen	=CrROM
ihnen bis	GMdLNN
ihnen wird	aMMNOM
ihnen €	IM^NOO
ihr	.yn?AJ
ihr konto	ELiMMM
ihr personalauswei	NXOOOL
ihre	<m[P>N
ihre kündigung	MZNOOM
ihre zahlung	QNLXON
ihrem	QH^HTM
ihrem antrag	MNXOOO
ihrem konto	^IVMMJ
ihren gunsten	IM_NON
ihrer	>^VaPC
il	VaSEKF
im	NSNB[U
immigration	PKLKO_
immunisation	NNOOOX
imogen	KRXOON
impayé	YNNNNN
important	QPLLNY
importe	^GQTJK
importe :	YNRLNM
in	NIU@Ki
in !	PMZMOM
in .	VELOUU
in a	TNIVXG
in accordance	LMOOOY
in advance	cQKOME
in an	XNNOQM
in and	XVISNH
in arrear	]LKNOO
in by	eKCPTJ
in credit	JH]ZNJ
in de	GRHTXR
in die	OYLNNQ
in effect	OXPPPJ
in england	KOOOPX
in error	MORYOJ
in for	PTOMHX
in force	MaMNNK
in full	EVJpFF
in good	UMMKNX
in höhe	KN]NOM
in ihrem	NMNOPX
in january	YMINQQ
in my	ZNKMMS
in on	BELiQR
in one	_OLQLJ
in our	ULYJMN
in the	M8OCVs
in touch	MOXOON
in writ	IUMNNZ
in yet	XQNNMN
in your	"d~<f4
in ⏎	VMKMG_
inc	LEOKX^
inc .	PHPKN_
inc gst	LNOPYO
incl	YILZRE
includ	QZHQZC
includ .	RSRKYF
includ in	NPSWOH
inclusive	IOMcNJ
inclusive of	MOOYON
income	LATJKj
income tax	HFMONh
income ⏎	MLONO[
increase	IPYNNS
india	MLNMO]
india ⏎	NNNNOY
ine	JQNKO]
infirmary	NKOOOY
info	JSNPMX
information	@@DIK~
information .	OKNPOX
information only	LNNQPX
information ⏎	LHKJNi
infringement	OML]OL
infringement ⏎	MNMaON
inkl	PKMNOa
inkl .	PKMNOa
innerhalb	XNMNOQ
innert	YLUNOH
innert tagen	YLUNOH
ins	NOQLYM
inside	JYJYSG
inspect	EVQQMW
inspection	I^QIIW
install	NVML[H
installment	jLCQMH
installment $	ZOHTNN
instalment	~46pG7
instalment is	YNMOPN
instalment of	UGGhPF
instalment ⏎	[ONMNM
instead	BLSSUX
instruct	]MNKOM
instruction	J[QRMK
instrument	OLOOPY
insur	F~IEP;
insur :	I_LNOO
insurance	>~K8IJ
insurance :	NXOOPL
insurance and	NNMOPY
insurance company	LaMNOO
insurance ⏎	BrWIIB
insurer	LcDXMH
interest	qKg.BN
interest .	XMNONO
interest added	LONMO[
interest of	XMSNOL
interest paid	MNONPX
interest payable	LNXOOO
interest runs	[NKOON
interim	PNaNMK
interim dividend	LN]NNM
interruption	MLNNOa
interruption ⏎	MLOOOY
interviewer	MKNOO[
into	BYnAKJ
into your	?MqLMK
inv	ZHJhIC
inv no	MNOXOP
inv ⏎	bNJONI
investment	JNKNSa
investor	LNaOMN
investor ⏎	LNaOMM
invitation	PLMNaM
invoice	~.,~<0
invoice date	oPI:NO
invoice due	FNMiNH
invoice for	aMLSNJ
invoice no	aKKJNU
invoice number	RNNIO[
invoice ⏎	|E?PGI
inès ⏎	LRXMNN
irs	PMMOOX
is	_g[P"l
is $	TTXKOE
is .	PIPML_
is about	NZOOOK
is all	ROKYNN
is an	KTMNNX
is at	[MLNSK
is attach	KQPYNL
is being	FL^LSP
is book	MQLMNa
is cancell	LNNZOO
is clear	XONNOM
is clos	CNKaOU
is december	YONOOM
is due	KLh2Gi
is february	]NNKKQ
is for	OMMNOZ
is free	KCMLWc
is fully	ION^OM
is going	PQ[NMI
is good	HdMNML
is in	HRWQQM
is lost	N[LNNO
is nearly	O[QNMJ
is necessary	LONXPO
is need	MNRYOJ
is no	INYNMT
is not	BQR_LQ
is noth	ENZTOP
is now	MGObMM
is on	NGXEaM
is only	O[NNMN
is over	MaNNNI
is payable	BIVQKc
is r	VMLXOJ
is ready	UFKNO]
is receiv	ZMMNOO
is still	ZRNLMM
is the	IaNOMR
is to	Z>QPK[
is up	LaJWPG
is valid	I]NTNJ
is withdrawn	LNM]OM
is your	9WgJTJ
is £	{BHGJJ
is €	cKJNNK
is ⏎	TJMNNY
island	OLNNYO
isn't	RQYDLT
isn't a	MNNMN[
isn't there	FO^OON
iss	NZONNN
issu	FoRHOA
issu .	NMMZON
issu for	ISNNXO
issu in	NUOYOF
issue	UuA?LJ
issue date	VaMJND
issue ⏎	O_NMOH
ist	R]Jy58
ist am	VMDaLL
ist bis	PZOMNL
ist damit	JNSYON
ist nicht	GWHbNJ
it	~y}2"3
it .	HgKUHJ
it and	XQQNLK
it back	@YYRMO
it by	[FW@Ec
it can	JQQMZM
it does	IPYOON
it february	ZNNOOL
it for	KYOGSR
it goes	OO^LLM
it in	OTUUHJ
it is	NQOEO^
it isn't	ERbMNK
it on	MIjRJD
it should	NMZOOO
it so	XOMOOO
it through	ZOMMNO
it to	]MVOGK
it up	XNSLLO
it was	PHJ_KU
it with	TOYMNI
it'll	LD^SSL
it'll be	QHdJRH
it's	UsI@NA
it's good	NNOPXO
it's the	MYNOLQ
item	KKWdCL
its	?^cJDS
its end	NXOONM
its way	NPjIMB
its ⏎	KNNNN^
itself	[QIPLO
iva	INMVNX
iva %	DOOWOY
jaar	IN_KMR
jab	KOLPNa
jahr	SZJJJU
jahr .	JaMNOP
jahresbeitrag	mJILKH
jahresbeitrag von	]MNOML
jalan	DGI~K=
jan	l'O}(Y
jan .	aJ[EEN
jan :	PIKUNY
jan and	IJOYWN
jan is	NPNYOM
jan jan	LO[KKT
jan mar	[NOMOM
jan so	MIL]NS
jan to	NKOM]N
jan £	MNNXQN
jan ⏎	YOLaHD
januar	Z-VKgQ
januar auf	NMZONN
januar ⏎	MONOXO
januari	BAZE]a
januari .	GQXWML
januari op	HNaLNN
january	U"Q[bw
january .	YG[LIQ
january ?	aNMLKN
january am	LNNONa
january and	DHHLjU
january at	LOLMSY
january between	KLROOY
january for	MRRMYJ
january has	JQNaOM
january if	TNMNLX
january in	TMMKMY
january january	LOOONZ
january so	THFT[N
january the	PJKTLa
january to	>OROaV
january won't	LOMYPO
january ⏎	BKOJOl
janvier	H3Df[a
janvier .	LQMcGM
janvier au	JJLJ_W
janvier ⏎	]LGLPT
jaya	KMN_NL
jaya ⏎	NOO[OK
je	:i[GDW
jeder	LMNOYQ
jl	NLOJPa
jln	NOOXOM
joe	YPMONN
john	DMMMNg
john smith	IPPMOZ
join	;EPItS
join fee	MJNNcK
jon	NOONOX
jour	TMHNYQ
juan	MONNOY
judgment	MNNaOM
juin	MYOONN
jul	ZGPJMW
jullie	LRMNMZ
july	dRRF>S
july .	aIKMLS
july to	XLVPMJ
jun	TcKGHN
june	AP@6R~
june .	ITGG[Y
june ⏎	JMIHMk
juni	FUKM[Q
junior	aLNRMG
juror	GMTNO[
jury	EKYMNa
jury service	JLSNOY
jusqu'au	LQ<>uT
jusqu'au .	PMMMQX
jusqu'au décembre	PMKMaL
jusqu'au janvier	MOMM^L
just	=aEYaI
just £	KOOOZN
k	9wNR=T
k ⏎	FjTMIF
kaap	XPMMNO
kaap mutual	XPMMNO
kan	aVIKMK
kann	[KNMMR
karte	IYLVRK
kassenzeichen	aMLMOK
kassenzeichen ⏎	aMMMOM
kaution	NM]LNM
kaution von	PNYMON
keep	js8??M
keep it	Y]JNJH
keep you	NYQONL
kein	XOSLPJ
keine	HVLRPT
kennzeichen	XNNNOP
ker voaz	XNMLNS
kestrel	MRVTNH
key	RUHLPT
keys	ScIWK>
keys on	LXOPON
kg	=QQVaI
kg ⏎	ENVXTK
kia	GTRQWK
kia ora	HRRQWL
kid	XPOONL
kids	IMHVbK
kind	NW[KKJ
kinderen	PILMUX
kindergeld	ENgNLL
kindertagesstätte	[NNOOK
kindly	wPFIGC
kindly let	[MNMOM
kit	HOOXSO
kita	[SJMNK
kitchen	GWQP]D
kkk	KNNNO[
kl	aQIUMI
kl ⏎	YVLSNE
km	iKKPIH
km h	bLLSMG
knock	XPNMSK
know	JUKGGg
know by	BNLNJl
ko	NXOPLN
kombi	M_NNOI
komen	LLMMKc
kommt	GQdKJO
konto	U;~B@E
konto .	MHlKLH
kontoauszug	MLNNO^
kosten €	XNPMON
kowalchuk	FT[_L@
kowalchuk m	OOYNOL
kowalchuk ⏎	PTI^LI
kowalczyk	OP^JLM
kowalska	OXOOOL
kowhai	LONLP[
krankenkasse	OHaKNO
krijgt	9JbMVV
ksh	~3WaY"
ksh .	SKLaSG
ksh ⏎	mFPMV9
kt	OZPNOJ
kuala	KMN]ON
kuala lumpur	MNOaOL
kunt	UXMMNK
kw	LKLQZR
kwabena	LNOOOX
kwame	SNVHOR
kwh	aOMFSK
kwh ⏎	[MMPNL
können	FcLQLN
können sie	DaNRMO
kündigen	M]MNNL
kündigen .	M]MNNL
kündigung	CrFPLJ
l	IPNKDk
l .	HLYXNN
l ⏎	RTJJMY
l'échéance	NMN[OM
la	W^LP3[
la cuenta	NNaMOL
la galette	XMNLVK
la haute	N[ONOL
la somme	NLN_NJ
laat	KLMNLb
lab	OPNMOX
labor	PONJN[
ladle	KYNNVI
ladle ⏎	KYNNVI
lads	XMKNMU
lakeshore	OLQMMY
lamp	JMYNHZ
lancaster	MOKNP[
land	EOSYFZ
landlord	8m[PHG
landlord and	JXSOOL
landlord's	M]MMNM
lane	PBJKJp
lane surgery	MNOOOX
lane ⏎	NIPNMa
lang	FXJN_K
lange	GYNVOM
laps	TiJJMB
laps on	PXMOPK
lapse	NmMILD
laptop	ROLQaF
larch	KZMRQJ
large print	MNOOMX
las	VGKDMg
last	_a"cK^
last date	hJKNMG
last day	CUWGcH
last one	VLMXMM
last time	OOKYNN
last will	KNOPPY
last year	]OLLKQ
last year's	KQNMK]
lastschrift	aMLONN
late	l8TRHN
late fee	[NKWMI
late payment	[OONOJ
later	{PT?@B
later than	y@X?FI
latest	tAOGIL
latest .	aIVMLL
laundry	FWONMZ
laut	RLYMNN
lave	IXLL^I
lave vaisselle	LOMM_L
law	UaQKLG
lawn	HOK[UN
ld	JQNMO[
le	RT]W=I
le avril	PYSLMK
le compte	XONNOM
le décembre	bCWPFN
le er	aKKOMM
le février	US9DfT
le janvier	HCTTFg
le mars	M^QIMN
le virement	HNaNOO
le ⏎	ATWRHZ
leaflet	NNOOXN
learn	SJJJaN
learn to	NNOOXM
leas	NXOOOM
lease	A~IKIC
lease agreement	JZOOON
lease term	LXPPPM
leav your	[RIMNN
leave	Z^aJ;G
leave begin	NJaOON
leave it	_MTMKH
leave to	LRMXON
leave us	JQaNMN
leclerc	_YFNJJ
leclerc ⏎	QZKSMK
ledger	PMOYOL
left	O~?NF/
left .	N[JKWK
left :	JfMKML
left for	ZOMNON
left on	JaOPNL
left to	DPKbNQ
left your	XOKPPO
left ⏎	JlKMLE
legal	SKNKM]
legen	HbLNNM
leider	TaJMNK
leider nicht	MZNOOM
lend	KYMNOR
lender	KRLNN[
leo	XMNOOO
les	gKDGPS
lesen	KMKNaN
less	WE_Ha=
less deposit	XOMNOO
less than	ETVMUO
lesson	WMFOaJ
let	LaJE<j
let it	RPHMLa
let us	SKXKKU
let you	N[NONK
let's	ZONNNL
lets	JcQNMG
lets you	MZOOOM
lett	K_OONJ
letter	N>:lLb
letter .	VLHKQ[
letter of	LNMYOP
lettre	PXNNOL
letzte	aNLNON
letzte frist	aNLNON
level	KRNNK[
levy	oHG_H<
levy statement	ZOOQOH
liability	SaOON@
liability $	M[OOOJ
liable	ZPNNOJ
library	XJFYIV
library ⏎	[LNPMM
licence	O~7ZC"
licence key	NYOOOL
licence ⏎	VbIOOA
licens	K^LYME
license	QiJIKH
license ⏎	LaMMML
lichtbild	N[NOOK
lichtbild und	N[NOOK
liebe	eSUBCN
liebe frau	PXMOOM
liebe mitglieder	YNNOON
lieber	Df[KKE
lief	MOOONX
lieferung	OMJM_N
liegt	ZQNMMM
lien sale	YNNNOM
lieu	UNGTUN
lieu de	KWMMZK
lieu le	VKLZLL
lift	e<CGNg
lift a	YIOONR
lift ⏎	YJOONR
ligne	]TMJNJ
like	[J4HXf
like .	LNNN]N
like to	MMINJf
limit	YaK>VK
limit ⏎	OPXLON
limite	dNLKOI
linde	XRLNOM
lindenhof	aMISNN
lindgren	IMQNO[
lindqvist	WPLHNW
lindqvist ⏎	MONOPY
line	NLCIWb
link	ZMOKMQ
lion	LILMQa
lisbon	MLSLNX
list	cJ;ORW
list .	YTKVLE
list ⏎	KNNLO^
liste	KNNOO[
little	UHPKXQ
living	FQZMOS
ll	MNNMPY
loan	TG:_Jb
loan .	LNOOOZ
loan a	]MKOON
loan ending	SMHYOO
loan is	JMPaON
loan ⏎	ONXQML
local	ZLKOXI
location	O^NLNK
location :	OYNNOM
lock	X]EMXB
lock in	NSLNZK
locker	K]LNSJ
lockridge	W^RHIG
lodg	[JQTMJ
lodg by	aMLOOM
lodge	O[ONLM
logement	TLMXNM
logistic	PKYMOP
long	XMKRUI
longer	IiBbO<
look	LR]CGa
look at	:aTPOW
look for	MPZMOM
loon	TNXOOG
loopt	MXML^E
los	RLXOKP
loss	M[PMOL
lost	Ml?IJU
lost .	T^JMNH
lot	eBLaND
lot .	OKROZJ
lot ⏎	aLLPLJ
lots	YLKNUM
lovely	XNRNLN
lover	IHNNiJ
lover ⏎	LKNOaL
lower	ZTLLMM
loyer	WKKZNJ
loyer de	[MLQOM
lp	HMZNOS
lp ⏎	JOaLOP
ls	MPMOPX
ltd	gGfAO<
ltd .	XNLLNT
ltd ⏎	YHgFQ@
luca	SPOVOH
luck	IMSYON
lugar	MMNNO[
lump	NNYONO
lumpur	LNN^OK
lunch	RLLNOZ
lyon	HQNPOZ
lyon ⏎	GOORPZ
läuft	CpFKMP
m	NTBVDc
m .	WaDXKF
m k	IONLO_
m pesa	TMaPND
m ⏎	ORZ[HB
ma	QPMLLZ
maand	PNYMNN
maart	QYJKIY
maart .	STMFJa
mac	MLOOOZ
machine	GUKTMW
madam	KZQNRJ
madame	T[MLET
made	8BbaNU
made on	>OVXNV
madrid	NNONOY
madurai	MLPOPX
magistrat	YLLSON
mahnung	SJIeNG
mahnung ⏎	]MMMON
mail	;]yQ@>
mail by	GMYTOP
mail it	PKYMNR
mail to	ZNHTOM
mail ⏎	NOaNNL
main	KZCHLc
main street	NaMMOM
maintain	ZNJOOP
maintain sufficient	]MKNON
maintenance	]FLFL_
mairie	MNJOLa
mairie de	QOKPMX
maison	LKNMaN
make	sQDAHN
make a	RYNOOJ
make sure	]QLLOK
maken	YJSIMS
making	POKMYO
male	PGMKNc
male ⏎	NKOOOZ
malerbetrieb	ZOMNNO
mall	L]NQKM
mam	KUMMLZ
mama	[KULKM
man	aLLCOZ
management	YQLJPP
management ⏎	RUQNRG
manager	IRPOMY
mandat	ZRLMOL
mandir	[SNNOH
manufacturer's	JQNOYO
many	DNK^QS
mar	[X><Xa
mar ⏎	VVGFWP
march	cb""qu
march !	PUKLKY
march .	Hf:FcP
march and	>RTHpE
march at	RIMNM]
march is	JQNZOM
march to	NMJMS[
march ⏎	Mb;AFp
mardi	NLLLN_
margaret	X_G^E@
margaret kowalchuk	KRKZOO
maria	O]OOOH
marine	IYNNNT
marisol	P^MKKO
marisol ochoa	K^MOLO
marri	JNRNNZ
marriage	OIKUOY
mars	^_LDJH
mars .	RaQJMI
martin	HVNMOX
marzo	P]VNLC
marzo de	HbSQND
massage	J_NNQK
master	XLLWNK
mastercard	WKLXOK
match	PK[LPN
maternity	MMfLMG
maternity pay	LJaONN
math	ENTMWV
matter	ZGJVNQ
maturity	HiSMKC
maturity date	L]OOOJ
may	_q"1F|
may .	KlEBWL
may be	a@DJOc
may follow	]NOKOL
may need	OLNMYP
may not	QZNNOI
may ⏎	HJUIMb
mayo	JSMXOO
mayor	KRMMXR
maître	aMLLNM
md	MNNKO^
me	~J%PFL
me by	aIGKUP
me £	XMNNOO
mean	U[ILIQ
medical	KUBLHj
medical center	aMNOOK
medical payment	OXPPPK
medicare	TGPKL^
medicine	OLNPNX
mee	SVLUNG
meer	OPG_NL
meet	d@DEKh
meet :	XOOOOL
meet on	UJLONX
mehr	DWIaNM
mei	SMKPLY
member	RC_;Kf
member :	KJYINZ
member ⏎	ZLNLOP
membership	KkFJEU
membership will	KZNOON
membership ⏎	LYNKLU
mend	OJOKN_
menu	YKLOPR
merchandise	H]LNMS
merci	PBP]HY
merci de	aKNGLY
merry	JMS[NM
mes	ZNKSNL
mese	LNSLaK
message	KSLXNP
met	A^JX[C
met by	GOLaPN
meter	kENMJL
meter .	[NNONL
mevrouw	PUSUFM
mg	HSQLMZ
mh	OZMOOK
midland	MPPNYL
midnight	FXBDjR
midnight .	NLOOOY
midnight on	S]GHUL
miete	SIJLN_
mijn	YKILLZ
mile	IaNJMQ
mileage	JU^ENP
mill	HUUIMY
min	SVGLWM
mind	[PHRMN
minimum	bUFGKQ
minimum payment	[OMMON
minimum term	GaOOLS
ministry	IWYMNL
ministry of	IVYMNM
minorée	[NNNNN
minut	>KMLQl
minut of	JNNOSX
mir	]KNMMP
mise	YMSNOK
miss	GK_RIS
miss the	MOYLRN
mit	?j]OIC
mit ihrer	LQN[NL
mit verwarnungsgeld	^NMNOI
mitgli	QXNNNL
mitglieder	YNNOON
mitglieder ⏎	YNNOON
mithin	YMQNOM
mitzubringen	NYNOOL
mitzubringen sind	NYNOOL
mixed	LMNOaO
mme	KMYSKQ
mn	MONNOZ
mn ⏎	LPOMOX
mo	J_LNON
mo ⏎	M[NNOM
mobile	TNJNG^
mode	LROZOJ
model	KRMKZR
mokoena	aQNOKK
mon	KGMFOm
mon dec	NNNKPZ
mon jan	PLNMMa
monat	kMGKNI
monate	L[PLMO
monatlich	IM]LNR
monday	aIGGQX
monday january	aMMNOM
money	~=XPC:
money by	aJMRNL
money in	ZPKOOM
money on	ZRMNLL
money order	ZNNMON
monsieur	PcJMJL
montant	dIJNKP
montant :	JNSYON
month	d~R"S"
month .	4eUH^L
month and	ZUJLOM
month at	LZLTNL
month end	fGSFNM
month for	KPNN^L
month free	PONOXM
month is	XKWMLL
month of	GWZRMJ
month so	GRYMSM
month to	OXRMIQ
month ⏎	LPPLM[
month's	MKLTNZ
monthly	NNTBGf
monthly rent	HaOOOK
moon	QLNMOY
more	B_WPGR
more .	MXMTML
more than	RKRJOX
morn	XROKSI
mortgage	KbFZHJ
moss	ILSLSX
mother	QHMOTX
mother's name	OJPOPX
motor	LlFPR@
motor insurance	NXOOOL
motorist	NYOOOJ
mount	OOOOXK
move	8_XLLY
move two	JOSOXM
moved	SP[EIT
moved in	YQJNOO
moved out	KO[NPN
mr	[yQF:;
mr .	GPSURN
mr and	RPQUPH
mrs	TFaiH4
ms	QeCQCS
ms a	ZNNNNM
mt	OaOOOG
much	^IJMSN
much .	[OJOON
mulhearne	eUWDHC
mulhearne ⏎	aZPEKJ
multi	LYNONP
multi trip	NXOONM
mum	QaJSKL
municipal	^OOPMF
museum	L^SKQH
music	MLMPL]
muss	[UFOMN
must	~t38O3
must be	p[8KND
must come	NXOOOM
must have	PYOMNN
mustermann	LQNNOX
mutual	RaLHKS
mutuelle	J[ZQJF
mwst	aKRKJM
mwst .	^MSLKL
my	sZ:K:T
my account	[OLOOM
märz	MZHGUU
märz ⏎	KKNOYT
möchten	N_MNOK
möchten sie	NXNOOM
möglich	XQLJNT
möglich .	[LOLOO
n	Kv2X;Y
n a	FNPZOR
n ⏎	WaEPHO
n'est	HaMTNO
nach	eJKMPJ
nachzahlung	PKiJJG
nachzahlung €	SOXMLO
nacimiento	NMONOX
nada	AKXeNJ
nada .	JM[QOM
nairobi	]DSMRM
nairobi ⏎	aGUNOJ
naissance	MaNNOH
namaste	VaLLJK
name	1y8+B~
name :	CUTDHh
name and	OKNNOa
name in	LPNOOX
name ⏎	K]MLNQ
named	NaNNNL
named insur	KaNNOM
nat	MLTLOX
national	JT^JJP
nationality	LgMLNF
natural	_ULKLH
nature	UHSNNS
nd	_HONQK
nd half	YONNNN
ne	Bk@[ES
near	PJSNMX
nearly	KbMKWD
nearly over	NYOPLO
necessary	HNMXTQ
necessary .	KMNXTN
need	Rb:ZGR
need .	DJ[SXK
need a	TVLMa@
need before	NQNYOK
need do	LNONOZ
need it	YMLLNT
need not	HLMbOM
need the	^WJMJJ
need to	;[QQCd
needn't	HKTZNQ
neft	JN[NOP
neft on	MOXOON
negative	NNONNX
neighbour	KBRJgO
neither	]JNOOM
neo	[NMKLR
net	_8~=?6
net pay	DJvKND
net payable	XLSNOL
net to	MOYONO
net ⏎	YLXHLN
netto	NJoKMB
neu	OKJMXW
neue	QZLLNP
neuen	McPKMH
neuer	KITQMZ
neuer saldo	JLMTNa
never came	PXLOOO
new	bX.1fa
new card	L[PQMK
new customer	NMNOaL
new day	MNNNN[
new one	RXOPKK
new rate	MMaONJ
new year	TFKLcK
new york	XOOLOO
new ⏎	KNOOOY
news	HI^[HN
next	PD8bJh
next bill	KQM]NK
next check	JZMVOJ
next clean	IOM^ON
next draw	LOXOOO
next inspection	NLNNNa
next payment	MO[OPK
next ⏎	LNOOO[
nguyen	MXPRNK
ni	NKPNOZ
nibbl	OONKPY
nicht	;a?}>I
nicht .	GHFiNT
nicht mehr	GVLaOL
niet	O[AaCW
niet meer	JQJaNM
niet te	HMXXNM
nieuw	KaMMNL
night	ITLLgC
night ⏎	TTRQNG
nil	7HN~JB
nil .	JOM^PL
nil ⏎	IMQfLH
nl	NPXPPJ
no	*i3uCa
no .	[hWJ5H
no :	NKJjHL
no balance	MONZNO
no change	NZMLSL
no charge	NHSLVU
no exception	bINNMK
no further	PPRYNG
no jalan	MNOYOO
no join	KKNNcK
no later	gF[CJJ
no longer	HaGeJA
no need	HNWQNU
no new	LQYNOM
no obligation	JLMN[T
no payment	KNM]ON
no penalty	KNN[PO
no refund	PaIRNL
no rehearsal	NMOONY
no se	KKMYNU
no tiene	KNSXOM
no ⏎	GVTZKI
nobody will	ITNYOM
noch	tk:AF?
noch bis	KeILSI
nog	XeGIKH
nom	OaNLNJ
nom ⏎	OXOOOK
nome name	LOOOPX
nominat	LOYOPN
nominee	LYNOON
non	ZRMIKS
none	MNE[LZ
noon	PH?Iaa
noon on	QNHP[M
nord	SMXMOK
nord ⏎	QMYNOL
noreen	XOSKJQ
noreen mulhearne	RYNMNL
noreen ⏎	XIWMMO
normal	KBINNo
normal day	MNMOPY
north	PNMLK]
northern	ZJOKMU
nos	GXNWMO
not	Ng3bLJ
not a	>NRVMa
not be	HVE^MR
not been	[NMJNQ
not for	TXMNQI
not in	YMUNLK
not later	]LNMMO
not need	EXTROO
not paid	^MSLNG
not pay	ANNlOI
not returnable	NNOZOM
not taken	L]NOOK
not transferable	N]OONJ
not valid	GSMK^P
not you	HP[OOO
note	Sj7^BL
note cn	LONYON
note ⏎	OOMNOX
noth	"M8~Nd
noth .	CUHVVU
noth and	LXMRMP
noth further	INMZOS
noth is	BPOYMX
noth to	9;UdT_
noth will	JXKVOM
notice	oP8V,g
notice :	PLNNOY
notice no	ZOOOPJ
notice of	WGQKKa
notice ⏎	ZSUDEU
notre	TRKXLK
nous	GhSXEA
nov	TBPZD]
nov $	MOQXOM
nov .	MEQOWV
nov £	aNJKMN
nov ⏎	CTNaIV
november	p.mF7X
november .	AIaNWO
november to	IOZOOO
november ⏎	XNEVFY
novembre	aEO[IH
novembre :	UMJXNN
noviembre	_JJLMT
noviembre de	^NKMNM
now	8Q/|dH
now .	YZKNMH
now clos	KNJ_ON
nr	A_cSEF
nr .	B[dSEG
nr :	UR[NPA
num	LNNQOX
number	GcA"A~
number :	2bF@J|
number of	J[VMNJ
number on	QMaLTG
number ⏎	aMJAK^
numéro	MXNMNR
nur	8W>F~>
nur noch	L[MNUJ
nur €	DMIMiO
nurs	ZZKLNG
nurse	KPPNOY
nursery	NRKYMN
nº ⏎	ZOMMON
nächste	IEQLHm
nötig	HTYNOM
nötig .	HTYNOM
o	WCHNJf
o .	ZFULMR
o'clock	XMOOPM
oat	MNONOX
ob	MLNPNZ
objet :	XQNMOM
obligation	IHKPZY
ochoa	ZYMJIM
ochoa :	_NMLNL
october	QJWDCg
october .	UJQJMY
october ⏎	MKRMM[
oder	_LIMNR
odometer	NKOOOY
oe	DFJ[U[
of	k:la=3
of $	ZP>UNU
of %	[ROMNJ
of :	PVLZMG
of any	JONPOZ
of birth	?gFDJg
of date	MeOMOC
of december	UEPWOP
of employment	MLLOO^
of expiry	KzMLN4
of grace	aLNMOM
of gst	MOO[OL
of india	NLNNO[
of insurance	HlLMNE
of interest	JYNNOR
of issue	L^JFLY
of it	XVQLMJ
of january	RMJRKZ
of join	ONXOPL
of ksh	[KPTOG
of land	NMYIOR
of november	ENWTLV
of nurs	OXOOOL
of one	NJNNaP
of our	KHQOVW
of payment	EQNaNN
of r	aLNROD
of registration	LNONO[
of rs	cGVVM=
of shar	XIUNOL
of social	LPXOPM
of st	XNNOON
of stay	N[OPOJ
of the	@Qm@UL
of these	M[PMOL
of this	MTFMTY
of title	NKPOOX
of us	MK^RKL
of your	VGTSIT
of £	i5RgM<
of €	PHN[OO
of ⏎	UUCJN[
off	5A"N~I
off a	IOMO_L
off and	Q[NONI
off on	LQGPYS
off your	TACScR
off ⏎	HQKWaI
offen	cIEWMK
offen .	ZLJTOM
offence .	NXOOOM
offer	?BKI~>
offer of	NKQOOX
offer to	^SLMNG
offert	MJMMbL
offerte	GPLKaR
office	QYaF5Z
office .	KZMMNS
office clos	YNMONP
office on	IMXWOL
officer	PCKRNc
official	JNMZNS
official receipt	NOOZOL
offre	IMLSYR
oficina	HXULOP
ohne	XbEERK
ohne abzug	fMKKKL
oil	FNLXTU
okafor	LUINOZ
okonjo	KYPPON
okonjo ⏎	KYPPOM
oktober	KMaMNN
old	9P_QLZ
old one	ISZSNJ
oliver	HMRQNY
om	F^KSMR
om uur	K[MNNQ
on	PJ^WKF
on .	AWOjKC
on a	KYJOOT
on account	[MKJNV
on all	JMQN^L
on any	ORLNYL
on april	GaPGWK
on at	LINUPX
on collection	YOLNOO
on dec	JNTXHU
on december	e0ia0U
on feb	NUCRQU
on february	k^GD(d
on file	Q_OJNJ
on friday	QLZQNJ
on in	LSMYOM
on it	IaKRUI
on its	KRkJMA
on jan	MR_ROA
on january	,KB~I[
on june	NaIKUN
on mar	UMLMLZ
on march	HjJBPR
on may	C[NPRQ
on november	T;_QLU
on october	PMQLMX
on or	SJs>HI
on receipt	aNNJON
on sale	PONNZK
on sat	LK[MMT
on saturday	MO^MSF
on th	GPYYNI
on the	xW@C6Y
on this	I_K]NB
on unles	TZHMPN
on us	@BNVtF
on your	Ih_KE?
on ⏎	aEYGFT
once	YbPOEB
once .	HO]OON
one	ea"Ss8
one ?	HONOL_
one go	XOMRNK
one of	FQXMUO
one on	RKLYMP
one per	MKNO]N
one to	[NKMOO
one way	NNOOXM
ones	JaKRTJ
online	a];CNV
online .	PXJLNT
online by	YJKNVM
only	AN3G~O
only .	FGDFde
only till	LSMNYM
only ⏎	LHOaVK
ons	KQQNLZ
op	7LkW0l
op december	DLJbLX
op januari	LJ[PE[
op maart	MTJKL^
op tijd	NZNNOM
op uw	HNaLNN
op ⏎	XNKMOU
open	cN'9[t
open .	dJKONK
open balance	TKILLa
open the	SYNONI
opt	JLQN[P
opt out	KMNN[Q
optician	MXMSTG
option	YRNNNL
or	~{3"ZJ
or a	XMQLNP
or about	IIZNNX
or after	GOPNRZ
or before	^PhCH?
or by	QNXNNL
or check	XPNOOM
or february	NMOOYN
or give	MYOOOM
or jan	GNSOSV
or january	LMNONa
or other	OKOQOY
or the	]UOLLG
ora	GQRQWO
order	I%IT~E
order by	DRIMnF
order date	XNNRMM
order for	LOMaNO
order from	LMaOSH
order plac	MNOOXO
order ⏎	[MNPLN
ordinary	MG_JTN
ordnungsamt	MMJ]OP
org	SN[MPG
organ	OYPOPI
original	HXM[MK
ort	MMONOa
orthodontic	]NMONK
orthodontic ⏎	[OMONK
os	NLOQOX
other	mKKEIO
otherwise	tVDFFF
otherwise .	aONLOL
ou	^JKGNW
our	A7=I~O
our account	YNMOON
our client	aOKNOM
our fee	XNMNPN
our privacy	MMOOPX
our standard	LaNOLN
our warehouse	JMaLMN
out	FkFYKE
out .	Q]MLLM
out :	JMQMRX
out by	GTTULO
out december	LOaKOO
out for	JPTXOL
out of	V^EULF
out on	ZKJLRS
out the	HMMXMY
out ⏎	TMMMIa
outer	XONNPN
outside	[FJNQV
outstand	VDY_JD
outward	NUNHLZ
over	YlD3VN
over .	KaRNIM
over at	JWXOMK
over on	M^NOML
over s	KKPNYS
over te	YLMLOT
over the	SNKOMY
over £	ONNOXN
overdue	^NGTML
overmaken	aOINLN
overpayment	aNKNOM
overtime	KLaNNP
owe	d@XSJG
owe $	_LJQNL
owe us	NLNXSM
owe you	<MsIMO
owe £	^OHMOO
owed	SIQ]GN
owed .	LOMZOO
owed to	MOXOON
owing	WJCmKD
owing .	KQLaOM
own	HQMKVY
owner	ZeFZF;
owner :	M]NJOO
owner name	MYNSPJ
p	<hN6Gp
p .	HXQINX
p a	IgKLLM
p m	YMMKMV
p o	WEWLNS
p ⏎	GSPPQU
pa	FZIQNX
pack	T^EPSF
package	PZISMM
page	SSHKH_
pago	YLJRMQ
paid	E"~~"2
paid .	VMKLMY
paid at	^LKPOL
paid by	HDO~H8
paid in	JVMPHa
paid on	ELbRLN
paid r	[MJSNL
paid to	DOcRMK
paid up	FUMcKK
paid with	HNSWMR
paid you	QNYONL
paid ⏎	DYWMIU
painter	MNOOOX
pancak	NNOONX
panel	JXRKWJ
paper	TO@SHb
par	GEEgPW
par chèque	ONLYON
para	SaFTNJ
para el	ONKYPP
parcel	NFRRK]
parent	gBBWA^
parent even	MMOONZ
park	ImA]KB
park charge	QMNXOM
part	SMYDFa
part is	LLULPX
part ⏎	HPRKO]
parti	JLLONa
partner	MJWKOX
partner lp	JOaLOP
partner ⏎	QMMNOX
party	aJHMJV
parvenir	[QMLOM
pas	adGJIB
pasfoto	NZNNOM
pass	>~NAW4
pass ⏎	KiMLIJ
passe	KXMLLW
passenger	FMWHKc
passenger :	NLOMOa
passeport	KZMKNU
passport	OfOHCQ
passport no	M[SNOH
passport passeport	OYOOOK
passport ⏎	MZNPNL
passé	OaJQMH
past	O_PGLO
past due	^PLJOM
patient	ZI=WEe
patient :	OUEQLY
patient name	LMOLO]
patient ⏎	MOONOY
pax	OOOXPK
pay	~"~gG"
pay a	SXMMPM
pay at	[NLNUH
pay before	_JLSMK
pay by	~G>SL:
pay date	HKeMOM
pay for	BYMMZQ
pay noth	OMOOZM
pay on	ZJM[LI
pay online	eJKMOI
pay period	HNaNOL
pay the	VQVUJD
pay this	[NOMOL
pay to	JMXLOV
pay you	CO^VNL
pay £	NOOXKR
pay ⏎	OI]OMO
payable	R'~k*3
payable .	HNSUOS
payable by	TLEaLN
payable in	XPRMMK
payable january	MOZONN
payable on	ZPRGKQ
payable r	_NKMNM
payable to	?GxIKN
payable with	LN^KON
paybill	^MNJOM
payday	PNYLON
paye	KKdMNK
paye ⏎	ML_NNL
payer	eIB_GK
payer €	]NMMOL
paying	XJHaQC
payment	~"~~""
payment .	YLI[MI
payment :	POO[MJ
payment at	MNYOPL
payment date	COfLOM
payment due	kIaCM:
payment for	bPIMMK
payment of	JGO_JW
payment on	aNPKNM
payment plan	bNJONJ
payment receiv	[NOMOL
payment term	XONNPM
payment to	ETaMOO
payment will	KNZQOL
payment would	MZNPLO
payment £	bKNPMJ
payment ⏎	KUbKJI
paynow	VKZRKH
payout	GLqMIF
payroll	JIiDLT
payslip	DE~HM0
payslip for	NNZOPL
payslip ⏎	LKsMO:
payé	FM]QNQ
pd	HNOVOV
pecan	YRNNNL
pelican	aNJNON
penalty	pJ>^CF
penalty of	aLNNOM
penalty £	XONMON
pencill you	NKNOOZ
pendiente	BNLgON
pennine	NOH[SN
pensez	OYMNOM
pension	B5vAJh
pension ⏎	IJaJMV
pensioner	PMYMNP
people	OOQHXQ
per	gH[4f<
per child	ZNOONL
per kwh	SXMLNM
per lastschrift	]NMONM
per month	OKRMOX
per person	MPOO[J
per share	LMbNMJ
percentage	KNOOPX
period	F~]6B>
period :	^TZIM>
period from	NZNOOM
period of	IdNMNI
period to	KMQMOa
periode	OLiMO@
permi	N_ONOG
permi de	O]OOOG
permit	N~GHG=
permit zone	N[OONK
permit ⏎	JbNQOG
permitt	OOIYLS
permitt .	MPL[NN
pers	LKZNOS
person	N]NK[A
personal	KdKLLN
personal liability	NYOOPK
personal property	LaOOOK
personalauswei	NZOOOK
pesa	SM[VNB
pet	LNJ]RM
petal	RMM[RG
petal jaya	NOOZOK
pf	MNcMNH
pharmacy	LXMLMV
philippin	OXOOPJ
phone	VEQHUW
photo	TSLLJX
photograph	KOMQNZ
piano	PMMNNY
pick	KDkJEX
pick up	LDfMGU
pies	KONOPY
pipe	NGQSKa
piso	XSMNOL
pizza	IJKSbL
plac	NUJKdC
place	JWFBMk
place of	GQLLQ_
plain	XOOOOL
plan	u_5E<V
plan :	cHGPPO
plan for	aPMJON
plan paid	NNNMPY
plan renew	[KMNOO
plan will	ZLNNON
plann	:@BdE{
plann for	GHJcJZ
plant	SWLTQF
plas	XONOOL
plate	W[QLJH
play	JXKRJV
player	LYNRPL
plaza	YOJLVK
plazo	RMLYNN
plc	INUMOX
plc ⏎	JMSNOX
please	lM,P"~
please !	TNJMNY
please .	ZJHNH^
please check	OMMLOa
please clear	NNMMO[
please come	MMMcPG
please disregard	NOMYOM
please ignore	IOO[PN
please pay	lLIPMB
please remit	]NLMOM
please sign	KONOO[
please tear	IOOZPO
pledg	[MKQNM
pledge	^MLNOM
plot	dIEVES
plot b	[SNNMI
pls	hMGJLN
plumber	NMNOOY
plus	ZaX9LI
plus tard	aJZDKQ
plus ⏎	PYNNOM
pm	N+,aG~
pm .	PBJPW]
pm on	PKIIOd
pm to	XNOONN
pm ⏎	GCGdHd
pnr	NMNMO[
pnr :	NNOMOX
po	UWFCL^
po box	PYHKNW
point	LROXXC
pointe	RMXNNL
police	OPLaML
policy	G~ETE4
policy no	RXNQOI
policy number	EnJLNJ
policy period	JeNNOF
policy schedule	M[OOOL
policy ⏎	LZSRNG
policyholder	OdMMNE
poll	JMULOY
pop	XZQIKJ
pop it	^OKLNN
por	UUNWS>
por bizum	[NMMON
port	RMI]a?
portfolio	MPOMOY
portion	_LOQNG
portion with	YOPOPI
porto	THNMN[
pos	IRN]NK
position	JGMNOf
possession	LXNQNO
possible	QMNNNX
post	9G_OS^
post .	QKSXNL
post it	LMNOO[
post to	LNYONP
postal	HNTMOZ
poster	NNNOOX
postmark	[OJNON
postmark by	XPKOOO
pot	LPHVPT
pottery	LXPRJO
pour	>MCSiV
pour la	OTZMLK
pour le	XEIUJZ
pour toute	NPMM^I
power	PLTXQG
practice	YWJKLN
practis	M_NNOI
practis certificate	OXOOOK
prairie	OUZLMJ
pre	DQLR^O
pre select	MMNN_L
prei	FNILaW
premier	ULLPXK
premis	HfKPMJ
premium	ta>OF8
premium $	TYMMNK
premium is	XPNNOM
premium notice	ZLONPM
premium of	[JNOOO
premium ⏎	KbNNOG
prend	N[MMON
prend fin	LaNNON
prenom	OZOOOI
prepaid	4cPaGQ
prepaid card	KRZMNN
prepayment	[NLNMP
pres	QLZMNM
pres ⏎	KOYOPN
prescription	MaLMMM
prescription ⏎	O]POPF
presence	JNOOO[
presence of	LNOOOX
present	VXILQL
present %	NXOPMN
president	LQMNZN
president day	MNNOZN
pressure	JNLPN]
previou	lIOBML
previou balance	^ONION
pric	HPKLeL
price	(.58~O
price $	OHNMMa
price .	IZMNXJ
price for	LPOOXN
price good	LMNOaN
price held	MNNO[N
price of	MGMMiH
price €	LMNLSZ
price ⏎	IMLQUX
primary	RJISKa
prime	KK^QMN
principal	YaIIKN
print	HSGPS[
prior	XNLONR
privacy	NKNOPZ
private	PXMISO
priya	OZOMOM
prize	MGfQOF
pro	ZUGNQJ
proces	XKRNOO
process	KQXKOS
prochain	RFORMZ
product	BWTFEg
program	PXPQKL
programme	MOONL[
promise	GSPTTO
promoción	LJMMdL
promoción válida	MLNN^M
promotion	HGMSgJ
promptly	FOVYOM
proof of	GPRSOU
property	PlQAGK
property $	MZOOOK
property tax	TLXQNI
protect	JWJLQY
protection	B]LJYQ
provid	MXOMNP
province	MONNOX
provision	ZOMRNJ
préfecture	N[ONOL
préfecture de	N[ONOL
prélevé	ZOMLOO
prélèvement	dMKJNL
présentation	JQMM_L
prévu	HMhILM
prévu le	EMiJMN
pta	HMMNS]
pty	NPZLWF
pty ltd	NPZLWF
public	ZNJOQN
public .	YPNNOM
public library	QMOXNM
puede	bRJIMM
pump	WNKKLY
pupil	QIMMRZ
purchas	R[HaKD
purchase	SKMFWX
put	PU]NKE
put it	MK]RNK
póliza	P[LTNG
q	MIWE[S
qt	JMOPO[
qt ⏎	LNOPPX
qty	REG^F]
quai	NNNZOM
quai des	NNNZOM
quantity	ZOONOJ
quarter	hEQQPB
quarter ⏎	XNKSON
que	X[SZE:
que hacer	KM[QOM
que su	KXMTNL
queda	KKJeNL
queri	aNLNOM
question	PRMGK^
questionnaire	MMOOOX
qui	JRN]NK
quick	O_LPOF
quiroga	HVOWOM
quittance	MLMaOO
quittance de	INN_OM
quittung	JMKdNL
quotation	ELMM]Y
quote	KHSLhF
qx	QIUIMZ
r	~"fnA"
r .	_W[GGB
r before	XNPMON
r cr	JPOZPN
r for	[JQPNL
r in	ZNMSOH
r l	JNZVOJ
r on	[MNOOL
r payable	NNXOLQ
r receiv	PLOYOM
r ⏎	~-<hL6
ra	LQOaOI
rabi	KZNOOP
raffle	LNRNJa
rail	HRQLTV
railcard	MYMKMU
rais	PKNOKa
ramp	LMOOM[
ranch	MN[KOP
ranch partner	JOaLOP
rate	Vau3@A
rate %	ZSKJMQ
rate at	NXOPMN
rate of	K[NOQL
rate on	MYOOMO
rather	V=YGM_
rawcliffe	i_E?JJ
rawcliffe ⏎	UbDDOR
ray	_RXQI=
raymond	OYMMNO
rd	YJ>PQ^
re	@PQoLD
re :	HXVaK@
reach	CEaPRZ
reach us	^IEWLQ
reach you	CJhKXH
read	ZRBLG^
read date	XOONPL
read on	NLPZOL
read the	MMOMQZ
reader	HLPS]K
ready	a?BeFY
ready .	UMLMMX
real	JaIIL]
rear	EPJ^UN
reason :	KPNYOO
rebate	7IvYNC
rebate ⏎	LOZNPM
rec'd	MNNaMN
recall	XIPJMW
recall :	MKQNOX
recargo	ZOMNNO
receipt	(*L~F1
receipt date	MOOXPM
receipt from	MNNaMM
receipt no	EIQrMB
receipt ⏎	0GD~IE
receiv	V"P~45
receiv $	XNMTOJ
receiv .	UKYBOU
receiv by	WMGWNO
receiv dec	NONYOM
receiv from	GLMiNI
receiv jan	FNM_OQ
receiv january	HOVSLU
receiv on	LJOcNJ
receiv thank	XONQPK
receiv with	JNNaOK
receiv within	XNNNPN
receiv ⏎	MGVZNO
receive	@PgJOP
recevrez	LN^MMN
recharge	CgEPOR
rechnung	l==wAB
rechnung vom	MKKjKI
rechnung ⏎	aIJaJG
rechnungsbetrag	[LHXKO
rechnungsbetrag €	aOLKLO
rechtsanwältin	YMPNNN
rechtsanwältin dr	YMPNNN
rechtzeitig	P_LMOH
recibo	KEJlLN
recibo de	DKRcNO
recipient	IYRNKS
reckon	ZLLNSM
record	8]XGBj
record date	JN]MON
record ⏎	NZKNMR
red	LPK_PJ
redeem	?XHTaM
redeem by	COJTbN
reds	JNLO_N
reduc	MHNRZR
ree	MNOONX
ref	SBAcGa
ref :	RNMLOY
reference	DIALJ{
reference :	FKMNOe
refund	"O~CCK
refund $	BMfLOP
refund .	K[LNOQ
refund to	INaMNM
refund ⏎	HM[SON
refundable	RMNYOK
refuse	XWMNOG
reg	RSLaLA
regional medical	XOOOPK
register	CeFFAl
register by	JMTNNY
register in	INNSPX
registrar	KNNMN]
registration	LsAOKG
registry	PGMXMV
regular	ROZMOH
rehearsal	QJNNL]
reimburse	QMUHVO
reken	TNeFJH
reken .	GMfKMM
releas	FEVcMO
relief	GP[OOP
relight	NLNPOY
relight your	NLNPOY
remain	^g?UFA
remain $	QYKPMM
remain in	QYNOOK
remark	MXOLNQ
remboursement	ALoJNM
remboursé	IOaLTL
remind	]RLNNH
reminder	Q[=cHM
reminder dated	KOM[OO
reminder that	JPNaON
reminder ⏎	UXKMNN
remit	hLJINL
remit by	[OLMOM
remitt	OMU[NF
remittance	IMdHNO
remittance advice	ENeJON
remov	PUMWOH
removal	XNNOON
remove	LaOOOK
rendre	MIUJHc
renew	H~3<=<
renew .	S[LNOI
renew at	MYOONM
renew soon	[KMNOO
renewal	V~@LJ/
renewal notice	H^NOOM
renewal ⏎	YTMNNI
renouvellement	LaNMOJ
renovarla	M[ONOL
rent	~R=^60
rent is	]RMMOH
rent of	QRKaNH
rent receipt	INNbOK
rent £	aTKMML
rental agreement	GQNSOX
rente	LKcKNL
renter	JYNMSP
reopen	KNNORY
repa	^NMKON
repair	JeJEF[
repay	UJMYNM
repayment	eGFVOH
repayment of	]LMLON
replac	^MFJKZ
replace	UaLHPK
reply	FKKHYd
reply .	KNQMQX
report	CDCQB~
report and	ZNOSPG
report to	LPMOOZ
report ⏎	MFNONb
republic	N^MGRN
republic of	L[LKMT
republic ⏎	PXSMOH
request	I@V_Fa
request for	HJNVO[
requir	=QWXQQ
requir .	HOTRVL
reserve	GHJQaU
reserve your	KONO[N
resident	LbFGJa
resident of	KKLNOb
residential	OYMKLT
resort	MKOOXS
respond	MONOYN
respondent	MOXONO
rest	jKKHMK
restauration	YMMSNL
reste	V[AcFF
reste dû	RNJ[NN
restriction	JKONNa
result	BIPHLq
result of	OLNOOY
retailer	LKOOZR
retainer	aNKRNK
retirement	@LKJMq
return	GRTO6n
return $	XOKOOO
return the	GRWNMU
return ⏎	H^QLLQ
returnable	MNN]OK
rev	MLNNM^
revenu	GMZMNX
revenue	RCXOLY
revers	IKYUON
review	PPQJJZ
revoke	KNOPPY
reye	]TLMOG
reçu	@JLsLJ
reçue	IOMaNL
rice	LLPXLT
rien	GZMZNK
right	XaRBCQ
rijbewij	NZNNOM
ring	;MC?hm
ring by	MONOZM
ring to	MLOOOZ
rm	AHF~J=
rm .	NNOZOM
rm tax	LNNaOH
rm ⏎	DKG}KC
rn ⏎	NXNTOJ
road	JQ8FUr
roll	PZNMOL
ron	LNRXQL
roof	NDNF]^
roof .	XMNNNQ
room	ZSAHO[
room :	NOOKPZ
room ⏎	NMK[NP
rosalind	JZUQOG
rosalinda	MYONOO
rosalinda d	N[OOOI
rota	JPMQLa
round	NWPeQ5
round adj	NOOYOL
round adjustment	NOOYOK
route	RELMWY
route :	MIOOZR
rowan	NQMLOY
royalty	IO_NNM
royalty statement	IO_NNM
rp ⏎	PNOLPX
rr	JLNRO[
rs	~,oFK"
rs .	tKaJN*
rs ⏎	zBXEK;
rue	AEIWQi
rue des	DIKORf
rufen	L]MOOM
rufen sie	L]MOOM
rule	^SGNLN
run	RGUHNa
run of	JO[NPN
runn	FTUMPR
runs	WsA>RE
runs from	XNNOMP
runs out	FlKHSH
rupe	HPQZON
rx	KROOOX
räumungsverkauf	MMNN]L
règlement	]KLPNN
régie	XNLRNN
régler	eHIVLG
régler avant	[LLSNL
réglé	DNQaON
réglée	INM^ON
régulariser	YNNNNN
résidence secondaire	UXKLNN
s	6NUa3t
s $	^N]VD<
s .	HKNTKa
s :	LUNXOI
s a	TKMMOX
s ⏎	IVJZMP
s'élève	[NMMON
s'élève à	[NMMON
sa	HQL^MP
sacco	aLUINI
safe	BWQ]KN
safety	EoHHOL
safety record	K_NOOI
said	pFHSEK
saint	YJJQKV
salari	KN]OOK
salary	E=yBIZ
salary on	TKYMOL
saldo	YETNJV
sale	G-fG~;
sale inclusive	NOOXOL
sale ⏎	MKLRZQ
salina	NNOMPX
salud	NKONO[
saludo	IPaMOO
same	PYMEF_
same .	KLSOOX
same date	L[NNOM
sample	K[LIRR
sample ⏎	LbMKLM
san	RNJGMb
sankt	RZQLOI
sans	NUESXM
santé	JZXLNJ
sat	MKPKO^
sat jan	OMRJNZ
satisfaction	LOMZOO
saturday	OCVH^S
saturday december	YMONNP
saturday january	INRMQY
sauf	[QMLOL
sauf erreur	aMNMOM
save	BJFJ~:
save $	JMNOaO
save %	MMNN_K
save a	PMOP[I
saver	FZMLMY
saving	NOIEaY
say	DXXHPT
saying	FOMaON
says	]KSPHM
sc	KKRPNY
scaffold	JMONRY
scan	KNSGSZ
schade	LXMROM
schaden	PJaMOM
schaden nr	PJaMOM
schautag	NNNOXN
schedul	YKVQJK
schedul for	QKXSJN
schedule	N_OFHV
scheme	[IUFQQ
scheme ⏎	ULYKMO
schlussrechnung	RLXNNM
school	L3IVVl
school ⏎	XGMVLQ
science	UJMKM]
scolaire	XKMRNO
scolaire ⏎	XMNMOQ
score	NNNOOX
scout	ZKMSMO
scout ⏎	ZNOONL
scrutineer	MMMOOZ
scrutineer by	MMMOOZ
sdn	HJLlMI
sdn bhd	HKLhMK
se	PJSZ@X
se cargará	XJLUNN
sea	MMLTZL
seal	NIOSNZ
season	NeCLaB
season ticket	LaNNJN
seat	aHGIWU
second	~&[;OL
second half	_KTLLI
second payment	aOLMOL
secondaire	UYKLNM
secretary	[ZGLKN
section	dKEYJI
section ⏎	bKGYMF
security	@__IHQ
security deposit	CZYRNI
security ⏎	MQOLOX
sede	HNO[OQ
see	OZBaTE
see it	ONaKMK
see the	QNLL[N
see you	GVGbRH
see your	P[IOOO
seed	FKRSRX
seguro	GWJXTL
sehr	I]VPAR
sehr geehrte	DP[SHW
sehr geehrter	VZLNJL
sein	fNJKNH
sein .	cOLLNH
seine	MaNNOK
seine gültigkeit	MaNNOK
selangor	ILMeMK
selangor ⏎	KMN_NL
selbstbeteiligung	OKXMOQ
select	NDLMeP
select for	NMOOaL
self	YKJPOR
self storage	XMNPNO
sell	>XLJaT
seller	FOdKFV
send	VIa[<I
senior	MaLKKU
sent	RFPXIW
sent by	LOYOON
sep	Y^LIKI
sepa	YMLMOR
sepa mandat	[NMNOM
september	GUTAJd
september .	MR]JMM
september ⏎	MRIJOa
ser	LSNLOX
sera	]K];KV
sera prélevée	YONNOM
serial	OpMLH@
serial ⏎	N]NNLM
seront	MQXJLU
serv .	NNNRLX
servic	BiHCEe
servic ⏎	DdVGKO
service	^a:J1m
service addres	aOOMOJ
service charge	aKJVNK
service due	MZONOM
service from	XONNON
service ⏎	LHQOJb
session	]LMPIQ
set	U=DaaN
set up	[IMQQM
settl	PETrJ<
settl .	LNNaOL
settl by	ZMMOON
settle	qHINHH
settle up	YNNONM
settlement	]L[IKH
settlement date	YOOLNO
sewer	]QMMML
sex	ElIFIW
sex sexe	N]ONOH
sexe	N]ONOI
sgd	ZHPWNH
shah	QMOXOL
shaker	NONNXN
shall	]]a<DD
shall be	HOfGKQ
shanti	XLNNPP
shar	GIuEJM
shar servic	LXQOON
sharda	SMLXOM
sharda girl	SMLXOM
share	XD~AH=
share $	ZOMNPL
share of	LNaLOO
share ⏎	SRZKMJ
she	JTEVNY
shed	GVTQMQ
sheet	NHJMKi
shelf	MQMYOM
shield	LOOYOO
ship to	XOOKOO
shipp	PQYJPK
shire	PPVQRH
shirt	ROLYNM
shop	ReKM_2
shop .	ORNOXJ
shop by	O[LNOM
short	KJWPH]
short sleev	MLOON[
shortfall	YNLOON
should	97yGFj
should arrive	LOXOPN
should be	AEaRL_
should see	LOZNON
should show	MOXOOO
show	OSUVRA
show in	XOOMON
show on	PJaMMK
show this	JMMMbM
show up	HN[UNM
shown	UQLZMG
shut	RKROD]
si	XZCDNY
si no	QNNLNY
si paga	[NMNON
sich	aU@VFS
sich bitte	OMNOOX
side	INMMQ^
sie	Kka?>Q
sie bis	?EYKaa
sie bitte	KNXNOR
sie den	XRILMU
sie erhalten	JKZNWN
sie monatlich	JN]OPL
sie nicht	FSK^MO
sie rechtzeitig	NXOOOL
sie spätesten	YOLNON
sign	.Y6A^~
sign and	ONMONX
sign before	MMNMPZ
sign by	ESOLTX
sign of	OKOOPY
sign up	ERLMkF
signature	MXFVIV
sim	K_MNPL
simon	N]GMKW
simply	MZMOPM
sin	UNPNXH
since	QpEDMH
since :	TYOOPF
sincerely	LLMJNc
sincerely ⏎	FKPLOd
sind	PNURHR
singapore	GMQLPa
singapore ⏎	JLSON[
singapur	YONNNO
single	^VHLLK
sink	aNMKOK
sink fund	ZNNMOM
sir	YXLLPF
sister	NOSWHQ
site	BWJNMa
sitt	UTHOUJ
six	GRaMTJ
six month	?X]MPO
skip	XHKXRK
skonto	YONNMO
sleep	MMLQXP
sleev	MLOON[
slip	WGRQTK
slot	ELJLUd
slot .	LKMOSY
small	QF[QSJ
small claim	LOYOON
smart	[NLLOQ
smile	XMMJNU
smith	HSOMOY
smith ⏎	IRPMOX
so	daci"7
so can	ZNNNNN
so i'm	HPSVOO
so look	LOYNOO
so no	JLSQNX
so that	ZMNNNP
so that's	ZNLNON
so we're	MOPXON
so you	KRISJa
so you're	KONXOR
social	MEaHOW
social security	LJUMNZ
society	ObHZJB
society ltd	XNONPN
society ⏎	IaMYLH
sock	JMKTNa
sofa	OKRKPY
soin	CNgLNM
soit	bLOJML
solar	KKRL_L
sold	1?tYTN
sold .	LM[NPO
sold are	MMN_OJ
solicitor	aPMLMN
sollte	[NMMOM
some	KYLPLS
someone	ILKNMe
someth	AZRORR
somewhere	NOL[OM
somit	PZSMNI
somme	[GGfLE
somme de	JMNaOM
somme à	XOONON
son .	NIaROL
son bhd	OOOYPJ
son terme	MZONOM
sonntag	LJMNZV
sont	KMNaOO
soon ⏎	XOMOON
sooner	UHMOWQ
sorry	:BuPE[
sorry about	IMZQMR
sort	^MJPKP
sort it	aMNMON
soup	JMMVNX
source	NLQOOX
south	IOPPOY
soy	XMNNOP
spa	GeJPPI
spa ⏎	L[NOQL
spanish	MPNNXN
spare	ILNTRX
spark	HQUROQ
sparkle	MNL[PO
speak	O[MNVG
special	RBKScL
special levy	YMMZOE
specialist	KKRNO[
spectacle	PVNVNH
spell	KSOOKX
spend	6gTGj>
spend it	CaYLNN
spend £	NOOOYM
spend €	MNOOaK
spent	L^QNMI
sponsor	YQNOOK
sport	PPKOYM
spot	OXKQMQ
spread	eIGLTK
spread it	YMMOON
spring	UCETeI
spätesten	]T^DIE
spätesten .	QLYMON
spätesten am	SWYIMG
spätesten zum	ZNNNOM
squar	ONNZOM
square	UMLZMK
sr	IGXhLC
sr %	NOOXOL
sr .	NLaPOK
sr :	OPPIPX
sr ⏎	JMNaNM
ss	ITMZLP
ssn	KPXNOO
st	lH7B@s
staat	XGhBGO
staat uiterlijk	KN]MNN
staat und	YLUNOH
stadt	MRHSMX
stadtbücherei	OJKRL^
staff	D]ZOIM
staff ⏎	JUXNOL
stage	_LKLNO
stair	GOOLNb
stall	RJLRXO
stamp duty	QNNMOX
stand	GXFgIJ
stand at	JMQYOO
standard	ChLIJU
standard rate	K]OLLP
standard time	MYOOOK
start	+PH9a~
start :	LLNPOa
start again	LPNOOY
start date	ITMNOZ
start jan	J_NNPK
start march	PXOONK
start on	TEOMLa
start your	KOQOZL
state	IbSCF[
statement	f-RM1~
statement date	hJNANR
statement for	KNNNOa
statement of	PSHPMX
statement period	NMKLO_
statement to	KPKNO^
statement will	LOKROY
statement ⏎	TC[?Fi
station	HaINQO
statistic	NLNOOZ
statt	KISMXT
statt .	LMSNOX
statu	><R[_Y
statu :	AEUY^O
stay	>|BL?X
stay as	LMSOMX
stay on	G]LVNM
stay with	PZNMNL
steel	MLZSNL
stellen sie	MZNOOM
step	YLPLQN
steuer	ZNMOON
steueramt	YKTMNL
sticker	RaKPLF
still	gq2WI6
still come	MNN[ON
still unpaid	]MNLNM
stop	Ph(TfE
stop on	LdDITN
stop work	TaMMNH
stopp	JXKVNP
storage	iXHKIC
store	VKHNWS
store .	ZOOOPI
storniert	GJJqMG
storniert .	LNL_OL
story	PLXNON
stove	KRNONX
straight	FI[[RJ
straight to	MNYOON
strata	]NMPMJ
strata plan	XNNRNK
street	:H58j~
street !	NONOXN
street addres	PJONOZ
street on	MNOPYN
street ⏎	P_KGKT
strictly	KOMYOR
strip	JLNP[Q
strom	XOONPM
struck	ZMNNOM
student loan	LOOOOX
studio	TTHYOG
su	PabVD3
su tarjeta	RXNMOL
sub	BUQXMS
sub total	GSNWOS
subject :	VNRTQE
subs	^JIZJK
subscription	mV@NNA
subscription ⏎	LYPOON
subsidy	MNL]OM
subtotal	aLMPNI
subtotal $	YOOOOK
subtotal ⏎	]NOJOM
succeed	JSNYOM
successful	LLP^NM
such	OJMOO[
sufficient	aNKPOL
sufficient balance	aMKNPN
sugar	OLOONY
suit	WHGWJZ
suite à	PMZMON
sum	pTMUE5
sum insur	L]ONOK
sum of	ZKG]NI
sum to	XNNOON
summary	=IGfJd
summary amount	MNO^OJ
summary ⏎	GNNMMc
summe	ZLSMLN
summer	URBVXI
summer .	LPK]RK
summon	SGJTM[
summon ⏎	LMNPOZ
sun	IFPLaW
sun jan	NLRIQY
sunday	_?DX]I
sunrise	MMNOOY
suppli ⏎	POOHPZ
supply	XGIINa
support	BQpPKB
support agency	JQZNON
sur	WEJO]L
sur la	MYNNOO
sur le	UKQKNX
sur présentation	JQMM_L
sur votre	XKWOMK
surcharge	gLIQMF
sure	aPKLNI
sure there's	XONNPN
surgery	BFMGIz
surgery :	MLOON[
surgery ⏎	QKNONY
surname	KXMLMV
surplu	FO_NON
survey	J@HOWh
suspend	[MKNOP
svc	ZOMPOL
swap	JLMTMa
sweep	KQLSYL
sweet	MRZONJ
switch	?^FGfP
switch off	LYMNSM
switch to	GLINfQ
syndicat	OLNMNZ
syndicat des	OLNMNZ
syndicate	IO_KOO
system	_KNTLG
t	7JKPUn
t .	HOPaMO
t cs	NONOZM
t m	TLKK_L
t ⏎	EIWJLd
ta	TTChGE
table	TEJYaE
table .	KMSNXN
tag	HhIQOF
tag frau	NUI[NK
tagen	aLUMNH
take	Y]>IVM
take it	QFKNQ_
take out	KNOP[M
taken	UW1uCK
taken .	IPL^ON
taken by	HWNVNM
taking	KZGQMU
talk	NaJLLO
talk to	NYNNOL
taller	GTNVNR
taman	NNOaOJ
tandartspraktijk	XMJUNM
tandartspraktijk de	XMJUNM
tank	QLDB]a
tanvi	YIVWHH
tap	JNJUQX
tard	aJZDKQ
tard le	TK]FLR
tarde	XQKMNQ
tarif	OSKLNZ
tariff	SXMLMN
tarjeta	FaJ]LF
tarjeta de	KcNMOH
tarrant	LKROXP
tast	YONONN
tast is	YONONN
tax	l"jc*a
tax $	]LUHKO
tax and	MMQNOY
tax deduct	KLQLO]
tax due	ZOOOPI
tax invoice	WGGbKN
tax office	LXNNPP
tax rm	KMNaNK
tax withheld	LMMNO]
tax ⏎	fCWRJD
taxe	aGTLQH
taxe d'habitation	ZNNNON
taxed	LLXROO
taxpayer	bNLPOF
taxpayer :	XOMNPN
tds	JSZKOP
te	VFFiMG
te betalen	]KFaLJ
te doen	JNPZON
te maken	YLMLOT
tea	ZOIWOH
tea for	PYONMM
teacher	MGUJTX
team	G]WGEZ
tear	>PMcRP
tear up	CONbOO
tel	?CIqLY
tel :	FHKeMT
tel ⏎	LMOXOQ
telephone	GKQOMa
tell	9aNI=w
tell me	VLLMMX
tell us	IbQHIS
ten	PVJYRC
ten work	JNXNOS
ten year	N[NOML
tenancy	>ePOLR
tenant	=kQMIP
tenant .	JYOOOP
tenant ⏎	L[OOOK
tenner	NKNTYL
tenni	ZNMQNL
tenni club	XKMSNN
tenth	XKMNSO
term	k|;F>9
term :	aOJUMI
term due	YPPNPI
term is	KaOOMJ
terme	MYNPOM
termin	IULMMa
termin :	NLNNOZ
terminat	IcMNOJ
terminate	M]MQNI
terminate on	NYOPPL
termine	M]NNOL
terrace	NVHNXN
terug	AKpGLR
tes	N[NKMQ
test	HaC:Po
test centre	OXOPOJ
texa	KcKMKN
text	=WMF[^
th	hPMTBF
th .	JNL_NN
th day	INNNO]
th dec	XOOONN
th february	EMZTUL
th january	^NOPOF
th of	]OLNNK
than	w?[3MO
than december	YNNNNN
than february	YNLNNQ
than january	UMXMOK
than you	]MKMOP
thandeka	MYOPOL
thandi	bEHJM[
thandi ⏎	SJNNNZ
thank	B5:~-L
thank .	MQNYOL
thank for	BWIaMN
thank from	GNObNK
thank to	QNOMKZ
thank you	R7E~<Y
that	q~&Z%,
that .	P]PRJF
that and	LXOOOO
that come	LZOONN
that day	NaJJKX
that is	^RLMMI
that it	YJLNOT
that price	LMOPZN
that the	TFC_F^
that time	N[MNOM
that was	HKNcOL
that you	[N[EKM
that your	PhMPL?
that ⏎	KNQNNZ
that's	YSRYO:
that's you	KNMaNO
the	ZCJc9]
the $	SGRkI@
the %	MXOPMO
the above	I]KQNO
the account	cEVRJF
the amount	KQ[OOK
the back	XJLLRT
the balance	XRKUMI
the bank	aGQKLP
the bar	XLLSMN
the barn	XPNONM
the bill	RLM]NJ
the blood	NMOOOX
the boiler	OLONNZ
the book	eKJMJO
the card	KbWCMK
the charge	]JLQNM
the cheque	LOYOON
the christma	MMZPLP
the co	LMMZQN
the copper	NXOTOH
the county	OMKZNQ
the court	XJPYLI
the daily	K[NQNM
the date	GWKWNQ
the day	[TAUHR
the debt	ZLNOOM
the deposit	YJQLNQ
the desk	JTPXQH
the door	PHIOUa
the draw	NN[NRK
the driver	MMaMOI
the due	QOMZOJ
the enclos	FTPQNV
the end	RgMKNB
the estate	RLXMON
the family	IPLZTM
the fee	iGJUMD
the first	h<aJPC
the fixed	MZNOMO
the follow	IQMRNY
the free	H^LMUK
the friday	XMMOOP
the gate	S]LIQJ
the hear	YNLPON
the hour	LXSOMN
the house	GMM[XK
the instalment	GKJkNK
the invoice	LNNZON
the january	JO[NON
the judgment	LOLZON
the keys	TYNOLJ
the landlord	MaNONM
the last	gTJXAB
the late	PJaQML
the latest	aFRMLN
the lease	KdNNOF
the lift	JNLNXW
the list	YLLORN
the lot	OLMTYK
the magistrat	XOOOOM
the mail	HN[UOL
the matter	YJLSOO
the money	bSSKHD
the month	]H_KPA
the monthly	LXOOOO
the morn	XLQNON
the new	TUOFH[
the next	<a^NOM
the notice	RLMXOO
the number	YRMMPJ
the office	IRQNH^
the old	AX[NIU
the open	XNOOLP
the other	dIWIFM
the paper	aOHSNK
the parti	MNNQOX
the pass	OXOOOM
the payment	MJ^POK
the plan	B]RQLR
the policy	QYOOPI
the position	MMMOPY
the post	CO_WML
the presence	LNOOOX
the price	JLMMgJ
the promotion	MJOO_L
the property	NZNOOL
the registrar	NMOOPX
the remain	ZSKQMK
the reminder	IOL^OO
the renewal	OXPPPK
the republic	XOSNOJ
the respondent	NOYOOL
the rest	eKLIPL
the road	PZNONL
the same	MYQIIW
the second	]EYMKL
the secretary	KZNOOO
the shop	^QMNLK
the spot	KXMUOM
the st	YOQNLL
the stair	IPLNO^
the sticker	MaONPK
the tax	ZLISOO
the tenancy	MYPPOL
the tenant	I]NOON
the term	JXNNOT
the third	THUQMP
the till	QKOOXM
the time	N[MONM
the tin	XNOOON
the town	NNOMQX
the truste	JMaMNL
the unit	HNTORV
the value	MMZORK
the wait	ZRLMLP
the wash	MOOOLY
the whole	TRUUKD
the work	KMNNSY
the year	aDQROJ
the £	SDQfLG
the ⏎	VHQNDa
their	[@ZGG]
them	MbQFPK
them .	JPTJOY
them by	LQYONM
them on	YLLNNS
then	d~4;D4
then .	_RPIMI
there	)VuCbG
there by	IRZOOM
there is	ENiLLM
there'll	GNSNSX
there'll be	GNSNSX
there's no	LYSLPL
there's noth	ODI[NZ
thereafter	aPIKQJ
these	BZKFJi
they	FpOIEN
they vanish	J]ONNM
they're	XOLMWI
thing	QPQKJZ
thing .	JNQOOY
think	=VOKaQ
think of	HPNO_K
third	UFVNLU
this	;P/Tt^
this :	[ONKPM
this agreement	FYNPNU
this amount	XMRLOM
this bill	OOMZOL
this by	aNLLLN
this card	HaLLUN
this clear	MNNXPO
this deal	KNOO[N
this is	U?JVCi
this isn't	QMMLN[
this letter	GINTQ^
this notice	MRMMOX
this one	VSMXND
this policy	MYOOOM
this price	KKNNcK
this sum	ZMONOL
this tax	NOOLOY
this th	LOOOOX
this to	MLTONX
this week	NKMN[Q
this ⏎	MQNLNZ
those	bMRKGL
though	XSLONM
thousand	ANU[UL
three	VaR@l*
three month	MMLS[L
three work	LOXPON
three year	JdQNLH
through	:iBNVV
through on	MLQYOO
through the	ZMMITP
through to	MXNOON
throw	JNMR^L
throw in	NOOO[J
thrown	LLOOaN
thrown in	LLOOaN
thru	MYFDjF
thru feb	MOOOXN
thru ⏎	MXNNNP
thur	FGRWL]
thur jan	MMORLZ
thursday	jCLDMW
thursday february	^JKLLU
ticket	7cIiGN
ticket ⏎	MIQJMb
tidwell	cS[HL<
tidwell fence	XPYLOC
tie	PPNKNY
tijd	L_NNOK
tijd een	NZNNOM
till	QNFA~.
till .	KPMN^L
till dec	LOLM^N
till february	MLOOZN
till we	LNaOOL
tilleul	LRNMOX
time	_]N?@X
time .	DFMPWb
time :	JGMPOd
tips	IN^MMQ
tire	MOZMOO
title	Q@FPIo
title .	NOOOMX
title number	NKOOOX
titre	KYNTNK
titre de	NYOOOM
titulaire	NZONOL
to	Z]m"Nn
to %	MLNOYQ
to :	GaWBMR
to all	CTMLPa
to am	NMOONY
to an	NaIQLJ
to april	ILONSZ
to arrive	]MJNNP
to avoid	gPHMMG
to be	rPOG:N
to book	MNNOPY
to certify	LBSMOc
to change	IRKNM_
to check	XIWMMM
to claim	IMXOPR
to come	HVRWML
to confirm	IOLROa
to continue	LZNOON
to date	OFOXNW
to dec	YLMQOM
to december	G[WITJ
to do	[HSJLT
to everyone	MYOONN
to feb	KORMYM
to february	AiQPSB
to get	XPJMPQ
to go	YJ:PU^
to have	X]JKSB
to hold	_NJNLO
to holder	PMXONM
to how	MMOPOX
to jan	MNK]VG
to january	:]VI]N
to keep	VlJHM>
to leave	LaNONM
to make	aLJLNO
to march	@MLJeX
to me	aMMNNO
to month	F_NOMP
to on	MLOPPX
to our	N]ONIO
to pay	U7=~FE
to pm	RGILKf
to reach	PLYMTK
to receive	FPeLOI
to relight	NLNPOY
to renew	Q]KNNK
to repay	ZKJUOM
to say	H]VONH
to see	VcFPHH
to spread	[LMOOM
to stay	IhMOLH
to stop	MRH[OP
to tell	L[POOK
to tenant	MNZOOM
to the	lHPB@Z
to us	O[KJaD
to use	L[OPNL
to year	LLNON^
to you	%B~ACD
to your	50~NIQ
to £	]GMONR
to €	YMRNOK
to ⏎	OZD>Ya
tochter	QRNNXI
today	VNETXK
today !	NOMOZL
today .	MPKYMQ
today ⏎	ZNMLNP
together	]OLHSN
token	LaPVBO
told	JQHaMO
toll	ZJLRLR
tollgate	OaNNOK
ton	VKKYMN
too	cEO?]N
too little	MOXNPN
too much	ZIFLVU
took	I^UKJN
took out	MYNONN
top	RFASSa
top up	NNHYLX
torch	QNOOIZ
tot	Ni6I[N
tot en	T^IIUH
total	~%:o/a
total $	cOJNJK
total :	TKJZNO
total amount	aJKJNS
total charg	HNMVOY
total deduction	LMaNOI
total of	LONOPY
total premium	M]OOOI
total qty	MOOaOJ
total rm	NNO^OH
total rs	VKNHOZ
total sale	NNO_OH
total ttc	aNLGNT
total ⏎	XAD]I]
tout	HIVNWT
toute	MTML^H
tow	W[KJMK
toward	VERVWG
toward the	[LPRLK
town	?HRKRj
town hall	KNNKNa
town of	LKTNNY
toy	OONMOY
trade	HLIM]Z
trade in	NNNOZM
trader	TLNOXJ
train	;_RLI_
train on	FMRaMR
transaction	RGJONa
transcript	OLOOOX
transcript ⏎	OLOOOX
transfer	F?xVJC
transfer of	JON[PO
transfer on	INaNOM
transfer this	LNaNNN
transfer ⏎	JON^PL
transferable	N]OONJ
transferable .	N]OONJ
transport	RaJTLI
travaux	QMMLNZ
travel	BiKQXB
treasurer	sDPZF9
treat	NQKLXS
tree	PLKQMZ
trim	ZNMNMQ
trimestre	aID^LN
trip	N^JPFT
truck	TNKK_I
trust	R_PLKH
truste	RL_MMI
try	PMLM^L
try the	MMOPYN
trésor	aNNLON
trésor public	aNNLON
ttc	dMKENQ
ttc :	ZOMLON
tu	Q^IISL
tue	KMNNN_
tuesday	X@LCa]
tuesday february	LKYNNT
tuesday from	YMLOLS
tuesday january	LMNON]
tuition	XHXVLF
tuition ⏎	NOOXPN
turn	YNKSGS
turn up	HMUXNO
tv	[NKKTM
tva	YNKKNT
twelve	IZSNWF
twelve bottl	MLOOYO
twelve month	NZRNLL
twice	DOQcML
two	FuAG]?
two days	OJPUXJ
two direct	JOSOXM
two year	AlHJTM
two ⏎	M]ONNJ
txt	OWHPUM
type	<~G@KN
type :	JbMITK
typed	NKOOOY
u	bJP]:N
u .	HNN^OO
u heeft	QNRXMK
u het	XNNNOO
u hoeft	HMWROS
u krijgt	ENeLNN
u s	WILHM_
u €	WMHKN[
u ⏎	PSNZNG
uhr	J;;?K~
uhr .	QJPLM[
uhr statt	LNOOOY
uhr ⏎	MIKLSa
uiterlijk	_JZDIP
uiterlijk januari	GNbLON
uiterste	ONK]NN
uiterste betaaldatum	ONK]NN
um	fQGMFO
um :	ZQLNOM
um ausgleich	ZNMNON
um uhr	LOPLMa
un	?gd<a>
un an	NXOOOM
una	QWSLRG
und	aKJC[M
und .	OKNOYP
und gemeindesteuern	YLUNOH
und ⏎	XMNOOO
under	QQQVDS
une	NOHNXV
uninsur	NYOOOK
union	RRHLNZ
union ⏎	RLHTRU
unique	KKNNO_
unit	kV=IGR
unit .	ZOONOK
unit price	aNNIOP
unit stat	NXNNOP
unit ⏎	YOKPNO
university	XAJHMh
university of	ZIMLOV
university ⏎	NMNNOZ
unles	h~;:F=
unles you	CqEION
unpaid	uHCTIC
unpaid on	ZNNMON
uns	IWOXET
uns eingegangen	NMK^NM
unserer	IXKNNW
unsubscribe	JLNNaL
unter	RHTLOW
unter angabe	YNMNON
until	-~".~7
until :	LaNOOG
until april	MNOMN[
until feb	HWYNLN
until february	E_JKeC
until january	S^AITQ
until june	NPNOXM
until march	HcJLWI
until the	XQJKPR
until we've	YNMNPN
until ⏎	GaJOa@
unus	GhUMMC
unverändert	MLQNOY
up	Pf*ga8
up .	CGOjSJ
up again	OYNOLP
up before	OLQN[K
up by	cZHDTC
up for	KKMPRa
up from	PPZNMK
up front	[LRPQG
up in	FOaTMN
up on	GdMQRE
up the	GPLdJO
up to	Us0FaA
up with	YKMMNS
up ⏎	cKMJMN
update	XLZLIO
update your	ZMMNON
update ⏎	MNYNKT
upi	RIO_KK
upi ⏎	NNOYOM
upkeep	]NJOOM
upon	aNMHNO
upto	[NMLWI
us	aVf=GE
us .	NYZNU<
us a	QZONLL
us by	lOBEEZ
us for	HcPNLL
us have	aLQMNL
us know	EOWNNY
us on	OKZYHJ
us the	XMHPOS
us to	^NHLPP
usa	PSLJJa
usage	aOLKNL
use	F{1BN^
use .	NOLOOZ
use it	BgIMQP
use them	M[OONM
used	SpOHDB
used by	MZOONM
using	RNNLNX
ust	RMLMNZ
usual	IIWGLc
utama	NOOXOL
utopia	OXONNM
uur	<SLGVh
uw	TYWMQ?
uw reken	UMYKMM
v	G^XRMD
v .	WW^DJF
vaccination	MNNMOa
vaccine	QGNNN^
vaisselle	LOMM_L
val	DKNTP_
valable	F^KK_G
valable du	JVMNXL
valable jusqu'au	NQNNXM
vale	JSHUVO
valentine's	MNNN^J
valid	"~=@~'
valid after	L^NLNM
valid for	GTNNTU
valid from	OZOOPJ
valid till	N[LQOK
valid until	IpKJ[7
validity	N_ONOH
valley	RNBRUX
valu	KMXOPQ
value	AVPCaU
van	KX@aVF
van €	EJTiKI
vanish	JbNNNK
vat	xAF=SR
vat £	]OKNOL
vat ⏎	XKQMOO
vecino	XRMNOM
vecino :	XRMNOM
vehicl	KaLMMS
vehicle	E~<PI>
vehicle registration	MZNNOM
vence	XUNLOJ
vence el	YPNMOM
vendor	PNZMMM
ver	NXONNO
verfahren	MNK]ON
verlengen	M_NNNJ
verliert	MaNNOK
verliert am	MaNNOK
verlängert	JaLMMP
verlängert sich	L_MNNL
verlängerung	KcMNNI
verlängerung bitte	MZNOOM
vers	XMQQNL
versement	GLaQNM
versicherung	KRNYNM
versicherungsnummer	RK[LOL
versé	IKjHMM
versé le	NMaJMN
vertrag	GbISMN
vervaldatum	JOL_OM
verwarnung	aMMNOM
verwarnung mit	^NMNOI
verwarnungsgeld	VLHaNL
verwarnungsgeld ⏎	aNNOOJ
verzekeringen	JaNMMN
veterinary	QPKaNI
vets	NRLXMN
via	eLQSJA
viel	JNXNOR
viel entrichtet	LOXOPO
vielen	LLMYNS
vier	IRKMaN
viern	YPNNNM
viern de	YPNNNM
view	XMIKZM
vin	AaLGJh
vin :	JYNMOS
virement	<IxLJM
visa	7UOjCX
visa $	FOVQMW
visa ⏎	OOL]MM
visit	Dw?aCF
visit ⏎	N^SLJJ
visitor	RYOOOI
vito	QOLXON
voaz	XNMLNS
void	4aOY^E
void after	@eSLPL
void if	HLNNaP
vol	LMLQZP
vollständig	MOMYOO
volunteer	PMNOMZ
vom	B?GeV]
vom .	LONO^J
vom bis	JVFIXY
vom ⏎	RCP_EW
von	S8ZeGO
von eur	TG^KMO
von euro	]LPNMK
von ihrem	cKJNNL
von selbst	LVLNXL
von €	MCabJG
voor	MPDNXY
voor het	YMLSNM
voraussichtlich	DP]LNV
voraussichtlich am	KMXNOS
vorauszahlungen	UK]INL
vorgeworfen	aMMNOM
vorgeworfen am	aMMNOM
vos	HQhGHP
vote	RJKSLZ
vote by	MMNOOX
votre	6ehNT;
votre abonnement	KaMMNL
votre carte	LZULML
votre compte	QKPXNO
votre contrat	QXNNOM
votre lave	LOMM_L
voucher	7~TLM=
voucher for	KPYPOM
voucher no	LZOONN
voucher £	F]MUNM
voucher ⏎	PZUKKK
vous	Km_HN3
vous ne	JZMTNM
vroom	]QILMP
vroom ⏎	[SHIKV
válida	MLNN^M
vóór	K]EKQV
vóór december	AeGUJT
w	bINMMM
wa	VNMINZ
wage	<JsCHa
wage on	OOaKNN
wage ⏎	JOYOOO
wait	UTW@YF
wait for	RNYKLO
wait list	[VMNMG
walk	HQNVSP
walk in	LMMXSO
want	p]4CTH
want by	ZOLONM
want it	YTLMNL
war	LHOaMO
ward	BMWSI^
ward ⏎	KPKMMa
warden	PYNNNL
warehouse	FKcE^I
warehouse on	MN[NNO
warrant	ZSLPMJ
warranty	JaMLLP
was	+>a~44
was $	ILLS_N
was a	YIPWMJ
was approv	JMbMOL
was due	LJHtMB
was £	QLLLP[
was ⏎	LOMYNQ
wash	INMKPa
washer	OXOOKP
wasn't	ZMONOM
waste	NNF_KU
water	r2@^:f
water .	YNOOOK
water sewer	YNNONN
wattle	QMMNOY
way	aOc=KE
way and	LNZNOO
ways	[QMNNK
we	{[PQ63
we agre	]QKLNK
we are	PRSGKY
we ask	]LMNQK
we can	_HIJXN
we can't	HqGJJL
we collect	IMXOTO
we confirm	GMLcON
we count	XOMOON
we don't	MbKMMK
we got	FNTYNP
we have	HDMkJQ
we hereby	NKOOPZ
we must	XPPMOM
we need	_QJJJR
we owe	FNcLOP
we pay	EMeMMO
we shall	XQRMNJ
we take	ZLMONQ
we won't	OVF^MK
we'd	ZOBSRP
we'd like	NLLMP]
we'll	Z.M9ii
we'll charge	[MLNOO
we'll give	JKLU^L
we'll keep	YLLRNN
we'll pay	AQ[NSR
we'll take	SZLMOL
we're	>7WYLo
we're chang	MLOPNZ
we're clos	HRUVNM
we're sorry	LQYNOM
we're work	LMOOXP
we've	HH?}W=
we've been	RZMMNK
we've cancell	LNL]ON
we've look	INYNTO
wear	VKJKIa
wear short	NNOOOX
weather	RNJYMO
weather permitt	MNM[NN
website	K^KKKW
wed	PJFWO[
wedd	WTRMNH
wednesday	HDJJPp
wee	GNNSYP
week	]aNBNE
week .	EN^NHY
week and	OXNONN
week for	QLNOXN
week of	KXORMO
week start	NNOONX
week ⏎	LJ_NNO
weekend	ONIJeK
weekly	HLcLNP
wegen	KNMRNX
weiter	DaKTMU
weken	MZNMMR
welcome	BORVWQ
weld	ZQXLOB
weld llc	ZQSOOE
well	>@_XTW
well done	CLaYLO
welli	RNNOJZ
went	IKKYJ]
went through	LRMXNN
went to	MMLROY
wer	WJJMLa
werden	XCMQJ]
werden .	XNMQNM
were	R@UjAN
were so	LNQXON
western	TFONRV
weten	KLMNLb
what	QTMTCV
what you	SQFPLY
what you'll	HQYPOO
whatever	N[LNNO
wheel	ZOMLQL
when	rQB.dI
when i	aKKNOM
when we	YOMOOM
when you	dJEB]O
whenever	HJPKaW
whenever you	KLMN]R
where	NXLNRN
which	~^7a=3
which would	KMOYPQ
which you'll	KPXOPN
while	FlEGaB
while you	NYMNVH
white	MQKRFa
who	WHNEVW
whom	KJSNOa
whose	aNKNNK
widerspruch	ZMPMON
wie	JMRPXO
wij	VHQUTH
will	JN~M"a
will be	TBbM8c
will bring	OIaMNQ
will call	NJONNa
will collect	_NHMOO
will follow	JNIaOO
will get	LO[OOL
will hand	KOaOOM
will never	JOXOPO
will not	XVDaMF
will reach	LM]OOL
will receive	OMKOPZ
will send	INYLOT
will show	MMZQOM
will stop	L]LNOM
willow	HaLRPO
wind	OUPNWG
window	]D@aTJ
window done	RNLXNN
windscreen	PaOMPH
wine	EONMfK
wing	KRPMXO
winter	@AJUlS
wiped	ESJaNU
wir	ZUDJ;i
wir am	KPZMNO
wir bestätigen	HSK]ON
wir bitten	bGFWNK
wir den	P]LNNL
wir ihnen	CRVKVS
wir überweisen	GLeLNM
wird	EGtC?_
wird am	NRKNMZ
wird ihnen	JN]MON
wird vorgeworfen	aMMNOM
wish	TXHMKU
wish to	QXMNNO
with	^U5LaP
with $	XMONOO
with a	MTNQ]C
with any	MLONZQ
with code	NNNNZM
with dr	JMQMOa
with it	RcKLMG
with me	XONOMO
with other	NLON[N
with receipt	OOOXOL
with thank	DLLtMC
with the	IJTPCf
with this	JKJZ[L
with us	bqHCI8
with you	GLWRLX
with your	OIaEQR
withdrawal	DIOGLq
withdrawal ⏎	KNMOO]
withdrawn	>FC~QC
withdrawn .	ELLhOL
withdrawn and	MNN[OM
withdrawn on	SNGYOO
withdrawn ⏎	KONaOM
withheld ⏎	NNOOOX
withhold	INQMOa
within	@D_NBn
within days	ORISH[
without	t}<8A:
without a	NgMLHJ
without further	[NNMOM
without it	K_NONL
without one	NZOOOL
witnes	KPOOOX
wiśniewski	KPXOOP
wks	XOMOMO
wochen	PWEK]K
won	ENjNLK
won !	HO^NNM
won't	=b@pHJ
won't be	LPChNK
word	TKRJMX
wordt	XSKGJX
work	"_~DBa
work .	GPROK]
work days	GLaKNS
work on	IPXKQR
work ⏎	O[STR=
worker	GaVNTE
worth	CWVLaE
worth £	FSUNYK
would	aY?UHK
would go	MZNPLO
would have	ENNaOO
would you	[OONML
writ	D_PLLU
written	IYI[LO
written off	KNN[OM
wrong	LL^TLJ
wurde	H>QkJS
wurde am	LMQYON
wurde die	YMONON
www	NKKNNa
x	aDOZ4_
x $	ZONMON
x £	aMSKMK
x €	YONMON
x ⏎	RULWDR
xx	TGROIa
xxx	NKSMOX
y	DFSRJg
y .	MNXPON
y el	PLNNOX
y la	XMLNNS
y ⏎	NNOKOa
ya	TQKYMJ
yard	SPNXKM
yd	_NNLML
year	L~%&8c
year .	:rOMML
year make	OJOPOX
year to	GURMNV
year ⏎	PPGIUZ
year's	UVHJIZ
yellow	XSMONL
yes	MZJHaF
yo	XPMOMO
york	XMMHOX
you	%b~f:,
you $	FJjPLJ
you .	TIZSLJ
you :	ARdLMO
you are	LDZOFa
you as	QXPMQI
you asked	XQKSML
you at	LK]NRL
you book	ILLNaP
you both	YMMOOO
you bought	GaMMMR
you by	AGoLNO
you call	NNNNYO
you can	L]>V;h
you can't	FVJLXV
you could	IQLOZP
you disagree	NLPNOX
you don't	EW]PKK
you drop	XNOOON
you for	GSZVDQ
you gave	OPYMNN
you get	PGaMMN
you have	hRAHIT
you haven't	N[JNMS
you hold	KOQYOM
you in	MNHTTU
you know	QYPNOJ
you left	YKUMOL
you let	YMOOON
you like	JOKL^Q
you may	9fFQPZ
you moved	IYXMNK
you must	V[LLNI
you need	OZEULQ
you needn't	HKTZNQ
you now	GMI_NU
you on	<P{DCR
you order	LJKM]T
you owe	wE9VOE
you paid	CIS]MX
you pay	VXOJKN
you paying	NMPPXO
you pick	YMONNO
you said	bNJPKK
you should	PMZLNP
you sign	VUHI[H
you start	LPYOOM
you still	TXKMMM
you the	MKaKMP
you think	KORNMY
you to	N[E_LG
you took	I^NNMP
you used	SKZKOM
you wait	HWUMVI
you were	cFG_KH
you will	BaaLKO
you £	9L}HMJ
you'd	IbLLLR
you'd have	KXROOM
you'd like	NXLSOL
you'd rather	QHRLM[
you'll	"~~<6O
you'll be	@ZeHKN
you'll get	JRaMLK
you'll have	HMVNNX
you'll need	NYNOOM
you'll see	LPZNOM
you're	ZiRM3J
you're in	LPYKOP
you're not	XMONOO
you're on	]PKPLK
you're pre	NNON[M
you've	WyQM:8
you've been	S[OLNI
you've got	YMPNMO
you've had	SaLMJJ
your	+~~K">
your $	LK_QNK
your .	LH]WQG
your account	B6zYDQ
your agreement	LYOPON
your annual	SMKOOX
your appointment	MMNOPZ
your area	JOMOaM
your badge	MYSNOI
your balance	B^PQMR
your bank	NA~RE9
your bill	VRFcLC
your birthday	NONOYM
your bond	NMYOOM
your busines	UNMHUS
your card	d>f[;C
your cheque	]MKONM
your claim	BIsINK
your college	LNYOOO
your credit	OKJaOP
your deposit	XMTNNK
your employer	IONYNS
your energy	NZOOLO
your first	BMLLhQ
your free	RYMOKM
your half	_QJMKM
your household	LLNOO[
your information	JKMPO^
your landlord	ML[OOO
your last	RNESQW
your lease	L]NONK
your licence	S[KQNH
your loan	KRNNOX
your membership	JaLMMT
your mind	XQLNON
your month	FlKNIL
your mortgage	OTMXLK
your name	PKGM[V
your new	gKINKK
your next	XDILaO
your nominat	LOYOPN
your old	IRZMRM
your on	MNYOPM
your order	QKYQLO
your own	ISQHQZ
your payment	XPE^NH
your pension	YGTLNQ
your record	LIMQM_
your return	OI^KMR
your salary	aLRMOJ
your say	NLOOOX
your seat	YKJNWM
your share	TM^HMJ
your sincerely	QJOKOa
your statement	OOKOPY
your street	GIKLnJ
your subscription	[NIQNO
your tax	PHLNN_
your tenancy	MYOOOM
your three	PXONNN
your travel	LXONSL
your wage	JN[LMS
your £	GVP[KL
your ⏎	HJQYMW
yourself	EQZLOV
yourself .	LMXNOR
ytd	KM]QOJ
ytd ⏎	NNYOPL
yusuf	QQZNNH
z	FJRPMa
zahlbar	^EPhEA
zahlbar bis	JKGqLH
zahlbar ohne	]NNMMM
zahlbetrag	MMYNOP
zahlung	TDUeIF
zahlung ist	GNQ]ON
zeitraum ⏎	XMPMON
zero	XPEMUQ
ziehen	cKJNNL
ziehen wir	[MMNON
zinsen	LNYNOQ
zip	NNNOOY
zone	RaHSJH
zu	m=RNY=
zu %	MMNN]L
zu berechnen	YNMOON
zu entrichten	aMLONM
zu ihren	NL]NOM
zu viel	KOXOOP
zum	TRUH[B
zum .	QQKJXQ
zum auf	MMaNON
zum halben	LNMNaI
zur	IJTOM^
zurück	FHMRKh
zurück .	INOSMY
zwei wochen	XOKNSL
£	~"~~z"
£ .	~;G/HH
£ :	[KNOOO
£ a	QWPC]I
£ and	bDVOOF
£ as	XOONPL
£ at	MM[GRR
£ back	KN_OML
£ due	PMGeMI
£ each	XOWHOJ
£ fitt	MNMLZS
£ for	gE_FIE
£ from	]KNLNP
£ has	ZNNQOJ
£ if	KIIMmI
£ in	JPT[OH
£ is	KLaIJU
£ january	ZOQMMK
£ march	[NMONL
£ off	HLLNiJ
£ on	WVLTKH
£ paid	JMS^LL
£ plus	[NNNOL
£ receiv	FNNaON
£ to	ULPXFP
£ was	KNK^PN
£ which	MONXPO
£ will	OHlJLF
£ £	bKTQHF
£ ⏎	~0iE::
º	QNMMOX
à	w[,OCP
à défaut	YNNNON
à h	YDHOJb
à la	aMIHSS
à payer	_GF_IL
à régler	aIJWMH
à son	MZONOM
à votre	STXJNI
à €	aODL]I
échéance	EYFiLH
échéance le	JXNTOM
étranger	NXOOOM
étude	YMNNON
étude de	YMNNON
été	DFYiLH
último	QZOMOK
über	ETPjFG
über einkommensteuer	QM[MNL
über €	FZFeIM
übergeben	LNYNOO
übergeben .	LNYNOO
überweisen	LCadID
überweisen ihnen	LNZNON
überweisen sie	cIGVNH
überweisung	REbQKK
überweisung bis	]MMNNM
überweisung erfolgt	KL]NNN
überwiesen	GNaNON
überwiesen .	JOZOOO
€	~"~~P"
€ .	~2o6W2
€ a	XNONON
€ and	ZMNOOM
€ au	ONMNZO
€ by	XMQONM
€ en	JL]ROL
€ for	XMMQQM
€ in	LN[OOM
€ ist	QMKZNN
€ jusqu'au	[NNNNN
€ off	ONMN[M
€ par	QMYMNN
€ per	KZQMSI
€ por	ZNMNON
€ si	ZNNNON
€ until	RJMOZM
€ vous	IMcLNN
€ wird	KM_LNM
€ wurde	JMJZOV
€ €	_LKJMS
€ ⏎	~<PPT"
₹	bB^MOA
₹ ⏎	RKZPRH
⏎	"~%'~|
⏎ $	iWDOAM
⏎ %	SGPR^E
⏎ .	4Q:C?~
⏎ :	HHI^K_
⏎ a	EVs@FM
⏎ aa	NLXOOP
⏎ ab	HLOLW[
⏎ abonnement	aRLLNL
⏎ abrechnung	LMbNJN
⏎ account	]DDNFg
⏎ acct	YNLSOK
⏎ addres	K]LEMY
⏎ admin	ZNQMOM
⏎ admitt	OJNNOa
⏎ advance	IM]HOW
⏎ after	NXSHOQ
⏎ age	NMOOOX
⏎ airport	KOOXOO
⏎ aktenzeichen	QML]OJ
⏎ al	MHOMNb
⏎ all	DPVTNT
⏎ alter	NMNNOY
⏎ am	IRKM[S
⏎ amende	[NNNNN
⏎ amount	OCPuCE
⏎ amt	aOONPD
⏎ and	QFINPb
⏎ anke	NWLNF[
⏎ annual	LTCQGf
⏎ any	GWLTSO
⏎ appel	XONLOO
⏎ applicant	DOWKN]
⏎ april	ZJMMOS
⏎ apt	RWPOPH
⏎ arrear	TF[YLF
⏎ arriv	MLZQMP
⏎ arrival	KOOIO^
⏎ as	HJZOJ[
⏎ at	YRMLRJ
⏎ aucune	HNYUMN
⏎ auszahlung	=KtKLM
⏎ auto	QWG[NH
⏎ average	NWSOHQ
⏎ avis	cJIFMW
⏎ b	Q[JSLK
⏎ back	HPPLN^
⏎ balanc	XONNON
⏎ balance	ELC|EJ
⏎ base	ZMLMOQ
⏎ basic	IQ~BM:
⏎ beginn	IMNLMc
⏎ bei	_JPJLP
⏎ beitragsrechnung	[MMMNP
⏎ benefit	GPVMOX
⏎ bescheid	MJiKNG
⏎ best	KXSONM
⏎ beste	XYBVQG
⏎ betrag	GLMfLM
⏎ bic	LNOOPX
⏎ bill	hGJUII
⏎ bis	QMMOYM
⏎ bitte	XM8WHc
⏎ bond	HMUNOZ
⏎ bonjour	IYaMIH
⏎ book	KaKNi3
⏎ bought	HiIMIO
⏎ bring	NIKRUX
⏎ brother	YNMNMP
⏎ building	MYNOOM
⏎ by	NMMPI_
⏎ c	MPQKK[
⏎ call	JOJJ[X
⏎ car	MVMZNI
⏎ card	Q[G^HG
⏎ cargo	[ONNNM
⏎ cash	?AGxJX
⏎ cashier	GLLmMG
⏎ certificate	<jHGQZ
⏎ change	IFIvJH
⏎ charg	LO]TMH
⏎ chassi	OZOMOK
⏎ check	BD_SK]
⏎ cher	aQJQKI
⏎ chère	JZNTML
⏎ cif	IPONPZ
⏎ claim	HMhIQH
⏎ clas	J[RNSI
⏎ clear	ZNNNOL
⏎ client	NKOJKc
⏎ clos	JFHPQf
⏎ code	HHKUeK
⏎ col	XQNONL
⏎ collect	XKOZMG
⏎ come	MNIaPP
⏎ commission	JPbMIN
⏎ concert	XNNOMQ
⏎ condition	MXNOOO
⏎ confirmation	KKNNN_
⏎ consideration	MJONO]
⏎ consommation	]NLLOO
⏎ consumer	^OOJOK
⏎ content	IXPNOR
⏎ contract	OYSJKP
⏎ contribution	aKKMNS
⏎ copy	GSNQOX
⏎ cost	UVOUME
⏎ could	YTLMNM
⏎ coupon	JFLMmJ
⏎ cover	RYLSMH
⏎ coverage	NaNNOF
⏎ credit	=Je[LL
⏎ customer	VFODKf
⏎ d	H_NJKW
⏎ daily	ZOMLON
⏎ das	DJcXKL
⏎ date	"IOU8~
⏎ dated	OLNOOY
⏎ day	MPOQKX
⏎ dd	NZONOM
⏎ de	KMGZI^
⏎ deal	MOONYM
⏎ dear	iMQERC
⏎ debit	aMIMNS
⏎ debtor	ONNXON
⏎ dec	PEMUCe
⏎ december	WJaKLL
⏎ deductible	IZSNNN
⏎ default	ZNNOOL
⏎ delinquent	aNMNLN
⏎ delivery	aMOLKQ
⏎ denuncia	XONOOO
⏎ departure	MNOMOY
⏎ deposit	]HPKLT
⏎ der	aHTHFU
⏎ description	KRQMMX
⏎ die	P<WhNG
⏎ diesel	XOLTOL
⏎ dinner	I_PNKO
⏎ disconnection	XOOMPM
⏎ discount	^RLNPG
⏎ dividend	KLZMOR
⏎ dl	O[OPOH
⏎ do	IRPXKR
⏎ dob	MYNMNP
⏎ door	ILNO[S
⏎ draft	XNRNNN
⏎ driv	MZOOOK
⏎ due	m;Va>D
⏎ dues	LNMaOM
⏎ e	JFKKVd
⏎ ea	NXOOOL
⏎ each	HQYONP
⏎ early	KNLN_N
⏎ earn	MZRPMJ
⏎ earning	EJkKML
⏎ ee	LPN]NJ
⏎ effective	IbMMMM
⏎ einlösbar	GhJMNL
⏎ electricity	WPPFNU
⏎ emergency	aQMLOG
⏎ employee	@B{GKP
⏎ employer	EOOPMa
⏎ end	NPLMNa
⏎ ending	HSMMO]
⏎ ends	LPNNaL
⏎ energy	ZNPIOP
⏎ english	NLOOOY
⏎ es	PJMJNb
⏎ estimado	KYXRNE
⏎ eur	aLQMNL
⏎ exam	[NONLN
⏎ exigible	XONMOO
⏎ exp	IZMLYJ
⏎ expect	GJcMMS
⏎ expir	N_JI]C
⏎ expiration	OZOOPI
⏎ expiry	JnLLLD
⏎ extra	ULKONX
⏎ f	MJOON]
⏎ facture	bHHXJM
⏎ factuur	NNIaLO
⏎ fahrzeug	L[NNON
⏎ family	QYNQIN
⏎ fare	HJL^MW
⏎ father's	NFORO[
⏎ fay	OXPQOJ
⏎ feb	aLIFNV
⏎ february	jGJMHP
⏎ fecha	VHINL^
⏎ fed	NOXOPM
⏎ federal	LKPNOa
⏎ fee	^GMeK?
⏎ fees	XMKTMP
⏎ filing	XOOOPL
⏎ fin	N]ONOH
⏎ final	YJRXMG
⏎ fine	eFI[MD
⏎ first	a4W>^]
⏎ flight	JLULM[
⏎ for	5REaSa
⏎ form	MNPNMZ
⏎ frau	[MMLOP
⏎ free	HIKLmK
⏎ fri	PNNNMX
⏎ from	?JTMAu
⏎ fund	HYUKMR
⏎ fällig	jJEUKF
⏎ für	bCaIKL
⏎ g'day	KXMORN
⏎ geachte	ZPPILQ
⏎ gebühr	aMLMNO
⏎ gebührenbescheid	YOMNON
⏎ geht	ZOMNPM
⏎ gesamt	]MKLNO
⏎ get	QMMOXO
⏎ gift	GaOUHK
⏎ give	MYOOOK
⏎ given	JbMMMM
⏎ good	<mWRGF
⏎ grant	EW_LTE
⏎ groet	K[SNNL
⏎ groetj	TLKMKa
⏎ gros	PIlHKG
⏎ ground	XMMMOR
⏎ gst	NGF~J;
⏎ gstin	MPOLPX
⏎ guthaben	IMaNOM
⏎ gutschrift	MJaNMN
⏎ gültig	HsJKIH
⏎ h	XLNKOT
⏎ half	YLSLQK
⏎ hallo	PaWJLD
⏎ happy	LaOOCW
⏎ has	NMONOZ
⏎ have	LKMOSZ
⏎ hecho	XONNON
⏎ here's	RMMOXL
⏎ herr	MSXMLO
⏎ het	GKgIMQ
⏎ hgt	OXOOOL
⏎ hi	sDPYH7
⏎ hiermit	LZMNOP
⏎ hire	ZNOONL
⏎ holder	KaULLG
⏎ hous	QM[NOI
⏎ hr	NPaLNH
⏎ hurry	JNMO_N
⏎ i	PVJMCa
⏎ i'm	XRMMMO
⏎ iban	WJKIN]
⏎ ich	aMLNNK
⏎ if	ZXX2>e
⏎ ignore	OOO[OJ
⏎ ihnen	aMMNOM
⏎ ihr	CnUFGL
⏎ ihre	JQYSHQ
⏎ il	K[TLNL
⏎ im	MZMNON
⏎ in	@QUKOa
⏎ increase	KOZOON
⏎ ine	KRNKOZ
⏎ inspect	LRNMNY
⏎ instalment	uFFGLL
⏎ insur	GpNKKE
⏎ insurance	XOOMNN
⏎ interest	^IV>Ia
⏎ inv	RMJdKI
⏎ invoice	iGEQHQ
⏎ issu	OeGNQG
⏎ issue	S[OOOF
⏎ it	MEhGRL
⏎ it'll	KRYMON
⏎ it's	RENRXQ
⏎ item	NK]SKL
⏎ iva	DOOWOY
⏎ jalan	JMN]NP
⏎ jan	]>OFFj
⏎ je	GdUSIE
⏎ join	HJPNaP
⏎ june	OKLLO_
⏎ juror	IMPOO[
⏎ k	HQSSOS
⏎ keep	ENPSN[
⏎ kia	NOOOXM
⏎ kindly	eHLOKN
⏎ kontoauszug	NMOOOX
⏎ ksh	YOLTOI
⏎ kuala	NNOYOM
⏎ la	KOKQNa
⏎ lancaster	MOKNP[
⏎ landlord	KZOONO
⏎ las	TJKLN]
⏎ last	MWCLXT
⏎ late	WKJZNL
⏎ le	F^bNDH
⏎ learn	KMNOZQ
⏎ lease	TWOOOH
⏎ leave	YPSMLK
⏎ left	N^JaLB
⏎ les	^NMLOL
⏎ less	eLOOKF
⏎ letter	QJNNOY
⏎ levy	]NMTNF
⏎ licence	OeIULB
⏎ license	OZONOK
⏎ liebe	dXEHJN
⏎ lieber	E_XMMJ
⏎ lift	XJOONR
⏎ litr	NOMOYM
⏎ loan	MQLXMP
⏎ lot	SJR[KL
⏎ m	ZRRKV@
⏎ madame	YWLJJP
⏎ main	UXKKNN
⏎ march	SNPNJX
⏎ margaret	XRKSMK
⏎ market	MYOOOL
⏎ maturity	K_PONI
⏎ member	PMdAHU
⏎ membership	UaMJLM
⏎ menu	YOMONN
⏎ merci	LGWNK]
⏎ meter	^LTINK
⏎ minimum	aPKMNH
⏎ mit	GeKLOO
⏎ mobile	NNMNOZ
⏎ mode	LRP[OG
⏎ mokoena	PLOOOX
⏎ mon	PNNPLX
⏎ monsieur	NaLSMI
⏎ montant	_JKPLQ
⏎ month	PXOMPL
⏎ mortgage	PYMOMM
⏎ motor	LaOMOH
⏎ move	ILRMO]
⏎ mr	KVPCRZ
⏎ mrs	eLSDHQ
⏎ ms	PTHUKT
⏎ must	N[MORI
⏎ mwst	XMTNMM
⏎ my	YLNOMR
⏎ n	HYNQOQ
⏎ nach	aKRMNM
⏎ name	?{KHCP
⏎ named	LYOOON
⏎ nationality	NaONOF
⏎ nd	]LJLMS
⏎ net	IA~HE9
⏎ netto	GKrMO@
⏎ neuer	HIVSNX
⏎ new	]>HIMf
⏎ next	OATXF]
⏎ night	OLRMXN
⏎ no	"FKvJt
⏎ noch	TZMNJM
⏎ nominee	LYNOON
⏎ normal	OLJNP^
⏎ north	NKOOM]
⏎ not	SRKAeK
⏎ note	eMJFNP
⏎ noth	=CEkQ_
⏎ notice	XMIVJS
⏎ nous	AN[WNQ
⏎ nov	IJGSOd
⏎ nur	DKLNlK
⏎ nächste	LGMMIj
⏎ o	KONPNY
⏎ ob	MNOOOX
⏎ oe	LMNXNR
⏎ of	JNMOKa
⏎ offence	ZMNNOO
⏎ offer	DBILtP
⏎ office	RKLNN[
⏎ ohne	K^MONN
⏎ old	NJTMH^
⏎ on	eEFEXS
⏎ one	XULMQJ
⏎ only	aMJNUK
⏎ op	KFEQUc
⏎ open	LMIJOe
⏎ or	WMMKLY
⏎ order	?L^Se@
⏎ original	MPPYOK
⏎ our	T@?HjZ
⏎ out	LKLZNU
⏎ outstand	KLVaNJ
⏎ outward	NUNHLZ
⏎ over	ONNNXN
⏎ overtime	JM]NOP
⏎ owing	JNOZOP
⏎ owner	QaJaLB
⏎ p	GX[IIT
⏎ page	MMOKLa
⏎ paid	%JT~AT
⏎ paper	OLOOOX
⏎ passenger	LLNLN_
⏎ passeport	NJONOa
⏎ passport	PZJGJZ
⏎ passé	RXNMOL
⏎ patient	VNBPK_
⏎ pay	t>a=EL
⏎ payable	_DzBD=
⏎ paye	MM^NNL
⏎ payment	X:qVCC
⏎ payout	MNaNKJ
⏎ payslip	LLcNNI
⏎ pension	NNYNON
⏎ pensioner	OOXNJS
⏎ period	ScMKLF
⏎ permit	TaMMMH
⏎ personal	LXOSOK
⏎ petal	NOOZOJ
⏎ peter	MNOOOX
⏎ phone	NNNNOX
⏎ pick	HMYSPN
⏎ plac	RNOOXK
⏎ place	OIONOa
⏎ plazo	NNMZOO
⏎ please	XSBQ=d
⏎ plot	QPOZLK
⏎ pnr	NNOMOZ
⏎ po	_TKJNI
⏎ policy	K~GGI@
⏎ policyholder	O_MNNI
⏎ pour	EQJQdL
⏎ premis	K^NOOL
⏎ premium	_NKSNG
⏎ prepaid	KXLYLL
⏎ previou	iIPENL
⏎ pric	LNOOaM
⏎ price	JGTL^Q
⏎ principal	]TKKML
⏎ pro	XNNPOM
⏎ product	KaNIG[
⏎ promoción	LJMMdL
⏎ purchas	PYMTNH
⏎ póliza	SYNONI
⏎ qty	[LMUKL
⏎ quarter	^NNLNL
⏎ quarterly	LOXOPN
⏎ queri	ZNLOPM
⏎ quotation	IMON_N
⏎ quote	KMSNaK
⏎ r	X=a]IH
⏎ rate	SZaOJ>
⏎ ray	PR^KLI
⏎ re	XUPXK@
⏎ read	ZMKPLR
⏎ ready	TNLZLL
⏎ real	SMMKNZ
⏎ rebate	GNWWON
⏎ receipt	JFOmKH
⏎ receiv	:EOsJV
⏎ rechnung	kEEaEF
⏎ rechnungsbetrag	ZONMMO
⏎ recibo	BNTaOQ
⏎ recipient	N[OOLM
⏎ record	JNaMOP
⏎ redeem	GWLOXO
⏎ ref	ILQ[NR
⏎ refund	9IwJLR
⏎ refuse	ZOOLOM
⏎ register	E]QJLV
⏎ registration	N]MKMQ
⏎ regular	LNZOOM
⏎ rehearsal	NMOOMY
⏎ remain	DYNZNM
⏎ remark	OXOLNO
⏎ remittance	GO[LOT
⏎ renew	O^NNMK
⏎ renewal	UaKOMH
⏎ rent	WUMSHK
⏎ repa	^NMKON
⏎ report	OHLXJZ
⏎ resident	Q^MMLK
⏎ reste	QLGcMM
⏎ result	OMMLPa
⏎ retailer	LKOOZR
⏎ retirement	LNKNO]
⏎ return	IOHMLg
⏎ review	KOOOOY
⏎ roll	XMNOQM
⏎ room	JSLPMZ
⏎ round	JLMjLF
⏎ route	VGMOXO
⏎ s	LJOYMV
⏎ salary	HK_MMT
⏎ saldo	PK]MNM
⏎ sale	JHgJSJ
⏎ sample	PaONOI
⏎ sat	LKNQXR
⏎ sauf	XNONON
⏎ save	MNNOaM
⏎ schade	LXMROM
⏎ schaden	PJaMOM
⏎ schedul	QQYNKL
⏎ se	FK]QLU
⏎ second	jKNHJK
⏎ secretary	XNNPPM
⏎ security	JUXMNM
⏎ see	FHNYZQ
⏎ sehr	KWXLCV
⏎ serial	MmMLIC
⏎ service	_aEVI<
⏎ session	MLRNMZ
⏎ settlement	YNQKMP
⏎ sex	KTMKL]
⏎ shar	JMYMNV
⏎ show	JPOK^N
⏎ sign	;MJJSq
⏎ sink	XOONOM
⏎ sister	QOMXNM
⏎ site	LMPPNY
⏎ six	XNNNPN
⏎ sold	KNRNNX
⏎ solde	JKXRMT
⏎ somme	[NNMOM
⏎ sorry	MJ_LMR
⏎ special	KNPXUK
⏎ spend	EgIKYG
⏎ spring	YKPMRM
⏎ sr	KLMiNF
⏎ start	A^HKcK
⏎ state	LNPNNZ
⏎ statement	aBERJ]
⏎ statu	CPS^PK
⏎ stay	LZRSLJ
⏎ still	UMLYMM
⏎ street	LIONOa
⏎ student	YONUNH
⏎ su	D[^PME
⏎ sub	CWMYNQ
⏎ subscription	_NJMNM
⏎ subtotal	aLMPNI
⏎ suite	QL[LNO
⏎ sum	RXKRML
⏎ summe	ZMSMLM
⏎ sun	LKOQZO
⏎ surgery	MNONPX
⏎ survey	NMOMOZ
⏎ swap	MNONOY
⏎ t	NOLYMQ
⏎ table	RNOZNH
⏎ tag	NYNMRL
⏎ taken	KSMYMO
⏎ tax	X;TcDQ
⏎ taxe	_KSIPJ
⏎ taxpayer	aMNLOI
⏎ te	_VKJLJ
⏎ tel	FGKoLM
⏎ tenant	LaPONK
⏎ term	aJKMKR
⏎ test	KSMMNZ
⏎ text	INTMYN
⏎ thank	FNMkGM
⏎ that	MNJaNL
⏎ that's	WKYLOK
⏎ the	PP]N=W
⏎ there	GM[RLR
⏎ these	IOSKNa
⏎ they	JaPNNJ
⏎ this	+Z3aK~
⏎ three	PONOXL
⏎ thursday	XQONNM
⏎ ticket	?QVbUB
⏎ title	LHOMOa
⏎ to	c_VI?A
⏎ token	LMNXPQ
⏎ total	f7Bq:U
⏎ tow	XNNOON
⏎ town	HOTNNY
⏎ transaction	KLMQO[
⏎ transport	URMVOG
⏎ tu	QXLMNP
⏎ tuition	XJLYNK
⏎ tva	ZNLLNS
⏎ twelve	MNOOYN
⏎ type	I^LNRL
⏎ u	DHaRG^
⏎ un	ER^KLU
⏎ une	LNNNOa
⏎ unit	aJKMNP
⏎ unles	YRLMOL
⏎ usa	OENMMd
⏎ usage	YQOMOL
⏎ use	R[JLYD
⏎ utopia	OXOOOK
⏎ uw	VVSMLH
⏎ vaccine	NJOOOZ
⏎ valable	JVMNXL
⏎ valid	:dDLt>
⏎ vat	VMMJNX
⏎ vehicle	D~FKHE
⏎ versicherungsnummer	RK[LOL
⏎ verwarnung	ZNNNON
⏎ vet	NQONLY
⏎ vin	GVNKOa
⏎ virement	ENgKMN
⏎ visa	CTLeML
⏎ void	D_QMQN
⏎ vom	NKKMVY
⏎ votre	:paUI;
⏎ voucher	NYONOM
⏎ vous	XRPTKG
⏎ want	KUMOaH
⏎ ward	KMPMP[
⏎ was	QMH_LO
⏎ water	ZEEOKb
⏎ we	O&c_1x
⏎ we'd	RJNLQZ
⏎ we'll	M?bJCd
⏎ we've	=HUeQP
⏎ week	[NHPQN
⏎ weekly	NNYNOO
⏎ well	JOOYOQ
⏎ when	FUWOLS
⏎ winter	NFHYaO
⏎ wir	FIPaI[
⏎ with	VFH^SK
⏎ withdrawal	PLLNO[
⏎ work	OILNMa
⏎ worker	K[SNOJ
⏎ x	L@YaJO
⏎ year	NPPLNX
⏎ you	|3FU>X
⏎ you'll	IPZKJW
⏎ you're	aKNQHR
⏎ you've	DgSUGF
⏎ your	lpaW">
⏎ ytd	MOXOPM
⏎ zahlbar	hHWNFD
⏎ zeitraum	YMQMOL
⏎ £	}6EaJ>
⏎ à	^YLBNM
⏎ €	YA[JOQ
⏎ ⏎	=;BC"~
令和	T<MM:|`,
};
