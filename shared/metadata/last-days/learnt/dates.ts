// Written by tools/last-days/learn.mjs.
import type { LearntTable } from '../learnt-signs.ts';

export const COMBINATION: readonly (readonly number[])[] = [
  [
    1.297, 0.534, 0.112, 0.058, 0.071, -0.013, 0.054, 0.967, 0.04, -0.144, 0.22, 0.103, 0.157, -0.064, 0.51,
    -0.111, -0.128, -0.002, -0.142, -0.159, 0.044, -0.007, -0.186, 0.036, -0.004, -0.219, 0.518, -0.073,
    -0.337, -0.077, -0.285, -0.286, -0.438, 0.14, -0.063, -0.024, -0.016, -0.343, 0.134, 0.139, 0.028, -0.374,
    -0.217, 0.177, -0.422, 0.314, -0.224, -0.044, -0.115, 0.625, 0.046, -0.246, -0.312, -0.119, -0.06, 0.221,
    0.47, 0.066,
  ],
  [
    0.355, 0.187, 0.836, -0.101, -0.178, -0.128, 0.08, 0.225, 0.004, 0.238, 0.135, 0.438, -0.329, 0.09, 0.17,
    0.467, -0.126, -0.01, -0.047, 0.009, -0.053, 0.523, 0.176, -0.089, -0.197, 0.275, 0.047, 0.94, -0.277,
    -0.451, -0.293, -0.324, -0.072, 0.37, 0.114, -0.361, -0.081, 1.212, 0.091, 0.038, -0.166, -0.003, 0.1,
    -0.303, -0.489, 0.322, -0.121, -0.045, 0.016, 1.148, 0.292, 1.092, -0.234, -0.334, -0.727, 1.119, -0.673,
    -0.672,
  ],
  [
    0.276, -0.043, -0.082, 0.505, 0, -0.075, -0.012, -0.025, 0.21, 0.082, 0.005, -0.136, 0.257, 0.074, -0.124,
    0.046, 0.591, -0.005, -0.077, -0.031, 0.214, -0.085, 0.275, -0.045, 0.049, 0.021, -0.229, -0.07, 0.573,
    0.174, -0.072, -0.073, 0.278, -0.3, 0.544, -0.166, 0.008, -0.563, 0.069, -0.071, 0.364, -0.032, -0.229,
    0.631, 0.045, 0.466, -0.148, -0.099, 0.194, 0.811, -0.192, -0.058, 0.516, 0.033, 0.022, -0.141, -0.032,
    -0.109,
  ],
  [
    0.569, -0.001, -0.297, 0.027, 0.662, 0.094, -0.046, 0.268, 0.107, 0.91, -0.354, 0.107, -0.002, 0.203,
    -0.221, -0.362, -0.057, 1.306, 0.141, -0.023, -0.012, -0.311, 0.402, 0.348, 0.023, 0.375, 0.029, -0.186,
    -0.072, 0.718, 0.032, -0.201, -1.029, 0.544, -0.08, 0.045, -0.134, 0.244, 0.03, 0.097, -0.408, 0.454,
    -0.01, 0.212, -0.464, 0.025, -0.227, 0.492, -0.158, -0.308, 0.526, -0.014, 0.251, -0.565, 0.127, -0.479,
    -3.104, -0.317,
  ],
  [
    -0.17, 0.004, -0.096, -0.026, 0.109, 0.602, -0.039, -0.199, 0.103, 0.215, -0.003, -0.015, 0.103, 0.3,
    -0.316, -0.219, -0.015, -0.203, 0.423, -0.063, -0.049, 0.093, 0.062, -0.069, 0.179, -0.01, 0.137, -0.357,
    -0.32, -0.071, 0.55, 0.337, -0.13, -0.409, -0.087, -0.026, 0.43, -0.05, -0.309, -0.057, -0.123, -0.049,
    0.189, 0.161, 0.128, -0.226, 0.444, 0.646, -0.714, -0.566, -0.198, -0.091, -0.292, -0.007, 0.027, -0.154,
    0.193, -0.246,
  ],
  [
    -1.461, -0.068, 0.064, -0.015, 0.032, -0.015, 0.183, -0.141, -0.035, -0.029, 0.096, 0.014, 0.027, -0.025,
    -0.06, 0.042, -0.032, -0.103, -0.137, 0.273, -0.139, 0.147, -0.255, 0.099, -0.012, 0.567, -0.099, 0.011,
    0.064, -0.172, -0.028, 0.331, 0.07, 0.041, -0.398, 0.038, -0.228, 0.314, 0.029, -0.213, -0.184, 0.158,
    -0.132, -0.054, 0.152, -0.432, 0.023, -0.271, 0.217, -0.381, -0.163, -0.172, -0.056, -0.15, -0.138, 0.276,
    -0.74, 0,
  ],
];
export const DATE_TABLE: LearntTable = {
  scale: 0.05725,
  lines: `a:!	D-+1I}
a:#	JE6Fff
a:%	J9N?4h
a:.	REIGVa
a::	87LEUm
a:;	F8MUSV
a:?	~@,BD+
a:aan	X6SB9^
a:abbiamo	FK?FLe
a:abbuchen	>DJJKf
a:aber	FJVH7c
a:abgeben	THU:RK
a:abgebucht	2m<FE;
a:ablauf	HK6S8r
a:abo	]L>Kc7
a:abonado	8DYOC[
a:abonnement	RF7a>P
a:about	>@^CA]
a:abzug	yIGKJ&
a:accept	bKNKGB
a:acces	fL4I?S
a:account	YKE@ZG
a:ach	4?MMNm
a:action	UA?EVR
a:actual	IMJNDc
a:addres	EIc@TC
a:advance	ZFVB:H
a:af	Ye?RZ-
a:affect	?JGNNd
a:afgeschreven	TH6?NU
a:afterward	BF]A8S
a:again	EAF?/k
a:agency	aGbC=3
a:agent	FKaLFI
a:agre	U>HJFU
a:agree	cNGLGH
a:agreement	MHVC=Y
a:ahead	/]II>]
a:al	CB@MLg
a:all	@<G:9o
a:alla	>K>BHh
a:alle	@4-DsC
a:alleen	7EDE?k
a:allow	JB(H;u
a:along	HI=K[S
a:already	/D,;G}
a:als	*TT[GP
a:also	SEaCS?
a:altri	T;V<=R
a:altrimenti	TFTd+B
a:altro	JEo=@0
a:alway	^H>L?O
a:am	@DS=SZ
a:amende	?MMMKb
a:amount	]?>H=P
a:an	Y6PEUH
a:anche	[<UUMA
a:ancora	GLB==h
a:and	NIVG<a
a:ander	:<MnBB
a:anni	;9<>5t
a:anno	>>XC3Y
a:annual	4F6[ZO
a:annuale	UZ8Z>F
a:annulé	<KD_DV
a:année	?]T=<O
a:another	47paF;
a:answer	@M=I<k
a:ante	WJa>EB
a:anterior	BE;JEj
a:any	K;U9UP
a:anyth	C>NERa
a:app	T@^WFA
a:appear	JL@JI]
a:appli	?L9J<m
a:applica	?MSD^D
a:application	NLQHc;
a:apply	1FhACG
a:appointment	:MGFWe
a:approv	6?3I9w
a:aprobó	?FAK:l
a:aprè	P;[M+S
a:aquí	UH<aTA
a:are	F7aIYJ
a:arrive	XK>L:X
a:art	HHdMAA
a:as	VAO=QQ
a:ascensor	?HDMFf
a:asked	A@aF<W
a:assessment	<KWMH^
a:así	:a;@=a
a:at	;?IQ[T
a:atm	9IHMCl
a:auch	EGL>6e
a:auction	]I:KYC
a:auf	c1P@"T
a:aus	<:YN?[
a:authority	FMcMKA
a:auto	;IEGHg
a:automatically	R@P]BJ
a:automatisch	a8IBRR
a:avant	C@g=PC
a:avanti	FKpGA0
a:avec	H=;IaR
a:avoid	FAaY_9
a:away	9DNQTY
a:año	Ra?BB[
a:años	ROM:4a
a:b	L9BCQZ
a:back	H5O0aN
a:bag	QKTI?U
a:baja	ZAN55X
a:balance	D4Y@9b
a:balie	iK??5H
a:band	cIBL/O
a:bank	aB8H*[
a:bar	KD?GXT
a:base	FMELLc
a:batch	>J?K<o
a:be	T>TGRL
a:beantragen	RGV=HQ
a:because	8SaXHK
a:become	8LYIES
a:been	??6C5z
a:beforehand	aM[LK<
a:beginn	=CEKcK
a:beglichen	bH9A?N
a:bei	S6%MYV
a:beim	4ELRcC
a:being	eA^DA3
a:beitrag	;VKJK]
a:bekannten	EHLKKa
a:bel	@IAJ>k
a:below	bMBE?D
a:bent	<B[YHB
a:bescheid	@IOWU8
a:betaald	cGLK9C
a:betaalt	RFNA5a
a:betalen	HG7R:f
a:betrag	Z<?C[D
a:between	IE0GW]
a:bezahlt	:DaS=a
a:bien	WG<@5b
a:bij	M8&Y]I
a:bill	7LUHW[
a:binnen	R9ARWJ
a:birthday	BJ_M>T
a:bis	ND1AOg
a:bisogno	JMeJ@B
a:bitte	H=3==g
a:bleibt	U?CVTJ
a:bles	bY<JD>
a:blijven	>E[S;H
a:board	>LDMBh
a:bon	YIDD5a
a:book	R@S@_C
a:borrow	HN>HGa
a:both	>IaFa<
a:bought	[K>JYM
a:box	<Zg:FM
a:boîte	ZJ:C=^
a:branch	ELXL<W
a:brauchen	?X>I^G
a:bring	R7G7eB
a:british	:DMGGi
a:broadband	FEaMLC
a:burst	=J>K_K
a:bus	9B_X4K
a:busines	bIELEA
a:but	>F%B3~
a:buy	CDYG;O
a:by	JUWC;W
a:c	*APE#r
a:c'est	2B3]9g
a:cachet	?JTZ;H
a:cada	:Z4W@b
a:café	JJCGi9
a:cake	aLHJ7P
a:calai	7JKOHk
a:call	KB49Jh
a:came	2I<LAu
a:can	FAFSj?
a:can't	QDVJi7
a:cancel	OY8^[>
a:cancelaremo	jKG;A8
a:cancell	C=E55r
a:cannot	?KkGB<
a:car	3GNWn8
a:card	aXOL9D
a:cargo	/cID=]
a:carri	>GaZY7
a:carry	7FjSN>
a:carta	>c]M>7
a:carte	GFW8TW
a:casa	GKELf=
a:cash	O<1@2c
a:caso	=>QX_B
a:ce	_<@2KV
a:cent	HK?ZEY
a:centre	3JDMP_
a:cette	NMF?^>
a:chang	<D_;TW
a:change	M;'H^X
a:channel	?H_GIE
a:charg	E]^[4?
a:charge	[FX]*F
a:chat	>MIN<i
a:che	>[U@IS
a:check	SA@GTS
a:cheer	;GHKAj
a:chequ	eFBFY8
a:chez	XG7[3Y
a:chf	4dT:BN
a:chi	CF5A9q
a:child	4J9Dah
a:chinese	KNANKd
a:chiusi	KMGMEa
a:chp	EKHM@h
a:christma	AE?G8n
a:chèque	f25A<H
a:ci	YPCT5U
a:cinco	EJ2JCm
a:city	<KCMCk
a:claim	+CmBXA
a:clas	6IBJTY
a:clean	]M>NIP
a:clear	SH4J8_
a:client	aLXG6H
a:cliente	Ca_@B<
a:clinic	<J7J;s
a:close	^E2D/c
a:club	OD<KmE
a:clubhouse	:LKM_G
a:coach	FF5<TW
a:code	?DPAU[
a:coffee	BLKL7j
a:collect	EfUE:J
a:collection	FWW=US
a:com	INANKc
a:come	ISaFe7
a:coming	ZFY?g-
a:comme	<ZbIJ=
a:community	8KINFh
a:como	]Ua4,;
a:company	=KBBOf
a:complete	>NCLKa
a:completion	9K[NNO
a:compreso	]9MeH1
a:compte	KaC;6W
a:con	[CR?VG
a:concern	9NEJEj
a:concert	NMAIAa
a:conexión	5G^KOU
a:contact	4IE@Ii
a:conto	TS8B?W
a:contract	PDja67
a:contrario	:>_X].
a:contrat	aDRQ>?
a:contrato	@K;YaQ
a:contratto	aFNG?O
a:controle	=GEH:k
a:correo	6JbZ;2
a:corriente	AH<JBl
a:cost	Q=8A5c
a:costa	A@Q>aK
a:could	9K>J>p
a:council	@M=J^J
a:count	TL<I]A
a:counter	cLaME9
a:county	;HPK?e
a:cour	IK@KPV
a:course	@LYNc;
a:court	VH1UOR
a:cover	YUNY2I
a:coverage	KNe@?>
a:cr	==LMIn
a:credit	*<XA?i
a:cross	7MAJFm
a:crown	@IFNCj
a:cuenta	_S0?*J
a:cuota	/T5:9q
a:current	0JNFDe
a:customer	@MJB:e
a:cut	YG0DWV
a:d	9I4G9s
a:da	LKp28O
a:daar	CGEHEc
a:daarna	P<_4UD
a:dag	<DS?YR
a:daily	7K<Jad
a:dal	c:3;OS
a:dalla	A6G[BZ
a:dalle	EF;IRV
a:damit	6H;EQn
a:dan	m0Q9T<
a:dana	DMJNCe
a:danach	FA^XL1
a:dank	8HDJGk
a:danke	>=IKHh
a:dann	^Sd>?8
a:dans	Z>CU@V
a:das	YM.aRH
a:dass	SFO_9E
a:dat	A9QO*h
a:date	Q@NM=W
a:day	aENCHL
a:days	M9GAW[
a:de	]B<5ZX
a:dead	WDhKJ7
a:deadline	BH;H>h
a:debit	+pXC:B
a:deductible	9JSEE^
a:dei	AK:ERa
a:del	^WH=+T
a:delet	;K^JKY
a:deliver	ZKUD^9
a:delivery	SG=H8b
a:della	;C9EXb
a:delle	:CTXLJ
a:dem	aK*Q-Q
a:den	S.NBRQ
a:denn	?L]T:P
a:deposit	=AVH7e
a:depot	DNJNFc
a:der	S:>aKS
a:des	G><QIe
a:descuento	?I^IDP
a:desk	RFaE9G
a:despué	A=UbRA
a:detail	CILJ=b
a:deurwaarder	^I>D=O
a:deux	7LV7=]
a:deuxième	EIDJEb
a:di	HHJ7P_
a:dicht	JN=LDh
a:did	>K3D>t
a:die	:MOcBT
a:dinner	@EANLf
a:direct	(vWCL5
a:discharg	BNMOHd
a:disdetta	YEc9BC
a:ditta	AL:G;i
a:doctor	?NSMYK
a:does	UK_D=L
a:don't	U<GVLP
a:donc	7BK:4n
a:done	?BJDNa
a:door	?DCAZa
a:dopo	4>nV'@
a:dos	G=E64m
a:dossier	]C[BU8
a:double	FMELBc
a:dover	7JKOHk
a:down	>F^G:L
a:dr	aC6H@O
a:drei	@G[4c9
a:drie	BFa=@Y
a:drink	AKDJ@d
a:driv	HLaH<M
a:drive	PHZI9P
a:driver	fI<I;E
a:droit	ND8G=c
a:drop	MX9F;a
a:dry	/CGA@h
a:due	Q?IC,b
a:dues	RGCI@W
a:dus	G<<93o
a:dwarka	DJIMHc
a:dès	DI>IaJ
a:délai	YHRCY>
a:día	IQ[:VF
a:días	@VXIIP
a:e	5AZM?]
a:each	mN?G@B
a:early	4KYJVK
a:easter	SM<M9Y
a:een	@=NIYU
a:eerste	cEBG]5
a:eight	@LaFRL
a:ein	Zf@UI9
a:eine	,B=3[f
a:einer	CLa@JH
a:einfach	fAaT@1
a:eingegangen	BG3M4p
a:eingeht	dHFZ>3
a:eingetroffen	JO@^GQ
a:eingezogen	S]9EF>
a:either	SEMD@Z
a:el	W@_/?T
a:electricity	CMCMJd
a:elke	Q[f8A3
a:elle	AAf@CE
a:else	aIR.RL
a:emergency	=G=NHp
a:emi	BMKNIc
a:employee	GMCFHc
a:empty	?MfJDM
a:en	T;aHMN
a:enclos	;HUJKR
a:encore	[I8BHR
a:end	CF^c4D
a:ende	CWc@E@
a:endet	VINC8[
a:ending	2j?GDM
a:ends	+DTPGY
a:energy	V?HKKX
a:engineer	9IS>YU
a:enjoy	DJ<JAf
a:enter	aLAJBH
a:entfällt	48>EXj
a:entra	@FLIB]
a:entre	8<5BaO
a:entro	cK;H1R
a:entry	@M?K>i
a:envelope	RKaF[6
a:era	<D=E;n
a:erhalten	W@V>9Q
a:erreichbar	FMEFBg
a:error	8I;LDp
a:es	;MeI8R
a:ese	KBG7bN
a:est	0;",a|
a:estimat	MOCOGa
a:está	7@9ICp
a:eur	a05=EP
a:euro	Na_V;>
a:even	CE9QgK
a:ever	KF:H7d
a:every	Ea@F=W
a:everybody	3H[=9j
a:everyone	AKGLFf
a:exam	QK_I<G
a:example	%F=D9~
a:except	JN:LSd
a:exception	oLBH]+
a:expect	aKEKRI
a:expir	=JgH<C
a:expiry	?MHKJa
a:extend	=LhRC=
a:extra	VG@D9a
a:f	BCBBAh
a:factura	c61a/F
a:facturé	;LST^9
a:factuur	AGDLAi
a:fail	YCHUW;
a:faire	AG75bU
a:fall	QCa?8K
a:fancy	5L^JAP
a:fare	ba0D]7
a:faute	SK>GaA
a:fecha	:FaS@I
a:fee	EVVW6S
a:fees	/GUI:_
a:festivo	EB7C?l
a:file	r;SA2:
a:fin	?GLB[M
a:final	-C_E;W
a:find	cFEDBH
a:fine	aCAC8N
a:finish	5H5K<w
a:fino	GI=BFl
a:fire	EJ@J?g
a:first	APP;I[
a:five	3L;[Fg
a:fixed	TK@KDY
a:fois	BIOKEd
a:folgebeitrag	DL;MJh
a:follow	SCQB2X
a:food	V@MH_B
a:for	DDBMNa
a:forget	cLGM>I
a:form	0CQ:dM
a:fort	HIbGBF
a:forward	7G?KBn
a:found	XINB7T
a:four	-FSTVR
a:foyer	BJBL7j
a:fr	KB3V6k
a:frai	ZE^IP=
a:frau	KG5ARa
a:free	"=J>Np
a:frei	;<9BR^
a:fresh	CNaMBC
a:friend	7JZW?U
a:frist	IMaDEC
a:from	Q;_=.[
a:full	KRYHc<
a:fully	<MBNJb
a:further	Z@n=;;
a:fällig	j5VES2
a:für	=1aWEP
a:g	=L6L?i
a:gaat	e0KANL
a:gal	INKOHa
a:galette	QJEL@_
a:garanti	dJBRC@
a:garden	BHHNNa
a:gas	N;=E5b
a:gate	LGWB3V
a:gave	FJ:ONi
a:gb	;FTC:W
a:gebucht	;KFLAj
a:geen	YWK+0S
a:gegenstandslo	BMBD@f
a:geht	7?lS[*
a:geld	lFABE7
a:general	ELBNEh
a:genügt	EK5hQ6
a:gepland	KKJMaA
a:geschlossen	:G2ESa
a:gesloten	@C=G2q
a:get	<?3;Tf
a:gets	=LaMCU
a:geven	LC>EWY
a:gewoon	=AfEKD
a:gezahlt	_M9JIO
a:geöffnet	FLDJ@b
a:gift	5H@A;p
a:gilt	@C1_>c
a:giorno	K;UH<a
a:giro	aKLNKB
a:give	:>fM:W
a:given	3GdFPK
a:già	UF]G;F
a:gli	YF>?EZ
a:go	=TBPOa
a:goes	TOJEf:
a:going	^BVJ@F
a:gold	>E[I>O
a:gone	9GT@eH
a:good	DFf?HD
a:got	ID8HTZ
a:gracia	W8;EBW
a:grade	<L;HaW
a:grati	=E>IVW
a:grazie	]FFB:X
a:group	HM9MEl
a:gültigkeit	IIaLI>
a:h	.6CLiK
a:ha	5@-D0~
a:haben	4QQ+'q
a:half	QE7=VY
a:hall	A@1CjF
a:hand	]EJ>3N
a:happen	^=4C6X
a:hard	EN@f>E
a:has	K>;:Qg
a:hasta	KGO?9_
a:hat	WF/FO[
a:hate	[G_ML:
a:have	mB@HO@
a:having	TL<LC^
a:hay	/?POaL
a:hc	=OHOLg
a:he	8KSJSU
a:he's	MM@G]N
a:hear	:If?<Q
a:heard	@ISNJ[
a:heat	HNHMJb
a:hebben	M8C]KW
a:heeft	^;IU2L
a:hele	AICL<i
a:hemo	aHBJg2
a:her	eILEP>
a:here	HFNF5a
a:herr	6HBGBl
a:herrn	AMEJLb
a:het	=<I^WL
a:heur	?H;_XB
a:hire	8KII=h
a:his	bK3W;O
a:ho	?D^SR>
a:hoeft	SAU9=Z
a:hold	@F.;We
a:holiday	VFJD=R
a:home	VBF@XO
a:hope	DD7E>i
a:hora	2AS?eC
a:hospital	=LDNaF
a:hour	0HTVaI
a:house	EIEFdI
a:how	aF8BZ@
a:hrs	RC+FP[
a:hs	9BR]X@
a:höhe	4VDZCZ
a:i	Y<XHKG
a:i'll	aE.X.V
a:i'm	eB8T6H
a:i've	SM9[BW
a:ich	[A,RDY
a:id	:KYL8Z
a:if	aDI<QJ
a:ignore	aK8H@I
a:igual	>a9iD/
a:ihn	9IO4R]
a:ihnen	LVSR#T
a:ihr	=;K9[[
a:ihre	i@F@=G
a:ihrem	JV6BIX
a:ihrer	;]NS=O
a:ik	^E]AO:
a:il	Z2GXLQ
a:im	EDZ;SQ
a:immer	WIcEA=
a:importe	e;BIAB
a:in	=EWH]P
a:inc	EKGMMd
a:incasso	;M>AZe
a:includ	0D_H@W
a:inclusive	QIPb6=
a:inkl	E_SH>I
a:instalment	S@HMMT
a:instead	V;0@QZ
a:insur	CLiKJ:
a:insurance	O;QA=V
a:interest	NDfD7G
a:internet	;ICLBj
a:into	NIkV48
a:is	ICKKAd
a:isn't	7IaH;]
a:issu	CHhUH>
a:issue	bZBEGA
a:ist	F6ERTV
a:it	9=[F_T
a:it'll	?J@IQd
a:it's	Y@I@VK
a:its	^EXL1I
a:iva	Ua;FFF
a:j	3GDKEp
a:ja	]K<E:O
a:jaar	:QNZ+W
a:jahr	/BUc>F
a:jahre	EF?F>i
a:jan	ANKNKd
a:je	WM:]<Q
a:jeudi	MOMN8i
a:jeweil	CLYC8^
a:job	8LXDAh
a:join	;J1I?u
a:jour	SJDU6Z
a:just	-DSD8[
a:k	8D7C9q
a:kan	;DJA2q
a:kanzlei	BMDbEH
a:karte	KZ>XT@
a:katja	EJENl4
a:keep	W?Q:9V
a:keine	3?NV.b
a:keys	4KaJ<a
a:kg	DJDI@g
a:kindly	JLDD=a
a:kitchen	FL?HCc
a:klaar	ELC^=R
a:km	7?ECRY
a:knee	EMDNHa
a:komen	0Ca0Pa
a:kommt	:GPXCY
a:konto	UZBA*U
a:kort	CL@BBg
a:kostenlo	8I=[1a
a:kostet	II8LJi
a:kr	g429-A
a:krijgt	5E9C2u
a:kunnen	>JXWV5
a:kunt	7HW96c
a:kwh	1>PJAj
a:kündigen	YDCg96
a:kündigung	>EYXZ/
a:kündigungsfrist	KKa?HW
a:kč	a:5>1H
a:l	<IYJ@T
a:l'anno	6YQ_R:
a:la	MEXS[>
a:laatste	@CfY:4
a:label	<MXRa3
a:land	9JCMHk
a:landlord	eEVKC;
a:lang	=J<b:S
a:las	E1MZ^B
a:last	SM/GDf
a:lastschrift	2m@DF;
a:late	aA8FKK
a:later	WXYSU:
a:le	LOUG<W
a:lease	L@PaBJ
a:leav	QA@c5P
a:leave	^C5i4D
a:left	&DdCRQ
a:lei	@W[WR?
a:les	WV:4^H
a:less	;LWLAc
a:lesson	4L<X>n
a:letter	VFA@4]
a:lettre	EKS^@D
a:letzte	@YDaF=
a:level	ILFOAi
a:library	cIAG9Q
a:licence	aIZ@@>
a:life	7DFJ@j
a:lift	@KDFKf
a:light	:[<I>]
a:ligne	TMC^C>
a:like	7ADKUf
a:limit	aKWLF@
a:lindqvist	BIjLD9
a:line	aHaC5@
a:link	+HF;ak
a:lisbon	2>4Cg@
a:list	ZBaU"D
a:litr	EKKMCf
a:little	]L?M<P
a:live	XE6I7X
a:lo	C0eEZD
a:loan	<LFMIj
a:local	^GRK@I
a:lock	WYbT;0
a:london	9@8Jp0
a:longer	<Dp3DD
a:look	?GXG3X
a:loopt	GFgY<8
a:los	@ZP6EU
a:lose	KJhI<4
a:lost	HFt@01
a:lot	2J:MGt
a:love	[J@KDT
a:lovely	=L>LaY
a:lunch	5@GM=q
a:là	=DMUbB
a:läuft	?IN[AQ
a:m	%DJE]_
a:ma	:C_D9V
a:maand	9Mk57G
a:maanden	==V87g
a:maar	CF?I>j
a:made	]E=<5X
a:mag	>F798m
a:mail	5K@hAQ
a:mailbox	^L=JAS
a:main	IMDM@g
a:make	cNTDU8
a:maken	mHJJ@5
a:mal	=aEGCP
a:man	[K4F5b
a:many	AMDCdF
a:mar	ANLNKb
a:march	_GXMA?
a:mat	BFVE=Y
a:mate	XAR?LD
a:matter	kK;KA=
a:mattina	@F<Gf?
a:may	YC=3;e
a:me	a>HD9O
a:mean	bJ?JAI
a:mediodía	GHRBh7
a:mee	V9R;VD
a:meer	58HW3e
a:meet	FOKMbA
a:mehr	NAPR2]
a:melden	>JE=ZY
a:member	MGSB:T
a:membership	_@5e<E
a:merci	;GXH[O
a:mes	6TJWAT
a:mese	,XNOJV
a:mesi	;<MN1e
a:met	CGV.G_
a:meter	LH@LBi
a:mi	f>G3TD
a:midi	a=4?UI
a:midnight	SFPJ=S
a:miete	9<TIHf
a:mijn	G>SUKR
a:mile	>INK@b
a:min	H:=G;j
a:minuit	K>g[<)
a:minut	BLNI0k
a:mir	ZDO=UA
a:miss	]F@MOJ
a:mit	K>DFQa
a:mittag	DLCe:A
a:moet	2HY?4e
a:moeten	MNHMFb
a:mois	<T[GIM
a:mon	SJ^_&E
a:monat	XAFZ?K
a:monate	9P_1HT
a:monatlich	DYeMM8
a:monday	7K@HCl
a:montant	gY?BA9
a:month	ZEIdHD
a:month's	[J;HGV
a:more	Q<R<FV
a:morn	G@6EQ[
a:mortgage	RBaKAE
a:move	/EVS-Z
a:moved	ZNLK4[
a:mr	2BJH/r
a:ms	8F?B9l
a:muss	RG]9QC
a:must	]FZA?C
a:muy	iA>CH<
a:my	^F9D0Y
a:más	a;A;<W
a:même	ZBZLc3
a:möglich	8HY5]M
a:n	a7B?1L
a:n'est	6COBMa
a:na	5?68]a
a:naar	O=K7TW
a:nach	GLOD7e
a:nacht	@B6E_P
a:nada	ZII^<@
a:name	4IoD,Q
a:named	SJTL;P
a:nd	NGCIaE
a:ne	a6RKIJ
a:need	E6N9aT
a:neft	DMLNIa
a:nella	FK?Fe@
a:net	Da>JGX
a:neue	1>PP2b
a:new	OLNM/a
a:next	A;bF^B
a:ni	AF4Z=a
a:nicht	=EZWFM
a:niente	RFPZ<P
a:niet	V,FP<a
a:nieuw	AAFI=e
a:nieuwe	Z_W6V4
a:night	*DKCXY
a:niks	ZCaB=N
a:nil	*F>H=x
a:no	J0VQDX
a:noch	a=(?_J
a:nog	]>QO1J
a:noi	8ZR>XN
a:non	I4Oe=L
a:none	DCaA7F
a:noon	"AH>b^
a:normal	LR_GZ;
a:nos	<C]>6W
a:nostro	KE>B?c
a:not	U4MQ=U
a:noth	.3XEHg
a:notice	eES=a9
a:nous	]8SXX4
a:nouveau	JEU>BZ
a:november	LI@LLb
a:now	U=>E2]
a:nr	GMHNCe
a:nulla	>]a5^7
a:number	X=aA)J
a:nuovo	AEPJ9a
a:nur	3K0?8u
a:nächste	4CaX=F
a:o	eUFaF/
a:o'clock	XF=G9V
a:oder	fB0W;F
a:off	FLYI7S
a:offen	n?>D8D
a:offer	OIN9US
a:office	_;QE?O
a:ogni	EI:K8j
a:ohne	^?]/IH
a:old	*@]BNO
a:om	J;=Iw0
a:on	eNQR6D
a:once	LFQ[8Q
a:one	?;T=VY
a:ones	=Z;?Va
a:only	SBGAaD
a:ons	=A;WRV
a:ont	ILBLCd
a:ontvangen	26R>>g
a:onze	^C49OP
a:ook	;>K;Sa
a:op	S/.NEg
a:open	g>;L;J
a:option	7L<WCj
a:opzegt	@KE_HO
a:or	fBWVX#
a:order	NEK4fD
a:ore	13*Mz8
a:original	<MMKIa
a:ort	@?DMEi
a:other	_I[TG8
a:otherwise	VBUaL5
a:otra	OZM@WI
a:otro	BQVcD9
a:ou	dC[],2
a:our	EBY@4a
a:out	]A8GcJ
a:outside	^J:CUA
a:outstand	2H>JJl
a:over	:9M7Lh
a:overdraft	HLDNKa
a:overleaf	RNBJ>]
a:overmaken	lIEG6:
a:owe	EGMGFa
a:owner	?HZH<T
a:p	9D'A[_
a:pack	;J=JCk
a:paga	6F/>Ro
a:pagado	=AaHI]
a:pagamenti	IJbK=K
a:pagar	jJA=@<
a:pagata	4JKMKm
a:pagato	L?ZDBO
a:page	UB9G7]
a:pago	C9KGEd
a:pagopa	pHBDF0
a:paid	GB/LJj
a:pancak	LNKN@d
a:paper	iEIE0J
a:par	8I@VDi
a:para	V;HAUS
a:parent	3J=IgD
a:parish	;KFMXR
a:park	EH9El;
a:part	(DaPYI
a:parte	aD]IG5
a:pas	_3TJQC
a:pasa	^JFC1a
a:pasaremo	7MDS?]
a:pass	QDIW9X
a:passano	IIVG5c
a:passe	X;<IA]
a:passport	IG>G;h
a:patio	CE;I9l
a:pay	n<,QHD
a:payer	aXA>9U
a:paying	9NGJSf
a:payment	X-TEXI
a:payroll	LMJNb@
a:payé	:HGMHl
a:paz	XD:]:M
a:penalty	_K=JAJ
a:pension	;L?A_Z
a:people	KMAYa?
a:per	9L>KQe
a:perché	[CLY1L
a:period	QIBC=d
a:periodo	aBWSI<
a:permitt	HJNJ>_
a:pet	aCWJJ>
a:phone	K:aXJ8
a:photo	?F_K=M
a:piano	CM?FSb
a:pick	:LaY9A
a:pipe	=I;K^N
a:più	<J6a6a
a:plac	RM^K;K
a:place	aH>GFU
a:plann	?IAOaM
a:play	<HeG[<
a:plaza	V?7C5g
a:plazo	a=bF8=
a:please	b@H8^;
a:plot	DHCK>h
a:pls	mAC>_-
a:plus	e<NZB=
a:pm	3?=O]Z
a:poi	E9WWQI
a:point	=NUHD^
a:policy	@H[[]9
a:polizza	YH=O@Y
a:por	I4MR)j
a:porque	?KPOa<
a:port	DM?M>i
a:porta	BIVFf5
a:portal	AJ7I]R
a:post	D@IOSZ
a:posto	AF<JYS
a:pot	]L@MAI
a:pour	EU/UP^
a:pranzo	FF@GAg
a:prei	BISB=Z
a:premium	L9FBTa
a:present	[?CG?U
a:prezzo	FZGC?W
a:price	0VZAKR
a:prima	]@U5EJ
a:prime	HIFNLb
a:print	<G^S/R
a:prize	aJ@K>P
a:pro	FJBZ<a
a:prochain	^=4K;g
a:property	WEcIB@
a:prorroga	MMcINA
a:prosegue	AGcaC:
a:provid	5FTIST
a:prélèvement	?]:CGV
a:présente	EMFMMa
a:pt	HKAb@F
a:public	iGWIC4
a:pump	6K9ICm
a:purch	?LMOOc
a:purchase	1[GKAa
a:put	UTP8LK
a:può	ZJM<7X
a:póliza	aCTHAH
a:quai	JMDL>e
a:quarter	<MOMAd
a:que	REJ3^R
a:queda	NAO?F_
a:quel	PJj7E7
a:quello	HHg?=A
a:questrade	CIJMMa
a:qui	YC9S9R
a:quien	@K>G:k
a:quindi	8DIEAg
a:quoi	PJKDc=
a:quote	CL?LEf
a:r	JaX@=D
a:rain	CK>L;h
a:rata	RV?YHE
a:rate	U?_D8H
a:rather	_HYQ5G
a:re	S?MJCT
a:reach	0IlG6J
a:read	IH=FIg
a:ready	bI@ODG
a:reason	GMMIaD
a:receipt	JG4GbI
a:receiv	,C>I@{
a:receive	8H]DAL
a:reception	FKLJ=a
a:rechnung	]K[B:E
a:recibo	AS8UAW
a:reconduit	>H[a@2
a:record	FJ?JBh
a:refund	?GK:]W
a:register	:DZ@[K
a:rehearsal	=FGMBh
a:rejeté	F=FMLe
a:reken	Ka@;:P
a:releas	[J8KCY
a:release	]H?GCO
a:remain	g=:[9?
a:remov	DM_I@G
a:renew	)O_^NC
a:renewal	TFQi48
a:rental	JIDMMa
a:renueva	9EXSAR
a:reopen	8NLMCm
a:repair	?LKGAa
a:report	QH^F2O
a:request	@H8KEm
a:requir	<E<IcJ
a:requirement	;OBOJi
a:rest	mC5?e&
a:resta	@Z:f7=
a:reste	;A>DAq
a:result	^EPD4K
a:return	D<M>Be
a:rien	1[iZ;6
a:right	RC^9NC
a:ring	LF<;,s
a:rinnovata	DM9cBZ
a:risulta	@HFKIj
a:road	LLLK;a
a:room	:D8EjD
a:rosenmontag	GJ=KfA
a:rs	gC0B4K
a:rt	FKJNKa
a:run	GKBKh<
a:runs	ALa9b=
a:régler	hMGJ?<
a:réglée	/AALIt
a:résiliation	HYU>GL
a:résilié	_GQ:GI
a:s	L[VE0P
a:sa	TI:C<d
a:said	1F8F3|
a:saint	?JCN=i
a:salary	4IFKEs
a:saldo	CP=SAa
a:sale	PFMI.Z
a:salle	8=5BkE
a:same	BPUC?Z
a:sans	-?7BWj
a:saranno	<HC>Bg
a:sarà	d6S:[:
a:sat	>K?G6k
a:saturday	<L:JYZ
a:sauf	DG_:GJ
a:save	:H8G<j
a:say	?DNEYY
a:says	WJ;IBa
a:schautag	@JCMGd
a:scheme	IMEaB?
a:schon	:E>B;n
a:school	FCI?u2
a:schreiben	]H[PH9
a:schriftlich	>H0^d.
a:schrijven	7e7Z9E
a:sdd	AcHJ;B
a:season	:K9ZDh
a:seat	WE44aF
a:sec	EKHKGc
a:sech	DHF?Bd
a:second	D=?E<g
a:seconda	PY@IQM
a:security	JOeKY8
a:segunda	ZIEJc6
a:sein	]==^V9
a:seine	IIaLI>
a:seis	8<OZ=Z
a:sell	_N]IH7
a:semana	D=;BX_
a:send	W>HLPL
a:sender	IJ@IVV
a:sent	FG4BTd
a:senza	RFY73X
a:sera	iCcQ;-
a:serv	8J[Ma;
a:servic	>IaKIM
a:service	8CfC<N
a:set	YKMA?[
a:settimane	?BWGTO
a:settl	0D?J<q
a:seul	HKaEV<
a:sgd	]J;M@I
a:shall	aEa5W2
a:sharp	IL=L9l
a:she	eHVB5@
a:shop	]EcHX-
a:short	8K9I[_
a:shout	<MUJ<_
a:show	1A2<Rr
a:shown	QK;KCa
a:shut	;J[K<L
a:si	F7O]IR
a:siamo	FE@H:k
a:sich	CD[N>P
a:side	ZK:I<V
a:sie	;MX]<N
a:siempre	VRMDY@
a:sig	?LHNLg
a:sign	MFV=RN
a:signature	CC5D_]
a:siguiente	81]>=a
a:silver	:KYI<O
a:sim	AKLMCa
a:sin	J6H4SZ
a:since	N=YGOL
a:sind	>CUWJP
a:sinon	KH9KYT
a:sister	CI:ICj
a:sit	eHBJCI
a:site	<ZSG@S
a:six	;J[LVR
a:skonto	kHBKC?
a:slot	JLa7BX
a:sluiten	ZC=Fa>
a:small	OK?LGY
a:sms	YJ?AaE
a:so	IK:9]]
a:sofa	CM@J[Q
a:soir	8CaPX6
a:soit	6JQKIh
a:sola	EJjKH:
a:sold	VMHJ^9
a:solo	.;]6?h
a:some	>J>IDh
a:somebody	TMS?d0
a:someone	LKA@aJ
a:someth	@JIKM_
a:somme	[XA<];
a:son	4J<@Vk
a:sono	WDNX:F
a:sonst	9F?_H[
a:sont	VH8WVK
a:soon	:J>I?h
a:sorry	IH;H>e
a:sort	VHOH5S
a:sospesa	^ADD=Q
a:space	>MGNaW
a:sport	@K^Dg5
a:spring	4WDE9d
a:st	FIBK:g
a:staat	fD/7a;
a:staff	>L=M?o
a:stamp	UJ;HRU
a:stand	k=SV+<
a:standard	FG_H7L
a:start	YFJE"[
a:stat	?N_K[@
a:stata	INCNLa
a:state	8N?LHh
a:statement	EI9ICj
a:station	aKPF8M
a:statt	?=7E7{
a:statu	<FUH9Z
a:stay	ERf5T?
a:stehen	CMDMEb
a:still	4CaTTN
a:stilzwijgend	EHpFE/
a:stock	;M@FCl
a:stopp	9?FBa^
a:stopt	YC;c?A
a:storage	YDUL@I
a:store	X?aHJF
a:storniert	;JJLEg
a:straße	=F>F?j
a:street	=J5I<o
a:strom	UB?AAY
a:stroom	d?JDBH
a:student	QH=K>g
a:studio	?H9K=m
a:su	-RAEeQ
a:sua	=C4FBm
a:subject	>L5KDn
a:subscription	D]aDH>
a:suit	lDAA8=
a:suite	CZC[>Q
a:sul	XA7D;[
a:sum	l:1G>=
a:summer	?LNB_Q
a:sun	BMAL<l
a:sunday	IJBK;d
a:suo	5CGWRY
a:supply	VHDE?a
a:sur	>^;5I^
a:t	8E1G8w
a:tacitamente	JK_[D7
a:tag	_C<Z8F
a:tage	<H;I@o
a:tagen	CNHNMa
a:taken	G.4LVc
a:tap	^LEL@T
a:tard	]<M^D<
a:tarde	f=:>7L
a:tarjeta	Od1<UF
a:tax	EPG@Ac
a:te	LL9]WK
a:tea	XG;H:Z
a:team	9HEKAh
a:tell	:GFaOW
a:teléfono	=IaM;B
a:ten	MD<EYS
a:tenancy	2L=JGn
a:tenzij	[HV<@F
a:termina	@b3ILN
a:termine	T@Z88P
a:terug	5I[VTU
a:text	=HXMCW
a:th	b9IK>I
a:thank	ODFF<^
a:that	TAbSR9
a:that's	a?HZHA
a:the	b@MLKM
a:their	aFNV,K
a:theke	lK?FH3
a:them	:CQ7O^
a:then	^Cl@G1
a:there's	?>2YWa
a:thereafter	M]^KF<
a:they're	5JVJCa
a:third	AMCNKf
a:this	G6PH2b
a:three	/=I7Ub
a:through	5W"F7~
a:thru	IK:LFj
a:thursday	TLEJ2e
a:ti	DY:B<a
a:ticket	FAGC+h
a:till	%DHYiD
a:time	NF]@LL
a:to	OA?LRc
a:today	9G<MAm
a:todo	0eD[?D
a:together	@dFMDN
a:told	TI9D;]
a:ton	WDRZ=D
a:too	@LFGV^
a:top	a7WF9M
a:tot	=D)[Ed
a:total	M<GD;[
a:toujour	EJELLe
a:tout	E?M?O]
a:trae	DHFJh9
a:train	=H>?Vf
a:transfer	>IHKDi
a:travel	>N6KaM
a:tre	7@K<YY
a:troi	:PBCBi
a:tu	FdQ98J
a:tua	:AQHDe
a:turn	'?9a:k
a:tussen	:?5AYU
a:tutto	TZX?U=
a:twee	TAQA=W
a:tweede	]Y@I8L
a:twelve	;JK^?W
a:two	(>G;Y]
a:u	9,];Ie
a:uhr	42DKnD
a:uiterlijk	XIaE9O
a:um	9BFKRY
a:un	"HZ>3l
a:una	?4"?Xp
a:und	]DcN9G
a:under	UG^A7G
a:une	@VJ3Na
a:unit	RB^E0M
a:unles	]Gz6G#
a:unpaid	MT?KHU
a:uns	J;/XTZ
a:unserem	i@U<A7
a:unserer	>M?CZ]
a:unten	_aDD==
a:unterricht	EL?F8k
a:until	ZD+SR]
a:up	];@:IZ
a:upi	-?^I?a
a:upstair	EMGL7h
a:us	O<ZQ<R
a:use	RV0GU_
a:used	BI_G4T
a:using	Q>3FgH
a:usted	4>XB8^
a:utc	DKHL<a
a:uur	)72FwB
a:uw	RYC;UK
a:v	NEAI3p
a:va	a?P;FM
a:valable	II:LHj
a:vale	@?R[.^
a:valid	>KNJFZ
a:valt	UEeF;8
a:van	fYPG9@
a:vanzelf	@clHJ,
a:variable	<MgML;
a:vast	YECY.Y
a:vat	+8q@@3
a:vehicle	]GLG?R
a:vereinsheim	ND?EQU
a:vereinskonto	jLCAD<
a:verlengd	?@UR;U
a:verlengen	?L_G^7
a:verlängern	BLI_T6
a:verlängert	AHNR?Z
a:verlängerung	AI^Q;B
a:vermeld	fKGIH:
a:verrà	hBMAX3
a:vertrag	WH6[DV
a:very	aI?I>R
a:vez	>[;H;[
a:vieren	?B7DfE
a:view	OI?M?[
a:virement	PB<C?[
a:visa	*a/F;_
a:visit	8L[JXH
a:voi	4K8aRO
a:void	KH,>@o
a:voldaan	bIEDDB
a:vollständig	;KCI?l
a:vom	Q_;CLC
a:von	S_=BIO
a:voor	6SK&Oa
a:vor	)PPW5_
a:vorbei	7DeBQD
a:vorher	8Ej5Z2
a:vorliegen	FF2aOP
a:votre	Ya%?aH
a:vous	gRa:S1
a:w	EJWK=Z
a:wait	cJUC4A
a:walk	4HUKcO
a:wall	BFCL@f
a:want	QF0YGa
a:war	5S6E7p
a:warden	BLcGBE
a:warm	DLCCg=
a:was	?AGC5r
a:wasn't	ANGNJe
a:water	7DLE0q
a:way	UK9L=b
a:wdl	ELKNLa
a:we'd	VFRI;P
a:we'll	P[S9NJ
a:we're	Y>6I;X
a:we've	5EKDWa
a:weather	9HLJ:f
a:wednesday	CM?I3l
a:week	?UNJ*a
a:weekly	;IWILR
a:weer	J<]U7V
a:weg	S?c>/L
a:wegen	DL<F6q
a:weil	@aKaA<
a:weiter	6A^S6Q
a:weitere	XW7A;X
a:weken	BA<ENi
a:wel	ADAKCh
a:welcome	BD.Ea^
a:well	PG9I9e
a:wenn	HJZ5DX
a:went	EIDOKh
a:werden	19MIPb
a:were	>H3K?s
a:werkstatt	@M@GYa
a:weten	;IWISO
a:what	/Cf@DY
a:whatever	;HaKa7
a:when	_:h?,?
a:where	=M]@aD
a:whether	PK1+nN
a:whichever	6FUD4d
a:while	>J<J?r
a:white	>LD@^Z
a:who	mH/FM?
a:whole	eG>HBE
a:wie	FBaFBJ
a:wieder	QaKQ#R
a:wij	LJJ6VX
a:will	VKbGH?
a:wim	JMA^<R
a:window	lN:E4I
a:wir	GM3SaT
a:wird	F4SIHX
a:wish	3KKTQV
a:with	5LP=Xb
a:withdrawal	/EILAu
a:withdrawn	bJLLEF
a:within	6K1JQs
a:without	HYW8a?
a:wochen	BGgC>H
a:won't	D:RgBH
a:worden	9D=JDj
a:wordt	Q-cZW4
a:work	*IT@T_
a:worth	8EOK=h
a:would	oELHE7
a:wrist	FN>M^O
a:write	0Ea65b
a:wurde	BGNMJa
a:x	CB=;Jn
a:y	ELdHCI
a:ya	3ZNZ:Q
a:year	?:eT9P
a:year's	VKV[?A
a:yearly	:aA@e<
a:yet	kJJK>;
a:you	B@VQPU
a:you'd	RGV=VH
a:you'll	=?kC]<
a:you're	Ea:aGT
a:you've	Z?G;AS
a:your	NQMM?V
a:zaal	GLBGi8
a:zahlbar	=NLNMd
a:zahlen	9^BDI[
a:zahnreinigung	BNKNMa
a:ze	:FU9WJ
a:zeggen	hJ=YA=
a:zeit	UF2>9e
a:zelf	;G;GOm
a:zijn	Z7<SQL
a:zit	HDVa:C
a:zonder	;HdKFD
a:zu	aT5KMH
a:zum	HD/Z1n
a:zur	NF9DaL
a:zurück	.E8LiO
a:zusammen	9GMMOa
a:zwei	7?M47g
a:zweite	DM>Ze:
a:zwischen	;D6B^N
a:zł	e65;.C
a:{x}	DH"KZ~
a:¤	[OFG8[
a:ça	aDVG?<
a:è	EIA7.w
a:été	>@MEEc
a:être	DFLb1E
a:über	9KQER]
a:überweisen	mYC?=1
a:überweisung	HJDIKa
a:überwiesen	EDELMb
a:übrigen	;@6BS[
a:⏎	h5R39I
aa:! !	4A9JOm
aa:# #	NB<F@c
aa:# %	O7M@,c
aa:# .	6R2SiN
aa:# :	"@OLjU
aa:# ;	YE>KZD
aa:# a	>;S=hD
aa:# af	?gACE=
aa:# al	KY;Ke9
aa:# alle	FG<JUR
aa:# am	(>T@_U
aa:# and	P=/YZI
aa:# anni	@>KE<h
aa:# at	@L>J_J
aa:# b	:L;K>r
aa:# bezahlt	4KJLMl
aa:# bis	ZD9?VK
aa:# by	[c9EZ2
aa:# c	>GQKEY
aa:# cr	==LMIn
aa:# days	R;CB2g
aa:# de	T^3U9S
aa:# dr	WJHL=W
aa:# due	PLEM>[
aa:# dwarka	EKJNKa
aa:# e	IE6[QO
aa:# each	lA]K@*
aa:# en	4?9@]S
aa:# eur	^68@(S
aa:# euro	X^P1NB
aa:# f	9GSGQR
aa:# for	e;+Bg6
aa:# from	_G3@8]
aa:# gal	INKOHa
aa:# gb	;FTC:W
aa:# goes	=cEFU@
aa:# h	(6?MpF
aa:# heur	?H;_XB
aa:# hora	:I]DWB
aa:# hour	<LU]BI
aa:# hrs	CC+FRa
aa:# hs	:CV^Z:
aa:# in	c=-Ej0
aa:# is	EB5ERg
aa:# katja	EJENl4
aa:# kg	EKEIEc
aa:# km	9DKETU
aa:# kr	Y=8A9N
aa:# kwh	:K1LC|
aa:# kč	a:5>1H
aa:# l	BKENKd
aa:# m	BICL9k
aa:# maanden	GG:IBk
aa:# min	:JAL?n
aa:# monate	EFO?UX
aa:# month	PAIR9[
aa:# more	fFCNJ@
aa:# n	XK@LDN
aa:# no	FOLMf>
aa:# noon	JNTN<W
aa:# of	UC7H:a
aa:# off	AI=LBi
aa:# on	[R.KEL
aa:# open	mEJJ?6
aa:# or	=KZYCZ
aa:# p	:F1EaP
aa:# pagata	7MMMKi
aa:# paid	,HJLJw
aa:# per	N1Z>^D
aa:# plus	^W<HK?
aa:# pm	5??O^W
aa:# receiv	-HLMHs
aa:# service	=LZNKL
aa:# till	1H5JgL
aa:# to	7T"MEl
aa:# tot	?H>WNT
aa:# total	BKNNNc
aa:# u	(=&9jB
aa:# uhr	63ELjF
aa:# und	;D6B^N
aa:# utc	DKHL<a
aa:# uur	%85HpH
aa:# vat	/8wAB*
aa:# will	_>0W[E
aa:# with	6I5LZX
aa:# x	BHGN>j
aa:# y	HH?JZJ
aa:# year	;Ca=2S
aa:# you	9LVLIZ
aa:# zł	e65;.C
aa:# {x}	SW8G;O
aa:# ¤	aE7E6Z
aa:# ⏎	_R6C7S
aa:% .	>H=KEi
aa:% de	]E?I?L
aa:% skonto	kHBKC?
aa:. #	]Q@?@P
aa:. after	^NaLG7
aa:. ask	7KKJ<e
aa:. m	IH6IbI
aa:. no	Q>PA:Z
aa:. please	4MbL4a
aa:. thank	cHDNLD
aa:. this	eGCLJ>
aa:. you	MBD=-f
aa:. your	I>ND8Z
aa:. ¤	]<AP2P
aa:: #	?=LI_X
aa:: de	JOEN>i
aa:: no	YL?F;S
aa:: une	@J6D<m
aa:: {x}	bU9D[@
aa:: ¤	dYPD1<
aa:; #	SLWL9N
aa:; after	FKOVa6
aa:; de	?B5d?Y
aa:; from	LLGH=]
aa:; if	JZZB7T
aa:; in	7?SUZI
aa:; no	8F6C>q
aa:; otherwise	XMS]86
aa:; si	PITc<5
aa:; we	=J6EWg
aa:; we'll	4LVK;c
aa:; your	MG@HFZ
aa:a #	?5,CcQ
aa:a day	aNRJ_1
aa:a free	=K?@@i
aa:a further	RIkLO3
aa:a la	WHRaW4
aa:a las	P2UbW7
aa:a m	;GaGMI
aa:a month	bFLWQ?
aa:a new	BDkD4A
aa:a penalty	aONOFC
aa:a week	8E9F=u
aa:a year	YJ]VD5
aa:a {x}	">-G;~
aa:a ¤	BZ?JIa
aa:a été	CB>GHk
aa:aan de	iIB?4K
aa:ab #	:=4@?m
aa:ab .	[IYRW5
aa:ab und	@aFJKQ
aa:about #	IM>MaJ
aa:account is	<aELHQ
aa:ach deposit	:INNOe
aa:af .	^TQ8IE
aa:af van	?ZILMN
aa:afgeschreven .	^/FMJM
aa:after #	KG;GLa
aa:after that	NGXWP@
aa:after which	KJYB3T
aa:again .	3G2I=w
aa:again on	GLNOJc
aa:agre .	Y?@MLP
aa:ahead .	8<VKFi
aa:ahead of	DOKOJb
aa:al {x}	-F"I3~
aa:alle #	1;4?~)
aa:alle ore	HL9DIa
aa:allow .	JNAOEb
aa:alway .	dHDM@A
aa:am #	XH<IUM
aa:am .	,F)HbN
aa:am at	JOBOKd
aa:am to	IM?M1t
aa:am {x}	_XP<*K
aa:amount ¤	<HNNOf
aa:an .	6D8XQe
aa:an dem	RJB_E@
aa:an den	<L<CaN
aa:an der	kJ8@L3
aa:and #	P@6EXQ
aa:and a	2FMHPa
aa:and again	EKFNGc
aa:and are	>KWMEb
aa:and between	KNCMMa
aa:and bring	aHaKS1
aa:and come	CL?NIe
aa:and ending	IM;ONg
aa:and ends	LM8MGk
aa:and get	1G7F:t
aa:and i'll	^H.Y5N
aa:and no	VIja?1
aa:and not	^ObID1
aa:and noth	TH]D:D
aa:and open	EOJPOa
aa:and our	6K:MEq
aa:and pay	DKBV5f
aa:and renew	?]YCMH
aa:and reopen	@NLNEg
aa:and so	dcVMC.
aa:and that	CMLKGa
aa:and the	Y:_A"N
aa:and then	DVdEa7
aa:and there's	QL9aaA
aa:and we	TBNT/X
aa:and we'll	I/-HQl
aa:and we've	?M=NHj
aa:and will	/HWF7a
aa:and you'll	:IZ@_F
aa:and your	aNT1=L
aa:and {x}	SQ3J4h
aa:and ¤	aW=KLA
aa:anno .	EAKF>^
aa:apply for	LOcOM<
aa:approv .	?OFOId
aa:are not	;N3IJn
aa:art .	IJeMC?
aa:as alway	XI@M?Y
aa:as it	?NfKG>
aa:as its	ZKfHH9
aa:as usual	]T<K?K
aa:as you	?>/<Lw
aa:así que	<D=JAo
aa:at #	+>VHiB
aa:at noon	8J:F^Y
aa:at ¤	1>MXCa
aa:atm wdl	ELKNLa
aa:au plus	]=M_F9
aa:au soir	8CaPX5
aa:au {x}	GJ"L?~
aa:auf #	IMANJe
aa:auf das	cH6=8S
aa:auf dem	l>45:A
aa:auf ihr	4@BJJn
aa:auf ihrem	0KGIHo
aa:auf unserem	lCA?D5
aa:aus .	F=V8GX
aa:aus und	KLdJK>
aa:avoid a	RK?GGX
aa:away .	>GXANZ
aa:back .	3C>>^g
aa:back on	cF=C:J
aa:back to	YEHDe9
aa:balance #	6IDKIl
aa:balance ¤	4AELNn
aa:bank transfer	DMNMGa
aa:be cancell	qLE@I3
aa:be charg	0fOW>:
aa:be cut	aNKNL<
aa:be offer	MM_<U<
aa:be paid	@JCJ]Q
aa:be renew	CMA_:Y
aa:be sold	ZN:Ka5
aa:be taken	P6:PWV
aa:be the	RLWaF5
aa:be ¤	6?@LLq
aa:beantragen .	<IR?KZ
aa:because of	6H5I@t
aa:because the	ZGiDQ1
aa:because you	;FJHKh
aa:before .	RJ@BH]
aa:before then	[LcLA7
aa:before you	PJ]Ia6
aa:before {x}	UN=NFb
aa:beglichen .	<KBGFj
aa:bei der	QJBa]4
aa:bei uns	VA3[PJ
aa:beitrag von	EHLKKa
aa:bent u	AIj@@9
aa:betaald .	eNCBL>
aa:betalen .	FKBNHd
aa:between #	Q@0EaM
aa:bezahlt .	?JgJCJ
aa:bij de	aFL@Y@
aa:bij ons	EC;NTT
aa:bij u	DHCJEc
aa:bill ¤	:DMGGi
aa:bis #	[F9>WH
aa:bis zum	JNEMKa
aa:bis {x}	KD9CKm
aa:bleibt die	HFDLFa
aa:book .	SF<KAW
aa:both days	FMcL_6
aa:bring a	=IK@k4
aa:bring it	WL?MXH
aa:bring the	_I>KP@
aa:bring your	QD?H>Z
aa:british gas	:DMGGi
aa:brought forward	AKLMJa
aa:busines check	@MNOOa
aa:but your	@LANIf
aa:by a	@MEKWV
aa:by and	JMAMMb
aa:by bank	?NNOJd
aa:by direct	4eaJJ7
aa:by phone	PKXQ<M
aa:by the	(IEG7w
aa:by then	uJLLD)
aa:by your	=EEMLk
aa:by {x}	MALG&i
aa:c #	BMLOKc
aa:can be	5JOC]V
aa:can you	3LGLaU
aa:can't come	EN6C[f
aa:cancel .	AI>cQF
aa:cancell .	_G>::Z
aa:card .	8GUQ_@
aa:card on	WLaMN;
aa:card will	FaSHG@
aa:carry on	AJWUU@
aa:cash or	gMKLE>
aa:cash to	WJ=IDN
aa:caso contrario	G@VUY?
aa:chang .	KI==_W
aa:charge .	bB@a;5
aa:charge your	V?@WGP
aa:check #	:HHNGl
aa:check ¤	>MMNN_
aa:cheque #	?MJNLf
aa:chf #	4eN<DP
aa:child .	6NGMab
aa:chinese new	KNANKd
aa:clos .	UI^Ea2
aa:collect ¤	abIMH5
aa:come .	RN>CXS
aa:come and	>KdK7M
aa:come first	<KRLPV
aa:come off	]TTIG9
aa:come to	)EcJ?Q
aa:comme vous	?X[KKF
aa:como muy	iA>CH<
aa:con #	I[]I9F
aa:con el	>I^JQC
aa:con la	;GaJV>
aa:cost ¤	8C;LGt
aa:costa #	HB[H>T
aa:credit #	>EELKg
aa:cut off	YM>NL[
aa:dag .	?I@C^O
aa:dal {x}	aJ4HVP
aa:dalle #	EG<JTS
aa:date .	UK:JGT
aa:date :	ENBNJf
aa:date due	BOOONa
aa:day .	SEL>1a
aa:days .	YL?J@R
aa:de #	)Z9OcP
aa:de baja	_DF;:T
aa:de balie	hK@@5I
aa:de bus	BGZ[7I
aa:de la	Y9PO5W
aa:de quoi	UNBHa9
aa:de su	AL:CYa
aa:de visa	DICMDf
aa:debit .	JHbMLA
aa:del {x}	TK5H@d
aa:dem konto	i@=9B?
aa:dem sie	>JC_EN
aa:dem uns	EHLKKa
aa:deposit ¤	:INNOe
aa:der letzte	@YDaF=
aa:di #	LKENLa
aa:did not	EO<HEj
aa:direct debit	/k[G@:
aa:do not	SJ?FXQ
aa:do noth	;L7K:l
aa:do {x}	IMNNEb
aa:does not	;OeNNQ
aa:door .	8EJ:eO
aa:door open	?NEOHd
aa:dr .	GLFNAc
aa:drei monate	KMd@KC
aa:due :	BOOONa
aa:due date	TH@IDU
aa:due {x}	SK<K<[
aa:dès #	EI?JaE
aa:e il	?@UF7b
aa:e non	;CYY:H
aa:e poi	JIaK@I
aa:e si	FDM>>^
aa:each month	fWINN0
aa:een jaar	A<HX5^
aa:effective date	JM8MNj
aa:ein .	Og.<[5
aa:eingegangen .	0I;H=u
aa:eingeht .	dHFZ>3
aa:eingezogen .	TY9EFA
aa:el {x}	YLE>LR
aa:en #	WT9?NM
aa:en daarna	DDhILD
aa:en de	VH?C?X
aa:en een	JNGNEd
aa:en el	.;]?WR
aa:en la	UT)6dF
aa:en met	KK=LAh
aa:en su	6V=DaQ
aa:en wordt	BDl9:?
aa:en {x}	YR<D.W
aa:en ¤	cHJKNE
aa:end of	FLeZ>5
aa:ends .	4HOT>X
aa:ends on	KM8MHk
aa:entre las	HH?JZJ
aa:erhalten .	KJ>=Jf
aa:et #	@DBHUT
aa:et la	JGgKI>
aa:et le	Z^NH7C
aa:et on	RLFb:D
aa:eur #	S9>B^L
aa:euro #	HJINIc
aa:euro .	_[U=9>
aa:even if	VN>Ma=
aa:f #	DL<K:m
aa:fail which	SIUWZ"
aa:fall away	2H_ICT
aa:faute de	UNBHa9
aa:fee #	ALLMNa
aa:fee .	BMIK@b
aa:fee of	@IaLDV
aa:festivo .	HF>GCe
aa:final #	CJCMKb
aa:follow .	aL@KEN
aa:for #	PIUSb9
aa:for a	FEdJHN
aa:for another	<AST9X
aa:for chinese	KNANKd
aa:for christma	PL;LFc
aa:for good	?JPKEX
aa:for one	]L@HKP
aa:for the	Q4N]PK
aa:for you	NGZaX2
aa:for your	OZ7D4a
aa:for {x}	DNIOaH
aa:for ¤	]T%Pa5
aa:forward #	;GJKGh
aa:fr .	SC=ICc
aa:free .	6I6A^Y
aa:friday {x}	JLHMEe
aa:from #	(C-GRf
aa:from the	D2fF?P
aa:from then	ILRH=T
aa:from your	7>MFDa
aa:from ¤	9C4HEr
aa:fällig .	t:ZG4)
aa:garanti seront	fMDSE7
aa:gas bill	:DMGGi
aa:geschlossen .	@J9I6o
aa:get a	6KBHVa
aa:get the	4K3KUc
aa:give you	8GQ@5j
aa:go ahead	9^?JAS
aa:go on	:JS[PK
aa:go to	TMOIa?
aa:goes to	hFICa&
aa:goes up	;GHNKm
aa:gone .	<K=BiQ
aa:gültigkeit .	IIaLI>
aa:h #	"7CSHk
aa:h .	TBVTa8
aa:h salle	MNJNr-
aa:h à	DKDJAe
aa:haben wir	;A1<8u
aa:half term	@HBK>k
aa:hall .	/E:L[V
aa:has been	*>IH3|
aa:has to	fLdJ>1
aa:hasta las	MO;NKi
aa:hasta {x}	LMCNJa
aa:have a	XOJI@S
aa:have been	ZI*CI]
aa:have the	IG>BaY
aa:have to	VHF8cB
aa:have your	dI<?QA
aa:hc #	=OHOLg
aa:hebben wij	;KENIi
aa:heur .	@I>_[=
aa:holiday .	TK=JLR
aa:home .	dI8GT@
aa:home loan	BMKNIc
aa:hour of	DOX^C<
aa:how many	AMDCdF
aa:höhe von	8?IMGk
aa:if that	[L?G?P
aa:if the	IH0I5o
aa:if you	_PJLd0
aa:if you're	VI9HKR
aa:ihr konto	3@?JJo
aa:ihrem konto	TV@EAJ
aa:il contratto	[GTI?L
aa:il nostro	HJDFAg
aa:il {x}	e6Wa)@
aa:im monat	JG8MMi
aa:importe :	^<FLFI
aa:in a	ZF5ILS
aa:in by	TL=MUM
aa:in caso	G@VUY?
aa:in de	L=Q4]H
aa:in der	0B2aXQ
aa:in het	DEKEbD
aa:in höhe	8?IMGk
aa:in the	+BJN[a
aa:in your	]H-F5Z
aa:inc .	DJIMMb
aa:inclusive .	[L8^>C
aa:instead of	dF>NJD
aa:insurance #	^AYGF?
aa:insurance payment	>EJMNd
aa:internet transfer	@MNOOa
aa:is .	CH@aVK
aa:is added	?MGMKd
aa:is cancell	FJND=g
aa:is de	JL_L[=
aa:is enclos	EL?NLf
aa:is er	>]:<JZ
aa:is for	XI;L@a
aa:is good	HM8JDi
aa:is het	]D>F7Q
aa:is in	8HUKCa
aa:is no	<M<EDi
aa:is not	UL=HCW
aa:is now	BLANHe
aa:is on	2G6G:v
aa:is payable	9JHK_Z
aa:is renew	<Mb^I7
aa:is the	hH6ZE9
aa:is unpaid	=KKOOg
aa:is your	aGJW=D
aa:is ¤	[I?LCL
aa:ist .	gGBG<C
aa:ist damit	?IBNJh
aa:ist der	;I;]?X
aa:ist die	aDaD<;
aa:it .	M9:ECi
aa:it back	0CPI[a
aa:it for	8KOKGf
aa:it goes	7D9Aq@
aa:it in	FL;JVZ
aa:it is	<KpJ<<
aa:it to	[K>DYF
aa:it up	<LYLEO
aa:it was	?LRKEU
aa:j .	8LKNMf
aa:je #	<JEJ8m
aa:je reken	2fCIJP
aa:k .	5KAHFm
aa:keep the	XMYJa9
aa:keep your	SKMH?V
aa:konto .	LP9M<]
aa:konto ab	fCJMM<
aa:konto sein	aHEDEH
aa:kr #	d@CC7?
aa:kwh #	=JJMKj
aa:kündigen .	CKQ^E@
aa:kündigen wir	iLD>L9
aa:l #	LOJNEa
aa:la cuenta	Qa6C7R
aa:la póliza	bLELFI
aa:la salle	AABIEb
aa:las #	D5Pa]:
aa:last .	WI@IHX
aa:last day	TGYTU@
aa:last one	HKWG=Z
aa:late fee	CCBIFd
aa:latest .	YE,Y>V
aa:le #	@B5Im8
aa:le compte	TVA@<P
aa:le {x}	Q^7B1X
aa:les parent	FMGM7o
aa:level #	LNOOBb
aa:lo que	;GXDd=
aa:loan emi	BMKNIc
aa:look at	LJFJ7e
aa:m #	=F=G3t
aa:m .	+C]ESP
aa:m {x}	BJ=KEt
aa:maand .	EDaAFH
aa:maken .	lIJK@6
aa:may be	dKaI=+
aa:mediodía .	GHRBh7
aa:mee .	JL@LCe
aa:mese .	CZ^@6G
aa:met #	H@JMDc
aa:met een	BB_54a
aa:met {x}	KK=LAh
aa:midi .	ZD:BZF
aa:min #	=KJMCj
aa:minuit .	BKba>-
aa:mit #	lIMNM7
aa:mit der	9<?XUa
aa:monday {x}	7MLLJl
aa:money in	7MAIY[
aa:month #	cIJNMB
aa:month .	M=1IIs
aa:month to	GNEb=E
aa:month unles	NOfIN<
aa:morn .	5J<K_L
aa:must be	@I^L<N
aa:muy tarde	iA>CH<
aa:möglich .	;KL:_R
aa:n #	iG+ID@
aa:n .	aI=LCJ
aa:n page	-LGMJu
aa:need .	5B:FTk
aa:need do	;L7K:l
aa:need to	K<dD]?
aa:net pay	2LINMn
aa:new one	:FYR=O
aa:new year	KN<NLf
aa:next one	>M]MJK
aa:nicht .	BEE=Hc
aa:nicht mehr	<EY=@a
aa:niet .	;CSACa
aa:niet betaald	YN?KMM
aa:niet meer	=AF[:[
aa:no hay	CI<Y;f
aa:no longer	"Em9EO
aa:no need	a?BHYG
aa:no se	Q?d89H
aa:no te	B:GT?_
aa:noch offen	@MJONd
aa:non ci	7I7aEb
aa:non si	IKaVHB
aa:noon .	1IaIXK
aa:not a	iNVGA5
aa:not be	+E;Dbd
aa:not take	YN<L>b
aa:noth .	3J;X<o
aa:noth to	5DDNiA
aa:now .	6D>MLn
aa:nr .	GMHNCe
aa:number .	_KJK@R
aa:number of	;O:LKk
aa:o por	MKZa=0
aa:of #	d@GE5K
aa:of it	ON7ZHY
aa:of rs	aOMOE@
aa:of the	RDARaE
aa:of this	>MDNJg
aa:of your	=CRa2V
aa:of {x}	gH2NKI
aa:of ¤	Y]RF2F
aa:off .	8>aH?e
aa:off your	8aXCS<
aa:offen .	?LJOMe
aa:offer to	^MV?V8
aa:ohne abzug	qIILK-
aa:om #	4A/8t6
aa:on #	@Ih[/E
aa:on .	4GAfHN
aa:on account	aGBNHG
aa:on for	<Ba]KI
aa:on it	>MKNIf
aa:on our	NI?LGb
aa:on the	ZS4><Y
aa:on us	8I8C?n
aa:on we	@jKNK6
aa:on your	3S<;Mj
aa:on {x}	SC"aBa
aa:one .	CL1FPm
aa:ons binnen	IF?NWN
aa:ontvangen .	5=UB?b
aa:onze reken	cIDDHD
aa:op .	aDUJ:P
aa:op de	F<V=UP
aa:op onze	gHCBG?
aa:op uw	+6@CBy
aa:op {x}	SS@H5a
aa:open .	LH>K;a
aa:open again	8N?NIi
aa:or by	@LPGXU
aa:or in	aN^[87
aa:or it	<GGCdR
aa:or ring	cMGJHH
aa:or the	LULVc;
aa:or we	PK9Dj,
aa:or we'll	bNLM>C
aa:or your	UBOaR7
aa:or {x}	8JFE9s
aa:ore #	23.N|5
aa:otherwise we'll	LJ]UF@
aa:out of	@MNNCa
aa:over .	6Ja>_S
aa:over te	mHJJ@5
aa:over to	<NNNJ]
aa:overmaken ?	cKJKAD
aa:p .	7I1AX_
aa:p m	<I?JaI
aa:pagato il	6MgMKD
aa:page #	XC9G;X
aa:paid .	[KBJ?L
aa:paid by	DIdNKF
aa:paid for	QM9HD[
aa:paid in	BLENJd
aa:paid {x}	:NOONg
aa:paid ¤	cIKLBC
aa:par carte	S7HIH^
aa:par chèque	[>ILKM
aa:par la	FQ<EFa
aa:par virement	AJFJFc
aa:part of	:L=GaM
aa:pay #	9JAKDl
aa:pay the	wJ9;4/
aa:pay ¤	YL>YAI
aa:payable {x}	;OONKf
aa:payable ¤	CKNNNa
aa:payment #	BHLMGe
aa:payment .	]E>M]>
aa:payment by	HHeOO>
aa:payment on	aHMOJB
aa:per l'anno	CMPW>S
aa:per lastschrift	:jFII5
aa:per maand	>6WGEY
aa:per un	>HVBHY
aa:perché il	cL:?BH
aa:permitt .	@LDLAd
aa:plac go	ZNIL?X
aa:please .	aD-@VC
aa:plus tard	_>7bH<
aa:pm #	<@FKXX
aa:pm .	ME*[OU
aa:pm and	BO[L]?
aa:poi va	GLmJC3
aa:policy will	^KA^=>
aa:por #	<;MGJf
aa:por la	>G<G<l
aa:pour douze	KX=GD^
aa:pour le	UL=A[L
aa:pour nous	KK<Z^;
aa:purch #	?LMOOc
aa:póliza .	cD[JC5
aa:que se	RJG@]E
aa:r #	Nd3DNC
aa:rate .	WKaMK:
aa:reach us	DNMOGa
aa:receiv .	BMILKa
aa:reken .	,iBGGR
aa:renew automatically	DN[_B>
aa:renew for	<Md_E;
aa:renew it	BKB>[a
aa:renew your	8_>9gA
aa:renouvelle sauf	INhHJ4
aa:rent #	FMLMJa
aa:rent :	>NiNL9
aa:rent ¤	/<D=af
aa:reopen on	@NMNEg
aa:return to	IK>G5d
aa:roll on	?LG_@Y
aa:room #	BG:Fm7
aa:rs #	5I9KJp
aa:rs .	oI@G77
aa:rt #	FKJNKa
aa:s .	[E:J6W
aa:saldo final	CKCNMa
aa:same as	ICcNIC
aa:sauf si	IJc?L>
aa:schrijven we	9b8Z9I
aa:se aprobó	>FAK;k
aa:se prorroga	MMcINA
aa:se renueva	9EQWFW
aa:sein .	[A-a[<
aa:seine gültigkeit	IIaLI>
aa:send it	2KALUj
aa:send you	GM@T;a
aa:sera reconduit	IJYWF>
aa:sera résilié	cJ@AJD
aa:service code	=LZNKL
aa:shall be	IMZEY<
aa:should be	8L>M>l
aa:si no	0FZe6?
aa:si vous	:J]G[;
aa:sich nicht	LLaEHF
aa:sich um	KMX@LO
aa:sie die	MN>LJe
aa:siempre .	DT7G^K
aa:sig purch	?LMOOc
aa:sign .	FMLL>a
aa:six month	>N[J^K
aa:sluiten we	?ECK^J
aa:small busines	@MNOOa
aa:so don't	ZG>K:M
aa:so on	P_NOL?
aa:so please	_E^J3>
aa:so that	]Z5D].
aa:so the	.G;E^m
aa:so there's	9B<NGp
aa:so we	IL>MU[
aa:so you	WL<K@a
aa:so you're	>J>NIg
aa:soir .	8CaPX5
aa:staff train	GNHOFc
aa:start of	4M@OOm
aa:statt .	DJAJ,s
aa:stilzwijgend verlengd	JLgIK:
aa:stop .	=Mj=X1
aa:su cuenta	9UHL@a
aa:subject to	>L5KDn
aa:sun #	GNBMDd
aa:supply will	cMELFA
aa:sur le	QU?@;U
aa:sur votre	;^@IFQ
aa:t m	BJ=KEt
aa:take it	MM<:aQ
aa:take place	YN<L>b
aa:taken .	>EKNMf
aa:tard .	YF:aR2
aa:tarde .	gCCC8G
aa:tax #	5FBMEo
aa:te maken	mHJJ@5
aa:tell us	4JM^UI
aa:thank .	4LIMLk
aa:that .	XGRa;G
aa:that day	OE@JFY
aa:that is	9JZJCa
aa:that we	ULBC_7
aa:that you	>IXVBS
aa:the #	oF9I:7
aa:the account	M8XIVP
aa:the app	CJaJDA
aa:the balance	YEb@86
aa:the bank	DJ>KV]
aa:the book	bK;G;M
aa:the card	[VbJI5
aa:the clubhouse	=NMNe?
aa:the cost	YLFF@O
aa:the day	bH2C;[
aa:the desk	2LcIEH
aa:the door	[J0F5^
aa:the end	FLdZ>7
aa:the fee	aCYIL@
aa:the first	fM>J[9
aa:the full	IHaLGI
aa:the hall	>LKN2s
aa:the holiday	IL@ML^
aa:the house	=KDK7f
aa:the last	RWGT7N
aa:the library	^IBG;T
aa:the list	QKJE8a
aa:the matter	lLDKB6
aa:the money	EIO:hE
aa:the monthly	@I>NLi
aa:the morn	?LIMRT
aa:the new	ADFNCg
aa:the next	9>aQML
aa:the old	9I[K?L
aa:the other	aM@MAJ
aa:the phone	:EiDJ6
aa:the premium	^L6DaX
aa:the price	;IHFaW
aa:the rest	eH;KY7
aa:the same	VZRGS@
aa:the wait	YM_IB:
aa:the whole	dG>HBE
aa:the {x}	GM;NGj
aa:the ¤	_B:T;I
aa:then .	pF@G6<
aa:then it	ENbLa/
aa:then on	VFLH>U
aa:then the	0DhI;G
aa:then you	_KaLF6
aa:there is	SU8GRa
aa:there's no	OJO[:T
aa:there's noth	=DFOcF
aa:this time	EK;EFf
aa:three month	<KGH;i
aa:through {x}	=W,H@m
aa:thru {x}	IK:LFj
aa:till #	7I6JhA
aa:till {x}	:N[MIT
aa:time .	[H5K_H
aa:time :	=L=L3v
aa:to #	:F"F3~
aa:to a	aEaE<B
aa:to an	WKaHD;
aa:to another	;O;RaE
aa:to avoid	EAaY_:
aa:to be	aF@CYE
aa:to cancel	7J9cQV
aa:to do	X?4IYL
aa:to go	PMeKF9
aa:to have	MIaF>O
aa:to keep	gIkG<'
aa:to other	hL>LX6
aa:to our	CKMJ?a
aa:to pay	lB99W:
aa:to renew	KN?1oA
aa:to stay	[MVGT@
aa:to take	SN@[?Z
aa:to the	_Sa9Q1
aa:to you	XH7=+f
aa:to your	,P?H>p
aa:to {x}	.H(IA~
aa:to ¤	<>JH<k
aa:tot #	CJ=W_?
aa:tot en	KK=LAh
aa:tot {x}	IKCK<q
aa:total #	]E5JA[
aa:total payable	CKNNNa
aa:train .	HM;ODj
aa:transfer to	:MNNJf
aa:tussen #	;A=BR[
aa:two year	?NSKHX
aa:u #	?IAI.w
aa:u .	5>3B]T
aa:u de	;JSJ=_
aa:u een	MMbJBA
aa:uhr .	/=HUbD
aa:uhr im	EG>GXO
aa:um #	:BBEYS
aa:un #	?IFKGd
aa:un an	HFFP@^
aa:un anno	FCPE>Y
aa:und #	RD7C^H
aa:und am	XZQH;J
aa:und geht	GIfKI:
aa:und verlängert	IK^9GL
aa:und {x}	TD>HQX
aa:under the	@NNF@_
aa:unit #	aF8J5K
aa:unles terminat	NOjLO8
aa:unles you	'Vy@<0
aa:unpaid .	0GGNLs
aa:uns bekannten	FILLMa
aa:unserem konto	eDJDJ>
aa:until {x}	RG#XT]
aa:up by	EM?NKe
aa:up to	=GNKD_
aa:upi #	1JDLCt
aa:us .	BG:YNa
aa:use the	PH;LaU
aa:usual .	aBDMIG
aa:uur .	1>1VVV
aa:uw reken	PY=GDM
aa:va avanti	GLmJC3
aa:valt de	YHbI>8
aa:van #	UF8A^K
aa:van de	YE9X9Z
aa:van je	6a?ZHJ
aa:van uw	ZbKFA7
aa:verlengd .	CBMN?[
aa:via de	VM;8c:
aa:visa b	FIBMDf
aa:visit ¤	?NLNHg
aa:von #	Y=29-a
aa:von dem	>GKJKe
aa:von ihnen	XaL[>+
aa:von ihrem	aUEJG2
aa:voor de	]D8I<Y
aa:vorliegen .	HG8QPY
aa:vos garanti	cKBSCA
aa:votre compte	;XDIFZ
aa:votre contrat	_I9SGE
aa:vous le	bD]==9
aa:want to	XM;NVT
aa:was ¤	=GIOLj
aa:we are	KI[Dc8
aa:we can't	DIT;p0
aa:we have	B>8Iaf
aa:we het	:>Waa=
aa:we know	DK>KcB
aa:we need	jKGDE:
aa:we niet	<D>W=c
aa:we shall	YFV=KI
aa:we will	a9Q8KM
aa:we won't	BK?[J[
aa:we'll give	9A6D5r
aa:we'll have	hK@FM:
aa:we'll send	LL@PEZ
aa:weather permitt	>KALAg
aa:week .	;JKMEf
aa:weg .	ECZK<P
aa:werden .	0<?EWe
aa:when the	fFRO0B
aa:when you	XKJM=R
aa:whether you	KN@8jB
aa:which is	XM]U:;
aa:which mean	6MAJCl
aa:which the	UKbT41
aa:which we	FL<HRa
aa:wij de	pG:HA6
aa:wij uw	GMALa=
aa:will accept	fMOON=
aa:will come	OV6MG]
aa:will go	IaEOME
aa:will no	IMhKF:
aa:will not	I8O>WS
aa:will renew	ENNaAB
aa:will stop	EL]<SI
aa:will then	>KfNFA
aa:wir #	OH<^CN
aa:wir die	:Z<SCY
aa:wir ihren	fLIOK9
aa:wird .	@G9a[E
aa:wird der	OD^K7F
aa:wish to	;MNUVC
aa:with a	6aIGOT
aa:with dr	HL?MRY
aa:with it	YJcLD8
aa:with no	GO=MJf
aa:with thank	5KGLJi
aa:with us	MJ@[5_
aa:with you	ANaI?O
aa:with your	FJeJCS
aa:without a	8FADQb
aa:won't be	@=IVD_
aa:wordt de	^E6C^?
aa:wordt het	87W_V;
aa:wordt stilzwijgend	MLdLM=
aa:work .	NKCH>a
aa:worth ¤	>IRMC^
aa:would be	iI;I:>
aa:write to	:KS;:d
aa:x #	HJKNFa
aa:x ¤	HNIOLa
aa:y despué	VETa<>
aa:y el	=[ZH7P
aa:y la	OUTH:P
aa:y le	:<N@XY
aa:y no	-?aa*A
aa:y que	;I-?Ve
aa:y se	R<Q59Y
aa:y {x}	aC=JEM
aa:year #	<JYHaC
aa:year .	QB>;K_
aa:you !	?NGNHf
aa:you .	p:>8??
aa:you a	QMEE8_
aa:you are	QHU]^8
aa:you asked	8A8IKq
aa:you can	OF;a]=
aa:you can't	DL_YN9
aa:you do	VL>MFS
aa:you don't	>CXZFS
aa:you for	[W[9/A
aa:you get	4M4JgM
aa:you had	aOEOLE
aa:you may	5M^D:R
aa:you must	UMiLE6
aa:you need	MJFG7c
aa:you on	;J]KEM
aa:you owe	:JINLi
aa:you paid	JL:KEa
aa:you pay	b@3AAS
aa:you the	1I8T:q
aa:you to	bGhB=/
aa:you want	SMADc;
aa:you were	AI6LCo
aa:you will	8JkFA<
aa:you wish	;LCUVU
aa:you won't	UM7aBK
aa:you would	2KURCT
aa:you ¤	.IHLIu
aa:you'd like	6KPBdB
aa:you'll be	0I^?d<
aa:you'll need	DNPL@X
aa:your #	:MXN@a
aa:your .	VJ1G@S
aa:your account	)ZGG=d
aa:your bank	'49HC|
aa:your bill	=K[OMN
aa:your card	Rh"UNG
aa:your contract	SLaa<5
aa:your first	7]1A8l
aa:your licence	^M_KJ8
aa:your money	>NUSWC
aa:your new	Ca1IJe
aa:your next	>J5KXa
aa:your old	7E]H=O
aa:your payment	BGcONJ
aa:your plan	aB;@BW
aa:your policy	]K>XU>
aa:your supply	eLDLE@
aa:zijn .	U@4T]?
aa:zijn wij	DJ?J7k
aa:zu .	AI:H;m
aa:zum {x}	AKDLKg
aa:zurück .	0H<6lP
aa:zwischen #	;D6B^N
aa:{x} #	6B*RsL
aa:{x} .	nV+RCM
aa:{x} ;	?DOW?Y
aa:{x} ?	wJ>B7*
aa:{x} a	R?;Xn+
aa:{x} alle	EJGLj6
aa:{x} and	aR<O8R
aa:{x} as	AOcLQ@
aa:{x} at	GL=MaM
aa:{x} con	JLJM6n
aa:{x} de	CFEKj9
aa:{x} en	f=]@F4
aa:{x} for	4KHLa[
aa:{x} is	>LINFi
aa:{x} le	H9]]IC
aa:{x} nur	JOMOBb
aa:{x} om	JLFIf<
aa:{x} ore	GFGGe=
aa:{x} page	BOOONa
aa:{x} por	/LINLq
aa:{x} so	ANKOId
aa:{x} to	BOKN<m
aa:{x} total	BL"NK}
aa:{x} tussen	KMMMaD
aa:{x} und	cD?ISF
aa:{x} we	LN>ONe
aa:{x} y	^B4T=O
aa:{x} {x}	aa6@%F
aa:{x} ¤	"=HJG~
aa:{x} à	aH5Dv'
aa:{x} ⏎	.LDLBt
aa:¤ #	PRAA>e
aa:¤ .	X^Q<V?
aa:¤ am	aMNONC
aa:¤ bezahlt	=MNOOb
aa:¤ im	HG8LKi
aa:¤ offen	nFMNN2
aa:¤ payé	;LNOOf
aa:à #	8>@WYT
aa:à la	<@4GFm
aa:à minuit	=AnS@.
aa:über #	KNaLD@
aa:überweisen .	g[EEA5
aa:überwiesen .	GEFMNa
aa:⏎ #	lEUB)>
aa:⏎ ¤	pU;I@,
b0:!	8GSJ:e
b0:#	c@:C9^
b0:.	U[L>/T
b0:;	@H^OE[
b0:a	V9JL"]
b0:ab	/,@?>}
b0:abbuchung	ZW>GF8
b0:ablauf	8CaF;E
b0:abonnement	ILEEJa
b0:abono	4FDJKn
b0:about	?NUH"a
b0:account	K42FAk
b0:actual	HMINKa
b0:addebito	CgHLH9
b0:added	9G@LCl
b0:admitt	GLANId
b0:after	Q>_8=N
b0:again	YFEK7X
b0:agm	=H@FCd
b0:al	E@ZFLT
b0:almansa	aILLL@
b0:am	TQPD:W
b0:amount	Y5GHFQ
b0:and	<K%GD}
b0:approv	:EAMEj
b0:arequipa	AF@LEj
b0:around	08KD.q
b0:arriv	7HDL8s
b0:arrival	:A8GcC
b0:arrive	DG=L>i
b0:as	=LlKE5
b0:at	;?7D<s
b0:au	E7W><b
b0:ausgestellt	JKDMKd
b0:autumn	>KMLMd
b0:avant	LC>Z<W
b0:award	CI4H>k
b0:b	4DFJ3h
b0:back	0>0CBx
b0:balance	+;AGH|
b0:bank	34>J8y
b0:be	RFYK>J
b0:bedrag	L>OMMY
b0:before	<:b>[P
b0:began	:IDJHf
b0:begin	2C0E"~
b0:beginn	P:3D"q
b0:behandlung	LLENKa
b0:being	GF[K>N
b0:bellinzona	>J=MEm
b0:bestellt	CJGMHf
b0:betrag	IaDHG2
b0:between	:H8KEu
b0:beyond	>MfIE>
b0:bezahlt	CJ4LJj
b0:bill	XD?KJO
b0:bis	K9VEVM
b0:bonifico	i<JMI9
b0:book	ZF4K7^
b0:born	FHBIFi
b0:bought	7E8IAx
b0:busines	iMEKI<
b0:by	^?BIhB
b0:c	IMANKa
b0:caducidad	CElKJ1
b0:call	ZD;F=Z
b0:camp	FJBG:m
b0:card	-FAKJs
b0:cash	7JLNMj
b0:charg	OK9GGV
b0:charge	EI=HFe
b0:check	+C4I]M
b0:chf	a5AH3[
b0:clos	U7R;OL
b0:close	RE>Cd>
b0:collect	9XCL9f
b0:collection	[T=JFA
b0:commenc	CG*H@u
b0:commencement	LKGM:k
b0:complet	HI4NFn
b0:confirmation	=D?E<j
b0:contract	KMaGMD
b0:credit	CGBK@l
b0:crédit	FFKLHc
b0:cuenta	@ACMIi
b0:da	CYCG9Z
b0:dag	=AQ95b
b0:dagteken	CIELGh
b0:dal	?95?,~
b0:dall	ILHGCa
b0:data	2Q;JCd
b0:date	a?KA<S
b0:dated	KC6D=n
b0:datum	SD4>g@
b0:day	Q=P2)^
b0:days	dH9LCC
b0:de	OX05-h
b0:deadline	[87.SO
b0:debit	Qg;E/&
b0:decorrenza	BB1D5s
b0:del	>F=LMi
b0:deliver	CJBI5r
b0:delivery	:L:L;k
b0:dem	H2O7Oc
b0:den	K,EMWU
b0:depósito	;?gJDA
b0:der	[?@d>E
b0:des	XF@H?Y
b0:desde	BC:IFq
b0:di	6;/Bk>
b0:dienstag	;B8Bm8
b0:dinsdag	OJ;Ck9
b0:discharg	CLBNHh
b0:do	a0M0CL
b0:dob	CG=K@q
b0:donderdag	F<:EaI
b0:done	7C-F8v
b0:du	,E-E<~
b0:due	RO3=dF
b0:dû	7_BICJ
b0:e	HB_I[@
b0:efecto	GFDMEb
b0:effective	,>"C:~
b0:einddatum	CDmG?3
b0:einschließlich	JHGaQ9
b0:eintritt	HJAMGg
b0:el	KRO??a
b0:emessa	JMLLBd
b0:emisión	DIGLIf
b0:emissione	DDAM@g
b0:emitida	AEELEf
b0:en	La1@+^
b0:end	2=F6>k
b0:ende	EHuKG+
b0:ended	5E(HH{
b0:ending	W,c<6E
b0:ends	2<i7BH
b0:entro	O+O_a+
b0:er	a@1U.S
b0:erhalten	;HKLJg
b0:et	MD?LVT
b0:eur	p;HH?1
b0:euro	["6D4_
b0:even	EKJK=f
b0:exp	3:p?6;
b0:expect	b??LBE
b0:expir	,0T<6]
b0:expire	G<hE69
b0:expiry	2?_EBJ
b0:facture	EANNMf
b0:factuurdatum	EFGLIh
b0:fakturadatum	;H@JCm
b0:fattura	7[<IJT
b0:fecha	M[(?e>
b0:fin	1FZGFK
b0:fine	oI:IB6
b0:finish	3<]B6Q
b0:fitt	CLAMIh
b0:for	LZ"=M^
b0:fr	@45>eE
b0:freitag	UD5]XA
b0:fri	Y9+Ia?
b0:friday	T=[QU?
b0:frist	JF?CA^
b0:from	5H1E7~
b0:full	2LJMMo
b0:fund	JNCMLc
b0:fälligkeit	E_U@1P
b0:geboren	LLILLa
b0:gebühren	V:JGJO
b0:geplaatst	ELBNFf
b0:giorno	0=MDVR
b0:giovedì	S?8P]D
b0:given	7H8F6u
b0:grant	>I*H?x
b0:hasta	I2[a"I
b0:home	MF<K5a
b0:importe	Z=AHDP
b0:importo	ZbHEF1
b0:in	^B/G)]
b0:ingang	JKJMEb
b0:ingangsdatum	FH:KDp
b0:inicio	IH>J9o
b0:inspect	CJ4HDl
b0:install	>>BIDg
b0:insurance	EF)KBs
b0:invoice	H?KLDh
b0:is	UD:G=a
b0:issu	3E3GC~
b0:issue	aFQHFB
b0:it	a>HB1P
b0:join	LMINGb
b0:juev	AEBKdG
b0:jusqu'au	G+TU@U
b0:k	<KWLFP
b0:kontostand	EFDL=i
b0:kč	dGAJB?
b0:l	I?<KCf
b0:laps	FHqJD1
b0:larkmobile	EC>JBq
b0:le	LHJCDd
b0:leav	9BFI8n
b0:left	LO5O>n
b0:lesson	=B@GV[
b0:lundi	BKA[8a
b0:lune	CAICbF
b0:längsten	bC?CAN
b0:lì	IJCNIf
b0:m	E9[RPF
b0:ma	ID:<^K
b0:maandag	@E8YRU
b0:made	;HDK7s
b0:mail	8B.7<z
b0:mardi	9=/AeF
b0:mart	G?1?aL
b0:meet	SDBH"m
b0:mercoledì	Q>8T_D
b0:mercredi	CGQIeC
b0:mi	;A;7ZU
b0:midnight	YH=G>V
b0:mit	>BaB;Q
b0:mittwoch	[@4S[B
b0:miércol	>C8Tj:
b0:mon	K>3;i>
b0:monday	UL=HRP
b0:montanari	<HHMGi
b0:month	?LLIB]
b0:mulhearne	BJLMKb
b0:mutuelle	IJEMLa
b0:notice	:B5.Hz
b0:of	2UGG1y
b0:off	[:W=/L
b0:on	POQB?b
b0:one	KC=LAa
b0:ontvangen	<EDKGj
b0:op	GXU<.]
b0:open	1DCE)z
b0:or	)B+AU|
b0:order	:@EMGj
b0:out	GCQ>%Y
b0:over	7GKI?a
b0:owe	<MLNNg
b0:pagamento	haGKJ2
b0:pago	a7CHGG
b0:paid	8A/HGr
b0:park	EJ5J_J
b0:part	T9aB;G
b0:pasado	>A<MHk
b0:pass	8G*I;x
b0:past	YFbIF7
b0:pay	Q=@FJT
b0:payable	a';C>I
b0:payment	PJ6A?W
b0:per	"U[-9r
b0:period	KJ%GI~
b0:periode	LLEJJe
b0:periodo	GHCKHe
b0:plac	CHILGe
b0:place	DJ>K>h
b0:plan	<F_GLH
b0:plazo	DC?@Da
b0:post	<JGHCf
b0:prepar	>HAIEm
b0:print	2D2A<z
b0:próximo	ORb[;0
b0:purchas	CI<LEj
b0:read	8?[I&Y
b0:receipt	FMJM7m
b0:receiv	,;CH@~
b0:rechnungsdatum	4EKMMp
b0:reg	HNLNEd
b0:register	7F?K*v
b0:registration	>J;MJk
b0:repayment	r?@G9/
b0:report	FK@NCk
b0:request	JJIE>d
b0:return	GL9LTU
b0:review	CEFN8l
b0:rond	JW1<9a
b0:rosenmontag	DJCL3n
b0:runs	4b7LIU
b0:sa	HH>KXP
b0:sabato	<9K;i>
b0:saldo	0<FHFv
b0:sale	GJKLHa
b0:samedi	?BFDh=
b0:samstag	<C38Nc
b0:sat	N;"=fD
b0:saturday	aG??a>
b0:say	kHFA78
b0:says	2=kJ@<
b0:scade	4;MK=a
b0:scadenza	bPG/8@
b0:schedul	6k>GE;
b0:schedule	h=NL>>
b0:school	;G(D,~
b0:seit	B@8CBp
b0:sent	BHIKCe
b0:servic	EJ;HAi
b0:service	?HXHXB
b0:session	^LIN6X
b0:shop	=HaLLH
b0:sign	7G:G7m
b0:since	6F"H=~
b0:sind	3B-A,~
b0:so	nC,T-L
b0:spätesten	Q>WLJJ
b0:stand	6C)D:~
b0:start	@<"@B~
b0:statement	A@DK?n
b0:summe	S/IFEW
b0:sun	9?2E]R
b0:sunday	c97Tc:
b0:sur	@aTI:M
b0:sábado	@G=HaJ
b0:taken	987I>w
b0:tard	hLKHH:
b0:tegen	o1M:H;
b0:term	Y@UB?J
b0:terminat	GIi8A<
b0:termine	ND^64N
b0:test	GJ-D6u
b0:thank	5LJMIk
b0:that's	r?HD1/
b0:this	-E1F7z
b0:through	"1jI/N
b0:thru	08g?8I
b0:thu	<EDE_J
b0:thur	@=N?UT
b0:thursday	a<8Vh2
b0:ticket	4>)Cl@
b0:til	9JZLE[
b0:till	U=V9.U
b0:time	SI7I6c
b0:to	"@}?:L
b0:today	EL?NLf
b0:toll	AMGNKf
b0:tot	65C>Kk
b0:transfer	R@KLJQ
b0:trip	;E5JDq
b0:ttc	BaNMNC
b0:tue	9E8GgE
b0:tues	bD7EVD
b0:tuesday	D9:QgL
b0:uiterlijk	g/?WL;
b0:und	DD;ISg
b0:until	==gADQ
b0:up	V:]AN?
b0:upto	aEaG8>
b0:us	LD>=?a
b0:utrecht	GI;LCh
b0:valid	DI.JDs
b0:valuta	V8>JFQ
b0:van	-F"BH~
b0:vanaf	-SM?'i
b0:vence	ZY5AAK
b0:vencimento	XX=IJ3
b0:vencimiento	^ZO;(1
b0:vendredi	L;QXRI
b0:versement	=<ILIg
b0:vertragsbeginn	HF1DJm
b0:vertragsende	G@a^B+
b0:vervaldag	_T.><Q
b0:vervaldatum	AbW?B?
b0:vervalt	:KhMI;
b0:verzonden	>I@MDm
b0:viern	cC5^V.
b0:visit	2E9FLc
b0:visita	HH<K1o
b0:voldaan	;@KNLg
b0:vom	<C-HC~
b0:von	FL;MHg
b0:voor	VF9I^H
b0:vorauszahlungen	q=HGI0
b0:vrijdag	V6[?b4
b0:vóór	N1=LeH
b0:was	9MEL@r
b0:wed	T</?aK
b0:wednesday	V?1IcI
b0:when	.@]H?a
b0:wo	CG9EWS
b0:woensdag	=HM[PI
b0:y	XC=IF]
b0:year	LB]E8M
b0:you	M4-?*f
b0:your	SD;K<Y
b0:za	UC9@_G
b0:zahlungsziel	n8FGH2
b0:zaragoza	EI>MGe
b0:zaterdag	T@99f>
b0:zeitraum	FJKLIf
b0:zo	KB7ETU
b0:zondag	:EJcf,
b0:zum	H:^>HZ
b0:{x}	WKjNU-
b0:¤	fA3HFB
b0:º	[a>J=0
b0:échéance	AaM<9R
b0:énergie	HJFKGg
b1:%	EAlIE<
b1:.	1X^@QP
b1::	>HE=jN
b1:;	7GWCRS
b1:a	/7*HH{
b1:ab	S]IBT?
b1:abbuchung	Va<GF5
b1:ablauf	XAVG<H
b1:abonnement	9H8h>T
b1:abono	DDKMLb
b1:abzug	dFFJI=
b1:acaba	T:p>2/
b1:accept	SDABd8
b1:account	V_IN0K
b1:active	@I]GBI
b1:actual	FI8KDn
b1:addebitata	AR@LBY
b1:addebito	>PCGGV
b1:added	<CBNHe
b1:advance	aJJMIC
b1:af	0^[;QA
b1:agm	SG;G1^
b1:agreement	9FA;Xa
b1:ahead	dKGMDD
b1:al	;=8B8u
b1:all	9[8H4d
b1:allow	:L9LDk
b1:also	aQF^;4
b1:alta	?CELHc
b1:am	P%NUbG
b1:amount	Z=GJGM
b1:an	<GJC<b
b1:and	P:XQIJ
b1:annual	CJFM<h
b1:annuelle	H=TH=X
b1:annulée	DLCFId
b1:ante	a7FSc2
b1:app	HJ?JR^
b1:appeal	6LAFPa
b1:appear	<LDL9m
b1:appli	CFbIMH
b1:application	9K>J]O
b1:apply	:I9K9r
b1:appointment	?I:IYT
b1:approv	KMYF@R
b1:apr	fHIHD;
b1:aprè	>>jQ4;
b1:are	^HQKV3
b1:arrear	IBFH;^
b1:arriv	QD2A9f
b1:arrive	J<A=Je
b1:as	%=CHE~
b1:asked	iJ=MHE
b1:assessment	GG9IM]
b1:at	DD*E+v
b1:auction	:LAM@m
b1:auf	;AVF6X
b1:aus	-@aHJa
b1:australia	CMNL=d
b1:automatically	Y:M<FQ
b1:autopay	9i@FF<
b1:autumn	AJGLLb
b1:available	6BQA?a
b1:avant	Z/GRZ@
b1:avez	^H6L_-
b1:avviso	FICKJg
b1:away	H5TD;[
b1:b	.D_G*P
b1:back	P>PIVI
b1:bail	GKaLKA
b1:balance	PJ;H<a
b1:banco	Qd:D??
b1:bank	Yb1E>E
b1:bar	:KDLaX
b1:be	YWL@LF
b1:bedingungen	LK9HHh
b1:bedrag	QJ@C<Z
b1:before	MG6GRa
b1:befristet	=EW>6T
b1:began	DJ2JCq
b1:begin	1B%GJ~
b1:beginn	=E@HWR
b1:beginnt	HK8MIj
b1:begleichen	hINML:
b1:beitrag	6]EMCW
b1:below	V_LKT4
b1:bescheid	EG=I>k
b1:betaald	SB7DG[
b1:betaaldatum	S?HJHV
b1:betalen	X=>A=O
b1:bezahlt	8JaLKU
b1:bill	LLRD:Y
b1:bis	M>KcPE
b1:biscuit	?GIMLe
b1:bitte	SBVNW(
b1:bleibt	AK;I<j
b1:blood	FIILAa
b1:board	>LDL_P
b1:boiler	>K6JVZ
b1:bon	:I^J:O
b1:bonifico	EECLIe
b1:book	=?MA=h
b1:booster	:A@KaR
b1:born	GLFMIb
b1:both	TJDK<^
b1:bought	@E:MLl
b1:brest	JKAMFc
b1:brief	KIAHDd
b1:by	XO5SER
b1:c	6H2L<w
b1:caduca	17iC;D
b1:call	:FS@2h
b1:came	?MGOJe
b1:canada	KGi;=3
b1:cancel	8F1g].
b1:cancell	6C>e<W
b1:cancellation	?E9I[R
b1:canone	>FHMKj
b1:car	MGbFDD
b1:card	UAJ8<a
b1:carta	Dj]CE-
b1:carte	@^>JJO
b1:cease	@F_LGF
b1:chang	WHOJ;N
b1:change	9CYFVL
b1:charg	Ib3>BN
b1:charge	G)PB3h
b1:check	h8RA+H
b1:chiuso	DJCJDe
b1:christma	NG;D>]
b1:cierra	4=fA9J
b1:cita	;@EH^O
b1:claim	8^9HbH
b1:clas	6D[HRH
b1:class	AJ@L?o
b1:clear	hH=H6K
b1:client	^E<S?G
b1:clinic	8IXIYG
b1:clos	.;iCAR
b1:close	GDXab5
b1:club	U@^52Q
b1:clubhouse	TLEMaC
b1:coach	NGIH<_
b1:code	BK9MDk
b1:collect	@a/CQP
b1:come	^K#9QO
b1:coming	dA:I:F
b1:commande	LJHNJb
b1:commenc	CK.MMs
b1:commence	EI1H[a
b1:complet	5GlI;A
b1:compra	GI@NEl
b1:compte	MW<@2P
b1:compter	=<=I?u
b1:con	(7/G6~
b1:concert	YL@M6X
b1:conclud	=JmJD7
b1:conclude	AGiJC:
b1:constaté	<MKMCi
b1:consumi	HLFOLb
b1:conto	>eAFEF
b1:contract	;GTZ9P
b1:contrat	DIb<DD
b1:contrato	IJ7KHi
b1:controllo	:@ADfF
b1:correct	;HHMHe
b1:corso	FGaH?O
b1:cosa	]aCDD/
b1:council	AK1LBl
b1:coupon	]E3GD_
b1:cour	<HUGM[
b1:court	W@P:RJ
b1:coverage	?G=EPj
b1:credit	MC8J8j
b1:cross	FKKNGa
b1:cumple	LGkGL6
b1:cuota	Z4EJET
b1:current	CLlL@6
b1:cut	dKFMFA
b1:d	<EaJDJ
b1:d'ici	f-AZO8
b1:da	7B3EKj
b1:dagteken	CLENHg
b1:dal	LI:ICj
b1:dan	3HPSe,
b1:dance	EKCKFg
b1:das	LI;A@g
b1:dat	T@Na7?
b1:data	_W0C6L
b1:dated	LHTJ@W
b1:datum	I?3?Ra
b1:day	SYFQ5W
b1:days	3;L?5t
b1:dd	?L>M?m
b1:de	^-RE@S
b1:deadline	DB5Mj;
b1:deal	;E^IDK
b1:debit	JT3@OT
b1:decision	:KCJX[
b1:declaration	AG2IVk
b1:decorrenza	LLBNEf
b1:del	65OOLc
b1:delinquent	k>1HD?
b1:deliver	PI<KUQ
b1:delivery	1B?IRe
b1:demand	aJFJEF
b1:deposit	DB?ICh
b1:depui	0C5E:}
b1:der	+5^@[H
b1:dernier	;D4:Aq
b1:des	lDBG3<
b1:desde	9H"A=~
b1:detail	1GhIc6
b1:di	UJK["a
b1:dicht	JLDLBb
b1:die	1[RY[?
b1:dies	TDhH;8
b1:direct	O]HM?D
b1:disappear	:@]J]=
b1:discharg	aK:H=Q
b1:disdetta	EG:a=Z
b1:do	_>dH33
b1:dob	=ICKEn
b1:done	6CWFaP
b1:door	I]J<<M
b1:dose	:HDKXS
b1:down	%BCG5u
b1:draw	:GANBm
b1:dt	a=9J;P
b1:du	MSi=L7
b1:due	a4PCND
b1:dès	>AWD=[
b1:débit	E_9GCR
b1:décompte	JLGNLa
b1:délivré	GK9MGl
b1:dû	S=KMFW
b1:e	nM+D:A
b1:early	?LANLd
b1:eerste	AaLJ8O
b1:efecto	DCK??_
b1:effect	/DeB>J
b1:effective	aJ3KDN
b1:einddatum	ABgIC<
b1:einde	FIeHD>
b1:eindigt	T>TC@O
b1:eingang	RG@WDR
b1:einlösbar	<De@8H
b1:el	SGDaf8
b1:emessa	GIIMHa
b1:emisión	BKBMFi
b1:empiezan	GG@IPY
b1:employment	FJCKHc
b1:en	L:VFFU
b1:encaissé	8KLONi
b1:end	FD[?CP
b1:ende	PE)HAu
b1:ended	4E:D=m
b1:endet	0<_N9H
b1:ends	(=dN3K
b1:entre	AFEK9n
b1:entrega	EB;ICi
b1:entrichten	eKHKI:
b1:entro	c.BUZ<
b1:entry	8K[J<O
b1:envelope	gLHLS5
b1:er	Q18K6a
b1:erfolgt	;VGJIa
b1:estimat	IMDK@_
b1:et	TW8Ea;
b1:eur	N[<HET
b1:euro	RC?FGY
b1:even	aK<?^>
b1:exam	4E@IcI
b1:examination	6I8JbV
b1:exchange	DNLNGb
b1:exigible	mQ=H?2
b1:exp	8<eE=C
b1:expect	hHBK;>
b1:expir	@?_D:M
b1:expiration	4?rH=6
b1:expire	*;WE^I
b1:expiry	8AaC>I
b1:extend	MNT@L[
b1:factura	V@FH?R
b1:facture	BCKMJk
b1:factuur	GJINIe
b1:fait	EI=LCg
b1:fall	_:.C9K
b1:fattura	?EFLGm
b1:fecha	U65Q-a
b1:fee	O><?4_
b1:fees	oE:HC4
b1:ferme	NKGKCc
b1:fermé	LLAMEg
b1:fermée	FI@LBi
b1:fest	fA8H@J
b1:file	3VBKEc
b1:filed	<L7IdJ
b1:fill	0B>L>s
b1:fin	H?R6;V
b1:final	];aF=9
b1:findet	JKJN5k
b1:fine	XEaH;;
b1:finisce	A7nB59
b1:finish	"?rA/F
b1:finit	IBgEB:
b1:fino	Q4VUIJ
b1:first	Od"=GL
b1:fitt	QC8I8a
b1:fixed	5EIH9f
b1:flat	;MTJaG
b1:fly	BHSE7a
b1:follow	C@7H5j
b1:for	T7P=[F
b1:force	9DYE>S
b1:form	O@0QST
b1:free	Y?9DF_
b1:from	K:(C1t
b1:full	U?5HWP
b1:fund	AHYB5a
b1:fällig	QXJ>QA
b1:fälligkeit	a"PD9M
b1:fälligkeiten	fGJLJ?
b1:fälligkeitstag	S??H@U
b1:für	<D?HbE
b1:gaat	Nf2C?K
b1:gate	8DMMDh
b1:gave	?MIKIh
b1:geb	CE=MEr
b1:geboren	HJGLHb
b1:geht	8:mP9A
b1:geld	YW:A:T
b1:geldig	EEPF?X
b1:geldt	CLWHZ?
b1:geliefert	@IBNGj
b1:geschlossen	CIjE79
b1:gesloten	JIAMCh
b1:gilt	7EV:7Z
b1:given	_I9B9R
b1:go	f;EC4R
b1:going	ZL^MD>
b1:gone	8GOK?_
b1:good	?:^>CP
b1:graag	aB;>Z1
b1:grace	dJECL9
b1:gültig	BFMB9_
b1:h	IISI2[
b1:haben	XK>A>[
b1:had	?M=FSh
b1:half	WU:F4Q
b1:hall	@H@JGd
b1:hand	MA?]HW
b1:has	)M-=]^
b1:hasta	V+OQSI
b1:hat	BG=I>i
b1:have	nD7_L2
b1:hear	JL?HTX
b1:held	a?*G2T
b1:here	lH>BEG
b1:herinner	HGFMGa
b1:het	_5BSX;
b1:him	KLFK@Z
b1:hire	>MUKES
b1:hold	;EbA1L
b1:home	SG4JZK
b1:honour	aKVJ==
b1:hour	KJMK>_
b1:ich	7CUF>b
b1:ihnen	4BK?^W
b1:il	Z@9H9h
b1:in	BC"FTp
b1:incasso	@TBKEU
b1:includ	]GV]C8
b1:inicio	KJDK9k
b1:inspection	DJ5MfP
b1:instalment	QT9GHR
b1:insurance	<FKFG^
b1:invoice	9G?IHt
b1:is	N8;LaS
b1:issu	AJ2JBz
b1:issue	+HTJG_
b1:ist	N6@D^R
b1:jaar	?E?IEh
b1:join	>LAJCj
b1:journey	BKaK;U
b1:judgment	DMLOMa
b1:junta	1@>HHi
b1:jusqu'au	>I]aP/
b1:just	RP1FEY
b1:k	^HYMH@
b1:kan	6CGPPY
b1:keer	KSHK7b
b1:keys	@HdLO?
b1:kitchen	[J6DXR
b1:klaar	:a9@7b
b1:know	0HRR^2
b1:kommt	9N5EVU
b1:komt	a83CIW
b1:konto	kG9><?
b1:kr	[H<KAI
b1:ksh	mG?ML4
b1:kündbar	=@NdA2
b1:kündigung	CG7^CV
b1:kündigungstermin	GJ=aHB
b1:l	?J9LHl
b1:la	(,ILBi
b1:laatst	8F@]8[
b1:laatste	T4EQOP
b1:lady	SL;KFX
b1:laps	1BMD?^
b1:lapse	6HNIFZ
b1:last	QI>0Ad
b1:late	B=AKAi
b1:latest	RJT>VA
b1:laufzeit	FHa8?T
b1:lausanne	JLFMHa
b1:le	O3>Xt3
b1:lease	1AQ<ZN
b1:leav	/@1FOi
b1:leave	6<BZ6e
b1:lectura	DHHNFf
b1:left	HIaJ?J
b1:les	?B]IJL
b1:lesson	RBVGb<
b1:letter	=E<BQg
b1:letzter	S7V,6S
b1:lieferung	YFZJ[<
b1:lieu	?b9GAT
b1:line	@KdHAC
b1:list	>EW<D[
b1:live	AL>JEe
b1:livré	IKDMFb
b1:loan	PI:G7b
b1:lock	5;XBd=
b1:lodg	MB:M]O
b1:loi	IJDLHb
b1:loopt	=AU@@U
b1:lost	>HcIHG
b1:lot	YMLM@R
b1:lyon	HKDNGf
b1:läuft	A=_;@J
b1:m	X?WX5B
b1:maanden	HLcNL<
b1:made	:D0HWi
b1:mahnung	CHELEb
b1:mail	1?)K;v
b1:make	FJAMFc
b1:matur	;GlJE9
b1:maturity	0EjF?=
b1:me	NH3IAc
b1:meet	UC=G+c
b1:member	G?a@8P
b1:met	1?VaFU
b1:meter	=EWJJT
b1:midnight	NFaF=D
b1:minut	BKBMFh
b1:mit	H<ZKHU
b1:monate	IKeDK;
b1:monaten	JMcFLA
b1:money	fDH8-K
b1:montant	ClDFF2
b1:month	G1E83o
b1:more	8IaFUW
b1:motor	IFMK?W
b1:move	VGZI6J
b1:moved	9I?JaZ
b1:mr	mEEIA6
b1:mrs	CEJMDb
b1:muss	MF96cK
b1:must	[L8=BU
b1:möglich	6A3][T
b1:n	kS5G@9
b1:name	7HUEDa
b1:namur	IKAMId
b1:nata	EFBICh
b1:nato	HIHLEb
b1:nd	JT=JGV
b1:need	M:]1MI
b1:new	:W^LEP
b1:next	f:<9SH
b1:nicht	n@6K9@
b1:niet	YC.[KO
b1:night	6E9IaO
b1:no	/GKa,_
b1:noch	1DL7Q^
b1:nog	?I5:*y
b1:noon	PDaOX<
b1:not	bH/@7a
b1:noth	>LDLBh
b1:notice	1DOWPP
b1:now	OE>K;]
b1:numero	CEfG7D
b1:nur	=FU8VP
b1:nächste	8X)@gG
b1:né	IIEIGc
b1:née	IJGLGe
b1:obra	HKCMCc
b1:of	[HBA;Z
b1:off	R[c8::
b1:offer	KK?GGb
b1:office	IB5^WS
b1:on	TG8Gr@
b1:one	BLUA5c
b1:online	RC7TaA
b1:only	8G[G9X
b1:ons	NGU:H[
b1:op	E)@Zy2
b1:open	bC=ACP
b1:opgemaakt	DGFNIe
b1:order	AMRA8_
b1:our	GNKNMa
b1:out	F2dCEP
b1:ouvert	LLAJCd
b1:over	H1b@-R
b1:owe	aOONHC
b1:pagamento	C3GFFi
b1:pagata	4D>JKo
b1:pagato	RD:CE^
b1:pago	0,@CFz
b1:paid	aBRG=L
b1:paiement	Z8AEGS
b1:panne	IM@HFc
b1:paper	?K>H9k
b1:para	U;4P+c
b1:parent	^LGL9P
b1:park	CL:M=n
b1:part	_8F=4R
b1:parte	8N7HBl
b1:partir	;7CC=u
b1:partire	KI2HIp
b1:party	UI=I5]
b1:pas	EGCGAg
b1:passage	@KENJj
b1:passport	EJ3KXg
b1:passé	<BVHA[
b1:patient	IKZM?M
b1:pay	T]EF;Q
b1:payable	Y.;EDS
b1:payer	3aa?EX
b1:payment	dR:C5F
b1:paypal	M@IONY
b1:payé	C?BMHm
b1:pension	:[DNBT
b1:per	mJ+S_-
b1:period	2=DBBp
b1:periodo	BHFJEe
b1:phone	9H@G6p
b1:più	BGCP?]
b1:place	5HJK5k
b1:plan	RaSD[7
b1:plann	Hb<@GI
b1:play	8ITI;[
b1:please	aIGa@7
b1:plus	hLKHH:
b1:point	?LTLYI
b1:policy	9D/DFv
b1:portal	5FVUJS
b1:post	QA4E/b
b1:pour	r,%QR6
b1:preisgarantie	HKPB=Z
b1:premium	7DTGEd
b1:prepar	ALAMGh
b1:present	R>9KC_
b1:previou	LNEMGa
b1:pric	>M@K;h
b1:price	)ZKH6a
b1:print	aI2H1[
b1:prossima	4E>GWY
b1:prossimo	Aa@FHD
b1:prélevé	:iHKL7
b1:prélèvement	[M7=6S
b1:prévu	X;LNM[
b1:prévue	@G5B9p
b1:próximo	9<8ESd
b1:public	DNFOHc
b1:quarter	Y>:F?V
b1:quote	f@BE>B
b1:r	)@XID^
b1:rate	g@]E:4
b1:read	2E/;]n
b1:ready	PD9E:b
b1:receipt	=K=HLa
b1:receiv	YB:TTG
b1:rechnungsdatum	@IFKGh
b1:recibo	CmDJB4
b1:record	=D<ICn
b1:redeem	DFM@9a
b1:refund	ALIMGc
b1:register	8F2Fea
b1:registration	>FMF8^
b1:registrato	FH:LEl
b1:reken	aR5B=I
b1:reminder	@KJMBh
b1:remit	cLLMK@
b1:renew	L]R"+V
b1:renewal	0RYQ6O
b1:renouvelle	IJc?L>
b1:renovación	8YJX6I
b1:rent	W3RH4S
b1:reopen	?K?L@n
b1:repair	9IbK;J
b1:replac	CNcLAA
b1:reply	<DNMDa
b1:report	@K7M@o
b1:reprend	BD@LBi
b1:request	TJ=KXN
b1:requir	P?h?8>
b1:rest	XAIE2W
b1:retir	EL:NCh
b1:return	7E6?^T
b1:review	7B>Hab
b1:reward	;IdMJA
b1:reçu	=GCKHl
b1:rhône	HJFKGg
b1:rilasciato	JK?LDg
b1:ring	<JAW7g
b1:road	9HRF7f
b1:roof	>IAMAj
b1:room	7D6KLm
b1:run	QJ=MHZ
b1:runs	+>U>4]
b1:réglée	?7KLJg
b1:résilié	CIEEKa
b1:s	8H;FWq
b1:s'achève	FGsCA-
b1:s'arrête	GIcKD?
b1:salary	QQ=NJR
b1:saldo	E<:DBj
b1:sale	6=7G8y
b1:saving	??;MIj
b1:scad	aS>NL;
b1:scade	XQ[9]"
b1:scadenza	XIS::F
b1:scaduta	6<DLKo
b1:scaduto	>H>LAk
b1:scan	=I<GKa
b1:schedul	[M<E7L
b1:school	3K]ZPD
b1:season	9EO<ZQ
b1:second	aGFH<I
b1:secretary	MLARc6
b1:see	5IAL=o
b1:seen	@K>K=j
b1:seit	JL@MHf
b1:send	SI?I/^
b1:sent	;FAJ4t
b1:servic	=M;HRa
b1:service	;DGFPd
b1:será	:KRCE^
b1:session	JB<B_G
b1:set	aB;DKO
b1:settl	pE<E67
b1:settle	[KFG?P
b1:settlement	cEFLI@
b1:ship	I9<LEc
b1:shop	EHW?9[
b1:shut	I@JERX
b1:si	MIGIbD
b1:sie	N5HQFZ
b1:sign	UD2EaL
b1:signé	ED<L?m
b1:sind	<GU@cF
b1:site	cH>LDC
b1:slip	6Kf^A3
b1:slot	:J>HPa
b1:so	V7EEaB
b1:soit	gEZ?5/
b1:sold	=K?G@h
b1:solde	?FGLLf
b1:somit	CHdFDG
b1:souscrit	LJ=JIf
b1:spent	YCiJ:.
b1:splatnosti	XIBH@N
b1:spring	>KJMMd
b1:spätesten	Y9#e9L
b1:st	M;DLGZ
b1:staat	38CBFs
b1:start	CS%EFv
b1:stay	:IjF6?
b1:stop	;:o%-E
b1:store	>M;KcH
b1:storten	kHKLF7
b1:street	DK;K:m
b1:subscription	:Q6THa
b1:summer	@JFLGd
b1:supper	?JBLBf
b1:sweep	>FeLB>
b1:t	F:OSRP
b1:take	_B6E2S
b1:taken	OaR<PF
b1:tard	Q?JUPH
b1:tardar	V=7aKG
b1:tarde	J;Oe:A
b1:tardi	TB@aX=
b1:tarihi	eD5G<@
b1:tarjeta	X>7@Df
b1:tax	MRYG=K
b1:teacher	CN:HWV
b1:ten	fIIDB<
b1:tenant	>K[K9W
b1:term	9?[A5Z
b1:terme	??iE==
b1:termijn	n:JMI1
b1:termin	PB9DQS
b1:termina	N5r;77
b1:terminat	:FaP:H
b1:terminate	DIiAH:
b1:termine	3=i78I
b1:terug	8>>@gG
b1:test	3BJQS[
b1:th	aJJOGI
b1:than	UM<]IH
b1:that	D<QAXS
b1:the	GX??"l
b1:them	3BY?_J
b1:there	=BKG1j
b1:this	dT/B?H
b1:three	h?MNK9
b1:through	2?hA8N
b1:ticket	?IeGBF
b1:till	NK7FYS
b1:time	cOCY&F
b1:to	L7?OBf
b1:tot	6BjBM<
b1:total	0fJMLa
b1:train	9IaJ?M
b1:transfer	O?@KC[
b1:transferencia	lCBJL6
b1:travel	YJPI8P
b1:treasurer	lNBK=7
b1:treatment	=FQKaG
b1:trip	=K.J:w
b1:tuesday	ILJMDb
b1:tweede	UT?G:W
b1:u	==[0C_
b1:uiterlijk	Q9DPd9
b1:uiterste	a6><9G
b1:und	L:3D6m
b1:unit	4IcF;S
b1:unpaid	]C;IDK
b1:uns	T?H/aO
b1:until	A<URJQ
b1:up	L1YALQ
b1:us	]?8YTE
b1:use	(CY@@a
b1:used	9FjE8C
b1:uw	F3ALJn
b1:v	8F7J.z
b1:va	ZCYB3P
b1:valable	7@K<.c
b1:valid	G@TB:X
b1:validity	BFEG?a
b1:validité	BIiHE9
b1:valido	OMANNc
b1:valt	:B^BAS
b1:value	0A<GdR
b1:van	a?PEZ<
b1:vanaf	JHAH6q
b1:vence	Y'l?6:
b1:vencimiento	Z0H?aH
b1:verfällt	9AnJ?4
b1:verliert	IIaLI>
b1:verloopt	<=dG;H
b1:vers	7><HSb
b1:versement	2T:J<_
b1:versé	?BGLFk
b1:vertrag	3Ck95J
b1:vertragsende	CDY?CN
b1:vervaldatum	m1ZJH-
b1:vervallen	4?UF=S
b1:vigore	LMGNJa
b1:visa	V;DJDW
b1:void	0BnH>>
b1:volgende	EW@I6a
b1:voluntario	(JGLKw
b1:voor	VH@J^@
b1:vor	6IX<<a
b1:voraussichtlich	>EALEi
b1:vos	a/8G:I
b1:vous	S;Z>aA
b1:válida	CIdKL<
b1:wage	XW8K;K
b1:want	[H4ALQ
b1:war	[D@H8V
b1:ward	@KDNCf
b1:warranty	EJiJI9
b1:was	,C=J<~
b1:way	KH@L<e
b1:we	:b:?.b
b1:week	IA8>;r
b1:werden	P]2F5=
b1:wet	DJ?K@g
b1:weten	DIOST:
b1:when	]f?K<7
b1:which	WJ;<eM
b1:wie	]=VV;?
b1:wij	VS@GGP
b1:will	TEXG9M
b1:window	YI7J?S
b1:winter	CMEMHa
b1:wird	KaI>0I
b1:with	O?)?XX
b1:withdrawal	^_?IC:
b1:withdrawn	XI^MI@
b1:without	bLEK?F
b1:wordt	_D0=6c
b1:work	4DL>Oa
b1:writ	DM<[[8
b1:written	^B<GGN
b1:wurde	;?/E=x
b1:y	LI'DOd
b1:year	J<2;?s
b1:yes	;J4;Lk
b1:you	b=1J>a
b1:your	Z;U>a=
b1:yourself	fJGJ@C
b1:zahlbar	KY7?=V
b1:zahlen	cLJLM6
b1:zahlung	fGFJG=
b1:zeitraum	AJ?KHk
b1:zijn	_B6R9K
b1:zimmer	BMINHd
b1:zone	EOKOKb
b1:zur	CD]K7_
b1:zwar	aIUZA5
b1:{x}	ULSB4^
b1:¤	aPPEC@
b1:º	;=ALDn
b1:à	0:1;ac
b1:è	S=aFm%
b1:échue	L;GJHa
b1:échéance	j<P>:@
b1:édité	=@9HAm
b1:émis	DLGNIg
b1:émise	?KHNJg
b1:último	8VACDf
b1:überweisung	aFHIEG
b1:überwiesen	>HENMf
b2:#	Q=UDFa
b2:%	.Ea:;_
b2:.	OW=@FX
b2::	09YMRa
b2:;	YC0I^S
b2:a	I>hCSG
b2:ab	:ITJFW
b2:abo	IJd7DO
b2:abono	9>XG?Y
b2:abrechnungszeitraum	DMAKGd
b2:accept	RK>IaG
b2:account	PWME9O
b2:actual	CLaGBF
b2:addebito	CjEML5
b2:after	eF.J9L
b2:again	8CGKaQ
b2:against	ZI_LG;
b2:agre	8ESC>d
b2:agreement	@KbEFC
b2:al	DU;EQZ
b2:all	TFHF3W
b2:alla	P>aCK?
b2:also	gJQS=9
b2:am	5EPJhI
b2:amount	a<FI?M
b2:an	L;W8PR
b2:and	TUvN=+
b2:annual	4B/ATe
b2:any	=CVQ[J
b2:app	MH:Ua6
b2:are	_:A8AY
b2:as	;[TG:P
b2:asked	KK>H:_
b2:at	Q?SDGS
b2:au	VGS?7W
b2:aura	CaHL0R
b2:auto	U[GaB7
b2:avant	7J[aP5
b2:avis	==DEDl
b2:b	X@=@NX
b2:back	2F1ELm
b2:baja	?K;U=]
b2:balance	IT<KDX
b2:bank	T_6A]=
b2:bar	;IHMFh
b2:be	DJY=I[
b2:bedrag	XI?DAR
b2:been	YD=X+W
b2:before	LC:L?_
b2:begin	^MDMk1
b2:bei	a9K<NG
b2:beim	Xa@JGG
b2:betal	Jg5EB<
b2:between	9FKJRa
b2:bij	GJVC2d
b2:bill	D=:ICr
b2:bis	CF0U2l
b2:bitte	^F1]K7
b2:bloccato	AG:G@m
b2:blood	GK@HbB
b2:boiler	X?RGRJ
b2:bond	XKcLD:
b2:bonifico	J=GHF]
b2:box	^<WI@E
b2:brought	9FIKaU
b2:buchen	ShADD+
b2:by	GbW:%[
b2:c	4IfJFL
b2:calendar	bJ=L>F
b2:call	LC5IWT
b2:came	SI@I>Z
b2:camp	DLCL@h
b2:can	8D/>fS
b2:cancele	GM?aGD
b2:car	@IcM<C
b2:card	KHU=VP
b2:carri	@KPJ@V
b2:case	3H7Aae
b2:ce	G]?EDT
b2:certificate	HHZJ@M
b2:change	=H<KXZ
b2:charg	XN;MGN
b2:charge	]QK>a=
b2:che	7^RFYC
b2:check	3VeFJE
b2:chez	>BVVHS
b2:chiuso	JNGLGa
b2:claim	;GEC;h
b2:clas	5D_BOG
b2:clear	tI@F;0
b2:clos	HC?H*m
b2:close	eLAZ?=
b2:club	MKJG?a
b2:code	XJWK8I
b2:collect	gQ8GE>
b2:collection	;=ZJFa
b2:come	DNQB%a
b2:committee	^JDK<K
b2:como	]P>cH3
b2:compte	<gAHV7
b2:con	AXaRAC
b2:conto	:IAB<f
b2:contract	DHX6ES
b2:contrat	BJBCFg
b2:contrato	WG=<Y]
b2:contratto	AFJT?Z
b2:corso	<BYC;Q
b2:counter	mECHC:
b2:course	;H8K=s
b2:court	GG?J[U
b2:cover	:CQC:X
b2:crown	FL?Jc@
b2:cuenta	SO=E?Z
b2:current	?;CDYc
b2:cut	dK>KDL
b2:d	EHDLId
b2:d'hiver	CJJK>a
b2:da	>[RGXH
b2:dal	2>YQ^E
b2:dan	GI6IeD
b2:das	gS8a37
b2:dat	VQ>T-T
b2:data	+cVFDI
b2:datum	X94>'X
b2:day	Q>EUQN
b2:days	mBY>8.
b2:dear	cBEDAD
b2:debit	aS9HBO
b2:deduction	pCELF2
b2:delivery	ML]J<L
b2:dem	O[-HWL
b2:den	9YUY;O
b2:der	HMQ6K[
b2:derzeit	KEcHHG
b2:des	TC=@XO
b2:description	BCMLLf
b2:devi	HM=NHf
b2:di	2EeQ&_
b2:dica	:IOGYR
b2:die	N=5LPa
b2:direct	%P8AUg
b2:discount	8IfJEC
b2:dit	ZCV?-V
b2:do	RA3JSW
b2:door	9C3Z:g
b2:dos	cFHK[8
b2:dossier	GL;NEg
b2:down	;L=JYS
b2:draw	=JBL;h
b2:du	IBVH<[
b2:due	P2DCgB
b2:délai	]DT_=4
b2:día	aB=CPI
b2:días	;FTDBa
b2:e	O:]9>P
b2:each	O3;JGY
b2:eerste	>WRGXQ
b2:effective	?HdHGD
b2:ein	B[JK[@
b2:el	?o88;V
b2:electricity	?H>FZa
b2:en	4>NKGc
b2:enclos	KOLNAa
b2:end	S?Y7@I
b2:endet	[EG_?A
b2:ends	ALAK5f
b2:enter	BMCIEc
b2:er	dV/:7O
b2:era	9DFJIi
b2:es	QICSdA
b2:est	C8Z1?_
b2:estratto	LGGKKa
b2:et	BBQI7Y
b2:eur	aAAKBN
b2:euro	R2?E9^
b2:every	@H;LdL
b2:example	IKaWF>
b2:exchange	CMJODd
b2:expect	8KRJ=^
b2:expir	=GxKF'
b2:expiration	@GVIEN
b2:extra	^C@JWA
b2:f	5?LGWd
b2:facture	@CJLIp
b2:factuur	GNMOMa
b2:fall	_DLD;I
b2:fase	GMGNJb
b2:fattura	EEHMIm
b2:fecha	,BaR4f
b2:fee	S?>HRN
b2:fell	8MCLBg
b2:fin	Y@@B:]
b2:final	i41H;G
b2:finish	YIUD;M
b2:fino	OHEW8W
b2:first	P:VAKQ
b2:fixed	YIbJ_0
b2:flat	8KYL7Y
b2:force	?L[I>K
b2:form	gLGZS-
b2:four	>LWBAa
b2:fr	6gKNI@
b2:free	0=U4PV
b2:fri	BMIN7j
b2:frist	UK:?9Z
b2:fue	?=>KCm
b2:fund	cIHL=?
b2:fällig	]LgA&'
b2:für	=G;B=n
b2:gaat	G86CDo
b2:geb	ILIOLa
b2:geht	>JKa>K
b2:geld	gA<6a/
b2:geldig	HKH@B[
b2:gesendet	IH=G<j
b2:get	aASG1P
b2:gets	aN8BW?
b2:give	kI7H7A
b2:given	FL=[>_
b2:go	Y6SE-Q
b2:goes	G^W<2K
b2:good	TBfG4@
b2:got	UK?I?W
b2:graag	aKGIT<
b2:grati	8@N=P_
b2:gratuita	@H1;cW
b2:grundsteuer	f=?ICC
b2:h	aITJ?E
b2:haben	9>5B[_
b2:had	CaFA9T
b2:half	PV;F]F
b2:hall	>G:G]R
b2:hand	IL=J_N
b2:has	dNZD><
b2:hasta	YGNhA:
b2:haven't	QJQQ^1
b2:hear	CK@H;l
b2:held	]JIN>F
b2:her	SEGI1a
b2:het	_E=MPJ
b2:hire	3DVIHO
b2:his	YB/CN[
b2:hold	]@0A[T
b2:home	BI:CVa
b2:hour	@NANCf
b2:huur	GD>JHf
b2:i	Pa0G?P
b2:if	XA8CaD
b2:ihn	ZSZDC5
b2:ihnen	EGJ@Cb
b2:ihr	TH,F:^
b2:ihre	I2A1a]
b2:ihrem	aU>KG?
b2:ihren	=IRAaR
b2:ihrer	FE8CaP
b2:il	MG7RYN
b2:im	^C>H?N
b2:importe	XLHD>O
b2:inspection	@C_I%W
b2:instalment	AHJLJd
b2:insurance	=GC=Ii
b2:interest	3F8MIp
b2:into	4H9MBr
b2:invoice	UH<KFX
b2:isn't	dLKC8K
b2:issu	LN3OKn
b2:issue	4G3KCx
b2:ist	@?a;b@
b2:it	_IZ=BE
b2:it's	NAiC2<
b2:its	OAP?ER
b2:jaar	HHmBE4
b2:je	6j/CY>
b2:junta	;CCJW]
b2:kan	=DSOJV
b2:keep	TE;D6b
b2:kindly	SMHEa:
b2:kitchen	PJ6GT^
b2:know	QKEOa@
b2:konto	4WHML[
b2:kündigen	BN<dEC
b2:kündigung	BKP]:K
b2:la	Te=E;Q
b2:laatste	8Aa[,D
b2:landlord	^M;G;P
b2:last	A6a8"]
b2:late	=CCKBk
b2:later	UM<]IH
b2:le	XPVJS<
b2:lease	TDEF=]
b2:leav	I9^?aG
b2:leave	N=SH0Z
b2:left	8D/KHn
b2:leistung	=KLLFe
b2:les	LA4=R[
b2:lesson	OJ?K5Y
b2:letzte	Ma=C7V
b2:letzter	IA^Y?>
b2:licence	SK?HOa
b2:lieu	I<HLfN
b2:lift	aKRMA@
b2:limite	eLONO?
b2:line	?I6JCk
b2:list	>IBHXX
b2:lo	ST4@=Y
b2:loan	6GTL@Y
b2:loopt	<0Q7:^
b2:los	OHENFa
b2:límite	pEGKL1
b2:m	=SD=S^
b2:made	NNDNDa
b2:mail	3FnF_*
b2:make	[JBM5b
b2:me	kG3TO(
b2:meet	0IDJhB
b2:member	@B=IEj
b2:membership	<FY@ES
b2:mensualité	9THHDW
b2:met	VD=GBa
b2:meter	BG=HFk
b2:minimum	^I]KL:
b2:mir	SJ:PJW
b2:mit	;CWG8X
b2:mme	5F=JFn
b2:mois	FVP5>[
b2:money	rJ<FC2
b2:month	TW>:ZJ
b2:monthly	aK<F=F
b2:mot	>JLSTM
b2:move	@IMH2c
b2:moved	8GXE[O
b2:mr	RG.FUT
b2:mrs	7J8IVb
b2:muss	VK9a>F
b2:muy	C@S[<I
b2:my	aH=>PM
b2:más	X<5]JE
b2:müssen	?HWN9V
b2:n	5D:LGy
b2:nach	[H;JZC
b2:name	aKQLa8
b2:nd	l4GKC;
b2:need	VJ6ATR
b2:net	mEBH?7
b2:neuer	DPHM>d
b2:new	>dUC*M
b2:next	RGa=U7
b2:nicht	EW)_6U
b2:niet	X74T=Y
b2:noch	:Kh>-J
b2:nog	HH=AVW
b2:noi	PV?[5R
b2:non	VACW@O
b2:nos	>A4E?t
b2:not	@@Z0I[
b2:note	KIKNJa
b2:notice	7I?_<g
b2:notre	GKGMIc
b2:nous	CFK]O<
b2:nr	JL?OKd
b2:number	aKGN2T
b2:nur	?JF^;W
b2:nächste	FGaA)[
b2:o	VFMB>O
b2:obra	EJ[J:Q
b2:off	T<JQWN
b2:offer	EH=J?i
b2:office	MH5<S]
b2:offre	KK?KK_
b2:ohne	aE7O@V
b2:old	QEKG;]
b2:on	OK7QL_
b2:one	aOSBJD
b2:only	6JSDWR
b2:ons	9I2YaB
b2:onze	[A<E<Y
b2:op	(TJAQa
b2:open	<GKGU[
b2:opzeggen	EK<i<=
b2:or	ONY<ZF
b2:order	/^HIJS
b2:ordinaria	aGDJj0
b2:ore	;BgA@E
b2:original	@LEMDe
b2:other	PICI7a
b2:out	X57@*a
b2:ouvert	MMFMFa
b2:owe	MF>KC]
b2:paga	tDCHD0
b2:pagabile	jJ:BA7
b2:pagamento	;a<DA_
b2:pagar	U_FEE7
b2:pagare	eJHHEA
b2:pagata	aL=FCI
b2:page	>LENNd
b2:paid	^DVC?H
b2:par	J]0R<P
b2:para	II:AcI
b2:parish	PLGI@^
b2:park	7J?EEn
b2:parvenir	SI@SNN
b2:pas	[@/V;Y
b2:pass	CKbGEE
b2:past	]J;KGU
b2:pay	M<@F=b
b2:payable	DbJLLD
b2:payer	R>BEAX
b2:payment	JX8G@Z
b2:pension	QF>L@]
b2:per	Q_LK3H
b2:period	HEK^<S
b2:periodo	7ABGDs
b2:pick	8I7E^Z
b2:più	SB>aW>
b2:place	5JSHWO
b2:plan	57G7Vb
b2:plazo	jC3A<N
b2:please	_FSS5U
b2:plus	PC^TM?
b2:pm	HJ;^XA
b2:poli	P>>HDe
b2:policy	8?QC@[
b2:polizza	BEUK?V
b2:poll	@MFM<g
b2:por	MW2?<_
b2:post	PH=K>_
b2:pour	UGMEf1
b2:prei	FH9GAh
b2:premium	UGgLK9
b2:prend	<EfHBA
b2:present	FJaLIC
b2:previou	FMELMa
b2:pric	FL6JHj
b2:price	B2RE9_
b2:prochain	U[6?a7
b2:prossima	c8BL<W
b2:prossimo	:8EI@l
b2:prélèvement	4oCJH4
b2:próxima	M)PCaJ
b2:próximo	GZ.B8^
b2:période	HKJLLb
b2:que	O=YBBT
b2:r	S21H7Y
b2:rabi	:?=CaK
b2:ran	DM;NKg
b2:rata	Y8DH@Q
b2:rate	B@CIFd
b2:rd	ND<LG]
b2:reach	cC?IJI
b2:read	GLAL?g
b2:receipt	=LFKN^
b2:receiv	)GJIB}
b2:recibo	7BGHGh
b2:record	?L>MGf
b2:register	a?aM:E
b2:registration	^KfID3
b2:reiseversicherung	DEU?CS
b2:relevé	BDLM>f
b2:remain	LDh>M6
b2:rendu	>HHMKe
b2:renew	76VS@X
b2:renewal	K9VO:Q
b2:rent	fB8KT?
b2:report	HN@LLa
b2:resident	EK_V>?
b2:resta	AJFGHd
b2:reste	>J@b@N
b2:return	;IVITM
b2:ring	YJ@8j7
b2:roof	=MOL=c
b2:rota	=K;K6l
b2:round	GJ@KK^
b2:rs	nDEI<7
b2:run	*BcGYK
b2:runs	W?SE?P
b2:régler	lEAC6C
b2:résiliation	;@9fDH
b2:s	2DpF55
b2:saldare	cMIIF@
b2:saldo	c@GHI?
b2:sale	BC2EXf
b2:sans	TD6S^;
b2:sarà	T;8CSX
b2:saving	Oa>MGI
b2:say	.E/agE
b2:says	WGCJ=W
b2:scadenza	;[kEG.
b2:school	[E6E7]
b2:se	5OY=7a
b2:season	4JSI=g
b2:second	RC?H3]
b2:see	SH:K8X
b2:semestre	5?TLCf
b2:send	^E0B>[
b2:sera	;jCA3P
b2:seront	5CZHXN
b2:service	>;bB*V
b2:set	D:CKDg
b2:settle	pK:C;5
b2:shop	XI>K=a
b2:should	OC6H.b
b2:show	BKBOFf
b2:shut	3KaK=I
b2:si	PJV)OO
b2:sie	SBCBaK
b2:sign	1F-RLk
b2:sind	^I=B;P
b2:slip	ENTEa:
b2:so	KB<G9e
b2:solde	e9@EEI
b2:somme	aHHFEF
b2:son	ADiCE>
b2:sort	gNDKE<
b2:spend	8J[CLQ
b2:spring	eI?KBN
b2:st	f6XI^3
b2:staat	adAK16
b2:stand	IJ]J>S
b2:start	QAaFa9
b2:stata	G?EMGg
b2:statement	9LEMHu
b2:station	?L>FYY
b2:stato	D@DJCf
b2:stay	7HDD<f
b2:still	qEBHB5
b2:stop	=EUa;D
b2:storage	IJ=KDh
b2:street	4I:I[U
b2:student	?KANFe
b2:studio	DELSFa
b2:su	^V;@.M
b2:subscription	>c]AI4
b2:such	TJ9I@^
b2:summer	eJ6Gb:
b2:sunday	WLDK;Y
b2:suo	J]ZK@B
b2:t	7CUZ4R
b2:take	i:8B8M
b2:taken	R[5MDV
b2:tard	aLBDa4
b2:tardar	aKIVA<
b2:tarif	AE=LCf
b2:tarjeta	:dGE?J
b2:tax	RBSG=Q
b2:te	SFR^7J
b2:teilen	O>BFJZ
b2:tell	6H4_a)
b2:tempo	aG4<VK
b2:ten	[;HMZB
b2:tenancy	IL9NLj
b2:term	A@W?KT
b2:termijn	Qd9G?I
b2:termin	lD1FG>
b2:termine	dH7Q_0
b2:test	7ATFRN
b2:text	>K=CSX
b2:than	QK<>a@
b2:that	IEKag6
b2:their	MI;CVZ
b2:them	RJSH;R
b2:then	aG?KYR
b2:these	^AaNM4
b2:they	AJdK<F
b2:this	Y5JMON
b2:thursday	6H7J2r
b2:ticket	CMSN:X
b2:tiene	cJ;Z@M
b2:till	QGXE2H
b2:time	_I>AFN
b2:top	>[[G>J
b2:total	@%?DCk
b2:transfer	HJaNLJ
b2:transferencia	FDDCCa
b2:trial	@HFHJa
b2:trimestre	LH:FaI
b2:trip	FM3NFn
b2:troi	J6ILK^
b2:tu	7d;KZC
b2:turn	;N=G;m
b2:tussen	AGENBh
b2:two	9?e9[G
b2:u	Z5(f5S
b2:ultimo	_=1?5Y
b2:um	qHIC<2
b2:un	YG?8=^
b2:und	R@VU3M
b2:une	AaOJEK
b2:unit	MA0HYX
b2:uns	9DW^DP
b2:until	0HMI3^
b2:up	VBS?.R
b2:us	*CSYCm
b2:use	0FsD1:
b2:used	>IYMLV
b2:uw	"1MIUf
b2:va	NDb:OD
b2:valable	ILkKE6
b2:vale	<J[C2P
b2:valid	=FTCWM
b2:valida	^L[H@6
b2:validity	@HpH@1
b2:valido	;HSC?V
b2:van	)1VC(i
b2:vencimiento	<5kIBA
b2:versement	Q:BIDY
b2:vervaldag	/bPLEP
b2:via	@=DKCm
b2:vigor	=JgIC=
b2:virement	Y@IFGM
b2:visit	=GLJbI
b2:visita	CDTG;_
b2:volgende	c1@GVB
b2:vom	<IYE:U
b2:von	;MWKGP
b2:votre	7ZGT-X
b2:vous	^;+Fn0
b2:válida	@KSCBX
b2:válido	DMCEDc
b2:was	FB;JHm
b2:wasser	HG>LFf
b2:water	VIQH?W
b2:we'll	c6TI7H
b2:week	_=SF]8
b2:wenn	KHMa<K
b2:went	?@8LHk
b2:were	MF7I>b
b2:when	XKDN?W
b2:which	aX3IZH
b2:who	7L?KSd
b2:wie	IHE;VY
b2:wij	7B@@X]
b2:will	HLF?ZU
b2:wind	>K[KCL
b2:winter	GNINGa
b2:wird	3[0C:h
b2:with	@=U?Bd
b2:withdrawal	YD?Fa@
b2:without	aIC=RJ
b2:wordt	;a>HVK
b2:work	BIHIaK
b2:written	;M;^VH
b2:x	DNHOLb
b2:y	HVeYM1
b2:year	;BaC;M
b2:yearly	AEANHj
b2:you	W@EWON
b2:you're	9F:ETg
b2:your	XQ;B4c
b2:zeitraum	?LAMJg
b2:zijn	?F>];Z
b2:zone	@LALFd
b2:zu	dFYGC3
b2:zum	_F:]W@
b2:{x}	VZ>@MO
b2:¤	NI8D?i
b2:à	8P?UWZ
b2:ça	_HUGF>
b2:è	/8%?Uo
b2:échéance	b/bIE:
b2:était	5G<JFn
b2:été	?95TBp
b2:última	@GU<?Y
b2:überweisung	WLHH?T
b:!	MY?=dE
b:#	aKQEDV
b:%	UC[<+Q
b:;	Y^@0]C
b:?	1Y0XU^
b:aa	:FJMDd
b:aan	NI@VOT
b:aangifte	8F9ETa
b:aankomst	?C8IdA
b:aanslag	TD9D<_
b:aanvullende	=?T9BY
b:ab	CT?>Ee
b:abbiamo	@C>F>k
b:abbonamento	A9Q86]
b:abbuchung	cZB=?*
b:abc	;FaJEL
b:abende	7H@F6l
b:abgebucht	>fBHJD
b:abgeholt	DJ:MDm
b:abgelesen	=HDLIm
b:ablauf	L;cA3A
b:able	VL]D9D
b:ablesung	?=7I8p
b:abo	=DrA5C
b:abona	mH:=9I
b:abonado	6E<JJn
b:abonar	eD<ABD
b:abonará	M8=B9b
b:abone	oHKFC2
b:abonnement	GAUQ3Y
b:abono	13r;6Q
b:about	)HI=d^
b:above	^CZ@/I
b:abre	6CRD9a
b:abrechnung	=KALIk
b:abrechnungszeitraum	?J8ICp
b:abri	:L><l7
b:abroad	WJ>EaV
b:abschnitt	EJ9E[X
b:acaba	R9u=0(
b:accept	R;PSc1
b:acces	6Fq>55
b:accesso	MODM6n
b:accident	5F?EDm
b:acconto	;<JJJi
b:accord	<GAAgM
b:account	^S:L>Q
b:accreditata	6?BFAk
b:accreditato	:@AA<q
b:accredito	@9AI;p
b:acct	I^@NIG
b:ach	5HHNIo
b:acheté	GLDMJb
b:acompt	sQDJC+
b:acros	gH<JF>
b:action	9a=J:Y
b:active	@I_GBG
b:activity	@L;KHl
b:actual	9@XB;_
b:acuerdo	@LD@_M
b:ad	IG:aGX
b:add	]G=LSG
b:addebitata	?[<J?Q
b:addebito	+m4?:C
b:added	2Q3H8p
b:addres	1DLAEi
b:adeyemi	>j<GDB
b:adhérent	HLELJa
b:adjust	HNENCb
b:admission	VI:A8c
b:admit	6CbH7M
b:admitt	HJAK?i
b:adult	DGaI;H
b:advance	^A6I?N
b:af	DfdFN(
b:afgesloten	aF0BYD
b:afschrijv	3w<GA.
b:afspraak	BJ?Ap/
b:after	VA]8:N
b:again	L=GBQ]
b:age	?I;I?i
b:agenc	CGAK=h
b:agent	GEABNb
b:agm	LC4B,i
b:agre	VMa@3G
b:agreement	7F^UCQ
b:agua	Z97I@k
b:ah	@FJ@XW
b:ahead	fB1DIL
b:ahorro	2CAF@r
b:aid	.=a@^I
b:airline	@M?JDd
b:alarm	@KF=T_
b:alla	CXa@PD
b:alle	C;I6Cd
b:alleen	;FaTJB
b:allegato	cF5>TD
b:allgemeinen	HL@GCd
b:allo	-AbKZI
b:allotment	RJZI@L
b:allow	NBYE3L
b:allowance	;KFLMh
b:almacén	CFCNEd
b:almansa	aILLL@
b:along	TGEK9Z
b:already	?I=OLj
b:als	lTTQ>2
b:also	PKOQa>
b:alta	;AAKDi
b:alter	BIKMJa
b:altri	SZaD7D
b:amend	IM?NJe
b:amende	mKDNN5
b:amount	dC7E:O
b:an	EI=FYa
b:anche	5@A[Kb
b:ancora	H=[0UM
b:and	QLaD^?
b:ander	6WFSMV
b:anderen	<f6B=P
b:anfrage	LNFNGb
b:angebot	EK=HGc
b:anmeldung	9G1>lG
b:anneli	8B>J<s
b:anni	EGlJY4
b:anno	9QSbQ@
b:annual	I9K;_P
b:annuale	DB@ZC]
b:annuel	>VeIA;
b:annuelle	9PL;L[
b:annulée	DLCFId
b:année	7<V>ZO
b:another	S:aMNA
b:anreise	:D:JcD
b:ans	0?^=VH
b:answer	<F4<Am
b:ante	a3JXd,
b:anterior	:BMJFg
b:antigüedad	;I=B]V
b:antiviru	EMaKCI
b:antrag	;E^6[F
b:anträge	@I<EdC
b:anual	DLi9K=
b:anualidad	DWaRA;
b:anulada	>A66?q
b:any	M;6McR
b:anyone	NK@>dJ
b:anyth	gCJ>Z3
b:anzahlung	[C?D6T
b:apertura	@K?HXY
b:apk	58RE;a
b:app	O>A^[;
b:appeal	B=36qB
b:appear	DJ8KSZ
b:appel	[E;[;E
b:appli	RDYF?M
b:applicable	IG@NLe
b:applicant	8MALBi
b:application	PE)=Ra
b:apply	?G.A^^
b:appointment	1BHFXR
b:approv	I=IBSa
b:approval	?JcL?C
b:approvato	GLINCd
b:apr	dB8E8D
b:apre	GB<>8n
b:aprè	6;e]2@
b:apt	=O>NJl
b:are	^>LGRH
b:area	LMHOGb
b:arequipa	@E>KDm
b:around	>8GC*r
b:arrangement	[EVH=J
b:arrear	995@9r
b:arriendo	EKgJGB
b:arriv	R?+@)v
b:arriva	CA]=5a
b:arrival	1<,Dk>
b:arrive	O5[:6Z
b:arrivera	<=VGBa
b:arrivée	AE9IcC
b:art	=<C<^Z
b:as	MKaD>N
b:ascensor	aDJE;P
b:ask	O@I7cD
b:asked	O==M+c
b:asking	>J=@9j
b:asks	^H:ZBF
b:assess	6E>LEo
b:assessment	ME-9_W
b:association	:KDK]R
b:assurance	I>RW=S
b:at	]BG@UP
b:atención	>@AKFk
b:attend	G>*A]Z
b:attendiamo	gAIIJ8
b:attendu	jDEF[2
b:attestation	>DPLGa
b:attiva	GI]<>T
b:attorney	MMcKIA
b:auction	2I;L:v
b:auf	8;]SGS
b:aufnahme	LMBOLc
b:auftrag	FMP=>b
b:aunt	ZN;NLX
b:aura	Aa=IQI
b:aus	(=aN4c
b:ausgabe	;:PJ?^
b:ausgeführt	BI<MGh
b:ausgestellt	BH<K>t
b:ausgleich	gLIE<F
b:aussi	ABZH<a
b:australia	CMNL=d
b:austritt	;GBa=X
b:auswei	AJaGU?
b:auszahlung	"3/C8~
b:auszug	KKBHIb
b:author	GKAM5n
b:authority	YN^LP>
b:auto	UTJi87
b:autolettura	BJ8Kh>
b:automatic	0g4EAO
b:automatically	BR?TCa
b:automatico	FU:VDW
b:automática	F;9GGh
b:autopay	*oFC><
b:autumn	J=U]5P
b:aux	ANL9B_
b:available	R<QA=U
b:avant	V.N]V=
b:avec	k=E=Z8
b:avenue	INJOCe
b:avez	U9FNUL
b:avis	59:X=j
b:avise	7L=Dj7
b:aviso	F9&h1^
b:avoid	QH:a5U
b:avoir	<IIMLg
b:avon	AE;G>n
b:avviso	9^7E@R
b:avíseno	7L:gP;
b:award	HBME-]
b:away	E6S=>a
b:año	>HTd;B
b:años	DEiDD>
b:b	@5d;RI
b:baby	>@/FDq
b:back	4AL=iU
b:badge	7=o?>C
b:bag	:JeFV=
b:bail	0A[Q9O
b:baja	%;Ut";
b:balance	SFXG8S
b:ballot	*I0FiK
b:banco	LeGC;B
b:bancomat	BJLNNa
b:band	aM?MFP
b:bank	Pa.;IU
b:banque	LL;IB_
b:bar	UF0BN^
b:barca	?BcU6=
b:barcode	0L>NDq
b:basta	f3Qk,*
b:bath	=LaL@T
b:bay	=H>XZV
b:beach	BIUL?]
b:bear	^K:MZC
b:beat	?G;LBn
b:because	V>XF;K
b:becom	aIMMKK
b:bedingungen	IJ>ZC_
b:bedrag	[B4=7]
b:bee	NL>Kd>
b:before	V=NHQM
b:befristet	<ER>6X
b:began	4D1G>y
b:begin	??KCRZ
b:beginnen	]XEIX<
b:beginnt	CIAK@g
b:begint	C@>FfC
b:begleichen	tFJAI1
b:begun	XHYI@F
b:behandel	GHGNHc
b:behandlung	9J>MGq
b:behind	KAZ@VJ
b:bei	[ZT4U9
b:beim	PZ8AGU
b:being	R9MO)Y
b:beitrag	GP;E;a
b:beitragsrechnung	5>=F<p
b:bekommen	JD>?VW
b:bel	>M>ZJU
b:bell	^H:H8P
b:bellinzona	UI;KDZ
b:below	:[6aWL
b:benefit	N;cF9J
b:bent	6^4>WR
b:bereit	>ELE>d
b:berth	nDDV?;
b:bescheid	YA-<aU
b:besprochen	E<[E[H
b:besteld	BD<L<o
b:bestell	FCEJDd
b:bestellen	<G98aX
b:bestellt	JB<I;c
b:bestätigen	@HZDOO
b:betaal	tG@=31
b:betaald	T6T85S
b:betaaldatum	LR?@CS
b:betaalt	he6?6.
b:betaaltermijn	jC:JL;
b:betal	Oca>.:
b:betalen	Y5R=HL
b:betrag	Ok874H
b:betreff	=G@ICf
b:betriebsferien	FM<JBf
b:between	?F8IQl
b:beurt	7=<H]K
b:beyond	6F^E4O
b:bezahlt	08IGAs
b:bezwaar	1J;<fM
b:biblioteca	CK>G@i
b:bicycle	:KHI[V
b:bien	_<4A8Z
b:bijdrage	^>@IFH
b:bike	@AYEcA
b:bill	dD=H6V
b:bin	6BSGPT
b:binnen	h:Q<9>
b:bins	<A3J?q
b:birch	BMHONc
b:bird	2C6KZk
b:birth	JMENKi
b:birthday	OKOK@V
b:bis	K8RRUM
b:biscuit's	9G9KAm
b:bisher	LL9KJh
b:bit	b:aLF8
b:bitte	a??Sf)
b:bitten	ZFA=]3
b:bizum	pJE=;3
b:bleiben	7Fa?0Y
b:bleibt	;HKAEa
b:blijft	QQa>/H
b:bloccato	@R6G?h
b:block	+EaGVK
b:blood	8C5C_Q
b:blue	?GYBQP
b:board	D>/BeV
b:boiler	C9KAP[
b:bollo	49f@>Z
b:bolzano	>E?LFg
b:bon	5DY8eB
b:bond	H7ZJ:T
b:bonifico	b(583Q
b:bonu	;FJCZZ
b:book	U>@?La
b:booking	?M>LUT
b:booster	1>5FpA
b:borgo	GJCJBc
b:born	DI?JEp
b:borrow	ZH_A@?
b:both	sE?EN5
b:bottl	>K=HR^
b:bought	J>;F:h
b:bowl	NKVE8Y
b:boxe	4D>HaW
b:boîte	XX1D<a
b:branch	?D/FZj
b:brauchen	R<P_W/
b:break	DAPRk8
b:breakdown	5FaJKM
b:breakfast	VJ8LMT
b:bremen	DMGNEd
b:brest	JKAMFc
b:bridge	9FHI=c
b:brief	1?MMOc
b:bring	o<"9BM
b:broadband	BUMI7^
b:broker	[<>FbA
b:brought	OD=JYT
b:buchen	_l@BA"
b:budget	@JBNFo
b:build	TBQG:P
b:builder	MM/D=k
b:bulletin	TB9HHZ
b:bureau	eI@E:J
b:bureaux	FK>VAa
b:burgo	FM<=Ei
b:burn	IMHN?f
b:bus	L7E;Ma
b:buse	AJFI=d
b:busines	VAPB;Q
b:but	cEK1GM
b:buy	4G/C=u
b:buyer	YD7JaF
b:by	[E>JaK
b:c	QGJ6EZ
b:c'est	bY_^6,
b:c'è	<H>C;i
b:cabinet	N^GJY:
b:caduca	06o@:@
b:caducidad	<<jGB>
b:café	UI>G?X
b:caisse	=g6KCG
b:caja	VT3;7]
b:cake	QI8L:d
b:caldaia	DNcBJP
b:calendar	dA0BSE
b:calendrier	=FBI?l
b:call	eDMOAD
b:calle	AFPH>a
b:cambia	=TFXDV
b:came	H@2H7r
b:camera	DMBN<j
b:camp	0@*AhI
b:can	Q=GHPX
b:can't	8;c-ZN
b:canada	I>a;7R
b:cancel	.@AiZ=
b:cancelar	dGBFV5
b:cancele	GM?aGD
b:cancell	H;OT>Z
b:cancellation	IB0bSK
b:cannot	aL^J6A
b:canone	Hf/A1O
b:cantidad	bBFJCI
b:cantine	[E9@;T
b:capital	4S8HEc
b:car	;:aKGQ
b:card	CK]D?Z
b:care	CCe<LK
b:carga	7k;GB?
b:cargará	YU@F?@
b:cargo	E_,WPG
b:carnaval	KKINCa
b:carnevale	FI:JTW
b:carol	ALFG>e
b:carri	ER:8Xb
b:carry	PFIg2F
b:cars	CK6KaJ
b:carta	&pS>&F
b:carte	TKO1FX
b:cas	DKT<_Q
b:casa	3DE:gR
b:case	I7=dDS
b:cash	q;;@"C
b:cashier	]L>L8W
b:caso	@ZN:6[
b:castle	BL[J?M
b:ce	VPXNJ?
b:ceas	=DtE?.
b:cease	3BxH9*
b:celle	BIaJGG
b:cemetery	GIEIAa
b:central	=JXVa=
b:centrale	BC_@3Q
b:centre	FJE<R_
b:centro	;BPCPW
b:ceremony	=K@MWU
b:cerrada	?I@J@m
b:cerrado	;D8D;q
b:cerramo	_E>MBK
b:certificate	*Bb=KR
b:certificato	;GXH6Y
b:certify	;JTLG_
b:cesserà	=AXD:R
b:cette	S9KQ7X
b:chacun	AhFIF9
b:chair	OC9ISS
b:chang	@:=9e]
b:change	"8G0wB
b:chaque	7Q7?a_
b:charg	Je"R6V
b:charge	cQ8GJJ
b:chat	<E?Daa
b:che	Cd9MMP
b:check	PDO:FW
b:chequ	Le>FDA
b:cheque	iL09AJ
b:chez	/;GH]T
b:chf	p,6<8J
b:chi	@;JO?b
b:chiediamo	gKADM4
b:child	aA8SFJ
b:childcare	DMeNE?
b:chimney	:KC??k
b:chiude	@>iE<=
b:chiusa	8J5F9v
b:chiuso	?H8F;s
b:chiusura	AG9J<p
b:choir	KG^H<O
b:choose	)CS;l:
b:christma	NY.A)_
b:church	OC:I>[
b:chèque	jQ=:4C
b:ci	IJ6HbM
b:cierra	28c=.V
b:cinco	9?eD?E
b:cita	5<=CRa
b:city	OF9L8h
b:claim	8L";ag
b:clas	<9Y:LT
b:class	aI7I:W
b:classe	?H>MaS
b:clean	BBIJ7g
b:clear	q;>;>B
b:clearance	8HJH@a
b:clerk	[J?D/^
b:client	YA(Z2R
b:clinic	0EDEbQ
b:clock	IL8J^O
b:clos	V<NACZ
b:close	F6Wi[6
b:cloud	=AiC5A
b:club	?9aR7X
b:clubhouse	SK=L_J
b:co	U>PFXH
b:coach	RB5AM[
b:cobertura	J9iA<D
b:cobro	WWBD?D
b:coche	:BGLJg
b:code	;<O5QZ
b:codice	BEMHDa
b:colin	EH:I2k
b:collect	Kp"@[9
b:collecte	=HBM4s
b:collection	[T8C1P
b:college	_G]K=<
b:colonia	:C4I;s
b:com	N>W;PL
b:come	WVR<AL
b:coming	M=CC>a
b:comme	:VHDaZ
b:commenc	0AUF>[
b:commence	8G6FWa
b:commencement	CG>K7s
b:comment	5H1?rC
b:commission	9C@HAj
b:committee	PF79XS
b:communication	]IBH?O
b:community	8IEI[U
b:como	P[=a.K
b:company	?_7E4c
b:complaint	MI;I9f
b:complet	.AaH4Y
b:complete	TJ:>aI
b:completion	XB6G?V
b:compra	8@V?<^
b:compte	Na&UKC
b:compter	9<OF<m
b:compteur	DF>AaR
b:comune	<>4D3s
b:con	N;YQIL
b:concedida	6COLGg
b:concepto	CEMLKd
b:concert	?@8FCj
b:concessione	:DoD27
b:concierto	JHGKaB
b:conclud	9FuE>/
b:conclude	AGiJC:
b:concluye	F>oFD0
b:condition	B?Y>KS
b:condizioni	IZ8GKa
b:confermiamo	JFaI^;
b:conferr	@K<M@k
b:confidential	CI:JBk
b:confirm	DD(Eaa
b:confirmamo	DDVIaD
b:confirmation	=D?E<j
b:congé	)BjO0K
b:consegna	DH?HOZ
b:consegnato	:FWJ<a
b:consent	7K[@_J
b:constaté	aDHK@I
b:consultation	JH6I9i
b:consumi	AJBNJk
b:contact	ELZSa>
b:content	0CMHRa
b:contest	aO?JEa
b:continue	VGXPV1
b:conto	%f670Y
b:contract	8BcI?R
b:contractor	8M;A7j
b:contrario	DZNE7V
b:contrat	O<aC3Q
b:contrato	P8eGCC
b:contratto	9;]JHQ
b:contre	:[jA53
b:contributie	U<EFFa
b:contribution	aA/D7V
b:contributo	?HIMFg
b:controllo	A77=^P
b:contrôle	3Bc:WB
b:copertura	>=hQ-C
b:copi	GH0BeQ
b:copia	BG?JW_
b:copie	>IJE]P
b:copper	^KVLa4
b:copy	3CLAX[
b:corn	>MINEg
b:corner	[GPJ@L
b:cornwall	HOJNJa
b:corporation	[C8H=O
b:correction	-J<Fl@
b:corrente	E]cGE9
b:correo	OI3fFO
b:corso	Q6i7"C
b:corte	ND;H8i
b:cosa	[aWAW*
b:cost	bN+DNJ
b:costo	=XWF:Q
b:cotisation	F^3A>]
b:could	m@%<CN
b:council	0@LB+w
b:count	a>2BOQ
b:counter	b;B@V?
b:country	DMbJC?
b:county	TFLJ:V
b:coupon	Z?'EBo
b:coupure	QKCG<b
b:coupée	=G>LAn
b:cour	4>d>QK
b:courier	6F=J:o
b:courrier	5A>h9X
b:cours	7HOIZU
b:course	/@@DOm
b:court	K9W;VP
b:couverture	?AeF=A
b:cover	I>cA?K
b:coverage	=>f=R@
b:crat	<J4aYD
b:credit	G4VGC]
b:credito	HaDD=S
b:cros	<KSLFY
b:cross	AJDMCh
b:crouch	JLENJa
b:crown	.EUHaD
b:crédit	EEKLHc
b:crédito	<^7J_F
b:cs	BMDMJg
b:cubierta	;FfB<B
b:cuenta	Qo%4O?
b:cumple	IFhDH>
b:cuota	bcG?9<
b:current	C<bBLI
b:curso	1CaEYD
b:cut	i?)@OK
b:cycle	<;;HGm
b:d	?;YB3X
b:d'assurance	FCeICB
b:d'auto	:L><l7
b:d'effet	FJ:LFl
b:d'envoi	>LDKAh
b:d'expiration	>FTJGR
b:d'hiver	BJGK>e
b:d'ici	f-AZO7
b:d'identité	FI_JZ4
b:d'inverno	=DKJbD
b:da	OON@XL
b:daarom	aDZG=I
b:dafür	:J3WWX
b:dag	0VTWEL
b:dagen	^GbG@3
b:dagteken	BG?KCo
b:dai	8c5D]=
b:dal	9SBTDa
b:dall	GJBF@e
b:dalla	Fa.C6V
b:dalle	@FTSDS
b:damage	UE@J^L
b:dan	5:W]SE
b:danach	B[UQ=H
b:dance	AHBICf
b:dankend	D>HLKa
b:dann	GO;a]=
b:dans	b=ZL0H
b:darauf	DLEdAH
b:darin	<MBGGf
b:das	JS_R8K
b:dass	FD5?aR
b:dat	LZOc2I
b:data	DdC@.U
b:dated	KF?G?m
b:datum	F5@M]U
b:dauert	CJfD@G
b:daughter	MF:KAd
b:days	bEQ>7H
b:dd	ZB<K>]
b:dead	0GcL9I
b:deadline	Q2(Nl;
b:deal	8<W@5a
b:dear	QDT<FR
b:debe	b:QQ,F
b:debit	X|*>9+
b:debito	b<:K@J
b:debt	dG:IDF
b:dec	AKGN@h
b:december	BDDLGe
b:decide	BL7@8k
b:decir	?INX9U
b:decision	/I=@Lk
b:declan	UHG@KX
b:declaration	:EPEcK
b:decorrenza	7=b@0K
b:deduct	Ng=KDE
b:deductible	ALCNMe
b:deduction	e92B2G
b:deed	3G@@Fj
b:degree	>K7F^]
b:dei	UA3>Ga
b:dein	>IPD:a
b:deine	>FF6@h
b:deinen	:R:DCe
b:del	B>RHQ^
b:delinquent	k<0FAA
b:deliver	:C1DRa
b:deliveri	?K<K?k
b:delivery	H<QB;]
b:della	EUOW;W
b:delle	R;:AcF
b:dem	NLO8?_
b:demand	aE:G:R
b:demande	GH9A[T
b:demandé	BIGGEb
b:den	HVY?WC
b:denise	ZLE@[I
b:dental	9HWF0a
b:depart	=K<LbD
b:department	<I6FPf
b:departure	:F9LP_
b:deposit	b<8B5W
b:depot	MM<KOa
b:depui	KA-V1q
b:depósito	58eI@P
b:der	SPC?WN
b:dernier	:4LYFa
b:dernière	T8]G9J
b:derrama	ia5GA(
b:derzeit	KEfFGE
b:des	M5EDaR
b:description	;CJLLn
b:descuento	9UAD?c
b:desde	EJ7U4m
b:deshalb	[KaB:=
b:desidera	;J[JRL
b:desk	aCS[F@
b:detail	G<[B_F
b:detalle	8GA@aP
b:deux	T8eQD?
b:deuxième	Ya<J@@
b:deve	^DT_(D
b:development	?M[KDQ
b:devez	kHFEH9
b:devi	?H8HTj
b:devolución	SB9E^H
b:devolveremo	2BHG<p
b:devuelto	.0BKI}
b:deze	_>ARSH
b:dica	4FJZQC
b:dicembre	T>DFGX
b:dicht	EJ4E5s
b:diciembre	LK6B=_
b:did	/K2JBx
b:die	DLIDMa
b:died	FLGMEa
b:dienst	FKEMDg
b:dienstag	7?5?k<
b:dies	D<l[>6
b:diesen	FE;8Z[
b:diesmal	<ZDZIF
b:difference	T^>I9G
b:digital	FHDNIa
b:dinero	cA?>7K
b:dinner	BB:EVX
b:dinsdag	LE6AhB
b:dir	<IALHh
b:direct	"d(>Ne
b:director	aLGHa=
b:disappear	6;aI[<
b:disc	HKaNIA
b:discharg	XH4G:c
b:discharge	WG1HHU
b:disclosure	CKAJHf
b:disconnect	.@bKHN
b:discount	^<I=5O
b:disdetta	7?;r;C
b:dishwasher	>K>L@i
b:disregard	0KIKEq
b:district	<H9B0p
b:dit	bKXTH5
b:dite	<K4NTe
b:dividend	,JGKCo
b:do	eTSTQ.
b:dob	:E5I=~
b:doc	>MJNMf
b:document	8G@G_T
b:documento	8DVC6a
b:doe	6D5bWF
b:doen	L84B]Q
b:does	bJGNDH
b:doet	3FIWRX
b:dollar	_B>C,V
b:dolor	IMaNMC
b:dom	EF?J@f
b:domain	2De>>N
b:domiciliation	U^<KAC
b:domicilio	7>;=lF
b:domiciliër	0h4A8J
b:don	aG<HBW
b:don't	1@J]La
b:donation	2E?I:q
b:donderdag	F<:EaI
b:done	7<M>Ng
b:door	MQ>T"]
b:dopo	B@2EaW
b:dos	lQ-<HE
b:dose	&90DeX
b:dossier	/H9I=x
b:double	.D2CcX
b:down	V;W=PG
b:dr	<=9CTa
b:draft	^X5BSD
b:draw	O:FGJ]
b:drawn	g=:MBD
b:drei	L@aLYE
b:drie	]AeLF7
b:driv	4HPBaN
b:drive	7EXBJU
b:driver	@JBIZZ
b:driver's	IM?AR[
b:droit	:B^T<I
b:drop	_0K5[A
b:dt	a87G4S
b:du	AIBJ@q
b:due	Y>IBaB
b:dues	QZ7E-R
b:dura	@JiA>D
b:durante	LJGMCc
b:durata	:Cw:02
b:durée	GHJF?a
b:dus	[aTO[0
b:duty	[F=C>S
b:dès	=@UD1b
b:débit	Ba2CUO
b:débito	;q8C?6
b:débité	9lDJI6
b:début	>NAE:e
b:décembre	;D<Ii?
b:décompte	JLGMLb
b:défaut	]JFW?I
b:délai	]:ZX7<
b:délivrée	GF@MDd
b:départ	DI2KTf
b:dépense	IJEMLa
b:déposer	dD7?Y?
b:déposé	@a=L=V
b:dépôt	JD@NDj
b:días	J;aQ6G
b:dû	RY<DTE
b:dürfen	fE?Da0
b:e	_EV;LC
b:each	Y_*CUD
b:earlier	8K_@QS
b:earliest	EF3CX]
b:early	0B:CDx
b:earn	/D]E9Q
b:east	ZNGN<T
b:easter	*IVAY]
b:eat	CK=I:g
b:ecco	JHBNJg
b:edition	?IGMEi
b:ee	:IBD8l
b:een	"FR^EX
b:eerst	;e>C9Q
b:eerste	SaF<PB
b:efecto	=;N<3g
b:effect	:A_?2R
b:effective	L>GC<a
b:eft	YF?J6U
b:egger	DH=MIg
b:eight	CHKG;k
b:ein	@LKd4R
b:eindafreken	BE>MEi
b:einddatum	8;{A8'
b:einde	;@wR;)
b:eindigt	J5T=8U
b:eine	e<JE.L
b:einen	ZQTR7H
b:einer	_>WS@/
b:eingang	Z@<R>S
b:einlösbar	:B_?5P
b:einschließlich	U@GaP7
b:eintritt	HJAMGg
b:election	6HPJ7a
b:electric	ZIIL;[
b:electrical	FKQM@a
b:electricity	1@bALN
b:elle	ETMG2a
b:elterncafé	EKGLbB
b:em	.>XC?_
b:email	6DR]XJ
b:embassy	VLAH:a
b:emessa	DGFJ>k
b:emisión	:F=JAu
b:emissione	=?6J:q
b:emitida	?DDLEi
b:emitido	:C:K>q
b:empiezan	GG@IPY
b:employee	FOLNMa
b:employer	&H8@@}
b:employment	AHTI@X
b:empti	]F;D[B
b:empty	MDO=DX
b:encaissé	8KLONi
b:encargo	C:]JBJ
b:enclos	IJ.EaT
b:end	Q>RW3S
b:ende	C4QA0X
b:ended	9A8>9v
b:endet	@2]ZM@
b:ending	HMk?;E
b:ends	26uA2C
b:energy	c?>A7Q
b:enero	PgBF=C
b:engineer	+?7FhO
b:enjoy	1EaE3c
b:enrol	IL:CYV
b:enter	9HNFTZ
b:entgelt	?FAHHh
b:entitl	.D_JAS
b:entrada	<B5^WK
b:entre	P/0BPb
b:entrega	9:0WcI
b:entregado	EHDNAh
b:entretien	:CL?dC
b:entri	bHHBa+
b:entrichten	kJAHD5
b:entro	d3C_a.
b:envelop	SJ:K9_
b:envelope	lG=FB=
b:envoyé	?H@I?k
b:er	ZH?HLR
b:era	.74C:|
b:erfolgt	:VFJHb
b:erhalten	';SDAo
b:erinnerung	DGHHGa
b:erlischt	?Fh_A.
b:erste	La*@2_
b:ersten	gDEG<<
b:erstmal	7bf2D8
b:erwarten	o?AHZ+
b:es	S<OYVD
b:esce	DD=J<m
b:escrito	DF3aUO
b:ese	[CAX=O
b:eseguito	7:0CSa
b:espace	@CO_<E
b:essensgeld	@[IHFN
b:est	M8QBMX
b:esta	YAS;4Q
b:estar	OG4DZT
b:estará	CHBH>j
b:estate	LIAJ;Z
b:este	EA=WcG
b:estimat	5ABFV^
b:estimate	/H-H<|
b:estratto	FERBCa
b:está	JBf/JN
b:et	;XP2eE
b:eu	DILKDa
b:eur	oS"?*D
b:euro	g]*A:K
b:even	WSRY<H
b:every	T8;<O[
b:everybody	KIXF:Z
b:everyone	MJ7G8h
b:everyth	SJ;D9e
b:evitar	ZK=aD8
b:ex	1H8D=r
b:exam	J?/CaL
b:examen	;D<CVW
b:examination	OB.GcR
b:example	.>j]2?
b:exces	gC;IBC
b:exchang	=G6KCp
b:exchange	4C6I9u
b:execut	DL@KFe
b:exemption	<DiLF=
b:exercis	5K5IBs
b:exhibit	?L>LFf
b:exhibition	=L1J>s
b:exigible	oP9F>2
b:exp	)1u;/8
b:expect	S9;61d
b:expedición	IMFNFe
b:expir	88b@7R
b:expiration	+7[A6R
b:expire	;3e@X>
b:expiry	"<pB;C
b:exposition	GN9JDg
b:extend	YEW6?K
b:extra	K8NEWV
b:extrait	@H?LAp
b:eye	BI2M[a
b:eén	YBTW9F
b:f	P:S@aG
b:fa	^W>C7K
b:facciamo	IG?J@g
b:factura	OT17gE
b:facturación	BM<H]R
b:facturado	HIHMKd
b:facture	MP>GNa
b:facturée	MNENLb
b:factuur	S:TFDW
b:factuurdatum	DEEKHj
b:fahren	HO=MTb
b:fail	1ESHDo
b:fair	LE3KU^
b:faire	_Z5TO-
b:fait	7=P=-j
b:fakturadatum	;H@JCm
b:fall	g7QV4;
b:famiglia	;GDLGj
b:famille	GKUC>U
b:family	CAUI=a
b:far	8IjF?G
b:farm	@GFGOc
b:fase	DKBMEl
b:fast	;L;L[V
b:fattura	GaND=J
b:fatture	RM=J]H
b:fatura	-DEJCt
b:faut	gKAHH9
b:favore	<?@<^]
b:februari	Wd>JG9
b:february	eFZH=9
b:fecha	IH=JYR
b:fed	>LGNKf
b:fee	gT6?=I
b:fees	y:=?(8
b:fell	;FFJ<i
b:fence	6C:E8m
b:ferien	9IXG<T
b:ferme	[F<HAV
b:fermeture	GJ>XB^
b:fermo	BLaC=M
b:fermé	GHLJ@b
b:fermée	EH=LBl
b:ferry	SI8A:g
b:fertig	DI@NFf
b:fest	d@VG:B
b:fetch	EDWFg=
b:feuille	ZA;G[E
b:fibra	9C^KER
b:fibre	QA9K@c
b:field	5FPFTT
b:fiesta	GMANEh
b:file	4aC;aQ
b:filed	7KGG_Q
b:filing	GH1Hi;
b:fill	M?8HaL
b:fin	O3VSHH
b:final	hAM=CB
b:finale	DI?L6p
b:finaliza	BGiHH9
b:financial	<LTMKY
b:find	@Ga:Da
b:fine	g=I;HB
b:finisce	=Sr?3/
b:finish	;9o<"L
b:finit	B@q><0
b:fino	P7RTHL
b:fire	:IhJ6D
b:firm	RFHI:V
b:firma	c7CRCD
b:firmado	XDF?ZK
b:first	ZW3?>V
b:fiscal	BL@NJh
b:fish	VJfAI@
b:fissata	@AFDbJ
b:fit	WKaG;B
b:fitnes	EMBMGa
b:fitt	NA1E2m
b:fitter	QI;L@a
b:five	]G@A[A
b:fix	]FdE87
b:fixed	6Qo=H=
b:flat	:BS=YU
b:flight	:G3J1~
b:floor	9J1J=r
b:flower	@M>LdU
b:flu	;M8JaT
b:fly	3BU?[S
b:flying	[D;J<S
b:fois	MaNCUC
b:follow	PR&@K[
b:fond	^E@D>M
b:food	4EIIMk
b:force	2BdA2K
b:forderung	@ILONb
b:forfait	6ETLGd
b:forget	4HTK6k
b:form	?JFOaH
b:formule	C?PX8X
b:fortnight	W_8KFE
b:forward	KE<CbH
b:found	_?3[;H
b:four	V?W>;R
b:fr	F](>cD
b:fra	DHEL=g
b:fraccionado	faNNN3
b:frai	@A5NaS
b:fram	8F^H<J
b:frame	DIsFA/
b:frau	9AEEKi
b:free	5>X5F_
b:freiburg	EKAMFd
b:freitag	YC:aW?
b:fri	W:*H]E
b:friday	U8YNNE
b:friend	7FeE8M
b:frist	U=DJFV
b:front	_HFR:V
b:frost	[C7J;V
b:frühesten	>aO>9O
b:fue	789D@t
b:fuel	KIOL>X
b:full	c/LQAM
b:fund	Y:X9"S
b:funeral	BF?H4j
b:further	P<OBKT
b:fv	;GbKGC
b:fällig	Yaa<B0
b:fälligkeit	[HR<*I
b:fälligkeiten	kAHKF>
b:fälligkeitstag	S??H@U
b:fête	YLML?[
b:fünf	GKaIFD
b:g	:D[E;U
b:gaat	@i:8*R
b:garage	X@QS9I
b:garanti	4Q[3<T
b:garantie	9=n<6;
b:garantito	?K_HAH
b:garantía	<CbF9G
b:garanzia	7@d?>I
b:garden	7=@</p
b:gas	9BJD[X
b:gasto	V>7?]L
b:gate	G?aC%Y
b:gave	BE_D1T
b:gaz	EOKOLa
b:gb	E@lJ98
b:geb	BD<LDu
b:geben	CGaYJ3
b:geboren	FHCJFi
b:gebühr	PS7F?V
b:gebühren	V:IGIO
b:gedaan	ABWK8Y
b:geen	W7ZEWD
b:geht	PJgQ%B
b:gekauft	AF;K@j
b:geld	eX2#<P
b:geldig	@DS<8Y
b:geldt	5FO<UR
b:geleverd	[D@K?P
b:geliefert	;G;KCq
b:gelieve	]HGAW0
b:gemeente	K?9E.m
b:general	:IHKg?
b:generat	AJCE=j
b:gennaio	_=AKCJ
b:gentile	EFOKAa
b:geplaatst	DG<C@l
b:geschlossen	<GhB2@
b:geschrieben	<IALHh
b:gesendet	IH=G<j
b:gesloten	CFGG3p
b:gesperrt	DL@KBh
b:gestione	GK9]>W
b:get	V;I2LU
b:gets	sFO;K4
b:gett	;A<M^R
b:gewohnt	>gLMI;
b:gezahlt	:IXGI[
b:gibt	TG3@XU
b:gift	AZ.@.f
b:gilt	P=j.)G
b:ging	;<>K?m
b:giorni	X8N66T
b:giorno	[HR;QC
b:giovedì	S?8P]D
b:gita	4D2@a[
b:give	a>KaQ8
b:given	]@?R"Y
b:giving	:HVX5V
b:già	V:4A0b
b:gli	bF:G7S
b:gmbh	?MBNKg
b:go	Q_N>8P
b:goed	DFN:9e
b:goes	Id?<%Y
b:going	T:KG;X
b:gold	BAFG?d
b:gone	'Ad>0R
b:good	H:cGAH
b:goodbye	3GbKAN
b:got	N9a;ZF
b:graag	g?K4['
b:grace	sD.a6.
b:grand	IMIN?c
b:grande	AE@MWU
b:grant	:8b>+W
b:grateful	mLIK@2
b:grati	*<?/Iu
b:gratuita	5@27Yd
b:gratuite	5I26XZ
b:grave	eN[ON8
b:green	7IVFYL
b:gribouille	@FHJ^W
b:gros	1H4JAt
b:ground	a]6I8G
b:group	9JJH>d
b:grundabgabenbescheid	aHFMKE
b:grundsteuer	e=>HBE
b:gst	8W8Z=a
b:guarante	3EiD:=
b:guarantee	;FcHAF
b:guest	6JRF8a
b:guthaben	4DZEB]
b:gutschrift	<AEMEk
b:gym	5ZiJD?
b:générale	>E=CSU
b:gültig	@DWA8X
b:h	YB^3DL
b:ha	X6OK7Z
b:habe	GJ<HJc
b:haben	Q7GLFW
b:habitation	AIgEBB
b:hacerlo	>F^a=C
b:had	+T.NFx
b:haftpflichtversicherung	1MLNMo
b:hai	_K:KHT
b:half	pL0FQ?
b:hamburg	GK<L:n
b:hamper	6^@MDa
b:hand	O:BQWR
b:hanno	.JZB3^
b:happen	la7F@3
b:harbour	P7WU.U
b:hard	9L:d=T
b:harold	DKCLCd
b:hasn't	jH4U1D
b:hasta	T,YZHC
b:hat	-KX56l
b:have	O?MRaG
b:haven't	EAb[J<
b:having	SK>CaE
b:he	X@%6_J
b:he'll	MGaJ2T
b:he's	fF?IPB
b:head	TDAD8_
b:health	+YB;iO
b:hear	I=9SZS
b:heard	RJTE<R
b:heat	VCaC3D
b:hebben	:TZ5:[
b:hebt	>>4A[Y
b:hecho	7DDJCl
b:hedge	8J9?Zb
b:heeft	08W>5]
b:held	[<%DC^
b:hello	.DaD=P
b:help	f>FF;C
b:hem	=@AG5m
b:hemo	@HFMJe
b:her	P:17Em
b:here	XB[=II
b:hereby	GJaE9J
b:herinner	:>BK=m
b:herr	?G?HgA
b:het	[LWE>N
b:heuer	[B^D=B
b:hey	?LNI^H
b:hi	V4SAQM
b:hier	aH6]8N
b:hiermit	aIR=TJ
b:hierover	BBBJCf
b:high	KMHLAa
b:hij	=Q<F6j
b:hill	7J=LDn
b:him	EA<>U]
b:hire	Z9d@3=
b:his	J;I8RX
b:history	4>>J[]
b:ho	8I^DVJ
b:hoeft	6X>;Qb
b:hoekstra	;IJNLj
b:hof	AIX@>X
b:hogar	<EGLLd
b:hoja	GM;EX^
b:hold	PNh7O<
b:holiday	UAKD0V
b:home	??=DYd
b:honour	MGaD;E
b:hope	QI:I5_
b:hospice	JF>H_H
b:hospital	a?aD.?
b:hospitalisation	LNEONa
b:host	>?_H7M
b:hot	?FUE?V
b:hotel	^8-ETL
b:hour	5G7FGx
b:house	QAa@5I
b:how	<aSLYF
b:hp	KL=LMd
b:hrs	8E^IaD
b:huidige	EGa@;M
b:hurry	VFDG>a
b:huur	KPLC9Z
b:hygienist	BH>LXN
b:höhe	WZ?IEK
b:i	LIP@>^
b:i'd	xJ7GM'
b:i'll	RB3A0^
b:i'm	+D.B2~
b:i've	VG>I7]
b:ice	?KLJGc
b:ich	]::N=X
b:id	8FJDaS
b:if	Y?DGaG
b:ignore	#G:G5~
b:igual	a7^GF4
b:ihn	[aX<61
b:ihnen	=1>>ba
b:ihr	97m:?Q
b:ihrem	U_MF:=
b:ihrer	+;MA[X
b:ii	]W4F4K
b:iii	fSCLB9
b:ik	D8.:fK
b:importe	Y>;?6Y
b:importo	Fj<B=B
b:incasso	FW=F>R
b:inception	WK7HF_
b:includ	L7NZLO
b:income	AEKFfP
b:increase	4F?LKr
b:info	=C^G[?
b:inform	>MHES_
b:information	?aWD8F
b:ingang	>GCH>m
b:ingangsdatum	FGFKCi
b:ingresar	oDGDB4
b:ingresaremo	)>LDFx
b:ingreso	[@BHFO
b:inicia	C9]IAL
b:inicio	9ADER_
b:initial	YMiNN1
b:inizio	EEAH>k
b:inleveren	8Dd4b/
b:innerhalb	cB:WDA
b:inscription	9DTD^D
b:inspect	/DYC2a
b:inspection	+7_<ET
b:install	794G@s
b:installment	J4HLHa
b:instalment	bW4F?G
b:instead	EF0G_c
b:instruction	6I6k<C
b:insur	MFQC;V
b:insurance	">j;ER
b:insurer	7aF;8_
b:interac	68INNm
b:interest	Z6HD4W
b:internet	PDTC?S
b:interview	=H/DWa
b:into	G;<TIe
b:introductory	1FjJCA
b:intérêt	6UHIGX
b:inv	<IDKGn
b:invece	VCSQ<P
b:inventario	7E6G]Z
b:invierno	AN;I=i
b:invit	EL@MI_
b:invitation	CK9ETg
b:invitiamo	gLHGG:
b:invoic	YL<J>Q
b:invoice	SA8ICa
b:io	7H:>4p
b:ip	CILNOa
b:iscritto	>GcO4G
b:isn't	^BaN8A
b:iss	@KVMEP
b:issu	'FHB5~
b:issue	C@FF6k
b:ist	P2^3cD
b:it	cA]EJ?
b:it'll	3eQDPK
b:it's	UNe<T4
b:item	2=IFkH
b:its	>KZ>4Y
b:itself	ZZ9G3R
b:iva	,kc@>3
b:ja	<[Z?;N
b:jaar	2EfLHG
b:jaarlijkse	<7XB=a
b:jaarnota	HG<JEf
b:jab	;FBEY]
b:jahr	^FHJ;K
b:jahre	>DjB>@
b:jahresbeitrag	Oe>TB4
b:jahreshauptversammlung	AF7GcK
b:jahresrechnung	FLBMEa
b:jan	SCGJ>V
b:januar	Mb_C>9
b:january	N<@IPX
b:je	DUS4C[
b:jetzt	GYM78X
b:jeudi	AF>HVV
b:jeweil	LZ?]GE
b:jo	ADPK;^
b:job	<GVJA]
b:john	:NCNKk
b:join	HCA@+o
b:jour	G9SOaD
b:journey	>J]HGR
b:judg	BMDNDf
b:judge	WL=HAQ
b:judgment	<LJNKh
b:juev	ADAJdI
b:jullie	8@U7YS
b:jun	jD<G@:
b:junior	_D7I9N
b:junta	>7.AdW
b:jury	>HVHYN
b:jusqu'au	C<TYDO
b:just	INOY_@
b:k	X<TG6P
b:kaart	CBaXQ7
b:kan	<;Dac7
b:kann	8IP2]S
b:kantoor	ZCJL2Y
b:karte	9HN::f
b:kaufdatum	BK=NHl
b:kaution	Q?<EBZ
b:keep	bMa3G8
b:keer	Z^;A2Q
b:kein	QLEHGa
b:kept	OG:FVU
b:kes	aFBOEB
b:kestrel	AK8JSd
b:key	R?Z=a9
b:keys	D@j9O=
b:kg	UA;HAW
b:kick	[=?J=W
b:kids	FCBK<f
b:kindly	]BM:YA
b:kit	UH>K<^
b:kitchen	UAW<a?
b:kl	[H:J<R
b:klaar	8Z2>M^
b:klasse	-E6J^]
b:km	9J8J;w
b:knock	bDCK@I
b:know	9DVWb1
b:kom	YE<>WH
b:komen	^BAG2b
b:kommt	JB%<cN
b:komt	U6C;^J
b:konto	aR1R8A
b:kontoauszug	CLFLIe
b:kontostand	=C@K;o
b:kontrolle	<E8G]N
b:kr	bG9J=D
b:kraftfahrtversicherung	DJILGf
b:krijgt	8=:=0v
b:ksh	fE8J1G
b:kun	HIEHa>
b:kundennummer	CKGNMe
b:kw	;ALLMi
b:kwh	.6hFFO
b:kx	@KPMJa
b:können	IDZ@OI
b:kündbar	:<Em8.
b:kündigen	FBcV0>
b:kündigung	:DGi*H
b:kündigungstermin	BET[D<
b:kč	dGAJB?
b:l	H:;G>n
b:l'abbonamento	4VSN9T
b:l'addebito	D]AG@M
b:l'agence	ID=V[E
b:l'anno	?SL8]J
b:l'année	Y>VK1M
b:l'assemblea	IIGJe<
b:l'eau	HKAE;i
b:l'ultima	7ZcB7>
b:l'échéance	[>g=F7
b:l'étude	fDAI<B
b:laat	3@YXX*
b:laatst	8F@]8[
b:laatste	QCS^;G
b:labour	<HaE8N
b:lads	PMYM?M
b:lady	XL;KBT
b:lamb	]H8K;S
b:lamp	=K<LZZ
b:land	JA-AeG
b:landlord	XA6=1c
b:lane	KEKG4b
b:lang	OB;A.m
b:laps	5=c=8L
b:lapse	2F]G?M
b:laptop	gHPLG:
b:larkmobile	EC>JBq
b:las	97HIT]
b:lastschrift	8[EHAR
b:late	[G@>"Y
b:later	b7MPX9
b:latest	hCG7H@
b:laufend	;E_GDI
b:laufende	>Ch71E
b:laufzeit	<@XO8S
b:launch	=C6Jb[
b:lausanne	IKFLGc
b:laut	DJ]G@P
b:lavori	6G;C9q
b:lavoro	>E:E5n
b:lbs	HLFLDa
b:leaflet	IM:MJh
b:league	BJDKBc
b:leak	:GUGF^
b:lease	8IaJFJ
b:least	DFU>JW
b:leav	LN5/Lc
b:leave	>YKW[@
b:lector	EK<LEi
b:lectura	79=CRa
b:lecture	EKDHcC
b:ledger	[J>KEK
b:leed	AK:L]P
b:left	HMg@7G
b:lei	7>E@bR
b:leistung	:EJJBk
b:lena	E?[G;]
b:lens	GGZI?W
b:lent	@N>MBj
b:les	Oa*;C_
b:less	[J<IWK
b:lessen	AMGNEe
b:lesson	=6GVeO
b:let	KBYLh)
b:let's	nHBC55
b:lets	;KmLB7
b:letter	B?HURX
b:lettre	;DPn45
b:lettura	7C6>fJ
b:letzte	N_+2SS
b:letzter	LFSa'H
b:level	AK^N>N
b:lever	CH;KK]
b:levy	jA6HAA
b:ley	BD3D;t
b:li	UC>;UP
b:library	6CPFS_
b:licence	ACiG1H
b:licens	=HQ@KW
b:license	MNbNMA
b:liefst	YJ?<e3
b:liegt	QGR>8V
b:lieu	=R4DSY
b:life	PJaFZ3
b:lift	UVAC.X
b:ligne	R:2<Hd
b:ligt	9A4>Sg
b:like	pBHD_+
b:limit	Q?CE6Z
b:limite	V:[a><
b:line	&=_;1Y
b:linea	9EaH9O
b:liquidación	KOBOLc
b:list	"=@Ra^
b:listino	DC@KEd
b:litr	:NEL6m
b:little	5DWFNa
b:live	MDVE4U
b:livré	GI?K?i
b:llega	=AZE9[
b:llegada	HKFNaC
b:load	IP>C2d
b:loan	hBBBOB
b:local	>;<JW]
b:location	bBhWE/
b:locazione	AHfKB>
b:lock	"3c;eB
b:locker	.Fi:SJ
b:loculo	GH_K>K
b:lodg	@4CBdY
b:lodge	WF4E_K
b:log	DNA=[X
b:loi	GHCKGe
b:longer	KFe<L@
b:look	=84:ac
b:loopt	IJc-3K
b:looptijd	@HrDA0
b:lopende	?DaE@D
b:lorry	SEQL:S
b:los	]L5IOR
b:loss	:KIMDi
b:lost	KBa@6J
b:lot	cF5IFG
b:love	WK@GTI
b:low	;LGMXV
b:lower	:HYI<R
b:loyer	WR/@>Y
b:ltd	MM9NGi
b:lump	W6<KGa
b:lunch	ALFMCd
b:lundi	?G:Z3j
b:lune	CAICbF
b:lyon	HKDNGf
b:längsten	]@X?=J
b:läuft	9;u269
b:lì	IJCNIf
b:límite	U:S[?G
b:línea	HH?YG[
b:m	E<aQGF
b:ma	@=*W]Q
b:maak	pE9>N,
b:maakt	eG8D9N
b:maand	;_VMDG
b:maandag	@E8YRU
b:maanden	1IlC7@
b:machine	?EEHEd
b:madame	@H2IcX
b:made	<?;BTl
b:maestra	SI7Ad4
b:mag	ZB]H8G
b:mahnung	@CAJAh
b:mail	J8PTEU
b:main	ABT[4Q
b:maintenance	XB;IES
b:mairie	^F:C7_
b:maison	?ICI>k
b:make	i9C4IH
b:maken	:DC@Wd
b:mal	9^<]BG
b:malgré	BIEMDg
b:man	OAO=XL
b:management	OB6BLX
b:manager	@;A=Ee
b:mandat	=VS;MQ
b:mandate	-ZCJJ]
b:manufacturer's	FM>MLe
b:manutenzione	FIHK*q
b:mar	WD8H;U
b:march	8IRLaO
b:marché	FL;JAj
b:mardi	9>/AdH
b:margaret	Y>dG:E
b:mark	>HLZ<W
b:market	TGXI<K
b:mart	E>1>]Q
b:marzo	a=UJE?
b:match	9D7HSa
b:maternity	;GOMJd
b:math	9CIJaE
b:matrícula	iFD=CH
b:matur	N>f?4C
b:maturity	B<r=34
b:me	l;AQCC
b:mean	dL_BW%
b:medical	5DC@jT
b:mee	>KS=UO
b:meer	;I0WUR
b:meet	L?2EO_
b:mehr	@JVIFa
b:melden	;I:4eT
b:member	]TA=HQ
b:membership	6;eO3N
b:mend	<KSI:^
b:meno	2S2a;a
b:mensa	VJ=JAY
b:mensual	9YTEDQ
b:menu	4;:ILp
b:merci	bF-Mb.
b:mercoledì	O>5R^I
b:mercredi	;DKHaN
b:mes	Y[4bW/
b:mese	9Hg-HL
b:mesi	2PhL(H
b:messe	DLDJBh
b:meter	3@FETb
b:mettre	]L<e88
b:mi	Q3'^LU
b:mid	IO9NFl
b:midnight	TA[C8K
b:miete	gGE?4C
b:mijn	?I;[2f
b:mile	<FMMG[
b:mill	RDNG?W
b:mind	SFS@RK
b:mindestlaufzeit	=<b??H
b:mine	@MGLf?
b:mini	BB@MJh
b:minimum	N@o@@?
b:minut	5G6IVd
b:minute	<LBHRZ
b:mir	jG2JF>
b:mise	;F<JAq
b:miss	p=2<IC
b:mit	9[XE[B
b:mitad	^]AH@8
b:mitgliedschaft	=JX=?a
b:mittwoch	[@3RaB
b:miércol	>C8Tj:
b:mme	E?Y>8T
b:mo	6;7[PZ
b:mobile	RASF9W
b:mobilfunkvertrag	INePI<
b:mode	>_AHET
b:modulo	2H9JeD
b:moet	b7-WKB
b:moeten	K=RW3W
b:moin	<Fa9:V
b:mois	)_eOE<
b:mon	T94LgF
b:monat	RXL=HO
b:monate	9=cb:5
b:monaten	IMdEL?
b:monday	YJ-FNX
b:money	~:00">
b:monitor	<IoJC7
b:montanari	<HHMGi
b:montant	Ol:86=
b:monteur	<E>Dg?
b:month's	V<K:9^
b:monthly	dI=:2L
b:more	8TOMG_
b:morning	YLAO@O
b:mortgage	R<T?1S
b:mot	/>lVE@
b:motor	.AZA9[
b:move	:=K>YV
b:moved	);;@Yl
b:mr	^>/=PT
b:mrs	H==A>k
b:ms	N@TGQQ
b:mulhearne	@G=LGm
b:mum	AKCELb
b:museum	7GGDTa
b:music	LNS]:F
b:muss	Y?4bFJ
b:mutuelle	Y=VIGJ
b:muy	P<QZ<H
b:my	X<;ZGU
b:más	aQ5^B<
b:möchten	JFY[F4
b:möglich	4A2aZR
b:müssen	?^LCNT
b:n	PNUB6S
b:n'est	c>^B8;
b:na	N?[a1C
b:naar	39@Z:k
b:nach	Q5H:LX
b:nacht	LLGMCd
b:nachzahlung	a:HLLK
b:nacimiento	KMJMKa
b:nada	/dXQ7@
b:name	;=L<mD
b:named	iMIL<;
b:namely	eMLNH=
b:namur	GI;MDj
b:nata	EFBICh
b:national	BL=MFh
b:nato	GIGKDd
b:nature	CKFLGd
b:nd	Q[9FGL
b:ne	AKTF:c
b:near	BL5;a^
b:nearly	=I_MJN
b:need	PFLWY?
b:neemt	>JIBP[
b:neft	BMLOJa
b:neighbour	<L<H?l
b:nel	UBZG:K
b:nella	DJGG<j
b:net	b;5C<G
b:nets	TH4J8Y
b:netto	D8CFBg
b:neu	CUUE=R
b:neue	a;U7DQ
b:neuen	IP_O@=
b:neuer	IXCJ:^
b:new	3[I?Eb
b:ni	@K]B;T
b:nicht	KN>aDS
b:niet	LC=b=Y
b:nieuwe	&^ARWM
b:nieuwjaarsborrel	JJ>?j9
b:night	K=AAfH
b:niks	=9<96p
b:nine	EF:J@e
b:niño	BK=H[R
b:no	=@?]Pa
b:noch	R@a3HK
b:nog	6QHXXM
b:noi	F]2_-T
b:noleggio	CXaGH>
b:nominat	=FINJf
b:nomination	4J9=dI
b:non	Y5Lm(A
b:nonostante	AJFJFe
b:noon	[CMST@
b:normal	GbOE0Z
b:normally	:L7H;l
b:nos	0KVN6b
b:nosotro	4ELJ7h
b:nostro	[N=[=E
b:not	N:VFGS
b:nota	@[8D8[
b:notdienst	@HYMHS
b:note	Q48T:c
b:noth	AJ>A%o
b:notic	>G_K<V
b:notice	7>6vDZ
b:notificato	IE<ES[
b:notre	a;X?JJ
b:nous	VN:_RB
b:nouveau	HX5P6^
b:nouvell	;?A^9a
b:nov	DMCONf
b:novembre	6=>FYk
b:now	[8S?=N
b:nr	6>^J@U
b:nuestra	[E<E=^
b:nuestro	8BjYB9
b:nuevo	9<+<dR
b:number	W9A:gD
b:numero	5:a>+W
b:nummer	BH3GSc
b:numéro	:>n?7?
b:nuova	9=VA2d
b:nuovo	PO2Z9_
b:nur	2@JeDX
b:nurse	:LHBDd
b:ny	fDNOL;
b:nächste	DEY4TL
b:nächster	=WFKVL
b:né	GH=ZEY
b:née	HIELGg
b:número	S]LGY9
b:o	a;:r:E
b:oben	JGFMLa
b:objection	-H6:{0
b:objet	ZHG@FU
b:obra	3DDALe
b:oder	aM?]M7
b:off	MRP^9M
b:offen	FLHNKd
b:offence	+C1E;z
b:offer	0D3ASp
b:offert	KF>=8d
b:offerte	@?8F@n
b:offic	CNFNJb
b:office	OA8TaQ
b:officer	9IKEbO
b:offre	CC;E>i
b:oficina	UD:>3e
b:og	HIELIa
b:oggetto	>DPHZJ
b:ogni	9=PB;h
b:ohne	_BNOO@
b:oil	QC?LWT
b:ok	AB;LFm
b:old	2KA>4r
b:om	-9Ib.V
b:once	_Bf>L4
b:one	lFMN<C
b:one's	1@aB6a
b:online	X65H]M
b:only	>?]KQM
b:ons	I;JFP^
b:ont	FKSG@a
b:ontvangen	M<8GQa
b:onze	U;*0Gc
b:ook	58WN0i
b:open	PA@BZX
b:operation	IL?JP^
b:opgehaald	?B;G;n
b:opgemaakt	8?9H:t
b:opgezegd	5GMX]E
b:ophalen	@K>=YW
b:opname	GLCNAh
b:opt	6=3NiB
b:optician	JNaM?L
b:option	JN>LWY
b:opvang	;@RHDa
b:opzegg	EI:^=R
b:opzeggen	9CIt"+
b:or	YG?^9R
b:orario	CI;J7p
b:orchard	MJ=K@b
b:order	KYCA1a
b:ordinaria	XB:Eo3
b:ordinarie	j@HLL8
b:ordinary	8H6M?t
b:ordine	AIFHFe
b:ore	3@_^0H
b:original	8H8ITi
b:other	^:U>FI
b:otherwise	U]RY8<
b:ou	aAWUQ"
b:oud	GJ>K@h
b:our	M@*CBz
b:out	;QM?Kb
b:outage	GK;M>f
b:outside	3GPF0c
b:outstand	aF6JQE
b:ouvert	EGNF;a
b:overdraft	8AeIFQ
b:overdue	X?;J9]
b:overeenkomst	CEaIDE
b:overmaken	dDLLH>
b:overtime	3G?Faa
b:owe	hA1G5J
b:owed	a;8E4P
b:own	:I<GIi
b:owner	a>/AVJ
b:p	C=HA[W
b:package	TAmE?2
b:paga	ajE/a'
b:pagabile	pD58:4
b:pagada	9?SGCa
b:pagado	K<=FDa
b:pagamento	Nb086M
b:pagar	^U;::C
b:pagare	fCDX9=
b:pagata	S=JA>Z
b:pagato	G=/<9o
b:page	?>?GaX
b:pago	OW6?=V
b:pague	o=7<A@
b:paid	XBRE<[
b:paiement	XX4?CO
b:paint	QF;M?^
b:painter	:J8L9o
b:pair	@KHMJc
b:paket	EJ]L=M
b:palestra	B@@B<i
b:panel	9EFa5^
b:panne	GM=HDf
b:panto	DF?K5h
b:papel	ZJEB]<
b:paper	0B[8ZP
b:papier	;UKE8b
b:par	Aa?c>G
b:para	V)/iRE
b:parcel	GE-ELk
b:parcela	SEG_>H
b:parent	U@AHA^
b:parish	XIIG5a
b:part	e?LO3I
b:parte	6cWA,K
b:parti	PBNG9W
b:partir	F@PU*a
b:party	8F9@Og
b:pas	OP?NFa
b:pasa	7N8CZQ
b:pasado	a?4GXL
b:pasaremo	1sEJH.
b:pass	37wI-A
b:passa	XX3?a@
b:passage	@KENDj
b:passe	4d7E[B
b:passera	8B7Cm?
b:passport	*@E?gV
b:passé	3>SB2c
b:past	aAhD<0
b:patente	E@_F:D
b:patient	QDJG1_
b:patiënt	JNHOJb
b:pay	eI=D6W
b:payable	aI0C:U
b:payer	X_N13C
b:payez	i?;<3D
b:paying	]=;:RL
b:payment	[^2@3W
b:paynow	ZHJK>L
b:paypal	K?IOMa
b:payroll	7?ACXm
b:pays	>[1D7a
b:payé	LYQI@M
b:pec	FGLZ@T
b:pedimo	eJDDc.
b:penalty	eF@C?E
b:pencill	9J>KBj
b:pensión	9HHNNh
b:people	1FUFDa
b:perdu	8D_Gb9
b:periode	<DQQ?[
b:periodo	L;aD>S
b:permanecerá	CMCJDd
b:permanencia	;FoKI1
b:permiso	=IkKC;
b:permission	;IPGJY
b:permit	>FnAM7
b:permitt	7HHK8m
b:person	F@=EaZ
b:personal	DJDLFa
b:personalauswei	ILaJG?
b:período	]B=HHP
b:peso	;@CKIj
b:pet	??R=Ea
b:petit	ABV<VQ
b:petra	jICG?7
b:peux	iJAE@>
b:phone	U?CLTQ
b:photo	CG6DcK
b:photograph	4L9EnC
b:piano	N<WB2S
b:pick	1X?=]a
b:pie	aJ?GZ>
b:pileta	>F@HCj
b:pin	A@OJXV
b:piscina	HKAKBe
b:pitch	ZEbG>>
b:pizza	BIALbK
b:pièc	DHdHA?
b:più	H8RZLM
b:plaat	>bY>9H
b:plac	9?8=Sc
b:place	LLc<PB
b:plan	HFabP5
b:plann	A]8?@[
b:plant	6J=B9n
b:plate	6CTE=_
b:play	MITH9V
b:plaza	4?ZB:a
b:plazo	X,TTNB
b:pledge	lA8KB9
b:plein	MFa@@G
b:pls	gH@HN4
b:plumber	HJDI<a
b:plus	QHaYK9
b:podrá	>H>?bN
b:poi	C^<YEH
b:point	&=9BLp
b:poli	J8^;:P
b:police	<DZGZG
b:policy	<DcE?Q
b:polizza	W8S@KP
b:poll	9H9J5q
b:pool	0FU@/a
b:port	GJGL?b
b:portal	8AGRdH
b:portion	cL<KBP
b:porto	^A;B@M
b:pos	=DBLCi
b:pose	[==I<U
b:possession	9IfI?C
b:possible	bA<_:@
b:post	A=H8Pe
b:postal	BaaLQ?
b:postmark	jC5C3F
b:posto	B>iG9E
b:posé	?EDLHg
b:pot	NGAJ;c
b:potato	WIGK=V
b:pottery	DJKI=a
b:pound	cK??5I
b:pour	^8TaO6
b:power	HCaG0K
b:practice	[CWL:G
b:praxi	AO?J?h
b:pre	+bUEaD
b:precio	&4LH/n
b:preferisce	G>S^@C
b:preghiamo	jIFD7>
b:prei	4Q08+y
b:preisgarantie	9B]:3P
b:premie	OX3DAW
b:premier	XY4<8L
b:premio	MJ9ADa
b:premis	1ElA8B
b:premium	hBU>;A
b:première	9dLE8L
b:prend	<CiE<B
b:prepaid	Q;RJWM
b:prepar	1E6H@}
b:prescription	BFd@?M
b:present	LNmD7:
b:presentar	5I5?bO
b:presente	GC1[R^
b:president	>K?LBj
b:pressure	>G:LAk
b:presupuesto	?J8LCl
b:preventivo	@K@JBh
b:previa	EIBJ?d
b:previou	4F-HA}
b:prevista	>GDJNc
b:previsto	1^4C[]
b:prezzo	5TJ9,p
b:pric	0F8B,w
b:price	KU;?;f
b:prij	6TCQ3d
b:prima	DMCR8f
b:primary	BLAMEg
b:prime	K^;HJO
b:primer	4ZQ@4a
b:primera	gS<IA8
b:primo	;OSF4a
b:principal	UJ5GYM
b:print	T>B=4a
b:printemp	>I:AX_
b:prior	aKT>BF
b:pris	=ITGFY
b:prise	GGZI@O
b:private	FKAIBe
b:prix	<CEA9i
b:prize	4I:I8q
b:pro	k7C>>B
b:process	5E<L@l
b:prochain	@bWBV=
b:prochaine	^O7MBX
b:produc	EFDNJd
b:product	2FiY7=
b:program	DNXH?U
b:programmata	ILAM=g
b:promis	ME5A0a
b:promise	:HfE:G
b:promo	@FIH9a
b:promoción	DH3JDm
b:promotion	FI9LJi
b:proof	6I1?p>
b:property	]A2GVY
b:prossima	CP1BWV
b:prossimo	Qb):b6
b:prot	FIDOKf
b:protect	5JpC7:
b:protection	C=wE<+
b:prova	A@aF>G
b:provid	dMJMG@
b:provision	aKJNLB
b:provvedere	^KB@;P
b:prueba	@8S?=a
b:prélevé	4uATF)
b:prélevée	8iCKF<
b:prélèvement	_^(JF:
b:présent	cI<TY9
b:prévenez	?NBP[@
b:prévu	RW4HXH
b:prévue	?C?APd
b:próxima	OZB<d;
b:próximo	E]6NQP
b:ps	?CZC:X
b:public	5W:M@l
b:publish	<D;C;k
b:pued	VER7FT
b:puede	a<-Ie1
b:pulizia	@C;DVa
b:pune	ELAMDg
b:purch	<MNOOe
b:purchase	@=PD:h
b:put	aK&MOR
b:può	FD5^a<
b:póliza	E8W;9X
b:q	HH:L7g
b:quarter	a8@B8R
b:quay	:NBJDc
b:que	U@USXB
b:queda	(7S>3s
b:quedará	>AiH>>
b:quello	6<X;UQ
b:questa	EKAV:Z
b:question	5KT>XR
b:questionnaire	:K7@r2
b:qui	'LTd2V
b:quiere	8FW]J3
b:quimper	KKCECg
b:quindi	cS]@?4
b:quot	6G@MHm
b:quota	d=;a:?
b:quotation	7L6M>q
b:quote	a@/A;^
b:r	ZQ5ABS
b:ra	IKDKFb
b:rabi	18T<eD
b:raccomandata	=KD_BS
b:race	WE4J4X
b:railcard	CFkI>7
b:rain	7E;L>n
b:rais	0D@GWl
b:ran	@K1KDp
b:rappel	8A6HVc
b:rata	aa->3I
b:rate	XNQ>?N
b:raten	ZJLNZ>
b:rather	PB:aOA
b:rating	YL>MGO
b:rawcliffe	VL<LG]
b:rc	?CMIZW
b:rd	aR3C<J
b:re	I?3CPa
b:reach	O9UNMP
b:read	5;@?e^
b:reader	EXaL>B
b:ready	7N-BRd
b:real	Y==GZF
b:rebate	KE5G8b
b:rec'd	?EIKJd
b:receipt	KD3DLb
b:receiv	Q>7QM[
b:recepción	[CEIf.
b:reception	bLDZAB
b:recevon	dF:PD7
b:recevrez	.DCF<s
b:rechnung	NHBIEa
b:rechnungsdatum	M>DHF^
b:rechnungszeitraum	FLJMJa
b:recibido	8EFLHl
b:recibimo	MD;HZT
b:recibirá	8HHIEj
b:recibo	Tk3=5@
b:reckon	LGNG<Z
b:recommandée	HI]XF>
b:recommend	9EaF4I
b:reconduction	:<2g6T
b:reconduit	=R=S>c
b:reconfirm	<N_JSK
b:recordamo	[EI^F;
b:red	>HaM^=
b:redeem	CFR>4a
b:redirection	LNcNN?
b:reduc	XJaJF@
b:reducción	oF=F:5
b:ref	0DRHBd
b:reference	XF6JOP
b:referencia	[MaKL9
b:refresher	9DaD6V
b:refund	,?/EK|
b:refusée	X3=JF]
b:reg	=LCL:s
b:regalo	GKjHB8
b:register	B6B@gV
b:registrar	VH=GIW
b:registration	^<^?.C
b:registry	OK>IUT
b:rego	M=gC6F
b:rehearsal	OF7EZP
b:reiseversicherung	DEU?CS
b:rejeté	>CFNMh
b:reken	aK>70O
b:releas	;C.J9m
b:release	>D?M@j
b:relevé	371=Tk
b:remain	[XX<=>
b:remboursé	>G?A@i
b:remercion	aKEDZ8
b:remettre	tG=;31
b:remi	DC8F=s
b:remind	SLcVK4
b:reminder	,C7KNs
b:remise	8EFBaN
b:remit	YH8F9S
b:remov	9B?G]W
b:ren	:GXHDP
b:rendez	OH;DJZ
b:rendre	T8/8x%
b:rendu	:CBI:p
b:renew	MQTc1C
b:renewal	@Db_"F
b:renouvellement	AS?TWJ
b:renovación	-WUaB?
b:rent	dA,;>W
b:renta	@G@B;j
b:rental	;i]EL:
b:rente	AHCLGi
b:renvoyez	5HZFWM
b:reopen	9H7H:r
b:repa	DJGNMf
b:repair	&BI?.j
b:repay	dH=C:G
b:repayment	{4.>/4
b:repeat	CJaK>V
b:replac	2DMD5q
b:replace	_IPG;N
b:replacement	aG?R0R
b:reply	+B>HYa
b:report	B>DCV_
b:reprend	<A[C8X
b:reprise	9F;G[T
b:request	V90SZP
b:requir	R;o2,<
b:reserv	<MJKQY
b:residence	@I]GAN
b:resident	6BUR6X
b:rest	i5SB#A
b:resta	4A0b1e
b:restaurant	AMCGCc
b:reste	_SK_+H
b:restmüll	FLHOHd
b:resto	s<BGE5
b:result	2CKF0o
b:resumen	CBDKHe
b:retail	DLENJd
b:retir	CK8J=n
b:retirement	=FENJh
b:retiro	<H9a@d
b:retour	AG=Z.m
b:retrait	4p5H>G
b:return	9=>F_]
b:rev	:FAJ>n
b:revenue	VC>K?S
b:review	#5"<Z|
b:revisión	:A3CW]
b:reward	5CaKHQ
b:reye	W@<?VI
b:reçu	+8MZ9f
b:reçue	>E5aA]
b:rhône	HJFKGg
b:ricevuta	?X>L=_
b:ricevuto	AE8EAn
b:richiamo	]D?KVE
b:ricordiamo	GLKL@a
b:rien	C_[9=O
b:right	TUG;UN
b:rijbewij	NOkLG5
b:rilasciata	CAYG4X
b:rilasciato	EGOJ=e
b:rimborso	<KGG?f
b:ring	UC,RWK
b:rinnova	?^GH@S
b:rinnovo	:Q&fQL
b:rise	E=:EEl
b:risposta	7M7Va:
b:risulta	OU0D?e
b:river	=LTLWN
b:road	A@V@KT
b:roam	;E=LHm
b:rogamo	|DB7L)
b:roll	7B/DXd
b:rond	S]/93T
b:roof	4ANAGe
b:room	E<S;aK
b:rosario	:ECMGm
b:rosenmontag	DJCL3n
b:rota	4IEGSb
b:round	S@-DPa
b:row	XIRG6J
b:royalty	YH@K?S
b:rs	[A0CEU
b:rt	9HFLGj
b:rue	^L<JEL
b:rufen	AKUQX8
b:run	M3NBPV
b:runn	9KSKGa
b:runs	IJVC7X
b:règlement	qS8;95
b:régler	i><9JC
b:réglez	e<A:>F
b:réglée	>UJJIT
b:réouverture	HHDL9h
b:réservée	EGbDDM
b:résiliation	?<Mk3;
b:résilier	?LNP?Y
b:résiliez	9K=k<<
b:résilié	Q;H7>d
b:révision	9@9GbV
b:rôle	IMIOIb
b:rückgabe	5>0;p@
b:s	S/b=a:
b:s'achève	FGsCA-
b:s'arrête	GIcKD?
b:sa	3>YD^K
b:sabato	88E7gE
b:safe	V@ZL=I
b:safety	AJfJC=
b:sagen	4K:aUA
b:said	cE:EKE
b:sail	DBXH9R
b:sailing	ENKMKa
b:saint	ILFMIb
b:saison	=DAD7i
b:sala	EIYI?Q
b:salari	@_DNLK
b:salary	DN+KDh
b:saldare	rC@C?1
b:saldo	U,Q=;[
b:sale	3L"C?~
b:salida	BL=MDl
b:salle	FL=F=k
b:salt	;I=JbR
b:salvo	DH6jB9
b:same	VZ,ANY
b:samedi	:@;AfF
b:sampl	FL@LBf
b:sample	DJ;LY]
b:samstag	<C28W[
b:sans	O4]Ia7
b:santa	HMBNJe
b:sarà	=QK;La
b:sat	G;?=hC
b:saturday	[E=?_@
b:sauf	QBPh=1
b:save	;H@LDk
b:saver	8IjH@:
b:saving	D]BE:a
b:saw	7I3KBu
b:say	ObJ]X0
b:says	a4V>V?
b:scad	aS>NL;
b:scade	ZMY9Z(
b:scadenza	aUUK03
b:scaduta	?;BKHn
b:scadute	:FENLh
b:scaduto	<H;IZ]
b:scaffold	6E9G7r
b:scala	9B3HcJ
b:scale	HL?MCg
b:scan	/A/?aW
b:schedul	Uh1@.>
b:schedule	]3;Fe<
b:scheme	4CPC4k
b:schicken	DKWE]>
b:schilder	GJAE9g
b:schließt	CCm;=5
b:schon	TB=BCa
b:school	?<aFHS
b:schreiben	EK4c9]
b:schriftlich	EMQWS:
b:schrijven	Jr.585
b:schutz	CHgJI9
b:scout	RKKL<Z
b:screen	5FTDZU
b:scritto	<F:IMc
b:scuola	BJVS?T
b:sea	DM?aZA
b:seal	5E[IEO
b:search	>J9K<l
b:season	D7WXES
b:seat	mG6>T>
b:sech	AKe@DC
b:second	~:-C%=
b:seconda	W43DVT
b:secretary	QEIZ[8
b:security	CCVI<W
b:see	f<RD5G
b:seed	PD@F>a
b:seen	LG7C4m
b:segreteria	BE8TWW
b:seguir	8Ib]<7
b:seguro	F.2L7n
b:sei	B@;X9d
b:seis	FHeACD
b:seit	@A1A:z
b:seizoen	S?]Z6;
b:selbst	ZYW=O=
b:sell	4FLU6_
b:seller	CH=G;e
b:semana	>D4Z2i
b:semester	OE5XXT
b:semestrale	XC<FVK
b:semestre	AVa9TH
b:senior	[FZH7G
b:sent	@?3EFq
b:senza	GJKS_6
b:sepa	<PCE;Y
b:sera	"eJ3"r
b:seront	QEJ>TR
b:serv	1F.b-n
b:servic	3ETAH]
b:service	H2]DLP
b:servicio	28U84a
b:será	1XS:JW
b:session	Q?FBVO
b:set	b.1;6a
b:settl	W@5@)a
b:settle	~B):"1
b:settlement	rA9D;3
b:setzen	q?@FA0
b:seul	EUaHB>
b:seven	^CGL<N
b:shall	DRY4=X
b:shar	;?/DWj
b:share	OPSD7V
b:she	+ISPGb
b:shed	0BcHFW
b:sheet	BI9BcO
b:shift	QHXJ:O
b:ship	[84I@R
b:shop	R:[7(V
b:short	<LNKD_
b:shot	>G4KXV
b:should	M>?-T^
b:shout	7I9XaA
b:shown	:<7<Yi
b:shut	W?KC@V
b:si	^8IQ[?
b:siamo	?HMD9c
b:sich	0OUJVU
b:side	1I7H8w
b:sie	_I;SWA
b:siempre	8laG=1
b:sig	9IDKFm
b:sign	C;GLTa
b:signature	0>UB<]
b:signé	8=Z:RT
b:siguiente	6j0M>R
b:sim	F?JB=f
b:since	)E=FKy
b:sind	F=8?Oh
b:sing	>LBKAg
b:singapore	4D9KaK
b:sit	_M:F7a
b:site	aFhH:5
b:sitzung	<DXH:_
b:six	I=?5jJ
b:slip	JBdZa"
b:slot	0H4F_a
b:small	8J6M?r
b:sms	?HE]=R
b:snow	PK:J:c
b:so	fEaIB:
b:social	3D3H[]
b:sociale	>BDYc@
b:socio	L>+8]d
b:sofa	MH?NCg
b:soin	YFAL?Y
b:soit	v>VHM"
b:sola	5d5BDO
b:sold	/E2D0~
b:solde	PI[@=K
b:soldé	gEJMI<
b:solicitor	1B:F9s
b:solicitud	7FXMRN
b:sollecito	6B8G8s
b:solo	7DJ;^S
b:soluzione	dU>GF?
b:some	UL@L<b
b:someth	7K]FJV
b:somit	CHdFDG
b:somma	WD@>7Z
b:somme	aD46.Q
b:sommer	IN;NEh
b:son	eBb4%@
b:sonntag	?I;YVO
b:sono	N[:D@W
b:sont	N;B>XU
b:sorry	XD7F7U
b:sort	]I8C7U
b:sortie	6I;G_V
b:souscrit	LJ=JIf
b:special	8J0IZd
b:spedito	AHDGAh
b:speed	MM:JDb
b:spend	*Cg?JL
b:spent	VCiG25
b:splatnosti	cG?E;A
b:split	gHCM[2
b:sport	JHGF;a
b:sportello	8EZZ4X
b:spot	NM[K@P
b:spread	i@A@S@
b:spring	T=8B?^
b:spätesten	U7?e<M
b:square	LJ=H:^
b:staan	^a8F@F
b:staat	HRPG%a
b:staff	1A;?Jn
b:stage	iKGKF:
b:stairwell	<KONE_
b:stall	5KOIC^
b:stamp	a>aA7<
b:stand	O6O9Ea
b:start	P<:@Ne
b:stata	E?:LEn
b:state	MCXG?R
b:statement	,D5JL~
b:station	4G:CUj
b:stationnement	@FZI=R
b:stato	@>:I:q
b:statt	@aAH]B
b:statu	5FcGCP
b:stay	KOX<0W
b:stellen	FGAEaJ
b:stellplatz	7Kl>L9
b:step	UF9H_C
b:sticker	:8fF:H
b:stijgt	AE5H?n
b:stitch	+=8FaQ
b:stop	I<Zh>@
b:stopp	-:T>;a
b:stoppen	DDEh>@
b:stopt	:8hK8C
b:storage	<BiBW>
b:store	FHYFaA
b:storniert	>G==Kh
b:storten	nFB?@3
b:street	.ECFNh
b:strike	8F7JEu
b:string	9IVH_F
b:strom	;J<KAk
b:student	=:a@,a
b:study	JNeMD=
b:su	GVW<MQ
b:sua	O:T5:a
b:sube	AADCFj
b:submit	>KACaL
b:submitt	II8D^K
b:subs	hEVD8<
b:subscription	G]hM->
b:such	TJ9I@^
b:suffit	=I3hR;
b:suite	4@4X=n
b:suivant	:^>JBR
b:suivante	FW5IVV
b:sul	3W=B;c
b:sulla	8a07Ja
b:sum	kO?B1B
b:summary	7E4KKr
b:summe	VQ<DDL
b:summer	OA3F_V
b:summon	<M7JeL
b:sun	9@2E]R
b:sunday	W8,QdI
b:suo	7Rm=Y8
b:supper	8H9IPj
b:supplier	LK<G9a
b:supply	5D4H9x
b:support	@GgJ<@
b:sur	IYD=VN
b:surcharge	cG:I;F
b:sure	lI?I5>
b:surgery	XI8H/a
b:survey	BJ<IaR
b:sus	9B4ZeE
b:suscripción	=DSZEV
b:suspendu	;JSHHX
b:swap	TH9JaA
b:sweep	5Ee?;K
b:swept	3I<LDu
b:swim	DMOI?Y
b:swimm	AKGI7c
b:switch	"2PfLS
b:sábado	??:FaO
b:t	O7SWJL
b:ta	=YYFY?
b:tab	hJDN@;
b:tabl	KMaNKB
b:table	LG6B]P
b:tablet	?GaK^7
b:tag	#_OUb9
b:tagen	TI6EBa
b:tagliando	PF:>a7
b:take	eM?IHH
b:taken	JbQ=:O
b:taking	a<6GaF
b:talk	1DNE8m
b:taller	WD5FTP
b:tank	XDcEM9
b:tap	WJ=KTM
b:tard	U>ERSH
b:tardar	[<6]GC
b:tarde	X6Md:<
b:tardi	O=;^SH
b:tarif	MN<<7g
b:tarifa	CA5ECk
b:tariff	:>gH=D
b:tarihi	eD5G<@
b:tarjeta	GWVI)N
b:tarn	<ICMaF
b:tas	JNJOFb
b:tasso	BHfJG=
b:taux	6IeHJB
b:tax	YDW:9O
b:taxi	PG[I8N
b:tb	=I^IIZ
b:te	ZF+KE]
b:tea	FF<HZV
b:teacher	7JJDR^
b:team	MCT?^E
b:teatro	JLFK=g
b:technician	<J;IR]
b:technicien	@C4E^O
b:tecnico	DC?FcD
b:tegen	mCN8E<
b:teilbetrag	PKBF?P
b:teilen	V>MPaB
b:telefonata	AXYQB?
b:telefoontje	AI^_87
b:telephone	JB9C=a
b:tell	"L6ah;
b:teléfono	6DKa=Q
b:tempo	^C.8QO
b:temporada	8EJE5c
b:temporary	3J_E8N
b:ten	T:NQDS
b:tenancy	7CZEAR
b:tenant	4?=7e_
b:tenant's	<H]I@O
b:tengo	AHhC=>
b:tenth	jA8F9A
b:tenzij	SJ:gA5
b:term	T?d?3J
b:terme	:<qA86
b:termijn	]a@>6G
b:termin	j6<8JA
b:termina	I(l6J?
b:terminan	@TaG@>
b:terminat	2CtB49
b:terminate	=EkX<;
b:termine	a+eOE:
b:terrace	@H>LYS
b:terug	2Z06m<
b:teruggaaf	1GMNNo
b:tessera	:EgCA?
b:test	%>EGSj
b:tetanu	AKZI=a
b:text	.EQ;aJ
b:thank	N><I;c
b:that's	fP_8B/
b:their	IC*EaZ
b:them	J7URSH
b:then	K,IURZ
b:there	B=K?Ah
b:there's	FA:I<g
b:therefore	b;SHCE
b:these	a9bIB7
b:they	@<h>KB
b:they'll	7ELKo/
b:they're	dFSI^4
b:thing	8[OFe=
b:think	:L<?q?
b:third	mD0ES5
b:thirty	]E_I;>
b:this	UYO>IP
b:those	c<O7>G
b:three	d3L=-O
b:through	G-nG7E
b:throw	@NFOLd
b:thru	17f>5I
b:thu	9D8C^V
b:thur	E=M?TT
b:thursday	X:<Sc?
b:ti	FUDEf8
b:tick	[I8E^G
b:ticket	0:V3fJ
b:tien	7Y_T3>
b:tiendra	HF>K?f
b:tient	=L?BAi
b:tier	Ha:F9Q
b:til	8JaKBU
b:tiling	O@9NLX
b:till	J<Y77Y
b:time	jJ9KDH
b:timetable	8H4B>q
b:tip	BIQI=X
b:title	;J9J2z
b:titre	BEME>a
b:today	MDSB7Y
b:todo	S?::7c
b:together	XRaL<7
b:told	8H2VMq
b:toll	;ZPCWO
b:tom	>JPJ9]
b:ton	7I=@Oj
b:too	MA;GaM
b:took	2D[J:c
b:top	NcB@0P
b:tope	g?8O:F
b:tot	?:[INS
b:total	OVAA@S
b:tour	,E-E6|
b:tous	GICLId
b:tout	/Aj?T<
b:toute	NAHA,e
b:toward	/IW@dK
b:town	MC9IEa
b:trabajo	<@YIAY
b:trade	BH^B;P
b:traer	aG@@]8
b:train	:BYA-^
b:tram	=KOJ;a
b:tran	;KAMGi
b:tranche	g@4B8D
b:transaction	ED9H9j
b:transfer	J:ZEDX
b:transferencia	P+4:9a
b:transferr	9?BNKj
b:transport	HU@JEZ
b:travaux	TG>JBX
b:travel	;Bf=KK
b:tre	U>i>M=
b:treasurer	_AID2O
b:treat	0IKE>h
b:treatment	3ALBaT
b:tree	5?:HUa
b:tregear	AEJMHa
b:tres	T6E=UV
b:trial	T>QA8S
b:tried	=EKNJj
b:trimestre	N:K<SU
b:trip	4>^ABV
b:troi	DTYA@W
b:trotz	JMEMMb
b:truck	9J8I@k
b:trust	IIaL@G
b:truste	aMFM=N
b:try	c76G9N
b:ttc	7_>EIV
b:tu	D_d6L=
b:tue	9E8GaL
b:tues	fD6EVB
b:tuesday	F3CMaP
b:tuition	pFFJ?6
b:tun	9aLQPH
b:tuo	6R[?RI
b:turn	[;Q_-H
b:turno	7;MD3j
b:tussen	;D7EOl
b:tv	ZI<G=_
b:twee	fXLC>6
b:tweede	^Q9C-X
b:twelve	=E_RBL
b:twice	8FINJk
b:type	8@<JHn
b:tyre	=KJKB_
b:técnico	<C=Fh=
b:término	;Cx<5,
b:ue	>H_K@F
b:ufficio	8HUaX>
b:uhr	7BI@Ci
b:uit	.7]POK
b:uitbetal	6B<FCn
b:uiterlijk	d-;ZY7
b:uiterste	d+:Z5A
b:ultimo	^JJC,N
b:um	ZC7eT*
b:un	V>@eGH
b:una	VOLe%D
b:under	WLSZ+I
b:une	@XW;JT
b:unica	f<:F>O
b:unit	><a?IR
b:university	:GaK<K
b:unles	fL6zI"
b:unpaid	b21A5S
b:uns	<NWY]7
b:unser	9=Q8O^
b:unsere	8B4FOm
b:unserer	QKa<8U
b:unterricht	]A;H^>
b:unterrichtsvertrag	<Dd=?M
b:untersuchung	;MCK@m
b:until	>=cCBU
b:updat	7DXB@]
b:update	I9)CSa
b:upi	FLAKDa
b:upload	1J3BwA
b:upper	EI@LBh
b:upto	cBaE68
b:ur	GBmB;D
b:uren	CFhJB;
b:us	L<L]aC
b:usage	FNAMGg
b:usd	U?SE<Q
b:use	?7o*HE
b:used	"@j=*a
b:using	8CaA<S
b:uso	7I^BEU
b:usted	i*7BKV
b:usual	c:?MFN
b:utrecht	GI;LCh
b:uur	>K_Za/
b:uw	)BbJWU
b:v	E>>BZX
b:va	P7^NW:
b:vacacion	7BTF/b
b:vaccin	8FWKaI
b:vaccination	3CUDl:
b:valable	4?a<LO
b:vale	&@Z/^I
b:valeur	:_HJHJ
b:valid	:AUADa
b:valida	YXUB9C
b:validity	=?a?KE
b:validità	@GiFD<
b:validité	@GcFAC
b:valido	RDaB<C
b:valt	:B^BAS
b:valuation	8G7I^S
b:value	3=JC^^
b:valuta	KR7?=[
b:van	BDV=Oa
b:vanaf	,QH=Bi
b:vast	;ARSXO
b:vat	O^6HDN
b:vece	U>GMHT
b:vehicle	:@gGNB
b:vence	^LX:3;
b:vencida	=CBNKe
b:vencimento	RW7EHM
b:vencimiento	aRY9O/
b:vendredi	L;QXRI
b:verbale	JMEM:l
b:verfällt	3?sH<.
b:verlengd	A>FTBb
b:verliert	IIaLI>
b:verloopt	45^B3O
b:verlängert	9VLL5[
b:verrà	5eC@TD
b:vers	7><HSc
b:versamento	F=;A@c
b:versammlung	GNIMKa
b:versare	cBDCBD
b:versato	V<==9Z
b:versement	KCH?2a
b:verser	w7:=8.
b:versicherungsteuer	?LLOPb
b:version	C@IE<d
b:versé	0W7EAc
b:vertrag	B=SEGZ
b:vertragsbeginn	EC5<Gq
b:vertragsende	<:c^95
b:vervaldag	ba/:1D
b:vervaldata	aHFNKC
b:vervaldatum	TaS=9:
b:vervallen	-:SD6W
b:vervalt	N6tE71
b:verwacht	KNEMCc
b:verwachten	j>EIZ0
b:very	aF9Hb4
b:verzeker	O9KO>X
b:verzonden	<D:I<u
b:vi	aA0B,a
b:via	GJ@VIa
b:viene	PSR3cC
b:vier	NHS[F:
b:viern	bC4]U1
b:view	<LCJUa
b:vigencia	S=aA:F
b:vigente	?HfDA@
b:vigor	7AWF7Z
b:vigore	FI<G=h
b:vigueur	TDPF>X
b:village	6I[J^A
b:vindt	?a>JFL
b:virement	>2==>q
b:viré	C6LMKk
b:visa	NL?=0e
b:visit	;;MAS_
b:visita	8?MAXV
b:visite	7EZ;NN
b:vivienda	=DWHDT
b:void	4@iAPG
b:voldaan	16@HBs
b:voldoen	aA;DAF
b:volgende	YU3>KM
b:voluntario	c<3CDL
b:vom	<CDGCw
b:von	JEVF:^
b:voor	@J@MW[
b:voorwaarden	GH<J=j
b:vor	a@JA.X
b:voraussichtlich	6?YH:Z
b:vorauszahlungen	y=FFE)
b:vorstand	DF=JaT
b:vos	P]Q8UC
b:vostro	:FbJBV
b:vote	'H7>qW
b:votre	>QZFRJ
b:voucher	1H8GPn
b:vouloir	aMCGIF
b:vous	<C7MSj
b:voyage	;CcH9E
b:vragen	aDLLFE
b:vrijdag	U6X<e3
b:vto	X9_LKB
b:vuelta	;I6CaY
b:vuole	VHQi40
b:válida	:D^@?K
b:válido	@La=@K
b:véhicule	@MFEbG
b:vóór	X0EPb=
b:vôtre	BJgG?B
b:w	B@SDaG
b:wage	UO2EVN
b:wait	UG<BF[
b:walk	6HWH6_
b:wallet	]<GA>X
b:want	d;?BZ=
b:war	K@:CPa
b:ward	=H:L?o
b:warehouse	BKFNFd
b:warranty	0BbB/I
b:wartung	:AaIRL
b:was	"C-FG~
b:wash	=HTK:c
b:wasser	Y67G<b
b:waste	K?EJ@b
b:watch	.XP=5]
b:water	QPO@>W
b:wattle	EL9LBh
b:way	9a3<S^
b:we	TX8Q8[
b:we'd	[G2TLL
b:we'll	T_1<LR
b:we're	V<D@TS
b:we've	B8YJPR
b:web	EH?Q_G
b:website	C@dFT?
b:wed	U<.?_H
b:wedd	LD6GO]
b:wednesday	P?-H]R
b:weekend	1G3>5x
b:weer	ACNRc9
b:wegen	@GALDo
b:weight	>LFLCf
b:weiter	MbK5AN
b:weken	CFAI<g
b:wel	KCaS,J
b:welcome	9J/G[]
b:well	:ZVGJR
b:wenn	i<Ja3*
b:went	6>/J=w
b:werden	N^(9+S
b:were	;E9H5w
b:wet	>G>J9m
b:weten	;FQWS@
b:wettelijke	>EfLFA
b:what	Ul(<[7
b:what's	eE?IO>
b:when	zO,<A<
b:where	<K_I9S
b:while	?LSIBW
b:whitlock	AHDNLh
b:whole	NHPU9X
b:whose	rKDJA/
b:wi	GKAMIc
b:wie	]QLWI>
b:wieder	9C4C^R
b:wien	FK8MDl
b:wil	WI7a9E
b:will	>ZU><_
b:wilt	VKBD]?
b:wind	7JaF?L
b:window	OCSF8W
b:windscreen	TIgMA8
b:winter	T@=COW
b:wiped	5BbL@G
b:wir	PiGDJB
b:wird	Kl58%Q
b:wish	WLZZN0
b:with	]HT?RB
b:withdraw	A80Er>
b:withdrawal	hZ4Aa.
b:withdrawn	=>[I<W
b:withhold	IMVK<Y
b:within	H@3@Pa
b:without	W93;fM
b:witnes	<LAMDj
b:wo	9E7>VZ
b:woche	_J@JCL
b:wochen	_HaV<(
b:woensdag	=HM[PI
b:won	?KGNFh
b:won't	G6Q8*b
b:wordt	T_.T4S
b:work	0@a<Aa
b:workshop	;J?L>j
b:would	f>>@II
b:writ	5KD_a8
b:write	*H5iW;
b:written	H;AaHU
b:wrong	1L:FoM
b:wrote	8H:LBt
b:wurde	/<H@3t
b:wyke	KIFMHd
b:wäre	O<2D@h
b:x	4BTH;a
b:y	?SOJSP
b:ya	588P=r
b:yard	>K6MQi
b:year	OGYM=O
b:yearly	HOLQ8X
b:yellow	8LaCXE
b:yes	9HM2O_
b:yet	=EPZ>S
b:york	fDNOL;
b:you	P@_FHS
b:you'd	]C2XJG
b:you'll	1?Z7/p
b:you're	^7Z,a8
b:you've	VPAHaC
b:your	CGlELK
b:yourself	]E:B_8
b:yr	KNlAM2
b:za	@?5?aW
b:zaal	HH=Kf=
b:zahlbar	aT.94G
b:zahlen	X???:Y
b:zahlung	V>8=7]
b:zahlungsziel	d/>D>C
b:zaragoza	EI>MGe
b:zaterdag	T@99f>
b:ze	A[^QY,
b:zeg	@I<i5N
b:zeggen	LC8e9D
b:zeitraum	X?0GAa
b:zelf	b:O<c0
b:zero	WJaMD>
b:zes	DA5G<o
b:zgraggen	INaMHB
b:ziehen	KiAD<2
b:zijn	T9(XaJ
b:zimmer	BMINHd
b:zinsen	9K>@@k
b:zit	=Ce7U?
b:zo	>>?;TZ
b:zoal	7aeJA/
b:zona	?LGMHg
b:zondag	:EJcf,
b:zone	BGbD3U
b:zu	o=9D*O
b:zum	L7QMOV
b:zur	25S>aN
b:zurück	?KFI[S
b:zuschlag	?GMKX[
b:zusätzliche	CILNOa
b:zwar	X@L[5I
b:zwei	i;G?2K
b:zwischen	GL<E=n
b:zähler	EJEMDg
b:zählerstand	EM;DcS
b:{x}	MFdCNO
b:¤	da<G=S
b:ª	^52AQO
b:º	V_'C[=
b:à	UDTUa8
b:ça	cTXDB5
b:è	NCY;[E
b:échue	K;GIHa
b:échéance	SaV:5?
b:écrivez	6HUXY0
b:édité	=@9HAm
b:élève	9I[G?c
b:émis	CKFNHj
b:émise	=JBMHm
b:énergie	HGCKGk
b:établi	DI@MIe
b:était	/D:DCt
b:été	86.R<{
b:één	aE^ME;
b:être	@B<MeQ
b:última	7DM66g
b:último	WG?W0V
b:über	7LZ>3[
b:übergabe	;H<K9n
b:überweisen	a9>96Y
b:überweist	dLJEEC
b:überweisung	C<9<2k
b:überwiesen	8>BKKm
b:übrigen	5>D=aV
b:जन	BLKMKa
b:त	eHAJD>
b:थ	eHAJD>
b:द	ZE>G?L
b:म	BLKMKa
bb:# #	KBKL:e
bb:# %	B8b<-Z
bb:# .	XhHEP7
bb:# :	TOtU:/
bb:# ;	HDVK@Y
bb:# a	WZX<'E
bb:# abc	;FaJEL
bb:# al	.;"=kL
bb:# am	L6aAXA
bb:# and	WL=EIV
bb:# ante	jH8J3=
bb:# are	QJgJ?;
bb:# au	?H9JFl
bb:# avant	GJ9iI:
bb:# b	%@dB[@
bb:# back	<F=A2o
bb:# becom	fMNON;
bb:# before	_E(@YJ
bb:# bill	7KaKLN
bb:# bis	2J3AFu
bb:# by	yK1K::
bb:# c	2KBK?n
bb:# cad	CIKMNa
bb:# can	PNeKH6
bb:# card	;<VHKa
bb:# cash	?GLNOd
bb:# charg	.GDKMj
bb:# come	X]7KKC
bb:# con	V<7KF^
bb:# credit	<JGNLh
bb:# dal	EKIONa
bb:# das	HKhHJ<
bb:# date	?I6JBv
bb:# dated	7NMNMj
bb:# datum	CNKN@i
bb:# days	_<[IH>
bb:# de	KWAB:Z
bb:# del	%UYXBT
bb:# delinquent	bFLOM@
bb:# di	;F=acB
bb:# dollar	hJ1F2M
bb:# du	FKFNNg
bb:# due	Y:;HVL
bb:# días	<EoXD,
bb:# e	a(1ESM
bb:# el	HnOH58
bb:# en	?=F73q
bb:# ends	BMiLK9
bb:# entro	[A?D9N
bb:# er	]P<FFF
bb:# eur	pW%A2=
bb:# euro	T_+1;a
bb:# expir	:FaLIH
bb:# f	[HQH>J
bb:# first	9GIKKa
bb:# for	Y<N@.V
bb:# from	W]H=;C
bb:# giorni	V:YB:J
bb:# goes	Ga1JEZ
bb:# h	OEYF"X
bb:# has	aI6G9Q
bb:# hasta	VK8ZAO
bb:# hrs	8E^IaD
bb:# if	]H?R2P
bb:# il	8aOJSJ
bb:# in	H^2GTQ
bb:# is	yNEE41
bb:# issu	8LQMGg
bb:# ist	:LTLe<
bb:# kg	UA;HAW
bb:# km	=LCLCl
bb:# kr	[H<KAI
bb:# ksh	jG=LL8
bb:# kwh	>J>MIi
bb:# kč	dGAJB?
bb:# l	NG<JBa
bb:# last	QH0HdE
bb:# leav	]XZDG2
bb:# left	KFbLAA
bb:# lessen	AMGNEe
bb:# maanden	:OlG?8
bb:# mese	?6pDF5
bb:# mesi	@>RM>Y
bb:# mo	@GALGh
bb:# mois	<AZ@YJ
bb:# monate	@Fb^E+
bb:# month	?-d?8S
bb:# must	ZH:V.O
bb:# nd	Q]AG<L
bb:# niet	YLE=KL
bb:# no	aF=;?Z
bb:# of	KUSE7S
bb:# off	YE5IBY
bb:# on	^lBEF:
bb:# op	H@2ADa
bb:# order	<KDOJj
bb:# p	DBaE<O
bb:# paid	@B3KFj
bb:# parte	=^CMJL
bb:# payable	J==FF[
bb:# payment	p:MNK7
bb:# per	S0SHAU
bb:# q	BNFOKd
bb:# r	<IULKW
bb:# reach	=FVIEe
bb:# receiv	.GILJt
bb:# reduc	aNOOOA
bb:# reward	<JfNN<
bb:# s	TA1EXR
bb:# sat	SGAN<X
bb:# scade	M:FNa7
bb:# scadenza	s+TLL.
bb:# scaduta	?FKONe
bb:# se	BbGH;Q
bb:# shall	CBEIId
bb:# should	?H=LW]
bb:# so	L_RE6F
bb:# st	WU9Ha@
bb:# stand	PN8NDa
bb:# start	aIaNI<
bb:# tagen	WK7FDX
bb:# taken	2;^NL[
bb:# th	JW(HF_
bb:# that	5GJMFn
bb:# the	X>NKaC
bb:# this	;JBMIg
bb:# through	bH4I>G
bb:# till	:H9MFl
bb:# to	sG"BDE
bb:# tot	EM:Z^H
bb:# uhr	;ELD+j
bb:# uiterlijk	u;HJF0
bb:# until	AF2LBm
bb:# up	iMAKE9
bb:# uur	@Ma[[1
bb:# van	IMJOKa
bb:# vence	d;LNK8
bb:# vencimento	aHNOPE
bb:# vervallen	>FiLG<
bb:# vom	ALFNKj
bb:# vóór	;BHKEh
bb:# was	J5=MGe
bb:# week	MGNIaE
bb:# were	-IMMHt
bb:# which	IX=JAZ
bb:# will	PQGF=V
bb:# wird	6ZSEGJ
bb:# within	BLBMCc
bb:# x	>DVKEV
bb:# y	XXJE=K
bb:# year	#@c@1S
bb:# you	^JCL@K
bb:# your	AMgNM@
bb:# yr	56pI45
bb:# {x}	aHcC-9
bb:# ¤	^V;>6R
bb:# ª	X7>GTO
bb:# º	Za-C[4
bb:# à	?IdE=H
bb:% #	<M9OLo
bb:% by	gNKOL;
bb:% off	?F8JBn
bb:% until	8LoNM4
bb:. #	O^ZCM@
bb:. :	DMIMLb
bb:. bis	+B)H[k
bb:. by	[M@N_7
bb:. date	BKBNGf
bb:. on	TGcI:@
bb:. {x}	JELJ=^
bb:. ¤	_^9HC?
bb:: #	OMWG1R
bb:: am	FLEI;i
bb:: between	HKFObD
bb:: bis	VKEB3a
bb:: dal	>CMEaG
bb:: de	VZ;@DT
bb:: del	T>JG6W
bb:: der	>AOD:a
bb:: desde	_F1JCR
bb:: die	XF_;X;
bb:: du	CEaJ7I
bb:: due	rE>NX)
bb:: el	2i?G;M
bb:: fino	KNbEDH
bb:: from	?I_KEH
bb:: hasta	NAR]W9
bb:: il	FGaGk-
bb:: in	R@aI7K
bb:: invoice	4MMOJm
bb:: it	BOgNH9
bb:: la	WaMH9?
bb:: last	6HPIEg
bb:: le	TbVIX4
bb:: mr	GMFM;g
bb:: no	GJ6?2k
bb:: on	8F;NHr
bb:: r	kGJOJ6
bb:: samstag	AE:EHb
bb:: saturday	5E=JS[
bb:: the	K_@B.U
bb:: thursday	<LBKWQ
bb:: tuesday	aHDLLB
bb:: vendredi	@K?_OI
bb:: votre	DISa?N
bb:: we	BVHG9a
bb:: you	jD[;+6
bb:: your	e:eDK,
bb:: {x}	N=gDNC
bb:: ¤	dK.G=K
bb:: à	;K8TbK
bb:; #	^H[M=<
bb:; el	;a9H9P
bb:; the	Z:_D4G
bb:; we	Q?7a;U
bb:; your	DJ=M]R
bb:a #	UKdBQ9
bb:a c	aABMFC
bb:a card	lGD?8K
bb:a check	kH88,M
bb:a cheque	jGAF3E
bb:a copy	:MUJi5
bb:a fine	SOCIa>
bb:a head	fI>KHE
bb:a m	9GaF=L
bb:a member	TK_G?C
bb:a más	[<6]GC
bb:a new	H9^>6R
bb:a pagar	n9DCC8
bb:a payment	p=GKF4
bb:a place	KOLOHa
bb:a su	:aWF@E
bb:a tu	D[:K_O
bb:a week	cCILIA
bb:a {x}	_EGX:F
bb:a ¤	U9FJL[
bb:a été	@73B@z
bb:aan de	8D?JVa
bb:aan m	1GMNNo
bb:aanvullende verzeker	=?T9BY
bb:ab :	2k]H<4
bb:ab am	_KNMN9
bb:ab dem	B5-F@{
bb:ab {x}	[>:HZT
bb:abbuchung :	ZVCKI<
bb:abc #	;FaJEL
bb:ablauf :	@GnMG3
bb:able to	VL]D9D
bb:abo bis	MOj6JG
bb:abo läuft	MNeHM<
bb:abonnement est	?@a:GY
bb:abonnement se	FHP@KY
bb:abono en	@ACMIi
bb:about our	BLAHbC
bb:about the	6JDK]V
bb:abre el	<EXJBS
bb:abrechnungszeitraum :	CM>MEk
bb:abrechnungszeitraum {x}	GNAKLb
bb:abzug bis	aNLJKB
bb:acaba el	T:p>2.
bb:accept it	SN:Ii7
bb:account #	5@JMMo
bb:account :	/>8IXj
bb:account and	<hBMK>
bb:account are	4HKLaU
bb:account before	SIA^7V
bb:account by	X8SN"Y
bb:account ending	GL@NMb
bb:account for	O?;I@b
bb:account no	?NJVK_
bb:account number	bLJOI?
bb:account on	YY+O?K
bb:account to	bB>HCI
bb:ach deposit	7JOOPi
bb:actual read	JMHOIa
bb:actual {x}	JNFONa
bb:addebitata il	AR@LBY
bb:addebito in	@TGLKR
bb:added to	DY?NJX
bb:advance charge	CKNNNa
bb:af op	-Yk:.>
bb:after the	KD?GYW
bb:again by	>JBMPe
bb:again from	IMHM>g
bb:again on	YEQG"T
bb:agreement come	LNiML7
bb:agreement dated	IM<JKk
bb:agreement is	DLJJHa
bb:agreement sign	?J=KGe
bb:agreement you	3KXLFZ
bb:aid certificate	KN@OaW
bb:al più	O=9^SI
bb:al {x}	?D4=:w
bb:alle ore	LMlLJ4
bb:als u	LKZa80
bb:also bis	]J]T=2
bb:alter saldo	CILNLa
bb:am :	G:kI)C
bb:am mittwoch	=G<CP_
bb:am samstag	HLGLk7
bb:am {x}	bK&@_H
bb:amount due	W<EIAQ
bb:an der	IIEMJb
bb:an die	bDCHZ>
bb:an end	;IZICN
bb:ancora fino	<I]?Y@
bb:and #	7E5M>t
bb:and a	;J7HLj
bb:and come	ZHcL>E
bb:and content	EJ6LHm
bb:and ending	?LjNL7
bb:and ends	GLaMKB
bb:and is	p=OJ[)
bb:and it	YJEJ9W
bb:and no	gLW??1
bb:and on	eCQJG;
bb:and pay	dC;J<F
bb:and reopen	DMENDj
bb:and return	?LZ@LT
bb:and runs	KMoNK2
bb:and send	3L<Jv.
bb:and should	LJ:K7h
bb:and the	U5aC^:
bb:and then	cKJOMG
bb:and we'll	R99MaL
bb:and will	(;Y>8g
bb:and you	ZKQH7K
bb:and ¤	^YSKJ7
bb:annual meet	:IFK'w
bb:annulée le	DLCFId
bb:another #	?JTI;_
bb:ante de	ZYOd8+
bb:ante del	a"ISg4
bb:any day	PI8H2h
bb:any time	[H9^FI
bb:anyone who	LMGL@]
bb:anzahlung #	KLJG?a
bb:appear on	<LGL<k
bb:appli from	IK>NLc
bb:appli until	ALfKB>
bb:apply from	KL@NHi
bb:apply to	;M@LCl
bb:appointment is	MMGNg7
bb:apr jun	lHHIC5
bb:aprè le	>>jQ4;
bb:are #	gMGNI>
bb:are back	BOLOGd
bb:are clos	;L=LFn
bb:are due	[C5J]@
bb:are in	?KJK2j
bb:are on	1LSH]J
bb:are open	?M?LaG
bb:are those	JJ@LH^
bb:are to	?L?JQ_
bb:are up	PLmMF.
bb:arriv by	UJ@CKT
bb:arriv on	5I;MJs
bb:arrive by	ND(=N_
bb:arrive à	<?bE@G
bb:art .	;CVBbC
bb:as a	DIuG['
bb:as at	:G5LEw
bb:as follow	5HJOMl
bb:as from	:>]JJJ
bb:as of	-C=JH~
bb:as on	@K8NHm
bb:as you	RI]D;I
bb:ask for	KG:E]O
bb:asked for	S@2E4]
bb:asked you	:LJNKi
bb:asking for	DLJHAa
bb:at #	WAkCU3
bb:at :	HNHODc
bb:at any	ZI6Cb=
bb:at least	?HUELX
bb:at mine	@MGLf?
bb:at noon	^IYH4D
bb:at our	4LZEQa
bb:at the	kQE<V6
bb:at your	O?GF9b
bb:attendiamo il	gAIIJ8
bb:au plus	W?ESTE
bb:auction on	<MGOCh
bb:auf den	<BeU7B
bb:auf ihr	3DBBJl
bb:aura lieu	AaAIRG
bb:aus :	8EBJKm
bb:aus den	LK5JJi
bb:ausgeführt am	EKDNKb
bb:australia day	DMEL>i
bb:auszug aus	LL<KKc
bb:autolettura :	BJ8Kh>
bb:automatically on	Z:M<IP
bb:autopay schedul	7o?GF5
bb:avant le	T/IUa@
bb:avez jusqu'au	]H4Ja,
bb:aviso de	D?6Y>_
bb:avviso del	FICKJg
bb:away from	@BAMHk
bb:away on	QAaIEB
bb:b #	KC[Gf0
bb:b .	SG_J>A
bb:b f	8DDMGk
bb:baby is	7HCM3o
bb:back at	6IcDVA
bb:back by	=D(L_Z
bb:back for	NLaI9H
bb:back from	R_>KTA
bb:back in	ZIMFa:
bb:back on	a9QCLB
bb:back the	EM5CdH
bb:back to	9EA=bU
bb:back with	KL9L_H
bb:baja hasta	FM?T>X
bb:balance #	I8XJEV
bb:balance as	AGFOOd
bb:balance at	>KHMKe
bb:balance by	^<KMJP
bb:balance due	c4AJ:D
bb:balance is	EaLONC
bb:balance on	)VAMJe
bb:balance ¤	c=JNKD
bb:banco el	Pf:D?=
bb:bank account	5YPMQS
bb:bank holiday	aC=LEG
bb:bank on	_a7JB;
bb:bank transfer	EDEKCa
bb:bank will	s9;MJ0
bb:bar erhalten	=MLNKe
bb:basta una	C?ZWCC
bb:be able	VL]D9D
bb:be added	DW<ME^
bb:be back	KG+FOd
bb:be bill	nM>NM/
bb:be cancell	:JdHMA
bb:be charg	Xs"FE3
bb:be clear	mLCJC4
bb:be clos	7EDLEg
bb:be collect	-T:J6d
bb:be credit	S>;LEa
bb:be debit	_T;LFB
bb:be finish	8KDM<e
bb:be given	fNHME<
bb:be grateful	fMKLE9
bb:be hand	9F;EhU
bb:be held	9KHN^K
bb:be here	]LAM<S
bb:be in	V<MP#^
bb:be left	aH4MCY
bb:be lodg	]A4Gc1
bb:be made	SD?COT
bb:be mail	9K9C=q
bb:be off	5EUE9c
bb:be on	:29EnH
bb:be out	5GaIGS
bb:be paid	mE"I?K
bb:be post	DL>NFg
bb:be put	NAaH[?
bb:be ready	@G=N]O
bb:be receiv	eJ;AO=
bb:be releas	BJGOIc
bb:be renew	7Ba?AP
bb:be replac	@NaK<P
bb:be return	<LEK_O
bb:be seen	WMFL>a
bb:be sent	HC@JVX
bb:be settl	eK5H8H
bb:be shut	?L;NJl
bb:be spent	3KkJ;>
bb:be taken	Nj1FNF
bb:be test	LN@NHb
bb:be there	THCK:a
bb:be used	1FhC2J
bb:be with	GC%aJ]
bb:because you	@G9NCm
bb:bedingungen stand	LL:IKg
bb:bedrag staat	7<LLMk
bb:bedrag van	]/KNMN
bb:been on	KN;NHh
bb:been paid	KNYI_9
bb:been receiv	jNKaA0
bb:before i	eLLLI;
bb:before it	8LFa>d
bb:before midnight	@KOLDa
bb:before the	mECY"D
bb:before we	[E<[N@
bb:before you	rI/J69
bb:before your	gKF]83
bb:before {x}	SL<@GW
bb:befristet bis	=EW>6T
bb:began on	CI9JCm
bb:begin :	GJEK?c
bb:begin on	4CKHgD
bb:beginn :	BF@JRW
bb:beginnt am	FKALId
bb:begint op	FB@G7m
bb:bei uns	aHfF;9
bb:bei zahlung	eMGHC<
bb:beitrag #	;RFLJc
bb:beitrag für	4JJMJn
bb:beitragsrechnung zur	DKLLHc
bb:bescheid vom	MLJMIa
bb:bestellen sie	<G<:_R
bb:betaald op	R@6IIZ
bb:betaalt u	_XGI:D
bb:betalen op	pFKKN0
bb:betalen voor	@AFIEd
bb:betrag dankend	E?KMK^
bb:betrag von	7hLMN?
bb:betrag wird	2ZJMLN
bb:between {x}	<GMKUW
bb:bezahlt am	:JHNNi
bb:bij de	XPa9T1
bb:bij ons	SKOR7X
bb:bill :	QX@MGK
bb:bill by	_LDI8I
bb:bill date	>BXFB_
bb:bill for	LNBMKb
bb:bill no	?MLNNf
bb:bill period	3DEIHj
bb:bill to	mL=LH5
bb:birth date	JNGNKa
bb:bis #	3H/A3z
bb:bis :	NC_V1E
bb:bis einschließlich	JHGaQ9
bb:bis freitag	_KB^5@
bb:bis längsten	bC?CAN
bb:bis {x}	F=*a8i
bb:bitte bis	X@NWR(
bb:bitte zahlen	nMKE=8
bb:bitte überweisen	hLGGA>
bb:bitten um	LIA>a?
bb:bloccato fino	AG:G@m
bb:blood test	GM?Lc>
bb:board meet	JMJN8h
bb:boiler man	<NIL[J
bb:bond matur	?I^HAH
bb:book #	EM@O@o
bb:book :	BL;N;l
bb:book before	2L@J4r
bb:book by	"IfA9a
bb:book for	MB/JaM
bb:book on	pI5L74
bb:bought on	DFCOOd
bb:box #	1@a?;T
bb:breakdown cover	9GMLL[
bb:brest le	JKAMFc
bb:bring a	KJBH=c
bb:bring this	LL<K<j
bb:buchen den	]QMNN>
bb:buchen ihn	7dMMNC
bb:buchen wir	X_BFF,
bb:bus pass	CLhMH9
bb:but only	BMcHV?
bb:by #	IBZW_5
bb:by :	d<IR:N
bb:by bank	@JGLEd
bb:by card	<;BKHk
bb:by close	^J4GFO
bb:by direct	.bEI:P
bb:by fri	YJ?WQ<
bb:by itself	<^:OFT
bb:by our	bL>I?F
bb:by paying	rKEF=.
bb:by sat	nNII=4
bb:by the	X9VO=M
bb:by us	7@WC9b
bb:by you	zC3E-2
bb:by your	0EGNEr
bb:by {x}	NC"ODe
bb:c #	a>XG9E
bb:cad account	CIKMNa
bb:caduca :	AIgMH:
bb:caduca el	58bD>K
bb:calendar year	_KBL>G
bb:calendrier des	>GCIBj
bb:call for	d[]C;7
bb:call on	TB5HVX
bb:call us	JGRZX,
bb:came on	AMHOKc
bb:can ask	:N@H^Q
bb:can be	>>Y:>a
bb:can do	2I9@Nc
bb:can hold	fJ7F6O
bb:can still	>JWHLP
bb:can you	WLY:T,
bb:can't be	8HuL;-
bb:cancel by	:I8a^0
bb:cancel your	>HGGN^
bb:cancele ante	GM?aGD
bb:cancell on	:HFDLf
bb:cancellation until	CG:4aO
bb:car park	JLBM5h
bb:card #	XG/LJ_
bb:card again	e59LIQ
bb:card by	W2"9F^
bb:card in	49GJIi
bb:card on	dK,BEL
bb:card payment	McALH=
bb:card valid	KIlMK6
bb:card you	;EQK]L
bb:cargo a	:W=AGV
bb:carri on	ZFFC6X
bb:carte de	BBdI9X
bb:carte le	@^?JJM
bb:cash or	oHJMI3
bb:cease on	@F_LGF
bb:cease to	<ItK=+
bb:cerrada el	KJKNGa
bb:cerrado el	JIDLDa
bb:certificate is	HM]K=H
bb:certificate valid	NOlOM3
bb:cesserà il	?BSE;V
bb:cette somme	b=>B>M
bb:chang on	XJYLE@
bb:change on	>JGM<i
bb:change your	7GaBd/
bb:charg for	>KGLLe
bb:charg from	GBGKMe
bb:charg on	Rg8CF5
bb:charg to	Ic0HKI
bb:charg {x}	>FUIJT
bb:charge :	_;7I?U
bb:charge for	aC8I@N
bb:charge of	9<:EAp
bb:charge {x}	6@=MKq
bb:che il	FF=L?j
bb:che la	BB2Im8
bb:check by	rL>A:-
bb:check date	8K?NDr
bb:check in	TI2LZI
bb:check on	bG8MFF
bb:check out	.BOK9a
bb:check up	7I8LQg
bb:check will	8JBEDj
bb:check ¤	AKJNNa
bb:chez vous	<BE?[V
bb:chf #	k79?IE
bb:chiuso il	CKCKFc
bb:chèque n	9NOPOg
bb:chèque à	jLEB=:
bb:cierra el	4=fA9J
bb:cierra por	GF9H:o
bb:clas :	:G3JWU
bb:class begin	LNLNDa
bb:class start	HMFOJb
bb:classe de	AIAONe
bb:clear by	zI=F5-
bb:clear it	UOCMX<
bb:clear on	9JFNGl
bb:clos :	8G=N<p
bb:clos balance	@EFLLh
bb:clos for	II,H/w
bb:clos from	@M=MFs
bb:clos on	5:qCGB
bb:clos to	YM+K;f
bb:clos {x}	CM1L=x
bb:close of	aEXB7D
bb:close on	:EZXa<
bb:coach leav	=IEKZS
bb:coche vencimiento	CKCNMa
bb:collect :	>@CL7q
bb:collect by	@MEK_K
bb:collect from	D7=LBi
bb:collect it	FFGMaT
bb:collect on	Fm>K:=
bb:collect the	_EILY>
bb:collect this	7iLNI8
bb:collect your	7=ALa^
bb:collect ¤	KcALLE
bb:come and	3HSKAg
bb:come back	WJOL;O
bb:come by	aI>=/Z
bb:come down	YK7LES
bb:come in	aH9[4G
bb:come off	KVo@87
bb:come on	"9,E]^
bb:come out	VO5J;S
bb:come to	>DaERG
bb:coming up	hDZK?7
bb:commande du	KJGNJc
bb:commenc on	=JGMJa
bb:commenc {x}	AMkNM6
bb:commence on	:L8HHo
bb:como muy	P<QZ<H
bb:compra :	IKDOHf
bb:compte le	WJ>C>T
bb:compte n	KNEMKa
bb:compter du	9<OF<m
bb:con #	EX5YHX
bb:con efecto	IE6HHj
bb:con fecha	9G1_7i
bb:con la	=@SP/j
bb:con tarjeta	Z?;EBV
bb:concert is	=LJMWR
bb:conclud on	=JmJD7
bb:confirm that	=MBMDf
bb:confirm your	<L<NIe
bb:constaté le	<MKMCi
bb:conto al	LGGKKa
bb:conto entro	<DDB=h
bb:conto il	EmGKH2
bb:contract eindigt	NMiKN8
bb:contract ends	MMR@MQ
bb:contract is	ENdMLC
bb:contract period	NObMN@
bb:contract runs	LN@KJb
bb:contract with	;LO>IY
bb:contrato de	FJgJI<
bb:contratto scade	NMbLLA
bb:corso :	CJ?M>k
bb:corso dal	MMeML<
bb:cosa importo	ZbHEF1
bb:could start	>JMOFe
bb:could you	mK=B8?
bb:council on	EL@OLa
bb:coupée le	IHINHb
bb:cour jusqu'au	MLoHI2
bb:court jusqu'au	9Ga;TC
bb:court on	1I6KaV
bb:cover ends	CIeLK>
bb:cover from	GJ9LIj
bb:cover start	JL@NJc
bb:cover stop	KNhJL7
bb:cover will	>LUIKQ
bb:cover you	DN@IFb
bb:credit card	XG:LIT
bb:credit on	;FANKk
bb:credit to	XD9K;X
bb:crown court	DN9M[M
bb:cs #	DMIMKc
bb:cuenta de	=mBE?C
bb:cumple el	LGkGL6
bb:cuota #	fP<KI;
bb:current account	G>IMLa
bb:current month	@HFMMe
bb:cut off	nF<I>8
bb:d #	<EYIHM
bb:d o	DL6LJm
bb:d'ici au	d6LSV1
bb:d'ici le	Z91aFM
bb:da lei	C@8CdP
bb:da pagare	iHJGH;
bb:da {x}	?E9F8o
bb:dagteken :	CLENHg
bb:dal {x}	7@_8QK
bb:dan moet	ANDS0[
bb:dance school	HKDLGe
bb:dankend erhalten	E?HML_
bb:dans votre	?AHHGf
bb:das geld	a[-(TC
bb:das jahr	a<ADII
bb:dat het	fCC<BB
bb:dat kan	U@S]F?
bb:dat op	_E<[D>
bb:dat uiterlijk	5K?_BT
bb:data :	Z:;J<R
bb:data de	ECDNLi
bb:data di	.P_EAT
bb:date amount	Y7IIHK
bb:date and	INJOBe
bb:date d'envoi	INGOKa
bb:date d'expiration	@G_KJF
bb:date de	,ZaIBY
bb:date description	=CKLKj
bb:date detail	@IINLf
bb:date du	6aQDDF
bb:date due	^;5CSB
bb:date for	qASIa"
bb:date gros	8LMNMi
bb:date is	0DMa6X
bb:date item	AJLMHb
bb:date limite	W:YW@@
bb:date of	<ETHIa
bb:date s	6H^JBK
bb:date transaction	>JMMKe
bb:date valeur	CEJLJc
bb:date with	iNGNJ8
bb:date without	aNHMFB
bb:date {x}	eA[H?9
bb:dated :	:KCMCo
bb:dated as	JNCMMd
bb:datum :	1F2I'~
bb:datum bedrag	0BONNp
bb:datum splatnosti	cG?E;A
bb:day :	"DLA(o
bb:day before	_a9E:I
bb:day for	a?LA]3
bb:day of	/>[>/Y
bb:day on	/MQ^TH
bb:day to	NB0^l#
bb:day with	:JWG7Z
bb:days :	eA2L@I
bb:days after	BKBC<f
bb:days ahead	cJDLBG
bb:days and	9I^NXH
bb:days before	CaQW;L
bb:days of	AEJG4h
bb:days so	_M8L>Q
bb:days that	GKaCSG
bb:dd :	TFDM@_
bb:de #	Z;a93M
bb:de app	FMAa6^
bb:de baja	8DbU5D
bb:de cargo	[N?G?J
bb:de compra	HJCNGf
bb:de compte	HFDLBb
bb:de eerste	SeE@H>
bb:de emisión	CKIMGe
bb:de facturación	BM<H]R
bb:de février	HKSL:W
bb:de garantie	INhLL9
bb:de invierno	AN;I=i
bb:de la	:2K<Hk
bb:de laatste	FUdB>C
bb:de las	AIR_U@
bb:de location	MMfNM:
bb:de nacht	LLGMCd
bb:de nota	J_HL>F
bb:de nous	TIQ]F5
bb:de pago	VH:BDR
bb:de paiement	_Z?DG>
bb:de premie	YX<DAJ
bb:de printemp	FI@DAk
bb:de que	_J<^E>
bb:de su	9o@T6B
bb:de tu	?[aLEF
bb:de validité	DJgIG=
bb:de vencimiento	K8aK>L
bb:de verser	dGCIF?
bb:de votre	OfA]W+
bb:de week	FJGL<c
bb:de ¤	fJUB7<
bb:deadline :	PB;Pe3
bb:deal on	=J?NLf
bb:dear mr	rEHHB/
bb:debit :	6]HK@Q
bb:debit on	]O:H8J
bb:debit order	Jj<LE4
bb:decorrenza :	LLBNEf
bb:deduct from	WkFNH2
bb:deduction date	rEGLH.
bb:del #	JEH=cD
bb:del periodo	>KcIED
bb:del {x}	L=eHHB
bb:delinquent after	k>1HD?
bb:delinquent if	hMJML7
bb:deliver on	GNHOe=
bb:delivery on	EMAMEc
bb:den betrag	JdHEDC
bb:den ferien	@I=J@i
bb:den vertrag	;H=TZa
bb:deposit date	6JDNKm
bb:deposit of	]H@L9M
bb:deposit on	;HDOMf
bb:deposit receiv	8MONNh
bb:deposit ¤	aDKL@C
bb:depui le	-B3E9~
bb:der am	;GEMJi
bb:der betrag	eZ<A@<
bb:der vertrag	FFY;CT
bb:dernier jour	NCLU1V
bb:derrama #	^c6LD1
bb:derrama para	cJMJK=
bb:derzeit bis	MOjIL6
bb:des {x}	FMJNJb
bb:description charg	CDLMLe
bb:description charge	FJMONa
bb:desde el	PP5P9c
bb:desde las	KN,MIx
bb:detail amount	CKNNMa
bb:detail out	DKJNLb
bb:di #	GZ?69d
bb:di emissione	ECBMHd
bb:di pagamento	g@FKH<
bb:di scadenza	2bgJL1
bb:di ¤	JD>M=h
bb:die #	Kb[A??
bb:die erste	Ja;H8[
bb:die nächste	:VaKSD
bb:die rechnung	aGGGDD
bb:die übrigen	GMFJaB
bb:dies on	TDhH;8
bb:direct debit	"d3?J_
bb:disappear on	:@]J]=
bb:disdetta del	MM]<IQ
bb:disdetta entro	DKBe<B
bb:disregard the	?NKOJb
bb:dit bedrag	FJCFCb
bb:do it	8K9T_S
bb:do not	CM<bNM
bb:do so	bJ[HS)
bb:dob :	<J;LCp
bb:doc no	?NKNNd
bb:doit nous	SH9aGK
bb:done by	BM4EbS
bb:done on	1EfJ;F
bb:door on	GGAMMd
bb:door open	COJOKb
bb:down for	aHDGW=
bb:down on	3FYKG]
bb:draft on	7aFNNV
bb:draw is	;KEN<n
bb:draw of	DLJONb
bb:drop in	QMGM/l
bb:drop it	UK9JXJ
bb:drop off	Q?aD9J
bb:dt .	a=9J<O
bb:du #	PF:KD^
bb:du lundi	IJBHAi
bb:due :	V9c;b'
bb:due after	eI<MLI
bb:due amount	qBMML2
bb:due around	>I:L7k
bb:due back	8E8Ij=
bb:due before	EIaG-Q
bb:due by	LXaCDH
bb:due date	l77FJA
bb:due dt	a<DJ7F
bb:due for	5:b>@O
bb:due in	;:8DMj
bb:due on	_2%HSR
bb:due to	":YD@t
bb:due {x}	19<IYl
bb:due ¤	mMMON4
bb:dura hasta	BM^E@M
bb:durata :	HKPF=V
bb:dès le	>AWD=[
bb:débit crédit	FFKLHc
bb:débité le	?eFLJ>
bb:début de	FW9L?c
bb:délai de	cDGTL<
bb:délivrée le	GGAMEc
bb:día :	8>QAQS
bb:día de	[;UC0Q
bb:día para	aJFaK7
bb:dû le	S=KMFW
bb:e #	lFAF/D
bb:e .	U]WGC;
bb:e f	LHVM?R
bb:e il	NE?LEa
bb:e la	?6:HVc
bb:e mail	7BTRTY
bb:e termijn	J@GNJY
bb:each month	5f=LIS
bb:each on	a7MOMC
bb:each payable	bMOOO>
bb:each to	aIFK>N
bb:early bird	<JAMBl
bb:early on	?LANMd
bb:ee ee	DKFI?b
bb:een jaar	CWJYZ3
bb:effect from	7C]DFO
bb:effect on	9LaKEO
bb:effective :	DM;NFm
bb:effective date	]J%IHR
bb:effective {x}	KKrLK.
bb:ein jahr	FNWaK@
bb:eindigt op	U?aC@E
bb:einer frist	AKk5F<
bb:eingang ihrer	HMLILb
bb:einlösbar bis	:Bb?5M
bb:einzahlung bis	fKKKI;
bb:el #	j<?KF>
bb:el ascensor	bGHJHB
bb:el banco	Af@IG?
bb:el contrato	9Bl:6@
bb:el día	OPTX:I
bb:el importe	SaHC=L
bb:el mart	UF6BRY
bb:el pasado	>A<MHk
bb:el primer	Aa=HDQ
bb:el próximo	A^XVK6
bb:el recibo	H^@E=M
bb:el seguro	7CMKGd
bb:el viern	aE6^W,
bb:el {x}	H[E>gC
bb:email of	INCNMb
bb:emessa il	GIIMHa
bb:emisión :	BKBMFi
bb:empiezan el	GG@IPY
bb:en #	-DL>Xi
bb:en congé	BM3=<k
bb:en cour	DBk>;A
bb:en cuenta	QY:G_?
bb:en dat	9BTCG^
bb:en de	NDAF=a
bb:en dos	aYCJ6E
bb:en el	Y@NBMU
bb:en is	JHGNBa
bb:en la	XV"_f4
bb:en ligne	Z@AGVI
bb:en met	TD]UI?
bb:en op	=AYH[D
bb:en recepción	DI8Sh7
bb:en service	LNBNFd
bb:en su	]E<BSQ
bb:en troi	K7LMM[
bb:en tu	=hCIH:
bb:en vigor	7AWF7Z
bb:en vigueur	?IRKA]
bb:encaissé le	8KLONi
bb:end :	5KAGJe
bb:end date	;GeDG@
bb:end of	f=aW;2
bb:end {x}	?M>JMe
bb:ende :	:G.K;s
bb:ended on	:G0FBr
bb:endet am	/<V_7G
bb:endet mit	EDVH^2
bb:ends :	B?TF>P
bb:ends at	?M]L@G
bb:ends on	'BhP2G
bb:entitl to	8K7LFn
bb:entre el	Z89K=a
bb:entre le	;;=GYY
bb:entro :	?JcQP3
bb:entro il	_#>S[D
bb:entro {x}	WW,UOK
bb:envelope by	fLHKN8
bb:er ist	WD@D?]
bb:er op	cB?A@G
bb:erhalten am	EMIONa
bb:erlischt am	?Fh_A.
bb:erste miete	IECNGa
bb:es am	TC=H;d
bb:es el	^CDQa9
bb:es nicht	@NHXM^
bb:est en	HKGF?b
bb:est fermé	MNENIa
bb:est valable	JMtJB.
bb:est à	aAOCa3
bb:estará en	EK7K@m
bb:estimat delivery	AFBK@e
bb:estratto conto	KGEKKc
bb:et le	XaNEV;
bb:eur fällig	^<ENIM
bb:euro è	e=DLDD
bb:exam :	GMEMaA
bb:exigible le	kR=H?4
bb:exp .	>?IGB]
bb:expect it	BMDH>c
bb:expect the	OLCH?Y
bb:expect to	,H8E0x
bb:expir :	UCaD<>
bb:expir at	;NcNND
bb:expir on	*AbF=M
bb:expiration :	:BrJA/
bb:expiration date	6BOFCX
bb:expire le	;@aG,G
bb:expire on	1CAJdR
bb:expiry :	@HPHCV
bb:expiry date	,BlFBB
bb:expiry of	FKpMM0
bb:f #	OG?LGW
bb:f .	JF^JY?
bb:factura #	9EJMHq
bb:factura del	:G@D_K
bb:facturación :	EN?NLe
bb:facture #	9HHLHm
bb:facture du	EDKNKh
bb:facture n	DKFOMe
bb:factuur #	JGFLJc
bb:faire parvenir	fJJED<
bb:fait à	FE1G:p
bb:fall due	u@KD6/
bb:fall on	^A*F>L
bb:fase #	DLBNEj
bb:fattura #	ADGMIr
bb:fattura del	?E^KDI
bb:fecha :	%?<H6~
bb:fecha concepto	CEMLKd
bb:fecha de	ALM<SZ
bb:fecha del	EMAHDk
bb:fecha límite	[;S[@@
bb:fecha tope	g?8O:F
bb:fee for	>MCLEf
bb:fee letter	BLNONa
bb:fee period	>HDLMf
bb:fees are	aJBLIH
bb:fees for	cKALL@
bb:fell due	?G;K?g
bb:fermé du	MM<NKh
bb:fermé le	JKAKEg
bb:fermée le	JIHMGa
bb:fibre #	BKONIb
bb:file :	=DDMLc
bb:fill in	BNHLe=
bb:fin de	2@v?:4
bb:fin le	I?P6;X
bb:final balance	Y^GNJ4
bb:final bill	5KKLGk
bb:final date	tIANF-
bb:final day	IFVI;Q
bb:final instalment	LB@LK^
bb:finaliza el	BGiHH9
bb:findet am	IJIM2l
bb:fine if	mMHLF5
bb:fine of	jJCL?<
bb:finisce il	C<eF<B
bb:finish by	4G'G1z
bb:finish on	A=vC>5
bb:finit le	HFhAB:
bb:fino a	RDQ[1J
bb:fino al	O3SQIO
bb:first aid	9D[K:O
bb:first day	E>&EJl
bb:first half	N<LMCW
bb:first instalment	S]NMN8
bb:first lesson	>=>FlB
bb:first of	fQ@KGB
bb:first on	Jb9JAM
bb:first one	f[AM>;
bb:first payment	Q*@JCa
bb:first quarter	T<ILKQ
bb:first time	ST=LJS
bb:first ¤	e8CMKH
bb:fissata per	@AFDbJ
bb:fixed for	AL1MaX
bb:fixed rate	8GeMKG
bb:fixed until	?LRKFU
bb:flat #	@KSM@Z
bb:flight from	JNGOKa
bb:fois .	K7LMM[
bb:fois le	CeWKC;
bb:follow by	;K@J:i
bb:for #	B8WHH[
bb:for :	*BSIgJ
bb:for a	;DLRZT
bb:for all	=^[Ja6
bb:for another	;L[I9S
bb:for anyone	>MEM>g
bb:for by	BNCK;d
bb:for free	>GhLV4
bb:for good	aFMKBA
bb:for it	eY&?%L
bb:for jury	MOEOaB
bb:for new	@B4MGn
bb:for one	:JNLIY
bb:for our	:L^L?U
bb:for payment	i=@J?=
bb:for renewal	>?[>BO
bb:for service	6KhM<=
bb:for the	]O6DEZ
bb:for three	FOcMG@
bb:for twelve	IJELJa
bb:for two	:ET[CN
bb:for which	]LZ]G4
bb:for you	Q=_@m/
bb:for your	b7UEDE
bb:for {x}	WC.JRT
bb:for ¤	O=8Q5]
bb:force since	LN@OMa
bb:form #	UK@J6T
bb:form back	DNKZa0
bb:form by	TG=TNL
bb:form of	CHFNEg
bb:form to	@NKGTR
bb:forward to	RMFJaA
bb:fr .	M_:K@J
bb:frai de	8KMNHj
bb:free cancellation	CG94[T
bb:free entry	8EQK>[
bb:free for	EK5N6s
bb:free of	FH_GX@
bb:free trial	GIaMKD
bb:fri #	BOJNBd
bb:friday {x}	=L@MHi
bb:frist bis	VJ8?@Y
bb:frist von	AKk5F<
bb:from #	(A5Haa
bb:from :	EM9NJm
bb:from monday	>JAKIf
bb:from sunday	>KLLIg
bb:from the	>PJAkC
bb:from us	NGM91_
bb:from you	s3M[T"
bb:from your	fd@?52
bb:from {x}	DDpEA>
bb:from ¤	DKMOLc
bb:full amount	lMFKI5
bb:full by	dK>JBF
bb:fund by	TMAE7Z
bb:further to	=E;KFm
bb:fv #	;GbKGC
bb:fällig :	Y+^HV2
bb:fällig am	p-TCP2
bb:fällig betrag	&zMNN8
bb:fällig werden	Q^5F84
bb:fälligkeit betrag	u#JKI8
bb:fälligkeit grundsteuer	e?KJJ=
bb:fälligkeit {x}	fHKNL<
bb:fälligkeiten :	kEIMG9
bb:fälligkeitstag :	S??H@U
bb:für #	Y9VT_6
bb:für das	XKQX;B
bb:für den	%VOGOa
bb:für die	'@SN3m
bb:für ihre	_LaHD<
bb:für januar	N_NNN?
bb:g #	=I^KIK
bb:gaat op	;c4HCT
bb:gas used	KO>ONd
bb:gate on	AM@NEh
bb:gave on	INEKCg
bb:geb .	BD<LDu
bb:geben sie	=JT[O:
bb:geht am	;=eEJM
bb:geht bis	>IYa/A
bb:gekauft am	AG=MBh
bb:geld bis	BKIFaR
bb:geld nicht	VG9>F]
bb:geldig t	HKK?CX
bb:geldig tot	CHRD=V
bb:geldig van	LJcJKA
bb:geldt tot	7HJ?WS
bb:geliefert am	BIGNMd
bb:general meet	?LEMSX
bb:gesendet :	IH=G<j
bb:gesloten op	DH<I9p
bb:get it	QK6?XT
bb:get the	aJ^L7@
bb:get your	DK9EfE
bb:get ¤	jNMMD7
bb:gibt es	9H9ERa
bb:gift card	4?;JDp
bb:gift of	@YTNMJ
bb:gilt bis	:H]97Q
bb:give you	gJM@7F
bb:go back	0J;M;w
bb:go on	P_JE7J
bb:go out	FUNL=W
bb:go to	T?8@Ka
bb:go up	665HEv
bb:goes back	:D=KDj
bb:goes off	2j6HEK
bb:goes on	4DMJ<a
bb:goes out	Xa&JAC
bb:goes up	5B=LBp
bb:going to	V<MJCW
bb:good after	8Laa<J
bb:good for	9LgLBE
bb:good on	aEMI>C
bb:good through	0?aE?N
bb:good till	@MAMGd
bb:good to	9GOK>[
bb:good until	)FUDSO
bb:got it	[M=D=T
bb:got your	0GGNGp
bb:graag uiterlijk	fMGF>B
bb:grant on	LL;NLe
bb:grant to	_L[LM:
bb:grateful to	cOKMF=
bb:ground rent	cIENH@
bb:grundabgabenbescheid #	aHFMKE
bb:guarantee on	DKkMK7
bb:gültig ab	LI0LHq
bb:gültig bis	AI_@7K
bb:h #	ZIYJ5J
bb:h del	@N_LFD
bb:haben bis	ZK>A>Y
bb:haben sie	AI@JAe
bb:haben wir	Z:U:SL
bb:had your	[I=IBO
bb:half on	^aGNF;
bb:half price	6J<K=k
bb:half term	RI3F3c
bb:half year	_FQF?D
bb:half yearly	9@ILFp
bb:half ¤	XYJLE?
bb:hall on	8KDNXX
bb:hand by	KKXaT4
bb:hand in	CK[Aj2
bb:hand it	@J=I9m
bb:hand on	^MAK=M
bb:hand out	QF6HCa
bb:hand over	TG<I?a
bb:hanno tempo	2L<G:m
bb:has been	aE>TSL
bb:has not	PLAD5[
bb:has until	)M-=]^
bb:hasta :	9M_A9M
bb:hasta el	Q+KWSL
bb:hasta las	AKpID4
bb:hat am	BHALEg
bb:have a	@M=ZZJ
bb:have been	>JUB>_
bb:have it	IG2UN^
bb:have not	CK[G=[
bb:have paid	?MDMLf
bb:have the	EBK.Ec
bb:have this	qMKJ59
bb:have to	NES3d=
bb:have until	oE2aN4
bb:have written	GNJMKb
bb:have your	aDT[K:
bb:he has	;NIM@i
bb:health form	DMIIf5
bb:hear on	MMBM?_
bb:held on	;LGN6t
bb:held until	f>*F8K
bb:hemo recibido	GIGMJa
bb:here by	vK8D07
bb:here on	DL>NbJ
bb:het bedrag	a>9=;O
bb:het eerst	<e@GAG
bb:het nieuwe	>eCJDB
bb:het ons	BIcMG9
bb:het uiterlijk	E@<a]8
bb:hij is	@IEH?h
bb:him by	;HDEUb
bb:history :	@J>M_J
bb:hogar #	AJANNg
bb:hold for	:KgK?D
bb:hold it	ZE7IOS
bb:hold on	@IWH?X
bb:hold the	fNJOM<
bb:hold until	5H_D5P
bb:holiday :	HKaMHJ
bb:home on	aJ4KXC
bb:hope to	YKAJ8T
bb:hp #	KL=LMd
bb:höhe von	bACMJE
bb:i #	D?gF><
bb:i e	W^[JD4
bb:i have	kLII;C
bb:i lavori	DKEFHc
bb:i will	ZF6LFP
bb:i'm away	DMAKFd
bb:if it	OJBQ9a
bb:if not	JIZ:ES
bb:if paid	aF<GCM
bb:if this	aIR>LG
bb:if we	^EZ,^=
bb:if you	2@AD?x
bb:if you'd	]J@Lc0
bb:if your	6MB[C]
bb:if ¤	YB9A>V
bb:ignore the	6KDKBl
bb:ihn bis	eKEEE?
bb:ihnen bis	MJA>5d
bb:ihnen das	@L=S[K
bb:ihr abo	LNn:H9
bb:ihr konto	9EDKLf
bb:ihr personalauswei	ILaJG?
bb:ihr schutz	CHgJI9
bb:ihr vertrag	=H8?Fn
bb:ihre kündigung	>I6b9[
bb:ihre zahlung	VF@C?V
bb:ihrem konto	XWGKK;
bb:il bonifico	aI?@?R
bb:il contratto	DH]7BR
bb:il corso	BGFF;g
bb:il est	CJVF@U
bb:il primo	GG]I@J
bb:il prossimo	cV9G5G
bb:il saldo	jA=CC7
bb:il suo	O;d;T=
bb:il tecnico	FDCIe?
bb:il tuo	BGeMBA
bb:il vous	EDAa>X
bb:il {x}	V<H@'_
bb:immer zum	e?=JID
bb:importe ante	XLHD>O
bb:in #	faE?R;
bb:in :	DLIN=d
bb:in a	eKBI4R
bb:in advance	aF?KFH
bb:in and	VNCL[?
bb:in any	6L<GKh
bb:in at	YH<I^?
bb:in balance	AJJNLf
bb:in before	aMJLZ:
bb:in by	iD"Oa3
bb:in conto	<ZIKBN
bb:in corso	79w?90
bb:in data	9T=KD^
bb:in de	9O.JGg
bb:in der	0C^?LV
bb:in for	YI9K?[
bb:in force	3BcA2M
bb:in full	U@5E=_
bb:in my	WMZ[N2
bb:in on	X<1F*a
bb:in one	lF?MC7
bb:in op	G>7DXc
bb:in our	^F9].K
bb:in studio	A>ISa=
bb:in the	U@1DgK
bb:in three	:9BKKo
bb:in vigore	FLAIAc
bb:in writ	:L7]e*
bb:in your	"DQNVg
bb:includ in	J;=MK^
bb:inicia el	C9]IAL
bb:inicio :	KJDK9k
bb:inspection :	LNCOIc
bb:inspection due	;BjDA0
bb:installment due	5DNNIl
bb:installment of	fHENO@
bb:installment ¤	iJKOM9
bb:instalment :	j:LNN;
bb:instalment are	jHKNF<
bb:instalment of	W<DJJQ
bb:instead of	KG4J=l
bb:insurance is	>JXKaF
bb:insurance you	IMgOM;
bb:interest paid	=NAOMj
bb:interest rate	2ENNLb
bb:into a	aJQIK<
bb:into the	ZE6IER
bb:into your	);EJDz
bb:inv #	ANKOLc
bb:invitiamo a	cNIJK>
bb:invoice #	2HJLFv
bb:invoice date	EH@JIg
bb:invoice of	BMNONa
bb:is asked	vJCLG)
bb:is being	3JEI@d
bb:is book	(DBJX]
bb:is by	SJ4Dd>
bb:is clos	+J(J3~
bb:is coming	?IXMRV
bb:is dated	8J]JFQ
bb:is effective	<KDOHg
bb:is er	CHAH@c
bb:is fixed	GM=N_J
bb:is free	>G;L:m
bb:is gesloten	KL?MEg
bb:is good	-DjHX<
bb:is grant	:MhLH<
bb:is held	aF1J;K
bb:is in	:@NU6a
bb:is left	a[TMH1
bb:is made	VK8LI]
bb:is need	XG.IXZ
bb:is no	7JKHB^
bb:is not	=DWBCY
bb:is now	aI@JXH
bb:is on	"N,@jX
bb:is only	;K]G7J
bb:is op	8+<<bc
bb:is open	OJ3J[X
bb:is over	"aeF:G
bb:is paid	nJYIF1
bb:is payable	aB:LCI
bb:is receiv	JJ=IJ]
bb:is register	MOiMG9
bb:is requir	9ITJC^
bb:is shut	;N3M?q
bb:is still	MM>NK[
bb:is taken	^Y@OF<
bb:is terminat	EMaVJ8
bb:is to	wD3F.6
bb:is until	YNPa:5
bb:is up	"=rD0A
bb:is valid	6KUG?T
bb:is want	cKINJ?
bb:is your	HDqF3>
bb:is ¤	JS<LEY
bb:issu :	FLAMIg
bb:issu by	BI[H;O
bb:issu on	JM2NKr
bb:issue :	7LKMJj
bb:issue date	)EIKCu
bb:issue of	?GQJHT
bb:ist ab	HH;L3q
bb:ist am	X8%6^R
bb:ist bis	.GO8n=
bb:ist der	TE;aCW
bb:ist die	dI@M@B
bb:ist fällig	[?aL:9
bb:ist mit	AId@AD
bb:ist vom	LODNBf
bb:it :	YNbLF0
bb:it arriv	dNFIL5
bb:it at	cI]K8:
bb:it back	FHa<OL
bb:it before	TAJ8CY
bb:it by	S@;JVS
bb:it can	7NkG9?
bb:it come	BKeMJ@
bb:it ends	=Iw;B,
bb:it from	W84D;]
bb:it has	KKaD2O
bb:it is	Y?b^G0
bb:it must	NM9IZR
bb:it no	^L;9]:
bb:it off	dEYEU-
bb:it open	?NVNFV
bb:it out	RH0ESW
bb:it reach	nNHF;8
bb:it runs	?KnGJ3
bb:it should	OMCK:_
bb:it stop	7MaFLJ
bb:it to	a=K9KJ
bb:it until	QBBAeC
bb:it up	lIGT=9
bb:it was	7]GL?^
bb:it will	(>MG7c
bb:it'll be	%Z7HVY
bb:item amount	BMNNMa
bb:its door	=J=KAm
bb:its end	ELlLL8
bb:jaar en	KKoJH0
bb:jaar tot	KM_F@G
bb:jahr #	SC@CDU
bb:je dat	]J@J?X
bb:junta del	:GAISY
bb:junta extraordinaria	@JEMId
bb:junta ordinaria	JHFKm2
bb:jury service	?L]Ma>
bb:jusqu'au :	BIcaA0
bb:jusqu'au {x}	KM5W_J
bb:just after	OQ>IKS
bb:k #	^H;MKM
bb:kan t	@H7^WD
bb:kan tot	OI#Td?
bb:kan weer	ML>[=a
bb:keep it	JB_Ja5
bb:keep the	^JSJ;L
bb:keep your	sJ6K:/
bb:keer ¤	_aFJK6
bb:keys on	@HeL8E
bb:kindly pay	dNNOL?
bb:klasse #	9I:K_Q
bb:know by	/HRUa1
bb:kommt am	7M4AYS
bb:komt op	]@8J_=
bb:konto ab	@^OOOE
bb:kr by	fMEMF;
bb:ksh #	hE<K8A
bb:kun je	HIEHa>
bb:kundennummer #	CKGNMe
bb:kunt u	DL0<TZ
bb:können sie	SKXGT+
bb:kündigen sie	:N7m:>
bb:kündigung bis	IMAaCA
bb:kündigung muss	EN>f<=
bb:kündigung spätesten	HLCaLC
bb:kündigung vom	NND?Lg
bb:kündigungstermin :	GJ=aHB
bb:l #	HG;MMk
bb:la app	VG7cP1
bb:la baja	BK=aDN
bb:la cotisation	8aELLN
bb:la cuenta	ad@F68
bb:la cuota	^a;H??
bb:la date	7CXEGU
bb:la disdetta	DI>gE<
bb:la facciamo	JIELDb
bb:la factura	AGMLLf
bb:la facture	FFCLKf
bb:la junta	1>4FaS
bb:la ley	FF7E?o
bb:la mairie	aIGH9X
bb:la mitad	^^BI@6
bb:la piscina	HKELBb
bb:la polizza	?=OF:]
bb:la preghiamo	fJGE=>
bb:la primera	cS=KB;
bb:la prossima	7]AH[I
bb:la próxima	7a?FON
bb:la période	FJbJIC
bb:la renovación	>CU]=5
bb:la semana	GHAJ>h
bb:la somma	WD@>7Z
bb:la sua	1Da;NS
bb:laat het	?IVYK9
bb:laatste dag	9EaZ5A
bb:laatste op	I;MZXE
bb:lady day	SL;KFX
bb:lang op	@IGF6l
bb:laps on	1CKEAa
bb:lapse on	6HNIFZ
bb:las #	:JkG<=
bb:las clas	GG:I[O
bb:las obra	FGAJ:h
bb:last date	jCDGj"
bb:last day	H<UP[F
bb:last done	FJ=K@f
bb:last instalment	4AFKHl
bb:last on	^O?MFE
bb:last one	M9_FBP
bb:last payment	AADKFd
bb:last service	ANAJDc
bb:last until	3InE9@
bb:late fee	7HJNJj
bb:late on	XKAM@T
bb:later than	aCJPY<
bb:latest by	[LT>T/
bb:laufzeit bis	FIb8@J
bb:le :	M@ZU1N
bb:le contrat	AIk<A>
bb:le mardi	BE=GeE
bb:le montant	bVG@G<
bb:le vendredi	VB0HVW
bb:le verrà	;aDFAV
bb:le virement	>>GHHi
bb:le {x}	YMMSe2
bb:lease ends	KLgLJ5
bb:lease expir	NOhON8
bb:lease is	1aJLGN
bb:lease on	<LDH^V
bb:lease term	?KNILX
bb:leav the	'WY9<_
bb:leav us	8F?GDl
bb:leav your	wT4DG*
bb:leave begin	IJDLGe
bb:leave your	Ed;AHD
bb:left the	9IgC6L
bb:left us	KNENJa
bb:lesson on	aLDLCF
bb:let me	CM:Hj7
bb:let the	MKZ:c:
bb:let us	^HRYK+
bb:let you	5Ja@0Z
bb:letter of	=GCJCm
bb:letzte frist	mC>CU,
bb:letzter tag	6EJZ6X
bb:ley #	CD4DAr
bb:licence for	ALDMHa
bb:licence is	KNeNL<
bb:licence was	MN@NN_
bb:lieu le	>c8EZC
bb:like to	_J=Z[8
bb:limite de	hAF^G-
bb:line rental	=DKLIa
bb:list for	:K:FMa
bb:livré le	IJCMEd
bb:llega hasta	MNbJI?
bb:lo dica	6FLUSF
bb:lock in	9H^MAR
bb:lodg by	HJBKg5
bb:lodg with	FE=IOa
bb:loi du	IJDLHb
bb:longer be	@LVMHO
bb:look after	aNRLBE
bb:look again	?LKL]O
bb:look at	)I8FZm
bb:look for	NFCK9_
bb:look forward	SMGJa@
bb:look out	JD:J4e
bb:loopt af	D0gGCE
bb:loopt t	AHS:?S
bb:loopt tot	UFZ:>K
bb:los #	];a<:P
bb:los días	]D9HHV
bb:lot #	7K?MIp
bb:lyon le	HKDNGf
bb:läuft am	C=_ABI
bb:läuft bis	FJJ=F_
bb:läuft noch	JO@LMb
bb:límite de	O?[BEO
bb:m #	aBZJC@
bb:m .	N:W@8U
bb:maak het	lF@F?5
bb:made by	EKJNcG
bb:mail by	7J<=Bk
bb:mail date	GK;HFh
bb:mail to	HOAMEg
bb:mail you	5KELDm
bb:make payment	bNNOMA
bb:make your	9K=Iad
bb:matur on	4EfF=B
bb:maturity date	/EjE?<
bb:may use	JOaL@I
bb:me before	[NB^;B
bb:me by	kI8JEA
bb:me have	JNIIa:
bb:me know	<N<JcG
bb:me li	cIDDZ3
bb:me lo	kCRR7/
bb:meet :	:ICIHa
bb:meet is	<JHLcD
bb:meet on	UF;JVM
bb:melden sie	=LC:l9
bb:member #	CI;LMg
bb:membership runs	OOiIN:
bb:membership will	IEa@LJ
bb:membership year	GMmIK3
bb:merci de	XI3Vc-
bb:mese y	HDeHJ>
bb:mesi prima	@JZX99
bb:meter read	8A?GMf
bb:mi #	TMGL?X
bb:mid term	IO9NFl
bb:midnight on	OFaF>H
bb:minimum term	4HoII7
bb:minut of	DKHM?k
bb:mir bis	dJ8R8D
bb:mise en	<I?KCm
bb:mit dem	9aVI=N
bb:mit der	UXLFi2
bb:mit einer	AKk5F<
bb:mo {x}	CKDJ=f
bb:moet uiterlijk	TKI:c9
bb:moet uw	ANDS0[
bb:mois avant	HHk4F<
bb:money by	dJ6:3O
bb:money in	mMHI=2
bb:money is	_KCM?J
bb:money on	eF>M<B
bb:montant ttc	BaNMNC
bb:month :	1FAHHn
bb:month and	GMkLL4
bb:month before	OMRY?>
bb:month commenc	8FRJIW
bb:month ending	>FcKHA
bb:month of	@JXHHT
bb:month start	]^ENH:
bb:month to	<JOJJW
bb:month until	:?IJBf
bb:mot due	;HmI4:
bb:mot runs	KMgNK8
bb:motor insurance	LI;ECf
bb:move in	[H@M?Q
bb:move to	SK8I,h
bb:moved out	EMUF?T
bb:moved to	?@:G[W
bb:muss bis	SJ9Ya/
bb:muss uns	GNAZ;Y
bb:must be	aCWCa2
bb:must end	>K9EIh
bb:must have	JHgaA"
bb:must reach	GF*[OW
bb:must receive	cNJSI:
bb:must tell	AM8TQX
bb:muy tarde	P<QZ<H
bb:más tardar	[<6]GC
bb:möglich bis	6D3][S
bb:müssen sie	UIdA<9
bb:n #	Q>@C:c
bb:n .	4YPKHU
bb:n a	eH>KG?
bb:n'est pas	jBDHD7
bb:nach dem	X?LIDO
bb:nach den	@I=J@i
bb:nacht van	LLGMCd
bb:name :	@L?N>n
bb:namur le	IKAMId
bb:nata il	EFBICh
bb:nato il	GIGKDd
bb:nd half	aXKMF4
bb:nd payment	HaOOO9
bb:need before	@JRC;[
bb:need by	O=Z3a&
bb:need it	gK8V-L
bb:need not	/M=MHq
bb:need the	eJZc/-
bb:need your	GH:Ln4
bb:net #	aD?ICC
bb:new amount	<=KONi
bb:new one	aF8HTL
bb:new plan	=jCMK6
bb:new price	RaaK</
bb:new rate	3T8NLi
bb:new tariff	HG=NKb
bb:new year	GH4K]N
bb:next bill	N.^H?K
bb:next check	)>mF%V
bb:next inspection	4:b>KF
bb:next instalment	_[?LE7
bb:next meet	2FEICe
bb:next meter	CFJN9i
bb:next on	aXENC:
bb:next payment	AH9FBg
bb:next read	JI>NZO
bb:next schedul	@?EL=m
bb:next service	69VGVI
bb:next statement	>9GM=l
bb:nicht bis	j>-X><
bb:nicht kündigen	BJeH><
bb:nicht tun	BcS=BM
bb:niet betaald	eIYDF8
bb:niet op	CH@EAg
bb:niet vóór	ZJ5]N?
bb:night of	>M;K9k
bb:no #	DOKMMa
bb:no .	3AJ?Zd
bb:no :	BME^;U
bb:no good	9LQYTL
bb:no later	ZCGTV@
bb:no lesson	:MEKAi
bb:no longer	;IeIDC
bb:no school	BL@G7m
bb:no se	J?>>cQ
bb:noch bis	,D^2CX
bb:nog tot	<GOVDW
bb:non oltre	aFKSBC
bb:noon on	aDZUT0
bb:nos bureaux	HLDJEd
bb:not after	hKEHM1
bb:not be	2FaB4Z
bb:not later	QFS9VJ
bb:not paid	tM5IG2
bb:not reach	XMCE7P
bb:noth is	CE5L?k
bb:noth to	5IHNKm
bb:notice :	<FX<d?
bb:notice by	DNFf<@
bb:notice date	ELCCIj
bb:notice issu	FMLEIc
bb:notice of	GJABKh
bb:notice to	9KQf9H
bb:notre technicien	GL<KUU
bb:nous au	6M3jK;
bb:nous avant	7K8]T9
bb:nous faire	aKKHGC
bb:nous le	AI_YP5
bb:nous ne	^K<R@G
bb:nous parvenir	IJ;]KN
bb:nous vous	T[8?8Y
bb:now due	bIHNDD
bb:nr .	<@dKAJ
bb:number #	aKNL9K
bb:number :	/L8NAw
bb:number by	QK=Da@
bb:number on	KI?MRZ
bb:numero del	GISH@X
bb:nur bis	>GG8VZ
bb:nur noch	@Kd?;M
bb:ny #	fDNOL;
bb:nächste abbuchung	@bQIG9
bb:né le	HICIFe
bb:née le	HIELGg
bb:o b	EL6MJl
bb:o por	PGT]?2
bb:of #	RZBC?R
bb:of account	DICHIh
bb:of birth	KMINMb
bb:of busines	VFQE@N
bb:of charge	;@XFWL
bb:of chf	bMOOO>
bb:of contract	KMaGMD
bb:of cover	;GSIIT
bb:of each	9e=LIO
bb:of expiry	<HcJIA
bb:of grace	kI@CH3
bb:of hire	BLaMEE
bb:of inspection	MODOMa
bb:of issue	_H;IGN
bb:of it	PKVJ];
bb:of its	HOeOO<
bb:of op	ZEYI8G
bb:of our	6K8IeN
bb:of payment	Z7GJGK
bb:of registration	BM9NMl
bb:of rs	VG@MBT
bb:of term	ZHbIM9
bb:of the	9<_OYO
bb:of these	M:cMK;
bb:of this	F=QF<a
bb:of which	DHlNJ3
bb:of work	GN6OJl
bb:of your	]XHHY8
bb:of {x}	YFCJ=Y
bb:off for	aJ=LFO
bb:off from	AL8LHl
bb:off if	@KHLFc
bb:off on	Mae:-<
bb:off the	*CdY[D
bb:off to	HJ=F9c
bb:off your	lcEDA-
bb:offic are	CNFNJb
bb:office :	TJDM<a
bb:office by	AHT__1
bb:office clos	aH3D+Z
bb:office hour	ANLOJc
bb:office is	ZM2H9^
bb:office on	6HDMAq
bb:office until	^M[H0H
bb:offre valable	KL?JGa
bb:oggetto :	EKLK@_
bb:ohne abzug	iFDHF9
bb:om op	:BSg=5
bb:on :	&8EDTa
bb:on account	h<HMM=
bb:on all	DJ7L>l
bb:on file	IYHG?T
bb:on friday	THmG:9
bb:on from	BLDMLg
bb:on it	ZL[L4I
bb:on monday	GZ2DPY
bb:on our	VG[G:E
bb:on sale	@J9I>o
bb:on sat	IJ;KbE
bb:on saturday	MRSHm2
bb:on sunday	^C=JaB
bb:on the	PBa=WF
bb:on this	6JeJAD
bb:on thur	:KDL8q
bb:on thursday	UESDf5
bb:on to	2GODWX
bb:on tuesday	X<3Ea?
bb:on until	8ILI@_
bb:on vous	F?AEVa
bb:on wednesday	JB6Fs?
bb:on your	;]cAQB
bb:on {x}	QD6OUa
bb:one by	aKGE@S
bb:one go	jF>MB:
bb:one on	Q_<NGG
bb:one with	eE>M^5
bb:one year	<KLIE[
bb:online by	]G>@VD
bb:online from	BLJM>h
bb:only until	ALcF@J
bb:ons kantoor	KH>HAg
bb:ontvangen dit	bJKKDB
bb:ontvangen op	<GGFJj
bb:onze monteur	JKJLd?
bb:op :	2=VHd@
bb:op de	^aXFM7
bb:op donderdag	DFCGeB
bb:op het	8E9=7m
bb:op maandag	@E8YRU
bb:op onze	lBCC<:
bb:op uw	:DUDB_
bb:op vrijdag	U<^CLD
bb:op zaterdag	9EEG_L
bb:open again	EOKOFe
bb:open balance	5JJMKq
bb:open for	0LOL6l
bb:open from	XL9HbC
bb:open on	.I1J%~
bb:open to	eK6MDI
bb:open {x}	;N=N^N
bb:opgemaakt op	DGFNIe
bb:opzeggen kan	EHKi,5
bb:or about	AZAL>a
bb:or after	,U+GCx
bb:or before	d=O[L4
bb:or by	ZMIJ:R
bb:or just	TP>HIO
bb:or transfer	qGKKH3
bb:order :	O@YMJM
bb:order before	4H9F;o
bb:order by	3CKEKg
bb:order date	:bFNIC
bb:order of	BMJNIf
bb:order plac	?GBLVV
bb:order until	BKbJ9C
bb:ore #	4@a^2F
bb:other ¤	aALOKF
bb:our account	lHDEC:
bb:our client	fK@HC@
bb:our hand	WLIZ<G
bb:our office	<JZ<N[
bb:our reminder	<NJNIf
bb:our term	XL<LIZ
bb:our van	=NKO?m
bb:our warehouse	GMJOJb
bb:out :	@IiM9;
bb:out at	/FKNGn
bb:out by	7O[HZJ
bb:out for	F=5I0l
bb:out in	8E8J_a
bb:out of	UT7Cj?
bb:out on	S4SE6Y
bb:out to	8BOH<i
bb:out {x}	SI6NFa
bb:ouvert le	MMELDc
bb:over #	3JYK]Q
bb:over on	.3^E:X
bb:over the	MKEJ=_
bb:over vóór	XF<F>U
bb:owe by	aOONHC
bb:owe ¤	;HNNNf
bb:p #	9H8LaS
bb:pagabile fino	jJ:BA7
bb:pagamento :	Sa@HD<
bb:pagar en	jGLEC7
bb:pagare entro	cFEFDI
bb:pagata il	?EGNLg
bb:pagato il	9E@MLn
bb:page #	+I8LKy
bb:pago :	ZM;D@O
bb:pago de	k@LOK7
bb:paid at	lNEMJ6
bb:paid by	MD0IAd
bb:paid for	SLaJB@
bb:paid in	ZK>KHN
bb:paid no	aNJII@
bb:paid not	aODONB
bb:paid on	ZD)HBU
bb:paid out	9L8NKo
bb:paid plan	YH8FKV
bb:paid to	9GZICR
bb:paid until	fMZIJ,
bb:paid up	VLxCA%
bb:paid with	4E>NJq
bb:paid within	nNGNG3
bb:paid you	NK9@Ah
bb:paid ¤	8KCNLm
bb:papier :	CB;L>m
bb:par carte	aAFDDQ
bb:par la	EgDJG<
bb:par virement	3IHHLn
bb:para el	Z1&JMW
bb:parcela :	aHNOPE
bb:parent even	2JAI+}
bb:part and	>LUMGP
bb:part eur	fMNOJ9
bb:part of	S=UI>O
bb:part until	kEcHD-
bb:parte il	7PVG>Z
bb:partir du	9I.EBy
bb:party on	aLEMCG
bb:parvenir pour	[IJL;S
bb:pas de	<K:R>i
bb:pass is	FMdLJ>
bb:pass on	BNDONf
bb:passport expir	JM4LAm
bb:passé le	:AUG8a
bb:past due	kK@MK;
bb:patient :	@KEMHj
bb:patiënt :	JNHOJb
bb:pay :	mHCNM5
bb:pay at	iLMLA<
bb:pay before	VF=DAQ
bb:pay by	pXCD64
bb:pay date	0D@JJs
bb:pay in	mEELG7
bb:pay it	Q@HL@Y
bb:pay me	dOOOO<
bb:pay no	mNMFJ6
bb:pay noth	1MENLo
bb:pay online	wIII?*
bb:pay period	?L>LMn
bb:pay r	ANKNMa
bb:pay the	aA>G=N
bb:pay until	4J[MHd
bb:pay within	BKJNIa
bb:pay without	gMFJF:
bb:pay you	"IJMH~
bb:pay your	jA>K?<
bb:pay ¤	~@GLL(
bb:payable by	G^>D@W
bb:payable on	i;>IG@
bb:payable to	%C@H<{
bb:payer au	jKKIK8
bb:payer pour	X?GIDO
bb:paying the	YH>I<M
bb:payment #	a5HNKG
bb:payment :	X^:G?C
bb:payment by	kDFF@?
bb:payment date	?AIMMe
bb:payment due	WA>G8V
bb:payment is	7a7KCf
bb:payment must	NGB1+a
bb:payment of	/_>F@k
bb:payment on	Fa=GHN
bb:payment plan	YC8AEP
bb:payment receiv	/GNMNs
bb:payment to	/FHJEt
bb:payment will	?TVNJX
bb:payment ¤	GhINN<
bb:paypal on	M@IONY
bb:per il	zHAT5+
bb:per la	><6_d?
bb:per person	ELMNCg
bb:period :	7HMF?b
bb:period cover	BLFMHa
bb:period end	:M;LNg
bb:period ending	J9JEH^
bb:period from	LMaMLC
bb:period of	[DbEG<
bb:period {x}	4HdEHH
bb:periode #	MOBNNa
bb:periode :	GL9ZEY
bb:periode {x}	FJ(FHy
bb:periodo :	<LIKDa
bb:periodo de	@KVMFR
bb:periodo voluntario	YB7GGO
bb:periodo {x}	?G+KHz
bb:phone by	NMEH9c
bb:photo of	:N?Km3
bb:piano lesson	WF=J>Q
bb:pick up	7a(EcS
bb:più tardi	O=;^SH
bb:plac on	>LDM<l
bb:place at	DMENAc
bb:place de	AEeG@I
bb:place on	4I@MAv
bb:plan :	Bg]DF>
bb:plan by	aE4ZZ1
bb:plan renew	::@a@a
bb:plan runs	NOdNN=
bb:plan {x}	/G2JKz
bb:plann for	Fc9B(R
bb:plazo de	rA:HB:
bb:please by	MMIbB<
bb:please do	_N<HIA
bb:please remit	cMLNLC
bb:please return	NNAaL4
bb:please settle	eNILAF
bb:please tell	EMM=g;
bb:pls pay	aMKNM=
bb:plus tard	W?GSTD
bb:po box	;ETHFV
bb:policy effective	GM3LMl
bb:policy hp	KL=LMd
bb:policy period	CGkDE;
bb:policy renew	<BJJMa
bb:policy will	VG:FKh
bb:polizza scade	DHgNE>
bb:poll day	BLFK>d
bb:pool is	NOCOJa
bb:por el	=dBHa<
bb:por escrito	EI8ZVK
bb:por la	<F@XCc
bb:por obra	JMBLHf
bb:por transferencia	KFI@D_
bb:por ¤	?YIMLS
bb:portal by	6GVUUF
bb:post by	LK=G>a
bb:post on	FKDNIe
bb:post to	BLENDb
bb:pour la	BBXG9]
bb:pour le	v+"<b*
bb:pour les	9LAEUX
bb:pour toute	4J6;4p
bb:preghiamo di	jIFD7>
bb:preisgarantie bis	FJ^A9J
bb:premie ¤	?PJNOa
bb:premis on	9KjB=>
bb:premium of	aWALH<
bb:premium ¤	_B>LJJ
bb:prend fin	<DiGB?
bb:prepar :	HNEOIa
bb:present cover	KNfOO:
bb:previou balance	:INNOg
bb:price held	9JCNHi
bb:price is	_Y+K]F
bb:price until	8IQK?]
bb:price ¤	=ZGNNQ
bb:prima del	JFOK3a
bb:prima rata	M?JLLW
bb:print on	cLJME@
bb:prochain prélèvement	]VGKB5
bb:prochain versement	5V;K:a
bb:promoción válida	KM>MLc
bb:proof of	:L8@o3
bb:prot .	FIDOKf
bb:prova di	BFfJG<
bb:provvedere entro	]LB@<R
bb:prélevé le	:iHKL7
bb:prélevé sur	JaNNN>
bb:prélèvement :	aGGJ<V
bb:prélèvement le	TU;AEK
bb:prélèvement montant	BaNMNC
bb:prévenez nous	?NBP[@
bb:prévu le	X;LNM[
bb:próximo recibo	AnCGF1
bb:période :	JJ>NLh
bb:période du	HN=NNk
bb:période facturée	MNENLb
bb:période {x}	INCONb
bb:q #	;KDNBj
bb:quarter due	jJNNI6
bb:que el	>DaBNO
bb:que le	8<9Z;h
bb:que nos	?JB^Z@
bb:que se	59_?:a
bb:que vous	AE:I<j
bb:r #	Za8B/M
bb:r ¤	aHNOPE
bb:rabi #	;BWF_@
bb:rata #	RT=GBR
bb:rata entro	bJJKBB
bb:rata fr	PaGNI8
bb:rate #	k7KII8
bb:rate of	:ISNL[
bb:rate on	1RfLJA
bb:re :	8LCMEn
bb:reach the	LHN_U;
bb:reach us	aE2CXK
bb:reach you	%J/>/~
bb:reach your	4:FLBr
bb:read :	aFJN@K
bb:read by	COA=i:
bb:read date	DMHOLc
bb:read on	>LDO@l
bb:receipt #	HNLOEd
bb:receipt for	:KIMMj
bb:receiv :	=ILLIj
bb:receiv by	aH;Ub+
bb:receiv it	BNKI=b
bb:receiv on	:JC]F[
bb:receiv with	7MNNLk
bb:receiv ¤	;IOOOg
bb:receive it	_K@?Y;
bb:recepción o	[LC]H?
bb:rechnung #	:PIMKi
bb:rechnungsdatum :	@IFKGh
bb:rechnungszeitraum :	FLJMJa
bb:recibido su	CJHMKc
bb:recibimo su	@E?WHe
bb:recibo de	B5EKGk
bb:record date	;MENGj
bb:ref :	=I<JDm
bb:refund to	<MAMKh
bb:refusée le	EDGKJa
bb:register on	IM=N=l
bb:registrato il	EFHLCe
bb:releas on	EJ=MIa
bb:relevé de	7@5?Oj
bb:remain balance	gNJON;
bb:reminder :	>KKOIe
bb:remit by	cLLMK@
bb:ren #	:GXHDP
bb:rendez vous	7HEIK]
bb:rendre le	5F8Fo3
bb:renew automatically	?=HWFa
bb:renew by	SOg'1@
bb:renew for	LM?XI[
bb:renew on	NV1-:d
bb:renew please	UOFaAL
bb:renew your	=GSM=]
bb:renewal date	8Wd7E<
bb:renewal on	:COCEZ
bb:renouvelle le	IJc?L>
bb:renovación :	<_JX;@
bb:rent account	JECLGa
bb:rent due	GEIN?^
bb:rent is	Za9H?C
bb:reopen on	@KAL@m
bb:replac the	CK=LHg
bb:reply by	<DNMDa
bb:reply to	<M8>Dg
bb:report on	BMEO>l
bb:reprend le	ACMKAe
bb:reprise des	;JBL^L
bb:request to	aM>WGB
bb:requir by	VEdD;1
bb:requir to	?K]:6X
bb:retir on	EL:NCh
bb:return by	CNHMcA
bb:return for	>L;KWa
bb:return submitt	JNLM=f
bb:return the	9Ma=OU
bb:return this	ZF4aGP
bb:return to	9M@DeR
bb:reward expir	<JfNN<
bb:reçu le	6D^DEX
bb:rhône énergie	HJFKGg
bb:riceverà sul	CEKIHa
bb:right to	8LBFaR
bb:rijbewij is	OOeNL;
bb:rilasciato il	JK?LDg
bb:ring us	8NF8n4
bb:road is	=KGKAb
bb:road tax	HKhK?;
bb:roll over	>H/JIs
bb:room #	+G:DdX
bb:round on	FH>HVU
bb:rs #	Q7?D3^
bb:rs .	v@7HS.
bb:rt #	9HFLGj
bb:run of	6KPOLg
bb:run out	]JhL;.
bb:runs from	CF7KFp
bb:runs out	M@~EB)
bb:runs to	/>DC7f
bb:runs until	?HP?6[
bb:runs {x}	CK5MIm
bb:régler avant	hJCEAC
bb:réglé par	?THLNT
bb:réglée le	?7KLJg
bb:résiliation avant	DL?bH>
bb:s :	9HZKCM
bb:s ¤	o?2HE8
bb:s'achève le	FGsCA-
bb:s'arrête le	GIcKD?
bb:sa #	EOHNKa
bb:sagen sie	4K:aUA
bb:salary on	RR=NKP
bb:saldare entro	dMJGH@
bb:saldo al	FMKNNa
bb:sale el	D8<HV]
bb:sale until	LNDLEb
bb:salt road	GOJNFe
bb:salvo que	GN@cH?
bb:sans frai	:K;Qf;
bb:sat {x}	AK=MaL
bb:saving account	Z]=MI?
bb:saving on	BEHMEe
bb:say yes	>J8;Xa
bb:scad .	aS>NL;
bb:scade il	EX_:a"
bb:scadenza :	[0]A=<
bb:scaduta il	5;CLIr
bb:scadute il	:FENLh
bb:scaduto il	>H>LAk
bb:schedul for	NRAI=V
bb:schedul read	CEHNGd
bb:schedule of	eBKLI>
bb:school office	iOHJF6
bb:schrijven dit	WQMON=
bb:schrijven we	;f48<L
bb:se acaba	_D]IE3
bb:se cargará	]MAF@F
bb:se ha	CJ=IFd
bb:se il	m?9>B<
bb:se la	98?_aI
bb:se le	5d<HDQ
bb:se lo	19ADBr
bb:se non	_AQa4(
bb:se renouvelle	IJc?L>
bb:se renueva	EP8DK^
bb:se termine	:>c<=I
bb:se tiendra	HF>K?f
bb:season #	DN@MDg
bb:season on	:LIBAa
bb:season ticket	GLbE8J
bb:second half	iEHJE:
bb:second payment	aFNOM@
bb:seconda rata	G>ILJa
bb:secretary by	NNCS^9
bb:see it	MK@LA^
bb:see you	DIML.g
bb:seguro coche	CKCNMa
bb:seit dem	IL@MEg
bb:send a	ML]Ea1
bb:send back	@OFLk7
bb:send by	OI?I1a
bb:send it	XES;8]
bb:send the	cLILW2
bb:send us	PI6Vc0
bb:send your	9EEI>m
bb:sent :	LLGJ5g
bb:sent out	MMCOJa
bb:sera coupée	@KDNEf
bb:sera prélevé	EhHLM5
bb:sera prélevée	=mIMK3
bb:sera résilié	DHdEGB
bb:server #	CILNOa
bb:servic on	>N?OGh
bb:service :	=LPH:Y
bb:service charge	b8.E=V
bb:service date	-EfB7F
bb:service due	<C^JOE
bb:service from	IN9OKi
bb:service on	OKLK:a
bb:service period	JN9MKj
bb:será el	9JPCDa
bb:session #	5F<Hg>
bb:session :	EJFL0j
bb:session from	IOIOJa
bb:session {x}	aL<O?S
bb:set for	aG?IRD
bb:set up	a=9D7X
bb:settl at	aM?MBG
bb:settl by	aGBF9I
bb:settle by	bJAF>H
bb:settle it	fNFE@@
bb:settle up	gNAKA?
bb:settlement date	gEFLJ:
bb:shall be	9[RC9a
bb:shall commence	DM:HLj
bb:shop by	YJcC?-
bb:should arrive	KF>K:a
bb:should be	UDE=JT
bb:should have	6LDL;o
bb:should reach	+L:;a_
bb:shown are	9H;KGh
bb:shut to	GMBOHc
bb:si no	f?<X[1
bb:si vous	SD5a8O
bb:si è	@K:GZa
bb:sie #	hLHIM<
bb:sie am	V?/>Dg
bb:sie bis	A>J^SG
bb:sie bitte	BIRaM2
bb:sie den	XD.Wd4
bb:sie die	TK?Y;P
bb:sie haben	UE5Y3U
bb:sie ihn	VKa@??
bb:sie in	cI>@;J
bb:sie mir	^NCUL?
bb:sie sich	0Z65^X
bb:sie so	AGLMMa
bb:sie uns	9CSNb6
bb:sig ra	IKDKFb
bb:sign before	CM?JQZ
bb:sign by	:KCGT[
bb:sign for	BHML:d
bb:sign on	TH9JA]
bb:sign up	8INA1k
bb:signé le	BBTL>]
bb:since {x}	JNbNN@
bb:sind bis	RH7=cD
bb:six month	8E7CfK
bb:slip by	8M;]]3
bb:so aus	AGLMMa
bb:so by	BI3PcL
bb:so on	KWaLB<
bb:so the	PGKC<U
bb:so we	]JaHJ8
bb:so you	WKVJ<J
bb:so your	;BQ>B_
bb:soit jusqu'au	aKVD84
bb:solde au	>GGMLg
bb:somme avant	fLIJI9
bb:somme pour	aNNMMB
bb:son terme	HJiJI7
bb:sort it	fLCH>E
bb:souscrit le	LJ=JIf
bb:spedito il	AIJJBe
bb:spend it	4IaBIL
bb:spend ¤	>LDNDf
bb:splatnosti :	XIBH@N
bb:spring term	YJ=KJP
bb:spätesten am	Z9,gJ>
bb:st of	iJLON9
bb:staat het	aIEIDE
bb:staat uiterlijk	:FIBHi
bb:start :	BH>K;m
bb:start again	V:>K3Z
bb:start date	9KLKBa
bb:start of	dI-JGM
bb:start on	HX?I2b
bb:start {x}	KKoL?3
bb:statement clos	FKCNMc
bb:statement date	0IHLBy
bb:statement for	@M<NKi
bb:statement period	KN?MNi
bb:statement will	CFANIg
bb:statement {x}	HMFMGg
bb:stay up	CN4MDn
bb:still be	8KV=OP
bb:still unpaid	nJEMI2
bb:stop it	[NAa:=
bb:stop on	K;h(1B
bb:stop work	=Dc>BF
bb:street on	ILIOGa
bb:su abono	GKpFB1
bb:su contrato	U?WF;P
bb:su cuenta	Mb?@:H
bb:su pago	>?JMLh
bb:su póliza	:EFEDc
bb:su tarjeta	TBaD<T
bb:subscription renew	Ch>EL9
bb:suite à	<BCJCp
bb:sul conto	:aFGAT
bb:sul suo	D<HHFg
bb:sulla carta	=f;;8Q
bb:summer hour	OODNDa
bb:summer term	UJ4X=W
bb:summon to	COCN=i
bb:suo abbonamento	HGeA?B
bb:suo conto	AaCGCJ
bb:sur votre	BV.XJT
bb:swept on	<LDOLg
bb:switch off	?BPaHN
bb:séjour du	MLAOMd
bb:t m	B9RZOM
bb:ta carte	IaPKJC
bb:table for	BMBMeC
bb:take it	WE@Eh5
bb:take place	.G<L6{
bb:take the	O;=J7j
bb:take this	S/]MEO
bb:taken by	+4a=VT
bb:taken from	8g?NKQ
bb:taken on	_^,E5B
bb:taken out	@_:OMS
bb:tard le	T?ITUE
bb:tardar el	]=7VHG
bb:tarde el	?<Pe;B
bb:tarihi :	eD5G<@
bb:tarjeta el	XG;HE[
bb:tax #	2L:MFu
bb:tax for	<LZMLM
bb:tax invoice	CMKLIh
bb:tax on	FXaLAA
bb:tax return	<NBM[Q
bb:tax year	4I%KI~
bb:tb #	CJKKMb
bb:te betalen	S@CBES
bb:te lo	4?6<Ar
bb:te storten	mGIJD3
bb:te voldoen	ZB=FFN
bb:te zeggen	;F>h?;
bb:teilen aus	1FCKMq
bb:teilen sie	>NRLX?
bb:tell the	6I<WKa
bb:tell us	5H-ia"
bb:tell you	;NGJFh
bb:tempo fino	_C-9RM
bb:ten laatste	j9HUR4
bb:tenancy is	EMmNL3
bb:tenancy start	GNEOMc
bb:term #	NAEGDa
bb:term :	T?QDRK
bb:term begin	BK?N@q
bb:term ends	?JOE?V
bb:term is	:KaJEH
bb:term of	:K@JGe
bb:term on	4JjMJ@
bb:term start	HOFN@h
bb:term {x}	9J[KCL
bb:terme le	IIgJI:
bb:termijn #	]b=JB1
bb:termina el	T5f?==
bb:termina il	<Ca?>L
bb:terminat on	=Ga=<K
bb:terminate on	DIiAH:
bb:termine :	:K_E]8
bb:termine di	aBNJFF
bb:termine le	:>c<=I
bb:termine per	^F8^B;
bb:test :	CM:FVa
bb:test from	KN<MEd
bb:test is	DF9LhB
bb:test on	=L7K;r
bb:th and	]B;NTF
bb:th instalment	eELNN:
bb:than #	CJ8]TT
bb:thank for	5FIKBn
bb:that is	aB?Z];
bb:that it	cK]DK-
bb:that make	GFWH:T
bb:that the	3J;HYd
bb:that was	PADI=Z
bb:that you	bFUU;<
bb:that your	9HiD8D
bb:the #	^Q?B-P
bb:the account	g<=b88
bb:the agm	QI<H6^
bb:the agreement	3J^a8K
bb:the amount	dNNON=
bb:the annual	7KRLaE
bb:the assessment	aNJNIE
bb:the bank	Z8/<OS
bb:the board	4KAG]^
bb:the boiler	8H4J?o
bb:the book	bEXHf-
bb:the budget	DLKOKe
bb:the car	QGdH;=
bb:the card	"dGAHY
bb:the cash	>K9K;n
bb:the charge	HKALId
bb:the clerk	aMEF6Z
bb:the clubhouse	SK=L_J
bb:the committee	NH9HUS
bb:the concert	TI?IIW
bb:the contract	TNT@KN
bb:the corn	ANLOGd
bb:the council	AEQF4c
bb:the county	]H>LBY
bb:the course	=KULIa
bb:the court	d@.GDJ
bb:the current	?LVH]D
bb:the date	_G8H:L
bb:the day	eb<aE2
bb:the desk	FDR[@S
bb:the difference	M^>I9M
bb:the door	=AFMJi
bb:the draw	<MFNEk
bb:the enclos	?NCJRV
bb:the end	ZF[Y@9
bb:the fee	RC@KRT
bb:the final	3_QMCW
bb:the first	SX@ELN
bb:the flat	-ISGQU
bb:the form	cKBCAO
bb:the free	?BdM=G
bb:the full	[JDJ9R
bb:the gate	5KWI8_
bb:the green	;L?I<k
bb:the half	1M]JJ^
bb:the hall	3K=L2t
bb:the hear	]I3@ES
bb:the holiday	^IZH8B
bb:the house	[HLF>K
bb:the hut	ZK=K^A
bb:the instalment	_>DJFH
bb:the insurer	6GVHF^
bb:the issue	?GSIHS
bb:the key	_LLL?E
bb:the landlord	YM>IDW
bb:the last	TWc="D
bb:the late	;MLNHf
bb:the latest	nJBL<9
bb:the lease	;JTD[L
bb:the library	aLSL.W
bb:the licence	=NjMG;
bb:the lift	>LJNGe
bb:the lock	=KPK_G
bb:the lot	_MGL=K
bb:the mail	3J^<2_
bb:the money	~??6#4
bb:the month	nBCD=B
bb:the museum	>JGH]Z
bb:the new	1Wa>HQ
bb:the next	Ja"Y#k
bb:the night	;KUJ7Y
bb:the notice	ZNB>XI
bb:the office	NF-ZZE
bb:the old	GWMI6X
bb:the one	"V^G6c
bb:the open	ZM6NWM
bb:the original	?NGL[U
bb:the other	hDFEV;
bb:the parish	dMXLE7
bb:the parti	LKUI?R
bb:the payment	;aCM@X
bb:the penalty	aMJLHE
bb:the plan	;?_Q?L
bb:the policy	>MZXEK
bb:the pool	9JcD:J
bb:the portal	DL7IeH
bb:the post	6JEKOh
bb:the premis	9LiB:?
bb:the present	?CkHM8
bb:the price	?LJNMa
bb:the public	;J>NBl
bb:the register	_NaM<:
bb:the rest	cG:K6J
bb:the room	aE_D89
bb:the same	ca<I3C
bb:the school	aJLBLG
bb:the season	-KES<g
bb:the second	mKGLA6
bb:the secretary	SMBX^6
bb:the shar	TM>Ha?
bb:the shed	7C[KVW
bb:the shop	TK-IId
bb:the sign	;KBaHL
bb:the slip	6M[?XM
bb:the statement	?NaONH
bb:the sum	gEGLI<
bb:the summer	:LJW<c
bb:the tenancy	;MhNL?
bb:the term	VIgJE:
bb:the third	XK@L]@
bb:the time	XLcDX7
bb:the treasurer	VL?J;Z
bb:the two	<H:N>l
bb:the unit	ALeI>;
bb:the water	;MGM?f
bb:the wedd	XK>K:T
bb:the week	XE8X2Q
bb:the whole	aNYLE>
bb:the work	ALBM<h
bb:the year	YBIF5T
bb:the ¤	JJ>E/b
bb:there by	LM4I7e
bb:there is	9INKEe
bb:this amount	DLLNHa
bb:this bill	QJ=L@a
bb:this by	ze?FF"
bb:this certificate	MOdNK;
bb:this estimate	4I9I@o
bb:this form	:KDG;k
bb:this is	hKALG>
bb:this letter	=DZF?Y
bb:this month	JC:IG_
bb:this notice	GL9JGk
bb:this one	aLfW@3
bb:this price	)DKE^S
bb:this slip	WIV]N4
bb:this sum	cKCNBF
bb:this time	]IDJ?J
bb:this up	cL?K=J
bb:this visa	MMcON<
bb:this will	:WWNJL
bb:this year	fK8LHN
bb:three days	UM>MBS
bb:three installment	hMMOO7
bb:three year	EOiLF9
bb:through :	7HeF?B
bb:through on	LB2LF_
bb:through the	VKXY8O
bb:through to	>MXG@Q
bb:through your	U?<FaR
bb:ticket #	9LUK.f
bb:ticket is	?MEN>b
bb:tiendra le	IH@LI^
bb:tiene hasta	fL?[C2
bb:tiene que	]G;ARK
bb:till #	;KaHEK
bb:time :	TL?H6b
bb:time on	aSaD89
bb:time up	]NBTU;
bb:tip :	ILCLAe
bb:title title	ENGNJa
bb:to #	<@]>"^
bb:to :	WFeF:=
bb:to a	7HZK;S
bb:to an	=JRJGU
bb:to any	RM9Fc;
bb:to appear	CO@N:l
bb:to be	{;DQa"
bb:to change	3F;@q2
bb:to clear	_NDJ9T
bb:to collect	CINNMc
bb:to come	aAV?JF
bb:to date	jNTIA5
bb:to finish	3L(E9w
bb:to follow	IL<I8a
bb:to get	DL9DQ]
bb:to give	RKSW2Y
bb:to have	hJ^DI.
bb:to hold	aMHNBF
bb:to its	3FbF9L
bb:to keep	LaQIZ=
bb:to know	@LF[XA
bb:to leave	8<SZ9Q
bb:to look	=M?KaM
bb:to make	GK?IE_
bb:to me	fL>TE?
bb:to midnight	YNfMJ5
bb:to mr	UM<Ai6
bb:to our	EI@JFh
bb:to pay	OW+@2Y
bb:to reach	lG26X/
bb:to remain	KLiE?8
bb:to renew	EH7[Ia
bb:to say	XLIaS4
bb:to see	jJ9IY4
bb:to send	RG?I5g
bb:to stay	NLmJ?.
bb:to stop	GBGb,a
bb:to the	^H9LaA
bb:to this	;M:KkA
bb:to us	gF=QX7
bb:to you	"?P?@~
bb:to your	5P-A>x
bb:to ¤	7X>LAb
bb:told us	BL?ZWQ
bb:top #	CK=NJh
bb:top up	L_U?5G
bb:tot #	IM@a^<
bb:tot en	TD]UI?
bb:total #	D;EJJd
bb:total amount	gEJLH=
bb:total due	MdBID<
bb:total to	jKPPP7
bb:total ¤	49MNMo
bb:town hall	]JHN?M
bb:train on	DK:JEj
bb:transfer by	mDLMG7
bb:transfer on	AIINMc
bb:treasurer by	lNBK=7
bb:trial of	DJrNL-
bb:trip date	?LcMFB
bb:try again	TFHK?T
bb:tu peux	aMFHCC
bb:tu tarjeta	:i?HJ<
bb:tuesday from	ILJMDb
bb:turn #	8EbGDG
bb:turn off	@K9eIH
bb:twelve month	KLcLJA
bb:two days	Ba2L?a
bb:two month	QL^Q@>
bb:two year	@KrLD1
bb:u dit	iEGJA:
bb:u het	aC>V6I
bb:u hierover	CCDKEf
bb:u kunt	[GXLL?
bb:u nog	KOSHc;
bb:u op	?EDL^Q
bb:u tot	YNPAZ=
bb:uit de	BD2IaN
bb:uiterlijk op	aCYM[*
bb:uiterlijk {x}	NC7MUT
bb:uiterste betaaldatum	f3GFIA
bb:uiterste datum	b??]7=
bb:ultimo giorno	b<ZB>2
bb:um #	GMFcL=
bb:um ausgleich	gLIE<F
bb:um ein	HNEbKG
bb:um überweisung	gMMKK9
bb:un an	>F_>@M
bb:un anno	HKDP>^
bb:una telefonata	C?ZWCC
bb:und #	hKKNI<
bb:und am	Q;<I<d
bb:und die	7a>]^9
bb:und zwar	X@M[5H
bb:under the	_<8>:P
bb:unit #	(EMCWf
bb:unles we	RC-eW0
bb:unles you	<>/qP0
bb:unpaid after	QH?JIU
bb:unpaid on	jIFMI6
bb:uns bis	EC,K]U
bb:uns das	Q[=a@>
bb:uns den	JMGBb?
bb:until #	.MIJ:k
bb:until :	;GR>2W
bb:until the	^IAZ.T
bb:until {x}	>I3JXa
bb:up :	aI=L8R
bb:up at	6MNG:e
bb:up before	TG5H?e
bb:up by	lAB94Q
bb:up front	aMHLMB
bb:up in	GOJOKa
bb:up on	30r>(M
bb:up the	jH=LE8
bb:up to	K?aOYA
bb:up until	AK)Fah
bb:up with	aA9G,U
bb:us a	8M;[g6
bb:us before	YJ(9dL
bb:us by	SDCdV4
bb:us have	fJ>BT/
bb:us in	AMIIIg
bb:us is	9KcH?F
bb:us know	;KUaK9
bb:us no	VM6^N=
bb:us on	K6H7#j
bb:us the	UJ4@^I
bb:us to	_K;Ba1
bb:us until	2J>PKc
bb:use by	-DUBF]
bb:use code	6L4E^U
bb:use it	0FeF4R
bb:use them	?KkJ95
bb:used by	<KbF>L
bb:used until	GNmLC3
bb:used up	;MaH?O
bb:uur en	JMGLg:
bb:uw aanvullende	=?T9BY
bb:uw betal	N;:JC_
bb:uw contract	:H_CFN
bb:uw reken	;D>GHh
bb:uw rijbewij	NOfNL:
bb:vacacion del	MOCOKb
bb:valable du	IIfKG>
bb:valable jusqu'au	5@O;I[
bb:vale fino	ELnH;3
bb:valid for	;LaLEM
bb:valid till	^IELaJ
bb:valid to	FE]E?G
bb:valid until	=FKE<]
bb:valid up	HNiJJ7
bb:valida fino	aKaG>3
bb:validity :	BGUF;T
bb:validité :	CJhIF;
bb:valido fino	;J]FBL
bb:valt op	>DiFFF
bb:value date	OE>LDa
bb:van #	AGaG]<
bb:van de	M:QR^A
bb:van februari	Wd>JG9
bb:van het	<AU;TU
bb:van je	GaRNEA
bb:van uw	>.XE4_
bb:van {x}	JIO;B]
bb:van ¤	IA3CBd
bb:vanaf {x}	JJDJAk
bb:vehicle is	AOeN^4
bb:vence el	^*k@71
bb:verfällt am	9AnJ?4
bb:verliert am	IIaLI>
bb:verloopt op	F>THET
bb:verlängert sich	GFaBBO
bb:vers le	7><HSb
bb:versement #	Q?LNOR
bb:versement :	;9BL=l
bb:versé le	?BGLFk
bb:vertrag :	MN@MMb
bb:vertrag bis	ELURZ/
bb:vertrag läuft	JG;CHi
bb:vertragsende :	CDY?CN
bb:vervaldata :	aHFNKC
bb:vervaldatum :	o88MM5
bb:vervallen op	=CgKE>
bb:verwachten wij	cDJMC?
bb:vigencia :	Y?]F=D
bb:vigencia hasta	FNfII;
bb:vigente hasta	HLbIEB
bb:vigor hasta	=JhIC<
bb:village hall	FM_Nf2
bb:viré sur	C6LMKk
bb:visa expir	MMcON<
bb:visa on	X>DNNN
bb:visit :	FM<MQ]
bb:visit of	fJFN=>
bb:visit {x}	VMCM9a
bb:void after	0BlH>A
bb:voluntario :	^E8HHI
bb:vom {x}	MHQD7Z
bb:von #	R6:5=i
bb:voor de	:9G>Oa
bb:voor het	;fI6RI
bb:voor uw	?FBL@h
bb:vor dem	ZIX<6O
bb:voraussichtlich am	AIGNGd
bb:votre abonnement	NHTM9Q
bb:votre banque	NN<ICZ
bb:votre carte	7X^CWB
bb:votre chèque	cIFI;C
bb:votre compte	@e:>LC
bb:votre contrat	MCQN;U
bb:votre espace	@CO_<E
bb:votre part	NHLaZ4
bb:vous est	;IFL[M
bb:vous le	Q:[DCR
bb:vous pouvez	DFNgN'
bb:vous recevrez	1FGH@o
bb:vous sera	=AGL<k
bb:voyage à	KNGO=j
bb:vto .	X9_LKB
bb:válida del	LM?NMd
bb:válida hasta	?KWAAT
bb:válido hasta	@La=@O
bb:vóór of	ZEYI8G
bb:w e	LHVM?R
bb:wage on	a6:K;I
bb:want by	ZJ5@LT
bb:want it	eKE?^0
bb:want to	@ISRMY
bb:war am	?G@HWU
bb:ward #	DKEMGg
bb:was cancell	OO1LNo
bb:was due	>F=L8o
bb:was issu	ONDOMa
bb:was last	HK6LDo
bb:was on	:L?LFl
bb:was paid	2MHOMo
bb:was taken	C8BOJp
bb:was to	>N@NDm
bb:wash machine	BK^M>Z
bb:wasser wird	CC=KEj
bb:water on	9J5K<r
bb:we af	AWcK97
bb:we are	SE6C?a
bb:we can	ZH/>JY
bb:we close	PL>^S=
bb:we collect	NhKNK9
bb:we don't	PJ8Kb>
bb:we expect	hGGK@C
bb:we got	9JINHh
bb:we had	2^AKB^
bb:we have	QUK:PQ
bb:we haven't	YKaB?:
bb:we hear	+HKhPA
bb:we hebben	DDJKGd
bb:we hold	UH@IOY
bb:we hope	aKKK=L
bb:we inspect	BNDNIf
bb:we last	EI=LBi
bb:we must	UL2e73
bb:we need	ZA>aa"
bb:we op	6dAC0]
bb:we receiv	2ELKFt
bb:we receive	_IAPZ6
bb:we schrijven	aVBII<
bb:we shall	_aVF5;
bb:we want	KK?GB]
bb:we will	T:LC4Y
bb:we wrote	@J?MJl
bb:we'll be	ZAGN8W
bb:we'll collect	UcKM@6
bb:we'll have	d@L?9F
bb:we'll keep	TCSI[8
bb:we'll send	AD@J;m
bb:we'll take	^F@ILK
bb:we'll try	c;=I>I
bb:we're clos	8MaIBQ
bb:we're shut	;LINJf
bb:we've had	cNFXC6
bb:week #	CJ3G[Z
bb:week ahead	aG?KX=
bb:week before	aJ_:5>
bb:week ending	8B:KHq
bb:week from	CNIOKf
bb:week of	)F6J;~
bb:week to	AMEMFe
bb:week van	FJGL<c
bb:weekend :	DL>OJe
bb:wenn sie	BJ8XRW
bb:wenn wir	SJVXH8
bb:went out	IB;LIi
bb:went through	>LEOOe
bb:werden :	R^3C72
bb:were due	5JMOJk
bb:wet van	KKAKGe
bb:weten vóór	HM4K]=
bb:what is	d[8NI5
bb:what you	cG:EW>
bb:when :	Xe5FQ?
bb:when the	_GUJ=C
bb:when we	eACLID
bb:when you	n@+E4I
bb:which is	bAHK8K
bb:which was	FNBNJd
bb:which we	MRTF?Q
bb:which will	6X6OaI
bb:which would	@NONLa
bb:which you	OKaFa>
bb:wie gewohnt	>gLMI;
bb:wie immer	ZN=FGO
bb:wieder am	@HDG6l
bb:wij hebben	<C@HFi
bb:wij maken	.FIJIq
bb:wij op	]@FNHL
bb:wij zijn	JKGKDe
bb:will be	"[V@=l
bb:will bring	=KCM6i
bb:will call	9ETJSP
bb:will cease	?GeKB?
bb:will come	H4FK6i
bb:will end	SGAKJa
bb:will expire	5D=KfQ
bb:will go	aZ5LF>
bb:will have	,EWA.k
bb:will leave	%dAIKO
bb:will no	<J[JEL
bb:will not	7I8GFo
bb:will pay	2?aMJ_
bb:will reach	7A<KIm
bb:will renew	^-Q=KQ
bb:will send	5KKNEn
bb:will stop	9IaJIG
bb:will take	bTGLE=
bb:will therefore	;@ZLLQ
bb:wilt u	VLGE[?
bb:wind up	7JaFAJ
bb:wir am	PP.<3]
bb:wir bis	K7aSc"
bb:wir bitten	aIDCS@
bb:wir buchen	bdHGF&
bb:wir den	5Ra9:S
bb:wir ihnen	5IPDX^
bb:wir zahlen	AGLMMa
bb:wir überweisen	,BKLJt
bb:wird am	MbQC5@
bb:wird bis	:BAEEi
bb:with a	fG5CQB
bb:with effect	7C]DFO
bb:with fine	kM=ME7
bb:with me	fOFL@=
bb:with our	8L>LGm
bb:with thank	.JIMHs
bb:with the	PaK:PH
bb:with this	CJQBaE
bb:with us	A@iP(Q
bb:with you	"CLCGm
bb:with your	6SNFaY
bb:with ¤	^DSL9N
bb:withdrawal deposit	5MMMKn
bb:within #	UD3GaF
bb:within the	_IPJ:H
bb:without a	7C7WXX
bb:without fine	eNDME?
bb:without surcharge	fMEJH;
bb:won't be	1E3HDu
bb:wordt op	f22<R[
bb:work :	<LMJ>a
bb:work days	?M?L6i
bb:work in	9KCG7k
bb:work on	?HYE;S
bb:work out	EK?NLe
bb:work start	aOHN=E
bb:would have	0E<D=s
bb:would you	cNFIU5
bb:wrap up	>LXLEV
bb:writ by	CM>_V:
bb:write to	7K5c[5
bb:written notice	>N?j<9
bb:written on	@CCJHp
bb:wrote on	BJJNNc
bb:wurde am	AB6GDp
bb:x #	>L;LAh
bb:y #	d_IH94
bb:y el	TQ-BYU
bb:y la	UNRC:S
bb:year #	Z@'E0c
bb:year and	?LtIA/
bb:year clos	FLnHJ3
bb:year ended	>J7KKm
bb:year ending	#@NE@c
bb:year ends	HI:AKi
bb:year from	.K(KF~
bb:year on	9I]KEa
bb:year to	HFFG6b
bb:year unles	CC?gBD
bb:year {x}	.H"H?~
bb:yearly charge	@BOOMd
bb:yearly in	CKNNNa
bb:yes by	@J8BMd
bb:york ny	eDNOL<
bb:you #	?G8H9k
bb:you :	Y<6G9T
bb:you after	;NFMHg
bb:you and	QM>O^G
bb:you are	;CZ:@Z
bb:you as	SKiKH4
bb:you at	-KiL9Q
bb:you book	1MKFKg
bb:you bought	8KWLEY
bb:you by	<AAU;l
bb:you can	A?ARaS
bb:you can't	>M34ab
bb:you fly	HK0K[Y
bb:you for	8CHJ9m
bb:you gave	>MXJFZ
bb:you get	YMZID>
bb:you had	@J<CAn
bb:you have	S@faN-
bb:you haven't	5HP]TE
bb:you hold	/JyJA-
bb:you in	/E5H^f
bb:you join	GN@LDe
bb:you last	?H3KBn
bb:you left	KNFNKa
bb:you let	XM=QZ;
bb:you may	7JNYWJ
bb:you moved	DM=MEg
bb:you must	EGf5d(
bb:you need	YKQL>N
bb:you on	V<"CIb
bb:you order	TJ2F8a
bb:you owe	^F>I9Q
bb:you paid	'IJL?u
bb:you pay	hCQJS7
bb:you ring	aKB@=V
bb:you settl	-L@NFs
bb:you should	,L]G4b
bb:you sign	.H[FNU
bb:you sort	eNGKE9
bb:you tell	=K@gK>
bb:you the	%I9I8~
bb:you through	8MZHAO
bb:you to	[DR<FI
bb:you until	hHI:a;
bb:you up	cLVE?6
bb:you were	MK0I=i
bb:you will	LBNH;X
bb:you ¤	:GEMIh
bb:you'll be	?MCD[a
bb:you'll have	+JQ?5t
bb:you're in	BM]Ng3
bb:you've been	LLELHc
bb:your #	cCa<J=
bb:your account	VO9J*[
bb:your addres	<JaLKS
bb:your appointment	AJ=J1v
bb:your area	LMIOHa
bb:your balance	0ZcNME
bb:your bank	;_?HLa
bb:your benefit	]A@M?N
bb:your bill	XX;MIH
bb:your boiler	W=DFFX
bb:your bond	=K_MIF
bb:your breakdown	9GOMMY
bb:your car	DGEK@b
bb:your card	]IAM(W
bb:your case	WF6G4]
bb:your check	bE9G.S
bb:your cheque	kZDG<7
bb:your child's	4EWKNY
bb:your claim	>GCN>j
bb:your complaint	@K@I;j
bb:your contract	9HS[AM
bb:your cover	@IaIHE
bb:your deposit	NO<KB_
bb:your door	4C@B3l
bb:your final	P@^LEG
bb:your first	/C?JTg
bb:your flat	:JIL@b
bb:your flight	LNBOIa
bb:your form	?KAGaN
bb:your free	a>aDU9
bb:your instalment	iC?JC;
bb:your is	?HgMa7
bb:your last	3>9E9t
bb:your late	]MAC=P
bb:your lease	7ITIFS
bb:your letter	?MF_HR
bb:your membership	CAG8De
bb:your mortgage	aJGEBC
bb:your name	<KeKd2
bb:your new	1^"@a_
bb:your next	aR&Ei:
bb:your nominat	=FJNJf
bb:your notice	?M;n;>
bb:your number	YJ7EUU
bb:your old	OEKH:^
bb:your on	OE;J>_
bb:your parcel	:H8G5n
bb:your passport	<IMKe>
bb:your pay	9eGNIQ
bb:your payment	a/4BDU
bb:your pet	IA=IJg
bb:your phone	9LULF_
bb:your plan	UFII3Y
bb:your policy	RBZ;GL
bb:your premium	eICNI@
bb:your present	FJvLH+
bb:your rent	h=GMCA
bb:your request	AL<XRZ
bb:your return	8LCL.u
bb:your road	9I:LMb
bb:your salary	1W>NKb
bb:your saving	2]=KEa
bb:your season	FMnIG3
bb:your service	9L_MCN
bb:your share	[W<L=J
bb:your shop	VMaME?
bb:your storage	KObNM=
bb:your street	AK7LCm
bb:your student	JIWL?Q
bb:your subscription	:dcZG)
bb:your tax	RL3KaE
bb:your tenancy	CI=KEf
bb:your ticket	D@Z@m*
bb:your to	iKAJAG
bb:your two	<JgMDI
bb:your until	:NsI@2
bb:your van	INfMK<
bb:your vehicle	RHaMB8
bb:your visa	Va;KDI
bb:your wage	aW8Ha9
bb:your wallet	dINB@J
bb:your was	KNBNCe
bb:your water	]K;MGS
bb:your will	9GTMXP
bb:your work	?Ln@?A
bb:your ¤	@;ZKEZ
bb:yourself by	lJJLC1
bb:zahlbar bis	RZ6<<O
bb:zahlen bis	cLJLM6
bb:zahlen sie	oGE@9B
bb:zahlen wir	3FBKMn
bb:zahlung bis	hLIKI5
bb:zeit vom	LO=NMg
bb:zeitraum :	@N;LEm
bb:zeitraum vom	aKHMLC
bb:zeitraum {x}	9H8IGq
bb:zelf over	gLGGB<
bb:zes maanden	GD7KEj
bb:ziehen wir	HhDH>;
bb:zijn op	aB8S;H
bb:zimmer #	BMINHd
bb:zu entrichten	kJAHD5
bb:zu zahlen	dHLMM7
bb:zum {x}	dK;G?K
bb:zur kraftfahrtversicherung	DJLLHd
bb:zwar bis	aFNW:D
bb:{x} #	^2_A]5
bb:{x} :	bENH9F
bb:{x} ;	S[B5aH
bb:{x} al	Q?S=DV
bb:{x} am	eLBMD@
bb:{x} at	aLYNc3
bb:{x} au	?GUIB]
bb:{x} bis	5Ea;"_
bb:{x} date	ca>K>;
bb:{x} de	aUDMBA
bb:{x} do	>LBMGh
bb:{x} due	dI_L<6
bb:{x} e	G?SE1[
bb:{x} el	<BHMHg
bb:{x} et	YU8HWD
bb:{x} for	9L7MDp
bb:{x} hasta	>JjBB;
bb:{x} in	aD?NJR
bb:{x} rechnungszeitraum	FLJMJa
bb:{x} rt	EKJNKa
bb:{x} seguro	CKCNMa
bb:{x} so	QI?J8_
bb:{x} t	%GL<7b
bb:{x} the	YB<L=Q
bb:{x} through	1GIFBa
bb:{x} to	&C^F>^
bb:{x} tot	4J8AIp
bb:{x} und	Y>=BI[
bb:{x} until	*CNBSW
bb:{x} up	DNeKH>
bb:{x} will	@MGNDc
bb:{x} with	HK=MDe
bb:{x} y	U[S>*J
bb:{x} you	XOA?GX
bb:{x} your	EJ4AIr
bb:{x} {x}	~i";-&
bb:{x} ¤	g,9IAD
bb:¤ #	aVFF9U
bb:¤ a	NEGA@Z
bb:¤ am	dV@KL.
bb:¤ ante	SDE:<Z
bb:¤ au	WD3=@X
bb:¤ avant	[H?>GL
bb:¤ bis	dE<DCC
bb:¤ chacun	;iGIH;
bb:¤ fällig	c:@MKF
bb:¤ jusqu'au	oJ@NN4
bb:¤ le	b4?HFH
bb:¤ par	EeGJL>
bb:¤ que	2JGKFl
bb:¤ sera	;eEJLG
bb:¤ si	O^>^B4
bb:¤ ttc	<R>FJa
bb:¤ vous	AHLNMa
bb:¤ wird	=WFIJY
bb:¤ {x}	>GHNOf
bb:¤ à	Y@EFTH
bb:ª parcela	aHNOPE
bb:ª rata	gHJKB;
bb:à #	;<5H<x
bb:à compter	9<OF<m
bb:à la	i3B2;Y
bb:à nous	[IFA_:
bb:à partir	6G*D?|
bb:à payer	Na5:6Q
bb:à rendre	J=5@s,
bb:à régler	X8??PQ
bb:à son	AGlGC:
bb:à verser	q=BC=3
bb:à votre	CH5YCk
bb:à échéance	6UZE@I
bb:è bloccato	ELBLEd
bb:è fissata	KFIGi8
bb:è il	V@cGU6
bb:è stata	E?>MFk
bb:è stato	@>;I;o
bb:échue le	L;GJHa
bb:échéanc :	aEFNGC
bb:échéance :	k=LE<7
bb:échéance annuelle	?5RFDU
bb:échéance du	5TeCHC
bb:échéance le	;=]FBL
bb:échéance {x}	y69NN(
bb:écrivez nous	9HWUV5
bb:édité le	=@9HAm
bb:émis le	DLGNIg
bb:émise le	CLINKc
bb:établi le	DI@MIe
bb:último día	h=SWA2
bb:último pago	9AKMLg
bb:überweisen ihnen	<IMOJe
bb:überweisen sie	uDA>89
bb:überweisen wir	4MKLJl
bb:überweisung bis	xIIID'
bb:übrigen termine	GMFJaB
bb:त थ	eHAJD>
f:!	L*BVmF
f:#	JRJFMb
f:%	aA_?9J
f::	>OMINa
f:;	F5cKaD
f:?	6~Z.I=
f:aan	<VJIbF
f:aangetekend	;DbI>F
f:aanslag	aABKXB
f:aanslagnummer	DLFMHe
f:aanwezig	AF2HaV
f:abbiamo	G[UF5V
f:abbonamento	HF?;@l
f:abbraccio	ZN.[HL
f:abbuchung	S7g=CA
f:abgebucht	Ec_C?9
f:ablauf	;>XB%f
f:able	aIWB8I
f:ablesung	EIBKFe
f:abo	AER>aO
f:abona	4i7LIK
f:abonar	[?9FCV
f:abone	EGELJd
f:abonnement	@RPE=a
f:abonné	<[9I=X
f:abono	^4W8YC
f:about	%Fa;=j
f:above	O]PI2O
f:abrazo	1QG[aJ
f:abre	bF5H2W
f:absent	=ILW@Z
f:acaba	9aDaT9
f:accept	=ABWSa
f:accepté	KJBMKa
f:acces	3ISXMS
f:account	MiBBCO
f:accru	cD;IHC
f:acct	^LUM[=
f:accè	FJZJa@
f:achter	A<GB;h
f:action	U8<FFe
f:actual	AF:G_Z
f:ad	WI8G;^
f:add	cW_G68
f:addebito	2k;T0T
f:added	bDMGDF
f:addres	2FhKCK
f:adeyemi	GK<HFf
f:adjust	=H=LDm
f:admin	8EBMHr
f:administration	CJFOHh
f:admission	bD<L?N
f:adult	CL>LQX
f:adulto	GJ>Mj;
f:advance	/HQ[QO
f:advice	UN>OBa
f:af	1WH4Ha
f:afraid	:KZ_4O
f:afschrijv	<aSU4G
f:afspraak	?HU@_>
f:after	fFZ]?4
f:afterward	KHT@9U
f:again	GGf@.O
f:against	HFfHK>
f:age	9LKZ>a
f:agence	?FWLGa
f:agent	]B-J?_
f:agre	^I;JFO
f:agree	GF>B^S
f:agreement	^VND?G
f:agua	=B:D9p
f:ah	>GOXZD
f:ahead	=@WDD_
f:ahí	;Fb_>3
f:ai	@76<hQ
f:aid	,:cH=I
f:akela	_I?K;R
f:alarm	OJdGa6
f:alguien	FDDCp2
f:alguna	BI;@;k
f:all	H>9OAn
f:alla	,Tp9)I
f:alleen	Z[SW6C
f:allegato	h<;HBE
f:allen	ZF3;dB
f:allo	QYWJ@C
f:allowance	>I[NMS
f:allzeit	FKG?>f
f:almeno	EFbE=H
f:already	Y8"B0w
f:als	l4NTB?
f:also	f]BZ@?
f:alten	GXX>GY
f:altijd	C>KaHV
f:altri	UDBhA=
f:altro	G:XF.^
f:alumno	R;]LGK
f:alway	aDAE>T
f:am	W@OLNK
f:amende	cH;L[>
f:amici	>]4^OG
f:anche	FLI7Jc
f:ancora	:H_;He
f:ander	aO]IV.
f:andere	@HNFQY
f:anderen	]G7;6d
f:andernfall	]KUUR*
f:angeben	XG@M>R
f:anmeldung	>aAIc?
f:anni	O:K8R_
f:anno	MKRU[@
f:annual	n2G@L@
f:annuelle	KHQX;Z
f:annuler	CBU@dE
f:annulée	6-1FDu
f:annuo	;IcLMJ
f:année	3X>:4i
f:another	FZ_Y;>
f:ans	NIE6SZ
f:answer	/@OAZa
f:ante	c4JCi4
f:antelación	@UYE?N
f:anterior	T8LCMa
f:anticipación	DFcKHC
f:anticipo	JdTDD?
f:anual	2<YB2]
f:anualidad	EGYB;W
f:anulada	5=3K<r
f:anybody	6GdD4V
f:anyone	U<B:SZ
f:apartment	RJ<E^T
f:apk	=C:I8o
f:apologi	5IILHn
f:appeal	KDTE0_
f:appear	SIHK>X
f:appli	GCfF2J
f:applicant	KNIKLa
f:application	DFYF_@
f:appointment	1D:CgP
f:approv	CJ9LAm
f:apr	KG=KC^
f:april	?DFN@e
f:aprè	jK3a"M
f:arbeitsprei	;HhH9;
f:are	[M]WL9
f:area	XKaMa:
f:aren't	7HfKJM
f:around	7GsH3>
f:arrangement	B[aH?H
f:arrear	iU:H@<
f:arriv	7I;UWW
f:arriva	NL>TD[
f:arrival	KLBNBf
f:arrive	0P<^IY
f:art	(2PVUR
f:articl	FJDM5m
f:artikel	8=6TWZ
f:as	K.5IYk
f:ascensor	J]6DPT
f:asegurado	FI_K?G
f:ash	LONOAa
f:ashworth	JL?VGa
f:ask	LIO=QR
f:asked	>?AFaT
f:asking	>I8J[a
f:assemblée	g?KNI:
f:assessment	?I5G:z
f:assicurata	VI<LH^
f:assicurazione	@aCI7I
f:assur	[J_M>=
f:assurance	6]QC9Z
f:asunto	AD9K:t
f:así	Z=YJCI
f:atención	?E6B=m
f:atentamente	EI'0Vg
f:att	s>3H6/
f:attach	X@6HFU
f:attend	-BHBYZ
f:attestation	?[SLKN
f:attivo	VD0VI[
f:attract	gJ3EQ4
f:auch	W=d3[0
f:aucun	JMa32R
f:aucune	6<AIIn
f:auf	VV^S.@
f:auftrag	cHEF>Q
f:aura	[@GEc?
f:aus	?N-/Ls
f:ausgeglichen	@NOOOa
f:ausgenommen	>IZ>:U
f:aussi	VICLg9
f:australia	KNBNFd
f:author	BM>MQW
f:authority	JEeJEI
f:auto	FQR5dB
f:automatically	Z@ES@V
f:automatico	)cT7TO
f:automatique	Ah9@[K
f:automatiquement	HaAJ@[
f:automatisch	O:M4/a
f:automatische	3gK[9>
f:automática	:U<C>k
f:automático	Dg<LJ=
f:autre	hR_=D4
f:aux	8BS=ZU
f:außer	>CMCg?
f:available	eYA^R2
f:avant	3[T<_D
f:avec	].Ra=L
f:avere	=WNZ:O
f:avez	0Kc:2X
f:avis	kV0^4@
f:avise	ESML>[
f:aviso	YJ;a5O
f:avoid	[e>E>:
f:avviso	gDVB;B
f:avíseno	<Q9A_O
f:award	6KCOIn
f:away	QKkMBB
f:año	<NGaTK
f:años	<PJ3[U
f:b	@DII"n
f:baby	aIPL@K
f:bacheca	_C[DR4
f:back	VHKK<X
f:bad	CMZL8d
f:badge	=DaJEH
f:bag	:HdL6C
f:bail	aaE?2>
f:bailiff	MMPL>V
f:baja	:Z>QUT
f:balanc	dHDLKB
f:balance	FCLOCa
f:balie	FBVJ@X
f:ball	VK:FaD
f:banca	TX9@6Y
f:bancaria	.sID:=
f:banco	XUYaI1
f:bancontact	4?ANFp
f:band	@MQNAb
f:bank	V^2GCU
f:banque	>[YMKH
f:bar	]:_2P:
f:barca	>DRK9^
f:barn	8I7KaO
f:base	=HDLBj
f:basic	4GSLIa
f:basta	;aV[;<
f:battery	NMdOK=
f:bay	>EUG3T
f:baz	aG<G<G
f:beantragen	ZMcIE6
f:because	C4^[9N
f:bed	I@TH3[
f:bedankt	@GCK?g
f:bedrag	O5,BOa
f:been	PP=?P[
f:beforehand	6Na?:Q
f:begin	q@6F6P
f:begleichen	aM@F[=
f:beglichen	7BdJ?D
f:behalten	=D_[:O
f:behandlung	ILGNJe
f:behind	W[CDX?
f:bei	V>NLa@
f:beim	VBdRT,
f:being	eL<B/R
f:beitrag	_3GW.P
f:bel	AE7aE]
f:bell	4TZI5W
f:bellen	n?Fa:2
f:below	8BIGV^
f:belt	YC;JFQ
f:ben	P@NGQJ
f:bene	@DCa6^
f:benefit	#^2A7o
f:bent	[7MD]C
f:bereit	T?JD7c
f:bericht	-SHPYU
f:berth	bDVIP=
f:bescheid	AG>G@k
f:besoin	<DRULU
f:best	NE->X_
f:beste	2V/B6o
f:besteht	SQ_LN5
f:bestellt	RN<b<C
f:besten	=MIOKe
f:betaal	=FWb?4
f:betaald	BB;@YZ
f:betaalt	3/IcVL
f:betaalwijze	7j;KM9
f:betal	dABJDH
f:betalen	KF0D,k
f:betalingskenmerk	a_G@;8
f:betrag	DEKS:a
f:betreft	RA2G=o
f:betrifft	DJ9KJi
f:beträge	cGCLGA
f:beträgt	CL[?SM
f:better	UIfF=<
f:between	+V)AY[
f:beyond	>KbK>J
f:bezahlt	L;K?TV
f:bezwaar	WU@F;P
f:bici	THD>;]
f:bien	TLC;OY
f:bientôt	6S<Z8c
f:big	6EJ>dH
f:bij	a'MF;X
f:bijdrage	YR4XFG
f:bike	AKCN<h
f:bill	PH<JE_
f:bin	IB7JY]
f:binnen	<3DROa
f:bins	]JHJa>
f:bird	HG?LaM
f:biscuit	?JUGaG
f:bise	9JHDaJ
f:bisher	7B@SY[
f:bist	<Z]=AK
f:bit	<KTLZJ
f:bite	gFAL>E
f:bitte	SKW+PN
f:bizum	ZD:FIQ
f:black	4I4CiB
f:blanket	FOIOMa
f:bleiben	3<;a6m
f:bleibt	aXO:M@
f:blijft	F4eWB@
f:blijven	>;pE9B
f:bloccato	EFkKZ;
f:blood	@ITL:W
f:board	GDXI8Y
f:boat	iZMLC1
f:boete	6JVKAh
f:boiler	4DP8S[
f:bollettino	g6NF??
f:bollo	:LRJaE
f:bon	E^R;c7
f:bond	_?ABWM
f:bonifico	V(TBDT
f:bonjour	7C@@<n
f:bonne	6?N?Pe
f:bono	O>JG=d
f:book	;99<yF
f:booking	GNaN?D
f:boot	XJaIU<
f:borrow	;IHIZV
f:both	/D8K]]
f:bowl	;L>KAm
f:box	5Y4dC]
f:boxe	AX9H9f
f:boy	IKIOFe
f:bpay	l<HK8;
f:brand	]KFD>Y
f:brandt	=M=LYa
f:brauchen	.b[@OH
f:break	PGcT/E
f:brengen	NMJMEa
f:bring	E@AFXX
f:british	b]NJH2
f:brother	=LEMVU
f:brought	BF[L=P
f:brut	KI=NMh
f:brutto	KLEMKa
f:btw	>YJJ<]
f:buchen	B<T@<a
f:building	NNdOO=
f:buiten	<D:HYT
f:bulletin	b6AV5G
f:buon	?G?DhB
f:buone	>[6XTP
f:bureau	8G6;a^
f:burn	VH5E>b
f:bus	EH:FRh
f:buse	INDM<g
f:busines	_D5a7H
f:busta	lMCAD5
f:but	R=QCLQ
f:buy	L?YEVM
f:büro	U:[A2P
f:c	CRR=0a
f:c'est	AO=h>L
f:c'è	9T9EhJ
f:ca	7E4@)}
f:cabin	aKAL^6
f:cada	E:)^W^
f:cadeau	YaRa67
f:caduca	BGMKCg
f:café	<K7AM_
f:caja	1.aMUW
f:cake	;C;JgG
f:calendar	5DaHGS
f:call	8PJCeL
f:cambia	S6A7ZU
f:cambio	:[;FZO
f:came	PB@HXP
f:can	8[S9MZ
f:can't	;5hb].
f:cancel	OjGVm"
f:cancelación	a;NZj2
f:cancelada	9=;NKk
f:cancelar	FaSI^;
f:cancell	R8-=1o
f:cancellation	UA.Zj4
f:cannot	P@fBa1
f:canone	P8ZWV>
f:capital	8CGMJl
f:car	<AnB:G
f:card	ZIZLW:
f:care	0>aJ=a
f:cargará	AD=GHl
f:cargo	TcI4/J
f:carico	MZ5Ha?
f:carnaval	9Y=J<a
f:carnevale	MAD_a>
f:caro	@E;WN^
f:carpet	@MAKAf
f:carri	L6B5eT
f:carry	7LYTTC
f:cars	=F7I5o
f:carta	Z'fW":
f:carte	<>ka-;
f:cas	HaGYV>
f:casa	*6OGv1
f:case	@JF??i
f:cash	iVM;S3
f:caso	bXG;1H
f:cassa	HJCK@h
f:cassetta	ULYD=F
f:cat	HNINGb
f:caus	=aBKF[
f:ce	EEOaEN
f:cent	FAeE8B
f:centre	X=QV[9
f:certificado	YA<aOM
f:certificat	JC_@3P
f:certificate	EM]=?M
f:certify	DJ;KDn
f:cette	VCUZI@
f:chair	dHILCF
f:chance	EIZJ[?
f:chang	DYJG9Y
f:change	F@^4=Z
f:changement	<]>I9j
f:chaque	B[^[E5
f:charg	KaWE<P
f:chat	JD:I?f
f:che	ONaSL;
f:check	[1I<dB
f:cheer	>C/RIj
f:chequ	qGCF@5
f:cheque	WTH@4Q
f:cher	:E0J;z
f:chez	O@_@Y=
f:chf	8Q]Q9Q
f:chi	bDZLW5
f:chiamate	:D^JEJ
f:child	PD2CCm
f:child's	eJHOA@
f:chiusa	YH:;5b
f:chiuso	;a<<[K
f:chiusura	gIGIJ>
f:choose	4;qFI:
f:christma	*G=I/}
f:church	MNEOGb
f:chèque	j2a<a+
f:chère	>C6H<r
f:ci	8]X&aL
f:ciao	M@4;3p
f:cierra	^I=G?W
f:cinco	:ZXGVG
f:cita	6A[G._
f:city	^N[MJ?
f:claim	P@UC'a
f:claimant	GNENJe
f:clas	U4_;V@
f:class	aJYI<E
f:clean	LGJI;Z
f:clear	G=ZCUL
f:clerk	UE:K;a
f:client	C?MEBh
f:cliente	%aA=0_
f:clinic	OA4BJb
f:clos	N2VOFX
f:close	T[PD4K
f:club	W@<FI_
f:cláusula	;YbCB>
f:cm	AHBH8m
f:co	bDTEBC
f:coach	.F4HOe
f:cobertura	VYPE;H
f:cobra	CD<KDl
f:cobranza	aE9C9[
f:coche	CEBEBe
f:cod	CI;[Ch
f:code	bMLXV9
f:coffee	>EPJaF
f:coin	R[HK@R
f:cold	]L:GXR
f:colin	VKAK@W
f:collect	)WUAIc
f:collecte	=LAFaV
f:college	EL]K?L
f:comandante	INDJGa
f:comedor	<A7L4u
f:coming	E>Da^I
f:comité	=DZG[C
f:comme	R7eD>D
f:comment	JJ;Jf>
f:committee	IDC>aR
f:communication	s=5E?2
f:como	?LYW+S
f:company	?TaHVH
f:complaint	KN<LKf
f:complete	GKcLAE
f:compost	JL<BEa
f:compresa	@DSI_C
f:compreso	BJN^?K
f:compte	Pa=0IQ
f:computer	?NbIEA
f:comunale	F@KHUT
f:comune	PWA:9]
f:comunidad	k14HZE
f:concepto	aC6?<O
f:concern	JI7LCg
f:concerne	DKDNHh
f:concert	ZERI5U
f:concession	88TI<h
f:concessione	DK5M>e
f:condition	4<^AJW
f:condizioni	Y>7YEU
f:condominio	g@BI@;
f:confirm	5H>K>r
f:confirmation	AH=LAm
f:conforme	:UQE8^
f:conformément	a[LDI?
f:congé	>DhGCE
f:consegna	@_e?A8
f:consulta	=ZUF1Y
f:consumi	GM?MAh
f:consumo	8T=IaT
f:consumption	INHOJc
f:contact	=@;EVa
f:container	dJBG=S
f:contant	9I@IJn
f:contanti	JGP;8Z
f:contatore	RL8L=l
f:continu	DKFFEa
f:continue	)Zeg47
f:continuer	GFbMKH
f:conto	Fp2V0C
f:contract	<Z?VRQ
f:contrario	pCIDM,
f:contrat	SK1ESa
f:contrato	]ES:2U
f:contratto	CV8S/j
f:contribution	2IFM_W
f:contrôle	<G>G@m
f:convient	@E_JDL
f:copi	WBRI4V
f:copia	8SjGN;
f:copie	aH=L]B
f:copy	RSKB-Y
f:cordial	6Z:CWY
f:cordiali	4?T]ZD
f:cordialmente	><6B<t
f:corner	AMYL8W
f:correo	8VV]8H
f:corso	4PB?7k
f:corte	c=WKIA
f:cosa	4VUSXB
f:costo	9EW<9^
f:costume	dI;H@V
f:cotisation	2:a]8F
f:couch	IK:KEh
f:could	P>PEWL
f:council	1B[G6_
f:count	VZRS8E
f:counter	[X7EbA
f:country	BG]D@M
f:county	=GOJ=d
f:coupon	aJ?LC[
f:cour	ZVF^N=
f:courrier	?KGTVS
f:course	ZGaG*G
f:court	[CAC/]
f:cover	cFX:*G
f:coverage	GDbC:O
f:cr	DKLNKe
f:credit	2@@QNq
f:credito	W_=K@L
f:cross	SDFE9_
f:crown	aEaFU=
f:cualquier	SVD?:S
f:cuatro	8JMG[Q
f:cubre	:EYD9V
f:cucina	GM>MIe
f:cuenta	Vf35*K
f:cupo	OUTVH@
f:current	/_KQDV
f:curso	?_@MHP
f:customer	Q=QB1Z
f:cut	4EWG9]
f:côté	I@SP9O
f:d	D4F8%s
f:d'année	?BX:^I
f:d'assurance	VZ?JFJ
f:d'avance	EKaF>O
f:d'ici	G:C7ZT
f:d'un	R:^?c7
f:d'une	SET@7T
f:d'été	MMJNc>
f:d'être	@G?H8k
f:da	IElDU=
f:daar	F>Q@0e
f:daarna	V0QSUD
f:daarvoor	DVdLB:
f:dabei	ZFA^:H
f:dafür	WUL<?O
f:dag	H;F>Gf
f:dagen	)XN7JY
f:dagteken	aHGI@T
f:dahin	h>NLA>
f:daily	^HdJG4
f:dal	AWJU;T
f:dalla	M>Ia5R
f:dalle	UBEJ2d
f:dan	[/rUV%
f:danach	UFW]-D
f:dank	i*0C<P
f:danke	NHOF3_
f:danken	[c:M?C
f:dankend	:?AI>n
f:dann	K7rV64
f:dans	ZMZR'H
f:dare	cDFLHD
f:das	NJXO=O
f:dass	[A=DB^
f:dat	UILL9W
f:data	POWX6A
f:date	U;HLSU
f:dated	HJ1G=t
f:dati	9KDFbV
f:dato	OCVH9Q
f:datum	ZGbF<C
f:davon	DY]KM@
f:day	SG]IP@
f:days	OSVa,N
f:deal	AL9MBl
f:dealer	LOaMJ@
f:dear	%91@ac
f:death	@J6MHo
f:debe	::8U]R
f:debit	3x%Q1Z
f:debt	oK7I9:
f:december	aCRFEE
f:declan	^D>=:a
f:decorso	OH_@@:
f:deduct	9K8KIq
f:deductible	=JhLIB
f:deduction	DB;KJg
f:default	gFCMM<
f:dei	<D4^I_
f:dein	7YOA5a
f:deine	;F=JMh
f:deinen	hE>JI>
f:dejar	BHW]W8
f:deje	W]7DWA
f:del	_DCJ9[
f:delay	UI;J4g
f:delen	UG@IVM
f:delinquent	iIMNN6
f:deliver	JU,L>p
f:delivery	TG6KKW
f:delle	0;I;Qj
f:dello	XB9ITW
f:delà	dD_Q69
f:dem	NEQ?LV
f:demande	T;SRPI
f:demander	FHJG8c
f:demandé	H@A7X_
f:demeure	LA>IGa
f:denken	9]CN=W
f:dentro	<H;ZVS
f:departamento	CLBEfC
f:departure	:E:LcG
f:deposit	/:>>Vg
f:deposito	YCUI=G
f:depot	VH:Gc=
f:depui	PUKH>U
f:depósito	<AWI@U
f:dernier	[E[B9C
f:derrama	Sa:I=>
f:des	;@BSfS
f:descrizione	FCCLJf
f:descuento	:b>IB]
f:desde	Q9_S'O
f:desea	<P>aVP
f:desk	IRjT->
f:despué	OS_Y]+
f:detail	Z@bFO?
f:deuda	QG>LFY
f:deux	YOe6>@
f:deve	%U8TV[
f:devengado	GM<MFg
f:devez	BF?LbJ
f:devi	9AXV6U
f:devolución	P3bDDJ
f:devuelto	@@HMLj
f:dezember	QC@LAa
f:di	:QZ2YQ
f:dica	FEZL?Q
f:dice	N=aN;I
f:dicembre	7CaNE^
f:dicha	EHHLIc
f:dicht	FE7EYZ
f:diciembre	h61H=L
f:didn't	@EBMAk
f:die	JKnH8H
f:dieci	VG=G>c
f:diese	YRFA<Q
f:diesem	a?aAW9
f:dieser	PK1Y@]
f:diez	EIaH@P
f:diffida	CIALDh
f:diga	6_UE];
f:dikke	AC<BXU
f:dinner	2EVJc>
f:dios	VB=E@^
f:dir	DJUJ;_
f:dire	AUOZ/W
f:direct	>v%P1S
f:diretto	Gb/@BR
f:diritto	SAUD<U
f:discharg	aK;EHQ
f:discharge	IM@OFg
f:discount	<WAI]S
f:disdetta	8LWGLQ
f:display	:=qIE7
f:disregard	AN:NLm
f:distinti	SKc:C<
f:district	DIEJ=g
f:dit	OV%82b
f:diversion	FL:IOa
f:dix	WDOG=T
f:dni	KFTM?[
f:do	-QIUNa
f:doce	@Ic^>4
f:doch	8[]=W8
f:dock	HNGN@e
f:doctor	PEnI8;
f:documento	^AHI>N
f:dodici	@GD^UF
f:doen	3MUB?]
f:does	D;ec1G
f:doesn't	N=HRE^
f:doet	a=]?T3
f:dog	>HcKa>
f:dogs	6MHM^L
f:doing	>LXMaD
f:dollar	DS8NF[
f:domiciliación	TfD>I1
f:domiciliado	@j@GBE
f:domiciliation	GbI@<C
f:domiciliazione	8m8LG6
f:domicilio	D?Oa=L
f:domiciliër	9b2W;Y
f:don	aESF_5
f:don't	CMeVO<
f:donc	C:;C>t
f:donderdag	=IAI5p
f:done	K@>S_N
f:donne	SIaJ=N
f:donné	CFfAHA
f:door	3aIT=V
f:dopo	L9ai81
f:dos	?BZL[Q
f:dose	7FCJVW
f:dossier	T9I>5b
f:dott	QA5I6j
f:douze	FCEV@_
f:dovuto	1^0Y6Z
f:down	1^]CLQ
f:dr	.D1C/~
f:draft	_[ENF?
f:drei	T9_aN6
f:drie	1N]7*Z
f:drip	?LEMHg
f:driv	V<bG2A
f:drive	NEfEO@
f:driver	bE0FRR
f:droit	CRELJa
f:drop	P?8EYV
f:due	_<CSNP
f:dues	UK<MAa
f:dura	7[7@[U
f:duración	@FYG8_
f:durante	@CM]BL
f:durata	[C"<>p
f:durch	^69L@K
f:during	7MCa>^
f:durée	>CWDRL
f:dus	28;=[_
f:duurt	ZS;AJK
f:dwell	JMaKLC
f:dès	X9ITZ=
f:débit	SdPF;7
f:débito	Ea]?V4
f:défaut	i?a_8-
f:déjà	dLEC@A
f:délai	P9PYY;
f:démarche	>BBKJh
f:départ	CWXE;T
f:día	?DXSKO
f:días	)EUTUR
f:dû	38VHHj
f:dürfen	>KDKGh
f:e	V<PJWH
f:each	bEP9^=
f:earlier	6GrF9A
f:early	/96c]W
f:easter	;ShE.P
f:easy	JLSDe:
f:eat	>DaK1L
f:een	BTHX4a
f:eens	?R<:Z[
f:eerder	=Aa<CQ
f:eerste	_<N[.C
f:eet	JMBaUB
f:efectivo	UA;KA^
f:efecto	YJ>_BA
f:eft	]F?JDI
f:eigen	>USIXQ
f:eight	9]UJZ@
f:ein	QAY^4H
f:eind	JLFNCf
f:einddatum	EF<G9o
f:einde	YD4G0c
f:eindigt	ZE<IZE
f:eine	Y8f2-H
f:einen	a7MJDH
f:einer	U>V=RM
f:einfach	6D]bY:
f:eingang	c[<F[3
f:eingegangen	_C6L:R
f:einmal	MAcYBA
f:einmalig	>?_LBF
f:eintritt	HJ<NEk
f:electricity	WD[K@G
f:eleven	?K[B8[
f:ella	1>XGL^
f:elle	GNGU1c
f:else	>MNUTT
f:eltern	BD6EaN
f:email	%PBQRe
f:emergency	=NENZO
f:employee	EL6MJk
f:employer	>IMJFa
f:employment	?MaH@P
f:empty	3KjMR=
f:en	Q^^AR:
f:enclos	G<]N<Z
f:encore	CFEJ?e
f:end	FNRI1a
f:ende	9@J_MR
f:ended	;I[[W=
f:endet	0lM4RM
f:ending	9bPVRE
f:ends	_:>:h@
f:energia	AI5MDq
f:enero	-C/;4{
f:enfant	MG2ZXL
f:engineer	-<NDSU
f:enjoy	DGFae;
f:enough	RfVI;3
f:enroll	]@5JEg
f:enrolment	fG>JBA
f:ensuite	O9q2[)
f:enter	8JFK=o
f:entfällt	a=QG7a
f:entidad	iB7@EB
f:entiende	>HU]AD
f:entonc	39i<1R
f:entra	8CEJGk
f:entrada	GUHLaA
f:entre	4=^QKO
f:entrega	:I]B9T
f:entri	LIcGa2
f:entrichtet	@L^D<P
f:entro	IO=IaQ
f:entry	/FTHUV
f:entrée	AM9IDj
f:entstehen	VDUI=L
f:envelope	JH:GR^
f:environ	fF?J>?
f:equipo	<DJ8Pa
f:eras	EKpH95
f:erfolgt	VGZXB?
f:erhalten	4L]ELa
f:erledigt	>KAGaF
f:erneuert	IJaCHD
f:erneuerung	HV@UDW
f:erop	S?Ia8C
f:erste	^DLE<Q
f:ervoor	ADFGAb
f:erwachsene	?RSJ9X
f:es	KQK"P]
f:esa	JbaWK0
f:escrito	:[LP=U
f:ese	:+qFP=
f:esos	4Z2>^[
f:essere	2TICl@
f:esta	=FVHBa
f:este	X[Ad1@
f:estimado	[8CE>]
f:está	aXE?5J
f:et	ZKTT8M
f:eur	Y5H<EX
f:euro	I?P^:W
f:even	M)VVFQ
f:ever	ALAHPb
f:every	X<Q8e<
f:everybody	SX6FJQ
f:everyone	2]REOV
f:everyth	^H=APW
f:exam	dH0KU?
f:examen	PI[E;H
f:examination	_H=G3N
f:example	A=PAF^
f:exces	?JQLGU
f:exchange	6I_K@W
f:excl	KMhM@@
f:exigible	9MINNk
f:exit	;FY[?M
f:expect	3DAKHn
f:expir	IQ5DeR
f:expiration	@IRLE[
f:expire	KYYI7J
f:expiry	7GOHCi
f:explain	ANGJBh
f:extend	9EP;6^
f:extension	Za?BCW
f:extra	SPTD<R
f:extract	D[=LRT
f:f	P:BAdH
f:fa	BAc>Y>
f:face	YM:LFa
f:factura	T4F>SX
f:factuur	T@OF9U
f:fahrt	WHAG;a
f:fail	fIQI=B
f:fair	FMS[:_
f:faire	-[IAEX
f:fait	f6^;X5
f:fall	]JD3aG
f:fallen	ZI9DGc
f:fam	FKBNFe
f:famiglia	AHaGV?
f:famili	gH_EJ1
f:familie	>H<LCj
f:family	6B>Ij@
f:fancy	UCbL@A
f:far	SH9LBh
f:fare	6a?TFZ
f:faschingsdienstag	HL@KKa
f:fase	IMIOKa
f:fast	:J[FRP
f:fattura	Q-T93[
f:fatture	OE?G^J
f:fault	CKQM?^
f:faut	AJXKa@
f:faveur	LaEOMA
f:favor	d72BdE
f:favore	>IBZ^B
f:febbraio	aDHC<J
f:febrero	R>VEER
f:februar	?GQd9J
f:fecha	MON_3F
f:fee	ND6NQ]
f:fees	P?AUHa
f:feet	:K[H]C
f:feliz	@B?EbJ
f:female	@MDNIe
f:ferme	_L@HCN
f:fermo	aIaD?B
f:fermé	9IX?_F
f:fermée	GLEL@e
f:fest	IE5JDm
f:feste	=ZLIRP
f:fetch	@HYN@T
f:fibra	;][KAC
f:fibre	;KDBYf
f:field	FHHK>a
f:figura	GKD@Ge
f:figure	MN;aCK
f:file	YTT@Z;
f:fill	&EaA?e
f:fin	OAM;.j
f:finale	O9?JCa
f:finance	b?WI;B
f:finca	V_AKa9
f:find	?CEISe
f:fine	^=CM6[
f:finger	Ca<MCV
f:finisce	5C5XYX
f:finish	^AcF3=
f:fino	<BYPWK
f:firm	RLWL_:
f:firma	?aUI_=
f:first	^7bAQ<
f:fissata	FX[NG>
f:fit	dK=I?M
f:five	JYa?a8
f:fix	^D6L8S
f:fixed	2Z2G:n
f:flat	NF3IjA
f:flight	aGLHY@
f:floor	<GLLZR
f:flower	?L@K8k
f:fois	_SM>WA
f:folk	PMB^>P
f:follow	m=OAO>
f:fond	WACG5b
f:food	h?>AU6
f:for	?KN[aH
f:force	TX8J8O
f:forfait	aEeJB7
f:forget	<L]EEK
f:form	9@Q<V^
f:forma	=fKRBA
f:formule	BB@FUa
f:fort	@PbCEH
f:fortnight	?MVNA[
f:forty	;MXJ4c
f:forward	:I?MDn
f:foto	NTI<ZJ
f:found	9BdG9V
f:four	]@QBS@
f:fr	=UUP^B
f:fragen	6_=D=Z
f:frai	?/PR_O
f:frame	<ImDV1
f:frau	FE2G;r
f:free	A2LKLa
f:frei	CGaE6a
f:freitag	:ESEd>
f:fresh	8I]KFZ
f:freundliche	VD[OU>
f:freundlichen	9a<N7_
f:fri	=E3FW]
f:friday	n@AC7H
f:fridge	=KCN>h
f:friend	;JaM@U
f:frist	8>aHWF
f:fristlo	cG@EBE
f:from	?FGMS_
f:front	JSaV1@
f:ft	RI@M=b
f:fuel	?I^K@N
f:full	//SFUg
f:función	DD?IWT
f:further	W8BR4Z
f:fällig	W>.G?[
f:fälligkeitstag	;aDKEM
f:fête	=aWJ8J
f:für	BT_VQ=
f:g	0EWG3]
f:gaan	SAbU4D
f:gaat	[UN0EM
f:galette	]H6[4L
f:game	SKYK4P
f:gap	JNlOM5
f:garage	]E5EDU
f:garanti	QS5RZU
f:garantie	F9K?4k
f:garantía	PSY9c;
f:garanzia	GG6F:i
f:garden	^Q6G?M
f:garder	@9cB9J
f:gas	N_@SRF
f:gasto	G1ZHaH
f:gate	[NZBQ<
f:gave	@]AHFa
f:gb	9Qk>=D
f:ge	@FWV6S
f:geachte	BI?MEm
f:geben	c8,ELW
f:gebruik	^HAE@]
f:gebühr	2?g;P@
f:geehrte	FH@KCf
f:geehrter	@I?KEi
f:geen	6U[OOJ
f:gefragt	DG?KAj
f:gegen	[D?GC^
f:gehen	KK8WAf
f:geht	aID,PP
f:gekündigt	BA[8BS
f:geld	G<(>Y]
f:geldt	]OaT68
f:gemeinde	EM@MEe
f:general	9HX<A[
f:gent	[G:?WI
f:gentile	&Q>;Np
f:genügt	AC]XV=
f:gern	FDdBBI
f:gesamt	BLDNKc
f:gesamtbetrag	s36KE2
f:geschlossen	PL4W0^
f:gesloten	SXV^9<
f:gesperrt	<KNC6^
f:get	BF^C6[
f:gets	HBTCeB
f:gett	IKYI@U
f:gewohnt	AG;M@k
f:gewone	_BL_<5
f:gewoon	9AhV:F
f:giada	KLBMAd
f:gibt	aDGDaA
f:gift	1BUH9a
f:gilt	=B<d.]
f:giorno	.4a@0a
f:giovedì	4YTC5]
f:give	,Xa@4Y
f:given	MEcY2?
f:giving	9ZMIZF
f:già	I?eFa9
f:glas	]IeLY0
f:gli	P>CZLR
f:glov	CMDLdB
f:go	^K[2;G
f:god	9IHKFj
f:goed	I]/B5a
f:goes	W/ORTH
f:going	M=a@MH
f:gold	?X@^AM
f:gone	9^R]@F
f:gr	KLDOCc
f:graag	:ZcH2C
f:grab	8@[=8V
f:grace	f:JGC>
f:gracia	lBDF*N
f:grant	LFGE-l
f:grati	%3ZWZJ
f:gratuita	_J:Gm2
f:gratuite	HKUFe=
f:gratuitement	IX>HaG
f:gratuito	5DUHRS
f:grazie	j11@MP
f:green	_AAb-T
f:groet	FOQ^4S
f:groeten	2<JW)i
f:gros	FF'^2m
f:ground	;K[L:[
f:group	?L@KRa
f:grund	SKMH6h
f:grupo	E@PC^G
f:gruß	Z?R<W@
f:grüsse	WF]O9E
f:grüße	/RTFaC
f:grüßen	9a<N>a
f:gst	GM@M8k
f:gto	?G=MBk
f:guarante	KZ^IM5
f:guarantee	7C?G=o
f:guard	ZL?KFP
f:guardamo	AIBCaE
f:guest	7b7Hb>
f:guichet	DF]HY@
f:gut	9GN?Nb
f:gute	]EDT4R
f:guten	=CJF;h
f:guthaben	JMDOMa
f:générale	dDBKE@
f:gültig	>CaD9K
f:ha	X[7A0a
f:haar	GKBKf=
f:haben	GB?HGg
f:haber	GE^<l-
f:hace	V@Mc;@
f:hacer	I[<:1a
f:hacerlo	ZIM@^5
f:had	2V/A^^
f:haga	aJ_F>@
f:hai	;cWJ>E
f:hairdresser	aMEJEH
f:half	HFJ@aO
f:hall	PZ)?YM
f:halle	F]=KES
f:hallo	8F.I:x
f:halten	SL@J3h
f:hand	]8b<FB
f:happen	DQaD<O
f:happy	)LWXCa
f:hard	lH4Z::
f:hartelijke	0Bd_.9
f:has	O[OP<O
f:hast	<V;H<g
f:hasta	0TJFYW
f:hat	aB"NWZ
f:haus	@HRH;a
f:hausrat	>aEMHP
f:haven't	ZD.FVa
f:having	BJGNHb
f:hay	J9>aQS
f:he'll	4E?IRh
f:he's	6I[H<b
f:head	XJOI2^
f:health	L6QDLY
f:hear	DP<]cH
f:heat	HA2H]Y
f:hebben	=@JEZQ
f:hebt	*aSS]D
f:heeft	O3*:.w
f:heer	>C5G:t
f:held	GSk<T7
f:hele	XF7Z5X
f:hello	FD^D4J
f:hem	0Ab8c;
f:hemo	2WM9YR
f:her	OBP=^H
f:here	T<O<NQ
f:herinner	>DA]@W
f:herr	b>R?,M
f:herzlich	8D;Aa]
f:herzliche	4<Q@bE
f:het	PTS9@X
f:heur	_C7F?T
f:heure	WH6Ai6
f:heute	FKY=?a
f:hi	6:.=iB
f:hier	>MYD<Y
f:hieronder	AL^H-a
f:hiervoor	^B[JE?
f:high	ZLYMY?
f:hij	/XV]a;
f:hill	WMCH<a
f:him	ZF7Ep6
f:hinter	>G]DRP
f:hire	3GXIWR
f:ho	S;WE[@
f:hochachtungsvoll	TJ>FUP
f:hoeft	8Q616r
f:hola	BF3H:r
f:hold	VTL?LL
f:holder	GFbIWC
f:holiday	@b=@PW
f:home	E8J:aS
f:hon	gFXFJ4
f:honorair	@Y=I?a
f:hope	;LZa=a
f:hora	"ZC5l;
f:horen	CJ[V9D
f:hors	DICNNe
f:houden	,ZYa2L
f:houdt	DEbC@H
f:hour	GHFCEb
f:hous	9IXNBU
f:house	LRJD,^
f:how	5g3FLN
f:hoy	CH:JFj
f:hr	/ZYH;_
f:hrs	8H7KAw
f:hu	]H;J<R
f:hurry	cL@MJA
f:hut	EKEKcD
f:huur	N=GVRR
f:huurder	HGSK_=
f:hängt	<JUJ?]
f:höhe	DHFJ=j
f:hören	HWQ_C9
f:i'd	YEVE<J
f:i'll	ME4CQi
f:i'm	-E[Y=f
f:i've	NEXEc;
f:iban	]h=C:/
f:ich	JLQ2)a
f:id	9hV>U:
f:identification	>MhKM=
f:iemand	?Ka>TP
f:if	nRSMM0
f:igual	7UY>9R
f:ihn	@Cc9MF
f:ihre	ZO>I8a
f:ihrem	4b6J<a
f:ihren	fCZ9<G
f:ihrer	2W]D8T
f:ii	PX@NKO
f:ik	V>EUJN
f:ils	ULWL_>
f:im	8SWGMR
f:immer	@DXD9a
f:importe	'5=VAx
f:importo	XH?D.]
f:in	NRXJ^:
f:incasso	Dg'Q8L
f:incl	FHAKFf
f:includ	P_kCG3
f:incluido	?Ha_G>
f:income	UI2G7h
f:increase	8E@MLm
f:indeterminato	GLAKKa
f:info	RcQ?:.
f:information	(;BC,~
f:ingreso	Z+bE6G
f:inicial	>L^NIF
f:innerhalb	MB3ASb
f:innert	J[?Fa<
f:inscription	KLAMaE
f:inspect	DKTA<b
f:inspection	bITKHE
f:inspector	<IdH=H
f:installation	@GBE=i
f:installment	iILML=
f:instalment	^3:EAW
f:instead	9Gd=3Z
f:instruction	4DOJ?e
f:insur	>GPWAU
f:insurance	1VgEYC
f:insurer	>EaJ?N
f:intende	]?P>9J
f:interdit	DNKOLa
f:interes	[?eE;7
f:interessi	=GaG@N
f:interest	p8WT)2
f:internet	M=XHXJ
f:into	(<[[3W
f:intérêt	F@dX@8
f:invece	<SFZXI
f:invito	LKFOLa
f:iron	<IANFk
f:iscritto	GBZa0D
f:isn't	b=0>FV
f:issu	NAXE-V
f:issue	LE][5K
f:ist	AHRfNH
f:it	=K_LCX
f:it'll	f@OJB=
f:it's	UIaaD8
f:item	<UJESW
f:its	.YIT0j
f:itself	Z6R@,R
f:iva	CJn7R:
f:j	d:XE2E
f:j'ai	EKLNIa
f:ja	;YU9+R
f:jaar	FF@X5f
f:jab	FOIOMa
f:jahr	EDTY<O
f:jahre	FBMA1f
f:jahren	:EA[NU
f:jan	Ga>H<Z
f:january	EBUH=]
f:je	T[Q@4Q
f:jean	a]CG7L
f:jeden	JG_De<
f:jeder	iG@?L;
f:jetzt	X;U72S
f:jeweil	:aX>BM
f:jij	@BAK>o
f:join	6IBE9p
f:joint	cNUB@<
f:jour	EC7ROc
f:journalier	MNBONa
f:jullie	WBM@a@
f:junta	a:=C5X
f:jusqu'à	8JDf=B
f:just	GWfLI=
f:k	NNVC?T
f:kaart	A8aH=P
f:kaffee	KOIOc?
f:kalender	AKGNIf
f:kan	hJMTFD
f:kann	N<W=>V
f:kannst	=HCMMg
f:kantoor	B[S[V8
f:karte	9QoX1?
f:kassenzeichen	[E<K?P
f:katja	DJFNk6
f:kaution	MEaM=I
f:keep	ANqLI:
f:keer	Q?RHHX
f:kein	a(Z>U@
f:keine	DQaU>K
f:kenmerk	?F>L;u
f:kept	<CaCc7
f:kettle	:JVK7^
f:key	eGHH>N
f:kg	,8jAPC
f:kids	>LLM>e
f:kindly	>UQ[cD
f:kit	_X7I3K
f:kitchen	[EaFH>
f:kl	EHAM:m
f:klaar	6]1VQP
f:klant	AZ<IDY
f:klantnummer	<F8I9q
f:klein	PC;GaJ
f:km	0:T?i<
f:know	U5SNNM
f:koffie	>EaDEN
f:kom	cK>LCB
f:komen	VY_;R7
f:kommen	9C4hZ@
f:kommt	MOf=GE
f:komt	U=>CdG
f:konto	Ra)B2R
f:kost	YC0LbG
f:kosten	Z6X<UA
f:kostet	0L8>9u
f:kr	w(%8%1
f:ksh	fCJH7C
f:kunnen	bHY@E<
f:kunt	@6TRWN
f:kus	AJ;AaJ
f:kwh	VAWD*N
f:können	IPZ6_B
f:küche	]9;F1R
f:kündigen	kGa917
f:kündigung	:aFP,a
f:kündigungsfrist	EHm9C8
f:kč	_=:?2I
f:l	LS.M0h
f:l'abbonamento	>@b:WC
f:l'abonnement	BFO<_F
f:l'année	LI:f3Z
f:l'avance	a?PB[C
f:l'eau	TG@KE]
f:l'importo	=bDMLG
f:l'occasione	>_6<YP
f:l'ordre	bKGKa9
f:laat	<<[c/J
f:laatste	DY@A-^
f:labor	ZI<LCY
f:labour	>D]H=O
f:lads	VICL<Q
f:lag	CKHNHc
f:lamb	aKRNAD
f:lamp	GaAK?Q
f:landlord	?FYB1Z
f:lane	SA7IR[
f:lang	]W>>KM
f:laps	cEHCQ=
f:large	@G>FX^
f:las	,e[Ck/
f:last	a@NOa9
f:lastschrift	.pCLGH
f:late	Z0"SbH
f:laten	9UZGaF
f:later	HHheH3
f:latest	(D2Ja^
f:laufende	AW8IFa
f:laufzeit	DDK>9e
f:lavoro	h?ELF<
f:le	R>VOLN
f:lead	gMKMM9
f:leaflet	NN@J?a
f:leak	:L[MGR
f:lease	Q?RE8V
f:least	DQPJ?W
f:leav	<=H?Pa
f:lectura	EIELCi
f:left	FKDE>c
f:legen	9F_b7B
f:lei	P7_FGP
f:leider	aCm583
f:leistung	HJBJFd
f:lens	AGFICf
f:les	a<5PLS
f:less	8;bH?Y
f:lesson	EEDRGa
f:let	1FaH_I
f:letter	P7:9Xc
f:lettura	GKEKAg
f:letzte	X>JH;T
f:letzter	7ZEI6b
f:level	<K@N?l
f:li	AF:JQb
f:library	<J:DUk
f:libre	;J^9UN
f:libro	/A[URP
f:licence	f@?;PM
f:lid	<PGY6Z
f:liebe	2=JTSX
f:lieber	=U<Y7_
f:lief	@I>HMf
f:lieferung	=G:E.r
f:liegt	[RA@DQ
f:lieu	XA@C4_
f:liever	Xa@:XA
f:lift	TU/D,c
f:light	6G5a:i
f:ligne	N=X<GX
f:lim	EIDKDa
f:limit	YH6Z=[
f:line	G61YDj
f:lisbon	:C6KdG
f:list	TZ[<JB
f:lista	ZJ]@[>
f:liste	@CPTTM
f:listino	hK[KB2
f:little	DK7L_P
f:live	:CWJ:_
f:llega	UA=K8e
f:lo	NS[9X@
f:loan	2=UFdC
f:local	XG=Ha>
f:location	:E:8[f
f:locker	;A]X;R
f:lodg	cEPJ7K
f:loft	IOHO?d
f:london	:D<Lj:
f:longer	U7]RID
f:look	/TaN?S
f:lordo	=CaHGO
f:los	SATaQ;
f:lose	CKQLl2
f:lost	P@SUEO
f:lot	FBWPb=
f:lower	aBPIb4
f:loyer	=FqB8:
f:ltd	EIaJ@M
f:luca	FHNK<c
f:luego	REPg39
f:lugar	gEYGA4
f:lui	XCH?WH
f:lun	GMAKFe
f:lunch	1CI@gY
f:lundi	>K?AaH
f:lune	Q<4R8d
f:là	CNERaE
f:läuft	7GB_FW
f:lì	[NEJ6[
f:límite	FJGMJd
f:línea	KJWZ;I
f:m	DGXD8]
f:ma	S9T8ZE
f:maak	?BZKc@
f:maand	7ONf7I
f:maanden	?RgF1E
f:maar	aBU?KI
f:maart	SKUK?W
f:maat	BEFM?e
f:machen	IaUFW?
f:machine	:FHJDi
f:madame	%;'BD~
f:made	L5S?=^
f:mahngebühr	@DEOId
f:mahnkosten	3HECFk
f:mahnspesen	DMMOLa
f:mahnung	>A;JBo
f:mail	MTcC>I
f:main	LHG>>i
f:maintain	^c@MG6
f:maintenant	NC@EdB
f:mairie	]FbHB:
f:maken	U^=BNG
f:making	?KcLBB
f:mal	j9N<:;
f:male	@IDIGg
f:man	>J6XV]
f:manage	^C>MFP
f:management	K^@NJN
f:manager	<NcK7R
f:mancanza	WKT_<8
f:mandat	SV*A4T
f:mando	>A<_BS
f:mantenimiento	=BgHDL
f:many	2IiJYK
f:march	=FbHTD
f:marcu	NI3I@f
f:mardi	@YXKCK
f:mark	Pa3KUM
f:mart	;GBMBl
f:martedì	WA]D:H
f:marzo	Z:d8R>
f:mat	O<CIGa
f:match	<FWI<a
f:materia	JLCNGh
f:material	FMJOMa
f:maternity	@L^LII
f:matrícula	XK7B?c
f:matter	TM;IUP
f:may	W<VDKM
f:mdm	EJGMBa
f:me	[6J/LV
f:mean	[HdSV0
f:mededel	oGA?F3
f:medical	<;k<*a
f:medico	FEMG;b
f:medio	F@RLJX
f:mee	O3XKs(
f:meer	LWa:8R
f:meet	W=AHHZ
f:mehr	6>]K?U
f:meilleur	EA>HDh
f:melden	MEG@VX
f:member	aAQ^I>
f:membership	-=EfXK
f:memorial	aBHKAH
f:meneer	;D5JBq
f:mensa	aBANKH
f:mensile	28kYFT
f:mensual	;Cca[0
f:mensualité	@]CWDI
f:mention	@Fc[A=
f:menu	^E?KIM
f:merci	_=<7JW
f:mercoledì	AAAW7e
f:mercredi	FJ[J;L
f:mes	aGW2GH
f:mese	K:ZYKA
f:mesi	R,>a?a
f:message	K_>FBK
f:met	"fK@N^
f:meter	aRWB?F
f:method	%xKJ;<
f:metton	IHKNLb
f:metà	=F8a=T
f:mevrouw	<B3H;u
f:mi	cR<(AX
f:mid	7LHNIi
f:midnight	SE,I,u
f:miete	N<6;aS
f:mietzin	KMcJCA
f:migliori	?J;FdE
f:mijn	^<L>4a
f:mile	/>^HHK
f:mileage	BKIOKb
f:milk	aJ?E5U
f:min	P=WI:T
f:mind	aSHE?K
f:mindesten	AFNJcD
f:mine	?L>K6m
f:minut	@BBCaQ
f:minute	ANMN2l
f:mir	NKcADG
f:mise	aR9B@H
f:miss	dQ^LV1
f:misschien	HNEJ9j
f:mit	U[Z;2O
f:mitbringen	=F4K_L
f:mitteilung	>?GNKj
f:mme	V@-CLc
f:modalità	_b1GF.
f:mode	0oBW<B
f:modem	:F8MKp
f:moet	Y:_=NF
f:moeten	_GUKI=
f:mogen	=FS@^E
f:moin	a8OB_<
f:moira	UL1KeE
f:mois	DNaV=H
f:moitié	SF8X<[
f:moment	BDRT6Y
f:momento	ADhFBB
f:mon	NS/=aN
f:monat	WBc>6E
f:monate	:IMTBa
f:monatlich	@EJ:Eb
f:monday	IB?G7f
f:monsieur	6W;<Ff
f:montant	UL4>5b
f:month	aSMO5N
f:month's	IM@LYX
f:monthly	;L[C:Q
f:more	KQS:=R
f:morn	RH<DK]
f:morning	cLBKFB
f:most	6JdJ5N
f:mot	^F]I6A
f:motivo	/KFD=p
f:motor	EDUK?Z
f:move	1AaFIU
f:moved	RX8DNY
f:mr	J;8@Cp
f:mrs	cA+B&a
f:ms	5F7IOn
f:much	-a9JEe
f:multa	XG6GAb
f:muss	8WI;^K
f:must	ANbMa<
f:mutuelle	E?9JFo
f:muy	C8X<MX
f:mwst	6]ND:R
f:my	B?d9>V
f:más	5bTTOD
f:mí	f9LEFG
f:móvil	CIQMaC
f:möchten	?Hp?5;
f:möglich	_WaR13
f:müssen	G^GW;R
f:n	?/g3?R
f:n'a	5LZQ7W
f:n'avez	SPS>6N
f:na	:_4aHO
f:naar	[]P7GB
f:nach	>MBP<k
f:nachtvissen	HBbMKD
f:nada	"iUT;I
f:nadie	4=ZEK[
f:nadien	[H_;DB
f:name	GI<K[Z
f:named	?H7J>q
f:namen	YG=G@Z
f:navidad	Z?=H7a
f:nd	WW>I9K
f:ne	@P[CUK
f:near	8NQNEe
f:necesita	3@a:PH
f:need	4CUPH_
f:needn't	0J5KBr
f:neem	CKFLk;
f:nehmen	BKWK@Z
f:neige	YJ9KFd
f:neighbour	ABOJ?a
f:neither	lJ=L9A
f:nel	LTIW5V
f:nella	_CB_1E
f:nemen	<GNF?b
f:nessun	<DTHZO
f:nessuno	<HF@Na
f:net	8J4KHv
f:netto	WEPG<P
f:neu	[Y[>5E
f:neuen	2VIk.C
f:neuer	DBgIAF
f:never	H@MH;a
f:new	<GTY@a
f:ni	CRxF2*
f:nicht	QaVLCB
f:niemand	[AK=a;
f:niente	%0RCAn
f:nieuw	:6^5S]
f:night	W;OOWD
f:niks	J>XHYI
f:nil	;1PJAj
f:nine	DQBF>a
f:ninguna	=ALEDd
f:ningún	JHJKDa
f:no	GNYR6X
f:nobody	OEaGAL
f:noch	ILSO'^
f:nodig	1XNDQR
f:nog	E:Y]DN
f:noi	OVR8OL
f:noleggio	@G;HW_
f:non	I5]EIT
f:none	5>CHiM
f:noon	J=dC<L
f:nor	eJ<J7M
f:normal	MSKF;Y
f:normalidad	LMCLGd
f:nos	V/TZCL
f:not	PUUH@O
f:nota	>:0F2w
f:note	GXBY0W
f:noth	"HSW?l
f:notre	;bMGZ@
f:nous	:NPBZU
f:nouveau	8CcR7D
f:nouvell	8YBbOJ
f:nouvelle	><eFCF
f:november	]CWC<G
f:novembre	.;WH^]
f:now	6Q_AAX
f:nr	S>#DOd
f:nu	Y89B=a
f:nuestra	CBLV>X
f:nuestro	UO7G8c
f:nueva	I8.PZc
f:nuevo	US>1[S
f:nulla	(TVP0j
f:number	eFa@;@
f:numero	@CP?ZS
f:nummer	NH_AZ>
f:numéro	FAaa7A
f:nuovo	;CH@/m
f:nur	KDKS<]
f:nächste	H3=[,e
f:nötig	@JdLIR
f:o	eI@F.T
f:objection	aO]MN9
f:objet	7B6J<|
f:obligatoire	=DeC]6
f:october	GM@K[Z
f:oder	bA__H*
f:off	KKbj(<
f:offen	O>P>7a
f:offence	2HTI[Q
f:offener	DIHLIa
f:offer	WED@RR
f:office	EPQ>NW
f:officer	@K;YSV
f:oficina	JFFQ3b
f:oggetto	@C1J9}
f:ogni	7RcAVC
f:ohne	f.TO1M
f:ok	aW4I9I
f:oktober	CKaUGB
f:old	Y=c=DC
f:om	L8F6^M
f:omschrijv	GMENHc
f:once	a0Tdc(
f:onderhoud	PU:J@T
f:onderwerp	GH?KAi
f:one's	^GYJF@
f:ones	@HlK=>
f:online	[2rBL2
f:only	[50KXT
f:ontvangen	B0RDbQ
f:ontvangt	?H:KFo
f:onze	/?NaTJ
f:ook	U.eL*J
f:op	D@X;WV
f:open	L7@DY[
f:openstaand	4C;K^R
f:opnieuw	<]>=?]
f:opzeggen	JcU64C
f:opzegt	A?MX?X
f:opzegtermijn	:Up974
f:or	hAS=X9
f:orario	N<MD[G
f:order	CgCN8Q
f:ordinaria	5[:F>i
f:ordinary	WJ>LAS
f:ore	MV5O-h
f:original	WD;KAU
f:other	T:KZ,Z
f:otherwise	kEeWK"
f:otra	QTdP2>
f:otro	?HJgCL
f:ou	rA9WI3
f:oude	AB8BhE
f:oui	7^>J^D
f:our	=BUOH^
f:outside	UE1I<e
f:outstand	7U<J>n
f:ouvert	5J6=Al
f:ouverture	>F;LcV
f:over	6XXWPE
f:overleaf	Q99H;i
f:owe	C97Z;s
f:owed	C5EBOg
f:owing	*5LIAz
f:own	&VaZQ?
f:owner	HARD?X
f:p	L0]=BM
f:pack	MG@EUZ
f:padre	6@7M9u
f:paga	FVF<RV
f:pagada	;98GCj
f:pagado	0@dB>a
f:pagamenti	ZCaE]1
f:pagamento	EjS:I2
f:pagar	Z*&B>i
f:pagare	T:1EWb
f:pagarle	<X3H>b
f:pagata	1KBKDs
f:page	U=QDQJ
f:paghi	d9BJFM
f:pago	Kq=36>
f:pagopa	kE;LL;
f:pague	^Y@JEB
f:paid	R<@EEd
f:paiement	dV@>R-
f:panel	<]PKGN
f:papel	UDSHc7
f:paper	J7Z>SO
f:papier	@ING@d
f:par	B8YWaF
f:para	UYUNJ?
f:paragraph	9NNPNh
f:parc	HKAL;h
f:parcela	H^a7CI
f:parent	2@JEaT
f:park	*FPNJc
f:part	Y9QLFO
f:parte	*a_@SJ
f:parti	@BFER]
f:particular	BC=CX[
f:partir	P@gJQ<
f:partner	DFUGaC
f:party	hLOIa/
f:pas	JBD?Z[
f:pasa	a;J9d;
f:pasada	]JRWL8
f:pasar	a=4>RN
f:pasaremo	8XXIFK
f:paso	5E;KaU
f:pass	<DGAPe
f:passa	a?aJ<;
f:passer	?YGLFW
f:passport	]=SEX@
f:passt	;UFGaH
f:passé	P7XaQ9
f:past	9[_Ba6
f:patience	:LYF<_
f:patient	0q.?JC
f:patiënt	;b?K>I
f:payable	WYSH*L
f:payer	<US<OV
f:payez	PA?HBc
f:paying	RXBB7U
f:payment	IT>IUX
f:payroll	-X6IYn
f:pays	2HU_VC
f:payé	D?VH@^
f:pedir	5DRG7e
f:penalty	CA=TDg
f:pendant	SAD?/f
f:pendiente	J17=Bm
f:penney	6LHMNv
f:penningmeester	iICFX4
f:pensez	<EUCA]
f:pension	@J5JYa
f:pensioner	WK;M9d
f:people	B?QMQa
f:per	O?Xc?H
f:period	[R]]->
f:periode	C>PEB^
f:periodo	H];<>]
f:permanent	ALGO>j
f:permission	cN@M8P
f:permit	GFK?YY
f:person	N:?DK^
f:personal	QKR@2_
f:personen	EK7M_R
f:período	9IWYAP
f:pete	0_AJ>h
f:petersen	GM>MJe
f:petit	=H;H;p
f:peut	@BPTPQ
f:peux	UH?IEW
f:phone	G1UQTU
f:photo	^4h?X1
f:piano	X=L7aD
f:pick	3FKa9]
f:pickup	:JLJYS
f:pide	AD@JWS
f:pierde	4TXV>M
f:pin	6EJH=m
f:piscina	a?KE;S
f:piso	a=;I_E
f:pièc	<FK:Y[
f:più	SaI/=V
f:plaat	FDQJb?
f:plac	RBaDq%
f:placa	;RL@aJ
f:place	@6m/ML
f:plan	_TUCI>
f:plann	FHDIDl
f:planung	GMFJaB
f:platz	SXX>U=
f:play	NFRK@Y
f:plaza	c<E:VH
f:plazo	U>KBPR
f:plenty	@MBN?k
f:plot	RH7T^B
f:pls	n>8K;C
f:plus	9DeR:P
f:pm	1GCGZZ
f:po	<MFN]Q
f:podrá	[H]D=A
f:poi	VPeEJ7
f:point	PCfH6D
f:poli	B7S[7V
f:policy	f5F;IN
f:polizza	WK<>SW
f:pool	jA;I6I
f:pop	9IpI@7
f:popcorn	?JYJ@U
f:porque	:TMGBY
f:port	?JWE=]
f:porto	@M:JNe
f:pos	]43D9N
f:posizione	DC?MAk
f:possible	KIYIb4
f:posso	eJBIBC
f:post	F5VD@^
f:posto	S>?Q]I
f:posé	aT;Ga9
f:pot	6KFOLk
f:pound	FKIK;f
f:pouvez	?8IAbK
f:pp	>IGGaR
f:preavviso	9Cb>2U
f:precio	7aU:2X
f:prefer	dGAMLI
f:prei	<?oC;<
f:premie	'FkS%>
f:premier	TH@XCS
f:premio	G9pL0:
f:premium	MAb@=D
f:première	ZZ;ZC>
f:prepayment	[L;K;]
f:present	V?@EF[
f:presente	5M89Oo
f:presidente	?@]>X@
f:pressure	@FSL<Y
f:presto	VK[B8K
f:presupuesto	>;>KXd
f:prevail	:J^MML
f:previa	AARJ5]
f:previou	aEAJBL
f:previsto	>BaH[E
f:prezzo	7Bha-<
f:pric	4=J;Mi
f:prij	/6[]OC
f:prima	3-X0>a
f:prime	Q7YA<M
f:primer	O7]D?P
f:primero	@W[DAK
f:principal	W?HU7S
f:print	->:aZa
f:printemp	=EbADQ
f:pris	IHDJHf
f:private	?G<EYd
f:prix	4Aa_)?
f:prize	VL=Lh:
f:pro	CEJG=]
f:prochain	GK9g.Q
f:prochaine	e@K<EQ
f:product	>F?JBk
f:profilo	DIQa9J
f:program	?BfEHA
f:promi	UJ>^:R
f:promise	4F6B@p
f:proof	OHPD0^
f:proper	M=<L<g
f:property	TSRYS?
f:propriétaire	>IBFbJ
f:prosegue	?F;a>Z
f:prossima	>NKMRW
f:prossimo	SAU6:T
f:protea	@]ENHI
f:protection	6ENKCe
f:provision	aC4@3V
f:prämie	?GhI@;
f:préavi	=@mTA4
f:préférez	_UCLJ8
f:prélèvement	6a6QGa
f:présence	IHILbB
f:présente	7HFDfJ
f:présenter	HKaJEA
f:prévenez	CS4Im:
f:prórroga	EDWC@V
f:próxima	t@:E<2
f:próximo	L)O>5f
f:public	[?^6@H
f:pued	WPWGG?
f:puede	QKLHl8
f:puesto	1Hb:ZA
f:pulizia	WKUY@E
f:pump	7G2G>u
f:puoi	YZ;DAK
f:purchas	?K;MJj
f:purchase	<a4H?f
f:purple	XLZM;J
f:purtroppo	ZKOHa8
f:put	A>YRWG
f:può	jHI:Y5
f:période	3]V^6@
f:póliza	M9IF?f
f:pünktlich	e9@I?B
f:qr	h97D8D
f:qty	[J9J>Y
f:qualora	HFeJ>C
f:quand	@KEFWa
f:quando	;GB?Ih
f:quarter	^;;Y0S
f:quatre	a@]?4D
f:quay	IOHN=e
f:que	KXV3YE
f:queda	@PJg*R
f:quedará	X?M@]?
f:quel	DFKE>a
f:quella	eKKVR/
f:quello	EG3DY[
f:queri	jb9M=4
f:questa	[::Y5c
f:question	;ZPSk=
f:questionnaire	GM@N+w
f:qui	^NKO0K
f:quien	eFDWg'
f:quier	E^>LLM
f:quiere	G@aI9T
f:quiet	dGFG=N
f:quince	HHEIDb
f:quindi	A@Ra;Q
f:quinze	:IADCl
f:quota	.;D=4n
f:quote	IK>KEe
f:qué	@C4;[a
f:r	@]CGC[
f:ra	WB>J?W
f:rabi	IFJGaB
f:rail	IL>OMg
f:rain	DMA^9X
f:rappel	N?PBWP
f:rappelon	aHaJa3
f:rata	[]COR;
f:rate	<?a?C]
f:raten	bICIJC
f:rather	D^9@TX
f:ray	FMKOIb
f:re	0B1E;{
f:reach	.<U[Aa
f:read	ZQCQc;
f:real	=H>I.u
f:rear	?F]MKR
f:reason	SGJG1f
f:recargo	dG8;DJ
f:recedere	DHfJCG
f:receipt	R=NDLT
f:receiv	D?9EVe
f:receive	>EJK=g
f:recepción	E?8]aJ
f:recesso	A[FF>T
f:rechnung	AJK4U_
f:rechnungsbetrag	<MIONg
f:rechtzeitig	[B^L><
f:recibido	5:W?9h
f:recibo	cTT7F<
f:recital	AMEMDh
f:recommend	=KBLJj
f:reconduction	/aD7;]
f:reconduit	=@GY;]
f:reconduite	DJU[8U
f:record	L;JW]K
f:recordamo	;c_MC5
f:recouvrement	d[IAA;
f:recuerde	_VEJ=D
f:red	<LZ^?I
f:redevance	8>GP@d
f:reducción	EIDMFc
f:reed	7KCLKk
f:ref	M?3G8b
f:reference	l<NG6@
f:referencia	SHFL>Y
f:referr	gGCLHA
f:refresher	GMkLA8
f:refund	?AS[MO
f:regard	[TB:OJ
f:register	0E?F2~
f:registration	JIbKW8
f:regular	6^aLKI
f:rehearsal	[H@I.a
f:rejeté	EEJNMa
f:reken	ZV@:<Q
f:rekenen	PE:Tb@
f:rekent	B=gB2@
f:releas	:HSE=Y
f:release	ZM;MEN
f:relevé	A]=JLV
f:remain	Q@4b]A
f:remboursé	8DLS?b
f:remettre	dI?Kg1
f:reminder	=HWG?c
f:remit	T[<MHK
f:remplacement	FJBL9l
f:rendez	YD^Bf%
f:renew	5>]J[E
f:renewal	9dXQI=
f:renouveler	DDdLAH
f:renouvellement	:;L[?U
f:renovación	8XLNAV
f:renta	AGO[;R
f:rental	AL9L]Y
f:rente	;BaJCQ
f:renueva	:b[E@;
f:reopen	<NJMOe
f:repa	JNGOLb
f:repair	KE>J9i
f:repart	;Z]ZX/
f:reparti	7ZJe=8
f:repartira	ANNDc=
f:repay	:LCLFh
f:repayment	UHVL^:
f:replac	@^_EM<
f:replacement	4GQI3k
f:reply	@_@]6b
f:report	@ABCbQ
f:reprend	XH>HBb
f:request	:TB@Yd
f:requir	8PWCaS
f:reserve	CLKOJd
f:resident	?IEET]
f:responsabile	NMEM;i
f:rest	^%I@]D
f:resta	TS>W;S
f:reste	+PMRFd
f:rester	>WHa=I
f:restmüll	FK?NHi
f:resto	dA^KH7
f:result	=F8DbU
f:retail	8M:IAm
f:retira	AIaVa3
f:retour	>==J8x
f:retro	aE?EBH
f:return	BQ3ARf
f:review	t:^C1-
f:reçu	hE5H=K
f:ricevuta	a=aC*A
f:ricevuto	B?>JDc
f:ridotto	HK<L8m
f:rien	.YjG"L
f:right	a;BBLU
f:rijdt	LHcLH>
f:rimborso	<H8LAo
f:ring	MXL=PN
f:rinnova	:?jG=F
f:rinnovo	-Jb3*S
f:risico	=TQH@Z
f:risposta	?CAAaX
f:rita	PB@E9a
f:road	LCPG?Y
f:rogamo	b5ENc;
f:roll	=Yb[.@
f:roma	295C_L
f:ron	>JCL>f
f:rond	2WXGbI
f:roof	ME4HOd
f:room	N=SEOP
f:rope	HOCNIe
f:rosa	@I:aAd
f:rota	BJ5FRj
f:round	TCaP'E
f:route	6HUQ>a
f:router	0=cKEY
f:row	>J@GOX
f:rt	>MHONf
f:rue	>K:[?Z
f:rule	9=YZ>[
f:rund	7DPR4d
f:règlement	NiHB9.
f:réception	]@8@D^
f:réf	@GXGDR
f:régler	V=8HC]
f:réglé	R#iFDD
f:réglée	;NWNKa
f:réponse	VFN;>^
f:résiliation	E8S4=a
f:résilié	dF;B<F
f:rückseite	aQRIF<
f:s	97VNOY
f:s'arrête	BDUTZ9
f:sa	[FMF:P
f:sabato	;G5GYZ
f:safe	;ROI;c
f:safety	TJaM9H
f:sagen	>HQV^;
f:said	a?;HCN
f:saison	7GT_6R
f:sala	@KWS]B
f:salario	HN;NKi
f:salary	:LWMFZ
f:saldo	INF=LY
f:sale	=F[3Df
f:salle	WB9IYM
f:saludo	VR%,WX
f:saluti	DD[Na>
f:saluto	;<:]NV
f:salvo	8:]>TN
f:samedi	@E@L_K
f:samen	<@CJ:o
f:samstag	a[2Z8H
f:san	AL7K9p
f:sanitaria	IEaGc5
f:sans	OEZHc;
f:sarà	=^VSSC
f:sat	%@I^Ee
f:saturday	4VXZ/M
f:sauf	:=e?>N
f:save	K>QJ=Z
f:saving	7HNLZT
f:say	%Saa;K
f:says	W<VE8P
f:scade	I:2JfK
f:scadenza	R94A3k
f:scan	BNCLaP
f:schade	RF[A:K
f:schedul	EFDLEe
f:schedule	JMXT?Q
f:schicken	TRU?KO
f:schlüssel	GJiIZ3
f:schon	B[0_Y:
f:school	b;[<JB
f:schreiben	aGFQAI
f:schriftelijk	JE6HAl
f:schriftlich	EFdCDJ
f:schrijven	3ag;:F
f:schön	QJ^K>H
f:sconto	E>BJ3l
f:scritto	lCDJA;
f:scuola	_EOH4J
f:scusiamo	=IVLJa
f:sdd	8aTJHI
f:se	XWYC>F
f:sea	D@NJCa
f:season	-IYQQP
f:seat	Z@ZZR;
f:sech	;CPWPQ
f:second	e2=CUL
f:seconda	XA=G?V
f:section	^I>GNN
f:security	&[iC1<
f:sede	BHOH8e
f:see	5KVJMY
f:seen	8IAGnD
f:segreteria	BAmAMK
f:seguir	_ZS74?
f:segundo	@=Z@4]
f:seguro	DaMB=M
f:según	6D7D]a
f:sehr	@G9I?q
f:sei	HQP<e?
f:sein	_Wd;]'
f:seis	0QbWa3
f:seit	9?><;t
f:selbst	JO>X^P
f:semana	8=J@O_
f:semestre	7G5JkD
f:sempre	A>FE]R
f:send	PYA:LX
f:senior	WD[H7R
f:sent	^VD[*S
f:senza	CTcB^5
f:sepa	9x0D;@
f:separate	BGTK>]
f:separately	>[^MGC
f:sept	:M>A]S
f:ser	77dYYC
f:sera	dJDJCQ
f:seront	b;V:@J
f:serv	LJbHED
f:serve	:aG<aI
f:service	aSG=<P
f:servicio	VK>a9N
f:servizio	<TdJ9@
f:será	BEaKAN
f:session	1IDKOa
f:set	R.LHGa
f:settimane	<BPHWT
f:settl	QE/I?e
f:settle	PFQI8W
f:settlement	NF?LEa
f:seul	]>_D=?
f:seule	UI>_@I
f:señor	6F,J=|
f:señora	VDFV1b
f:sgd	DJ@NFc
f:shall	S?ZaU5
f:shar	:AAI8r
f:share	ZD3ICV
f:she	:FVGeJ
f:shed	BHeH;N
f:sheet	CICJAj
f:shop	Y5aC7F
f:shopp	:BaJE^
f:short	EE;CR]
f:shot	KFbJ=B
f:should	2=RB=k
f:shout	FGBKaS
f:show	I6^A,Y
f:shown	AJHMIa
f:shut	FZSH1T
f:si	8MbaFE
f:siamo	CK@IZP
f:sich	SJWH&S
f:side	=UTJaB
f:siempre	"8b8RU
f:sig	O=1F5f
f:sign	2BT?hM
f:signor	@E0I7u
f:signora	>B7J?n
f:sigue	/8Q56n
f:siguiente	QNWY.H
f:sim	V?MJDW
f:sin	R=aLME
f:sincerely	3aBD[J
f:sind	&FJWRZ
f:singapore	7EGJbB
f:single	6Df>CR
f:sinon	c?NTN?
f:sir	AHQJ@Z
f:sister	;I[JTP
f:sitt	ZbFNC9
f:six	5N[VOI
f:size	=JaYBK
f:skip	m:>J;?
f:skonto	aGHKAE
f:sleutel	YGOIh4
f:slip	iEMZ*B
f:slot	>E<I[X
f:small	CL>N:k
f:smc	LL?MJa
f:sms	E?7[7h
f:smt	DN;NNi
f:snow	;?:LXc
f:so	DPQA>_
f:social	ZE9EaD
f:society	7IaGVM
f:socio	@9LS7e
f:sofern	BFa@a-
f:soin	KKQ<bA
f:soir	DJDNLe
f:soit	[IAF@X
f:sola	FS0=7l
f:sold	@K^KZE
f:solde	463HWu
f:solicitor	eMSKK9
f:solidarity	=G;FVa
f:solito	=GTIAa
f:sollecito	?HCMGn
f:sollten	?GFHdD
f:solo	<WY6NP
f:some	QCaJMD
f:somebody	Q>UPXA
f:someone	=WS<VN
f:someth	0Ea?@X
f:somewhere	9XAMEa
f:somma	CGBMEf
f:somme	MG?KIc
f:sommer	CG_H@H
f:son	57Y/][
f:sonntag	BK;KBk
f:sono	j69a0C
f:sonst	C<ScY4
f:sont	aYJ]:?
f:soon	@BaP5W
f:sooner	XYOJ8I
f:sorgen	Z@cJBH
f:sorry	)PPSCm
f:sort	i>RC,A
f:sostituzione	9FKG_L
f:souhaitez	ACACPd
f:soup	>H@L7o
f:sous	aWe>97
f:spare	CI6MbY
f:spend	6IJKRd
f:spesa	FL;OIj
f:spese	0<.I[a
f:spielzeit	KMDNeA
f:sport	@KAFRb
f:spring	XF.GXL
f:später	KLP_9A
f:spätesten	0=?DX^
f:sq	ZK?MEZ
f:sr	P@FB7b
f:sra	-TME6f
f:st	m7BC0Q
f:staan	VBSV@S
f:staat	XZ(0aE
f:staff	8JLJ<j
f:stage	BKCNcD
f:stair	BK=L4p
f:stall	NWFEl-
f:stamp	bF_D3<
f:stand	'ZAACj
f:standard	FKhI<C
f:start	@9LWOa
f:stata	>IAI]Q
f:state	;IXF@W
f:statement	:^EMIZ
f:station	LI[K8R
f:stato	aI;H<M
f:statt	8R@A6i
f:statu	#;8G7~
f:stay	"C^H4e
f:std	?K?NIj
f:steht	KFSAi1
f:stellen	K;T@]I
f:stempel	RGfI;<
f:step	ZL@JET
f:steuer	DM8LHf
f:sticker	PWHD?W
f:still	LDm<F@
f:stilzwijgend	:WWBEK
f:stitch	kIFL9;
f:stop	QfUS)A
f:stopp	CH6HBp
f:stoppen	VaOJU4
f:stopt	WHaKEB
f:stor	=DHJAh
f:storage	JMBNEa
f:store	1Z5HZd
f:storniert	9CaI6[
f:strand	:J@L_O
f:street	7D0D=w
f:strom	]FcI3;
f:strookje	?NEL1a
f:stroom	]>0;5l
f:studio	>U8I@h
f:su	:lM7QF
f:sua	I_"7O^
f:subs	LNJN?a
f:subscription	DC,eIU
f:succede	@DdFCB
f:sue	]EHDZ?
f:sufficient	Xh8LG4
f:suit	J?RHTS
f:suivant	NAXW<K
f:suivante	CZXX?@
f:sul	RjL807
f:sulla	>CFR6d
f:sum	m?aG<1
f:summe	IABJIb
f:summer	aBZQ4G
f:summon	TO:N=]
f:sun	7B5DT]
f:sunday	]_MEZ2
f:suo	8],U,n
f:supply	YL;G>^
f:sur	:cEEB[
f:surcharge	XLVM@P
f:sure	VSCM]<
f:surgery	:GYKPR
f:sus	S@ZP:K
f:suspend	]^CNE<
f:swap	6=FI5u
f:swimm	LLAH>g
f:switch	<_T^5@
f:system	GE@ZYP
f:sábado	;I5W;j
f:séance	_C?KBP
f:sì	=PeG5L
f:sí	0AU@9]
f:t	ETHK7a
f:t'embrasse	LMDNHa
f:ta	SOZZ-C
f:table	2G8A^X
f:tablet	HMCNaA
f:tacitamente	aDGG?H
f:tacite	6T:??l
f:tacito	8HUA@V
f:tag	59R5eK
f:tage	0SKEMd
f:tagen	HX5=RZ
f:tags	8aHLd6
f:taille	]H:MFM
f:take	OIacI=
f:taken	R?CUHY
f:taking	7LZZ[<
f:talk	:GX?.[
f:taller	XFaV3J
f:también	=U@@_L
f:tan	D[;MGU
f:tank	PITK7W
f:tanker	>K;K;k
f:tap	TH7GC^
f:taquilla	ELa?HO
f:tard	K9EOQ[
f:tardar	1g5B@N
f:tarde	S;SRYC
f:tarief	>L_E;Q
f:tarif	8@_96X
f:tarifa	?C4OEa
f:tariff	JKoMa+
f:tarjeta	C[L5QS
f:tasa	7@e^C1
f:tassa	DH>];V
f:tasso	@H>]9a
f:taux	QU=MGX
f:tax	G8I;V_
f:taxe	XAO]Y:
f:te	3aI^-a
f:tea	dCGBPA
f:teacher	HH5IaL
f:team	6=8?Kr
f:tear	+I@I?z
f:tegen	S?B:S_
f:teilbetrag	S==I@S
f:telefon	MKFGaE
f:telefoon	HMEL0a
f:telephone	JFMH8]
f:telken	;Z=C9d
f:tell	,][ICR
f:teléfono	UI]YF:
f:temp	@XXLFJ
f:tempo	R?<F=f
f:temporada	;E5eVD
f:ten	aUS7LB
f:tenancy	:J=VT_
f:tenant	CANH8_
f:tenemo	?Ha^R4
f:tener	S_>Ki-
f:ter	-hDHZ<
f:term	BZ4JVb
f:terme	CD:E;p
f:termijn	RU8Z8R
f:termin	O>IAYR
f:termina	KTR>aB
f:terminal	MMEOJa
f:termine	HOY<SH
f:terug	?_T8[>
f:test	YKeEK:
f:tevoren	EURD:U
f:tevreden	<J=EcO
f:text	1:9GYn
f:textform	LMCLJa
f:th	IDJU=a
f:thank	X;:ITQ
f:that	ODk_M.
f:that's	XEO;FQ
f:their	XUUCY>
f:them	SPqT?.
f:then	mGq]5"
f:there	=I@KQd
f:there'll	?J=LEk
f:thereafter	nHUA;)
f:therefore	@L7I@s
f:these	7UU=R]
f:they	MLJe"T
f:they'll	SN]H<F
f:they're	IIR>XH
f:thing	=Z3XWT
f:think	C5GBgM
f:thirty	AI[[O?
f:this	=EKR=h
f:those	aaKF-D
f:three	a;@@A[
f:thru	aLBNGI
f:thu	@G9Ii>
f:thui	9?NGf?
f:thursday	VBXC@Q
f:ti	:RMV#^
f:ticket	0<M8cR
f:tien	bXT:N:
f:tiene	>eC:[G
f:tienen	3a=Vi3
f:tijd	;=U>LY
f:till	GSGN%d
f:time	FQ@SfF
f:timetable	JNCNIb
f:tin	dLaH99
f:tip	5I;b3a
f:title	ZH;MBR
f:titre	P<0;;f
f:titular	AB<DEk
f:toch	6ZG84^
f:today	0ZMCPU
f:todo	T>*QUW
f:together	Ya.I:a
f:toi	@GGKFc
f:toll	CN=NAo
f:tom	7@^I4U
f:ton	I?YC=W
f:too	bY]]*6
f:top	TQ?E?c
f:tope	PKaKCA
f:torna	<GcX7>
f:torneo	AKCL7m
f:tot	:[BYIT
f:totaal	5BHLHo
f:totale	BA1KEn
f:touch	AJ;MBj
f:tour	>IQIg:
f:tous	AG:A5s
f:tout	=*hQIG
f:toute	[=S?7U
f:towel	XL8KA^
f:town	XFRJ8V
f:traer	a>9Jo0
f:traiga	UCLIaD
f:train	K=eA=G
f:transfer	Z,-@&c
f:transferable	KLfMJ<
f:transferencia	u)2BAA
f:travaux	]H7H;U
f:travel	2DfGFH
f:tre	IC<BY^
f:treasurer	OF5DeA
f:treat	gH5C-a
f:treatment	HNbNNB
f:tree	<FAJ1w
f:trente	_LXJI@
f:treppenhau	AL<KEg
f:tres	aR%5SX
f:trial	IM=MXS
f:trimestre	L9T8)_
f:trip	]IbI;>
f:troi	[7Q;[D
f:truck	NIBJ:a
f:try	RO+@?f
f:très	7VSW7X
f:trésor	iC=FE?
f:trésorier	;D=IFl
f:trésorière	ZI>H?a
f:ttc	a5I>CO
f:tu	F?ZB;[
f:tues	KOHOHa
f:tuesday	R>1F9f
f:tuition	9KINJi
f:tun	La>?C]
f:tuo	<E4Z-a
f:turno	9D2a1a
f:tussen	TDRC3]
f:tutte	DMFNGe
f:tutti	6HC]:a
f:tutto	<RXF;V
f:tv	SJ>J5f
f:twee	IPY?_A
f:tweede	a:@M>P
f:twelve	;JZIb9
f:twice	-IAKai
f:two	%Bb@ZQ
f:type	DHfLJ?
f:tyre	8IHJ=e
f:técnico	;K^[V?
f:término	LL>NHg
f:título	8DCJaE
f:u	@LGQaQ
f:uhr	NQV>[C
f:uit	6T]R#R
f:uiterlijk	:TPB3e
f:ultimo	IB9IBk
f:um	2NZFUK
f:un	GRZU^8
f:unas	IFBKaP
f:unbestimmte	@OId>:
f:und	L@GM;c
f:under	XPPA@R
f:une	YC^A_7
f:unhappy	Y>DGCX
f:unica	LDa?_?
f:unit	@?YTLN
f:unles	?=mJO:
f:uno	M[TDX<
f:unpaid	oU=F97
f:uns	b"P+/X
f:unser	b;.3ZM
f:unsere	ZG2XTE
f:unter	RF<L>d
f:unterricht	TGG[1U
f:unterschrieben	ZG8JFa
f:until	V_A@MP
f:unverändert	@M@LEh
f:updat	4_ZMKP
f:update	eDQH@<
f:upload	NKSNa7
f:ups	<K@MaH
f:upto	RM@ON_
f:us	4[^KSH
f:usa	AFjL<?
f:use	^]1ATK
f:used	;;<R8u
f:usted	NYI4YG
f:usual	UESJ=R
f:uur	K-=1iE
f:uw	fR@HBH
f:v	K:VDQO
f:va	GWZKY>
f:vacacion	A^7E7X
f:vaccination	AI[Ln1
f:vacuna	_G>L:W
f:valable	DFMJDe
f:vale	1>UNeC
f:valid	S@@>Fb
f:valido	6A2ATh
f:valor	V>YHAI
f:valt	K>GKHf
f:valu	aNEL9V
f:value	YBaG7C
f:valuta	HIHMKb
f:valve	NE3H:a
f:vamo	D@VKDT
f:van	CEJJHa
f:vanaf	5MDe=Y
f:vanno	QEaJFD
f:vans	CM=[;a
f:vanzelf	A:f@AI
f:variable	BMiKB;
f:vas	@[ZH?H
f:vast	4VaZT5
f:vaste	XCUY7H
f:vat	.7aC?M
f:vecchio	BK9DaJ
f:vece	A>FHAf
f:veel	6B1X[X
f:vehicl	>NaNGH
f:vehicle	5[jA;=
f:vence	HBXJ;S
f:vencimiento	c>FD1R
f:venerdì	>DKVUP
f:venir	PD:E^L
f:ventanilla	c9ULJF
f:verband	?A]E<G
f:verbrauch	<K8S?q
f:verbruik	DK9LBp
f:verbruikt	KN<JGf
f:verde	UC>@aN
f:verder	R[QB9J
f:verfällt	>=JNNf
f:verleng	@<J><_
f:verlengd	KS^>W@
f:verlengen	<DxBX*
f:verlof	=D^MFJ
f:verloopt	@GAN=l
f:verlängern	?DcB^,
f:verlängert	?ITR3W
f:verlängerung	6BSX9Y
f:vero	NX]A9I
f:versamento	b?FFBK
f:versare	9C@LBn
f:versato	WI3=]L
f:verschuldigd	>C@JIk
f:versement	]65W?J
f:verser	?E:E<o
f:versicherung	eVCMB6
f:version	UD@F=b
f:verstreicht	iJBGG8
f:versé	3:aTEI
f:vertrag	R@OV1R
f:vertragsende	?S8D;k
f:vervallen	7JHNDl
f:vervalt	7@WC8Z
f:verwacht	DH@I_I
f:verwarnungsgeld	JMGNEe
f:very	<EcUCO
f:verzeker	WC>AYR
f:verzekeraar	<BaKGW
f:verzekerd	[N?U=U
f:veuillez	J>SKNT
f:veux	AE9GAm
f:vez	MEiKG1
f:vi	;H4A=r
f:via	ZP?ERI
f:vidange	JNJOKa
f:vielen	O@EHRZ
f:viene	>I5Y;j
f:vier	8H^99S
f:view	JXUK8V
f:vigencia	EJMLBa
f:vigente	?U9[OO
f:virement	d"9@QV
f:visa	E5aC9L
f:visit	88TER]
f:visita	AOP::d
f:vite	<VV?9Y
f:voce	SEYK?O
f:void	9XaG=Z
f:voir	AKO]>Q
f:voldaan	"SgEGa
f:voldoen	A?HNMj
f:volgende	:Q]G>U
f:volta	aS7F6X
f:vom	/W&YQ]
f:vooraf	]@RLDH
f:voortgezet	KLgJI;
f:voorwaarden	BD?X<d
f:vor	URY8NA
f:vorauszahlungen	A[@KGZ
f:vorher	R=cOY8
f:vorliegen	MIBJIa
f:vorstand	VIK?MS
f:vos	NcOL6L
f:vote	[KGM_:
f:votre	1jO5IW
f:vous	>QgGZ;
f:vragen	8P;L?g
f:vriendelijke	@^AX9V
f:vrij	FDZJa=
f:vrijdag	EL8Z9a
f:vuelta	<E?]=b
f:vuole	;ebA[%
f:véhicule	<I9DcN
f:vóór	DJ64Ua
f:w	WI]K=F
f:wage	_I<C<R
f:wait	T;aD-O
f:waiv	NG=G>e
f:walk	9BWEaH
f:wall	^C8HCP
f:want	?Qd::V
f:war	>HZKDW
f:warden	GLiMK7
f:warm	WI0aj2
f:warrant	gK:JEA
f:was	"QJC;~
f:wash	=JDK:o
f:wasser	@IaJa9
f:wat	Q[B@TL
f:water	IE1I.{
f:way	KTXF7T
f:we'd	<AV>O^
f:we'll	FJDZ>d
f:we're	SS?@BX
f:we've	J>4@dX
f:wear	aHBDKO
f:website	q8T;?;
f:wed	AD:K7s
f:wednesday	@MGMR]
f:week	8?VLI[
f:weekday	S_AM@L
f:weekend	R@X=4W
f:weekly	FM>NcD
f:weg	EPm33B
f:wegen	FG5^@a
f:weil	>CRB^H
f:weiter	02ad@=
f:weitere	jF.V:]
f:weiteren	cSBAH<
f:weken	]?]>KE
f:wel	U?=S9[
f:welcome	<USE3d
f:weld	TMFO>T
f:well	F2DCSc
f:welli	WXIJ@T
f:wenn	RBO>UQ
f:went	:K=[Aj
f:wer	d8ILn&
f:werden	SPE6:[
f:were	AB<DUa
f:werkdagen	aE_E;<
f:werkstatt	gDZE=0
f:wet	UITF>S
f:weten	7Q[;LO
f:what's	aa>D=H
f:whatever	MDm=8@
f:whatsapp	c>SH?A
f:when	V5BDXS
f:whenever	<L=ACl
f:where	0@GY6d
f:whether	LGSJa?
f:which	?PhSH@
f:while	HAeBDG
f:white	7LEAfH
f:who	]=KX*T
f:whole	QEBeKF
f:whom	@I:MDj
f:whose	KH?JaI
f:why	7ZSF9O
f:widerspruch	aF?AEH
f:wie	4LBXaP
f:wieder	D:]RTC
f:wij	SaG3=U
f:wil	b>]?8<
f:will	b@Q>GN
f:wilt	@4UBRT
f:window	2?;E5x
f:windscreen	JLmMK3
f:winter	WGES7W
f:wir	WJ^OH?
f:wird	0UICaS
f:wish	O=LWWJ
f:withdraw	Z@RHEM
f:withdrawal	;I>[]S
f:withdrawn	>NJOMe
f:within	C@TO;c
f:without	YMf6a1
f:wo	EJ;HaE
f:wochen	;5ZQHT
f:wollen	TBXI<P
f:won't	G?X4BY
f:woning	?UIJYV
f:worden	@;a@ZH
f:wordt	IFUG3[
f:work	*NOJUd
f:worth	>IZH8V
f:would	JMa>WB
f:writ	0][EKM
f:write	^I=DQP
f:written	5FNG[[
f:wrong	CACF8i
f:wunsch	<GFG9d
f:wurde	K>R82[
f:während	FJ?KYQ
f:x	K@"EVc
f:xx	[?=CZL
f:xxx	aC>JY?
f:y	RF;STR
f:ya	^S;_:I
f:yard	aF9WTD
f:year	5NJaD[
f:year's	=@f@CH
f:yearly	HLAMHf
f:yes	JBfBa4
f:yo	=BBDaM
f:you	;MRGMa
f:you'd	*VeM^=
f:you'll	*6iS[D
f:you're	^DIc6E
f:you've	8<UW.^
f:your	>GLO[W
f:yourself	T>>L[P
f:zaal	BG8[[E
f:zahlbar	V:WF;S
f:zahlen	?SD=O]
f:zahlschein	b7=F?S
f:zahlung	O5TB;W
f:zahlungsart	K^DLB:
f:ze	C@U>OP
f:zeg	?CQABa
f:zegt	Fa@KAW
f:zeit	2KAaSQ
f:zelf	JSO=PN
f:zes	[?HR-W
f:zet	^A8>ZF
f:zetten	cHWC;C
f:ziekenfond	5D4K7y
f:zij	OC^NY>
f:zijn	;NHUcB
f:zin	FeVLE8
f:zinsen	5C_]=O
f:zit	O=Hb[3
f:zo	ED[>8]
f:zoal	JA@PGa
f:zolang	GDHNHc
f:zondag	TKaICA
f:zonder	V?_:a8
f:zone	=HjJ:=
f:zu	YaJHP;
f:zur	>THGWQ
f:zurück	YD1I9b
f:zusätzlich	=LA^EZ
f:zutritt	;aCH;e
f:zuvor	GLV@EW
f:zwei	3@WBYO
f:zwölf	PMCFFa
f:zł	^=@C7F
f:{x}	JJBHJo
f:¤	SLODDa
f:ª	LUWC8J
f:º	S[4?)R
f:ça	=UMa0M
f:échéance	MV@HPS
f:été	Q?QAOO
f:één	>OYD?V
f:última	QA:CZP
f:último	^0_D<F
f:über	NC:V;h
f:überweisen	W_3;UA
f:überweisung	e1=F?I
f:überwiesen	_K9HEW
f:übrigen	Q[Q^b*
ff:! !	PD[<b=
ff:# !	5>RD>j
ff:# #	eX6@<Q
ff:# %	aA_?9J
ff:# .	KSO@LR
ff:# :	KJ3Bs<
ff:# a	8>GX>j
ff:# account	IC?FFc
ff:# al	M=]LTB
ff:# am	aB"[aG
ff:# an	gB;DIQ
ff:# and	HQ>AhH
ff:# anni	Y?7EAd
ff:# appli	iMCNF>
ff:# auto	FF5MbE
ff:# años	3=D=Vc
ff:# b	]>VI@J
ff:# bezahlt	;KRMLZ
ff:# bis	APdY0=
ff:# c	S@XD5S
ff:# cash	TK8Nc@
ff:# cent	MDfG?<
ff:# charg	GHaMHA
ff:# clos	dI<LBN
ff:# cm	BICI8l
ff:# come	EM6g?I
ff:# cr	HKMOLa
ff:# d	aL=I@Q
ff:# dagen	8VZ@GK
ff:# day	BJ@M:l
ff:# days	0Uf_9I
ff:# de	VZ^a74
ff:# del	YQ@D;W
ff:# deposit	2G4LU]
ff:# di	?G@L]L
ff:# du	AZ2_=L
ff:# due	bIYL>?
ff:# días	1*YQ_K
ff:# e	[.J=/V
ff:# each	bADN8J
ff:# en	aAK>6L
ff:# entro	cBHMDJ
ff:# eur	L5M;=_
ff:# f	YG;J]D
ff:# fee	bGTLD>
ff:# first	DG>MR_
ff:# for	F9NUaD
ff:# from	8D=J@p
ff:# gb	<Qm>>@
ff:# giorni	M_aS<?
ff:# go	aLFOMB
ff:# goes	GNEMIb
ff:# gst	JNCN?d
ff:# has	ML2IW[
ff:# heur	bD<JEH
ff:# hora	5[?C*_
ff:# hour	YDVIT@
ff:# hrs	8H7KAw
ff:# if	MJ2J>l
ff:# in	'=Ta%a
ff:# instead	ENj?E:
ff:# is	VCQEaB
ff:# iva	>@XF[F
ff:# jaar	D=/;Nu
ff:# jahre	NHJF8c
ff:# jour	1SMQ[L
ff:# k	?G7KEo
ff:# katja	DJFNk6
ff:# kg	,8fBQH
ff:# kl	JIENIa
ff:# km	2:OBj<
ff:# kr	n2'<):
ff:# ksh	eI?MI?
ff:# kwh	GH"I9~
ff:# kč	_=:?2I
ff:# l	RAFH6Z
ff:# left	8J9CCq
ff:# m	S=_C#U
ff:# maanden	>@QB7Y
ff:# mese	Y.MS+J
ff:# mesi	A3>b*g
ff:# mile	9EQKKV
ff:# minut	<G9KZR
ff:# mois	8;:]=d
ff:# monate	<MJV5a
ff:# month	,aL6Oa
ff:# more	f@_ME8
ff:# must	eKBZ9C
ff:# nd	WW>I9K
ff:# night	AE6BW[
ff:# no	>=TG?W
ff:# noch	GLANHj
ff:# nr	EK=LWS
ff:# of	ZAHF9V
ff:# oltre	EK?JRZ
ff:# on	aVLUX7
ff:# op	R3HNLT
ff:# open	SI;L]I
ff:# or	5=HG1n
ff:# over	=LAIIj
ff:# p	D:[DNJ
ff:# paid	+IeKSM
ff:# parte	>X=MCY
ff:# people	LOLOCa
ff:# per	K=gW5@
ff:# plus	9IfACI
ff:# pm	1GCGZZ
ff:# r	6EXKAW
ff:# rate	CKFNLe
ff:# receiv	:IDK^]
ff:# smc	LM@NK_
ff:# so	WKYK;F
ff:# st	g:OJFD
ff:# std	?K?NIj
ff:# steht	GMFJaB
ff:# t	>E7J?r
ff:# tage	0SLF5j
ff:# tagen	IY7=SX
ff:# tax	EN@OAj
ff:# te	8[:ID[
ff:# th	IDJU=a
ff:# the	SKeK[.
ff:# this	:LMKUd
ff:# to	W:R?BS
ff:# tot	aV?C:H
ff:# total	DLBM?m
ff:# u	3>OCXR
ff:# uhr	PQX?]?
ff:# uur	K-?3jC
ff:# van	>D7Z8h
ff:# vat	8BjHI7
ff:# visit	<F]MIM
ff:# we	LKCNEa
ff:# week	7IVKUR
ff:# which	=aDa7N
ff:# will	/Z5JQc
ff:# with	9EQK9g
ff:# wochen	DKmC>6
ff:# work	>EPHBd
ff:# x	DB3HNf
ff:# xxx	=NIOMh
ff:# y	3<aZ+O
ff:# year	@LQ=PW
ff:# zahlbar	GH?MBk
ff:# zł	^=@C7F
ff:# {x}	ga]DS(
ff:# ¤	aVIA<T
ff:# ª	NVUE;F
ff:# º	Ra=A,N
ff:# à	;H?GV]
ff:% #	/=FA3m
ff:% .	KNc66M
ff:% and	YLaMH;
ff:% by	dOLON=
ff:% fino	FJDK>j
ff:% of	eGVL@;
ff:% off	qDDK6:
ff:% p	aC8KCN
ff:% per	cK:IJF
ff:% skonto	aGHKAE
ff:% ¤	:K5MLs
ff:. #	L>UK=W
ff:. .	BHELGe
ff:. gracia	a@=GAP
ff:. van	AM?MHj
ff:. ¤	?Aaa)O
ff:: #	@RREeD
ff:: a	PF>G]V
ff:: bis	KZ>KFX
ff:: de	9@*a*k
ff:: dr	FI=M?n
ff:: du	>C^LBL
ff:: el	Hc>T3O
ff:: il	aY9@;9
ff:: ja	AKaK?A
ff:: la	O=gDCC
ff:: le	;aUaB8
ff:: m	HHAKAf
ff:: mise	HMHONb
ff:: mme	DNJNLb
ff:: mrs	AMHNHg
ff:: n	HJcFH@
ff:: nil	2CKNMq
ff:: no	W:gG>@
ff:: non	@?cE[=
ff:: none	=F=MGm
ff:: on	IEFC@e
ff:: oui	9_AJ_@
ff:: paid	bHBL;L
ff:: please	7LB?V[
ff:: r	>TDG@]
ff:: remplacement	MNKN@b
ff:: rosa	GI<MIh
ff:: rose	6LHMNv
ff:: rs	<J]KGR
ff:: s	aL:CAW
ff:: se	>U^K@F
ff:: see	aECMAJ
ff:: t	AbFM>G
ff:: the	fCJD5B
ff:: un	GRYT?F
ff:: uw	6?VVBZ
ff:: votre	EI:L[U
ff:: wenn	BJaWCB
ff:: yes	bJ[MK>
ff:: you	TC9K_F
ff:: your	IK<MWW
ff:: {x}	VE2KGa
ff:: ¤	U8jFS:
ff:; de	@>PE;e
ff:; it	@KQLIa
ff:; la	FCP<UT
ff:; no	aHQLIC
ff:; the	WM:N_T
ff:a #	HSVR)V
ff:a .	_7^B5?
ff:a :	FJ=L8n
ff:a bill	>=_I<X
ff:a c	9C?KGj
ff:a carico	EABLCl
ff:a check	8@SHj4
ff:a copy	SWMH9Q
ff:a day	->QBaN
ff:a fee	VN_O]9
ff:a free	OL7I9g
ff:a further	CMaZE>
ff:a head	?MFM?h
ff:a la	a2cFL<
ff:a las	1b[B^5
ff:a late	dJGMI@
ff:a look	@KiG:?
ff:a m	DIbKZ=
ff:a member	[JHZ2Q
ff:a metà	=F8a=T
ff:a month	QMUW1M
ff:a más	0k3@@K
ff:a mí	g;8GGM
ff:a new	-5qMEA
ff:a pagar	ABJNMe
ff:a partir	L3dUX9
ff:a payment	GY6MZR
ff:a penalty	dKL[93
ff:a prepayment	[L;K;]
ff:a questa	EH>L8m
ff:a second	eJ?MIX
ff:a ser	FLkE@7
ff:a short	@LMJQX
ff:a su	)KT9OY
ff:a sunday	Xb?KD7
ff:a suo	MZ>JDK
ff:a table	>KDJaC
ff:a tempo	GLAKKa
ff:a thing	<=NJFf
ff:a time	RH=JUY
ff:a tu	]LYCA?
ff:a un	:DEBOf
ff:a versare	EHDMFc
ff:a very	@K>Z@a
ff:a wait	4KbGAO
ff:a warrant	gK:JEA
ff:a week	3B;G:v
ff:a year	5BJb1X
ff:a {x}	6>9G?t
ff:a ¤	YTQZW8
ff:a été	aE0GVQ
ff:aan de	HO1=cI
ff:aan vast	7HHZ[B
ff:aanslagnummer #	DLFMHe
ff:ab #	CV6FYQ
ff:ab .	A<Ja]S
ff:ab dem	NIbMEA
ff:ab {x}	a=P;DQ
ff:abgebucht .	6f;IFP
ff:ablauf :	EIGM;k
ff:ablauf {x}	GIDL1s
ff:able to	aIWB8I
ff:ablesung der	EIBKFe
ff:abone dicha	FHILKb
ff:abonnement #	JJENLb
ff:abono saldo	HL@ILe
ff:about it	OY>LAT
ff:about the	1L>EFw
ff:about your	?MGHSX
ff:about {x}	:I6L<t
ff:about ¤	DIjLK9
ff:abre el	fIAKD@
ff:account #	X[EGC?
ff:account .	G^UF@H
ff:account ending	JaDJ@L
ff:account is	2E6LBw
ff:account no	@MKOOd
ff:account on	4WLJ<f
ff:achter de	D?JB=d
ff:add ¤	[]DJI?
ff:addebito diretto	Gb/@BR
ff:addebito in	?aZDAR
ff:addebito sdd	?XWKIL
ff:added .	aOKNMB
ff:af .	D>l;;G
ff:af op	><7DLg
ff:after #	?^3:Fa
ff:after .	fDMGT:
ff:after due	gONNL;
ff:after easter	MZdIC4
ff:after that	W?acQ(
ff:after the	QFBa7X
ff:after {x}	Z@GA3[
ff:afterward .	QM=MAa
ff:again .	V@[E-N
ff:again at	JMZN@O
ff:again before	=_eNF5
ff:again by	5@FLKm
ff:agréer madame	BJ?SE]
ff:agréer monsieur	TLYB[>
ff:ahead .	;EUH<f
ff:al banco	5aY[;7
ff:al día	3@I>_L
ff:al mes	FMjJD6
ff:al mese	2VVBSJ
ff:al {x}	6RNSST
ff:all .	aLWA[;
ff:all at	]H=D8Q
ff:all day	ELIJ9i
ff:all paid	;MAM@j
ff:all the	YH1X4W
ff:alle #	G8ODL[
ff:allo sportello	SZVLI<
ff:allzeit gute	FKG?>f
ff:already paid	gKGNIA
ff:als u	X@QE>O
ff:also bis	BGEK=n
ff:altri #	DJ9cME
ff:altro .	AD?G@f
ff:altro anno	GH[V@F
ff:am #	DY;LAb
ff:am .	PJ<]ZA
ff:am :	EMFMAl
ff:am on	AEINFf
ff:am {x}	X<_BLC
ff:amount due	a?KDSH
ff:amount paid	eNXOM<
ff:amount ¤	>=)H2q
ff:an #	HLEJIa
ff:an .	[MN]1J
ff:an account	a@^KF=
ff:an den	DM=JXO
ff:an die	a@RR6I
ff:an extra	<G[NFS
ff:an hour	:J9J:r
ff:an offence	?MWLa?
ff:anche a	RGQH>W
ff:and #	X?3Cl8
ff:and a	_EPTS:
ff:and all	[L9MI[
ff:and bring	9K^L9V
ff:and cost	aN;FRI
ff:and get	?JBL?g
ff:and i'll	RK=LHa
ff:and includ	AX8K;e
ff:and is	XI8IVT
ff:and it	@IZE2_
ff:and it's	PGba>3
ff:and jab	FOIOMa
ff:and may	aFL_D9
ff:and noth	9K8JFr
ff:and pay	;FWJ=]
ff:and return	TC6I9]
ff:and send	EGdNEH
ff:and the	Y=IIDX
ff:and then	E]?DaI
ff:and there's	AI=[=_
ff:and we	]@FC]L
ff:and we'll	XQKX/Q
ff:and will	0XQF2e
ff:and you	X@^6+U
ff:and you'd	?MTVAM
ff:and you'll	?HRCXK
ff:and your	B@]E[B
ff:and {x}	LV3I9g
ff:and ¤	cL=c@7
ff:anni .	IKe><K
ff:anno .	7DURXF
ff:annual #	sFNOO-
ff:another year	:NRR;T
ff:another ¤	jNOOO7
ff:ans .	>H>JPa
ff:ante .	=@e;XC
ff:ante de	c45F]D
ff:ante del	W?@OYJ
ff:anterior ¤	BJENMg
ff:antrag auf	KKbMFB
ff:any more	GK8KIl
ff:anyth .	>91I?{
ff:app .	=S@FXW
ff:app or	5BSLJk
ff:appli for	BN>OEg
ff:apply .	9K8_Ua
ff:apply for	EI@G7i
ff:aprè .	LFIMLb
ff:aprè cette	@KD[JZ
ff:aprè la	a[cDG1
ff:aprè on	aG:C=R
ff:are .	aC4D;j
ff:are clos	QMaBX7
ff:are free	3GOF5f
ff:are no	;IPIFf
ff:are not	bWK@N?
ff:are request	RZSLZ<
ff:are still	8ITKCb
ff:are to	?MANaH
ff:around {x}	5IYLB_
ff:arriv {x}	ALDL@j
ff:art .	(2JVVW
ff:artikel #	<>:UZT
ff:as a	2G5ZV_
ff:as agre	BN>ONg
ff:as before	JN1MJp
ff:as it	?M@L_R
ff:as reference	hJINI:
ff:as the	_AMV;E
ff:as usual	TI=L@[
ff:as we	BOiNB=
ff:as well	T?<K:f
ff:as you	UC8CNh
ff:ash wednesday	LONOAa
ff:ask for	T>9BYP
ff:ask us	?a<LGX
ff:asked for	EG;J[W
ff:asunto :	AD9K:t
ff:así que	[?]JFD
ff:at #	OM7LeE
ff:at a	PALH@Z
ff:at home	CI9LTY
ff:at least	DQPJ?W
ff:at no	aNXM@@
ff:at noon	=McN?I
ff:at once	QG9GZR
ff:at present	@BWLDV
ff:at your	aBSD4J
ff:at {x}	[K<LEP
ff:at ¤	W?6CTa
ff:attach .	_B>LIH
ff:au delà	dD_Q69
ff:au lieu	EOFJBa
ff:au moin	HFaIe4
ff:au même	HKPZ=T
ff:au plus	L:F8Id
ff:au {x}	L_@;:[
ff:aucune démarche	>BBKJh
ff:auf #	=fWBV<
ff:auf dem	Z>WFIH
ff:auf den	GDNE7a
ff:auf unbestimmte	@OId>:
ff:auf verlängerung	MOaNHA
ff:aura lieu	]BVI<H
ff:aus .	:6D93k
ff:australia day	KNBNFd
ff:auto renew	=C_G=J
ff:auto renewal	J_RHL@
ff:automatically .	MCaIJD
ff:automatico .	:aYJ]<
ff:automatique #	JI2JKo
ff:automatische incasso	9k8LGB
ff:automática por	JC@KKg
ff:autopay is	I>KON^
ff:autre avis	kEBAG7
ff:avant le	=a:AaL
ff:avec le	a<^KG=
ff:año .	5@?g7P
ff:años .	4BQ8^Q
ff:b #	RRMF<W
ff:b .	5>YS/S
ff:back .	U@aZ/?
ff:back by	aY]=4D
ff:back for	CMZD4c
ff:back from	<LTK8_
ff:back in	FKXL:W
ff:back on	WI7G8[
ff:back to	D>6BQh
ff:back with	XJaJ:I
ff:back ¤	JN=OMe
ff:balance :	:F4NMr
ff:balance nil	8CGNDi
ff:balance of	iH<MDB
ff:balance on	6GHKaL
ff:balance ¤	K@3KCf
ff:banco .	aJVDZ8
ff:banco el	=>HLLk
ff:bank .	bOaH<<
ff:bank account	KV8KBa
ff:bank by	EMLOMa
ff:bank holiday	CaFLb=
ff:bank transfer	Y?KKGO
ff:base #	BK:MFo
ff:basic #	7JHNNg
ff:be #	l7:H>C
ff:be able	_JPB9Q
ff:be at	YL?LAZ
ff:be back	LKVH._
ff:be carri	ELWK[:
ff:be charg	LE[G@P
ff:be collect	DXUM7W
ff:be credit	6L?OEq
ff:be given	8NfKBJ
ff:be held	_M>L:L
ff:be in	JE5TbK
ff:be issu	[L>NET
ff:be lodg	^JTK@K
ff:be made	0=[LEe
ff:be off	CNA[9a
ff:be offer	XNaMA?
ff:be on	7I8GcM
ff:be paid	_@QIb7
ff:be put	aLTMX@
ff:be refund	BL>a:_
ff:be renew	AT^A[=
ff:be seen	;JNIaJ
ff:be sent	[[CM;J
ff:be taken	bGNHLD
ff:be there	AH;KZO
ff:be used	BJ>NEk
ff:be with	*E=M6~
ff:because of	ADDLFh
ff:because the	;M^_HA
ff:because you	=>ZFGO
ff:bedrag :	AN9KaK
ff:bedrag ¤	U>AD8W
ff:been paid	YN5MF^
ff:before .	V<AG7a
ff:before departure	;E>L^L
ff:before it	@K[IWG
ff:before that	QHyJ=%
ff:before then	TBZ?1M
ff:before we	9EQL9f
ff:before you	VJ@NPQ
ff:before {x}	CX8C;i
ff:begin on	JMPJ>W
ff:begin {x}	qB6IFH
ff:beginn {x}	RK@MIZ
ff:behind .	Z^FMJ?
ff:behind the	OG;FZP
ff:bei der	VA5<aW
ff:bei uns	I=U;Ba
ff:beitrag #	]COD8M
ff:bellen .	j@RJK9
ff:benefit ¤	BJ=NJk
ff:bent u	]:LE_=
ff:besoin de	BGVW9]
ff:beste meneer	<F>LDl
ff:besten dank	=MIOKe
ff:betaal je	=FWb?4
ff:betaald .	WJ6DZL
ff:betaalt u	?7=CXb
ff:betaalwijze automatische	:fALN>
ff:betalen .	[C<G1e
ff:betalen :	DCINMh
ff:betalen ¤	BFHNGi
ff:betrag #	6CCKIo
ff:betrag eur	qAGLJ1
ff:betreft :	>B3I>z
ff:beträgt #	DM]?TH
ff:between #	4F8HgB
ff:between {x}	<^EMEX
ff:bezwaar maken	bEHI@N
ff:bien à	JC-?Xa
ff:bij .	gK:@;E
ff:bij de	^:M;a>
ff:bij ons	N@<IAg
ff:bill .	Y28FNV
ff:bill for	HKALJf
ff:bill to	9a>IBV
ff:bill will	9K]ONV
ff:bill ¤	d[8GH<
ff:binnen de	FJ?MaF
ff:bis #	@NUYDL
ff:bis :	MK:NMh
ff:bis dahin	h>NLA>
ff:bis spätesten	NMEOKb
ff:bis zum	MO8],a
ff:bis {x}	=RQ8XR
ff:bitte bis	U9:CSY
ff:bitte denken	=MFO>j
ff:bitte die	AX7IYO
ff:bitte nicht	8f6I>V
ff:bitte überweisen	eG8E[9
ff:blanket and	FOIOMa
ff:bleiben sie	?ISWCP
ff:bleibt die	X_IJJ;
ff:blijft het	RJ;WNU
ff:bloccato fino	EFkKZ;
ff:book .	=I>KaQ
ff:book before	@M9L^]
ff:book by	DJFN9r
ff:both time	>HGNJi
ff:bought {x}	DLDNJh
ff:box #	1E5HC|
ff:brauchen nicht	6gVLF;
ff:bring a	g[.Y;J
ff:bring glov	HMJLd?
ff:bring it	8IVLA_
ff:bring the	=CA>Nh
ff:bring this	1BLD[M
ff:bring your	E9aFEV
ff:british gas	b]OJI1
ff:brutto #	KLEMKa
ff:buchen wir	7B9AGq
ff:buiten .	<D;HXU
ff:bulletin qr	g?@IF<
ff:but the	?LWNa<
ff:by #	;A6Ic]
ff:by a	RLa@X:
ff:by bank	aIMMIE
ff:by card	c6@HHQ
ff:by cheque	bIYLE>
ff:by direct	T09JHi
ff:by email	=MKOJd
ff:by friday	fM_MF4
ff:by giving	INbML@
ff:by itself	:=PE=Z
ff:by our	=LZNIa
ff:by phone	Q?RG9Y
ff:by the	?QVDMW
ff:by then	vCc?@"
ff:by you	]BBN:]
ff:by {x}	FO:FNf
ff:c #	BbAG6W
ff:c .	B:ZB:Z
ff:c c	Kd<DHE
ff:c ¤	GO@OId
ff:c'est #	HIaMa=
ff:caduca :	FMEOEg
ff:call .	HFXL;U
ff:call to	TB-K]P
ff:call us	_VTDQ<
ff:can be	,ad8SL
ff:can do	CFaI@O
ff:can keep	9JAOLh
ff:can leave	G<SM_E
ff:can pay	lDDN==
ff:can take	XXBB:]
ff:can you	U?<M8[
ff:can't be	1DWYc3
ff:can't come	;H;McJ
ff:can't do	WDYJ<Q
ff:can't make	@I8MLd
ff:can't manage	^E>MGN
ff:cancel .	?g9TT7
ff:cancel by	HZFHe:
ff:cancel with	NK@ILa
ff:cancel your	JMWN^?
ff:cancell .	jG1AJ@
ff:cancell on	:AFNKi
ff:cannot be	BJ_KV@
ff:canone #	@GXWDM
ff:card .	a5L?9Q
ff:card :	eaDGG3
ff:card and	KDaE9I
ff:card ending	C:LZZI
ff:card on	48VF9k
ff:card or	f>aI96
ff:card you	=]8F:l
ff:cargará en	AF@HJi
ff:cargo a	:[TDEU
ff:cargo abono	HL@ILe
ff:carnevale :	WJJLa<
ff:carri on	^;B7G^
ff:carri over	;GOJYT
ff:carry on	EBT[<O
ff:carta .	?@EXAa
ff:carte .	@TaIGD
ff:carte le	HK]^?:
ff:cas de	POM@5a
ff:case .	ML>NKc
ff:cash .	bFC;SG
ff:cash in	KY[KI>
ff:cash or	WH9JQS
ff:caso di	[[EC>F
ff:ce délai	M>Q[]4
ff:ce jour	GHC[?U
ff:cent .	?JPLAa
ff:certificate is	<JNIWS
ff:certify that	DJ;KDn
ff:cette date	L@V_7C
ff:chang .	DLaMIF
ff:change .	Y@FN?T
ff:change the	6MNNGi
ff:charg #	[L?MEN
ff:charg {x}	IMdON<
ff:charg ¤	RHNK@Y
ff:charge #	3aK>4U
ff:charge .	+8P@]W
ff:charge and	bDSa=>
ff:charge for	QI@MIb
ff:charge of	^JFK>N
ff:charge rise	eMOOO?
ff:charge {x}	_L[NM<
ff:charge ¤	17JF9j
ff:che il	;FB@eL
ff:che lei	IJaGBE
ff:che si	DKPL4g
ff:check #	8HILHj
ff:check .	eGCG<K
ff:check in	AI=Lc@
ff:check up	HG=KaD
ff:chequ to	nHKMH4
ff:chez vous	PI;W<_
ff:chf #	8Q]Q9Q
ff:chi non	WVeGX-
ff:choose a	LMiMM7
ff:chèque à	bHCJa6
ff:chère madame	FMINLb
ff:ci joint	EFaKKP
ff:ci scusiamo	=IVLJa
ff:clas :	dF<KAC
ff:clear .	fI?L>L
ff:clear fund	:J<MUf
ff:client #	GLCJId
ff:client account	aMBGCD
ff:cliente #	>a8KFL
ff:cliente :	;=YGAV
ff:clos #	;H@L7o
ff:clos balance	HOBNKe
ff:clos for	QG9J7a
ff:clos on	RGAJh6
ff:clos {x}	n4ZFO2
ff:code #	eHAKA?
ff:code de	@[JUGK
ff:collect from	==_DBO
ff:collect ¤	XI>NLa
ff:come and	?I@FIf
ff:come back	9HWFYG
ff:come da	cETJ<=
ff:come in	aMNMi0
ff:come off	RCPf<=
ff:come on	<LSK8f
ff:come out	KI3J;n
ff:come prima	@D9>5m
ff:come sempre	DB9H@l
ff:come to	VY@I6T
ff:como muy	AAdCGJ
ff:compte .	9VLKA[
ff:comptez deux	HKHNLa
ff:con #	QIXS6J
ff:con cargo	<aXHIL
ff:con el	K6^DNN
ff:con este	cBJLL?
ff:con i	UE9FcB
ff:con il	Z5FFYP
ff:con la	?aYJS@
ff:con normalidad	LMCLGd
ff:con nosotro	VL1aJX
ff:con tarjeta	IM*E7h
ff:con un	7DaAYB
ff:concepto cargo	HL@ILe
ff:concerne :	HLFNKd
ff:confirm that	EMALKa
ff:consumo #	HL<MIe
ff:consumption #	INHOJc
ff:copy of	:aNLBS
ff:cordiali saluti	4?T]ZD
ff:cosa succede	@DdFCB
ff:cost .	D=ZLHc
ff:cost noth	6J6_SU
ff:cost you	[TPZE9
ff:cost ¤	HQ-PXa
ff:could you	aD>M>N
ff:cover ends	cMHOKF
ff:credit on	:N=LCi
ff:credit to	8L@OEo
ff:credito ¤	KMHNLa
ff:cuenta de	]F3H;W
ff:cuota #	l5:A<H
ff:cuota de	RAZC=P
ff:d #	HM=N>l
ff:d .	OG3I9b
ff:d'ici au	EI]LZ?
ff:d'ici le	8F0IS]
ff:d'ici là	;HL<ZO
ff:d'un an	ABaKGM
ff:da .	^LCIW@
ff:da noi	PVZB<G
ff:da pagare	S@9J]R
ff:da solo	?CgH5K
ff:daarna gaat	]Jf@=0
ff:dagen .	CB?HXY
ff:dagteken .	]IHJ@R
ff:dal {x}	=FHOHc
ff:damit ist	>GKNJc
ff:dan ?	?=kG=8
ff:dan de	@E7J?n
ff:dan niet	=C]Fd1
ff:danach ist	ENR_A=
ff:danach verlängert	>EIUCY
ff:dank !	r.5IF5
ff:danke für	@MXKAT
ff:dankend erhalten	=@DJAi
ff:dann #	TDZ<CM
ff:dans les	:KELHj
ff:dans votre	=YUF?W
ff:das geld	PF:G@^
ff:dat kan	<I>K.e
ff:dat niet	aCB@SU
ff:dat u	^=QRPC
ff:date .	QD^C]:
ff:date :	LC;FaL
ff:date de	]B:AA]
ff:date for	7LBJXU
ff:date of	NJAI8e
ff:date payable	CKNNNa
ff:date {x}	398GSw
ff:dated {x}	LK3IAo
ff:day .	?ZFaa<
ff:day after	FJjH?C
ff:day and	EAXG3Y
ff:day before	KMFNCc
ff:day for	SGQH:[
ff:day is	EKBNDf
ff:day of	DFIL>a
ff:day weekend	aBHKAH
ff:day {x}	<DMG3e
ff:days .	=ZV_3M
ff:days after	YJ@YAU
ff:days and	8EUIYQ
ff:days before	??IJ;c
ff:days beforehand	JRcCKB
ff:days notice	:Sd[@=
ff:days of	PDRaKF
ff:days so	]K9HT[
ff:days written	@M?J^a
ff:days ¤	YF2M;e
ff:de #	@f9YLR
ff:de ahí	AJ][A9
ff:de anticipación	DFcKHC
ff:de app	b;[H(K
ff:de baja	LU;:7a
ff:de clas	^@:GDN
ff:de cobranza	aE9C9[
ff:de cuenta	iECFB:
ff:de dagteken	]IHJ@R
ff:de devolución	C9aKGO
ff:de diciembre	VC<MKX
ff:de eerste	c?SX8:
ff:de enero	6E5@Bq
ff:de ese	PCST;O
ff:de garantía	Z^8FXB
ff:de huur	EEQI@^
ff:de la	P?OUKP
ff:de lo	fH;Ba3
ff:de los	<D_Aa<
ff:de navidad	]@EKER
ff:de ne	A[@JIZ
ff:de no	]DI>e2
ff:de nous	PaDC4X
ff:de nuevo	bDOE;K
ff:de pago	[b>9;@
ff:de plus	DI<SFc
ff:de premie	CY2P<e
ff:de printemp	?G[JZD
ff:de règlement	J^?LI?
ff:de siempre	3@VG@a
ff:de su	RVaE9A
ff:de usted	HHKFh;
ff:de versement	RC>[CO
ff:de verser	@IFLFh
ff:de votre	B]UJ9P
ff:de vous	>]VXa*
ff:de ¤	X<j@B4
ff:dear mr	/<GE:k
ff:dear mrs	@J:KDm
ff:dear ms	FKCLHa
ff:dear parent	CLBLCj
ff:dear sir	AHQJ@Z
ff:debe haber	KMHNk4
ff:debit .	OBGNFa
ff:debit so	U;EKJ[
ff:del #	bQVN7:
ff:del condominio	g@BI@;
ff:del {x}	JLL>F^
ff:delinquent after	pJMNO3
ff:delivery to	bOPOP?
ff:dem {x}	DA[J;Q
ff:demeure de	@FJNLe
ff:den antrag	LMdMG?
ff:den betrag	C<U[@a
ff:den vertrag	eL@FEA
ff:den {x}	@IhKJ@
ff:denken sie	9^EO>R
ff:departure .	;E>L^L
ff:deposit of	:I=M_L
ff:deposit ¤	5HOM<e
ff:depui le	VZ>JBP
ff:der beitrag	[>3CDX
ff:der betrag	dWSIF.
ff:der rückseite	ZTPKG@
ff:der unterricht	DIMa8U
ff:der vertrag	4CV[9M
ff:dernier jour	EK@N@g
ff:dernier paiement	gMHKL;
ff:desde el	[DGW/N
ff:despué de	FYWZE;
ff:deux ans	HJ?KHf
ff:deux mois	H[j<79
ff:deux à	HKHNLa
ff:deve fare	9XBOMT
ff:devengado #	GM<MFg
ff:devolución #	D:aKGO
ff:deze brief	JZP:RK
ff:di #	U:P=KQ
ff:di non	<F:aXS
ff:di preavviso	@FoA9>
ff:di un	GMa>?S
ff:di via	@E=F3l
ff:di {x}	:B=D[M
ff:di ¤	6DGA_L
ff:dice nada	ABbU>I
ff:dicha cantidad	EHHLIc
ff:did you	EIWNa@
ff:die #	Ba>TGO
ff:die beträge	cGCLGA
ff:die dag	UEbCU=
ff:die erste	GINE<_
ff:die miete	>CCDGg
ff:die planung	GMFJaB
ff:die rechnung	9>XKBe
ff:dieci anni	KLEJDe
ff:diez días	HIaLHF
ff:dikke kus	BL?E[M
ff:direct debit	=t+R6Q
ff:direct deposit	DIDNJc
ff:discount ¤	?F<MMj
ff:disdetta :	IJiEK:
ff:disdetta entro	CMB<:e
ff:distinti saluti	SKc:C<
ff:dit bedrag	EHJNMb
ff:dit jaar	EW?EC_
ff:dix ans	QE=I>]
ff:do .	Z*GGCa
ff:do a	<=PKIc
ff:do anyth	2OBE?i
ff:do it	WFdI>?
ff:do not	)SC;Nq
ff:do noth	8GfY<A
ff:do the	ZHQ]9=
ff:do {x}	5<6aH[
ff:dodici mesi	@GD^UF
ff:doen .	>=:KJn
ff:doen ?	EFFMFd
ff:does not	3=a^5X
ff:domiciliación bancaria	5gPHM:
ff:domiciliado en	9gNMJ6
ff:don't have	1]KAPV
ff:don't hear	MKCaJT
ff:don't need	6A@I8n
ff:don't want	^H6I]A
ff:donc pas	BEGNMd
ff:donderdag {x}	=IAI5p
ff:done !	=NDJR_
ff:done .	ZL6E^M
ff:door .	P71ZM_
ff:dopo la	dH<ZX2
ff:dos mese	:AHUXR
ff:dossier #	<A<LHm
ff:douze mois	FCEW?_
ff:down .	;MdMDH
ff:dr .	7FAH6v
ff:drei monate	GEb<BK
ff:drie maanden	6Uc;5H
ff:driver will	@NBOIf
ff:du #	AMJOMd
ff:du code	Fa=UGM
ff:du parc	KMBLEb
ff:du trésor	aMLMIB
ff:du {x}	WCJQ8X
ff:due .	VF6k=;
ff:due :	DGKH@h
ff:due by	5KINKp
ff:due date	7BSI^Q
ff:due for	=K>M?o
ff:due giorni	DL6EXZ
ff:due mesi	_B[@4?
ff:due {x}	c;6ETG
ff:due ¤	a<OGRE
ff:duración #	MLFNIc
ff:dus niet	9B@JEm
ff:défaut de	^H[JK<
ff:délai il	;N9@i=
ff:démarche à	>BBKJh
ff:día .	;SYa6L
ff:día de	;?7H?s
ff:días .	<;_X=L
ff:días ante	BAO=d@
ff:dû #	CHLNMc
ff:e .	?FZMFZ
ff:e ci	FMWL9S
ff:e il	TPa95K
ff:e la	[H?E]B
ff:e mail	=XUG1^
ff:e non	E?RYQK
ff:e poi	NVBK]@
ff:e si	aH:DFM
ff:e transfer	@ICL;g
ff:each .	=MJOWO
ff:each month	n>K<AM
ff:each time	VDIL8]
ff:een jaar	RAL]+P
ff:een nieuw	IGSH@Y
ff:eens met	AXE>_M
ff:eigen risico	>VMJGZ
ff:ein .	aEM@7P
ff:ein jahr	;AIP3a
ff:ein weiter	?AYZ@B
ff:eind maart	JNGNDd
ff:einddatum {x}	IICK@i
ff:eine monat	hGHHF8
ff:einen neuen	GFfH?G
ff:eingegangen .	WL?OKa
ff:el #	UNeRX/
ff:el ascensor	R_;J:U
ff:el banco	bOTC==
ff:el contrato	YIM<7Z
ff:el día	[Q5G:Z
ff:el equipo	AHU;9_
ff:el importe	>D>[J^
ff:el nuevo	9FFK[Q
ff:el primer	^?NJDJ
ff:el próximo	9A]I@W
ff:el recibo	a1K<RG
ff:en #	2iC9ZG
ff:en cas	M]I>ZB
ff:en casa	>D:Fo1
ff:en cour	<YObV4
ff:en cuenta	6^MHI[
ff:en dan	J5_C3P
ff:en de	V:fH0@
ff:en demeure	LA>IGa
ff:en dos	X9DKGZ
ff:en el	X'<RYO
ff:en la	IDP6;d
ff:en las	9SFLE^
ff:en ligne	KDcJ<F
ff:en met	Na2B6a
ff:en su	+cTD5Q
ff:en tres	[C;>RR
ff:en un	T@N?cA
ff:en votre	LaEOMA
ff:en {x}	KJGMaF
ff:enclos .	QJ^Q>E
ff:end of	L:OP6a
ff:ende der	AIT@CZ
ff:ended {x}	IMHNLa
ff:endet auf	;iBID?
ff:endet mit	=bAGGO
ff:ending #	;cVXT=
ff:ends on	_E1De>
ff:ends {x}	:BOD@a
ff:engineer .	FJ:KCi
ff:enough of	?XNNJS
ff:entonc no	6>W>5g
ff:entro #	PXPZ<G
ff:entro e	>GVIaE
ff:entro il	VK1:cR
ff:entro {x}	8OR@TX
ff:er een	MGB^8T
ff:er nicht	BAY;TN
ff:er verlängert	JFaDHH
ff:erhalten .	>MAL@i
ff:erhalten am	VHeNI:
ff:erhalten sie	>V;JaM
ff:es de	9YhH;9
ff:es el	6YS>6Z
ff:es ist	A=?JIh
ff:es liegt	YaEMH7
ff:es nicht	=E;C8k
ff:es wird	IKFLi9
ff:esa fecha	JXaWK5
ff:ese día	I5eOID
ff:est due	[F:fB4
ff:est en	=I7a5a
ff:est reconduit	CEZ_@;
ff:est à	5>;@Wc
ff:estimado sr	GM@NNc
ff:et la	aCQ9?S
ff:et le	a@eD;;
ff:et les	jIJA:H
ff:et on	>V9^EQ
ff:et rien	ADM<?e
ff:et votre	CAPIEd
ff:et vous	EW?[a:
ff:et à	DL9_GR
ff:eur #	r>5GU9
ff:euro #	OF=IBd
ff:euro .	Q=)b6^
ff:euro al	@CFPWY
ff:even if	;MGV3l
ff:excl .	KMhM@@
ff:exigible le	9MINNk
ff:expir :	HL?JIi
ff:expir on	aJ8KV[
ff:expir {x}	:U+IgI
ff:expiration date	ENENIh
ff:expiry date	?JDKFj
ff:expiry {x}	?JMKIa
ff:extend by	HMH@D_
ff:extend it	HNaLGC
ff:extension #	WdRMG:
ff:f .	TG8IK[
ff:facture du	AFHNKg
ff:faire .	;T;HE^
ff:fait à	FKfLF=
ff:fall away	4KcLJe
ff:fall due	]L9HJN
ff:fam .	FKBNFe
ff:famili who	cIYK=;
ff:fare niente	@HFWa@
ff:fare nulla	AZ>X8Y
ff:fase #	IMIOKa
ff:favor :	^?CMEP
ff:fecha concepto	HL@ILe
ff:fecha de	Q=PD?S
ff:fee #	>HKLEd
ff:fee .	L]0^7^
ff:fee :	HM;Mh>
ff:fee is	bK,U8X
ff:fee of	iAKI[8
ff:fee rs	_MOM^;
ff:fee ¤	)AaC-_
ff:fees .	YI=N_:
ff:fermé le	DNCFdB
ff:fibre #	CKHNMf
ff:file .	bJNMa=
ff:fill in	6JNL0l
ff:fin de	AGJEDg
ff:final notice	BG9LAo
ff:fine .	=JJ[<d
ff:fine of	^FNK>J
ff:fine ¤	9K=MCr
ff:finish {x}	>I_J@I
ff:fino a	P=RD8]
ff:fino al	6GaS]F
ff:first .	YG<LZG
ff:first day	8KKKaK
ff:first of	bF]LD7
ff:first on	bGPMKF
ff:first one	cM^NH7
ff:first payment	>JdNHB
ff:first ¤	GMZA?W
ff:fissata per	FX[NG>
ff:five minut	GNOLd;
ff:five year	=IZJBS
ff:fixed rate	?E?KHo
ff:flat #	FJCLGg
ff:for #	6MS]PK
ff:for .	cK3LBU
ff:for :	9MZNEO
ff:for a	D6VeT?
ff:for another	4HO_EN
ff:for free	BL?MCf
ff:for it	/IGHRa
ff:for more	@K;IZW
ff:for noth	AJ]H?I
ff:for one	=IUISP
ff:for payment	3LKNJm
ff:for renewal	BK@L?h
ff:for that	LIYH9N
ff:for the	9YT^f7
ff:for this	cGCKFT
ff:for those	>LFNBi
ff:for three	FM7LDn
ff:for two	EJgJR;
ff:for up	EYCL?a
ff:for which	aK^LC;
ff:for you	S^C=VM
ff:for your	QAE?Db
ff:for {x}	?F9JYa
ff:for ¤	O?nC8>
ff:forfait journalier	MNBONa
ff:form back	iNKN>?
ff:form to	SLBODa
ff:form you	2MDNEq
ff:forma de	?hNFI6
ff:fr .	LZTW"O
ff:fr {x}	.6U5f?
ff:frai de	=BSLTW
ff:free for	<J8]Kc
ff:free of	K@R[QM
ff:fresh water	GNCNKg
ff:freundliche grüsse	WF]O9E
ff:freundlichen grüßen	;aBP@W
ff:fri {x}	?F9GXW
ff:friday {x}	hGZH=;
ff:frist von	>EUAUR
ff:from #	<JaH4R
ff:from :	HN=NJg
ff:from mr	FOENJa
ff:from the	]9PCa=
ff:from then	/GMi3I
ff:from you	P@F[[J
ff:from your	;ARA6a
ff:from {x}	LRM:QT
ff:from ¤	+ERGXU
ff:front desk	JYbY73
ff:fund .	WBLH_8
ff:fund ¤	8L>NLm
ff:fällig .	bHALEE
ff:fällig am	aG:LKQ
ff:fällig {x}	3FGLHp
ff:fälligkeitstag :	DKLLHc
ff:für #	<D]Ma>
ff:für das	AIVG>_
ff:für die	3WU</V
ff:für ein	CHK@?a
ff:gaat niet	-35@By
ff:garantía .	S^;JZ?
ff:gas #	IIHLFb
ff:gas bill	b]OJI1
ff:gasto de	C9aKGO
ff:gate .	XJUJ[9
ff:gate on	NN@NI^
ff:geachte heer	GMGOIb
ff:geachte mevrouw	HLGNKb
ff:geben sie	[?6K<g
ff:geben wir	aD<JAN
ff:gebühr #	<EZEUE
ff:geehrte frau	GI@KCf
ff:geehrter herr	AJ?KFh
ff:geen zin	FeVLE8
ff:gekündigt wird	HCQ>DX
ff:geld nicht	VH>HIT
ff:geldig tot	AEJLGd
ff:gentile cliente	?a?MKO
ff:gentile signora	CC9JBj
ff:gesamtbetrag #	s36KE2
ff:geschlossen .	]QA_B;
ff:get a	^EYK=F
ff:get in	JN>OLf
ff:get it	NIV<OO
ff:get on	<ELMIh
ff:gibt es	@IMF=d
ff:giorni .	TQLT;R
ff:giorni dalla	BF;ZA_
ff:giorni di	ScbD@0
ff:giorni prima	FFaHBJ
ff:give it	7a_I<G
ff:give us	ELhKB?
ff:give you	HM;NGg
ff:given {x}	HMANHg
ff:go .	:DXHA_
ff:go ahead	=LDNLd
ff:go back	TGGJ>X
ff:go on	V>ZA7L
ff:go out	W?3HbE
ff:go to	MJHJ<d
ff:go up	3^HMKV
ff:goes on	7@Xa.H
ff:goes to	^>Y.NC
ff:goes up	JAKIEe
ff:good through	@HTLYJ
ff:good until	QX]J@;
ff:grace .	_JHKN:
ff:gracia !	b4.C<a
ff:gute fahrt	]IBG<X
ff:guten tag	>DMJ?c
ff:gültig bis	?DaD:G
ff:h #	T40>R[
ff:h .	aa^RY(
ff:h et	EK4XWO
ff:h à	]C>LDU
ff:haben sie	;KZ;aF
ff:haben wir	PC)Y5h
ff:hacer nada	5eED:T
ff:had enough	?XNNJS
ff:had from	?N8N^N
ff:half of	IJ@N^L
ff:half term	@BNHZP
ff:hand in	TMFN<[
ff:hand over	eMKK?@
ff:hartelijke groet	:F_X4G
ff:has a	0E8GAu
ff:has been	HU?EHb
ff:hast du	<V;H<g
ff:hasta :	GWAMCa
ff:hasta el	=a<5]M
ff:hasta entonc	DDeG;D
ff:hasta las	LH5M[V
ff:hasta {x}	998a<c
ff:have a	H>TF0a
ff:have been	YH3D^H
ff:have it	0A[IYK
ff:have no	KJdML>
ff:have not	jNOOO6
ff:have noth	5H[MHf
ff:have the	Y?_DDI
ff:have until	=g6EHD
ff:have your	W>[H_;
ff:have ¤	@FAOKg
ff:he's coming	ELDMDd
ff:health form	PM@N9Y
ff:hear from	FDD]e=
ff:hear noth	aDEXV:
ff:hebben wij	FG8K]O
ff:hebt u	9akEB2
ff:help .	SLcL?C
ff:here by	DMFHaE
ff:herzliche grüße	4<Q@bE
ff:het bedrag	DAGMEf
ff:het betalingskenmerk	a_G@;8
ff:het niet	ZW]E/B
ff:het nieuwe	ED9IW]
ff:heur #	^J>NMH
ff:him a	]L6H;S
ff:hinter die	?G^EGR
ff:hoeft niet	*ME9/o
ff:hoeft ons	bCFKJH
ff:hold the	aG?NHF
ff:holiday the	8aLMHK
ff:home .	ND>MF_
ff:home and	INTMf4
ff:home on	SN@N]I
ff:home {x}	ZLFM>V
ff:hon .	gFXFJ4
ff:houden .	9]Xa<2
ff:hour #	WG4LGc
ff:hour .	=MYN@^
ff:house .	TJ^K?F
ff:how you	;_KNII
ff:how your	8b@ISF
ff:hrs #	DMIOOa
ff:hrs ¤	BK:LIj
ff:i #	<FTDFV
ff:i have	[K<J/a
ff:i migliori	?J;FdE
ff:i shall	[NM=[:
ff:i'm afraid	:KZ_4O
ff:i'm sorry	CNQJEa
ff:id .	ZL8KaE
ff:if it	J8L=WW
ff:if it's	ZGVA7N
ff:if paid	mFZMG'
ff:if that	Oa4GKR
ff:if the	iCLCM<
ff:if this	gH6K9G
ff:if we	m?9^T>
ff:if you	SDeOL<
ff:if you'd	;]QCTM
ff:if you're	RPN@MN
ff:if your	HcHA5U
ff:ihr vertrag	EJ<B?g
ff:ihre zahlung	aGINKD
ff:il bollettino	a9OLGF
ff:il canone	aG/[X?
ff:il comandante	INDJGa
ff:il contratto	HT?X3_
ff:il est	AAUR;T
ff:il ne	JJdK_6
ff:il posto	]FDVX2
ff:il premio	?LLB;c
ff:il presente	DGGFEa
ff:il presidente	AB[?YA
ff:il prezzo	DIeGGA
ff:il repart	@UTEa@
ff:il repartira	ANAEd?
ff:il rinnovo	HHdH@E
ff:il sera	@H<YCf
ff:il sollecito	DLKOKb
ff:il suo	EA>?3p
ff:il tuo	DK;a5S
ff:il vous	BQXI9X
ff:il y	@U:KbO
ff:il {x}	MP&=jT
ff:im monat	=NSPEQ
ff:importe #	>G>NKg
ff:importe :	FMDNKb
ff:importo #	g<8KK?
ff:importo ¤	4UPH<V
ff:in #	8@:E7w
ff:in .	B9EQr;
ff:in a	HJ^=1Y
ff:in advance	;KUaCK
ff:in any	YCSM?Q
ff:in arrear	e^>MG8
ff:in by	aCOKV:
ff:in casa	FD@Jg=
ff:in cash	aMYB6:
ff:in caso	][DB;F
ff:in conto	Pb;JG7
ff:in corso	EYJE=U
ff:in de	T4%aTJ
ff:in den	^CTDc1
ff:in der	ZG@N^A
ff:in die	QDXE:S
ff:in een	NM=MSa
ff:in for	@HAa5a
ff:in force	TX8J8O
ff:in full	+=8QRq
ff:in het	FEJJ=a
ff:in it	cJQI@9
ff:in mancanza	WKT_<8
ff:in march	BKfI^6
ff:in my	9K=K<n
ff:in october	GM@K[Z
ff:in one	gFNFC;
ff:in open	AI=Lc@
ff:in our	2DUJ;a
ff:in segreteria	>DaJGW
ff:in solidarity	MK<FWR
ff:in textform	LMCLJa
ff:in the	DdU<CO
ff:in three	FJKOJa
ff:in two	4USL@]
ff:in writ	6^NHXK
ff:in your	UG>_XD
ff:incl .	FHAKFe
ff:includ .	>]bHS>
ff:includ {x}	AX8K<d
ff:information .	BI7MDl
ff:ingreso en	b1CLKN
ff:innerhalb von	8D6GVf
ff:innert #	R[DKY?
ff:inspection due	LMCLKa
ff:installment ¤	fNOPO;
ff:instalment #	eCDLMA
ff:instalment {x}	J@JMMa
ff:instead .	>JXK;b
ff:instead of	LMjMN8
ff:interest #	KK9LKf
ff:interest .	/IWaC[
ff:interest at	NBaKJ>
ff:into issue	BMYa@?
ff:into your	<H@LHl
ff:invoice #	GLKNLa
ff:is #	^^9AMC
ff:is .	LW?QNU
ff:is a	2Z9Y1d
ff:is added	fHPHG>
ff:is an	HJVK_?
ff:is attach	3KAKLq
ff:is clos	;IAKW_
ff:is coming	AKFXaE
ff:is due	[I[YU9
ff:is een	=A]E;T
ff:is er	IJ?HTR
ff:is fine	gNIa69
ff:is for	6I3G=s
ff:is free	:KKITZ
ff:is good	>a7M?S
ff:is in	@L=NZY
ff:is left	DKa?[D
ff:is made	LH?JF^
ff:is need	GL5KCh
ff:is niet	@DXLAY
ff:is no	<?V@=a
ff:is not	3?_U/c
ff:is noth	9GHJXa
ff:is now	:GNKCi
ff:is off	XHaJZ5
ff:is on	2>c7TT
ff:is op	ZX7I=R
ff:is over	^JQ^A;
ff:is owed	88XJZN
ff:is paid	eH/H@X
ff:is payable	^;:N0e
ff:is requir	@AKMLb
ff:is still	BMaIa6
ff:is taken	YN5WG]
ff:is the	3KaI7R
ff:is then	3PfJFE
ff:is unpaid	KMINHa
ff:is up	>J]LKK
ff:is valid	IJTI9U
ff:is your	;HF]YM
ff:is {x}	V;GFFZ
ff:is ¤	YFR;4V
ff:issu on	FM=N@j
ff:issue #	AGTa=H
ff:ist am	EZ3a^C
ff:ist bis	aD5<=V
ff:ist der	;DDfb4
ff:ist die	VJ@b@B
ff:ist nicht	8;YG?b
ff:it .	Q<UH/X
ff:it ?	c=LI<J
ff:it a	4a<ME^
ff:it again	BHfN=B
ff:it and	hAO[C4
ff:it at	HLDMFa
ff:it back	DZdC6G
ff:it before	Z@WM?J
ff:it by	I=>KUa
ff:it cost	AIbYAI
ff:it does	9K[I8c
ff:it for	<>VH9X
ff:it goes	U=U2YB
ff:it has	YI9J:f
ff:it in	EVG@QX
ff:it is	JRa3=S
ff:it isn't	MDKJ@Z
ff:it may	9HOLEb
ff:it out	OI:a=Y
ff:it renew	EG75:q
ff:it runs	KN_SM:
ff:it the	DL6@kH
ff:it then	6E?^G]
ff:it to	VBeF5C
ff:it up	aHFLLK
ff:it will	*EJF=k
ff:it within	EMEOLc
ff:it without	FKaNCG
ff:it won't	YAiKI:
ff:it {x}	<J_NLZ
ff:it's your	;aaJBC
ff:it's ¤	8JRU<U
ff:item #	?YWKBL
ff:its mot	KNFNEb
ff:itself .	X9JHAU
ff:iva #	TV?JCN
ff:j .	aA]G5@
ff:jab card	FOIOMa
ff:jahr .	8D[V:K
ff:jahr weiter	JM0_Ec
ff:je #	Na<L@[
ff:je hoeft	>5;HFr
ff:je ne	aGFI>P
ff:je nieuwe	>W<XEP
ff:je pas	NMDNIb
ff:je reken	ILQK8a
ff:je t'embrasse	LMDNHa
ff:je vous	=FEFDf
ff:joint .	l?UDE2
ff:jour .	Y79PHa
ff:jour de	TJ<HFc
ff:journalier #	MNBONa
ff:k #	;ETMEZ
ff:k .	dTQHT/
ff:kaffee und	KOIOc?
ff:kan in	?J[L0U
ff:kan tot	]TJC]8
ff:kassenzeichen #	:J?MFn
ff:keep a	GJdLK<
ff:keep it	5H^G@Q
ff:keep the	A=aYNF
ff:keep this	?MP@;a
ff:keep you	5GBHEk
ff:keep your	BGWI5c
ff:kein sepa	q0CIE7
ff:kenmerk :	DGANGj
ff:kind regard	=aEND[
ff:klaar .	GGCL8i
ff:klantnummer #	<F8I9q
ff:know by	=?aINS
ff:kommen sie	@F>]XH
ff:konto .	JB:HAa
ff:kosten #	:KFNJo
ff:kr #	h9EG>:
ff:krijgt u	=VFCYO
ff:ksh #	fCJH7C
ff:kunt u	A@NWDY
ff:kwh #	<L?NGm
ff:kwh ¤	EN6NJm
ff:können sie	5VJHbH
ff:können wir	PKo:A/
ff:kündigen .	]EdD;;
ff:kündigen wir	iJ?BB8
ff:l #	?GTKE[
ff:l .	=Z5TA]
ff:l ¤	GMFMAi
ff:l'article l	HY?IJT
ff:l'avance .	GH_D^3
ff:l'ordre du	^KKL];
ff:la baja	@ab=E8
ff:la bici	THD>;]
ff:la caisse	XM>KaH
ff:la casa	AEa:TG
ff:la comunidad	k14HZE
ff:la cotisation	BJ;a<Q
ff:la cuenta	a@BB7X
ff:la cuota	J^T:a8
ff:la factura	3:;DDr
ff:la facture	U[[X79
ff:la fattura	KFWG>U
ff:la liste	AJ9VZI
ff:la main	YKY?HH
ff:la oficina	6OS<9c
ff:la piscina	cBPH@C
ff:la place	8Gb>?S
ff:la polizza	a>SE=F
ff:la prochaine	YB^?HG
ff:la prossima	AP1WA]
ff:la présente	9IHEZa
ff:la renouveler	LHcNH@
ff:la salle	[C@L?U
ff:la somma	JKDNGb
ff:la sua	YW)=SP
ff:la tarjeta	D>RKaK
ff:la temporada	=F9_XH
ff:la trésorière	aJ?HCX
ff:labour #	:I7KJp
ff:large print	EHDLBc
ff:las #	3dO>a8
ff:las misma	LGLLaD
ff:last .	BOWM>_
ff:last date	bJ7G_7
ff:last day	ANK@0e
ff:last one	T8=MaI
ff:last payment	P@IKCV
ff:last year	^GNS@I
ff:late fee	aB<G;N
ff:late payment	J<8FZY
ff:later .	TOa:V0
ff:later than	@LHTK]
ff:latest .	5J@MZ]
ff:le bail	c_>A96
ff:le bureau	EK=A>f
ff:le contrat	7D>YU[
ff:le dossier	hFP@>=
ff:le guardamo	AIBCaE
ff:le montant	C]WMK@
ff:le prélèvement	f2UJKZ
ff:le recordamo	;c_MC5
ff:le trésorier	;D=IFl
ff:lead to	gMKMM9
ff:leave .	KLZOa?
ff:leave at	?EAM:j
ff:leave it	^AUO1I
ff:left #	BI9BKk
ff:left to	5A=HDr
ff:left {x}	MNMOEa
ff:leider nicht	TIo:>-
ff:les frai	Y@[HCL
ff:less than	KKlJG7
ff:let it	YY[LH<
ff:let the	MJZL:L
ff:let us	4=_@JY
ff:let you	BM]OZ?
ff:letter .	YJ=LEa
ff:letzte mahnung	=H>MDp
ff:licence is	bLMDA<
ff:liebe eltern	CF7GZT
ff:liegt bei	CHZP?J
ff:liegt kein	g5JNMA
ff:liegt nicht	j47F@X
ff:lieu le	aA[H?=
ff:lift out	IMLOGa
ff:like .	QA3A_U
ff:like to	3XJK@b
ff:list .	Z>P1RL
ff:list of	;N]MAP
ff:lo contrario	hHNH?6
ff:lo dica	FEZL?Q
ff:lo que	-S_7j9
ff:look again	8]EM^O
ff:look at	:EhBL>
ff:loopt af	><6K^a
ff:loopt tot	9d5D@N
ff:los recibo	]WPG:B
ff:lost .	WF<NM]
ff:lot #	=ISIIa
ff:lui ne	^L>KDJ
ff:là .	5E@XXQ
ff:läuft er	KM]YH9
ff:límite de	FJGMJd
ff:m #	L5YG4R
ff:m .	G97@:x
ff:maand .	??TZ=P
ff:maanden .	LAm@89
ff:madame monsieur	FK@NHg
ff:madame nos	BH_S9V
ff:mag u	AGaX_.
ff:mail .	@K]>6a
ff:main .	UN@JH]
ff:maintain sufficient	acBML/
ff:make it	?H6LKf
ff:make sure	VSCM]<
ff:maken .	;aAIY@
ff:maken kan	bEHI@N
ff:manage it	aGDONE
ff:mandat vor	YaEMH7
ff:maternity pay	@L^LII
ff:maturity .	aH/JVC
ff:maturity value	;MWNMP
ff:may apply	=LZKXM
ff:may ask	IHPL;Z
ff:may be	R:DX1[
ff:may concern	@J<MFi
ff:may have	dCeK?2
ff:may lead	gMKMM9
ff:me .	_H_IO7
ff:me lo	EEXK>U
ff:mee .	aI9B[B
ff:meer .	THV6PO
ff:meer te	;:6IFq
ff:meet is	BMD=Za
ff:mehr .	KEO=AV
ff:mehr ?	@W]GJE
ff:memorial day	aBHKAH
ff:merci de	8SG?Ra
ff:mercoledì {x}	BGGX:]
ff:mes .	@ITJDW
ff:mes de	]TXFC@
ff:mese .	-9>WRi
ff:mese más	=Ga^B7
ff:mesi #	AKMA@Z
ff:mesi .	.<5cXU
ff:mesi di	OEQD<]
ff:mesi prima	BHgF=B
ff:met #	@TaGAE
ff:met de	RUA8e9
ff:met een	AaaCC;
ff:met het	@L]K.Z
ff:met vriendelijke	@^AX9V
ff:met {x}	SO4F:d
ff:meter .	WKYH=F
ff:meter read	;^GNIU
ff:method direct	*yNKA%
ff:midnight on	aI=NDR
ff:migliori saluti	?J;FdE
ff:minimum term	GW^LJ@
ff:minut .	PF=IOa
ff:mise en	bS:BAF
ff:mit .	bE6IBL
ff:mit der	gdX=R(
ff:mit freundlichen	9a<N7_
ff:mo {x}	IMLNIa
ff:mode de	EcUJJ1
ff:moin #	JJANh:
ff:moin de	c<:IFH
ff:mois .	2<LZWM
ff:mois à	OGkDG4
ff:mon {x}	=I>HPY
ff:monat vorher	EKa?DI
ff:monat zum	FKgCIB
ff:monate vorher	IKrHF4
ff:monday {x}	OD=I:_
ff:money .	5aaESO
ff:money is	6]7a^N
ff:money on	=JBJbL
ff:montant #	a>5A;L
ff:montant :	IM?ONg
ff:montant ttc	AB;IIf
ff:month .	_PU_N4
ff:month and	]KK=CT
ff:month at	FLhTG9
ff:month before	?[XJGI
ff:month from	IJ5KIm
ff:month to	QYEP;X
ff:month until	hLNKC8
ff:monthly charge	KAfMMB
ff:monthly payment	YF=LL^
ff:more than	^D3ESS
ff:more to	KNCNMa
ff:morn .	9LNGTa
ff:mot runs	IL>M>k
ff:motivo :	DFNL>Z
ff:move to	>K]MZB
ff:mr .	=>YI=V
ff:mr ashworth	KMBMMa
ff:ms .	BLDNJg
ff:must be	_Y]VN-
ff:must have	0FNKZY
ff:must reach	7GMNJl
ff:must tell	?C^MEM
ff:mutuelle à	LJ>NLe
ff:mwst #	;@5H@o
ff:mwst .	EaYKD?
ff:más tardar	1g5B@N
ff:más tarde	:LXW_8
ff:möchten sie	HDbG=E
ff:möglich .	aBa==<
ff:möglich bis	>_VCGF
ff:n #	7<m@7B
ff:n .	@6F9Dp
ff:n v	cKWLF<
ff:n'a pas	6LPT;a
ff:n'avez aucune	@EBKLf
ff:n'avez rien	4ZhA7>
ff:na de	KC<Y[J
ff:naar de	XYa>-D
ff:nach #	?J<G@m
ff:nach der	=AKGVa
ff:nada .	/lW<M9
ff:name :	7IUK>X
ff:name of	gJ=L:A
ff:navidad .	]@EKER
ff:nd payment	Q[OON9
ff:ne le	JBDIEa
ff:ne pas	?FAJFh
ff:ne sera	TBa^A;
ff:ne vous	1M*2_e
ff:need .	/;9FRi
ff:need a	I<CAHf
ff:need the	GJ>GYU
ff:need to	+ATX7f
ff:needn't do	=IDLEf
ff:new balance	GJ@MNd
ff:new card	2<jE?G
ff:new one	8VeA<B
ff:new ones	HNhMK9
ff:new price	IJ8[Ai
ff:new rate	GM>OMf
ff:new year	AIUa8R
ff:next bill	8K[OKW
ff:next day	HFRaC5
ff:next inspection	KL?LJe
ff:next one	CKW[=W
ff:next work	NcFMF<
ff:nicht .	2a.KMh
ff:nicht ?	7T4F=c
ff:nicht bis	CFoDJ;
ff:nicht mehr	8=WM2a
ff:nicht mit	dBJAAE
ff:nicht von	FA[Z<E
ff:nicht vor	p,0AUX
ff:nicht zu	3aSGWM
ff:niente .	1C5NPb
ff:niet .	XOTU;C
ff:niet ?	:WUCGN
ff:niet dan	dCMSL>
ff:niet door	R<;GJd
ff:niet eens	AXE>_M
ff:niet meer	MPbBDH
ff:niet nodig	7]JK:R
ff:niet over	>aELEF
ff:niet te	]MJ@?R
ff:niet thui	@ASIUO
ff:niks dan	VJ]Q6?
ff:no .	Q>&V,q
ff:no :	^J9M@T
ff:no action	5<FNLq
ff:no cash	AFaJ<I
ff:no change	:EdEAE
ff:no charge	FH^MY@
ff:no extension	KN:JHh
ff:no fee	fJ0J=d
ff:no further	[DOC=M
ff:no hace	?Ca]DC
ff:no hacerlo	WIN@_4
ff:no la	=8gA7L
ff:no le	;EaFUJ
ff:no lesson	VHBU9W
ff:no lo	QEC[5W
ff:no longer	U;WTNG
ff:no me	c6R@6M
ff:no money	cLAI[@
ff:no more	XEYE>F
ff:no need	8ZIJ8a
ff:no obligation	DJFNLa
ff:no quier	E^>LLM
ff:no school	<G6J;p
ff:no se	")ZRYa
ff:no te	;[G_1M
ff:no tien	WLHC@W
ff:no tiene	MQA?1c
ff:no use	FW<I:g
ff:nobody will	QMaLBC
ff:noch #	HMaNKD
ff:noch bis	VF3T>Y
ff:nodig .	5aIGVK
ff:nog een	<=RYX@
ff:nog niet	^ELD=J
ff:non c'è	<V9FhE
ff:non ci	;DT=1i
ff:non deve	,Y9IFe
ff:non le	=aA@aH
ff:non lo	X^RGA>
ff:non oltre	RFVIa@
ff:non si	8D_a9J
ff:non è	^=Y<Y;
ff:nos salutation	8BXLOV
ff:not a	*@aF4l
ff:not an	BG;KKi
ff:not be	MI]F@N
ff:not for	Ib^B:9
ff:not have	?L:M?q
ff:not in	iJ>H3>
ff:not later	KJWL;Z
ff:not need	F:gKFN
ff:not paid	UH5J;g
ff:not pay	5=;I@w
ff:not receiv	MJdLM8
ff:not renew	JAtKM)
ff:not send	9^CH^P
ff:not the	XK?MKV
ff:not to	JHCJ:b
ff:not transferable	KLfMJ<
ff:not valid	>IBG>d
ff:note .	IL@]ER
ff:noth .	.;ZAJ^
ff:noth and	<Ja^=>
ff:noth for	=[@L>V
ff:noth further	<>8LJt
ff:noth has	?NFaAG
ff:noth is	%6QI?j
ff:noth more	E>VJFU
ff:noth to	*Y=BJj
ff:noth will	;KfJAB
ff:noth you	@7YGYa
ff:notice .	MA;XS]
ff:nous avant	HR<Ji<
ff:nous devez	CGBMHe
ff:nous ne	=FbDP@
ff:nous vous	OU_@4K
ff:nouvell de	A[@bSH
ff:november #	JMCLFe
ff:now #	AYbLI?
ff:now .	2GUFWV
ff:now :	ZZaNI8
ff:now due	:@NNMj
ff:now ¤	6:]IGR
ff:nr .	D>'EQi
ff:nulla .	@;]<7e
ff:number #	PG=HEa
ff:number :	:G;MEt
ff:number as	gFENJ=
ff:number of	jBeJG5
ff:nur mit	BJfK;A
ff:nächste abbuchung	=DQHJc
ff:nötig .	@JdLIR
ff:o en	H6VSRS
ff:o por	i=QDD<
ff:objet :	DH:L=u
ff:obligation .	DJFNLa
ff:of #	X8OQ:R
ff:of a	JJLE<c
ff:of busines	^LPGC@
ff:of charge	K@RZQM
ff:of each	hDRJJD
ff:of expiry	BNENLk
ff:of grace	a;RHCE
ff:of it	YKVJ;K
ff:of our	?LSMCa
ff:of payment	R?GNMX
ff:of r	aGDJEJ
ff:of rs	QY/G7U
ff:of that	BG8LHi
ff:of this	ZRP[8B
ff:of us	CX@Kg9
ff:of you	OLXL?L
ff:of your	CWMG6^
ff:of {x}	H@/DVo
ff:of ¤	b6KGLL
ff:off .	N?aHLG
ff:off for	gEFJ<C
ff:off if	sFNOO-
ff:off the	aW7aQ7
ff:off your	:FNaB[
ff:offen .	<HaIKQ
ff:offence .	?MXLa=
ff:offer to	[LON8I
ff:office by	5][M@N
ff:office clos	;J;Hb[
ff:oggetto :	@C1J9}
ff:ohne kündigung	FG;_E]
ff:old one	OHTJ?R
ff:oltre il	UGWJ]=
ff:om #	VC1HaE
ff:on #	H[W^Y8
ff:on .	-<W7Ag
ff:on :	>HdJj4
ff:on a	-?JF4m
ff:on account	g?DMT?
ff:on after	XKhFE+
ff:on as	fM<FFJ
ff:on by	<G9JGn
ff:on file	:BXHYH
ff:on for	>CBk*T
ff:on it	PBPJ8[
ff:on ne	;PFDXS
ff:on or	9E[CQX
ff:on saturday	GKF]@M
ff:on that	kIOIB-
ff:on this	8IPIGa
ff:on thursday	BLQJ:Z
ff:on time	aOHKGB
ff:on to	@MVKA]
ff:on us	@ICLZ[
ff:on vous	AGTE=]
ff:on with	hLUMI9
ff:on {x}	8PKDY_
ff:onderwerp :	GH?KAi
ff:one .	RFS=FR
ff:one ?	M29I5h
ff:one day	ZEUIe3
ff:one go	_K;HDJ
ff:one in	[GdMH9
ff:one of	bLTLCF
ff:one year	@HXG@Q
ff:online .	?HOLZL
ff:only .	@C5CY]
ff:ons kantoor	B[S[V8
ff:ons niet	j?HKJ=
ff:ontvangen {x}	cLaI98
ff:ook niet	OA9@Ea
ff:op .	Z=X?_3
ff:op de	<TJ5k?
ff:op onze	>JJL^E
ff:op uw	WSaH>>
ff:op {x}	Q7<MJa
ff:open #	AH3I]W
ff:open balance	AMDNId
ff:open day	WM]MX9
ff:open memorial	aBHKAH
ff:open on	SM?MBa
ff:open the	HMdIDM
ff:openstaand :	;FHOHi
ff:opzeggen kan	RT?C?V
ff:opzegtermijn .	MMcGK=
ff:or #	<A5Ji<
ff:or a	Ha:J;V
ff:or at	c9]LB=
ff:or before	?GOHXX
ff:or card	QK?N]I
ff:or ring	<]WNDJ
ff:or the	[@IG6X
ff:or transfer	CHFNLa
ff:or your	W>EAOS
ff:order by	AH<L@o
ff:ore #	SX7P,a
ff:other half	cOLNEA
ff:other ¤	FN@OCj
ff:otherwise .	_Ne:H4
ff:otherwise the	QN=AaJ
ff:otro #	>KW]C:
ff:otro año	CCHa;N
ff:otro particular	BC=CX[
ff:our bank	[MKNa>
ff:our client	8KDIEm
ff:our company	HLCOKe
ff:our record	cCIaF@
ff:out .	T?aFJF
ff:out at	CJ?MPX
ff:out by	6CZJYO
ff:out in	A?<L]U
ff:out of	?@eCSH
ff:out on	[G'PZU
ff:outstand :	5HOOOk
ff:ouvert le	DMDF@c
ff:over #	-X[XZ@
ff:over .	:F]?GP
ff:over te	;aAIY@
ff:over the	BE>^Ea
ff:over ¤	]K7K;X
ff:owe noth	KM?NLc
ff:owe us	D<FMGl
ff:owed at	BB2LAp
ff:owing .	9MTNM^
ff:owing ¤	6@MNOl
ff:p #	GL@NDi
ff:p .	E:hADD
ff:p a	fD^JB2
ff:p m	T@:G^^
ff:pack lunch	ILGGaA
ff:pagar en	U>IMJS
ff:pagare entro	C@?L]M
ff:pagato il	eSFGC:
ff:page #	aH8K;V
ff:pago domiciliación	9dRHM:
ff:paid .	[IJJ?L
ff:paid :	hMaNM0
ff:paid by	oAAG_9
ff:paid in	)ETHYd
ff:paid on	.J<L=v
ff:paid online	p@CK9>
ff:paid to	<LLM^J
ff:paid up	7G[L;O
ff:paid with	6M=MX^
ff:paid {x}	?H]K<X
ff:paper .	>LkJC7
ff:par carte	S<[HEP
ff:par chèque	cBVJCC
ff:par la	;]EaTA
ff:par le	8JT[a8
ff:par mois	;Gc2SB
ff:par virement	c14CVK
ff:para el	Y[-SFK
ff:para la	aDDXW4
ff:para que	C[?KGW
ff:park .	4MXMG^
ff:part .	WS:IVS
ff:part and	bIUKCE
ff:part eur	fNOON;
ff:part of	2JJMLg
ff:part until	eIGMK?
ff:part {x}	L<aJEE
ff:partir de	R5WQPH
ff:partir del	HDcUZ9
ff:partir du	YX;G>K
ff:pas .	BD8H>k
ff:pas besoin	CGNV4d
ff:pas de	i5NQ3@
ff:pasaremo por	?GZKHR
ff:passé ce	I=SYa=
ff:passé cette	ZDYZ93
ff:patient :	>F@K@h
ff:pay .	8OOIQa
ff:pay :	=a:LO[
ff:pay a	S_Ab@<
ff:pay at	MaAM7T
ff:pay by	[+@E9a
ff:pay date	FMDMMf
ff:pay for	?LaI<L
ff:pay in	h9AGBG
ff:pay it	b7?KIR
ff:pay the	b8YIc5
ff:pay until	FJJLAh
ff:pay within	;I]MYJ
ff:pay you	6HCK]d
ff:pay ¤	MbHZ2F
ff:payable :	CKNNNa
ff:payable by	@c<H9N
ff:payable in	aHVVE<
ff:payable to	TB?G@[
ff:payer :	FD;ILl
ff:payment #	a9KLHH
ff:payment .	6H1CQy
ff:payment :	V;=MJX
ff:payment by	fG@N>>
ff:payment due	j7KKB?
ff:payment for	CLAa@X
ff:payment must	6HNNYd
ff:payment of	K@TIXM
ff:payment on	l?MNH<
ff:payment plan	fL?KZ5
ff:payment receiv	aEALGI
ff:payment ¤	>jVNK>
ff:penalty is	GL@MI_
ff:penalty of	bL;H>E
ff:penalty ¤	;KBN<k
ff:people on	aM:LFI
ff:per altri	9HLk4>
ff:per day	aLUJU8
ff:per il	SU'4Ja
ff:per iscritto	?FbX3J
ff:per la	7@[TWH
ff:per maand	DGOa>M
ff:per month	fI;XGM
ff:per un	U8Y[-D
ff:per {x}	;ZRQ4U
ff:period .	?LX^CH
ff:period :	_LhKC3
ff:period {x}	d>=JED
ff:person .	UL=LUM
ff:pick up	8IBM=n
ff:place .	8CfD>N
ff:plan .	<F@W=c
ff:plan ¤	2JNLId
ff:planung für	GMFJaB
ff:please !	aG=B1Q
ff:please .	ZGTH+X
ff:please bring	^K4?4a
ff:please disregard	AO?NMi
ff:please do	?LALeL
ff:please don't	5ACLBm
ff:please ignore	@NHLKf
ff:please keep	X?5M=_
ff:please let	@IaLXG
ff:please pay	a4[JOD
ff:please send	O]IM:R
ff:please sign	9JQL:h
ff:plus rien	9=MC@b
ff:plus tard	L:F8T]
ff:pm .	GW9G*p
ff:poi ?	GVeKD9
ff:poi la	ZFT<7T
ff:poi si	DEPB>^
ff:point .	?L_LEG
ff:poli #	>=YH>T
ff:policy will	ZF@JJ^
ff:pool open	gBHKA@
ff:por #	<@M88c
ff:por carta	<@aD?S
ff:por el	NEW;YB
ff:por escrito	:aJP=W
ff:por favor	g:;EYB
ff:por otro	@FWf@3
ff:por su	3S_DDV
ff:por transferencia	i@;IFA
ff:por un	<Q]P9N
ff:post office	L87J@a
ff:pour douze	JI?YEa
ff:pour la	;@VMk:
ff:pour le	R:HBMY
ff:pour les	=R@G9j
ff:pour un	IQLR3Y
ff:preavviso .	CGiB<F
ff:premie ¤	E;iD9>
ff:premium is	aGQJL7
ff:premium ¤	AKhIH;
ff:present :	IMKNAe
ff:previou read	JMGOLa
ff:price .	CHUY=S
ff:price is	<A7JaZ
ff:price ¤	9>NA6_
ff:print {x}	HL>^LO
ff:prion de	HMKNLa
ff:proof of	=JaJ9R
ff:préavi de	DEaXG=
ff:prélèvement automatique	EeFCX-
ff:puede pagar	[=4EDX
ff:put in	FMf>X<
ff:put the	9FQ_WC
ff:può recedere	DIgJCC
ff:que abone	FHILKb
ff:que el	AVOLb>
ff:que hacer	4XC@5f
ff:que la	ZZX@4<
ff:que le	CYAJ>[
ff:que lo	6a;Ad9
ff:que no	KNa5]>
ff:que nos	>YMNLY
ff:que se	:B[JAV
ff:que usted	HV]KJ>
ff:queda sin	cBUIB>
ff:quel giorno	DFKE>a
ff:question :	bFNJT?
ff:question ?	:aMA6V
ff:question à	ILJKg9
ff:quince días	HHEIDb
ff:quinze jour	:IADCl
ff:r #	Aa5F0^
ff:r .	9>KC5i
ff:r ¤	V@ENL]
ff:rate #	3DVJC_
ff:rate ¤	GM?OKe
ff:rather not	6cOGKI
ff:re :	BE0H?u
ff:reach us	7Ce^8G
ff:reach you	AFSMDa
ff:read {x}	PLBNEd
ff:real tree	EJIN9m
ff:receipt .	DKVM@Q
ff:receiv .	AJ<MaY
ff:receiv after	nM>JC7
ff:receiv from	JOCOMd
ff:receiv it	eNMOJA
ff:receiv your	AOLOKc
ff:receiv {x}	5FJG^Y
ff:receiv ¤	eKKOMA
ff:receive ¤	MNEOJa
ff:recibo .	ZVbKG6
ff:recibo de	:F<DGp
ff:recibo domiciliado	APKMOb
ff:recibo se	8ZTH=P
ff:reconduction tacite	AZ,DFl
ff:record show	gGFMJ=
ff:recordamo que	<^_MD8
ff:ref :	CK>MHl
ff:regular #	CLEONe
ff:remain our	aNMNNJ
ff:remain ¤	TG@FaJ
ff:rendez vous	YDdC[+
ff:renew .	BLf6OB
ff:renew at	AZgMD5
ff:renew before	NNeOO>
ff:renew by	@?IGA_
ff:renew for	IF[[B=
ff:renew in	^KF<a5
ff:renew is	LNlMF5
ff:renew on	_ED_>G
ff:renovación automática	;ZIFFX
ff:rent is	7MCMNe
ff:rent ¤	6BfI<L
ff:renueva solo	;gQKE8
ff:repart pour	@]aaB1
ff:reply to	CN9]:i
ff:request for	<KGMGg
ff:requir .	3>?KGq
ff:rest #	6DAKCo
ff:rest by	iIOOM6
ff:reste dû	7;IMLj
ff:reste en	CKAN>j
ff:reste à	6a8OWV
ff:restmüll #	FK?NHi
ff:return it	@F:NKn
ff:return the	GF8M9m
ff:return to	BHaKa8
ff:reçu le	aM>LIJ
ff:rien .	AF=IFi
ff:rien ne	7?ST7Y
ff:rien à	8^a:0I
ff:right to	dBEH?G
ff:rinnovo :	IGhMJ9
ff:rinnovo automatico	@PK??Y
ff:rinnovo tacito	@::EIl
ff:rise to	_MFOd8
ff:roll over	?GZa@3
ff:roof ¤	CNMOMa
ff:room #	<H8NaS
ff:rose penney	6LHMNv
ff:rs #	7ZCH9j
ff:rs .	h;]CJ7
ff:run out	>KcJWA
ff:runs from	]F:LGW
ff:runs until	QJ=NFe
ff:règlement :	PW@MLD
ff:réf .	@GXGDR
ff:réglé #	V'5MMU
ff:s #	WGGZ:O
ff:s .	0<BB9w
ff:s ¤	5G_HVL
ff:sagen sie	>HQV^;
ff:salario base	JO?NKd
ff:salary #	DNDNKg
ff:saldo #	W@aKHF
ff:saldo :	:HBLFn
ff:saldo a	IJ<M@i
ff:saldo anterior	BJENMg
ff:saldo ¤	AEHJMc
ff:salle des	DLAL?i
ff:salvo que	<?dDCG
ff:same .	K@ANJc
ff:same account	HMEMGa
ff:same as	HMFOIa
ff:same day	aFTIV<
ff:samedi {x}	DGGMaF
ff:samen ¤	=BFK<k
ff:samstag {x}	a]<a?6
ff:sans autre	kEBAG7
ff:sans frai	B>HIbF
ff:sans nouvell	A[@bSH
ff:sans objet	;FELKi
ff:sat {x}	1B9^Fa
ff:saturday {x}	;XOa9M
ff:save ¤	OADMKa
ff:say so	>[KL<Y
ff:scade il	L;6KaO
ff:scadenza :	;I@MFo
ff:scadenza {x}	a/5F>X
ff:schedul for	>KHNKe
ff:school {x}	AL@MEh
ff:schrijven we	FKa<>J
ff:scusiamo per	>MZNLa
ff:se cargará	AD=GHl
ff:se entiende	>HU]AD
ff:se ha	@IaGGH
ff:se invece	?TF[:V
ff:se le	c:JD;O
ff:se lo	4EHA3i
ff:se non	+ZO3ZM
ff:se queda	Z<^E5D
ff:se renouvelle	CC@G[a
ff:se renueva	:b[E@;
ff:se termine	@R0G<j
ff:seat #	5G8DTU
ff:sech wochen	=DUMTP
ff:second half	S>FGAT
ff:second payment	qENNJ2
ff:see the	aJUJ0O
ff:see you	?8FDMf
ff:sehr geehrte	FH@KCf
ff:sehr geehrter	@I?KEi
ff:sein .	^EZKW9
ff:seis mese	8BdXM9
ff:seit {x}	BGCH>i
ff:selbst .	SC<B]K
ff:sell you	GLCMKc
ff:send a	6CWHaI
ff:send it	SVIH;S
ff:send the	V<O=5^
ff:send us	V[:IUK
ff:send you	[LbNH<
ff:sent to	F^AL@P
ff:senza tacito	JIiLD5
ff:sepa lastschrift	5kFNH;
ff:sepa mandat	RX:G@K
ff:sera prélevé	KKaMLC
ff:sera reconduit	HI?GFe
ff:service due	HM=MGk
ff:service {x}	NIIL?[
ff:set up	i:RMEF
ff:settl .	TO@MKW
ff:sgd #	DJ@NFc
ff:shall be	RCDY=T
ff:shop .	UIcHH?
ff:should be	0DBL:v
ff:show this	9GBKGi
ff:si intende	aDNA=H
ff:si no	TaFkJ.
ff:si rinnova	?EdGCH
ff:si se	VCA@QT
ff:si su	KJBLDa
ff:si te	>HU_>A
ff:si vous	LL];YC
ff:si ya	VWLA<N
ff:sich der	KFUa?/
ff:sich um	BRM9@Y
ff:sie #	;@h:8N
ff:sie bis	<DLbW@
ff:sie bitte	;TWC^C
ff:sie brauchen	2e[D5J
ff:sie das	?HT[AO
ff:sie den	e>RI1H
ff:sie die	[;TDYG
ff:sie es	]FaJ<>
ff:sie für	a@AYEY
ff:sie haben	9QT@BT
ff:sie ist	LKALId
ff:sie können	AI5I;k
ff:sie müssen	TYA=GX
ff:sie nicht	#aSKfA
ff:sie sich	UFQ@:S
ff:sie sind	@E;TFe
ff:siempre .	;AYCC[
ff:sig .	>F8I>m
ff:sig ra	WB>J?W
ff:sign .	,F[IaP
ff:sign :	]F;HNK
ff:sign before	KNANbA
ff:sign by	;E8KaY
ff:sign up	9HIJ@c
ff:sin otro	BC=CX[
ff:since {x}	TWPH4N
ff:sind #	IK8D9i
ff:sind .	PI=J9c
ff:sind noch	MNaMMC
ff:sind wir	WN?^AE
ff:site monday	bOPOP?
ff:six mois	<VNUUG
ff:six month	?JRYTI
ff:slip below	ONaOMA
ff:slot .	UM>O<a
ff:smt .	DN;NNi
ff:so .	MGK[@P
ff:so don't	a]?KCC
ff:so it	>KUNMS
ff:so no	JH:L;g
ff:so on	iIKMG=
ff:so please	p6UK[+
ff:so that	4AZGaP
ff:so there's	<;[K>_
ff:so we	;GaACK
ff:so you	9^bJ?@
ff:so you're	:^FOKS
ff:so your	aE:J]O
ff:social .	bLFJAI
ff:sofern er	LJkHH3
ff:solde #	5ACJJs
ff:solo .	PBmH=1
ff:sonst läuft	CJO[Y2
ff:soon .	6BfG<Y
ff:sorry !	5AV]9^
ff:sorry for	7a<IYK
ff:sorry to	<IfKHG
ff:sort code	gHBKA<
ff:sort it	[EBM>L
ff:spese di	EI@M?q
ff:spring term	VL@MMN
ff:spätesten am	?H?LDg
ff:spätesten {x}	@I7H^R
ff:sr .	RAHB7_
ff:sra .	-TME6f
ff:st .	5EAG=p
ff:st of	cA]NN<
ff:staat klaar	GHDK8i
ff:start on	aL2LAa
ff:statt #	BJHF?e
ff:statu :	6GAL;n
ff:stay at	CJ?MDi
ff:stay on	7TfJOG
ff:stay open	EOEOEd
ff:stay up	KNBO>i
ff:stay with	RNbWA?
ff:std .	?K?NIj
ff:steht .	GMFJaB
ff:stellen sie	MN^Na:
ff:steuer #	DM8LHf
ff:still to	>MFOMg
ff:stop it	=X9^DN
ff:stop on	BA4F>o
ff:stop work	ZB_?=C
ff:straight away	7BZMXU
ff:su abono	HGDKc@
ff:su cuenta	Sc4B=K
ff:su favor	IJ>MCh
ff:su tarjeta	G;EDO_
ff:su vencimiento	>Z<KFU
ff:sua posizione	HEANCg
ff:subject :	=J>I-u
ff:subject to	aIYLN;
ff:sufficient balance	Yd;MH;
ff:suivant :	?ITaBL
ff:sul conto	aa9A<>
ff:sulla carta	@EXV=P
ff:sum insur	@KULLS
ff:sum of	KO?OOc
ff:suo credito	KMHNLa
ff:sur la	Q_;HXB
ff:sur le	QY7B0a
ff:sur votre	7Z8CSa
ff:surcharge ¤	BMHOLe
ff:switch off	HGbLCL
ff:t #	XK>MIS
ff:t .	?HTJ6^
ff:t m	:[KPHR
ff:tacite #	IF1FKo
ff:tacito rinnovo	@QmHB3
ff:tag frau	EK@LFg
ff:take it	0^NaQ=
ff:take the	VI^Z7G
ff:take you	[V?MKN
ff:take your	WBXM^=
ff:taken from	RJ<NKb
ff:taken off	@NDMV]
ff:talk to	HMdLD=
ff:tard .	FKDMbD
ff:tard le	W?L81^
ff:tardar el	2a6C@V
ff:tarjeta .	aD[MG?
ff:tarjeta :	@]aNKE
ff:tax #	CM9OMk
ff:tax deduct	BN@ONi
ff:te bellen	jAIKK:
ff:te betalen	/[9GCY
ff:te doen	9QODE[
ff:te lo	W]<D?L
ff:te maken	;aAIY@
ff:te veel	KG:G>i
ff:te voldoen	A?HNMj
ff:te zijn	=UBA]K
ff:tea .	hHHL3J
ff:tear up	0NKOMp
ff:tegen {x}	?H5D;p
ff:tell the	3XfR9B
ff:tell us	#^WCHT
ff:tell you	HHVNa?
ff:tempo indeterminato	GLAKKa
ff:ten minut	RNVK?P
ff:ten work	>LWNRO
ff:term #	4B2ICy
ff:term .	6^>JbQ
ff:term :	fXDMI<
ff:term begin	XM=LHa
ff:term {x}	SE8J=[
ff:termine :	IL>Me=
ff:termine le	@R0G<j
ff:termine per	FIbIJF
ff:terug .	:XT:AW
ff:tevreden ?	KL?Kd=
ff:textform gekündigt	MMALLb
ff:th instalment	lHKON8
ff:than #	aEXEV?
ff:than {x}	EMKC0_
ff:thank for	?CVGaS
ff:thank you	UC<?aO
ff:that .	E@m?:>
ff:that come	YE]IH@
ff:that date	eJXF[,
ff:that day	d=aPH)
ff:that is	.a8LWT
ff:that it	aGF6Aa
ff:that it's	@MDb9T
ff:that the	6]9bN_
ff:that time	JL:MEk
ff:that was	AK?NLl
ff:that we	]^5C4W
ff:that you	4HDVbP
ff:that you're	;MLm:0
ff:that your	7Ei>a4
ff:that ¤	aI6LJa
ff:that's ¤	?NGO?k
ff:the #	P;aR8G
ff:the above	;GLMJh
ff:the account	ajDH@0
ff:the agreement	I^ZKH@
ff:the amount	?MVNJW
ff:the back	jHTI7C
ff:the balance	mIYJ@6
ff:the bank	Na:EWJ
ff:the bar	]G[EW4
ff:the big	JK>M[L
ff:the bill	_:QIEL
ff:the bin	9M<N^T
ff:the board	UKDM=^
ff:the boiler	=M[>XE
ff:the book	fI5Jb6
ff:the bowl	=LBLGh
ff:the box	;aA[:S
ff:the branch	?FWLFU
ff:the card	>^8XRY
ff:the charge	jIBLE<
ff:the claim	AJEL8l
ff:the committee	LFL@gD
ff:the company	>KGKaY
ff:the cost	;:IMIm
ff:the council	3EYJ<b
ff:the counter	Xa8KXI
ff:the country	AG]C@M
ff:the course	_L5L4a
ff:the date	NEaM?O
ff:the day	KC_D-W
ff:the deposit	eMBI?J
ff:the desk	CAbF<S
ff:the driver	;L>N[Q
ff:the enclos	9BQM.m
ff:the end	9FTR9]
ff:the file	N]ZMG>
ff:the first	^<YE,H
ff:the flower	HMFK=b
ff:the form	1I^CVe
ff:the fridge	=KCN>h
ff:the front	MYaT:5
ff:the full	WA>DOW
ff:the hall	7_7AaD
ff:the hear	DMHOJb
ff:the holder	JMfMI;
ff:the house	TGSG;W
ff:the keys	@LXL8T
ff:the landlord	;LFJ<c
ff:the last	n@GW.8
ff:the latest	:M<LX[
ff:the lease	?DiH=?
ff:the licence	aJTH4L
ff:the list	;X;>_W
ff:the lot	6K?N]Q
ff:the matter	aM<IVJ
ff:the name	^CO7:P
ff:the new	"PFaDc
ff:the next	P]Y^F5
ff:the night	aE@M?I
ff:the notice	ZJaNK>
ff:the number	;aUJ:S
ff:the office	1@_?Ua
ff:the old	aFJG#^
ff:the one	eC;H7F
ff:the original	GNDOEg
ff:the other	MIaM>C
ff:the pack	?LPOIa
ff:the payment	CIGNGe
ff:the plan	BELEDa
ff:the policy	kL?IG8
ff:the post	:FCLOg
ff:the price	9E5>Wb
ff:the public	8JgA6B
ff:the register	?MUOKa
ff:the remain	QNDa^=
ff:the reminder	>M_MER
ff:the rest	f=MH>D
ff:the right	bB3IAT
ff:the road	LKdNL;
ff:the roof	FM?MS]
ff:the school	aOGNV>
ff:the second	W;@K=W
ff:the secretary	?JTKPS
ff:the slip	QJcL?D
ff:the spring	RK?L[G
ff:the summer	TMdU:>
ff:the tax	cB>MBG
ff:the term	DLEKBc
ff:the test	cBaN@9
ff:the two	?N_NIO
ff:the unit	=KR]b9
ff:the van	DKKGEb
ff:the vehicle	EJaMEM
ff:the wait	aFhL,A
ff:the way	FJ@LAg
ff:the whole	QEBeKF
ff:the year	4D5e8e
ff:the {x}	g_CF59
ff:the ¤	/D=LkA
ff:them .	&Eha1M
ff:then .	X=j:99
ff:then and	aFKG=O
ff:then on	ME>j3J
ff:then the	ZJXa>:
ff:then you	DWaLLA
ff:there .	>[QMGR
ff:there are	NFWH@S
ff:there is	2@JTOa
ff:there'll be	?J=LEk
ff:there's a	>VkD5B
ff:there's no	A>SA]L
ff:there's noth	4.NHSn
ff:they are	ZEC[:X
ff:thing .	1]1HAm
ff:thing we	=H=NaM
ff:this card	Q@dH;>
ff:this certificate	;HKH;l
ff:this is	;3NCSd
ff:this letter	WA8BQ]
ff:this one	TYVG>D
ff:this plan	WA^WE<
ff:this policy	JDaMND
ff:this the	aNR^G5
ff:this time	:I>GVV
ff:this up	8@BNOo
ff:this week	IM>LAf
ff:those who	^GAH;P
ff:three month	KMdMID
ff:three year	DL6J@r
ff:through the	@H?K_N
ff:through {x}	HZ%YNS
ff:thu {x}	AH:Ij=
ff:thursday {x}	SG6JMa
ff:tien que	BPJJ?a
ff:tiene que	#XE>Ra
ff:till #	DN=OGi
ff:till {x}	IGMJ3c
ff:time .	NKH97j
ff:time :	AHAIf=
ff:time on	>^;aAA
ff:to #	J;XROM
ff:to :	1JBLL~
ff:to a	o@EC:E
ff:to account	7^IOHW
ff:to all	7I;[5d
ff:to and	AX8K;e
ff:to any	dBeLD.
ff:to avoid	afEHG0
ff:to be	?6OLaR
ff:to book	=F:LeC
ff:to cancel	3mT>]-
ff:to claim	CLHNCi
ff:to come	=KfM?O
ff:to continue	?ZuHI"
ff:to date	@ILMK^
ff:to do	*YCA2i
ff:to drive	KKkMG7
ff:to extend	KMdNL>
ff:to get	MYXE?I
ff:to go	%Va:0d
ff:to have	SA[XQ?
ff:to keep	9?}E@1
ff:to leave	FMnNK7
ff:to look	:]aM?J
ff:to make	5JXNH[
ff:to mobil	IJBOKf
ff:to month	6aIS=[
ff:to mr	MH8L7l
ff:to our	3Ia@ZV
ff:to pay	Bd)W1X
ff:to put	GMgNL=
ff:to renew	FKpMI/
ff:to say	DKTa;F
ff:to see	<AbJ=L
ff:to sign	:EZCb@
ff:to site	bOPOP?
ff:to stay	AWpLC/
ff:to stop	9aWF@F
ff:to tell	DBaKa:
ff:to the	]2>2^R
ff:to this	CL9a9j
ff:to us	DBbH=O
ff:to use	@LUNER
ff:to you	?:QENa
ff:to your	S:2S0k
ff:to {x}	S65@?n
ff:to ¤	Z?NEYE
ff:toch liever	@[P?DM
ff:todo el	EGBL:l
ff:together with	C_5MHd
ff:top #	8I=K9v
ff:top up	cBMLEC
ff:tot #	S;3@2i
ff:tot eind	LMINDb
ff:tot en	Oa4C7Z
ff:tot {x}	@P>aXJ
ff:totaal ¤	7FILLl
ff:total #	D:2I7y
ff:total :	DJIOMd
ff:total amount	eFaMJ9
ff:total charg	DLBMFj
ff:total due	bMCM>D
ff:total now	;AOOMh
ff:total ttc	iB9NM8
ff:total ¤	ea/G)<
ff:totale #	HA5LGf
ff:totale ¤	=KDNJk
ff:tous les	KLJNHa
ff:tout moment	IF:YBb
ff:tout seul	UAcD>A
ff:train on	PHEK>X
ff:transfer the	8B?OIk
ff:transferable .	KLfMJ<
ff:tre mesi	DF>D>j
ff:tres años	S]6@VN
ff:tres mese	[E<L[H
ff:troi ans	>H]C[@
ff:troi jour	HKHNLa
ff:très vite	<VS?:Z
ff:trésor public	iC=FE?
ff:ttc #	i?3MLA
ff:tu tarjeta	<DhE@A
ff:tu veux	AE9GAm
ff:tues {x}	KOHOHa
ff:tuesday {x}	EIMNBa
ff:tun .	=_6DJa
ff:turn up	=J:LZZ
ff:two days	^C@K=X
ff:two month	=JcJHG
ff:two week	BI4KEr
ff:u #	ILHM:i
ff:u .	<GQB;d
ff:u aan	OKEF>b
ff:u dan	@F[Ge3
ff:u dat	K=T@SS
ff:u de	@=cSRB
ff:u doen	EFFMFd
ff:u een	@ZFB=Z
ff:u er	BHT^_0
ff:u hebt	@G7HeV
ff:u heeft	HKELJa
ff:u het	Y9jG8;
ff:u hoeft	DZD8(a
ff:u krijgt	;NUYQG
ff:u kunt	TFKEaA
ff:u niet	aW8]R;
ff:u voor	[aLF:=
ff:u wel	XC8IHV
ff:uhr .	T^3ETH
ff:uhr im	XXBKe6
ff:uiterlijk {x}	BVHC8a
ff:um #	EWX[_1
ff:um ein	?EW3BV
ff:un abbraccio	ZN.[HL
ff:un abrazo	5TIa<^
ff:un altro	BGeM9D
ff:un an	9M<U0i
ff:un anno	UUUWS2
ff:un año	8NWNKQ
ff:un mes	^Oc:8<
ff:un mois	a;J89a
ff:un saludo	U[.5Fa
ff:unbestimmte zeit	@OId>:
ff:und danach	6W0G@j
ff:und die	WI;W6_
ff:und {x}	KM@Mf<
ff:under the	aELL[;
ff:une fois	>JZA[J
ff:unit #	WK=H8]
ff:unles we	?G?GaK
ff:unles you	:AiAA@
ff:unpaid .	DJJNKc
ff:until #	CITMd>
ff:until :	GIALGh
ff:until you	CDfHFC
ff:until {x}	Pb7DKW
ff:up .	7>IBEk
ff:up by	^=HJ@R
ff:up for	8J<VZV
ff:up from	FLDNFb
ff:up front	=FaKEH
ff:up on	0^>M@g
ff:up the	HJAIBh
ff:up until	<H?M;o
ff:uren #	HO@OJg
ff:us .	C9[B@Z
ff:us a	hX;IX?
ff:us before	VN^NN?
ff:us by	9aJBFW
ff:us for	ILbDa:
ff:us have	@HZMDO
ff:us in	=]DYGR
ff:us know	8@eCUN
ff:us on	YD]M@@
ff:us that	FLCOMd
ff:us to	PSZH9H
ff:us ¤	H@bM@D
ff:usd #	NL[LZ?
ff:use the	lD5HYG
ff:use your	gJJOK;
ff:used #	F?IMKf
ff:usual .	7LIOIl
ff:uw contract	?[FLC[
ff:uw reken	DaTLEF
ff:v .	aE>J;H
ff:valable jusqu'au	KLCMIe
ff:valid to	IK9KKg
ff:valid until	XEMH8S
ff:valido fino	KJ;JBm
ff:value ¤	bK?LLC
ff:van #	V-XAZG
ff:van de	;VNO]G
ff:van het	;B-U3r
ff:van je	BF:D3r
ff:van ons	;FE<;i
ff:van tevoren	GVKE<Z
ff:van uw	Oa3F^E
ff:van {x}	67Ie;V
ff:van ¤	>>JA=i
ff:vanaf #	8C<H/t
ff:variable rate	CNeME>
ff:vast .	:INV]=
ff:vencimiento :	]>;MGR
ff:vencimiento {x}	Z<8HAX
ff:venerdì {x}	7DLWUQ
ff:verbrauch #	>LEMHg
ff:verlengd .	YAfKB=
ff:verlängert sich	=L^T9H
ff:vertrag endet	JKcGHD
ff:via dei	HKIM?e
ff:via roma	9>=EaF
ff:vielen dank	Q@FIC]
ff:vier wochen	9H^;=P
ff:visit {x}	UI;JTO
ff:vom {x}	*X(Z5p
ff:von #	.=WJ)i
ff:von ihnen	8eJa:A
ff:von selbst	>DM=SV
ff:voor de	8RLHTV
ff:voor een	:_^<a2
ff:voor het	>JCER_
ff:voor u	;SRW9P
ff:voor uw	RaNL=A
ff:voor {x}	L26H7n
ff:vor .	dLA?TD
ff:vor ablauf	FEaECJ
ff:vorauszahlungen #	CKBMJi
ff:vorher .	GMYLb:
ff:votre abonnement	LHaLKG
ff:votre assurance	9_7LGY
ff:votre carte	T;]EAK
ff:votre charge	7aUIEA
ff:votre compte	9f6BJW
ff:votre contrat	VO5A>c
ff:votre demande	aC>EF]
ff:votre facture	LIENCb
ff:votre faveur	LaEOMA
ff:votre ligne	UH=GDa
ff:vous avez	4Cg;5U
ff:vous convient	@E_JDL
ff:vous metton	IHKNLb
ff:vous n'avez	SPS>6N
ff:vous ne	:NT=WM
ff:vous pouvez	@:KBZR
ff:vous préférez	_UCLJ8
ff:vous sera	MYI6;a
ff:vous souhaitez	J=CKTb
ff:vriendelijke groet	C^OY=E
ff:vrijdag {x}	EL8Z9a
ff:vóór {x}	EK/5@l
ff:wait .	:H3DEp
ff:wait list	SCoJ(A
ff:want it	c9KIBD
ff:want to	2aeG7C
ff:was a	<@GMFf
ff:was due	DMEOLf
ff:wat moet	DDELEe
ff:water ¤	?L<MEt
ff:way .	FLHL?d
ff:we also	VaSML<
ff:we are	JY_?5I
ff:we can	WT&V.c
ff:we can't	ICbaD9
ff:we do	NaaLD6
ff:we don't	MDSX];
ff:we had	DJBIDh
ff:we have	W;AEXS
ff:we haven't	YM;KB_
ff:we hear	_@AVc3
ff:we hold	6GVLFd
ff:we hope	;LTa=_
ff:we may	XIj?8=
ff:we must	8IWMEa
ff:we need	3W^EXB
ff:we shall	TKSa??
ff:we will	aW5C4h
ff:we won't	I3QA>Z
ff:we would	=LIMG_
ff:we'll put	@Kc=:K
ff:we'll send	4CEFBj
ff:we'll take	SFRj3:
ff:website .	iAAJS?
ff:wed {x}	AE<L9q
ff:week .	EGRG5_
ff:week before	UH]H8K
ff:week notice	GJ:J_U
ff:week of	8FGEYV
ff:weekend .	aBCK@N
ff:weer een	[JQa:=
ff:weiter .	HC=f;R
ff:weiter jahr	?AYZ@B
ff:weiter und	?K_FAL
ff:weken na	]IHJ@R
ff:well .	T@SKAZ
ff:well done	9LAHaN
ff:wenn er	JDR@HV
ff:werden .	FY<DHb
ff:werden sie	a=0@>U
ff:what you	@UIZaD
ff:what you'd	HGEKEa
ff:whatever is	DOhAB<
ff:when it	SIAL;b
ff:when you	@<8GbS
ff:which is	@MWGBa
ff:who has	OK>[D[
ff:widerspruch ist	_F?AEI
ff:wie gewohnt	AG;M@k
ff:wij een	EMGOFe
ff:will be	W>H=YM
ff:will call	PM@NHc
ff:will collect	Ka@MKV
ff:will come	:KYI4T
ff:will have	RJaLBD
ff:will leave	@?ZLE[
ff:will not	aBiC=7
ff:will reach	IGINKb
ff:will ring	]LQK8N
ff:will show	CILNJb
ff:will still	_M^I;=
ff:wilt u	C6IEU]
ff:wir .	EJ?ERa
ff:wir am	;KSB[R
ff:wir bitten	ELGEKa
ff:wir das	UJgD=5
ff:wir den	a=FQ6I
ff:wir ihnen	>XaRJB
ff:wir nicht	?VN]9M
ff:wird .	HBQ=BY
ff:wird am	AHBLCh
ff:wird der	=JYLa@
ff:wird nicht	LD]9BL
ff:wish to	FFhJ:J
ff:with any	EK7IBk
ff:with fine	bNDNGB
ff:with it	BN^^K<
ff:with kind	NKIL@[
ff:with our	;LEMGj
ff:with thank	N>DJ6]
ff:with the	8?DASi
ff:with this	aEEDa8
ff:with two	FM_I@L
ff:with us	3S=UIe
ff:with you	6FWMFd
ff:with your	G3PA%e
ff:within #	9@?T4u
ff:without any	JN=NLe
ff:without further	_L]LG:
ff:without it	CJVJd0
ff:wochen .	>LGCZU
ff:wochen frist	KNbHDC
ff:won't be	]DM9>W
ff:won't open	CNjGH5
ff:work .	.DGF9l
ff:work day	9cSMHC
ff:work days	6MSERY
ff:would be	@MXHHS
ff:write to	^F^JB@
ff:written notice	>IKH[Y
ff:während der	HJDM?g
ff:x #	EE*IJl
ff:x ray	FMKOIb
ff:x ¤	.E;L^S
ff:y #	PICKAa
ff:y a	GMJ=TZ
ff:y el	>9X<&i
ff:y la	V?ZIDJ
ff:y le	CE:BLb
ff:y no	T84bJR
ff:y se	V8EA;a
ff:y si	AS)eY;
ff:y {x}	aI@Y>@
ff:ya no	XZFN=I
ff:year #	BJ>G@k
ff:year .	C[Qc'H
ff:year :	FFFFaN
ff:year and	SA:Y9c
ff:year at	FIEHEa
ff:year fixed	KICKKe
ff:year old	JKbH]7
ff:year on	BKBFFe
ff:year to	@HaFa>
ff:year ¤	QJDKCa
ff:you !	fB@IO=
ff:you #	VCZJ@M
ff:you .	?S[@CS
ff:you ?	aaaB91
ff:you agree	GG>B^Q
ff:you and	=I.J@x
ff:you are	=_OW/T
ff:you asked	AI8LBo
ff:you book	>BJNIi
ff:you by	Q@KBaL
ff:you can	@_J:_I
ff:you can't	W<WETE
ff:you cancel	JFFEGb
ff:you come	DL6LT_
ff:you do	S9LJGb
ff:you don't	:N^Z@O
ff:you for	?N@<W]
ff:you get	<I>GUj
ff:you go	4?DJAj
ff:you had	5Z7L^L
ff:you have	Ca6<He
ff:you haven't	[FCM]?
ff:you in	E@ACW]
ff:you like	GV7;;e
ff:you must	S=LK9a
ff:you need	41ZRPa
ff:you needn't	0J5KBr
ff:you now	FNEOIf
ff:you on	5@IEVa
ff:you owe	F9<[=k
ff:you paid	_ESFV8
ff:you pay	0WWa[?
ff:you say	INdDZ<
ff:you sign	1G]K9W
ff:you so	_BZNM?
ff:you still	@UZNEP
ff:you tell	C@PJBZ
ff:you the	aCKJ[?
ff:you think	H@GHYW
ff:you to	-WXEHR
ff:you wait	=GVLDV
ff:you want	Q:=E1n
ff:you were	EIDGaG
ff:you will	OG]H9H
ff:you wish	KNXM=X
ff:you won't	XGS>>T
ff:you ¤	9EBMIl
ff:you'd have	5IjUV-
ff:you'd like	<UbKCC
ff:you'd rather	2RGGaT
ff:you'll be	>FCPbD
ff:you'll get	;LYNIT
ff:you'll need	JOgNV4
ff:you're a	ENUM?Y
ff:you're in	HOCbAE
ff:you're on	S>aI:O
ff:you've done	KN>NHe
ff:you've paid	aM8MAa
ff:your #	^KMJ:R
ff:your .	LY<J;W
ff:your account	MB[E9S
ff:your badge	IMkNJ6
ff:your balance	DGaMLD
ff:your bank	'^GI?f
ff:your bill	LIDM^@
ff:your car	=LZIVP
ff:your card	ZEK7PM
ff:your check	fHVJ?:
ff:your child's	eJHOA@
ff:your contract	C>>KW]
ff:your cover	aJlA?1
ff:your doctor	HLbLCH
ff:your first	;J9L_Q
ff:your id	JLfL??
ff:your last	DLN[=S
ff:your licence	gH7B[7
ff:your membership	4CL_7Y
ff:your mind	[>LKDO
ff:your money	8GaJ?_
ff:your name	<I>FhD
ff:your new	SU9NA_
ff:your number	YDMJ?V
ff:your old	DMrH>.
ff:your own	7YXGPI
ff:your passport	@K@M_J
ff:your payment	A=JKCi
ff:your plan	9YMWUJ
ff:your policy	g>=ARZ
ff:your record	@JGN[Q
ff:your saving	=LQNJX
ff:your share	@I@NMk
ff:your sincerely	BbHH[>
ff:your tenancy	?M=WVZ
ff:your ticket	BH3D^O
ff:your to	WK?LIW
ff:your visa	=FeIGC
ff:your ¤	WI8L[H
ff:zahlbar bis	Y@YGDH
ff:zahlen sie	Y7UI:L
ff:zes maanden	TFUW7J
ff:zes weken	aG@G>Y
ff:zijn .	;A;E_P
ff:zu .	dDNH7B
ff:zu zahlen	.Y2AV_
ff:zu überweisen	GeFLG9
ff:zum ende	>IU[=J
ff:zum {x}	VL6P.a
ff:zurück .	UG9L>b
ff:zwei monate	DKaIY?
ff:zwei wochen	9C3H?r
ff:zwölf monate	PMCFFa
ff:{x} !	7JgNU6
ff:{x} #	wM0F5E
ff:{x} .	SS4EgO
ff:{x} :	X:9]IT
ff:{x} ;	AUC5jH
ff:{x} ?	J;=IV[
ff:{x} a	-eZ<PF
ff:{x} al	@V"Q7m
ff:{x} all	EL_F7O
ff:{x} alle	FHVL@Z
ff:{x} and	=TTBJ[
ff:{x} aprè	aE;IAM
ff:{x} are	:M=OFo
ff:{x} as	4MbG:P
ff:{x} ash	LONOAa
ff:{x} at	T>+EDo
ff:{x} au	HWK=BX
ff:{x} auf	4C=LFq
ff:{x} balance	FM?MMg
ff:{x} bei	?HCGRa
ff:{x} bis	3RO_II
ff:{x} bleibt	X_IJJ;
ff:{x} bring	aJBI=S
ff:{x} british	b]OJI1
ff:{x} but	DLKNEb
ff:{x} chf	:7R]DO
ff:{x} con	K;4FRa
ff:{x} de	AI6^E^
ff:{x} do	IMLNIa
ff:{x} e	dC(2OW
ff:{x} en	Q,.CW^
ff:{x} est	FKINLc
ff:{x} et	Jb0YHM
ff:{x} for	6YaB_<
ff:{x} free	8DcHV?
ff:{x} from	?LUN=g
ff:{x} geschlossen	^LFZ?D
ff:{x} has	DNLOMa
ff:{x} home	?HFAcA
ff:{x} if	9[CEZS
ff:{x} il	F>[^CA
ff:{x} im	5U7NQa
ff:{x} in	WCHI8Y
ff:{x} insurance	=JMNLe
ff:{x} is	.EGCXd
ff:{x} ist	:ZCI=a
ff:{x} it	ALcLHK
ff:{x} je	aJ=E;V
ff:{x} la	NU^WE>
ff:{x} late	9FHKEj
ff:{x} le	Q?UIBV
ff:{x} mon	H[IL=W
ff:{x} no	0?5H2~
ff:{x} nur	@F6a8R
ff:{x} o	BH7LEl
ff:{x} ohne	eG=NLV
ff:{x} om	aH1J;a
ff:{x} on	:FiMX;
ff:{x} op	?K?MAh
ff:{x} or	A?#FJo
ff:{x} ore	ZSOR/H
ff:{x} paid	=NKOMf
ff:{x} payment	9IJMIm
ff:{x} please	MF=J.i
ff:{x} por	E;9G@f
ff:{x} pour	]F:I;Q
ff:{x} r	.c>K7M
ff:{x} rent	;ELLJj
ff:{x} se	a=JF?P
ff:{x} si	@BgK=A
ff:{x} sin	DC>H?g
ff:{x} so	%RWETX
ff:{x} t	S?EY7V
ff:{x} thank	KMEO;g
ff:{x} the	aE8FWH
ff:{x} through	HV<H;Z
ff:{x} to	aZ4>2U
ff:{x} tot	FH5a:Z
ff:{x} u	V>@J>c
ff:{x} um	MXCLe8
ff:{x} und	HB*SW[
ff:{x} unterschrieben	aI>NMX
ff:{x} until	@LANZS
ff:{x} van	CKGH5m
ff:{x} was	PHALaC
ff:{x} we	]I9LHX
ff:{x} we'll	>J]KGL
ff:{x} weer	FL<XVL
ff:{x} whether	RHSM8V
ff:{x} wieder	?JF<aM
ff:{x} will	aEAI?M
ff:{x} with	jG7J?J
ff:{x} y	RMDN<a
ff:{x} you	RLgNJ:
ff:{x} your	?LDLEg
ff:{x} {x}	(TZH%l
ff:{x} ¤	}P4GL,
ff:{x} à	fV*CZ;
ff:{x} è	3eCJDJ
ff:¤ .	=aa(PH
ff:¤ a	e<6JCX
ff:¤ al	DGaD@I
ff:¤ am	dHEN[7
ff:¤ au	gNDIAL
ff:¤ en	>_AMGI
ff:¤ im	>NZQFH
ff:¤ iva	ACcH@G
ff:¤ jusqu'au	bNLNN?
ff:¤ le	a?XKLF
ff:¤ offen	^JbNN:
ff:¤ par	5FbaP5
ff:¤ réglé	>LeNI@
ff:¤ se	aE8LJM
ff:¤ sera	;FaG@J
ff:¤ ttc	;GjBI?
ff:¤ {x}	aS^IH6
ff:ª .	@UaICB
ff:ª rata	UW@HCI
ff:º {x}	VaDLB5
ff:à #	RH>?La
ff:à ce	HK<BIh
ff:à défaut	i?_X80
ff:à faire	0YMD=W
ff:à l'avance	a?PB[C
ff:à l'ordre	bKGKa9
ff:à la	U=a/5^
ff:à partir	ZU5D<L
ff:à payer	/WW>TU
ff:à présenter	HMaLFB
ff:à régler	ZA<IEU
ff:à tout	IF:YBb
ff:à très	7VSW7X
ff:à vous	BA(9Rp
ff:à ¤	KO?MMd
ff:è a	a9L_C?
ff:è di	?Jd79X
ff:è dovuto	5;5[:m
ff:è fissata	FX[NG>
ff:è in	M];K[?
ff:è stata	>IAI]Q
ff:échéance :	>^DMEO
ff:échéance {x}	aIDN?J
ff:último día	>DAKAh
ff:überweisen sie	mBECX1
first	OH"XA[
ka:after	H@pNB>
ka:already	:NFB@n
ka:amount	gB8:DV
ka:apply	E:^6YH
ka:before	IIm0GL
ka:bill	L<FZPT
ka:born	;EOJ9i
ka:by	DKAHDk
ka:cancel	T?OZ=P
ka:closed	Z96ABc
ka:confirm	_HOG>K
ka:contract	X:[a0E
ka:cut	r9..VF
ka:dated	O?aL.R
ka:day	T<WJ>U
ka:debit	JsOA<B
ka:deliver	]:R4BS
ka:discount	R>X?+X
ka:dunning	s@E3BA
ka:ends	:@TFUZ
ka:form	D9D=_X
ka:free	"9DEKu
ka:goeson	&OiWGH
ka:guarantee	F9U@-[
ka:instalment	KUbJ>D
ka:insurance	N@aQ1S
ka:itself	@XaKPC
ka:lateby	a@LP?M
ka:leave	Q.Du8I
ka:money	[NKF9Y
ka:month	CTmK2E
ka:must	L5f6PL
ka:new	FIfKDH
ka:not	K8aU@Y
ka:notice	]Ne3U6
ka:offer	KFS8RR
ka:owed	aSDF4T
ka:paid	B<@H:v
ka:pay	j6=<<[
ka:period	P8N[ML
ka:permit	9YOJ%b
ka:please	^<B@UL
ka:premium	;PBR0m
ka:price	@LU<=a
ka:received	52YA?n
ka:refund	6MMUHa
ka:renew	#CgkM:
ka:rent	E>QLI]
ka:starts	X7LYDN
ka:subscri	^JRc;=
ka:tell	6CaWHU
ka:thanks	L:AA1l
ka:trial	5Aa_U7
ka:unless	R?]YC@
ka:valid	;:N6,m
ka:visit	;=UCHa
ka:want	J=OaFO
ka:week	0ET9@l
ka:within	K89XPX
ka:year	KKRX@R
kaa:after lateby	UJ^9:N
kaa:after money	OCYIc?
kaa:after month	=M[J]G
kaa:after not	TMhc;)
kaa:after renew	EKaP=E
kaa:after we	UU+AcN
kaa:after year	CL<X>f
kaa:after you	BQY9@S
kaa:already if	K[8G=a
kaa:already month	;B^a3A
kaa:already not	:BXNPS
kaa:already you	3[GI6b
kaa:amount money	GKRF?a
kaa:amount owed	dLSNM:
kaa:amount you	O:DI@d
kaa:apply you	UIW>MK
kaa:before money	@B]@>W
kaa:before month	9Gb9<N
kaa:before new	[JFWT>
kaa:before not	@FaHHN
kaa:before tell	7KT<?^
kaa:before we	eHHJ;C
kaa:before year	AYFB6[
kaa:before you	LZGaMI
kaa:bill money	1Va<]Q
kaa:bill not	;NCIJh
kaa:bill you	D?"[eR
kaa:by day	=LNJGa
kaa:by from	?MZQ6[
kaa:by lateby	BMBACk
kaa:by money	iGAK9D
kaa:by new	_M5KAU
kaa:by owed	JnZF75
kaa:by pay	9KILDj
kaa:by we	?H=K<p
kaa:by year	ENYM>W
kaa:by you	R>SRTF
kaa:can by	0Y16Vl
kaa:can cancel	8J=aZP
kaa:can debit	^M[K@@
kaa:can pay	9N_MDN
kaa:can send	eMKJ:P
kaa:can we	5J1SfG
kaa:can you	:E]2Da
kaa:cancel before	>_TGLL
kaa:cancel can	GZ:UGR
kaa:cancel contract	DK<GLj
kaa:cancel day	@KqHM8
kaa:cancel lateby	EJh:I8
kaa:cancel month	GDK9H]
kaa:cancel not	@AT@_A
kaa:cancel we	eEW>L6
kaa:cancel you	a?'BFb
kaa:closed we	VA8DXM
kaa:contract cancel	]H:BJP
kaa:contract goeson	CJUa>H
kaa:contract if	KM=aKO
kaa:contract month	AGUK>a
kaa:contract renew	PL;cCB
kaa:cut we	eJKJI?
kaa:cut you	MIWG<T
kaa:day after	QY?HG]
kaa:day before	,FZ;4b
kaa:day from	?MAMDk
kaa:day pay	[@]FGC
kaa:day year	BKXaE:
kaa:day you	3:jCTB
kaa:debit money	[j:R86
kaa:debit not	5Dh5]6
kaa:debit you	[jNH84
kaa:discount you	XK5ICa
kaa:ends dated	7KFKEi
kaa:ends if	VM;E@^
kaa:ends not	?KAY]J
kaa:ends you	BRhU=?
kaa:from by	IL=NDh
kaa:from money	Q@*G;k
kaa:from we	DKdNG>
kaa:from you	kT[O@1
kaa:goeson before	SYd>>3
kaa:goeson by	I][IF@
kaa:goeson closed	?NEMBh
kaa:goeson money	@L][G@
kaa:goeson month	?UN;CZ
kaa:goeson not	GIjBBC
kaa:goeson you	G;Y]X=
kaa:if already	nB6FY2
kaa:if apply	=LHA[U
kaa:if money	G^:LFS
kaa:if not	NBXX:L
kaa:if paid	gM?KD:
kaa:if pay	>DG=YV
kaa:if renew	2>bQ:J
kaa:if tell	9A@@X_
kaa:if want	UJgH;?
kaa:if we	.DlQ3E
kaa:if you	T?a=V@
kaa:insurance by	7L@]J^
kaa:insurance cancel	rKB9H5
kaa:insurance ends	KMS?]N
kaa:insurance leave	]IZ<D>
kaa:insurance money	@N?N]a
kaa:insurance pay	>EJMNd
kaa:insurance premium	=NaMJW
kaa:insurance renew	5M;p7@
kaa:insurance you	HZXA<J
kaa:itself money	DJaa?=
kaa:itself year	EAaBAP
kaa:itself you	=c8GHU
kaa:lateby day	V8R_N@
kaa:lateby month	7@^>GX
kaa:lateby trial	CEeH?=
kaa:lateby year	QH@DSY
kaa:lateby you	_EGa4:
kaa:leave not	^M]JK<
kaa:leave you	W<POGO
kaa:money already	9ZW]><
kaa:money before	ZaKH?>
kaa:money by	hbVE[&
kaa:money closed	lGGIF5
kaa:money day	^K=NGH
kaa:money debit	aNJ@D?
kaa:money from	WdV?;8
kaa:money if	kLBKA9
kaa:money month	A<gZBG
kaa:money new	g=a^?+
kaa:money not	F<6YP[
kaa:money paid	"CHKI~
kaa:money pay	_FPK@F
kaa:money received	2JKOMn
kaa:money refund	7BaK@U
kaa:money subscri	=LZNKL
kaa:money tell	Z^QD?<
kaa:money we	E>^KCS
kaa:money week	0X2ER^
kaa:money year	VUaO/9
kaa:money you	amG905
kaa:month after	^Ta?<9
kaa:month before	-5l1DN
kaa:month by	UJY;AO
kaa:month ends	dI7NFC
kaa:month if	BMhBC;
kaa:month money	/GQa1T
kaa:month premium	?DGNNh
kaa:month price	@K^T=G
kaa:month we	ALDC>g
kaa:month you	=RhBG9
kaa:must by	EJ_K<L
kaa:must new	GNpMI0
kaa:must not	FLCF6h
kaa:must paid	cM7^D8
kaa:must tell	_G_?D:
kaa:must we	aDG<WE
kaa:must you	.JVE;a
kaa:new amount	@_CJEL
kaa:new bill	FMKFaG
kaa:new day	:MEMLa
kaa:new debit	>ZaIFD
kaa:new not	<K_FHI
kaa:new premium	8HJLLa
kaa:new starts	=L9JHk
kaa:new subscri	>KI[FV
kaa:new year	YCSa:>
kaa:new you	5Ga4[J
kaa:not after	9M>EBl
kaa:not already	KNaLEF
kaa:not apply	NB:C:e
kaa:not before	JFlB:<
kaa:not bill	;HOQ^M
kaa:not by	PK^UG@
kaa:not contract	LL;aEH
kaa:not day	dJYC98
kaa:not debit	0BcY5L
kaa:not dunning	LH7>?a
kaa:not ends	XMVIa9
kaa:not goeson	H@tG.>
kaa:not if	Q;fT/A
kaa:not insurance	?IwBD+
kaa:not itself	9KaFCV
kaa:not money	SDA]=N
kaa:not month	BHIPAa
kaa:not must	A79:b^
kaa:not new	OIaHS<
kaa:not notice	QM?ID_
kaa:not owed	IF;GTa
kaa:not paid	x>/B55
kaa:not pay	HL3QN]
kaa:not premium	sLEFI/
kaa:not received	1IaD:O
kaa:not refund	>aFa?E
kaa:not renew	,EgDl,
kaa:not send	>K5aRa
kaa:not tell	ZCcL1>
kaa:not visit	MKbD6I
kaa:not want	NEVZ?M
kaa:not we	jU>SDB
kaa:not you	@*Ea]P
kaa:notice month	HJg<E>
kaa:owed dated	XF9E5S
kaa:owed money	N>BJBZ
kaa:owed not	[LVJ8H
kaa:owed we	CKKLIa
kaa:owed year	DE6X?c
kaa:owed you	KC@K=g
kaa:paid before	TL;IFZ
kaa:paid by	YDWH5K
kaa:paid money	gHEKBB
kaa:paid thanks	@MLNNa
kaa:paid you	BLFKJc
kaa:pay amount	cLFG=D
kaa:pay before	aJYKB?
kaa:pay by	W@QG=R
kaa:pay debit	XR=IJP
kaa:pay from	ML>NHa
kaa:pay money	WCRQ6O
kaa:pay not	HHS>H[
kaa:pay received	FGLNMa
kaa:pay we	aK;V:M
kaa:pay within	9MAKIm
kaa:pay you	O@>GVW
kaa:period month	?LOJEZ
kaa:permit debit	C@ELJf
kaa:please pay	iNCKA:
kaa:please tell	0KMFWf
kaa:please we	IK>GDd
kaa:please you	LFaWR:
kaa:premium money	#=YHDp
kaa:premium not	[K?MJN
kaa:premium pay	:HELNd
kaa:premium we	=HIJKg
kaa:price money	&9dN8S
kaa:received thanks	;NNOOg
kaa:received you	?GVXaH
kaa:renew by	BLcKKB
kaa:renew if	MOjEN8
kaa:renew itself	BAOX>T
kaa:renew money	=LXdD;
kaa:renew month	@IcY?>
kaa:renew not	LNkGI8
kaa:renew we	>IacE5
kaa:renew year	BFFHBh
kaa:renew you	,YLZd4
kaa:rent by	aNCIJE
kaa:rent money	@Sf:[J
kaa:rent month	FL@b:M
kaa:send by	ODSKf:
kaa:send we	RFZA?R
kaa:send you	JD%^Ma
kaa:subscri cancel	kIF=H8
kaa:subscri money	O@]U>F
kaa:subscri year	cLCa-A
kaa:subscri you	3]8aIV
kaa:tell by	FFRJ;f
kaa:tell cancel	BLJh>;
kaa:tell day	GXeBJ=
kaa:tell month	:Ch/>E
kaa:tell not	SK;c9K
kaa:tell we	A@YaLD
kaa:tell you	I<LN8a
kaa:thanks you	ICJF@]
kaa:unless can	AOY:b;
kaa:unless cancel	VEZ6EN
kaa:unless goeson	WJQf7/
kaa:unless if	EJk=E3
kaa:unless renew	IJKa=E
kaa:unless we	SFVQS:
kaa:valid by	?GBKJf
kaa:visit money	TL?MG[
kaa:visit new	DLcM:H
kaa:visit premium	;MHDWb
kaa:visit you	7HBK8q
kaa:want leave	IMW]C?
kaa:want renew	@M7Ld?
kaa:want you	QHOJ[@
kaa:we after	9ZXKCK
kaa:we before	R@W60V
kaa:we by	0I^]8S
kaa:we can	aE>6YQ
kaa:we cancel	^J>K^2
kaa:we closed	VH<G1a
kaa:we day	]L@KGM
kaa:we debit	VS,O=a
kaa:we dunning	k?:CV:
kaa:we ends	ZK=I@T
kaa:we form	EK^E5_
kaa:we goeson	FJgBa2
kaa:we lateby	ZH<H<P
kaa:we leave	aIP]I4
kaa:we money	NoGa"7
kaa:we month	DZeM>6
kaa:we must	aF@=7R
kaa:we new	IXJ<IX
kaa:we not	D:UaXD
kaa:we offer	SN[JY:
kaa:we owed	P>HG?]
kaa:we pay	XCQ7aC
kaa:we premium	aJ5J<_
kaa:we renew	IL<UHd
kaa:we starts	N@mI@5
kaa:we subscri	cGXJA9
kaa:we thanks	@MJMJc
kaa:we want	MMUY>J
kaa:we week	JNiAG9
kaa:we within	GF=NWP
kaa:we year	CCfJ4K
kaa:week before	BKkM:;
kaa:week you	F=OMXS
kaa:within day	1GRJEc
kaa:within you	HH8cNG
kaa:year after	8DKOSV
kaa:year ends	AKaLHD
kaa:year guarantee	HK:MJc
kaa:year if	@JWTDL
kaa:year money	0>Yh6G
kaa:year not	R^P:?M
kaa:year premium	7I:g8R
kaa:year renew	FRB?<c
kaa:year subscri	YaD<9H
kaa:year unless	?HTQ?Q
kaa:year we	@JO=bN
kaa:year you	/=[WAQ
kaa:you after	[D<DA[
kaa:you already	ATJ72a
kaa:you amount	QV1F^N
kaa:you before	9S]DRN
kaa:you bill	HGShDE
kaa:you by	2BGXUY
kaa:you cancel	XPZC5H
kaa:you closed	>GeLJF
kaa:you contract	]@R[G;
kaa:you cut	lD6?Z5
kaa:you day	[=KB9Y
kaa:you debit	KqBHU8
kaa:you ends	>XPXUE
kaa:you form	DE^@]>
kaa:you free	8EYMIP
kaa:you from	dEI?3O
kaa:you goeson	+[W7ZO
kaa:you guarantee	_FUP=F
kaa:you if	*@dGXI
kaa:you instalment	4FYCUU
kaa:you insurance	e:=[9S
kaa:you lateby	M;Q;UP
kaa:you leave	CAWgB<
kaa:you money	:GXG5g
kaa:you month	#bSP>N
kaa:you must	IGqB;?
kaa:you new	AUBFGi
kaa:you not	BMiR2G
kaa:you notice	aLaJ[2
kaa:you owed	?ZE><c
kaa:you paid	?EBA^[
kaa:you pay	ZKY?;K
kaa:you permit	TZXB@C
kaa:you premium	4QXT;R
kaa:you price	><Y8JY
kaa:you received	c<F:TE
kaa:you refund	DD?H=j
kaa:you renew	T@aPW8
kaa:you subscri	aKHTW@
kaa:you tell	3QgS6K
kaa:you unless	<GjE:F
kaa:you we	=;^[?T
kaa:you week	NH]D<L
kaa:you within	KE=Z>^
kaa:you year	<aQa&J
kb:after	MK_E5P
kb:amount	h_A?2P
kb:apply	A3F9ac
kb:before	X;INZH
kb:bill	UZ,JCb
kb:born	<F8L?~
kb:by	T?TOYJ
kb:can	S:DWi>
kb:cancel	"+@~L.
kb:closed	;?F@=}
kb:confirm	085-ja
kb:contract	2>sM5S
kb:cut	D1>?.y
kb:dated	MIIEMa
kb:debit	L~>?8/
kb:deliver	=.<=Tm
kb:discount	AX23Ml
kb:dunning	UDF7H[
kb:ends	PIuC<;
kb:form	;CKGkK
kb:free	;KE3bV
kb:from	EPCHIg
kb:goeson	;TgR>@
kb:guarantee	15~0'0
kb:if	XQKaU7
kb:instalment	e]7C5R
kb:insurance	2Eu?3U
kb:itself	@l6UFQ
kb:lateby	Z>U^N;
kb:leave	=Ldz<2
kb:money	ha:G<M
kb:month	LTiP8;
kb:must	eCSaD4
kb:new	>eJ=VL
kb:not	P?IkEL
kb:notice	1>4~DW
kb:offer	"F"3:~
kb:owed	aT>?PF
kb:paid	V<LA6j
kb:pay	~X1=2Q
kb:period	J@ZJ?^
kb:permit	,9xBIE
kb:please	rBDCl"
kb:premium	q^(7-S
kb:price	JGC*Bn
kb:received	>@:LLt
kb:refund	"/R2N~
kb:renew	-TY{(A
kb:rent	W?r=>;
kb:send	&B2@ya
kb:starts	=?F?We
kb:subscri	>He^=D
kb:tell	+DFsZJ
kb:thanks	[?0P@X
kb:trial	+;X=Ia
kb:unless	>aA~-,
kb:valid	1@y=:H
kb:visit	B8@8ad
kb:want	N=^pG+
kb:we	UO?MJZ
kb:within	]1FDGR
kb:year	CIfSV;
kb:you	GJeFNP
kbb:after dated	=Z9MCa
kbb:after lateby	6H_C?P
kbb:after renew	Q]>YI>
kbb:after tell	QIU[8N
kbb:after we	1caZ:=
kbb:after year	<V?MJe
kbb:after you	AWT89W
kbb:already by	;AMW?V
kbb:already from	I^=LHL
kbb:already month	EdBBKK
kbb:already not	:=4E[b
kbb:already paid	3F7HFr
kbb:already you	SX*QJW
kbb:amount already	FMKNNa
kbb:amount before	WR[=4E
kbb:amount by	l:15+O
kbb:amount debit	RbHDC=
kbb:amount from	a=aMC@
kbb:amount if	OcLLL:
kbb:amount instalment	<DFLJg
kbb:amount lateby	NAN9;a
kbb:amount must	oD@<=:
kbb:amount not	l1-81I
kbb:amount owed	a]-A-H
kbb:amount pay	Z:pG93
kbb:amount please	cKNMK>
kbb:amount received	=?JLKb
kbb:amount we	VERG9T
kbb:amount you	9_G82c
kbb:apply before	UK>FPP
kbb:apply by	FDU;YL
kbb:apply form	aNOL=L
kbb:apply from	Z:4LEi
kbb:apply renew	9Me=NF
kbb:apply tell	VMY8^@
kbb:apply we	=KZ?OR
kbb:apply you	]A/VQZ
kbb:before amount	[_KNM9
kbb:before by	cIO?8J
kbb:before can	OL7>UT
kbb:before debit	=^ELHL
kbb:before ends	PBGV9X
kbb:before if	aGX9;O
kbb:before instalment	L5GLK[
kbb:before money	AW2dBP
kbb:before month	aB^HA?
kbb:before new	ZUI]:I
kbb:before not	;YY:?S
kbb:before owed	cKINI@
kbb:before we	VY3XDF
kbb:before year	VBW;Z=
kbb:before you	vFJGK0
kbb:bill amount	aTKMN@
kbb:bill by	PB2TUS
kbb:bill dated	ARMIFb
kbb:bill debit	LeBC>@
kbb:bill ends	J-/F<k
kbb:bill from	BJANKk
kbb:bill if	d]@C=0
kbb:bill money	hG4@AK
kbb:bill not	cC4FDL
kbb:bill owed	BC@I6k
kbb:bill pay	Fd@D=O
kbb:bill period	/CKEYa
kbb:bill we	]b>HS4
kbb:bill year	L77eaK
kbb:bill you	VX/YDN
kbb:born by	JN@]IM
kbb:born dated	ILFNKb
kbb:by after	IK2E_T
kbb:by already	N@QPKN
kbb:by amount	b0KGFH
kbb:by before	TK>Eg.
kbb:by contract	]O>NLU
kbb:by dated	jKfLG(
kbb:by day	DF4>Ri
kbb:by debit	<;BKHk
kbb:by discount	aOKNLG
kbb:by ends	?EOc0Q
kbb:by from	<HaK8S
kbb:by if	BK9TEb
kbb:by itself	P^9NDN
kbb:by owed	*fPH:L
kbb:by pay	[>2?1Z
kbb:by permit	=NbK;L
kbb:by please	3L@Jac
kbb:by renew	KO@aJK
kbb:by tell	UK:QSH
kbb:by we	>;D;Rg
kbb:by year	ZL]C@>
kbb:by you	ePH5W<
kbb:can after	9HXJ=V
kbb:can before	VGVYI:
kbb:can bill	@I@KId
kbb:can by	L>NNn2
kbb:can cancel	1FAYl"
kbb:can ends	6I9hRS
kbb:can from	J;RXNN
kbb:can lateby	;Ii@EB
kbb:can leave	bI<c(I
kbb:can money	9CWIUa
kbb:can not	EC:CKf
kbb:can paid	xK0KA+
kbb:can pay	|F0>=+
kbb:can please	5M?GaR
kbb:can send	,IX>c=
kbb:can tell	RJRC^>
kbb:can trial	EM7K@j
kbb:can visit	9NUK<e
kbb:can we	aCXE<R
kbb:can you	p:VPF*
kbb:cancel before	*B8o*L
kbb:cancel by	"?"~]0
kbb:cancel can	:@KlK+
kbb:cancel contract	LHl8><
kbb:cancel day	?MIUIZ
kbb:cancel ends	8?/Pj?
kbb:cancel free	@K;7s*
kbb:cancel from	JKVaI;
kbb:cancel if	eK4OAD
kbb:cancel lateby	KG5m:3
kbb:cancel money	;MNLGf
kbb:cancel month	FWa8BO
kbb:cancel must	:L5m5F
kbb:cancel not	+<3Ss@
kbb:cancel renew	JNdCE>
kbb:cancel tell	?ILv+5
kbb:cancel we	YMV].;
kbb:cancel you	g8Gc4A
kbb:closed after	XKgLH4
kbb:closed already	KM?LHh
kbb:closed amount	2IJMKt
kbb:closed by	QB?2Ra
kbb:closed day	OA6ESU
kbb:closed from	PG*FX[
kbb:closed we	;:aJ6N
kbb:confirm by	8M5EeT
kbb:confirm money	<MMOLe
kbb:confirm we	HLBIGh
kbb:confirm you	M=@?^O
kbb:contract by	#DHaUT
kbb:contract can	:JJV=[
kbb:contract cancel	PES9?U
kbb:contract closed	CKjFA:
kbb:contract ends	=@Y>>W
kbb:contract form	TBFC:[
kbb:contract goeson	GEJ9F_
kbb:contract if	c=k8?8
kbb:contract lateby	>NaIFK
kbb:contract money	>KAdR?
kbb:contract month	9AcNDJ
kbb:contract not	<JMXBV
kbb:contract pay	dJ>;CJ
kbb:contract period	KNiLM9
kbb:contract renew	=JLPCZ
kbb:contract rent	9FgT=G
kbb:contract starts	IA,B?z
kbb:contract we	6MN[YS
kbb:contract year	HI~DC"
kbb:contract you	J?wD93
kbb:cut by	UGO>8W
kbb:cut we	5D@FDq
kbb:cut you	a:)@;c
kbb:dated amount	:WFF>g
kbb:dated apply	ANHNLc
kbb:dated bill	+aAKHX
kbb:dated born	JIDMKl
kbb:dated by	aMUF<B
kbb:dated cancel	@K;@?n
kbb:dated cut	:G[MLQ
kbb:dated debit	NYAF@J
kbb:dated ends	<OoB;=
kbb:dated insurance	ILCLKb
kbb:dated lateby	a3S^8:
kbb:dated new	/?kI@H
kbb:dated notice	GMBKJg
kbb:dated owed	b93COC
kbb:dated pay	LV@H@T
kbb:dated premium	WGCK;R
kbb:dated received	BHJMGf
kbb:dated refund	<JALgC
kbb:dated send	GMEOHe
kbb:dated starts	HK=MJi
kbb:dated tell	9GUNEU
kbb:dated trial	KNGNJa
kbb:dated visit	@IAL_I
kbb:dated we	^J:MGJ
kbb:dated you	8_XXBC
kbb:day after	M_WHA>
kbb:day before	V_OK.N
kbb:day by	YAYOL>
kbb:day cancel	AJ=i:;
kbb:day ends	&?]C?S
kbb:day from	9H2GV_
kbb:day if	=BOB<a
kbb:day not	2G5ha9
kbb:day pay	g<>9<B
kbb:day we	,DN9aV
kbb:day you	6?K[bF
kbb:debit amount	T^GJK=
kbb:debit before	I_6A0[
kbb:debit by	L*NHRV
kbb:debit dated	XZaKE8
kbb:debit ends	UAj@<<
kbb:debit from	3YQICX
kbb:debit if	>ZAY7X
kbb:debit insurance	JKALKe
kbb:debit lateby	^V;B;M
kbb:debit leave	68mF@=
kbb:debit money	Xg,a=-
kbb:debit must	EEaE>M
kbb:debit new	9s5HB3
kbb:debit not	44L;a^
kbb:debit paid	aLSNL=
kbb:debit pay	a^6>3G
kbb:debit period	EI;KLg
kbb:debit please	gMMKK>
kbb:debit valid	BBdD@C
kbb:debit we	DfYY7C
kbb:debit year	cT=a?:
kbb:debit you	DkK7V<
kbb:deliver by	7DI?Gh
kbb:deliver owed	;FJMAi
kbb:deliver you	]E/WUG
kbb:discount by	>FBFDf
kbb:discount money	BETJ=a
kbb:discount you	-i?GUO
kbb:dunning by	YCU6MI
kbb:dunning money	aDBNID
kbb:dunning tell	2KWIWT
kbb:ends amount	o9=IE7
kbb:ends by	-HSPVW
kbb:ends contract	5;[c>;
kbb:ends dated	"?nB<D
kbb:ends day	MD^[>?
kbb:ends from	5DWKBV
kbb:ends if	ODUY7L
kbb:ends instalment	2f6GFG
kbb:ends insurance	KMoMM1
kbb:ends lateby	^MdML6
kbb:ends money	M:ENG^
kbb:ends not	W87>>h
kbb:ends paid	BMKONa
kbb:ends pay	am:MI,
kbb:ends period	cCFAE@
kbb:ends tell	FKCbV7
kbb:ends we	8>P^5a
kbb:ends year	7TSW?L
kbb:form before	/FT8ZO
kbb:form by	6?(XgM
kbb:form dated	EJ?LDe
kbb:form ends	aI@KHT
kbb:form from	7EWDNa
kbb:form if	B[iEH4
kbb:form money	xVNE%*
kbb:form month	FFiHC;
kbb:form must	9M;eT5
kbb:form not	NKF;ZW
kbb:form owed	ZKFKb3
kbb:form pay	0C=Mal
kbb:form permit	<LJH3b
kbb:form send	0_b>RC
kbb:form we	SH^X1J
kbb:form you	"9t.g,
kbb:free by	E;7PlF
kbb:free cancel	=C.+dU
kbb:free deliver	JN;NFf
kbb:free if	:L;DPa
kbb:free month	hO@E?B
kbb:free you	TQh?+9
kbb:from already	2=TP]J
kbb:from bill	T_MNO@
kbb:from ends	;J_IJK
kbb:from lateby	9K^MY:
kbb:from money	"dMH:a
kbb:from month	dL]MF5
kbb:from not	8cLaZ2
kbb:from we	Z;Z4PF
kbb:from you	m^=PT-
kbb:goeson by	H5^8,X
kbb:goeson closed	CNHNJe
kbb:goeson ends	@@NFAZ
kbb:goeson from	6?lFT7
kbb:goeson money	Wl9HH2
kbb:goeson month	3aUQ<E
kbb:goeson not	HYa<<H
kbb:goeson tell	@M?b=M
kbb:goeson we	UJOdA:
kbb:goeson year	RFX?]A
kbb:goeson you	B5Ye^*
kbb:guarantee by	)=l-)K
kbb:guarantee goeson	KGgLK7
kbb:guarantee year	<HPIAX
kbb:guarantee you	>LkPP6
kbb:if already	XV0L6Y
kbb:if amount	qI=GA1
kbb:if before	W>2>IY
kbb:if by	[9%WQO
kbb:if can	fAVEX2
kbb:if cut	DMDKHf
kbb:if debit	Mh9?8:
kbb:if discount	=k=MI<
kbb:if ends	6IaH_=
kbb:if form	4=eS>G
kbb:if from	<bLG=K
kbb:if lateby	BQb:<E
kbb:if leave	EJL[>Y
kbb:if money	t_16/1
kbb:if not	L;WiR4
kbb:if owed	^?,Y4T
kbb:if paid	fE9F<E
kbb:if pay	J/E:cV
kbb:if received	gI?XW2
kbb:if renew	/XDO,b
kbb:if send	6GD];d
kbb:if starts	>9]H<N
kbb:if tell	8B;UaL
kbb:if visit	9J;M^S
kbb:if want	DNrFK+
kbb:if we	k>VOH5
kbb:if year	3CXb5H
kbb:if you	4UFaaG
kbb:instalment bill	@cDNM?
kbb:instalment by	SaY>O;
kbb:instalment ends	bQ?I?G
kbb:instalment if	]V9D?K
kbb:instalment lateby	6[LHF]
kbb:instalment money	|48JG>
kbb:instalment new	aIEOJE
kbb:instalment not	M=HD;b
kbb:instalment owed	BQ=G6a
kbb:instalment premium	BLNONa
kbb:instalment received	;LJNLh
kbb:instalment year	7NFOOe
kbb:instalment you	RLdD@@
kbb:insurance by	HVh8V8
kbb:insurance cancel	[FcT<3
kbb:insurance dated	6F?IDm
kbb:insurance ends	>AtC<9
kbb:insurance from	K?^E;K
kbb:insurance goeson	8eXMM>
kbb:insurance if	i:6K;[
kbb:insurance leave	2AY9;V
kbb:insurance money	L=][HD
kbb:insurance must	4L<>9o
kbb:insurance not	aDR;[@
kbb:insurance paid	XJ7GAU
kbb:insurance pay	DFDLGa
kbb:insurance period	BFgDF@
kbb:insurance permit	IM:OMg
kbb:insurance renew	>4;U9n
kbb:insurance starts	?H8F<o
kbb:insurance tell	;IbK:H
kbb:insurance year	kRR@;9
kbb:insurance you	ACgK/B
kbb:itself by	aLZHC>
kbb:itself from	3_FGYQ
kbb:itself lateby	>K><l6
kbb:itself renew	)PCc;T
kbb:itself we	=Y>ABT
kbb:itself you	<=<VAi
kbb:lateby bill	?QY@BS
kbb:lateby by	aQYA;A
kbb:lateby cancel	3A/q98
kbb:lateby dated	i@UEg"
kbb:lateby day	L0^^W:
kbb:lateby debit	8L=?V[
kbb:lateby from	=L@H?l
kbb:lateby instalment	BW>JC]
kbb:lateby money	WhVHJ'
kbb:lateby month	)aZP6R
kbb:lateby owed	1g4:9Z
kbb:lateby pay	]*+:=X
kbb:lateby premium	[_:LF=
kbb:lateby received	EMDKDc
kbb:lateby send	]H=a>L
kbb:lateby visit	:D]@GO
kbb:lateby we	3XG6aO
kbb:lateby week	NFNXV@
kbb:lateby year	]FPAS@
kbb:lateby you	EI[X(L
kbb:leave after	<FRCDW
kbb:leave can	UI5bW4
kbb:leave closed	@MmJK4
kbb:leave ends	TK[QY0
kbb:leave from	QC9F[a
kbb:leave starts	=IZKDP
kbb:leave tell	:KCu*;
kbb:leave we	F9+aPY
kbb:leave you	eh7Y,6
kbb:money after	RcDNM:
kbb:money already	Kh:IC=
kbb:money amount	DJILHa
kbb:money before	ZT@;1N
kbb:money bill	jP@ML5
kbb:money by	hCKA9K
kbb:money can	oBN<Y*
kbb:money closed	YOMO_<
kbb:money dated	_F<MLT
kbb:money debit	+c>G4Z
kbb:money deliver	gFFKI<
kbb:money dunning	RLHN?[
kbb:money ends	h^LGB*
kbb:money form	KC?L9c
kbb:money from	]O%N?K
kbb:money if	M^)aOB
kbb:money instalment	OcOEF=
kbb:money itself	6gHMHG
kbb:money lateby	c@733N
kbb:money month	DeNA=L
kbb:money must	zD;M,1
kbb:money new	B9=bEW
kbb:money not	q:('1J
kbb:money owed	b:=JRK
kbb:money paid	3HYIGf
kbb:money pay	9Q?FLl
kbb:money please	fHAE5I
kbb:money price	GBCM?b
kbb:money received	L99D=d
kbb:money refund	T@_Gd3
kbb:money send	PCTG/[
kbb:money starts	h6FOL;
kbb:money subscri	dZ>LK6
kbb:money tell	J^8C?X
kbb:money unless	FLDfD9
kbb:money want	e@DJ?E
kbb:money we	_ML>@I
kbb:money week	_W7XH?
kbb:money within	BLBMCc
kbb:money year	CbUA;L
kbb:money you	TO0O&a
kbb:month before	.LhVG,
kbb:month by	L@_R4H
kbb:month debit	Ka;CGL
kbb:month ends	R3a>:H
kbb:month free	CLFMBa
kbb:month from	AT?@3g
kbb:month if	V9PQVB
kbb:month instalment	CIKMNa
kbb:month lateby	P5d=a;
kbb:month leave	[:nIJ/
kbb:month money	JP/FF]
kbb:month new	OUDH:R
kbb:month not	2V[Ea>
kbb:month notice	9GPW[H
kbb:month owed	4<?Lad
kbb:month pay	=H>I>h
kbb:month premium	XP:JGT
kbb:month rent	a_@MH0
kbb:month starts	XXOC=I
kbb:month tell	]]1V=I
kbb:month we	_^b63/
kbb:month you	KQVbE=
kbb:must apply	8MXHZL
kbb:must before	f?Y,:A
kbb:must by	H;RaY9
kbb:must cancel	<NVNWJ
kbb:must dunning	OL<FcE
kbb:must ends	.ECU8j
kbb:must form	.L[aR2
kbb:must from	HLPX3S
kbb:must lateby	YX6LX9
kbb:must money	~C=>=%
kbb:must month	?M6d=T
kbb:must not	'dG,Qk
kbb:must paid	lJ9KD;
kbb:must pay	_@9</Q
kbb:must please	KMeE2J
kbb:must received	aF7FY?
kbb:must refund	rJ3E38
kbb:must send	XK6@LT
kbb:must tell	2GE]NQ
kbb:must we	U<KdJD
kbb:must you	Q9VITJ
kbb:new amount	/[BJFa
kbb:new apply	<G?KEi
kbb:new before	D?QRQO
kbb:new bill	V_X@2@
kbb:new by	@4^/QP
kbb:new can	1Cc=2]
kbb:new closed	GI>M>i
kbb:new day	ZV2E4R
kbb:new debit	?u/:R3
kbb:new deliver	8HOI5k
kbb:new ends	GGS:.V
kbb:new from	G?:J>v
kbb:new if	HTY>,[
kbb:new instalment	jZ%D;<
kbb:new lateby	R6a1Q@
kbb:new money	Md1^5@
kbb:new month	a>TJBB
kbb:new must	>Ec<O@
kbb:new owed	-QY<]G
kbb:new pay	a;+AKR
kbb:new period	dD>L?D
kbb:new permit	:;bET;
kbb:new premium	RlBKI0
kbb:new price	B[JC3V
kbb:new rent	KYBC6Y
kbb:new starts	<CbH8M
kbb:new subscri	7iDY??
kbb:new trial	8?iBP2
kbb:new visit	/3XCaN
kbb:new we	=R6E6m
kbb:new year	3M<eRM
kbb:new you	@^NYIE
kbb:not after	O@aP/H
kbb:not already	YI2^UG
kbb:not amount	cLFIF?
kbb:not apply	7V=MPc
kbb:not before	N<LUIO
kbb:not bill	RZ7WCL
kbb:not by	a:H[L:
kbb:not can	FE;HX]
kbb:not cancel	;;lL+K
kbb:not closed	6FfF:G
kbb:not contract	@ESUBT
kbb:not cut	b?K<>M
kbb:not dated	]HKG@I
kbb:not day	4GF?Gj
kbb:not deliver	SNFa@N
kbb:not dunning	aM;KFW
kbb:not ends	OAf@RB
kbb:not form	9]H[]5
kbb:not from	FUI6C^
kbb:not goeson	OPRnG*
kbb:not if	B9IV_T
kbb:not insurance	jITFA4
kbb:not lateby	U@:d<G
kbb:not money	<i7M7Y
kbb:not month	@CPVXI
kbb:not must	":<JUu
kbb:not new	3De]1D
kbb:not owed	TOL@PL
kbb:not paid	~=W-.*
kbb:not pay	ZEM86Q
kbb:not please	EM?Z@Z
kbb:not premium	PI<CA^
kbb:not price	ZI8E]E
kbb:not renew	+F^e-@
kbb:not send	>J;@Va
kbb:not subscri	eS;^E:
kbb:not tell	"@Oai.
kbb:not valid	;JaGAL
kbb:not visit	2J:FIm
kbb:not want	"U"~"Z
kbb:not we	aWNMY.
kbb:not week	;aUGWF
kbb:not year	7:5=ad
kbb:not you	/WPid:
kbb:notice by	<J7u12
kbb:notice dated	CKBAHl
kbb:notice must	*MKaf0
kbb:notice pay	GHGCJa
kbb:notice rent	4NYHKa
kbb:notice tell	8LRVBf
kbb:notice you	KFY76S
kbb:offer by	3C57Vf
kbb:offer ends	:=9E<m
kbb:offer valid	@G"@={
kbb:offer you	EMHL;^
kbb:owed after	OHCF@Z
kbb:owed amount	][3@;1
kbb:owed before	DB_D,X
kbb:owed by	dOUCF<
kbb:owed dated	hJ5FHB
kbb:owed day	b<bKB1
kbb:owed debit	YJaNH9
kbb:owed ends	GbTE9G
kbb:owed from	Z>AH7T
kbb:owed if	UEJD7Z
kbb:owed instalment	X_>KC?
kbb:owed lateby	==@KDj
kbb:owed leave	:NJED_
kbb:owed money	[F;ALS
kbb:owed new	[hEOK/
kbb:owed not	CFW?C]
kbb:owed paid	<NIONf
kbb:owed pay	gOCHA?
kbb:owed received	@>DNKk
kbb:owed refund	:FHL>j
kbb:owed renew	?=a@>H
kbb:owed we	VgKTX4
kbb:owed you	NR5ATV
kbb:paid after	XJ:GGS
kbb:paid before	qF7@59
kbb:paid by	bKO@5L
kbb:paid dated	[HWNK@
kbb:paid debit	5O>JE_
kbb:paid ends	4K7NJs
kbb:paid lateby	NK<DZN
kbb:paid money	@?;MEh
kbb:paid not	fHPHH;
kbb:paid owed	5CIMGl
kbb:paid pay	8FKNLk
kbb:paid thanks	?NKONa
kbb:paid we	EFAJ:f
kbb:paid within	xMBMC(
kbb:paid you	BYK=4a
kbb:pay after	@E[NJX
kbb:pay already	g^EHC+
kbb:pay amount	bH@@:K
kbb:pay before	i?0:'R
kbb:pay bill	bGHF=H
kbb:pay by	rS;>1D
kbb:pay can	_LW?G;
kbb:pay dated	A:<HEe
kbb:pay day	s=@I@2
kbb:pay debit	4s>ID8
kbb:pay ends	D-NG?c
kbb:pay form	uFSHU&
kbb:pay from	JZ8KBX
kbb:pay goeson	k_OFI)
kbb:pay if	oNY871
kbb:pay instalment	~>JMK"
kbb:pay insurance	(9dLRT
kbb:pay lateby	];+@LQ
kbb:pay leave	IXcLH<
kbb:pay month	A@FLLc
kbb:pay must	f:5,)L
kbb:pay new	<OHD]X
kbb:pay not	a>),+[
kbb:pay owed	VS7F2R
kbb:pay period	CK<KKl
kbb:pay please	pL@<3B
kbb:pay received	?>JIHj
kbb:pay refund	ANNOMa
kbb:pay rent	cK;GBI
kbb:pay starts	If8LR@
kbb:pay subscri	aG1^8?
kbb:pay tell	dI?5VH
kbb:pay we	q3/3'H
kbb:pay year	M?=A<d
kbb:pay you	Rc"85d
kbb:period already	aG/KGK
kbb:period bill	@J7LFr
kbb:period by	X?TK7N
kbb:period if	UR]T6;
kbb:period insurance	:BiGD@
kbb:period money	F<>DIb
kbb:period month	<F[H_C
kbb:period owed	U=HLFS
kbb:period pay	L=CJL[
kbb:period starts	<C9B>w
kbb:period we	EKKM?c
kbb:permit by	ACa>^=
kbb:permit cancel	INaJKC
kbb:permit dated	DL9KAk
kbb:permit ends	3BTQ/X
kbb:permit from	@HYJYD
kbb:permit insurance	FKaKGC
kbb:permit must	6JlA4F
kbb:permit not	JKb<Y9
kbb:permit owed	5EnG,P
kbb:permit period	@KTKKX
kbb:permit premium	aG5GEJ
kbb:permit valid	GInIA7
kbb:permit year	;JXY>K
kbb:permit you	@Co??:
kbb:please amount	gKHKA;
kbb:please bill	AV<B;g
kbb:please by	W@FUb"
kbb:please form	@I=?k@
kbb:please lateby	dLWB9:
kbb:please money	rF>I85
kbb:please not	3C^XHX
kbb:please pay	~GFH8(
kbb:please send	dG/Qd(
kbb:please tell	3TE/]a
kbb:please visit	DKYH7]
kbb:please we	]DJVI>
kbb:please within	eKA@9G
kbb:please you	N8C(u:
kbb:premium before	TH=A>a
kbb:premium by	a<82AX
kbb:premium debit	>a@HDG
kbb:premium ends	;[:NK[
kbb:premium from	J;>B@l
kbb:premium if	3hDJBG
kbb:premium insurance	BZ?LIZ
kbb:premium lateby	dJ;C@G
kbb:premium money	SW)CDX
kbb:premium month	aJDLKB
kbb:premium must	jI=F7?
kbb:premium new	ab5[7>
kbb:premium not	eH99;J
kbb:premium owed	O5CD/a
kbb:premium paid	iA7IAF
kbb:premium pay	MW>GEU
kbb:premium period	XWOD?I
kbb:premium received	aK9JHH
kbb:premium tell	BLNONa
kbb:premium we	Fa@G>U
kbb:premium year	UXN?@G
kbb:premium you	WTKH@J
kbb:price apply	JEBNIc
kbb:price by	>6K6Pa
kbb:price from	ED<]DX
kbb:price guarantee	?GW>>R
kbb:price if	a=-7QT
kbb:price money	;[S;0[
kbb:price new	=GFLBg
kbb:price owed	h;<M8D
kbb:price paid	eOKNC=
kbb:price you	K?H?:b
kbb:received after	RB;IEU
kbb:received before	IH.a4a
kbb:received by	^@>RV@
kbb:received ends	6[JLIV
kbb:received from	.]^Ha@
kbb:received money	<@DECl
kbb:received not	ZG<K2U
kbb:received owed	AL<LFj
kbb:received paid	>NBNKh
kbb:received pay	bMMKJ@
kbb:received premium	*DLKJu
kbb:received thanks	gJJMJ<
kbb:received we	WJ3^]4
kbb:received you	K69O<k
kbb:refund amount	R?EI@V
kbb:refund bill	8OQME^
kbb:refund by	VH6?ST
kbb:refund debit	WF4LIW
kbb:refund money	:3TCBe
kbb:refund received	:BbEJH
kbb:refund you	":IB;}
kbb:renew before	1IbBFM
kbb:renew by	:EQ^=R
kbb:renew contract	BIMLEa
kbb:renew dated	6Va5BA
kbb:renew from	WB?a8O
kbb:renew if	^_R=G=
kbb:renew itself	1NIV4a
kbb:renew money	LIHeG;
kbb:renew month	Q?Ih<B
kbb:renew not	9D@e=V
kbb:renew please	QN>[PJ
kbb:renew tell	FJ;k5U
kbb:renew unless	BIRaE5
kbb:renew we	W@@_Z9
kbb:renew year	7h7p;4
kbb:renew you	<KYiM6
kbb:rent before	LDb=<G
kbb:rent by	?@a.UH
kbb:rent cancel	GKiHI:
kbb:rent ends	H5YD:Q
kbb:rent free	=H[MJS
kbb:rent goeson	GMoJJ1
kbb:rent if	[NKa7B
kbb:rent lateby	iLX@G2
kbb:rent leave	UIaBBC
kbb:rent money	]Z@H?B
kbb:rent month	5B^@ZF
kbb:rent must	JM=AAb
kbb:rent not	[E=a7F
kbb:rent owed	d<3IMF
kbb:rent pay	g>8J;E
kbb:rent period	^KYLL>
kbb:rent received	WL@JA]
kbb:rent starts	IGED>e
kbb:rent we	4Z3KAn
kbb:rent year	.YkHE@
kbb:rent you	a;nW1/
kbb:send before	9BJNaP
kbb:send by	DA2EqC
kbb:send debit	6a;IJV
kbb:send ends	IIAKDb
kbb:send form	7CaJZB
kbb:send money	IO:C"e
kbb:send owed	.=?K[e
kbb:send pay	PAHD5]
kbb:send we	W?WOa+
kbb:send year	RM:GIa
kbb:send you	=L)9jW
kbb:starts amount	?JNOOb
kbb:starts by	LBeE2G
kbb:starts dated	AHIKAc
kbb:starts ends	6CpEA6
kbb:starts from	8HfF=A
kbb:starts month	VWQK=L
kbb:starts you	2DPT9^
kbb:subscri before	3GA>Sa
kbb:subscri cancel	5=[[9P
kbb:subscri dated	>J7FIm
kbb:subscri ends	Z?^F@A
kbb:subscri goeson	[BXP@B
kbb:subscri if	J>BSAa
kbb:subscri lateby	.DDm:Q
kbb:subscri leave	4>K>QY
kbb:subscri money	dhTWA&
kbb:subscri month	K:^YAA
kbb:subscri not	]=Ci+@
kbb:subscri owed	J_II>N
kbb:subscri paid	aDiGK/
kbb:subscri renew	(WCVPZ
kbb:subscri valid	EMaLID
kbb:subscri want	RK7aAP
kbb:subscri we	RH7=K[
kbb:subscri year	8=XKYL
kbb:subscri you	P9XOYA
kbb:tell already	AAMJ9d
kbb:tell amount	?IRAJ]
kbb:tell before	@<@ZSP
kbb:tell by	%@Jd]D
kbb:tell can	aN=?a9
kbb:tell cancel	DKNYS<
kbb:tell contract	;K;G>q
kbb:tell dated	=>7F?u
kbb:tell ends	ea<A9@
kbb:tell from	K=FXd;
kbb:tell if	@=8X1k
kbb:tell insurance	JOeGN?
kbb:tell lateby	*CVaKB
kbb:tell must	*H+yO9
kbb:tell not	&CFmER
kbb:tell notice	<N:h9F
kbb:tell pay	jDHZC5
kbb:tell permit	>I0XEm
kbb:tell send	WEY>3S
kbb:tell we	,HFkf*
kbb:tell you	F9OKTV
kbb:thanks money	bMOOO>
kbb:thanks you	^@3DNQ
kbb:trial by	;HaSJB
kbb:trial from	KN:LBg
kbb:trial owed	ADYIa1
kbb:trial premium	CFkKI4
kbb:unless cancel	HVEbD<
kbb:unless we	MU7_RC
kbb:unless you	PF8g>?
kbb:valid already	DIfLK>
kbb:valid by	9Cd;=O
kbb:valid from	PB_D>J
kbb:valid month	GKeNB?
kbb:valid you	KEjH>;
kbb:visit before	NI[:?N
kbb:visit by	YBD9VL
kbb:visit from	FKNL>c
kbb:visit if	OH?D]I
kbb:visit lateby	>MLB^H
kbb:visit pay	sJFFD.
kbb:visit premium	cHAHBI
kbb:visit we	5JZHFe
kbb:visit you	RQ+>K^
kbb:want by	S?BFi6
kbb:want goeson	7DaQ5L
kbb:want if	QJ<Wh.
kbb:want leave	.TBpD=
kbb:want money	eFFG<F
kbb:want must	7Mi?O<
kbb:want not	*X@r.Q
kbb:want pay	qL?F?3
kbb:want renew	MMLi6F
kbb:want tell	/GU_ME
kbb:want we	aCK^-K
kbb:want you	M>d^J#
kbb:we after	d?CA0S
kbb:we already	TZ8G9S
kbb:we amount	Ua.65U
kbb:we apply	MJ=IFa
kbb:we before	V?-QbG
kbb:we bill	OU>IAU
kbb:we by	LG<UUP
kbb:we cancel	n2Y,7E
kbb:we closed	KI6HVZ
kbb:we confirm	TFWH;O
kbb:we contract	5@fB9K
kbb:we cut	K@4JCe
kbb:we day	TXVW7A
kbb:we debit	^hHKD&
kbb:we deliver	DKDaaE
kbb:we ends	h3E9/R
kbb:we form	)DVFbL
kbb:we free	CKaL=J
kbb:we from	Rc)?1V
kbb:we goeson	1b]S[5
kbb:we if	TfF99L
kbb:we instalment	VRaLF:
kbb:we insurance	7K5Jaa
kbb:we leave	Z2=,3e
kbb:we money	V[ED7H
kbb:we month	C:Y8,c
kbb:we must	eK@mM%
kbb:we new	hC>P?J
kbb:we not	8-aMTW
kbb:we notice	9M[b<K
kbb:we offer	MNCOJb
kbb:we pay	"-@?B~
kbb:we permit	?KGJT[
kbb:we please	n?FRQ#
kbb:we price	FF<JZT
kbb:we refund	/:aCB_
kbb:we renew	P@Gm6C
kbb:we rent	/GQBYU
kbb:we send	(?E/Vr
kbb:we starts	J>2HaV
kbb:we subscri	.BUW[H
kbb:we tell	(ES_C^
kbb:we valid	<YL>^L
kbb:we visit	j@NDH@
kbb:we want	UJMC8S
kbb:we week	XH>J>X
kbb:we within	iLEI>D
kbb:we year	W>[B0L
kbb:week already	GK?NCk
kbb:week before	^Ih938
kbb:week by	SG1AP^
kbb:week from	IJDMDi
kbb:week money	?MF]ZD
kbb:week paid	5AFLJo
kbb:week starts	8ESGST
kbb:week you	ga:E8;
kbb:within by	LG>F[N
kbb:within day	IGZE?N
kbb:within we	eLANKC
kbb:within week	ZL@G6R
kbb:within you	U=[BNL
kbb:year before	9:'QdV
kbb:year by	Q7[?TE
kbb:year debit	QbCLF@
kbb:year ends	G>hC?E
kbb:year from	G:XBUP
kbb:year goeson	GVkIK1
kbb:year guarantee	<EqEU0
kbb:year if	.6Oj/^
kbb:year instalment	aJ>KGS
kbb:year insurance	AR>IDe
kbb:year lateby	:MdH]:
kbb:year leave	>DSV4T
kbb:year money	kfFP1%
kbb:year new	SEUIc0
kbb:year not	9K[c?=
kbb:year owed	dAWGU1
kbb:year paid	IMdMKA
kbb:year premium	XQ:GCS
kbb:year price	Z^[IF7
kbb:year rent	6^=F>[
kbb:year subscri	ZWTPd,
kbb:year tell	FH.MYa
kbb:year unless	JL9cHB
kbb:year we	TZ#1WR
kbb:year you	8W^c?@
kbb:you after	HEf@6M
kbb:you already	EU5LZV
kbb:you amount	aQg:78
kbb:you apply	3AP?aQ
kbb:you before	QCI;bF
kbb:you bill	nJ;MO:
kbb:you born	JMZK=O
kbb:you by	J=VRXJ
kbb:you can	@>=fZP
kbb:you cancel	:>=w>F
kbb:you closed	LAJQ/a
kbb:you confirm	<DMHI^
kbb:you contract	S;cT+F
kbb:you cut	H8O@NY
kbb:you dated	U5]SBF
kbb:you day	BWI5YS
kbb:you debit	FcWP<F
kbb:you deliver	4=[7RQ
kbb:you discount	IAdG7P
kbb:you dunning	_EPHY@
kbb:you ends	W>m?G3
kbb:you form	<^aAGK
kbb:you free	UMl4<8
kbb:you from	^Z6@<Z
kbb:you goeson	@Hh:BC
kbb:you guarantee	16T::a
kbb:you if	DNI=5e
kbb:you instalment	WSXA7G
kbb:you insurance	Q;dF,M
kbb:you itself	.XDQaO
kbb:you leave	EGiR;@
kbb:you money	@S6=Bp
kbb:you month	@B^KQN
kbb:you must	Q[RIa1
kbb:you new	If(@h@
kbb:you not	&UVaOK
kbb:you notice	0I@nU;
kbb:you offer	>Z3E>a
kbb:you owed	PBJ@E_
kbb:you paid	(TIG.v
kbb:you pay	lNL?2D
kbb:you period	:;oZH;
kbb:you permit	5ElIW?
kbb:you please	M>KW]<
kbb:you premium	jjDH)8
kbb:you price	_=a8-G
kbb:you received	<WXKYK
kbb:you refund	2;I8+x
kbb:you renew	IKK^>R
kbb:you rent	f-]>5F
kbb:you send	=C%Kad
kbb:you starts	-I#@ac
kbb:you subscri	XE^L@A
kbb:you tell	JLG]^=
kbb:you trial	S9hO2:
kbb:you valid	<GfOS:
kbb:you visit	WJ17YS
kbb:you want	M<caS"
kbb:you we	5DfLYE
kbb:you week	c:S=KC
kbb:you within	<FTC4h
kbb:you year	OHhJP7
kf:after	aDaj8,
kf:amount	GE@HBm
kf:apply	6F]LPS
kf:before	GNf>LK
kf:bill	SM6HH]
kf:born	F4NC;b
kf:can	XHU>b=
kf:cancel	-UQ@rG
kf:closed	RA1KCk
kf:confirm	8EOW%g
kf:contract	MY:O2c
kf:cut	k:<90a
kf:dated	T=LVKQ
kf:day	;EYHUS
kf:debit	3~QRB6
kf:deliver	ISC3SZ
kf:discount	Gc@=VP
kf:dunning	~E<.-D
kf:ends	HEDISc
kf:free	L0JElG
kf:goeson	7eX^E?
kf:guarantee	NKZ>SI
kf:if	^PaKU2
kf:insurance	Qb^;+J
kf:itself	4hLCSO
kf:leave	MeFLQF
kf:money	SLODDa
kf:month	TE_W7F
kf:must	7JSLeM
kf:new	LATa9T
kf:not	FOiNAI
kf:notice	:LnJFA
kf:offer	D:>PFg
kf:owed	KO*NNi
kf:paid	=.^@Bh
kf:pay	Xl5DIK
kf:permit	S2j9T?
kf:please	W@J:bI
kf:premium	HGeQM@
kf:received	A4R>Sa
kf:refund	<3KVJf
kf:renew	*UmK?E
kf:send	QbG@EQ
kf:subscri	PEIdAO
kf:tell	=OTJUQ
kf:thanks	i;*CKU
kf:trial	RHY?QJ
kf:unless	T5eaP,
kf:valid	:;DM>o
kf:visit	BJP<P]
kf:want	L_bA?@
kf:week	4B^QHV
kf:year	>LPaEV
kf:you	<XTJMY
kk: {D} 	E<N;Po
kk: {D} after	49L62q
kk: {D} already	<E<GJk
kk: {D} amount	0GFIEo
kk: {D} before	R>*?YU
kk: {D} by	R??@aL
kk: {D} by you	9MIMCl
kk: {D} closed	V<,?RV
kk: {D} closed we	@EDIVR
kk: {D} day	A?D?+m
kk: {D} debit	_8?IBL
kk: {D} ends	@FUE7^
kk: {D} form	FHHJ9h
kk: {D} from	L7%97p
kk: {D} goeson	SH8G<^
kk: {D} if	PC/FO]
kk: {D} if you	]DH>QG
kk: {D} insurance	<FQF@[
kk: {D} lateby	W:,T)^
kk: {D} lateby trial	CEeH?=
kk: {D} money	j8O?2F
kk: {D} money closed	iGLKF7
kk: {D} money from	9IJNBj
kk: {D} money owed	f@GKK<
kk: {D} money paid	"GJLL~
kk: {D} money pay	dKLON=
kk: {D} money we	=LFOIi
kk: {D} money you	;cAFEG
kk: {D} month	Y>2GAY
kk: {D} new	AH:L2w
kk: {D} not	O>"4"{
kk: {D} paid	"C>GC~
kk: {D} pay	YF;E>P
kk: {D} permit	674?<o
kk: {D} please	XABC5V
kk: {D} premium	,CaE9a
kk: {D} received	2?<DAp
kk: {D} send	BA8C6r
kk: {D} starts	<KPI=]
kk: {D} tell	DG?C?n
kk: {D} thanks you	3J=KHs
kk: {D} visit	>F:GQZ
kk: {D} we	"3A=<x
kk: {D} we money	ai4=>1
kk: {D} we you	-=)GRl
kk: {D} year	X?S<IL
kk: {D} you	L'".fY
kk: {D} you before	AL]M?O
kk: {D} you can	<O8]^I
kk: {D} you from	DK>KCj
kk: {D} you money	YY>KBG
kk: {D} you received	ILFK=h
kk: {D} you we	@G7BV]
kk:after {D} 	^/G8LO
kk:already by {D} 	@BBEGg
kk:already {D} 	"/H9>o
kk:amount before {D} 	MU]?:I
kk:amount by {D} 	q99<0B
kk:amount money {D} 	hC7JHA
kk:amount money {D} money	;3KLMk
kk:amount owed {D} 	UZ7H2J
kk:amount {D} 	IC2@8f
kk:amount {D} money	'9AKL}
kk:apply before {D} 	ZL@ISG
kk:apply by {D} 	GIP?aK
kk:apply from {D} 	IGBNHe
kk:apply {D} 	9I;I7u
kk:before by {D} 	aJSA<N
kk:before debit {D} money amount	CKNNNa
kk:before ends {D} 	@H?>Fh
kk:before not {D} 	?O^GFV
kk:before we {D} 	T^7<XB
kk:before you {D} 	^VHH5G
kk:before {D} 	B)bJa9
kk:before {D} money	G>BCJ_
kk:bill by {D} 	[C6VNL
kk:bill dated {D} dated owed	BOOONa
kk:bill ends {D} 	a56J>U
kk:bill from {D} 	JKEOMd
kk:bill owed {D} 	KFDK9^
kk:bill period {D} 	:JHFaT
kk:bill you {D} 	>O>IQd
kk:bill {D} 	2?@FK~
kk:bill {D} money	EAMNOe
kk:born {D} 	BD=GA~
kk:by already {D} 	H2NPTS
kk:by before {D} 	ZMCJb3
kk:by dated {D} 	eM_MJ4
kk:by day {D} 	:MFL^[
kk:by debit {D} 	AEENNc
kk:by debit {D} money	8HOOOh
kk:by ends {D} 	XIAH=a
kk:by from {D} 	FJaMEE
kk:by lateby {D} 	WD]=-U
kk:by owed {D} 	9aJL=J
kk:by owed {D} money	EiMMJ/
kk:by pay {D} 	T@BIJS
kk:by we {D} 	S?YH?O
kk:by you {D} 	cL2E-L
kk:by {D} 	=1W0Bl
kk:by {D} closed	EM9IAh
kk:by {D} free	<KOH6h
kk:by {D} if you	aK=CR7
kk:by {D} money	X:.?9U
kk:by {D} not	PH[SM<
kk:by {D} pay	]L?>AO
kk:by {D} please	7I;GoF
kk:by {D} we	1C+<Qp
kk:by {D} you	N@5a%d
kk:by {D} you can	OKKZU@
kk:can after {D} 	9HXJ=V
kk:can before {D} 	SL=YRE
kk:can by {D} 	J>LTb?
kk:can from {D} 	7FMC)k
kk:can pay {D} 	hM?IH9
kk:can you {D} 	TFH^8F
kk:can {D} 	7<29<t
kk:cancel before {D} 	;EMX8R
kk:cancel by {D} 	'?-ua2
kk:cancel by {D} you insurance	DODcCG
kk:cancel from {D} 	MLaJM@
kk:cancel lateby {D} 	PH6d>8
kk:cancel you {D} 	F@6:Am
kk:cancel {D} 	"(MJ#o
kk:closed already {D} 	LMBNJc
kk:closed amount {D} 	@LLNLf
kk:closed by {D} 	RAM4QR
kk:closed day {D} 	TB8FWM
kk:closed from {D} 	GH:J@m
kk:closed {D} 	';>@Ew
kk:closed {D} by	KMIN<j
kk:confirm you {D} 	IE>Ke?
kk:contract by {D} 	/GPO(a
kk:contract dated {D} 	LNBMLb
kk:contract ends {D} 	&AMACa
kk:contract form {D} 	VF1G;a
kk:contract {D} 	47U.7^
kk:contract {D} renew year	NNgIO:
kk:cut by {D} 	<HS@?Y
kk:cut from {D} 	DJCMJh
kk:cut you {D} 	^>;FDN
kk:cut {D} 	0?1E,~
kk:dated amount {D} 	*3HG9~
kk:dated bill {D} 	8>IMKu
kk:dated born {D} 	JIDMKk
kk:dated by {D} 	FNpLD/
kk:dated ends {D} 	RHiB;6
kk:dated lateby {D} 	Z;YO9B
kk:dated not {D} 	dMEMD@
kk:dated notice {D} 	GMBKJg
kk:dated owed {D} 	t;4DT%
kk:dated pay {D} 	V[@IAF
kk:dated premium {D} 	WHCK;Q
kk:dated received {D} 	BHJMGf
kk:dated refund {D} 	AKAMh=
kk:dated send {D} 	GMEOHe
kk:dated starts {D} 	KLENKb
kk:dated tell {D} 	CK>IHh
kk:dated trial {D} 	KNGNJa
kk:dated visit {D} 	AJ@L_H
kk:dated you {D} 	8]1]CJ
kk:dated {D} 	5@,CT}
kk:dated {D} amount money	=J]LGI
kk:dated {D} dated	@NGMHh
kk:dated {D} pay	9NINKl
kk:day before {D} 	HaRW6H
kk:day cancel {D} 	AJ=i:;
kk:day ends {D} 	6ASCAV
kk:day pay {D} 	}>CBE%
kk:day you {D} 	5B:aUM
kk:day {D} 	"7),ah
kk:debit amount {D} money	BaNMNC
kk:debit before {D} 	SY7B3Z
kk:debit by {D} 	R/JRJU
kk:debit ends {D} 	<3lG?A
kk:debit from {D} 	A><MIk
kk:debit money {D} 	Hl:GG3
kk:debit new {D} 	>mEIE3
kk:debit not {D} 	K7AD9h
kk:debit pay {D} 	Ie@LK9
kk:debit year {D} money	gIAMH=
kk:debit you {D} 	X[+?QF
kk:debit {D} 	Zb=4%@
kk:deliver by {D} 	=D:BNd
kk:deliver you {D} 	HMEa=X
kk:deliver {D} 	"6G=Gn
kk:discount {D} 	DE?KaW
kk:dunning by {D} 	]DF>RN
kk:dunning {D} 	OR*@%g
kk:ends amount {D} 	bDAKIA
kk:ends by {D} 	76RPVU
kk:ends by {D} renew month	NOfIN<
kk:ends by {D} renew year	NOhIN<
kk:ends contract {D} 	<=Y]D=
kk:ends dated {D} 	2@lA>=
kk:ends day {D} 	EIc]@?
kk:ends from {D} 	7D_KFK
kk:ends insurance {D} 	LMlNN3
kk:ends period {D} 	dBIAE8
kk:ends year {D} 	8VG@BZ
kk:ends you {D} 	eUO22?
kk:ends {D} 	QKb6=D
kk:ends {D} money	y//KE.
kk:form before {D} 	3GL:_R
kk:form by {D} 	8@*BbY
kk:form by {D} if you	UL;_<K
kk:form you {D} 	6GaEXA
kk:form {D} 	D2)8Mk
kk:free by {D} 	*@FTYQ
kk:free {D} 	38CAaH
kk:from already {D} 	5>NLaI
kk:from by {D} 	9CQTXR
kk:from money {D} 	=FKN>l
kk:from you {D} 	am;A1:
kk:from you {D} money	]^INK:
kk:from you {D} you	aBGMDF
kk:from {D} 	H;)ETu
kk:from {D} already	NLJMCg
kk:from {D} closed	DKLNHa
kk:from {D} if	JEEKAd
kk:from {D} money	Z8@HGN
kk:from {D} new	MG<KHf
kk:from {D} we	FJDKEc
kk:from {D} we money	]d?JI3
kk:from {D} you	D7;B1|
kk:from {D} you subscri	DEJB@a
kk:from {D} you we	IH2H8w
kk:goeson by {D} 	K:K:*c
kk:goeson closed {D} 	DNINLb
kk:goeson from {D} 	JEjLE8
kk:goeson {D} 	+)=OFo
kk:guarantee by {D} 	.=c1,R
kk:guarantee {D} 	5?Y@4O
kk:if already {D} 	a];I=;
kk:if before {D} 	OA7@O[
kk:if by {D} 	D="G[[
kk:if debit {D} 	AiDJH7
kk:if lateby {D} 	?E]F?K
kk:if not {D} 	LEQ68a
kk:if renew {D} 	<W3??b
kk:if renew {D} unless if	IJc?L>
kk:if we {D} 	GAEH7i
kk:if you {D} 	<SF5;i
kk:if {D} 	C".2Yi
kk:instalment by {D} 	W=_@R6
kk:instalment ends {D} 	mSCJB3
kk:instalment from {D} 	AEHLLa
kk:instalment money {D} 	b.BLKI
kk:instalment money {D} money	dKPPP>
kk:instalment owed {D} 	GW>G;W
kk:instalment owed {D} money	jHKNF<
kk:instalment pay {D} 	<aKOMU
kk:instalment you {D} 	8:UKEY
kk:instalment {D} 	If"@7Z
kk:instalment {D} money	a'HJJP
kk:insurance by {D} 	SGaDHB
kk:insurance cancel {D} 	KMfFK:
kk:insurance dated {D} 	8FFLGe
kk:insurance ends {D} 	:CoA@:
kk:insurance ends {D} amount	CKCNMa
kk:insurance from {D} paid by	KJbNN@
kk:insurance leave {D} 	<DX>=S
kk:insurance period {D} 	GJaDEE
kk:insurance renew {D} 	>9QGIX
kk:insurance starts {D} 	EH1J>p
kk:insurance year {D} 	eF?FGD
kk:insurance you {D} 	DKdJA@
kk:insurance {D} 	(,]9&Z
kk:itself lateby {D} 	:L><l7
kk:itself renew {D} 	E?6aCc
kk:itself {D} 	Y>GLCQ
kk:lateby by {D} 	X@Q7=R
kk:lateby cancel {D} 	;E2n<6
kk:lateby dated {D} 	RFRHj0
kk:lateby day {D} 	N6f7;F
kk:lateby from {D} 	=L@H?l
kk:lateby month {D} cancel	IMaELF
kk:lateby pay {D} 	g./:>G
kk:lateby pay {D} money	/BKJMs
kk:lateby visit {D} 	3DXAJU
kk:lateby we {D} 	CK@IAg
kk:lateby you {D} 	ADaI=G
kk:lateby {D} 	Q"'CKk
kk:lateby {D} you	CEBL>b
kk:leave after {D} 	<FRCDW
kk:leave by {D} 	<=_NHM
kk:leave we {D} 	H=9A>g
kk:leave you {D} 	fUQ<>3
kk:leave {D} 	"9+[Xa
kk:money before {D} 	S6O=9U
kk:money by {D} 	aIMB.M
kk:money by {D} money by	fKNNM;
kk:money by {D} you	n=aJI+
kk:money by {D} you insurance	kLH?K8
kk:money can {D} 	[CR>]:
kk:money dated {D} 	aLKONB
kk:money ends {D} 	iKVHD+
kk:money from {D} 	UK:LLP
kk:money if {D} 	4JAHGj
kk:money lateby {D} 	aB;85O
kk:money month {D} 	3dDJMO
kk:money not {D} 	VE<=>W
kk:money owed {D} 	x5BK>7
kk:money paid {D} 	"=WKLv
kk:money received {D} 	0B>KHx
kk:money starts {D} 	_;IONE
kk:money we {D} 	i8ALG?
kk:money you {D} 	e>4A.Q
kk:money {D} 	RHSA9O
kk:money {D} money	5,GJLq
kk:month before {D} 	=JmG:3
kk:month by {D} 	1:fV=E
kk:month debit {D} 	Z^?EH8
kk:month ends {D} 	W;WBBJ
kk:month lateby {D} 	Z:V>^2
kk:month leave {D} 	HGaLLC
kk:month money {D} 	17HLNq
kk:month new {D} 	SL7K<Z
kk:month you {D} 	YQ-EYQ
kk:month {D} 	Z)>8F]
kk:month {D} money	BKINOb
kk:must before {D} 	IG]<DN
kk:must by {D} 	C9aXS<
kk:must ends {D} 	<J7CIk
kk:must lateby {D} 	iFF=W3
kk:must not {D} 	CKY7[M
kk:must we {D} 	]=4[1L
kk:new amount {D} 	2ZCKI^
kk:new before {D} 	KAK@XR
kk:new bill {D} 	1S9G<a
kk:new by {D} 	M:M6VS
kk:new closed {D} 	GJAN?g
kk:new day {D} 	^:8F4T
kk:new debit {D} 	,x3D57
kk:new deliver {D} 	:I9K8s
kk:new ends {D} 	<HL;/a
kk:new from {D} 	I@;K@r
kk:new instalment {D} 	l@6GDD
kk:new lateby {D} 	O:]2QE
kk:new owed {D} 	6DR@gA
kk:new pay {D} 	?&BFHm
kk:new pay {D} money	r8JLJ.
kk:new rent {D} 	>[8K>a
kk:new starts {D} 	FFBKAl
kk:new visit {D} 	5;:EVY
kk:new you {D} 	D>=BTa
kk:new {D} 	61"8al
kk:new {D} money	q68H:4
kk:not after {D} 	RAW=8K
kk:not before {D} 	:=X.Hb
kk:not by {D} 	M:6aRR
kk:not cancel {D} 	@H?^DT
kk:not closed {D} 	@IdMAE
kk:not owed {D} 	^D:J>Q
kk:not paid {D} 	KH.EGa
kk:not pay {D} 	c>EKG@
kk:not renew {D} 	9FV]FC
kk:not you {D} 	(<Q>aV
kk:not {D} 	C70F"~
kk:notice dated {D} 	ELCCIj
kk:notice {D} 	XA;2;Y
kk:offer by {D} 	AG9B7j
kk:offer ends {D} 	;>-G@u
kk:offer {D} 	EF<JDi
kk:owed amount {D} 	v8>EC3
kk:owed amount {D} money	<lHLJ&
kk:owed before {D} 	:DaG2Z
kk:owed by {D} 	RWJ;RJ
kk:owed by {D} money	S<EJ@U
kk:owed dated {D} 	dM6FHD
kk:owed dated {D} paid money	wOOOM)
kk:owed ends {D} 	Me[K?9
kk:owed from {D} 	U9INKa
kk:owed money {D} amount money	2HNNOn
kk:owed not {D} 	IH]@7W
kk:owed paid {D} 	:OJONg
kk:owed pay {D} 	cUMOM;
kk:owed renew {D} 	?=a@>H
kk:owed you {D} 	4aKHST
kk:owed {D} 	ORC4g:
kk:owed {D} money	9%4D'q
kk:owed {D} money month	U;KONV
kk:paid before {D} 	iI<C?<
kk:paid by {D} 	_E[D6G
kk:paid debit {D} 	?QAJIY
kk:paid money {D} 	0AANMt
kk:paid not {D} 	dNHIH>
kk:paid owed {D} 	5CIMGl
kk:paid pay {D} 	7GMONj
kk:paid subscri {D} money	-I>IKv
kk:paid you {D} 	;Z5KG[
kk:paid {D} 	#3TC>o
kk:paid {D} money	&>HLM|
kk:pay already {D} 	nKGNO2
kk:pay amount {D} 	K?FIFZ
kk:pay before {D} 	r=0</@
kk:pay before {D} money	pNMLK/
kk:pay by {D} 	iL;=2K
kk:pay by {D} discount	nIMNM0
kk:pay by {D} you	CIAHAa
kk:pay dated {D} 	H>?JJ]
kk:pay dated {D} pay	.LNNMq
kk:pay day {D} 	k?DJH;
kk:pay debit {D} 	BkGMM3
kk:pay ends {D} 	e7TIE;
kk:pay from {D} 	9KANKl
kk:pay lateby {D} 	f>6-U?
kk:pay money {D} 	Z_>DE<
kk:pay money {D} money	bANOOA
kk:pay not {D} 	lE<:6F
kk:pay owed {D} 	X?3F/T
kk:pay owed {D} money	x?NLL+
kk:pay period {D} 	@L>LMm
kk:pay received {D} money	3EONNo
kk:pay we {D} 	aBKKKB
kk:pay within {D} 	<JJNKf
kk:pay you {D} 	LQ;D6]
kk:pay you {D} money	CBLLLc
kk:pay {D} 	TS38*Y
kk:pay {D} money	H"DFEa
kk:period already {D} 	cJ0LHF
kk:period bill {D} 	GLEMJc
kk:period by {D} 	XGON9P
kk:period ends {D} 	YD_HB;
kk:period from {D} 	EJbKKD
kk:period owed {D} money	jJNNI6
kk:period starts {D} 	BC=B?q
kk:period you {D} 	HJ1NMw
kk:period {D} 	3F*E=~
kk:period {D} already	AKKMLe
kk:period {D} by	KMIMHd
kk:period {D} money	Q<DIKT
kk:permit by {D} 	*EgC^5
kk:permit ends {D} 	@D_G<I
kk:permit valid {D} 	EKaJEC
kk:permit you {D} 	3GbD9J
kk:permit {D} 	33f7"J
kk:please before {D} 	VG[AX"
kk:please by {D} 	V@CRa"
kk:please lateby {D} 	aNMJJC
kk:please pay {D} 	eMMML<
kk:please pay {D} money	dJONO@
kk:please you {D} 	KF@EC^
kk:premium bill {D} 	>JIMIg
kk:premium by {D} 	R=A6E]
kk:premium debit {D} 	H[@IFI
kk:premium money {D} 	F.BILc
kk:premium owed {D} 	N9BL7]
kk:premium paid {D} 	:H<LJm
kk:premium period {D} 	8^ZKHD
kk:premium tell {D} 	BLNONa
kk:premium {D} 	A@B<Ih
kk:premium {D} money	o8GGF2
kk:price by {D} 	85Q6S[
kk:price from {D} 	GEBLFk
kk:price money {D} 	23?LJt
kk:price {D} 	J1LC.a
kk:received after {D} 	DG>KIa
kk:received before {D} 	@J8]8]
kk:received by {D} 	jCKTT+
kk:received by {D} money	DMJHDb
kk:received money {D} 	5FMNNl
kk:received not {D} 	aIE?@N
kk:received {D} 	O;6@1j
kk:received {D} money	8EMMMk
kk:refund by {D} 	YI;D0a
kk:refund money {D} 	P<8MLY
kk:refund you {D} 	;ACNKm
kk:refund {D} 	7F;I?u
kk:refund {D} money	8JKMHk
kk:renew by {D} 	&6MaIQ
kk:renew dated {D} 	6Va5BA
kk:renew itself {D} 	E816@u
kk:renew itself {D} money	E9Y>HZ
kk:renew you {D} 	D:[?XF
kk:renew {D} 	:[V18Q
kk:rent by {D} 	B@T1YP
kk:rent ends {D} 	6BJF?^
kk:rent owed {D} 	eB@MY/
kk:rent we {D} 	8]9LEa
kk:rent {D} 	"-];'Y
kk:rent {D} money	NA2MGa
kk:send before {D} 	@EMQ[G
kk:send by {D} 	Y@"8aI
kk:send pay {D} 	JDKH:a
kk:send you {D} 	BE?K7m
kk:send {D} 	1:.C@u
kk:starts by {D} 	MFfF3E
kk:starts dated {D} 	<H6LGr
kk:starts ends {D} 	9CmGA8
kk:starts from {D} 	:J[MCN
kk:starts {D} 	)<-A]h
kk:starts {D} ends	HI@G4j
kk:subscri before {D} 	6H0CWd
kk:subscri by {D} 	Q9WLSG
kk:subscri ends {D} 	1Ac>AI
kk:subscri from {D} 	JKBNLc
kk:subscri renew {D} 	J8@@?h
kk:subscri {D} 	"'>B"}
kk:subscri {D} money	:F3JLs
kk:tell already {D} 	BBD7<k
kk:tell before {D} 	K=DDQa
kk:tell by {D} 	&9F[dB
kk:tell by {D} if you	AN28q<
kk:tell by {D} money	aLKJCO
kk:tell by {D} we not	IO=g:L
kk:tell dated {D} 	@?@ICn
kk:tell lateby {D} 	7IYNTD
kk:tell not {D} 	6G.aTU
kk:tell pay {D} money	sHNMN-
kk:tell we {D} 	V?9?YQ
kk:tell you {D} 	TJAF7c
kk:tell {D} 	F>H*"w
kk:thanks you {D} 	PKFKAa
kk:trial by {D} 	@I^U7I
kk:trial owed {D} 	ADYIa0
kk:trial premium {D} 	EGfLJ;
kk:trial {D} 	=CFG/s
kk:valid already {D} 	DJiML:
kk:valid by {D} 	>Ce<:L
kk:valid by {D} if renew	NOjGN3
kk:valid from {D} 	FCJJFa
kk:valid from {D} already	OL9MNl
kk:valid from {D} by	NN=NKh
kk:valid you {D} 	CFbIAC
kk:valid {D} 	/9e:*K
kk:valid {D} by	LK.KJr
kk:visit before {D} 	6La>1U
kk:visit by {D} 	XC@AaC
kk:visit from {D} 	KMBNBh
kk:visit we {D} 	:KBKNc
kk:visit you {D} 	BD5EWT
kk:visit {D} 	5="@Th
kk:visit {D} money	:IMMGh
kk:visit {D} you	AE@DJ^
kk:want by {D} 	aC2:a4
kk:want {D} 	YE6;1Z
kk:we after {D} 	eG7H8J
kk:we amount {D} 	LaEFFA
kk:we amount {D} you	YUMOL9
kk:we before {D} 	SA8Tg9
kk:we bill {D} 	=FINJj
kk:we by {D} 	a;?YKH
kk:we by {D} bill money	<NMGFf
kk:we by {D} please	dNOMFA
kk:we by {D} we can	^OLLQ?
kk:we by {D} you	;K6Ea]
kk:we closed {D} 	@LEMAm
kk:we contract {D} 	?KNGH[
kk:we ends {D} 	+GFHCg
kk:we from {D} 	-h3E;R
kk:we lateby {D} 	WURJ'L
kk:we leave {D} 	;H8HGl
kk:we money {D} 	8WbKFM
kk:we must {D} 	IK^J<L
kk:we new {D} 	h;=H=I
kk:we not {D} 	K;RL7_
kk:we received {D} 	<IKMGj
kk:we send {D} 	8F[FTJ
kk:we starts {D} 	OJDJcB
kk:we tell {D} 	GD4eTE
kk:we visit {D} 	CLIK3k
kk:we year {D} 	=H>N=n
kk:we you {D} 	MVO9WH
kk:we you {D} money	=FILGi
kk:we you {D} you	<ZBK9Y
kk:we {D} 	a9"D4o
kk:we {D} before	BEAIbD
kk:we {D} by	[KDJ?P
kk:we {D} closed	DFIL?b
kk:we {D} from	CC?J8m
kk:we {D} money	=FHIDi
kk:we {D} not	IF2G>g
kk:we {D} you	aJ3>TC
kk:week by {D} 	RH2AT]
kk:week from {D} 	HKFMEh
kk:week starts {D} 	<GSITO
kk:week {D} money	CMGOKd
kk:within you {D} 	aDKHFJ
kk:year before {D} 	B>,UaQ
kk:year by {D} 	W7U,VF
kk:year debit {D} money	@BOOMd
kk:year ends {D} 	3A_E<S
kk:year from {D} 	8IJKGa
kk:year owed {D} 	aD?KX7
kk:year you {D} 	L>ZJIN
kk:year {D} 	O*64Rh
kk:year {D} money	/FaKFO
kk:year {D} year	EI5G?k
kk:you after {D} 	WHcE;G
kk:you already {D} 	8CIDeH
kk:you amount {D} 	7]FNKT
kk:you apply {D} 	;ENM4b
kk:you before {D} 	B2Q:YS
kk:you before {D} pay	XKEI=T
kk:you bill {D} 	8EDKHy
kk:you by {D} 	E;^JEW
kk:you by {D} after	9NfB;P
kk:you by {D} apply	@Jg@K7
kk:you by {D} lateby	CN?@3h
kk:you by {D} money	MKT<^A
kk:you by {D} pay	kL984J
kk:you by {D} pay amount	aMIH>D
kk:you by {D} please	TM=Ga5
kk:you by {D} send	7K7=aa
kk:you by {D} we	aKa@W/
kk:you by {D} we not	>NR[a5
kk:you by {D} we you	+E7OZ^
kk:you by {D} you	5HUPOR
kk:you can {D} 	8C=IMk
kk:you closed {D} 	VE[W@A
kk:you contract {D} 	0CeT<D
kk:you cut {D} 	9FFMEa
kk:you dated {D} 	R>8I@a
kk:you debit {D} 	aRK<6E
kk:you deliver {D} 	FEcH7R
kk:you ends {D} 	IHj>E;
kk:you form {D} 	WWJH-Q
kk:you from {D} 	[U0F7a
kk:you from {D} money	=^MONI
kk:you from {D} you	LL=NHg
kk:you goeson {D} 	=>YD=R
kk:you if {D} 	5=THRY
kk:you instalment {D} 	;WlHF:
kk:you insurance {D} 	ASTB?T
kk:you lateby {D} 	D8:RPe
kk:you leave {D} 	ZAVF<G
kk:you money {D} 	eW/E:=
kk:you money {D} money	W,JKLP
kk:you new {D} 	TQ/BZI
kk:you not {D} 	J:U:RT
kk:you owed {D} 	O>JJ*c
kk:you paid {D} 	CH=MHh
kk:you pay {D} 	VC:A9W
kk:you pay {D} money	O@LNOX
kk:you period {D} 	VHgDC8
kk:you permit {D} 	[UpK>+
kk:you received {D} 	@CYJ_>
kk:you refund {D} 	AKCG;j
kk:you renew {D} 	<@0ZT[
kk:you rent {D} 	Y6UG;L
kk:you send {D} 	<=DHWa
kk:you starts {D} 	>T1G]M
kk:you subscri {D} 	T9f:8@
kk:you tell {D} 	2b*9/d
kk:you visit {D} 	FE1IPa
kk:you we {D} 	W3M76Y
kk:you week {D} 	ZEYI?E
kk:you year {D} 	,8N@7h
kk:you {D} 	7BC;Pq
kk:you {D} already	MNBNGb
kk:you {D} by	LK=OFg
kk:you {D} from	EE7Gt1
kk:you {D} if you	:FNJ8d
kk:you {D} money	>"5>e_
kk:you {D} not you	;HVD<W
kk:you {D} we	6>9DZ^
kk:you {D} you	>89@Gq
km:	IDO@Mw
km:after	<=aTGM
km:after money	PF;KcE
km:after not	UMed<+
km:after we	AYA:U[
km:after year	FM=X>d
km:after you	LC^;BK
km:already	#FGEKw
km:already paid	0MaIFe
km:already you	>_[N?A
km:amount	f<9?BU
km:amount money	PPUF?M
km:amount pay	fNKHI:
km:apply	'C^8QU
km:before	K%)Hac
km:before money	AEENFe
km:before you	W?Y[X5
km:bill	SG95Ea
km:bill money	:DMGGj
km:born	FIEL?g
km:by	>E8BNq
km:by pay	<LJMDg
km:by we	?I<L>n
km:by you	3FUX=Y
km:can	=:HIQa
km:can not	TL^F=H
km:can we	6K8UbH
km:can you	;GK>V]
km:cancel	72O^%h
km:cancel you	TF5K;a
km:cancel you insurance	aKFAIJ
km:closed	?8";Ou
km:closed we	6D:FYU
km:contract	H@OS4a
km:cut	P9P7@^
km:dated	V=^L.M
km:day	HCJ=SZ
km:day you	ICeIX9
km:debit	3s8E8V
km:debit money	2c+WAM
km:debit you	QcX<<<
km:deliver	O?'</q
km:discount	N=W?.X
km:dunning	R=L9RQ
km:ends	-4P@Hm
km:ends dated	GN2MHp
km:ends not	CM7a[G
km:ends you	99p6/F
km:form	G>=7bS
km:free	%=6L,~
km:from	H=TCUQ
km:from by	MNEOFc
km:from money	WF;KG[
km:from we	ELeNI;
km:from you	OPX@aC
km:goeson	86RKZU
km:goeson month	BJFEIa
km:goeson year	KLmFK4
km:goeson you	;;WOZG
km:guarantee	@G4A9m
km:if not	R?OcCA
km:if not you	<JVZPD
km:if renew	4?ZE?T
km:if renew itself	LIhGJ9
km:if renew year	HG=;Ji
km:if tell	=KIFZP
km:if we	1DjT6D
km:if you	ZEC:^H
km:if you not	fVVUN*
km:if you owed	ZLBJ5O
km:if you want	UKXIW/
km:instalment	YXEC4P
km:insurance	H7_L-T
km:insurance pay	>EJMNd
km:insurance premium	=NaMJW
km:insurance you	?KULES
km:itself	PYS2XA
km:itself renew	GJaFID
km:lateby	]DDaBE
km:lateby day	Y9PaP<
km:lateby trial	CEeH?=
km:lateby you	PISe=3
km:leave	=1Bb7d
km:money	bH>A;]
km:money amount pay	CKNNNa
km:money by	aFLMJE
km:money closed	lGGIF5
km:money debit	_<7AIM
km:money from	2aFLBY
km:money month	N*KDCc
km:money paid	"DIKK~
km:money pay	hFHL@<
km:money received	2JKOMn
km:money we	GD@MDb
km:money week	8=6JUd
km:money year	XCg@57
km:money you	[_DC:E
km:money you debit	Yb5D?H
km:month	eYI1IJ
km:month after	aU^K@4
km:month premium	EKINNc
km:must	)<e2JZ
km:new	COI5Bf
km:new amount	BaDJHH
km:not	U.DV=d
km:not apply	TCCJ?X
km:not bill	:MITZN
km:not by	[N@MKK
km:not cancel	NDTTW@
km:not cut	bOLMLE
km:not day	bNVJB:
km:not debit	5BQV6b
km:not dunning	RI7?@a
km:not ends	YNXKY;
km:not goeson	?DfC?P
km:not if	PCXH5S
km:not money	SH4^=O
km:not must	Z85BfI
km:not new	QI^I>C
km:not paid	}>3DC)
km:not pay	O>.6De
km:not premium	mMKHM:
km:not received	7L6G<t
km:not renew	:H]:f;
km:not tell	GIQW;W
km:not want	DGLA@_
km:not we	aX1WIN
km:not year	aN?IUN
km:not you	I+3caO
km:notice	NEi:A>
km:notice month	HJd<EC
km:owed	d5@96[
km:owed money	S@FKEU
km:owed we	DMBMIg
km:paid	08TC,z
km:paid before	TL;IFZ
km:paid by	JIaNMF
km:paid by owed	KJbNN@
km:paid money	fJJMCA
km:pay	h:+:8a
km:pay amount	aMIH>G
km:pay debit	aABJKK
km:pay from	8M@OLm
km:pay from money	FNEPPb
km:pay money	TF>E8V
km:pay not	<LBCY^
km:pay received	FGLNMa
km:pay you	UE#RRZ
km:period	_;HF4S
km:permit	)QKS1g
km:please	g;D<Z?
km:please not	XGVE4T
km:please we	LL?GDb
km:please you	KFaHX>
km:premium	0CUB3m
km:premium money	,CXMLh
km:premium we	EHLKKa
km:premium we debit	EHLKKa
km:price	=9"8Ey
km:price money	5F@LBs
km:received	%2XI*w
km:received you	=LaLHM
km:refund	MFM9JX
km:renew	6LkY3?
km:renew itself year	LOcFN@
km:renew unless	NMRZL>
km:renew year	FJaQEE
km:renew you	7]_SEC
km:rent	1.OM/w
km:rent money	D9b><Z
km:send	<J?;eY
km:send you	CI5>Tg
km:starts	C?Y@2Z
km:subscri	T4]N+M
km:tell	-A2^Sj
km:tell you	M@YLOI
km:thanks	I9C>1n
km:thanks you	8ELEBi
km:unless	W?LaD@
km:unless if	EJi>E7
km:unless if you	IJc?L>
km:unless renew	QMJ^H:
km:unless you	:GRVMZ
km:valid	.<P90m
km:valid by	HG?LKg
km:visit	4>=;@u
km:visit money	HMKNHb
km:want	P?GM@a
km:we	NO9<Rd
km:we before	MAU86a
km:we by	8LXL>]
km:we can	TIB:]Q
km:we can you	=N]MC[
km:we cancel	VKC?a;
km:we cancel you	VLED[?
km:we closed	WK@H8Z
km:we debit	^W/DBI
km:we debit money	V[8HGI
km:we dunning	c@?DX@
km:we ends	aM@JCO
km:we lateby	QKAI@W
km:we leave	]I@^I8
km:we money	Qr%V%7
km:we money you	aR7DFC
km:we must	YGM>:U
km:we must you	7LGGEj
km:we new	U[I?=V
km:we not	?<RaVK
km:we not you	MJa[U3
km:we offer	SN[JY:
km:we owed	Z@?I@W
km:we pay	[E6?VL
km:we received	JFNG=]
km:we renew	JL8UIg
km:we send	TIQ:QN
km:we tell	<EH<Fh
km:we tell you	IIC@5j
km:we within	HF?NWO
km:we year	GDa=8M
km:week	>;?N%t
km:within	S;<FR[
km:year	F/>@aa
km:year money	7@Yc9J
km:year premium	<JA^A[
km:year renew	HFB@=e
km:year you	GD?GM^
km:you	@JLEKg
km:you after	KDAIDe
km:you already	4DBCCl
km:you apply	4GI?aX
km:you before	>DMIWV
km:you bill	YYdDN4
km:you by	;FQabA
km:you can	ODTaT8
km:you can not	GMUK?X
km:you cancel	[C^;6M
km:you contract	NAU^L>
km:you cut	bI>La5
km:you debit	UdX3K8
km:you ends	EYFZa@
km:you form	ALdGY:
km:you free	=GQ[<R
km:you from	aGPC7K
km:you goeson	:YRK@X
km:you if	9FT?aM
km:you insurance	]CC[0O
km:you insurance cancel	nKD=I6
km:you insurance renew	=M@i:A
km:you lateby	SG@H:_
km:you leave	MFkIQ4
km:you money	BRYU@O
km:you month	,H;UDk
km:you must	QFaE>J
km:you new	=XG;Qb
km:you not	-OdS,Q
km:you not insurance	CKnHK1
km:you not must	/K8JAv
km:you not pay	XIJaEA
km:you not you	8BL8=j
km:you owed	7_9MF]
km:you owed money	:KLOMg
km:you paid	HGL@TV
km:you pay	URHE'W
km:you permit	bICJHE
km:you price	@>]<<V
km:you received	3CUD=j
km:you rent	M=/[WP
km:you send	PIIK8a
km:you subscri	X8CFcK
km:you tell	AH[P<[
km:you visit	IGaHGH
km:you want	OE5IVb
km:you want renew	NOF;dJ
km:you we	G7@[Hb
km:you year	(XRU/a
kn:	I<D;G~
kn:after	X8]<DI
kn:after you	<BBE?e
kn:already	D>RFG^
kn:already by	=A=[DZ
kn:already from	MMCNMb
kn:already paid	AL?NMh
kn:already you	>aCLDL
kn:amount	N[0B;d
kn:amount already	FMKNNa
kn:amount before	WR[=4E
kn:amount by	m:6</G
kn:amount debit	9bMNNO
kn:amount from	>I^OKG
kn:amount lateby	PB?;<]
kn:amount money	S2;IH[
kn:amount money by	gMMON8
kn:amount money owed	wIMOM4
kn:amount not	ZGCF@Q
kn:amount not by	jEFBE7
kn:amount owed	[a6E0>
kn:amount owed by	O<EJ@Y
kn:amount pay	;CdMMS
kn:amount pay before	bNNNL?
kn:amount pay by	oHGNM3
kn:amount pay money	jLPPP6
kn:amount you from	@^OOOE
kn:apply	B9>D"}
kn:apply before	UK>FPP
kn:apply by	GDU=]G
kn:apply from	HF;LFl
kn:before	J5QLbH
kn:before by	cIO?8J
kn:before debit	=^ELHL
kn:before ends	WH>>E^
kn:before lateby	MG:LWP
kn:before not	?O^GFV
kn:before we	Ya3ZN7
kn:before year	DGaA=M
kn:before you	bO=DMG
kn:bill	6N7FB}
kn:bill by	VB4UWK
kn:bill dated	CFOIHc
kn:bill ends	S34H>a
kn:bill from	JKEOMd
kn:bill money	_1DLLK
kn:bill money ends	RQ>MNM
kn:bill money owed	7EKMJl
kn:bill owed	>BAI7j
kn:bill pay	QeDGFA
kn:bill period	7DJE[W
kn:bill we	S]HM?D
kn:bill you	MS<INX
kn:born	EF=IC~
kn:by	U=VPZG
kn:by after	IK2E_T
kn:by already	P3SQIO
kn:by amount	b/KGFG
kn:by before	TK>Eg.
kn:by dated	nL^MI-
kn:by day	8M>K]d
kn:by debit	2@DMLp
kn:by ends	WIKD<V
kn:by from	DI]K;J
kn:by itself	Q^:BHN
kn:by money by	dKIMK@
kn:by owed	7iIK;@
kn:by pay	P@BIIW
kn:by we	M>]G?R
kn:by we by	?LSC7]
kn:by you	_J2E-R
kn:can	71=CMn
kn:can after	9HXJ=V
kn:can before	SL=YRE
kn:can by	I>MKi;
kn:can cancel by	DMEXR@
kn:can from	5BIA"v
kn:can lateby month	JMdBL?
kn:can pay	nK<HH3
kn:can trial from	KN<MEd
kn:can we	LH?C1j
kn:can we by	kNMI?5
kn:can you	VCF]4K
kn:can you by	dFZLH/
kn:cancel	"#]l"a
kn:cancel before	/B?l,I
kn:cancel by	"?"~_.
kn:cancel can by	?BGnD4
kn:cancel contract	@JaBBK
kn:cancel lateby	MH4g<6
kn:cancel month before	IMe;DD
kn:cancel not before	;M9TST
kn:cancel not by	CK4Qc5
kn:cancel tell by	JM?i:=
kn:cancel we	8ChKA=
kn:cancel you	B>H8>i
kn:cancel you by	PM2cV:
kn:closed	#=IA=~
kn:closed after	YKbLI9
kn:closed already	KMANId
kn:closed amount	5JJMKr
kn:closed by	WAG4WP
kn:closed by already	5K3A5w
kn:closed day	OA6ESU
kn:closed from	BI;J=q
kn:closed from already	JL3J=q
kn:confirm	RB5CRW
kn:confirm you	IE>Ke?
kn:contract	-9^C6]
kn:contract by	'DKV[Q
kn:contract cancel	>H[@HN
kn:contract dated	DLHFIb
kn:contract ends	DCX<BS
kn:contract form	TE3E;e
kn:contract goeson by	FHR9FW
kn:contract rent ends	ILgNL9
kn:contract starts	LI'DGz
kn:contract year ends	KMrLL.
kn:contract you ends	HMmMM4
kn:cut	C3I>2m
kn:cut by	EGP>8a
kn:cut you	[;9DBT
kn:dated	RCCEKf
kn:dated amount	=YEE=b
kn:dated amount owed	@KNNKc
kn:dated bill	45HLJ{
kn:dated born	JIDMKl
kn:dated by	[MXF<D
kn:dated cut	:G[MLQ
kn:dated debit	YR@G?H
kn:dated debit amount	?]MLML
kn:dated ends	RHjB;5
kn:dated ends amount	DKJNLb
kn:dated insurance	JLBLKa
kn:dated lateby	Z;YN8A
kn:dated lateby pay	a==CGG
kn:dated not	eMEMC?
kn:dated notice	GMBKJg
kn:dated owed	m;3DS0
kn:dated owed dated	XLGL?L
kn:dated pay	JY@HBQ
kn:dated premium	WGCK;R
kn:dated received	BHJMGf
kn:dated refund	@JALg?
kn:dated send	GMEOHe
kn:dated starts	KKCMKd
kn:dated tell	CK>IHh
kn:dated trial	KNGNJa
kn:dated visit	@IAL_I
kn:dated you	'[Ta9I
kn:day	Q1S8RT
kn:day before	VaNV1D
kn:day by	aBVPN<
kn:day cancel	AJ=i:;
kn:day ends	-@RCAa
kn:day from	?I<G6p
kn:day pay	i<A?C>
kn:day we	8IU@4a
kn:day you	/B0_[R
kn:debit	I~.7:=
kn:debit amount	?]MLML
kn:debit before	JX6B1b
kn:debit by	M+NHRU
kn:debit dated	X[YKF<
kn:debit ends	R/qF>6
kn:debit from	22:JGv
kn:debit leave	7:iG@A
kn:debit money	Aj5DF>
kn:debit new	=pEIB0
kn:debit not	K7AD9h
kn:debit paid by	bMTNL9
kn:debit pay	CdALK?
kn:debit pay by	oEILJ6
kn:debit period	EJ<KMe
kn:debit year	_X=JGC
kn:debit you	Oe(=a@
kn:deliver	4,<;@z
kn:deliver by	7DI?Gh
kn:deliver owed	;FJMAi
kn:deliver you	DI<[aA
kn:discount	8P9GMf
kn:discount by	8HEGDi
kn:dunning	JE;>@i
kn:dunning by	ZCW9OE
kn:dunning tell	:L[MGO
kn:ends	P@p;5J
kn:ends amount	n8>IH7
kn:ends by	0;RKXY
kn:ends contract	<=Y]D=
kn:ends dated	.@pA>:
kn:ends day	NDaa?:
kn:ends from	6DaKEO
kn:ends insurance	LMlNN3
kn:ends period	dBIAE8
kn:ends year	8US@BO
kn:ends you	^PT31D
kn:ends you contract	=JaILK
kn:form	V;51Hd
kn:form before	/FW7[M
kn:form by	8?)XhI
kn:form dated	EJ?LDe
kn:form ends	aI@KHT
kn:form money by	pIBH0:
kn:form you	6GcEV@
kn:free	&0[?XE
kn:free by	K>DTXK
kn:free cancel by	CG90aL
kn:free you by	aJO@3I
kn:from	3F>D6~
kn:from already	4>VH^I
kn:from by	;AQXKT
kn:from ends	;J_IJK
kn:from money	8XHM>a
kn:from we	e>B@:J
kn:from you	ci4A+?
kn:from you by	aA^WU*
kn:from you debit	e>7KJK
kn:from you not	LM7YSM
kn:goeson	/MOFDY
kn:goeson by	J=^*,X
kn:goeson closed	DNINLb
kn:goeson ends	@@OGEX
kn:goeson from	BAiJD;
kn:guarantee	+9k50B
kn:guarantee by	.=k0-I
kn:guarantee by already	<JT@>T
kn:guarantee you	@BWCBR
kn:if	KFK.SZ
kn:if already	aY3A8S
kn:if before	O>5?L]
kn:if by	Z;"STN
kn:if debit	?gDIH;
kn:if debit you	MaHJI1
kn:if lateby	E>c<<H
kn:if not	JAaE)a
kn:if not paid	oDCBI0
kn:if pay by	fLHKH=
kn:if renew	8O:2=l
kn:if tell by	?H65[^
kn:if we	S@DG6^
kn:if we by	iDNMH:
kn:if you	9WB4Bf
kn:if you before	4JO=0m
kn:if you by	(C"^Ue
kn:instalment	]_8?7K
kn:instalment by	V=a@Q<
kn:instalment ends	bQ?I?F
kn:instalment from	=AGLLe
kn:instalment money	c-AKKL
kn:instalment money by	sLMNN-
kn:instalment money month	CIKMNa
kn:instalment money owed	pENON5
kn:instalment owed	KR=G7W
kn:instalment pay	<aKOMU
kn:instalment premium tell	BLNONa
kn:instalment received	=MMNMe
kn:instalment you	59WKFY
kn:insurance	%R^:*_
kn:insurance by	ICm?N8
kn:insurance cancel	5J]VGE
kn:insurance dated	8F?IDl
kn:insurance ends	EBdB>G
kn:insurance ends by	FLpLH0
kn:insurance from	=@WIFR
kn:insurance leave	7D[==R
kn:insurance owed renew	HIBLKa
kn:insurance paid	>K?MKj
kn:insurance period	GJgEF>
kn:insurance period from	HNcNM@
kn:insurance renew	14<BHo
kn:insurance renew itself	IK7ELl
kn:insurance starts	?H*G<v
kn:insurance year	dFOEF>
kn:insurance you	@JhH@=
kn:insurance you ends	CKnNL5
kn:itself	L[8%,d
kn:itself lateby	>K><l6
kn:itself renew	D7/]@f
kn:lateby	Z/>YMR
kn:lateby by	a=]F>?
kn:lateby cancel	;E2n<6
kn:lateby dated	RFRHj0
kn:lateby dated not	eMEMC@
kn:lateby dated pay	lHINK7
kn:lateby day	L5cA7J
kn:lateby day cancel	AJ=i:;
kn:lateby day pay	i<A?C>
kn:lateby day we	:JXB7[
kn:lateby day you	2C:a^D
kn:lateby debit	9M>??c
kn:lateby from	=L@H?l
kn:lateby month	9DZS>Z
kn:lateby pay	U,09?Z
kn:lateby pay by	jKIMM7
kn:lateby pay received	>KLKLa
kn:lateby visit	3DXAJU
kn:lateby we	=H?H?k
kn:lateby you	>D^H;L
kn:lateby you cancel	GI@cI?
kn:leave	)%tL>K
kn:leave after	<FRCDW
kn:leave by	9SXXFK
kn:leave from	DJ5HDq
kn:leave starts	IJDLGe
kn:leave we	E<5?;m
kn:leave you	haI69*
kn:money	L]CC>[
kn:money after	KcDOMA
kn:money before	Y3K;3T
kn:money by	tCOA.?
kn:money by lateby	?MMKNb
kn:money can	[CR>]:
kn:money dated	aLKONB
kn:money debit	?XRCEO
kn:money debit you	JbMNM<
kn:money ends	kDQGC5
kn:money ends you	HgCOM;
kn:money from	JC3HGg
kn:money from you	LR@KLU
kn:money if	4JAHGj
kn:money if by	eMPOH?
kn:money lateby	hA:55I
kn:money leave you	5TGLNU
kn:money month	3dDJMO
kn:money month by	I;8KKf
kn:money month lateby	^7>MMN
kn:money month starts	a^INN9
kn:money must by	WIDZ7G
kn:money not	XE<<>W
kn:money not by	kJC9F=
kn:money owed	[3BK=V
kn:money owed by	cABKAE
kn:money owed from	V>LONV
kn:money paid	0=VKKi
kn:money paid by	?K@MMe
kn:money pay	RKDI<S
kn:money pay by	>:EJFh
kn:money pay you	8JNOOh
kn:money please by	kLJI>A
kn:money received	/B>KHx
kn:money starts	k;ION7
kn:money tell	BaDJKN
kn:money want by	bMNOGC
kn:money we	aO9IB=
kn:money we by	W?O@QL
kn:money you	k6/A/O
kn:money you before	lFFG9;
kn:money you by	";L?/~
kn:money you debit	1c.EIV
kn:money you pay	E7INNa
kn:money you tell	/_HKL[
kn:month	QNNA;U
kn:month before	6IqF80
kn:month by	G8cT6D
kn:month debit	Ya?EH5
kn:month ends	T;]@?G
kn:month from	TD<EBj
kn:month if lateby	KMdLL<
kn:month lateby	T6W>]E
kn:month leave	HGaLLC
kn:month money	0G@KLo
kn:month new	SL7K<Z
kn:month pay	J>DJF^
kn:month starts	WYIC=M
kn:month you	TP<EYP
kn:must	j0OM"K
kn:must before	JF]1?Q
kn:must by	J;Va[3
kn:must ends	6H5=Do
kn:must lateby	a;>P['
kn:must money by	pLEIE4
kn:must not	2bS0WV
kn:must paid by	WK?MEN
kn:must paid not	bOKLJ@
kn:must received by	UMFD_7
kn:must tell by	;KOVOO
kn:must we	K9+Z-_
kn:must we by	WEaLQ@
kn:must we lateby	]MA]?:
kn:must we not	]OAZG7
kn:must you by	BHQV+a
kn:must you lateby	CLDJ0c
kn:new	BF"6aa
kn:new amount	2ZCKI^
kn:new apply from	NJFNMa
kn:new before	E@S9RT
kn:new bill	1T7G<a
kn:new bill dated	XBcIE8
kn:new by	@4_/RO
kn:new closed	GJ@N?g
kn:new day	ZV2E4R
kn:new debit	Np.C5/
kn:new deliver	:I9K8s
kn:new ends	HGI:.a
kn:new from	G@;J?u
kn:new if by	SL:I=a
kn:new instalment	kG5GCA
kn:new lateby	O:]2QE
kn:new owed	4KP@eC
kn:new pay	["?DCX
kn:new pay money	b-EMFL
kn:new price	Cb<LJI
kn:new renew	<LO6:a
kn:new rent	>[8K>a
kn:new starts	CE9K@t
kn:new visit	4:7DWY
kn:new you	;<9ZWT
kn:new you by	aM;HDF
kn:not	K7AG:u
kn:not after	PAY<6J
kn:not before	O<MUJM
kn:not by	a<DaD>
kn:not cancel	:GNbCF
kn:not cancel by	=KDhA9
kn:not closed	@IdMAE
kn:not dated	^H=H@J
kn:not debit	<JV@^?
kn:not from	<[YA6M
kn:not from you	LMEN=k
kn:not lateby	SK<f?:
kn:not owed	ZC8I=W
kn:not paid	Z@J=BN
kn:not paid by	sL,C@<
kn:not pay	r8;DB1
kn:not pay before	5H9BCq
kn:not pay by	UHX:=M
kn:not received by	ZKGB:Z
kn:not renew	9FV]FC
kn:not we	XYUCB?
kn:not we by	MJ6Rd?
kn:not you	B6=2aa
kn:not you by	JJ-^YC
kn:notice	L<C3Ra
kn:notice by	<J7u12
kn:notice dated	DKCAHl
kn:offer	478B;x
kn:offer by	3C68Ve
kn:offer ends	:=;E<l
kn:offer valid by	DI-BCp
kn:owed	QQ<<_K
kn:owed after	OHCF@Z
kn:owed amount	Xa:CA2
kn:owed amount by	bONNN@
kn:owed before	8BaD0^
kn:owed by	aRXED>
kn:owed dated	eL5FID
kn:owed dated amount	~GNMJ"
kn:owed ends	HbTF;F
kn:owed from	Q7DMGg
kn:owed lateby	>=DKHh
kn:owed money by	nMMOK3
kn:owed money owed	Q>BNF]
kn:owed not	IH]@7W
kn:owed paid	:OJONg
kn:owed refund	AILMGc
kn:owed renew	?=a@>H
kn:owed we	>Y^M[;
kn:owed you by	9JCL=k
kn:paid	4.QD?w
kn:paid after	XJ:GGS
kn:paid before	lG:A=:
kn:paid by	eBS>2I
kn:paid by debit	5BDMMm
kn:paid debit	<P@JH[
kn:paid money	*@@NL{
kn:paid not	dNHIH>
kn:paid owed	5CIMGl
kn:paid pay	7GMONj
kn:paid subscri	YH8FKV
kn:paid you	6Y/JDa
kn:paid you by	;KZJC[
kn:paid you owed	ANNONa
kn:pay	aS,=1[
kn:pay after	AIJNMa
kn:pay already	d^EMC,
kn:pay amount	W;FGFP
kn:pay before	c>/9'W
kn:pay bill	CHKNNa
kn:pay by	mH>?0M
kn:pay by dated	kOOOO5
kn:pay dated	A;?HIc
kn:pay day	k?DJH;
kn:pay debit	AmFLK0
kn:pay ends	b7SIE?
kn:pay from	2J?LGu
kn:pay instalment money	qJLOO/
kn:pay lateby	c>4AMF
kn:pay money before	OIC@FY
kn:pay money by	baEHJ7
kn:pay money lateby	CKMBLa
kn:pay money owed	fHOPN?
kn:pay must by	oBCEE1
kn:pay not	aE:75Q
kn:pay not by	aIA@DL
kn:pay owed	]C5F1O
kn:pay owed dated	O6ILEW
kn:pay period	>K>LLo
kn:pay please by	oMA<5C
kn:pay received	K?KJIa
kn:pay starts	6_GN<V
kn:pay we	h<CJF=
kn:pay we by	mCA=/B
kn:pay within	<JJNKf
kn:pay you	RI:A6^
kn:pay you by	]B.4"_
kn:pay you money	l=KNN7
kn:pay you not	LL?HD^
kn:period	@CLO=j
kn:period already	aG/KGK
kn:period bill	GLEMJc
kn:period by	[?NL8P
kn:period from	8IaKJJ
kn:period if	C?dGCA
kn:period insurance from	CChLK<
kn:period money	C=BLMa
kn:period owed	Q>IMGV
kn:period pay	;=GKLk
kn:period starts	<C;B>v
kn:period you	FJ0NMx
kn:permit	69ZEDX
kn:permit by	0Da>b@
kn:permit dated	HM<OKg
kn:permit ends	5BRE6Z
kn:permit ends dated	LNcMN=
kn:permit owed by	7HqH/7
kn:permit valid	EKcJEA
kn:permit valid by	FL~LG"
kn:permit you	1EgC6E
kn:permit you by	EN^I?I
kn:please	G:+<eO
kn:please before	[DROU1
kn:please by	U@HUc"
kn:please lateby	gMGD>@
kn:please money by	oLDMC3
kn:please not	AN]DW7
kn:please pay	nHMML5
kn:please pay before	sJGJD.
kn:please pay by	{GKJD/
kn:please pay you	eILNA?
kn:please send by	UNIK]2
kn:please tell by	RJ5AI^
kn:please we by	ULa<F'
kn:please you	U88?HW
kn:please you before	_L:Ia/
kn:please you by	ZK+6c7
kn:premium	cH:67R
kn:premium bill	>JIMIg
kn:premium by	W;93Aa
kn:premium debit	>a@HDG
kn:premium ends	BF:NLi
kn:premium from	F@CGDl
kn:premium money	R"=FJa
kn:premium money debit	:SBKMY
kn:premium money ends	i@8NNB
kn:premium money owed	pGENN1
kn:premium money paid	/EFNOs
kn:premium money received	BLLOOb
kn:premium owed	M99G3a
kn:premium paid	7H<LJo
kn:premium paid by	kOFLF5
kn:premium pay by	qIHMH/
kn:premium period by	bLHNM@
kn:premium tell	BLNONa
kn:premium you	_V>LC@
kn:price	>MJ25g
kn:price by	25O6Ra
kn:price by already	IL:KAh
kn:price from	GEBLFk
kn:price money	02?LJu
kn:price money by	7?eIJF
kn:price owed	a<CNBJ
kn:price you	WG>JFS
kn:received	.>F<B~
kn:received after	RB;IEU
kn:received before	OI/a6V
kn:received by	d@@SLA
kn:received money	5FMONl
kn:received not	aIE?@N
kn:received thanks	7NMNKk
kn:received you by	lE><3?
kn:received you money	2CKNMn
kn:received you pay	6DHMKl
kn:received you tell	LI>HFg
kn:refund	">,DXs
kn:refund amount	:KKLCg
kn:refund by	VH6?ST
kn:refund money	K8[LLP
kn:refund you	1A?NKu
kn:renew	9UCJ+i
kn:renew before	4Je8FI
kn:renew by	=5OaAN
kn:renew dated	6Va5BA
kn:renew from	JD2FDr
kn:renew itself	@,9-=z
kn:renew you	A9Y<WJ
kn:rent	8BV68a
kn:rent by	?@^/VJ
kn:rent contract	LNCNKa
kn:rent ends	3AME>]
kn:rent from	:GCMIm
kn:rent leave	@IaICH
kn:rent month starts	8HSLJV
kn:rent owed	e?<KS;
kn:rent starts	?H@E?j
kn:rent starts dated	GNBOMd
kn:rent we	8]9LEa
kn:rent year from	@O;OMl
kn:rent you	eANIFA
kn:send	:1*2Nt
kn:send before	9BJNaP
kn:send by	RA4Fk=
kn:send form by	+H5XM^
kn:send money by	MAAG,a
kn:send owed	8?ALaW
kn:send pay	HDIG8d
kn:send we before	VH9X]3
kn:send we by	TK8V^(
kn:send you	>E=J3r
kn:send you by	'GE=s9
kn:starts	:@"@[x
kn:starts by	LBeE2G
kn:starts dated	8HNKBb
kn:starts ends	6CpEA6
kn:starts from	9H_G?G
kn:starts you	EJ7MAn
kn:subscri	,GUDE_
kn:subscri before	6H0CWd
kn:subscri by	I5YRQF
kn:subscri cancel	GKaDJD
kn:subscri dated	?K8FIm
kn:subscri ends	G=e8>H
kn:subscri ends by	OOaJOC
kn:subscri from	JJ=MKh
kn:subscri if renew	HA[>IS
kn:subscri not	<KRa?C
kn:subscri renew	?X67<a
kn:subscri year	=CaDBN
kn:subscri year ends	LMnMN3
kn:tell	>WN34i
kn:tell already	BBBK:f
kn:tell before	F<EVIW
kn:tell before we	?MB_U>
kn:tell by	);Da^H
kn:tell dated	???ICp
kn:tell ends	]HYJF;
kn:tell lateby	.HU]O>
kn:tell not	/GNcJN
kn:tell pay	sHNMN-
kn:tell we	V?9?YQ
kn:tell we before	5K7Nj2
kn:tell we by	"EJpQ>
kn:tell we lateby	2JUU[5
kn:tell you	YALA=U
kn:tell you after	:M=JFm
kn:tell you before	=JY9h1
kn:tell you by	4G,U^U
kn:thanks	/JDJAt
kn:thanks you	NKEK@b
kn:thanks you money	tDLOO,
kn:trial	*;8?Ix
kn:trial by	;H[SKG
kn:trial from	KN<MEd
kn:trial owed	ADYIa1
kn:trial premium	EGfLJ;
kn:valid	&8a9,Y
kn:valid already	DJgMK;
kn:valid by	:Cg:5N
kn:valid by already	JDL81^
kn:valid from	ECAIEj
kn:valid from already	KKgHC<
kn:valid from by	_LdHF6
kn:valid you	CFbIAC
kn:visit	57&<]p
kn:visit before	3J_;AQ
kn:visit by	[CI:XF
kn:visit from	HM@M?l
kn:visit we	9KAJJf
kn:visit year	GJ:IO]
kn:visit you	Q>=BQU
kn:want	[:)43]
kn:want before	;K.IW[
kn:want by	T?CIe8
kn:want tell by	8KTOTR
kn:we	[R2=6i
kn:we after	dDEF3L
kn:we already	Y@@IAX
kn:we amount	VbDDC3
kn:we amount lateby	AGKJFc
kn:we before	L@9MhD
kn:we bill	7EGMIq
kn:we by	P==X[K
kn:we by owed	FfMMB5
kn:we can by	kJEWD;
kn:we closed	>JBK=q
kn:we contract	?KNGH[
kn:we debit	^]CGK7
kn:we ends	)FCFBi
kn:we from	.h/E8[
kn:we from you	fMHLL<
kn:we lateby	IPQYW;
kn:we leave	9FCHBg
kn:we money	9c^?CE
kn:we money by	tF=G@4
kn:we money you	1?KLLk
kn:we must	IK^J<L
kn:we must by	gI5UK,
kn:we new	c9;H9R
kn:we not	J;PH@a
kn:we not by	MN^QB:
kn:we owed	CFDJ>o
kn:we pay	3>@L@r
kn:we pay before	cNNLL<
kn:we pay you	5AKMKn
kn:we received	/^FJDS
kn:we rent	8I[LBP
kn:we send	IEW=[F
kn:we send by	:GBHEj
kn:we starts	;GDJaS
kn:we tell	M@JWHV
kn:we tell before	EJWVM<
kn:we tell by	8FUQOS
kn:we tell you	BMALHe
kn:we visit	aAAFNI
kn:we want by	KK?GB]
kn:we year	[C_K7C
kn:we you	ASF;TX
kn:we you before	2J+^_M
kn:we you by	^<T&s"
kn:we you debit	a;;MIK
kn:we you from	ILCNGj
kn:we you lateby	?G=[AW
kn:we you tell	JI:HFh
kn:week	T8I9SR
kn:week before	^Lf;:5
kn:week by	QG2AT]
kn:week from	BJDMDn
kn:week starts	:FSGSQ
kn:within	P8@U;X
kn:within by	LG?F[N
kn:within week by	YL@G6S
kn:year	C;R3@i
kn:year before	=<'RaV
kn:year before debit	CKNNNa
kn:year by	W7UDOG
kn:year by already	IMPD=W
kn:year debit	:_JNJO
kn:year ends	@BeE>K
kn:year from	0GAJCq
kn:year from already	MNhKD9
kn:year goeson by	LNfLM9
kn:year insurance	LU4MIg
kn:year money	cN4KGD
kn:year owed	fC=HV3
kn:year we	9_<HDU
kn:year we by	QG;6ZS
kn:year you	J<XG[G
kn:year you by	KIWR.X
kn:you	KNG<Of
kn:you after	LFeC:I
kn:you already	5<@AaS
kn:you amount	)Z@LHh
kn:you amount lateby	fMKKG<
kn:you apply	6CSK/a
kn:you apply by	OL]F]<
kn:you before	L2D<dL
kn:you bill	IV?JF_
kn:you bill by	OJ;Zb=
kn:you bill you	Y>JK[H
kn:you by	H<UTVL
kn:you by already	8Hz;./
kn:you by lateby	:NBQg=
kn:you can	8C=IMk
kn:you can by	<Ed)GQ
kn:you can from	CMEJ5q
kn:you can pay	kK<HH6
kn:you cancel	0A7a8g
kn:you cancel by	AI7aKV
kn:you closed	TERV=L
kn:you contract	-AiN8D
kn:you contract by	<J,g8d
kn:you contract starts	MJ,HKt
kn:you cut	,?IHT_
kn:you dated	X;0E1b
kn:you debit by	S69AP]
kn:you debit ends	C;VHAV
kn:you deliver	EDbG5T
kn:you ends	GCj=I=
kn:you ends by	aJLDFH
kn:you form	PUCF)^
kn:you form by	6JA@<l
kn:you from	S[2C4^
kn:you goeson	98a>7S
kn:you goeson by	5JaC2L
kn:you guarantee by	HMBKJa
kn:you if	-:MFJg
kn:you if by	4KUH?g
kn:you if you	:BBIdR
kn:you instalment	MKhB>A
kn:you instalment money	8CLOOj
kn:you instalment owed	oHJNE4
kn:you insurance	9NU@?X
kn:you insurance by	FIWH=R
kn:you insurance cancel	9K]KKL
kn:you insurance ends	QEkCB5
kn:you insurance leave	EEVA@S
kn:you insurance renew	9=AEIf
kn:you lateby	A9ET?f
kn:you lateby by	oAg?6%
kn:you lateby day	=DkI?8
kn:you leave	T>f;2>
kn:you money	cY,E;?
kn:you money before	hJ]MF.
kn:you money by	5=WB;k
kn:you money ends	Q>aLL;
kn:you money from	=@@OMl
kn:you money owed	=KINKf
kn:you money pay	7KLOLk
kn:you money you	W@BKFQ
kn:you must by	DIY4d2
kn:you must not	9cYB?@
kn:you new	OY+AVK
kn:you new bill	=AKOJg
kn:you new by	=INJaN
kn:you new owed	;a?OUD
kn:you new visit	LMJOc;
kn:you not	F7UCaM
kn:you not before	KIa[2B
kn:you not by	;HNFTZ
kn:you not you	<AXA:T
kn:you owed	H4MH&l
kn:you owed by	YDHCg%
kn:you owed money	1DMNNp
kn:you paid	3F7LGx
kn:you paid by	6@dK>[
kn:you paid money	=MMPOe
kn:you pay	UK3?9Y
kn:you pay before	LH<E;[
kn:you pay by	o=cA4,
kn:you pay lateby	RGB=<W
kn:you pay money	C3BMLf
kn:you period	JEaa56
kn:you permit	ROJV6U
kn:you permit by	AGcDf'
kn:you permit ends	EHlKC9
kn:you please by	SGEMa7
kn:you premium	e??HGA
kn:you premium by	mLHE;4
kn:you premium money	E<ELMb
kn:you premium period	V]^MK9
kn:you price	?H[EHK
kn:you price by	]KGK7O
kn:you received	>BXI^B
kn:you received by	LJ6?O^
kn:you refund	?JBF;l
kn:you renew	5:JTQX
kn:you renew by	AKSI7a
kn:you rent	a/PBQJ
kn:you rent by	UJaF6F
kn:you rent ends	>IPKHU
kn:you send	;<8ATe
kn:you send by	[J5Da<
kn:you send owed	9AFNXZ
kn:you starts	;S-FaQ
kn:you subscri	M2[34R
kn:you subscri renew	Ca4AHR
kn:you tell	"^B5Qa
kn:you tell before	KL<If4
kn:you tell by	FF>aY@
kn:you trial ends	EFfKH?
kn:you valid by	EJiD4A
kn:you visit	G=%DaW
kn:you visit by	=L^FKS
kn:you visit you	cHCKGK
kn:you we	O-L5.f
kn:you we by	>CP6aP
kn:you we from	JE@MCj
kn:you we you	<@5IV]
kn:you week	WDQE7N
kn:you year	J5X@3Y
kn:you year by	;LTI?^
kn:you year ends	FFtJ@.
kp:after	H?TB[L
kp:amount	Za=?FP
kp:apply	WA&GTb
kp:before	ZFV>RH
kp:bill	vE/@5V
kp:born	%;IA^^
kp:can	[<I@RT
kp:cancel	"RE>:x
kp:closed	J6:>_]
kp:confirm	"5@A-~
kp:cut	aW67FZ
kp:dated	f>FALJ
kp:day	@AV9ZU
kp:debit	ZmKa?4
kp:discount	:3G=Rj
kp:form	<UBHiI
kp:free	6I2VQk
kp:from	?HcHQK
kp:goeson	.hJrL;
kp:guarantee	"4z5IC
kp:if	AMETaM
kp:instalment	raLDC,
kp:insurance	AWnN4B
kp:itself	4m=qA@
kp:lateby	UIQ=TM
kp:leave	3YStK>
kp:money	kY;J6P
kp:month	=ZYaGF
kp:must	J<T;aQ
kp:new	/[9WgN
kp:offer	)GMBDt
kp:owed	k^3;ND
kp:paid	ICR7YT
kp:pay	rY67QE
kp:period	U[QOI@
kp:permit	5>uIQ<
kp:premium	le@O/=
kp:price	GONb=P
kp:received	GBMG>h
kp:refund	,7>0L~
kp:renew	4DP~<:
kp:rent	TIbJI@
kp:starts	;BpFY6
kp:subscri	IR?lTB
kp:tell	5IELaZ
kp:thanks	;M@<Ya
kp:trial	8MbcV6
kp:unless	J6a5UL
kp:valid	0B~J1.
kp:visit	E6S8jF
kp:want	3MUgKF
kp:week	:ZN8aK
kp:within	/HZ>]T
kp:year	5aaaCH
last	GDg<Af
n:!	MCJH6[
n:%	:8k==N
n:.	LaP@;V
n:;	KQ<8Qa
n:?	Ea;Z;I
n:a	R9QK;a
n:aan	_=7<*c
n:aangifte	@IFNCe
n:aankomst	?C8IdA
n:ab	>MB?Dj
n:abbuchung	[b2A?+
n:abc	;FaJEL
n:abgeholt	DJ:MDm
n:abgelesen	=HDLIm
n:ablauf	L;cA3A
n:ablesung	@>7I;m
n:abo	GJf0?T
n:abonado	8FDKJj
n:abonnement	J;@V6i
n:abono	,5SC>r
n:about	7MMGQ_
n:above	PN<MHc
n:abre	;G4D;q
n:abrechnung	=KBLIk
n:abrechnungszeitraum	?J8ICp
n:abschnitt	<K:Fa[
n:abzug	fFDHF<
n:acaba	T:p>2.
n:accept	]A6?h1
n:acces	?Gg?<;
n:accident	<GFKFg
n:acconto	3<JJJp
n:account	Oa8L>W
n:accreditata	6?DFBj
n:accredito	B<DMAl
n:acompte	=EMNMf
n:active	@I_GBG
n:activity	CL?KIg
n:actual	>GZE<Y
n:addebitata	@U@LAU
n:addebito	1p8B?;
n:added	/>9I@p
n:addres	=I0HGm
n:adeyemi	3jAHD:
n:admission	;K>D;j
n:admit	:C[J;P
n:admitt	BK=MDl
n:adult	DGaI;H
n:advance	RB=KEW
n:af	)bh8N0
n:afgesloten	ZH3E@a
n:afschrijv	?hGKH<
n:after	S=a9AO
n:again	P>DAVX
n:against	VH_LG>
n:agent	NG:CS]
n:agm	LC4B,i
n:agre	MBVA;T
n:agreement	BFF<Pc
n:ahead	bC9HTF
n:aid	:BaFUF
n:al	D@THKY
n:all	YVL;CM
n:alla	O<cGO:
n:alle	<CTDUQ
n:allgemeinen	HL@GCd
n:allow	NCSF8R
n:almansa	aILLL@
n:als	]FWX69
n:also	lNEa?+
n:alta	;BCKFg
n:alter	BIKMJa
n:amount	a1BGAP
n:an	KHK<Ma
n:ancora	>KbBX=
n:and	OCaBGN
n:angebot	FK>HGb
n:anmeldung	:H3@iJ
n:anno	>D:AXc
n:annual	H?2<Tb
n:annuelle	?4QC;[
n:annulée	DLCFId
n:another	J@N?5_
n:anreise	:D:JcD
n:ans	@LaH>K
n:answer	2L?37r
n:ante	d4ERb1
n:anterior	<DCJGj
n:antrag	BH7GZY
n:anual	1@hC:B
n:any	V;>JNV
n:anyone	>MGMBd
n:anzahlung	bEEK?I
n:apertura	@K?HXY
n:app	HA,UaC
n:appeal	,I;=[[
n:appear	:LDK7p
n:application	2G3EZ^
n:apply	:I8J8s
n:appointment	5BLF[M
n:approv	4CQCV[
n:apr	aC@E:E
n:apre	GB<>8n
n:aprè	>>jQ4;
n:are	k8H;EL
n:area	LMHOGb
n:arequipa	AF@LEj
n:around	78ID-q
n:arrear	HBCH;a
n:arriv	L@/A-u
n:arriva	SCaF=I
n:arrival	3=/DgB
n:arrive	B5S<Aa
n:arrivée	AE9IcC
n:as	.NVDEe
n:ascensor	aGFIFD
n:asked	UF4F5a
n:assessment	DF8HKb
n:at	J>?ACp
n:attend	VKDH9]
n:attiva	JKaHCH
n:au	J=YHAY
n:auction	2J>L=t
n:auf	94e9;O
n:aufnahme	LMBOLc
n:aus	-@WGHc
n:ausgabe	>;8KBn
n:ausgeführt	BI<MGh
n:ausgestellt	CH>K?s
n:australia	CMNL=d
n:auszahlung	):<H;x
n:auto	OaEaB8
n:automatically	X9C:Fa
n:autopay	5l?FF;
n:aux	ATWD?N
n:available	5BUA=]
n:avant	V.L]V>
n:avec	@FVH@X
n:avenue	JOKOCc
n:avez	aEIH]0
n:avis	;;BBBo
n:aviso	HI@REa
n:avoir	ALKNLb
n:avviso	?B<F@l
n:award	YCKE3R
n:away	N5L=Fa
n:año	LKbCND
n:b	B5^=IS
n:baby	EC9H0m
n:back	E<?=aX
n:bail	CGfFF>
n:baja	3AZa0G
n:balance	LHJG<a
n:banco	Sf9C>=
n:bancomat	BJLNNa
n:bank	Pl&BFL
n:bar	/F>IUj
n:bath	=LaL@T
n:be	JOZ=CX
n:bedingungen	LK9HHh
n:bedrag	ZE7?8Y
n:before	D:U?WW
n:befristet	=EW>6T
n:began	6E0G?y
n:begin	=@"DTi
n:beginn	G7/BOa
n:beginnt	EJ8LAm
n:begint	C@>FfC
n:begleichen	nGJGK5
n:behandel	GHGNHc
n:behandlung	9J?MHp
n:bei	aDR6U=
n:beim	R[>F9[
n:being	J>[D6U
n:beitrag	.^BH=b
n:beitragsrechnung	=@DHFd
n:bellinzona	UI;KDZ
n:below	Fa?HUN
n:benefit	O@aIEJ
n:bereit	BEME?b
n:bescheid	CF<I>l
n:besteld	CDCNDl
n:bestell	FCEJDd
n:bestellen	<G98aX
n:bestellt	JB<I;c
n:betaal	mGG@<6
n:betaald	X<N><N
n:betaaldatum	LR?@CS
n:betaaltermijn	dDELMB
n:betal	Me+@;D
n:betalen	Q:=@:Y
n:betrag	Ub;;;B
n:betriebsferien	FM<JBf
n:between	6G?JKp
n:beurt	8==IaL
n:beyond	>MfIE>
n:bezahlt	18IGBq
n:bien	ZA<ICU
n:bijdrage	cA@JGB
n:bike	WF?J:Z
n:bill	L<IE<g
n:bin	?DFL]K
n:birth	JMHNLe
n:bis	M8SSUI
n:biscuit	;FMLGi
n:bisher	LL9KJh
n:bitte	hAJUO"
n:bleibt	<ILC5g
n:blijft	?C)E;x
n:bloccato	AG:G@m
n:block	BM9L_O
n:blood	=C=DYR
n:board	*B5Faa
n:boat	HNFNIe
n:boiler	N=PCSO
n:bon	:I^J:O
n:bond	BBZF:T
n:bonifico	U,:A=Y
n:book	;>W?Fa
n:booster	5?9IfP
n:born	DIAJEn
n:both	]J>INR
n:bought	8=6F:|
n:box	E4P>,h
n:boxe	:F@I]Q
n:branch	DI<G_Q
n:brandt	HMINFc
n:break	MGI=eE
n:brest	JKAMFc
n:brief	CC3TT[
n:bring	RE<AHW
n:brought	9FHK[W
n:buchen	Pn@CC&
n:budget	DLHOJd
n:build	?K=MHh
n:bulletin	WF>J7a
n:bureau	[JGH@S
n:burgo	FM<=Ei
n:busines	ZCRB;L
n:but	_KaC8>
n:by	aEAIbG
n:c	JCC<S_
n:caduca	06o@:@
n:caducidad	>=vHE'
n:caja	MV5A9_
n:calendar	aH8K[=
n:call	M4DJTU
n:calle	GGEJAg
n:came	MD7I<i
n:camp	0B4BhC
n:can	J=0:^a
n:can't	9IjJ:G
n:canada	I>[;7S
n:cancel	.A"sSF
n:cancele	GM?aGD
n:cancell	+8EaHc
n:cancellation	<E7LYV
n:canone	R^7E7M
n:car	E@[C9U
n:card	HFZ:JW
n:care	BE_E5T
n:carga	=a=IDL
n:cargo	KZ3Z8I
n:carnaval	KKINCa
n:carnevale	GI=JTU
n:carol	CMGG@d
n:carri	6<JC:_
n:carta	>oZ??-
n:carte	TX+>Va
n:casa	6J>?^[
n:case	NDFeMG
n:cash	^B<E7Q
n:cashier	DMDM<k
n:ce	KZ_<5C
n:ceas	AEmHC5
n:cease	=CgK@=
n:centrale	BC_@3Q
n:centre	9LYENR
n:centro	HI@J_L
n:ceremony	=K@MWU
n:cerrada	ELDKCe
n:cerrado	@F?I@i
n:certificate	>BM@VY
n:chang	P?CG/c
n:change	*<X>UT
n:chaque	?B:ATi
n:charg	Md">=O
n:charge	BNA6Ki
n:chat	<E?Daa
n:che	+WU;QO
n:check	^Ia<BC
n:chez	;ATSTM
n:chf	q10D1A
n:chiusa	CJ:G=n
n:chiuso	BI;G>o
n:chiusura	HLFMIa
n:christma	EA6C1k
n:chèque	R6GHBa
n:ci	X=HK]@
n:cierra	4:e@7O
n:cita	:>AGaR
n:claim	KY7@RV
n:clas	3:^;SG
n:class	AJ@L>o
n:classe	LOLN9i
n:clean	7BGK9l
n:clear	d<-@;S
n:clerk	]LGK>L
n:client	_C5a9E
n:clinic	2EEEaT
n:clos	S;VAGU
n:close	A7Uha5
n:cloud	DGYD>S
n:club	O>VKKO
n:clubhouse	SK=L_J
n:co	;AVIZL
n:coach	ID;CS[
n:code	KAS=LQ
n:collect	^a">IC
n:collection	aNIE>G
n:com	cBT=2I
n:come	OII4=]
n:coming	U>/E-^
n:commenc	6C5F?w
n:commence	CH1HX_
n:commencement	CG>K7s
n:commission	AH@IAe
n:committee	XH;I5Y
n:como	TDHc8B
n:company	7aTKBH
n:complaint	@K@I;j
n:complet	0CcH7Q
n:complete	:LKJRa
n:completion	WB9JAT
n:compra	8@Y?=Z
n:compte	Ja0^><
n:compter	9<:I<y
n:compteur	DF?AUa
n:comune	@D8F7l
n:con	HDLJ=a
n:concedida	7CDLHj
n:concepto	CEMLKd
n:concert	GC:HK^
n:conclud	9FrE>3
n:conclude	AGiJC:
n:confirm	OJ8HcF
n:confirmation	=D?E<j
n:congé	@L6=<k
n:constaté	<MKMCi
n:consumi	AJBNJk
n:conto	0_:>8V
n:contract	+BRF8b
n:contrat	0A_5>P
n:contrato	Q<;PNe
n:contratto	9<SK=X
n:contribution	MH8G<a
n:controllo	E9<BgA
n:contrôle	>G9KZa
n:copertura	IIe?B@
n:copy	6HRHDe
n:correct	;HHMHe
n:corso	.6i=,I
n:corte	RF=I:d
n:cosa	]aCDD/
n:cost	EH;HYY
n:council	?EPH:b
n:count	<C8DTd
n:counter	U;KCRM
n:county	LL>M@f
n:coupon	RC3?0o
n:coupure	QKCG=a
n:cour	5@Q>@f
n:cours	>LDLZT
n:course	6C>I4t
n:court	P;J:QT
n:couverture	AEaI@D
n:cover	H@XA;W
n:coverage	7ARBCX
n:credit	F:VG2a
n:cross	CKINFc
n:crouch	JLENJa
n:crown	4G9IfB
n:crédit	FFKLHc
n:cs	DMDMJe
n:cubierta	;FfB<B
n:cuenta	Oc/?3N
n:cumple	IFhDH>
n:cuota	GN;GAa
n:current	K;WCQO
n:curso	;GhH5G
n:customer	HK:MIi
n:cut	jF7G7L
n:cycle	<;;HGm
n:d	1ARC<]
n:d'effet	FJ:LFl
n:d'envoi	>LDKAh
n:d'expiration	@IYLLK
n:d'hiver	CJIK?b
n:d'ici	f-AZO7
n:d'inverno	=DKJbD
n:da	@TRIUP
n:dag	47Y,JY
n:dagteken	<G?LCq
n:dal	9NDHFg
n:dall	GJBF@e
n:dalle	BFHFFd
n:dan	CT?Mj7
n:dance	AHBICf
n:dankend	D>HLKa
n:dans	XGMB?X
n:dass	ON9GDe
n:dat	YB5]DP
n:data	Hb@?+T
n:dated	OE:F>m
n:datum	H5A7^V
n:dauert	CJfD@G
n:day	UFLH2Z
n:days	V8V69S
n:dd	SG=M?b
n:deadline	N2*On;
n:deal	2AaECQ
n:dear	cBEDAD
n:debit	Uc%<<F
n:decision	3I>APh
n:declan	AI?@M^
n:declaration	=ESFaO
n:decorrenza	7=b@0K
n:deduction	w::G9.
n:deine	JM;<Hk
n:del	CCKILc
n:delinquent	h;0GAD
n:deliver	CE3E]S
n:deliveri	AL?LAg
n:delivery	Q<QB=X
n:della	<HZKCR
n:dem	VMT4CT
n:demand	UF?H?V
n:den	9MTMWR
n:depart	@K<MYO
n:departure	@F;LP[
n:deposit	T:9CG[
n:depot	TN<KO[
n:depui	MB2C4q
n:depósito	58eI@P
n:dernier	68Ca&g
n:derrama	aa5IC/
n:derzeit	KEfFGE
n:des	Z7<ELT
n:description	>ALKLj
n:desde	4N7=9x
n:detail	(B_DdG
n:deuxième	KFBMBc
n:devi	CL<IWd
n:di	HFAVaG
n:dica	9HNLXL
n:dicht	GJ9G8n
n:did	4L6JGr
n:die	CG2KOh
n:died	FLGMEa
n:dienst	FKEMDg
n:dienstag	7?6?k;
n:dies	D<l[>6
n:diese	VDVTS?
n:diesmal	<ZDZIF
n:dinner	GG=FXQ
n:dinsdag	NG9Bj;
n:direct	-Y3?Va
n:disappear	8?aIa@
n:discharg	_H4G:a
n:discharge	YI5I4X
n:disconnect	5GgNJA
n:disdetta	=@(mCN
n:district	5IAE8m
n:dit	^LZ7G?
n:do	g)O:N:
n:dob	;E9I=|
n:document	@I?KX]
n:doe	9E;dX;
n:doen	I:>DK_
n:dom	EF?J@f
n:domain	5ERBEe
n:domiciliër	2e5A9M
n:donc	=ELaOE
n:donderdag	F<:EaI
n:done	C>I@S^
n:door	5X)O*l
n:dopo	B@2EaW
n:dos	bR?HW<
n:dose	&90DeX
n:dossier	FL:NDh
n:down	?>XALU
n:dr	D@7G]O
n:draft	UZ6B=Q
n:draw	+C:H3~
n:drei	KDG@Aa
n:driv	7I8DcP
n:drive	3F[DNM
n:drop	R:>AcF
n:dropp	<L<NFq
n:dt	a87G4S
n:du	@JGE?s
n:due	X>D@aF
n:dues	?^AK@R
n:dura	BMaC@K
n:dès	>AWD=[
n:débit	Ea7FBP
n:débité	>gEKJ;
n:début	AAAE=f
n:décompte	JLGNLa
n:délai	_<HY7C
n:délivré	DJ3LDq
n:délivrée	GF@MDd
n:départ	DJ7LTb
n:día	aF4NUH
n:días	P>a?=F
n:dû	A[?F<Q
n:e	d?[BA<
n:each	Z[2E<J
n:early	CG2JCo
n:earn	9JbHAF
n:easter	;LBKU_
n:edition	?IHMFi
n:ee	<JEG=g
n:een	<BI>:n
n:eerst	>[IGAU
n:efecto	>=D>5j
n:effect	-C^A3U
n:effective	M>IC<^
n:eft	DKCJBc
n:ein	VVUYI6
n:eindafreken	BE>MEi
n:einddatum	8;{A8'
n:einde	CFoBA4
n:eindigt	J5S=9V
n:eine	]HU?>H
n:einen	aA]B9E
n:eingang	TA>T?W
n:einlösbar	;Db@8K
n:einschließlich	U@GaP7
n:eintritt	HJAMGg
n:electric	aKGM?R
n:electricity	3@ZCPT
n:elle	GRgJH:
n:em	5?YEFW
n:email	?H<QV]
n:emergency	DNELHd
n:emessa	DGFJ>k
n:emisión	:F=JAu
n:emissione	AA>L?l
n:emitida	@DDKEh
n:emitido	=E=LAm
n:empiezan	GG@IPY
n:employer	BMDOKe
n:employment	EJEKDe
n:empty	EF*AMd
n:en	I@NFK^
n:encaissé	8KLONi
n:enclos	>MHKLa
n:end	E>TF=Y
n:ende	D5NA0[
n:ended	)@1B<y
n:endet	A6aZ*B
n:ending	PLi?:@
n:ends	(=pC5H
n:energie	KKELJa
n:engineer	5B;JZU
n:enter	CIQF?a
n:entrada	CE>JaK
n:entre	AFEK9n
n:entrega	@?8GTY
n:entregado	EHDNAh
n:entrichten	gJGJG8
n:entro	e-Ca_.
n:entry	ZHQF8N
n:envelope	eHEIM>
n:envoyé	EK@J?g
n:er	aC/N"X
n:era	3>9I?s
n:erfolgt	:VFJHb
n:erhalten	/<BHCr
n:erinnerung	DGHHGa
n:erlischt	?Fh_A.
n:erstmal	:^f2F;
n:erwarten	kAAIZ0
n:esce	DD=J<m
n:escrito	HH4RVV
n:eseguito	<:3HaQ
n:est	O2W.@a
n:estimat	9ADGNa
n:estimate	2I8H>r
n:estratto	LGGKKa
n:eu	EI;LEi
n:eur	bX2@/H
n:euro	a4(;"g
n:even	XB2:I]
n:every	FA4F]Y
n:everyth	8K@G?j
n:ex	DMGGHa
n:exam	,@4EaW
n:examen	;D<CVU
n:examination	0D5Ia^
n:example	=CoQ68
n:exchang	?H=LEi
n:exchange	:HCM>o
n:exercis	;L9JBo
n:exigible	lQ<F?4
n:exp	*1p;/=
n:expect	a9HD*P
n:expedición	IMFNFe
n:expir	-7g@7O
n:expiration	.9aB7J
n:expire	;3g@X;
n:expiry	,>oB=?
n:extend	>Kc=EH
n:extra	L=9HUW
n:eye	CI;M[U
n:f	D:KDUZ
n:fa	aKHK@C
n:factura	W4=AVQ
n:facturado	HIHMKd
n:factuur	5DDKGy
n:factuurdatum	DEEKHj
n:fair	<KJMXR
n:faire	cLDRD>
n:fait	?@)C3y
n:fakturadatum	;H@JCm
n:fall	f8@>1G
n:famiglia	;GDLGj
n:family	9FGLDk
n:far	=JfICI
n:fare	8GOC^[
n:farm	:HIHAk
n:fase	ELGNHf
n:fattura	+U1E?o
n:fatura	.HEJCr
n:february	gIGI@;
n:fee	Z30<<V
n:fees	l=2D;=
n:fell	EK@K@b
n:ferme	[F<HAV
n:fermeture	LMGNEc
n:fermo	BLaC=M
n:fermé	IJ5KBt
n:fermée	FH>LBk
n:fest	fAOH>B
n:fetch	GEXFbB
n:fibra	HIENHd
n:fibre	CMLOJa
n:field	?KKK^J
n:file	MS7=TV
n:filed	9L1HaV
n:fill	U?:K:[
n:fin	Q5U0-P
n:final	aJP;,K
n:finale	DI?L6p
n:finaliza	BGiHH9
n:financial	>LTMEY
n:fine	]<S@FE
n:finisce	=Tp@42
n:finish	'<o<"P
n:finit	B@q><0
n:fino	Q4UVFJ
n:fire	?J^K8L
n:firma	g<PA0@
n:firmado	9FAA^T
n:first	YX6?MN
n:fissata	@AFDbJ
n:fitt	HA3G4n
n:five	WJKE=S
n:fix	ZMZH;A
n:fixed	=@WCOS
n:flat	(EUFLa
n:flight	=J:M;u
n:fly	3BU?[S
n:flying	ZD;J=T
n:follow	Q?4G2a
n:food	9GAL@k
n:for	HKC?U]
n:force	3B_B3P
n:form	Q>'TaD
n:formule	E@?Y:b
n:forward	4GAGYg
n:four	@FU@,i
n:fr	IZ1>d@
n:frai	5I9QdF
n:fram	=GaKAD
n:frame	FKmGB6
n:frau	@H:K9q
n:free	<2O3Gb
n:freitag	YC4aW@
n:fri	X:*I^D
n:friday	U;aPQA
n:frist	[?-4.a
n:from	@PDDFi
n:frost	[C7J;V
n:fue	<;9D@p
n:full	N>LCWS
n:fund	TCQ?+Z
n:funeral	;IBJ:l
n:further	ZG8LJR
n:fällig	W^[<C2
n:fälligkeit	[HR<*I
n:fälligkeiten	iBIKG@
n:fälligkeitstag	S??H@U
n:fête	YLML?[
n:für	Z."W[M
n:g	8I/JCu
n:gaat	Ff#94]
n:garage	bFZEN;
n:garanti	:BY7?U
n:garanzia	=InEC1
n:garden	8II?5e
n:gas	LB>FVX
n:gate	GBUH4_
n:gave	RJ?G@X
n:geb	BD<LDu
n:geboren	FHCJGh
n:gebühren	V:JGJO
n:geen	[8DFAS
n:geht	96kX.@
n:gekauft	AF?LFf
n:geld	gL"*AP
n:geldig	@DJ=8a
n:geldt	7HI?VU
n:geliefert	;G;KCq
n:gemeente	?G;J7m
n:generat	AJCE=j
n:geplaatst	DG<C@l
n:geschlossen	<GeC2B
n:geschrieben	?JBLIe
n:gesendet	IH=G<j
n:gesloten	DG8H7s
n:gestione	HL>KBf
n:get	L>a;KN
n:gets	eME@R=
n:gibt	<J@FOf
n:gift	RE<H?Y
n:gilt	Q?c2,L
n:giorni	Q<VG>N
n:giorno	YMN=RF
n:giovedì	S?8P]D
n:give	aEAQ0N
n:given	WC)U%g
n:già	9C=C4o
n:go	i.L="R
n:goes	X[Y;,C
n:gold	IH?JBe
n:gone	*A[B4[
n:good	A8b==N
n:got	WG4EPU
n:graag	gA6<])
n:grace	mE;a>,
n:grant	ODCC9b
n:grati	4><4Vm
n:gratuita	@H1;gR
n:green	9JLFZQ
n:gros	8KAMKh
n:grundsteuer	e=>HBE
n:gst	>GFDEi
n:guarante	:FiF><
n:guest	DNCI>g
n:guthaben	EIFHKa
n:gutschrift	@KGMGc
n:gym	>[iKF;
n:générale	@F@EXN
n:gültig	ADWB:W
n:h	SDYF'T
n:ha	cCaG=4
n:haben	W;-:WV
n:had	Fa3M@^
n:half	]R)BWJ
n:hall	1APDR^
n:halv	[<KMKM
n:hamburg	GK<L:n
n:hand	J@9ZUW
n:harbour	;ALZ6a
n:hasn't	VI?Z7S
n:hasta	V+T[ID
n:hat	<EQF2j
n:have	fASOD;
n:haven't	UHPNT?
n:health	5a<BhI
n:hear	P?/RZN
n:heard	aK>K@Y
n:hebben	A@<FCk
n:hebt	>>4BTa
n:hecho	>EFKFf
n:heeft	=DDHCg
n:held	c='F%V
n:hem	>HEK:i
n:her	S>4<VY
n:here	UE[@EM
n:herinner	:>BK=m
n:het	eJGES>
n:heuer	aC_D@>
n:him	>E;DW_
n:hire	P@[B9G
n:his	ZA,@TW
n:history	7?FK<k
n:hof	BIZ@?V
n:hold	W9R:MM
n:holiday	Q?PD5W
n:home	F@:>Y^
n:honour	XJVJ=D
n:hot	@FXE@S
n:hotel	BA:FXW
n:hour	DI=HKj
n:house	XERF9M
n:hp	KL?MMb
n:hrs	>GQI]N
n:huidige	KIaJH@
n:hut	@LXMa?
n:huur	>?>G?m
n:hygienist	BH>LXN
n:i	BTZA3V
n:i'm	4J@J?q
n:ice	AMPK9a
n:ich	P=P>D[
n:id	<HXDcB
n:if	Q@G9QW
n:ignore	3KCKFl
n:ihn	_aS974
n:ihnen	5?C6Ug
n:ihr	H9SEE^
n:ihre	4HSNYW
n:ihrem	W]?KG;
n:ihren	5FXXZ?
n:ihrer	DD8C^M
n:im	GSO@MW
n:importe	^<>@8O
n:importo	OaDDB@
n:in	E@=FSg
n:incasso	6W?GBU
n:income	6HFGba
n:increase	7GKMMl
n:ingang	>GCH>m
n:ingangsdatum	FH:KCq
n:ingreso	eCCIHD
n:inicio	9ADER_
n:inizio	EEAH>k
n:inleveren	:Ea6e1
n:inspect	6E[D5X
n:inspection	5;JBSZ
n:install	7:9H@o
n:instalment	fJ4C@E
n:instead	DNINIc
n:insur	>GKD<]
n:insurance	0>I9<j
n:interest	M<TFAV
n:internet	DIWG?Z
n:interview	@J7HaI
n:into	2>OI<j
n:intérêt	7VIJGW
n:inv	>JGMJi
n:inventario	HK?IXR
n:invierno	AN;I=i
n:invoice	MB;JEd
n:isn't	SJR8AS
n:issu	.G9IA~
n:issue	NDPF9Y
n:ist	F5Y9gD
n:it	cAJBGN
n:it's	_:i>;7
n:its	O=W?FL
n:itself	VU5A:V
n:iva	=c]KH7
n:jaar	99a2/T
n:jaarnota	HG<JEf
n:jab	=F;GZa
n:jahr	PTN:AQ
n:jan	RG:LEW
n:january	QAEK?W
n:je	F_13ZU
n:jetzt	8ZM98Y
n:join	3H5F8{
n:jour	M<URVD
n:journey	AJ]J7U
n:judg	BMDNDf
n:judgment	DMLOMa
n:juev	ADAJdI
n:jun	gE>FA=
n:junta	C:8DaT
n:jusqu'au	E+VZ@R
n:just	QP.NWU
n:k	W?ZH=G
n:kan	G>>Q]N
n:kann	AK@6aY
n:karte	>69HGr
n:kaufdatum	BK=NHl
n:keep	V9C>IW
n:keer	UOAD5a
n:key	[D^BJ8
n:keys	@HdLO?
n:kg	3A<IBp
n:kids	IKCL>a
n:kindly	_KG@a3
n:kitchen	WCW?UB
n:klaar	:a9@7b
n:klasse	;J>L?o
n:km	<K@K>p
n:know	1FWWa&
n:kommt	,L+?[X
n:komt	Z71BWN
n:konto	_R3T9B
n:kontoauszug	BLGLId
n:kontostand	=C@K;o
n:kr	[H<KAI
n:krijgt	;B>?4p
n:ksh	hE<K9@
n:kunt	=H[4LX
n:kwh	5>iGHE
n:können	0MI3^T
n:kündbar	:<Em8.
n:kündigen	<K7eCS
n:kündigung	:DFi5E
n:kündigungstermin	BET[D<
n:kč	dGAJB?
n:l	@<1I>t
n:l'agence	AD?W]C
n:l'année	[A@<4V
n:l'échéance	aAa@J:
n:la	TV9OLT
n:laat	<F]OT1
n:laatst	8F@]8[
n:laatste	S+VW>K
n:labour	AIjI:@
n:lady	SL;KFX
n:land	RG5D_H
n:landlord	^F<B;S
n:lang	SFCI9a
n:laps	/?bB:L
n:lapse	2F]G?M
n:larkmobile	EC>JBq
n:las	J@PBNV
n:last	I<P<5f
n:lastschrift	:[GHBP
n:late	N6JC-^
n:latest	fCH7KA
n:laufende	?Fb78I
n:laufzeit	>@a39U
n:lausanne	IKFLGc
n:lavori	DKEFHb
n:league	=JDKCf
n:lease	>8M9Oa
n:least	aGIF:R
n:leav	KKC2P[
n:leave	@=IT"n
n:lectura	>CDLCg
n:left	*=aF,]
n:leistung	:EJJBk
n:lena	E?aG@X
n:les	BT@1P[
n:lessen	AMGNEe
n:lesson	D8S>[P
n:let	FJSRY1
n:letter	S=3=G[
n:lettura	CH>IM]
n:letzte	HY35&e
n:letzter	O/YM*O
n:lever	CH;KK]
n:ley	BD4DAq
n:li	MGA?[R
n:library	PFVI]>
n:licence	@FbCDJ
n:licens	=HSAKU
n:lieu	=R6EYS
n:lift	JBVE2]
n:ligt	@E?E9l
n:like	eJ]FV*
n:limit	[C5I:S
n:limite	Z<XSB@
n:line	+@S=>a
n:liquidación	KOBOLc
n:list	5@I8Ma
n:little	<GIL?i
n:live	@K7JAl
n:livré	GI?K?i
n:llega	@GSF;a
n:llegada	HKFNaC
n:loan	W9CCUS
n:local	A<?MaS
n:lock	+5c=j4
n:lodg	==2JXf
n:lodge	VH9HTW
n:loi	IJDLHb
n:look	QC4AWU
n:loopt	L/V27Z
n:looptijd	ENkED5
n:los	T::>Ja
n:loss	?NGMFf
n:lost	;FaHDK
n:lot	aJ;J:W
n:lundi	@J;Z5f
n:lune	CAICbF
n:lyon	HKDNGf
n:längsten	]@X?=J
n:läuft	=:e6<G
n:lì	IJCNIf
n:límite	V:UY@H
n:m	F>aSKC
n:ma	C@.ObH
n:maandag	@E8YRU
n:maanden	=3VEA[
n:machine	@FKIFa
n:made	5A,@Rz
n:mahnung	ABAJAf
n:mail	"9Z=Fh
n:main	BDaDBD
n:mairie	aIGH9X
n:make	a@PD*P
n:man	PH8DST
n:management	QC9COT
n:manager	B;4=El
n:manutenzione	GL@L/o
n:mar	OF>JAZ
n:mardi	9=/AeG
n:mart	E>1>]Q
n:match	3D:JV_
n:matur	R>gA9=
n:maturity	C?s=33
n:may	GIaE:V
n:me	]@2QMN
n:mean	Z@>G]:
n:medical	>HEHNa
n:meet	O@7EBe
n:member	FXI8KW
n:membership	2=a6>V
n:meno	;<>ADn
n:menu	<J7K7u
n:mercoledì	Q>8T_D
n:mercredi	;DKHaN
n:mese	?;ND=a
n:mesi	@;b6:T
n:met	M<XSFK
n:meter	8BOEDb
n:mi	2<36Z^
n:mid	JO=OHh
n:midnight	UDaD8J
n:miete	^ZDD8G
n:mindestlaufzeit	=<b??H
n:mine	@MGLf?
n:minut	:G<J?q
n:mir	fI4MCB
n:mise	<I@KDl
n:miss	UB1DQU
n:mit	"dY9Y?
n:mitgliedschaft	JKa>ES
n:mittwoch	[@3RaB
n:miércol	>C8Tj:
n:mme	G@YG@N
n:mo	:B:[SR
n:moet	b<<TV6
n:mois	9JT1UU
n:mon	U:.6lD
n:monat	aZSCK7
n:monate	ACiWE-
n:monaten	IMdEL?
n:monday	YK6GPS
n:money	r@=5-C
n:monitor	AIkKD:
n:montanari	<HHMGi
n:montant	Cn?A:<
n:monteur	@HAJ[L
n:month	MXC@EX
n:monthly	aF3D9P
n:more	6HaDL]
n:morn	ZH@KAM
n:mortgage	.K[HAZ
n:mot	3BjVG=
n:motor	HFOC?Y
n:moved	-CGB^a
n:mr	d?)BKH
n:mrs	1B4FQm
n:ms	ZLBM@W
n:mulhearne	@G=LGm
n:mum	AKCELb
n:muss	UB-^TF
n:mutuelle	G@CMLh
n:muy	P<QZ<H
n:my	a@2<B]
n:más	a;9]F>
n:möglich	4A2aZR
n:müssen	CaZ:S=
n:n	XW?F=O
n:na	?CZ]3J
n:naar	8@7a<f
n:nach	]<7>XM
n:nacimiento	KMJMKa
n:nada	:]JR?P
n:name	A@K@eG
n:namely	eMLNH=
n:namur	GI;MDj
n:nata	EFBICh
n:nato	GIGKDd
n:nd	Q^8F<I
n:need	T8S+GW
n:neemt	@L<D4p
n:nella	LLJN=f
n:net	g:5D=A
n:netto	?9EGDi
n:neue	[F?KNM
n:neuer	AZCJ:_
n:new	;]MA2Z
n:next	[4c9NB
n:nicht	cT"^+H
n:niet	P3"aEa
n:nieuwe	8EMC6a
n:nieuwjaarsborrel	JJ>?j9
n:night	I@OAdD
n:niño	BK=H[R
n:no	KAGW8d
n:noch	;Bb2@U
n:nog	5<EX<c
n:noi	NS:R2^
n:non	b<;V;G
n:normal	Ta5J;P
n:nos	5@.Q6x
n:not	H:Q.Bd
n:nota	@]<E=S
n:note	?ECIaU
n:noth	O=.E.f
n:notic	>GAL@h
n:notice	">.q;f
n:nous	E>4gDT
n:now	^;N?CN
n:nr	?F0MEv
n:nuevo	CE?AeA
n:number	NB.<gL
n:numero	8;]>+X
n:nummer	FL:KHe
n:numéro	C>XH:T
n:nuova	?@ZG<X
n:nuovo	U@-6Fb
n:nur	+BRSJa
n:nächste	8QJ8ZN
n:nächster	=XGKQO
n:né	HICIFe
n:née	IJGLGe
n:o	[A;QRU
n:obra	9FMG3d
n:of	BLKDCi
n:off	ORaO9D
n:offence	.H9G@s
n:offer	5D2AXj
n:offic	CNFNJb
n:office	DA?QYY
n:officer	<JRGdE
n:offre	JK?IDa
n:ohne	]D2GVR
n:old	HB@E8j
n:oltre	aFKSBC
n:om	CFWG>X
n:once	5IhJTA
n:one	TJQ81a
n:one's	3@LF6l
n:online	X?1Mc?
n:only	"A[UJY
n:ons	??SJSU
n:ontvangen	L<;@4j
n:onze	a=;C;Q
n:ook	<:N;?k
n:opgehaald	?B;G;n
n:opgemaakt	8?9H:t
n:opname	GLCNAh
n:opt	;?8OcJ
n:opzeggen	;DQi00
n:orchard	MJ=K@b
n:order	>YI@5a
n:ordinaria	XB:Eo3
n:ordinarie	lCKLL6
n:ordine	KKIKIa
n:ore	5@aX8J
n:original	<I;J?m
n:other	WG4GIV
n:our	X?OPKL
n:out	CDV>1a
n:outstand	gJ@LF:
n:ouvert	II;G=l
n:over	M2b<"U
n:overmaken	bLNMJC
n:owe	UG=J>Z
n:own	=K@HLa
n:owner	NB=I7g
n:p	@?WCf?
n:pack	5HBHUa
n:package	XFgHD6
n:paga	ra>F@(
n:pagabile	pD58:4
n:pagada	9?SGCa
n:pagado	N>=FD^
n:pagamento	Da3;:T
n:pagar	OY;?BP
n:pagare	aGE[?:
n:pagata	VB3C@a
n:pagato	QA6BAa
n:page	C@DJaR
n:pago	DR8@>c
n:pague	h?BIHB
n:paid	ZCQD?W
n:paiement	V[<@FK
n:panel	AG?]=^
n:panne	HM?HFd
n:paper	;I7H5s
n:papier	??6K:t
n:par	K]"]+M
n:para	K8RKPU
n:parish	PKFI7f
n:park	0E>BWa
n:part	d/UKEB
n:parte	:_RC6R
n:parti	QBRH;T
n:partir	1E=Y0q
n:partire	KI2HIp
n:party	>G;@-m
n:parvenir	SI@VMM
n:pas	V<'B+p
n:pasa	?Q@EWM
n:pasado	]?8J?T
n:pass	1BT=2_
n:passage	@KENDj
n:passport	8CGDM^
n:passé	6?IC3k
n:past	_A[E@=
n:patient	@ESH;]
n:pay	eP=F<M
n:payable	ZM7C?P
n:payer	CaS46X
n:paying	WEJ?QN
n:payment	aR,D9R
n:paypal	K?IOMa
n:payroll	8?BDYk
n:pays	Ia9I<O
n:payé	P8;IA^
n:penalty	dF>E=C
n:pension	MSGG5]
n:people	6LII:j
n:per	PW<LEV
n:period	JCIQCc
n:periode	=DUR?W
n:periodo	-?UE@m
n:permanencia	CIgNL=
n:person	AE>LJm
n:personal	DJDLFa
n:período	aD=IHT
n:peso	?CJMKe
n:pet	C?9@In
n:petra	jICG?7
n:phone	KG69Dn
n:photo	PK<KKZ
n:piano	S@9I;X
n:pick	7:-BcZ
n:pitch	=JUJBV
n:più	N<7]SK
n:plac	(A8E_a
n:place	LAGB:d
n:plan	@QSMXL
n:plann	B^:?EW
n:play	9ITH;[
n:plaza	?DBHAj
n:plazo	U4V,RH
n:please	[BJZ?P
n:plot	FKeI>C
n:pls	kKEJ>4
n:plus	UAaQP:
n:point	6DKGaT
n:poli	M:YB>Q
n:policy	?>SAA_
n:polizza	?<QE9[
n:poll	>JAK:i
n:pool	>JWF;X
n:port	GJGL?b
n:portal	:AHSfC
n:possible	YB@_:G
n:post	N=,B<j
n:postmark	gC7D7G
n:posé	?EDLHg
n:pour	p,#T[7
n:practical	IKaL;L
n:praxi	AO?J?h
n:pre	6d>J^<
n:precio	<D?=;l
n:prei	?E5@9o
n:preisgarantie	9B^:4P
n:premie	;N<LJe
n:premier	>aIJBK
n:premis	5HlA<=
n:premium	N<]C@P
n:prend	<DiE?@
n:prepar	7F9H@w
n:present	FSVC;O
n:previou	8F8ICu
n:prevista	>GDJNc
n:previsto	3a3FIe
n:pric	8I6D2u
n:price	LP@@Ga
n:prij	CJ:>=l
n:primo	=OVF4W
n:print	N?E>8a
n:printemp	>I:AX_
n:prior	?MU>Ca
n:pris	IL@IMb
n:private	GK;JBi
n:prix	DKFHBa
n:pro	[BWC?D
n:process	@F=LDd
n:prochain	JZ)=i;
n:prochaine	^8@@FZ
n:produc	EFDNJd
n:programmata	ILAM=g
n:promotion	GI?LLd
n:property	[A7IZW
n:prossima	NN7DNV
n:prossimo	,Y1<f@
n:prot	GJEOLc
n:protect	7JlD9=
n:protection	J?mI@1
n:prueba	B9GA@e
n:prämie	?EBMKg
n:prélevé	:iHKL7
n:prélèvement	Ra1M3B
n:prévu	TX<KAK
n:prévue	?D3AQj
n:próxima	VRJ?VC
n:próximo	?U:Q:a
n:public	<MBNGj
n:publish	CE>MHd
n:pump	XC9HXL
n:pune	ELDMDe
n:purchas	5FNJBe
n:purchase	2ENGBj
n:put	fHND3L
n:période	EJ8KIu
n:q	DLGN?h
n:quarter	Y6/E=X
n:que	Y1LNIT
n:quello	@C5>Zd
n:questionnaire	>K;Bl8
n:qui	AVa7@N
n:quote	b@1B;[
n:r	R?CD2]
n:rabi	09O@eB
n:railcard	IHiK?8
n:rais	4GFKEp
n:ran	@K1KDp
n:rappel	:D;H5s
n:rata	U^6C8J
n:rate	a9TA8J
n:rating	YL>MGO
n:rd	YT6D?O
n:re	R@=H[L
n:reach	R<TQ?T
n:read	+>G>Te
n:ready	G95D/o
n:rec'd	?EIKJd
n:receipt	1G9EFn
n:receiv	=<<TGn
n:receive	PEW:NO
n:reception	_MFZG?
n:rechnungsdatum	M>DHF^
n:rechnungszeitraum	FLJMJa
n:recibido	?IIMId
n:recibo	/j:@;J
n:reconduction	?A5c?N
n:record	T@BE1_
n:redeem	CFL?7b
n:reference	OH;LTY
n:refresher	9DaD6V
n:refund	+B=GUk
n:reg	ENIM<l
n:register	C85Cd]
n:registration	O@^@1K
n:registrato	FH:LEl
n:rehearsal	8H>FaL
n:reiseversicherung	DEU?CS
n:reken	eQ1:3G
n:releas	LG9MG[
n:relevé	97;@Jn
n:remain	MDd<I>
n:remi	EG?J>n
n:reminder	-GAK>x
n:remit	^I?I?N
n:ren	:GXHDP
n:rendez	:IFLi>
n:rendre	O<5?s,
n:rendu	:DCI@n
n:renew	RVIH%Y
n:renewal	1JaT,P
n:renouvelle	IJc?L>
n:renovación	0YXW,C
n:rent	XN4>RO
n:rente	AHCLGi
n:renueva	EP8DK^
n:reopen	=H8H=o
n:repa	GLKONa
n:repair	0EUC3^
n:repayment	m<8B5<
n:replac	7HVH9g
n:reply	1CFGKd
n:report	L@>G;n
n:reprend	BD@LBi
n:reprise	;G?I]N
n:request	FE5K^O
n:requir	U=h?78
n:resident	BHOT<Y
n:rest	_7SC.H
n:resta	9F1a6b
n:reste	RH8d9O
n:restmüll	FLHOHd
n:result	CJ;H=k
n:resumen	CBDKHe
n:retir	EK9N@k
n:retour	CG>J3n
n:return	%B6QfY
n:rev	:FAJ>n
n:review	,:-A]r
n:reward	:EaLII
n:reçu	0AXBCa
n:rhône	HJFKGg
n:ricevuta	HEDNHa
n:ricevuto	BH>KEg
n:richiamo	BIEMBg
n:right	SH1F[S
n:rilasciata	GH.K<r
n:rilasciato	GI:K@n
n:rimborso	<KGG?f
n:ring	LD4FWU
n:rinnovo	=5/a7c
n:road	<C_B?M
n:roll	@H8HaS
n:rond	TU096[
n:roof	2FCISa
n:room	K<.;cR
n:rosenmontag	DJCL3n
n:rota	8K8INf
n:round	aD9FNN
n:row	>KWKFR
n:rs	R?9G6Z
n:run	M8MCQT
n:runs	@KTA7a
n:règlement	kB@BD;
n:régler	h:@C5H
n:réglez	UIHD?T
n:réglé	F/?FGq
n:réglée	>UJJIT
n:réouverture	IIGL;f
n:résiliation	5=1q=<
n:résilier	?LNP?Y
n:résilié	AICDId
n:rückgabe	6>2;p<
n:s	.@eAPH
n:s'achève	FGsCA-
n:s'arrête	GIcKD?
n:sa	9AOGRY
n:sabato	<9K;i>
n:sail	KC[H;J
n:saison	BI4JDm
n:salary	JQ9ME[
n:saldare	jDBGC9
n:saldo	Q.L@>^
n:sale	2O&CEz
n:salida	BL=MDl
n:same	Ua3GVI
n:samedi	?ADDg>
n:sampl	FL@LBf
n:samstag	<C28W[
n:sans	P?MPa;
n:sarà	S;7BYT
n:sat	M;"=fF
n:saturday	[F<?b>
n:saving	Ha5JA_
n:saw	>I4KCp
n:say	[?-]Y3
n:says	E9aC-U
n:scad	aS>NL;
n:scade	[NV9Z*
n:scadenza	bPRL17
n:scaduta	6<DLKo
n:scaduto	>H>LAk
n:scala	:C5HcH
n:scan	:D:G]N
n:schedul	Vh2?.<
n:schedule	g5DHa/
n:scheme	?FZIDV
n:schließt	CCm;=5
n:school	L?JO9a
n:schreiben	GL7a<a
n:schriftlich	EMQWS:
n:schrijven	Sc?D?<
n:screen	:K]L^B
n:scritto	?H<@Qa
n:se	1JW+Ib
n:seal	?H^JLD
n:season	%BM9Ra
n:second	l:8@(I
n:secretary	FH5Vc<
n:security	DHRJ<[
n:see	KB@EL]
n:seen	IH8E5l
n:seguro	DA:@@i
n:seit	AA3C@v
n:semana	CG;G9p
n:semester	JG<LF_
n:semestre	2;cF?X
n:send	a>R84W
n:sent	4A;G9|
n:sera	3fI=/X
n:seront	<>XCTT
n:serv	9H8D7s
n:servic	4GDAHj
n:service	.=VAHd
n:servicio	@A7H>o
n:será	8KI>Dc
n:session	R@0BVP
n:set	_32>AX
n:settl	ZB-D3^
n:settle	xE3>/8
n:settlement	qDBH?1
n:shall	P;[A>N
n:shar	8K@KaS
n:shed	7BWJUZ
n:sheet	2KDKRm
n:shift	QHXJ:O
n:ship	Z84I@S
n:shop	I;Y</V
n:shot	>G4KXV
n:should	<>J?.t
n:shout	;K=Yc6
n:show	OE<J4f
n:shut	C>TCIY
n:si	ZAH>OQ
n:sich	:JP9hO
n:side	6L8K?p
n:sie	a9@XPH
n:sign	;<7KGo
n:signature	7AaDHO
n:signé	9?T:TZ
n:sim	UG:DCg
n:sin	V2W8PP
n:since	7F"H>~
n:sind	C<94Mj
n:singapore	8I>LbE
n:site	aFRIAB
n:six	[B3?dC
n:slip	:DiXJ6
n:slot	8J<GXX
n:sms	AIE]>O
n:so	k69RGE
n:socio	PJ@IAb
n:sofa	CJHOJe
n:soit	fBW>R,
n:sola	9[7CHX
n:sold	5H7F2x
n:solde	[6<DDS
n:solicitor	?CAHCg
n:solo	CG3?Hm
n:some	WM@L<a
n:somit	CHdFDG
n:somme	a5BCCN
n:son	c7X;)F
n:sonntag	?I;YVO
n:sont	<HLMHf
n:sort	_K=D:Q
n:souscrit	LJ=JIf
n:spedito	AIKJBd
n:spend	2FgADH
n:spent	XBmH5+
n:splatnosti	cG?E;A
n:sportello	=I_E?S
n:spring	V@;F=W
n:spätesten	U7?e<M
n:staat	NV171_
n:staff	3H<DNi
n:stamp	fG5F>A
n:stand	D<G:8j
n:standard	CHGHHa
n:start	UD;BM_
n:stata	F?BMGi
n:statement	8DBJEw
n:station	5GHDVa
n:stationnement	AF[J?P
n:stato	A>AJ>j
n:statu	9HPIDf
n:stay	(CU=&d
n:stellplatz	<KfID@
n:step	MG>H_K
n:still	c<<URD
n:stop	E6nS%<
n:stopt	F=p7?5
n:stor	BJ@MCj
n:storage	@G@DPj
n:store	PH[GZ@
n:storten	nFB?@3
n:street	.E,FRj
n:strom	=L?LBh
n:student	5E4J<t
n:studio	>;LS;^
n:su	WR96SS
n:submitt	RI<HWN
n:subs	^GXH>B
n:subscription	OaML7K
n:such	TJ9I@^
n:suivant	;^?KCQ
n:sum	iH@KE?
n:summary	;IBLMg
n:summe	SQ<ECO
n:summer	P@/?]U
n:summon	DNCLcL
n:sun	9?2E]R
n:sunday	W8/QfF
n:suo	Na]@3D
n:supper	9I@JQf
n:supply	AEBJKh
n:sur	R^H;CD
n:surcharge	gMDJG:
n:surgery	aK?I<T
n:suspendu	@K[LJM
n:sweep	>FeLB>
n:swept	;LJMLj
n:switch	6>_BAO
n:sábado	??:FaO
n:t	G8RXKO
n:table	JJ<L4k
n:tag	.6NRaH
n:take	aMA7"Y
n:taken	HXB;G^
n:talk	9GQE9g
n:taller	4G;GV[
n:tank	7I;IUe
n:tard	X?HSTC
n:tardar	[<6]GC
n:tarde	X6Md:<
n:tardi	O=;^SH
n:tarif	;@UD?_
n:tariff	=BdI@E
n:tarihi	eD5G<@
n:tarjeta	EL5:9h
n:tax	VJTD6L
n:te	a;Aa5Q
n:teacher	BL6GVa
n:team	:IPHbC
n:technician	AJ<J4p
n:tegen	o1L:H;
n:teilbetrag	Q4DFAT
n:teilen	M>?TFW
n:telefoontje	AI^_87
n:telephone	9D<C?k
n:tell	3GEaa"
n:tempo	_C-9RM
n:ten	[7NTNC
n:tenancy	;F8GAo
n:tenant	5CREK_
n:tenzij	SJ:gA5
n:term	8=Z=8b
n:terme	<<qA95
n:termijn	^VA?9G
n:termin	g8";PB
n:termina	M4y:00
n:terminat	6BuB54
n:terminate	@GnY<5
n:termine	Y6hCE;
n:terrace	@H>LYS
n:terug	3=37q=
n:test	+=DJOl
n:text	9J;?ZT
n:th	S>8K3a
n:thank	.IHK@w
n:that	TKQTa7
n:that's	s<W>,(
n:their	GF27:o
n:them	8?Y:_H
n:there	;BWG0c
n:these	U?dML0
n:they	+>fF1J
n:they're	^J[K;A
n:third	QLIL>V
n:this	X@DCB[
n:three	d6RG5E
n:through	;0nC"M
n:thru	27h>7G
n:thu	9D6C^W
n:thur	F=M?UR
n:thursday	X:*ScD
n:ti	9YS<Z?
n:ticket	+<U<gD
n:tiendra	IH@LI^
n:til	8JaKBU
n:tiling	O@9NLX
n:till	N;X58W
n:time	cK9O7O
n:timetable	9H4B>q
n:title	GM@L7o
n:to	HAcCSN
n:today	:KPLJd
n:told	BM@ZWO
n:toll	MIBNIb
n:took	>I8K<m
n:top	HXMC3Y
n:tot	@:XJKW
n:total	JY9CBU
n:tout	=EdF=E
n:toute	;IS:7a
n:town	XGDK7V
n:trade	HK@MKd
n:train	:GYH;T
n:transaction	PF=I:]
n:transfer	M7UF:X
n:transferencia	L/5<:a
n:transport	9U@JE_
n:travaux	EIALEd
n:travel	OE^A+P
n:treasurer	bD4G5S
n:treatment	>EQK[I
n:trial	8CJE>c
n:trimestre	W=?BVM
n:trip	+>PC-c
n:troi	I6HJIa
n:truste	:NHN?n
n:try	c;:I=K
n:ttc	?_KMNH
n:tu	Jf?DZB
n:tue	9E8GgE
n:tues	fD6EVA
n:tuesday	N50NaN
n:turn	=GI@7l
n:tussen	>EBL7o
n:tweede	bR;E4P
n:two	T<Z9TG
n:término	<Cv<:-
n:u	c.KV>K
n:uhr	<EMD,h
n:uit	=FY@SK
n:uiterlijk	e.<ZY6
n:uiterste	e,<;7E
n:ultimo	ZM@D.V
n:um	tFFB:7
n:un	V7EB<b
n:una	_FMQ@C
n:und	R@QT<V
n:under	3?JX8f
n:une	Q]IG<R
n:unica	k=@IG:
n:unit	C>bAHI
n:unles	_J@];>
n:unpaid	^81F;P
n:uns	8OMaOL
n:unser	?BT<5g
n:unsere	FKKMCa
n:unterricht	_D?IW@
n:untersuchung	;MCK@m
n:until	9=gBBT
n:updat	7EXCA[
n:update	dB3E8a
n:upper	EI@LBh
n:upto	_DbF7:
n:us	F<C]QV
n:usage	FNAMHf
n:use	><l0=L
n:used	.@gA4V
n:using	8DbA;Q
n:usted	e<<B7U
n:usual	];@MHW
n:utrecht	GI;LCh
n:uur	DMbaS4
n:uw	)"RLNh
n:v	0B/E^Y
n:va	^9aEQ8
n:vacacion	DK;I;k
n:vaccination	5CHGiG
n:valable	7?^=-Q
n:vale	0Ee?V?
n:valeur	:_HJHJ
n:valid	@AUBCZ
n:valida	aJ_G=5
n:validity	6>[@3N
n:validità	BHeFF@
n:validité	@GaEAF
n:valido	;FaB<J
n:valt	:B^BAS
n:valuation	:G9JYT
n:value	/A6FcU
n:valuta	KR7?=[
n:van	:ELBBn
n:vanaf	-RJ>"q
n:vast	<AKUYQ
n:vat	8_?JJL
n:vehicle	@E^K>U
n:vence	^LX:3;
n:vencimento	RW7EHM
n:vencimiento	_NS9Q6
n:vendredi	L;QXRI
n:verfällt	3?sH<.
n:verlengd	K@8>Em
n:verliert	IIaLI>
n:verloopt	45^B3O
n:verrà	6dJBVB
n:vers	7><HSc
n:versammlung	LNMO=e
n:versato	L=CD<a
n:versement	AE-A3l
n:verser	j>CCC:
n:versicherungsbeginn	JJDJAb
n:versé	;A=KFr
n:vertrag	/AUBMX
n:vertragsbeginn	FC0BGs
n:vertragsende	<:c^95
n:vervaldag	ba/:1D
n:vervaldatum	TaS=9:
n:vervallen	-:SD6W
n:vervalt	U9hE:;
n:verwacht	KNFMDb
n:verwachten	cEGJa5
n:verzeker	<<I;Db
n:verzonden	<F=L=s
n:via	OU4C2^
n:viern	cC5^V.
n:vigencia	9?RC;a
n:vigente	@IdDAA
n:vigor	7AWF7Z
n:vigore	FLAIAc
n:village	<K;KbG
n:virement	V>FFFS
n:visa	CPID@_
n:visit	J9EASZ
n:visita	=?FC>o
n:visite	BI8GMa
n:void	/BmG>@
n:voldaan	16@HBs
n:voldoen	^A=FDI
n:volgende	[H6?KR
n:voluntario	Y@8DEZ
n:vom	5C?G@~
n:von	]-[25X
n:voor	MB7C_R
n:vor	KCQC6a
n:voraussichtlich	8@5I=t
n:vorauszahlungen	x<FFE)
n:vos	^/CE7N
n:votre	9a1VST
n:voucher	@LRMEU
n:vous	W(J?eD
n:voyage	>EaIAD
n:vrijdag	V6[?b4
n:válida	:Ea@@I
n:válido	@La=@K
n:vóór	U0GLbA
n:wage	NU6H9V
n:wait	dL4IOB
n:walk	<I6I8r
n:want	c:5-JL
n:war	VA5E1c
n:ward	=I;MAm
n:warehouse	BKFNFd
n:warranty	@FYF=L
n:wartung	:AaIRL
n:was	0C0JA~
n:wash	>HYL;_
n:wasser	Z68H>_
n:watch	>FT=9W
n:water	HF6D6r
n:way	FB=K:m
n:we	PcADNG
n:we're	FDYF8Z
n:website	>B^KYD
n:wed	U<.?_H
n:wedd	TF7JWN
n:wednesday	U@/IaL
n:week	G<C=Qa
n:weekend	?J9KCl
n:wegen	LLFNMa
n:wel	XKWZ76
n:well	7a]J<N
n:wenn	[FI[9@
n:went	8?1JDt
n:werden	N_.?2I
n:were	ED5H=j
n:wet	DJ?K@g
n:weten	?HTVQ8
n:what	_@DF_;
n:when	a[BAEC
n:which	aM<6cF
n:who	CG4RT]
n:wie	U>IOVL
n:wieder	9C9EaM
n:wien	HKDMEd
n:wij	JI/K^O
n:wil	@L>[CY
n:will	HGS>C[
n:wind	7JaF?L
n:window	SE<H=Y
n:winter	7F4G3x
n:wir	BcFCPM
n:wird	9b<9*a
n:with	FQR>IX
n:withdrawal	a[6Aa3
n:within	CA;I4g
n:without	aD;0^J
n:wo	:F7>VY
n:woche	aKAJCJ
n:wochen	SLe9@7
n:woensdag	=HM[PI
n:won't	7AMFAi
n:wordt	XN)9Dd
n:work	3BS?[R
n:workshop	KL?MIb
n:would	<>4@,w
n:wrap	>LXLEV
n:writ	BM;aW7
n:write	4J:jQ3
n:written	S;'XO[
n:wrote	DLLNMa
n:wurde	;>*D;{
n:wäre	@=4ICo
n:x	@D>MHo
n:year	F=L>6j
n:year's	CTWM:O
n:yearly	<:IFDj
n:yes	:H/8Qh
n:you	O<7KEk
n:you'll	%FaH4q
n:you're	_@A:GW
n:you've	ZJWJX<
n:your	STA@KX
n:yourself	fJGJ@C
n:yr	/WeE/B
n:z	QH9JBY
n:za	E@9?^P
n:zaal	HH@Kg<
n:zahlbar	WW6<<M
n:zahlen	jDCC>=
n:zahlung	P>=B<_
n:zahlungsziel	d/>D>C
n:zaragoza	EI>MGe
n:zaterdag	T@99f>
n:ze	EDa<a3
n:zeg	AIAaBR
n:zeggen	9F>h?:
n:zeitraum	6F4HB~
n:zelf	W@R@e1
n:ziehen	R^DG@<
n:zijn	W;,[AV
n:zimmer	BMINHd
n:zo	G@DAQW
n:zondag	:EJcf,
n:zone	5INJ?e
n:zu	g<J>0G
n:zum	J9WHQS
n:zur	8;[?SL
n:zwar	]@@a6L
n:zähler	HKGNEc
n:zählerstand	EM;DcS
n:{x}	PFeDDO
n:¤	fL@C>Q
n:ª	Y:>J;X
n:º	aa1E3:
n:à	@FaRVC
n:ça	bHSED=
n:è	7HV/hE
n:échue	K;GIHa
n:échéance	VVW:5?
n:édité	=@9HAm
n:émis	DLGNIg
n:émise	=JBMHm
n:énergie	GHCKFj
n:était	5G<JFn
n:été	?95TBp
n:être	>EDZ;Z
n:última	<EN;9b
n:último	ER5=>f
n:über	EGhH>:
n:übergabe	;H?K=k
n:überweisen	R;BA>Z
n:überweisung	H>==4e
n:überwiesen	8>BKKm
n:übrigen	9@SCXN
n:त	eHAJD>
n:थ	eHAJD>
p:!	6:F4[n
p:%	HPX;<W
p:;	CW99^U
p:?	"9C~a6
p:a	;SMORW
p:aalst	AHZH:L
p:aangetekend	DGb?9O
p:aangifte	7DMHbH
p:aanslag	REBBaF
p:aanslagbiljet	FMFMIe
p:ab	<SOR_C
p:abbiamo	aC8@9c
p:abbonamento	4ROVUM
p:abbuchung	38<VcC
p:aber	X?P9YH
p:abgabeart	@J?MFm
p:abgebucht	6aIAa=
p:abgelesen	KN?LEb
p:ablauf	<AR;/c
p:able	K[@M^?
p:abo	@=,ZZS
p:abonado	>FgF8H
p:abonar	f=BMF?
p:abone	a<3FMV
p:abonnement	JY3s+M
p:abono	2[LBbG
p:about	(FOBnJ
p:abroad	2M[J]U
p:abschlag	NW>G>P
p:abschläge	X[@JBC
p:academic	]F;G@I
p:acc	DiGM@;
p:accept	N>;@#r
p:accepté	fGMNI=
p:acces	>L@MaQ
p:acceso	CGcE>K
p:accident	<G@I:p
p:accolta	SB@K@W
p:account	VM?JKS
p:achebe	GK;LWW
p:acht	2APA/o
p:achter	CZ@K8X
p:acorn	aI=L>N
p:act	RLDKBa
p:acta	EGDL:j
p:action	@T:X8d
p:actual	Ya4=@Z
p:ad	?BcC@D
p:ada	;JmJJ8
p:add	[I=KRQ
p:addebiteremo	FGEaa8
p:addebito	ESER+a
p:added	W:7aRJ
p:additional	aTGMJ?
p:addres	=AT?Hc
p:adjust	<E9KUf
p:admin	c?ILCD
p:administration	AEEMJe
p:admission	PI4I)j
p:adre	;J@L^G
p:adult	O>f>/B
p:advice	1HANIu
p:aert	<G=LCl
p:af	.hSXD9
p:affect	:Z>KRa
p:afgegeven	;YgJ<9
p:afschrijv	8?Li:;
p:ag	OF:I:a
p:again	S2DNaJ
p:against	FG[I7P
p:age	?G4JMk
p:agence	;H>G;l
p:agency	YC]DP;
p:agenda	>F6FWX
p:agent	7GiH7L
p:agm	aI2EMO
p:agre	a7VDFJ
p:agreement	F5JJaO
p:agua	7CHJOg
p:ahead	):?UoM
p:ahorro	?@[H>Z
p:ahoy	BNPL9c
p:ahí	[@;T6]
p:ai	C;e:DK
p:aid	CEbHh0
p:air	>OZN?P
p:aktenzeichen	8KKM@m
p:al	9KVQ-d
p:alarm	,>c=Z<
p:all	EO7AZa
p:alla	QVIA*a
p:alle	QA=TH[
p:alleen	9?[<i0
p:allegato	dG^I7=
p:allemaal	]J>L=P
p:allen	N@QJ1a
p:aller	@;3d8I
p:allotment	UI6H_N
p:allow	Y=TWX>
p:allowance	:]aKO>
p:almeno	F@X>:[
p:almost	23XK>k
p:along	5IXJPU
p:alquiler	;^=LHU
p:already	=DWO&m
p:als	OGH1[O
p:also	1TQ1cN
p:alta	6DiGBE
p:alte	WX3<^C
p:alto	<M:H5o
p:altogether	FbGLFI
p:altri	?23L:u
p:altro	,ODm9L
p:alumna	h?5FY?
p:alumno	3=NLBl
p:am	<FZ5cJ
p:amende	@C@JKc
p:amrani	DJ>aBb
p:amt	X?aC:H
p:an	0[OJ2k
p:anbei	7VPG6_
p:anche	)JLJWR
p:ancora	kRaK-5
p:ander	CV?FWK
p:andere	T[-h2@
p:anderen	;H<GSZ
p:angekommen	<GMGYQ
p:angepasst	@KNNLa
p:angestellt	@M>LTV
p:animal	ELSI8a
p:anke	5CVAOc
p:anne	?IAI_M
p:anneli	f:bAR7
p:anni	-2PIM]
p:annika	:ZNHa@
p:anniversary	AJqG76
p:anno	7Vca<<
p:annual	U]S<BI
p:annuale	8=:>@r
p:annuel	Q4ZKMO
p:annuelle	7fM<>N
p:annulée	;KELJg
p:annuo	A];HKa
p:année	0Z1ZM_
p:another	BaBh1R
p:ans	9<a9^B
p:answer	TK<GPY
p:ante	DYW2QH
p:anterior	USFK;S
p:anticipación	>JFS^I
p:antigüedad	KM>OJg
p:antrag	<CSBM^
p:anual	W>Kb5G
p:anulada	)D<G=u
p:any	"Y?TRp
p:anyone	:JSF7a
p:anyth	/aSUa<
p:app	WPIc,F
p:appareil	>CPKGV
p:appartement	=H8KPe
p:appeal	9JCL4n
p:appear	TI8IXY
p:appli	QC8^'c
p:applianc	TMAN=d
p:applicable	S]?MHJ
p:applicant	7IKFYY
p:application	YO>DUL
p:apply	5ISGFf
p:appointment	NF:>4l
p:approv	8F4CSl
p:apr	WI6IAa
p:apre	@JALk7
p:april	F_[>;J
p:aprè	B=NNJ]
p:apt	?LJMF_
p:aquí	SE6B^I
p:arbeitsprei	MBO<>W
p:are	L<T@aH
p:area	CFMLAb
p:aren't	ILaDFQ
p:arequipa	BG?MCj
p:armando	KL7LCm
p:around	:G>HdJ
p:arrear	d;/G9L
p:arriv	<YFBGa
p:arrival	@B77hH
p:arrive	Y<QV%V
p:arrivée	=BW>aD
p:art	WVCc[0
p:arthur	HMaNMD
p:article	RKDC?a
p:artikel	:GRF[N
p:as	LU9=P_
p:ascensor	SX9F@S
p:ash	CNMNIa
p:ask	XDXD];
p:asked	X>FMUL
p:asks	@NRa7M
p:assess	_BYK9?
p:assessment	s?-DY@
p:assicurazione	YAVB^6
p:assistance	7MWBM]
p:assur	8FaIKO
p:así	"^RT7a
p:at	LBGJdL
p:atención	EHLKDa
p:attach	9LBIc[
p:attend	0H&:pJ
p:attiva	a6D>8X
p:au	@SBJZS
p:auch	KaL['P
p:auction	G]:C0a
p:aucun	ZSh8Z(
p:aucune	6a9UKa
p:auf	aPPA<S
p:aunt	[AaY6=
p:auparavant	MNgJK8
p:aus	RRUD<T
p:ausgeglichen	aIAB;W
p:ausgestellt	?FgI;B
p:aussi	T?L@WL
p:auswei	=EQ?TU
p:auszahlung	%6aF;Y
p:authoriz	DI7LHl
p:auto	aQK:FK
p:autodraft	aBHKAH
p:automatic	0rDU?8
p:automatically	ZVBj0F
p:automatico	JWYV8@
p:automatique	5ZAZ];
p:automatisch	8_.aOQ
p:automatische	FU0KRZ
p:automática	2K3j3S
p:autopay	7k8JEF
p:autr	QG>IaM
p:autumn	;DRKAd
p:aux	6:RABa
p:außer	IM@MDh
p:av	?I>M;m
p:available	ZFVK<J
p:avant	GRU7KS
p:ave	]J8K<U
p:avec	"AdQ?T
p:avere	FGFJEd
p:avez	c[)cN>
p:avis	SM6ABf
p:aviso	RP<>VV
p:avoid	5GHMba
p:avoir	EHIMKc
p:avon	3=J8^c
p:avviso	b>PGBD
p:award	":bD3h
p:away	O==3Jf
p:aydın	Z@HNKN
p:ayuda	/;:DUd
p:az	]GWH6E
p:año	"]FdFQ
p:años	%,V8[V
p:aún	GHBNj6
p:b	B:VFaK
p:baby	:KfIV;
p:back	Da<MOX
p:bad	BE_H6[
p:badge	O@r@09
p:bags	:[OA@Z
p:bail	=?jN9;
p:baja	WJRId=
p:bajo	2?2_7]
p:bakker	ZG@N@L
p:bal	e>>K@E
p:balanc	MEBNDe
p:balance	J4PI2e
p:balcony	<JCM]Q
p:ballot	<J?J]L
p:banca	a@4b;O
p:bancaria	g[;G;2
p:banco	nNP<"<
p:band	UK<L:]
p:bank	J[?IRR
p:banque	^5>BQV
p:bar	JEN@Ha
p:barca	aFaG7C
p:barn	KFeHH@
p:base	P@:@dF
p:basic	<a5JGe
p:basso	@J<FIi
p:basta	HK?HAh
p:batch	HK4I=g
p:bathroom	aKMMV9
p:baumbach	aKHMLC
p:baustelle	>KZFYF
p:bay	QJ6L:k
p:baño	8DDMGl
p:be	=PE:_V
p:beach	INEMDd
p:beagle	IIZJ>L
p:bean	AI3ITf
p:beat	CI:LHk
p:beatrix	KM?Ig=
p:because	=UXDWS
p:becom	[K=I>U
p:bedankt	a?XCNA
p:bedrag	3jP7UN
p:been	HFg8FK
p:before	hCE9BK
p:beforehand	<LHaTE
p:begin	^4UOGF
p:beginn	?7S?OS
p:begleichen	YC[J_7
p:beglichen	=GTLD_
p:begun	<LPJ@Z
p:behalten	@Io1M1
p:behind	gBH>O@
p:bei	J>Z5NT
p:beim	@BZ>UH
p:being	?BV9XT
p:beitrag	Oa=WNG
p:beitragsrechnung	a@6?;X
p:beiträge	OaLNN?
p:bekommen	=GHAYb
p:bel	:@MCQ[
p:belastingen	GKCNJc
p:beleg	@9FJ>g
p:bell	JLHJ3c
p:bellen	EFKK?b
p:below	Y@BBGX
p:ben	[U:IEL
p:bene	?HXC<U
p:beneficiary	AM7NKm
p:benefit	C;3BFv
p:bent	aS%1bN
p:berechnen	k=;G^4
p:bereit	7H6A<r
p:bernasconi	EGbICL
p:berth	WF,X5n
p:bescheid	_X6H;A
p:besoin	eE;A4S
p:best	aIDJ>N
p:beste	FLF4[T
p:besteld	SK?H9e
p:bestellt	]A7IUG
p:bestätigen	@ICEAg
p:betaald	XCSL]@
p:betaalt	mQ8<,A
p:betal	XKZFd0
p:betalen	_?131_
p:betrag	GO>;XW
p:betreft	MH8F;j
p:betreibung	?DjJV4
p:betriebskosten	CN@KEh
p:beträge	:aAICR
p:beträgt	gTB>8C
p:better	@KSG>c
p:between	8Y=6Nd
p:beur	3:HMGq
p:beurt	8T@HbC
p:bewoner	?BCJUV
p:bezahlt	CN4EY[
p:bic	BCIMJd
p:bien	-8Q=XZ
p:bij	BYH6eD
p:bijdrage	UbIC>A
p:bijna	EHbEa5
p:bike	PGeA[6
p:bill	mQ,J>H
p:bin	5W@L<f
p:binnen	"SW0Db
p:bins	LJ:K;e
p:birch	ECFNGe
p:bird	9HAGcF
p:birth	6IRJaO
p:birthday	:IRIZG
p:biscuit	GAB@aX
p:bisher	]_5;RF
p:bist	EJ^Ha5
p:bit	OaQH4O
p:bite	p=JNL3
p:bitte	MG4GOa
p:bleibt	MI<T-c
p:blijft	EOI[3U
p:blijven	7N[X1T
p:block	OE@JSY
p:blood	*@<Fa]
p:blue	PElI6:
p:board	hR#GGJ
p:boat	EJTLbA
p:body	ALMOJe
p:boete	aK=LFV
p:boiler	D?]Eb8
p:boleta	a50=Oa
p:bolletta	=e0?Ac
p:bollettino	i<J]4:
p:bollino	A<QI]G
p:bon	LFMD;^
p:bond	O8BPSa
p:bonifico	a4T>B?
p:bonjour	01O9Y_
p:bonne	DH5F5s
p:bono	1Bc?GE
p:bonu	3B?FWk
p:book	OI1;aW
p:boot	<MCNFk
p:booth	YNDM>W
p:born	;E8ITa
p:borrow	fM?L:B
p:borrower	UJ>M]@
p:bote	@?g?9C
p:both	]c<IJ>
p:bought	O9u<+1
p:bovengenoemde	HEDIHb
p:bowl	TGTGc8
p:box	BWJeLL
p:boxe	9HUFAY
p:boy	aHCL]:
p:boîte	7X_>UH
p:bramble	MH_AX8
p:branch	(CQbSV
p:brandt	FBTE4a
p:brauchen	9GKh?I
p:bravo	=>]J@Y
p:break	h@CX.?
p:breakdown	9]WNLO
p:breakfast	@J@DX^
p:bridge	g?7KC@
p:brief	7=O:ZT
p:bring	5VKDjB
p:broadband	C>BS_Q
p:broken	R@AL9b
p:brother	hD?H7F
p:brought	SDQE5U
p:brut	/<gMJK
p:brutto	aHMMMA
p:btw	RZ[BX:
p:buchen	C]aL>@
p:budget	W]7Ja;
p:build	@CbJBI
p:buiten	GBaK>T
p:bulletin	U@_7QB
p:bundle	BM^Ma4
p:bureau	QDQD2a
p:burial	iFQJ>3
p:burn	9IaL4Z
p:bursary	%FUG=w
p:bus	TZTV/L
p:but	w9;KJ6
p:buy	@C&BH{
p:buyer	2]AL?f
p:bv	KL?MIf
p:c	:;ILWa
p:c'est	KNVB:[
p:ca	=AT?H_
p:cabin	^MAK=Q
p:cabinet	=?;IDm
p:cada	M>MD=_
p:cadeau	M;]C8W
p:caduca	>JV7Aa
p:caduff	IL>LLd
p:caffè	]JVAW;
p:caisse	8^9I<U
p:caja	*RNNUV
p:caldaia	0Y^:5T
p:caldera	9KUDIV
p:calendar	9^EZ;U
p:calendario	<[;Bb@
p:call	P[bSE:
p:calle	18T<*m
p:callum	5JXH_H
p:cambio	dC>L?F
p:came	D6e@=Q
p:camera	=J>E;m
p:camp	k?4Bb4
p:can	USYN5P
p:can't	I=O;VU
p:canada	?K]L?K
p:cancel	>YTg<D
p:cancell	=F4;/|
p:cancellation	=^^a>=
p:canone	Dm[='8
p:cantidad	U:Y96V
p:cap	?J>L_P
p:capital	PaUT0E
p:cara	GM=LWV
p:caravan	XMLN?Y
p:card	GCm[<@
p:care	>EAB]a
p:carer	@LbL[9
p:carga	8AEe8N
p:cargo	;jMp#8
p:cari	CD<FWW
p:carico	kO:A7S
p:carnaval	;K^N@O
p:carné	HL@aMT
p:carol	DH5I[f
p:carpet	>L;H[]
p:carri	4YNJd;
p:carrowbeg	?GPKUR
p:carry	]:XUT:
p:carta	+VWF[N
p:carte	FGo?H9
p:cas	=EZICU
p:casa	@>NaOQ
p:case	46AO.{
p:casella	@ETNEb
p:cash	T<C>>b
p:cashier	=M@J2q
p:caso	Xa0:bA
p:cassa	3@5FBv
p:castle	KMBOJd
p:caught	UM_L@D
p:cave	=K<FBk
p:cd	??;GaP
p:ce	?BXRLO
p:cello	>L]Oa;
p:cent	U@cV0A
p:center	JN>LIh
p:central	V_XH==
p:centre	4DR[KU
p:centro	:COH5h
p:certificado	@C^IFN
p:certificat	aCLB1R
p:certificate	"Fa>Ma
p:certify	GKBNEg
p:cette	,Y.WaS
p:cfa	^K@I>K
p:chair	J<CL>b
p:chambre	H@Z>HU
p:chang	LR/jJR
p:change	F8a6AT
p:chapel	ANHOEc
p:charg	QVPN4K
p:charge	rP4J7F
p:chat	HMT]>I
p:chaudière	:CFF[T
p:che	>YVMQF
p:check	LVR6QL
p:chemin	JLFMBg
p:cheque	if;;E+
p:cher	WBZ>;O
p:chez	6UVUJI
p:chf	cjOW"4
p:chi	GL_3a:
p:chiedere	VBWBa9
p:chien	8=]@]A
p:chiesto	@JH@;e
p:child	aA>;f8
p:children	8HFHX[
p:chimney	IFiLA7
p:chip	=BbJ:G
p:chiusa	BNGJ?_
p:chiuso	8JCDYR
p:chiusura	HI?L6o
p:choos	2gGLIP
p:choose	7G>5eZ
p:chose	YUIL>I
p:chosen	5hAJ<W
p:christma	aAFEEO
p:church	fGLB-H
p:chèque	Z;C71^
p:chère	FHaL?H
p:ci	@IPa>P
p:ciao	45W/VT
p:ciclo	IVSM[?
p:cierre	D9bH9E
p:cimitero	AM?J;l
p:cine	;J8a:_
p:cinq	KDUF=[
p:circolazione	E<MK?d
p:circular	ON?M^?
p:circulation	FK4M@r
p:cita	0<L>fE
p:citation	cMDHAG
p:city	?J9JDi
p:claim	"8K>_x
p:claimant	CI7IQd
p:clarinette	[I?L:O
p:clas	A8a;e:
p:clase	UF=JBa
p:classe	=C5IXT
p:classic	:aSU@I
p:clause	INV[>O
p:clean	==/BRm
p:clear	hL4::H
p:clearance	aJNL?G
p:clerk	=NCMbL
p:client	]HL8CR
p:clienti	B@UGSN
p:clinic	5E7EZU
p:clinique	IMFOEh
p:clos	;<CQYa
p:close	aONA%N
p:club	S>;PO[
p:clínica	AJLNMe
p:cm	6D5IRl
p:co	EM[C,Y
p:coach	L@RDf>
p:coast	DMENIg
p:coat	EJ:L8p
p:cobertura	bSI83J
p:cobra	SG=Y=X
p:cobranza	]8?J;S
p:cobro	a?MT:L
p:coche	[A0M8[
p:cod	INGOGc
p:code	7J7T:v
p:codice	KLDMFd
p:coffee	>H8J/v
p:col	@LMD?_
p:colaboradora	>IKKHa
p:cold	aI<Oa>
p:cole	?T>LBe
p:coli	6J7?Y_
p:collect	PKJT>Y
p:collection	bQ8B>A
p:college	?H[E2Z
p:com	aD0GZF
p:come	bS"YTJ
p:comedor	Z6=I=T
p:comincia	;KT@b=
p:coming	AV]T=S
p:commande	OI>IC]
p:comme	:8=ZHk
p:commenc	9L]IVJ
p:commencement	;JaDBI
p:comment	<GUCTS
p:commission	8CPIVa
p:committee	XH<IaK
p:common	>]bMH=
p:communication	IM=NKg
p:community	GMANAf
p:como	(aLZWF
p:company	3AS>Pc
p:compensation	2A9LAu
p:complaint	8LAMCl
p:complet	,CgE9W
p:complete	EEaG<I
p:completion	[a[J>7
p:completo	:HJNLg
p:complémentaire	*^IMMg
p:compra	-ASBUU
p:compreso	YZ:>LO
p:compri	DK3FAo
p:compte	*DXTFa
p:compter	?GKHbG
p:comptoir	DFBEk;
p:comune	8?IGaU
p:comunicamo	5NJLHg
p:comunidad	_;G>YJ
p:con	HQ:S^L
p:concepto	N67KDa
p:concern	>N:M:k
p:concerne	@EcNH@
p:concert	LLY=EP
p:concession	bHTCF>
p:condicion	DTPC=Y
p:condition	GGWJ8W
p:condominio	aG9F4V
p:conduttore	FITJ?a
p:confidentiality	JOAMHc
p:confirm	%7[BMb
p:confirmation	CK8K9r
p:congratulation	6IAJNo
p:consent	GJ^G?S
p:consideración	BEaE7P
p:consommation	DLDgF4
p:consumo	]I3FDP
p:contact	4EUEj8
p:continue	:Q:YPa
p:continuent	=fHK5E
p:conto	"[3?Wi
p:contract	c4UW4D
p:contrario	LHKIh7
p:contrassegno	:WRXB[
p:contrat	@CGaJW
p:contrato	H2KUKZ
p:contributie	ePN?;D
p:contribution	ShEM.F
p:controllo	B:a>d8
p:contrôle	;EaB-[
p:cook	JO?NFf
p:coopérative	aM;@=W
p:copertura	GJDMDc
p:copi	]La?S;
p:copia	iA3D7G
p:copie	,]>IDd
p:copper	CL^E?V
p:copre	FXDE?[
p:copy	BFLF,j
p:cordial	JMBMHe
p:corn	]I7D1Y
p:corner	N[5J<X
p:corporation	GMAOMd
p:correo	2[MVUG
p:corriente	[a<A_5
p:corso	/TKKQ[
p:corte	aC?IFK
p:cosa	3^S;_A
p:cost	xQ-X=5
p:costume	qGFH@0
p:cotisation	sY"AKB
p:could	a;KN4M
p:couldn't	fDOIH<
p:council	aTFS9F
p:count	XI2HaE
p:counter	fA9[?=
p:country	:MAASf
p:county	IE5FUc
p:coupon	cA'U5g
p:coupée	ZC?EVD
p:cour	PPaVL=
p:courrier	;Ek:V8
p:course	]:>>YD
p:court	aF;R>W
p:cover	S[]R-@
p:coverage	JBmE;6
p:cpr	9>m@6;
p:cr	'7:I4}
p:crat	5cDLZA
p:credit	SFNE"a
p:creditnota	INJOIb
p:credito	39SC9l
p:creek	<KAM^L
p:cres	<GGOKk
p:crew	:^AMEU
p:cros	?F]K?S
p:cross	SC3JO[
p:crown	^AQFP@
p:cs	@LDMBj
p:ct	:EFQIf
p:cualquier	XAAI?S
p:cuatro	<C>AT]
p:cucina	:EH=W_
p:cuenta	W@aaE?
p:cumple	HXYME?
p:cuota	i_=_"0
p:current	@8MBJe
p:currently	@F[HXE
p:curti	FNANLb
p:custom	HK@I>b
p:customer	]@5DD^
p:cut	a?;E/b
p:cómo	Y>X;=Q
p:cœur	HJ?N?k
p:d	E3aABT
p:d'acier	?WHKF[
p:d'eau	EF9K:o
p:d'habitation	aD=KFJ
p:d'hiver	=H=LZM
p:d'ici	>CG?Gd
p:d'octobre	DEKLJb
p:d'un	5:F;Ze
p:d'une	EIF?Jg
p:d'être	<fET2C
p:da	IW<YbB
p:daar	9a>a2V
p:daarna	:OJV]I
p:dafür	@I2b<e
p:dag	J=@NhA
p:dagen	(.U5^W
p:dagteken	@JYK>T
p:dal	Z6g?G?
p:dalla	_<IC.V
p:damit	YdJ[==
p:dan	5B6LLl
p:danach	KPY@;X
p:dance	cL?KY>
p:daniel	D]UL7L
p:dank	6<J>_L
p:danke	;BRC2e
p:dann	Ta<a,L
p:dass	<8LJJ_
p:dat	MPZSX:
p:data	'.MBS{
p:date	hGFELC
p:dated	3E>G9}
p:dati	9^=KHU
p:datum	k0>;Q=
p:daughter	VJQL9Y
p:davide	;D]FBM
p:day	[A0CQ^
p:days	L0ZNQK
p:dazu	@KMIV[
p:de	LNO?SU
p:deadline	6G:MHq
p:dear	5JCGXi
p:debe	p766'K
p:deberá	DEa]_1
p:debit	"~EMJ6
p:debt	hB;AS9
p:dec	?I@LDh
p:december	Za99,V
p:decid	FLKL=a
p:declin	dHBE:P
p:decorrenza	1<pCO;
p:deduct	GU6J>_
p:defunto	IHMJ@]
p:dei	D:7:nB
p:dein	4V0Z=c
p:deine	?_MF6a
p:dekk	AHaE?U
p:del	[CJ7WP
p:delay	<K?L=m
p:delen	W3=EWN
p:delight	:KEJHf
p:delinquent	EHHM@e
p:deliver	A?G>Ge
p:delivery	=F6BOl
p:della	L=LHC_
p:delle	G27>Sm
p:delphine	EL[K?K
p:dem	S[Q=LI
p:demand	pFALC3
p:demande	@FFE;f
p:demandé	@DZARO
p:demeure	eHZ>C?
p:denise	<K:NZ]
p:dental	VFRE4W
p:dentro	W@5B4g
p:department	@JQJG[
p:deposit	f7F@FI
p:depot	NK9JTY
p:depui	YAN7OR
p:depósito	6B:I>o
p:der	5D@K][
p:dermot	@LFNg=
p:dernier	aRZ>*B
p:dernière	;aeF=<
p:derrama	cY.C'C
p:derung	EKFOIe
p:des	N8C:^U
p:description	(?DLEy
p:desde	YHJI8[
p:deshalb	U8<HaK
p:desk	L;MX^F
p:despué	9XPCYH
p:destino	>CWK;]
p:detail	,CIFOj
p:deuda	aB:ECP
p:deux	L7U@aK
p:deuxième	QM7A;d
p:devant	?_NN@K
p:deve	8Ga?7X
p:development	ZMCI?P
p:devez	_I9D=Y
p:devi	NC=DUY
p:devuelto	N?D?Ab
p:deze	6<:AUa
p:dezember	Y]9D6J
p:dhr	;DUHDS
p:di	NQ@<VU
p:diallo	GH>MDk
p:dice	aN0?>R
p:dicembre	^6>I@X
p:dicht	AM9MCl
p:diciembre	j8N34G
p:did	_DRE;J
p:didn't	aDSEGB
p:die	DQL9_P
p:dienst	?FEH@h
p:dienstag	9G1Am=
p:diese	3C5Hb]
p:dieser	ILPQ@V
p:diez	Y=/@2g
p:difference	If<I@C
p:different	6G=Ud;
p:digital	YHJL>a
p:dinero	[D9a-Z
p:dinner	3B_;8f
p:dir	Q8[@WE
p:dire	;XaV;E
p:direct	+s@PDM
p:director	-C:IZp
p:diritto	8E^D]A
p:disc	?L^IHN
p:discharg	eCEOMF
p:disclosure	EMCLJd
p:discount	;FaNHT
p:discretionary	WD>ONR
p:disfrutar	GHBNj6
p:disponible	XEJF;U
p:district	EI@GZT
p:dit	JF,WPa
p:dite	;J;ga2
p:dividend	&;>J^t
p:dix	@JTHVO
p:dlamini	GMCODg
p:dni	>LA]CS
p:do	PE<AaU
p:dob	;B]G4S
p:doc	DLBMIf
p:dock	@L:D]R
p:doctor	RF4CUW
p:documento	aEYJ<I
p:doen	-]#_LZ
p:does	1^R7MX
p:doesn't	iB>Da-
p:dog	aTX;1H
p:doing	1K6X]a
p:doit	GH8H:p
p:dollar	EA[C4Q
p:dom	EI=L<n
p:domain	T5a6/H
p:domicile	FI7E]e
p:domicilio	ES@KC^
p:domiciliër	_L;a@G
p:don	_57:Ua
p:don't	aPNU4L
p:donc	EPW5PV
p:donderdag	?H<A;m
p:done	SOT5OG
p:door	EX=EZQ
p:dopo	-=G4Ze
p:dos	8HO4ZW
p:dose	-;0GNs
p:dossier	B3:@Rk
p:dott	-CcB;[
p:double	SFV;]@
p:douze	6>aT3O
p:dove	<^RKCJ
p:dovuto	dHHLFE
p:down	X<BS&Z
p:dozen	HN9MLh
p:dr	=6K=W^
p:draft	bC3GaN
p:drain	QI@C;[
p:draw	EA7G1m
p:drei	V0RFg8
p:drie	W1]78U
p:drive	6GAFfJ
p:driver	J@[GMO
p:droit	IDhX2;
p:drop	ZA4G5[
p:dropp	BD9LXe
p:dry	PDCG2h
p:ds	ILFN?g
p:du	=QaAWH
p:dues	Z?:FVH
p:duración	/IpP57
p:durata	19XI5W
p:durch	:E7ae:
p:during	WZQI:K
p:durée	><kRT4
p:dus	QVP19a
p:duty	pC>G39
p:dwayne	BKgMG;
p:dès	5BAElD
p:débiteur	0BCMJq
p:début	1HdNKB
p:décembre	c<CCZB
p:décompte	?A:EY[
p:délai	LJ0CFh
p:délivré	HLaLHC
p:démarche	BXCK;_
p:déménagez	=L9]=Y
p:départ	;JZ?]?
p:dépôt	@GHI?c
p:día	@U51/v
p:días	Z7a<FF
p:dû	l>.>8L
p:e	<ZXKMM
p:each	]>PX>J
p:early	UCUF0T
p:earn	6@_EaD
p:earning	=JENJh
p:east	7H:LNs
p:easter	4H;GNo
p:easy	LJ3IaM
p:eat	9MaL9[
p:eb	KNTN@R
p:edie	EOGOHe
p:edificio	F=EG^N
p:een	0JMWXR
p:eens	>MA:aS
p:eerder	FIRK=a
p:eerste	I2V5,_
p:efecto	)a~J9"
p:effect	8EIH<n
p:effective	@7m9/F
p:egregio	AJQJDb
p:eigenaar	9InLG6
p:eigenanteil	gA]II5
p:eight	ZGWJ:J
p:eine	>?V2Fd
p:einem	@>OL<f
p:einen	2Zh5H>
p:einer	AE*DaX
p:einfach	^N=H;L
p:eingang	<GVC>V
p:eingegangen	KE@D:j
p:einkommensteuer	INHOLa
p:einmal	VUVY5D
p:einschließlich	<[9=]L
p:eintritt	CO?MEd
p:election	HF>Ih;
p:electric	-HVIGk
p:electricity	XH?L?T
p:eleven	;HeGMJ
p:eligible	9LKMGh
p:elke	EHk;H>
p:ella	BKZM]?
p:elle	:<gHNA
p:elm	TK;N>_
p:else	PDR@XM
p:eltern	;FN?>c
p:elternabend	@F=IaD
p:email	1EHIYb
p:emergency	TJ:M>e
p:emessa	1FZK<Y
p:emil	a<]?5E
p:emisión	_FQK;A
p:emitida	[>6AAa
p:employ	OK7MPa
p:employee	5H%JA~
p:employer	/=S?cV
p:employment	+F>DZn
p:empty	ZJ>CB]
p:en	?LJIXY
p:encargo	aC?K<N
p:enclos	_8%BTa
p:encore	a<2=^K
p:end	OI_M=H
p:ende	3J#b_[
p:ended	:JNFQb
p:endet	;6UWAP
p:ending	5jU@VD
p:ends	T/QSOI
p:energie	GJBMIa
p:energy	6TZD8a
p:enero	Oaa83B
p:enfant	LBRJ>_
p:engineer	Na5JHK
p:enjoy	=^<JJ^
p:enough	0J0lV>
p:enroll	aBEJ@L
p:ensuite	EK8[@Z
p:enter	WDZ?EI
p:entfällt	KaEFCH
p:entonc	JB<BT^
p:entrada	@GgOV6
p:entre	@;8<Mo
p:entretien	>U:Jb?
p:entri	XK<aS4
p:entré	LGbEX:
p:entrée	6JdE7J
p:entsprochen	HIKNMa
p:equipment	8[a:[D
p:equipo	CHFM?h
p:er	R:HQVO
p:era	X>?<-k
p:ergibt	[:CJKU
p:erhalten	C<NEFa
p:erinnerung	M7)X4j
p:erneuert	BMWW:L
p:erreur	T=U@<S
p:erstattung	;JDLHf
p:erste	SSSC0X
p:ersten	^QZA2G
p:erteilen	EHLKKa
p:erteilt	iNZE:5
p:es	;CMJ?e
p:esa	AhCKE=
p:escrito	BCU?f:
p:ese	VPH;VH
p:eso	<DSJDc
p:essensgeld	bPDLK@
p:essere	AK7H2o
p:esta	8>^AGS
p:estado	A;eBDT
p:estimada	A1VBaR
p:estimado	%:b@1j
p:estimat	lA5I]4
p:estimate	UG4L:c
p:estratto	@JIMAf
p:está	PXVU#N
p:están	1A:@Wi
p:et	E>aK@R
p:etwa	WE52YK
p:eu	HC9E>i
p:euch	HGRW?W
p:eur	sa"C:A
p:euro	q[.TH;
p:even	X=T2ON
p:event	6MELCd
p:ever	FMEW>a
p:every	0;6Y^_
p:everybody	7I?M_T
p:everyone	1HW_:W
p:everyth	LG@HN]
p:examen	cDXK^/
p:examination	oF5J0>
p:example	.N_T,M
p:exces	P>XJ;R
p:exchange	YL:KRI
p:excursión	[JDAa>
p:exemption	>LaMWC
p:exigible	mE7EP?
p:exp	>J[M=M
p:expect	5I=Bw+
p:expedición	>DgL?;
p:expens	6]>LGb
p:expir	W5gB9@
p:expire	6Fa=aB
p:expiry	Q;lD.6
p:extend	"?kW%N
p:extension	dD8EUA
p:extra	ZN:>2X
p:extract	GMcNJE
p:eye	BKFDAn
p:eyes	7a;GRW
p:f	T2Z=AR
p:fa	9TNRUJ
p:face	<LmMK5
p:factura	]N??([
p:facture	mM*C8K
p:factuur	N0ZBAV
p:fahrzeug	BDYJ=O
p:fail	RJWIc7
p:fair	AN>_D[
p:faire	I^GR[?
p:fais	<CHCdG
p:fait	6;TLWJ
p:faktura	Q83A3Z
p:fall	_8@>HQ
p:fallen	GQTL=Y
p:falta	cH8EDN
p:faltan	aJGB^<
p:fam	3AhA7B
p:famiglia	;Y=?3i
p:famili	aF.HSO
p:familie	E;OW#_
p:famille	7GQDD[
p:family	W3Z8_=
p:far	bJHD8Q
p:fare	E=RMUR
p:farm	MEaJ3G
p:faro	EI@NCj
p:fase	BJ9MAn
p:fattura	a)8:@W
p:fatture	7F6KCr
p:faveur	9R<DBi
p:favor	?68D9r
p:fd	?NZNLL
p:feb	_D<I<O
p:febbraio	:B6a2a
p:febrero	ZYNP==
p:februar	VLMR@R
p:februari	AC8b5Y
p:february	<9>]Ah
p:fecha	[;RIBK
p:federal	dFBMJA
p:fee	fTNGD?
p:feeling	;IC]a>
p:fees	e[7?*F
p:feet	AK?Le?
p:fehlen	XE>DOY
p:fehlt	nF:C<9
p:fellside	CCMN?f
p:femi	@KGN6m
p:fence	WAWH;J
p:fenland	C>FM=l
p:ferien	EMDJ;g
p:ferme	IT@MWL
p:fermeture	EG:E:k
p:fermo	<W<BRR
p:fermé	MNEOc@
p:ferrand	BKKE>]
p:ferrante	JN@OBk
p:ferreira	7LPNIa
p:ferri	l?@J?8
p:ferry	UK_JB>
p:fest	J?VI>X
p:feste	EK@I>j
p:festgesetzt	r;:J<=
p:fetch	V]>KY;
p:few	49AFRg
p:fiat	HHCN@l
p:fibra	OX>[3W
p:fibre	PFIG@a
p:field	RE5?aK
p:fiesta	CJ?HDg
p:fila	35Z9)g
p:file	SWCT:Q
p:filed	BLJMFb
p:filing	WL7NKe
p:fill	Le0V,V
p:film	KbZF<?
p:fils	@HBMH_
p:fin	F5ZMPI
p:final	9[E@Q]
p:finance	f>BL=?
p:finanzamt	=G@LGo
p:finca	7G:J__
p:finch	8^GK>Z
p:find	]II@>T
p:findet	4C+?Ml
p:fine	aB7OZC
p:finger	Q^YIO8
p:finish	JWV@KL
p:fino	#SQ@=f
p:finocchi	GV7M=[
p:fire	'8]AVL
p:firma	9XZYDO
p:first	]R7?C[
p:fish	AHaH8Y
p:fisioterapia	1C6?Sc
p:fit	aFKLHO
p:fitnes	=LeC?J
p:fitt	7BL<=k
p:five	]=aB%C
p:fix	3G^<ET
p:fixe	CJPY=Z
p:fixed	O:sNK*
p:flat	a3a4T=
p:fleur	FLCGLb
p:flexible	7K2GgF
p:flight	LE4FIf
p:flood	AALH6k
p:floor	GAHJJa
p:flower	NMEGaB
p:flown	[FcK>8
p:flue	XK9MGX
p:fois	g4/A_H
p:follow	]3GNFU
p:fond	fM8B?L
p:fondo	M_=Ka>
p:food	7D[G_C
p:for	YN<SNO
p:forfait	HV>c2E
p:form	CU:Op9
p:forma	AhAE;F
p:formulario	;HT=UW
p:formule	/cR53X
p:fort	HG:MFj
p:fortnight	aHaIX2
p:found	BHaJ=J
p:four	W<ZBDL
p:fr	NO9SdE
p:frai	m>JU@<
p:frau	@KT=D_
p:free	AK2?>w
p:freeze	Q:?F<c
p:freezer	BJCM=e
p:frei	GZ?NJZ
p:freitag	9J?IXX
p:fri	<@2@aR
p:fridge	1FPGaG
p:friend	T9RD(Y
p:from	=FUGO[
p:frozen	]NJJ>J
p:ft	aDUIP9
p:fuel	P[=MHT
p:full	J7fOQ?
p:fully	2JD>Zo
p:fumi	<=]Eh6
p:fund	dUAD=E
p:fuori	;DII:e
p:furniture	BIDMHg
p:further	3FMTWY
p:fähre	?L>J=i
p:fällig	H@6=VW
p:fälligkeit	P><Z>O
p:fälligkeiten	dh@L@(
p:fällt	HJ?MEf
p:février	X^>F^4
p:fête	C@W>WI
p:fünf	@F_E:R
p:fürs	2FZATa
p:g	L?WC/W
p:g'day	=JLLYQ
p:gaan	7=6aQT
p:gaat	P_QRQ>
p:gafa	KMANMa
p:galette	9<?GRa
p:gallery	N@[KAH
p:ganz	>DVH[C
p:ganze	@CQW;X
p:gar	?I7a<b
p:garage	a6AN8Y
p:garanti	BZ[IX=
p:garantie	2>n8;I
p:garantía	A>WCEQ
p:garanzia	<G2DXZ
p:garde	FIRF=]
p:garden	CTD=]U
p:gas	/SREK_
p:gasto	T>EG?^
p:gate	ER]?XC
p:gb	BT^8AM
p:ge	=FaI+^
p:geachte	Q6M?HZ
p:geb	?@PI<_
p:geben	AYO]4K
p:geboren	?GFL;k
p:gebühr	Q4aS9X
p:gedaan	HM6J=m
p:gedacht	BJ?J>j
p:geehrte	HSPB;Y
p:geel	FMCH5m
p:geen	J:DbAX
p:gegen	CK<FaW
p:geht	7_']h8
p:gekauft	BFjID5
p:gekündigt	9?dA1G
p:geld	5:A[Ic
p:geldt	^?R>ET
p:geleverd	5?XIZ]
p:gelijke	Nb?D;G
p:gemachtigd	:iFMH8
p:gemeente	,ASB-r
p:gemeentelijke	GKHNJa
p:gemeinde	<K;JNe
p:gender	HJJN@f
p:general	:CFFaI
p:genitori	E=2FeC
p:gennaio	SaYFR7
p:gentile	68[8Pa
p:genügt	HGZC7X
p:geom	EETK?W
p:geprüft	L8TF^7
p:geraghty	ILFNLd
p:gerät	DLGKBb
p:gesamt	Ya9@8D
p:geschlossen	>?>Y_I
p:geschrieben	JIaB@G
p:gesloten	CHVD9a
p:gesperrt	=><K5p
p:get	13KO"t
p:gets	cD1DSH
p:gett	6C^GKQ
p:geven	DJ^[X7
p:geweest	ALZa>B
p:gewesen	3E[ICd
p:gewohnt	<GF;Fa
p:gewoon	B]1aV@
p:gezahlt	@EGJ>g
p:gezin	6F6@_k
p:gialla	AJ>a7V
p:gibt	.AX2@i
p:gift	+9hU2K
p:gilt	0[QMaC
p:ging	?J>?:l
p:giorni	>0U2WQ
p:giorno	_>X[4>
p:giovedì	@>Y@MW
p:giro	aEDLa9
p:giulia	EEPK>]
p:give	W=NPCO
p:given	U:W:X>
p:giving	%];ASe
p:già	bO4<_<
p:glas	?IaM=I
p:glass	GL:FKa
p:gli	4:K:Gf
p:gmbh	BE2J:v
p:go	XR<XOI
p:godelieve	aG5C_>
p:goed	6P[?;Z
p:goes	Ha<MVH
p:goff	ELGOJc
p:going	)<aZ*W
p:gold	=a*Z<b
p:gone	MU.X)d
p:good	DGb<HM
p:goodbye	<L8MAm
p:got	;AFPQa
p:gouden	KMFMCa
p:gov	=JBI=i
p:govern	?LGNJi
p:grab	@Ii>9@
p:grace	RKY[;<
p:gracia	Y6d2SA
p:grado	FL?NGh
p:grand	7J6[:d
p:grant	=@PG7f
p:grati	CZ3?Pc
p:gratuit	9@QgY8
p:gratuita	.D9a]M
p:grazie	b64E]E
p:green	>=jC>B
p:groene	?F?K@g
p:gros	9CcK<V
p:ground	YG9HQN
p:group	YA9LXL
p:grove	SI=N8b
p:grupo	:D:J7r
p:grüezi	GLcLIA
p:gsm	AJDMLg
p:gst	aU>G4T
p:guarante	=HaLW=
p:guest	8G8Lh@
p:gunsten	X80F=R
p:guten	?HKG<_
p:guthaben	(Q8A^l
p:gutschein	6Hd=4L
p:gutter	G?;K=a
p:gv	LMmMK/
p:gwen	;GILEa
p:gültig	E;k[26
p:h	KFI1Ra
p:ha	FS:6Hg
p:haar	5AV?YP
p:hab	KLaEDB
p:haben	MPCD"h
p:hace	@P;L;b
p:hacer	3D1WZV
p:had	dIbV?2
p:haga	6BOKFb
p:hai	=ZL^3D
p:halbzeit	GMFJaB
p:hale	^J=M<R
p:half	v;3C:K
p:hall	K?RMf>
p:hallo	N:b:3O
p:halv	pVAK>)
p:hand	V@;RCa
p:handl	a<HNIa
p:hang	aGc?;@
p:hannah	KJ:NFi
p:happen	lX97LD
p:happy	aIaZ9;
p:hard	7E9aQX
p:harold	3FXNJj
p:hart	@NWMKS
p:has	UDR2B[
p:hasn't	aIbB47
p:hast	@^VCb6
p:hasta	H7W/PU
p:hat	0]D0Sd
p:hatchback	ALaM=P
p:haus	R=8Di;
p:hausratversicherung	IM^K9P
p:have	6PTDcM
p:haven	bI<Jb3
p:haven't	@<k:a3
p:having	?KXM@X
p:hay	YJ[:a5
p:hb	>JNHFZ
p:he	PJ5<_M
p:he's	QNZFa=
p:head	jSOFR,
p:health	3A_Ea?
p:hear	7@;dRX
p:heard	aHbFO1
p:heat	9AfXBG
p:heb	bCaIc'
p:hebt	<;RDWQ
p:hedge	LIXM?T
p:heeft	@i74ZJ
p:heer	*:NA/o
p:heizung	UE<IB_
p:hello	-8q@f4
p:help	.?W?Jh
p:hemo	;6EN5g
p:her	cDLM<L
p:here	E=OJQV
p:here's	CXQ@WK
p:hereby	UMCMc<
p:herinner	@C<LDm
p:heron	DLTNDa
p:herr	JDl=EG
p:herrn	@HJJ0m
p:het	MS>_IP
p:heuer	>H_AFO
p:heur	G:?F;g
p:heute	Ta8A=N
p:hey	XBP<NJ
p:hi	C>TCdM
p:hier	8@Xa1F
p:hierbij	YB[C=A
p:hiermit	NDYA=O
p:high	Q^:IZB
p:hij	1[bXV1
p:hill	CKGJDf
p:him	WI5D0c
p:hire	q<MHO8
p:his	]D2=5a
p:hiver	FJMJ8a
p:hiya	EEbH;M
p:hm	<JVNAV
p:ho	aPSB1G
p:hoa	iJGLT5
p:hoeft	2T[W#X
p:hoekstra	=C^E<N
p:hogar	T19A>s
p:hoi	R=a@*S
p:hoja	EJ?L;q
p:hola	7/a5RX
p:hold	a7B7IS
p:holder	8DaA2Q
p:holiday	L;B@]U
p:home	N>:1dV
p:honda	HN6NNk
p:hope	9=dE8P
p:hora	2FaDXJ
p:hospital	LaNIZ@
p:host	:a]JG=
p:hot	QE5D0^
p:hotel	*;-Cv6
p:hour	4WO@Qb
p:hous	X[+HGQ
p:house	aLG?UE
p:household	M;3HVa
p:how	=a]ERF
p:hr	0F2I9}
p:hrs	DXRJ>S
p:hst	6[NNKX
p:hugo	4=<ZU_
p:hut	HA8=aI
p:huur	K6=9Ll
p:huurcontract	CHLK<e
p:huurder	>CFAgK
p:huurt	:@iFT:
p:huésp	@IHOJf
p:hx	DMaOJF
p:hábil	E=<DV^
p:höhe	CZ<CaE
p:i'd	eE8YD?
p:i'll	_EM[/C
p:i've	aE]G^*
p:iban	b35GZF
p:ice	VL?H7Z
p:ich	UOZMW<
p:ici	CF<H@j
p:id	/;c>WH
p:ideal	;JGGNa
p:if	_8+iFL
p:ignore	;UEN?]
p:igual	MX4L0_
p:ihn	W]:A*Z
p:ihnen	K8dQ1J
p:ihr	<POXUK
p:ihre	9VHKTY
p:ihrem	:^b>FF
p:ihren	AJa7ZI
p:ihrer	2CC[Ha
p:iii	<GYKAa
p:ik	b;3;g0
p:il	PR[?TA
p:im	:I^ZNG
p:immer	QS3@[K
p:imola	NMcML>
p:impaga	iIZ;85
p:impayé	hBaJG5
p:impayée	WJ8<EX
p:important	9HCNJm
p:importe	6[S>]Y
p:importo	Y=D8,V
p:impôt	a:WLFN
p:in	QL@LTT
p:inc	>N6JAq
p:incasso	fNEQI<
p:incl	Ya8CBK
p:inclu	TF<GCb
p:includ	W[ZC9@
p:incluido	:XUZ@I
p:income	7C8EIl
p:indicando	;CaDXF
p:inform	fMXOA7
p:información	EI?[=_
p:information	4?^@.T
p:ingang	HGcIFA
p:ingangsdatum	C>mG@5
p:ingreso	>BEKCf
p:inh	HLDNEg
p:inicio	U5a=6>
p:initial	WHiMG9
p:inkl	Oa,V-P
p:ins	7W][O?
p:inscripción	VEhIB1
p:inscription	:MKNKh
p:insieme	@J[D[B
p:inspect	<>XFJQ
p:inspection	<YNHKT
p:install	/BdH;M
p:installment	f>VH:D
p:instalment	maHK1)
p:instead	1D_JUL
p:institution	+CcA@f
p:instruct	EJ9JHj
p:instruction	=QAH7f
p:instrument	;KBMaJ
p:insur	4AXG?X
p:insurance	K<b@?K
p:insurer	fD>D]K
p:int	8E8KEq
p:interessi	<HIMCj
p:interest	N8HC@_
p:internet	4;QJ?l
p:intestatario	KHGOFa
p:into	a<J^W9
p:intérêt	GM<N_P
p:inv	QD=J6[
p:investment	;F8MHm
p:invierno	>J:F9k
p:invit	=M_LUG
p:invitiamo	_BnD4/
p:invoice	l@;G5K
p:inès	?GXMGV
p:io	]IK?6V
p:ip	BIJNLb
p:iqbal	ML<OKh
p:iron	a@BN@O
p:iscritto	:FeBQ<
p:island	EJ?MHg
p:isn't	MCHCgA
p:issu	a9THFE
p:issue	bLaS-:
p:ist	XMV>QC
p:it	]KGUR@
p:it'll	9KZDMN
p:it's	RVd4n%
p:item	U/OAWJ
p:itemiz	5LKNAm
p:its	KJA>PZ
p:itself	<E3bFW
p:iva	>Z5RVV
p:j	(9WD/h
p:j'ai	ZJG;9Z
p:ja	2JJOaK
p:jaar	%JIWIa
p:jaarafreken	KN?NHf
p:jacaranda	AD=CP]
p:jahr	MWNa6N
p:jahre	;5MHWV
p:jahren	<RdD=H
p:jahresabrechnung	IL>KaP
p:jahresbeitrag	UOCT=L
p:jan	fB4JAD
p:januar	[@@C;Y
p:januari	1KVF2i
p:january	UY+C.[
p:janvier	STH?9^
p:je	KYQ=IO
p:jean	CLHLDc
p:jess	DBMPOd
p:jetzt	=K9Dk<
p:jeudi	JG9BZY
p:jeweil	VcKOK:
p:job	2>7G5|
p:john	=M?MFo
p:join	*D>>Ve
p:joint	[Ag3I7
p:jone	:J]NLS
p:joseph	@KCOHd
p:jour	/IWJLa
p:julie	MH7MMk
p:julián	EJ<MDj
p:jullie	,KS9bI
p:june	GC>G:m
p:juni	FIUA:a
p:junior	hJ4G_:
p:junta	b5P7W>
p:juror	AM@NUW
p:jury	<K3Eaa
p:jusqu'au	KZTO0Q
p:just	6^aVJJ
p:jährlich	?a^PE8
p:k	L;U;"b
p:ka	@K3MEs
p:kaart	9SQ=:]
p:kaartje	AF0a2]
p:kan	W,F'WX
p:kantoor	DI;HV]
p:karim	EJ?J=j
p:karte	7Hi@D@
p:kaution	TFBMe<
p:kd	<@PG>a
p:keep	F[XUP@
p:keer	o6^CE-
p:kein	nMV;R'
p:keine	-;:d+e
p:keinen	eX[@4;
p:kennel	7LNGCb
p:kenneth	JNHOCb
p:kennzeichen	<HMJA]
p:kenteken	38a@.R
p:kept	XN]WE?
p:kestrel	LOENIc
p:kettle	:^EN?X
p:keys	K]YE5R
p:kg	K=^=UF
p:kia	H>@GS]
p:kids	FH1FVc
p:kilo	NMcOKB
p:kind	>BN]+_
p:kindervreugd	>LMOMd
p:kit	8EQHeE
p:kitchen	>C]<*U
p:kl	?JZJ;P
p:klaar	P62ZRV
p:klant	N@=J;l
p:klantnummer	[K<KHT
p:kleine	?H_HYE
p:klp	JMaLMB
p:km	IQK;aC
p:knee	ANBOJd
p:knock	KKGAWa
p:know	:?OQM[
p:komen	5:a7B[
p:kommt	-PYFKX
p:komt	LVW8KK
p:konto	KSa0UF
p:kontoauszug	DNGNHc
p:kort	ABoFE3
p:kost	@ICaBa
p:kosten	D;a>RP
p:kostet	QZ)iX0
p:koud	GK?J8k
p:kowalchuk	NAaJDF
p:kowalczyk	CK]K=K
p:kr	|3T>'#
p:kraftfahrtversicherung	aCCKEF
p:krankenkasse	Lk6?97
p:krijg	TE8JAc
p:krijgt	"0@5Q~
p:kristof	FMJMKa
p:ksh	t=1@%F
p:kt	GMFOCe
p:kunde	FKFJDd
p:kundennummer	EIDJGb
p:kunstpa	GT@CG]
p:kunt	gN83@W
p:kurz	4DgP4J
p:kw	4EUJ:^
p:kwartaal	.pGFY/
p:kwh	P[V?7L
p:kx	HJeF[9
p:kündigen	bDUG6L
p:kündigung	*OEHMb
p:l	22UJ@f
p:l'abbonamento	IAEA3g
p:l'addebito	;TAHVV
p:l'anno	A@NBH]
p:l'année	:B<LSb
p:l'avance	?HTEUQ
p:l'hiver	KN>NHe
p:l'ordre	bNCB>G
p:l'échéance	=Jf>N@
p:la	aKDUNH
p:laat	??-]I[
p:laatste	-8TT]L
p:label	MH]CV>
p:laid	fIZL:8
p:lamb	BMEKJa
p:lambrecht	=D?M=p
p:lamp	;?1JXe
p:lane	GE3CUf
p:lang	+Ua?(S
p:lantern	9H>I6q
p:laptop	HEJJ@^
p:larch	=HQLFY
p:las	EV='eK
p:lassen	;I:Y5k
p:last	KKV>RN
p:lastschrift	6aLU5P
p:late	XK1:TQ
p:later	CS"XIf
p:latest	3A5EIv
p:laufzeit	8X_U98
p:laut	ZG>Lk3
p:lave	IK>MJe
p:lavori	;J?MHj
p:lavoro	7IDG;k
p:law	=FAY[Q
p:lawn	?G=G?j
p:ld	=MEONf
p:le	cGNBPG
p:learn	GK@J<j
p:lease	#4[TMW
p:least	=H:a[P
p:leav	;^T[NG
p:leave	6NHV_M
p:leclerc	THeIG=
p:lectura	aJ6M>K
p:leed	=L<LeF
p:leest	CCnF>1
p:left	7P~5D4
p:legal	9E]CYQ
p:lei	Z<=N:^
p:leider	Y:5D^K
p:leistung	DJbFCC
p:lemon	:MBa<T
p:lena	;FeJB?
p:lens	=AaJl1
p:leo	PL?Cf>
p:les	YA0?VZ
p:lesen	CIbE5U
p:less	JS3C0i
p:lesson	ca%KCC
p:let	f>YeL+
p:lets	?Ma[C?
p:lett	9JSK;[
p:letter	aX/PPI
p:letting	>K6LEp
p:lettre	=CM;2g
p:letture	AL8L=q
p:letzte	G:c90K
p:letzten	5FP;Sa
p:leur	:CRJ]K
p:level	]BXF<E
p:levy	j62@0C
p:lezioni	h>CHT>
p:li	7I:F_S
p:liability	ZNbKI:
p:liable	nL@JA4
p:library	N?I:^L
p:libre	BK6V_M
p:libro	:a-AYO
p:licence	M4OUCV
p:licens	@L^JWA
p:license	NGbJDB
p:lid	<NJbBL
p:liebe	BPD8Ec
p:lieber	a:b=T:
p:liegt	-2i82P
p:lien	GHYL^?
p:lieu	FcD>Z?
p:liever	(QQwE"
p:life	?8a@KO
p:light	0FWG9a
p:ligne	a@;:BT
p:ligt	<JTF[K
p:like	FaXPQ>
p:limit	_?aE3J
p:limpieza	N_EGB=
p:lindenstraße	HMGM9i
p:lindqvist	7@JJ3o
p:line	C8)9[e
p:linea	LRIG8X
p:linge	EI<LHh
p:link	M>K[YB
p:lis	DK=Nj8
p:lisbon	HN>NBe
p:list	-=RRaO
p:listo	WZ8^5C
p:litr	aFAK>S
p:little	V8R??X
p:living	DJUM<a
p:livré	@GXL8h
p:llega	SVQYX3
p:lleno	GHBNj6
p:lleva	>a_MF@
p:lm	:LENJm
p:ln	=K>M@g
p:loan	P1I?fG
p:local	1A.?2}
p:locataire	>Be[=:
p:location	Q=ZV2M
p:loculo	EDSG=a
p:lodge	7_WM=I
p:loft	KL=LJc
p:logement	PD>a>X
p:lohn	EBdFG@
p:london	aM^M:=
p:long	:V]Ba<
p:look	F;i=EH
p:loonstrook	EJ>LJj
p:loopt	7K[a;G
p:looptijd	;;cd/;
p:los	CO,CmQ
p:lost	ODXH<N
p:lot	e85F.R
p:lots	cI?L_8
p:love	H=bOT@
p:lovelace	;JmJJ8
p:lovely	4I_@VJ
p:low	L?WG<S
p:lower	XH3HJT
p:lowie	BE>MDj
p:loyer	Se2B.J
p:lr	INBNDg
p:ltd	)f7D9e
p:luc	=GUIaH
p:lucia	:L=E>h
p:lucky	=LAM?j
p:luego	=>=NMe
p:lugo	NMcML>
p:luis	HNDOEg
p:lun	FK;L@b
p:lunch	AD4BbJ
p:lund	B@JG7d
p:lundi	9GSBg<
p:lune	7BMCZW
p:là	>BUUMN
p:länger	EE;LCk
p:límite	CD[K<R
p:línea	,QQ<dG
p:líquido	;?EKIi
p:m	7]DTQU
p:ma	K@K;)p
p:maand	OLSH/W
p:maandag	MJ@MYP
p:maar	a?S8UG
p:maat	>LAFPe
p:machen	<FMENa
p:machine	GEb@UG
p:macht	^D5;LN
p:machtig	aeAH=1
p:madame	D8L;Ch
p:made	Z[C?XA
p:maes	]GaJ=?
p:mag	5@TX2Z
p:mahnung	FaIA8S
p:mail	37VQWQ
p:mailtje	?:;ET_
p:main	S@W@TG
p:maintenance	rB;T6:
p:maintenant	AGBLaK
p:mais	]GMA=S
p:make	G=R3?d
p:maken	R<Y><P
p:making	SL;KTT
p:mal	XETI7R
p:male	?J8Z>m
p:malgré	LFHKDa
p:man	aGUD,]
p:management	;J7L<s
p:manager	<O6L@o
p:manca	SH6<e>
p:mancano	nJ;<;7
p:mandat	_:UY_1
p:mando	g9VE2A
p:mano	Y:A@Q[
p:manque	g>0=_8
p:mantenimiento	2NOAB^
p:many	1A6?hT
p:mar	TK<LB[
p:march	g^F[05
p:marché	CD4EWc
p:mardi	ICG=Ga
p:margaret	Q?aG7J
p:marisol	CFmC<@
p:mark	;GXI<a
p:marriage	WMEL?V
p:marsh	ILaKZ?
p:marta	Z>DAHY
p:martedì	DHEK@h
p:masern	CLDMDh
p:match	UG=L6c
p:mate	@K<JSa
p:mateo	UIJF=X
p:material	3@@JBs
p:maternity	4HVFQ]
p:math	5EAKfH
p:matin	FH>H>g
p:matricola	8FVG=W
p:matrícula	I4O@1b
p:matter	UM:JaC
p:matur	/JTR_I
p:maturity	0JYaCS
p:may	P=RHTM
p:mdm	HJSM?[
p:me	Y,@RNR
p:mean	SL@KaA
p:med	ZK>MCW
p:medical	3>@:Tp
p:mee	-9N?]Z
p:meer	A9mN8H
p:meet	E@*>x3
p:mehr	@5XeDC
p:mei	GKYGd8
p:meisterbetrieb	HMCNIa
p:meld	LL^H?K
p:melden	FIT@5i
p:member	AT><iQ
p:membership	[RFa=O
p:membresía	D5K[=^
p:memorial	INCOEg
p:mend	BKDIo5
p:meneer	CYaF@F
p:meno	?DAAZR
p:mensen	]LDI?R
p:mensual	2_?8NW
p:mensualidad	U[TL[9
p:mensualité	_[ESJ/
p:mention	UH:G>a
p:menu	;X;F^I
p:merci	RU?;aL
p:mes	PT5^EN
p:mese	0Taa5R
p:mesi	=JaODN
p:message	>H-I]a
p:messe	?K<M<o
p:met	"?Q]RX
p:meter	NZ>@SP
p:method	L_V@V8
p:meubl	RJ^>PB
p:mevr	:EVLWP
p:mevrouw	OM=ALa
p:mia	YK:KAW
p:mick	ENCLFa
p:midi	HIJLAa
p:midnight	ID,EbO
p:miete	,8BB[d
p:mieter	9ANB=_
p:mietvertrag	P@MF?Y
p:mijn	8BZ:VO
p:mijnheer	DJGMJf
p:mil	SU7E>V
p:mile	=APGXP
p:mileage	9]=ED[
p:milk	aFAH@F
p:mill	N@,G^V
p:millbrook	>FFI>n
p:million	2HBKBr
p:min	m;aA;2
p:mindestlaufzeit	BGGf>6
p:mini	EG9MAm
p:minimum	[Ni;0@
p:minut	#E9[-~
p:minute	=JFM6q
p:mir	eCOAK?
p:mis	>J@^VE
p:misma	;Td<CD
p:mismo	0@=5+w
p:miss	7C,Q@{
p:mit	1QMJ=k
p:mitgli	FFDDKc
p:mix	LMVL?Q
p:mme	)6TCdO
p:mn	JN:NLh
p:mo	1>FCT^
p:mobile	adU@;>
p:mode	Tg2S3C
p:modem	>L?KSc
p:modification	MHGOHc
p:moet	U;XC]@
p:moeten	JA6>Nf
p:mogen	8G=E9q
p:moin	0ID=/v
p:mois	"a_[W=
p:moitié	YK<HaE
p:mollet	?WHKF[
p:moment	^J^F;>
p:mon	,=(bRU
p:monate	FYfUJ,
p:monaten	BGR=YN
p:monatlich	G53Q9i
p:monatslinsen	>aRLAN
p:monday	7B.TRg
p:money	q:>Q6C
p:monitor	?WXJHN
p:monsieur	F7b<5Z
p:montant	ZKB=:R
p:monte	?XHNMX
p:month	O;RU4Y
p:month's	aG9J9^
p:monto	g]8=S8
p:mooi	;BA[VN
p:moor	aDXI?C
p:mora	>F;@cO
p:more	a5Xh.E
p:morn	%TUEaK
p:moroso	JK9GaL
p:mortgage	@KNKYY
p:moss	6EaJ@I
p:most	RJ>VNR
p:mostra	EN?KGf
p:mot	C>jDH<
p:motivo	aC48DV
p:motor	6>c;:a
p:moulin	[J?N>Z
p:move	O@YS.O
p:moved	Y?TIPH
p:movimiento	HL@ILe
p:moving	(6I]@n
p:mr	*ONGfS
p:mrs	<^O?HW
p:ms	(LDCVi
p:much	XbV>B=
p:mulhearne	SBgE8C
p:mum	:KWLeB
p:mump	CLDMDh
p:museum	UHd=[1
p:music	>LcWJ>
p:muss	0XK9XQ
p:must	d<T6LC
p:mutual	4h@K>@
p:mutuelle	QV9HTX
p:muy	@B.>Jp
p:mw	CF-JAv
p:mwst	BAYF/_
p:my	T=8YNO
p:más	HNP<j;
p:même	<OOLaC
p:möbelhau	CNAKBa
p:möchten	5DqRD5
p:möglich	8Aa7FQ
p:müssen	/P_aEB
p:n	T=XA>W
p:n'a	M:D:M_
p:n'avez	F[Z@CM
p:n'ont	=WIND[
p:n'y	EL=FSY
p:na	09L=bI
p:naam	A>EMHg
p:naar	;TS;aF
p:nach	a4AS=T
p:nachzahlung	j0=HCT
p:nacimiento	8E@MDr
p:nada	%b"TMY
p:nadia	GLCNEc
p:nadie	FIAKAb
p:name	1@_AEa
p:namur	I@aIDE
p:nata	JI<N7l
p:national	6IVH;]
p:nato	JL:M<k
p:natural	iF7Y<7
p:nd	UR7CaF
p:ne	DQOc=O
p:nearly	R4v>03
p:nee	M:ZEZI
p:need	,BW7a]
p:neem	EJHX9Y
p:neighbour	KE1CPc
p:nel	3TCi7P
p:nella	=L8=cM
p:net	CL[8'_
p:nether	EMNM;h
p:netto	;+c=-]
p:network	?GVJ>T
p:neu	T=RK.g
p:neue	b9+4ZQ
p:neuen	I_[T6B
p:neuer	VS5WPH
p:neuter	HMNN7g
p:never	fGaB15
p:new	PK6R;f
p:news	"QPC^V
p:newsletter	3I>LFq
p:next	?X5dhA
p:ngozi	<NaMKG
p:ni	AL-K5q
p:nicht	T5GnM>
p:niente	MG>WPS
p:nieuw	4PW:Ka
p:nieuwe	+KIAS_
p:night	G>I8WW
p:niks	=[7d-U
p:nil	O;FD0d
p:ningún	@aQI>J
p:nino	HJ]VV<
p:nivel	IOBOHe
p:no	4SXIUU
p:nobody	[[UI?<
p:noch	W>U5MR
p:nog	bMG&UC
p:noi	BT:a4a
p:nombre	?G]BDR
p:none	U>TFJK
p:nooit	CK?JSZ
p:noon	?H4CSd
p:noor	UKYL>J
p:noreen	VLhK>;
p:normal	9VY@8[
p:normally	GNIMEa
p:northern	>L:M^Y
p:nos	cA:F0[
p:nosotro	<A^3MO
p:not	A]]U@I
p:nota	J;X8IR
p:notary	7K;HTm
p:note	M@L=cI
p:noth	%iCP=c
p:notic	>XGG3e
p:notice	JL;>Od
p:notifica	HN^N@F
p:nous	'KaWDV
p:nouveau	47%8_e
p:nouvell	BG6SXa
p:nouvelle	DM?F?e
p:nov	5E6K>o
p:november	m=c461
p:novembre	_JC63Q
p:noviembre	p;CB:5
p:nowak	FI=H_T
p:nr	G=OJWU
p:nu	%[JZ,Y
p:nuestra	7<K<Ob
p:nuestro	YH:Z9R
p:nueva	4B4iW;
p:nuevo	I^5MKP
p:nuit	EX;K@c
p:nulla	8]JWQH
p:number	[>aE%I
p:numeri	SB;[8W
p:numero	/@>_9f
p:nummer	.a-W)r
p:numéro	Y]eS2.
p:nun	>KI>ZU
p:nuoto	CL;H?i
p:nuova	EDBCBg
p:nuovo	3SZ6XF
p:nur	9LNGL^
p:nursery	eMCI?I
p:nutzungsrecht	FKM<ZV
p:nº	H>>CDj
p:nächste	9XSVIL
p:né	OAXC:T
p:número	*[Y65^
p:o	S,Ip5G
p:ob	ZFHE>P
p:obra	7GX=g7
p:ochoa	EKbIAD
p:october	aYFF8F
p:oder	7@NeLA
p:off	M<-U8r
p:offen	W)G3JV
p:offence	GG7IWX
p:offener	I::?4h
p:offer	0GP?Lk
p:offert	IU9K;c
p:offerta	JL<aJX
p:offerte	DFNC9_
p:officer	GL=LW_
p:official	@GVNH]
p:oficina	6<HaQT
p:og	VH;HNX
p:oggetto	IQX<6V
p:ogni	DFYQ_;
p:oh	=IWM=a
p:ohne	?1aZ3Z
p:oil	M>IMDf
p:ok	^XDLX9
p:okafor	?CPHYR
p:okonjo	>L]LGJ
p:okoro	@M[N<W
p:old	D4_=aH
p:oltre	=UZ>_F
p:oluwaseun	=NbMEH
p:om	<1QG@f
p:oma	@K:FKg
p:omschrijv	:F9LHq
p:onbeperkt	EIECAe
p:once	R@-F=h
p:onder	PVVY5H
p:onderhoud	@S=I>d
p:one	@FVMRR
p:ones	-f;KEY
p:online	[<%RWH
p:only	C8C>0p
p:ons	?_cR<F
p:ont	ADbHa8
p:ontvangen	?3L2-n
p:ontvangt	,BEHZm
p:onze	S;R:RO
p:ook	]Y7JYD
p:op	I=THUO
p:opdracht	=Q5V=h
p:open	S:E?SU
p:operative	:aHNIL
p:operator	AIaBED
p:opnieuw	BD^C2a
p:optician	8GNLaM
p:option	WI9XA_
p:opvang	[ACL>Q
p:opzegg	>@593t
p:opzeggen	7ZU8TH
p:opzegtermijn	HD8IDk
p:opération	GMKNJa
p:or	FG4QQb
p:ora	VA?@N[
p:orchard	UEOK>O
p:order	Jk"9KU
p:ore	<OS5Ha
p:original	9?HIOi
p:ort	<E>NBn
p:ortega	?FIMFh
p:osei	WD6E@]
p:other	T?+DL_
p:otherwise	8AHB4j
p:otoño	GHBNj6
p:otra	8@_Pa@
p:otro	5aGaFI
p:ottobre	5B@LCo
p:ou	XT:aNF
p:ouder	Z=N<t(
p:ouellet	HJGMCa
p:oui	=EOBZN
p:our	]TPE=J
p:ours	8HTJQY
p:out	AhKIDT
p:outage	ENENHe
p:outside	YX]D3C
p:outstand	P8&?W[
p:oven	6G:?1x
p:overdraft	XDaK=G
p:overdue	a95F3R
p:overeenkomst	JGe?F?
p:overleaf	SK<b:A
p:overmaken	c9U>T9
p:overpaid	;Y9H<e
p:overzicht	>LMOMd
p:owe	jLH>:C
p:owed	BC8E4o
p:owing	Z16CSO
p:own	@DK<Aq
p:owner	gA?ALO
p:oyelaran	DM<NAk
p:p	,WVLXN
p:pa	5?nG<7
p:paar	DK@FZS
p:pacht	aX9X7>
p:paciente	K71E4n
p:pack	Z7XF0K
p:package	4cOQFW
p:padre	AJdF>H
p:paga	U[56JN
p:pagada	mGADa.
p:pagado	4<RDkE
p:pagamento	c-PT)F
p:pagar	XZ=9AJ
p:pagare	cK%P8U
p:pagata	TR-4.a
p:pagati	U_5Ba4
p:pagato	U9?BI[
p:page	VJ&TZQ
p:pago	YeS1K7
p:pague	RC4ARZ
p:paid	P;PAEa
p:paiement	PW9D9V
p:paint	@NENFh
p:paket	2a5RUa
p:panda	EF=M=r
p:panel	8DkIA<
p:papadaki	DKEM?c
p:paper	]>2Ta?
p:papier	=C5I>q
p:par	6>_MAV
p:para	f?Q>U>
p:parcel	IC6HLa
p:parcela	JAM89h
p:parent	V:%KbJ
p:park	2OY=dP
p:parqu	N_HGE;
p:part	hFYBS6
p:parte	>LHb%_
p:parti	AIDNKe
p:partie	RX;F7Y
p:partir	(TIYAa
p:partner	aWTMK>
p:party	I=6?aS
p:pas	@QIa;X
p:pasa	1PP@aE
p:pasado	XI:Af8
p:pasaremo	SFb<=D
p:paso	.>?D_a
p:pass	A*rK7<
p:passa	=X:XJ]
p:passe	6CSM6f
p:passenger	<HMJi=
p:passport	MAe>?H
p:passt	[HKaN,
p:passé	XYA>PH
p:past	GDF<Oa
p:patente	;3hE8?
p:patient	H>0FSk
p:patient's	YE5K<U
p:patio	GKSL=]
p:patiënt	c<6I8Q
p:patiëntenfactuur	KMBOHf
p:patrol	@DUJ?a
p:patron	AH<L;l
p:pauline	=LWV;W
p:pavilion	HNGKaD
p:paws	X;GNLR
p:pax	EMJO?j
p:pay	WK@@FZ
p:payable	O)6BYa
p:payant	2r<[9.
p:payer	TD%2YY
p:payez	@^GH7W
p:paying	W9S@YE
p:payment	igK=N*
p:paynow	5CWLXP
p:payroll	;MBM^a
p:payé	7>N?He
p:payée	>IbOLH
p:paz	?IaJ7Q
p:peak	BGeL>E
p:pec	FDXB=T
p:pedido	>B;HLe
p:peeter	EI@JEh
p:pena	8Z4gX4
p:penalty	LA0CNa
p:pendiente	[K5C+U
p:penhallow	?CZLIR
p:pension	1D+FJ~
p:pensione	<;FKKj
p:people	aB;DaC
p:per	[RJ5CW
p:perché	]XY4M0
p:period	;GaGLX
p:periode	RR.[<Q
p:periodo	CZfFO@
p:permi	:GRA6d
p:permit	U9f;S>
p:pero	_C5_T3
p:person	GBL<)k
p:personen	8WZF7S
p:personn	X<TKGG
p:período	^V>>[=
p:pesa	9KZL<Z
p:peso	SH9GCX
p:pet	Z6ABEa
p:peter	=MGN=m
p:petit	RBa;P>
p:peux	_M@H_9
p:phon	IH<LRa
p:photo	,CE;_U
p:photograph	=KEF[Y
p:pianist	bNJO>C
p:piano	bPFI#V
p:pick	I@5:YU
p:pina	MYZGU;
p:piso	f7;FPG
p:pitch	I[SZ=G
p:più	+7JcSO
p:pl	DOKONa
p:plaat	?a9B7a
p:plac	HFOC;d
p:place	LFE>eI
p:plan	M]bQK3
p:plann	RK?J=i
p:plant	[CRE>N
p:plate	CFpHO2
p:platz	FE][2?
p:play	(?kEHF
p:plaza	?AWOWI
p:pleas	=GVKXS
p:please	C]F<kB
p:pleasure	AL9MHf
p:pledg	a>?J<P
p:pln	[J>MBR
p:plot	XEC>NP
p:plus	<cNLKL
p:pm	0V>>hM
p:pneu	FJ5MDl
p:po	fJVLD>
p:pohl	IH?KFc
p:poi	MTb8X<
p:point	L=X;.V
p:poli	J6]O;H
p:police	CI]?8L
p:policy	NNaL@B
p:policyholder	JZ8JGc
p:polizza	LXDg,L
p:poll	:NDG[L
p:pont	MNEOBf
p:pool	@G>I-t
p:pop	IA6]1a
p:por	ZSJM[=
p:porque	[aJES:
p:port	RaKD9O
p:portal	^B@=EU
p:portion	WD>I3U
p:portrait	]J?LSE
p:pos	=F^B-T
p:pose	a;4D9Z
p:position	AL9[@f
p:possible	1[OB0a
p:post	9;[=cK
p:posta	KZ?YFH
p:postale	WX;LAT
p:postma	=HcH@C
p:posto	DSa?OD
p:potrà	EE3BaJ
p:pottery	JKOLb>
p:pound	nE<II-
p:pounder	DM@NDc
p:pour	YG7VUQ
p:pourrez	A;9ESe
p:poursuivre	BK;d7N
p:pp	<E8UYW
p:pr	KL@LYQ
p:practis	KN^MZ<
p:prairie	<GbFDE
p:pratica	<B:E_V
p:praxi	@FXFCS
p:pre	>J3J4v
p:preavviso	?FVDLW
p:precio	?IJSaP
p:pregunta	BEGB7g
p:prei	<TWV:O
p:preise	@EEKIh
p:premi	?CHKEe
p:premie	MFUY[9
p:premier	F?QFTZ
p:premio	PZK?7W
p:premis	CKkIB7
p:premium	dNWJ=;
p:première	OSaG=R
p:preneur	=IaNIH
p:prepaid	4>fI;G
p:prepar	YLRZB?
p:pres	QK>LXO
p:prescription	7H]F3g
p:present	+TASDl
p:presenta	>BUJSU
p:presentar	KGDMi7
p:presente	ZC_<(H
p:president	>G>L;o
p:prestazione	9FGMAo
p:presupuesto	5FHBVe
p:preventivo	AECC;i
p:previou	5AELHo
p:prezzo	1TTd*M
p:pric	[J;LAY
p:price	K/=V3h
p:prij	6ZWD1_
p:prima	GDZaKC
p:primary	6MALSi
p:prime	0RVNQ[
p:primer	bWSQ=0
p:primera	YH6aY6
p:primo	C@_@4P
p:principal	8G[HYJ
p:print	EB@>^T
p:pris	R__EV1
p:private	aLHC:X
p:prix	<SPO5Z
p:priya	<DHJCg
p:prize	NC:I<a
p:pro	EXMY=R
p:process	0J]KFS
p:prochain	;FF:Kf
p:prochaine	:JTOaA
p:product	:>]A4V
p:proef	:=mDJ8
p:program	6I=C7q
p:programme	BKEL=l
p:promise	]ZcKD0
p:proof	2HD>aM
p:property	hEWFM8
p:proprietor	<NcKKF
p:prorroga	?TcHAA
p:prossima	=TcE>B
p:prossimo	>WN?aE
p:protection	M:d@>B
p:prova	KTTX[8
p:provider	6agGA5
p:provision	mB7F8K
p:provisional	aCIIf0
p:prueba	>OOaRI
p:prämie	;CDT@h
p:préférez	@K@dR:
p:prélevé	AQ8H?j
p:prélevée	<B7NUe
p:prélèvement	Sk,VY0
p:présent	9?^G[J
p:présente	V>T@8S
p:prévu	,I<cS^
p:prêt	EMXL>a
p:próxima	:TEY_>
p:próximo	59aQ0I
p:public	3DAA]a
p:puede	L+4Z"p
p:puerto	aE?X4M
p:pugh	<HIOMj
p:pump	3DK^WK
p:puoi	U^AZ<A
p:pupil	_L?M=K
p:purch	@LNON]
p:purchas	NJfH6D
p:purchase	I>MD@]
p:pure	FE6AZY
p:purpose	:JIK<b
p:pvt	IK6OIl
p:période	Aa4ZGQ
p:póliza	N8KM4f
p:q	ZF<KDO
p:qr	O=QTIQ
p:quand	9DX?YO
p:quando	EDPE6a
p:quarter	]LJR+M
p:quarterly	^8bG7?
p:quatre	_>M>ZA
p:quay	?HWH;Y
p:que	5aa>GO
p:queda	a_"TRH
p:quedan	[5W@e7
p:quel	DG?aVI
p:quello	2BaMd/
p:querido	=F4G<q
p:questa	FV7MJY
p:question	4@CBXZ
p:questo	?aAFVN
p:qui	7VXQZF
p:quick	Xa_J8<
p:quien	RD3UZJ
p:quindi	A;Ld=U
p:quite	9J=KJj
p:quot	=K<=[l
p:quota	H>b5-[
p:quote	ZC<?;Z
p:qx	XL]Mb8
p:r	qW@A2@
p:ra	<C:JVa
p:rabi	5<QCi?
p:raccomandata	=EFAU^
p:rack	KKDLAc
p:rahul	CMINId
p:rail	;LAE=f
p:railcard	<JaK8C
p:rais	aLKMEB
p:raison	;ECG9m
p:ramiro	IJBNIb
p:rappel	V2Y5a>
p:rata	kJ9;@>
p:rate	SCLP:W
p:raten	PD@JRX
p:rather	RaNWY0
p:rating	ILaOKD
p:raus	EIME=_
p:rawcliffe	SFZF=O
p:ray	7EEDXa
p:rd	_GDH=P
p:re	aB[U6>
p:reach	aII?LK
p:read	6</TRk
p:reader	0C:]Tc
p:ready	_X9;k'
p:real	J:=H]V
p:reason	HF6DSb
p:rebate	UE;J[J
p:rec'd	YKZH<G
p:recall	1K4Fd_
p:recargo	cBFKED
p:recedere	BKE[?]
p:receipt	7?9ERk
p:receiv	H:RA;a
p:receive	FEXF>V
p:recepción	7>5@'w
p:reception	XI4CUS
p:rechnung	bF"P#R
p:rechnungsbetrag	k[DHB0
p:rechnungsdatum	SW1B8P
p:rechnungszeitraum	S??H@U
p:recht	CHa@JU
p:recibido	aW@Y@F
p:recibimo	?FfKBG
p:recibo	LFZ@CV
p:reckon	L@GNI]
p:recommandé	IKPIAa
p:recommandée	EGT@?Y
p:reconduction	<C0l6U
p:reconduit	NPMg@;
p:record	6TO@Ka
p:recordamo	c@DLa9
p:recouvrement	GF>FGf
p:recovery	;G7J]]
p:recycl	]NaOI:
p:red	YIaA3E
p:reden	5B>L>r
p:redevance	?Z[R^7
p:ref	@E@J>q
p:reference	JBVG<Z
p:refund	390@[o
p:refundable	gLAJ=J
p:refus	cJGLAD
p:refuse	f<JJa8
p:reg	6GaG4Q
p:regard	eH:J<F
p:register	7;H;^[
p:registration	Y9e;/B
p:registrato	;G_GAH
p:registro	?<ND:j
p:registry	LNJN@_
p:regret	VHCF<W
p:regular	]_<KW3
p:rehearsal	7I7G<s
p:reken	2>X4TW
p:rekenen	G]JM]<
p:releas	6JYJ<[
p:relevé	CK@LFk
p:relief	;NIONg
p:remain	Z8O<a@
p:remboursement	@A96[d
p:remember	K^JH[?
p:remercion	@JUKI[
p:remind	bE@IZA
p:reminder	_CiF05
p:remittance	:JEOLk
p:removal	>H@NJf
p:remplacement	EK>D=i
p:rendu	@HTI;c
p:renew	RIGs5E
p:renewal	_0JY:R
p:renouvelle	=DZaS9
p:renouvellement	@K4XaV
p:renovación	.ZAfS9
p:renovado	bJ@9]6
p:rent	{3FBB3
p:rental	IT^@RA
p:rente	A1GGVc
p:renter	BLdLC?
p:renueva	9YVk6*
p:reopen	ANKNk8
p:repa	V90F<]
p:repaid	]@EMGH
p:repair	^B7?SL
p:repart	?CRURN
p:repayment	p7=H:5
p:repeint	CN@G^N
p:replac	@HeHa:
p:replacement	EI@H<h
p:reply	HC7=*o
p:report	>FOCaM
p:reprise	aI4aY3
p:republic	;JDMBk
p:request	Q<"RNk
p:requir	8J7LCl
p:reserv	iG7Hb-
p:resident	)@^@/a
p:residential	FJIJ<g
p:resignation	CN/KFq
p:rest	Z5H9YG
p:resta	lK8Q>I
p:restano	hZ1E;E
p:restbetrag	^^D<D;
p:reste	X>d0Q>
p:restent	OL>BFc
p:result	ZF=EWH
p:retainer	]IK];A
p:retard	DMJNKa
p:retention	aKBNBF
p:retir	=H?JaS
p:retiro	^JAE?X
p:retour	6@7?Y_
p:retta	g:<I]8
p:return	^T=2JP
p:revenu	HMDOCe
p:review	Q;SJFZ
p:revisado	COLK?_
p:revisión	i92KDQ
p:reye	<K8GXa
p:reçu	iUM56A
p:ribera	>C<KaG
p:riceve	A[?J>V
p:ricevimento	aH_I6=
p:ricevuto	b<AA=W
p:richiesta	SCaK?K
p:ricotta	Le<L>9
p:rien	5^NJPP
p:riesgo	Z[<Ja4
p:rifatto	DFa>NG
p:rilasciato	7BaF?R
p:rimborso	KDVF;W
p:ring	JDSa9M
p:rinnova	2_YPN;
p:rinnovo	1PM^+f
p:rise	L@XGaB
p:risulta	g9":CO
p:river	@L7H<j
p:rivière	JMMOBc
p:rm	QI:KCe
p:road	<UIBWX
p:rod	CNaL?H
p:roll	*=5j.c
p:roma	3G:?Vf
p:rond	=GaX<K
p:roof	c<@G?S
p:room	KIV:c:
p:rosa	VB9K@c
p:rosalind	IMaI?H
p:rose	9LDL]a
p:rota	8EHIUd
p:round	_ZKE?B
p:route	AJ3K>q
p:rowan	>LiLG:
p:rs	o4K?9A
p:rt	8JjA5C
p:rue	HBBDAm
p:rueda	5AILHn
p:rule	jCTWM)
p:runs	QdL5V9
p:russo	ADVG8W
p:règlement	1dL;TF
p:réception	;@[]<K
p:référence	AM@aLP
p:régie	LaINMB
p:régler	i3?B@L
p:réglé	H9W@FW
p:réglée	XA5B>a
p:régularisation	GKBHIa
p:réponse	DK6[YU
p:réseau	GFeJ>J
p:résiliation	>?KA2f
p:résultat	=DRJBa
p:rôle	>K;EbI
p:röteln	CLDMDh
p:rückstand	oIAFD0
p:s	RMM5EZ
p:s'élève	WaIHE?
p:sa	6@%Q1{
p:sabato	THP@_=
p:sache	@E_?EJ
p:safety	8FYHNO
p:sagen	GJ:IZN
p:said	qTU>%2
p:saint	aD9BV<
p:sainte	KMJNDb
p:saison	:C2][D
p:sala	a8P5a9
p:salarié	KNFOIb
p:salary	?F3ICr
p:saldare	DUlHZ-
p:saldo	VF^2CG
p:sale	@=%YVf
p:salle	5E6TZb
p:salt	>=8Im3
p:saludo	JMBMHe
p:salut	KHhKA;
p:salvo	FR^@=H
p:same	9TEGhH
p:samen	l68C=E
p:san	DEE=V^
p:sander	SC9MEa
p:sanitaria	<I:>cS
p:sans	MD1aWH
p:sanz	Ca:LCU
p:sanzione	_@2Ff;
p:sarà	aXX@G<
p:sat	D8K?N^
p:saturday	CB9BVi
p:sauf	W=]:/Q
p:save	ND0G1k
p:saver	;MULEa
p:saving	)C3E:~
p:say	)>RkAQ
p:says	a;)?Ea
p:sc	SFEJ7_
p:scade	'VMfa8
p:scadenza	L.PT?Z
p:scaduta	??0B<t
p:scaffold	;MGM?i
p:scala	FE3E/v
p:scan	QJ;CKV
p:schade	9BHX<X
p:schedul	<G:FXb
p:schedule	WQXH?F
p:scheme	iF7J1E
p:schicken	X8<]5P
p:scholarship	/@RKj?
p:schon	0AU8[Y
p:school	P;@?Ja
p:schreiben	3R6ASc
p:schreinerei	ENDOMb
p:schriftlich	CH;]6_
p:schriftwechsel	aKHMLC
p:schrijven	2jTJ?:
p:schuldenaar	FMJMKa
p:schuldig	bD@H<H
p:scolaire	aH8A9V
p:scout	]LAJ^:
p:screen	:FCJ<h
p:se	JTE^@K
p:sea	AMEIaG
p:season	OQ^a"H
p:seat	R>l9T8
p:sech	cCB:OK
p:second	VJF=a>
p:seconda	aBD>SH
p:secretaría	<McKAC
p:section	XI+I6i
p:security	@a[E9S
p:see	GB>BId
p:segreteria	W?7BZN
p:seguimo	6I?MTY
p:seguir	5W[LV=
p:segundo	c>UKJ<
p:según	MY<C^@
p:sehr	MM[6LO
p:sei	+PX4aM
p:sein	@:GNeD
p:seis	AEWB8b
p:seit	=9i6"R
p:seizoen	AX0Z_C
p:sekretariat	HJ<NDi
p:selbst	6;X3/o
p:select	@KAM?k
p:self	]E=K?O
p:sell	<HJ>2e
p:semain	:FKBiA
p:semana	>@7Bo?
p:semester	M=WVVG
p:semestre	>[W^Z0
p:sempre	5EQeZ=
p:send	DfG]CF
p:senior	VEOG@P
p:sensi	K@cB:?
p:sent	WUT:QD
p:separate	;NGNIh
p:serena	CW;CAb
p:serenazgo	N_HGE;
p:serial	;A[JBQ
p:serie	DI?MGl
p:seront	=C]FYH
p:serv	dD4GCR
p:serve	3?STb<
p:server	<FCKFl
p:servic	;FaHVJ
p:service	8CSAMd
p:servicio	2S7C/u
p:servizi	GM;JaN
p:servizio	SDkGB;
p:servono	<F];XK
p:ses	<ID?Gf
p:session	aHUB2H
p:set	Z]"9IX
p:settimana	?S7DTW
p:settimane	DFVF9X
p:settl	B?UFCe
p:settle	aQ@EJJ
p:settlement	WH=FBR
p:setzen	lGKIL2
p:seul	Y=a1EP
p:seven	1ISLTW
p:severn	FNJONb
p:sevilla	[JaB@?
p:sewer	gL@LL:
p:sex	@JPK:a
p:señora	;BLJ_P
p:shall	>Eq;B@
p:shar	N@=9S]
p:share	]6E<MN
p:sharma	EMKNLa
p:she	3G7EcQ
p:shed	2YaBBU
p:sheet	5IDJ3r
p:shift	:J:NEn
p:ship	iF<LA;
p:shirt	TG:Th6
p:shop	ET^>AV
p:short	_C,ATK
p:should	P;D4p;
p:show	DA"=C}
p:shown	JG0D?e
p:shri	9EELIk
p:shut	0G9Ha]
p:sia	ZHPG>H
p:siamo	1XZU2W
p:sicher	]D4RUK
p:side	6YNHIa
p:sie	B9AXBj
p:siempre	A>]BAW
p:sig	+79U]_
p:sign	BZUTc4
p:signature	d>09@U
p:signor	,@[BKg
p:signora	P>ZB2^
p:signore	?IEMDf
p:sigu	0CUa]1
p:sigue	[SET6T
p:siguient	@C;FSc
p:siguiente	NNC>:d
p:silver	;A6H_^
p:sim	1WbN7N
p:simply	=PDLCb
p:since	f:gQ>0
p:sind	BPIBDa
p:singapore	eE9K^:
p:single	M^=KbG
p:sink	gD0H7K
p:sint	[?;HBL
p:siobhan	4H7NFu
p:sir	>VMFSY
p:sister	F@5H9s
p:sit	=]DNEO
p:site	4WcYCH
p:sitt	TGW]0D
p:situation	6MHM?n
p:six	PLKMbG
p:size	HHU@aA
p:sk	9FaJ8B
p:ski	[F^JB>
p:skiing	EMEL>e
p:skip	CaMTTA
p:skonto	gDDLF:
p:sleep	6E[K=T
p:sleutel	DJYL<T
p:slip	]<SE7O
p:slipp	_FSJ=F
p:small	MDP@PU
p:smart	4eMC>N
p:smith	BNEOKg
p:smt	9K5MCr
p:snow	UG6K9Z
p:so	G]8ZMT
p:socia	9>0<ab
p:social	]=6LFQ
p:society	_CBJ^<
p:socio	B2/EKx
p:sofa	9]<IMe
p:software	>JDMCj
p:soin	=E=IaP
p:soit	]@R<FO
p:sol	<K;EaN
p:sola	6^AaMD
p:solange	FL[>aF
p:sold	/>VCYT
p:solde	BCW:3a
p:solicitud	GD>CSa
p:sollecito	<6>KHj
p:solo	HSXQP@
p:somebody	:LAISX
p:someth	+G;>f]
p:somme	G6;ADm
p:sommer	=BJD]K
p:son	]MI<SI
p:sono	[O6ELW
p:sons	4G8K^e
p:sonst	8?0=aR
p:sont	aAO:1a
p:soon	=ZXORK
p:sooner	9LLcOF
p:sorry	JS.<Fj
p:sort	OE9FTY
p:sosta	FF>HAa
p:sotto	V@>JEY
p:souhaitez	9IZI1a
p:soup	:KHICj
p:source	<;<KEm
p:sous	WBHF5_
p:souscrit	TFY69O
p:soy	OAYC?U
p:space	UZ]NF:
p:special	O6=EV[
p:speed	8J?LZ]
p:speeltuinver	>LMOMd
p:spend	1?1?aa
p:spent	DKcKTC
p:spese	I[<CAQ
p:split	n4;J>:
p:spread	ed5@^*
p:spring	cN7QUG
p:später	<a>I;Z
p:spätesten	g3TM@D
p:squad	eN<MH@
p:square	GL;JV_
p:sr	G;3=Km
p:sra	995O9{
p:ssa	.CdB;Z
p:st	QY7DMT
p:staan	^G5ASR
p:staat	e2[.L;
p:stadt	9VWK>W
p:staff	1fXI?D
p:stage	ZG?L@R
p:stagione	ZFIJ:a
p:stair	4IYIMU
p:stamp	LJCD4i
p:stand	e5<?a@
p:standard	8Ra;0U
p:start	AJIP:d
p:stata	]NN?SB
p:state	MGND@_
p:statement	^E"B>g
p:station	/DBGW]
p:stationnement	F;^;GP
p:stato	JD@?]V
p:statt	8V,EUb
p:statu	U6Y>1Q
p:stay	TAVPV?
p:steht	A?5[gP
p:steigt	MU=Z?Y
p:stellen	aF;9>W
p:stellplatz	4FbG@R
p:steuer	W^ILG<
p:still	qNJ2P0
p:stilzwijgend	EDQ]<J
p:stopp	dFS[2F
p:stoppen	=DUa9C
p:stopt	5T3Y7_
p:stor	K_TMD@
p:storage	aYJD5M
p:store	QGXI5O
p:storm	IFAI?^
p:stornorechnung	=MNOOd
p:straat	T]9J*d
p:straight	;GHMCg
p:strand	EMdOG?
p:strata	f<EJ@@
p:street	QCP=IX
p:streichen	PaBA5S
p:strom	ZBZ9V=
p:stroom	DT?EXY
p:student	hB=BOQ
p:studio	B4V6>^
p:stuk	FDHMGg
p:su	JN@X_F
p:sua	H<P8G]
p:sub	WSaH?<
p:sube	EKCiS8
p:subject	aGBH+j
p:submitt	WL;LVE
p:subs	[JcFV7
p:subscriber	XXaB?8
p:subscription	kY:j%6
p:successful	5L?MW]
p:suit	@<7EXe
p:suite	eSB=RE
p:suivant	;?ZD?Z
p:sul	:V9>R[
p:sulla	8B:TUa
p:sum	U7DAJQ
p:summary	<ICMFl
p:summe	TN9A?V
p:summer	b<_NP8
p:summon	UM@JSM
p:sun	?G6Gab
p:sunday	IC/FMd
p:suo	HRaA3a
p:super	<FBNMj
p:supply	aDHG=Q
p:support	UYTH=E
p:sur	E/H:<o
p:surcharge	Q^=MIC
p:sure	JJ?LXS
p:surf	=D9KBm
p:surgery	XI2G=f
p:survey	<G8?Nc
p:surveyor	RJ<L@]
p:sus	*CM:Ue
p:suscripción	QEJ]=H
p:suspend	UK>JWK
p:suya	6A4?9t
p:svwz	8>?K6v
p:swap	4b>a]=
p:swept	UEgK>5
p:swim	ALTV=[
p:swimm	cE8K?D
p:swimmer	aNYLQ;
p:swing	;HBM]Q
p:switch	/TFWKX
p:sycamore	@LUMEX
p:számla	n>-C/6
p:sábado	BIENaE
p:sé	=Rf;:E
p:séanc	bDI?EI
p:séjour	@FQA^G
p:série	GNGOLd
p:sérénité	<CX<F^
p:sì	<K_JW<
p:t	%L?FXf
p:ta	MCJ[4X
p:tab	cL9K>J
p:table	cB.9SI
p:tacitamente	GA]I8S
p:tacite	EI=a?I
p:tacitement	HJR_:E
p:tacito	>@C_Ba
p:tag	33a9HU
p:tage	5W*DYV
p:tagen	=cY<IF
p:take	S1%SRa
p:taken	4dnHJ;
p:taking	8F_I8P
p:talisman	;JCI^U
p:talk	=K4KRn
p:también	=AUZGP
p:tamm	@LJLG]
p:tan	3D.I;|
p:tanvi	U>^J9E
p:tap	<L<AIf
p:tapir	NNaOMG
p:tard	P<%9Ep
p:tardar	S;V8]C
p:tarde	6<-5nD
p:targa	:AbE4N
p:tarif	9RgC2H
p:tarifa	Qa9B]C
p:tariff	GITU6X
p:tarjeta	4ETo?E
p:tarrant	INPN<_
p:tasa	CZZL;N
p:tassa	@I=a]9
p:tax	d<;C8X
p:taxe	F[KP8V
p:taxpayer	;KENLk
p:tb	5dEB=Q
p:tds	:JINIi
p:te	YNT@DI
p:tea	DJ;N:m
p:teacher	8KSK[M
p:team	J?>CdK
p:teatro	EJ?NbD
p:technique	EJ<MGh
p:tegen	CI>K?i
p:tejado	]46C.a
p:telefonata	<D;c3X
p:telephone	IbQCPB
p:television	DKBNIc
p:telken	BMFK8e
p:tell	TDU?QJ
p:tempo	;BDI;j
p:temporada	=G_:c?
p:tenancy	KGaXAC
p:tenant	XCiFM8
p:tenga	?KOMN]
p:tenzij	ADa@_>
p:ter	_XYER1
p:tercero	GFBLDc
p:teresa	=E?LWa
p:term	l<VT4=
p:terme	]G;]<A
p:termijn	[Y:H=C
p:termijnbedrag	XSMJH<
p:termijnen	Vg<>R6
p:termin	a>D9a:
p:termina	TiPK-=
p:terminat	ZX=E:W
p:termine	(KLZ_C
p:terrace	GJRI;]
p:terug	%7K<Hz
p:terza	9FUETS
p:tessera	62@Bam
p:test	1<e5WK
p:tevoren	CFGBHf
p:th	]YO<m%
p:than	PN9[=Y
p:thank	?T?HBh
p:that	9YCEbV
p:that's	I;?Q&q
p:their	6XaA^?
p:then	'P'QKl
p:there	7_D<Dd
p:there's	FmK;PB
p:thing	#@FgIV
p:think	5J4CNp
p:third	V9USTG
p:thirty	:]MHDQ
p:thoma	FFGL@j
p:thornbury	@MEM:k
p:those	WKWG6N
p:three	d>h:0=
p:through	Aah;J=
p:thru	<LOL<a
p:thu	2C49iF
p:thui	6B21lP
p:thur	7H7GTn
p:thursday	dC=JUE
p:ti	IXDX>R
p:tick	RS5^3W
p:ticket	><a;LV
p:tidwell	fKUMC5
p:tien	2Ad[a0
p:tienda	EH@M@i
p:tiene	ER,,gT
p:tienen	=K?DPf
p:tier	.r>E?;
p:tijd	@Ea@2S
p:tile	VJ@IYJ
p:till	pJ"@7W
p:time	EZILdB
p:tin	R>MG3a
p:title	0D.I,~
p:titulaire	HJaLTB
p:titular	6>HD9s
p:to	@RFGaW
p:toch	0@^h69
p:todavía	H=^5ZN
p:today	X9?BK[
p:todo	A9KQOV
p:together	OEFB2b
p:togliamo	CGUG;W
p:told	BUA:Q^
p:tomador	=KeJ8E
p:tomato	DJOL9c
p:tommaso	AECMLg
p:ton	Ia@U,Y
p:too	>_1:aQ
p:took	4F^J:T
p:top	78J;Wa
p:torneo	<KPCXO
p:tot	1FWV,e
p:totaal	lJ-@D>
p:total	bk%@D>
p:totale	^_"7TD
p:touch	HJYJ>V
p:toujour	a@G@<T
p:tour	TE5Xh=
p:tout	6Ja.>b
p:toute	5J=D<o
p:toward	HB8L6f
p:town	7F1KAy
p:trabajador	FN@OHh
p:trabajadora	CGVK8Y
p:trabajo	YJN>@S
p:train	G?CEMa
p:tran	=KFMAj
p:transaction	5D1J6s
p:transfer	C44:Tg
p:transferencia	-5f6j9
p:travaux	U?6BYR
p:travel	)?m;RB
p:tre	GPVUY>
p:treasurer	=HVF0f
p:treat	FA%F/r
p:treatment	EI@MFf
p:treinta	:a[VY1
p:trente	Q@JE9^
p:tres	NXW(l2
p:trial	YXJ[J;
p:tried	oC@D:?
p:trimestre	eL.Q.K
p:trip	V9J9NU
p:troi	l@G?V:
p:trotz	];5?A^
p:truck	HJkI9:
p:trust	[?SH]9
p:try	=Ga<(a
p:ttc	VXP<]6
p:tu	CLTa3M
p:tua	U@,UX[
p:tue	5JA<Nf
p:tuesday	RE4A]L
p:tuin	:Z8eT6
p:tuition	cBKFAF
p:tun	WF2c5V
p:tuning	wFNOJ,
p:tuo	SN;]TE
p:turn	B=Q<Ga
p:tussen	@^;LFR
p:tutti	bG;ANH
p:tutto	@YQ@<Q
p:tv	O0NKZO
p:tva	[^LHC9
p:twee	E[P5f@
p:tweede	dCa[S*
p:twelve	;@TKAZ
p:twenty	aKTE]2
p:twice	?[G<VX
p:two	ONa7>M
p:type	)8j?U@
p:tyre	VZ9I;R
p:técnico	BK=Fl<
p:téléphone	CDbXB=
p:término	?HCMC^
p:u	GYLG>X
p:ufficio	<@IEaV
p:uhr	D4S6gC
p:uit	KJDc:V
p:uiterlijk	^7M3ZH
p:ulteriore	dDQCM@
p:ultimo	cAMJBH
p:um	SUVUI@
p:un	F3ETZW
p:una	FLX=GV
p:under	5;P@Nk
p:unidad	a<9MJX
p:union	[FaJ@=
p:unit	YKf;)E
p:university	@K_I^>
p:unles	GC;[WO
p:unpaid	X<M:(X
p:uns	?9MIaV
p:unser	1AN3;l
p:unsere	a?C;7Y
p:unserem	d;nDN#
p:unserer	3>7@Fr
p:unter	;F9VJc
p:unterrichtsbeginn	GL>JBf
p:until	QNO;EW
p:unverändert	E^;F?R
p:up	UQXH@J
p:updat	,I5Aef
p:update	9IMHSY
p:upkeep	aL?L<G
p:upper	NJZY6K
p:upright	?L]LDN
p:ups	LKdCa3
p:ur	ZJ:M^=
p:uren	HK:a;Z
p:ursina	AJ5I=l
p:us	TERT0[
p:usage	R9TJ=T
p:usd	H>;S-_
p:use	C=:a<j
p:used	K8S;QT
p:user	BHEKHb
p:using	HM=ZHa
p:uso	QC^:8M
p:ust	Jf3ZM<
p:usted	Va%Pd6
p:usual	XK7GSV
p:usually	BNBLbJ
p:usuario	6>k@9A
p:utente	GIDLHe
p:utenza	EKFKCg
p:uur	"a09[]
p:uw	P8@FhM
p:v	V<67Fd
p:va	]dZ/@7
p:vacacion	9GNXSL
p:vaccination	=CCBk7
p:vaccine	1;XH)a
p:vacuna	:J_@e9
p:vak	LNEOKa
p:val	EJKK<e
p:valable	SRSB7O
p:vale	2>BEaZ
p:valencia	EJ9LGk
p:valeur	8KaHGU
p:valley	BJBOKi
p:vallé	HKFMJa
p:valor	Xi6E38
p:valt	8a:Z9Z
p:valu	3KAL9v
p:value	=:UJ_R
p:valuta	EDc=;G
p:van	RAM<QV
p:vanaf	+X5;5s
p:vandamme	JJ@LFg
p:vanmechelen	FMJMKa
p:vanzelf	UU;Z;Q
p:varie	CBI@cC
p:vasseur	CK<IAm
p:vast	<>UVFR
p:vaste	IJ@JTX
p:vat	eK+CaJ
p:vece	IIg;a.
p:vecino	RE;@UZ
p:veel	4HSHEj
p:veertien	@EV=d?
p:veg	AHXW9a
p:vehicle	N<bD2I
p:vehículo	[?N_?B
p:vence	o%1ZVD
p:vencida	/MLOOq
p:vencimiento	c=J6>K
p:vendredi	=E=CRa
p:venerdì	DL:G[T
p:vengono	9aJMJU
p:vente	ZK8KE]
p:verandert	?E]E5[
p:verano	;FC?dG
p:verbale	WF4J2e
p:verde	FCUW?R
p:verein	TI4U_A
p:vereinskonto	>^>K0b
p:verleng	CJ_VN>
p:verlengd	Q7KaWB
p:verlengen	<T7NSY
p:verlängert	NUSZ1F
p:verlängerung	=?K^2Y
p:versamento	AJOP?[
p:versare	m8I:-I
p:versata	;>_MIS
p:versato	89dH=O
p:versement	a^F>5E
p:versichert	9HVC;W
p:versicherte	JJ;KEj
p:version	CL9NHj
p:versé	:AZ>RX
p:vertrag	>LJ^2[
p:vertragsbeginn	BF]F?H
p:vertragsende	;KaZQ9
p:vertragskonto	JNCLGa
p:vervaldag	X<1P[I
p:vervaldatum	L8/DaH
p:verwacht	KIEL<h
p:very	';6DYa
p:verzeker	H?bTW6
p:verzekerd	=@gAQ=
p:verzekerde	KL=LMh
p:vez	T6XL+[
p:vi	C@VW/Z
p:via	%IH@^_
p:viaje	JC]W6K
p:vice	CNGNJe
p:vidal	FKQMk5
p:vielen	@D@CcG
p:viene	4:bXIJ
p:vient	>Z9Nc@
p:vier	QZ&;9a
p:viern	?V^@S?
p:vieux	DH8I_S
p:vigencia	;PW<<P
p:vigente	J>cC5A
p:vigueur	:KL@i6
p:vijf	?aQK:M
p:village	XMEM?V
p:ville	ILQM>a
p:vin	9IhI>>
p:vincenzo	HEXI=Q
p:virement	R=U:IP
p:visa	>UN>KV
p:visit	MCaFCF
p:visita	EObD*T
p:vivienda	Q>CKA_
p:vo	>E?MYV
p:voir	N<?a=E
p:vol	@J:J6q
p:voldaan	H?]J3I
p:voldoen	b=a=/>
p:volgende	4h6PV=
p:volta	Ja<L<P
p:vom	RIBG6a
p:von	VOa*9U
p:voor	GBC?]W
p:voortgezet	MIGKDb
p:vor	a=C7OP
p:vorher	/SQ@aD
p:vorig	JJ=CSS
p:vorst	CH?J?m
p:vorstand	Z]P?=H
p:vos	"am5DE
p:voted	C?[EB_
p:votre	@R[UTH
p:voucher	o=c?.-
p:vous	4;LZU[
p:voyage	>KBJV[
p:vragen	UH[Ka?
p:vrij	;AKia8
p:vrijdag	ILDLbC
p:vroeg	=DK@Dg
p:vroom	:E_K<Q
p:vu	A@/FTh
p:vuelta	=F@DaP
p:vuole	GK?G_I
p:vystavení	dG@G=@
p:véhicule	%E[4I]
p:vélo	?NJQAY
p:vóór	ROMG@R
p:w	3;cA:M
p:waarvan	=<MJ;f
p:wage	?>+9My
p:wait	a;QUBD
p:walk	:E:DeH
p:wall	LNdLM>
p:war	8QX@GZ
p:ward	:IXH6^
p:warehouse	@L]I6O
p:waren	QI4?;f
p:warm	7D_E^@
p:warrant	;I^J<O
p:warranty	=GaI:L
p:wartung	<@aL1_
p:was	GWA5T[
p:wasn't	|JKA4#
p:wasser	ZD*GOT
p:wat	.6P5*p
p:watch	ELaNDL
p:water	b:D:%a
p:wattle	KIaM[<
p:way	PB3W,c
p:we'd	T@j5K7
p:we'll	/Q"^Tf
p:we're	S2:QKa
p:we've	N.ZI2]
p:weather	BMGN@f
p:web	?K]DCO
p:wed	KIB=S[
p:wedd	YE]HP>
p:wednesday	-INOQ[
p:week	=U_FQJ
p:weekend	YD>DZF
p:weekly	Q=IJPQ
p:weer	5Z?SD^
p:wegen	>B:_2g
p:wei	BK?LHh
p:weiter	QS=f@H
p:weitere	3?Z[)W
p:weken	1W^:d6
p:wel	;>S;VO
p:welcome	1HLAP_
p:well	5CHAGj
p:wenn	<9Z6UY
p:wensen	JL@H:h
p:went	KU3H-f
p:wer	/VkL>>
p:werden	2Y(;Wa
p:were	[XGC(Q
p:werkdagen	2DPD6i
p:werken	ATfA_0
p:werkt	^Z<MDA
p:weten	6>1UMb
p:what	R^99?V
p:what's	LKQJ1j
p:whatever	VK;_OC
p:when	N3LG?]
p:whenever	GK<KGg
p:whether	BHOJ3f
p:which	^9T:2T
p:while	/ADHLb
p:whitby	>I:MEo
p:whitcombe	=M_OLN
p:white	@CfG[6
p:who	-P>4f^
p:whole	DQ*XCe
p:whom	IOCBVd
p:why	7I8@/s
p:wie	@OL:aR
p:wieder	L0ZJTF
p:wien	GMHOHc
p:wij	FT??aR
p:wijk	JFAMBa
p:wil	aDRM,S
p:will	,]EVfM
p:willkommen	BJXJ_<
p:wilt	'9QZGR
p:window	^CUC?E
p:windscreen	=K]L:Z
p:winifr	=KFMDi
p:winner	:LKNFi
p:winter	K=0Q,z
p:wir	WWPHZ<
p:wird	KDY>c?
p:wish	=DREKW
p:wissen	JIKIDa
p:with	:YNGeH
p:withdrawal	3D9IRi
p:withdrawn	.G>IWi
p:within	H?ICaP
p:without	X37OOY
p:wo	3C2E^R
p:woche	HL;MMb
p:wochen	8]I/dF
p:woensdag	8AD@Sa
p:wohnbau	dGBMHD
p:wohnung	@I7DWe
p:wollen	B^<WDK
p:won	8E<HOi
p:won't	YHW3LI
p:word	+IUHs2
p:worden	VBXI_9
p:wordt	%S?]2p
p:work	F16>]c
p:worker	;EUJ>b
p:worth	)ZYKPX
p:would	<Q[WT=
p:wouter	DG=KDk
p:writ	FIL;<c
p:write	WGOV2W
p:written	WJRV.R
p:wrong	ED>@Tc
p:wrote	_I[F8B
p:wunsch	<G8HOg
p:wurde	DM---t
p:www	EIJJ@d
p:wäre	VIY?=H
p:x	nMK:,C
p:ximena	DI@NIg
p:xx	AGUF;a
p:xxx	aIAJBF
p:y	?:NV<e
p:ya	TLHU^=
p:year	SHwQA-
p:year's	m=TaZ"
p:yearly	^AWWN5
p:yellow	BMAFQc
p:yes	W?N<KM
p:yet	b?aF6<
p:yildiz	GGGKCe
p:you'd	JaZPOD
p:you'll	9S.T<r
p:you're	U0eNO?
p:you've	@YiHM=
p:yourself	9FSFaM
p:yr	U@ZG8K
p:yusuf	SIdIA>
p:yıldırım	?KbIIA
p:z	&ELFOo
p:za	Y@HSMC
p:zaal	V@QHNO
p:zahlbar	XV0C;Q
p:zahlen	bID9WC
p:zahlt	:?PA[Y
p:zahlungsziel	^<7Kd<
p:zaterdag	5;QAWT
p:ze	#;a7Q^
p:zeggen	UCE>aK
p:zeit	KCECFc
p:zeitraum	9AaD<R
p:zelf	gV]3L5
p:zero	dKGI9C
p:zes	CWaF.T
p:zet	;a8V;S
p:zgraggen	[L=NKW
p:ziehen	6aZU/L
p:ziet	LMZJ9c
p:zijn	-<IVSS
p:zimmer	=KFNFn
p:zin	IOAb<S
p:zinssatz	=D]DBM
p:zit	5Ua:ED
p:zitten	GKCI8m
p:zo	6XBB[L
p:zoal	FGECHf
p:zona	WHOJ5[
p:zonder	X:H9VV
p:zone	X:aC+H
p:zoo	[A_NH:
p:zorgverzekeraar	ILDE>a
p:zu	a-<XVL
p:zum	EUF>aG
p:zur	U=OJSK
p:zurück	:TS@[T
p:zusammen	^[2:8I
p:zustellung	:EVH:a
p:zusätzliche	CILNOa
p:zwar	4CUCHa
p:zwei	WHQI]=
p:zweite	8DZAc;
p:zwischen	>HaDZ?
p:zähler	GK;KbD
p:zählerstand	@IAIaR
p:{x}	AHd@aJ
p:¤	nX<J3P
p:ª	?SEIaV
p:º	OYB>VJ
p:à	cJPFU:
p:ça	E;QURN
p:è	k5S"VE
p:échue	XI6ECY
p:échéance	T[TQ>B
p:école	EN@OGf
p:électricité	aU:KL7
p:émise	:DHKE]
p:énergie	ZIBV?O
p:érabl	9KUKEa
p:étage	MM@ONb
p:était	fE2D8O
p:été	NEM-YU
p:één	=5a9UU
p:êtes	0VQZ.b
p:être	?HQIbC
p:última	aC:H_@
p:último	BEH9,k
p:účtu	ZE7G7N
p:über	K4_6LN
p:übergeben	=JXJKX
p:überweisen	A.I;4m
p:überweisung	5EaLNP
p:überwiesen	8B2<[_
p:částka	_GCG?E
p:क	fICKF;
p:ब	ZE>G?L
p:ल	ZE>G?L
p:⏎	KGS@Th
s:! for	jFINJ9
s:! il	JKDHAc
s:! it	OL3G:f
s:! je	GJbIa6
s:! last	PE,BWZ
s:! the	=LCMAh
s:! your	9HZLQP
s:! {x}	GM:OHi
s:! ¤	R=MHGU
s:! ⏎	TB5CaH
s:# !	PB8GTV
s:# #	U@aMCO
s:# .	^E]D9L
s:# :	bPF@e3
s:# ;	:FQG0h
s:# a	=3LOBi
s:# aan	*XCLZb
s:# ab	]C7D?Y
s:# abonada	:BZMLa
s:# abonado	;HGLLg
s:# abono	<FDOOg
s:# acconto	B>LMLb
s:# addebito	8Z>IFP
s:# advance	=IKNLe
s:# after	a?;HSH
s:# ahead	DF8[TU
s:# al	:Y3[1a
s:# all	MFAI8a
s:# am	YN]B/>
s:# an	SaGE?L
s:# and	Z6IFbC
s:# ante	K?:69h
s:# any	?H<KIg
s:# appel	]JDK@I
s:# are	e[9I;@
s:# arrive	H@GLFa
s:# at	hA/A7X
s:# au	M>[76Y
s:# auf	VF1H@d
s:# auszahlung	6A:HFl
s:# avant	TG6f9>
s:# ave	VIYI:I
s:# avviso	Da@KLC
s:# b	Q;3DX]
s:# back	NF<L7]
s:# balance	[@VMJF
s:# band	JOCNOb
s:# bank	[C>K<P
s:# bar	BHINNa
s:# be	dXMD1A
s:# before	W?AXXD
s:# bei	aFaEH5
s:# being	IJ]L@U
s:# besteld	DFHNGg
s:# bestellt	BKGM?k
s:# betaald	B;aHHY
s:# betaaldatum	6[DHJ]
s:# betalen	Q<^HGK
s:# bezahlt	N76LDh
s:# bill	??_IFP
s:# bis	GJD5VZ
s:# bitte	hD6Y79
s:# bonifico	^>HFDH
s:# book	?M]LSB
s:# both	kIKNJ6
s:# bought	BJMNKb
s:# bring	eKHLP8
s:# busines	FK8KFg
s:# by	f/MM)L
s:# c	=FOI4b
s:# call	TLBD_<
s:# canone	;^AMJQ
s:# card	D-FE=o
s:# cash	qHIJX,
s:# chacun	AhFIF9
s:# charg	PKX@?O
s:# charge	lJ>KF8
s:# check	OK<L>a
s:# chf	5XCSIX
s:# child	cKDCT7
s:# chiuso	LOGNGa
s:# claim	=BULHU
s:# clas	ENLM>[
s:# clear	gKLNL;
s:# clos	*C0IXo
s:# close	SH?JL^
s:# collect	2d@L@U
s:# come	W39D2_
s:# commenc	5FZIHO
s:# con	4>eD9V
s:# contract	cIHF<K
s:# court	@@PH:c
s:# cover	@FdLK?
s:# credit	6>fMIO
s:# cres	:F?OIo
s:# ct	:IJNMk
s:# d	bKTKH;
s:# da	[]_A7*
s:# dagteken	DJBMFi
s:# dal	X;L?5U
s:# dalla	@g6HEC
s:# dat	<a=;_=
s:# data	]S:G>L
s:# date	XV;HHR
s:# dated	2LJNJo
s:# datum	PG<B:k
s:# day	FGPL@]
s:# days	-_cC4N
s:# de	;K]:FW
s:# deadline	T?@@YI
s:# deal	@JIIJa
s:# debit	Xa4F:7
s:# del	[A]D(L
s:# delinquent	hJBLK7
s:# deliver	@LLMCd
s:# delivery	aIJLMB
s:# deposit	HGEJAc
s:# des	YJVH8I
s:# desde	EFGMMc
s:# di	LaNB0R
s:# die	AA?GY_
s:# direct	?[IKGO
s:# dose	7DAK^N
s:# down	4IZNJa
s:# dr	XF=K_A
s:# du	<H<LHr
s:# due	aT/CJD
s:# e	:X;HBf
s:# each	[;7I=T
s:# eerste	TUCM?N
s:# effective	;F6MLs
s:# einddatum	GKbMI>
s:# emitida	BKIMLb
s:# ending	3>hJJB
s:# ends	HLoLB4
s:# entro	rB/3.C
s:# exp	AHoKE2
s:# expect	aA=K>G
s:# expir	C>aCDJ
s:# expiry	=HXJHL
s:# f	UGOG<R
s:# facture	FJLNLa
s:# factuur	?HKNMe
s:# family	;JLNIf
s:# fecha	Pa*=3R
s:# fee	QG4E:a
s:# filed	INEOCc
s:# filing	JM;NLe
s:# final	mF]LK*
s:# finish	fJ_HC8
s:# fino	2Rk<:A
s:# first	Ub1F9B
s:# fixed	7J_MHO
s:# for	U<D=cD
s:# fr	DJEJHf
s:# free	aB9F1d
s:# from	G:AG=k
s:# ft	dDYH5:
s:# full	hH>IH@
s:# fällig	WUFF2J
s:# für	.@0YRd
s:# gas	IN@NHe
s:# geldig	KLbKKB
s:# go	Se2H6K
s:# goes	HB=MFc
s:# good	3>ZHCS
s:# graag	dLMMH>
s:# guarantee	HNeNM:
s:# gültig	IGeKI?
s:# h	:GNI9d
s:# ha	aE8J>S
s:# half	LQ:C6]
s:# has	aITJ7J
s:# hasta	NB1NJa
s:# have	MJ?K;i
s:# head	gA0FXE
s:# held	^F?LAF
s:# het	IaZ>AE
s:# i	GDMKBa
s:# if	aG9FSD
s:# il	FD;?Pf
s:# im	>JVKWQ
s:# in	LNI<OX
s:# incasso	>EGJJa
s:# inkl	=ZDF?a
s:# installment	8CLMIj
s:# instalment	R3GKGX
s:# interest	UF7LIT
s:# ip	CILNOa
s:# is	[>RH3N
s:# iss	@LWMIO
s:# issu	DJ3NLu
s:# issue	>KFNLg
s:# ist	a=aD2=
s:# it	^;MU(Q
s:# it's	hL:HDK
s:# iva	Je<C:M
s:# je	<PGMMb
s:# jeweil	a[BJB7
s:# jusqu'au	ZEfB82
s:# k	CKBMHb
s:# kindly	hGIJ9A
s:# kun	HIEHa>
s:# kwh	;@lGL5
s:# kč	aHCIBC
s:# la	2T(B"~
s:# laatste	PKgJF/
s:# last	R=M?UN
s:# late	2@MNMn
s:# later	II@>@a
s:# laufzeit	IK/HGp
s:# le	T,'PLi
s:# leave	[J;E?S
s:# left	8AaK[A
s:# lo	GIT<^C
s:# location	?G=NMk
s:# maand	6QCT<_
s:# mahnung	CCBKDc
s:# mes	4a2gY0
s:# mese	7>C[De
s:# meter	HOLOGa
s:# minimum	LKiMN6
s:# minut	GMJNIa
s:# mise	ILENLd
s:# mois	?[:IGa
s:# money	hMFJ?<
s:# month	;UL]7[
s:# mr	?NJOLf
s:# mrs	IK>NKi
s:# must	aI6B6U
s:# n	aR@FAN
s:# nd	<F?LGl
s:# need	aMFL?M
s:# net	Q>AFAV
s:# netto	6AAIDp
s:# new	u?AK@0
s:# next	DKOB#h
s:# nicht	d:<IIS
s:# niet	bJ;FW@
s:# no	B;H52n
s:# non	dGABEE
s:# not	SE?E7[
s:# notice	>J5G@r
s:# o	=K:YDa
s:# off	>a"@0{
s:# office	JLDLDb
s:# og	AF9HLd
s:# op	;HVW1_
s:# open	^K8M@N
s:# or	LbMCa4
s:# order	LV@MDV
s:# our	cHGLHC
s:# out	eM.K@C
s:# p	F?^B:M
s:# pagada	mHIML5
s:# pagamento	_aAKF.
s:# pagar	ZZDLJ0
s:# pagato	/D@MLu
s:# pago	HcJLJ4
s:# paid	I>KHC^
s:# par	6_EH>W
s:# parcela	aHNOPE
s:# park	FMCNDc
s:# part	a34EAL
s:# pass	=JUMGV
s:# past	kH=NG9
s:# pay	pC4FA?
s:# payable	_1@G@L
s:# payment	FdAFAT
s:# period	/ElEGA
s:# periode	IL=JKg
s:# periodo	XF4KHZ
s:# person	=GEL9q
s:# plan	2;PC;l
s:# policy	3I[IGQ
s:# por	_A@R8K
s:# pour	f@GLI?
s:# premium	<E;M9k
s:# price	@L=NJd
s:# prima	FAE>9i
s:# print	ENHOFe
s:# prossimo	=aGFV:
s:# quartal	>KGNHg
s:# quarter	q?BLH5
s:# que	7GP@8l
s:# r	m1KF=<
s:# rata	d[AG=:
s:# rate	~0TFD"
s:# rd	eJ?NLL
s:# reach	EH9W4g
s:# read	BMCNJh
s:# receipt	:KDMaH
s:# receiv	]D@JBL
s:# rechnung	AIJNNf
s:# rechnungsdatum	BJGMLj
s:# registration	aE^LF;
s:# return	XFS?AU
s:# rise	=FCKGh
s:# road	8IaK<M
s:# row	TJ3LFf
s:# runs	@KLMIY
s:# réglé	@YVLMH
s:# s	P=FI7^
s:# saldo	9EIKLk
s:# sale	JJELLb
s:# sat	<FBIJc
s:# scade	JcFD?G
s:# scadenza	Q<P9?W
s:# schedul	R.DMJ[
s:# se	aYJT0=
s:# semestre	9@8BZg
s:# sent	AJMNEc
s:# sera	;dAIEL
s:# service	TIEL@a
s:# settl	cK=L>a
s:# settle	pHCJA1
s:# share	aJINJB
s:# si	SYSVV0
s:# sin	9UVGAO
s:# since	VL?MAa
s:# skonto	fB@HEC
s:# so	UFCH9V
s:# special	bC:KaH
s:# st	2JJLFp
s:# start	YAaJ@@
s:# still	UK]HB7
s:# street	QF.AbO
s:# su	54PJ5t
s:# t	2FWC<b
s:# take	_M:M>L
s:# taken	Kd:KCI
s:# targa	GMDM@j
s:# tarjeta	32gMI[
s:# tax	3V9MEk
s:# tb	=IIMNg
s:# te	LDEE9[
s:# term	Q;^G;K
s:# terme	MM@MLc
s:# termijn	R:GMJR
s:# termine	_G6=g:
s:# that	SHIEa@
s:# the	^U?Q=M
s:# this	_XP8/H
s:# through	0ECNKr
s:# to	a@5L;[
s:# tot	VJZB2K
s:# total	Wh5B:8
s:# trimestre	BW?HC]
s:# ttc	8L]@8Z
s:# two	RAFMf?
s:# u	=B,aQY
s:# uhr	9H>H7u
s:# uiterlijk	qIDA<2
s:# uiterste	M;HJLY
s:# und	UPIH=Z
s:# until	?FbG>G
s:# up	?KoJ?;
s:# us	QGDG=]
s:# use	9GUF7]
s:# uur	9^;G9X
s:# v	CMENFe
s:# valable	LMlKM5
s:# valid	6BNGBY
s:# valuta	X<@IGL
s:# van	JU2D4g
s:# vanaf	II:J<m
s:# vence	a":BCX
s:# vencimiento	eV<I>1
s:# versement	S=CJJS
s:# versé	DJKNMa
s:# vervaldata	aHFNKC
s:# vervaldatum	W];@CA
s:# vi	CC=LJk
s:# visa	99:KCq
s:# vom	GMIOMa
s:# von	DL=LGb
s:# voor	^A6K;N
s:# vous	=E4T]T
s:# vóór	kID=I7
s:# want	YGDL@Q
s:# was	LJ;MDa
s:# way	RH>MJ_
s:# we	eN.>LJ
s:# we'd	^KE>8S
s:# we'll	8b2EVa
s:# week	NQ-D4a
s:# when	f;8H9K
s:# which	d<BI9K
s:# will	5WaIYJ
s:# wir	aa@HB:
s:# wird	,_[FEJ
s:# with	,@hDV_
s:# withdrawal	x7=JH*
s:# wordt	7kILK9
s:# work	DIdLH@
s:# would	HMELAa
s:# xx	MLFOHb
s:# y	:VfIE>
s:# yard	IM9OMh
s:# year	aZJD:B
s:# you	X:MMBO
s:# your	[BGY'V
s:# zahlbar	h"6B?B
s:# zeitraum	GMGNLb
s:# ziehen	Z]JLL0
s:# zu	TGZ>>H
s:# ¤	X;HK?Y
s:# º	1E<K=u
s:# à	Q)S7SP
s:# è	a:BJBR
s:# échéance	K,OIGa
s:# überweisung	MHDD=a
s:% #	PTRG@N
s:% .	:CcC?F
s:% for	PKDK=Y
s:% new	>DaLLF
s:% on	QIaJED
s:% the	]KZN<D
s:% with	bNLNIA
s:% {x}	YG?IEa
s:% ¤	fNKON<
s:. !	aFVEe(
s:. #	MIVC?Z
s:. .	<NfK"N
s:. :	XAR>FQ
s:. a	6U[aY9
s:. abonnement	CDEDIb
s:. account	mI7D;I
s:. agreement	HMeLL<
s:. all	ZK?K>S
s:. am	"R+:^W
s:. amount	c?GMIA
s:. and	MCdGK<
s:. ante	aF4YU0
s:. are	QCS?*a
s:. as	HM9M_J
s:. at	QH5EXW
s:. auf	CL0VBi
s:. avoid	5L>^>l
s:. away	FMCMGd
s:. b	HH2HVW
s:. be	Y^.FZ9
s:. before	cD-MPF
s:. begin	7IYJ6a
s:. betrag	_aLMM6
s:. bill	DF>KHb
s:. bitte	@F/2x&
s:. bitten	_JFGV:
s:. blijft	>WcIC=
s:. book	<JNARW
s:. born	LMANNd
s:. bring	^L8JKW
s:. buchen	/eEIIE
s:. by	Z9a5KB
s:. c	OH>>S_
s:. call	aL:E:W
s:. can't	<IfHX1
s:. carte	IEaJIM
s:. charg	?H@KMi
s:. charge	TY<HAQ
s:. check	0D;KNg
s:. clos	3H+H4~
s:. collect	aZ>K]2
s:. come	REVK4U
s:. concierto	JHGKaB
s:. could	WJCKX@
s:. cover	@KaKHG
s:. cuota	<WCMIX
s:. current	HMpLH/
s:. da	;BaD3a
s:. dal	IGAJAg
s:. das	M8b55P
s:. dat	^BBZ?@
s:. date	_=OP"O
s:. dated	>JJNCk
s:. day	g_KHA/
s:. de	V7J.bH
s:. del	,[^A4N
s:. dem	EB7GCm
s:. den	P>X@OX
s:. deposit	QIBKf@
s:. der	FP:;Le
s:. detail	JMLOIa
s:. di	<T<D8d
s:. die	=KS4=g
s:. do	hH+J7S
s:. dob	KJFMHd
s:. du	HJdJDA
s:. due	[7;I"a
s:. e	RM5C>h
s:. eerste	P[M@QG
s:. el	ZESK_;
s:. en	k?Q5)J
s:. ends	=Eg=>@
s:. entro	SH;WU=
s:. er	hLJBJ9
s:. erste	OV0FC]
s:. est	>WDB=a
s:. este	[JEA]<
s:. exam	ZHDK0X
s:. expect	QM?J;a
s:. f	DLBMe>
s:. fait	HH<J>l
s:. fall	IIa^<E
s:. fecha	dBAE<G
s:. fee	aKFMIB
s:. fees	?G6E:q
s:. fibre	GLGNKd
s:. final	;G@NFk
s:. first	?TDFTZ
s:. for	H>AX<b
s:. free	@BWJ8V
s:. from	]=5K:S
s:. geboren	FIILLd
s:. geld	P=?<B^
s:. get	>KFF_W
s:. good	=M?KCh
s:. got	_NTMC?
s:. h	EMDKGf
s:. haben	:FJZ1a
s:. had	@F;FEn
s:. half	IKDM=i
s:. has	7JUGeF
s:. hasta	ZL>b:B
s:. have	=8R_]I
s:. he	KM?>YV
s:. hebben	LAIKFa
s:. het	c4>R5U
s:. hold	_L;KVF
s:. huur	YZ^HG4
s:. i	^>1D3T
s:. ich	aK@HHJ
s:. if	dD:MSC
s:. ihr	:EqG86
s:. ihre	5IYKHW
s:. il	e/]ECA
s:. importo	iHLOO9
s:. in	QdWSS4
s:. instalment	=8DJHk
s:. insurer	8HdNKD
s:. is	bUF>'Q
s:. issu	JMJIHb
s:. ist	Z5L3XM
s:. it	S>Y@]9
s:. je	B8B>dP
s:. join	ALaH=X
s:. kan	]JQT46
s:. keep	T>eD4F
s:. kunt	WIQ5KV
s:. können	DM?>T]
s:. kündigung	GKIX<W
s:. l'assemblea	IIGJf:
s:. la	4CbAIX
s:. landlord	WG=L<[
s:. las	FG?IJ_
s:. last	a>UPN<
s:. le	b.@ESK
s:. lease	@JKKJY
s:. les	d=9;0b
s:. let	IMTA^;
s:. letzte	FD?A]Q
s:. like	aM?HSD
s:. link	CK=J^Q
s:. lo	^?V=7L
s:. los	VS>F5]
s:. mail	HJ;HAi
s:. make	SCNA.X
s:. maturity	3HgLDA
s:. may	KDO@7c
s:. me	[FY;S=
s:. meet	5EHJL^
s:. mme	=HFNLg
s:. money	kLFI<8
s:. mot	LNbOM=
s:. must	VEkLD.
s:. my	bNVJE=
s:. müssen	:a17Y^
s:. need	XC(]FN
s:. new	'Z_J5V
s:. next	UJK@0_
s:. nicht	FJ4VaF
s:. no	ZDZPM=
s:. non	[D2URH
s:. nos	=F:B8q
s:. not	^I+C_E
s:. notice	7KAW=b
s:. nous	]5IUEK
s:. nuevo	GH<JFg
s:. nuovo	aJ=K@G
s:. of	k^9C=>
s:. off	iF>H:=
s:. offer	LLCLBb
s:. office	7J<H3u
s:. old	GK/LJr
s:. on	8aQ[JK
s:. one	g=lD0+
s:. ons	GF5=_^
s:. op	S7&]i9
s:. open	7D2HdI
s:. or	SM_G95
s:. order	5a@J<N
s:. other	iMFMB9
s:. out	E@5K]W
s:. owe	aNFMB@
s:. pas	EMFKCb
s:. payment	g=?A@@
s:. per	b?XO0>
s:. period	aE?JJM
s:. peux	cLDFAB
s:. policy	FIaKGE
s:. por	IB4<Ua
s:. pouvez	:KVYU2
s:. precio	:H<@Cm
s:. preferisce	H?WZBF
s:. present	>BiHCA
s:. prezzo	GL5IEk
s:. prochain	BfHN]3
s:. prossima	F[BL7^
s:. próxima	N^=DVA
s:. que	hW34^5
s:. r	=FUIBY
s:. rate	:DSJHa
s:. read	LLINh8
s:. receiv	2KHNIm
s:. rechnung	CNNOHc
s:. recht	GJWI9b
s:. remain	aLJLFP
s:. renew	[@B^G?
s:. runs	aIaF@:
s:. scadenza	Y1VHGQ
s:. scala	FL=L<i
s:. schrijven	VZGJJ9
s:. se	/YF^MH
s:. send	UE;EPV
s:. service	3HSK=^
s:. shall	AX?J=a
s:. share	V>ALCQ
s:. should	/I>IMk
s:. si	%@BZi>
s:. sie	TQ%POU
s:. sign	<G7I7u
s:. sind	R]YI5I
s:. start	TH7KXN
s:. still	XFL]6L
s:. stop	UC_L[9
s:. studio	GKELHb
s:. su	T5nA2G
s:. suo	BLdBa2
s:. swap	WI@JUI
s:. take	aY5D[9
s:. tax	?OBNaP
s:. tell	GNJ9kA
s:. term	GGMH>^
s:. termine	a@6[@P
s:. that	UeP@9F
s:. the	gNAWBE
s:. them	MNdK;<
s:. this	]WS:7O
s:. time	QBV@^B
s:. tip	NLFOGb
s:. to	I<IEaP
s:. toward	/F>NXa
s:. tu	VMbC@-
s:. u	ST6R_7
s:. unles	iLCEG<
s:. up	jK@E5Q
s:. us	UELEb,
s:. uw	ZBV=/U
s:. valid	EJ9I^Z
s:. van	ZF8C5a
s:. vanaf	NH>MFh
s:. volgende	:UEH>_
s:. votre	3aXAa?
s:. vous	S?TF_?
s:. was	;I]K?S
s:. we	VW=NVD
s:. we'll	Ff8JWD
s:. we're	0G@L=r
s:. when	aJ=LAH
s:. who	RMaKE@
s:. wij	XERM3Q
s:. will	W>S>HR
s:. wit	VDaLLE
s:. würden	EHLKKa
s:. y	?@XA=X
s:. year	<GKG8_
s:. you	gB;NZ@
s:. you'd	CMFdK=
s:. you're	mH9C9G
s:. you've	DMa>a9
s:. your	V?IJGV
s:. zahlen	>FXJEa
s:. zijn	INFG@c
s:. zum	8J16aY
s:. {x}	?Q];JM
s:. ¤	KQ=6A_
s:. à	B8Qh:C
s:. último	8ZVX<D
s:. überweisen	a6CD9S
s:. übrigen	@H?H[S
s:. ⏎	@LiD.R
s:: #	MXUD9U
s:: %	OBMG<X
s:: .	,<c?8a
s:: :	4J>J8t
s:: ab	KKENFa
s:: al	@IYA>X
s:: am	HFdILA
s:: and	-GcERG
s:: b	>JDMDj
s:: bill	?L<LLo
s:: bis	=@fGU=
s:: clos	EOaOK@
s:: d	BKiK@:
s:: da	CKU<=X
s:: date	S?@H3_
s:: days	XBVH=I
s:: de	L?*E#~
s:: del	2AHXZM
s:: der	@I?JaH
s:: di	ABLJbC
s:: dr	^A]JK>
s:: du	GKMM<]
s:: días	;IaF<N
s:: e	bH/F+j
s:: el	[NDaV>
s:: en	HA4E+q
s:: eur	aaBE4>
s:: euro	Xa[8.5
s:: f	ENGOGg
s:: first	l@BLI;
s:: for	>LBNXa
s:: h	GKaNDB
s:: hrs	?GTIaL
s:: il	^B4>0W
s:: in	DP)^UW
s:: is	TF@F9[
s:: j	HM=NFh
s:: la	8<@DNd
s:: le	FPH<gI
s:: m	ZE2da3
s:: month	YDEF9[
s:: n	AI=N>k
s:: of	I=P>i:
s:: office	>NFL@g
s:: on	R8[BTB
s:: op	@V0FR^
s:: p	=@Za4C
s:: pay	eJAMA?
s:: payment	L<FJJZ
s:: pays	^?IJDF
s:: plus	dM^D85
s:: pm	9DXFQO
s:: premium	<J?LLf
s:: president	DMFNJb
s:: prima	aVGM6I
s:: rent	@KINCi
s:: su	AF_J8T
s:: t	?HMD:Y
s:: tax	^L9L;Q
s:: the	^I=KOL
s:: to	?CXFHS
s:: uhr	HK8L4r
s:: until	@MWGZE
s:: visit	;HWM<^
s:: vóór	gJHJ><
s:: y	>GXH9_
s:: year	HClG?>
s:: you	CF>I6g
s:: your	IHdEXA
s:: {x}	nNaRB+
s:: à	EG?GVa
s:: ⏎	S8YATJ
s:; #	JHDN@_
s:; a	MM@GVV
s:; by	^LJN[=
s:; is	Qa2I[E
s:; la	POZE?O
s:; le	:KU?YN
s:? bitte	:N:YRB
s:? by	YHSYH4
s:? dan	9K:]Y:
s:? de	7C5RRc
s:? el	<EX=UN
s:? free	GJ?HXT
s:? het	6EG[SA
s:? it	/HN8[S
s:? kan	=MZFQ<
s:? le	TL<^L6
s:? moet	ANDS0[
s:? ons	9H77hJ
s:? sie	<KQTX:
s:? the	>K7aV8
s:? us	7L?ZT@
s:a !	Y_GGR<
s:a #	LR4M1e
s:a :	(>BN_a
s:a a	=J;E:l
s:a abc	@HaLHI
s:a agreement	ML4LMn
s:a and	V@SQBJ
s:a ante	_>:BVH
s:a at	[I:I.a
s:a before	aH1a8[
s:a by	]BRYU&
s:a dal	HHaCDF
s:a date	?KKI@_
s:a del	W9V?5Q
s:a di	:@>A7m
s:a el	G:6@4l
s:a en	i7IGa:
s:a entro	jERN;;
s:a favore	;?CA;m
s:a fee	gIJCa:
s:a for	%GJ;bY
s:a from	AGQN4f
s:a in	C;;aNa
s:a le	:M5GcI
s:a línea	AD@YCa
s:a of	4=Y=qC
s:a off	^M@CZL
s:a on	2AX>G^
s:a one	ZGVS7I
s:a payment	dLNOO<
s:a period	]JXc5*
s:a tardar	Z<0aBK
s:a tarjeta	>b:HFJ
s:a term	?Mm?F5
s:a until	6LPD=a
s:a up	<HKKY[
s:a will	YT;D5S
s:a with	VJ;IaI
s:a year	:AoE<3
s:a {x}	Z=hF:6
s:a ¤	BaJH=S
s:a ⏎	.EGIPg
s:aan .	0FC@_e
s:ab {x}	5aHEg/
s:ab ¤	CH@HIc
s:ab ⏎	WDR;-Y
s:abbiamo la	EJ6EHk
s:abc {x}	:GkKF8
s:abgabeart betrag	@J?MFm
s:abgebucht ⏎	5b?Fc8
s:abo zum	JNh:I>
s:abonnement #	[G8BGc
s:abonnement renouvelle	BK]WF=
s:abono cuenta	@ACMIi
s:abono ⏎	CKCNMa
s:abrechnungszeitraum bis	EKBLKb
s:abschlag ¤	C8CNMc
s:academic #	YF>JLJ
s:account #	TN1J<c
s:account :	oA7HW9
s:account account	=LINFg
s:account as	6GKONl
s:account date	aKHNHB
s:account on	Y]HMK;
s:account or	[J?YBG
s:account the	kQ2H><
s:account to	YL=H]H
s:account {x}	[03DPa
s:account ¤	<:GKGi
s:account ⏎	QdJ@+J
s:ach ¤	7JOOPi
s:achebe ⏎	JMKO>g
s:acquedotto colle	OU?LER
s:activity to	?MBMJd
s:add to	aIDNAG
s:addebito carta	>d@UAF
s:addebito conto	?STHGR
s:addebito ⏎	8UR@>Y
s:added your	YH=K?O
s:addres #	[IKL?N
s:addres ⏎	EJBMEc
s:adeyemi {x}	LMFNJa
s:advice ⏎	8KMONi
s:after :	?M>NaP
s:after year	<L=KBi
s:again {x}	;LDM2v
s:again ⏎	<J<K^U
s:agenda ⏎	KKFKaC
s:agm {x}	<LAKYU
s:agre the	5CDNLp
s:agreement #	>G4D?r
s:agreement :	GM9MFj
s:agreement agreement	GMCMIf
s:agreement made	GL<LHf
s:agreement on	>K[LML
s:agreement sign	MH@NLa
s:agreement the	HNfLK=
s:agreement this	KMAMLa
s:agreement to	MOhNL9
s:agreement {x}	S>4GaL
s:agreement ⏎	WJ6I^G
s:ahead the	PKZL;L
s:al .	^LAaK=
s:al :	XF5F=b
s:al del	;<cUW8
s:al el	V[<CFI
s:al jaar	JKDHAh
s:al tardi	O=;^SH
s:al ¤	@F[IHM
s:al ⏎	7:MW%i
s:all .	aE,=OZ
s:all by	YK6J6S
s:all ⏎	8K9MBp
s:alla entro	RJUHV6
s:alle #	;KhG9J
s:alle monate	AF3G<n
s:alle ⏎	EJ9H]J
s:already ⏎	=MaC9T
s:also zum	_J]TB4
s:altri mesi	FRYH<O
s:alumno hugo	<GINKg
s:am #	O6NAFZ
s:am .	->J:Wa
s:am und	b?ATME
s:am ⏎	M1l:M8
s:amount #	X=HC5S
s:amount :	AQ?I*e
s:amount be	4a@FBa
s:amount by	bEEJ@G
s:amount on	>7GMDg
s:amount pay	tBJOM-
s:amount ¤	X@SU3M
s:amount ⏎	j<FJE;
s:an .	X@IF;S
s:an by	bIXAO7
s:an on	3IREOV
s:an ¤	aM?ZG3
s:an ⏎	;CCFSd
s:ancora al	<I]?Y@
s:and #	WcIEOA
s:and .	2?R<Ma
s:and :	Nc@E0S
s:and a	:GRI<[
s:and again	BKHNAi
s:and agreement	=L?NKj
s:and are	ZL_H5E
s:and at	JK^I]>
s:and back	CM:HgK
s:and bathroom	hKOON:
s:and be	>SAE4n
s:and before	BJHG6d
s:and by	^EgG50
s:and can	MKaE8F
s:and due	gCUK8=
s:and for	:M>^Dd
s:and have	SN;J@Z
s:and in	9K^G_>
s:and is	]JXM?>
s:and it	KD&<x5
s:and last	]WfL>/
s:and later	gLW??1
s:and must	aM@LO=
s:and new	@J9NGo
s:and on	IJlBf/
s:and runs	JNcMI@
s:and the	O=GU2i
s:and to	IEfC:N
s:and until	PLwF3&
s:and up	ZJ-F<a
s:and work	CLCKFe
s:and you	:^NY4V
s:and your	9@@_?e
s:and ¤	9[NSBa
s:and ⏎	Y6=BbH
s:anno #	KLeIE>
s:anno corso	KNfMK;
s:annual :	aD>KTJ
s:annual meet	6G=J^O
s:annual statement	HL7LGi
s:annual ¤	R[QLA7
s:annual ⏎	CGHJEf
s:annuelle #	9cKIKJ
s:annuo #	?e7IMT
s:another .	:>Wd6J
s:another by	hGJJL:
s:another on	ZF@LIQ
s:ante que	dI=^C7
s:ante {x}	GPb9_;
s:anual ¤	6TiUA3
s:any .	LNXL]?
s:any after	1HaI:T
s:any by	SK6:g8
s:any in	SL:CQT
s:any until	UN^W?<
s:any up	bL1RKQ
s:any with	YI@LYA
s:appel fond	INHOMa
s:appointment on	KMFEk6
s:approv #	3HBMFn
s:approv ⏎	U88JXT
s:apt ⏎	EL>NGc
s:are #	]GAG8Q
s:are .	n?g;+3
s:are be	:M?GXd
s:are by	FL[J=U
s:are days	dLFNA@
s:are for	bD1HIM
s:are from	TJ5JZN
s:are in	WZ7I@R
s:are on	N=bYPB
s:are out	NIWK@L
s:are the	7JTIUZ
s:are to	OBUJ7Z
s:are until	]G2;"g
s:are up	TMTH[>
s:are with	7J;I:o
s:are your	PK[LV:
s:arrear #	fBFMI=
s:arriv {x}	5GPI8g
s:arrival ⏎	IH<:]P
s:arrive échéance	:@[>9S
s:arrivée du	KLFOLa
s:art #	0SFYZK
s:arthur ⏎	HMaNMD
s:as .	4a=GXS
s:as :	rB:ME=
s:as as	;]jZ;.
s:as asked	_?;IBX
s:as {x}	NL=NGf
s:ask a	GK=FaK
s:ask the	^IDI3R
s:ask to	QLYGa/
s:asked by	BNIL@c
s:asked to	8K]EG]
s:asking to	=N@DAg
s:assessment #	aNDONC
s:assessment payable	aMNOP@
s:assessment {x}	aKDNFK
s:at #	S>O["T
s:at %	dHNKDD
s:at .	F@:3Qc
s:at :	WF[?N=
s:at addres	EKbCLF
s:at agm	>NJNJg
s:at am	[JNK1N
s:at branch	[NGNW@
s:at charge	>KEIYW
s:at corn	BNJOGc
s:at crown	INDOaC
s:at desk	FDGO1g
s:at end	YISQ4P
s:at first	ZJDM:N
s:at home	NL@MBe
s:at lane	TN<LO]
s:at latest	aH?ITE
s:at of	ML]I^8
s:at office	=K^>YD
s:at on	BAQD"d
s:at post	XK<HaD
s:at price	OI9F>a
s:at request	=F@MIk
s:at street	>L;MYP
s:at time	5N>K<m
s:at ¤	gGDMD;
s:at ⏎	gDLK/C
s:attiva {x}	>@TACX
s:au #	HG7fT6
s:au .	/NU@aI
s:au :	WD=F]D
s:au de	<cUGGC
s:au du	<D^GBK
s:au jusqu'au	>G;G;l
s:au le	RJ^BU?
s:au tard	T?CQLQ
s:au ⏎	,[5L-m
s:auf #	=WUG[B
s:auf konto	d;7CAO
s:auf ¤	hCEUM4
s:auf ⏎	9K?GBk
s:aura le	BaEJX?
s:aus ⏎	@EBB[a
s:ausgestellt :	HN:N?l
s:auto #	EBGMNd
s:auto ⏎	?B[>?Q
s:autolettura dal	NI8Ih=
s:automatically your	9=;LLn
s:automatically ⏎	YVIYA?
s:autopay for	=TVLHX
s:aux handicapé	FAaC>C
s:aux ⏎	ILKN=h
s:avant {x}	HDNH5c
s:avant ⏎	a<^I;B
s:año termina	ESW<CP
s:años ⏎	>?JF[L
s:b #	b=[F2A
s:b .	CGAJdD
s:b validity	FKDJCa
s:b ¤	4=nK?D
s:b ⏎	RCKI6Y
s:baby due	7HBMLc
s:back on	:][FDF
s:back the	0CYAbF
s:back us	8N@@aQ
s:back you	MGaB8O
s:back your	EVLB=b
s:back {x}	9HNJR^
s:back ⏎	IE5IR^
s:baja el	EE7L>g
s:bakker vervaldatum	>LMOMd
s:balance #	G.aENW
s:balance your	aGDM@I
s:balance {x}	O@hMG=
s:balance ¤	V4UH:M
s:balance ⏎	BD/J@v
s:band ⏎	JOCNOb
s:bank .	Y]XH[3
s:bank be	T;6F^G
s:bank by	C>=DZ]
s:bank on	MW>HAR
s:bank or	j@>J=E
s:bank the	6ZWNHP
s:bank your	[E?IBU
s:bank ⏎	3HZH<U
s:bar am	@GEMIe
s:basta telefonata	C?ZWCC
s:bathroom #	hKOON:
s:bay ⏎	INFOFc
s:baño #	<GNOMf
s:be #	DcKKBF
s:be .	IDFD0h
s:be :	R=6LB_
s:be after	IEZI9S
s:be and	9HoE2;
s:be around	TFaNMB
s:be as	hMTND5
s:be at	aCXF&D
s:be automatically	@@6LIp
s:be back	VK9H_E
s:be by	I0V<UX
s:be for	O3EZYO
s:be from	mQDDR8
s:be in	a,==h:
s:be no	fKE<DE
s:be of	6FUINZ
s:be on	OTGE3Y
s:be online	QJIL:c
s:be our	lH=V7:
s:be out	3^1LCf
s:be over	SI;L^N
s:be the	OC79^S
s:be through	cE8KFD
s:be to	PaA5WE
s:be until	aEV6W;
s:be us	PH4a-T
s:be with	E<PVWO
s:be within	cO?MZ5
s:be you	.HPGDk
s:be your	1?IF1r
s:be ¤	D]?J^F
s:be ⏎	0WVLHb
s:bedrag #	=e8ECM
s:bedrag ¤	V@aLK?
s:been .	6:c;.V
s:been at	_NTH>D
s:been by	PGHa7S
s:been for	NDeGRD
s:been on	bHHL@E
s:been since	@H_IAJ
s:been to	7GAGWd
s:before .	J6<@9j
s:before close	PL>^S=
s:before ends	DObBGH
s:before whether	GMbLMA
s:before ⏎	KCUJ>U
s:begin :	@L5LiC
s:begin {x}	=IUCUP
s:begin ⏎	KMjL>:
s:beginn #	CLjL;8
s:beginn {x}	XE9D7e
s:beginn ⏎	9@YI=M
s:behandlungen {x}	GKGOOc
s:bei am	a@WI:A
s:bei bis	WD2BZJ
s:being .	4KDD[^
s:beitrag #	Q8AXIa
s:beitrag den	aKHMLC
s:beitragsrechnung kraftfahrtversicherung	eDDJDC
s:benefit #	7GGLFl
s:berth #	aF:M@O
s:bescheid einkommensteuer	ILGOLa
s:beste ⏎	46?CfJ
s:bestellen bis	<G<:_R
s:betaald #	:FIK?h
s:betaalt twee	gJHJ><
s:betal op	R^9JFF
s:betalen drie	aHFNKC
s:betalen {x}	U<HJ6W
s:betalen ⏎	nBEM><
s:betrag #	[C9G9M
s:betrag bis	W?DABT
s:betrag erhalten	D?NKZQ
s:betrag eur	]VKMK8
s:betrag ihrem	=[MNMN
s:betrag spätesten	bGFG@A
s:betrag ¤	7kCE?S
s:betrag ⏎	Y>ILEL
s:between and	HDCIEf
s:bezahlt {x}	]YQKC>
s:bezahlt ⏎	4=7EeN
s:bien votre	CJ=JIh
s:bij .	C?DFaF
s:bill #	d;:HMC
s:bill :	MF*I?q
s:bill for	ENBOMe
s:bill is	aKNNLE
s:bill rs	aMGKHC
s:bill the	aY;KHD
s:bill your	g57IXD
s:bill {x}	a8XG7H
s:bill ¤	eBAIEE
s:bill ⏎	1G4DTp
s:birth {x}	HM;MCm
s:birth ⏎	IODOJc
s:bis #	]B>@5U
s:bis .	M]V<EI
s:bis mit	eKBJDN
s:bis uhr	4G/EaM
s:bis {x}	Q3[=PH
s:bis ⏎	KYNN6V
s:bitte sie	X=5,lC
s:bitte zum	TG8Td6
s:bitte {x}	UG@Z<V
s:blijft tot	AJII@e
s:bloccato al	AR9G@f
s:boiler on	Z?FMMK
s:boiler {x}	ALEMaF
s:boleta ⏎	hB8IB@
s:bolletta .	GKBOMi
s:bond #	:GVMaT
s:bond on	:H]FUH
s:bond ¤	CLJMFa
s:book #	6JYKJX
s:book :	CMFOJf
s:book midnight	GMANCd
s:book on	LJRD7V
s:book the	^KBL5Y
s:book {x}	TC1KRV
s:book ⏎	ZE7Jd=
s:born {x}	HM@N?l
s:born ⏎	?G5JYX
s:bought {x}	HOAMIb
s:bought ⏎	XEaG<@
s:box ⏎	CLGL<_
s:brandt .	ELMOMa
s:bring account	mNCLF4
s:bring on	:KEMaR
s:bring to	_MBM<W
s:brut net	0BLLHr
s:buchen ab	5iHLK;
s:buchen am	WXCGJ4
s:buchen betrag	@^OOOE
s:bureau le	aJGH:W
s:bus ⏎	:]WJBJ
s:busines ¤	@LLON_
s:buy get	NOBOMa
s:by #	TD7H<[
s:by .	5DX<Ld
s:by :	SH9G:a
s:by ;	SKDN5a
s:by am	5ISHf>
s:by and	hE9EU>
s:by bank	GD<G;j
s:by before	QICL<Z
s:by board	=M?M8k
s:by by	nMGJA5
s:by company	CNKNNa
s:by debit	%cMG8W
s:by in	[IJN@L
s:by of	VH2GDY
s:by on	:]F<3n
s:by or	T>@GIV
s:by please	<HBMT_
s:by pm	WG1[[<
s:by the	gNJMB9
s:by transfer	6IFMEk
s:by until	MLTD;V
s:by your	<IY?XO
s:by {x}	T?BDGZ
s:by ¤	y8@J@.
s:by ⏎	a4;>EZ
s:c #	dL?G3F
s:c period	JODNOa
s:c your	JGNMe3
s:c ⏎	BE=LaR
s:ca #	?DTB9_
s:cad :	CIKMNa
s:cada mese	>9QD=b
s:caduff .	LLBMMa
s:call .	BJFJBd
s:call by	2LEQXX
s:came on	,HWJAg
s:can be	3JSAQU
s:can from	?ODNFi
s:can get	aJFI>N
s:can have	XNIGW8
s:can it	oDK7EB
s:can on	4ITBXR
s:can seen	DMGMAc
s:can the	KIU[)U
s:can used	.G]D5X
s:can without	<L<]VZ
s:can you	3Ja_@F
s:can your	^E=K>S
s:can't it	HNG8]U
s:cancele del	GM?aGD
s:canone ¤	A[7IMa
s:card #	GLXE:X
s:card .	b;aA=8
s:card :	:UdLJ3
s:card be	_XOLJ6
s:card file	Vf9UC-
s:card on	cF9JGQ
s:card paid	@LKLCa
s:card the	Q:VH?T
s:card to	MH]L;T
s:card you	F=bE@N
s:card your	:FaJFJ
s:card {x}	?QRQ3V
s:card ⏎	7I]LC]
s:cargo saldo	AECLKe
s:cargo tarjeta	7SYa@D
s:carol candlelight	BMBG=g
s:carrera k	aKCLKG
s:casa ⏎	KL?KIc
s:cash card	JI>I>a
s:ce dica	:I3R[I
s:ce ⏎	EL8IBl
s:certificate #	>J]H8L
s:certificate valid	MNaNJC
s:certificate your	FLlLG3
s:certify the	?JWMGZ
s:cette avant	fLGJG=
s:cette pour	aNNMMB
s:chang term	DMAMJf
s:chang the	9J6KbN
s:change #	8IEM8l
s:charg #	Fk<_8,
s:charg .	>KNONc
s:charg :	.b@K?[
s:charg the	/O=VGk
s:charg your	4YTH@Q
s:charg {x}	ZC<LHV
s:charg ⏎	d83GXJ
s:charge #	WP<R@N
s:charge .	CG@IDd
s:charge automatically	bDKMKD
s:charge half	CKNNNa
s:charge pay	jMPPP7
s:charge the	eF=J^8
s:charge to	;EUTXE
s:charge {x}	JI@MIe
s:charge ¤	gT6BC?
s:charge ⏎	PIBICa
s:che il	=_ZG@C
s:check :	GGaK>E
s:check be	8JBEDj
s:check is	<E0Jaa
s:check on	8_9NHU
s:check out	VEUJ=L
s:check room	AHAM<h
s:check the	WMHJ4Y
s:check {x}	bD1H9d
s:check ⏎	5BeKL5
s:cheque .	BNINLd
s:chez le	<BaUGO
s:chf #	UTOD7N
s:chf each	bMOOO>
s:chf ⏎	ddB>(<
s:chiusa {x}	?NAMHg
s:chiuso {x}	JLDMHa
s:chiusura :	GLDMFc
s:christma lesson	LOJOHa
s:ci entro	3J:SUW
s:ci il	@HHNaG
s:ciao !	WMAJ;a
s:ciao ⏎	:DaA8L
s:cimitero alle	GM?LBe
s:claim #	6@PJ;_
s:claim the	9KFH>j
s:claim {x}	HDFOAe
s:claim ⏎	6JJN@m
s:clear by	uI@F;/
s:clear {x}	6LAOHn
s:cliente #	KNHONa
s:cliente la	JLaNKF
s:cliente ⏎	5JFFEn
s:clos #	RINK3a
s:clos :	<M2I_P
s:clos book	wJ8K;(
s:clos for	UFBLa9
s:clos on	5GTNJX
s:clos the	aL>M>M
s:clos to	IODNHc
s:clos {x}	6J/JWw
s:close account	5BTi6G
s:close busines	VFQE@N
s:cm ⏎	MN<OJe
s:co #	XD[I@F
s:co ⏎	INHNKb
s:code #	2E>C-u
s:collect #	Oa@KI?
s:collect by	=SDK[R
s:collect on	]WJMH<
s:com #	]L7L8P
s:come .	KKAY>d
s:come a	;JYK]D
s:come an	=IQJDV
s:come by	aBEJ9R
s:come for	dD??^<
s:come it	MKTKaA
s:come its	5EdF9H
s:come of	Ra;OIB
s:come on	N1LG1Z
s:come the	LDfA.L
s:come to	UM_L<H
s:come your	[]6F=G
s:come {x}	DG:GUa
s:come ¤	^HIL@J
s:comme :	EAFNIb
s:comme nous	=:LLIg
s:commenc {x}	DKoNL1
s:commencement ⏎	CKaDDB
s:committee on	WLAN>Q
s:communication #	^JFH@J
s:como el	VR?dE8
s:como tarde	P:PY9L
s:compra {x}	7LkH?8
s:compte #	>A>KGn
s:compte le	LeMFT2
s:con #	S@@H>Z
s:con .	;N5AT^
s:con :	YIY@;L
s:con días	@ENY7Z
s:con el	6KUKG[
s:con es	EFOAh9
s:con il	=]SJHL
s:concepto abono	AECLKe
s:confirm the	>NKNFb
s:consegna :	JKFL>^
s:conto il	:IAB<f
s:conto ⏎	B?]MJV
s:contract #	5BWDGQ
s:contract date	=I_GIE
s:contract on	JLI?Ia
s:contract the	SN=NMa
s:contract your	8JfMJ@
s:contract {x}	>KI^FP
s:contract ¤	cB:]F>
s:contrat #	UD>A@h
s:contrat le	CG.HJs
s:contrat n	CL/KLt
s:contrato el	aFB;:]
s:contratto #	CL@X@a
s:contratto il	ADFA?c
s:contribution #	__FNG4
s:contribution ¤	RA>NKV
s:copia cortesia	BKEOLf
s:copy the	ANDNDa
s:copy your	<NQMbC
s:corso il	@D]GAM
s:corso {x}	;GgA8E
s:cost #	U<FW8R
s:cost .	]?DK[A
s:cotisation #	hbILM)
s:cotisation ⏎	ZI8MMa
s:could be	EL?NIe
s:could have	AMHK<e
s:council #	mHDNN8
s:council ⏎	aI?MIL
s:cour le	DHjE;A
s:course on	?M>MEi
s:court ⏎	?HLJ=b
s:cover out	BMCEXa
s:cover stop	>MHMN]
s:cover the	fKWGE8
s:cover to	9G[BYF
s:cover until	EN@LLb
s:cover your	:KZLHO
s:cover {x}	=J@^=c
s:credit #	K@<LGb
s:credit your	7EEMGk
s:credit ¤	?C^MKX
s:credito #	=BDFDg
s:crouch mrs	KLBNMb
s:cs date	BMGNKd
s:cs ⏎	DMFMBf
s:cualquier colaboradora	>IKKHa
s:cuenta #	-e?IHZ
s:cuenta desde	HL@ILe
s:cuenta la	_YGKA=
s:cuota #	MeNQDA
s:cuota :	PV7JLW
s:cuota de	a0@YGR
s:cuota limpieza	N_HGE;
s:cuota ¤	6:UUJb
s:current :	@HWLMV
s:customer #	[K]MB@
s:customer .	^M@OKJ
s:customer :	GM>LKh
s:cut on	BM>NKg
s:d #	FLNM9d
s:d .	aGOIG=
s:d b	CL-LFu
s:d pringle	LMANNd
s:d ⏎	5DPI@b
s:d'ici {x}	JKZL>W
s:da #	UDK=.S
s:da .	U@aIb-
s:da a	OX;Ca?
s:da entro	@2^>d@
s:da il	;a=J;U
s:da per	f9A]W6
s:da ⏎	>GH4@b
s:dag ⏎	@JRB[I
s:dal .	]MTZ:B
s:dal al	L<SOZH
s:dal ⏎	,6g92L
s:dan de	7Cm>9<
s:dan u	PI2aJP
s:dan uw	1DNQ+_
s:dan vóór	<M@Hg9
s:dank ihre	UJABe;
s:dann bis	7FO]KG
s:das #	OL-;6]
s:das .	6a;FWP
s:das am	AZaC:H
s:das an	KIFKKa
s:das bis	TG/gJ9
s:das endet	HIoLH1
s:das für	<_@H_?
s:das ist	6HRGNe
s:das von	0CEKCr
s:das wird	:A>G?p
s:dat bedrag	aGECHH
s:dat op	VX=[=D
s:data descrizione	GFIKHc
s:data emissione	ECBMHd
s:data scadenza	4QgHG@
s:data {x}	I=PH^D
s:data ⏎	@HCL?j
s:date #	;<]H7V
s:date .	WJ:LJP
s:date :	L=_A&S
s:date amount	5?GJ@p
s:date birth	GM@MHq
s:date charg	CCNMMc
s:date commencement	DM1NIq
s:date date	S82E3V
s:date de	jB;_J1
s:date description	BMNNNa
s:date detail	=GHNJl
s:date due	a>?G?D
s:date expiry	:GmIH7
s:date fine	bNGNEB
s:date garage	bHMOH@
s:date inspection	MODOMa
s:date issue	aD6GAW
s:date maturity	8LXLGR
s:date on	>JEMFl
s:date opération	EFIKHe
s:date out	DKJNLb
s:date paid	gMEM;B
s:date payment	a47H?I
s:date prélèvement	?cKMM?
s:date registration	@M2MLr
s:date service	FLBNLl
s:date the	TJ<aY=
s:date this	?HfBAA
s:date time	?NHN=m
s:date to	:MANGk
s:date your	5G>H4u
s:date {x}	_Ta?4?
s:date ⏎	aWQEI<
s:dated .	RL<MCd
s:dated amount	2MMOMn
s:dated of	JNCMMd
s:datum :	UC<E9T
s:datum ⏎	UCaC3I
s:day .	7I4D:s
s:day :	?L4LBq
s:day day	DIIK<k
s:day payment	HG@LA_
s:day the	b?C@)W
s:day us	9JVEJV
s:day {x}	6F<LRa
s:day ⏎	CCIB?e
s:days #	:L[OKU
s:days .	AGaa:G
s:days grace	cLFIH7
s:days pay	]KGLa2
s:days the	BLZL5V
s:days this	aJ@KCH
s:days your	JM@aZF
s:days {x}	aF/I8P
s:de #	[D?5^L
s:de %	XL9LJY
s:de .	]AH>TN
s:de ?	:EUFWP
s:de a	T?N:;a
s:de al	GE?IHg
s:de avant	JJ-TGX
s:de begint	EH=K_H
s:de compte	6nAJF6
s:de comunidad	aSFI?C
s:de con	?H<XFa
s:de cuenta	7b=FZH
s:de de	,TOJdN
s:de del	^UOH8B
s:de du	>A1C7v
s:de el	)RZ<XI
s:de en	HJf['B
s:de est	6BVEaM
s:de facture	FGEMLd
s:de h	FKEL?f
s:de in	@CB][C
s:de is	2<HD_U
s:de jusqu'au	3>2Zm6
s:de komt	_C8IPJ
s:de la	ONE=YS
s:de le	]8?HGW
s:de les	;FaHZ>
s:de ley	FG9FAm
s:de loopt	@YNAAQ
s:de met	AB5?a^
s:de mois	>BjQ:>
s:de montant	BaNMNC
s:de n	6DQA4c
s:de niet	]G^=:A
s:de op	^T5:XI
s:de part	VAHaX7
s:de por	6S9E>f
s:de pour	ZI@Z=G
s:de que	/<J>;i
s:de s	>[ZMHB
s:de se	4dJ?VF
s:de van	BNE7Lc
s:de voor	NSH>RU
s:de votre	SL@EWR
s:de vóór	_?]RR,
s:de wordt	2ZU;9S
s:de y	<O-ERf
s:de {x}	R)MI=V
s:de ¤	XT;K)Q
s:de à	]@0E;a
s:de émis	INIOLa
s:de ⏎	=58GPl
s:deal on	DKaMME
s:dear of	<L[M>Z
s:dear the	=M=JEf
s:dear your	4ViKG:
s:dear ⏎	WF9HM]
s:debit #	HcMNL>
s:debit next	;eXa:3
s:debit the	XfBKG1
s:debit we	/[MNKZ
s:debit your	@iDLE;
s:debit ⏎	)o[I;7
s:december ⏎	NGMJ@Y
s:decorrenza {x}	;IhKD?
s:decorrenza ⏎	=E]HAU
s:deduct your	WkFNH2
s:dei ⏎	?IAJ^M
s:del #	e;JG8L
s:del .	%NV:aN
s:del :	a5ZRG?
s:del al	Y?I>HW
s:del ante	^CbA]/
s:del di	WKYM@K
s:del hasta	VIoB99
s:del il	TE[J4I
s:del trimestre	a=;E^=
s:del y	X@/AUX
s:del {x}	GGXF@V
s:del è	BMUJ?V
s:delen ⏎	nFHJ>4
s:delivery #	@KGNLd
s:della .	CCV@:^
s:dem am	Qa0G3Z
s:den #	UCbDA=
s:den .	LH@F;g
s:den :	?JJJ0m
s:den am	:a<X4R
s:den bis	F@O_b4
s:den für	X?]FV;
s:den geht	GK?IGd
s:den ihrer	IM@IMd
s:den vom	aKHMLD
s:den {x}	Y@HMKP
s:den ⏎	_@]LG;
s:dental ⏎	4RYGC_
s:deposit #	d@GIT?
s:deposit :	PJ4G<d
s:deposit the	aL@JAI
s:deposit {x}	<MDLaX
s:deposit ¤	X=<H9R
s:der #	;LC<Sa
s:der .	;TT9+^
s:der :	>A[DbD
s:der am	SXB9d;
s:der auf	iEaHD4
s:der bis	_?C8"c
s:der für	NTK?9Z
s:der ist	dAJCHD
s:der kommt	?B;HIb
s:der läuft	DFa?<N
s:der muss	RE?BXN
s:der nicht	a;;FIH
s:der vom	:@OFaO
s:der von	aWR8BA
s:der wird	.eHMIA
s:der wurde	8GM?7d
s:der {x}	=GBab>
s:der ⏎	X@7XTS
s:dernier de	YAES?V
s:dernier pour	Ca;aX;
s:derrama #	Yd7LF3
s:derrama el	jEJGH6
s:des #	WD0BDY
s:des .	CLaHa;
s:des :	<FXIZG
s:des de	KGCH6d
s:des du	FGUL@U
s:des et	=I>I<o
s:des le	<J>VaF
s:des vallé	HKFMJa
s:des ⏎	/A8BaT
s:description ins	ANMONa
s:descrizione avere	GFIKHc
s:desde #	^KTG9L
s:desde {x}	U9O@MT
s:desde ⏎	<@]<@M
s:detail credit	DIIOKe
s:detail in	AHEM?l
s:detail ⏎	EL@MGh
s:devi #	DMGNJa
s:devuelto recibo	HDINMc
s:deze is	CH6]=e
s:di #	NO"=aT
s:di .	2PIX2k
s:di :	,]Z=?W
s:di al	NC@IUU
s:di anni	LMgMI:
s:di del	CGaK?L
s:di entro	dB2]<F
s:di euro	_:5E5P
s:di il	AH[K=U
s:di in	OHaV:C
s:di mesi	BEY:>Y
s:di n	IJ>OLh
s:di {x}	:=TJ?c
s:di ¤	aVBGG?
s:di ⏎	7>@G5k
s:dicembre #	b?/MLQ
s:die #	G54B9p
s:die .	BF]Aa<
s:die :	^;AU8R
s:die am	>D3;_Z
s:die beträge	?@HNGe
s:die bis	jH4UF:
s:die den	<_:ICR
s:die der	:HCM;o
s:die für	UYZ:R;
s:die gilt	<GbA:J
s:die haben	BIGJCa
s:die halbzeit	GMFJaB
s:die ist	VBaBLB
s:die op	:DEJBl
s:die rate	aaIMH6
s:die sind	UK?IGX
s:die termine	GMFJaB
s:die vom	FL<LGm
s:die von	@^a=BP
s:die wird	ZH5I?]
s:die ¤	UeBEA=
s:diese bis	XL8=bA
s:difference #	[J@K>M
s:direct .	@U>J>_
s:direct :	@WKKGR
s:direct of	3PFMKh
s:direct on	4YDIWU
s:disdetta il	IJ:ZE^
s:dividend #	=MLNH_
s:do #	r?4G,1
s:do .	GU:GO]
s:do before	VL9>a3
s:do by	ZL<VN;
s:do have	6M=GCk
s:do want	LNab>>
s:do ⏎	GD;K;i
s:dob ⏎	=BLI7i
s:doc .	ENHOLa
s:document :	BL:J^W
s:doit parvenir	AI;aKV
s:domain invoice	gENLN;
s:domicile ⏎	LL<MIg
s:domiciliër op	]K>EER
s:don't card	bDKMKD
s:don't it	9KaV6U
s:don't the	CK59gU
s:don't to	<F9e4g
s:done due	3F_GDI
s:door #	9IBH;k
s:door ⏎	?XJH?X
s:dossier #	3KFJCq
s:down the	fGLL[4
s:dr .	;J@M9q
s:draw on	9JAMYW
s:drei zu	cGKNH@
s:drie op	DF^H9P
s:drie ¤	hBDMJ:
s:drop your	?GaKEM
s:du #	7?/I?}
s:du .	RND;=b
s:du :	/[TV+R
s:du au	DJRG5a
s:du de	QDNZ[>
s:du soit	jIUFC9
s:du {x}	GJBJ7r
s:du ⏎	>2q8R7
s:due #	dC7GMB
s:due .	T61GZM
s:due :	a8AEj,
s:due amount	m=JLH7
s:due be	?G3J8q
s:due flat	bHMOH@
s:due of	/JCK?t
s:due paid	?NOOOb
s:due renewal	@?Z@BO
s:due the	VAXGY@
s:due you	;>:I7o
s:due your	:=:KPg
s:due {x}	25AE]l
s:due ¤	/i:J1g
s:due ⏎	a6*ESH
s:dura el	BM^E@M
s:duración el	B9XHCR
s:durata #	=GpEE2
s:durata il	NMaLJA
s:débit ⏎	FJIM>j
s:délivré {x}	GKfLF<
s:día pago	bJKLM>
s:días .	EH:M>j
s:días el	?JVH>Z
s:dû #	@GEBEe
s:dû ¤	p;<KL1
s:e #	Wl&=5>
s:e .	U;DW+V
s:e :	GK@EXV
s:e by	gMAJZ1
s:e il	6<UEYS
s:e {x}	RH?LAX
s:e ⏎	;9@GUY
s:each .	[AQZ<D
s:each by	bMOOO>
s:each these	r??NK3
s:each ⏎	]V@KDF
s:ee ee	=KAI?g
s:een .	R:W:UJ
s:een op	CFT^=M
s:een van	?EOSD_
s:eerste :	-MCFUe
s:eerste {x}	BR_E?M
s:effective :	6ILIDa
s:effective ⏎	GHhC@<
s:ein .	8HS_:Q
s:ein jahr	U@=WDV
s:ein von	]<HEIU
s:ein wir	5AN>Dh
s:ein ⏎	AHTI5b
s:eine von	Q=]AEU
s:einer von	;J[TD:
s:eingang kündigung	ON@IMb
s:el #	W_:DZ?
s:el .	WKALb@
s:el a	SX6P._
s:el ante	dA86DK
s:el cierra	9HMG5h
s:el con	:S5@l;
s:el de	@6U04j
s:el del	RE2?Oa
s:el el	?jE2OI
s:el en	a7;=]?
s:el es	a@QC^3
s:el hasta	^J19=[
s:el no	aG:KQH
s:el nos	G?aHCR
s:el para	]F-X6Y
s:el por	L]?GCP
s:el que	aD0>5W
s:el recibo	@cCEDB
s:el se	>aR<0S
s:el sr	aILLL@
s:el vence	FIjKJ5
s:el y	OXN8EP
s:el {x}	Y^OP2E
s:el ⏎	C6F2Pc
s:emessa scaduta	>LLOOd
s:emessa {x}	JJ_L@E
s:en .	J<SIYH
s:en :	IM^=n0
s:en a	OA262s
s:en ante	?HTY^A
s:en app	ZF8d4F
s:en cuenta	XZ:P#N
s:en del	BK;MHl
s:en du	HLEONb
s:en el	-M<DPc
s:en entidad	>IKKHa
s:en fois	iL>G:>
s:en hasta	O@TQMH
s:en junta	<GBIaL
s:en jusqu'au	9Fb63Y
s:en le	B9DQ/j
s:en o	OEQd5D
s:en op	6;TDVU
s:en pago	V]FNI<
s:en tarjeta	YG;Z;T
s:en tv	CCcI?C
s:en vece	a>EMBO
s:en {x}	::IaH]
s:en ¤	0U;X_O
s:en ⏎	PALA/e
s:end :	<HVFIQ
s:end contract	LKWaE<
s:end its	GNaNOE
s:end the	WG:_<V
s:end {x}	7KkRB8
s:end ⏎	_EaD:9
s:endet am	[COD:M
s:ending #	>f=HKE
s:ending on	ZS4KGH
s:ending ⏎	PbXKA7
s:ends #	9KlJ=:
s:ends the	Q7VJBQ
s:ends {x}	]A7Q?V
s:ends ⏎	a:WX@B
s:entidad .	>IKKHa
s:entre #	W::JRS
s:entre {x}	;;<JUa
s:entro #	bJJa@;
s:entro giorni	OH9G6i
s:entro {x}	[I%6OW
s:er #	ZW[KK;
s:er bis	RK8N=_
s:er fällig	f8HLHA
s:er op	CAfME@
s:erteilen wir	EHLKKa
s:erteilt bitte	h>IJC<
s:es .	<GY9La
s:es am	BEXa??
s:es bis	;FDXRW
s:es hasta	EL]=@P
s:es zu	aNOPP@
s:es {x}	UD8D]N
s:escrito el	GJ9R^I
s:est #	aITMK>
s:est .	=>6;/v
s:est au	EJ7K8o
s:est en	9]FNG_
s:est jusqu'au	79o1IC
s:est le	K@)HUa
s:est pour	OHmBDG
s:esta .	FE>JRY
s:estimada :	V>WEY>
s:estimado :	4LMGIl
s:estimat ⏎	lFOOL6
s:estratto al	LGGKKa
s:está para	CKY>C[
s:et #	RZ7I[8
s:et d'œuvre	@DnF:2
s:et la	]DEBa:
s:et ⏎	ELBNIe
s:eur .	_X;RX5
s:eur am	@?CMGi
s:eur by	gKDMED
s:eur due	bJMNC;
s:eur fällig	VW@NG=
s:eur ⏎	iM6U49
s:euro .	O>+9Sd
s:euro il	O<ZL>P
s:euro meno	7W9]YG
s:euro ⏎	j,81EP
s:even of	:J[ZT2
s:every .	>L9a<_
s:example :	DB<@8o
s:exercis to	;H>KbM
s:exigible montant	fKLLM:
s:expir .	aL>@RK
s:expir the	8MjMK<
s:expir ⏎	BEaI>Q
s:expiration :	@GNIFV
s:expiry next	VB>JDP
s:f #	9:SG<h
s:f ⏎	@JRMIX
s:factura #	-A;JFx
s:factura ⏎	[FFL:U
s:facture #	aA:KFP
s:facture du	HILOMb
s:facture le	HIKLFd
s:facture {x}	F@<JDn
s:facture échéance	n<6KI9
s:facture ⏎	[C<MKO
s:factuur #	Q88KH^
s:factuur datum	BLBMHf
s:faire virement	aMFHIB
s:faktura datum	&JFICz
s:faktura ⏎	i?DLG9
s:fall be	hNWMJ5
s:fall on	eEVG=9
s:fall the	?N;OJo
s:familie #	?J]LIK
s:familie ⏎	7G2G.~
s:family ⏎	Y@@F,W
s:fase {x}	FMFNIc
s:fattura #	J><IHm
s:fattura .	X?CNMU
s:fattura del	RD7LG]
s:fattura il	:KGKGm
s:fattura scadenza	n74G?8
s:fatura :	eD5G<@
s:fecha :	YHAK?V
s:fecha cargo	VJ>E>S
s:fecha compra	<HaKAK
s:fecha de	T@[BFH
s:fecha emisión	]E;LCS
s:fecha nacimiento	JMFNHe
s:fecha vencimiento	J8[D;T
s:fecha ⏎	W@[I>B
s:fee #	BWTC0[
s:fee .	aE<JIM
s:fee be	aG=I[=
s:fee of	iFDMI9
s:fee the	=a;JEQ
s:fee you	CEEEAg
s:fee ¤	R>XKFO
s:fee ⏎	a:5C9U
s:fees #	aaCJE.
s:fees the	B_7D=O
s:fell on	NM@LK[
s:ferien es	GK?IGd
s:fermé {x}	MM:NKh
s:festgesetzt ¤	sAJMJ-
s:fibra #	8Y]KJE
s:file #	XZ@K9K
s:fill the	CNIMd=
s:fin :	8G1K>r
s:fin la	AFVE;T
s:fin validité	ILhLK8
s:final for	fH@JY4
s:final is	]]ZOF0
s:final on	W@=NEV
s:final ¤	@SEMJa
s:final ⏎	AHGLDg
s:fine #	MF<HBX
s:fine .	WN8MKb
s:fine ;	aOKOJE
s:fine paid	hNJON9
s:fine rs	iMDNE9
s:finish friday	dJXHH;
s:finish {x}	aa6MGF
s:fino {x}	GV<PA^
s:first #	^a9LH>
s:first :	i;AH5D
s:first at	MX:L3V
s:first certificate	ELaL=G
s:first due	J<NOJZ
s:first each	a=ENOR
s:first is	HK?N@d
s:first of	V:UH<O
s:first on	^UFG5M
s:first {x}	ZQO=*L
s:first ¤	Z7IMIN
s:fit ¤	hKOON:
s:five .	QGhJB5
s:five days	GMCMIa
s:fix up	dO@L@@
s:fixed #	=MfOJ=
s:fixed ⏎	OM_Na;
s:flat #	EM8MEl
s:flat total	bHMOH@
s:flight #	GJDL;k
s:follow ⏎	rDKNK1
s:for #	G2aXDP
s:for .	K>N<ZP
s:for :	]PIV]3
s:for ?	BJ<i7H
s:for and	dA>CRE
s:for book	WJ]Kh6
s:for by	CU,8Ef
s:for callum	<KAMEj
s:for days	@HEH7h
s:for file	HNLM=_
s:for first	NJ7IZS
s:for fixed	JMkBF6
s:for flat	WJ]KW7
s:for fridge	ELUI_?
s:for from	FKPM>Y
s:for full	LK;Kf6
s:for half	dGBLA@
s:for house	;JRMHX
s:for in	cLDNd2
s:for is	bAOFV=
s:for late	UNbFC@
s:for month	=7aT,Y
s:for new	-DRBaQ
s:for next	2^?]<Z
s:for of	aHLK9D
s:for on	^QB=PK
s:for payment	KCPL>Z
s:for period	9IMIA^
s:for price	@L3KAq
s:for quarter	XJ?JEP
s:for review	KN<Ef2
s:for runs	bHCMAF
s:for school	XLmKE0
s:for season	;Ia]X5
s:for service	CM8MUZ
s:for so	:?=J=p
s:for spring	aDDKd7
s:for tax	8MB>Zh
s:for the	WI-KaO
s:for to	RB.DR]
s:for two	EHHN<b
s:for up	FGIC9b
s:for us	KKGMDa
s:for week	aK^J9<
s:for who	2K?I:p
s:for winter	@M=NEh
s:for year	;:Z_IP
s:for {x}	2C+HQf
s:for ¤	T>;B<X
s:for ⏎	X8/TLX
s:force to	EMhKC:
s:form #	=L8KXl
s:form by	TH@YIL
s:form the	:LFESV
s:forma pago	Jb:F<L
s:four :	=LCOKg
s:fr #	Ga*@ZO
s:frai #	1I>JDr
s:frau .	:BRH5_
s:frau caduff	LLBMMa
s:frau ⏎	4WZ=4V
s:free charge	@FYESJ
s:free for	JMLODd
s:free is	5Y]N?D
s:free of	/YeEAB
s:free on	DIRM5X
s:free until	=F[4[A
s:free with	7>JJ:d
s:free ⏎	CK,KVg
s:fri mon	GIIM7k
s:friday .	9JBMAk
s:friday monday	@MFMDj
s:friday ⏎	hJEMKE
s:friend the	9@[LEN
s:from #	@N_@>O
s:from .	gBJI>G
s:from :	[8aE4H
s:from account	aW<IF>
s:from am	7K?MEh
s:from and	EJ]J?N
s:from bank	Cb=QFF
s:from by	Q@PWRF
s:from card	aN1FEH
s:from no	VN:]S=
s:from on	m:*=1D
s:from pm	CK=MO^
s:from so	aBWMEC
s:from through	<KSJBW
s:from to	EAaEYD
s:from until	1HHDT[
s:from up	WMhKE7
s:from {x}	9K>K3w
s:from ⏎	a=gAE7
s:fue el	N=;E>h
s:full #	OLGL=[
s:full by	M<GMaY
s:full must	oNFIH5
s:full {x}	>JCLaP
s:full ⏎	8GdMCG
s:fund #	b?CLDC
s:fällig :	MYWA&H
s:fällig am	=AEM=n
s:fällig {x}	V4BJF[
s:fällig ⏎	:X9D8_
s:fälligkeit {x}	U>?K@O
s:fälligkeiten ⏎	dhALA(
s:für #	LdYTI<
s:für :	e9CK;G
s:für bis	JZ>EPU
s:für jahr	a<JBHH
s:für nächste	JH;HGj
s:g #	?H]KGJ
s:gaat op	Ca4BA^
s:galette rois	;HBIWW
s:garage ⏎	bHMOH@
s:gas #	@^UHJB
s:gas {x}	IM@MQU
s:gas ⏎	HKGMDf
s:geachte ⏎	HNJNHa
s:geb {x}	=@OI;c
s:geboren {x}	KMFN=e
s:geboren ⏎	IL=NLg
s:gebühr #	IG@MM]
s:gebühr ¤	_=IZCN
s:geen .	8J_A?Y
s:geen op	a=:D1[
s:geht am	GK?IGd
s:gekündigt .	?EaB;P
s:geld bis	vH29;2
s:geldig en	INBJIa
s:geldig m	HKK?CX
s:geldig {x}	LKoJH4
s:gemeente ⏎	BIOL<^
s:general on	CMINFf
s:general ⏎	HKLM;h
s:gesamt ¤	dQJLL0
s:gesamtbetrag ¤	BFGNNc
s:gesloten {x}	KNAMDe
s:get #	KA;GAb
s:get by	VI7I5a
s:get free	IN9NBh
s:get to	]L>AMH
s:gets on	eN;C4@
s:gezin omschrijv	>LMOMd
s:gift ¤	9UQNMV
s:gilt bis	BFlD@;
s:giorni ⏎	GKDMCb
s:give ¤	NL=IEa
s:given {x}	_N?LDR
s:già .	j@;IJ7
s:go on	W6NG1S
s:go the	iC7J:E
s:go to	7G;@Vq
s:go your	B]AJ?X
s:godelieve ⏎	DK>MBk
s:goed te	HJBBCf
s:goes #	AKCOLf
s:goes by	FP;ME]
s:goes of	IeGMM7
s:goes on	M^Q>6H
s:goes the	UC:EBc
s:goes to	A:NC8i
s:goes your	8;=LIn
s:good #	>M7NHl
s:good .	;KJH:f
s:good are	WOAM9b
s:good to	@CZJDO
s:good {x}	FH_J2N
s:graag voor	XLJLY>
s:grant the	KMnNL2
s:grant to	4MjG;N
s:grant you	ANeJF>
s:grati ⏎	FH=@aX
s:green ⏎	LCbI1K
s:grundsteuer summe	e?KJJ=
s:gst #	5ZCNK[
s:guarantee your	ELjNK6
s:guten frau	FKAKEd
s:guthaben #	7JHKLi
s:guthaben ¤	6=CKIl
s:gültig {x}	DHgNC<
s:h #	THaGU<
s:h del	<N>J<g
s:h h	BMANEl
s:h le	GLFMKa
s:h {x}	aKYM>B
s:h à	XJCM9Y
s:h ⏎	<FB;ZX
s:ha fino	gEVHD>
s:haben am	8BZB?a
s:haben sie	RG?@5]
s:had #	WEZI@H
s:haftpflichtversicherung der	1MMNMn
s:halbzeit die	GMFJaB
s:half #	WVBI];
s:half .	QL8H_V
s:half charge	@CHNMf
s:half from	PJ;MI]
s:half on	2HXJ=^
s:half the	_H?H3R
s:half to	aHWIB?
s:half until	?M?L@d
s:half {x}	HUNJ6a
s:half ¤	aMKNJ@
s:half ⏎	aK?ECS
s:hall {x}	ZNFO?V
s:hall ⏎	QJHKaA
s:hand on	VL?M<V
s:hand to	cL<IFM
s:hand ⏎	MONOBa
s:hanno fino	2L<G:m
s:harbour #	ANbAJF
s:has .	MIQH_@
s:has be	lD?aa"
s:has been	jLBKE5
s:has extend	GMfIG=
s:has reach	JKDG2_
s:has receiv	cMEa7?
s:has renew	HKCJKa
s:has to	@G9J=i
s:has us	QI=H>a
s:has you	hMDMF;
s:hasta #	_?nI?1
s:hasta {x}	I6M<VW
s:hasta ⏎	P=UBQJ
s:hausratversicherung beginn	IM^K9P
s:have #	^C16.^
s:have .	_JSG8N
s:have be	RLgWN+
s:have by	JF>QYU
s:have check	lMCI3@
s:have cheque	iNIK9@
s:have direct	tELJF2
s:have in	MK=TF]
s:have money	OL;>6a
s:have on	BDI?VW
s:have out	[EcE5>
s:have pay	TM:GBV
s:have payable	BNONLa
s:have receiv	>NMNId
s:have the	a9k>09
s:have this	OMAMIa
s:have to	hLWK<9
s:have you	9MAMCo
s:have your	:GE@?l
s:have ¤	KI8HaO
s:haven't by	QJQQ^1
s:health ⏎	HIILHa
s:hear for	FNFLDe
s:hear you	)BRaYE
s:hebben op	<ADLFk
s:heer ⏎	9@aF;U
s:hello !	IOKOc>
s:hello your	ELCLNc
s:hello ⏎	2BLHn;
s:hemo su	@B=LIi
s:her on	OH3I4h
s:here the	2K]K>i
s:here {x}	UMbNW:
s:hereby that	BLINMa
s:hereby to	AO[J9V
s:herr ⏎	:Ea?7T
s:het .	[OM?JL
s:het af	;gOLG;
s:het bedrag	KQ?E?]
s:het is	9DNH=c
s:het loopt	ADnYB2
s:het op	aC*R&Y
s:het uiterlijk	REYB.X
s:het van	PIZ6YE
s:het vóór	SK:IaA
s:het weten	DKU[L:
s:het zelf	aJHLZ:
s:het ⏎	EFDMAg
s:hi your	OG^I@F
s:hi ⏎	:>]CWH
s:hire #	XF>MDT
s:hire ¤	~CJLG"
s:his on	GG7IV]
s:ho #	HNcMK@
s:hogar #	GACMNg
s:hola !	EAYK<R
s:hola :	6DBIW[
s:hold date	iNLON7
s:hold the	AL[M>R
s:hold until	SC(C_[
s:holiday :	@APLEa
s:home is	@MHM<b
s:home on	9LF;b_
s:home your	>I;Ia^
s:home ⏎	CICGaL
s:house the	aEVN@B
s:house ⏎	VI=HQM
s:i .	ZZ]F=4
s:i it	XLFK=U
s:i that	NLaI>C
s:i the	QMAGBb
s:i to	=NJNIe
s:i you	.LXL>f
s:i your	QJ>I;c
s:i ¤	7<jEBG
s:i ⏎	0D^EQL
s:i'd it	oN=K;8
s:i'll the	=MEMEe
s:i'll you	YMRK>K
s:ich um	hKIFQ3
s:id #	3JKM=k
s:id de	AF>N@d
s:if #	YB9A>V
s:if after	aG@KGK
s:if book	8MBH8o
s:if by	WD?Dd=
s:if can't	@ND;j;
s:if could	tL?E4-
s:if do	KJ6jIG
s:if don't	5GNdX4
s:if has	MMZK<R
s:if have	PIX<LQ
s:if haven't	NFYaI?
s:if is	aDIBLD
s:if isn't	GIa?XF
s:if like	ZEQN[:
s:if money	hOEGD<
s:if order	?M7F:o
s:if rather	WNFa=?
s:if sign	FNJJ?a
s:if want	CL^a;=
s:if ¤	oMLLF2
s:ihn am	7dHLKC
s:ihr #	c<UG>D
s:ihr :	9F?HR]
s:ihr bis	ZMMQN?
s:ihr endet	<CO>^M
s:ihr ist	;aeEa-
s:ihr vom	IN6LHm
s:ihr ⏎	BD7@XP
s:ihre #	NMdNM<
s:ihre .	=I6=mI
s:ihre am	S@<KAY
s:ihre bis	ZCM8d<
s:ihre endet	FJUXW4
s:ihre für	n4=TA6
s:ihre ist	:BcIVB
s:ihre vom	;DKC=j
s:ihrem ab	@^OOOE
s:ihrem ein	>hEHI8
s:ihren bis	>N6]a:
s:ihrer wird	1MMNMn
s:il #	aKCE=M
s:il .	"M=4a]
s:il abbonamento	D=W=8W
s:il chiude	GM?LBe
s:il con	ZG]G;F
s:il del	5ET@XS
s:il di	M2.BbW
s:il e	ICGI>c
s:il entro	Q?=WZD
s:il il	2VIFBi
s:il in	TBSB=T
s:il la	[D>GPO
s:il medico	HIPJ>Z
s:il non	cF;>DO
s:il numero	GF?J>j
s:il passa	>Z@K[G
s:il per	]?LUQ@
s:il posto	HK]L_8
s:il può	FJPU9[
s:il resta	EJ7EAk
s:il scade	BCsF<.
s:il si	7Ia=6_
s:il va	jK@=^-
s:il à	KGeI[5
s:il è	3Df:JJ
s:il ⏎	BDY9e=
s:im #	5F4BYa
s:im .	@6?ROa
s:im bis	PF<D?Y
s:im ⏎	VB5Y5X
s:imola ⏎	NMcML>
s:importe #	MEQA<Y
s:importe límite	FEaLIH
s:importe ¤	Ma/GDM
s:importo #	SU-=7Q
s:importo pagare	jHMON7
s:importo ¤	F[8F?X
s:in !	BCU@aH
s:in #	4;R>QY
s:in .	U)S[RB
s:in :	oK@DK;
s:in a	aLD[7A
s:in account	O?;KMW
s:in and	JGkTS5
s:in app	<GWeB@
s:in area	KLGMAc
s:in bank	?9;H5t
s:in bite	q=KNL2
s:in book	ULBMb>
s:in by	nCFVD=
s:in charge	CKNNNa
s:in dal	8;[C5X
s:in delen	W3EJ?R
s:in draw	=KGMJh
s:in e	XZC?Z:
s:in entro	CUB[[8
s:in fino	<KTO8S
s:in from	9JZK?R
s:in gelijke	G]IJ@P
s:in go	nE>LA6
s:in hall	EMVM5_
s:in hand	[KDX]1
s:in house	XNZE]8
s:in il	Nj%=0X
s:in installment	dEHNNE
s:in instalment	AJOOPa
s:in is	AF^G>L
s:in keer	j?@LD=
s:in lump	[;ELHS
s:in name	ALgL[8
s:in of	RISJ7^
s:in office	MI6OTV
s:in on	EN0EOd
s:in part	aN8LDK
s:in parti	Q@FMFV
s:in payment	eCNOO>
s:in post	8JCKVc
s:in road	@L4KXa
s:in shop	_IV@CB
s:in since	LN?NLb
s:in street	BM<M@m
s:in teilen	aE@F@L
s:in termijnen	7hDJZ5
s:in the	j_2I3L
s:in to	<KNGNY
s:in until	2FT=CZ
s:in up	<MRJ@U
s:in von	Y@@KDS
s:in we	cLJHCC
s:in week	QDXI0T
s:in with	9KVGWT
s:in year	DN=NKg
s:in your	aVPHT;
s:in zweite	GMFJaB
s:in {x}	DLX9WK
s:in ¤	dIJL<G
s:in ⏎	SX@9?a
s:inc ⏎	?MAMIh
s:incluido el	>aPEGG
s:ingangsdatum ⏎	D>lG@5
s:inicio {x}	8HHK>]
s:inicio ⏎	AHmIA4
s:inkomstenbelast teruggaaf	1GMNNo
s:inscription #	:NOPPf
s:inspection :	BEuK&5
s:installment #	g<INLI
s:installment ¤	dHENOC
s:instalment #	dN>GG=
s:instalment be	0SDMHh
s:instalment chf	bMOOO>
s:instalment due	gGJNE<
s:instalment of	M8=JIZ
s:instalment on	?MNOMb
s:instalment {x}	lJNOO5
s:instalment ⏎	CiFHEE
s:instead {x}	YK:LGa
s:insurance your	LNlNL3
s:insurance {x}	MOnON2
s:int #	CIANKj
s:interest #	aIaMK:
s:interest to	9K8LIl
s:into account	,BDLag
s:into bank	>JKMEf
s:into on	7K=NEm
s:inv :	DMGLFi
s:inv ⏎	aDBK?J
s:invoice #	c?:F>D
s:invoice .	GLDLGm
s:invoice date	?NJNIg
s:invoice due	_DCK:G
s:invoice of	GMMOOa
s:invoice {x}	YK9L>Y
s:invoice ⏎	SC@I<R
s:ip server	BIKMNb
s:is !	VJ7G7e
s:is #	uF-@'@
s:is .	]Q<8[K
s:is :	_7=J4Y
s:is ;	-a5@M^
s:is a	4Db<4a
s:is after	1HaLQa
s:is and	NX?H6]
s:is at	lDVI.1
s:is back	SFOIaA
s:is be	~D,H0-
s:is before	LI2J9b
s:is by	bZGaN(
s:is due	dLJOKA
s:is for	S3]@=P
s:is from	a>%F/c
s:is good	aICG9T
s:is in	h?7N8P
s:is its	>JCL<j
s:is one	8KiLJ;
s:is op	YVX>,D
s:is paid	_L_LK7
s:is so	gLaG72
s:is the	[=2UTG
s:is through	NImKD=
s:is till	PLOJ>S
s:is to	??ZN"c
s:is tot	4;]?7W
s:is until	CCZ@RM
s:is up	D<yE:6
s:is your	8F@JMb
s:is ¤	?c?KFQ
s:is ⏎	5@U<6g
s:isn't by	hM2E7O
s:issu :	BGNH@]
s:issu {x}	]GZIL=
s:issu ⏎	gANG8E
s:issue :	@KANIe
s:issue expiry	VB>JDP
s:issue {x}	gIUMF>
s:issue ⏎	GCaH>L
s:ist am	Z48F[G
s:ist bis	<amAO/
s:ist der	7HfA6H
s:ist uns	EMEIFa
s:ist zum	FNAEbH
s:ist {x}	,CZ;=]
s:it #	Qa^LI:
s:it .	BDS=^S
s:it :	WZaKD0
s:it a	ZMbG:=
s:it and	VNWGY;
s:it any	YJ[KX5
s:it at	RH7F[K
s:it be	O;_A?M
s:it before	hJaF64
s:it by	Z:'IYM
s:it due	3HhL7K
s:it for	aKbH:=
s:it from	AMUN@[
s:it here	XNZF<=
s:it later	hL98a0
s:it me	jNEI7=
s:it not	<LdI8R
s:it on	AO^I)Q
s:it or	]MCE8L
s:it out	@LZMCR
s:it paid	jOWLJ6
s:it tell	DMERX@
s:it the	V:%7Ua
s:it to	WGa81G
s:it until	MIdH8K
s:it us	QI2VTI
s:it we	]J=BY8
s:it you	dMDG@F
s:it your	R(KBRY
s:it {x}	:CDE_[
s:it ¤	YX<L=Q
s:it ⏎	X>SE,T
s:it's on	3GdK>F
s:it's until	;LVJ>S
s:its on	OCRC7R
s:iva ⏎	;ESMG^
s:jaar .	FDQR6Z
s:jaar en	EXQC;T
s:jahr .	9Z@^;Q
s:jahr ⏎	JI;YAX
s:jahresbeitrag #	IaEWG>
s:je .	Y>3Q5a
s:je :	7=NLBn
s:je bij	@?[@ZD
s:je is	7:?=;s
s:je loopt	IIhLL8
s:je op	6e4a9F
s:jeweil lastschrift	@dJLK=
s:jeweil ¤	T^EMH:
s:john ⏎	BNEOKg
s:jury on	LOAOBh
s:jury ⏎	FM9GYS
s:jusqu'au ⏎	Y@V@8O
s:just the	HOKOaB
s:k ⏎	7EZL:W
s:kan en	WL,Qh*
s:kan m	@H7^WD
s:kaution #	bFGGGD
s:keer #	hW@IG2
s:kenteken #	:8aK<K
s:kindly by	ULHE_:
s:kindly the	TM9MQT
s:kindly this	YNJKV<
s:kindly us	DKZ>RX
s:konto .	AbAI@F
s:konto :	7aMNOS
s:kontoauszug #	EMJNJc
s:kost #	5F@^Aa
s:kraftfahrtversicherung rechnungszeitraum	fEFKF=
s:krijgt #	5FCA@m
s:kristof ⏎	FMJMKa
s:ksh ⏎	YE6C:X
s:kundennummer #	AICJGe
s:kwh el	=@dIMC
s:kyle born	LJ@MHd
s:können bis	0MI3^T
s:kündigen bis	AN<eD@
s:kündigung bis	CL?e?>
s:l #	DLEMJd
s:l'eau coupée	JMDMCc
s:la #	aa:O3J
s:la .	GK.IXY
s:la :	-<Hg2P
s:la a	^?5W-T
s:la abre	BJBM?i
s:la al	=_AJ8Z
s:la ante	]7-Lb;
s:la avant	KM4@WP
s:la con	]C3OHU
s:la de	Tc:DIR
s:la del	:I1E[d
s:la della	?EYETL
s:la des	VF=W7d
s:la di	nY]<2%
s:la disdetta	BH-@Ir
s:la du	V8OUQI
s:la el	RmL8I4
s:la en	2H_U+Y
s:la entro	aG8iH1
s:la est	aWKC8M
s:la hasta	SDM^M>
s:la il	b2F=3a
s:la in	=Z]KCF
s:la la	<GY@TP
s:la le	Ia]6BG
s:la n	FKFOMa
s:la per	?ENN=a
s:la polizza	LKhNL9
s:la pour	ZBPAX@
s:la que	+=VXEY
s:la rata	Z91B:a
s:la se	:>:NSc
s:la sera	<^CL=T
s:la termina	DGaLAI
s:la {x}	E>TESR
s:la à	P?HDbA
s:la è	;>/]XR
s:la ⏎	E6C=Kg
s:laat ons	CJVaI7
s:laat weten	IL5ZU<
s:laatste valt	;CXCBX
s:laatste {x}	6GMVd?
s:landlord safety	NNEMMa
s:lane ⏎	DJ:KUU
s:larch ⏎	<HOML^
s:las :	9GY@TM
s:las de	d?FMDD
s:las del	>C5]XH
s:las empiezan	GG@IPY
s:last #	JcDML:
s:last .	DLgZ=8
s:last :	GCI>,c
s:last by	XD:G4Y
s:last day	EAlC9>
s:last for	_9Q?]9
s:last is	FJbGLE
s:last of	SAY<)M
s:last receiv	9MEMLk
s:last to	B=2dm3
s:last was	<I8H<n
s:last with	HJaF[<
s:last without	aNHMFB
s:last work	BM2L<r
s:last year	>I]L8U
s:last your	:GaI>J
s:lastschrift {x}	AbKLL?
s:lastschriftmandat .	a@HHGS
s:late of	gEIOK=
s:later #	NF<h>>
s:later the	fLFJB@
s:later {x}	;ICLLi
s:latest .	7GFK:m
s:laufzeit monate	=XX[C5
s:lawn ⏎	AG=H@g
s:le #	?GW_'[
s:le .	ZU9@OT
s:le :	[@QFQE
s:le a	DC3C8t
s:le au	0HaINT
s:le avant	XFZQ6G
s:le ci	VE]@ML
s:le d'ici	bC?C;Q
s:le de	HGS>#b
s:le del	DI=[;a
s:le des	EKCGaF
s:le du	/8HHSb
s:le el	DaVD5S
s:le est	HKV7C]
s:le la	?RIc0Z
s:le le	QV2K^@
s:le pour	XFOG_<
s:le que	MBDCi?
s:le sera	:SGCOd
s:le vous	SM^G=F
s:le {x}	&Wk=D>
s:le à	JK9FcE
s:le ⏎	R2EY9]
s:lease :	9HSLIX
s:lease is	=KaLKC
s:lease on	FKeEQ>
s:lease the	;LSLHV
s:lease up	>LXMIN
s:lease {x}	TE7^<U
s:lease ⏎	IN;JLg
s:leav account	kX?IJ(
s:leav bank	dJBFa3
s:leav on	2CWEAd
s:leave account	NU@CIN
s:leave bank	9iDLN:
s:leave in	gH>=8F
s:leave on	XDTK8N
s:left #	AKhJC4
s:left on	IMCMHd
s:left the	aL_L<7
s:left your	Q[aMF6
s:left ⏎	6BfB*M
s:leistung netto	DJbFCC
s:les .	_>L;OK
s:les de	T;1TKT
s:les du	aB=I:N
s:les le	ZDAF<a
s:les pour	IHA@XX
s:lesson #	9LENIj
s:lesson back	JOKN?f
s:lesson on	LLaY9L
s:lesson {x}	5H=L<q
s:lesson ¤	Ea;D<N
s:let have	UG-7bE
s:let know	,HQX_6
s:letter reach	:F?aZE
s:letter {x}	[J?MKM
s:letzte :	ITQA:W
s:letzter :	D?WX8K
s:levy #	hIIKG:
s:licence #	@LdL;B
s:licence from	ON:NNg
s:licence the	8HEKAd
s:licence your	XN^MK=
s:liebe ⏎	;DPA2d
s:liegt .	7<NA<e
s:lieu #	=dFIJD
s:liever ?	7:RfI3
s:lift out	LOEOKa
s:lift ⏎	^G>@3R
s:lighthouse on	FO;NIk
s:limite paiement	oCFIL6
s:limpieza serenazgo	N_HGE;
s:line #	7DTK@[
s:line ⏎	IMEMIc
s:linea #	@DVIDR
s:linge #	IKFOJb
s:list ⏎	:F6J[k
s:llega el	MNbJI?
s:lo .	7NUa<O
s:lo a	aI<aR4
s:lo el	gD:B>B
s:lo entro	a?UBY:
s:lo hasta	7HH_?Q
s:lo por	;aUHGR
s:loan #	X=/HZM
s:loan on	;HYMBS
s:loan paid	@MJNMb
s:lodg the	cD9JJC
s:loft ⏎	LM?LNa
s:look for	K>@H1d
s:look it	LF:JL]
s:look the	BMDM9g
s:look to	RMFJaA
s:look your	;EBK4k
s:loonstrook #	FK>LKj
s:loopt m	AHS9=U
s:loopt op	E2fGBG
s:loopt tot	GA:DHi
s:los #	?I@I=o
s:los .	e=?B:I
s:los del	4A5EfP
s:los ¤	aEJBDI
s:lot ⏎	VFAK7d
s:lr kxd	@L[M<R
s:lugo validità	NMcML>
s:luis ⏎	INEOIc
s:lun #	FK;L@b
s:läuft bis	FJCGHd
s:läuft zum	LOqFL2
s:läuft {x}	GJVUX;
s:límite pago	S??EHT
s:línea ⏎	AD?EU]
s:líquido ¤	>BJMMe
s:m #	=KAM?n
s:m et	=HFNLg
s:m on	TGcI:@
s:m ⏎	V6OLZG
s:maak bedrag	iHGKI8
s:maanden .	GA8B=j
s:madame ⏎	9?YEL[
s:made to	]MFM?H
s:mail check	cJ@H?G
s:maintenance the	ZOaLM>
s:make #	?MJLHd
s:maken bedrag	.FIJIq
s:malgré rappel	FKHNFa
s:mar .	cNKNG@
s:march to	9HF]RM
s:matricola #	EJ;KCj
s:may .	_MJLT9
s:may have	cMHLZ;
s:me #	MF?LZP
s:me by	PJ8UY:
s:me it	MNBHc5
s:me {x}	>HDK=o
s:medical ⏎	MOHO8l
s:meet on	?KJNNZ
s:member {x}	ENaJZ=
s:member ⏎	;LXKIZ
s:membership #	pLGLMS
s:membership been	>KQHLW
s:membership on	UF4G?f
s:membership to	OObMO?
s:mensa periodo	aGENNC
s:merci nous	[L@YP<
s:mese el	?;VI>]
s:mese ⏎	:E6d5U
s:mesi ⏎	HE?GQa
s:met .	>9QV=a
s:met jaar	FLIf@9
s:met ⏎	BH3G;q
s:meter #	VKEM@Y
s:mevrouw ⏎	?G?E8o
s:mi #	XM@M>X
s:mijnheer vanmechelen	FMJMKa
s:mill ⏎	9@3HZ[
s:minimum #	V@dE?D
s:minimum due	VB@FDS
s:minimum ¤	I6JID]
s:minut the	IOMOAc
s:mit frist	;J[TD:
s:mit ⏎	@H7J8q
s:mme ⏎	6D?KiC
s:mo #	DJAL;i
s:mo do	EKGMEa
s:mois décembre	FIBMBi
s:mois le	BLQ3C]
s:mois à	KKbVI:
s:mois ⏎	?=)a;d
s:mon #	FOFNEf
s:monat wir	:UEG[V
s:monate bis	H[QZC8
s:money by	jNDJ<=
s:money on	EKEMCb
s:money the	gMXI=1
s:money {x}	2KBN@o
s:monsieur votre	IGhKH9
s:montant #	UH5EFW
s:montant ¤	Db?HGB
s:monteur op	@HAJTT
s:month #	M=MFDZ
s:month .	^;SD=E
s:month be	_<>LJO
s:month first	,g@LIY
s:month last	d=@MMT
s:month on	NbJLFG
s:month the	,B[CUT
s:month you	@NaUEE
s:month your	7>W_DW
s:month {x}	aA^II:
s:month ⏎	Z?)A2l
s:monthly #	_K<H<F
s:monthly fee	>HDLMf
s:monthly of	TV]KC>
s:monthly ¤	U[6BGF
s:more on	iJLON9
s:more ⏎	>JHa<c
s:mot out	KMfOL9
s:motor ⏎	=LSOHc
s:moved on	;H:MHl
s:movimiento la	HL@ILe
s:mr .	>;aD3Y
s:mr mrs	<@FIGc
s:mr your	<IeMX>
s:mr ⏎	=FKDPa
s:mrs .	GfFD/H
s:mrs ⏎	6CTI@Y
s:ms .	ADFLAc
s:ms your	=AMG][
s:ms ⏎	IGIM4h
s:mump #	FMANEh
s:muss bis	EK=Z9[
s:muss zum	PN?[BP
s:must back	aMQJL3
s:must in	zL<>7.
s:must left	9MjA4H
s:must lodg	BM[J^4
s:must out	=LVGBT
s:must paid	_K>KAI
s:must receiv	^J=BWA
s:must the	+BIYaY
s:must to	ULE?YN
s:must us	PG-M^L
s:must with	FG3ZD^
s:must you	3LVE:m
s:mutuelle troi	HKFMJa
s:muy el	C>QZ9N
s:my by	lLH@U0
s:my on	DMGNGb
s:más el	Z=5XEL
s:müssen bis	@Ij<8:
s:n #	4JFGCq
s:n .	FL=L:p
s:n :	6LiF?<
s:n osei	YF>JLJ
s:n ⏎	c?OF5L
s:nach ferien	=H8F7p
s:nachzahlung ¤	i5=HEQ
s:nacimiento ⏎	9FFNHn
s:named :	NN@NNb
s:nata {x}	JI<N7l
s:nato {x}	JK=M<j
s:nd #	b>JMIE
s:nd due	M<MMDX
s:nd ¤	5hJLIY
s:ne pas	R9*DBl
s:need #	uECC;-
s:need be	6JdB[H
s:need by	qK@F8:
s:need know	FLa^<@
s:need pay	?J=HDg
s:net #	"5aKGw
s:net days	eKHMH<
s:net ¤	2]JNMe
s:net ⏎	jARJ<8
s:netto #	29_ECY
s:netto ⏎	Q;GICW
s:new #	Y[9G>T
s:new .	SEDE>a
s:new :	8f3GTO
s:new apply	MJ@MKe
s:new by	T@aE7J
s:new from	aB<GTT
s:new in	5@]E>^
s:new is	U_5G7Q
s:new ny	fDNOL;
s:new on	PKDF3a
s:new should	9IGM;l
s:new will	,16L>~
s:new ¤	h]LHG4
s:new ⏎	BHAJ:r
s:next #	cO<HAK
s:next .	:UAD[L
s:next date	a<[G=?
s:next due	7Do;FA
s:next is	934GTd
s:next of	4SYJRQ
s:next on	PF;M8d
s:next payment	mR5ID7
s:next read	6<>F4u
s:next test	HE?Lk2
s:next to	XKAM<Z
s:next up	;F:KbM
s:next will	>d>MGH
s:next {x}	bG<^6G
s:next ¤	Y3B^:H
s:nicht .	VXJ<OJ
s:nicht verlängert	KNm4E?
s:nicht zum	SNB]J@
s:nicht ⏎	[C1DQL
s:niet .	m4=:a<
s:niet ?	?BOTa7
s:niet op	]:9V?Q
s:night ¤	@JFMGf
s:no #	?EaD?[
s:no .	a4,=U[
s:no :	f:,N7N
s:no a	DIcJ[9
s:no after	8Jaa;D
s:no al	hJ=@U:
s:no be	@LVMHO
s:no cs	GMJMHa
s:no date	kEIMK7
s:no el	BB]9TO
s:no fee	;K@E<j
s:no feeling	8J>jV7
s:no for	D@;H@h
s:no from	CLAJBl
s:no hasta	8MGQGa
s:no in	;L6aNR
s:no la	]E4^W?
s:no need	AOI?]_
s:no on	JGIA1h
s:no que	@]?ETP
s:no will	;CCGFi
s:no ⏎	E=EAKc
s:noch .	pJ=@<3
s:noch zum	@H]@2T
s:noch {x}	DK>LAk
s:noch ¤	TC<DEU
s:nog #	mJBC<8
s:nog tot	>FZ;QM
s:nog ¤	cFBIBB
s:non pagata	aINDEA
s:non più	ABaE9S
s:non ⏎	l8A:9A
s:normal date	>GDNMg
s:normally #	GOGNKa
s:nos des	HLJMIa
s:nos du	KHHNLc
s:nos el	X:FCA_
s:not .	NFVIa?
s:not :	RKaDG>
s:not after	.IYHFT
s:not bill	EI@MCf
s:not by	BEf7BR
s:not for	_LeG?3
s:not it	CNILHa
s:not on	KH.HDl
s:not paid	COBOMa
s:not than	MEP9]J
s:not the	bH;Z6D
s:not to	CK-]5m
s:not us	WM>HQR
s:not you	:KPm=:
s:not ⏎	7;AJEr
s:nota credito	EIKNMa
s:note #	ALFNJh
s:note the	_J:YF@
s:noth pay	4FDM>r
s:notice #	AJ>GGk
s:notice .	DM>OIl
s:notice :	DI2T?l
s:notice the	8HO[:Y
s:notice you	FLY8RT
s:notice {x}	GN?NLc
s:notice ⏎	Q_7I3U
s:nous au	HM?N^A
s:nous avant	IK;^[9
s:nous bien	YE@F;X
s:nous le	J?HVXB
s:nous parvenir	aJKHHB
s:nous plus	5L2hJF
s:nous pour	^FIL;R
s:nous remercion	[KEDZ9
s:nous un	WND^@?
s:novembre #	7@BMIp
s:now #	m;VC]+
s:now .	ALGK=g
s:now until	fMYG:7
s:now ¤	PQDI?V
s:nr #	'=ZFNa
s:number #	WEKH=T
s:number the	OHYJ]9
s:number {x}	RL[M;L
s:number ⏎	WFLJ;S
s:nummer #	BKBNJd
s:nur bis	=JYZ7N
s:nur {x}	KNBOLc
s:nur ¤	BI7H;j
s:nº #	<BDLHj
s:nächste :	PM,G,i
s:nächste fällig	30fJS6
s:nächste {x}	F<cBXA
s:né {x}	>KTMEW
s:o #	WK6H>Z
s:o .	EHWC>U
s:o a	PMBc<<
s:o box	HL=JIe
s:o transferencia	[G@FGS
s:obra el	EJ[J:Q
s:of #	[QLE;R
s:of %	RJNJ9S
s:of .	VSF=HQ
s:of account	Pg=JI5
s:of and	K?5G[U
s:of are	aL0H<X
s:of as	LMBNNa
s:of bank	V:XMFI
s:of by	SL@Ga@
s:of company	>NHKNb
s:of date	5A^F;L
s:of days	aCZMH@
s:of expir	7C]LDH
s:of is	aERK=A
s:of lease	EL;NMh
s:of minut	:I?MEm
s:of month	SaN?;I
s:of must	GM^<NS
s:of new	;I:JbH
s:of old	JNdN<F
s:of on	N[aG+A
s:of premium	GZeIK7
s:of season	<NDTB_
s:of to	JEXK>U
s:of until	DKRL>U
s:of was	:CGNIl
s:of will	MB*LWf
s:of {x}	W=aE6I
s:of ¤	Q1:LK]
s:of ⏎	b7a=<9
s:off #	@IRL4^
s:off card	IR1C<^
s:off paid	=KJLLc
s:off the	WG>a:K
s:off you	ZJ:H8c
s:off {x}	-B.EXa
s:off ⏎	<MTARS
s:offen #	aEAFCL
s:offen ⏎	G2OE3a
s:offic clos	CNFNJb
s:office #	8LU_@H
s:office at	?OJNHf
s:office clos	DMAMCd
s:office friday	cLH?2]
s:office on	SL^L<H
s:office the	aJ:G:V
s:office your	aGAIS>
s:office {x}	6IBKS]
s:oficina el	]J:F]<
s:og ⏎	CL?KOZ
s:ohne bis	VL9OAY
s:old #	HN6OMk
s:old .	KKgFCB
s:old :	?D3KCs
s:om te	<E=h>:
s:om weten	HJHACc
s:omschrijv voldaan	>LMOMd
s:on !	Q^2A]@
s:on #	4TWUQV
s:on .	K?SNQQ
s:on :	74EF:m
s:on ;	c</?UJ
s:on about	AZAL>a
s:on account	S8eH>?
s:on after	%RDE9w
s:on and	PQUI-U
s:on at	=FTGN[
s:on back	_A@K>K
s:on before	[;BYDJ
s:on by	WI;JLV
s:on card	.2a_6a
s:on date	cGIOHB
s:on day	bD9H9I
s:on days	6M8MBn
s:on first	j79JX6
s:on for	aAZ]4@
s:on half	@XbJ@D
s:on if	8MD^=[
s:on is	@[LL>X
s:on it	:IOKZL
s:on just	TP=GEP
s:on last	0STIFa
s:on new	9hLJ;D
s:on or	BKGJKd
s:on register	7MaMWL
s:on roof	BL_M]9
s:on so	dHaG1:
s:on statement	YIFN_:
s:on the	?XMRaM
s:on to	P=cIZ6
s:on two	7JJMDf
s:on unles	ZLVX<;
s:on until	.E?8.o
s:on van	NL9LZP
s:on way	8[CK:c
s:on with	3GaLBH
s:on year's	[I3Ei;
s:on you	PM:H_V
s:on your	YGaA:>
s:on {x}	<MELJc
s:on ¤	d[[KG+
s:on ⏎	DVZ9MG
s:one .	5HGJ=s
s:one :	_I?G>S
s:one and	E>GMdH
s:one by	qMJML.
s:one on	>7]CAS
s:one out	8]@MIW
s:one the	D?RIYR
s:one your	;KaM>R
s:one {x}	WCVJ=T
s:one ⏎	IILF>a
s:only #	-JPE>r
s:only the	aNdJB4
s:only up	=KmNI6
s:only {x}	DM<MCj
s:ons .	DUNJ>[
s:ons in	LM@ITW
s:ons op	FJaV9I
s:ons vóór	AM7YW;
s:onze op	7CSICa
s:onze van	AJHMHi
s:op #	=<aL;Q
s:op .	f6%3]H
s:op de	VT?L?Q
s:op reken	Y3K@[G
s:op voor	8YaHBJ
s:op {x}	R@;IaL
s:op ⏎	U:U0RG
s:open #	SF6DTV
s:open :	:E?I[O
s:open the	=N2MVa
s:open {x}	TJFJi6
s:open ¤	<B=NIk
s:opzeggen tot	GK7k2M
s:opération crédit	EFIKHe
s:or #	CH9FaI
s:or .	IH>GQd
s:or a	jLIGB:
s:or after	OP=HFT
s:or by	WB^>](
s:or it	iMIAV?
s:or on	[IGC>V
s:or the	_I?9ES
s:or {x}	KBJ78f
s:or ⏎	a9:EUH
s:order #	^T;M>I
s:order :	4aDM@N
s:order the	=GFNZa
s:order your	AJbOCC
s:order {x}	C=EM9p
s:ordinaria el	aGDJg3
s:ore del	=BhABE
s:ore ⏎	<EID2j
s:original date	BLENBc
s:other #	Q:AK?a
s:our #	Q<?MNX
s:our .	FB[G3U
s:our :	-IDKEu
s:our account	mKNLK3
s:our at	AM<MFg
s:our by	QGZZM:
s:our for	6K;L[U
s:our from	<JCL?m
s:our no	JN>><b
s:our of	FK9JDm
s:our on	NFKI8[
s:our to	BLaLBA
s:our will	8I@K@m
s:our ⏎	BK7KaN
s:out #	,<HJkM
s:out .	K[DH:^
s:out balance	DKJNLb
s:out date	ALoNE2
s:out in	?CNOOe
s:out service	MO>OLd
s:out the	9W6BjP
s:out use	:F4HCk
s:out your	Rd,CBO
s:out {x}	_B5BNM
s:out ⏎	;A2JEv
s:outstand #	^J=M;L
s:over #	5DcI[@
s:over ⏎	<IEL>j
s:overzicht bakker	>LMOMd
s:owe #	m@@GC<
s:owe service	?MXMFN
s:owe ¤	<BGLHj
s:owing #	Z9HG]+
s:p #	WG<LCU
s:p .	B2[_OD
s:p a	=DcDBE
s:pagabile al	jJ:BA7
s:pagamento ⏎	YA4J8R
s:pagar #	U^:IH6
s:pagar del	[ACJ8W
s:pagar el	];5EUI
s:pagar ¤	aY9B@7
s:pagar ⏎	aAMOOD
s:pagare #	[Z>5;F
s:pagare il	]CEI@T
s:pagare ⏎	X98IAW
s:pagata #	=GEDCj
s:pagata ⏎	YC@F=Z
s:pagato {x}	1K?EDm
s:page of	RD"H=f
s:page ⏎	@I=MZZ
s:pago del	a?HMMH
s:pago hasta	n@BHD6
s:pago ¤	UVINJ?
s:paid #	G8GF5d
s:paid .	U<VC:Q
s:paid :	>IVIIT
s:paid balance	gDNONC
s:paid by	XK:I9U
s:paid card	9:FI@n
s:paid full	?HhJBC
s:paid later	dNHIH>
s:paid on	fL2LNL
s:paid or	bNIJLE
s:paid owe	BNNONa
s:paid paid	CENOOb
s:paid thank	ANKOKa
s:paid the	YG-FYI
s:paid to	;HlIG<
s:paid you	[G3HSP
s:paid your	0B=MDu
s:paid {x}	NBWD9U
s:paid ¤	cIJNBC
s:paid ⏎	O9FIRS
s:par .	V>BK.j
s:par au	4I[S;b
s:par avant	d=DSA=
s:par le	K]R>7P
s:par ou	SG:g@=
s:para .	8IZA>a
s:para :	7L?^cN
s:para ascensor	cJMJK=
s:para el	XJYY4C
s:para la	aE,_<K
s:para tejado	aILLL@
s:para {x}	?C7DU[
s:parcela r	aHNOPE
s:parent .	aDCLZ?
s:parent le	HJ]Ja;
s:park #	GE]H6T
s:park a	IOEN?b
s:park ⏎	:JEN:l
s:parqu total	N_HGE;
s:part #	aEDMGI
s:part date	bHMOH@
s:part labour	=LYGDN
s:part the	YD6K[D
s:part {x}	dFaLJ6
s:part ¤	g?@KJ?
s:part ⏎	]:DE<J
s:partir {x}	>XV=FP
s:parvenir le	VF;QHR
s:pas .	L@E95i
s:pas :	YZ9LHI
s:pas le	Z>-Z;X
s:pas ⏎	ACWA9a
s:pass to	?MXNBZ
s:pass ⏎	:KOF;Z
s:passport on	FMKL?[
s:past .	<LEO=k
s:path due	6HBKn1
s:pay #	YBBH:V
s:pay .	=^aLTL
s:pay :	8A5J[c
s:pay amount	cGCLE@
s:pay before	MNCK?X
s:pay by	eFPHCE
s:pay first	KaLOM=
s:pay follow	pDKNL3
s:pay in	=AILSc
s:pay later	lKLFI:
s:pay on	=DBKGg
s:pay premium	[MeOJ5
s:pay the	QFCH4W
s:pay to	bA?MMD
s:pay until	7MVKKf
s:pay your	6a@H;e
s:pay {x}	6E;Hae
s:pay ¤	WJ>GXK
s:pay ⏎	;1WL?c
s:payable #	]8<JVJ
s:payable plus	uMJFH,
s:payable two	bJLMJ7
s:payable you	[F@L>M
s:payable {x}	:AaN?e
s:payer #	J?DJF_
s:payer le	^5;DWL
s:payer plus	_HIG=V
s:payer ¤	QM7CES
s:payer ⏎	5CLOKl
s:payment #	Ug<F4:
s:payment .	hA<=HF
s:payment :	<-8J>n
s:payment account	p:LME5
s:payment be	<a<C?a
s:payment by	rB@KG.
s:payment date	a3DKBK
s:payment due	>aCMDY
s:payment for	X8?KKT
s:payment on	-daLJJ
s:payment reach	BIF41g
s:payment to	Q?DKBW
s:payment you	FABI@a
s:payment your	Dl^LI+
s:payment {x}	R63GN[
s:payment ¤	MQ?FVQ
s:payment ⏎	k67E8?
s:penalty #	aHJLFH
s:penalty notice	IKHJIe
s:penalty ¤	jJFLK8
s:pendiente #	GG?MKa
s:pendiente el	]GGK>O
s:pendiente ¤	iAEIC=
s:pension #	"<GJL~
s:pension ⏎	BH9J]M
s:per #	>ZXFX?
s:per .	fBa?><
s:per disdetta	GI@cI?
s:per mesi	CBYQ?Q
s:per {x}	>cGKX:
s:per ¤	h<S[B1
s:per ⏎	YQMJ+N
s:period #	;I_NKX
s:period :	AL6LLm
s:period on	_IF_K5
s:period to	S@a^>A
s:period {x}	KG^E6M
s:period ⏎	@I_IYA
s:periode {x}	[L.KH^
s:periode ⏎	U0:HDV
s:periodo #	V[aKL;
s:periodo al	GKCNMd
s:periodo facturación	EN?NLe
s:permanencia el	C;aLIZ
s:permit the	ENbMBD
s:permit to	NOiOM5
s:personal .	^M9LEW
s:pet ⏎	Z8<F?c
s:pièc main	@DnF:2
s:più il	TC=V_?
s:place the	VLbKY9
s:place to	RKCCb?
s:plan #	WRWQ0D
s:plan .	CIk=?>
s:plan :	j3?ESD
s:plan by	@?5?[c
s:plan on	Y2I<=Y
s:plan to	R>>[>c
s:plazo :	4Cf>2L
s:plazo el	mIAG@3
s:plazo pago	eHEL_5
s:plazo ⏎	MC@JFa
s:please :	dJONO@
s:please and	=M[GB]
s:please as	pDKNL3
s:please before	KK[XO3
s:please by	eE?M:W
s:please in	OM?Li1
s:please it	LCB=c2
s:please or	aJGF9X
s:please that	XJ8FOR
s:please the	0ZH@vJ
s:please this	ZDL]0R
s:please us	uH3HH9
s:please within	6KfOMa
s:please your	LD_Bf2
s:please ¤	cCHJBE
s:plot b	@L7LGo
s:plus .	;RED<h
s:plus le	Q?FRMQ
s:plus ⏎	IJ:XE_
s:pm {x}	7J8ZaJ
s:pm ⏎	6E:KSa
s:point #	@J:E@m
s:poli #	@:RFIZ
s:policy #	:CGGHd
s:policy .	4H[GKV
s:policy :	CIeRB?
s:policy date	@L[JDN
s:policy on	KAPU@S
s:policy renew	JFARBe
s:policy {x}	_JtKK(
s:policy ⏎	BJ4KIq
s:polizza #	KI;YG^
s:polizza il	BEUK?V
s:por ante	P<5Za?
s:por año	BLRaU<
s:por años	JCcICC
s:por banco	X_9?<>
s:por con	CZ6]@M
s:por de	U7I=2j
s:por del	AI7J>s
s:por el	:ZN=8V
s:por mese	HEaFBH
s:por ¤	8D;i?I
s:portal we	bDKMKD
s:pos zeitraum	DJbFCC
s:post amount	JMLOIa
s:post you	?KZK8W
s:pour #	PIKE4a
s:pour :	XDQH@J
s:pour an	9WQP=S
s:pour ans	?JhBX0
s:pour le	MG^RK;
s:pour mois	<TU_;B
s:pour votre	?DQUUO
s:pour {x}	QW<D^?
s:precio hasta	;DG<6f
s:premie #	9CW_FL
s:premio #	JD?GHa
s:premium #	TZYD@;
s:premium {x}	8F[N;a
s:premium ¤	]TELK?
s:premium ⏎	]<>JDO
s:prend le	<EfHBA
s:president title	DMFNJb
s:prestation montant	DJMONa
s:presupuesto #	6I<KEm
s:previou #	@LOONa
s:previou ¤	5BMMKl
s:price #	bRQU?>
s:price one	DM?NBf
s:price to	PG7G>_
s:price until	>HaKDE
s:price ¤	WaHNCB
s:prima #	C7BKIb
s:prima ¤	IF<bF@
s:prima ⏎	KK?KCe
s:prime #	XQ]VH9
s:primer de	AF;K;m
s:primo del	JMDNKc
s:print :	=MGN9o
s:prise :	>HeL@A
s:prochain :	WE4ScF
s:prochaine :	a@CC=P
s:prochaine vers	HIKMFc
s:promoción del	LM?NMd
s:property #	=MCNMj
s:property ⏎	nLIM?7
s:prossima :	c8BL<W
s:prossima cialde	KLFMBc
s:prot #	GIDOLe
s:prämie #	E>FMFb
s:prélèvement #	cQFKL/
s:prélèvement ttc	BaNMNC
s:prélèvement {x}	];>^W8
s:próximo :	FTA8/c
s:puede en	Y>DDLS
s:pump ⏎	EG7Ma[
s:put on	hB5FN>
s:put right	Za>H9L
s:période du	HV3MLh
s:période {x}	JL;NLk
s:période ⏎	DJMOKb
s:póliza #	B>IIJc
s:quarterly ⏎	cHBLFF
s:que a	PT5P8[
s:que ante	7KAX^E
s:que avez	BF=G>h
s:que el	WGWQ1K
s:que en	KS5UaH
s:quota #	H@aBA[
s:r #	kE=D3D
s:r .	aI>KBH
s:r adeyemi	4mGII5
s:r ⏎	WJ6F5a
s:ra ⏎	DG@MFg
s:rabi :	<C,GhB
s:ran on	DM;NKg
s:rata #	l=CIG7
s:rata .	Ki?LH5
s:rata euro	I<JLIa
s:rata il	UCFJ?X
s:rata importo	_9CH>E
s:rata scadenza	pDHNO0
s:rate %	Q@UIEM
s:rate from	9E@NMl
s:rate the	_KZNL;
s:rate your	0XiLG:
s:rate ¤	qE?LI4
s:rate ⏎	>AMJ>e
s:raten je	fFKNH>
s:re #	2LBMIs
s:reach .	fG;F@D
s:reach end	FNaMNE
s:reach no	TMA:RS
s:reach on	4ISHBe
s:reach secretary	?G@UaB
s:read #	bJHNFD
s:read :	?K?NaR
s:read {x}	SK:L^H
s:read ⏎	AE=G@h
s:receipt #	CMDNCl
s:receipt .	ENDNLc
s:receipt :	GMGNEf
s:receiv by	DNMMIa
s:receiv payment	@MOPPa
s:receiv thank	bJQGAD
s:receiv you	aLLMMA
s:recepción por	OG@a;V
s:recevrez ¤	8GIHHi
s:rechnung #	<<8GEp
s:rechnung .	ZI2]AH
s:rechnung fällig	v34KD/
s:rechnung vom	9HGNIi
s:rechnung {x}	M::J>a
s:rechnung ⏎	BJCMJg
s:rechnungsdatum ⏎	Oa;F<N
s:rechnungszeitraum {x}	R>=G>X
s:recibo #	U8HJK]
s:ref #	:G?JAn
s:ref debit	DIIOKe
s:reference #	jH8J?<
s:refund #	DCBG;f
s:refund ¤	;IIMIf
s:register :	BLaL9J
s:register ⏎	MN9NLi
s:registration on	aL[JE;
s:registration {x}	^HgKA/
s:registrato {x}	CJfMC=
s:reiseversicherung am	DDS<UQ
s:relevé compte	DFBKBe
s:relevé compteur	DE=AaS
s:relevé zélie	HMENLa
s:remain #	UHbL>/
s:remain until	;NTLCW
s:remain ¤	KaCNM8
s:remind that	UMdJE8
s:reminder {x}	8KKOIi
s:rendu le	>KHMLd
s:renew a	EODaEH
s:renew it	<JZFJO
s:renew on	G?VAKW
s:renew your	B?^>IH
s:renew {x}	IF<gQ7
s:renew ⏎	aSGRD=
s:renewal :	<@_XEB
s:renewal policy	MO=LOd
s:renewal ¤	aHGaB3
s:renewal ⏎	h8_AB6
s:rent #	j2/F:F
s:rent due	dKKOE<
s:rent for	fL@M?B
s:rent plot	FOCNLc
s:rent the	aE:I:M
s:rent to	QH@NGY
s:rent we	BNKOLa
s:rent ⏎	:NINLi
s:requir pay	aLJONA
s:resident the	CK<LIi
s:rest #	X?LFDM
s:rest {x}	/H3J;x
s:resta fino	?J4^9Y
s:reste jusqu'au	>JAa>V
s:result be	@IBNAl
s:return #	eHIM=@
s:return by	9IGM_L
s:return slip	SJWYN,
s:return the	YK8IMR
s:return you	7HCM:l
s:return ⏎	FM_L?C
s:risulta .	cE7G@M
s:rm ⏎	SJ:LDc
s:road ⏎	:^QLb9
s:rogamo abone	hJMKG:
s:roll for	@K>KMf
s:room ⏎	LG<LZN
s:rosa ⏎	LK?NFe
s:rs #	gI%DT?
s:rs .	^HDL?H
s:rs is	eNIMJ:
s:rs ⏎	]A4G1Q
s:runs on	[AmAJ1
s:runs to	SH7KHg
s:runs {x}	d?+SHa
s:règlement le	cHEG^6
s:régler le	_B:BNK
s:régler troi	aEFNGC
s:résiliation le	=K>fG>
s:röteln :	FMANEh
s:s #	fV?@[2
s:s .	SADF<c
s:s date	CMDH>m
s:s {x}	AKoMG1
s:s ⏎	]R.8KP
s:sa #	;ICKDf
s:sa ⏎	LK<MIf
s:safety ⏎	IKVL@Y
s:said .	fGQKE8
s:saldo #	[1/B?S
s:saldo .	@FJNKe
s:saldo il	bDFIY:
s:saldo {x}	2=uIE0
s:saldo ¤	O93HIY
s:sale :	?L>MCi
s:sale the	CJ?NGd
s:sale {x}	=C4M=q
s:salt ⏎	>JALd<
s:samen #	g9;DFG
s:sans de	YHQV[3
s:sarà il	T;9C<a
s:sat #	>JFK7q
s:saving ⏎	?L:JEk
s:say by	2F36fa
s:sc ⏎	=LQMJV
s:scade {x}	4U9HfG
s:scadenza #	cGZNN:
s:scadenza :	Aa]FH@
s:scadenza ⏎	U'.BJX
s:scaduta importo	6KKOMl
s:scala ⏎	LM:H:m
s:scan on	3GELSa
s:schedul date	M>@FXV
s:schedule payment	eBMLJ=
s:schedule period	LM4OOn
s:school by	aNII:Y
s:schrijven bedrag	_PMNN1
s:schuldenaar kristof	FMJMKa
s:se .	YCC=MR
s:se al	ZNB@GP
s:se ante	?<:B;j
s:se cada	A:RR=^
s:se de	:kAME:
s:se el	8RQ>=Y
s:se en	OK2PUU
s:se hasta	9IW9YW
s:se la	7aP^99
s:se le	5O^9:S
s:se por	U9HYMJ
s:se renovado	bJ@9]6
s:se sola	?Y7BEX
s:season #	AZb_=5
s:season on	6NBNBo
s:second #	pIELD1
s:second due	IHIL>^
s:second on	gCDIB=
s:second ¤	X@HN^5
s:second ⏎	dHWJ:<
s:seconda #	J@IMKa
s:see by	_IBJ9L
s:see in	aNBL<K
s:see on	XH9L4U
s:see one	JMGNMa
s:seguro vencimiento	CKCNMa
s:sehr frau	;YRB8S
s:sehr herr	?GXATP
s:seit .	SKMB8]
s:seit ⏎	=Ea@<P
s:send #	gIII5Q
s:send a	9M=[e8
s:send back	3KaCBR
s:send by	]G8FJH
s:send the	QM<Fe?
s:send to	[D=I6^
s:send your	VLSKa3
s:send ¤	QFHK=U
s:sent your	?KCM=h
s:sepa erteilen	EHLKKa
s:sera .	a?LDJJ
s:sera de	>XeEF;
s:sera le	;jEE4M
s:sera pour	BR8E@i
s:sera sur	4V=BWX
s:sera à	?BALEi
s:serenazgo s	N_HGE;
s:serial #	=BTKDX
s:seront le	4>XF=^
s:server #	BIKMNb
s:service .	>J=LbM
s:service :	/>T?.f
s:service for	gIAMH=
s:service on	7IpL=2
s:service s	6H^JBK
s:service {x}	6F^K:U
s:service ⏎	,BbE,Q
s:session #	QKfF<6
s:session {x}	GNCN@g
s:set on	M;CK=c
s:settle by	aK=DSD
s:sex ⏎	KNAOJa
s:señora :	XEDJFa
s:shall credit	>FFNHe
s:shall on	3FUBDY
s:shall the	a>[H@B
s:share #	bJGNI@
s:share the	F[?K?]
s:should by	RF7H2]
s:should here	WL@AGY
s:should in	ZHGH,U
s:should it	1LFLDn
s:should with	KL=HQX
s:show #	;L<L_O
s:show the	aZLJ=E
s:show your	5F[M@W
s:shut #	aMFMAE
s:shut the	QN>N>^
s:shut {x}	HN@OCh
s:si di	SGFQ9Z
s:si el	0G>B5q
s:si entro	/I69Cl
s:si il	.Pa.>R
s:si le	<J8JYV
s:si ne	[K;TR7
s:si {x}	]KCKc7
s:sich #	DK?bHE
s:sich .	BJ;ULX
s:sich bis	;M=<gN
s:sich ein	INFaMI
s:sie #	CE6=0l
s:sie .	=E4C9q
s:sie am	HCK?Oa
s:sie aus	AGLMMa
s:sie betrag	aIIGCS
s:sie bis	EA2UU[
s:sie bitte	TJ98g6
s:sie das	RDJ<Ab
s:sie den	c=?][+
s:sie die	VT=[U=
s:sie drei	TF_@EJ
s:sie ihn	cASFJ?
s:sie im	BHbR2=
s:sie kündigen	LNd>JB
s:sie nicht	6a.gIM
s:sie uns	CK?j8N
s:sie zu	h7ILH=
s:sie zum	NE@U]D
s:sie ¤	mS<@F6
s:sie ⏎	aKBNJH
s:sign before	@N=JSZ
s:sign by	7H4TMf
s:sign the	8a?I7e
s:sign {x}	TH<H@]
s:sign ⏎	aG8L_B
s:signor ⏎	.HCETq
s:signora ⏎	[F?IAV
s:sin #	FMFNMb
s:sin .	58MZ8a
s:since .	WIdHW1
s:since ⏎	>KQIBY
s:sind zahlen	aNOPP@
s:sind ⏎	VXKA:S
s:sint ⏎	<B?LIk
s:skip #	DNCONc
s:slip ¤	lMHM9A
s:small check	@LLON_
s:so #	a>;H6U
s:so :	GGDH<h
s:so have	_NX>IB
s:so is	RLAM;^
s:so it	_KYEO3
s:so sie	RJPY9P
s:so the	>V_Y8H
s:so will	4abMEA
s:so you	VIPDZ?
s:socio ⏎	3<9AEw
s:solde le	q:EGH0
s:solde ¤	U/VAGK
s:somm payer	EKKNKa
s:somme le	aF>E>P
s:son le	3BUA1d
s:sono dal	LMCNHd
s:sort by	fNIKD;
s:sous jour	NLELDa
s:spend #	;JAMAl
s:spring :	gMNOM;
s:spring {x}	jLCML<
s:spätesten {x}	=H@MSa
s:sr almansa	aILLL@
s:st #	e>BNKL
s:st due	pKOON/
s:st hospital	@DBLeA
s:st notic	FLJK@d
s:st paid	?BHMEh
s:st scout	LNFMCf
s:st ¤	DlJMJ%
s:staat .	^=8A9X
s:staat op	@[]FNC
s:stand on	SMdMK=
s:stand ¤	]?BMLG
s:stand ⏎	>L:N?p
s:start #	HMJM<a
s:start and	CNdNFA
s:start on	W<=JbB
s:start the	VBaNT?
s:start {x}	,[H@9^
s:start ⏎	;@TB?Y
s:stata .	aBXE;B
s:statement .	JMFMLa
s:statement :	EH8MFq
s:statement account	MJ<LFZ
s:statement be	BFANHg
s:statement due	ZFAJ9K
s:statement for	=KCMId
s:statement the	>O@N_Q
s:statement this	GM?NL_
s:statement to	LM@NEf
s:statement {x}	BF3JDm
s:stato il	FIINEd
s:statu #	a<3GFI
s:statu ⏎	GN>NBe
s:stay until	7K8D<p
s:stellplatz geschlossen	KNgJF9
s:steuernummer #	BMFNMe
s:still .	dNBJFC
s:still after	aK:LFF
s:still on	dJEMJ@
s:still the	Na>]V3
s:stop midnight	=MNKMW
s:stop on	FKaEED
s:stop tell	AMBh1[
s:stop the	9XXHDN
s:street #	EJ>KGe
s:street {x}	IOAN>g
s:street ⏎	fI@I3D
s:student is	ILNF9Y
s:studio ⏎	aMHHFJ
s:su #	2XYLKT
s:su .	:7:]UR
s:su :	JU@G>[
s:su ante	B>4FjA
s:su de	9Ul?7Q
s:su del	?_EGAP
s:su el	bJ:<LP
s:su es	NXjCB7
s:su está	FNaH:[
s:su se	A>UJCV
s:su ⏎	Z^<O1?
s:sua è	;FKD:b
s:subscription on	6cX[F3
s:such .	;I9J@m
s:suffit nous	CI8bU>
s:suit ⏎	EAFNIb
s:suite notre	JMINJa
s:sul conto	<TGHE^
s:sum #	S?=JFX
s:summe ¤	u@ILL,
s:summer :	aNOOCN
s:summer {x}	mLKOK5
s:summer ⏎	hNKMC=
s:summon appear	COCN=i
s:suo :	5<CMHm
s:suo ¤	9<WEAa
s:supply fit	gKOON:
s:sur #	dBGMK@
s:sur compte	UL9<VP
s:sur ⏎	GM8>Hk
s:számla :	n>-C/6
s:séanc #	aGANMD
s:séjour le	FGTBa@
s:séjour {x}	NNAOOa
s:série #	GNHOLc
s:t #	VCRL<U
s:t {x}	=<NY6Z
s:t ⏎	><IIbM
s:take #	>l8EH@
s:take from	a,GLJ]
s:take on	T:<H:c
s:take to	dJNAM=
s:taken of	a_@MD>
s:taken the	WB:LAT
s:taken your	Sh<ES;
s:tard {x}	^G;>9e
s:tard ⏎	CGCMAi
s:tardar {x}	KI;X5a
s:targa #	;@^E7T
s:tarif #	>TP=DU
s:tax #	OA?I?]
s:tax first	fLOPO:
s:tax for	?L2LAp
s:tax if	lNKMI3
s:tax payment	lFOOL6
s:tax to	6JZLGL
s:tax ¤	LC>MLY
s:tax ⏎	aELI;O
s:tb #	?^WIJD
s:te #	G2@K9f
s:te :	AQ,cQI
s:te betaald	8JIKFi
s:te el	/Qb=3R
s:te la	DJ=HLa
s:te op	rT@B46
s:te que	gEXD==
s:te tegen	W@@HBS
s:te ten	[H@?<R
s:te voor	LB9I8f
s:te vóór	HE^F>T
s:te ¤	aB66=L
s:te ⏎	aBVE<A
s:teilen uns	?NSFa?
s:tejado .	aILLL@
s:tel #	JK?MGf
s:tell before	JNEGbA
s:tell by	3G3a^,
s:tell office	9KFU=e
s:tempo a	[H9D<X
s:tempo al	WB7>UN
s:ten days	3N6DGp
s:ten op	H:NYWG
s:tenancy on	IM8NJi
s:tenancy the	8L]MIH
s:tenancy {x}	JNCMJc
s:term #	x5MCF1
s:term :	3ICF<i
s:term due	tE<L87
s:term fees	GA?IC]
s:term for	VK_J?@
s:term from	@N]LLH
s:term month	=IZFIL
s:term on	6HlK;C
s:term rs	aODNLD
s:term this	FLANNc
s:term to	HLUI>O
s:term {x}	1END8m
s:term ¤	vIMNM*
s:term ⏎	_H[I9C
s:termijn betalen	gDMNM;
s:termijnen ¤	CkEKF4
s:termina {x}	C^3=;[
s:termine elterncafé	EKGLbB
s:termine pagamento	dC:H@J
s:terug ⏎	8IABVg
s:teruggaaf m	1GMNNo
s:test on	DD4JaT
s:test {x}	DMdNEA
s:test ⏎	BE=IVa
s:than .	NJ@HFd
s:thank !	DHFMAf
s:thank choos	jECON;
s:thank your	=KFN^U
s:thank ¤	qMNOO/
s:thank ⏎	LGGD8^
s:that #	lCFF;B
s:that by	[I0>a<
s:that can	:MLD-h
s:that due	OM<L@a
s:that have	WK6Y[A
s:that hold	SJVH7S
s:that is	TGea=0
s:that passport	MOqME/
s:that the	5GXHd?
s:that to	AHKX0b
s:that will	BNMNLb
s:that {x}	bI9I<R
s:the !	DJ7FWU
s:the #	[7W>DM
s:the .	Z+GPGR
s:the :	V:L@IR
s:the ;	TLN]5D
s:the ?	[K?G?X
s:the about	6K8K^T
s:the above	YJTR4O
s:the account	kF6DS7
s:the after	bZZ>N/
s:the amount	X:<C@a
s:the and	I;S8aG
s:the are	GDB:>g
s:the as	PL_H=L
s:the asking	.MFG?p
s:the at	nE??%I
s:the back	BCl=:E
s:the before	gP1HR?
s:the begin	aK_L?>
s:the being	O@aI<M
s:the below	GE5ZGa
s:the book	gK7L?@
s:the box	UVMJ:O
s:the branch	ENCN=j
s:the by	S>HKd;
s:the call	bKECa;
s:the came	@LGNJg
s:the card	.WnD7A
s:the centre	7IJB5j
s:the certificate	GMcNGA
s:the clos	nFNHW0
s:the club	PL]M=M
s:the come	ZC^I=B
s:the company	]L6LFS
s:the contract	UIP:7W
s:the cost	tMDMB+
s:the course	>J:LaU
s:the date	JH9?Kg
s:the dated	LI7IFa
s:the days	gK2I?H
s:the debit	8XCGGW
s:the deposit	JIGNBa
s:the desk	XK6T[E
s:the due	AC7J3n
s:the ended	BL=MKb
s:the ending	TfWC>;
s:the family	JLbNJB
s:the fee	]W6A:I
s:the finish	7LmNI8
s:the flat	9L8NDl
s:the for	QA9L[V
s:the form	7I=Ye3
s:the fund	bL@J8L
s:the gate	;LDMEf
s:the gets	aH<HZ<
s:the give	aJ9I;L
s:the go	CFXJ6a
s:the goes	VAKJ:T
s:the half	lKJN>7
s:the has	SB;/"p
s:the held	DONODb
s:the holiday	PH=LFa
s:the home	JM<X:g
s:the house	UJ@KLW
s:the if	?I>OR]
s:the in	H>OUQQ
s:the insurance	IJmNL4
s:the isn't	oMDGA5
s:the itself	WDLI>T
s:the know	>M?:eV
s:the last	=KEK@e
s:the latest	VK6JQS
s:the lease	;aPL@I
s:the leav	V==KFa
s:the lesson	RIaH5L
s:the letter	gHLMJ<
s:the licence	BMSM?T
s:the line	DKIMAc
s:the list	9HECdL
s:the man	aIDK4S
s:the meet	_HCK2L
s:the money	bG@K?F
s:the month	=IZKCT
s:the must	=ECO+q
s:the no	8IFIa[
s:the not	ZL;G2T
s:the number	:I_GRF
s:the of	^MQM;J
s:the off	ILGLEa
s:the office	aFIRc+
s:the officer	ANRFi3
s:the op	VKCM=S
s:the open	:J@I:p
s:the or	kKLb.-
s:the orchard	:KGKAk
s:the out	WJ8JRR
s:the park	FNAFAc
s:the part	=G4B9l
s:the payment	FYaK4I
s:the period	WD>DD^
s:the person	@KRME_
s:the plan	=HgG<?
s:the please	WJJL:a
s:the pool	CLSK@W
s:the portal	REUUU?
s:the premium	EdHNM?
s:the price	XXaF77
s:the r	^IAM:P
s:the rate	>daMGD
s:the rent	_I5MGI
s:the report	1K[J]G
s:the road	H?=J]J
s:the runs	/FGF@d
s:the service	ZLTK[<
s:the shall	ADGJCd
s:the should	/KFFTc
s:the shown	ACNOLc
s:the shut	ZFWI=F
s:the side	8OAMBk
s:the slip	ZCXBa:
s:the so	LBN>VS
s:the st	mF@MK7
s:the start	UIBM)a
s:the stay	GN?LFd
s:the stop	:E]DAP
s:the sum	XB=C?X
s:the tax	gH7MI?
s:the term	FCOQ6X
s:the th	Ua3H7N
s:the that	GB.?Sh
s:the the	a::G6L
s:the three	aL;L>X
s:the to	X9TL@L
s:the two	bJaLG6
s:the under	NHWa?;
s:the until	7=R:XT
s:the was	(IVJN]
s:the we	d[>G@A
s:the which	aLCL=H
s:the will	<E1@9}
s:the with	T@U9a<
s:the year	S;YVS?
s:the you	P>MC1a
s:the {x}	OKCJ=a
s:the ¤	cg4F96
s:the ⏎	[4F8[J
s:their to	IJ<JTa
s:then #	Z:HMJU
s:then on	b<EOII
s:then until	aIKNMP
s:then ⏎	CHHGAg
s:there be	?JCM=m
s:there no	NHHI;a
s:there noth	>G=ODl
s:therefore on	aNWKL>
s:these :	r??NK3
s:this .	lM'8VE
s:this :	QCJ?8]
s:this agreement	KN?NKe
s:this by	J?OTMO
s:this cover	XF+CFr
s:this ends	KLcHM?
s:this expir	?IVLJR
s:this from	[aHOE>
s:this is	9BaDHU
s:this on	I@DGO^
s:this shall	:HWF@T
s:this since	DNAMLg
s:this the	^CVH6E
s:this to	DIFDIc
s:this what	1hFNLD
s:this will	:[YNKO
s:this with	OJVI=T
s:this you	ZKBDa?
s:this your	HS?MEY
s:this ¤	T=BLEX
s:this ⏎	UL:LFe
s:three .	Z?N?1T
s:three :	J4=IFa
s:three and	LG[G@M
s:three ⏎	jFKOC<
s:through .	ZKVJ>F
s:through door	P=?G@d
s:through {x}	eW9MC9
s:ticket #	<IOG8f
s:ticket :	]E9L9O
s:ticket to	@LJCb>
s:tien el	?KZ^?2
s:tiene el	^F8Z8X
s:time #	GL7JAk
s:time to	]MASS>
s:time ⏎	SGRF1c
s:tip de	MLDMIa
s:to #	^[V=M=
s:to %	DI5NBo
s:to :	HJIX?Y
s:to a	F>8-nI
s:to about	KNGMHb
s:to account	/P<KAq
s:to again	7I8GeV
s:to am	@L?NBm
s:to are	aN>b5>
s:to as	?MGKbI
s:to back	aK;KZA
s:to bank	D6MGQ_
s:to before	NF1QF]
s:to by	GT&KZS
s:to card	DS<^2^
s:to check	7HWOMd
s:to clear	iMJME8
s:to clos	;NGM_M
s:to close	>IRGAU
s:to court	=L?Mk?
s:to effect	DMcLD@
s:to end	0F]F>O
s:to for	8[SDaC
s:to form	VLBK8Q
s:to free	@MULGS
s:to given	bJ>H]0
s:to hand	KIBFbF
s:to here	eOEND=
s:to in	aM=^EH
s:to it	c3"a4Z
s:to lodg	VH>JWE
s:to no	GbC];A
s:to of	AM]L_=
s:to office	NNEHa=
s:to on	GEDEBe
s:to or	DMYF]@
s:to our	4K]ASK
s:to out	6C^K<Q
s:to paid	eB=D:G
s:to pm	>N]IXC
s:to public	BN>NDg
s:to r	7MKOIj
s:to saving	=aDNKI
s:to settl	zJ9J7(
s:to so	7LbMWE
s:to tell	?NLc:_
s:to that	LI@a1Z
s:to the	>=M[Ja
s:to this	iJ;I5G
s:to to	^^SM^2
s:to until	%Ba:j>
s:to up	/<aD^F
s:to visa	UT:LDP
s:to we	9K6Ob]
s:to who	@MENWV
s:to with	aINTI6
s:to without	aMDKZ=
s:to you	"E9@Q~
s:to your	c-ZC7M
s:to {x}	/ET?:f
s:to ¤	YM<C2U
s:to ⏎	5Q-ZdO
s:toll :	Da4GaA
s:toll ⏎	VA?NJZ
s:too ⏎	<^BEGQ
s:took on	IK=NCi
s:top up	hB?MF=
s:tot .	;TZHFM
s:tot met	O8[WGE
s:tot uur	KLYKa;
s:tot ⏎	a>=M<V
s:totaal #	[D4CFR
s:total #	Xb1?SC
s:total .	[UFK>H
s:total :	E8?M=j
s:total monday	f9JNIA
s:total pagar	aQ:LI6
s:total pay	{ANON)
s:total ¤	WT">MR
s:total ⏎	T]?E?<
s:totale #	Q]3=:M
s:totale ¤	RW&C]I
s:totale ⏎	SY=GBM
s:tour #	PLBL?d
s:tout ⏎	JLFN;i
s:tran post	JMLOIa
s:transferencia el	^KGK_>
s:tratta lugo	NMcML>
s:travel ⏎	7GMD[P
s:tre .	SB<H;a
s:tre prima	HGi=>:
s:tres de	]S=IT>
s:tres igual	WaBNL7
s:tres ⏎	AK^F:N
s:trial on	a@LFDO
s:trip #	IC<C_T
s:trip :	ALdMH@
s:trip the	]FAH:[
s:troi #	aXFLE?
s:troi .	R4>GYT
s:troi :	[;8JFO
s:ttc #	HIZHb7
s:ttc ¤	WO2EBQ
s:tu .	:J2[ZX
s:tu de	ZGaGI.
s:tu el	:e<K_;
s:tu termina	ZKRNL;
s:turn on	AL8MIm
s:tussen en	>F9FTe
s:twee :	qEFJ>2
s:twee termijnen	KdEI?C
s:twelve month	;IaLKJ
s:two #	KF6NFd
s:two .	R7pI=7
s:two :	m?>KB9
s:two and	:GJHW[
s:two before	L_Z=@8
s:two for	4KAIaN
s:two from	EJ>Md@
s:two of	R_=LHI
s:two ¤	W?_HLC
s:type .	7K?K<q
s:u #	o6VFZ0
s:u .	QF:E8f
s:u :	?G:L7p
s:u ?	?J;2Wn
s:u bedrag	^JLJY:
s:u dan	VU=GBP
s:u de	QVIY2M
s:u een	CG7a^A
s:u het	QU:E?[
s:u in	hJHJ><
s:u niet	7BCUTX
s:u nog	YC-V-e
s:u ons	]EV?7O
s:u op	Z58WEQ
s:u tot	Ha<HTK
s:u vóór	AC5fDY
s:u ¤	8HGCCk
s:u ⏎	V=NIa@
s:uhr ⏎	<HQEYS
s:uiterlijk bedrag	cCJNL@
s:uiterlijk ⏎	UI@IaE
s:um bis	rDDBH4
s:um jahr	GL?cKC
s:um monate	BZ3i@<
s:un .	*8UQQS
s:un a	[LJ[_2
s:un ante	RKeO8<
s:un avant	]EQGU@
s:un de	<D(baI
s:un à	OJZYB@
s:una .	RGWZ3E
s:und .	?J?K@h
s:und bis	]@QT/P
s:und ⏎	S=+8-s
s:under plan	HAAd>Q
s:under s	XG>J@W
s:une de	IKcKF?
s:unit #	S5:IEY
s:unit on	>K=M@l
s:unit ⏎	DZXK>M
s:unles #	gM@LI>
s:unles hear	2I<gT<
s:unles is	ZI5cA6
s:unles receive	OH@PZK
s:unles tell	BMDf8H
s:uns .	AM5KCq
s:uns bis	AMVa9Q
s:uns bitte	FNX[6J
s:uns zum	>H=VKa
s:unsere vom	IL<JJh
s:until .	6XFCIa
s:until :	=McLHA
s:until and	GN=^[D
s:up #	HXR=+U
s:up .	G[=J;X
s:up due	6D8Kn4
s:up the	cEaE.E
s:up {x}	<=3E+z
s:up ¤	20=L]i
s:up ⏎	_;dH1<
s:ursina geb	LLBMMa
s:us #	_7ED^D
s:us by	RHU[I7
s:us close	BKTe8D
s:us later	YM:VQ?
s:us look	?NGLcB
s:us or	NN_HB7
s:us that	BG:KCk
s:us the	_VWZ8;
s:us this	fLYI9<
s:us you	IM:EdH
s:us your	^H?ALY
s:us {x}	-G];*o
s:us ⏎	XG=H?V
s:usd #	CIKMNa
s:use by	4GlF9A
s:used to	@OLI@a
s:uw #	V=G;3]
s:uw .	8;ZAQX
s:uw :	aKaLT8
s:uw is	=5Y=O^
s:uw op	N8ERUP
s:uw uiterlijk	;KXI-_
s:uw van	9@ED_V
s:uw verloopt	LKcEV9
s:uw verzeker	=?T9BY
s:uw voor	>LP_AN
s:uw vóór	8L3B[W
s:uw wordt	RA:T?b
s:uw ⏎	UI;K=a
s:v #	=L8J<n
s:v ⏎	EJ:L=n
s:va entro	[BNI_7
s:va {x}	>c<KCI
s:valable {x}	VHaGa6
s:vale al	AFa<5Q
s:valeur débit	EFIKHe
s:valid :	?HZG?K
s:valid {x}	GHcI;D
s:valida al	^L[H?7
s:validity {x}	LNmNI3
s:valido al	:H_B=H
s:valido {x}	MNiMJ8
s:value #	3CfJaC
s:valuta dare	GFIKHc
s:van jaar	?@aA:V
s:van reken	XaWGG9
s:van the	aHEKZ@
s:van ¤	o5;B@7
s:van ⏎	ICD:Va
s:vat #	[R;MHV
s:vehicle #	=JJK7f
s:vehicle for	=KZKLL
s:vence {x}	WJHNa<
s:vence ⏎	=H@EDh
s:vencimiento #	SF3MIW
s:vencimiento {x}	?SZF;H
s:vencimiento ⏎	i+1=PI
s:verlengd opzeggen	LN=aBG
s:verlängert um	AK<eHC
s:versare il	L@CG=^
s:versement #	Z7BHKI
s:versement le	QaBKF@
s:versement ¤	J:JJMZ
s:vertrag bis	HMZ?DK
s:vervaldatum ⏎	Q?5GbB
s:verwachten op	aBIM_6
s:via #	0;C>Z[
s:via ⏎	=JEVFf
s:vigencia desde	aE8DHY
s:vigor el	9FeF;J
s:viré votre	C6LMKk
s:visa #	0d7JE[
s:visa a	HJELJa
s:visa this	MMcON<
s:visa ⏎	PJ?NDd
s:visit #	DHSL@[
s:voldoen #	cFC?BG
s:volgende :	c5CHZ=
s:vom bis	QAT@0X
s:vom ist	[O<KGX
s:vom und	HMBLJe
s:vom ⏎	]05>MN
s:von #	VOgIA6
s:von .	FH6HVb
s:von bis	MGOE0a
s:von eur	S3EJGf
s:von euro	Oa?ADO
s:von konto	V]DGF4
s:von monaten	DJk?H8
s:von wochen	<KOYAM
s:von ¤	R24O>g
s:von ⏎	AIHC;d
s:voor #	-AIa:a
s:voor .	6AC[Q[
s:voor eerst	<e@GAG
s:voor jaar	FWZD5P
s:voor ⏎	d87K5X
s:vos seront	;IVHIU
s:vote the	<LBL[V
s:votre #	aD]EX<
s:votre .	X=7QSQ
s:votre :	OcN6e7
s:votre a	9=CBBi
s:votre au	DF3VV[
s:votre avant	RF:Jc;
s:votre de	HEa:IT
s:votre du	=a;GCT
s:votre en	KIaK<X
s:votre est	O2F19g
s:votre habitation	BMoGE.
s:votre le	SE?A<b
s:votre prendra	XI=GH_
s:votre se	>HcSD7
s:votre sera	QP]><F
s:votre ⏎	?OED>d
s:voucher amount	wEKNL(
s:vous #	+W8=9r
s:vous de	Y6-THT
s:vous jusqu'au	fC0Ge"
s:vous la	nAEV8O
s:vous le	RF=UMT
s:vous versé	CCHMIe
s:vous à	R@8?cM
s:válido el	DMCEDc
s:vóór op	ZEYI8G
s:w f	KF_J=H
s:want #	fK?F<A
s:want money	QLEL>X
s:want renew	QMeUA;
s:want stop	@M]Y:Z
s:was #	3^PJC]
s:was .	TCB<WO
s:was and	DNcMID
s:was at	GOLOJa
s:was before	MO>NMa
s:was by	;@8GNn
s:was for	7KgJGH
s:was from	>HUNLY
s:was in	5K@Haf
s:was on	OA[J:S
s:was out	HO@OMb
s:was to	S@.H<i
s:was {x}	QE@N<c
s:water #	O?KMJa
s:water be	GK?OMc
s:we #	^8UD6I
s:we .	JXXB^@
s:we after	aGVJCE
s:we ask	aL^J:2
s:we at	RICM>]
s:we by	MS@IET
s:we charge	mSFGI3
s:we clos	:L_LCL
s:we collect	KbCKHA
s:we de	;cFGAI
s:we for	a@KE)O
s:we from	8B,fNO
s:we have	IHGkD@
s:we hold	a^5FV>
s:we in	TH9CUU
s:we it	[=6JG[
s:we off	OCGF9a
s:we on	RX5YFN
s:we op	)T^@Z?
s:we pay	0ILL]k
s:we receive	]NGLZ;
s:we send	9KFNHl
s:we take	QN=^@M
s:we the	]6;WDL
s:we this	gHUKE<
s:we to	N<4J@j
s:we uw	DHMD@a
s:we written	DMHMKe
s:we you	,:eA>e
s:we your	S6.JYc
s:we'd grateful	fMLLE:
s:we'd to	<K9[Ga
s:we'll again	SDGJ:W
s:we'll it	E9T<aP
s:we'll on	_=TId5
s:we'll the	SN4T,[
s:we'll this	4aIMGO
s:we'll to	WFS>5]
s:we'll you	3I7LJt
s:we'll your	Ua6B2N
s:we'll ¤	>k<HHE
s:we're on	RNCJ:[
s:we're our	:LTLHZ
s:we're the	aK:IEU
s:we're to	^G?M]>
s:we've you	;L[H<a
s:we've your	D?'CCr
s:week #	d6CMIM
s:week .	Y?_BZ/
s:week hour	;KOOOf
s:week it	GOaEHF
s:week on	aaODh%
s:week the	HEbN?L
s:week you	OE3J8i
s:week {x}	:IcL+S
s:week ⏎	REBK=Y
s:welcome ⏎	LN=OKe
s:wenn bis	KHMa<K
s:wenn nicht	?GnC<4
s:went on	>@7KFm
s:were for	aN<MFX
s:were on	GE=KCc
s:were until	_N?NGN
s:what left	d[?NH4
s:when spend	JNAONa
s:which #	8EdMGC
s:which be	aW9M>G
s:which due	;LJMDc
s:which had	DNJOLb
s:which have	@NONLa
s:which on	ZZ8JUJ
s:which to	aK=MBO
s:wie am	7MNCfE
s:wieder .	:DY]:J
s:wij dit	HZEG>W
s:wij het	<O=a<_
s:wij u	g;5CMI
s:wij uw	WARY6I
s:wij ¤	ACMGIc
s:will a	=H@NEm
s:will added	SX;LEU
s:will at	4EWFRY
s:will automatically	,eWAKH
s:will back	9KJNDh
s:will be	Q6SC<W
s:will between	IJBNEd
s:will by	4ZAL@c
s:will charg	#uEQ=7
s:will clos	;FRMBa
s:will collect	<[@L?P
s:will credit	>BAOMh
s:will debit	hG1I?I
s:will for	U?bH9@
s:will from	Zd9E>;
s:will hand	6I>NHn
s:will held	;KHN^J
s:will in	B<QB8a
s:will it	S=.AHg
s:will longer	:IcJCE
s:will made	7IKONj
s:will mail	@K9C]P
s:will off	a;HI>M
s:will on	a7>@^L
s:will open	]JaLC;
s:will out	BKJJ9a
s:will paid	B@:MIi
s:will place	MOMOEa
s:will post	@L=MCg
s:will put	h?@LE=
s:will ready	@G=N]O
s:will releas	AI?NCh
s:will renew	GEDEHg
s:will sent	UCFM@X
s:will shut	<K8MEp
s:will taken	^b4KA:
s:will the	QOV@3Q
s:will this	?^FK=V
s:will to	B9mEX4
s:will with	>IaMGO
s:will you	5>cE0a
s:will your	B]A>/_
s:will ¤	Cb9XGL
s:wilt dit	UKMLa?
s:wind on	>K[KCL
s:winter ashore	HLHOJb
s:winter is	[LUN?F
s:winter payment	1LGMEo
s:winter {x}	DM4KDp
s:wir :	S88C9]
s:wir ab	8eAH@C
s:wir am	5[9[7T
s:wir bis	JC6=-k
s:wir dann	EHLKKa
s:wir geld	aC9>HW
s:wir ihn	JdBGG;
s:wir ihnen	Q>=EaQ
s:wir ihre	bD4IZS
s:wir sie	n>8D1>
s:wir um	PF?=_E
s:wird .	HK?MIc
s:wird am	<b4BJR
s:wird beitrag	aKHMLC
s:wird bis	>FCIFf
s:wird dem	j@XB48
s:wird {x}	@Z8M9a
s:wit uw	LI?JJd
s:with #	Y:cJN@
s:with .	^E9EXD
s:with :	]L8NDT
s:with before	bK4CRJ
s:with card	XBIA8Y
s:with check	fEaMI6
s:with employer	MO@OLc
s:with from	2AYDBV
s:with is	S:WIVH
s:with of	eNFOI<
s:with on	[CZXV6
s:with payment	RdGOL;
s:with wage	2>BK9q
s:with will	?IiI^1
s:with {x}	kMWNF2
s:with ¤	;D@LJj
s:with ⏎	GM>J_I
s:within days	V@IEYF
s:within hour	?OIKYZ
s:within week	CNGN9d
s:within work	8NHM=i
s:without up	KKP>c6
s:wo #	FLHN2p
s:wochen .	DLFL;h
s:word due	,J@Kt3
s:wordt op	;f9F;G
s:wordt voor	FHjYJ2
s:work #	R>>H;[
s:work .	^A4JVN
s:work :	@LfM=B
s:work the	;LDI>e
s:work to	NMJJ@Y
s:work your	CK;OHi
s:world day	CK;LYV
s:worth #	=D]NJO
s:would been	:MLNKg
s:write us	?LAbNA
s:wrong us	ANGKe>
s:würden zu	EHLKKa
s:x #	d_YFN3
s:x ⏎	c9TEX4
s:xxx ⏎	LKFOHc
s:y #	]F]>9A
s:y .	3Y-aON
s:y :	2YLCRZ
s:y de	[?Z:1N
s:y el	PWkE>.
s:y {x}	2BVKVW
s:year .	=GjFX.
s:year and	E]^HH5
s:year it	>JbYF:
s:year n	YF>JLJ
s:year on	RC]H3H
s:year the	1]ZV6I
s:year to	7HRXQT
s:year up	?LSLJQ
s:year we	9I]HIP
s:year you	?B^bA7
s:year your	8FaV7N
s:year {x}	e<0>;Y
s:yearly advance	CKNNNa
s:yearly of	UV:NLQ
s:york #	fDNOL;
s:you #	%;_B+u
s:you .	Q6^3TF
s:you :	aAQEQ=
s:you ;	0ITL;f
s:you a	5@FVPa
s:you after	9FNF?d
s:you ask	9OFJcJ
s:you at	9KaK:^
s:you be	6=iCU>
s:you before	@E,OOa
s:you book	@NXN@S
s:you by	PW1NEZ
s:you cancel	5JKJSX
s:you come	8KEG^]
s:you do	?Y0DfP
s:you for	N;M?PV
s:you get	NL3J6j
s:you have	=@[4"h
s:you in	cAmB/6
s:you is	INgLY2
s:you it	z>P5J"
s:you later	=KSZKV
s:you leave	CNLa7U
s:you make	_N8C]>
s:you me	eH5E4S
s:you more	JNNcG9
s:you no	;KaJ=a
s:you not	+FTY@f
s:you noth	/?LJBp
s:you on	^;==HV
s:you our	aMANEE
s:you out	8@Q[aC
s:you paid	VF=M>U
s:you pay	gR6>3C
s:you requir	[JaEA;
s:you see	0BFNEp
s:you send	8K]C,i
s:you stay	>NgJBD
s:you still	>KMJ7a
s:you tell	DM4Sa:
s:you the	n7LGU7
s:you through	cL<HBD
s:you to	SPgVA5
s:you two	8JZK=X
s:you until	X[DaP8
s:you up	aF=A?S
s:you us	KPF_>R
s:you use	@GgK7J
s:you we	AKgHZ=
s:you will	;Y]LDC
s:you with	0EY>FZ
s:you you	3JPJcH
s:you your	aBK7OM
s:you {x}	4BOKSZ
s:you ¤	=36D0t
s:you ⏎	X>Cb@C
s:you'd to	^HY[;C
s:you'll it	8LWLFd
s:you'll paid	0DDNLr
s:you'll the	0LPKAm
s:you'll ¤	<DEMMg
s:you're .	WH:AEZ
s:you're for	aLDKIH
s:you're the	WM?Le9
s:you're to	%@K;]a
s:your !	8I<LfG
s:your #	W/eB0G
s:your .	U3a<GM
s:your :	aW@AKH
s:your ?	>J==gO
s:your account	JdLHND
s:your again	g7<KBM
s:your agreement	h>^MN2
s:your aid	EM>NZ]
s:your and	KaH;TN
s:your are	[FkI16
s:your as	J[ZF=G
s:your at	aCX@e1
s:your back	]G-WND
s:your balance	?K^ONG
s:your before	B@NSIV
s:your begin	HJ9MYT
s:your bill	a?6J9W
s:your box	;DXX8P
s:your by	D6%HMr
s:your can	EK@K>g
s:your car	?GULB[
s:your card	W?J?XM
s:your certificate	FG5D^c
s:your charge	C?@MHh
s:your check	S:QK[@
s:your come	>EaKEI
s:your cover	R;NEOS
s:your credit	CIiMC7
s:your dated	,IJNKt
s:your day	/DCGJi
s:your debit	Ab=MHJ
s:your detail	4J6DeS
s:your direct	6hDNGA
s:your ends	Q=y@:)
s:your finish	BEgMH<
s:your for	A2MMZT
s:your free	GLdK??
s:your from	OV6GaP
s:your goes	9>VCFS
s:your has	;9MP@h
s:your in	H2RCVT
s:your instalment	Cg?LE=
s:your is	K/V=MW
s:your laps	aKMDUE
s:your last	CN^K>J
s:your lease	>DUBbD
s:your licence	OKQU=R
s:your loan	JJVL>S
s:your matur	FJgMH;
s:your membership	@D^HGK
s:your meter	?GIJQ[
s:your month	P7O>aG
s:your mrs	CEDLGc
s:your must	[H+[WL
s:your no	>GaERQ
s:your of	;<d:2f
s:your order	W?5KbH
s:your park	DNoKD2
s:your pass	4G]ETL
s:your passport	HKGL<a
s:your pay	C@:MKf
s:your payment	GU<A5c
s:your pension	<H6MCq
s:your phone	CHBARa
s:your plan	Vf>UQA
s:your policy	CL=Jac
s:your portal	bDKMKD
s:your premium	;;[MNS
s:your price	<LPMHV
s:your rate	8CYLKQ
s:your renew	IaQ_87
s:your rent	];DJDP
s:your return	1H@IfN
s:your says	8<^J@L
s:your service	=L6NLq
s:your so	_KAH=Q
s:your start	@J0KEr
s:your statement	XB;L@]
s:your stop	CKcIIC
s:your subscription	R]Q>7N
s:your term	=LhNK<
s:your test	GMAJ<j
s:your the	^XBB9O
s:your ticket	IJ]C;U
s:your to	;7ga6K
s:your trial	BZeMK7
s:your until	YGX_'=
s:your up	ZJ@a3W
s:your vaccination	GN=Fe@
s:your visa	aI_K<9
s:your visit	GMCNaG
s:your wage	C=?LEg
s:your was	EFAHOb
s:your will	]Ea5+B
s:your with	-afGBI
s:your within	6I>N=n
s:your year	_BcG>9
s:your {x}	6H:HPe
s:your ¤	VT7F4T
s:your ⏎	S3DBVR
s:zahlbar {x}	V<?I:_
s:zahlen #	]3CJ=P
s:zahlen bis	dLXH=7
s:zahlen so	AGLMMa
s:zahlen ¤	fKLJL<
s:zeitraum {x}	_H8JDM
s:zeitraum ⏎	;F^F>N
s:ziehen wie	@^KLME
s:zijn op	=FB]9Z
s:zo #	HLDN>j
s:zone ⏎	CFTH6T
s:zu #	d<@B=M
s:zu %	8J6CGn
s:zu .	?FT8+f
s:zu :	cKJMJ<
s:zu bis	Z?WHY9
s:zum .	6W[?3Y
s:zur {x}	fEFKF=
s:zusätzliche #	BIKMNb
s:zweite .	GMFJaB
s:zwischen und	JL=LFj
s:{x} #	YLB>FV
s:{x} .	=PG-Ie
s:{x} :	7AP?XV
s:{x} ;	;j<<]4
s:{x} a	b=MEU=
s:{x} ab	EF7E7o
s:{x} ablauf	<EMIFW
s:{x} account	EK@MEg
s:{x} after	3]WNIa
s:{x} again	@MEOKh
s:{x} al	AE_EZ?
s:{x} am	FW.FPY
s:{x} and	]KIH9L
s:{x} annual	4FCK:q
s:{x} are	OIT:9X
s:{x} at	^M@N>N
s:{x} au	_EjE44
s:{x} aufnahme	LMBOLc
s:{x} b	AIfMC@
s:{x} balance	eGAM>E
s:{x} be	a=/K/R
s:{x} behandlung	IMDNKa
s:{x} bill	DK=LFj
s:{x} bis	<L6IhC
s:{x} by	2KCG;o
s:{x} c	?KgMH;
s:{x} caduca	FKiMH9
s:{x} can	hN>LH<
s:{x} canone	@BIMLh
s:{x} charge	BIHOIe
s:{x} class	JMHNEc
s:{x} clos	IL>N>k
s:{x} coche	CKCNMa
s:{x} collect	M;6IdL
s:{x} consumi	LNEOLa
s:{x} cover	?KGJJ_
s:{x} cuota	i=BNN;
s:{x} da	SZ9KDZ
s:{x} dal	HH8J;q
s:{x} das	:YUD@Q
s:{x} date	d<NV/C
s:{x} day	1G3IIr
s:{x} de	IS_V0J
s:{x} del	@KRLFZ
s:{x} deliver	GMCK?b
s:{x} den	<XOJ=]
s:{x} deposit	PF>LJZ
s:{x} der	4PXH:W
s:{x} dernier	7JaTQ=
s:{x} die	8=FMOa
s:{x} du	IJDOLe
s:{x} due	c6^D>9
s:{x} e	LB9F8h
s:{x} einddatum	BAiH@;
s:{x} einde	FJbJFB
s:{x} el	Ca14"i
s:{x} en	G<K6Gb
s:{x} end	8IiIJ=
s:{x} ende	3?AF9d
s:{x} ending	V=fNL=
s:{x} ends	9FWDSM
s:{x} expir	BH|KD%
s:{x} expiry	KLcNL<
s:{x} fecha	K?fM+D
s:{x} fin	T>N72W
s:{x} final	aCGNKC
s:{x} fine	KGaKBA
s:{x} first	_6NBNH
s:{x} for	?M>NHj
s:{x} free	FLADcD
s:{x} friday	:J:J=u
s:{x} from	.e'J;^
s:{x} fällig	V2VE/N
s:{x} fälligkeitstag	S??H@U
s:{x} garantía	@JhLC<
s:{x} geldig	KMiLI9
s:{x} gültig	ILmHF3
s:{x} h	7BPC&q
s:{x} half	ZIALa?
s:{x} have	fJ<H3H
s:{x} het	R?J@4b
s:{x} i	-H]H:g
s:{x} if	1?L;c^
s:{x} ihre	<H;Fa]
s:{x} il	);V<Sf
s:{x} in	HTJ<US
s:{x} instalment	hHNOO;
s:{x} invoice	<NLONh
s:{x} is	MIaM9N
s:{x} it	7CKZ'c
s:{x} join	MNHOFa
s:{x} kündigung	LL?aDA
s:{x} l	KLBNMb
s:{x} la	@JG2Df
s:{x} las	EGfB,M
s:{x} le	@aP=MS
s:{x} les	AKILcG
s:{x} loopt	GIeKJ;
s:{x} m	UCC;4]
s:{x} member	WE6E8f
s:{x} mit	AH:J<j
s:{x} new	Q_,K?X
s:{x} next	?LOCUP
s:{x} no	2ZN:VT
s:{x} notice	HLBDJg
s:{x} nächste	9NEDcB
s:{x} of	?J_MFJ
s:{x} on	UXAE4V
s:{x} op	^:.=VR
s:{x} open	<L>AAr
s:{x} our	=LIN@d
s:{x} out	9H]NKJ
s:{x} paid	^H1H>U
s:{x} part	8JmH?4
s:{x} pay	sFOHC.
s:{x} payment	Wa@LA@
s:{x} period	?F4MLq
s:{x} periode	NN=MNe
s:{x} please	TJQ;NO
s:{x} pm	FI<L1o
s:{x} price	@JBOCh
s:{x} print	:K=KEn
s:{x} prochain	9=_CSF
s:{x} próxima	4:TIf>
s:{x} próximo	/L2E6l
s:{x} période	JM7NLn
s:{x} rata	a;DONN
s:{x} receiv	8MGLBk
s:{x} reminder	?KLOOe
s:{x} renew	9=AYCa
s:{x} reopen	DMENDj
s:{x} rest	_?4H>R
s:{x} rinnovo	E>5XBa
s:{x} scade	/;uL17
s:{x} scadenza	ZFP<<A
s:{x} se	5^SGb8
s:{x} second	c=DI5M
s:{x} service	;IWI7X
s:{x} should	;I[I5]
s:{x} si	YFGfJ1
s:{x} sign	?M^J9Y
s:{x} so	TV?J:U
s:{x} start	:K=a8M
s:{x} summer	aM?NCZ
s:{x} t	AMCKLg
s:{x} tax	MLaMKD
s:{x} te	i>9FG@
s:{x} term	DK8KAi
s:{x} termine	P=eR4:
s:{x} that	6LaL>]
s:{x} the	bM;C7U
s:{x} then	d?ELa>
s:{x} there	<IJMFc
s:{x} through	DM?NEg
s:{x} ticket	?J:GAj
s:{x} to	57rPa/
s:{x} tuesday	+GJL3y
s:{x} u	7;2<Xe
s:{x} uhr	P:g=P:
s:{x} ultimo	HUT?9T
s:{x} und	MA4ELj
s:{x} uns	EMJOIa
s:{x} until	7FcF@F
s:{x} uur	GK^J:L
s:{x} vacacion	AJeKG>
s:{x} valable	HMCHFa
s:{x} valid	?GmGA8
s:{x} valido	GNkJG5
s:{x} vencimiento	GLaF,L
s:{x} vertragsende	HErBE1
s:{x} vigencia	HNdMI>
s:{x} votre	=EWBXL
s:{x} we	a7YL<G
s:{x} we'll	Z2-DcF
s:{x} we're	QIBM@_
s:{x} wij	LKFHBc
s:{x} will	<HZNFU
s:{x} wir	i>OE=@
s:{x} wird	9FCJVf
s:{x} with	PK9K>]
s:{x} wordt	CL;a@Q
s:{x} y	G;1?^V
s:{x} you	cBMTAE
s:{x} your	G:AEaW
s:{x} zahlbar	FaHIKJ
s:{x} {x}	Pk">Da
s:{x} à	VDj9/>
s:{x} échéance	H.TH?U
s:{x} último	MC9>:c
s:{x} ⏎	@INAUZ
s:¤ !	;I@K:k
s:¤ .	iJ<I(P
s:¤ :	^m7WA&
s:¤ an	>^FA6]
s:¤ and	^K0IVG
s:¤ are	[IUJ<H
s:¤ au	@@HJLd
s:¤ auszahlung	>@@MDf
s:¤ back	3GFJ9r
s:¤ before	fI@JI@
s:¤ beginn	]=ELa9
s:¤ bezahlt	CGFNNc
s:¤ bis	lAA2CB
s:¤ bitte	mLLEC=
s:¤ cad	BHHMMd
s:¤ card	;<^HLU
s:¤ cash	0BZKA^
s:¤ charg	:FFKMc
s:¤ clear	BKHNJb
s:¤ come	K]1IHQ
s:¤ con	fB8KBF
s:¤ da	DGKEIa
s:¤ das	:ZB9Da
s:¤ date	N]5@HP
s:¤ de	5YELK[
s:¤ del	H;_;:Y
s:¤ deposit	TLHI>S
s:¤ der	<PEJH_
s:¤ die	SJ<BD[
s:¤ due	IA6J;d
s:¤ each	_R=F8G
s:¤ el	SXP?XA
s:¤ en	GY_JG@
s:¤ entro	@Y8.&e
s:¤ er	f8HLHA
s:¤ est	9G;KMo
s:¤ excl	5ZCJMS
s:¤ exigible	iWEKF1
s:¤ fecha	_*8HB_
s:¤ for	Y8(QGX
s:¤ from	T^7??E
s:¤ fällig	VR%F6N
s:¤ fälligkeit	W/?JBR
s:¤ fälligkeiten	eFLNH?
s:¤ goes	NP8MJV
s:¤ has	]EAF6N
s:¤ hasta	=>^AJT
s:¤ if	dF>R0G
s:¤ il	K@>Q;a
s:¤ in	T?0DYS
s:¤ incl	S]=FFE
s:¤ is	_X5F6K
s:¤ iva	2Yf@DA
s:¤ la	Oa7N/J
s:¤ last	BKGKKa
s:¤ le	Ma_9<C
s:¤ leav	Y^ILL:
s:¤ lieferung	aEFNIE
s:¤ m	RW0IEY
s:¤ mes	;[IADS
s:¤ mois	=SGI?a
s:¤ must	eKH[<+
s:¤ más	2NP?Kj
s:¤ niet	]JC=HH
s:¤ no	OH?[CL
s:¤ noch	xG9@30
s:¤ nous	aU_9<3
s:¤ now	iBEOL;
s:¤ off	?B/IEr
s:¤ one	UF8MLT
s:¤ op	G?4ABb
s:¤ open	iLFIC7
s:¤ or	aLHH=M
s:¤ over	TCBI7X
s:¤ p	6aOVCP
s:¤ paga	HaAKb5
s:¤ pagato	CGKNNa
s:¤ paid	;@cJYR
s:¤ par	:R_DFK
s:¤ payable	Q;^FGP
s:¤ payer	EKJGFa
s:¤ per	KZWH>J
s:¤ periodo	RB=HIU
s:¤ plazo	]A:>BJ
s:¤ please	mMMLE5
s:¤ plus	^T2=<O
s:¤ pp	DHGMCg
s:¤ prochain	=aBU?E
s:¤ prélevé	?fMML<
s:¤ reach	AGUJEa
s:¤ receiv	L@^IJK
s:¤ reduc	aNOOOA
s:¤ reward	<JfNN<
s:¤ scadenza	KY"=EX
s:¤ se	MZ;@+T
s:¤ seront	W=IMJS
s:¤ should	LHFL?]
s:¤ si	^KE[F9
s:¤ sie	]DEO:K
s:¤ so	[MHM?P
s:¤ taken	B2DNKk
s:¤ taux	6IgHJ?
s:¤ that	5GIMGn
s:¤ the	F?GMGa
s:¤ this	ZL?I?Y
s:¤ through	bI;J@D
s:¤ to	mLLX,8
s:¤ troi	K7LMM[
s:¤ uiterlijk	pJLMM1
s:¤ until	<E4LEm
s:¤ usd	cGJMLG
s:¤ vence	DbMNM3
s:¤ vencimento	XX=IJ3
s:¤ vencimiento	W]=C8D
s:¤ voldaan	;@dMGG
s:¤ votre	d.@HCY
s:¤ vous	kHDQ=7
s:¤ vóór	;BHKEh
s:¤ want	TEHLb5
s:¤ was	RQ7FAS
s:¤ when	aEEG^8
s:¤ which	?W@E:h
s:¤ will	=]FL@W
s:¤ wir	NPD@AX
s:¤ wird	:aWIEL
s:¤ with	TY9KEN
s:¤ within	RK8LCX
s:¤ wordt	h1FMJ@
s:¤ you	7EML9k
s:¤ zahlbar	a8HHKI
s:¤ zum	g3ZD;8
s:¤ {x}	EEkRSG
s:¤ ¤	;V.DCi
s:¤ à	PZ<83R
s:¤ échéanc	aEFNGC
s:¤ échéance	SIKA?N
s:¤ ⏎	W]AE2X
s:ª :	[E=CY5
s:ª entro	bJJKBB
s:º #	@S5JFm
s:º .	a=;LBJ
s:º ⏎	O[SF_7
s:à #	NC*>S]
s:à .	F?h;AJ
s:à au	aD.ZO;
s:à avant	;2uP@@
s:à charge	d[=HF6
s:à de	I>0JBf
s:à du	8PH7W[
s:à en	a@CIUB
s:à h	HE.=ZZ
s:à jour	bGLNJA
s:à jusqu'au	SFV==T
s:à le	FROZd<
s:à pour	[75PSI
s:à terme	HJiJI7
s:à ¤	DR]O9M
s:à à	iF@H^/
s:ça le	]HWIH>
s:è .	cF=>X@
s:è fino	7Gj8*J
s:è il	S9D@.a
s:è in	]C]CQ=
s:è per	@ZSAj2
s:échéance :	@<VKJQ
s:échéance {x}	YM7DFU
s:échéance ⏎	Z9ZA@D
s:été .	^E<;g3
s:été le	=7.S?w
s:último de	c@]HH5
s:último para	NF@dCE
s:über #	>C;L]S
s:über eur	@]JNKT
s:über ¤	Q8^BFI
s:überweisen bis	ALFCAf
s:überweisen den	UGHI?X
s:übrigen :	GMFJaB
s:částka #	_GCG?E
s:द क	ZE>G?L
s:न :	ZE>G?L
s:ल न	ZE>G?L
s:⏎ #	TKNF@T
s:⏎ %	^@.D<W
s:⏎ .	=UY@4X
s:⏎ :	HAS@YU
s:⏎ ab	D:UG;W
s:⏎ abbuchung	<g?HE;
s:⏎ abono	EKcGBC
s:⏎ actual	?GHF>c
s:⏎ addebito	FeFLL:
s:⏎ after	a?TF?@
s:⏎ agreement	,HBGCo
s:⏎ al	A0%=(~
s:⏎ alle	IIBL:e
s:⏎ am	D=J>"s
s:⏎ amount	b?HMKE
s:⏎ an	9B:F;m
s:⏎ and	H1_=&]
s:⏎ annual	:FRJDc
s:⏎ annuelle	;WHHIY
s:⏎ ante	iWe0O"
s:⏎ anual	DE7JDm
s:⏎ application	<M>K9k
s:⏎ as	?EDKFh
s:⏎ at	SENH9Z
s:⏎ au	9W)?0m
s:⏎ auf	:CbFEL
s:⏎ avant	QK5Y8V
s:⏎ avez	ZIT8U>
s:⏎ away	8J:LEp
s:⏎ b	7@vI40
s:⏎ back	BL?JaQ
s:⏎ balance	O9ULIS
s:⏎ bank	c_CMF2
s:⏎ be	ILD?8e
s:⏎ before	T@eT@:
s:⏎ begin	?IBK<n
s:⏎ beginn	KMJMGa
s:⏎ bei	UC1BNW
s:⏎ beitrag	<YILK^
s:⏎ betaald	@IHNMg
s:⏎ betaaldatum	r8IGJ0
s:⏎ betal	F8bKDM
s:⏎ betrag	IW@GCR
s:⏎ between	LNHODa
s:⏎ bill	=^=KDQ
s:⏎ bis	JUZY8F
s:⏎ bitte	]N><RB
s:⏎ bitten	hKKH@B
s:⏎ book	YF1KbB
s:⏎ bought	=JHLJh
s:⏎ box	WB>A7a
s:⏎ break	HL@MGe
s:⏎ by	F*^23b
s:⏎ camp	LNFMCf
s:⏎ can	Q@8OTY
s:⏎ cancellation	>MC[c5
s:⏎ card	5aNG@M
s:⏎ carte	IBhLH9
s:⏎ change	=E<AdF
s:⏎ charg	i6JLL>
s:⏎ charge	7]-FE^
s:⏎ check	C>e?0S
s:⏎ chf	bI?MNE
s:⏎ chiusa	LMIMEa
s:⏎ clas	HG<KbF
s:⏎ clear	GIALAb
s:⏎ clos	&F-G[U
s:⏎ code	4I2M8y
s:⏎ collect	GeDK8C
s:⏎ collection	XWCKL@
s:⏎ come	9J?NAh
s:⏎ committee	VK@M<U
s:⏎ compter	GMHMHa
s:⏎ con	<>O?]T
s:⏎ confirm	:KJN=i
s:⏎ conto	KGEKKc
s:⏎ contract	@LPHGY
s:⏎ contrat	_@N<>P
s:⏎ contratto	GB;GIi
s:⏎ contrôle	>JeDY/
s:⏎ corso	HKHG@a
s:⏎ course	@H?NBj
s:⏎ court	0G4HWf
s:⏎ cover	?GGKIa
s:⏎ cuota	Wa8KAB
s:⏎ d'effet	GJ<MGj
s:⏎ da	L=7RbH
s:⏎ dag	49N[-W
s:⏎ dal	C@Z=0T
s:⏎ dankend	E?LNMa
s:⏎ das	7=OFDi
s:⏎ data	LHDMHe
s:⏎ datum	_?=]/C
s:⏎ day	L7MRdC
s:⏎ de	E9ELV^
s:⏎ deadline	IC>NQV
s:⏎ debit	1bZI@G
s:⏎ del	?<X9-h
s:⏎ deliveri	DM?NBg
s:⏎ dem	DH8HFk
s:⏎ den	3;"CFu
s:⏎ deposit	H<CKE]
s:⏎ der	W5O:c=
s:⏎ des	,>+EeV
s:⏎ di	J?G5dJ
s:⏎ dicht	MN;JBh
s:⏎ die	=Fg>8G
s:⏎ diesen	<IB>Sa
s:⏎ disregard	ANOOJa
s:⏎ dit	^G?KBK
s:⏎ do	aC6GXC
s:⏎ domain	JLcJG?
s:⏎ dose	8D9HGl
s:⏎ draw	FJDOCc
s:⏎ dt	NAHL@X
s:⏎ du	?P=EMf
s:⏎ due	GBi@UG
s:⏎ día	g=6X9D
s:⏎ e	e1(?4K
s:⏎ earn	?LcMLA
s:⏎ eerste	>SULWK
s:⏎ effective	EL2MMn
s:⏎ el	R#J4UX
s:⏎ en	JLGM'c
s:⏎ end	/EF=Ee
s:⏎ ended	DK9NKg
s:⏎ ending	7<OKIa
s:⏎ ends	>B~EA%
s:⏎ entro	O9bXD.
s:⏎ er	bI?GHC
s:⏎ erste	QKHM<b
s:⏎ eseguito	EFBL=k
s:⏎ even	@ICKMa
s:⏎ expect	fF??V>
s:⏎ expir	>DOFBV
s:⏎ facture	Sa@IHE
s:⏎ fattura	IXXF@G
s:⏎ fee	SIHM?V
s:⏎ fino	iCs3*"
s:⏎ first	=?7LBr
s:⏎ for	%7DAYq
s:⏎ force	HHaI@C
s:⏎ form	VLAGbA
s:⏎ fr	ABGLi;
s:⏎ frist	fD<AT;
s:⏎ fällig	0/RJ[d
s:⏎ für	K?1]_@
s:⏎ garanzia	?IfHF:
s:⏎ giorno	VCXE5N
s:⏎ go	OK?NIZ
s:⏎ générale	@G@F[N
s:⏎ gültig	LMaLIE
s:⏎ h	<M>KHn
s:⏎ haben	XDAH?]
s:⏎ had	9JJLGj
s:⏎ half	_8CI?I
s:⏎ hall	GMKM5n
s:⏎ has	]L3H@P
s:⏎ hasta	Z7RZ%B
s:⏎ have	aD@BIO
s:⏎ hear	INDLBe
s:⏎ held	<MBLGh
s:⏎ het	kICH?5
s:⏎ hold	ZJMKZ7
s:⏎ holiday	:IEOLh
s:⏎ home	8JBLEp
s:⏎ hope	@LNNAe
s:⏎ hour	BMGNGi
s:⏎ i	LDaJC>
s:⏎ if	XEa?O9
s:⏎ iii	aOMOJB
s:⏎ il	XS-IGW
s:⏎ in	H1P8Ma
s:⏎ informamo	JLaMGC
s:⏎ inspection	>@@FWY
s:⏎ invitiamo	cNIJK>
s:⏎ invoice	0<EKDz
s:⏎ is	U[*BSQ
s:⏎ issu	>L@BDm
s:⏎ ist	HERHd>
s:⏎ it	QW[9KD
s:⏎ jahresrechnung	FLBMEa
s:⏎ junta	@JFMaG
s:⏎ jusqu'au	QB^;?F
s:⏎ k	;L^LGK
s:⏎ kan	9F1]WN
s:⏎ kr	fMEMF;
s:⏎ la	]Y;=MH
s:⏎ last	Xc@G7G
s:⏎ later	vK8C8+
s:⏎ le	L>H<P]
s:⏎ lease	:BaB?R
s:⏎ leav	>HEISW
s:⏎ leave	V?c<9B
s:⏎ lecture	JLINd>
s:⏎ left	JN=NJg
s:⏎ les	DEHOCi
s:⏎ lesson	)@@Im>
s:⏎ let	eMEHR6
s:⏎ letzte	;aDID[
s:⏎ licence	ELbKCG
s:⏎ lift	aG<I9L
s:⏎ ligne	JIGNJb
s:⏎ limite	I>^[CF
s:⏎ lo	^QB@<H
s:⏎ look	aE<Ja9
s:⏎ límite	u?Z?F"
s:⏎ m	=B[>5Z
s:⏎ made	DIBL?k
s:⏎ mail	OG7:2k
s:⏎ make	hNCLF<
s:⏎ may	KJGAi;
s:⏎ me	aLAFa;
s:⏎ meet	0F>JAm
s:⏎ membership	AJFGLa
s:⏎ mit	D3[GMU
s:⏎ mo	EKHMHf
s:⏎ monteur	JLJLaA
s:⏎ month	DK9JIj
s:⏎ more	hIBNAI
s:⏎ mot	=CjI>E
s:⏎ move	<J9Jaa
s:⏎ must	mD73p"
s:⏎ möglich	BD4^XI
s:⏎ n	S8PG@V
s:⏎ nach	<GUJb@
s:⏎ nd	WaAG=F
s:⏎ need	TCa1*W
s:⏎ neue	EBBH6p
s:⏎ neuen	DTaE?D
s:⏎ new	O9MK3b
s:⏎ next	Jg5Gc3
s:⏎ night	=G_Jm/
s:⏎ no	G<EERa
s:⏎ non	DH5a-^
s:⏎ nos	IKINJb
s:⏎ not	BJ>Faa
s:⏎ notice	KC=7Bk
s:⏎ nous	XGGI<[
s:⏎ nr	BG/NGx
s:⏎ number	3N:NFy
s:⏎ nächste	CaEL8[
s:⏎ o	]G9=:[
s:⏎ obra	CG=K5o
s:⏎ off	8G7Jab
s:⏎ office	@KGLBg
s:⏎ ohne	QL:C@_
s:⏎ old	DJ;NFj
s:⏎ on	X/ABSX
s:⏎ one	YH4HTZ
s:⏎ online	7DaHVU
s:⏎ op	,"R3Jj
s:⏎ open	6I9I,~
s:⏎ or	ZE<;VG
s:⏎ order	RO?LXL
s:⏎ ore	CIaHDG
s:⏎ our	cK?JBD
s:⏎ out	H5OC2]
s:⏎ over	KLULa>
s:⏎ overmaken	bEMNJ?
s:⏎ pagare	jJKFJ<
s:⏎ pago	21JJKs
s:⏎ paid	LF8JGa
s:⏎ par	.Y9E@_
s:⏎ part	kG@KH6
s:⏎ partir	KIFMJe
s:⏎ pay	]CCJ?P
s:⏎ payer	M^9?=M
s:⏎ payment	H3AIEf
s:⏎ pension	FJ=OJk
s:⏎ per	O:6XWL
s:⏎ period	?JaFDS
s:⏎ periode	JLaEJC
s:⏎ plan	?DeH_6
s:⏎ policy	O@aFJD
s:⏎ por	4>S@XR
s:⏎ post	GMIN=f
s:⏎ prepar	;H=JHp
s:⏎ present	ILmNL3
s:⏎ previsto	:B2I=r
s:⏎ primo	CNBNHf
s:⏎ prueba	HGaGFF
s:⏎ prévu	8_=LII
s:⏎ próximo	aLeBV-
s:⏎ rata	OX>GBP
s:⏎ rate	O5PJIY
s:⏎ reach	rHa:-3
s:⏎ read	aH<L3W
s:⏎ ready	?JHMZM
s:⏎ receiv	<GJLCl
s:⏎ rechnung	<IMOMh
s:⏎ registration	[E6J>]
s:⏎ reminder	:IENGi
s:⏎ remit	dMLNLB
s:⏎ renew	>Eg?L<
s:⏎ renewal	aF>IMV
s:⏎ rent	bJ?NIG
s:⏎ rental	>EKMJc
s:⏎ report	YK@MSH
s:⏎ request	HKB=Ke
s:⏎ rest	AGIOGc
s:⏎ return	0I=_Fc
s:⏎ review	DI<N;k
s:⏎ ricevuto	IJDHHb
s:⏎ room	=M7Mh@
s:⏎ runs	DEeII@
s:⏎ régler	a>CGAM
s:⏎ saldo	K<EKFa
s:⏎ sale	HMEMIb
s:⏎ schedul	<k?HF9
s:⏎ school	BIaEZ>
s:⏎ schrijven	;hMMN:
s:⏎ se	:?5E;n
s:⏎ second	aJ?KFI
s:⏎ seguro	BH:JIj
s:⏎ seit	FEEHDd
s:⏎ sent	CLLMHb
s:⏎ sera	ITJM?_
s:⏎ service	4=]DFM
s:⏎ set	?JGNAi
s:⏎ should	FJ@IRa
s:⏎ shut	VJ>K:X
s:⏎ si	7@8=O_
s:⏎ sign	AIQIaE
s:⏎ small	FOJOMb
s:⏎ so	^H=?X@
s:⏎ somme	>CGFIg
s:⏎ splatnosti	cG?E;A
s:⏎ spätesten	fGCOF4
s:⏎ st	R]?I>F
s:⏎ start	)G4JMt
s:⏎ statement	?@;LAn
s:⏎ stay	]M=NF]
s:⏎ still	VL;LJU
s:⏎ stop	=JMb:O
s:⏎ su	eTKF>A
s:⏎ sum	FLGOKb
s:⏎ sunday	3G8H_P
s:⏎ suo	==OCaQ
s:⏎ sur	F?[LIW
s:⏎ t	XDk227
s:⏎ tag	CGOP:Y
s:⏎ take	7Z<KBa
s:⏎ taken	LB9MCd
s:⏎ tarif	KIBNLc
s:⏎ tarjeta	F@iLJK
s:⏎ tax	:K@L6o
s:⏎ te	d=28.X
s:⏎ technicien	CH<FXR
s:⏎ term	Y@AB<]
s:⏎ termijn	b78CDT
s:⏎ th	gFNON:
s:⏎ the	K@Y9ZH
s:⏎ this	a@a<G>
s:⏎ through	0AlB=;
s:⏎ thru	<IeIA@
s:⏎ thursday	:J;GbG
s:⏎ till	9JSJaH
s:⏎ time	RC6I0g
s:⏎ told	INBKFf
s:⏎ tot	H>eC[8
s:⏎ total	b=@NNK
s:⏎ tuesday	FJEMAf
s:⏎ tuo	<=aD9P
s:⏎ two	eKaMF4
s:⏎ u	a>D:BT
s:⏎ uiterlijk	_DAM?F
s:⏎ un	RAHA=_
s:⏎ und	5A5DXg
s:⏎ until	B@n=19
s:⏎ up	]=J=ZB
s:⏎ us	@@>_NK
s:⏎ used	GKCIFd
s:⏎ v	AE:K:r
s:⏎ valable	FJ9H>i
s:⏎ valid	@HaH?E
s:⏎ van	<8aG;Z
s:⏎ vencimiento	XO?G:T
s:⏎ versare	lMLJK9
s:⏎ versement	[VYI=?
s:⏎ vertrag	JL<QKe
s:⏎ via	<aGHbC
s:⏎ visa	HIbNMC
s:⏎ visit	=I@IaI
s:⏎ voluntario	aA9GHL
s:⏎ vom	C@ZJEU
s:⏎ von	_<?LJ^
s:⏎ voor	K<:AZT
s:⏎ vous	^?;R/]
s:⏎ válida	JLCLKa
s:⏎ vóór	EEZYT7
s:⏎ was	:K<L?u
s:⏎ wasser	EF?KIh
s:⏎ we	gBWEHA
s:⏎ week	TD)G_M
s:⏎ were	VM;MFX
s:⏎ will	2n>D+a
s:⏎ wir	aIOHFC
s:⏎ wird	98:E;r
s:⏎ with	a;JDVB
s:⏎ work	aGZL=F
s:⏎ wrote	DLIOMb
s:⏎ x	DMDOJf
s:⏎ y	8=JC[V
s:⏎ year	f@"?6k
s:⏎ year's	VI7NLg
s:⏎ yearly	85LFHj
s:⏎ yes	@J7D5o
s:⏎ you	9B"Ib_
s:⏎ you're	DN=Jq1
s:⏎ your	>QP<fB
s:⏎ zahlen	kMKHB;
s:⏎ zum	EK;a>V
s:⏎ zur	=DbFV9
s:⏎ {x}	aJa>?B
s:⏎ ¤	^A9FAT
s:⏎ ª	[8@J>W
s:⏎ º	]a:H;3
s:⏎ à	aO"a"Y
s:⏎ म	BLKMKa
t:! ! ⏎	VC8DcD
t:! ¤ #	Oa?I9O
t:! ⏎ #	5G?MfB
t:! ⏎ je	GJbIa6
t:! ⏎ your	9HZLQP
t:# ! ⏎	DL?N<l
t:# # #	N?DQ;e
t:# # .	JZU@VE
t:# # :	>FDL;n
t:# # al	HMCMHd
t:# # band	JOCNOb
t:# # bill	=LJNN_
t:# # c	CJFL=g
t:# # datum	<MHNIe
t:# # del	?J8MGq
t:# # du	@KFLIf
t:# # f	aIPF;G
t:# # kč	aHCIBC
t:# # m	V?OGBQ
t:# # on	Ud/F:J
t:# # r	:HWKJU
t:# # tb	=IIMNg
t:# # uhr	9H>H7u
t:# # uur	>a@G;Q
t:# # van	=?ENAl
t:# # {x}	f0AF6H
t:# # ¤	R*@JPZ
t:# # º	2F=K>t
t:# # ⏎	E@OBBh
t:# % #	Z_aGX.
t:# % .	,IbI>J
t:# % auf	FM9JCf
t:# % by	gNKOL;
t:# % jusqu'au	9MlKL4
t:# % off	8B.D5~
t:# % on	LGPH;W
t:# % p	J?aA<H
t:# % penalty	ALDMHg
t:# % receiv	bOPOP?
t:# % skonto	fB@HEC
t:# % to	bNELAL
t:# % until	FGlML5
t:# % ¤	XD[KM@
t:# % à	pKMOO/
t:# % ⏎	L4a=2P
t:# . bis	)?MGY^
t:# . could	=MGLVa
t:# . date	;FNH<j
t:# . de	QcbA;4
t:# . due	g=>K5C
t:# . if	aLEIa-
t:# . it	Y?NKFT
t:# . kindly	hNLKA;
t:# . kun	HIEHa>
t:# . last	QKBI@T
t:# . mahnung	BEDLDc
t:# . next	SAAH/a
t:# . og	AF9HLd
t:# . please	QI<Oe.
t:# . quartal	>KGNHg
t:# . rate	~13GG"
t:# . termine	BNEDn2
t:# . the	WX.A4T
t:# . we	eCAK:L
t:# . you	HB4b;Y
t:# . your	6ERJ;b
t:# . {x}	V_QMD:
t:# . ⏎	Q6KATT
t:# : #	D8YTQL
t:# : {x}	7R6hk1
t:# : ¤	cB8JCG
t:# : ⏎	dX:KG?
t:# a #	JPNAdC
t:# a .	9GdK>E
t:# a head	iG7H[;
t:# a iss	@LWMIO
t:# a m	<CjA_3
t:# a month	8Oba3M
t:# a week	ZV6F9L
t:# a year	=_TIGB
t:# a ⏎	?GRH]F
t:# abc #	5EdHBC
t:# al mese	7>C[De
t:# am .	=ZBMYS
t:# am on	FDTDaA
t:# am {x}	[H8F=Z
t:# and #	EH8FW_
t:# and we'll	K87L_X
t:# ante del	lF7J1=
t:# at the	ZF>Ia@
t:# b #	DMBLaI
t:# b .	VJkMF3
t:# b :	EHEGh9
t:# b exp	ELgMI;
t:# b ⏎	3?RH.l
t:# bill period	@MeLM>
t:# bis #	,F+?Ud
t:# by direct	BlKNL/
t:# by friday	pLKNM7
t:# by {x}	6VGFOf
t:# c #	4JBL:x
t:# c ⏎	9A6Fm<
t:# cad account	CIKMNa
t:# can be	PMeKH6
t:# cm ⏎	CGHM<i
t:# come off	Sa:IDL
t:# come out	_Q<NMA
t:# current month	IIFMMa
t:# date :	3K>MEv
t:# date of	ENFOMd
t:# datum {x}	9K>LEk
t:# days .	RFXEN@
t:# days so	aL<LAJ
t:# days to	YI@LET
t:# days ⏎	ZJOL>P
t:# de #	a4BI>M
t:# de la	DE8F=p
t:# del {x}	B@ZE5V
t:# delinquent after	bFLOM@
t:# desde el	BJAJDh
t:# di ¤	BJLOOa
t:# du {x}	DH8KCf
t:# due date	~J>M7"
t:# due {x}	NE6MH_
t:# e #	aE;LDO
t:# e semestre	UJ>C[O
t:# e termijn	J@GNJY
t:# each .	nJDH>8
t:# each on	i3JNK<
t:# each payable	bMOOO>
t:# entro il	W@>C7T
t:# er pago	J[OOO7
t:# er versement	L?LMNX
t:# eur .	P3?X@c
t:# eur bis	;VIKIc
t:# eur fällig	T9BNGZ
t:# eur ⏎	nX"4%A
t:# euro .	i<M.6K
t:# euro è	e=VKD?
t:# euro ⏎	gkDJA%
t:# excl .	5ZCJMS
t:# f #	DN@NCl
t:# fino al	?M=KCi
t:# for #	J<3G6p
t:# for the	]J*T*V
t:# for your	P::JHa
t:# for ¤	2LJLLn
t:# from you	mJ=>E9
t:# from your	iEUA>:
t:# gb ⏎	JK<LLh
t:# giorni dalla	DKGNKb
t:# giorni di	YGNH>W
t:# goes back	EJJOKa
t:# goes out	^M<NMH
t:# h #	IEEBGa
t:# h .	DE8H]U
t:# h del	@N_LFD
t:# h ⏎	OAMK-g
t:# has not	eOOOM<
t:# has to	^NIK@G
t:# hasta el	VK8ZAO
t:# if it	dOIMM?
t:# if you	2I;@1w
t:# in #	n;EMD;
t:# in the	EHHL?a
t:# is due	z21L3;
t:# is on	aG@M?P
t:# is paid	eM>MM@
t:# is to	aI>G7H
t:# issu {x}	HN?NMe
t:# k #	<J8M>q
t:# k ⏎	UE6JB[
t:# kg ⏎	8A_J>I
t:# klp ⏎	JMaLMB
t:# km h	@H[N?T
t:# kr .	KE@LBZ
t:# kr by	fMEMF;
t:# kr ⏎	}8#C0%
t:# ksh #	jG=LL8
t:# l #	EDHKIa
t:# l ⏎	FLCMKa
t:# last date	]K8Me.
t:# m #	aGZJ?=
t:# m .	HKDNEg
t:# m ⏎	7DUF6^
t:# mesi ⏎	76SJ;Y
t:# mile ⏎	@H]M@K
t:# mo {x}	GLINJb
t:# mois ⏎	:[]W:@
t:# monate bis	FY[BI=
t:# monate ⏎	4X]Z@4
t:# month .	;IOI_G
t:# month :	>MFIH_
t:# month commenc	5F[IHN
t:# month ⏎	-BWY@W
t:# more due	iJLON9
t:# must be	aI:@5M
t:# must reach	VMH]91
t:# n .	aB6HFE
t:# nd half	[UGK@E
t:# nd instalment	;DNNNf
t:# nd part	Y?<HEN
t:# nd payment	BgNON6
t:# no later	aJB>AJ
t:# of #	eNGC3@
t:# of your	[@HJ<L
t:# off a	BL;KGf
t:# off when	JNAONa
t:# on or	Yd:E^+
t:# on the	a3AK?V
t:# on your	1WaLE]
t:# on {x}	VdMCQ<
t:# op {x}	P%;JGY
t:# p m	K[.bVD
t:# p per	:CbJIQ
t:# paid in	2JaNI^
t:# paid {x}	hLXNL5
t:# pax s	EMJO?j
t:# payment of	u8KNL.
t:# per child	cKDCT7
t:# per maand	6QCT<_
t:# per person	>HFL9o
t:# periodo ¤	aGENNC
t:# pl ⏎	DOKONa
t:# pm .	N?9LAa
t:# pm ⏎	5CZGNN
t:# pound .	cIDMA<
t:# r #	6JNLMc
t:# rd part	TH=KEU
t:# reach us	FLFJEb
t:# receiv on	<LOOMf
t:# reward expir	<JfNN<
t:# rue des	aMZMF@
t:# s .	7FEKGk
t:# s ⏎	HMJOFa
t:# scaduta il	>FJONf
t:# server #	BIKMNb
t:# shall be	:WDMGd
t:# should be	gK>LT7
t:# st of	iJLON9
t:# st part	PA@KHT
t:# st payment	;iOOO8
t:# t #	2EaJbB
t:# tb #	BJINOb
t:# te betalen	mE_LL%
t:# teruggaaf aan	1GMNNo
t:# th and	]B;NTF
t:# th ave	cM]LH9
t:# th instalment	dEJNL@
t:# th of	3eGNIM
t:# to #	3:"Bd_
t:# to be	h83H5E
t:# to the	qJJL<4
t:# to your	0U@cAY
t:# to ¤	0ZaJHG
t:# total ¤	8KNNMj
t:# u .	?DXIXI
t:# uhr .	MIY?VF
t:# uhr ⏎	R<_DMC
t:# uiterlijk {x}	eKILG>
t:# up to	iMAKE9
t:# usd ¤	CIKMNa
t:# uur ⏎	>a6D4a
t:# vence el	d;LNK8
t:# vervallen op	AHbLJD
t:# vom {x}	ED>J@i
t:# von #	e><MKF
t:# will be	N]TJ2I
t:# will go	IbEMKH
t:# will leave	3KFJNa
t:# with the	aZJNK9
t:# within #	eM:MFB
t:# word ⏎	,J@Kt3
t:# x #	b2@>1[
t:# x ¤	?A_IHR
t:# y el	Y;=K=X
t:# year .	>JZHEV
t:# zusätzliche ip	CILNOa
t:# {x} #	P;+J<]
t:# {x} pagato	:MJOOh
t:# {x} t	MO=NOe
t:# {x} {x}	/0TE7k
t:# {x} ¤	QE=MLV
t:# ¤ #	RLRO;O
t:# ¤ .	dI?T"Q
t:# ¤ :	TaJMI;
t:# ¤ a	G>X@3_
t:# ¤ abonada	:BZMLa
t:# ¤ al	>VHBDW
t:# ¤ am	mP>IJ*
t:# ¤ ante	SDE:<Z
t:# ¤ au	TB.<<a
t:# ¤ avant	[H?>GL
t:# ¤ bei	dHHOL=
t:# ¤ bis	_CaC==
t:# ¤ chacun	AhFIF9
t:# ¤ con	9EdIMK
t:# ¤ fällig	c:@MKF
t:# ¤ für	<G:IIj
t:# ¤ hasta	YFEGa<
t:# ¤ in	a?MJJA
t:# ¤ ist	k@<G<B
t:# ¤ iva	NO>IKW
t:# ¤ jeweil	a[BJB7
t:# ¤ jusqu'au	oJ@NN4
t:# ¤ le	_38a9H
t:# ¤ par	;VGI>Z
t:# ¤ pour	Z@HMJL
t:# ¤ que	;IGJDj
t:# ¤ réglé	@YVLMH
t:# ¤ se	SS?a;F
t:# ¤ sera	;dAIEL
t:# ¤ si	I]:aa0
t:# ¤ ttc	8L]@8Z
t:# ¤ vous	AHLNMa
t:# ¤ wird	9_DHIS
t:# ¤ {x}	FN>KL^
t:# ¤ à	T<AEPS
t:# ¤ échéance	F>?NNa
t:# ¤ ⏎	US+I:^
t:# ª parcela	aHNOPE
t:# ª rata	gHJKB;
t:# º b	XE0J9[
t:# à #	@JCL?i
t:# ⏎ #	QMOD2R
t:# ⏎ acconto	B>LMLb
t:# ⏎ account	V^DNM>
t:# ⏎ addebito	>IILJ^
t:# ⏎ auszahlung	8B:HFj
t:# ⏎ balance	aAHNJF
t:# ⏎ besteld	DFHNGg
t:# ⏎ bestellt	BKGM?k
t:# ⏎ betaaldatum	9aEIKZ
t:# ⏎ betalen	@BJKJb
t:# ⏎ bill	?I9KKo
t:# ⏎ bitte	hMEB><
t:# ⏎ bonifico	^>HFDH
t:# ⏎ book	@M^MBG
t:# ⏎ bought	HLFONc
t:# ⏎ by	bA8D5E
t:# ⏎ canone	;YBMJX
t:# ⏎ card	77QNNi
t:# ⏎ charg	6=CMMl
t:# ⏎ clos	,D8L]a
t:# ⏎ da	[AcC:1
t:# ⏎ dagteken	DJBMFi
t:# ⏎ dal	JL;NKk
t:# ⏎ data	a23I?X
t:# ⏎ date	MB9H9h
t:# ⏎ datum	TH@B<d
t:# ⏎ de	HX/F4f
t:# ⏎ debit	O_CKE8
t:# ⏎ delinquent	fKCLL9
t:# ⏎ delivery	aIJLMB
t:# ⏎ deposit	>FHKKi
t:# ⏎ die	<KLOLf
t:# ⏎ direct	3KLMKa
t:# ⏎ due	SY-AIO
t:# ⏎ effective	AG:MLm
t:# ⏎ entro	qE<A?0
t:# ⏎ expir	=FFFG]
t:# ⏎ fecha	Qa+=5Q
t:# ⏎ fee	fNGKL<
t:# ⏎ final	iG]MK.
t:# ⏎ first	H^2H:O
t:# ⏎ from	GH;NLi
t:# ⏎ fällig	J[NF3I
t:# ⏎ gas	KNHOHa
t:# ⏎ geldig	KLbKKB
t:# ⏎ good	:EVIHS
t:# ⏎ half	@BOOMd
t:# ⏎ if	EIHKAa
t:# ⏎ il	OAKC9a
t:# ⏎ in	KCXI6R
t:# ⏎ incasso	>EGJJa
t:# ⏎ instalment	oANOM7
t:# ⏎ issu	HLKOMa
t:# ⏎ kindly	aHLLAF
t:# ⏎ la	=<<B:m
t:# ⏎ last	S>OAZI
t:# ⏎ laufzeit	IK/HGp
t:# ⏎ le	UGTC@V
t:# ⏎ lectura	FKKOKa
t:# ⏎ must	kMKGA:
t:# ⏎ net	8>DGBo
t:# ⏎ netto	:HINLk
t:# ⏎ new	iEJNG9
t:# ⏎ next	AOTE3a
t:# ⏎ on	VD<K?Y
t:# ⏎ pagamento	_aAKF.
t:# ⏎ pagar	LaMMM@
t:# ⏎ paid	#B3KK~
t:# ⏎ pay	~D>HI(
t:# ⏎ payable	L.DEG[
t:# ⏎ payment	KRCF@Z
t:# ⏎ period	6E[GIO
t:# ⏎ periode	IL=JKg
t:# ⏎ periodo	YG-KH[
t:# ⏎ plan	>ANIIb
t:# ⏎ please	XFZV+M
t:# ⏎ price	AL>NLc
t:# ⏎ prima	JE:J@c
t:# ⏎ print	HOHOGc
t:# ⏎ prossimo	=aGFV:
t:# ⏎ read	JNIOLa
t:# ⏎ receipt	EMHOLb
t:# ⏎ rechnung	BIJNNe
t:# ⏎ rechnungsdatum	DLKNLe
t:# ⏎ return	PIZ@JK
t:# ⏎ saldo	9EIKLk
t:# ⏎ sat	CJGL-r
t:# ⏎ scadenza	K3R9A]
t:# ⏎ settle	eKFMH;
t:# ⏎ te	GFHG?^
t:# ⏎ term	ZC]J@B
t:# ⏎ this	Va<HFN
t:# ⏎ to	S<MU3T
t:# ⏎ total	VmDHE)
t:# ⏎ uiterste	R;IKLS
t:# ⏎ use	;HXG9W
t:# ⏎ valid	8COGDW
t:# ⏎ van	HN?NMe
t:# ⏎ vence	["5CEZ
t:# ⏎ vencimiento	TZBJ?>
t:# ⏎ vervaldata	aHFNKC
t:# ⏎ vervaldatum	X^=@C=
t:# ⏎ we	aS4>-R
t:# ⏎ we'd	ULG?:X
t:# ⏎ we'll	'nGH@V
t:# ⏎ wordt	7kILK9
t:# ⏎ your	YM<H@_
t:# ⏎ zahlbar	_*;DBH
t:# ⏎ zeitraum	GMGNLb
t:# ⏎ {x}	Z'G>,W
t:# ⏎ ¤	f<FJKD
t:# ⏎ échéance	N5RJIS
t:# ⏎ überweisung	MHDD=a
t:% # #	FOEOGg
t:% # ⏎	=aZI[8
t:% . ⏎	CJBOJe
t:% off ⏎	HLCNCe
t:% p .	=D]DBM
t:% receiv with	bOPOP?
t:% ¤ #	XD[KM@
t:. # #	'AaG3a
t:. # .	OcKD>A
t:. # :	WD:J9[
t:. # del	5^1IBX
t:. # for	KE@I@_
t:. # h	EMDKGf
t:. # is	gLQMC8
t:. # last	nMEN87
t:. # per	]E?N?M
t:. # shall	1YINJj
t:. # toward	/F>NXa
t:. # up	fNFNH;
t:. # {x}	1a;LEb
t:. # ¤	_MR;6G
t:. # ⏎	U>QN)Y
t:. : #	=MKMLf
t:. a .	:BaCAP
t:. ab dem	IC:KGj
t:. bitte überweisen	iCFG<=
t:. box #	HL=JIe
t:. can you	aNaH:7
t:. cerrado el	JIDLDa
t:. chf #	N<;JFb
t:. could you	gK:AJ@
t:. das geld	R>C=F[
t:. de eerste	a]PA4A
t:. de huur	Y[UJI9
t:. de wit	VDaLLE
t:. die übrigen	GMFJaB
t:. el último	:a<Z?K
t:. er ist	b7>C=W
t:. et mme	=HFNLg
t:. i'm away	FMCMGd
t:. if it	RM;DPR
t:. if this	RKU?NO
t:. if we	FGa[V=
t:. if you	FDGZaC
t:. if you'd	CMFdK=
t:. il suo	BLdBa2
t:. it is	HIWI7P
t:. it runs	CLiLL;
t:. it should	?NIMBd
t:. it was	BMbMEF
t:. it will	7BSJDU
t:. it'll be	,e=KYE
t:. kun je	HIEHa>
t:. la próxima	<cHJ^1
t:. last day	fLXJD6
t:. m .	LK:LBh
t:. maak het	gHAHC<
t:. me li	ZKDGa9
t:. merci de	^LDEV;
t:. no .	;KbMKB
t:. og link	CK=J^Q
t:. og recht	HJGL:j
t:. op {x}	?HQIOV
t:. opzeggen kan	IKSW=?
t:. p .	JK=KIj
t:. pay by	bJGHS,
t:. please pay	gJfKH)
t:. post detail	JMLOIa
t:. pringle born	LMANNd
t:. rata importo	iHLOO9
t:. rate #	v77JI-
t:. se non	eE7PT7
t:. se preferisce	H?WZBF
t:. si no	bHOSV'
t:. sie haben	.I7]7e
t:. sie können	DM?>T]
t:. t .	;IJMKj
t:. tell us	FLG2p9
t:. termine ⏎	EKGLbB
t:. the current	JNmMI2
t:. the first	)_CKC^
t:. the insurer	8HdNKD
t:. the last	GCbFZ>
t:. the new	4^cL<A
t:. the next	Ea4I,b
t:. the other	iMFMB9
t:. the ¤	DYBK=]
t:. there is	^M;MIS
t:. to avoid	5L>^>l
t:. tu peux	cLDFAB
t:. u kunt	UKU7LR
t:. unles you	@MGXYG
t:. use it	CG_K<J
t:. vencimiento :	O<aH8J
t:. vous pouvez	:KVYU2
t:. we don't	bDKMKD
t:. we have	W;XCa6
t:. we hebben	@AIKGf
t:. we must	ZM>a:=
t:. we need	IIDbQ7
t:. we will	O6HEAg
t:. wir bitten	_JFGV:
t:. wir buchen	1cGJJG
t:. wir würden	EHLKKa
t:. wir zahlen	AGLMMa
t:. wir überweisen	2BMMIn
t:. would you	fOEL?:
t:. y el	>FAIdE
t:. you are	ULOD?U
t:. you have	PIUf=9
t:. you may	5L[B:e
t:. you must	2Ko0K7
t:. you need	UK9HKS
t:. you owe	aNFMB@
t:. you will	8FSLHa
t:. you'll have	4KTI?i
t:. your is	;JeNDG
t:. your next	??>IMf
t:. your policy	LOcNM:
t:. {x} #	;FaLMD
t:. {x} ⏎	K^m@65
t:. ¤ #	ja:A<=
t:. ⏎ #	UPWDY>
t:. ⏎ a	=HBK=n
t:. ⏎ all	aLALCG
t:. ⏎ am	+V'<V[
t:. ⏎ bitte	EH16r&
t:. ⏎ c	QICK>]
t:. ⏎ call	EM>J?i
t:. ⏎ can	RNBCe5
t:. ⏎ could	cMJMAA
t:. ⏎ da	EC=F<j
t:. ⏎ dal	IHDJBd
t:. ⏎ das	P;7<8j
t:. ⏎ date	TDMT)W
t:. ⏎ dated	@JJNCi
t:. ⏎ de	OIb=RC
t:. ⏎ deposit	]LON@E
t:. ⏎ die	@MW97b
t:. ⏎ due	O?CL&g
t:. ⏎ el	S,PTXI
t:. ⏎ en	aFCF<U
t:. ⏎ exam	^KEN<J
t:. ⏎ fait	HH<J>l
t:. ⏎ fibre	GLGNKd
t:. ⏎ first	O-:HXV
t:. ⏎ free	JLRK;U
t:. ⏎ from	8FHNKo
t:. ⏎ half	9LHNAl
t:. ⏎ he	KM?>YV
t:. ⏎ het	1;KC6o
t:. ⏎ i	[?5G:R
t:. ⏎ ich	aK@HHJ
t:. ⏎ if	fD?OT:
t:. ⏎ ihr	:EqG86
t:. ⏎ ihre	6IYCHW
t:. ⏎ il	O9WNNM
t:. ⏎ in	WIAL9Z
t:. ⏎ je	KGXH?X
t:. ⏎ kindly	aOGI[5
t:. ⏎ l'assemblea	IIGJf:
t:. ⏎ la	7JO5=j
t:. ⏎ las	FG?IJ_
t:. ⏎ last	9G3YW]
t:. ⏎ le	Q5J;SV
t:. ⏎ les	EE>E9l
t:. ⏎ mail	HK<HBh
t:. ⏎ new	=GHOBk
t:. ⏎ next	[8WD7Q
t:. ⏎ no	>LAI;p
t:. ⏎ nos	>G:B9o
t:. ⏎ nous	LI@C9h
t:. ⏎ office	<L?I7r
t:. ⏎ on	Q?]?6L
t:. ⏎ op	;>3GkA
t:. ⏎ order	?IDMCj
t:. ⏎ pas	EMFKCb
t:. ⏎ pay	gD=JDE
t:. ⏎ se	3>4cSM
t:. ⏎ send	dNDIU/
t:. ⏎ si	%@BZi>
t:. ⏎ sie	VH?GAX
t:. ⏎ sign	BLAL:l
t:. ⏎ su	X9sH?)
t:. ⏎ tell	KNJ=fC
t:. ⏎ the	iT5B<N
t:. ⏎ this	_FTK>D
t:. ⏎ tip	NLFOGb
t:. ⏎ to	LL?Mk5
t:. ⏎ tu	WO^HC/
t:. ⏎ unles	iLCEG<
t:. ⏎ uw	_DY>3B
t:. ⏎ van	JN>LGe
t:. ⏎ votre	3][CU@
t:. ⏎ vous	WEHRX?
t:. ⏎ we	aa*=R?
t:. ⏎ we'll	Hf9KWA
t:. ⏎ we're	:ICM?k
t:. ⏎ wij	QETA7X
t:. ⏎ wir	SP4DSQ
t:. ⏎ you	TG"7Xb
t:. ⏎ your	>IOHI_
t:. ⏎ {x}	6@SL@^
t:. ⏎ ¤	.9CL@x
t:. ⏎ à	ZJSH6V
t:. ⏎ übrigen	FJEM=f
t:: # #	99=G0{
t:: # %	OBMG<X
t:: # .	T=f>ED
t:: # :	9KAJ9o
t:: # a	=GYD2Z
t:: # am	KHfIO<
t:: # days	XBZI>D
t:: # días	AJhLJ7
t:: # eur	aaCE4=
t:: # euro	Xa[8.5
t:: # hrs	?GTIaL
t:: # month	YDEF9[
t:: # on	N=WG=M
t:: # p	CDOa8F
t:: # pm	9DXFQO
t:: # to	SO>OL_
t:: # uhr	HK8L4r
t:: # year	7FjHB<
t:: # ¤	RYRC;K
t:: # ⏎	M1M<JZ
t:: c #	<M:NIr
t:: de #	@F=N>h
t:: del {x}	iD]H:3
t:: du {x}	:SqJA3
t:: f #	CLHNbA
t:: fam .	CJjLD9
t:: fino al	KNbEDH
t:: from #	DBcNMB
t:: from {x}	MOhOM8
t:: h .	AG9O>m
t:: hasta el	UE;c_)
t:: invoice #	?MOOLc
t:: j .	JLCNMa
t:: m .	6ACGV]
t:: paid ⏎	]LEN@S
t:: r ¤	aHNOPE
t:: t .	FJ<NGh
t:: {x} #	KDYC%^
t:: {x} .	3A2JKl
t:: {x} a	aEAH>O
t:: {x} bis	6B_N9L
t:: {x} date	kJQL?8
t:: {x} to	0IRH9Y
t:: {x} {x}	?M"aFp
t:: {x} ¤	R><TaG
t:: {x} ⏎	bCIOBJ
t:: ¤ #	VTMG<J
t:: ⏎ #	bb4G98
t:: ⏎ el	[7UCTD
t:: ⏎ en	WC>H4a
t:: ⏎ la	@@GHQ[
t:: ⏎ le	0F8BCt
t:: ⏎ su	AF_J8T
t:: ⏎ vóór	gJHJ><
t:: ⏎ {x}	yUCG>(
t:: ⏎ ¤	i_9IE.
t:? dan moet	ANDS0[
t:? laat het	DJSVO<
t:a # :	ILBMIa
t:a # abc	@HaLHI
t:a # zone	HNHOGc
t:a # {x}	_F]LG9
t:a # ¤	/VPKCY
t:a # ⏎	;C6F>q
t:a . ⏎	1;[@6U
t:a c #	KHBL>j
t:a check by	gLABB8
t:a cheque for	6KMMDl
t:a copy of	>N>Li<
t:a fine of	fODHD>
t:a las #	@KJESV
t:a m .	9CbB_;
t:a month .	@DWQ;a
t:a month ⏎	-<a]ET
t:a más tardar	Z<0aBK
t:a new one	aH>V@M
t:a pagar ¤	La>ML6
t:a partir del	@HSF>]
t:a second payment	dLNOO<
t:a week ⏎	8H=JBm
t:a year .	:CFSM]
t:a {x} #	Y;fKI+
t:a ¤ #	TH;C8]
t:aan m .	1GMNNo
t:ab # ¤	CH@HIc
t:ab . ⏎	aO3E8Z
t:ab am {x}	<aJMKE
t:ab {x} ⏎	>DZA8T
t:abc # {x}	:GkKF8
t:abgabeart zeitraum betrag	@J?MFm
t:abonnement se renouvelle	BK]WF=
t:abono en cuenta	@ACMIi
t:abono saldo ⏎	CKCNMa
t:abrechnungszeitraum {x} bis	EKBLKb
t:abschlag # ¤	C8CNMc
t:academic year #	YF>JLJ
t:account # #	<@?MMr
t:account # ⏎	>MKNMc
t:account : #	@IFMMf
t:account balance :	~C?LA"
t:account ending #	?[;MC^
t:account for #	gMNOJ?
t:account for the	Y?>MKU
t:account number :	@OKOLe
t:account on or	UJ?YCM
t:account on {x}	K1HLLi
t:account statement ⏎	FJ7MEq
t:account ¤ #	aBKLCH
t:ach deposit ¤	7JOOPi
t:acquedotto del colle	OU?LER
t:addebito in conto	?STHGR
t:addebito {x} ⏎	@VSB?T
t:added to your	YH=K?O
t:addres : #	aJ5M?V
t:after # year	<L=KBi
t:after {x} .	RJSI:[
t:again on {x}	BMHN@h
t:agenda : ⏎	KKFKaC
t:agm on {x}	<LAKYU
t:agreement come to	MOhNL9
t:agreement is made	GL<LJf
t:agreement sign :	LNCNHa
t:agreement you sign	MH@NLa
t:agreement ⏎ this	KMAMLa
t:al più tardi	O=;^SH
t:al vier jaar	JLGJDd
t:al {x} .	a>CVSG
t:al {x} :	EKDOLb
t:al {x} ¤	BGgNN<
t:al {x} ⏎	:IGJ4f
t:alle ore #	JLlLH9
t:alle sech monate	EM:H?i
t:altri # mesi	FRYH<O
t:alumno : hugo	<GINKg
t:am . ⏎	@M;N[^
t:am : {x}	3>MI4a
t:am to #	AM@N^J
t:am {x} #	[>aE;@
t:am {x} .	->G:Y_
t:am {x} und	d@EB<J
t:am {x} ⏎	R1k=B;
t:amount : ¤	J:YY@N
t:amount due #	9KIN=i
t:amount due :	@RCK+d
t:amount due ¤	y7ILA1
t:amount rs #	@MFNJb
t:amount to pay	rDJOM/
t:amount will be	:WKNL^
t:amount ¤ #	VGTC=O
t:amount ⏎ #	c8EKHA
t:an end on	7J]IEM
t:ancora fino al	<I]?Y@
t:and come to	NOjNN7
t:and ends on	GLaMKB
t:and fit bathroom	hKOON:
t:and includ {x}	[I_KJ=
t:and no later	gLW??1
t:and reopen on	CMEMaF
t:and send it	<NGMg>
t:and should be	TK7J7g
t:and the last	_XSMC<
t:and will be	4W2MCr
t:and {x} .	<B?CHf
t:and {x} ⏎	>K?L?j
t:and ¤ #	aaLI>9
t:anno in corso	KNfMK;
t:annual general meet	<I@KZP
t:annual meet :	IMJN;e
t:annual premium ¤	IaRHH?
t:annual statement ⏎	GJCNJe
t:annuelle : #	@[ZLMG
t:annuo ¤ #	?e7IMT
t:ante de que	dI=^C7
t:ante del {x}	GPb9_;
t:anual # ¤	6RhVB6
t:appel de fond	INHOMa
t:appointment is on	KMFEk6
t:approv ¤ #	5IDMJk
t:apt # ⏎	EL>NGc
t:are # days	bLGNBB
t:are clos from	NNDNMa
t:are due on	VGGN^5
t:are requir to	[JaEA;
t:are to be	:M?GXd
t:are up on	RMoNG.
t:are ¤ #	]GEG<M
t:arrival {x} ⏎	IH<:]P
t:arrive à échéance	:@[>9S
t:art . #	0SFYZK
t:as follow :	pDJNK5
t:as you asked	_?;IBX
t:ask for a	GK=FaK
t:ask for the	bIHL<E
t:ask us to	?NGLcB
t:ask you to	XNaKH2
t:asked for by	BNIL@c
t:assessment is payable	aMNOP@
t:at # #	1IX^BL
t:at # %	dHNKDD
t:at # .	7I0>>v
t:at # :	WH]?R6
t:at # am	[JNK1N
t:at # on	5H<N;n
t:at midnight on	1J]IIJ
t:at no charge	>KEIYW
t:at noon on	]IYH8D
t:at the agm	>NJNJg
t:at the corn	BNJOGc
t:at the desk	GEMP4b
t:at the first	ZJDM:N
t:at the latest	fHAK4G
t:at the office	ML@DYO
t:at your request	=F@MIk
t:at ¤ #	iB5U@@
t:attiva dal {x}	>@TACX
t:au lieu de	=dFIJD
t:au plus tard	T?CQLQ
t:au {x} .	:TSIc@
t:au {x} ⏎	,[5L-m
t:auf # ¤	hCEUM4
t:auf ihr konto	8AAKEj
t:auf unserem konto	tDBHI.
t:aura lieu le	BaEJX?
t:aus . ⏎	@EBB[a
t:ausgestellt am :	HN:N?l
t:autolettura : dal	NI8Ih=
t:aux adult handicapé	FAaC>C
t:avant le {x}	HDNH5c
t:años . ⏎	>?JF[L
t:b # #	ZF@JET
t:b # ⏎	<I;LEl
t:b a #	HJELJa
t:b ⏎ validity	FKDJCa
t:baby is due	7HBMLc
t:back . ⏎	GK=KVX
t:back on your	KC?L<_
t:back on {x}	ALFNCg
t:back to the	<IUISP
t:back to us	8N@@aQ
t:back to you	4KAKAo
t:back to your	8GVMD[
t:bakker omschrijv vervaldatum	>LMOMd
t:balance # ⏎	DD/JFu
t:balance : ¤	]<TI:J
t:balance due ¤	O;JL@T
t:balance ¤ #	B/aEP]
t:bank account by	8CIL@k
t:bank will be	a=9Ib5
t:bar bezahlt am	ELFNIb
t:basta una telefonata	C?ZWCC
t:bathroom ¤ #	hKOON:
t:be able to	ULaD9E
t:be added to	EZ@NJV
t:be at the	:KANZY
t:be back on	FMEO@g
t:be charg on	?d>LKE
t:be charg to	GdSG@>
t:be clos for	@L4MFo
t:be collect on	:f@MIA
t:be credit to	[E@L?Q
t:be debit on	Y-7LGb
t:be done by	MM4GZS
t:be finish by	9M.M:s
t:be grateful to	cOKMF=
t:be hand in	PMAFg2
t:be here by	ZNFN=V
t:be in by	PK8F<a
t:be in our	iI=W7=
t:be in the	_IBH2R
t:be in your	8AOF7i
t:be lodg by	CKELg7
t:be out of	9GQJOa
t:be paid in	nLENK2
t:be paid no	aNJII@
t:be paid on	gG,JHG
t:be post to	<KZJ6Y
t:be receiv by	fMCCQ5
t:be shut on	CMEONd
t:be shut to	GMBOHc
t:be taken on	X^BMD?
t:be used until	GNmLC3
t:be with the	9K?B_T
t:be with us	VJ7d3E
t:be with you	/I8HGs
t:bedrag van ¤	a.JMMR
t:bedrag ¤ #	/h;FHP
t:bedrag ⏎ #	c@HMHA
t:been payable by	BNONLa
t:before it ends	DObBGH
t:before we close	PL>^S=
t:before {x} .	.EOJAm
t:before {x} whether	GMbLMA
t:before {x} ⏎	KCUJ>U
t:begin : {x}	?KKJA[
t:begin on :	@L5LiC
t:begin on {x}	JM_FY<
t:begin {x} ⏎	KMjL>:
t:beginn : {x}	6F;F@i
t:beginn {x} #	CLjL;8
t:beginn {x} ⏎	9@YI=M
t:behandlungen vom {x}	GKGOOc
t:bei lieferung am	dHHOL=
t:bei zahlung bis	hMLNL4
t:beitrag für den	aKHMLC
t:beitrag von #	W:AYLS
t:beitragsrechnung zur kraftfahrtversicherung	eDDJDC
t:bescheid über einkommensteuer	ILGOLa
t:beste klant ⏎	CAILEg
t:beste ouder ⏎	?HAJp1
t:bestellen sie bis	<G<:_R
t:betaalt in twee	gJHJ><
t:betalen bedrag ⏎	gDMNM;
t:betalen in drie	aHFNKC
t:betrag # eur	]VKMK8
t:betrag # ¤	4hFE?Z
t:betrag dankend erhalten	D?NKZQ
t:betrag statu ⏎	fELMM<
t:betrag von #	aIJKK@
t:betrag von ihrem	@^OOOE
t:betrag wird am	5SMNNT
t:between # and	EKCOCg
t:between {x} and	=FKKP]
t:bill date :	UH3JBa
t:bill date {x}	pK<L@8
t:bill no .	.KAMK{
t:bill period :	DM9MLl
t:bill period {x}	[>bJH=
t:bill ¤ #	P>HLaL
t:bill ⏎ bill	FNIOOa
t:birth : {x}	LOCOGd
t:birth {x} ⏎	IODOJb
t:bis # uhr	4G/EaM
t:bis zum {x}	O;L=VN
t:bis {x} .	SXL>HL
t:bis {x} ⏎	6ZON@Z
t:bitte bis zum	TG8Td6
t:bitte bis {x}	UG@Z<V
t:bitte überweisen sie	p?DG:;
t:bloccato fino al	AR9G@f
t:bolletta n .	GKBOMi
t:bond matur on	<I^FUG
t:book . ⏎	]KKM;G
t:book by midnight	GMANCd
t:book for {x}	aLFO[<
t:born : {x}	JNGOBc
t:born {x} ⏎	?G5JYX
t:bought {x} ⏎	<HaH>G
t:bring it on	:KEMaR
t:buchen den betrag	@^OOOE
t:buchen ihn ab	:bJMKD
t:buchen wir am	ZTCHJ5
t:busines check ¤	@LLON_
t:by # am	5ISHf>
t:by # pm	WG1[[<
t:by bank transfer	<JGMFf
t:by card on	HM>NOd
t:by card ¤	fHHNJA
t:by card ⏎	<JfNN<
t:by close of	]J4HFO
t:by direct debit	%cMG8W
t:by you on	oIFME2
t:by your bank	CGEMIf
t:by {x} .	"HR=Ps
t:by {x} ;	SKDN5a
t:by {x} and	ZF7GSL
t:by {x} please	<HBMT_
t:by {x} your	FK;AKk
t:by {x} {x}	^I>K@K
t:by {x} ¤	iJIMI<
t:by {x} ⏎	6=M@Mf
t:by ¤ #	@FGOHe
t:c # #	YH.KCO
t:c # ⏎	FKHMDd
t:c ⏎ period	JODNOa
t:c ⏎ your	JGNMe3
t:cad account :	CIKMNa
t:caduff geb .	LLBMMa
t:call us by	9MGVZ;
t:came in on	3KZKFa
t:can be seen	DMGMAc
t:can be used	.G]D5X
t:can't make it	YOA;a9
t:cancele ante del	GM?aGD
t:card automatically .	bDKMKD
t:card on file	Vf9UC-
t:card on {x}	>UNT:V
t:card will be	aX=LK:
t:card ¤ #	O<UH?V
t:card ⏎ your	<JfNN<
t:cargo a tarjeta	7SYa@D
t:cargo abono saldo	AECLKe
t:carol by candlelight	BMBG=g
t:carrera # k	aKCLKG
t:cash or card	JI>I>a
t:ce # ⏎	IMANGf
t:ce lo dica	:I3R[I
t:certificate for your	IMbMK>
t:certificate number #	MN?NMb
t:certify that the	?JWMGZ
t:cette somme avant	fLGJG=
t:cette somme pour	aNNMMB
t:chang our term	DMAMJf
t:charg to your	7YTH@P
t:charg ¤ #	El>a:'
t:charge . ⏎	<K9LEl
t:charge card automatically	bDKMKD
t:charge for the	eF=J^8
t:charge of #	ZJ>GGW
t:charge of ¤	Q@JMLV
t:charge ⏎ half	CKNNNa
t:charge ⏎ pay	jMPPP7
t:check out room	AHAM<h
t:check will be	8JBEDj
t:check ¤ #	?JJNNa
t:cheque no .	BNINLd
t:chez vous le	@DYCUL
t:chf # #	^WRF:B
t:chf # each	bMOOO>
t:chf # ⏎	ceB?)<
t:christma . lesson	LOJOHa
t:chèque n #	9NOPOg
t:cimitero chiude alle	GM?LBe
t:cliente # #	KNHONa
t:cliente ⏎ la	JLaNKF
t:clos : #	CNIOCi
t:clos from {x}	GN>NEm
t:clos on {x}	>NCL^[
t:clos {x} to	IODNHc
t:close of busines	VFQE@N
t:cm # ⏎	MN<OJe
t:collect it by	9JDM_Z
t:collect ¤ #	UX@LKA
t:come in on	<K?NCk
t:come off the	8FjG@B
t:come off your	a]8F>D
t:come out of	Ra;OIB
t:come out on	]?GL>J
t:come to a	<JZK>O
t:come to an	=IQJDV
t:come to its	7HbF9I
t:comme suit :	EAFNIb
t:commenc on {x}	ELmNL3
t:commencement {x} ⏎	CKaDDB
t:como muy tarde	P:PY9L
t:compte n #	GMDLKc
t:con # días	GIAaAQ
t:concepto cargo abono	AECLKe
t:confirm that the	>NKNFb
t:consegna cialde :	KLFMBc
t:conto entro il	<DDB=h
t:contract eindigt op	MMbVH9
t:contract end date	@JaHLB
t:contract ends on	MMR@MQ
t:contract price ¤	dB=FNA
t:contrat # #	IG;MDl
t:contratto scade il	NMbLLA
t:copia di cortesia	BKEOLf
t:corso dal {x}	JHdHI@
t:cost ¤ #	T=GX9Q
t:could i have	eONNF;
t:council tax #	nHDNN7
t:council tax ⏎	eJLOO=
t:cover : from	LM4OOn
t:cover start :	KM9NKi
t:cover will stop	?NDNN_
t:credit to your	?EGNHe
t:crouch {x} mrs	KLBNMb
t:cs # date	BMGNKd
t:cs # ⏎	DMFMBf
t:cualquier entidad colaboradora	>IKKHa
t:cuenta # #	:BCKIm
t:cuenta de la	_YGKA=
t:cuenta ⏎ desde	HL@ILe
t:cuota # de	a8ELKH
t:cuota # ¤	1<UUJf
t:current month :	@HFMMe
t:customer # #	CMLOOc
t:customer name :	NOAONa
t:customer no .	^M@OKJ
t:d # ⏎	AFGLEb
t:d . pringle	LMANNd
t:d o b	EL5MIn
t:da pagare entro	qCHIX-
t:da versare entro	G@DI?b
t:dal {x} al	M=UIJP
t:dal {x} ⏎	,6a93S
t:dan moet uw	ANDS0[
t:dank für ihre	UJABe;
t:das geld bis	BKIFaR
t:das geld nicht	SDS;EW
t:das wasser wird	CF?K@j
t:dat het bedrag	aGECHH
t:data di emissione	ECBMHd
t:data di scadenza	4QgHG@
t:data valuta descrizione	GFIKHc
t:date : {x}	BBWF;Y
t:date amount ⏎	nfGLB%
t:date de prélèvement	BaNMNC
t:date description charg	CCNMMc
t:date detail out	DKJNLb
t:date due :	oMIMB1
t:date due date	VFBJ<O
t:date expiry date	VB>JDP
t:date flat garage	bHMOH@
t:date for payment	qEFMG1
t:date item amount	DAIL?b
t:date limite de	jB;_J1
t:date next payment	VB>JDP
t:date of birth	GM@MHq
t:date of commencement	DM1NIq
t:date of expiry	:GmIH7
t:date of inspection	MODOMa
t:date of issue	aD6GAW
t:date of maturity	8LXLGR
t:date of registration	@M2MLr
t:date of service	FLBNLl
t:date of this	5IaCBL
t:date ref detail	DIIOKe
t:date s :	9HZKCM
t:date valeur opération	EFIKHe
t:date without fine	aNINGC
t:date {x} {x}	ZH>LIP
t:date {x} ⏎	L7LEOY
t:date ⏎ {x}	sEaKC&
t:dated as of	JNCMMd
t:dated due amount	2MMOMn
t:dated {x} .	RL<MCd
t:datum splatnosti :	XIBH@N
t:datum vystavení :	gLDJA;
t:datum {x} ⏎	XI]D;B
t:day . ⏎	SJ:KQT
t:day for payment	HG@LA_
t:day new day	DIIK<k
t:day with us	:JWG7Z
t:day work :	HM4LEm
t:day {x} ⏎	6HCH0h
t:days . ⏎	SIaIFB
t:days of grace	cLFIH7
t:de # %	XL9LJY
t:de # a	DH?NHj
t:de # h	FKEL?f
t:de # mois	CEeACE
t:de # ¤	[T<K(M
t:de # ⏎	a>CL<K
t:de chf #	eA<GDA
t:de compte n	GMDLKc
t:de facturación :	EN?NLe
t:de la comunidad	aSFI?C
t:de la cuenta	HL@ILe
t:de la facture	FGEMLd
t:de la ley	FG9FAm
t:de nacht van	LLGMCd
t:de pago :	^a<HAA
t:de prélèvement montant	BaNMNC
t:de validité :	EKbJHB
t:de votre compte	7nCJG3
t:de votre part	NHLaZ4
t:de week van	FJGL<c
t:de ¤ #	]RZ:0B
t:dear customer your	;JZOKL
t:dear member ⏎	@JZNLU
t:dear tenant ⏎	rLJNC.
t:december ¤ #	>[KLGY
t:decorrenza : {x}	;IhKD?
t:decorrenza {x} ⏎	=E]HAU
t:deduct from your	WkFNH2
t:del # al	4D(?Z]
t:del puerto ⏎	dJGX@7
t:del {x} .	-SN@SU
t:del {x} al	]AQC*S
t:del {x} hasta	INhKI8
t:del {x} ⏎	R6H?GZ
t:delen : ⏎	nFHJ>4
t:den betrag bis	HHHGAe
t:den betrag von	GdKMM<
t:den eingang ihrer	IM@IMd
t:den ferien geht	GK?IGd
t:den zeitraum vom	aKHMLC
t:deposit ¤ #	lADL@;
t:der betrag wird	0aJMKL
t:dernier jour pour	Ca;aX;
t:derrama # #	Zd7MG1
t:derrama para el	jEJGH6
t:des tilleul ⏎	CKMLaD
t:des troi vallé	HKFMJa
t:des {x} et	FMJNJb
t:descrizione dare avere	GFIKHc
t:desde el {x}	U9O@MT
t:desde {x} ⏎	<@]<@M
t:detail debit credit	DIIOKe
t:detail out in	DKJNLb
t:di # euro	a;;G6M
t:di # mesi	DFQ;@a
t:di # ¤	a[CGI5
t:di {x} #	=KCMi;
t:di ¤ #	ZQ4=8Y
t:die # ¤	UeBEA=
t:die zeit vom	LO>ONe
t:die zweite halbzeit	GMFJaB
t:die übrigen termine	GMFJaB
t:direct debit .	@U>J>_
t:direct debit :	@WKKGR
t:direct debit of	:RHMMa
t:direct debit on	5YJK>X
t:dividend of #	=MLNH_
t:do not have	6M=GCk
t:do not want	LOKb?L
t:do {x} ⏎	GLJNKa
t:dob {x} ⏎	=BLI7i
t:doc no .	ENHOLa
t:doit nous parvenir	IJ;]KN
t:domain renewal invoice	gENLN;
t:don't charge card	bDKMKD
t:down . ⏎	<MMOMg
t:dr f .	BLKOIf
t:draw is on	;KAMYS
t:drei raten zu	cGKNH@
t:drie keer ¤	hBDMJ:
t:du # au	AK?JGi
t:du {x} .	WQ0@-d
t:du {x} au	AJTH6_
t:du {x} ⏎	;6s:E9
t:due # ⏎	=IFK6g
t:due : #	TFALa4
t:due : ¤	8T>L2k
t:due amount ⏎	R;DIES
t:due by {x}	ELCNKa
t:due date :	_9(Ec7
t:due date amount	x?KLI,
t:due date flat	bHMOH@
t:due date of	6LCK?n
t:due date {x}	"<8GU~
t:due date ⏎	xG=LB'
t:due for renewal	@?Z@BO
t:due in your	5EHN=n
t:due on :	iJAN@;
t:due on the	kJKON8
t:due on {x}	^JIN^>
t:due to be	=M5M9p
t:due to you	1B>J;s
t:due {x} .	4E?NEo
t:due {x} :	kOOPO6
t:due {x} paid	?NOOOb
t:due {x} {x}	>IJNLc
t:due {x} ⏎	K=-H_U
t:due ¤ #	^GAJ<I
t:due ⏎ {x}	vCCLF*
t:dura hasta el	BM^E@M
t:duración . el	B9XHCR
t:durata . il	NMaLJA
t:débit crédit ⏎	FJIMIc
t:délivré le {x}	GKfLF<
t:día de pago	bJKLM>
t:dû # ¤	p;<KL1
t:e # #	aJBNHD
t:e f .	LHVM?R
t:each . ⏎	gNHLI:
t:each on these	eGKOL>
t:each payable by	bMOOO>
t:effective date :	9INJD]
t:effective {x} ⏎	GHhC@<
t:ein . ⏎	BIWL7^
t:ein weiter jahr	U@=WDV
t:einer frist von	;J[TD:
t:eingang ihrer kündigung	ON@IMb
t:el # y	Y;=K=X
t:el banco el	CdAJHB
t:el importe ante	XLHD>O
t:el recibo de	GFCHCb
t:el tejado sr	aILLL@
t:el {x} .	SU=Hd?
t:el {x} el	<BHMHg
t:el {x} y	F[T<;N
t:el {x} ⏎	N7H3UX
t:emessa il scaduta	>LLOOd
t:emessa il {x}	JJ_L@E
t:en cour jusqu'au	MLoHI2
t:en cualquier entidad	>IKKHa
t:en la app	ZF8d4F
t:en la cuenta	Zc;<0F
t:en la junta	<GBIaL
t:en met {x}	<;5]8l
t:en recepción o	OG@a;V
t:en su cuenta	RRN?8U
t:en tres pago	[SLOK:
t:en troi fois	b2EKEG
t:en une fois	Y_FK@C
t:en vigor hasta	=JhIC<
t:end date :	?JVIJO
t:end of its	GNaNOE
t:end of the	XHA_<M
t:end on {x}	8LdRB>
t:ending # on	[T4LGF
t:ending # ⏎	=cZLC<
t:ending in #	Eb?HLI
t:ends on {x}	]B<RCN
t:ends {x} ⏎	b;@JES
t:entidad colaboradora .	>IKKHa
t:entre el #	Y;=K=X
t:entre el {x}	DFENFf
t:entre le {x}	B@BJYT
t:entro il {x}	P2*<Q_
t:er bijna op	DAfMF=
t:er ist fällig	f8HLHA
t:er pago #	J[OOO7
t:er versement #	Q?LNOR
t:erteilen . wir	EHLKKa
t:erteilt . bitte	h>IJC<
t:es am {x}	HLAJNa
t:es de #	YJ@aHB
t:es el {x}	YF@H_?
t:es sind zu	aNOPP@
t:escrito hasta el	GJ9R^I
t:est valable jusqu'au	FLlIV0
t:estimat tax ⏎	lFOOL6
t:estratto conto al	LGGKKa
t:et main d'œuvre	@DnF:2
t:eur # by	gKDMED
t:eur # ⏎	jQ=D85
t:eur . ⏎	W?BZEO
t:eur fällig am	L@ENH^
t:eur ⏎ due	bJMNC;
t:euro # .	pE4B>8
t:euro # ⏎	y8.C<.
t:euro . ⏎	PDO4KW
t:exces ¤ #	9J[NOX
t:exigible le montant	fKLLM:
t:expiration date :	@GNIFV
t:expiry date :	EIcKIA
t:expiry date next	VB>JDP
t:f # #	D@UHAZ
t:f # ⏎	ENBOMe
t:factura # #	BLMOLc
t:facture du {x}	UB=JE_
t:facture f #	]H@ONM
t:facture vers le	HIKMFc
t:facture ⏎ échéance	iB9NM8
t:factuur # #	O9:LIa
t:factuur # datum	BLBMHf
t:faktura # ⏎	i?DLG9
t:faktura ⏎ datum	&JFICz
t:fall due on	qF8K>5
t:fall to be	hNWMJ5
t:fase # {x}	FMFNIc
t:fattura # #	BIINMf
t:fattura # del	SF7MHa
t:fattura n .	Y@CNNT
t:fatura tarihi :	eD5G<@
t:fecha de cargo	[N?G?J
t:fecha de compra	<HaKAK
t:fecha de emisión	]E;LCS
t:fecha de nacimiento	JMFNHe
t:fecha de vencimiento	J8[D;T
t:fecha límite de	T@[BFH
t:fee for the	HaBNLF
t:fee letter of	aJLNLB
t:fee of #	aLEJHD
t:fee ¤ #	<YUH>X
t:fees ¤ #	TaGKH/
t:fell due on	NM@LK[
t:ferien geht es	GK?IGd
t:fermé du {x}	MM:NKh
t:festgesetzt # ¤	sAJMJ-
t:fill in the	DNJMc>
t:fin de la	AFVE;T
t:fin de validité	ILhLK8
t:final balance ¤	T?FMJX
t:final date for	cIAK[8
t:fine if paid	hNJON9
t:fine of rs	iMDNE9
t:fine ¤ #	9HLLIh
t:fino a {x}	TIMX>J
t:fino al {x}	8X8FGc
t:first aid certificate	ELaL=G
t:first half ¤	U>NNKN
t:first installment ¤	eOPPO;
t:first of each	a=ENOR
t:first payment :	gFNNM;
t:first payment due	L<NOLZ
t:first payment on	fEOPN=
t:first ¤ #	[W@LIB
t:fit bathroom ¤	hKOON:
t:five work days	GMCMIa
t:flat # #	@M9NHl
t:flat garage total	bHMOH@
t:follow : ⏎	rDKNK1
t:for # #	eJaMH6
t:for # days	.HMJ@g
t:for # month	,;hM9W
t:for # on	CMENaE
t:for # year	6JAH?k
t:for # ⏎	;K5J?n
t:for : callum	<KAMEj
t:for a fixed	JMkBF6
t:for a new	8L^D9V
t:for a year	;JY[W2
t:for another year	:E1j5_
t:for good on	bFLJ=G
t:for it on	SaBMFC
t:for jury service	KN>MWN
t:for one year	:KgKH>
t:for payment :	hFBM@>
t:for payment by	AMNOKa
t:for the first	NJ7IZS
t:for the fridge	EMFLaC
t:for the new	=G>LaY
t:for the next	;^A]=S
t:for the period	:JIJAb
t:for the price	@L3KAq
t:for the spring	SJGMe7
t:for the winter	AM@NGe
t:for the year	ZBBE4W
t:for this month	PL>KJZ
t:for three year	8HhCBH
t:for twelve month	MLaLHE
t:for two year	8GpJ>5
t:for you ?	EL=i9A
t:for you on	6I<L]W
t:for you to	YI5LYM
t:for you until	bL^IW)
t:for your book	YJLMi8
t:for {x} and	bIALO?
t:for {x} to	.H5MZa
t:for ¤ #	72"_Ho
t:forma de pago	Jb:F<L
t:fr # #	<?CJBn
t:fr . #	Ma.B5S
t:frai de #	4J>JDp
t:frau mag .	EH:LGi
t:frau ursina caduff	LLBMMa
t:free . ⏎	IM<MaR
t:free cancellation until	CG:4aO
t:free of charge	@FYESJ
t:fri {x} mon	GIIM7k
t:friday {x} .	9JBMAk
t:friday {x} monday	@MFMDj
t:friday {x} ⏎	gMENMG
t:friend of the	9@[LEN
t:from # :	;@cG9M
t:from # am	7K?MEh
t:from # pm	CK=MO^
t:from # to	<H9KgC
t:from you by	bAQXW.
t:from you on	[C@JEL
t:from your account	Va=JHC
t:from your bank	Eb?QFC
t:from your card	d@3FEL
t:from {x} #	IMlL:7
t:from {x} .	gEA>@N
t:from {x} and	EK[J?P
t:from {x} so	bMXME;
t:from {x} to	LBdECE
t:from {x} until	:HMFVT
t:from {x} up	CMhLI:
t:from {x} ⏎	]?^AG>
t:from ¤ #	"PJC5r
t:fund ¤ #	cADLDA
t:fällig am :	D6]I1R
t:fällig am {x}	^5ELHP
t:fällig werden :	Q^5F84
t:fälligkeiten : ⏎	dhALA(
t:für das jahr	a<ACHI
t:g # #	?H]KGJ
t:gaat in op	FX7CC_
t:galette des rois	;HBIWW
t:garage total ⏎	bHMOH@
t:geb . {x}	=@OI;c
t:geboren {x} ⏎	IL=NLg
t:gebühr # ¤	_=IZCN
t:geht es am	GK?IGd
t:gekündigt wird .	?EaB;P
t:geld nicht bis	_M<@KP
t:geldig t m	HKK?CX
t:geldig tot en	INBJIa
t:geldig van {x}	MMrKJ0
t:gesamt # ¤	dQJLL0
t:gesamtbetrag # ¤	BFGNNc
t:gesloten op {x}	LNFNFa
t:get it to	aMDCR@
t:get one free	IN9NBg
t:get ¤ #	MC@IA^
t:gezin bakker omschrijv	>LMOMd
t:gilt noch bis	HHaIGG
t:go out on	HC4N@f
t:goed om te	HJBBCf
t:goes back to	=IFNFe
t:goes off on	3i9KED
t:goes out of	IeGMM7
t:goes out on	d8,LJI
t:good up to	>CZJDO
t:gst ¤ #	6ZGNLZ
t:guarantee on your	ELjNK6
t:guten tag frau	FKAKEd
t:guthaben # ¤	8?HKJi
t:guthaben von #	7JHKLi
t:gültig bis :	EKfLKA
t:gültig vom {x}	HLkJF6
t:h # #	_LeKI6
t:h # h	BMANEl
t:h # ⏎	<K8AR^
t:h . ⏎	GHYHb8
t:ha tempo fino	gFILEA
t:haben sie am	EMEMFa
t:haben wir am	?C^DFQ
t:haftpflichtversicherung wird der	1MMNMn
t:halbzeit . die	GMFJaB
t:half of the	[I@H4V
t:half price ⏎	@MBIJb
t:half year from	PK=MLZ
t:half year to	_HYIC@
t:half yearly charge	@CHNMf
t:half yearly in	CKNNNa
t:hanno tempo fino	2L<G:m
t:has been extend	GMfIG=
t:has been receiv	cMEa7?
t:has been renew	HKCJKa
t:has not been	jLCLE4
t:has to be	lD?aa"
t:hasta el {x}	J7@=Xa
t:hasta las #	:HoI>:
t:hasta {x} ⏎	P=UBQJ
t:hausratversicherung ⏎ beginn	IM^K9P
t:have been payable	BNONLa
t:have it by	II-UP_
t:have not receiv	>NMNId
t:have the money	LNAC;_
t:have the ¤	pMIIC4
t:have this by	jLIKV=
t:have to be	SM_XP2
t:have to pay	TM:GBV
t:have your check	oNGJ82
t:hear from you	*BKaYI
t:hemo recibido su	CJHMKc
t:het bedrag van	]/KNMN
t:hire charge ¤	~CJLG"
t:hire ¤ #	[G>MDR
t:ho # #	HNcMK@
t:hogar # #	GACMNg
t:hold it until	SE4JRY
t:hold the date	iNLON7
t:i # ¤	8=jEEE
t:i e .	V][ID6
t:ich bitte um	^MIHR>
t:id : #	GNFOLb
t:id : de	AF>N@d
t:if it is	aIMLCC
t:if it isn't	EKbB]>
t:if the money	hOEGD<
t:if this is	lLADS2
t:if we don't	>HWR_:
t:if we have	aKGI>H
t:if we haven't	YKaB?:
t:if you book	8MBH8o
t:if you can't	@ND;j;
t:if you do	JJ=dDV
t:if you don't	BLLg6B
t:if you have	9L[>SX
t:if you haven't	:J<aNM
t:if you order	?M7F:o
t:if you sign	FNJJ?a
t:if you want	CL^a;=
t:if you'd like	ZEQN[:
t:if you'd rather	WNFa=?
t:if ¤ #	YB9A>V
t:ihn ab am	:bJMKD
t:ihre anfrage vom	LNFNGb
t:ihrem konto ab	@^OOOE
t:ihrem konto ein	>hEHI8
t:ihrer haftpflichtversicherung wird	1MMNMn
t:il certificato medico	HIPJ>Z
t:il cimitero chiude	GM?LBe
t:il contratto scade	NMbLLA
t:il contratto è	MMi@G:
t:il importo ⏎	9LMONi
t:il scaduta il	>LLOOd
t:il suo abbonamento	FDdB<F
t:il {x} .	(Q:9cY
t:il {x} e	ICEI>d
t:il {x} ⏎	QHL8aD
t:im monat .	J<YITN
t:imola lugo ⏎	NMcML>
t:importe # ¤	Ia/GDP
t:importe : #	OSWG>G
t:importe fecha límite	FEaLIH
t:importo da pagare	jHMON7
t:importo ¤ #	Q]:IFH
t:importo ⏎ #	Y9BH?L
t:in # payment	fCNOO<
t:in . ⏎	X^?L9E
t:in a #	GNFOCg
t:in advance charge	CKNNNa
t:in by {x}	NH4IST
t:in conto il	JbKNI>
t:in corso dal	JGaHHC
t:in de app	DMBb8P
t:in de week	FJGL<c
t:in die zweite	GMFJaB
t:in drie keer	aHFNKC
t:in force since	LN@OMa
t:in full by	hK>IBC
t:in höhe von	Y@@KDS
t:in one go	nE>LA6
t:in our hand	WLIZ<G
t:in the book	ULBMb>
t:in the draw	DNJOMa
t:in the hall	HMEN6n
t:in the office	IK@UYN
t:in the post	8JCKVc
t:in the shop	_L6HJR
t:in the week	3FaK:U
t:in three instalment	AJOOPa
t:in tre parti	Q@FMFV
t:in twee delen	V9FJ?R
t:in twee gelijke	G]IJ@P
t:in two part	UA?MIU
t:in writ by	>K2aQX
t:in your account	#@=GTr
t:in your area	KLGMAc
t:in your bank	*::I6}
t:in your name	ALgL[8
t:in your road	CM<MaU
t:in your street	IOEOHa
t:in ¤ #	JDdNLA
t:ingangsdatum {x} ⏎	D>lG@5
t:inicio : {x}	8HHK>]
t:inicio {x} ⏎	AHmIA4
t:inkomstenbelast # teruggaaf	1GMNNo
t:inscription . #	:NOPPf
t:inspection due :	CFoL'?
t:installment of ¤	dHENOC
t:installment ¤ #	g<INLI
t:instalment # of	N8>JIY
t:instalment # ¤	c]OOO,
t:instalment : {x}	lJNOO5
t:instalment are due	jHKNF<
t:instalment of chf	bMOOO>
t:instalment of ¤	C4HMMe
t:instalment will be	0SDMHh
t:instalment ¤ #	>YHLL[
t:instalment ⏎ #	mABIJ6
t:instead of {x}	YK:LGa
t:int . #	CIANKj
t:into your account	/DEL]a
t:inv # ⏎	aDBK?J
t:inv no :	DMGLFi
t:invoice # #	9MFNGn
t:invoice # due	6LMNFl
t:invoice # of	GMMOOa
t:invoice # ⏎	SB@I;R
t:invoice date :	aJFLJJ
t:invoice no .	5LEMMz
t:invoice no :	4LJMFn
t:invoice number #	qMIMM0
t:invoice ⏎ date	?NJNIf
t:invoice ⏎ due	~JEL?"
t:ip # server	BIKMNb
t:is book for	OA1JRY
t:is clos on	9K:N:p
t:is due by	CaQI]*
t:is due for	8CaI>L
t:is due on	V90KaJ
t:is due to	.HhI=O
t:is enclos .	eJ<NHV
t:is fixed for	GM=N_J
t:is for one	<LcLKA
t:is free for	:M9N7n
t:is gesloten op	LLHNGc
t:is good for	@NpLC1
t:is good through	=MaOLQ
t:is good until	<K^L_9
t:is held until	VI5LHX
t:is made on	XL<MJU
t:is not a	:I<I9m
t:is now due	dLJOKA
t:is on its	>JCL<j
t:is on the	VK:NaF
t:is on {x}	BJ>IAg
t:is over on	F7_IBL
t:is paid by	hL>LL=
t:is paid in	gMHNL9
t:is payable on	DKCNJa
t:is ready .	4bGMc=
t:is to be	~D,H0-
t:is up on	%>hE6G
t:is your to	XN[JD?
t:is your until	=OnLF5
t:is ¤ #	fH(A*L
t:issu : {x}	aJ=LUA
t:issu {x} ⏎	hAMG8E
t:issue date :	CMENJe
t:issue date expiry	VB>JDP
t:issue date {x}	aIUMEC
t:ist am {x}	4IX?K_
t:ist bei uns	EMEIFa
t:ist bis zum	FNAEbH
t:ist fällig am	k6BLC<
t:it . ⏎	CF4J3p
t:it back by	IK>CXT
t:it by {x}	=I>KSe
t:it can be	7LiH7E
t:it ends on	FJnRC1
t:it has to	VNHE7V
t:it in the	[K@FPF
t:it in your	/LDK<q
t:it must be	LM9J[S
t:it no later	bL:8]6
t:it off by	O;GHXX
t:it on {x}	;L]L9^
t:it out by	TL?F;Z
t:it reach us	nNHF;8
t:it runs out	EMdNM@
t:it stop on	8M]JMM
t:it to me	hNFJ9=
t:it to the	SJ8J;i
t:it to us	TM=?b0
t:it to your	W@ANIQ
t:it up by	kM9J;?
t:it was due	6MGNEj
t:it will be	/@QI:^
t:its end on	ELlLL8
t:jaar tot en	KLYF?P
t:je # ¤	dWGLH8
t:jeweil # ¤	T^EMH:
t:jeweil per lastschrift	@dJLK=
t:john smith ⏎	BNEOKg
t:jury service on	LOAOBh
t:jusqu'au {x} ⏎	Y@V@8O
t:k # ⏎	<I@N?l
t:kan t m	@H7^WD
t:kan tot en	WL,Qh*
t:keer ¤ #	hW@IG2
t:kindly let us	bLCGO:
t:konto ab :	@^OOOE
t:kontoauszug # #	ELKNKb
t:kraftfahrtversicherung {x} rechnungszeitraum	fEFKF=
t:kristof vanmechelen ⏎	FMJMKa
t:ksh # ⏎	YE6C:X
t:kundennummer # #	BJDJGd
t:kyle renshaw born	LJ@MHd
t:können sie bis	2NS4f4
t:kündigen sie bis	AN<eD@
t:la cuenta de	acFJ@6
t:la cuenta del	hBAG;N
t:la cuenta ⏎	HL@ILe
t:la invitiamo a	aLGJHE
t:la junta del	:GAITX
t:la ley #	FF9EFl
t:la preghiamo di	fJGE=>
t:la prova di	AXeIE7
t:la période du	GLKOLa
t:la sua polizza	LKhNL9
t:laat het ons	CJVaI7
t:landlord gas safety	NNEMMa
t:las # :	9I_@KN
t:last date for	[GWKc+
t:last date without	aNHMFB
t:last day :	4JPE=[
t:last day for	Z<H@LM
t:last day of	)Ga?2R
t:last day to	?A/ap3
t:last day with	>MPI<a
t:last day work	HM4LEm
t:last service :	@LSK?V
t:last time on	XLaKD>
t:lastschrift {x} {x}	AbKLL?
t:lastschriftmandat erteilen .	EHLKKa
t:later than #	NF<h>>
t:later than {x}	;ICLLi
t:laufzeit # monate	=XX[C5
t:le : {x}	1[c>9E
t:le feste .	ILGMDb
t:le montant ⏎	fKLLM:
t:le {x} #	7]bL@=
t:le {x} et	VX;GNH
t:le {x} ⏎	J1La=Z
t:lease : {x}	IF;MDk
t:lease begin on	KMaLFD
t:lease expir on	MOaJa6
t:lease is up	?LQNJU
t:leav us on	8F?GDl
t:leav your account	kX?IJ(
t:leav your bank	dJBFa3
t:leave your account	NU@CIN
t:leave your bank	9iDLN:
t:left . ⏎	CFIN;a
t:left : #	ENfLD6
t:left on your	TaSNH=
t:left us on	JMDNJb
t:leistung zeitraum netto	DJbFCC
t:let me have	LNIIa9
t:let me know	<N<JcG
t:let us have	jI8?U*
t:let us know	9JQ[JM
t:letter of {x}	[J?MKM
t:lieu de #	=dFIJD
t:liever niet ?	9HTi04
t:limite de paiement	oCFIL6
t:limpieza parqu serenazgo	N_HGE;
t:line . ⏎	JMGNMa
t:linea # #	@DVIDR
t:llega hasta el	MNbJI?
t:lodg with the	NF?LRY
t:look after your	EHIL?]
t:look at your	?KAN;l
t:look for it	QHDL;a
t:look forward to	RMFJaA
t:look out for	K>9I1e
t:loonstrook periode #	LO?MLd
t:loopt af op	E2fGBG
t:loopt t m	AHS9=U
t:lr # kxd	@L[M<R
t:lugo ⏎ validità	NMcML>
t:luis ortega ⏎	JNJOIa
t:läuft bis zum	LOqFL2
t:läuft noch bis	IM@LKe
t:límite de pago	S??EHT
t:líquido # ¤	>BJMMe
t:m # ⏎	LBEMEa
t:m . et	=HFNLg
t:m . on	TGcI:@
t:m . ⏎	BLEVaB
t:m {x} ⏎	F?Z?;S
t:maak het bedrag	hHHLI:
t:may use the	JOaL@I
t:me have it	FOJJd:
t:me know by	<N<JcG
t:member # #	KM@MJd
t:member since {x}	INbKIA
t:membership has been	>KQHLW
t:mensa # periodo	aGENNC
t:merci de nous	[L@YP<
t:mese . ⏎	:E6d5U
t:mesi . ⏎	IE?HQa
t:met {x} .	E>AYEa
t:mijnheer kristof vanmechelen	FMJMKa
t:minimum payment ¤	F6KIEa
t:minut of the	IOMOAc
t:mit einer frist	;J[TD:
t:mo {x} do	GLINJb
t:mois . ⏎	@=*b=b
t:mois de décembre	FIBMBi
t:monat . wir	<GFG[^
t:money in by	aOKMDD
t:monsieur ⏎ votre	IGhKH9
t:montant # ¤	Db?HGB
t:montant : #	:N9HIa
t:month . the	>KVKa8
t:month . ⏎	JA1C:o
t:month commenc {x}	AMkNM6
t:month ¤ #	jEDKH=
t:monthly service fee	>HDLMf
t:more due on	iJLON9
t:mot runs out	KMfOL9
t:movimiento de la	HL@ILe
t:mr b .	=I?LFg
t:mr t .	KJLNDe
t:mrs a .	NM=NLf
t:mrs p .	MJHNJa
t:ms r .	ML?ONc
t:mump röteln #	FMANEh
t:muss bis zum	TN@^D>
t:must be in	uMACB/
t:must be lodg	BM[J^4
t:must be paid	_K>KAI
t:must be receiv	^J=BWA
t:must be with	FG3ZD^
t:must have left	9MjA4H
t:must have your	SL>]X4
t:must pay the	CNHMHa
t:must reach the	6DGaWI
t:must reach us	NG;@TW
t:must tell us	FN:VY@
t:mutuelle des troi	HKFMJa
t:muy tarde el	C>QZ9N
t:más tardar el	]=7UHG
t:n # #	AIGGBe
t:n # ⏎	bAVH9G
t:n . osei	YF>JLJ
t:n º #	/9OJGg
t:nach den ferien	=H8F7p
t:nachzahlung # ¤	i5=HEQ
t:nata il {x}	JI<N7l
t:nato il {x}	JK=M<j
t:need it by	lNBG9?
t:need to be	AJgC[-
t:need to know	FLa^<@
t:need to pay	LJ>JEa
t:net # days	eKHMH<
t:net # ⏎	lASJ<7
t:net pay #	-<_MGg
t:netto # ⏎	5<JJDm
t:netto ¤ #	9=BMNk
t:netto ⏎ #	DJbFCC
t:new balance ¤	nMOJI3
t:new day ⏎	GLJL<i
t:new york ny	fDNOL;
t:next bill date	ZEdKG6
t:next check up	;F:KbM
t:next inspection due	=CgDB4
t:next meter read	CFJN9i
t:next payment due	SY<ICL
t:next scan is	3GELSa
t:next schedul read	;@@GCk
t:nicht . ⏎	AK8IWX
t:nicht bis zum	SNB]J@
t:nicht tun .	Ac?YB>
t:night from ¤	DKKNIe
t:no # #	<MHMAl
t:no # ⏎	@CXH>P
t:no . #	GEeCDN
t:no . :	>NIMKh
t:no : #	6K;J=y
t:no cs #	CNJNMb
t:no earlier than	:MbA5a
t:no hard feeling	8J>jV7
t:no later than	ZAE[S?
t:no longer be	@LVMHO
t:noch # ¤	RD<EGV
t:noch bis zum	@H]@2T
t:noch bis {x}	DK>LAk
t:non oltre il	TEHW=P
t:noon on {x}	UNCY;W
t:normally ¤ #	GOGNKa
t:not a bill	EI@MCf
t:not for you	HL<o2?
t:not have to	6M=GCk
t:not later than	OEQ9XL
t:not paid by	RM@MJS
t:not receiv it	>NMNId
t:nota di credito	EIKNMa
t:noth to pay	4FDM>r
t:notice . ⏎	Ra8I4R
t:notice date :	JMHHKa
t:nous au plus	5L2hJF
t:nous avant le	7K8]T:
t:nous avon bien	DGHJAd
t:nous faire parvenir	aJKHHB
t:nous vous remercion	[KEDZ9
t:now ¤ #	NBaFb6
t:nr . #	'=ZENa
t:number # #	fHOHE@
t:number # ⏎	aGUK<D
t:number . ⏎	;NCNLj
t:number ending #	@LLOIc
t:nur # ¤	BI7H;j
t:nur noch bis	?Ka?9R
t:nur vom {x}	KNBOLc
t:nº # #	<CHNMg
t:né le {x}	>KTMEW
t:o # #	YL:JAU
t:o . box	HL=JIe
t:o b .	EL5MIn
t:o por transferencia	[G@FGS
t:of # %	RJNJ9S
t:of # :	]I8LAN
t:of # is	UL9MIT
t:of # minut	:I?MEm
t:of # month	HMiLL=
t:of # on	9b:NMO
t:of # was	GDJONc
t:of # will	TC8MEa
t:of # ¤	]6CMMK
t:of # ⏎	p@GC0=
t:of birth :	JNCNIf
t:of birth {x}	IODOJb
t:of chf #	bMOOO>
t:of each month	:a=LGU
t:of eur #	dNMNHA
t:of expiry :	MNdON=
t:of expiry date	IJgMB8
t:of inspection :	MODOMa
t:of r #	]X?KAC
t:of rs #	OCNK?X
t:of rs .	TW;I^A
t:of the month	bBEDCI
t:of the old	JNdN<F
t:of the season	<NDTB_
t:of your account	QgAKJ1
t:of {x} and	WL<NJW
t:of {x} to	[LbON9
t:of ¤ #	UTJG>U
t:off if paid	=KJLLc
t:off on {x}	>EAK<p
t:off when you	JNAONa
t:off your card	LX6D>Y
t:offen # ⏎	:?>LDh
t:offen . ⏎	iFZI<8
t:offic are clos	CNFNJb
t:office by friday	eOH?3Z
t:office of the	>L>L>o
t:og link ⏎	DMAKaL
t:ohne abzug bis	aNLJKB
t:om te weten	HJHACc
t:omschrijv vervaldatum voldaan	>LMOMd
t:on . ⏎	VA@JC^
t:on : {x}	EJ@I*l
t:on account for	gMNOJ?
t:on account ¤	bDNNHE
t:on file :	=DDMLc
t:on its way	3[CL<c
t:on or about	AZAL>a
t:on or after	+TDE@s
t:on or before	a<MZGB
t:on or just	TP=GEP
t:on our account	aMMNM@
t:on sale until	LNDLEb
t:on the back	_A@K>K
t:on the day	SGAK?X
t:on the first	p8<JB8
t:on the last	0SNJFa
t:on the register	7MaMWL
t:on the van	NM@L[N
t:on these date	eGKOL>
t:on your account	>9gJBI
t:on your bill	UaEON>
t:on your card	22aG8a
t:on {x} .	I7QMWR
t:on {x} :	HGSL@Y
t:on {x} ;	L<1?V_
t:on {x} and	PQTI-V
t:on {x} at	@FTGPX
t:on {x} for	OL5a<X
t:on {x} or	BKGJKd
t:on {x} so	aJ]J3@
t:on {x} to	EBoNE5
t:on {x} with	6IbLCE
t:on {x} {x}	RV9K>W
t:on {x} ¤	]H_MM2
t:on {x} ⏎	CY^9R@
t:on ⏎ #	.@LLBo
t:one line .	JMGNMa
t:op onze reken	^H>F@P
t:op uw reken	:CYGEZ
t:op {x} .	f7)4aA
t:op {x} en	JYRRU>
t:op {x} {x}	WCAM>]
t:op {x} ⏎	X=S5X?
t:open balance #	;KJMFj
t:open balance ¤	9GIOOh
t:open {x} ⏎	[HXES>
t:open ¤ #	aGDJ@E
t:opzeggen kan tot	GK7k2M
t:opération débit crédit	EFIKHe
t:or after {x}	GNXL:[
t:or before {x}	OB1=4d
t:or just after	OP=HFT
t:order # #	HKGOGe
t:ore # del	=BhABE
t:ore # ⏎	<EID2j
t:other ¤ #	h@ING?
t:our account by	gKFFD>
t:our hand by	QMJ[=K
t:our record show	RMbL[6
t:our ref :	BMHNLb
t:our ¤ #	Q<?MNX
t:out . ⏎	CL?LSb
t:out in balance	DKJNLb
t:out of date	DLoNH1
t:out of service	MO>OLd
t:out of the	4HJEn5
t:out of use	:F4HCk
t:out of your	Pg4GHA
t:out paid in	CEOPOa
t:overzicht gezin bakker	>LMOMd
t:owe you ¤	4KGMIm
t:owe ¤ #	gBFHF@
t:owe ⏎ service	?MXMFN
t:owing ¤ #	Z9HG]+
t:p . a	=D]DBM
t:p m .	TA7cYA
t:p o .	HL=JIe
t:p s .	AFIM?i
t:pagabile fino al	jJ:BA7
t:pagar # ¤	aY9B@7
t:pagar ante del	VACK8[
t:pagar ¤ #	U^:IH6
t:pagare entro il	bIGJCG
t:pagare entro ⏎	jHMON7
t:page # of	RD"H=f
t:pago # ¤	J[OOO7
t:pago de ¤	d<JOJD
t:paid . ⏎	bL:KX<
t:paid by :	bOKON<
t:paid by card	:<GIBl
t:paid by the	1NFNJp
t:paid by {x}	^GWG@C
t:paid for by	JNDM=^
t:paid in balance	CEOPOa
t:paid in full	?HhJBC
t:paid into your	=HINNf
t:paid no later	aNJII@
t:paid on or	bNIJLE
t:paid out paid	CEOPOa
t:paid to you	/K8JDx
t:paid up to	<NmIH6
t:paid with thank	ANKOKa
t:paid you owe	BNNONa
t:paid ¤ #	%?QH:v
t:paid ⏎ #	P@EKGU
t:paid ⏎ balance	vNOPN+
t:par carte le	>I8I=k
t:par mois .	E?3N9o
t:para el ascensor	cJMJK=
t:para el tejado	aILLL@
t:para evitar la	ZK=aD8
t:parcela : r	aHNOPE
t:parent portal .	bDKMKD
t:parqu serenazgo total	N_HGE;
t:part and labour	=LYGDN
t:part due date	bHMOH@
t:part eur #	aLENHI
t:part {x} ⏎	XA9GCP
t:parvenir pour le	ZGIK6W
t:pass on to	@MGOCh
t:pay # ⏎	/<_NGe
t:pay : ¤	rAOOG1
t:pay as follow	pDKNL3
t:pay at the	bMLM?E
t:pay by :	dDFM_4
t:pay by {x}	AIIKcL
t:pay it by	eJ[NK9
t:pay no later	lKLFI:
t:pay on or	gHHMN@
t:pay period :	FNGOOa
t:pay period {x}	;J>MKo
t:pay r #	ANKNMa
t:pay the first	PaOOM8
t:pay this amount	iIBLF;
t:pay this by	cNLNM>
t:pay within #	>IdNGY
t:pay your premium	ZMfOJ5
t:pay ¤ #	eE>I=I
t:payable au plus	uMJFH,
t:payable by you	rJKNC.
t:payable by {x}	;H^N?a
t:payable in two	bJLMJ7
t:payable to you	/JAMDn
t:payable ¤ #	]9CM>Q
t:payer # ¤	QM7CES
t:payer au plus	_HIG=V
t:payer pour le	V?EI[K
t:payment . ⏎	aHGMLF
t:payment : {x}	BHGNDb
t:payment : ¤	p>OON3
t:payment date :	4HMNNm
t:payment due :	E5@K@a
t:payment due date	O3DKBX
t:payment due {x}	w?ILD2
t:payment due ¤	qJOPO0
t:payment is due	KbFNG7
t:payment must reach	BIF41g
t:payment of #	aHLNIB
t:payment of ¤	?WAEFa
t:payment on account	p:LME5
t:payment on {x}	KCCMBa
t:payment to you	,CGKEv
t:payment will be	5]CMC^
t:payment ¤ #	Ae>F<N
t:penalty charge notice	KLIJKa
t:penalty of ¤	cKFLKA
t:penalty ¤ #	pIKMG5
t:pendiente # ¤	iAEIC=
t:pendiente desde el	]GGK>O
t:pension ¤ #	6=JLNl
t:per child .	JMKHaB
t:per la disdetta	GI@cI?
t:per lastschrift {x}	@cJLK>
t:per maand .	@RZUJM
t:period : {x}	=I^G?K
t:period from {x}	MNjNM6
t:period of #	DNaNKH
t:period {x} to	S@aFGC
t:period {x} {x}	X@8LKV
t:periodo de facturación	EN?NLe
t:periodo facturado :	=MKNNe
t:periodo voluntario :	^E8HHI
t:periodo {x} al	GKCNMd
t:pièc et main	@DnF:2
t:plan ¤ #	Ja>ZBC
t:plazo de pago	eHEL_5
t:plazo hasta el	mIAG@3
t:please bring the	YMJMb3
t:please disregard the	ANOOJa
t:please ignore the	9MFMAi
t:please let us	jNEP?@
t:please pay :	dJONO@
t:please pay as	pDKNL3
t:please pay by	dEKJW9
t:please pay the	k^NNI,
t:please pay within	6KfOMa
t:please pay your	fJeOG/
t:please return the	XOJIX=
t:please send us	dMNKKE
t:plot # b	@L7LGo
t:plus tard .	KHDMHb
t:plus tard le	R?GRMO
t:pm on {x}	;K<Z=e
t:policy effective date	EM2LLn
t:policy expir on	LOaOHA
t:policy hp #	KL=LMd
t:policy no .	8KEMLh
t:policy period :	LLaHGB
t:policy period {x}	XMsKM+
t:policy start date	IOaNHA
t:policy will be	UI;FKd
t:por # ¤	:G;i?@
t:por su banco	[Q=B>H
t:por ¤ #	<YILLU
t:portal . we	bDKMKD
t:pos leistung zeitraum	DJbFCC
t:post detail amount	JMLOIa
t:post to you	?KZK8W
t:pour le {x}	X?>Ea?
t:pour un an	:PRQ=U
t:precio garantizado hasta	DLUC>S
t:premie ¤ #	9GW_FH
t:premium of ¤	_:HNMK
t:premium ¤ #	SaZCA8
t:prend fin le	<EfHBA
t:present cover runs	LNeOO;
t:prestation période montant	DJMONa
t:previou balance ¤	5BMMKl
t:price of #	CLCKBb
t:price of one	DM?NBf
t:price ¤ #	eS_WH/
t:prima . ⏎	KK?KCe
t:prima rata #	G9HLK]
t:prise d'effet :	>HeL@A
t:prochain versement :	;9BL=l
t:prochaine facture vers	HIKMFc
t:promoción válida del	LM?NMd
t:property tax ⏎	nMKMI1
t:prossima consegna cialde	KLFMBc
t:prot . #	GIDOLe
t:prélèvement montant ttc	BaNMNC
t:période : du	IW?NLX
t:période du {x}	KL<OLi
t:période montant ⏎	DJMONa
t:póliza hogar #	E@8MNn
t:quarterly tax ⏎	jJNNI6
t:que vous avez	BF=G>h
t:quota ¤ #	:BYJI_
t:r # #	jF>C1D
t:r # ⏎	QK>E8]
t:r . adeyemi	4mGII5
t:r . ⏎	2L<NEw
t:r l .	BJDNKi
t:r ¤ #	aHNOPE
t:rata # euro	I<JLIa
t:rata entro il	bJJKBB
t:rata fr .	PaGNI8
t:rata scadenza importo	_9CH>E
t:rata scaduta il	@GINJd
t:rata ¤ #	cLNIG=
t:rate # %	Q@UIEM
t:rate # ¤	eIKLN=
t:rate of #	=KINH_
t:rate on your	7I^MJH
t:rate ¤ #	:;LJIh
t:raten zu je	fFKNH>
t:reach the secretary	?G@UaB
t:reach us .	gKAID>
t:reach us no	dNG>X8
t:reach us on	:KAIDm
t:reach you by	/H5B8v
t:read date ⏎	BGDHIb
t:receipt no .	HNJOMa
t:receipt no :	IMGOHc
t:receiv it by	>NMNId
t:receiv your payment	@MOPPa
t:recepción o por	OG@a;V
t:recevrez # ¤	8GIHHi
t:rechnung # #	5?=KGq
t:rechnung # vom	9HGNIi
t:rechnung nr .	aJ6LGL
t:rechnung vom {x}	M::J?a
t:rechnung ⏎ fällig	s36KE2
t:rechnungsdatum {x} ⏎	Oa;F<N
t:rechnungszeitraum : {x}	R>=G>X
t:recibo de #	M:IKLb
t:ref detail debit	DIIOKe
t:refund ¤ #	ECFG<c
t:registrato il {x}	CJfMC=
t:relevé arthur zélie	HMENLa
t:relevé de compte	DFBKBe
t:remain balance ¤	eOOPO>
t:remain ¤ #	UH]MA5
t:remind you that	RMeKH9
t:renew automatically on	G?VAKW
t:renew for a	EODaEH
t:renew on {x}	NJ9dS5
t:renewal date :	ABaDJC
t:renewal invoice ⏎	gENLN;
t:rent for the	fG:J:D
t:rent this plot	FOCNLc
t:rent ¤ #	d@CHCB
t:requir to pay	aLJONA
t:result will be	HJDOIe
t:return the slip	ZN_AE;
t:return this slip	KK8^T5
t:return to you	<HDN:h
t:rm # ⏎	SJ:LDc
t:roll over for	@KALMd
t:room # ⏎	CF<L[P
t:rs # .	^HDL?H
t:rs # is	eNIMJ:
t:rs # ⏎	]A4G1Q
t:rs . #	gI%DT?
t:runs from {x}	bE9HPR
t:runs out on	KFiBK>
t:runs {x} to	[J9NLa
t:régler avant le	aH;D9O
t:régler en troi	aEFNGC
t:résiliation avant le	DL?bH>
t:röteln # :	FMANEh
t:s # #	=M<LJj
t:s # ⏎	XV28MO
t:s : {x}	AKnMI1
t:s a .	>DPLD_
t:s r l	GLINNa
t:s ¤ #	Z4KGTI
t:s ⏎ #	g]@C;'
t:s ⏎ date	HNIJAf
t:said no .	fGQKE8
t:saldo ¤ #	X62DDT
t:saldo ⏎ {x}	CKCNMa
t:samen ¤ #	g9;DFG
t:sc # ⏎	=LQMJV
t:scadenza importo ⏎	Z4CG<K
t:scadenza {x} ⏎	U65HVW
t:scaduta il importo	6KKOMl
t:scan is on	3GELSa
t:schedul read date	=FBHHg
t:schedule of payment	eBMLJ=
t:schedule ⏎ period	LM4OOn
t:school fees ⏎	bFOON@
t:school office by	bNJJFC
t:schrijven dit bedrag	WQMON=
t:schuldenaar mijnheer kristof	FMJMKa
t:se acaba el	_D]IE3
t:se ha renovado	bJ@9]6
t:se renouvelle le	HJaGK>
t:se termine le	:>f<=H
t:se tiendra le	IH@LI^
t:second half ¤	IHJN_:
t:second payment of	fNOPN;
t:second payment on	aEMNJB
t:seconda rata #	J@IMKa
t:see it by	NIBJ;a
t:see the one	JMGNMa
t:see you on	3K?M7p
t:seguro coche vencimiento	CKCNMa
t:sehr geehrte frau	;YRB8S
t:sehr geehrter herr	>GXATP
t:seit # .	?LQC:b
t:seit {x} ⏎	CGaA@G
t:send it back	3KaCBR
t:send it to	VLDK<_
t:send us a	9M=[e8
t:sent to your	CMDN@e
t:sepa lastschriftmandat erteilen	EHLKKa
t:sera coupée le	JIKOHa
t:sera prélevée le	IhJNM7
t:serenazgo total s	N_HGE;
t:server # #	BIKMNb
t:service charge for	gIAMH=
t:service charge ⏎	CKNNNa
t:service date :	;J]D<K
t:service date s	6H^JBK
t:service from {x}	JN9OLl
t:service period :	LO:MKh
t:shall be credit	>FFNHe
t:shall commence on	DM:HLj
t:share ¤ #	bJGNI@
t:should arrive by	NHCK<Z
t:should be in	SIGI1[
t:should be with	KL=HQX
t:shut at #	aMFMAD
t:si vous le	AJ=N?a
t:sich um #	DK?bHE
t:sich um ein	INFaMI
t:sie # ¤	mS<@F6
t:sie bis zum	FG@UYL
t:sie bitte bis	:LW[LD
t:sie den betrag	aIIGCS
t:sie haben bis	ZK>A>Y
t:sie haben zu	h7ILH=
t:sie so aus	AGLMMa
t:sie spätesten am	LF?@RZ
t:sie uns bis	DL7Kf4
t:sie uns den	JMGBb?
t:sign on {x}	WI@HGV
t:sign up by	>K>D6l
t:since {x} .	ZJZIX6
t:since {x} ⏎	?KEJCe
t:sind zu zahlen	aNOPP@
t:slip with ¤	lMHM9A
t:small busines check	@LLON_
t:so aus :	AGLMMa
t:so that it	aKFIS>
t:so ¤ #	e@EKED
t:socio # ⏎	4=>BIs
t:solde # ¤	U/VAGK
t:somm à payer	EKKNKa
t:somme avant le	fLGJG=
t:somme pour le	aNNMMB
t:son terme le	IKeJJ<
t:sort it by	fNIKD;
t:spend ¤ #	;JAMAl
t:spätesten am {x}	=H@MSa
t:sr . almansa	aILLL@
t:st half paid	?BHMEh
t:st half ¤	RaKMK-
t:start : {x}	9^HABV
t:start again on	X=HM7S
t:start on {x}	>JZMMM
t:start {x} ⏎	=@ZC@S
t:statement date :	GK@NIf
t:statement date due	[HBK<I
t:statement for the	JOBONa
t:statement no .	JMFMLa
t:statement of account	BK=MIk
t:statement period {x}	IO?MNi
t:statement will be	CFANIg
t:statement ⏎ this	GM?NL_
t:statu ⏎ #	b<DGFD
t:stellplatz vertrag geschlossen	KNgJF9
t:steuernummer # #	BMFNMe
t:stop at midnight	=MNKMW
t:subscription renew on	:e>]H9
t:suffit de nous	CI8bU>
t:suit : ⏎	EAFNIb
t:suite à notre	JMINJa
t:sul suo conto	<TGHE^
t:sum ¤ #	FCDMJb
t:summe # ¤	u@ILL,
t:summon to appear	COCN=i
t:supply and fit	gKOON:
t:számla kelte :	n>-C/6
t:séanc : #	aGANMD
t:séjour du {x}	NNAOOa
t:t # ⏎	1AJJbN
t:t m {x}	=<NY6Z
t:take place on	4I@MAv
t:take ¤ #	?l8EH?
t:taken from your	Ie@MKG
t:taken off your	]YFFW;
t:tard . ⏎	KHDMHb
t:tard le {x}	^G;>9e
t:tardar el {x}	PJBa?U
t:tax invoice #	7MMONk
t:tax invoice ⏎	+NGMA{
t:tax year to	GM6NKk
t:tax ¤ #	?EKNLd
t:tax ⏎ #	oHMNJ2
t:tax ⏎ first	fLOPO:
t:tax ⏎ if	lNKMI3
t:tax ⏎ payment	lFOOL6
t:tb # #	BIINNc
t:te betalen #	H5EMGa
t:te betalen op	pFKKN0
t:te storten voor	fHAL<J
t:teilen sie uns	?NSFa?
t:tejado sr .	aILLL@
t:tell the office	9KFU=e
t:tell us before	JNEGbA
t:tell us by	:I:jG<
t:tempo fino a	[H9D<X
t:tempo fino al	WB7>UN
t:ten laatste op	H;LZWH
t:ten work days	7N<KJl
t:term # :	?NBOJh
t:term # month	=IZFIL
t:term # {x}	CM5NKl
t:term : #	e@PH7E
t:term : due	rE=M9:
t:term : ¤	tMNOM+
t:term are #	gMHOL6
t:term begin :	FM6LHl
t:term begin on	@K@N@j
t:term date {x}	EN?MKf
t:term of this	FLANNc
t:term {x} to	?MWMCO
t:term ¤ #	a@JK3N
t:termijn uiterlijk betalen	gDMNM;
t:termijnen van ¤	CkEKF4
t:termine di pagamento	dC:H@J
t:termine ⏎ elterncafé	EKGLbB
t:teruggaaf aan m	1GMNNo
t:than {x} .	<KCMMf
t:thank for choos	jECON;
t:thank for the	?NMNLc
t:thank for your	=KFN^U
t:thank you !	DHGMBe
t:thank you ⏎	OICG<Y
t:that is by	RJ4Db@
t:that was due	ZN@OJO
t:that we have	WNGJZ4
t:that ¤ #	gDEJD@
t:the # st	mF@MK7
t:the # th	Ua3H7N
t:the agreement is	AN>LKk
t:the agreement you	MH@NLa
t:the amount due	gOFON;
t:the annual meet	BNNN:k
t:the balance of	aHGNLF
t:the bank holiday	PH=LFa
t:the book for	>NIOh<
t:the card ending	4o>HJ5
t:the card on	5W<KLU
t:the card you	:I1J@q
t:the close of	hKQI>9
t:the co op	VKCM=S
t:the date of	[K]LF?
t:the day before	ha=K:7
t:the direct debit	8XCGGW
t:the due date	DLCK?d
t:the end of	YDU[8A
t:the first of	mP=KF7
t:the first on	GaNLCO
t:the first ¤	eYDMJ1
t:the full amount	hNHLI:
t:the gate on	?LRMB]
t:the hall on	HMNO@a
t:the instalment of	X?FKJO
t:the keys on	@HeL8E
t:the last day	1JaVT@
t:the last on	^O?MFE
t:the last time	XLaKD>
t:the lease begin	KMaLFD
t:the lease term	8J]FJK
t:the lift is	FNEONa
t:the lot .	aNJM;X
t:the money by	UMBD<X
t:the new amount	99JNMm
t:the new rate	;_EOKL
t:the next one	NZ?MBQ
t:the next ¤	YaCLK5
t:the night of	]I=G:N
t:the office clos	hM?K@=
t:the one line	JMGNMa
t:the other ¤	h@INH>
t:the payment of	)dFNB]
t:the period :	EM<NLi
t:the price of	;G,JAy
t:the remain ¤	gLNOB=
t:the reminder dated	@NOOJa
t:the road is	RK;MJa
t:the salt road	H?=J]J
t:the school office	gNGJE>
t:the season on	<LRBEW
t:the secretary by	=F>Re@
t:the term of	>LaMKD
t:the treasurer by	lNBK=7
t:the week of	1GaK=X
t:the year #	kJEMK8
t:the year ended	HNDNMa
t:the year ending	6HWKDT
t:the year to	TK8J?c
t:the ¤ #	NA.A?d
t:then ¤ #	Z:HMJU
t:there is no	OJJJ;^
t:there is noth	>G=ODl
t:there will be	?JCM=m
t:these date :	eGKOL>
t:this contract ends	NNgIO:
t:this letter .	RM@Ha?
t:this plot since	FOCNLc
t:this visa expir	MMcON<
t:this will be	?ZYNLE
t:this year .	hB8HEH
t:this year's cover	aI3CId
t:three installment of	hMMOO7
t:three part :	?EFNLd
t:three year .	9HZDGY
t:three year and	EHaLIC
t:thu # #	HOHO@e
t:ticket for the	QLaI6O
t:tien hasta el	?KZ^?2
t:tiene hasta el	aH:Z:G
t:time . ⏎	XJTG2]
t:time up to	]MBST<
t:tip : de	MLDMIa
t:to # %	DI5NBo
t:to # :	:BmL7A
t:to # am	@L?NBm
t:to # clos	;NGM_M
t:to # pm	>N]IXC
t:to # ⏎	6;8FjA
t:to an end	6GZHAP
t:to be clear	iMJME8
t:to be given	bJ>H]0
t:to be hand	KIBFbF
t:to be here	eOEND=
t:to be in	dK<ZB;
t:to be lodg	VH>JWE
t:to be on	bNCMT=
t:to be paid	kG>D<?
t:to be settl	xJ:K:*
t:to be with	TK7Y[9
t:to do :	Ha?NJL
t:to end on	:JWHGQ
t:to have effect	DMcLD@
t:to have it	qMJJ?/
t:to hold the	hMIOM:
t:to its end	HMlNM3
t:to keep the	XKUJ?P
t:to keep your	e>QY6@
t:to make your	DJBMFd
t:to me by	WI@UAR
t:to pay .	hFGM>?
t:to pay :	y=@MA,
t:to pay by	>cHGAS
t:to pay in	ZaIMK9
t:to pay it	T;ELAa
t:to pay the	EH=J=b
t:to pay you	&MGMIy
t:to pay ¤	rO;G:4
t:to reach the	bNAIQ=
t:to reach us	cH?9^1
t:to reach you	<JCM>j
t:to renew .	GMaKIE
t:to renew please	UOFaAL
t:to stop it	;NFgBB
t:to tell you	MOUN?_
t:to the card	2a/J>h
t:to the end	AKCJGa
t:to the public	BN>NDg
t:to us by	bH-Xa,
t:to you .	:KIMFe
t:to you :	";BJ?~
t:to you by	+K=I5~
t:to you on	ACQD1f
t:to you up	?N_LIJ
t:to you ¤	8GIMLi
t:to your account	.Q=LFm
t:to your bank	K;SL<[
t:to your card	DLNa:W
t:to your saving	=aDNKI
t:to your visa	UT:LDP
t:to {x} .	EaQBRF
t:to {x} :	gK>LI;
t:to {x} ¤	bIKM@D
t:to {x} ⏎	U61B&j
t:to ¤ #	@ZUCaK
t:top it up	hB?MF=
t:tot # uur	KLYKa;
t:tot en met	O8[WGE
t:tot {x} .	>WSJIN
t:tot {x} ⏎	[@EOAQ
t:totaal ¤ #	YE4CFT
t:total # #	I56C^U
t:total # ¤	bS'?6H
t:total # ⏎	dCDLDE
t:total : #	d]DH@3
t:total : ¤	JbIJ8>
t:total a pagar	aQ:LI6
t:total amount due	>8ILGf
t:total chf #	TkAEG,
t:total due monday	f9JNIA
t:total s ⏎	N_HGE;
t:total to pay	yDNON+
t:total ¤ #	M],C3W
t:total ⏎ #	bHMOH@
t:totale # ¤	WT/E^?
t:totale # ⏎	SY=GBM
t:totale ¤ #	JP8C@Z
t:tran . post	JMLOIa
t:tratta imola lugo	NMcML>
t:tre mesi prima	HGi=>:
t:trip date :	ALdMH@
t:troi fois #	aXFLE=
t:troi fois .	K7LMM[
t:ttc # ¤	WO2EBQ
t:twee delen :	nFHJ>4
t:twee gelijke termijnen	KdEI?C
t:twelve # month	;IaLKJ
t:two halv :	rEJMJ/
t:two month before	HMd=DE
t:two year .	>ImLH4
t:u betaalt in	gJHJ><
t:u dat niet	CIOi3Q
t:u dit bedrag	^JLK[:
t:u ¤ #	q7?F[2
t:uhr . ⏎	>LUFZK
t:uiterlijk betalen bedrag	gDMNM;
t:uiterlijk {x} ⏎	UI@IaE
t:um # monate	BZ4hA=
t:um ein jahr	GL?cKC
t:um überweisung bis	^JHJW@
t:und zwar bis	[CNW2O
t:under # s	XG>J@W
t:unit # ⏎	G[9LGX
t:unles it is	QK9dC:
t:unles we hear	2I<gT<
t:unles we receive	OH@PZK
t:unles you tell	BMDf8H
t:unles ¤ #	gM@LI>
t:uns bis zum	>H=VKa
t:uns eingegangen .	AM>NFj
t:unsere mahnung vom	IL<KJe
t:until {x} .	8XFCJ_
t:until {x} and	GN=^[D
t:up by {x}	=LDM<l
t:up on {x}	;JPLH[
t:up to #	:Lf@<G
t:up to {x}	^B-J:_
t:up to ¤	3AJN^X
t:ursina caduff geb	LLBMMa
t:us by {x}	/GZ:-p
t:us have this	kMII:;
t:us no later	YM:VQ?
t:us on or	NN_HB7
t:us to look	?NGLcB
t:us ¤ #	b8DKIH
t:usd ¤ #	CIKMNa
t:uw aanvullende verzeker	=?T9BY
t:uw rijbewij is	OOeNL;
t:v # #	CM>K>g
t:v . ⏎	HMCNEe
t:valable du {x}	KLhML9
t:vale fino al	CGeC6E
t:valeur opération débit	EFIKHe
t:valid from {x}	KIeKAA
t:valid up to	HNiJJ7
t:valida fino al	^L[H?7
t:validity : {x}	LNmNI3
t:valido dal {x}	MNiMJ8
t:valido fino al	;J]FBL
t:value ¤ #	3CfJaC
t:valuta descrizione dare	GFIKHc
t:van {x} tot	NF>RFa
t:van {x} ⏎	BKW;UH
t:van ¤ #	JNCN9a
t:vehicle tax for	=KZKLL
t:vence el {x}	WJHNa<
t:vence {x} ⏎	DJ@EDc
t:vencimiento {x} ⏎	6>;EWb
t:verlengd . opzeggen	LN=aBG
t:verlängert sich um	AK<eHC
t:versare entro il	L@CG=^
t:versement # ¤	J:JJMZ
t:versement ⏎ #	S8EKLP
t:vertrag geschlossen bis	KNgJF9
t:vervaldatum voldaan ⏎	>LMOMd
t:verwachten wij op	aCLOHA
t:via roma #	@KW@_@
t:vigor hasta el	8GeE;I
t:viré sur votre	C6LMKk
t:visa b a	HJELJa
t:visa expir on	MMcON<
t:visa ⏎ this	MMcON<
t:vom {x} bis	QAT@0X
t:vom {x} ist	[O<KGX
t:vom {x} ⏎	U06>MX
t:von # eur	S3EJGf
t:von # euro	Oa?ADO
t:von # ¤	R24O>g
t:von ihrem konto	V]DGF4
t:voor het eerst	<e@GAG
t:voor {x} ⏎	JB9L;i
t:voor ¤ #	-AIa:a
t:votre abonnement est	>?d9FP
t:votre abonnement se	@JaWE:
t:votre carte de	JFeMHF
t:voucher due amount	wEKNL(
t:vous avez jusqu'au	]H4Ja,
t:vous recevrez #	9JJIIg
t:vous remercion de	aKEDZ8
t:válido hasta el	DMCEDc
t:vóór of op	ZEYI8G
t:w e f	LHVM?R
t:want to renew	QMeUA;
t:want to stop	@M]Y:Z
t:was approv on	OOANMa
t:was cancell on	NO:LNh
t:was paid in	CNLONb
t:was servic on	<LjN>7
t:was taken on	IDHOKf
t:was ¤ #	>_9JFX
t:water will be	GK?OMc
t:water ¤ #	F@LMKc
t:we are clos	:L_LCL
t:we ask for	hGCK6D
t:we can hold	gJ7F6O
t:we close on	PL>^S=
t:we don't charge	bDKMKD
t:we got your	;JINHf
t:we have it	FK6A^]
t:we have not	>NMNId
t:we have written	DMHMKe
t:we have your	lJJI<D
t:we hear from	)E+fOP
t:we hebben uw	DHMD@a
t:we hope to	[KHK;N
t:we look at	INEOGa
t:we must have	NI,jM-
t:we must receive	^NJSJ@
t:we need it	aKI[9:
t:we need the	_ME[O4
t:we need to	RIPUP<
t:we need your	GH:Ln4
t:we owe you	3GENKn
t:we receiv your	;KNOMh
t:we set off	TDHH>[
t:we tried to	AINOOb
t:we will collect	NfELJ6
t:we will pay	4IMMNm
t:we will send	9KKNHi
t:we wrote on	CJKNNb
t:we'd be grateful	fMLLE:
t:we'd like to	@MELST
t:we'll take ¤	Hh>KM3
t:we'll try again	TFHK?T
t:we're chang our	@L?MJi
t:week . the	?GKOJe
t:week . ⏎	XIBK=R
t:week of {x}	HNaOBD
t:wenn sie nicht	AHo<>:
t:went out on	JB<LIi
t:what is left	d[?NH4
t:when you spend	JNAONa
t:which must be	gMHOI:
t:which was due	FNDNMb
t:which would have	@NONLa
t:will be added	SX;LEU
t:will be at	5H[LWS
t:will be charg	#uEQ=7
t:will be clos	=FRMC[
t:will be collect	<[@L?P
t:will be credit	>BAOMh
t:will be debit	aK2JBP
t:will be hand	6I>NHn
t:will be held	;KHN^J
t:will be in	+BWH1g
t:will be made	7IKONj
t:will be mail	@K9C]P
t:will be off	?HMJ@a
t:will be on	'6CH[Z
t:will be out	FJDOIa
t:will be paid	B@:MIi
t:will be post	@L=MCg
t:will be put	h?@LE=
t:will be ready	@G=N]O
t:will be releas	AI?NCh
t:will be renew	HH1HJq
t:will be sent	UCFM@X
t:will be shut	<K8MEp
t:will be taken	^b4KA:
t:will be with	DKJNId
t:will bring it	=MIN<k
t:will collect ¤	]VFNM;
t:will expire on	5D<KfR
t:will leave your	<f>GJE
t:will no longer	:IcJCE
t:will pay you	7KMNNi
t:will reach you	:M=KJg
t:will renew automatically	G?XAKU
t:will show on	;KENCh
t:will stop at	?NDNN_
t:will take place	MOMOEa
t:wilt u dit	UKMLa?
t:wind up on	>K[KCL
t:winter storage ashore	HLHOJb
t:wir bitten um	LH@>_L
t:wir buchen den	]QMNN>
t:wir buchen ihn	1hHLKA
t:wir das geld	aC9>HW
t:wir ihnen :	HK>G>h
t:wir würden dann	EHLKKa
t:wir zahlen sie	AGLMMa
t:wir überweisen ihnen	<IMOJe
t:wird der beitrag	aKHMLC
t:wit ⏎ uw	LI?JJd
t:with effect from	7CZDCR
t:with me by	fOFL@=
t:with the employer	MO@OLc
t:with us by	aH_X3%
t:with us on	TMeL?;
t:with you by	+I.E;|
t:with you on	>L;M_L
t:with ¤ #	Z=KK0a
t:within # days	aAIF[>
t:within # hour	?OIKYZ
t:word ⏎ due	,J@Kt3
t:world book day	CK;LYV
t:worth ¤ #	=D]NJO
t:would have been	:MLNKg
t:write to us	?LAbNA
t:würden dann zu	EHLKKa
t:x # #	EHGMHa
t:x # ⏎	b;JGK?
t:x ¤ #	;c]IFC
t:xxx xx ⏎	MLFOHb
t:y el {x}	2BVKVW
t:year # n	YF>JLJ
t:year # ⏎	[DA>f9
t:year . it	?JgNI;
t:year . the	;@aJ>W
t:year . your	>GVY@N
t:year . ⏎	(K5XBo
t:year unles you	CCCdDD
t:year {x} to	5L0LIy
t:yearly in advance	CKNNNa
t:york ny #	fDNOL;
t:you any more	LORd<B
t:you are requir	[JaEA;
t:you asked for	GMIOKa
t:you asked on	BL:LBl
t:you at the	,JULZ[
t:you book by	4NAHRc
t:you by {x}	7E1OeM
t:you can still	CLQJ9Z
t:you chose to	=KFNKg
t:you do not	1L9cHd
t:you down for	@NOKWK
t:you for the	EHVL<a
t:you for your	UG?KYL
t:you have #	SLfJ@4
t:you have a	5I2^Y[
t:you have the	SDL<3Z
t:you have to	KLO9a8
t:you have until	^F>bT3
t:you let me	_OHGS@
t:you may use	JOaL@I
t:you moved out	GNANJa
t:you must have	7Lp=/>
t:you must tell	EN8Ta?
t:you need to	gaFBI4
t:you on {x}	3LaJ6]
t:you order by	CNFKAe
t:you owe by	aOONHC
t:you owe us	dNIMG?
t:you owe ¤	fBFIIA
t:you paid on	4MKNEi
t:you pay by	T]NNN8
t:you pay the	aKIH_7
t:you should see	7LINHg
t:you sign on	MH@NLa
t:you sign up	ENHI>c
t:you sort it	hKIL=8
t:you tell us	AYCbBE
t:you that the	UN=J<c
t:you through to	=MRICU
t:you to pay	OT@HAV
t:you told us	INBKFf
t:you up to	aIVD>=
t:you want to	OLcc<;
t:you will be	S?aJFC
t:you will have	5JWKDg
t:you wish to	VMh@>:
t:you ¤ #	/:/D9}
t:you'd like to	^HY[;C
t:you'll be paid	0DDNLr
t:you'll have the	7OUKBb
t:your # month	AHkJH8
t:your account :	?dGLIE
t:your account by	.EAEWi
t:your account on	]O2?BM
t:your assessment is	aMNOP@
t:your bank account	/_WMRJ
t:your bank by	1E?I4v
t:your bank on	_a7IC9
t:your bill of	Z:HONY
t:your book .	ZKMM]@
t:your breakdown cover	9GPLLX
t:your card by	Q;6G;]
t:your card on	XQDP:L
t:your card will	aXLLK7
t:your contract ends	OOeFN=
t:your driv licence	OOeON<
t:your first aid	KNEOGa
t:your form of	HMGOKa
t:your free month	_?4CEa
t:your free trial	BZeMK7
t:your instalment are	jHKNF<
t:your instalment of	9KNOOg
t:your lease is	UMaOLA
t:your letter of	MN?NLe
t:your membership runs	OOiIN:
t:your new plan	=jCMK6
t:your next bill	:?IOIj
t:your parent portal	bDKMKD
t:your payment of	9@DELn
t:your plan renew	=MT[AG
t:your policy renew	<IQLNT
t:your policy runs	MOaOO@
t:your policy will	_H=AI[
t:your premium by	ZMfOJ5
t:your premium of	@LLPOc
t:your salary on	5Y?OL^
t:your saving account	[^>MK<
t:your state pension	GLGNGc
t:your student loan	JJSL>U
t:your subscription renew	8h:]H7
t:your tax return	4LDIcN
t:your visa ⏎	MMcON<
t:your wage on	i9?L<?
t:your yearly plan	9[F^BK
t:your ¤ #	V3XE5M
t:zahlbar bis {x}	V<?I:_
t:zahlen # ¤	fKLJL<
t:zahlen : #	aNOPP@
t:zahlen sie bis	dLXH=7
t:zahlen sie so	AGLMMa
t:zeitraum : {x}	IO?MIe
t:zeitraum betrag ⏎	@J?MFm
t:zeitraum netto ⏎	DJbFCC
t:zeitraum vom {x}	bLHNM@
t:zo {x} #	HLDN>j
t:zone b ⏎	FKDJCa
t:zone c ⏎	MNUN>X
t:zu # %	8J6CGn
t:zu je #	jAHMI<
t:zu rechnung #	;GHNIg
t:zu zahlen #	kIGBE7
t:zu zahlen :	aNOPP@
t:zu zahlen bis	fKIML6
t:zum {x} .	7<a@3a
t:zur kraftfahrtversicherung {x}	fEFKF=
t:zusätzliche ip #	BIKMNb
t:zweite halbzeit .	GMFJaB
t:{x} # #	?VJBG^
t:{x} # :	6;V>]L
t:{x} # am	8G;JXX
t:{x} # h	7BPC&q
t:{x} # m	eJ8M?B
t:{x} # pm	FI<L1o
t:{x} # to	JL:IOX
t:{x} # u	CKDM.s
t:{x} # uhr	P:g=P:
t:{x} # uur	GK^J:L
t:{x} # ⏎	DQHA?i
t:{x} . #	Qe6L;;
t:{x} . de	>WcJC@
t:{x} . el	9[;>=Z
t:{x} . first	c;9G.K
t:{x} . from	7g5L@I
t:{x} . if	"APCbl
t:{x} . il	JGbKBI
t:{x} . it	CHTP4V
t:{x} . la	4LP@2g
t:{x} . no	@^=B@Y
t:{x} . on	IYWH>M
t:{x} . pay	qLHLH,
t:{x} . please	PKU>EZ
t:{x} . se	@aDNW=
t:{x} . si	UJQaE5
t:{x} . to	[@;]FG
t:{x} . we	XFVC<L
t:{x} . we'll	4F9G[[
t:{x} . you	_G8ZKU
t:{x} . your	R;=H3c
t:{x} . ⏎	;4=;ah
t:{x} : #	E/:?[[
t:{x} : paid	kOOPO6
t:{x} : ¤	LA)FAe
t:{x} ; the	gCTJ;<
t:{x} ; ⏎	5U:;2n
t:{x} a {x}	g@7K@B
t:{x} ach deposit	7JOOPi
t:{x} al {x}	R<CP'_
t:{x} and ending	WGjNL3
t:{x} and ends	KNpMI0
t:{x} and renew	JL?aIJ
t:{x} and reopen	DMENDj
t:{x} and should	>J:K:q
t:{x} and the	ZC+I.a
t:{x} and then	cKGN]@
t:{x} and we	bHBJ<E
t:{x} and your	@L1Lai
t:{x} and {x}	.?/??}
t:{x} and ¤	]F?NLJ
t:{x} at #	5CU:S^
t:{x} at the	RIFL6a
t:{x} au {x}	NX2>YR
t:{x} bei uns	EMJOIa
t:{x} bis {x}	FI0L:j
t:{x} date :	@MAOJf
t:{x} date due	oMIMB1
t:{x} do {x}	GLJNKa
t:{x} e il	CE?LDg
t:{x} et le	Uc:GO=
t:{x} for ¤	;NFaJL
t:{x} from #	BLHMEa
t:{x} hasta las	INhKI8
t:{x} mrs l	KLBNMb
t:{x} ore #	0C@>%{
t:{x} pagato il	:MJOOh
t:{x} r #	7ECNIo
t:{x} rt #	EKJNKa
t:{x} seguro coche	CKCNMa
t:{x} so the	4MKNBn
t:{x} t m	&FK<6d
t:{x} to #	ECsNN.
t:{x} to friday	EN>MIh
t:{x} to {x}	Z7<DPW
t:{x} tot en	7GE?Pc
t:{x} tot {x}	[H@L;S
t:{x} und am	YGDL>U
t:{x} up to	@MdJGA
t:{x} whether you	GMbLMA
t:{x} y el	HW@J5^
t:{x} y la	YT?G?M
t:{x} {x} #	2V1I'p
t:{x} {x} .	9_KFCV
t:{x} {x} :	JM?M=k
t:{x} {x} and	UO<KAV
t:{x} {x} to	CN<MHk
t:{x} {x} y	M>8D]O
t:{x} {x} {x}	M|">,0
t:{x} {x} ¤	CD?MIb
t:{x} {x} ⏎	/haV"F
t:{x} ¤ #	Q#KFdK
t:{x} à #	]J=I<V
t:{x} ⏎ #	raAD"1
t:{x} ⏎ ablauf	<EMJGX
t:{x} ⏎ account	EK@MEg
t:{x} ⏎ annual	5FDL<q
t:{x} ⏎ au	;GkI87
t:{x} ⏎ aufnahme	LMBOLc
t:{x} ⏎ balance	fIING=
t:{x} ⏎ behandlung	IMDNKa
t:{x} ⏎ bill	DK=LFj
t:{x} ⏎ caduca	FKiMH9
t:{x} ⏎ canone	@BIMLh
t:{x} ⏎ collect	P;:J]P
t:{x} ⏎ consumi	LNEOLa
t:{x} ⏎ cuota	l>CNN7
t:{x} ⏎ date	U>RX8H
t:{x} ⏎ del	LO?OLd
t:{x} ⏎ deposit	XJ@NJS
t:{x} ⏎ dernier	7JaTQ=
t:{x} ⏎ die	@E;F5p
t:{x} ⏎ due	U6aDAE
t:{x} ⏎ einddatum	BAiH@;
t:{x} ⏎ einde	FJbJFB
t:{x} ⏎ el	:F9>;o
t:{x} ⏎ ende	3?AF9d
t:{x} ⏎ ends	AHIH0]
t:{x} ⏎ expir	CH{KE&
t:{x} ⏎ expiry	KLcNL<
t:{x} ⏎ fecha	K?fM+D
t:{x} ⏎ fin	W?SA7L
t:{x} ⏎ final	aCGNKC
t:{x} ⏎ first	5BSJZK
t:{x} ⏎ for	@M>NHh
t:{x} ⏎ friday	AKHM@h
t:{x} ⏎ fällig	V2VE/N
t:{x} ⏎ fälligkeitstag	S??H@U
t:{x} ⏎ garantía	@JhLC<
t:{x} ⏎ geldig	KMiLI9
t:{x} ⏎ gültig	ILmHF3
t:{x} ⏎ i	BLaICF
t:{x} ⏎ if	HMR<WL
t:{x} ⏎ ihre	>JCKFf
t:{x} ⏎ il	JFKK^?
t:{x} ⏎ instalment	hHNOO;
t:{x} ⏎ invoice	<NLONh
t:{x} ⏎ kündigung	LL?aDA
t:{x} ⏎ la	VFLD8X
t:{x} ⏎ last	_SCOS?
t:{x} ⏎ loopt	GIeKJ;
t:{x} ⏎ new	Ra0LAP
t:{x} ⏎ next	=NQCWK
t:{x} ⏎ notice	HLBDJg
t:{x} ⏎ nächste	9NEDcB
t:{x} ⏎ paid	6K>HFo
t:{x} ⏎ payment	l7IMB<
t:{x} ⏎ period	?F4MLq
t:{x} ⏎ periode	NN=MNe
t:{x} ⏎ please	YNJH[=
t:{x} ⏎ prochain	9=_CSF
t:{x} ⏎ próxima	:?UIl-
t:{x} ⏎ próximo	0M3E9j
t:{x} ⏎ période	JM7NLn
t:{x} ⏎ rata	a;DONN
t:{x} ⏎ receiv	8MLLEh
t:{x} ⏎ reminder	?KLOOe
t:{x} ⏎ scade	/;uL17
t:{x} ⏎ scadenza	ZFP<<A
t:{x} ⏎ second	Z>EJ6V
t:{x} ⏎ service	?JXL>R
t:{x} ⏎ start	HNHNDc
t:{x} ⏎ summer	aM?NCZ
t:{x} ⏎ term	DK:MBg
t:{x} ⏎ termine	QEgS52
t:{x} ⏎ to	.DsL;4
t:{x} ⏎ tuesday	+GJL4y
t:{x} ⏎ u	EF<L<n
t:{x} ⏎ ultimo	HUT?9T
t:{x} ⏎ vacacion	AJeKG>
t:{x} ⏎ valid	AGqHC2
t:{x} ⏎ valido	GNkJG5
t:{x} ⏎ vencimiento	GLaF,L
t:{x} ⏎ vertragsende	HErBE1
t:{x} ⏎ vigencia	HNdMI>
t:{x} ⏎ we	8DaJAS
t:{x} ⏎ you	TH5WPV
t:{x} ⏎ your	4G]K;Q
t:{x} ⏎ zahlbar	FaHIKJ
t:{x} ⏎ {x}	Gu,B(1
t:{x} ⏎ ¤	QQ7HFP
t:{x} ⏎ à	XIi:53
t:{x} ⏎ échéance	H.TH?U
t:{x} ⏎ último	PD?ADZ
t:¤ # !	;I@K:k
t:¤ # #	E:UJJ]
t:¤ # .	eK;L#S
t:¤ # :	la;XA-
t:¤ # and	^K0IVG
t:¤ # are	[IUJ<H
t:¤ # back	3GFJ9r
t:¤ # before	fI@JI@
t:¤ # cad	BHHMMd
t:¤ # card	;<^HLU
t:¤ # cash	0BZKA^
t:¤ # charg	;GGKNb
t:¤ # clear	BKHNJb
t:¤ # come	K]1IHQ
t:¤ # deposit	TLHI>S
t:¤ # due	IA6J;d
t:¤ # each	_R=F8G
t:¤ # excl	5ZCJMS
t:¤ # for	Y8(QGX
t:¤ # from	XW7??I
t:¤ # goes	NP8MJV
t:¤ # has	]EAF6N
t:¤ # if	dF>R0G
t:¤ # in	V?1F[P
t:¤ # is	_X5F6K
t:¤ # iva	7]VDEG
t:¤ # last	DKGKKa
t:¤ # leav	Y^ILL:
t:¤ # m	RW0IEY
t:¤ # must	eKH[<+
t:¤ # niet	]JC=HH
t:¤ # now	iBEOL;
t:¤ # off	?B/IEr
t:¤ # one	UF8MLT
t:¤ # op	G?4ABb
t:¤ # open	iLFIC7
t:¤ # or	aLHH=M
t:¤ # over	TCBI7X
t:¤ # p	6aOVCP
t:¤ # paid	;@cJYR
t:¤ # payable	HBaLKU
t:¤ # per	PHX?@P
t:¤ # please	mMMLE5
t:¤ # plus	PX9MGR
t:¤ # pp	DHGMCg
t:¤ # reach	AGUJEa
t:¤ # receiv	L@^IJK
t:¤ # reduc	aNOOOA
t:¤ # reward	<JfNN<
t:¤ # should	LHFL?]
t:¤ # so	[MHM?P
t:¤ # that	5GIMGn
t:¤ # the	F?GMGa
t:¤ # this	ZL?I?Y
t:¤ # through	bI;J@D
t:¤ # to	mLLX,8
t:¤ # uiterlijk	pJLMM1
t:¤ # until	<E4LEm
t:¤ # usd	cGJMLG
t:¤ # vence	_@RNN;
t:¤ # vencimento	aHNOPE
t:¤ # voldaan	;@dMGG
t:¤ # vóór	;BHKEh
t:¤ # want	TEHLb5
t:¤ # was	RQ7FAS
t:¤ # when	aEEG^8
t:¤ # which	?W@E:h
t:¤ # will	=]FL@W
t:¤ # with	TY9KEN
t:¤ # within	RK8LCX
t:¤ # wordt	h1FMJ@
t:¤ # you	7E<L9o
t:¤ # {x}	=NgEaN
t:¤ # ¤	;V.DCi
t:¤ # ⏎	VYDB1[
t:¤ . das	BDE;Ff
t:¤ . er	f8HLHA
t:¤ . se	^PIOJ:
t:¤ . si	YKFaJ=
t:¤ . wir	FaICFU
t:¤ . ⏎	aNDF,K
t:¤ abonada el	:BZMLa
t:¤ al mes	;[IADS
t:¤ am {x}	r=EMM1
t:¤ ante del	SDE:<Z
t:¤ au plus	^JA=AN
t:¤ avant le	[H?>GL
t:¤ bei lieferung	dHHOL=
t:¤ en troi	K7LMM[
t:¤ fällig am	bAIOMC
t:¤ hasta el	YFEGa<
t:¤ jeweil per	@dJLK=
t:¤ le {x}	S>@^;K
t:¤ par mois	=SGI?a
t:¤ pour le	aINMMA
t:¤ wird am	BcLNOB
t:¤ ⏎ #	a9NMNK
t:¤ ⏎ auszahlung	>@@MDf
t:¤ ⏎ bezahlt	EIGNNa
t:¤ ⏎ bitte	jMMFD@
t:¤ ⏎ da	cMMGMB
t:¤ ⏎ date	P^6@HM
t:¤ ⏎ der	;PEJHa
t:¤ ⏎ entro	Da:0)^
t:¤ ⏎ exigible	fXFKG3
t:¤ ⏎ fecha	_*8HB_
t:¤ ⏎ fällig	VR%F6N
t:¤ ⏎ fälligkeit	U0@JBS
t:¤ ⏎ fälligkeiten	eFLNH?
t:¤ ⏎ il	aIBA>P
t:¤ ⏎ la	C_>GBP
t:¤ ⏎ payable	dJJFHD
t:¤ ⏎ periodo	RB=HIU
t:¤ ⏎ plazo	ZC<>CM
t:¤ ⏎ scadenza	JZ"=FW
t:¤ ⏎ se	7aFD>^
t:¤ ⏎ taux	6IgHJ?
t:¤ ⏎ vencimiento	V_CE8<
t:¤ ⏎ votre	a<BNIM
t:¤ ⏎ vous	dKHI@A
t:¤ ⏎ zahlbar	X:IIKM
t:¤ ⏎ à	JZ><9W
t:¤ ⏎ échéanc	aEFNGC
t:¤ ⏎ échéance	SIKA?N
t:ª parcela :	aHNOPE
t:ª rata entro	bJJKBB
t:º # #	=B7NKm
t:à # h	HE.=ZZ
t:à # ¤	DR]O9M
t:à compter du	9<RF;k
t:à envoyer avant	FJ9^QJ
t:à partir du	6EN>Oa
t:à payer #	RI6CAW
t:à payer au	bJJIDM
t:à payer avant	H;:DAf
t:à payer pour	V?FHCQ
t:à régler avant	]H:D9R
t:à son terme	HJiJI7
t:à votre charge	gCEHF<
t:à échéance le	=>YFCP
t:è fissata per	KFIGi8
t:échéance {x} ⏎	IH?GJg
t:último día de	aB]HH7
t:último día para	NF@dCE
t:über # eur	@]JNKT
t:über # ¤	Q8^BFI
t:über einkommensteuer #	ILGOLa
t:überweisen sie den	_HIJ@P
t:übrigen termine :	GMFJaB
t:द न क	ZE>G?L
t:न क :	ZE>G?L
t:ल द न	ZE>G?L
t:⏎ # #	T/0GBV
t:⏎ # %	^@.D<W
t:⏎ # .	Ka,H1S
t:⏎ # a	UaWI<?
t:⏎ # b	CImNE4
t:⏎ # e	d11G;G
t:⏎ # er	^I@HIG
t:⏎ # kr	fMEMF;
t:⏎ # mo	FKIMHd
t:⏎ # more	iJLON9
t:⏎ # nd	WaAG=F
t:⏎ # of	bEBNN@
t:⏎ # st	R]?I>F
t:⏎ # th	gFNON:
t:⏎ # week	7I6L^R
t:⏎ # x	DNEOKd
t:⏎ # {x}	hV"C/?
t:⏎ # ¤	x"1DD9
t:⏎ # ª	a8@J>V
t:⏎ # º	^a;H;2
t:⏎ a second	cMNPN=
t:⏎ ablauf :	@GnMG3
t:⏎ abrechnungszeitraum :	CM>MEk
t:⏎ annual meet	CKGM3l
t:⏎ annulée le	DLCFId
t:⏎ art .	@EFDbH
t:⏎ at the	:MHNHk
t:⏎ attendiamo il	gAIIJ8
t:⏎ autopay schedul	=kAHF7
t:⏎ balance due	Y=FL>L
t:⏎ balance of	CMFNJc
t:⏎ balance on	<CMOOi
t:⏎ balance ¤	mIMOM6
t:⏎ bescheid vom	MLJNJa
t:⏎ betrag dankend	E?LNMa
t:⏎ bill date	MF5IEc
t:⏎ bill period	EM,LJt
t:⏎ bitte zahlen	gMLIB?
t:⏎ bitte überweisen	jMKLI;
t:⏎ book #	HMBOCj
t:⏎ book by	;LaJ?N
t:⏎ book for	IOGOAh
t:⏎ caduca :	AIgMH:
t:⏎ can you	NOBCe7
t:⏎ cette somme	>CGFIg
t:⏎ chèque n	:NOPPf
t:⏎ clos :	=LDO@o
t:⏎ clos for	FODO:k
t:⏎ commande du	LKHOLa
t:⏎ contract period	NObMN@
t:⏎ corso :	DM3N>p
t:⏎ could you	jMILB5
t:⏎ cover ends	ONcOO<
t:⏎ cover from	KL@MMb
t:⏎ cuota #	b7AMNB
t:⏎ da pagare	iJKGK=
t:⏎ da versare	lMLJK9
t:⏎ dagteken :	IMFOKb
t:⏎ dal {x}	HK1J>u
t:⏎ data :	:BBM?t
t:⏎ data di	3N_HET
t:⏎ date :	"B"GK~
t:⏎ date de	2AYLDg
t:⏎ date du	Bc4KIE
t:⏎ date due	dA;HZ+
t:⏎ date limite	I>^[CF
t:⏎ date of	PI<JSY
t:⏎ dated :	:KCMCo
t:⏎ datum :	9J>K/~
t:⏎ datum splatnosti	cG?E;A
t:⏎ dd :	@MEN@i
t:⏎ decorrenza :	LLBNEf
t:⏎ del {x}	@M+L@|
t:⏎ delinquent after	hJ>LK6
t:⏎ delinquent if	dNKNM:
t:⏎ den betrag	TVLML<
t:⏎ deposit of	dNLON=
t:⏎ deposit receiv	8MOOOj
t:⏎ deposit ¤	fGMM@=
t:⏎ der am	ENFMJa
t:⏎ derrama #	Zd7MG1
t:⏎ die erste	RLLM>^
t:⏎ die rechnung	=IMOMe
t:⏎ direct debit	2QGLFa
t:⏎ disdetta entro	GMF_@H
t:⏎ dob :	JMDOHc
t:⏎ doc no	?NKNNd
t:⏎ du {x}	HL,NFy
t:⏎ due :	_F"=r%
t:⏎ due by	L=BJ3_
t:⏎ due date	V8?GYK
t:⏎ due for	EH]I@N
t:⏎ due on	jJDMF9
t:⏎ délivré le	HMDNId
t:⏎ día :	:?4CTZ
t:⏎ effective :	EN<NGl
t:⏎ effective date	AM8MJn
t:⏎ elterncafé :	EKGLbB
t:⏎ en la	CFEK:l
t:⏎ ende :	:G.K;s
t:⏎ ends :	GBaJ@C
t:⏎ ends on	BLYK5N
t:⏎ entro il	ZAB<4S
t:⏎ estratto conto	KGEKKc
t:⏎ exigible le	nVAJC-
t:⏎ expiration :	BGjMD6
t:⏎ factura #	;GKMIm
t:⏎ facture #	:HILHl
t:⏎ facture du	GGLNLe
t:⏎ facture n	ELKOOa
t:⏎ factuur #	@KINLj
t:⏎ fait à	HF7H;k
t:⏎ fase #	DLBNEj
t:⏎ fattura #	AEIMJo
t:⏎ fecha :	.C@J<~
t:⏎ fecha de	;RK<WV
t:⏎ fecha límite	u?Z?F"
t:⏎ fee ¤	9LKNOc
t:⏎ fees are	gOOOO9
t:⏎ fibre #	BKFNIf
t:⏎ fin de	6CoC>:
t:⏎ final balance	eHINK;
t:⏎ final payment	F=KOO]
t:⏎ first day	7C4J7q
t:⏎ first half	N<MNFW
t:⏎ first lesson	3DHKj>
t:⏎ first payment	X/IMJR
t:⏎ flat #	^I0K7P
t:⏎ for the	@N8NKm
t:⏎ friday {x}	=L@MHi
t:⏎ from {x}	=GgG4>
t:⏎ fällig am	aHXC38
t:⏎ fälligkeit {x}	fHKNL<
t:⏎ fälligkeitstag :	S??H@U
t:⏎ für die	BKbLJD
t:⏎ geldig t	KMoII/
t:⏎ geldig tot	KNhMI8
t:⏎ geldig van	LJaKKC
t:⏎ gültig ab	MJ7MKl
t:⏎ gültig vom	MNaNM@
t:⏎ half term	ANAMAi
t:⏎ half yearly	;@MNLj
t:⏎ he has	=NLNHf
t:⏎ if paid	qLJLH.
t:⏎ if the	gL?J>B
t:⏎ if we	dM_?M+
t:⏎ if you	0J7N[W
t:⏎ ihr vertrag	ML9LLh
t:⏎ ihre zahlung	:KNOMf
t:⏎ il contratto	MLEJIb
t:⏎ il corso	HKHG@a
t:⏎ il suo	==OCaQ
t:⏎ il tuo	<=aD9P
t:⏎ in de	KMFN<k
t:⏎ in force	HHaI@C
t:⏎ inicio :	KJDK9k
t:⏎ instalment #	a@LNLD
t:⏎ instalment :	aCOOOC
t:⏎ instead of	=M=MIi
t:⏎ invoice #	8KKMKn
t:⏎ issue date	RLANGa
t:⏎ it was	KNDOId
t:⏎ it'll be	?BDLHg
t:⏎ laatste dag	:FVa6G
t:⏎ las clas	HG<KbF
t:⏎ las obra	JJIM@b
t:⏎ last date	]F1Ia:
t:⏎ last day	F=WV^?
t:⏎ le informamo	JLaMGC
t:⏎ letzte frist	hEBEV0
t:⏎ line rental	@F:NKm
t:⏎ maturity date	9JcIBC
t:⏎ member #	HJ<MMd
t:⏎ merci de	aJ??T:
t:⏎ meter read	HNINBf
t:⏎ mid term	KO<NJh
t:⏎ mit der	KMQLf9
t:⏎ n #	OLaJD@
t:⏎ next payment	DNBJGa
t:⏎ next service	==_JLC
t:⏎ notice date	FLDEIg
t:⏎ notice of	IJCDLf
t:⏎ nous vous	[DEA4^
t:⏎ nächste abbuchung	DaCLG@
t:⏎ office clos	6KCI8s
t:⏎ office hour	ANLOJc
t:⏎ onze monteur	KLKLaC
t:⏎ op {x}	=F7JUX
t:⏎ ophalen kan	ALA@[Q
t:⏎ opzeggen kan	IL<h<>
t:⏎ our record	DLaN[>
t:⏎ page #	DMAOLg
t:⏎ paid by	6HKNNj
t:⏎ pas de	EMEKBd
t:⏎ patient :	IMHNJa
t:⏎ patiënt :	JNHOJb
t:⏎ pay by	~DKLL"
t:⏎ pay date	.JFMKq
t:⏎ pay period	AM@MMl
t:⏎ pay this	gNLOM;
t:⏎ pay ¤	lCJNM8
t:⏎ payable in	kNLMO6
t:⏎ payable on	tKLMN+
t:⏎ payable to	0HMMLq
t:⏎ payment date	:HNOOh
t:⏎ payment due	[DDI?M
t:⏎ payment must	{JKDA%
t:⏎ payment receiv	?KOOOb
t:⏎ period :	FKAJHc
t:⏎ period of	;DLIH[
t:⏎ period {x}	;H"IK~
t:⏎ periode :	IM<LFi
t:⏎ periode {x}	IK.HIs
t:⏎ periodo :	>N2NGw
t:⏎ periodo in	JGaJKC
t:⏎ periodo voluntario	[B9GHM
t:⏎ periodo {x}	@I.LIv
t:⏎ pick up	AI9KaL
t:⏎ plazo de	cJ>KEJ
t:⏎ please disregard	ANOOJa
t:⏎ please let	[MEHX:
t:⏎ please remit	bMLNLC
t:⏎ please return	:NBaO;
t:⏎ policy effective	IN9NNg
t:⏎ prei :	D[@MOT
t:⏎ premie ¤	?PJNOa
t:⏎ premium ¤	bFAMLD
t:⏎ prima rata	M?JLLW
t:⏎ promoción válida	KM>MLc
t:⏎ prot .	LLDOLa
t:⏎ ps :	BL:ICi
t:⏎ période :	JJ>NLh
t:⏎ période {x}	INCONb
t:⏎ r #	a37IEH
t:⏎ rata #	i>GOO:
t:⏎ re :	?NIOJd
t:⏎ receiv by	=LOMJb
t:⏎ rechnung #	;KINMk
t:⏎ rechnungsdatum :	DKHMJb
t:⏎ record date	@NGNKe
t:⏎ ref :	IN@NHf
t:⏎ relevé de	?L=LEl
t:⏎ remain balance	eOOPO>
t:⏎ reminder :	?KLOOe
t:⏎ ren #	:GXHDP
t:⏎ renew by	W:e.;<
t:⏎ renewal date	8Xg7F8
t:⏎ reprise des	CLDLaE
t:⏎ return this	^H<AWG
t:⏎ saldo al	FMKNNa
t:⏎ scade il	LgFB+G
t:⏎ scadenza :	N9bB?E
t:⏎ se lo	6TJHG^
t:⏎ second half	bFEJFB
t:⏎ service charge	;HGMNh
t:⏎ service date	.EfB7E
t:⏎ service from	JN;OLg
t:⏎ service period	LN@ONb
t:⏎ si no	MK1L]M
t:⏎ solde au	>GGMLg
t:⏎ start :	IKFMAl
t:⏎ start {x}	CLqMJ/
t:⏎ suite à	>CGJFk
t:⏎ summer term	WJ@LIP
t:⏎ séjour du	MLAOMd
t:⏎ tax year	FM0MJp
t:⏎ tell us	IMHh@<
t:⏎ term #	DJALGd
t:⏎ term :	ZCRJ>I
t:⏎ term date	JOENMa
t:⏎ term iii	aOMOJB
t:⏎ termijn #	]b=JB1
t:⏎ termine per	^F8^B;
t:⏎ thank for	<GLNKf
t:⏎ thank you	:JGOIm
t:⏎ the balance	fMKONC
t:⏎ the committee	VK@N<S
t:⏎ the court	;KDNDl
t:⏎ the lift	HMFOJd
t:⏎ the new	HI<NHi
t:⏎ the next	5hCL7K
t:⏎ the office	IOLOFc
t:⏎ the payment	;JNONg
t:⏎ this certificate	MOaNK>
t:⏎ this is	BNKOKa
t:⏎ this price	:ITMa@
t:⏎ this visa	MMcON<
t:⏎ tip :	ILCLAe
t:⏎ to reach	gKGD7D
t:⏎ to stop	?MCe?B
t:⏎ total amount	sJNNM-
t:⏎ total due	MdBID<
t:⏎ total ¤	aANOOA
t:⏎ trip date	?LcMFB
t:⏎ uiterste betaaldatum	r8IGJ0
t:⏎ ultimo giorno	XG_HD3
t:⏎ unles we	^KBK[=
t:⏎ use by	=HEG6g
t:⏎ uw contract	MOdNM9
t:⏎ valable du	LJcMJ?
t:⏎ valable jusqu'au	>GSBBS
t:⏎ valid till	EMINaL
t:⏎ validity :	BGUF;T
t:⏎ valido dal	MKdLI@
t:⏎ valido fino	EMhHF8
t:⏎ van {x}	BMOJ:X
t:⏎ vencimiento :	VC7FgH
t:⏎ vertragsende :	CDX@CO
t:⏎ vervaldata :	aHFNKC
t:⏎ vigencia :	@C_J@H
t:⏎ vom {x}	HN5LGn
t:⏎ votre abonnement	[I_EG:
t:⏎ votre contrat	aBD>@W
t:⏎ votre ligne	JIGNJb
t:⏎ vous avez	ZIT8U>
t:⏎ we are	JHCJ<g
t:⏎ we can	^J<I[B
t:⏎ we expect	^KNO@O
t:⏎ we have	<KCLAo
t:⏎ we hope	@LNNAe
t:⏎ we need	nLC@>7
t:⏎ we receiv	@MOPOb
t:⏎ we start	7MMN_J
t:⏎ we will	:l]E@A
t:⏎ we'll be	IMKO9i
t:⏎ we'll collect	PaMNH8
t:⏎ when :	RH;HUP
t:⏎ wij ontvangen	bKLLEA
t:⏎ wir bitten	hKKH@B
t:⏎ wir überweisen	:KMNMg
t:⏎ you are	=LaI&a
t:⏎ you can	RH;RVS
t:⏎ you have	cJIDQA
t:⏎ you may	KLMBg7
t:⏎ you must	OL7Fj=
t:⏎ you paid	7MBONj
t:⏎ you told	INBKFf
t:⏎ you were	aN=NNN
t:⏎ you will	:F<MHn
t:⏎ your bill	AMEOKg
t:⏎ your first	IB;NGh
t:⏎ your last	<e>KDM
t:⏎ your lease	DMcNL@
t:⏎ your membership	AJFGLa
t:⏎ your next	/Z:Jk8
t:⏎ your present	LMhOM9
t:⏎ your ¤	TEbML4
t:⏎ zahlbar bis	J_:>BR
t:⏎ zeitraum :	@N;LEm
t:⏎ zeitraum {x}	?J:JIl
t:⏎ {x} #	Y8eH;>
t:⏎ {x} seguro	CKCNMa
t:⏎ {x} to	3EGI9e
t:⏎ {x} {x}	we"<'*
t:⏎ {x} ¤	U;CNLO
t:⏎ ¤ #	fdCB91
t:⏎ à compter	GMHMHa
t:⏎ à payer	M^9?=M
t:⏎ à régler	a>CGAM
t:⏎ échéanc :	aEFNGC
t:⏎ échéance :	mCTF?"
t:⏎ échéance annuelle	@9IIIa
t:⏎ échéance du	E?SNMZ
t:⏎ échéance {x}	y69NN(
t:⏎ édité le	IMHNGa
t:⏎ établi le	EJANKe
t:⏎ último día	iB;XE8
t:⏎ último pago	=ELMMc
t:⏎ जन म	BLKMKa
w:!	MA/1Tl
w:%	S<R=+c
w:?	~E,EE/
w:aa	7EGL?j
w:aan	U?KJ@]
w:aangetekend	CH3aD_
w:aangifte	8F8ETa
w:aankomst	?C8IdA
w:aanslag	TD9D<_
w:aanvullende	=?T9BY
w:ab	F];OFY
w:abara	@MSNEZ
w:abbiamo	:@6?<r
w:abbonamento	89PV4Z
w:abbuchen	>DJJKf
w:abbuchung	_aA6=*
w:abc	8F[JAO
w:abende	7H@F6l
w:aber	UEdC/I
w:abgeben	THU:RK
w:abgebucht	/u5AA8
w:abgegeben	HN3N<p
w:abgeholt	>D9M@s
w:abgelesen	<HDLIn
w:ablauf	J<^G*L
w:able	KIV?5O
w:ablesung	?=7I8p
w:abo	PClEU5
w:abona	kH9<9M
w:abonada	SD>IJ[
w:abonado	,?QLAp
w:abonar	cBO>:A
w:abonará	M8=B9b
w:abone	oHKFC2
w:abonnement	GFQY0X
w:abono	;3lJ2P
w:about	%DV=Zd
w:above	XBY@+O
w:abre	5BP@3f
w:abrechnung	<JALGm
w:abrechnungszeitraum	>I8HCr
w:abreise	<J?L7q
w:abri	9I=;j>
w:abroad	WJ>EaV
w:abschlag	RcDID=
w:abschnitt	EJ9E[X
w:abzug	mC?FC=
w:acaba	M9x6O#
w:accept	S=KPi/
w:acces	MDl</8
w:accesso	MOAM6p
w:accident	KFKE@]
w:accommodation	<C^EUN
w:acconto	;<JJJi
w:accord	;GG@fJ
w:account	bO<HGM
w:accreditata	5?BFAl
w:accreditato	7??=;t
w:accredito	@9AI;p
w:acct	H^@NGL
w:accè	Ca<Ka>
w:ach	/=GLIs
w:achat	MKCOJc
w:acheté	GLDMJb
w:achetée	?F;NEo
w:achterberg	aN>LIZ
w:acompt	sQDJC+
w:acquitter	mI@AC5
w:acros	^E5HAU
w:act	GNGNMa
w:acta	VC?J9Y
w:action	D_6@LX
w:active	>H]E@K
w:activity	@L:KHm
w:actual	9@XB8a
w:acuerdo	=I??aN
w:ad	^>TY?@
w:addebitata	?[<J?Q
w:addebiteremo	;_SUD;
w:addebito	3n:>9C
w:added	2N@C4p
w:additional	TDWE:Q
w:addres	*D[:Ea
w:adeyemi	<i:G:G
w:adhérent	HLELJa
w:adjust	AM@NCh
w:adjustment	<<EGJj
w:admin	T@KKLY
w:administration	QF:GDc
w:admission	VH<@8g
w:admit	6CbH7M
w:admitt	HJAK<k
w:adult	>E]H8O
w:advance	k<I@2A
w:af	RoYOT"
w:affect	;G8LFp
w:afgeschreven	RV5>NN
w:afgesloten	]D-ASO
w:afgesproken	;@oHA1
w:afschrijv	,v:B=8
w:afspraak	BJ?Ap/
w:after	UE_@<K
w:afternoon	>LDNaG
w:afterward	@DaA7V
w:ag	QI;KE[
w:again	CBJ?Hf
w:against	aEPFO@
w:age	>J8I>k
w:agenc	CGAK=h
w:agence	RI[=:O
w:agency	]EbAR1
w:agent	ACR@J_
w:aggiornamento	1Ee<FK
w:agm	NB3AQZ
w:agre	_D]?+D
w:agree	SL?IZL
w:agreement	9DcQDP
w:agua	V7KA4h
w:ah	?FP?XR
w:ahorro	L;>E:f
w:ai	RETC:Y
w:aid	E6c?]A
w:aids	CKaKIH
w:airline	@M?JDd
w:alarm	OFA<^X
w:alicante	EG<LHj
w:all	HBEACg
w:alla	?W]=MJ
w:alle	C=7<pJ
w:alleen	,>SKRW
w:allegato	gF3<SB
w:allergi	8NFGj8
w:allgemeinen	HL@GCd
w:allo	C?aJPD
w:allotment	RJZI@L
w:allow	H=YA*X
w:allowance	7KAKBm
w:almacén	CFCNEd
w:almansa	aILLL@
w:along	OB8HO[
w:alquiler	aJD@FN
w:already	4A":C~
w:als	_UUY>;
w:also	OHVN_:
w:alta	;AAKDi
w:alter	?IIMGe
w:altijd	8b:HBX
w:altri	URW;.S
w:altrimenti	RERc=B
w:altro	F]jQ=%
w:alway	aH=Y;N
w:ambulance	aH?MEW
w:amend	FM>MJh
w:amount	_A<E:V
w:an	R>JCZR
w:anche	N1CaEU
w:ancora	CLW*La
w:ander	.[EkCJ
w:andere	_AU<VB
w:anderen	8f0;SR
w:angebot	EK=HGc
w:angekommen	:I;@9r
w:animal	KLHN=b
w:anmeldung	5F,;pE
w:anneli	/^LI;W
w:anni	95a<I[
w:annika	FLEN9l
w:anno	2IU]CM
w:announc	?L:NJj
w:annual	DWEJcH
w:annuale	RV9_8W
w:annuel	>VeIA;
w:annuelle	HML:H[
w:annullato	JH8>@j
w:annulé	8<6V;l
w:annulée	:I;BDk
w:annuo	BP=MEa
w:année	,[a.RE
w:another	@TmZC5
w:anreise	:D:JcD
w:anruf	FLQ]D<
w:ans	.?[;[H
w:answer	6E,:>w
w:ante	^2LVf-
w:antelación	=BXK<V
w:anterior	5<AF@r
w:antigüedad	UH;<ZL
w:antiviru	EMaKCI
w:antonio	GNNL=_
w:antrag	8EZ1bB
w:anträge	@I<EdC
w:antwort	2I6RWZ
w:anual	QGaGBG
w:anualidad	CVWO?G
w:anulada	7>30=w
w:any	E8FFgP
w:anybody	QLaK<D
w:anyone	aJ9:aD
w:anyth	Y7E9dD
w:anzahlung	[C?D6T
w:aperti	EF@G>i
w:apertura	@K?HXY
w:apk	08LB9c
w:app	R3Z_P8
w:appareil	=LKHaI
w:appeal	?;26qH
w:appear	NG4DO[
w:appel	aA;[:B
w:appli	MBZC9S
w:applica	>LPCaJ
w:applicable	A@?KKj
w:applicant	8MALBi
w:application	K?<;Va
w:apply	.Da;UQ
w:appointment	;AQ@YQ
w:approv	>94AKs
w:approval	?JcL?C
w:approvato	FLGM?i
w:apr	aB7E8I
w:apre	D?5Z/g
w:aprobó	=DAK;n
w:aprè	K1h["C
w:apt	:KPI>a
w:aquí	SG;aS@
w:area	?JOM5i
w:aren't	>JJA<f
w:arequipa	@E>KDm
w:around	;JED)p
w:arrangement	]BTH>H
w:arrear	=V5@9f
w:arrendamiento	EKlHF7
w:arriendo	BJ^aB>
w:arriv	T>"@'y
w:arriva	B?a=3Y
w:arrival	Q8+Dj:
w:arrivata	RA<TCY
w:arrivato	:IENFg
w:arrive	R5Y;3a
w:arrivera	<=VGBa
w:arrivée	AE9IcC
w:arrêter	BL7g@E
w:art	F9UM]E
w:asamblea	@C6IcG
w:ascensor	V@DE7a
w:asciende	EJJNHb
w:ash	;L?L?n
w:aside	UMPK4O
w:ask	K>PE]K
w:asked	KABH'f
w:asking	>I9:5m
w:asks	cG9Z?C
w:assemblea	@J@LRX
w:assembly	AJ=KN_
w:assess	TC<H?Z
w:assessment	ED:9^[
w:assistant	LN:OKh
w:assurance	H=WS<R
w:así	GaOJ6M
w:atención	>@AKFk
w:atm	9HHLCm
w:attach	cJAFRP
w:attend	R>'?XZ
w:attendiamo	gAIIJ8
w:attendu	jDEF[2
w:attention	>GVGVO
w:attestation	>DPLGa
w:attiva	GI]<>T
w:attorney	XLdJC;
w:auch	8=S5.i
w:auction	AE/ILn
w:auf	T1WK3V
w:auffrischung	9@ZIYC
w:aufhören	FLTa:?
w:aufnahme	LMBOLc
w:auftrag	FMP=>b
w:aug	GMINNb
w:aunt	YM>MLW
w:auntie	6H>JaD
w:aura	Aa=HQJ
w:aus	(8lS.[
w:ausgabe	;:PJ?^
w:ausgeführt	BI=MGh
w:ausgestellt	BH<K>t
w:ausgleich	gLIE<F
w:aushang	NGWD;R
w:aussi	7@JB_M
w:australia	@LMK=e
w:austritt	;GBa=X
w:auswei	EJaGT?
w:auszahlung	"2/C7~
w:auszug	HKaEHH
w:author	=JAL1r
w:authority	TKgJM7
w:auto	FPDg4Q
w:autolettura	BJ8Kh>
w:automatic	*g-A=Y
w:automatically	GLAd=T
w:automatico	DRWN?O
w:automatisch	WMV<YB
w:automatische	:eABZ>
w:automática	B9;VAb
w:autopay	&rZA;4
w:autr	H?E=<e
w:autre	@JaCEF
w:autumn	J<Ra4S
w:aux	HLH8Ga
w:available	P<UA=S
w:avant	S.SaW<
w:avanti	DKe?@C
w:ave	bKeLE4
w:avec	c66Dg@
w:avenue	HNIN@h
w:avez	OV?WTH
w:avis	>8QZ:X
w:avise	6KRCj2
w:aviso	<8?d-a
w:avoid	P@OaS?
w:avoir	:HPMKf
w:avon	;@6EXa
w:avviso	M]C>:P
w:avíseno	5L9iO:
w:award	@APDNY
w:away	F7OFH^
w:azul	?MC^IS
w:año	DUGi0M
w:años	MJaC1N
w:b	D3e;TG
w:baby	C>*DBr
w:bachelor	?K?M>h
w:back	1;N=kU
w:badge	I;m;5B
w:bag	AFeAJD
w:bags	;M7L;p
w:bail	B@[P3O
w:baja	;7Uo.@
w:balance	VAYF8S
w:balie	dGS6K>
w:ballot	-H.EkL
w:bancaire	>F[HAV
w:banco	CaM75U
w:bancomat	6<GMJm
w:bancontact	3UREA^
w:band	lC8H+J
w:bank	]Z5=>T
w:banque	LK;IBb
w:bar	L@6>S_
w:barca	?BcU6=
w:barcode	0L>NDq
w:barn	GJEI;a
w:base	3<QA5l
w:based	ZJ1MHg
w:basic	?IXG]@
w:basta	eQPg+)
w:batch	:H=J<q
w:bath	8HZK;[
w:battery	<FdJZ>
w:bautizo	GJ?M;n
w:bay	1^LVMN
w:bb	ANDNKe
w:be	aKVDJE
w:beach	BIUL?]
w:beantragen	NFT;JU
w:bear	WH.GO]
w:beat	?G;LBn
w:because	BQ^T?N
w:become	6FaETN
w:bedarf	DNaFKE
w:bedingungen	IJ>ZC_
w:bedrag	XI.<6_
w:bedroom	<N:OaK
w:bee	NL>Kd>
w:been	GAAHGj
w:beforehand	bLYKG6
w:befristet	8CX;0V
w:began	P@0F>n
w:begin	;;RMTV
w:beginn	=XTAWK
w:beginnen	aW>HWA
w:beginnt	BIFI@c
w:begint	B@KFeB
w:begleichen	wEX>F+
w:beglichen	aG6A?V
w:begonnen	A=Q[>U
w:begun	VANG?P
w:behandel	GHGNHc
w:behandlung	9J>MGq
w:behind	IAf@NF
w:bei	aN@C^<
w:being	_5[K%G
w:beitrag	DS<E<b
w:beitragsrechnung	5>=F<p
w:bekannten	EHLKKa
w:bekommen	JD<>TZ
w:bel	6G7YEc
w:belastung	7_=F@R
w:bell	]H:H8Q
w:bellinzona	UI;KDZ
w:below	PZ1XQH
w:belt	OB7CaI
w:benedizione	JK>L3q
w:benefit	G;gD6L
w:bent	(WLa]>
w:bereit	>DLE>e
w:bericht	;D3>2u
w:berth	kCQ[67
w:bescheid	Q>?RaG
w:besprochen	E<[E[H
w:best	1IAE<j
w:besteld	BD<L<o
w:bestell	FCEJDd
w:bestellen	<G98aX
w:bestellt	HB6a7_
w:besten	gJDBR<
w:bestätigen	@HZDOO
w:betaal	pE8Q17
w:betaald	h5OB*C
w:betaaldatum	LR?@CS
w:betaalt	iaB7H4
w:betaaltermijn	jC:JL;
w:betal	Iaa<S6
w:betalen	X6HE>T
w:beto	ULCE;[
w:betrag	Si55FC
w:betreff	=G?HAh
w:betrieb	FKXF<V
w:betriebsferien	FM<JBf
w:betrifft	FI=DDh
w:between	CF.IZf
w:beurt	7=<H]K
w:beyond	1GgD3D
w:bezahlen	fM;S5D
w:bezahlt	-7SO9s
w:bezwaar	/F99bW
w:biblioteca	CK>G@i
w:bici	G@HMUX
w:bicycl	5L9Lj?
w:bicycle	:KHI[V
w:bien	m5*6:S
w:big	=M:KHg
w:bijdrage	^=;aFC
w:bijna	CAeKDC
w:bike	:UXDaC
w:bilbao	;DAI@i
w:bill	aH>F=V
w:billet	=A>?ZW
w:binnen	b/GORB
w:bins	;B3I=r
w:birch	BMHONc
w:bird	KC5JXa
w:birth	?MCMSh
w:birthday	>FTG-]
w:bis	J9LOWU
w:biscuit	BDVJ=a
w:biscuit's	CG8J@l
w:bisher	KJ8KIi
w:bisogno	aZSR;?
w:bit	ZG]BV=
w:bitte	[<;Qb8
w:bitten	[FA<]2
w:bizum	nA566F
w:black	<H=G[Q
w:bleiben	2Ei4-T
w:bleibt	L<DQKY
w:bles	bY<JD>
w:blijft	PNa<*N
w:blijven	8DaP0M
w:bloccato	=R5FU_
w:block	<D_E[F
w:blood	7B4B]T
w:board	A?,B_^
w:body	MK<HbJ
w:boete	8KNMLi
w:boiler	Q9FAMY
w:bollettino	d?5E@O
w:bollino	:AaD:R
w:bollo	49f@>Z
w:bolzano	>E?LFg
w:bon	D?V3_I
w:bond	P7WE3T
w:bonifico	d)573P
w:bonu	/DCAYh
w:book	W>E?ZO
w:booking	=L9K]M
w:booster	0>JCp>
w:boot	;HVH_@
w:borgo	FIBJAd
w:born	DI@JFp
w:borrow	VGW==M
w:both	]CQ@c4
w:bottl	=J=FNa
w:bottle	@MIMZY
w:bought	S4IDHa
w:bound	5N6bUP
w:bowl	NKVE8Y
w:box	.SmZGB
w:boxe	0CWFWO
w:boîte	ZT8;5c
w:branch	8BCETn
w:bras	AHBK7m
w:brauchen	KPJ^_2
w:break	?@F[fB
w:breakdown	2?iEG?
w:breakfast	QH3JM[
w:brest	JKAMFc
w:bridge	5DDG;h
w:brief	);RVI^
w:briefje	7FQbU<
w:bring	f715^D
w:british	:DLGWa
w:broadband	;Z[G6S
w:broker	Y;9E_Q
w:brother	6LCK9m
w:brought	MB:HS[
w:btw	=QHJ>a
w:buchen	ap8V?"
w:budget	@JBNFo
w:build	XAMF7P
w:builder	JK.C:n
w:built	;J7J;p
w:bulb	TLBM@Z
w:bulk	>bLNJC
w:bulletin	TB9HHZ
w:bureau	lG;B1W
w:bureaux	FK>VAa
w:burgo	CM8RBa
w:burn	>JCM9p
w:burst	6I8IZY
w:bus	J2QJ?Z
w:buse	9G=C8o
w:busines	a@LB9H
w:but	SB4<8o
w:buy	3?I?6l
w:buyer	LA3E]S
w:büro	KHX<5^
w:c	TBJ75a
w:c'est	YPFe-C
w:c'è	6FJ]0Z
w:ca	TFHJ:Y
w:cabinet	N^GJY:
w:cachet	?JTZ;H
w:cada	2K;]5c
w:cadeau	V@:B3j
w:caduca	06m@7C
w:caducidad	<<jGA?
w:café	TE8@dE
w:caisse	=g6KCG
w:caja	QR?5ZN
w:cake	LF5G+l
w:calai	7JKOHk
w:caldaia	@Ka;JV
w:caldera	GG=J:g
w:calendar	b@-@PK
w:calendario	BF=L@j
w:calendrier	=FBI?l
w:california	HOHN?f
w:call	_@FS?P
w:calle	AEPH>b
w:calçotada	@GAJo1
w:cambia	2QaQ=M
w:cambiar	JMGNGc
w:cambio	;BAIaN
w:came	:?,G2~
w:camera	DMBN<j
w:camp	;@)@hI
w:can	P?IJaM
w:can't	><b6m<
w:canada	H?[;7S
w:canal	>ECI[W
w:cancel	:P3p^8
w:cancelar	dGBFV5
w:cancelaremo	rIE9@.
w:cancell	L4DN6i
w:cancellation	N@)aSL
w:candidat	VN@J>U
w:candlelight	>H@E:j
w:cannot	WGrB01
w:canon	SH>JWX
w:canone	Ce:@.S
w:cantidad	gA?H?F
w:cantine	[E9@;T
w:capital	0P2CAk
w:caption	IcI^H2
w:car	-Q_RbB
w:card	HU[I6R
w:care	A?i9CK
w:caretaker	FM;BaO
w:carga	5h4=7P
w:cargaremo	]dHLB2
w:cargará	WW@E>B
w:cargo	3gVSFC
w:carico	@a>KEF
w:carnaval	JEHMAc
w:carnevale	FI9JRY
w:carol	5FX@?i
w:carri	<XBQ]S
w:carry	ABidO2
w:cars	CK6KaJ
w:cart	?Z9C@b
w:carta	+tT?"C
w:carte	NHO)SZ
w:cas	;IC2Tg
w:casa	.=E9pH
w:case	L73c7]
w:casella	HGe@CB
w:cash	p7,="O
w:cashback	9H@OKk
w:cashier	aK=I7[
w:caso	2XLNWQ
w:castle	@L[I>O
w:cat	AKILDa
w:ceas	5DxC>,
w:cease	2BzH7(
w:celebrada	BIFNJb
w:cellar	9F:_=U
w:celle	BIaJGG
w:cemetery	GIEI?a
w:cent	:GDX7i
w:centrale	<:d;/P
w:centre	6FB<Re
w:centro	;BPCOY
w:ceremony	=K@MWU
w:cerrada	7D<I?s
w:cerrado	:D8D;r
w:cerramo	_E>MBK
w:certifi	_N_ME:
w:certificado	;KCd>M
w:certificate	1Bd=JO
w:certificato	;GXH6Y
w:certify	7IAK@p
w:cessa	FHkIH5
w:cessera	G?eB?B
w:cesserà	=A[C:O
w:chacun	@h;BAG
w:chair	LC8GUT
w:chambre	CI<JaH
w:chang	<OH1hT
w:change	016:{K
w:channel	Y@XEDG
w:chantier	fH9GDS
w:chaque	2W69[f
w:charg	Cl:Y1M
w:charge	fNBV;F
w:charity	BI7Hf]
w:chat	4C<DWk
w:che	FdKBNK
w:check	PBM:JZ
w:cheer	;GHKAj
w:cheese	J<7JPa
w:chequ	ac7?S1
w:cheque	fJ::HI
w:chez	A9:PX]
w:chf	_YK67I
w:chi	74NXE[
w:chicken	9JF?Pb
w:chiediamo	gKADM4
w:child	W@GNNO
w:child's	TDTG?T
w:childcare	VMcMC<
w:children	?HRJ?]
w:chimney	:KC??k
w:chinese	JN>MaG
w:chiude	?SgB0A
w:chiudiamo	II==5h
w:chiusa	8I5E7w
w:chiusi	KLFLDb
w:chiuso	JF6B8s
w:chiusura	@G8I;r
w:choir	XGaG8H
w:choose	%=a8j7
w:chp	EKHM@h
w:chrg	FKJNKa
w:christma	FU,?#m
w:church	OB8H6a
w:chèque	qE-5,D
w:ci	XI7KWP
w:cialde	IKdK<B
w:cierra	.7b<-Y
w:cimitero	GN:H4o
w:cinco	4=V@:Y
w:cirugía	@I:LZR
w:cita	4<<CR]
w:citation	ZN^IB@
w:citizen	WL@D^E
w:city	AD4J2u
w:civil	AH?J^N
w:claim	1ON9jT
w:claimant	CD@CU[
w:clas	@8V:PU
w:class	^H5I9^
w:classe	7A4COg
w:clause	QGLM?V
w:clean	MABI5f
w:clear	l:<;9N
w:clearance	2FHG?e
w:clerk	_H6B,a
w:client	_?OSCF
w:client's	CN<NFe
w:cliente	4aNDOO
w:clinic	)B;C]]
w:cliënte	=@aC:R
w:clock	KL9J^M
w:clos	R=LAOX
w:close	P5QgV;
w:cloud	=AiC5A
w:club	G7MRVQ
w:club's	@LaLDJ
w:clubhouse	MI<JfF
w:cm	<MAJ;p
w:co	Z8NDVH
w:coach	U>15QX
w:cobertura	D7b?/R
w:cobrado	I=<KLl
w:cobran	ZC<K;Z
w:cobrará	5]LJAP
w:cobro	Vb<B=<
w:coche	9?ADDo
w:code	=;O4ZY
w:codice	BBRF@^
w:coffee	>I7L5t
w:cold	9MDJ<n
w:coli	@K?MBj
w:colin	EH:I2k
w:collect	Iw)AU9
w:collecte	=HAL1u
w:collection	RVA9AV
w:college	gF^I4:
w:colonia	:CSH:[
w:colour	9IXD5g
w:com	K?S<OR
w:come	UW[<JC
w:coming	R:ZKQJ
w:comité	EIJYh6
w:comme	KaVU_4
w:commenc	0AUF>[
w:commence	8G6FWa
w:commencement	BF9K7v
w:comment	5H1?rC
w:commission	2@@E?n
w:committee	JE,8Vc
w:communication	aF<C:S
w:communion	GLKN>h
w:community	6FAGV_
w:como	Z[RY"@
w:company	=a3>6k
w:compañía	DDEQ7c
w:competition	?K@HYR
w:complaint	MI;I9f
w:complet	,A_G4a
w:complete	TH5=_L
w:completion	V@PG?P
w:compra	8@V?<^
w:compreso	[RUdE,
w:compri	>F^Ea:
w:comprobante	:GAB^T
w:compt	mC:E<8
w:compte	Fa6OJI
w:compter	N9K@ZS
w:compteur	DF>AaR
w:comune	8>K?0o
w:comunica	RJaWB@
w:comunidad	WSSF<L
w:con	SIX<KL
w:concedida	6C[FFb
w:concepto	:EGLJk
w:concern	7M>IBo
w:concert	@@3CMd
w:concession	:K_JWC
w:concessione	:DoD27
w:concierto	JHGKaB
w:conclud	9FuE>/
w:conclude	AGaICF
w:concluye	A7eB?D
w:condition	?@W>HY
w:condizioni	DV:VEa
w:conexión	5G^KOU
w:confermiamo	ADRGf<
w:conferr	@K<M@k
w:confidential	CI:JCk
w:confidentiality	HMBKLb
w:confirm	LB#D]a
w:confirmamo	CCPIaI
w:confirmation	=D?E<j
w:conforme	@>5HPg
w:congé	(>oN.I
w:consegna	DF?HO[
w:consegnato	:FWJ<a
w:consent	2Jb;cB
w:consignar	aMH@HO
w:consommation	GKEOMc
w:constaté	gCFJ@A
w:consular	dLBJZ4
w:consult	0EaJ?h
w:consultation	DE5H9n
w:consumer	<MIJ^S
w:consumi	AJBNJk
w:contact	/GHGV_
w:contant	:E=M@m
w:contanti	>DAKIe
w:conteggio	aA2JBS
w:content	>>MFM]
w:contest	RN;<_]
w:continu	<IKX@[
w:continue	UEdXP)
w:continuou	>J6HGn
w:conto	>e'P)W
w:contract	<AkQ6I
w:contractor	8M;@7k
w:contrario	.QSOSP
w:contrassegno	CI_I9L
w:contrat	Y;^K0J
w:contrato	J6aJLH
w:contratto	E9]O@P
w:contre	5ZhAF4
w:contribute	?H>J^O
w:contributie	a;?UAP
w:contribution	a@.C5R
w:contributo	?HGLDh
w:control	9X;Iaa
w:controle	:EAFaV
w:controllo	32*9fT
w:contrôle	AAa9TC
w:convenu	VF_F=I
w:convocazione	CLANHa
w:cook	BG=J^I
w:copertura	9QfKL;
w:copi	>H.@kS
w:copia	:DT8cI
w:copie	8GLNYS
w:copre	<Yq>=-
w:copy	1BG@W_
w:corn	HI@K3l
w:corner	YFDI=Y
w:cornwall	HOJNJa
w:corporate	OJ@IFa
w:corporation	]D5G<Q
w:correction	JJ<Ek8
w:corrente	@]^EC@
w:correo	@ERf??
w:corriente	;D_<RM
w:corso	PIg7"E
w:cortaremo	]K[IJ@
w:corte	ND;H8i
w:cortesia	XG=Ib;
w:cortile	<E=BaL
w:cosa	e_RCM.
w:cost	gG.@DP
w:costa	@[P>[A
w:costi	@G7aB_
w:costo	7[SCKM
w:così	5B8SS]
w:cotisation	CaP?<Y
w:cottage	gIJLAD
w:cough	cLULX9
w:could	iA"=?V
w:council	2?NA@m
w:count	_>*?YJ
w:counter	k;J?T3
w:country	?LaICL
w:county	KBKG2_
w:coupon	P?'DAt
w:coupure	QKCG<b
w:coupée	:F<K9s
w:cour	3>b>PN
w:courant	WaDJB<
w:courier	3F9I7r
w:courrier	4@Fg7V
w:cours	@GJFXX
w:course	(?ND^Y
w:court	S:RBTM
w:couvert	NFb63H
w:couverture	?AeF=A
w:cover	JGhJ>B
w:coverage	E>k6M;
w:cr	<=LMHo
w:crack	RJaKH@
w:crane	CMCMCa
w:crat	<J4aYD
w:credit	>2bD?_
w:credito	?^aB8L
w:cros	aKFJ>M
w:cross	2I<I?u
w:crouch	JLENJa
w:crown	*AQGeH
w:crédit	EEKLHc
w:crédito	<^7J_F
w:cs	;L5J?p
w:ct	MOGNLa
w:cubierta	;FdB;D
w:cubre	5J^>@Q
w:cuenta	[o&0A@
w:cumple	CDf@CC
w:cuota	Vf55.S
w:current	E=ZBFU
w:currently	JK@MJd
w:curso	R=UAWC
w:customer	J;VA2Z
w:cut	l="<SM
w:cutt	BIAN9g
w:cycle	<;;HFm
w:cylinder	YLAL:T
w:d	7;X@._
w:d'accordo	EC?Y0j
w:d'assurance	FCeICB
w:d'auto	9I=;j>
w:d'eau	;EVGXO
w:d'effet	FJ:LEm
w:d'envoi	>LDKAh
w:d'expiration	=FSJFS
w:d'hiver	BJFK>f
w:d'ici	e.@XN<
w:d'identité	:HQ?l-
w:d'inverno	=DKJbD
w:d'office	<LUa@>
w:d'une	=K9GVa
w:d'être	BG?D^X
w:daar	;FB?^[
w:daarna	KRb2OA
w:daarom	aDZG=I
w:dafür	:J3WWX
w:dag	)STRMO
w:dagen	TBeC<=
w:dagteken	BG?KCo
w:dai	6cE>ZA
w:daily	2I2CSt
w:dak	EHAKEc
w:dall	GJBF@e
w:dalla	@Z7W0Z
w:dalle	<AOOPV
w:damit	:RPEaT
w:damo	BDQ8XV
w:dan	d=aMY*
w:dana	AKAKBl
w:danach	DZa]G.
w:dance	@G;H>k
w:dank	EFAHBh
w:danke	S=HKGX
w:dankend	B>HLJa
w:dann	aRSZS0
w:dans	b7OW-P
w:darauf	CKEf?C
w:dare	@AI=aP
w:darin	:M?@Ej
w:dark	9?iAA;
w:das	MTWY?G
w:dass	K>;YZO
w:dat	KVQc*N
w:data	DcH?-T
w:dated	LE?G>n
w:datum	D5OMZQ
w:dauer	8H_H?M
w:dauert	CJfD@G
w:daughter	GF9I@h
w:daughter's	TK=MF_
w:davon	^D8]=D
w:days	]CR=MI
w:dazu	:Q7DcI
w:dd	YB<K>^
w:de	QMH@RZ
w:dead	J>mH6=
w:deadline	N1%MkC
w:deal	5;U?4a
w:dear	TMM:>V
w:death	<L]JII
w:debe	b:QQ,F
w:deberá	VEWKa5
w:debit	K~8>6,
w:debito	l97J<=
w:debt	dD5A[8
w:dec	?JEN@k
w:december	?C@]=c
w:decide	BL7@8k
w:decir	?ALX7[
w:decision	,F==Fo
w:declan	dGF@JN
w:declar	FK=NIj
w:declaración	VI;?BW
w:declaration	:EPEcK
w:decorrenza	7=b@/L
w:decreto	EJBMCc
w:deduct	Ng=KDE
w:deductible	6IODCd
w:deduction	_72B1M
w:deed	HF;@Db
w:defendant	;H:E9l
w:degree	>K7F^^
w:dei	K@37Rd
w:dein	>GF@9k
w:deine	;FD5;l
w:deinen	9QO?<_
w:deje	KHS[T<
w:delay	7K7KVi
w:delet	9HZII]
w:delhi	DJHMHd
w:delinquent	g:0E?G
w:deliver	BA:QT[
w:deliveri	?K<K?k
w:delivery	H;JA1i
w:della	<NBQIa
w:delle	K6IQaF
w:dello	JKaF@V
w:dem	ZIRE4S
w:demand	cE:G;K
w:demande	CSN;aE
w:demandé	1TUB=Y
w:demeure	bDDGFL
w:denise	dH>@[A
w:denn	8DUe5H
w:dental	<D[B)a
w:dentro	?HJ9Z[
w:dep	B@DN9j
w:depart	5JKKaG
w:department	QH4CP]
w:departure	8E7KOa
w:deposit	d<@C0V
w:depot	FK9JIh
w:depui	JA,T0t
w:depósito	57fH@N
w:derecho	CDaH=J
w:dernier	O4KXEU
w:dernière	S7aG8K
w:derrama	fg2G;*
w:derzeit	KEaFGL
w:des	K9>GW]
w:description	8CGKJs
w:descuento	1QI@9d
w:desde	:HET<i
w:desea	9HZV4N
w:deshalb	RJh@98
w:desidera	9DcBJQ
w:design	CLENDa
w:desk	]?^X==
w:despué	E:ZdO=
w:dessou	6ZJP>Y
w:detalle	7F@@aR
w:deurwaarder	^I>D=O
w:deux	T<dC=J
w:deuxième	S^7F;N
w:devant	GJ8J<k
w:deve	aB_a&>
w:development	?M[KDQ
w:devez	gE?CEF
w:devi	?H8HTj
w:device	D>dMOH
w:devolución	RA9E^H
w:devolveremo	2BHG<p
w:devuelto	,.>KI~
w:dex	HLCGIa
w:deze	^<HOWC
w:dezember	DJC@_O
w:diary	WM<G[O
w:dic	FMGOLb
w:dica	4FJZQC
w:dice	9BSZ6T
w:dicembre	QU>B@S
w:dicht	CI.E3y
w:diciembre	FI0<Y^
w:did	)H'A5~
w:didn't	8K9K@n
w:died	EKEMBd
w:dienst	?G=L>p
w:dienstag	7>.>j>
w:dient	hK^B=6
w:dies	C;qZ>0
w:diese	TC[TO@
w:diesem	:X>?S^
w:diesen	HED8ZW
w:dieser	]JXG^5
w:diesmal	MXTXF?
w:difference	Z];H5C
w:dimissioni	@@AYXP
w:dinero	b=V-M?
w:dinner	:<3ETf
w:dinsdag	FC2?hI
w:dir	9Ga>EU
w:dire	RIYc<3
w:direct	"w<?SW
w:direction	9E1M7r
w:director	aL?HaB
w:dis	9Ia_4;
w:disappear	.8WCZL
w:disc	EJeLG=
w:discharg	SG4G8k
w:discharge	VF.?aL
w:disclosure	BK?FEh
w:disconnect	0?XJFX
w:disconnection	sMGHI3
w:discount	[<N=5N
w:disdetta	BKHf7L
w:disdetto	PL^?GL
w:dishwasher	>K>L@i
w:dispatch	;H@I>j
w:display	?LPL>a
w:disponibile	dBHGAF
w:disregard	#JAD?~
w:district	6E3@+w
w:dit	^KYRR3
w:dite	<K4NTe
w:ditta	AL:G;i
w:dividend	+JFKCp
w:dni	7BW=aK
w:do	]QSOU7
w:dob	:E5I=~
w:doc	8JJNKl
w:doce	DABd>L
w:dochter	REQJ>V
w:doctor	1aFKQK
w:document	4E<DdV
w:documento	8DVC6a
w:doe	R@4aUA
w:doen	R6:;_M
w:does	dF]?+@
w:doesn't	[IS?[A
w:doet	<BNSVT
w:dog	JIRH;a
w:doing	=M>NKl
w:doit	Q@FZIQ
w:doivent	ZCECa?
w:dollar	aAEC,R
w:dolor	IMaNMC
w:dom	EF?J@f
w:domain	JT^;;K
w:domanda	>MY<aC
w:domenica	OG27gC
w:domiciliation	U^<KAC
w:domicilio	7>;=lF
w:domiciliër	*q/?5E
w:don't	J9D]KT
w:donation	/V=G9l
w:donc	IOLT:a
w:donderdag	F<:EaI
w:done	<;K=Li
w:donnerstag	GN:L:n
w:donné	=Fh4?L
w:dont	UDDI@Y
w:door	HN;JKa
w:dopo	.3aWDN
w:dort	KNEMFa
w:dos	cK7A=X
w:dose	*6K?iL
w:dossier	@>O?[Z
w:double	+C/Ba^
w:dover	7JKOHk
w:down	U9a;NE
w:download	?KaFZ5
w:dr	M:=?QY
w:draft	gX2<S:
w:dran	ZB7@RY
w:drauf	UJa?=M
w:draw	Y:JDEU
w:drawn	d<8KAK
w:drei	I;f9c;
w:drie	U<f<<H
w:drink	.GLC5m
w:driv	:Fa?[J
w:drive	CA]?AU
w:driver	XF<DTP
w:driver's	IM?AR[
w:droit	Q8XP0Q
w:dropp	R@OI=T
w:dry	-BWAPX
w:dt	Y96F4W
w:du	GHBHGj
w:dublin	CMJM3n
w:due	X=JB]F
w:dues	YX/?%R
w:dura	<F_O7O
w:duración	7L_CGK
w:durante	FJ<K>j
w:durarán	EJ@JCf
w:durata	8Av:/6
w:durch	EDa]A:
w:durée	?BS87Y
w:duty	SEB@:Y
w:dwarka	CIGMGf
w:dès	4NK>aM
w:débit	Bf2BSJ
w:débito	9p6B=;
w:débité	6lB[@2
w:début	>NAE:e
w:décembre	G=9EhC
w:défaut	VAa]84
w:délai	aQTTJ:
w:délivrée	GF@MDd
w:dépense	IJEMLa
w:déplacé	FM:JBj
w:déposer	iDM<V7
w:déposé	@a=L=V
w:dépôt	HA<MZT
w:días	CHgH,I
w:dû	PX<DTG
w:dürfen	hEXBa(
w:each	i[4CK>
w:earlier	@DX=La
w:earliest	EF3CX]
w:early	'BFBQk
w:earn	)BeE8K
w:east	B;JI6j
w:easter	=HO@Oa
w:eat	BK<FLe
w:ebenso	FOGCKa
w:ecco	eE@MIF
w:edition	;EDLEh
w:ee	6E<C6p
w:eee	BHAJ@f
w:een	.:OSVY
w:eens	<ECCaQ
w:eerst	:e>B8S
w:eerste	]aC9Z7
w:efecto	<;J;2j
w:effect	8A[?0X
w:effective	H?HD=b
w:effectuer	VEc?E0
w:eft	cC>J6H
w:egger	DH=MIg
w:eigenanteil	aBDG?T
w:eight	6E_BC[
w:ein	Mb?b9J
w:eindafreken	BE>MEi
w:einddatum	7;x@4,
w:einde	9>oXV%
w:eindigt	?4T96[
w:eine	V8<BMa
w:einem	GIW@IT
w:einen	SIPQ<U
w:einer	a;_O?1
w:einfach	Y[[J8B
w:eingang	a@5Y9G
w:eingegangen	>E2M4t
w:eingehende	@IKMLc
w:eingeht	dHFZ>3
w:eingetroffen	JO@^GQ
w:eingezogen	Oc8DF9
w:einlösbar	:B_?5P
w:einmal	UE;GAa
w:einschließlich	U@GaP7
w:einspruch	=N;>q-
w:eintritt	@C<D7q
w:einverstanden	RIAe>:
w:einzuzahlen	rE1A63
w:either	RCc?EH
w:election	5HPJ6b
w:electric	SH9K8m
w:electrical	EKRL@[
w:electricity	D<]AIQ
w:electronic	9ISO_P
w:elk	HKT>EZ
w:elke	MYb79C
w:ella	>R_K>H
w:elle	>Wf@-M
w:else	RGa-HR
w:eltern	7HBD4m
w:elternabend	EIAJdB
w:elterncafé	EKGLbB
w:em	I9S?4Z
w:email	0CW[[M
w:embassy	aKAH9L
w:emergency	8EFJDp
w:emessa	DGFJ>k
w:emi	aS9I?J
w:emisión	:F=JAu
w:emissione	<>6J9q
w:emitida	?DDLEi
w:emitido	:C:K>q
w:empieza	_;RR_9
w:empiezan	GG@IPY
w:employee	>K=FFm
w:employer	%H=@?~
w:employment	=G[?;U
w:empti	aF9D[@
w:empty	EC]:BV
w:encaissé	6ILOMj
w:encargo	C:]JBJ
w:encore	VA=aQH
w:end	P=W].O
w:ende	>AX:0T
w:ended	8A1>8|
w:endet	C2]XFC
w:ending	<bf?;C
w:endorsement	BK;MCi
w:ends	.6uB5E
w:ene	aEABDD
w:energie	IICK@f
w:energy	^N8@5Y
w:enero	Od5;/Q
w:enfant	HL[If6
w:engineer	#=M;jM
w:enjoy	-BYB.m
w:enough	Ea9d7R
w:enrol	IL;CYV
w:enrollment	CG?E>k
w:ensuite	@]WA@P
w:entenderá	EJ6^Ga
w:entfällt	689AVl
w:entgelt	6C>GGo
w:entitl	)BlI;E
w:entlassung	LMBOKc
w:entra	>@NF=a
w:entrada	8=/a]J
w:entre	H-(?Z[
w:entrega	8:/VhD
w:entregado	EHDNAh
w:entretien	:CL?dC
w:entri	_EM@_4
w:entrichten	lG7E?9
w:entro	c3B_a0
w:entry	[AT@CJ
w:entrée	ED?I<h
w:envelop	JJ9J3f
w:envelope	iDU@P0
w:envoyé	?H@I?k
w:equal	dFCH^6
w:er	]J=UFN
w:era	(3.<1~
w:erfolgt	=UDDaR
w:erhalten	97V:6i
w:erinnerung	AFBDDe
w:erlischt	?Eh^A.
w:erneuern	HV:DG_
w:erreichbar	FMEFBg
w:error	:H7Ce^
w:erst	<Y;^<]
w:erste	Jg)?1V
w:ersten	cX@F<<
w:erstlaufzeit	GK^7IN
w:erstmal	7bf2D8
w:erteilt	VUCE@V
w:erwarten	d?AGZ9
w:esa	3;^R=V
w:esce	DD=J<m
w:escrito	@>BVQX
w:ese	X;?KaO
w:eseguito	7:0CSa
w:espace	:AKe1H
w:espera	RGc>Z0
w:espèc	aEFD@Q
w:essensgeld	=_HGFJ
w:essere	HC^UO?
w:est	:=K>Rg
w:esta	]=SJHG
w:establish	@J:NEi
w:estará	CGAH>k
w:estate	UH>J:R
w:este	;=;ch=
w:estimat	3A<FTc
w:estimate	-G*DVv
w:estratto	EER?C_
w:estudio	5A>H>p
w:está	A9a.Ga
w:et	H_TD[=
w:etwa	4C8[6p
w:eur	pE">9I
w:euro	eeHL0?
w:evaluation	DMELFc
w:event	9JFIYS
w:ever	GEIG4b
w:every	IXA;I[
w:everybody	;C_9.i
w:everyone	NF4E4h
w:everyth	OF8?5i
w:evitar	YJ:a[3
w:ex	0H4D=t
w:exam	P>HAaI
w:examen	9AY?RO
w:examin	@MGJHb
w:examination	^B4E_F
w:example	";dX(i
w:except	JM9KRc
w:exception	TK@@XK
w:exces	f<5F?H
w:exchang	=G6KCp
w:exchange	4@5I9w
w:excl	:KIKKa
w:execut	>JKKBa
w:execution	AMBNLh
w:exemption	;DmIF:
w:exercis	2K/HAx
w:exhibit	HK:J@g
w:exhibition	VK1I;j
w:exigible	nP9E>2
w:exist	EIbMEL
w:exit	4DaSWD
w:exp	(1t;/8
w:expect	V9865b
w:expedición	IMFNFe
w:expens	AKLOMa
w:expir	58e@4Q
w:expiration	(7]<4Q
w:expire	;3e@X>
w:expiry	"=pB;D
w:exposition	BM7E@k
w:expres	;IAICh
w:extend	QEgB9?
w:extension	KG[Bc9
w:extra	L6E>N^
w:extrait	>FXL?W
w:extraordinaria	SE@IHZ
w:eye	IH3Ka[
w:eén	YBTW9F
w:f	N:L>RR
w:fa	[PD@TH
w:facciamo	CC8GSa
w:factura	aQ%U_?
w:facturación	=H;G]X
w:facturado	HIHMKd
w:facture	GN:FSa
w:facturé	-CNS]Y
w:facturée	MNENLb
w:factuur	NIOE>a
w:factuurdatum	DEEKHj
w:fail	J>RTUJ
w:fair	8<AFSl
w:faire	eX'Ha4
w:fait	,KO9@i
w:fakturadatum	;H@JCm
w:fall	i7YQ-:
w:falta	=E:=8n
w:famiglia	6GYEEa
w:famili	OK>HJY
w:famill	iGCA@;
w:famille	FGTB;X
w:family	C<YAJ^
w:far	4Hha9F
w:fare	[XFN[9
w:farm	@GFGOc
w:farmacia	@LIMJd
w:fase	DKBMEl
w:fast	8JFIW[
w:fatta	]A6=PJ
w:fattura	FaPP:H
w:fatture	RM=J]H
w:fatura	-DEJCt
w:fault	7LcI>J
w:faut	^J^;<0
w:faute	HEM?]U
w:favor	eHQ8Z*
w:favore	9;67qG
w:favour	aGSL:L
w:feb	dJDKHB
w:febbraio	][aWA5
w:febrero	QbaG;9
w:februar	ReSHB9
w:februari	Ub6IEC
w:february	cE[F:;
w:fed	>LGNKf
w:fee	kY=J2D
w:feeling	;N5r65
w:fees	u;I?"?
w:fell	8F@IQg
w:fence	6C:E8m
w:ferie	;LgF7A
w:ferien	9IWF9X
w:ferme	YD7E?^
w:fermeture	EJ=W>b
w:fermo	ADYC8U
w:fermé	GHLJ@b
w:fermée	DH=LAn
w:ferry	IH3A8o
w:fertig	:E:XBh
w:fest	a=K@TF
w:festa	GH<LQX
w:festivo	EB7C?l
w:fetch	=AWDbK
w:feuille	ZA;G[E
w:few	;JMI?e
w:fibra	9C^KER
w:fibre	PA7I@e
w:field	5FPFTT
w:fiesta	DIIC?f
w:fifty	:IaKEW
w:figur	<IEHXc
w:figura	kIBG@6
w:figure	][@HDC
w:fila	:^FU4V
w:file	SZK9TF
w:filed	/IQF^N
w:filiale	>J?[@Z
w:filing	GH1Hi;
w:fill	G?SEn8
w:fin	L3TPRM
w:final	[=R<IL
w:finale	AG=J3u
w:finaliza	BGiHH9
w:finally	CK=]AY
w:financial	<LTMKY
w:find	TBS6@V
w:findet	@H>GUU
w:fine	g;I9?G
w:finisce	IWq>2.
w:finish	79k="S
w:finit	A>p98?
w:fire	6EdF/O
w:firm	RFPI9S
w:firma	c7CRCD
w:firmado	XDF?ZK
w:first	YV;>?X
w:fiscal	BL@NJh
w:fish	PE^>LM
w:fissata	@AFDbJ
w:fit	]GbD@<
w:fitnes	DMBMGa
w:fitt	BA.C)y
w:fitter	HI8KY]
w:five	NF6TXS
w:fix	YCbD5>
w:fixed	8Pq=L<
w:flat	9Aa;ZI
w:flight	6GTIRV
w:flood	<KIK@c
w:floor	<B,E?s
w:flower	=L=KY_
w:flu	;M8JaT
w:fly	6@a>aE
w:flying	[D;J<S
w:fob	<EdJBG
w:folgebeitrag	=K7LGl
w:follow	RM8>@c
w:fond	cD:B<K
w:food	9;PEZZ
w:force	1BbA/N
w:forecast	TH;G;X
w:forfait	5@IIDl
w:forfeit	LGbI;A
w:forget	MCJF*b
w:form	5GQHeH
w:forma	8WCX6^
w:formule	=VZV5M
w:fornitura	]A;E?T
w:fort	?GaE:Q
w:fortbildung	:BeG6C
w:fortnight	N^XJ?C
w:forward	=C6C_Y
w:found	d7AV+J
w:four	L;_INJ
w:foyer	QH>>3i
w:fr	JY#JaM
w:fra	DHEL=g
w:fraccionado	faNNN3
w:frai	J<OI_L
w:fram	8F^H<J
w:frame	^HsF=*
w:frau	A?4>Pl
w:free	3LT3Ee
w:frei	6;HAOa
w:freiburg	EKAMFd
w:freitag	VC7^TE
w:fresh	5EhK5F
w:fri	Y;KG[>
w:friday	W9SMMH
w:friend	+BkP0M
w:frist	R>WDBP
w:front	cEON2N
w:frost	YBLF9T
w:frozen	SILH8X
w:frühesten	<aS<7M
w:ft	5FZJ9S
w:fue	3J6B=n
w:fuel	OEFG3]
w:full	S9YMSG
w:fully	-KKJ@^
w:fund	a2T:+P
w:funeral	LD8D0e
w:further	RKn9@?
w:fv	;GbKGC
w:fx	BIJMJe
w:fällig	aZ^<D'
w:fälligkeit	[HR<*I
w:fälligkeiten	kAHKF>
w:fälligkeitstag	S??H@U
w:fällt	AFeI<A
w:février	@JPCNZ
w:fünf	=I_HDQ
w:fürs	>JVIaE
w:g	2CQD6d
w:g'day	:J;KAj
w:gaan	BFOF4i
w:gaat	Ya=D=P
w:gal	=LGNGj
w:game	GC8H2k
w:gap	]Y1GYV
w:garag	6NbFg0
w:garage	Y=NREJ
w:garanti	MNXM5N
w:garantie	8=q;69
w:garantiert	>H5A@l
w:garantito	?K_HAH
w:garantía	9;^D7P
w:garanzia	6=g?:F
w:garden	<9=</r
w:garder	ZFb7Q4
w:gas	M.BCPc
w:gasto	S;1;aP
w:gate	R=^="W
w:gave	@CYD1Z
w:gb	;;jA-D
w:ge	TFNM7W
w:geb	BD<LDu
w:geben	JFY_D0
w:geboren	FHCJFi
w:gebucht	9JEL>n
w:gebühr	MR3O8^
w:gebühren	U9HGIP
w:gedaan	AAWJ6Z
w:gedekt	?JQ<9Y
w:gegenstandslo	@L>>?j
w:geht	EIoQ?8
w:gekauft	AF;K@j
w:geld	kV;"9J
w:geldig	9CU<6X
w:geldt	0AQ:SW
w:geleverd	[D@K?P
w:geliefert	:F;KAs
w:gelieve	VGaBW,
w:gelöscht	5I^G?R
w:gemaild	8C@MEm
w:gemeente	??8?Si
w:gemäß	IGaMHH
w:genannten	=[PHCV
w:general	7GHJdI
w:generat	JJ@E;i
w:gennaio	_=AKCJ
w:gentile	EFOKAa
w:genügt	7I1fY@
w:geplaatst	=?XB9[
w:geschlossen	4DZ@MR
w:geschorst	Z?V>9L
w:geschrieben	<I>JGj
w:gesendet	IH=G<j
w:gesloten	<@>C%~
w:gesperrt	=H9F9p
w:gestione	FJ9]>X
w:get	K;:4Ua
w:gets	sEZ;G0
w:gett	H>OF_F
w:geven	ZB5BRV
w:gevraagd	@B^HBQ
w:gewesen	1:8D:t
w:gewohnt	>eJKCB
w:gewoon	KadCH5
w:gewähren	eNMNM8
w:geöffnet	FLDJ@b
w:gibt	RF1?P^
w:gift	;T&85v
w:gigoptix	ENDNLe
w:gilt	L9_J%Q
w:ging	;<>K?m
w:giorni	KQYN.P
w:giorno	Z=S9MH
w:giovedì	P>3NUQ
w:girl	KKGN>b
w:giro	N<DMGY
w:gita	NB/=WV
w:give	a7[[G:
w:given	R?RM8S
w:giving	0WRWRL
w:già	]5N?&Z
w:glas	:HZE4R
w:gli	e?1;3Y
w:gmbh	?MBNKg
w:goed	BBJ96j
w:goede	CK?Z:Y
w:goes	Qa?@TI
w:going	Y5MC5T
w:gold	6;RB5^
w:golf	aITWN<
w:gone	#>b8ZK
w:good	RBhD>>
w:goodbye	2GgJ>I
w:got	ET[9]H
w:graag	j>HGX"
w:grab	SI3B4c
w:grace	vB-a3,
w:gracia	S68^;T
w:grade	>K3Eaa
w:grande	?B8HbK
w:grant	;8d>*U
w:grateful	eKFI;C
w:grati	%8<.Kw
w:gratuit	JMEa<F
w:gratuita	2@05Xg
w:gratuite	5F15]V
w:gratuito	8C2;dK
w:grazie	YF?X3V
w:great	cL?L:H
w:green	-Df8HN
w:gribouille	@FHJ^W
w:gros	0G7IAt
w:grote	CGZ@KY
w:ground	_a3@DG
w:group	/HDG:u
w:gru	BA=A;k
w:grundabgabenbescheid	aHFMKE
w:grundsteuer	e=>HBE
w:grupo	FJ?J7n
w:gst	=WCY<a
w:guarante	3EkE:<
w:guarantee	3DbG?L
w:guest	>CW@TN
w:guichet	aHDTEG
w:guthaben	4DZEB]
w:gutschrift	SA?HC]
w:gym	>ZeI@?
w:générale	>E=CSU
w:gültig	8DX?6Y
w:gültigkeit	GIfJG8
w:h	?8LDiF
w:ha	H2=K(z
w:haar	>=ZEc=
w:habe	FG9GEf
w:haben	FBF>9k
w:habitation	@IdEBG
w:hace	J[G95[
w:hacerlo	8CRa5P
w:had	)P>TIo
w:haftpflichtversicherung	aKHMLC
w:haggi	FLGILd
w:halen	:i<E^6
w:half	mG)C[D
w:hall	?>I=eP
w:halt	6ADFZY
w:halv	[aQIC@
w:halve	=B^J:Q
w:hamburg	GK<L:n
w:hamper	6^@MDa
w:hand	Y:@XOO
w:handl	?IaNBE
w:hang	JI?EYS
w:hanno	-GaA1a
w:happen	oV)=1H
w:happy	^K5J5X
w:harbour	Q7UT,X
w:hard	3K0r4K
w:harold	CKBKAg
w:has	HAKADg
w:hasn't	bF0U/Q
w:hast	F]aGF?
w:hasta	R/V[FG
w:hat	AGK4>n
w:hate	[G_ML:
w:have	W>FRWK
w:having	XI4CaH
w:hay	A=TKbC
w:haya	^EDa=B
w:hdfc	CMLNHb
w:he	M?>5_R
w:he's	aC0CVG
w:head	SA@D6b
w:health	)WB;hQ
w:hear	A=NNaO
w:heard	DFJC9d
w:heat	TDZB2H
w:heb	;A:FTb
w:hebben	JLMR>X
w:hebt	3TQ=WO
w:hecho	MA?G=d
w:hedge	8J9?Zc
w:heeft	X-RN%T
w:held	V<4COZ
w:hele	5C9DNi
w:helften	fEINH=
w:hello	LB^A6M
w:help	]=XE7C
w:hem	7=5=Vk
w:hemo	TB=HdE
w:henrike	LLANMc
w:her	a:@H@W
w:here	W?[;AP
w:here's	SY?LBN
w:hereby	WG^DM@
w:herinner	2=OG8o
w:herr	3C7Ada
w:herrn	<CJEJe
w:heuer	V@a[9?
w:heur	?H;_XB
w:heure	BIbFg/
w:hi	XJN:LN
w:hier	ZDJW/O
w:hiermit	[HQ<c>
w:hierover	BBBJCf
w:high	ELFK<i
w:hij	8Q8B2n
w:hill	7J=LDn
w:him	>@6>Tg
w:hip	=M?LDj
w:hire	QPa=:E
w:his	O>GTDX
w:history	1>7JZa
w:ho	1@eOV@
w:hoeft	>SK.Ic
w:hoekstra	;IJNLj
w:hof	<GU>9a
w:hogar	;DCIBi
w:hoja	GM;EX^
w:hola	BHRG@X
w:hold	OKd1PD
w:holiday	W?IB-X
w:home	D?<@Za
w:honing	GHELBb
w:honour	MGaD;E
w:hope	JA0B2m
w:hora	-?a;f:
w:horario	8M6[9c
w:hospice	Y<;GaD
w:hospital	[<aBLC
w:hospitalisation	LNEONa
w:host	>>dG6H
w:hot	8FRE<]
w:hotel	f6+CNK
w:houden	STa:1G
w:houdt	V;f89M
w:hour	,FFNTi
w:house	Q>T<cA
w:household	:MRL:[
w:how	UhFQ]3
w:hoy	FJ>NHa
w:hp	KL=LMd
w:hr	:IIFaQ
w:hrs	@>XC[I
w:hs	8BX]X=
w:htm	HLCGIa
w:hugo	IK@Q>_
w:huidige	EGa@;M
w:hull	CLBKDc
w:hundr	,FJK<m
w:hurry	]ECF=V
w:hut	UHMFd;
w:huur	ILQA5Z
w:huurovereenkomst	FGRK@V
w:hygienist	:FZKVJ
w:höhe	Ka;U=S
w:i	MF^?:Z
w:i'd	nF?VJ3
w:i'll	Z>%S"a
w:i'm	V="F"o
w:i've	NC@W,a
w:iban	4Q7AaV
w:ice	<HHIEg
w:ich	dM6N<R
w:id	+DQBaW
w:iets	A_:LDV
w:if	VDGObC
w:ignore	7E/D1v
w:igual	[XPb=.
w:ihn	T^V.FE
w:ihnen	BBBDRd
w:ihr	3Ah:MS
w:ihrem	O_>@=I
w:ihren	N?SXRG
w:ii	]V2G4M
w:iii	lQ?J;5
w:ik	a4I2a=
w:ill	=MGHXa
w:im	DD_?OP
w:immer	^K_>;>
w:importe	U11;WY
w:importo	Nj;B=<
w:impos	6I>K@l
w:inc	AHFKEj
w:incasso	?V4=SX
w:inception	XK7HF_
w:include	=K;L?n
w:incluido	AY@B<[
w:inclusive	SIPb6<
w:income	=DPCdT
w:increase	AE>LIg
w:index	<ALJ[Q
w:info	=C^G[?
w:informamo	I5_<ZL
w:information	7aPA+T
w:ingang	TF=C;b
w:ingangsdatum	FGFKCi
w:ingresar	sDD??2
w:ingresaremo	)>LDFx
w:ingrese	YFCJ>R
w:ingreso	Z8>ECU
w:inicia	C9]IAL
w:inicio	9ADER_
w:initial	XLaLK=
w:inizio	EEAH>k
w:inkl	E_SH>I
w:inleveren	8Dd4b/
w:inscription	8BQC[K
w:inspect	/DYC2a
w:inspection	)6^:MP
w:install	79:G@p
w:installation	:I8D6r
w:installment	I3XKD[
w:instalment	fU3F>D
w:instead	PN"=Z_
w:instruct	jM?K@7
w:instruction	4IWj;=
w:insur	FEcB9E
w:insurance	?9i9=O
w:insurer	5dP93[
w:interac	68GNMn
w:interdit	LOHOHa
w:interest	^EXB.J
w:international	ILYK4Y
w:internet	GBPC9^
w:interruption	FGaEGL
w:interview	=H/DWa
w:into	C:QU=b
w:introductory	0EiJBC
w:intérêt	6UHIGX
w:inv	;IDJEp
w:invece	RAOP5Y
w:inventaire	JHAKAe
w:inventario	1@/BZc
w:inviare	<WEAk4
w:inviato	DDOI8b
w:invierno	AN;I=i
w:invit	=KLLCb
w:invitation	;H6BJp
w:invitiamo	gLHGG:
w:invoic	YL<J>Q
w:invoice	aA5I@]
w:io	1A?<Qc
w:ip	BIKNLb
w:ipc	HEAEHe
w:iscritto	X:aLP6
w:isn't	T=bL/J
w:iss	?KVMDQ
w:issu	2FPE4t
w:issue	LGDC>c
w:ist	J3Z=aK
w:it	aEaFK=
w:it'll	.jKARP
w:it's	JNaATB
w:item	,>GGhR
w:itemiz	GNJN?a
w:iterra	GNFMMc
w:its	JIa=*T
w:itself	ZW8L1V
w:iva	3pI53B
w:j	,DUG;m
w:j'ai	CESJe:
w:ja	WZ[:/I
w:jaar	*HaS8Q
w:jaarlijkse	<7XB=a
w:jaarnota	HG<JEf
w:jab	;EFDX[
w:jahr	ROR_4C
w:jahre	2<aR2P
w:jahren	DIAJAg
w:jahresabo	GWfCG8
w:jahresbeitrag	Oe>TB4
w:jahreshauptversammlung	AF7GcK
w:jahresrechnung	FLBMEa
w:jan	OADI=a
w:januar	Ib^B>=
w:january	K<>HJ^
w:je	Q[OI9P
w:jetzt	=XY45U
w:jeudi	<E<FUa
w:jeweil	HYKX6N
w:jij	KC3VR^
w:jo	8BOJ2g
w:joan	OH?KWP
w:job	.EQA;p
w:john	:NBMKk
w:join	BUD?'k
w:joint	e@N;K?
w:jonna	_J[LJ>
w:joseph	@MCKVY
w:jour	R<IOYI
w:journey	>J]HGR
w:jr	?JDKDi
w:judg	BMDNDf
w:judge	WL=HAQ
w:judgment	;LGJWc
w:juev	ADAJdI
w:jullie	4=c3PR
w:jun	iB8F;@
w:junior	]C7H3S
w:junta	E3FAaT
w:jury	;HUHaH
w:jusqu'au	C@SXCP
w:just	:PcUVB
w:justice	>GDC?f
w:juzgado	jD=BN7
w:k	>1WA0g
w:kaart	IBaXQ6
w:kalender	>I<I9l
w:kamer	=IcG:H
w:kamp	HNBLCf
w:kan	C8A]a?
w:kann	5DN0_V
w:kantoor	L@GJSW
w:kanzlei	<J8a=Z
w:karim	]M<MEU
w:karte	9NHNFa
w:kasse	8B?IDk
w:kassenzeichen	PCGI@V
w:katja	EJENl4
w:kaufdatum	BK=NHl
w:kaution	Q?<EBZ
w:keep	mJ[,B:
w:keer	a_5:EH
w:kein	[G;=:a
w:keine	2?LS@b
w:kept	QF9@^T
w:kes	lE@NB6
w:kestrel	KK8JQa
w:kettle	OI2L]U
w:key	W6U;a;
w:keys	4>m6UF
w:kg	R>6C9b
w:kick	[=?J=W
w:kids	@@@I3n
w:kinderen	:GBINg
w:kindly	RON7^E
w:kit	aG:F9T
w:kita	;QGJF^
w:kitchen	P@S:VI
w:kl	[H:J<R
w:klaar	4Y.WKa
w:klasse	-E6J^]
w:klassen	>I;?[W
w:kleine	DJeAl+
w:klick	0ITZPK
w:km	@?>BOa
w:knee	1GL^3]
w:knock	[DTF8K
w:know	;CQTc;
w:known	6EXJFU
w:kom	YE<>WH
w:komen	D:W-?i
w:kommt	??;NaR
w:komt	S2D7fD
w:konto	aY8E%L
w:kontoauszug	ALFLHf
w:kontonummer	EMJNKa
w:kontostand	3C;K9u
w:kontrolle	7B4BdI
w:kort	:D68[a
w:kosten	UDWJ8Q
w:kostenlo	WF9YPJ
w:kostet	YG5AHc
w:kowalchuk	>IaKIE
w:kr	p5.:)8
w:kraftfahrtversicherung	DJILGf
w:kreeg	7K9DBn
w:krijgt	)T.6"~
w:krokusvakantie	OOFNEd
w:ksh	hE8J1F
w:kuchenspenden	EKGLbB
w:kun	PGOE_:
w:kundennummer	@JFMFk
w:kunnen	-EaRZ;
w:kunt	N@MODY
w:kw	;ALLMi
w:kwh	?7aF9]
w:kx	?IMLDa
w:können	G<UWPC
w:kündbar	6<Nk3)
w:kündigen	O>[e*2
w:kündigung	3AKqA:
w:kündigungsfrist	EG<gDB
w:kündigungstermin	BET[D<
w:kč	a:5>1H
w:l	HSIE8_
w:l'abbonamento	JaMR4L
w:l'acte	LKJMAb
w:l'addebito	BaRF=M
w:l'agence	ID=V[E
w:l'amende	TKA74a
w:l'an	CIWB?Y
w:l'anno	-W9bZF
w:l'année	a=SI.J
w:l'article	?JaZJA
w:l'assemblea	IIFJe<
w:l'eau	EJ@D5n
w:l'importo	IBEA>d
w:l'indice	CC<KDk
w:l'iscrizione	SI^LW:
w:l'ordre	OE]8a4
w:l'ultima	7ZcB7>
w:l'échéance	[?h<F6
w:l'état	HJ8GZa
w:l'étude	a_;H8=
w:laat	.=aZT0
w:laatst	5@4a4d
w:laatste	M?[_5G
w:label	FCKNg9
w:labour	3E]D4T
w:ladi	aKdND;
w:lads	[JWK;G
w:lady	UKSE=O
w:lake	?LBL>f
w:lamb	]H8K;S
w:lamp	7K:KWa
w:lampada	;D^Y9Q
w:land	<?>@dQ
w:landlord	a=D=.R
w:lane	OEPF1a
w:lang	D?2^'j
w:lange	9LpJ=7
w:lantern	9I:B<m
w:laps	1<a=4U
w:lapse	0@]F?O
w:larkmobile	EC>JBq
w:las	<=HQaM
w:lastschrift	)m<A=F
w:late	dK8?-T
w:later	c=PPY4
w:latest	dBHGCF
w:laufend	;E_GDI
w:laufende	>Ch71E
w:laufzeit	<?XO8T
w:launch	=C6Jb[
w:lausanne	IKFLGc
w:laut	>HN[8X
w:lave	;JCC<e
w:lavori	5E6C4w
w:lavoro	<BWD4^
w:lawyer	SK8CVX
w:lbs	HLFLDa
w:le	DGLGOb
w:leaflet	IM:MJh
w:league	4IYI@_
w:leak	LGN?>[
w:learn	BK5I^O
w:lease	;GbSDF
w:leaseholder	_IEL^=
w:least	JES>GW
w:leav	RL:SGZ
w:leave	N_BhR4
w:leclerc	DJaKJC
w:lector	EK<LEi
w:lectura	79=CRa
w:lecture	EKDHcC
w:leden	EJ5V9c
w:ledger	[J>KEK
w:leed	<J1GR]
w:left	?Ho>?F
w:lei	/ORM^J
w:leider	AEOLBa
w:leistung	6DXI?_
w:lemon	LNLOCa
w:lena	@?ZG;a
w:lens	=FhE8K
w:lent	>M<L?n
w:les	TW%3S^
w:lesen	DLS;Q]
w:lessen	?HDL<k
w:lesson	98@Y^W
w:let	OB_Ic,
w:let's	jHABQ.
w:lets	NJkK@8
w:lett	8LJHaQ
w:letter	D@<QJf
w:lettre	6BRr.5
w:lettura	7C5>eK
w:letzte	Kb(RPM
w:letzter	KFSa%J
w:leur	XD5@1f
w:level	>H[M6Y
w:lever	CH;KK]
w:levi	XLYLF@
w:levy	o>/F;@
w:ley	AC2CQj
w:li	TB<:TU
w:liability	@JcFTA
w:liable	QN<LGa
w:libre	DB_H;V
w:libro	:C7E_Y
w:licence	J?nC/B
w:licens	9:K8Ec
w:license	<MbMMY
w:lid	@GO^=N
w:lieber	EL@a>R
w:liefst	YJ?<e3
w:liegt	PFR>8W
w:lien	_BKF>I
w:lieu	DQ9:R[
w:life	JAMAbF
w:lift	RUAA3[
w:light	KV2G9e
w:ligne	VT2YBV
w:ligplaat	VLlLI0
w:ligt	8?1YaO
w:like	[=ML_<
w:limit	V@MC4R
w:limite	U:Z[;@
w:limpieza	SE<?WR
w:lindqvist	IGiKC:
w:line	B<c6"V
w:linea	8D[G5S
w:link	9>F:cc
w:liquidación	FJANEi
w:lisbon	@>ACf>
w:list	?<USLT
w:lista	Z@b=7;
w:liste	?KaSL9
w:listen	>L:]a?
w:listino	AB>ICg
w:litr	6JBJ2u
w:live	R>IA(]
w:livraison	BL@J7n
w:livré	GI?K?j
w:llamar	CJ8LCb
w:llc	>LTKHS
w:llega	;BZD7]
w:llegada	HKFNaC
w:lo	=MbQEH
w:load	GP>CM_
w:loan	i@HBNA
w:location	c@dUC3
w:locazione	=FbJ@F
w:lock	8HkL_3
w:locker	?D^8RN
w:loculo	?HeD<E
w:lodg	@4CBdY
w:log	IM>KZV
w:loi	GHCKGe
w:london	9@8Jp0
w:long	LTWVX;
w:longer	I@v-D8
w:look	<DH:W_
w:loopt	HHgE,E
w:looptijd	=EiA9B
w:lopende	?CaE?F
w:lorry	SEQL:S
w:los	ZS<9F[
w:lose	JIaI<J
w:loss	WIHI>R
w:lost	@:v7%<
w:lot	WB*F@d
w:love	^G;DQN
w:lovely	;K<Ll@
w:low	7JKKS[
w:lower	GCUB5Y
w:loyer	TO.@>^
w:ltd	CJ5LBq
w:luca	NFCE?b
w:ludlow	JL:LFg
w:lui	]>a;T5
w:lump	M6<K=d
w:lunch	3?AK7v
w:lundi	>G:Y2k
w:lune	<AEA_N
w:lunedì	GG;C>j
w:luz	:GZLEX
w:lyon	GJDMFf
w:là	TDA^_:
w:längsten	]@X?=J
w:läuft	5;rO3:
w:lì	@AF@XZ
w:límite	U:S[?G
w:línea	FG>X;d
w:m	7?]KUO
w:ma	78ERWX
w:maak	tD4=L+
w:maakt	j@6D7I
w:maand	,Wu31>
w:maandag	=B4YM[
w:maanden	+Dn5,K
w:maar	RVQ=2V
w:machine	5CM>Id
w:macht	cB:WX7
w:madame	WB2GcS
w:made	D?:<Rm
w:madrid	UE0D9j
w:maestra	SI7Ad4
w:mag	Q<P7,b
w:mahnung	=BAJ@j
w:mail	I:P]@T
w:mailbox	[AaD=?
w:mailtje	FKQUU@
w:main	<BSY0Z
w:maintain	aEHOL@
w:maintenance	P?ODBV
w:mairie	^F:C7_
w:mais	:FPN@a
w:maison	>E9C;r
w:make	nME2K?
w:maken	K@A>SY
w:making	OIFOKa
w:mal	.fGZ8D
w:male	BC;GDf
w:malgré	:HDLDl
w:man	VAM<KR
w:manage	aG>WZ=
w:management	U=2@KW
w:manager	6:@<Ci
w:mancanza	5GdA9I
w:mandamo	5D:Y9i
w:mandat	5fP9HF
w:mandate	Qa>HFO
w:mano	<GZCf:
w:manque	ZD>Ha;
w:mantenimiento	LKDLEb
w:manufacture	bOPOP?
w:manufacturer's	DM<LJg
w:manutenzione	FIGJ*r
w:many	>LDCdK
w:mar	TD8G:Z
w:march	RCXJa@
w:marché	FL;JAk
w:mardi	7:/@cL
w:margaret	H=bEOH
w:marina	8FSM@Z
w:mark	JHJY4X
w:market	REWG:Q
w:marri	7=1C4p
w:marriage	ENHOLb
w:mars	TCS@WH
w:mart	R:<8aM
w:marzo	]Qf==:
w:mastercard	aL5DFE
w:mat	8EcD4P
w:mate	a?W=DB
w:material	RG;DAa
w:maternity	;GOMJd
w:math	8CHG_K
w:matrícula	i@P38J
w:matter	iK9H=B
w:mattina	?C8EeB
w:mattres	7LMI9e
w:matur	K>e@4F
w:maturity	@<q=L2
w:max	8?>GWl
w:may	TB<NM^
w:mayor	5CQ@aJ
w:me	p:IK:E
w:meal	]MQ=YA
w:mean	hJe;N(
w:meant	QNZ>>U
w:medical	.CC@j_
w:medien	;?;MaR
w:mediodía	DFJ]e3
w:mee	N8SIVF
w:meer	@68aF^
w:meet	N@2EUY
w:mehr	H>PV-_
w:mei	?a[LJ=
w:melden	3E<.gY
w:member	XQ>O=W
w:membership	FAaa-G
w:men	AI?L?k
w:mend	8H^E8R
w:meno	1RC^:_
w:mensa	TC;GQW
w:mensual	6]ZC@D
w:mensualité	RRBC@R
w:menu	2;3HKv
w:merci	aA<Hc6
w:mercoledì	O>5R^I
w:mercredi	;DKHaN
w:meridian	^B_JI=
w:mese	'TaJBL
w:mesi	+FbIBR
w:message	3I8d8Z
w:messe	@J<I1x
w:messr	;MXNKU
w:meter	G@>DQg
w:mettre	ZH<d7@
w:mezzo	=KORC^
w:mi	aG+RMM
w:mid	IO9NFl
w:midi	V<-aND
w:midnight	V@[C4M
w:miete	b<V<1K
w:mietvertrag	DKkG>2
w:mijn	C<L]Aa
w:mile	4AMI<c
w:milk	D:?DGj
w:mill	PCMF:[
w:min	I9TG;a
w:mindestlaufzeit	;La>?G
w:mine	;LDJcG
w:mini	BB@MJh
w:minimum	L@nA>B
w:minorée	aLJMKC
w:minuit	EVf[;)
w:minut	1F=FFr
w:minute	<LBHRZ
w:mio	[LEaA?
w:mir	j?5MK6
w:mis	>LODZP
w:mise	<E;IAr
w:misma	7^Q@TJ
w:mismo	NAeN99
w:miss	q<,DMC
w:misschien	=JEGEf
w:mit	?ORBaN
w:mitad	a]@H?>
w:mitgli	@LgJ<?
w:mitgliedschaft	NGUA>Y
w:mittag	DLCe:A
w:mittwoch	[@3RaB
w:miércol	<A4Ri>
w:mlk	;MDL<m
w:mm	AL<IAj
w:mme	R>UT0P
w:mo	E;5YMZ
w:mobile	V<R=3V
w:mobilfunkvertrag	INePI<
w:mode	=_AHDV
w:modulo	2G7JeF
w:moet	X4BTBQ
w:moeten	EZNT0T
w:mogen	ZI4F[Q
w:moi	WJ:G?b
w:moin	<Ed89S
w:mois	"]lH@B
w:mon	T9HW]A
w:monat	XSDU=L
w:monate	/SlT=8
w:monaten	:GS:Ea
w:monatlich	DYeMM8
w:monday	SF+CLc
w:money	w;BE2A
w:moneylink	>JNNOa
w:monitor	_HlH:/
w:montag	CH<ZF[
w:montanari	<HHMGi
w:montant	[m5435
w:monteur	;C;CfC
w:month	XVUZA=
w:month's	^;?76a
w:monthly	bEN:.L
w:more	?KPCBb
w:morn	Y=4BPS
w:morning	[L?N@O
w:mortgage	S7a=,M
w:most	7GJETb
w:mot	/>lVE@
w:motivo	?LDa;b
w:motor	-AUA8Y
w:moulin	JL@LCf
w:move	.<UHRZ
w:moved	=7?>Si
w:mr	];3<C^
w:mrs	C<?@Li
w:ms	;=B>Gm
w:much	1FVCaU
w:mulhearne	@G=LGm
w:mum	YJ;>:X
w:museum	3GJDLc
w:music	KMOaS>
w:muss	X=UZJ:
w:must	XB^KK?
w:mustermann	;@EJJj
w:mutual	@JVKMY
w:mutuelle	Y;PHFO
w:muy	e3SX79
w:my	a<<T7V
w:más	bK;UFA
w:même	YTaIb,
w:möchte	=HUTKM
w:möchten	GDMcL3
w:möglich	6<JRaM
w:müssen	<]JMOQ
w:n	YORA>J
w:n'avez	Hj6[<;
w:n'est	_8a:AH
w:na	B6ZaSD
w:naam	VJ[G];
w:naar	E0FAWb
w:nach	K6O6B^
w:nacht	?A2D]W
w:nachzahlung	a:HLLK
w:nacimiento	KMJMKa
w:nada	IdXW+9
w:nadie	eECJ>H
w:name	@>c8g?
w:named	]GWG.N
w:namely	dMLNG?
w:namur	FI:LDl
w:napoli	9B<I=m
w:nata	EFBICh
w:national	VL9LD_
w:nationality	JNDNLa
w:nato	FHGKDf
w:natural	AKgG:B
w:nature	BKELGf
w:nd	QZ5CZH
w:near	>J17aa
w:nearly	?I^MJM
w:needful	GNdNB8
w:needn't	5K9G>n
w:neem	7E;GfE
w:neemt	>JIBP[
w:neft	;KINFj
w:nehmen	?@@B[V
w:neige	0EhD>G
w:neighbour	:J<G9p
w:nel	]=RCPF
w:nella	>F:@]T
w:net	[P0B;M
w:nets	TH4J8Y
w:netto	[Q;C@J
w:neu	>RL>8a
w:neue	K3]@:Z
w:neuen	BZ^O>?
w:neuer	HaAJ:V
w:never	Z?;G9Y
w:new	9YTA8a
w:news	XKQF9N
w:ni	7CRY4Z
w:niemand	AKEMCf
w:niente	KCJa:O
w:niet	X5?a=V
w:nieuw	6O@C3l
w:nieuwe	@iBUW;
w:nieuwjaarsborrel	II:Vh5
w:night	<<C>dS
w:niks	R8P42f
w:nil	)FUH<u
w:nine	?CBENd
w:nitrom	JOHOEa
w:niño	;J8FZY
w:no	C?EaI^
w:noch	W9T2RQ
w:noche	:L>W?d
w:noi	7aAZ?T
w:noleggio	BWeEG;
w:nome	DH8CYZ
w:nominat	9EGMDk
w:nomination	4J8;fH
w:non	P8Mu'G
w:none	?@a@5J
w:nonostante	AIEIFf
w:noon	??KKbO
w:normal	Ba^??L
w:normally	:L7H;l
w:northbound	:I?MCo
w:nos	(BaM-a
w:nosotro	&ATQP^
w:nostra	;?=AXX
w:nostri	HKAKCb
w:nostro	QDMV4U
w:not	P7WU<S
w:nota	?Z8B6^
w:notdienst	;GHH@d
w:note	GIBS8d
w:noth	-OM@Aq
w:notic	>G_K<V
w:notice	:CFrKN
w:notificato	IE<ESa
w:notre	K8Z=EX
w:notwithstand	FOEONc
w:nous	ZJK^Y3
w:nouveau	FZJD1]
w:nouvell	:>>[8b
w:nouvelle	=EO9OZ
w:nov	>KANLm
w:november	@D;KDm
w:novembre	E=:CXg
w:noviembre	=BBJIh
w:now	a?HA3X
w:nr	1=[H8_
w:nu	R>TC;T
w:nuestra	^B2<YK
w:nuestro	8BjYB9
w:nueve	LNVV>V
w:nuevo	,8_0aL
w:nulla	FWY-YM
w:number	S8L<[M
w:numero	U8Z6NK
w:nummer	AGP;QX
w:numéro	9Rl>7=
w:nun	MLAA?e
w:nuova	6<_91e
w:nuovo	NJ5V2h
w:nur	+?Ma;c
w:nurse	:KEB=k
w:nursery	^CbI@9
w:nutzungsrecht	DGbGGD
w:ny	dCMNLA
w:nº	FMHNLa
w:nächste	>F^IRH
w:nächsten	X^I]?2
w:nächster	=WFKVL
w:nämlich	_JdEB/
w:née	HIDKFh
w:número	O]IFW?
w:o	fGCrB0
w:o'clock	XF=G9V
w:objection	'G07~1
w:objet	SC;::d
w:oblig	WMGH:U
w:obra	1CA@Kh
w:observ	FOIOIb
w:oct	AKIOKf
w:oder	hA+_=>
w:oduya	FN?J_[
w:off	JOUY9N
w:offen	l?;C8G
w:offence	8C/E;u
w:offer	;DB7Uj
w:offert	JB?<5g
w:offerta	G_<HAP
w:offerte	??7F@o
w:offic	CMFNIa
w:office	S>=R[N
w:officer	0HHBcb
w:offre	BB:D<k
w:oficina	NB0OaS
w:og	HIELIa
w:oggetto	07RFVV
w:ogni	49<FFn
w:ohne	_;Z>IG
w:oil	QC6JQY
w:ok	@?BIBj
w:old	8=N<@f
w:oltre	cAJR@B
w:om	;3=[o;
w:once	ZMbR@=
w:ondank	>JKMMf
w:onder	aJIKJC
w:one	aESKID
w:one's	0@T?M]
w:ones	AX6?Rb
w:online	]G3OZJ
w:only	=H[E_I
w:ons	G8JMPZ
w:ont	BHKE9g
w:ontslag	HM?^AM
w:ontvangen	A/G@Jl
w:onze	[83&Ha
w:ook	*/aDDa
w:open	a@BBPP
w:operation	YB9GKW
w:opgehaald	?B;G;n
w:opgemaakt	8?9H:t
w:ophalen	@K>=YW
w:opname	GLCNAh
w:opt	6=3NiB
w:optician	JNaM?L
w:option	RJ5UMZ
w:opvang	;@RHDa
w:opzegg	AG8c;O
w:opzeggen	8?Ou"%
w:opzegt	@J[aG?
w:or	bBFbJ<
w:ora	CFTL>a
w:orario	CH:J6q
w:orchard	KI<J<e
w:order	QVC6GW
w:ordinaria	VA5Dj=
w:ordinarie	j@HLL8
w:ordinary	3FLL>d
w:ordine	AIFHFe
w:ore	)3JWu8
w:original	/ECFNl
w:originally	3>HLGm
w:ort	@?DMEi
w:other	f<ZJB=
w:otherwise	WVW_D.
w:otro	OK[a8;
w:ottobre	:?CMHk
w:ou	lI]]@"
w:oud	GI>IOb
w:oude	CES<8e
w:ouder	8JCFZR
w:our	P?=B@r
w:ours	PHLD8Y
w:out	BOH?R^
w:outage	GK;M>f
w:outside	XCH>MR
w:outstand	VB.FaM
w:ouvert	EGNF;a
w:ouverture	HG;J9h
w:over	MOW<>S
w:overdraft	5@aHCW
w:overdue	P;:I7b
w:overeenkomst	@CcF=F
w:overleaf	WM=GOU
w:overmaken	rADF45
w:overpaid	TL=NFU
w:overpayment	A_?M:X
w:overtime	2F:Cac
w:owe	a@5E2S
w:owed	[;6D3U
w:owing	a>8G]B
w:own	CFDBId
w:owner	]7N@QJ
w:p	<>9>a^
w:pa	ELBLKc
w:package	R@kN:7
w:paga	Rg;&Z?
w:pagabile	pD1N73
w:pagada	-=SECm
w:pagado	=5QA@i
w:pagamenti	:FdI6M
w:pagamento	P^/85O
w:pagar	bTP,1@
w:pagare	wBCW7*
w:pagará	ZICa@F
w:pagata	F=HA=g
w:pagato	G7M86d
w:page	F<KEVY
w:paghi	]L>R9Q
w:pago	KX6=9]
w:pagopa	iA@>:@
w:pague	o=7<A@
w:paid	VBIF<c
w:paiement	NW;>BX
w:paint	DE3<a^
w:painter	8I7LSc
w:pair	8H:I=p
w:paket	?I[J=W
w:palestra	>T9?4l
w:pan	[M=KAa
w:pancak	KNKN?e
w:panel	RUIZ)T
w:panne	GM=HDf
w:panto	DF?K5h
w:papel	ZJEB]<
w:paper	F?a4QM
w:papier	;TPC7_
w:par	7aJb=S
w:para	Y)BdPE
w:parade	<I8J<m
w:paragraph	?JVH^L
w:parcel	DC,DJj
w:parcela	OEGX:U
w:parent	[?;F[I
w:park	FACDhP
w:parkeervergunn	I[mGF2
w:part	Y@IL=R
w:parte	Fg^>)<
w:partenza	?F=KhB
w:parti	ICIK3b
w:partie	@H4C>n
w:partir	FFLP:a
w:partire	AIX@GV
w:partito	:I_H?X
w:partner	LK;K@b
w:party	MFO=IX
w:parvenir	]BAQU@
w:parvenu	7JGLJi
w:parvenue	<HGYF[
w:pasa	Sa18LQ
w:pasado	a>BAXK
w:pasaremo	%mKP;A
w:paso	GDVS;Y
w:pass	35vO%E
w:passa	WW/>_D
w:passage	@KENDj
w:passano	IIVG5c
w:passe	K].AVM
w:passer	iF6BAG
w:passera	8@0ClE
w:passerà	E:NKZL
w:passport	G>A=bX
w:passé	DLW;/]
w:past	_>lC40
w:patente	D@_E9F
w:path	CI=MbK
w:patient	KBG@9g
w:patio	;D8GTi
w:patiënt	JNHOJb
w:paul	>KAKEj
w:pay	rF5E?M
w:payable	ZH;CBT
w:payer	aaI-,G
w:payez	dV:<2E
w:paying	Y<I7NP
w:payment	^Y8@<T
w:paynow	VGFK=Q
w:paypal	G=_MKO
w:paypoint	oJCMI3
w:payroll	7>?Cca
w:pays	9[/C6g
w:payslip	YD@OLM
w:payé	CVNH=[
w:payée	?DIMHl
w:paz	WB7a7Q
w:peal	ANJM=h
w:pec	=EO_=R
w:pedimo	aIC?b7
w:pedir	<F^=4Z
w:penalty	]E7AWE
w:pencill	9I;J@l
w:pendient	;_aKG8
w:pendiente	aAILJE
w:penny	aLYaG6
w:pensez	[@aCd)
w:pension	@P;<Wa
w:pensión	8CGMNl
w:people	/DSTVS
w:perché	OVGU+X
w:perdu	8B_Gb:
w:periode	;BSP=[
w:periodo	U6aF=N
w:permanecerá	CMCJCe
w:permanencia	9@iIBC
w:permanent	LM@MEd
w:permiso	8FfIY;
w:permission	2GiBQ<
w:permit	GEd@GC
w:permitimo	MMCNIa
w:permitt	8EHG1p
w:pero	IEW]:E
w:perro	<KGL:e
w:person	J@8A^W
w:persona	:E@WQX
w:personal	?I>I?j
w:personalauswei	ILaJG?
w:período	a@=CEU
w:peso	;@CKIk
w:pet	[8S:BP
w:petit	;AU<UU
w:petra	jICG?7
w:petrol	SIZL=K
w:peut	@EJ_OC
w:peux	iG<B=A
w:phil	6LNK]T
w:phone	Y4UTQA
w:photo	;?XBaE
w:photograph	2L7Er>
w:piano	H;P=?]
w:pick	)aNQXS
w:pide	:MXARR
w:pie	cH?EX>
w:pieza	2JUCGa
w:pilat	KIGL>f
w:pileta	VE>D?^
w:pin	?=CGVb
w:pipe	8I:J[W
w:piscina	DI:F9n
w:pitch	FDaF=O
w:pizza	=@5APa
w:pièc	:GcCV<
w:più	96Rj9M
w:plaat	=aW>6M
w:plac	;@H=Ob
w:place	TJ^=ND
w:plan	SI[^I8
w:plann	;[K=JW
w:plant	3H<A7q
w:plate	=@TC8a
w:platz	5EgS2C
w:play	7CaBMM
w:plaza	G5[;*_
w:plazo	VGXOM@
w:pleas	HNGNId
w:pledge	iA5I:@
w:plein	MDd??D
w:plek	ZMjG@,
w:plot	O@OZ>P
w:pls	u>9;["
w:plumber	HJDI<a
w:plus	[BaaC9
w:pm	;@@QeO
w:po	ZBYE8H
w:podrá	6C[8_B
w:point	"=A>Hq
w:poli	T7[65M
w:police	3CTDVU
w:policy	7DdREL
w:polizza	Y2WFCO
w:poll	9H9J5q
w:pool	-EW?IY
w:pop	aZDAS=
w:por	B@Ua5X
w:porcelain	EMJOHd
w:porque	=DHM_P
w:port	?HCI5k
w:porta	TGPC_@
w:portal	.?=OnI
w:portion	^I;I<U
w:porto	]A8?<Q
w:portugal	SM>MEZ
w:pos	<DBLBj
w:pose	Z=<IZI
w:possession	7HjD=@
w:possibile	?H4UYZ
w:possible	TT:a9M
w:post	;<=KXg
w:postal	7ZaBZA
w:poste	:GU[<G
w:poster	;E]C]F
w:postmark	iC5D4F
w:posto	87g<MO
w:posé	?DTLH^
w:pot	[D7H4Z
w:potato	WIGJ<X
w:pottery	DJKI=a
w:pound	YJ<?/X
w:pouvez	DCDW_?
w:power	?XgF0A
w:practice	ZBOJ5N
w:pranzo	FF@GAg
w:praxi	AN>I?j
w:pre	+bUEaD
w:precio	"/OL*n
w:preferisce	EXQX?@
w:prefiere	EIZ[]3
w:preghiamo	jHET67
w:prei	/F:3&y
w:preisgarantie	9B]:3P
w:premie	WW;<9X
w:premier	XXH;7J
w:premio	DZ7><a
w:premis	/Ep=6?
w:premium	aEO;BK
w:première	5dI?3V
w:prend	:QjD:=
w:prepaid	U:XIUH
w:prepar	:E5F>z
w:prepayment	^G7KF^
w:prescription	?Cd>:Q
w:present	XNeA<<
w:presenta	AH@HGg
w:presentar	1EQ6aO
w:president	9J9J>r
w:presidente	YI9H:]
w:pressure	8E5J9u
w:presupuesto	?J8LCl
w:prevent	aJ5]6G
w:preventivo	@K?JAi
w:previa	EIBJ?d
w:previou	>D,IDy
w:prevista	>GDJNc
w:previsto	0^6AZ]
w:prezzo	-ZK3Kc
w:pric	-C,?)~
w:price	BRK><c
w:prij	ARPC(h
w:primary	ALAM>k
w:prime	Fb6GGO
w:primer	3cN>3U
w:primera	gP1BP?
w:primo	7MN=VW
w:principal	TI0DXT
w:print	O<RH&]
w:printemp	7GGZTP
w:prion	jHADF8
w:prior	WJV>?M
w:pris	;GQE?a
w:prise	GGZJ@O
w:private	9J[H8L
w:prix	H@D91l
w:prize	NB5F0m
w:pro	h3LR4B
w:proceeding	^NaKB?
w:process	1B<K?p
w:prochain	EaUAS?
w:prochaine	cN/K@X
w:produc	EFDNJd
w:product	.CgX4C
w:prof	=GBJaC
w:professional	]LbMG3
w:program	XKVF>N
w:programada	F[9I0g
w:programmata	ILAM=g
w:promis	JDMA0_
w:promise	6HcE9Q
w:promo	@FIH9a
w:promoción	CF2IDo
w:promotion	FI9LJi
w:promptly	7LWLTV
w:proof	3IS?m8
w:property	Y<S@VF
w:prorroga	IGb>KN
w:prorrogable	=PdHL>
w:prorrogado	EN=_I[
w:prosegue	>UQZ@L
w:prossima	CO0AWW
w:prossimo	Oa&9_;
w:prot	FIDOKf
w:protect	5IoC7;
w:protection	:;vA83
w:protokoll	BE?HZP
w:prova	8@_a:C
w:prove	<J=JaK
w:provision	jFH>4A
w:provvedere	^KB@;P
w:prueba	@8S?=a
w:préavi	DJhV>3
w:précédent	DH>L@f
w:prélevé	4uATF)
w:prélevée	IlAGC6
w:prélèvement	Yc#FC;
w:présence	??BHYU
w:présent	[HEZW<
w:présente	<HaJDX
w:prévenez	<LWMZ<
w:prévu	PW2HWL
w:prévue	;>>?Kh
w:prórroga	C>N<Da
w:próxima	OZB<d;
w:próximo	Ac6NQN
w:ps	?CZC:X
w:pt	FK@a>J
w:pub	AMZL?X
w:public	[RQF9H
w:publicada	DKCLAg
w:publish	<D;C;k
w:publié	MMFNGa
w:pued	MBDa>S
w:puede	_4<@aC
w:puis	C>XT=Q
w:pulizia	>@6BY^
w:pump	K@GBQY
w:pune	ELAMDg
w:pupil	NL;J<b
w:purch	8KLNNd
w:purchas	REHI>a
w:purchase	LPHB/]
w:pursuant	YH_MJ>
w:put	WN/HUU
w:può	PA<X[E
w:période	BFaIEN
w:póliza	T4W;,Y
w:q	EEIH2g
w:qf	XK<LAR
w:qu'il	[GLS[:
w:qu'on	?HXT7V
w:quai	JMDL>e
w:quale	TI=DYL
w:qualify	aK7A?d
w:quando	Za8>e1
w:quarter	^8<A1T
w:quarterly	@>ZCaI
w:quatre	VH9@;a
w:quay	6M@IBh
w:que	N;aOWF
w:queda	50R7/t
w:quedará	E>jT<;
w:quel	OGg7B?
w:quello	38d2PK
w:quest'anno	:IQf68
w:questa	EKAV:Z
w:question	0HN=VZ
w:questionnaire	:K7@v.
w:questo	FUT@?R
w:questrade	CIJMMa
w:qui	9EMi'T
w:quid	kL=F2A
w:quien	6C4>Li
w:quiere	1CfZC1
w:quimper	IJAE@j
w:quindi	]OX31K
w:quoi	JIGDbH
w:quot	KF?KCc
w:quota	c83W4N
w:quotation	7L6M>q
w:quote	^?0@5a
w:r	UaF@:J
w:ra	IKDKFb
w:rabi	,5Q7iD
w:raccomandata	;JL[AU
w:race	WE4J4X
w:raffle	2G6FZi
w:rahul	KOMM>e
w:railcard	CFkI>7
w:rain	2B4H3w
w:rais	-D=FSr
w:ran	<I.ICr
w:rang	FOKNHc
w:rappel	2@3GTi
w:rata	_b+I2E
w:rate	TKS@>S
w:raten	^HELY@
w:rather	V9Xh8B
w:rating	WL>KXH
w:ravi	OLAH5a
w:rawcliffe	UL;LG_
w:raymond	[>[GIK
w:rc	?CVHYS
w:rd	^R2B9N
w:re	S77AK[
w:reach	L5aLHQ
w:read	)<<>bk
w:reader	8VZJVF
w:ready	BK&BY]
w:real	X=;FYI
w:reason	7IVDh@
w:rebate	KE4G8b
w:rec'd	8CBIFl
w:recargo	jEY:;2
w:receipt	HA<BVa
w:receiv	E>8PKh
w:recepción	XAFHe5
w:reception	XHGW9Z
w:receso	?L;MJk
w:recevoir	4C_?X[
w:recevon	dF:PD7
w:recevrez	.DCF<s
w:rechnung	VGME:Z
w:rechnungsbetrag	CHKKKa
w:rechnungsdatum	J>BGEb
w:rechnungszeitraum	DJILGf
w:rechtzeitig	@L_=a>
w:recibido	5?OLGk
w:recibimo	MD;HZT
w:recibirá	4EWHAa
w:recibo	Oi&Q?C
w:reckon	RFKG<U
w:recommandée	GGa[D8
w:recommend	9EaF4I
w:reconduction	7<Bg5N
w:reconduit	3XG_8Q
w:reconfirm	<N_JSK
w:record	E;ODH_
w:recordamo	QCUZ7G
w:recover	U]^IA:
w:recovery	aJ?KBF
w:red	*C[@Oa
w:redeem	CFR>4a
w:redevance	UBNH?X
w:redirection	LNcNN?
w:reduc	eHWIBA
w:reducción	mF<E9:
w:ref	BDOHAa
w:referencia	[MaKL9
w:referr	=L]FWC
w:refresher	7D^C4W
w:refund	(=38R~
w:refus	a6eJ@8
w:refusée	V3X@9Y
w:reg	TJ:E2f
w:regalo	=Jl@5F
w:register	:5G<jU
w:registrar	SE8EHa
w:registration	j6a?(9
w:registro	5CRNXN
w:registry	WI9EaE
w:rego	M=gC6F
w:regolamento	GKRE>a
w:regular	Vh9H2=
w:rehearsal	DA6DW[
w:reiseversicherung	DEU?CS
w:rejeté	97@LJq
w:reken	Ya>2*N
w:relative	IJ:GJh
w:releas	CA&G4o
w:release	J@7F9d
w:relevé	371=Tk
w:remain	lHXL35
w:remainder	mD<N==
w:remboursement	?DBJBj
w:remboursé	;B<A>n
w:remercion	aKEDZ8
w:remettre	qF0:1H
w:remi	A@/[;j
w:remind	SJmTD4
w:reminder	-CF?Gs
w:remise	4C9>Yd
w:remit	YH8F9S
w:remov	4AQCXW
w:remove	7IC@aX
w:remplacement	JK>MHe
w:ren	:GXHDP
w:rendez	MG9COW
w:rendre	T8/8x%
w:rendu	:CBI:p
w:renew	:Oan;=
w:renewal	CBbh,@
w:renouvellement	>S>aTB
w:renovación	-WUaB?
w:renovar	<IK<eB
w:rent	fC6@JM
w:renta	@G?B<k
w:rental	1pZDK;
w:rente	?G>KEm
w:renueva	0XP_:K
w:renvoyez	4GYMUK
w:reopen	-G6G5{
w:repa	DJGNMf
w:repaid	WK?KBU
w:repair	.BK=+i
w:repay	dH=C:G
w:repayment	~1+=,3
w:repeat	CJaK>V
w:replac	.DRC0o
w:replace	WEOE:X
w:replacement	aCER0L
w:reply	@@=HWZ
w:report	<>KAZa
w:reprend	;@ZC8X
w:reprise	8F;GZU
w:request	J7.O[]
w:requir	P8f0O<
w:requirement	6N=MEo
w:reserve	>I7F5n
w:residence	@I]GAN
w:resident	4BTR6Z
w:residential	HOCOLe
w:respond	2I1E9p
w:rest	wDL;Q,
w:resta	*S5q%T
w:restano	Ua>ZB0
w:restant	;VIJGT
w:restaurant	>KXE<R
w:restbetrag	g_C<D/
w:reste	_LC[=M
w:restez	=JXBAZ
w:restmüll	FLHOHd
w:resto	s86E>A
w:result	N>I@9d
w:resume	VG>H=a
w:resumen	CBDKHe
w:retail	AJBLEj
w:retest	EHKKe:
w:retir	CK8J=n
w:retirement	=FENJh
w:retiro	<GDa?_
w:retour	@EMX,f
w:retrait	3p5G=I
w:return	5;>B_b
w:rev	7E9JYZ
w:revenue	_A9H;J
w:review	+5*<Xw
w:revis	:J=KHk
w:revisión	7?DCUY
w:reward	5CaKHQ
w:reye	W@<?VI
w:reçu	(9OX9j
w:reçue	7E4a@a
w:rhône	HJFKGg
w:riceve	=J@H^R
w:ricevuta	KX=L=a
w:ricevuto	AE8EAn
w:richiamo	aB<ESB
w:richiesta	HJDL>g
w:riconsegna	BK8FbO
w:ridgefield	HKjMJ6
w:ridotto	[J=J>V
w:riego	DHGLAb
w:rien	3ffJ0@
w:riesgo	aHCJ<O
w:right	XPV2RB
w:rijbewij	NOkLG5
w:rilasciata	CAXG4Z
w:rilasciato	EGOJ=e
w:rilevata	BIAL;q
w:rimborso	9JAX=a
w:ring	^@+LDa
w:rinnova	:X]A5L
w:rinnovata	OLEa@T
w:rinnovo	8P&hMO
w:riparte	?XLZ=N
w:riscontro	=IaFWB
w:rise	Y<9C>b
w:risposta	7M7Va:
w:risulta	IRGC=c
w:ritirato	>F:I^Y
w:ritiro	=IGHYS
w:river	=LTLWN
w:road	D=V@GV
w:roam	;E=LHm
w:rogamo	}C3HG%
w:rois	=DFK>l
w:roll	1_<US[
w:roma	;CTD:f
w:roman	:HBK:m
w:rond	Qa@6JN
w:roof	BBKADc
w:room	==Q:m@
w:rosario	:ECMGm
w:rosenmontag	>F6G]O
w:rota	4IMGLb
w:round	S@3CTa
w:route	CH0Ig^
w:rover	BMSM>a
w:row	R9OD2[
w:royalty	YH@K?S
w:rs	gH"P:Q
w:rt	9HFKFj
w:rue	]K;ICN
w:rufen	>KSPWE
w:rugby	BK@JaG
w:ruht	PJ=IIe
w:rule	=HPHaI
w:run	L3LAaL
w:rundfunkbeitrag	Z@HNKN
w:règle	<M?GFg
w:règlement	mP]74-
w:réception	:@7a?c
w:régler	q>;8F=
w:réglez	e<A:>F
w:réglée	)Q?GDh
w:réouverture	HHDL9h
w:réparation	kBJJB>
w:réponse	3H.Op9
w:réservée	EGbDDM
w:résiliation	=NRf2<
w:résilier	;KOU9V
w:résiliez	6HVg;7
w:résilié	b8G-<Z
w:réunion	AI@IYP
w:révision	9>7EhP
w:rôle	IMIOIb
w:rückgabe	5>0<oB
w:rückzahlung	+E?JIu
w:s	LP_?ME
w:s'achève	FGsCA-
w:s'arrête	@Hc^;8
w:s'il	hF@FQ6
w:sa	@<O>YV
w:sabato	57V3fA
w:sabrina	AE8FYU
w:safe	Q?PJ9V
w:safety	@JgJB>
w:sagen	OH6aR;
w:said	YA7A2d
w:sailing	ENKMKa
w:saint	;G=K:p
w:saison	:D?W7d
w:salari	@_DNLK
w:salary	9K+I?u
w:saldare	rC@C?1
w:saldata	GKGLIb
w:saldo	Q<JF:a
w:sale	6I(B1~
w:salida	:H;GTc
w:salle	6=1>aX
w:salt	;I=JbR
w:salvo	=QJk<D
w:salón	VD=GWM
w:same	Q]JJ>R
w:samedi	9@:?eH
w:sampl	FL@LBf
w:sample	BI:JWa
w:samstag	5B05Pb
w:sans	@:ZCaF
w:santa	FM@MHf
w:santé	IL3K]e
w:saranno	<HB>Bh
w:sarà	SHS0VO
w:sat	E;B;fF
w:saturday	YD5?]H
w:sauf	I?Zb;=
w:sauna	IKAJ;g
w:save	0C.E8v
w:saver	4GiH?>
w:saving	C]FE9a
w:saw	5HVJ?[
w:say	E^U_W3
w:saying	5LGNHm
w:says	]4M:XE
w:scad	aS>NL;
w:scade	ZMW9Z+
w:scadenza	aUTJ05
w:scaduta	?;BKHn
w:scadute	:FENLh
w:scaduto	;H8HVc
w:scaffold	1E9G6s
w:scala	8A/GYV
w:scale	GI:J=m
w:scan	-A-?bW
w:schautag	@JCMGd
w:schedul	_g/?.6
w:schedule	S2/?aM
w:scheme	1AR]0a
w:schicken	@GcAZ:
w:schilder	CI:Z5b
w:schließt	CCm;=5
w:schon	M=4:6o
w:school	<<WAgC
w:schreiben	^CHa7E
w:schriftelijk	GG^WB3
w:schriftlich	:FC_b&
w:schrijven	By&L.4
w:schutz	BFgIH:
w:scorso	<a0W_6
w:scout	KGHI1f
w:scrap	VK<LGU
w:screen	4BYBYP
w:scritta	JK_T;4
w:scritto	:E5G@l
w:scrutineer	8M7Jm7
w:scuola	>HSR>[
w:sdd	;dEH:C
w:se	AaWL?J
w:seal	5E[IEO
w:search	=J9J<m
w:season	E2SZ?Y
w:seat	n73-^=
w:sec	AIKJAg
w:sech	8DZ6<a
w:second	y4*B"I
w:seconda	VI6@RU
w:secretary	PDGZX=
w:secretaría	XJ:>8_
w:section	>CRDSS
w:security	>DfELF
w:sede	<G5EYY
w:see	c<QC5O
w:seed	HBP?=e
w:seen	QF0?Hf
w:segreteria	>BOMRW
w:seguir	+Ed[6E
w:seguito	FJGW<]
w:segunda	dCACa1
w:segundo	^A>LAN
w:seguro	L.=I3h
w:según	:=YC=V
w:sei	>=OU0c
w:sein	i7:ZO:
w:seine	GI_UG>
w:seis	49]U7U
w:seit	>A0A:|
w:seizoen	L;T[O>
w:selbst	TY?0^O
w:self	aJ;FA_
w:sell	=CVS2Z
w:seller	CH=G;e
w:semain	^EHA7P
w:semana	5L;URa
w:semester	ND5WWU
w:semesterferien	INJNDa
w:semestrale	XC<FVK
w:semestre	=a]TQB
w:sempre	Q_^I@4
w:send	U@KDWJ
w:sender	EJ?IUZ
w:senior	ZFZH7H
w:sent	<?(BHy
w:sepa	<PCE;Y
w:separate	?MWMEX
w:separately	BLELAf
w:september	?IaEPJ
w:septembre	>a_JH?
w:sera	DbVC"[
w:serv	)COaNS
w:servic	,AZ@D]
w:service	A4^CGW
w:servicio	A6W51a
w:servizio	DD4K7j
w:será	/WS9G[
w:ses	VE9HYL
w:session	N?OATN
w:set	Z_:6/U
w:settembre	7W^CCW
w:settimane	:?VFSS
w:settl	K=2?%p
w:settle	~<&:"9
w:settlement	n?0B5;
w:setzen	y><B?)
w:seul	@Si@Q5
w:seven	[BDJ8V
w:sewer	QGXJ>O
w:sex	KOENLa
w:señora	XG6O?a
w:sg	LO@OId
w:sgd	^I;M<I
w:shar	N8.DdQ
w:share	XMNC2R
w:sharma	HNLM>g
w:sharp	HL<L8m
w:she	SCaK@M
w:she'll	bLU>DE
w:shed	-B[G@c
w:sheet	CH6@aU
w:shelf	3CDFgH
w:shift	MHQI7X
w:ship	R84I@Z
w:shipp	WJ@MA[
w:shoe	:GAJaS
w:shop	V9c8/L
w:shopp	OKVG=Q
w:short	'GDEZa
w:shot	=G2JWX
w:should	R?E0Oa
w:shout	.GFV^M
w:show	HG8?Ph
w:shown	@:-;Vp
w:showroom	IN9OKj
w:shut	T=QB<U
w:si	P@O]U@
w:sia	e=?^<7
w:siamo	7>B?-v
w:sich	9PWJVO
w:sick	:M^NNY
w:side	IF.C/n
w:sie	]I@TRC
w:siempre	MeU>Q9
w:sig	7HAJEn
w:signature	19F;Qd
w:signé	8=Z:RT
w:sigue	7AQYRL
w:siguiente	)aRB4U
w:silver	1FYG2V
w:sim	A=HA7m
w:simple	=J^TDG
w:simply	3fN[BI
w:since	-@QFJl
w:sind	I;GKL]
w:sing	=KBK>i
w:singapore	1C/J]Q
w:sink	0DWKEV
w:sino	8?mC29
w:sinon	FS2IYW
w:sister	GI;HBh
w:sit	oF2B.Q
w:site	YU_B2B
w:sits	VJ<JIW
w:situation	dM>EEE
w:sitzung	IDWE:]
w:six	>>K@jJ
w:sixty	7E@NHn
w:size	TMCN@a
w:skip	LCHa;R
w:skonto	iE?HAB
w:sleutel	2<4;jH
w:slip	TAbWX*
w:slot	7FQ4W^
w:sluiten	V5aDV:
w:small	OH0K;e
w:smart	:LFL]Q
w:sms	L[:YSC
w:smt	KO;NMg
w:sneek	CG=M@k
w:snow	OJ7J7f
w:snowdrop	9LANAk
w:so	YGN@OK
w:social	O?1GXV
w:sociale	S?=XaG
w:society	[JBJ@N
w:socio	AH<WP^
w:sofa	BF5IW]
w:soin	WE;K<^
w:soir	7CaPX8
w:soit	q<UFK*
w:sola	0aU?<N
w:sold	:E6CMs
w:solde	ZEX?;G
w:soldé	bBCJ@E
w:solicitor	_@2D7V
w:solicitud	7FXMRN
w:sollecito	4>7G8u
w:sollte	d@SY92
w:solo	%:N+Mm
w:solution	DK;YDa
w:soluzione	cTKGE=
w:some	JG9BEn
w:somebody	DJM?_P
w:someone	9IX?XW
w:someth	2FYCJa
w:somit	=GbB?P
w:somma	^=5:4Z
w:somme	bHF-IH
w:sommer	IN;NEh
w:son	_@[.8J
w:sonntag	:H6WYS
w:sono	[_>S3F
w:sonst	>X:]FX
w:sont	O:<M_O
w:soon	8I>I=j
w:sooner	3JaAST
w:sorry	]@LA)U
w:sort	aDG@+U
w:sorteo	AHDJ;f
w:sortie	NF9DaI
w:sospesa	X:G?7]
w:souhaitez	HMCdCE
w:soup	=G@LQZ
w:sous	YHID@X
w:souscrit	HY?IG^
w:space	=LRKYO
w:spare	6DSFF[
w:speak	NLWJ@P
w:special	?J0I]a
w:spedito	AHDGAh
w:speed	JK>H>g
w:spend	(Bk?JI
w:spent	SAeE/=
w:sperren	XB>BDV
w:spese	VE@Qa:
w:splatnosti	cG?E;A
w:split	oGAKU.
w:spogliatoio	JM?IGd
w:sponsor	6F;L[g
w:sport	FEV>aE
w:sportello	;CWX1a
w:spot	RKXJ>O
w:spouse	HMGLHa
w:spread	a?>>PK
w:spring	TI;?7^
w:spätesten	U8Hd<J
w:square	OD6G8^
w:sr	QL7I@a
w:st	SM@EIU
w:staan	X[1><S
w:staat	SN=>NX
w:staff	G@6?Bk
w:stage	mH7H6;
w:stair	@K;LYY
w:stall	AJNH=]
w:stamp	U<S:AO
w:stand	Z:NK@R
w:standard	@DYD6U
w:start	Y;7?Id
w:stat	<N_K[B
w:stata	:>7KBu
w:state	9APB8i
w:statement	3D0IO~
w:station	MD>=Ke
w:stationnement	OFZI=N
w:stato	@>8I9r
w:statt	7X/AP]
w:statu	-AeC4R
w:stay	JTe8<I
w:steed	?K?MKh
w:stehen	:H:?>l
w:steht	;F<K=p
w:steigt	?F=LGi
w:stellen	6?:C_Z
w:stellplatz	7Kl>L9
w:step	SE6E[M
w:sternsinger	CMKNIf
w:sticker	5Nl@3C
w:stijgt	?B3H=q
w:stilzwijgend	D<i:@G
w:stitch	+=8FaQ
w:stock	2G/A<{
w:stocktak	XN;N=a
w:stood	9H;La^
w:stop	KEZhD9
w:stopp	/2N7af
w:stoppen	;A:eOK
w:stopt	O3a[/A
w:stor	9INJ:h
w:storage	H<lAP:
w:store	G7[>]I
w:storniert	5D:<Bq
w:storten	nFB?@3
w:straße	^9<D=W
w:street	*E8DIs
w:strike	8F7JEu
w:string	5HZGXI
w:strom	K>5?8i
w:stroom	d>HDAJ
w:student	=9N?Ff
w:studiedag	;G?H6q
w:study	INgMD:
w:stuurden	HFAK@g
w:su	@UV@XL
w:sua	E4LGIa
w:sube	AADCFj
w:subject	JJLG>^
w:submit	>KACaL
w:submitt	FG6CaT
w:subs	iEVC5<
w:subscription	BagJ,A
w:successivo	<aEYY:
w:such	CI,E=u
w:suffit	7FO_MD
w:suit	jDA<K=
w:suite	EN5].f
w:suivant	6a7H<[
w:sul	FQ0=0k
w:sulla	5j:4>T
w:sum	vF"@(D
w:suministro	gG>C>C
w:summary	7E4KKr
w:summe	UP<CCO
w:summer	KA;BdT
w:summon	ZL5Id@
w:sun	4@.DZY
w:sunday	UK(OaM
w:suo	0LhDX@
w:supper	8G9IPk
w:suppli	@KiK<@
w:supplier	LK<G9a
w:supply	F@7A3w
w:support	E@bA5L
w:sur	C_<8NV
w:surcharge	cF6I:I
w:sure	pO=H09
w:surgery	WG?C)b
w:surplu	SJ<K@X
w:survey	@G3Ha^
w:surveyor	LM=NJd
w:sus	.>0VaY
w:suscripción	QDQW@P
w:suspend	]J@L?M
w:suspendu	NFQ@<W
w:suspensión	aGBGCI
w:svp	VJ2RZ<
w:swap	C@PRaC
w:sweep	5Ee?;K
w:swept	3I<LDu
w:swim	DLUH?T
w:swimm	AKGI7c
w:switch	"2QhJQ
w:system	TF8EWP
w:sábado	8?5D]V
w:séanc	MLDOMb
w:t	D:PSCZ
w:ta	NXX?[:
w:tab	aH=L9N
w:table	KG4AaS
w:tablet	6EaEaB
w:tacitamente	IJgM=6
w:tag	C[H[]:
w:tage	1A_A1V
w:tagen	NHLD@[
w:tagliando	PF:>a7
w:take	[I>SHP
w:taking	o36BY;
w:talk	PD^D5T
w:tan	>KEY8d
w:tank	UDaEd2
w:tante	JJEK?e
w:tanto	?aPI<S
w:tap	^G9IMQ
w:taquilla	9HbOA:
w:tard	Z<HYND
w:tardar	f6+WNA
w:tarde	f/Ib,>
w:tardi	>:2X^K
w:tarif	JJI86b
w:tarifa	?@LA?a
w:tariff	C?fG=B
w:tariffa	CKa9TH
w:tarihi	eD5G<@
w:tarjeta	EaKAAK
w:tarn	5H>MaL
w:tas	JNJOFb
w:tasa	XQ?LKU
w:tasso	BHfJG=
w:taufe	BJDN:l
w:taux	FAdHI>
w:tax	aGQ:5P
w:taxe	B_?HAU
w:taxi	PG[I8N
w:tb	=I^IIZ
w:te	RP/UFY
w:tea	OA2CQ[
w:teacher	3HCCaU
w:team	U9M>ZI
w:technician	7I9IYW
w:technicien	?BDB^M
w:tecnico	DC>EaH
w:tegen	mCN8E<
w:teilbetrag	PKBF?P
w:teilen	V>OP_?
w:tel	GNCNKb
w:telefonata	?XXPAC
w:telefono	JI@UD_
w:telefoontje	AI^^79
w:telephone	IB8C9b
w:television	]MbMN9
w:telken	D[Z[E4
w:tell	"JAcg<
w:telt	FA@C7m
w:teléfono	-@[Y2H
w:tempo	]B?8QL
w:temporada	3]UA2N
w:temporair	<JB@f@
w:temporary	2IaE8M
w:ten	W7MOKP
w:tenancy	=CaC=Q
w:tenant	G>HK]R
w:tenant's	;GaH>S
w:tendrá	VFM>DV
w:tenga	=JH>dD
w:tengo	VAfA2A
w:tenth	hA6E3G
w:tenzij	[DNb88
w:ter	:DUGWP
w:term	R?hJDC
w:terme	:;uA82
w:termijn	_[P84B
w:termin	i596LC
w:termina	DHjFG<
w:terminado	@GFLFe
w:terminal	XF@Ed:
w:terminan	@TaG@>
w:terminat	<Ap>5>
w:terminate	ADeW:D
w:termination	[LY?BF
w:termine	a<iGB9
w:terrace	?G9KYU
w:terrier	CLJNJa
w:terug	1XEKlB
w:teruggaaf	1GMNNo
w:terza	iAENH;
w:tessera	T@eA?<
w:test	(>EFVf
w:tetanu	AKZI=a
w:text	#XS;^N
w:th	Q@LDYO
w:than	[AONZ;
w:thandi	aILLCD
w:thank	LA:H9i
w:that	THbUI<
w:that's	jPTP@2
w:theatre	8CYA>V
w:their	O@.QU[
w:theke	lK?FH3
w:then	ZAfCG:
w:there	NGG<UW
w:there'll	7MZH?a
w:there's	9L:TLi
w:therefore	^:PGCK
w:therm	AKEM>j
w:these	T6aIAB
w:they	7Xc@UA
w:they'll	1C_Df5
w:they're	^BWE[9
w:thing	4bOB^C
w:think	/CLJu9
w:third	sC+EP2
w:this	USS<DT
w:those	q<HHI:
w:thousand	2LOMGe
w:three	Y0B5OY
w:through	>=bF3W
w:throw	7H=K;s
w:thru	;6c?3M
w:thu	7D8CkG
w:thui	>K;KaJ
w:thur	E=M?TT
w:thursday	Y::RaB
w:ti	B^K<a;
w:tick	TG7DgB
w:ticket	58R2aS
w:tiempo	fI2d+9
w:tien	6SaPR<
w:tienda	OA<AaP
w:tiendra	HF>K?f
w:tienen	HK<IIe
w:tient	=L?BAi
w:tier	HaT?6L
w:tijd	5C_>VH
w:tijden	OOFNEd
w:til	6I^COW
w:tile	8L[?WP
w:tiling	N@9MFZ
w:till	E=ZCOR
w:time	aFMDDI
w:timetable	6F2B;u
w:tin	eG:IU=
w:tip	HDOG=[
w:tisch	CJ:XBd
w:title	II4HZT
w:titre	BEME>a
w:tochter	JJaMKH
w:today	A?N@1g
w:todo	H_?R0W
w:toestel	FMBNJb
w:together	Ma_J6>
w:toi	DIRKaD
w:token	_LWME?
w:told	FD.P?r
w:toll	8YMBUW
w:tomorrow	RDAM@^
w:too	F]:BaK
w:took	K?SG7X
w:tooth	?KONHa
w:top	W]E>&Q
w:tope	g?8O:F
w:torneo	UG=HaA
w:tot	<<WNLY
w:total	MU?@<^
w:touch	.KIZ2e
w:toujour	6FOJFg
w:tour	CD;E-r
w:tournoi	SC5C8h
w:tous	BIBKEi
w:tout	B7d7QI
w:toute	K<O?)e
w:toward	R<Q?[E
w:town	HB6G9o
w:tra	IF@J[M
w:trabajo	<@YIAY
w:tractor	_@7I_C
w:trade	@G]B:R
w:trae	;C6>jH
w:traer	aG@@]8
w:train	4@MOBf
w:tram	:KNI;b
w:tran	YITI@H
w:tranche	g@4B8D
w:transaction	@D9H7o
w:transfer	G<VE@_
w:transferencia	R+4:9^
w:transferr	9?BNKj
w:transport	TT?I=T
w:travaux	TG>JBX
w:travel	8Bd<WH
w:tre	R=[4aA
w:treasurer	j@FC,E
w:treat	?EA?Qc
w:treatment	1AMAaU
w:tree	3?9FSf
w:tregear	AEJMHa
w:tres	a2M@MO
w:trial	MTOU8O
w:tried	<DJNIl
w:trimestre	L8U<QT
w:trip	F?a>;Q
w:troi	=SVR5]
w:trotz	JMEMMb
w:truck	BIJD9d
w:trust	DAaE1P
w:truste	WK@LXD
w:try	d74G6O
w:ttc	@_>EIT
w:tu	Bgh.B;
w:tua	9[KC?U
w:tue	7D8G_N
w:tues	fD6EVB
w:tuesday	EDCMaO
w:tuition	nFAI;<
w:tun	9aLQOJ
w:tuo	6R[?QJ
w:turkey	VGEK;b
w:turn	V3Hf'P
w:turnhalle	CM=HGg
w:turno	59MD3l
w:tus	<6aHCR
w:tussen	2;*=]^
w:tutti	A@cB>H
w:tutto	bWQ;P<
w:tv	UF?D8a
w:twee	hSO:4=
w:tweede	eX/?"R
w:twelve	1CUa9V
w:twenty	MMWH9[
w:twice	HBaL=R
w:two	;I[G]M
w:tx	VL@NHT
w:type	7A9JDq
w:tyre	<JHJAa
w:técnico	<C<Fh>
w:téléphone	PY_G=B
w:término	8@qSL/
w:ue	>H_K@F
w:ufficio	7FT^UC
w:uhr	13=ImJ
w:uit	?2aMHR
w:uitbetal	6B<FCn
w:uiterlijk	b>>XV8
w:uiterste	d+:Z5A
w:ultimo	]CIC,Q
w:um	OA@aTH
w:un	5FUY=Z
w:una	OI1UCb
w:und	YD^M7O
w:under	SGXT>H
w:une	D]^(KM
w:unica	f<:F>O
w:unico	.=ILLt
w:unit	F;f??O
w:university	OBcK;C
w:unles	bMljJ"
w:uno	;Ha7MW
w:unpaid	aE-B8U
w:unser	=;U7N]
w:unsere	3Q1EMm
w:unserem	m@S8?4
w:unserer	HIW6H[
w:unten	aZZ?:;
w:unter	;GOcD<
w:unterricht	Z?3AYK
w:unterrichtsvertrag	<Da=?P
w:unterschrieben	E]<GZG
w:untersuchung	9GBJ?p
w:until	A<_ED[
w:unus	;KaLRO
w:updat	5?^?<Y
w:update	F98BRb
w:upi	1>YF9d
w:upkeep	RG5F>W
w:upload	1J3BwA
w:upon	YFcE>=
w:upper	>F=K@n
w:upstair	>K:J4p
w:upto	cCaE69
w:ur	GBm>CD
w:uren	BEgG>@
w:us	O?RaTD
w:usage	AM9MEo
w:usd	RUNC9Q
w:use	HCh,JE
w:used	/=l="Z
w:user	FK=L:f
w:using	J:V=]M
w:uso	5Gg>AJ
w:usted	Y'DDJ[
w:usual	_?QGUD
w:utc	BJEY;a
w:utrecht	GI;LCh
w:uur	'6;Tu=
w:uw	:N[BZQ
w:v	N:BAFd
w:va	W2RLUD
w:vacacion	3aSE.X
w:vacanc	FK@a<a
w:vacat	4KmH9@
w:vacate	DMXaD6
w:vaccin	8FVK_K
w:vaccination	2ALBdJ
w:vaccine	3=)?3z
w:vacuna	?H:MZV
w:valable	3>[=KR
w:vale	%8^GUM
w:valentine's	>HBGAc
w:valeur	:_HJHJ
w:valid	6AXGBY
w:valida	YXUB9C
w:validity	=?a?KE
w:validità	?EgEB@
w:validité	@GcFAC
w:valido	RB_B=D
w:valley	9I6MCq
w:valor	@A@BaX
w:valt	D<j=5G
w:valuation	8G7I^S
w:value	/:8@]l
w:valuta	KR5?=a
w:van	OUU?IO
w:vanaf	7QE<T[
w:vanzelf	5_a7AD
w:variable	<MgML;
w:vast	N<IZCV
w:vat	:Yl;84
w:ve	8HSa9J
w:vece	d:@IAG
w:vehicle	K>aCHF
w:vence	aIa:*6
w:vencida	=AAL[[
w:vencimento	RW7EHM
w:vencimiento	aRY9O0
w:vendredi	L;QXQK
w:vente	HL>L?l
w:verandert	FI9=<m
w:verano	=HPH3a
w:verbale	IMDM:m
w:verder	9gQD8?
w:vereinsheim	NC;WOS
w:vereinskonto	bKZ?B6
w:verfällt	*>y<4/
w:verifi	IN?NHe
w:verification	FNBN:o
w:verlengd	97NT5_
w:verlengen	9FSb[1
w:verliert	IIaLI>
w:verloopt	45^B3O
w:verlängern	=KHcS4
w:verlängert	7QMP3_
w:verlängerung	=FWUKL
w:vermeld	fKGIH:
w:verrà	abD9V5
w:vers	0=;EQi
w:versamento	H=:@@b
w:versammlung	EMEKIc
w:versare	eABB@D
w:versato	V<==9Z
w:versement	OBS?1Z
w:verser	~P492#
w:versicherungsteuer	?LLOPb
w:version	:?@E;o
w:verslag	GJ;M<n
w:verstuurd	AD1A:r
w:versé	HV5C=a
w:vertrag	H=PMDZ
w:vertragsbeginn	EC5<Gq
w:vertragsende	<:c^95
w:vervaldag	ba/:1D
w:vervaldata	aHFNKC
w:vervaldatum	TaS=9:
w:vervallen	-8RDYR
w:vervalt	M2sE56
w:verwacht	KNEMBd
w:verwachten	i>DIe+
w:verwendungszweck	mE?IK6
w:very	dB0Ba:
w:verzeker	P:JU9V
w:verzichten	UI1g8O
w:verzonden	6D7?;x
w:vet	BKU>WQ
w:veuillez	cIJFF?
w:vez	4aH@8Z
w:vi	Z=BQRL
w:viene	INQ-l=
w:vient	<DQBBY
w:vieren	=A6BaM
w:viern	aB2aT9
w:view	BF<HIg
w:vigencia	R=hA9?
w:vigente	6F_<YE
w:vigor	7@WF7Z
w:vigore	CC4D8o
w:vigueur	TBHE:a
w:villa	AMDNHe
w:village	6I[JaB
w:vindt	;a;H;W
w:violation	CJCMHf
w:virement	A/598q
w:viré	C6LMKk
w:visa	AZD=-c
w:visit	8=QBYZ
w:visita	1>QVVQ
w:visite	4?Y9OQ
w:vivienda	XBUF?L
w:voce	?KW^6N
w:voi	2G4^MX
w:void	5=a7JW
w:voisin	7G:@7l
w:voldaan	B4:@;l
w:voldoen	b@:C;G
w:volgende	aS9=PI
w:vollständig	WJ=E>a
w:volstaat	;JY_:6
w:voluntario	c<3CDL
w:vom	>HDFCt
w:von	KTK@=[
w:voor	7MABYa
w:voorwaarden	GH<J=j
w:vor	NLQK%_
w:vorau	QDX?BP
w:voraussichtlich	6?YH:Z
w:vorauszahlungen	y=FFE(
w:vorbei	7DeBQD
w:vorher	NCn=T)
w:vorige	7XBGEa
w:vorliegen	EE0aNN
w:vorstand	?AWJTP
w:vos	O[P>PH
w:vostra	EIbD3K
w:vostro	:FbJBV
w:vote	?H5;pN
w:voted	MG<LAe
w:voting	aJ?I;Z
w:voucher	0G?FIn
w:vouloir	jK@D@:
w:vous	RP@SSL
w:voyage	:CbGW?
w:vragen	aC^KE<
w:vrij	FL7DSf
w:vrijdag	a4X7e0
w:vto	X9_LIC
w:vuelta	;I6CaY
w:vuol	XEJ<[H
w:vuole	NEKmC,
w:válida	:D^@?K
w:válido	<GWO<R
w:véhicule	@MDEaK
w:vóór	W0DPc=
w:vôtre	>EaEVC
w:w	B>VAZP
w:wage	aO-DKM
w:wait	[BM8AP
w:walk	*CYE_W
w:wall	>ESJU[
w:wallet	]<GA>X
w:want	f>4OQF
w:war	<L1?Ho
w:ward	9E8K:u
w:warden	BKbGBH
w:warehouse	?KENEh
w:waren	;GAFAj
w:warm	DLBCg>
w:warn	BKVI?]
w:warranty	:?a?LH
w:wartung	9=ZEOU
w:was	&B5F?~
w:wash	:HMJ?e
w:washington	4KjLJ9
w:wasn't	8MFNEo
w:wasser	Y65G<d
w:waste	O>VI;X
w:wat	EEP_8I
w:watch	-XS=4[
w:water	PKK>1a
w:wattle	BL9LAi
w:way	?^5DJe
w:wdl	EKJNKa
w:we'd	fBBRFE
w:we'll	Sj8HMH
w:we're	d8;?PO
w:we've	D2PER[
w:weather	4GYI7a
w:web	@H6P[[
w:website	?@fBZ<
w:wed	S<7>aF
w:wedd	<;7GOj
w:wednesday	K@)FZZ
w:weekend	/G/=1~
w:weekly	2D]F<T
w:weer	E9XVUD
w:weg	K=aKS@
w:wegen	9DKC1q
w:weight	;IBI?i
w:weil	6Ya]:>
w:weiter	8aZM4N
w:weitere	ZU0[9P
w:weken	;<>@Eq
w:wel	F<aR(Y
w:welcome	5B"Adc
w:well	CWKE@^
w:wenn	a=W^-6
w:went	.;/D5~
w:wer	?IVOUK
w:werd	C:SC6_
w:were	4J1O0~
w:werken	>I8D5q
w:werkstatt	:J?FRf
w:wet	<G>J9m
w:weten	,@aTR@
w:wettelijke	>EfLFA
w:what	FjK8RF
w:what's	]@RGKD
w:whatever	9F]Fe6
w:whatsapp	WACd].
w:when	uOV929
w:whenever	VM9I9a
w:where	3Id=QL
w:whereof	<LCMBj
w:whether	MJ,+rO
w:whichever	5FXD4c
w:while	EGEF4l
w:white	;K@@]a
w:whitlock	AHDNLh
w:whole	aB@P1U
w:whom	^MIX?C
w:whose	tK;I?.
w:why	:L?CTd
w:wi	FKALHd
w:wie	^SLZD<
w:wieder	I[@NJU
w:wien	FK8MDl
w:wife	VM>L=R
w:wij	VPK?NO
w:wil	O?a]03
w:willkommen	EKGLbB
w:wim	HK:^8]
w:wind	3J]E:S
w:window	bCF@(S
w:windscreen	OEfK9@
w:wine	GNHN=d
w:winter	S?EALW
w:wiped	-AfH4J
w:wir	Ng:DQJ
w:wird	DfE@1U
w:wire	^KLNX@
w:wish	?IN_X>
w:with	ULQ=TL
w:withdraw	>7PDq6
w:withdrawal	^X3@Y<
w:withdrawn	F=_D5R
w:withhold	DMVK<^
w:within	EA(@Za
w:without	SLE6iA
w:witnes	1K=LaY
w:wk	JMIMCb
w:wo	9E7>VZ
w:woche	^I:G?T
w:wochen	YBkO4+
w:woensdag	=HM[PI
w:wohnung	@ISJ:c
w:wollen	>LZaG=
w:won	?KGNFh
w:won't	?-Y_1[
w:woning	@=2K<t
w:wood	@NBF]P
w:word	?J>aXJ
w:worden	PY4?XI
w:work	'?X:Ci
w:workshop	VJ?K=a
w:worth	H:YC6X
w:would	r>BGC?
w:writ	0IDb]G
w:write	*CRbOL
w:written	C<O^VK
w:wrong	.J7FoQ
w:wrote	4FLJ;m
w:wurde	@9H?3p
w:wurden	=FAKEi
w:www	6N@MIo
w:wyke	HHCL;l
w:während	;H?G<k
w:wäre	N;1D?j
w:würden	DGJJHc
w:x	8EL:Cn
w:xx	OVEH?U
w:y	@S_MIJ
w:ya	%UKP1c
w:yard	9I@KIh
w:year	IJ]R@N
w:yellow	3KTCj6
w:yes	FCV1JY
w:yet	fBMY7C
w:yo	Q@XI7R
w:york	bBEL7R
w:you'd	X?XWJ?
w:you'll	2=k9L[
w:you're	UaNQV9
w:your	LHmEIE
w:yourself	_E8B^8
w:yr	[Fk9M-
w:z	OGII=Z
w:za	@?5?aW
w:zaal	BE4Dr1
w:zahlbar	aT/:5I
w:zahlen	UO9E8W
w:zahlung	_=7<7W
w:zahlungseingang	cDCIBD
w:zahlungsziel	b.>C=E
w:zahnreinigung	BNKNMa
w:zaragoza	EI>MGe
w:zaterdag	V>58e?
w:zazzl	DJ>KEd
w:ze	6ZXLZ;
w:zeg	?I9o3F
w:zeggen	a?7f0?
w:zeit	ZCG<5a
w:zeitraum	X?0GAa
w:zelf	X7D7_E
w:zero	a?Q>7H
w:zes	B@1B5t
w:zet	QJ7[AU
w:zettel	9GW^0M
w:zgraggen	INaMHB
w:ziehen	Jl8B;2
w:zij	=Ff[:5
w:zijn	^1-YXF
w:zimmer	@MFMT_
w:zinsen	8J<><n
w:zit	:;fWM:
w:zo	Q:P5OU
w:zoal	2en@8+
w:zona	?LDLHj
w:zondag	S?Gac/
w:zonder	2DgEPB
w:zone	BFaC1W
w:zoo	OIRAX@
w:zu	uH;N:A
w:zum	K7IQL_
w:zur	63R:aJ
w:zurück	*C5JmP
w:zusammen	8LKLN]
w:zuschlag	?GMKX[
w:zusätzliche	CHKMMb
w:zwar	Z?JZZ<
w:zwei	b4JD'V
w:zweite	J]6Xa@
w:zwischen	8B.=[X
w:zähler	;HCLDl
w:zählerstand	CK:@fL
w:zł	i52;,?
w:{x}	CF?HVt
w:¤	fZBG;Q
w:ª	bL/>OF
w:º	TYO<R?
w:à	YIOSY<
w:änderung	<HHLIf
w:ça	qNU?9+
w:è	IBO/N]
w:échue	J;FIGb
w:échéance	R[V:4A
w:écrit	FIY_B:
w:écrivez	6HUXY0
w:édité	=@9HAm
w:élève	8H[G?d
w:émis	CKFNHj
w:émise	=JBMHm
w:énergie	=@AJGq
w:établi	DI@MIe
w:établie	<C@FDi
w:était	/D9ECt
w:été	310N8~
w:één	f>gI@0
w:êtes	:Xg<_-
w:être	;=;^aP
w:última	1DLO6e
w:último	PL;U+]
w:über	-Jb=EY
w:übergabe	;H<K9n
w:überschnitten	INEFDa
w:überweisen	iD<51O
w:überweist	dLJEEC
w:überweisung	A:5:1o
w:überwiesen	69;IIs
w:übrigen	,6?6aa
w:क	,HFJBt
w:जन	BLKMKa
w:त	eHAIA?
w:थ	eHAJD>
w:द	ZE>G?L
w:म	BLKMKa
w:⏎	h5R39I`,
};
