// Written by tools/last-days/learn.mjs.
import type { LearntTable } from '../learnt-signs.ts';

export const COMBINATION: readonly (readonly number[])[] = [
  [
    1.297, 0.384, 0.163, 0.087, 0.076, 0, 0.003, 0.98, 0.05, -0.148, 0.218, 0.09, 0.1, -0.013, 0.608, -0.015,
    -0.022, 0.096, -0.049, -0.136, 0.197, 0.111, -0.009, 0.056, 0.008, -0.031, 0.662, 0.127, -0.2, 0.032,
    -0.16, -0.231, -0.388, 0.304, 0.035, 0.171, 0.011, -0.31, 0.187, 0.262, 0.214, -0.256, -0.091, 0.294,
    -0.176, 0.263, -0.074, -0.041, -0.117, 0.715, 0.138, -0.102, 0.003, -0.03, 0.004, 0.285, 0.639, 0.062,
  ],
  [
    0.39, 0.183, 0.882, -0.078, -0.197, -0.111, 0.116, 0.127, -0.024, 0.309, 0.078, 0.507, -0.422, 0.174,
    0.155, 0.669, -0.12, 0.027, 0.02, 0.21, -0.009, 0.612, 0.358, -0.176, -0.155, 0.492, 0.186, 1.139, -0.07,
    -0.315, -0.209, -0.302, 0.135, 0.351, 0.261, -0.127, -0.082, 0.548, -0.01, 0.141, 0.089, 0.117, 0.318,
    -0.387, -0.193, 0.022, -0.048, 0.056, 0.123, 0.923, 0.601, 1.12, -0.204, -0.011, -0.579, 1.228, -0.536,
    -0.861,
  ],
  [
    0.302, -0.132, -0.077, 0.63, -0.023, -0.07, -0.03, 0.007, 0.249, 0.041, -0.026, -0.131, 0.256, 0.028,
    -0.058, 0.2, 0.561, 0.172, 0.008, -0.04, 0.296, 0.028, 0.351, 0.06, 0.144, -0.016, -0.075, 0.146, 0.485,
    0.317, 0.094, -0.148, 0.333, -0.215, 0.53, -0.05, 0.212, -0.233, 0.105, 0.121, 0.329, 0.126, -0.051, 0.91,
    0.113, 0.584, -0.032, 0.078, 0.173, 0.591, -0.21, 0.157, 0.608, 0.157, 0.237, 0.087, 0.009, -0.01,
  ],
  [
    0.486, 0.043, -0.23, 0.168, 0.829, 0.112, -0.041, 0.304, 0.072, 0.793, -0.332, 0.129, -0.042, 0.216,
    -0.269, -0.316, 0.001, 1.079, 0.329, 0.022, -0.05, -0.33, 0.415, 0.247, 0.075, 0.241, 0.051, -0.11,
    -0.017, 0.671, 0.05, -0.155, -0.898, 0.367, -0.134, 0.084, -0.009, 0.371, 0.103, 0.203, -0.379, 0.64,
    -0.179, 0.24, -0.415, 0.113, -0.076, 0.376, -0.329, -0.467, 0.535, 0.073, 0.178, -0.486, 0.25, -0.358,
    -3.258, -0.281,
  ],
  [
    -0.307, -0.067, -0.112, -0.028, 0.05, 0.553, -0.02, -0.159, 0.11, 0.167, -0.012, 0.005, 0.086, 0.224,
    -0.253, -0.026, 0.13, -0.062, 0.58, -0.076, 0.011, 0.236, 0.262, 0.053, 0.309, -0.095, 0.218, -0.212,
    -0.087, 0.153, 0.692, 0.473, -0.11, -0.122, 0.026, 0.006, 0.758, 0.12, -0.326, 0.167, 0.078, 0.119, 0.43,
    0.553, -0.041, 0.182, 0.184, 0.744, -0.328, -0.403, -0.037, 0.054, -0.136, 0.187, 0.139, -0.193, 0.204,
    -0.203,
  ],
  [
    -1.297, -0.046, 0.154, 0.058, 0.059, 0.003, 0.366, -0.124, -0.003, -0.021, 0.124, 0.017, 0.007, -0.099,
    -0.103, 0.121, 0.013, -0.039, -0.043, 0.211, -0.191, 0.178, -0.147, 0.167, 0.065, 0.252, -0.119, 0.143,
    0.101, -0.04, 0.15, 0.346, -0.066, 0.149, -0.252, 0.123, -0.111, 0.308, -0.004, -0.09, -0.068, 0.208,
    0.051, -0.212, 0.26, -0.495, 0.105, -0.238, 0.258, -0.386, -0.13, -0.062, 0.003, -0.089, -0.05, 0.047,
    -0.707, 0.052,
  ],
];
export const DATE_TABLE: LearntTable = {
  scale: 0.05688,
  lines: `a:!	B-00J|
a:#	JD6Ege
a:%	I:O?4g
a:.	REJGVa
a::	47KDVm
a:;	E7OWQW
a:?	~A)=E+
a:aan	a5TD8Y
a:ab	X]ES@F
a:abbiamo	EK>DKf
a:abbuchen	>DJJLf
a:aber	FKUH7d
a:abgeben	XGS9QJ
a:abgebucht	4m;ED=
a:ablauf	HK5R5r
a:abo	^L:Ge7
a:abonnement	XE7W@R
a:about	@BaC@_
a:abzug	wJGJJ)
a:accept	cLMKGB
a:acces	bL4I?S
a:ach	4?MMOm
a:actual	HMINEc
a:added	CFPD>a
a:addres	FIcATB
a:adjustment	DIKLMa
a:advance	VIVC:I
a:af	PgCUY0
a:affect	@JGONf
a:afgeschreven	V/6@PZ
a:afterward	BD^@8Q
a:again	FAI?.i
a:agency	aGbC>5
a:agent	GLbKFI
a:agre	U=HJFU
a:agree	aOGLHK
a:agreement	OGYB>U
a:ahead	,]JI>^
a:al	@ABRFj
a:all	<:G:;p
a:alla	@K=CIh
a:alle	?4/AtC
a:alleen	8ECD=l
a:allow	LB(H:v
a:along	II<K[S
a:already	/E)9H}
a:als	.ATa9a
a:also	SE^BT@
a:altri	U;U==R
a:altrimenti	WFRc1?
a:altro	JEm?A0
a:alway	aH?L?O
a:am	=CR>T[
a:amende	=MMMKd
a:amount	]>7H=V
a:an	W4NEUG
a:anche	[;WSN?
a:ancora	GMB>?g
a:and	OJXG=^
a:ander	>;InFB
a:anni	87;=3w
a:anno	@A^C3V
a:annual	4E7[XQ
a:année	<aS<<U
a:another	66paG;
a:answer	@M<J=m
a:ante	XJa>FB
a:anterior	CG<IFe
a:any	J;S9VQ
a:anyth	D=PFRa
a:app	X?aXL<
a:appear	KL>JI^
a:appli	>L9J;n
a:applica	@MQC_D
a:application	QLSHb;
a:apply	.GmBFE
a:appointment	;MGGWc
a:approv	4=2H9v
a:aprobó	>G@K9m
a:aprè	R9XK*V
a:aquí	XH;aT@
a:are	E8aJ[H
a:arrive	YK>M;Y
a:art	HIcMBB
a:as	Y@M=NQ
a:ascensor	?HCMDg
a:asked	<@^E<V
a:assessment	=KWMH^
a:así	;[=>=^
a:at	<@JP_U
a:atm	6IIMDp
a:auch	DHM?7e
a:auction	aH;KXD
a:auf	b.MA"V
a:aus	.<YREX
a:authority	FMdMLB
a:auto	<IGFHe
a:automatisch	[8HAQS
a:avant	C@g<SB
a:avanti	EKoGD0
a:avec	7>?O^W
a:avoid	EB]Y]:
a:away	<DMRSY
a:año	TV>ECa
a:años	SOL94[
a:b	K<DCPZ
a:back	I6M2bO
a:bag	QKTH>T
a:baja	[BO46X
a:balance	B0Z@9e
a:balie	^KEI?R
a:band	cIBL.M
a:bank	ZA9M.Y
a:bar	LD@GYR
a:base	ELDLLc
a:batch	>J?L<o
a:be	V@TGQK
a:beantragen	SGV>HN
a:because	5TaYFM
a:become	7LXIER
a:been	?@6C:w
a:beforehand	aMYJK?
a:begin	B@XWLJ
a:beginn	8BDKcJ
a:beglichen	?LBGFg
a:bei	T6"OYW
a:beim	5ELPeE
a:being	eAaCA6
a:beitrag	=UKJL^
a:bekannten	EHKKLa
a:bel	@IAJAg
a:below	eNAFAB
a:bent	=BZZIC
a:bescheid	:HMVV7
a:betaald	jGJL:>
a:betaalt	UFJA6b
a:betalen	FG6S7h
a:betrag	R<?D]I
a:between	HE/GS^
a:bezahlt	?D[T=[
a:bien	[IAD=V
a:bij	R8(Y^G
a:bill	7LUGV[
a:binnen	L8@SZL
a:birthday	BJaM=S
a:bis	NC.AOe
a:bisogno	KMeK?B
a:bitte	G?6==g
a:bleibt	U?BVSL
a:bles	a[;JD>
a:blijven	?EZT9J
a:board	;LDL?m
a:book	S?R?aD
a:borrow	FN?HHa
a:both	>IaFb;
a:bought	ZK>JXJ
a:box	=Zg:HK
a:boîte	[J;D=_
a:branch	GLYL<W
a:brauchen	@V?I^G
a:bring	Q7F6fD
a:british	9DLGGj
a:broadband	EGcML@
a:burst	<J;K_L
a:bus	:BYX3R
a:busines	aIEMFB
a:but	FE%B2}
a:buy	BDXF:P
a:by	ITYC8W
a:c	+BQE%t
a:c'est	0A7^:h
a:cachet	@JTY;I
a:café	KKCIh:
a:cake	aKHL5O
a:calai	8KKOHk
a:call	HA3:Jk
a:came	0I;MAx
a:can	HAFQi?
a:can't	QETLj6
a:cancel	NX=^[@
a:cancelaremo	jLG;@6
a:cancell	E<E55r
a:cannot	@KjHB=
a:car	5HQYp4
a:card	[URJ9E
a:cargo	1cHE?_
a:carri	AGaZY<
a:carry	5GhRM?
a:carta	>e[@?7
a:carte	KIW7TP
a:casa	GLFLg;
a:cash	Q;0?2b
a:caso	=;QX_B
a:ce	[<F4MV
a:centre	6KDMP]
a:cette	MLE>_>
a:chang	9D^<SX
a:change	N:'I_X
a:channel	>HaHIC
a:charg	I_a]3;
a:charge	]HVa&C
a:chat	=MIN<k
a:che	A[U;NR
a:check	PA@FRV
a:cheer	9FHKAl
a:chequ	dGCFX9
a:chez	>I;[9]
a:chf	%b[:BK
a:chi	BF2A9s
a:child	5J8D_i
a:chinese	LN@NLd
a:chp	EKHM@g
a:christma	BE@G;o
a:chèque	_56@:N
a:ci	WTF@>X
a:cinco	EL2JBo
a:city	<KAMBn
a:claim	+CmBVA
a:clas	5JAJTX
a:clean	]M>NIR
a:clear	TH4J8^
a:client	_LXG6H
a:cliente	Ca^AA>
a:clinic	<J6K9s
a:close	aE3D/b
a:club	OE<IlC
a:clubhouse	:LLM]H
a:coach	EE6;RZ
a:code	=DP@T]
a:collect	EgXE8F
a:collection	JVV<SN
a:com	IMANKa
a:come	HQYHa=
a:coming	[FZ@e.
a:community	<LINEg
a:como	fB_50?
a:company	?KABNf
a:complete	=MAMK[
a:compreso	_8LfK-
a:compte	N_=;5R
a:con	[FP@YE
a:concern	8NELEk
a:concert	LLAIAa
a:conexión	4F^KOW
a:consultation	CJJNLa
a:contact	4IDAKh
a:conto	RU9C@X
a:contract	1Dl]7>
a:contrario	9=]V]+
a:contrat	aCTR=5
a:contrato	?K:W]O
a:contratto	aDMI=S
a:controle	<GDH:m
a:corriente	FI;JDj
a:cost	Q>:B6d
a:could	9K>J=p
a:council	@N@J_K
a:count	QM<IaB
a:counter	cL[LF8
a:county	:HQK?c
a:course	?LXNc;
a:court	TH/TLT
a:cover	XTO[2H
a:coverage	JNe@B=
a:cr	>=LMHn
a:credit	-;^@Ed
a:cross	6NAJFo
a:crown	>JENCl
a:cuenta	aU1?,G
a:cuota	.V3:7s
a:current	0KMFFf
a:customer	>MMC;b
a:cut	[I/DYT
a:d	<I5G8s
a:da	E2j3;_
a:daarna	Q<l2V8
a:dag	=CR?YN
a:daily	8K=J_e
a:dal	a93=TT
a:dalla	E:NGId
a:dalle	EH=ITU
a:damit	6I;EPn
a:dan	a0T8YG
a:dana	DMJNCd
a:danach	F?_ZL/
a:dank	7FCIGm
a:dann	aScA);
a:dans	Z@?W;S
a:das	aN0YPH
a:dass	SEO_8H
a:dat	B8OP-g
a:data	@KWJE_
a:date	UFOM=U
a:day	aEMBGJ
a:days	H8I@V[
a:de	VD?6]X
a:deadline	AI<H=i
a:debit	-rWC;A
a:deductible	@JREEa
a:dei	BK9DSc
a:del	RXFA0X
a:delet	;KaKLX
a:deliver	YKUF]8
a:delivery	UF>H8a
a:della	<B7DYa
a:delle	IK6aMV
a:dem	]L+P+V
a:den	V1K?SS
a:denn	ALZU:P
a:deposit	>AYH8b
a:depot	ENJNEd
a:der	S9?bNQ
a:derrama	GKKNHb
a:des	I=9RId
a:descuento	>K]HEP
a:desk	PF_D9J
a:despué	C=Ud5E
a:detail	EILJ;b
a:deurwaarder	aJ@FAI
a:deux	6LT8=a
a:deuxième	GIFJEb
a:di	KIM5Q[
a:dicht	JM=KDg
a:did	>L4D>s
a:die	:JNaCT
a:dinner	AFBNLg
a:direct	'tVCO8
a:discharg	BNMOHb
a:disdetta	aDc9@A
a:ditta	AL;F<i
a:doctor	?MTMYK
a:does	UK_D>J
a:don't	S<HULQ
a:donc	4CI:5m
a:done	?BKCO_
a:door	@EEB[_
a:dopo	6>nW)?
a:dos	E<E72o
a:dossier	]AaAV8
a:double	GLELAe
a:dover	8KKOHk
a:down	?F_H:L
a:dr	aC6H?O
a:drei	?F[4b:
a:drie	BFZ>?^
a:drink	DKDJ>d
a:driv	GLaI<L
a:drive	RHXI8P
a:driver	fJ=H=D
a:droit	MD8E>d
a:drop	NW9F:a
a:dry	1BG@Ag
a:due	W?HD-a
a:dues	PFCH?Y
a:dus	S=>83j
a:dwarka	BJIMHd
a:dès	DI>IaK
a:délai	aHTB[9
a:día	IRa<XC
a:días	?WXJJP
a:e	:?WQ>^
a:each	kQCGAC
a:early	3KYJXK
a:easter	TM=M8Z
a:een	C=UKVN
a:eerste	dE@F^4
a:eight	?L^GRJ
a:ein	]bBLJ>
a:eine	2D@4Ul
a:einer	DLa?JI
a:einfach	d@aT>2
a:eingegangen	BH3M6q
a:eingeht	cIDZ=6
a:eingetroffen	JO?^GS
a:eingezogen	R]7EG>
a:el	U@a5@S
a:electricity	CMCLJe
a:elle	A@e@CG
a:else	[HQ/RJ
a:emergency	=G>NIn
a:emi	BMKNHb
a:employee	GMCGHc
a:empty	>MiJDM
a:en	X;]DKM
a:enclos	:HUJLT
a:end	7F_c5G
a:ende	EWf@J8
a:endet	DJOD9a
a:ending	5iBFDM
a:ends	+DUPFY
a:energy	U@HKLZ
a:engineer	:JT>ZS
a:enjoy	BI:J@i
a:enter	gLCIE>
a:entfällt	5:>EXh
a:entra	AEKHBa
a:entre	8<4B_M
a:entro	bK<G0S
a:entry	?L>K>j
a:envelope	RJaF[7
a:era	<D;D<o
a:erhalten	Y>V:<S
a:erreichbar	FLEEBi
a:error	:I:LDo
a:es	<OcI;Q
a:ese	JBE9cM
a:est	4>"2Q~
a:estimat	MOBOGc
a:está	@E=IFi
a:eur	^36=FN
a:euro	T[aFD<
a:even	ED8OgK
a:ever	LF:H5f
a:every	Fa@F;V
a:everybody	3IZ>:j
a:everyone	@KGLFf
a:exam	QK^J;G
a:example	%E<C7~
a:except	JN;MTa
a:exception	pLBJ^*
a:expir	>JfG;B
a:expiry	?LIJJa
a:extend	=LeRCB
a:extra	SG?D:a
a:f	@D@CDh
a:fa	[BNGY@
a:factura	c60]0F
a:facturé	=LRS_9
a:factuur	AFDLAk
a:fail	ZCHVW;
a:faire	3I6;aY
a:fall	UCa?8G
a:fancy	4LaJ@S
a:faute	SK=Ga>
a:fecha	9GaRAH
a:fee	IUUX6Q
a:fees	.GTI9^
a:festivo	FB5E>o
a:file	q;UA08
a:fin	=FPCaF
a:final	0EbG:P
a:find	bFHCBG
a:fine	aC@D:N
a:finish	6H5L>x
a:fire	DKBK@e
a:first	AQR<Ga
a:five	3L<[Gh
a:fly	IK_Ja?
a:fois	AGMKFe
a:folgebeitrag	DM<MIg
a:follow	QDRB3Y
a:for	DEDPDb
a:forget	fKFM?I
a:form	.CP:dO
a:fort	IIcHAE
a:forward	8F?JAn
a:found	XINA7R
a:four	-FRTWR
a:foyer	CICL7i
a:fr	QA3W3l
a:frai	^I_JY1
a:frau	HJ;EYV
a:free	"=K=Mp
a:frei	<=8ARa
a:fresh	CMaMCC
a:friend	:KYV>S
a:frist	JMaDGC
a:from	Q:]=0Z
a:full	LTZGc:
a:fully	;MDNJa
a:further	a@m<;;
a:fällig	j5WDR3
a:für	B1[TCT
a:g	>K5L>h
a:gaat	_2OCNL
a:gal	INKOHa
a:galette	QJFL?c
a:garanti	aLATCB
a:gas	OA;E7a
a:gate	KFWA2X
a:gave	GK9ONh
a:gb	?EUB:V
a:gebucht	:KFKAl
a:geen	ZXH+0V
a:gegenstandslo	DMBEAd
a:geht	7@kS[*
a:gekündigt	JBQT@M
a:geld	lFAAG7
a:general	FMBNFg
a:genügt	DK5hS7
a:gepland	KKJMaB
a:geschlossen	:G2DW^
a:gesloten	AC<G2t
a:get	<@4<Ol
a:gets	=L[MCU
a:geven	LC<EVZ
a:gevraagd	@DWJCZ
a:gewoon	=BcEKH
a:gezahlt	_M8JJO
a:geöffnet	GLAJ@a
a:gift	5H>A:p
a:gilt	DD5aA_
a:giorno	@=UI@]
a:giro	aKMOL@
a:give	<>cL:X
a:given	1HdFQK
a:già	@FaJ<J
a:gli	ZF?>EY
a:go	?SENOa
a:goes	QPKGg<
a:going	^@VIAE
a:gold	=EaI>O
a:gone	:GQAdF
a:good	CFb?JG
a:got	JH;HSY
a:gracia	[6;DBS
a:grade	9L;HbV
a:grati	CJ?IUV
a:grazie	]GEB;R
a:group	HM9MEl
a:gültigkeit	IJaLI=
a:h	/7<NjM
a:ha	4@+C.~
a:haben	6RS,)q
a:half	RG8=VU
a:hall	E@0CiE
a:hand	aFK?6N
a:happen	a;3C5W
a:hard	ENAf<C
a:has	M?:;Sf
a:hasta	KHN?6a
a:hat	VH/FRZ
a:hate	aH_MK9
a:have	iBCFRA
a:having	VL;MA_
a:hay	1@RPaK
a:hc	=OJOLf
a:he	9KSJUU
a:he's	LM@H_N
a:hear	:Ig@9R
a:heard	?IRNJ[
a:hebben	;:P]MW
a:heeft	^;FU3M
a:hele	CJDM=j
a:hemo	EHSJh6
a:her	eJLER<
a:here	FDLF4a
a:herrn	AMDJJc
a:het	A=I^WL
a:heur	@H=_X@
a:hire	7KKI=e
a:his	aK5X=P
a:ho	>C^RR?
a:hoeft	XAU9=U
a:hold	@G-;Xc
a:holiday	YEJE<P
a:home	TBG?WO
a:hope	DE8E=j
a:hora	2AS?eD
a:hospital	>MDMaH
a:hour	/HQWaK
a:house	DJFFcJ
a:how	aE8CY@
a:hrs	SC)FO]
a:hs	8AU]ZA
a:höhe	6UEZDW
a:i	]=WI@G
a:i'll	]F.X/V
a:i'm	hB7V5G
a:i've	UM9aBV
a:ich	aB(SBZ
a:id	;KZL8Z
a:if	dDH;PJ
a:ignore	aJ6H?J
a:igual	=b8iD.
a:ihn	8HQ5T]
a:ihnen	=XTT(Y
a:ihr	4;M9aa
a:ihre	aCGC?W
a:ihrem	KW7CMT
a:ihrer	9_MS>L
a:ik	_F_BO7
a:il	a3BTFU
a:im	LD]*LR
a:immer	YJcE@:
a:importe	f=@I?A
a:in	>GWGaP
a:inc	DJGMMd
a:incasso	:M<AZf
a:includ	2DaH?T
a:inclusive	6JSe;@
a:inkl	C_QH>G
a:instalment	V?HMLQ
a:instead	T:.@S[
a:insur	BMjLJ9
a:insurance	M9P@=X
a:interest	PDjD3C
a:internet	@JBMBj
a:into	OIjV4;
a:is	IBJKBb
a:isn't	9I_H;^
a:issu	BHfUG?
a:issue	c[ADI>
a:ist	@6FSWY
a:it	7<ZF_T
a:it'll	AJ?IPb
a:it's	Y@LAUL
a:its	aEVK.K
a:iva	UZ:EEJ
a:j	7HELFn
a:ja	_K;D;O
a:jaar	9R_[*K
a:jahr	5CU^?J
a:jahre	EFAF=i
a:jan	BNLNLc
a:je	XD5a<S
a:jeudi	MOMN9j
a:jeweil	BLZC8[
a:job	DM[D?Y
a:join	=J2J@r
a:jour	KKGT5_
a:just	.ERE9Z
a:k	JG<H<f
a:kan	<FIC=g
a:kanzlei	BMDaFH
a:karte	L[>YV>
a:katja	FKENm3
a:keep	W?S:;T
a:kein	WM@AD[
a:keine	6@KY-a
a:keys	5KaJ<_
a:kg	DJDI@e
a:kindly	DLEC>b
a:kitchen	FLAHCb
a:klaar	BLB^=T
a:km	6?EBQY
a:knee	CMCNHg
a:know	MJ>DaN
a:komen	1D[1S[
a:kommt	9GOXEX
a:konto	VaD;,T
a:kort	FM>DEg
a:kostenlo	9I;Z5b
a:kostet	HH8LKi
a:kr	k439,<
a:krijgt	8E;C4t
a:kunnen	@IXVY4
a:kunt	7GU95e
a:kwh	/>QJAi
a:können	QEHaJC
a:kündigen	[DBf95
a:kündigung	<FY[[0
a:kündigungsfrist	KK[>IV
a:kč	a95>0H
a:l	=HZJAU
a:l'anno	5YNaR<
a:la	SFVPZ<
a:laatste	BDdZ94
a:land	9KCMHj
a:landlord	eFVKD;
a:las	J1R[^=
a:last	RL1GIg
a:lastschrift	1n?DG;
a:late	^@6FIM
a:later	VYYTT9
a:le	FNTJ>Y
a:leav	QA?d7R
a:leave	ZC3h2G
a:left	%CeCPP
a:leider	GLESDa
a:les	QA@6aN
a:less	8MXLBd
a:lesson	6LAX>l
a:letter	WF?A3Z
a:lettre	GKXa@4
a:letzte	BYD_F=
a:level	HMFOAi
a:library	eIBG:S
a:licence	aHZB@>
a:life	9CFI@i
a:lift	=KGFLd
a:light	<[>I>]
a:ligne	VMA^B=
a:like	:ADKXg
a:lindqvist	BIjLD9
a:line	FIaD7L
a:link	*GE:am
a:lisbon	7>5Dg?
a:list	YBaV%B
a:litr	FKKMCe
a:little	]M@M<N
a:live	WF5I6Z
a:lo	B1aE[G
a:loan	;LEMHk
a:local	_FQJ?G
a:lock	WZaU93
a:london	<A9Jp.
a:longer	>Do3FC
a:look	@HYG3Z
a:loopt	IGdY;:
a:los	FTO8KW
a:lose	LKhI<5
a:lost	GFr?00
a:lot	1J:MGu
a:lovely	>L=M[X
a:ltd	DMNNIb
a:lunch	8@GM=n
a:là	>DNUcA
a:läuft	@JL[@S
a:m	%DIE_a
a:ma	9D]C8W
a:maand	74l48I
a:maanden	=>S97j
a:maar	DGCJ?h
a:made	aE<<5Z
a:mag	@G6=9l
a:mail	4J=gDT
a:mailbox	^L=JBP
a:main	IMFM@g
a:make	bNTDW6
a:mal	<aDHBP
a:man	aK3F6e
a:many	CMDDaE
a:mar	BNLNLb
a:march	^FXMB@
a:mat	>FXF=X
a:mate	ZAT?MD
a:matter	mK:KA:
a:mattina	AE<Ge@
a:may	VC>3=f
a:me	a>EG=P
a:mean	bJ?JAI
a:mediodía	GHSCg6
a:mee	V:S;XD
a:meer	49FX4a
a:meet	EOJMbB
a:mehr	OARR3Z
a:melden	>JD?aV
a:member	NGVB9Q
a:membership	_@5e<E
a:merci	6FWHYO
a:mes	A?KKC]
a:mese	1RRT-T
a:mesi	:;KM2f
a:met	E5a-K]
a:meter	MH@KCh
a:mi	g@G4VA
a:midi	a<4=VI
a:midnight	SFNJ=U
a:miete	9;TIHh
a:mijn	RBTV*T
a:mile	?ILK?b
a:min	G8=H?i
a:minuit	L?ga>'
a:minut	@LQI1j
a:mir	ZEO<WB
a:mit	F>EFQc
a:mittag	EL@f;A
a:moet	4FZ>3g
a:moeten	MNJMGa
a:mois	;Vd9KE
a:mon	SJaa'E
a:monat	V@E[?L
a:monate	9O^9HS
a:monatlich	DYeML9
a:monday	5K@HCm
a:montant	dW>BA<
a:month	[JHcHE
a:month's	ZK>GGW
a:more	R<R<EU
a:morn	HA6EXW
a:mortgage	TBbKAB
a:move	/ETR0a
a:moved	ZMLJ3a
a:mr	2CLH/n
a:ms	:F>C9l
a:muss	RG^6OE
a:must	[F[A@D
a:muy	jB>CG;
a:my	^F8C.Z
a:más	[AK@?Q
a:même	]B]Lb4
a:möglich	7HY2]L
a:n	]9C@2Q
a:n'est	6BMBMa
a:na	4@:9Za
a:naar	Q=J8XT
a:nach	JLOD5c
a:nacht	?B5E^R
a:nada	[IJ^<>
a:name	<InE,K
a:named	RJUK;O
a:ne	X5TNHL
a:need	C6M9aU
a:neft	CMKNIa
a:nella	DJ?EcB
a:net	EK@KH]
a:neue	1<OP3b
a:new	LLON-a
a:next	@:_E[G
a:ni	AF4Y>_
a:nicht	;GYTLO
a:niente	UFOY=P
a:niet	S,ES3b
a:nieuw	@ACH<g
a:nieuwe	Y]V6W4
a:night	+DKDZZ
a:niks	[BYB>N
a:nil	)F=H>z
a:no	H0WQFY
a:noch	^?'@aF
a:nog	_>QN2J
a:noi	<=Q?[[
a:non	O7Rb1N
a:none	DBb@8E
a:noon	"AF>b]
a:normal	KT_GZ<
a:nos	:E]?5W
a:nostro	PE<B>a
a:not	U3KN>U
a:noth	.3VEDg
a:notice	bER=Z9
a:nous	V=U[O;
a:november	LI?JLc
a:now	T=;E3_
a:nr	HLGNBf
a:number	V<bB*L
a:nuovo	ADOI7a
a:nur	5K1?:v
a:nächste	5CbY?A
a:o	aVKST6
a:o'clock	YF<G9U
a:oct	FMMOKa
a:oder	fB2W8G
a:off	FIZJ2U
a:offen	jA>D:J
a:offer	MIM8TV
a:offert	JIKKEa
a:office	a;SF>O
a:ogni	EI7L8l
a:ohne	b?a/JD
a:old	)@aBON
a:om	I<@Mw0
a:on	dNSS3G
a:once	NEQ[7R
a:one	=<S?WY
a:ones	:Y<>W[
a:only	SBEAaG
a:ons	?A9WPW
a:ont	IMBLCc
a:ontvangen	/7S>?i
a:onze	]B4:RO
a:ook	=>OA7g
a:op	S3-S5l
a:open	i>AN"L
a:option	6L@WCg
a:opzegt	?JH_HQ
a:or	gBXYY%
a:order	UFM;[H
a:ore	14/Nz6
a:ort	@AEMEh
a:other	bH[UF5
a:otherwise	YBT[M3
a:otro	CQUdF9
a:ou	cBY]+4
a:our	DCa@2^
a:out	aA5GcI
a:outside	_J9CTA
a:outstand	1G>JJm
a:over	<:Q7Ic
a:overdraft	GLBNKd
a:overleaf	QMBJ=^
a:overmaken	kIDF89
a:owe	DGPFEa
a:owner	BGZG:U
a:p	:D(A[a
a:pack	;J=JCk
a:paga	6E->Tn
a:pagado	9@^FG^
a:pagamenti	IKaJ<J
a:pagar	jKDCCA
a:page	TC8G7a
a:pago	L8JFD_
a:pagopa	pGBCF-
a:paid	EA-KKk
a:pancak	LNKN@d
a:paper	hEJD1J
a:par	6H?PEm
a:para	H;PCVW
a:parent	3J>JfF
a:parish	<KEMXR
a:park	FH9Fm=
a:part	)D_Q[I
a:parte	aDZIH5
a:party	PKJD?X
a:pas	]3UKNE
a:pasa	_JEA1[
a:pasaremo	7MET?[
a:pass	PDJW9Z
a:passano	IHVH3e
a:passe	Z;;HB[
a:passport	IF<H;g
a:patio	CD8J8o
a:pay	p</RGB
a:payer	[X?=9T
a:paying	;NGJRc
a:payment	X,QFZJ
a:payroll	MMJNb=
a:payé	BKGNHh
a:paz	aC8]:N
a:penalty	aL=JAK
a:pension	<M=@cY
a:people	JMAZb=
a:per	6PBOK^
a:perché	[DRX5E
a:period	RHAD>d
a:periodo	]BTRH<
a:permitt	GJPJ>^
a:pet	aBVIJ?
a:phone	J:aWN7
a:photo	?FaK>L
a:piano	CM@ERb
a:pick	8L_Z8@
a:pipe	<J9K_N
a:più	;J4a8a
a:plac	SM^K<J
a:place	_H?GES
a:plann	?IANaM
a:play	=IfG]=
a:plaza	V?9C6e
a:plazo	[?_G:?
a:please	e@G9];
a:plot	CIAK>i
a:pls	m@C?_,
a:plus	d;PXD>
a:pm	2?6OaZ
a:poi	H;^[#L
a:point	=MTID_
a:policy	@H[Ya;
a:polizza	UH>NA^
a:pop	[^DK@E
a:por	?8SP+f
a:porque	?LOOa;
a:port	CL?L=i
a:porta	AGWFd8
a:portal	BK7I]R
a:post	E@FOUY
a:posto	FK=IZO
a:pot	^L@LAI
a:pour	HX4VRS
a:pranzo	GF@GBh
a:prei	CHQA;[
a:premium	D9JBTd
a:present	a?CH>S
a:price	2VYAKT
a:prima	a?M6GP
a:prime	IKCNLe
a:print	@GaS/Q
a:pro	FJBZ<[
a:prochain	[>4J<f
a:property	VDcHBB
a:prosegue	@Hc]D7
a:provid	3EVITR
a:prélèvement	<_7CGZ
a:présente	FLFMLc
a:pt	HKAb@G
a:public	iHXIC3
a:puis	@I]LCL
a:pump	5K8IDn
a:purch	@LMOOa
a:purchase	2[IKA_
a:put	UTO8LJ
a:può	[JL<7W
a:póliza	aATJAG
a:quai	KMBK>h
a:quarter	=MOMBa
a:que	ODJ6]U
a:queda	M@M?Fa
a:quello	GGg@:C
a:questrade	CIJMMa
a:qui	XD8T7S
a:quien	@K=F;l
a:quindi	8DJD?g
a:quoi	PJICc;
a:quote	CL@LDg
a:r	Jaa@=C
a:rain	CK>K<f
a:rata	QV>YGE
a:rate	U?aD7G
a:rather	aHZQ3F
a:re	U@LJCU
a:reach	/IlG6L
a:read	LH;GJe
a:ready	aH@OCI
a:reason	GMPIaC
a:receipt	HG4GbJ
a:receiv	+C@I>{
a:receive	6IZEBP
a:reception	DLKK=a
a:rechnung	aKZB9D
a:recibo	AS6VAX
a:reconduit	=HYa@9
a:record	GJ?JBg
a:refund	>FJ:^a
a:register	9DY@aK
a:rehearsal	9GHMCk
a:rejeté	D?FMLg
a:reken	Pa:9:S
a:releas	aJ7JBU
a:release	aG?FCP
a:remain	h<9[:>
a:renew	)O_[ND
a:renewal	TERh2;
a:renueva	9FSRBU
a:reopen	7NLMDp
a:repair	>LIHB_
a:report	QG^F2Q
a:request	AH9KDk
a:requir	?E;JcI
a:requirement	<OAOJh
a:rest	mB5?e'
a:resta	AZ9e;=
a:reste	:B<EAr
a:result	]DOC4K
a:retail	HMJNIa
a:return	D>N?Ce
a:rien	.agX<:
a:right	SC]:OB
a:ring	NE:<,q
a:rinnovata	FM7bBY
a:risulta	AHFMIh
a:road	MLLK;_
a:room	8C<EiA
a:rosenmontag	FJ=KfB
a:rs	fC4B4K
a:run	HKCLh<
a:runs	BK[:aA
a:régler	iLFI@:
a:réglée	-A@LHu
a:résiliation	HZT=HP
a:résilié	lFS:F7
a:s	MRXE0P
a:sa	SJ9C<c
a:said	1F8F2|
a:saint	?JCN>i
a:salary	5IEKDq
a:sale	TIPJ:P
a:salle	8?7BmE
a:same	ERVD?Y
a:sans	,>5GPp
a:saranno	<HE?Df
a:sarà	i6U;I@
a:sat	>K>F7j
a:saturday	=L;JY[
a:sauf	DG]<HN
a:save	9H8F=l
a:says	YK8ICb
a:schautag	AJBMFg
a:scheme	IMEaBB
a:schon	;F>B;o
a:school	FCJ?v0
a:schreiben	aGZRG7
a:schriftlich	<H/_e+
a:schrijven	7b:Z9G
a:season	8L;YDg
a:seat	XE32cG
a:sec	DJILFe
a:sech	EHF>Be
a:second	D=?E;h
a:seconda	NY@HPM
a:security	KOeK[8
a:segunda	[IEId5
a:sein	a>>[X9
a:seine	IJaLI=
a:seis	8=PY=Y
a:selbst	IE@?aV
a:sell	aN]IH5
a:semana	C<;@X_
a:send	W?GLPM
a:sender	HK?IUV
a:sent	CG5ARd
a:senza	QGW84Z
a:sera	eGcQ@2
a:serv	8K[Lc;
a:service	;DeD<M
a:set	XJMA>[
a:settimane	>CXFTM
a:settl	2D>I<n
a:sgd	aJ<M@I
a:shall	aF^6W4
a:sharp	IL>L8l
a:she	dGSA6B
a:sho	HMJMDa
a:shop	]DdHX+
a:short	8K:Ia_
a:should	GFNG?c
a:shout	;LUJ=a
a:show	3A5=Ro
a:shown	SL>KBa
a:shut	9JaL;K
a:si	87TaLL
a:siamo	FE@G<k
a:sich	CEaO=N
a:side	YK:I=Y
a:sie	?PXY:Q
a:sig	@LKOOb
a:sign	PFV<MP
a:signature	DB4D_a
a:siguiente	70]=>^
a:silver	9KWI;R
a:sim	AKLLBa
a:sin	L6L7.d
a:since	N>ZGPI
a:sinon	PH>X;U
a:sister	CI:HEi
a:sit	fHAJBH
a:site	=ZVGBN
a:six	<JWMUU
a:skonto	kG@JA;
a:slot	JKa8DU
a:sluiten	BF?HbF
a:small	PK@LGY
a:sms	ZI>@[G
a:so	IJ>9_^
a:sofa	BM@K[Q
a:soir	7B_QZ7
a:soit	;LRLIc
a:sola	GJhKG>
a:sold	WLII^:
a:solde	dJKML>
a:solo	.=a8?b
a:some	?K?IDg
a:somebody	QLT?c/
a:someone	KKCAcK
a:somme	_XHHA?
a:son	4J:@Un
a:sono	XFOW:E
a:sonst	@E@_JW
a:sont	:J>XXR
a:soon	9I=J>i
a:sorry	JG;H>e
a:sort	YIPH6Q
a:space	=MFMaZ
a:sport	@K^Gf6
a:spring	6WEF:c
a:st	GICK:g
a:staat	fD18b9
a:staff	>L=L=p
a:stamp	RJ6GPV
a:stand	k<RV+=
a:standard	FGaH7L
a:start	]FJH%W
a:stat	?N_K[B
a:stata	LN@NLa
a:state	7NBLHj
a:statement	EI7ICn
a:station	_JQE:L
a:statt	@=8F9y
a:statu	<ETH9[
a:stay	FRg5U@
a:stehen	EMDMFb
a:still	4BaVQO
a:stilzwijgend	HHpFF/
a:stock	<M@GDl
a:stopp	8@FBb^
a:storage	XEVL@K
a:store	W?aHIG
a:storniert	<KILEe
a:straße	>F>G@j
a:street	;K5K<t
a:student	QI@K>d
a:studio	>I;K<l
a:su	3VDIMd
a:sua	;B4E@o
a:subject	=L4LDr
a:subscription	I]^FI=
a:suit	jDCB8A
a:suite	DZJ]>E
a:suivant	CW@KC^
a:sul	UC8E=]
a:sum	k91F>?
a:summer	?KMAaQ
a:sun	BM?L9n
a:sunday	GIBK<c
a:suo	7BETRW
a:sur	?b=6Ga
a:t	8D0G8y
a:tacitamente	JKa[C:
a:tag	bFA[<=
a:tage	>H8IBn
a:tagen	BNHNLa
a:taken	J/4MRd
a:tard	[>N[G=
a:tarde	g>:?5K
a:tarjeta	;f5@ZD
a:tax	EQE@Dc
a:te	JL6ZXN
a:tea	WF<I9Y
a:team	9HEK?h
a:tell	<HGRYY
a:teléfono	=JaS8@
a:ten	MD@EXS
a:tenancy	4L>JGl
a:tenant	OMR@CV
a:tenzij	=J_=BL
a:termina	Cb4ILM
a:termine	ZH8<<a
a:terug	9J[UWF
a:text	@JZMET
a:th	b;HL>H
a:thank	RDFF=a
a:that	Q@bVP9
a:that's	aAGXFF
a:the	aALLKM
a:their	aFNV+L
a:theke	nK>DD1
a:them	=CS7N]
a:then	ZFm@D6
a:there's	D>3XW_
a:thereafter	L]^KF<
a:they	KABFaQ
a:they're	4JVKD]
a:third	BLCNKf
a:this	J6NH.b
a:three	3>LB5i
a:through	3V"F7~
a:thru	HJ:LFm
a:thursday	UKDJ0e
a:ti	CW:C>]
a:ticket	H@ID-e
a:tiene	FBJDCa
a:till	&DDYjG
a:time	PGW@LM
a:to	QA>LRa
a:today	7G>LBo
a:todo	5aCa>F
a:together	BeFLEN
a:told	TI9D<]
a:ton	XCQ[=B
a:too	@LEGU_
a:top	^7WE6J
a:tot	>C)ZK_
a:total	L<EC<]
a:toujour	DJELKc
a:tout	H?J?N_
a:trae	EGEJh9
a:train	>H=?Ue
a:transfer	?IHKEi
a:travel	?N5KaM
a:tre	6@K;ZW
a:troi	9PBBAi
a:tu	IcO;9L
a:tua	;@NGDe
a:turn	)A:a:l
a:tussen	9?4@ZS
a:tutto	WCY@TD
a:twee	TBRA>Y
a:tweede	]YDH7J
a:twelve	9JH_?Y
a:two	#=K;XZ
a:type	KNFOJa
a:u	=,[8Ka
a:uhr	84BJpB
a:uiterlijk	WIZF8P
a:um	:AFLSZ
a:un	"KaA6i
a:una	A3">Vs
a:und	[BaM=G
a:under	VG^A6H
a:une	AWK4Nb
a:unit	SB^E2L
a:unles	YF{5I%
a:unpaid	QV?KIQ
a:uns	K<.WTX
a:unserem	j>U<B5
a:unten	_aEF>9
a:unterricht	EL?F9k
a:until	[D(SQa
a:up	[;F:JX
a:upi	.>^I@a
a:upon	^K_LH9
a:upstair	BMIL8k
a:us	Q<XG:U
a:use	QV.GV]
a:used	AI^F2V
a:using	R?2EfI
a:usted	6=XC8_
a:utc	CKHK<a
a:uur	(6/Fw@
a:uw	VQG=XK
a:v	PDAI1p
a:va	Y?O;EP
a:valable	IJ9KIk
a:vale	B=NZ,b
a:valid	<KQJFY
a:valt	VEdH;7
a:van	gQQG5E
a:vanzelf	G_iHJ1
a:variable	<MmML7
a:vast	XDAZ.[
a:vat	*8r@A4
a:vehicle	^GIG>S
a:vereinsheim	aHCL4O
a:vereinskonto	gKCAD?
a:verlengd	ABVS;Q
a:verlengen	AKaHa6
a:verlängern	ALFaV3
a:verlängert	AHNS>Y
a:verlängerung	@I_Q:>
a:vermeld	bJFHH>
a:verrà	^HPEY;
a:versé	aLKLKC
a:vertrag	SG4aBX
a:very	]I?H=S
a:vez	>[:H;]
a:vieren	@C9EfB
a:view	RH@M@[
a:virement	RB<C@X
a:visa	+a/G;^
a:visit	7L[JXH
a:voi	@K;aY@
a:void	IH,??m
a:vollständig	>KCI?i
a:vom	Na;DMC
a:von	Ga;DMW
a:voor	:VH%Ld
a:vor	*POW6]
a:vorbei	7FeBSE
a:vorher	9Dl5Z3
a:vorliegen	CF1aOO
a:vos	NBJL3a
a:votre	[Y(<bE
a:vous	gV];N,
a:w	EIVK>Z
a:wait	bJTC4A
a:walk	5HVKcO
a:wall	CGBL?d
a:want	NF.YIa
a:war	3S7F:s
a:warden	BMcLCB
a:warm	FLCDj<
a:was	>@EC6s
a:wasn't	ANHOJf
a:water	6DME2o
a:way	VK9L=c
a:wdl	DLKNLa
a:we'd	XFSI<N
a:we'll	PZS9OK
a:we're	Y=5I<X
a:we've	:FHDV^
a:weather	:HMJ9e
a:wednesday	AM>I3p
a:week	?VLJ,b
a:weekly	=HXILQ
a:weer	L<[U3W
a:weg	R@c>3J
a:wegen	EL?F7l
a:weil	@[La?=
a:weiter	6B_S4O
a:weitere	XX8B<Y
a:weken	AB;FMm
a:wel	ADAKEh
a:welcome	BD/Ea_
a:well	LG8H9f
a:wenn	HJY3E[
a:went	EIDNJb
a:werden	0=LLP_
a:were	>I6K=x
a:werkstatt	?M?FZa
a:weten	>HSLTN
a:what	/BeBEV
a:whatever	:GcKa5
a:when	a:g@,@
a:where	<Ma@aE
a:whether	PK3-kK
a:whichever	6FVD3a
a:while	=K9J>u
a:white	=LC?^Z
a:who	mI+FM=
a:whole	fG?HBD
a:wieder	TZLP%Q
a:wij	6MV9ZZ
a:will	VMbHH?
a:wim	JM@^<T
a:window	jN<G6J
a:wir	KN3RZS
a:wird	=7SIK]
a:wish	3KKSQU
a:with	4LN>Xa
a:withdrawal	4FJLBp
a:withdrawn	aJMLEE
a:within	7K2IPp
a:without	GYX8b=
a:wochen	BFfE?I
a:won't	E;PgBK
a:worden	:E>JFk
a:wordt	M.a[W5
a:work	.KS@V_
a:worth	8EMK;k
a:would	rEKEE6
a:wrist	GN?M^O
a:write	/Ea85_
a:wurde	@HMMJf
a:x	CB=<Il
a:y	HIhK9K
a:ya	5ZGa=S
a:year	=9cT6Q
a:year's	WKT[?C
a:yearly	;a?Ac=
a:yet	kIJK>:
a:you'd	QGU>WI
a:you'll	8?kB[?
a:you're	A^>bCV
a:you've	[?D9CS
a:your	MPPM@V
a:zaal	GLCGi8
a:zahlbar	<NLNMc
a:zahlen	;^BDHW
a:ze	<GX<OR
a:zeggen	bK?YB@
a:zeit	UE1=8d
a:zelf	:E:GPi
a:zijn	[7?MMP
a:zit	FDUa9F
a:zonder	<HcKFE
a:zu	]T6NOI
a:zum	FD.Z.t
a:zur	QE8D^I
a:zurück	0F9OeS
a:zusammen	8HLMNc
a:zwei	6?N35f
a:zweite	EM@Ze8
a:zwischen	=F7B_L
a:zł	d55:,C
a:{x}	CI"KZ~
a:¤	[OHG7[
a:ça	bCWE@<
a:è	=ID61x
a:été	=BNEEb
a:être	EFJc2E
a:über	9JSEU[
a:überweisen	mXD?=0
a:überweisung	IIEJLa
a:überwiesen	CEELMd
a:übrigen	?D9DQa
a:⏎	h7Q3=K
aa:! !	1A<IQj
aa:# #	RB9FAa
aa:# %	R9N@)a
aa:# .	7L1ViO
aa:# :	"@OKhV
aa:# ;	ZE=JZD
aa:# a	<>V=hG
aa:# af	>i@CD;
aa:# alle	FI>JVR
aa:# am	*>T?_V
aa:# and	O>.YZI
aa:# anni	=;JD;j
aa:# at	DL=JaK
aa:# b	:L;K=r
aa:# bis	]F9?WH
aa:# by	ac8EZ2
aa:# c	>GRLEX
aa:# cr	><LMIm
aa:# days	P:CB1g
aa:# de	5^2U9Y
aa:# dr	WIHL<W
aa:# due	PLEL>[
aa:# dwarka	CKKMKa
aa:# e	JE5ZUL
aa:# each	mB^L?+
aa:# en	4?7@]Q
aa:# eur	]::?)R
aa:# euro	YYV6U;
aa:# f	;HWGRQ
aa:# for	b:+Ag;
aa:# from	^G2@7]
aa:# gal	INKOHa
aa:# gb	?EUB:V
aa:# goes	=cCGU>
aa:# h	*87OpH
aa:# heur	@H=_X@
aa:# hora	:I[DWE
aa:# hour	=LT^BI
aa:# hrs	BC)FQd
aa:# hs	9CX][<
aa:# in	c<,Ej/
aa:# is	GB3EPg
aa:# katja	FKENm3
aa:# kg	EKEIDb
aa:# km	8CKDST
aa:# kr	_<9A9G
aa:# kwh	9J4LCz
aa:# kč	a95>0H
aa:# l	BKCNKi
aa:# m	DJEM;l
aa:# maanden	GG9HAm
aa:# monate	EEO>VY
aa:# month	QBHP9a
aa:# more	gHBNJ?
aa:# no	GOLMf=
aa:# noon	KOVN=T
aa:# of	UD8H:]
aa:# off	@J<KBk
aa:# on	ZS.KEM
aa:# open	mFIJB5
aa:# or	<KZYFX
aa:# p	;F/EaP
aa:# paid	+IJLJx
aa:# per	P1W=bC
aa:# plus	aX<HKB
aa:# pm	4?7O]V
aa:# receiv	.GLMGr
aa:# service	=LZNKL
aa:# sho	HMJMDa
aa:# till	2H5JhL
aa:# to	6U#NDn
aa:# tot	?G=XPT
aa:# total	BKMNNb
aa:# u	*<'9iE
aa:# uhr	;5DKlD
aa:# und	=F7B_L
aa:# utc	CKHK<a
aa:# uur	(71GpF
aa:# vat	.8wBC*
aa:# will	^?0X[F
aa:# with	5I5LYZ
aa:# x	BGHN?m
aa:# y	HI=I]G
aa:# year	9Ba<2T
aa:# you	6LULI[
aa:# zł	d55:,C
aa:# {x}	SW8G9N
aa:# ¤	[H7A3[
aa:# ⏎	aR4C6Q
aa:% .	=J:KFm
aa:% de	_F>I=K
aa:% skonto	kG@JA;
aa:. #	XTC?@Q
aa:. after	_McLF2
aa:. ask	6KJK=g
aa:. m	HH5IcG
aa:. no	Q>NB:[
aa:. please	;McL5Z
aa:. thank	eHDNMB
aa:. this	fGCLJ>
aa:. you	ICF<-j
aa:. your	I>OC:Z
aa:. ¤	]<AP1Q
aa:: #	?>MI_V
aa:: de	KOFN>g
aa:: no	WL?E=T
aa:: une	@I7E;k
aa:: {x}	cT6DZ?
aa:: ¤	X_QE3A
aa:; #	TLWK:M
aa:; after	ILOV[7
aa:; de	?A5d=Z
aa:; from	NMGH?a
aa:; if	J[XB4U
aa:; in	6=SR[J
aa:; no	9F4C=r
aa:; otherwise	XMTa73
aa:; si	QISb=6
aa:; we	<K5EVd
aa:; we'll	5LTK:b
aa:a #	>4+FaT
aa:a day	aNRJ_1
aa:a free	:K>??k
aa:a further	RIiLO5
aa:a la	VHO]X7
aa:a las	R2UbU;
aa:a m	<HaGNI
aa:a new	BDkD4@
aa:a penalty	bOMOE@
aa:a week	6E9E=t
aa:a year	ZJ[TD9
aa:a {x}	.@-H:~
aa:a ¤	AZ?JI]
aa:a été	BC>FIk
aa:aan de	bJEH:P
aa:ab #	9<6@>n
aa:ab .	_MPWG5
aa:ab und	?aHJLO
aa:about #	HM?M]K
aa:account is	<aDLHP
aa:ach deposit	:INNOf
aa:af .	^[Q8J>
aa:afgeschreven .	[7FMJM
aa:after #	NG=HMX
aa:after that	OGXVO@
aa:after which	NJWC3U
aa:again .	3G1I>y
aa:again on	GLNOJb
aa:agre .	Z?@MLO
aa:ahead .	8<XKGj
aa:ahead of	ANKOKc
aa:al {x}	.H"H4~
aa:alle #	0;2?~'
aa:allow .	JM@ODd
aa:alway .	eIDL@A
aa:am #	WI=IUL
aa:am .	0F+HbL
aa:am at	JOBOKd
aa:am to	HMAL2r
aa:am {x}	[YR>*K
aa:amount ¤	;HNNOe
aa:an .	8F9XRb
aa:an dem	RJC_F@
aa:an den	;K;CaM
aa:an der	mI8>I0
aa:and #	PA5EXQ
aa:and a	3GNGO[
aa:and again	EJENHd
aa:and are	>KWMEb
aa:and bring	]H[KU2
aa:and come	CLANJe
aa:and ending	HM:ONi
aa:and ends	LM8MGl
aa:and get	1H7F8w
aa:and i'll	]H.Y5N
aa:and no	THea=4
aa:and not	]OdIC0
aa:and noth	SHbD:?
aa:and our	5K9MDs
aa:and pay	@JCV5g
aa:and renew	?^XBMK
aa:and reopen	@NMNEi
aa:and so	ccTMD.
aa:and that	BMLKGb
aa:and the	Y:aA"Q
aa:and then	BWcE]7
aa:and there's	PK9[a@
aa:and we	QBLU0Z
aa:and we'll	G./HPl
aa:and we've	?M=NGi
aa:and will	/GYG6_
aa:and you	GDQU-Y
aa:and you'll	:I[?aI
aa:and your	UOP3AT
aa:and {x}	TP3I2f
aa:and ¤	bI@MMC
aa:anno .	HDWG?V
aa:apply for	LOeOM;
aa:approv .	>NFOIg
aa:are not	9N1IIr
aa:art .	IJdMD@
aa:as alway	ZI?M?X
aa:as it	@NgKG<
aa:as its	ZJgHI8
aa:as usual	^T<K?J
aa:as you	A>/<Ku
aa:así que	=D>KBm
aa:at #	(?UHiF
aa:at any	YLWI@L
aa:at noon	6J:F^Y
aa:at ¤	0?PYCX
aa:atm wdl	DLKNLa
aa:au plus	a>NaJ:
aa:au soir	8B_QZ6
aa:au {x}	FJ"L=~
aa:auf #	JMDNKa
aa:auf das	cG7?8T
aa:auf dem	k>15:D
aa:auf ihr	3@BKMo
aa:auf ihrem	4LHKJi
aa:auf unserem	nA@?F5
aa:aus .	7?V>QT
aa:aus und	LLdKK?
aa:avoid a	PK?GHX
aa:away .	?GWBOY
aa:back .	2C=>^f
aa:back on	dG<B;L
aa:back to	[FGEd:
aa:balance #	3IELKm
aa:balance ¤	0?DKNs
aa:bank transfer	CLMMGa
aa:be cancell	qLE@G3
aa:be charg	0fQX=<
aa:be offer	LMa:S8
aa:be renew	DMCa9W
aa:be sold	[N;Ka8
aa:be taken	P6;QUU
aa:be the	TLWaF6
aa:be ¤	5?@MLo
aa:beantragen .	>JS?JX
aa:because of	4H8J@s
aa:because the	[GiCQ0
aa:because you	:FGGKj
aa:before .	UJ?BHY
aa:before then	XLaKB<
aa:before you	OJ]Ja5
aa:before {x}	VN>NF_
aa:beglichen .	?LBGFg
aa:bei der	PJAa^5
aa:bei uns	XB3XRF
aa:beitrag von	EHKKLa
aa:bent u	BIi@?;
aa:betaald .	eNDBL?
aa:betalen .	GKBNHd
aa:between #	Q@1E[N
aa:bezahlt .	DJhJCK
aa:bij de	bEL@XA
aa:bij ons	FD<NUU
aa:bij u	EHDJEb
aa:bill ¤	9DLGGj
aa:binnen zijn	JD@MPU
aa:bis #	aF8>XG
aa:bis zum	JMCLLc
aa:bis {x}	KC7CJl
aa:bleibt die	GFCLEf
aa:book .	RE;K@Z
aa:both days	FM_K_9
aa:bring a	>IK@k5
aa:bring it	WM@MVH
aa:bring the	^H>JS>
aa:bring your	NC?G?]
aa:british gas	9DLGGj
aa:brought forward	AJLMJb
aa:but your	@LANHh
aa:by and	JM@LLa
aa:by bank	?MNNId
aa:by direct	2faJJ8
aa:by phone	PKWR;M
aa:by the	(IGG7z
aa:by then	rKVLE)
aa:by your	=FCMLi
aa:by {x}	JAJG%k
aa:c #	CMLNKb
aa:can be	4JOC]W
aa:can you	3LIMaV
aa:can't come	DN7D[e
aa:cancel .	EI<cQE
aa:cancell .	^G>99Z
aa:card .	8GTSa?
aa:card on	ONdMO>
aa:card will	HaWIE@
aa:cash or	eNKLGA
aa:cash to	VJ=HEO
aa:caso contrario	G>VTY=
aa:chang .	HH=>]Y
aa:charge .	bB9b<4
aa:charge your	U??ZCO
aa:check #	:HINFj
aa:chf #	%cT=DN
aa:child .	8NGNZb
aa:chinese new	LN@NLd
aa:clos .	TJ_Ea2
aa:collect ¤	abHMI5
aa:come .	TN>BWR
aa:come and	8KdK7J
aa:come first	:KTLRT
aa:come off	_AUKH:
aa:come to	*EcI@R
aa:como muy	jB>CG;
aa:con #	JY]H9E
aa:con el	?I_ISA
aa:con la	9E_IWB
aa:cost ¤	7D9MGv
aa:credit #	<DDKJe
aa:dag .	@G?C]M
aa:dal {x}	]J6HWM
aa:dalle #	FI>JVR
aa:date .	UK;KHT
aa:date :	FMBMKd
aa:date due	BOOONa
aa:day .	VEH?1]
aa:days .	ZL>J@P
aa:de #	/]9QaL
aa:de baja	aEE:;T
aa:de balie	]KFI?R
aa:de bus	AER[8S
aa:de la	W9MM4Z
aa:de quoi	TM@Ha9
aa:de su	AL7A[[
aa:de visa	CICNEf
aa:debit .	JHaLLB
aa:del {x}	XL:IB]
aa:dem konto	h@:9CA
aa:dem sie	;JD_FO
aa:dem uns	EHKKLa
aa:deposit ¤	:INNOf
aa:der letzte	BYD_F=
aa:di #	LLDNLa
aa:did not	EO<IEj
aa:direct debit	1j[FA9
aa:do not	TK?EWQ
aa:do noth	;L9J:m
aa:do {x}	ILNNEd
aa:does not	:OfNMO
aa:door .	:FY9eA
aa:door open	?NEOIc
aa:drei monate	KMc?KD
aa:due :	BOOONa
aa:due {x}	QK<K<]
aa:dès #	EI?IaF
aa:e il	D?TE5a
aa:e non	=FS[9M
aa:e poi	LJaKFF
aa:e si	GFT>>W
aa:each month	fXINN0
aa:een jaar	A=Z[4P
aa:effective date	JM8MNk
aa:ein .	W_0=a:
aa:eingegangen .	0K?I@u
aa:eingeht .	cIDZ=6
aa:eingezogen .	SY7FGB
aa:el {x}	XMH>MQ
aa:en #	WR7?OO
aa:en daarna	DEiILF
aa:en de	YH<@=X
aa:en een	KNGNEd
aa:en el	3:ZBYO
aa:en la	WV,;fA
aa:en met	KLCLAa
aa:en su	3WFKAd
aa:en wordt	FEg:=D
aa:en {x}	SU;E-[
aa:en ¤	dFEKNE
aa:end of	MLeZ=2
aa:ends .	5HQU?W
aa:ends on	KM8MHl
aa:entre las	HI=I]G
aa:et #	?DBHVR
aa:et la	JHdKH?
aa:et le	a_MG5B
aa:et on	RLAa;D
aa:eur #	P9>C^K
aa:euro #	HJHNHd
aa:euro .	[]YE>:
aa:even if	UN>M_;
aa:f #	CK;K8l
aa:fail which	TITWZ"
aa:fall away	2I_ICT
aa:faute de	TM@Ha9
aa:fee #	AKMLNa
aa:fee .	BMIK?a
aa:fee of	@IZMEW
aa:festivo .	JF>ICf
aa:follow .	ZM@KFQ
aa:for #	OHTSb;
aa:for a	IEaHIN
aa:for another	<ART8X
aa:for chinese	LN@NLd
aa:for christma	OL=LFe
aa:for good	>JPKEX
aa:for the	R4L]TG
aa:for you	NGaaY,
aa:for your	LZ7D3a
aa:for {x}	ENIOaG
aa:for ¤	dX#WE;
aa:forward #	<FIJGh
aa:fr .	WB=GBa
aa:free .	7I5CaY
aa:friday {x}	IMIMDf
aa:from #	)C/GSg
aa:from the	E2fG?P
aa:from then	KLSG?R
aa:from your	6>MGDa
aa:from {x}	@KXNKT
aa:from ¤	7B4HDr
aa:fällig .	u:[G4(
aa:gas bill	9DLGGj
aa:geschlossen .	?J9I6t
aa:get a	8KCHXZ
aa:get the	7K8L<q
aa:give you	8GPA5i
aa:go ahead	:^@JAS
aa:go on	9JS[PJ
aa:go to	TLNI[?
aa:goes to	gFIC_&
aa:goes up	:FFNLn
aa:gone .	<K;ChS
aa:gültigkeit .	IJaLI=
aa:h #	"8<TJk
aa:h .	TBUSa7
aa:h salle	MNKNq.
aa:h à	DKEJAd
aa:haben wir	<B.<9x
aa:half term	@GDK?j
aa:hall .	0E;L[U
aa:has been	*?HH1|
aa:has to	eLaK=2
aa:have been	[I.DRU
aa:have the	7GEBa[
aa:have to	WHG9aA
aa:have your	dI<@QA
aa:hc #	=OJOLf
aa:hebben wij	=KGMGh
aa:heur .	BI@_[<
aa:holiday .	XK?KLQ
aa:home .	cI<GUA
aa:home loan	BMKNHb
aa:hour of	COW_C=
aa:how many	CMDDaE
aa:höhe von	:?IMGh
aa:if that	YL?G?T
aa:if the	II1I6k
aa:if you	_RKId.
aa:if you're	VI8GKV
aa:ihr konto	3@@KLp
aa:il contratto	YFSK=N
aa:il nostro	HKCE@l
aa:il {x}	d4L],H
aa:im monat	JG:MMh
aa:im vereinsheim	_ICL5L
aa:importe :	_=DLEJ
aa:in a	YE4HJV
aa:in by	TL=MUN
aa:in caso	G>VTY=
aa:in de	L<J6WR
aa:in der	+A4aWR
aa:in het	EEIEbD
aa:in höhe	:?IMGh
aa:in the	&AJN]a
aa:in your	^H-G4Z
aa:inc .	DJHMMb
aa:instead of	dF=MJE
aa:insurance #	]AYFF>
aa:insurance payment	?DIMMb
aa:is .	BH=bWN
aa:is added	AMGLKb
aa:is cancell	EJMC=h
aa:is de	KL^K[?
aa:is enclos	EL?MLe
aa:is er	=]:=E[
aa:is for	XJ<KA[
aa:is good	HM9KDi
aa:is het	^D?H9N
aa:is in	8GSKBb
aa:is no	=M<ECj
aa:is not	SL@IBW
aa:is now	?L?NIi
aa:is on	3G7G<u
aa:is payable	9JHK_X
aa:is renew	<Mf^J3
aa:is the	jG5ZD6
aa:is unpaid	>KKOOf
aa:is your	^HHV<F
aa:is ¤	aJ?LDK
aa:ist damit	@JBNJh
aa:ist der	>I<]@V
aa:ist die	aEaE<<
aa:it .	P86FFi
aa:it back	.COHab
aa:it for	;KPJGg
aa:it goes	:D:AoA
aa:it in	HM;JV[
aa:it is	?KkJ<<
aa:it to	ZK>DYG
aa:it up	;LYMEO
aa:it was	?LSKET
aa:j .	<LKNNe
aa:je #	;KFI6p
aa:je reken	8_BGJT
aa:keep the	UMWIa:
aa:keep your	TKNH?W
aa:konto .	QR=;=Z
aa:konto ab	cDJMM;
aa:kr #	c@CC6A
aa:kwh #	<IJNLl
aa:kündigen wir	hLC=L;
aa:l #	MOJNEa
aa:la cuenta	a^9D:B
aa:la póliza	bLEMFF
aa:la salle	ABCICd
aa:las #	C5Ob^;
aa:last .	YI?JHW
aa:last day	SGVUW?
aa:last one	HKXG=W
aa:late fee	ABAHEe
aa:latest .	YF.V=V
aa:le #	BC4Hl9
aa:le compte	OV@@9U
aa:le {x}	X_:B-Q
aa:les parent	HNHM9m
aa:level #	KNOOBa
aa:lo que	=GZDd=
aa:loan emi	BMKNHb
aa:look at	MJFJ7d
aa:m #	=F<G6t
aa:m .	-D[EST
aa:m {x}	AJ=KEq
aa:may be	cKbI<-
aa:mediodía .	GHSCg6
aa:mee .	JK?LCg
aa:met #	HBHMEf
aa:met een	FEd74W
aa:met {x}	KLCLAa
aa:midi .	YD9@aE
aa:minuit .	AKb]?*
aa:mit #	iJMNM=
aa:mit der	:;?XUc
aa:monday {x}	3MKLIo
aa:money in	8M@I[[
aa:month #	dIJOMB
aa:month .	L>3JJr
aa:month to	FNFb?E
aa:month unles	NOhIO9
aa:morn .	4J<K]O
aa:must be	BI_L=O
aa:muy tarde	jB>CG;
aa:möglich .	:KI8aP
aa:n #	iG*ICB
aa:n .	]K=MDI
aa:n page	/MGMJq
aa:need .	8C;FSi
aa:need do	;L9J:m
aa:need to	N;aD[?
aa:net pay	0MINMo
aa:new one	;GXQAO
aa:new year	LN;NMg
aa:next one	=M_MJI
aa:nicht .	AEC=He
aa:niet .	;BS@Da
aa:niet meer	DADa:S
aa:night at	EOFNEd
aa:no further	EFaCGT
aa:no hay	CJ;Z;g
aa:no longer	"Em:HM
aa:no need	a?BIYF
aa:no se	TA_78K
aa:no te	B;FT@^
aa:noon .	/IZIUP
aa:not a	iNWGB3
aa:not be	*F3Ebe
aa:not take	XN<L>b
aa:noth .	0J;Y;o
aa:noth to	5DCNjD
aa:now .	5D>LLn
aa:nr .	HLGNBf
aa:number .	]KMK@Q
aa:number of	;O:LJl
aa:of #	eABE5J
aa:of it	ON7YH[
aa:of rs	aOLOGA
aa:of the	SD<TaG
aa:of this	=MDNJg
aa:of your	@CRa2U
aa:of {x}	gH4NKH
aa:of ¤	Y]PF3H
aa:off .	.@aH?g
aa:off your	8^ZEV=
aa:offer to	aMW>T9
aa:ohne abzug	nJHKK1
aa:om #	7B3<v4
aa:on #	=HgZ/G
aa:on .	9HDhCR
aa:on account	aHANHF
aa:on for	;BX^JK
aa:on it	=MMNId
aa:on our	AK@MHd
aa:on the	[S0>>X
aa:on us	7I9E?o
aa:on we	>kJOK6
aa:on your	5T=:Qh
aa:on {x}	QC"aCb
aa:one .	CK1FSm
aa:ons binnen	FF?OWQ
aa:ontvangen .	3?VCAc
aa:onze reken	bHBCGC
aa:op .	ZEWH9S
aa:op de	>=W>ZQ
aa:op onze	cGACGC
aa:op uw	09@ECu
aa:op {x}	SSAH5^
aa:open .	NI=K=]
aa:open again	8N=NJj
aa:or by	@MMGYU
aa:or in	_N^[7:
aa:or it	=GJCbP
aa:or ring	aMGJGI
aa:or the	MSNYa9
aa:or we	TK8Cl*
aa:or we'll	eOLM=@
aa:or your	WBPaO7
aa:or {x}	9JGF7t
aa:ore #	133N|3
aa:otherwise we'll	NJaVD@
aa:out of	AMINDc
aa:over .	@Ma?a6
aa:over to	<NNNI^
aa:overmaken ?	dKIJBD
aa:p .	6H0BY_
aa:p m	=J?JaI
aa:pagato il	3KgLKC
aa:page #	XD9G;Z
aa:paid .	[KAJ>M
aa:paid by	EIcMJH
aa:paid for	QM8GD^
aa:paid in	@LDNJd
aa:paid {x}	7NOONj
aa:paid ¤	dIKLAC
aa:par carte	V7HIH[
aa:par la	EQ;DFc
aa:par virement	@JFJFb
aa:part of	;L=GaN
aa:pay #	7KAKDn
aa:pay date	FOGNOa
aa:pay the	vJ<<60
aa:pay ¤	ZL@ZBG
aa:payable {x}	;OONKf
aa:payable ¤	DKNNNa
aa:payment #	CHLLFb
aa:payment .	^E?M^=
aa:payment by	HHeON>
aa:payment on	aINNJA
aa:penalty of	aOMOEA
aa:per l'anno	CMMX?T
aa:per lastschrift	8jFIJ7
aa:per maand	:7TGE]
aa:per un	=LmDJM
aa:perché il	cL:>CI
aa:permitt .	@LBLAe
aa:plac go	ZNHL?W
aa:please .	hD-AQD
aa:plus tard	]?<aK<
aa:pm #	<@GKXW
aa:pm .	MF,aPQ
aa:pm and	BOaM^>
aa:poi va	FKlJE3
aa:policy will	aKB^>;
aa:por la	@F=G:k
aa:pour douze	KV@GC_
aa:pour le	UK<A[L
aa:pour un	HYUZE<
aa:purch #	@LMOOa
aa:póliza .	cB[LC4
aa:r #	Ne3DND
aa:rate .	VKbNL8
aa:reach us	CNMOHc
aa:receiv .	AMILJb
aa:reken .	1eBEGT
aa:renew for	<Mb^F=
aa:renew it	@KC>Zb
aa:renew your	7a?;fB
aa:renouvelle sauf	JOlHL3
aa:rent :	?NiNM:
aa:rent ¤	.<E=_f
aa:reopen on	?NMNEi
aa:return to	FK<G6f
aa:roll on	ALH^?X
aa:room #	<F;Gm7
aa:rs #	9J8KIp
aa:rs .	mH=F78
aa:s .	]G:K6W
aa:same as	JCcNIC
aa:sauf si	IJcAL?
aa:schrijven we	9]:Z9M
aa:se aprobó	>GAK:l
aa:se renueva	9GMVFY
aa:sein .	ZB0Ya:
aa:seine gültigkeit	IJaLI=
aa:send it	4LALRi
aa:send you	IM@T8^
aa:sera résilié	iH=@H@
aa:service code	=LZNKL
aa:should be	:L@M>k
aa:si no	9IYf88
aa:si vous	=I]G[;
aa:sich nicht	LLbDHF
aa:sich um	LMW>MR
aa:sie die	NNAMJd
aa:siempre .	GV7H]L
aa:sig purch	@LMOOa
aa:sign .	FNNL>]
aa:six month	>N[J_J
aa:so don't	ZG=L:M
aa:so on	PaNOM>
aa:so please	_D^J2=
aa:so that	]Z4D].
aa:so the	/G=E^h
aa:so there's	7C;NHr
aa:so we	HK=MV[
aa:so you	XL;J@a
aa:so you're	;I>MIk
aa:soir .	8B_QZ6
aa:staff train	FNHOFc
aa:statt .	DJBJ,s
aa:stilzwijgend verlengd	LLfIK;
aa:stop .	>Mf<V7
aa:su cuenta	2VFJAd
aa:subject to	=L4LDr
aa:sun #	GN@MCf
aa:sur le	MU=@7Z
aa:t #	GIGLFb
aa:t m	AJ=KEq
aa:take it	LM;9cQ
aa:take place	XN<L>b
aa:taken .	?DKNMe
aa:tard .	ZH?aU8
aa:tarde .	gCCD7H
aa:tax #	4FEMEm
aa:tell us	4JNU^L
aa:thank .	6LIMLk
aa:that .	VHSa;C
aa:that day	PE@JFY
aa:that is	:JXJD_
aa:that we	VM@Ca5
aa:that you	>IXVAR
aa:the #	oG8I;6
aa:the account	M8WIUP
aa:the app	CJbJCA
aa:the balance	YDaA94
aa:the bank	DJ=KUa
aa:the book	bK<F<M
aa:the card	]UbJI4
aa:the clubhouse	=NNNd?
aa:the day	bG0D<]
aa:the desk	2KcIEH
aa:the door	ZJ/E6^
aa:the end	MLdZ=4
aa:the fee	^BXHL?
aa:the first	hL?Ja9
aa:the follow	MLaKED
aa:the hall	?LKN2r
aa:the house	<KDK7i
aa:the last	SWKU7L
aa:the library	aIBG<W
aa:the list	OLKF8a
aa:the matter	nLCKB4
aa:the money	CJS;bI
aa:the monthly	>I>NMj
aa:the morn	?LIMNW
aa:the new	@DGNAe
aa:the next	6>aRLL
aa:the old	:I[J@M
aa:the other	[M@M@K
aa:the phone	:EiDK6
aa:the premium	KM8D[a
aa:the price	=HHF[X
aa:the rest	dH;KZ8
aa:the wait	WL_IB:
aa:the whole	eG?HCD
aa:the {x}	EM;NGk
aa:the ¤	aB7T:F
aa:then .	pFBF6<
aa:then it	ENaLa0
aa:then on	VHLH?S
aa:then the	-DiI<H
aa:then you	_LaLF5
aa:there is	SU9HU[
aa:there's no	OJOZ:S
aa:there's noth	<EFOdG
aa:this time	CK:EFh
aa:three month	:KEG>g
aa:through {x}	=W+H@n
aa:thru {x}	HJ:LFm
aa:till #	6H6JhA
aa:till {x}	:M^MIU
aa:time .	YG7K_J
aa:time :	=L?L3t
aa:to #	:F"E2~
aa:to a	aFaD<A
aa:to an	XKcHD:
aa:to another	>O<SaE
aa:to avoid	DB]Y]:
aa:to be	aE?CWE
aa:to cancel	7J7cRT
aa:to do	Z>4JZK
aa:to go	PLcJF<
aa:to have	LIaF<Q
aa:to keep	eIiF;)
aa:to other	fL>KV6
aa:to our	BKNJ@c
aa:to pay	kB;9X:
aa:to renew	KNB2lB
aa:to stay	]MXGR?
aa:to take	SNB[?Y
aa:to the	_S^9N4
aa:to you	XH9>-e
aa:to your	*O?G=r
aa:to {x}	,H+H?~
aa:to ¤	9>JH<l
aa:tot #	DJ<Ya?
aa:tot en	KLCLAa
aa:tot {x}	IJAJ=g
aa:total #	^E5JBa
aa:total payable	DKNNNa
aa:train .	IM<OEi
aa:transfer to	;MONJg
aa:tussen #	:A<ASY
aa:two year	=NQJHX
aa:u #	AHAH/u
aa:u .	6>3A[V
aa:u de	CJ<K>i
aa:u een	MMaKB@
aa:uhr .	-<HUaG
aa:uhr im	BF=HYO
aa:um #	9AAJXU
aa:un #	>JFJEe
aa:un anno	IF[F?Q
aa:und #	RF9C^H
aa:und am	XZPG:H
aa:und die	EHLO?]
aa:und geht	GJfKJ:
aa:und verlängert	IK_7HK
aa:und {x}	NF>HRY
aa:under the	>NOE@^
aa:unit #	aF:J7M
aa:unles terminat	NOjLO8
aa:unles you	(Vy@<0
aa:unpaid .	0HFNLr
aa:unserem konto	gBIDJ=
aa:until #	LNIOaC
aa:until then	@IMLJY
aa:until {x}	RF"ZVa
aa:up .	IIOJ@Y
aa:up by	EN?OKe
aa:up to	9GOKDa
aa:upi #	3JDLCr
aa:us .	FH<?Rg
aa:us to	^JUJ@E
aa:use the	NH<L]X
aa:usual .	bCEMJD
aa:uur .	7?4UTW
aa:uw reken	RU=FCQ
aa:va avanti	FKlJE3
aa:valt de	YHaI>:
aa:van #	VF7B_I
aa:van de	IH;Z:c
aa:van je	;Y>[HL
aa:van uw	[]KGA?
aa:verlengd .	EDRP?S
aa:via de	VK97d8
aa:visa b	EIBMDf
aa:visit ¤	>NLNIg
aa:von #	V>6;,a
aa:von dem	;HKJLg
aa:von ihnen	H^L^@4
aa:von ihrem	^WEJI3
aa:von selbst	IE@?aV
aa:voor de	]E8I;Y
aa:vorliegen .	GH8PQY
aa:votre contrat	dG6UDB
aa:vous le	bE_@=7
aa:want to	VM;NVT
aa:was ¤	<FIOLj
aa:we are	KIYDc;
aa:we can't	DIR;p1
aa:we have	0>>J^g
aa:we het	<=Waa;
aa:we know	DK?LcA
aa:we need	kKEDD9
aa:we niet	<D;W<c
aa:we shall	WHV>LK
aa:we will	a:P9KN
aa:we won't	BK>YJa
aa:we'll give	6B5D5s
aa:we'll have	gK@FL<
aa:we'll send	MM@QC[
aa:weather permitt	>K?LAg
aa:week .	9JJLFg
aa:weg .	FD[K?O
aa:werden .	.A=EWe
aa:when the	eFPO1C
aa:when you	XKJM<P
aa:whether you	KNB7eF
aa:which is	XMaU;8
aa:which mean	6MAKCk
aa:which the	VKdT5/
aa:which we	EL;IT[
aa:wij uw	MMAM_=
aa:will accept	cMOON@
aa:will come	OW6MH^
aa:will go	GbDOMD
aa:will no	IMiKF9
aa:will not	K9M>YQ
aa:will renew	ENMaAC
aa:will stop	EL];RI
aa:will then	?KhME=
aa:wir #	QG=^CJ
aa:wir die	>];UHU
aa:wird .	?G;a[D
aa:wird der	RF^L:D
aa:wish to	;MNUUB
aa:with a	3bIGPS
aa:with dr	HL?MR[
aa:with it	YJdKC8
aa:with no	EN:MIg
aa:with thank	7LHMJi
aa:with us	LKA[4a
aa:with your	GJcJCR
aa:without a	8GAFSb
aa:won't be	C>KVC_
aa:wordt het	87T]W=
aa:wordt stilzwijgend	NLbLM>
aa:work .	NKCG=a
aa:worth ¤	>JQMBa
aa:would be	kI:J=<
aa:write to	:KS<;c
aa:x #	IJLNGb
aa:x ¤	HNIOLa
aa:y despué	XDU[=>
aa:y el	@[[H6N
aa:y la	SXVI9G
aa:y las	IK?JSP
aa:y le	=<SG>a
aa:y no	/A]_)C
aa:y que	=J,>Wf
aa:y se	W<T88Q
aa:y {x}	aC=IFL
aa:year #	=LZI^B
aa:year .	SA<9Ma
aa:you !	>NGNHd
aa:you .	n:@9?@
aa:you a	QMCD8^
aa:you are	PHT^a8
aa:you asked	8A7IKs
aa:you can	OG<^^?
aa:you can't	DMa[K8
aa:you do	VL@MET
aa:you don't	<CZYDT
aa:you for	YY]92@
aa:you may	6LaD;O
aa:you must	UMiKD4
aa:you need	LJIG7a
aa:you on	=K_KGJ
aa:you owe	7JHNLl
aa:you paid	KL;JEa
aa:you pay	bB4AAU
aa:you the	1J8T:q
aa:you to	aGgA=0
aa:you want	PLCEa<
aa:you were	@J8LCq
aa:you will	9JkFB?
aa:you wish	;LATUT
aa:you won't	VM8bCK
aa:you would	1KUQCW
aa:you ¤	.IFLHu
aa:you'd like	3KOCfA
aa:you'll be	1I]@c?
aa:you'll need	EMOL@Y
aa:your #	;MZN?a
aa:your .	UJ1G@U
aa:your account	+ZFG<d
aa:your bank	&58HA}
aa:your bill	>L[OLP
aa:your card	Tg"UPD
aa:your first	7^3B;i
aa:your licence	_M^KJ8
aa:your money	>NVSX@
aa:your new	Aa1IJe
aa:your next	=K5KYa
aa:your old	7FaH>M
aa:your payment	AGcNNH
aa:your plan	aB=ACW
aa:your policy	^K@VU:
aa:zijn .	VA:KRM
aa:zijn wij	EJ<I9m
aa:zu .	BJ;H<k
aa:zum {x}	>KBLLj
aa:zurück .	3I>9gT
aa:zwischen #	=F7B_L
aa:{x} #	0B*SsN
aa:{x} .	oT%PCM
aa:{x} :	UI?KUM
aa:{x} ;	>CMV@a
aa:{x} ?	xJ>A6*
aa:{x} a	T>9Yn-
aa:{x} alle	DIGKj7
aa:{x} and	[Q<N8S
aa:{x} as	AOdLR>
aa:{x} at	GL=MaM
aa:{x} con	JLJM6k
aa:{x} de	CFFKi;
aa:{x} en	f=^@F6
aa:{x} for	4KGLaZ
aa:{x} is	=LINGi
aa:{x} le	G8aaIC
aa:{x} nur	KOLOAc
aa:{x} om	JLGHf<
aa:{x} ore	GEFGd?
aa:{x} page	BOOONa
aa:{x} por	1KINLr
aa:{x} so	BNJNIa
aa:{x} to	AOJN=l
aa:{x} total	BL"NL|
aa:{x} und	aD=ISH
aa:{x} we	MN>ONf
aa:{x} y	_B5S=Q
aa:{x} {x}	_c3>"D
aa:{x} ¤	"=IJG~
aa:{x} à	aH:Du&
aa:{x} ⏎	/KELBu
aa:¤ #	QRAA=f
aa:¤ .	Pc[AV4
aa:¤ bezahlt	9LNOOh
aa:¤ im	GF8MKi
aa:¤ offen	oFMNN1
aa:à #	:?8VXU
aa:à la	<C4GFm
aa:à minuit	>BpSA+
aa:über #	KNaLEA
aa:überweisen .	gYFE@5
aa:überwiesen .	FEFNNa
aa:⏎ #	lEVB(:
aa:⏎ ¤	qW;I@*
b0:!	6GTJ:j
b0:#	a@8B5]
b0:.	TaK>-S
b0:;	@I_OE[
b0:a	Q:JM"]
b0:ab	1.?>B~
b0:abbuchung	aV?FF;
b0:ablauf	;ErI=/
b0:abono	/DDJKr
b0:about	A<XI%b
b0:account	O32GAk
b0:actual	HMGNJc
b0:added	?H@LDi
b0:admitt	HLANId
b0:after	R?_9?M
b0:again	ZFDL6X
b0:agm	;H@FCg
b0:almansa	aHLLLA
b0:am	VMPC<W
b0:amount	[2HHGO
b0:and	<L%GB{
b0:approv	8E@MEl
b0:arequipa	@E?KDh
b0:around	27JE0p
b0:arriv	9IEM8r
b0:arrival	;A7GdA
b0:arrive	EH>K?b
b0:as	=LmKD5
b0:at	<@7E=s
b0:au	I8V?6e
b0:ausgestellt	JJDMJe
b0:autumn	@IMLMa
b0:avant	KC>Y9X
b0:award	@I6G=k
b0:b	1FFJ4h
b0:back	+@.DDy
b0:balance	(9@GH{
b0:bank	55>J8x
b0:be	RFWL>K
b0:bedrag	K?NMMZ
b0:before	?;^<]P
b0:began	;I@KHi
b0:begin	3C/D"~
b0:beginn	Q82D"q
b0:being	GEZJ>P
b0:bellinzona	>J=MEl
b0:bestellt	CJFMGh
b0:betaaldatum	H[@BFP
b0:betrag	GcCHF5
b0:between	9H8KDx
b0:beyond	>LgID=
b0:bill	XC?KJQ
b0:birth	LNINMa
b0:bis	G:ZFQR
b0:book	aF5K6a
b0:born	EHBHEh
b0:bought	7E8I?u
b0:busines	eMEKI>
b0:by	^?AIh@
b0:c	HM=NJe
b0:caducidad	BDkKI3
b0:call	YD;F=Z
b0:camp	FJCH;l
b0:card	*LBLLq
b0:cash	9JLNMh
b0:charg	ON;GGX
b0:charge	BJ=HFg
b0:check	+D4IZP
b0:chf	d2=G1V
b0:clos	Z7R:RG
b0:close	QE>Cd?
b0:collect	;VCL9e
b0:collection	[T=IFD
b0:commenc	CH*H@x
b0:commencement	LKGM:j
b0:complet	II4NGp
b0:confirmation	>D@E<j
b0:credit	EGBJ>d
b0:cuenta	@BCMIh
b0:da	DYBG8Z
b0:dag	<CPB3a
b0:dagteken	DJDMGf
b0:dal	?97?+~
b0:dall	IKFGBc
b0:data	?B?KFp
b0:date	c@GA=R
b0:dated	KD7D<k
b0:datum	ZC0;f>
b0:day	U;N4+]
b0:days	hH8LB@
b0:de	Y705-k
b0:deadline	a86-SR
b0:debit	Ri<E/'
b0:decorrenza	CC5F6w
b0:del	><?LNl
b0:deliver	DJ@I5p
b0:delivery	:L:K;k
b0:dem	H6M6Oc
b0:den	L+DNVS
b0:der	Z@Af(F
b0:des	WE@G>Z
b0:desde	DGCJGi
b0:di	5?/Ak;
b0:died	GLJMGa
b0:dienstag	;B8Bl:
b0:dinsdag	OJ:Bi:
b0:discharg	CMCNGh
b0:do	^0L/FJ
b0:dob	CG=J?t
b0:donderdag	:<8EaI
b0:done	8C-F8y
b0:du	.@.F;~
b0:due	SJ7<cE
b0:début	IIGLFc
b0:e	IAaI[?
b0:efecto	GGCLCd
b0:effective	-;"C;~
b0:einddatum	EFmH?4
b0:einschließlich	JGDaS5
b0:eintritt	FI@MFg
b0:el	IRO?>a
b0:emessa	IMLLBd
b0:emisión	DHHMIe
b0:emitida	BFCLHe
b0:en	Na2@,X
b0:end	4=I7>h
b0:ended	4F,IGx
b0:ending	X-a<7E
b0:ends	2<g7DH
b0:entro	P)Naa-
b0:er	aC1;5V
b0:erhalten	<IKMLf
b0:eur	o;HG>3
b0:euro	_%6B8^
b0:even	EKJK>e
b0:exp	3:q?58
b0:expect	c?=KEA
b0:expir	-1T=7_
b0:expire	D;iE5:
b0:expiry	1?aEBH
b0:factuurdatum	FFGLJh
b0:fattura	8a@IIO
b0:fecha	.;)CfI
b0:fin	2EUIHQ
b0:fine	nI>JD2
b0:finish	.=^C4M
b0:fitt	CMAMIi
b0:for	LX"=K_
b0:fr	B65?cG
b0:freitag	VC6]W?
b0:fri	Z:+IbA
b0:friday	U=[SU@
b0:from	8I0E9~
b0:full	6MKMMi
b0:fälligkeit	JXR?3S
b0:gebühren	V:IHJN
b0:geplaatst	ELCNEf
b0:giorno	0=LEWR
b0:giovedì	T?7OaD
b0:given	9H7F5u
b0:grant	?I)G?y
b0:hall	?KKMUU
b0:hasta	C4]_&K
b0:home	NF=K4]
b0:il	FUC@Qa
b0:importe	U;BGBY
b0:importo	YaGEF0
b0:in	_B.G*^
b0:ingangsdatum	GI;LCo
b0:inicio	IJCK<k
b0:inspect	BJ2HDn
b0:install	??@JDk
b0:instalment	aI@ECC
b0:insurance	EG/LCo
b0:invoice	H?KLEe
b0:is	SD<IA^
b0:issu	5C2HAw
b0:issue	bFQHGC
b0:it	a?FB1P
b0:join	KMINFa
b0:juev	@DBKcH
b0:jusqu'au	I,SX?X
b0:k	<KWLFQ
b0:kč	cG@J@?
b0:l	<?=KCo
b0:laps	EHvKD+
b0:larkmobile	EC<JAq
b0:le	LJIBBf
b0:leav	8BEJ9p
b0:left	LO6O>n
b0:lundi	AKA]6a
b0:lune	CAJCbG
b0:längsten	aB>BAN
b0:lì	HJBNHe
b0:m	L:ZSDH
b0:ma	HE9;_I
b0:maandag	@D9YRS
b0:made	9FDJ5o
b0:mail	:B08;w
b0:mardi	;>0BfH
b0:mart	G@0?cN
b0:martedì	>DVB^B
b0:meet	RECI"n
b0:mercoledì	P=6RaE
b0:mercredi	AFQIcG
b0:mi	:A98[T
b0:midnight	YHDG<S
b0:mit	>B[A;Q
b0:mittwoch	ZA4R[B
b0:miércol	>D9Sj9
b0:mon	J>7;jA
b0:monday	PQ=GUS
b0:montanari	=GGLEc
b0:month	<KKIB_
b0:mulhearne	AJLMKd
b0:mutuelle	IKFMLa
b0:notice	:C7.Hv
b0:of	/PEF0}
b0:off	Z;S>/M
b0:on	QPQB?a
b0:one	HC=LAb
b0:ontvangen	=GCLEh
b0:op	GZT=1]
b0:open	2DAE(w
b0:or	(C*BV|
b0:order	8?ENFl
b0:out	JAS>%X
b0:over	6FNI>a
b0:owe	=MLNNe
b0:pagamento	jaEJI0
b0:pago	a5BHGI
b0:paid	8A/HGs
b0:park	CJ2J]M
b0:part	S9[B:I
b0:pasado	?A<MGj
b0:pass	9G)I:x
b0:past	XFbJE8
b0:pay	O>?GIV
b0:payable	_);C>I
b0:payment	PJ6@>V
b0:per	"XX*9i
b0:period	KJ"GI~
b0:periode	LLFLJa
b0:periodo	HHCKIj
b0:plac	BGHLGc
b0:place	BJ>J=h
b0:plan	<F_GLI
b0:plazo	FC@@C_
b0:pm	@G^CFU
b0:post	;IFHCl
b0:prepar	?HAJEl
b0:print	2D3B:w
b0:próximo	OT_[=1
b0:purchas	CI;LEk
b0:read	6>aI&Z
b0:receipt	GMJM6m
b0:receiv	+;DI@~
b0:rechnungsdatum	3EJLLo
b0:reg	GNKNDd
b0:register	7F?K+v
b0:registration	>J:MJm
b0:repayment	r>@H:/
b0:report	GK?NBl
b0:request	IJIE>d
b0:return	EK8LTT
b0:review	DFGM7g
b0:rond	NM2;8c
b0:rosenmontag	DJBL3n
b0:runs	5a5LIX
b0:sa	GH>KXP
b0:sabato	99I;i?
b0:samedi	?BFDg>
b0:samstag	>G68Ya
b0:sat	P<"=gD
b0:saturday	[IA@a?
b0:say	mGEA85
b0:says	1=jJ@<
b0:scade	8=OJ?Z
b0:scadenza	aPG08>
b0:schedul	7k>HE9
b0:schedule	h=ML>=
b0:school	=F+D,x
b0:seit	B?7BCu
b0:sent	EJHKAd
b0:servic	EI;H?h
b0:service	?GZHYB
b0:session	^LIN6V
b0:sign	7I8G6p
b0:since	6E"H;~
b0:sind	5B-A+~
b0:so	pC-U)N
b0:spätesten	S?UN@K
b0:stand	8B*C;z
b0:start	?<"@>~
b0:statement	F>DK>j
b0:summe	O7IGE[
b0:sun	9?2E^Q
b0:sunday	a99Sc:
b0:sábado	>E:GaJ
b0:taken	989I?v
b0:tard	bKJGH>
b0:tegen	i3P<M?
b0:term	XASC?K
b0:terminat	HHi7@:
b0:termine	MC]52N
b0:test	FJ,F6u
b0:thank	3LJNJm
b0:that's	r@HD0/
b0:this	-E1F4z
b0:through	"1lI1L
b0:thru	07i?9H
b0:thu	>FCFbE
b0:thur	B>M@VU
b0:thursday	^<7Wf4
b0:ticket	8=)Bl>
b0:til	8JZKFY
b0:till	U>V9.U
b0:time	QI6I6c
b0:to	"@~@;J
b0:today	EK?NLf
b0:toll	AMGNKe
b0:tot	'5D9Kp
b0:trip	AG9KDm
b0:tue	9E7GgE
b0:tues	bD7EXF
b0:tuesday	B97RgN
b0:uiterlijk	k/?[K3
b0:und	BE>IUe
b0:until	>>gADR
b0:up	V9a@NE
b0:upto	aE]G8;
b0:us	LD=?@a
b0:utrecht	FH;KBi
b0:valid	EH-ICq
b0:valuta	=FDMJi
b0:van	+9"C=~
b0:vanaf	2NO@*g
b0:vence	Z[6BDI
b0:vencimento	YY=HJ6
b0:vencimiento	aWP;'6
b0:vendredi	D=SXSI
b0:versement	<=HLJh
b0:vertragsbeginn	GF5DJj
b0:vertragsende	G?a^A.
b0:vervaldag	hU2??9
b0:vervaldatum	E_WAB?
b0:vervalt	;IgMH;
b0:verzonden	AH>MCj
b0:viern	cD5aU-
b0:visit	4D:DLd
b0:visita	FH=K1o
b0:voldaan	:AKNLh
b0:vom	<E,HC~
b0:von	GM;NHk
b0:voor	UF6IaJ
b0:vorauszahlungen	q<GHJ0
b0:vrijdag	X5Y?d/
b0:vóór	J0=MhH
b0:was	8MELBp
b0:wed	V</>aJ
b0:wednesday	U@/IbH
b0:weds	YCDLa?
b0:when	,AaH@b
b0:wo	DG:DWT
b0:woensdag	=GO[PK
b0:y	XB>JFa
b0:year	JB^D7M
b0:you	L6->*f
b0:your	RE:K=X
b0:za	SC8?_H
b0:zahlungsziel	i7DEF9
b0:zaragoza	DI>LGf
b0:zaterdag	Q?88f?
b0:zeitraum	EIJKIa
b0:zo	IB5ESV
b0:zondag	9DHbg-
b0:zum	G;YAHY
b0:{x}	YKiNT,
b0:¤	j?5HE=
b0:º	ab?I>2
b0:échéance	:eJ<7U
b0:énergie	GIEKGg
b1:.	2X[@TP
b1::	@;B=pP
b1:;	7GWCRS
b1:a	,7+HG}
b1:ab	PaFAQ@
b1:abbuchung	Ub9GD2
b1:abfall	aIMMLC
b1:ablauf	VASF<K
b1:abonada	AIENMe
b1:abonnement	;G5h>T
b1:abzug	bFEJG>
b1:acaba	U;r@2&
b1:accept	SFFDc;
b1:account	S^JL1N
b1:active	?HaFBI
b1:actual	DI6JCn
b1:addebitata	ATDK@[
b1:addebito	<R@GDT
b1:added	<CBNHf
b1:advance	aIJMID
b1:af	0_[<MA
b1:after	HKaKAH
b1:agm	TH:G1a
b1:agreement	8F>;Xa
b1:ahead	cKGMDC
b1:al	@E8A8q
b1:all	9[8H3e
b1:allow	9L:KDk
b1:also	aRD^=2
b1:alta	?BCKHe
b1:am	M'NUaH
b1:amount	[>GIFM
b1:an	AGSI=]
b1:and	Q;WLIL
b1:annual	DJFM<g
b1:annuelle	H?TH<X
b1:annulée	CLBFIe
b1:ante	c/CRa0
b1:app	HJ@JR]
b1:appeal	7L@FPa
b1:appear	:LEL9m
b1:appli	BFbIPH
b1:application	7K>IaQ
b1:apply	9J8J8u
b1:appointment	@I;IZU
b1:approv	KMXF?S
b1:apr	fGGHC:
b1:aprè	==jR4:
b1:are	]INKW5
b1:arrear	IBEH;^
b1:arriv	HD2A;n
b1:arrive	J;D=Ja
b1:as	&>DHE|
b1:asked	dJ<MII
b1:assessment	NI<IMX
b1:at	AD+E,v
b1:attiva	OMENNa
b1:auction	7LAM@p
b1:auf	<BTF7Y
b1:aus	.@^HI_
b1:australia	CMNL<e
b1:automatically	[9L;FR
b1:autopay	:k@GF:
b1:autumn	@IFKLc
b1:available	7APB?b
b1:avant	W3JS[B
b1:avez	aH9La/
b1:avviso	FNFLJa
b1:away	F7RD<[
b1:b	,D^G)P
b1:back	P@TITK
b1:bail	GKdLK?
b1:balance	QM<IBY
b1:banco	V^:E@D
b1:bank	Wd0D>G
b1:bar	?MKMKc
b1:bedingungen	KJ9GHh
b1:bedrag	mCAD;?
b1:before	OG7FSX
b1:befristet	=FV>6T
b1:began	DI3JCp
b1:begin	0C'GI~
b1:beginn	;DAGVR
b1:beginnt	HK9MHj
b1:begleichen	dIMMK;
b1:beitrag	6]EMDY
b1:below	W_LKU7
b1:bescheid	DG=I?l
b1:betaald	IE6FFd
b1:betaaldatum	Q?HLIX
b1:betalen	V==A<R
b1:betrag	TaFHF:
b1:bezahlt	5H[KKX
b1:bill	NMND9Y
b1:birth	KNHNLa
b1:bis	N=GdYA
b1:biscuit	?GHMKd
b1:bitte	WBTKV)
b1:bleibt	BK:I;k
b1:blood	FJIL@c
b1:board	;LDLaO
b1:boiler	=K5JWW
b1:book	@@MA=i
b1:booster	9B@KaR
b1:born	FLEMIi
b1:both	TKDK;_
b1:bought	AF9NMn
b1:brest	JKBMFc
b1:by	VP3SBT
b1:c	5H0M=y
b1:caduca	28iC;I
b1:call	:GQA1j
b1:came	?MFOJh
b1:canada	LGi;>3
b1:cancel	7F0ga.
b1:cancell	7B@f:N
b1:cancellation	=E8G[R
b1:canone	>DINKl
b1:car	NFaFDE
b1:card	UCH;>a
b1:carta	Cj_DD/
b1:carte	Aa>JKN
b1:chang	YHNK:O
b1:change	:DXFVJ
b1:charg	Ia5=BO
b1:charge	H,QC4f
b1:check	g7PA*J
b1:chiusa	ILKLBa
b1:chiuso	CJBJCi
b1:christma	PG;F<]
b1:cierra	4<eA8K
b1:cita	=?DH]O
b1:claim	9]9GbG
b1:clas	7E[HRH
b1:class	BJ@L>m
b1:clear	iH<I5L
b1:client	aE>B?H
b1:clinic	8IXIZI
b1:clos	-<gBAU
b1:close	EEZab5
b1:club	W@]72R
b1:clubhouse	TLEMaB
b1:coach	MGIG>^
b1:code	BK:MFk
b1:collect	Bb0CRN
b1:come	^I%8OP
b1:coming	b@9I:H
b1:commenc	CK-MMt
b1:commence	EJ0H][
b1:complet	7GnI=A
b1:compra	GKCNGf
b1:compte	I];</Q
b1:compter	@B<I=s
b1:con	+7-F7~
b1:concert	WL@M3[
b1:conclud	=IjJC9
b1:conclude	BGhJD;
b1:constaté	;MLMAj
b1:consumi	HMEOLc
b1:conto	?fEHFC
b1:contract	;GOY:V
b1:contrat	CIa=DH
b1:contrato	IJ4IGk
b1:controllo	9@BEdG
b1:correct	;GGMHg
b1:corso	FG^K=K
b1:cosa	^_BDE.
b1:council	@K3LBj
b1:coupon	aE5GE_
b1:cour	;HYHLW
b1:court	[AX<KF
b1:cover	KCZC@P
b1:coverage	AF<ENk
b1:credit	LC6I9g
b1:cuenta	^SBJD<
b1:cumple	KGjHK7
b1:cuota	?EHLHe
b1:current	ALpL@4
b1:cut	aKHLEC
b1:d	:D]ICI
b1:d'ici	j.CWL8
b1:da	5C2DLj
b1:dagteken	BKDNGg
b1:dal	LH=IBk
b1:dan	7GSOe/
b1:das	PH9AAe
b1:dat	?ETa;P
b1:data	TX6D5O
b1:dated	KHUJ?W
b1:datum	A@2CQc
b1:day	UXGS8T
b1:days	8;G>4q
b1:dd	>L>M?m
b1:de	a8T?AL
b1:deadline	GC78j;
b1:deal	=E^HDK
b1:debit	LR3@OV
b1:decision	:KCIXX
b1:declaration	CH3HVg
b1:decorrenza	LLBMFd
b1:del	BA6QOh
b1:delinquent	l>3HD?
b1:deliver	RJ:KWP
b1:delivery	3H@HSa
b1:demand	cJEIFB
b1:deposit	KC>JDa
b1:depui	1E5F:y
b1:der	-6[@]M
b1:dernier	9D7;Aq
b1:des	lB=G3>
b1:description	DJMNNb
b1:desde	8E"@=~
b1:detail	2GjIc4
b1:di	Z-Ka"a
b1:dicht	JLDLCa
b1:die	3aVZ[<
b1:dies	TChG;7
b1:direct	L_GM@E
b1:disappear	:@^J];
b1:discharg	cK9H>P
b1:disdetta	CG8b:U
b1:do	_=eH24
b1:dob	>HCKDl
b1:done	4CUFZS
b1:door	IaI;<N
b1:dose	9HCKXS
b1:down	&BAG5u
b1:draw	9G?MAq
b1:dt	a?:J<O
b1:du	NZf<L7
b1:due	a7QCMC
b1:dès	=@XD;[
b1:délivré	FK:MFl
b1:dû	O=JLEa
b1:e	mM,C9A
b1:early	=LCNLd
b1:eerste	KXJM<S
b1:efecto	DCJ>@_
b1:effect	/DdB?L
b1:effective	aJ4KDP
b1:einddatum	C@gHC;
b1:einde	FHiHE;
b1:eindigt	??aDCK
b1:eingang	SH?ZDR
b1:einlösbar	;Dc@9G
b1:el	RHC^e8
b1:emessa	HIHMGa
b1:emisión	CKBMFk
b1:empiezan	GG?INY
b1:employment	FJAKGe
b1:en	K7WIDT
b1:encaissé	8JMONj
b1:end	@D]?CQ
b1:ende	RF-ICp
b1:ended	4D9D=o
b1:endet	2<aN9J
b1:ends	(<fM3I
b1:entre	EFFK9o
b1:entrichten	eJHKH<
b1:entro	a,ESW;
b1:entry	8KYJ;Q
b1:envelope	gMHLT4
b1:er	T37Q8^
b1:erfolgt	8VFJHb
b1:es	V?GUOO
b1:estimat	IMBK?d
b1:et	VX7E_;
b1:eur	R[:GDR
b1:euro	NG@FKa
b1:even	aK=>a>
b1:exam	5F>HcI
b1:examination	5I7JcY
b1:exchange	ENKNGa
b1:exigible	p==H@3
b1:exp	9;dD>D
b1:expect	jGAJ?<
b1:expir	A?^D:N
b1:expiration	4>nH>=
b1:expire	*:UEaI
b1:expiry	9AaC?M
b1:extend	LNT@L[
b1:factura	U@GH?T
b1:facture	BJKNKi
b1:factuur	HKJNIc
b1:fait	DJ=LCl
b1:fall	_;.C:M
b1:fattura	BEELHm
b1:fecha	W83O(Z
b1:fee	R>=A4]
b1:fees	oE9HC5
b1:ferme	NKFKBc
b1:fermé	LL@MDh
b1:fermée	FH>K@e
b1:fest	fAEIAA
b1:file	2XBKEc
b1:filed	<L5IdK
b1:fill	1C=L?p
b1:fin	3@X;;U
b1:final	^:aF<<
b1:findet	JKJN6k
b1:fine	XDcH9:
b1:finisce	B8tD:/
b1:finish	"?pA.I
b1:finit	HBhEC:
b1:fino	O4XSDM
b1:first	Of"=LL
b1:fitt	NB9I8b
b1:fixed	2FJH7e
b1:flat	:LTJ]F
b1:fly	AHTE8a
b1:follow	DB8I4h
b1:for	T7L<aH
b1:force	9EaE>Q
b1:form	M@/RQT
b1:free	X?/FLa
b1:from	K<&C1w
b1:full	W>5GVP
b1:fund	CHXB5a
b1:fällig	NXN>RA
b1:fälligkeit	^"OD:N
b1:fälligkeiten	eGILK>
b1:fälligkeitstag	T>>H@U
b1:für	<C?IcB
b1:gaat	Wd9G?C
b1:gate	8DLLCf
b1:gave	?MIKJg
b1:geb	CF>MFp
b1:geboren	HJFLHe
b1:geht	::nN;@
b1:geld	XX9A;W
b1:geldig	FFPG>X
b1:geliefert	AJCNHg
b1:geschlossen	DIkE7:
b1:gesloten	II@LBf
b1:gilt	6ER:5Z
b1:given	aI7C8R
b1:go	f;FC3S
b1:going	ZL^MB>
b1:gone	:GQK>a
b1:good	@;^=,R
b1:graag	gHCBL:
b1:grace	dIEBL8
b1:grant	?ISJEU
b1:guarantee	NNdON<
b1:générale	JLHLAa
b1:gültig	BEJB:a
b1:h	IIVH2Y
b1:haben	[K=@>W
b1:had	;M<GSj
b1:half	VT:F3R
b1:hall	AI?JGe
b1:hand	N@>aGW
b1:has	(M,>^]
b1:hasta	X,PPRI
b1:hat	CGAI?f
b1:have	qE7a@6
b1:hear	IL?HVX
b1:held	a?(G5S
b1:here	lH=CDD
b1:herinner	IHGMGa
b1:het	_2>SY?
b1:him	MLFK>Y
b1:hire	>MWKFR
b1:hold	8GcA2J
b1:home	TG4IZL
b1:honour	aLUJ>>
b1:hour	IKNK>_
b1:ich	6CWE?c
b1:ihnen	3CI>aU
b1:il	YB9H8f
b1:in	GD"FRq
b1:incasso	:VBJEQ
b1:includ	^GT^D7
b1:inicio	KIEK8k
b1:inspection	EJ4MgM
b1:instalment	PX9GHR
b1:insurance	>G=GHj
b1:invoice	;H@IGn
b1:is	N78L^S
b1:issu	@I1JA~
b1:issue	,HTJG_
b1:ist	P5=B^S
b1:jaar	>D@ICe
b1:join	?LDIDg
b1:journey	BK]K:T
b1:judgment	CNLONa
b1:junta	4C>IHg
b1:jusqu'au	=H]aP2
b1:just	QP3GG]
b1:k	_G[MH>
b1:keer	KTGK8a
b1:keys	>HdLP@
b1:kitchen	[K5CXS
b1:klaar	:a9>5c
b1:know	,HTU^1
b1:kommt	9P8DUT
b1:komt	a:4CMS
b1:kr	ZH<J@K
b1:ksh	nG?ML3
b1:kündbar	>>Mf?2
b1:kündigung	CH7[?]
b1:l	CK:LIh
b1:la	&/F8Dj
b1:laatst	8D?a9[
b1:laatste	^:PYQ:
b1:lady	SL;KEW
b1:laps	2AND>^
b1:lapse	6HPIEY
b1:last	RG;3Ac
b1:late	A=@KAh
b1:latest	RJS>WC
b1:laufzeit	GHa7?S
b1:lausanne	JKFMGa
b1:le	K2>Xu5
b1:lease	1BN=[U
b1:leav	5@3GOg
b1:leave	6<E[8e
b1:lectura	KLHOGb
b1:left	IIaJ>E
b1:les	?DaJJO
b1:lesson	PCVGb=
b1:letter	8D=BPi
b1:letzter	S7V-4Q
b1:lieferung	XE[K]:
b1:lieu	@b:GDS
b1:line	@KcHAE
b1:list	@EZ?CY
b1:live	AM<KFf
b1:livré	IJDLFb
b1:loan	RI8G6c
b1:lock	7:VDb;
b1:lodg	KC:M]Q
b1:loi	JLCMHd
b1:loopt	>BYAAO
b1:lost	?HdIGG
b1:lot	ZMKM@Q
b1:läuft	B>^:?K
b1:m	Q@ZX8A
b1:maanden	ILfNK:
b1:made	;E0HZj
b1:mahnung	DHHMEb
b1:mail	/@,K:z
b1:make	DJBMFe
b1:matur	;HmKF8
b1:maturity	0EiG>?
b1:me	PH3H=d
b1:meet	WC=H.d
b1:member	E?a@9P
b1:met	1@S_MP
b1:meter	=DVIJR
b1:midnight	OFaF>G
b1:minut	BKBMGh
b1:monate	IKfFL:
b1:monaten	JMaFLB
b1:money	eDI7+N
b1:montant	V_CJI8
b1:month	F0A60s
b1:more	9I[FVV
b1:motor	HGOK@W
b1:move	TGaI5K
b1:moved	7H?J]a
b1:mr	mEFIA7
b1:mrs	CGJMEf
b1:muss	LF87dJ
b1:must	aL7>BS
b1:möglich	:D7_R_
b1:n	nU5H@6
b1:name	6IUFDa
b1:namur	IKANHd
b1:nata	EGAHCg
b1:nato	IJGLDd
b1:nd	JT=JHW
b1:need	K:_1JK
b1:new	=X_LEK
b1:next	b8>9SL
b1:nicht	fC6N:I
b1:niet	aB+XKO
b1:night	5E6IbO
b1:no	<HKa;[
b1:noch	3CQ8QY
b1:nog	CI4:,w
b1:noon	PD]NW;
b1:not	bH/>5^
b1:noth	@LELBe
b1:notice	1DMZPP
b1:now	NE<K8^
b1:numero	CDfG7D
b1:nur	;EU9XM
b1:nächste	8V)@dN
b1:né	IIEIGf
b1:née	HIFKGd
b1:obra	GKDMDa
b1:of	_HAA:X
b1:off	TZc8:;
b1:offer	KK@GFa
b1:office	JB1^ZS
b1:on	UC4GsA
b1:one	BOV@5_
b1:online	QB6TaC
b1:only	5GWF9Z
b1:ons	;HTAJa
b1:op	G)AZw3
b1:open	[C?AJU
b1:order	@NR@:_
b1:out	E/dBBP
b1:ouvert	LLBKCb
b1:over	D1aA.V
b1:owe	bOONIB
b1:pagamento	L>IGE[
b1:pagata	6D?JKl
b1:pagato	PB9BE^
b1:pago	1.?CEu
b1:paid	[BRF=J
b1:paiement	T=CFHX
b1:panne	IM>GEd
b1:paper	?K?I7m
b1:para	R:1P)a
b1:parent	]LHL:O
b1:park	CK8M<m
b1:part	_8H<8P
b1:parte	8O7GAl
b1:partir	<;BC;u
b1:partire	JH2GHp
b1:party	UI>I2_
b1:pas	DEBFBg
b1:passage	@LDNIi
b1:passport	EK3KYf
b1:passé	;BUG@a
b1:patient	HLXM@O
b1:pay	U]DF:P
b1:payable	W/;ECR
b1:payer	3b[=CY
b1:payment	eW:C3C
b1:paypal	L?IOM[
b1:payé	A?BMHo
b1:pension	;[ENBV
b1:per	kN(T^.
b1:period	5=DBCp
b1:periodo	BFIIDc
b1:phone	9I?G4s
b1:place	4HJK7o
b1:plan	QaVB[;
b1:plann	Fb=@EL
b1:play	7HTI;Z
b1:please	aHFa@2
b1:plus	bKJGH>
b1:point	@KSLWN
b1:policy	;C0CEw
b1:portal	4GVUJT
b1:post	RB2E/a
b1:pour	r+%RT3
b1:preisgarantie	HKNB@Y
b1:premium	7DNHEi
b1:prepar	@LAMGg
b1:present	T>;KD]
b1:pric	=M?L;k
b1:price	,[IH>a
b1:print	]H2H0]
b1:prossima	=B;HVY
b1:prossimo	@b>EFE
b1:prélevé	>gHKM9
b1:prélèvement	aO9<7P
b1:prévu	V:KMLa
b1:prévue	?F4B9o
b1:próximo	586BLj
b1:public	DNGOHc
b1:période	INHNLc
b1:quarter	[?:G?U
b1:quote	e?AE<C
b1:r	(?[ID_
b1:rate	[EbE88
b1:read	3E)<ao
b1:ready	PF:F;a
b1:receipt	;K<GLb
b1:receiv	XA8USI
b1:rechnungsdatum	AIFKGj
b1:recibo	DjDKI8
b1:record	;D<ICn
b1:redeem	DFM?9a
b1:refund	ALIMHd
b1:register	8F5Gd]
b1:registration	>FKF7^
b1:registrato	EG8LDk
b1:reken	eT9F>@
b1:relevé	IHFOGe
b1:reminder	?KIMAh
b1:remit	cLLMJ?
b1:renew	M^O"+W
b1:renewal	/SYQ5K
b1:renouvelle	IJcAL?
b1:renovación	8aHW3J
b1:rent	U3QH4T
b1:reopen	=K?L?q
b1:repair	9HaK;J
b1:replac	BNcL@C
b1:reply	>DMMDb
b1:report	?K9M?s
b1:reprend	BB@LCi
b1:request	TK>KYL
b1:requir	Q>g?7=
b1:rest	]AHD2V
b1:retir	EL:NBj
b1:return	6D7?^U
b1:review	9A=H[d
b1:reward	<JdMJB
b1:reçu	<GBKIl
b1:rhône	GIEKGg
b1:rilasciato	JJ?LCh
b1:ring	=KAY5g
b1:road	:HQG7g
b1:roof	=IAM@i
b1:room	9E6LMm
b1:run	RJ>MHZ
b1:runs	+=S=4a
b1:réglée	@8LLKh
b1:s	:H9FXq
b1:s'achève	FEsCA-
b1:s'arrête	GIbJDA
b1:salary	PT;NJP
b1:saldo	D9<CBj
b1:sale	8:6G7y
b1:saving	A?;MHj
b1:scad	^V<NL8
b1:scade	TRY8a"
b1:scadenza	[PQ;9D
b1:scaduta	7>CLJn
b1:scan	>I<GJ_
b1:schedul	[N;E7N
b1:school	3K^ZOB
b1:season	:EN=XT
b1:second	dIFG=C
b1:secretary	KMBSa8
b1:see	8IBK<k
b1:seen	?K>K<i
b1:seit	LM?MIg
b1:send	RI>I0_
b1:sent	<F@I6q
b1:servic	=M:HSc
b1:service	<DGFSa
b1:será	9LOBF]
b1:session	JB:BaH
b1:set	aD9DJN
b1:settl	zH;G8&
b1:settle	]KFF=O
b1:settlement	bFHLIA
b1:ship	H:;LDc
b1:shop	HHW>:X
b1:show	HMFOIc
b1:shut	J@GETY
b1:si	MHFHcC
b1:sie	P:JND]
b1:sign	WE0DaL
b1:signé	DG>L@m
b1:sind	;GS?dF
b1:site	cH>LCD
b1:slip	:Ke]G3
b1:slot	:I?IM_
b1:so	T8DIaC
b1:soit	gEY@5/
b1:sold	<K;H@i
b1:somit	FGcGBH
b1:souscrit	LJ=JIf
b1:spent	XChI:.
b1:splatnosti	XH@F@M
b1:spring	=KJNMe
b1:spätesten	[:'c:N
b1:st	M<DLGZ
b1:staat	0<BEEs
b1:start	BT&ECt
b1:stay	:HkE5;
b1:stop	99o'.E
b1:store	?L;LcG
b1:storten	hHJLE8
b1:street	DK9K;o
b1:subscription	;O;SH_
b1:summer	@IFLGd
b1:sweep	?FeLC>
b1:t	M;NUFR
b1:take	bB8F5P
b1:taken	PUU<OD
b1:tard	O?LWOK
b1:tardar	Y<5aJD
b1:tarde	?<Pc:E
b1:tardi	VJCbF8
b1:tarihi	fC4F=A
b1:tarjeta	XC8CFb
b1:tax	MRWG=K
b1:teacher	DN<HWT
b1:tenant	=JZK8V
b1:term	8@]A4Y
b1:terme	CBrG>/
b1:termin	PC<DPS
b1:termina	J4r<6:
b1:terminat	:F_O;I
b1:terminate	DHi@G=
b1:termine	7=j8=K
b1:terug	;@??fG
b1:test	4CIDV]
b1:than	RM9^JG
b1:that	E:OAYR
b1:the	HW:>"l
b1:them	/BX?]L
b1:there	=BLG1i
b1:this	hX/DD?
b1:three	h?LNK9
b1:through	2?gA8O
b1:ticket	?JgGEA
b1:till	OK9F[U
b1:time	bPCY%D
b1:to	N8?R>d
b1:tot	9AeCM>
b1:total	5aJMMa
b1:train	7KaJ?K
b1:transfer	O??KC[
b1:travel	YKNI8P
b1:treasurer	kNAK=9
b1:trip	<K-J:y
b1:tuesday	HMJMDg
b1:u	@=Y1E_
b1:uiterlijk	L:EQd?
b1:uiterste	c4>;8E
b1:und	L:2C6n
b1:unit	4IdF;U
b1:unpaid	^D;IDI
b1:uns	S=E1_V
b1:until	B=USKR
b1:up	I1aBQN
b1:us	^>3ZSE
b1:use	.CW@C_
b1:used	7FiE:D
b1:uw	E3?LIn
b1:v	8F8J/v
b1:va	YCWC3S
b1:valable	7@P<.^
b1:valid	FATC;X
b1:validity	BECG?c
b1:validité	AIhHE<
b1:value	2B:GdR
b1:van	XHRD]?
b1:vanaf	JHBH5q
b1:vence	b&oA3*
b1:vencimiento	Y4O>_@
b1:verfällt	8AoI?2
b1:verliert	IJaLI=
b1:verloopt	;<bG:K
b1:vers	;=<HUb
b1:versement	9[;K<Y
b1:versé	>AGMFg
b1:vertrag	6Bm64E
b1:vertragsende	CDX>CN
b1:vervaldatum	o3ZJH)
b1:vervallen	6BPI?W
b1:visa	T;DIDY
b1:void	1CmH>>
b1:volgende	JT?I7c
b1:voor	TF@I^@
b1:vor	9JU;=a
b1:voraussichtlich	<E@LDm
b1:vos	]08G;M
b1:vous	V=MBaC
b1:válida	AHfKL<
b1:wage	[>8K:Q
b1:want	YH0?MS
b1:war	aEAH8U
b1:ward	@JDNCf
b1:warranty	EIgJI9
b1:was	/C=I=|
b1:we	Aa;@0e
b1:week	GB:>:t
b1:werden	P]3E4<
b1:wet	DKBLAf
b1:weten	DHUNV9
b1:when	af=K;6
b1:which	WJ;<dN
b1:wie	_=TU>>
b1:will	TEUI:N
b1:window	WI7J?R
b1:winter	CLDMHa
b1:wir	KU=NQN
b1:wird	IcH?.G
b1:with	M?*AZX
b1:withdrawal	]^@IC:
b1:without	gLCL?D
b1:wordt	b,2?6e
b1:work	3DL@S]
b1:writ	BM;Za7
b1:written	]C<FGO
b1:wrote	FLLNNa
b1:wurde	:>/D<x
b1:y	-L(DPm
b1:year	L<6;At
b1:yes	@K9F6o
b1:you	c>2K>Z
b1:your	V@R>d:
b1:yourself	hJFJ??
b1:zahlbar	KX7?>V
b1:zahlen	iMJLN8
b1:zahlung	gGFII=
b1:zeitraum	@I@KHl
b1:zijn	aC4U;L
b1:zimmer	BMINHc
b1:zone	EOKOKa
b1:zur	AD]K8b
b1:{x}	TLOC6a
b1:¤	aQOECA
b1:º	<?ALCo
b1:à	/<5;[b
b1:è	T<aFm%
b1:échue	P;HIH[
b1:échéance	j/T?;>
b1:édité	BHCMBl
b1:émis	CLGNIf
b1:émise	>KGMJg
b1:último	6VAFDg
b1:überweisung	cFFIGC
b1:überwiesen	>IENMf
b2:#	T>SCGa
b2:%	)Ga=?d
b2:.	PND@GZ
b2::	(6aLM^
b2:;	YD1J^U
b2:a	J:gBRI
b2:ab	9IUJGW
b2:abo	HJc8EQ
b2:abono	8AWG@Z
b2:abrechnungszeitraum	BM@KHg
b2:accept	OK=IaE
b2:account	QXOE9K
b2:addebito	DjELK4
b2:after	aE.J7M
b2:again	7BHJbR
b2:against	ZH^LG;
b2:agre	8ETC>c
b2:agreement	AKbEGE
b2:al	?U<EU[
b2:all	VFJE4X
b2:alla	N?aCL?
b2:allgemeinen	JLAJJa
b2:also	fINS=9
b2:am	2DPJgL
b2:amount	a<EI?M
b2:an	J<X8OQ
b2:and	TTvO;)
b2:annual	:B1BTe
b2:any	=BUS[K
b2:app	NH;Sa4
b2:are	_:C9<W
b2:as	>^SG:P
b2:asked	LK>H:^
b2:at	S?QDER
b2:au	WER=7U
b2:aura	EaHL/Q
b2:auto	VZGaB9
b2:avant	7IZaP3
b2:avis	?<FJEk
b2:b	Z>>?LW
b2:back	2H0EIp
b2:baja	BK7R=a
b2:balance	GS<KCY
b2:bank	Sa4B^=
b2:bar	<HEMGg
b2:be	DJY=I[
b2:bedrag	QD>C@[
b2:been	ZD>Y)W
b2:before	JB<L?c
b2:begin	]MDMk1
b2:bei	c8O<FH
b2:beim	X]?JFH
b2:betal	Lg4GE=
b2:between	;GJJSa
b2:bij	IJXB5a
b2:bill	@?9ICt
b2:bis	BG/T2m
b2:bitte	_D1^G4
b2:bloccato	AG9HDn
b2:blood	GKBId@
b2:boiler	X>QGRJ
b2:bond	XKdLD9
b2:bonifico	J<FGF^
b2:box	]=WH?E
b2:brought	9EHK]U
b2:buchen	QhADE-
b2:by	FaY:#Z
b2:c	4JfJGI
b2:calendar	bJ=L?F
b2:call	MC4IYT
b2:came	RI@J?Y
b2:camp	ELELBf
b2:can	?D/@gN
b2:cancele	FMAcFA
b2:car	@JcM>B
b2:card	KAV=VR
b2:carri	?KNJ@Y
b2:case	8H8AXf
b2:certificate	HHZI@M
b2:change	>H;K[Y
b2:charg	XO;PGL
b2:charge	]SL>^8
b2:che	:_UEW@
b2:check	4UaFKF
b2:chiuso	JNFLHa
b2:claim	<GFC<j
b2:clas	5D_ANF
b2:clear	xIAF8/
b2:client	UK?]AL
b2:clos	FB?H+n
b2:close	cLBZ@=
b2:club	MLKH?V
b2:code	YJVK;H
b2:collect	fR9GFA
b2:collection	><[JFa
b2:come	DOQA'a
b2:committee	_KEL<J
b2:como	^S@aJ7
b2:con	@XaQ@G
b2:contract	FH]4EN
b2:contrat	DKBCHe
b2:contrato	HHB?X_
b2:corso	?CXE;Q
b2:counter	kDDHC:
b2:cour	@CME@^
b2:course	9I7K<u
b2:court	DF=IaV
b2:cover	9BSB:X
b2:crown	FL>Jd@
b2:cuenta	QO;E=Z
b2:current	<<EDXc
b2:cut	dK<KCL
b2:d	DHCLIf
b2:d'hiver	CJHK=c
b2:dal	0=TS]F
b2:dan	MH6FbG
b2:das	ZR:a9?
b2:dat	]S9X.G
b2:data	3dVFFB
b2:datum	SB4=)a
b2:day	Q>FWSN
b2:days	lBY>7.
b2:dear	dCDD@B
b2:debit	aU8HBK
b2:deduction	pCFLF2
b2:del	_>[K@E
b2:delivery	OK]J;M
b2:dem	RO/IWS
b2:den	7[RS9Q
b2:der	FOP4NX
b2:derzeit	KGaHHK
b2:des	TB<?WP
b2:description	ADNLMf
b2:devi	HM>NGe
b2:di	4JcO&^
b2:dica	>INGZR
b2:die	R>3HPa
b2:direct	(L;BVh
b2:discount	9IfKED
b2:dit	f;YB5?
b2:do	R@5JRW
b2:door	;C6a;d
b2:dossier	GM=NFd
b2:down	;K>JWT
b2:draw	>J@L<l
b2:du	KFSI?Z
b2:due	P2CBhA
b2:délai	^CT]=6
b2:día	aC<GQI
b2:días	;GRIB]
b2:e	P:[:=P
b2:each	N5;JF[
b2:een	HEOGCa
b2:effective	>HbHGD
b2:ein	?]IKZ?
b2:el	%o:;?X
b2:electricity	>G;F[b
b2:en	<GTHC^
b2:enclos	KOMN@c
b2:end	S?W6@K
b2:endet	ZEJa?A
b2:ending	aGKKJH
b2:ends	AL@K6f
b2:enter	ANBIDe
b2:er	dT/96R
b2:era	7CEJIl
b2:es	OMAQdE
b2:est	D8Y1C_
b2:et	BBRJ5X
b2:euro	P5?EB^
b2:every	=I8LeL
b2:example	JKbYG<
b2:exchange	BLIOCd
b2:expect	5KRJ=_
b2:expir	<GwKE(
b2:expiration	FJhLI9
b2:extra	_C?JV@
b2:f	3?JGVg
b2:facture	>GJLIp
b2:factuur	EMMNNb
b2:fall	aDNC;I
b2:fase	FLFNIb
b2:fattura	FGHMHh
b2:fecha	.M_Q1Z
b2:fee	U?=HSN
b2:fell	8LBLAg
b2:fibre	DNLOKa
b2:fin	Z?AD:a
b2:final	i70H:G
b2:finish	ZISD=N
b2:fino	PHEV<W
b2:first	Q:VALQ
b2:fixed	XJ^J]4
b2:flat	9LYM6Y
b2:for	TN@JYL
b2:force	@KaH>J
b2:form	gMG[S+
b2:four	?LWBAa
b2:fr	7hJNH?
b2:free	.=T5QU
b2:fri	BMJN6l
b2:from	PD[OY@
b2:fue	A?>KCl
b2:fund	dHHK;?
b2:fällig	]Nh@&&
b2:für	<G9B@o
b2:gaat	F76CCo
b2:geb	HMJOLa
b2:geht	=JLa>J
b2:geld	mB;8D:
b2:geldig	GKH?G[
b2:gesendet	II?H:k
b2:get	aAOG2P
b2:gets	^P9CX@
b2:give	kJ5H8C
b2:given	GL<Z@a
b2:go	X7PD.R
b2:goes	J^T<1L
b2:good	UBbF6A
b2:got	UK@J?X
b2:graag	^JGHW:
b2:grati	?H:>Sf
b2:gratuita	AJ69eI
b2:grundsteuer	fA>ICD
b2:guarantee	EKCMFa
b2:h	_HQJ?D
b2:haben	9>3BZa
b2:had	BaEA9U
b2:half	SV6F^A
b2:hall	@G9H[T
b2:hand	JL>JaL
b2:hasta	YGLiB4
b2:haven't	PJQQa3
b2:hear	BK@H<i
b2:held	^KJN>F
b2:her	SEFH1a
b2:het	dIAKIF
b2:hire	2DWIHO
b2:his	XB/DN]
b2:hold	]B-AaS
b2:home	AI@AV^
b2:hour	@M?LCe
b2:huur	FE>JGg
b2:i	Pa/FAR
b2:if	Y@8BcA
b2:ihn	aSWCA9
b2:ihnen	AGIBDe
b2:ihr	ZI0G9Z
b2:ihre	M8G2XZ
b2:ihrem	[W<KF>
b2:ihren	<HR@ZS
b2:ihrer	GG;ET]
b2:il	RH9TZF
b2:im	:H@I@k
b2:importe	YLID>M
b2:inspection	?BaI+W
b2:instalment	<IJLKh
b2:insurance	@FC<Ih
b2:interest	2F8MJt
b2:into	7H8MBr
b2:invoice	VH;KFV
b2:isn't	dLKC6J
b2:issu	LN3OKo
b2:issue	2G2KDz
b2:ist	<@_;c?
b2:it's	MAkC0;
b2:its	QAN?FU
b2:jaar	HHjCH6
b2:je	8g0DZC
b2:jour	QE?YZI
b2:junta	;CBJW]
b2:kan	GHVQ2X
b2:keep	_K=F8Z
b2:kindly	QMHF_8
b2:kitchen	PJ8HT]
b2:konto	4WGMLa
b2:kündigung	?JM]<I
b2:la	Wf;@=P
b2:laatste	>AaY,H
b2:landlord	^M9H:P
b2:last	?4a8"a
b2:late	@CBKBi
b2:later	RM9^JG
b2:le	RTTPT<
b2:lease	TDCF<^
b2:leav	K8]?[G
b2:leave	R=TJ1X
b2:left	7D.LGu
b2:leistung	=KKKFe
b2:les	LC1<R^
b2:lesson	OJ>K4Y
b2:letzte	I]<D;Z
b2:letzter	LB^WB=
b2:licence	UKAGPa
b2:lieu	H<GLgO
b2:lift	bKRMA?
b2:line	@H5KCi
b2:list	;J@HX[
b2:lo	NU3?>[
b2:loan	5HSL?a
b2:loopt	=-R7<a
b2:läuft	FFgAFB
b2:límite	vGGLM*
b2:m	?TD=T[
b2:mail	2EmBa(
b2:make	ZJBM5a
b2:me	mH2TQ)
b2:meet	2JDKhA
b2:member	?A<IEk
b2:membership	<G]@GO
b2:mesi	EFbBGF
b2:met	DF<GFk
b2:meter	BG@GFh
b2:minimum	_KgML0
b2:mir	VJ:QJT
b2:mit	9CWF9U
b2:mme	5D<HFl
b2:mois	JU^5?N
b2:money	oJ<GC4
b2:month	PXA9[J
b2:monthly	aL:F=G
b2:move	AILI3c
b2:moved	8GWE[N
b2:mr	RG.FSY
b2:mrs	5J8IYc
b2:muss	UJ7^=F
b2:muy	C@R]:H
b2:my	aH?=PL
b2:más	Y<5aJD
b2:müssen	@IUO:W
b2:n	4G<LHr
b2:nach	ZG<JZE
b2:name	[JULb4
b2:nd	i4FKD=
b2:need	VJ4AUS
b2:net	oFAHA5
b2:neuer	BOGL>g
b2:new	<bTC(N
b2:next	QLe>U3
b2:nicht	HV(_6V
b2:niet	Q87V>a
b2:noch	=Kf=-K
b2:nog	JG=BVX
b2:noi	RU?[5T
b2:non	V@CY>N
b2:nos	=C5I?u
b2:not	??Z.La
b2:notice	;JBa<k
b2:notre	IMHNIc
b2:nous	EFI_N<
b2:now	]ET@NC
b2:nr	JLANKg
b2:number	[LFN3U
b2:nur	?KE_9Z
b2:nächste	6L^B1W
b2:o	YFOB=M
b2:obra	DI[J:R
b2:off	S;FQWO
b2:offer	DH<J>i
b2:office	NH5<Ta
b2:offre	LK?KKb
b2:ohne	]E7P?W
b2:old	QDKG9]
b2:on	QG5QM_
b2:one	aNSBLA
b2:online	TM@HKV
b2:only	6JRDXQ
b2:ons	<I3YY?
b2:onze	[@<D<[
b2:op	,SIATZ
b2:open	<GLGT[
b2:opzeggen	DJ=e;C
b2:or	NMZ:ZE
b2:order	0_GIHS
b2:ordinaria	aGCIj.
b2:ore	;ChA@D
b2:original	?LDMCd
b2:other	FJDJ:e
b2:out	Y34?'f
b2:ouvert	MMEMFb
b2:owe	PG?KCa
b2:paga	nGDGG2
b2:pagabile	lJ9BB6
b2:pagar	pKGGF2
b2:pagare	bJIIEC
b2:pagata	aK<GEI
b2:page	=LENNc
b2:paid	]DVC?H
b2:par	K]1Q:N
b2:para	FI:CcI
b2:parish	NKGI?_
b2:park	7I?DDm
b2:pas	RB3M?g
b2:pass	BJaFDF
b2:past	]I:KFS
b2:pay	M;>E;c
b2:payable	EbJLLC
b2:payer	P?CE@W
b2:payment	IU6G?[
b2:pension	QG<L@^
b2:per	XLNB7Q
b2:period	GEN_;R
b2:periodo	JBAGDf
b2:pick	8I8E^Y
b2:più	UI@bF<
b2:place	6JRGVR
b2:plan	47H7Va
b2:plazo	kA4A;P
b2:please	^FRR7T
b2:pm	FJ=]X@
b2:policy	;?OCA_
b2:poll	AMFM<g
b2:por	NW4>:]
b2:post	QH>K>]
b2:pour	VHNEe4
b2:prei	DG6G@l
b2:premium	WGgLK7
b2:prend	>EfHBC
b2:previou	GLCLMa
b2:pric	FL4JIl
b2:price	B4OEA^
b2:prochain	U^7?a2
b2:próxima	02PBaQ
b2:próximo	Qc5GCA
b2:purchas	@M[NMM
b2:période	ILIKKa
b2:que	N>UCBT
b2:r	T30H7[
b2:rabi	:??CaK
b2:ran	DM;NKh
b2:rata	Z7DH@R
b2:rate	E<CHEd
b2:rd	MD<LG]
b2:reach	eC<GHI
b2:read	GMDOAd
b2:receipt	>LGLP^
b2:receiv	'HIJA|
b2:recibo	5BFHFj
b2:record	>K>LGg
b2:register	a@aN:D
b2:registration	aKeHC4
b2:reiseversicherung	DEU@DS
b2:relevé	BBKM;h
b2:remain	LEg>N7
b2:renew	78UT@X
b2:renewal	J8XN<P
b2:rent	dB6JSA
b2:report	IN>KPY
b2:resident	DK_U>B
b2:resta	BKEGHf
b2:reste	<J@b?O
b2:return	9KWJOP
b2:ring	ZJ@7k9
b2:rota	<K;K7o
b2:rs	nDCH=7
b2:run	,AeGYJ
b2:runs	X=SD?P
b2:régler	mFCC4?
b2:résiliation	<?8eCJ
b2:s	3FnF47
b2:saldare	dMIGD@
b2:saldo	d=EHHA
b2:sale	BC0EXg
b2:sans	ME9Sa>
b2:sarà	;<;GTa
b2:saving	Ma=MFI
b2:say	0G2ThQ
b2:says	VGEJ>U
b2:scadenza	:[iDF.
b2:school	]E8E8]
b2:se	8S[2=X
b2:season	4JSH<j
b2:second	OC>G4c
b2:see	UH=K8V
b2:semestre	6ATLCg
b2:send	_F/B<[
b2:sera	=gCA2R
b2:seront	4BZIUM
b2:service	=;aB*X
b2:set	D:AJCk
b2:settle	qK9B<4
b2:shop	ZHBK=]
b2:should	TC5G/a
b2:show	CKBNEe
b2:shut	2KaK<I
b2:si	TIV*WI
b2:sie	SA@FaL
b2:sign	3G*ROj
b2:sind	^G=C;R
b2:slip	ANSFf@
b2:so	MB;G:b
b2:solde	[7:DCR
b2:somme	eKHHI<
b2:son	AEjDD=
b2:sort	fMDKB=
b2:spend	8J]EMM
b2:spring	eI=JBM
b2:st	f6WI]4
b2:stand	EJZJ>T
b2:start	R@^Fa8
b2:stata	H<GMIi
b2:statement	7KDLGp
b2:station	>L>FXZ
b2:stato	CADJCf
b2:stay	7HFD<f
b2:still	qEBHA3
b2:storage	GICKBe
b2:street	5I9IYV
b2:student	=KANGg
b2:su	aN?@3S
b2:subscription	=e]@I3
b2:such	TK9I@^
b2:summer	gI5Gc8
b2:sunday	SLDK;a
b2:suo	H_YJA@
b2:t	7BVY6P
b2:take	i96D8L
b2:taken	S[3MDW
b2:tard	aLBCa3
b2:tardar	]KHUB>
b2:tarif	=D?LEi
b2:tarjeta	DhIDD5
b2:tax	VBRF=O
b2:te	SIT[9H
b2:teilen	N>@FIZ
b2:tell	7H6aa*
b2:tempo	dH<CAJ
b2:ten	Z:GNZB
b2:tenancy	IL6NKl
b2:term	CAU>JS
b2:termijn	Ud9G?J
b2:termin	mD1FE>
b2:termine	dH8Qa-
b2:test	6ASINR
b2:text	=J>DTW
b2:than	PK<>]B
b2:that	FDLbf9
b2:their	MI:BUa
b2:them	RJSH:Q
b2:then	aG>KXU
b2:these	aA[MM4
b2:they	@JeK;C
b2:this	U8FLMQ
b2:thursday	6G5I1t
b2:ticket	AMTN;V
b2:tiene	bK<^BO
b2:till	OG[E4I
b2:time	]I>ACO
b2:to	KL>IWY
b2:top	?Z[G>I
b2:tot	WC[VG@
b2:total	42@EEt
b2:transfer	IJaMLI
b2:trial	@GEIJa
b2:trimestre	MJ:F_H
b2:trip	EL2NFn
b2:troi	L7HLKa
b2:tu	>Y<L]J
b2:turn	;N<F;l
b2:tussen	?FCMDh
b2:two	4?f8]G
b2:u	a5+g/R
b2:ultimo	_=3A6Y
b2:um	pHGC=5
b2:un	YG@<>a
b2:und	=@VV3U
b2:une	@^MIEK
b2:unit	MA0IXY
b2:uns	?HVcM2
b2:until	.GLI5a
b2:up	TBT>,S
b2:us	*CR[@l
b2:use	0FsC/;
b2:used	<HXLLW
b2:uw	#6IMXa
b2:va	PCb;NB
b2:vale	=JZD6Q
b2:valid	<FVCXJ
b2:valida	^LZJB5
b2:validity	AHqHA0
b2:valido	<H[DAO
b2:van	.2]C,a
b2:versement	P9@HFX
b2:vervaldag	/bPKDT
b2:via	A;DJDm
b2:vigor	@JgID;
b2:virement	Y>HEFN
b2:visit	=IMIaJ
b2:visita	EESG<a
b2:volgende	L8CHYM
b2:vom	@JTG>Z
b2:von	;MWLGP
b2:votre	3WHV-_
b2:vous	Y:-Em6
b2:válido	CMEDDb
b2:was	ED;JIm
b2:wasser	JG>LGk
b2:water	TIQH=Y
b2:we'll	c8SI4H
b2:week	a=VFa7
b2:wenn	LGJ_=G
b2:went	?><NHo
b2:were	NF5H<c
b2:when	XLDN?W
b2:which	]X4H[H
b2:who	7L>KSd
b2:wie	LIF;TW
b2:wij	=J?@ZU
b2:will	CKG@]U
b2:wind	=K[JCL
b2:wird	0a1C;g
b2:with	@=UAAe
b2:withdrawal	ZE>Fa@
b2:without	bID=SK
b2:wordt	9a=HVE
b2:work	@HHIaN
b2:written	;N>aWI
b2:x	DMGOLb
b2:y	IVgZM.
b2:year	:AdB:M
b2:yearly	AE@NHi
b2:you	U@CTFN
b2:you're	6F;EUh
b2:your	XN9B3f
b2:zeitraum	@L@MKi
b2:zijn	=E>]=Y
b2:zone	?L?LFi
b2:zu	eFXGB5
b2:zum	^G;HaB
b2:{x}	TUG@OQ
b2:¤	NL8D>j
b2:à	8NAQXY
b2:ça	_HVHE?
b2:è	28'@Wk
b2:échéance	a/aHD;
b2:était	4G;JFo
b2:été	>84SBp
b2:última	?ES=@Z
b2:überweisung	ZLHH@U
b:!	Q[9=cE
b:#	aKOEDU
b:%	aBN>,X
b:;	Z]A-aD
b:?	0Y2XW_
b:aa	<FHMDd
b:aan	4L?ZYX
b:aangifte	7F9CTb
b:aankomst	AC8IdA
b:aanslag	VE:F>_
b:aanvullende	=>T:BW
b:ab	CU>=Db
b:abbiamo	AD>F>l
b:abbonamento	@8O:8a
b:abbuchung	bYB<=)
b:abc	:FaJCK
b:abende	6H?G7k
b:abfall	aIMMLC
b:abgebucht	<dBIJC
b:abgeholt	CI9LCh
b:abgelesen	=HCKIj
b:ablauf	L=oB34
b:able	UL^E9F
b:ablesung	A>;J7n
b:abo	<CoD7F
b:abona	mI==<K
b:abonada	AIENMe
b:abonado	7E<JIp
b:abonar	fD=BAD
b:abonará	K<<B;b
b:abone	oHJFB1
b:abonnement	BEQS4Z
b:abono	16q:5P
b:about	);J=c^
b:above	^CY@.G
b:abre	9DRD:]
b:abrechnung	=J@LIi
b:abrechnungszeitraum	>K9IDq
b:abri	;K?;m5
b:abroad	WI<DaU
b:abschnitt	HJ8EaU
b:acaba	S:x>0"
b:accept	S<RUc2
b:acces	3Ft@43
b:accesso	MOCL3o
b:accident	7FAEDl
b:acconto	:?KKKi
b:accord	=GD?gK
b:account	^S9L>Q
b:accreditato	;A?@<o
b:accredito	;8<F9q
b:accru	GLFNLa
b:ach	7HGMHl
b:acheté	GKEMIa
b:acompt	sRDJC*
b:acompte	EAJMKa
b:acros	iH<IE>
b:action	7a:I;Z
b:active	?H^FBG
b:activity	@K9KGn
b:actual	8>Y@:]
b:ad	HE9]EX
b:add	_G;KPF
b:addebitata	?]>J<P
b:addebito	/g2>8G
b:added	3R4H7s
b:addres	1EKAHj
b:adeyemi	=j<GEB
b:adhérent	GKDLJe
b:adjust	HNFNDa
b:admission	UI;B8d
b:admit	5DaH7L
b:admitt	FJDK?j
b:adult	DFaH:I
b:advance	_A5I>N
b:af	Bhe2O*
b:afgesloten	ZH4DXO
b:afschrijv	2u;F@/
b:afspraak	AI?Aq1
b:after	UB]8;N
b:again	L=EBQ^
b:age	@J;I@l
b:agenc	CE@K;j
b:agent	EE@APa
b:agm	MC3A+i
b:agre	UO_@2H
b:agreement	5F_VDQ
b:ah	?DJAYY
b:ahead	dB2DHM
b:aid	0=a?^I
b:airline	@M?JCd
b:alarm	@KE=Ua
b:alla	CXX=OG
b:alle	C:A7Dk
b:alleen	>FaSKB
b:allegato	cE3=RE
b:allgemeinen	HK@GCc
b:allo	0BbM[G
b:allotment	PIaH?I
b:allow	OC[E1L
b:allowance	;KFLMe
b:almacén	CGANFj
b:almansa	aHLLLA
b:along	SFDK;a
b:already	?I>OKi
b:als	nUSPB-
b:also	QLLVZ=
b:alta	;@?JDj
b:alter	BGJMKa
b:altri	P[[:9K
b:amend	JM@MKd
b:amende	kKGMM6
b:amount	dD6E9O
b:an	IJ<HV_
b:anche	4@?aKb
b:ancora	K=Y3YL
b:and	ML[D^@
b:ander	8ZETPQ
b:anderen	<f5B=O
b:anfrage	KNENGc
b:angebot	FL>IGd
b:anmeldung	8F0=qC
b:anneli	:B=I<s
b:anni	DGjIX6
b:anno	:S]aT:
b:annual	G9I;aO
b:annuale	FCCKEb
b:annuel	=YcIB;
b:annuelle	8QL=IZ
b:annulée	CLBFIe
b:année	8<U=[N
b:another	R9bLO@
b:anreise	<C:JeA
b:ans	0?^<WG
b:answer	@F7@7r
b:ante	a.GXc+
b:anterior	;AMKEg
b:antigüedad	;H<C^Z
b:antiviru	EMaKCF
b:antrag	<E]5aG
b:anträge	AH<EdB
b:anual	DLk:K:
b:anualidad	CaaSB:
b:any	M;7LbP
b:anyone	NK>?cH
b:anyth	hCG=Z5
b:anzahlung	aECG9I
b:apertura	BL?HXW
b:apk	38QD:^
b:app	Q?B[a:
b:appeal	A<16q@
b:appear	EJ9KSZ
b:appel	_E@J>H
b:appli	SDXF@M
b:applicable	HG>NLh
b:applicant	6M@KBj
b:application	NE'=Rb
b:apply	EG4A_[
b:appointment	2BJFWR
b:approv	I=HBQ[
b:approval	@JfL?D
b:approvato	GLINAh
b:apr	dA7E8D
b:apre	GA;>9k
b:aprè	6:f]1=
b:apt	=N>NJi
b:arbeitsvertrag	JNDLKa
b:are	^?JFQK
b:area	LMHOFb
b:arequipa	@E?KDh
b:around	=7FD-r
b:arrangement	[EWI>I
b:arrear	:95?:p
b:arriendo	EKdJIE
b:arriv	O@(A-z
b:arriva	GB_>7Y
b:arrival	2<+Dk>
b:arrive	L6Y;7]
b:arrivera	F?]KJV
b:arrivée	AE8IcC
b:art	4>C=a[
b:as	LMaD>M
b:ascensor	]EGF;Q
b:ask	P@H7bD
b:asked	Q=2L*c
b:asking	?J=?9j
b:asks	^I:ZAG
b:assess	6E?LFm
b:assessment	PE+:aU
b:assessor	NOKOFa
b:association	:KEK]T
b:assurance	L=LX@U
b:at	[BG@SR
b:atención	>@BKGm
b:attend	I?*A[X
b:attendiamo	h@HHI8
b:attendu	kCEFZ2
b:attestation	?EPMG[
b:attiva	GI^<AR
b:attorney	OMdLIA
b:auction	2J;L9x
b:audition	@MDM[L
b:auf	>>ZUJN
b:aufnahme	MMDOLa
b:auftrag	FMN==b
b:aunt	aN<NMX
b:aura	Ba<IPL
b:aus	)=_O5f
b:ausgabe	<:NJA_
b:ausgeführt	AJ<MGk
b:ausgestellt	DH=K>t
b:ausgleich	fKHD=G
b:aussi	ABZG;a
b:australia	CMNL<e
b:austritt	;G?a=V
b:auszahlung	&4-C5~
b:auszug	KK@GHd
b:author	GKBM5l
b:authority	YN^ML<
b:auto	RSJk76
b:automatic	/h3EBN
b:automatically	FT=TB^
b:autopay	*qFD>:
b:autumn	J=Ua4P
b:aux	ANM;>]
b:available	Q=QB=S
b:avant	S1N^V?
b:avec	hBM@S<
b:avenue	IOJOCd
b:avez	T8IOSK
b:avis	58;[;j
b:avise	8L=Ej7
b:aviso	D:'e/_
b:avoid	QH8a3V
b:avoir	9IHMKi
b:avon	@G:F>p
b:avviso	>G>FAl
b:avíseno	9M9hO=
b:award	JBLD,_
b:away	E7S<?_
b:año	>HOc9G
b:años	EEjED?
b:b	A4d:QK
b:baby	@?/EEo
b:back	5<N>jU
b:badge	7=p?>@
b:bag	>JeEU=
b:bail	0AWS8R
b:baja	%;Ts"=
b:balance	UIYG9Q
b:ballot	,I3FiK
b:banco	OaKC<F
b:bancomat	@ILNMb
b:bank	Q_,:LS
b:banque	V4;LFa
b:bar	XF1D7b
b:barca	<AdU7=
b:barcode	0L>NEr
b:barn	CLFMCa
b:basta	a3Sm--
b:bath	=L]MBR
b:bay	<G?W[V
b:be	aNQ@OJ
b:beach	CJTM@]
b:bear	]K:LZB
b:beat	>F9KBn
b:because	V=ZF:I
b:becom	aHMMKL
b:bedingungen	II:ZCb
b:bedrag	^@094X
b:bee	PK=Jf=
b:been	QC@NSW
b:before	W>OIRN
b:befristet	<FQ=5Y
b:began	5D0F>y
b:begin	?@MCUX
b:beginnen	aZDJV;
b:beginnt	CJAK@g
b:begint	D@>GeD
b:begleichen	oDI@G3
b:begun	WIWH@F
b:behandel	GGFMGd
b:behandlung	9K@MHq
b:behind	NA[?UI
b:bei	]aW3J>
b:beim	N[7BFT
b:being	R9MR)W
b:beitrag	DQ;E=d
b:beitragsrechnung	3A=E=p
b:bekommen	-HEBYf
b:bel	CL=XIW
b:bell	aG9G7M
b:bellinzona	TI:KD[
b:below	<[9[WK
b:benefit	L=cF9N
b:bent	6^4>WP
b:bereit	<DME@d
b:berth	oCAW?9
b:bescheid	XC+<ZU
b:besprochen	G=[EYG
b:besteld	AD;L<q
b:bestell	FGJJGa
b:bestellt	GB=I:d
b:bestätigen	>HZDQN
b:betaal	rG@>31
b:betaald	M9S<9X
b:betaaldatum	JY=@CS
b:betaalt	ag6?73
b:betaaltermijn	lB:HL=
b:betal	Ld_>1:
b:betalen	[6S=JJ
b:betrag	Qi776A
b:betriebsferien	FL<KCg
b:between	?F8IRk
b:beurt	><=I^H
b:beyond	5F^E3P
b:bezahlt	-AMGEm
b:bezwaar	;I::cU
b:biblioteca	BK=G@g
b:bicycle	:KGJZW
b:bien	_=2@9X
b:bij	IS^[>C
b:bijdrage	b>?IGG
b:bike	AAYEcB
b:bill	eE=I5T
b:bin	5CSGRV
b:binnen	h=X>94
b:bins	<A3K>q
b:bird	-C6JXk
b:birth	IMDMKi
b:birthday	NKNJ?W
b:bis	J8VSSN
b:biscuit's	9G9KBm
b:bisher	LL9JHj
b:bit	c:aLF9
b:bitte	^>=Sh'
b:bitten	XE@<a9
b:bizum	qJE<;2
b:bleiben	8F_>1X
b:bleibt	>HJBG_
b:blijft	RQ[A2I
b:bloccato	AS6HCk
b:block	)EaFWM
b:blood	8C3DaP
b:board	D>.BdV
b:boiler	D9K@RZ
b:bon	:I^?^A
b:bond	E8ZJ8X
b:bonifico	[0496T
b:bonu	:FHBZ[
b:book	T?@?Na
b:booking	@L?LUU
b:booster	1>4GpB
b:born	CI?JEp
b:borrow	ZH^BC@
b:both	sF:EN5
b:bottl	>K@HSa
b:bought	M=9E8i
b:bowl	KKYE7Y
b:box	D,^YCP
b:boxe	4D=I]X
b:boîte	ZX1C=a
b:branch	=D0F[j
b:brauchen	Q;P_Y/
b:break	CBPSj;
b:breakdown	7F]JKL
b:breakfast	VJ:LOR
b:bremen	DMGNFe
b:brest	JKBMFc
b:bridge	:GFJ?e
b:brief	4BL4Si
b:bring	n<#9FL
b:broadband	BUJI7_
b:broker	Z<<Eb<
b:brought	ND>IZS
b:buchen	[l?BC"
b:budget	@JANFo
b:build	PARG9S
b:builder	OM0F?j
b:bulletin	=H;KN_
b:bureau	aJDH>P
b:bureaux	GK=W?a
b:burgo	FM<<Ej
b:burn	HLGN@c
b:bus	N9F<M^
b:buse	@JGJ>c
b:busines	XBQB:O
b:but	_DO2HM
b:buy	4F.B?v
b:buyer	VD7IbG
b:by	aC<IaI
b:c	SGJ6FY
b:c'est	aY_a7,
b:c'è	;H=B=i
b:cabin	@M^MJU
b:cabinet	M^HJX;
b:caduca	17n@:D
b:caducidad	:<kGA=
b:café	UH=F?Z
b:caisse	<e7JCG
b:caja	RB=A=f
b:cake	PI7L:e
b:caldaia	ENeBKO
b:calendar	dC2BTG
b:calendrier	;GDHDj
b:call	fFLPAF
b:calle	BENH?b
b:cambia	:UEXDV
b:came	G@2H:q
b:camera	DLAM:m
b:camp	,B+BfK
b:can	O>FFQZ
b:can't	5;c.XO
b:canada	J?^:8S
b:cancel	1@?kZ:
b:cancelar	dG?DV5
b:cancele	FMAcFA
b:cancell	H=LX;[
b:cancellation	FB/cTK
b:cannot	_L]J5C
b:canone	Fg.A1N
b:cantine	VE9?;V
b:car	::^LHR
b:card	DJ]D=X
b:care	ECc<KK
b:carga	6l9GA?
b:cargará	[U?E=A
b:cargo	Jd0>SB
b:carnaval	KKINDa
b:carnevale	FJ9JUV
b:carol	ALFG>f
b:carri	CR;:Ya
b:carry	QFGg3C
b:cars	@J7KcK
b:carta	,sTE,@
b:carte	LOQ5CZ
b:cas	DLS<]S
b:casa	7E77iS
b:case	I8<eCU
b:cash	p<:A"F
b:cashier	]L=L8U
b:caso	A[L83^
b:castle	BL[J?L
b:ceas	=DuE?.
b:cease	2BzI8(
b:celle	BIaJGG
b:cemetery	EHDIAb
b:central	>IUVa<
b:centrale	@Ba@3R
b:centre	DJE<Pa
b:centro	?D<GXX
b:ceremony	=K@LWV
b:cerrada	BI@JAj
b:cerrado	;E:C;m
b:cerramo	_F=MBK
b:certificate	(Ba<LQ
b:certificato	9GVG6a
b:certify	;JULG_
b:cette	^=LU7K
b:chacun	BiEIE:
b:chair	OC9HTT
b:chang	@:>8fa
b:change	"8H2y@
b:chaque	7N3@a^
b:charg	He"T5X
b:charge	bN7IIL
b:chat	9D>Ca[
b:che	Ga>PMQ
b:check	NCJ:IX
b:chequ	Me?FCC
b:cheque	hN-:AI
b:chez	1=<5aW
b:chf	l-9=8L
b:chi	D>NR/c
b:chiediamo	gK@CL7
b:child	_B7TGI
b:childcare	EMfNE=
b:chimney	;LD>?i
b:chiude	@>jF=;
b:chiusa	6J7G:x
b:chiuso	AH8F;t
b:chiusura	=F:J<k
b:choir	LG]G;N
b:choose	&CR:n8
b:christma	OY/C']
b:church	PD8J>Z
b:chèque	iR=:4D
b:ci	@L7L_R
b:ciclo	ILcLGC
b:cierra	17b<-W
b:cinco	:@eD@D
b:cita	6<<BQ]
b:city	NF<L7f
b:claim	9M";ce
b:claimant	BHIJCb
b:clas	89W9NT
b:class	_I6I:X
b:classe	?I>LaS
b:clean	CALJ6g
b:clear	r;?:<A
b:clearance	8HJH@a
b:clerk	XIBD/a
b:client	Z@(W/Q
b:clinic	0EEEbP
b:clock	HK:J^P
b:clos	U<NAAZ
b:close	H7Wia5
b:cloud	<AiC5A
b:club	@9^S4Y
b:clubhouse	SK?KaI
b:co	U?PFXH
b:coach	SB2AMZ
b:cobertura	N;iA=C
b:cobro	ZGAE@S
b:code	:;Q:H^
b:colin	GH<J2l
b:collect	Ms"?[:
b:collecte	?HBM2t
b:collection	ZV6C0P
b:college	aG^J=<
b:colonia	=D3J<u
b:com	L>Y;NK
b:come	UVS=CK
b:coming	N;AC@a
b:comme	8VIEaY
b:commenc	2BUF>]
b:commence	8H6FX_
b:commencement	CG>K7t
b:comment	4H1@sC
b:commission	9D@H@j
b:committee	SG6:YR
b:communication	aIBH@O
b:community	8JEIZV
b:como	Pa<],N
b:company	=_6E4b
b:complaint	II<I9e
b:complet	1AaG4X
b:complete	SI5=^J
b:completion	XB5G?V
b:compra	8AV><a
b:compte	Na)]=I
b:compter	=BMF;k
b:compteur	CF=@aQ
b:comune	;@2C4u
b:concedida	6ENLIj
b:concert	>A8GDh
b:concessione	:FnF49
b:concierto	KIHKaB
b:conclud	9EqE=3
b:conclude	BGhJD;
b:concluye	H>pFE1
b:condition	CBX?IS
b:condizioni	JZ:GKa
b:conferr	@J;M?l
b:confidential	CI<JBi
b:confirm	EE(Ec[
b:confirmamo	DEWMaC
b:confirmation	>D@E<j
b:congé	)AkO/I
b:consegna	DH=HQ[
b:consent	:KZ?aK
b:constaté	aCIJ<I
b:consultation	LJ7J:g
b:consumi	BKCNJj
b:contact	EKYRa?
b:content	/DJHRf
b:contest	]O@KE_
b:continue	WIYTV1
b:conto	.]553_
b:contract	<BaK?P
b:contractor	8M:@8k
b:contrat	M<^F4L
b:contrato	K;ePB@
b:contratto	=AaHGK
b:contributie	V;CEG^
b:contribution	]A1D8W
b:contributo	>IILFf
b:controllo	>8:=^P
b:contrôle	0Cd9VD
b:copertura	<?c>.M
b:copi	KH7CfF
b:copia	AI?JX]
b:copie	=HJE]P
b:copper	^JVKa3
b:copy	8CNAXY
b:corn	=MHNEh
b:corner	[FOJ?M
b:cornwall	IOKNJa
b:corporation	aC7G=O
b:correction	.J<Gm@
b:correo	:K2gJP
b:corso	U6i8%B
b:corte	PE;I9c
b:cosa	a_UAU*
b:cost	aO(DPJ
b:costo	<YXF;P
b:cotisation	I]5A>Z
b:could	o@"=DJ
b:council	2@KB*u
b:count	a?4CNT
b:counter	c<C@Y>
b:country	CNbID>
b:county	UGLJ9V
b:coupon	[?'EAl
b:coupure	RKEJ;a
b:coupée	BG<K@n
b:cour	2=e>OJ
b:courier	5F>I:m
b:courrier	5>;f6Y
b:cours	:GLJZV
b:course	-D?EQl
b:court	L8a;SM
b:cover	H=dA=K
b:coverage	==e=S?
b:crack	SIaLH?
b:crat	<J4_ZC
b:credit	E4QFD_
b:cros	=KULFV
b:cross	BJEMCd
b:crouch	KKENId
b:crown	,ESGbG
b:crédito	>^9K_C
b:cs	CLDLIf
b:cuenta	Oj(2PD
b:cumple	HFhFH=
b:cuota	^bH?:@
b:current	C<cCNI
b:curso	2D]GXD
b:cut	g>%?NM
b:cv	?KTHAa
b:cycle	=<:HFj
b:d	?<YB2Y
b:d'assurance	GDcJDE
b:d'auto	;K?;m5
b:d'effet	FJ:LEl
b:d'envoi	?KEJBf
b:d'expiration	?HTJFR
b:d'hiver	CJEJ=e
b:d'ici	j/BWL8
b:d'inverno	=DIKaF
b:daarom	_DZF:G
b:dafür	=I4UZV
b:dag	2YW7HR
b:dagen	[HaJA5
b:dagteken	AG=KBo
b:dal	8Q?TGa
b:dall	FJAF?i
b:dalla	Fc.E8U
b:damage	UE@J]L
b:dan	;;Y]UA
b:danach	C[SU=J
b:dance	AG@HAc
b:dankend	D?HLKb
b:dann	HR>a[5
b:dans	d>[L.C
b:darauf	ELFd@I
b:darin	;MAFHf
b:das	GQbN0M
b:dass	FD:?aP
b:dat	E]R_)K
b:data	:hF?,Q
b:dated	JF>F>l
b:datum	C7DUYS
b:dauert	DKhDAF
b:daughter	MF9K@e
b:days	cES>2F
b:dd	YC<K=]
b:dead	8JcM;I
b:deadline	Q3'Pl=
b:deal	8;W?4a
b:dear	O:W<DV
b:debe	d>PQ*E
b:debit	U})>8-
b:debt	eH:IEG
b:dec	?KGN@k
b:december	ADCLGf
b:decide	AL7@7j
b:decir	?HOZ9T
b:decision	.I=@Nk
b:declan	UHC?J[
b:declaration	9EPDcM
b:decorrenza	7?^C1P
b:deduct	Oi=KDB
b:deductible	FLCNLa
b:deduction	e82B0F
b:deed	4H?BGi
b:degree	@J6F^^
b:dei	TA1>Ga
b:dein	=HND<c
b:deine	?FC5@j
b:deinen	9R6DBi
b:del	B5SHS_
b:delinquent	m<1FAA
b:deliver	:C0DQc
b:deliveri	>K<K?l
b:delivery	I?PA=_
b:della	BVNU;X
b:delle	U;;BeE
b:dem	QAP9?c
b:demand	[E9F<R
b:demande	FI;B[U
b:demandé	BHFFCb
b:den	IXZ>X@
b:denise	[LE@aF
b:dental	=HVF2a
b:depart	=K=MbE
b:department	<I6FRf
b:departure	9E:KP^
b:deposit	a<7C4X
b:depot	KM=KP_
b:depui	JB+V.n
b:der	UOD@SN
b:dernier	>4E[@a
b:dernière	Q9aF:L
b:derrama	la4G?(
b:derzeit	KFaFGH
b:des	K3BDbP
b:description	:DJLLo
b:descuento	8UAE>d
b:desde	FK7V4i
b:deshalb	aKaA:>
b:desidera	<JaJPL
b:desk	]BQaE>
b:detail	I<[A]G
b:detalle	8G@BaO
b:deux	U:dSH;
b:deuxième	Za=J@B
b:deve	aCPa,F
b:development	?M[KCP
b:devi	<G7FWj
b:devolución	SC;E]G
b:devuelto	.3BJIx
b:dica	8FIZSC
b:dicht	EJ5D9p
b:diciembre	DQ=A>a
b:did	0K2JCw
b:die	DNFDMa
b:died	FLHMEc
b:dienst	FJDMBe
b:dienstag	8@5@j>
b:dies	C;jZ;8
b:diese	UDW>SG
b:diesmal	8[CZHH
b:difference	R^DL>E
b:digital	EIENHe
b:dinner	BB;EUX
b:dinsdag	MD4AgB
b:dir	<J?LGk
b:direct	"d,@Ih
b:director	[LFIa?
b:disappear	6<cI[;
b:discharg	YH3G;c
b:discharge	WG1HHW
b:disclosure	CLAJHg
b:disconnect	-?dKHL
b:discount	a>K>5O
b:disdetta	8A;q@F
b:dishwasher	>K@K?h
b:disregard	.KIKCs
b:district	;K;F2o
b:dit	c?RU?>
b:dite	=L5MTe
b:dividend	+KGLCu
b:do	dUOXN.
b:dob	:E4I<~
b:doc	>MINMe
b:dock	MOKNaE
b:document	;G>GaU
b:documento	;G<D7n
b:doe	:H9]YI
b:doen	N72B[S
b:does	bJHMDH
b:doet	7EFWPY
b:dollar	bC<D+U
b:dom	EG>JAg
b:domain	/De=>M
b:domiciliation	Ta<KAG
b:domicilio	7>7>lE
b:domiciliër	/k3A7G
b:don	[E<GBU
b:don't	4@J^Kb
b:donation	2E>I9t
b:donderdag	:<8EaI
b:done	7<K>Nh
b:door	NQ;T"_
b:dopo	BA1EbV
b:dos	gV-<GG
b:dose	&9/DgX
b:dossier	2J;G=t
b:double	/C-DeW
b:down	X;W>OG
b:dr	=>8CUa
b:draft	]X5BTD
b:draw	O<GGM]
b:drawn	f=9MDD
b:drei	L?cNV@
b:drie	^@dLF7
b:driv	0GRA_M
b:drive	6DXAJV
b:driver's	KM>CP[
b:droit	;AaS<K
b:drop	_/L6ZB
b:dt	]:7G5S
b:du	?DBKCt
b:due	Y@IBaB
b:dues	NZ7E.T
b:dura	@JhC>B
b:durante	KJGLDc
b:durata	:D~>9'
b:durée	KKZK@K
b:dus	]aSO[.
b:duty	[E=B>R
b:dès	<@VD/a
b:débit	Fe7GEM
b:débito	;n7B=8
b:débité	4mEKK7
b:début	<PFE<a
b:décembre	;D<Hh@
b:défaut	_IBY=H
b:délai	Z<ZT7A
b:délivrée	GE?LEe
b:départ	EK4KVe
b:dépense	IKFMLa
b:déposer	_E:B^C
b:déposé	B]<L<T
b:dépôt	JG>NDj
b:días	K;cH8H
b:dû	SX?GUC
b:e	]LV;MD
b:each	Y[*CUG
b:earlier	8K]@QU
b:earliest	DF3CX]
b:early	/C:BBx
b:earn	2ESF:a
b:east	YNGN;T
b:easter	+IVAYa
b:eat	BK=I:i
b:ecco	IIDNJa
b:edition	=IHMFg
b:ee	<JBD7n
b:een	"GR^HU
b:eerst	=f<C8P
b:eerste	PaG<RF
b:efecto	=;L;3h
b:effect	:Ba@3S
b:effective	L=EC;a
b:eft	YE>J5U
b:egger	DI>MJf
b:eight	DHHF;i
b:ein	HLFf4L
b:einddatum	<;{B8&
b:einde	<@wT=(
b:eindigt	56Z>:V
b:eine	i<GF.J
b:einen	aRVS8F
b:einer	VHZTA/
b:eingang	a@;T?S
b:einlösbar	9B^>6O
b:einschließlich	W@CaQ4
b:eintritt	FI@MFg
b:election	5IRJ7a
b:electric	WIJL:a
b:electricity	0?aAMN
b:eleven	CHELGa
b:elle	EVMG2Y
b:elterncafé	FKHLbB
b:em	/>XBA^
b:email	4DQ^XG
b:embassy	TLAH<^
b:emessa	DGFJ>j
b:emisión	<F=K@v
b:emissione	?B6J:n
b:emitida	?EAKGi
b:emitido	:G9L>q
b:empiezan	GG?INY
b:employer	%H7?>~
b:employment	@HVH?U
b:empti	]G9E]D
b:empty	NEO<FX
b:encaissé	8JMONj
b:encargo	D:]JBJ
b:enclos	HJ.FaU
b:end	M>QW3V
b:ende	E4SA2W
b:ended	:@7>8u
b:endet	C3_[M=
b:ending	FMl>;F
b:ends	15sA4D
b:energy	b>A@3Q
b:enero	Nj>E:>
b:engineer	*?7FgQ
b:enjoy	/EbD3b
b:enrol	JM<BYW
b:enter	;IPETX
b:entgelt	=F@HIk
b:entitl	.DaK?S
b:entièrement	JKDLDd
b:entrada	=C5^XK
b:entre	531COl
b:entrega	9>/XdH
b:entregado	EHBNAg
b:entretien	:BI>cF
b:entri	dHFAb,
b:entrichten	iIAHD8
b:entro	c3C_X+
b:entrée	GIAMFf
b:envelop	QJ8K8^
b:envelope	nG=FA<
b:envoyé	?I?I@m
b:er	^DC@MP
b:era	.8:D9{
b:erfolgt	7VEIGd
b:erhalten	&=TECp
b:erinnerung	DGHGGa
b:erlischt	@Ei^@.
b:erste	Ka)A1^
b:ersten	iCEF;<
b:erstmal	4df1B8
b:es	S:MaWD
b:esce	DC?K;l
b:escrito	EF3ZTQ
b:eseguito	792BTZ
b:espace	AFM]=H
b:essensgeld	?^HHEK
b:est	K8TCNW
b:esta	Z@Q<4P
b:estar	QG6C[S
b:estará	DIAI?k
b:estate	LI@I9[
b:este	IC>Y]J
b:estimat	2DDEU^
b:estimate	4I*G=x
b:está	8Df4=U
b:et	:ZN2eG
b:eu	EIKKDa
b:eur	nS">*D
b:euro	ga+I"K
b:even	VSPY9K
b:every	T7:<OZ
b:everybody	MIZE9W
b:everyone	MJ8G6h
b:everyth	UK8D8c
b:ex	1H7E<p
b:exam	K?.C_M
b:examen	<D<CUX
b:examination	NB,GbQ
b:example	.>i_2?
b:exces	fC<HCD
b:exchang	=H7KBo
b:exchange	6C6H9q
b:execut	DL=KFf
b:exemption	>EgLG>
b:exercis	7K4IAr
b:exhibit	?L=LFi
b:exhibition	=K0I=s
b:exigible	q<:G?4
b:exp	*1s:.9
b:expect	R9:<"f
b:expir	97b@7T
b:expiration	.9_B8O
b:expire	93dAZA
b:expiry	"<oB;E
b:export	CMGNMa
b:exposition	GN9IDf
b:extend	YEV5>J
b:extension	[I;KJ[
b:extra	I6NDUV
b:extrait	@JALBl
b:eye	DI2M[b
b:eén	WBUY7D
b:f	R:T@^E
b:fa	]V>C8L
b:facciamo	IG?JAd
b:factura	LU/8gB
b:facturación	BL<H^O
b:facturado	HIGMJb
b:facturée	MNGNLa
b:factuur	S:SEDW
b:factuurdatum	DEELHl
b:fahren	JO@MS^
b:fail	0DTHDm
b:fair	JE1JVa
b:faire	gH7TQ4
b:fait	6?Q=,j
b:fall	f7UX5=
b:famiglia	<GBLHi
b:famille	FKUD@T
b:family	DAWI=]
b:far	7HjF>G
b:farm	?GDGNe
b:fase	DKAMDi
b:fast	;L;MZW
b:fattura	?bND<M
b:fatura	-DEICs
b:faut	fK@HG;
b:februari	Xd>KF8
b:february	gF[I=8
b:fecha	GF=KaS
b:fed	>LHNKb
b:fee	fT3?;I
b:fees	|:>?)6
b:fell	9EIJ<i
b:fence	5D9E8o
b:ferien	>JZHCQ
b:ferme	aH=H@R
b:fermeture	FI>YA_
b:fermo	BM]C>J
b:fermé	HHMK?b
b:fermée	EG<K@g
b:ferry	SI5A7h
b:fertig	EJ@NFj
b:fest	dAXG<?
b:fetch	ECXFe;
b:feuille	ZB:F[G
b:fibra	:C_KEQ
b:fibre	S@7K@b
b:field	5FOFUV
b:fiesta	FM@NEi
b:figure	Wa@LHH
b:file	7^D;_T
b:filed	7JDGaT
b:filing	EH4Hh<
b:fill	M@6H_L
b:fin	R3THKK
b:final	hAN=HB
b:finale	FG=K5m
b:finaliza	DGfGI;
b:finance	NE@MDa
b:financial	<LTLJX
b:find	>G[>Eb
b:fine	i=G:E@
b:finisce	>UvA7'
b:finish	:9n<"M
b:finit	@@r>;0
b:fino	M7TUDO
b:fire	9IdJ7E
b:firm	RGHI:V
b:firma	f8CRED
b:firmado	VAF=[J
b:first	ZW3??Y
b:fiscal	BLAMIg
b:fish	UJf?HA
b:fit	XKaH:A
b:fitnes	EM?MFd
b:fitt	L@0D2l
b:fitter	RH9LAb
b:five	]G?A[A
b:fix	aEfF64
b:fixed	8Ao<H>
b:flat	9BS>VU
b:flight	:H1J-~
b:floor	9J2J;v
b:flower	AM=LbS
b:flu	CM7JaT
b:fly	2CT@YT
b:flying	ZD;J;S
b:fois	O_MBT@
b:follow	S>&?Ia
b:fond	^E@E=O
b:food	1DGILj
b:force	3CaA1M
b:forfait	6ESLHf
b:forget	2ITK6m
b:form	@KIPaD
b:formule	C?NX;[
b:fortnight	V_8KGF
b:forward	IE=CcH
b:found	_@2[:I
b:four	Q?W>;U
b:fr	F])?aD
b:fra	EHDJ<g
b:fraccionado	g]NNM0
b:frai	AA5NbS
b:fram	8EaH=J
b:frame	CJuED+
b:frau	:ABEMi
b:free	6=U5Ea
b:freiburg	DKAMFh
b:freitag	VD9]W?
b:fri	X;+I_F
b:friday	V8[POE
b:friend	8GcF6N
b:frist	X=FL6T
b:front	^HES:V
b:frost	[F7K;V
b:frühesten	FIN?>_
b:fue	=<8C@p
b:fuel	JIPL>X
b:full	d.LTCJ
b:fund	[:X8"R
b:funeral	AF?G4l
b:further	Q<LCKS
b:fv	;GbKHC
b:fällig	Uaa;D1
b:fälligkeit	aAO<,M
b:fälligkeiten	hBIKJ=
b:fälligkeitstag	T>>H@U
b:fête	[MLL?Z
b:fünf	HKaIEH
b:g	<C[E:U
b:gaat	Ii@:,O
b:garage	WAPR9M
b:garanti	4R[5;P
b:garantie	8?t>73
b:garantía	;DaF:H
b:garanzia	8?c@>L
b:garden	8<?<.o
b:gas	:BIDZX
b:gasto	W=7<^K
b:gate	G?aC%Y
b:gave	>E_C/R
b:gb	F@kJ98
b:geb	AE=LEt
b:geben	FFZYM3
b:geboren	FHCJEj
b:gebühr	JR=HAZ
b:gebühren	V:IGIO
b:gedaan	CBWJ9Z
b:geen	T:[FTF
b:geht	MNgR&@
b:gekauft	@F<MBj
b:geld	wP6%+D
b:geldig	@EP;9Y
b:geldt	:HA=>i
b:geliefert	<H;KBo
b:gelieve	[HFCY4
b:gemeente	S?;D-k
b:general	<IHKfA
b:generat	AIDF<j
b:gennaio	^=?JBK
b:geplaatst	DH;E?n
b:geschlossen	>GgB3A
b:geschrieben	<J?LGk
b:gesendet	II?H:k
b:gesloten	BFEF3m
b:gesperrt	EL@JBg
b:gestione	GJ9]>S
b:get	X:K3LT
b:gets	tGL<K2
b:gett	;@<M^R
b:gewohnt	=hKLI:
b:gezahlt	7HZGJ[
b:gibt	SG4>YS
b:gift	AZ/@.h
b:gilt	M>g,(H
b:ging	;>?K?m
b:giorni	^=;;?X
b:giorno	[JS=TB
b:giovedì	T?7OaD
b:gita	5E3@_[
b:give	a>K^P9
b:given	Y@AS"Z
b:giving	;HVZ5W
b:già	V:3@1c
b:gli	_E9G9U
b:go	Q_IA8Q
b:goed	CGM96h
b:goes	Le=="Y
b:going	S:MG;W
b:gold	A@EG?e
b:gone	*Ad@/S
b:good	H;dI<G
b:goodbye	1GaLBM
b:got	J:a;ZG
b:graag	lBL8T-
b:grace	tB-b5-
b:grand	JMIN?c
b:grant	;9b=)Z
b:grateful	pLIK>1
b:grati	2@73Rs
b:gratuita	5A54Y]
b:gratuite	5J06YZ
b:grave	bN^NN5
b:green	7IXFXJ
b:gribouille	>EIK_S
b:gros	/H5K@t
b:ground	a]7H7I
b:group	;JIH;d
b:grundabgabenbescheid	aFELJC
b:grundsteuer	eA>IBF
b:gst	6X8Y;a
b:guarante	3EhD9?
b:guarantee	:GdHAD
b:guest	6JTF8a
b:guthaben	5D[ED_
b:gutschrift	9?DLEm
b:gym	5[hJC?
b:générale	?E=BRU
b:gültig	ADVA9W
b:h	XA]3CM
b:ha	V7QM=U
b:haben	T6KNHU
b:habitation	CIkDFA
b:hacerlo	<F^]<B
b:had	.U+NEw
b:haftpflichtversicherung	1MLOMp
b:hai	^J=KIQ
b:half	nK.FNB
b:hamper	5]?MD_
b:hand	P:=PTT
b:hanno	+JZB<a
b:happen	ja=GB0
b:harbour	R7TS/U
b:hard	:L=d<R
b:harold	DLCMDe
b:hasn't	mH2T1D
b:hasta	R,ZaFE
b:hat	-MR45n
b:have	R?PRZD
b:haven't	F@baL9
b:having	TK?DaF
b:he	W?&<YO
b:he'll	MGaJ1R
b:he's	gF=IP@
b:head	TD@E7a
b:health	)ZA<mP
b:hear	I>;U[T
b:heard	TJVE:N
b:heat	VBaB2B
b:hebben	>TZ9;[
b:hebt	==6BZa
b:hecho	4ABJBo
b:hedge	8I6?[b
b:heeft	09X>5[
b:held	Z<"DE^
b:hello	-DaE=P
b:help	g?EF:D
b:hem	;?AG5o
b:hemo	BHDLJg
b:her	Q:27Cm
b:here	YBZ=HG
b:hereby	FKaE:L
b:herinner	DDDLDg
b:herr	>H?GfG
b:het	TPWF>O
b:heuer	ZA_D=@
b:hey	@KMH^J
b:hi	R3QASN
b:hier	]H4]9L
b:hiermit	aHP=UH
b:hierover	ABAJBi
b:high	KMHLAa
b:hij	>S<G6n
b:hill	:J@MFi
b:him	DA=?W^
b:hire	Z8c@0@
b:his	J<K:RX
b:history	2==Ja]
b:hoeft	6Z<;Qa
b:hoekstra	:IJNLk
b:hof	AIYA?X
b:hogar	:EFLMg
b:hoja	FL;FZa
b:hold	P9e7O?
b:holiday	TFIC0V
b:home	=>=FZb
b:honour	MGaE:E
b:hope	PI;J3a
b:hospice	KG=H]I
b:hospital	_?aD/@
b:host	A?_H7L
b:hot	>FTE?V
b:hotel	_6+DUJ
b:hour	2G8FGx
b:house	S@a@3G
b:how	:]SMXD
b:hp	JJ;KLa
b:hrs	7F]IaF
b:huidige	HHd@<I
b:hurry	VFAG?[
b:huur	JQIC8_
b:hygienist	AH>LWO
b:höhe	UZ>IEK
b:i	LHJC;a
b:i'd	|J8GM%
b:i'll	TB2A.a
b:i'm	,C.B0~
b:i've	UHAH6]
b:ice	?KKJHa
b:ich	a:<P>T
b:id	9FGCbS
b:if	V?EEaK
b:ignore	%H9G5~
b:igual	gA?LF=
b:ihn	^aU=5/
b:ihnen	C1?2aa
b:ihr	77m7=O
b:ihrem	S^KE9<
b:ihren	G?OZWE
b:ihrer	);UBVa
b:ii	]X4F4I
b:iii	fSCLB9
b:ik	I=2?aO
b:im	8KZJNR
b:importe	VB<?5a
b:importo	Gh<A=C
b:incasso	CY=F>O
b:inception	XK5HEb
b:includ	O8MWMP
b:income	@FLEfP
b:increase	3E@LKr
b:info	<C^HZ>
b:inform	=NHDRa
b:information	:]XD9G
b:ingang	CGCG=d
b:ingangsdatum	GHHKBh
b:ingresar	qHFFB4
b:inicia	D:]J@L
b:inicio	:A5DS^
b:initial	UMgNN3
b:inleveren	8De3b0
b:innerhalb	bA;WDB
b:inscription	:FVE]E
b:inspect	1DZD4_
b:inspection	*7]<FX
b:install	8:0G@w
b:installment	J3HLHa
b:instalment	dU2F?I
b:instead	DF/G_c
b:instruction	6J6k=C
b:insur	LEQC:W
b:insurance	%>k;BP
b:insurer	6bE;7_
b:interac	7:GMNl
b:interest	Y5KC3V
b:internet	<EUD>_
b:interview	=H/DX[
b:into	I::THd
b:introductory	0FkJD>
b:inv	:JDKGn
b:invece	WBRQ9S
b:inventario	6E6H]^
b:invierno	AN;I?h
b:invitation	DK9DQi
b:invitiamo	eLHGK9
b:invoic	YK<J?Q
b:invoice	SB9ICa
b:io	6G8?7n
b:ip	CILNOa
b:isn't	aBYM8?
b:iss	@KUMEQ
b:issu	'DFA3~
b:issue	DBHF5g
b:ist	Q1^4aA
b:it	c>]EI>
b:it'll	4eREQJ
b:it's	YNe<S2
b:item	6=IFkG
b:its	>MZ=8Y
b:itself	aY:I3T
b:iva	,lb>=4
b:ja	;aZ>;O
b:jaar	1FaKHG
b:jaarlijkse	=5UB=b
b:jaarnota	GG:JEg
b:jab	>GCEZ]
b:jahr	eHCO;E
b:jahre	?DmC@8
b:jahresbeitrag	Nd=UA6
b:jahresrechnung	FLAMGb
b:jan	SCHJ?W
b:januar	Qb^D?4
b:january	O>@IOX
b:je	RPU/GV
b:jetzt	IYM77W
b:jeudi	@G?GSW
b:jeweil	N[>]FH
b:jo	?DPJ:^
b:job	;FVJB_
b:john	:NCMKk
b:join	GC@@+p
b:jour	J:TM]D
b:journey	@JaIIR
b:judg	BMCNDi
b:judge	YL;H@P
b:judgment	<MJNKi
b:juev	?D@JbJ
b:jullie	9@V6YS
b:jun	jD;G@;
b:junior	_D8H9N
b:junta	D7-BcU
b:jury	=HWIZN
b:jusqu'au	E<S[DQ
b:k	U<SG5T
b:kaart	BB_XT8
b:kan	-;Cba:
b:kann	8HN1_U
b:kantoor	YBLN3U
b:karte	8HJ;9g
b:kaufdatum	EK=MHk
b:kaution	Q?:EAZ
b:keep	eM[5N9
b:keer	__:A2M
b:kept	MG<GWW
b:kestrel	?K7JTf
b:ketel	?KTHAa
b:key	R?Y=a9
b:keys	A@i9O=
b:kg	UB;H@U
b:kick	a>?J<V
b:kids	FBBK<d
b:kindly	]BO:Y?
b:kit	VH>K<a
b:kitchen	RAV=^A
b:kl	[H;J;Q
b:klaar	9[2=N_
b:klasse	+D3J_]
b:km	:J9I:u
b:knock	aFCK?I
b:know	:EUYc2
b:kom	=D@C[N
b:komen	]B@G3a
b:kommt	I=&:cN
b:komt	V8E:aF
b:konto	bP0U<@
b:kontoauszug	BLGLIf
b:kontrolle	<F9G^M
b:kr	aF9J=E
b:kraftfahrtversicherung	DKJLGd
b:krijgt	9=9=1y
b:ksh	fE7I0F
b:kun	IIFIaB
b:kundennummer	CKGNMe
b:kw	=AMLMh
b:kwh	6>aJFW
b:kx	?KPMI[
b:können	,GaGUD
b:kündbar	;<Hj<0
b:kündigen	?AbX/@
b:kündigung	8DJi(J
b:kč	cG@J@?
b:l	B:<G>q
b:l'abbonamento	7VTM8U
b:l'addebito	B^@F?M
b:l'agence	ID>W[F
b:l'anno	?TL9]I
b:l'année	X?RL0P
b:l'assemblea	HJFKe=
b:l'eau	HK@D;k
b:l'ultima	6[bB6>
b:l'échéance	Z@f<E6
b:l'étude	fFBJ=@
b:laat	4?WWY*
b:laatst	8D?a9[
b:laatste	WJZ[=<
b:labour	;HaF8L
b:lads	PMXL>N
b:lady	XL;KAS
b:lamb	aH8K;S
b:lamp	<K=LZX
b:land	K@,?fH
b:landlord	VA7=1d
b:lane	LEKF5c
b:lang	OB:A/n
b:laps	7=b=7O
b:lapse	2E]G>N
b:laptop	fHOKG;
b:larkmobile	EC<JAq
b:las	96HDX[
b:last	@MWBGW
b:lastschrift	7LGJGa
b:late	[G?="W
b:later	b6LPW8
b:latest	fCE7FC
b:laufend	;E^HEI
b:laufende	>Cd70G
b:laufzeit	<@TN9V
b:launch	<D4Iaa
b:lausanne	IKELFc
b:laut	CK]G@Q
b:lavori	6G<B>l
b:lavoro	>D9D6m
b:law	YGHI>W
b:lbs	ILFLDb
b:leaflet	IM9MKj
b:league	CKDKBd
b:leak	8GSGEa
b:lease	;K]LEM
b:least	DFU=JX
b:leav	JP8.Lc
b:lector	FL=LFg
b:lectura	9=<DSa
b:lecture	GKDIbC
b:ledger	[J>JEL
b:leed	?K:K]Q
b:left	HNf?8G
b:lei	9BOAdH
b:leistung	:DJIEj
b:lena	D>aF<a
b:lens	FFYH<W
b:lent	AN>NBj
b:les	PV(;Fc
b:less	[J<HWH
b:lessen	>MGNGf
b:lesson	?6EVeQ
b:let	IB[Mh,
b:let's	qGBC62
b:lets	9KkLC9
b:lettre	;GOj5<
b:lettura	=D5>eH
b:letzte	Ma-2KU
b:letzter	KFWX%L
b:level	AJ^M>N
b:lever	CH=JK_
b:levy	fA5I@E
b:ley	BF2E<u
b:li	TC97TV
b:library	8DOFS_
b:licence	@CjH1H
b:licens	;HPAKW
b:license	MNbMM@
b:liefst	[J<:f5
b:liegt	QGS<:U
b:lieu	;T5DSX
b:life	PJ_FZ4
b:lift	WAAD.]
b:ligne	U91;Jb
b:ligt	;@4=Pf
b:like	pBKE_(
b:limit	P?DE7Y
b:limite	a=X^?1
b:line	)>^;1Z
b:linea	;E]F:M
b:liquidación	KOENLa
b:list	"=@7_a
b:listino	C@>KDg
b:litr	:NEL6n
b:little	7DVFM_
b:live	NDWF4T
b:livré	FH?J>i
b:llega	>BZF9Y
b:llegada	HJFNaC
b:load	IO@C1e
b:loan	gCBBPB
b:local	><<JW]
b:location	_DeWE1
b:locazione	AGeKA>
b:lock	"3b>c?
b:locker	+Fj:UI
b:loculo	IJ[K=N
b:lodg	B3CBcW
b:lodge	XG4E_K
b:log	DNA?[U
b:loi	HJALGh
b:longer	MFb=NB
b:look	=85:^d
b:loopt	LLa*4K
b:looptijd	CHpJD2
b:lopende	CBaF@F
b:lorry	SEQL9T
b:los	]N6GMQ
b:loss	=KKLCe
b:lost	JB_@6K
b:lot	cE5IHG
b:love	WL@GUJ
b:low	;LGMYV
b:lower	:HaK<O
b:loyer	ZS/A=V
b:ltd	MM;OGh
b:ludlow	JL@LHe
b:lump	W5=KIa
b:luna	JNaLKD
b:lunch	AKFLBe
b:lundi	>H;[1j
b:lune	CAJCbG
b:längsten	^@V=;J
b:läuft	:<z363
b:lì	HJBNHe
b:límite	T:Sa=G
b:línea	GH>YG[
b:m	G?aQBI
b:ma	>=(U_S
b:maak	pD7=O0
b:maakt	dF7I9K
b:maand	:aSMDI
b:maandag	@D9YRS
b:maanden	0LlB6@
b:machine	>FGHDe
b:madame	?G<JcM
b:made	>?;BSk
b:maestra	RH6Af5
b:mag	[A[H9H
b:mahnung	=CAK@l
b:mail	J9PWGT
b:main	8BR]5S
b:maintenance	WB9IET
b:mairie	aE:B7_
b:maison	@JEJ>i
b:make	h8B4HI
b:maken	FI?=]Z
b:mal	7^<aCF
b:malgré	HKIMKd
b:man	M@P>WM
b:management	PC5CLZ
b:manager	?;@<De
b:manca	AF@WZN
b:mandat	@aU@RG
b:mandate	9>DJQd
b:manufacturer's	FM=MLe
b:manutenzione	EJGJ'v
b:mar	WD:H<X
b:marché	FM;J@i
b:mardi	;?0BdK
b:margaret	Z>dG:D
b:mark	FHKZ<U
b:market	VGUI<L
b:mart	F?0?_S
b:martedì	>DVB^B
b:marzo	a=VIF?
b:match	6D6HTa
b:maternity	;GONKd
b:math	8CIJbF
b:matrícula	iHE>BF
b:matur	M?f?3D
b:maturity	A=s>23
b:me	k<?RCD
b:mean	dMaBV'
b:medical	9DCAjR
b:mee	@KS=YL
b:meer	<I2[UQ
b:meet	K@3FPa
b:melden	<H93dV
b:member	aS>=LS
b:membership	5:dM4O
b:mend	=JSI;^
b:meno	4R2a<a
b:mensa	TI>KDY
b:mensual	:[SEEP
b:mensualité	@NIJF_
b:menu	3:8ILq
b:merci	cE-Lc-
b:mercoledì	N=6QaJ
b:mercredi	;BLH^P
b:mes	[a3cY/
b:mese	;Kc/JM
b:mesi	2QiI&I
b:messe	CKCKCi
b:met	CSMW;W
b:meter	3AFDTb
b:mi	Q3(^OU
b:mid	IO9NGm
b:midnight	UAaD7K
b:miete	hIA?3D
b:mietzeit	@L[IAL
b:mijn	CI<Y8^
b:mile	:ERMEX
b:mill	QDNG@X
b:mindestlaufzeit	B>mBC7
b:mine	?MHLe?
b:mini	@AALIf
b:minimum	PAtB@:
b:minut	6F7IVc
b:minute	<LCIR[
b:mir	mG2MG:
b:mise	9F<JAp
b:miss	p>5<JE
b:mit	<SXDZC
b:mitad	_]@H@7
b:mitgliedschaft	=Jd=AK
b:mittwoch	Z@3R]B
b:miércol	>D9Sj9
b:mme	D?Y>8S
b:mo	4<6ZPY
b:mobile	R@RF8Y
b:mobilfunkvertrag	INaQIB
b:mode	@aAGDR
b:modulo	4H5KfC
b:moet	e7,QJF
b:moeten	>?QV3[
b:moin	=Fa5;X
b:mois	(]dTC8
b:mon	W8,JhF
b:monat	SWJ;HQ
b:monate	9>ca<7
b:monaten	IMbELA
b:monday	UO.EQZ
b:money	~:.2%;
b:monitor	;HnJC:
b:montanari	<FFKEd
b:montant	On9;8<
b:monteur	:D?DgA
b:month's	S<L;:a
b:monthly	cK=:2L
b:more	5TOKIb
b:morning	ZKAN@O
b:mortgage	Q:T>2S
b:most	AI@L]W
b:mot	2>jWFA
b:motor	.BW@:a
b:move	:=N>aU
b:moved	(;;@[k
b:mr	^>-=SS
b:mrs	F=<A>l
b:ms	N@SGOS
b:mulhearne	?G=LFo
b:mum	ALBEId
b:museum	6GHDUa
b:music	LNS];H
b:muss	W?4^HF
b:mutual	@KYKMW
b:mutuelle	X=UIGK
b:muy	Q:Qa:F
b:my	V;9aJU
b:más	aQ5^B?
b:möchten	MG[ZD8
b:möglich	8D7cPa
b:müssen	>_QDMM
b:n	SEXB5T
b:n'est	_?bA6<
b:na	N?Xa2D
b:naar	6:=Z;k
b:nach	O7E;NZ
b:nacht	LLGMDc
b:nachzahlung	_<HMLM
b:nacimiento	KLIMKa
b:nada	6]WU6A
b:name	6=L<oH
b:named	iMIK<<
b:namely	eMKNF=
b:namur	FI;MCj
b:nata	EGAHCg
b:national	DL>MFg
b:nato	GJFLBf
b:nature	CJFLGc
b:nd	Pa9FDM
b:ne	<LRI>a
b:near	CL5:^]
b:nearly	=JbMKM
b:need	REJXZ=
b:neighbour	;L>H?m
b:nel	UBZE:L
b:nella	DKGH:i
b:net	a=4C=I
b:nets	UH5I8Y
b:netto	E9CEAe
b:neu	AVVG=R
b:neue	a9S7BU
b:neuen	JP^PC>
b:neuer	JYDJ<]
b:new	6XI?Gc
b:ni	BK^B<R
b:nicht	OMCZ=S
b:niet	IA>cCV
b:nieuwe	'^>TVP
b:nieuwjaarsborrel	JH>?l7
b:night	K<CAfF
b:niks	<9985q
b:nine	EF9IAe
b:niño	AK>HaR
b:no	<B?ZMa
b:noch	CAc3JM
b:nog	%QHYaN
b:noi	G]/]/T
b:noleggio	BYaFH?
b:nominat	;HKNJh
b:nomination	3J:=eI
b:non	[6Ii5A
b:nonostante	DLGKGb
b:noon	ZCNRR@
b:normal	EaPE1X
b:normally	<L7I<j
b:nos	6JUH7a
b:nosotro	3DLG4j
b:not	K9WHIT
b:nota	?a9C8Z
b:notdienst	@HYMJT
b:note	P38U8c
b:noth	@I8A&r
b:notic	<HaK<V
b:notice	6>4sCZ
b:notificato	JF?FRZ
b:notre	U>Y@KJ
b:nous	ZE;^RB
b:nouveau	?Z7F8b
b:nouvell	<?@]7_
b:nov	DMBONg
b:novembre	2<>F[l
b:now	[9V>=L
b:nr	5>^KAT
b:nuestra	]K;F?V
b:nuestro	;Ca[DC
b:nuevo	>>+>]Z
b:number	a8A:cE
b:numero	;;_?+X
b:nummer	@G2FRd
b:numéro	;IkAC<
b:nuova	9<UA2f
b:nuovo	PP0[9_
b:nur	5?IfFV
b:nurse	:LGBDe
b:ny	eCNOM<
b:nächste	BFW3VK
b:né	IH>aFT
b:née	HIEKFf
b:número	V^NJE>
b:o	X:;r7C
b:oben	IGFMLc
b:objection	+I5;z2
b:objet	YGF@FW
b:obra	5CFALc
b:oder	[M?aN6
b:oduya	GOVKa@
b:off	OQQa<J
b:offen	ELHNJc
b:offence	,C2E;{
b:offer	1D3BTp
b:offert	OD;>8a
b:offerte	AA9G@l
b:offic	CNFNIe
b:office	MA6W^O
b:officer	;ILEaM
b:offre	CC:E>o
b:oficina	@IEC8k
b:og	HIFLHd
b:oggetto	<DPHZN
b:ogni	;>OD:i
b:oil	QC<KWR
b:ok	BA:LFj
b:old	3LC?5q
b:oltre	_DJS@D
b:om	/;Ka-X
b:once	aBg>N6
b:one	kGLO?B
b:one's	4@aB6a
b:online	V76HaK
b:only	>?]LTN
b:ons	?;GIRa
b:ont	FKOG?_
b:ontvangen	O=8GQ_
b:onze	X?)0Fd
b:ook	58VO1h
b:open	KA?A[[
b:operation	IK@IQa
b:opgehaald	@C<G;n
b:opgemaakt	;C<L;p
b:opgezegd	:FLXaC
b:ophalen	FK?>WX
b:opname	GLCNAh
b:opt	5=4MhD
b:optician	INaM?K
b:option	LN=KVW
b:opvang	<?OGC^
b:opzegg	EI:_:R
b:opzeggen	9CEr%0
b:or	[B@_=R
b:orario	DJ;K6p
b:orchard	MJ=K@b
b:order	MX?@3a
b:ordinaria	XA:Eo1
b:ordinarie	k?HLL6
b:ordinary	8G8N?r
b:ordine	?JHGEe
b:ore	3Aa^0G
b:original	7H9ITi
b:other	Z<S@IJ
b:otherwise	T^RZ6>
b:ou	a@XTQ"
b:oud	HI=K@f
b:our	LA-CBx
b:out	;SM>N_
b:outage	HL9M?j
b:outside	2GPI0a
b:outstand	aF6JOF
b:ouvert	CGOG;a
b:overdraft	7AdIER
b:overdue	Y?:I9[
b:overeenkomst	FFaIDE
b:overmaken	hDKLF;
b:overtime	4I?Fcc
b:owe	gA1F4K
b:owed	];8D3P
b:own	:J:ELi
b:owner	a>.AWI
b:p	D>I?aT
b:package	TBlE>4
b:paga	ZjD/](
b:pagabile	qD39:3
b:pagada	8>QECa
b:pagado	U<8GBa
b:pagamento	G_;;9R
b:pagar	Y?;>AN
b:pagare	dDDS<A
b:pagata	S>KA?Z
b:pagato	G;/:9o
b:page	A?9GbX
b:pago	NX7?>V
b:pague	k>6=?B
b:paid	YBPD;Y
b:paiement	YY5>AL
b:paint	OF9L?_
b:painter	9J8L8p
b:pair	=KHMIi
b:palestra	D??C=h
b:panel	;FGa5]
b:panne	HL<GCf
b:panto	FF>J4g
b:papel	YIE@_;
b:paper	2B[7ZR
b:papier	?SJE8a
b:par	;gDeA=
b:para	W(0bYI
b:parcel	GF0EMf
b:parcela	VEB_=H
b:parent	V?CJAa
b:parish	WHJG3Z
b:part	f@MN3H
b:parte	7dXA0J
b:parti	PBPG8W
b:partir	GDQV)[
b:party	8E8@Qi
b:parvenir	aEDVFE
b:pas	PT=O6_
b:pasa	7N6BZS
b:pasado	[>5GXK
b:pasaremo	<kGMK7
b:pass	28uH,A
b:passa	WX3?a?
b:passage	@LDNIi
b:passe	4d7E^@
b:passera	9B8Dk?
b:passport	,@F>iV
b:passé	2=UA0b
b:past	^AiE92
b:patente	FAaF;C
b:patient	QDLG1a
b:patiënt	JNHOJb
b:pay	dG<D6Y
b:payable	ZJ0B:V
b:payer	VaO11C
b:payez	f=;;5I
b:paying	]<;9PL
b:payment	Z^2@2X
b:paynow	ZHJK>K
b:paypal	L?IOM[
b:payroll	5?ADWn
b:pays	<[0C5c
b:payé	NYQH@O
b:pec	GEJZ=U
b:pedimo	cKCEc-
b:penalty	eFAD?E
b:pencill	:J?KBj
b:people	2FWFF]
b:pequeña	CMaU??
b:perdu	:CaEa:
b:periode	>EQD@]
b:periodo	K=^D<V
b:permanecerá	FMBJDd
b:permanencia	>ElKJ4
b:permiso	<GjKB>
b:permission	:IRFGY
b:permit	=FnAK9
b:permitt	8HHK7k
b:person	FA?D]X
b:personal	EKDLFc
b:personalauswei	ILaJH?
b:período	^C?IIP
b:peso	9@EKIj
b:pet	@>P<E]
b:petit	BCV=WP
b:petra	kICH?6
b:peux	fI@E@A
b:phone	V?EKQQ
b:photo	BG2DdL
b:photograph	2L8EoC
b:piano	L=VA1T
b:pick	5XA=][
b:pie	^K?G[?
b:pileta	>D@GCi
b:pin	D@NJYR
b:piscina	IK@KBg
b:pitch	YEaF>@
b:pizza	>IBKaK
b:pièc	CHcH@B
b:più	J;Q[/O
b:plaat	AaZ=B>
b:plac	9?7<Td
b:place	NLb<PA
b:plan	JGacR8
b:plann	@^5?>[
b:plant	6J=B:o
b:plate	3CTF;]
b:play	PHTH9R
b:plaza	3>WA:b
b:plazo	Z+SJNC
b:please	QBHNaE
b:pledge	lA9KC8
b:plein	PFb@@E
b:pls	eH?HP6
b:plumber	IJDI;a
b:plus	RI^YI;
b:pm	L@KTYJ
b:podrá	>H@@bM
b:poi	D_@KIN
b:point	'>9AMp
b:poli	3>c>=M
b:police	=GaHaB
b:policy	9DeF>Q
b:polizza	W6OAJS
b:poll	:H9J5q
b:pool	0FS@.b
b:port	FKGL=_
b:portal	7AHQfE
b:portion	fL<LAM
b:porto	_A9C?L
b:pos	9EALBm
b:pose	Z@<I;V
b:possession	9IeI?C
b:possible	cA8_9<
b:post	C=I8Md
b:postal	DNbLVE
b:postmark	jB5D4G
b:posto	@>kG9F
b:posé	AFDMHg
b:pot	QGAJ;b
b:potato	YJFK>W
b:pottery	CJJI=a
b:pound	eK??6H
b:pour	]7TXR=
b:power	FDdH0J
b:practice	ZBVL:F
b:praxi	BNAH>f
b:pre	+bRDaC
b:precio	+;BJ1r
b:preferisce	H>S[FA
b:preghiamo	nIEB8:
b:prei	4S*=6x
b:preisgarantie	9Ba:4O
b:premie	J[7ECS
b:premier	^R4=7O
b:premio	GTC@E[
b:premis	1EmA9A
b:premium	gCU>;?
b:première	9eKE8K
b:prend	=CjE;C
b:prepaid	R<RJWM
b:prepar	2E6H@|
b:prescription	AFa??M
b:present	MOjE7@
b:presentar	5I7>dN
b:presente	GC/ZSV
b:president	>K?LAk
b:pressure	?H:LBj
b:presupuesto	>J9LDl
b:preventivo	@K?IBh
b:previa	EHAK?e
b:previou	3E*HB~
b:previsto	/_1CYa
b:prezzo	6VM93k
b:pric	.F8B,x
b:price	KQ>@'g
b:prij	6SCS1b
b:prima	CPBR<d
b:primary	CLAMFg
b:prime	B^>IKS
b:primer	3WP@3b
b:primera	hS=J@5
b:primo	=PRF9a
b:principal	UK6FYL
b:print	U>>=6a
b:printemp	?I:BX_
b:prior	[KS>BI
b:pris	=IUGFY
b:private	GKAIBd
b:prix	?C?B9i
b:prize	5I7J8p
b:pro	m6B>>@
b:process	4G=M>t
b:prochain	AcWDV9
b:prochaine	OR;RCZ
b:produc	EFENJe
b:product	3FiX5<
b:program	DNXH@W
b:programmata	ILDM;h
b:promis	ME5A0a
b:promise	;HgD:F
b:promo	?EJH9a
b:promoción	EI2JDp
b:promotion	DI9LIj
b:proof	5I1?o>
b:property	aA4GWU
b:prossima	1T1BYW
b:prossimo	Ue';b1
b:prot	FLDOLf
b:protect	5JoC7;
b:protection	A=xE=+
b:prova	ABkHE8
b:provid	hMJMF=
b:provision	aKJNMB
b:provvedere	aI?>=P
b:prämie	CECMJc
b:prélevé	7t@SE*
b:prélevée	8iCJF=
b:prélèvement	e^(KD9
b:présent	dH>TW9
b:prévenez	@MBP[@
b:prévu	RV4HVJ
b:prévue	=BB@Nb
b:próxima	EaA;a?
b:próximo	G^?POG
b:ps	@C[E;Y
b:public	1W:M@i
b:publish	<E9D<m
b:pued	WET5FR
b:puede	b<.Eg6
b:pune	FLAMDe
b:purch	>LNOOb
b:purchase	>:OD:h
b:put	]L'MQP
b:può	SC8^_?
b:póliza	E7T<9[
b:q	PJ;L:b
b:quarter	a8@B8T
b:quay	9NAJFd
b:queda	*9U?4o
b:quello	6>W<VR
b:questa	EIBX:a
b:question	5KR>WQ
b:questionnaire	;J<Gp1
b:qui	*NOd2W
b:quiere	9FXVT8
b:quimper	KLBECh
b:quindi	cS_?<3
b:quot	7H?MHm
b:quota	f<9Z8?
b:quotation	8L7M=o
b:quote	a?.B:^
b:r	aQ2BBS
b:ra	HKDKFa
b:rabi	,7S;dC
b:raccomandata	=KCaAS
b:race	VE6J6Y
b:railcard	CFkI>6
b:rain	6E=K=m
b:rais	,EAHSi
b:ran	AK0KDq
b:rappel	:C8IVa
b:rata	]Y,>2L
b:rate	XOP>?O
b:raten	[JLNX@
b:rather	PC:aPB
b:rating	ZL>LFP
b:rawcliffe	WL<KF]
b:rc	?BMHYW
b:rd	aS2C<K
b:re	H>2CQ_
b:reach	P9UOOL
b:read	6;A?ea
b:reader	GJbM=A
b:ready	8O-BSe
b:real	[??G[C
b:rebate	LE7G8a
b:receipt	MD2DMc
b:receiv	P>6QO]
b:recepción	^CGMe,
b:reception	aKD[?B
b:recevrez	3?EJ;o
b:rechnung	QH@HD^
b:rechnungsdatum	K>CHFa
b:rechnungszeitraum	FLJMJa
b:recibido	:EDKGl
b:recibimo	KE:G[T
b:recibo	Te1=5C
b:reckon	MFKG<[
b:recommandée	HJ[WE@
b:recommend	;DaH5J
b:reconduction	:=3f6Q
b:reconduit	CQBU@[
b:reconfirm	<NaITJ
b:recordamo	ZDJ^F<
b:red	=H_M^?
b:redeem	CFR>4a
b:redirection	LNaNNA
b:reduc	WJaKF>
b:reducción	mE?E:6
b:ref	1EUICd
b:reference	VF5JOO
b:referencia	ZM]KK>
b:refresher	7D]D6W
b:refund	.?/EJ{
b:refusée	V3<IDa
b:reg	<KDL;q
b:regalo	GJhGB9
b:register	A7C@gV
b:registrar	SG>FHZ
b:registration	_<]?.C
b:registry	OK>IUT
b:rego	H=eC6G
b:rehearsal	OF7EYO
b:reiseversicherung	DEU@DS
b:rejeté	>DENMh
b:reken	bN:90M
b:releas	>D-J:m
b:release	>E@M@j
b:relevé	455;Ui
b:remain	aXX<=>
b:remboursé	=G>@@g
b:remercion	[LED[;
b:remettre	uG=;3,
b:remi	DD7H>s
b:remind	SLbVK6
b:reminder	-E4KNt
b:remise	8FC@aR
b:remit	YG8E7S
b:remov	:BAG^U
b:ren	9GXGDQ
b:rendez	OH?CH]
b:rendre	S;3;v&
b:rendu	:DDJ?m
b:renew	LOTc,A
b:renewal	>E__"F
b:renouvellement	DS?TWI
b:renovación	.XR]A<
b:rent	dD-;;V
b:renta	@HAC<k
b:rental	=iYDL<
b:reopen	9H5H:r
b:repa	CKHNMe
b:repair	&BI@.j
b:repay	cI=C:H
b:repayment	{4)=/2
b:repeat	CJaK>U
b:replac	2END4q
b:replace	_HNG;P
b:replacement	]F?S1Q
b:reply	,B=GW]
b:report	C>DCY^
b:reprend	;@[C8Y
b:reprise	9F=GYU
b:request	X:1UZQ
b:requir	P;n3*=
b:reserv	:MIKSZ
b:residence	BIaG@L
b:resident	6BVQ5X
b:rest	m6TB#?
b:resta	6@1b3e
b:restaurant	AMBHDc
b:reste	aQMa(H
b:restmüll	GLHNHb
b:resto	o?@GF7
b:result	1DKH0r
b:retail	CKEMIc
b:retir	CJ7J;n
b:retiro	>H:aAa
b:retour	@H9X1p
b:retrait	3j9H=Q
b:return	7==E_^
b:rev	;GAJ=k
b:revenue	WD>K?S
b:review	#5"<Z}
b:revisión	<A4DV]
b:reward	6DaLIQ
b:reye	YB=>WG
b:reçu	(7MW9h
b:reçue	<D6_A^
b:rhône	GIEKGg
b:ricevuta	AZA;>a
b:ricevuto	@D8D?m
b:richiamo	]C>JTE
b:rien	4Pa>AW
b:right	YUH<TL
b:rijbewij	NOkKH4
b:rilasciata	CAWG4Y
b:rilasciato	EGOJ=c
b:ring	UD/TXI
b:rinnova	@^E??X
b:rinnovo	:Q*aUR
b:rise	F<9EEj
b:risposta	8M7Va4
b:risulta	PU0C=e
b:river	<KUKXP
b:road	AAU@KU
b:roam	;F<LIn
b:rogamo	rFB7P2
b:roll	9C)EYd
b:rond	VY/93V
b:roof	6ANAFf
b:room	G=S;[N
b:rosario	:D@MGm
b:rosenmontag	DJBL3n
b:rota	6IDGTa
b:round	S@/EP^
b:row	ZHTF5I
b:royalty	WH@K?V
b:rs	ZB-CCV
b:rt	2GFKFl
b:rue	aL;JDJ
b:rufen	@KSRV:
b:run	L4NBQX
b:runn	8JTJG_
b:runs	GJTC7V
b:règlement	qW8:83
b:régler	i@=7KB
b:réglez	_;D=GJ
b:réglée	>SJJJV
b:réouverture	IHEM9m
b:réservée	FFaDEN
b:résiliation	@;Lh4>
b:résilier	<KKU=U
b:résiliez	<J;l;<
b:résilié	7:J9@d
b:révision	6@8GaW
b:rôle	HMHOHa
b:rückgabe	6?4FkH
b:s	Q0b=^=
b:s'achève	FEsCA-
b:s'arrête	GIbJDA
b:sa	4@WE_K
b:sabato	58C7hF
b:safe	UAYL=I
b:safety	@JeJA>
b:said	cF9GLC
b:sail	CB[I7O
b:sailing	EMKMKa
b:saint	IMGMIb
b:saison	<CCC5i
b:salari	BLEOMa
b:salary	DQ)KCf
b:saldare	nC@BA4
b:saldo	R+R98Z
b:sale	7K"B=~
b:salida	CL=MCm
b:salle	GK:F<l
b:salt	6I<JbR
b:salvo	LN<dDD
b:same	T[.BN[
b:samedi	:A<@eF
b:sampl	FL>LBf
b:sample	CI=LZ^
b:samstag	=G58cW
b:sans	O5^Ga6
b:santa	HMBNJd
b:sarà	%TM<Lb
b:sat	G<==iD
b:saturday	XG>@aA
b:sauf	PBKi<5
b:save	9HCKEe
b:saver	8IiHA;
b:saving	AaBD9a
b:saw	7H4KBr
b:say	QcKXY0
b:says	a4V=V@
b:scad	^V<NL8
b:scade	UMX:Y'
b:scadenza	bQWK.2
b:scaduta	:;AJFp
b:scadute	;FFNLi
b:scaduto	=H9HXa
b:scaffold	4F;G6s
b:scala	8B3HbJ
b:scale	GL?LAf
b:scan	3A.?aW
b:schedul	Ug1A/?
b:schedule	a3<Fe>
b:scheme	4BOC4l
b:schicken	CLWF^>
b:schilder	GKAD6k
b:schließt	BDl<<7
b:schon	RB<BD_
b:school	;<[ELT
b:schreiben	DK6d7]
b:schriftlich	GMRVR<
b:schrijven	Lt.596
b:scout	QKKL<]
b:screen	6EQD[W
b:scritto	;E;KLd
b:scuola	AIXS>S
b:seal	5E[HEO
b:search	=J9J<m
b:season	D8WWCS
b:seat	nG7>U=
b:sech	@LkADA
b:second	~:,C#=
b:seconda	X32DUS
b:secretary	PEIZa<
b:secur	RIWH?M
b:security	BDVI;X
b:see	e<TD5J
b:seed	QD@GAa
b:seen	NG6C5l
b:segreteria	CF9TXW
b:seguir	8Id]<4
b:seguro	M.6J7g
b:sei	C?9[6g
b:seis	EHfABB
b:seit	@A1A;}
b:seizoen	U?]Z6;
b:selbst	ZYV>O@
b:sell	6FLV6c
b:seller	BH=G;f
b:semana	?D6G6u
b:semester	OE3XXT
b:semestrale	XC<GWK
b:semestre	AWb:TI
b:senior	[EYG6H
b:sent	?@1DHr
b:senza	<KKKd9
b:sera	"iJ4"i
b:seront	UDI>TP
b:serv	4F-a.l
b:servic	3DTAG_
b:service	G3^EGR
b:servicio	29Y84_
b:será	/ZT:JV
b:session	P?GBVN
b:set	a.2;6[
b:settl	WA7A+b
b:settle	~B)9"2
b:settlement	sB9D=2
b:setzen	p?>GD1
b:seven	^CHK<P
b:shall	ETW4;Y
b:shar	;@0DVk
b:share	NQTC7U
b:she	)JUQIa
b:shed	1BcHGW
b:sheet	@I9BdP
b:shift	QHXJ:P
b:ship	]83I?Q
b:shop	Q9a6&T
b:short	=MLKGb
b:shot	>G6KXY
b:should	I>A-V]
b:shout	6I8ZbA
b:shown	<=6=[j
b:shut	U?MBCX
b:si	^:HPT@
b:siamo	AHLE?c
b:sich	1QRJTU
b:side	4J7H9v
b:sie	ZI?NYE
b:sig	;HDJFj
b:sign	@=FMVY
b:signature	1ATB>^
b:signé	8@]=GW
b:siguiente	:f3P@V
b:sim	E?J@=f
b:since	(D?FJw
b:sind	F<:>Sf
b:sing	=LCKAi
b:singapore	5E8KaK
b:sit	^M8F6]
b:site	aFfI:6
b:sitzung	<CXH:_
b:six	E<@6jI
b:skip	JDI_<T
b:slip	JCdY["
b:slot	/G5F]a
b:small	;J6MAt
b:sms	?GD]<P
b:snow	NK9J:e
b:so	fG]JB<
b:social	2D3G[^
b:sociale	>BEZc?
b:socio	O<*7[c
b:sofa	KG?NCd
b:soin	YFAL?Y
b:soit	u?W:O"
b:sola	6m?HE9
b:sold	-E1D0~
b:solde	NP_?;G
b:solicitor	2B=F8q
b:solicitud	6FWLPO
b:sollecito	5H;F;q
b:solo	8CJ;^U
b:soluzione	dW=GDC
b:some	CL?N?i
b:someth	6K[FIW
b:somit	FGcGBH
b:somme	eF492K
b:sommer	KN=NEf
b:son	d>b4">
b:sonntag	@I;YUP
b:sono	P[:D@U
b:sont	Q>C>WS
b:sorry	YE8F8U
b:sort	]I7D4X
b:sortie	5I;G_U
b:souscrit	LJ=JIf
b:special	8J3I[b
b:spedito	?GEF>i
b:speed	LM:JDa
b:spend	*Ch@JM
b:spent	UBgG13
b:splatnosti	dE>C;@
b:split	hGBL[2
b:sport	LGEF;a
b:sportello	8EY[3[
b:spread	g@AAUA
b:spring	S=8B?_
b:spätesten	X8;e5M
b:square	KJ=H9_
b:staan	a]6FAB
b:staat	7URG,d
b:staff	6A=?Jl
b:stage	gKHKG;
b:stairwell	<KLMEb
b:stall	7JOICa
b:stamp	a=aA9;
b:stand	O8R8DY
b:standard	@GSFEY
b:start	O<>@Oc
b:stata	E<>LFm
b:state	MCSG>U
b:statement	.C3JK~
b:station	2G<CSj
b:stationnement	=FZI;Q
b:stato	@?:H9q
b:statt	Ba@I]?
b:statu	4EcFBQ
b:stay	KNW;1W
b:stellen	FGADbJ
b:stellplatz	8Jl?L9
b:step	XE;H]B
b:sticker	;8gF8G
b:stijgt	CD2H>q
b:stitch	-=9E[U
b:stop	I>aeC@
b:stopp	-9T?<b
b:stoppen	FFFiA@
b:stopt	@9kN8<
b:stor	?JSLC]
b:storage	=BhBV?
b:store	GGXFa@
b:storniert	=G:<Jk
b:storten	pF??>3
b:street	(EBFLh
b:strike	7F4JEu
b:string	8IWI^F
b:strom	<I;K@l
b:student	=:aA,[
b:study	KNfMC<
b:su	IRX?NO
b:sua	N:T59a
b:sube	B@FEGh
b:submit	<K@BcJ
b:submitt	IH:D^L
b:subs	iEVD7:
b:subscription	F[fL-=
b:such	TK9I@^
b:suffit	EM9h=@
b:suite	4C6I>w
b:suivant	9^>IAQ
b:suivante	FV9HVV
b:sul	9H<B<m
b:sulla	:a0;Na
b:sum	kQ>A0B
b:summary	7D6JKr
b:summe	W7HFES
b:summer	OA4G]V
b:summon	;M8KeK
b:sun	9@2E^Q
b:sunday	W8.PdH
b:suo	>LoFW6
b:supper	5G8JNm
b:supplier	KJ:F8b
b:supply	5D4I9w
b:support	@HfJ<A
b:sur	IWE9aL
b:surcharge	cG9I;E
b:sure	mJ@I4=
b:surgery	XI9H.a
b:survey	CJ=I_S
b:sus	;A4YeE
b:swap	TH8JaA
b:sweep	8Ed?<M
b:swept	4H;LEu
b:swim	DMPI?X
b:swimm	AKII6b
b:switch	"2OgNP
b:sábado	<>8EaN
b:t	N9UX=K
b:ta	;ZYE[@
b:tab	jKCMA9
b:table	KG2AaQ
b:tablet	?GaK_8
b:tag	%^PRb@
b:tagen	RI5GA]
b:tagliando	PC9=b5
b:take	fQ<8HI
b:taken	LbN>:N
b:taking	]=7H]E
b:talk	1ENE8k
b:taller	YC4EVO
b:tank	YDeEM6
b:tap	YI>KSK
b:tard	W>HSRF
b:tardar	^<5]F?
b:tarde	U6Na:@
b:tardi	PB=_@I
b:tarif	MO8=7g
b:tarifa	CA5ECm
b:tariff	8@fH?C
b:tarihi	fD4F=A
b:tarjeta	BY[M0K
b:tarn	<JBNaG
b:tas	JNIOFb
b:tax	WDV97Q
b:taxi	QG[H7O
b:tb	=H]IIZ
b:te	ZI.FD[
b:tea	EG;G[W
b:teacher	8JHCS_
b:team	OCQ?aD
b:teatro	IKGK=g
b:technician	=I=IR]
b:technicien	BB6E_M
b:tecnico	DC>EbE
b:tegen	hJR:K>
b:teilbetrag	QKAF@Q
b:teilen	T>KQ[C
b:telefonata	AXYQA>
b:telefoontje	AH]_59
b:telephone	KB9B<^
b:tell	"L4bg<
b:teléfono	7DMa=O
b:tempo	fD1=;P
b:temporada	;EJF6c
b:temporary	1JaD8N
b:ten	Q=NTDQ
b:tenancy	3C[EAS
b:tenant	5?;6c_
b:tenant's	<GaH?Q
b:tengo	AHhC=>
b:tenth	iA:E9B
b:tenzij	TJ;g@4
b:term	S@f?2G
b:terme	<>qB84
b:termijn	S^B>7L
b:termin	k6;7HB
b:termina	F)j7KB
b:terminan	?VaHC=
b:terminat	3CrA48
b:terminate	>EiX:<
b:termine	Z,gPD9
b:terrace	@H>LYR
b:terug	7[9>cE
b:teruggaaf	1GMNNn
b:tessera	;DdCBB
b:test	&>E>Sj
b:tetanu	BKXI>[
b:text	,EO<aM
b:thank	O>;I:b
b:that's	eQa8E-
b:their	JC(H]Y
b:them	L7TTTI
b:then	L,DUT[
b:there	B=K?@g
b:there's	FA:I<h
b:therefore	a;SHDD
b:these	a9cI@4
b:they	?>g?LC
b:they'll	7DLKn/
b:they're	eFSIa3
b:thing	6[OFd?
b:think	;L<?t>
b:third	nD2ES5
b:thirty	aF_I:;
b:this	VWP?HN
b:those	d=O8CG
b:three	e2K=/P
b:through	H-nG6C
b:throw	@NFOKe
b:thru	17f?5J
b:thu	:E7DaQ
b:thur	E>M@TU
b:thursday	V9?Ta>
b:ti	LVI9c=
b:tick	[J7EaI
b:ticket	1;U4eK
b:tien	8Z^V0?
b:tiendra	HF?K?f
b:tiene	a<JWIL
b:tient	<L<AAl
b:tier	?d;I;P
b:til	7JaKBS
b:tiling	O@:NLX
b:till	J<[76W
b:time	jJ7KAI
b:timetable	9H2C=t
b:tip	@ISI?X
b:title	;K7I1z
b:titre	ADKD<a
b:today	METC6Z
b:todo	S@9:6e
b:together	VSaL=9
b:told	9G1WLo
b:toll	;ZNDWP
b:tom	=JPJ9_
b:ton	6KABPf
b:too	LA:HaL
b:took	3CZJ:c
b:top	LcC@0R
b:tope	f@6P:E
b:tot	89ZGPT
b:total	PHAA@Y
b:tour	,E/F4|
b:tous	GJDLIb
b:tout	1EfAWA
b:toute	NBG6-e
b:toward	-IXAdK
b:town	MC8IEb
b:trade	AG^B9N
b:traer	_GA?^6
b:train	:DYA-_
b:tram	<JNJ;a
b:tran	;K?MGl
b:tranche	dA3A9H
b:transaction	EC;H9j
b:transfer	K:aDCX
b:transferencia	T22::Z
b:transferr	9?BNKj
b:transport	FR@JE[
b:travaux	UH?K@W
b:travel	:Bf>JJ
b:tre	U<h>N@
b:treasurer	]@KC1L
b:treat	0IJD;i
b:treatment	9AKB_R
b:tree	4?<HWa
b:tregear	@GKNHe
b:tres	T3C>VX
b:trial	U<PB8R
b:tried	<FKNIg
b:trimestre	L:J=SV
b:trip	5?aBAS
b:troi	GUU@?S
b:trotz	JNEMMb
b:truck	8J9I@m
b:trust	NJaL@G
b:truste	[MFM>P
b:try	d85G8M
b:ttc	=U<EI_
b:tu	AZg5J<
b:tue	9E7GbK
b:tues	eD6EWD
b:tuesday	K3CNaP
b:tuition	pFFJ?6
b:tun	8bRRQ7
b:tuo	7SZ@RJ
b:turn	[;R_,H
b:turno	7:MD6j
b:tussen	=D9I5t
b:tv	EI=I>k
b:twee	iXHC=6
b:tweede	RT:D._
b:twelve	=F^QAP
b:type	:@;JGo
b:tyre	=KJKBa
b:técnico	;C<Ei;
b:término	<Cx=7-
b:ue	>HaJ?G
b:ufficio	9HWaX<
b:uhr	6@K@@l
b:uit	16^RUD
b:uiterlijk	g,<[[1
b:uiterste	b.9_4?
b:ultimo	^IL7-N
b:um	aD7gU*
b:un	V?FcKC
b:una	ZMKe(@
b:und	KIGP>Z
b:under	XLRY+H
b:une	?XU:KT
b:unica	b=;F>P
b:uniform	MI@DH[
b:unit	9;a@JR
b:university	8GbK=J
b:unles	gM4{J"
b:unpaid	b21@4S
b:uns	=PV[a,
b:unser	:=P7Ka
b:unsere	5C5FOn
b:unserer	RJY;7W
b:unterricht	^B=H_;
b:unterrichtsvertrag	<Cc;>O
b:untersuchung	=MDKAk
b:until	?=cDBV
b:updat	3CXA?]
b:update	J7(CPa
b:upi	GLAKCb
b:upload	2J1Bv@
b:upper	EI@KAe
b:upto	cBaE65
b:ur	G@l@9B
b:us	L<M]a@
b:usage	FNAMFd
b:usd	T>UE;Q
b:use	A7o)HC
b:used	"@j>*Z
b:using	9F_C:S
b:uso	8I]ADX
b:usted	k-7EJT
b:usual	b9?MFO
b:utrecht	FH;KBi
b:uur	BJaaX2
b:uw	)9]GUW
b:v	H><BYY
b:va	Q5]JX;
b:vacacion	7CUF0a
b:vaccin	9FYK_I
b:vaccination	4CSDm:
b:valable	3?_;LL
b:vale	(B[5XM
b:valid	9AWAC[
b:valida	ZXTC;A
b:validity	>>b?JC
b:validità	>IeHF>
b:validité	>GcEBD
b:valuation	8G9I^R
b:value	7=KC_]
b:valuta	5C@AGp
b:van	CCU>O]
b:vanaf	1MK=Ef
b:vast	:@QTWN
b:vat	Q_5GCM
b:vehicle	9?jFL@
b:vence	cNZ<0.
b:vencida	@CCNKc
b:vencimento	UX7CGJ
b:vencimiento	]PX8S+
b:vendredi	D=SXSI
b:verbale	INFM8m
b:verfällt	2?tH<-
b:verlengd	B?BTBb
b:verliert	IJaLI=
b:verloopt	54]A3P
b:verlängert	:WMK5Z
b:verrà	;gFDY6
b:vers	;=;HUb
b:versamento	?@AJKe
b:versare	aACAAH
b:versato	T=<;7a
b:versement	LJI>2]
b:verser	p<?B<5
b:versicherungsbeginn	IIHIAa
b:versicherungsteuer	AKMOOa
b:version	@AJF<e
b:versé	1X8D@a
b:vertrag	F>QDHZ
b:vertragsbeginn	DC3<Gq
b:vertragsende	=9a_98
b:vervaldag	fa0;27
b:vervaldatum	UYR>9<
b:vervallen	.:RF5W
b:vervalt	O6rE71
b:verwacht	LNEMBc
b:verwachten	d@HMa3
b:very	aF8Hb5
b:verzeker	O9IM>a
b:verzonden	>C:I;q
b:vi	[B2B0h
b:viene	;RR3dG
b:vier	LHSYG:
b:viern	cD3[U0
b:view	<LEKT_
b:vigencia	T>d@8B
b:vigente	CJbFCC
b:vigor	9AXF7X
b:vigore	FI<I?k
b:vigueur	WFRG=S
b:village	6JZJ]C
b:vindt	?a>JEK
b:virement	D2>>>l
b:visa	OJA<1c
b:visit	9=N@T_
b:visita	<>MBXV
b:visite	@G8DZT
b:vivienda	<FWHES
b:void	4AjBNG
b:voldaan	08@GBu
b:voldoen	a?=E@G
b:volgende	IV7?PS
b:voluntario	d?8FEI
b:vom	>EBFCy
b:von	NFWD=X
b:voor	@JBLXZ
b:voorwaarden	FH;J?j
b:vor	aAGD/W
b:voraussichtlich	5AaH;Y
b:vorauszahlungen	y<FFE(
b:vorstand	CG=J[R
b:vos	R_R9U@
b:vostro	<GdKDR
b:vote	%H5<qX
b:votre	@L^LMJ
b:voucher	/H5GPs
b:vouloir	aNBGIF
b:vous	C?/KVc
b:voyage	=GcI8C
b:vrijdag	W6X@b4
b:vto	Y9aLK@
b:vuole	SGSj7.
b:válida	9Da@@I
b:válido	AK^>AL
b:véhicule	?MHDaD
b:vóór	W/DSe;
b:vôtre	AJfH?A
b:w	D@QEbG
b:wage	W22FUQ
b:wait	WG>BGZ
b:walk	6HVH6_
b:wallet	Z<HA?X
b:want	g;?DY;
b:war	O@0CP_
b:ward	<H:L?p
b:warehouse	BKFNEe
b:warranty	1AbC/G
b:wartung	:@]HRJ
b:was	%D,GA~
b:wash	;HSK:e
b:wasser	Y96G<c
b:waste	J>CI@e
b:watch	5YP=3^
b:water	OQP@=U
b:wattle	CL:LAi
b:way	0a2<Ua
b:we	WX:P;Z
b:we'd	ZG2UJL
b:we'll	Ua0>MP
b:we're	T?CAST
b:we've	@9ZIPS
b:web	FH<P_I
b:website	A?fET>
b:wed	V</>^H
b:wedd	KD7FO]
b:wednesday	N@+H^Q
b:weds	YCDLa?
b:weekend	0G3=3x
b:weer	CCMRe;
b:wegen	@FALFn
b:weight	>LFLCh
b:weiter	MbW9BB
b:wel	MBaT-J
b:welcome	9J1G[]
b:well	;YWGHP
b:wenn	f<Ja6-
b:went	9<0J>t
b:werden	O^(9*S
b:were	=E:H4w
b:wet	>HAK:m
b:weten	;FQUU@
b:what	Vn-;]4
b:what's	fE>IP;
b:when	yP-;@?
b:where	=J^I:U
b:while	=LUJDW
b:whitlock	?GCNLh
b:whole	LHPU9Z
b:whose	pKDJ@0
b:wi	FL@MHd
b:wie	]OOWH=
b:wieder	8B5C_Q
b:wij	eG@MLE
b:wil	XI7c:G
b:will	?YU=:a
b:wilt	XKAB_<
b:wind	7JaE?L
b:window	LCRF7W
b:windscreen	THgLA:
b:winter	Q?:COY
b:wiped	5BaL@I
b:wir	QhJGFA
b:wird	Om48%O
b:wish	XLY[K0
b:with	aKV=SA
b:withdraw	A91Gq=
b:withdrawal	fY3Aa3
b:withdrawn	>?aI;V
b:withhold	JMVK:W
b:within	I@2?Na
b:without	X90?eQ
b:witnes	<LAMEj
b:wo	8E9=V[
b:woche	aJ?JBM
b:wochen	aG_T>(
b:woensdag	=GO[PK
b:won	?KFNGh
b:won't	F5R9)_
b:wordt	Va0V5U
b:work	1@^<?a
b:workshop	<J@L>l
b:would	c><8KK
b:writ	4KCab7
b:write	,H6hW>
b:written	H=?aHV
b:wrong	2L:FoI
b:wrote	7I9LBu
b:wurde	.<H?4t
b:wyke	KJELId
b:wäre	S<3C@f
b:x	5AUH:^
b:y	;UPISP
b:ya	5?<Q@n
b:yard	>J7MRk
b:year	NHYN>O
b:year's	?LGBWY
b:yearly	JONQ8W
b:yellow	:L[CYG
b:yes	;IQ:Ea
b:yet	>GQ[?T
b:york	eCNOM<
b:you	N@]GHT
b:you'd	[D3XLG
b:you'll	/>[7/o
b:you're	_6Z-^6
b:you've	WO?IaE
b:your	CGlEML
b:yourself	^E9B_3
b:yr	LOkAL1
b:z	QGJI@U
b:za	A?4=aU
b:zaal	GI=Je?
b:zahlbar	fT.:6@
b:zahlen	Z?>?=X
b:zahlung	V=6<8a
b:zahlungsziel	h->B;>
b:zaragoza	DI>LGf
b:zaterdag	Q?88f?
b:ze	BaaX84
b:zeg	?J<f7L
b:zeggen	MG:_=H
b:zeitraum	Y>0GB_
b:zelf	^<U>f2
b:zero	ZKaMD<
b:zes	E@6H<o
b:ziehen	LhAD>6
b:zijn	T:%Y^I
b:zimmer	BMINHc
b:zinsen	:MHBHh
b:zit	=Cc6UB
b:zo	A?@<VV
b:zoal	7cbKB/
b:zona	>LFLFj
b:zondag	9DHbg-
b:zone	CGcD4S
b:zu	q>9D)L
b:zum	J9OIOW
b:zur	26V>WS
b:zurück	>LDHaR
b:zusätzliche	CILNOa
b:zwar	P@La4N
b:zwei	j9E?3I
b:zwischen	GK=D<n
b:zähler	DJDMDh
b:zählerstand	FM=C_S
b:{x}	NFbDON
b:¤	d];F<S
b:ª	]52ARN
b:º	U_'B[=
b:à	X?OUa;
b:ça	dUWDA6
b:è	QEZ7aB
b:échue	O;GIG]
b:échéance	UZZ:6=
b:écrivez	@IXYN6
b:édité	BHCMBl
b:élève	9I[H?b
b:émis	AKENFk
b:émise	<JBMHl
b:énergie	GHCJFi
b:établi	CI@MIg
b:était	1F:ECr
b:été	94-Q;{
b:één	_DaLD;
b:être	?B=DgU
b:última	6BJ66i
b:último	YK>R.V
b:über	9N[=4X
b:übergabe	;H=L<n
b:überweisen	a6=85[
b:überweist	dLJEFC
b:überweisung	E>9<4k
b:überwiesen	9>AKJm
b:übrigen	5>F=aV
b:जन	CLKMKa
b:त	dGAID?
b:थ	dGAID?
b:द	[D=F?K
b:म	CLKMKa
bb:# #	JDNM:c
bb:# %	H9T>/d
bb:# .	WjLDQ5
bb:# :	UPrV;0
bb:# ;	GDWK?Y
bb:# a	S[X;+H
bb:# abc	:FaJCK
bb:# actual	HMJOLa
bb:# al	+:">lH
bb:# am	L:cBW>
bb:# ante	hJ8J1@
bb:# are	TJfJ@8
bb:# au	@I<JFj
bb:# avant	JH:hH:
bb:# b	"AeB[?
bb:# back	>G;A/n
bb:# becom	fMNON;
bb:# before	^D%>WK
bb:# bill	2KaKLN
bb:# bis	3J4BBv
bb:# by	yL1J7;
bb:# c	3KEK?l
bb:# cad	CIKMNa
bb:# can	QMfKH2
bb:# card	<:UHJa
bb:# cash	?GMNOd
bb:# charg	/8CKMs
bb:# come	X[6KJC
bb:# con	Y<9JFa
bb:# credit	<IGNLi
bb:# dal	CJLONc
bb:# das	HKeIK=
bb:# date	=H4JAv
bb:# dated	6NMNMk
bb:# datum	BNKM>i
bb:# days	^<YIFB
bb:# de	LKDC<a
bb:# del	*CWYB[
bb:# di	8F;aaA
bb:# dollar	jJ0F2L
bb:# du	FMFNMd
bb:# due	W;;HUO
bb:# días	=EqKF-
bb:# e	b'0CSN
bb:# el	HnNG4<
bb:# en	GAI74k
bb:# ends	AMjKK9
bb:# entro	yDDG?'
bb:# er	aO;FEG
bb:# eur	mY%A1>
bb:# euro	Te+6%X
bb:# expir	9FdLKF
bb:# f	WHPG<O
bb:# first	7GIKJa
bb:# for	X>K@-V
bb:# from	VaK<;D
bb:# gb	=G_KBH
bb:# goes	F^-JEY
bb:# h	OEVF"[
bb:# has	aI5H9P
bb:# hasta	[L9ZAJ
bb:# hrs	7F]IaF
bb:# if	aH@S3Q
bb:# il	<aSKRH
bb:# in	HS1GSZ
bb:# is	|HDE50
bb:# issu	:LQMFd
bb:# ist	:LULf7
bb:# jaar	EGUG@S
bb:# kg	UB;H@U
bb:# km	?LDLCj
bb:# kr	ZH<J@K
bb:# ksh	jG=LK8
bb:# kwh	?J@MIh
bb:# kč	cG@J@?
bb:# l	NH>JBa
bb:# last	QG/HdD
bb:# le	<ILMIa
bb:# leav	_YZEH1
bb:# left	HFcL@A
bb:# lessen	>MGNGf
bb:# maanden	8RlG>8
bb:# mese	>5qDF3
bb:# mesi	?@V:?X
bb:# mo	@GALGi
bb:# mois	?Bd@Y<
bb:# monate	>Fd_E*
bb:# month	>,kF7I
bb:# must	ZH;W.N
bb:# nd	P]@G=L
bb:# niet	[KE=JI
bb:# no	ZE<<?Z
bb:# of	LRVE7R
bb:# off	VF4IB[
bb:# on	^k?DD>
bb:# op	N=3@Da
bb:# order	;KDOIk
bb:# p	FBcB<K
bb:# paid	@B3KFi
bb:# parte	=^AMJK
bb:# payable	L=>FEZ
bb:# payment	o?MNK3
bb:# per	U1QIAU
bb:# pm	O@NUZE
bb:# q	ANDOJf
bb:# r	<JTLKV
bb:# reach	?FTIDf
bb:# receiv	0HKMJr
bb:# reduc	aNOOOB
bb:# reward	<JeNN<
bb:# s	RA2EWT
bb:# sat	SGAN<X
bb:# scade	P9GMa7
bb:# scadenza	r,RLL.
bb:# scaduta	?JJONd
bb:# se	BdFH:N
bb:# shall	ABFIId
bb:# should	AG=LW]
bb:# so	L_RE7F
bb:# st	VU8HaA
bb:# stand	NN7NDd
bb:# start	aIaNH<
bb:# tagen	TK5GCZ
bb:# taken	1;^NL[
bb:# te	YJII@O
bb:# th	JX'HF^
bb:# that	5FIMFm
bb:# the	X=LKaC
bb:# this	8JBLHk
bb:# through	^G3I>L
bb:# till	6I9MFq
bb:# to	rH"BCF
bb:# tot	KN@Y_A
bb:# uhr	9DMD,m
bb:# uiterlijk	t;FID1
bb:# until	?F2MCn
bb:# up	kMALE5
bb:# uur	DLcaQ3
bb:# van	JMJOLa
bb:# vence	_=ONKB
bb:# vom	AMGNJl
bb:# was	L7=LGc
bb:# we	DIIMKa
bb:# week	MGNIaF
bb:# were	-IMLHt
bb:# which	JX>KAY
bb:# will	PPIF<U
bb:# wird	6ZQEFK
bb:# within	CLAMBa
bb:# x	>CWKEV
bb:# y	=ZIF=U
bb:# year	"@b@/R
bb:# your	>McNLB
bb:# yr	55oH27
bb:# {x}	aIcC,<
bb:# ¤	aW6>7P
bb:# ª	W7?HTP
bb:# º	Ya,Ba6
bb:# à	?KfE=F
bb:% #	;NDOMh
bb:% by	hNMOL9
bb:% off	=F9JCl
bb:. bis	)C&Hai
bb:. by	ZMANa8
bb:. date	BKANGd
bb:. on	UFdI;?
bb:. {x}	JFNK<[
bb:. ¤	Za8HD@
bb:: #	POWH3S
bb:: am	HLEJ<g
bb:: between	HKFNcC
bb:: bis	WKDC3b
bb:: dal	AG<H_K
bb:: de	T[;@GR
bb:: del	V?IE6W
bb:: der	=BKC;e
bb:: desde	aG1IBR
bb:: die	TF^;W@
bb:: du	CF]I9K
bb:: due	pF>NX)
bb:: el	3i?G:K
bb:: from	>I_KDF
bb:: hasta	NF^X7C
bb:: il	EGaFl-
bb:: in	S?[J;M
bb:: invoice	5MMNJk
bb:: it	COgNI9
bb:: la	UaOG7?
bb:: last	7GRIFg
bb:: le	QbTHX6
bb:: mr	GMGN;i
bb:: next	Q@QIRM
bb:: no	GJ7@3j
bb:: on	:G<NHp
bb:: r	mFJOK5
bb:: saturday	7G?JTY
bb:: the	N^=B,X
bb:: thursday	>MAKWP
bb:: tuesday	bIELKC
bb:: vendredi	BK@_NH
bb:: votre	DIRa?N
bb:: we	@VHG:c
bb:: you	jD[;+6
bb:: your	e:dDN,
bb:: {x}	B=iDOG
bb:: ¤	b@1F<O
bb:: à	;K7UcM
bb:; #	aG[M=<
bb:; el	8b9H8O
bb:; it	OCDACa
bb:; the	[;aD4D
bb:; we	P@6]:W
bb:; your	EJ>M]Q
bb:a #	UNb@S9
bb:a c	a@@MGD
bb:a card	oGFA8J
bb:a check	mI98.L
bb:a cheque	jGCF4C
bb:a copy	;MWKh4
bb:a fine	UOCHa?
bb:a head	eI>KKD
bb:a la	NLRR5X
bb:a m	:GaE=M
bb:a member	SKaF>B
bb:a más	^<5]F?
bb:a new	I9^>3R
bb:a pagar	bFECDB
bb:a payment	q=FKE4
bb:a su	=bZIBA
bb:a tu	DZ9KbL
bb:a week	cCILIB
bb:a {x}	aDIW=C
bb:a ¤	U7FJL[
bb:a été	@52A?{
bb:aan de	FE@MWW
bb:aan m	1GMNNn
bb:aanvullende verzeker	=>T:BW
bb:ab :	1iaH=8
bb:ab am	^LNMN8
bb:ab dem	@7.E@y
bb:ab {x}	[=<HZO
bb:abbuchung :	ZVAJI9
bb:abc #	:FaJCK
bb:abfall summe	aIMMLC
bb:ablauf :	@HjMG8
bb:able to	VL^E9E
bb:abo bis	LOh8KG
bb:abo läuft	MNaHNA
bb:abonada el	AIENMe
bb:abonnement est	A@a:HX
bb:abonnement se	IJbDL@
bb:abono en	@BCMIh
bb:about our	@L?GbC
bb:about the	6JCJaU
bb:abre el	=EXJDQ
bb:abrechnungszeitraum :	CM@MFh
bb:abrechnungszeitraum {x}	FNAKLc
bb:acaba el	T;s@2%
bb:accept it	UN9Hg:
bb:account #	3>JMMu
bb:account :	/>8JYi
bb:account and	9hBNJ?
bb:account are	4JKK_U
bb:account before	UI?^7U
bb:account by	V7SL"X
bb:account ending	EN@NMc
bb:account for	P?>J?a
bb:account no	=NIWJa
bb:account number	aLJOJ@
bb:account on	VT+Q>L
bb:account to	aC>JBK
bb:ach deposit	9KOOPh
bb:actual {x}	JNENNa
bb:addebitata il	ATDK@[
bb:advance charge	DKNNNa
bb:af op	/Yj=-?
bb:after the	JE?HXX
bb:after your	@KHMG^
bb:again by	<IALOd
bb:again from	IMIM>g
bb:again on	XESG"T
bb:agm on	]LCI@N
bb:agreement come	LNgLK:
bb:agreement dated	IL;IJe
bb:agreement is	CLJJHa
bb:agreement sign	>L=KHk
bb:agreement you	2KWLG[
bb:ahead of	aIAM@N
bb:aid certificate	KN?N[V
bb:al più	PB<^@K
bb:al {x}	>C5=:u
bb:alle ore	MMhLI8
bb:als u	QKZ_91
bb:also bis	_I[T>1
bb:alter saldo	BGJMKa
bb:am :	G;jI(D
bb:am mittwoch	?F;CMb
bb:am samstag	ILHMh:
bb:am {x}	dL%?]I
bb:amount due	T?FIAS
bb:an der	HIDMJd
bb:an end	;I[ICM
bb:ancora fino	=JZ?[A
bb:and #	4F5M>v
bb:and a	8J7HJj
bb:and come	[HaL>D
bb:and content	EK6MHn
bb:and ending	@LjNL8
bb:and ends	GLbMJ@
bb:and is	p>NJ[*
bb:and it	YJFJ:V
bb:and no	jMY?=1
bb:and on	dDPLG9
bb:and pay	aD:J;J
bb:and reopen	DMDNDi
bb:and return	>MZ@LT
bb:and runs	JMnMJ3
bb:and send	6M=Jt-
bb:and should	LK8K7j
bb:and the	U5aC^:
bb:and then	cKJOLG
bb:and we'll	R:9L_K
bb:and will	(;Z>9h
bb:and you	aKRI7I
bb:and your	PX>ISV
bb:and ¤	eBULK9
bb:annual meet	:IFK'v
bb:annuelle :	@aJK]K
bb:annulée le	CLBFIe
bb:another #	?KXI;^
bb:ante de	fCPf:,
bb:ante del	Y/FRe3
bb:any day	MI7H1j
bb:any time	YH8_CK
bb:anzahlung #	OKJH@X
bb:appear on	:LGL<k
bb:appli from	IL=OLg
bb:appli until	?LfKC?
bb:apply from	KM@NIh
bb:appointment is	MMHNf9
bb:apr jun	kGGIC5
bb:aprè le	==jR4:
bb:are #	dMGNJ?
bb:are back	BOMOGc
bb:are clos	;L=LGp
bb:are due	YC3J^?
bb:are in	>KJK2f
bb:are on	1LSI^J
bb:are open	@N@LaG
bb:are those	KJ>MHa
bb:are to	AL?JQa
bb:are up	OLpNF.
bb:arriv by	LK@DJ[
bb:arriv on	6I:MIq
bb:arrive by	ND)<M]
bb:arrive à	<BbFBG
bb:art .	=EVDaC
bb:as a	DItG[(
bb:as at	8G4LGy
bb:as follow	5JJOMl
bb:as from	;>^KJH
bb:as of	-C>IH}
bb:as on	@K9NHm
bb:as you	RI_F>E
bb:ask for	IG=E]P
bb:asked for	U@2E4Y
bb:asking for	ELJHAa
bb:at #	ZAmCU1
bb:at :	HNHODc
bb:at any	ZJ3Ba?
bb:at least	@GUDKY
bb:at mine	?MHLe?
bb:at noon	^IYH5C
bb:at our	1LYFQ^
bb:at the	kRH;T5
bb:at your	P@EF9a
bb:attendiamo il	h@HHI8
bb:attiva dal	OMENNa
bb:au plus	X?GTSE
bb:auction on	:MGOCj
bb:auf den	9AcT7E
bb:auf ihr	3EAAJn
bb:aura lieu	BaAIQH
bb:aus :	8D@JKl
bb:aus den	LJ7IIi
bb:ausgeführt am	ELDNJc
bb:australia day	DMEM=i
bb:auszug aus	ML<JJd
bb:automatically on	a9M;IP
bb:autopay schedul	6o@HF4
bb:avant le	P3LU]C
bb:avez jusqu'au	[H7K_-
bb:aviso de	@@5Y;^
bb:avviso del	FNFLJa
bb:away from	>C@MIk
bb:b #	MBYGg3
bb:b .	THbK>?
bb:b :	aIFFRE
bb:b f	6DDMGl
bb:baby is	6HBM3n
bb:back at	6IdEX>
bb:back by	<E%M]a
bb:back for	QLbI7E
bb:back from	UN=JWK
bb:back in	YJNFd8
bb:back on	_<QDLC
bb:back the	CM6CfF
bb:back to	>F@AbQ
bb:back with	LM8L_I
bb:balance #	G7WJEX
bb:balance as	BFFOOc
bb:balance at	<KGMKh
bb:balance by	^<JMJN
bb:balance due	l?FME5
bb:balance on	%U@MIg
bb:balance ¤	h<KNKA
bb:banco el	Ua:E?A
bb:bank account	5VPNUV
bb:bank by	PD@EMU
bb:bank holiday	aB=LEG
bb:bank on	aa6JA>
bb:bank transfer	DDEJBb
bb:bank will	s;:MJ0
bb:bar erhalten	>MLNMc
bb:basta una	C>ZUBA
bb:be able	VL^E9E
bb:be added	CX;ME]
bb:be back	IG*FPd
bb:be bill	nM=MM.
bb:be cancell	@JkJM8
bb:be charg	Vt#FD4
bb:be clear	lLCJC6
bb:be clos	6FGLEd
bb:be collect	.T=J5d
bb:be credit	R@;MF]
bb:be debit	^S;LFB
bb:be finish	:KEM>d
bb:be given	hNFNE;
bb:be grateful	iMKME8
bb:be hand	9F<EhU
bb:be held	9KHN]L
bb:be here	]LBN:R
bb:be in	Z?MO"Z
bb:be lodg	aA3Ga4
bb:be made	UD?DLT
bb:be mail	<L9C=o
bb:be off	7EXE9d
bb:be on	<18GoE
bb:be out	5G]IGQ
bb:be paid	mE"I@K
bb:be post	DM=OHh
bb:be put	OAaH[@
bb:be ready	@H?N]O
bb:be receiv	eI;BO=
bb:be releas	AJGOIc
bb:be renew	8Ca?BP
bb:be replac	@NaJ<R
bb:be return	;LEK_Q
bb:be seen	WMFL?Z
bb:be sent	GD@IXV
bb:be settl	cK6I7H
bb:be shut	?L9MJm
bb:be spent	5KhJ;?
bb:be taken	Ji4FMH
bb:be there	SIEK:a
bb:be used	/FiC3J
bb:be with	HC%ZGb
bb:because you	>F7NCn
bb:bedingungen stand	LK:GKf
bb:bedrag staat	6@LKLk
bb:bedrag uiterlijk	cKJID<
bb:bedrag van	[6LNNM
bb:bedrag vóór	eJJI?=
bb:been on	JM;MGa
bb:been paid	NMXI]9
bb:been receiv	jNKaA.
bb:before i	gLLLJ9
bb:before it	8LHZ>b
bb:before the	kDFY"D
bb:before we	]E<aL?
bb:before you	qI2I4;
bb:before your	gJF]73
bb:before {x}	TL<@FW
bb:befristet bis	=FV>6T
bb:began on	CI9JCl
bb:begin :	GJCK=k
bb:begin on	4DJHgD
bb:beginn balance	@LOOPc
bb:beginnt am	FKAKHd
bb:begint op	GA@G7l
bb:bei uns	ZHcE;<
bb:bei zahlung	iMDHD=
bb:beitrag #	4SJLMg
bb:beitrag für	2KJNKq
bb:beitragsrechnung zur	EKLLIb
bb:betaald op	ID9KJb
bb:betalen op	lGJKN4
bb:betalen voor	?BFIEc
bb:betrag dankend	E@KMLa
bb:betrag von	7jMNNB
bb:betrag wird	2[JMKO
bb:between {x}	>GLKVW
bb:bezahlt am	5IEMMn
bb:bij de	ZSc8Q2
bb:bij ons	VLRT5U
bb:bill :	RY>MGK
bb:bill by	_LCH8J
bb:bill date	@CTFBa
bb:bill for	NNAMKa
bb:bill no	=MLNNf
bb:bill period	3DEIHk
bb:bill to	lK;LG6
bb:birth date	JNFNKa
bb:bis #	2H/C3|
bb:bis :	SB]V0C
bb:bis einschließlich	JGDaS5
bb:bis freitag	ZLC^4C
bb:bis längsten	aB>BAN
bb:bis spätesten	JCPH>^
bb:bis {x}	eD.^;W
bb:bitte bis	[?LUS&
bb:bitte zahlen	iLKFA5
bb:bitte überweisen	jLGGB9
bb:bitten um	LIA=aA
bb:bloccato fino	AG9HDn
bb:blood test	GM?Mb?
bb:board meet	JMJN7i
bb:boiler man	:NJL[J
bb:bond matur	?H^HAI
bb:book #	DM@O@n
bb:book :	BM<N:m
bb:book before	2L?J2u
bb:book by	'IfA9^
bb:book for	MD,JaP
bb:book on	rI5K62
bb:bought on	EFDOOd
bb:box #	/Ba?:U
bb:breakdown cover	:GNLLZ
bb:brest le	JKBMFc
bb:bring a	KKBI<b
bb:bring it	;JFLX[
bb:bring this	LL<J9i
bb:buchen den	aONNO<
bb:buchen ihn	8bLMND
bb:buchen wir	WaAGG.
bb:bus pass	CLhMH9
bb:but only	BM_HX?
bb:by #	HB[Wa6
bb:by :	c<JR;N
bb:by bank	?JGLDd
bb:by card	>;CKHj
bb:by close	]J4HFP
bb:by direct	0aDI;S
bb:by fri	ZJ=WS8
bb:by our	aL?J?G
bb:by paying	sJCF=-
bb:by sat	nNII=3
bb:by the	[8UP>K
bb:by us	7?WC:a
bb:by you	wC5D-5
bb:by your	3GHNGp
bb:by {x}	QB"NBa
bb:c #	[=YG9F
bb:cad account	CIKMNa
bb:caduca :	@GjMH5
bb:caduca el	7;^D=Q
bb:calendar year	_KCL?I
bb:call for	d[^C94
bb:call on	TC5IWV
bb:call us	KGT[X+
bb:came on	BMGOJf
bb:can ask	;NBH]P
bb:can be	8>W<@b
bb:can do	3I6ANe
bb:can hold	cL8G6R
bb:can you	WLZ=S+
bb:can't be	:HrL:0
bb:cancel by	=I8_a3
bb:cancel your	>HHFN]
bb:cancele ante	FMAcFA
bb:cancell on	>HLBMb
bb:cancellation until	BG94]P
bb:car park	JLDM5f
bb:card #	WH-KI_
bb:card again	d47KIQ
bb:card by	X2"=Ha
bb:card in	38HJJj
bb:card on	cG+BDP
bb:card payment	Nc@LH?
bb:card valid	KJlMK4
bb:card you	;DRK]M
bb:cargo a	9]?FJP
bb:carri on	[FDD6Y
bb:carte de	ABdI:Y
bb:carte le	Ba?JKL
bb:cash or	oIIMH2
bb:ce lo	>EPMYF
bb:ce montant	aUJKL=
bb:cease to	:JvL=*
bb:certificate is	GMZK>K
bb:certificate valid	MNcNM;
bb:cette somme	^>?C?O
bb:change on	?KHM;g
bb:change your	5F^Cd/
bb:charg for	=KGLLj
bb:charg from	FBGKMd
bb:charg on	Rg:CG6
bb:charg to	G_/HKM
bb:charg {x}	?FXIJQ
bb:charge :	^<5H?T
bb:charge for	_C7I@O
bb:charge of	8<;D@p
bb:charge {x}	4A>MLs
bb:che il	GH>K?g
bb:che la	BA4Hl8
bb:check by	sL?A8-
bb:check date	:K@NBl
bb:check in	UH5KYI
bb:check on	cH9MEE
bb:check out	0AKK8b
bb:check up	8J;MQf
bb:check will	:KCFDi
bb:check ¤	?KKOOd
bb:chez vous	AF6DaW
bb:chf #	c??ALI
bb:chiuso dal	NMHNJa
bb:chiuso il	BKCKFg
bb:chèque n	:NOPPf
bb:chèque à	jLEA>9
bb:cierra el	4<eA8K
bb:cierra por	GE;G:o
bb:claim of	DLLPMa
bb:clas :	<H4JWT
bb:class start	IMFOIb
bb:classe de	AJAONe
bb:clear by	zJ<G4+
bb:clear it	UOCMY;
bb:clear on	<JENHl
bb:clos :	9G=N<m
bb:clos balance	:DELLk
bb:clos for	LI.H/s
bb:clos from	@M=MGr
bb:clos on	4:pCHC
bb:clos to	XL*K<e
bb:clos {x}	DM1L=y
bb:close of	[FZC8E
bb:close on	8E[Xa:
bb:coach leav	;IDKZT
bb:collect :	>@BL7q
bb:collect by	@OEL_I
bb:collect from	E7<LCg
bb:collect on	Em?K9?
bb:collect the	_EILY>
bb:collect this	4nLNI5
bb:collect your	7=AK[^
bb:collect ¤	IbAMLF
bb:come and	4HRKBe
bb:come back	ZKOL:L
bb:come by	bI>=.Y
bb:come down	ZK7LEQ
bb:come in	aH:[5J
bb:come off	MWn@56
bb:come on	"7+Daa
bb:come out	WP2J;T
bb:come to	?DaERG
bb:coming up	jEYK?5
bb:commande du	LMHNKa
bb:commenc on	<IHLIa
bb:commenc {x}	AMjNM8
bb:commence on	:L8GHo
bb:como muy	Q:Qa:F
bb:compte le	UO:A=Q
bb:compter du	=BMF;k
bb:con efecto	IG5HHl
bb:con fecha	;G0]6d
bb:con la	>?RN/i
bb:con tarjeta	G<BLLd
bb:con vencimiento	R@QKJS
bb:concert is	;LJMXR
bb:conclud on	=IjJC9
bb:confirm that	>NCMDd
bb:confirm your	=L<MJe
bb:constaté le	;MLMAj
bb:conto il	CmEJF2
bb:contract eindigt	NM^KM>
bb:contract ends	MMQ?MT
bb:contract is	CNbLLD
bb:contract period	MNaLMA
bb:contract runs	MN@JJb
bb:contract with	;KM>HZ
bb:contrato de	GKfJJ>
bb:contrato vence	NNbMO?
bb:corso :	CICM<i
bb:corso dal	LLeLK=
bb:cosa importo	YaGEF0
bb:could start	=KNOFi
bb:could you	pK>C<@
bb:council on	CL?OLb
bb:coupée le	JIJNFa
bb:cour jusqu'au	MLeHK;
bb:court jusqu'au	AIm?8?
bb:court on	6I2KaR
bb:cover ends	CIbLKA
bb:cover from	FJ7LIl
bb:cover start	LLBNJa
bb:cover will	>LWIKN
bb:cover you	DN<IFh
bb:credit card	XG:MJR
bb:credit on	;GCNKl
bb:credit to	YE:K:W
bb:crown court	EN9M[L
bb:cs #	DMHMJc
bb:cuenta de	;eCC?S
bb:cumple el	KGjHK7
bb:cuota #	gU<KH8
bb:current account	G@IMKb
bb:current month	@HEMMf
bb:cut off	lF=H=;
bb:cv ketel	?KTHAa
bb:d #	<F[IGL
bb:d o	FL6MJl
bb:d'ici au	b6MVN9
bb:d'ici le	a;1UMI
bb:da pagare	hHIGF;
bb:da {x}	AE9F8q
bb:dagteken :	BKDNGg
bb:dal {x}	5@[>KQ
bb:dan moet	@MCT.[
bb:dankend erhalten	E@IMLa
bb:dans votre	@BHIHf
bb:das geld	mM.*>G
bb:das jahr	i;EGK<
bb:dat het	dA@<BE
bb:dat kan	<C[Z3J
bb:dat uiterlijk	5J<b@S
bb:data :	]79J;P
bb:data de	GCDNLj
bb:data di	2YXDCO
bb:date amount	X8IIHM
bb:date and	INJOAe
bb:date de	0BSJBi
bb:date description	;CKLKl
bb:date detail	>IJNLf
bb:date du	8XSDCM
bb:date due	[<5DSE
bb:date for	q@RHa"
bb:date gros	8LMNMh
bb:date is	0ENa6X
bb:date limite	]>VY@5
bb:date of	8FRHFd
bb:date s	6H]JAJ
bb:date transaction	?IMMKc
bb:date with	hMFNJ8
bb:date without	cNFMF@
bb:date {x}	fCXH?;
bb:dated :	;JBLCp
bb:dated as	IMBLLa
bb:datum :	8G4H+~
bb:datum bedrag	/BONNq
bb:datum splatnosti	dE>C;@
bb:day :	"EIC'p
bb:day before	_[8G:L
bb:day for	_>NA_4
bb:day is	NDaEKE
bb:day of	0>ZA0W
bb:day on	0MP_TI
bb:day to	QD3Zk%
bb:day with	9JWI8Z
bb:days :	cA2L?L
bb:days after	CK@C:g
bb:days ahead	aIDLCI
bb:days and	:IaNXG
bb:days before	AaQW:L
bb:days of	AGNH6e
bb:days so	]L8L?S
bb:days that	FJaCRI
bb:dd :	SGDM?a
bb:de #	Z9c82M
bb:de app	HM@Y8]
bb:de baja	7EdU4F
bb:de cargo	]MAK?H
bb:de compra	GJANFi
bb:de contrato	FKBIEc
bb:de emisión	CKIMFg
bb:de facturación	BL<H^O
bb:de février	HLVL<V
bb:de garantie	IMdLK;
bb:de invierno	AN;I?h
bb:de la	5;F=Ip
bb:de laatste	PXcHB7
bb:de las	@HQ_UB
bb:de location	MMgNM9
bb:de nacht	LLGMDc
bb:de nota	J_GM?F
bb:de nous	PIObK-
bb:de pago	VG8BCQ
bb:de paiement	[a@EG@
bb:de premie	TZ:FBM
bb:de printemp	FI@D@l
bb:de que	^J<^F?
bb:de su	Ei=Y6J
bb:de tu	@YaKGD
bb:de validité	BJhIH8
bb:de vencimiento	VCbK>6
bb:de verser	dJEIF>
bb:de volgende	ZXFHR?
bb:de votre	Oe@a](
bb:de week	GLFM>k
bb:de ¤	j1TA7<
bb:deadline :	RC=<f8
bb:deal on	<J>NMg
bb:dear mr	rEHIB/
bb:debit :	8QILBa
bb:debit credit	DHMMHe
bb:debit on	aT:H9E
bb:debit order	Lj;LD4
bb:decorrenza :	LLBMFd
bb:deduct from	VlFNI1
bb:deduction date	rFGLH/
bb:del #	JDG>cG
bb:del periodo	9KdJCE
bb:del {x}	O?aHHH
bb:delinquent after	l>3HD?
bb:delinquent if	eNJLK9
bb:deliver on	GNHOf<
bb:delivery on	DMAMEe
bb:den betrag	LeHFFA
bb:den ferien	DJ=JIe
bb:den vertrag	:G=SZ]
bb:deposit date	4JCNJq
bb:deposit of	]I?L9M
bb:deposit on	8HCOMi
bb:deposit receiv	7MONNj
bb:deposit ¤	aDKK@B
bb:depui le	.D3E8|
bb:der am	:HGMJj
bb:der betrag	b[<C@>
bb:der vertrag	GK^;EO
bb:dernier jour	MDIW8U
bb:derrama #	ab5LC1
bb:derrama para	dINKJ;
bb:derzeit bis	LOeJL9
bb:des {x}	GMJNHb
bb:description charg	CEMLMe
bb:desde el	OO6P9a
bb:desde las	KN-MHu
bb:detail amount	?KNNMd
bb:di #	MZ@58a
bb:di pagamento	jEEJG8
bb:di scadenza	8ZdKM5
bb:di via	KIUL@[
bb:di ¤	LC<L>g
bb:die #	JaY?@C
bb:die erste	Ja:I8]
bb:die nächste	;V[KNH
bb:die übrigen	HMGJaB
bb:dies on	TChG;7
bb:direct debit	"b2@Ja
bb:disappear on	:@^J];
bb:disdetta del	MM_<HP
bb:disdetta entro	EKDe;C
bb:disregard the	?MJOIc
bb:do it	:J9U_R
bb:do not	CM<aNN
bb:do so	aJZIR+
bb:dob :	=J;LCo
bb:doc no	?MJNMc
bb:doit nous	SG9^II
bb:done by	?L3EaT
bb:done on	/EhK<E
bb:door on	FGANKd
bb:down for	_HGHV>
bb:down on	2EXKFa
bb:draft on	7aGNNV
bb:draw is	:KFN=n
bb:drei teilen	NF@GJX
bb:drop in	PLGM/j
bb:drop it	XK:JWI
bb:drop off	PAbD9K
bb:dt .	a?:J<N
bb:du #	3K@MDx
bb:du lundi	HKBG@h
bb:due :	T>]:_)
bb:due after	dI<LKI
bb:due around	AI:L8h
bb:due back	3F8Il>
bb:due before	FHaG0S
bb:due by	MXbBCA
bb:due date	n78FG?
bb:due dt	b>CJ7E
bb:due for	4:d=@Q
bb:due in	=97CIi
bb:due on	a5"GNP
bb:due to	":WD4t
bb:due {x}	/9=IYm
bb:due ¤	iMMON6
bb:dura hasta	BM^F@L
bb:dès le	=@XD;[
bb:día :	:>RCPS
bb:día de	Z:SF/S
bb:dû le	O=JLEa
bb:e #	lF4E1C
bb:e .	UaWFC8
bb:e f	LGVL=R
bb:e il	NF@LEa
bb:e la	>7:GWb
bb:e mail	8ASTSY
bb:e termijn	N>FMHV
bb:each month	9f=LIR
bb:each on	a9LNLC
bb:each payable	cMOON>
bb:each to	^IFJ>M
bb:early bird	9KAMBk
bb:early on	=LCNMd
bb:ee ee	DLFJ>f
bb:een jaar	DVGYY8
bb:effect from	9DaEGP
bb:effect on	9K[LEO
bb:effective :	DM<MFl
bb:effective date	^J%IHS
bb:effective {x}	JKsLK-
bb:eindigt op	?@]DCN
bb:einer frist	AJm5G:
bb:eingang ihrer	FMKJMa
bb:einlösbar bis	9Ba>6M
bb:einzahlung bis	gLJKI9
bb:el ascensor	cGHJG@
bb:el banco	@g>IG>
bb:el contrato	;Bj;8?
bb:el día	NPRX9I
bb:el importe	RaHD=J
bb:el mart	RE5BSZ
bb:el pasado	?A<MGj
bb:el primer	Aa<ICS
bb:el próximo	A_WVL8
bb:el seguro	5AJJFk
bb:el viern	cE5aV*
bb:el {x}	I[E=gD
bb:email of	HMCNMb
bb:emessa il	HIHMGa
bb:emisión :	CKBMFk
bb:empiezan el	GG?INY
bb:en #	.DRA@q
bb:en congé	BL4<=l
bb:en cour	EBj?9?
bb:en cuenta	QW:H^?
bb:en dat	:@RDG^
bb:en de	QC?E<e
bb:en dos	VZFJ7N
bb:en is	KHGN@c
bb:en la	TQ"_f9
bb:en ligne	Z@AFWH
bb:en met	VC_XI:
bb:en op	>AZHYD
bb:en recepción	FI7Wh5
bb:en service	MMANGe
bb:en su	aI?CXD
bb:en troi	L8LLMZ
bb:en vigor	9AXF7X
bb:en vigueur	BJUK@Z
bb:encaissé le	8JMONj
bb:end :	6J?GJe
bb:end date	;GcDFC
bb:end of	b=aV92
bb:end {x}	?M;JLf
bb:ende :	7E*K;w
bb:ended on	:E-GBt
bb:endet am	1<V_7I
bb:endet mit	FEWIa4
bb:ends :	D@SG?Q
bb:ends and	AOdGFD
bb:ends at	?M_L@G
bb:ends on	%BiO1G
bb:entitl to	8L7LFo
bb:entre el	B?<K@n
bb:entre le	@9<FXY
bb:entro :	9I_SR3
bb:entro il	]"CQW@
bb:entro {x}	WV/TQI
bb:envelope by	fMIKO7
bb:er ist	XD@D?a
bb:er op	^B>B?P
bb:erlischt am	@Ei^@.
bb:erste miete	JEDNIa
bb:es am	VC=G;c
bb:es el	[@EUc7
bb:es nicht	=MFWL^
bb:est en	HKDF@e
bb:est entièrement	JKDLDd
bb:est fermé	MNFNHa
bb:est valable	JMpJA1
bb:est à	aAPBb2
bb:estará en	GL9KAl
bb:et le	Z]RET:
bb:eur fällig	a=CNHJ
bb:euro è	f=FLFA
bb:exam :	FMFMbA
bb:exigible le	n?=H@5
bb:exp .	>AJFCa
bb:expect it	BMEF>c
bb:expect to	+H3E2y
bb:expir :	VBaD==
bb:expir at	<NdNNC
bb:expir on	)AaF=P
bb:expiration :	:AqJA0
bb:expiration date	:FXIGP
bb:expire le	<@aH/H
bb:expire on	1B?IeS
bb:expiry :	@GQHBW
bb:expiry date	-BiFBE
bb:expiry of	FKpMM.
bb:f .	JE]JY@
bb:factura #	;FJMIa
bb:factura del	;HAD^L
bb:facturación :	EM?MKc
bb:facture #	<KHLHj
bb:facture du	EKKNKe
bb:facture n	CMGOMc
bb:factuur #	IFFLJc
bb:faire parvenir	hKKFB>
bb:fait à	FG4G8q
bb:fall due	zAID7,
bb:fall on	aA+F?K
bb:fase #	DKAMDi
bb:fattura #	AEGMIo
bb:fecha :	)A<G4~
bb:fecha de	FRL>RS
bb:fecha del	GNCHCh
bb:fecha límite	X;Ta>A
bb:fecha tope	f@6P:E
bb:fee for	>MCMEf
bb:fee letter	@LNONb
bb:fee period	>HEMMd
bb:fees are	bJBMIF
bb:fees for	eK@LKA
bb:fell due	=F;K=g
bb:fermé du	MM>NKg
bb:fermé le	KKALCi
bb:fibre #	AKMNHe
bb:file :	=EDMKc
bb:fill in	ANGKf=
bb:fin de	.?qA:8
bb:fin du	aITIFC
bb:fin le	5@X;<U
bb:final balance	Z]GNI6
bb:final bill	6KLLGj
bb:final date	tIAND-
bb:final day	FFVJ:U
bb:final instalment	LC?MK_
bb:finaliza el	DGfGI;
bb:findet am	IJJN4m
bb:fine if	iMHLE:
bb:fine of	gKBL>?
bb:finisce il	E?lIB6
bb:finish :	^JYII@
bb:finish by	3G'G/{
bb:finish on	==vC=6
bb:finit le	HEiAB;
bb:fino a	TDM[6J
bb:fino al	M4UPER
bb:first aid	<C[K:M
bb:first day	F?'GKl
bb:first half	O=LMDV
bb:first instalment	Q^ONN3
bb:first lesson	>=?GlB
bb:first of	gR@KGB
bb:first on	Ic9JAM
bb:first one	fZAM?:
bb:first payment	Q*@JDa
bb:first quarter	T<ILKQ
bb:first time	RS=MIR
bb:first ¤	c6DNKK
bb:fixed for	@M1M[Z
bb:fixed until	<MVJFR
bb:flat #	>JSM?X
bb:flight from	JNFOLa
bb:fois .	L8LLMZ
bb:fois le	BcWJB;
bb:follow by	<LAJ:h
bb:for #	E7ULEY
bb:for :	,DVHhB
bb:for a	9DIQ[V
bb:for all	=^[J_6
bb:for another	8L]I9P
bb:for anyone	=MDMBf
bb:for by	DNDK;a
bb:for free	=FhLV5
bb:for good	aGMJEA
bb:for it	e[(?%I
bb:for jury	MOFOa@
bb:for new	?A2MGr
bb:for one	8JNLIZ
bb:for our	9L^L=U
bb:for payment	h<@J=>
bb:for renewal	;?a=AP
bb:for service	6LiM<<
bb:for the	aQ3DCY
bb:for three	EOeMI?
bb:for twelve	IKDLJa
bb:for two	:ET[DO
bb:for which	]LY]F4
bb:for you	N>^?n1
bb:for your	^7UECF
bb:for {x}	ZC)JRP
bb:for ¤	L>8P6^
bb:force since	MN@OMc
bb:form #	UJAI5U
bb:form back	@OK[b1
bb:form by	TH<VLJ
bb:form of	DIFNGf
bb:forward to	SNGKaA
bb:four week	UIM@UL
bb:fr #	JJLNKa
bb:fr .	La:K>I
bb:frai de	9KLNFi
bb:free cancellation	BG94]Q
bb:free entry	7DQK<[
bb:free for	EK6N5q
bb:free of	FH_IY?
bb:free trial	GIaMKD
bb:free until	]E3HTO
bb:fri #	COKNBe
bb:friday {x}	>L@MGj
bb:frist von	AJm5G:
bb:from #	(B.Gaa
bb:from :	EM9NKm
bb:from monday	BKBMIk
bb:from sunday	>KJLIh
bb:from the	?OFAiF
bb:from us	NGK9.a
bb:from you	p5M^O&
bb:from your	ea<@54
bb:from {x}	FDpEE<
bb:from ¤	CKLOLe
bb:full amount	pMGKI3
bb:full by	bK=I@G
bb:fund by	VMAE7a
bb:further to	<F=LFm
bb:fv #	;GbKHC
bb:fällig :	S,aHU3
bb:fällig am	r"WBM2
bb:fällig betrag	'xMNN<
bb:fällig werden	Q^6E72
bb:fälligkeit betrag	s%JKI9
bb:fälligkeit grundsteuer	eDLKJ<
bb:fälligkeit {x}	gILNL:
bb:fälligkeitstag :	T>>H@U
bb:für #	Z9UT_6
bb:für das	_LPZ;5
bb:für den	(VSJ7e
bb:für die	%@SA2r
bb:für ihre	aL[HF;
bb:für januar	N^NON?
bb:g #	=H^KHJ
bb:gas used	KO<ONe
bb:gate on	@L>NDk
bb:gave on	INDKCf
bb:geb .	AE=LEt
bb:geben sie	>IRZQ9
bb:geht am	==dDJN
bb:geht bis	=HZa1A
bb:gekauft am	@F<MBj
bb:geld nicht	XKF@MS
bb:geldig t	GKK?HX
bb:geldig tot	DIMD=Z
bb:geldig van	MJbJKA
bb:geschrieben am	EMHNJa
bb:gesendet :	II?H:k
bb:gesloten op	BG;H8p
bb:get it	UK6?WR
bb:get the	bJ^L8>
bb:get your	BK8Gi@
bb:get ¤	iNMMC8
bb:gibt es	8H9DRa
bb:gift card	3>9KEu
bb:gilt bis	8HZ86Q
bb:give you	gJN@8F
bb:go back	3J:L:r
bb:go on	O]JE5J
bb:go out	FVNL<Y
bb:go to	T?7@JZ
bb:go up	576HEv
bb:goes back	6E=LEo
bb:goes off	3k5JEK
bb:goes on	2DOJ<a
bb:goes out	Yb)JAD
bb:goes to	IJaKLJ
bb:goes up	3C=KCp
bb:going to	W<MJBU
bb:good after	8L^[>K
bb:good for	8LfKBD
bb:good on	aFMIBC
bb:good through	7@[ECM
bb:good thru	@IXIEL
bb:good till	?M@LId
bb:good to	8HOKBZ
bb:good until	*GTD5Y
bb:good up	@GaLGG
bb:got it	aM=E<T
bb:got your	0GFNGp
bb:graag uiterlijk	aMGF?G
bb:grant on	KL:NMh
bb:grant to	_M[LM:
bb:grateful to	fOKMF;
bb:ground rent	dIDNI?
bb:grundabgabenbescheid #	aFELJC
bb:grundsteuer abfall	aIMMLC
bb:guarantee on	DKkMJ7
bb:gültig ab	KH0LIr
bb:gültig bis	AI_A9J
bb:h #	ZISI5L
bb:h del	ANaKDD
bb:haben bis	[K=@>W
bb:haben sie	@I@J>i
bb:haben wir	T9U9TP
bb:had your	ZI<IBS
bb:half on	a]FND<
bb:half price	7J:KCk
bb:half term	OH3F2e
bb:half year	aFOF?F
bb:half yearly	9AILFq
bb:half ¤	YXJLE?
bb:hall on	<MDN[Q
bb:hand by	NKWaQ5
bb:hand in	BKYAf8
bb:hand it	<I>H;n
bb:hand on	]MBK=N
bb:hand out	PE5HDa
bb:hand over	TG>IA[
bb:hanno tempo	/L:FFn
bb:has been	ZF?TSL
bb:has not	QL@D6a
bb:has to	_BMT=G
bb:has until	(M,>^]
bb:hasta :	9M^A9M
bb:hasta el	R,KYRL
bb:hasta las	CLoJF4
bb:hat am	CHCLEd
bb:have a	?M>[ZI
bb:have been	?JTBA]
bb:have it	IG1VNa
bb:have not	BK[G=Z
bb:have paid	<MBMLg
bb:have the	DAK.Cf
bb:have this	pMKI6>
bb:have to	PER3c;
bb:have until	oG2]C7
bb:have your	bES[O-
bb:health form	BMIIl4
bb:hear on	KMBM?a
bb:held on	:LHN6t
bb:held until	d?(F<L
bb:hemo recibido	HIFLKb
bb:here by	uK8D/9
bb:here on	FK>NbI
bb:het bedrag	f;8<;L
bb:het eerst	=f?GCF
bb:het nieuwe	>fCJCB
bb:het ons	BGaPH9
bb:het uiterlijk	B@;aa8
bb:hij is	CIEJ?i
bb:him by	<HDEXa
bb:history :	@K>M^L
bb:hogar #	AIBMNf
bb:hold it	aG9INR
bb:hold on	>JXH@Y
bb:hold the	eOIOM=
bb:hold until	5I_C5N
bb:holiday :	HJaLIH
bb:home on	aJ5KXB
bb:hope to	XKAJ7T
bb:hp #	JJ;KLa
bb:höhe von	a@BNKF
bb:i #	FGcJL<
bb:i e	V][HE1
bb:i have	jLJI:C
bb:i lavori	CKFEGb
bb:i will	ZG6LGN
bb:i'm away	DMAKEf
bb:if it	QJCQ9[
bb:if not	OHZ8DO
bb:if paid	ZE<GAL
bb:if this	VJR>LK
bb:if we	^EY*^;
bb:if you	6ACB<x
bb:if you'd	ZJALc2
bb:if your	4MBaD^
bb:if ¤	[A8@>U
bb:ignore the	6KEKDk
bb:ihnen bis	KI>>7d
bb:ihr abo	LNn;H:
bb:ihr konto	9FCKLh
bb:ihr personalauswei	ILaJH?
bb:ihr vertrag	JI9@Gm
bb:ihre kündigung	?J4c9[
bb:ihrem konto	UUEKJ9
bb:il bonifico	aH=@>N
bb:il contratto	DFZ6@U
bb:il est	BJ[F@Q
bb:il prossimo	bV8G4I
bb:il saldo	l?=BC7
bb:il suo	V?^@>I
bb:il tecnico	FDBHe?
bb:il tuo	CFdMCB
bb:il {x}	]<RF-V
bb:immer zum	f?=IIB
bb:importe ante	YLID>M
bb:in #	caE?R=
bb:in :	EKIN>a
bb:in a	fLBI5R
bb:in advance	aF@KFI
bb:in and	WNCKZ>
bb:in any	5L<GJj
bb:in at	YI<I_?
bb:in balance	CIJNLa
bb:in before	aMILZ9
bb:in by	jD"O[3
bb:in conto	<[GJ?L
bb:in corso	88s>97
bb:in data	BE?KFm
bb:in de	9Q.GKc
bb:in der	1C^>LX
bb:in drei	NF@GJX
bb:in for	XI8K>a
bb:in force	3CaA1N
bb:in full	WA5D;a
bb:in my	WMZZO2
bb:in on	X</G*a
bb:in one	lE?LA8
bb:in op	G=7CWc
bb:in our	aH9a.N
bb:in studio	?=IRa=
bb:in the	V@.DfM
bb:in three	77CKKr
bb:in twee	aMMOL@
bb:in vigore	GLAJCf
bb:in writ	9L7]f,
bb:in your	%EPPSj
bb:includ in	L>=MK[
bb:inicia el	D:]J@L
bb:inicio :	KIEK8k
bb:inspection :	LNDNIa
bb:inspection due	9AkD@*
bb:installment due	6FNNIk
bb:installment of	iHDNO@
bb:installment ¤	iJKOM8
bb:instalment :	cBNOO@
bb:instalment are	gIKNF>
bb:instalment of	Y=DKJP
bb:instead of	JG3J=k
bb:insurance is	?IYK[G
bb:insurance you	IMhOM9
bb:interest paid	=N@NMk
bb:interest rate	2ESNM^
bb:into a	aJOIJ?
bb:into the	ZF5IFR
bb:into your	):EJD{
bb:inv #	?NKOLe
bb:invoice #	2HILEu
bb:invoice date	HIAJIe
bb:is being	6KEG@e
bb:is book	+E>JWa
bb:is by	RJ2De>
bb:is clos	)J(J2~
bb:is coming	<HXMRW
bb:is dated	8K_IFP
bb:is effective	:LDOHh
bb:is er	CJENDg
bb:is fixed	FN<N_K
bb:is free	=H=L9l
bb:is gesloten	KK>MDe
bb:is good	4ElH9>
bb:is grant	9MiLH;
bb:is held	aG.K=L
bb:is in	:AMU7d
bb:is left	bZTMG1
bb:is made	WK7LI^
bb:is need	UE-HYZ
bb:is no	9JKIC_
bb:is not	3EYAC^
bb:is now	_H@JVH
bb:is on	%L,AhX
bb:is only	:KaG9J
bb:is op	7-9<ab
bb:is open	PJ6JZV
bb:is over	"adF:G
bb:is paid	mJ]IE/
bb:is payable	_@9LBJ
bb:is receiv	IJ=II_
bb:is register	MOeMG<
bb:is requir	:HSJCa
bb:is shut	;N1M>s
bb:is still	ML?NKY
bb:is terminat	EMaWJ:
bb:is to	vE4F09
bb:is until	XNS_:3
bb:is up	"=wD/>
bb:is valid	4JSH?U
bb:is want	aLINJA
bb:is your	FEqF3?
bb:is ¤	KR<LFU
bb:issu :	FL?MHl
bb:issu by	DH]G;N
bb:issu on	IL3NKo
bb:issu {x}	DLEMIa
bb:issue :	5LJLJj
bb:issue date	*EDJCy
bb:issue of	@HPJHV
bb:ist ab	GG;K3p
bb:ist am	Y7&6_Q
bb:ist bis	.FN7o:
bb:ist der	MF=]-_
bb:ist die	eH@M@@
bb:ist fällig	_?aL99
bb:ist mit	BJdABE
bb:ist vom	LOFNEb
bb:it :	YNaME0
bb:it arriv	eNFIK4
bb:it at	bJ]J8>
bb:it back	DI]<OM
bb:it before	R@I8FZ
bb:it by	W@8IUR
bb:it can	7MiH8C
bb:it come	DLeMJ?
bb:it ends	:Hz;@+
bb:it from	X;4C8a
bb:it has	JKaD1R
bb:it is	Z>d^A.
bb:it must	KM7I[T
bb:it no	aL::]9
bb:it off	fFXDV,
bb:it open	?NVNFV
bb:it out	TG1DUU
bb:it reach	kNHF::
bb:it runs	>KsGJ1
bb:it should	PMCK:^
bb:it stop	7M_FLJ
bb:it to	S=M9WL
bb:it until	QDAAfD
bb:it up	kIGU99
bb:it was	7aFL@]
bb:it will	+>LF8c
bb:it'll be	%a5HXW
bb:its door	=I<L@m
bb:its end	FLqML3
bb:its mot	NOeON;
bb:jaar en	LJhKH6
bb:jaar tot	KM]D?J
bb:junta extraordinaria	@JEMId
bb:junta ordinaria	IHGKm1
bb:jury service	@LaM^=
bb:jusqu'au :	AIa^B5
bb:jusqu'au {x}	KM5YaF
bb:just after	RP?JJQ
bb:k #	_G;NKL
bb:kan tot	?I*YaG
bb:kan weer	ML;^;^
bb:keep it	KB^I]6
bb:keep the	_JTI=N
bb:keep your	sJ4K:0
bb:keer ¤	aZFKK8
bb:keys on	>HeL9E
bb:kindly pay	cNNOL?
bb:klasse #	8I9L_R
bb:km h	INKOIa
bb:know by	-HSW]0
bb:kommt am	5N6AVT
bb:komt op	^D;Ja8
bb:konto ab	?aOOOE
bb:kr by	hMELE8
bb:ksh #	hF<J7@
bb:kun je	IIFIaB
bb:kundennummer #	CKGNMe
bb:kunt u	FM2<S[
bb:können sie	3KYMa/
bb:kündigen sie	7N8p8;
bb:kündigung muss	GM>e;?
bb:kündigung spätesten	GKEaLB
bb:kündigung vom	NNC?Ld
bb:l #	IF;MLk
bb:la app	WG7bQ0
bb:la baja	HM?_CL
bb:la cuenta	YaFH6C
bb:la cuota	_^:G=>
bb:la date	8FYCFV
bb:la disdetta	EI=gC>
bb:la facciamo	JIELFa
bb:la factura	>FLJLh
bb:la facture	GLDLKc
bb:la junta	5?4FdQ
bb:la ley	EH7FAo
bb:la mairie	aIGG9Y
bb:la mitad	_]@H@6
bb:la piscina	IKELCc
bb:la polizza	@;ID8c
bb:la preghiamo	jIFD<;
bb:la prossima	;[AG]E
bb:la prova	BFdKH?
bb:la próxima	9[?FPM
bb:la période	GJaIHC
bb:la scala	@ECKVU
bb:la semana	FI@J=j
bb:la sua	0C];MS
bb:laat het	>HUXL7
bb:laatste dag	9Ic<8J
bb:laatste op	H8M[XC
bb:lady day	SL;KEW
bb:lang op	BHGE7j
bb:laps on	2BME@^
bb:lapse on	6HPIEY
bb:las #	;KjG<?
bb:las clas	FF:IWR
bb:las obra	FF@J:h
bb:last date	kBCGk"
bb:last day	K=VNZG
bb:last done	GJ>LAf
bb:last instalment	2AEKHp
bb:last one	O9^E@M
bb:last payment	@?CJFe
bb:last service	@MDJEc
bb:last until	,HoG7>
bb:late fee	:HHNKi
bb:late on	XK?M@U
bb:later than	aCHQX=
bb:latest by	aLT?T.
bb:laufzeit bis	GIa7@K
bb:le :	N@ZT0M
bb:le contrat	CIl<B;
bb:le mardi	DE?HeD
bb:le montant	aVFAE=
bb:le vendredi	NF1HU[
bb:le virement	A>FGHf
bb:le {x}	ZPMUe/
bb:lease ends	MNfMK8
bb:lease expir	NOlON5
bb:lease is	1aIKFN
bb:lease on	;LDF^V
bb:lease term	>KOILY
bb:leav the	%VY9<_
bb:leav us	8G@GDk
bb:leav your	wV4EG,
bb:leave begin	IJDKFd
bb:leave your	Kc;DGE
bb:left the	8JgC7K
bb:lesson on	aLELCF
bb:let me	AM:Hj2
bb:let the	KJY;a8
bb:let us	aHSZJ*
bb:let you	5JaA0Y
bb:letter of	;GDKCo
bb:letzter tag	6FLX5Z
bb:ley #	BF3EAr
bb:licence for	@LDLHa
bb:licence is	KOfNM<
bb:licence was	NN>NOc
bb:lieu le	?c9EYE
bb:like to	^K<[[:
bb:limite de	_CE_G7
bb:line rental	>DJLH_
bb:list for	7K:GJc
bb:livré le	HJBLEd
bb:lo dica	:FKVUF
bb:lock in	9H_MAR
bb:lodg by	HJBLg5
bb:lodg with	FE>JMa
bb:loi du	JLCMHd
bb:longer be	@MTMHR
bb:look again	=MKL^M
bb:look at	)I9E[l
bb:look for	MFDK:a
bb:look forward	SNGKb@
bb:look out	KD:J4c
bb:loopt af	E-iHBC
bb:loopt t	@GT9DT
bb:loopt tot	WFW8>L
bb:los #	^;_;9L
bb:los días	aD;JHU
bb:lot #	6K?MIp
bb:läuft am	C>[AAL
bb:läuft bis	GKP=GZ
bb:límite de	O>Z@EP
bb:m #	ZAZIC=
bb:m .	H:YB;W
bb:maak het	lE>D<4
bb:made by	EKJNcG
bb:mahnung vom	FLLNKa
bb:mail by	6K;=Cl
bb:mail date	HK:IFi
bb:mail to	HOAMEd
bb:mail you	5LFLDn
bb:make it	QG@CST
bb:make your	7K;Iae
bb:matur on	4EgF=B
bb:maturity date	/FhF=?
bb:me before	ZNC^9D
bb:me by	nJ7JBC
bb:me have	JNIIb5
bb:me know	?N<JaF
bb:me li	eIACZ2
bb:me lo	lCRQ70
bb:meet :	8HCIHb
bb:meet is	;JHLbC
bb:meet on	UF<JTO
bb:melden sie	=LC:k9
bb:member #	CH:LMi
bb:membership runs	OOiIO9
bb:membership will	JEa?MJ
bb:membership year	FMnIK2
bb:merci de	YI4Vd0
bb:mese y	HDfHJ=
bb:mesi prima	AIY[8:
bb:meter read	7B<GLh
bb:mi #	VLGL>W
bb:mid term	IO9NGm
bb:midnight on	PF[F?J
bb:minimum term	:IwKI+
bb:minut of	DKHM?l
bb:mir bis	cK8T8D
bb:mise en	:G>JCn
bb:mit dem	ADWJ@[
bb:mit der	UWKFf4
bb:mit einer	AJm5G:
bb:mo {x}	DLDK>h
bb:moet uiterlijk	RKH:b;
bb:moet uw	@MCT.[
bb:mois avant	IIg2FC
bb:money by	cI591R
bb:money in	lMHI>1
bb:money is	bKDM?G
bb:money on	eF>M;B
bb:month :	2FQIJe
bb:month and	HMkLL4
bb:month before	OMRX=<
bb:month commenc	7FQIHY
bb:month ending	>FbKHC
bb:month start	a^DNI9
bb:month to	>JMII[
bb:month until	<@JJAe
bb:mot due	:GmH57
bb:mot runs	LMnOL2
bb:motor insurance	KJ9EDf
bb:move in	aH?M?R
bb:move to	SL9I+k
bb:moved out	DMSF>W
bb:moved to	>@9GaW
bb:muss bis	TI6Vb/
bb:must be	aCY>[1
bb:must end	@K8FIg
bb:must have	KHe^F"
bb:must reach	GF(aLX
bb:must receive	eNJTI8
bb:must tell	@M8VQW
bb:muy tarde	Q:Qa:F
bb:más tardar	^<5]F?
bb:möglich bis	;G8_R]
bb:müssen sie	WKdC<8
bb:n #	S@=C;d
bb:n .	:BQMJg
bb:n a	fH=KG>
bb:nach den	DJ=JIe
bb:nacht van	LLGMDc
bb:name :	@L?N?m
bb:namur le	IKANHd
bb:nata il	EGAHCg
bb:nato il	GJFLBf
bb:nd half	bXKNG.
bb:nd payment	IbOOO8
bb:need before	@IRC:a
bb:need by	M?_2Z&
bb:need it	gK8V-M
bb:need not	/M<MFr
bb:need the	dJ[c/.
bb:need to	>C]HUP
bb:need your	DI8Nl4
bb:net #	aE>HCD
bb:new amount	;=LONj
bb:new one	aF6HVM
bb:new plan	=jCML6
bb:new price	PaaK?-
bb:new rate	5V;NLd
bb:new tariff	FG=NJd
bb:new year	FH4K_K
bb:next bill	L/^H>K
bb:next check	(=nE%W
bb:next inspection	39c?IG
bb:next meet	/EDIBg
bb:next meter	CHIN<g
bb:next on	_YDNC;
bb:next payment	BI;HBd
bb:next read	IH>MYQ
bb:next schedul	@>DL<k
bb:next service	68WGWH
bb:next statement	E8HN=g
bb:nicht bis	nC3[?)
bb:nicht kündigen	CJiAB=
bb:niet op	BG>F?j
bb:niet vóór	[H7ZNA
bb:night of	=M;K:m
bb:no .	1BM>[c
bb:no :	GNIJHa
bb:no good	9LQYVL
bb:no later	[CEUT?
bb:no lesson	<MHLCf
bb:no longer	;JeJDD
bb:no school	CLAH7i
bb:no se	I@=?dQ
bb:noch bis	/Ca1FU
bb:nog tot	@FNVGS
bb:non oltre	_EJS@C
bb:noon on	aDaTR/
bb:nos bureaux	ILCKCf
bb:not after	iKBGL2
bb:not be	5FcB4V
bb:not later	RFU9VH
bb:not paid	sM2IF4
bb:not reach	WLCD7R
bb:noth is	DE3L?i
bb:noth to	5JINKl
bb:notice :	>FW<dB
bb:notice by	DNFf>>
bb:notice date	ELCEIl
bb:notice of	FJBCKj
bb:notice to	9JOg8I
bb:notre technicien	HL>KSW
bb:nous au	7M4hQ7
bb:nous avant	7K8]U9
bb:nous faire	dLKGFA
bb:nous le	AHcKV7
bb:nous parvenir	JI<[MO
bb:nous vous	Za8A6T
bb:now due	aIGNDF
bb:nr .	;B_LAN
bb:number #	[KPK:I
bb:number :	-K7M@w
bb:number by	OK;Eb=
bb:number on	KI?MTZ
bb:numero del	FISG@X
bb:nur bis	=GE8WZ
bb:nur noch	ALa?9N
bb:ny #	eCNOM<
bb:nächste abbuchung	AbQIG:
bb:né le	IIEIGf
bb:née le	HIEKFf
bb:o b	FM6MKn
bb:o por	NFVa?7
bb:of #	RYEB=S
bb:of account	CICIIl
bb:of assessment	GMFMLb
bb:of birth	KMHNLc
bb:of busines	TFRF@O
bb:of charge	;@YGXJ
bb:of chf	cMOON>
bb:of cover	;HYJIN
bb:of each	=e<LIN
bb:of expiry	;JeJIA
bb:of grace	lH?BH1
bb:of hire	ALaMED
bb:of inspection	MOEOMa
bb:of issue	aH=IGN
bb:of it	PKWK^9
bb:of its	HOdNO<
bb:of our	7K8HbP
bb:of payment	Y7GJGM
bb:of registration	BM8NMo
bb:of rs	UF?MAU
bb:of term	WIcJM7
bb:of the	8<_NVO
bb:of these	N9bMK;
bb:of this	M>QH?V
bb:of which	BHlNJ2
bb:of work	EN8OLk
bb:of your	[YDJU:
bb:of {x}	XFAJ<Y
bb:off for	aK=LEO
bb:off from	AL7MHm
bb:off if	?KHLGd
bb:off in	HND_@K
bb:off on	L[f:+<
bb:off the	0Ee<^E
bb:off to	IK=H8b
bb:off your	jcGC?0
bb:offer ends	MM@MK]
bb:offic are	CNFNIe
bb:office :	RJEL;a
bb:office by	BHU_a0
bb:office clos	YH4C*]
bb:office hour	ANLOKd
bb:office is	[M3H9^
bb:office on	7HDMAn
bb:office until	aMZH0F
bb:offre valable	KM>KHd
bb:og recht	IJHMKa
bb:oggetto :	EKGJ?d
bb:ohne abzug	hEDHE9
bb:on :	'8CCUd
bb:on account	j;IMN<
bb:on all	CJ8M>k
bb:on file	JUGG@W
bb:on friday	UHnH;8
bb:on from	ALCNLi
bb:on it	[LaL4H
bb:on monday	H[3DMY
bb:on our	VGZG:H
bb:on sale	>J;I?n
bb:on sat	LJ=KbC
bb:on saturday	NTSIm0
bb:on sunday	^D=J]B
bb:on the	PAY=WG
bb:on this	5JdJAG
bb:on thur	9KDL8r
bb:on thursday	VESDf7
bb:on to	2HQDWT
bb:on tuesday	Y=3FcB
bb:on until	9JNIA^
bb:on vous	D@@EU^
bb:on wednesday	GB4Er@
bb:on your	;]dAQA
bb:on {x}	OC6OX[
bb:one by	^KGE@T
bb:one go	kF>L@:
bb:one on	Q_;NGI
bb:one with	eG@M]3
bb:one year	;KMHE[
bb:online by	^G@?UF
bb:online from	BLJN>i
bb:only until	>LdF@I
bb:ons kantoor	LH?IBf
bb:ontvangen op	9GGEJk
bb:onze monteur	IKJLdA
bb:op :	1<TGe@
bb:op de	^aXHN7
bb:op donderdag	FEBGdB
bb:op maandag	@D9YRS
bb:op onze	lBCB<<
bb:op vrijdag	X<_CLB
bb:op zaterdag	7DDG^N
bb:open again	FOJOFa
bb:open balance	6JJMKo
bb:open for	1LPL6m
bb:open from	XL9IbA
bb:open on	1I2J#~
bb:open to	eK4MDH
bb:open until	aLNF[?
bb:open {x}	;M=N^P
bb:opzeggen kan	FHHi04
bb:or about	@IBM>n
bb:or after	*X,G@t
bb:or before	f@O[N2
bb:or by	^MHI:P
bb:or just	RP?JJQ
bb:or transfer	sGKLG1
bb:order #	HMJOMa
bb:order :	P@YMJM
bb:order before	5G;F:l
bb:order by	.CKELg
bb:order date	;bEMIB
bb:order of	BMJNHe
bb:order plac	=GBLUY
bb:order until	CLcK9B
bb:ore #	3Aa^1F
bb:other ¤	aBLOKF
bb:our account	lHCDB9
bb:our client	eJAHBA
bb:our hand	YLHZ<E
bb:our office	;Ka=N[
bb:our ref	EMKNLa
bb:our reminder	=NJOJe
bb:our term	WL;LHY
bb:our van	<NKO@m
bb:our warehouse	GMIOIa
bb:out :	?HkL9:
bb:out at	-ENNGj
bb:out by	3Q]GXK
bb:out for	H=5I0j
bb:out in	:E;J_a
bb:out of	ST:Bj?
bb:out on	S1QE6Y
bb:out to	8DMI;h
bb:out {x}	QH5NEa
bb:ouvert le	MLDLDe
bb:over #	5JYK[P
bb:over on	.3^F:Z
bb:over the	NKFJ@]
bb:over vóór	RF;D>Z
bb:owe by	bOONIB
bb:owe ¤	9HNNNg
bb:p #	7H7LaT
bb:pagabile fino	lJ9BB6
bb:pagar ante	cIGLKE
bb:pagare entro	aFFGDJ
bb:pagato il	8C>MKl
bb:page #	,H8LLw
bb:pago :	ZR=EFJ
bb:pago de	i@LOK:
bb:paid at	lNENJ6
bb:paid by	KD0IAg
bb:paid for	RKaIBB
bb:paid in	aK?KHM
bb:paid no	cNKJI@
bb:paid not	aODOMC
bb:paid on	aC'GAV
bb:paid out	7L7NJq
bb:paid plan	VH7FKZ
bb:paid to	>GWIBR
bb:paid until	gMYIJ,
bb:paid up	ULxCB%
bb:paid with	3F?NJr
bb:paid within	nMGNF3
bb:paid you	JK8@Ah
bb:paid ¤	5JBNLq
bb:papier :	FC;M?m
bb:para el	Y1&LNU
bb:parent even	3JBH(}
bb:part and	>LUMHR
bb:part eur	dMNOJ;
bb:part of	T>RI>S
bb:part until	jEbID,
bb:parte il	6RWF?[
bb:partir du	9P/DAz
bb:party on	bKFMBH
bb:parvenir pour	ZJJM<Q
bb:pas de	?J:F@m
bb:pass is	EMbLJ@
bb:pass on	CNDONe
bb:passport expir	JM4MBl
bb:passé le	:ASF7a
bb:past due	gJ@NK?
bb:patient :	?KEMHk
bb:patiënt :	JNHOJb
bb:pay :	jHCNM:
bb:pay at	rNNMH0
bb:pay before	WF@DAO
bb:pay by	pYBD52
bb:pay date	1D?JIs
bb:pay in	pEDLF4
bb:pay it	P?HL@[
bb:pay me	cNNNO=
bb:pay no	mNMEK4
bb:pay noth	2MFNLn
bb:pay online	yIII?)
bb:pay period	?K=KLi
bb:pay the	]A=H=P
bb:pay until	1K]MId
bb:pay within	AJJNIa
bb:pay without	fMFJG;
bb:pay you	"HILH~
bb:pay your	fA>K<C
bb:pay ¤	~>HLK(
bb:payable au	dLGDIF
bb:payable by	G^<C?U
bb:payable on	i:>IF?
bb:payable to	%B@H=|
bb:payer pour	W@GJCO
bb:paying the	ZH=I=L
bb:payment #	]4FNJI
bb:payment :	Za<I?>
bb:payment by	lCFF??
bb:payment date	A@HLMd
bb:payment due	X@>G8U
bb:payment is	8a6KCg
bb:payment must	PHB2.a
bb:payment of	/a>F@k
bb:payment on	H_<GIM
bb:payment plan	XC7@FQ
bb:payment receiv	/FNLMq
bb:payment to	2FGJCp
bb:payment will	?SVNJX
bb:payment ¤	EiINN?
bb:paypal on	L?IOM[
bb:per il	xK=U6*
bb:per la	<<5_cB
bb:per person	DLMNCi
bb:period :	8HMF?b
bb:period cover	CMDLHb
bb:period end	;N=MOh
bb:period ending	M9GFIa
bb:period of	ZDeEG8
bb:period {x}	4HcEHI
bb:periode #	MOBOOa
bb:periode :	KN=NGh
bb:periode {x}	EJ)IHv
bb:periodo :	<LMKB^
bb:periodo de	?KWMEQ
bb:periodo voluntario	[F:JIL
bb:periodo {x}	=D+KH{
bb:permit for	JNaMIA
bb:phone by	PMEH9c
bb:photo of	;NAKl3
bb:piano lesson	VG<K=S
bb:pick up	:a*EcU
bb:più tardi	PB=_@I
bb:plac on	=LEN<m
bb:place at	CNEOBf
bb:place de	@FfG?J
bb:place on	3H@N@s
bb:plan :	Dg^DG;
bb:plan by	aF3Y[3
bb:plan renew	99?aAa
bb:plan runs	NOaMN?
bb:plan {x}	3H1IKt
bb:plann for	Ec;B(R
bb:plazo de	rA:HA9
bb:please by	MMJbAA
bb:please do	^N=FJA
bb:please remit	cMLNKC
bb:please return	ONB_M<
bb:please send	aHBFAT
bb:please settle	fNIK?F
bb:please tell	DMM<k;
bb:pls pay	hNLON;
bb:plus tard	X?ISSD
bb:po box	:FTHEV
bb:policy effective	HM3LMm
bb:policy hp	JJ;KLa
bb:policy period	DFjDG;
bb:policy renew	?BJJM]
bb:policy will	DH;GKk
bb:polizza scade	EGjLD:
bb:poll day	BLEL>e
bb:por el	<d@G[<
bb:por escrito	FH9XUN
bb:por la	<F@YDc
bb:por obra	IMAKGf
bb:portal by	6HWTUG
bb:post by	MK;F=a
bb:post on	EKDNIe
bb:post to	BMFOFc
bb:pour la	CC[F:[
bb:pour le	w*"?e*
bb:pour les	8L@EUX
bb:pour toute	5I7=4p
bb:preghiamo di	nIEB8:
bb:preisgarantie bis	FJ^A;H
bb:premis on	8KjB>=
bb:premium of	aUALH;
bb:premium ¤	eDCMLA
bb:prend fin	>EhHBA
bb:prepar :	GNENIa
bb:present cover	LNfOO:
bb:previou balance	9HNNOg
bb:price held	9KDNKj
bb:price is	aZ1KDL
bb:price until	8JSKEa
bb:price ¤	@IINOa
bb:prima del	OHMK0a
bb:prima rata	K=JMLY
bb:print on	cLJMDA
bb:prochain prélèvement	]XGLB9
bb:promoción válida	JM>MLc
bb:proof of	9L8?o2
bb:prot .	FLDOLf
bb:prova di	BFdKH?
bb:provvedere entro	_L@@=Q
bb:prélevé le	>gHKM9
bb:prélevé sur	IcNNM;
bb:prélèvement :	aGFI;W
bb:prélèvement le	RX>@FM
bb:prévenez nous	@MBP[@
bb:prévu le	V:KMLa
bb:próximo recibo	@mAHE2
bb:période :	JK>NLd
bb:période du	HN>NNj
bb:période facturée	MNGNLa
bb:période {x}	JNCONb
bb:q #	BNFNId
bb:quarter due	lJNNJ4
bb:que el	>D^DPM
bb:que lo	QJ3dIM
bb:que se	68^A:d
bb:r #	Y[8B.O
bb:rabi #	;AVE_@
bb:rata #	SS<GBQ
bb:rata entro	dJKKC@
bb:rata fr	ObFMH7
bb:rate #	q7EHH4
bb:rate of	:JTNMa
bb:rate on	4ReLI?
bb:re :	9KBLDl
bb:reach the	IGO]V;
bb:reach us	[D1AUK
bb:reach you	'J.>0~
bb:reach your	4;EKAs
bb:read :	^FIN@L
bb:read by	BO@=i9
bb:read date	ENGOKb
bb:read on	BLCO@g
bb:receipt #	HNMOEe
bb:receipt for	:KINMi
bb:receiv :	;JLLIl
bb:receiv by	aH;Vd*
bb:receiv it	BNKJ=b
bb:receiv on	;KB^EY
bb:receiv with	4MMNKk
bb:receiv ¤	;IOOOf
bb:receive it	aK@>Z;
bb:recepción o	]KB]H=
bb:rechnung #	9QILJi
bb:rechnungsdatum :	AIFKGj
bb:rechnungszeitraum :	FLJMJa
bb:recibido su	DJFMKb
bb:recibimo su	AF@UIa
bb:recibo de	J;FKGb
bb:record date	:MENGl
bb:ref :	=I9KEo
bb:refund to	9LCMKi
bb:refusée le	FCGKIb
bb:register on	JM;N>n
bb:registration :	LNEMAa
bb:registrato il	DEDKAh
bb:releas on	EI=MIa
bb:relevé de	;<<>Qc
bb:relevé du	OIGOJb
bb:remain balance	gMJON:
bb:reminder :	?LJOHd
bb:reminder dated	BNOOJa
bb:reminder of	FNLOLa
bb:remit by	cLLMJ?
bb:ren #	9GXGDQ
bb:rendez vous	7HGIJ_
bb:rendre le	3G9Fo3
bb:renew automatically	?<FWF^
bb:renew by	T:i(/B
bb:renew for	KN?WIW
bb:renew on	OX2-;d
bb:renew please	SOFa@K
bb:renew your	<GTJ=]
bb:renewal date	7We6D:
bb:renewal on	;BPCEY
bb:renouvelle le	IJcAL?
bb:renovación :	>aJU:B
bb:rent account	FECLHb
bb:rent due	FEIN>^
bb:rent is	X_9H@F
bb:reopen on	>K@L?o
bb:replac the	CL=LHh
bb:reply by	>DMMDb
bb:reply to	>M;@Af
bb:report on	BMFO>l
bb:reprend le	@ANKBe
bb:reprise des	:JBK]N
bb:request to	_M<WJ@
bb:requir by	VEdE;0
bb:requir to	<L^;5Y
bb:retir on	EL:NCi
bb:return by	BNHMd?
bb:return for	>L:KWa
bb:return submitt	JNKN<f
bb:return the	>MZ?PQ
bb:return this	YG4[GQ
bb:return to	6M?CcP
bb:reward expir	<JeNN<
bb:reçu le	6D_CGS
bb:rhône énergie	GIEKGg
bb:right to	7K?G^R
bb:rijbewij is	OOiML6
bb:rilasciato il	JJ?LCh
bb:ring us	8NF8n6
bb:road is	<JGK@c
bb:road tax	JJhK>;
bb:roll over	>G.JHt
bb:room #	,G;CeZ
bb:round on	IH?HVU
bb:rs #	O6?D4_
bb:rs .	sA8IS-
bb:rt #	2GFKFl
bb:run of	8KOOLg
bb:run out	]IfL;.
bb:runs from	AF9KEn
bb:runs out	K?}DA(
bb:runs to	.=@A6j
bb:runs until	?HQ=6Z
bb:runs {x}	BJ5MIn
bb:régler avant	gIDD@B
bb:régler pour	UFMLY@
bb:réglé par	?PGKMV
bb:réglée le	@8LLKh
bb:résiliation avant	EL@bG?
bb:s :	9HZKBN
bb:s ¤	n?3HF9
bb:s'achève le	FEsCA-
bb:s'arrête le	GIbJDA
bb:salary on	PT;NJO
bb:saldare entro	hMIEF?
bb:sale el	D8<HV^
bb:sale ends	LKDMMa
bb:sale until	KNDLEa
bb:salt road	HNJNFd
bb:sans frai	:K;Qf:
bb:sat {x}	@L=M[O
bb:saving account	Z^=MI?
bb:saving on	CFILFd
bb:scad .	^V<NL8
bb:scade il	@[_:_"
bb:scadenza :	]5YA>@
bb:scaduta il	5<BLGq
bb:scadute il	;FFNLi
bb:schedul for	MSAI=V
bb:schedul read	CEGNGe
bb:schedule of	dCJLI?
bb:school office	jOHJF5
bb:schrijven we	:g59=K
bb:se acaba	^CYJE4
bb:se cargará	^L@F>H
bb:se ha	CI=JFe
bb:se il	j?:BC@
bb:se la	:9<aaJ
bb:se le	5d<IER
bb:se non	SER[?1
bb:se renouvelle	IJcAL?
bb:se termine	;?g>=F
bb:se tiendra	HF?K?f
bb:season #	DNAMDh
bb:season on	;LICAa
bb:season ticket	FKaD6L
bb:second half	jEGIE:
bb:second payment	aFNOMA
bb:seconda rata	H=GLJ_
bb:secretary by	LNDT^6
bb:see it	LKBL@^
bb:see you	CIML-i
bb:seit dem	JM@MGg
bb:send a	IL^E]1
bb:send back	BOELi7
bb:send by	NJ?I1c
bb:send it	RFS=:^
bb:send the	_LILX4
bb:send us	SI6Wa0
bb:send your	9FEJ>l
bb:sent :	LLGI5j
bb:sera coupée	GKCNDf
bb:sera prélevé	FiGLL4
bb:sera prélevée	>kHMK6
bb:sera résilié	FGbDFE
bb:server #	CILNOa
bb:servic on	>N@OGf
bb:service :	<KPI;Z
bb:service charge	c8,F=U
bb:service date	-EeB7E
bb:service due	:CaJSD
bb:service from	IN9OLm
bb:service on	NKML:Z
bb:service period	JM9MKg
bb:será el	8JMBE_
bb:session #	5G>HgA
bb:session :	EKDL0o
bb:session from	IOIOJb
bb:session {x}	aL=O?Q
bb:set for	aH?JRC
bb:set up	a<9C8X
bb:settl by	nJAH;2
bb:settle by	eJ@F<G
bb:settle it	iNFD??
bb:settle up	fNAKB?
bb:settlement date	fFGLJ;
bb:shall be	;aOD9]
bb:shall commence	CM;HLj
bb:shop by	[JcC=,
bb:should arrive	OF=J:a
bb:should be	WDI>FT
bb:should have	7LCL<n
bb:should reach	/L:<a^
bb:show on	N[@MCQ
bb:shown are	9H<LGh
bb:shut to	GNCOHc
bb:si no	aC?X_,
bb:si vous	TD7[;R
bb:si è	>J:HZ^
bb:sie #	iKHIL:
bb:sie am	UB-@Ce
bb:sie bis	?AIaRN
bb:sie bitte	AIOaP9
bb:sie den	]D2Ne6
bb:sie die	XK?Z;L
bb:sie haben	VD3[2R
bb:sie mir	]MAVL>
bb:sie sich	.Z76[W
bb:sie so	BGLMMa
bb:sie uns	8APQa6
bb:sig ra	HKDKFa
bb:sign before	CN?ITY
bb:sign by	9KAFTa
bb:sign for	AIPK9c
bb:sign on	RH8IB[
bb:sign up	7IL@1m
bb:signé le	BFPK?a
bb:since {x}	INcMM?
bb:sind bis	SH8>dB
bb:six month	9F6CeM
bb:slip by	9L<]Z<
bb:small busines	CMMOLa
bb:so aus	BGLMMa
bb:so by	@I4ScJ
bb:so on	NVaLC>
bb:so the	RGNC=R
bb:so we	aJ^IJ9
bb:so you	UKUJ=M
bb:so your	9BT=@_
bb:soit jusqu'au	cJVC73
bb:son terme	FIjJG7
bb:sort it	gLDH;D
bb:souscrit le	LJ=JIf
bb:spend it	4IcCKI
bb:spend ¤	?LDNDf
bb:splatnosti :	XH@F@M
bb:spring term	ZJ=KJQ
bb:spätesten am	a:.fK=
bb:st of	kJLON7
bb:staat het	eIDJDC
bb:start :	DI;J=o
bb:start again	X:=K2Y
bb:start date	:JLKBc
bb:start of	dH.IFR
bb:start on	FYGJ0^
bb:start {x}	KKoLA4
bb:statement clos	FKBNLh
bb:statement date	/IHKBw
bb:statement for	BM=NLg
bb:statement is	CLGOHc
bb:statement period	KO>MNh
bb:statement will	CFANIh
bb:statement {x}	GMFMGe
bb:stay up	CM4MCn
bb:still be	7JU=PP
bb:still unpaid	hJFMI7
bb:stop it	YN@a8;
bb:stop on	M:i*2C
bb:stop work	;Dc?AF
bb:street on	ILIOFa
bb:su abono	FLpEC2
bb:su contrato	YDVM;J
bb:su cuenta	L^@?8L
bb:su pago	A@IMLd
bb:su póliza	:ECFDe
bb:su tarjeta	[CcGCB
bb:suite à	;FDKCo
bb:sulla carta	?d8?;P
bb:summer hour	MNBMCa
bb:summer term	UJ4X?T
bb:summon to	CODN>g
bb:suo abbonamento	HGfA@B
bb:sur votre	CQ3TSY
bb:swept on	<LCOLg
bb:switch off	>CO]FL
bb:séjour du	MMAOMc
bb:t m	I:Q[BN
bb:ta carte	HaPKJB
bb:table for	@M@Mf?
bb:take it	VF@Eg6
bb:take place	-F<L5{
bb:take the	N;=L7i
bb:take this	S2^NEO
bb:taken by	+3a=UT
bb:taken from	8g?NLM
bb:taken on	aX+G6F
bb:taken out	Aa:OMU
bb:tard le	R?JUTG
bb:tardar el	b<6THC
bb:tarde el	?<Pc:E
bb:tarihi :	fC4F=A
bb:tarjeta el	YL;IET
bb:tax #	2LBMFo
bb:tax for	;LaMLK
bb:tax invoice	CMLLJi
bb:tax on	HWaKAA
bb:tax return	=NCMZR
bb:tax year	3H%JH~
bb:tb #	CIKKMb
bb:te betalen	O@BBDY
bb:te lo	4?5>Bq
bb:te storten	lGHJC5
bb:te voldoen	YA?GGO
bb:teilen aus	2EBKMp
bb:teilen sie	?MQNWA
bb:tell the	4H;XJa
bb:tell us	6H.i^"
bb:tell you	;NGKEi
bb:tempo fino	fE2>;O
bb:ten laatste	d8HWR5
bb:tenancy is	FMlNL4
bb:tenancy start	GNDOLb
bb:term :	S@XDTG
bb:term begin	CMGN?i
bb:term ends	@JOE?U
bb:term is	9K_KFJ
bb:term of	:KBJGc
bb:term on	6KhMI@
bb:term start	INEN@e
bb:term {x}	9L[KDK
bb:terme le	GIhJH:
bb:termijn #	fc=I@/
bb:termina el	P5gA=?
bb:termina il	>C_?<L
bb:terminat on	<G_<<M
bb:terminate on	DHi@G=
bb:termine :	:LaEa8
bb:termine le	;?g>=F
bb:termine per	^D6aB9
bb:test :	CM9IWa
bb:test from	JM;MEc
bb:test is	CF9MiB
bb:test on	=K6M:q
bb:th and	^D:NUF
bb:th instalment	eFLNN<
bb:than #	AJ:aTU
bb:thank for	4EIKAq
bb:that is	^BAZ[<
bb:that it	fK]FL*
bb:that make	JETI:U
bb:that the	6J9H[d
bb:that was	PADI>Y
bb:that you	bFUV9>
bb:that your	9HiD8C
bb:the #	ZQCB+P
bb:the account	h<?b68
bb:the agm	OI;H5_
bb:the agreement	2I^b6I
bb:the amount	eNMOM<
bb:the annual	8LRLaH
bb:the assessment	bOJOJA
bb:the balance	ZH@JBP
bb:the bank	X8.<SS
bb:the board	/JAG^^
bb:the boiler	6I4J>p
bb:the book	bEXHf,
bb:the budget	DKKNJe
bb:the car	PGbI:?
bb:the card	"eFAHZ
bb:the cash	?K7K<o
bb:the charge	HJ@LHf
bb:the clerk	YMEF6^
bb:the clubhouse	SK?KaI
bb:the committee	MH9GWS
bb:the contract	UNS@KO
bb:the corn	@NLNGd
bb:the council	CERF2b
bb:the county	_H?LBX
bb:the course	;KTMHa
bb:the court	f?,FHH
bb:the current	?LTH]F
bb:the date	^H;H;L
bb:the day	eb:]D6
bb:the door	;AFNJl
bb:the draw	<MGNEj
bb:the enclos	?NCJRV
bb:the end	ZEaY>:
bb:the fee	SB=KSR
bb:the final	3_RMCU
bb:the first	RZ@FKN
bb:the flat	.ISGRT
bb:the form	eKAA?N
bb:the free	@BdM:F
bb:the full	YJDJ9S
bb:the gate	7KYI7_
bb:the green	;L>I;m
bb:the half	1M]JJa
bb:the hall	4L;M5t
bb:the hear	aJ4@AV
bb:the holiday	^IZI9A
bb:the house	[HMF?J
bb:the hut	ZL<Ka>
bb:the insurer	4HWHFa
bb:the issue	@HRJIT
bb:the key	^LJL@G
bb:the landlord	YM>IDW
bb:the last	UVa>"D
bb:the late	9LJNHi
bb:the latest	jIAL<:
bb:the lease	:JUDYI
bb:the library	ZLSK/W
bb:the licence	=NhLG=
bb:the lift	>MHNGf
bb:the lock	<KQKaE
bb:the lot	aLFL=J
bb:the mail	1J_=1^
bb:the money	~?>:"2
bb:the month	mB@D9C
bb:the museum	?JFHa[
bb:the new	2W_?IN
bb:the next	I["X"j
bb:the night	;KUJ7Z
bb:the notice	ZNA?XI
bb:the office	NE-Z[C
bb:the old	GVNI8W
bb:the one	&Y_G5_
bb:the open	aM6NVM
bb:the original	>NGMaU
bb:the other	eCFEW:
bb:the parish	dMXLE6
bb:the parti	JKVJ>U
bb:the payment	9aCM?Z
bb:the plan	;>aQ>J
bb:the policy	@MZXEK
bb:the pool	9JaD9J
bb:the portal	DM6IgD
bb:the post	6IEKPg
bb:the premis	8LjB;>
bb:the present	>CkJM:
bb:the price	?MKNM^
bb:the public	;J=NBn
bb:the register	^N_M<<
bb:the rest	_G:K6O
bb:the room	aD_D9:
bb:the salt	@LJLaI
bb:the same	da>I4D
bb:the season	.JFT<e
bb:the second	lJGKB7
bb:the secretary	RMBX]4
bb:the shar	WM>Ha?
bb:the shed	8CYKWV
bb:the shop	UK1HIc
bb:the sign	ALCaKL
bb:the slip	5NY@ZH
bb:the statement	?NaONJ
bb:the sum	iEGLH;
bb:the summer	?LLV>a
bb:the tenancy	;MhNL?
bb:the term	XIhJF5
bb:the time	XLcDW7
bb:the treasurer	UK=J<Y
bb:the two	<I:N?m
bb:the unit	ALfJ>=
bb:the water	=MEM>g
bb:the wedd	XK@J9U
bb:the week	WE9X1Q
bb:the whole	aMZLD?
bb:the work	CLBL;f
bb:the year	XAIF6V
bb:the ¤	IL>E/d
bb:there by	KM3I7f
bb:there is	8INKEf
bb:this amount	CKLNGa
bb:this bill	RK>L@^
bb:this by	we<EG"
bb:this certificate	MOaNL=
bb:this form	7KCG;k
bb:this is	cLBMFD
bb:this lease	GJaIIC
bb:this month	JB;HFa
bb:this notice	EK9JFl
bb:this one	^LiW?0
bb:this price	,GTGE[
bb:this slip	XIU]N3
bb:this sum	aLCNBF
bb:this time	ZIEJ@L
bb:this up	cM?K<J
bb:this visa	LLbNN;
bb:this will	:XWNJH
bb:this year	dK6LHO
bb:three days	VM@MAT
bb:three installment	kMNOO5
bb:three year	DOkLH9
bb:through :	7HfE@@
bb:through on	KA1LFa
bb:through the	WKWY7M
bb:through to	=MWH>Q
bb:through your	T?>HaQ
bb:ticket #	<LXK9]
bb:ticket is	?MCN?c
bb:tiendra le	IG@MI^
bb:tiene que	YI<FVJ
bb:till #	8LbIEG
bb:time :	SL@H6b
bb:time on	aT[D89
bb:time up	^MBSR;
bb:tip :	JKCLBe
bb:title title	ENFNIa
bb:to #	;@a>"^
bb:to :	XFdE9=
bb:to a	8IYK:T
bb:to an	=JRJFU
bb:to any	RL:F_>
bb:to appear	COBN:j
bb:to be	{;FQa"
bb:to cancel	BMBaP>
bb:to change	4F<Cr/
bb:to clear	_NDJ9S
bb:to collect	CIMOMa
bb:to come	aAT>KF
bb:to date	jMTI@5
bb:to finish	2L)E;t
bb:to follow	HM=I8a
bb:to get	BM8DTa
bb:to give	RKRY2V
bb:to have	jJ_EI/
bb:to hold	bNGOBD
bb:to its	3GaF7K
bb:to keep	KaQHY>
bb:to know	@LF[V@
bb:to leave	7;Ua:N
bb:to look	=M@KaL
bb:to make	GK?IDa
bb:to me	hL=VE<
bb:to midnight	ZNfMK6
bb:to mr	UM=Ak7
bb:to our	BIAKFl
bb:to pay	MY,A1a
bb:to reach	nG16Y-
bb:to remain	KLiF?8
bb:to renew	DI8YJa
bb:to see	kK9IZ4
bb:to send	QH@I5f
bb:to stay	PLnJ>/
bb:to stop	GBEe*_
bb:to the	^G5KaC
bb:to this	9M8KjA
bb:to us	gF<OY5
bb:to you	"?O?A~
bb:to your	5Q/BAx
bb:to ¤	:W=LBa
bb:told us	AL?[UQ
bb:top #	EK:MIh
bb:top up	K_U?5F
bb:tot #	JM@]]<
bb:tot en	VC_XI:
bb:total #	I>FJJa
bb:total amount	aHJLIB
bb:total due	CbBJFK
bb:total to	lKPPP4
bb:total ¤	5;MMMn
bb:town hall	_JHN=L
bb:train on	BL:JFl
bb:transfer by	mDLMG8
bb:transfer on	@IIMLc
bb:treasurer by	kNAK=9
bb:trial of	CIpNL/
bb:trip date	=KdMEB
bb:try again	UFHK>T
bb:tu tarjeta	9h>FI@
bb:tuesday from	HMJMDg
bb:turn #	6EcFED
bb:turn off	AK7fJJ
bb:twelve month	KLaLJD
bb:two days	Ba5L?a
bb:two month	QMaP><
bb:two year	?KqLE3
bb:u dit	eKMKH=
bb:u het	aCCW7F
bb:u hierover	CCEKDf
bb:u kunt	XIXNM=
bb:u nog	LNTIb<
bb:u op	?EDL_P
bb:u tot	ZMKB[>
bb:uit de	AB.HaQ
bb:uiterlijk op	WFYNX.
bb:uiterlijk {x}	NC6LVT
bb:uiterste betaaldatum	d1GEID
bb:ultimo giorno	b=[D>2
bb:um #	EMGeL<
bb:um ausgleich	fKHD=G
bb:um überweisung	iMMKK9
bb:un an	DFiDAA
bb:una telefonata	C>ZUBA
bb:und #	dKKMG>
bb:und am	Q;;I<d
bb:und die	5a>^_9
bb:und zwar	Q@Ma4L
bb:under the	b;<>9M
bb:unit #	*EMBVh
bb:unles we	SC-fW/
bb:unles you	A=0pQ1
bb:unpaid after	PH?JHV
bb:unpaid on	lIFMH2
bb:uns bis	RG-KbH
bb:uns das	M]:_A?
bb:uns den	HMFCc>
bb:until #	/MMJ:f
bb:until :	:GT>4U
bb:until the	]I>[.S
bb:until {x}	>I3JXb
bb:up :	aH;K7R
bb:up at	5MOH:e
bb:up before	VF4G?d
bb:up by	oBG83O
bb:up for	AKaHFI
bb:up on	1.r>'L
bb:up to	N?aOZ?
bb:up until	DK*Eae
bb:up with	aA8H.V
bb:us a	8M<Zf6
bb:us before	XI*;eJ
bb:us by	SDCdT6
bb:us have	gJ=BT,
bb:us in	CMH>Lf
bb:us is	9KdI@H
bb:us know	9KUaK9
bb:us no	ZM7[Q=
bb:us on	K5I7%i
bb:us the	UJ3@aJ
bb:us to	aK=D^0
bb:us until	3J=PNc
bb:use by	1DWAH]
bb:use code	5K2E_U
bb:use it	0EgF0T
bb:use them	?KkI86
bb:used by	;KbG?P
bb:used until	HNjLC3
bb:used up	9MaH?P
bb:uur en	JMGLf:
bb:uw aanvullende	=>T:BW
bb:uw abonnement	MFAIKc
bb:uw betal	P=;JEa
bb:uw rijbewij	OOkMK5
bb:valable du	JKcLG?
bb:valable jusqu'au	5@T;JW
bb:vale fino	DLmH>5
bb:valid for	9L^LEN
bb:valid to	EF[F?I
bb:valid until	<FME;[
bb:valid up	HNeJJ;
bb:valida fino	]J_H@2
bb:validity :	BFTF:T
bb:validité :	BKmIG4
bb:valido fino	<J_FEJ
bb:value date	PE;LB^
bb:van de	O;SS^@
bb:van februari	Xd>KF8
bb:van het	>@T:TV
bb:van uw	@.aF5X
bb:van {x}	KIP:Da
bb:van ¤	H<4ABd
bb:vanaf {x}	KJDKAi
bb:vehicle is	AOfM^3
bb:vence el	a)lB61
bb:vencimiento :	WJD@_A
bb:verfällt am	8AoI?2
bb:verliert am	IJaLI=
bb:verloopt op	E>QGCW
bb:verlängert sich	GGaACP
bb:vers le	;=<HUb
bb:versement #	N@LNOV
bb:versé le	>AGMFg
bb:vertrag :	MM@LMb
bb:vertrag bis	ELRTZ/
bb:vertrag läuft	KL<EKg
bb:vertragsende :	CDX>CN
bb:vervaldatum :	q;6MM1
bb:vigencia :	ZA[E<D
bb:vigencia hasta	GOgJI:
bb:vigente hasta	ILdIE?
bb:vigor hasta	@JgID;
bb:village hall	EM^Mf2
bb:visa expir	LLbNN;
bb:visa on	W>DMNO
bb:visit :	FL;MPa
bb:visit of	gJFN<>
bb:visit on	ELDMaH
bb:visit {x}	UMCM9a
bb:void after	1ClI?@
bb:voluntario :	aL=LKF
bb:vom {x}	OHGD:_
bb:von #	V696<e
bb:von ihrem	YOILM>
bb:voor de	88E=Oc
bb:voor het	.hL7/T
bb:vor dem	ZJV;8O
bb:voraussichtlich am	?IENEh
bb:votre abonnement	7JUO=U
bb:votre carte	DXjH?;
bb:votre chèque	cJGI=A
bb:votre compte	@c7<TF
bb:votre contrat	RCRM;R
bb:votre espace	AFM]=H
bb:votre part	PGK_Z4
bb:vous avez	W@@GXJ
bb:vous est	;IFKZM
bb:vous le	R<QFLU
bb:vous pouvez	FFOeM)
bb:vous sera	9@GK;p
bb:vous seront	@HJMKc
bb:voyage à	LNGO=j
bb:vto .	Y9aLK@
bb:válida del	KN@MMc
bb:válido hasta	ALZ>AO
bb:w e	LGVL=R
bb:wage on	c@9K:H
bb:want by	XI2?LT
bb:want it	dKE?_0
bb:want to	=IRSMW
bb:war am	?H@HUV
bb:ward #	DKEMGf
bb:was cancell	NN3KNj
bb:was due	?F=L8l
bb:was issu	ONDOMa
bb:was last	FK8MEm
bb:was on	9LBMGm
bb:was paid	4MHNMj
bb:was taken	@8AOKo
bb:was to	@NBOEj
bb:wash machine	AK^M=[
bb:wasser wird	ED<KEj
bb:water on	8J5J<q
bb:we af	CYcK88
bb:we are	TF7D@_
bb:we can	YI0@KW
bb:we close	OL?^S<
bb:we collect	LhKNJ8
bb:we don't	PJ8Nb?
bb:we expect	iGHKAD
bb:we got	8JHNHi
bb:we had	4_@LES
bb:we have	PVM:NQ
bb:we haven't	WKaC?;
bb:we hear	-HIiR@
bb:we hebben	CFJKGf
bb:we hold	XJ@ISU
bb:we hope	[LKL<L
bb:we inspect	BNENHd
bb:we last	DH:LAk
bb:we must	UL0f74
bb:we need	ZB>[]"
bb:we op	:_AD2a
bb:we receiv	/ELKEw
bb:we receive	^IAQY8
bb:we schrijven	Y]AJI;
bb:we shall	b]WG56
bb:we will	R>MC3Z
bb:we wrote	AJ?MJk
bb:we'll be	[AHN7W
bb:we'll collect	WgLM@5
bb:we'll have	b?L@7G
bb:we'll keep	UCTJ[9
bb:we'll send	AEAJ;j
bb:we'll take	aI@JLJ
bb:we'll try	d;=I>I
bb:we're clos	8M^JBN
bb:we're shut	:LHNJg
bb:we've had	cNFYB:
bb:week #	CK5F[[
bb:week ahead	aG?KX=
bb:week before	aIa:3>
bb:week commenc	EKKMJa
bb:week ending	9B:KGp
bb:week from	DNJOLc
bb:week of	)F6J9~
bb:week to	AMEMDe
bb:week van	GLFM>k
bb:weekend :	DL>NJc
bb:wenn sie	CK;VTX
bb:wenn wir	VISWI7
bb:went through	=LEOOf
bb:werden :	S]4B72
bb:were due	4KMNJk
bb:wet van	KLCLIb
bb:weten vóór	IL2PX@
bb:what is	fZ6NH5
bb:what we	GaMNJD
bb:what you	aH=EWB
bb:when :	Ve3EP?
bb:when the	_GTJ=C
bb:when we	eAALID
bb:when you	nA.D4I
bb:which is	aAIK7K
bb:which was	FNBNJd
bb:which we	LSTE>Q
bb:which will	6X6OaH
bb:which would	@NONLa
bb:which you	OKaH[=
bb:wie gewohnt	=hKLI:
bb:wie immer	ZO<EFP
bb:wieder am	@HDG7l
bb:wij op	aAFNGF
bb:will be	%[S@;l
bb:will bring	<LDM5i
bb:will call	8GTKUP
bb:will cease	?GdLA?
bb:will come	I6EK6j
bb:will end	8GBKJd
bb:will expire	4C:KfR
bb:will go	b[4LF<
bb:will have	.HXC/e
bb:will leave	%h?IJM
bb:will no	<K]KEM
bb:will not	5H6GFq
bb:will pay	.?aMJa
bb:will reach	:A<JIn
bb:will renew	_,Q=KP
bb:will send	6KLNHk
bb:will stop	9IaJHE
bb:will take	bUHME?
bb:will therefore	<?aLKP
bb:wilt u	YLHD[=
bb:wind up	7JaFAJ
bb:wir ab	CT@LDV
bb:wir am	SR.;5Z
bb:wir bis	I5aV^(
bb:wir buchen	]eGGF'
bb:wir den	3P[8:U
bb:wir ihnen	5IMEYa
bb:wir zahlen	BGLMMa
bb:wir überweisen	/AKLKr
bb:wird am	LdPC2@
bb:wird bis	:CAEEh
bb:wish to	LOF_@L
bb:with a	hG5ERA
bb:with effect	9DaEGP
bb:with fine	jL<ME8
bb:with me	jOFL@:
bb:with our	9L>LFm
bb:with thank	1KIMIr
bb:with the	LaI:QJ
bb:with this	CJPCaE
bb:with us	C?iM-R
bb:with you	"DKCDp
bb:with your	5RPF_Y
bb:with ¤	]DTL8O
bb:withdrawal deposit	8MMMKh
bb:within #	VD3GaG
bb:within the	aIPJ9K
bb:without a	BD7YaQ
bb:without fine	fMCME=
bb:without surcharge	gMEKH:
bb:won't be	/E3IDu
bb:wordt op	f66>RU
bb:work :	=KJK@a
bb:work days	<M?L5k
bb:work in	:LCG8k
bb:work on	>HXE;S
bb:work out	DL>NMf
bb:work start	_OGN?F
bb:work until	INCKaN
bb:would have	1E8E>u
bb:would you	eNFJW2
bb:wrap up	>LVLDW
bb:writ by	AM<^U7
bb:write to	7L5ba6
bb:written notice	>N?i<9
bb:written on	BFDKIj
bb:wrote on	CKJNNe
bb:wurde am	AB4GCr
bb:x #	@L;LAg
bb:y #	d^KH:3
bb:y el	GS+BY]
bb:y la	WLQD7R
bb:year #	a@'E/d
bb:year and	>LwIA,
bb:year clos	ELnHJ2
bb:year ended	<J9KKk
bb:year ending	"@OE@b
bb:year ends	HI<AJg
bb:year from	.K&KF~
bb:year on	:IaKE[
bb:year to	JFHG6a
bb:year unles	CC>fBD
bb:year {x}	.H"H>~
bb:yearly charge	ADOONd
bb:yearly in	DKNNNa
bb:yes by	?J8DQc
bb:york ny	eCNOM=
bb:you #	=F7H8l
bb:you :	Y=8G8T
bb:you after	;NHMGe
bb:you and	QM>O^G
bb:you are	7E[:Ba
bb:you as	SKiJH3
bb:you at	-JfL9R
bb:you book	2NLFMf
bb:you bought	6KVLEX
bb:you by	;A@X>l
bb:you can	>@?ScT
bb:you can't	?M44ae
bb:you fly	HK0KaZ
bb:you for	7DGJ9p
bb:you gave	>MYJGW
bb:you get	[MaIB;
bb:you had	?I<D@o
bb:you have	TAeaK0
bb:you haven't	5HO]TH
bb:you hold	/K}JA)
bb:you in	-F4H]e
bb:you join	FMCKDb
bb:you left	JNDMJb
bb:you let	VM>SY6
bb:you may	:JOXXL
bb:you moved	CM>LDe
bb:you must	GGf2e'
bb:you need	[KPL<L
bb:you no	9NYa4P
bb:you on	V=%CIc
bb:you order	VK4E9a
bb:you owe	^F=H9Q
bb:you paid	)JHL@y
bb:you pay	kDQIQ4
bb:you ring	[KD@;U
bb:you sent	DONOGa
bb:you settl	.LANEq
bb:you should	.K^G6b
bb:you sign	,I^EOR
bb:you sort	hNGKD8
bb:you tell	=K@fJ=
bb:you the	%I:H7~
bb:you through	7MZIAO
bb:you to	[DS<IH
bb:you until	gIN9]8
bb:you up	bLWF>4
bb:you were	LL.I<h
bb:you will	SDNI:Q
bb:you ¤	9GFMIj
bb:you'll be	>MBC[b
bb:you'll have	'JP@2x
bb:you're in	BM^Nh2
bb:you've been	LKDKHb
bb:your #	dD_=K:
bb:your account	UN8J*]
bb:your addres	<KaLKS
bb:your application	ML>KFa
bb:your appointment	BK>K3w
bb:your area	LMIOGa
bb:your balance	/YcNMG
bb:your bank	=a;GMX
bb:your benefit	^B>M?N
bb:your bill	WW;MII
bb:your boiler	X=DFEW
bb:your bond	=LbNID
bb:your breakdown	:GPLLW
bb:your car	DGFK@a
bb:your card	^J@N&T
bb:your case	VG3F6]
bb:your check	aG9G.T
bb:your cheque	l[BG<3
bb:your child's	2EVKNX
bb:your claim	?HBN>i
bb:your complaint	BKAI;f
bb:your contract	?JSZBL
bb:your cover	?IaIHF
bb:your deposit	OO=LC_
bb:your door	4BEE3h
bb:your first	0C?KUg
bb:your flat	:KFM?f
bb:your flight	LNAOIb
bb:your form	>K@GaO
bb:your free	[>ZDV9
bb:your instalment	kE@IC;
bb:your is	@IgNa9
bb:your last	2;8D8s
bb:your late	aM@B>O
bb:your lease	6ITIEU
bb:your letter	=MG_HS
bb:your membership	D@G7Ed
bb:your mortgage	aJFEAB
bb:your name	=LdKe2
bb:your new	1_%Aa^
bb:your next	XT#El9
bb:your nominat	;HKNJh
bb:your notice	=M;n:>
bb:your number	TJ8EUX
bb:your old	MFJH8]
bb:your on	NF8J>_
bb:your passport	=ILJf=
bb:your pay	6fGNIN
bb:your payment	a/4BCV
bb:your pet	IA<IKh
bb:your phone	9LVLG^
bb:your plan	SGIJ4Y
bb:your policy	DC_;GL
bb:your premium	cICNI@
bb:your present	EJxLG)
bb:your rent	d>GLCC
bb:your request	@L:WTa
bb:your return	4KCK.v
bb:your road	9I9LNb
bb:your salary	2X;NJa
bb:your saving	3]9LEd
bb:your season	FMlIF6
bb:your service	7L_LCN
bb:your share	YV<L=L
bb:your storage	JOdNM<
bb:your street	AK6LDn
bb:your student	GIXL>T
bb:your subscription	;ce[G)
bb:your tax	QL3KcE
bb:your tenancy	CI@KDd
bb:your ticket	A@[@k.
bb:your to	iKAJAG
bb:your trial	FNcNM?
bb:your two	;JfMEI
bb:your until	:NqH@2
bb:your van	HNeMJ<
bb:your vehicle	QGaNC;
bb:your visa	Va9KEJ
bb:your wage	c=8Ia=
bb:your wallet	bHOA@I
bb:your was	KNBNDh
bb:your water	]K:LGR
bb:your will	<HSNZO
bb:your work	>LnA?@
bb:your ¤	D<]LFS
bb:yourself by	mIJKB1
bb:zahlbar bis	WY5==I
bb:zahlen bis	iMJLN8
bb:zahlen sie	kFHA=D
bb:zahlen wir	9IAKMi
bb:zahlung bis	kMJKL7
bb:zeit vom	LOAONc
bb:zeitraum :	@M:LFn
bb:zeitraum vom	aKINMC
bb:zeitraum {x}	9H8IHs
bb:zelf over	fLJLD>
bb:zes maanden	GC7JDk
bb:ziehen wir	BkDH?=
bb:zijn op	aC6V=G
bb:zimmer #	BMINHc
bb:zu entrichten	iIAHD8
bb:zu zahlen	iJLMN8
bb:zum {x}	cK;GAK
bb:zur kraftfahrtversicherung	DKKLHc
bb:zwar bis	OGPX9N
bb:{x} #	a1a@Z3
bb:{x} :	cEMH9H
bb:{x} ;	Ta@2]G
bb:{x} al	R@M@>^
bb:{x} am	fLCME?
bb:{x} at	[LaNd1
bb:{x} au	?HRJCa
bb:{x} bis	:EV<%a
bb:{x} date	mKCL@@
bb:{x} do	=LBMFj
bb:{x} due	bI^L<6
bb:{x} e	D>VE1[
bb:{x} en	VQJ@CS
bb:{x} et	WW7HXD
bb:{x} for	;L7MDo
bb:{x} hasta	GNfIH=
bb:{x} in	aC>NIR
bb:{x} or	II@ETY
bb:{x} rechnungszeitraum	FLJMJa
bb:{x} so	PI>J8^
bb:{x} t	%GO;@_
bb:{x} the	XB<L<R
bb:{x} through	1GFFCd
bb:{x} to	'BaF;^
bb:{x} tot	8K6?Jr
bb:{x} und	Y?>AF[
bb:{x} until	(CSAUT
bb:{x} will	?LGNDh
bb:{x} with	GK?NDd
bb:{x} y	Z[R>*I
bb:{x} you	WND?GW
bb:{x} your	EJ5AHp
bb:{x} {x}	~k"9+%
bb:{x} ¤	h,<IBC
bb:¤ #	aUHF9T
bb:¤ am	hPCLM0
bb:¤ ante	MDC8;_
bb:¤ au	TD6>BY
bb:¤ avant	]F?=FK
bb:¤ chacun	<iFIH<
bb:¤ fällig	c:AMJE
bb:¤ jusqu'au	kKDMN6
bb:¤ le	a0>GGH
bb:¤ par	DbEJKE
bb:¤ que	4HHKFm
bb:¤ se	XP@[AH
bb:¤ sera	<eDHLJ
bb:¤ si	N]>aB2
bb:¤ ttc	=U<EI_
bb:¤ vous	<FLMLd
bb:¤ wird	;VFIJY
bb:¤ {x}	?GHNOd
bb:ª rata	hIKKC;
bb:à #	:<6H<w
bb:à compter	=BMF;k
bb:à la	i7C3;X
bb:à nous	^HEA_4
bb:à partir	6N*C>}
bb:à payer	N]6:4Q
bb:à rendre	J=6@s,
bb:à régler	Y:A>QM
bb:à son	?GlGB:
bb:à verser	hBGJE:
bb:à votre	CI3ZBj
bb:à échéance	:?aF@N
bb:è bloccato	HMBMGc
bb:è fissata	KEHHf;
bb:è il	V?cHV8
bb:è stata	F<AMHl
bb:è stato	@?<I:n
bb:échue le	P;HIH[
bb:échéance :	m?RE>"
bb:échéance annuelle	@7PFDW
bb:échéance du	8=dDIL
bb:échéance le	;A[GBO
bb:échéance {x}	z67NN'
bb:écrivez nous	CJ[VD8
bb:édité le	BHCMBl
bb:émis le	CLGNIf
bb:émise le	BLHNJc
bb:établi le	CI@MIg
bb:último día	j<VBB6
bb:último pago	<FLMLe
bb:überweisen ihnen	?JNOLa
bb:überweisen sie	xDA>75
bb:überweisung bis	yIHHF(
bb:übrigen termine	HMGJaB
bb:त थ	dGAID?
f:!	L)EWmE
f:#	HPKENb
f:%	^B^@9H
f::	@LKIQb
f:;	D7^HaJ
f:?	;~a-G9
f:aan	3WJJbF
f:aangetekend	<DbJ?F
f:aanslag	d@BKZ>
f:aanslagnummer	EKFMGc
f:aanwezig	BG4HZU
f:ab	8MSMTS
f:abbiamo	GYTF3Y
f:abbonamento	GE><@m
f:abbraccio	aM-[FG
f:abbuchung	U5f=DB
f:aber	GG[a@A
f:abgebucht	HY_D@B
f:ablauf	:>WA&f
f:able	aIYA4G
f:ablesung	EJBKFf
f:abo	BDS=YO
f:abona	7i8LHG
f:abonar	[?;ECV
f:abone	EGEMKe
f:abonnement	=UCF?f
f:abonné	:]:H;W
f:abono	_4Y:Y=
f:about	"E^;Bh
f:above	O]QI1O
f:abrazo	0QEY]I
f:abre	bF2G1Z
f:absent	;IKX?Y
f:acaba	9_E_T9
f:accept	;EFVTa
f:accepté	LJANKa
f:acces	3H4YNg
f:account	LgFCAM
f:accru	eE;IGB
f:acct	_LVM[=
f:accè	EJ[KbA
f:achter	>?AF;k
f:action	U67FEh
f:actual	BG<G_]
f:ad	YH8F:]
f:add	aXaG77
f:addebito	3o:O2S
f:addres	5GfKBN
f:adeyemi	HK:HGf
f:adjust	>J<LDm
f:admin	9FCMGo
f:administration	BIENGh
f:admission	cC:L?L
f:adult	CL=LRW
f:adulto	HK?Mi<
f:advance	0HMZQQ
f:advice	VM=OAa
f:af	-YL3OZ
f:afraid	;KY^3L
f:afschrijv	<]QW4E
f:after	eHZ^=4
f:afterward	HHV@:W
f:again	DJf?1P
f:against	HFeHL@
f:age	9LIZ?c
f:agent	^C-J?_
f:agre	]I:KDP
f:agree	LGBMCa
f:agreement	_WKD?I
f:agua	>C9D9p
f:ah	=HMVZF
f:ahead	:AUDD_
f:ahí	;Fa_>4
f:ai	H<8=gK
f:aid	+;dH<I
f:alarm	NJfFb4
f:alguien	EECCr3
f:alguna	BJ<@;k
f:all	E?8MAp
f:alla	,Uo7-G
f:alle	KQ^O:L
f:alleen	bIUY7D
f:allegato	m:9HBA
f:allen	]F2:cB
f:allo	QWVJ@D
f:allowance	>J[ONS
f:allzeit	GKG?=h
f:almeno	EDaE=H
f:already	X9%C0y
f:als	j2NUAD
f:also	g]AY>=
f:alten	HXY>HU
f:altri	YE?h@=
f:altro	87XH+_
f:alumno	Q=aKGK
f:alway	_DBE<U
f:amende	bI>LZ>
f:amici	<]6^RE
f:amount	FFSD?a
f:anche	HKJ7Ic
f:ancora	:Ia9Hd
f:ander	cRbG&9
f:anderen	^G8<7d
f:andernfall	aKPVP,
f:angeben	XG?M>S
f:anmeldung	=a@IbA
f:anni	P?T8SV
f:anno	PHXV[6
f:annual	m2H@JA
f:annuelle	KHRX9W
f:annuler	CE@AdJ
f:annulée	5-2ICt
f:annuo	9HdLLK
f:année	1XA<7h
f:another	GZeZ:6
f:ans	PKF4OY
f:answer	.@N@ab
f:ante	c4LBj3
f:anterior	T9JBLb
f:anticipación	BFdJFD
f:anticipo	JdQFD>
f:anual	3<TH3_
f:anualidad	CFW@<X
f:anybody	4GeC3T
f:anyone	T<A:SZ
f:apartment	PK;DaT
f:apk	<B:H9n
f:apologi	5HILHn
f:appeal	LCSF2^
f:appear	RILL>X
f:appli	MEfE1E
f:apply	@DKYA^
f:appointment	/D=BgN
f:approv	CJ9MAn
f:apr	KG;KCa
f:april	=EFN@f
f:aprè	hI2a"I
f:are	ZO^WM4
f:area	ZK^M[7
f:aren't	7IgKJL
f:around	7FsG4>
f:arrangement	AZaI?F
f:arrear	kU9H?8
f:arriv	8I;TVW
f:arriva	PL>SEa
f:arrival	KMBNBf
f:arrive	0P>_KV
f:art	+3QVSS
f:artikel	7=4TYW
f:as	K04IYl
f:ascensor	L]6ERS
f:asegurado	EH_K=I
f:ash	LONOAb
f:ashworth	IK=WD^
f:ask	JLS=LT
f:asked	?A?FaT
f:asking	=I7JZa
f:assemblée	hCLNI9
f:assessment	?H4F9y
f:assicurata	VH;KHa
f:assicurazione	AaCI7H
f:assur	[JaM>>
f:assurance	6^PC;a
f:asunto	@E9K9u
f:así	[>[KCE
f:atención	?F7C<o
f:atentamente	CN&0Vg
f:atiende	@IBYD^
f:attach	X@6IFV
f:attend	-ADAZX
f:attestation	>[ULKJ
f:attract	gJ3EP4
f:auch	Y<a1^.
f:aucun	PUKA8W
f:aucune	6;?HHq
f:auf	TWaN4<
f:aura	]AHFb?
f:aus	DN..Kt
f:ausgenommen	?Ha>:R
f:aussi	VIFLg;
f:australia	JNBNEd
f:author	BM<MQZ
f:authority	GFdIEG
f:auto	FOO6gB
f:automatico	(bU9TO
f:automatique	He4B^E
f:automatiquement	JH@KBe
f:automatisch	P8V52Y
f:automatische	4iPB?A
f:automática	7U8B=o
f:autopay	R8GLE[
f:autre	eUR=E7
f:aux	7BU=[R
f:außer	?ANCf@
f:available	fY=]R1
f:avant	3]P;_E
f:avec	],G]@P
f:avere	<XQ[:I
f:avez	/Le;4V
f:avis	iV.c2:
f:avise	DTLK>^
f:aviso	VRA^5H
f:avoid	Yg=E>;
f:avviso	cBXF;C
f:award	6LDOIn
f:away	VLkNB9
f:año	@QL^UC
f:años	<OL2]R
f:b	@EFJ"p
f:baby	[LQL?J
f:bacheca	aB[CS5
f:back	UILN<[
f:bad	BMYK6f
f:badge	=DcJEE
f:bag	;HfL5B
f:bail	bcC>2@
f:bailiff	LNOM?X
f:baja	8aDNQO
f:balanc	dHFLKA
f:balance	DEMOBc
f:balie	FBUI@X
f:ball	VJ:E[D
f:banca	SR?B7_
f:bancaria	2q9I9G
f:banco	,[acN6
f:bancontact	5?@MDp
f:band	@MQMAa
f:bank	P]4GCY
f:banque	;ZXLKH
f:bar	a9_2R8
f:barca	>DRL7^
f:barn	7I6LbL
f:base	>H>LCo
f:basic	5GSLI[
f:basta	=b_a>0
f:battery	NMeOK=
f:bay	?EXG0R
f:baz	aG;H=G
f:beantragen	KMdKJ;
f:because	A5]Z8M
f:bed	JASH3]
f:bedrag	N5'?Od
f:been	NO>?P]
f:beforehand	4Na?8R
f:begin	l@=F:M
f:begleichen	aM@F]>
f:behalten	>C_Z:P
f:behandlung	ILFNJe
f:bei	U@DRaC
f:beim	LCdSY2
f:being	eL:@.T
f:beitrag	a2OU/F
f:bel	AD7[F]
f:bell	6UZI4T
f:bellen	o=F[:2
f:below	:DHHT^
f:belt	WC:IES
f:ben	Q>NGPG
f:bene	=DFa6]
f:benefit	#a0A8q
f:bent	N8MEaG
f:bereit	U@HC8a
f:bericht	1SJPWU
f:berth	bDVIO<
f:bescheid	GI@HCe
f:besoin	;EOVKV
f:best	KE->Xc
f:beste	1Y+A5m
f:bestellt	TN;a>B
f:besten	@NIOKc
f:betaal	@HWb@6
f:betaald	9D?BZV
f:betaalt	:3K^XI
f:betaalwijze	4k9KM;
f:betalen	NG/C-g
f:betalingskenmerk	a^GA96
f:betrag	G/KS;c
f:betreft	PB3G<n
f:betrifft	BI5JHn
f:beträge	cJCLG@
f:beträgt	GLY?SL
f:better	WHgF<:
f:between	'W)BZZ
f:beyond	>KaJ>K
f:bezahlt	a=ZG:>
f:bezwaar	ICDH<b
f:bici	XHA=<^
f:bien	MM';Ni
f:bientôt	3U;[8b
f:big	5EH=aK
f:bij	a'KJDX
f:bike	ALDN;i
f:bill	QH9ID_
f:bin	Q>7IYW
f:binnen	;2FTP]
f:bins	[IJJa>
f:bird	GG?LaN
f:biscuit	@JWGaF
f:bise	:KKD_J
f:bist	<[]=AH
f:bit	<KTMZI
f:bite	fFAL?E
f:bitte	UFZ,LO
f:black	6J5CgD
f:bleiben	2;6]6k
f:bleibt	YWS:M?
f:blijft	M5dWD:
f:blijven	A;nD7F
f:bloccato	EDdJZ?
f:blood	?IUL9V
f:board	ED[I7X
f:boat	a[ZKC6
f:boete	6JTKBh
f:boiler	7DP8UZ
f:boise	GMEMHa
f:bollettino	f<SG@?
f:bollo	;MTIaG
f:bon	F]V=a8
f:bond	b?<AXO
f:bonifico	Y,TBDO
f:bonjour	8CA>;j
f:bonne	4?L@Oe
f:book	<9<=vH
f:booking	GMbN>D
f:boot	LL_JV@
f:borrow	<HGH[T
f:both	.D:K]]
f:bowl	:K>KBn
f:box	8P3cG^
f:boxe	@Z8G8f
f:boy	HLHOEf
f:bpay	n=GK88
f:brandt	>M=MY^
f:brauchen	1d]A3L
f:break	PHbT1G
f:brengen	NMHLCd
f:brief	R?UCQO
f:british	baNJI<
f:brother	<LEMXT
f:brought	:FZK=R
f:brut	LM=NMg
f:brutto	LLDMKa
f:btw	<XEJ<^
f:buchen	D<T@<_
f:building	NNbOO>
f:buiten	:F:HXT
f:bulletin	c;:Y6C
f:buon	?G@Ci@
f:buone	?[3XUM
f:bureau	8G7;^^
f:burn	VI4E>c
f:bus	CH:EQi
f:buse	INDM<h
f:busines	aG8^8D
f:busta	jLAAD7
f:but	Q=ODLT
f:buy	M>ZFUM
f:büro	V9Z?1P
f:c	?RS<3_
f:c'est	BO6i=N
f:c'è	9R9EhI
f:ca	6F2@)~
f:cabin	aK@L_5
f:cada	K<0a6_
f:cadeau	VaSa77
f:caduca	CGMLDi
f:café	>K7BLa
f:caisse	aARHU?
f:caja	&3cSGT
f:cake	;B:JgG
f:calendar	5BaHHQ
f:call	:QIChL
f:cambia	V7C8aP
f:cambio	;Y:EXR
f:came	PC?HXN
f:can	:WQ:PY
f:can't	;5gcZ0
f:cancel	QiFPq&
f:cancelación	a;MZj2
f:cancelada	FIIONa
f:cancell	P8(<.s
f:cancellation	V?,Yi7
f:cannot	T@dB]2
f:canone	P6^TX=
f:car	<AoB<D
f:card	XJaHW:
f:care	4?]KBW
f:cargará	CF=GHj
f:cargo	Y[N7/F
f:carico	La7HbA
f:carnaval	;X<K>a
f:carnevale	NAB_]?
f:caro	@D;XOa
f:carpet	@L?JAd
f:carri	J5A6dU
f:carry	6L^UV=
f:cars	>F7I5n
f:carta	J0gZ"?
f:carte	AJbc4:
f:cas	7^FYY?
f:casa	(5QGu2
f:case	AIH??g
f:cash	eWP:U3
f:caso	cWI:1F
f:cassa	GJBK@h
f:cassetta	ULXD?H
f:cat	GNINGb
f:caus	<aBKGa
f:ce	JHLaIK
f:cent	F@gE9?
f:centre	U;RUa9
f:certificado	[A9aQK
f:certificat	MD]D4Q
f:certificate	@N^=?N
f:certify	GL<KGm
f:cette	[HRVL@
f:chair	bGJMDF
f:chance	EI]Ja=
f:chang	A[PG9V
f:change	E@^6>Z
f:changement	;[>J9d
f:chaque	>[[aD4
f:charg	K]ZD>K
f:chat	[IEI@X
f:che	SPcTN7
f:check	^2G;e?
f:cheer	>D0RJh
f:chequ	qGCF@2
f:cheque	^VFB5K
f:cher	:F1J=j
f:chf	>OVPBV
f:chi	bDZIY5
f:chiamate	9E_JDF
f:child	OC3DEo
f:child's	fIIOA@
f:chiusa	TK<:8d
f:chiuso	>H>>[T
f:chiusura	hIFGI?
f:choose	5:rFI:
f:christma	)G=I/~
f:church	MOFOGb
f:chèque	h2a<b)
f:chère	<B7H:r
f:ci	ETX'^H
f:ciao	L@7;3p
f:cierra	dI=E=N
f:cinco	8XVFUI
f:cita	9DIG.p
f:city	^N[MJ<
f:claim	I@WF&_
f:claimant	FNFNJa
f:clas	V5a<WA
f:class	ZJXI;F
f:clean	KGHJ;_
f:clear	E<^CVJ
f:clerk	UE:K:b
f:client	F?KGAh
f:cliente	%aF=.Z
f:clinic	QB3BMa
f:clos	H8KNGa
f:close	T[OE4L
f:club	RA?EJ_
f:cláusula	:YdCA<
f:cm	AIBH8m
f:co	aDTECD
f:coach	,F5HLh
f:cobertura	Y^QD<@
f:cobra	BC;JDm
f:cobranza	]H8C8a
f:cod	DL;NJi
f:code	bNGUV:
f:coffee	>DOJaI
f:coin	SZHK>S
f:cold	aL9IWR
f:colin	TKAK@X
f:collect	)OWAHb
f:collecte	<L@FaZ
f:collection	NJaI@N
f:college	DLaK=K
f:comedor	:E4K3y
f:coming	C>Aa^K
f:comité	=EXG[G
f:comme	Q9eD?C
f:comment	EJ;JfA
f:committee	HEA?aR
f:communication	q?7F@1
f:como	?OaW)J
f:complaint	KN;LJg
f:complete	FLbL@E
f:compost	JK<AEb
f:compte	OR=0J^
f:compter	DLJNLa
f:computer	ANdHD?
f:comune	QXE9:a
f:comunidad	k63GZE
f:concern	IH7LCf
f:concerne	DLENIg
f:concert	ZDRH5S
f:concession	98QJ=j
f:concessione	DL5N?e
f:condition	3<aAGW
f:condizioni	Z>1XHW
f:condominio	i>DIA9
f:confirm	7H=L?u
f:confirmation	BH=KAk
f:conforme	:WQF6^
f:conformément	[ZKFI@
f:congé	;EjGBH
f:consulta	<YUG0Y
f:consumi	IN@MAf
f:consumo	7X;IaM
f:consumption	HNHOJc
f:contact	<@;EV_
f:container	fJAG=P
f:contant	<I@HMj
f:contanti	CIU>:]
f:contatore	TL8KCd
f:continu	BKDHEc
f:continue	(Zdc5:
f:conto	Go6V1G
f:contrario	nEFCK/
f:contrat	WL0CT^
f:contrato	ZHP:4U
f:contratto	AW:U4h
f:contribution	0JENaV
f:contrôle	<H=F?o
f:convient	AFaJEI
f:copi	NDQI4a
f:copia	7TiGM;
f:copie	[G;L]D
f:copy	SRMB,Y
f:cordial	5Z8BVY
f:cordiale	@@AZTN
f:cordiali	4>UaXC
f:cordialmente	?<6D<v
f:corner	@MYL8W
f:correo	:XU]7J
f:corso	3ND?7i
f:corte	a=XKHA
f:cosa	4VUTY@
f:costo	8DO=<h
f:costume	dI;G@U
f:cotisation	-:aa7I
f:could	P>QEWM
f:council	0BYH6c
f:count	UZSR:E
f:counter	ZX?EaA
f:country	AGaD@N
f:county	>GPJ=a
f:coupon	bJ?LBY
f:cour	UXF^N=
f:course	ZG[G+G
f:court	YDDC.]
f:cover	aDa;+I
f:coverage	IDZD:T
f:credit	0?GEQq
f:credito	Xa<L@M
f:cross	SDGF9a
f:crown	[EaFT>
f:cualquier	SWB>:R
f:cuatro	7JNEaO
f:cubre	9CYB8W
f:cuenta	Z[=6)P
f:cuota	IYI.aI
f:cupo	PVTVH=
f:current	,_MRBR
f:curso	=aCMHK
f:customer	T?TA0T
f:cut	4EVG9a
f:côté	L?NS8T
f:d	C4F9%s
f:d'année	ACX=^G
f:d'assurance	VY@JFI
f:d'avance	EK_G=P
f:d'ici	0=K:Ma
f:d'un	S;a>c9
f:d'une	TFS@9S
f:d'été	MMJMc>
f:d'être	?G>I:m
f:da	LClCM;
f:daar	==U?2e
f:daarna	H.PU[J
f:daarvoor	HWdLB8
f:dabei	aF@_:I
f:dafür	WUH<?S
f:dag	5<JCFd
f:dagen	*WO7LX
f:dahin	h@MLAA
f:daily	^HeJG4
f:dal	@XKW;S
f:dalla	O?Ea5Q
f:dalle	WC9K3i
f:dan	Z'uOT#
f:danach	UEa_.>
f:dank	g.-D=Q
f:danke	LIQE3]
f:danken	]b;L?B
f:dankend	<@CI=k
f:dann	F6mX84
f:dans	XOZQ'H
f:das	PH[R9I
f:dass	aA=CB^
f:dat	TEML;X
f:data	LSI]8M
f:date	V<MIRR
f:dated	JJ/F<p
f:dati	9JACbV
f:dato	PEVH8T
f:datum	@JeGCE
f:day	WB_LQ?
f:days	IQX^*N
f:deal	BL8MBn
f:dear	%92?_a
f:death	AJ8NIo
f:debe	8;>UaN
f:debit	2w%P0Y
f:debt	qK6J79
f:december	dCEFIC
f:declan	aC;<:[
f:decorso	OG_?=:
f:deduct	<K9KIm
f:deductible	>J^LIJ
f:deduction	EC:LKi
f:default	hHDMN:
f:dei	CD5_H]
f:dein	7ZMA5a
f:deine	:F?JMf
f:deinen	gD@JI=
f:dejar	BHUaV8
f:deje	W]5CWA
f:del	aJ@I9Y
f:delay	SI=J3f
f:delen	VF>HVL
f:delinquent	pHMMN1
f:deliver	JV+L?o
f:delivery	SF2KJZ
f:delle	2;M:Uh
f:dello	WB8HSU
f:delà	aD]Q5:
f:dem	MIO>LW
f:demande	@=USQL
f:demander	FGKF6a
f:demandé	FAB8Ya
f:demeure	NB=IF^
f:denken	7]AN<W
f:dentro	=H:XWS
f:departamento	DMAFgA
f:departure	;F;LcF
f:deposit	/;?>Ui
f:deposito	ZBSI=H
f:depot	UHBFd=
f:depui	QVKH<U
f:dernier	RHaBC?
f:derrama	Ta:H<>
f:des	:FATiR
f:descuento	HJGIDc
f:desde	P3]T&N
f:desea	=L:[VU
f:desk	LSjU,<
f:despué	STa[P,
f:detail	a@eFL<
f:deux	ZLb6<A
f:deve	)W>RP[
f:devengado	HN=NFl
f:devez	@FBLaO
f:devi	9AYV:Q
f:devolución	Q3cJFG
f:devuelto	AAHMLi
f:deze	>8T_RL
f:di	8VV5[T
f:dica	GEXM=R
f:dice	L<aO;K
f:dicembre	9CaMF_
f:dicha	GGHMJc
f:dicht	GF7EXZ
f:diciembre	h82G=K
f:didn't	@EBM@m
f:die	GNmG;I
f:dieci	GJ?G?l
f:diese	^TIA@L
f:diesem	a>ZBV;
f:dieser	QJ2X?Y
f:diez	GI[H@P
f:diffida	DIALDg
f:diga	7aUD]:
f:dikke	BB<DUX
f:dinner	3FSJaB
f:dios	VC=GBa
f:dir	FJTJ:^
f:dire	=XR^-T
f:dirección	BAaI?R
f:direct	:r&Q4Z
f:direction	IKGFDa
f:diretto	Gc.ACV
f:discharg	[K<EGP
f:discharge	IM?OGh
f:discount	;Y>I[T
f:disdetta	8LWMNL
f:display	;?qIE8
f:disregard	AN7MLn
f:distinti	TMd:F9
f:district	DIEI>f
f:dit	LY)95b
f:dite	GaVL>J
f:diversion	GL:JNa
f:dix	XDNF<S
f:do	)PJSQa
f:doce	CJc]?9
f:doch	9a_=Y4
f:dock	GNGN@d
f:doctor	OEpI8>
f:documento	dJFKDF
f:dodici	@FG]VB
f:doen	0PTA=a
f:does	D:gc0D
f:doesn't	O=FRE_
f:doet	[>_CV9
f:dog	=HbJ[?
f:dogs	6MGL_L
f:doing	>KWL[H
f:dollar	DS6MDa
f:domiciliación	Vh5AH8
f:domiciliado	DkEGB5
f:domiciliation	;[XA?L
f:domicilio	FAR]<J
f:domiciliër	AZ4U:W
f:don	_DRG^4
f:don't	GKhUP7
f:donc	K>;C>o
f:donderdag	FLBI6j
f:done	F@BSbO
f:donne	TH^J<J
f:donné	CGiBH@
f:door	7aET=U
f:dopo	M7]i83
f:dos	9C[L]S
f:dose	8FCIUZ
f:dossier	U9@A6d
f:dott	QE6J6l
f:dovuto	2^,Z6[
f:down	3^aCNR
f:dr	/D1C-~
f:draft	_aDNE>
f:drei	S:aaQ7
f:drie	3NZ7)a
f:drink	BJAHTa
f:drip	>LEMGh
f:driv	V<bG3A
f:drive	OEfEMB
f:driver	eC1FQP
f:droit	CRBKHb
f:drop	N?9EXX
f:du	>N_FKM
f:due	]<AUMP
f:dues	UK=NB_
f:dura	6Z7@aT
f:duración	@FOI8g
f:durante	@DL^CL
f:durata	[B%<?n
f:durch	U?FLJO
f:during	;ME[Ba
f:durée	>CVCRN
f:dus	39>=Z_
f:duurt	^T9@JK
f:dwell	JMaKKB
f:dès	R;GU[B
f:débit	:fKLE8
f:débito	HYa>W9
f:défaut	eB]a:4
f:déjà	eLDC?@
f:délai	Q;RYZ8
f:démarche	?@@IIk
f:départ	BYXD:O
f:dépôt	IIIKGa
f:día	F>TOMU
f:días	*JTVTQ
f:dû	48UHGj
f:dürfen	@KEKHf
f:e	T=MMYG
f:each	bER9a@
f:earlier	4GsF8=
f:early	795aRa
f:earning	KO@NNa
f:easter	<RhD.N
f:easy	ILUDf9
f:eat	>FaK0J
f:education	@KRMCY
f:een	@VI]2Z
f:eens	FT<:YY
f:eerder	<Aa;BR
f:eerste	]>PS-L
f:efectivo	T?<KB^
f:efecto	YK?^CA
f:eft	_F?KEI
f:eigen	:URHXM
f:eight	8]SI[@
f:ein	PD^^7D
f:eind	JMFNCf
f:einddatum	EG>G7p
f:einde	YD5G3]
f:eindigt	ZD=HYJ
f:eine	Y9e1.I
f:einen	Y5LKCN
f:einer	T>T?SM
f:einfach	=DZaX7
f:eingegangen	aF6L9Q
f:einmal	M@aWCC
f:eintritt	IK<MEk
f:electricity	VD[J?G
f:eleven	=K[A4Z
f:elke	PYTI[@
f:ella	7BZGLW
f:elle	FLFW0c
f:else	:MPUTP
f:eltern	AC3EbL
f:email	%QBQQc
f:emergency	<NEN[M
f:employee	EL7MJj
f:employer	=IPJFa
f:employment	?M^HAN
f:empty	4KkLQ=
f:en	M^]@T;
f:enclos	F=^M2Y
f:encore	DFIJ@d
f:end	FOQ@3a
f:ende	6@GaMP
f:ended	<Ia[W=
f:endet	3m=4FV
f:ending	9_QWTI
f:ends	];A:eD
f:energia	AJ6MCr
f:energy	MIBDQa
f:enero	/D,<4{
f:enfant	MG3YWM
f:engineer	0=SDTQ
f:enjoy	EHE[c9
f:enough	UaUI<6
f:enroll	^A8JDf
f:enrolment	eF=IAB
f:ensuite	P<~=9"
f:enter	;LIL>k
f:entfällt	b?RE8[
f:entiende	?HU^AC
f:entonc	39g=0S
f:entra	9CFIGj
f:entre	6?_DIR
f:entrega	;H[A8Z
f:entri	MIbG_/
f:entry	1EUHVT
f:entrée	@N8IDi
f:envelope	LH:GQa
f:environ	fE>I>?
f:equipo	<BJ8O^
f:era	PFNH@W
f:eras	FLmG87
f:erhalten	2JQDMh
f:erhöht	LEIGFa
f:erledigt	<K@HbE
f:erop	WAHb9@
f:erste	aCME:P
f:ervoor	?EFF@b
f:erwachsene	=TSJ8_
f:es	GUK"V[
f:esa	@d_YL4
f:escrito	:aND=W
f:ese	:)qFN?
f:esos	3Z1>_X
f:essere	2UHDm<
f:est	AJQaKN
f:esta	>GZHBa
f:este	UaAc1A
f:estimado	NCJE?a
f:está	aZB=5H
f:et	]MRT4L
f:eur	]6J:BP
f:euro	O@PW<U
f:even	N(VVDQ
f:ever	@KAGQd
f:every	U<T8f>
f:everybody	SW5FIS
f:everyone	5^SEOT
f:everyth	[H=APV
f:exam	aH2KTA
f:examen	MI^E:G
f:examination	]H;F4P
f:example	D<PD1[
f:exces	?KYMFP
f:exchange	8IaJ@V
f:excl	LMiM@C
f:exigible	;MHMMj
f:expect	3DDLHn
f:expir	LP7DeR
f:expire	K]WI7H
f:expiry	7GLHCk
f:explain	ANFJCg
f:extend	9G^<7P
f:extra	QRUD8S
f:extract	Ea=LQU
f:f	P;C?cH
f:fa	?@b>Y>
f:factura	S2A>UZ
f:factuur	LAOF9]
f:fahrt	YH?J:a
f:fail	eIQI=C
f:fair	CMT[:a
f:faire	.aL@@R
f:fait	f7]=X6
f:fall	^KG3]C
f:fallen	[H9BFa
f:fam	HJCNFc
f:famiglia	@HaFX?
f:famili	hH^EM/
f:familie	=H<LDl
f:family	3B>IjA
f:fancy	Y>_K@@
f:far	UH;L@d
f:fare	6]DP=a
f:faschingsdienstag	HLAKJb
f:fase	IMIOJb
f:fast	:K[GQR
f:fattura	T-S98Y
f:fatture	PD=E_J
f:fault	CJML?a
f:faut	AJYKbA
f:favor	e82BdC
f:favore	?I@Y]F
f:febbraio	aCFC<J
f:febrero	R>VEER
f:februar	@FOd9K
f:fecha	OQNa3D
f:fee	QG9ORW
f:fees	S>AOHZ
f:feet	:K[H]D
f:feliz	@B>EbH
f:female	>MDNIh
f:fermo	]JYC@E
f:fermé	9IY>aF
f:fermée	FKDK@a
f:fest	HF5JCm
f:feste	=ZKJSO
f:fetch	?HZN?S
f:fibra	=]aK@A
f:fibre	>KDAYd
f:field	GHFL?d
f:figura	GKC@Ff
f:figure	PM<^AM
f:file	XUXAY7
f:fill	&DaB?i
f:fin	Q?O:,c
f:finale	M;?JDa
f:finance	a@VI;B
f:finca	U_AKa:
f:find	@CGISc
f:fine	^=DM7Z
f:finger	Ca=NCV
f:finish	_@eF2:
f:fino	9CaOWI
f:firm	SMWL_;
f:firma	?aWI^<
f:first	^7eAS8
f:fissata	EX[NF:
f:fit	bK=I@M
f:five	MY[@a8
f:fix	_D5M8R
f:fixed	2Z8G9h
f:flat	LF1IkB
f:flight	aGLHX@
f:floor	<GLLYR
f:flower	?L@K8n
f:fois	^TJ<WA
f:folk	NND]?P
f:follow	l=TBN:
f:fond	XHDF7a
f:food	h@?@W4
f:for	?MJ]aG
f:force	TV7J9N
f:forfait	aDiIB4
f:forget	=L^EEK
f:form	<@S;U^
f:forma	;j8JCM
f:formule	CB9GWb
f:fort	@P^BFL
f:fortnight	>MVNAZ
f:forty	:MTJ4c
f:forward	:I?MDo
f:foto	QVJ:XI
f:found	DCaH:M
f:four	[ARBS@
f:fr	=SXN]A
f:frai	@/TD^Q
f:frame	;ImDY3
f:frau	KF0H=p
f:free	A0NKK_
f:frei	@GaD4b
f:freitag	:DTEc@
f:fresh	6IaKEa
f:freundliche	WDZPT@
f:freundlichen	8_<P5^
f:fri	<D2FU_
f:friday	o@AC7D
f:fridge	=LBN?h
f:friend	=I_M?T
f:frist	5<^KXI
f:from	?AJMTa
f:front	IScW1A
f:ft	SH@L<_
f:fuel	?HaK>Q
f:full	./QFTf
f:función	EF?IWT
f:further	Y8@R3]
f:fällig	X>.F=a
f:fälligkeitstag	EKLLIb
f:fête	>[XJ7I
f:für	GU]YP;
f:g	/DYG2a
f:gaan	?BcU7J
f:gaat	WTN2'X
f:galette	^F7a3N
f:game	SKYK3O
f:gap	JNlOM4
f:garage	aB5CER
f:garanti	VS6T[Q
f:garantie	J8F>1l
f:garantía	KSW9d>
f:garanzia	GG7E9i
f:garden	^P;G@K
f:garder	@8bB8J
f:gas	Hb@VOG
f:gasto	D0YG^L
f:gate	YP^BT>
f:gave	?]AHEa
f:gb	>Sm??<
f:ge	CGVY5Q
f:geachte	CJALEl
f:geben	]9.FM^
f:gebruik	]H@D?]
f:gebühr	/>h<S<
f:geehrte	DH@KCi
f:geehrter	BI?KFg
f:geen	8YaNMG
f:gefragt	DG?J?k
f:gehen	MK7X@e
f:geht	fIM.SB
f:gekündigt	CAa6BJ
f:geld	K<+@Wa
f:geldt	^R]S84
f:gemeinde	FLALFa
f:general	8IV<@]
f:gent	[F8=XG
f:gentile	(R9;Tq
f:genügt	@C[YU@
f:gern	HCeADG
f:gesamt	BLDNKe
f:gesamtbetrag	q74KC1
f:geschlossen	RN6X/[
f:gesloten	WXRa88
f:gesperrt	?KED6d
f:get	AE]B7a
f:gets	IBQDhA
f:gewohnt	AF;LAj
f:gewoon	<BaW6H
f:geworden	KNDMHa
f:giada	JLCM=h
f:gift	2CUH9a
f:gilt	<B<b.a
f:giorno	-3hA2X
f:giovedì	4[VD6]
f:give	/Y_@6X
f:given	LDbY1A
f:giving	8[KIZH
f:già	J<_:_<
f:glas	]HdLZ0
f:gli	P>CZNR
f:glov	CMCKbB
f:go	_K[1AE
f:god	:JHKFi
f:goed	<W4D<c
f:goes	X.QRRI
f:going	H=c?NK
f:gold	>ZA^BK
f:gone	8^O]BH
f:got	VD_GT>
f:graag	:ZdH2E
f:grab	9@]=7S
f:grace	g9GFB;
f:gracia	j>FF+L
f:grant	MFGD/j
f:grati	%3WU^K
f:gratuita	^J9Gl4
f:gratuite	HKSGd>
f:gratuitement	JV=G[K
f:gratuito	7EWJ:^
f:grazie	i21?LP
f:green	e=Aa+M
f:groet	FTT]0Q
f:groeten	3=GX)h
f:groetj	ZZXOB?
f:gros	HG&^4k
f:ground	;KaL<[
f:group	@L=LTa
f:grund	UKMF5e
f:grupo	I@PCaG
f:gruß	[?S<W@
f:grüsse	XF[P;F
f:grüße	)SSIbC
f:grüßen	7_<O=a
f:gst	GM=M8n
f:gto	=F=MBm
f:guarante	IZ^IN7
f:guarantee	7DHG;l
f:guard	ZL?JFP
f:guardamo	BIADaF
f:guest	<c8Ha>
f:gut	<GQ?Q[
f:gute	aEAT2U
f:guten	?D5G<p
f:générale	cJDKD@
f:gültig	DCbE:I
f:ha	VY?>1a
f:haar	HKBKd@
f:haben	CCEM,j
f:haber	FC^=l.
f:hace	XBFc;C
f:hacer	E];:1a
f:hacerlo	]IL@_0
f:had	1U,@^a
f:haga	]L]F>@
f:hai	FcXKA?
f:hairdresser	cMEJCF
f:half	KGK@dI
f:hall	TB+AaU
f:halle	Ga:KET
f:hallo	9G.I:v
f:hand	^9c<DC
f:handset	@KPHGa
f:happen	DQcE;I
f:happy	%MVXCb
f:hard	mG4Z97
f:hartelijke	1Ac_,:
f:has	I[RP>O
f:hast	<V;H;j
f:hasta	.SODYV
f:hat	]C"PVZ
f:haus	=HSG8g
f:hausrat	>aELHO
f:haven't	ZD0EU^
f:having	BJENEe
f:hay	L9?aQR
f:he'll	3D?IRg
f:he's	1I]H:b
f:head	WJPI2_
f:health	N6PDLX
f:hear	FPA]cA
f:heard	]FIG@S
f:heat	HB0H]Y
f:hebben	=A8FYX
f:hebt	)[QRaE
f:heeft	S3+;-w
f:heer	>E5H;t
f:held	FRh=V8
f:hele	XF7Z4W
f:helft	?]FMHN
f:hello	HD]D2L
f:hem	/@_6c?
f:hemo	4TM:XV
f:her	IBS=]K
f:herau	GKFJDa
f:here	S<O<RO
f:herr	MAN@/^
f:herzlich	7E9@[^
f:herzliche	3<P?cD
f:het	SNK9AZ
f:heur	aE8E?Q
f:heure	YI:Bi4
f:heute	FKX=>a
f:hi	49+=hA
f:hier	@MZC<X
f:hieronder	;L^H+a
f:hiervoor	a?aJC=
f:hij	9YZ^I=
f:hill	XMCH;Z
f:him	ZG:Fp6
f:hinter	@GaEQJ
f:hire	3HUIVR
f:ho	R<VEYC
f:hochachtungsvoll	VJ@FVO
f:hoeft	9T5.8n
f:hola	AF5H9r
f:hold	TSL>KO
f:holiday	Ab>@NX
f:home	L7F9[T
f:hon	hGXHL3
f:honorair	@Y=I>a
f:hope	9LYa<[
f:hora	"^A5k7
f:horen	EJ[U9E
f:hors	EIBNNe
f:houden	-ZU]1M
f:hour	DIGCGd
f:hous	;JYMCV
f:house	LRLD-]
f:how	5a6GNS
f:hoy	DI<JGf
f:hr	-Z[H<_
f:hrs	7H7KAv
f:hs	>FMYDW
f:hu	aI<J<U
f:hurry	bM@NJB
f:hut	CJDJbF
f:huur	P@J@UW
f:huurder	IGWK^;
f:hängt	<IUI@a
f:höhe	BHEJ<l
f:hören	GXNaC8
f:i'd	XFUF>J
f:i'll	ME4CRh
f:i'm	-E[Y<f
f:i've	LEYEc;
f:iban	ag>B:/
f:ich	KLS3*a
f:id	>[X>WB
f:identification	=MdKLB
f:iemand	@KZ>TP
f:if	mQWOM,
f:igiene	EX;aBS
f:igual	6V[><O
f:ihn	CBa:NG
f:ihre	SS?C:a
f:ihrem	;W=K?g
f:ihren	cB[9<G
f:ihrer	2XYE8Y
f:ii	MZ>NKO
f:ik	X>@RJP
f:ils	TKWL^=
f:im	=SZMKN
f:immer	>DTB;c
f:importe	+<CV@j
f:importo	>O+H2r
f:in	RTWJ^:
f:incasso	5k(>:Q
f:includ	Q[kDH6
f:incluido	?Ha_E?
f:income	UI2F6g
f:increase	;ECNLj
f:indeterminato	IMBKKb
f:info	QcNA9/
f:information	.=+E.~
f:ingreso	a+bE8E
f:innerhalb	P@2@Sa
f:innert	J[=Ea=
f:inscription	JLBMbB
f:inside	DMbKBB
f:inspect	EJXA;_
f:inspection	aITIHH
f:inspector	=KeH:H
f:installation	BEAF<g
f:installment	hIKML@
f:instalment	a4<E@S
f:instead	<Hb<2^
f:instruction	3DPJ>c
f:insurance	/VdE[C
f:insurer	?D^J?P
f:intende	]>S>9J
f:interdit	COKOLa
f:interes	a?fF<6
f:interest	o8[V(3
f:internet	O<XGXJ
f:into	)<WZ4[
f:intérêt	C@dZ>9
f:invece	<SE[ZH
f:invito	LKEOKa
f:invoice	BWDIFa
f:iron	;IBNGk
f:is	BJaISN
f:iscritto	IBaa0B
f:isn't	a>0=CT
f:issu	QAME/a
f:issue	4E]a6O
f:ist	FINcPD
f:it	>L]MBX
f:it'll	f@QKB=
f:it's	TI_aG:
f:item	;THFP[
f:its	/XBT0m
f:itself	Z6MB/U
f:iva	ALj7W>
f:j	^<]E9D
f:j'ai	FLLNKa
f:ja	B@f?.C
f:jaar	NIBY=]
f:jahr	AE[W<K
f:jahre	IAL@1f
f:jahren	9D@]LT
f:jan	DZ<H:]
f:january	GBUH>a
f:je	SWZD4M
f:jean	PIGG>^
f:jeden	JG^De:
f:jeder	hG@?P:
f:jetzt	Y<Q61U
f:jeweil	:[T>CP
f:jij	ACAL?n
f:join	7IAE9o
f:joint	fRXGB6
f:jour	GB7QPd
f:journalier	MOBONa
f:jullie	W@M?_A
f:junta	a:>E8W
f:jusqu'à	7JCe=F
f:just	HWbLL<
f:k	0OXD@_
f:kaart	C:XI>U
f:kaffee	KOKOa@
f:kalender	AKJOIf
f:kann	R<X<<T
f:kannst	>HELMf
f:kantoor	DZOZV9
f:karte	9QoX2@
f:kassenzeichen	[E;K?P
f:katja	ELGNj6
f:kaution	LEaM;J
f:keep	?MrJJ:
f:keer	Q>PGIW
f:kein	c)X>Z<
f:keine	HQTU;P
f:kenmerk	AG>L;s
f:kept	<C_Cb7
f:kettle	8JXK6]
f:key	eHGH@M
f:kg	+9iAKG
f:kids	?KLM>d
f:kindly	=VT[cC
f:kit	aX7I3H
f:kitchen	YEaFJ>
f:kl	FHAM9n
f:klaar	5]1UUL
f:klant	?]9HCU
f:klantnummer	<F:I:r
f:klein	NB:I]L
f:km	.8R>k=
f:know	U6TPNL
f:koffie	?EbCEN
f:kom	eK=LB@
f:komen	OZd@V2
f:kommen	9C1iZ<
f:komt	V>FCbC
f:konto	RV-C2Y
f:kost	aC-KbE
f:kosten	Z7M<9S
f:kostet	/MF>7o
f:kr	j+(;'?
f:krijgt	3RPUSN
f:ksh	gCKH6C
f:kunnen	bGZ@C=
f:kunt	F5QRXP
f:kus	BK=E^L
f:kwh	ZASE,K
f:können	HPY8aF
f:küche	a9:F1S
f:kündigen	gKY82=
f:kündigung	7^LS-W
f:kündigungsfrist	FIp;F1
f:kč	^<9>2I
f:l	NS.D2c
f:l'abbonamento	=>a<SF
f:l'année	=K<c2[
f:l'importo	;cDMKF
f:l'occasione	=a4=ZP
f:l'ordre	bIGJa:
f:laat	><Yb.K
f:laatste	HYDB-Z
f:labor	[I<LBX
f:labour	?D]G=P
f:lads	XICL=O
f:lag	CKHNGc
f:lamb	_JPN@G
f:lamp	C_?J>U
f:land	aB@D[D
f:landlord	>FYB1[
f:lane	S?8IRZ
f:lang	_W@?LL
f:laps	gCEBP9
f:large	?H=GYa
f:las	2a^Dk2
f:last	b<JOa<
f:lastschrift	+rAKEG
f:late	[0"SbE
f:laten	7VXF]H
f:later	LJic:8
f:latest	)F2Jb]
f:laufende	?V7HDc
f:laufzeit	CDE@8i
f:laufzeitende	MOcIL?
f:lavoro	j?ELE:
f:le	Q@UPKP
f:lead	gOLLN<
f:leaflet	ONAJ>b
f:leak	:LaNGS
f:lease	R?PE6V
f:least	CRNJ@Y
f:leav	?=H?P^
f:lectura	EJGLCl
f:left	JKDE<d
f:legal	LKBIDa
f:legen	9Fad8>
f:lei	=DeGIM
f:leider	^Bn651
f:leistung	JJBKHd
f:lens	AHGIDd
f:les	]>8RHU
f:less	2;dG>W
f:let	0F_I]M
f:letter	M8:9Xc
f:lettura	GKGKAe
f:letzte	X?GH9T
f:letzter	8ZCI5b
f:level	>K?N@j
f:lever	CCaKAG
f:li	?F9IRa
f:library	<I8DSk
f:libre	=Ja9UM
f:libro	.@XSSW
f:licence	fAA9OO
f:lid	>QGY:Z
f:liebe	/<ISTU
f:lieber	>T8Y9^
f:lief	@I>IKf
f:lieferung	:F7D4r
f:liegt	cFG@GO
f:lieu	WE<C4d
f:liever	a[E:V@
f:lift	WT,D,b
f:light	6H6a=h
f:ligne	P>U:LW
f:lim	EICKEc
f:limit	aH6Z=[
f:line	L6/AGo
f:lisbon	<D4KeE
f:list	VUa=KE
f:lista	aJa@Z<
f:liste	@BOTTM
f:listino	fKaKG5
f:little	CJ6L^Q
f:live	:CWJ;^
f:llega	UA9J8e
f:lo	TW_8S:
f:loan	2>UFeA
f:local	YH=I[?
f:location	;E68[h
f:locker	;>]X:V
f:lodg	fFQJ7I
f:loft	JOHO?d
f:london	=D<Lj9
f:longer	R7]RKG
f:look	0QbMAS
f:loopt	*XASNT
f:lordo	?D[HFO
f:los	QCZbP9
f:lose	CJQLk2
f:lost	P?RVEO
f:lot	FCSPd<
f:lower	bCNHb4
f:loyer	AHoA;8
f:ltd	AHaJDN
f:luca	DHNJ9h
f:luego	TEXg5.
f:lugar	gFYGA5
f:lui	YDH@YE
f:lun	FMBJFd
f:lunch	/CIAiZ
f:lundi	>J@AaI
f:lune	Q=5F8i
f:läuft	;JCa+a
f:lì	^NDJ5[
f:línea	METa:I
f:m	BEYC:^
f:ma	S8P7]D
f:maak	FCPKc@
f:maand	:R[^9E
f:maanden	@PlI1A
f:maar	_@VALG
f:maart	VKTJ>X
f:machen	HaTFV?
f:machine	;FFKCh
f:madame	#;)?F{
f:made	L4T?>a
f:mahnkosten	6IEDFo
f:mahnung	>B:J@p
f:mail	QTa>AG
f:main	KHE>>k
f:maintain	_c@MF3
f:maintenant	OCBCbB
f:mairie	aHbI@;
f:maken	Oa<BNI
f:maker	IMCKKa
f:making	AKbMBC
f:mal	k:N<:<
f:male	>IBGEe
f:man	=I6YU]
f:manage	]E>MFP
f:management	J^@NIM
f:manager	;McJ7R
f:mancanza	WKT_>6
f:mandat	OZ+A7T
f:mando	>B<_CT
f:mantenimiento	=BjHCK
f:many	/JhJZJ
f:march	;JfI^8
f:marcu	NI2I?h
f:mardi	@ZYKBK
f:mark	Q[3KUL
f:mart	;HBNEm
f:martedì	W@aC9F
f:marzo	];c7O>
f:mat	P<DIF^
f:match	@EVH<a
f:materia	ILBNFg
f:material	FMJOMa
f:maternity	?L^LHH
f:matrícula	XK6A?c
f:matter	SM:IUT
f:may	W<XEJL
f:me	[4J.LX
f:mean	[HfSX.
f:mededel	jHA@F:
f:mediante	@D?H]S
f:medical	;<j;)b
f:medico	EFLG<b
f:mee	B4ZNt(
f:meer	PWa75R
f:meet	W=BGHY
f:mehr	,@YLA[
f:meilleur	E@=HDj
f:melden	ADG?Va
f:member	aARaH@
f:membership	/>DeWN
f:memorial	aBILAI
f:meneer	;C3JAs
f:meno	[XFA@P
f:mensile	09mHEV
f:mensual	<Ccaa0
f:mensualité	?P@XCZ
f:mention	@Fd[A=
f:menu	^E?KLK
f:merci	]%97N]
f:mercoledì	BBAX8d
f:mercredi	GK^J<J
f:mes	]JZ2HH
f:mese	LBa]B>
f:mesi	U*7a?_
f:message	H^?GBO
f:met	"dL=L[
f:method	%zJI:7
f:metton	IHIOLc
f:metà	=E:a=U
f:mevrouw	=C/I<}
f:mi	iP8)FV
f:mid	8LHMIf
f:midnight	QE+H+s
f:miete	P;.<^Q
f:mietzin	KMdKCB
f:migliori	>J;FdE
f:mijn	]=T?5R
f:mile	0?^HKK
f:mileage	BKIOLe
f:milk	]K@F7W
f:min	P>UJ>T
f:mind	aSGE?H
f:mindesten	AGPJcC
f:mine	?L=L5n
f:minut	BB<CbQ
f:minute	ANKN2o
f:mir	PJb?DH
f:mise	aS8?@G
f:miss	eR^JW/
f:misschien	INGJ:g
f:mit	TaU<4R
f:mitbringen	>F5K_K
f:mitteilung	>>HNKl
f:mme	W>,EKb
f:modalità	gV3HE2
f:mode	0oBW=A
f:modem	6E7MKt
f:moet	[:[=PI
f:moeten	_HUKL?
f:mogen	<EU>_@
f:moin	a7MAa?
f:moira	FN@ObD
f:mois	GOfY1@
f:moitié	UG9Y;W
f:moment	EBST7V
f:momento	ACfGBD
f:mon	NR0=aO
f:monat	VCfH6>
f:monate	:GNVCX
f:monatlich	BEP9F]
f:monday	JB;F5h
f:monitor	JOIOJb
f:monsieur	3X=<Ec
f:montant	T;;?6d
f:month	_VMK:M
f:month's	HM@L[Y
f:monthly	8MZD;U
f:more	IPR:=X
f:morn	QH>CLY
f:morning	eLAKF@
f:most	5JdJ6N
f:mot	aFYI5D
f:motivo	/KGC=o
f:motor	DETK@[
f:move	0A_FIU
f:moved	RX4EOY
f:mr	L;:?@p
f:mrs	eA)B&a
f:ms	4G5IPt
f:much	,a:JEe
f:multa	XG4G@a
f:muss	7WQ>aE
f:must	CMaLa>
f:mutuelle	G@:JFm
f:muy	D9W>MU
f:mwst	8^MC7R
f:my	B>c9=V
f:más	4bOUSF
f:même	FM]_G?
f:mí	e8PEGE
f:móvil	CGQMaE
f:möchten	EIk>7>
f:möglich	^WYS11
f:müssen	NVGW;S
f:n	@0e3<R
f:n'a	6LYS8V
f:n'avez	EPJA<Y
f:n'est	RO;FH_
f:na	-b7cER
f:naar	^_P7O>
f:nach	2NCPAm
f:nachtvissen	HAbMKB
f:nada	"gWT#O
f:nadie	4:[DLZ
f:name	IK9K^W
f:named	?I7J>q
f:namen	XG?GAZ
f:navidad	Z@<H6a
f:nd	WW>I9K
f:near	8NNNEi
f:necesita	2?a9RI
f:need	6>RPIb
f:needn't	2P5KFn
f:neem	FKELl:
f:neige	UJ9JFd
f:neighbour	?COI>c
f:neither	mI=L8?
f:nel	NTIV4T
f:nella	^C>_1G
f:nessun	=CMH]T
f:nessuno	<G?@Nb
f:net	9I1KHw
f:netto	WFPG>P
f:neu	ZZZ>3C
f:neuen	1ULh0C
f:neuer	CBgHAG
f:never	FANH=a
f:new	:GXVBW
f:ni	BVsI40
f:nicht	S[XI;F
f:niemand	W@H<]>
f:niente	(3Q3'u
f:nieuw	77]7Ra
f:night	W<POYC
f:niks	M?UHYJ
f:nil	83QJAm
f:nine	ERAF>a
f:ninguna	>AMDCc
f:ningún	IHHJCc
f:no	GMZS4V
f:nobody	PEaG@K
f:noch	FMRR'^
f:nodig	4ZODRM
f:nog	H<VaJL
f:noi	QWS9PK
f:noleggio	@F9GY]
f:non	E:aEGU
f:none	3A,IjU
f:noon	K=eC;I
f:nor	eI=J8L
f:normal	K@FF<j
f:normalidad	LLALGe
f:nos	Q3RaHO
f:nota	:;.F1y
f:note	GXFX1S
f:noth	"MRX?k
f:notre	?cMG[8
f:nous	5TVAXO
f:nouveau	=EiT94
f:nouvell	9XKbN<
f:nouvelle	<=dGBF
f:november	ZDXC=J
f:novembre	/<?J_]
f:now	7T^AA[
f:nr	R=#DNd
f:nu	c?FD=P
f:nuestra	>BMV=[
f:nuestro	PO7F:c
f:nueva	J6-Hag
f:nuevo	USE7[Q
f:nulla	)SYR3g
f:number	gHYAB>
f:numero	<DP?ZT
f:numéro	KC]Z:A
f:nuovo	=CDC1p
f:nur	JFHT@]
f:nuts	BMHGcG
f:nächste	M9:],c
f:o	gI@D.P
f:objection	]NaLM7
f:objet	?G8J<x
f:obligatoire	9EhAa5
f:october	IM?KYX
f:oder	cC^_D)
f:off	LJdl%=
f:offen	R@Q?7Y
f:offence	2HVI[N
f:offer	VDE@RR
f:office	FVN?OU
f:officer	@K;XRX
f:oficina	JGGP3b
f:oggetto	?B.H5s
f:ogni	6Rb?WD
f:ohne	k.UM3G
f:ok	_W5I:I
f:okafor	IMANLd
f:oktober	JNbWK=
f:old	[>d>@D
f:oltre	:APTWN
f:om	R9J6aJ
f:omschrijv	FLENHb
f:once	a/Rdc(
f:onderhoud	OW;I@U
f:onderwerp	HI=KCn
f:one's	aFYJF?
f:ones	AHjJ<@
f:online	a2rBO2
f:only	_6%LSZ
f:ontvangen	D2UEbO
f:onze	2?Qb;T
f:ook	U-fL&J
f:op	C9T;XZ
f:open	K6@CaZ
f:openstaand	5E;K^P
f:opnieuw	?[=??a
f:opzeggen	MbQ44F
f:opzegt	D@KY@X
f:opzegtermijn	;Un884
f:or	fDV=T;
f:orario	Q:NB]C
f:order	BiEN+N
f:ordinaria	6Z:F>j
f:ordinary	VJ>LAU
f:ore	OT8N+g
f:original	YD:K?R
f:other	P>NY/Y
f:otherwise	mDdZK"
f:otra	OUcO1<
f:otro	=JJgBJ
f:ou	tE;WN+
f:oude	CB7AhE
f:our	<ATOI]
f:outside	RE2H<h
f:outstand	6V;I>n
f:ouvert	7K9=@l
f:ouverture	@F:LcY
f:over	9YWYND
f:overdue	cMKNJ@
f:overleaf	R::H;h
f:owe	D99Y;o
f:owed	A5FBQd
f:owing	,8MI@{
f:own	%VaZR>
f:owner	IBSD=V
f:p	L2^;DO
f:padre	7A7M8r
f:paga	GUL<5]
f:pagada	79:GBl
f:pagado	/?aD?]
f:pagamento	FmO:J*
f:pagar	Z,-C=e
f:pagare	Y=4E;h
f:pagarle	<Z3I@a
f:pagato	RPN=EN
f:page	W=SDQF
f:pago	Jg9:9H
f:pagopa	lF;LM<
f:pague	aZ?JFB
f:paid	Q<>ECg
f:paiement	[YS@U5
f:panel	;]MKGN
f:paper	K7_@SI
f:papier	CKMHBb
f:par	H?aYaB
f:para	IY^OM>
f:paragraph	8NMPNh
f:parc	JLDM;h
f:parcela	K_a7AF
f:parent	5BEE_V
f:park	+FPPKa
f:part	Y=TLGJ
f:parte	+aa@SK
f:particular	AD>CX[
f:partir	UCgKS9
f:partner	DFVGaB
f:party	gKMIa0
f:pas	CLI?Oa
f:pasa	b:H9e:
f:pasar	U<8DVX
f:pasaremo	:YYIEH
f:paso	7E:KbU
f:pass	?DFANg
f:passa	[>^J;<
f:passer	@aGLGU
f:passport	^=VEY=
f:passt	:TFF_J
f:passé	Q8U^Q<
f:past	<aaAZ8
f:patience	;LYG;a
f:patient	1r->J<
f:patiënt	:b>K>H
f:payable	YYLH+N
f:payer	<Y4<S^
f:payez	QB>HAc
f:paying	UXCB6R
f:payroll	.Z6IYe
f:pays	4HT^VF
f:payé	K>TG?Z
f:pedir	5FRG6c
f:penalty	GAASDc
f:pendant	SC>?0j
f:pendiente	I27<Am
f:penney	6LGMNu
f:penningmeester	jIDFX5
f:pensez	<ETCBa
f:pension	AK5IX_
f:pensioner	VL=M7a
f:people	B?PMO[
f:per	KC[a=F
f:period	aS^],=
f:periode	C<MDBc
f:periodo	H_=@>X
f:permanent	ALJN>g
f:permission	bN?M7R
f:permit	GGJ=XV
f:person	M:=ELa
f:personal	RKQ@1b
f:personen	BJ7M_V
f:período	9GZW?N
f:pete	0]BJ?e
f:petersen	GM@MId
f:petit	;I;G:p
f:peux	OH>IF]
f:phone	D2TQUW
f:photo	a4h>X0
f:piano	Z>N8aD
f:pick	1FI_9_
f:pickup	;JJJXU
f:pide	?C@JZQ
f:pierde	4YWV>K
f:pin	:FHH<j
f:piscina	b?PG>G
f:piso	^>:I_E
f:pièc	;FK9X^
f:più	TaC/>Y
f:plaat	GFRJa?
f:plac	SBeCj*
f:placa	:QO@aI
f:place	?5k-MJ
f:plan	_UQ<M<
f:plann	FHDGDk
f:planung	HMGJaB
f:platz	RWW?V;
f:play	LEQK?Z
f:plaza	d;D:UI
f:plenty	?MCN?k
f:plot	QH7T^F
f:pls	m@6K:C
f:plus	@DcP;O
f:pm	/GEEYZ
f:po	;MEM^P
f:podrá	ZH]D<E
f:poi	UTbM?;
f:point	NCdH6C
f:poli	M9Oa5O
f:policy	f4C:IO
f:polizza	YM>>OT
f:pool	iA=J5I
f:pop	8IpI@8
f:popcorn	?JWJAV
f:porque	:TKGCZ
f:port	?HYF=^
f:porto	@M:JLh
f:pos	^54E9M
f:posizione	CB>NAl
f:possible	LI[Ib5
f:posso	gJAHD?
f:post	F7TEA[
f:posto	U==Q_H
f:posé	bT:Fa6
f:pot	5KENLl
f:pound	FKJK<g
f:pouvez	>7ACcN
f:pp	>IFG]Q
f:preavviso	8Be>2S
f:precio	2[J;8[
f:prefer	eG?MLG
f:prei	<?mA;@
f:premie	-IqS%8
f:premio	I@c?8K
f:premium	MA^@<I
f:première	ZZ:YB=
f:prepayment	[L;K<a
f:present	S@<EFa
f:presente	;M=9Ok
f:presidente	??^@WA
f:pressure	@FUK;W
f:presto	ZJYA8K
f:presupuesto	=9;KYa
f:prevail	:K^LLJ
f:previa	CASJ5^
f:previou	bFBJBN
f:previsto	=BYHZJ
f:prezzo	6@c].<
f:pric	4=I;Jk
f:prij	17Y^MF
f:prima	8+W1?b
f:prime	X>MJGS
f:primer	N6]E=O
f:principal	QBHU;T
f:print	/>:aY[
f:printemp	;Fa@CU
f:pris	FHDJGh
f:private	@H<EYc
f:prix	3C]a,A
f:prize	WL=Lg9
f:pro	CELH<a
f:prochain	NP9c/O
f:prochaine	c?N;DN
f:product	?E?JBk
f:profilo	FIQa9I
f:program	?BfEHC
f:promi	TK<a:N
f:promise	6I7B>s
f:proof	MHPD0]
f:proper	M=:L<f
f:property	USPYQ>
f:propriétaire	?IBEbJ
f:prosegue	?D:_@]
f:prossima	@NIPPW
f:prossimo	R@T6<U
f:protea	@]FNGJ
f:protection	7EKKBg
f:provision	aC3?3U
f:préavi	=CmUA5
f:préférez	^WCLJ6
f:prélevé	@[ZJKC
f:prélevée	O@SYHM
f:prélèvement	;e<RNL
f:présence	IJJLaB
f:présent	GF@LaL
f:présente	7HBCfG
f:présenter	HKdJE>
f:prévenez	CV4Hl<
f:prórroga	EFWB>V
f:próxima	vC9D;0
f:próximo	*+O=8l
f:public	Y?_5?G
f:pued	JRaHGD
f:puede	PMQLl6
f:puesto	0Ib;Z?
f:pump	6F1E>w
f:puoi	YZ9CAL
f:purchas	>K<MIl
f:purchase	9a3H?f
f:purple	XKYM:L
f:purtroppo	[KMF^5
f:put	?>WRYG
f:può	iGM:Y7
f:période	0_V^6?
f:póliza	Q7LH?a
f:pünktlich	e9@HEB
f:qr	h98E7D
f:qty	ZI8J>[
f:quale	_I?EZ?
f:qualora	GFcI?D
f:quand	>KBEW_
f:quando	=J:BIl
f:quarter	^<4Y0W
f:quatre	aAZ?3C
f:quay	JOHN>c
f:que	LXS6XI
f:queda	IQHg(M
f:quedamo	?FJEXS
f:quedará	YFK@]5
f:quella	gL?VQ1
f:quello	EF5D[W
f:questa	BG;Z4i
f:question	4aQWj=
f:questionnaire	IOEO.s
f:qui	aMLP0I
f:quien	dFCXg(
f:quier	E_=LLN
f:quiere	E?^H9S
f:quiet	aFHH<Q
f:quince	IJGIFa
f:quindi	C@Rb<P
f:quinze	:JACCl
f:quota	/:6<2x
f:quote	GK@KFh
f:qué	CB2;a_
f:ra	WB=I?V
f:rabi	JGJGbB
f:rail	JL=OLd
f:rain	CMA_;V
f:rappel	P@RAUO
f:rappelon	[H]J[5
f:rata	Z^CCT=
f:rate	:A^>B]
f:raten	bIBJJH
f:rather	C_9AVX
f:ray	GMLOHb
f:re	3A8D9y
f:reach	4=TZ@a
f:read	XSGPe9
f:real	=H>I.x
f:rear	?FaMJS
f:reason	RGLF.d
f:recargo	aK4;BM
f:recedere	IKfJE>
f:receipt	O>JEKW
f:receiv	J>3EYc
f:receive	4FJK=j
f:recepción	G=6]aI
f:recesso	@aGG?S
f:rechnung	AKI2V]
f:rechnungsbetrag	<MIONg
f:rechtzeitig	ZBaM>?
f:recibido	5AZA:c
f:recibo	[^S=0@
f:recital	BMFMEf
f:recommend	>KBLJh
f:reconduction	+bE8<a
f:reconduit	?@OZ;T
f:reconduite	EJVa:T
f:record	K;LW^I
f:recordamo	8d^M?9
f:recouvrement	bKH?BH
f:recuerde	_XDK?C
f:red	<L[]@E
f:redevance	6?CN>f
f:reed	:KDLKg
f:ref	M?3G7c
f:reference	l;NG5=
f:referencia	SIFM?Y
f:referr	eFEKGD
f:refresher	GMkL@8
f:refund	>AS[LL
f:regard	ZUB<PI
f:register	0DDE2x
f:registration	DJfJZ:
f:regular	6]ZLJH
f:rehearsal	ZH@I,c
f:rejeté	EFINMa
f:reken	ZS@88T
f:rekenen	>F9SaD
f:rekent	C=gA2A
f:releas	:HPE<]
f:release	ZM=MEN
f:relevé	KaJLM@
f:remain	S@5]aE
f:remboursé	5BJT>d
f:remettre	dH?Kf1
f:reminder	@HVF>b
f:remit	U[;MHJ
f:remplacement	GKCK9k
f:rendez	aBaD],
f:renew	8>[HaG
f:renewal	9cYQGA
f:renouveler	FDeMCI
f:renouvelle	CB@EZ^
f:renouvellement	AAQ]@I
f:renovación	4YNC@W
f:renovado	KHaMIE
f:renta	BIL[<U
f:rental	@L8La[
f:renueva	:a[D@<
f:reopen	:NJMOe
f:repair	JD<J7k
f:repart	>Z_ZA7
f:reparti	7ZHf>9
f:repartira	BMJEd8
f:repay	9KDLFi
f:repayment	UHSLa9
f:replac	A]_DM>
f:replacement	4EQI5h
f:reply	>_?]7c
f:report	@A@CaS
f:reprend	VG?FEb
f:request	<TC@Yb
f:requir	6QWDaQ
f:reserve	BLKOJf
f:resident	=IEFUa
f:responsabile	NMIM;j
f:rest	Z(K@^H
f:resta	P;<[;a
f:restant	?MCU]C
f:reste	&PPSDa
f:rester	=XCb<H
f:restmüll	EK?NGi
f:result	;E=DcS
f:retail	8M9IAm
f:retira	AIaX[2
f:retour	C?FK:o
f:retro	aFADBJ
f:return	ET7AOa
f:review	u;]C1-
f:reçu	dG6I>P
f:ricevuta	b>aF,>
f:ricevuto	AA>ICd
f:ridotto	IK<L9k
f:rien	0WbI%V
f:right	];7CQZ
f:rijdt	LHcKGA
f:ring	NYJ>PO
f:rinnova	>>mF<D
f:rinnovo	-Jd7(Q
f:risico	:UPG@W
f:risposta	=@;@aa
f:rita	OB@F9]
f:road	MBPG?[
f:rogamo	c6DNd:
f:roll	@Vea->
f:roma	294B_K
f:ron	?JBL>g
f:rond	7XWGaB
f:roof	5G4IMo
f:room	O=TEQN
f:rope	HOCNId
f:rota	CK7EOk
f:round	SBbS%E
f:route	7GTS>^
f:router	;?@LGi
f:row	?J@GPV
f:rue	@L;a>_
f:rule	8>X[>a
f:règlement	SgGC;1
f:réception	a@8?Ca
f:régler	X>;GC[
f:réglé	O"iGDD
f:réglée	:MTMJ]
f:réponse	WGL;?^
f:résiliation	>;U;A^
f:résilié	gG:B<A
f:rückseite	aPRHE;
f:s	?9USOT
f:s'arrête	BERSa:
f:sa	aEMF8Q
f:sabato	;F5GZZ
f:safe	@RNI;a
f:safety	UKaM9G
f:sagen	?HNW_=
f:said	a?<HCN
f:saison	8GUa6O
f:salario	HO>NKg
f:salary	9KVMFX
f:saldo	HKI<O]
f:sale	9D[4Lc
f:salle	WA6HWN
f:saludo	US",VT
f:saluti	CE^Q]9
f:saluto	:;:]PT
f:salvo	;;_@VI
f:same	RKEBGa
f:samedi	?GALaH
f:samen	=ACJ:q
f:samstag	Qa2Z6P
f:san	@L8L:p
f:sanitaria	IEaFc6
f:sans	SD_Ib.
f:sarà	=aSRPH
f:sat	%@G_Gd
f:saturday	4WY[.K
f:sauf	<>b??O
f:save	J@PJ>X
f:saving	7IQM[Q
f:say	&Saa=H
f:says	U;WD8Q
f:scade	K:4JgK
f:scadenza	TA3A2g
f:schade	EHaG@I
f:schedul	EFELEc
f:schedule	KMYU@R
f:schicken	VRR>GQ
f:schlüssel	FJhI[1
f:schon	Ea1aQ>
f:school	c:X<IF
f:schriftelijk	KD7G?m
f:schriftlich	EFbDEJ
f:schrijven	;_d:<;
f:sconto	C@?I1o
f:scritto	iBDJ@>
f:scuola	aDPH4F
f:scuolabu	RK?IVQ
f:scusiamo	;JTLJd
f:se	TY[E<F
f:sea	CGRLCa
f:season	/HYSPO
f:seat	aAZZU:
f:sech	;CMWQS
f:second	e3<CTJ
f:seconda	X?<F>Y
f:section	YK@HMQ
f:security	%ajC/:
f:sede	HHLG7e
f:see	7LUKNV
f:seed	=ZTLDM
f:seen	<I@HlC
f:segreteria	FBoAZI
f:seguir	_[V958
f:segundo	IA]?5U
f:seguro	DaPD=J
f:según	6D3Cab
f:sehr	?G:I@r
f:sei	KRH<e?
f:sein	aXa=a)
f:seis	0PaX^5
f:seit	<?9=;y
f:selbst	ON=ZYS
f:semana	6<L?R_
f:semestre	7F5IkF
f:sempre	@@GG^P
f:send	UNB:MY
f:senior	XEXH7T
f:sent	^VC[*R
f:senza	;SeF^5
f:sepa	9z4C:;
f:separate	CFSL>_
f:separately	=[^MHB
f:sept	:M?AaT
f:ser	@>b[Z0
f:sera	aNGIEM
f:seront	b=W:@I
f:serv	NJcHGC
f:serve	5ZG=]H
f:service	^YH:AJ
f:servicio	UK=a9V
f:será	CEaL@L
f:session	3JALNc
f:set	Q.KHEa
f:settimane	=AQGWS
f:settl	RE2I@e
f:settle	QGPI7X
f:settlement	IG@LE_
f:seul	a@aE><
f:seule	TI=a>I
f:señor	6F-J<y
f:señora	VGGV3_
f:sgd	EJ@NFc
f:shall	Q@adG;
f:shar	9@@I7s
f:share	[F4ICS
f:she	8FSGeJ
f:shed	AHeH;L
f:sheet	CICK@g
f:shop	a6bD8A
f:shopp	:B]JE]
f:short	GE<CR[
f:shot	LFaJ>C
f:should	0=UB<k
f:shout	EGCKaS
f:show	G7^A)Z
f:shown	BJGMJa
f:shut	CYRH1W
f:si	8M]aGJ
f:siamo	AK>IYQ
f:sich	UJWK%O
f:side	=ETJaD
f:sie	YOKF?T
f:siempre	"8]9QY
f:sig	Q=/C3j
f:sign	1BU?iN
f:signora	=B9J>k
f:sigue	28W58f
f:siguiente	QPXZ*F
f:sim	Y?JIEZ
f:sin	R=bMLD
f:sincerely	3bDD]G
f:sind	)JLUSX
f:singapore	7DGJbB
f:single	6Ef=BP
f:sinon	a?LTL>
f:sister	<IZJSO
f:site	bGNHWD
f:sitt	WbGNC:
f:six	4LZWNK
f:size	?M[[CF
f:skip	k;>J:A
f:skonto	aIHKBF
f:sleutel	VGKIh4
f:slip	cFWZ*H
f:slot	<E>HZa
f:small	AK>M;l
f:smc	LM@NKc
f:sms	E?=Z8d
f:smt	EN;NMi
f:snow	<@9LXc
f:so	GRQ?B^
f:social	TF9JbC
f:society	7I]IVJ
f:socio	B9JR4e
f:sofern	?E[>^1
f:soin	MIP9b>
f:soir	EICNKf
f:sola	GT2:5l
f:sold	=L]JYF
f:solde	;>9FVg
f:solicitor	dMPKJ:
f:solidarity	;G;GTa
f:solito	=FSIB^
f:sollecito	=GCMEm
f:sollten	?HJGe@
f:solo	>UP5KZ
f:some	QJcJO=
f:somebody	N?UP[@
f:someone	BWT<XH
f:someth	0Fa@>Z
f:somewhere	:XBMF[
f:somma	BH@LCh
f:somme	JIEKJa
f:sommer	EG_I@G
f:son	28V/a[
f:sonntag	CK?KAi
f:sono	k48^0B
f:sonst	<>VaT;
f:sont	^OB_>B
f:soon	?AaS4W
f:sooner	WYNI8I
f:sorgen	X?bJBK
f:sorry	&QPS8n
f:sort	k>SC,A
f:sostituzione	9HLFaH
f:souhaitez	FAEHQc
f:soup	<G@K6p
f:sous	aWf;89
f:spare	EJ6McW
f:spend	5IIKRe
f:spesa	FM=NIh
f:spese	4>2H]a
f:spielzeit	LMBNdB
f:sport	@K@GQd
f:spring	YF0GXL
f:später	AMS_<A
f:spätesten	/=FDWX
f:sq	YJ>MEW
f:sr	P@FB6d
f:sra	.VME4d
f:st	l7DC/N
f:staan	VBWV;S
f:staat	ZY&0aB
f:staff	:KIJ<i
f:stage	@LBMdD
f:stair	DK<L4n
f:stall	OXDEl.
f:stamp	bG^E4<
f:stand	([EBDg
f:standard	ELhJ>A
f:start	@9GWL_
f:state	;IXF@W
f:statement	:]EMIX
f:station	MI]L8P
f:stationnement	@F[KEJ
f:stato	bI=I>M
f:statt	7QA@4k
f:statu	";:G7~
f:stay	#C[G6g
f:std	>L>NIl
f:steht	NFQAj0
f:stellen	M;UA^G
f:stempel	CHgI=<
f:step	]M>KES
f:steuer	CN9MIk
f:sticker	OVHD@V
f:still	HHn;I>
f:stilzwijgend	<YTCEM
f:stitch	kIFL:;
f:stock	KMaKAM
f:stop	ReQR+D
f:stopp	CG4FCr
f:stoppen	WbLHW4
f:stopt	[GaKH<
f:stor	<DGJBk
f:storage	HN@NEd
f:store	3[9Ka_
f:storniert	9B[H8Z
f:strand	:J@L^N
f:street	9C/D?w
f:strom	aFcH3=
f:stroom	YB4=7o
f:studio	?U9I@f
f:su	>mO8TF
f:sua	I_"6P_
f:subs	IMIM@a
f:subscription	CC+eIW
f:succede	@DeFBB
f:sue	aDGDa<
f:sufficient	Xh7LF7
f:suit	KC;KTa
f:suivant	JDWW<K
f:suivante	BXWX?A
f:sul	QjF9/;
f:sulla	@BFV7a
f:sum	l@]G<5
f:summe	HABJIe
f:summer	ZAZQ1F
f:summon	UO;N>a
f:sun	9B4DSZ
f:sunday	a_NEY2
f:suo	5a4S-m
f:supply	TL@G<a
f:sur	>[DGB_
f:surcharge	WLUM@S
f:sure	USBM]=
f:surgery	>HYKPN
f:sus	;C_Q>M
f:suspend	__CMD:
f:swap	4<GH5t
f:swimm	LLAI=e
f:switch	3aS^4@
f:system	EE@YaO
f:sábado	;J7W;g
f:sé	[KJK@O
f:séance	aC>KCN
f:sì	<NeH5I
f:sí	0@W@9^
f:t	ITIK5a
f:t'embrasse	LKCMGb
f:ta	TRYa/@
f:table	3G:A]Z
f:tablet	FMBNaB
f:tacitamente	_DIG>H
f:tacite	6V;@Bk
f:tacito	:JZE=O
f:tag	;9R5eK
f:tage	.UMEOb
f:tagen	JY5<TV
f:tags	5aMKf6
f:take	QEabA=
f:taken	O@BVGZ
f:taking	8LZZa>
f:talk	;GW@-[
f:taller	_GaU3D
f:también	=V?A_K
f:tan	D[;MFU
f:tank	PISK5Y
f:tanker	>K;J<i
f:tap	TH4GFa
f:taquilla	EL[?IO
f:tard	L=JQQV
f:tardar	2h5BAN
f:tarde	T?_S[3
f:tarief	?KaD;U
f:tarif	:@i:8Q
f:tarifa	BF4QF_
f:tariff	JJnMa*
f:tarjeta	GTO6RN
f:tasa	7Ae_C2
f:tassa	CH=a;X
f:taux	UU=MFR
f:tax	H8H<Ua
f:taxe	V@N^Z:
f:taxpayer	JMJKKa
f:te	3aJ_.X
f:tea	gCIBM?
f:teacher	JH5IaM
f:team	7=6>Kt
f:tear	+H@I=y
f:tegen	=AE;Qc
f:teilbetrag	U;=IAR
f:telefon	MKDGaF
f:telefoon	FMDM/a
f:telephone	KFNH8a
f:telken	;[JF:X
f:tell	,]]ICS
f:teléfono	TIZYE=
f:temp	@WYLEJ
f:tempo	R>>F<j
f:temporada	>F4eWC
f:ten	aUT6KA
f:tenancy	:K<YVa
f:tenant	DANH7_
f:tenemo	BI[]T8
f:tener	XT@Kj2
f:tenga	NRa@DL
f:ter	1cBHXD
f:term	BX0CXe
f:terme	DD7E;r
f:termijn	XU4Z7L
f:termina	IUT>aB
f:terminal	MMDNIa
f:termine	DN]<NK
f:terug	KWU9^>
f:test	XMdEM8
f:tevoren	FUPD:W
f:text	1:6GYm
f:th	JEJV<a
f:thank	X<;ITS
f:that	PFkaK/
f:that's	WIM;HS
f:their	WTUBZ<
f:them	RQqT@0
f:then	mJs_6"
f:there	<IDKSd
f:there'll	?J=LEl
f:thereafter	oGT@;*
f:therefore	?M8J@r
f:these	6KU<Tb
f:they	NMIf"T
f:they'll	UN^I<B
f:they're	JIT>YG
f:thing	=Y0XZU
f:think	B5GBgM
f:this	:FMQ<g
f:those	cBMF/K
f:three	^;=AA[
f:thu	?F8Ik<
f:thui	7>=HeC
f:ti	@TOV)X
f:ticket	/<I8dR
f:tien	bXS:O9
f:tiene	<e?:^G
f:tienen	3a:Ui2
f:tijd	=<T=LY
f:till	CSFD&d
f:time	EP=QhH
f:timetable	IOBNIc
f:tin	dLaH9:
f:tip	7H9a9a
f:title	ZH<MCR
f:titre	P;/;;f
f:titular	CG>DGf
f:toch	6YD84^
f:today	5ZOCRR
f:todo	S>*RSW
f:together	Wa,I:a
f:toi	AHBKGe
f:toll	BN=N@p
f:tom	8A_I2T
f:ton	I>XC<Y
f:too	^X[])7
f:top	QP=E@b
f:torna	;GaX5@
f:torneo	AJAK8m
f:tot	)aD[NU
f:totaal	7FHLKk
f:total	]Q?FEP
f:totale	AA3KDr
f:touch	@J:MAk
f:tour	?HSIg:
f:tous	AG=B7p
f:tout	>*gPII
f:toute	[>VE6S
f:towel	WL9KB_
f:town	ZFRJ7T
f:traer	IL;Ko3
f:traiga	VDJIaB
f:train	L<hA>C
f:transfer	_-0@'_
f:transferable	KLeMK<
f:transferencia	s*3BA@
f:travaux	aH9H:U
f:travel	4EbGCN
f:tre	IA=AY]
f:treasurer	MF5DfA
f:treat	hH6C.[
f:tree	<GAK/z
f:trente	aKYJH@
f:treppenhau	GM=JFe
f:tres	XQ%4Ua
f:trial	FM;MZT
f:trimestre	M9R7)^
f:trip	]IcI;>
f:troi	a8R;ZA
f:truck	MIAJ;b
f:try	QO-A=f
f:très	6VSX6X
f:trésor	gD>FD@
f:trésorier	>E=IGm
f:trésorière	]J=G>^
f:ttc	b?QAE>
f:tu	EA]B9W
f:tua	DDDEPa
f:tues	KOHOHa
f:tuesday	N>2F6f
f:tun	N]>@DZ
f:tuo	?D3Y-_
f:turno	:E2_0a
f:tussen	GFaK:W
f:tutte	CMFNEg
f:tutti	5GAa;^
f:tutto	=QXF:W
f:tv	UJ>I4b
f:twee	JOa?_=
f:twelve	@K]JSD
f:twice	-I@Kai
f:two	&Ba@[R
f:type	BJfLJ=
f:tyre	8IHJ=e
f:técnico	<K^aW?
f:término	KL>MFh
f:título	8DDJaG
f:u	9OEU]M
f:uit	4U]R#Q
f:uiterlijk	?WXA4_
f:ultimo	HG8HAj
f:um	0MYIWI
f:un	HTVU_:
f:unas	GEAKaO
f:und	KAGO;d
f:une	XFWD_;
f:unhappy	Z>CGCY
f:unica	NC[@a>
f:unit	>?[TJO
f:unles	>=n=Q>
f:uno	KaSCX?
f:unpaid	oV;D97
f:uns	b"S+4T
f:unser	c;/6]J
f:unsere	ZG2XSE
f:unter	TG<L>a
f:unterricht	TGG[/V
f:unterschrieben	ZH8KEa
f:until	WaC?JM
f:unverändert	?MBLGd
f:updat	5^YMKO
f:update	dCQH?=
f:upload	LKTNa7
f:ups	<K@LbI
f:upto	RM@ON_
f:us	8Y]JSL
f:usa	KLaL<H
f:use	Y^5AWK
f:used	;;9R8u
f:usted	RMI3[Q
f:usual	TETJ;Q
f:uur	H->/iC
f:uw	bS?JEJ
f:v	L;UCSP
f:vacacion	D]7D7W
f:vaccination	AI[Lm3
f:vacuna	aJAK9T
f:valable	FGMJFd
f:vale	0>]Qf:
f:valid	Q?=>Ff
f:valido	@I4AVa
f:valor	W@XF?I
f:valu	_NFL:X
f:value	aBZG9D
f:valve	NE3H:a
f:van	=KMKFa
f:vanaf	,MGf=S
f:vanno	QEaIFD
f:vans	BM<a<b
f:vanzelf	B9d?CH
f:variable	BMhLB;
f:vas	B[YI>H
f:vast	6W[YT6
f:vaste	WCTY7G
f:vat	,7_D>N
f:vecchio	AL:CcH
f:vehicl	>NaNFG
f:vehicle	4[fA=A
f:vence	KASK;W
f:vencimiento	_FJD2R
f:venir	PD:D]M
f:ventanilla	d7TLJE
f:verband	?@_D;F
f:verbrauch	<J;R@n
f:verbruik	GM?MGg
f:verbruikt	KM9KHg
f:verde	UC;?]N
f:verder	DTVB=M
f:verfällt	=>KNNe
f:verleng	B>RECX
f:verlengd	KUZ=TA
f:verlengen	=FtDW,
f:verlof	=C]MEL
f:verloopt	AG@N>l
f:verlängern	<D_@_,
f:verlängert	?GSS2T
f:verlängerung	3BTX8V
f:vero	QX]?8J
f:versamento	c?MFDD
f:versare	:C?LAn
f:versato	[L3=^L
f:verschuldigd	?B@JIj
f:versement	_84X?G
f:verser	BG9E<o
f:versichert	HMbEGB
f:versicherungsschutz	@WYEHI
f:version	TD?F<d
f:versé	5<aVFH
f:vertrag	RAG[/U
f:vertragsende	@R9C<h
f:vervallen	5IHNDn
f:vervalt	8@VB:Z
f:verwacht	FG>I^L
f:verwarnungsgeld	JMENEd
f:very	8DcVDQ
f:verzeker	ZC??XS
f:verzekerd	DO9W?_
f:veuillez	J=RKMU
f:vez	LEgKG4
f:vi	;G5B=o
f:vielen	P@EJTX
f:viene	>I4Y<j
f:vier	9Fa99T
f:view	JZUK8X
f:vigente	=U8[OP
f:virement	a'>ATW
f:visa	I9aC:I
f:visit	38VDQZ
f:visita	F9P=9h
f:vite	<VV@8W
f:voce	UEYK@M
f:void	>Y[G=X
f:voldaan	)WfEHV
f:voldoen	?@IMMj
f:volgende	=Q^G>X
f:volta	La6G6]
f:vom	;L%WS^
f:von	;TKIB_
f:vooraf	a>OLBI
f:voortgezet	KLhHI;
f:voorwaarden	?D<X<d
f:vor	YHY7OF
f:vorauszahlungen	BZ?KGV
f:vorher	O?aOZ9
f:vorstand	SKPD9_
f:vos	MaQM7Q
f:vote	aKGMa9
f:votre	,gJ:L[
f:vous	8VeHS=
f:vragen	:O<L@g
f:vriendelijke	B]BX:T
f:vrijdag	FL9Y9c
f:vuelta	9C=[<c
f:vuole	<fZEZ)
f:véhicule	?K=DbK
f:vóór	7J85Vf
f:w	OJ_L?H
f:wage	_I<D=P
f:wait	W;cE+L
f:waiv	PF>G=d
f:walk	9BYE]H
f:wall	aD8HCQ
f:want	=Sf:<T
f:war	<H[KBX
f:warden	HLkNL6
f:warm	UI0ai4
f:warrant	fK;JFB
f:was	"LHE@~
f:wash	<JDK9n
f:wasser	@IaIa7
f:wat	RZB@TK
f:water	JE/I-}
f:way	JWYF6Q
f:we	J?YVXD
f:we'd	<AS=Pa
f:we'll	GK@X?f
f:we're	UR??DW
f:we've	J>6AcX
f:wear	aHCDIP
f:website	p8Q;B<
f:wed	@D:K6s
f:wedd	FGMNHa
f:week	;>VLIa
f:weekday	V^AN>I
f:weekend	N@X?6W
f:weekly	EM=NbE
f:weer	RZ@UWL
f:weg	HPo34>
f:wegen	FF6^B]
f:weil	?CPAaI
f:weiter	01dd):
f:weitere	hG6U:X
f:weiteren	dR@AH;
f:weken	RB^>KK
f:wel	U><S7a
f:welcome	@WRE1b
f:weld	SMFO>V
f:well	B2DCSe
f:wenn	RGM:VO
f:went	8K:[Am
f:wer	f8DMm'
f:werden	RR?59^
f:were	AA?DUb
f:werkdagen	ZFaE;>
f:werkstatt	fC[C>3
f:wet	UITE>R
f:weten	;SX;MQ
f:what	WQSST=
f:what's	[a<D<H
f:whatever	MDk;8B
f:whatsapp	d>SH?@
f:when	X4CFQS
f:whenever	=M@ADj
f:where	0AGY7d
f:whether	LGRKaA
f:which	APgUEA
f:while	G@bBFJ
f:white	7KHCfG
f:who	_>MY,O
f:whole	QFAeLE
f:whom	@I:MCj
f:whose	KJBKaK
f:why	6YRF:R
f:widerspruch	_F?CFH
f:wie	;LFL^T
f:wieder	I9aOVE
f:wij	NdG'?U
f:wil	a?f?83
f:will	_>R>HP
f:wilt	@4_CPL
f:window	2?7E4|
f:windscreen	JLjMK4
f:winter	VGES4W
f:wird	9FHDbT
f:wish	N>MYVH
f:withdraw	[@RHEJ
f:withdrawal	<H=[^R
f:withdrawn	>NJOMf
f:within	>@UM:f
f:without	W:g7]6
f:wo	DI9H_I
f:wochen	;5[PIR
f:wollen	QBVI:S
f:won't	E<X3B]
f:word	[E1HYU
f:worden	B;a?ZI
f:wordt	IMaB6Q
f:work	-MSIUa
f:worth	<IYI9V
f:would	KMa>Y@
f:writ	0]]FMJ
f:write	[J<DRS
f:written	4FNGZY
f:wrong	D<EF8f
f:wunsch	?GGH9c
f:wurde	:EN<5a
f:während	GI?LZO
f:x	J@"FVf
f:xx	X?=BYN
f:xxx	^B=JYA
f:y	SE?RTT
f:ya	_TAa=>
f:yard	aF7ZUF
f:year	3OIb@[
f:year's	<Cd@CJ
f:yearly	HL@MHf
f:yes	JCdBd5
f:yo	=ABDaM
f:you	<NQGJb
f:you'd	-WeN^<
f:you'll	(5iRYB
f:you're	aDEc6G
f:you've	7<TV/]
f:your	?FJN^Y
f:yourself	S=>KZQ
f:zaal	CG9[aD
f:zahlbar	Z9aF8O
f:zahlen	3ZN@8[
f:zahlung	M67B>a
f:ze	J@T>SN
f:zegt	Fa@KBT
f:zeit	4MD]VR
f:zelf	OU>>RP
f:zes	RBHT+^
f:zet	]B8<ZG
f:zetten	aGWB:C
f:ziekenfond	6D4K6x
f:zij	QCdN9H
f:zijn	@QBWbD
f:zin	BgTLE8
f:zinsen	>G^^>@
f:zit	Q?KcR6
f:zo	7DZ=8a
f:zolang	FDHNHc
f:zondag	WLaIBA
f:zonder	[>^:^7
f:zone	<HkJ:<
f:zu	YeIHG=
f:zur	@WNHMV
f:zurück	aE3JAY
f:zusätzlich	=LA]EV
f:zutritt	<[?G:e
f:zuvor	FKU?C[
f:zwei	/?W@[N
f:zł	_<@B7F
f:{x}	JKAHIo
f:ª	NVVC8G
f:º	Sa2?(P
f:ça	>VNb0J
f:échéance	OW>HOT
f:été	3BRCRX
f:één	ARWC?U
f:última	SB:CZN
f:último	[4^D;J
f:über	OC<V:d
f:überweisen	Z^1<LE
f:überweisung	i0=F=E
f:übrigen	QaS]c,
ff:! !	RDZ=a=
ff:# !	2?RD>i
ff:# #	ga3>@P
ff:# %	^B^@9H
ff:# .	KSN@MQ
ff:# :	NF6Aq@
ff:# a	7=FX:l
ff:# account	JD?FFd
ff:# al	OBaP5F
ff:# am	]B"YaD
ff:# an	fA7FJO
ff:# and	FR<AgG
ff:# anni	ZH;G@Y
ff:# appli	kMCNF?
ff:# auto	EE6MbD
ff:# años	6=D=Y_
ff:# b	^?WI@I
ff:# bis	BOfX/<
ff:# c	Q>TC3Y
ff:# cash	TL9NbA
ff:# cent	OCgHA<
ff:# clos	dI<LBL
ff:# cm	BIBH9l
ff:# come	EM6g>I
ff:# d	ZL?I@S
ff:# dagen	8V[@HJ
ff:# day	PMFM<a
ff:# days	0Uda6F
ff:# de	YaXa96
ff:# del	ZQ@D<X
ff:# deposit	2G4LU_
ff:# di	=GBL]K
ff:# du	CZ3a?M
ff:# due	dIYK=<
ff:# días	2+YS_I
ff:# e	^/M>*S
ff:# each	cBCN9J
ff:# en	bAG?5K
ff:# er	IUTK@T
ff:# eur	M7M9>^
ff:# f	XF<I[F
ff:# fee	bHSLC>
ff:# first	EG>LR^
ff:# for	F8NWaE
ff:# from	8D<I>q
ff:# gb	>Sm??<
ff:# giorni	MaZT=?
ff:# go	aMEOMB
ff:# gst	INAN?g
ff:# h	QM=CRU
ff:# has	KK3IX]
ff:# heur	cF<KDG
ff:# hora	2a?C)a
ff:# hour	XEUIT=
ff:# hrs	7H7KAv
ff:# if	NJ3J>l
ff:# in	'=Oa"a
ff:# instead	DNi>E=
ff:# is	YCNEa?
ff:# iva	??VFaD
ff:# jaar	K<.9Sr
ff:# jahre	PHHE8d
ff:# jour	0TJRXO
ff:# k	CH7LFp
ff:# katja	ELGNj6
ff:# kg	+9eBMK
ff:# kl	KIENHa
ff:# km	09LBl<
ff:# kr	S;,?.Y
ff:# ksh	eJ?MI>
ff:# kwh	GH"H8~
ff:# kč	^<9>2I
ff:# l	VAEI6X
ff:# left	8J;CDp
ff:# m	P>_C"V
ff:# maanden	@AZB9Q
ff:# mese	V0LU.N
ff:# mesi	B57d/k
ff:# mile	:FRKMU
ff:# minut	;G<KZQ
ff:# mois	9<E_?^
ff:# monate	:LC[4]
ff:# month	/[P7QX
ff:# more	gA^MF9
ff:# must	eKA[:C
ff:# nd	WW>I9K
ff:# night	@E8AXZ
ff:# no	>>TG>U
ff:# noch	GKANGk
ff:# nr	FK<KVT
ff:# of	[AKF9O
ff:# oltre	FK=JQ[
ff:# on	aWMUX7
ff:# op	Z1GNKM
ff:# open	SI:K^G
ff:# or	6=FG/l
ff:# over	<L@IHl
ff:# p	F:V?NK
ff:# paid	*IaKTR
ff:# parte	?Y=MDZ
ff:# people	MOLOCa
ff:# per	M=qK1:
ff:# plus	9IiAAI
ff:# pm	/GEEYY
ff:# r	6DXK@W
ff:# rate	BKENKc
ff:# receiv	:H7L]b
ff:# si	BV>aYE
ff:# smc	MNANKb
ff:# so	TKXJ;K
ff:# st	g9PJFA
ff:# std	>L>NIl
ff:# steht	HMGJaB
ff:# t	?G7J?r
ff:# tage	/UNE6l
ff:# tagen	JY5<TV
ff:# te	7[8IE]
ff:# th	JEJV<a
ff:# the	UKdK[0
ff:# this	<LLKUd
ff:# to	V9S@>R
ff:# total	DK@L=n
ff:# u	5=OAXS
ff:# und	?R@JXQ
ff:# uur	I-A1jA
ff:# van	>C6Z9h
ff:# vat	7BjII8
ff:# visit	:E]LHM
ff:# we	KLBNEa
ff:# week	7IXKVP
ff:# which	@aD_8K
ff:# will	1Y4JQd
ff:# with	;DRK9e
ff:# wochen	DKlC?:
ff:# work	;GQIDd
ff:# x	BB2HMk
ff:# xxx	>NIOMh
ff:# y	2=_[+N
ff:# year	BNP<NY
ff:# zł	_<@B7F
ff:# {x}	h]ZDY&
ff:# ¤	aUO@7Q
ff:# ª	PXVE;D
ff:# º	R]>@,J
ff:# à	;I@FW_
ff:% #	3>HA3g
ff:% .	LOc86N
ff:% and	[LaLG;
ff:% by	eONOM;
ff:% of	eGTK@<
ff:% off	qCFK6;
ff:% p	lF@ML9
ff:% per	cJ9IJG
ff:% skonto	aIHKBF
ff:% ¤	:L5MLs
ff:. #	M@WH=W
ff:. .	=BAKAj
ff:. gracia	a@=GAR
ff:. van	BM>LHj
ff:. ¤	>Aa[+R
ff:: #	?PTEeC
ff:: bis	KZ=KDZ
ff:: de	=A*a*l
ff:: dr	FJ?M=n
ff:: du	=A]KBQ
ff:: el	Fc<V3Q
ff:: il	X];BDB
ff:: ja	ALcK@@
ff:: la	N?kCC=
ff:: le	@WX]B>
ff:: m	KHCK@c
ff:: mise	FMHOMc
ff:: mme	CNINLd
ff:: mrs	@MHMGh
ff:: n	HKaEHD
ff:: nil	2CKNMp
ff:: no	R9hG=@
ff:: non	@?dE[;
ff:: none	<H=MHm
ff:: on	HFEC?g
ff:: paid	bIBL<L
ff:: please	8L@?V^
ff:: r	CT@H>^
ff:: rose	6LGMNu
ff:: rs	<J_KGQ
ff:: se	;W[JAH
ff:: see	bFCMAI
ff:: t	AcFM?D
ff:: the	dCID8F
ff:: un	ES[U>F
ff:: uw	8@VXBa
ff:: votre	EK;L[U
ff:: yes	aK]MK;
ff:: you	TB9KaG
ff:: your	HK<MWX
ff:: {x}	TH7LDa
ff:: ¤	M8hHU=
ff:; de	D?OE:g
ff:; la	EDR;SU
ff:; no	aHPLH?
ff:; the	YM:M_U
ff:a #	GTWQ*V
ff:a .	^9^B6?
ff:a :	HK>L6o
ff:a bill	=>^I;Y
ff:a c	9C>JFk
ff:a check	7@SHl1
ff:a copy	SXMH8Q
ff:a day	)>NBaQ
ff:a direct	X]DMF?
ff:a fee	VN_O]7
ff:a free	ML7I8j
ff:a head	@MEM?g
ff:a la	[)fBL<
ff:a las	1daB^4
ff:a late	fIGMI?
ff:a look	ALfG;B
ff:a m	CJbL[=
ff:a member	[JKZ1O
ff:a metà	=E:a=U
ff:a month	RPWX2H
ff:a más	0l3@@K
ff:a mí	f;:GHK
ff:a new	24v@F<
ff:a pagar	@AKNMf
ff:a partir	L1dU[7
ff:a payment	HX6MYR
ff:a penalty	cKL[:3
ff:a prepayment	[L;K<a
ff:a quarter	HCQ@G]
ff:a questa	GI?L8o
ff:a second	dK?MJV
ff:a ser	FLjG@9
ff:a su	+DY=TT
ff:a sunday	WbBKF8
ff:a table	=KDJaD
ff:a tempo	IMBKKb
ff:a thing	9<LJFh
ff:a time	PH<JUY
ff:a un	?JMCUW
ff:a versare	DIBMEd
ff:a very	<K>Z@c
ff:a wait	4KcG?N
ff:a warrant	fK;JFB
ff:a week	4C8H;w
ff:a year	5@Id0U
ff:a {x}	8=:G?q
ff:a ¤	]VQaY3
ff:a été	@I3IWe
ff:aan de	IO7=bE
ff:aan vast	9HFZ[B
ff:aanslagnummer #	EKFMGc
ff:ab #	LW6EWL
ff:ab .	8=J[aU
ff:ab dem	OGaLAD
ff:ab {x}	4?R;Fc
ff:abgebucht .	:Z@JH^
ff:ablauf :	DJGM;k
ff:ablauf {x}	GJGM3q
ff:able to	aIYA4G
ff:ablesung der	EJBKFf
ff:abone dicha	GHIMKa
ff:abonnement #	JLDNLa
ff:about it	QZ=L@T
ff:about the	1L<FLs
ff:about your	>MFHTY
ff:about {x}	;J6L=r
ff:about ¤	DJgLL<
ff:abre el	eJCLD@
ff:account #	XaDKC=
ff:account is	3D9MCu
ff:account no	?MKOOf
ff:account on	3WII;g
ff:account the	KNDOJa
ff:add ¤	a]CJI?
ff:addebito diretto	Gc.ACV
ff:addebito in	>aYDCR
ff:added .	aOINLB
ff:af op	>;7BOe
ff:after #	C^29G]
ff:after .	eBLFS:
ff:after due	iNNNL8
ff:after easter	KTcHA8
ff:after that	V?adN,
ff:after the	SEDa7U
ff:after {x}	Z?HA4]
ff:again .	SA]D+N
ff:again at	JNZN@N
ff:again before	=_eNF6
ff:again by	6@FMJl
ff:agréer madame	AI@TE^
ff:agréer monsieur	WLXDZ?
ff:ah y	@IQRaB
ff:ahead .	8ETH:e
ff:al banco	7aY[?7
ff:al día	2@I=aL
ff:al mes	EMlJD5
ff:al mese	5Xe>8@
ff:al {x}	7MOPQX
ff:all .	aLWAZ;
ff:all at	]H=D8P
ff:all day	FLHJ8k
ff:all paid	<MCM@k
ff:all the	TI1Z4a
ff:alle #	I8KCM^
ff:allo sportello	SXULH=
ff:allowance ¤	AOKOOc
ff:allzeit gute	GKG?=h
ff:already paid	dJGNI@
ff:als u	YAPF?P
ff:also bis	AFCJ<p
ff:altri #	FM8eN6
ff:alway .	MLWG?Q
ff:am #	EZ;L?c
ff:am .	PI=aZ?
ff:am :	DMEL@l
ff:am on	AEGNEh
ff:am to	JNGMEa
ff:amount due	Y?MCRK
ff:amount paid	fNYOM;
ff:amount ¤	9=*H2v
ff:an #	HK=JHg
ff:an .	]MK]1I
ff:an account	a?_KE=
ff:an den	DM?LXN
ff:an die	W@RS7R
ff:an extra	<H]NFQ
ff:an hour	<J8K9r
ff:an offence	?MZLa=
ff:anche a	RGNG?X
ff:and #	Z?4Ck7
ff:and a	_FQUW9
ff:and all	aL;MJY
ff:and bring	9L[L8[
ff:and cost	aN;FPL
ff:and get	=JCM@h
ff:and i'll	RK>LJ^
ff:and includ	DL;M<l
ff:and is	YI5IVU
ff:and it	7H[D2a
ff:and it's	OGaa>4
ff:and may	bGM^C8
ff:and mrs	IMGMJb
ff:and no	WEa@[:
ff:and noth	:J8IFr
ff:and pay	;FWJ>]
ff:and return	WD8I8[
ff:and send	FIdNEG
ff:and the	X>JI@Y
ff:and then	Ea<DaI
ff:and there's	AH<]<a
ff:and we'll	[PLX0N
ff:and will	0YQG3d
ff:and you	W@Z5)X
ff:and you'd	?MUWAJ
ff:and you'll	@HSDXL
ff:and your	D@ZE[E
ff:and {x}	MW0I7b
ff:and ¤	dMAd>6
ff:anni .	IJe><J
ff:anno .	8CTSZF
ff:annual #	yFOOO(
ff:another #	B^aNN8
ff:another year	8M_S<D
ff:another ¤	gMNOO:
ff:ans .	>I>IQ_
ff:ante .	@?a<YD
ff:ante de	b74E_D
ff:ante del	Z@<OaK
ff:anterior ¤	AIDNLg
ff:antrag auf	JKcMEC
ff:any more	FK:KHi
ff:anyth .	B:2ICx
ff:app .	<SAFXY
ff:app or	4BSLJk
ff:appli .	LMENCa
ff:appli for	DN?OEf
ff:apply .	:K8_VZ
ff:apply for	HICF6d
ff:aprè la	[acEF1
ff:aprè on	aG:B?P
ff:are .	]B2D;m
ff:are clos	SLaBU8
ff:are free	2FOE5g
ff:are no	;HOIEf
ff:are not	bVM?LA
ff:are request	TZQLY;
ff:are to	>M@NaG
ff:around {x}	5IXLBa
ff:arriv {x}	AKCL@h
ff:art .	+2JVSX
ff:artikel #	;=8TaP
ff:as a	7H6ZU_
ff:as agre	AN=ONh
ff:as before	LN1MJp
ff:as it	@M@L^T
ff:as reference	iIINH:
ff:as the	_BNV:D
ff:as usual	TH<L?[
ff:as we	AOkNA;
ff:as well	T>>K:h
ff:as you	UC:CNg
ff:ash wednesday	LONOAb
ff:ask for	Q@BCUS
ff:ask us	?]<LGW
ff:asked for	DH<JZV
ff:asunto :	@E9K9u
ff:así que	[>^KEA
ff:at #	LQ3NeH
ff:at a	N@KI@Z
ff:at home	BI9LSZ
ff:at least	CRNJ@Y
ff:at no	_NZM@=
ff:at noon	<McN?H
ff:at once	PG8GZP
ff:at present	?BXLCW
ff:at your	aDRD4L
ff:at {x}	aL;KFO
ff:at ¤	Y?BDQU
ff:attach .	aA>LIH
ff:au delà	aD]Q5:
ff:au moin	HE[If6
ff:au même	HKM[>W
ff:au plus	M=L?Ia
ff:au tarif	LLgKK9
ff:au {x}	O_:89V
ff:aucune démarche	?@@IIk
ff:auf #	;gYEX3
ff:auf dem	Y?UFIH
ff:auf den	MDNE7a
ff:auf verlängerung	MOdNI>
ff:aura lieu	aCVI;H
ff:aus .	99H:4j
ff:australia day	JNBNEd
ff:auto renew	<C_G;L
ff:auto renewal	J_RIM@
ff:automatically .	DDeKID
ff:automatico .	:aZK]=
ff:automatische incasso	8m6EGB
ff:autopay is	G>KON_
ff:avant le	=^8@^L
ff:avec le	a<YKFB
ff:aviso de	S]LZE5
ff:away .	]DaHT;
ff:año .	6@Dg7K
ff:años .	3@P7^P
ff:b #	QSOF;V
ff:b .	:?VT1S
ff:back .	V?a[.<
ff:back by	_YT>3L
ff:back for	=M[C3e
ff:back from	>LSJ7a
ff:back in	FJXM:U
ff:back on	WJ6H<a
ff:back to	A>3BRn
ff:back with	XJaJ:H
ff:back ¤	LN>OMd
ff:balance :	9F4NMr
ff:balance nil	8DGMDi
ff:balance of	iH;MDB
ff:balance on	7HNLaJ
ff:balance ¤	HA4KDg
ff:banco el	?>FKLk
ff:bank .	c6aH<A
ff:bank account	KW7KBa
ff:bank by	FNLOMa
ff:bank holiday	C[FLa=
ff:bank transfer	[>LKHM
ff:base #	BL<MFn
ff:basic #	8JHNNh
ff:be #	j7:G=D
ff:be able	aJOA6R
ff:be at	YM@LA[
ff:be back	PKVH.^
ff:be carri	ELVJ[>
ff:be charg	LCXG@R
ff:be collect	EYSL6V
ff:be credit	7L?OCr
ff:be given	6NgKBH
ff:be held	_L>M9L
ff:be in	KE7UbK
ff:be issu	ZL=NES
ff:be lodg	]KXL@I
ff:be made	1>aLFd
ff:be off	CNAa8b
ff:be offer	YNaMA>
ff:be on	9J9HcK
ff:be paid	cBRKa6
ff:be put	aLSMVA
ff:be refund	DL>a8]
ff:be renew	BUaAY<
ff:be seen	?KMI^K
ff:be sent	Z[CM;G
ff:be serv	TN?MTM
ff:be there	CH=KYP
ff:be used	BK?NEj
ff:be with	,GDN6~
ff:because of	AEDLGh
ff:because the	<L_]IB
ff:because you	>?ZFGQ
ff:bedrag ¤	S>>C6[
ff:been paid	XN8MEa
ff:before .	V<;F6d
ff:before departure	<F?L^K
ff:before that	QIuJ='
ff:before then	UG[@0L
ff:before we	7EPL9f
ff:before {x}	BY:D9k
ff:begin {x}	oB4IBK
ff:beginn {x}	TK@MIX
ff:behind .	Y^INL<
ff:behind the	NH=HZQ
ff:bei der	WB9BG_
ff:bei uns	L<R:CY
ff:beitrag #	bCaC;7
ff:bellen .	j>RIJ8
ff:benefit ¤	DK<NKk
ff:bent u	P<KFcC
ff:besoin de	CHRY:^
ff:beste meneer	<E>LDm
ff:beste mevrouw	JLENIc
ff:besten dank	@NIOKc
ff:betaal je	@HWb@6
ff:betaalt u	H8;DY]
ff:betaalwijze automatische	8g@MN?
ff:betalen .	[C:E2d
ff:betalen :	EDINMg
ff:betalen ¤	FFHNHc
ff:betrag #	4EAKIq
ff:betrag eur	mCHLI4
ff:betreft :	?C5I=v
ff:beträgt #	HM[?TF
ff:between #	6F8HgB
ff:between {x}	;]FLDV
ff:bien à	JC/?Vb
ff:bij .	bK<?;K
ff:bij de	^;H9_A
ff:bij ons	QA:I@c
ff:bill .	[38FLU
ff:bill for	HJ@LJg
ff:bill to	8a=IAX
ff:bill will	:L^OOU
ff:bill ¤	ga7HH;
ff:binnen de	FI?M_G
ff:bis :	MK9MMi
ff:bis dahin	h@MLAA
ff:bis spätesten	NMEOKb
ff:bis zum	MQ9a-Z
ff:bis {x}	;UR7YP
ff:bitte bis	U99CVY
ff:bitte die	EX7JXO
ff:bitte nicht	?^:J@Y
ff:bitte überweisen	eJ:I@B
ff:bleibt die	W^IKK>
ff:bloccato fino	EDdJZ?
ff:book .	>I>KaO
ff:book before	AM:L^]
ff:book by	DJFN:o
ff:both time	>HHNKj
ff:bought {x}	FKCNIb
ff:box #	1F6ICw
ff:brauchen nicht	7hWKG>
ff:bring a	i[.Y>I
ff:bring glov	GMJKb@
ff:bring it	8JWL@c
ff:bring the	6CC>Lh
ff:bring this	3BNDZM
ff:bring your	D7aFES
ff:british gas	e^OKJ2
ff:brutto #	LLDMKa
ff:buchen wir	7B9AGq
ff:buiten .	:F;HVU
ff:bulletin qr	h@>IF=
ff:but the	@LVNa>
ff:by #	;BBJbM
ff:by a	SL_@Y;
ff:by bank	aIMLIC
ff:by card	e4@M9R
ff:by cheque	aIXLD@
ff:by direct	T29JGg
ff:by email	?MKOKd
ff:by friday	fM_MG4
ff:by giving	JNcML@
ff:by itself	9<JG@a
ff:by our	=LZMH_
ff:by phone	RBRF7V
ff:by the	;RWDMW
ff:by then	uCa?B"
ff:by you	aBBN:]
ff:by {x}	GQ6FPh
ff:c #	AbAG5Z
ff:c .	D=ZB;U
ff:c c	Kd>DHE
ff:c ¤	GO?OHh
ff:caduca :	GMEOFg
ff:call .	HGZL;T
ff:call to	SB.K^L
ff:call us	^VVER;
ff:can be	/ab7SL
ff:can do	CEaI@L
ff:can keep	:IAOKi
ff:can leave	G=OMaG
ff:can pay	mFEN=<
ff:can take	[LCD;^
ff:can you	U?:L7a
ff:can't be	2DXWd3
ff:can't come	:H;McJ
ff:can't do	VD[J<P
ff:can't make	>J8LKe
ff:can't manage	^F>MGN
ff:cancel .	?h;BX8
ff:cancel by	G[KHf6
ff:cancel with	NK>ILc
ff:cancel your	JMXN_@
ff:cancell .	kF2?JC
ff:cancell on	9BFNKk
ff:canone #	>FaLEK
ff:card .	d6J?<P
ff:card :	f]CGF2
ff:card and	MEaG9L
ff:card ending	E;M[ZJ
ff:card on	4;VG<j
ff:card or	cA^K:4
ff:card you	;a9F:l
ff:cargará en	CH@IKg
ff:carnevale :	WJJLa;
ff:carri on	^;B8Ka
ff:carri over	9GNJYT
ff:carry on	EBda;>
ff:carte le	HLNaE@
ff:cas de	@VNA3X
ff:case .	ML>NKd
ff:cash .	aFG;TE
ff:cash in	KX[KI>
ff:cash or	YG:JTP
ff:caso di	a[FC>D
ff:ce délai	N@R[^4
ff:ce jour	FICY?W
ff:cent .	>JQLA^
ff:certificate is	=KQJXP
ff:certify that	GL<KGm
ff:cette date	SBWa8A
ff:cette somme	CMMNMa
ff:chang .	DLbMIE
ff:change .	X@EM?T
ff:change the	7MNNGh
ff:charg #	]M>MEM
ff:charg {x}	HMeON=
ff:charg ¤	PHOK@Z
ff:charge #	0aG=2W
ff:charge .	/:OA]X
ff:charge and	aDVa<>
ff:charge for	SI?MHb
ff:charge of	^JFK?O
ff:charge rise	bLOOO@
ff:charge {x}	_KaNM=
ff:charge ¤	18GF9k
ff:che il	=FQEf=
ff:che lei	KKaGBE
ff:che si	DKPL3j
ff:check #	6HIKHk
ff:check .	fGDG;J
ff:check in	AI>LbB
ff:check to	;FWK_I
ff:check up	KE<KaA
ff:chequ to	pHJMI1
ff:chf #	>OVPBV
ff:chi non	UVeHZ0
ff:choose a	LMiMM7
ff:chèque à	]IDJa8
ff:chère madame	FMHNKc
ff:ci scusiamo	;JTLJd
ff:clas :	eF<KAC
ff:clear .	dI@L>N
ff:clear fund	:J;MTc
ff:client #	KLENKa
ff:cliente #	@b:KFM
ff:cliente :	:?]GAO
ff:clos #	<HBM7p
ff:clos balance	HOBNKe
ff:clos for	RF9J6Z
ff:clos on	SGAJh5
ff:clos {x}	^?[FO;
ff:code #	fHAL@>
ff:collect from	>>^CBP
ff:collect ¤	YJ>NLb
ff:come and	?IBFIe
ff:come back	8HYFYE
ff:come da	cCTI<<
ff:come in	aNLMi1
ff:come off	TCQg<;
ff:come on	=LRK8f
ff:come out	LJ3K:p
ff:come prima	?D8?:m
ff:come sempre	DC:IBl
ff:come to	TYAI6V
ff:como muy	AFfFHC
ff:compte .	>BNLIe
ff:comptez deux	GLHNLa
ff:con #	ONZV6H
ff:con el	O9^DOI
ff:con i	UC8FcB
ff:con il	O=MGYO
ff:con la	=_YHT@
ff:con normalidad	LLALGe
ff:con nosotro	UK1aJW
ff:con preavviso	DKOKBa
ff:con tarjeta	DR.E;i
ff:con un	8Da@[A
ff:concerne :	GLGNJc
ff:confirm that	FNAMLd
ff:consumo #	HL<MIh
ff:consumption #	HNHOJc
ff:copy of	<aMLBT
ff:cordiale saluto	@@AZTN
ff:cordiali saluti	4>UaXC
ff:cosa succede	@DeFBB
ff:cost .	A?ZLGc
ff:cost noth	4I8^PX
ff:cost you	[SOZE9
ff:cost ¤	GP+QYa
ff:could you	aD=M?M
ff:cover ends	dLHOJD
ff:credit on	:N=LBk
ff:credit to	8L@ODo
ff:cuenta de	a*5I<^
ff:cuota #	m69A>K
ff:d #	IM=M=j
ff:d .	MH4I:d
ff:d'ici le	<G2ISa
ff:d'un an	BCbKFM
ff:da .	]MDJW?
ff:da noi	RV[B=G
ff:da pagare	[D=KCa
ff:da solo	CFZI7[
ff:daarna gaat	aHd?>/
ff:dagen .	ED<HWX
ff:dal {x}	AEHNGa
ff:dan ?	?>kH;6
ff:dan niet	=B^Fe1
ff:danach ist	DMT_B@
ff:danach verlängert	=DJZCQ
ff:dank !	s23IF/
ff:dankend erhalten	>AFJAg
ff:dann #	UCZ<BL
ff:dans les	7KDLHm
ff:dans votre	<YVG?T
ff:das geld	WG<JBa
ff:dat kan	<JAL,e
ff:dat niet	YHI@SS
ff:dat u	b;QSO?
ff:date .	RE[Ca8
ff:date :	MC9FaN
ff:date for	7LBJXW
ff:date of	PJ=H8f
ff:date payable	DKNNNa
ff:date {x}	*96FQ{
ff:dated {x}	NJ1H@k
ff:day .	=ZH]b=
ff:day :	ULGI@Z
ff:day after	HJgH?B
ff:day and	FBXG3X
ff:day before	MMENBd
ff:day for	QHPG9a
ff:day is	HKANDe
ff:day of	DGIL>a
ff:day to	Q?]JDI
ff:day weekend	aBILAI
ff:day {x}	:FNG3f
ff:days .	A[V_4K
ff:days after	YJAY@T
ff:days and	9GTIXQ
ff:days before	>@HJ;c
ff:days beforehand	IUaDKB
ff:days notice	;Ua[?=
ff:days of	LCPaJH
ff:days so	aL9GRZ
ff:days written	@MAJ^^
ff:days ¤	YE2M<d
ff:de #	Ae<ZMN
ff:de ahí	AI^[A:
ff:de anticipación	BFdJFD
ff:de app	c:aI%H
ff:de auto	J@_LCN
ff:de baja	K[D>9U
ff:de clas	^@;HCO
ff:de cobranza	]H8C8a
ff:de cuenta	iCBEA:
ff:de devolución	D9_KGP
ff:de eerste	dCX?9?
ff:de enero	8F6@Bo
ff:de ese	MCTT=N
ff:de garantía	Z]8FYB
ff:de huur	FEMH@_
ff:de la	U7LTJQ
ff:de lo	cJ;BZ4
ff:de los	9D_@_;
ff:de no	ZFH>d6
ff:de nous	?aEI?W
ff:de nuevo	eFQE;I
ff:de pago	Md6E?J
ff:de plus	CI=VEf
ff:de printemp	>H[IZE
ff:de siempre	2@QF?a
ff:de su	Y;]C:G
ff:de usted	GILFi9
ff:de versement	[F@[DC
ff:de verser	?KFLGi
ff:de votre	>YZL8P
ff:de vous	>aTXa+
ff:de ¤	X=h?A6
ff:dear mr	/<HD9k
ff:dear mrs	>I9JEr
ff:dear ms	FKCMIf
ff:debe haber	MNINk5
ff:debit so	T;GKIZ
ff:del #	_QUKN9
ff:del condominio	i>DIA9
ff:del {x}	MNI>Aa
ff:delinquent after	nJMMO3
ff:delivery to	aOPOP?
ff:dem {x}	G@[J8R
ff:demeure de	@GINKh
ff:den antrag	LMfNH<
ff:den betrag	F>U[@Y
ff:den vertrag	eK>EDE
ff:den {x}	?IhKI?
ff:denken sie	8^FO=R
ff:departure .	<F?L^K
ff:deposit of	:J=L_L
ff:deposit ¤	6HMM;g
ff:depui le	WY>JBO
ff:der beitrag	Z?0BCV
ff:der betrag	j?VKI5
ff:der rückseite	aSPKG?
ff:der unterricht	BJMa5V
ff:der vertrag	4DNa8O
ff:desde el	a=GX.M
ff:desk or	TK_MM@
ff:despué de	FYT[E=
ff:deux ans	GGAKFd
ff:deux mois	CZc=9?
ff:deux à	GLHNLa
ff:deve fare	@XI?<]
ff:devengado #	HN=NFl
ff:devolución #	E:aKGN
ff:deze brief	TEO:VL
ff:di #	W9;>Ka
ff:di non	;F9aXT
ff:di preavviso	@Er@9=
ff:di via	@G=F5l
ff:di {x}	;C=DZO
ff:di ¤	7IOBaF
ff:dice nada	@?aT>L
ff:dicha cantidad	GGHMJc
ff:did you	IJUNaA
ff:die #	B[=VGO
ff:die beträge	cJCLG@
ff:die dag	KGdJX5
ff:die erste	GHOE;a
ff:die planung	HMGJaB
ff:die rechnung	>>XKA_
ff:dieci anni	LLEIBi
ff:diez días	JJaLID
ff:dikke kus	CL?HYP
ff:direct debit	<r+R5R
ff:direct deposit	DIDNKd
ff:discount ¤	?G=MMi
ff:distinti saluti	TMd:F9
ff:dit bedrag	AGJMLd
ff:dix ans	RE>H>[
ff:do .	X+HFC]
ff:do a	:=NKIf
ff:do anyth	7PBDAg
ff:do it	WEgI=>
ff:do not	%IE:Qq
ff:do noth	:FdZ<C
ff:do the	[HS]8>
ff:do {x}	5=7aH[
ff:dodici mesi	@FG]VB
ff:doen .	==:KJo
ff:doen ?	DGGMFd
ff:does not	4=^^4Z
ff:domiciliado en	6hPMJ<
ff:don't have	0]J@PY
ff:don't hear	MLWaI4
ff:don't need	4A@I9n
ff:don't want	_H5I]@
ff:donderdag {x}	FLBI6j
ff:done !	>NCJR_
ff:done .	ZL9F^N
ff:door .	P72[M^
ff:dopo la	aG;YY4
ff:dos mese	;@GTXR
ff:dossier #	;@<KFl
ff:douze mois	GETV@Q
ff:down .	;McNFF
ff:dr .	7FBG5v
ff:drei monate	HEa<CK
ff:drie maanden	6Ub:5J
ff:drink .	CMHHcE
ff:driver :	aLKMEC
ff:driver will	?MCOHf
ff:du code	Ia?KJP
ff:du trésor	aKKLHB
ff:du {x}	RGDW5W
ff:due .	TE7h=A
ff:due :	CGJG@h
ff:due by	7KINJo
ff:due date	9BQH]T
ff:due for	=K>L?o
ff:due giorni	CL;DZV
ff:due mesi	aAZ?5A
ff:due {x}	f;5DSD
ff:due ¤	]=OGQF
ff:dus niet	8A?IEn
ff:défaut de	_G]JK=
ff:délai il	;M8Bj;
ff:démarche à	?@@IIk
ff:día .	>SWa6M
ff:día de	;B7I>p
ff:días .	>=_Y=I
ff:días ante	B@N=e?
ff:dû #	CHKMLb
ff:e #	aFTE@G
ff:e ci	DLWK6U
ff:e il	WRZ84M
ff:e la	ZG=EaD
ff:e mail	>WSG1a
ff:e non	J@UZQD
ff:e si	aH:EHK
ff:e transfer	CICM<f
ff:each .	=MJOXO
ff:each month	j>L;AP
ff:each time	VDHL7]
ff:een jaar	UET]/G
ff:een nieuw	IHTH@V
ff:eens met	CYE>aN
ff:eigen risico	;VLIFW
ff:ein .	YDNA8W
ff:ein jahr	;@OR2a
ff:ein sepa	AX?LHX
ff:ein weiter	@AX[BC
ff:eind maart	JNGNDd
ff:einddatum {x}	IJDK>k
ff:eine monat	jGHGD9
ff:einen neuen	IGbHBG
ff:eingegangen .	ZL@OJZ
ff:el #	UPeEW0
ff:el ascensor	R_<J9V
ff:el contrato	VKK<8a
ff:el día	aH3G;c
ff:el equipo	@GU;9_
ff:el importe	?C>ZJ^
ff:el nuevo	:GJK[P
ff:el primer	_>KICJ
ff:el próximo	<?ZIAY
ff:el recibo	@=ODCa
ff:eleven people	HNZE>Y
ff:en #	7^F:[S
ff:en cas	<_I@]B
ff:en casa	=D:Ep0
ff:en cour	=aOcV1
ff:en cualquier	Y@XKIH
ff:en cuenta	7dWMJB
ff:en dan	J6_E0T
ff:en de	W:eH.C
ff:en demeure	NB=IF^
ff:en el	P0:OaU
ff:en la	GJL6:c
ff:en las	8TEKE]
ff:en ligne	NEaI@G
ff:en met	aW,A4]
ff:en su	.fSE;L
ff:en tres	XD:>PW
ff:en un	T?O?cE
ff:en {x}	LJGNaE
ff:enclos .	QJ_Q>D
ff:end of	K:OE9a
ff:ende der	@JUCC]
ff:endet auf	:i@IB@
ff:endet mit	<aBGHN
ff:ending #	:aWYV@
ff:ends on	bF1Cg?
ff:ends {x}	<BOE?_
ff:engineer .	FK:KBi
ff:enough of	?YNNLS
ff:entonc no	6AU?4h
ff:entro #	OYQ[>E
ff:entro e	@HWJaD
ff:entro il	ZNE=aD
ff:entro {x}	5OM@Q^
ff:er een	MGG^9S
ff:er nicht	C@U7TQ
ff:erhalten .	<M>LAl
ff:erhalten sie	?U<JaO
ff:es de	;ZbND=
ff:es el	7ZO=7a
ff:es ist	B=?JJi
ff:es liegt	X]EMH8
ff:es nicht	?F:B9l
ff:es wird	IKFLi9
ff:esa fecha	@YaYL;
ff:ese día	G5eOKC
ff:est due	[F8eC7
ff:est en	?J9]4e
ff:est reconduit	CEU_?A
ff:est à	7@<@Wb
ff:estimado sr	GMANNa
ff:et la	[DS:@S
ff:et le	bBcE:=
ff:et les	fJLA8I
ff:et on	?W:^FR
ff:et rien	@DO<Bd
ff:et votre	DCQIGb
ff:et vous	DW@Za9
ff:et à	BL8aHR
ff:eur #	p?@GT3
ff:euro #	RG>H@_
ff:euro .	Q:&c5a
ff:even if	:MGU3k
ff:excl .	LMiM@C
ff:exigible le	;MHMMj
ff:expir :	HL?JIh
ff:expir on	]J8KVZ
ff:expir {x}	9U+IgI
ff:expiration date	HNDNKd
ff:expiry date	@JALFl
ff:expiry {x}	=JKKHd
ff:extend by	JOcAGG
ff:extend it	GMaLGD
ff:f .	TG7HLZ
ff:faire .	@X;GD[
ff:fait à	GKfLD<
ff:fall away	:N_NLX
ff:fall due	[L;IJN
ff:fam .	HJCNFc
ff:famili who	cIZK>:
ff:fare nulla	AY<Y<V
ff:fase #	IMIOJb
ff:fecha de	P;QC>V
ff:fee #	?ILLFc
ff:fee .	I]1^6]
ff:fee :	HM;Mg>
ff:fee is	bJ+T6V
ff:fee of	jBHI[9
ff:fee rs	bMOMa6
ff:fee ¤	+BaB+_
ff:fees .	[H=M_9
ff:fermé le	DNDFdC
ff:fibre #	DLHNLd
ff:file .	bJMMa?
ff:fill in	6IML1o
ff:fin de	AHQFDa
ff:fin le	aJCJFQ
ff:final notice	CG9KAk
ff:fine .	:JI[;d
ff:fine of	[GOL?M
ff:fine ¤	9K<MBq
ff:finish {x}	=HaI?I
ff:fino a	P<SC6a
ff:fino al	7GaQ[C
ff:first day	8LIKaK
ff:first of	aF]LD8
ff:first on	aGNNKJ
ff:first one	bM]NG8
ff:first payment	<JeNG@
ff:first ¤	HM[A>U
ff:fissata per	EX[NF:
ff:five minut	FOQMe:
ff:five year	>IYICR
ff:fixed rate	BH>KHl
ff:flat #	GJDMGf
ff:for #	6OO^NO
ff:for .	eJ3LAW
ff:for :	:LaNEM
ff:for a	F4SfR>
ff:for another	2HXaEA
ff:for free	AL?MBg
ff:for it	/IGHRa
ff:for more	@K=IZX
ff:for noth	AJ_G?F
ff:for one	<ITISP
ff:for payment	3KLMJn
ff:for renewal	BKEK?c
ff:for that	LIXH:P
ff:for the	9VV^g3
ff:for this	dGCJFT
ff:for those	=LGNCi
ff:for three	EL6KCm
ff:for two	FIgJS:
ff:for up	DZDL?a
ff:for which	[K]LC=
ff:for you	Q]B<TO
ff:for your	PBD@Cc
ff:for {x}	AF;JV]
ff:for ¤	N>mC8@
ff:forfait journalier	MOBONa
ff:form back	gNKN=@
ff:form you	3MDNDq
ff:forma de	<k:JJ<
ff:fr .	JZUT"P
ff:fr {x}	/5V6e=
ff:frai de	?CTMSV
ff:free entry	@JXMAU
ff:free for	<J8]Jb
ff:free of	N@QaPK
ff:fresh water	FNBNKh
ff:freundliche grüsse	XF[P;F
ff:freundlichen grüßen	:_BQ?W
ff:fri {x}	>E8GUZ
ff:friday {x}	iGYH<:
ff:frist von	?ESCVP
ff:from #	=JaH1R
ff:from :	HN;NIi
ff:from the	^9QBa;
ff:from then	/FKi2K
ff:from you	Q@LZa@
ff:from your	<.UA6a
ff:from {x}	ITN9PS
ff:from ¤	0CRGYS
ff:front desk	JZbZ60
ff:fund .	XCLH_8
ff:fund ¤	8M>NKm
ff:further notice	aLELEI
ff:fällig .	aHAKDE
ff:fällig am	[G9LJT
ff:fällig {x}	3FGKHp
ff:fälligkeitstag :	EKLLIb
ff:für #	=EXQa@
ff:für das	?ITE<_
ff:für die	2WW=.U
ff:für ein	CHH@?c
ff:gaat niet	/37BCu
ff:garantía .	T^:JZ@
ff:gas #	LMJOGa
ff:gas bill	e^OKJ2
ff:gasto de	D9_KGP
ff:gate .	YKWJa:
ff:gate on	LO?MHa
ff:geachte heer	HMGNIa
ff:geachte mevrouw	IMHNKa
ff:geben sie	Z@6J<f
ff:gebühr #	;D[EWC
ff:geehrte frau	EI@KCk
ff:geehrter herr	CJ@LFg
ff:geen zin	BgTLE8
ff:gekündigt wird	HBW;DR
ff:geldig tot	AEILHe
ff:gentile cliente	=^>MJL
ff:gentile signora	BC;JAh
ff:gesamtbetrag #	q74KC1
ff:geschlossen .	]RCaB:
ff:get a	_EVK>I
ff:get in	IN>OKf
ff:get it	MJW;PO
ff:get on	<FLMJf
ff:gibt es	CILGAb
ff:giorni .	SQMT=Q
ff:giorni dalla	AF;Z@a
ff:giorni di	EcbFC5
ff:giorni prima	FFaHDK
ff:give it	7a_H=F
ff:give us	ELhKC>
ff:give you	HM:NGi
ff:given {x}	IMBMHc
ff:go .	;GXH@a
ff:go ahead	<MCNMg
ff:go back	UGGI>W
ff:go on	V?[B6I
ff:go out	X@3HcD
ff:go to	IJJK>a
ff:go up	6_GMJX
ff:goes on	5?Wa.F
ff:goes to	^=X.NE
ff:goes up	KAKIFc
ff:good until	SZ_JE5
ff:grace .	aJHKN5
ff:gracia !	^42C<a
ff:gute fahrt	^IAK:W
ff:guten tag	?E9J@l
ff:gültig bis	DCdE;D
ff:h #	W53?PX
ff:h .	a^aMX&
ff:h et	HL5LXQ
ff:h à	aC=KDV
ff:haben wir	<C+Z8o
ff:hacer nada	4eDF;P
ff:had enough	?YNNLS
ff:had from	?M8N^M
ff:half of	KJ@N^K
ff:half off	GMGLEd
ff:half term	<CMHaP
ff:hand in	TMFN;[
ff:hand over	cMLK?C
ff:hartelijke groet	;FaY2D
ff:has a	1E7F@v
ff:has been	GT?DHb
ff:has to	RS^FO?
ff:hast du	<V;H;j
ff:hasta :	GS>MAa
ff:hasta el	<_A6_I
ff:hasta entonc	DEfH;D
ff:hasta las	LH5MaR
ff:hasta {x}	889a=h
ff:have a	F>WF/a
ff:have been	UI4DaK
ff:have it	4AZIXO
ff:have no	LJhMM:
ff:have not	gNOOO:
ff:have noth	4GaMHf
ff:have the	X@TDDQ
ff:have to	<_MHRO
ff:have until	<g5FHE
ff:have your	V>[I^:
ff:have ¤	AFBOKe
ff:he's coming	BLDMCe
ff:health form	QM@N8X
ff:hear from	GEO]e,
ff:hear noth	aEFWW=
ff:hebt u	:akDC1
ff:help .	TLcL=@
ff:here by	BMFHaE
ff:herzliche grüße	3<P?cD
ff:het bedrag	HBGLEb
ff:het betalingskenmerk	a^GA96
ff:het niet	]XQG3H
ff:het nieuwe	FD8IXZ
ff:heur #	aL>NMC
ff:him a	]L8I;S
ff:hinter die	AGaEGK
ff:hoeft niet	0PC6.k
ff:hoeft ons	aCFJJK
ff:hold the	aH=NHG
ff:holiday the	8bMMJK
ff:home .	QD?MF[
ff:home and	JNUNh4
ff:home on	SO@N]I
ff:home {x}	[LFN=W
ff:hon .	hGXHL3
ff:houden .	9]Xa<2
ff:hour #	YG5LGc
ff:hour .	>LYN?a
ff:house .	SI]K?F
ff:how your	7b@ISE
ff:hrs ¤	@K;MIm
ff:i #	>FVIIQ
ff:i have	[J;J/_
ff:i migliori	>J;FdE
ff:i'm afraid	;KY^3L
ff:id .	[L:KaE
ff:if i	MI>BZT
ff:if it	J8L=ZX
ff:if it's	WFVB5O
ff:if not	aJFKDN
ff:if paid	mG[MH#
ff:if that	Pa2HKP
ff:if the	kCMCL:
ff:if this	gH6K9G
ff:if we	nAC]S1
ff:if you	QDdOP<
ff:if you'd	=^MDSP
ff:if you're	QQL@LP
ff:if your	HcIB5R
ff:ihr vertrag	DJ:@?j
ff:ihre zahlung	bGKNL@
ff:il canone	aG-[X@
ff:il contratto	HSFX:Y
ff:il est	A@PS9X
ff:il ne	IJeKa6
ff:il posto	^FCVX3
ff:il premio	?KSD=a
ff:il presente	EEGGDb
ff:il presidente	?AaAXB
ff:il repartira	BNBEd<
ff:il rinnovo	HHdI>E
ff:il sera	AI=XEb
ff:il sollecito	BKJNIc
ff:il suo	E@C?5p
ff:il tuo	DK;a4U
ff:il vous	ERZJ<U
ff:il y	>T9K_M
ff:il {x}	LM+=mO
ff:im monat	?O_TG@
ff:importe #	=E=NJg
ff:importe :	ENDNJb
ff:importo ¤	8X4J>e
ff:in #	9@:E6v
ff:in .	B9BQs=
ff:in a	FJZ<1[
ff:in advance	<JS[DL
ff:in and	@IaMHN
ff:in any	YEQM?S
ff:in arrear	b^>MG:
ff:in by	bCQKV7
ff:in casa	ED?Jf=
ff:in cash	bMZB6:
ff:in caso	_[EA:D
ff:in conto	Mb@LKA
ff:in corso	DWKE<V
ff:in de	W3"^JK
ff:in den	]DTDc1
ff:in der	aG?N_?
ff:in die	TCYD:P
ff:in een	NM?MU^
ff:in for	CH?a5[
ff:in force	TV7J9N
ff:in full	*=7QSp
ff:in het	FEKJ=_
ff:in it	dIRHA5
ff:in mancanza	WKT_>6
ff:in march	<KiI_5
ff:in my	;K<L<o
ff:in october	IM?KYX
ff:in one	gF2FCA
ff:in open	AI>LbB
ff:in our	.CUI:b
ff:in segreteria	=DdIFW
ff:in solidarity	KK<GTU
ff:in the	AeS;FN
ff:in two	3TSL@[
ff:in writ	5_NIYI
ff:in your	WHC_Y?
ff:includ .	:^bHS?
ff:includ {x}	DL<M=j
ff:ingreso en	d2BLKL
ff:innerhalb von	9C5FWf
ff:innert #	QaCKY@
ff:inspection due	LMCLLa
ff:installment ¤	gNOOO9
ff:instalment #	aBCLLE
ff:instalment due	DNMOOa
ff:instead .	?JXK;b
ff:instead of	LNdMN=
ff:insurance is	EFJLIa
ff:interest .	0JWaCZ
ff:interest at	ODaKJ?
ff:into issue	CMYa@>
ff:into your	<I?KHi
ff:invoice #	HLKNKc
ff:is #	a^7@T=
ff:is .	PX<OJX
ff:is a	4Z5Z3e
ff:is added	cGOGFA
ff:is an	KJXKa<
ff:is attach	3JAKLq
ff:is clos	:IBLV^
ff:is due	ZIZYT9
ff:is een	?A_D:Q
ff:is fine	hNGa57
ff:is for	5I3H<t
ff:is free	:KJIUZ
ff:is in	?L>NX^
ff:is left	CK]?[D
ff:is made	LH?KF]
ff:is need	GM6KCg
ff:is no	<?W@;]
ff:is not	1>]V.c
ff:is noth	9FHJX]
ff:is now	;FPKCi
ff:is off	UI]Ja3
ff:is on	4>_7SV
ff:is op	[X5H<R
ff:is over	^IP^A?
ff:is owed	:9YIaL
ff:is paid	fG-H?W
ff:is payable	_:>N/b
ff:is requir	@AKMMa
ff:is still	FMbIa6
ff:is the	3K^I9S
ff:is then	3QhJEF
ff:is unpaid	KMJNIb
ff:is up	>KaMKL
ff:is valid	JJQH9V
ff:is your	;JG^XK
ff:is {x}	X;GFCW
ff:is ¤	ZFS;4V
ff:issu on	FM?N@h
ff:issue #	BHT_>G
ff:ist am	EZ4]_@
ff:ist bis	ZB4>=X
ff:ist der	<CAeb3
ff:ist die	TIDc@F
ff:ist nicht	7;]IDa
ff:it .	R>WG.Y
ff:it ?	a=MI;J
ff:it a	4a<MF]
ff:it again	BHfN=C
ff:it and	fAKZE6
ff:it at	GLDMGa
ff:it back	B[eB5E
ff:it before	X@XM>J
ff:it by	I<?KUa
ff:it cost	@HaYAH
ff:it does	:KaI8a
ff:it for	><VH9Z
ff:it goes	U=V3aC
ff:it has	VH9J=h
ff:it in	IVF@OW
ff:it is	ESb4>T
ff:it isn't	MDLJ?[
ff:it may	8HOLDe
ff:it out	OI:a=W
ff:it renew	EG:49o
ff:it runs	JN]VN:
ff:it the	DL4@kJ
ff:it then	7EB]H[
ff:it to	WDcE6G
ff:it up	aHELKK
ff:it will	*EJF<i
ff:it within	FNDOMd
ff:it without	FLaNBD
ff:it won't	ZChKI9
ff:it {x}	;I^NL[
ff:it's your	<aaJC@
ff:it's ¤	8JRU:V
ff:item #	>YWKCN
ff:itself .	X9KHAT
ff:iva #	SV<IAP
ff:j .	aDaH<=
ff:jaar .	XP[G@C
ff:jahr .	8CXU;O
ff:jahr wenn	KII?Ka
ff:je #	L[:L@]
ff:je dat	aEWKJ=
ff:je hoeft	>59GEt
ff:je ne	ZHEI?R
ff:je nieuwe	:X;YEM
ff:je pas	MLDNJb
ff:je reken	GLLI9e
ff:je t'embrasse	LKCMGb
ff:je vous	>GGGDd
ff:joint .	hATIG6
ff:jour .	X7;QHa
ff:jour de	SJ;HEd
ff:jour là	VNF^G?
ff:journalier #	MOBONa
ff:k #	?FVMDV
ff:k .	FUSHU>
ff:kaffee und	KOKOa@
ff:kan in	?JZL.W
ff:kassenzeichen #	:K?MFn
ff:keep a	HJbKK>
ff:keep it	4G]H?Q
ff:keep the	>>aYOE
ff:keep this	CMOA:]
ff:keep you	6F?GEo
ff:keep your	CGWI5a
ff:kein sepa	o0CIF8
ff:kenmerk :	DIBNFi
ff:kind regard	=aENCZ
ff:klaar .	HGCK7l
ff:klantnummer #	<F:I9r
ff:know by	<@]IMQ
ff:kommen sie	AF<^XF
ff:konto .	GC:HAd
ff:kosten #	;KGNKk
ff:kr #	n6CF=4
ff:krijgt u	@XCBXQ
ff:ksh #	gCKH6C
ff:kunt u	E?LVD]
ff:kwh #	=L>NGm
ff:kwh ¤	FN4NIn
ff:können sie	8WKK]L
ff:können wir	RKo:A1
ff:kündigen .	YE_E:B
ff:kündigen wir	hK?AG9
ff:l #	<GTLD^
ff:l .	>Y8IAb
ff:l ¤	GMGN@h
ff:l'article l	JY?LJS
ff:l'avance .	HJ^D^7
ff:l'ordre du	aJJLa;
ff:la baja	@aa=D9
ff:la bici	XHA=<^
ff:la caisse	YM?K[F
ff:la casa	@Ec9VD
ff:la comunidad	k63GZE
ff:la cotisation	@I;b;S
ff:la cuenta	aBAB6X
ff:la cuota	D^U<_9
ff:la direction	IKGFDa
ff:la factura	199CBt
ff:la facture	UYYW7=
ff:la formule	FD?GY[
ff:la liste	AJ;VYJ
ff:la main	YLX?HJ
ff:la oficina	7NT;8d
ff:la piscina	c@QH?E
ff:la place	8Ga<?U
ff:la polizza	d>UF=@
ff:la prochaine	YA^>GG
ff:la prossima	AP0YAa
ff:la présente	:JDD[Z
ff:la salle	[CAL=U
ff:la somma	JKANEc
ff:la sua	ZQ)>TU
ff:la tarjeta	E=QK[M
ff:la temporada	@G7^XI
ff:la trésorière	^J>GCZ
ff:labour #	9H6JIp
ff:large print	EIFMBi
ff:las #	1eO?_;
ff:last .	CNHM=a
ff:last date	dI6F_3
ff:last day	A8J@.l
ff:last one	T:;MaI
ff:late fee	]A<F:M
ff:late payment	H<8F[[
ff:later .	aPc>75
ff:latest .	5J?MY_
ff:le bail	fb;@:4
ff:le bureau	CJ=@=f
ff:le contrat	=G=XWV
ff:le dossier	cGRDD?
ff:le guardamo	BIADaF
ff:le prélèvement	b1UJKY
ff:le recordamo	8d^M?9
ff:le trésorier	>E=IGm
ff:lead to	gOLLN:
ff:leave .	JLVNa=
ff:leave at	?E@L9k
ff:leave it	_@TO-H
ff:left #	BH<AKh
ff:left to	3A=GDr
ff:leider nicht	UIp:=,
ff:less than	KJlJF7
ff:let it	XZZLH=
ff:let the	MJZL9N
ff:let us	2>XAJ]
ff:let you	CM^O[>
ff:letter .	[J=KEa
ff:letzte mahnung	=I=LBo
ff:licence is	bMJCC>
ff:liebe eltern	BE5G[S
ff:liegt bei	DGZP?J
ff:liegt kein	f5KNMB
ff:liegt nicht	d<;GAZ
ff:lieu le	dB[I>=
ff:lift out	HNLOFa
ff:like .	PB7AaS
ff:like to	3YIKAb
ff:list .	[>S2PN
ff:list of	;NaMAP
ff:lo contrario	eJJH@9
ff:lo dica	GEXM=R
ff:lo que	-Ta6j7
ff:look again	9]FMZO
ff:look at	9EgAJA
ff:loopt af	=;6J]]
ff:loopt tot	Aa3C?P
ff:los recibo	[YPG<A
ff:lost .	XF<NM]
ff:lot #	>JTII_
ff:lui ne	^L>LFH
ff:là .	5EGXLU
ff:läuft er	KNYYI<
ff:m #	L6ZG4S
ff:m .	I96?=t
ff:maand .	AASE@]
ff:maanden .	RAl?8;
ff:madame monsieur	EL?NGi
ff:madame nos	AH]T9Z
ff:mag u	BG_Wa/
ff:mahnkosten #	DMMOKa
ff:mail .	@Ka?6a
ff:maintain sufficient	acBML0
ff:make it	=I6LJh
ff:make sure	USBM]=
ff:maken .	<bAHY?
ff:mandat vor	X]EMH8
ff:maternity pay	?L^LHH
ff:maturity .	aH1IWC
ff:maturity value	;MXNMP
ff:may apply	=KZKXN
ff:may ask	KHNL;X
ff:may be	V9@W1Z
ff:may concern	AJ<MFh
ff:may have	bDdK>4
ff:may lead	gOLLN:
ff:me .	]H^IP7
ff:me lo	EEVK<V
ff:mee .	GJ:JbJ
ff:meer .	UHW4QO
ff:meer te	<:3GEr
ff:meet is	BLE=aa
ff:mehr .	CDN<A[
ff:memorial day	aBILAI
ff:merci de	<>E?U^
ff:mercoledì {x}	DGIY;[
ff:mes .	EKbJEE
ff:mes de	]UVFC@
ff:mese .	3;Q]6a
ff:mese más	?Ga_B=
ff:mesi #	AKGABa
ff:mesi .	-;/cVX
ff:mesi di	QDPB:Z
ff:mesi prima	CGeF@D
ff:met #	?S]G@H
ff:met de	MPH9h8
ff:met een	Da^CF5
ff:met het	@L[L.Z
ff:met vriendelijke	B]BX:T
ff:met {x}	_G1E8d
ff:meter .	XJYH<E
ff:meter read	9^GNIR
ff:method direct	)zNK?%
ff:midnight on	[I=MCS
ff:migliori saluti	>J;FdE
ff:minimum term	EY^LH@
ff:minut .	QF9IPa
ff:mise en	bS9?@E
ff:mit .	cF6J?N
ff:mit dem	DVBJ@a
ff:mit der	fbX=P)
ff:mit freundlichen	8_<P5^
ff:mo {x}	IMLNJa
ff:mode de	IaVKK3
ff:moin #	IICMh=
ff:moin de	f<7IFE
ff:mois .	5=X]NC
ff:mois à	JIjDH6
ff:mon {x}	=I?IPZ
ff:monat möglich	bHIKL@
ff:monat vorher	FJa?EL
ff:monate vorher	IJfFD;
ff:monday {x}	ND:H9b
ff:money .	3X]FRR
ff:money is	7^:a^I
ff:money on	<JBIbM
ff:montant #	^D5@;S
ff:montant :	GN?OMd
ff:month .	bQUXQ6
ff:month and	^JH=BT
ff:month at	FLcTH?
ff:month before	@[WJHI
ff:month to	RYCP;X
ff:month until	gKPLD<
ff:monthly charge	KAeMMD
ff:monthly payment	[F;LLa
ff:more than	]E6ESU
ff:morn .	:LOFSZ
ff:mot runs	HL=M>f
ff:motivo :	AFOM>Y
ff:move to	@L]NZE
ff:mr .	9=YI=V
ff:mr ashworth	JK@LM^
ff:ms .	CLDNJh
ff:must be	]Y_UP/
ff:must have	1FOKYY
ff:must reach	?HMMIi
ff:must tell	?C^MEM
ff:mutuelle à	LK?OLc
ff:muy tarde	AFaJIH
ff:mwst #	=@5G>m
ff:mwst .	EaXKC=
ff:más tardar	2h5BAN
ff:más tarde	=KUU^9
ff:möchten sie	GEaG?F
ff:möglich .	aB[@><
ff:möglich bis	?_UCGE
ff:n #	6<kA6D
ff:n .	B8H8Bo
ff:n v	cKWKF;
ff:n'a pas	7MPU=[
ff:n'avez aucune	AGAJKg
ff:n'avez rien	9T_E?J
ff:n'est pas	S@GHPZ
ff:na de	<H<Z[M
ff:naar de	Z[^>4;
ff:nach #	@J<GAm
ff:nach der	<@HFX^
ff:nada .	2e[?8A
ff:name :	6IVJ>Z
ff:name of	gK<L;A
ff:nd payment	Q[OON:
ff:ne le	JADIFd
ff:ne sera	UBZ^B:
ff:ne souhaitez	M_^MM7
ff:ne vous	6Q.79u
ff:need .	2;2FUj
ff:need a	O=CBIc
ff:need the	IJ@FYQ
ff:need to	'6SX6j
ff:new balance	GJ?MNg
ff:new card	5=gG@J
ff:new one	7VbB=F
ff:new ones	GNfML:
ff:new price	KM:[Be
ff:new rate	GMDONe
ff:new year	@HUa9S
ff:next bill	9J]OLX
ff:next day	HFRaC7
ff:next inspection	KL>KKe
ff:next one	BJTa<V
ff:next work	OcGMG?
ff:nicht .	;U,K0r
ff:nicht ?	7T6E=d
ff:nicht bis	BFhCIC
ff:nicht mehr	7?UM2^
ff:nicht mit	bCKABE
ff:nicht von	F@aZ=C
ff:nicht vor	i24BVY
ff:nicht zu	4_UHBS
ff:niente .	7G:@;l
ff:niet .	>R[Z=G
ff:niet ?	<IGEM_
ff:niet door	P;<HIe
ff:niet eens	CYE>aN
ff:niet meer	QNc@BG
ff:niet nodig	9]LK<P
ff:niet over	?bDKEE
ff:niet te	]OI>=Q
ff:niet voor	JLSN@_
ff:niks dan	XI[S4?
ff:no .	U>%V-l
ff:no :	aJ8L?W
ff:no action	7<FNLp
ff:no cash	@F_J=I
ff:no change	;EcEAE
ff:no charge	HHaMX>
ff:no extension	LN7JGk
ff:no fee	aJ0I<d
ff:no further	]DRC=J
ff:no hacerlo	XIL@_4
ff:no la	J;hA6D
ff:no le	;H[FVH
ff:no lesson	THAU7W
ff:no lo	QF@Z4Y
ff:no longer	R;YTPI
ff:no me	d5X?5M
ff:no money	cLEJY;
ff:no more	WDYC>F
ff:no need	4DKJ6h
ff:no obligation	?KFNLf
ff:no quier	E_=LLN
ff:no school	<G6I:r
ff:no se	&1aTRX
ff:no te	;aH_0J
ff:no tiene	KTA?2_
ff:no use	FX<I;g
ff:nobody will	QMaLBD
ff:noch #	HLaNJE
ff:noch bis	UH2S=Z
ff:nodig .	7aKGUI
ff:nog een	;=TZXB
ff:nog niet	]D8D>P
ff:non c'è	=T:FiF
ff:non ci	;CS=2l
ff:non deve	2Z>61l
ff:non si	:E_[:C
ff:non è	_=W;Y=
ff:nos salutation	7ATLOV
ff:not a	)BbF4j
ff:not an	BG<KJj
ff:not be	MIaG?N
ff:not for	JaaA;;
ff:not have	AL8M>q
ff:not in	jI=G4<
ff:not later	LKWL;X
ff:not need	G9gKFJ
ff:not paid	VH4J:e
ff:not pay	:<=I>s
ff:not receiv	MIcLL5
ff:not renew	JAuKL-
ff:not the	YJ>MKT
ff:not to	JHBK9b
ff:not transferable	KLeMK<
ff:not valid	?HBG=c
ff:noth .	,:XAJ_
ff:noth and	=K_^=@
ff:noth for	>a@L?V
ff:noth further	=>7LJt
ff:noth has	@MGaBJ
ff:noth is	'6PI?i
ff:noth more	G>JKHa
ff:noth to	,U?BJk
ff:noth will	<JfJBB
ff:noth you	>9YHY_
ff:notice .	MB;XR^
ff:nous avant	IQ<Ji=
ff:nous devez	AFCMHf
ff:nous vous	PU_>4G
ff:nouvell de	BZKaR4
ff:november #	JMDLFd
ff:now #	AYcLK>
ff:now .	3GVFWW
ff:now :	XZaOI<
ff:now due	9BONMk
ff:now ¤	5:aJGT
ff:nr .	B>'EPk
ff:nulla .	@<[=;c
ff:number :	9G:MCt
ff:number as	gFFNJ<
ff:number of	iDfIF0
ff:nur mit	?JdK:C
ff:nächste abbuchung	<COIIe
ff:o en	L;ZGTN
ff:o por	k@QIE3
ff:objet :	CI;L=r
ff:obligation .	?KFNLf
ff:of #	V7OQ:R
ff:of a	KKMF?a
ff:of charge	N@PaPL
ff:of each	eDRJKG
ff:of expiry	BNENMk
ff:of grace	a;OGBE
ff:of it	YKVJ:I
ff:of our	@LPLCa
ff:of payment	S@FNNV
ff:of r	bGDKFG
ff:of rs	QY.G7X
ff:of that	<G9LHn
ff:of this	aSO]9C
ff:of us	CY?Kg:
ff:of you	OLXL@K
ff:of your	AXNH5^
ff:of {x}	F@-CXq
ff:of ¤	c8MGJL
ff:off .	L?bIKF
ff:off for	gECJ=D
ff:off if	yFOOO(
ff:off the	_I9aP;
ff:off your	;FOaBX
ff:offen .	<JcMLN
ff:offence .	@NYLa<
ff:offer to	[KOM7I
ff:office by	2][M?N
ff:office clos	:J<Ib[
ff:oggetto :	?B.H5s
ff:ohne kündigung	HI2aKX
ff:oltre il	QIYK]<
ff:om #	WD3GbB
ff:on #	J[W^Y6
ff:on .	,;W9Ef
ff:on :	<IaJj7
ff:on a	+AHF2q
ff:on account	f?GMU=
ff:on after	ZKgEC-
ff:on as	fM;FFI
ff:on by	>G7KGn
ff:on file	;E[IXE
ff:on for	>DLn*@
ff:on it	PAOJ8a
ff:on ne	;QGCZQ
ff:on or	<E[DOV
ff:on saturday	GKF^?L
ff:on that	kIPJA/
ff:on this	8IOIFa
ff:on thursday	CLNJ;[
ff:on time	aOHJFA
ff:on us	@ICLaZ
ff:on vous	AGQD>a
ff:on with	hLSMI;
ff:on {x}	9MNDZ^
ff:onderwerp :	HI=KCn
ff:one .	QFT?HP
ff:one ?	N16I7f
ff:one day	YGSIf3
ff:one go	_K;HDI
ff:one in	[FgMG7
ff:one of	cMTLCC
ff:one year	@GXF@Q
ff:online .	<HPLZL
ff:only .	?D3BZa
ff:ons kantoor	DZOZV9
ff:ons niet	j>GJJ=
ff:ontvangen {x}	bKaI:8
ff:ook niet	OA:AEa
ff:op .	DJaCV<
ff:op de	?GI6kD
ff:op uw	CU^J@D
ff:op {x}	U=<MO[
ff:open #	BH3J^Y
ff:open balance	DNGNLa
ff:open day	XM_NZ7
ff:open memorial	aBILAI
ff:open on	SM?MBa
ff:open the	IMfIDL
ff:openstaand :	>IIOIg
ff:opzeggen kan	UT?C>V
ff:opzegtermijn .	MMaFL@
ff:or #	<A6Ji=
ff:or a	Ga;K:X
ff:or at	d;[LB=
ff:or card	QK@N]H
ff:or ring	<]XNEK
ff:or the	a@IG6W
ff:or transfer	@HHNMb
ff:or your	U?JAPS
ff:order by	AH=L@n
ff:ore #	TV:N*b
ff:other half	cOLNFA
ff:other ¤	GN?ODj
ff:otherwise .	bNd;H4
ff:otherwise the	PN=C]I
ff:otro #	@JW]D8
ff:otro año	CDPa<E
ff:otro particular	AD>CX[
ff:our bank	[MJNa>
ff:our client	9KDHDl
ff:our company	GLCNJg
ff:our record	eCGaG<
ff:out .	S@aFID
ff:out at	DK?MRX
ff:out by	5B[JXP
ff:out in	@?;K]U
ff:out of	>AgCUA
ff:out on	YG%M[V
ff:outstand :	4IOOOl
ff:ouvert le	EMGG@b
ff:over #	-Z^XY<
ff:over .	:Fa?FR
ff:over te	<bAHY?
ff:over the	DE?_D^
ff:over ¤	aJ7K;Z
ff:owe noth	LMBNLa
ff:owe us	D=FLGk
ff:owed at	AB3LAq
ff:owing .	9NVONb
ff:p #	FL@NBk
ff:p .	H=kBC@
ff:p a	kF_JB1
ff:p m	UA8A]^
ff:pack lunch	KLGGe>
ff:pagar en	W?HLIQ
ff:pagato il	aT5HEB
ff:page #	aI8J;W
ff:paid .	^JTK>@
ff:paid :	jMaOM2
ff:paid by	oACKW>
ff:paid in	(E9IXr
ff:paid on	.J@L=t
ff:paid online	rCAK7<
ff:paid to	;LKN_I
ff:paid up	7GaL:O
ff:paid with	6M>MY[
ff:paid {x}	AH]K<V
ff:par chèque	dCYJK9
ff:par la	;aC]TB
ff:par le	;KSaa:
ff:par mois	?It7<2
ff:par virement	a12BWO
ff:para el	ZY,RGN
ff:para la	EIW[Y;
ff:para que	ET>LFc
ff:park .	5MXLG^
ff:part .	VT:IUU
ff:part and	cIQKCF
ff:part of	4JJMMh
ff:part until	eHENK@
ff:part {x}	J<_JEH
ff:partir de	T3VRRI
ff:partir del	ICdT[6
ff:partir du	YX9E=J
ff:pas .	BD9I>m
ff:pas besoin	AGIX5e
ff:pas de	]CVR4E
ff:passé ce	I?SYa>
ff:passé cette	]EW]94
ff:patient :	=HBL@i
ff:pay .	8POIT^
ff:pay :	@H:LQf
ff:pay a	R_Ea@:
ff:pay at	Q?BM8[
ff:pay by	a->F9a
ff:pay date	FMDMMf
ff:pay for	?LaI<M
ff:pay in	i9BGAE
ff:pay it	c6?KIN
ff:pay the	a8YIc5
ff:pay until	GJIL@g
ff:pay within	<J[MZJ
ff:pay you	6HBK]d
ff:pay ¤	PcQZ2A
ff:payable :	DKNNNa
ff:payable by	?c>H9N
ff:payable in	bHUUD8
ff:payable on	^EaDB@
ff:payable to	WBAG@Z
ff:payable ¤	FFaOOC
ff:payment #	d9KLID
ff:payment .	:J1ASt
ff:payment :	W<=MJX
ff:payment by	eH?N?@
ff:payment due	j7KKC>
ff:payment for	EKBa?U
ff:payment must	5INNXc
ff:payment on	j?MMH=
ff:payment plan	hL>LZ5
ff:payment receiv	aDALFI
ff:payment ¤	<k[NJ9
ff:penalty is	IL?MIa
ff:penalty of	bM:H>E
ff:penalty ¤	;K@M<l
ff:people on	aM:LFJ
ff:per altri	:JMl61
ff:per chi	CGWI@V
ff:per day	bKUJU8
ff:per il	US)3I_
ff:per iscritto	>FaX3I
ff:per la	:@XSWG
ff:per maand	EHaY?@
ff:per month	hJCJJ;
ff:per un	V7RZ/J
ff:per {x}	:ZQQ2R
ff:period .	?LX^CF
ff:period :	^LeJC4
ff:period {x}	f>=JEB
ff:person .	WL?LVK
ff:pick up	7IAM=p
ff:place .	8B_D>S
ff:plan .	=FCV=a
ff:plan ¤	4JOLHd
ff:planung für	HMGJaB
ff:please !	aF=B2T
ff:please .	]JUI5Q
ff:please bring	]L5?4a
ff:please disregard	BN?MMg
ff:please do	?O@LeJ
ff:please don't	5ABLAn
ff:please ignore	ANELKf
ff:please keep	Z?6N=]
ff:please pay	_8_JO?
ff:please send	N^IM9P
ff:please sign	7KTM9g
ff:plus de	RK^VA@
ff:plus rien	?@BD@k
ff:plus tard	L=K?TX
ff:pm .	FV9G*n
ff:poi ?	EWdKG8
ff:poi la	ZFY<6T
ff:point .	?K]LFJ
ff:poli #	<>WI<Y
ff:policy will	ZF;KIa
ff:pool open	fBILAB
ff:por #	??P;;b
ff:por el	9DZ?]G
ff:por escrito	:aKD>X
ff:por favor	g9=EXC
ff:por la	=NNCE^
ff:por otro	BFVf@1
ff:por su	3T^DDV
ff:por transferencia	i>;JE?
ff:por un	;PaP:P
ff:post office	N::KA_
ff:pour #	YFTZ[6
ff:pour la	>?UOj;
ff:pour le	V:CBKa
ff:pour les	>R@G8h
ff:pour un	HPFS4^
ff:preavviso .	CFnA=F
ff:preavviso di	CJMKAb
ff:premie ¤	C:gF9@
ff:premium is	]FQJK6
ff:present :	HMKMAb
ff:previou read	JNGOLa
ff:price .	BGRY<W
ff:price is	?E9J]V
ff:price ¤	9CLA7^
ff:prima .	DGaHSI
ff:print {x}	JL<^KN
ff:proof of	=J_J:Q
ff:préavi de	FH^ZG?
ff:prélèvement automatique	K_FCZ1
ff:puede pagar	a=4EDW
ff:put in	DLg>X;
ff:put the	;FP_WC
ff:que abone	GHIMKa
ff:que el	BWNLb>
ff:que hacer	1YC?5e
ff:que la	Z[W?4=
ff:que le	B[BI=[
ff:que lo	6a8Ad;
ff:que no	MHY6aA
ff:que se	:CZI@X
ff:que usted	GVaJK?
ff:queda sin	cBSHB=
ff:question ?	<aJA6V
ff:question à	ILKLg9
ff:quince días	IJGIFa
ff:quinze jour	:JACCl
ff:r #	>a7G0_
ff:r .	@?FE7l
ff:rata #	bQBJFB
ff:rate #	4EYIBY
ff:rate ¤	GM>OLf
ff:rather not	5cNHKJ
ff:re :	BE2G>t
ff:reach us	<Db]9G
ff:reach you	BGQNDc
ff:read {x}	PLCNDb
ff:real tree	EJHN8n
ff:receipt .	CKWM@O
ff:receiv .	CJ<LaZ
ff:receiv after	mM>JA6
ff:receiv from	JOBOLe
ff:receiv it	cNMOJB
ff:receiv your	AOMOJc
ff:receiv {x}	6F8G_[
ff:receiv ¤	eKKOMB
ff:recibo .	aYYLJ9
ff:recibo de	>F9EGq
ff:recibo se	:ZUH>N
ff:reconduction tacite	?]-FKl
ff:reconduit pour	HJbYH8
ff:record show	hGFLJ=
ff:recordamo que	9_^M@=
ff:ref :	CK?MFk
ff:regular #	CLDOMd
ff:rendez vous	aBaD],
ff:renew .	CLj6M?
ff:renew at	A[hMC5
ff:renew before	NNeOO=
ff:renew by	??MH@]
ff:renew for	HE[[@?
ff:renew in	^KG:a7
ff:renew is	MNlMF6
ff:renew on	^EC_>G
ff:renovación automática	7Z@FEa
ff:rent is	7MBLNf
ff:rent ¤	/BeI;K
ff:renueva solo	;fPKE:
ff:repart pour	A[a[E4
ff:reply to	DN9a:f
ff:request for	<KFLGg
ff:requir .	4>@KGq
ff:rest #	4DCKDo
ff:rest by	jIOOM6
ff:reste dû	9<HMLk
ff:reste en	CLAM>j
ff:reste à	7[:MWT
ff:restmüll #	EK?NGi
ff:return it	@H;NLm
ff:return the	GG9M:m
ff:return to	AHaLa9
ff:rien .	@E>IGj
ff:rien ne	8>ST9Y
ff:rien à	<]Y=6N
ff:right to	dBEG?H
ff:ring us	_XRGE?
ff:rinnova da	IJaLJF
ff:rinnovo automatico	@RJBDY
ff:rinnovo tacito	EA<KLg
ff:rise to	^LFNd5
ff:risposta entro	@D@IT^
ff:roll on	@]WLME
ff:roll over	>GZa@3
ff:roof ¤	ENMOMa
ff:room #	<I:NaU
ff:rose penney	6LGMNu
ff:rs #	4ZFG8k
ff:rs .	i<]CK6
ff:run out	>KaJYB
ff:runs from	aF:KFY
ff:réglé #	T%3MMV
ff:s #	WGL_<E
ff:s .	0=CB7x
ff:s ¤	4GaHUN
ff:sagen sie	?HNW_=
ff:salario base	JOBOLb
ff:salary #	DNDNKf
ff:saldo :	:I@LEn
ff:saldo anterior	AIDNLg
ff:saldo ¤	?EGIMf
ff:salle des	CLBL>i
ff:salvo que	>?fCEC
ff:same .	J@ANKc
ff:same as	GMENHc
ff:same day	aGTHU=
ff:samedi {x}	CIHMaD
ff:samen ¤	>CFK=l
ff:samstag {x}	V^>a<>
ff:sans frai	@>EHbH
ff:sans nouvell	BZKaR4
ff:sans objet	GLFMLc
ff:sat {x}	1C9aH]
ff:saturday {x}	:YP]8K
ff:say so	>[LL:W
ff:scade il	N;8LbO
ff:scadenza :	?JCMGk
ff:scadenza {x}	a-5F>V
ff:schedul for	=KINJf
ff:schicken wir	BY>ELa
ff:school {x}	AL@MEi
ff:schrijven we	FJc:>I
ff:scusiamo per	<MXNL_
ff:se cargará	CF=GHj
ff:se entiende	?HU^AC
ff:se ha	@IaGFH
ff:se invece	?TF[8U
ff:se le	fF8F<K
ff:se lo	=QHB5a
ff:se non	2aN8RR
ff:se queda	[;]C2D
ff:se renouvelle	CB=FZa
ff:se renueva	:a[D@<
ff:se termine	@S1G=j
ff:seat #	6H8DUS
ff:sech wochen	>EQNTQ
ff:second half	R>FG@U
ff:second payment	rFNNK0
ff:see it	BFaLHH
ff:see the	aJUK0P
ff:see you	A:FCNc
ff:sehr geehrte	DH@KCi
ff:sehr geehrter	BI?KFg
ff:sei mesi	UA;E[K
ff:sein .	]HVLV<
ff:seis mese	8AcYP:
ff:seit {x}	FG?H>m
ff:selbst .	XF=FWQ
ff:sell you	GKDLKb
ff:send a	8EWHaL
ff:send it	TXKH9P
ff:send the	T<S?:Z
ff:send us	VS;JTO
ff:sent to	G_@L@O
ff:sepa lastschrift	3nDMG7
ff:sepa mandat	Sa8FAF
ff:sera prélevé	KKaMLB
ff:sera reconduit	IJBGHb
ff:service .	PGT?WL
ff:service due	HM=LGl
ff:service {x}	NIIL?[
ff:set up	h:RLDE
ff:sgd #	EJ@NFc
ff:shall be	UDBY>R
ff:shop .	SIcHI?
ff:should be	/EEL8w
ff:show this	9GCKGi
ff:si intende	_DOA=H
ff:si no	R[AlM0
ff:si rinnova	EEgFBF
ff:si se	YAA>SS
ff:si su	JKCLBa
ff:si te	>GT_@B
ff:si vous	OKe>X;
ff:si ya	WUNA;O
ff:sich der	IDOb=-
ff:sich um	DQQ7BU
ff:sie #	;@d;:R
ff:sie bis	DEKcY;
ff:sie bitte	;TVB^C
ff:sie brauchen	4eZC8L
ff:sie das	=JTZCN
ff:sie den	f?QI2G
ff:sie die	X;SEZK
ff:sie es	aE^J;B
ff:sie für	Z??ZDa
ff:sie haben	:QT@DT
ff:sie ist	KKBLJa
ff:sie müssen	R[?=H[
ff:sie nicht	,a_NQE
ff:sie sich	TF^?:G
ff:sie sind	?E8VEj
ff:siempre .	=BYDB[
ff:sig .	?G7G<n
ff:sig ra	WB=I?V
ff:sign .	-GZHbQ
ff:sign :	aG;HOK
ff:sign before	KNBNcA
ff:sign by	9F:KaW
ff:sign up	8HHJ?e
ff:sin otro	AD>CX[
ff:since {x}	UVPG4N
ff:sind #	LK6D9k
ff:sind .	MI<K:g
ff:sind noch	MOaLMD
ff:sind wir	YN@^AB
ff:site monday	aOPOP?
ff:six mois	;VGUVL
ff:six month	>IQZTL
ff:slip below	ONaOM@
ff:slot .	TL?N<b
ff:smt .	EN;NMi
ff:so .	NGK[>Q
ff:so it	=LWNLR
ff:so no	@G;K;j
ff:so on	hIGNF>
ff:so please	p6UKZ-
ff:so that	;CZHaG
ff:so there's	=;[K>a
ff:so we	<Ga@BM
ff:so you	9^_J=B
ff:so you're	:^FOJT
ff:so your	aE:JaN
ff:sofern er	LJlFI3
ff:solde #	8A?IIq
ff:solo .	UDiIB6
ff:soon .	6BgH;Z
ff:sorry !	8AU]9]
ff:sorry to	;IgKHF
ff:sort code	gHBK@<
ff:sort it	^FAM=J
ff:spese di	EKBLDg
ff:spring term	WK@MLO
ff:spätesten am	@IJMEa
ff:spätesten {x}	?H9H^T
ff:sr .	QAHB7a
ff:sra .	.VME4d
ff:st .	5DAG<n
ff:st of	cBaNN;
ff:staat klaar	HIEK7k
ff:start on	bL2LAa
ff:statt #	CIGE<c
ff:statu :	5HBL;n
ff:stay at	EK<MDj
ff:stay on	7TgJQF
ff:stay open	EOGOEb
ff:stay up	JNAO<j
ff:stay with	RNaVA=
ff:std .	>L>NIl
ff:steht .	HMGJaB
ff:stellen sie	MNaNa:
ff:steuer #	CN9MIk
ff:still to	>MFOMg
ff:stop it	@W@^DJ
ff:stop on	CA3G>o
ff:stop work	ZC_>=B
ff:straight away	6BXLXW
ff:su abono	HGDKd?
ff:su cuenta	X^4B=S
ff:su vencimiento	?Z=KGV
ff:sua posizione	FD@NBi
ff:subject :	>J=I.v
ff:subject to	aJYMO;
ff:sufficient balance	Xd9MG<
ff:suivant :	;JS[AN
ff:sul conto	_b:C:<
ff:sulla carta	BFXZ>K
ff:sum insur	@KWLKP
ff:sum of	LO?OOd
ff:sur la	P]<HXD
ff:sur le	RE6B3i
ff:sur votre	:T;CUe
ff:surcharge ¤	AMHOLf
ff:switch off	<IeMCM
ff:t #	XL>MHQ
ff:t .	=HUJ6^
ff:t m	<aKQIR
ff:tacite #	IF0GLp
ff:tacito rinnovo	?OnH>4
ff:tag frau	EKBLFf
ff:take it	5^Qd8F
ff:take the	WI_Z8G
ff:take your	XBWMa;
ff:taken from	SJ=NKb
ff:taken off	?NCMW_
ff:talk to	HMfLD;
ff:tard .	JMDMaD
ff:tard le	TAS@2]
ff:tardar el	3b6BBU
ff:tarjeta .	]D[NF>
ff:tarjeta :	=aYMJH
ff:tax #	CM7NMn
ff:tax deduct	CNAONh
ff:te bellen	j?HJK:
ff:te betalen	3Z6FBW
ff:te doen	7TNCCW
ff:te lo	U]:E=O
ff:te maken	<bAHY?
ff:te voldoen	?@IMMj
ff:te zijn	?UA@^I
ff:tea .	kHIL2H
ff:tear up	1NJOMo
ff:tegen {x}	EI6D9j
ff:tell the	5YfR9D
ff:tell us	&^YDIR
ff:tell you	HHUMb?
ff:tempo indeterminato	IMBKKb
ff:ten minut	RNTK@O
ff:ten work	>LVNOQ
ff:term #	3B)IA~
ff:term .	5^AJbO
ff:term :	fYDMI<
ff:term {x}	SD<J=V
ff:termine :	JM?Le?
ff:termine le	@S1G=j
ff:terug .	:[R:CS
ff:th instalment	kIKON8
ff:than #	_FWEU?
ff:than {x}	GNMC1a
ff:thank for	@CVGZT
ff:thank you	QD<?^Q
ff:that .	B?n>;>
ff:that date	hJVF[+
ff:that day	d>aQI+
ff:that is	/a7LVQ
ff:that it	]FD6E[
ff:that it's	DMDc9R
ff:that the	7^:cOa
ff:that time	JL;MEj
ff:that was	@K>MKm
ff:that we	]^4A5a
ff:that you	7GHYVS
ff:that you're	=MIj>1
ff:that your	8Fa?_=
ff:that ¤	bJ@NMM
ff:that's ¤	?NGO?k
ff:the #	O;_S7G
ff:the above	=HLMKg
ff:the account	[jDG@.
ff:the agreement	L^XKH?
ff:the amount	@MVNIW
ff:the back	iHUI8A
ff:the balance	kJ[J?7
ff:the bank	Oa9DVJ
ff:the bar	]GZFX7
ff:the big	JK?M[K
ff:the bill	a<QJEK
ff:the bin	9M=N]R
ff:the board	UKEM<a
ff:the boiler	?Ma>ZC
ff:the book	fI5Jb7
ff:the bowl	=LBLHi
ff:the box	;a@a9S
ff:the branch	>FWLFT
ff:the card	:^9YQ[
ff:the charge	lI?LE=
ff:the claim	@JFM8l
ff:the committee	JGLAeE
ff:the company	>LFK]Y
ff:the cost	==JMIk
ff:the council	2EaK<f
ff:the counter	Y[9KXK
ff:the country	AGaD@N
ff:the course	aL6M5a
ff:the date	GFYM@S
ff:the day	ICaC+T
ff:the deposit	hMBI>H
ff:the desk	DBaF;S
ff:the door	>GLB[N
ff:the driver	<K?N[Q
ff:the enclos	;CSM/j
ff:the end	:FRF<]
ff:the file	K]YMF?
ff:the first	^=[E,I
ff:the flower	HMGL=e
ff:the form	2I^BVe
ff:the fridge	=LBN?h
ff:the front	M[bT:2
ff:the full	XB>CNX
ff:the half	YKaLAB
ff:the hall	>J7CcN
ff:the hear	CNGOHd
ff:the house	UFRH:V
ff:the keys	@LZK9Q
ff:the landlord	>LEJ=e
ff:the last	nACW,=
ff:the latest	<M;LW^
ff:the lease	@EfH<B
ff:the licence	bJPH7P
ff:the list	=K=?a_
ff:the lot	5K?N]N
ff:the matter	ZM<JVM
ff:the name	]CP7:O
ff:the new	"PCaCf
ff:the next	R]Y_E3
ff:the night	aE@M?I
ff:the number	=[SK<T
ff:the office	4?^@U[
ff:the old	aFJG%_
ff:the one	gC<I8D
ff:the original	FODODh
ff:the other	LI_M?D
ff:the pack	?LPOJ_
ff:the payment	DJHNGf
ff:the plan	ADGFDc
ff:the policy	nL@IF5
ff:the post	<GBLOg
ff:the price	;E5?Xc
ff:the public	7Jh@6C
ff:the register	@NUOK_
ff:the reminder	?M_LES
ff:the rest	f=PH>C
ff:the right	cB5IAS
ff:the road	LKiNM8
ff:the roof	FM>MQa
ff:the school	aOGNV>
ff:the second	T<@K<[
ff:the secretary	>JVKOS
ff:the slip	QKbL?D
ff:the summer	SLdT8<
ff:the tax	cB?LBG
ff:the term	ELCKAd
ff:the test	dC[NA9
ff:the two	?N_NIM
ff:the unit	>KR_b:
ff:the van	GJIFFd
ff:the vehicle	CJaMEL
ff:the wait	[EgL'A
ff:the way	CJ@LAh
ff:the whole	QFAeLE
ff:the year	5C6d6f
ff:the {x}	g^DF58
ff:the ¤	/ECLiE
ff:them .	%Eia2O
ff:then .	Y=j:;9
ff:then and	aFKH=M
ff:then on	IE>j2L
ff:then the	YIWa<>
ff:then you	DUaLLA
ff:there .	?ZQMGT
ff:there are	PFTH?T
ff:there is	2@JUOc
ff:there'll be	?J=LEl
ff:there's a	<WkD4@
ff:there's no	A?RAaM
ff:there's noth	7/OIUl
ff:they are	ZDBZ:Z
ff:thing .	2]2HAr
ff:thing we	<G=MaM
ff:this card	SAbI>B
ff:this certificate	:IMI<j
ff:this is	73OBTf
ff:this letter	WB7BQ^
ff:this one	S[UF<F
ff:this the	_NR_G5
ff:this time	<H?GVX
ff:this week	IM>KAg
ff:those who	]IAI;O
ff:three month	KMcMHG
ff:three year	CK4I@q
ff:through .	CMFa@T
ff:through the	>H@L^P
ff:through {x}	GY&XMS
ff:thu {x}	?G9Ik;
ff:thursday {x}	RG7JLa
ff:tien que	AQIJ?a
ff:tiene que	"ZG>S^
ff:till #	CN>OGi
ff:till {x}	GFNJ2c
ff:time .	NKH:5i
ff:time :	CIAJf>
ff:time on	>^<a@A
ff:to #	@;aTHN
ff:to :	2KALLz
ff:to a	p@AC:B
ff:to account	6_IOHV
ff:to all	6I9[7d
ff:to and	DL;M<l
ff:to any	bBbLD0
ff:to avoid	[hDHG0
ff:to be	=8NNaS
ff:to book	<F9LfC
ff:to cancel	2jT>_/
ff:to claim	CMINCg
ff:to come	=LcN?Q
ff:to continue	?[uHI"
ff:to date	?JJMKa
ff:to do	(ZCA1g
ff:to drive	JJlMF7
ff:to extend	KMaMKA
ff:to get	KYWD>L
ff:to go	%Vc:/c
ff:to have	SAaXR=
ff:to keep	9?{E?0
ff:to leave	FLfNK=
ff:to look	;]aM>L
ff:to make	4JYNH[
ff:to mobil	IJBOJf
ff:to month	7aFS=a
ff:to mr	PH7M7k
ff:to our	5Ja@ZW
ff:to pay	Bf)W0Y
ff:to put	FLgNK<
ff:to renew	GKrMI1
ff:to say	EKUa:G
ff:to see	?CbJ>I
ff:to sign	:EZCc>
ff:to site	aOPOP?
ff:to stay	AWpLC/
ff:to stop	8][GBA
ff:to take	BLFLJa
ff:to tell	CBaJa:
ff:to the	^2?1_N
ff:to this	DL8[9h
ff:to us	ACaI>N
ff:to you	=:SDOa
ff:to your	Q;4R/l
ff:to {x}	R56@Aq
ff:to ¤	Z>KEXH
ff:toch liever	@[O@EL
ff:todo el	EGBL:o
ff:together with	C_2MId
ff:top #	9G9J9u
ff:top up	aBMKDF
ff:tot #	A;6A5u
ff:tot eind	KMINDc
ff:tot en	aX.A5[
ff:tot {x}	+Q>_YN
ff:totaal ¤	7FHLKk
ff:total #	@95H6{
ff:total amount	fF]MJ7
ff:total charg	CLAMGk
ff:total due	cNCM>F
ff:total now	=BOOMh
ff:total ttc	hC8NM;
ff:total ¤	e_0F(>
ff:totale #	HB7LGh
ff:totale ¤	@KDNJg
ff:tout moment	ID8ZCb
ff:tout seul	VCbE@@
ff:train on	QGFK>U
ff:transfer the	8D?OJk
ff:transferable .	KLeMK<
ff:tre mesi	DE?C=h
ff:tres años	Sa5?WN
ff:tres mese	XE=L[M
ff:troi ans	=H]CZ@
ff:troi jour	GLHNLa
ff:try again	WS@MLH
ff:très vite	<WS@8[
ff:trésor public	gD>FD@
ff:ttc #	gB2LKG
ff:tu tarjeta	;CfEAD
ff:tues {x}	KOHOHa
ff:tuesday {x}	DHLNDa
ff:tun .	A_5EJa
ff:turn up	<J:L[a
ff:two days	^C?K=V
ff:two month	;JiKJK
ff:two week	BJ2LDs
ff:two year	GFEGaL
ff:u #	JKHL:h
ff:u .	<FRA;b
ff:u aan	HKDE=i
ff:u dat	4?T@TY
ff:u de	C>cUQ@
ff:u doen	DGGMFd
ff:u een	CYEA=[
ff:u er	DIR^a0
ff:u hebt	?E5HdZ
ff:u het	]9jF8;
ff:u hoeft	I]D6)[
ff:u krijgt	@OWZ1I
ff:u kunt	SFJDaA
ff:u niet	[X5]T=
ff:u voor	^]ME9;
ff:u wel	YB9HGY
ff:uhr .	W^0CRF
ff:uhr im	YWCKe6
ff:uiterlijk {x}	AXQC8^
ff:um #	FVT[_1
ff:um ein	@DR1C[
ff:un abbraccio	aM-[FG
ff:un abrazo	3TG[?a
ff:un altro	BEcM:E
ff:un an	;K7V1n
ff:un anno	VSQVT5
ff:un año	7NSNJT
ff:un cordiale	@@AZTN
ff:un mes	^Na;9?
ff:un mois	[:G99^
ff:un saludo	S[.8AY
ff:und danach	6U/E?h
ff:und die	UI9Y5a
ff:und {x}	KM@Mf=
ff:under the	aELM[=
ff:une fois	AJY@aK
ff:unit #	YL<I7[
ff:unles we	?H@GaM
ff:unles you	9@iBAB
ff:unpaid .	CKKNKf
ff:until #	CIRMd=
ff:until :	GI@LFk
ff:until you	EEfIH@
ff:until {x}	Pc<BIT
ff:up .	/>JBGp
ff:up by	]=IK?P
ff:up for	:J>UYU
ff:up from	ELANFd
ff:up front	;FcKFF
ff:up on	0^=M?g
ff:up the	FJ?IBi
ff:up until	;G>M9q
ff:uren #	HNAOJf
ff:us .	?9aBDY
ff:us a	eZ=IV<
ff:us and	Q^@M[H
ff:us before	WN^NN?
ff:us by	@aLDFS
ff:us for	ILcDa=
ff:us have	BJENFe
ff:us in	<]EYGQ
ff:us know	7AeCUJ
ff:us on	YFaMB@
ff:us that	FLCOMc
ff:us to	PSZH9H
ff:us ¤	G@bL@E
ff:use the	gE<HZK
ff:use your	gIJOK:
ff:used #	F@HNKd
ff:usual .	8LIOHj
ff:uw reken	GcRLDE
ff:v .	cG=J;D
ff:valable jusqu'au	LMEMIb
ff:valid to	HJ:JJg
ff:valid until	YDIG8V
ff:valido fino	JJ;JCj
ff:value ¤	bK?LLD
ff:van #	M/WAZL
ff:van de	;VNPZI
ff:van het	;C,T4q
ff:van je	CGCG5n
ff:van ons	;FC;<j
ff:van tevoren	HVKF<Z
ff:van uw	P]3E]C
ff:van {x}	86Hd8X
ff:van ¤	>>IA<j
ff:vanaf #	:B;H/v
ff:vanaf {x}	9TM[GR
ff:variable rate	BNdLF?
ff:vast .	;ILU]>
ff:vence el	PG@OKa
ff:vencimiento :	M?ANJa
ff:vencimiento {x}	X=9HAY
ff:venerdì {x}	8FKXWO
ff:verbrauch #	?LEMHg
ff:verlengd .	[JeLD6
ff:verlängert sich	=KVV8J
ff:vertrag verlängert	ACOL@Z
ff:very good	@K^LBQ
ff:via dei	HLIM>f
ff:via roma	:@<DaE
ff:vielen dank	Q@FKF[
ff:vier wochen	9G];<Q
ff:visit {x}	UH;JUP
ff:vom {x}	-M'Y4s
ff:von #	0=ZJ*b
ff:von ihnen	9dIa;A
ff:von selbst	DEN@;[
ff:voor de	5TJGUX
ff:voor een	<^[;Z6
ff:voor het	?JBDS_
ff:voor u	=RRW8O
ff:voor uw	UaOK=?
ff:voor {x}	N77G6m
ff:vor .	^RD?UD
ff:vorauszahlungen #	DLAMKi
ff:vorher .	GM[Kc8
ff:votre abonnement	LIaKKH
ff:votre assurance	;a7LGX
ff:votre carte	I?_IDI
ff:votre charge	9aSIEA
ff:votre compte	,^8DRi
ff:votre contrat	VP5@>c
ff:votre demande	LD?FGd
ff:votre facture	LKENDb
ff:votre ligne	UI>GDZ
ff:votre part	QTYRN?
ff:vous avez	0Bh<6U
ff:vous convient	AFaJEI
ff:vous metton	IHIOLc
ff:vous n'avez	EPJA<Y
ff:vous ne	=MYBXH
ff:vous pouvez	?:ECaV
ff:vous préférez	^WCLJ6
ff:vous sera	OYK6<Y
ff:vous souhaitez	H<BKTf
ff:vriendelijke groet	D^O[>B
ff:vrijdag {x}	FL9Y9c
ff:vóór {x}	9L/6@w
ff:wait .	9H2EIq
ff:wait list	SCnI"A
ff:want it	d:IIAF
ff:want to	3]dH7C
ff:was a	9?ELGh
ff:was due	FNENLf
ff:wat moet	CDFLEf
ff:water ¤	>L;MEt
ff:way .	DLHM>f
ff:we also	UbTML;
ff:we are	KX_?5J
ff:we can	VE)W-e
ff:we can't	KCbaE9
ff:we do	?abKC8
ff:we don't	LDaW],
ff:we had	EJCIDh
ff:we have	W;@DWU
ff:we haven't	YM9J@a
ff:we hear	_BAUc7
ff:we hold	4EUKFe
ff:we hope	:LTa<^
ff:we may	ZIh>6<
ff:we must	8IVMC_
ff:we need	2VaEXD
ff:we shall	SKS_@>
ff:we will	XB1D7v
ff:we won't	G4P@>a
ff:we'll put	?Jd<8L
ff:we'll send	4DGFAh
ff:we'll take	WFRk3:
ff:website .	iB?JS?
ff:wed {x}	AE=L7r
ff:week .	FHQG4a
ff:week before	SIaI8F
ff:week notice	FI:JaU
ff:week of	:FJEYW
ff:weekend .	aBEK?O
ff:weer een	aIM_9=
ff:weiter .	FBHh>=
ff:weiter jahr	@AX[BC
ff:weiter und	?K]HDN
ff:well .	S?SKA[
ff:well done	:K@HaN
ff:wenn er	JCO=GX
ff:wenn sie	4RXJ]>
ff:werden .	IX>CG_
ff:werden sie	Z?/?=T
ff:what happen	TUZLL<
ff:whatever is	DOiAB:
ff:when it	PIBL<c
ff:when you	@<9J_T
ff:which is	@MWF@a
ff:who has	NK=[C]
ff:widerspruch ist	^F?CFI
ff:wie gewohnt	AF;LAj
ff:wij een	EMGOHd
ff:will be	YAI=ZM
ff:will call	QL?NHf
ff:will collect	MH@MMd
ff:will come	:JZJ3S
ff:will go	>KTMHX
ff:will leave	@?aLFZ
ff:will need	KNaMKB
ff:will not	ZBmD;9
ff:will reach	HHGNLd
ff:will ring	]LPJ7O
ff:will show	BJKMJe
ff:will still	_MaJ;;
ff:wilt u	B6SFTV
ff:wir .	EJ?ER^
ff:wir am	<KSAZS
ff:wir auf	PLWI[@
ff:wir bitten	ELFEKa
ff:wir das	TKeGC6
ff:wir den	_<DQ8I
ff:wir ihnen	>XaQFG
ff:wird .	HAV:BS
ff:wird am	BGBKCf
ff:wird der	<JTL_D
ff:wird nicht	LD];CK
ff:wish to	FFgJ:I
ff:with any	FK4I@m
ff:with fine	cNCNG@
ff:with it	CNa]K>
ff:with kind	MKIL?]
ff:with our	>LDMHf
ff:with thank	R=CJ7Y
ff:with the	9@?ATj
ff:with this	aEDE]9
ff:with us	:UBUKa
ff:with you	9GXMGb
ff:with your	I5PA%b
ff:within #	6@?T6v
ff:without a	P;aCRH
ff:without any	JNANLb
ff:without further	bMFMFD
ff:without it	FKYIc/
ff:wochen .	>KIC[S
ff:won't be	YEM9=Y
ff:won't open	CNlGI4
ff:work .	.EIF9k
ff:work day	8bSMJI
ff:work days	1MPDR]
ff:worth ¤	?L^OKK
ff:would be	@LXHIR
ff:write to	^F^JC@
ff:written notice	=IKG[X
ff:während der	HJCMAg
ff:x #	CF/IJk
ff:x ray	GMLOHb
ff:x ¤	-F:L^V
ff:y a	GOK>TX
ff:y el	C;V<&h
ff:y la	Y?WHDH
ff:y le	CD:ALc
ff:y no	R73bJS
ff:y se	T8FA:a
ff:y si	BU+e[8
ff:y {x}	_I@Y?@
ff:ya no	aaOTB2
ff:year #	BJ?F@k
ff:year .	AZQc)I
ff:year :	GEGFaM
ff:year and	S@;Z9c
ff:year fixed	LICKKd
ff:year old	JJaH^9
ff:year on	BJ@FFf
ff:year to	?FaE[?
ff:year ¤	SICKCa
ff:you !	fB@IQ9
ff:you #	VCXI?Q
ff:you .	@UaADN
ff:you ?	^__A:1
ff:you and	>I)J?|
ff:you are	>_PW/S
ff:you asked	?I<LBk
ff:you book	?AJMIg
ff:you can	?_G:aJ
ff:you can't	U=VESG
ff:you cancel	IFDFGc
ff:you come	FL5LT_
ff:you do	>8KKPe
ff:you don't	;LaZCM
ff:you for	AN@;Wa
ff:you get	<I;HVl
ff:you go	4ACJAk
ff:you had	6Y7L^L
ff:you have	Da6<Lc
ff:you haven't	ZGEM]@
ff:you in	D@ECV[
ff:you like	GW9<=c
ff:you may	DGQ@OX
ff:you must	P>KK:a
ff:you need	12aRPZ
ff:you needn't	2P5KFn
ff:you now	GNEOIe
ff:you on	5@FEVc
ff:you owe	F:>[<i
ff:you paid	cCIIR:
ff:you pay	8JZ]]@
ff:you say	HNdDZ:
ff:you sign	1H[K9Z
ff:you so	aBZNM<
ff:you still	?TXNDN
ff:you think	G@HIZW
ff:you to	/YXEIR
ff:you wait	<GULDV
ff:you want	P:BE1k
ff:you will	NG^H9I
ff:you wish	JNVM=X
ff:you won't	XGS==T
ff:you ¤	8EBMIm
ff:you'd have	7HiVT*
ff:you'd like	<VaKCE
ff:you'd rather	1QGHaV
ff:you'll be	>GFPaF
ff:you'll get	<LYNIS
ff:you'll need	JOeNW7
ff:you're a	EMUM>Y
ff:you're on	T>^I:P
ff:you've done	JN?MHc
ff:you've paid	[M9MAb
ff:your #	_LMK:O
ff:your .	JY<J:Y
ff:your account	LGZE9S
ff:your badge	IMjNI7
ff:your balance	CGaMLE
ff:your bank	%YKJAj
ff:your car	=MVITR
ff:your card	XJP8OL
ff:your check	gIVJ?8
ff:your child's	fIIOA@
ff:your contract	C?>KW^
ff:your cover	aJlB>1
ff:your doctor	GLaMCI
ff:your first	9K:L^S
ff:your id	ILdLA?
ff:your last	DMP[>S
ff:your licence	hI7@[8
ff:your membership	5CK_8Z
ff:your mind	Z?LLDN
ff:your money	8IZI@a
ff:your name	<J>FfF
ff:your new	TS8M@a
ff:your number	XELJ?V
ff:your old	DNrJ>.
ff:your own	7YVHRI
ff:your passport	CK>MaJ
ff:your payment	A>JKBg
ff:your pension	MMGOIb
ff:your plan	:ZLWTI
ff:your policy	h>6BRZ
ff:your saving	=MSNKV
ff:your share	?I@NMl
ff:your sincerely	AcJHa=
ff:your tenancy	?N:ZXY
ff:your ticket	BH1D^O
ff:your to	XJ>KIZ
ff:your visa	=GeIFB
ff:your ¤	XH7L[H
ff:zahlbar bis	]@^GDA
ff:zes maanden	TFTW7K
ff:zijn .	>A=DaL
ff:zu .	bDMG7G
ff:zu zahlen	0]5C?a
ff:zu überweisen	AfFKG<
ff:zum ende	>JSa=F
ff:zum laufzeitende	MOcIL?
ff:zum {x}	TM6P0a
ff:zurück .	ZH>NGU
ff:zwei monate	CKYGZ=
ff:zwei wochen	9C6H?r
ff:{x} !	5IfLT7
ff:{x} #	uJ)E6D
ff:{x} .	TS6FfN
ff:{x} :	W9;^GU
ff:{x} ;	;VE4iH
ff:{x} ?	I:=IW[
ff:{x} a	.gY<OB
ff:{x} al	?U"O5n
ff:{x} all	DM_F7Q
ff:{x} an	?IMVTL
ff:{x} and	<VSBI_
ff:{x} aprè	_D<HBM
ff:{x} are	:M;NFn
ff:{x} as	4MdH:N
ff:{x} ash	LONOAb
ff:{x} at	VA4ECh
ff:{x} au	FZF:AU
ff:{x} auf	2E=LFr
ff:{x} bei	GI@HSa
ff:{x} bis	2RO^IL
ff:{x} bleibt	W^IKK>
ff:{x} bring	^JAI=S
ff:{x} british	e^OKJ2
ff:{x} but	DLJOEa
ff:{x} chf	A;V^DI
ff:{x} con	J@5FT^
ff:{x} de	AI8^Ea
ff:{x} do	IMLNJa
ff:{x} e	eC'1NV
ff:{x} en	U,+CUa
ff:{x} est	FLGMKc
ff:{x} et	Fb.[EN
ff:{x} for	6Y]C_:
ff:{x} free	5DcIU<
ff:{x} from	?LSM=e
ff:{x} geschlossen	_KEY=B
ff:{x} has	DNLOMa
ff:{x} home	=GFAaE
ff:{x} if	;[FDYR
ff:{x} il	E>X_E@
ff:{x} im	5U6LPc
ff:{x} in	XCUK:L
ff:{x} insurance	=JMOMe
ff:{x} is	0FHBXc
ff:{x} ist	>[CJ=Z
ff:{x} it	ALcLGK
ff:{x} je	cI;D:W
ff:{x} la	DV^XF?
ff:{x} late	:FHKDi
ff:{x} le	R>SHBX
ff:{x} mon	IYIM>V
ff:{x} no	0>6G1~
ff:{x} nur	>E4a6T
ff:{x} ohne	dG<MKX
ff:{x} om	]J9J<Y
ff:{x} on	;FhMX9
ff:{x} op	?K?L@h
ff:{x} or	D?"FHo
ff:{x} ore	[ROQ,M
ff:{x} paid	>OLONd
ff:{x} payment	7HIMIi
ff:{x} please	NH?K9a
ff:{x} por	A84G?g
ff:{x} pour	]E8G:R
ff:{x} r	.b?K6Q
ff:{x} rent	8ELLJn
ff:{x} se	S>NHCW
ff:{x} si	@BfJ=D
ff:{x} sin	BEAHHf
ff:{x} so	&TTDUY
ff:{x} t	S?DZ:U
ff:{x} thank	LMEO;f
ff:{x} the	aE8GWH
ff:{x} through	GU=I>[
ff:{x} to	a[5?3S
ff:{x} tot	HG5^:Y
ff:{x} u	W>@I?d
ff:{x} um	OWDLe8
ff:{x} und	IB)UU]
ff:{x} unterschrieben	aI>NLW
ff:{x} until	@K@NYT
ff:{x} van	@KCG5n
ff:{x} von	FHYaD@
ff:{x} we	aI8LIV
ff:{x} we'll	>I^JGJ
ff:{x} weer	GL=YXI
ff:{x} whether	QHSM8Y
ff:{x} wieder	BKH>aK
ff:{x} will	bEBHAK
ff:{x} with	kG5J@K
ff:{x} y	PIDM=a
ff:{x} you	SKgNI8
ff:{x} your	@LCLEg
ff:{x} {x}	'U]H%i
ff:{x} ¤	}P4GF/
ff:{x} à	gV-CZ;
ff:{x} è	;eCKIA
ff:¤ .	8c_+EJ
ff:¤ a	a<3KEb
ff:¤ am	fHEO[7
ff:¤ au	eODHBQ
ff:¤ en	CIFNId
ff:¤ im	@OeTH6
ff:¤ iva	=AbH=I
ff:¤ jusqu'au	dNLNM>
ff:¤ offen	_JdNN8
ff:¤ par	7Fg^13
ff:¤ se	cE7MJK
ff:¤ sera	;I_FBJ
ff:¤ ttc	<HhBIC
ff:¤ {x}	_Q^IH7
ff:ª .	?W]JBB
ff:º {x}	VaEKB7
ff:à #	RJ:?N^
ff:à compter	DLJNLa
ff:à défaut	eCaY:6
ff:à faire	3]OC>Q
ff:à l'ordre	bIGJa:
ff:à la	O=_.;a
ff:à partir	aV4B;I
ff:à payer	1Z;?X]
ff:à présenter	HMbLF?
ff:à régler	aA>IES
ff:à tout	ID8ZCb
ff:à très	6VSX6X
ff:à votre	Q_SNP8
ff:à vous	EB*;Ui
ff:à ¤	LO=NNf
ff:è a	a8JaDA
ff:è di	>If67X
ff:è dovuto	5:1a:l
ff:è fissata	EX[NF:
ff:è in	La9JaA
ff:échéance :	>^DMEO
ff:échéance {x}	aIEM?J
ff:último día	>G@K@g
ff:überweisen sie	nFGG=7
first	LK"WEa
ka:after	HAoNE?
ka:already	9LGH?p
ka:amount	fE8@8S
ka:apply	H<X6^M
ka:before	IHk2GK
ka:bill	L@IXOS
ka:born	:EOJ:i
ka:by	CJBGDj
ka:can	I@>YTX
ka:cancel	U<MWAQ
ka:closed	[;9A=e
ka:confirm	^HNG@M
ka:contract	I8X^3N
ka:cut	l95-ZG
ka:dated	OC_K-T
ka:day	P>WK?V
ka:debit	JsN@>B
ka:deliver	]:P4ES
ka:discount	U?V?,V
ka:dunning	qCD9GA
ka:ends	8BTET[
ka:form	F:C>aW
ka:free	"9FDLt
ka:goeson	'FnVHF
ka:guarantee	G?KE0c
ka:instalment	KVbIAD
ka:insurance	O?aT/R
ka:itself	@UZLNF
ka:lateby	a>JN@L
ka:leave	P.Fx:F
ka:money	[OLF8Y
ka:month	FRnH0D
ka:must	K5f7QI
ka:new	HLeLBH
ka:not	K7aU>Z
ka:notice	aNa0T8
ka:offer	JFS7QT
ka:owed	YREG0W
ka:paid	@<BI:r
ka:pay	h7?<>Y
ka:period	N:M[MJ
ka:permit	=aO:&b
ka:please	]=E?TN
ka:premium	8RFT0k
ka:price	@MT@>a
ka:received	31W>@q
ka:refund	5LOVJa
ka:renew	%DenJ7
ka:rent	@=PLNa
ka:send	F7COU^
ka:starts	[8O]CL
ka:subscri	aHPa:=
ka:tell	7E_OKS
ka:thanks	N:A@1o
ka:trial	;BcUU7
ka:unless	Q?aa=C
ka:valid	=;N6,o
ka:visit	@=U8Ib
ka:want	L=K[HQ
ka:week	0DS;Bm
ka:within	G77ZNZ
kaa:after lateby	UJ_9;L
kaa:after money	MCWIb@
kaa:after month	<LaJ^G
kaa:after not	TMcd<-
kaa:after renew	FJ]O=A
kaa:after we	VU(CaL
kaa:after year	DMKX?Z
kaa:after you	BSY8AS
kaa:already if	J[7F<a
kaa:already month	;F]a9;
kaa:already not	=CPOS[
kaa:already you	2ZGK9a
kaa:amount money	AJSF@^
kaa:amount owed	gMSNM;
kaa:amount you	K:AIAh
kaa:apply you	WIW?MK
kaa:before money	>C^@>S
kaa:before month	9Ha9;N
kaa:before new	aIFVS=
kaa:before not	@E]GFO
kaa:before tell	8KT=?]
kaa:before we	cHHI=D
kaa:before year	AXDC5]
kaa:before you	OZBaMI
kaa:bill money	1Va;]T
kaa:bill not	;MCIJh
kaa:bill you	D?"ZdV
kaa:by closed	LLLMBe
kaa:by day	=LOJGa
kaa:by from	BMYQ4W
kaa:by lateby	CNBADk
kaa:by money	iHAK9F
kaa:by new	_M2J@T
kaa:by owed	IpYE76
kaa:by pay	;LHLDk
kaa:by we	AH;K>n
kaa:by year	ENYM=Z
kaa:by you	S?SSUD
kaa:can by	1[<;_b
kaa:can cancel	0J;aZP
kaa:can not	TH^W3I
kaa:can pay	8N_MCO
kaa:can send	cMII9P
kaa:can we	4J3SfB
kaa:can you	7Ea3Bd
kaa:cancel before	=_SGLN
kaa:cancel contract	GK<FKh
kaa:cancel day	<JnGM9
kaa:cancel lateby	EJj<J6
kaa:cancel month	FEI7Ha
kaa:cancel not	=AU@^>
kaa:cancel we	fDV=L7
kaa:cancel you	a@#BFa
kaa:closed we	;D9FYU
kaa:contract cancel	fH>BJG
kaa:contract goeson	EJSa>H
kaa:contract if	JM<aKN
kaa:contract month	CFUO<a
kaa:contract renew	TK9eA<
kaa:cut you	PIUG;Q
kaa:day after	SW<IGa
kaa:day before	,FW<7c
kaa:day from	?MAMEj
kaa:day year	DKX_E:
kaa:day you	/9iDUA
kaa:debit money	Zk7T77
kaa:debit not	3Eh3]5
kaa:debit you	TjMI87
kaa:discount you	YJ6IDb
kaa:ends dated	7KFKEj
kaa:ends if	XM:E?[
kaa:ends you	"TiV?E
kaa:from by	IM>NDh
kaa:from money	P@*G:i
kaa:from we	BLcNG>
kaa:from you	lU]BA3
kaa:goeson before	UXe?>5
kaa:goeson closed	?NDLAh
kaa:goeson money	@Ma[G@
kaa:goeson month	?XW=CS
kaa:goeson not	HKhCCE
kaa:goeson you	I;X]X>
kaa:if already	oA4EZ/
kaa:if apply	>LH@aT
kaa:if money	G];LGQ
kaa:if not	?C^X=O
kaa:if paid	iL?KC8
kaa:if pay	=DH>ZU
kaa:if renew	5@^T<L
kaa:if tell	;AICYW
kaa:if want	UIhH=@
kaa:if we	/DmQ1E
kaa:if you	T@a?X@
kaa:insurance by	7M>]J^
kaa:insurance cancel	pJA:F3
kaa:insurance ends	LOS@]K
kaa:insurance leave	]IY=D@
kaa:insurance money	@N>N]a
kaa:insurance pay	?DIMMb
kaa:insurance premium	>MaMJX
kaa:insurance renew	5M:p9>
kaa:insurance you	GYW@>J
kaa:itself money	DIZa@=
kaa:itself year	DA]C@T
kaa:itself you	C^9FHY
kaa:lateby day	U;Q_Q>
kaa:lateby month	8A]=HV
kaa:lateby trial	DEeI?=
kaa:lateby year	SI@ESX
kaa:lateby you	]EGb3;
kaa:leave not	^MaKJ>
kaa:leave you	Q<TNGP
kaa:money already	;LW]@@
kaa:money before	ZaHG@?
kaa:money by	lcUEa%
kaa:money closed	mGGJG4
kaa:money day	]K=NHH
kaa:money debit	aOJ@DB
kaa:money from	TeV@;8
kaa:money if	jLAKB9
kaa:money month	FAdNEI
kaa:money new	g>Z^?*
kaa:money not	K<5YRU
kaa:money paid	"DHKI~
kaa:money received	2JKOMo
kaa:money refund	5BaLAV
kaa:money subscri	=LZNKL
kaa:money tell	Z_OF?<
kaa:money we	E=]KCU
kaa:money week	.X3ES^
kaa:money year	VTaP.;
kaa:money you	alE:/7
kaa:month after	]Ta>>9
kaa:month before	-7h3EM
kaa:month by	RMZ;BN
kaa:month ends	cI7NGE
kaa:month if	CMgCC>
kaa:month money	;MY]2I
kaa:month premium	?EGNNg
kaa:month price	@L]R?H
kaa:month rent	[MXJK@
kaa:month we	ALFCAf
kaa:month you	?QjCG7
kaa:must by	FJ^K<M
kaa:must new	GNnLH1
kaa:must not	ELFF7f
kaa:must paid	dM7]D8
kaa:must tell	aG^@C:
kaa:must we	aDQ@X?
kaa:must you	1JXE<a
kaa:new bill	FMLFaF
kaa:new day	;MFMLa
kaa:new debit	>[[IHE
kaa:new money	@aSIKF
kaa:new not	>K^GHH
kaa:new premium	:GGLLb
kaa:new starts	<K:IGj
kaa:new subscri	<JI[FV
kaa:new year	ZBSa;>
kaa:new you	4HY6[M
kaa:not after	9MAFDh
kaa:not already	LNcMGB
kaa:not apply	PD>FA_
kaa:not before	KFmA;9
kaa:not bill	@ILO^O
kaa:not by	RK]VF?
kaa:not can	MKTa=B
kaa:not contract	HL;bEJ
kaa:not day	dIXC;9
kaa:not debit	1CeX3K
kaa:not dunning	NH5=>_
kaa:not ends	WMVIa:
kaa:not form	?DGD[Y
kaa:not goeson	FBmH.B
kaa:not if	U=^Y-?
kaa:not insurance	?IvCF+
kaa:not itself	9KaECV
kaa:not money	OCA]=N
kaa:not must	A7:<cY
kaa:not new	QIaHS=
kaa:not notice	OLBIDa
kaa:not owed	KE;FV[
kaa:not paid	r=2B4;
kaa:not pay	AN7TO_
kaa:not premium	oKCFI2
kaa:not received	4I_D<S
kaa:not refund	>aCa?F
kaa:not renew	,EeAm.
kaa:not send	@K5[TZ
kaa:not tell	_DdM29
kaa:not visit	KLaE6J
kaa:not want	PDUX?M
kaa:not we	oA@I5F
kaa:not you	F*DaWQ
kaa:notice month	HJe:F?
kaa:owed dated	YF:F5R
kaa:owed money	O>BIBZ
kaa:owed not	aLWJ7H
kaa:owed year	CD5X>e
kaa:owed you	LC?K>j
kaa:paid before	UK;IFY
kaa:paid by	XDVG5L
kaa:paid money	dHEKAF
kaa:paid thanks	BNLNOa
kaa:paid you	?KEKHg
kaa:pay amount	dJEF>D
kaa:pay before	]JXJB?
kaa:pay by	Y@MG=T
kaa:pay debit	WS=IKN
kaa:pay from	LL>NH[
kaa:pay money	QCVS6P
kaa:pay not	KHS@1a
kaa:pay we	aK<U;M
kaa:pay within	9LAKIl
kaa:pay you	R@?GWU
kaa:period month	>LKJF]
kaa:permit debit	A@EMKh
kaa:please pay	iNBKB9
kaa:please tell	0KMGVg
kaa:please we	JK>HDc
kaa:please you	LFaXR=
kaa:premium money	%=WIEu
kaa:premium not	aK@MIL
kaa:premium pay	=GBLNe
kaa:premium period	FNGOOa
kaa:premium we	>HHJKf
kaa:price money	(:bM7W
kaa:received thanks	;NNOOd
kaa:received you	?GTZ[J
kaa:refund money	KOFOOa
kaa:renew by	ALdKKA
kaa:renew if	MOiEN:
kaa:renew itself	BAMV>V
kaa:renew money	;LUeE:
kaa:renew month	AJ_Y>B
kaa:renew not	KNkEI7
kaa:renew we	<HZcE6
kaa:renew year	EGGPCa
kaa:renew you	,ZKYe3
kaa:rent by	bNAIJE
kaa:rent money	ATe:[M
kaa:rent month	EL?b<M
kaa:send by	PFRKf;
kaa:send we	RFXA?R
kaa:send you	MD%]PZ
kaa:subscri cancel	kGE;G6
kaa:subscri money	N@aLCH
kaa:subscri year	]NGa1E
kaa:subscri you	2]6]IW
kaa:tell by	EFPK<f
kaa:tell cancel	BLLf>;
kaa:tell day	FYbCK>
kaa:tell month	;Dg0AF
kaa:tell not	SK7a:P
kaa:tell we	?@YXOG
kaa:tell you	P<LB9d
kaa:thanks you	JCJGAa
kaa:unless can	COY;_<
kaa:unless cancel	VDU6ES
kaa:unless goeson	XKSg8/
kaa:unless if	FJk@E5
kaa:unless tell	KLDILa
kaa:unless we	GGbQS;
kaa:unless you	JCQV-[
kaa:valid by	?HAKKg
kaa:visit money	UL>NHX
kaa:visit new	CLdL:H
kaa:visit premium	>MHEW^
kaa:visit you	6HAL9q
kaa:want leave	ILV]A@
kaa:want renew	@L;Ib@
kaa:we after	:ZYLDI
kaa:we before	R@W71U
kaa:we by	5Iaa5R
kaa:we can	[FB4YO
kaa:we cancel	_J>Ma3
kaa:we closed	VI;G2b
kaa:we debit	YT+O>[
kaa:we dunning	kF:DX4
kaa:we ends	ELBKDg
kaa:we form	FL^E6a
kaa:we goeson	FKfCa2
kaa:we lateby	ZI;H;O
kaa:we leave	^IO^G2
kaa:we money	NpE]"4
kaa:we month	EKgQ><
kaa:we must	cFB<9O
kaa:we new	EWJ;IZ
kaa:we not	I;U_V@
kaa:we offer	QNZJ[7
kaa:we owed	U?NG?Y
kaa:we pay	ZDT7]>
kaa:we renew	JL7UIg
kaa:we starts	O?mI@5
kaa:we subscri	[KXOI<
kaa:we tell	ICT5G^
kaa:we thanks	=MILKe
kaa:we want	MMUZ?K
kaa:we week	JNiBH9
kaa:we within	EE=NWS
kaa:we year	EBdL6L
kaa:week before	BKjM;@
kaa:week you	E>OOWS
kaa:within day	2HSJDb
kaa:within you	HH8dNF
kaa:year after	:DKOTT
kaa:year cancel	NObJNB
kaa:year ends	BKaKIE
kaa:year guarantee	HL;MKh
kaa:year money	/<Wg5G
kaa:year not	S^N;>O
kaa:year premium	6H9h8S
kaa:year price	YIF@EX
kaa:year renew	GRB?=c
kaa:year subscri	YaE<:G
kaa:year unless	AHMP?Y
kaa:year we	BJK=_Q
kaa:year you	0<YUBT
kaa:you after	[E7C@[
kaa:you already	FRK73b
kaa:you amount	SV3VFU
kaa:you apply	ME-N]V
kaa:you before	<U]DQK
kaa:you bill	FITgBC
kaa:you by	2BJYTY
kaa:you cancel	XQXB2K
kaa:you contract	M?RaKE
kaa:you cut	jD6=a6
kaa:you day	Y<HC:^
kaa:you debit	KoCFW9
kaa:you ends	=WNXYB
kaa:you form	GEa?^<
kaa:you free	8DZJGP
kaa:you from	fFK@5G
kaa:you goeson	.R[8]R
kaa:you guarantee	aGSQ>I
kaa:you if	+DcGYI
kaa:you instalment	7FXCWV
kaa:you insurance	d99Z;S
kaa:you lateby	N<Q;VO
kaa:you leave	1DTiC<
kaa:you money	>FX87j
kaa:you month	#dQQ@N
kaa:you must	IHpB;>
kaa:you new	AU=GJi
kaa:you not	ENiP6E
kaa:you notice	[LXJa3
kaa:you owed	=[H=<c
kaa:you paid	@D@B_Z
kaa:you pay	YLY?;M
kaa:you premium	5SUT:S
kaa:you price	@=Z7JX
kaa:you received	a>F9UJ
kaa:you refund	ED>G=h
kaa:you renew	V@]NV8
kaa:you subscri	eIFUR>
kaa:you tell	3RhV;E
kaa:you unless	<FkD;G
kaa:you want	KE?STV
kaa:you we	<<YZ@X
kaa:you week	PH]C;L
kaa:you within	JH@Z?[
kaa:you year	?aPY'L
kb:after	MHaC7P
kb:amount	k]@?0M
kb:apply	A4G?Za
kb:before	Y=IR[F
kb:bill	UX+JDd
kb:born	<F;M>~
kb:by	S?UPWL
kb:can	U:CWg>
kb:cancel	"+C~P)
kb:closed	:?F??z
kb:confirm	085.ja
kb:contract	1?uL4P
kb:cut	I1<D,u
kb:dated	KGJFOc
kb:debit	K~=?82
kb:deliver	9/??Pm
kb:discount	DM/3Np
kb:dunning	RFI7FZ
kb:ends	PGwC<:
kb:form	<<JEiN
kb:free	<KG8aU
kb:from	FOCHJf
kb:goeson	;UhQ@C
kb:guarantee	05~-*1
kb:if	UPJ[V8
kb:instalment	d[7C4T
kb:insurance	0Hs?2S
kb:itself	:m5UHQ
kb:lateby	]?UaO8
kb:leave	>KdwA3
kb:money	ha:G;M
kb:month	KTiQ7<
kb:must	dCR[G6
kb:new	<hJ>WK
kb:not	O?MhGK
kb:notice	0=0}CX
kb:offer	"G"5<~
kb:owed	aT?@SE
kb:paid	U=KA5h
kb:pay	~Y0=4N
kb:period	J@YH?a
kb:permit	.8xEJB
kb:please	qBEDl"
kb:premium	oa*6-R
kb:price	LFE-<m
kb:received	BA:MLo
kb:refund	".R5F~
kb:renew	+UVz(E
kb:rent	ZAr>C6
kb:send	+>4Au^
kb:starts	=>C?Yg
kb:subscri	@Jf^8D
kb:tell	/BFpaM
kb:thanks	Z?/PBZ
kb:trial	/A^<Ha
kb:unless	Aa@}3.
kb:valid	1?u<9K
kb:visit	F7<8ad
kb:want	M<XtH(
kb:we	VP=LJ[
kb:within	a5FCJO
kb:year	FJfQW;
kb:you	IHgFNO
kbb:after by	VIYFU?
kbb:after dated	=Z9MBa
kbb:after lateby	5JaD>Q
kbb:after tell	RIT[8M
kbb:after we	3da[9=
kbb:after year	;V>LJe
kbb:after you	D[T87S
kbb:already by	<?NW@W
kbb:already from	G^=KHL
kbb:already month	CgACLF
kbb:already not	;H4J]Y
kbb:already paid	5G5HEp
kbb:already year	HF?TA_
kbb:already you	V9,QN]
kbb:amount before	ZR]<0A
kbb:amount by	j=05/O
kbb:amount debit	BiKKJB
kbb:amount from	_>[MC@
kbb:amount if	KeLLL8
kbb:amount instalment	;EILJf
kbb:amount lateby	VCN:>U
kbb:amount must	lH@>>>
kbb:amount not	s2.91B
kbb:amount owed	aR/B1I
kbb:amount pay	Y9qF85
kbb:amount received	=@KLLe
kbb:amount we	RGQG8X
kbb:amount you	EcH92Y
kbb:apply before	TJ<EOR
kbb:apply by	IDT:XN
kbb:apply dated	DNHNJc
kbb:apply form	_NQK:M
kbb:apply from	Z;2LFk
kbb:apply renew	8Mf=ME
kbb:apply tell	WMY8]@
kbb:apply we	=KY@OT
kbb:apply you	Z@-UO[
kbb:before amount	WaJNM:
kbb:before by	eHO>7I
kbb:before can	ML6<WS
kbb:before debit	>^EKHO
kbb:before ends	PBEV:Y
kbb:before if	aFX7;Q
kbb:before instalment	K5GLK^
kbb:before money	BX5dAP
kbb:before month	a@^H=@
kbb:before new	ZVH^9I
kbb:before not	:YX<>U
kbb:before owed	cLHNJA
kbb:before we	VY4YDE
kbb:before year	XAW;X?
kbb:before you	vHHIL/
kbb:bill amount	aTKMM?
kbb:bill by	NA/UVR
kbb:bill dated	EGKIFe
kbb:bill debit	Mh@C=>
kbb:bill ends	D4/F?m
kbb:bill from	BJANKi
kbb:bill if	a^?D;0
kbb:bill money	eJ1@?J
kbb:bill not	aE4FDN
kbb:bill owed	@B@H3j
kbb:bill pay	If@D;J
kbb:bill period	/CLEYa
kbb:bill we	]b<HT6
kbb:bill year	J76daK
kbb:bill you	WW-ZCO
kbb:born by	KN?^JL
kbb:born dated	ILEMKb
kbb:by after	HK2EaU
kbb:by already	L@SNGR
kbb:by amount	a1KGGI
kbb:by before	VK>Eh0
kbb:by contract	aN@MLV
kbb:by dated	mKhKG'
kbb:by day	BF4ARi
kbb:by debit	>;CKHj
kbb:by ends	IDPc/L
kbb:by from	;HaJ8T
kbb:by if	EK:XE_
kbb:by itself	S[<PDO
kbb:by lateby	JBQG9_
kbb:by owed	-aQH:R
kbb:by pay	Y=0?0a
kbb:by permit	<NbJ;M
kbb:by please	3L@Jad
kbb:by renew	JN?_JI
kbb:by tell	WK:UTF
kbb:by we	A;G<Nc
kbb:by year	ZLaB><
kbb:by you	eQJ5W<
kbb:can after	9HXJ<V
kbb:can before	WFTXJ9
kbb:can bill	CKAKIb
kbb:can by	N=QNi2
kbb:can cancel	-FAYo"
kbb:can ends	8J6iST
kbb:can from	J:QXUI
kbb:can lateby	:Ik@EA
kbb:can leave	cJ:e&I
kbb:can money	9BWHU_
kbb:can not	ID<9Lj
kbb:can paid	zK0KA*
kbb:can pay	{G5@>+
kbb:can please	6MAG_R
kbb:can send	,IZ>c=
kbb:can tell	UJNE^=
kbb:can trial	EM7L?i
kbb:can visit	9NUK<d
kbb:can we	aDYJBJ
kbb:can you	p;ZIK)
kbb:cancel before	+A:n&J
kbb:cancel by	">"~^/
kbb:cancel can	??JgS)
kbb:cancel contract	OGk8>=
kbb:cancel ends	8?1Pk@
kbb:cancel free	AJ83t*
kbb:cancel from	JKUbJ=
kbb:cancel if	^K9VAN
kbb:cancel lateby	JG7j:6
kbb:cancel money	8MNKGi
kbb:cancel month	FWX7AR
kbb:cancel must	<K5k5G
kbb:cancel not	(=2NuF
kbb:cancel renew	JNaFF;
kbb:cancel tell	<IHv*1
kbb:cancel we	ZOW_1:
kbb:cancel you	i<Df88
kbb:closed after	[KiLG2
kbb:closed already	IM@LGe
kbb:closed amount	1IIMKs
kbb:closed by	MB@2Xa
kbb:closed day	QA6GSS
kbb:closed from	QF,GYU
kbb:confirm by	6M3CfS
kbb:confirm money	<MMNKe
kbb:confirm we	HLCIHe
kbb:confirm you	P>BB[P
kbb:contract by	%CF_UR
kbb:contract can	;JHT<]
kbb:contract cancel	;EU;@V
kbb:contract closed	CJjF@9
kbb:contract ends	0@Z:?W
kbb:contract form	VDGC9[
kbb:contract goeson	JIK;J[
kbb:contract if	e@o7@/
kbb:contract lateby	>NaJEI
kbb:contract money	>JAeQ<
kbb:contract month	7AbNCH
kbb:contract not	<IHYAW
kbb:contract pay	cJ>;CJ
kbb:contract period	KMeKM=
kbb:contract rent	:GeU=E
kbb:contract starts	HA,A=y
kbb:contract we	5LL[YV
kbb:contract year	GH~CB#
kbb:contract you	NAwE92
kbb:cut by	TGP>7W
kbb:cut we	2C?EDt
kbb:cut you	^9&?9b
kbb:dated amount	7WEE<g
kbb:dated apply	@NHNLd
kbb:dated bill	5?IMKt
kbb:dated born	IIDMKk
kbb:dated by	cLSF:C
kbb:dated cancel	?K:?>o
kbb:dated cut	8FZLLS
kbb:dated debit	XQ?I>J
kbb:dated ends	5IrD;A
kbb:dated insurance	IL?LJd
kbb:dated lateby	_6Pc78
kbb:dated new	0>kI?J
kbb:dated notice	FMBKJi
kbb:dated owed	d:3COA
kbb:dated pay	HU@H@W
kbb:dated premium	XGBJ;Q
kbb:dated received	DKJLHa
kbb:dated refund	8I?LhA
kbb:dated send	FMFOGe
kbb:dated starts	IM?NKg
kbb:dated tell	8FRPDV
kbb:dated trial	HMFNJd
kbb:dated visit	?I@L_I
kbb:dated we	^J:MFK
kbb:dated you	8WT]CF
kbb:day after	M^YH@?
kbb:day before	W^QB1N
kbb:day by	XAZ=O@
kbb:day ends	'@aD?U
kbb:day from	8H3GVa
kbb:day if	=CMC<^
kbb:day not	6I9]c?
kbb:day pay	f=>><A
kbb:day we	/DOAUY
kbb:day you	7BNAdM
kbb:debit before	3c7H1]
kbb:debit bill	Z@IJGN
kbb:debit by	I+P1N[
kbb:debit dated	ZBaKH=
kbb:debit ends	TAj@==
kbb:debit from	<JPIFb
kbb:debit if	=[@Z6X
kbb:debit insurance	JJ@LKg
kbb:debit lateby	gX?EA9
kbb:debit leave	47mE@?
kbb:debit money	Vj,a>,
kbb:debit must	FFaE=M
kbb:debit new	6s4HA5
kbb:debit not	54K;c[
kbb:debit paid	aLSNL@
kbb:debit pay	a_6>3F
kbb:debit period	FJ;LLh
kbb:debit please	cLMKJA
kbb:debit send	CMBIaM
kbb:debit valid	DCbEAF
kbb:debit we	DfZZ6F
kbb:debit year	cV=]?7
kbb:debit you	EqF6Z4
kbb:deliver by	9CH?Gi
kbb:deliver owed	;GJMAi
kbb:deliver you	^E/WVD
kbb:discount by	?HBFEd
kbb:discount money	HGSJ?]
kbb:discount you	.bCHTV
kbb:dunning by	RG[9CN
kbb:dunning money	aDBNIF
kbb:dunning tell	3KWIWV
kbb:ends amount	o9>IF7
kbb:ends by	)IOUSV
kbb:ends contract	5B^a=0
kbb:ends dated	"@pB=C
kbb:ends day	OC_a==
kbb:ends from	6DUKAX
kbb:ends if	QCQV8K
kbb:ends insurance	KLhMM6
kbb:ends lateby	^NeLL5
kbb:ends money	M:ENF^
kbb:ends month	aGAAWD
kbb:ends not	X9.>=l
kbb:ends pay	Yl8MG0
kbb:ends period	bADBEE
kbb:ends we	:?PV4f
kbb:ends year	8UOW?P
kbb:ends you	ZJHY?M
kbb:form before	/FZ8WO
kbb:form by	5?%WhK
kbb:form dated	EK?KDd
kbb:form ends	^I@JIT
kbb:form if	AYiEI4
kbb:form money	wWNE&,
kbb:form month	GGiGD;
kbb:form must	:M:eR8
kbb:form not	OKE;YU
kbb:form owed	YKDJc1
kbb:form pay	1D<M]m
kbb:form permit	;MJH3d
kbb:form send	;Lb>RH
kbb:form we	RH]W8J
kbb:form you	":v-h+
kbb:free by	G<3SdL
kbb:free cancel	>C--eS
kbb:free deliver	KN:OFi
kbb:free ends	GLBNIb
kbb:free if	<M:EP[
kbb:free month	gO@E>D
kbb:free you	UQh@-:
kbb:from already	0=RI]L
kbb:from bill	TaMNO@
kbb:from ends	;KaJKJ
kbb:from lateby	:J]KZ<
kbb:from money	"dMH:]
kbb:from month	eL^NF4
kbb:from not	7cJaY1
kbb:from we	];Z6EE
kbb:from you	mZ<QS/
kbb:goeson by	J6a@,U
kbb:goeson closed	BNHMJb
kbb:goeson ends	@@LG@a
kbb:goeson from	8AjGU:
kbb:goeson money	Wm9HH3
kbb:goeson month	1cVO;F
kbb:goeson not	HWe<<C
kbb:goeson tell	AL>f=J
kbb:goeson we	VKMf<;
kbb:goeson year	TGU>]C
kbb:goeson you	C8Ze^*
kbb:guarantee by	(<j.*J
kbb:guarantee ends	FJiMK;
kbb:guarantee goeson	LGeMK;
kbb:guarantee year	<HNIAZ
kbb:guarantee you	;NkES8
kbb:if already	TV.M5[
kbb:if amount	rJ=HA1
kbb:if before	W?2>KW
kbb:if by	a9*UPN
kbb:if can	g?TDY3
kbb:if cut	HNELJb
kbb:if debit	Oi7?5;
kbb:if discount	>d?MJD
kbb:if ends	8IaH^=
kbb:if form	4<dS>H
kbb:if from	>bKG<L
kbb:if lateby	@Qf<<B
kbb:if leave	FIJa<Y
kbb:if money	ta1401
kbb:if not	@;TmU4
kbb:if owed	T?2Y8Z
kbb:if paid	eE:E;D
kbb:if pay	G2B=cW
kbb:if received	gJ?XT0
kbb:if renew	._DL*b
kbb:if starts	>:[I;O
kbb:if tell	7A=TdK
kbb:if visit	;J>M]V
kbb:if want	ENqCQ+
kbb:if we	hAWPH9
kbb:if year	2CYc5E
kbb:if you	7T@a_J
kbb:instalment bill	<fCNL>
kbb:instalment by	X>R=PD
kbb:instalment ends	bR=I=G
kbb:instalment if	aU8D=L
kbb:instalment lateby	5[KIFa
kbb:instalment money	y76JF=
kbb:instalment new	aIFOID
kbb:instalment not	O>IC;a
kbb:instalment owed	EM>J9b
kbb:instalment premium	@LNONb
kbb:instalment received	9MJNLj
kbb:instalment year	7NEOOg
kbb:instalment you	RLgD@@
kbb:insurance by	GUg7V7
kbb:insurance cancel	]FfV<+
kbb:insurance dated	:E<ICl
kbb:insurance ends	2AvA;8
kbb:insurance from	L?^E;J
kbb:insurance goeson	9dKNNC
kbb:insurance if	i66K<]
kbb:insurance leave	1AY99T
kbb:insurance must	3LA>9p
kbb:insurance not	YCS<ZA
kbb:insurance paid	WJ7HCX
kbb:insurance pay	BECLGb
kbb:insurance period	CFhCGA
kbb:insurance permit	HM:OMh
kbb:insurance renew	A3?U9i
kbb:insurance starts	@H9G<p
kbb:insurance tell	;JaK;G
kbb:insurance year	hRQB?8
kbb:insurance you	ACeM0F
kbb:itself from	6_GG[O
kbb:itself lateby	?J?;l5
kbb:itself renew	(PCc:S
kbb:itself we	=X>BAU
kbb:itself you	<=<W@i
kbb:lateby bill	:QZCBT
kbb:lateby by	dOY,>B
kbb:lateby cancel	1C1r77
kbb:lateby dated	j?VEi"
kbb:lateby day	R.]XT<
kbb:lateby debit	8O=?V[
kbb:lateby instalment	AW=KB_
kbb:lateby money	SgUIJ+
kbb:lateby month	)a[Q4O
kbb:lateby owed	9h?MC@
kbb:lateby pay	]+):<Y
kbb:lateby premium	]a:KG;
kbb:lateby received	EMEKFb
kbb:lateby send	aH>a?K
kbb:lateby visit	0C[BHR
kbb:lateby we	4XF7aP
kbb:lateby year	]FQ@W:
kbb:lateby you	IJQZ(R
kbb:leave after	<FSECV
kbb:leave by	?QVZGI
kbb:leave can	TI4cV5
kbb:leave closed	@LlJI5
kbb:leave ends	UKZRX1
kbb:leave from	SH2Gaa
kbb:leave starts	=I[KCQ
kbb:leave tell	>LGs+<
kbb:leave we	G:/aMZ
kbb:leave you	hh@Q/3
kbb:money after	ScDNM9
kbb:money already	Ij;ID:
kbb:money before	ZTB:2M
kbb:money bill	kO?MJ4
kbb:money by	hFFA;K
kbb:money can	oETG9/
kbb:money closed	YNMO_:
kbb:money dated	]G:MLV
kbb:money debit	+fAI3Y
kbb:money dunning	RLFN?Z
kbb:money ends	daNFA,
kbb:money form	LE?L;b
kbb:money from	aX%O?I
kbb:money if	Pa)bOC
kbb:money instalment	MePEE>
kbb:money itself	8dHMIJ
kbb:money lateby	g?664H
kbb:money month	EeM>;M
kbb:money must	|C;N,0
kbb:money new	C8:bDX
kbb:money not	s9&%1E
kbb:money owed	c:;IPI
kbb:money paid	6GZIGd
kbb:money pay	=P?FLg
kbb:money please	gH?D4H
kbb:money price	GBCM?c
kbb:money received	K::E=d
kbb:money refund	V?aGe1
kbb:money send	MBUF1]
kbb:money starts	h6FOL<
kbb:money subscri	bW?LK8
kbb:money tell	J^7C?X
kbb:money want	e@EJ?E
kbb:money we	aJK>CL
kbb:money week	aW6YF=
kbb:money within	CLAMBa
kbb:money year	=bW@:M
kbb:money you	RQ0P'a
kbb:month amount	V?@IIR
kbb:month before	.Lg[G+
kbb:month by	K>aP5G
kbb:month debit	M[:CFM
kbb:month ends	R5f@9?
kbb:month free	AL@MAg
kbb:month from	CVC<3c
kbb:month if	Z8NOYE
kbb:month instalment	CIKMNa
kbb:month lateby	P5b;a;
kbb:month leave	[:qII.
kbb:month money	KQ/FEa
kbb:month new	QTBH:V
kbb:month not	3WZE]>
kbb:month notice	8HOXZI
kbb:month owed	3=>K]f
kbb:month pay	;K>H>h
kbb:month premium	YM:JGR
kbb:month rent	_a?MH1
kbb:month starts	XYOB<I
kbb:month tell	^]0W>I
kbb:month we	[_b421
kbb:month you	KPUbE>
kbb:must apply	7MYGZK
kbb:must before	h?Z,7A
kbb:must by	H;PaW7
kbb:must cancel	<NUPXJ
kbb:must dunning	PL:GcF
kbb:must ends	/FFS6h
kbb:must form	1L[aS3
kbb:must from	ILOW6S
kbb:must lateby	TX5OY;
kbb:must money	~C>><%
kbb:must month	>N8d<R
kbb:must not	+dN.Og
kbb:must paid	lJ9KC<
kbb:must pay	a@8<-Q
kbb:must please	IMeD2M
kbb:must received	_F7EX@
kbb:must refund	rI2D19
kbb:must send	XJ6@KU
kbb:must tell	3GHaOT
kbb:must we	V;L^IE
kbb:must you	O9ULSE
kbb:new amount	/^AJF]
kbb:new apply	<H>JEh
kbb:new before	I?PRPM
kbb:new bill	S^T@0A
kbb:new by	?3]-RN
kbb:new can	5Eb?1a
kbb:new closed	GI>N>i
kbb:new day	[U2F2R
kbb:new debit	Bt0:T3
kbb:new deliver	9GOI4k
kbb:new ends	LKU;3S
kbb:new from	G?:J>v
kbb:new if	HSZ>,a
kbb:new instalment	Td*E9H
kbb:new lateby	O7a/PD
kbb:new money	Ma2]5E
kbb:new month	c>SJBA
kbb:new must	>Db=P?
kbb:new owed	.QW<aG
kbb:new pay	cG)CMH
kbb:new period	dA;K?H
kbb:new permit	9:_DU;
kbb:new premium	4oALL4
kbb:new price	FUKC7Z
kbb:new rent	JZAB5]
kbb:new starts	<CdI7L
kbb:new subscri	7iDY?@
kbb:new trial	8>jES2
kbb:new visit	20XBYM
kbb:new we	;R6E6l
kbb:new year	3N<fWM
kbb:not after	S@]P.G
kbb:not already	[I2aUD
kbb:not amount	fLEJF>
kbb:not apply	7W<LOa
kbb:not before	G=OUJQ
kbb:not bill	TB7YCS
kbb:not by	i;KYK8
kbb:not can	ID;Da]
kbb:not cancel	>9hK0M
kbb:not closed	8DfF;G
kbb:not contract	?I]VDH
kbb:not cut	[>N<>R
kbb:not dated	[GGF?L
kbb:not day	2GI@Gj
kbb:not deliver	TNEa@L
kbb:not dunning	[M;KEX
kbb:not form	8]Fa]4
kbb:not from	GVG6H]
kbb:not goeson	MSPqG*
kbb:not if	D;EV_T
kbb:not insurance	jIUFC2
kbb:not lateby	XA:b9E
kbb:not money	6h5N7[
kbb:not must	%<=HSt
kbb:not new	6CfZ0E
kbb:not owed	VPK@NM
kbb:not paid	x?Y1/-
kbb:not pay	XHS37R
kbb:not please	CL>[@]
kbb:not premium	QH9B@^
kbb:not price	ZH6E]F
kbb:not renew	*F^e0>
kbb:not send	@K9@Ya
kbb:not subscri	cS=aF:
kbb:not tell	"@Oal0
kbb:not valid	:JaG@O
kbb:not visit	4J<GJj
kbb:not want	"S"~"[
kbb:not we	aUNOP0
kbb:not week	9aUFXC
kbb:not year	694=ah
kbb:not you	3PNle7
kbb:notice by	;J6v21
kbb:notice dated	CLBDHn
kbb:notice must	+MMaf1
kbb:notice rent	6N]GKa
kbb:notice tell	8LQY@g
kbb:notice you	KFZ75S
kbb:offer by	3D78Yf
kbb:offer ends	:<7D:p
kbb:offer from	Ma@OIE
kbb:offer valid	AG#A>|
kbb:offer you	EMJL?[
kbb:owed after	OMCF?V
kbb:owed amount	aa6?7+
kbb:owed before	FB_C.V
kbb:owed by	bPWDE<
kbb:owed dated	hJ6FEC
kbb:owed day	d;bMA1
kbb:owed debit	YKaMH;
kbb:owed ends	MaSE=A
kbb:owed from	[=;H7T
kbb:owed if	UEKC8[
kbb:owed instalment	Y_?LA?
kbb:owed lateby	>=@KEk
kbb:owed leave	:RHGF]
kbb:owed money	a<;AKT
kbb:owed new	[iEOK0
kbb:owed not	CGX?D[
kbb:owed paid	ANIOMb
kbb:owed pay	cNCG>E
kbb:owed received	B=DNLj
kbb:owed refund	<EHK>i
kbb:owed renew	;>a@>H
kbb:owed we	VgGRW7
kbb:owed you	LR5AVW
kbb:paid after	WJ7GEQ
kbb:paid before	qF8>49
kbb:paid by	bKN?6M
kbb:paid dated	aIVNK?
kbb:paid debit	6M?IFa
kbb:paid ends	3L7NJt
kbb:paid money	@?;LEh
kbb:paid not	gHPHH:
kbb:paid owed	4CILFn
kbb:paid pay	3EJNMn
kbb:paid thanks	@OLONb
kbb:paid we	DHAK9f
kbb:paid within	xLAMB(
kbb:paid you	BZK<3a
kbb:pay already	a^FMC0
kbb:pay amount	_I@@9M
kbb:pay before	i>/9'P
kbb:pay bill	_HHG?L
kbb:pay by	rQ<>2G
kbb:pay dated	B;;GDe
kbb:pay day	u>BJ?0
kbb:pay debit	2w>HD2
kbb:pay ends	A.OG>e
kbb:pay form	wFSHS#
kbb:pay from	IZ7KCX
kbb:pay goeson	kaOFI-
kbb:pay if	oOZ882
kbb:pay instalment	~?JMK"
kbb:pay insurance	*6eLST
kbb:pay lateby	];0AMR
kbb:pay leave	JWeKH;
kbb:pay month	@AGMKc
kbb:pay must	g;70,M
kbb:pay new	=OHD]V
kbb:pay not	b='.(Z
kbb:pay owed	YU6F1P
kbb:pay period	DJ;JKi
kbb:pay please	oL>;3B
kbb:pay received	<<IHGk
kbb:pay refund	@NNONa
kbb:pay rent	aK;HAJ
kbb:pay starts	Kf8LQA
kbb:pay subscri	_J2^;>
kbb:pay tell	bKA6UL
kbb:pay we	p1-2*G
kbb:pay year	Y@=C<V
kbb:pay you	Oh"65b
kbb:period already	aH0KIK
kbb:period bill	@J8KFm
kbb:period by	[>VK8H
kbb:period if	VQ]T5<
kbb:period insurance	:BjGE=
kbb:period money	G;>DIb
kbb:period month	<GaIaB
kbb:period owed	V>HLFR
kbb:period pay	H=CKL^
kbb:period starts	<D9B=r
kbb:period we	GLKM?d
kbb:permit by	?Da<a;
kbb:permit cancel	HNbIKD
kbb:permit dated	EM:KAi
kbb:permit ends	3BSR0a
kbb:permit from	>HWJYG
kbb:permit insurance	GLcJGA
kbb:permit must	6Kn@5F
kbb:permit not	KJa=Z9
kbb:permit owed	6DlF-N
kbb:permit period	=KSKJV
kbb:permit premium	^G6FEK
kbb:permit valid	FIlI@:
kbb:permit year	;JWY>K
kbb:permit you	;Co?B;
kbb:please amount	dJHJ@@
kbb:please before	RCXMT@
kbb:please bill	?W;B9j
kbb:please by	V@CUe"
kbb:please form	?I=AiA
kbb:please lateby	aLTB:?
kbb:please money	sE=H76
kbb:please not	4B]ZH[
kbb:please owed	KKJL?^
kbb:please pay	~FEG9%
kbb:please send	dG,Pc)
kbb:please tell	;WE4^S
kbb:please visit	EKYG8a
kbb:please we	[CGXK@
kbb:please within	fKAA5G
kbb:please you	L8D-u:
kbb:premium before	TH?@>a
kbb:premium by	Y=:1D[
kbb:premium debit	Fa@IFI
kbb:premium from	J>=C@k
kbb:premium if	1lBJAB
kbb:premium insurance	DY?LIZ
kbb:premium lateby	dI;CAI
kbb:premium money	RX.BCX
kbb:premium month	aICKKD
kbb:premium must	hI<E6@
kbb:premium new	Xd1a8@
kbb:premium not	cI?=BH
kbb:premium owed	O4?D/a
kbb:premium paid	lF;JD=
kbb:premium period	VVOF>J
kbb:premium received	aK;JGF
kbb:premium tell	@LNONb
kbb:premium we	Fa?F>S
kbb:premium year	WVO>@H
kbb:premium you	WTEG@K
kbb:price apply	IEBNJc
kbb:price by	A8L7Ga
kbb:price from	IH=aGT
kbb:price guarantee	>GX>@Q
kbb:price if	_?2=9[
kbb:price money	?YG=4c
kbb:price new	>GCLCi
kbb:price owed	h;;M9C
kbb:price paid	fOKNC<
kbb:price you	JALB>a
kbb:received after	SC9IDT
kbb:received before	LH.a3[
kbb:received by	aB=MZ?
kbb:received ends	5aKKHV
kbb:received from	-a]H]@
kbb:received money	:@EDCn
kbb:received not	dH<S5I
kbb:received owed	@L<LFl
kbb:received paid	>NANJi
kbb:received pay	aMLKHA
kbb:received premium	+CLKJu
kbb:received tell	MIBBBa
kbb:received thanks	hKJMJ;
kbb:received we	VI3^]4
kbb:received you	H78S;k
kbb:refund amount	Q?DH@X
kbb:refund bill	9OQMFa
kbb:refund by	YJ<I8R
kbb:refund debit	WE4LIU
kbb:refund money	95TABi
kbb:refund you	"9HA:~
kbb:renew before	2HdBEK
kbb:renew by	;3Na>Q
kbb:renew contract	AIKJDb
kbb:renew dated	5Vc4@?
kbb:renew from	WB?a=N
kbb:renew if	a_P;G=
kbb:renew itself	/NDS2f
kbb:renew money	JHGeF9
kbb:renew month	P=Bj<E
kbb:renew not	;D<f<V
kbb:renew please	PN=ZOI
kbb:renew tell	HK@d;S
kbb:renew unless	BJPaD7
kbb:renew we	UB>^Z9
kbb:renew year	?k;i=&
kbb:renew you	;MYjL3
kbb:rent before	HDb>:I
kbb:rent by	@@a-YH
kbb:rent cancel	GKeGH=
kbb:rent ends	I6[D9P
kbb:rent free	<HZLJU
kbb:rent goeson	FMrJI,
kbb:rent if	ZNK]7D
kbb:rent lateby	iLX@G3
kbb:rent money	a[@H=C
kbb:rent month	6A^?YF
kbb:rent must	IM=@Ad
kbb:rent not	^C>a6C
kbb:rent owed	b=5ILI
kbb:rent pay	g=8J:D
kbb:rent period	]LZLL?
kbb:rent received	VL>J?^
kbb:rent starts	IGFD=e
kbb:rent we	3Z4KAm
kbb:rent year	,ZjHDC
kbb:rent you	]<mT0/
kbb:send before	=BJRZP
kbb:send by	DB2EnE
kbb:send ends	IJ>KDc
kbb:send form	7DbNUB
kbb:send lateby	LI?aNM
kbb:send money	TQ<F&[
kbb:send owed	/?@L[c
kbb:send pay	UFKH<Q
kbb:send we	I?YRh(
kbb:send year	RL9FI^
kbb:send you	@M)8gY
kbb:starts amount	>KNOOd
kbb:starts by	LBeD1F
kbb:starts dated	CHHKAd
kbb:starts ends	5BkEB;
kbb:starts from	8HeE<D
kbb:starts month	WVQK=L
kbb:starts you	3DLU9b
kbb:subscri before	5G??Ub
kbb:subscri cancel	5<Y[9R
kbb:subscri dated	<I9FIl
kbb:subscri ends	Q@]JAC
kbb:subscri goeson	]F^TA8
kbb:subscri if	L?IRA^
kbb:subscri lateby	-DHk;P
kbb:subscri leave	3=J>Q[
kbb:subscri money	deTVB'
kbb:subscri month	M:_XB?
kbb:subscri not	Z<Ei)?
kbb:subscri owed	HaII=K
kbb:subscri paid	bDiGL0
kbb:subscri renew	)VDUOZ
kbb:subscri want	OL6aCP
kbb:subscri we	RG9=Ma
kbb:subscri year	9GWKXL
kbb:subscri you	P7ZN[>
kbb:tell already	BGINAa
kbb:tell amount	@FS?I[
kbb:tell before	D9<^SO
kbb:tell by	&AJcaG
kbb:tell can	]N<@^;
kbb:tell cancel	DKPVR?
kbb:tell contract	:K9G=r
kbb:tell dated	<J6F>t
kbb:tell ends	h8@B9I
kbb:tell from	Q=I[^>
kbb:tell if	?<8X0k
kbb:tell insurance	JNdGN?
kbb:tell lateby	(CRaIE
kbb:tell must	(J2rMC
kbb:tell not	%DAnES
kbb:tell notice	=N;h9D
kbb:tell pay	iEHYC8
kbb:tell permit	>I0YCk
kbb:tell send	WHY>4S
kbb:tell we	*HDld(
kbb:tell year	BD]MX?
kbb:tell you	E8PGVW
kbb:thanks money	eNOPO<
kbb:thanks you	aA3DOS
kbb:trial by	:JaBME
kbb:trial from	JM9MBf
kbb:trial owed	BCWKa1
kbb:trial premium	CGjLJ7
kbb:unless cancel	JXFaC@
kbb:unless if	HLAaHG
kbb:unless we	TX:V[<
kbb:unless you	RF:g<?
kbb:valid already	BJfLK>
kbb:valid by	;Cd;>O
kbb:valid from	RAPE>V
kbb:valid month	GKeMB?
kbb:valid you	JHjH>:
kbb:visit before	UK7BMZ
kbb:visit by	WBB8YL
kbb:visit from	EKKL>f
kbb:visit if	LH>C]I
kbb:visit lateby	=LMAaK
kbb:visit pay	nJGHI0
kbb:visit premium	dHBHBG
kbb:visit we	4J[HCd
kbb:visit you	PR,=L]
kbb:want by	UABIj1
kbb:want goeson	8DaT1I
kbb:want if	QI<Vi,
kbb:want leave	/TDlFA
kbb:want money	dEFG<F
kbb:want must	9Mh>N?
kbb:want not	*WAr*R
kbb:want pay	sK=E<1
kbb:want renew	LMNf5D
kbb:want tell	-GT[PH
kbb:want we	^CJ^,J
kbb:want you	N?c^K'
kbb:we after	d?@B-R
kbb:we already	X]7I=K
kbb:we amount	XU.::V
kbb:we before	R?1RdH
kbb:we bill	PV>I@T
kbb:we by	JI<WWP
kbb:we cancel	k1W*8G
kbb:we closed	MI7ITa
kbb:we confirm	WFXH<K
kbb:we contract	6@fB8J
kbb:we cut	LA3JBf
kbb:we dated	XKBL@U
kbb:we day	][@GGB
kbb:we debit	^lEME%
kbb:we deliver	CKBaaD
kbb:we ends	h4>:0Y
kbb:we form	+GYE^K
kbb:we free	DJaL=I
kbb:we from	O_(?2U
kbb:we goeson	1f]QZ6
kbb:we if	UgG97M
kbb:we instalment	UTcKE6
kbb:we insurance	8K2K]f
kbb:we leave	a1?-3c
kbb:we money	TZHD7I
kbb:we month	F8Y8-a
kbb:we must	eKDnK%
kbb:we new	hD?O?H
kbb:we not	82aOJY
kbb:we notice	9MZc<L
kbb:we offer	LNCOIc
kbb:we owed	QV?NIS
kbb:we pay	"-A?B~
kbb:we permit	?KBJT^
kbb:we please	t@BRG)
kbb:we price	FE=I[T
kbb:we refund	/<aCC_
kbb:we renew	O?En5A
kbb:we rent	/FVBXP
kbb:we send	-CF4;}
kbb:we starts	K=1H[U
kbb:we subscri	+CXWYH
kbb:we tell	+FR^H[
kbb:we valid	<YL?^N
kbb:we visit	k?MEK>
kbb:we want	SLNB9T
kbb:we week	XH=K>Y
kbb:we within	kKEH;A
kbb:we year	V>[B/K
kbb:week already	FK@MDh
kbb:week before	^Ig819
kbb:week by	TG3AQa
kbb:week from	HJEMDj
kbb:week paid	5AGKIn
kbb:week starts	:FRGSV
kbb:week you	ga:F88
kbb:within by	KG>F[Q
kbb:within day	GGYH=P
kbb:within we	dLANKE
kbb:within week	aL@F7Q
kbb:within you	U?aCLM
kbb:year before	79(QdV
kbb:year by	R7dAV:
kbb:year debit	RbBLF>
kbb:year ends	I>fC@G
kbb:year from	J:XBUP
kbb:year goeson	FUcIK;
kbb:year guarantee	:EpEU1
kbb:year if	,8Sg0Y
kbb:year insurance	AQBICc
kbb:year lateby	9LcI]:
kbb:year leave	=EV@7Z
kbb:year money	mgFR1'
kbb:year new	QEVIa3
kbb:year not	8KYb??
kbb:year owed	cASGT/
kbb:year paid	HMcMJC
kbb:year premium	[Q:GCP
kbb:year price	a_ZJG7
kbb:year rent	6^;F?Z
kbb:year subscri	ZXRPe,
kbb:year tell	JH/RCf
kbb:year unless	JM9fGB
kbb:year visit	BI<LYR
kbb:year we	Z[#8_D
kbb:year you	5Y^d@>
kbb:you after	J=fA5P
kbb:you already	J;5OTa
kbb:you amount	bPg:85
kbb:you apply	4BVBdP
kbb:you before	TEK;cE
kbb:you bill	kQ>OO:
kbb:you born	KM[K<M
kbb:you by	L=URVL
kbb:you can	>>@eZQ
kbb:you cancel	9>:x@E
kbb:you closed	J?LP.^
kbb:you confirm	=CNGJ_
kbb:you contract	P=aW,G
kbb:you cut	J9N>LZ
kbb:you dated	X7^RFB
kbb:you day	BYF6WR
kbb:you debit	EhXQ5?
kbb:you deliver	1<a6RP
kbb:you discount	JAcF6S
kbb:you ends	VAm@I3
kbb:you form	BSdAEO
kbb:you free	SNq6?7
kbb:you from	[Z1?=[
kbb:you goeson	DIm/DB
kbb:you guarantee	67S;9^
kbb:you if	@OL>6i
kbb:you instalment	XT[A7D
kbb:you insurance	R:bD*O
kbb:you itself	"ZFSaM
kbb:you leave	IHjS:>
kbb:you money	?U:=>l
kbb:you month	=D]MSN
kbb:you must	PYTJc0
kbb:you new	Gh+@hB
kbb:you not	+TYaNK
kbb:you notice	,I=nT;
kbb:you offer	>Z/F?c
kbb:you owed	MGF@E_
kbb:you paid	%TJF/z
kbb:you pay	nKL?1E
kbb:you period	><mZI;
kbb:you permit	5EkKVB
kbb:you please	O=GYa;
kbb:you premium	riDF(/
kbb:you price	^=[60H
kbb:you received	=XYNXG
kbb:you refund	,<E5,{
kbb:you rent	h']=3E
kbb:you send	>F"Haa
kbb:you starts	.L"@[e
kbb:you subscri	TGaMA@
kbb:you tell	LPJ^[<
kbb:you trial	Y;nB62
kbb:you valid	;GdNR=
kbb:you visit	YJ37WS
kbb:you want	Q<baO"
kbb:you we	5EdLWJ
kbb:you week	c<Q=L@
kbb:you within	;FVC3k
kbb:you year	NIjJR8
kf:after	YIbn8,
kf:amount	IB=HDl
kf:apply	2HaMPX
kf:before	HJd>QI
kf:bill	RM8LH[
kf:born	D4PC:c
kf:can	UIV>d?
kf:cancel	*YR?rE
kf:closed	S=/LDk
kf:confirm	9IQV)e
kf:contract	QW5T1e
kf:cut	c>5:6c
kf:dated	S?LVJR
kf:day	<DZHWS
kf:debit	2~TRA4
kf:deliver	ETN3XS
kf:discount	MM@?XY
kf:dunning	~7@./D
kf:ends	GIAHRc
kf:form	CGM@[S
kf:free	L2KEjI
kf:from	8HRXLU
kf:goeson	8d_aA8
kf:guarantee	PL[<UE
kf:if	^QZKW4
kf:insurance	Jd_:)K
kf:itself	8iL7TR
kf:leave	MhGNPB
kf:month	SIdX1A
kf:must	:GTLcM
kf:new	IDVb6T
kf:not	EPgNAH
kf:notice	9LmHE@
kf:offer	B:>RGg
kf:owed	ML*ONh
kf:paid	C.ZADh
kf:pay	Qm3DEP
kf:permit	Q2g9U?
kf:please	X>L:aK
kf:received	<9R=Wc
kf:refund	5<MUKd
kf:renew	'SsPG@
kf:starts	dBNEGL
kf:subscri	OFEdAQ
kf:tell	<NVKWR
kf:thanks	j>+BKS
kf:unless	S3d^O/
kf:valid	<=BM>p
kf:visit	CHN<N]
kf:want	LadBA?
kf:week	4E^QJT
kf:year	=NR^FR
kf:you	<WUKMX
kk: {D} 	C;M:Pp
kk: {D} after	29L80q
kk: {D} already	<G=GNc
kk: {D} amount	/FFIFo
kk: {D} before	S>+@YS
kk: {D} by	Q?E?aI
kk: {D} by you	9MIMCk
kk: {D} closed	U<+?UV
kk: {D} day	C>BA*k
kk: {D} ends	AFSD9b
kk: {D} form	GHGJ8g
kk: {D} from	M7%89p
kk: {D} goeson	SG8F<^
kk: {D} if	RD-FOa
kk: {D} if you	]CI=RE
kk: {D} insurance	<EPF?a
kk: {D} lateby	V<2=*b
kk: {D} lateby trial	DEeI?=
kk: {D} money	j?R?3E
kk: {D} money closed	iGLKH7
kk: {D} money from	9JJNCk
kk: {D} money owed	g@FKL<
kk: {D} money paid	"GJLL~
kk: {D} money pay	eKLON<
kk: {D} money we	<LDOJl
kk: {D} money you	<c@GEG
kk: {D} month	X?1G@Z
kk: {D} new	AF:K2u
kk: {D} not	S@"5"x
kk: {D} paid	+HBIFw
kk: {D} pay	RF<E?Y
kk: {D} permit	682B:p
kk: {D} please	RCBE8W
kk: {D} premium	,A]C;]
kk: {D} received	3>;D@r
kk: {D} send	AA7B8n
kk: {D} starts	<LRI<[
kk: {D} tell	CF@C=k
kk: {D} thanks you	4J=LIr
kk: {D} visit	>F9HPY
kk: {D} we	"5D=As
kk: {D} we money	]k4=?/
kk: {D} we you	7C+HRe
kk: {D} year	SAR=IN
kk: {D} you	I'"-eX
kk: {D} you before	BL_M@M
kk: {D} you can	<O9a_H
kk: {D} you from	DJ=KBk
kk: {D} you money	aZ=LBF
kk: {D} you received	JLFK=f
kk: {D} you we	?G7BUa
kk:after {D} 	^1H9LO
kk:already by {D} 	@@BDHf
kk:already {D} 	"0I9>p
kk:amount before {D} 	PW_@:A
kk:amount by {D} 	q:7<3B
kk:amount money {D} 	eF7JHA
kk:amount money {D} money	?5LLMh
kk:amount owed {D} 	h>>K:E
kk:amount {D} 	AG/>5j
kk:amount {D} money	2;@LLs
kk:apply before {D} 	ZL?ITD
kk:apply by {D} 	HHK>aN
kk:apply from {D} 	IHANIh
kk:apply {D} 	8H:H6s
kk:before by {D} 	^IS@:M
kk:before debit {D} money amount	DKNNNa
kk:before ends {D} 	7HA=Gh
kk:before not {D} 	>O_FEU
kk:before we {D} 	S]8<WA
kk:before you {D} 	^XIG3E
kk:before {D} 	8)gJa<
kk:before {D} money	/@GGNl
kk:bill by {D} 	XC4WOK
kk:bill dated {D} dated owed	BOOONa
kk:bill ends {D} 	T:5IBa
kk:bill from {D} 	IKDNLc
kk:bill owed {D} 	MGCK9a
kk:bill period {D} 	:JHF]T
kk:bill you {D} 	=O>JQd
kk:bill {D} 	/A?FK~
kk:bill {D} money	HCMNOb
kk:born {D} 	AD;G@}
kk:by already {D} 	E3NJOX
kk:by before {D} 	ZMDJc5
kk:by dated {D} 	fM^MJ4
kk:by day {D} 	9MEL^[
kk:by debit {D} 	?FFNNe
kk:by debit {D} money	7HOOOj
kk:by ends {D} 	YH@G<[
kk:by lateby {D} 	MEa;/a
kk:by owed {D} 	;aJK>K
kk:by owed {D} money	IaNNL:
kk:by pay {D} 	S?AHJU
kk:by we {D} 	Q>XH?Q
kk:by you {D} 	gQ4E.G
kk:by {D} 	;2T-Ap
kk:by {D} closed	FM8IBe
kk:by {D} free	?JNH8g
kk:by {D} if you	cK;CO3
kk:by {D} money	X;.@;T
kk:by {D} not	QHYRO=
kk:by {D} please	<I>HkF
kk:by {D} we	4F-<Sp
kk:by {D} you	O@5[&d
kk:can after {D} 	9HXJ<V
kk:can before {D} 	QK=XTF
kk:can by {D} 	C=NXa;
kk:can from {D} 	5FNB%g
kk:can you {D} 	ZGNK;M
kk:can {D} 	8;29>v
kk:cancel before {D} 	<DNW5S
kk:cancel by {D} 	+>-sa0
kk:cancel by {D} you insurance	FNDaDG
kk:cancel from {D} 	LLaJMC
kk:cancel lateby {D} 	PI<b<9
kk:cancel you {D} 	HK<JHf
kk:cancel {D} 	"(QK#n
kk:closed already {D} 	JMBMIb
kk:closed amount {D} 	@LLNLg
kk:closed by {D} 	?AM4TY
kk:closed day {D} 	UB8IWM
kk:closed from {D} 	HH:K@s
kk:closed {D} 	);9?Fx
kk:closed {D} by	KMIM;e
kk:confirm you {D} 	GD?Jf?
kk:contract by {D} 	0FOO'c
kk:contract dated {D} 	LNAMLb
kk:contract ends {D} 	4AJBCa
kk:contract ends {D} if renew	MLmHL-
kk:contract form {D} 	XG0G;a
kk:contract {D} 	35Q+5b
kk:contract {D} renew year	ONmGO7
kk:cut by {D} 	:HSA=Z
kk:cut you {D} 	]><FCN
kk:cut {D} 	2?4B,}
kk:dated amount {D} 	01HE8y
kk:dated bill {D} 	9?IMLq
kk:dated born {D} 	IIDMKk
kk:dated by {D} 	GNqKC.
kk:dated debit {D} 	OXAK@K
kk:dated ends {D} 	O7mD<6
kk:dated lateby {D} 	[AZQ89
kk:dated not {D} 	gMDMD>
kk:dated notice {D} 	FMBKJi
kk:dated owed {D} 	r=4ET(
kk:dated pay {D} 	UY@IBF
kk:dated premium {D} 	YHBK;P
kk:dated received {D} 	DKJLHa
kk:dated refund {D} 	@K@Mh<
kk:dated send {D} 	FMFOGe
kk:dated tell {D} 	CJ>IGc
kk:dated trial {D} 	HMFNJd
kk:dated visit {D} 	@J@LaG
kk:dated you {D} 	6C1bAQ
kk:dated {D} 	7=(BV}
kk:dated {D} amount money	>I]LHH
kk:dated {D} dated	@MGMIi
kk:dated {D} pay	7MIMJe
kk:day before {D} 	JaTD;J
kk:day ends {D} 	5BRDAW
kk:day pay {D} 	|?CFE%
kk:day you {D} 	8G@KZY
kk:day {D} 	"8(.ah
kk:debit before {D} 	;_8J5a
kk:debit by {D} 	M1N;E[
kk:debit ends {D} 	<4kGAB
kk:debit from {D} 	?A<NJn
kk:debit money {D} 	Jm:GH4
kk:debit new {D} 	>kEID4
kk:debit not {D} 	K8AE:h
kk:debit pay {D} 	He@LL<
kk:debit year {D} money	hIAMH=
kk:debit you {D} 	X]+?RF
kk:debit {D} 	Ye?2#?
kk:deliver by {D} 	>D8BNe
kk:deliver you {D} 	IMFa<X
kk:deliver {D} 	"6D:Hm
kk:discount {D} 	DF?KZT
kk:dunning {D} 	NT*@%j
kk:ends amount {D} 	aEBKJC
kk:ends by {D} 	46POTW
kk:ends by {D} renew month	NOhIO9
kk:ends by {D} renew year	NOfHO>
kk:ends contract {D} 	?D]]D0
kk:ends dated {D} 	4BoB@9
kk:ends day {D} 	HIc]?=
kk:ends from {D} 	8E^KEL
kk:ends insurance {D} 	KMfMN8
kk:ends period {D} 	cAHBE=
kk:ends year {D} 	9WFABa
kk:ends you {D} 	eOQ42>
kk:ends {D} 	SNa5<B
kk:ends {D} money	y0-KB0
kk:form before {D} 	4HR;[T
kk:form by {D} 	9@%=cV
kk:form by {D} if you	TL<_=K
kk:form you {D} 	4I_FXA
kk:form {D} 	B3/7Oj
kk:free by {D} 	)ABU^O
kk:free {D} 	58CAaL
kk:from already {D} 	5=>KaR
kk:from by {D} 	<DNUXR
kk:from money {D} 	>GJN>k
kk:from you {D} 	Zd>A1A
kk:from you {D} money	]^HNK:
kk:from you {D} you	aBFLCG
kk:from {D} 	H<#FRw
kk:from {D} already	NLLMGc
kk:from {D} closed	DKLNHd
kk:from {D} if	KEDJ@b
kk:from {D} money	Z9?HGN
kk:from {D} new	MG>KHe
kk:from {D} we	GKELEg
kk:from {D} we money	]e?JI2
kk:from {D} you	D8:B0y
kk:from {D} you subscri	CEJB@]
kk:from {D} you we	JG0I9u
kk:goeson by {D} 	M;M?*b
kk:goeson closed {D} 	DNINLb
kk:goeson from {D} 	JEgKF=
kk:goeson {D} 	-'<QEr
kk:guarantee by {D} 	-<h2-K
kk:guarantee ends {D} 	IKlNM3
kk:guarantee {D} 	6?XB5P
kk:if already {D} 	_]<I<;
kk:if before {D} 	PA8@PY
kk:if by {D} 	D<"G]Y
kk:if debit {D} 	?kCJG5
kk:if lateby {D} 	?EYG>P
kk:if not {D} 	LDQ66_
kk:if renew {D} 	<a4BBb
kk:if renew {D} unless if	IJcAL?
kk:if you {D} 	6RI5=i
kk:if {D} 	C#.2Zf
kk:instalment by {D} 	Z?Z?R4
kk:instalment ends {D} 	nUAJA2
kk:instalment money {D} 	a/BLKJ
kk:instalment money {D} money	fKPPP;
kk:instalment owed {D} 	ITAK?Y
kk:instalment owed {D} money	gIKNF>
kk:instalment pay {D} 	;]KOLV
kk:instalment you {D} 	8;ZKFY
kk:instalment {D} 	Ji"?6X
kk:instalment {D} money	Z'HIJO
kk:insurance by {D} 	UFaDH@
kk:insurance cancel {D} 	KLgEK;
kk:insurance dated {D} 	<EELGc
kk:insurance ends {D} 	?Bl@?>
kk:insurance from {D} paid by	KJaNNA
kk:insurance from {D} we you	FFaOOC
kk:insurance leave {D} 	:CX=:R
kk:insurance period {D} 	HIbDGB
kk:insurance renew {D} 	?8OGIZ
kk:insurance starts {D} 	FH1J?t
kk:insurance year {D} 	bFBGIK
kk:insurance you {D} 	BLaJBE
kk:insurance {D} 	(+^9%Y
kk:itself lateby {D} 	;K?;m5
kk:itself renew {D} 	F?6^C^
kk:itself {D} 	Y>GLCR
kk:lateby by {D} 	a@Q:?M
kk:lateby dated {D} 	RFSHj0
kk:lateby day {D} 	O3cB6H
kk:lateby pay {D} 	g/,9=G
kk:lateby pay {D} money	.BKJMs
kk:lateby visit {D} 	3CVCIU
kk:lateby {D} 	M""DNp
kk:leave after {D} 	<FSECV
kk:leave by {D} 	==^KJK
kk:leave we {D} 	I=:B>h
kk:leave you {D} 	g[S=?3
kk:leave {D} 	#8,]V]
kk:money before {D} 	T6O<7T
kk:money by {D} 	dHIB-M
kk:money by {D} money by	fKNNM;
kk:money by {D} you insurance	lLI?K7
kk:money can {D} 	aFWJ@@
kk:money ends {D} 	fKVHC.
kk:money from {D} 	UH8LKS
kk:money if {D} 	4KAHFh
kk:money lateby {D} 	hA;;7F
kk:money month {D} 	5bBJMP
kk:money not {D} 	WE;>>W
kk:money owed {D} 	w5AK=7
kk:money paid {D} 	";VJKs
kk:money received {D} 	0B?KGx
kk:money starts {D} 	^:IONF
kk:money we {D} 	i9BLE@
kk:money you {D} 	_?4C1U
kk:money {D} 	RKTA9Q
kk:money {D} money	6,HKLp
kk:month before {D} 	=JmI86
kk:month by {D} 	2:fV>F
kk:month debit {D} 	aa>FG7
kk:month ends {D} 	V<^EAB
kk:month if {D} 	_@@JFV
kk:month lateby {D} 	X:U=]8
kk:month leave {D} 	EFeLK@
kk:month money {D} 	28ILNp
kk:month new {D} 	TM7K;a
kk:month you {D} 	YR0FZQ
kk:month {D} 	a'B8FW
kk:month {D} money	AJIOOd
kk:must before {D} 	IGa<DM
kk:must by {D} 	A:aYR;
kk:must ends {D} 	=J4DIk
kk:must not {D} 	EL[7XK
kk:must we {D} 	]?6X3P
kk:new amount {D} 	1aBKJa
kk:new before {D} 	NAK?VP
kk:new bill {D} 	8O7G<f
kk:new by {D} 	M8M5VR
kk:new closed {D} 	GJ@N?h
kk:new day {D} 	_98G3S
kk:new debit {D} 	*w3D38
kk:new deliver {D} 	;H7J7s
kk:new ends {D} 	BLQ<4[
kk:new from {D} 	I@:K@r
kk:new instalment {D} 	QM>JDW
kk:new lateby {D} 	O7a/PH
kk:new owed {D} 	6CP?fA
kk:new pay {D} 	J7HMK[
kk:new pay {D} money	q7ILJ/
kk:new rent {D} 	=a5K?a
kk:new starts {D} 	FEBK@k
kk:new visit {D} 	8;:DWT
kk:new you {D} 	D><BWa
kk:new {D} 	56'7ai
kk:new {D} money	o8<I>5
kk:not after {D} 	UBX?8I
kk:not before {D} 	#>[2Dc
kk:not by {D} 	R;6]UQ
kk:not by {D} cancel	ENCaKE
kk:not cancel {D} 	=G>]CV
kk:not closed {D} 	@GdMAD
kk:not owed {D} 	_C9I<S
kk:not paid {D} 	GH.GFd
kk:not renew {D} 	8ET^GB
kk:not you {D} 	,>P@_R
kk:not {D} 	G6.H"~
kk:notice dated {D} 	ELCEIl
kk:notice {D} 	YA;3:Y
kk:offer by {D} 	@H;B7m
kk:offer ends {D} 	;>,F>x
kk:offer {D} 	EF>JCf
kk:owed after {D} 	UOHG@O
kk:owed amount {D} 	{@FFD"
kk:owed amount {D} money	=kFKI%
kk:owed before {D} 	:CbG4Y
kk:owed by {D} 	QWL:PK
kk:owed by {D} money	U?EJ@S
kk:owed dated {D} 	eL6EEB
kk:owed dated {D} paid money	wOOOM)
kk:owed ends {D} 	Td]KD,
kk:owed from {D} 	Z8JNK]
kk:owed money {D} amount money	0HNNOn
kk:owed not {D} 	LH^@7U
kk:owed paid {D} 	<NKONe
kk:owed pay {D} 	cTLOM<
kk:owed renew {D} 	;>a@>H
kk:owed you {D} 	/aJHQQ
kk:owed {D} 	PVB2e;
kk:owed {D} money	8%2D's
kk:owed {D} money month	T<KONV
kk:paid before {D} 	iH<B?<
kk:paid by {D} 	aEXC7D
kk:paid debit {D} 	@NAIJZ
kk:paid money {D} 	/B@NMs
kk:paid not {D} 	fMHJH>
kk:paid owed {D} 	4CILFn
kk:paid pay {D} 	5ELONl
kk:paid subscri {D} money	1I>ILp
kk:paid you {D} 	9Y4KF^
kk:paid {D} 	%6RB>p
kk:paid {D} money	'DJNNz
kk:pay before {D} 	n=1=2B
kk:pay before {D} money	rNMLK/
kk:pay by {D} 	jN;;3M
kk:pay by {D} discount	cILMM5
kk:pay by {D} you	EH@GA_
kk:pay dated {D} 	I=>JI]
kk:pay dated {D} pay	.MONNr
kk:pay day {D} 	m@DKG8
kk:pay debit {D} 	BlFLL2
kk:pay ends {D} 	a7VIE?
kk:pay from {D} 	8LANKn
kk:pay lateby {D} 	h?6/V>
kk:pay money {D} 	]^>DE;
kk:pay money {D} money	bANNOA
kk:pay not {D} 	oE:;3G
kk:pay owed {D} 	X?2E/U
kk:pay owed {D} money	y@NML+
kk:pay period {D} 	AK<KLh
kk:pay received {D} 	]@IIFI
kk:pay received {D} money	6ENNNj
kk:pay we {D} 	jEKKJ7
kk:pay within {D} 	=IINJe
kk:pay you {D} 	KV;B4a
kk:pay you {D} money	?BKLKf
kk:pay {D} 	XI38)W
kk:pay {D} money	G"DDEa
kk:period already {D} 	cJ2LIG
kk:period bill {D} 	HLELJa
kk:period by {D} 	ZHNO:L
kk:period ends {D} 	ZCaIC=
kk:period owed {D} money	lJNNJ4
kk:period starts {D} 	AD>C>q
kk:period you {D} 	FK3MMp
kk:period {D} 	2F3E=~
kk:period {D} already	ALLMMe
kk:period {D} money	P;CIKU
kk:permit by {D} 	.FeB_5
kk:permit ends {D} 	?DaG<H
kk:permit valid {D} 	DJaJDE
kk:permit you {D} 	3HcE8I
kk:permit {D} 	43e4"K
kk:please before {D} 	TG]AY%
kk:please by {D} 	T?CSa"
kk:please pay {D} 	iMMML:
kk:please pay {D} money	dJONN@
kk:please you {D} 	LG@GC]
kk:premium bill {D} 	>KIMIf
kk:premium by {D} 	U>@5G[
kk:premium debit {D} 	Fa@IFI
kk:premium money {D} 	I.BIKa
kk:premium owed {D} 	N9@K7a
kk:premium period {D} 	9]ZKGD
kk:premium tell {D} 	@LNONb
kk:premium {D} 	E%C<Jg
kk:premium {D} money	p8GHG2
kk:price by {D} 	:8T7Ja
kk:price from {D} 	KICLHb
kk:price money {D} 	57CLNn
kk:price {D} 	K4JD2b
kk:received after {D} 	DG>KHb
kk:received before {D} 	@J8^7_
kk:received by {D} 	lFJQW+
kk:received by {D} money	FMIICa
kk:received money {D} 	6FMONk
kk:received not {D} 	dJEBAF
kk:received {D} 	L<6?1k
kk:received {D} money	8GNMMj
kk:refund by {D} 	ZJ=I8Q
kk:refund money {D} 	R>;MLW
kk:refund you {D} 	:ABNKn
kk:refund {D} 	8D:H>n
kk:refund {D} money	9JKMGj
kk:renew by {D} 	(8KaIN
kk:renew dated {D} 	5Vc4@?
kk:renew itself {D} 	E6-7?v
kk:renew itself {D} money	D7X>GY
kk:renew you {D} 	D;[?YE
kk:renew {D} 	9aU07Q
kk:rent by {D} 	B@U1[O
kk:rent ends {D} 	7BMF>a
kk:rent from {D} 	INFNKa
kk:rent owed {D} 	dDALX.
kk:rent we {D} 	8a:LEa
kk:rent {D} 	"-a:%a
kk:rent {D} money	M@2LG^
kk:send by {D} 	XB"8^H
kk:send you {D} 	BF@K6l
kk:send {D} 	0:,AGo
kk:starts by {D} 	MFgE2C
kk:starts dated {D} 	=I4MGu
kk:starts ends {D} 	8BhGB>
kk:starts from {D} 	;JaMDP
kk:starts {D} 	'</A]g
kk:starts {D} ends	GI?G4s
kk:subscri before {D} 	7H1DXe
kk:subscri by {D} 	R:UPHH
kk:subscri ends {D} 	7Ab=BJ
kk:subscri from {D} 	KLBNMd
kk:subscri renew {D} 	J8A@?h
kk:subscri {D} 	"&>?"}
kk:subscri {D} money	8F2JLv
kk:tell before {D} 	N:CFPa
kk:tell by {D} 	*9IZfC
kk:tell by {D} if you	AN28r<
kk:tell by {D} money	bLKKBJ
kk:tell by {D} we not	IO=i9K
kk:tell dated {D} 	?L?JBl
kk:tell lateby {D} 	6HXMTG
kk:tell not {D} 	6H0aTU
kk:tell pay {D} money	uHNMN+
kk:tell we {D} 	U?8>YP
kk:tell you {D} 	TKAF9d
kk:tell {D} 	B<K0"v
kk:trial by {D} 	@K^F9M
kk:trial owed {D} 	BCXKa/
kk:trial premium {D} 	EGfLK<
kk:trial {D} 	=FFI0t
kk:valid already {D} 	CKhML:
kk:valid by {D} 	?Cd<;M
kk:valid by {D} if renew	OPoGN0
kk:valid you {D} 	CIaIAE
kk:valid {D} 	/8e9+L
kk:valid {D} by	LJ,JJw
kk:visit by {D} 	VC>@bD
kk:visit from {D} 	JNCOBg
kk:visit we {D} 	9KAKLc
kk:visit you {D} 	?D6DWV
kk:visit {D} 	5="@Sh
kk:visit {D} money	=IMNGf
kk:want by {D} 	dF0:a&
kk:want {D} 	ZF8;1Y
kk:we after {D} 	dG9I6I
kk:we before {D} 	PC9Ug9
kk:we bill {D} 	=HINKh
kk:we by {D} 	^;<[QE
kk:we by {D} bill money	;NMGFf
kk:we by {D} please	dNOMGA
kk:we by {D} we can	aOLLP>
kk:we by {D} you	=K7Caa
kk:we closed {D} 	@KDMAk
kk:we contract {D} 	@KNFHZ
kk:we ends {D} 	/H8HDq
kk:we from {D} 	-g2E:P
kk:we lateby {D} 	TVRA)R
kk:we leave {D} 	8H8IFn
kk:we money {D} 	@/cLGT
kk:we must {D} 	IK]K;K
kk:we new {D} 	g9<H;J
kk:we not {D} 	R;S?:a
kk:we received {D} 	=HJMFj
kk:we send {D} 	<H_K<P
kk:we starts {D} 	NJCKaD
kk:we tell {D} 	LE:aVF
kk:we visit {D} 	BLIK2m
kk:we year {D} 	<I>N=o
kk:we you {D} 	LYN9WI
kk:we you {D} money	=GHMFk
kk:we {D} 	a-"F1t
kk:we {D} before	BECHbG
kk:we {D} by	[JBI?Q
kk:we {D} closed	DEIM@c
kk:we {D} from	AB>I7n
kk:we {D} money	=HHIDj
kk:we {D} not	JF4G>e
kk:we {D} you	_M3?V@
kk:week by {D} 	TH4AU^
kk:week from {D} 	IJFMEh
kk:week starts {D} 	;GTITN
kk:week {D} money	AMGOJd
kk:within you {D} 	aEKIEH
kk:year before {D} 	A=,UaQ
kk:year by {D} 	V7V,XE
kk:year debit {D} money	ADOONd
kk:year ends {D} 	2@]E;V
kk:year from {D} 	7JJKFa
kk:year owed {D} 	aE?KW4
kk:year {D} 	N*95Sg
kk:year {D} money	.FaKFQ
kk:year {D} year	DH6F>j
kk:you after {D} 	[@cG;H
kk:you already {D} 	9GLI]L
kk:you amount {D} 	7]EMIV
kk:you apply {D} 	<HLO:a
kk:you before {D} 	E2S<YP
kk:you before {D} pay	[KEI;T
kk:you bill {D} 	8EDJGt
kk:you by {D} 	C<_KHX
kk:you by {D} after	;NfA:M
kk:you by {D} apply	BKhAJ7
kk:you by {D} lateby	DN?A3h
kk:you by {D} pay	hK785K
kk:you by {D} pay amount	bLHG@B
kk:you by {D} please	RN<H^4
kk:you by {D} send	:K6=bX
kk:you by {D} we not	=NOaa2
kk:you by {D} we you	.F6QX]
kk:you by {D} you	9HWN=Y
kk:you can {D} 	6C>3Rl
kk:you cancel {D} 	BGLZ@R
kk:you closed {D} 	TCaW>C
kk:you contract {D} 	8EgY;;
kk:you cut {D} 	:JGMG_
kk:you dated {D} 	SA4I>b
kk:you debit {D} 	aVL;8?
kk:you deliver {D} 	DFbG4T
kk:you ends {D} 	IKj>E8
kk:you form {D} 	XXJH.Q
kk:you from {D} 	ZU0G8Y
kk:you from {D} money	<aLONK
kk:you from {D} you	LL>NHf
kk:you goeson {D} 	=>YE>P
kk:you if {D} 	8<RIPZ
kk:you instalment {D} 	6VmHE8
kk:you insurance {D} 	CRTB>S
kk:you lateby {D} 	G78TPa
kk:you leave {D} 	YAXF:G
kk:you money {D} 	cY.D:>
kk:you money {D} money	W-IKLQ
kk:you new {D} 	UO.AYJ
kk:you not {D} 	D:Z?MX
kk:you owed {D} 	M=II)d
kk:you paid {D} 	@HCLHg
kk:you pay {D} 	SF<A:Z
kk:you period {D} 	VIgDB9
kk:you permit {D} 	aUsJ?'
kk:you price {D} 	?JXFJP
kk:you received {D} 	ACYI_>
kk:you refund {D} 	BKCF;g
kk:you renew {D} 	AA1UV^
kk:you rent {D} 	X7WG:K
kk:you send {D} 	;?BHY[
kk:you starts {D} 	<U.F[P
kk:you subscri {D} 	W8b:8A
kk:you tell {D} 	5c3A6]
kk:you visit {D} 	BE3IO^
kk:you we {D} 	U3L79Z
kk:you week {D} 	ZFZI=C
kk:you year {D} 	*7P?8f
kk:you {D} 	69D;Nt
kk:you {D} already	NOCNJa
kk:you {D} by	LK=ODf
kk:you {D} from	DE7Gu.
kk:you {D} if you	8GNI8d
kk:you {D} money	9".=dc
kk:you {D} not you	<HXE<T
kk:you {D} we	6@4Da^
kk:you {D} you	?:??Dp
kk:you {D} you not	FKLNIa
km:	ICO@Lw
km:after	@>aUHM
km:after money	NG9KcH
km:after not	TM^d=/
km:after we	CY>:TY
km:after year	FMMY?W
km:after you	KC_:CL
km:already	"IFID~
km:already paid	1MaGEc
km:already you	?^ZOA?
km:amount	d=;=BR
km:amount money	KNVE>O
km:amount pay	fMKGI;
km:apply	&D_9ST
km:before	L%"Hae
km:before money	@EENFf
km:before you	XBXaX5
km:bill	SI87Da
km:bill money	9DLGGk
km:born	DHEL?g
km:by	9E8BOq
km:by closed	LLLMBe
km:by pay	>MIMDg
km:by we	=I<L?p
km:by you	3EUZ;X
km:can	=:EMU_
km:can not	TK^E=G
km:can we	6K:UbD
km:can you	9GK>W_
km:cancel	71Ra"g
km:cancel you	SF4K;a
km:cancel you insurance	aJF@HK
km:closed	?8">Hx
km:closed we	;D9FZT
km:contract	E?MT2]
km:cut	G;P9@d
km:dated	RD^K.M
km:day	GEO>SV
km:day you	HCgIZ5
km:debit	5v7D4U
km:debit money	3d*Z@N
km:debit you	;dW?C<
km:deliver	P?)=-q
km:discount	P?Y@.V
km:dunning	X>L8TM
km:ends	)5S?Dl
km:ends dated	FN2MHo
km:ends not	DM7aaD
km:ends you	*:p80F
km:form	G>;5bS
km:free	%>5L*~
km:from	K?PJTQ
km:from by	LNGOFb
km:from money	VF<KF[
km:from we	CLdNI=
km:from you	OPX@aA
km:goeson	67WKWR
km:goeson year	LMkGK3
km:goeson you	<<UQZH
km:guarantee	EH6@;j
km:if not	:AXeEG
km:if not you	=LU[PI
km:if renew	7A_F@O
km:if renew itself	LHfHK;
km:if renew year	LKD>La
km:if tell	>LEG[R
km:if we	4DiU3F
km:if you	aG@7aF
km:if you not	dWWTK&
km:if you owed	YLBJ5P
km:if you want	UKXIX,
km:instalment	WXHC4Q
km:insurance	F5_N,T
km:insurance pay	?DIMMb
km:insurance premium	>MaMJX
km:itself	UVQ1XD
km:itself renew	IKbEJC
km:lateby	[C?_BK
km:lateby day	X<OaS:
km:lateby trial	DEeI?=
km:lateby you	HIRg;5
km:leave	>1Cf3c
km:money	bE=B9_
km:money amount pay	DKNNNa
km:money by	aFLLJC
km:money closed	mGGJG4
km:money debit	^;7BJM
km:money from	2aGLBY
km:money month	L+IDCf
km:money paid	"DHLK~
km:money pay	fEHLA?
km:money received	2JKOMo
km:money we	GC?MDd
km:money week	7>7IVc
km:money year	VDh?49
km:money you	a]CE:G
km:money you debit	Ya7F@H
km:month	hPH3@N
km:month after	aU^L@5
km:month premium	DKINNc
km:must	)<c0J^
km:new	BQK5Dd
km:not	T+GT:f
km:not bill	<LER[Q
km:not by	aN?MLI
km:not cancel	NETUX=
km:not day	bNVJC:
km:not debit	5CTU7c
km:not dunning	SH5>@Z
km:not ends	YNXKY;
km:not goeson	=EbE?R
km:not if	SGPM5R
km:not money	PH4^>O
km:not must	Y87CeF
km:not new	SI_H>C
km:not notice	>NQMK^
km:not paid	{>6DC,
km:not pay	F@.7Fj
km:not premium	eMKGM=
km:not received	:M9G=q
km:not renew	;H^<f:
km:not tell	HIOX;X
km:not want	DGLA@a
km:not we	jD2N:S
km:not year	[N>IUO
km:not you	M,6cVO
km:notice	MEg9A?
km:notice month	IKc;FC
km:owed	^6?89a
km:owed money	T@FJEU
km:owed we	ENBMJe
km:paid	0:VD*s
km:paid before	UK;IFY
km:paid by owed	KJaNNA
km:paid money	fJJMCA
km:pay	e9%80d
km:pay amount	aLHF@G
km:pay by	aKILGE
km:pay from	:MAOLi
km:pay money	XF=F8T
km:pay not	@LDFAg
km:pay you	WE"RS[
km:period	^=EE5U
km:permit	/QMA4k
km:please	f<F<Y@
km:please not	WHSF4T
km:please we	MK>HDa
km:premium	1GVC3m
km:premium money	-CVMLj
km:premium we	EHKKLa
km:premium we debit	EHKKLa
km:price	C:":Cy
km:price money	3F>LBt
km:received	%2WI)y
km:received you	=LaMHN
km:refund	KGU8RS
km:renew	6Lka1?
km:renew unless	MMRYL@
km:renew year	HJaSEB
km:renew year cancel	NObJNB
km:renew you	7^]SEE
km:rent	/,OM/x
km:rent money	D9c>=Z
km:send	8=?;ca
km:send you	DI6@Sh
km:starts	B>[@2[
km:subscri	T3aF+O
km:tell	,A1YUm
km:tell you	P?XLQG
km:thanks	L:D>2o
km:thanks you	7CNFBn
km:unless	Z?Nd:A
km:unless if	FJi@E8
km:unless if you	IJcAL?
km:unless renew	SKIaJ:
km:unless you	?IQ_3]
km:valid	,<O90o
km:valid by	HI?LKg
km:visit	1=<;>x
km:visit money	HMKNIa
km:want	S@GLD^
km:we	IP7>Qg
km:we before	MAV86Y
km:we by	<LWL>a
km:we can	VJF9[O
km:we can you	@N]LBZ
km:we cancel	WLD@_;
km:we cancel you	YLFDZ?
km:we closed	XK?G9Z
km:we debit	bW/DBE
km:we debit money	X[8GGH
km:we dunning	fG@EZ5
km:we ends	INDLGb
km:we if	ELPICa
km:we lateby	RK@I>W
km:we leave	^I?^G6
km:we money	Rs%V%5
km:we money you	aU7EFB
km:we must	ZGM=;R
km:we must you	8KHFDh
km:we new	T[J?;U
km:we not	=>R^YI
km:we not you	LJ^]T2
km:we offer	QNZJ[7
km:we owed	]A?I@T
km:we pay	]E6>UI
km:we received	KGKE=b
km:we renew	KL4UIi
km:we send	VIO;QN
km:we tell	>EF=Fg
km:we tell you	KIBB8f
km:we within	FE?NWQ
km:we year	IDc>:L
km:we you pay	FFaOOC
km:week	<:=O#v
km:within	U8;GRX
km:year	F,;@ca
km:year money	6>Xb8J
km:year premium	<IA^B[
km:year renew	JHD@>c
km:year you	GD@FM]
km:you	=HIELi
km:you after	ME=IDd
km:you already	7DBADj
km:you apply	5H/@]e
km:you before	@DOGVT
km:you bill	XZeDL1
km:you by	<FS]b?
km:you can	OESZT;
km:you cancel	[C];5O
km:you contract	S@S^O9
km:you debit	X_Y3N8
km:you ends	FXF[a?
km:you form	ALcFX6
km:you free	>GP[=R
km:you from	^GQD8M
km:you goeson	<IYLDa
km:you if	;HU=aL
km:you insurance	ZCBZ2S
km:you insurance cancel	mJC>G4
km:you insurance renew	?MAi;@
km:you lateby	UG@H:a
km:you leave	?IoHR1
km:you month	+I6TEj
km:you must	SGaD=G
km:you new	@YD<Ra
km:you not	1PcS*S
km:you not insurance	BLmIL4
km:you not must	.J8JAu
km:you not pay	WHIbG@
km:you not you	6@I;>k
km:you owed	3_7LF_
km:you owed money	6KLOMk
km:you paid	JFH@VU
km:you pay	TRIF*Y
km:you permit	bICJGF
km:you price	B@]<<W
km:you received	/ASD>j
km:you rent	K>1[WS
km:you send	[KKL9R
km:you subscri	Y8DIbI
km:you tell	@GZQ@Z
km:you visit	IGaIIH
km:you want	PF3HU^
km:you want renew	NOG:bJ
km:you we	G8=aIa
km:you year	'WRT.]
kn:	I;D:G~
kn:after	W:^=DJ
kn:after you	:CFF>e
kn:already by	>@=ZEa
kn:already paid	BL@NMg
kn:amount	NZ-@8d
kn:amount before	YR]<0B
kn:amount by	m;4;1H
kn:amount debit	9cMMNP
kn:amount from	=I^NKG
kn:amount lateby	XE?=>W
kn:amount money	R=<IIX
kn:amount money by	jMMON4
kn:amount money owed	uINOM/
kn:amount not	ZGAE?Q
kn:amount not by	gIHCG:
kn:amount owed	]X:G6B
kn:amount owed by	Q?EJ@V
kn:amount pay	>CdMMS
kn:amount pay before	cONNL>
kn:amount pay by	pGFNM5
kn:amount pay money	kLPPP5
kn:amount received	CIMNNa
kn:amount you	QaDKG@
kn:amount you from	?aOOOE
kn:apply	@:;D"|
kn:apply before	TJ<EOR
kn:apply by	IDT<]J
kn:apply from	HG:MGp
kn:before	J6QOcK
kn:before by	eHO>7I
kn:before debit	>^EKHO
kn:before ends	UH@=F_
kn:before lateby	QG:LUN
kn:before not	>O_FEU
kn:before we	Xa4[M6
kn:before year	FGaC;L
kn:before you	aQ<CMI
kn:bill	:O6FB}
kn:bill by	TB2VWK
kn:bill dated	AGLIGc
kn:bill ends	J73HAf
kn:bill from	IKDNLc
kn:bill money	]3ELLL
kn:bill money ends	RR<MNL
kn:bill money owed	8FKMJj
kn:bill owed	?BAI7i
kn:bill pay	QgDFD>
kn:bill period	7DIE[X
kn:bill we	S^GM@C
kn:bill you	NM<INZ
kn:born	DF=IB~
kn:by	T=WQYG
kn:by after	HK2EaU
kn:by already	M4UPER
kn:by amount	a1KGGI
kn:by before	VK>Eh0
kn:by dated	pL^LI+
kn:by day	7M=Lac
kn:by debit	/@EMLs
kn:by ends	XHJC;U
kn:by from	CI^K;J
kn:by lateby	KCYH:X
kn:by money by	aKIMKC
kn:by owed	:eIK<F
kn:by pay	O?AHIX
kn:by we	N=aG?S
kn:by we by	?LRC8^
kn:by you	bO4E.M
kn:can	;/<EOm
kn:can after	9HXJ<V
kn:can before	QK=XTF
kn:can by	J=PPc:
kn:can from	4BJ@"q
kn:can lateby month	JLbBLA
kn:can pay	iKALK6
kn:can trial from	JM;MEc
kn:can we	LG>B2k
kn:can we by	nNNI>5
kn:can you	aDJH5R
kn:can you by	YEYOM2
kn:cancel	"%[p"X
kn:cancel before	0A?k'J
kn:cancel by	">"~a+
kn:cancel can by	BAEiN1
kn:cancel contract	>IaBBN
kn:cancel lateby	LH:d<:
kn:cancel month before	IMg:CC
kn:cancel not by	?K4Uf7
kn:cancel tell by	HL;i7?
kn:cancel we	7DjJB9
kn:cancel you by	OL3dX=
kn:closed	#<IA:~
kn:closed after	aLcMG7
kn:closed already	JMBMHc
kn:closed amount	6IIMKo
kn:closed by	QBG3[R
kn:closed by already	6K3C:v
kn:closed day	QA6GSS
kn:closed from	CH<J=y
kn:closed from already	JK7K>h
kn:confirm	QB5COZ
kn:confirm you	GD?Jf?
kn:contract	1;]G4]
kn:contract by	)CHWZR
kn:contract cancel	AHa?HJ
kn:contract ends	6BZ=AU
kn:contract form	WF4E:d
kn:contract goeson by	JMT;JQ
kn:contract rent ends	JKbNL?
kn:contract starts	KI%CF|
kn:contract year ends	KLmLL2
kn:contract you ends	HMmMM4
kn:cut	K4J=0g
kn:cut by	GHP>7a
kn:cut you	[;:DAS
kn:dated	RBDDLg
kn:dated amount	9XED<c
kn:dated amount owed	?LNNJd
kn:dated bill	9?IMLq
kn:dated born	IIDMKk
kn:dated by	aMVF;F
kn:dated cut	8FZLLS
kn:dated debit	[R?J>F
kn:dated ends	O7nD<5
kn:dated insurance	JLBLKa
kn:dated lateby	]AYQ88
kn:dated lateby pay	^==BGI
kn:dated not	hMDMC=
kn:dated notice	FMBKJi
kn:dated owed	m=2DS0
kn:dated owed dated	XKHL?L
kn:dated owed refund	HJMNIa
kn:dated pay	JW@HCP
kn:dated premium	XGBJ;Q
kn:dated received	DKJLHa
kn:dated refund	?J@Lh>
kn:dated send	FMFOGe
kn:dated starts	LNFNLa
kn:dated tell	CJ>IGc
kn:dated trial	HMFNJd
kn:dated visit	?I@L_I
kn:dated you	'=Sa7N
kn:day	N2P@OT
kn:day before	XaOC5G
kn:day by	[AX>P=
kn:day ends	-AQDA^
kn:day from	>I=H6p
kn:day pay	h>BCC?
kn:day we	7IUC5_
kn:day you	2F5Ia^
kn:debit	K~-8<>
kn:debit before	4]8I3d
kn:debit by	K,P0NY
kn:debit ends	Q0pF@7
kn:debit from	03:KHy
kn:debit leave	5:iF@C
kn:debit money	Dl5DG>
kn:debit new	=nDI@1
kn:debit not	K8AE:h
kn:debit paid by	dMUNM9
kn:debit pay	Cd@LLB
kn:debit period	GJ<LMg
kn:debit year	aX<JGB
kn:debit you	Ni(<[?
kn:deliver	5.?9>w
kn:deliver by	9CH?Gi
kn:deliver owed	;GJMAi
kn:deliver you	DI=[a@
kn:discount	6R9GMb
kn:discount by	9IEGEi
kn:dunning	ME7=Df
kn:dunning by	SG_=EH
kn:dunning tell	<LYMHR
kn:ends	SDr;3H
kn:ends amount	m9?JH8
kn:ends by	,;QHV[
kn:ends contract	?D]]D0
kn:ends dated	0BtB?5
kn:ends day	QDaa>9
kn:ends from	7E[KDP
kn:ends insurance	KMfMN8
kn:ends period	cAHBE=
kn:ends year	9WPABQ
kn:ends you	]KU41E
kn:form	T;72Cg
kn:form before	/F]8XM
kn:form by	7@'XhH
kn:form dated	EK?KDd
kn:form ends	^I@JIT
kn:form money by	qIDI09
kn:form you	4IbEW@
kn:free	%1a@X@
kn:free by	I>@U]J
kn:free cancel by	BG71bN
kn:free you by	aJOA5I
kn:from	4FAD5~
kn:from already	2=SI^I
kn:from by	>BK[LV
kn:from ends	;KaJKJ
kn:from money	:YHM>_
kn:from we	e=?@;K
kn:from you	eb7@*@
kn:from you by	_A]XV%
kn:from you debit	eA8KJL
kn:goeson	/RMCLZ
kn:goeson by	M>b-,U
kn:goeson closed	DNINLb
kn:goeson ends	@@NGDZ
kn:goeson from	CAeJE@
kn:guarantee	-9j60B
kn:guarantee by	+;o1-C
kn:guarantee by already	ALDBCa
kn:guarantee ends	FJkMK9
kn:guarantee you	@DTJAS
kn:if	KHG0S[
kn:if already	ZZ1A8S
kn:if before	O?5?N[
kn:if by	Z<#ORQ
kn:if debit	=hCJG:
kn:if debit you	M_HJI5
kn:if lateby	D?g><E
kn:if not	FA^E*Z
kn:if not by	GETa4T
kn:if pay by	fLIJG>
kn:if renew	8U=9>h
kn:if tell by	?G53aa
kn:if we	JBCI5d
kn:if we by	lCKPH6
kn:if you	2WE5Cg
kn:if you before	3IN>/q
kn:if you by	%D"^Vg
kn:instalment	Wa??5N
kn:instalment by	Z?U?R;
kn:instalment ends	cR>I=F
kn:instalment from	>DJMLa
kn:instalment money	a+AKKL
kn:instalment money by	kMMON5
kn:instalment money month	CIKMNa
kn:instalment money owed	jFMON9
kn:instalment owed	NO?J:Y
kn:instalment pay	;]KOLV
kn:instalment premium tell	@LNONb
kn:instalment received	;NMNNg
kn:instalment you	5:aKFZ
kn:insurance	'Oa9'_
kn:insurance by	KBm>L7
kn:insurance cancel	9JfVG9
kn:insurance dated	;E=IDk
kn:insurance ends	6CfA=I
kn:insurance ends by	FLrKH.
kn:insurance from	=?WHGQ
kn:insurance leave	5C[=:P
kn:insurance owed renew	IHAKJc
kn:insurance paid	AK?MKi
kn:insurance period	GJiDG;
kn:insurance period from	HNbNMA
kn:insurance renew	44;BHp
kn:insurance renew itself	IK7ELl
kn:insurance starts	@H*G=y
kn:insurance year	aFQGGB
kn:insurance you	>JeIAA
kn:insurance you ends	AKpNL3
kn:itself	Na6%-d
kn:itself lateby	?J?;l5
kn:itself renew	C4/a?f
kn:lateby	a.AZMP
kn:lateby by	c<^2A>
kn:lateby dated	RFSHj0
kn:lateby dated not	gMDMC>
kn:lateby dated pay	iGHNI9
kn:lateby day	L3aK2L
kn:lateby day pay	h>BCC?
kn:lateby day we	:JXD7Z
kn:lateby day you	6G@KbK
kn:lateby debit	8O=@=b
kn:lateby month	9CZT=X
kn:lateby pay	S,-9>[
kn:lateby pay by	jKGMM6
kn:lateby pay received	AJKKKa
kn:lateby visit	3CVCIU
kn:lateby we	>HAI@j
kn:lateby you	?GPL?X
kn:leave	+%rO:O
kn:leave after	<FSECV
kn:leave by	9RWZGJ
kn:leave from	CJ4ICs
kn:leave starts	IJDKFd
kn:leave we	E<7?:m
kn:leave you	geK8:,
kn:money	L[DC?a
kn:money after	McDNM@
kn:money before	Z4M:4R
kn:money by	uBKA-@
kn:money by lateby	AMLKNa
kn:money can	aFWJ@@
kn:money debit you	IfNNL8
kn:money ends	jBRGC5
kn:money ends you	IfBOM;
kn:money from	I?3HGk
kn:money from you	OT?KKQ
kn:money if	4KAHFh
kn:money if by	dLPNH?
kn:money lateby	pA:75@
kn:money leave you	4WFLNT
kn:money month	5bBJMP
kn:money month by	I;8KKf
kn:money month lateby	a7>MLO
kn:money month starts	[^INO9
kn:money must by	VIDY6I
kn:money not	UD;==X
kn:money not by	kIB9F=
kn:money owed	[3BK<U
kn:money owed by	j@?J@@
kn:money paid	3;UJKg
kn:money paid by	BK?MMc
kn:money pay	OJDI<W
kn:money pay by	><FJGg
kn:money pay you	7INPOh
kn:money please by	iLJH<A
kn:money received	/A@KGy
kn:money starts	k:ION8
kn:money tell	AaCKKQ
kn:money we	cH=JDC
kn:money we by	V@P@QL
kn:money you	e6/B1T
kn:money you before	mDEG98
kn:money you by	";M@1~
kn:money you debit	1c-EIV
kn:money you pay	F5INNb
kn:money you tell	1_GKL[
kn:month	RRPA;U
kn:month before	7JqH74
kn:month by	D9aR7G
kn:month debit	aa>EG4
kn:month ends	S;cB>?
kn:month from	RD9FBk
kn:month if	_@IIDN
kn:month if lateby	LMaMMA
kn:month lateby	S6U<aG
kn:month leave	EFeLK@
kn:month money	+IAKLn
kn:month new	TM7K;a
kn:month pay	J?DIF^
kn:month starts	VYIB<M
kn:month you	UR;FZO
kn:must	k2P0"Q
kn:must before	KF^2=P
kn:must by	L;T]X0
kn:must ends	8H8>Dm
kn:must lateby	a>=Ra*
kn:must money by	oLFJD3
kn:must not	4aU1UV
kn:must paid by	WK>MEP
kn:must paid not	aNLLJ@
kn:must received by	UMFD_7
kn:must tell by	8LOVOO
kn:must we	K9-W-a
kn:must we by	XEaMM?
kn:must we lateby	^MAYA=
kn:must you by	CIQY*Y
kn:must you lateby	ALCK/e
kn:new	GM%7a^
kn:new amount	1aBKJa
kn:new before	I@R9QR
kn:new bill	7Q5G;d
kn:new bill dated	XCcIE9
kn:new by	?3^-TM
kn:new closed	GJ@N?i
kn:new day	[U2F2R
kn:new debit	Pn.B32
kn:new deliver	;H7J7s
kn:new ends	MKN;3X
kn:new from	G?:J>u
kn:new if by	SL8I>a
kn:new instalment	PS>IDS
kn:new lateby	O7a/PH
kn:new owed	4JO?dF
kn:new pay	b(CIEH
kn:new pay money	a+ELGO
kn:new price	Ab<LIJ
kn:new rent	=a5K?a
kn:new starts	CD9K>s
kn:new visit	7:7DVU
kn:new we	@ZFHAT
kn:new you	:<7ZZR
kn:new you by	_M;HGH
kn:not	H6AD<s
kn:not after	TAZ=6I
kn:not before	I=PUKO
kn:not by	d=G]EA
kn:not cancel	7ENaBG
kn:not cancel by	=JBi?8
kn:not closed	@GdMAD
kn:not dated	]H;G@L
kn:not from	<[WB<K
kn:not from you	LMEN<l
kn:not lateby	UK;d=5
kn:not owed	ZB6I<Z
kn:not paid by	uK*B?:
kn:not pay	m<=GH6
kn:not pay before	3G7AAs
kn:not pay by	UHY:>M
kn:not received by	aJFA9[
kn:not renew	8ET^GB
kn:not we	XZYBD9
kn:not we by	OJ7TZG
kn:not you	A7>4aa
kn:not you by	IJ-_[A
kn:notice	L=C5Ra
kn:notice by	;J6v21
kn:notice dated	DLCDHm
kn:offer	578C:v
kn:offer by	4D78Ye
kn:offer ends	:=;D;m
kn:offer valid by	EJ-BDq
kn:owed	SN?=bH
kn:owed after	OMCF?V
kn:owed amount	Ua>DA,
kn:owed before	9BaD2a
kn:owed by	ZRZFC@
kn:owed dated	dL5EFF
kn:owed dated amount	~GNNJ"
kn:owed ends	NbTF??
kn:owed from	U6EMFe
kn:owed lateby	?>DLHh
kn:owed money	K9HJB^
kn:owed money by	qMMOK1
kn:owed money owed	Q>BMDa
kn:owed not	LH^@7U
kn:owed paid	<NKONe
kn:owed refund	?HLMGf
kn:owed renew	;>a@>H
kn:owed we	>Y^MZ=
kn:owed you by	9JCM=l
kn:paid	//RD@z
kn:paid after	WJ7GEQ
kn:paid before	mF;?=:
kn:paid by	cBR=3K
kn:paid by debit	3BEMMo
kn:paid debit	<N@IIa
kn:paid money	*A?MLw
kn:paid not	fMHJH>
kn:paid owed	4CILFn
kn:paid pay	5ELONl
kn:paid subscri	VH7FKZ
kn:paid you	3Y.JCd
kn:paid you by	9KZJDa
kn:paid you owed	BNMNNa
kn:pay	bQ+=1Y
kn:pay after	BJJNMa
kn:pay already	a^FMC0
kn:pay before	d=.9(U
kn:pay by	nJ>>0M
kn:pay by dated	lOOON3
kn:pay dated	C;>HHc
kn:pay day	m@DKG8
kn:pay debit	?nEKI0
kn:pay ends	^7UIEC
kn:pay from	1K?LHt
kn:pay instalment money	yJMOO(
kn:pay lateby	c>3ANI
kn:pay money	aZAGG@
kn:pay money before	VJD?IQ
kn:pay money by	c[GGI8
kn:pay money lateby	hMNIM:
kn:pay money owed	iHOPN<
kn:pay must by	qEBDE/
kn:pay not	eE883Q
kn:pay not by	aIA@DJ
kn:pay owed	[C4E1R
kn:pay owed dated	O8ILFW
kn:pay period	?K<KLj
kn:pay please by	mL?;4C
kn:pay received	J=JIH]
kn:pay starts	6_GN<T
kn:pay we	r=DJF2
kn:pay we by	aBB@6M
kn:pay within	=IINJe
kn:pay you	OO9@4^
kn:pay you by	YB/4"_
kn:pay you money	k<KNN8
kn:pay you not	ML=GC^
kn:period	@CJM>m
kn:period already	aH0KIK
kn:period bill	HLELJa
kn:period by	^?PM:L
kn:period ends	UC^GB@
kn:period from	7H]KJL
kn:period if	C>dGCC
kn:period insurance from	BBgLK=
kn:period money	C<BLMb
kn:period owed	R>IMGU
kn:period pay	==GLLg
kn:period starts	<D;B=p
kn:period you	FK3MMp
kn:permit	46VFCW
kn:permit by	/Da=cA
kn:permit ends	5BQE7]
kn:permit ends dated	MNbMN>
kn:permit owed by	8GpG07
kn:permit valid	DKaKDC
kn:permit valid by	EL~KF"
kn:permit you	1FgC4D
kn:permit you by	DN]H@I
kn:please	I>3@]S
kn:please before	aDTNW3
kn:please by	S?DUg"
kn:please lateby	bMGD?F
kn:please money by	sKCMB0
kn:please not	AN^CW5
kn:please pay	qIMLK4
kn:please pay before	uIEIA,
kn:please pay by	zGJJC/
kn:please pay you	iILM@;
kn:please send by	VNHK]1
kn:please tell by	QI3FG[
kn:please we by	WKa<C)
kn:please you	U87@GW
kn:please you before	aL;Ia/
kn:please you by	MK.=l9
kn:premium	cC:57S
kn:premium bill	>KIMIf
kn:premium by	Y=:1D[
kn:premium debit	Fa@IFI
kn:premium ends	JJEONa
kn:premium from	IEBHDj
kn:premium money	P"=FJd
kn:premium money debit	;QBKMY
kn:premium money ends	d@?NNG
kn:premium money owed	nHFNM2
kn:premium money paid	3EHNOn
kn:premium owed	N98G4_
kn:premium paid	;HCMNk
kn:premium paid by	kNEME6
kn:premium period by	aLINMB
kn:premium tell	@LNONb
kn:premium you	aV=KC>
kn:price	>LJ4;d
kn:price by	48P7Ib
kn:price by already	JM8LEk
kn:price from	KICLIb
kn:price guarantee by	GIY@EM
kn:price money	36CLNp
kn:price owed	a=BNCI
kn:received	->F<B~
kn:received after	SC9IDT
kn:received before	RI0a4U
kn:received by	fB>NNA
kn:received money	5FMONl
kn:received not	dJEBAF
kn:received thanks	5NMNKj
kn:received you by	qH?>66
kn:received you money	0CKNMq
kn:received you pay	8EHMKj
kn:received you tell	LK>GFf
kn:refund	"=*BUq
kn:refund amount	:KKLDg
kn:refund by	YJ<I8R
kn:refund money	N:aMLO
kn:refund you	1A>NKv
kn:renew	=UFJ.c
kn:renew before	4Jg5FF
kn:renew by	?7NaBK
kn:renew dated	5Vc4@?
kn:renew from	ID4GCm
kn:renew itself	>)6.<z
kn:renew you	@:W;XL
kn:rent	4FV55b
kn:rent by	@@^/YJ
kn:rent contract	LNANKa
kn:rent ends	5AQE=Y
kn:rent from	:GAMIn
kn:rent leave	@I_IDH
kn:rent month starts	8HSLIU
kn:rent owed	dA=KR<
kn:rent starts	?H@E?j
kn:rent starts dated	GNBOLc
kn:rent we	8a:LEa
kn:rent year from	AO9OLn
kn:rent you	eCNHEA
kn:rent you ends	JNaONB
kn:send	84*5Mx
kn:send before	=BJRZP
kn:send by	RB4Fi<
kn:send form by	*H6XMa
kn:send money by	[CDJ1L
kn:send owed	8@AMaX
kn:send we by	IL9Vb.
kn:send you	?E>J3p
kn:send you by	/HG>t>
kn:starts	:?"@aw
kn:starts by	LBeD1F
kn:starts dated	9HNKBd
kn:starts ends	5BkEB;
kn:starts from	9I]F?L
kn:starts you	EL5MAo
kn:subscri	.GXFD]
kn:subscri before	7H1DXe
kn:subscri by	L7YTKG
kn:subscri dated	>K9FIk
kn:subscri ends	/=c:@M
kn:subscri ends by	OOaHOC
kn:subscri from	IJ;LKf
kn:subscri goeson by	KNsCL-
kn:subscri if renew	I@YAIV
kn:subscri not	<KQa?B
kn:subscri renew	=[67<a
kn:subscri year	<AYDBR
kn:subscri year ends	LLfMM8
kn:tell	GXQ03d
kn:tell already	DH@NCa
kn:tell before	J:BYIV
kn:tell before we	@MC_T>
kn:tell by	*;BaaL
kn:tell dated	>L>IAm
kn:tell ends	[IXJF;
kn:tell from	CJaI?M
kn:tell lateby	,GR^MA
kn:tell not	0HLdJP
kn:tell pay	uHNMN+
kn:tell we	U?8>YP
kn:tell we before	5K:Pi2
kn:tell we by	"DGpQ<
kn:tell we lateby	9KU[N8
kn:tell you	XAKB?V
kn:tell you after	:N>KFm
kn:tell you before	?KY<d3
kn:tell you by	1H+Q_W
kn:thanks	0JCJAv
kn:thanks you money	uDMOO+
kn:trial	);:AFt
kn:trial by	;J[CNJ
kn:trial from	JM;MEc
kn:trial owed	BCWKa1
kn:trial premium	EGfLK<
kn:valid	%8e8+U
kn:valid already	CKgML<
kn:valid by	;Cg;7M
kn:valid by already	KDM:7[
kn:valid from	CCGIDd
kn:valid you	CIaIAE
kn:visit	46%<]n
kn:visit before	:M>DRa
kn:visit by	XCG:[F
kn:visit from	GM@M?k
kn:visit we	9KAJHf
kn:visit year	FJ=IN]
kn:visit you	N?>BRV
kn:want	a;(46^
kn:want before	;J/IW[
kn:want by	WACLe4
kn:want tell by	6KVORS
kn:we	[P2=7j
kn:we after	cDFF1L
kn:we amount	]YDGE;
kn:we amount before	;XGHGd
kn:we before	FA<NjE
kn:we bill	7GGMJn
kn:we by	M<=ZaL
kn:we by owed	EiNNB2
kn:we can by	hKBYD?
kn:we closed	?JBL=o
kn:we closed by	WN@JaC
kn:we contract	@KNFHZ
kn:we debit	]_BFJ6
kn:we ends	,G9GCq
kn:we from	.g-E:X
kn:we from you	h2ILLB
kn:we leave	6GDHBg
kn:we money	?XaADL
kn:we money by	fHDIBB
kn:we money you	3?KLLk
kn:we must	IK]K;K
kn:we must by	hJ4RL0
kn:we new	c8:G7Q
kn:we not	L;Q;Dc
kn:we owed	DFDJ=n
kn:we pay	3>AL@r
kn:we pay before	dNNLL<
kn:we pay you	3AJMJn
kn:we received	._FJCS
kn:we rent	9I[LBO
kn:we send	MGaH;N
kn:we send by	;IDI1o
kn:we starts	9GCJ_U
kn:we tell before	DHUYL9
kn:we tell by	7FUPSO
kn:we tell you	@M@LGi
kn:we visit	aA?GPG
kn:we year	aEaK7A
kn:we you	BRF;WX
kn:we you before	2I+^aL
kn:we you by	_?V&p#
kn:we you debit	_<:MJJ
kn:we you from	IKBNGc
kn:we you lateby	@G?[BX
kn:we you money	?THKF]
kn:we you tell	KK?LJc
kn:week	W6K8SP
kn:week before	aKg;96
kn:week by	SG4AU^
kn:week from	CJEMDn
kn:week starts	:FSGSS
kn:within	P9@U9W
kn:within by	KG?F[P
kn:within week by	aL@F7R
kn:within you	aEJIEJ
kn:year	A=Q4?i
kn:year before	;<(RbU
kn:year before debit	DKNNNa
kn:year by	W7XEPD
kn:year debit	:_INIM
kn:year ends	AAcE<M
kn:year from	/G?IBs
kn:year from already	LMlLC5
kn:year goeson by	MMaKL@
kn:year insurance	KV5MHg
kn:year money	cO5KGC
kn:year owed	fC=HV/
kn:year we	9^<HDU
kn:year you by	LIVQ/Z
kn:you	OFH<Pf
kn:you after	P>gD:L
kn:you already	4?DFYY
kn:you amount	-Z?MHc
kn:you amount by	gEGGE>
kn:you apply	7FSL4_
kn:you apply by	OL]Fa<
kn:you before	M3D=fJ
kn:you bill	GT>IE_
kn:you bill by	RI:[a<
kn:you bill you	Z@JKZH
kn:you by	H=TTVN
kn:you by already	7Hz;10
kn:you can	6C>3Rl
kn:you can by	:Ed'LO
kn:you can from	CMDJ4r
kn:you can pay	eLALL;
kn:you cancel	4A6[6f
kn:you cancel by	CI6ZJT
kn:you cancel lateby	FNDbJE
kn:you closed	SDSW;N
kn:you contract	6CjT8=
kn:you contract by	<J+f8e
kn:you contract ends	9ERCEY
kn:you contract starts	MJ+GJv
kn:you cut	*@HGTa
kn:you dated	[=,D0a
kn:you debit	]ZDKD?
kn:you debit by	S6<D1a
kn:you debit ends	C<UHCV
kn:you deliver	DEaE2W
kn:you ends	AGj>L<
kn:you ends by	bJNCHF
kn:you form	PVAG*_
kn:you form by	4K@@<n
kn:you from	TY2C4a
kn:you goeson	98Z@8S
kn:you goeson by	6JrF3@
kn:you guarantee by	GM>LJf
kn:you if	1:KGJg
kn:you if by	7KVI>d
kn:you if you	:B@IcP
kn:you instalment	KKiC?>
kn:you instalment money	7CKOOl
kn:you instalment owed	pHJNE3
kn:you insurance	;NR?>Z
kn:you insurance by	GHUH>S
kn:you insurance cancel	>KgKK?
kn:you insurance ends	<ErBA;
kn:you insurance leave	EEXA=P
kn:you insurance renew	<<AEJg
kn:you lateby	@7BT=h
kn:you lateby by	kAgA8'
kn:you lateby day	;AkI?9
kn:you leave	S>f;0?
kn:you money	aa*D;A
kn:you money by	7=YC;i
kn:you money debit	FaIOLA
kn:you money ends	S?^ML<
kn:you money from	=>?OMl
kn:you money lateby	gNLJL:
kn:you money owed	:KHNKh
kn:you money pay	2KLOMo
kn:you money you	V?BKDT
kn:you month	NRSC@M
kn:you must by	CIY4e1
kn:you must not	:cYB>?
kn:you new	PY+AUM
kn:you new bill	AAKOJd
kn:you new by	>IMI]O
kn:you new owed	@a@NVA
kn:you new visit	LLKOb=
kn:you not	C7YGXM
kn:you not before	9JbZ2C
kn:you not by	;HPFTW
kn:you not you	=AVA:U
kn:you owed	D2PH)l
kn:you owed by	WEEDi'
kn:you owed money	/EMNNp
kn:you paid	1F=KGu
kn:you paid by	,@cJBa
kn:you paid money	?MMPOb
kn:you pay	SO3?9[
kn:you pay before	NG<D7Y
kn:you pay by	w=aA6"
kn:you pay lateby	hIEA=A
kn:you pay money	D6CMLd
kn:you period	KG^b47
kn:you permit	QNGV5W
kn:you permit by	?GbCf&
kn:you permit ends	DIlKC;
kn:you please by	SGCP[4
kn:you premium	f@AHG@
kn:you premium by	mLGC:5
kn:you premium money	C9DLMd
kn:you premium period	Va^MJ8
kn:you price	=H[DHM
kn:you price by	aKIK=O
kn:you received	<BXI^B
kn:you received by	KJ5AQ]
kn:you refund	@JBF:i
kn:you renew	78HMT]
kn:you renew by	>KUH7a
kn:you rent	^/QBRJ
kn:you rent by	TK]E6F
kn:you rent ends	@IOKHW
kn:you send	:>6@Vd
kn:you send by	aJ4Da8
kn:you send owed	9AENVa
kn:you starts	9U*FZS
kn:you subscri	O2a34P
kn:you subscri ends	<F[DFO
kn:you subscri renew	Ac4@IS
kn:you tell	%_B;U^
kn:you tell before	KL>If5
kn:you tell by	KF;cYA
kn:you trial ends	FGgMI:
kn:you valid by	DJgC4B
kn:you visit	C=&DZY
kn:you visit by	?L]EKT
kn:you visit you	cHCJJH
kn:you we	N.K51e
kn:you we by	@BP7^Q
kn:you we from	ID@NEg
kn:you we you	>B5IU]
kn:you week	WESE6K
kn:you year	H5[?4X
kn:you year by	:LRI?b
kn:you year ends	FGzJ?+
kp:after	I?O@]O
kp:already	@NPIA^
kp:amount	a]:?GO
kp:apply	V=-FSc
kp:before	YDT@TE
kp:bill	zA/?8R
kp:born	);IA[_
kp:by	PMR@NT
kp:can	X:HDVS
kp:cancel	%QC?Aw
kp:closed	H58>a_
kp:confirm	"4@A2~
kp:cut	ZY89HZ
kp:dated	i@D@KI
kp:day	@?T3aZ
kp:debit	ZlKZ@3
kp:deliver	SEZA@O
kp:discount	;8EFMk
kp:ends	QNZLN?
kp:form	DWDIfF
kp:free	6I/WQl
kp:from	=JbESM
kp:goeson	1jIpM7
kp:guarantee	%8z6F@
kp:instalment	mbMBD-
kp:insurance	DZkL5C
kp:itself	4n?l;A
kp:lateby	WGR<WJ
kp:leave	/[KrLC
kp:money	kX;J5O
kp:month	@ZXWHG
kp:must	D=P;aP
kp:new	/];VeN
kp:offer	,GODBq
kp:owed	lb2:PA
kp:paid	NEU9OS
kp:pay	q_96SA
kp:permit	4=sHS=
kp:please	HW@A^N
kp:premium	ggAR/:
kp:price	JOM_?P
kp:received	EBMF=j
kp:refund	.;A9J~
kp:renew	;FP~<<
kp:rent	TBbLJA
kp:starts	CCp?Z4
kp:subscri	LO@iTE
kp:tell	8IDL_Y
kp:thanks	5M=>ac
kp:trial	=Rh[L6
kp:unless	K6^5WJ
kp:valid	.?~I4-
kp:visit	E4T9mG
kp:want	8IXeNB
kp:week	8ZN8bO
kp:within	-JY<aR
kp:year	6a_VEI
last	EDg=Ag
n:!	QCIG5a
n:%	F:X@?[
n:.	LXO@;X
n:;	OL:9Qa
n:?	G[;Z<J
n:a	Q9NJ<]
n:aan	R><B*n
n:aankomst	AC8IdA
n:ab	<N@>Eg
n:abbuchung	ab3@>*
n:abc	:FaJCK
n:abfall	aIMMLC
n:abgeholt	CI9LCh
n:abgelesen	=HCKIj
n:ablauf	L=oB34
n:ablesung	A?<K:k
n:abo	GId2@W
n:abonada	AIENMe
n:abonado	9EDJJk
n:abonnement	5<BW7i
n:abono	'8RC>u
n:about	7=PHOa
n:above	NM<MHc
n:abre	=G6F<m
n:abrechnung	=J@LIi
n:abrechnungszeitraum	>K9IDq
n:abschnitt	8K9F]Y
n:abzug	eEDHE<
n:acaba	T;s@2%
n:accept	^B<@g4
n:acces	;HiB<:
n:accident	>GGKFf
n:acconto	6@KKKl
n:account	N^8M?V
n:accredito	>8AK?n
n:acompte	<FMNMf
n:active	?H^FBG
n:activity	CL?KHh
n:actual	<GZD;V
n:addebitata	?XCK>U
n:addebito	5m5B?;
n:added	3>:I?t
n:addres	>I/HIm
n:adeyemi	5jBHE:
n:admission	;K>D:j
n:admit	7DZK;Q
n:admitt	CK=MDl
n:adult	DFaH:I
n:advance	UB>KEX
n:af	)di:N0
n:afgesloten	[I6FAZ
n:afschrijv	?gFKH;
n:after	T>a9AO
n:again	P>CAUY
n:against	WH^LG>
n:agent	MF9BS[
n:agm	MC3A+i
n:agre	MBVA:U
n:agreement	AF@=Pf
n:ahead	aC9GSH
n:aid	=B]FVD
n:all	YVP;DN
n:alla	M<aEQ<
n:alle	=CPDUT
n:allgemeinen	HK@GCc
n:allow	OCQE7T
n:almansa	aHLLLA
n:als	aFYU77
n:also	oOC]8(
n:alta	;A@KFi
n:alter	BGJMKa
n:amount	b/BF@P
n:an	IFM>M[
n:ancora	>KaA[;
n:and	OCb@HK
n:angebot	FL>IGc
n:anmeldung	9G1?nE
n:anno	?D?EYa
n:annual	G>4=Tc
n:annuelle	?5OC:a
n:annulée	CLBFIe
n:another	J@Q>3^
n:anreise	<C:JeA
n:ans	?LcH=G
n:answer	0K@15s
n:ante	d.CRa0
n:anterior	<BBKFi
n:antrag	BH8FaW
n:anual	1?hC9E
n:any	X;>JNT
n:anyone	>MGMFc
n:apertura	BL?HXW
n:app	IB-SaB
n:appeal	,I:>[[
n:appear	9LDK7o
n:application	0G0EZ^
n:apply	9J8J8u
n:appointment	6BPFZL
n:approv	4COCS]
n:apr	bC>E9D
n:apre	GA;>9k
n:aprè	==jR4:
n:are	l8E;JI
n:area	LMHOFb
n:arequipa	@E?KDh
n:around	77HE/p
n:arrear	GBCH;a
n:arriv	FA/A0{
n:arriva	UD_G>I
n:arrival	4=.DgA
n:arrive	A7Q<Ac
n:arrivée	AE8IcC
n:as	.OTDDd
n:ascensor	bGHJGC
n:asked	PF4F5_
n:assessment	JG7HL_
n:at	L>@AAm
n:attend	WJCH9Y
n:attiva	JJbIFF
n:au	L>ZJ@W
n:auction	2J=L=v
n:auf	98a99R
n:aufnahme	MMDOLa
n:aura	C_?JWE
n:aus	-?TGHe
n:ausgabe	?:9LDm
n:ausgeführt	AJ<MGk
n:ausgestellt	EH?K?r
n:australia	CMNL<e
n:auszahlung	.:<G;v
n:auto	RaDaA9
n:automatically	Z7B9F]
n:autopay	4n?FE9
n:aux	@TYD?L
n:available	6ASA=^
n:avant	R1L^W@
n:avec	?HUHAV
n:avenue	JOKOCc
n:avez	[FKIa-
n:avis	=:CEAq
n:avviso	?G>FAk
n:award	ZCID1T
n:away	M6L<Ha
n:año	KJaCNE
n:b	D4a=IP
n:baby	EC:G/l
n:back	F>B?a[
n:bail	BGfEE?
n:baja	4BZa.H
n:balance	KJIG>a
n:banco	Wa:D?A
n:bancomat	@ILNMb
n:bank	Nm&BJL
n:bar	3F@J?r
n:bath	=L]MBR
n:be	HOZ=AX
n:bedingungen	KJ9GHh
n:bedrag	c:5=5U
n:before	E;U@YW
n:befristet	=FV>6T
n:began	6E.G?y
n:begin	<@"DVh
n:beginn	I5/AMa
n:beginnt	EJ9L@m
n:begint	D@>GeD
n:begleichen	kFIDJ6
n:behandel	GGFMGd
n:behandlung	9K@NIq
n:bei	dGT6HD
n:beim	Pa=F:Z
n:being	J=[K6S
n:beitrag	,^@H>c
n:beitragsrechnung	;CDHFd
n:bellinzona	TI:KD[
n:below	Fa?HVN
n:benefit	N@]IEJ
n:bereit	@ENEAa
n:bescheid	CG<I?m
n:besteld	BECMDl
n:bestell	FGJJGa
n:bestellt	GB=I:d
n:betaal	kHG@<6
n:betaald	Q>M@=V
n:betaaldatum	JY=@CS
n:betaaltermijn	cCCLMD
n:betal	@g*A@I
n:betalen	V:<?:U
n:betrag	Vc9;<5
n:betriebsferien	FL<KCg
n:between	5G?JKo
n:beurt	>=>JaK
n:beyond	>LgID=
n:bezahlt	/ANGGk
n:bien	ZA:IEU
n:bij	RNSaL@
n:bijdrage	dB@JGB
n:bike	XGEJ:W
n:bill	J>KE;h
n:bin	>EFL^L
n:birth	JMGMKf
n:bis	K9VTSK
n:biscuit	<ENLGf
n:bisher	LL9JHj
n:bitte	f?IUR"
n:bleibt	?IKC4d
n:blijft	>C-F=u
n:bloccato	AG9HDn
n:block	BL6K_Q
n:blood	>D;E[S
n:board	+B4F_d
n:boiler	P=RCVK
n:bond	ABYF:U
n:bonifico	L5;@=_
n:book	??V?Ea
n:booster	5?8IfO
n:born	DIAJEn
n:both	^J=IMR
n:bought	9<2E8{
n:box	C6S<+d
n:boxe	:F>I^R
n:branch	DI<HaQ
n:brandt	HMINFc
n:break	KGI>dF
n:brest	JKBMFc
n:brief	HG7>Yd
n:bring	SF;AHW
n:brought	8EGKaW
n:buchen	Mn?CD(
n:budget	DKIOJe
n:build	@K=MHi
n:bulletin	CK@M<f
n:bureau	JLKMGb
n:burgo	FM<<Ej
n:busines	aCSC:K
n:but	_K_D9=
n:by	aD?IbE
n:c	HCB=S^
n:caduca	17n@:D
n:caducidad	<<wHE&
n:caja	AC=I?i
n:calendar	aH9K[<
n:call	L5FKUX
n:calle	HGFJBf
n:came	LC6I<i
n:camp	1C6BgF
n:can	J=1>__
n:can't	8IhJ8G
n:canada	J?[:8T
n:cancel	2B"tRD
n:cancele	FMAcFA
n:cancell	*6F_F_
n:cancellation	9E6JZU
n:canone	Q^7F7L
n:car	E@XC8U
n:card	GEZ;KX
n:care	@E_E6U
n:carga	=b;IDL
n:cargo	PZ9B;K
n:carnaval	KKINDa
n:carnevale	FJ<JUU
n:carol	CMGG?d
n:carri	5<JD9a
n:carta	=r[?>.
n:carte	=Z.E@i
n:casa	:J>>^a
n:case	NEFfKE
n:cash	]B=F5S
n:cashier	DMEL<k
n:ce	WC^?7H
n:ceas	AEmGC5
n:cease	=DgK@=
n:centrale	@Ba@3R
n:centre	6LYDNQ
n:centro	HIAIaI
n:ceremony	=K@LWV
n:cerrada	HLDKDb
n:cerrado	@H@JAh
n:certificate	=BO?TV
n:chang	R?BG-c
n:change	/<X?VU
n:chaque	?B7BUi
n:charg	Nf#E=Q
n:charge	=QC6Jh
n:chat	9D>Ca[
n:che	-XW<RK
n:check	_GX<BC
n:chez	AE?EYQ
n:chf	r/4D/>
n:child	[D?MOI
n:chiusa	CJ<H=o
n:chiuso	CH;G>p
n:chiusura	GLHNIa
n:christma	HA6E.j
n:church	YE@LDP
n:chèque	S7HHB]
n:ci	P>JNaA
n:cierra	48c?7O
n:cita	<>AG[S
n:claim	JY7@QY
n:clas	0:^;SG
n:class	AJ?L>n
n:classe	LNKN9i
n:clean	6AJK8m
n:clear	d<,@;S
n:clerk	aLGK=O
n:client	aB5Y7E
n:clinic	2EFEaU
n:clos	U:V@ER
n:close	A8Thb5
n:cloud	EGXD?S
n:club	R=YMIH
n:clubhouse	SK?KaI
n:co	<BTJ[M
n:coach	JD;CSX
n:cobro	[HEH@O
n:code	IAWC)V
n:collect	aa#>HB
n:collection	]NIE<H
n:com	eBU<1H
n:come	OJH2;]
n:coming	S</D/_
n:commenc	7C6F?x
n:commence	CI/HY^
n:commencement	CG>K7t
n:commission	?GAI@c
n:committee	YH;J2X
n:como	UJGa7D
n:company	9aTKBI
n:complaint	BKAI;f
n:complet	3BcH9P
n:complete	9LHITa
n:completion	VC9IAU
n:compra	9BX?=X
n:compte	E^/aEA
n:compter	=B:I<w
n:compteur	CF>@U[
n:comune	AG8F8m
n:con	GIMJ;]
n:concedida	6EEMIl
n:concert	FC9HM^
n:conclud	9EoE=5
n:conclude	BGhJD;
n:confirm	LJ6HcG
n:confirmation	>D@E<j
n:congé	@K7<=l
n:consegna	GI@IRX
n:constaté	;MLMAj
n:consumi	BKCNJj
n:conto	3Y:>9a
n:contract	0BSF9b
n:contrat	3Ba5>R
n:contrato	;A=VNe
n:contratto	=CWM?Q
n:contribution	OI9G=a
n:controllo	A:>BgD
n:contrôle	<H7KXb
n:copy	7HTHDd
n:correct	;GGMHg
n:corso	17h@-F
n:corte	QE=I9a
n:cosa	^_BDE.
n:cost	CH;I[X
n:council	AEPH:a
n:count	=D:EUf
n:counter	V<JDSM
n:county	NL@M?b
n:coupon	RC3?0n
n:coupure	RKEJ=_
n:cour	4?O>>e
n:cours	?KDM[S
n:course	5H>I7r
n:court	M;N;MS
n:cover	K>VA:W
n:coverage	8@RB@Z
n:credit	E:RF2^
n:cross	DKHMFa
n:crouch	KKENId
n:crown	5G:IfE
n:cs	DMDMIe
n:cuenta	V_0?1J
n:cumple	HFhFH=
n:cuota	7<@HFq
n:current	J;XCRO
n:curso	<HfJ4H
n:customer	HK;NJi
n:cut	hF5G6K
n:cycle	=<:HFj
n:d	.AVD<X
n:d'effet	FJ:LEl
n:d'envoi	?KEJBf
n:d'hiver	CJFJ=c
n:d'ici	j/BWL8
n:d'inverno	=DIKaF
n:dag	38W7IY
n:dagteken	=G>KBq
n:dal	8Q?JHd
n:dall	FJAF?i
n:dan	KT@Hh:
n:dance	AG@HAc
n:dankend	D?HLKb
n:dann	HVGU[;
n:dans	YHNC<U
n:das	[NH]#G
n:dass	ON:HEe
n:dat	YI:X;U
n:data	>eC?+S
n:dated	ME;F=k
n:datum	F8F6ZU
n:dauert	DKhDAF
n:day	RFLK;X
n:days	W8V59Q
n:dd	SG=L>a
n:deadline	O2)Qm<
n:deal	3AaEBQ
n:dear	dCDD@B
n:debit	Vc#<;G
n:decision	3J?BRe
n:declan	AH??Ma
n:declaration	>ERE[O
n:decorrenza	7?^C1P
n:deduction	w:;G:/
n:deine	JM:<Gk
n:del	C;KINf
n:delinquent	j;2GAE
n:deliver	CE2DaT
n:deliveri	@K?LAh
n:delivery	P?NA>[
n:della	:HYIAT
n:dem	W=U4BZ
n:demand	XF>G@T
n:den	@PSHWN
n:depart	@L>MYN
n:departure	@F;KP[
n:deposit	V:8DF[
n:depot	SM=KP[
n:depui	MC1C3n
n:dernier	97G]+b
n:derrama	db5IB/
n:derzeit	KFaFGH
n:des	Y59DJW
n:description	<BLKLm
n:desde	5N">9|
n:detail	(AaDcG
n:deuxième	IFBLBg
n:devi	BL=G[a
n:di	IB?WaE
n:dica	<HNLYL
n:dicht	GJ:G;l
n:did	5L6JGr
n:die	FD5GOg
n:died	FLHMEc
n:dienst	FJDMBe
n:dienstag	8@6@k=
n:dies	C;jZ;8
n:diese	VDX?UD
n:diesmal	8[CZHH
n:dinner	CG=FXT
n:dinsdag	NG9Bi=
n:direct	-X9APa
n:disappear	8?]Ia?
n:discharg	aH3G;a
n:discharge	XI5I5X
n:disconnect	4GhNJ@
n:disdetta	>B-hHU
n:dit	_7U;0P
n:do	f(U8N:
n:dob	<E9I=}
n:document	DI=KV_
n:doe	<IA_Z=
n:doen	K9;DKa
n:dom	EG>JAg
n:domain	2DSAEf
n:domiciliër	0h5A8I
n:donc	@EK[UG
n:donderdag	:<8EaI
n:done	D=E?S_
n:door	5W(Q+l
n:dopo	BA1EbV
n:dos	[T@IWB
n:dose	&9/DgX
n:dossier	EL<NFe
n:down	>>XBPT
n:dr	HA7G]O
n:draft	SZ7C=Q
n:draw	)C5I3~
n:drei	KDU@AW
n:driv	4H7DcN
n:drive	2F]DNM
n:drop	T9>AaD
n:dropp	:M<MEp
n:dt	]:7G5S
n:du	@DEE?x
n:due	X@C@_F
n:dues	<_AK@R
n:dura	BMaD@J
n:dès	=@XD;[
n:débit	Ge8GFJ
n:début	@AGF?a
n:délai	a=FU8I
n:délivré	DJ4LDp
n:délivrée	GE?LEe
n:départ	FL;LW]
n:día	[G9QUG
n:días	P>aE=E
n:dû	BZBJ>V
n:e	a=aCC=
n:each	XW5F<M
n:early	EG3JBo
n:earn	>KTJAX
n:easter	;LBJSa
n:edition	?IHMFe
n:ee	>KEH=k
n:een	<AH?<m
n:eerst	?[IGAT
n:eerste	?XIEUQ
n:efectivo	FJDNMa
n:efecto	>>E=5j
n:effect	.C_B4U
n:effective	M=GC;]
n:eft	EJCJDd
n:ein	UXUZL5
n:einddatum	<;{B8&
n:einde	CFoCB4
n:eindigt	56Y>;X
n:eine	eGT>??
n:einen	bA^B;F
n:eingang	UA<V@[
n:einlösbar	:Db@9J
n:einschließlich	W@CaQ4
n:eintritt	FI@MFg
n:electric	[LHM?Q
n:electricity	2?[BPS
n:elle	HQfJHC
n:em	4>YDEV
n:email	=G:RU_
n:emergency	DNFLHf
n:emessa	DGFJ>j
n:emisión	<F=K@v
n:emissione	DF?L?k
n:emitida	@EAKGi
n:empiezan	GG?INY
n:employer	CMDOKd
n:employment	DIGKCc
n:empty	GF*@Nd
n:encaissé	8JMONj
n:enclos	>MIKL]
n:end	C>UE=Z
n:ende	F4PB2Z
n:ended	(@1B<y
n:endet	D6a[*@
n:ending	NKh?:C
n:ends	(<oB7G
n:engineer	4B;K]T
n:enter	DISF?a
n:entrada	DF?J[J
n:entre	EFFK9o
n:entrega	?D5EUZ
n:entregado	EHBNAg
n:entrichten	fJGJG;
n:entro	a.Baa,
n:entry	ZHPF7N
n:envelope	dIFIN?
n:envoyé	EL?J@i
n:er	dD.D%X
n:era	5@AH@q
n:erfolgt	7VEIGd
n:erhalten	->BHEv
n:erlischt	@Ei^@.
n:erstmal	7^g1D;
n:es	M@D^YH
n:esce	DC?K;l
n:escrito	HH5SUV
n:eseguito	;94HaP
n:est	J2U.Db
n:estimat	7EFFLb
n:eu	FI=MEh
n:eur	aX0?1I
n:euro	a7+8*a
n:even	YC2;F[
n:event	DL?L_I
n:every	D@0F]Z
n:everyth	8L>G?l
n:ex	DLGGHa
n:exam	-A4F[Y
n:examen	<E<CUW
n:examination	6D4Jb^
n:example	<BrR57
n:exchang	?I>KDi
n:exchange	;GBM=k
n:exercis	=L7JAm
n:exigible	o=<G@6
n:exp	*1p:.<
n:expect	a9GC,N
n:expir	17g@7Q
n:expiration	0:iC:D
n:expire	93iAZ;
n:expiry	+=mB>A
n:extend	>Ka=EL
n:extra	M=8GTW
n:eye	DI<M[V
n:f	H:JDVX
n:fa	aKHK@C
n:factura	U4;AVP
n:facturado	HIGMJb
n:facture	QDEJGa
n:factuur	5DEJFo
n:factuurdatum	DEELHl
n:fair	?KIMYT
n:faire	eLDSB=
n:fait	>A,D2|
n:fall	f8D=2I
n:famiglia	<GBLHi
n:family	7FHMEq
n:far	;JfIAH
n:farm	8GHHAj
n:fase	DKENFe
n:fattura	-X4E@e
n:fatura	.HEICq
n:february	iIGJ@9
n:fee	[2/==X
n:fees	m=3D;>
n:fell	BJ@K@c
n:ferme	aH=H@R
n:fermeture	MMGNDb
n:fermo	BM]C>J
n:fermé	IJ7K@t
n:fermée	EG<KAf
n:fest	fAEIAA
n:fetch	GDYG^@
n:fibra	HIFNHb
n:fibre	CMLOIc
n:field	?KKK_K
n:file	NM8=T[
n:filed	:K.HbW
n:fill	V@9K:Z
n:fin	T6T5-R
n:final	[HP;+N
n:finale	FG=K5m
n:finaliza	DGfGI;
n:financial	>LTMDX
n:fine	a<V@EF
n:finisce	>UtB8)
n:finish	&<o<"P
n:finit	@@r>;0
n:fino	N4VWBL
n:fire	>I]K8K
n:firma	g>QA1?
n:firmado	8C@@aU
n:first	YY5?ON
n:fitt	FA2F4m
n:five	VJID>T
n:fix	]M]H;?
n:fixed	8C]BMM
n:flat	)FTFM]
n:flight	=K9L8u
n:fly	2CT@YT
n:flying	YD<J;T
n:follow	QB4G1^
n:food	8FAM?l
n:for	MH??UZ
n:force	3CaA1M
n:form	Q>%U_C
n:formule	E@?Y=d
n:fortnight	TH@LQR
n:forward	4FBGYf
n:four	AFU@,j
n:fr	HZ2?b@
n:frai	5H9PeG
n:fram	>F_JAF
n:frame	FKnFE2
n:frau	AI:K:s
n:free	=3K3Fd
n:freitag	VC6]W?
n:fri	Y:+IaE
n:friday	V:^RQ@
n:frist	Z@08;U
n:from	@MHDGh
n:front	]J@IFN
n:frost	[F7K;V
n:fue	=<8C@p
n:full	N=KBXR
n:fund	RBO>,a
n:funeral	=IBJ:k
n:further	YF8LJQ
n:fällig	U]V:E2
n:fälligkeit	aAO<,M
n:fälligkeiten	hBIKJ=
n:fälligkeitstag	T>>H@U
n:fête	[MLL?Z
n:für	W."S]O
n:g	7H.IBw
n:gaat	Oe*<5X
n:garage	_H]EM;
n:garanti	<AX:>U
n:garantie	DDcDBB
n:garanzia	>IkGE4
n:garden	9JJ?6c
n:gas	KB?FUa
n:gate	FCUH4_
n:gave	PJ>G@[
n:gb	?H[KBL
n:geb	AE=LEt
n:geboren	GHCJGh
n:gebühren	V:IHJN
n:geen	W;EH@W
n:geht	>6lV/>
n:gekauft	@FCNHd
n:geld	yO",.D
n:geldig	@DI<9a
n:geldt	=J.AAr
n:geliefert	<H;KBo
n:gemeente	@H<I6n
n:generat	AIDF<j
n:geplaatst	DH;E?n
n:geschlossen	?GeC3C
n:geschrieben	?JAMHh
n:gesendet	II?H:k
n:gesloten	CG7F7q
n:gestione	HK@JBf
n:get	P=Z;JL
n:gets	dOGAR<
n:gibt	?J@EOc
n:gift	RF=I@Z
n:gilt	O?a1*L
n:giorni	XC?KHU
n:giorno	WNN?UF
n:giovedì	T?7OaD
n:give	_EAR/N
n:given	VC*U&h
n:già	9D<C5r
n:go	g.J<"U
n:goes	Y[V;,C
n:gold	IG=JBg
n:gone	,BaC3a
n:good	D8b<%P
n:got	UG3EPX
n:graag	kD<@V/
n:grace	mC<a=*
n:grant	NDGC9a
n:grati	;C05[j
n:gratuita	AI58hD
n:green	9JOGYO
n:gros	7KAMJh
n:grundsteuer	eA>IBF
n:gst	>FGEDg
n:guarante	:FiF=<
n:guest	DMFI=f
n:guthaben	BJEHLb
n:gym	>[jKE;
n:générale	AG@DWP
n:gültig	ADWB:V
n:h	SDZF'Q
n:ha	aBaF>:
n:haben	Z;)9XU
n:had	Ca1M<a
n:half	]Q)BWI
n:hall	3APETa
n:halv	Y=JMKN
n:hand	K?7ZVV
n:harbour	9AJZ7a
n:hasn't	WH>Y6S
n:hasta	T+U]GG
n:hat	>EJF1l
n:have	dBUN>@
n:health	5a>AiG
n:hear	Q?0TaN
n:heard	aK<J?X
n:hebben	AFAJGi
n:hebt	==6BTa
n:hecho	;BEKEh
n:heeft	=FDJCg
n:held	a=&F(V
n:hem	<GDK9k
n:her	U?1<UY
n:here	WDY@DL
n:herinner	DDDLCf
n:heuer	[CaDA>
n:him	=D;D[_
n:hire	Q@XB:L
n:his	ZA,ASY
n:history	6=FL<q
n:hoekstra	HJKNNa
n:hof	BIZA@V
n:hold	U?Q:OM
n:holiday	T>ND4V
n:home	D@:=Wa
n:honour	XJUJ>F
n:hot	?FWE@R
n:hotel	AA9FWX
n:hour	BI>HJi
n:house	WEQE9O
n:hp	JK>LM_
n:hrs	=HNIaP
n:huur	>@?G=p
n:hygienist	AH>LWO
n:i	BV^@6Q
n:i'm	6I@I?p
n:ice	@MPJ9b
n:ich	P=Q>EZ
n:id	=HVDd>
n:if	P@E8SW
n:ignore	4KCKFm
n:ihn	a]P762
n:ihnen	1@A8Xh
n:ihr	L:TBEY
n:ihre	6JPQUY
n:ihrem	U]<KF:
n:ihren	5FSYZ?
n:ihrer	DE:DZX
n:il	FS@EP]
n:im	8WSFST
n:importe	Z;??6U
n:in	B@@FTi
n:incasso	5X?FBR
n:includ	XBRXN@
n:income	7IFFaa
n:increase	7FJMMl
n:ingang	CGCG=d
n:ingangsdatum	GI;KBp
n:ingreso	aEDKHG
n:inicio	:A5DS^
n:inleveren	:F^4f1
n:inspect	7EaE6W
n:inspection	5<LBRa
n:install	8;5H@t
n:instalment	gH3C?D
n:instead	CNINHd
n:insur	=FLD;a
n:insurance	2?G9=l
n:interest	K<VF@V
n:internet	GIWE>[
n:interview	@J6GaJ
n:into	0>PI<m
n:inv	>KGMJi
n:inventario	HK@JXS
n:invierno	AN;I?h
n:invoice	LB;JEf
n:isn't	TJP7BR
n:issu	/F5H?~
n:issue	MDOG7Z
n:ist	H5T7eE
n:it	bCJBEP
n:it's	_;h=@4
n:its	R=V?FM
n:itself	XR7A;W
n:iva	<c]KG7
n:jaar	97^2.T
n:jaarnota	GG:JEg
n:jab	?G=G[_
n:jahr	VTM;BL
n:jan	SG;LFW
n:january	QBFK>W
n:je	FZ25ZX
n:jetzt	:ZN88Y
n:join	3I:F9x
n:jour	L<UTXB
n:journey	AJ]J6V
n:judg	BMCNDi
n:judgment	CNLONa
n:juev	?D@JbJ
n:jun	gE=FA=
n:junta	H:7D^T
n:jusqu'au	G,U[@T
n:just	OO0PVV
n:k	U?[G<I
n:kan	:>AULY
n:kann	AJ>6aY
n:karte	>67HHs
n:kaufdatum	EK=MHk
n:keep	Z?DBMT
n:keer	WO@C5_
n:key	^D^CL5
n:keys	>HdLP@
n:kg	4B<IAn
n:kids	JLBL>b
n:kindly	^KF?_0
n:kitchen	XDW@V@
n:klaar	:a9>5c
n:klasse	9I>L?q
n:km	=K@J=m
n:know	3FVXa'
n:kommt	+L-=ZY
n:komt	Y93BVN
n:konto	[P3X=D
n:kontoauszug	BLGLIe
n:kr	ZH<J@K
n:krijgt	<B=>5t
n:ksh	hF<J9@
n:kunt	?JZ4KV
n:kwh	>JaMHM
n:können	9MI4]S
n:kündbar	;<Hj<0
n:kündigen	8K7gDS
n:kündigung	8EHh3G
n:kč	cG@J@?
n:l	7=2I>z
n:l'agence	AE@XaD
n:l'année	ZB@=4X
n:l'échéance	aBa@J9
n:la	QY:OGX
n:laat	<E^JW0
n:laatst	8D?a9[
n:laatste	Z2[[>=
n:labour	AIjI:>
n:lady	SL;KEW
n:land	QG5C^I
n:landlord	]F@C:R
n:lang	RFBI8c
n:laps	0?aC:N
n:lapse	2E]G>N
n:larkmobile	EC<JAq
n:las	J>W?KU
n:last	I;M?6f
n:lastschrift	:MIJH]
n:late	S6MB+X
n:later	WBPMY?
n:latest	dCF7JC
n:laufende	?F_88K
n:laufzeit	?AY39X
n:lausanne	IKELFc
n:lavori	DKFEHa
n:league	=KDKCg
n:lease	>8J8P^
n:least	]GID9T
n:leav	IMD1NZ
n:leave	BDKV%k
n:lectura	AFCMDi
n:left	*<bE,[
n:leistung	:DJIEj
n:lena	E>aF@W
n:les	CP>1Ra
n:lessen	>MGNGf
n:lesson	G8R>aP
n:let	GJTTY1
n:letter	^@6?KQ
n:lettura	DI?INa
n:letzte	EY35-e
n:letzter	M.YM'O
n:lever	CH=JK_
n:ley	BF3EAr
n:li	QG?<aP
n:library	OGVI^=
n:licence	AGbBEJ
n:licens	<IQBLV
n:lieu	=S8EYR
n:lift	KEUD3]
n:like	eJaFU,
n:limit	]C5I:S
n:limite	c@VUD-
n:line	1BR=?a
n:link	QDILaL
n:liquidación	KOENLa
n:list	5?I;La
n:little	=GIKAe
n:live	@L5JBm
n:livré	FH?J>i
n:llega	BGSG<]
n:llegada	HJFNaC
n:loan	W8CCUS
n:local	A>?M]S
n:lock	*5a@h2
n:lodg	?=1JXe
n:lodge	WH9IVW
n:loi	JLCMHd
n:look	RC4AVU
n:loopt	N,V08W
n:los	V::?La
n:loss	AMJMEb
n:lost	=GbHDK
n:lot	aJ;J;W
n:ludlow	JL@LHe
n:lundi	?J<[4g
n:lune	CAJCbG
n:längsten	^@V=;J
n:läuft	><j7=C
n:lì	HJBNHe
n:límite	T;UW>H
n:m	G=aTHC
n:ma	CA0NbI
n:maandag	@D9YRS
n:maanden	<2WE@[
n:machine	?FNIF^
n:made	6@,ARz
n:mahnung	>BAJ@j
n:mail	"9Y9Fm
n:main	EDaEBE
n:mairie	aIGG9Y
n:make	a?MD)R
n:man	NH:DST
n:management	SD9DPT
n:manager	A;5=Ej
n:manutenzione	FL@K,s
n:mar	OG?JAZ
n:mardi	;>0BeI
n:mart	F?0?_S
n:martedì	>DVB^B
n:match	2E8JW_
n:matur	Q?h@8>
n:maturity	B@t>12
n:may	HJ[D>U
n:me	]A0RNN
n:mean	X@>Ga=
n:medical	>HFHLa
n:meet	N@7ECg
n:member	DWH8MY
n:membership	2>a6?W
n:meno	;;>CDm
n:menu	;J7K7u
n:mercoledì	P=6RaE
n:mercredi	;BLH^P
n:mese	>;SD=a
n:mesi	?:e59Q
n:met	I:YVFM
n:meter	7AMDEa
n:mi	0=28[^
n:mid	IO=OIh
n:midnight	VD]D7J
n:miete	a[?C7G
n:mietzeit	@L[IAL
n:mindestlaufzeit	B>mBC7
n:mine	?MHLe?
n:minimum	NEhKGD
n:minut	:G=I?o
n:mir	hI4OD@
n:mise	:G?KDm
n:miss	XC0CPS
n:mit	"^[8Z>
n:mitgliedschaft	JK^?GX
n:mittwoch	Z@3R]B
n:miércol	>D9Sj9
n:mme	F@YF@N
n:mo	;B9[SR
n:moet	a<>KX;
n:mois	=J[1UJ
n:mon	V9*6mD
n:monat	_XSBL9
n:monate	ADgWF-
n:monaten	IMbELA
n:monday	SP6GRW
n:money	t@=4.B
n:monitor	AIkKD=
n:montanari	<FFKEd
n:montant	Qd?B9B
n:monteur	>GBI]J
n:month	M[F>DV
n:monthly	aG2D8O
n:more	7GaDN[
n:mortgage	1KaGAY
n:mot	4BhWI>
n:motor	GFNC@Y
n:moved	,BECa^
n:mr	i@(BJF
n:mrs	0B3FTo
n:ms	aLAM@X
n:mulhearne	?G=LFo
n:mum	ALBEId
n:muss	RB*]UC
n:must	VAS?QK
n:mutuelle	FACMLg
n:muy	Q:Qa:F
n:my	a?3;C[
n:más	a::aF<
n:möglich	8D7cPa
n:müssen	BaY:Q>
n:n	aKAG>R
n:na	@CZ]3I
n:naar	;A7[=e
n:nach	[=7?WO
n:nacimiento	KLIMKa
n:nada	<]IQ@P
n:name	@AL@dI
n:namely	eMKNF=
n:namur	FI;MCj
n:nata	EGAHCg
n:nato	HJGLBe
n:nd	Q_8E=I
n:need	U9U+DV
n:neemt	BL<D5o
n:nella	LMIN;f
n:net	g=5D>A
n:netto	C:FGDe
n:neue	ZE>JMQ
n:neuer	AZDJ<_
n:new	=aMA3[
n:next	[5d9MA
n:nicht	]R"[-Q
n:niet	N1"[Ec
n:nieuwe	7BLB7d
n:nieuwjaarsborrel	JH>?l7
n:night	G@QAdD
n:niño	AK>HaR
n:no	EBGS;e
n:noch	?Bd1CP
n:nog	:;DY<b
n:noi	OR;R3^
n:non	a>=S<K
n:normal	Sa4J9Q
n:nos	7A/S7s
n:not	G9M,De
n:nota	@];D>U
n:note	?FCHaU
n:noth	K>-F1i
n:notic	<H@M@m
n:notice	">.p;e
n:nous	I>5cGS
n:now	];N?BM
n:nr	>G0MEu
n:nuevo	IH@B_J
n:number	KB,<iJ
n:numero	9;^?,X
n:nummer	CK:JGe
n:nuova	>?ZG:Z
n:nuovo	W@,6Ga
n:nur	+APTMX
n:nächste	(SG7aP
n:né	IIEIGf
n:née	HIFKGd
n:o	_@<EQQ
n:obra	;EOG3b
n:of	GKKDBi
n:off	RQaO8C
n:offence	.H8G@v
n:offer	6D.BWj
n:offic	CNFNIe
n:office	FA>P[X
n:officer	=JQFbE
n:offre	JK>JEe
n:ohne	]C1HUS
n:old	G@@D7j
n:oltre	_EJS@C
n:om	DGUI<X
n:once	7IfJTB
n:one	UIQ72Z
n:one's	5@JF6m
n:online	X?0Mg=
n:only	"AZUMZ
n:ons	.?QKQX
n:ontvangen	O=;?4h
n:onze	a=<C;R
n:ook	<:K;@k
n:opgehaald	@C<G;n
n:opgemaakt	;C<L;p
n:opname	GLCNAh
n:opt	;?8NbL
n:opzeggen	:DNh/4
n:orchard	MJ=K@b
n:order	>YJ@6b
n:ordinaria	XA:Eo1
n:ordinarie	mBKLM4
n:ore	4AaX8J
n:original	<I<J?l
n:other	QG9HMW
n:our	V?NNLL
n:out	EAW=-a
n:outstand	gJALE:
n:ouvert	HI<H=k
n:over	G1a>"Y
n:owe	UG>J=[
n:own	=K=FNa
n:owner	MB;I8i
n:p	@?YBf<
n:pack	5HCHV[
n:package	XFfIB7
n:paga	na?FC)
n:pagabile	qD39:3
n:pagada	8>QECa
n:pagado	Y?8GBX
n:pagamento	8^AAA]
n:pagar	VA;ABQ
n:pagare	bFFVA;
n:pagata	VA3CBa
n:pagato	Q@6A@_
n:page	FABJbS
n:pago	@U8@@d
n:pague	aABJGF
n:paid	aCQD?S
n:paiement	Q[;?DN
n:panel	CHA]>]
n:panne	IM=HEd
n:paper	;J9I2s
n:papier	B@7K:q
n:par	;a"a,N
n:para	H8NGUT
n:parish	MJGI6g
n:park	0D?AWb
n:part	f/QKF?
n:parte	;_SC6Q
n:parti	QBTH:S
n:partir	1K:Y/q
n:partire	JH2GHp
n:party	?G;@+p
n:pas	S;)@0p
n:pasa	@Q@EWN
n:pasado	a>9J>S
n:pass	0AT=0_
n:passage	@LDNIi
n:passport	:CJCOa
n:passé	5>KC1k
n:past	_AaF>=
n:patient	>ETH<]
n:pay	gQ<F;L
n:payable	YO7C>P
n:payer	E]R33V
n:paying	XEK?QM
n:payment	^U*C8R
n:paypal	L?IOM[
n:payroll	7?BDXl
n:pays	I_:H;P
n:payé	Q::HB]
n:penalty	cF?F=D
n:pension	KTEG6]
n:people	8MII9i
n:per	UR9KFV
n:period	ICGQCf
n:periode	?EVD@X
n:periodo	==SD?e
n:person	AD>LJj
n:personal	EKDLFc
n:peso	=CKLJe
n:pet	D?8?Jm
n:petra	kICH?6
n:phone	MG69Ck
n:photo	NJ<JLY
n:piano	RA8J;Y
n:pick	8:.Bd[
n:pitch	>JTJAV
n:più	OA:^@M
n:plac	'A8Daa
n:place	LAGB;d
n:plan	>PULWO
n:plann	A^8?CX
n:play	7HTH;Z
n:plaza	@D@G@l
n:plazo	R3U.SK
n:please	aCJZBG
n:plot	IKcI?C
n:pls	kLFJ?5
n:plus	TB_QN=
n:pm	Q@PV[A
n:point	8DKG[T
n:poli	7AbD@J
n:policy	8=UAAa
n:polizza	?:KD7b
n:poll	>KAK:j
n:pool	@JXF:U
n:port	FKGL=_
n:portal	8BHRfC
n:possible	YA<a9F
n:post	P>)A;h
n:postmark	gC6D7H
n:posé	AFDMHg
n:pour	q,.VX3
n:practical	JLZL<M
n:praxi	BNAH>f
n:pre	6e>J^:
n:precio	;DA;;l
n:prei	;D0>7s
n:preisgarantie	:Ba:4N
n:premie	?T@MJa
n:premis	4HmB=>
n:premium	S:ZC@O
n:prend	>DjF>A
n:prepar	8F9HAv
n:present	ETSD;R
n:previou	7F5IDu
n:previsto	1a1FFh
n:pric	7I5D1w
n:price	KQ@@.b
n:prij	EJ<><i
n:prima	SN@GLX
n:primo	>QUF:W
n:print	N?B>:b
n:printemp	?I:BX_
n:prior	CMS>B_
n:pris	JLAJMb
n:private	GK;JBi
n:pro	^BWB?E
n:process	@H>MDk
n:prochain	L^3>j2
n:prochaine	@@EIHa
n:produc	EFENJe
n:programmata	ILDM;h
n:promotion	FI?MLd
n:property	ZA9IZU
n:prossima	9T8FQV
n:prossimo	2^0=e;
n:prot	HNFOMc
n:protect	8JkD9>
n:protection	H?oI?2
n:prämie	CECMJc
n:prélevé	>gHKM9
n:prélèvement	Y_0N0B
n:prévu	TW;J?L
n:prévue	>C2AOk
n:próxima	JTH>WH
n:próximo	CXCS;U
n:public	:MCNGl
n:publish	CF<MGi
n:pump	XB8HZM
n:pune	FLEMDc
n:purchas	2FPJBe
n:purchase	2DMHAj
n:put	dHND3K
n:période	DJ:KJt
n:q	DLFN?k
n:quarter	Z6/E>X
n:que	W/KDJT
n:quello	?D6?ab
n:qui	@V[7@O
n:quote	b?/B:a
n:r	U:AC1^
n:rabi	18N@dB
n:railcard	IHiJ@7
n:rais	1GFJFi
n:ran	AK0KDq
n:rappel	=G>I9p
n:rata	Ua3C8F
n:rate	a>RA6K
n:rating	ZL>LFP
n:rd	XU5D>P
n:re	R@=H[L
n:reach	R<VP=R
n:read	+=H>Uf
n:ready	F:5D/p
n:receipt	0G8EFq
n:receiv	=<;TFp
n:receive	SEY;JM
n:reception	]LE[E?
n:rechnungsdatum	K>CHFa
n:rechnungszeitraum	FLJMJa
n:recibido	AIGMId
n:recibo	-e9A=Q
n:reconduction	?A4aBM
n:record	U@AE0a
n:redeem	DFM?7a
n:reference	OG:LTX
n:refresher	7D]D6W
n:refund	+B=FTk
n:reg	DMIM<k
n:register	D99Cc]
n:registration	N@^@0J
n:registrato	EG8LDk
n:rehearsal	:G=FaK
n:reiseversicherung	DEU@DS
n:reken	eT4<3C
n:releas	LG9MHa
n:relevé	658?Ir
n:remain	NDc=JA
n:remi	EG=K?n
n:reminder	2IAL=t
n:remit	^H?I?M
n:ren	9GXGDQ
n:rendez	:IGLfC
n:rendre	N<6?s+
n:rendu	:EEKDk
n:renew	SUFG%Z
n:renewal	-K]R-M
n:renouvelle	IJcAL?
n:renovación	1[UW*D
n:rent	YP2>PO
n:reopen	=H7H<o
n:repa	FMKOMa
n:repair	0ETC2^
n:repayment	n;8A4=
n:replac	6HVH9h
n:reply	4BEGKc
n:report	N@?G=k
n:reprend	BB@LCi
n:reprise	:G@HaP
n:request	EF5MaO
n:requir	V<g?77
n:resident	AGPT<Y
n:rest	[8TB.N
n:resta	;G1a7c
n:reste	PG8e9P
n:restmüll	GLHNHb
n:result	CJ;J<l
n:retir	DK9N@m
n:retour	DH;J5r
n:return	%B1QdZ
n:rev	;GAJ=k
n:review	,9-@[s
n:reward	;FbLJI
n:reçu	.AZ@Da
n:rhône	GIEKGg
n:ricevuto	@G=JCh
n:richiamo	AJFMAg
n:right	PH/EaT
n:rilasciata	HH0K<s
n:rilasciato	GI;K@n
n:ring	ME5MWS
n:rinnovo	<2/b5h
n:road	>D_CAL
n:roll	AI7I[S
n:rond	WK096^
n:roof	4GFHR[
n:room	J</;eR
n:rosenmontag	DJBL3n
n:rota	7K8IPg
n:round	aD:FMN
n:row	>JWKFR
n:rs	P>8G7]
n:run	N8MCRV
n:runs	@KR@7^
n:règlement	iC?BE=
n:régler	h<BC4D
n:réglé	J-@DGp
n:réglée	>SJJJV
n:réouverture	JHIM:j
n:résiliation	5<2p;?
n:résilier	<KKU=U
n:résilié	CHECIa
n:s	1BdAQH
n:s'achève	FEsCA-
n:s'arrête	GIbJDA
n:sa	?ENHTV
n:sabato	99I;i?
n:sail	KC^I:F
n:saison	AH4JCo
n:salary	JS7MEX
n:saldare	jDBFA9
n:saldo	O-L=;]
n:sale	3N%CD|
n:salida	CL=MCm
n:same	T]3GUL
n:samedi	>BEDg?
n:sampl	FL>LBf
n:samstag	=G58cW
n:sans	K?KOa>
n:sarà	:<9FY]
n:sat	O<"=gF
n:saturday	ZH>@b?
n:saving	F[7J@a
n:saw	=I5KCn
n:say	]?/WZ8
n:says	C8]C/U
n:scad	^V<NL8
n:scade	UNV:Y)
n:scadenza	bQTL04
n:scaduta	7>CLJn
n:scala	9C5HcH
n:scan	;D;F^N
n:schedul	Vg1@.=
n:schedule	h6CHa.
n:scheme	;EZIEW
n:schließt	BDl<<7
n:school	K?HN5b
n:schreiben	GL9]=^
n:schriftlich	GMRVR<
n:schrijven	Vc?C?>
n:screen	;KaL_A
n:scritto	?G;>Pa
n:se	5OY"Ga
n:season	&BM9Pa
n:second	n;6@(F
n:seconda	K@IM^O
n:secretary	DI7Vc>
n:section	@GWHTI
n:security	DHRK;Z
n:seen	LH7D6l
n:seit	BA3CA{
n:semana	BG;H:o
n:semester	JG:LEb
n:semestre	2=cF?Y
n:send	a?Q83X
n:sent	4B9F7|
n:sera	/dI=-Z
n:seront	D>WEPR
n:serv	<H7D8r
n:servic	6GEAHl
n:service	/=SAHc
n:servicio	?A4G>r
n:será	8KH>Eb
n:session	R@-BUR
n:set	^45>AW
n:settl	aD/E4_
n:settle	yE3=-7
n:settlement	qDBIA1
n:shall	L:]A=M
n:shar	9L@KaN
n:shed	7BVJVY
n:sheet	3KELRm
n:shift	QHXJ:P
n:ship	]83H?Q
n:shop	F:^;.U
n:shot	>G6KXY
n:should	9>L>)w
n:shout	:J=[d6
n:show	OD@J4c
n:shut	E>VBKV
n:sich	;JP7gO
n:side	6L9K=p
n:sie	T;ATVM
n:sign	>>6LJl
n:signature	7BZDJO
n:signé	9AY=H[
n:sim	UF<CCe
n:sin	V3X4PM
n:since	7E"G<~
n:sind	D;64Qh
n:singapore	;I?LbD
n:site	aFRJAB
n:six	ZA1>eC
n:slip	:DhXL3
n:slot	8I>HUZ
n:sms	AGD]=N
n:so	k69SFF
n:socio	QJ@I@_
n:sofa	FJHOIa
n:soit	fAV@S+
n:sold	5G4E2v
n:solde	[7:DCR
n:solo	BF3?In
n:somit	FGcGBH
n:somme	Z5BEFO
n:son	c7V;'D
n:sonntag	@I;YUP
n:sont	<ILMIe
n:sort	aK<E8R
n:souscrit	LJ=JIf
n:spend	1FhBDF
n:spent	VBkH5+
n:splatnosti	dE>C;@
n:sportello	<J_C=W
n:spring	U?9F=W
n:spätesten	X8;e5M
n:staat	>Z0:=e
n:staff	2I;DOi
n:stamp	gG5E>?
n:stand	G;H95g
n:standard	BHGHHa
n:start	TD=BL_
n:stata	G<DMHj
n:statement	8C@IBw
n:station	4GJDT_
n:stationnement	>F[J>O
n:stato	A?AI=k
n:statu	9GPHCd
n:stay	(BU<&e
n:stellplatz	<KgID@
n:step	PF?H^L
n:still	d<=VRA
n:stop	H6nP+?
n:stopt	E<n7@7
n:stor	@J<MCk
n:storage	@GDDNf
n:store	PH[GY@
n:storten	pF??>3
n:street	2E+FPg
n:strom	=L?LBi
n:student	4E3J<u
n:studio	<:MR9a
n:su	XM<8RU
n:submitt	RI=GWN
n:subs	_GZH>B
n:subscription	NaLJ7J
n:such	TK9I@^
n:suivant	9_?JAO
n:sum	gI@JDA
n:summary	9HALLi
n:summe	S7HFEV
n:summer	P?-?]T
n:summon	DNCMaM
n:sun	9?2E^Q
n:sunday	W81QfC
n:suo	WVYF:E
n:supper	5H?JOi
n:supply	BECJJe
n:sur	PZH:CJ
n:surcharge	iLDJG9
n:surgery	aK@I<T
n:sweep	?FeLC>
n:swept	;LIMLi
n:switch	6>^AAO
n:sábado	<>8EaN
n:t	G9SY?O
n:table	JJ=K4j
n:tag	/7PT]K
n:take	aOA;"W
n:taken	IUD<G[
n:talk	9GQE9d
n:taller	4G9FX[
n:tank	9H9IRf
n:tard	X?ISSD
n:tardar	^<5]F?
n:tarde	U6Na:@
n:tardi	PB=_@I
n:tarif	5?RCAd
n:tariff	@DaIBE
n:tarihi	fD4F=A
n:tarjeta	KN7<>d
n:tax	VKTD6L
n:te	[=CX7P
n:teacher	CL9GVZ
n:team	=IQIcA
n:technician	AI>I4l
n:tegen	j3O;M?
n:teilbetrag	R3DGAS
n:teilen	N>=VDX
n:telefoontje	AH]_59
n:telephone	8C<C>j
n:tell	3GCaa"
n:tempo	fE2>;O
n:ten	U6NVME
n:tenancy	=E6G@p
n:tenant	4DQEIa
n:tenzij	TJ;g@4
n:term	:>V<7c
n:terme	??tC91
n:termijn	UZ@@8M
n:termin	g8%;QB
n:termina	H3y;.3
n:terminat	7BsA54
n:terminate	AFlY;7
n:termine	X6kDD:
n:terrace	@H>LYR
n:terug	8?=?eJ
n:test	+=B?On
n:text	9J<?aR
n:th	R@8K2_
n:thank	2KHKAu
n:that	OKTVb9
n:that's	q<X?-'
n:their	HE179p
n:them	7?Y:_H
n:there	;BWF0b
n:these	T?cML/
n:they	*@gF.I
n:they're	^I[K:A
n:third	OLHL>X
n:those	OB@DNY
n:three	d5QF6E
n:through	8/pC#K
n:thru	17h?7G
n:thu	;E3DaR
n:thur	G>M@US
n:thursday	W9(UaD
n:ti	>ZXF>E
n:ticket	+<U:iB
n:tiendra	IG@MI^
n:til	7JaKBS
n:tiling	O@:NLX
n:till	O;Y58U
n:time	bL9O8O
n:timetable	:I3C>s
n:title	FL?K7o
n:to	F@dBSM
n:today	8JPLJd
n:told	AL@[UO
n:toll	MIANIa
n:took	?I8K<j
n:top	KWMC4X
n:tot	:8WHLY
n:total	IM9CCa
n:tout	?H_G@L
n:toute	;IQ=7a
n:town	aFCK6W
n:trade	HK@MKc
n:train	7IYH:T
n:transaction	PF?I9^
n:transfer	N7TE:X
n:transferencia	Q43<;[
n:transport	:S@JE_
n:travaux	HJAMDc
n:travel	OE^B.M
n:treasurer	aC4F5S
n:trial	8BEF>h
n:trimestre	U=>BVO
n:trip	,?QD/e
n:troi	J6IIG^
n:truste	:NHN@l
n:try	c;:H<K
n:tu	7a0D^O
n:tue	9E7GgE
n:tues	fD6EWC
n:tuesday	Q6.OaN
n:turn	>HI@6h
n:tussen	=D@K<n
n:tweede	UU>F5W
n:two	U<Y8UH
n:término	<Dw=;+
n:u	^/JW@P
n:uhr	9DND,k
n:uiterlijk	g-=[a/
n:uiterste	c/=:8G
n:ultimo	aLA7.W
n:um	rGEB;:
n:un	Y5L?>[
n:una	_DMP?C
n:und	LAQT7Y
n:under	3@IX9i
n:une	OaGF;T
n:unica	g>AJG>
n:unit	@=cAFH
n:unles	^I?a:>
n:unpaid	^93F;P
n:uns	;PK_RB
n:unser	@CT;5e
n:unsere	FKJMBc
n:unserer	IMGMBa
n:unterricht	_D@IWA
n:untersuchung	=MDKAk
n:until	;=gBCV
n:updat	4DXC@a
n:update	bA2F8[
n:upper	EI@KAe
n:upto	_DcF77
n:us	G<C]PU
n:usage	FNAMGc
n:use	?:l/<L
n:used	+@fA5T
n:using	9HaC:Q
n:usted	e=<C7W
n:usual	a;ANGV
n:utrecht	FH;KBi
n:uur	DLcaQ3
n:uw	""PGNi
n:v	-B0D]Y
n:va	a8ZFS8
n:vacacion	CK=H;f
n:vaccination	5DHGhG
n:valable	6@a<,M
n:vale	1Ed?X@
n:valid	@AUBC[
n:valida	]J_H@3
n:validity	5>[?2N
n:validité	>GcEBD
n:valido	<G[CAP
n:valuation	;H;KZS
n:value	1B4FcU
n:valuta	6C@AHp
n:van	8CIB;t
n:vanaf	2MM?"n
n:vast	;AIVYP
n:vat	7a>IIL
n:vehicle	@DaKAU
n:vence	cNZ<0.
n:vencimento	UX7CGJ
n:vencimiento	aKO8T2
n:vendredi	D=SXSI
n:verfällt	2?tH<-
n:verlengd	LB8>Fj
n:verliert	IJaLI=
n:verloopt	54]A3P
n:verrà	=eMG[0
n:vers	;=;HUb
n:versammlung	LNMN<c
n:versato	J?DE:a
n:versement	@L+@2j
n:verser	gADG@=
n:versicherungsbeginn	JI?JAf
n:versé	:@?KEm
n:vertrag	4@OEN[
n:vertragsbeginn	EC0AHr
n:vertragsende	=9a_98
n:vervaldag	fa0;27
n:vervaldatum	UYR>9<
n:vervallen	.:RF5W
n:vervalt	V:eE:<
n:verwacht	LNFMBb
n:verzeker	=<F=Dc
n:verzonden	?E;L<p
n:via	NY6B2Z
n:viern	cD5aU-
n:vigencia	:@RC;]
n:vigor	9AXF7X
n:vigore	GLAJCf
n:village	<K=JaI
n:virement	U=FEEU
n:visa	?NJC@a
n:visit	H;CAS[
n:visita	@?DDBm
n:visite	BJ>FK^
n:void	0CmG>A
n:voldaan	08@GBu
n:voldoen	]@>GDJ
n:volgende	FH8@O[
n:voluntario	aE;IGa
n:vom	6E;GA~
n:von	Y0^43Z
n:voor	KD5C]V
n:vor	KCMF8_
n:voraussichtlich	7B:I>p
n:vorauszahlungen	y<FGE(
n:vos	]/EF:M
n:votre	:a9XSU
n:voucher	?LQMDU
n:vous	T+CHgD
n:vrijdag	X5Y?d/
n:válida	9Eb@@H
n:válido	AK^>AL
n:vóór	T/FPe?
n:wage	R<6I9a
n:wait	eL3IRC
n:walk	<I8I9r
n:want	g;6-IH
n:war	VA7D1a
n:ward	<I;MAn
n:warehouse	BKFNEe
n:warranty	AFYG>K
n:wartung	:@]HRJ
n:was	2D0JB~
n:wash	=IXL;a
n:wasser	Z:7I=_
n:watch	<GV>8W
n:water	GF5D5t
n:way	8B=L=q
n:we	NaHGMI
n:we're	FDZG7Z
n:website	?BaJYD
n:wed	V</>^H
n:wedd	TG8JWN
n:wednesday	U@-HaL
n:weds	YCDLa?
n:week	H<F<Ra
n:weekend	>J9KBj
n:wegen	KLDMMa
n:wel	WJWY68
n:well	9[aJ<O
n:wenn	_FG]9:
n:went	7=3KCz
n:werden	M_.?2J
n:were	HD3H;j
n:wet	DKBLAf
n:weten	>GUTS5
n:what	_BCFa<
n:when	aaBAEC
n:which	ZL<5aI
n:who	AH2RS]
n:wie	X?INRI
n:wieder	9B9EaN
n:wij	GQ2JYR
n:wil	?K=]C[
n:will	DFW>A[
n:wind	7JaE?L
n:window	RE:H=[
n:winter	6G7G3w
n:wir	AeGGOK
n:wird	:b::)^
n:with	JOQ?HU
n:withdrawal	aZ5Aa6
n:within	CA:H1g
n:without	aD;1aI
n:wo	9F9=WZ
n:woche	bK@JCI
n:wochen	TLd;B5
n:woensdag	=GO[PK
n:won't	7@LGAj
n:wordt	aM*:Da
n:work	1BU?ZS
n:workshop	KL>MJe
n:would	>?0B*u
n:wrap	>LVLDW
n:writ	@M:aW6
n:write	5K:iR4
n:written	R=,XO]
n:wrote	ELKNMa
n:wurde	:>,D;{
n:wäre	@=5IEn
n:x	AD>MIm
n:year	G=K>7i
n:year's	CTTM9R
n:yearly	<;IFDh
n:yes	=I3BGk
n:you	R=7LAi
n:you'll	#FaH4q
n:you're	]?@;GY
n:you've	XJUJW=
n:your	US@AKY
n:yourself	hJFJ??
n:yr	/VgE-A
n:z	SH:JBW
n:za	E@7>^Q
n:zaal	GI@Kf>
n:zahlbar	TV5==O
n:zahlen	xFEDF0
n:zahlung	N>:A=a
n:zahlungsziel	h->B;>
n:zaragoza	DI>LGf
n:zaterdag	Q?88f?
n:zeg	@JA_@P
n:zeitraum	6E4GC{
n:zelf	ODYBh1
n:ziehen	SaEHA?
n:zijn	W;*aCW
n:zimmer	BMINHc
n:zo	F@DBRW
n:zondag	9DHbg-
n:zone	5JNJ?i
n:zu	j<H>/E
n:zum	J;TDQS
n:zur	7<a?SK
n:zwar	WA@a5P
n:zähler	GKFMDe
n:zählerstand	FM=C_S
n:{x}	QFbDCQ
n:¤	fNBC>R
n:ª	X:?J<[
n:º	aa2E3:
n:ça	bHUFC>
n:è	<JV1fG
n:échue	O;GIG]
n:échéance	VU[:5>
n:édité	BHCMBl
n:émis	CLGNIf
n:émise	<JBMHl
n:énergie	GHCJFi
n:était	4G;JFo
n:été	>84SBp
n:être	=EFT>a
n:última	;CL;:c
n:último	DS5C?e
n:über	DGhH=;
n:übergabe	<H@L>k
n:überweisen	P:BB>[
n:überweisung	J@<=6e
n:überwiesen	9>AKJm
n:übrigen	9?SDXM
n:त	dGAID?
n:थ	dGAID?
p:!	:=G6Zm
p:%	OHX>6Z
p:;	BU29aY
p:?	"<@~];
p:a	<TLNVV
p:aalst	BIZI;K
p:aan	JO]^:H
p:aangetekend	FJh><E
p:aangifte	:ENGcF
p:aanslagbiljet	GLFMIa
p:ab	:TQT]D
p:abbiamo	_C:@9a
p:abbonamento	=WWX7R
p:abbuchung	47<VaC
p:aber	WBR:XI
p:abgabeart	@I?MFk
p:abgebucht	6aH@a<
p:abgelesen	KN?LFc
p:ablauf	7AQ;2a
p:able	IZ>M^?
p:abo	=>-^[R
p:abonado	@EjG8F
p:abonar	f>AMF>
p:abone	a?3FLW
p:abonnement	I['j5a
p:abono	5aRCaE
p:about	)GOCkL
p:abrechnung	[@CMDa
p:abrechnungszeitraum	EaLOLM
p:abroad	3M[J]U
p:abschlag	OY;F;O
p:abschläge	c]CJG7
p:academic	]E;HAH
p:acc	CiHM@7
p:accept	N>:@%p
p:accepté	gIONJ9
p:acces	>LANaR
p:acceso	CGaF>O
p:accident	=G=H:o
p:accolta	RB?J?X
p:account	VM?IKR
p:acct	COMOMb
p:achebe	GK<LVY
p:acheté	GLdJG>
p:acht	3BOB/p
p:acorn	aI:L=N
p:act	KMELEc
p:acta	EGEL9g
p:action	@V=Y8d
p:active	BLaKJH
p:actual	Z[2<@]
p:ada	9IoII5
p:add	[H;KSO
p:addebito	FSCS,a
p:added	Z99aUI
p:additional	_VGMJ?
p:addres	>BR>Ja
p:adjust	=E7KVf
p:admin	dBHMCB
p:administration	@FBMIf
p:admission	PJ3I*j
p:adre	?K@K^G
p:adult	O=f=/A
p:advance	aCBCBP
p:advice	2G@MHr
p:af	/iO@J@
p:affect	:[>JSc
p:afgegeven	8ZgI<8
p:afschrijv	:?Lj>;
p:ag	ZH<J;O
p:again	P2AOaJ
p:against	FF]I8Q
p:age	@F3JNk
p:agence	9G;G9o
p:agency	ZB]DQ:
p:agenda	?D5GXY
p:agent	5HgG6M
p:agm	^I2FOM
p:agre	a7WEHI
p:agree	aKGNEP
p:agreement	H6QJ_J
p:agua	7CGIOj
p:ahead	):AVnM
p:ahoy	?NQL8e
p:ahí	Y?:T5^
p:ai	B9f9CK
p:aid	DE_Hg1
p:air	?O[N@O
p:al	?QMA.h
p:alarm	/>d=[7
p:all	GP2@a^
p:alla	UWI>*Y
p:alle	QB<YHY
p:alleen	@B]Hd2
p:allegato	cF]H6>
p:allemaal	]J>K=Q
p:allen	NAQJ4^
p:aller	A=3c:M
p:allotment	UI7H_M
p:allow	]<RVW>
p:allowance	8aaJQA
p:almeno	E@X@;Z
p:almost	32XK?i
p:along	5HUIOW
p:alquiler	9^=LHU
p:already	;DZO,j
p:als	TIK9RP
p:also	1TP2dP
p:alta	8CfF@H
p:alte	WY1=_C
p:alto	>N<L6l
p:altogether	FcFLEG
p:altri	>35J:s
p:altro	.QBnBD
p:alumna	i>5EZ@
p:alumno	5AQLDn
p:am	:F[6aL
p:amende	@CCIKb
p:amrani	BJ?aBa
p:amt	W?aC9I
p:an	/]QJ4i
p:anbei	7UNG6^
p:anche	(KMIWT
p:ancora	lTZK.3
p:andere	VY/h5;
p:anderen	:G9HTZ
p:angekommen	>HMEZO
p:angepasst	=KMNLc
p:angestellt	AM=LVS
p:animal	DKSH7b
p:anke	4CSBQd
p:anne	?IBH_L
p:anneli	e:b@R6
p:anni	-2Q<R]
p:annika	9[LIaB
p:anniversary	BHmG88
p:anno	7WZYAH
p:annual	U]U=AF
p:annuel	P5XLMR
p:annuelle	7hL;<I
p:annulée	=LGLJf
p:annuo	F_:KJL
p:année	0a3]L[
p:another	C[@b:U
p:ans	:;^:[H
p:answer	TK;HQY
p:ante	IVT2SM
p:anterior	RVJK9T
p:anticipación	@JET_G
p:antigüedad	LM@NJf
p:antrag	<DRBOa
p:anual	Y?M^6D
p:anulada	-Q=H<l
p:any	"X8TPv
p:anyone	9JSG5a
p:anyth	.bRUa<
p:app	WPHd*F
p:appareil	@EcLF@
p:appartement	<I9KQd
p:appeal	:KCM4p
p:appear	PI9IUa
p:appli	SE8^&b
p:applianc	RLAN;c
p:applicable	R^?MHJ
p:applicant	7IJGXZ
p:application	WO@DUN
p:apply	6IQHFi
p:appointment	PF<>5n
p:approv	:G3BTm
p:apr	RI2H@c
p:apre	@JBMj:
p:april	F^W=>L
p:aprè	?=O8Ge
p:apt	=LKMEc
p:aquí	SG7B_G
p:are	J<SBbJ
p:area	CENL=c
p:arequipa	@G<LBl
p:armando	KL6LDm
p:around	;G>IdI
p:arrear	a71G:M
p:arriv	<YFCEa
p:arrival	@A36fH
p:arrive	X7SZ#Z
p:arrivée	=BW7cB
p:art	EVBea5
p:article	RKDD?b
p:artikel	9GRF[N
p:as	LS7>Q_
p:ascensor	Ra;F@Q
p:ash	CNNNLa
p:ashgrove	IOGOKa
p:ask	WDZE];
p:asked	Z?FQLP
p:asks	ANTa6L
p:assess	gCXK<:
p:assessment	r=*D[<
p:assicurazione	YAUBa3
p:assistance	7NWBN^
p:association	HaIKSH
p:assur	:F[IKP
p:assurance	[F,QPS
p:assuré	HDaJVB
p:así	"_QS4a
p:at	MAEGeL
p:atención	FHJLDb
p:attach	7MCJea
p:attend	1I/>ca
p:attestation	HK@LGh
p:attiva	a3B?7Y
p:au	?V>JaO
p:auch	L[I['R
p:auction	J^:C0_
p:aucun	aSj;@,
p:aucune	7_9VL[
p:auf	aSOD,S
p:aunt	Z@[Y4<
p:auparavant	MNgJJ9
p:aus	QPUF;T
p:ausgestellt	@FgI<C
p:aussi	V>M@XI
p:auswei	<DT@VT
p:auszahlung	&:cG<U
p:authoriz	EI8LHk
p:auto	^QO<DI
p:autodraft	aBILAI
p:automatic	0sBUC9
p:automatically	YXAi-J
p:automatico	FVXX9D
p:automatique	;WNSVG
p:automatisch	6a/ZMO
p:automatische	KT.KPZ
p:automática	5K2h6W
p:autopay	7l8KDE
p:autr	RI>IZR
p:autumn	=DRKAc
p:aux	9:P?@b
p:außer	JMCMCb
p:av	?J=M:l
p:available	YFWL:K
p:avant	CTV6JQ
p:ave	^K7K<V
p:avec	"DfR3T
p:avez	eZ)d35
p:avis	GQ;DCf
p:aviso	FT==WX
p:avoid	4FGMba
p:avoir	EKIMKc
p:avon	8?H8__
p:avviso	c>OG>E
p:award	"9dD3i
p:away	P<=4Jd
p:aydın	[?HNKN
p:ayuda	0:9DVe
p:az	[FUH7G
p:año	"^FPNT
p:años	&+U6[V
p:aún	EHDNk6
p:b	A;WGbI
p:baby	;KeJW<
p:back	>[>NRZ
p:bad	?E]H4]
p:badge	P>uA/8
p:bags	=[MB@[
p:bail	<@iO6>
p:baja	6LRLfA
p:bajo	3B2^8[
p:bakker	WG?M>O
p:bal	d>=K@E
p:balanc	QF@NDc
p:balance	J+II4i
p:balcony	>JAM]P
p:ballot	>J@JaN
p:bancaria	iR<G:;
p:banco	nQM=%;
p:band	TK<L:_
p:bank	LX=IUT
p:banque	J=FJTZ
p:barca	^FZI6A
p:barn	MFdHH@
p:base	PA9?eG
p:basic	:a6IHe
p:basso	AK;EIh
p:basta	HJ@ICg
p:batch	EK4I<k
p:bathroom	cKMLW8
p:baumbach	aKINMC
p:bay	OJ6L;o
p:be	@PI<^W
p:beach	HNEMBf
p:beagle	IIaJ>K
p:beat	CJ<MFk
p:beatrix	JM>Hg>
p:because	9UYDWT
p:becom	]J<I?S
p:bedankt	E@XCWK
p:bedrag	/aI7aW
p:been	JCf8FK
p:before	i@C9EJ
p:beforehand	=LI_SE
p:begin	a3T>CH
p:beginn	@8U@RS
p:beglichen	<GSKDb
p:behalten	CJn3Q/
p:behind	dCJ>Q@
p:bei	K<X2MT
p:beim	CE]?VD
p:being	BBV9ZS
p:beitrag	S^;WND
p:beitragsrechnung	Z?5>9[
p:beiträge	NaJMN>
p:bekommen	RHIE;Z
p:bel	;?MCSZ
p:belastingen	GJCMJb
p:beleg	3FLNAq
p:bell	KLHJ3c
p:bellen	GGKL>b
p:below	[@AAGT
p:ben	aU:IDM
p:benali	DL@FZW
p:bene	@HXB<R
p:beneficiary	AM7OKn
p:benefit	F93BFs
p:bent	AW*5dU
p:berechnen	m>8E^2
p:bereit	<I5A>q
p:bernasconi	EFcICI
p:berth	TF*W5n
p:bescheid	aX7H@@
p:besoin	gE;@4U
p:best	_IEJ>M
p:beste	FLI3ZQ
p:besteld	UK@G:h
p:bestellt	_@6JUE
p:bestätigen	CHDE?c
p:betaald	fFRQa/
p:betaalt	hX;>1>
p:betal	]L^J[6
p:betalen	XJ566c
p:betrag	KSB9TU
p:betreibung	?EiKW5
p:betriebskosten	CN?KFh
p:beträge	:a?HAS
p:beträgt	bT@>6H
p:better	?KUH=b
p:between	:Z;7S_
p:beur	09GMEs
p:beurt	=S@Id?
p:bewoner	@DBISV
p:bezahlt	AN/=Ya
p:bic	CBGMIb
p:bien	59Q6ZW
p:bij	=WN7aB
p:bijdrage	XXLC?I
p:bijna	DHaFa6
p:bike	PGfA^3
p:bill	lQ,C>J
p:bin	6V?L;e
p:binnen	"PT0Dc
p:bins	LJ9K:d
p:birch	CBDNGf
p:bird	8HAFdG
p:birth	9JSK]L
p:birthday	;ITIaF
p:biscuit	H@A@bU
p:bisher	Z_4<UH
p:bist	EIaHb5
p:bit	LaRI2N
p:bite	o=JNL5
p:bitte	MI/GKe
p:bleibt	NM:R,c
p:blijft	JRM[3O
p:blijven	5MWX1Z
p:blk	@KZMHQ
p:block	QE@JRW
p:blood	+?<F[a
p:blue	NElI9?
p:board	eQ%GEM
p:boat	BJTLcA
p:body	?LMOJe
p:boete	ZJ<KEU
p:boiler	E?]Dd6
p:boleta	b@6C8]
p:bolletta	K[3KDd
p:bollettino	k:J]28
p:bollino	@9PI^H
p:bon	KFLD<a
p:bond	O6CPTW
p:bonifico	^:X>DA
p:bonjour	24M9Za
p:bonne	EI5F5r
p:bono	2Ce@J@
p:bonu	7A@GVh
p:book	OG4<YX
p:boot	=MANGj
p:booth	[NDN>X
p:born	;E5IU]
p:borrow	fM@L:B
p:borrower	VK@M]@
p:bote	>Af?8E
p:both	^c<JJ>
p:bought	M9x=*.
p:bovengenoemde	ECDHHf
p:bowl	VHUFa;
p:box	LPMaDK
p:boxe	9GUFCY
p:boy	aHCLa;
p:boîte	7Wa>TF
p:bramble	MH_@W9
p:branch	(CMaRZ
p:brandt	FCSD3a
p:brauchen	7FJh?G
p:bravo	><]J?Z
p:break	k?CX.>
p:breakdown	9]VNLS
p:breakfast	>J?EW^
p:bridge	f=8JCA
p:brief	6<N<]R
p:bring	5VFDl@
p:broadband	D=?T_T
p:broken	OABL8c
p:brother	hC>G7E
p:brought	SESI6T
p:brut	-=fMJK
p:brutto	aHLLM@
p:btw	VZaBZ1
p:buchen	E]]L<?
p:buchung	CG?LXO
p:budget	W]7Ja:
p:build	@CcJCF
p:buiten	EBaJ<U
p:bulletin	VCc8:D
p:bundle	BMaMa2
p:bureau	RCRB.b
p:burial	jGQJ?3
p:burn	6H_M5[
p:bursary	'ESH=x
p:bus	XFVV.J
p:but	y9<IN2
p:buy	@C'BI|
p:buyer	2aBL=g
p:c	=7LMT[
p:c'est	JL[E=V
p:ca	>AS@Ga
p:cabin	[M@K>R
p:cabinet	@>?IDh
p:cada	NBJ??c
p:cadeau	R;aB8V
p:caduca	>JX7?]
p:caduff	KL=KLe
p:caffè	^JZAY8
p:caisse	9^9I<U
p:caja	/SS9Ca
p:cake	MJQH@Y
p:caldaia	/Y^:5U
p:caldera	8LXCIS
p:calendar	<^FZ;U
p:calendario	:a;Cc@
p:call	S[eSH7
p:calle	28T<*m
p:callum	9KVH_G
p:cambio	gD@L=F
p:came	J7_A>T
p:camera	>J=G:l
p:camp	l?6Cd5
p:can	QRXQ;O
p:can't	N=O>UV
p:canada	@J^L=J
p:cancel	>ZUh;E
p:cancell	>D4<.|
p:cancellation	C^aa@;
p:canone	Jfa?':
p:cantidad	T;X:4U
p:cap	?J=L_N
p:capital	QRYT1G
p:cara	HM?LWT
p:caravan	XMMM=Y
p:card	I>nT;B
p:care	@EFBaU
p:carer	?LcL]:
p:carga	9@Dg7R
p:cargo	6jJk%;
p:cari	BE=FVW
p:carico	iQ;C9P
p:carnaval	<K]M@N
p:caro	JM@MVU
p:carol	AH5Iah
p:carpet	?L>Ia]
p:carrera	aKBLIH
p:carri	3XKGe=
p:carrowbeg	@HMKVS
p:carry	^:WJW7
p:carta	*X[LWI
p:carte	CKpCH:
p:cas	=EZIBT
p:casa	:?K]QQ
p:case	46CO+z
p:casella	@EVMD^
p:cash	P=C>=b
p:cashier	?M@I1r
p:caso	W[1:_B
p:cassa	7C:HBo
p:castle	KMBOId
p:caught	WLaL?E
p:cave	=L<DAl
p:cd	>?:F[R
p:ce	8DWPOT
p:cello	@L]N_;
p:cent	T?aU.A
p:center	IN>MIf
p:central	V_ZG;:
p:centre	0CRaLT
p:centro	:COH4g
p:certificado	?CZJGS
p:certificat	_EMD3Q
p:certificate	"Fa>La
p:certify	GKBNDg
p:cette	2Y0JcO
p:cfa	^J?I@J
p:chair	G<CL>c
p:chambre	G@Z>HV
p:chang	KR*iIR
p:change	D7d6BR
p:chapel	@MHNBh
p:chaque	@KHaKN
p:charg	Q^PH3K
p:charge	rK2J7C
p:chat	HMW]@E
p:chaudière	;BBEYX
p:che	>ZUMWE
p:check	MVU6PJ
p:chemin	JMFMCe
p:cheque	hf<=H,
p:cher	YCW><O
p:chez	9UTXHJ
p:chf	agWT*,
p:chi	EJ]3a@
p:chiedere	VBWCa8
p:chien	=BTB_F
p:child	^B><h8
p:children	8IIHYY
p:chimney	LFhLA7
p:chip	<AaI:G
p:chiuso	7IBDYQ
p:chiusura	HH?K6o
p:choos	2gJLHN
p:choose	6G?5dZ
p:chose	UXIL>K
p:chosen	4gBK;W
p:christma	aAGECN
p:church	iH3D.M
p:chèque	]8?8.^
p:chère	FIaK?I
p:ci	0IOb5Y
p:ciao	49a5OR
p:ciclo	IVVM[=
p:cierre	B8eJ9C
p:cimitero	BM@K=j
p:cine	;K8a=_
p:cinq	KFQH>^
p:circolazione	F>NK=c
p:circular	ON?M_?
p:circulation	GM6M@r
p:cita	2=.?eL
p:citation	bMDIAH
p:city	?J7KDu
p:claim	"7D>a|
p:claimant	CI6IQd
p:clarinette	ZH=K9Q
p:clas	<8e:d;
p:clase	VF>KE[
p:classe	=C5IXU
p:clause	HOV[>M
p:clean	:=.ARo
p:clear	iM><4H
p:clearance	^KJL@I
p:clerk	?NDMbJ
p:client	aK[8IB
p:clienti	C@UHUK
p:clinic	5E3EXW
p:clos	?=?Q[]
p:close	_QLB%N
p:club	T@7PO[
p:clínica	=HKNLj
p:cm	7E7HQo
p:co	DKZC-a
p:coach	L@RDd?
p:coast	CLFMId
p:coat	HJ9K9n
p:cobertura	XTG<6X
p:cobra	VG>Y=X
p:cobro	]?=V:S
p:coche	^C2I9X
p:cod	INFOGc
p:code	8K6S8u
p:codice	KLDMFc
p:coffee	?K9K7m
p:col	@KKB?b
p:colaboradora	?JKKGa
p:cold	ZH:NaB
p:cole	>S?LBc
p:coli	7J8=[Z
p:collect	NLJU>Z
p:collection	dR8C@A
p:college	=H]E2a
p:com	]D4H[D
p:come	bR"QTM
p:comedor	Z6?I?T
p:comincia	;LU?c=
p:coming	DU[S>T
p:commande	OH=GC]
p:comme	:7?YGh
p:commenc	8M]JXH
p:commencement	:I]DBH
p:comment	@JUDTR
p:commission	8BPIW_
p:committee	WH@I_K
p:common	>]cMG<
p:communication	IM>NKc
p:community	FMBN@f
p:como	'^KYXB
p:company	6AU>Oa
p:compensation	4B:LBs
p:complaint	9MANDm
p:complet	,CkE6V
p:complete	AEYG:M
p:completion	aa]J>:
p:compra	.BWAUS
p:compresa	EX[FW:
p:compreso	ZY:?MM
p:compri	HJ3FAi
p:compte	*EVWNT
p:compter	@ENHaG
p:comptoir	DFCFi<
p:comune	7?FF]X
p:comunicamo	4OKLHi
p:comunidad	a<G=YN
p:con	RQ5WZF
p:concepto	M7;LD_
p:concern	=N9L9l
p:concerne	@DaNHD
p:concert	KM[=EM
p:concession	aHSCE@
p:condicion	DTQF=V
p:condition	HHBK:j
p:condizioni	AA>AVa
p:condominio	bH:F5W
p:conduttore	HK?MDh
p:confidentiality	IN@MGb
p:confirm	#6ZCKe
p:confirmation	DL7L8v
p:congratulation	5IAJKp
p:consent	EI^F>T
p:consideración	CE^E:O
p:consommation	CKDfF<
p:consumo	^I3FDO
p:contact	4EYEl4
p:continue	AR>IT_
p:continuent	>fGK3F
p:conto	&]7=Vi
p:contract	e3V_,<
p:contrario	LFJJe<
p:contrassegno	9VPXDa
p:contrat	?HH^GW
p:contrato	I5FTOZ
p:contratto	7aKROK
p:contributie	cOO=:E
p:contribution	QhGO-C
p:controllo	?9a@d6
p:contrôle	>GaA0]
p:cook	JO?NFf
p:copertura	GJELDd
p:copi	aKa=S<
p:copia	k@1B5K
p:copie	*]<HCg
p:copper	ELbE@V
p:copre	EYEF?[
p:copy	BFKG,k
p:cordial	JMCMHd
p:corn	^I6E1X
p:corner	O[5J=X
p:corporation	FM@NMf
p:correo	6aSCUG
p:corriente	Aa>La<
p:corso	3XTPJW
p:corte	aC?JEJ
p:cosa	5_W;_>
p:cost	uR/Z?6
p:costume	sGFG@.
p:cotisation	tZ,EJ=
p:could	]:LN5N
p:couldn't	eCOIH?
p:council	_TGS7F
p:count	XI2HbD
p:counter	h@:a5?
p:country	;M@AVe
p:county	HE3GUc
p:coupon	c@(X4h
p:coupée	XG@FVG
p:cour	PR^OM@
p:courrier	9El:U:
p:course	_:I>NF
p:court	^G8B?Z
p:cover	R[aK1C
p:coverage	LAmE:5
p:cpr	7>n@79
p:cr	)?EK3x
p:crat	5cDL[A
p:credit	PFND"]
p:credito	;>WJAf
p:creek	>KBM]L
p:cres	=GEOJl
p:crew	:^@NDT
p:cros	?F^L?S
p:cross	TD3JP[
p:crown	^@PFPC
p:cs	?LDMBl
p:ct	<ISNM_
p:cualquier	Y@@I>R
p:cuatro	=D<AR^
p:cucina	=IUE:a
p:cuenta	W?a_A<
p:cumple	HYZLE>
p:cuota	db9_".
p:current	>9JBJg
p:currently	>FaIZD
p:curti	EMAMLa
p:custom	HJ?I>d
p:customer	_@8DC[
p:cut	b=;E,a
p:cómo	W=W<=U
p:cœur	GJ?N@j
p:d	H2_@=T
p:d'acier	>WGJFa
p:d'eau	EF9J9p
p:d'hiver	<I?LZO
p:d'ici	=BF?De
p:d'un	49F<Yh
p:d'une	DHG>Je
p:da	J[BOd=
p:daar	6a>a2T
p:daarna	:NH[]E
p:dafür	=I3a=f
p:dag	J=AQfE
p:dagen	(/R7]X
p:dagteken	@JYK?S
p:dal	]5f*M>
p:dalla	^;LB.T
p:damit	^dHaB6
p:dan	9D5MNi
p:danach	JQY/;a
p:dance	eL@KX<
p:daniel	B^UK7M
p:dank	=>A@bL
p:danke	<AXD5a
p:dann	Ra<]'N
p:dass	E:NFK_
p:dat	QN[RY:
p:data	).KAUx
p:date	iIDBJA
p:dated	3E>F7{
p:dati	8_=KGV
p:datum	i2C;E>
p:daughter	SJNK7Y
p:davide	<C[FAQ
p:day	aB1=S[
p:days	Q0YPPK
p:deadline	8I8MGp
p:dear	7JCCZi
p:debe	b=;<2V
p:deberá	DE[]_2
p:debit	"~EMF8
p:debt	iA:AS8
p:dec	=H@MDh
p:december	TS;7+c
p:decid	FLKL?^
p:declin	dHDF9P
p:decorrenza	/<rCL9
p:deduct	GV9J?a
p:dei	D97:o@
p:dein	5V1Y>f
p:deine	@_MF=P
p:dekk	DG]D?T
p:del	ZAM5YM
p:delay	<JAL=k
p:delen	Q3AH^P
p:delight	8JEJHg
p:delinquent	GHIM@c
p:deliver	A@D@Ne
p:delivery	@G9E7q
p:della	J<NLFa
p:delle	-99?Vt
p:delphine	EL[L>L
p:dem	PaO@OJ
p:demand	rGALA3
p:demande	BECE;i
p:demander	FCIMKa
p:demeure	eFU=AB
p:denise	=L;NY[
p:dental	WISD5W
p:dentro	W@5B2h
p:department	@JQJH[
p:deposit	g8C@HH
p:depot	PK:JQY
p:depui	QCR93a
p:der	<FBCbW
p:dermot	?LFMh<
p:dernier	d;aA,@
p:dernière	9aaG=>
p:derrama	e],C'C
p:derung	EMEOIe
p:des	L7C9bT
p:description	%>CLD~
p:desde	WNKL([
p:deshalb	S99GaL
p:deshkar	ZM?MCQ
p:desk	K<PY]E
p:despué	9XPCYJ
p:detail	,BHFOj
p:deux	L7S@^O
p:deuxième	QM:@:a
p:deve	IIbBGA
p:development	[MBI@O
p:devez	[I8D?^
p:devi	LD<DT[
p:devuelto	P@H=@a
p:deze	7=;@U_
p:dezember	_O>G;M
p:dhr	=F[JDK
p:diallo	GH=MCi
p:diary	[MDMc7
p:dice	aO/@<Q
p:dicembre	a:<IBU
p:dicht	CM9MBj
p:diciembre	i9R46G
p:did	UD[F;K
p:didn't	aDREI@
p:die	FQG6aN
p:dienst	?ECH@i
p:dienstag	8H1Am=
p:diese	@D:JcG
p:dieser	ILQQ@V
p:diez	Y=0D0i
p:difference	FgCMH?
p:different	6F=Wd<
p:digital	YHIK>[
p:dinero	=G6^4j
p:dinner	0B];8h
p:dir	R;]@XC
p:dire	;YaU?D
p:direct	+t<OFK
p:director	-B:Iaq
p:diritto	;HbI^9
p:disc	?LaJHM
p:discharg	dCEOMJ
p:disclosure	EMBLKg
p:discount	7GaMIW
p:discretionary	VF>ONR
p:disfrutar	EHDNk6
p:disponible	VBJE=V
p:district	GH@GZU
p:dit	M3#YGa
p:dite	CK=gW4
p:dividend	&:<K_s
p:dlamini	FMBNDg
p:dni	<K?^@R
p:do	TD=@[R
p:dob	<B[G5V
p:doc	DKAMIf
p:dock	AL9C]R
p:doctor	PF4CUZ
p:documento	aF>J>U
p:doe	@UHIXL
p:doen	,[#aK[
p:does	0_T7MV
p:doesn't	hB?Ea0
p:dog	[TY;4D
p:doing	1K5Xaa
p:doit	HI8H;n
p:dollar	JF]D7L
p:dom	EH=K=n
p:domain	S5b6/F
p:domicile	EJ:F]X
p:domicilio	CS@JBc
p:domiciliër	aL<[@H
p:don	QFB=W[
p:don't	bOON8L
p:donc	HOV6QT
p:donderdag	FI=B=k
p:done	RPV5RC
p:door	AX=KYN
p:dopo	.?I5Vg
p:dos	@DM1XX
p:dose	,;0GNs
p:dossier	?4<ATm
p:dott	0CcB=^
p:double	UFW:[=
p:douze	8>aR4N
p:dove	=^SKFI
p:dovuto	eHHKEC
p:down	T<ES'a
p:dozen	GM:LKh
p:dr	<8@?We
p:draft	bC2GaN
p:drain	QJ?E;_
p:draw	EA8G2r
p:drei	P/NIj<
p:drie	N2^89Z
p:drive	8G?FeJ
p:driver	I@YGLR
p:droit	LCgY08
p:drop	aA4H:Z
p:dropp	BE8KXe
p:dry	PE@I2j
p:ds	HLFN=e
p:du	;L[@[K
p:dues	Y?;FVJ
p:dunmore	DNGLDa
p:duración	,LlR29
p:durata	2;^F9P
p:durch	9F6^d:
p:during	W[QH9J
p:durée	=<hSU7
p:dus	SVQ0<]
p:duty	rD=G58
p:dwayne	BKhMG;
p:dès	6C=EkD
p:débiteur	1ECNJs
p:début	/QfGP=
p:décembre	a>K=ZA
p:décompte	>B9DZZ
p:délai	QO:EH^
p:démarche	A[DK<^
p:déménagez	?L9^=[
p:dépôt	AHDJ?f
p:día	IS323v
p:días	W8a@FG
p:dû	jA-<7K
p:e	:VXORK
p:each	^BPN=L
p:early	TDXG/S
p:earn	5A^EZE
p:earning	>JEMIf
p:east	8I9LLr
p:easter	5H:HPm
p:easy	KI3I]P
p:eat	:M^L:Z
p:edie	FOGOHd
p:edificio	E<DHaM
p:een	3JNVRQ
p:eens	BM@:]R
p:eerder	GJSK@a
p:eerste	B8W6,]
p:efecto	*a|J8"
p:effect	9EGI;n
p:effective	B7j:.H
p:egregio	DJQKDa
p:eigenaar	:InLI3
p:eigenanteil	eCaII6
p:eight	^GVJ;F
p:ein	GIa_1M
p:eine	@@Z7G_
p:einem	>>OK;d
p:einen	2Ye5K?
p:einer	BF.D[a
p:einfach	^M<G<M
p:eingang	=FVB>X
p:eingegangen	GE@D9k
p:einmal	SUTY6G
p:einschließlich	=Y9>]N
p:eintritt	FNAMCd
p:election	IF>Jg<
p:electric	.IWLHi
p:electricity	XH>L>V
p:eleven	<GfGOH
p:eligible	9LKMFi
p:elke	FGi;I>
p:ella	CK[Ma=
p:elle	;>fKMC
p:elm	UL<N>^
p:else	PCS@WN
p:eltern	;FNA?b
p:elternabend	@F>IaC
p:email	;IRIXW
p:emergency	TJ:M>f
p:emessa	1EYK;_
p:emil	^=[>4I
p:emisión	^FQJ;A
p:emitida	T@:MEa
p:employ	PK5MO_
p:employee	6H"I@~
p:employer	.>U>bS
p:employment	-F>E[k
p:empty	YJ>DBa
p:encargo	^D>J;R
p:enclos	b9&CRY
p:encore	]>7=^I
p:end	MK^N8I
p:ende	4G%a__
p:ended	;J?GPh
p:endet	98WW@T
p:ending	.kVAQJ
p:ends	T0VRNF
p:energie	GJ@MHd
p:energy	8S[D6a
p:enero	PT^82H
p:enfant	KCRI>_
p:engineer	Lb<JGJ
p:enjoy	=^<JJ^
p:enough	;L6jHJ
p:enroll	aBFK?M
p:enter	XCZ?CJ
p:entfällt	OaEEAG
p:entonc	GB;BQa
p:entrada	?GeQT7
p:entre	J;8=Pk
p:entretien	@R:JbA
p:entri	XK?aU4
p:entré	LFaCY:
p:entrée	6JdD7I
p:equipment	9[a:[D
p:equipo	AIEL>i
p:er	R:JNUO
p:era	ZB>;.j
p:ergibt	Y8BILU
p:erhalten	D<EK+k
p:erinnerung	O6,X4k
p:erreur	^@S@>L
p:erstattung	:IDKGf
p:erste	VTSC.X
p:ersten	ZR[B3H
p:erteilen	EHKKLa
p:erteilt	gNXE;4
p:es	7?KNBe
p:esa	AgCKE>
p:escrito	BBX@f8
p:ese	6PJ?_N
p:eso	;DTJEf
p:essensgeld	bRELL>
p:essere	AK5G/s
p:esta	8=aAKM
p:estado	B<fAES
p:estimada	H3TB[O
p:estimado	,=_F0b
p:estimat	sC>JW(
p:estimate	WH5L;[
p:estratto	BIHL?d
p:está	MXXU%L
p:están	1A:?Wh
p:et	C7_IBT
p:etwa	;HGBW]
p:eu	DC9E>k
p:euch	KGPU>U
p:eur	s_"9.C
p:euro	nU3NFA
p:even	Z<R0QK
p:event	5LELCb
p:ever	HMDV?]
p:every	/;4Zaa
p:everybody	8JAM]T
p:everyone	/HW_:V
p:everyth	OG?HL[
p:examen	bDVK[1
p:examination	pF5I0?
p:example	0OaT-N
p:exces	P?CK;[
p:exchange	ZL:KRH
p:excursión	ZID@^=
p:exemption	=KaMWB
p:exigible	kE6EPB
p:exp	>J[M=M
p:expect	7H?Bt.
p:expens	7]>LFa
p:expir	U5bD:A
p:expire	9F[=aC
p:expiry	P;kC.7
p:extend	"@lS'L
p:extension	dB8EU@
p:extra	ZN;>2Z
p:extract	GMdNJE
p:eye	DJED?k
p:eyes	6[;HSW
p:f	Z0U;<N
p:fa	8VMTSK
p:factura	aU@>%T
p:facture	mK'A5L
p:factuur	M0W@CW
p:fahrzeug	CCUJ=R
p:fail	PJXIc;
p:fair	?N>_CZ
p:faire	J_DQ[?
p:fais	=BJDeH
p:fait	79TNXJ
p:faktura	_55@4I
p:fall	a9??IN
p:fallen	FRTM>Y
p:faltan	aKGBa=
p:fam	3AiB7>
p:famiglia	:X<?2i
p:famili	_F-HSP
p:familie	N;LW"^
p:famille	7FRDC[
p:family	V5X8a?
p:far	cIGC7O
p:fare	F=Q9YW
p:farm	MEaJ3H
p:faro	EJ=N@k
p:fase	FL=MCg
p:fattura	[*<=HZ
p:fatture	BL9LEl
p:fd	@NZNLL
p:feb	_C=I<N
p:febbraio	<@4_3b
p:febrero	ZZOO==
p:februar	TKMU@O
p:februari	AC7b3[
p:february	;9>^=g
p:fecha	a=KM?K
p:federal	cHCMJA
p:fee	hTKDA?
p:feeling	;JC]b<
p:fees	d]3?+E
p:feet	AK<Lf?
p:fehlen	ZI@CNR
p:fehlt	jG:BF<
p:fellside	ACMN>c
p:femi	@LHN6n
p:fence	ZBTH;I
p:fenland	G>FM<l
p:ferien	FMEJ:g
p:ferme	IU>MYL
p:fermeture	FG;F;k
p:fermo	;W;BSR
p:fermé	MNHObA
p:ferrand	@KGE>a
p:ferrante	KNFOCi
p:ferreira	6LONIc
p:ferri	n?=J@7
p:ferry	TJaJB<
p:fest	J?VI?Z
p:feste	FK@G@g
p:festgesetzt	p<9J<>
p:fetch	W^>KZ:
p:few	3:@ERg
p:fiat	IJDNAi
p:fibra	SV?a3K
p:fibre	NFFG?a
p:field	QE6@aK
p:fiesta	CJ:KCm
p:fila	34W9'j
p:file	TYEE=T
p:filed	>LJMGf
p:filing	XM8NJe
p:fill	Lf0W,U
p:film	FaZG=A
p:fils	@J@NHi
p:fin	G8[OPI
p:final	;ZD@P]
p:finance	i>AL=<
p:financial	CNMOMa
p:finanzamt	>G@KHo
p:finca	7I:Hba
p:finch	6]IK=[
p:find	]HHA>W
p:findet	5C,@Nk
p:fine	a>5J_E
p:finger	P][JN8
p:finish	IVT@JO
p:fino	#SN;De
p:finocchi	GX7M>Y
p:fire	.8aAWH
p:firma	0X[YDJ
p:first	aQ7?B[
p:fish	BH^H6[
p:fisioterapia	4D9?Sc
p:fit	aFKLGL
p:fitnes	>KaC>I
p:fitt	7BM<>k
p:five	Z>cC%C
p:fix	5F]<EV
p:fixe	BJPW>W
p:fixed	Q;uOI)
p:flat	_2^3U=
p:fleur	EK@CMa
p:flexible	8K3GfH
p:flight	ND7FHd
p:flood	?ANH4l
p:floor	GAIIJa
p:flower	NNEHaA
p:flown	]FdL>6
p:flue	XK:MGX
p:fois	a6=DaC
p:follow	a4GPFS
p:fond	eP8B?M
p:fondo	Pa:K[?
p:food	7E]FaB
p:for	YO?QPM
p:forfait	GU=c4F
p:form	BU7Qs7
p:forma	Af?D:Q
p:formulario	;GT=UW
p:formule	+cS73W
p:fort	GG:MEj
p:fortnight	aJ]IW/
p:forward	UJEKaB
p:found	DIaJ=H
p:four	U;aAAM
p:fr	QQ+SdF
p:frai	n=IT=:
p:frau	<JS=C_
p:free	BJ1@Av
p:freeze	P;@F;a
p:freitag	9J@KXW
p:fri	>>4A]S
p:friday	FP?AP^
p:fridge	2EPHaI
p:friend	R9UD'X
p:from	:GWFP[
p:frozen	aNLJ>J
p:ft	cDTIP;
p:fuel	]D=MIZ
p:full	L6hOO@
p:fully	3ID?Yn
p:fumi	<;[Eh7
p:fund	cTBD<E
p:fuori	<DJH:c
p:furniture	CICMHf
p:further	0EMUW[
p:fähre	@K@J?g
p:fällig	BE8BWX
p:fälligkeit	Q=?]?P
p:fälligkeiten	ci@L@'
p:fällt	HJAMFc
p:fête	A@X?WG
p:fünf	AF^F:P
p:fürs	2FZ@VZ
p:g	L?VC0[
p:g'day	?JNLZQ
p:gaat	NaIWS<
p:galette	9=@GS]
p:gallery	N@aK@G
p:ganz	?ETM[C
p:ganze	@BRX<T
p:gar	@H7^<b
p:garage	[7AN5Z
p:garanti	CYZJY?
p:garantie	3:l<=J
p:garantía	@?XDGQ
p:garanzia	:G2CYX
p:garde	FIPF?a
p:garden	BTG>^U
p:gas	0VTDG]
p:gasto	R<DH>a
p:gate	CR_>UE
p:gaz	?LZNHV
p:gb	BTT=MQ
p:ge	@FbI(]
p:geachte	N7G>Ja
p:geb	BBII<h
p:geben	BYMa3M
p:geboren	@FHM<j
p:gebühr	R6aT<V
p:gedaan	HM6JCj
p:gedacht	CH?I?j
p:geehrte	HRNB:Y
p:geel	HMDI3m
p:geen	M:B^CX
p:gegen	WL>IaG
p:geht	5]([f;
p:gekündigt	8>cE1H
p:geld	0;Ca6e
p:geldt	[AQ>FU
p:gelijke	Sb?D8D
p:gemachtigd	?cIMH?
p:gemeente	,ATA*r
p:gemeentelijke	HMGNKa
p:gemeinde	>K<JPa
p:general	9FFFaI
p:genitori	E=1FcF
p:gennaio	]<]FT>
p:gentile	D9Z6I^
p:genügt	IHaH<R
p:geraghty	GLENLe
p:gesamt	iOAB;;
p:gesamtbetrag	FFFLLb
p:geschlossen	<?>Y_G
p:geschrieben	KKaCAF
p:gesloten	EGUD6a
p:gesperrt	>><K4o
p:get	03JP"t
p:gets	bE/DRH
p:gett	5D]HIS
p:geven	GJaZX;
p:geweest	@KZ]?C
p:gewesen	4EaIDd
p:gewohnt	;HG<L_
p:gewoon	A^1aU@
p:gezin	2E5@^l
p:gialla	BI>a;U
p:gibt	.AW2@i
p:gift	*9gU2L
p:gilt	1[QOaC
p:ging	AI?>;j
p:giorni	</Z4VP
p:giorno	d?[D7C
p:giovedì	B@W?MT
p:giro	bDDLa7
p:giulia	GHRK?Z
p:give	Y=LPCN
p:given	T:Y;Z;
p:giving	%]<CRd
p:già	aQ=AHG
p:glas	?H_M=H
p:glass	GL:FKb
p:gli	2;M9Jb
p:gmbh	BD2J8m
p:go	VQ>TNL
p:godelieve	aH7E]>
p:goed	=SQ?:_
p:goes	Ja9KVL
p:goff	EMFNIe
p:going	*>cZ)U
p:gold	=]*Z=e
p:gone	HT0Y+d
p:good	AGf<HK
p:goodbye	;M;LBk
p:got	8AGOPc
p:gouden	KMEMDb
p:gov	<IBI;i
p:govern	=LGNJj
p:grab	AIi>9B
p:grace	QKY[<;
p:gracia	I;d4VE
p:grado	GL?NGh
p:grand	7J5Z:c
p:grant	??RG5d
p:grati	Fa90If
p:gratuit	:BPe;E
p:gratuita	.E8a^N
p:grazie	^A<F_<
p:green	?=jC>D
p:groene	>F=K?h
p:gros	8CdK?R
p:ground	XG8ISM
p:group	YA:LWL
p:grove	TJ=N8d
p:grupo	9E:J6r
p:grüezi	HMbKJ@
p:gsm	BJCMKh
p:gst	c?=H4X
p:guarante	=HaLV?
p:guarantee	@K]K[C
p:guest	7H7Lh@
p:guten	?HKH?a
p:guthaben	(S7@]i
p:gutschein	;Id>2I
p:gutter	G?;K>a
p:gv	MNoNK1
p:gwen	<HILDa
p:gültig	I:oY.1
p:h	LBL2Qa
p:ha	GT;5Ki
p:haar	6@U=ZP
p:hab	KLaEFC
p:haben	MSAB"i
p:hace	?S:M:c
p:hacer	2D2UXZ
p:had	fIcV<1
p:haga	6?PIEc
p:hai	=YJa3G
p:halbzeit	HMGJaB
p:hale	]I>M<Q
p:half	u=3D:M
p:hall	L?MMg@
p:hallo	Q;a94O
p:halv	oUBL>*
p:hand	Z?:PCa
p:handl	Y=GMI[
p:hang	]Gb>:@
p:hannah	JI9NGi
p:happen	iX67KD
p:happy	aH_Y?:
p:hard	8E8aRU
p:harold	6FVNJg
p:hart	?NWNKT
p:has	QDR6A]
p:hasn't	[IcB69
p:hast	@^UDb6
p:hasta	H9Z/RQ
p:hat	/^A3Pa
p:hatchback	BK]L=O
p:haus	R?7Dh<
p:hausratversicherung	HM]J7O
p:have	7RRFcO
p:haven't	B;k<_/
p:hay	ZPY:]4
p:hb	=ILED[
p:he	HK=JUW
p:he's	QMYH^=
p:head	jSWG42
p:health	5B^Ea@
p:hear	6?=aRZ
p:heard	_GcFP1
p:heat	8BdXDG
p:heb	IBaIj.
p:hebt	<<UDWM
p:hedge	LHWL>V
p:heeft	Lh32aD
p:heer	,;MA2n
p:heizung	WC:HB]
p:hello	,9s@c6
p:help	.?Y>Hh
p:hemo	>7@M3j
p:her	aDJN:P
p:here	F=QJPU
p:here's	@WQ?VM
p:hereby	TMCMd;
p:herinner	GG<MIi
p:herr	IDj<FE
p:herrn	AGHI0n
p:het	KU>_KN
p:heuer	>G_@IM
p:heur	D8@E:f
p:heute	Ta9A>O
p:hey	ZBS<OG
p:hi	A:XDdL
p:hier	7AWZ1K
p:hierbij	_B^A=7
p:hiermit	SCZ?>J
p:high	N^:IYE
p:hij	:adZ=4
p:hill	DMFJBc
p:him	UI5F.c
p:hire	p<JHN6
p:his	^D5=5^
p:hiver	DJMI8b
p:hiya	HEaH:N
p:hm	;JUNAX
p:ho	ZTUB4N
p:hoa	iJGLT6
p:hoeft	2SXV#V
p:hoekstra	?DaD=M
p:hogar	S2CD>j
p:hoi	T=cC3O
p:hoja	CI>L;q
p:hola	70[5SW
p:hold	Y6A7RS
p:holder	:EaB3O
p:holiday	K;A?_U
p:home	O>=1bV
p:honda	HN5NMm
p:hope	;<cE=O
p:hora	3HTFZK
p:hospital	NaLIZ>
p:host	8a]IE=
p:hot	QE5D2a
p:hotel	,8'Bx4
p:hour	2VR?Q^
p:hous	V[*HFR
p:house	[LF@WD
p:household	O93HW_
p:how	?a_ALH
p:hr	.F0I8~
p:hrs	FYTJ=P
p:hst	5[ONKW
p:hugo	5A<XV[
p:hut	J@8=_H
p:huur	V95<Rk
p:huurcontract	BILL<e
p:huurder	?EL@g@
p:huurt	;@kFR5
p:huésp	BIHOIe
p:hx	DMaNJF
p:hábil	E<<EWa
p:höhe	CY<EaH
p:i'd	eE6ZC=
p:i'll	^EM]0C
p:i've	aEaGa,
p:iban	@=AJ[U
p:ice	UL?I8[
p:ich	XOZQT7
p:ici	CE:G?l
p:id	,<c=VJ
p:if	a7+hHM
p:ignore	:VEN@_
p:igual	MY3N/]
p:ihn	W]7A+a
p:ihnen	E:dW.L
p:ihr	>KOXYI
p:ihre	:WHGVY
p:ihrem	5]c>DE
p:ihren	FKb9HK
p:ihrer	/BCaFa
p:iii	=GYJB[
p:ik	Y:3;n3
p:il	HM^@VF
p:im	A<aWQF
p:immer	NS6@VT
p:impayée	[H7;CY
p:important	;HDNJj
p:importe	3WS=_[
p:importo	ZFB5+S
p:impôt	bJ[ML:
p:in	RM@LRT
p:inc	AQ6JAm
p:incasso	dODPE;
p:incl	[[5CEP
p:inclu	UH<HCb
p:includ	Va[D8?
p:incluido	;WUZBG
p:income	6D:EEl
p:indicando	9B^DYE
p:inform	eMXOA8
p:información	FJ>Z=a
p:information	5@a@-U
p:ingang	HHdKFA
p:ingangsdatum	C>oH@3
p:ingreso	=ADKCh
p:inh	HLCNEg
p:inicio	a<]A2<
p:initial	WHhMF<
p:inkl	Ce/V.R
p:ins	9V^aP>
p:inscripción	[DhIA2
p:inscription	;MKNKj
p:insieme	AJ]Ca@
p:inspect	6>XFHR
p:inspection	;XNIHV
p:install	/AgH;K
p:installment	e=VI:D
p:instalment	oaHL/(
p:instead	1D_JVK
p:institution	)CcA@f
p:instruct	GI9JGj
p:instruction	?TAH7f
p:instrument	=KCM_K
p:insur	6BWGAZ
p:insurance	J;c??K
p:insurer	cD;E^B
p:int	<D7JDp
p:interest	L8GBAa
p:internet	4:QJ@l
p:into	Y;F]Y9
p:intérêt	FM;NaS
p:inv	LD<J7_
p:investment	;F7MGl
p:invierno	?I;H:l
p:invit	?L]LVH
p:invitiamo	aBoB4-
p:invoice	jA8G3L
p:inès	?HTMIa
p:io	aIM@8S
p:ip	BIKNLb
p:iqbal	LL<OKf
p:iron	[ABN@P
p:iscritto	>IeCT8
p:island	CK?MGj
p:isn't	LCIDg?
p:issu	a8RGGE
p:issue	aKaS.;
p:it	[LJVS?
p:it'll	:KZDKP
p:it's	PUa5m(
p:item	W4OBXE
p:itemiz	5LJNAm
p:its	JKA?N]
p:itself	BF6YJ]
p:iva	<]9RBZ
p:j	)9UD-i
p:j'ai	YHE:7Z
p:ja	3LIFaO
p:jaar	'JJQK_
p:jaarafreken	KN@NGd
p:jacaranda	AE=DP^
p:jahr	GWO]7P
p:jahre	@5LJVW
p:jahren	=ScD>G
p:jahresabrechnung	JL>J]N
p:jahresbeitrag	VMAU<L
p:jan	dB6J@F
p:januar	a@?C:V
p:januari	2KTE1h
p:january	YW-B*Y
p:janvier	PTG?5a
p:je	E_Q=GS
p:jean	CLHLCd
p:jess	DBMPOc
p:jetzt	=J8Dk@
p:jeudi	IG8AZ[
p:jeweil	VeKHK>
p:job	0=7G5}
p:john	<L>MFk
p:join	-D?>Ve
p:joint	aEk668
p:jone	>JZNLT
p:joseph	@MDOHd
p:jour	33WMLa
p:julie	LI7MMl
p:julián	DJ=MDi
p:jullie	-JQ8bL
p:june	GD>G8n
p:juni	GKXB;Z
p:junior	jJ2G^7
p:junta	d7Q8Z:
p:juror	@M@NVX
p:jury	:J3E]a
p:jusqu'au	Q]Q<"R
p:just	2aZVNM
p:jährlich	?[[PE9
p:k	I;U:"d
p:ka	AK4MDq
p:kaart	9SQB:a
p:kaartje	CF/a4]
p:kan	O,G*[Z
p:kantoor	DH=IW[
p:karim	FK@J>i
p:karte	3IiABB
p:kaution	TECLe<
p:kd	:?SF=Y
p:keep	F[XTM@
p:keer	^6cBQ5
p:kein	lNY<S(
p:keine	,9&e+o
p:keinen	eW[@3;
p:kennel	7LNJBa
p:kenneth	INGOCb
p:kennzeichen	<GOJ@[
p:kenteken	38a?.R
p:kept	VM^VC>
p:kettle	:]DN>W
p:keys	K]ZF;Q
p:kg	L>];VD
p:kia	J>@FT]
p:kids	CI2FXb
p:kilo	NMfOK@
p:kind	=AO].^
p:kindervreugd	;LMOMf
p:kindly	=]MGIV
p:kit	9FQHcH
p:kitchen	EC^<(S
p:kl	<J[J;O
p:klaar	Q5/XSV
p:klant	S?>J=i
p:klantnummer	aL;LHS
p:kleine	=H^HVG
p:km	LQH;aD
p:knee	ANAOId
p:know	:?SSMX
p:komen	7:Z8D[
p:kommt	*OWGNY
p:komt	JWW7IK
p:konto	QSZ8QC
p:kort	AAmFC5
p:kost	?HD[?Y
p:kosten	I;Z?QM
p:kostet	P[+h[2
p:koud	GK?J8j
p:kowalchuk	KBaIDH
p:kowalczyk	AK_K>I
p:kr	|2V='"
p:kraftfahrtversicherung	aCBJEF
p:krankenkasse	Kl5@99
p:krijg	VD7H?a
p:krijgt	"0=4S|
p:kristof	GMIMKa
p:ksh	s=0?"F
p:kundennummer	EIGHGa
p:kunstpa	HX>EH]
p:kunt	jN26@V
p:kurz	6EaS7K
p:kw	5IXJ=W
p:kwartaal	7fMGZ7
p:kwh	QZ]:8D
p:kx	GIdE[9
p:können	=AaJGU
p:kündigen	cFTI5L
p:kündigung	+O==Ng
p:l	24VJ?i
p:l'abbonamento	KADD5g
p:l'addebito	;W>HVT
p:l'anno	@?JAI^
p:l'année	<B<OPb
p:l'avance	>IRGUR
p:l'hiver	KN?MHd
p:l'ordre	cMBC:E
p:l'échéance	=Je=LC
p:la	aN=WKF
p:laat	@>1]IY
p:laatste	08UU[H
p:laid	eJYL;9
p:lamb	BMDKJb
p:lambrecht	;DEM:o
p:lamp	??7Jaa
p:lane	GE2DUg
p:lang	.U_?)R
p:lantern	;G@I8r
p:laptop	HFJI?a
p:larch	;GRKEZ
p:las	GW9)iJ
p:lassen	:I;V5j
p:last	KJV7SP
p:lastschrift	9[GW5Q
p:late	VL5:SS
p:later	&S"ZMg
p:latest	2A4EFu
p:laufzeit	9YaR7<
p:laut	[F>Lh6
p:lavori	:I?NIm
p:lavoro	9IBH>j
p:law	;FBZ]O
p:lawn	AG>F>f
p:ld	=MFONf
p:le	aJQFRD
p:learn	DKCJ>g
p:lease	#4aTOY
p:least	>I9a[N
p:leav	:^K[PK
p:leave	;NGU_M
p:leclerc	THdHF=
p:lee	ENLNJa
p:leed	>K<LfD
p:leest	DCnG=0
p:left	4Q~4C2
p:legal	9E_DYN
p:lei	Y=<P<]
p:leider	[:6D^L
p:leistung	DJaFBD
p:lemon	8MCa=S
p:lena	;FeIB=
p:lens	<B^Km0
p:leo	OL>Bf@
p:les	]C.BXU
p:lesen	BH^D<X
p:less	JT2C0h
p:lessen	QCAD?Z
p:lesson	b^%LCA
p:let	b>XeJ-
p:lets	?Mb[C=
p:lett	8JVK:Y
p:letter	aX2QRJ
p:letting	@K6LEl
p:lettre	<BI<2k
p:letture	@L:MCn
p:letzte	J<e90H
p:letzten	5FM;T]
p:leur	9CSJ^H
p:level	aBVF<I
p:levy	k62@0B
p:lezioni	j?CIV=
p:li	6I;F_R
p:liable	oL@KA2
p:libero	AB@GaR
p:library	I?E<^P
p:libre	BK6V_K
p:libro	8b.?ZN
p:licence	M5OTFV
p:licens	ALaKV?
p:lid	=NJc@L
p:liebe	CQ@7Bf
p:lieber	_9d=R9
p:liegt	.3i80P
p:lien	EIZK]@
p:lieu	HeH=[8
p:liever	(PRuH"
p:life	>7_@JP
p:light	0GVH9a
p:lighthouse	?NCMX]
p:ligne	_A>9EP
p:ligt	<JPB]J
p:like	DbWQS?
p:limit	b?XF3M
p:limpieza	K^DEA;
p:lindenstraße	GLGL9d
p:lindqvist	7?MJ3p
p:line	C9&9Za
p:linge	EJEMFf
p:link	N>G[ZC
p:lis	CL>Nj8
p:lisbon	GN>NAe
p:list	+=UQ]U
p:listo	WZ9]5D
p:litr	aF@J=T
p:little	T8Q??X
p:living	DKTM<^
p:livré	?GYL8f
p:llega	WWQEZ:
p:lleno	EHDNk6
p:lleva	>a_MEA
p:lm	9KENJl
p:ln	=K>M?h
p:loan	Q0H@fH
p:local	1@)@1~
p:locataire	>Caa><
p:location	O?ZV3M
p:loculo	EERH?^
p:lodge	7aUM>J
p:loft	JL=LJd
p:logement	[F@]>T
p:lohn	BCeGE@
p:london	aM_N:<
p:long	;V_Ba9
p:look	G:h=DJ
p:loopt	8I[a:F
p:looptijd	=:cc.=
p:los	@Q'AoU
p:lost	QDYH9M
p:lot	g76F-R
p:lots	cI@M^:
p:love	K=cTID
p:lovelace	9IoII5
p:lovely	5H^@XL
p:low	K?ZG<R
p:lowe	CLHNLc
p:lower	XG3IKS
p:lowie	?D<MCn
p:loyer	GO9F7h
p:lr	HNBNDh
p:ltd	+g9E:e
p:luc	>GRJaJ
p:lucia	;M?E@i
p:lucky	=LCM>i
p:luego	==A6Re
p:luis	JNIOEe
p:lun	FL;M?m
p:lunch	@D6C_M
p:lund	A?LG6e
p:lundi	8HUAf?
p:lune	8BNCXT
p:là	<CSVMO
p:länger	EG=LDi
p:límite	CD]K<Q
p:línea	.SR;eF
p:líquido	:@FKIk
p:m	7PIRQW
p:ma	P@F:&n
p:maand	QIOK.X
p:maandag	ML?MWU
p:maanden	JQR@aB
p:maar	b?T9UG
p:machen	=HOFK^
p:machine	EEa?VH
p:macht	_D7;MP
p:machtig	ag?G</
p:madame	N9J:Gb
p:made	[[C>Y@
p:maes	^GaJ;=
p:mag	8ARV0]
p:magister	GL@N]I
p:mahnung	M[K@9P
p:mail	67TQWR
p:mailtje	@;;EW^
p:main	X@Y?TC
p:maintenance	rB:S5:
p:maintenant	AGBLaJ
p:mais	aFM@<P
p:make	F=R3>f
p:making	RL;KUV
p:mal	WDUH6T
p:male	?J9Y=l
p:malgré	NFFKCa
p:malte	EMHNJa
p:man	YGSD,a
p:management	9J7L<t
p:manager	<N6L@p
p:manca	WI5:d?
p:mandat	_8TX]2
p:mando	g9UE1C
p:mano	[9?@QY
p:manque	a?7Eb@
p:mantenimiento	2SUACV
p:many	1A5?fU
p:mar	RK<LCa
p:march	h]>Z.6
p:marché	EF5DXb
p:mardi	IEG>Ha
p:margaret	O?bF6K
p:marine	@NXJMU
p:marisol	DFkC;A
p:mark	;FWI=a
p:market	FG>HX_
p:marriage	TMDL?Y
p:marta	[?CAHY
p:martedì	DLFK?g
p:masern	DLDMDh
p:match	UG>L7e
p:mate	?J;ISZ
p:mateo	TIGG=]
p:material	1@?JAt
p:maternity	6HUFP]
p:math	4CAJgI
p:matin	EG>H>i
p:matricola	8FTF<Y
p:matrícula	H5P?.c
p:matter	TM8IaD
p:matur	.JUR_H
p:maturity	/Ka]CO
p:may	Q=SFSL
p:mdm	GKRM?]
p:me	Y,@ROP
p:mean	ULALa@
p:medical	4?A9To
p:mee	28M@[[
p:meer	9;nN5I
p:meet	DA+>{5
p:mehr	>5VgH>
p:mei	HLZHc5
p:meisterbetrieb	HMDNIb
p:meld	LM^H@M
p:melden	GHS?:e
p:member	EIB=gS
p:membership	[SC]:P
p:memorial	IMCNCc
p:mend	BLEJo4
p:meno	=EBB[R
p:mensen	]LBJ?Q
p:mensual	+_>8PW
p:mensualidad	YHVM[?
p:mention	VH;H>]
p:menu	:X:E]K
p:menuiserie	=JBNJk
p:merci	KV@;]M
p:mes	WT:aCG
p:mese	5ZaM;Q
p:mesi	:HaRDQ
p:message	<H*I^]
p:messe	@J:M=r
p:met	&GMWQY
p:meter	M[@?SO
p:method	NaTAM;
p:meubl	HMaFCL
p:mevr	<GUMYQ
p:mevrouw	OO9AOa
p:mia	EK<NHi
p:mick	ENBLEc
p:midi	HHHL@c
p:midnight	GD-FbQ
p:miete	+9?BZf
p:mieter	9CCE>i
p:mietvertrag	Q@NF@Y
p:mijn	<CY<VM
p:mijnheer	EJFMJd
p:mil	NU5E>a
p:mile	=APFYQ
p:mileage	8]>FD[
p:milk	aFAG@G
p:mill	N@+G_T
p:millbrook	=FFJ@n
p:million	2HBKDq
p:min	l<[B:4
p:mini	DG6M?p
p:minimum	ZOi;.D
p:minut	&E9Z,~
p:minute	=JGM7p
p:mir	eENALA
p:mis	<I>]SH
p:misma	>Sc=AC
p:mismo	4A;:0u
p:miss	BE)SDs
p:mit	+PKMBj
p:mix	KM[L?O
p:mme	'8LCfM
p:mn	JN8NLj
p:mo	2?FCV^
p:mobile	ScUC:E
p:mode	Vd3R6B
p:modem	>L?JTb
p:modification	MIGNGd
p:moet	X:WCYA
p:moeten	NI6=Sa
p:mogen	9F:F:q
p:moin	.GE@.u
p:mois	"WaLUI
p:moitié	YK>H]F
p:mollet	>WGJFa
p:moment	]J]F<?
p:mon	+=+bMY
p:monate	HYaVJ1
p:monaten	CGQ?WO
p:monatlich	F64R8h
p:monatslinsen	?ZQM@N
p:monday	?D2TR_
p:money	n:=R5E
p:monitor	@XZKHK
p:monsieur	G:a<;Z
p:montant	YCD>9X
p:monte	@YJNOX
p:month	O@QS2Y
p:month's	^F:I8a
p:monto	g=GLN<
p:mooi	@KCaWE
p:moor	_FYI@D
p:mora	>F;?bN
p:more	b3Uj)D
p:morn	'VWFaD
p:moroso	MJ8H^M
p:mortgage	>JPJYW
p:moss	6FaJ@H
p:most	SJ?UMP
p:mostra	GM?LHf
p:mot	B>jCI;
p:motivo	dC46EW
p:motor	6>b:9a
p:moulin	aJ>N=a
p:move	M@^T.L
p:moved	Y?TIQG
p:moving	+4G^>o
p:moyennant	MNaNLD
p:mr	&MLGkT
p:mrs	@_P?EU
p:ms	&MCBRn
p:much	XcV?B;
p:mulhearne	PBfF8E
p:mum	<LWMeA
p:mump	DLDMDh
p:municipal	USLG@R
p:museum	THb@Z6
p:music	>MfWJ=
p:muss	0VK:VQ
p:must	d;X7PA
p:mutual	5i?K>?
p:mutuelle	QV6HSX
p:muy	AC/?Km
p:mw	BE.JAs
p:mwst	FM[F1T
p:my	T=<ZNN
p:más	FQR>j;
p:même	<RPN_D
p:möchten	2DrPG9
p:möglich	7Ab5FP
p:müssen	2Pa_H@
p:n	W=X@>U
p:n'a	G9G9Oe
p:n'avez	F[Z?EN
p:n'ont	;WHNDZ
p:n'y	FL=GRY
p:na	3:LAaL
p:naam	A>EMIi
p:naar	CSO<bD
p:nach	f5ESAK
p:nachzahlung	k2<HCT
p:nacimiento	9D>MCq
p:nada	%f"XBZ
p:nadia	GLCNEe
p:nadie	FH>K?j
p:name	5A_@?^
p:namur	J@aHDF
p:nata	KJ=N9o
p:national	6ISG:]
p:nato	KL;M=i
p:natural	jE6Z98
p:nd	TR3D]F
p:ne	ENPd;N
p:nearly	T5w?01
p:nee	P9[D[G
p:need	3@X:a]
p:neem	FJFY8Y
p:neighbour	LD/CP_
p:nel	2UDi7M
p:nella	=L8=dM
p:net	@P[8*a
p:nether	FMNN;h
p:netto	6'h=+Y
p:network	>GVJ>V
p:neu	U>PM-d
p:neue	b>)9]N
p:neuen	M_aT:=
p:neuer	UT5WPG
p:neuter	HMLM5e
p:never	hF_B22
p:new	MJ;M:i
p:news	%PRDaT
p:newsletter	3H?KFn
p:next	?V7eaG
p:ngozi	<NaMKH
p:ni	CN,I6r
p:nicht	M7IqP@
p:niente	MD@WTO
p:nieuw	5RU9JZ
p:nieuwe	2OQBTU
p:night	F>K8TY
p:niks	<[7f-S
p:nil	T7EC0a
p:nine	MKaJR@
p:ningún	@_QI>I
p:nivel	KOCOHd
p:no	/PXKWW
p:nobody	[aTI>=
p:noch	XBZ2QK
p:nog	jXI)V9
p:noi	AU8a8]
p:none	V=RGIH
p:nooit	EJ@JTZ
p:noon	DH4CT_
p:noor	RKXL=N
p:noreen	VLfL?:
p:normal	9VZA8X
p:normally	ENJNDc
p:northern	=L=M^W
p:nos	VJ?F6e
p:nosotro	<>]3NO
p:not	@abV7K
p:nota	QAY7JH
p:notary	6K<HSi
p:note	K?L<bJ
p:noth	*iETB]
p:notic	CYFH2^
p:notice	LM6?Rd
p:nous	*<_TFW
p:nouveau	5>(8_]
p:nouvell	CJ8EZa
p:nouvelle	CP@F@d
p:nov	3E5K>q
p:november	n=]632
p:novembre	cLK=8G
p:noviembre	g@=D<F
p:nowak	DI=I_U
p:nr	C<QJXS
p:nu	&aNX.S
p:nuestra	9@R>2b
p:nuestro	FK:aAX
p:nueva	4C3iV;
p:nuevo	KY6OKT
p:nuit	DW<L?c
p:nulla	=_LMTH
p:number	[=aE'L
p:numero	3DD]<a
p:nummer	/a/X)o
p:numéro	Zah952
p:nun	DKH?ZT
p:nuova	ED@DBh
p:nuovo	3SW4ZF
p:nur	-MOKKa
p:nursery	gMCK?I
p:nutzungsrecht	GKL<YX
p:nº	KACKDd
p:nächste	:XUVLH
p:né	PAXC:U
p:número	+RX7;g
p:o	P+Gs:F
p:ob	YDID=O
p:obra	9FX=f8
p:ochoa	GKaIAE
p:october	_ZEF7E
p:oder	6@KeMC
p:off	M=/L<t
p:offen	a(A2KT
p:offence	GF8IVW
p:offener	Z><=7]
p:offer	2FO?Kk
p:offert	IU:J<b
p:offerta	JM<]JV
p:offerte	EGNH>[
p:officer	GL>LW_
p:official	@GTOH_
p:oficina	:AM[8U
p:og	WH;HMY
p:oggetto	JS]=8Q
p:ogni	EGYR^<
p:oh	>IWM>a
p:ohne	:1WU6a
p:oil	O>HLDe
p:ok	]XCLZ:
p:okafor	?COGZQ
p:okonjo	?L]LHI
p:okoro	?MaN<U
p:old	E5^=[I
p:oltre	>VX<]G
p:oluwaseun	<NbLEJ
p:om	42NI=i
p:oma	BK:HMf
p:omaggio	?]ALIL
p:omschrijv	8F:LHp
p:once	T@3F;e
p:onder	QXTX5I
p:onderhoud	BS8J>c
p:ones	/g:KEZ
p:online	a=%R[D
p:only	D8>>1r
p:ons	?[aP;G
p:ont	BEaHa8
p:ontvangen	=1N5.l
p:ontvangt	3EGIZe
p:onze	V:P;TO
p:ook	aP8IZD
p:op	E>U=aR
p:opdracht	3T9VCk
p:open	S:B@VT
p:operative	:_GNIL
p:operator	>JaBED
p:opnieuw	CC^F8T
p:optician	7FOLaJ
p:option	UI9W?a
p:opvang	ZBCL>P
p:opzegg	<>260w
p:opzeggen	7YT8RI
p:opzegtermijn	GD6IDh
p:or	JF2TS^
p:ora	GD?FQ^
p:orchard	UENL@P
p:order	Io":OP
p:ore	<OX6GW
p:original	8@HIPh
p:ort	<F?NCo
p:ortega	=EGMEk
p:osei	XE>F@V
p:other	W?+DLa
p:otherwise	7>FC3m
p:otoño	EHDNk6
p:otra	ABaUa1
p:otro	3_HTML
p:ou	XV<aJF
p:ouder	X>M=t)
p:oui	@GgFCK
p:ours	9HSJSZ
p:out	?gIEHV
p:outage	ENENGe
p:outside	YX]E3B
p:outstand	Q:&?T[
p:oven	5F9>1y
p:over	LE@ZZM
p:overdraft	YD^K=D
p:overdue	b85F3O
p:overeenkomst	IGe?GF
p:overleaf	QK=c;D
p:overmaken	f8V>V9
p:overpaid	<[8H9a
p:overzicht	;LMOMf
p:owe	iKL==D
p:owed	?C8G6o
p:owing	Z04DSM
p:own	@CJ:?p
p:owner	iB?BKN
p:oyelaran	FM;NAi
p:p	*RXMZM
p:pa	6?mF;8
p:paciente	J;1F3n
p:pack	a7WF0K
p:package	6cOQFX
p:padre	?IcE=N
p:paga	T[64KP
p:pagada	qGINM0
p:pagado	2<RDlA
p:pagamento	b*TT(D
p:pagar	S[C9DN
p:pagare	nO.S:B
p:pagata	RU0A6[
p:pagato	V:FAEY
p:page	UJ'TZR
p:pago	ReL0M>
p:pague	RC3ATW
p:paid	N=PAB^
p:paiement	OX8C5X
p:paint	BNFOHb
p:paket	3a2QV^
p:panda	FH?N?n
p:panel	8ElJA<
p:papadaki	FLEN?i
p:paper	a@6>[C
p:papier	?E7J>o
p:par	5<dACT
p:para	iDTA[8
p:parcel	GC7HId
p:parcela	IBM88i
p:parent	V;&NcG
p:parish	ENIKMd
p:park	3OW=cO
p:parqu	L^GFD8
p:part	hEU=R9
p:parte	?MEb&^
p:parti	@HCNIg
p:partie	RY<F7Y
p:partir	-VMSBa
p:partner	aYTML=
p:party	I=D@aR
p:pas	>RKa8W
p:pasa	2NQ@dC
p:pasado	ZI9Ag6
p:pasaremo	UG^<<F
p:paso	-<>C]_
p:pass	>*sL;?
p:passa	=X9FQ^
p:passe	5CRK7h
p:passenger	@HOIh;
p:passport	MAg><E
p:passt	CJUcB9
p:passé	V]F>LH
p:past	NCA<Ka
p:patente	>3iE8>
p:patient	F>0FTl
p:patient's	XD7K=X
p:patio	GKUL=a
p:patiënt	c<5H7S
p:patiëntenfactuur	KMAOHf
p:patrol	@DVK?a
p:patron	@H;M:m
p:pauline	<LWV;X
p:paws	Y;GNLR
p:pax	CNIN@k
p:pay	XIA?C[
p:payable	K(;AY^
p:payant	1r;a9.
p:payer	Y:*6]W
p:paying	[9R?TE
p:payment	keM=I)
p:paynow	7CVLXP
p:payroll	:MCM^a
p:payé	7?P?Gd
p:payée	=JaNMJ
p:paz	>IaK7S
p:peak	AHfL@C
p:pec	FELC<c
p:pedido	@K>IP_
p:peeter	GIBKEc
p:pena	7Z1hY6
p:penalty	LB0BQ_
p:pendiente	mM<C-B
p:penhallow	@C[KIR
p:pension	,G+GJ~
p:people	_A<D]C
p:per	ZUO3>U
p:perché	WX[6S2
p:period	8F^ILW
p:periode	LR-[<W
p:periodo	=ZeFPE
p:permi	9FRA6f
p:permit	P9c<U@
p:pero	aB2aS3
p:person	HB.>*y
p:personen	8Y[F7P
p:personn	Z<QKGG
p:período	_V<Aa<
p:pesa	8LZL;a
p:pet	a5?BEb
p:peter	=MGN<n
p:petit	UAc?6A
p:peux	aM@G_<
p:phon	HH<KSa
p:photo	,CE<^T
p:photograph	=KGGZY
p:pianist	aNJO?C
p:piano	fPHG'P
p:pick	K?5:ZV
p:pina	O[aHW:
p:piso	g69FSE
p:pitch	JaQZ=F
p:più	+6HbWO
p:pl	DOLONa
p:plaat	@a8B6_
p:plac	GHPC:d
p:place	NEC;dJ
p:plan	N[bVK2
p:plann	SK>J9i
p:plate	FGrHN1
p:platz	JEZ[6>
p:play	(@jEJG
p:plaza	B@WOYF
p:pleas	;FVKYV
p:please	FaE=jA
p:pleasure	BL9MHf
p:pledg	a>>J=S
p:pln	ZI>LBR
p:plot	XDF>OR
p:plus	9gPNJG
p:pm	5W>=iK
p:pneu	EK5MCl
p:po	eIVLD=
p:poi	VUa.W8
p:point	L=Z:0V
p:poli	I3^B9L
p:police	HLVB=Q
p:policy	LOdO@?
p:policyholder	KZ2JGh
p:polizza	NWDf/F
p:poll	;NDGaL
p:pool	<G;J,y
p:pop	GA7]/a
p:por	YVNAV>
p:porque	ZaJDS;
p:port	:]ME=V
p:portal	^B<;GV
p:portion	XE=I4U
p:portrait	aK@LSD
p:pos	;E^A.U
p:pose	b<3D8[
p:position	@M;ZAe
p:possible	1[L@-_
p:post	?=_>bD
p:posta	KY>YHI
p:postale	WY8KBS
p:postma	@HdH@C
p:posto	GU_@ME
p:pot	I@aBJS
p:potrà	EE3BaK
p:pottery	JLOLc=
p:pound	nG;IK-
p:pounder	CL?NCf
p:pour	aB9RVQ
p:pourrez	@:9ETh
p:poursuivre	AK;e7N
p:pp	=F9VXV
p:pr	KL=KZP
p:practis	LNaN[9
p:prairie	;GdFCF
p:pre	>J3J2u
p:preavviso	@GVCLX
p:precio	:IHT[Q
p:pregunta	DFHB8i
p:prei	;VTX:R
p:preise	DDDKIj
p:premie	/LZ[^=
p:premio	SaLB8O
p:premis	CLjJB:
p:premium	cMXJ?<
p:première	QS]H=Q
p:preneur	<I_MHI
p:prepaid	5>eH;J
p:prepar	aKQ[B=
p:pres	QK?LWN
p:prescription	7H]F5i
p:present	)V>UEn
p:presenta	?BUISS
p:presentar	KGCLf<
p:presente	[D^=*H
p:president	>G>L<q
p:prestazione	6GHMAq
p:presupuesto	;II@X_
p:preventivo	BFCC;i
p:previou	4CELHq
p:prezzo	2TU_5L
p:pric	aJ<LCW
p:price	N4<W"i
p:prij	6[RF/^
p:prima	KDYaOA
p:primary	9MALTe
p:prime	3RQTTW
p:primer	bXTS>/
p:primera	]K7[a:
p:primo	8>_B7R
p:principal	7G[HZM
p:print	DBA@^T
p:pris	P^aEU1
p:private	aKEC:Z
p:prix	=UMP7[
p:priya	=ENKCa
p:prize	PD;J<[
p:pro	HYNY<N
p:probeabo	@SITIY
p:process	3JaKFT
p:prochain	>EB:Mg
p:prochaine	<JTBcC
p:product	:?]A3V
p:proef	@@nDK.
p:program	8I>D7q
p:programme	BKEL;m
p:promise	^YcKD0
p:proof	1IB>aM
p:property	fDXFL;
p:proprietor	=NdKJH
p:prossima	=TbE=D
p:prossimo	>WQ@]D
p:protection	N9eA=B
p:prova	KXEYX?
p:provider	4aiHA4
p:provision	oD7F9O
p:provisional	aCHIe4
p:prueba	FYUN5J
p:prämie	=DCU?g
p:préférez	?J@cQ6
p:prélevé	@P7G<k
p:prélevée	AA>TUa
p:prélèvement	Dl,V]8
p:présent	9?aGaF
p:présente	W>S?9P
p:prévu	.L<bT^
p:prêt	EMXK=]
p:próxima	:UDY_>
p:próximo	38]Q0J
p:public	6E7C^b
p:puede	N+3Z"j
p:pugh	=GIOMj
p:pump	4DI^YL
p:puoi	U^>[;C
p:pupil	aL>M=I
p:purch	BMOPOa
p:purchas	NIgG7F
p:purchase	I>LD@_
p:pure	FE7AZY
p:purpose	9JHK<c
p:pvt	IL5OIm
p:période	?a5ZFP
p:póliza	N6FL2i
p:q	ZG;KEO
p:qr	R<QUIN
p:qualify	?LRML]
p:quand	8CW>YS
p:quando	FCMD6a
p:quarter	_MHQ+H
p:quarterly	]7_H9A
p:quatre	_?aBM=
p:quay	?IWH:W
p:que	0d^BIM
p:queda	V_"USG
p:quedan	[7XAf5
p:quello	3B_Le1
p:querido	=H6F;n
p:questa	FX7LNT
p:question	/@BBXY
p:questo	=]=FXO
p:qui	2VYRYG
p:quick	XabJ7:
p:quien	8H9a^G
p:quindi	E=MdCL
p:quite	:I<KJm
p:quot	@K==Zl
p:quota	HA_60Z
p:quote	VE<>;^
p:qx	ULZMa8
p:r	pY7A2B
p:ra	<C8IX^
p:rabi	4<RDhA
p:raccomandata	=EDBWa
p:rack	HLDL>b
p:rahul	CLINIb
p:rail	=K<E>h
p:railcard	>J^K9D
p:rais	aLKLDD
p:raison	>FAF:m
p:ramiro	JG@NGd
p:rappel	[6a7^7
p:rata	hN:9?C
p:rate	KCOQ>Y
p:rather	SaIWa1
p:rating	HLaOKE
p:raus	EJLE=a
p:rawcliffe	UFYE=O
p:ray	8EEEZa
p:rd	aGBH=S
p:re	YE]T9>
p:reach	XKQ>HJ
p:read	@=1GVe
p:reader	7D>IWc
p:ready	_X;<i'
p:real	L:?IaQ
p:reason	GF7GPb
p:rebate	UE<JaH
p:rec'd	XKZH>H
p:recall	2K4Ec]
p:recargo	dCGLEE
p:recedere	ALE[?^
p:receipt	;?8EPj
p:receiv	I:NA7d
p:recepción	8=4A'w
p:reception	XJ5CVR
p:rechnung	cI"O)P
p:rechnungsbetrag	mBFII6
p:rechnungsdatum	SW1B7Q
p:rechnungszeitraum	T>>H@U
p:recht	BH[@LU
p:recibido	SW=Z?M
p:recibimo	<EhKBE
p:reckon	K@GNJ^
p:recommandé	HKOIEa
p:recommandée	DHS@?a
p:reconduction	?F1l7=
p:reconduit	ORPaC?
p:record	;SM@Ha
p:recordamo	b@CK_8
p:recovery	<G7K]Z
p:recycl	^OaOJ8
p:red	YIbB4F
p:reden	6A<L>s
p:redevance	@aXQ_8
p:ref	>EGJ=i
p:reference	KBUG<X
p:refund	0:0?]n
p:refundable	oMBJA:
p:refuse	i?KJ]4
p:reg	3GaH3R
p:regard	dF:J<J
p:register	7;G;a]
p:registration	]8f9,B
p:registrato	<GaHAE
p:registro	?;LB:j
p:registry	ONJN@]
p:regret	WHBE;W
p:regular	[_<KV3
p:rehearsal	7I8G7w
p:reken	-=Z5WT
p:rekenen	F_JM_;
p:releas	6IYI<[
p:relevé	AJ=LEk
p:relief	<MIONg
p:remain	Y9Q=]A
p:remboursement	NDDCAc
p:remember	I^KH[@
p:remind	cE>I[?
p:reminder	cChG11
p:remittance	9IDNKj
p:removal	>H:MIg
p:remplacement	DK?C=h
p:renew	NKGq6D
p:renewal	]0FZ:Q
p:renouvelle	>CWaP9
p:renovación	3[DaS;
p:renovado	cK@9]7
p:rent	|5FB>3
p:rental	GU^@TC
p:rente	I5HHWZ
p:renter	BKeLD@
p:renueva	<Yak4+
p:reopen	BNLNi8
p:repa	W81F:a
p:repaid	a@DMGJ
p:repair	^B7?VN
p:repart	?CRURL
p:repayment	p5=H:6
p:repeint	CN@F_N
p:replac	@GhHY8
p:replacement	FJ?H;h
p:reply	KB7>+o
p:report	?FMEbN
p:reprise	[J4aZ8
p:republic	:JDM@n
p:request	V="PNi
p:requir	9J9KBm
p:reserv	gF7Ga.
p:resident	)A_@1[
p:residential	FJIJ=d
p:resignation	DM/JGq
p:respect	?YQNKQ
p:rest	Z8J@^A
p:resta	iQ8QAG
p:restano	ka2F<=
p:restbetrag	]^E<F;
p:reste	f@f2O1
p:restent	OJ<CEb
p:result	[F=DXG
p:retainer	^IL]<A
p:retard	CMINJb
p:retention	aJBNAE
p:retir	=HCJ[Q
p:retiro	]I?F=V
p:retour	=D7@aS
p:retta	g:<I]8
p:return	_W:0JO
p:revenu	HLCOBh
p:revenue	^L@HBK
p:review	R;TKDW
p:revisión	g9:JBO
p:rey	EIJNJf
p:reye	>K8HY_
p:reçu	kXJ52?
p:ribera	>D;KaE
p:riceve	?a<K@T
p:ricevimento	]G]J5>
p:ricevuto	IIDJGa
p:richiesta	QC_J>L
p:rien	5aKJRO
p:riesgo	Ya;J_8
p:rifatto	DFa?NE
p:right	I@XJ?W
p:rilasciato	8BdFAL
p:rimborso	QFVJ?P
p:ring	JERa>M
p:rinnova	3_YQQ6
p:rinnovo	,NP]+f
p:rise	N@XG[D
p:risulta	d:(:FQ
p:river	>L:H=i
p:rm	PJ9KBe
p:road	7SIBXa
p:rod	CN^L@H
p:roll	)<6k-e
p:roma	8H>G3s
p:rond	?FSX;R
p:roof	a;EGCR
p:room	NJT9c;
p:rosa	UB8K?b
p:rosalind	JMaJ>I
p:rose	:LEM[_
p:rota	9DFIWe
p:round	a[MD?B
p:route	@K6K>p
p:rowan	=LkLF9
p:rs	p3H>4D
p:rue	GCDCBl
p:rueda	7BHLHk
p:rule	jCUXN,
p:run	VaG@BO
p:runs	QcO8V<
p:règlement	3bK;QJ
p:réception	;@Xa<K
p:référence	?MA[LS
p:régler	a9>ABW
p:réglé	G?U@HW
p:réglée	WC3A?_
p:régularisation	GLCGHb
p:réponse	CK6aXV
p:réseau	GGeJ<F
p:résiliation	CFOB9^
p:résultat	=EQJCb
p:rôle	?K=DaK
p:röteln	DLDMDh
p:s	SHM5>a
p:sa	7B'Q1y
p:sabato	VGO@a>
p:sache	?Da?FI
p:safety	5E[HNM
p:sagen	FJ:IZO
p:said	rUT?%3
p:sainte	JMKNDb
p:saison	9C3_[D
p:sala	e=T8T<
p:salary	?E4JAr
p:saldare	HTkGY,
p:saldo	fML4J=
p:sale	E>)XLg
p:salle	7G6UZV
p:salt	<=8Io3
p:saludo	JMCMHd
p:salut	JHgJA=
p:salvo	ERa@;D
p:same	:UBJgH
p:samen	g78C>G
p:san	DGD=Y[
p:sander	TC8MDa
p:sanitaria	=I9>bV
p:sans	NB2aYJ
p:sanz	KJ=MEh
p:sanzione	^B1Fg9
p:sarà	ZZWEG8
p:sat	J:J>H_
p:saturday	EA8BUe
p:sauf	Y=[;.R
p:save	PD-F/l
p:saver	;NVME^
p:saving	(E1D9~
p:say	3>Si@P
p:says	a;'@F]
p:sc	SGEI7a
p:scade	)VPdb9
p:scadenza	K*KX>a
p:scaduta	B?1A<r
p:scaffold	;MEN?i
p:scala	FF4E0w
p:scan	RJ:CJU
p:schade	9CIW<X
p:schedul	;G=FZ_
p:schedule	YRWG?E
p:scheme	kF7K.C
p:schicken	Y7<]7P
p:scholarship	/@OKh?
p:schon	0?U9YY
p:school	N;A@La
p:schreiben	4U:C5l
p:schriftlich	BG:a4b
p:schriftwechsel	aKINMC
p:schrijven	2kKK>=
p:schuldenaar	GMIMKa
p:scolaire	cH7A4T
p:scout	aLBJ_:
p:screen	:G@J>l
p:season	MQ_a"I
p:seat	T=l9S5
p:sech	aBC9OK
p:second	XKG<a:
p:seconda	]BB=TH
p:secretaría	<MdLCB
p:section	YI+I2i
p:security	?aaD8S
p:see	IB=CFg
p:segreteria	V?6DWR
p:seguimo	4H>GV]
p:seguir	7X[OW9
p:segundo	c?SKK=
p:seguro	Va9FLG
p:según	KY=C^>
p:sehr	NKY6LO
p:sei	/RY4WP
p:sein	A7HMeG
p:seis	>BVB6d
p:seit	D9g:"S
p:seizoen	@X0Y^A
p:sekretariat	GK>NEi
p:selbst	8<Y3/o
p:select	>K=M@m
p:self	[D;K>P
p:sell	;HH?3g
p:semain	=HZFc<
p:semana	>@7Bn?
p:semester	L<XWUH
p:semestre	?ZU]Z2
p:sempre	6ERaa<
p:send	EeLX=K
p:sensi	I?cA7?
p:sent	WVR8TC
p:separate	;NFNIh
p:serena	CW9DAe
p:serenazgo	L^GFD8
p:serial	<B[JBQ
p:serie	EJ>MFk
p:seront	>A[EVM
p:serv	cE7HAR
p:serve	=@WVUD
p:server	9FDKFm
p:servic	9F]IXJ
p:service	8AQAMc
p:servicio	2S7C.w
p:servizi	HM:I[O
p:servizio	RCkFA=
p:servono	;D[:YN
p:ses	<IE>Gc
p:session	aHXC1E
p:set	X^";JW
p:settimana	?V9CVR
p:settimane	DEVF:Y
p:settl	A?UECd
p:settle	^Q>EKI
p:settlement	ZI?HBP
p:setzen	jGKHM6
p:seul	[<Z0FO
p:seven	3JQLTZ
p:severn	ENJONc
p:sewer	gLBML8
p:sex	?JOK;_
p:shall	;Ep;BB
p:shar	OA:<T^
p:share	a7F;KK
p:she	4G8EaR
p:shed	/XbCER
p:sheet	5IDI1r
p:shift	<J;NDk
p:ship	kF;MC:
p:shirt	SH:Uf8
p:shop	DT^>@S
p:short	^C)AYL
p:should	Q;D5r6
p:show	DA">E|
p:shown	JH2F@c
p:shri	8EBLIm
p:shut	.G9Iaa
p:sia	ZGPF>H
p:siamo	1XZX2[
p:sicher	YD5SVS
p:side	5XMIF]
p:sie	H;D]:c
p:siempre	?BaCBN
p:sig	,6@T]Z
p:sign	HXQUa6
p:signature	d>0:@T
p:signor	:?XDLU
p:signora	J?aB3a
p:signore	<JDMCk
p:sigu	/DVa^1
p:sigue	aUH;5S
p:siguient	AB=GSa
p:siguiente	LLB>;h
p:silver	;C6I_[
p:sim	4U_K3P
p:simply	=LBMCg
p:since	g9g=A2
p:sind	>K@EKf
p:singapore	fF;K_7
p:single	L^<KaG
p:sink	hE1H8N
p:sint	a?:GBK
p:siobhan	5I6NFt
p:sir	?XLFTX
p:sister	I@7H7o
p:sit	<]ENDN
p:site	4WbXCI
p:sitt	SGY^1B
p:situation	5MHM<r
p:six	RMIOdF
p:sk	9GbK7B
p:ski	]FaJA<
p:skiing	GMEM?g
p:skip	EaOVT@
p:skonto	dDCKD@
p:sleep	6E[K=T
p:sleutel	DJZK<W
p:slip	[;SF9P
p:slipp	_GUJ<G
p:small	NDP@PV
p:smart	3fNE>M
p:smith	ANDNJd
p:smt	8K5MCs
p:snow	UG6K9Y
p:so	F_3[RS
p:socia	9>/;ab
p:social	a=5LET
p:society	_BHK_<
p:socio	C2,DLt
p:sofa	6a?IMd
p:software	>KAMDl
p:soin	>B>HaU
p:soit	aBX>GG
p:sol	<L<EbM
p:sola	7^EYNG
p:solange	FM]>aD
p:sold	/=QC[W
p:solde	MVQ>1T
p:solicitud	GD=BQ]
p:sollecito	8?@MJk
p:somebody	9L@HQZ
p:someth	,G9?h]
p:somme	K7;BMj
p:sommer	EDPF=a
p:son	_PD<TG
p:sono	YN:CLU
p:sons	4G9K^g
p:sonst	8?/<aP
p:sont	bAK92]
p:soon	:ZXOTK
p:sooner	8KKdNB
p:sorry	IT"<Gn
p:sort	ND6FR[
p:sosta	GF>KB_
p:sotto	X?@IEW
p:souhaitez	7IZI2b
p:soup	=KHJHk
p:sous	XAEF3a
p:souscrit	UEU5=S
p:soy	NB[B@U
p:space	UZaNE;
p:special	M6?FU]
p:speed	6J?LY]
p:speeltuinver	;LMOMf
p:spend	0=3@ba
p:spent	CJbKTD
p:spese	JP>CC[
p:split	p3:J=9
p:spread	ed5A[)
p:spring	cM4SSH
p:spätesten	e5WOA@
p:squad	fN<MI?
p:square	GM;KW]
p:sr	G;6=Kj
p:sra	686N9|
p:ssa	0CcB=^
p:st	OY7DLV
p:staan	aF3CUR
p:staat	a1a2V@
p:stadt	;UWK>W
p:staff	6^XJAM
p:stage	[F?K?Q
p:stagione	SEGK8c
p:stair	5I[IMU
p:stamp	MJDE4h
p:stand	_5;A]C
p:standard	:S_;0S
p:start	>LKN9a
p:stata	aJN?UD
p:state	JHMD@a
p:statement	]E"A;i
p:station	5CAFWa
p:stationnement	N;T<KT
p:stato	9GB@_U
p:statt	5W/3Ri
p:statu	S7[>3P
p:stay	VBVRU?
p:steht	C>2[cO
p:steigt	LWF]>K
p:stellen	UHD;Ab
p:stellplatz	5FcFAN
p:steuer	X_HKH=
p:still	rMO1N0
p:stilzwijgend	FDQ[;L
p:stopp	eES[2F
p:stoppen	DJQ];P
p:stopt	6T2Y7]
p:storage	_YZE6=
p:store	PHYI5O
p:stornorechnung	>MNOOc
p:straat	X]:J+b
p:straight	;GFMCg
p:strand	FMdOF?
p:strata	h=EKA=
p:street	OBO=HZ
p:strom	>D]<[D
p:stroom	CT<CWZ
p:student	eC=BOR
p:studio	G4T5?a
p:su	NQ@X_B
p:sua	MIE;Ja
p:sub	Y?]I=B
p:sube	EKChR8
p:subject	[GAI+k
p:submitt	WL;LWG
p:subs	ZJaFV6
p:subscription	mZ:d"4
p:suit	><5EYf
p:suite	dT@=QG
p:suivant	8?YE?Z
p:sul	;X8?Qa
p:sum	W:EBLQ
p:summary	;JBMFq
p:summe	SS:E@S
p:summer	^<_PS9
p:summon	SM?KUM
p:sun	7F7G[a
p:sunday	GC-FJf
p:suo	:OaH<[
p:super	;GAMMl
p:supply	^DIG=Q
p:support	U[SH<E
p:sur	D1EEAk
p:surcharge	_M=MJJ
p:sure	JJ?LXR
p:surf	=D8KBm
p:surgery	YI1G?c
p:survey	>I9?Pd
p:surveyor	TI=L?]
p:sus	*AL:Tc
p:suscripción	TIMY:I
p:suspend	SK=JXM
p:suya	8E4?8r
p:svwz	6??K5y
p:swap	3c?a];
p:swept	UEgK>6
p:swim	@LPU;[
p:swimm	cF7K=E
p:swimmer	YNYLQ?
p:swing	<IBM]O
p:switch	4TGXJW
p:sycamore	@MXMEY
p:számla	o=,A.5
p:sábado	BJFNaC
p:sé	=Sf<8G
p:séanc	bDH?EI
p:série	FMFNKe
p:sérénité	<CX=F^
p:sì	<K_D[>
p:t	"KIGac
p:ta	NAFa4[
p:tab	bK:J;M
p:table	cB,;TI
p:tacitamente	EAZN8P
p:tacite	EKAcA>
p:tacitement	FJPe9G
p:tacito	;AH^BZ
p:tag	34a:GX
p:tage	8X+EYT
p:tagen	?cZ<JC
p:take	T2%TR^
p:taken	5alII?
p:taking	9E_H8Q
p:talisman	=JDJ^W
p:talk	=K2KUk
p:también	>AVZHO
p:tan	5D-I;w
p:tanneur	FKVL?a
p:tanvi	T>^J7H
p:tap	>K;AGg
p:tapir	NMaOMD
p:tard	Q<#7Cu
p:tardar	U;U8^A
p:tarde	7<+5mF
p:targa	;EKH9q
p:tarif	:Rj-3F
p:tarifa	QZ:B]B
p:tariff	CHWV6V
p:tarjeta	:ETiAH
p:tarrant	JMRN=^
p:tasa	CZZL;N
p:tassa	@I<a]:
p:tax	e=;C7X
p:taxe	F]LQ8Q
p:taxpayer	<LFNKj
p:tb	6eBB=S
p:tds	9IHNIj
p:te	cTS?;D
p:tea	DJ9N8o
p:teacher	7KRK[L
p:team	L??CdK
p:teatro	CJ?NbC
p:tegen	CH@K<k
p:tejado	_25D/a
p:tel	VI@MYH
p:telefonata	<C:b5Z
p:telephone	IcRCP@
p:television	ALCNJe
p:telken	DMK<=g
p:tell	UDU?RJ
p:tempo	9AAI:k
p:temporada	=G_:d>
p:tenancy	GGaX@D
p:tenant	ZCjFL6
p:tenga	?KPLM]
p:tenzij	BEZBa@
p:ter	aWZDT/
p:teresa	=F?MVa
p:term	h7WS3B
p:terme	]H9_=C
p:termijn	>_<J@W
p:termijnbedrag	]ROIH<
p:termijnen	Pi=>P:
p:termin	a=C:b7
p:termina	ViMK,:
p:terminat	Z[?E8X
p:termine	%PLa_D
p:terrace	EKSJ:^
p:terug	"8J8F{
p:terza	:FUESR
p:tessera	73?Baj
p:test	/;b6WL
p:tevoren	CELBHc
p:th	aZM<l%
p:than	RQ;a9X
p:thank	@U:JFi
p:that	:Y@HcU
p:that's	I;AP+p
p:their	2X[A^B
p:then	)R'QLn
p:there	:a=<Fh
p:there's	EnH;RC
p:therm	HNHNCc
p:these	VA^JN>
p:thing	"?EgHU
p:think	8J2DQs
p:third	V8VRSF
p:thirty	:aNHCP
p:thoma	EFEK@k
p:thornbury	AMEM:k
p:those	VKWG6O
p:three	e@k</;
p:through	Aaf:K;
p:thru	<LML<]
p:thu	4E5:o=
p:thui	:C33mJ
p:thur	5G8FTj
p:thursday	aC<KUF
p:tick	PR5^3V
p:ticket	>;a;NR
p:tidwell	eLXMB7
p:tien	5@c[b/
p:tienda	FHALAi
p:tiene	JT0-Ya
p:tienen	?K>DPd
p:tier	.s=F?9
p:tijd	?Ea@4T
p:till	q>"A8V
p:time	EXJKcE
p:tin	U?MG/a
p:title	/B/I,}
p:titulaire	HJcLT?
p:titular	7=OE7p
p:toch	1>]h68
p:todavía	E<a6ZQ
p:today	X7@CJ[
p:todo	>8IPUV
p:together	PFED2b
p:togliamo	EGUG<V
p:told	BTC:Sa
p:toll	]C@GBO
p:tomato	CKLL:e
p:tommaso	AECMKg
p:ton	I^<T)[
p:too	;_3<bQ
p:took	4F_K;U
p:top	86F9Tc
p:torneo	<LQCYN
p:tot	4KXX,a
p:totaal	hJ-@DD
p:total	al%?D>
p:totale	bU"7XD
p:touch	IIZJ>T
p:toujour	SBLG>a
p:tour	VE4Xh9
p:tout	8K]-=e
p:toute	6J<B=n
p:toward	DA8L5h
p:tower	INJNHa
p:town	9F0KAv
p:trabajador	FMANIf
p:trabajadora	CGWK8[
p:trabajo	YIK;>V
p:trad	FJXK@R
p:train	H?DFKa
p:tran	<KFMAl
p:transaction	5C2J5s
p:transfer	D319Vf
p:transferencia	27i7j3
p:travaux	TC7BWT
p:travel	+?m:R>
p:tre	BRXEaB
p:treasurer	BIWF3a
p:treat	HA#G-t
p:treatment	FI?MFf
p:tree	PF<KD[
p:treinta	:^[XZ1
p:trente	K@FE9f
p:tres	LVW(k6
p:trial	aOFZJ@
p:tried	oB>D9A
p:trimestre	hM,Q-G
p:trip	R9M:PT
p:troi	fCJ>W?
p:trotz	a:5=?Z
p:truck	HJhJ:<
p:trust	a>TH^5
p:try	?G_;*c
p:ttc	WVP:^6
p:tu	@PTZ9R
p:tua	OA+VX[
p:tue	7I@<Nd
p:tuesday	TE3B^I
p:tuition	fALEAB
p:tun	XG2a3W
p:tuo	;V;_WG
p:turn	A=N<Gb
p:tutti	fJ:CN?
p:tutto	?[RA=Q
p:tv	P0RRPN
p:tva	[bLF@3
p:twee	>[S6g@
p:tweede	cEdHY-
p:twelve	9@PMA]
p:twenty	aJTFa3
p:twice	5aMH<a
p:two	NR^7AL
p:type	(9h?[<
p:tyre	VX8I:R
p:técnico	BK<Fk;
p:téléphone	DEaXB=
p:término	>I@OC]
p:u	;YKGKY
p:ufficio	>FKF^P
p:uhr	B5O5iD
p:uit	KI@c6X
p:uiterlijk	S=N2ZN
p:ulteriore	cCTDKA
p:ultimo	c>KJ>K
p:un	G4KTSV
p:una	HNY@5Z
p:under	5;O@Kn
p:unidad	a>9MJY
p:union	[GaKA>
p:unit	[Jc:*B
p:university	BK_Ha>
p:unles	GB=aUO
p:unpaid	V<L;+Y
p:uns	@9NFT[
p:unser	/@I39m
p:unsere	_=C;6Z
p:unserem	d8nDO"
p:unserer	2=7@Jr
p:unter	:E7UJe
p:unterrichtsbeginn	GL?I?f
p:until	OOO;FW
p:unverändert	F^;E=R
p:up	TPWF?L
p:updat	.I5Aff
p:update	=JJHS[
p:upkeep	aL>K>G
p:upper	LJ[Z5I
p:upright	>K^LCO
p:ups	IKdBa5
p:ur	YK:N_@
p:uren	HK;[:Y
p:ursina	BK5H>l
p:us	QBRP+_
p:usage	R;UJ<U
p:usd	IA:T/a
p:use	C=9]<i
p:used	J8S;ST
p:user	CHCLHd
p:using	JL>aI^
p:uso	TEa:6M
p:ust	U[9ZPB
p:usted	/c)Xd@
p:usual	XK9HTV
p:usually	BNCMaL
p:usuario	4>m?8?
p:utente	IIDLHg
p:utenza	FMGKBc
p:uur	"a.8^[
p:uw	Q=?IeK
p:v	W<:7Hb
p:va	ZcX/A8
p:vacacion	;IOYRK
p:vaccination	=DCBk9
p:vaccine	2:XI(a
p:vacuna	:Ia?d8
p:vak	LNBOJa
p:val	LNLL>e
p:valable	QRUB5O
p:vale	5>CGSa
p:valencia	FK9LGh
p:valley	ALBOKf
p:vallé	HKFMJa
p:valor	Q[8H7Q
p:valt	@H:Z7b
p:valu	3K@L9w
p:value	A8TJ_N
p:valuta	KFf>?A
p:van	CCR@P[
p:vanaf	.Z6>5o
p:vandamme	JJAMEf
p:vanmechelen	GMIMKa
p:vanzelf	GV=[?Q
p:varie	BBJAcB
p:vasseur	CL=H@k
p:vast	==VTHR
p:vaste	IJ<ISZ
p:vat	dN+C_J
p:ve	FK@aa@
p:vece	IIe<]3
p:vecino	OE>@Ua
p:veertien	@DW>cA
p:veg	CHXX9Z
p:vehicle	O<aD1J
p:vehículo	[?O^?A
p:vence	p"1XUI
p:vencimiento	e?Q6@A
p:vendredi	=E=CPb
p:venerdì	DL7H_Q
p:vengono	:aJLIW
p:vente	ZM:LF[
p:verandert	CGaF6[
p:verano	<FC?dH
p:verbale	XG4J3d
p:verde	HBVY@Q
p:verein	TH1V_A
p:vereinskonto	=^=K1a
p:verleng	FKe;PA
p:verlengd	U6LaX@
p:verlengen	<T4SPV
p:verlängert	MUSa.E
p:verlängerung	<@L^3T
p:versamento	AJQO@X
p:versare	n8H:-F
p:versata	>BaNHR
p:versato	;>gIBJ
p:versement	aOE>3F
p:versichert	8HWC:X
p:version	BL8NHm
p:versé	8Ba;VS
p:vertrag	CNLV3a
p:vertragsbeginn	FIkHB6
p:vertragsende	9LZaS8
p:vertragskonto	KNBLHa
p:vervaldag	U:3QaL
p:vervaldatum	N8/DaI
p:verwacht	LIEL;h
p:verwarnungsgeld	PF?CBY
p:very	":7Ea_
p:verzeker	J=bUV4
p:verzekerde	JK;MLi
p:vez	R4WJ+]
p:vi	B?XX:T
p:via	&MKCY_
p:vice	DNGNLe
p:vidal	GKQMk5
p:viene	5>cVKE
p:vient	?X<Bf?
p:vier	Q['>?_
p:vieux	AG7IaR
p:vigencia	;PU=;S
p:vigente	7@dF3B
p:vigueur	:LI?k4
p:vijf	?]SJ;N
p:village	YNEN>X
p:ville	KMHN>f
p:vin	=IhI=?
p:virement	R=V:FQ
p:visa	?VL>PS
p:visit	JBbEGE
p:visita	BPcB*X
p:vo	?E?MXT
p:voir	O<?a=E
p:vol	@J;I7m
p:voldaan	M@aI4J
p:voldoen	c=_>1>
p:volgende	7i6V7B
p:volta	Ia;K;P
p:vom	KFDK/d
p:von	TO]':V
p:voor	DCB>]Z
p:vor	Z>C6QO
p:vorher	,SRCaB
p:vorig	JJ>CUQ
p:vorst	FH?K?m
p:vorstand	a^L@=E
p:vos	"al4FG
p:voted	B>aDA_
p:votre	?NTRWK
p:voucher	o=b?-/
p:vous	27RZLZ
p:voyage	=KCJU[
p:vragen	WHYJ[?
p:vrij	=AJi[8
p:vrijdag	KLELc@
p:vroeg	=II?Cd
p:vroom	:F^K<Q
p:vu	AB1FTh
p:vuole	GK@FaK
p:vystavení	eF?G>>
p:véhicule	+G0;Ug
p:vélo	?NIRBZ
p:vóór	TMHG@R
p:w	1<gA<I
p:waarvan	=?KJ<g
p:wage	*>+:Xz
p:wait	];UUCE
p:walk	9E?EeG
p:wall	KNcLL?
p:war	9RVAFa
p:ward	:IZI5^
p:warehouse	AM]I8N
p:waren	SI1?=f
p:warm	7C_D[A
p:warrant	>H]I<N
p:warranty	<GaI;N
p:wartung	>?aL2_
p:was	MY?,O[
p:wasn't	|JLB3%
p:wasser	ZD-GSR
p:wat	05P64k
p:watch	FLbNDK
p:water	d<D9%^
p:wattle	IIaM[<
p:way	QB3W-c
p:we	WJJ@aI
p:we'd	X?i6J6
p:we'll	1P"aSf
p:we're	T/;PJa
p:we've	P-XH1]
p:weather	BNHN@i
p:web	?K^CBP
p:wed	JGA<Pa
p:wedd	[D]GL<
p:wednesday	/IROQV
p:week	8X^FQQ
p:weekend	XD@DYH
p:weekly	R>EJQR
p:weer	<P<UDa
p:wegen	AB8_4f
p:wei	CK>LGh
p:weiter	OR?b>O
p:weitere	1?Z^)U
p:weken	6QY?b;
p:wel	=>S<VO
p:welcome	1IFBSc
p:well	4CFBIk
p:wenn	;8T>TX
p:wensen	JL?H;i
p:went	T<5H/j
p:wer	0XnLE5
p:werden	/Y':Wb
p:were	ZXMC&K
p:werkdagen	3EQD5h
p:werken	BTf@_/
p:werkt	_Y<LDC
p:weten	:=+UMb
p:what	W^6:?U
p:what's	OKOJ2k
p:whatever	WK=_OA
p:when	P2HHA_
p:whenever	HK<KHf
p:whether	AHPJ3f
p:which	]9V;3V
p:while	1BHHKa
p:whitby	>I:MDn
p:white	>CfF[5
p:who	+P?7ha
p:whole	GS*X?c
p:whom	GOBCVg
p:why	8I7@/r
p:wie	?OJ:aP
p:wieder	M/YKUE
p:wij	DW@>M]
p:wil	aDRK+R
p:will	1]ERhM
p:willkommen	AJVJa;
p:wilma	MOCONa
p:wilt	-;RVEU
p:window	^DSD<E
p:windscreen	=K[L:Y
p:winifr	=KEMDh
p:winner	:LKNEi
p:winter	K=/Q.y
p:wird	E@a7b@
p:wish	9CSEJZ
p:wissen	JIKIDa
p:with	9VQGfF
p:withdrawal	6D6HTg
p:withdrawn	,H=IVi
p:within	F?JCaP
p:without	X24QNY
p:wo	3C5E^P
p:woche	IL<MLc
p:wochen	9]J/fC
p:woensdag	9@DBRa
p:wohnbau	fGBMGD
p:wohnung	>J9DWg
p:wollen	A^?WDI
p:won	<E7HLj
p:won't	WHW4NH
p:word	+HSHs5
p:worden	;CaMb9
p:wordt	#U?T7q
p:work	D2<>^c
p:worker	:DVJ>a
p:worth	+YZKQX
p:would	<Q]WR?
p:wouter	FJ9KDl
p:writ	GIL;8a
p:write	WGNW3W
p:written	UJTW3S
p:wrong	;FCFIg
p:wrote	_I[G9B
p:wunsch	=G7HRf
p:wurde	DL*,,s
p:www	FIIJ?b
p:wäre	UIZ>>I
p:x	jPP:/E
p:ximena	EJANJg
p:xx	CGXF:a
p:xxx	_J@IAH
p:y	A;JX?e
p:ya	DNFXd@
p:year	QJxKE1
p:year's	k=TaX"
p:yearly	aAXWL6
p:yellow	BMBFPa
p:yes	U?P=KN
p:yet	a<aF6=
p:yildiz	GHGKBg
p:you'd	HaZQPD
p:you'll	:S-V7q
p:you're	U0cNRA
p:you've	AWiJL<
p:yourself	9FSF_K
p:yr	U@YG9L
p:yusuf	TIcH@?
p:yıldırım	=KaJHC
p:z	+EHGOp
p:za	[?FSLD
p:zaal	Z>SHPJ
p:zahlbar	SY.BGR
p:zahlen	jIE9^5
p:zahlt	<@QF_T
p:zaterdag	8>OAZN
p:ze	);d:3a
p:zeggen	WAD<]L
p:zeit	LCBDCd
p:zeitraum	9AaD<S
p:zelf	fV]2O3
p:zero	dJDH9F
p:zes	FD^H0c
p:zet	;a7Y;P
p:ziehen	9a[U4C
p:ziet	KLUJ5c
p:zijn	2=SV>a
p:zimmer	@LINIg
p:zin	JN@_?S
p:zinssatz	>E]CDK
p:zit	5Wc:AC
p:zitten	GKBI9m
p:zo	>ZEBZF
p:zoal	GKGCGb
p:zona	VHNI4a
p:zonder	X:K8SX
p:zone	W9aB*I
p:zoo	ZA_NH:
p:zorgverzekeraar	ILDE=b
p:zu	Y-;Y[N
p:zum	EVH@]I
p:zur	V=KMSJ
p:zurück	4TSDJS
p:zusammen	a]7:7B
p:zustellung	;FTJ;a
p:zusätzliche	CILNOa
p:zwar	6FUCPX
p:zwei	VKRKa=
p:zweite	7DaAd=
p:zwischen	>H]C[?
p:zählerstand	AG?I]P
p:{x}	>Ie@aL
p:¤	mX<J2O
p:ª	?TEIZT
p:º	OY?=QJ
p:à	gPP;X7
p:ça	F:MTTR
p:è	e6U"_B
p:échéance	PYTS;F
p:école	BN?NFh
p:émise	:DCJEa
p:énergie	aFDW?K
p:étage	MNAOMb
p:était	eE4E:M
p:été	FGP,WZ
p:één	@4]0TV
p:êtes	0VOZ/c
p:être	?GPIaG
p:última	aC:F_@
p:último	IFJ;.g
p:účtu	YE8G8M
p:über	J5a6<S
p:übergeben	<IZJJX
p:überweisen	D,I92l
p:überweisung	4EaLIS
p:überwiesen	9B2<a^
p:částka	aFCG?D
p:क	eIBKF<
p:ब	[D=F?K
p:ल	[D=F?K
p:⏎	KFT?Sh
s:! #	WX<C]G
s:! for	kFHNI8
s:! il	IKCIAd
s:! it	ML2H9g
s:! je	FIcI]4
s:! last	QC,CXa
s:! the	=LBM@h
s:! your	:HaLQO
s:! {x}	GM:OIj
s:! ¤	Q=MIHU
s:! ⏎	SB5DaH
s:# !	QB9GVS
s:# #	R>]MAR
s:# .	YFaB:N
s:# :	cNH@d3
s:# ;	9JPH0f
s:# a	>3NRFe
s:# aan	+YCLY_
s:# ab	aA6E>[
s:# abgelesen	JLBLIa
s:# abonada	=B[MLY
s:# abonado	<HGLKf
s:# abono	<EFOOg
s:# acconto	@BMNMb
s:# account	WV?IDK
s:# addebito	;Q?IGX
s:# advance	=JKOLf
s:# after	a?;HQH
s:# ahead	CG8ZRW
s:# al	C_8A5Z
s:# all	MG@H9a
s:# am	^J]C.A
s:# and	X7GFbG
s:# ante	G@948k
s:# any	<H?LJe
s:# appel	^IBJ?H
s:# are	fa:I;?
s:# arrive	C@FLFb
s:# at	i@-A9U
s:# au	G=^78Z
s:# auf	XF6GCa
s:# auszahlung	8B8JDm
s:# avant	WE5f8=
s:# ave	TJYI:J
s:# b	R:/DW]
s:# back	MG;L7_
s:# band	JNBNOb
s:# bank	ZD=K=P
s:# bar	AGFNNb
s:# be	dXLE0A
s:# before	V>BXXC
s:# bei	cEaEJ2
s:# being	JKaL@T
s:# besteld	CGHNGh
s:# bestellt	BJFM?l
s:# betaald	J;YHHW
s:# betaaldatum	5aCIKY
s:# betalen	T=[HFJ
s:# bezahlt	NA4LFe
s:# bill	>?_IEQ
s:# bis	8LM5X]
s:# bitte	^D:];@
s:# bonifico	aAKLMC
s:# both	kIKNK5
s:# bought	@IJMJd
s:# bring	gKHLO8
s:# by	b6ON.K
s:# c	>GNI5d
s:# call	ULDD_<
s:# canone	:_BLIO
s:# card	D-GE=p
s:# cash	qHHJW-
s:# chacun	BiEIE:
s:# charg	RKX@?M
s:# charge	n7?KG=
s:# check	NK=L>^
s:# child	dKDCT7
s:# chiuso	MNHNHa
s:# claim	7AUKGU
s:# clas	FNJN>_
s:# clear	eLLNL;
s:# clos	*E1JZm
s:# close	QH@KL^
s:# code	O@HIB[
s:# collect	2f@L@U
s:# come	Y4;C/[
s:# commenc	5F[IHO
s:# con	4CfC@S
s:# contract	cIIE=M
s:# court	@@QH9d
s:# cover	AGaLKB
s:# credit	6>eMIO
s:# cres	8E?NHn
s:# ct	<JINMh
s:# d	aKUKG;
s:# da	Z]a@8+
s:# dagteken	EKBMFh
s:# dal	]>N>7P
s:# dalla	@g7IFD
s:# data	=?PJAe
s:# date	YT<HER
s:# dated	0LINJq
s:# datum	BJ>J<t
s:# days	._bE:Q
s:# de	BO_;HO
s:# deadline	T@AAXI
s:# deal	?IHIIa
s:# debit	Wb2E:7
s:# del	YEbD&F
s:# delinquent	hKBMK6
s:# deliver	BLMMCd
s:# delivery	aIJLMA
s:# deposit	JHEKAa
s:# des	YJYH8E
s:# desde	EFGMMd
s:# di	PCQC1]
s:# die	BA@GXa
s:# direct	?]HKHL
s:# dose	6DAK_N
s:# down	5IZNI_
s:# dr	WG?K]B
s:# du	=J:KGp
s:# due	bU/CJB
s:# e	:Y;IAg
s:# each	];9I=S
s:# effective	<F9MMq
s:# el	G.MCHd
s:# emitida	BJHMLd
s:# ending	6=gJIF
s:# ends	GLnLB4
s:# entro	oD257D
s:# exp	@IqKE0
s:# expect	aA=K?G
s:# expir	F?]DDI
s:# expiry	<HaJHN
s:# f	RFOF<V
s:# facture	EKLNKd
s:# family	8JLOIk
s:# fecha	IS6C:c
s:# fee	NK4F:a
s:# filed	HNEOBc
s:# filing	LM<NLa
s:# final	oG]LK+
s:# finish	eJaHB8
s:# fino	4Ra=>K
s:# first	Wd2F8B
s:# fixed	=LYMHP
s:# for	S=H=cG
s:# fr	DIEKHg
s:# free	aB1E1f
s:# from	F<?F<j
s:# ft	dDXG5:
s:# full	fH>IHB
s:# fällig	JQSH;T
s:# für	7D5H8w
s:# gas	IN@NHe
s:# geldig	LLbJK@
s:# gelieve	aLMLFB
s:# go	Re2H4J
s:# goes	IB<MFc
s:# good	2>ZHER
s:# graag	dKLLH=
s:# guarantee	GNeNM;
s:# gültig	JHcKIA
s:# h	9IOI9c
s:# ha	_E8J>R
s:# half	IT:D7a
s:# has	[IWJ8H
s:# hasta	QA7OKZ
s:# have	NJ<J9i
s:# head	gA6G9M
s:# held	^G>K@F
s:# het	PZW=?M
s:# i	FDNJCa
s:# if	]G:FTG
s:# il	UH3@Pa
s:# im	@GVLWR
s:# in	KOI<OW
s:# incasso	>GFJJa
s:# inkl	?YCG@^
s:# installment	:ELNIh
s:# instalment	R4GKIV
s:# interest	WG9LJS
s:# internet	HMFONa
s:# ip	CILNOa
s:# is	[=SG3N
s:# iss	@LWMIO
s:# issu	BJ2MLt
s:# issue	=KFNLi
s:# ist	a=bD7?
s:# it	a9HT'T
s:# it's	hL:GDJ
s:# iva	Mf<C:K
s:# je	<SHLLa
s:# jeweil	b[CJF9
s:# jusqu'au	hINF:C
s:# k	CKBLHb
s:# kindly	jGHJ8@
s:# kun	IIFIaB
s:# kč	_HCI@D
s:# la	<X)E#z
s:# laatste	JJeNG7
s:# last	T<K@WM
s:# late	7@MNNj
s:# later	IH??@a
s:# laufzeit	JK1IHo
s:# le	R+/PLd
s:# leave	[L;E?Q
s:# lectura	EKHNIb
s:# left	4@aK[C
s:# location	@H>NMe
s:# maand	6QBS=^
s:# mahnung	@CCLCe
s:# mes	4]3h[1
s:# minimum	NLgMN8
s:# minut	GMJNIa
s:# mise	JNENKc
s:# mois	=a8HGb
s:# money	kLFJ=:
s:# month	=VK^8W
s:# mr	>NJOKg
s:# mrs	HK=NKk
s:# must	aI5C5U
s:# nd	<G?KHk
s:# need	bMEM?N
s:# net	R?@FBV
s:# netto	6BAICo
s:# new	u>AJ@3
s:# next	>POB#j
s:# nicht	d99MHR
s:# niet	dL>HFB
s:# no	C:H6/m
s:# not	SDAE6a
s:# notice	=K6G?p
s:# o	@L=HEk
s:# off	<a"@0{
s:# office	KLDLCa
s:# og	?F9HLd
s:# one	JAALJa
s:# op	>MHV3f
s:# open	]L8L@O
s:# or	I[OCa;
s:# order	JV?LBX
s:# our	dGGLFB
s:# out	dP-K?D
s:# p	F@^A:M
s:# pagada	lGHML6
s:# pagato	.B>MKv
s:# pago	IbILJ5
s:# paid	G>MHB^
s:# par	4_EL>V
s:# park	GMCNCb
s:# part	a33FAM
s:# pass	>KSMH[
s:# past	lH=NG8
s:# pax	FOMOIa
s:# pay	qE4F@@
s:# payable	a3@G@K
s:# payment	HdAFAR
s:# per	HGVJ/Y
s:# period	/FjEG@
s:# periode	JL<LKg
s:# periodo	YE6JHW
s:# person	<GEL:q
s:# plan	3:MC:n
s:# policy	4H[HGS
s:# por	_@@P;J
s:# pour	e?HLI@
s:# premium	?D;M9h
s:# price	AL>NMc
s:# prima	E@D>9h
s:# print	FOJOFe
s:# prossimo	<aFEV:
s:# quartal	?KHNHf
s:# quarter	p@CMH6
s:# que	:EVA7l
s:# r	k2MF>=
s:# rata	c[BH=:
s:# rate	~/UED"
s:# rd	dK>NLM
s:# reach	BH8Y4i
s:# read	ENCOIc
s:# receipt	9JDMaJ
s:# rechnung	AIINNf
s:# rechnungsdatum	CIFLKd
s:# registration	aCaLE=
s:# return	WER@CV
s:# rise	=FCKGe
s:# road	7JbK;K
s:# row	TJ0LEh
s:# runs	?KMMHX
s:# réglé	?WVLLK
s:# s	T=EI8Z
s:# sale	JJELLb
s:# sat	9HEIPa
s:# scade	6eRJC7
s:# scadenza	T7T=BM
s:# schedul	S1DMJY
s:# se	U[IY0H
s:# semestre	<A9A[f
s:# sent	@NNOFd
s:# sera	;c@GFO
s:# service	SJFL@a
s:# settl	cJ=K?^
s:# settle	qICJA1
s:# settlement	aDFMLA
s:# share	bJINJB
s:# si	RYSVX/
s:# sin	:VVEAP
s:# skonto	eC@GDA
s:# so	UECH9W
s:# special	dC;LaH
s:# st	2JLLFn
s:# start	YA_J@A
s:# still	VK^HB6
s:# street	OE.@bR
s:# su	;APJ5n
s:# sur	aDGIFL
s:# t	2EUB>a
s:# take	]M:M>O
s:# taken	P_<KCL
s:# targa	HNFN@h
s:# tarjeta	32fLH[
s:# tax	7V>MEi
s:# tb	>IIMNf
s:# te	KDEE8a
s:# term	P=^F:J
s:# terme	ML:LKh
s:# termijn	W6FMIN
s:# termine	aF7=g>
s:# the	]W;P8L
s:# then	DFAMKa
s:# this	cAS7.I
s:# through	0DCNKq
s:# to	a68J;_
s:# tot	VI[B2K
s:# total	Sa5B9D
s:# trimestre	AX<GB_
s:# ttc	6L^?8X
s:# two	RAEMg=
s:# u	;D0aSW
s:# uhr	8H?G6u
s:# uiterlijk	pHD@<4
s:# uiterste	O9HJLX
s:# und	9QNIGX
s:# until	HGWG=R
s:# up	?KlJ?;
s:# us	QGDG<]
s:# use	=HUF6]
s:# uur	8_<E9X
s:# v	BMENEd
s:# valid	5BNFAZ
s:# valuta	>HDKKg
s:# van	L=2D4l
s:# vanaf	IJ8J;m
s:# vence	h#>DEJ
s:# vencimiento	fSAI=5
s:# versement	R<CJIT
s:# versé	DJJNMa
s:# vervaldatum	Sa>AC@
s:# vi	CC;LIk
s:# visa	;::JDo
s:# vom	FNHONc
s:# von	@L=LFg
s:# voor	aA5K9P
s:# vous	7D4S]U
s:# vóór	mIC<H5
s:# want	VHDL@T
s:# was	MJ<MD^
s:# way	TG=MI^
s:# we	j@-=JJ
s:# we'd	]KF>7S
s:# we'll	4e2EW[
s:# week	PQ,C6[
s:# when	g;:H:J
s:# which	b=@I:L
s:# will	5Y[IXN
s:# wir	fYCID5
s:# wird	*^ZFDI
s:# with	*@eES]
s:# withdrawal	x8?KI)
s:# work	DJcMI@
s:# xx	MMHOHa
s:# y	:ShID<
s:# yard	HM9OMh
s:# year	aZKF<C
s:# you	V;?OHW
s:# your	aEGX%S
s:# zahlbar	h)8E@@
s:# zeitraum	FMGMLb
s:# ziehen	XaJLK0
s:# zu	UFZ@?H
s:# ¤	S>JL?Z
s:# º	0F=J=v
s:# à	I0R9UU
s:# è	a:5KDU
s:# échéance	I-NIGa
s:# überweisung	QHDD<a
s:% #	OWSF@K
s:% .	:DcBAE
s:% for	QLDK:X
s:% new	@F]LLH
s:% on	SJbJD@
s:% the	]KaM>A
s:% until	>NXMIP
s:% with	aNLNIB
s:% {x}	YG?IDa
s:% ¤	eNKON<
s:% ⏎	R8MF2^
s:. !	>GWFm,
s:. #	PJUB?X
s:. .	;OhK"L
s:. :	YCQ>DR
s:. a	5UaaV8
s:. abonnement	ECCCId
s:. account	kI8D;H
s:. agreement	HMeLL=
s:. all	YK?K>U
s:. am	'U0;^R
s:. amount	a=GMID
s:. and	LBdFN=
s:. annual	BKaMLG
s:. ante	aI2ZV0
s:. are	QCT@&[
s:. as	IM;NaJ
s:. at	NH7F[X
s:. auf	DL1VCh
s:. avoid	3K<^=l
s:. away	EMBLFe
s:. b	HJ3IWV
s:. be	V^,G];
s:. before	cC/NQF
s:. begin	8IYJ6]
s:. betrag	a[KLM8
s:. bill	DE=LIb
s:. bitte	<F/3{'
s:. bitten	[IEGU?
s:. blijft	?UcIC<
s:. book	=JMAQW
s:. born	KL@NNd
s:. bring	NL9KWZ
s:. buchen	/fDHID
s:. by	Y8]4KC
s:. c	PI<?Sa
s:. call	[L:E9W
s:. can't	:IeIW3
s:. charg	@G>KLi
s:. charge	SX:G?Q
s:. check	0D;KLj
s:. clos	0G+H3~
s:. collect	]Y>K]3
s:. come	SEVK4W
s:. concierto	KIHKaB
s:. could	WJBKY@
s:. cover	?KaKHH
s:. cuota	=[CMJQ
s:. current	IMsMH.
s:. da	<B^D3Z
s:. dal	IGBIAd
s:. das	9;f:8M
s:. date	^=NP"P
s:. dated	>JINBm
s:. day	f_LI@/
s:. de	a*N.]J
s:. del	2E]C4a
s:. dem	EC7FCp
s:. den	N=W?NZ
s:. deposit	SIBJfA
s:. der	HP4:Og
s:. detail	IMLOIa
s:. di	<V<D7c
s:. die	@JS5=f
s:. do	iH.J8R
s:. dob	KJFMHc
s:. don't	O@HJBZ
s:. due	W79I"c
s:. e	SL5C<e
s:. eerste	SZN@QC
s:. el	Z#PId>
s:. en	l?O4)J
s:. ends	@Ee>>D
s:. entro	LL:ZX>
s:. erste	OW0GDZ
s:. est	=UHB=a
s:. este	ZIE?_;
s:. exam	ZIDK2Y
s:. expect	RM=J?Z
s:. f	EMDMe?
s:. fait	IK?K?i
s:. fall	HI[^=D
s:. fecha	eB@D<H
s:. fee	aKFMIC
s:. fees	=G7E9r
s:. fibre	HLGNKc
s:. final	;G@NFl
s:. for	H>@W<a
s:. free	BCUM:a
s:. from	[?5K<T
s:. geboren	GIIMLe
s:. geld	L><=Db
s:. get	>KFFaX
s:. good	;M:JGj
s:. got	^NTMC?
s:. h	EMDLFe
s:. haben	,FHa2b
s:. had	?F<HEn
s:. half	LKGM>i
s:. hand	BJHICg
s:. has	:JVHcC
s:. hasta	QL>d=G
s:. have	=7QbaE
s:. hebben	IBIKFd
s:. het	S5AVCa
s:. hold	^M=LXE
s:. huur	YZ]HG0
s:. i	]=1D2V
s:. if	_C8LRG
s:. ihr	;DjG5=
s:. ihre	3JWMIW
s:. il	d0WEBF
s:. importo	iFLOO8
s:. in	T]TSU7
s:. instalment	@:DJHi
s:. insurer	8IfNKF
s:. is	_UJ?3R
s:. issu	HNJOIa
s:. ist	^5L1YI
s:. it	U>UA]8
s:. je	@9A;eP
s:. join	BL]H=Z
s:. kan	KLTW==
s:. kantoor	MMDMKa
s:. keep	YBgG47
s:. kunt	MJS8KW
s:. können	EMB?T[
s:. kündigung	FKHY9Y
s:. l'assemblea	HIGKf9
s:. la	,EgDJR
s:. landlord	VG;L<[
s:. las	EF<IJa
s:. last	b=Z@N<
s:. le	[-CFUG
s:. les	d>9</a
s:. let	HMSAa;
s:. li	QG@AZO
s:. licence	MNaLNC
s:. like	aM>HSE
s:. link	DK=J^P
s:. lo	M@]CBO
s:. los	UT?F6a
s:. mail	HJ:HAi
s:. make	UAL@.W
s:. maturity	5IgLE?
s:. may	GDO@8d
s:. me	WEY9V9
s:. meet	7FHJK_
s:. mme	<FEMLc
s:. money	kKEJ=8
s:. mot	LNhOM9
s:. must	UEkPB1
s:. my	dNWJD:
s:. müssen	<a59[P
s:. need	aC(]CM
s:. new	*Y]J5W
s:. next	VJJA-_
s:. nicht	HJ3WaB
s:. no	VEZQL@
s:. non	MI4YQS
s:. nos	>F9A:m
s:. not	]H*C_E
s:. notice	8LDR?f
s:. nuevo	FH=KGh
s:. nuovo	aJ;I?H
s:. of	m]=C<;
s:. off	hF>I:?
s:. office	5J;G2y
s:. old	GJ3LKm
s:. on	8aN[KM
s:. one	g>kD.*
s:. ons	HE8?a]
s:. op	V7']i7
s:. open	:D2JdH
s:. or	VM_G;7
s:. order	5a?J<O
s:. other	lMGMB6
s:. out	E?7K]Y
s:. owe	bNGMA@
s:. pas	EMFLEd
s:. payment	e=?A@C
s:. per	[A[A:D
s:. period	aD>KJO
s:. peux	bLCFAE
s:. por	KB3=Ua
s:. pouvez	8JU[U1
s:. precio	9G>BDl
s:. present	>BhJBA
s:. prezzo	HL7JHj
s:. prochain	@fGM^2
s:. prossima	G[AL6]
s:. próxima	R[<CVA
s:. que	aX47b7
s:. r	=FVIBZ
s:. rate	:CRJHb
s:. read	KLINi7
s:. receiv	1LGNKo
s:. rechnung	BMNOFd
s:. recht	GIXH9a
s:. remain	aKILFP
s:. renew	YBB^G?
s:. runs	[GaE?:
s:. scadenza	X1UIGQ
s:. scala	GL<L=i
s:. schrijven	UaFJJ8
s:. se	?[O@<U
s:. send	GF?GYV
s:. service	3GRK=_
s:. shall	BWAJ>_
s:. share	T=@LCS
s:. should	1H?INj
s:. si	0?GVh>
s:. sie	WQ"TMS
s:. sign	=H6H9t
s:. sind	S]=B9N
s:. staat	T@DNDV
s:. start	SG6KYL
s:. still	XFK]5L
s:. stop	TB]NY9
s:. studio	FKFLHe
s:. su	U4i@4O
s:. suo	BLdC]4
s:. swap	XI?JTI
s:. take	aX6FZ9
s:. tax	?NANaO
s:. tell	INJ8hB
s:. term	GGMH>^
s:. termine	Z@7Z?R
s:. that	VeOA:E
s:. the	hH?VFC
s:. them	LNdJ;=
s:. this	YXU:6P
s:. time	RBXA]@
s:. tip	NKFOGb
s:. to	I<JGaP
s:. toward	0F?NXa
s:. tu	IQgEC6
s:. u	NY6Sa5
s:. unles	kLCEF;
s:. up	mK=E4O
s:. us	[EMDb.
s:. uw	ODQ@2a
s:. valid	EJ3I_]
s:. van	YF6D5a
s:. vanaf	MI=MDi
s:. volgende	?VFI<^
s:. vom	MMENFe
s:. votre	9LXA^G
s:. vous	N@U>aG
s:. was	<I^LBP
s:. we	WX<PWC
s:. we'll	Ff8JVE
s:. we're	1F@L=r
s:. when	cJ=LAG
s:. who	RLaLE@
s:. wij	aITO3B
s:. will	[AU?IJ
s:. wir	KOWO7R
s:. wit	VEaLME
s:. would	NJEFaL
s:. würden	EHKKLa
s:. y	?@WB<X
s:. year	9FKH9^
s:. you	fB:N[?
s:. you'd	BMFcK>
s:. you're	lG:C:H
s:. you've	EM^>a<
s:. your	S?LIJU
s:. zahlen	8DaKEb
s:. zijn	KMEGBd
s:. zum	6I27_Y
s:. {x}	?S];LM
s:. ¤	GJ?5Dc
s:. à	H8Rh:@
s:. último	7YU[9D
s:. überweisen	Z4BC8U
s:. übrigen	AH@H[S
s:. ⏎	=NlE0R
s:: #	PTTC=T
s:: %	MCMG=Y
s:: .	.;h>:Y
s:: :	5K1J9|
s:: a	?POBCa
s:: ab	LJEOEd
s:: am	HEdHL@
s:: and	.HaESH
s:: b	?JGLEb
s:: bill	?L<LLn
s:: bis	@@bAY@
s:: brandt	FMHLMa
s:: clos	EOcOL>
s:: d	DKiKA9
s:: date	TA?H2_
s:: days	YBSG<J
s:: de	K>-D#~
s:: del	3ABXaP
s:: der	>I@J_J
s:: di	CDIId@
s:: du	FLMM;]
s:: días	<IaJ;N
s:: e	_G/E+d
s:: el	a4LWGG
s:: en	HB2E+t
s:: eur	kTBG96
s:: euro	L:bA;J
s:: f	FNIOIc
s:: first	k?BMH<
s:: for	=LANX^
s:: h	HLbNCA
s:: hrs	=GXIaH
s:: il	]C4=5U
s:: in	CQ,]RY
s:: is	SF@G9_
s:: j	HM=NFj
s:: la	8=?ENg
s:: las	FLYJ@N
s:: le	XOG@l4
s:: m	YG1da5
s:: month	ZCBD:a
s:: n	AI<N>k
s:: of	L<P<k7
s:: office	<NFK>m
s:: on	T7Z@TA
s:: op	@U/ESa
s:: p	>A[a4D
s:: pay	cK@MCA
s:: payment	M;EJKZ
s:: pays	^?IICF
s:: plus	dLaC:6
s:: pm	8CXEPM
s:: premium	=K>LLg
s:: president	DNENIb
s:: prima	_VFL5L
s:: rent	:LJN@k
s:: su	CG^I:T
s:: t	?HMC<Y
s:: tax	_L;L;P
s:: the	_I<JOO
s:: to	>CZFLR
s:: uhr	GK9L5p
s:: until	@MUH[D
s:: visit	:HWL:a
s:: y	=FZI7^
s:: year	GBmG><
s:: you	AG?I7i
s:: your	JHcEXB
s:: {x}	nNaS>1
s:: ¤	[ZGE=D
s:: à	CI?FVa
s:: ⏎	R8YDNK
s:; #	IGBN@_
s:; a	NM?GXT
s:; by	_LJN[<
s:; is	Pa3I[E
s:; la	POYE>P
s:; le	;JR?ZO
s:? bitte	9M8XTE
s:? by	[HTUJ.
s:? dan	<I=Y[<
s:? de	6D6QNe
s:? free	GJ?IYQ
s:? het	7EHXU>
s:? it	3HO8ZW
s:? moet	@MCT.[
s:? ons	=H57hH
s:? sie	<JOTZ9
s:? the	?K8aZ7
s:? us	8L<XY:
s:a !	V^GGS>
s:a #	NR"L3i
s:a :	)@@Na[
s:a a	>J;E:k
s:a abc	@G[LFJ
s:a agreement	ML5LMl
s:a ante	bC;BTI
s:a at	aJ5I.c
s:a before	]H0]3a
s:a by	^BRYX&
s:a dal	FGaBCG
s:a date	>LJI@_
s:a del	S?T@4U
s:a di	;A<@7o
s:a el	M<5?3g
s:a en	g8KG]<
s:a entro	jFPN:8
s:a fee	hHJBa7
s:a for	'GN;bY
s:a from	AHQM3j
s:a in	B>9aRa
s:a le	AU5FbE
s:a línea	@B>XDb
s:a of	8=Y>qF
s:a off	[M@CZN
s:a on	0AW>G^
s:a one	WGUS7M
s:a or	MKZZI?
s:a payment	aLOOO?
s:a period	]JXc6'
s:a tardar	a;0aAK
s:a tarjeta	=i;JH;
s:a term	?Mk?F7
s:a until	6MTC<a
s:a up	=GJKYa
s:a will	[U:E6Q
s:a with	SJ;I[K
s:a year	8ArF;2
s:a {x}	Z=hG;6
s:a ¤	7aNL=W
s:a ⏎	+KKLDl
s:aan .	0FD@^f
s:ab {x}	8_CEf2
s:ab ¤	AH>HGf
s:ab ⏎	>KV?.a
s:abbiamo la	FJ6EHm
s:abc {x}	9FjKE9
s:abgabeart betrag	@I?MFk
s:abgebucht ⏎	3cAEb9
s:abo zum	JNi<K<
s:abonnement renouvelle	DJ[UE?
s:abono cuenta	@BCMIh
s:about .	ALBCaN
s:abrechnungszeitraum bis	ELBLLd
s:abschlag ¤	D9@MLa
s:abschläge #	dNELH<
s:academic #	YE>JKJ
s:account #	WL0J;a
s:account :	mC6HU8
s:account account	=LINFg
s:account as	5IKONl
s:account date	aKGNGB
s:account on	X_FML<
s:account or	Z;A[BT
s:account the	fP3H>C
s:account to	ZL=G[H
s:account {x}	[.3EP]
s:account ¤	=<GJGi
s:account ⏎	NdM@+J
s:ach ¤	9KOOPh
s:achebe ⏎	JMLO>f
s:activity to	@MAMIf
s:add to	aIDM@E
s:addebito carta	;e@TCD
s:addebito conto	?URFFO
s:addebito ⏎	8UQ@?X
s:added your	ZH@K?Q
s:addres #	[IJL>P
s:addres ⏎	CKBMEc
s:adeyemi {x}	LMFNJa
s:advice ⏎	8JMOMi
s:after :	AM>NaP
s:after year	<L=LBi
s:again the	aL[NC@
s:again {x}	=LEM1s
s:again ⏎	<K<K]V
s:agenda ⏎	KKGLaC
s:agm {x}	;L@KYS
s:agre the	4CDNLo
s:agreement #	=F8A>p
s:agreement :	GM7LFk
s:agreement agreement	FMCLHe
s:agreement made	GL;LHi
s:agreement on	=LZMMM
s:agreement sign	MI@NMa
s:agreement the	GNfLK<
s:agreement this	KN@NLd
s:agreement to	MOdNL;
s:agreement {x}	R=4H]L
s:agreement ⏎	WK5H_F
s:ahead the	NK[L:N
s:al :	YF4H@b
s:al del	?=eBY;
s:al el	Ua9CEI
s:al jaar	KKEJAg
s:al tardi	PB=_@I
s:al ⏎	CFQG%b
s:all .	^D-=M[
s:all by	[K5I7Q
s:all ⏎	8K7NBt
s:alla entro	RHTFX7
s:alle #	=LbH:Q
s:alle monate	CE3H=n
s:alle ⏎	DJ=HaL
s:already ⏎	>MeC>H
s:also zum	^J[TB5
s:alumno hugo	<HKOLg
s:am #	Q6MACY
s:am .	)=H4[^
s:am und	b@ATOF
s:am ⏎	O2j<G:
s:amount #	X=LD5T
s:amount :	@R?I)g
s:amount be	1aAHBb
s:amount by	cFEJ@D
s:amount on	>7GMEh
s:amount pay	qBJOM/
s:amount ¤	WBUV3J
s:amount ⏎	i;FJC=
s:an .	X@GG:V
s:an by	bIYBO7
s:an on	5IRFPT
s:an ¤	bL>[F2
s:an ⏎	9BAGSf
s:ancora al	=JZ?[A
s:and #	^^OFQ;
s:and .	3?T<Qa
s:and :	IbBE0T
s:and a	?GRI<a
s:and again	CLHN@f
s:and agreement	>M>NKi
s:and are	aLaI6C
s:and at	JKaHa<
s:and back	DN;HfI
s:and bathroom	gKOON:
s:and be	;TBE4p
s:and before	BJHF5c
s:and by	aFgH43
s:and can	MKaG6E
s:and due	hDSK6=
s:and for	<L=aE^
s:and have	TN:JAX
s:and in	8K]Ga=
s:and is	^JYM@<
s:and it	LD'<w4
s:and last	]VeL>/
s:and later	jMY?=1
s:and must	bM?LM>
s:and new	BJ8NFn
s:and on	HIlBf/
s:and runs	INcMI?
s:and the	O=FT4m
s:and to	HEgD9M
s:and until	QLwG2&
s:and up	ZI.F<a
s:and work	CLAKFh
s:and you	:^LZ4V
s:and your	7@?a@g
s:and ¤	8aMRA[
s:and ⏎	T6ABcH
s:anno corso	JNfMK<
s:annual :	_C>JSH
s:annual meet	7G=JaP
s:annual statement	HL8MFk
s:annual ¤	TaVK@4
s:annual ⏎	DIGKCc
s:annuelle #	:cGIKJ
s:annuo #	Dd8LMB
s:another .	>@W[;P
s:another by	gGIJK:
s:another on	[E?LHR
s:ante que	cI>^D8
s:ante {x}	K7b:a<
s:anual ¤	5QjVA3
s:any .	LNVM^@
s:any after	0HbI:T
s:any by	RK4;h7
s:any in	VL9DOT
s:any until	RNaV@@
s:any up	bK0QIR
s:any with	YI@LWB
s:appel fond	HMHOMa
s:appointment on	KMFEh9
s:approv #	3G@LEn
s:approv ⏎	V98JVS
s:apt ⏎	CM>NGi
s:are #	aFAG9Q
s:are .	n@g<)1
s:are be	:M?HWc
s:are by	JLYJ<U
s:are days	fLDNAA
s:are for	_D1HIN
s:are from	TI5J]M
s:are in	WZ7I?S
s:are on	O<cYM@
s:are the	6JTIS[
s:are to	OCWJ9V
s:are until	]G3;"d
s:are up	TMTIZ>
s:are with	9K:I:m
s:are your	PL[LV;
s:arrear #	dBIMI@
s:arriv {x}	5GNI7h
s:arrival ⏎	IG<9aO
s:arrive échéance	;C]>:R
s:art #	2SD[ZI
s:as .	3b=FZT
s:as :	qC<ME:
s:as as	:^j[:.
s:as asked	a>>ICU
s:as {x}	NM>NFg
s:ask a	GK@FaK
s:ask the	[ICI3T
s:ask to	RLZH[0
s:asked by	CNIL@b
s:asked to	:J]EGa
s:asking to	<N?DAi
s:assessment #	bNDONB
s:assessment payable	dNNOP=
s:assessment {x}	aKDNEF
s:at #	P=P["U
s:at %	bHSLED
s:at .	G@75Tb
s:at :	YE[>O;
s:at addres	FKaDMD
s:at agm	>NJNKh
s:at am	aJPK0M
s:at branch	]NGNX@
s:at charge	=KEIXX
s:at corn	ANJOGf
s:at counter	]LNIR@
s:at crown	INCOaC
s:at desk	EDHO0i
s:at end	[IRQ4N
s:at first	YIDM;O
s:at home	NM@MAf
s:at lane	TN=KNa
s:at latest	aH>IQD
s:at of	NM^I^:
s:at office	>K_>XC
s:at on	CAPD"e
s:at price	OJ9GC_
s:at request	=G>LHl
s:at street	>K;MZO
s:at time	6MAJ<k
s:at ¤	gHEME;
s:at ⏎	dDJK0G
s:attiva {x}	?>SCCY
s:au #	JH?eT5
s:au .	1PT@^F
s:au :	VC<F^E
s:au de	=dTGG?
s:au du	;E^GCK
s:au jusqu'au	=H;G;n
s:au le	TIaCW;
s:au tard	W>DSMN
s:au ⏎	,[5M+l
s:auf #	<WTEaA
s:auf konto	f:3AAL
s:auf ¤	dCDTM9
s:auf ⏎	?L>GDh
s:aura le	CbDJX@
s:aus ⏎	@EAA]a
s:ausgestellt :	HN:N?k
s:auto #	FCGMNc
s:auto ⏎	>B[>>R
s:automatically your	8=:LLn
s:automatically ⏎	YWH[@>
s:autopay for	;VVLHV
s:aux handicapé	F@aB=F
s:aux ⏎	KMLN=e
s:avant {x}	GDNG4b
s:avant ⏎	Z=^H9E
s:año termina	DSX>CQ
s:años ⏎	>?HG[N
s:b #	d>aF1C
s:b .	@G@JeB
s:b validity	FJDICa
s:b ¤	2>nJ?E
s:b ⏎	SCMH3X
s:baby due	6HAMMc
s:back on	;]ZECG
s:back the	2DVAcC
s:back you	KGcB;O
s:back your	8<NDOg
s:back {x}	:HMKS[
s:back ⏎	NE:J:f
s:bakker vervaldatum	;LMOMf
s:balance #	G0SFNa
s:balance your	aICMAJ
s:balance ¤	V7VI8M
s:balance ⏎	?E0J@u
s:band ⏎	JNBNOb
s:bank .	ZaXGZ3
s:bank be	V=6F^D
s:bank by	@><D[^
s:bank on	KT>JBT
s:bank or	iE=I=B
s:bank the	6YVNHP
s:bank your	aE>HBT
s:bank ⏎	4H[H<T
s:bar am	>GBLIf
s:basta telefonata	C>ZUBA
s:bathroom #	gKOON:
s:bay ⏎	INFOFd
s:be #	BdKJAD
s:be .	GDFG1h
s:be :	U>6LA^
s:be after	JFZI9O
s:be and	8HnF3<
s:be around	SFaNMA
s:be as	hMRNE6
s:be at	aCSF&F
s:be automatically	@@5LHp
s:be back	VL7GaC
s:be by	J1T=UW
s:be for	P4CZYM
s:be from	kLBER=
s:be in	].>>i9
s:be no	hKF=BD
s:be of	6GTJNX
s:be on	PTCF3[
s:be online	QKIL<b
s:be our	hJ<V7>
s:be out	1^3LCg
s:be over	TI<L^N
s:be the	OA::aQ
s:be through	dE8KGB
s:be to	ObD6WF
s:be until	aET6Y9
s:be us	PG5^.T
s:be within	dN?MZ6
s:be you	.IMGDk
s:be your	1?ME1q
s:be ¤	A^?J^C
s:be ⏎	3YVLJd
s:bedrag #	8a9FDX
s:bedrag uiterlijk	@JLJLa
s:bedrag vóór	BIGGGd
s:bedrag ¤	W3cMK?
s:been .	6:a;1U
s:been at	aNTH=C
s:been by	LFH]6W
s:been for	JEeGQC
s:been on	aHIKAG
s:been since	@H_IAK
s:been to	7G@GXd
s:before .	G5<A;m
s:before and	ALVM]@
s:before close	OL?^S<
s:before ends	BOcBFH
s:before on	QD=ZOP
s:before whether	FMbKMA
s:before ⏎	LDVI>U
s:begin :	@L5LiC
s:begin {x}	?ISCSR
s:begin ⏎	KLlM=8
s:beginn #	CKfM>=
s:beginn {x}	TD4C9j
s:beginn ⏎	=BjJ=8
s:bei am	b@YJ>>
s:bei bis	]D6ASM
s:being .	5KFD[]
s:beitrag #	P:?XH^
s:beitrag den	aKINMC
s:beitrag ¤	IY@TIM
s:beitragsrechnung kraftfahrtversicherung	dDDIDC
s:benefit #	7GGLGl
s:berth #	_F9L@S
s:bescheid einkommensteuer	JLHOMa
s:beste ⏎	59:BiF
s:betal op	W_:KFD
s:betalen #	hTCGX-
s:betalen {x}	W9GI6X
s:betrag #	[;;H?P
s:betrag eur	_VJLK5
s:betrag ihrem	<[LNLP
s:betrag spätesten	_GFG?E
s:betrag zum	aFFJCI
s:betrag ¤	6kAB?U
s:betrag ⏎	X=HLCN
s:between and	HDCIDf
s:bezahlt {x}	^ZMLD>
s:bezahlt ⏎	4=8EdL
s:bien votre	CK=JIi
s:bij .	D>DFbH
s:bill #	d:<HND
s:bill :	NF-I@r
s:bill for	DNBOMe
s:bill rs	cMGKHA
s:bill the	^Y;KIA
s:bill your	f56IYD
s:bill {x}	a7XG7G
s:bill ¤	aEAIEJ
s:bill ⏎	2H6DUq
s:birth {x}	KO=OFj
s:birth ⏎	MOEOLa
s:bis #	]BCA4Q
s:bis .	)]ZDUD
s:bis mit	dLBJDL
s:bis uhr	3G.DbL
s:bis {x}	T5V<KM
s:bis ⏎	KYMO<T
s:biscuit mix	LMRM@V
s:bitte bis	WL?TBY
s:bitte sie	T;4/oD
s:bitte zum	TE8Ta6
s:bitte {x}	UG@Y<Y
s:blijft tot	DIIHAb
s:bloccato al	AS9HCh
s:boiler on	Z?DMMM
s:boiler {x}	BLEMbE
s:boleta ⏎	eB8ICK
s:bolletta .	GMCOMf
s:bond #	7GUMaS
s:bond on	;HaFTH
s:bond ¤	BMJMFb
s:book #	4IYKGZ
s:book :	CNEOJg
s:book midnight	HMCNBa
s:book on	KIQE7W
s:book the	^KBL1V
s:book {x}	WB2KTT
s:book ⏎	YE7Ie>
s:born {x}	HM@M?j
s:born ⏎	@F2IZV
s:bought {x}	JO@MHd
s:bought ⏎	VEfH<9
s:brandt .	ELMOMa
s:bring account	jNCLF7
s:bring on	;KEM]R
s:brut net	-DKLGt
s:buchen ab	7hHKJ;
s:buchen am	XXBHJ4
s:buchen betrag	?aOOOE
s:bus ⏎	@MWJCO
s:by #	TD7G;Z
s:by .	5EV=Le
s:by :	OI=G;a
s:by ;	RKDN5a
s:by am	3IRGeA
s:by and	gE:EV>
s:by bank	HE<G9g
s:by before	PHBL;[
s:by board	:L>M7m
s:by by	lMGJ@6
s:by debit	%aLG9X
s:by in	[IJM@M
s:by of	UI1HDZ
s:by on	9aF<1p
s:by or	S=@FIU
s:by please	;G@MT_
s:by pm	UF0Z[<
s:by the	gNJMA;
s:by transfer	7IELEj
s:by until	MLSD;W
s:by year	ANbDGD
s:by your	=IW?XQ
s:by {x}	R?CEIZ
s:by ¤	{9@JA+
s:by ⏎	[3=?GX
s:c #	eM@F2E
s:c date	GOIOKa
s:c period	KOCNOa
s:c your	JGNNf5
s:c ⏎	BF:KaS
s:ca #	@ERC:b
s:cad :	CIKMNa
s:cada mese	<6MC<g
s:caduff .	MLCMLa
s:call .	AIGKAg
s:call by	4LEQXY
s:came on	.JAKCv
s:can be	2IR@RT
s:can from	?ODNGi
s:can get	aJEI=M
s:can have	SNJHY9
s:can it	nCJ8FA
s:can on	4IVCZQ
s:can seen	DMFLAb
s:can the	IIP](V
s:can used	1GaF5Z
s:can without	;L;^TZ
s:can your	_F;L=Q
s:can't it	JNE:]U
s:cancele del	FMAcFA
s:canone ¤	D_7LML
s:card #	HLXE9W
s:card .	c<a@=8
s:card :	;VbKJ7
s:card be	_XRLJ7
s:card file	Ye;HI0
s:card on	cE7JGR
s:card paid	?LKKDa
s:card the	Q9TH@V
s:card to	MHaK;T
s:card you	F=bF@K
s:card your	9F^KFL
s:card {x}	>QTR2U
s:card ⏎	9J^LCa
s:cargará su	_HBG@J
s:cargo tarjeta	7UXa@E
s:carol candlelight	BLCG<h
s:carrera k	aKCLKG
s:casa ⏎	KLAKJa
s:cash card	KI>J=a
s:ce dica	?J4RaH
s:ce ⏎	EL9HAi
s:certificate #	?K]H9K
s:certificate valid	NObNJB
s:certificate your	FMnMF3
s:certify the	>JWMGZ
s:cette avant	bMGJHC
s:chang term	EM@NJg
s:chang the	9K6KbP
s:change #	6HCM6q
s:charg #	Dj=]9+
s:charg .	>KNOOc
s:charg :	/c>K?Y
s:charg the	1O<VGk
s:charg your	/ZTH@P
s:charg {x}	ZD=LIS
s:charg ⏎	c60GXI
s:charge #	WS;RAN
s:charge .	?H>IDg
s:charge automatically	bDJMKC
s:charge half	DKNNNa
s:charge pay	iMPPP8
s:charge the	gF<J]6
s:charge to	:EUTXC
s:charge {x}	MI?LIc
s:charge ¤	eV6AB=
s:charge ⏎	LIBHBd
s:che il	Ba^GB>
s:check :	GG_K=G
s:check be	:KCFDi
s:check is	=D0IYa
s:check on	9_;NGV
s:check out	RFTJ=O
s:check room	BHBM:h
s:check the	ZMHJ5W
s:check {x}	bD2G9d
s:check ⏎	2@cJL3
s:cheque .	ANHNLd
s:chf #	I9SG>Z
s:chf each	cMOON>
s:chf ⏎	gaE1.5
s:chiusa {x}	=NBNIi
s:chiuso {x}	ILGMHc
s:chiusura :	ELEMFc
s:christma lesson	KOIOGa
s:ci entro	4H:XST
s:ciao !	UMAJ?a
s:ciao ⏎	;EeDBC
s:cimitero alle	HM@NDf
s:claim #	6?MJ:c
s:claim the	<KEH@f
s:claim {x}	GBGO@i
s:claim ⏎	7IIN>n
s:clear by	xJAF9.
s:clear {x}	9LAOHm
s:client #	aK?MIK
s:cliente #	JNIONa
s:clos #	SIOK0a
s:clos :	:L2H^R
s:clos book	xI5L:)
s:clos for	WGBMa9
s:clos on	2FTNJZ
s:clos the	aL=M>M
s:clos to	JOENHc
s:clos {x}	6J1JWv
s:close account	4CUj6H
s:close busines	TFRF@O
s:cm ⏎	LN=OJe
s:co #	YCZI@G
s:co ⏎	HNHNKa
s:code #	0D@A.n
s:collect #	Na?KIA
s:collect by	=UCK[R
s:collect on	^XKMH;
s:com #	aL6L8R
s:come .	MMDLCb
s:come a	<JZK[C
s:come an	>IRJDU
s:come by	_CGI;R
s:come for	cE@B]<
s:come it	MKSJaA
s:come its	7EbF7G
s:come of	Ta<NHA
s:come on	O2KG3[
s:come the	MFeA,L
s:come to	WM_L;E
s:come your	[a4E>G
s:come {x}	CF9GV_
s:comme :	DBENHd
s:comme nous	;<MLIi
s:commenc {x}	DKpNL1
s:commencement ⏎	AKcED@
s:committee on	WLAM=R
s:como el	VUA]F<
s:como tarde	P8OZ8K
s:compte #	@BCLHg
s:con #	]B@G>Q
s:con .	;N4BT^
s:con :	XIZA;K
s:con días	BFTP8_
s:con el	7LSJG]
s:con es	FEPAh8
s:con il	=]SIIM
s:confirm the	=NLNEa
s:consegna :	LKEMBe
s:contract #	7BWBGQ
s:contract .	JMJMEa
s:contract date	>H^FHE
s:contract on	JKF>Ha
s:contract the	UM?NMa
s:contract your	@NgNM:
s:contract {x}	;KGbDI
s:contract ¤	fE;aF:
s:contrat #	SDE@=c
s:contrat le	EG1GJp
s:contrat n	DM.KLu
s:contrato el	WGH>;_
s:contratto #	ALBa?a
s:contratto il	EHDCCe
s:contribution #	^_EMF4
s:contribution ¤	QA>MKW
s:copia cortesia	CNEOKe
s:copy the	@NCMEa
s:copy your	<NQMbB
s:corso {x}	<FfA9F
s:cost #	T<HY6Q
s:cotisation #	keHKL&
s:cotisation ⏎	YI6MMd
s:could be	HMCNJb
s:could have	?MIK;e
s:council #	mHCMN7
s:council ⏎	aI?MHK
s:cour le	CGiE:B
s:course on	@L=MDg
s:court ⏎	>GLK=b
s:cover out	BM@EYc
s:cover stop	=MIMN[
s:cover the	gKXFE9
s:cover to	7GdCZ>
s:cover until	GNBLLa
s:cover your	:JaLHM
s:cover {x}	=JA]=b
s:credit #	LB:KFd
s:credit your	7EFNHn
s:crouch mrs	LLANMe
s:crown on	JNCNaC
s:cs date	AMGNKf
s:cs ⏎	CMFNCh
s:cualquier colaboradora	?JKKGa
s:cuenta #	1f@JIR
s:cuenta la	aZFJ@:
s:cuota #	JfLPD?
s:cuota :	OV5IKW
s:cuota de	H:AWIa
s:cuota limpieza	L^GFD8
s:cuota ¤	7>VRKd
s:current :	?HVLMX
s:customer .	^M>NKJ
s:customer :	GN=LLh
s:cut on	AM=MJi
s:d #	EMOM9b
s:d .	_FOIF>
s:d b	CL*MFy
s:d pringle	KM@NNd
s:d ⏎	6CPIAa
s:d'expiration de	EJDLIa
s:d'ici {x}	JKYL>X
s:da #	[Q^@7,
s:da .	W?aIa/
s:da entro	?1[>e@
s:da il	<a;J;U
s:da per	e8?^W6
s:da ⏎	>I:<Fj
s:dag ⏎	=JQF[I
s:dal al	P;OIZI
s:dal ⏎	14h<1I
s:dan de	>Do@<6
s:dan uw	;FVS+W
s:dan vóór	?L>He<
s:dank ihre	TI?Ce;
s:dann bis	8KWZQ5
s:das #	SN/>8W
s:das .	8]<GVO
s:das am	>[aD>I
s:das an	JGEJKc
s:das bis	VH0i5<
s:das endet	HInIH3
s:das für	=]?H_?
s:das ist	>IRHRX
s:das von	1DELCs
s:das wird	9A=F?p
s:dat op	WY;Z>C
s:data scadenza	6X_GGB
s:data {x}	K;NH^D
s:data ⏎	?IEM?j
s:date #	B>^H6P
s:date .	XJ:LJO
s:date :	H?a@%U
s:date amount	3HKMMn
s:date birth	HM@MHm
s:date charg	CDNMNb
s:date commencement	BM3NIq
s:date date	S83E3W
s:date de	aD;aJ:
s:date debit	EIMNJb
s:date description	BMNMMb
s:date detail	>FGMIf
s:date due	a=@G?D
s:date expiry	:ImIH8
s:date fine	dMFNE@
s:date garage	bHMOH@
s:date inspection	MOEOMa
s:date issue	bD8GBW
s:date la	INIOLa
s:date maturity	6LYLGO
s:date on	>KDMDl
s:date paid	fLDM<A
s:date payment	a46G>H
s:date registration	@M4MLq
s:date service	FLBNLj
s:date the	SJ<aX=
s:date this	>GgBBA
s:date time	>NHN<m
s:date to	9M@NGl
s:date your	6J@J>m
s:date {x}	a=[?6B
s:date ⏎	_VQEG<
s:dated .	QL<LBd
s:dated amount	1LNONo
s:dated of	IMBLLa
s:datum :	VE:D9S
s:datum ⏎	RB^B4I
s:day .	7J5F;s
s:day :	?L4LCo
s:day day	DIIL;k
s:day payment	DHAMBc
s:day the	c>BC+X
s:day us	7JWHKW
s:day {x}	7G;MQa
s:day ⏎	EDHE?f
s:days #	8LZOKW
s:days .	?G[a<K
s:days grace	cKGHH6
s:days pay	]KFLa3
s:days the	BKYL5X
s:days your	IM@aZH
s:days {x}	aG0I9O
s:de #	SF?5aP
s:de %	XL:MKZ
s:de .	a7=BXP
s:de ?	?FUFOW
s:de a	8>P@>k
s:de avant	OI1SFW
s:de begint	DH=K_H
s:de compte	9n>JG6
s:de comunidad	aVEH>@
s:de con	BH?KGh
s:de de	.VOKbQ
s:de del	a>NI8J
s:de du	?D3C7z
s:de el	)9a=WK
s:de en	HJda'C
s:de est	9DWF]J
s:de facture	FLGNMa
s:de h	GKFL>f
s:de in	AC@]a>
s:de is	4;GD_R
s:de jusqu'au	4?1Yn5
s:de komt	^D8ISF
s:de la	LPC=XT
s:de le	^:HJJM
s:de les	=GaH[?
s:de ley	EH9FCl
s:de met	BC4?^a
s:de mois	@CcT;D
s:de n	8DQB5e
s:de niet	XG^=<H
s:de op	aK<:WI
s:de part	Z>J^Z4
s:de por	4R8F?f
s:de que	3;L=;e
s:de se	4fI?WG
s:de van	EOJ7Pa
s:de voor	QTH>TQ
s:de votre	TL?EXR
s:de vóór	_@^SR/
s:de wordt	/[T<7T
s:de y	:O-EQg
s:de {x}	U/W=AL
s:de ¤	NU>P(U
s:de à	[A2E;e
s:de émis	HNIOLa
s:de ⏎	7<:1Vl
s:deal on	AJaMLC
s:dear and	AC@I[X
s:dear of	<M[M>[
s:dear the	=M>KEf
s:dear your	5ImLH:
s:dear ⏎	UF7HNa
s:debit #	EdMNK;
s:debit next	:hYa:1
s:debit the	XfCKG2
s:debit we	-aLNKW
s:debit your	@jCKD<
s:debit ⏎	'naI;6
s:december #	EFKJAd
s:december ⏎	@K[JAX
s:decorrenza {x}	:IhLE?
s:decorrenza ⏎	=EaHAT
s:deduct your	VlFNI1
s:dei ⏎	AI@J_M
s:del #	c<JG6P
s:del .	%7T:^N
s:del :	a8[RG=
s:del al	W@I@GY
s:del ante	aFbB]-
s:del di	WLZL?K
s:del hasta	FNpHC/
s:del il	SEaI3I
s:del trimestre	a><E^:
s:del y	[@0@TU
s:del {x}	GFYE?W
s:del è	CLTI@W
s:del ⏎	JAK;PZ
s:delivery #	AKHNLa
s:della .	CCT@;_
s:dem am	TP1H4a
s:den #	TDaEC<
s:den .	MGAD;h
s:den am	;a:Y6P
s:den bis	MAOZa3
s:den für	Z>]FU;
s:den geht	GK?IEe
s:den ihrer	HM@IMd
s:den vom	aKHNLC
s:den {x}	Y?GMKQ
s:den ⏎	_A^LG:
s:dental ⏎	3SYFC^
s:deposit #	d@FIS?
s:deposit :	OI1G<c
s:deposit the	bM@I@G
s:deposit {x}	;NDK[X
s:deposit ¤	W=<H8U
s:der #	;JC=Ra
s:der .	<ST:+[
s:der :	?AXFaE
s:der am	RZC8e;
s:der auf	eE_FC4
s:der bis	XBE7#f
s:der für	NTK?:V
s:der ist	gAIBM@
s:der kommt	@A;GHb
s:der läuft	DIiA<I
s:der muss	SE?BZL
s:der nicht	_B?JJH
s:der vom	<ANFaM
s:der von	aVS8B?
s:der wird	/fHLHC
s:der wurde	9FN>5d
s:der {x}	<H>^c?
s:der ⏎	WB:GRX
s:derrama #	[c6LE4
s:derrama el	kDKHG6
s:des #	WD2BEX
s:des .	DLYG_;
s:des :	;DVIXK
s:des de	KHCI7e
s:des et	>I>J;m
s:des le	<I?WbD
s:des vallé	HKFMJa
s:des ⏎	0A:A_R
s:description ins	BNMNNa
s:desde #	]KZF9F
s:desde {x}	X:UB0V
s:desde ⏎	?B[<BJ
s:detail credit	CIINJe
s:detail in	BIFM=j
s:detail ⏎	DL?MFi
s:devi #	CNGOKe
s:devuelto recibo	HFHMMa
s:deze is	EI:]=b
s:di #	6S"?bV
s:di .	3QHW0i
s:di :	8F[>>e
s:di al	MB>GSY
s:di anni	LMeMH=
s:di del	AHZI>O
s:di entro	dD0^;G
s:di euro	b=<F8J
s:di il	EHXI<W
s:di in	RI_L;E
s:di mesi	BEW;<Z
s:di n	JN@OMe
s:di ¤	QaAIED
s:di è	CI@J^K
s:di ⏎	7>@F4l
s:dicembre #	b?-MLT
s:die #	P54C:k
s:die .	AF]Aa;
s:die :	^=BG9V
s:die am	@F4;aY
s:die beträge	@@GNEe
s:die bis	kG4WE8
s:die den	=^;JDQ
s:die der	>GBM:l
s:die für	TY[:Q<
s:die gilt	=FaB:J
s:die haben	BIGJCb
s:die halbzeit	HMGJaB
s:die op	9CDJBk
s:die rate	^]HNH8
s:die sind	TL?HFa
s:die termine	HMGJaB
s:die vom	GL>LGi
s:die von	@^a>BO
s:die wird	XI7J?a
s:die ¤	RcCEA>
s:diese bis	WK8@aA
s:direct .	AU=J?_
s:direct of	8RGMKe
s:direct on	4[CHVO
s:disdetta il	JJ=XE^
s:disregard reminder	ANMOJa
s:dit uiterlijk	aMKDFC
s:dividend #	=NMOIe
s:do #	r>4F,2
s:do .	EU:GO^
s:do before	XL8>a4
s:do by	aL:WM<
s:do have	5M>GBl
s:do want	LMaa=>
s:do ⏎	VJBL=c
s:dob ⏎	>BMI7i
s:doc .	DNHOLb
s:document :	AK9H_X
s:doit parvenir	BI<[MU
s:domain invoice	iFNMN:
s:domiciliër op	aO>EEQ
s:don't card	bDJMKC
s:don't it	:K^V9S
s:don't the	EK39hW
s:don't to	;F9d4f
s:done due	2D^FBK
s:door #	:IFH:j
s:door ⏎	?YPL@P
s:dossier #	3KFIBp
s:down the	fGLL[4
s:dr .	<JBM9r
s:draw on	9JCMZW
s:drie op	EF^I9P
s:drop your	?HaKEM
s:du #	5D1I>|
s:du .	6VC?Dc
s:du :	0MXY*U
s:du au	FNMG5c
s:du de	TFMY[?
s:du soit	iJVGA9
s:du {x}	FKBJ6q
s:du ⏎	?1p6U6
s:due #	cD7GME
s:due .	T71GYN
s:due :	_7@Dk*
s:due amount	k<JLH:
s:due be	?H2J7p
s:due flat	bHMOH@
s:due of	/IBJ?t
s:due paid	=MOOOd
s:due renewal	<?[@AN
s:due the	YAXFX=
s:due you	<?:I7o
s:due your	9=;KOg
s:due {x}	74CE[i
s:due ¤	.h9J1d
s:due ⏎	a5*EOJ
s:dura el	BM^F@L
s:duración el	C9XICP
s:durata #	<GpED5
s:durata il	NMaLID
s:délivré {x}	GKcLE>
s:dépense .	KIGNMa
s:día pago	bJKMN=
s:días .	DG;M=l
s:días el	?JVL=Z
s:dû #	AEFADe
s:dû ¤	k:;KL9
s:e #	]g);4=
s:e .	L=HY/Z
s:e by	fMBJ[2
s:e il	7;QDZV
s:e {x}	TI>LAU
s:e ⏎	@=>HTV
s:each .	aBR[<A
s:each by	cMOON>
s:each these	o?@NK4
s:each ⏎	^U?KCF
s:ee ee	=KAI>j
s:een .	R:X:TJ
s:een op	DERa>O
s:een van	<DOTEc
s:eerste :	,M@EUd
s:effective :	5HJIDc
s:effective ⏎	GHhB?:
s:ein .	9IW[;T
s:ein am	@]UKLC
s:ein jahr	U?;XDU
s:ein von	a<GEJV
s:ein wir	1@K=Ek
s:ein ⏎	AHTI9^
s:eine von	O;[AES
s:einer von	;J[TE8
s:eingang kündigung	ON@INb
s:eingegangen ⏎	DLKNFa
s:el #	V^:E[@
s:el .	XJ>IdB
s:el a	VC7O1k
s:el ante	hE78FH
s:el cierra	:HNG4h
s:el con	;S6@k;
s:el de	?<N06o
s:el del	RH5?M]
s:el el	*iI5SI
s:el en	R:;?^K
s:el es	a?SAa3
s:el hasta	aJ2:?X
s:el no	]G:KQM
s:el para	aF/Y4X
s:el por	OLAJEb
s:el que	aF/>5V
s:el recibo	@cCGCC
s:el se	>PU>4Z
s:el sr	aHLLLA
s:el vence	EIjKK6
s:el y	CYQ8HQ
s:el {x}	[^KP1D
s:el ⏎	G5G1Pa
s:emessa scaduta	=LKONe
s:en #	UEOF@T
s:en .	F?P:ZO
s:en :	LN_=n0
s:en a	KA.63v
s:en ante	0KWa_C
s:en app	[E7c3G
s:en cuenta	UX;L"R
s:en del	CL<MHh
s:en du	HMGONa
s:en el	3R8ESc
s:en entidad	?JKKGa
s:en fois	dP?E:B
s:en hasta	,EWSOT
s:en junta	=HBIaK
s:en jusqu'au	9Ea53V
s:en le	D;AU2j
s:en o	PETb5E
s:en op	A?[HVJ
s:en pago	TaGMI=
s:en tv	ADcI@D
s:en {x}	;9M]D]
s:en ¤	2W9YaO
s:en ⏎	P?BC0j
s:end :	?HRGIT
s:end contract	VNSaI2
s:end its	GNaNOC
s:end the	YF8_;W
s:end {x}	8KkRC6
s:end ⏎	aD_C::
s:endet am	[DPE;N
s:ending #	;g<HKE
s:ending on	[S3LGG
s:ending ⏎	RbXKB8
s:ends #	:LhI=>
s:ends the	R7WKBP
s:ends {x}	[A8Q?U
s:ends ⏎	];ZX@=
s:entidad .	?JKKGa
s:entre #	GD@LXU
s:entre {x}	A:=JV[
s:entro #	bGJa@<
s:entro giorni	OH8H8h
s:entro {x}	aJ&6RR
s:er #	VV[KK>
s:er bis	UK7N=_
s:er fällig	g8GLG?
s:er op	AAgMC>
s:erteilen wir	EHKKLa
s:erteilt bitte	j>IJC9
s:es .	;GX9La
s:es am	BEW[?C
s:es bis	>FCVSU
s:es hasta	EL^<BO
s:es {x}	TD8D]N
s:escrito el	GI:T[J
s:est .	?=7;/r
s:est au	FK:K8o
s:est en	9aENF]
s:est jusqu'au	8:m2KE
s:est le	K?/HV^
s:est pour	RGmCBD
s:esta .	ED=JTW
s:estimada :	W?XEZ>
s:estimat ⏎	lFOOM7
s:está para	FKW>FX
s:et #	EYEJ]@
s:et d'œuvre	>EnF94
s:et la	aC<@_=
s:et ⏎	EM@NHf
s:eur .	bXCJA=
s:eur am	A@BLFi
s:eur by	eJCMEE
s:eur due	mLNOD9
s:eur fällig	SZ>NF>
s:eur ⏎	jN7D9<
s:euro #	YXCK@E
s:euro .	X@1=5f
s:euro il	<H]NIR
s:euro meno	5X9aXE
s:euro ⏎	f167PQ
s:even of	:IZ[T6
s:every .	=L6a<_
s:example :	DA??7p
s:exces #	DF>JMa
s:exercis to	9G=KcP
s:exigible montant	fKLLN<
s:expir .	aMA?RJ
s:expir the	:LjMJ<
s:expir ⏎	BE[I=Q
s:expiration :	GKcLJ>
s:expiration d'expiration	EJDLIa
s:expiry :	@H[IFJ
s:expiry d'expiration	OOaONA
s:expiry next	TB=JDR
s:f #	::UGBf
s:f ⏎	@JSMIX
s:factura #	/A9IFp
s:factura ⏎	[EFL8V
s:facture #	cE;KFL
s:facture du	GLLNMb
s:facture le	GJJLFd
s:facture {x}	H?<IBm
s:facture échéance	lA5KI<
s:facture ⏎	]I<MKM
s:factuur #	O88KG_
s:faktura datum	&IDGBz
s:fall be	hNXMI4
s:fall on	eDVG><
s:fall the	@N:NIo
s:familie #	>J]LIL
s:familie ⏎	8H3G.}
s:family ⏎	XA@G-X
s:fase {x}	ELENHc
s:fattura #	P@;IHi
s:fattura del	RF8MG_
s:fattura il	:KGKGl
s:fattura scadenza	m95G=8
s:fatura :	fC4F=A
s:fecha :	WJCK>Z
s:fecha cargo	]MAK?H
s:fecha compra	:HcJ>L
s:fecha de	S@[AEJ
s:fecha emisión	]D<LBU
s:fecha nacimiento	IMEMHe
s:fecha vencimiento	VCbK>6
s:fecha ⏎	V?[H=F
s:fee #	DYMA1a
s:fee .	^D;JJO
s:fee be	^F>J[=
s:fee of	iFDMI:
s:fee the	>a;JFR
s:fee you	AFDDAg
s:fee ¤	S?WKFM
s:fee ⏎	[;4D:S
s:fees #	[bCJF,
s:fees the	B_7D=O
s:fell on	NM@LJ[
s:ferien es	GK?IEe
s:fermé {x}	MM<NKj
s:festgesetzt ¤	pCJLJ/
s:fibra #	:W]KJC
s:fibre {x}	DMLOJa
s:file #	XZ@K8K
s:fill the	DNHLd=
s:fin :	6F0K>q
s:fin validité	HKdLJ;
s:final for	gIAKZ6
s:final is	a]YOF0
s:final on	XA<NCV
s:final ⏎	BHFLDi
s:fine #	LG<HBZ
s:fine .	UM7MI_
s:fine paid	dNJON=
s:fine rs	iMCNE9
s:finish friday	cJXHH;
s:finish {x}	_]7MGG
s:fino {x}	FU;OC^
s:first #	__9LH=
s:first :	i<@H5D
s:first at	PY:L5T
s:first certificate	GL^L>G
s:first due	K=NNJY
s:first each	]=DNOR
s:first is	HJ?N?d
s:first of	W;VI;O
s:first on	^UDH5L
s:first {x}	XOP?+N
s:first ¤	[7ILIL
s:fit ¤	gKOON:
s:five .	RGgJA5
s:fix up	jO?M?<
s:fixed ⏎	OM^N^:
s:flat #	DM8MEl
s:flat total	bHMOH@
s:flight #	GKDL;j
s:follow ⏎	qELNJ1
s:for #	E3aZGQ
s:for .	N=P<WQ
s:for :	[PJYa5
s:for ?	AI;k6I
s:for and	a@;CRI
s:for book	VJ^Kf4
s:for by	?U-8Gf
s:for callum	;K@MFm
s:for days	BHHH6d
s:for file	INMM=a
s:for first	MJ7JXT
s:for fixed	JMjBF7
s:for flat	ZJ]LX6
s:for fridge	EKTJ^@
s:for from	EKNM?Z
s:for full	LJ<Kf8
s:for half	eGALA=
s:for house	9IRMGV
s:for in	cMENd2
s:for is	cBQEV9
s:for late	UNaEC@
s:for month	?6^V+W
s:for new	/ENBaR
s:for next	3]?];X
s:for of	cHLK9A
s:for on	^S?=QK
s:for payment	JDPL>]
s:for period	8INIB]
s:for price	?L4KBp
s:for quarter	YJ=JEO
s:for review	LN>Ee2
s:for runs	aHALBG
s:for school	XLkKD0
s:for season	9Ja]W7
s:for service	CM7MUZ
s:for so	<>?K=p
s:for spring	[DEKd9
s:for tax	7MC>[h
s:for the	YI/J[N
s:for to	TB1DQZ
s:for two	DHHN<b
s:for until	ZHTEU@
s:for up	GFKC7a
s:for us	KKGMCb
s:for week	aJ^J8=
s:for who	1K@I:r
s:for winter	@M>MEf
s:for year	8:[]AQ
s:for {x}	3C,GRc
s:for ¤	U>;A:X
s:for ⏎	V7,UKY
s:force to	EMjKC9
s:form #	>K6KWn
s:form by	TH?YIK
s:form the	;MGETS
s:four :	?LDOKf
s:fr #	J]*?ZL
s:frai #	1H?IDr
s:frau .	>DOI7c
s:frau caduff	MLCMLa
s:frau ⏎	3VT=5Z
s:free charge	?EYFUJ
s:free for	JMLOCd
s:free is	4Y_N?C
s:free of	/YdE@E
s:free on	BJTM3Y
s:free until	<Fa4aB
s:free with	7=JK:d
s:free ⏎	AK,KVf
s:fri mon	GIJM6f
s:friday .	8JBM@k
s:friday monday	AMFMCj
s:friday ⏎	gJEMJE
s:friend the	:?[KEN
s:from #	@NcA@O
s:from .	hBI9:I
s:from :	a8aD3G
s:from account	bP<IF@
s:from am	7K?NGh
s:from and	EJ]J?O
s:from bank	Ag<QFC
s:from by	O@NXUC
s:from card	aO2GEI
s:from on	l<-=2B
s:from pm	BK=MP_
s:from so	bCWME@
s:from through	<KSJCX
s:from to	EAbDYD
s:from until	0GJCWY
s:from {x}	:K?K3u
s:from ⏎	[<fAC7
s:fue el	T>;F?e
s:full #	PMIL<Y
s:full by	K<GMWX
s:full must	kNFHF7
s:full ⏎	7GdMDJ
s:fund #	bABLDD
s:fällig :	MYU@'J
s:fällig am	??FM=l
s:fällig {x}	W4AIE]
s:fälligkeit abfall	aIMMLC
s:fälligkeit {x}	U>AKBO
s:fälligkeiten ⏎	ci@L@'
s:für #	GdPVOD
s:für :	e;DK?G
s:für bis	KY<ESR
s:für jahr	i;KEJ;
s:für nächste	JG:IHl
s:g #	>H^KGJ
s:gaat op	Ba4B@]
s:galette rois	;GBHXV
s:garage ⏎	bHMOH@
s:gas #	@^UHJ@
s:gas {x}	IM?MRU
s:gas ⏎	IKGMDc
s:geb {x}	@BIJ<j
s:geboren {x}	KMFN>e
s:geboren ⏎	JK=OLj
s:gebühr ¤	^;HYFN
s:geen .	;J^?>Z
s:geen op	[@:F3^
s:geht am	GK?IEe
s:gekündigt .	AEZF=P
s:geld bis	vI88?-
s:geldig en	JN>IJd
s:geldig m	GKK?HX
s:geldig {x}	LKmIG5
s:gemeente ⏎	BJPK=_
s:general on	DMINGc
s:general ⏎	HKLM9h
s:gesamt ¤	cSJLK2
s:gesamtbetrag ¤	BFFMMd
s:gesloten {x}	KNAMCe
s:get #	KA>H@_
s:get by	VJ7I5^
s:get free	IN9NBh
s:get to	aK>@LG
s:gets on	fP<C5>
s:gezin omschrijv	;LMOMf
s:gift ¤	<VRNMT
s:gilt bis	DGiD@=
s:giorni ⏎	ILCMBd
s:give ¤	NL=GEa
s:già .	j?;HH8
s:go on	U6NG1S
s:go the	hB7J9D
s:go to	6G:@Vs
s:go your	B^AJ>X
s:godelieve ⏎	EK?MBi
s:goed te	HJABCe
s:goes #	@KDOMe
s:goes by	FR?LDZ
s:goes of	JfFMM7
s:goes on	P_N>6I
s:goes the	SD9FDf
s:goes to	A<ME7j
s:goes your	:<:LIk
s:good #	=N9NHk
s:good .	9KJH:f
s:good are	XO@M;b
s:good to	>CZJDO
s:good {x}	HH_J2N
s:graag voor	YJIK[;
s:grant the	JMoNK1
s:grant to	2MjG;N
s:grant you	@NfJF>
s:green ⏎	MCaH0N
s:grundsteuer summe	eDLKJ<
s:gst #	<IEONg
s:guarantee your	DLkNK7
s:guten frau	GL?KDg
s:guthaben #	6IGKLj
s:guthaben ¤	3?DJJl
s:gültig {x}	HIlNB6
s:h #	UIaHU<
s:h del	>O?K=e
s:h h	BLBLDb
s:h {x}	_KZL=@
s:h à	XKDM9W
s:h ⏎	1H@<]Z
s:ha fino	dDZHF>
s:haben am	8CXC@^
s:haben dir	EMHNJa
s:haben sie	SE>@9^
s:had #	VDaI?G
s:haftpflichtversicherung der	1MMONp
s:halbzeit die	HMGJaB
s:half #	WUBH]9
s:half .	SL7I^T
s:half charge	ADHNMh
s:half from	PJ;MI[
s:half on	2HWJ@[
s:half the	aG?G1O
s:half to	aGVIB@
s:half until	@M<LEf
s:half {x}	ITNK7^
s:half ¤	hNKNJ;
s:half ⏎	YJ=ECU
s:hall {x}	_NFO>V
s:hall ⏎	QKGKaA
s:hand on	XLAM>U
s:hand the	GJ[F>W
s:hand to	aL<HIM
s:hanno fino	/L:FFn
s:harbour #	@Nb@JF
s:has .	LISHaA
s:has be	nD>]^"
s:has been	mLAKD5
s:has extend	GMeIG>
s:has reach	IJDF2a
s:has receiv	cLDa6<
s:has renew	GKBJKa
s:has to	BG7I=g
s:has us	PH=G?]
s:hasta #	a?lI@1
s:hasta {x}	L5K>WT
s:hasta ⏎	;@WBQK
s:hausratversicherung beginn	HM]J7O
s:have #	[A16*]
s:have be	OLhYO+
s:have by	LF?OZT
s:have check	lLDI3@
s:have cheque	iNIK9?
s:have direct	rELJE2
s:have in	NK=UG]
s:have money	RM<?9a
s:have on	@DG@YY
s:have out	YFbE5@
s:have pay	TM:HCU
s:have payable	BNONLa
s:have receiv	>NMNId
s:have the	Z9j>2:
s:have this	NM@MIa
s:have to	mLWJ;4
s:have you	9MCMBn
s:have your	8GGA@j
s:have ¤	WK;I^B
s:haven't by	PJQQa3
s:health to	DNUKa@
s:health ⏎	HIHLHd
s:hear for	GNFLEd
s:hear you	*BT^[H
s:hebben op	<EEMFk
s:heer ⏎	8AXF=X
s:hello !	IOKOb@
s:hello your	ELDLNa
s:hello ⏎	2DTHo7
s:hemo su	BC<KIh
s:her on	NH0I6h
s:here the	2K]K>i
s:here {x}	UNbMW:
s:hereby that	ALINMa
s:hereby to	AOaJ;U
s:herr ⏎	;E_>:U
s:het af	;hNKF8
s:het bedrag	LQ<C;a
s:het is	>CQG>_
s:het loopt	DDmYC2
s:het op	cC'Q&X
s:het uiterlijk	OEZJ9Q
s:het van	LRa5KK
s:het vóór	VK6LW;
s:het weten	DJV[K:
s:het zelf	cJGLY<
s:hi ⏎	<?aCWG
s:hire #	WG=MDV
s:hire ¤	~CJLG"
s:his on	HG7IW]
s:ho #	GNcMJ?
s:hogar #	GBCMNe
s:hola !	D@WL>T
s:hola :	7FBIWa
s:hold date	iNKON8
s:hold the	?LaL=Q
s:hold until	RE&D_a
s:holiday :	B?OLDa
s:home is	@MGM<c
s:home on	:LI;ba
s:home your	=I;Ia^
s:home ⏎	CIBHaO
s:house the	[DVM@D
s:house ⏎	UI>HQO
s:höhe #	P@GLGX
s:i .	WZ^E=3
s:i it	[KEK=T
s:i that	MLcK@?
s:i the	NM@GBb
s:i to	>NJNIe
s:i you	.LYL>b
s:i your	PI@I:b
s:i ¤	9>jEAF
s:i ⏎	/D]DPP
s:i'd it	pM=K;5
s:i'll the	=MENDh
s:i'll you	XMQK>L
s:ich um	gKHEO5
s:id #	4KKM=h
s:id de	BF>N@c
s:if #	[A8@>U
s:if after	]H?KGH
s:if book	8LBG8o
s:if by	XD>Cg;
s:if can't	@OD=j:
s:if could	uL>E5+
s:if do	FJ6hHC
s:if don't	7GQbX5
s:if has	=M_L>a
s:if have	PIY<LQ
s:if isn't	EIa>XF
s:if like	YESNY:
s:if money	hOEGD<
s:if order	@M6E:n
s:if rather	VNG_<@
s:if sign	FOJJ>e
s:if want	@Laa<:
s:if ¤	qMLLG-
s:ihn am	8bHLJC
s:ihr #	f<TF=C
s:ihr :	8FAHQ[
s:ihr bis	^MNOP:
s:ihr endet	?CO?^K
s:ihr ist	?]dG^(
s:ihr vom	IM9LHk
s:ihr ⏎	BC8@VT
s:ihre #	QMdNM:
s:ihre .	?H5<lH
s:ihre bis	YGN9a?
s:ihre endet	FJTYW5
s:ihre für	m3<TD7
s:ihre ist	8BbHVC
s:ihre vom	;DFA<n
s:ihrem ab	?aOOOE
s:ihrem ein	=hBGI8
s:ihren bis	@N9]]<
s:ihrer wird	1MMONp
s:il .	#M38^^
s:il abbonamento	C<U>:X
s:il chiude	HM@NDf
s:il con	ZF[E:G
s:il del	7GVCYP
s:il di	O55@aU
s:il e	ECGI>g
s:il entro	P>5VXF
s:il il	<WJNMZ
s:il in	RATA;U
s:il la	[D=FNQ
s:il medico	GINI>a
s:il numero	FD@K=i
s:il per	]>JWRD
s:il posto	HLaK^:
s:il può	FJNV8]
s:il resta	FK9FAn
s:il scade	DAsE<-
s:il si	9L^>:]
s:il va	eKA=b,
s:il à	KHdHZ5
s:il è	4Cd:MH
s:il ⏎	CD[:a>
s:im #	6F5AYb
s:im .	B7?VR_
s:im ⏎	UC3Y4Z
s:importe #	CEPB<a
s:importe límite	FEaLIH
s:importe ¤	Ha2FCM
s:importo #	QX+<6Q
s:importo pagare	gELON:
s:importo ¤	Ea8E?W
s:in !	DBT@[G
s:in #	2;S>RY
s:in .	P*VVWE
s:in :	pLCBI7
s:in a	aLC_5A
s:in account	P@;KMW
s:in and	IHkTP5
s:in app	<FVdD>
s:in area	KLGM>c
s:in bank	4:9H5w
s:in bite	p=KNM3
s:in book	ULBLc;
s:in by	oCEUB?
s:in charge	DKNNNa
s:in dal	?9aC5S
s:in delen	Q3INMV
s:in draw	<KHMJh
s:in entro	ATC[^6
s:in fino	;KVL;R
s:in from	=KBNDp
s:in gelijke	I]II?O
s:in go	lE>L?:
s:in hall	EMVM6b
s:in hand	]KDXX1
s:in house	VNZFY6
s:in il	Mi#<-]
s:in installment	dEIMNF
s:in instalment	@KOOPa
s:in is	@F_G>K
s:in keer	fADLD?
s:in lump	a9FKIS
s:in name	ALfL[9
s:in of	RITJ8a
s:in office	LI5PTV
s:in on	BP3EOd
s:in part	[P9LEL
s:in parti	P?EMEW
s:in payment	dDNON>
s:in post	7JBKVd
s:in road	@L2KYa
s:in shop	aIU?AA
s:in since	LN@NLd
s:in street	BM:N@r
s:in teilen	[E?FAN
s:in termijnen	=bHJZ:
s:in the	nI.I3R
s:in to	<KLJNY
s:in until	0GT>FW
s:in up	;MRI>V
s:in von	W??KET
s:in we	cLJIBB
s:in week	REZI0Q
s:in with	8KXGVR
s:in year	EN;OKl
s:in your	aWPHT7
s:in zweite	HMGJaB
s:in {x}	DPW9XH
s:in ¤	hLMM=E
s:in ⏎	TZ>9B[
s:incluido el	?bOFHE
s:ingang ⏎	JIaNIC
s:ingangsdatum ⏎	C>nH@4
s:inicio {x}	6GIK<]
s:inicio ⏎	=FnI@3
s:inkomstenbelast teruggaaf	1GMNNn
s:inscription #	:NOPPf
s:inspection :	@DuK-3
s:installment #	h;HNLI
s:installment ¤	fIENOC
s:instalment #	dM=GH>
s:instalment be	/TEMHi
s:instalment chf	cMOON>
s:instalment due	hHJNE=
s:instalment of	I@>KIa
s:instalment on	?MNOMb
s:instalment {x}	oJOOO2
s:instalment ⏎	CiEGED
s:instead {x}	YJ9LEa
s:insurance your	LOnOL2
s:insurance {x}	MOnON2
s:int #	BHCMJj
s:interest #	^IaMJ9
s:interest to	;K9LIk
s:into account	,CDLai
s:into bank	?JJMDe
s:into on	:K<NFm
s:inv :	CLFLFg
s:inv ⏎	[EBK?K
s:invoice #	d?9F=E
s:invoice .	FLDLFm
s:invoice date	>MJNIh
s:invoice due	aDDK:K
s:invoice of	FMLOOa
s:invoice {x}	YK6L?Z
s:invoice ⏎	UC?I;Q
s:ip server	CIKMOb
s:is !	TI5G6f
s:is #	tF/?&?
s:is .	aT?;]E
s:is :	^77I4^
s:is ;	,a7@K^
s:is a	7Da=3[
s:is after	6I]MN[
s:is and	LX<H4_
s:is at	nDXI-.
s:is be	~E.H2,
s:is before	KI0J:d
s:is by	aZG[O-
s:is due	dLJOKA
s:is for	T4_@=O
s:is from	_?%F/g
s:is good	ZHBG>U
s:is in	i?9O8N
s:is its	=ICL<k
s:is not	QO]NM@
s:is one	6KiMJ<
s:is op	2W]B/K
s:is paid	^K_MJ7
s:is so	hKaH73
s:is the	^=5WSF
s:is through	WKmLE0
s:is till	PLQI>R
s:is to	>>ZM"b
s:is tot	6;[>8W
s:is up	D;wE99
s:is your	:F?KNb
s:is {x}	DCWG>a
s:is ¤	Bd>KFL
s:is ⏎	5@Q=5g
s:isn't by	hM2D7N
s:issu :	AGTH?X
s:issu {x}	]EZIJ=
s:issu ⏎	iANG8F
s:issue :	?L@NIf
s:issue expiry	TB=JDR
s:issue {x}	iITMF9
s:issue ⏎	GDaH>M
s:ist am	Z57IaI
s:ist bis	<]l@S.
s:ist der	7GdB5L
s:ist uns	GNFJFa
s:ist zum	FNBDaG
s:ist {x}	,C[=?]
s:it #	SI_LK@
s:it .	CDR:]S
s:it :	WZaKE2
s:it a	[McG:;
s:it and	XNVF[<
s:it any	VK]KV6
s:it at	SH:GVN
s:it be	L;_@>N
s:it before	iIaE51
s:it by	Z;%OYK
s:it due	5IiL8K
s:it for	^KcG8:
s:it here	YNZF<:
s:it later	dK89[1
s:it me	lNEI6<
s:it not	:LeH9R
s:it on	BP^I'P
s:it or	^MDF7M
s:it out	?KYLBT
s:it paid	iNXKI4
s:it tell	BMDSW=
s:it the	T:"5Za
s:it to	WGa80F
s:it until	LHdG8K
s:it us	KI4XXI
s:it we	^K=BV8
s:it you	dMCHAD
s:it your	Q(IBRZ
s:it {x}	;CDD]a
s:it ¤	VY;K=S
s:it ⏎	W>RE*T
s:it's on	5FgK<G
s:it's until	<KWI?R
s:its .	@MYKGV
s:its on	OCPC5V
s:its runs	NOeON;
s:iva ⏎	=KRLFa
s:jaar .	HETN7Y
s:jaar en	FVMA:X
s:jahr .	9aBZ<R
s:jahresbeitrag #	H_DYE@
s:je .	I>3V<c
s:je :	5=PLCj
s:je bij	BA]@ZC
s:je is	B<>=>l
s:je loopt	IIjLM8
s:je op	5g5Z=B
s:jeweil lastschrift	>dILK?
s:jeweil ¤	SaEMH:
s:john ⏎	ANDNJd
s:jury on	LOBOCh
s:jury ⏎	EM9HZS
s:jusqu'au ⏎	YAPF:P
s:just the	HNJOaC
s:k ⏎	8FXL:[
s:kan en	BM3Yc4
s:kaution #	aFHHFE
s:keer #	cYEJJ6
s:kenteken #	99cJ;I
s:kindly by	TMHF^8
s:kindly the	RL9MQV
s:kindly this	aNIKU;
s:kindly us	CJa=QV
s:kl ⏎	@L^LFG
s:konto .	Ab>HAG
s:konto :	8]MNOW
s:kontoauszug #	DMKNKc
s:kraftfahrtversicherung rechnungszeitraum	gEEJG=
s:krijgt #	5D?><n
s:kristof ⏎	GMIMKa
s:ksh ⏎	ZE5B8X
s:kundennummer #	AIFIGd
s:kyle born	LJ?MHf
s:können bis	9MI4]S
s:kündigung bis	BLCfB<
s:l #	FLCMJg
s:l'eau coupée	JMCLCe
s:la #	_c;P4I
s:la .	GL,JYW
s:la :	-=Ih3N
s:la a	]A6W.T
s:la abre	CJAL?h
s:la ante	U=1O_A
s:la avant	ML9AVQ
s:la con	^G9OKM
s:la de	Wa:GGU
s:la del	2L3Faa
s:la della	>DYDVI
s:la des	WF?X5d
s:la di	laa;3(
s:la disdetta	CI0BIq
s:la du	X<NWSD
s:la el	QnL7M4
s:la en	?UbT3F
s:la entro	aG7j36
s:la est	[WJB:N
s:la hasta	RDL^O:
s:la il	a1G=2]
s:la in	=Y[JFH
s:la la	<GY>US
s:la le	Md[7I?
s:la n	EMFONb
s:la per	>CLP>b
s:la pour	ZBSBX@
s:la que	,=WXHV
s:la rata	a50B:[
s:la se	A<7MSb
s:la sera	>]CL>T
s:la termina	FF^L@J
s:la {x}	H>JEUV
s:la à	OCGDa@
s:la è	;=/]UU
s:la ⏎	F7G=Hc
s:laat ons	DHU]H7
s:laatste {x}	;GNWd;
s:lane ⏎	DK;LVT
s:larch ⏎	<HNLKa
s:las :	:FWARP
s:las de	c@ELCB
s:las del	?F5[[G
s:las empiezan	GG?INY
s:last #	IcDML;
s:last .	GMkNK8
s:last :	DCG?.h
s:last by	XD9H3[
s:last day	FAlF;?
s:last for	_9P@_6
s:last is	DIcHMC
s:last of	O?Y>*M
s:last receiv	=LDMKf
s:last to	D>6cl7
s:last was	<I:I>n
s:last with	GJaIa;
s:last without	cNFMF@
s:last work	CL2L=p
s:last year	>J[M8V
s:last you	WKaMA?
s:last your	9FbJ=M
s:lastschrift {x}	>bJLLA
s:lastschriftmandat .	a@HHGU
s:late of	eEHNK?
s:later #	LF=i?<
s:later the	hLFJB?
s:later {x}	=HCLMi
s:latest .	9GGJ9k
s:laufzeit monate	=XYZB6
s:lawn ⏎	CG>G?d
s:le #	GIYb(N
s:le .	^R=CLU
s:le :	a>PEPE
s:le a	CB3C7s
s:le au	3H_MQK
s:le avant	aEYP2I
s:le d'ici	aB?C<P
s:le de	GKW0%]
s:le del	HI>[;a
s:le des	DJBFaH
s:le du	2>HGRa
s:le el	FaWD5Q
s:le est	HKV6B^
s:le la	/VHa2_
s:le le	BW5VZG
s:le pour	XGOH_<
s:le que	QACCi=
s:le sera	8SEBQc
s:le vous	QL_K<G
s:le {x}	%Yh:D<
s:le à	GK:FcE
s:le ⏎	S2PZ9T
s:lease :	9HTKIX
s:lease is	;KaMKD
s:lease on	EKeEQ@
s:lease the	;LQLHX
s:lease up	>KWLHO
s:lease {x}	SG7^<R
s:lease ⏎	JN9JLh
s:leav account	lY>JJ*
s:leav bank	eNBFa4
s:leav on	0CVEBd
s:leave account	NW@DHP
s:leave in	iH<<7D
s:leave on	XDSJ6M
s:left #	>KlKC6
s:left on	JNFMHb
s:left the	aL^L<7
s:left your	RZaMF6
s:left ⏎	2BeA*Q
s:leistung netto	DJaFBD
s:les .	^?J;OL
s:les de	V=1TJS
s:les du	aE>J8N
s:les le	[D@E9_
s:les pour	KI@BWV
s:lesson #	8LFMJk
s:lesson back	IOKN@e
s:lesson on	LL[X:L
s:lesson {x}	5H=L;r
s:lesson ¤	Fa:E;M
s:let have	TF,7bG
s:let know	,HPZa2
s:letter reach	8F>aZD
s:letter {x}	ZJ>MKN
s:letzte :	DTQC?]
s:letzter :	G?WV7L
s:levy #	jIIKH9
s:li entro	FI@?_U
s:licence #	?LfK;@
s:licence from	ON?NNb
s:licence the	9HCJ@g
s:licence your	WNaMK?
s:liebe ⏎	=DOB2e
s:liegt .	8<LA<g
s:lieu #	=eDIKB
s:liever ?	7;UcO5
s:lift out	KOFOLa
s:lift ⏎	^G>?4Q
s:lighthouse on	GN9NHl
s:limite paiement	gEGHL=
s:limpieza serenazgo	L^GFD8
s:line #	8DTK@a
s:line ⏎	ILDNIf
s:linge #	GKBNHd
s:list ⏎	7F7JYh
s:lo .	7NRa<R
s:lo a	bJ?^T7
s:lo ante	RL:[LO
s:lo hasta	9HJaAM
s:loan #	Y>/GaJ
s:loan on	=IYMAU
s:loan paid	=MJNMb
s:lodg the	bD9JHE
s:loft ⏎	MM?LNa
s:look for	L>=I1c
s:look it	LE<JLa
s:look the	BMBM8j
s:look to	SNGKaA
s:look your	:FBL3l
s:loonstrook #	KO<LMf
s:loopt m	@GS8BV
s:loopt op	F/fHAF
s:loopt tot	IA<CHh
s:los #	@IAK>m
s:los .	f=@A;H
s:los del	4A7FfN
s:lot ⏎	VFAK7f
s:lr kxd	>KaL>P
s:luis ⏎	KNJOHa
s:lun #	FL;M?m
s:läuft zum	LOfEL;
s:läuft {x}	GJQUZ<
s:límite pago	S?>EGS
s:línea ⏎	AC=DW^
s:líquido percibir	BFKNMb
s:líquido ¤	<CJLMf
s:m #	?KAM@k
s:m .	NNPF<V
s:m et	<FEMLc
s:m on	UFdI;?
s:m ⏎	V9MNZG
s:maak bedrag	fGFJG9
s:maanden .	GB4D=n
s:madame ⏎	8AREL^
s:made to	aLEL>J
s:mail check	bK@H?H
s:maintenance the	ZOaKM=
s:make #	AMJLHc
s:mar .	hNKNG;
s:may .	]MJLR9
s:may have	dMHM[;
s:me #	QE?LYM
s:me by	MJ8U[7
s:me it	LNBId0
s:me {x}	>HDJ;l
s:medical ⏎	NOHN7k
s:meet on	?KINM[
s:member {x}	EM_JY@
s:member ⏎	:MYKKZ
s:membership #	pLEMMT
s:membership been	>KQGLX
s:membership on	WG7I?a
s:membership to	OObMO?
s:merci nous	XL>XT<
s:mese el	>9VI>[
s:mese ⏎	JG;J@i
s:mesi ⏎	IE@HP]
s:met .	>8<X@n
s:met jaar	HLFf@8
s:met ⏎	DH5F;p
s:mevrouw ⏎	AIDF=g
s:mi #	YL@M?W
s:mijnheer vanmechelen	GMIMKa
s:mill ⏎	8@1HZa
s:minimum #	TAaE@K
s:minimum due	UB?GDT
s:minimum ¤	H7JHE^
s:minut the	IOMOAc
s:miss ⏎	LHFKHa
s:mit frist	;J[TE8
s:mit ⏎	AG9I8m
s:mme ⏎	3B>Ji@
s:mo #	DI@L;h
s:mo do	DKHMFe
s:mois décembre	EIALAi
s:mois le	DIb3CS
s:mois à	JL_VI>
s:mois ⏎	C?.]<i
s:mon #	GOFNDh
s:monat wir	;VDGZU
s:monate bis	I[NZC:
s:money by	hNDI=<
s:money on	DJEMDa
s:money the	hMXJ>2
s:money {x}	7LBNBl
s:monsieur votre	IGfJH?
s:montant #	Y8:FG[
s:montant ¤	Ha>FFE
s:monteur op	?GBJVR
s:month #	L<JGCZ
s:month .	^:RD=G
s:month be	a<>LJM
s:month first	+e?KIY
s:month last	a=@NMS
s:month on	LcILFI
s:month the	*BYCTX
s:month you	@M[VDE
s:month your	8>WaDX
s:month {x}	a@mJJ*
s:month ⏎	[>&@4k
s:monthly #	bK<H=B
s:monthly fee	>HEMMd
s:monthly of	SV]KD@
s:monthly ¤	U]7CGE
s:more on	kJLON7
s:more ⏎	=IGa<b
s:mot out	LNmOL4
s:motor ⏎	<LTOHb
s:moved on	;H>MHl
s:mr .	=;_D1Z
s:mr mrs	;?DJFf
s:mr your	AIcMW>
s:mr ⏎	<FHDPb
s:mrs .	GdCD/K
s:mrs ⏎	6CUJ@[
s:ms .	BDHKAa
s:ms your	=ALH^a
s:ms ⏎	HHFM3l
s:mump #	FMAMEg
s:muss bis	FJ;W8]
s:muss zum	PM<YAN
s:must back	aMRIL4
s:must in	yL=>7-
s:must left	7MjB4F
s:must lodg	CM[J^3
s:must out	?LVG@T
s:must paid	aK=K@J
s:must receiv	^J=BVB
s:must the	,AJYaY
s:must to	WLD@WM
s:must us	PG,L^M
s:must with	GG5TB^
s:must you	4LVD8m
s:mutuelle troi	HKFMJa
s:muy el	B=Pa8N
s:my by	mLH@T,
s:my on	DLHNFa
s:más el	^<3XEG
s:müssen bis	CJi;8<
s:n #	6>IIBw
s:n .	EL:L:p
s:n :	7LiG>=
s:n osei	YE>JKJ
s:n ⏎	a?LD3N
s:nach ferien	AI9F;m
s:nachzahlung ¤	j7<HCQ
s:nacimiento ⏎	:ECNGm
s:nata {x}	KJ=N9o
s:nato {x}	JL=M>i
s:nd #	d=JMJB
s:nd due	M=MNEW
s:nd ¤	2hJLI[
s:ne pas	V:"BCp
s:need #	tEDC;.
s:need be	5JcB[H
s:need by	pL@F6:
s:need know	ELa^>A
s:need pay	@I<HCg
s:net #	"5[JFy
s:net days	gLGMH:
s:net ¤	2]JMMe
s:net ⏎	mBSJ;5
s:netto #	58^DBX
s:netto ⏎	Q9HIBU
s:new #	Z[:H?Q
s:new .	TEFF?a
s:new :	7f2GUO
s:new apply	MKANLe
s:new by	SA^E6H
s:new from	_D<HSR
s:new in	6@^E@[
s:new is	T^7G8S
s:new ny	eCNOM<
s:new on	SJFE2^
s:new should	8HFM;k
s:new start	DHaNEF
s:new will	108L<}
s:new ¤	mUMII2
s:new ⏎	CI@K:r
s:next #	aP;HAM
s:next .	9S=DZL
s:next date	Z=ZG=B
s:next due	8Dl;HD
s:next is	:1.GTc
s:next of	5SXJTQ
s:next on	OG:M9b
s:next payment	kQ4ID9
s:next read	6<>G6v
s:next test	HE<Ml3
s:next to	WJAM;Z
s:next up	8D:KcN
s:next will	=e=MGG
s:next {x}	bG<^4G
s:next ¤	Z3B^;G
s:ni #	FNJNNa
s:nicht .	RXI:TI
s:nicht verlängert	KNl4F@
s:nicht zum	TN@_I?
s:nicht ⏎	aF9FUG
s:niet .	h3E<^9
s:niet ?	@BTVZ7
s:night ¤	@JEMGf
s:no #	BEcC>Z
s:no .	b4,=UX
s:no :	d:+O8P
s:no a	BIcM[9
s:no after	9Ka[;E
s:no be	@MTMHR
s:no cs	HMJMHa
s:no date	mDIMK6
s:no el	FAa;VL
s:no fee	9K?E;n
s:no feeling	9J=jV7
s:no for	D@:I@j
s:no from	CL@KCl
s:no hasta	:MFSCa
s:no in	;L6eNP
s:no la	XG6_WD
s:no need	COI@[^
s:no on	KGIA2g
s:no que	B]@DSO
s:no ⏎	L@-CMp
s:noch .	lJ@?=7
s:noch zum	AHa?1T
s:noch {x}	DK=L?n
s:nog tot	AEW:QO
s:nog ¤	dF@IDB
s:non agreement	JOFKMb
s:non pagata	fGLCB9
s:non più	AC[D9T
s:non ⏎	l9><9D
s:normally #	FOGNKa
s:nos des	HKIMGb
s:nos du	KIHNKd
s:nos el	Y=FGBa
s:not .	KFWIa?
s:not :	TKaCG@
s:not after	-IZICQ
s:not bill	FJ?MDd
s:not by	DDe5@Q
s:not for	]LhG@5
s:not it	CNILHa
s:not on	AH-HCq
s:not than	OER9]G
s:not the	aI;Z6E
s:not to	CJ-[3m
s:not you	>KSo9<
s:not ⏎	8;?JEt
s:note #	AMGOKf
s:note the	_J9ZE@
s:noth pay	4GDM?q
s:notice #	@J>GFm
s:notice :	EK3CBs
s:notice the	6IO[8Z
s:notice you	HLY:TQ
s:notice {x}	GN?NLh
s:notice ⏎	O_9H4U
s:nous avant	NJ9_Z6
s:nous bien	YF?G<W
s:nous le	N?HZSA
s:nous parvenir	aKKHFC
s:nous plus	7L2fOH
s:nous pour	aFHL;N
s:nous remercion	ZLEEa<
s:nous un	XMD^@>
s:novembre #	8=@MIn
s:now #	m<TD]*
s:now .	GMHL>b
s:now until	eMXF;7
s:now ¤	LTDJ?V
s:nr #	(=ZENZ
s:number #	ZEJG<Q
s:number the	aI[KE@
s:number {x}	RLaM:K
s:number ⏎	YFLI;S
s:nummer #	DLCNKh
s:nur bis	>JX[4N
s:nur {x}	MOFOLa
s:nur ¤	AH6GBi
s:nº #	>@DKHi
s:nächste :	@U2H2j
s:nächste fällig	8.eJR6
s:nächste {x}	G<cAVA
s:né {x}	=KRLD[
s:née {x}	?FNJD[
s:o #	YK5I<Z
s:o .	FIVD>U
s:o a	QM@d=:
s:o box	HL=JIe
s:o transferencia	aG@EGU
s:obra el	DI[J:R
s:of #	YOME9O
s:of %	TKRJ:Q
s:of .	WSB=IS
s:of account	Og<JI5
s:of and	N?7G[T
s:of are	aL1H:Z
s:of as	MMCNOa
s:of bank	X:VMEJ
s:of by	QL@HaB
s:of company	>NGKMb
s:of date	5CaG:Q
s:of days	aCYMH>
s:of expir	6C]KBI
s:of is	aETJ=?
s:of lease	DL9NMj
s:of minut	9H>MEl
s:of month	TaN?:F
s:of must	JM];JS
s:of new	<I:IaK
s:of old	JNcN=F
s:of on	Ma^G,D
s:of premium	JZeHK6
s:of season	<MDUC_
s:of until	ELRL?S
s:of was	9AFNIj
s:of will	MD+LYg
s:of {x}	Y=XE6M
s:of ¤	L69MK^
s:of ⏎	a7g><9
s:off #	@ISL4_
s:off card	IS.C<a
s:off paid	>KJLLc
s:off the	[H>]9I
s:off you	[J:H7b
s:off {x}	-C/FWd
s:off ⏎	9MSBST
s:offen #	eDAECH
s:offen ⏎	D39K5d
s:offic clos	CNFNIe
s:office #	9LU_?I
s:office at	>NJNHi
s:office clos	DNAMCi
s:office friday	cMH?2a
s:office on	RM_L=G
s:office the	aJ8F:U
s:office {x}	7IDLP]
s:og ⏎	CL?JO[
s:ohne bis	WK8PBX
s:old #	IN;OMh
s:old .	LLfFDC
s:old :	?F3KCt
s:om weten	HJEACd
s:omschrijv voldaan	;LMOMf
s:on !	O^5A]C
s:on #	4TVUPV
s:on .	I>SOQR
s:on :	57GF9l
s:on ;	a<.?UL
s:on about	@IBM>n
s:on account	R9cG;A
s:on after	#VBE7v
s:on and	QTTH*U
s:on at	;FXGNZ
s:on back	^C@K?K
s:on before	]=BYGJ
s:on by	VI:KMT
s:on card	04__8_
s:on date	cGJOHD
s:on day	aD:I8K
s:on days	6M8MBn
s:on first	m79JX3
s:on for	aAa^3;
s:on half	?XcIAE
s:on if	8MD]=[
s:on is	DZIL?W
s:on it	;INKZN
s:on just	QO?HES
s:on last	0RRJF]
s:on new	8hKJ<I
s:on or	BLHJKe
s:on register	8MaMWM
s:on roof	BLaM^8
s:on so	dGaG0;
s:on statement	YIFN_;
s:on the	=XLR]N
s:on to	Q<dI[5
s:on two	7JDMDj
s:on unles	ZLUW<<
s:on until	,F?9.q
s:on van	NL:L[N
s:on way	;aBL;c
s:on with	4IaLBH
s:on year's	ZI2Fi;
s:on you	QM8K_T
s:on your	XGaA8A
s:on {x}	=NE>Lb
s:on ¤	maBLH/
s:on ⏎	CXa9QG
s:one .	5GHJ=q
s:one :	aG@G=P
s:one and	F>JMcG
s:one by	qMJMM.
s:one on	?6_D@Q
s:one out	7]BNHY
s:one the	C?PIZR
s:one your	;K_M?R
s:one {x}	WCVK?T
s:one ⏎	LJ3HAm
s:only #	-JPE=q
s:only the	aNeJB/
s:only up	<KnMI4
s:only {x}	CL=MAh
s:ons .	ETKJ=a
s:ons in	MM?JSX
s:ons op	FIbW9I
s:ons vóór	EL:YT>
s:onze op	8CTICa
s:onze van	BJGMHh
s:op #	=;cL:K
s:op .	Y6(8cS
s:op de	YT>L>L
s:op reken	[1SB[A
s:op voor	:X_IBM
s:op {x}	U@9I]E
s:op ⏎	X?N4KM
s:open #	PE5DUZ
s:open :	=E>KYQ
s:open the	=N3MUc
s:open {x}	TK?Jm3
s:open ¤	=D@NIj
s:open ⏎	a@JAY<
s:opzeggen tot	HJ8g4J
s:or #	BH9FaI
s:or .	JI?GT_
s:or a	iMIHB=
s:or after	QO?HES
s:or by	WC]<a*
s:or it	hMI@T=
s:or on	[JBC>U
s:or the	aI?;GT
s:or {x}	LCK66f
s:or ⏎	[8:EVH
s:order #	aT:L>G
s:order :	5aEMAL
s:order the	;GFNZb
s:order your	@JdOCB
s:order {x}	C=DL9o
s:ordinaria el	aGDJf2
s:ore del	<CiABB
s:ore ⏎	<EJD/h
s:original date	CKDNAb
s:other #	O<@K?^
s:our #	S>=MMV
s:our .	EAZG1W
s:our :	.IDKCu
s:our at	GM<MEf
s:our by	SGZZM:
s:our for	7K=LZV
s:our from	;JDK?l
s:our no	KN>@=a
s:our of	HK9KDr
s:our on	OEII8]
s:our to	AMdLA?
s:our will	4I?K?p
s:our ⏎	BK6KaN
s:out #	,<KImI
s:out .	NaBH;^
s:out date	ALoNE3
s:out in	ACNOOa
s:out service	LO=NLa
s:out the	9V9BjP
s:out use	8E4HCr
s:out your	Td+C?N
s:out {x}	_C6CNO
s:out ⏎	:A3JHu
s:outstand #	^J>M:M
s:over #	8HYK]J
s:over ⏎	9HEL=m
s:overzicht bakker	;LMOMf
s:owe #	kA@GB>
s:owe service	@LXMEN
s:owe ¤	=AGKHi
s:owed you	[H@LAO
s:owing #	Y9HH^*
s:p .	@3[aOF
s:p a	>FdCDC
s:pagabile al	lJ9BB6
s:pagamento ⏎	Y@4I6S
s:pagar #	Va:IH4
s:pagar del	^GDK9X
s:pagar el	WE;GZJ
s:pagar ¤	Sa@EG=
s:pagar ⏎	a?KOOD
s:pagare #	LZD8@Q
s:pagare ⏎	kEKLC:
s:pagato {x}	/J>EDo
s:page of	QD"H<g
s:page ⏎	AH=M[[
s:pago del	_@HLLE
s:pago ¤	XWINJ6
s:paid #	I7GF5b
s:paid .	V<SD:R
s:paid :	>HVHIU
s:paid balance	gDNONB
s:paid by	XK:I9V
s:paid card	8;GJAo
s:paid full	BHhJBD
s:paid later	fMHJH>
s:paid on	fL1LNJ
s:paid or	aNIJKE
s:paid paid	BENOOb
s:paid thank	BNKOKb
s:paid the	WG,FYM
s:paid to	>GjHG@
s:paid you	ZF1HVP
s:paid your	0C<LDu
s:paid {x}	MCUD9W
s:paid ¤	eIJNBB
s:paid ⏎	R8CISR
s:par .	U;>N-m
s:par le	J]P;7P
s:par ou	VG:dA@
s:para .	:HXA>a
s:para ascensor	dINKJ;
s:para el	UJWW5G
s:para la	aG.];J
s:para tejado	aHLLLA
s:para {x}	?B9EU]
s:parent .	aDDLX?
s:parent le	HJ^Ja;
s:park #	FE_H6V
s:park a	IOCM>f
s:park ⏎	9IEN;n
s:parqu total	L^GFD8
s:part date	bHMOH@
s:part labour	;LYHDO
s:part the	XD9K[G
s:part {x}	dF^LK6
s:part ¤	hA@KJ?
s:part ⏎	^9DE;K
s:partir {x}	>ZV>FP
s:parvenir le	VF=SIP
s:pas .	=?G97n
s:pas :	Y[:KHF
s:pas le	SA4M@g
s:pas ⏎	ABV@9]
s:pass ⏎	;JNG8a
s:passport on	FMKM@Z
s:past .	=LFO<j
s:path due	2GBKp1
s:pax ⏎	JOLOHa
s:pay #	YFAH:V
s:pay .	;_]LUN
s:pay :	9A3J]d
s:pay amount	dGBLD@
s:pay before	LMCK>Z
s:pay by	cGSHDD
s:pay first	KaLOM@
s:pay follow	nFLNK3
s:pay in	=@IKSc
s:pay later	lKLEJ8
s:pay on	=CAKFg
s:pay premium	]MdOJ4
s:pay the	PFEH6X
s:pay to	bA?MLG
s:pay until	6MUKKe
s:pay your	2aAH9e
s:pay {x}	4E;Hag
s:pay ¤	WK>GWL
s:pay ⏎	;0VK>b
s:payable #	a7;KWK
s:payable plus	jMJFI8
s:payable two	iKLOK9
s:payable you	]F?L=L
s:payable {x}	9?]MDc
s:payer le	Z7<DTP
s:payer ¤	ZO;HFM
s:payer ⏎	4EKNKl
s:payment #	Wf<E4=
s:payment .	i@<>HE
s:payment :	?.8I?k
s:payment account	p9KLE7
s:payment be	>[;D>^
s:payment by	sC@JF.
s:payment date	a3DKBK
s:payment due	>aBMCY
s:payment for	Y9@JKS
s:payment on	,daLJK
s:payment reach	DIG55h
s:payment to	Q>DKAW
s:payment you	CAAI@b
s:payment your	ElaLI)
s:payment {x}	P64GN^
s:payment ¤	LS>FVR
s:payment ⏎	l55E9?
s:penalty notice	HKHJIc
s:penalty ¤	iKGLJ8
s:pendiente ¤	fBGHA@
s:pension #	+HKNNu
s:pension ⏎	HJ?M_I
s:per #	?aZ=XC
s:per .	aDbGI<
s:per mesi	CAWR>R
s:per {x}	<bFLY=
s:per ¤	j;Ub?6
s:per ⏎	ZRMM0K
s:period #	:I^NJV
s:period :	BL6LLl
s:period on	_HJ_K5
s:period the	@INHB^
s:period to	T?[^=B
s:period {x}	HI^E7M
s:period ⏎	?J_I[A
s:periode {x}	JN6NIm
s:periode ⏎	V1:HDV
s:periodo #	R[aLL?
s:periodo corso	G?VNEP
s:periodo facturación	EM?MKc
s:permit the	FNcMB@
s:permit to	NOpOM1
s:personal .	]M9LDZ
s:pet ⏎	Z7=E?b
s:pièc main	>EnF94
s:place the	ULaKZ:
s:place to	RJBCb?
s:plan #	VSVS/@
s:plan .	BIj<=?
s:plan :	g1=ETD
s:plan by	A>3?aa
s:plan on	W1J<=Y
s:plan to	Q??[>d
s:plan ¤	aDELND
s:plazo :	2Ad=2O
s:plazo el	mJ@H?2
s:plazo pago	fHDL^4
s:plazo ⏎	NA?JE^
s:please :	dJONN@
s:please and	?MZHE[
s:please as	nFLNK3
s:please before	MJZYP4
s:please by	cD?K=W
s:please in	ON?Li1
s:please it	GCC;j2
s:please or	_KGG8X
s:please that	]M<HTB
s:please the	/ZF?wJ
s:please this	bIP]5B
s:please us	sH1JF>
s:please within	6JfOM_
s:please your	KDbAf1
s:please ¤	bBGJAG
s:plot b	@K;KFl
s:plus .	;TGD;c
s:plus le	O?HSNS
s:plus ⏎	IJ;XD]
s:pm {x}	6I8YaK
s:pm ⏎	9F=KR^
s:point #	?I8D?n
s:poli #	<7QFHa
s:policy #	=DHGIa
s:policy .	5HXHKX
s:policy :	CIdRC@
s:policy on	N@PU?S
s:policy renew	GF@RBh
s:policy {x}	_JtJK(
s:policy ⏎	AI3KHs
s:polizza #	IK>ZH]
s:por #	>ZVLJI
s:por ante	WB8[b0
s:por años	IDcJDD
s:por banco	[a:@;=
s:por con	DY7a>O
s:por de	V6G=2i
s:por del	@J9J=r
s:por el	:YM=7X
s:por hasta	VCLWT?
s:por ¤	8E;gAP
s:por ⏎	GGY[@K
s:portal we	bDJMKC
s:pos zeitraum	DJaFBD
s:post amount	IMLOIa
s:post you	AL[L9V
s:pour #	RKXJ?O
s:pour an	BY^K>H
s:pour ans	@IiAV0
s:pour le	LGeW7?
s:pour mois	>VUY;E
s:pour {x}	X@;D_C
s:precio hasta	;CH:6f
s:premie #	=GTaHM
s:premium #	U[YDA:
s:premium {x}	9FZN;]
s:premium ⏎	^<=ICP
s:prend le	>EfHBC
s:president title	DNENIb
s:prestation montant	BJMONa
s:previou #	AKOONa
s:previou ¤	5DNMKm
s:price #	a@OWAC
s:price one	CMAMCe
s:price to	PH7IA_
s:price until	=IaKIF
s:prima #	A5@JId
s:prima ¤	DF<bGA
s:prima ⏎	LK=KDh
s:prime #	NN[[F:
s:primer de	BG:L<l
s:primo del	JNENKa
s:print :	?MHM9n
s:prise :	>IcL@C
s:prochain :	ZJ3Rc?
s:prochaine vers	HJJMFc
s:promoción del	KN@MMc
s:property #	;MDNLl
s:property ⏎	oLHL?8
s:prossima cialde	LKEMBe
s:prot #	GMEOLd
s:prämie #	:@GMEi
s:prélèvement #	dQFKM0
s:próxima :	.PNAaM
s:próximo :	K]E:4U
s:puede en	[=CCJS
s:pump ⏎	EG6N^a
s:put on	fB6FO@
s:put right	ca@J>9
s:période du	FV2LKd
s:période {x}	IK;NKm
s:période ⏎	BJMOLb
s:póliza #	?>KIHc
s:quarterly ⏎	dHBLGF
s:que a	MS6S6]
s:que avez	?E@F<h
s:que el	VHXR0L
s:que en	7V5XcJ
s:quota #	;@[EGb
s:r #	lB<D3C
s:r .	aJ@KBH
s:r adeyemi	4mHIJ4
s:r ⏎	WK3E4a
s:ra ⏎	CG>LEj
s:rabi :	<C-GhB
s:ran on	DM;NKh
s:rata #	o;CHF7
s:rata .	MaDMG=
s:rata euro	I;ILJ]
s:rata il	SBEJ?]
s:rata importo	a7DH=D
s:rata scadenza	rCHNO.
s:rate from	9D>NMo
s:rate the	_KZNL;
s:rate your	.YoLH5
s:rate ¤	nD?KH3
s:rate ⏎	>@QJ>d
s:re #	4LAMHo
s:reach .	fG:FBC
s:reach by	TB@BOU
s:reach end	FNcLNB
s:reach no	TM@=TU
s:reach on	8IPH?i
s:reach secretary	?G?Ua@
s:read #	aKGNFD
s:read :	@K>MaQ
s:read {x}	SK9L^I
s:read ⏎	@E?G@g
s:receipt #	CMENCm
s:receipt .	EMCNLc
s:receipt :	FMFNEh
s:receiv by	ANMMIb
s:receiv payment	=MPPPd
s:receiv thank	aJRG@D
s:receiv ⏎	C@WHDV
s:recepción por	RF@[<T
s:rechnung #	;=7FCr
s:rechnung .	WI5]@J
s:rechnung fällig	u72KB.
s:rechnung vom	<HGNJe
s:rechnung {x}	M;9I@a
s:rechnungsdatum ⏎	Na:E;P
s:rechnungszeitraum {x}	R><F>Y
s:recibo #	X:GHIY
s:record that	HNaNHC
s:ref #	9GHJ@i
s:ref debit	CIINJe
s:reference #	kH7I?:
s:refund #	ECBG;f
s:refund ¤	:IIMIg
s:register :	ALaL6J
s:register ⏎	KM:MKi
s:registration a	@KWMKO
s:registration on	_L[JD<
s:registration {x}	_GeKA1
s:registrato {x}	CIfLB?
s:reiseversicherung am	CET=TQ
s:relevé compteur	BE<@aS
s:relevé zélie	HMDMKb
s:remain #	VGaL</
s:remain until	<NVKCS
s:remain ¤	KaCNM7
s:remind that	UMcJD:
s:renew a	DOCaFH
s:renew it	<IXEJQ
s:renew on	G>V@LV
s:renew your	A?_>IG
s:renew {x}	EE?iS:
s:renew ⏎	aTGSC<
s:renewal :	>?aXEA
s:renewal policy	MO=LOd
s:renewal ¤	YIFZA3
s:renewal ⏎	d7^BA7
s:rent #	j4.F;F
s:rent due	bLJNE=
s:rent plot	FOCNLb
s:rent the	_D8I9M
s:rent we	CNKOLb
s:rent ⏎	;OKOOg
s:resident the	BK;KHh
s:rest #	gERKF3
s:rest {x}	3G4I:u
s:resta fino	@J4_:W
s:reste jusqu'au	=IB]<W
s:result be	AIBNAl
s:return #	fHIN>@
s:return by	>KHMbH
s:return slip	SJWZN3
s:return the	XK:JNT
s:return you	5HCM;o
s:return ⏎	DM^K@D
s:reward statement	MKDNOa
s:rm ⏎	RK:LCc
s:road ⏎	:_RLd7
s:roll for	@JCLMc
s:room ⏎	MG;LZL
s:rosa ⏎	ML@NEf
s:rs #	gJ%DS=
s:rs .	]HEL?H
s:rs is	hNINJ9
s:rs ⏎	a@4G1R
s:rue tanneur	DKUL@a
s:runs on	]@k@J1
s:runs to	TH6KGi
s:runs {x}	a>+SJa
s:règlement le	cHEG]8
s:régler le	aB:BNH
s:résiliation le	>J>eF>
s:röteln :	FMAMEg
s:s #	eS>?[3
s:s .	U?FF<^
s:s date	BMCH=l
s:s {x}	AKpMF/
s:s ⏎	gO393L
s:sa #	;ICKGf
s:sa ⏎	KK>MJc
s:said .	iFPKD6
s:saldo #	f;>CFC
s:saldo .	@GJNJe
s:saldo il	dBEHX9
s:saldo ¤	_<=GGN
s:sale :	AK=LCi
s:sale the	BK?NFf
s:sale {x}	>D5M>l
s:salt ⏎	>J@Lf;
s:samen #	c::DFI
s:sans de	aFQU[2
s:sat #	=JFK5t
s:sauf vous	HLAaHG
s:saving ⏎	?L8IDm
s:say by	2G39hZ
s:sc ⏎	>LPMJV
s:scade {x}	4T:HfI
s:scadenza #	cF[NN6
s:scadenza :	@]XFGB
s:scadenza ⏎	V%-@HV
s:scaduta importo	6JJOLm
s:scala ⏎	KL<H:l
s:scan on	3GELTZ
s:schedul date	N@AFYU
s:schedule payment	dCMMI>
s:schedule period	LM3OOo
s:school by	bNJI;[
s:schuldenaar kristof	GMIMKa
s:se .	ZF4?NR
s:se ante	AB:C=h
s:se cada	?8NV:a
s:se el	7SPD@Z
s:se en	QJ0QVR
s:se hasta	:IV:YU
s:se la	7aQ^99
s:se le	5M_<8R
s:se por	R:G^LH
s:se renovado	cK@9]7
s:season #	AYb^=5
s:season on	6MBNBn
s:second #	pHELD1
s:second due	IIIK>]
s:second on	fCDIB?
s:second ¤	Y@HM^7
s:second ⏎	dHXK;<
s:seconda #	J?HLKa
s:see by	_ICJ6K
s:see in	_NBL<L
s:see on	WH<L4U
s:see one	JMGOLa
s:sehr frau	<YSB8Q
s:sehr herr	@HWATQ
s:seit .	UKLA8^
s:seit ⏎	>EaC<Q
s:send #	dIIH5R
s:send a	9M=Zd9
s:send back	9KbD<T
s:send by	bG8GGF
s:send the	PL<FcA
s:send to	RFBL@a
s:send your	TMSK]3
s:send ¤	PFHK=W
s:sent your	>KDN>l
s:sepa erteilen	EHKKLa
s:sera .	a?KDMK
s:sera de	>aeEE:
s:sera le	=gDE2P
s:sera pour	?Q7G?k
s:sera sur	8a=AXQ
s:serenazgo s	L^GFD8
s:serial #	=CRKDY
s:seront le	6<[H;Y
s:server #	CIKMOb
s:service .	>J>LcL
s:service :	1>V?.e
s:service done	LNHOLa
s:service for	hIAMH=
s:service on	7IqL>2
s:service s	6H]JAJ
s:service {x}	5G^K;W
s:service ⏎	-BbE1R
s:session #	PKgG;5
s:session {x}	GNDN@e
s:set on	L;BJ?f
s:settle by	bK<CTA
s:sex ⏎	KNANJa
s:shall credit	>GGNHf
s:shall on	4EUACX
s:shall the	[?ZH?C
s:share #	aJGNJC
s:share the	E[=K>a
s:share ¤	F@KNK]
s:should by	WF6H4a
s:should here	XL>AGY
s:should in	XKGH/Z
s:should it	2LGLCm
s:should with	ML=HQX
s:show #	=L>K_N
s:show the	][KI=E
s:show your	3F]M@U
s:shut #	aMFMAE
s:shut the	QN=N>^
s:shut {x}	INAOBi
s:si di	XHJD;^
s:si el	5JBE<k
s:si il	3Na.%W
s:si le	@J=O@a
s:si ne	RJFVR=
s:si {x}	aJBKc7
s:sich #	BK>cHE
s:sich .	BI:UNY
s:sich bis	=M=<gM
s:sie #	?E9A4n
s:sie .	AE7B<n
s:sie am	FCL>N[
s:sie aus	BGLMMa
s:sie bis	K>*VVY
s:sie bitte	XJ:7f5
s:sie das	TDI;A_
s:sie den	b:?][*
s:sie die	WS<[U>
s:sie drei	UF_@EI
s:sie ihn	dASFJ=
s:sie im	CHaR3<
s:sie kündigen	KNbBJB
s:sie nicht	5a,fJG
s:sie uns	AK>j5P
s:sie zu	h9ILH>
s:sie zum	JD?W_E
s:sie ¤	nS<AF4
s:sie ⏎	aJCNKE
s:sign before	?N=IUa
s:sign by	:I2TOc
s:sign the	8Z>I7g
s:sign {x}	RH=HA]
s:sign ⏎	WG7K^D
s:signor ⏎	@JAHV^
s:signora ⏎	YH?IBV
s:sin #	EMFMMa
s:sin .	77OZ9^
s:since .	GHeJ]2
s:since ⏎	;JUJAU
s:sind ⏎	GE?FBg
s:skip #	CNBOOe
s:slip ¤	jMHM9B
s:so #	c>=G5S
s:so :	HFBG;g
s:so have	_NY?JD
s:so is	OL>L=a
s:so it	bJYEN2
s:so sie	QKQZ9O
s:so the	@V^Z7G
s:so will	3_aMEA
s:soc mutuelle	KIGNMa
s:socio ⏎	6<6BEx
s:solde le	n<EGG4
s:solde ¤	dD@GKE
s:somme le	cH>G@L
s:son le	4AW@/b
s:sono dal	LMENHd
s:sort by	eMJKB;
s:sort out	^NDJ@N
s:sous jour	MMFMCa
s:spend #	=JAM?k
s:spring :	hMOOM9
s:spring {x}	iLCMM=
s:spätesten {x}	<I?MTa
s:sr almansa	aHLLLA
s:st #	a=BNKM
s:st due	sKOON-
s:st hospital	?ECLe@
s:st notic	GLKK?c
s:st paid	BAIMFg
s:st scout	MNGMDe
s:st ¤	BkJMJ*
s:staat op	@[]FMD
s:stand on	PMaMK@
s:stand ⏎	>L;N>q
s:start #	IMMM;Y
s:start and	DNbNFB
s:start on	V<;JbA
s:start the	VBaOV=
s:start {x}	+[HA<^
s:start ⏎	;?QC?Y
s:stata il	EMCLBb
s:statement :	DH8LFp
s:statement account	NJ;LFY
s:statement be	BF@NHi
s:statement due	[FBK:K
s:statement for	?LCNHh
s:statement the	?OCOaK
s:statement this	HN@OMe
s:statement to	LM@MDe
s:statement {x}	BE2ICl
s:stato il	EIHOEc
s:statu #	c=5IGG
s:statu ⏎	FM>NBe
s:stay until	8J:C<p
s:stellplatz geschlossen	LNhIF7
s:steuernummer #	BMFNMf
s:still .	aNCKGC
s:still after	bK:LED
s:still on	bJDMJA
s:still the	OaB]V3
s:stop midnight	<MMKMY
s:stop tell	BMBj,[
s:stop the	9WXHAM
s:street #	DJ<KFh
s:street {x}	IO@N>h
s:street ⏎	fI?I4D
s:student is	DLPG:a
s:studio ⏎	aLGFFI
s:su #	>XINMX
s:su .	:7:]XQ
s:su ante	IL<Fe6
s:su de	=Rk>6S
s:su del	EHDFBf
s:su el	aL==PM
s:su es	3[lF@B
s:su está	HN[H:W
s:su se	B@WLAV
s:su ⏎	[a=P29
s:sua è	<DLD9c
s:subscription on	4eU]G1
s:such .	:I;K@l
s:suit ⏎	DBFNHd
s:sum #	R?>JFX
s:summe #	HY@HFT
s:summe ¤	uAIKL/
s:summer :	dNOOCO
s:summer {x}	mLKOK4
s:summer ⏎	eNLNE@
s:summon appear	CODN>g
s:suo :	7=CMFl
s:supply fit	gLOON;
s:sur compte	PR7:XN
s:számla :	o=,A.5
s:séanc #	bG@NLC
s:séc soc	KIGNMa
s:séjour le	FGSCaB
s:séjour {x}	ONBOOa
s:série #	FNGOLd
s:t #	WDRK<P
s:t {x}	>=IZ5]
s:t ⏎	B=HHbL
s:take #	>l9GH@
s:take from	[/HLL[
s:take on	R:<I9b
s:take to	bILBN:
s:taken of	[_?LD?
s:taken the	VB<LBV
s:taken your	Rh<ER;
s:taken {x}	GK>M^I
s:tard {x}	]G:>;g
s:tard ⏎	FHCM=h
s:tardar {x}	II<Y7b
s:targa #	=DVH;e
s:tarif #	>RM?CW
s:tax #	QA>I?^
s:tax first	dLOON<
s:tax for	?K4LAr
s:tax if	lNJMI5
s:tax payment	lFOOM7
s:tax to	5JWLFN
s:tax ¤	MD>MLX
s:tax ⏎	aDOI:M
s:tb #	?]WIKD
s:te #	R9AK<b
s:te :	CS+aSO
s:te el	3Qa?4Q
s:te la	CI>IM]
s:te op	rW>F24
s:te que	eFUE>=
s:te tegen	Z@@ICN
s:te ten	aF?>:X
s:te voor	R@9I8a
s:te vóór	HDaE<V
s:te ¤	cJBFDB
s:te ⏎	aATE=C
s:teilen :	NF@GJX
s:teilen uns	@NQHZA
s:tejado .	aHLLLA
s:tel #	LJ?MGg
s:tell before	JNFGaA
s:tell by	4G4ca+
s:tell office	8JFT:e
s:tempo a	]G8B?V
s:tempo al	]C>FBQ
s:ten days	2N6DIq
s:ten op	H8O[WB
s:tenancy on	IL5NIl
s:tenancy the	7L]LIH
s:tenancy {x}	KNCMJa
s:term #	w6QCE0
s:term :	4IBF<i
s:term due	tF<L95
s:term fees	HA@IC]
s:term for	VK_K?A
s:term from	@N]MMH
s:term month	AIgGLA
s:term on	<JlL;D
s:term rs	bOCNMB
s:term this	ELANNd
s:term to	JLTI>P
s:term {x}	2HPE8j
s:term ¤	xJMNM(
s:term ⏎	^IaI9A
s:termijnen ¤	FfFKF9
s:termina {x}	A^2=9Z
s:termine elterncafé	FKHLbB
s:termine pagamento	cD:G>L
s:terug ⏎	:HA@Tf
s:teruggaaf m	1GMNNn
s:test on	DD5KaT
s:test {x}	DMdNFC
s:test ⏎	;DCJV^
s:than .	OI?HFc
s:thank !	CIIN>i
s:thank .	SL7LQU
s:thank choos	kEBOM9
s:thank your	=LEN]U
s:thank ¤	rMNOO.
s:thank ⏎	KGJD8]
s:that #	kCDG:C
s:that by	aI.>a=
s:that can	9MKE-i
s:that due	PM=L?[
s:that have	WJ9XaB
s:that hold	RJUG6S
s:that is	TGe^<1
s:that passport	MNoME/
s:that the	7FXHe;
s:that to	CILH5f
s:that will	CNLOLa
s:that {x}	bH:J=N
s:the !	CI6FYS
s:the #	[9Z>AL
s:the .	[*JOEU
s:the :	W:M@IR
s:the ;	ULN^4C
s:the ?	ZKAG?V
s:the about	5L6KaW
s:the above	ZJSR5L
s:the account	oG7DS2
s:the after	fZY?N-
s:the amount	V;<D@]
s:the and	M;S9aD
s:the are	FCB:>h
s:the as	RLaJ>J
s:the asking	/MFG?p
s:the at	mEA?%G
s:the back	GDl=6C
s:the before	iO3HN>
s:the begin	aK_L?>
s:the being	Q?[H<K
s:the below	IF6ZG]
s:the book	gJ7K?B
s:the box	Z>OK:Q
s:the branch	FMCN>k
s:the by	S=ENb@
s:the call	aKEC[<
s:the came	@LHNJe
s:the card	,VoD6@
s:the centre	5IKB5l
s:the certificate	FMcNGA
s:the clos	nFMHX1
s:the club	NLZM=O
s:the come	YDaI=B
s:the company	[K4LES
s:the contract	VIP:5V
s:the cost	uMEMB,
s:the course	=J:LaS
s:the date	KG9?Kf
s:the dated	JI4IFa
s:the day	WSY@R?
s:the days	fK3J@I
s:the debit	7YDGHV
s:the desk	XK5UZD
s:the due	DB4J1l
s:the ended	BK=MJc
s:the ending	WeVD>7
s:the family	ILbNIB
s:the fee	aV6A:G
s:the finish	7LlNI7
s:the flat	7L:NCl
s:the for	L@;KW[
s:the form	8J=Zd3
s:the from	;CQIO[
s:the fund	cL>J8J
s:the gate	;KFLDe
s:the gets	aG=HX=
s:the give	^J7I;N
s:the go	DFXI7^
s:the goes	U@IJ9V
s:the half	lKJN=8
s:the hall	WH[LS?
s:the has	SB=-"o
s:the held	CONODb
s:the holiday	QF=LE[
s:the home	KM;V8e
s:the if	@I>OSa
s:the in	F>NWPN
s:the insurance	IIpNK1
s:the isn't	mMDF@6
s:the itself	XDLH<U
s:the know	>M>;cT
s:the last	;JCKAe
s:the latest	WK5JPS
s:the lease	<aOKAJ
s:the leav	V=<KGY
s:the lesson	PHZG5N
s:the letter	fHKMI<
s:the licence	AMTM?U
s:the list	7HDEcO
s:the man	aICK4T
s:the meet	aHBK0P
s:the money	aF?K?G
s:the month	=IZKCT
s:the must	=ECO(p
s:the no	8IHJaZ
s:the not	UL@H4X
s:the number	BJbH8J
s:the of	]KRO;I
s:the off	HLFMFa
s:the office	bFFOa-
s:the officer	BNQFf7
s:the op	ULCM?S
s:the open	=J?J8n
s:the or	kKLa-1
s:the orchard	;KHKAh
s:the out	YI9JPU
s:the park	DNBFAc
s:the part	<G4C9p
s:the payment	EYbK4I
s:the period	WB=CB^
s:the person	?KSMEa
s:the plan	<HhG<?
s:the please	WJIL9a
s:the portal	QEVUT?
s:the premium	BcGNN@
s:the price	XXaF;6
s:the r	^I>M8O
s:the rate	@d[MHA
s:the rent	_I5MHI
s:the report	1K]JaG
s:the road	F@>J_K
s:the runs	0GGF?c
s:the safety	KOaNU>
s:the service	YLUL[;
s:the shall	CDBIDe
s:the should	1KGFVc
s:the shown	?CNOKd
s:the shut	ZETH<J
s:the side	9NAMAk
s:the slip	TBVB[:
s:the so	MBP=UR
s:the st	mF@MJ8
s:the start	TIAM*e
s:the stay	FNALEb
s:the stop	:E_EAN
s:the sum	XA=C=X
s:the tax	eH6MIA
s:the term	HDKQ8W
s:the th	V]3G5L
s:the that	FB/@Rj
s:the the	b88G4M
s:the three	ZL=M@X
s:the to	V9SOCI
s:the two	bJaLG7
s:the under	PHXb>8
s:the until	5<O:[V
s:the was	%IXJO[
s:the we	d[AG??
s:the which	dLCL?G
s:the will	B/5@;}
s:the with	W@R9a=
s:the year	P:YVU>
s:the you	R?LC0Z
s:the {x}	MKCJ;b
s:the ¤	ch3F85
s:the ⏎	Y4G8VJ
s:their to	JJ<JTa
s:then #	Y:HMJU
s:then on	b<DOHK
s:then until	bJJNNR
s:then ⏎	AGGHAf
s:there be	@KCM<k
s:there no	QHHI;]
s:there noth	>G>OCl
s:therefore on	aNVKK<
s:these :	o?@NK4
s:this .	lN"9TF
s:this :	QCN?9a
s:this agreement	KN>MKe
s:this cover	ZF+DFq
s:this ends	LMkGM>
s:this expir	>HUKJV
s:this is	?CbE-T
s:this on	IB@GO_
s:this shall	8HWF?U
s:this since	EN@MKc
s:this the	aEVH:A
s:this to	BJEEJd
s:this what	1hENKG
s:this will	:[YNKP
s:this with	NISJ=S
s:this you	XKBDaA
s:this your	FW?LEW
s:this ⏎	GL<MFg
s:three .	Y?OA2S
s:three :	K3=HFa
s:three and	MGaH@L
s:three ⏎	jEJOD:
s:through .	[KWJ>G
s:through door	O<AHAc
s:through {x}	eV:MD9
s:ticket #	;IRG6b
s:ticket :	^E9L:M
s:ticket the	MKaJ4P
s:ticket to	>LJGb>
s:tien el	?L[^@1
s:tiene el	aG8]8Z
s:time #	FK7J@l
s:time to	]MBSQ>
s:time ⏎	RGRF1e
s:tip de	MKCMIa
s:to #	][U=L=
s:to %	CJ6NCn
s:to a	C><.oH
s:to about	KNGMHa
s:to account	)Q=KAo
s:to again	5J8HeV
s:to am	@M?NBn
s:to are	_M>c6?
s:to as	@LGKaH
s:to at	EHaOOO
s:to back	aL:K[@
s:to bank	C6NGU]
s:to before	NE0SE]
s:to by	GW(JaV
s:to card	AR9_2b
s:to check	7JXOMa
s:to clear	fMJNF:
s:to clos	:NHM_M
s:to close	=JTG@S
s:to effect	DMdLC?
s:to end	1EaE>P
s:to for	9[RDaB
s:to form	VLCJ8Q
s:to free	@LVLDS
s:to given	dK=H]0
s:to hand	KHBGaD
s:to here	dOENC?
s:to in	]J>]@J
s:to it	b3"a.X
s:to lodg	VI>JVB
s:to no	KcGGIC
s:to of	DM]M]<
s:to office	LNEGa=
s:to on	H:E;?g
s:to our	3K]@UJ
s:to out	6CZK<S
s:to paid	fA<E:G
s:to pm	?N]IXE
s:to public	AN>NEh
s:to r	8LKOIj
s:to saving	>aFNLJ
s:to settl	wJ:J6*
s:to so	7LaNXD
s:to tell	>NL_;^
s:to that	MJ@a8_
s:to the	@<N^JX
s:to this	gJ>H2E
s:to to	^^SMa6
s:to until	%D]9i>
s:to up	-=ZCaE
s:to visa	US:LDP
s:to we	9K3Pa^
s:to with	_IPWG6
s:to without	[LDLZ=
s:to you	"E9?Q~
s:to your	c,VB8N
s:to {x}	-EVA=g
s:to ¤	XO>B2R
s:to ⏎	4R2[cP
s:toll :	Ca5HaC
s:toll ⏎	TB?NJ[
s:too ⏎	?^BFGP
s:took on	JK<NCj
s:top up	jC?MG<
s:tot .	=UXHEN
s:tot met	Q6][GA
s:tot uur	KKZJ_;
s:tot ⏎	]=BO;U
s:totaal #	a<6CGT
s:total #	Se2>RE
s:total .	ZBIL?N
s:total :	?8>M>o
s:total pagar	bJ<MG5
s:total pay	v@NON-
s:total ¤	WY%=PJ
s:total ⏎	Ta@D<;
s:totale #	QY/=<S
s:totale ¤	WQ'B]K
s:tour #	QLCL?c
s:tran post	IMLOIa
s:travel ⏎	5FLD[O
s:tre .	SB9H<[
s:tre prima	IGj><<
s:tres de	]T=IW>
s:tres igual	X[CMK8
s:tres ⏎	CLaG9P
s:trial on	[@NFDO
s:trip #	HC<D^S
s:trip :	@LeMG>
s:trip the	aFBI8[
s:trip ⏎	ILaMDD
s:troi .	U4=FYR
s:troi :	[:4IFP
s:ttc #	GJ[Hb7
s:ttc ¤	WM3DBS
s:tu .	<I2[XW
s:tu el	DZ=Lc?
s:turn on	AL:MIl
s:tussen en	?E;K<n
s:twee termijnen	PdEI=@
s:twelve month	<IaLKJ
s:two #	IF5NFh
s:two .	W7qI<4
s:two :	r>=KB<
s:two and	:INHVY
s:two before	Jaa;>8
s:two for	4K@JbM
s:two from	DJ<MeB
s:two of	Ma=KGM
s:two ¤	U?_HLE
s:type .	7K?K<p
s:u #	c9UI[;
s:u .	SE;F7c
s:u :	=F;K9q
s:u ?	@I82Ro
s:u bedrag	aJLJY?
s:u dan	XT<GBQ
s:u de	H=Ma6W
s:u een	BG6baE
s:u het	SU8C?a
s:u niet	:AAUSU
s:u nog	QC2U.j
s:u op	a6;XIM
s:u tot	G[=HRM
s:u vóór	CC5f?Z
s:u ¤	AJHCCc
s:u ⏎	C=LKbG
s:uhr ⏎	;IPEYQ
s:uiterlijk ⏎	XI?IZG
s:um bis	qEDAF7
s:um monate	AZ2j?=
s:un .	*7UMTS
s:un a	XKJZ^2
s:un ante	UKeM7;
s:un de	FD)a]F
s:un à	PKYY@C
s:una .	QGWX6D
s:und .	>J>J@j
s:und bis	UCSU3M
s:und ⏎	P=*8-t
s:under #	@LHLL]
s:under plan	GB?e?Q
s:under s	WF?I?X
s:une de	IKdJE?
s:unit #	T5+IDa
s:unit on	=J=N@k
s:unit ⏎	DZVK>M
s:unles #	jM?LI<
s:unles hear	3I<hU:
s:unles is	]I5c@8
s:unles receive	OH@QZK
s:unles tell	CLEg7H
s:uns .	DL4JBn
s:uns bis	@LR_;P
s:uns bitte	GMW]5I
s:unsere vom	IL;JJf
s:until .	5XGCGa
s:until :	<MeLH?
s:until and	GN:aZD
s:up #	FYS<+T
s:up .	H[=J;W
s:up date	^NUJC@
s:up due	4A8Jq0
s:up the	bE[E-F
s:up {x}	:>3F)}
s:up ¤	30>L]i
s:up ⏎	a;fH2:
s:ursina geb	MLCMLa
s:us #	a:FD_A
s:us by	PHV[F6
s:us close	CKVe9E
s:us later	^M;RT@
s:us look	?NHLcA
s:us or	PN_HA7
s:us that	BG:KCk
s:us the	bUUZ+<
s:us this	fLZH:;
s:us you	IM:DgF
s:us your	]H@@LY
s:us {x}	.Ga;)p
s:us ⏎	XG>H?U
s:usd #	CIKMNa
s:use by	4HlE7B
s:used to	@NMJ?b
s:uw #	Z?QC8O
s:uw .	0<TDS[
s:uw :	]JcKS:
s:uw is	=5S=Mc
s:uw op	Q=AV6a
s:uw uiterlijk	DMZK-Z
s:uw van	:D/D_V
s:uw verloopt	LKhGT5
s:uw verzeker	=>T:BW
s:uw voor	;LOa@L
s:uw vóór	7L5BZW
s:uw wordt	SC:S@a
s:uw ⏎	SI;K=e
s:v #	=M>J;o
s:v ⏎	DJ8L=r
s:va entro	XBLJc6
s:va {x}	>a<JBL
s:valable {x}	VIaHa8
s:vale al	AF^?8N
s:valid :	>HVF?O
s:valid {x}	GHeI8A
s:valida al	^LZJA6
s:validity {x}	KNlMH2
s:valido al	;GfC?A
s:value #	9CfJb:
s:van .	?D5FZX
s:van jaar	??a@9U
s:van the	]HEK[?
s:van ⏎	NDH@OZ
s:vat #	aS;MIW
s:vehicle #	=JLK7d
s:vehicle for	<K[KLL
s:vence {x}	XJHNa;
s:vence ⏎	8G?DDm
s:vencimiento {x}	EU]F>C
s:vencimiento ⏎	g+,@QA
s:verlengd opzeggen	NO;eBG
s:verlängert um	@K:fGC
s:versare il	JABG=a
s:versement #	]6?GKG
s:versement ¤	O@KKNU
s:vertrag bis	ILU@EO
s:vervaldatum ⏎	Q>4GbE
s:verwachten op	d@HMa3
s:via #	6?QF:m
s:via ⏎	>HEVFe
s:vigencia desde	aC7CHZ
s:vigor el	;GdF;J
s:visa #	/f7JEa
s:visa a	HJEMJb
s:visa this	LLbNN;
s:visa ⏎	RJ@NDb
s:visit #	EGTL@]
s:voldoen #	aGD@DI
s:vom bis	PBMA0]
s:vom und	IMCLJc
s:vom ⏎	]18A,R
s:von #	JUiK@4
s:von .	?J7JXa
s:von bis	KGNE0a
s:von eur	Q2EJFg
s:von euro	S[>@CN
s:von konto	RaAGH3
s:von monaten	EJe@H?
s:von wochen	<KMZAO
s:von ¤	V13P<e
s:voor #	*BK[>a
s:voor .	8?@ZP]
s:voor eerst	=f?GCF
s:voor jaar	GVWD5P
s:voor ⏎	]>6J7b
s:vote the	<LCK[T
s:votre #	V?]EWF
s:votre .	S<;RTQ
s:votre :	OgP:]3
s:votre a	=FABCf
s:votre au	JI7WZS
s:votre avant	UF9Ic9
s:votre de	FIU;NV
s:votre du	@A=GEq
s:votre en	KIaK<W
s:votre est	E3K2:m
s:votre habitation	EMsGI+
s:votre le	OG=>9a
s:votre se	@GdRC8
s:votre sera	>E^C>O
s:votre ⏎	?QKC>_
s:voucher amount	zDLNM&
s:vous #	3W:@<l
s:vous de	Y9,WIW
s:vous jusqu'au	bD3Ge%
s:vous la	lAGU9P
s:vous le	QE?TLU
s:vous versé	AAGMHg
s:vous à	QA:>cM
s:válido el	CMEDDb
s:w f	KF^J;I
s:want #	gK?E=@
s:want money	RLCK>Y
s:want renew	QLeT@;
s:want stop	BMZY6Y
s:was #	1aOJC]
s:was .	SCB>WO
s:was and	DNcMJD
s:was before	MO?NNb
s:was by	>@7GRj
s:was for	:KdJGL
s:was from	?HTNMY
s:was in	5K?I[e
s:was on	MCXJ<U
s:was out	FN@NMc
s:was to	T@0I=g
s:was with	FLFNFc
s:was {x}	SE@N<b
s:water be	HL>OMf
s:we #	a8XC5F
s:we .	ZYaCa1
s:we after	aGVKBC
s:we ask	]L^K85
s:we at	SJBL?Z
s:we by	NT>HDS
s:we charge	lREHI3
s:we clos	9L^LDM
s:we collect	IfCKHA
s:we de	:eFI@I
s:we for	b@KF+K
s:we from	6B,gPP
s:we have	JHJmB<
s:we hold	]K5FUK
s:we in	UH:ESU
s:we it	^>6MBY
s:we off	PDEG;_
s:we on	QY6ZGN
s:we op	+T[@X?
s:we pay	/IKK]l
s:we receive	^NFK[:
s:we send	:KGOJj
s:we the	_8;WGH
s:we to	M=3K@l
s:we uw	DHMB?^
s:we you	,;dA?a
s:we your	T8)LUb
s:we'd grateful	hMLME:
s:we'd to	:L8[Ia
s:we'll again	TDGK;W
s:we'll it	H<S<^N
s:we'll on	_=TIc5
s:we'll the	UO2U+X
s:we'll this	4cIMFO
s:we'll to	UFR@5_
s:we'll you	1H8KKt
s:we'll your	V^2C1L
s:we'll ¤	<m;IHC
s:we're on	SNCJ9Y
s:we're our	;LSLHZ
s:we're the	^K9ICT
s:we're to	_G>M^=
s:we've you	;MZH=a
s:we've your	B@)C@u
s:week .	[@_D[.
s:week hour	<KOOOd
s:week it	EOaDGG
s:week on	baQDh&
s:week the	HEaN>L
s:week you	OE2I8i
s:week {x}	;JcM+P
s:week ⏎	RDAK=Y
s:welcome ⏎	KM=OKc
s:wenn bis	LGJ_=G
s:wenn nicht	@HoB>2
s:went on	>>;LEq
s:were for	aO<MGS
s:were on	FE>JBf
s:were to	CMIONa
s:were until	aO=NFK
s:what left	dZ?MG4
s:when spend	JNBOOa
s:when ⏎	aIIMHB
s:which #	6DeME@
s:which be	aW8M>G
s:which due	;LLMDc
s:which had	DNJOLa
s:which have	@NONLa
s:which on	ZZ7IWJ
s:which to	aL?MAP
s:wie am	7PMBeG
s:wieder .	:EX^9J
s:wij het	CS;a=V
s:wij u	kA4BTC
s:wij uw	WDQZ7I
s:will a	=I?NFl
s:will added	RX;MET
s:will at	6EUFSZ
s:will automatically	/iWAKH
s:will back	<KINBf
s:will be	S4MD<Y
s:will between	IJBNEb
s:will by	2_AL@a
s:will cancell	SJdEH=
s:will charg	"uCQ=7
s:will clos	:FSMBZ
s:will collect	:[BL?Q
s:will credit	7DAOMm
s:will debit	gH0I@H
s:will for	U@bH;?
s:will from	Zd;E?:
s:will hand	5I@NHm
s:will held	;KHN^J
s:will in	C=RA6b
s:will it	V=-BIa
s:will longer	:JcJCF
s:will made	6IKOMk
s:will mail	?L9DaP
s:will off	a<JI>K
s:will on	]9?@aN
s:will open	_JaLA9
s:will out	@LHJ9c
s:will paid	AA:LIi
s:will post	?M<OEi
s:will put	h?@MF=
s:will ready	@H?N]O
s:will releas	@I@MCh
s:will renew	HFAEIh
s:will sent	SDGN@X
s:will shut	<K7MFq
s:will taken	]b4KA:
s:will the	OQVB4R
s:will to	E:nEX8
s:will with	@IaMGO
s:will you	4@dE.d
s:will your	Ja@@.Y
s:will ¤	Bb6ZGK
s:wind on	=K[JCL
s:winter ashore	FLGOIb
s:winter is	]LVN?E
s:winter payment	2LGMEn
s:winter {x}	DM6LDn
s:wir #	_6CIEN
s:wir :	R89D8_
s:wir ab	;dAG@C
s:wir am	5[8a6S
s:wir bis	<I<I=l
s:wir dann	EHKKLa
s:wir ihn	Ie@GF;
s:wir ihnen	a?:F]E
s:wir ihre	bH8JEa
s:wir sie	o>7C1>
s:wir um	PF?=_E
s:wird .	FKBMIe
s:wird am	:b4CHQ
s:wird beitrag	aKINMC
s:wird bis	=FDIGf
s:wird dem	iCXB49
s:wird {x}	@[9N9c
s:wit uw	KI@KIc
s:with #	U;cINE
s:with :	[L8NCT
s:with before	bJ6DSK
s:with by	aBNO?K
s:with card	XAGC7a
s:with check	eGVMJ6
s:with employer	MN@OKc
s:with from	4BYECV
s:with is	T:UJWH
s:with of	eNFOH<
s:with on	[D[YU6
s:with payment	QdFOL<
s:with wage	2FAK9o
s:with will	@IiK^0
s:with {x}	lMWNF1
s:with ¤	9EALIk
s:with ⏎	FM?J^L
s:within days	V@HEXJ
s:within hour	@OJLZZ
s:within week	BNHN9g
s:without up	LKN?c8
s:wo #	FLGN1p
s:wochen .	EMGL<g
s:word due	+I?Jt3
s:wordt op	:a9F;R
s:wordt voor	FGgXJ5
s:work #	S?=H;]
s:work .	]@4JUO
s:work :	ALgM=?
s:work on	MNDPLa
s:work the	<MEJ?d
s:work to	KMIJ@a
s:work your	CM;OIj
s:world day	AK;MYU
s:worth #	>C]NJO
s:would been	;MLNJf
s:write us	BMB_Q@
s:wrong us	ANGKg<
s:würden zu	EHKKLa
s:x #	e_YFM3
s:x ⏎	RF^GW>
s:xxx ⏎	LMGOHb
s:y #	aE[>7D
s:y .	3Y-aOL
s:y :	2WIEQY
s:y de	Z?X:2M
s:y el	SWlE@.
s:year .	=FkGX.
s:year and	D]^GH4
s:year it	?KaYF;
s:year n	YE>JKJ
s:year on	RC[H3M
s:year the	.]YW6J
s:year to	7GSYQQ
s:year we	:J^JJN
s:year you	?B_bA8
s:year your	6EYW8P
s:year {x}	f>0>:]
s:year ⏎	KCS;VK
s:yearly advance	DKNNNa
s:yearly of	UW9NLQ
s:york #	eCNOM<
s:you #	(:XA*|
s:you .	S6]3RE
s:you :	^@QEQ@
s:you ;	0ITL;f
s:you a	8@IXRa
s:you after	9GOF?a
s:you ask	9OGJbI
s:you at	5K]L;^
s:you be	:<hCU=
s:you before	AE-MOc
s:you book	@NWN@U
s:you by	QF/OHW
s:you cancel	3JKHTX
s:you come	5KBG]a
s:you do	=Y0EeS
s:you for	P<M?LV
s:you get	PL4K3l
s:you have	EAZ6"d
s:you her	^I?KYC
s:you in	aAkB.6
s:you is	9OpL[-
s:you it	z>R7I%
s:you later	4LXa4X
s:you leave	CNKa6V
s:you make	]N8C]=
s:you me	eG4F4T
s:you more	INOcH7
s:you no	<JaI=Z
s:you not	,EVX?d
s:you noth	.>GKCs
s:you on	a:><HU
s:you our	aMBNDE
s:you out	8?MZaG
s:you paid	XH<M?S
s:you pay	iQ7?3C
s:you requir	XJdE@<
s:you see	3BFMEo
s:you send	7K]C*h
s:you stay	=NhJCA
s:you still	>KLN6b
s:you tell	DM5S_<
s:you the	q7L3T8
s:you through	cL<HBE
s:you to	TNfV?9
s:you two	6IWK=[
s:you until	[aG^H;
s:you up	aG<A@U
s:you us	MPFa@Q
s:you use	AIdK8J
s:you will	<[^LCA
s:you with	0EY>FX
s:you you	3JPLbH
s:you your	]CK7MK
s:you {x}	4BOLR[
s:you ¤	935C,v
s:you ⏎	V?/_EL
s:you'd to	^GYa<C
s:you'll it	8MXMFe
s:you'll paid	1DDNLq
s:you'll the	0KPJBm
s:you'll ¤	<DFLNg
s:you're .	WH;@CY
s:you're for	aLEKHH
s:you're the	XL?Lf;
s:you're to	%@I=ab
s:your !	7I;KfH
s:your #	V/eC-F
s:your .	O2^>ON
s:your :	^WC@KG
s:your ?	?I>;fL
s:your account	JbKGPD
s:your again	f69KBO
s:your agreement	i@_MM1
s:your aid	FM=NZ[
s:your and	LaE;SP
s:your are	ZFjI16
s:your as	H[YF>H
s:your at	aDY@^5
s:your back	^H-XQB
s:your balance	?K]ONJ
s:your before	@APTIU
s:your begin	HJ9MYS
s:your bill	]=4J:Y
s:your box	9D]Y8I
s:your by	D7#KMr
s:your can	EL@L>d
s:your car	>GVLB^
s:your card	YBK@VL
s:your certificate	GG8D^a
s:your charge	C?@MHg
s:your check	T9PK]@
s:your come	=DcJDF
s:your cover	S:NDPQ
s:your credit	DIhMC8
s:your dated	+IJNKx
s:your day	-DDHJj
s:your debit	?d<NHH
s:your detail	6I9EcU
s:your direct	7iANFD
s:your ends	R>{@9+
s:your finish	CGfLH=
s:your for	?2ON[U
s:your from	OX5GaP
s:your has	68MRAj
s:your in	J0QBVV
s:your instalment	Fg?MD;
s:your is	K-Y>KT
s:your laps	aKKDTF
s:your last	CM_K?H
s:your lease	=DWBcB
s:your licence	PKPU=S
s:your loan	FIUL>W
s:your matur	FKgMI:
s:your month	P9N?bE
s:your mrs	CGCMGf
s:your must	YH*ZXN
s:your no	?G]CSQ
s:your of	9-d:0k
s:your order	W>5KaK
s:your park	DNmLD3
s:your pass	3F^FTJ
s:your passport	HKBL?e
s:your pay	BA<MKg
s:your payment	DT<A3c
s:your pension	>H7NCl
s:your plan	Tf<WQA
s:your policy	DK<J[c
s:your portal	bDJMKC
s:your premium	::]MNQ
s:your price	:LQMKU
s:your rate	8DYLLQ
s:your renew	L_Ra79
s:your rent	a<BJDQ
s:your return	1H@HfQ
s:your says	8<]J@L
s:your service	=L6NLq
s:your so	aK>G=S
s:your start	?I/KEs
s:your statement	WA;L@a
s:your stop	CKcIJD
s:your subscription	OaQ>7N
s:your term	@LdNK?
s:your test	GL@J;g
s:your the	aXCC9O
s:your ticket	FJaB9T
s:your to	>8fa5K
s:your trial	BZdMK8
s:your until	YHYa'8
s:your up	[JAa4V
s:your vaccination	GN=FdA
s:your visa	aI_K;9
s:your visit	GMDNaF
s:your wage	D@>KEg
s:your was	BF?HPe
s:your will	_Gb4)B
s:your with	.afGBH
s:your within	6I?N<o
s:your year	aAcG=8
s:your {x}	6H:GQd
s:your ¤	UV8H2Q
s:your ⏎	R2CB[Q
s:zahlbar {x}	Y=?I@Z
s:zahlen #	o7ILK7
s:zahlen so	BGLMMa
s:zahlen ¤	eKLHL=
s:zeitraum bis	YA@LKS
s:zeitraum {x}	_I8JEL
s:zeitraum ⏎	:E]E=O
s:ziehen wie	=aJLMD
s:zijn op	=EA];Y
s:zo #	HLDM<d
s:zone ⏎	CESG6U
s:zu #	a=@@>O
s:zu %	8J6DGm
s:zu .	DFQ7,d
s:zu :	cKJMI>
s:zu bis	Y>XHa;
s:zum .	7WZ?4Z
s:zur {x}	gEEJG=
s:zusätzliche #	CIKMOb
s:zweite .	HMGJaB
s:zwischen und	JL>KGg
s:zählerstand am	JLBLIa
s:{x} #	[MC>BU
s:{x} .	=RM-Ja
s:{x} :	7AM>XV
s:{x} ;	:k<:^3
s:{x} a	b>KEU<
s:{x} ab	DG6F6q
s:{x} ablauf	AGfLI>
s:{x} account	GK@MDe
s:{x} after	1^WNIa
s:{x} again	AMEOJg
s:{x} al	BD_FY=
s:{x} am	HX-FSX
s:{x} and	^JGI7L
s:{x} annual	4FDK9s
s:{x} are	HHW:9[
s:{x} at	^MAN@L
s:{x} au	]DlD42
s:{x} aufnahme	MMDOLa
s:{x} b	@IfMC?
s:{x} balance	hGAM?B
s:{x} be	a=-K.T
s:{x} behandlung	IMEOKa
s:{x} betalen	VJ@KDO
s:{x} bill	CK>LFj
s:{x} bis	;L7IiD
s:{x} by	4LDG<m
s:{x} c	?KgMH:
s:{x} caduca	FJhMI9
s:{x} can	hN?MH<
s:{x} canone	@AIMLh
s:{x} charge	AJGOIf
s:{x} class	ILHMDb
s:{x} clos	IL=N=m
s:{x} collect	N:7IfJ
s:{x} cover	?KGJJ_
s:{x} cuota	i>ANN:
s:{x} dal	GH7I;s
s:{x} das	:YUD@Q
s:{x} date	g@DX.D
s:{x} day	2H4JLq
s:{x} de	KTYW1L
s:{x} deliver	GLAJ>f
s:{x} den	9ZNK?a
s:{x} deposit	PE<LIZ
s:{x} der	5QVG;Y
s:{x} die	7=DJNa
s:{x} disdetta	JK?QTW
s:{x} du	JKEOMe
s:{x} due	b5aD@8
s:{x} e	IB:E6m
s:{x} einddatum	C?hI@:
s:{x} einde	FJeKG@
s:{x} el	J_13"f
s:{x} en	I;B4Lg
s:{x} end	AJmJL5
s:{x} ende	3@FG;a
s:{x} ending	V=dML?
s:{x} ends	6FXERL
s:{x} expir	AH|KD#
s:{x} expiry	JLbMK<
s:{x} fecha	K?dM+G
s:{x} fin	U=M84W
s:{x} fine	JGbKB>
s:{x} first	]7PCPH
s:{x} for	>M=NHl
s:{x} free	ELBCaE
s:{x} friday	:I9J<s
s:{x} from	+f%J:[
s:{x} fällig	X0SE/N
s:{x} fälligkeitstag	T>>H@U
s:{x} garantie	KIaKH?
s:{x} garantía	@JfLD=
s:{x} geldig	KMlLH3
s:{x} gültig	ILnIG3
s:{x} h	:GRD'o
s:{x} have	gI<H2I
s:{x} het	@?GA7k
s:{x} i	-HaJ:j
s:{x} if	0>M<ca
s:{x} ihre	:H8E]]
s:{x} il	*;U?Va
s:{x} in	LTJ9OS
s:{x} instalment	gHNOO:
s:{x} invoice	>NKONg
s:{x} is	OIYL;P
s:{x} it	6CK[%_
s:{x} kündigung	MM?cBB
s:{x} l	LLANMe
s:{x} la	BID2Cf
s:{x} las	FGcA-R
s:{x} last	XQF?WF
s:{x} le	>aQ=MR
s:{x} les	?LHLcG
s:{x} loopt	HHfJJ;
s:{x} m	PDG;>a
s:{x} member	VE5F8h
s:{x} mit	BH<J=g
s:{x} new	UY2L?Y
s:{x} next	>NPCWN
s:{x} no	7[K;WU
s:{x} notice	GLCEIc
s:{x} nächste	?ODEd0
s:{x} of	?K_MEK
s:{x} on	ZY?E5S
s:{x} op	a90=UT
s:{x} open	=L>AAq
s:{x} our	:KHO@i
s:{x} out	9H^NKI
s:{x} paid	_H0I?T
s:{x} part	7JkH?7
s:{x} pay	sEPHB.
s:{x} payment	YZ@KA?
s:{x} period	?G5MLp
s:{x} periode	NN?NNb
s:{x} please	RJP:OO
s:{x} pm	EI<L0r
s:{x} price	@KCOEg
s:{x} print	9K>LDo
s:{x} prochain	<CbBU6
s:{x} próxima	8:RHd@
s:{x} próximo	<P8G:d
s:{x} période	JM9NKl
s:{x} rata	_:DNMK
s:{x} receiv	7MILBj
s:{x} reminder	@LKOOd
s:{x} renew	;>@YD^
s:{x} reopen	DMDNDi
s:{x} rest	a>2I=R
s:{x} scade	1;kK4<
s:{x} scadenza	^JL==B
s:{x} se	5aRMa7
s:{x} second	e>DI6K
s:{x} seconda	Z@JMJJ
s:{x} service	5IXI9T
s:{x} should	<J[I3X
s:{x} si	WEDhG.
s:{x} sign	>M]J6Z
s:{x} so	WU@J:S
s:{x} start	9J<a8M
s:{x} summer	^N?ND[
s:{x} t	AMCJLg
s:{x} tax	LKaMKD
s:{x} te	h=:GJ@
s:{x} term	CJ6KBl
s:{x} termine	R=gT27
s:{x} that	7LbL>[
s:{x} the	bL9D:W
s:{x} then	f?EL]:
s:{x} there	>IKMEa
s:{x} through	BM=NDj
s:{x} ticket	?I:GBj
s:{x} to	77rQ]/
s:{x} tuesday	+FIL6x
s:{x} u	9;2=Tg
s:{x} uhr	L:g=R<
s:{x} ultimo	IUSA:U
s:{x} und	JB5DKk
s:{x} until	7FbF?E
s:{x} uur	HK]J:M
s:{x} vacacion	BJeMG>
s:{x} valid	?FnHB9
s:{x} valido	HNgKI9
s:{x} vencimiento	ELZE*P
s:{x} vertragsende	HDl@E8
s:{x} vigencia	INcMIA
s:{x} votre	=ETBXP
s:{x} we	a7ZL=D
s:{x} we'll	Z3/DbH
s:{x} we're	SIBN?]
s:{x} wij	KIFHEa
s:{x} will	<HZNFW
s:{x} wir	j=MD<?
s:{x} with	PK:K?[
s:{x} y	H:1@_V
s:{x} you	cBDXEG
s:{x} your	H9BEZY
s:{x} zahlbar	FaFIJK
s:{x} {x}	Mk"<Fa
s:{x} ¤	VH3SKQ
s:{x} à	VDg7-?
s:{x} échéance	J/NH?[
s:{x} último	MC7B=b
s:{x} ⏎	:HP@Wa
s:¤ !	;I>K8o
s:¤ .	gL<J,M
s:¤ :	_l7WA&
s:¤ a	KaLG-S
s:¤ abonado	EGGLMb
s:¤ and	aN0HWF
s:¤ are	^ITJ;F
s:¤ au	?@HJLf
s:¤ auszahlung	@?@MCe
s:¤ back	5GFJ:o
s:¤ before	eI@IHA
s:¤ beginn	a<FKa:
s:¤ behind	JIBNJa
s:¤ bezahlt	CFEMMc
s:¤ bis	iA@1BD
s:¤ bitte	nKKC?>
s:¤ cad	AGGMMd
s:¤ card	<:]HLU
s:¤ cash	1CYKAa
s:¤ charg	77FKNn
s:¤ clear	AKGNIc
s:¤ come	La2IGO
s:¤ con	iC<JB@
s:¤ das	=CB;Fl
s:¤ date	]C?EJO
s:¤ de	9LGMMe
s:¤ del	D?_89X
s:¤ deposit	RKHJ=U
s:¤ der	<NFHGa
s:¤ die	VL;BDY
s:¤ due	I@6J;e
s:¤ each	^S<F:H
s:¤ el	Q[PBZ@
s:¤ en	J^aKJ8
s:¤ entro	LX8/*[
s:¤ er	g8GLG?
s:¤ est	;G;KLm
s:¤ excl	3[BJMS
s:¤ exigible	nCGLH3
s:¤ fecha	^18I?]
s:¤ for	X;(QFX
s:¤ from	Tc7?>C
s:¤ fällig	TU%D1L
s:¤ fälligkeit	V3AIBR
s:¤ goes	NR9MJV
s:¤ has	[EAF7P
s:¤ if	cF?S1H
s:¤ il	QABS?T
s:¤ in	X>.DZN
s:¤ incl	S^;EFC
s:¤ is	_T7F6N
s:¤ iva	1Zd@CB
s:¤ la	MM9L1]
s:¤ last	BKGKJb
s:¤ le	F^a8<I
s:¤ leav	Y_ILL;
s:¤ m	OX/HFZ
s:¤ mes	:bJCAJ
s:¤ mois	;QHM@a
s:¤ must	gKIZ<'
s:¤ niet	[KE=JI
s:¤ no	OG>]BO
s:¤ noch	pG<@A4
s:¤ nous	bAa:=8
s:¤ now	gCDNK;
s:¤ off	=B/IDr
s:¤ one	VF7MKS
s:¤ op	L;6AA^
s:¤ open	kJDI@6
s:¤ or	aLII>M
s:¤ over	SCCI6X
s:¤ p	4ZOVCO
s:¤ paga	HaAJc7
s:¤ paid	;@cJXP
s:¤ par	9P_CFM
s:¤ payable	Q:ZEHR
s:¤ per	KXWK<H
s:¤ plazo	]A<?CJ
s:¤ please	oMMLD6
s:¤ plus	aU3>?N
s:¤ pp	EHHMDf
s:¤ prochain	:^BT<J
s:¤ prélevé	DdMNL<
s:¤ reach	CGTJDb
s:¤ receiv	L@[JJM
s:¤ reduc	aNOOOB
s:¤ reward	<JeNN<
s:¤ scadenza	IY";EZ
s:¤ se	UY<H,J
s:¤ seront	W;HMHS
s:¤ should	OHEL>a
s:¤ sie	_DDP;H
s:¤ so	YMFM@R
s:¤ taken	@3ENLl
s:¤ te	GFEC?a
s:¤ that	5FIMFm
s:¤ the	D?HMFb
s:¤ this	]L>J?Y
s:¤ through	aH;J@F
s:¤ to	kLPY+7
s:¤ troi	L8LLMZ
s:¤ uiterlijk	mJKML4
s:¤ until	;E4LFn
s:¤ usd	cFIMLG
s:¤ vence	>eQMM>
s:¤ vencimento	YY=HJ6
s:¤ vencimiento	Va"A2K
s:¤ voldaan	:@eMFG
s:¤ votre	d4AHDS
s:¤ vous	jGDR>3
s:¤ want	SEHKb3
s:¤ was	QR6GBT
s:¤ when	bDEG^6
s:¤ which	?V@E8i
s:¤ will	<]FL?W
s:¤ wir	RTC?@S
s:¤ wird	8[VICJ
s:¤ with	UX9KEN
s:¤ within	RJ:LAX
s:¤ wordt	e8FMJ@
s:¤ you	6FPK:k
s:¤ zahlbar	]:HGKI
s:¤ zum	_5[E??
s:¤ {x}	DBlQTI
s:¤ ¤	9T.DCk
s:¤ à	NZ?93Q
s:¤ échéance	SOO?>I
s:¤ ⏎	XX@E0Z
s:ª :	YC<C[8
s:ª entro	dJKKC@
s:º #	AT4JFk
s:º .	a>?LDH
s:º ⏎	N]QFa9
s:à #	MH+BS^
s:à .	F=d;@M
s:à :	DMNICa
s:à au	RE2^RB
s:à avant	?3mQBC
s:à charge	ca>GE8
s:à de	M>5LCa
s:à du	>EJ7XX
s:à h	HE.=XY
s:à jusqu'au	TDY;<P
s:à le	ETOTc8
s:à pour	Z95QTI
s:à terme	FIjJG7
s:à ¤	EQaP:M
s:à à	iG?G^/
s:à ⏎	[GWG?G
s:ça le	]HXIG?
s:è .	[J@B[E
s:è fino	:Gf8/K
s:è il	U9<B/b
s:è in	^B[CZ7
s:è per	<ZRCh4
s:échéance :	@<UJJR
s:échéance {x}	YM9CFT
s:échéance ⏎	W8V??H
s:été .	]F<;i4
s:été le	=5-R?x
s:último de	c?]IG4
s:über #	DHANJh
s:über eur	@aJNKS
s:über ¤	S8_BGF
s:überweisen bis	BLED@e
s:überweisen den	cGHI>Q
s:übrigen :	HMGJaB
s:částka #	aFCG?D
s:द क	[D=F?K
s:न :	[D=F?K
s:ल न	[D=F?K
s:⏎ %	]A2D<T
s:⏎ .	;T]@3V
s:⏎ :	IBQ?XW
s:⏎ ab	D9UG<V
s:⏎ abbuchung	>f?HE=
s:⏎ abonnement	IHcFJD
s:⏎ abono	DKcFCD
s:⏎ actual	?GME=]
s:⏎ addebito	EcEKL<
s:⏎ after	_?RF?D
s:⏎ agreement	,HBHBo
s:⏎ al	D1'?.x
s:⏎ alle	HJDL9f
s:⏎ am	E5J>"t
s:⏎ amount	aBFMKF
s:⏎ an	:B6F;o
s:⏎ and	I2a=(^
s:⏎ annual	8FRKCc
s:⏎ annuelle	:XHHIY
s:⏎ ante	n@h4O"
s:⏎ anual	FD4JCm
s:⏎ application	?L?K9i
s:⏎ as	?FBKGi
s:⏎ at	SEOH8Z
s:⏎ au	E[,F3a
s:⏎ auf	=HbFHG
s:⏎ aus	LKDIIa
s:⏎ avant	TK9Y6S
s:⏎ avez	WJW=SD
s:⏎ away	8J;LEp
s:⏎ b	9?uH41
s:⏎ back	@L>JaR
s:⏎ balance	P9ULHS
s:⏎ bank	g[LNJ1
s:⏎ be	MK=?8e
s:⏎ before	M@hRE=
s:⏎ begin	?ICK:m
s:⏎ beginn	JMIMGa
s:⏎ beitrag	;ZHKL_
s:⏎ betaaldatum	s6IGK/
s:⏎ betal	K8cKEH
s:⏎ betrag	TZ?GCF
s:⏎ between	MNHOEd
s:⏎ bill	<^>KDT
s:⏎ bitte	aN<;OC
s:⏎ bitten	cJJHAE
s:⏎ book	ZF2KaD
s:⏎ bought	?JFKIf
s:⏎ box	ZD:A7[
s:⏎ break	HL@MHd
s:⏎ by	H+^77b
s:⏎ c	P@NITQ
s:⏎ camp	MNGMDe
s:⏎ can	TB8NVV
s:⏎ cancellation	>MCa_;
s:⏎ card	5aNG@L
s:⏎ carte	IBjLH7
s:⏎ change	=F;CeG
s:⏎ charg	h7JLL?
s:⏎ charge	8],GE^
s:⏎ check	@>d@4W
s:⏎ clas	GG<KaI
s:⏎ clear	GJAL@c
s:⏎ clos	%F+G[X
s:⏎ code	6J0M:v
s:⏎ collect	GgDK8H
s:⏎ come	7J?OAk
s:⏎ committee	VL@M;U
s:⏎ compter	HMHMJa
s:⏎ con	@<T@PZ
s:⏎ confirm	<LJN>i
s:⏎ contract	@LJHG]
s:⏎ contratto	LKEJGd
s:⏎ contrôle	?JdC[1
s:⏎ court	6I;M=q
s:⏎ cover	>GGKIa
s:⏎ cuota	<a:LES
s:⏎ d'effet	FJ;LGj
s:⏎ da	K=7QeB
s:⏎ dag	5=R</b
s:⏎ dal	DAJE5d
s:⏎ das	7>MGEi
s:⏎ data	LJEMHd
s:⏎ datum	[I<a.?
s:⏎ day	M8N;eH
s:⏎ deadline	JC?;RW
s:⏎ debit	4gXI@C
s:⏎ del	AEA<2v
s:⏎ deliveri	EMANBg
s:⏎ dem	FJ9HGj
s:⏎ den	1:"DEw
s:⏎ deposit	L;CKFZ
s:⏎ der	V<K=f=
s:⏎ des	-?,DhS
s:⏎ desde	FF6MKl
s:⏎ di	PIB7dE
s:⏎ dicht	LN;JGg
s:⏎ die	<Ee?6I
s:⏎ disregard	@NOOJa
s:⏎ do	VD7I[H
s:⏎ domain	JLbIGB
s:⏎ dose	9C8HGl
s:⏎ draw	EIBOBf
s:⏎ dt	NCHL@X
s:⏎ du	AOBEKf
s:⏎ due	G@b@UH
s:⏎ día	h?7D;G
s:⏎ e	f/(>3L
s:⏎ eerste	@TSKVJ
s:⏎ effective	EL2MLo
s:⏎ el	S(J3QV
s:⏎ en	CPEQ&c
s:⏎ end	1EH>Fb
s:⏎ ended	CK9NKg
s:⏎ ending	4>QKJ_
s:⏎ ends	>C}FB(
s:⏎ entro	F:aOH1
s:⏎ er	aJ?HHI
s:⏎ erste	KKHM;d
s:⏎ eseguito	EFBL<i
s:⏎ expect	bGIM@G
s:⏎ expir	=EQFBU
s:⏎ fattura	5aZGDF
s:⏎ fee	RIGM?V
s:⏎ fino	aGw82"
s:⏎ first	@@7LBr
s:⏎ for	%7DASs
s:⏎ form	VLAGdA
s:⏎ fr	>CGLi;
s:⏎ fällig	3.QJ[e
s:⏎ für	J>3^a@
s:⏎ garanzia	?IgHF8
s:⏎ giorno	WCYF4L
s:⏎ go	OJ?NH[
s:⏎ générale	AH?F[L
s:⏎ gültig	MMaLJC
s:⏎ h	<M@LHm
s:⏎ haben	ZD?G=[
s:⏎ had	>LJMIg
s:⏎ half	a8CH?F
s:⏎ hall	FMKM4o
s:⏎ has	^M4HAL
s:⏎ hasta	U;ZY(?
s:⏎ hear	INDKBd
s:⏎ held	<MCLHf
s:⏎ het	mIBI>4
s:⏎ hold	[LOJY7
s:⏎ holiday	;IDOLh
s:⏎ home	<J@LEo
s:⏎ hope	DLMNAc
s:⏎ hour	AMHNGe
s:⏎ i	LFaJE<
s:⏎ if	]Ea=O5
s:⏎ iii	aOMOKA
s:⏎ il	TY1MJU
s:⏎ in	C9S7Gc
s:⏎ inspection	<A>GW]
s:⏎ instalment	QaDHFB
s:⏎ invoice	.<DKDy
s:⏎ is	XZ&BOT
s:⏎ issu	@K@@Cg
s:⏎ ist	JEQHf<
s:⏎ it	LXY9LG
s:⏎ jahresrechnung	FLAMGb
s:⏎ jour	NEKX;P
s:⏎ junta	GKHMaD
s:⏎ jusqu'au	MEjAA=
s:⏎ k	;L^MGK
s:⏎ kan	?E1aVI
s:⏎ kr	hMELE8
s:⏎ la	dZ>EEA
s:⏎ last	Wc?G7H
s:⏎ later	xK8C7*
s:⏎ le	K2H>Hd
s:⏎ lease	9CaB>R
s:⏎ leave	U?e<;>
s:⏎ lecture	JLIMc>
s:⏎ left	JN:NIj
s:⏎ lesson	)@@Im>
s:⏎ let	iMEHP4
s:⏎ licence	ELaKDF
s:⏎ lift	aI=I9L
s:⏎ ligne	JIFNHb
s:⏎ limite	QBa]E.
s:⏎ lo	kIEFA6
s:⏎ look	aF=Ka:
s:⏎ loopt	aEEFHR
s:⏎ límite	w@Z=F"
s:⏎ m	<AY<5Z
s:⏎ made	DICL?e
s:⏎ mail	LH7:1o
s:⏎ may	JJG@j:
s:⏎ me	^LBF]=
s:⏎ meet	/E>JAl
s:⏎ mit	B=]GQO
s:⏎ mo	EKHMHf
s:⏎ monteur	IKJLaC
s:⏎ month	CJ9IIk
s:⏎ more	iICNAI
s:⏎ mot	=BjI>E
s:⏎ move	>J;K[a
s:⏎ must	oD94q"
s:⏎ möglich	GH;_<V
s:⏎ n	R@NH?V
s:⏎ nach	9FTIaA
s:⏎ nd	VaAG>F
s:⏎ need	SE_1+W
s:⏎ neue	CA@H4q
s:⏎ neuen	EU_F?F
s:⏎ new	O9PK4a
s:⏎ next	Sd3Hd5
s:⏎ night	<H_Kn0
s:⏎ non	MK<P@]
s:⏎ not	IJ;Fa_
s:⏎ notice	LC<8Ai
s:⏎ nr	BH.MFt
s:⏎ number	2M9NFw
s:⏎ nächste	E[DL7^
s:⏎ o	aG7=9X
s:⏎ obra	CF<J6n
s:⏎ off	8H7Jad
s:⏎ office	@KHLBg
s:⏎ ohne	PL;CAc
s:⏎ old	DK;NGj
s:⏎ on	Y->AUU
s:⏎ one	ZG2GUV
s:⏎ online	7E[HSV
s:⏎ op	4"O:Ic
s:⏎ open	9H9H,v
s:⏎ or	[F>;VG
s:⏎ our	eJ>KB@
s:⏎ out	G5PD2_
s:⏎ over	LMULa?
s:⏎ pagare	hJKFK;
s:⏎ pago	57JJKn
s:⏎ paid	JG8JGa
s:⏎ par	2W=QFT
s:⏎ part	lH@KG6
s:⏎ partir	JKGLIe
s:⏎ payer	N_;?=M
s:⏎ payment	I3BIEb
s:⏎ pension	DI@OJi
s:⏎ per	M<2ZZN
s:⏎ period	@J]FDP
s:⏎ periode	JNaHKC
s:⏎ plan	>EeH_7
s:⏎ policy	7@fGJB
s:⏎ por	9?U?ZO
s:⏎ post	GMIO>f
s:⏎ prepar	<H=JHp
s:⏎ present	JLnNL2
s:⏎ previsto	8?0I?u
s:⏎ price	U9QGCR
s:⏎ primo	BNBNIe
s:⏎ prueba	HJeKH;
s:⏎ prévu	6a>LJK
s:⏎ próximo	ZOcAW/
s:⏎ rata	H]=GBS
s:⏎ rate	0>GLJk
s:⏎ reach	tHa9-4
s:⏎ read	aH:L3[
s:⏎ ready	?JHM[M
s:⏎ receiv	:GJLCn
s:⏎ rechnung	<ILONf
s:⏎ record	@K[MWF
s:⏎ registration	ZF7J=_
s:⏎ reminder	>KFNHd
s:⏎ remit	dMLNKC
s:⏎ renew	=Gi@K:
s:⏎ renewal	^F?IMW
s:⏎ rent	^I?NHJ
s:⏎ rental	?FMMIc
s:⏎ report	ZK@NRF
s:⏎ request	GKA=Mg
s:⏎ return	7L?_KT
s:⏎ review	FI<M:h
s:⏎ ricevuto	JKEGGa
s:⏎ room	=M8MgA
s:⏎ runs	CDgGI?
s:⏎ régler	]>DF?L
s:⏎ saldo	D;CKFe
s:⏎ sale	FMDMJd
s:⏎ salt	=JJMaK
s:⏎ schedul	:k?IF9
s:⏎ school	DIaFZ<
s:⏎ se	:<4G:q
s:⏎ second	^J?KFK
s:⏎ seit	EDDIEg
s:⏎ sera	IUJM@Z
s:⏎ service	5=]DHN
s:⏎ set	@KFNCg
s:⏎ settle	aMMLEG
s:⏎ should	<MAKQb
s:⏎ shut	UK>K9Z
s:⏎ si	6B8<P]
s:⏎ sign	@KTIaB
s:⏎ small	FOJOMa
s:⏎ so	]H<AY@
s:⏎ splatnosti	dE>C;@
s:⏎ spätesten	fHERG5
s:⏎ st	S]?I?G
s:⏎ start	*H3JKu
s:⏎ statement	E??L@l
s:⏎ stay	]M=NFZ
s:⏎ still	WL9LJU
s:⏎ stop	>JNd:M
s:⏎ su	YWKF>H
s:⏎ sum	GLGOKa
s:⏎ sunday	4G8I^Q
s:⏎ suo	>ALFaQ
s:⏎ sur	@5WJFf
s:⏎ t	ZEl2<5
s:⏎ take	8a=L@^
s:⏎ taken	LD=MDd
s:⏎ tarif	KIDMMa
s:⏎ tarjeta	D?hLJN
s:⏎ tax	6JAM7q
s:⏎ te	eB4:0X
s:⏎ technicien	EH>GVT
s:⏎ term	[@5B<b
s:⏎ th	dFMNN=
s:⏎ the	O@[9ZC
s:⏎ this	a@]<H>
s:⏎ through	2AkC@<
s:⏎ thru	=IcICC
s:⏎ thursday	:J:FcF
s:⏎ till	:JRJ_I
s:⏎ time	OB6I1l
s:⏎ told	HMBKEe
s:⏎ tot	M<p5]+
s:⏎ total	b>@NNJ
s:⏎ tuesday	CJDMBi
s:⏎ tuo	<<aF:Q
s:⏎ two	eKaMG4
s:⏎ u	^=C;CY
s:⏎ uiterlijk	NJDR>U
s:⏎ un	T@EB<_
s:⏎ und	FB2DYa
s:⏎ until	H@k=4;
s:⏎ up	[=I<YE
s:⏎ us	?C>_OK
s:⏎ used	FJAIFd
s:⏎ v	AE:K;s
s:⏎ valable	FJ=H=h
s:⏎ valid	?HbH?C
s:⏎ van	>;]E:Y
s:⏎ vencimiento	_YPJB1
s:⏎ versement	ZaZJ<8
s:⏎ vertrag	NL7JLk
s:⏎ via	:^FGb@
s:⏎ visa	IIbNMA
s:⏎ visit	>HAHaH
s:⏎ voluntario	^F>JKF
s:⏎ von	_<CLJa
s:⏎ voor	H<;@[S
s:⏎ vous	fDA?0X
s:⏎ válida	JMDLKa
s:⏎ vóór	KEXWQ6
s:⏎ was	9K<MBv
s:⏎ wasser	GF>KHh
s:⏎ we	iBWAG?
s:⏎ week	RD)G_M
s:⏎ were	WM8LEW
s:⏎ will	5g>E+d
s:⏎ wird	:9:E;q
s:⏎ with	a<LEV@
s:⏎ work	ZGYL=G
s:⏎ wrote	CLHOLd
s:⏎ x	CMCNJh
s:⏎ y	;@IFaT
s:⏎ year	fA&@6j
s:⏎ year's	VJ7NKg
s:⏎ yearly	75LFIk
s:⏎ yes	?J8F8m
s:⏎ you	:C%Eba
s:⏎ you're	DN<Jq/
s:⏎ your	;SO<gD
s:⏎ zahlen	fMLIJ>
s:⏎ zum	EL@ZG]
s:⏎ zur	=DaFW8
s:⏎ {x}	[K]?@F
s:⏎ ¤	]>:E@V
s:⏎ ª	[8AK>X
s:⏎ º	]a;G;4
s:⏎ à	b5#b"_
s:⏎ म	CLKMKa
t:! ! ⏎	TC8EcC
t:! ¤ #	Qa?I:N
t:! ⏎ #	4G>MgB
t:! ⏎ je	FIcI]4
t:! ⏎ your	:HaLQO
t:# ! ⏎	FLAN<i
t:# # #	N;CS9e
t:# # .	E[S@VE
t:# # :	=G@L:q
t:# # band	JNBNOb
t:# # bill	8MKNNl
t:# # c	DKGL>j
t:# # datum	>MHNJe
t:# # del	>L6MFt
t:# # du	?KELGg
t:# # emitida	CKKMMa
t:# # f	^HQF;H
t:# # kč	_HCI@D
t:# # m	V@NGBS
t:# # on	Ue0G9L
t:# # pax	FOMOIa
t:# # r	:IUJJV
t:# # tb	>IIMNf
t:# # uhr	8H?G6u
t:# # uur	>a@F;Q
t:# # van	=@CNCj
t:# # will	@J_ONE
t:# # {x}	k/AE2D
t:# # ¤	G3ETR_
t:# # º	0F>K=t
t:# # ⏎	EAJBEk
t:# % #	eIfH:1
t:# % .	+LcH?I
t:# % auf	FN<JFd
t:# % by	hNMOL9
t:# % fixed	>MZMIM
t:# % off	5C/E5~
t:# % on	KGTG;W
t:# % p	K@aA>G
t:# % penalty	ALEMGe
t:# % receiv	aOPOP?
t:# % skonto	eC@GDA
t:# % to	_NGL@L
t:# % until	[IaOM?
t:# % ¤	ZF]KN;
t:# % à	rJMOO-
t:# % ⏎	K6[>1R
t:# . bis	'@JGZ]
t:# . could	<LGKWa
t:# . date	:FMH;k
t:# . de	Tdc@:2
t:# . due	h=>K7B
t:# . if	[MFIc1
t:# . it	[=KKFS
t:# . kindly	hMKK>=
t:# . kun	IIFIaB
t:# . last	OJBI@X
t:# . mahnung	BEEMDc
t:# . next	V@@H/^
t:# . og	?F9HLd
t:# . please	MI=Nd/
t:# . quartal	?KHNHf
t:# . rate	~/2GG"
t:# . termine	BNEDn2
t:# . the	XW.A3U
t:# . we	dFAJ:L
t:# . you	GB5e8V
t:# . your	5DRJ;d
t:# . {x}	V_QMC9
t:# . ⏎	O<M<VU
t:# : #	G:WVRK
t:# : {x}	6S5ik1
t:# : ¤	eC6ICG
t:# : ⏎	eX<JE<
t:# a .	9GfK>B
t:# a head	kG=H@C
t:# a iss	@LWMIO
t:# a m	?CjA_3
t:# a month	<Qca5D
t:# a week	ZU5E;M
t:# a year	?^TJJC
t:# a ⏎	<GSHaF
t:# abc #	4DdH@D
t:# am .	<ZBM[S
t:# am {x}	[G9F=[
t:# and #	BH6EY_
t:# and we'll	J87L^V
t:# ante del	iI7J0?
t:# at the	YE>HaA
t:# b #	DM>LaI
t:# b .	VJkMF3
t:# b :	GHEFg8
t:# b exp	DLiNI8
t:# b ⏎	7CTH-l
t:# bill period	@MeLL=
t:# bis #	,F+@Tf
t:# by direct	BlKNK/
t:# by friday	oLJNM9
t:# by {x}	9UGFQc
t:# c #	6JAL:p
t:# c ⏎	7A0Fm<
t:# cad account	CIKMNa
t:# can be	OMfKH2
t:# cm ⏎	BHHL<i
t:# come off	Ra8HDL
t:# come out	_Q=NM@
t:# current month	GHEMLb
t:# date :	3K<MDy
t:# date of	CNEOMg
t:# datum {x}	8J;LDl
t:# days .	VFXFQ?
t:# days so	aL:L@K
t:# days ⏎	ZJKK<O
t:# de #	VABK@W
t:# de la	BG8F<q
t:# del {x}	A@PG6_
t:# desde el	CKBIEf
t:# di ¤	BJLOOc
t:# du {x}	AH:KBh
t:# due date	~J?M8"
t:# due on	CIENHa
t:# due {x}	OE6MHa
t:# e #	^E:KBK
t:# e semestre	RJ@B[M
t:# e termijn	N>FMHV
t:# e trimestre	F[?JDW
t:# each .	pJCH>6
t:# each on	j6JNK;
t:# each payable	cMOON>
t:# emitida el	CKKMMa
t:# entro il	pCAF=8
t:# er pago	K[OOO9
t:# er versement	K?KMNY
t:# eur .	S2?GEc
t:# eur bis	:UHKIc
t:# eur fällig	X:BNGV
t:# eur ⏎	rR%6':
t:# euro .	e?Q4>H
t:# euro è	f=FLFA
t:# euro ⏎	VbY54=
t:# excl .	3[BJMS
t:# f #	DNANIh
t:# fino al	@M>MEi
t:# for #	K;1G5q
t:# for the	[J+T(V
t:# for your	M97IG_
t:# for ¤	4LJLLm
t:# from you	nI<<E8
t:# from your	iKUB>:
t:# from {x}	NJYL@L
t:# gb ⏎	IL?MMd
t:# giorni dalla	DLJNLa
t:# giorni di	ZIQH>Q
t:# goes back	FJJOLa
t:# goes out	aO;NMJ
t:# h #	HE=BJc
t:# h .	:H:J]W
t:# h del	ANaKDD
t:# h ⏎	MGKJ.j
t:# has not	bONOM>
t:# hasta el	[L9ZAJ
t:# if it	cOJLL@
t:# if you	4J<C3s
t:# in #	n<DLD;
t:# in the	DHGL?b
t:# is due	~65L61
t:# is on	[GAM@O
t:# is paid	dM>MMB
t:# is to	bJ>G6H
t:# issu {x}	GNCNMa
t:# k #	@J8M>p
t:# k ⏎	WF4JBY
t:# kg ⏎	8B_I<J
t:# km h	>IaM?U
t:# kr by	hMELE8
t:# kr ⏎	~8"B."
t:# ksh #	jG=LK8
t:# l #	GDILJa
t:# l ⏎	FLBMKc
t:# last date	aK8Me+
t:# m #	]IUKG=
t:# m ⏎	6FUF6[
t:# mesi ⏎	66VL:W
t:# mile ⏎	@I]M?M
t:# mo {x}	GLJNJc
t:# mois ⏎	>a^?=B
t:# monate bis	GXaDI?
t:# monate ⏎	6Y[Z?7
t:# month .	:JOI_F
t:# month commenc	5F[IHN
t:# month ⏎	/BSZAa
t:# more due	kJLON7
t:# must be	aI:B5M
t:# must reach	VMH]92
t:# n .	aB5HFE
t:# nd half	[VFK@C
t:# nd instalment	;DNNNf
t:# nd part	Y?<HEN
t:# nd payment	ChOOO4
t:# no later	cI@?AI
t:# of #	ePHC4B
t:# of your	Z@HJ;L
t:# off a	AL<KFf
t:# off when	JNBOOa
t:# on or	a^;F^.
t:# on the	Z2CK>U
t:# on your	0VaLC[
t:# on {x}	UeNCS:
t:# op {x}	M%>KF[
t:# p m	KY0cUE
t:# p per	9BcJIR
t:# pax s	CNIN@k
t:# payment of	t8KNM.
t:# per child	dKDCT7
t:# per maand	6QBS=^
t:# per person	=GFL:n
t:# pl ⏎	DOLONa
t:# pm .	O@7LA_
t:# pm ⏎	2CZGMP
t:# pound .	dJCMB;
t:# r #	5JNLMc
t:# rd part	TH=KEW
t:# reach us	GKFIDb
t:# receiv on	>MOOMc
t:# receiv {x}	aCXCB?
t:# reward expir	<JeNN<
t:# rue des	aMZMF=
t:# s .	:EEJGi
t:# s ⏎	FLINFa
t:# scaduta il	>IJONe
t:# server #	CIKMOb
t:# shall be	;WDMGc
t:# should be	fJ>LS8
t:# st of	kJLON7
t:# st part	P@?KHU
t:# st payment	;iOOO9
t:# t #	4GaJc@
t:# tb #	BJJNOb
t:# te betalen	nE_LL&
t:# teruggaaf aan	1GMNNn
t:# th and	^D:NUF
t:# th ave	dM]LH9
t:# th instalment	dFINL@
t:# th of	4dGNHO
t:# to #	/:"Bg^
t:# to be	i81G4D
t:# to the	rIJL<3
t:# to your	1S>d@Y
t:# to ¤	2ZaIIF
t:# total ¤	8KNNMi
t:# uhr .	NIW>XG
t:# uhr ⏎	P=]DMI
t:# uiterlijk {x}	fJHKF<
t:# up to	kMALE5
t:# usd ¤	CIKMNa
t:# uur ⏎	>a7C4X
t:# vence el	_=ONKB
t:# vom {x}	:GBMEj
t:# will be	L]SK2I
t:# will go	JbEMKH
t:# will leave	2MEKN_
t:# with the	bZJNK7
t:# within #	dL;MDB
t:# word ⏎	+I?Jt3
t:# x #	W:J@2a
t:# x ¤	@@aHHP
t:# year .	>J[JFW
t:# zusätzliche ip	CILNOa
t:# zählerstand abgelesen	JLBLIa
t:# {x} #	O;,I;]
t:# {x} pagato	9LIONg
t:# {x} t	MO<NOf
t:# {x} {x}	./RE6j
t:# {x} ⏎	KRaBOE
t:# ¤ #	MMQP;R
t:# ¤ .	aE>V"V
t:# ¤ :	SaILH<
t:# ¤ a	R@ZK9Y
t:# ¤ abonada	=B[MLY
t:# ¤ al	?^IDBP
t:# ¤ am	pJ@JJ,
t:# ¤ ante	MDC8;_
t:# ¤ au	QA0=>^
t:# ¤ avant	]F?=FK
t:# ¤ bei	fHHOM;
t:# ¤ bis	VC]D>E
t:# ¤ chacun	BiEIE:
t:# ¤ con	9HcHMK
t:# ¤ fällig	c:AMJE
t:# ¤ für	;F9IJl
t:# ¤ hasta	YEEGa=
t:# ¤ in	a@MJJA
t:# ¤ ist	g?=HEC
t:# ¤ iva	QO>HLV
t:# ¤ jeweil	b[CJF9
t:# ¤ jusqu'au	kKDMN6
t:# ¤ le	_07[:I
t:# ¤ par	:VGL>Z
t:# ¤ por	aFBKDE
t:# ¤ pour	Z?IMJL
t:# ¤ que	>GGJBh
t:# ¤ réglé	?WVLLK
t:# ¤ se	UT<a:E
t:# ¤ sera	;c@GFO
t:# ¤ si	E[;ba0
t:# ¤ ttc	6L^?8X
t:# ¤ vous	<FLMLd
t:# ¤ wird	7_DHIS
t:# ¤ à	Q>BFOV
t:# ¤ échéance	F?>NNb
t:# ¤ ⏎	SU"L<^
t:# ª rata	hIKKC;
t:# º b	VF1J:^
t:# à #	@JCL?d
t:# ⏎ #	ULQD2N
t:# ⏎ acconto	@BMNMb
t:# ⏎ account	V_CML=
t:# ⏎ auszahlung	:D9JDk
t:# ⏎ besteld	CGHNGh
t:# ⏎ bestellt	BJFM?l
t:# ⏎ betaaldatum	3aEJLV
t:# ⏎ bill	?J:KJo
t:# ⏎ bitte	cNNMKC
t:# ⏎ bonifico	aAKLMC
t:# ⏎ bought	GMFOMb
t:# ⏎ by	c?8D4D
t:# ⏎ canone	:YCMIW
t:# ⏎ card	48SNNj
t:# ⏎ charg	5?CLMl
t:# ⏎ clos	0F9L]Z
t:# ⏎ da	aAbA:.
t:# ⏎ dagteken	EKBMFh
t:# ⏎ dal	JLANLh
t:# ⏎ data	AA@LAr
t:# ⏎ date	QC9G8e
t:# ⏎ datum	ALEK?t
t:# ⏎ de	PX9K:Y
t:# ⏎ debit	PaCJD8
t:# ⏎ delinquent	iKCMM4
t:# ⏎ delivery	aIJLMA
t:# ⏎ deposit	?GGMKg
t:# ⏎ die	=KLNLf
t:# ⏎ direct	5OLMK]
t:# ⏎ due	QZ,AJN
t:# ⏎ effective	BG:MMm
t:# ⏎ entro	lHCED7
t:# ⏎ expir	=FHFG^
t:# ⏎ fecha	KT6B;c
t:# ⏎ fee	bOFKL;
t:# ⏎ final	jH]MK/
t:# ⏎ first	Ma3H:O
t:# ⏎ from	GJ;NMi
t:# ⏎ gas	KNHOHa
t:# ⏎ geldig	LLbJK@
t:# ⏎ gelieve	aLMLFB
t:# ⏎ good	:FVIIS
t:# ⏎ gültig	JHcKIA
t:# ⏎ half	ADOONe
t:# ⏎ if	FJHKAa
t:# ⏎ il	UF5F;g
t:# ⏎ in	LDXI5P
t:# ⏎ incasso	>GFJJa
t:# ⏎ instalment	tCOOO.
t:# ⏎ issu	FLJNMa
t:# ⏎ kindly	aHLLCE
t:# ⏎ last	R=OBaH
t:# ⏎ laufzeit	JK1IHo
t:# ⏎ le	THUD@V
t:# ⏎ lectura	FKKOKa
t:# ⏎ must	jMKGA9
t:# ⏎ net	;@CGBm
t:# ⏎ new	iDJMG:
t:# ⏎ next	9TTE3c
t:# ⏎ no	RMaEFG
t:# ⏎ on	ZE<K>Z
t:# ⏎ op	PB@KI[
t:# ⏎ order	OCCMGa
t:# ⏎ paid	"B4KK~
t:# ⏎ pay	~E>HI*
t:# ⏎ payable	M2FFGZ
t:# ⏎ payment	LTCF@Y
t:# ⏎ period	7FVGIS
t:# ⏎ periode	JL<LKg
t:# ⏎ periodo	ZG+JIY
t:# ⏎ plan	>AMJIc
t:# ⏎ please	WFZT+L
t:# ⏎ price	AM?NNd
t:# ⏎ prima	HD8H>e
t:# ⏎ print	IOJOFc
t:# ⏎ prossimo	<aFEV:
t:# ⏎ read	INIOLa
t:# ⏎ receipt	EMHOKa
t:# ⏎ rechnung	AIINNf
t:# ⏎ rechnungsdatum	ELJMLa
t:# ⏎ scadenza	O%X>DS
t:# ⏎ settle	gLFMI:
t:# ⏎ settlement	aDFMLA
t:# ⏎ te	EHHH>a
t:# ⏎ term	YD]J?B
t:# ⏎ this	_H@JGN
t:# ⏎ to	T?KX2O
t:# ⏎ total	TfDHF2
t:# ⏎ uiterste	U:HJLR
t:# ⏎ use	?HXG7X
t:# ⏎ valid	6BOFCX
t:# ⏎ van	HN@NMe
t:# ⏎ vence	h%:EGN
t:# ⏎ vencimiento	WWFJ>B
t:# ⏎ vervaldatum	Ua@AC<
t:# ⏎ we	bK4?1M
t:# ⏎ we'd	TLH?:Y
t:# ⏎ we'll	'oGH@U
t:# ⏎ you	FI0D_V
t:# ⏎ your	XL>H@]
t:# ⏎ zahlbar	]3=GDJ
t:# ⏎ zeitraum	FMGMLb
t:# ⏎ {x}	a*D>,U
t:# ⏎ ¤	e=DJJD
t:# ⏎ échéance	N6QJIS
t:# ⏎ überweisung	QHDD<a
t:% # #	EOGOHc
t:% . ⏎	CKBNJd
t:% off ⏎	HMDNEc
t:% p .	>E]CDK
t:% receiv with	aOPOP?
t:% ¤ #	ZF]KN;
t:. # #	%BaF0b
t:. # .	NcKE=>
t:. # :	VD8J:]
t:. # del	=K7KEr
t:. # for	KE?I>a
t:. # h	EMDLFe
t:. # is	gMRMC8
t:. # last	pMEN94
t:. # per	aF@M?M
t:. # shall	1YJNJh
t:. # toward	0F?NXa
t:. # up	fNENH;
t:. # {x}	2a:LD_
t:. # ¤	_NT96F
t:. # ⏎	M>UO*_
t:. a .	:BaBCP
t:. ab dem	ID:KHi
t:. bis #	CHZL@L
t:. bitte überweisen	jAGG;=
t:. box #	HL=JIe
t:. can you	]NbI:5
t:. chf #	5B=MKl
t:. could you	gJ:BMA
t:. das geld	N?B>I^
t:. de eerste	^]QB3<
t:. de huur	ZZSJI6
t:. de wit	VEaLME
t:. die übrigen	HMGJaB
t:. el último	:[:a<J
t:. er ist	d7>C<U
t:. et mme	<FEMLc
t:. i'm away	EMBLFe
t:. if it	SL;DMS
t:. if this	KLT?NT
t:. if we	FGa]W=
t:. if you	GDGYaB
t:. if you'd	BMFcK>
t:. il suo	BLdC]4
t:. it is	JIWI8P
t:. it runs	BLjLL9
t:. it should	?NIMCd
t:. it was	CNcMHD
t:. it will	7ASIDT
t:. it'll be	,e<KZE
t:. kun je	IIFIaB
t:. la próxima	=bHIa2
t:. maak het	fG@FB;
t:. me li	aJAFa8
t:. merci de	_LDFW:
t:. no .	<LcLKB
t:. og link	DK=J^P
t:. og recht	GJGL:l
t:. opzeggen kan	KLTW==
t:. p .	ILALIf
t:. pay by	bJEGU)
t:. please pay	lIgLG*
t:. post detail	IMLOIa
t:. pringle born	KM@NNd
t:. rata importo	iFLOO8
t:. rate #	w66II,
t:. se non	XK9SSB
t:. si no	]JPSW'
t:. sie haben	.I5^7c
t:. sie können	EMB?T[
t:. soc .	KIGNMa
t:. t .	<HHMJi
t:. tell us	FLH1p:
t:. termine ⏎	FKHLbB
t:. the current	JNoMI1
t:. the first	(aDLD]
t:. the insurer	8IfNKF
t:. the last	JBaH[;
t:. the new	7]cL=?
t:. the next	Fa4I-b
t:. the other	lMGMB6
t:. the ¤	BZBL=]
t:. there is	_M<NIP
t:. to avoid	3K<^=l
t:. tu peux	bLCFAE
t:. u kunt	CLY9MR
t:. use it	CGaK8L
t:. vencimiento :	N:bG9L
t:. vous pouvez	8JU[U1
t:. we don't	bDJMKC
t:. we have	U;XCb6
t:. we hebben	?CILFh
t:. we must	XM?_;?
t:. we need	JJBcN5
t:. we will	P5GFBe
t:. wir bitten	[IEGU?
t:. wir buchen	1cGIIF
t:. wir würden	EHKKLa
t:. wir zahlen	BGLMMa
t:. wir überweisen	2BLMJn
t:. would you	hODL=:
t:. y el	AF@HeD
t:. you are	SLOE=V
t:. you have	MIQgB8
t:. you may	6LZC;d
t:. you must	1Ko2L7
t:. you need	YK;GJQ
t:. you owe	bNGMA@
t:. you will	?GSMIV
t:. you'll have	4KTI=j
t:. your is	=JdNDI
t:. your next	?A>JMf
t:. your policy	NOjNN8
t:. {x} #	<GaLND
t:. {x} ⏎	L]j@97
t:. ¤ #	i^?A<:
t:. ⏎ a	<HCK>n
t:. ⏎ all	bLBMCG
t:. ⏎ am	.X)<UY
t:. ⏎ bitte	BI49r,
t:. ⏎ c	TJBK?[
t:. ⏎ call	FM>J=h
t:. ⏎ can	QNCEc6
t:. ⏎ could	dNJM@@
t:. ⏎ da	FD<F<n
t:. ⏎ dal	IHDJCa
t:. ⏎ das	A=>B=q
t:. ⏎ date	TDJS,Y
t:. ⏎ dated	@JJNBk
t:. ⏎ de	P5b>TA
t:. ⏎ deposit	_LNM?C
t:. ⏎ die	ALX;:b
t:. ⏎ due	N>AL%g
t:. ⏎ el	Q0ORZI
t:. ⏎ en	_FDF>S
t:. ⏎ exam	^KFN>I
t:. ⏎ fait	IK?K?i
t:. ⏎ fibre	HLGNKc
t:. ⏎ first	O.;HYU
t:. ⏎ from	8GHNKo
t:. ⏎ half	:LJOBn
t:. ⏎ het	3;KA7n
t:. ⏎ i	Y>5G:T
t:. ⏎ if	eD<MS?
t:. ⏎ ihr	;DjG5=
t:. ⏎ ihre	4KYCJW
t:. ⏎ il	M:RPPM
t:. ⏎ in	XJDL;W
t:. ⏎ je	KHWJ?X
t:. ⏎ kindly	aOHJZ6
t:. ⏎ l'assemblea	HIGKf9
t:. ⏎ la	/MS4>h
t:. ⏎ las	EF<IJa
t:. ⏎ last	=H6GVe
t:. ⏎ le	R5L<RS
t:. ⏎ les	DF=F8k
t:. ⏎ mail	HJ:HAh
t:. ⏎ new	<GHOAk
t:. ⏎ next	a8VE5R
t:. ⏎ no	?K@I:n
t:. ⏎ nos	?G:A:l
t:. ⏎ nous	aKDE;[
t:. ⏎ office	;K>I6r
t:. ⏎ on	R?^?6K
t:. ⏎ op	;>3GjC
t:. ⏎ order	>HCMBg
t:. ⏎ pas	EMFLEd
t:. ⏎ pay	gC=JDE
t:. ⏎ send	VNGLa7
t:. ⏎ si	0?GVh>
t:. ⏎ sie	UG=FBX
t:. ⏎ sign	CM@L:j
t:. ⏎ su	X7oG=1
t:. ⏎ tell	KNK=cD
t:. ⏎ the	kN4C<P
t:. ⏎ this	_GTL@E
t:. ⏎ tip	NKFOGb
t:. ⏎ to	FL>Pi3
t:. ⏎ tu	FRdJF;
t:. ⏎ unles	kLCEF;
t:. ⏎ uw	WFWB8P
t:. ⏎ van	KN=LGe
t:. ⏎ vom	MNGNIa
t:. ⏎ votre	9MaCXG
t:. ⏎ vous	UGL:ZJ
t:. ⏎ we	_a.>S@
t:. ⏎ we'll	Hf9KWB
t:. ⏎ we're	<ICM@i
t:. ⏎ wij	YKVD:N
t:. ⏎ wir	IQ:G<a
t:. ⏎ you	TG"7Ya
t:. ⏎ your	2IRHHa
t:. ⏎ {x}	4?SK>a
t:. ⏎ ¤	19AL@w
t:. ⏎ à	]ISG6R
t:. ⏎ übrigen	FJEM>f
t:: # #	<<;F0{
t:: # %	MCMG=Y
t:: # .	U?a?EM
t:: # :	:L4J:v
t:: # a	=G[C3Y
t:: # am	JGfIN<
t:: # days	ZBXH>D
t:: # días	BJiMJ5
t:: # eur	lUCG:5
t:: # euro	L:bA;J
t:: # hrs	=GXIaH
t:: # month	ZCBD:a
t:: # on	L<WF<N
t:: # p	CEPa9E
t:: # pm	8CXEPM
t:: # to	RO=OLa
t:: # uhr	GK9L5p
t:: # year	7FjIA=
t:: # ¤	QXNC?K
t:: # ⏎	M1O;RW
t:: c #	>M9NIp
t:: cs #	INJNHa
t:: dal {x}	FLLL;a
t:: de #	AF=N>e
t:: del {x}	lE^H<3
t:: du {x}	;UmIB8
t:: fam .	CJjLE9
t:: from #	CBcMMB
t:: from {x}	MOgOM9
t:: h .	?H7O=n
t:: hasta el	VKL_I6
t:: invoice #	?NOOLc
t:: j .	ILCOMc
t:: t .	FKCNFc
t:: we're clos	HOaOMA
t:: {x} #	HD[B"_
t:: {x} .	5D3KNj
t:: {x} a	AJOK@a
t:: {x} bis	5BZL;Q
t:: {x} date	mKQL@4
t:: {x} to	4IVH9T
t:: {x} {x}	4P"]Hq
t:: {x} ¤	Q>EUIQ
t:: {x} ⏎	eBIS@G
t:: ¤ #	UMSH@M
t:: ⏎ #	cb3F87
t:: ⏎ el	Y:PBTI
t:: ⏎ en	VD>H3d
t:: ⏎ la	@AFHQ]
t:: ⏎ le	>H8LCq
t:: ⏎ su	CG^I:T
t:: ⏎ {x}	zUFFB&
t:: ⏎ ¤	na6IE)
t:? dan moet	@MCT.[
t:? laat het	CJUSQ;
t:a # :	ILCMIa
t:a # abc	@G[LFJ
t:a # zone	HNHOFc
t:a # {x}	^G]KG9
t:a # ¤	1VSNBW
t:a # ⏎	;B6G=v
t:a . ⏎	2;a@8U
t:a c #	KHCL>h
t:a check by	iMBB@:
t:a cheque for	6JLMDl
t:a copy of	>N>Li<
t:a fine of	fOEJG>
t:a m .	=DaB_;
t:a month .	?BXQ<[
t:a más tardar	a;0aAK
t:a new one	[I>U@P
t:a pagar ¤	Ja?MK7
t:a partir del	BHSF=a
t:a percibir #	BFKNMb
t:a second payment	aLOOO?
t:a week ⏎	:H=JCl
t:a year .	<CIY2c
t:a ¤ #	RG<D6]
t:aan m .	1GMNNn
t:ab # ¤	AH>HGf
t:ab am {x}	<aIMKE
t:ab {x} ⏎	@DaB5R
t:abc # {x}	9FjKE9
t:abgabeart zeitraum betrag	@I?MFk
t:abonnement se renouvelle	DJ[UE?
t:abono en cuenta	@BCMIh
t:abrechnungszeitraum {x} bis	ELBLLd
t:abschlag # ¤	D9@MLa
t:academic year #	YE>JKJ
t:account # #	;??MMr
t:account # ⏎	=MKNMe
t:account : #	@HDMLf
t:account balance :	zE>K@%
t:account ending #	>[;MD^
t:account for #	iLMNJ<
t:account for the	Y?AMKU
t:account number :	@OKOMe
t:account on or	U;A[Ca
t:account on {x}	N0IMLf
t:account statement ⏎	FI7LEo
t:ach deposit ¤	9KOOPh
t:addebito in conto	?URFFO
t:addebito {x} ⏎	@WSD?R
t:added to your	ZH@K?Q
t:addres : #	aJ4M?V
t:after # year	<L=LBi
t:after {x} .	SJSH8[
t:again on {x}	CMHN?e
t:agenda : ⏎	KKGLaC
t:agm on {x}	;L@KYS
t:agreement come to	MOdNL;
t:agreement is made	GL;LJh
t:agreement sign :	LNANIa
t:agreement you sign	MI@NMa
t:agreement ⏎ this	KN@NLd
t:al mes .	@ZMEDR
t:al più tardi	PB=_@I
t:al vier jaar	LLIKDc
t:al {x} .	a<DXRE
t:al {x} :	EKDOLc
t:al {x} ⏎	3GIK3f
t:alle ore #	LMhLG9
t:alle sech monate	FM:I@h
t:alumno : hugo	<HKOLg
t:am . ⏎	@M<N]^
t:am : {x}	2;LH4a
t:am to #	AN?N^K
t:am {x} #	[>]E<>
t:am {x} .	*=D4^^
t:am {x} und	c@EB<K
t:am {x} ⏎	U2k?4<
t:amount : ¤	M>[ZBE
t:amount due #	9JJN<i
t:amount due :	?SBK*e
t:amount due ¤	z6IL@0
t:amount rs #	CMFNIa
t:amount to pay	oDJOM1
t:amount will be	9XLOL^
t:amount ¤ #	UIWC=O
t:amount ⏎ #	d5EKHB
t:an end on	7J]IEK
t:ancora fino al	=JZ?[A
t:and come to	NOjNN7
t:and ends on	GLbMJ@
t:and fit bathroom	gKOON:
t:and no later	jMY?=1
t:and reopen on	CLDMaD
t:and send it	=NGLg>
t:and should be	TK7I9e
t:and the last	^WSMC<
t:and will be	2Y2MCr
t:and {x} .	>A:DJg
t:and {x} ⏎	?J?L=i
t:and ¤ #	caNJ>9
t:anno in corso	JNfMK<
t:annual general meet	=I@LXQ
t:annual meet :	IMJN<d
t:annuelle : #	@[ZLLG
t:annuo ¤ #	Dd8LMB
t:ante de que	cI>^D8
t:ante del {x}	K7b:a<
t:anual # ¤	6LhXA7
t:appel de fond	HMHOMa
t:appointment is on	KMFEh9
t:approv ¤ #	6HCMIj
t:apt # ⏎	CM>NGi
t:are # days	dLFNBB
t:are clos from	NNCNMa
t:are due on	UHGN]6
t:are requir to	XJdE@<
t:are to be	:M?HWc
t:are up on	QLoNG/
t:are ¤ #	[FFH=N
t:arrival {x} ⏎	IG<9aO
t:arrive à échéance	;C]>:R
t:art . #	2SD[ZI
t:as follow :	pEKNJ3
t:as you asked	a>>ICU
t:ask for a	GK@FaK
t:ask for the	_IHK<H
t:ask us to	?NHLcA
t:ask you to	WNaKG6
t:asked for by	CNIL@b
t:assessment is payable	dNNOP=
t:at # #	3IY^AK
t:at # %	bHSLED
t:at # .	7H2>?v
t:at # :	YG]?R6
t:at # am	aJPK0M
t:at # on	3H:N<s
t:at midnight on	0J^IIJ
t:at no charge	=KEIXX
t:at noon on	]IYH9C
t:at the agm	>NJNKh
t:at the corn	ANJOGf
t:at the desk	FDNP3d
t:at the first	YIDM;O
t:at the latest	cHAK5F
t:at the office	OL?DYO
t:at your home	QM@MJ_
t:at your request	=G>LHl
t:at ¤ #	gA6VBA
t:attiva dal {x}	?>SCCY
t:au lieu de	=eDIKB
t:au plus tard	W>DSMN
t:au {x} .	;TPIaA
t:au {x} ⏎	,a5M+l
t:auf # ¤	dCDTM9
t:auf ihr konto	8B@KEl
t:auf unserem konto	tA>FI.
t:aura lieu le	CbDJX@
t:aus . ⏎	@EAA]a
t:ausgestellt am :	HN:N?k
t:automatically . ⏎	_DH[@B
t:aux adult handicapé	F@aB=F
t:avant le {x}	GDNG4b
t:años . ⏎	>?HG[N
t:b # #	ZF=JDT
t:b # ⏎	<I8LAv
t:b a #	HJEMJb
t:b ⏎ validity	FJDICa
t:baby is due	6HAMMc
t:back . ⏎	LLDMAa
t:back on your	KE?L<^
t:back on {x}	BLFNBd
t:back to the	;ISISS
t:back to you	3K@K?q
t:back to your	;HYMDX
t:bakker omschrijv vervaldatum	;LMOMf
t:balance # ⏎	AF0JFs
t:balance : ¤	[>TI9I
t:balance due ¤	P<KM?U
t:balance ¤ #	C1HFPg
t:bank account by	<CHL>h
t:bank will be	a>9Ia4
t:bar bezahlt am	BKCMJd
t:basta una telefonata	C>ZUBA
t:bathroom ¤ #	gKOON:
t:be able to	UL^E9F
t:be at the	:K@NaY
t:be back on	GMFO?f
t:be charg to	EeTG?=
t:be clos for	?M4MFm
t:be collect on	:gAMIC
t:be credit to	aF@L@O
t:be debit on	X-7LHb
t:be done by	KM2H[S
t:be finish by	:M/M;q
t:be grateful to	fOKMF;
t:be hand in	PMAFf0
t:be here by	YNFN<T
t:be in by	PK7F<^
t:be in our	eJ<W7B
t:be in the	]IAH1S
t:be in your	9AQF6h
t:be lodg by	CKELg9
t:be out of	8HPKNZ
t:be paid in	pLFNJ0
t:be paid no	cNKJI@
t:be paid on	gF+IHG
t:be post to	;L[K7Z
t:be receiv by	fMCCP5
t:be shut on	CMEONc
t:be shut to	GNCOHc
t:be taken on	X^?MD?
t:be used until	HNjLC3
t:be with the	5K?CaT
t:be with us	WJ8a6D
t:be with you	/I7HGs
t:bedrag van ¤	Y4JMMP
t:bedrag ¤ #	4a<GIW
t:been payable by	BNONLa
t:before it ends	BOcBFH
t:before we close	OL?^S<
t:before {x} .	.FNJCm
t:before {x} whether	FMbKMA
t:before {x} ⏎	LDVI>U
t:begin : {x}	>KJJB]
t:begin on :	@L5LiC
t:begin on {x}	LM^GW>
t:begin {x} ⏎	KLlM=8
t:beginn : {x}	2E6D>n
t:beginn {x} #	CKfM>=
t:beginn {x} ⏎	=BjJ=8
t:bei lieferung am	fHHOM;
t:bei zahlung bis	jNMNM6
t:beitrag # ¤	IY@TIM
t:beitrag für den	aKINMC
t:beitrag von #	W<@YJR
t:beitragsrechnung zur kraftfahrtversicherung	dDDIDC
t:bescheid über einkommensteuer	JLHOMa
t:beste klant ⏎	E@ILFg
t:beste ouder ⏎	?G@Ip1
t:betalen ¤ #	eUHJL2
t:betrag # eur	_VJLK5
t:betrag # ¤	3hEC@[
t:betrag bis spätesten	aJGL@G
t:betrag bis zum	aFFJCI
t:betrag statu ⏎	gDLMM;
t:betrag von #	aJJLKA
t:betrag von ihrem	?aOOOE
t:between # and	DKCOBi
t:between {x} and	<FKKP]
t:bezahlt am {x}	aBSMEF
t:bill date :	UI5JCc
t:bill date {x}	pK>L@7
t:bill no .	/KAMKx
t:bill period :	DM9MLn
t:bill period {x}	Y=aJH>
t:bill ¤ #	N>HL]L
t:birth : {x}	LOBOGe
t:bis # uhr	3G.DbL
t:bis zum {x}	Q:L<QS
t:bis {x} .	0ZSGZC
t:bis {x} ⏎	2ZNPHW
t:biscuit beagle mix	LMRM@V
t:bitte bis zum	TE8Ta6
t:bitte bis {x}	UG@Y<Y
t:bitte überweisen sie	s=DF98
t:bloccato fino al	AS9HCh
t:boiler service ⏎	LNHOLa
t:bolletta n .	GMCOMf
t:bond matur on	<H]FTF
t:book . ⏎	^KJL:G
t:book by midnight	HMCNBa
t:book for {x}	]LEOa<
t:born : {x}	JNFNCc
t:born {x} ⏎	@F2IZV
t:bought {x} ⏎	>IfH>@
t:bring it on	;KEM]R
t:buchen den betrag	?aOOOE
t:buchen ihn ab	;aILKD
t:buchen wir am	[TCHJ6
t:by # am	3IRGeA
t:by # pm	UF0Z[<
t:by bank transfer	<JGLFe
t:by card on	GM?NOf
t:by card ¤	gIHNK?
t:by card ⏎	<JeNN<
t:by close of	aJ5IFQ
t:by direct debit	%aLG9X
t:by you on	oIEMF2
t:by your bank	GIEMLb
t:by {x} .	"IS>Qq
t:by {x} ;	RKDN5a
t:by {x} and	XF6GUL
t:by {x} or	WC@IOK
t:by {x} please	;G@MT_
t:by {x} your	FK;AKk
t:by {x} {x}	^I>K@J
t:by {x} ¤	gKILJ;
t:by {x} ⏎	6<MANe
t:by ¤ #	?GHOGg
t:c # #	YH-KCR
t:c ⏎ period	KOCNOa
t:c ⏎ your	JGNNf5
t:cad account :	CIKMNa
t:caduff geb .	MLCMLa
t:call us by	9MGWZ:
t:came in on	6LFMHm
t:can be seen	DMFLAb
t:can be used	1GaF5Z
t:can't make it	YOA=[9
t:cancele ante del	FMAcFA
t:card automatically .	bDJMKC
t:card on file	Ye;HI0
t:card on {x}	AUNU:V
t:card will be	bY;MK:
t:card ¤ #	L;VH@V
t:card ⏎ your	<JeNN<
t:cargo a tarjeta	7UXa@E
t:carol by candlelight	BLCG<h
t:carrera # k	aKCLKG
t:cash or card	KI>J=a
t:ce # ⏎	IM@NEc
t:ce lo dica	?J4RaH
t:certificate for your	IMaNK@
t:certificate number #	MN?NMb
t:certify that the	>JWMGZ
t:cette somme avant	bMGJHC
t:chang our term	EM@NJg
t:charg to your	2[UG@N
t:charg ¤ #	Dk>^:&
t:charge . ⏎	<J8KEn
t:charge card automatically	bDJMKC
t:charge for the	gF<J]6
t:charge of #	XJ>FHW
t:charge of ¤	P@KMLW
t:charge ⏎ half	DKNNNa
t:charge ⏎ pay	iMPPP8
t:check out room	BHBM:h
t:check will be	:KCFDi
t:check ¤ #	=KKOOd
t:cheque no .	ANHNLd
t:chf # each	cMOON>
t:chf # ⏎	gaE1.5
t:chiuso dal {x}	NNHNJa
t:christma . lesson	KOIOGa
t:chèque n #	:NOPPf
t:cimitero chiude alle	HM@NDf
t:client # #	aK?MIK
t:cliente # #	JNIONa
t:clos : #	BNIOBj
t:clos from {x}	GN>NEl
t:clos on {x}	>NDL^a
t:clos {x} to	JOENHc
t:close of busines	TFRF@O
t:cm # ⏎	LN=OJe
t:collect it by	9LDL^Y
t:collect ¤ #	TZ?LKB
t:come in on	<K>MCj
t:come off the	6IjG?B
t:come off your	]a6E?E
t:come out of	Ta<NHA
t:come out on	]?DL?L
t:come to a	=JZK>P
t:come to an	>IRJDU
t:come to its	7HbG7H
t:comme suit :	DBENHd
t:commenc on {x}	ELmNM3
t:commencement {x} ⏎	AKcED@
t:como muy tarde	P8OZ8K
t:confirm that the	=NLNEa
t:consegna cialde :	LKEMBe
t:contract eindigt op	ML[VG=
t:contract end date	@IaHLC
t:contract ends on	MMQ?MT
t:contract price ¤	hF>GN>
t:contrat # #	HIIMBg
t:contrato vence el	NNbMO?
t:copia di cortesia	CNEOKe
t:corso dal {x}	JGcIHB
t:cost ¤ #	S=IZ7Q
t:could i have	cNNNG=
t:council tax #	mHCMN6
t:council tax ⏎	cJKON?
t:cover : from	LM3OOo
t:cover start :	LM:NJg
t:cover will stop	?MFNN^
t:credit to your	@FINHg
t:crouch {x} mrs	LLANMe
t:crown court on	JNCNaC
t:cs # date	AMGNKf
t:cs # ⏎	CMFNCh
t:cualquier entidad colaboradora	?JKKGa
t:cuenta de la	aZFJ@:
t:cuota # ¤	7>VRKd
t:current month :	@HEMMf
t:customer # #	BNMOOc
t:customer name :	MO@ONa
t:customer no .	^M>NKJ
t:d # ⏎	BFELFc
t:d . pringle	KM@NNd
t:d o b	FM5MJp
t:da pagare entro	oAGJU0
t:da versare entro	FBCI?b
t:dal {x} al	Q<Q=EW
t:dal {x} ⏎	25b<2Q
t:dan moet uw	@MCT.[
t:dank für ihre	TI?Ce;
t:das geld nicht	UGY;KM
t:das jahr #	cGFHK>
t:das wasser wird	EF?K?k
t:data di scadenza	6X_GGB
t:date : {x}	BDRF<Y
t:date amount ⏎	ofFLB"
t:date de la	INIOLa
t:date description charg	CDNMNb
t:date due :	qMINC-
t:date due date	VGCJ<O
t:date expiry date	TB=JDR
t:date flat garage	bHMOH@
t:date for payment	oDELF3
t:date limite de	aD;aJ:
t:date next payment	TB=JDR
t:date of birth	HM@MHm
t:date of commencement	BM3NIq
t:date of expiry	:ImIH8
t:date of inspection	MOEOMa
t:date of issue	bD8GBW
t:date of maturity	6LYLGO
t:date of registration	@M4MLq
t:date of service	FLBNLj
t:date of this	2IbBCL
t:date ref detail	CIINJe
t:date s :	9HZKBN
t:date without fine	aNGNHB
t:date {x} {x}	YI>MIP
t:date {x} ⏎	K4JEMY
t:date ⏎ {x}	sFaKC%
t:dated as of	IMBLLa
t:dated due amount	1LNONo
t:dated {x} .	QL<LBd
t:datum splatnosti :	XH@F@M
t:datum vystavení :	hKBIA:
t:datum {x} ⏎	VI_C;@
t:day . ⏎	TK9LNV
t:day for payment	DHAMAb
t:day new day	DIIL;k
t:day with us	9JWI8Z
t:day work :	HL4LFl
t:day {x} ⏎	5IDK1h
t:days . ⏎	SHbJGA
t:days of grace	cKGHH6
t:de # %	XL:MKZ
t:de # a	FH@MHf
t:de # h	GKFL>f
t:de # mois	DFa@CI
t:de # ¤	RU?P(Q
t:de # ⏎	a>BL<L
t:de afschrijv van	@TACGY
t:de chf #	gA:HC@
t:de compra :	@KaNFP
t:de emisión :	IMLOIa
t:de facturación :	EM?MKc
t:de la comunidad	aVEH>@
t:de la facture	FLGNMa
t:de la ley	EH9FCl
t:de nacht van	LLGMDc
t:de pago :	bW:GA@
t:de validité :	DKhJI9
t:de votre part	PGK_Z4
t:de week van	GLFM>k
t:de ¤ #	bO[90;
t:dear customer your	:KZOKL
t:dear member ⏎	@KZNLW
t:dear tenant ⏎	vLJNB*
t:decorrenza : {x}	:IhLE?
t:decorrenza {x} ⏎	=EaHAT
t:deduct from your	VlFNI1
t:del # al	4C&BZ]
t:del {x} .	/<LATW
t:del {x} al	]CRC+T
t:del {x} ⏎	T6I@CY
t:den betrag bis	JHHHBa
t:den betrag von	GhJML9
t:den eingang ihrer	HM@IMd
t:den ferien geht	GK?IEe
t:den zeitraum vom	aKINMC
t:deposit ¤ #	m@DK@:
t:der betrag wird	0aJLJN
t:der vertrag läuft	LOqHL1
t:derrama # #	ac6LF2
t:derrama para el	kDKHG6
t:des tilleul ⏎	BJMKaC
t:des troi vallé	HKFMJa
t:des {x} et	GMJNHb
t:desde el {x}	X:UB0V
t:desde {x} ⏎	?B[<BJ
t:detail debit credit	CIINJe
t:di # euro	b=<F8J
t:di # mesi	CFP;>a
t:di # ¤	QdBJG<
t:di {x} #	>KCLi:
t:di ¤ #	PU6B<a
t:die # ¤	RcCEA>
t:die zeit vom	LOAOOa
t:die zweite halbzeit	HMGJaB
t:die übrigen termine	HMGJaB
t:direct debit .	AU=J?_
t:direct debit of	;SHMMa
t:direct debit on	5aJJ=S
t:disregard the reminder	ANMOJa
t:dit bedrag uiterlijk	aNNLJD
t:dividend of #	=NMOIe
t:do not have	5M>GBl
t:do not want	MOKb=L
t:do {x} ⏎	HLKNJa
t:dob {x} ⏎	>BMI7i
t:doc no .	DNHOLb
t:doit nous parvenir	JI<[MO
t:domain renewal invoice	iFNMN:
t:don't charge card	bDJMKC
t:down . ⏎	<MMOMe
t:dr f .	CLLOKd
t:draw is on	<KCMZR
t:du # au	FMCKHe
t:du {x} .	=Y1G,f
t:du {x} au	ANNH6c
t:du {x} ⏎	85r8G9
t:due # ⏎	?IEK6f
t:due : #	RGBM]5
t:due : ¤	9T<K1j
t:due amount ⏎	O:DIFW
t:due by {x}	EMDOLd
t:due date :	_8%Dd6
t:due date amount	t>KLI/
t:due date flat	bHMOH@
t:due date of	5KBJ?n
t:due date {x}	":8GU~
t:due date ⏎	yG>LC'
t:due for renewal	<?[@AN
t:due in your	4EIN=o
t:due on :	jJBN@9
t:due on the	lJKON6
t:due on {x}	]JIN^=
t:due to be	?L5M8n
t:due to you	0B?J;v
t:due {x} .	4D?NDo
t:due {x} :	kNOPO6
t:due {x} paid	=MOOOd
t:due {x} {x}	AIJNLa
t:due {x} ⏎	P<.H^U
t:due ¤ #	^HAJ:K
t:due ⏎ {x}	vCCLG)
t:dura hasta el	BM^F@L
t:duración . el	C9XICP
t:durata . il	NMaLID
t:délivré le {x}	GKcLE>
t:dépense séc .	KIGNMa
t:día de pago	bJKMN=
t:dû # ¤	k:;KL9
t:e # #	aJBMIC
t:e f .	LGVL=R
t:each . ⏎	jNGLI8
t:each on these	eHLOM=
t:each payable by	cMOON>
t:effective date :	8IKJDb
t:effective {x} ⏎	GHhB?:
t:ein . ⏎	BHWL:a
t:ein weiter jahr	U?;XDU
t:einer frist von	;J[TE8
t:eingang ihrer kündigung	ON@INb
t:eingegangen . ⏎	DLKNFa
t:el banco el	Be?JGA
t:el importe ante	YLHD>N
t:el tejado sr	aHLLLA
t:el {x} .	VUDDe=
t:el {x} y	G[T<>O
t:el {x} ⏎	T5I1WT
t:emessa il scaduta	=LKONe
t:en cour jusqu'au	MLeHK;
t:en cualquier entidad	?JKKGa
t:en la app	[E7c3G
t:en la cuenta	V]?<0O
t:en la junta	=HBIaK
t:en met {x}	=:6^9l
t:en recepción o	RF@[<T
t:en su cuenta	OTN>5S
t:en tres pago	ZSLOK<
t:en troi fois	^5JKJJ
t:en une fois	Y]FJ>D
t:en vigor hasta	@JgID;
t:end date :	?JRIJQ
t:end of its	GNaNOC
t:end of the	ZGA_<M
t:end on {x}	9LdSC>
t:ending # on	aT3LGD
t:ending # ⏎	?cYLD>
t:ending in #	Da?ILI
t:ends on {x}	aB<QCM
t:ends {x} ⏎	d<HKFM
t:entidad colaboradora .	?JKKGa
t:entre el {x}	IGFNGa
t:entre le {x}	E?BJYS
t:entro il {x}	T1+?Ta
t:er bijna op	BAgMD;
t:er ist fällig	g8GLG?
t:er pago #	K[OOO9
t:er versement #	N@LNOV
t:erteilen . wir	EHKKLa
t:erteilt . bitte	j>IJC9
t:es el {x}	YF@Ha>
t:escrito hasta el	GI:T[J
t:est valable jusqu'au	GLjIV1
t:estimat tax ⏎	lFOOM7
t:et main d'œuvre	>EnF94
t:eur # by	eJCMEE
t:eur # ⏎	iU>F;6
t:eur ⏎ due	mLNOD9
t:euro # .	kG8DJ:
t:euro # ⏎	{9-E?.
t:euro . ⏎	>IS;XT
t:exces ¤ #	7JLOOi
t:exigible le montant	fKLLN<
t:expir soon .	NOH?^K
t:expiration date :	GKcLJ>
t:expiration date d'expiration	EJDLIa
t:expiry date :	EIbJIB
t:expiry date d'expiration	OOaONA
t:expiry date next	TB=JDR
t:f # #	H@XHGU
t:f # ⏎	FNBOMd
t:facture du {x}	VA<IC_
t:facture vers le	HJJMFc
t:facture ⏎ échéance	hC8NM;
t:factuur # #	L89KHc
t:faktura ⏎ datum	&IDGBz
t:fall due on	rF8J?6
t:fall to be	hNXMI4
t:fase # {x}	ELENHc
t:fattura # #	DKINLd
t:fattura # del	SI8NH]
t:fatura tarihi :	fC4F=A
t:fecha de cargo	]MAK?H
t:fecha de compra	:HcJ>L
t:fecha de emisión	]D<LBU
t:fecha de nacimiento	IMEMHe
t:fecha de vencimiento	VCbK>6
t:fecha límite de	S@[AEJ
t:fee for the	JaBNLF
t:fee letter of	aILNLC
t:fee of #	cKFIHA
t:fee ¤ #	<[QG>X
t:fees ¤ #	TbGKI)
t:fell due on	NM@LJ[
t:ferien geht es	GK?IEe
t:fermé du {x}	MM<NKj
t:festgesetzt # ¤	pCJLJ/
t:fibre # {x}	DMLOJa
t:fill in the	ENILd>
t:fin de validité	HKdLJ;
t:final date for	bIBK[:
t:fine if paid	dNJON=
t:fine of rs	iMCNE9
t:fine ¤ #	;ILLJf
t:fino al {x}	8W8@Gd
t:first aid certificate	GL^L>G
t:first day of	OIZL@L
t:first half ¤	V>MNKM
t:first installment ¤	gOPPO:
t:first of each	]=DNOR
t:first payment :	gENOM:
t:first payment due	M>NOLX
t:first payment on	cGOPN@
t:first ¤ #	[Y@MJD
t:fit bathroom ¤	gKOON:
t:flat # #	AM7NHk
t:flat garage total	bHMOH@
t:follow : ⏎	qELNJ1
t:for # #	eH_MH7
t:for # days	+ILJ@j
t:for # month	+:fP9T
t:for # on	@MFNaC
t:for # year	6J?IAm
t:for # ⏎	>J4J?n
t:for : callum	;K@MFm
t:for a fixed	JMjBF7
t:for a new	8L^D6W
t:for a year	>K[_B9
t:for another year	:F2d9g
t:for good on	bFLJ<F
t:for jury service	KN>NWN
t:for one year	8KhLI>
t:for payment :	cFDMAE
t:for payment by	CMNOKa
t:for the first	MJ7JXT
t:for the new	?H?K[X
t:for the next	;^A]<Q
t:for the period	8JJIBa
t:for the price	?L4KBp
t:for the spring	RJGNf8
t:for the winter	AM@NFd
t:for the year	ZACE4Z
t:for this month	QL?KI[
t:for three year	8HfECH
t:for twelve month	LMaKHE
t:for two year	:GqK?5
t:for you ?	CL=l9A
t:for you on	7J=L]W
t:for you to	YI5LZL
t:for you until	bL_IW+
t:for your book	YJLMi6
t:for {x} and	dHALP=
t:for {x} to	-H6MZ^
t:for ¤ #	/3"aMr
t:form back by	BLKaS@
t:fr # #	?@CJBl
t:fr . #	Oa.@3P
t:frai de #	4I@JDo
t:frau mag .	EI<LGh
t:frau ursina caduff	MLCMLa
t:free . ⏎	HM=M]P
t:free cancellation until	BG94]P
t:free of charge	?EYFUJ
t:fri {x} mon	GIJM6f
t:friday {x} .	8JBM@k
t:friday {x} monday	AMFMCj
t:friday {x} ⏎	fMFMMF
t:friend of the	:?[KEN
t:from # :	:?dF9M
t:from # am	7K?NGh
t:from # pm	BK=MP_
t:from # to	=H8KgC
t:from you by	bAPXX,
t:from you on	ZD?JFL
t:from your account	XV=JIF
t:from your bank	Dg>QF@
t:from your card	cC3GFN
t:from {x} #	JMlL76
t:from {x} .	gEA?=N
t:from {x} and	EK[J?Q
t:from {x} so	cMWME;
t:from {x} to	KBdEEF
t:from {x} until	9HOEWR
t:from {x} ⏎	]=aBF>
t:from ¤ #	#PLC6u
t:fund ¤ #	dABLDA
t:fällig am :	F3aI3S
t:fällig am {x}	a5DLGN
t:fällig werden :	Q^6E72
t:fälligkeit grundsteuer abfall	aIMMLC
t:fälligkeiten : ⏎	ci@L@'
t:für das jahr	i;DGJ=
t:g # #	>H^KGJ
t:gaat in op	FY7CC]
t:galette des rois	;GBHXV
t:garage total ⏎	bHMOH@
t:geb . {x}	@BIJ<j
t:geboren {x} ⏎	JK=OLj
t:gebühr # ¤	^;HYFN
t:geht es am	GK?IEe
t:gekündigt wird .	AEZF=P
t:geld nicht bis	aNGAND
t:geldig t m	GKK?HX
t:geldig tot en	JN>IJd
t:geldig van {x}	MNpJJ0
t:gesamt # ¤	cSJLK2
t:gesamtbetrag # ¤	BFFMMd
t:gesloten op {x}	LNGMEa
t:get it to	aMCCQ=
t:get one free	JN:NBh
t:get ¤ #	LBBI@a
t:gezin bakker omschrijv	;LMOMf
t:go out on	HD7N@e
t:goed om te	HJABCe
t:goes back to	?JFNFd
t:goes off on	3j9KED
t:goes out of	JfFMM7
t:goes out on	c71LJK
t:good up to	=BZJDP
t:grant to you	EOaLMC
t:grundsteuer abfall summe	aIMMLC
t:gst ¤ #	=JGOOe
t:guarantee on your	DLkNK7
t:guten tag frau	GL?KDg
t:guthaben # ¤	6AHKKi
t:guthaben von #	6IGKLj
t:gültig bis :	CJeLKC
t:gültig vom {x}	ILlJD5
t:h # #	_LbKI6
t:h # h	BLBLDb
t:h # ⏎	=K8@U_
t:h . ⏎	<K[Jc8
t:ha tempo fino	eDHLGB
t:haben sie am	FNENEc
t:haben wir am	@D]DGS
t:haben wir dir	EMHNJa
t:haftpflichtversicherung wird der	1MMONp
t:halbzeit . die	HMGJaB
t:half of the	]H?H2S
t:half price ⏎	BL@IJc
t:half year from	QK=MLY
t:half yearly charge	ADHNMh
t:half yearly in	DKNNNa
t:hanno tempo fino	/L:FFn
t:has been extend	GMeIG>
t:has been receiv	cLDa6<
t:has been renew	GKBJKa
t:has not been	mLAKC4
t:has to be	nD>]^"
t:hasta el {x}	N6?>ZX
t:hasta las #	<JmI@;
t:hasta {x} ⏎	;@WBQK
t:hausratversicherung ⏎ beginn	HM]J7O
t:have been payable	BNONLa
t:have it by	MI,UO]
t:have not receiv	>NMNId
t:have the money	LNAD<^
t:have the ¤	oMIIE4
t:have this by	fLHJW=
t:have to be	QM_YQ0
t:have to pay	TM:HCU
t:have your check	oNGJ81
t:have ¤ #	OKG@AY
t:hear from you	+BJ_aK
t:hemo recibido su	DJFMKb
t:het bedrag van	[6LNNM
t:hire charge ¤	~CJLG"
t:hire ¤ #	ZH=MDT
t:ho # #	GNcMJ?
t:hogar # #	GBCMNe
t:hold it until	SG4JRY
t:hold the date	iNKON8
t:höhe von #	P@GLGX
t:i # ¤	:@jEFC
t:i e .	U]ZHD4
t:ich bitte um	aMJGP>
t:id : #	GNEOLb
t:id : de	BF>N@c
t:if it is	bIMLCB
t:if it isn't	EKbA]>
t:if the money	hOEGD<
t:if we don't	@IXLa=
t:if we have	aLGI=G
t:if we haven't	WKaC?;
t:if you book	8LBG8o
t:if you can't	@OD=j:
t:if you do	EK<bDS
t:if you don't	?LOh4A
t:if you have	9L[>RW
t:if you haven't	9I<aMN
t:if you order	@M6E:n
t:if you sign	FOJJ>e
t:if you want	@Laa<:
t:if you'd like	YESNY:
t:if you'd rather	VNG_<@
t:if ¤ #	[A8@>U
t:ihn ab am	;aILKD
t:ihre anfrage vom	KNENGc
t:ihrem konto ab	?aOOOE
t:ihrem konto ein	=hBGI8
t:ihrer haftpflichtversicherung wird	1MMONp
t:il certificato medico	GINI>a
t:il cimitero chiude	HM@NDf
t:il contratto è	LMgAF>
t:il importo ⏎	9KLOMh
t:il scaduta il	=LKONe
t:il suo abbonamento	EDcB>F
t:il {x} .	,Q0=aZ
t:il {x} e	ECEI>h
t:il {x} ⏎	THN:aB
t:im monat .	K=ZITM
t:importe # ¤	Fa2FCN
t:importe : #	GUZI@I
t:importe fecha límite	FEaLIH
t:importo da pagare	gELON:
t:importo ¤ #	P_9IEE
t:importo ⏎ #	X7CH>N
t:in # payment	fDNOO;
t:in . ⏎	Z_?L8E
t:in a #	GNFOCf
t:in advance charge	DKNNNa
t:in by {x}	NH5ISR
t:in conto il	IbKMG?
t:in de app	EL@a;M
t:in de week	GLFM>k
t:in die zweite	HMGJaB
t:in drei teilen	NF@GJX
t:in force since	MN@OMc
t:in full by	fJ<I@D
t:in höhe von	W??KET
t:in one go	lE>L?:
t:in our hand	YLHZ<E
t:in the book	ULBLc;
t:in the draw	CNKOMa
t:in the hall	HMEN7m
t:in the office	HK@TYN
t:in the post	7JBKVd
t:in the shop	aL7HIR
t:in the week	4G]K9T
t:in three instalment	@KOOPa
t:in tre parti	P?EMEW
t:in twee delen	M:KNNX
t:in twee gelijke	I]II?O
t:in two part	SA>NJV
t:in writ by	<K4aOY
t:in your account	&B>HUq
t:in your area	KLGM>c
t:in your bank	0:9I5y
t:in your name	ALfL[9
t:in your road	CM:M]V
t:in your street	IODOJc
t:in ¤ #	KCdNLA
t:ingang {x} ⏎	JIaNIC
t:ingangsdatum {x} ⏎	C>nH@4
t:inicio : {x}	6GIK<]
t:inicio {x} ⏎	=FnI@3
t:inkomstenbelast # teruggaaf	1GMNNn
t:inscription . #	:NOPPf
t:inspection due :	ADnL.:
t:installment of ¤	fIENOC
t:installment ¤ #	h;HNLI
t:instalment # of	J@?KIZ
t:instalment # ¤	c]OOO-
t:instalment : {x}	oJOOO2
t:instalment are due	gIKNF>
t:instalment of chf	cMOON>
t:instalment of ¤	C5HMMf
t:instalment will be	/TEMHi
t:instalment ⏎ #	o@AJJ3
t:instead of {x}	YJ9LEa
t:int . #	BHCMJj
t:into your account	0DDLac
t:inv # ⏎	[EBK?K
t:inv no :	CLFLFg
t:invoice # #	;MGNFk
t:invoice # due	6LMNEj
t:invoice # of	FMLOOa
t:invoice # ⏎	UC?I:Q
t:invoice no .	5LDMMz
t:invoice no :	3MKNFv
t:invoice number #	pMIML2
t:invoice number :	aNLONA
t:invoice ⏎ date	?NJNIg
t:invoice ⏎ due	~JFM?"
t:ip # server	CIKMOb
t:is book for	OC.JRZ
t:is clos on	9K;N:p
t:is due by	BaRH]*
t:is due for	9DZI=N
t:is due on	R:.K^N
t:is due to	1HeI>P
t:is enclos .	cJ=NHW
t:is fixed for	FN<N_K
t:is for one	;KcMLB
t:is free for	9M:M6p
t:is gesloten op	LLFNFc
t:is good for	@NkKE5
t:is good until	@LdMHB
t:is held until	VJ3LJW
t:is made on	ZL<MKV
t:is not a	=J<I8l
t:is now due	dLJOKA
t:is on its	=ICL<k
t:is on the	UL<N_H
t:is on {x}	DI>IAe
t:is over on	J6_JBK
t:is paid by	kL>LL<
t:is paid in	hMINL9
t:is payable on	DKDNIa
t:is ready .	5aFMbA
t:is to be	~E.H2,
t:is up on	%?mF7C
t:is your to	XN]ID?
t:is your until	<NlKG6
t:is ¤ #	cH%?'M
t:issu : {x}	]I<LSA
t:issu {x} ⏎	iBLH9F
t:issue date :	BMDNJh
t:issue date expiry	TB=JDR
t:issue date {x}	bJUNF@
t:ist am {x}	4JX@La
t:ist bei uns	GNFJFa
t:ist bis zum	FNBDaG
t:ist fällig am	l7ALC:
t:ist vom {x}	JMENGd
t:it . ⏎	DE5J2o
t:it back by	IL@CVX
t:it by {x}	@I?KSc
t:it can be	9LfI5I
t:it ends on	GImQB2
t:it has to	UNIE6W
t:it in the	ZK?EPD
t:it in your	0LEJ>p
t:it must be	IN7KaU
t:it no later	_L99a6
t:it off by	P;GHYV
t:it on {x}	:L^K9]
t:it out by	VL?F:X
t:it reach us	kNHF::
t:it runs out	DMeNM?
t:it stop on	8MaJMN
t:it to me	jOFJ8<
t:it to the	AJ8KCk
t:it to us	KM@@i1
t:it to your	W?BNGR
t:it up by	mM8I9@
t:it was due	6MFNFj
t:it will be	2ARH;]
t:its end on	FLqML3
t:its mot runs	NOeON;
t:jaar tot en	LLWD?S
t:je # ¤	aYHML9
t:jeweil # ¤	SaEMH:
t:jeweil per lastschrift	>dILK?
t:john smith ⏎	ANDNJd
t:jury service on	LOBOCh
t:jusqu'au {x} ⏎	YAPF:P
t:k # ⏎	<IAN>k
t:kan tot en	BM3Yc4
t:keer ¤ #	cYEJJ6
t:kindly let us	aLAHQ9
t:kl # ⏎	@L^LFG
t:konto ab :	?aOOOE
t:kraftfahrtversicherung {x} rechnungszeitraum	gEEJG=
t:kristof vanmechelen ⏎	GMIMKa
t:ksh # ⏎	ZE5B8X
t:kundennummer # #	BIGIGb
t:kyle renshaw born	LJ?MHf
t:können sie bis	:NS5d4
t:l # #	JNCNLb
t:la cuenta de	aZFJ@:
t:la ley #	FH8FGl
t:la preghiamo di	jIFD<;
t:la prova di	AXcJF:
t:la période du	ILMOLa
t:laat het ons	DHU]H7
t:las # :	;I]BKQ
t:last date for	[FVKc.
t:last date without	cNFMF@
t:last day :	3JPF?Z
t:last day for	Z<JBMK
t:last day of	(FaB3P
t:last day to	EC2Yo5
t:last day with	=MPK<_
t:last day work	HL4LFl
t:last service :	@LWLAS
t:last time on	YL^KE?
t:lastschrift {x} {x}	>bJLLA
t:lastschriftmandat erteilen .	EHKKLa
t:later than #	LF=i?<
t:later than {x}	=HCLMi
t:laufzeit # monate	=XYZB6
t:le : {x}	-]c;9C
t:le montant ⏎	fKLLN<
t:le {x} #	:^dLE8
t:le {x} et	YX;GNH
t:le {x} ⏎	J1Sa<U
t:lease : {x}	JH;LEj
t:lease begin on	JMaLEC
t:lease ends on	MN_NM?
t:lease expir on	MOdJ[3
t:lease is up	>LOMIU
t:leav us on	8G@GDk
t:leav your account	lY>JJ*
t:leav your bank	eNBFa4
t:leave your account	NW@DHP
t:left : #	CNhLD7
t:left on your	U[PNH=
t:leistung zeitraum netto	DJaFBD
t:let me have	MNIHa4
t:let me know	?N<JaF
t:let us have	hH6?U(
t:let us know	7JQaJL
t:letter of {x}	ZJ>MKN
t:lieu de #	=eDIKB
t:liever niet ?	9HXe86
t:limite de paiement	gEGHL=
t:limpieza parqu serenazgo	L^GFD8
t:line . ⏎	JMGOLa
t:lodg with the	MF?LPZ
t:look after your	DIHL?^
t:look at your	?K?N;o
t:look for it	QGEL<]
t:look forward to	SNGKaA
t:look out for	L>9I1d
t:loonstrook periode #	KO<LMf
t:loopt af op	F/fHAF
t:loopt t m	@GS8BV
t:lr # kxd	>KaL>P
t:luis ortega ⏎	KNJOHa
t:läuft bis zum	LOfEL;
t:límite de pago	S?>EGS
t:líquido # ¤	<CJLMf
t:líquido a percibir	BFKNMb
t:m # ⏎	MEDMEa
t:m . et	<FEMLc
t:m . on	UFdI;?
t:m . ⏎	DLDVb?
t:m n .	Q@LJFX
t:m {x} ⏎	F@X@<U
t:maak het bedrag	eGGKG:
t:me have it	FOJJe5
t:me know by	?N<JaF
t:member # #	JMBMIc
t:member since {x}	INaLIB
t:membership has been	>KQGLX
t:merci de nous	XL>XT<
t:mese . ⏎	JG;J@i
t:mesi . ⏎	JE@HPa
t:met {x} .	C=BZEb
t:meter # #	KOHOMa
t:mijnheer kristof vanmechelen	GMIMKa
t:minimum payment ¤	E8KIEa
t:minut of the	IOMOAc
t:mit einer frist	;J[TE8
t:mo {x} do	GLJNJc
t:mois . ⏎	D?/]>f
t:mois de décembre	EIALAi
t:monat . wir	=FEH[]
t:monsieur ⏎ votre	IGfJH?
t:montant # ¤	Ha>FFE
t:montant : #	G=@IJg
t:month . the	=KWKa6
t:month . ⏎	IA.B:p
t:month commenc {x}	AMjNM8
t:month ¤ #	lEELH=
t:monthly service fee	>HEMMd
t:more due on	kJLON7
t:mot runs out	LNmOL4
t:mr and mrs	FFEKGa
t:mr b .	=J@MDi
t:mr t .	KJLNBf
t:mrs a .	NM<NLf
t:mrs d .	aG@NNJ
t:mrs p .	LJGMJa
t:ms r .	MM?ONb
t:mump röteln #	FMAMEg
t:muss bis zum	TN>aC@
t:must be in	vM@BB+
t:must be lodg	CM[J^3
t:must be paid	aK=K@J
t:must be receiv	^J=BVB
t:must be with	GG5TB^
t:must have left	7MjB4F
t:must have your	SL?]X6
t:must pay the	DNHLGa
t:must reach the	6CHaWH
t:must reach us	NG;AQY
t:must tell us	GN:WWB
t:mutuelle des troi	HKFMJa
t:muy tarde el	B=Pa8N
t:más tardar el	b<6THC
t:n # #	BKIHAd
t:n # ⏎	aBRG8H
t:n . #	G?SKEa
t:n . osei	YE>JKJ
t:n º #	/:MJGm
t:nach den ferien	AI9F;m
t:nachzahlung # ¤	j7<HCQ
t:nata il {x}	KJ=N9o
t:nato il {x}	JL=M>i
t:need it by	lNBG8A
t:need to be	@KgC[-
t:need to know	ELa^>A
t:need to pay	MJ=ID[
t:net # days	gLGMH:
t:net # ⏎	mBSJ;5
t:net pay #	*;^LFh
t:netto # ⏎	7:JICl
t:netto ¤ #	=<ALNh
t:netto ⏎ #	DJaFBD
t:new balance ¤	qMOKJ0
t:new day ⏎	GLJM<i
t:new york ny	eCNOM<
t:next bill date	ZFdKG6
t:next check up	8D:KcN
t:next inspection due	:BiDA/
t:next meter read	CHIN<g
t:next payment due	RY:ICM
t:next scan is	3GELTZ
t:next schedul read	;@@GBl
t:nicht . ⏎	EL=IWU
t:nicht bis zum	TN@_I?
t:nicht tun .	@c<X?A
t:night from ¤	DKKNIf
t:no # #	<LIM@k
t:no . #	KDhCCL
t:no . :	<MGMJj
t:no : #	6K9J<z
t:no cs #	CMJNMa
t:no earlier than	:MaA4[
t:no hard feeling	9J=jV7
t:no later than	ZACaQ>
t:no longer be	@MTMHR
t:noch bis zum	AHa?1T
t:noch bis {x}	DK=L?n
t:non disclosure agreement	JOFKMb
t:non oltre il	TCGW;Q
t:noon on {x}	VNCY<X
t:normally ¤ #	FOGNKa
t:not a bill	FJ?MDd
t:not for you	GL<q3=
t:not have to	5M>GBl
t:not later than	PET9XI
t:not paid by	UL>LJQ
t:not receiv it	>NMNId
t:noth to pay	4GDM?q
t:notice . ⏎	Pa:H6R
t:notice date :	KNHJKd
t:nous au plus	7L2fOH
t:nous avant le	7K8]U:
t:nous avon bien	CIHJBe
t:nous faire parvenir	aKKHFC
t:nous vous remercion	ZLEEa<
t:now ¤ #	MB[Gb9
t:nr . #	(=ZENY
t:number # #	dIOHEB
t:number # ⏎	_FUK<H
t:number . ⏎	;NDNLi
t:number ending #	ALLOIb
t:nur # ¤	AH6GBi
t:nur noch bis	@K^?7R
t:nur vom {x}	MOFOLa
t:nº # #	?BHNMf
t:né le {x}	=KRLD[
t:née le {x}	?FNJD[
t:o # #	[L9K@T
t:o . box	HL=JIe
t:o b .	FM5MJp
t:o por transferencia	aG@EGU
t:of # %	TKRJ:Q
t:of # :	aI9MBN
t:of # is	VL9MIT
t:of # minut	9H>MEl
t:of # month	GMdML@
t:of # on	8b:NLP
t:of # was	FCIONd
t:of # will	TE;NEa
t:of # ¤	V<CNNQ
t:of # ⏎	q?ID/?
t:of birth :	INBNIf
t:of chf #	cMOON>
t:of each month	>_<LHS
t:of eur #	bNLMGC
t:of expiration date	EJDLIa
t:of expiry :	MNdON<
t:of expiry date	HKkMA6
t:of inspection :	MOEOMa
t:of issue {x}	QDbIBJ
t:of r #	aX?K@E
t:of rs #	MDMK>Z
t:of rs .	RV;I]A
t:of the month	bACCBJ
t:of the old	JNcN=F
t:of the season	<MDUC_
t:of your account	PgAKJ1
t:of {x} and	YM=NJR
t:of {x} to	aLcON8
t:of ¤ #	SRFG?V
t:off if paid	>KJLLc
t:off on {x}	>FAK>n
t:off when you	JNBOOa
t:off your card	KW4D>Y
t:offic are clos	CNFNIe
t:office by friday	dNH?2Z
t:office of the	=L>L=n
t:om te weten	HJEACd
t:omschrijv vervaldatum voldaan	;LMOMf
t:on : {x}	GJ?I(k
t:on account for	iLMNJ<
t:on account ¤	aENNIF
t:on file :	=EDMKc
t:on its way	4]BL=c
t:on or about	@IBM>n
t:on or after	(WCE>q
t:on or before	^>LZHB
t:on or just	QO?HES
t:on our account	cLMNL>
t:on sale until	KNDLEa
t:on the back	^C@K?K
t:on the day	RFAL>Y
t:on the first	r8<JA5
t:on the last	0RMKFa
t:on the register	8MaMWM
t:on the van	OM@L[L
t:on these date	eHLOM=
t:on your account	>;gJ@I
t:on your bill	UZCOM?
t:on your card	35aH;d
t:on {x} .	H7QOWR
t:on {x} :	BHTL@a
t:on {x} ;	L=0?V]
t:on {x} and	QTTH*V
t:on {x} at	?FWHPV
t:on {x} for	OK5a;W
t:on {x} or	BLHJKe
t:on {x} so	ZI]I3C
t:on {x} to	DBnNG6
t:on {x} with	5IaLCG
t:on {x} {x}	SV:L>W
t:on {x} ⏎	C[_9U?
t:on ⏎ #	*>NKCl
t:one line .	JMGOLa
t:op onze reken	_F<E@R
t:op uw reken	@D^LDJ
t:op {x} .	X8-8hM
t:op {x} {x}	YB@M<X
t:op {x} ⏎	[BJ8TG
t:open balance #	:KJMEm
t:open balance ¤	9HKOOh
t:open {x} ⏎	ZHUET?
t:open ¤ #	aGDKBE
t:opzeggen kan tot	HJ8g4J
t:or after {x}	FNYK;a
t:or before {x}	OB1=5d
t:or just after	QO?HES
t:order # #	GKGNGb
t:ore # del	<CiABB
t:ore # ⏎	<EJD/h
t:other ¤ #	hAING?
t:our account by	fKEEC>
t:our hand by	RMJ[>K
t:our record show	QLbLY:
t:our ref :	AMGNKe
t:our ¤ #	S>=MMV
t:out . ⏎	DL?LSa
t:out of date	DLoNH1
t:out of service	LO=NLa
t:out of the	2HLEm6
t:out of use	8E4HCr
t:out of your	Qg2GE?
t:out paid in	CEOPOa
t:overzicht gezin bakker	;LMOMf
t:owe you ¤	4KHMIl
t:owe ¤ #	fCFHEB
t:owe ⏎ service	@LXMEN
t:owing ¤ #	Y9HH^*
t:p . a	>E]CDK
t:p m .	TA9eXA
t:p o .	HL=JIe
t:p s .	@FHM@i
t:pagabile fino al	lJ9BB6
t:pagar # ¤	Sa@EG=
t:pagar ante del	WHDK9]
t:pagar ¤ #	Va:IH4
t:pagare entro ⏎	gELON:
t:page # of	QD"H<g
t:pago # ¤	K[OOO9
t:pago de ¤	e<JOJD
t:paid . ⏎	aL;KY=
t:paid by :	bOJON=
t:paid by card	:=HJDl
t:paid by the	/NFNJr
t:paid by {x}	]GWH@D
t:paid for by	LNEM>a
t:paid in balance	CEOPOa
t:paid in full	BHhJBD
t:paid into your	?HINMd
t:paid no later	cNKJI@
t:paid on or	aNIJKE
t:paid out paid	CEOPOa
t:paid to you	/K7JEy
t:paid up to	=NmIG5
t:paid with thank	BNKOKb
t:paid ¤ #	#?QH9y
t:paid ⏎ #	M?DKIW
t:paid ⏎ balance	vMOPN+
t:par carte le	?H6H=h
t:par mois .	C=2Q9q
t:para el ascensor	dINKJ;
t:para el tejado	aHLLLA
t:parent portal .	bDJMKC
t:parqu serenazgo total	L^GFD8
t:part and labour	;LYHDO
t:part due date	bHMOH@
t:part eur #	aLDNHJ
t:part {x} ⏎	W@9GBR
t:parvenir pour le	YGIM7U
t:pass on to	AMFOCg
t:pax s ⏎	JOLOHa
t:pay # ⏎	-;^MGe
t:pay : ¤	tAOOG/
t:pay as follow	nFLNK3
t:pay at the	iOMMD9
t:pay by :	iDFMa2
t:pay by {x}	AIHKcL
t:pay it by	eI[NK:
t:pay no later	lKLEJ8
t:pay on or	bHGMLC
t:pay period :	FNFONa
t:pay period {x}	9J>MJm
t:pay the first	QaOON<
t:pay this amount	hHBLE<
t:pay this by	cNMNO>
t:pay within #	=HdMGY
t:pay your premium	[MeOJ6
t:pay ¤ #	cI>H=K
t:payable au plus	jMJFI8
t:payable by you	qJKNC/
t:payable by {x}	:H^ND]
t:payable in two	iKLOK9
t:payable to you	0J@MDr
t:payable ¤ #	]9CMBQ
t:payer # ¤	ZO;HFM
t:payer pour le	T@EIXM
t:payment . ⏎	aGEMLE
t:payment : {x}	@IGOEd
t:payment : ¤	l@NON7
t:payment date :	4IMNNn
t:payment due :	G3@KA_
t:payment due date	P3DKBW
t:payment due {x}	{>HKD1
t:payment due ¤	mKPPO3
t:payment is due	KbFNG6
t:payment must reach	DIG55h
t:payment of #	aGLNJB
t:payment of ¤	>YBFFa
t:payment on account	p9KLE7
t:payment on {x}	LCDMCa
t:payment to you	.CFKEs
t:payment will be	5]BMBa
t:payment ¤ #	Ce>F;P
t:penalty charge notice	JLIKKa
t:penalty of ¤	bLGLKA
t:penalty ¤ #	nIKMG7
t:pendiente # ¤	fBGHA@
t:per lastschrift {x}	>bJLLA
t:per maand .	?TXTIJ
t:period : {x}	?I[H?N
t:period from {x}	MNjNM7
t:period {x} to	T@aFGD
t:period {x} {x}	Y@8LJW
t:periodo de facturación	EM?MKc
t:periodo facturado :	=MKNNe
t:periodo in corso	G?VNEP
t:periodo voluntario :	aL=LKF
t:pièc et main	>EnF94
t:plan ¤ #	H_=ZCD
t:plazo de pago	fHDL^4
t:plazo hasta el	mJ@H?2
t:please bring the	[MJM_6
t:please disregard the	@NOOJa
t:please ignore the	9MEMAi
t:please let us	kNEQ;@
t:please pay :	dJONN@
t:please pay as	nFLNK3
t:please pay by	bEKJV9
t:please pay the	n^MNH1
t:please pay within	6JfOM_
t:please pay your	hJdOG/
t:please return the	WNJIW@
t:please send us	dLMIIE
t:plot # b	@K;KFl
t:plus tard .	KJDMFd
t:plus tard le	Q?HTNO
t:pm on {x}	;J=Y=d
t:policy effective date	EM2LLo
t:policy hp #	JJ;KLa
t:policy no .	9KDMLh
t:policy period :	LLaIIC
t:policy period {x}	YMtKM+
t:policy renew on	T@FXGW
t:policy start date	HOaNGA
t:policy will be	XJ:FKa
t:por # ¤	=I;gAH
t:por su banco	_N?C>G
t:por ¤ #	>ZIMLN
t:portal . we	bDJMKC
t:pos leistung zeitraum	DJaFBD
t:post detail amount	IMLOIa
t:post to you	AL[L9V
t:pour le {x}	Y@<Da?
t:pour un an	CRaM>K
t:precio garantizado hasta	CLRB=U
t:premie ¤ #	=GTaHM
t:premium of ¤	^9HNNM
t:premium ¤ #	VaZDB6
t:prend fin le	>EfHBC
t:present cover runs	LNeOO;
t:prestation période montant	BJMONa
t:previou balance ¤	6DNMKl
t:price of #	BMBKCb
t:price of one	CMAMCe
t:price ¤ #	eA_YI1
t:prima . ⏎	LK=KDh
t:prima rata #	G8GKK^
t:prise d'effet :	>IcL@C
t:prochaine facture vers	HJJMFc
t:promoción válida del	KN@MMc
t:property tax ⏎	nMJMI3
t:prossima consegna cialde	LKEMBe
t:prot . #	GMEOLd
t:période : du	GW@MKU
t:période du {x}	JK>OLj
t:période montant ⏎	BJMONa
t:póliza hogar #	EA9MMm
t:quarterly tax ⏎	lJNNJ4
t:que vous avez	?E@F<h
t:quota ¤ #	9AXIHa
t:r # #	kC<C1D
t:r # ⏎	QL;E8a
t:r . adeyemi	4mHIJ4
t:r . ⏎	4M>OFs
t:r l .	CKFNKc
t:rata # euro	I;ILJ]
t:rata entro il	dJKKC@
t:rata fr .	ObFMH7
t:rata scadenza importo	a7DH=D
t:rata scaduta il	?FHNIe
t:rata ¤ #	eMNIG?
t:rate # ¤	aILLM?
t:rate of #	<KMNH^
t:rate on your	7JdNKD
t:rate ¤ #	<<LJIg
t:reach the secretary	?G?Ua@
t:reach us .	hKBHE=
t:reach us no	dNF@X7
t:reach us on	=J?HBl
t:reach you by	/H4@8v
t:read date ⏎	AGEHHb
t:receipt no :	HMGOHd
t:receiv it by	>NMNId
t:receiv your payment	=MPPPd
t:recepción o por	RF@[<T
t:rechnung # #	5A<KFr
t:rechnung # vom	<HGNJe
t:rechnung nr .	ZJ9LFO
t:rechnung vom {x}	O;:IB^
t:rechnung ⏎ fällig	q74KC1
t:rechnungsdatum {x} ⏎	Na:E;P
t:rechnungszeitraum : {x}	R><F>Y
t:recibo de #	M<IJKa
t:record show that	HNaNHC
t:ref detail debit	CIINJe
t:refund ¤ #	ECGG<d
t:registrato il {x}	CIfLB?
t:relevé arthur zélie	HMDMKb
t:remain balance ¤	fNOPO=
t:remain ¤ #	WG]M?3
t:remind you that	QMdKG:
t:renew automatically on	G>V@LV
t:renew for a	DOCaFH
t:renew on {x}	KI9eU7
t:renewal date :	AAaCJC
t:renewal invoice ⏎	iFNMN:
t:rent for the	eE9I9E
t:rent this plot	FOCNLb
t:rent ¤ #	cABHDC
t:result will be	HJDOIe
t:return the slip	ZN^BF:
t:return this slip	NK9^S:
t:return to you	8ICM<l
t:reward card statement	MKDNOa
t:rm # ⏎	RK:LCc
t:roll over for	@JCLMc
t:room # ⏎	BG:L[N
t:rs # .	]HEL?H
t:rs # is	hNINJ9
t:rs # ⏎	a@4G1R
t:rs . #	gJ%DS=
t:rue des tanneur	DKUL@a
t:runs from {x}	aE:HPT
t:runs out on	KFgAK>
t:runs {x} to	ZI8NLb
t:régler avant le	aG:D6N
t:régler pour le	UFMLY@
t:résiliation avant le	EL@bG?
t:röteln # :	FMAMEg
t:s # #	<M;LJk
t:s # ⏎	dR695M
t:s : {x}	BLoMH/
t:s a .	=CQLE_
t:s ¤ #	X6KGVL
t:s ⏎ #	g[?A:*
t:s ⏎ date	HNIJAe
t:said no .	iFPKD6
t:saldo ¤ #	fBAEIA
t:samen ¤ #	c::DFI
t:sauf si vous	HLAaHG
t:sc # ⏎	>LPMJV
t:scadenza importo ⏎	a2CF;J
t:scadenza {x} ⏎	T64HVX
t:scaduta il importo	6JJOLm
t:scan is on	3GELTZ
t:schedul read date	<FCHGh
t:schedule of payment	dCMMI>
t:schedule ⏎ period	LM3OOo
t:school fees ⏎	bGOON@
t:school office by	cOJJFA
t:schuldenaar mijnheer kristof	GMIMKa
t:se acaba el	^CYJE4
t:se cargará en	[PEG@D
t:se ha renovado	cK@9]7
t:se renouvelle le	IJaHK>
t:se termine le	;>i><E
t:se tiendra le	IG@MI^
t:second half ¤	JHJN^@
t:second payment of	bNOPN?
t:second payment on	aEMNKC
t:seconda rata #	J?HLKa
t:see it by	NJCK9_
t:see the one	JMGOLa
t:see you on	4KAM7o
t:sehr geehrte frau	<YSB8Q
t:sehr geehrter herr	@HX@TP
t:seit # .	?LQC9c
t:seit {x} ⏎	BGaDAH
t:send it back	9KbD<T
t:send us a	9M=Zd9
t:sent to your	CMEN@g
t:sepa lastschriftmandat erteilen	EHKKLa
t:sera prélevée le	IeIMM:
t:serenazgo total s	L^GFD8
t:server # #	CIKMOb
t:service charge for	hIAMH=
t:service charge ⏎	DKNNNa
t:service date :	;K^D=K
t:service date s	6H]JAJ
t:service from {x}	IO8OLl
t:service period :	KN9MKf
t:service ⏎ done	LNHOLa
t:shall be credit	>GGNHf
t:shall commence on	CM;HLj
t:share ¤ #	aJGNJC
t:should arrive by	RGCK=Z
t:should be in	NLGK4a
t:should be with	ML=HQX
t:shut at #	aMFMAD
t:si vous le	@J=O@a
t:sich um #	BK>cHE
t:sie # ¤	nS<AF4
t:sie bis zum	BE@WZL
t:sie bitte bis	9LT[OF
t:sie haben bis	[K=@>W
t:sie haben zu	h9ILH>
t:sie so aus	BGLMMa
t:sie spätesten am	JG=?Ra
t:sie uns bis	CL7Kf5
t:sie uns den	HMFCc>
t:sign on {x}	UJ@IGV
t:sign up by	=K?C5n
t:since {x} .	KJ[J]8
t:since {x} ⏎	=KIKBa
t:slip with ¤	jMHM9B
t:so aus :	BGLMMa
t:so that it	dLEJR=
t:so ¤ #	f@EKEB
t:soc . mutuelle	KIGNMa
t:socio # ⏎	7<:BIs
t:solde # ¤	dD@GKE
t:somme avant le	bMGJHC
t:son terme le	GJfJI<
t:sort it by	eMJKB;
t:spend ¤ #	=JAM?k
t:spätesten am {x}	<I?MTa
t:sr . almansa	aHLLLA
t:st half paid	BAIMFg
t:st half ¤	Q^KMK3
t:start : {x}	9^ECBY
t:start again on	Z=HM6Q
t:start on {x}	<JaMOF
t:start {x} ⏎	>?VD@S
t:statement date :	FK@MHf
t:statement date due	[HCK=I
t:statement of account	BK<MHl
t:statement period {x}	IO>MNh
t:statement will be	CFANIh
t:statement ⏎ this	HN@OMe
t:statu ⏎ #	d=GIGA
t:stellplatz vertrag geschlossen	LNhIF7
t:steuernummer # #	BMFNMf
t:stop at midnight	<MMKMY
t:su cuenta el	aBGFBM
t:subscription renew on	8g<_I6
t:suit : ⏎	DBENHd
t:sum ¤ #	GBDMJa
t:summe # ¤	uAIKL/
t:summon to appear	CODN>g
t:supply and fit	gLOON;
t:sur votre compte	EQ@>UW
t:számla kelte :	o=,A.5
t:séanc : #	bG@NLC
t:séc . soc	KIGNMa
t:séjour du {x}	ONBOOa
t:t # ⏎	1BJIcM
t:t m {x}	>=IZ5]
t:take place on	3H@N@s
t:take ¤ #	?l9GH?
t:taken from your	HeAMKF
t:taken off your	^ZEFW<
t:tard . ⏎	KJDMFd
t:tard le {x}	]G:>;g
t:tardar el {x}	NJBa?U
t:tax invoice #	ANNONa
t:tax invoice ⏎	)MFM@{
t:tax year to	FM6NKj
t:tax ¤ #	AFKNKb
t:tax ⏎ #	qHMNJ/
t:tax ⏎ first	dLOON<
t:tax ⏎ if	lNJMI5
t:tax ⏎ payment	lFOOM7
t:tb # #	BIINNc
t:te betalen op	lGJKN4
t:te betalen ¤	eUHJL2
t:te storten voor	eG@L<I
t:teilen sie uns	@NQHZA
t:tejado sr .	aHLLLA
t:tell the office	8JFT:e
t:tell us before	JNFGaA
t:tell us by	;I<kH<
t:tempo fino a	]G8B?V
t:tempo fino al	]C>FBQ
t:ten laatste op	H9M[WC
t:ten work days	5N=KKl
t:term # :	@NBOJh
t:term # month	AIgGLA
t:term # {x}	BM4NJn
t:term : #	d@QG9D
t:term : due	rF=M97
t:term : ¤	vMNON*
t:term are #	gMGOL7
t:term begin :	FL5LHl
t:term begin on	DMHN?a
t:term date {x}	EO?MKe
t:term of this	ELANNd
t:term {x} to	?MUMCQ
t:term ¤ #	aAJK3M
t:term ⏎ the	BLGGJa
t:termijnen van ¤	FfFKF9
t:termine di pagamento	cD:G>L
t:termine ⏎ elterncafé	FKHLbB
t:teruggaaf aan m	1GMNNn
t:than {x} .	=KCMMf
t:thank for choos	kEBOM9
t:thank for the	?NMNLe
t:thank for your	=LEN]U
t:thank you !	CIJN?g
t:thank you .	SL7LQU
t:thank you ⏎	NIDG;Z
t:that is by	RJ2DbB
t:that was due	[N@OJN
t:that we have	VNGJ[2
t:that ¤ #	eEFKCC
t:the # st	mF@MJ8
t:the # th	V]3G5L
t:the agreement is	BN=LKi
t:the agreement you	MI@NMa
t:the amount due	gOGOM;
t:the annual meet	BNMN9j
t:the balance of	aGFNLG
t:the bank holiday	QF=LE[
t:the book for	>NIOi;
t:the card ending	3n>HJ6
t:the card on	5Y<JLV
t:the card you	9I0J@r
t:the close of	fKQJ>;
t:the co op	ULCM?S
t:the date of	[K_LG>
t:the day before	i[=K;:
t:the desk by	AHaXCG
t:the direct debit	7YDGHV
t:the due date	EKBJ?b
t:the end of	YDVa7A
t:the first of	oQ>KF7
t:the first ¤	g[DMJ4
t:the form by	aMGCFI
t:the full amount	jNHLI9
t:the gate on	>KOMAb
t:the keys on	>HeL9E
t:the last day	6JbF[@
t:the last time	YL^KE?
t:the lease begin	JMaLEC
t:the lease term	6J]GJL
t:the lift is	FOEONa
t:the lot .	]NJM;U
t:the money by	VLBE:W
t:the new amount	79KNNn
t:the new rate	>aEOKK
t:the next one	LZ?MAS
t:the next ¤	WaCLK6
t:the night of	]I=G<O
t:the office clos	hL?K@;
t:the one line	JMGOLa
t:the other ¤	iAINH=
t:the payment of	)cFNA^
t:the period :	EN=NLi
t:the price of	:H,JAy
t:the remain ¤	hKMNA=
t:the reminder dated	<NNOJe
t:the road is	RK9MJc
t:the salt road	F@>J_K
t:the school office	hNGIE;
t:the season on	=LRCEW
t:the secretary by	;F=Se>
t:the term of	>LaMKE
t:the treasurer by	kNAK=9
t:the week of	0G]K<W
t:the year #	kJFNK9
t:the year ending	5GXKDR
t:the year to	WK7J>c
t:the ¤ #	OC.A<d
t:then ¤ #	Y:HMJU
t:there is no	RJKJ<Z
t:there is noth	>G>OCl
t:there will be	@KCM<k
t:these date :	eHLOM=
t:this agreement is	IMCMLa
t:this contract ends	ONmGO7
t:this letter .	QM?Ha?
t:this plot since	FOCNLb
t:this visa expir	LLbNN;
t:this year .	iB7IAG
t:this year's cover	aI3EHe
t:three installment of	kMNOO5
t:three part :	?EENLd
t:three year .	9GXFGW
t:three year and	CHbLIA
t:thu # #	GOHO?h
t:ticket for the	PL]J7M
t:tien hasta el	?L[^@1
t:tiene hasta el	aI9];J
t:time . ⏎	WJTG2_
t:time up to	^MBSR<
t:tip : de	MKCMIa
t:to # %	CJ6NCn
t:to # :	9BmK6@
t:to # am	@M?NBn
t:to # clos	:NHM_M
t:to # pm	?N]IXE
t:to # ⏎	2:8FkB
t:to an end	7GZHAO
t:to be clear	fMJNF:
t:to be given	dK=H]0
t:to be hand	KHBGaD
t:to be here	dOENC?
t:to be in	fK;ZB;
t:to be lodg	VI>JVB
t:to be on	cNCMU:
t:to be paid	lF=E<?
t:to be settl	uJ:K9,
t:to be with	RK6[Z6
t:to do :	Ga@NJK
t:to end on	;JXIHO
t:to have effect	DMdLC?
t:to have it	tMJK@,
t:to hold the	hMIOM:
t:to its end	IMqNM0
t:to keep the	WKXJ@O
t:to keep your	a>OY5F
t:to make your	CJBMFf
t:to me by	YI?U@Q
t:to pay .	hEGM=@
t:to pay :	v=@NB/
t:to pay by	>cGG@R
t:to pay in	a]IMK7
t:to pay it	W<ELAa
t:to pay the	DI=I<b
t:to pay you	'MFMHx
t:to pay ¤	oR<G<6
t:to reach the	bNAJT=
t:to reach us	bH?9]1
t:to reach you	<JCM>i
t:to renew .	FMaKIE
t:to renew please	SOFa@K
t:to tell you	MOTN?_
t:to the card	1a.J>i
t:to the end	BKBIFc
t:to the public	AN>NEh
t:to us by	aH.V]/
t:to you .	;KIMFe
t:to you :	"<BJ?~
t:to you by	/K>J5y
t:to you on	BCPD0h
t:to you up	>O_LIJ
t:to you ¤	9FIMLh
t:to your account	-R>LEi
t:to your bank	J;SL:[
t:to your card	BKMa:Y
t:to your saving	>aFNLJ
t:to your visa	US:LDP
t:to {x} :	iLALH:
t:to {x} ¤	cHKM@D
t:to {x} ⏎	Y51B%i
t:to ¤ #	<YVB[M
t:top it up	jC?MG<
t:tot # uur	KKZJ_;
t:tot en met	Q6][GA
t:tot {x} .	@WRJIO
t:tot {x} ⏎	[?GP@O
t:totaal ¤ #	Y=6CGW
t:total # #	268C_f
t:total # ¤	aL'<6L
t:total # ⏎	aDDLCI
t:total : #	V^EGA@
t:total : ¤	HdHJ7=
t:total a pagar	bJ<MG5
t:total amount due	?:ILHe
t:total chf #	PgDII2
t:total s ⏎	L^GFD8
t:total to pay	sCNON/
t:total ttc #	QKKDaD
t:total ¤ #	M^.C2T
t:total ⏎ #	bHMOH@
t:totale # ¤	VW1C]=
t:totale ¤ #	JU7BAY
t:tran . post	IMLOIa
t:tre mesi prima	IGj><<
t:trip date :	@LeMG>
t:troi fois .	L8LLMZ
t:ttc # ¤	WM3DBS
t:twee gelijke termijnen	PdEI=@
t:twelve # month	<IaLKJ
t:two halv :	wEJMI*
t:two month before	FMh;BD
t:two year .	@InMH3
t:u dat niet	FHKd5S
t:u dit bedrag	[JLKY?
t:u ¤ #	e9AJ]=
t:uhr . ⏎	=KTE[J
t:uiterlijk {x} ⏎	XI?IZG
t:um # monate	AZ3i@>
t:um überweisung bis	aJIKV@
t:und zwar bis	OGPX9N
t:under # s	WF?I?X
t:unit # ⏎	F[:LFY
t:unles it is	RJ8dB9
t:unles we hear	3I<hU:
t:unles we receive	OH@QZK
t:unles you tell	CLEg7H
t:unles ¤ #	jM?LI<
t:uns eingegangen .	DL=MFf
t:unsere mahnung vom	IL<JJe
t:until {x} .	7XHCI_
t:until {x} and	GN:aZD
t:up by {x}	;LCM:l
t:up on {x}	:KOLHa
t:up to #	:Lf@=G
t:up to date	^NUJC@
t:up to {x}	^B-J;a
t:up to ¤	3@JN^Y
t:ursina caduff geb	MLCMLa
t:us by {x}	0GZ:,n
t:us have the	cOKMHB
t:us have this	kMGI;=
t:us no later	^M;RT@
t:us on or	PN_HA7
t:us to look	?NHLcA
t:us ¤ #	a<CKJG
t:usd ¤ #	CIKMNa
t:uw aanvullende verzeker	=>T:BW
t:uw rijbewij is	OOiML6
t:v # #	BNEJ<h
t:v . ⏎	GMBNDg
t:valable du {x}	LMfNL;
t:vale fino al	BFfE8C
t:valid from {x}	KIeK?@
t:valid up to	HNeJJ;
t:valida fino al	^LZJA6
t:validity : {x}	KNlMH2
t:valido fino al	<J_FEJ
t:value ¤ #	9CfJb:
t:van # tot	HJXJ]?
t:van {x} tot	QF9SGa
t:van {x} ⏎	NLiD:=
t:van ¤ #	OKEN8V
t:vehicle tax for	<K[KLL
t:vence el {x}	XJHNa;
t:vence {x} ⏎	@J@DDf
t:verlengd . opzeggen	NO;eBG
t:verlängert sich um	@K:fGC
t:versare entro il	JABG=a
t:versement # ¤	O@KKNU
t:versement ⏎ #	S8CLLP
t:vertrag geschlossen bis	LNhIF7
t:vertrag läuft bis	MOCGLa
t:vervaldatum voldaan ⏎	;LMOMf
t:verwachten wij op	e@KNF>
t:vigor hasta el	;GdF;I
t:visa b a	HJEMJb
t:visa expir on	LLbNN;
t:visa ⏎ this	LLbNN;
t:vom {x} bis	PBMA0]
t:vom {x} ⏎	V18A,[
t:von # eur	Q2EJFg
t:von # euro	S[>@CN
t:von # ¤	V13P<e
t:von ihrem konto	RaAGH3
t:voor het eerst	=f?GCF
t:voor {x} ⏎	J?8K;h
t:voor ¤ #	*BK[>a
t:votre abonnement est	@?c9GQ
t:votre abonnement se	BI]UD=
t:votre carte de	JEdMHE
t:votre compte le	OMBD@X
t:voucher due amount	zDLNM&
t:vous avez jusqu'au	[H7K_-
t:vous remercion de	[LED[;
t:válido hasta el	CMEDDb
t:w e f	LGVL=R
t:want to renew	QLeT@;
t:want to stop	BMZY6Y
t:was approv on	OOBNMa
t:was cancell on	NO:LNh
t:was servic on	<LkN?4
t:was taken on	GDHOLd
t:was ¤ #	=a9JEX
t:water will be	HL>OMf
t:water ¤ #	FBKMKa
t:we are clos	9L^LDM
t:we ask for	fGDL6D
t:we can hold	dL8G5P
t:we close on	OL?^S<
t:we confirm that	ENFOMa
t:we don't charge	bDJMKC
t:we got your	:JINHg
t:we have it	FK6A^_
t:we have not	>NMNId
t:we have your	lJKJ<E
t:we hear from	+F,gQP
t:we hebben uw	DHMB?^
t:we hope to	ZKHL:O
t:we look at	INEOGc
t:we must have	NJ*kL/
t:we must receive	_NJTJ?
t:we need it	^LH[::
t:we need the	^ME[O6
t:we need to	QIPUP<
t:we need your	DI8Nl4
t:we owe you	3GFMKo
t:we receiv your	8KNOMi
t:we tried to	AINOOb
t:we will collect	NjELI3
t:we will pay	3IMMNm
t:we wrote on	CKKNNc
t:we'd be grateful	hMLME:
t:we'd like to	@MDLTT
t:we'll take ¤	Gh?LM7
t:we'll try again	UFHK>T
t:we're chang our	AM?MIi
t:week . the	?GKOKc
t:week . ⏎	XIAK=R
t:wenn sie nicht	EIq4@8
t:what is left	dZ?MG4
t:when you spend	JNBOOa
t:which must be	gMHOH9
t:which was due	FNDNMb
t:which would have	@NONLa
t:will be added	RX;MET
t:will be at	5HaLYT
t:will be cancell	SJdEH=
t:will be charg	"uCQ=7
t:will be clos	<GSMCY
t:will be collect	:[BL?Q
t:will be credit	7DAOMm
t:will be debit	_K2JCO
t:will be hand	5I@NHm
t:will be held	;KHN^J
t:will be in	+AYG2h
t:will be made	6IKOMk
t:will be mail	?L9DaP
t:will be off	AIOJ@c
t:will be on	'6BJ[Z
t:will be out	EJBOIc
t:will be paid	AA:LIi
t:will be post	?M<OEi
t:will be put	h?@MF=
t:will be ready	@H?N]O
t:will be releas	@I@MCh
t:will be renew	II0HKr
t:will be sent	SDGN@X
t:will be shut	<K7MFq
t:will be taken	]b4KA:
t:will be with	EKINIa
t:will bring it	>LIM;l
t:will collect ¤	]UFNM<
t:will expire on	5C8KfS
t:will leave your	@e>IIG
t:will no longer	:JcJCF
t:will pay you	7KMONj
t:will reach you	=M<JJh
t:will renew automatically	H?W@LU
t:will show on	;KENCk
t:will stop at	?MFNN^
t:wind up on	=K[JCL
t:winter storage ashore	FLGOIb
t:wir bitten um	KH@=_L
t:wir buchen den	aONNO<
t:wir buchen ihn	2gHKJA
t:wir ihnen :	HJ?H>g
t:wir würden dann	EHKKLa
t:wir zahlen sie	BGLMMa
t:wir überweisen ihnen	?JNOLa
t:wird der beitrag	aKINMC
t:wit ⏎ uw	KI@KIc
t:with effect from	9CZEDR
t:with me by	jOFL@:
t:with the employer	MN@OKc
t:with us by	]HaY4#
t:with us on	TMfM@;
t:with you by	+I.E:|
t:with you on	?M;M_K
t:with ¤ #	X=MK1]
t:within # hour	@OJLZZ
t:word ⏎ due	+I?Jt3
t:world book day	AK;MYU
t:worth ¤ #	>C]NJO
t:would have been	;MLNJf
t:write to us	BMB_Q@
t:würden dann zu	EHKKLa
t:x # #	HHIMIa
t:x ¤ #	:b]HED
t:xxx xx ⏎	MMHOHa
t:year # n	YE>JKJ
t:year # ⏎	ZDAAd;
t:year . it	@KfNH<
t:year . the	;?_J?X
t:year . your	=GUY@O
t:year . ⏎	)K8E4x
t:year unles you	DCBcCD
t:year {x} to	5K1LIx
t:yearly in advance	DKNNNa
t:york ny #	eCNOM<
t:you . ⏎	JE5EKa
t:you any more	LOSc<A
t:you are requir	XJdE@<
t:you asked on	CK:LCk
t:you at the	,ISLYa
t:you book by	4NAHTd
t:you by {x}	8E3OcO
t:you can still	FLQO8Y
t:you chose to	=KFNKg
t:you do not	/L9aHe
t:you down for	?MOKVM
t:you for the	CIVL<]
t:you for your	SH?KYN
t:you have #	SLiJ@1
t:you have a	9I4_Z[
t:you have the	RCK=2[
t:you have to	ILQ9_;
t:you have until	aH@_L8
t:you let me	bOHGT<
t:you moved out	GNANJa
t:you must have	6Lp=/<
t:you must tell	EM8T[@
t:you need to	faFBJ2
t:you no later	9NYa4P
t:you on {x}	3M]J6^
t:you order by	DNFJ@c
t:you owe by	bOONIB
t:you owe us	eMIMG>
t:you owe ¤	dCFHIC
t:you paid on	5MJOFm
t:you pay the	aKJH_8
t:you should see	:LINGe
t:you sign on	MI@NMa
t:you sign up	DNII=f
t:you sort it	hKJL>8
t:you spend ¤	IMMOIa
t:you tell us	AXCbCE
t:you that the	UN=K<c
t:you through to	=MRJBT
t:you to pay	LT@IAY
t:you told us	HMBKEe
t:you up to	aHWE>9
t:you want to	OLdd8:
t:you will be	T>aKFB
t:you will have	<MZME]
t:you wish to	WLk??8
t:you ¤ #	190C9{
t:you'd like to	^GYa<C
t:you'll be paid	1DDNLq
t:you'll have the	7OUKCc
t:your # month	AKtKI/
t:your account :	?eGKHE
t:your account by	1EBEXe
t:your account on	]J2@CO
t:your assessment is	dNNOP=
t:your bank account	4aXMTL
t:your bank by	4E>H3v
t:your bank on	^a5HB8
t:your bill of	Y:IOOZ
t:your book .	[KMMa?
t:your breakdown cover	:GQLLW
t:your card by	S:5H=a
t:your card ending	YUUNN>
t:your card on	WRAP9N
t:your card will	bYLLK7
t:your contract ends	NOgFN<
t:your driv licence	OOcON=
t:your form of	HMHOLa
t:your free month	_@6CDc
t:your free trial	BZdMK8
t:your instalment are	gIKNF>
t:your instalment of	:KNOOg
t:your letter of	LN@NMa
t:your membership runs	OOiIO9
t:your new plan	=jCML6
t:your next bill	?>IOHh
t:your parent portal	bDJMKC
t:your payment of	:AEFLl
t:your plan renew	=MRa@G
t:your policy renew	@IQLNU
t:your policy runs	OOeOO;
t:your policy will	YJ=AJ]
t:your premium by	[MeOJ6
t:your premium of	ALKOOa
t:your salary on	5Y=OK]
t:your saving account	Z^>NK=
t:your season ticket	OMaBJC
t:your student loan	HJSL>W
t:your subscription renew	8g<_I6
t:your tax return	5LDIdO
t:your visa ⏎	LLbNN;
t:your wage on	iC>L<=
t:your yearly plan	8[F^CJ
t:your ¤ #	Y3ZF5H
t:zahlbar bis {x}	Y=?I@Z
t:zahlen # ¤	eKLHL=
t:zahlen sie #	dNNMO>
t:zahlen sie so	BGLMMa
t:zeitraum : {x}	IO?MIe
t:zeitraum betrag ⏎	@I?MFk
t:zeitraum netto ⏎	DJaFBD
t:zeitraum vom {x}	aLINMB
t:zeitraum {x} bis	YA@LKS
t:zo {x} #	HLDM<d
t:zone b ⏎	FJDICa
t:zone c ⏎	MNVN=W
t:zu # %	8J6DGm
t:zu je #	eDJNN>
t:zu rechnung #	<GGMJe
t:zu zahlen #	jHGBG7
t:zu zahlen bis	jKINL7
t:zum {x} .	7;[?4b
t:zur kraftfahrtversicherung {x}	gEEJG=
t:zusätzliche ip #	CIKMOb
t:zweite halbzeit .	HMGJaB
t:zählerstand abgelesen am	JLBLIa
t:{x} # #	=U@@Ic
t:{x} # :	5<R=aL
t:{x} # am	:H<JZW
t:{x} # h	:GRD'o
t:{x} # m	fK8NE@
t:{x} # pm	EI<L0r
t:{x} # to	GK;IPX
t:{x} # u	DJDM-s
t:{x} # uhr	L:g=R<
t:{x} # uur	HK]J:M
t:{x} # ¤	SP3KYK
t:{x} # ⏎	0QKIGi
t:{x} . #	Pf9L<9
t:{x} . de	?XbJAA
t:{x} . el	;Z<?>Z
t:{x} . first	b<:G/M
t:{x} . from	4g4L?H
t:{x} . if	"AQCak
t:{x} . il	JGbKBG
t:{x} . it	CHRQ3T
t:{x} . la	1MM?1h
t:{x} . no	@^=D?Y
t:{x} . on	JYWH>L
t:{x} . pay	pLGKG-
t:{x} . please	RKT<DY
t:{x} . se	A_EST=
t:{x} . si	UJQaF4
t:{x} . the	aW?CLK
t:{x} . to	[B;[FG
t:{x} . we	XFVC;K
t:{x} . we'll	6F:GYa
t:{x} . you	aG7[IS
t:{x} . your	T;=H4c
t:{x} . ⏎	76>=bk
t:{x} : #	N6B@YS
t:{x} : paid	kNOPO6
t:{x} : ¤	MD+GEa
t:{x} ; the	hDTJ:;
t:{x} ; ⏎	5U9:1q
t:{x} a {x}	i?<LA?
t:{x} ach deposit	9KOOPh
t:{x} al {x}	S;GB,_
t:{x} and ending	XHjNL3
t:{x} and ends	KMqMH/
t:{x} and renew	JK>aJI
t:{x} and reopen	DMDNDi
t:{x} and should	?K<K;m
t:{x} and the	aC-J.]
t:{x} and then	bKGN]>
t:{x} and we	aHBI<G
t:{x} and your	@L/Kak
t:{x} and {x}	->1?@}
t:{x} at #	3CV:P^
t:{x} at the	RIGM8^
t:{x} au {x}	NX2?YO
t:{x} bis {x}	>L,K4u
t:{x} date :	@N@OJh
t:{x} date due	qMINC-
t:{x} do {x}	HLKNJa
t:{x} e il	AF?LDi
t:{x} et le	Xb:GO>
t:{x} for ¤	<NGaJL
t:{x} from #	ALGNFa
t:{x} mrs l	LLANMe
t:{x} ore #	2CB?"w
t:{x} pagato il	9LIONg
t:{x} r #	6EENIn
t:{x} rechnungszeitraum :	]B@IBO
t:{x} so the	5LKNBm
t:{x} t m	&FM;>a
t:{x} to #	ECsNN.
t:{x} to friday	EN>MJg
t:{x} to {x}	a6<ETU
t:{x} tot en	9G;<Rh
t:{x} tot {x}	aG@L;Q
t:{x} und am	YGCL?T
t:{x} whether you	FMbKMA
t:{x} y el	MVAJ5a
t:{x} y la	[S>G>N
t:{x} {x} #	4Y2H'o
t:{x} {x} .	:aJFCW
t:{x} {x} :	IL?L<j
t:{x} {x} and	UN<K@W
t:{x} {x} to	CN<MIj
t:{x} {x} y	N>8D]O
t:{x} {x} {x}	P|"?+.
t:{x} {x} ¤	CCCMJb
t:{x} {x} ⏎	,efT"C
t:{x} ¤ #	V"3H^R
t:{x} à #	]J<I=V
t:{x} ⏎ #	r_@D"3
t:{x} ⏎ ablauf	AGeMJ?
t:{x} ⏎ account	GK@MDe
t:{x} ⏎ annual	4FEL;r
t:{x} ⏎ au	;FmI95
t:{x} ⏎ aufnahme	MMDOLa
t:{x} ⏎ balance	dHINH?
t:{x} ⏎ behandlung	IMEOKa
t:{x} ⏎ bill	CK>LFj
t:{x} ⏎ caduca	FJhMI9
t:{x} ⏎ canone	@AIMLh
t:{x} ⏎ collect	Q::J^P
t:{x} ⏎ cuota	l?BNN6
t:{x} ⏎ date	WDJY8J
t:{x} ⏎ del	LOAOLc
t:{x} ⏎ deposit	ZI>NJR
t:{x} ⏎ die	@F;F4p
t:{x} ⏎ disdetta	LL?VE^
t:{x} ⏎ due	U5^DAF
t:{x} ⏎ einddatum	C?hI@:
t:{x} ⏎ einde	FJeKG@
t:{x} ⏎ el	9F6<;o
t:{x} ⏎ ende	3@FG;a
t:{x} ⏎ ends	@HJI0]
t:{x} ⏎ expir	BH{KE%
t:{x} ⏎ expiry	JLbMK<
t:{x} ⏎ fecha	K?dM+G
t:{x} ⏎ fin	W=RC8M
t:{x} ⏎ first	5BTJZJ
t:{x} ⏎ for	?M=NIi
t:{x} ⏎ friday	@JGM?h
t:{x} ⏎ fällig	X0SE/N
t:{x} ⏎ fälligkeitstag	T>>H@U
t:{x} ⏎ garantie	KIaKH?
t:{x} ⏎ garantía	@JfLD=
t:{x} ⏎ geldig	KMlLH3
t:{x} ⏎ gültig	ILnIG3
t:{x} ⏎ i	ALaKDG
t:{x} ⏎ if	IMS=XL
t:{x} ⏎ ihre	<JBKFh
t:{x} ⏎ il	NGJK_<
t:{x} ⏎ instalment	gHNOO:
t:{x} ⏎ invoice	>NKONg
t:{x} ⏎ kündigung	MM?cBB
t:{x} ⏎ la	TFLE;X
t:{x} ⏎ last	_RG?W>
t:{x} ⏎ loopt	HHfJJ;
t:{x} ⏎ new	VZ7MAP
t:{x} ⏎ next	;QPCYL
t:{x} ⏎ notice	GLCEIc
t:{x} ⏎ nächste	?ODEd0
t:{x} ⏎ paid	6L>IGp
t:{x} ⏎ pay	aLDMKH
t:{x} ⏎ payment	k5HLC<
t:{x} ⏎ period	?G5MLp
t:{x} ⏎ periode	NN?NNb
t:{x} ⏎ please	ZNJH[=
t:{x} ⏎ prochain	<CbBU6
t:{x} ⏎ próxima	?=SHm-
t:{x} ⏎ próximo	<P8G:d
t:{x} ⏎ période	JM9NKl
t:{x} ⏎ rata	_:DNMK
t:{x} ⏎ receiv	8MLLEh
t:{x} ⏎ reminder	@LKOOd
t:{x} ⏎ scade	1;kK4<
t:{x} ⏎ scadenza	^JL==B
t:{x} ⏎ second	]?EI6R
t:{x} ⏎ service	9JZL?N
t:{x} ⏎ start	HNHNDe
t:{x} ⏎ summer	^N?ND[
t:{x} ⏎ term	DK8LCj
t:{x} ⏎ termine	REhT5.
t:{x} ⏎ to	2CrO=6
t:{x} ⏎ tuesday	,FIL6x
t:{x} ⏎ u	FF>L=l
t:{x} ⏎ ultimo	IUSA:U
t:{x} ⏎ vacacion	BJeMG>
t:{x} ⏎ valid	AGrIC3
t:{x} ⏎ valido	HNgKI9
t:{x} ⏎ vencimiento	ELZE*P
t:{x} ⏎ vertragsende	HDl@E8
t:{x} ⏎ vigencia	INcMIA
t:{x} ⏎ we	7EaK@R
t:{x} ⏎ you	UH1WRU
t:{x} ⏎ your	4GaK:Q
t:{x} ⏎ zahlbar	FaFIJK
t:{x} ⏎ {x}	Iu.C(5
t:{x} ⏎ ¤	MR<HFR
t:{x} ⏎ à	ZIg932
t:{x} ⏎ échéance	J/NH?[
t:{x} ⏎ último	PC?EDZ
t:¤ # !	;I>K8o
t:¤ # #	D:WIJ[
t:¤ # .	cM;M#R
t:¤ # :	ka;XA-
t:¤ # a	QaXH-E
t:¤ # and	aN0HWF
t:¤ # are	^ITJ;F
t:¤ # back	5GFJ:o
t:¤ # before	eI@IHA
t:¤ # behind	JIBNJa
t:¤ # cad	AGGMMd
t:¤ # card	<:]HLU
t:¤ # cash	1CYKAa
t:¤ # clear	AKGNIc
t:¤ # come	La2IGO
t:¤ # deposit	RKHJ=U
t:¤ # due	I@6J;e
t:¤ # each	^S<F:H
t:¤ # entro	lLNMM5
t:¤ # excl	3[BJMS
t:¤ # for	X;(QFX
t:¤ # from	Ya7?>G
t:¤ # goes	NR9MJV
t:¤ # has	[EAF7P
t:¤ # if	cF?S1H
t:¤ # in	Y?/F[L
t:¤ # is	_T7F6N
t:¤ # iva	6^UEDH
t:¤ # last	DKGLJa
t:¤ # leav	Y_ILL;
t:¤ # m	OX/HFZ
t:¤ # must	gKIZ<'
t:¤ # niet	[KE=JI
t:¤ # now	gCDNK;
t:¤ # off	=B/IDr
t:¤ # one	VF7MKS
t:¤ # op	L;6AA^
t:¤ # open	kJDI@6
t:¤ # or	aLII>M
t:¤ # over	SCCI6X
t:¤ # p	4ZOVCO
t:¤ # paid	;@cJXP
t:¤ # per	QGXC>N
t:¤ # please	oMMLD6
t:¤ # plus	PW:MHS
t:¤ # pp	EHHMDf
t:¤ # reach	CGTJDb
t:¤ # receiv	L@[JJM
t:¤ # reduc	aNOOOB
t:¤ # reward	<JeNN<
t:¤ # should	OHEL>a
t:¤ # so	YMFM@R
t:¤ # that	5FIMFm
t:¤ # the	D?HMFb
t:¤ # this	]L>J?Y
t:¤ # through	aH;J@F
t:¤ # to	kLPY+7
t:¤ # uiterlijk	mJKML4
t:¤ # until	;E4LFn
t:¤ # usd	cFIMLG
t:¤ # voldaan	:@eMFG
t:¤ # want	SEHKb3
t:¤ # was	QR6GBT
t:¤ # when	bDEG^6
t:¤ # which	?V@E8i
t:¤ # will	<]FL?W
t:¤ # with	UX9KEN
t:¤ # within	RJ:LAX
t:¤ # wordt	e8FMJ@
t:¤ # you	7F<L:o
t:¤ # {x}	;KhDaP
t:¤ # ¤	9T.DCk
t:¤ # ⏎	WUBB1a
t:¤ . das	AED=Gh
t:¤ . die	P^@HJI
t:¤ . er	g8GLG?
t:¤ . se	]OGPI:
t:¤ . ⏎	_=L60T
t:¤ abonada el	=B[MLY
t:¤ al mes	:bJCAJ
t:¤ am {x}	n?GMM6
t:¤ ante del	MDC8;_
t:¤ au plus	_KC?DJ
t:¤ avant le	]F?=FK
t:¤ bei lieferung	fHHOM;
t:¤ bis zum	CGaHDQ
t:¤ en troi	L8LLMZ
t:¤ fällig am	bBIOMC
t:¤ hasta el	YEEGa=
t:¤ jeweil per	>dILK?
t:¤ le {x}	T>?]<M
t:¤ par mois	;QHM@a
t:¤ pour le	aGNNMA
t:¤ wird am	@cLNO?
t:¤ ⏎ #	^:NMNK
t:¤ ⏎ auszahlung	@?@MCe
t:¤ ⏎ bezahlt	DHGNNa
t:¤ ⏎ bitte	kLLDAA
t:¤ ⏎ da	fLLEK<
t:¤ ⏎ date	dEAFKE
t:¤ ⏎ der	:OFHGa
t:¤ ⏎ entro	CZ8/*a
t:¤ ⏎ exigible	lDHLI5
t:¤ ⏎ fecha	^18I?]
t:¤ ⏎ fällig	TU%D1L
t:¤ ⏎ fälligkeit	S4BIBT
t:¤ ⏎ la	R;CHE[
t:¤ ⏎ plazo	YC>@DM
t:¤ ⏎ scadenza	GY";EZ
t:¤ ⏎ vencimiento	Ua"D2A
t:¤ ⏎ vous	dJHHB@
t:¤ ⏎ zahlbar	X:IHKN
t:¤ ⏎ à	F[B><V
t:¤ ⏎ échéance	SOO?>I
t:ª rata entro	dJKKC@
t:º # #	>D6MKo
t:à # h	HE.=XY
t:à # ¤	EQaP:M
t:à compter du	=BQF:h
t:à envoyer avant	FK:]QL
t:à partir du	6LO>OX
t:à payer #	XL9HBP
t:à payer avant	G;:B@f
t:à payer pour	U@FIAS
t:à régler avant	]G9D7P
t:à régler pour	UFMLY@
t:à son terme	FIjJG7
t:à votre charge	fDFHE>
t:à échéance le	=BXGCP
t:è fissata per	KEHHf;
t:échéance {x} ⏎	FG@FJg
t:último día de	aA]IG6
t:über # eur	@aJNKS
t:über # ¤	S8_BGF
t:über einkommensteuer #	JLHOMa
t:überweisen sie den	cGHI>Q
t:übrigen termine :	HMGJaB
t:द न क	[D=F?K
t:न क :	[D=F?K
t:ल द न	[D=F?K
t:⏎ # #	P,-FBa
t:⏎ # %	]A2D<T
t:⏎ # .	Ga(H1W
t:⏎ # a	NaVI<C
t:⏎ # b	CIlND4
t:⏎ # e	d//E9I
t:⏎ # er	aJ?HHI
t:⏎ # kr	hMELE8
t:⏎ # mo	GKIMHe
t:⏎ # more	kJLON7
t:⏎ # nd	VaAG>F
t:⏎ # of	dDANN?
t:⏎ # st	S]?I?G
t:⏎ # th	dFMNN=
t:⏎ # week	6J6L^R
t:⏎ # x	DNEOKe
t:⏎ # {x}	hX"C.?
t:⏎ # ¤	v#.CD<
t:⏎ # ª	[8AK>W
t:⏎ # º	^a;G;3
t:⏎ a second	dMNOO<
t:⏎ ablauf :	@HjMG8
t:⏎ abrechnungszeitraum :	CM@MFh
t:⏎ annual meet	CKGM3k
t:⏎ annulée le	CLBFIe
t:⏎ art .	BFBEbG
t:⏎ at the	8MHNHn
t:⏎ attendiamo il	h@HHI8
t:⏎ attiva dal	OMENNa
t:⏎ auszug aus	LKDIIa
t:⏎ autopay schedul	;kAIF7
t:⏎ balance of	CMFOJb
t:⏎ balance ¤	kHMOM8
t:⏎ bill date	OG7IEb
t:⏎ bill period	DM.LJv
t:⏎ bitte zahlen	iMMJJ=
t:⏎ bitte überweisen	fMKLI<
t:⏎ book #	GMCODi
t:⏎ book by	?LaI=O
t:⏎ book for	IOHOBa
t:⏎ caduca :	@GjMH5
t:⏎ can you	NNCEd8
t:⏎ chèque n	:NOPPf
t:⏎ clos :	<LDO@m
t:⏎ clos for	EODO9m
t:⏎ contract period	MNaLMA
t:⏎ corso :	DM2N>r
t:⏎ could you	kNILB3
t:⏎ cover ends	ONbOO:
t:⏎ cover from	KL?MMc
t:⏎ cuota #	c8AMNA
t:⏎ da pagare	fKKHL=
t:⏎ dagteken :	HLFNJc
t:⏎ dal {x}	HK7J@r
t:⏎ data :	BAAM?s
t:⏎ data di	7VZHGL
t:⏎ date :	"C"GG~
t:⏎ date de	2CBMDr
t:⏎ date due	dB;I[-
t:⏎ date limite	QBa]E.
t:⏎ date of	MI;JQ]
t:⏎ dated :	;JBLCp
t:⏎ datum :	=I=J/~
t:⏎ datum splatnosti	dE>C;@
t:⏎ dd :	?MEM?i
t:⏎ decorrenza :	LLBMFd
t:⏎ del {x}	@N-MA{
t:⏎ delinquent after	iJ>MK4
t:⏎ delinquent if	dNKNM:
t:⏎ den betrag	UWKLL=
t:⏎ deposit of	fNLON<
t:⏎ deposit receiv	7MOOOk
t:⏎ deposit ¤	gGMM@;
t:⏎ der am	DNHNKb
t:⏎ dernier jour	NEKX;P
t:⏎ derrama #	ac6LF2
t:⏎ die erste	LLLM=a
t:⏎ die rechnung	>JMONc
t:⏎ direct debit	4UGLFX
t:⏎ disdetta entro	GLFa>F
t:⏎ dob :	JMDOHc
t:⏎ doc no	?MJNNc
t:⏎ done on	LNHOLa
t:⏎ du {x}	HL0NEt
t:⏎ due :	]H"<q%
t:⏎ due by	N;@I1^
t:⏎ due date	V8@FYJ
t:⏎ due for	EH^H@N
t:⏎ due on	lIDME8
t:⏎ délivré le	HMENIe
t:⏎ día :	;?4ESZ
t:⏎ effective :	EM<NFk
t:⏎ effective date	@L8MJn
t:⏎ elterncafé :	FKHLbB
t:⏎ en la	BFDJ9l
t:⏎ ende :	7E*K;w
t:⏎ ends :	H@aJ@B
t:⏎ ends on	BLZL6M
t:⏎ exigible le	rCBKD/
t:⏎ expiration :	AFiMD6
t:⏎ factura #	<GJMJ_
t:⏎ facture #	=KILHi
t:⏎ facture du	GLLOLa
t:⏎ factuur #	?JINLg
t:⏎ fait à	HH9I:l
t:⏎ fase #	DKAMDi
t:⏎ fattura #	AEHMJn
t:⏎ fecha :	4E@I:{
t:⏎ fecha de	BXJ?VM
t:⏎ fecha límite	w@Z=F"
t:⏎ fee ¤	9NJNOd
t:⏎ fees are	eOOOO;
t:⏎ fibre #	AKFNHh
t:⏎ fin de	3BhE??
t:⏎ final balance	dHHOJ=
t:⏎ final payment	D>KNN_
t:⏎ first day	7E4K7r
t:⏎ first half	O=LMFV
t:⏎ first instalment	GaOOO=
t:⏎ first lesson	3DIKj=
t:⏎ first payment	Z/IMJP
t:⏎ flat #	_H/K7P
t:⏎ for the	@N6NKp
t:⏎ friday {x}	>L@MGj
t:⏎ from {x}	;GiG1<
t:⏎ fällig am	cBYD3;
t:⏎ fälligkeit {x}	gILNL:
t:⏎ fälligkeitstag :	T>>H@U
t:⏎ für die	BKaMJE
t:⏎ geldig t	KMsIL,
t:⏎ geldig tot	LNlMI3
t:⏎ geldig van	MJbJKA
t:⏎ gültig ab	LI7MJl
t:⏎ gültig vom	MMdNM=
t:⏎ half term	CNCMCh
t:⏎ half yearly	;BMMLl
t:⏎ if paid	rLJLH/
t:⏎ if the	fK?K>C
t:⏎ if we	dM_?L+
t:⏎ if you	3K6KaU
t:⏎ ihr vertrag	NM1LMp
t:⏎ il contratto	LKEJGd
t:⏎ il suo	>ALFaQ
t:⏎ il tuo	<<aF:Q
t:⏎ in de	KMGN>g
t:⏎ inicio :	KIEK8k
t:⏎ instalment #	a@LNLC
t:⏎ instalment :	cCOOOA
t:⏎ instead of	<L=MHi
t:⏎ invoice #	;KJMJl
t:⏎ issue date	RK@NG_
t:⏎ it was	JODOJc
t:⏎ it'll be	=CDLHi
t:⏎ las clas	GG<KaI
t:⏎ las obra	IJHL?c
t:⏎ last date	^E0Ib:
t:⏎ last day	I>Y<aC
t:⏎ line rental	AF;NJl
t:⏎ maturity date	9JaJAF
t:⏎ member #	HJ;MMf
t:⏎ merci de	aI?@U<
t:⏎ meter read	HNINBf
t:⏎ mid term	KO<NJh
t:⏎ mit der	KMPLf9
t:⏎ n #	PLaIC=
t:⏎ next service	>=aJMB
t:⏎ notice date	FLDGJh
t:⏎ notice of	IKCELi
t:⏎ nous vous	bIFC4X
t:⏎ nächste abbuchung	GbDKG@
t:⏎ office clos	5KBH8t
t:⏎ office hour	ANLOKd
t:⏎ onze monteur	JLJLaE
t:⏎ op {x}	?F7JUZ
t:⏎ opzeggen kan	IJ;f@;
t:⏎ our record	CL]NZ?
t:⏎ page #	BM@NLh
t:⏎ paid by	5HLNNk
t:⏎ paid to	COBNNc
t:⏎ pas de	DMDLDf
t:⏎ patient :	IMGNJa
t:⏎ patiënt :	JNHOJb
t:⏎ pay by	zDKLK"
t:⏎ pay date	-JEMKt
t:⏎ pay period	?M?MMl
t:⏎ pay this	dNNOO=
t:⏎ pay ¤	mCKNM6
t:⏎ payable au	jMJFI8
t:⏎ payable in	hNLLN8
t:⏎ payable on	uKKMM+
t:⏎ payable to	0HLMLp
t:⏎ payment date	:HNOOh
t:⏎ payment due	ZCDI?N
t:⏎ payment must	~KLEA"
t:⏎ payment receiv	<KOOOe
t:⏎ period :	HKBKGb
t:⏎ period of	;EIIH_
t:⏎ period {x}	;I"IK~
t:⏎ periode :	KN=NGh
t:⏎ periode {x}	HJ.KIr
t:⏎ periodo :	>N0MGw
t:⏎ periodo voluntario	^F>JKF
t:⏎ periodo {x}	>I/LIv
t:⏎ pick up	@I:KaO
t:⏎ plazo de	cK>KDH
t:⏎ please disregard	@NOOJa
t:⏎ please let	aMEHT;
t:⏎ please remit	bMLNKD
t:⏎ please return	:NC_O<
t:⏎ policy effective	IN8MMg
t:⏎ premium ¤	fFENM>
t:⏎ prima rata	K=JMLY
t:⏎ promoción válida	JM>MLc
t:⏎ prot .	LMDOLb
t:⏎ ps :	CL;KCh
t:⏎ période :	JK>NLd
t:⏎ période {x}	JNCONb
t:⏎ quarter #	aJ@NHI
t:⏎ r #	a29IDI
t:⏎ rata #	h=GOO;
t:⏎ re :	ANIOJa
t:⏎ receiv by	?LONJa
t:⏎ rechnung #	:KJNMl
t:⏎ rechnungsdatum :	EKHMJe
t:⏎ record date	@NGNKf
t:⏎ ref :	INANIf
t:⏎ remain balance	fNOPO=
t:⏎ reminder :	@LKOOd
t:⏎ ren #	9GXGDQ
t:⏎ renew by	X>f/:;
t:⏎ renewal date	7Wi7D6
t:⏎ return this	[H=DXH
t:⏎ scade il	MgEF*0
t:⏎ scadenza :	K<cB@J
t:⏎ second half	dFEIE@
t:⏎ service charge	9HGMNl
t:⏎ service date	.EfB8D
t:⏎ service from	JO;OMj
t:⏎ service period	MN@ONb
t:⏎ start :	JKDM@k
t:⏎ start {x}	CKqMI/
t:⏎ suite à	<FFKFk
t:⏎ summer term	WJ?LIP
t:⏎ séjour du	MMAOMc
t:⏎ tax year	EM2MIo
t:⏎ tell us	HMHhB;
t:⏎ term :	[CQI>G
t:⏎ term date	IODNLc
t:⏎ term iii	aOMOKA
t:⏎ termijn #	fc=I@/
t:⏎ termine per	^D6aB9
t:⏎ thank for	;FLNJh
t:⏎ thank you	:JGNIk
t:⏎ the balance	eMJONC
t:⏎ the committee	VL@M;T
t:⏎ the court	=KBNEj
t:⏎ the lift	HMEOJd
t:⏎ the new	HI;NGi
t:⏎ the next	9dEL6Q
t:⏎ the office	IOLOFc
t:⏎ the payment	;KNOMf
t:⏎ this is	BNKOKb
t:⏎ this visa	LLbNN;
t:⏎ tip :	JKCLBe
t:⏎ to reach	kLGC6D
t:⏎ to stop	@MBg>@
t:⏎ total amount	rLNOM-
t:⏎ total due	CbBJFK
t:⏎ total ¤	cCNOO@
t:⏎ trip date	=KdMEB
t:⏎ uiterste betaaldatum	s6IGK/
t:⏎ ultimo giorno	YGaJD1
t:⏎ unles we	aLAJa;
t:⏎ use by	@IFG6e
t:⏎ valable du	LLdMJ=
t:⏎ valable jusqu'au	@H_EEH
t:⏎ valid till	FMJNaL
t:⏎ validity :	BFTF:T
t:⏎ valido fino	FMkIH5
t:⏎ van {x}	CMPI:V
t:⏎ vencimiento :	OB;EhO
t:⏎ vertragsende :	CDW>CO
t:⏎ vigencia :	?E]I?I
t:⏎ vom {x}	IN=LIc
t:⏎ votre abonnement	KLaJKC
t:⏎ votre ligne	JIFNHb
t:⏎ vous avez	WJW=SD
t:⏎ we are	LIBK<f
t:⏎ we can	^L<Ja?
t:⏎ we expect	aKNOBL
t:⏎ we have	@LDMBi
t:⏎ we hope	DLMNAc
t:⏎ we need	mMC@>7
t:⏎ we receiv	?MOPOc
t:⏎ we start	8MLN^J
t:⏎ we will	>i]FAA
t:⏎ we wrote	HLLONa
t:⏎ we'll be	JNKO8j
t:⏎ we'll collect	PcMNH7
t:⏎ when :	QG:HUQ
t:⏎ wir bitten	cJJHAE
t:⏎ you are	>LbJ&Z
t:⏎ you can	RH:PVT
t:⏎ you have	bJKES@
t:⏎ you may	LLMAh7
t:⏎ you must	QL4Gi=
t:⏎ you told	HMBKEe
t:⏎ you were	]O=MNM
t:⏎ you will	9F<MGo
t:⏎ your bill	CMFOKc
t:⏎ your first	LB<NGg
t:⏎ your last	:d<JBP
t:⏎ your lease	CNjOK>
t:⏎ your new	Y@^OIA
t:⏎ your next	0a7Jm5
t:⏎ your policy	=FUJKR
t:⏎ your present	LMeOM;
t:⏎ your ¤	TEbML5
t:⏎ zahlbar bis	N^9?BN
t:⏎ zeitraum :	@M:LFn
t:⏎ zeitraum {x}	>J:JIn
t:⏎ {x} #	[7eH:;
t:⏎ {x} to	4EFJ8g
t:⏎ {x} {x}	xf"=))
t:⏎ {x} ¤	Y;ENLL
t:⏎ ¤ #	eeBB91
t:⏎ à compter	HMHMJa
t:⏎ à payer	N_;?=M
t:⏎ à régler	]>DF?L
t:⏎ échéance :	mBNF?"
t:⏎ échéance annuelle	A:IHI]
t:⏎ échéance {x}	z67NN'
t:⏎ édité le	IMFNGc
t:⏎ último día	kD>FG;
t:⏎ último pago	<FLMLe
t:⏎ जन म	CLKMKa
w:!	IA.0Vl
w:%	W;G>.g
w:?	~E'AG.
w:aa	9EFL?j
w:aangifte	7F9CTb
w:aankomst	AC8IdA
w:aanslag	VE:F>_
w:aanvullende	=>T:BW
w:ab	M_;L=W
w:abara	?MVNEY
w:abbiamo	:A7=<u
w:abbonamento	@8O:8a
w:abbuchen	>DJJLf
w:abbuchung	]aA6;(
w:abc	8F[JAN
w:abende	6H?G7k
w:aber	UGcG/G
w:abfall	aIMMLC
w:abgeben	XGS9QJ
w:abgebucht	,t4A@9
w:abgegeben	GN3N;o
w:abgeholt	>D8L?m
w:abgelesen	<HCKHk
w:ablauf	I=eH(F
w:able	JIW?5Q
w:ablesung	A>;J7n
w:abo	NChHV9
w:abona	mI==<K
w:abonada	@EANMh
w:abonado	2CSOCf
w:abonar	cBN?8B
w:abonará	K<<B;b
w:abone	oHJFB1
w:abonnement	FHMX0Y
w:abono	<5kK0P
w:about	%=S=We
w:above	YCX@*N
w:abre	7CPA4c
w:abrechnung	=I?LHj
w:abrechnungszeitraum	=I9HDs
w:abri	:J>;j>
w:abroad	WI<DaU
w:abschlag	ScBIC=
w:abschnitt	HJ8EaU
w:abzug	lC?EB<
w:acaba	N:{8P"
w:accept	T>LRi.
w:acces	OEm>.9
w:accesso	LOAL3q
w:accident	MEJD@[
w:accommodation	;DaETM
w:acconto	:?KKKi
w:accord	<GI>fI
w:account	bP;HGM
w:accreditato	8@=<;r
w:accredito	;8<F9q
w:acct	H]@MGM
w:accè	A]:J_@
w:ach	0=FLHt
w:acheté	GKEMIa
w:achetée	?H=NDp
w:achterberg	^N?LKX
w:acompt	sRDJC*
w:acompte	J@JLJa
w:acquitter	kIA@C8
w:acros	[E4G@Z
w:act	ENGNMb
w:acta	UF@J9Z
w:action	F_3@IX
w:active	>GaE@K
w:activity	@L9KGo
w:actual	8?XA7^
w:ad	]=SY>A
w:add	ZD?EML
w:addebitata	?]>J<P
w:addebiteremo	<^RUC;
w:addebito	5k6<7C
w:added	3O>C1t
w:additional	TDXE9P
w:addres	*E^;Ia
w:adeyemi	<i9G;G
w:adhérent	GKDLJe
w:adhésion	CE@PYZ
w:adjust	BLANDg
w:adjustment	:=EHKn
w:admin	P@JLLY
w:administration	PE:FDd
w:admission	TI;B7h
w:admit	5DaH7L
w:admitt	FJDK<l
w:adult	=E^G7O
w:advance	l>H@1A
w:af	NqZLV"
w:affect	=G7MFr
w:afgeschreven	TP4?OR
w:afgesloten	UF1BSZ
w:afgesproken	<@oH@0
w:afschrijv	+u8A:6
w:afspraak	AI?Aq1
w:after	TD_@>M
w:afternoon	=MENbG
w:afterward	?C]@6T
w:ag	QI:KDa
w:again	BEJ?Hf
w:against	cEQEN=
w:age	?K9J?o
w:agenc	CE@K;j
w:agence	RK]<<I
w:agency	]FcAR1
w:agent	?CP?M_
w:aggiornamento	2Ec<EJ
w:agm	OB2ATY
w:agre	]Ha?)G
w:agree	OM>I[O
w:agreement	7DcQDP
w:agua	W9MC4c
w:ah	>CR@XR
w:ahorro	I:>C8h
w:ahí	@XZKFF
w:ai	THTA;Z
w:aid	@5b?]B
w:aids	@KbKHD
w:airline	@M?JCd
w:alarm	OE@<_Y
w:alicante	EH<LHi
w:all	FCDBEh
w:alla	>Va9LK
w:alle	B<39qL
w:alleen	.=TITU
w:allegato	gD1;QC
w:allergi	9NFHl6
w:allgemeinen	HK@GCc
w:allo	E?aKR@
w:allotment	PIaH?I
w:allow	J<XA(X
w:allowance	8KAKCk
w:almacén	CGANFj
w:almansa	aHLLLA
w:along	NA7HN[
w:alquiler	aJGADJ
w:already	5B"8E~
w:als	aMVY9=
w:also	OHSS_;
w:alta	;@?JDj
w:alter	?GHLGc
w:altijd	7e;IBT
w:altri	TSV20S
w:altrimenti	VCQb??
w:altro	G^hU>%
w:alway	^H>X<N
w:ambulance	aH>MEX
w:amend	FM?MJg
w:amount	aA8F9X
w:an	S?GBWR
w:anche	O1DaDS
w:ancora	FNV,RV
w:ander	4[AlGE
w:andere	VCT>WF
w:anderen	9e-<TQ
w:angebot	FL>IGd
w:angekommen	8I:?:r
w:animal	KLGN=g
w:anmeldung	4E,:rB
w:anneli	0]OI;V
w:anni	62[;G]
w:annika	FLEN9l
w:anno	4I_aDE
w:announc	>L:NJj
w:annual	BWCKcG
w:annuel	=YcIB;
w:annuelle	HNL;EZ
w:annullato	MF:=@h
w:annulé	8D7a@e
w:annulée	9J;BDm
w:année	,Z^/RI
w:another	=Sm[G7
w:anreise	<C:JeA
w:anruf	FLR[D=
w:ans	.>a9ZG
w:answer	<E0?4y
w:ante	^.PVc,
w:antelación	=BYJ;W
w:anterior	7<?FBo
w:antigüedad	VG:<[L
w:antiviru	EMaKCF
w:antonio	GMRL=a
w:antrag	9DY0cB
w:anträge	AH<EdB
w:antwort	0J5PY[
w:anual	QHbKBC
w:anualidad	B[XQ@H
w:anulada	4C7/>s
w:any	G8DFgO
w:anybody	RLaK;E
w:anyone	]J7:_B
w:anyth	Y5D9cF
w:anzahlung	aECG9I
w:aperti	FE?F>j
w:apertura	BL?HXW
w:apk	/8L@8c
w:app	V3W]U5
w:appareil	>LNHaE
w:appeal	?:06qH
w:appear	LH2EP^
w:appel	b@?J<E
w:appli	NBYC9R
w:applica	?LNBaM
w:applicable	?@=LKl
w:applicant	6M@KBj
w:application	I??:Ta
w:apply	3E_;XQ
w:appointment	6AOAYQ
w:approv	;74AHs
w:approval	@JfL?D
w:approvato	ELGM=l
w:apr	aA6E8H
w:apre	D?4Z0e
w:aprobó	=E@K9o
w:aprè	K/gZ"C
w:apt	;KQI>a
w:aquí	UG:aS@
w:arbeitsvertrag	JNDLKa
w:area	>JOL6k
w:aren't	>KJB;e
w:arequipa	@E?KDh
w:around	:NED-o
w:arrangement	^BTH>G
w:arrear	=V4?9e
w:arrendamiento	EKgGF<
w:arriendo	BJ[aD@
w:arriv	Q@&A+y
w:arriva	FAc=5V
w:arrival	Q8)Ck;
w:arrivata	T@;UCX
w:arrive	N7W;3^
w:arrivera	F?]KJV
w:arrivée	AE8IcC
w:art	E;UM^I
w:asamblea	@C6IdH
w:ascensor	VA?E5a
w:asciende	FKJNIa
w:ash	=L@KBl
w:aside	VLQK3N
w:ask	N>MC]I
w:asked	LE@G&e
w:asking	?I8:5l
w:asks	aH:Z>E
w:assembly	@J<LPa
w:assess	VC=H@W
w:assessment	FE:9_Z
w:assessor	NOKOFa
w:assistant	LN:NLh
w:assurance	J=RS?T
w:así	J^PK6K
w:atención	>@BKGm
w:atm	7HILDo
w:attach	dJBHSP
w:attend	Q?&?WZ
w:attendiamo	h@HHI8
w:attendu	kCEFZ2
w:attention	?GVGUP
w:attestation	?EPMG[
w:attiva	GI^<AR
w:attorney	XLeJD<
w:auch	8=S6.k
w:auction	DD/ILh
w:audition	@MDM[L
w:auf	U1UP5V
w:auffrischung	:@[HWC
w:aufhören	FLUa;?
w:aufnahme	MMDOLa
w:auftrag	FMN==b
w:aug	GMINNa
w:aunt	[N?MLW
w:auntie	6H?KdB
w:aura	Ba;HPL
w:aus	"9iT1]
w:ausgabe	<:NJA_
w:ausgeführt	AJ<MGk
w:ausgestellt	DH=K>t
w:ausgleich	fKHD=G
w:aushang	QGYE:O
w:aussi	8@JA]N
w:australia	@MML<g
w:austritt	;G?a=V
w:auszahlung	%3-C4~
w:author	<IAM1q
w:authority	UKfJI8
w:auto	DNDi4O
w:automatic	)g,A>X
w:automatically	ENBe<R
w:automatico	DRU:AS
w:automatisch	VNT;XD
w:automatische	:d?BYA
w:automática	C99XCa
w:autopay	&s[B;2
w:autr	I?@><f
w:autre	AJaBEH
w:autumn	I<R[4S
w:aux	GLI:Ga
w:available	P=UB=Q
w:avant	P1TaW=
w:avanti	CJcADC
w:ave	aLeLE4
w:avec	Y9?JaF
w:avenue	HNINAe
w:avis	=6Qa8W
w:avise	7KODi3
w:aviso	<9<b,d
w:avoid	M@RbQ?
w:avoir	9IPLKf
w:avon	9A5EVe
w:avviso	QBE?<e
w:avíseno	7L8jN<
w:away	H7QFJ[
w:azul	>LB]IT
w:año	GOEg1O
w:años	NI^C1O
w:b	D4e;SJ
w:baby	@@+ECo
w:bachelor	?L?M>j
w:back	39Q<lV
w:badge	M:n:4>
w:bag	BFf@IC
w:bags	=M7L:o
w:bail	@@WQ2R
w:baja	=7Un-A
w:balance	WD]F8R
w:balie	YGU;PG
w:ballot	,H0EjM
w:bancaire	>FZICX
w:banco	EXN65W
w:bancomat	:DHNJj
w:bancontact	4UTDFa
w:band	lC7H)H
w:bank	[Y6>=S
w:banque	U1:LFc
w:bar	M@8?Mb
w:barca	<AdU7=
w:barcode	0L>NEr
w:barn	GJ@I<c
w:base	5>SB8k
w:based	]J1MHi
w:basic	?IWGa?
w:basta	_ORj-,
w:batch	9H=J;t
w:bath	7IaK>Z
w:battery	<EbIZ>
w:bautizo	GJ@M;m
w:bay	/^MUNO
w:bb	ANDNKe
w:be	aKUDLE
w:beach	CJTM@]
w:beantragen	PFS;KS
w:bear	VI/HM[
w:beat	>F9KBn
w:because	ATaU<N
w:becom	aFSHAG
w:become	8FaETJ
w:bedingungen	II:ZCb
w:bedrag	[H*83Y
w:bedroom	<N<OaL
w:bee	PK=Jf=
w:been	CA@HIk
w:beforehand	aLXJH:
w:befristet	7DV;/X
w:began	N@/F>o
w:begin	;;QLTU
w:beginn	?XP@WK
w:beginnen	aZDJV;
w:beginnt	CJEI@e
w:begint	C@HFeC
w:begleichen	sDW>E-
w:beglichen	<J>GEk
w:begonnen	@?P[=U
w:begun	VBKG?P
w:behandel	GGFMGd
w:behandlung	9K@MHq
w:behind	L@g?ND
w:bei	aO?FXB
w:being	Z5aN#H
w:beitrag	AS<E>f
w:beitragsrechnung	3A=E=p
w:bekannten	EHKKLa
w:bekommen	-HCAXh
w:bel	9G6VDf
w:belastung	=SBHBa
w:bell	_G9G6O
w:bellinzona	TI:KD[
w:below	R[3XPF
w:belt	MB8BaK
w:benedizione	IK>K2p
w:benefit	F<dE6O
w:bent	(WJaa<
w:bereit	<DME@d
w:bericht	>E5?4s
w:berth	kCNZ53
w:bescheid	R?;Q[H
w:besprochen	G=[EYG
w:best	5IBE;i
w:besteld	AD;L<q
w:bestell	FGJJGa
w:bestellt	FB7[7a
w:besten	eJCBS;
w:bestätigen	>HZDQN
w:betaal	oE8P26
w:betaald	g7PB-D
w:betaaldatum	JY=@CS
w:betaalt	ce>7I8
w:betaaltermijn	lB:HL=
w:betal	Ibd>.:
w:betalen	Z6JE>Q
w:beto	WMAE:[
w:betrag	Sg45I>
w:betrieb	GLWG<X
w:betriebsferien	FL<KCg
w:betrifft	DH;EDj
w:between	BF.HYg
w:beurt	><=I^H
w:beyond	0FhD1E
w:bezahlt	0>TP;m
w:bezwaar	6F88]a
w:biblioteca	BK=G@g
w:bicycl	7L9Lk=
w:bicycle	:KGJZW
w:bien	o7+7CJ
w:big	=M;KJg
w:bij	MHJ^U@
w:bijdrage	a=;]F@
w:bijna	A@eLBE
w:bike	:VXDbD
w:bilbao	;CBI@k
w:bill	aH>G=T
w:billet	<@>?aV
w:binnen	]1KPT@
w:bins	;A4J<s
w:bird	JC5JVa
w:birth	?MBMSi
w:birthday	>FTG+[
w:bis	I9OQUV
w:biscuit	BDVJ=a
w:biscuit's	EG8IAl
w:bisher	KJ8JHk
w:bisogno	[YUS;A
w:bit	ZG]AU>
w:bitte	a<:Qd6
w:bitten	ZE?<a8
w:bizum	nB676D
w:black	<I=HaP
w:bleiben	4Eh5/T
w:bleibt	M<DQMX
w:bles	a[;JD>
w:blijft	MNZ>.N
w:blijven	9D_P-O
w:bloccato	>R4GX_
w:block	:D_EaF
w:blood	7B2CaT
w:board	D?,B_]
w:body	MJ<HbI
w:boete	:JNMJh
w:boiler	Q9F@PY
w:bollettino	f>3E?N
w:bollino	:@_D<U
w:bon	6Da>XN
w:bond	P7VD1W
w:bonifico	^1485S
w:bonu	.DBAYi
w:book	V>H?ZP
w:booking	=L9K]N
w:booster	0>LDo?
w:born	CI?JEp
w:borrow	SGX>AM
w:both	^DR@e5
w:bottl	=J?FOe
w:bottle	@MIMZY
w:bought	R2HCGa
w:bound	6N5bVM
w:bowl	KKXE7Y
w:box	2Oq[GB
w:boxe	0BUFXQ
w:boîte	aT8;5d
w:branch	8ABEVm
w:bras	BHCK7j
w:brauchen	KOJ^a2
w:break	=@FadF
w:breakdown	2@iEG?
w:breakfast	QG4JNZ
w:brest	JKBMFc
w:bridge	6EAH<l
w:brief	-=QJLe
w:briefje	7EQbU<
w:bring	f804aA
w:british	9DLGVd
w:broadband	<[ZG6S
w:broker	Y;8DbJ
w:brother	5LCJ9n
w:brought	LA;GUZ
w:btw	=QGI=a
w:buchen	Vp7WA"
w:budget	@JANFo
w:build	V@OF7P
w:builder	KK/E;n
w:built	;J7I;o
w:bulb	ULCM?Z
w:bulk	>bLNIA
w:bulletin	=H;KN_
w:bureau	hH=E5Y
w:bureaux	GK=W?a
w:burgo	DM8SB^
w:burial	WKbMH@
w:burn	>ICM9l
w:burst	5I5IZY
w:bus	K3OJ>a
w:buse	8H<D7o
w:busines	b@KB9I
w:but	RB;?6l
w:buy	2?H>7l
w:buyer	J@3E_U
w:büro	NHU<5^
w:c	TBK76a
w:c'est	VNHf,E
w:c'è	7FKZ2a
w:ca	UFIJ:Y
w:cabinet	M^HJX;
w:cachet	@JTY;I
w:cada	:7:@6r
w:cadeau	WA=B5j
w:caduca	17m@7F
w:caducidad	:<kGA?
w:café	SE7AcG
w:caisse	<e7JCG
w:caja	Q>P?<^
w:cake	ME4I)k
w:calai	8KKOHk
w:caldaia	@Ja:KV
w:caldera	FF;J;h
w:calendar	aA/?QN
w:calendario	CF>L@h
w:calendrier	;GDHDj
w:california	ENHN?d
w:call	^BFW>O
w:calle	BENH?b
w:calçotada	AF@Jo1
w:cambia	1RaP<K
w:cambiar	INFNGb
w:cambio	:BCIbL
w:came	9?,G4~
w:camera	DLAM:m
w:camp	;B*AfJ
w:can	R?HFaO
w:can't	;=c9m<
w:canada	J?];8S
w:canal	<EDHYX
w:cancel	:M8q^6
w:cancelar	dG?DV5
w:cancelaremo	tJD8>,
w:cancele	FLGaFL
w:cancell	M6?R2k
w:cancellation	M@'bSK
w:candidat	UN@JDS
w:candlelight	>I@E9k
w:cannot	VGpB.1
w:canone	Bf3?.U
w:cantidad	cBAH@F
w:cantine	VE9?;V
w:capital	>;4HGp
w:caption	IcJ^H4
w:car	-Q^TaB
w:card	HRZH9S
w:care	D?h8CG
w:caretaker	FL8C_P
w:carga	3h3<8S
w:cargará	XV?E<D
w:cargo	8lU9JA
w:carico	Aa>KDH
w:carnaval	JDHMBd
w:carnevale	FI9JTX
w:carol	3GW@>i
w:carri	<WARaU
w:carry	?BjdO0
w:cars	@J7KcK
w:cart	AX9CAa
w:carta	)yU>%?
w:carte	HLP,PY
w:cas	<IC2Te
w:casa	3=76rJ
w:case	I82c7a
w:casella	GFf@CB
w:cash	p7,<"N
w:cashback	9HAOLl
w:cashier	aK;I6Y
w:caso	3WIOWS
w:castle	ALZI>M
w:cat	AKIMEc
w:ceas	5DxB>-
w:cease	2C|I7&
w:celebrada	BIFMJb
w:cellar	;H;_;U
w:celle	BIaJGG
w:cemetery	FHDI@b
w:cent	9GFW8g
w:central	VCNTW@
w:centrale	=>e</O
w:centre	7GB<Of
w:centro	>D;FVZ
w:ceremony	=K@LWV
w:cerrada	BH?I@k
w:cerrado	;E:C;m
w:cerramo	_F=MBK
w:certificado	@LEa@T
w:certificate	2Bb<KN
w:certificato	9GVG6a
w:certify	6J?J@o
w:cessa	EHlIG4
w:cessera	F>eB@C
w:cesserà	>F_F:K
w:cette	aJAIPF
w:chacun	Ah;C@F
w:chair	KC7GVV
w:chambre	CK=IaF
w:chang	9ON2hU
w:change	106={L
w:chantier	eH9HBV
w:chaque	3T5:[f
w:charg	Bn9Y0L
w:charge	gKCU9E
w:charity	AH5Ifa
w:chat	1C;CXl
w:che	GaLCRN
w:check	NAN:KZ
w:cheer	9FHKAl
w:cheese	H=7ILc
w:chequ	_c8@S5
w:cheque	fL:9HH
w:chez	';5N[^
w:chf	[WS66H
w:chi	;5L[:a
w:chicken	:JF=Qa
w:chiediamo	gK@CL7
w:child	W@GOOM
w:child's	VDTH>R
w:childcare	XMeMC:
w:children	>HRK@a
w:chimney	;LD>?i
w:chinese	JM>MaF
w:chiude	?TgC0>
w:chiusa	6I7F9y
w:chiusi	JKELEa
w:chiuso	LF6@9p
w:chiusura	<F9I:m
w:choir	ZG[G7G
w:choose	#=[8l5
w:chp	EKHM@g
w:christma	IW,@%l
w:church	NB4H5b
w:chèque	iI-4,L
w:ci	PO9GZR
w:cialde	IJcJ>B
w:ciclo	ILcLGC
w:cierra	.6a<,Z
w:cimitero	HO<K6o
w:cinco	5>Y?9W
w:cirugía	AI:K[P
w:cita	5;;AQ_
w:citation	ZN]IC?
w:citizen	WM?C_D
w:city	?D5J2v
w:civil	?H@J^N
w:claim	/OO9kS
w:claimant	AE?BW_
w:clas	@8T9PT
w:class	^H4H:]
w:classe	7C5CNh
w:clause	NGJL?Z
w:clean	M@CI4h
w:clear	l:7;7M
w:clearance	1GHH?d
w:clerk	]H7B,a
w:client	_?MPEF
w:client's	AN<NFf
w:cliente	:]NGOJ
w:clinic	)B:C]_
w:cliënte	=?]D:P
w:clock	IK:J^N
w:clos	R=KALX
w:close	S6QgV:
w:cloud	<AiC5A
w:club	H7KTWQ
w:club's	@KaLEH
w:clubhouse	MH>JdF
w:cm	=LAJ:q
w:co	[9MDWH
w:coach	V=)5MY
w:cobertura	H9a>2Q
w:cobrado	1=KLMo
w:cobran	[D9N;[
w:cobrará	6^OJCN
w:cobro	YY;B>G
w:code	=;S7T[
w:codice	BBNF@a
w:cold	:LCJ<l
w:colin	GH<J2l
w:collect	Jz)@U7
w:collecte	>HBL0u
w:collection	SW>8@T
w:college	dFaH4:
w:colonia	=DVJ;Y
w:colour	7HUD4f
w:com	H?V<MR
w:come	SU[>ID
w:coming	Q8ZJRJ
w:comité	DHHZh4
w:comme	MaQUa7
w:commenc	2BUF>]
w:commence	8H6FX_
w:commencement	AG9K7w
w:comment	4H1@sC
w:commission	2ABE>m
w:committee	OE08V_
w:communication	_E<C:R
w:communion	FLJN=g
w:community	<G@HWa
w:como	aRRV"A
w:company	;a0>8m
w:compañía	ADDT7d
w:competition	=K?HYT
w:complaint	II<I9e
w:complet	/AaF4a
w:complete	SG0<_L
w:completion	ZAPG>M
w:compra	8AV><a
w:compreso	]RUfH(
w:compri	?G_D_8
w:comprobante	;GAB^T
w:compt	nE;F=7
w:compte	La9Y5L
w:compter	DAJ@[V
w:compteur	CF=@aQ
w:comune	6@K>0r
w:comunica	TJZXC@
w:comunidad	XVSF;I
w:con	QMU?JO
w:concedida	6E]HGe
w:concern	7M>JBp
w:concert	>A3DNc
w:concession	8KaJZB
w:concessione	:FnF49
w:concierto	KIHKaB
w:conclud	9EqE=3
w:conclude	BGaICF
w:concluye	B7fB?D
w:condition	ABU>GZ
w:condizioni	DV;XD_
w:conexión	4F^KOW
w:confermiamo	CCTFf9
w:conferr	@J:M?l
w:confidential	CI;IBj
w:confidentiality	GLBJLa
w:confirm	KC%E_a
w:confirmamo	CDQLaI
w:confirmation	>D@E<j
w:conforme	@>3IRg
w:congé	(=oN,F
w:consegna	CE<HP^
w:consent	5Ja:aC
w:constaté	hBHI=@
w:consular	cLAJY5
w:consult	8IaJA_
w:consultation	GF6H:m
w:consumer	<NHJaV
w:consumi	BKCNJj
w:contact	/GLGU_
w:conteggio	c@3JAP
w:content	@?KFM_
w:contest	TN=<_]
w:continu	;JIY>a
w:continue	XGfaP(
w:continuou	=I6IGn
w:conto	?a&S-a
w:contract	4AjS7J
w:contractor	7M9@7m
w:contrario	.PZLTI
w:contrassegno	BJ_I:L
w:contrat	V:bJ0F
w:contrato	C8aPLD
w:contratto	E>aP=J
w:contre	;[]KY=
w:contribute	>H>J^P
w:contributie	^:<TAQ
w:contribution	b@1C6S
w:contributo	>IGLDg
w:control	:Y;H[a
w:controle	:DAF[R
w:controllo	12,:fV
w:contrôle	@Bc7SE
w:convenu	VGaF=G
w:cook	@G>JaH
w:copertura	6Sa4PB
w:copi	BH5AkJ
w:copia	?FR7eC
w:copie	7FMMYP
w:copre	?Yl?A1
w:copy	6CF@W_
w:corn	HIAK3n
w:corner	ZFCI=Y
w:cornwall	IOKNJa
w:corporate	PJ@IF^
w:corporation	]D3G<Q
w:correction	IJ<Fl8
w:correo	0GUeA?
w:corriente	AE^<TK
w:corso	SJf7%E
w:corte	PE;I9c
w:cortesia	aI=Ia;
w:cortile	<E<AaQ
w:cosa	d]QCM.
w:cost	eI0@GO
w:costa	F][GE@
w:costi	AF5aA]
w:costo	6aSBML
w:così	4A5UR]
w:cotisation	GaN>=V
w:cottage	fIJL@E
w:cough	dMTMX7
w:could	j@"=?U
w:council	4?MABl
w:count	[?,?]N
w:counter	l;L@W2
w:country	?MaHCI
w:county	KCMG2^
w:coupon	P?&D@q
w:coupure	RKEJ;a
w:coupée	AF;J8s
w:cour	1=c>NM
w:courier	3F9I7q
w:courrier	4=Df4W
w:course	&BJD][
w:court	S9WCRK
w:couvert	RFa:9K
w:cover	IGiM<B
w:coverage	G=k5O9
w:cr	==LMHn
w:crack	RIbKH?
w:crane	CMDMCa
w:crat	<J4_ZC
w:credit	=2aC@]
w:credito	>_]C:I
w:cros	aKHJ?M
w:cross	1I;H>u
w:crouch	KKENId
w:crown	'AOGfI
w:crédito	>^9K_C
w:cs	<K6J?m
w:cubierta	<HeE<D
w:cubre	4Ka=AN
w:cuenta	Yi&.BD
w:cumple	CCgAC@
w:cuota	Of44-X
w:current	F<YBHU
w:currently	IKDMHc
w:curso	Q>XCWB
w:customer	J=UB4[
w:cut	m>";SM
w:cutt	BIAN9h
w:cv	?KTHAa
w:cycle	=<:HFk
w:cylinder	[L?L<U
w:d	6;V@,b
w:d'accordo	DC?G5n
w:d'assurance	GDcJDE
w:d'auto	:J>;j>
w:d'eau	:DYFXN
w:d'effet	FJ:LEm
w:d'envoi	?KEJBf
w:d'expiration	?HSJFT
w:d'hiver	CJDJ=f
w:d'ici	j/AVK;
w:d'identité	=IV>h0
w:d'inverno	=DIKaF
w:d'office	<LUa@>
w:d'une	=K8FWa
w:daar	AH?>aU
w:daarna	LUm0P9
w:daarom	_DZF:G
w:dafür	=I4UZV
w:dag	+TT2NU
w:dagen	SCcF<=
w:dagteken	AG=KBo
w:dai	AJI@^M
w:daily	3H2CSr
w:dall	FJAF?i
w:dalla	A^:>5]
w:dalle	=BAOQ[
w:damit	;RLDZU
w:dan	WEfK]-
w:dana	@KAKBi
w:danach	FX^[F-
w:dance	AF;G<g
w:dank	BEAGDi
w:dankend	C?HLKc
w:dann	^TSZL.
w:dans	c:MZ%M
w:darauf	CKGg<C
w:dare	@DJ>bG
w:darin	9M>@Fj
w:dark	8?kA@9
w:das	LS[T9I
w:dass	K>?XXN
w:dat	EYT^"Q
w:data	6hI=+T
w:dated	JF>F=m
w:datum	B7MVVQ
w:dauert	DKhDAF
w:daughter	EF9I?i
w:daughter's	TK<ME_
w:davon	]D;]<C
w:days	aAU=OF
w:dazu	BR;I^K
w:dd	YC<K=^
w:de	QLG@QZ
w:dead	/AnJ9@
w:deadline	L2#OjE
w:deal	6;U?2_
w:dear	RJO:<Y
w:death	;L]KIJ
w:debe	d>PQ*E
w:deberá	VFX?]6
w:debit	I~8>6/
w:debito	o>;L@6
w:debt	dE5B]7
w:dec	=JFN@n
w:december	>C?]=e
w:decide	AL7@7j
w:decir	>AMZ7Z
w:decision	*G<=Ir
w:declan	fGB@HN
w:declar	FL>NIj
w:declaration	9EPDcM
w:decorrenza	6@^C/Q
w:decreto	FKCNBd
w:deduct	Oi=KDB
w:deductible	=INDCa
w:deduction	a61B0M
w:deed	JG:BEa
w:defendant	>I8F8j
w:degree	@K6G^^
w:dei	K?57Od
w:dein	?GD@;k
w:deine	<E@4;n
w:deinen	8QO?;b
w:deje	HGSXW>
w:del	E:REP_
w:delay	8K7KWk
w:delet	9HZJI^
w:delhi	CIHMGf
w:delinquent	i:1E?G
w:deliver	BA;RVZ
w:deliveri	>K<K?l
w:delivery	J=K@1h
w:della	;PDNL_
w:delle	Q;5UbM
w:dello	LJ[D@V
w:dem	XCQH4X
w:demand	bE9F<K
w:demande	ATK=aD
w:demandé	7UND<^
w:demeure	aEDGEL
w:den	QRS<WE
w:denise	dH?@a?
w:denn	9EPe4H
w:dental	>DZB+a
w:dentro	?HK:Z[
w:dep	C@CN:j
w:depart	5JKKaJ
w:department	PI5DQ^
w:departure	6E8KOa
w:deposit	d<AC/U
w:depot	EK:KLg
w:depui	IB(T-q
w:derecho	BDaG<J
w:dernier	P4DZ>Y
w:dernière	Q9aF9M
w:derrama	he1F9+
w:des	K;;IYZ
w:description	7CHKJs
w:descuento	/RIA8f
w:desde	=J=V>i
w:desea	<IOZ:Q
w:deshalb	SJi?99
w:desidera	9EdCIP
w:design	AMENCc
w:desk	[?aY;>
w:despué	J:Z^2E
w:dessou	6ZJP@Z
w:detail	CAX@YR
w:detalle	8G?BaQ
w:deurwaarder	aJ@FAI
w:deux	V?aG@L
w:deuxième	T^8F;M
w:devant	FJ8J:m
w:deve	[A^]+?
w:development	?M[KCP
w:devez	cI@CGI
w:devi	<G7FWj
w:device	C>cLOJ
w:devolución	SB:D]G
w:devuelto	+1>JI}
w:dex	HLDGJa
w:deze	I?MSSP
w:diary	UM:IaO
w:dic	EMFNLb
w:dica	8FIZSC
w:dice	;BTX5U
w:dicembre	GW<BAZ
w:dicht	CI/D6w
w:diciembre	<N6=X^
w:did	)H)A5~
w:didn't	9K:K@n
w:died	DKFMBf
w:dienst	@G=K=m
w:dienstag	8@/@i@
w:dient	fK^B>5
w:dies	A;pZ:3
w:diese	TC_>QA
w:diesem	;W>?Ta
w:diesen	RJJ@c3
w:dieser	aJXH]3
w:diesmal	LYTXF@
w:difference	X]?J9C
w:digital	@GUJGX
w:dimissioni	@@BYXO
w:dinner	?<4ERa
w:dinsdag	HB/?gH
w:dir	8H]?CV
w:dire	YIZ^?2
w:direct	"v=@O[
w:direction	9E4O7o
w:director	ZL=IaC
w:dis	?KdZ66
w:disappear	-8XCZK
w:disc	EKdLG>
w:discharg	QG3G8k
w:discharge	VF-?aN
w:disclosure	BK?FFh
w:disconnect	0?ZJEV
w:disconnection	qNGLI/
w:discount	a>O>5L
w:disdetta	HJJc<L
w:disdetto	RL]?EM
w:dishwasher	>K@K?h
w:dispatch	:H=H<k
w:display	?LPL=a
w:disponibile	dDJNAC
w:disregard	#JBE>~
w:district	3G4B,w
w:dit	b>UT<A
w:dite	=L5MTe
w:ditta	AL;F<i
w:dividend	*KGLCv
w:dni	;G^>SK
w:do	[RQQV8
w:dob	:E4I<~
w:doc	>MINMe
w:doce	BBDc?L
w:dochter	QEQJ>X
w:dock	LNPMaD
w:doctor	3aHKQJ
w:document	7E9CdW
w:documento	;G<D7n
w:doe	RC7ZXB
w:doen	R65:^O
w:does	cF_?-A
w:doesn't	ZIP?[@
w:doet	C@KRWS
w:dog	?IRH9_
w:doing	=M<NKm
w:doivent	[DEC[>
w:dollar	aCDD+R
w:dom	EG>JAg
w:domain	JS^:<K
w:domanda	=LX<bD
w:domenica	RG17fB
w:domiciliation	Ta<KAG
w:domicilio	7>7>lE
w:domiciliër	+r.?3B
w:don't	I9E_IV
w:donation	-X<G9m
w:donderdag	:<8EaI
w:done	<;L<Ji
w:donnerstag	GN<M<j
w:donné	?Fc2>P
w:dont	RDEH?a
w:door	IQ8HIa
w:dopo	/4^YDL
w:dort	KMFMFa
w:dos	^P7C:[
w:dose	*6J>jL
w:dossier	?<P=aX
w:double	-B+Bba
w:dover	8KKOHk
w:down	W9a<LF
w:download	?KdFZ5
w:dr	N:<?P[
w:draft	dW3=S9
w:dran	ZB7@SY
w:drauf	TKa@=K
w:draw	Z<JDHT
w:drawn	d<6KBI
w:drei	K:e?a9
w:drie	Y;f<:F
w:drink	2HMC5m
w:driv	8Fa>YG
w:drive	GA[>BV
w:driver	]F<DUL
w:driver's	KM>CP[
w:droit	P8WN1S
w:drop	^@EGTF
w:dropp	RAOI=S
w:dry	/AW@PX
w:dt	Z:7F5W
w:du	FDBHMk
w:dublin	AMKM3o
w:due	X@JB^K
w:dues	WY1@&S
w:dura	<E]P5O
w:duración	?ROEFX
w:durante	DJ;JAj
w:durarán	FIAJBd
w:durata	:B}=8*
w:durch	DDZ]A<
w:durée	BD^;7M
w:dus	aSCDKG
w:duty	SDC@:W
w:dwarka	BIGLGf
w:dès	7NM?VR
w:débit	Fe7GEM
w:débito	;n7B=8
w:débité	1lAaB3
w:début	<PFE<a
w:décembre	I=8ChC
w:défaut	YA_]77
w:délai	aQUPH>
w:délivrée	GE?LEe
w:dépense	IKFMLa
w:déplacé	FN;ICh
w:déposer	fDM?Z:
w:déposé	B]<L<T
w:dépôt	ID;MZT
w:días	CFh=.L
w:dû	SX?GUC
w:dürfen	hFYC^(
w:each	hY8CM?
w:earlier	?BT?K]
w:earliest	DF3CX]
w:early	&BCATj
w:earn	,B_F8U
w:east	C:HI6m
w:easter	;GO@Pa
w:eat	@K<FMg
w:ebenso	FOGDLa
w:ecco	aFBLIG
w:edition	;DELFc
w:ee	9E;D6q
w:eee	BH@J?f
w:een	5<USTR
w:eens	>FACaL
w:eerst	<e;B7S
w:eerste	a^D9[:
w:efecto	=;I:2k
w:effect	9Aa@0Y
w:effective	I>FC<b
w:eft	cB=I4H
w:egger	DI>MJf
w:eigenanteil	aBDG?Y
w:eight	8EaAAZ
w:ein	PZ?a9J
w:einddatum	;:wA3,
w:einde	9>kYV%
w:eindigt	)4Z:8_
w:eine	a9;CG_
w:einem	EIU?JT
w:einen	RLQP@R
w:einer	YEaO@2
w:einfach	ZZaI5?
w:eingang	c@6Y<H
w:eingegangen	=F2L6v
w:eingehende	?GKLLd
w:eingeht	cIDZ=6
w:eingelangt	HMCUFa
w:eingetroffen	JO?^GS
w:eingezogen	Oc7DF:
w:einlösbar	9B^>6O
w:einmal	WE;FAb
w:einschließlich	W@CaQ4
w:einspruch	?N:>q,
w:eintritt	@B:D6s
w:einverstanden	SIBd><
w:einzuzahlen	jG4E;<
w:either	QC_?CK
w:el	ONG@M]
w:election	4HRJ6b
w:electric	OH:K6n
w:electricity	E;a@JQ
w:electronic	7HQO_N
w:elk	GJR=IY
w:elke	OEd77J
w:elle	?Xd@,L
w:else	OGa.KQ
w:eltern	5GAF5n
w:elternabend	EI@JcB
w:elterncafé	FKHLbB
w:em	H9Q?5Z
w:email	-CUa^L
w:embassy	aKAG:L
w:emergency	7ECJCq
w:emessa	DGFJ>j
w:emi	[R6I>K
w:emisión	<F=K@v
w:emissione	?B6J9o
w:emitida	?EAKGi
w:emitido	:G9L>q
w:empieza	]>TT_9
w:empiezan	GG?INY
w:employee	>K=FFn
w:employer	"H>?=~
w:employment	<F]>:R
w:empti	aG7EaB
w:empty	GD]:CU
w:encaissé	5JLOMm
w:encargo	D:]JBJ
w:end	J=V]-S
w:ende	AD]91O
w:ended	9A/>8|
w:endet	A3_YFB
w:ending	:bg>;C
w:endorsement	BK:MDj
w:ends	,6tB2F
w:ene	aD?ADC
w:energy	]M=@1X
w:enero	Og2:-M
w:enfant	JL[Ie8
w:engineer	">O;iM
w:enjoy	,AXA.m
w:enough	F]:d3O
w:enrol	JM<BYW
w:enrollment	DHAG?g
w:ensuite	@aVA>Q
w:entfällt	599AUk
w:entgelt	4D=GHr
w:entitl	*BlI9E
w:entièrement	JJDLDe
w:entlassung	MMCOKc
w:entra	?@OE>^
w:entrada	;>/[]J
w:entre	//)?]a
w:entrega	9>-WiC
w:entregado	EHBNAg
w:entretien	:BI>cF
w:entri	aEM?a4
w:entrichten	lF7E>:
w:entro	a3B^X.
w:entry	a@W@@H
w:entrée	ED>J<l
w:envelop	HI8J2e
w:envelope	lET@N0
w:envoyé	?I?I@m
w:equal	dFCG^8
w:er	aF<QGM
w:era	'42;0~
w:erfolgt	:UCEaS
w:erhalten	;7W88h
w:erinnerung	DGGGGa
w:erlischt	?Eg^@1
w:erneuern	HU8DGa
w:erreichbar	FLEEBi
w:error	:H6Dea
w:erst	;Y;_=]
w:erste	Ih(@0U
w:ersten	eXAE;=
w:erstlaufzeit	HK_6JQ
w:erstmal	4df1B8
w:erteilt	XUBD=Y
w:erwarten	gBEHE<
w:esa	2<]Q=W
w:esce	DC?K;l
w:escrito	B>MUQP
w:ese	Y<@K_I
w:eseguito	792BTZ
w:espace	;CIc2K
w:espera	SFc>^1
w:espèc	aEFC=R
w:essensgeld	=cHHEG
w:essere	GC]TP?
w:est	;>M>Lg
w:esta	^=PIGG
w:establish	@K;NEi
w:estará	DH?I?l
w:estate	UG>I9R
w:este	?>:db@
w:estimat	/E?ESd
w:estimate	1H'CUt
w:estudio	4C=HAq
w:está	2>b2;^
w:et	HaVBa>
w:etwa	4C8a5n
w:eur	pE"=8F
w:euro	ffLE'=
w:evaluation	DMFMFb
w:event	6JHIaR
w:ever	GDHG3e
w:every	LXB:JY
w:everybody	<D^9.i
w:everyone	NG5E2i
w:everyth	QG7?5i
w:ex	0G4D<s
w:exam	S?JAZG
w:examen	:BY?QP
w:examin	AMHIHb
w:examination	aB3D]H
w:example	":bY'h
w:except	IM:LTc
w:exces	e;5F?I
w:exchang	=H7KBo
w:exchange	6?5H9r
w:excl	9LHKJa
w:execut	>JKJCc
w:execution	BMANLg
w:exemption	<DkJG;
w:exercis	4K/H@v
w:exhibit	JK9K@j
w:exhibition	TK0I;j
w:exigible	p<9F?5
w:exist	DIcMEN
w:exit	4DaSXE
w:exp	)1s:.:
w:expect	W99;&b
w:expens	@LLOMb
w:expir	68e@5S
w:expiration	+9a=7O
w:expire	83dAZB
w:expiry	"=nB;I
w:export	CMGNMa
w:exposition	DN7FAi
w:expres	=I@JBg
w:extend	REdC6A
w:extension	PGVGd8
w:extra	M5D>K_
w:extrait	>HVL@[
w:eye	HH8Ka[
w:eén	WBUY7D
w:f	O;K>VR
w:facciamo	CD8GS[
w:factura	]R"S_<
w:facturación	=H;G]U
w:facturado	HIGMJb
w:facture	LA<FRd
w:facturé	.BLQ^Y
w:facturée	MNGNLa
w:factuur	NHOD=a
w:factuurdatum	DEELHl
w:fail	G>USTM
w:fair	8<@FUm
w:faire	jF'I^;
w:fait	-KR9Bh
w:fall	g7aT-;
w:falta	=F:<7o
w:famiglia	8GYDFb
w:famili	OK<JJX
w:famill	iED@?<
w:famille	FGTC<W
w:family	D<ZAJa
w:far	2Gga7G
w:fare	aAJQR@
w:farm	?GDGNe
w:farmacia	@LJMKe
w:fase	DKAMDi
w:fast	7IDIV[
w:fatta	a@4;PL
w:fattura	>bOQ8L
w:fatura	-DEICs
w:fault	8McJ@J
w:faut	aIa:=3
w:faute	JFP@^M
w:favor	aHT:a,
w:favore	0<68tH
w:favour	aGUK:J
w:feb	eJDKIA
w:febbraio	^][X@4
w:febrero	RcNKD?
w:februar	TfSHA<
w:februari	Wc7ID@
w:february	eE[G:<
w:fed	>LHNKb
w:fee	jY<J0C
w:feeling	:N6s47
w:fees	x:K?"=
w:fell	7EDIOg
w:fence	5D9E8o
w:ferie	<KiG9<
w:ferien	=IWG@U
w:ferme	YE8E?Z
w:fermeture	DI=Y=c
w:fermo	BDZC9R
w:fermé	HHMK?b
w:fermée	DG;K@i
w:ferry	HH0A5p
w:fertig	:E9YAh
w:fest	_>FAVE
w:festa	FI;LQX
w:festivo	FB5E>o
w:fetch	<AWEaJ
w:feuille	ZB:F[G
w:few	:KLJ@d
w:fibra	:C_KEQ
w:fibre	Q?;J@b
w:field	5FOFUV
w:fiesta	BIJE>f
w:fifty	9I[KFV
w:figur	<HDIWd
w:figura	hKCGB:
w:figure	][?GDD
w:fila	9^GT5V
w:file	TXN:TG
w:filed	0IQFZQ
w:filiale	>J?[@[
w:filing	EH4Hh<
w:fill	E@TEn7
w:fin	P2TETJ
w:final	a>T:LH
w:finale	FG=J4o
w:finaliza	DGfGI;
w:finally	CK>_@Y
w:financial	<LTLJX
w:find	TBW:?U
w:findet	@H?HTX
w:fine	k;H8<C
w:finisce	?XuA7&
w:finish	79k="R
w:finit	B>q:7>
w:fire	5EbG0M
w:firm	RGQI9S
w:firma	f8CRED
w:firmado	VAF=[J
w:first	ZV;?<Z
w:fiscal	BLAMIg
w:fish	OE^;KK
w:fit	[GaEE>
w:fitnes	EM?LFd
w:fitt	AA-C(x
w:fitter	HH5KY^
w:five	OF6SYS
w:fix	ZCcD3?
w:fixed	9Ap<L>
w:flat	9A^;XJ
w:flight	7GTIPU
w:flood	=KKKAa
w:floor	;B-ECs
w:flower	>L;KX_
w:flu	CM7JaT
w:fly	5A_>_E
w:flying	ZD;J;S
w:fob	:FcJCG
w:folgebeitrag	@L<MFj
w:follow	S>:>>d
w:fond	dD9C;L
w:food	7=QEYW
w:force	1C_A.Q
w:forecast	TH:G<W
w:forfait	5BGIEl
w:forfeit	MHcH:@
w:forget	KDJG+d
w:form	6HRJfI
w:forma	7ZBX6]
w:formule	>VZU8K
w:fort	?HaF8N
w:fortbildung	9BfF6D
w:fortnight	K^YJ@D
w:forward	<B6C_a
w:found	e7?V+J
w:four	I;aIOI
w:foyer	SH?>3f
w:fr	N[%K[H
w:fra	EHDJ<g
w:fraccionado	g]NNM0
w:frai	L>OIbG
w:fram	8EaH=J
w:frame	_HtE>%
w:frau	<@6@Ui
w:free	2KR2Gg
w:frei	8<J@Pa
w:freiburg	DKAMFh
w:freitag	RC7]TG
w:fresh	4EgJ5E
w:fri	[;JH]@
w:friday	X9UOMH
w:friend	.CiQ.N
w:frist	U=ZF1L
w:front	eFNP2L
w:frost	YEKG9R
w:frozen	SIJH9Y
w:frühesten	DHQ=;]
w:ft	4F[I8S
w:fue	8J5A=m
w:fuel	QDEG3[
w:full	R;ZNTG
w:fully	.KMJA^
w:fund	a2W9-M
w:funeral	JD7D0f
w:further	TJl9?@
w:fv	;GbKHC
w:fx	AHIMId
w:fällig	]Y];E'
w:fälligkeit	aAO<,M
w:fälligkeiten	hBIKJ=
w:fälligkeitstag	T>>H@U
w:fällt	CEeI<A
w:février	?KRBPY
w:fünf	?I[HCU
w:fürs	>JVI]C
w:g	5BRD4c
w:g'day	:J@KBg
w:gaan	CFLF4j
w:gaat	Wa@F=O
w:gal	=KFNFj
w:game	FD8H1m
w:gap	][0GYX
w:garag	6NaGe2
w:garage	X?LPEM
w:garanti	SPYB5M
w:garantie	7>w=61
w:garantiert	>H5@@l
w:garantía	8=]D8O
w:garanzia	7=f@;J
w:garden	;9><.q
w:garder	XGh;78
w:gas	L0CBRa
w:gasto	S927aR
w:gate	R=_<"U
w:gave	<CZD0X
w:gb	>;g@-F
w:ge	VGIO8Z
w:geb	AE=LEt
w:geben	OEV]G0
w:geboren	FHCJEj
w:gebucht	8JEK=p
w:gebühr	HQ8P8a
w:gebühren	V:HGIP
w:gedaan	CAVJ7[
w:gegenstandslo	AM?>@i
w:geht	AMlTB7
w:gekauft	@F<MBj
w:geld	|M?"(>
w:geldig	9DT:8X
w:geldt	3BF;8m
w:geliefert	;G;K@q
w:gelieve	SG_CY.
w:gelöscht	6J]G>S
w:gemaild	7DAMFm
w:gemeente	D?:@Si
w:gemäß	FGbMHF
w:genannten	?]OHCV
w:general	9HJJcI
w:generat	LIAF;g
w:gennaio	^=?JBK
w:genügt	6I2fY@
w:geplaatst	=>YC8Z
w:geschlossen	5D^@PN
w:geschrieben	;I=KFl
w:gesendet	II?H:k
w:gesloten	<?<B&|
w:gesperrt	?H:E7p
w:gestione	FI8]>T
w:get	K;<4Re
w:gets	sFW<F/
w:gett	H>OF^F
w:geven	ZB2ARY
w:gevraagd	@DWJCZ
w:gewesen	0:8E=t
w:gewohnt	=fHJCC
w:gewoon	Mb[CH:
w:gewähren	gNMNN9
w:geöffnet	GLAJ@a
w:gibt	QF3=Q^
w:gift	?T'83u
w:gigoptix	ENDNLg
w:gilt	L9_M%N
w:ging	;>?K?m
w:giorni	RSON4R
w:giorno	VBV<PI
w:giovedì	Q?2MUO
w:girl	IKGN>b
w:giro	Q;EMGV
w:gita	NB/<WU
w:give	a7][A9
w:given	N?TN7U
w:giving	1YRXSK
w:già	Y5NC(^
w:glas	?HYE2P
w:gli	c>2;5Z
w:goed	BCI83m
w:goede	BJ<Z:[
w:goes	SaB@TI
w:going	Y3OC5S
w:gold	5:QC5a
w:golf	[ISWM=
w:gone	&=a9aK
w:good	SCiE:>
w:goodbye	0GeJ?H
w:got	AQ[9]I
w:graag	oAIFR(
w:grab	RH3C7b
w:grace	vA,a2+
w:gracia	X46];P
w:grade	>K4Fb[
w:grande	=B:HaJ
w:grant	>9c>)X
w:grateful	gKFI9B
w:grati	.=31Ts
w:gratuit	KMGb=D
w:gratuita	3A32Xa
w:gratuite	4G/5_V
w:gratuito	CF6@Oc
w:grazie	ZG>Y2S
w:great	cL@L>G
w:green	*Dg8GL
w:gribouille	>EIK_S
w:gros	0G;I@r
w:grote	BGZ>LY
w:ground	]a4@DI
w:group	0HCG7s
w:gru	C@;B:l
w:grundabgabenbescheid	aFELJC
w:grundsteuer	eA>IBF
w:grupo	FJ@J9m
w:gst	:WHX:Y
w:guarante	4EhE9?
w:guarantee	2EbG?J
w:guest	>CZ@WO
w:guthaben	5D[ED_
w:gutschrift	R??HCa
w:gym	@ZdI@@
w:générale	?E=BRU
w:gültig	8CW>7Y
w:gültigkeit	HJfJH8
w:h	>9KFiI
w:ha	H3AM0r
w:haar	?=YEc>
w:hab	WF@JDQ
w:haben	HBLA;h
w:habitation	BIfEGG
w:hace	G]G84Z
w:hacerlo	6BQc3M
w:had	+P:VIn
w:haftpflichtversicherung	aKHNLC
w:halen	Cf<G_5
w:half	kF(B]B
w:hall	A>J>dP
w:halt	=ACFYZ
w:halve	?B_J8N
w:hamper	5]?MD_
w:hand	Z:>VLP
w:handl	?IaNCE
w:hang	LI?FYP
w:hanno	*H^A9Z
w:happen	nU.=0F
w:happy	aK4J3W
w:harbour	S7RS,Y
w:hard	3K4r1K
w:harold	BKCLAh
w:has	JBM@Df
w:hasn't	fF.S.N
w:hast	F]ZGE@
w:hasta	Q/W]EI
w:hat	?JG4>n
w:hate	aH_MK9
w:have	Y?GPVJ
w:haven't	R@Y[K=
w:having	ZI4D]I
w:hay	>>ULbB
w:haya	aFGE@I
w:hdfc	BLKNHb
w:he	K>A;YV
w:he's	aB.DYF
w:head	TD@E7a
w:health	'X@;lT
w:hear	A>LQ]P
w:heard	HFIC7b
w:heat	SC]B1H
w:heb	?D:ETb
w:hebt	8WB>UT
w:hecho	L?<F;b
w:hedge	8I6?[c
w:heeft	[.QO&S
w:held	V<1CRZ
w:hele	7B9COf
w:helften	eGIMG=
w:hello	KC_B6M
w:help	a=XE5B
w:hem	6=3>Tm
w:hemo	=BJHeI
w:henrike	ML@NLc
w:her	_:BIBW
w:here	V>W;@Q
w:here's	Sa@KBL
w:herinner	8BQG=h
w:herr	<E;EdM
w:herrn	;DJEFh
w:heuer	W@][8=
w:heur	@H=_X@
w:heure	CIcGf1
w:hi	VLL:PN
w:hier	[EIV1O
w:hiermit	_HP<c=
w:hierover	ABAJBi
w:high	ELFK;h
w:hij	9R8D2q
w:hill	:J@MFi
w:him	<@8?Vi
w:hip	=M@MDi
w:hire	SQa<9B
w:his	N>JVCY
w:history	/<6Jac
w:ho	6@eNY:
w:hoeft	AUK0Ia
w:hoekstra	:IJNLk
w:hof	;FT>9a
w:hogar	9EAJDl
w:hoja	FL;FZa
w:hola	CHSG@X
w:hold	P:c1RD
w:holiday	VCLB-V
w:home	??=Aa^
w:honing	EFBK@g
w:honour	MGaE:E
w:hope	GA0B.p
w:hora	.?c:d9
w:horario	<N<I=i
w:hospice	Y=:GZF
w:hospital	]=[BLA
w:host	@>dG6F
w:hot	6FQD=a
w:hotel	g5)BNH
w:houden	SV_;3E
w:houdt	X;e:;O
w:hour	,FEOUh
w:house	P>T<c@
w:household	<LSL:Y
w:how	WiGC]1
w:hoy	FJ>QHa
w:hp	JK;KLa
w:hr	9IKGaP
w:hrs	B?XC[K
w:hs	7B^]Y:
w:htm	HLDGJa
w:hugo	HK@S>_
w:huidige	HHd@<I
w:hull	BMIKDb
w:hundr	.HKL<n
w:hurry	]E@F>V
w:hut	SINFe:
w:huur	INNB5]
w:huurovereenkomst	HGUJ@T
w:hygienist	8F[KVJ
w:höhe	Ha:W>Q
w:i	PD]C1W
w:i'd	oFAWJ3
w:i'll	Y>#R"_
w:i'm	T<"G"q
w:i've	MDBW,a
w:iban	>R?EVa
w:ice	=HGIGe
w:ich	fK6Q;Q
w:id	-CPA_V
w:iets	?a<LFQ
w:if	WDGQa@
w:ignore	9E-D0u
w:igual	aa.d<3
w:ihn	YaU/B>
w:ihnen	ADACPf
w:ihr	/?g<MQ
w:ihrem	P_=@BF
w:ihren	F>MXSM
w:ii	]X0F5K
w:iii	lQ?J<5
w:ik	e9L7[;
w:im	FCa:NO
w:immer	aKa<9<
w:importe	T41;XZ
w:importo	Oh;A=<
w:impos	7I=K>l
w:inc	?HFKDk
w:incasso	:Y2=RW
w:inception	YK5HEb
w:include	=K:L?n
w:incluido	BZ>A=[
w:inclusive	BJSe;>
w:income	<EPCcU
w:increase	AD>LIg
w:index	=@JKZQ
w:info	<C^HZ>
w:informamo	F5^=ZO
w:information	3aOA,V
w:informiamo	GHbLJB
w:ingang	VG<A9^
w:ingangsdatum	GHHKBh
w:ingresar	sGCA>2
w:ingrese	WFDI?R
w:ingreso	[9?GCS
w:inicia	D:]J@L
w:inicio	:A5DS^
w:initial	TL_LK>
w:inkl	C_QH>G
w:inleveren	8De3b0
w:inscription	8CRDXL
w:inspect	1DZD4_
w:inspection	(6];PS
w:install	8:8G@s
w:installation	:I6F7s
w:installment	I3YKE[
w:instalment	iT1F>E
w:instead	ON">aa
w:instruct	kL=J?8
w:instruction	4IXj;<
w:insur	EDaB8I
w:insurance	=9j9;Q
w:insurer	2eQ92Z
w:interac	6:DMMm
w:interdit	LOIOHa
w:interest	^D]B,G
w:international	ILWK3Z
w:internet	4CQD8k
w:interview	=H/DX[
w:into	D9PV<_
w:introductory	.EjJC@
w:inv	9HDJEp
w:invece	R@MQ2a
w:inventaire	JGBK>b
w:inventario	0@0CZg
w:inviare	<VBEl3
w:invierno	AN;I?h
w:invit	=KLLEa
w:invitation	9H6AFn
w:invitiamo	eLHGK9
w:invoic	YK<J?Q
w:invoice	YB5I@^
w:io	0BA=Qc
w:ip	AILNMc
w:ipc	HF?EHd
w:iscritto	[:aKQ7
w:isn't	U>aK0I
w:iss	?KULDR
w:issu	2DND3s
w:issue	MHFC=c
w:ist	F3[?aL
w:it	aCaFL<
w:it'll	/iLBSN
w:it's	MN_?SD
w:item	0>GGiR
w:itemiz	FNHM@a
w:iterra	GNEMLd
w:its	LJ_=-S
w:itself	aV?K0W
w:iva	3pF34F
w:j	1EUH;p
w:j'ai	CFUJe8
w:ja	YZZ9/I
w:jaar	)JcS:L
w:jaarlijkse	=5UB=b
w:jaarnota	GG:JEg
w:jab	=FHDYZ
w:jahr	XQP]4@
w:jahre	3=bR3N
w:jahren	DIBJ@e
w:jahresabo	GVdBG<
w:jahresbeitrag	Nd=UA6
w:jahresrechnung	FLAMGb
w:jan	MBEI>^
w:januar	Mb]C><
w:january	J=>HIa
w:je	]SMI=N
w:jetzt	AXZ35T
w:jeudi	<E<EQ]
w:jeweil	IYLW6O
w:jij	HC1VQ_
w:jo	9BOJ0g
w:job	4ESA7j
w:john	:NBMKk
w:join	@TC?'l
w:jonna	_J[LJ>
w:joseph	?MBJTa
w:jour	F?ON[K
w:journey	@JaIIR
w:jr	?JBKDk
w:judg	BMCNDi
w:judge	YL;H@P
w:judgment	:LFIZc
w:juev	?D@JbJ
w:jullie	4<a0RR
w:jun	hC8F;?
w:junior	^C7G2S
w:junta	A5DAaT
w:jury	;HTHaK
w:jusqu'au	F?QZDS
w:just	4ObVUE
w:k	H1UB0a
w:kaart	HB^XS7
w:kalender	@I<I8l
w:kamer	>IdG<F
w:kan	>8@^_>
w:kann	5CL/_Y
w:kantoor	YBKM2W
w:kanzlei	<I9_>Y
w:karim	]M=MET
w:karte	;ODPEa
w:kasse	6A>HDl
w:kassenzeichen	SBEH?T
w:katja	FKENm3
w:kaufdatum	EK=MHk
w:kaution	Q?:EAZ
w:keep	mJZ-D<
w:keer	bY4:AI
w:kein	^F;<9a
w:keine	4@JW>a
w:kept	MF:@]W
w:kes	hE?NB:
w:kestrel	MK7IOb
w:ketel	?KTHAa
w:kettle	OH1L^V
w:key	W6U;a9
w:keys	2>l6WE
w:kg	R@7C8_
w:kick	a>?J<V
w:kids	@??I2m
w:kinderen	<HAJKg
w:kindly	QPQ6^C
w:kit	_F;F:R
w:kita	:UGKE^
w:kitchen	MAR:WM
w:kl	[H;J;Q
w:klaar	4X-VM^
w:klasse	+D3J_]
w:klassen	;H;?ZY
w:kleine	EIb@j+
w:klick	1HRXQJ
w:km	A>>@Ma
w:knee	1GL^4]
w:knock	ZEUG6J
w:know	?CQVb<
w:known	8FYKFT
w:kom	=D@C[N
w:komen	I;X/Cb
w:kommt	>:@PaP
w:komt	S3D6dB
w:konto	aY:B)K
w:kontoauszug	ALGLHg
w:kontostand	2I>MCl
w:kontrolle	7C5CeI
w:kort	@I8CDn
w:kosten	WCSN8N
w:kostenlo	UF8YNM
w:kostet	YF5AIb
w:kowalchuk	?IaKIF
w:kr	p4/9(9
w:kraftfahrtversicherung	DKJLGd
w:kreeg	9I7CBn
w:krijgt	,V/6"~
w:krokusvakantie	OOFNDc
w:ksh	fF7J0G
w:kuchenspenden	FKHLbB
w:kun	SHQF_;
w:kundennummer	AJFMEj
w:kunnen	.DaRa9
w:kunt	M@JPBZ
w:kw	=AMLMh
w:kwh	E<TH8a
w:kx	>INLDa
w:können	==RZWC
w:kündbar	7<Pi6+
w:kündigen	Q=Xg(2
w:kündigung	0BJqF<
w:kündigungsfrist	FG=fEE
w:kč	a95>0H
w:l	AUKD8a
w:l'abbonamento	9aNU6O
w:l'acte	MLJMBc
w:l'addebito	@^NE;L
w:l'agence	ID>W[F
w:l'amende	RJ?83a
w:l'an	AJXB=X
w:l'anno	-X7eZG
w:l'année	^<PK-M
w:l'article	?IZ[JB
w:l'assemblea	HJFJe>
w:l'eau	FJ?C6p
w:l'indice	BB;JDk
w:l'iscrizione	SI]KW9
w:l'ultima	6[bB6>
w:l'échéance	Z@g;E5
w:l'état	FI=GYX
w:l'étude	^C@I9M
w:laat	/<]XV3
w:laatst	6>3a5e
w:laatste	SFca7:
w:label	GDKPd<
w:labour	3F]D4S
w:ladi	]KeMC9
w:lads	aJUK:G
w:lady	SKSE=O
w:lake	@LBL>g
w:lamb	aH8K;S
w:lamp	5J<KY^
w:lampada	:C^Y7Q
w:land	:><>eS
w:landlord	b=C=-R
w:lane	OEQF2]
w:lang	KA1U)r
w:lange	:LpJ<7
w:lantern	;I;B<m
w:laps	4;_=5W
w:lapse	0@aF>P
w:larkmobile	EC<JAq
w:las	B=LRaH
w:lastschrift	'i<ACN
w:late	bJ7>*S
w:later	c>TQX2
w:latest	dBGFDG
w:laufend	;E^HEI
w:laufende	>Cd70G
w:laufzeit	<?TN9X
w:launch	<D4Iaa
w:lausanne	IKELFc
w:laut	=HK[8Y
w:lave	;I?D<h
w:lavori	5F7A9q
w:lavoro	;BYC4^
w:lawyer	SK9DUY
w:lbs	ILFLDb
w:leaflet	IM9MKj
w:league	4IWI?b
w:leak	IGM?@^
w:learn	CL5I^O
w:lease	<IaSBI
w:leaseholder	_IGLa=
w:least	IET=FX
w:leav	UM9TEW
w:leave	N]AhR7
w:leclerc	DJaKJD
w:lector	FL=LFg
w:lectura	9=<DSa
w:lecture	GKDIbC
w:leden	FJ4V9b
w:ledger	[J>JEL
w:leed	:J2FR^
w:left	?Io>>F
w:lei	1QGNcH
w:leider	CEOJBa
w:leistung	6CXHB^
w:lemon	LNLOCa
w:lena	?>ZF<^
w:lens	<EhE6J
w:lent	>M<M?n
w:les	SN'4Ta
w:lesen	CLQ<Q_
w:lessen	=HEL>l
w:lesson	:8BY_X
w:let	PBaJb.
w:let's	lGABQ+
w:lets	LJiK@8
w:lett	8LKH]N
w:letter	JA<QHb
w:lettre	6DTo/2
w:lettura	=D5>eI
w:letzte	Jb*SHO
w:letzter	JEVW"O
w:leur	ZF4A0e
w:level	>H[L6X
w:lever	CH=JK_
w:levi	XL[LG=
w:levy	k>/F<C
w:ley	@E1CRj
w:li	RB66SY
w:liability	@JbGSB
w:liable	PN:LGa
w:libre	CC_H;U
w:libro	7B5D_Z
w:licence	J?nD/E
w:licens	9;K<Eb
w:license	<MbMMW
w:lid	AGN]<N
w:lieber	FL@b<Q
w:liefst	[J<:f5
w:liegt	QGS<:U
w:lien	aBKF=G
w:lieu	ES5:Q[
w:life	GAOAbG
w:lift	RADA4a
w:light	MW2G9c
w:ligne	XQ-WDT
w:ligt	:=0XZQ
w:like	]=NKa9
w:limit	V?LC4R
w:limite	[=Wa<5
w:limpieza	UD:?VR
w:lindqvist	IHiKB:
w:line	3=_6%^
w:linea	:DaE5P
w:link	;>C9dd
w:liquidación	GKCMFh
w:lisbon	>>@Cg>
w:list	D<RIOR
w:lista	aAb>7<
w:liste	?L_SL8
w:listen	?L9^a>
w:listino	A@=JCi
w:litr	6JBJ1u
w:live	R>HA'^
w:livraison	BMAJ8n
w:livré	FH?J>i
w:llamar	DL:MBa
w:llc	=LTKHU
w:llega	<CZE7a
w:llegada	HJFNaC
w:lo	@EhPFG
w:load	GO@CL_
w:loan	hAHBNA
w:location	aBcVC2
w:locazione	=FaJ@G
w:lock	5GhK^2
w:locker	;D_8SN
w:loculo	?JcD<H
w:lodg	B3CBcW
w:log	HL>LYT
w:loi	HJALGh
w:london	<A9Jp.
w:long	OUVUX=
w:longer	LAu-F7
w:look	=FE:Uc
w:loopt	JJcG-D
w:looptijd	?DgE;E
w:lopende	CB_F@G
w:lorry	SEQL9T
w:los	XR97G[
w:lose	LIZI;I
w:loss	VIII=Q
w:lost	@;u6%=
w:lot	WB)FBd
w:love	aG;DRN
w:lovely	<K<LmA
w:low	6KJKU[
w:lowe	CMKONa
w:lower	HCYC5S
w:loyer	VO.A<a
w:ltd	AJ6MCs
w:luca	MEAE=c
w:ludlow	IL8KEk
w:lui	a@bA=7
w:lump	M5<J?d
w:luna	JNaLKD
w:lunch	3?AJ6v
w:lundi	>H;Z0k
w:lune	<@FA^N
w:lunedì	GG;D>g
w:lyon	IKANCh
w:là	<DHaa>
w:längsten	^@V=;J
w:läuft	6=vR35
w:lì	?AI@WY
w:límite	T:Sa=G
w:línea	EH=X;g
w:m	8?aLUP
w:ma	68EQ[X
w:maak	tB3<N-
w:maakt	gA6H7G
w:maand	*Pu01@
w:maandag	=B5XMZ
w:maanden	*Gj4+O
w:maar	TWQ>4S
w:machine	3BL>Ig
w:macht	cA9WW5
w:madame	X@;HbI
w:made	C?8<Rl
w:madrid	TC2B:h
w:maestra	RH6Af5
w:mag	W=Q:._
w:mahnung	:BAK@o
w:mail	J;L_BS
w:mailbox	]BdD>9
w:mailtje	HKRUT>
w:main	4BPZ0^
w:maintain	bDGOMA
w:maintenance	S?RCAR
w:mairie	aE:B7_
w:mais	<EMP>d
w:maison	>G;C;q
w:make	mND2LA
w:maken	QE=;XV
w:mal	+gIZ8C
w:male	BC;IDe
w:malgré	<JHLKl
w:man	T@M=KT
w:manage	aG>WZ>
w:management	U<1@IZ
w:manager	6:><Ck
w:manca	AF@WZN
w:mancanza	6Ff@9H
w:mandamo	6C9Y9f
w:mandat	:_R?OH
w:mandate	VU>HMS
w:mano	?H[Dg8
w:manque	YD>Ib:
w:mantenimiento	MK?LEd
w:manufacture	aOPOP?
w:manufacturer's	DM:MJh
w:manutenzione	EIEI'w
w:many	ALDDaJ
w:mar	TD9H;]
w:marché	FM;J@j
w:mardi	9;0AbO
w:margaret	J=aFOF
w:marina	8ESM?Z
w:mark	JHJY4W
w:market	SETG:R
w:marri	6>/E3v
w:marriage	ENGNLa
w:mart	S;=8]O
w:martedì	>DVB^B
w:marzo	_Qe?>9
w:mastercard	cN9EN=
w:mat	8DeD4N
w:match	JE>HSX
w:mate	[?X=BB
w:material	QH;D@]
w:maternity	;GONKd
w:math	8CHG_K
w:matrícula	lBN59G
w:matter	jK8H=@
w:mattina	@C9EdE
w:mattres	8LOI8f
w:matur	I?d?4H
w:maturity	?=s=L2
w:max	5A>GXj
w:may	QB;OJ^
w:mayor	6CN@bN
w:me	q;HL9E
w:meal	aLR=YA
w:mean	hKf;M(
w:meant	SM[>>U
w:medical	.CB@j^
w:mediodía	CFIae2
w:mee	P9SHZD
w:meer	M62aGY
w:meet	OA2FWZ
w:mehr	L?RW0X
w:mei	?b[KI;
w:melden	3D:1hX
w:member	ZP;N@X
w:membership	ABaa,E
w:men	@I>L>k
w:mend	8H^E9T
w:meno	3QA_;^
w:mensa	RA;GRW
w:mensual	7_ZBBE
w:mensualité	@NHICa
w:menu	0:0HJx
w:merci	aA;Gc5
w:mercoledì	N=6QaJ
w:mercredi	;BLH^P
w:meridian	_BaJH9
w:mese	)S_R8N
w:mesi	*GaEAV
w:message	1I8e7^
w:messe	?I<I2w
w:messr	:MWNKT
w:met	DJRH=_
w:meter	F@=DRi
w:mezzo	>KPRDa
w:mi	aD*QQM
w:mid	IO9NGm
w:midi	W;-cQ@
w:midnight	V@aC3L
w:miete	a>Q;0N
w:mietvertrag	DKkG?3
w:mietzeit	@L[IAL
w:mijn	O?L]"Z
w:mile	2APH:a
w:milk	A:>EFk
w:mill	ODLF;]
w:min	H8SG@a
w:mindestlaufzeit	@NkAC4
w:mine	9LDKcE
w:mini	@AALIf
w:minimum	OBtB><
w:minorée	bLKMJB
w:minuit	EVga=(
w:minut	0F@FGq
w:minute	<LCIR[
w:mir	l?4OM5
w:mis	?LNDZR
w:mise	;E;I@q
w:misma	7^O@TK
w:mismo	L>eN77
w:miss	q=0FJF
w:misschien	>ICGEf
w:mit	?IQB^N
w:mitad	^a?H?;
w:mitgli	AKgJ<?
w:mitgliedschaft	PG_D?G
w:mittag	EL@f;A
w:mittwoch	Z@3R]B
w:miércol	=B4Ri=
w:mlk	=LCM=i
w:mm	@M<HAi
w:mme	U=TT,N
w:mo	F;4YNX
w:mobile	U:N=2W
w:mobilfunkvertrag	INaQIB
w:mode	?aAGDT
w:modulo	4F3JeG
w:moet	a4BN@S
w:moeten	:aNR0W
w:mogen	ZH4F^O
w:moi	WK:G@a
w:moin	=Eb5;V
w:mois	"[qH?9
w:mon	W9AX^A
w:monat	XSDV<L
w:monate	/QkR?9
w:monaten	;GP9Dd
w:monatlich	DYeML9
w:monday	OK.BLf
w:money	x;@D0A
w:moneylink	?KNOOa
w:monitor	^GlG<2
w:montag	CI=ZF[
w:montanari	<FFKEd
w:montant	]o3644
w:monteur	8B=CfD
w:month	YVU[B;
w:month's	[:B77_
w:monthly	aJK:.L
w:more	?KQBCb
w:morn	Y>0BVN
w:morning	ZK?N@P
w:mortgage	S6a=-L
w:most	4EHEUd
w:mot	2>jWFA
w:motivo	@LCZ;b
w:motor	.AU@9Z
w:moulin	JLALCe
w:move	.=THUZ
w:moved	>7>>Si
w:mr	[;4=E^
w:mrs	A;>@Mk
w:ms	;=B?En
w:much	1GUDaV
w:mulhearne	?G=LFo
w:mum	ZJ;>6Y
w:museum	3GLDNb
w:music	KMPaU>
w:muss	W=WXF8
w:mustermann	:BFKKi
w:mutual	@JVKMY
w:mutuelle	X;OHEQ
w:muy	f3RZ57
w:my	a<9W;U
w:más	aMCUG?
w:même	[SbIb/
w:möchte	>IVTHN
w:möchten	JEPbG5
w:möglich	:>FTaU
w:müssen	;aNPOK
w:n	[GWA?L
w:n'avez	Pa5a>B
w:n'est	Z8_9AI
w:na	D7[[OC
w:naam	TK[H_:
w:naar	G0DDY_
w:nach	L7L6C_
w:nacht	>@1D[Y
w:nachzahlung	_<HMLM
w:nacimiento	KLIMKa
w:nada	L_Wa*8
w:nadie	eECK>G
w:name	C?a8f?
w:named	^GWG.K
w:namely	eMKNF>
w:namur	EI:MCl
w:napoli	9D;G<l
w:nata	EGAHCg
w:national	TK:KDb
w:nationality	KNENKa
w:nato	FHFKBh
w:natural	BKfG9B
w:nature	AJELGe
w:nd	Q[5CXG
w:ne	@ZQKJS
w:near	?J17_^
w:nearly	?IaMKL
w:need	M?LO^G
w:needful	HNdNC<
w:needn't	6K9G;o
w:neem	9E;GfE
w:neft	;KHMEh
w:neige	/FhC>E
w:neighbour	9J<G9q
w:nel	]<RAOF
w:nella	=F;@aU
w:net	Z=0B<Q
w:nets	UH5I8Y
w:netto	GV=D@a
w:neu	<QL?7a
w:neue	L1]A9Z
w:neuen	AZ^OA?
w:neuer	IaBJ<U
w:never	Z@:G9[
w:new	:VUB9a
w:news	VJOF9Q
w:ni	9CSX5Y
w:niemand	AKFNFd
w:niente	NBGa;Q
w:niet	U3=c:W
w:nieuw	5P<B2l
w:nieuwe	CjCVV;
w:nieuwjaarsborrel	IH9Wi2
w:night	<;G>eS
w:niks	U8K42h
w:nil	'EVG<u
w:nine	>DEDPd
w:nitrom	JOGODa
w:niño	<J9G[X
w:no	C>FZJ_
w:noch	O:X1SO
w:noche	;K=V?c
w:noi	;Y?XFX
w:noleggio	BXeEG;
w:nome	GI>EZU
w:nominat	7FINCm
w:nomination	3J:;fH
w:non	T7Kq+F
w:none	=@a@5J
w:nonostante	CKGKGc
w:noon	>?HKcL
w:normal	Ca^@>M
w:normally	<L7I<j
w:northbound	9J>MCp
w:nos	+BcG/_
w:nosotro	&?SPQa
w:nostra	<?>AXX
w:nostri	FLBJDf
w:nostro	MDNX6W
w:not	M8QX?S
w:nota	?a7B7a
w:notdienst	;FJHAe
w:note	GICT6d
w:noth	-PGAAq
w:notic	<HaK<V
w:notice	;BHoJK
w:notificato	IF?FR[
w:notre	E<[>HT
w:notwithstand	DODONe
w:nous	YDJ^Y4
w:nouveau	=]I<3_
w:nouvell	;?=[5c
w:nouvelle	<DO9O[
w:nov	>K@MLn
w:november	AD<JCm
w:novembre	1;=F[n
w:noviembre	=ABKJh
w:now	]>K@2U
w:nr	/=[H7^
w:nu	S=PB<V
w:nuestra	^G2>[F
w:nuestro	;Ca[DC
w:nueva	9SIK[Q
w:nueve	KMTX?W
w:nuevo	-9_4TQ
w:number	W7M<UN
w:numero	T9Y8RJ
w:nummer	EFQ:OY
w:numéro	;WiAC9
w:nun	ML@@>e
w:nuova	6;a9-h
w:nuovo	LJ4U0i
w:nur	-?Ka;c
w:nurse	:KDB>l
w:nursery	aCcIA:
w:nutzungsrecht	DGcGGB
w:ny	cCMNLA
w:nächste	:GaMSE
w:nächsten	[]I]@2
w:nämlich	aJeEC.
w:née	GIDKFg
w:número	Q]KI>G
w:o	ZHFoH1
w:o'clock	YF<G9U
w:objection	%H/8}3
w:objet	RB:9;g
w:oblig	XMGH;U
w:obra	3CC@Kf
w:observ	FOIOIb
w:oct	BKINKg
w:oder	h@-^<>
w:oduya	EN>KaZ
w:off	GMYX8O
w:offen	g@;D8P
w:offence	5C1E;w
w:offer	:D>7Tj
w:offert	M@;<4f
w:offerta	Ga;ICN
w:offerte	AA9G?m
w:offic	BNFNIe
w:office	Q>;T]M
w:officer	/HJBaa
w:offre	BA9D<q
w:oficina	7F><_[
w:og	HIFLHd
w:oggetto	/7QEWX
w:ogni	695GHq
w:ohne	a;Y>MC
w:oil	QB4ISX
w:ok	??@IBl
w:old	:>O<>g
w:oltre	^AIR@F
w:om	=5AUp:
w:once	VNaRA?
w:ondank	?IJMMd
w:one	aFSMEF
w:one's	3@T?N^
w:ones	<X8>Td
w:online	aG3P]J
w:only	=I[F^H
w:ons	B8GOQZ
w:ont	BIGE8h
w:ontslag	IM?^AN
w:ontvangen	C/DBLl
w:onze	]:1&Ha
w:ook	,/bJ%d
w:open	^@ACPT
w:operation	ZA9GOT
w:opgehaald	@C<G;n
w:opgemaakt	;C<L;p
w:ophalen	FK?>WX
w:opname	GLCNAh
w:opt	5=4MhD
w:optician	INaM?K
w:option	SJ9UMV
w:opvang	<?OGC^
w:opzegg	@H8d8O
w:opzeggen	8?Ks%+
w:opzegt	>JY[GD
w:or	a@IbL>
w:ora	CFOL?_
w:orario	DH:K5s
w:orchard	LI;J;e
w:order	RVF:BY
w:ordinaria	UA5Di=
w:ordinarie	k?HLL6
w:ordinary	2EKL=f
w:ordine	?JHGEe
w:ore	(4IZu5
w:original	0E@FMm
w:originally	0>GLGp
w:ort	@AEMEh
w:other	f<[JF:
w:otherwise	[WX^G/
w:otra	V^EFZ=
w:otro	PKaa;<
w:ottobre	1@DMKr
w:ou	kJ[[@"
w:oud	GH=IOa
w:oude	ADS=8f
w:ouder	:HAEZR
w:our	O@9BAq
w:ours	PHLD7Y
w:out	DPH?U^
w:outage	HL9M?j
w:outside	XCK@JQ
w:outstand	VA.FaM
w:ouvert	CGOG;a
w:ouverte	LLJMGa
w:ouverture	FE;J9n
w:over	POY;>P
w:overdraft	5?aHCW
w:overdue	R<8H6a
w:overeenkomst	BCbF<G
w:overleaf	WL?FMW
w:overmaken	u@BD51
w:overpaid	SL;MFV
w:overtime	4G:Dbe
w:owe	b@6D0S
w:owed	[;6D3U
w:owing	]=8GZA
w:own	CFEALa
w:owner	^6M?RI
w:p	=?:=a]
w:pa	EMBLKc
w:package	RAkO97
w:paga	Qh<'a=
w:pagabile	qD/Q72
w:pagada	+;PDCo
w:pagado	C4S@>d
w:pagamenti	;GcH4K
w:pagamento	Ka9;7Q
w:pagar	]<P37K
w:pagare	qBCS;1
w:pagata	Q=JA@]
w:pagato	L9N86_
w:page	H>JEWY
w:paghi	WL<T>U
w:pago	LZ6=9Y
w:pagopa	i@@=:A
w:pague	k>6=?B
w:paid	VAGE:e
w:paiement	OW@=?U
w:paint	BD1<aa
w:painter	7J8LRf
w:pair	6I;J>s
w:paket	@L_KGN
w:palestra	>T:@3m
w:pan	YM=JAa
w:pancak	KMKN?f
w:panel	PVJZ*U
w:panne	HL<GCf
w:panto	FF>J4g
w:papel	YIE@_;
w:paper	G?]3QL
w:papier	>SND7]
w:par	1aPa=K
w:para	T(E^TI
w:parade	;H9J=l
w:paragraph	>JWH]J
w:parcel	DE0DKg
w:parcela	RDBW9U
w:parent	a@<GZH
w:park	HACEfM
w:parkeervergunn	I[oFF/
w:part	[AQL>M
w:parte	Gh[=-;
w:partenza	@HDLj<
w:parti	ICLB3b
w:partie	AI3C?p
w:partir	BJMR:a
w:partire	@HY@FX
w:partito	9I^H?Y
w:partner	MK;KCa
w:party	NEO=KV
w:parvenu	9JFLKi
w:pasa	Qa.8LR
w:pasado	[=CBWJ
w:pasaremo	+dMR=G
w:paso	HCUS8Y
w:pass	26uN%E
w:passa	WV0>aB
w:passage	@LDNIi
w:passano	IHVH3e
w:passe	L^.AZG
w:passer	gE4@@J
w:passera	9?3CkD
w:passerà	D:NK[K
w:passport	G>B<dW
w:passé	FMX;-a
w:past	_>lC24
w:patente	EA^E9F
w:path	EI=LbK
w:patient	KBI?:g
w:patio	:C4HUj
w:patiënt	JNHOJb
w:paul	=KAKEi
w:pay	qE5FAL
w:payable	YH:CAV
w:payer	ZaI.*I
w:payez	bT:;4I
w:paying	W;I7OP
w:payment	aX6@;V
w:paynow	UGFJ=S
w:paypal	I=^MKO
w:paypoint	nKCMJ5
w:payroll	7?>Cca
w:pays	7Z.A4i
w:payslip	XD@OLO
w:payé	KXNG=U
w:payée	@KIMJh
w:paz	YA5a7T
w:peal	BNKM<i
w:pec	?EN^>Q
w:pedimo	^KB?a9
w:pedir	<F^<2X
w:penalty	aE7BYE
w:pencill	9I;K@m
w:pendient	<^bLF7
w:pendiente	bAILIC
w:penny	_LZ]I5
w:pensez	aAaAe)
w:pension	@Q<:V_
w:people	1DVUXM
w:pequeña	CMaU??
w:perché	PUKT-T
w:perdu	:B_Ea:
w:periode	>DVB?Z
w:periodo	R8aH<P
w:permanecerá	FMBJCf
w:permanencia	<@fIED
w:permanent	LM>NFg
w:permiso	7DfIY9
w:permission	1GkCP;
w:permit	GEd@ED
w:permitimo	LNDNIa
w:permitt	8EKH0n
w:pero	KDX]=A
w:perro	=KGO7f
w:person	J@;@^V
w:persona	<ECUPW
w:personal	>I>I>n
w:personalauswei	ILaJH?
w:período	^A>EFU
w:peso	9@DJIk
w:pet	Z7P:CP
w:petit	=AU<VU
w:petra	kICH?6
w:petrol	SIYK>M
w:peut	@DIaPB
w:peux	hG:C=B
w:phil	5MPK]T
w:phone	Y5UTPC
w:photo	9>YBaF
w:photograph	1L5Es?
w:piano	H<R<>[
w:pick	+aOQYR
w:pide	:MZ@TO
w:pie	aI?FX@
w:pieza	1KXBG^
w:pilat	LJFL=f
w:pileta	WD=B<]
w:pin	@=@GWb
w:pipe	7I8I[V
w:piscina	EI8G9o
w:pitch	HCaF=M
w:pizza	9@7@Qa
w:pièc	9HaCY=
w:più	>:Si"N
w:plaat	AaX=>E
w:plac	<@G<Pb
w:place	UJa=MF
w:plan	VJ[_K9
w:plann	:]H<IY
w:plant	4H<B7r
w:plate	9@TC6a
w:platz	4DgT1E
w:play	<C^BMM
w:plaza	G6Y:+a
w:pledge	kA5I;?
w:plein	ODe?@D
w:plek	[MgF@0
w:plot	R@QZ?P
w:pls	u=9=[#
w:plumber	IJDI;a
w:plus	]D[[B:
w:plätze	HLXK@V
w:pm	:?;QcQ
w:po	YCZD8G
w:podrá	7C^9a@
w:poi	ETVY"P
w:point	#>A>Ir
w:poli	T=a87I
w:police	5FTFWV
w:policy	5DfRFL
w:polizza	W/TGBQ
w:poll	:H9J5q
w:pool	,FW@KZ
w:pop	a[BAS>
w:por	CBS]6W
w:porcelain	ELKNGd
w:porque	<FIO]M
w:port	>HCI4i
w:porta	UEQC^>
w:portal	/@?OoI
w:portion	aJ:J<V
w:porto	^@8@=P
w:portugal	RM>MEa
w:pos	9EALBn
w:pose	Y?;HXK
w:possession	6HiC;@
w:possible	UT5]7K
w:post	==<MZe
w:postal	=LbGRN
w:poste	@JVY@A
w:poster	>E]DaD
w:postmark	jB5D4G
w:posto	::f;OO
w:posé	AESLGa
w:pot	ZD7G3Y
w:potato	XIFJ<Y
w:pottery	CJJI=a
w:pound	ZI<?/W
w:power	=ZkG0@
w:practice	YAPJ5L
w:pranzo	GF@GBh
w:praxi	BN?H=i
w:pre	+bRDaC
w:precio	&4DO,q
w:preferisce	EXQUD>
w:prefiere	FIZX_6
w:preghiamo	mGCS74
w:prei	.J=6-u
w:preisgarantie	9Ba:4O
w:premie	HZP??Q
w:premier	^QG=6M
w:premio	=a>=>[
w:premis	/Eq=7>
w:premium	[HQ;BN
w:première	5eI?3W
w:prend	;PlC7>
w:prepaid	X;XIVE
w:prepar	=E5F=y
w:prepayment	^G8KEa
w:prescription	>Ca>9P
w:present	WLaB<D
w:presenta	BIAHFg
w:presentar	1FN5aO
w:presente	K@TRRK
w:president	6J8J<v
w:presidente	[J9G<Y
w:pressure	9E4J9s
w:presupuesto	>J9LDl
w:prevent	aK5V>H
w:preventivo	@K?IBi
w:previa	EHAK?e
w:previou	<D*IDz
w:previsto	._4BYa
w:prezzo	4aN6/e
w:pric	,D*?)~
w:price	BMM>0e
w:prij	GPNE'f
w:primary	BLAM>k
w:prime	>c7HHR
w:primer	3aN>2V
w:primera	iQ3BP;
w:primo	=PRF9a
w:principal	RI0CWT
w:print	N=QJ*_
w:printemp	8FDZTQ
w:prion	lKCEF6
w:prior	VJV>>M
w:pris	<GRE?a
w:prise	GGYI@P
w:private	:JZH8N
w:prix	F@>82m
w:prize	MC2G2l
w:pro	j3LQ2@
w:proceeding	_N[JB@
w:process	0D=L=x
w:prochain	FaXCT;
w:prochaine	XR1PAY
w:produc	EFENJe
w:product	.DgX2B
w:prof	;G?JaE
w:professional	[LaMG6
w:program	ZKWF?N
w:programada	G[:I1i
w:programmata	ILDM;h
w:promis	JDMA0a
w:promise	5GdD9Q
w:promo	?EJH9a
w:promoción	DH0JDr
w:promotion	DI9LIj
w:promptly	7LWLUV
w:proof	3IT?m5
w:property	[<T?UH
w:prorroga	KMcBKE
w:prosegue	=XPZBJ
w:prossima	1T1BXX
w:prossimo	Rd%9_9
w:prot	FLDOLf
w:protect	5IoC7<
w:protection	9;xA93
w:prova	ABkHE8
w:prove	;J?J^M
w:provision	jFF?5A
w:provvedere	aI?>=P
w:prämie	CECMJc
w:préavi	EIdV>7
w:prélevé	7t@SE*
w:prélevée	FkAFC7
w:prélèvement	_g"GB9
w:présence	==@GXW
w:présent	[FEYU<
w:présente	=HbJDV
w:prévenez	>LVNZ:
w:prévu	QV2GVL
w:prévue	:<B?Ig
w:prórroga	A>H<Cb
w:próxima	EaA;a?
w:próximo	Be?OOC
w:ps	@C[E;Y
w:pt	EK?b>K
w:pub	@MXL@]
w:public	aTSG9F
w:publicada	DLAL@j
w:publish	<E9D<m
w:publié	LMDMGa
w:pued	PBE[>P
w:puede	a4?9eB
w:puis	8>aF?L
w:pulizia	DA7CZY
w:pump	K?GAQZ
w:pune	FLAMDe
w:pupil	ML;J<c
w:purch	;KMOOf
w:purchas	REJI=a
w:purchase	JNLB/]
w:pursuant	XH^MK?
w:put	YN,GUT
w:può	[@:XZF
w:póliza	U2R?,[
w:q	MFHH5d
w:qf	WK<L?R
w:qu'on	@HXU8W
w:quai	KMBK>h
w:quale	UJ<D[I
w:qualify	aK7A?c
w:quando	X[7?d7
w:quarter	^9=B2U
w:quarterly	A?YB_J
w:quatre	WI=@:Z
w:quay	6M@ICh
w:que	O>ZIYG
w:queda	;2R7/q
w:quedará	HBlS?7
w:quel	CIj6D@
w:quello	3:b4PO
w:quest'anno	8IOe6;
w:questa	EIBX:a
w:question	/HL=UY
w:questionnaire	;J;Gt,
w:questo	EUTA?S
w:questrade	CIJMMa
w:qui	=GIi%V
w:quid	kL>F1A
w:quien	8B4=Ng
w:quiere	3DfUN/
w:quimper	IKBE@k
w:quindi	[PZ1/J
w:quoi	JIECbG
w:quot	KG>KAd
w:quota	e81V3M
w:quotation	8L7M=o
w:quote	]?.A4a
w:r	TcJA9K
w:ra	HKDKFa
w:rabi	'4Q6iB
w:raccomandata	;JL]AS
w:race	VE6J6Y
w:raffle	.G7FZg
w:rahul	KONM?d
w:railcard	CFkI>6
w:rain	1B5H4u
w:rais	(D>GPn
w:ran	=I.IBs
w:rang	FOJNHc
w:rappel	5B5HTf
w:rata	_^(I1H
w:rate	TKS?@S
w:rather	W:ad:?
w:rating	YL>JZJ
w:ravi	QLAH3]
w:rawcliffe	VK;KF_
w:ray	?JXKCW
w:raymond	a>YFGL
w:rc	?AWGXR
w:rd	^R1B8P
w:re	T6/@La
w:reach	L4^NJO
w:read	,=:?an
w:reader	8H^KVG
w:ready	@K%BYa
w:real	Z?=GZE
w:reason	6IWDg=
w:rebate	KE6G8b
w:rec'd	<CBJGi
w:recargo	mEZ:;/
w:receipt	IB:AZ[
w:receiv	E>9PLi
w:recepción	]AJLd0
w:reception	WHFY7[
w:receso	?L>MKh
w:recevoir	4B_=Z[
w:recevrez	3?EJ;o
w:rechnung	XGND8W
w:rechnungsdatum	H>AGEd
w:rechnungszeitraum	DKJLGd
w:rechtzeitig	@L]<aB
w:recibido	8?LKFk
w:recibimo	KE:G[T
w:recibirá	?EXLCX
w:recibo	Pd%S@D
w:reckon	TEHG<V
w:recommandée	GH]ZB;
w:recommend	;DaH5J
w:reconduction	7<?e7L
w:reconduit	8VKa8I
w:reconfirm	<NaITJ
w:record	G;LCH_
w:recordamo	OBU[7J
w:recover	Ua_HB8
w:recovery	aJ@KBG
w:red	)B[@OY
w:redeem	CFR>4a
w:redevance	UAKH@Z
w:redirection	LNaNNA
w:reduc	dHVIB?
w:reducción	lE=E98
w:ref	ADRH@b
w:referencia	ZM]KK>
w:referr	<LaFWE
w:refresher	5D]C3X
w:refund	)=28S~
w:refus	a;eJ?6
w:refusée	T2W>9]
w:reg	TJ;E4g
w:regalo	=Ik>6E
w:register	95G<jT
w:registrar	PE8EEd
w:registration	l6a?(8
w:registro	4CRNYN
w:registry	WI7DaE
w:rego	H=eC6G
w:regolamento	HLQD?a
w:regular	Ti9H2;
w:rehearsal	BA5DV[
w:reiseversicherung	DEU@DS
w:rejeté	88>LJs
w:reken	^X40)R
w:relative	JK:HKg
w:releas	IA%G4j
w:release	I@7E:f
w:relevé	455;Ui
w:remain	jJYK24
w:remboursement	>BAHCg
w:remboursé	:A<??l
w:remercion	[LED[;
w:remettre	rF0:1G
w:remi	A@0a=m
w:remind	RJlTB3
w:reminder	/DD?Hs
w:remise	4E8=Ze
w:remit	YG8E7S
w:remov	4ATCXT
w:remove	7ICAbV
w:remplacement	JJ?MHd
w:ren	9GXGDQ
w:rendez	LH=CMZ
w:rendre	S;3;v&
w:rendu	:DDJ?m
w:renew	9M]m8<
w:renewal	?Cah+@
w:renouvellement	?S;aRA
w:renovación	.XR]A<
w:renovar	<JL>f?
w:rent	gA6@JK
w:renta	?HAC<l
w:rental	4pVCK=
w:rente	EG;KEi
w:renueva	.aOa<I
w:renvoyez	6FaRNJ
w:reopen	,G6G6{
w:repa	CKHNMe
w:repaid	WJ>JBU
w:repair	,BJ>*k
w:repart	EQQ]F>
w:repay	cI=C:H
w:repayment	~0&<,2
w:repeat	CJaK>U
w:replac	/DPC0n
w:replace	WEME:X
w:replacement	_BHS1K
w:reply	@@;FU^
w:report	=>JAX^
w:reprend	:?[C8Z
w:reprise	9F<GYV
w:request	M82Raa
w:requir	O6e1O<
w:requirement	7N=MEo
w:reserve	;I5F6r
w:residence	BIaG@M
w:resident	4AUQ5Z
w:residential	HOBOKc
w:respond	2I2D9p
w:rest	{GO;O)
w:resta	+R2s+R
w:restaurant	?KYE>Q
w:restbetrag	gaC<E/
w:reste	_KCa=I
w:resterà	JLHMHb
w:restmüll	GLHNHb
w:resto	p95E@D
w:result	M>JA8d
w:resume	VI>G;_
w:retail	@JALEj
w:retest	?GLKi:
w:retir	CJ7J;n
w:retiro	=GE[A[
w:retour	?FRW/c
w:retrait	1j9G=T
w:return	3<=A_b
w:rev	8E8IZZ
w:revenue	aB:I:J
w:review	,5*<Xx
w:revis	8J=LIj
w:revisión	8?BDVZ
w:reward	6DaLIQ
w:reye	YB=>WG
w:reçu	%8LU9k
w:reçue	4D6_?b
w:rhône	GIEKGg
w:riceve	=J@H^R
w:ricevuta	MZ@:=_
w:ricevuto	@D8D?m
w:richiamo	bB;EQB
w:riconsegna	CK8HaN
w:ricordiamo	CFQGaF
w:ridgefield	ILkMJ4
w:ridotto	]J>K@Q
w:riego	DIGMBe
w:rien	"agN4D
w:riesgo	_ICK?N
w:right	]PU3SB
w:rijbewij	NOkKH4
w:rilasciata	CAVG4[
w:rilasciato	EGOJ=c
w:rilevata	AI?L<n
w:ring	a@*NC[
w:rinnova	;X]B5M
w:rinnovata	RKB_?T
w:rinnovo	8P0fRM
w:riparte	@YH[?O
w:riscontro	<I]FWC
w:rise	X;5B?c
w:risposta	8M7Va4
w:risulta	IREB;e
w:risultano	GJINLa
w:ritirato	=F9J]Y
w:ritiro	=IHHXS
w:river	<KUKXP
w:road	E<V@FW
w:roam	;F<LIn
w:rogamo	tE7HJ/
w:rois	=DEK:o
w:roll	1^;UUa
w:roma	;BYD<d
w:roman	9GBL:n
w:rond	TX@5JP
w:roof	BBKACc
w:room	B=O:kA
w:rosario	:D@MGm
w:rosenmontag	>E6H]O
w:rota	5HNGNa
w:round	S?3CS]
w:route	BH0Hf[
w:rover	AMSM>_
w:row	O7OC2]
w:royalty	WH@K?V
w:rs	hI"O8N
w:rt	2GFKFl
w:rue	_K;IAL
w:rufen	=KRQVD
w:rugby	AK@JbG
w:ruht	QK<GHc
w:rule	<GQHbG
w:run	K3LAbO
w:rundfunkbeitrag	[?HNKN
w:règle	>M>GHh
w:règlement	mT_63-
w:réception	<B6a?b
w:régler	q?:6G<
w:réglez	_;D=GJ
w:réglée	'N=GDl
w:réouverture	IHEM9m
w:réparation	jBHJB?
w:réponse	3G.Oo;
w:réservée	FFaDEN
w:résiliation	>LNf4B
w:résilier	9JKZ7R
w:résiliez	:GUg:7
w:résilié	b6K.;]
w:révision	6?7EfR
w:rôle	HMHOHa
w:rückgabe	5>4FkK
w:rückzahlung	,F@JHt
w:s	KFa?SH
w:s'achève	FEsCA-
w:s'arrête	?Gb]::
w:sa	B>M>ZV
w:sabato	17S2fB
w:sabrina	@E7EYT
w:safe	P@NJ9X
w:safety	?JeJA?
w:sagen	RK8[U=
w:said	YA3A7d
w:sail	@BXGYI
w:sailing	EMKMKa
w:saint	;H>K;q
w:saison	9CAX4d
w:salari	BLEOMa
w:salary	8O(I=r
w:saldare	nC@BA4
w:saldo	QANF6Y
w:sale	;I(B7~
w:salida	:G;FU_
w:salle	6>.>cW
w:salt	6I<JaS
w:salvo	ARHb=P
w:salón	VG=GXJ
w:same	S^IL>O
w:samedi	9A;>eH
w:sampl	FL>LBf
w:sample	AI<JYa
w:samstag	7F36X_
w:sans	>;ZC^I
w:santa	EL@MHf
w:santé	MM3J^e
w:saranno	<HD?Cg
w:sarà	SKU4FU
w:sat	D<@:gG
w:saturday	UF4?_I
w:sauf	H?Vb;A
w:sauna	JK@J;g
w:save	.C/E9u
w:saver	4HhH@?
w:saving	@_EE8[
w:saw	5GUJ?a
w:say	G_VaZ5
w:saying	5KENHl
w:says	^4J:YG
w:scad	^V<NL8
w:scade	UMV:Y+
w:scadenza	aPWJ.5
w:scaduta	:;AJFp
w:scadute	;FFNLi
w:scaduto	<H6GTa
w:scaffold	/F;G5t
w:scala	7@/FXW
w:scale	FH:I;j
w:scan	1@,?aX
w:schautag	AJBMFg
w:schedul	af/@.7
w:schedule	T1/?bO
w:scheme	1@R]0_
w:schicken	>FcAa8
w:schilder	CI;Z2d
w:schließt	BDl<<7
w:schon	J=3:6r
w:school	<<XAdF
w:schreiben	aBGc5C
w:schriftelijk	GGaXB3
w:schriftlich	9GD^c%
w:schrijven	Ey&L.5
w:schutz	CFjJE8
w:scorso	:_0Xa5
w:scout	HGGJ1i
w:scrap	UK:LGU
w:screen	6AWCZQ
w:scritta	HJ]X=2
w:scritto	;D5J=n
w:scrutineer	7M7Km5
w:scuola	AIXS>S
w:sdd	@aFI:D
w:se	Ba[IAJ
w:seal	5E[HEO
w:search	=J9J<n
w:season	C2SZ?Y
w:seat	o50*a<
w:sec	?IGK@j
w:sech	8EZ6;_
w:second	y5)A"F
w:seconda	WL9@PR
w:secretaría	9K=H=i
w:section	=CRDRU
w:secur	RIWH?M
w:security	=EfELF
w:sede	=H7FaW
w:see	c<OC5Q
w:seed	HBP?@e
w:seen	PF/?Ih
w:segreteria	?DMLSW
w:seguir	+Efa5B
w:seguito	EJDU>_
w:segunda	eC@Cb0
w:seguro	V.CD2_
w:según	??EDAg
w:sei	>=LW.g
w:sein	j7<XP9
w:seine	GJ_UG=
w:seis	4:_T7R
w:seit	?A0A<~
w:seizoen	N;SaLA
w:selbst	VY>0^P
w:self	[J:FAa
w:sell	?CVT2_
w:seller	BH=G;f
w:semain	]FIB7O
w:semana	4N9HSc
w:semester	ND3WXU
w:semesterferien	INKNDa
w:semestrale	XC<GWK
w:semestre	=aaTQB
w:sempre	Ra[I>4
w:sender	EJ>ITZ
w:senior	ZFYG7I
w:sent	9@'AIz
w:separate	>MXME[
w:separately	DMELAd
w:september	?I[FQJ
w:septembre	;Z_KHD
w:sera	>hSB&[
w:seront	T@RKSM
w:serv	,CMaMT
w:servic	0@Z?D]
w:service	@5_CBY
w:servicio	D6X50_
w:servizio	DF5K8h
w:será	-XS8H[
w:ses	WE9GXM
w:session	N?QAUM
w:set	Z^=6/S
w:settembre	5VaBCY
w:settimane	8@VFSR
w:settl	H=3?'r
w:settle	~=&9"7
w:settlement	n?/B5=
w:setzen	t?;DC.
w:seul	?Vd@T9
w:seven	YCGJ7X
w:sewer	OGYJ?R
w:sex	KNENLa
w:señora	YK=RJT
w:sg	KO@OHe
w:sgd	]I;M<J
w:shar	N7/DaS
w:share	YNLC0O
w:sharma	IOLM>f
w:sharp	GL=L8n
w:she	SC[L@N
w:she'll	bLU?EE
w:she's	YJBK]@
w:shed	.BZF@c
w:sheet	CH6@aU
w:shelf	4CDHhG
w:shift	KHOI8Z
w:ship	T93I?X
w:shipp	TI@LAa
w:sho	HMJMDa
w:shoe	6F?JcR
w:shop	U8a7/K
w:shopp	OKVG=Q
w:short	(G>E]c
w:shot	<F4JW[
w:should	O?F.P]
w:shout	-GHX]O
w:show	JG7?Rh
w:shown	C;-;Xo
w:showroom	IM9OKi
w:shut	R>TB?U
w:sia	g>?_=4
w:siamo	8>B?3u
w:sich	;QVKUN
w:sick	8L^MNY
w:side	GG.C0q
w:siempre	QaHAU@
w:siete	BL?FO^
w:sig	9HCKGm
w:sign	D>PHaN
w:signature	19E;Sc
w:signé	8@]=GW
w:sigue	:@PWPN
w:siguiente	+TRI6Z
w:silver	1GXF3U
w:sim	@=G?6n
w:simple	=J[WEH
w:simply	3gN[BI
w:since	,@QEJh
w:sind	M;ILPX
w:sing	<KBK<l
w:singapore	2D/I]Q
w:sink	4DWKEV
w:sino	9?lC29
w:sinon	LT7VMQ
w:sister	EI<HCh
w:sit	mF.B,Q
w:site	YV^C2@
w:sits	VJ=KHX
w:situation	aL;EEI
w:sitzung	JCVE9[
w:six	<>J@iJ
w:sixty	:FHMIg
w:size	TMBN?a
w:skip	LDIa5S
w:skonto	jF>H@=
w:sleutel	9?9?dF
w:slip	RAbUX(
w:slot	8EQ5U^
w:sluiten	:=aGY<
w:small	PH1K=f
w:smart	=LEM^Q
w:sms	L[8YRC
w:smt	KO;NMg
w:sneek	CH<L@n
w:snow	LJ6J8h
w:snowdrop	:LAN@j
w:so	YIO@OM
w:social	M?0FYY
w:sociale	U>?W_E
w:society	aJBJ?O
w:socio	GF8UOa
w:sofa	AF5IW^
w:soin	XE<K=]
w:soir	7B_QZ8
w:soit	q<V9L(
w:sola	0iYD<?
w:sold	:E6BJq
w:solde	]M]>9=
w:soldé	aFBJ@J
w:solicitor	aA5D6T
w:solicitud	6FWLPO
w:solito	?X]LII
w:sollecito	3B:F;t
w:sollte	e@SZ:0
w:solo	%;Q-Og
w:solution	DL:[C[
w:soluzione	dUKGC@
w:some	7H9BIq
w:somebody	CIN?^P
w:someone	8IV?ZV
w:someth	1GXCIa
w:somit	@F_B>R
w:somma	e@9=7N
w:somme	jKJ7-B
w:sommer	KN=NEf
w:son	^<a/4H
w:sonntag	<H6VWS
w:sono	Z_>R3E
w:sonst	DX:]GU
w:sont	L=DM]Q
w:soon	7I<I<k
w:sooner	3J[@SU
w:sorry	]@K@)U
w:sort	aEIA(V
w:sorteo	AHAI;h
w:sortie	NF8DaH
w:souhaitez	GMDcBD
w:soup	;G?KPZ
w:space	;LQKXQ
w:spare	5ETFFa
w:special	?J2I]_
w:spedito	?GEF>i
w:speed	IK=H>f
w:spend	'Bl@IJ
w:spent	RAdE/<
w:sperren	AC?DFj
w:spese	ZFC5c@
w:splatnosti	dE>C;@
w:split	nF@KU0
w:spogliatoio	KM<LHg
w:sponsor	6F:LZh
w:sport	HDU@aE
w:sportello	<CWY0^
w:spot	RKZI?Q
w:spouse	GMFLIa
w:spread	_?>?QJ
w:spring	SI:?8a
w:spätesten	X9Ec5J
w:square	NC6G7a
w:sr	QL:I?]
w:staan	X]/=>Q
w:staat	KP?=UZ
w:staff	J@7?Di
w:stage	mH8H8<
w:stair	AL9LYZ
w:stall	?IOH<a
w:stamp	T;S;@O
w:stand	Z<QI=O
w:standard	?CaC5V
w:start	Y;:>Jb
w:stat	;N_K[C
w:stata	8<7KCx
w:state	<ANC7g
w:statement	3C/IP~
w:station	MD@=Ke
w:stationnement	MFZI;N
w:stato	@?8H8r
w:statt	9Y0BP]
w:statu	-@dB3R
w:stay	JTc9>I
w:steed	@K>LKh
w:stehen	=H:?=l
w:steht	:G;K?q
w:steigt	>F>LGi
w:stellen	CF>DbN
w:stellplatz	8Jl?L9
w:step	TE9FZM
w:sternsinger	CMKNHd
w:sticker	4Ln@2A
w:stijgt	BA0G=r
w:stilzwijgend	G>g;BJ
w:stitch	-=9E[U
w:stock	1G/B=z
w:stocktak	WN<N=_
w:stood	:H9K]_
w:stop	JIaeH8
w:stopp	,3N7]e
w:stoppen	>B:fPJ
w:stopt	I4b^/@
w:stor	:HNJ9g
w:storage	I<lAO:
w:store	F6[>]H
w:storniert	4D8;Ar
w:storten	pF??>3
w:straße	_<=E>V
w:street	%E9DGt
w:strike	7F4JEu
w:string	4G[GVI
w:strom	6G6B=q
w:student	>9M?Db
w:studiedag	<G=H7o
w:study	INiMC9
w:stuurden	HFAK?g
w:sua	C4LDGa
w:sube	B@FEGh
w:subject	JJPG>a
w:submit	;K@BcK
w:submitt	EG8CaU
w:subs	kEVC5:
w:subscription	C_dI,A
w:successivo	:c@XZ9
w:such	CI,F=t
w:suffit	<JQ_6J
w:suit	iDD;HA
w:suite	HP8X/j
w:suivant	5a6F:[
w:sul	EB/=3s
w:sulla	6k78BP
w:sum	vH"?(D
w:summary	6D6JJs
w:summe	X5GEES
w:summer	IA<CaT
w:summon	[L6Id@
w:sun	5@-DZZ
w:sunday	TJ*NaL
w:suo	6EiIWB
w:supper	4G8INn
w:suppli	AJiJ<A
w:supplier	KJ:F8b
w:supply	@@9A5x
w:support	HBbB5J
w:sur	Ga=5UR
w:surcharge	cF6I:G
w:sure	qO<H08
w:surgery	XH@C)c
w:surplu	RJ>KAX
w:survey	AH5H_a
w:surveyor	LL?NJc
w:sus	1=2UcQ
w:suscripción	RL^XB7
w:suspend	[JCK>M
w:suspendu	QFSB=S
w:suspensión	cIAEAE
w:svp	VK3Sa=
w:swap	D@PRaB
w:sweep	8Ed?<M
w:swept	4H;LEu
w:swim	DLTI?U
w:swimm	AKII6b
w:switch	"2OiKN
w:system	RF7EWS
w:sábado	7>3C]V
w:séanc	MLEOMb
w:t	B;ST7X
w:ta	KXY?a;
w:tab	]I<K:M
w:tabl	@LaIMK
w:table	IG1AZU
w:tablet	5EaE]B
w:tacitamente	JIeO<8
w:tag	C[J[^;
w:tage	3AaB0U
w:tagen	LHHE?]
w:tagliando	PC9=b5
w:take	aM<MIN
w:taking	p45CY:
w:talk	MD]D5T
w:taller	X@ADPQ
w:tan	>KDX5j
w:tank	VDbDb.
w:tante	JIFK>f
w:tanto	AaOI=Q
w:tap	_G:IOP
w:taquilla	:HaR@9
w:tard	[<GXNB
w:tardar	e:.XO9
w:tarde	f0I_+?
w:tardi	L?6a5U
w:tarif	ILI96b
w:tarifa	@ALB?a
w:tariff	B@fG?B
w:tariffa	DKb6SI
w:tarihi	fD4F=A
w:tarjeta	<cOEIH
w:tarn	5H=MaN
w:tas	JNIOFb
w:tasa	YS?LKQ
w:taufe	CJEM8m
w:tax	^HO95Q
w:taxe	@a?H?W
w:taxi	QG[H7O
w:tb	=H]IIZ
w:te	SR+VIY
w:tea	O@3BRZ
w:teacher	4HACaV
w:team	T9J?aK
w:technician	7H<HZW
w:technicien	@ACC_K
w:tecnico	CC=DbG
w:tegen	hJR:K>
w:teilbetrag	QKAF@Q
w:teilen	T>MP_@
w:tel	HOBNLd
w:telefonata	?WXP@B
w:telefono	JH@TE^
w:telefoontje	AH]_4;
w:telephone	KB8C9a
w:television	^McMN7
w:telken	DaVaC5
w:tell	"JCai?
w:telt	FA?B6m
w:teléfono	.@[]/D
w:tempo	dCE=;L
w:temporada	4aUA2O
w:temporair	<KB@f@
w:temporary	1IaD7L
w:ten	U:LRMK
w:tenancy	=CaC=R
w:tenant	D?GM]S
w:tenant's	;GZG=U
w:tendrá	VHL>DU
w:tenga	?JI>eE
w:tengo	WAfA3@
w:tenth	gA9D2G
w:tenzij	MEVb9>
w:ter	>HXHZH
w:term	P@iJ?B
w:terme	<>uB81
w:termijn	V]R:4F
w:termin	k476KC
w:termina	AIhHI>
w:terminado	AGBKEg
w:terminal	YF?Ed:
w:terminan	?VaHC=
w:terminat	;Ao=5>
w:terminate	ADdX9D
w:termination	[LX@BD
w:termine	a<dIA;
w:terrace	?H:KYT
w:terrier	DLHNIa
w:terug	8YKNd@
w:teruggaaf	1GMNNn
w:terza	i?DNF<
w:tessera	V@aAA>
w:test	(>G?Vg
w:tetanu	BKXI>[
w:text	%YR<^P
w:than	[ANOZ;
w:thandi	aIILCC
w:thank	OA:H9k
w:that	THbUL<
w:that's	jQSO?5
w:theatre	:EZ?=T
w:their	N?+RRZ
w:theke	nK>DD1
w:then	aAgDH8
w:there	LGH=O]
w:there'll	6LZJ?[
w:there's	>L9SJj
w:therefore	]:PGCJ
w:therm	@LDM>j
w:these	S6bH@@
w:they	6X^>XE
w:they'll	.BaDf4
w:they're	_BVFY;
w:thing	1aOC^C
w:think	0CNKv;
w:third	rB-ER3
w:this	VRS<DS
w:those	o=FIL9
w:thousand	2LOMGf
w:three	[0B;A_
w:through	><aF1X
w:throw	6G<K;r
w:thru	<6c?3L
w:thu	8D6CnB
w:thui	=K;KaK
w:thur	E>M@TU
w:thursday	W:>S^@
w:ti	F^P.]A
w:tick	UH5DgA
w:ticket	69R4aS
w:tiempo	hJ1e-7
w:tien	6S[QQ>
w:tiendra	HF?K?f
w:tiene	O5GZSP
w:tienen	HK:HNc
w:tient	<L<AAl
w:tier	?bU?7M
w:tijd	7C]<UK
w:tijden	OOFNDc
w:til	5I^CMV
w:tile	8La?XL
w:tiling	O@9MFY
w:till	G=XCPP
w:time	bFLEEJ
w:timetable	7F2B;w
w:tin	fG8IU;
w:tip	JDQH>Z
w:tisch	CK:YBa
w:title	II2H[Q
w:titre	ADKD<a
w:tochter	JKaMJF
w:today	>?MA0k
w:todo	IZ>S-Z
w:toestel	HMDNJc
w:together	LaaJ9?
w:toi	EJTKaC
w:token	]LULF@
w:told	EC/R@o
w:toll	5ZLCUY
w:tomorrow	RDAM?^
w:too	C_;AbJ
w:took	I>SG7Y
w:tooth	@KONHa
w:top	W]G=#Q
w:tope	f@6P:E
w:torneo	WH<FbA
w:tot	6;TLN]
w:total	MO?@<a
w:touch	/KI[4c
w:toujour	6EOIEl
w:tour	CD:E,s
w:tournoi	SB4D7i
w:tous	EIDKCa
w:tout	E9_8TN
w:toute	M<L4*f
w:toward	R>Q?aD
w:town	HB5G9p
w:tractor	_>5I_D
w:trade	?F]B9P
w:trae	AE7EcM
w:traer	_GA?^6
w:train	3AKPAg
w:tram	:JNJ:a
w:tran	XJVI@H
w:tranche	dA3A9H
w:transaction	AC:H6o
w:transfer	I=XD?^
w:transferencia	V22:9X
w:transferr	9?BNKj
w:transport	QR?H=V
w:travaux	UH?K@W
w:travel	7Ad=WH
w:tre	S@X3a@
w:treasurer	h?HB,C
w:treat	?EA>Qd
w:treatment	7ALA^T
w:tree	2?;FUd
w:tregear	@GKNHe
w:tres	_/I@NR
w:trial	NVNW8O
w:tried	;DJNIi
w:trimestre	J9V>QT
w:trip	I?c>;N
w:troi	>TSP2Y
w:trotz	JMEMMc
w:truck	AHMC9c
w:trust	J@_E0Q
w:try	d84F6O
w:ttc	EU<EIa
w:tu	Cck->:
w:tua	9[HB?W
w:tue	6D7GaO
w:tues	eD6EWD
w:tuesday	JCBNaO
w:tuition	mFAI<=
w:tun	7aRRP:
w:tuo	7RY@QL
w:turkey	TGCK:c
w:turn	V4Je%Q
w:turnhalle	CM=GDj
w:turno	58LD6k
w:tus	;4aHAN
w:tussen	3:)>[]
w:tutti	A@cC>H
w:tutto	f;Q<P@
w:tv	EF=E8k
w:twee	jRM;4@
w:tweede	_Z3@"U
w:twelve	1DV]8V
w:twenty	LMTH8[
w:two	=I[EYJ
w:tx	VL?NGW
w:type	8@9JCr
w:tyre	=JHKAb
w:técnico	;C;Ei=
w:término	9@pUM0
w:ue	>HaJ?G
w:ufficio	8FV_VA
w:uhr	64<HoG
w:uit	C0aNMM
w:uiterlijk	e<?YY2
w:uiterste	b.9_4?
w:ultimo	]DL6-Q
w:un	3HYTCW
w:una	VK2R@a
w:und	X@aM:M
w:under	UGYS<G
w:une	A^Y)MP
w:unica	b=;F>P
w:unico	.<HLLt
w:uniform	MI@DH[
w:unit	F;e??M
w:university	OCfK<@
w:unles	aNklN"
w:uno	<JR:Qa
w:unpaid	aG-B7U
w:uns	DEIaa?
w:unser	;;T6Ia
w:unsere	1Q3FNn
w:unserem	n=S8A2
w:unserer	KJV7JX
w:unten	Y^Y@@8
w:unter	<GNcF<
w:unterricht	a@4@YI
w:unterrichtsvertrag	<Ca;=R
w:unterschrieben	D]:FZH
w:untersuchung	:ECI@p
w:until	B=_FBX
w:unus	:K^LSS
w:updat	1>]?;Z
w:update	H75BPb
w:upi	0=[F9d
w:upkeep	PG6F>Y
w:upload	2J1Bv@
w:upon	cGeD<2
w:upper	<F=K?l
w:upstair	;K:K6t
w:upto	cBaE65
w:ur	F@l=BB
w:us	O@SZTD
w:usage	@M:LDk
w:usd	PUNB9Q
w:use	ICg,IE
w:used	-<m="X
w:user	BL=L:l
w:using	K;R=^M
w:uso	7Gh=@I
w:usted	^)EFFY
w:utc	AIFY<a
w:utrecht	FH;KBi
w:uur	&5:Tu=
w:uw	9IX>aR
w:v	P:@AFc
w:va	U1QIVG
w:vacacion	3[TF.X
w:vacanc	EL@Z>a
w:vacat	6LmI9@
w:vacate	EMXbC6
w:vaccin	9FYK_J
w:vaccination	3BIAeK
w:vaccine	4<*>3z
w:vacuna	BH6PZU
w:valable	2>]<KO
w:vale	'8^KMO
w:valentine's	>HBGAd
w:valid	5AYGBX
w:valida	ZXTC;A
w:validity	>>b?JC
w:validità	=HcGCF
w:validité	>GcEBD
w:valley	9I6LAp
w:valt	O>kB6>
w:valuation	8G9I^R
w:value	3;7A]l
w:valuta	5D=AGr
w:vanaf	0LI=U]
w:vanzelf	9Y]7AL
w:variable	<MmML7
w:vast	M:H[AW
w:vat	:Yl;85
w:ve	;ISa;I
w:vece	a9>JAR
w:vehicle	L=aCGE
w:vence	dLb5')
w:vencida	@BALaY
w:vencimento	UX7CGJ
w:vencimiento	]PX8S+
w:vendredi	D>SXRJ
w:vente	GL?K@j
w:verandert	GI7><m
w:verano	?HRI4[
w:verbale	INEM8n
w:verder	:hPE7@
w:vereinsheim	[G?Z2M
w:vereinskonto	_JZ?B8
w:verfällt	+>x;40
w:verifi	JO>MFe
w:verification	FNBN:n
w:verlengd	;9MS5_
w:verlengen	7ETaZ1
w:verliert	IJaLI=
w:verloopt	54]A3P
w:verlängern	<JDdU2
w:verlängert	7SMQ1a
w:verlängerung	:FXUKI
w:vermeld	bJFHH>
w:verrà	VdH>a.
w:vers	3=;ESi
w:versamento	C@?HJb
w:versammlung	FMFLFb
w:versare	a@AA?H
w:versato	T=<;7a
w:versement	OIT=1W
w:verser	xT6<6*
w:versicherungsbeginn	IIHIAa
w:versicherungsteuer	AKMOOa
w:version	7@@E:p
w:verslag	GK<M<m
w:versé	HW7B;X
w:vertrag	H=MNE[
w:vertragsbeginn	DC3<Gq
w:vertragsende	=9a_98
w:vervaldag	fa0;27
w:vervaldatum	UYR>9<
w:vervallen	-8QFZQ
w:vervalt	N4pE59
w:verwacht	KNEMAd
w:verwachten	c@FLh0
w:verwendungszweck	kC@IJ7
w:very	aB1B[=
w:verzeker	R:HU7Y
w:verzichten	WI0g6L
w:verzonden	7C8@:v
w:vet	AKW=XQ
w:veuillez	eIJFDB
w:vez	5_G@8[
w:vi	U>=QUR
w:viene	3OP-mA
w:vier	EATUY?
w:vieren	?A7CbK
w:viern	aD2ZS8
w:view	AF@IJf
w:vigencia	T>l?7:
w:vigente	8H[?[H
w:vigor	9@WF7Y
w:vigore	CD3F9r
w:vigueur	VCJE9^
w:villa	@MENHc
w:village	6JZJaD
w:vindt	<_<H=T
w:violation	EJCMGe
w:virement	H.598k
w:visa	D[D=-a
w:visit	6?RAX[
w:visita	;>SBWT
w:visite	>?7AZX
w:vivienda	XDVE?K
w:voce	>KYa4G
w:voi	;H6^SP
w:void	8=a8EW
w:voisin	9G8A4n
w:voldaan	88<A>t
w:voldoen	b?<C;H
w:volgende	KU8=SQ
w:vollständig	WJ=F>]
w:volstaat	;IX_9;
w:voluntario	d?8FEI
w:vom	=IBEEv
w:von	HTJ?B_
w:voor	9OBCYa
w:voorwaarden	FH;J?j
w:vor	NKPL'[
w:voraussichtlich	5A[H<Y
w:vorauszahlungen	{<FFE&
w:vorbei	7FeBSE
w:vorher	PBp?R(
w:vorliegen	BF/bMM
w:vos	P^R@KG
w:vostra	DIaC3L
w:vostro	<GdKDR
w:vote	>H39oP
w:voted	NH>LBc
w:voting	aJAI<X
w:voucher	.G?FJo
w:vouloir	iK?CA;
w:vous	VP8QVG
w:voyage	<GcGW>
w:vr	CC>VOY
w:vrij	EL8FWd
w:vrijdag	]4W:b1
w:vto	Y9aLJA
w:vuelve	?^?JBQ
w:vuol	YDJ<[F
w:vuole	MENoF+
w:válida	9Da@@I
w:válido	<GVQ<S
w:véhicule	?MGDaH
w:vóór	V/CSf<
w:vôtre	=GaFVA
w:w	B>TB]P
w:wage	^3/ELQ
w:wait	]BK7?O
w:walk	+CXE]Y
w:wall	?FTIS[
w:wallet	Z<HA?X
w:want	f?3RND
w:war	?M'?Io
w:ward	8E8K:u
w:warden	BLbLCE
w:warehouse	?KENEf
w:waren	;EBFAh
w:warm	FKBDi>
w:warn	CKWI@[
w:warranty	9?a@LF
w:wartung	9;aEOS
w:was	(B6F:~
w:wash	8HKK>g
w:washington	3KkLJ9
w:wasn't	8MFNFn
w:wasser	Y94G<d
w:waste	M=SH:[
w:wat	GDR_8H
w:watch	3XR=3a
w:water	LMM>1a
w:wattle	AL:KAk
w:way	8^6DJh
w:wdl	DKKNKa
w:we'd	fB?RCE
w:we'll	Sj7HPH
w:we're	a::?NS
w:we've	E2ODSZ
w:weather	5FYI6[
w:web	AG1O[[
w:website	@?fBY<
w:wed	S<7>aE
w:wedd	<<8FOh
w:wednesday	J@%EaX
w:weds	YCDLa?
w:weekend	.F/<.|
w:weekly	4C^F<V
w:weer	G9UVWD
w:weg	O@eI1G
w:wegen	9DKD4q
w:weight	;IAH@j
w:weil	;Ya^:4
w:weiter	:a^L3I
w:weitere	aW2Z9S
w:weken	;<>BDs
w:wel	H;aR)Z
w:welcome	5B#Ace
w:well	@UME?a
w:wenn	a=R_09
w:went	/9/D6~
w:wer	?KSNUM
w:werd	C:RD5a
w:were	6K1N/~
w:werken	?H;F4n
w:werkstatt	9J>ESh
w:wet	<H>K:n
w:weten	/@]RSA
w:what	FlO8SC
w:what's	]?SFKB
w:whatever	7F^Gf3
w:whatsapp	Y?Dd[0
w:when	uQV;/8
w:whenever	XM9I8d
w:where	3Ic>PO
w:whereof	<MCMAj
w:whether	LK/-nK
w:which	QTOCaB
w:whichever	5FYC3_
w:while	CGDF5n
w:white	:K@?]a
w:whitlock	?GCNLh
w:whole	aB?O2U
w:whom	_MJZ>B
w:whose	rJ;I>0
w:why	;L?ESe
w:wi	FL@LHe
w:wie	^RO[C;
w:wieder	J[?LMV
w:wife	WM?K:T
w:wij	TQQ@JO
w:wil	P>c]06
w:willkommen	FKHLbB
w:wim	GK9^7a
w:wind	3I]D:R
w:window	aCFA)R
w:windscreen	OEeK8A
w:wine	HNHN=e
w:winter	S?B@LX
w:wiped	,@hH2H
w:wir	Ng>DOJ
w:wird	CgG>4X
w:wish	@INaW9
w:with	UMQ;VL
w:withdraw	>8OFp6
w:withdrawal	]W2@X?
w:withdrawn	G=aE4Q
w:withhold	GLVK:Z
w:within	DA(?aa
w:without	PLF8kC
w:witnes	5L=L[]
w:wk	KMIMDa
w:wo	8E9=V[
w:woche	_I9H>U
w:wochen	[AiP6,
w:woensdag	=GO[PK
w:wohnung	@IRJ:d
w:wollen	8KZaE<
w:won	?KFNGh
w:won't	A-Y^0X
w:woning	A@4K<q
w:wood	@NAE^M
w:word	@I=aWI
w:worden	3a3?[O
w:work	)@X:Aj
w:workshop	UJ@K=a
w:world	>LLLTT
w:worth	J:XD4Z
w:would	q>@DC?
w:writ	/JBb]I
w:write	*CTbOL
w:written	B=P^TI
w:wrong	0J8GnQ
w:wrote	4GJJ;n
w:wurde	@9G?4q
w:wurden	>GCLEh
w:www	5NAMIo
w:wyke	IICL<l
w:während	=I?H<j
w:wäre	R;2C@g
w:würden	EGJJIb
w:x	7FK;Cn
w:xx	PVEG?T
w:y	AWaKAJ
w:ya	&ZIT3a
w:yard	8I>KJk
w:year	IJaS>O
w:yellow	3KUBj6
w:yes	GC[8?Y
w:yet	gBOY8B
w:yo	P>XJ3P
w:york	aBFL7U
w:you'd	W@XXK@
w:you'll	/=l9LZ
w:you're	SaPSV<
w:your	MImEIE
w:yourself	aD8B^3
w:yr	aHj8L,
w:z	QGII<W
w:za	A?4=aU
w:zaal	BF4Cr3
w:zahlbar	dT/;7C
w:zahlen	WN8F:T
w:zahlung	Z<6<8X
w:zahlungseingang	fCAICA
w:zahlungsziel	g->A;@
w:zaragoza	DI>LGf
w:zaterdag	T=47eA
w:zazzl	DJ>LFd
w:ze	7ZZRLC
w:zeg	?I8j6F
w:zeggen	[C>a3D
w:zeit	ZCE<5[
w:zeitraum	Y>0GB_
w:zelf	R7H7bE
w:zero	c>O>6E
w:zes	B>3C5u
w:zet	PI6aFS
w:zettel	:GTa2M
w:ziehen	Kl7C<4
w:zij	:Eg[;5
w:zijn	_1.VVG
w:zimmer	@LFLS_
w:zinsen	9LEABk
w:zit	8<cWJ@
w:zo	R;P6PR
w:zoal	2elA9,
w:zona	>LDLFl
w:zondag	Q>Daf.
w:zonder	4DfFNC
w:zone	DFaD2V
w:zoo	NHS@ZA
w:zu	rI;M>A
w:zum	K9HMK]
w:zur	94V:]N
w:zurück	,D5MjT
w:zusammen	7LJLMa
w:zusätzliche	CHKMMb
w:zwar	S?IZW=
w:zwei	e2KF(Q
w:zweite	J]6Y[=
w:zwischen	:D0<[W
w:zähler	:HAKCn
w:zählerstand	DK;@dN
w:zł	h42:*?
w:{x}	CF?GVs
w:¤	faBG:R
w:ª	aM.>PF
w:º	SZI>UB
w:à	YCNQ]>
w:änderung	;IHLJe
w:ça	qMU>7,
w:è	JDR+Ra
w:échue	O;GIG]
w:échéance	SYZ;5@
w:écrit	DITaA8
w:écrivez	@IXYN6
w:édité	BHCMBl
w:élève	8I[H?c
w:émis	AKENFk
w:émise	<JBMHl
w:énergie	>AAJFn
w:établi	CI@MIg
w:établie	<C@EDk
w:était	1F:ECr
w:été	211M7~
w:één	c?fI?1
w:êtes	7Zg:a-
w:être	<=<X^N
w:última	1AIN6g
w:último	RM:Q)a
w:über	-Lb<EX
w:übergabe	;H=L<n
w:überweisen	jE;4/O
w:überweist	dLJEFC
w:überweisung	C;6;4o
w:überwiesen	59<IIt
w:übrigen	.8?7aa
w:क	,HEIBs
w:जन	CLKMKa
w:त	dG@IA@
w:थ	dGAID?
w:द	[D=F?K
w:म	CLKMKa
w:⏎	h7Q3=K`,
};
