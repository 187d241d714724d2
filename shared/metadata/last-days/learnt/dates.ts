// Written by tools/last-days/learn.mjs.
import type { LearntTable } from '../learnt-signs.ts';

export const COMBINATION: readonly (readonly number[])[] = [
  [
    1.213, 0.454, 0.133, -0.002, 0.037, -0.051, -0.03, 1.093, 0.02, -0.129, 0.264, 0.076, 0.073, -0.057, 0.65,
    0.007, -0.018, 0.056, -0.046, -0.034, 0.099, 0.288, -0.021, -0.079, -0.094, -0.488, 0.607, -0.086, -0.251,
    0.215, -0.118, -0.122, -0.156, 0.174, -0.087, 0.09, 0.036, -0.173, -0.066, 0.139, -0.04, -0.259, -0.188,
    -0.118, -0.383, 0.196, -0.033, -0.015, -0.226, 0.255, 0.158, 0.001, -0.057, -0.035, 0.035, 0.283, 0.492,
    -0.022,
  ],
  [
    0.283, 0.184, 0.854, -0.112, -0.259, -0.117, 0.138, 0.052, 0.045, 0.279, -0.001, 0.505, -0.27, 0.083,
    0.105, 0.602, -0.324, 0.12, 0.111, -0.178, 0.209, 0.711, 0.212, -0.273, -0.313, 0.441, 0.138, 1.084,
    -0.04, -0.323, -0.302, 0.051, 0.643, 0.123, 0.085, -0.132, -0.181, 0.286, 0.099, -0.17, 0.057, -0.2,
    0.154, -0.383, -0.115, 0.266, -0.082, 0.066, 0.139, 0.998, 0.866, 1.149, -0.275, -0.075, -0.511, 0.723,
    -1.318, -0.866,
  ],
  [
    0.122, 0.061, 0.068, 0.606, 0.106, 0.059, 0.055, -0.038, 0.187, -0.02, 0.027, -0.107, 0.295, 0.048, -0.2,
    -0.121, 0.609, -0.047, -0.111, -0.079, 0.128, -0.238, 0.201, -0.037, -0.094, -0.241, -0.183, -0.093,
    0.359, 0.14, -0.139, -0.276, -0.059, -0.18, 0.355, -0.134, 0.066, -0.001, -0.121, -0.046, 0.229, -0.305,
    -0.39, 0.433, -0.089, 0.383, -0.047, -0.089, -0.092, 0.388, -0.218, -0.115, 0.505, 0.004, 0.202, -0.18,
    0.031, -0.02,
  ],
  [
    0.456, 0.029, -0.274, 0.093, 0.602, 0.121, -0.08, 0.271, 0.051, 0.835, -0.2, 0.096, -0.012, 0.133, -0.274,
    -0.284, 0.059, 1.146, 0.266, -0.05, 0.053, -0.403, 0.376, 0.231, 0.22, 0.187, 0.06, -0.168, 0.037, 0.9,
    0.081, -0.156, -0.394, 0.234, -0.037, 0.152, -0.135, 0.289, 0.085, 0.124, -0.444, 0.193, -0.164, -0.059,
    -0.469, -0.01, -0.087, 0.47, -0.178, -0.982, 0.409, 0.091, 0.202, -0.31, 0.238, -0.21, -3.647, -0.288,
  ],
  [
    -0.112, 0.031, -0.02, -0.002, 0.183, 0.632, 0.017, -0.222, 0.007, 0.176, 0.023, -0.031, 0.159, 0.262,
    -0.336, -0.124, -0.041, -0.181, 0.458, -0.102, -0.038, 0.062, 0.09, -0.188, 0.175, -0.232, 0.12, -0.261,
    -0.27, 0.006, 0.542, 0.484, -0.004, -0.264, -0.067, -0.254, 0.715, -0.222, -0.454, -0.087, -0.13, -0.026,
    0.017, 0.414, -0.148, 0.13, 0.001, 0.395, -0.26, 0.158, -0.057, -0.164, -0.096, 0.165, 0.086, -0.232,
    0.11, -0.285,
  ],
  [
    -1.267, -0.169, 0.004, -0.107, -0.058, -0.118, 0.206, -0.203, 0.015, -0.034, 0.064, 0.086, -0.026, -0.03,
    0.071, 0.193, 0.067, 0.082, 0.013, 0.237, -0.089, 0.231, -0.05, 0.245, 0.196, 0.421, 0.104, 0.216, 0.134,
    0.006, 0.199, 0.538, 0.264, 0.125, -0.118, 0.119, -0.125, 0.076, 0.092, -0.075, -0.055, 0.238, -0.128,
    -0.189, 0.437, -0.43, 0.087, -0.166, 0.222, -0.394, 0.068, 0.217, 0.094, 0.004, 0.155, 0.215, -0.717,
    -0.065,
  ],
];
export const DATE_TABLE: LearntTable = {
  scale: 0.05725,
  lines: `a:!	7-00J~
a:#	LE8Faf
a:%	H<P>4f
a:.	QDIGVb
a::	3;MDUl
a:;	F:OWMW
a:?	~?)<C*
a:aan	Z6TC:[
a:ab	[]JGG@
a:abbiamo	DM>CKf
a:abbuchen	3=GEGl
a:aber	FKRH5f
a:abgeben	UGR;MO
a:abgebucht	4m<ED>
a:ablauf	FJ4R6s
a:abo	]L@Lc8
a:abonnement	VE5W?V
a:about	AAaD@_
a:abzug	xNEIH'
a:accept	cLNKG@
a:acces	eL3I>S
a:account	ZNE@ZH
a:ach	3>MMOn
a:action	WA@EVQ
a:actual	GMINGb
a:added	BFND?a
a:addres	GI_@TF
a:advance	YIVC;H
a:af	PgDSZ/
a:affect	AJGONc
a:afgeschreven	U06@PY
a:afterward	CD]A8T
a:again	G@A?/h
a:agency	aHcD=6
a:agent	EKaKFH
a:agre	X@MLKM
a:agreement	MHWB=Y
a:ahead	-aLI=[
a:al	N??RIa
a:all	;;H;9r
a:alla	@L@FKf
a:alle	B4/At?
a:alleen	7B?C;n
a:allow	J@'H;u
a:along	KH=K[Q
a:already	2D*:H~
a:als	1AVa:Y
a:altri	U<S<<T
a:altrimenti	UDSa-B
a:altro	IFn=?1
a:alway	aH?L=P
a:am	9EV>Qa
a:amende	=MLLIe
a:amount	[?;H=T
a:an	a3SJRB
a:anche	9AVULN
a:ancora	FLA>>h
a:and	NJVG<_
a:ander	@<LmAB
a:anni	@D?D=k
a:anno	>CZC6Y
a:annual	1D7ZYS
a:année	B^S>CM
a:another	87paG<
a:answer	@M@I=h
a:ante	VKa>FC
a:anterior	AG=JDf
a:any	N;R8WR
a:anyth	D?QES^
a:app	Z@[UI=
a:appear	HL?JI_
a:appli	=K8J;o
a:application	QLSHa<
a:apply	/GlABI
a:appointment	:MGFWc
a:approv	5?4H:r
a:aprobó	=H?J5p
a:aprè	a:YM0N
a:aquí	VJ;aSB
a:are	C7^IaI
a:arrive	ZL@N=T
a:art	FIcLEC
a:as	XBN=MR
a:ascensor	>JCMDg
a:asked	>?]E=X
a:assessment	=MWNHa
a:así	<Z:?>b
a:at	<?LQaX
a:atm	7HJMFn
a:au	M@OPRP
a:auch	?GN@8d
a:auction	]J:KZC
a:auf	d2FA#W
a:aus	1:URFW
a:authority	EMeMK?
a:auto	;JGGIe
a:automatisch	Y;GCQT
a:avant	B>d<LL
a:avanti	FMqFF/
a:avec	9;?SX[
a:avez	KNGOMa
a:avoid	HB^[^6
a:away	:ENQXU
a:años	QPJ84]
a:b	K;AAPZ
a:back	G7N1_Q
a:bag	RKUH?S
a:baja	ZDO77U
a:balance	A0X@8c
a:balie	]KEI:U
a:band	cHBL/O
a:bank	[C9L0X
a:bar	HC<GaT
a:base	FLCLLd
a:batch	=I>K=l
a:be	U@RGPL
a:beantragen	UHS=LP
a:because	7T_XIL
a:become	7LaIDQ
a:been	@@:C:v
a:beforehand	aNaKL?
a:begin	B@XWLJ
a:beginn	;BDJbL
a:beglichen	@KBFDg
a:bei	X5%NYT
a:beim	4DJNcE
a:being	eA^EC8
a:beitrag	5TIEGb
a:bel	?HBKAh
a:below	bMBEAC
a:bent	>CaXJA
a:bescheid	>ILXU<
a:betaald	iGHL9A
a:betaalt	THOA6a
a:betalen	<H8T5k
a:between	ID-GYZ
a:bezahlt	EE[S:W
a:bien	BIFJDg
a:bij	S7'YaF
a:bill	7LUIWX
a:binnen	N;GRYH
a:birthday	BK^M?U
a:bis	XB/AFf
a:bisogno	ILeJAA
a:bitte	I@7?:e
a:bleibt	S?AUUL
a:bles	b[<JD=
a:blijven	@FYT9L
a:board	<KCLAl
a:book	R?TA]C
a:borrow	HN>IFa
a:both	AIbFb8
a:box	=Xg:GL
a:boîte	^I:C<]
a:branch	FLZL=W
a:bring	O7H6fD
a:british	9DLFFj
a:broadband	FHaMLC
a:burst	=K<K^M
a:bus	8AXW3T
a:busines	dKHLGA
a:but	CF'A1~
a:buy	FEZG:N
a:by	HUYC;U
a:c	)@MD"s
a:c'est	.@5^9l
a:cachet	@KTa;H
a:café	JIAHi9
a:cake	ZLHL:N
a:calai	6JKOHl
a:call	G@39Kj
a:came	0J<LAy
a:can	BBGQk@
a:can't	QEVJh0
a:cancel	NY<^Z@
a:cancelaremo	mLG;@5
a:cancell	F=E46p
a:cannot	ALjGB>
a:car	8GMYl:
a:card	WYOL<F
a:carri	=H^ZX;
a:carry	7FiSN=
a:carta	>bcA?3
a:carte	ILX7TS
a:cash	P<0?4d
a:caso	<;QX^C
a:ce	X=H5NX
a:cent	EJ@XDZ
a:centre	5JEMQ]
a:chang	:D];SV
a:change	V;)G]V
a:channel	@I_IHC
a:charg	Ja^[37
a:charge	[KTW)D
a:chat	?MIN=g
a:che	AXT?NT
a:check	V@AFKV
a:cheer	:FHJAj
a:chequ	dGBFX7
a:chf	'^b=HE
a:chi	AF4A9r
a:child	3L8Cbi
a:chinese	LN@NLe
a:chiusi	KKFMFa
a:chp	>IDK:m
a:christma	KG?G8g
a:chèque	a56>:M
a:ci	WVG?;T
a:cinco	EL3J@p
a:city	;KAMIi
a:claim	,ClBW@
a:clas	7J@JUX
a:clear	RG6J8^
a:client	aKWG6G
a:clinic	=K8K:r
a:close	aF2D.b
a:club	KE;InF
a:clubhouse	<LJMaE
a:coach	ED6;T[
a:code	;CNAT]
a:collect	EgTE9H
a:collection	FWV;TQ
a:com	IM?NJg
a:come	HPYFd<
a:coming	[EZAd/
a:community	<KJMFh
a:como	bB]7-D
a:company	>LCAOe
a:complete	>MBMMZ
a:compreso	_;KfG.
a:compte	Ma?<8P
a:concern	9NGLFk
a:concert	NLBI@a
a:conexión	7G]KNZ
a:consommé	KNGOMa
a:contact	3IG@Lf
a:conto	RT6A>Z
a:contract	0Dna9<
a:contrario	<<_V].
a:contrat	aCRV=4
a:contrato	>K:WaQ
a:contratto	aDOH>U
a:cost	T?<B5a
a:could	:K=J<p
a:council	BN>K_I
a:count	RM<I_B
a:counter	dKZLF9
a:county	;IRK>c
a:course	?LWNc=
a:court	TH0VOT
a:cover	YTNZ5F
a:coverage	JMc@B>
a:cr	<<KMHl
a:credit	);[@Ce
a:cross	4NAJGn
a:crown	FLFNDb
a:cuenta	gV3@2>
a:cuota	1W3;7o
a:current	1KMFDh
a:customer	?MKB;c
a:cut	ZI1CWS
a:d	=H4F6s
a:d'électricité	KNGOMa
a:da	:3h8@a
a:daarna	O<h3V=
a:dag	:AS>WQ
a:daily	6K>J_f
a:dal	^99?UQ
a:dalle	BH=IUT
a:damit	7J>DPm
a:dan	]0W7VF
a:dana	EMINEd
a:danach	G?]aH1
a:dank	8FBGGk
a:dann	bRaF*5
a:das	VM0ZWJ
a:dass	ZDP^4A
a:dat	B9PM,f
a:data	@KUJE^
a:date	QDNL:W
a:days	L8F@Y]
a:de	WE:1^V
a:deadline	CH>I?g
a:debit	/mUC;C
a:deductible	9JRCDa
a:dei	CL>EUY
a:del	]7F@6b
a:delet	>K_KKY
a:deliver	YJTF^:
a:delivery	TF<H8c
a:della	=B6DYc
a:delle	HJ7aNW
a:dem	^K*Q(V
a:den	O,J?XW
a:denn	ALaT9O
a:deposit	?BUH7c
a:depot	ENIOEb
a:der	Z;6aPJ
a:derrama	FMKOHa
a:des	L@=RNa
a:desk	PF_E9J
a:despué	F=Vc5F
a:detail	GINJ<a
a:deurwaarder	aK@E@J
a:deux	:KV6?^
a:deuxième	FHEJEa
a:di	PHI7Qa
a:dicht	JM@JDe
a:did	>K2D=u
a:die	DNKdAO
a:dinner	?H?NLi
a:direct	,pTCO;
a:discharg	CNMNHa
a:disdetta	[Eb:CA
a:does	RKaE>L
a:don't	R=KUKP
a:donc	9CM=7h
a:done	=@KCPa
a:door	?EF<Z^
a:dopo	5?mW%A
a:dos	5@D74o
a:dossier	[BZ@U;
a:douze	JU@FD_
a:dover	6JKOHl
a:down	BE^H;J
a:dr	bD8HDH
a:drei	?EZ7e8
a:drie	AEV><a
a:drink	CKCI=e
a:driv	IMcI<K
a:drive	SHYI;O
a:driver	dJ=I<E
a:droit	ID7H>f
a:drop	RY8F9[
a:dry	0BJAAf
a:due	V?JE*]
a:dues	NCBG>a
a:dus	T<=82i
a:dwarka	CJJMId
a:dès	AJ;HaL
a:délai	aIVFI<
a:día	KQZ8UG
a:días	?STJHW
a:e	8AVNA^
a:each	kR<GAB
a:early	6JWJYM
a:easter	XN>N:T
a:een	H9TMYK
a:eerste	cC?F_4
a:eight	?L_HQL
a:ein	abDPG>
a:eine	5F<5Uk
a:einen	JBKU4Z
a:einer	CL_@JI
a:einfach	e?_S=0
a:eingegangen	CG8L:k
a:eingeht	eJDZ<5
a:eingezogen	Va6EF=
a:el	W>_4BR
a:electricity	CMBMKf
a:elle	?>c=CK
a:else	ZHP.SJ
a:emergency	:E<MHo
a:emi	ALLNIb
a:employee	FLCFHd
a:empty	=LcIDN
a:en	]<ZEOG
a:enclos	;GSJMT
a:end	8Fab6F
a:ende	EWdCJ=
a:endet	EI6F:p
a:ending	1kAFEK
a:ends	,EWRFU
a:engineer	:JT?ZT
a:enjoy	AJ<KAi
a:enter	fMCJE>
a:entfällt	9=?Fa_
a:entra	>BKG?b
a:entre	:;3BcG
a:entro	bJ;F.W
a:entry	?M@KBg
a:envelope	PK]FY;
a:era	<D<B9m
a:erhalten	bGT:>M
a:erreichbar	GKDDAb
a:error	:J:LDn
a:es	9GbL:R
a:ese	MCE6bN
a:est	4?"2O~
a:estimat	MOCOGb
a:está	AD<IEi
a:eur	a54<KI
a:euro	QQaEAB
a:even	GD>QgD
a:ever	NF9H6c
a:every	Ga?G>U
a:everybody	2I[>9i
a:everyone	>IELFf
a:exam	SK_I:E
a:example	&D9A6~
a:except	JM:LTa
a:exception	qMAI^*
a:expir	>JhG:A
a:expiry	>LJJJ_
a:extend	?LcQDB
a:extra	YI>C8a
a:f	?D>CEh
a:factura	]85a3J
a:facturé	<MRS_:
a:factuur	@EBK?j
a:fail	WDHVU;
a:faire	3J8:_Z
a:fall	SCa@9G
a:fancy	5KaJ@Q
a:faute	WM<Fa?
a:fecha	8HbRAF
a:fee	HTTW5R
a:fees	-FRI9b
a:festivo	EB5E>n
a:file	q=SB0<
a:final	2FcH;M
a:find	cFGCDF
a:fine	_CCC8N
a:finish	8H6LBq
a:fire	DKGK@b
a:first	?OS<IY
a:five	3M:aHg
a:fixed	RK@KE[
a:flat	KJ@KaK
a:fois	BHNKFb
a:folgebeitrag	GL>MJg
a:follow	TDOA4Z
a:for	CEFPJa
a:forget	eLGMAF
a:form	,CO;dO
a:fort	IKaGBG
a:forward	8G@KBm
a:found	XINB:S
a:four	.EQTVT
a:fr	KG7Z=g
a:frai	_IaJY1
a:free	"=J?Lq
a:frei	A<BJ8o
a:fresh	CNaMCD
a:friend	7KZW>S
a:from	Q;Y=5[
a:full	EUXHd?
a:fully	<MCMJc
a:further	Z?l<;=
a:fällig	l6VCR2
a:für	<2XUHT
a:g	=K6L>g
a:gaat	a4NANK
a:gal	GNKNGb
a:garanti	cMAVC@
a:garden	BIHNNb
a:gas	QA=D6a
a:gate	MFXA1W
a:gave	FL:ONi
a:gb	=FTB=W
a:geen	ZVG-,Y
a:gegenstandslo	BMAEAd
a:geht	9@kVZ,
a:gekündigt	HCRT@Q
a:geld	kF@AD9
a:general	FL@NEe
a:genügt	DK6gQ7
a:gepland	JKKMaA
a:geschlossen	<F2CUa
a:gesloten	DC;I8m
a:get	8@7<Pk
a:gets	<LZMCU
a:geven	KB<EUZ
a:gewoon	@CeDKF
a:gezahlt	^M8IHU
a:geöffnet	FL@J@e
a:gift	4I>@9q
a:gilt	EC5a@_
a:give	=?dL;Y
a:given	3HeGPI
a:già	@G]K:M
a:gli	YE?>EY
a:go	=UCQQa
a:goes	TQHFf=
a:gold	<GaI=O
a:gone	6GS@cC
a:good	DFh@JB
a:got	LG9GSY
a:gracia	P7?ID]
a:grade	<L=IaV
a:grati	BH?HRY
a:group	IM9MEk
a:gültigkeit	KIaLI?
a:h	65AOeK
a:ha	7B-B2~
a:haben	:QP*(o
a:half	RI7>WU
a:hall	?@1DbM
a:hand	[GKA7N
a:happen	a;/B6X
a:has	J@?:Te
a:hasta	NGK>5a
a:hat	YG1FUW
a:hate	ZH_MK8
a:have	kBBHT?
a:having	UL;LA^
a:hay	.>RQYP
a:hc	=OHOKg
a:he	:KUJSU
a:he's	LM?HaP
a:hear	:Jh@9P
a:heard	@JSNI[
a:hebben	<:PaNW
a:heeft	^<AT1Q
a:hele	DHDL=f
a:hemo	DGSIe9
a:her	dJNFR>
a:here	FENF4b
a:het	;>H_XN
a:heur	BHB_X?
a:hire	7JII>f
a:his	aK5X;Q
a:ho	?DaQRA
a:hoeft	XCU:CS
a:hold	@G.;Ue
a:holiday	ZFLF=O
a:home	UAH?XK
a:hope	DF9E>j
a:hora	1CZ>g<
a:hospital	?MDMaE
a:hour	1HOWaK
a:house	EIEEbK
a:how	]F7DZ@
a:hrs	VC*EQW
a:hs	9F4^[D
a:höhe	6UDZDX
a:i	_;WJDF
a:i'll	aF0Y0T
a:i'm	fA7V6I
a:i've	TM:[AX
a:ich	]B*SCV
a:id	;JYL9[
a:if	aDI;NM
a:ignore	aJ9H@I
a:igual	@a9hD0
a:ihn	EKY:]E
a:ihnen	F=RU)Z
a:ihr	5;P:YZ
a:ihre	^D1BA]
a:ihrem	NZ5CJQ
a:ihren	EJELEa
a:ihrer	:]KR=N
a:ik	_F]AR7
a:il	]5APIV
a:im	OBW+QO
a:immer	XIbD@=
a:importe	a=BI@O
a:in	?ESD^R
a:inc	DJGMMe
a:includ	2BbG@V
a:inclusive	6KSe8?
a:inkl	E_PH<H
a:innerhalb	@NXIMS
a:instalment	V?JMLQ
a:instead	X;0?PY
a:insur	CLiLJ:
a:insurance	M9P?<X
a:interest	QCgC3C
a:internet	<IBL@q
a:into	OIkX48
a:is	ECKJCe
a:isn't	7I_H<_
a:issu	DIgUG>
a:issue	a[BEGA
a:ist	:7HSXZ
a:it	8=[E]U
a:it'll	=J>IRf
a:it's	W@KAYK
a:its	aEXK/J
a:j	;HELFh
a:jaar	8QW['R
a:jahr	3DR_>I
a:jahre	DE>F<j
a:jan	=NLNKg
a:je	[D9a?M
a:jeweil	BLWC6a
a:job	DMZD@X
a:join	;J/J>v
a:jour	OLHV5[
a:jusqu'au	NJDJEc
a:just	,ETE8Z
a:k	TH=I?]
a:kan	:FOB=d
a:karte	K[>XU?
a:katja	DJDMl4
a:keep	X@T9>R
a:keine	6CIY-b
a:keys	5K]J>a
a:kg	BICH?e
a:kindly	GLDD@b
a:kitchen	HLBICb
a:klaar	CK@]9Z
a:km	7@FBUW
a:know	LJ?EaN
a:komen	4E[0P^
a:kommt	:FOYDW
a:konto	QXE<4X
a:kort	FM@DEg
a:kosten	RGHV>Y
a:kostenlo	:J?Z6a
a:kostet	GH:LJh
a:kr	h159/?
a:krijgt	6D7C0v
a:kunnen	?JTTY6
a:kunt	8HV84c
a:kwh	2=RHBf
a:können	TE3_LJ
a:kündigen	[C@g97
a:kündigung	=FXYZ3
a:kč	a75=3H
a:l	<HXJBU
a:l'anno	6XO_O?
a:la	WIXPa8
a:laatste	ABfZ93
a:land	:KDMIj
a:landlord	eHXKF:
a:las	D4S[d:
a:last	QL0FEg
a:lastschrift	5k@EG?
a:late	a@6EIL
a:later	VYZTU9
a:leav	RA=c6O
a:leave	^C5i1F
a:left	&EeCQO
a:les	RBB6[P
a:less	7MXLBb
a:lesson	9K;V?m
a:letter	VH@C6[
a:lettre	GMYa?6
a:letzte	AXEaF>
a:level	HMFOCg
a:library	eJAG9O
a:licence	aHY@??
a:life	6CEI>m
a:lift	@KAEJj
a:light	:ZDIAZ
a:like	:ACKVg
a:limit	]KWLG@
a:lindqvist	BIhLD:
a:line	IJbE9I
a:link	+HB9bl
a:lisbon	3>3Ch@
a:list	ZAaV#E
a:little	aMAM=P
a:live	VF7I6Z
a:lo	?1bBZE
a:loan	<KFLHg
a:local	aGQJ@F
a:lock	[ZaU:1
a:london	9@7Ip0
a:long	SZSF7G
a:longer	<Fo4DE
a:look	?HXH3Y
a:loopt	KHgV>8
a:looptijd	IIKG@]
a:los	KVS6QM
a:lose	PKdK@6
a:lost	DFt=00
a:lot	2J:MEs
a:lovely	>L<LaZ
a:lunch	8CGM<n
a:là	AGPVc<
a:läuft	@IL[@R
a:m	#AK@cW
a:ma	:DaB7W
a:maand	84k37O
a:maanden	=>O77j
a:maar	CG?IAj
a:made	YF=<5[
a:mail	:J<gBS
a:mailbox	^L9L@T
a:main	JNGMAd
a:make	eORCV6
a:mal	:[CH?R
a:man	]L5F6b
a:many	BMCEaF
a:mar	=NLNLg
a:mat	=E[D;S
a:mate	ZAU?OE
a:matter	lK;K@<
a:mattina	@D>Ii;
a:may	XD=4;d
a:me	a>EE?O
a:mean	aL@JBI
a:mediodía	HIOCh7
a:mee	V8P9XE
a:meer	49KV3_
a:meet	DOJMaC
a:mehr	ODQS2W
a:melden	=JD<ZX
a:member	NHUB:S
a:membership	_@5e=D
a:merci	@GWHWR
a:mes	A?KKC_
a:mese	1TRT,U
a:mesi	;;LK/f
a:met	L7_*QP
a:meter	OHELCe
a:mi	hAM3Y=
a:midi	a;2=VK
a:midnight	SFOI>V
a:miete	79MHGk
a:mijn	PBUV(W
a:mile	=HMJ>a
a:minuit	HA^]<6
a:minut	ALMI1k
a:mit	I@EEXY
a:mittag	CLDf;@
a:mobile	VEOA@Q
a:moet	3GY>3c
a:moeten	MMHMFa
a:mois	:Sd=KC
a:mon	QIaa(I
a:monat	T?F]=K
a:monate	:Qa5IR
a:monatlich	DZeMM8
a:monday	7L@ICl
a:montant	hX<?=9
a:month	YKJaFC
a:month's	aK;HHW
a:more	R>Q;FV
a:morn	F@7FYU
a:mortgage	RBcKAC
a:most	EMNLBa
a:move	-EVS1Y
a:moved	YNLK4a
a:mr	2AMG/p
a:ms	7F=B:m
a:muss	SF^6PD
a:must	[EaAA@
a:my	aF5D.Z
a:más	BFHGDc
a:même	]A]Lb2
a:möglich	9JZ4ZL
a:n	];D@5O
a:n'est	5BKAMb
a:na	2?99bY
a:naar	R<J7XP
a:nach	LMQD;]
a:nacht	@D6G_Q
a:nada	ZIH^<?
a:name	6IpE,M
a:named	OJUK:R
a:nd	=JBIbD
a:ne	X6XMEG
a:need	C8M9aV
a:neft	CMMNIa
a:nella	AI=CdC
a:neue	2<TQ:Z
a:new	NLMM-]
a:next	A;aFZF
a:ni	?C4X>a
a:nicht	;EWTPO
a:niente	UGNX:R
a:niet	T.HS3]
a:nieuw	HKJJ@_
a:nieuwe	Y]W7W3
a:night	*DKCWZ
a:niks	aBZA>N
a:nil	*I@H>x
a:no	I0VQBX
a:noch	^=(?aF
a:nog	[=SO0J
a:noi	<=O=aY
a:non	S:Sa2K
a:none	CC_A;I
a:noon	"BL?bX
a:normal	KRaG[=
a:nos	=EY>6a
a:nostro	PE>A>a
a:not	Y4LP@S
a:noth	,2XEBi
a:notice	aEU=[:
a:nous	V>R]L<
a:november	LKAKMb
a:now	W==E1a
a:number	Y>aB)L
a:nuovo	BDNI6a
a:nur	EL=BIg
a:nächste	5CaX>B
a:o	eSLUP0
a:o'clock	VF>G9V
a:oder	bA1X@D
a:off	BH[J6W
a:offen	hA@JH@
a:offer	OIN9RV
a:offert	JKLKEa
a:office	^<QF?Q
a:ogni	DJ9K9i
a:ohne	aA_.IB
a:old	+@aBPM
a:om	H:EKv1
a:on	aNST4G
a:once	LEQ[7T
a:one	;<S>UZ
a:ones	;Z<?WY
a:online	YU@VJJ
a:only	QBGAaE
a:ons	6B6VQY
a:ont	HMDMAc
a:ontvangen	4@TBAb
a:onze	bB2:NM
a:ook	:?KB7k
a:op	P3-R8n
a:open	g>@N"N
a:option	6L>WCi
a:opzegt	@KF_HQ
a:or	hCVVY&
a:order	RFO;]I
a:ore	G7"Qp8
a:original	;LNKK[
a:ort	@BGMFf
a:other	bHXUG7
a:otherwise	XBT[M7
a:otro	BSUdD:
a:ou	fBZa,0
a:our	DCa@3[
a:out	^A8HdG
a:outside	_J;CT@
a:outstand	2F<JIn
a:over	E?N8K_
a:overdraft	DKCNKc
a:overleaf	QNDK?^
a:overmaken	bKJLCE
a:owner	CIZH;U
a:p	@D/D^S
a:pack	<J=JDk
a:paga	5G-=Sn
a:pagado	?BZGK]
a:pagamenti	IJcJ=J
a:page	QD:G8a
a:pago	G7JDCb
a:paid	EA-LJi
a:pancak	KMKM?e
a:paper	iGIE/H
a:par	8E6SAp
a:para	@:TEUX
a:parent	2J=IgC
a:park	DG7Dn9
a:part	(DaPZH
a:parte	aEZHI8
a:party	OJDD?]
a:pas	]4WMLC
a:pasa	^JDA0^
a:pasaremo	5MGT?]
a:pass	TFIV:X
a:passano	HHVH5e
a:passe	Y;;GBa
a:passport	IF>H;g
a:pay	o<+PIC
a:payer	aY=<9U
a:paying	;NHITe
a:payment	Z.QE[F
a:payroll	JNJNa@
a:paz	YA5a7O
a:penalty	bL<JAI
a:pension	=L=?aX
a:people	JMAZc<
a:per	4S?LVa
a:perché	XCSX2I
a:period	SJ?D?e
a:periodo	^CZTF=
a:permitt	HJPJ=]
a:pet	aDRJKB
a:phone	J>aXJ:
a:photo	>G_J=O
a:pick	:L^Z:A
a:pipe	=J:K^O
a:più	BL>a?Q
a:plac	RL[K;O
a:place	aH;FFT
a:plann	?IAN_N
a:play	=IeHa<
a:plaza	Y?:B;^
a:plazo	[A^G;@
a:please	a@I:^<
a:plot	EL>L@g
a:pls	k>@@a-
a:plus	a:NYE>
a:pm	3@;OWb
a:poi	K<cZ&C
a:point	=MTHDa
a:policy	@GYZ]9
a:polizza	UG=O?a
a:por	>2SS*i
a:porque	>KNNa:
a:port	DLAL?i
a:porta	=GYEd6
a:portal	CK9I^N
a:post	E@JPVW
a:posto	DJ<HVT
a:pot	]LBM@J
a:pour	HY5XSR
a:prei	AINA9a
a:premium	B:KATa
a:present	a?CH@R
a:prezzo	FaGC@U
a:price	1VYAJU
a:prima	P@K8M]
a:prime	HLCMMb
a:print	;G_R2P
a:pro	FICY<a
a:property	SCbHAC
a:prosegue	AGe[C6
a:provid	3EWITR
a:prélèvement	B<;MIk
a:présente	DLELLe
a:pt	GL>c?G
a:public	hIXKC4
a:pump	6K9HEl
a:purch	?KMOOa
a:purchase	2ZEJBb
a:put	STP8KN
a:può	aJL<7Y
a:póliza	cCRK?G
a:quai	HL@K:g
a:que	QDG5]T
a:queda	K?KGFb
a:quello	GGf?<F
a:questrade	CHJMLc
a:qui	[C<S7S
a:quien	>K<E9l
a:quindi	<FHDBd
a:quoi	RJKCd<
a:quote	CL@LDd
a:r	H]_AA@
a:rain	BK=K<h
a:rata	OW?WHF
a:rate	W?_D6G
a:rather	^HYR6H
a:re	U?LJCT
a:reach	0IjF5L
a:read	KI;GLd
a:ready	aHANFF
a:reason	GLOHaC
a:receipt	GG4GbK
a:receiv	+BAHCz
a:receive	9I[EAQ
a:reception	BKJJ:b
a:recibo	?T6WAY
a:reconduit	>HW_?5
a:record	FJ?IBh
a:refund	AGJ8]X
a:register	9FZAYJ
a:rehearsal	;IHLAg
a:reken	Sa<88P
a:releas	]J9KCW
a:release	[G?FBQ
a:remain	g<;[:?
a:renew	+P^ZOB
a:renewal	UGNi35
a:renueva	<ITQCU
a:reopen	7MKLCl
a:repair	=LMGA]
a:replac	@LXLCT
a:report	QG^F3P
a:request	@H:JCl
a:requir	BE=IcH
a:requirement	;NANIg
a:rest	lB8?c+
a:resta	AZ9e9?
a:reste	9@=D@t
a:result	]ERD3J
a:return	BAN>@d
a:rien	/[fW<:
a:right	SC]:PD
a:ring	OE<<-p
a:rinnovata	DM7d?a
a:risulta	AHEMHi
a:road	MLKL=^
a:room	9EDHX]
a:rosenmontag	FI=JgA
a:rs	fD/B6L
a:rt	DKJNKa
a:run	HKBKf<
a:runs	DKY9aA
a:réglée	1CALIr
a:résilié	jGO9G<
a:s	PTVF3M
a:sa	WK;FA^
a:said	5G6G7x
a:salary	4HEKEn
a:sale	UIMJ;R
a:salle	FG>Gt.
a:same	EQUD?X
a:sans	/?49Sl
a:saranno	=JF@Ce
a:sarà	h8P:HB
a:saturday	<K:JYa
a:sauf	DG^:GL
a:save	8H7G<l
a:says	aK8JEa
a:schautag	AHDLCg
a:scheme	JMDaC@
a:schon	9E=B8n
a:school	KDE>o9
a:schreiben	^GZRG7
a:schriftlich	=H0ad/
a:schrijven	8a;X:G
a:se	HOX>MN
a:season	8K;YCf
a:seat	VE43eE
a:sec	DIHKEe
a:sech	EGF=@e
a:second	F=@E;e
a:seconda	LY?HOQ
a:security	JOdKa:
a:segunda	]IDHc5
a:sein	]><]U:
a:seine	KIaLI?
a:seis	8>NY=Z
a:selbst	IHB@_U
a:sell	_N^IH4
a:semana	@97AXa
a:sender	HK?JVV
a:sent	FI5ATb
a:senza	WGS61[
a:sera	bJaR<5
a:serv	9K[Mb;
a:servic	@JaKHN
a:service	=CeDEK
a:set	ZJM@?Z
a:settl	1GAI;p
a:settle	^BFM@M
a:sgd	_K<MDG
a:shall	ZGa5X4
a:she	fHTB5A
a:sho	HLILEa
a:shop	aDdHZ+
a:short	7J9IZa
a:should	EENG@b
a:shout	<LUJ;_
a:show	4B2=Qp
a:shown	SL>KC]
a:si	97TaNL
a:siamo	HECHAf
a:sich	DCYP=P
a:sie	INRW:S
a:siempre	YTNCY?
a:sig	?KLOOa
a:sign	MFT<PQ
a:signature	FD5E_a
a:siguiente	51a?>a
a:silver	:LWI>P
a:sin	O4L<.a
a:since	M>XHPK
a:sinon	SI=V:V
a:sister	BI8HDj
a:sit	eIBJCJ
a:site	=[WGBL
a:six	<IYMUS
a:skonto	mK=J@A
a:slot	GK_6DY
a:sluiten	AD>GbE
a:small	OK@LGY
a:sms	ZI=@[G
a:so	LL99_]
a:sofa	CM@K[O
a:soir	;E_Pa3
a:soit	;LSLIa
a:sola	FLfLK>
a:sold	VLGI^?
a:solde	dJKNL?
a:solo	1@a7@e
a:some	@K?JEe
a:somebody	RLS?d0
a:someone	KJ@?dH
a:someth	<IFKLa
a:son	2I8?Wk
a:sono	UEQY9D
a:sonst	FF=aHS
a:sont	?K@YE[
a:soon	:I?J>j
a:sorry	JF;H>e
a:sort	YIPH7P
a:space	>MIMaX
a:sport	BI_Gj1
a:spring	4XEF:c
a:spätesten	OOaGOC
a:st	<KBK;l
a:staat	[E39cD
a:staff	@L=MBh
a:stamp	RI9GPX
a:stand	g=TV*>
a:standard	FHaH6H
a:start	]DIG'Y
a:stat	?N_KZA
a:stata	LN?NKb
a:state	7NCKIi
a:statement	EI9ICm
a:station	aKNE:K
a:statt	@;;F>u
a:statu	;EXG8W
a:stay	GSd6TB
a:still	8BaVQK
a:stilzwijgend	IImFE2
a:stock	DMBLGb
a:stopp	9@EAa]
a:store	X?[IJF
a:storniert	>JHKHb
a:straße	>D=D=j
a:street	=K6J:r
a:student	UI@LDa
a:studio	?I;K=m
a:su	?GGKMa
a:sua	:A3E?p
a:subject	>K3KDp
a:subscription	H^_EG?
a:suit	iDBB6@
a:suite	EXL]=C
a:sul	TC6D<_
a:sum	l:0G?>
a:summer	BKJBaS
a:sun	AL>L<l
a:sunday	FICK=d
a:suo	7CCSTZ
a:supply	aHED@Z
a:sur	>c?6LW
a:t	8C2E6v
a:tacitamente	JMX^B:
a:tag	aD?[<@
a:tagen	BNFMLa
a:taken	I-7LQe
a:tard	Y?NaH@
a:tarde	aA9A6U
a:tarif	BFaCHH
a:tarjeta	=c6AYE
a:tax	HPF@Ca
a:te	MM8WZM
a:tea	WF:I>Z
a:team	9HDJ@g
a:tell	;HGRYW
a:teléfono	?JbS7?
a:ten	OD<EYP
a:tenancy	5KJJGh
a:tenzij	;Ib;BK
a:termine	aJ:;>Z
a:terug	;J[TXE
a:text	=JXMDU
a:th	c;IL>F
a:thank	PEFF;^
a:that	TAaTP8
a:that's	b@GYEA
a:the	bALLNL
a:their	aDNV,M
a:them	ACK8R_
a:then	aGm@B3
a:there's	A>3GZc
a:thereafter	K]aJE?
a:they're	5KRJCc
a:third	BLBNKe
a:this	K7NJ,a
a:three	6>OC6h
a:through	6W&E;z
a:thru	HI9LEm
a:thursday	RKEJ2e
a:ti	BX7C:^
a:ticket	DAJE.e
a:tiene	EBIBBa
a:till	)FDYgJ
a:time	OH]>OK
a:to	OA>LTd
a:today	9F<LAo
a:todo	6aDZ@F
a:together	AeEMEM
a:told	TJ:D<^
a:ton	YDPZ=C
a:top	]7XG<I
a:tot	;A([O^
a:total	R>EC;]
a:toujour	BKEKKc
a:tout	B>I=Jd
a:trae	DGEIf;
a:train	=G<@Ve
a:transfer	:JKLGj
a:travel	@N6KaM
a:tre	8BL:WY
a:troi	7NDBFh
a:tu	EdQ9:J
a:tua	<AMGDc
a:turn	*B:a:k
a:tussen	5>7?_O
a:tutto	XCZ?SE
a:twee	TCPA<a
a:tweede	_ZAH:G
a:twelve	<JE_?[
a:two	'<J;]a
a:type	LNGOKa
a:u	@,_:Ea
a:uhr	C0DLn?
a:uiterlijk	VH[E:N
a:um	7AEMWY
a:un	"KaF2a
a:una	>1">Su
a:und	]C]M>G
a:under	QHaB7J
a:une	1WO6Cd
a:unit	VB[D0K
a:unles	VGx5F%
a:uns	J6,XW[
a:unserem	gEV<C:
a:unterricht	EK?E9j
a:until	XD,SUa
a:up	Y;H9GZ
a:upi	-=^IB]
a:upon	]L_LI9
a:upstair	BMIL:i
a:us	R<WI@R
a:use	UV/GU[
a:used	>HaF1W
a:using	Q@1FfG
a:usted	5=U@8d
a:utc	BJGL=b
a:uur	28'Gv=
a:uw	WTC?WK
a:v	RE@I<e
a:va	aAL;GP
a:vale	A@GZ0d
a:valid	=JNIF[
a:valt	VCeF:8
a:van	gOKJ=G
a:vanzelf	FagIJ2
a:variable	<MjML9
a:vast	ZE>X-Y
a:vat	+6q@@4
a:vehicle	^GIG?Q
a:vereinsheim	aGCL5P
a:vereinskonto	hKA>B>
a:verlengd	BDRT9T
a:verlengen	BJ^Ga9
a:verlängern	AKH]X2
a:verlängert	AHKT>[
a:verlängerung	CJ[S;C
a:verrà	_HPCX;
a:vertrag	QH5[C]
a:very	aI?I>R
a:vez	=Z9G:]
a:via	^>IJTE
a:vieren	>B8DhA
a:view	OICM@[
a:virement	TB>A?X
a:visa	.a/G=a
a:visit	?KZI^@
a:voi	;K;aUE
a:void	IH*?@n
a:vollständig	?JEI>j
a:von	Ja:AMW
a:voor	:UL%Pa
a:vor	-NUY<W
a:vorbei	6EaBRF
a:vorher	;Dl6Z3
a:vorliegen	FF4ZPQ
a:vos	PCIM5^
a:votre	^Y&FaE
a:vous	aWYAX.
a:w	QLWK:Q
a:wait	dJVC4?
a:walk	=KWKcF
a:wall	BGBL?f
a:want	RF1YIa
a:war	3R8F8r
a:warden	CMcMDB
a:warm	HLDDg<
a:was	<AGB6s
a:wasn't	@NHOJe
a:water	5ENE3o
a:way	VK:L<c
a:wdl	DLLNMa
a:we'd	XFRI;N
a:we'll	Q[S6QK
a:we're	X=5I=Z
a:we've	6GIDXa
a:weather	=HLJ;d
a:wednesday	AM?I5l
a:week	@VNJ-_
a:weekly	=IXILP
a:weer	P:]W4S
a:weg	RAf?5F
a:wegen	CJ<G9g
a:weil	?ZL_@>
a:weiter	5AUT3Y
a:weitere	XW8D<V
a:weken	?A<DJm
a:wel	AE?KDi
a:welcome	DD.Eba
a:well	PI8H9b
a:wenn	CKY5Fa
a:went	DJCNKe
a:werden	5=LIWa
a:were	>I4J=w
a:werkstatt	BLCFUa
a:weten	>HULSL
a:what	3DdACW
a:whatever	:GaLa6
a:when	a:g>*A
a:where	=Ma@^F
a:whether	PK2,mM
a:whichever	1GSC3a
a:while	>K9J?q
a:white	=KD?^Z
a:who	lI.ELA
a:whole	dF?HBF
a:wieder	Y[LQ&G
a:wij	:NV:YZ
a:will	UNaGK;
a:wim	JMB^;U
a:window	lM9G7H
a:wir	NP1SXR
a:wird	A8VLHX
a:wish	3KITQW
a:with	2LQ=Za
a:withdrawal	0EILCs
a:withdrawn	bJMKDF
a:within	4J3IPr
a:without	GYV8a@
a:wochen	AGfE?I
a:won't	D;UfBI
a:worden	9B;IAl
a:wordt	M-aYW4
a:work	-FVASb
a:worth	8DNK<h
a:would	kFOFG<
a:wrist	HO?M_M
a:write	/E_94b
a:wurde	>HMLHa
a:x	CBC<Gk
a:y	FKhH7M
a:ya	4YF]>V
a:year	?9bT:R
a:year's	XLUZA@
a:yearly	;]>@e<
a:yet	mKPLE5
a:you	?AWRPV
a:you'd	PGU>WI
a:you'll	<@mE[<
a:you're	Ca=b@U
a:you've	[@F;CQ
a:your	KROM>X
a:zaal	EKDEi8
a:zahlbar	;NKMMb
a:zahlen	EKCFIc
a:ze	<GX<NR
a:zeggen	cK>YC=
a:zelf	?G9FNl
a:zijn	_5@LFS
a:zit	FCTa7G
a:zonder	:HbKFF
a:zu	cE6NNH
a:zum	GC-X-s
a:zur	RD;C]J
a:zurück	3H9MdS
a:zusammen	;ILNO_
a:zwei	5?K54i
a:zweite	FMB[c:
a:zwischen	=E6BdG
a:zł	d47;.C
a:{x}	IJ"La~
a:¤	]NGH7Y
a:ça	aDWE@=
a:è	?IB71w
a:été	ADPDDa
a:être	EHHc1F
a:über	8IRERa
a:überweisen	lXGCE0
a:überwiesen	DEELMc
a:übrigen	AC9DTY
a:⏎	e8V2@L
aa:! !	5B=IQi
aa:# #	MJ:F7a
aa:# %	S;P?(^
aa:# .	6G0TkS
aa:# :	"@OKfZ
aa:# ;	WE?JaC
aa:# a	??R<fG
aa:# af	?h@BE;
aa:# alle	DH?JXP
aa:# am	)<R@^Z
aa:# and	O=/Z^H
aa:# at	>L?J_I
aa:# b	8K6K=t
aa:# bis	_GCG3N
aa:# by	Zc8EX3
aa:# c	=EOKDZ
aa:# cr	<<LMIl
aa:# days	P;EC3e
aa:# de	4_1U9[
aa:# dr	UIHL<V
aa:# due	RLEL=X
aa:# dwarka	CKKNKa
aa:# e	MC9aUI
aa:# each	lB]L@-
aa:# en	0>8>dJ
aa:# eur	a<8?-L
aa:# euro	YNW5TA
aa:# f	9IWHUP
aa:# for	b;*Ag8
aa:# from	aG4A8^
aa:# gal	GNKNGb
aa:# gb	=FTB=W
aa:# goes	>cDGV>
aa:# h	,7:QkG
aa:# heur	BHB_X?
aa:# hour	@LT]BK
aa:# hrs	HC*FS]
aa:# hs	;G9^]@
aa:# in	b=+El0
aa:# is	C@5EQj
aa:# katja	DJDMl4
aa:# kg	CJCHBc
aa:# km	;CMCWQ
aa:# kr	];;A9I
aa:# kwh	<J4LDt
aa:# kč	a75=3H
aa:# l	ALENKh
aa:# m	DLGM=i
aa:# maanden	EF9HAl
aa:# monate	FGM?WY
aa:# month	PCJP9[
aa:# more	hJDNK=
aa:# nella	FI@J[N
aa:# no	EOKMf<
aa:# noon	KNXN=R
aa:# of	SD9H:]
aa:# off	@J=LBk
aa:# on	XU-KFM
aa:# open	lEGIB6
aa:# or	;KZYFZ
aa:# p	:E3EcK
aa:# paid	3HJKIo
aa:# per	N0T?]F
aa:# plus	aX=IKB
aa:# pm	5?=PY_
aa:# receiv	-GKMGs
aa:# service	<L[MLL
aa:# sho	HLILEa
aa:# till	3I7KcU
aa:# to	1U#NGl
aa:# tot	@G>WQT
aa:# total	CLMNNa
aa:# u	8E:Cq3
aa:# uhr	F3GNj>
aa:# und	=E6BdG
aa:# utc	BJGL=b
aa:# uur	3:)InD
aa:# vat	/7wAB*
aa:# will	_@/W^B
aa:# with	5H4L[Y
aa:# x	<GDN?m
aa:# y	GH;HaI
aa:# year	8?Y;0Y
aa:# you	7LVLJY
aa:# zł	d47;.C
aa:# {x}	Qa7H=M
aa:# ¤	a@5A1X
aa:# ⏎	_T3C7S
aa:% .	<I9JCm
aa:% skonto	mK=J@A
aa:. #	aUE>/N
aa:. after	^NhMF3
aa:. ask	7KJK=e
aa:. no	Q@NC=[
aa:. please	4McL5Y
aa:. thank	cHDNMC
aa:. this	fHCLJ=
aa:. you	JDC=.i
aa:. your	N@QD;V
aa:. ¤	Z;DP1S
aa:: #	==NI^X
aa:: no	VK>E;U
aa:: une	AI6D;l
aa:: {x}	bS3D[A
aa:: ¤	aISE5I
aa:; #	UJWL<M
aa:; after	GKPVa3
aa:; de	BB4b>Y
aa:; from	MMJH?X
aa:; if	KZXB4R
aa:; in	6<RTZM
aa:; no	:G7CBo
aa:; otherwise	YMT]74
aa:; si	TISb;7
aa:; we	=K8EXf
aa:; we'll	5LSK;b
aa:a #	H;+FYX
aa:a day	aNSJ_1
aa:a free	?K@??h
aa:a further	RJiLO5
aa:a la	V;OaT<
aa:a las	N7Tba5
aa:a late	DLJNLa
aa:a m	;H^FJO
aa:a month	aHLWR>
aa:a new	DElE5>
aa:a penalty	aOMOD@
aa:a week	6E8D=v
aa:a year	YJZUC;
aa:a {x}	/H4JCy
aa:a ¤	B[?II^
aa:a été	DF>EGi
aa:aan de	cJBI9O
aa:ab #	4<3BAo
aa:ab .	gKS@P8
aa:ab und	>aFJKO
aa:about #	HM>M]I
aa:account is	;aDLHQ
aa:ach deposit	9HNNOg
aa:af .	][P9I@
aa:afgeschreven .	Z8FMKM
aa:after #	JG<HPZ
aa:after that	NGXWR?
aa:after which	NJWC3U
aa:again .	2H0H?w
aa:again on	HLNOJa
aa:agre .	YA@MLN
aa:ahead .	5=XKFj
aa:ahead of	CNJOKd
aa:al {x}	9D"C+~
aa:alle #	0;7=~)
aa:allow .	IM?OFe
aa:alway .	eIDL?B
aa:am .	1F,HeM
aa:am at	HOBOKd
aa:am to	HMAM5n
aa:am {x}	bYT?.B
aa:amount ¤	=INNOd
aa:an .	7D7WRf
aa:an den	=L>D^R
aa:and #	O?4EaM
aa:and a	5GPHRX
aa:and are	>LWMEb
aa:and between	KNDMMb
aa:and bring	_GaKS4
aa:and come	CL@NJf
aa:and ending	HM<NNf
aa:and get	/H8E8t
aa:and i'll	]H-Z5N
aa:and no	UIj]>0
aa:and not	_OfIB-
aa:and noth	RJ_D;B
aa:and our	7K;MEp
aa:and pay	BJDU4d
aa:and renew	>^XAMJ
aa:and reopen	@NLNEg
aa:and so	dcUMD-
aa:and the	Z:aA"P
aa:and then	AVbEa:
aa:and we	UBLV,Y
aa:and we'll	K/,DOl
aa:and we've	>M=NFk
aa:and will	2HYG6]
aa:and you	HEQW/V
aa:and you'll	9I[A^G
aa:and your	WNQ4@R
aa:and {x}	SP5I2h
aa:and ¤	_I@LMG
aa:apply for	LOeOM;
aa:are not	8N4IIo
aa:art .	HKdLFA
aa:as alway	ZI?M>Y
aa:as it	BNhJF;
aa:as its	ZIgGI7
aa:as usual	aU=L@L
aa:as you	A=/<Lw
aa:así que	>D@KBl
aa:at #	-?XHfH
aa:at noon	8I;F]Y
aa:at ¤	1?NXC[
aa:atm wdl	DLLNMa
aa:au plus	Y?NaK<
aa:au soir	<EaPa1
aa:au {x}	@I"J4~
aa:auf #	IMCNIa
aa:auf das	cH;A?Q
aa:auf dem	k>459D
aa:auf ihr	4@AKLn
aa:auf ihrem	5KHKJi
aa:auf unserem	kK@@H8
aa:aus .	8>T?PV
aa:aus und	LKdJJ?
aa:avez consommé	KNGOMa
aa:avoid a	RK?FGV
aa:away .	<FWBOZ
aa:back .	1C=?af
aa:back on	eF=A:N
aa:back to	[FEEc:
aa:balance #	3HELJk
aa:balance ¤	2@DKNq
aa:bank transfer	DMMMFa
aa:be cancell	rLE?G3
aa:be charg	0fOV>;
aa:be offer	MMa;R9
aa:be paid	<JCIaT
aa:be renew	EM?a9X
aa:be sold	[N:Ka7
aa:be taken	Q5:QVW
aa:be the	WKXaG8
aa:be ¤	4??MLp
aa:beantragen .	CJQ?MX
aa:because of	6J9JFq
aa:because the	YFgCO2
aa:because you	<FEGJi
aa:before then	XLaKD:
aa:before you	OJ^I]4
aa:before {x}	UM>MF]
aa:beglichen .	@KBFDg
aa:bei der	TK?[^4
aa:bei uns	ZA0ZTE
aa:bent u	CJg?@;
aa:betaald .	fNCBL>
aa:betalen .	FLDMGc
aa:between #	O?2D_J
aa:bezahlt .	MMfKA<
aa:bij de	cDM@TB
aa:bij ons	?F9MSX
aa:bij u	HHCJEe
aa:bill ¤	9DLFFj
aa:binnen zijn	MD?MPU
aa:bis #	aHCH5L
aa:bis zum	NOCLKa
aa:bis {x}	MB6BLh
aa:bleibt die	EGGMCc
aa:book .	SG>K@Y
aa:both days	EMaK^7
aa:bring a	>IH?l4
aa:bring it	XL@MXF
aa:bring the	_H?KQA
aa:bring your	LEDH>[
aa:british gas	9DLFFj
aa:brought forward	AKLMKb
aa:busines check	@NOOPa
aa:by a	@MDKXW
aa:by and	KN@MMe
aa:by bank	?NNNHc
aa:by direct	6e^JJ;
aa:by phone	OKYQ<L
aa:by the	(IJG7t
aa:by then	qJWKE*
aa:by your	>NEMMf
aa:by {x}	EALG&n
aa:can be	6JQC]U
aa:can you	7LJMaT
aa:can't come	CN8E]e
aa:cancel .	CI?dRC
aa:cancell .	]G?9;Z
aa:card .	8HRTa@
aa:card on	ONbMO?
aa:card will	GaTIF>
aa:carry on	@JVVW@
aa:cash to	VJ=IDO
aa:caso contrario	F=VTX@
aa:chang .	JI<=_W
aa:charge .	bB?aD6
aa:charge your	V?>aCQ
aa:check ¤	@NOOPa
aa:chf #	'_YBKJ
aa:child .	6NGMab
aa:chinese new	LN@NLe
aa:clos .	PI_Ea4
aa:collect ¤	[cINI3
aa:come .	TO=CXS
aa:come and	:KdJ7K
aa:come first	<KRKQU
aa:come off	_BUKG9
aa:come to	*EbJ?S
aa:con #	KPaI;K
aa:con el	?H^GV@
aa:con il	TGUG>W
aa:con la	:E^HWA
aa:cost ¤	8F;MHt
aa:credit #	;DDLKh
aa:dag .	>F=AaQ
aa:dal {x}	[I4GTT
aa:dalle #	DH?JWP
aa:date .	UK:JGT
aa:date :	DMAMJe
aa:date due	AOOOOa
aa:day .	XDK=0Y
aa:days .	XLDK@Q
aa:de #	1a:R[Q
aa:de baja	_FD;;V
aa:de bus	AHQZ9R
aa:de la	Z:NP/[
aa:de quoi	XN?Ga9
aa:de su	AL:@[V
aa:de visa	DJENEf
aa:debit .	JGbLKB
aa:del {x}	WM;IBa
aa:dem konto	gA;9BC
aa:deposit ¤	9HNNOg
aa:der letzte	AXEaF>
aa:di #	LK@MJe
aa:did not	EO<JDj
aa:direct debit	4faG@9
aa:do not	SJ=FXQ
aa:do noth	;L8K:m
aa:do {x}	GKMMCe
aa:does not	:OgNNR
aa:door .	:GY;fB
aa:door open	BNEOIb
aa:douze mois	JU@FD_
aa:drei monate	KLcBJ@
aa:due :	AOOOOa
aa:due date	TG@HDV
aa:due {x}	WLFL=S
aa:dès #	BJ=IcD
aa:e il	@>SE4b
aa:e non	?GTa:I
aa:e poi	LIbKFD
aa:e si	HIQ?AY
aa:each month	eVINM/
aa:een jaar	@>Wa3Q
aa:een nieuw	HKJJ@_
aa:effective date	JL7MNk
aa:ein .	T^1=Y=
aa:eingegangen .	4I>I=r
aa:eingeht .	eJDZ<5
aa:eingezogen .	W^6EF@
aa:el {x}	UNF=NT
aa:en #	QT8>UN
aa:en daarna	CDjGJJ
aa:en de	ZH<@<X
aa:en een	JNHMDd
aa:en el	0?[CXL
aa:en la	XV17bD
aa:en met	KLBM=j
aa:en wordt	FEc8;H
aa:en {x}	YS:C-W
aa:en ¤	cHGJOF
aa:end of	MLfZ=0
aa:ends .	5IPU?V
aa:entre #	EHHIc@
aa:entre las	GH;HaI
aa:et #	CEGIaE
aa:et la	KJeLI?
aa:et le	[_JG6B
aa:et on	SKBc<A
aa:eur #	O:>B^M
aa:euro #	GJGNGe
aa:euro .	Z]]D>8
aa:even if	VO>Ma<
aa:f #	AK<L:l
aa:fail which	QJUWY"
aa:fall away	2H^JCS
aa:faute de	XN?Ga9
aa:fee #	@IKKMa
aa:fee .	DMHK?a
aa:fee is	MN@UJW
aa:fee of	<JZLD[
aa:festivo .	IF=IBf
aa:follow .	YM>LEU
aa:for #	RHVSa9
aa:for a	LFaIIO
aa:for another	<CRU;X
aa:for chinese	LN@NLe
aa:for christma	NL<LEd
aa:for good	?JNLFZ
aa:for one	]K>GKR
aa:for the	O5OaOJ
aa:for you	MF[aX1
aa:for your	N[7D4a
aa:for {x}	HNIOaG
aa:for ¤	dY%VC<
aa:forward #	;GIKHg
aa:fr .	LG=IBi
aa:free .	5H4BaY
aa:from #	(C-HUe
aa:from the	C2dG?Q
aa:from then	JLTH@O
aa:from your	7>NHDa
aa:from {x}	?KWNJV
aa:from ¤	7D4IDr
aa:fällig .	u:[F3'
aa:gas bill	9DLFFj
aa:geschlossen .	BK;I8o
aa:get a	7KBHW[
aa:get the	8K6L<p
aa:geöffnet .	GM@JCb
aa:give you	7GR@3j
aa:go ahead	9]?JAR
aa:go on	9IOaPK
aa:goes to	gFKD^(
aa:goes up	:HFNLk
aa:gone .	;K=BgO
aa:gültigkeit .	KIaLI?
aa:h #	";=XUY
aa:h .	O@QS_<
aa:h salle	LMJMm.
aa:h à	DJGICb
aa:haben wir	=B2:;s
aa:hall .	0E<L]S
aa:has been	,@HG2z
aa:has to	fLbK<2
aa:have a	YNJH@R
aa:have been	ZJ.DSV
aa:have the	6FD@aY
aa:have to	XHC9aB
aa:have your	cI;AOA
aa:hc #	=OHOKg
aa:hebben wij	@JGMFd
aa:heur .	BHB_X?
aa:holiday .	WL>LLR
aa:home .	cI9GU?
aa:home loan	ALLNIb
aa:hour of	DOY^C;
aa:how many	BMCEaF
aa:höhe von	:AHMHh
aa:if it	@JQHRP
aa:if that	WL>H>T
aa:if the	JI2I6j
aa:if you	aQJJd2
aa:if you're	WI:FIU
aa:ihr konto	4@@KLo
aa:ihrem konto	ZWAGD?
aa:il contratto	ZEWJ>P
aa:il nostro	HJCF@i
aa:il {x}	a2L_(N
aa:im monat	HF9LJj
aa:im vereinsheim	_HCL5M
aa:importe :	T=DLEX
aa:in a	YF4HJT
aa:in by	RL<MUP
aa:in caso	F=VTX@
aa:in de	P<G6aN
aa:in der	*@.aVT
aa:in het	DEJDaF
aa:in höhe	:AHMHh
aa:in our	aIKKBG
aa:in the	&AJM]a
aa:in your	_H-G4X
aa:inc .	CJHMMc
aa:instead of	dG>MJC
aa:insurance #	^AZGF>
aa:internet transfer	@NOOPa
aa:is #	aMDNIE
aa:is added	AMHMKb
aa:is cancell	EJJD?f
aa:is de	KL^J[?
aa:is enclos	FL@MLc
aa:is er	<a:=JX
aa:is for	YI;K@]
aa:is good	KN<LFd
aa:is in	7JUKBa
aa:is no	<L@DCg
aa:is now	CLBNHf
aa:is on	2F8G;u
aa:is payable	9KJJ_X
aa:is renew	>Ml^K/
aa:is the	gG7ZE7
aa:is unpaid	>KLOOe
aa:is your	_HFV;J
aa:is ¤	aH=LFJ
aa:ist .	^GKN@L
aa:ist damit	AKDNJg
aa:ist der	<H>^@T
aa:ist die	[DaC;>
aa:it .	M827Jj
aa:it back	.DQI[_
aa:it for	8KPJHf
aa:it goes	:E7Aq?
aa:it in	GM;JVZ
aa:it is	<JmJ>=
aa:it to	aL@DXF
aa:it up	:KZMDN
aa:j .	@LKNMa
aa:je reken	8]BGHV
aa:keep the	VMWJa9
aa:keep your	SLOH>T
aa:konto .	CV?@Fa
aa:konto ab	eAKNN@
aa:kr #	a=CB:C
aa:kwh #	=IIMJh
aa:kündigen wir	iLB<M;
aa:la cuenta	aa;D:E
aa:la póliza	dLCNCE
aa:las #	B7Obd6
aa:last one	GJWG=Y
aa:late fee	@BAHFf
aa:latest .	YE+T=U
aa:le #	AA5Hl9
aa:le compte	PUCA;U
aa:le {x}	V^9A,U
aa:les parent	GNFM6p
aa:lo que	<GVDcA
aa:loan emi	ALLNIb
aa:look at	LJCJ7f
aa:m #	=G9H8r
aa:m .	,CaCUN
aa:m {x}	ILEKFd
aa:may be	dLbI?/
aa:mediodía .	HIOCh7
aa:mee .	JK?LCi
aa:met #	FFIMCb
aa:met een	FEa55X
aa:met {x}	KLBM=j
aa:midi .	[D7@[G
aa:minuit .	EKT^>;
aa:mit #	iNKOM9
aa:mit der	<9?WTd
aa:monday {x}	7NMMIj
aa:money in	7MAIZ[
aa:month #	aJJNMF
aa:month .	L>4IIp
aa:month to	EMNa=D
aa:month unles	NNbIN<
aa:morn .	3J<L]O
aa:must be	BH_L<L
aa:möglich .	;KL:aS
aa:n #	gF,IDC
aa:n page	0LIMKm
aa:need .	7B9GUk
aa:need do	;L8K:m
aa:need to	K=bD]@
aa:net pay	0MHNMp
aa:new one	;HXS>O
aa:new year	LN:NLh
aa:next one	>M]MIL
aa:niet .	<BRACa
aa:niet meer	DBHZ:S
aa:no hay	DJ=Z=c
aa:no longer	"Gn:HO
aa:no need	]@AIZD
aa:no se	Q@]76P
aa:no te	D:CUAa
aa:noon .	0H[IVO
aa:not a	jNWHA2
aa:not be	)F5Edg
aa:not take	YO<L>b
aa:noth .	1J;Y:o
aa:noth to	5EBNhE
aa:now .	6E?MLn
aa:number .	^LKK@P
aa:number of	;O;LJl
aa:of #	cAEE6K
aa:of it	RN6[H[
aa:of rs	aOLOE@
aa:of the	SE?UcB
aa:of this	<MDNKh
aa:of your	@DSa2S
aa:of {x}	fH3MJJ
aa:of ¤	T]NE2K
aa:off .	0AcI@h
aa:off your	9^ZDU>
aa:offer to	_MX>S6
aa:ohne abzug	oNFKJ0
aa:om #	5@5:r8
aa:on #	=HfY1I
aa:on .	4G?hEQ
aa:on for	<B^^KI
aa:on it	?MNNIc
aa:on our	CKAMHd
aa:on the	^U7==S
aa:on us	7H8D=p
aa:on we	?jKOL6
aa:on your	5TA9Pe
aa:on {x}	PD"aA_
aa:one .	BK0FOm
aa:ons binnen	@I<NVS
aa:ontvangen .	4@TBAb
aa:onze reken	fHBBH@
aa:op .	ZCUI8V
aa:op de	<<X=ZQ
aa:op onze	hGABH?
aa:op uw	28=EBs
aa:op {x}	PS?G6]
aa:open .	KH?J>a
aa:open again	7N>NJj
aa:or by	>MNGZV
aa:or in	^N]Z9:
aa:or it	;GLCaN
aa:or ring	aMFKFH
aa:or the	OTNWa7
aa:or we	SK:Ci-
aa:or we'll	cOLM<C
aa:or your	YDN[P5
aa:or {x}	9IEF6t
aa:ore #	H6"Qq6
aa:otherwise we'll	KIaVE@
aa:out .	SL[J@G
aa:out of	AMINDd
aa:over .	AMa?^5
aa:over to	:MMNJ^
aa:overmaken ?	bKJLCE
aa:p .	BJ:GaL
aa:p m	>JBJbE
aa:pagato il	5JeLJH
aa:page #	WD:H=Y
aa:paid by	CHdMJG
aa:paid for	PM8GD]
aa:paid in	ALENKe
aa:paid {x}	7NOONi
aa:paid ¤	aIKLBE
aa:par carte	R:GIJX
aa:part of	;M>IbJ
aa:pay #	<KBKEm
aa:pay the	wK:;5.
aa:pay ¤	WK@ZBI
aa:payable {x}	=NNNKa
aa:payment #	7JMMJm
aa:payment .	[F?M^?
aa:payment by	HIeON=
aa:penalty of	aOMODB
aa:per l'anno	CLLV?U
aa:per maand	;7PFCb
aa:per un	=KlBIL
aa:perché il	aK<?@M
aa:permitt .	BLDLAb
aa:plac go	XNLL=X
aa:please .	^E/BTG
aa:plus tard	Z@<aK?
aa:pm #	>AFKXW
aa:pm .	PF,]VJ
aa:pm and	DNZM^>
aa:poi va	FMoIG2
aa:policy will	aKA^=<
aa:por la	?G;F:m
aa:por un	IKbQK@
aa:pour douze	KV=GDa
aa:pour le	XK=>]I
aa:pour un	HZSZE;
aa:purch #	?KMOOa
aa:póliza .	eEZMB2
aa:que se	ULE@]E
aa:questrade inc	DILNNa
aa:r #	Kb3DMH
aa:rate .	VKaNL8
aa:reach us	CNMOGd
aa:receiv .	?MILJb
aa:reken .	2eBEFR
aa:renew automatically	EN[^C<
aa:renew for	=Ma]F@
aa:renew it	BKD>X_
aa:renew your	8a?9dC
aa:renouvelle sauf	INcHK9
aa:rent :	@NhNL;
aa:rent ¤	0<D=ad
aa:reopen on	?NLMEf
aa:return to	KJ<G4c
aa:roll on	?LI_@X
aa:rs #	7L8KJs
aa:rs .	mH?F88
aa:rt #	DKJNKa
aa:s .	^I<K8P
aa:salle des	LMINd=
aa:same as	IDcNI@
aa:sauf si	IJd?L@
aa:schrijven we	:];X;L
aa:se aprobó	=I?K7o
aa:se renueva	<IMUF[
aa:sein .	aC-[Z;
aa:seine gültigkeit	KIaLI?
aa:send it	5LBMTg
aa:send you	GN@T7a
aa:sera reconduit	JIXXE=
aa:sera résilié	gI=>IA
aa:service code	<L[MLL
aa:shall be	JMZDY=
aa:should be	6LAM=l
aa:si no	7HWf79
aa:si vous	?I]I[>
aa:sich um	MNW?NS
aa:sie die	NO@MKd
aa:siempre .	JU8G^K
aa:sig purch	?KMOOa
aa:sign .	FMLL>a
aa:six month	>MaJ^K
aa:sluiten we	BD@I_I
aa:small busines	@NOOPa
aa:so don't	XG@L:O
aa:so on	Q_NOM?
aa:so please	aE^I3=
aa:so that	aZ4Da1
aa:so the	/G8E^m
aa:so there's	9D;NGr
aa:so we	JK=MVa
aa:so you	UL=K@b
aa:so you're	;J>NIj
aa:soir .	<EaPa1
aa:statt .	GIDJ0p
aa:stilzwijgend verlengd	LMcIK>
aa:stop .	=Ml<X.
aa:subject to	>K3KDp
aa:sun #	DM>MBg
aa:sur le	LTCA9X
aa:t #	FJELGc
aa:t m	ILEKFd
aa:take it	KM9;aS
aa:take place	YO<L>b
aa:taken .	=FKNMe
aa:tard .	_G?]U2
aa:tarde .	^FAF8V
aa:tax #	3FEMHn
aa:tell us	6JMT^J
aa:thank .	6MINLm
aa:thank you	KENG@Z
aa:that .	WHRZ;D
aa:that is	;JZJA_
aa:that we	WM@C_9
aa:that you	=JXVAV
aa:the #	mF=J;8
aa:the account	P9XJTK
aa:the app	EJdJB>
aa:the balance	ZDaA86
aa:the bank	JJ@KS]
aa:the book	aK;G<M
aa:the card	ZVcIH5
aa:the clubhouse	>MLNd?
aa:the cost	aMEF?N
aa:the day	dI3D<a
aa:the desk	2KdIFH
aa:the door	[K/G6^
aa:the end	MLfZ=2
aa:the fee	^DWHL>
aa:the first	gJ=J[:
aa:the full	FGaLIH
aa:the hall	?KKN1t
aa:the holiday	GMAMLa
aa:the house	AKBJ6g
aa:the last	TWGT:M
aa:the library	aJBG;S
aa:the list	OLIG9]
aa:the matter	lLDK@6
aa:the money	FJR:cH
aa:the monthly	@I?NMg
aa:the morn	?LINPV
aa:the new	AEHOAe
aa:the next	:?_RLL
aa:the old	:HYJ@P
aa:the other	ZM?M@L
aa:the phone	9GiEJ7
aa:the premium	KL7D[_
aa:the price	<HJG[W
aa:the rest	fH=KY7
aa:the same	VZSHS?
aa:the wait	XM_IA8
aa:the whole	cF?HBG
aa:the {x}	CM:NHl
aa:the ¤	aB7T:I
aa:then .	qE@G79
aa:then it	HN_La/
aa:then on	VGPH?O
aa:then the	/DdI;I
aa:then you	^KcLG4
aa:there is	RT<HUZ
aa:there's noth	=EEOcI
aa:this time	DK;CEh
aa:three month	<KDH>h
aa:through {x}	:V2GEg
aa:thru {x}	HI9LEm
aa:till #	;I8KcI
aa:till {x}	;N^NJW
aa:time .	YH6KaI
aa:time :	=L@L4t
aa:to #	8F"E8~
aa:to a	[FaE;B
aa:to an	YKbHC=
aa:to another	<O;RaE
aa:to avoid	GB^[^7
aa:to be	bF@CXG
aa:to cancel	4J;dRV
aa:to do	X@6IYM
aa:to go	OLdIE9
aa:to have	MJaF<N
aa:to keep	fIlG;(
aa:to other	iL=KV4
aa:to our	DKLJ@a
aa:to pay	mC89U:
aa:to renew	JNB0jD
aa:to stay	aMWHS?
aa:to take	SN>[?[
aa:to the	aT];M1
aa:to you	YI:?+e
aa:to your	-P?G=r
aa:to {x}	)H+H?~
aa:to ¤	:@JH<j
aa:tot #	DI<WaA
aa:tot en	KLBM=j
aa:tot {x}	KLAMDj
aa:total #	aI5JAX
aa:train .	HM;NDk
aa:transfer to	=MNNIe
aa:tussen #	6@=@XT
aa:two year	=NUJGW
aa:u #	?IBJ5q
aa:u .	:A@IiE
aa:u de	BI;I>j
aa:u een	MMbJCB
aa:uhr .	*:HUdB
aa:uhr im	@C=G_H
aa:um #	4A8H]Q
aa:un #	JLDNIc
aa:un año	HKeQJ>
aa:und #	SD8CcB
aa:und am	WXOG:L
aa:und die	DHKL>^
aa:und geht	FJfKI;
aa:und verlängert	JKZ9HP
aa:und {x}	MD@FS[
aa:under the	?ONE@_
aa:unit #	aF:J6K
aa:unles either	NOaMOD
aa:unles terminat	MOaLN<
aa:unles you	&Ww@=1
aa:unpaid .	2FGMKq
aa:unserem konto	aLLFMB
aa:until then	@JNLKX
aa:until {x}	OG%XT_
aa:up .	KHPJ@W
aa:up by	DM?NKg
aa:up to	;HOKE]
aa:upi #	1IHLEs
aa:us .	DH=?Rh
aa:us to	_JVK@D
aa:use the	PI:LaW
aa:usual .	aEENJF
aa:uur .	3>3TUV
aa:uw reken	RW;ECO
aa:va avanti	FMoIG2
aa:valt de	YGaH=;
aa:van #	BG:D_L
aa:van de	LI<X:b
aa:van je	;W>ZGR
aa:van uw	a_MF?:
aa:verlengd .	EFNP=X
aa:via de	YL:6c9
aa:visa b	FJCNDe
aa:von #	T@9;1a
aa:von ihnen	RIK^B<
aa:von ihrem	^YEKI4
aa:von selbst	IHB@_U
aa:voor de	]E9J<X
aa:vorliegen .	IH;IRZ
aa:votre contrat	dG5ZD>
aa:vous avez	KNGOMa
aa:vous le	bE_<>7
aa:want to	XM:LVU
aa:was ¤	:GIOMn
aa:we are	LIYEc5
aa:we can't	DIR;o,
aa:we have	.>=I^j
aa:we het	==U[];
aa:we know	BK>LdC
aa:we need	mKDDE8
aa:we niet	=D<U<b
aa:we shall	WIU=LK
aa:we will	a;O:KK
aa:we ¤	?T@FFV
aa:we'll give	6B8D4t
aa:we'll have	gK?GK<
aa:we'll send	LM@RC[
aa:weather permitt	@KALAd
aa:week .	8IKMFk
aa:weg .	DE[K?O
aa:werden .	/@?B^a
aa:when the	eFQO1E
aa:when you	WKIM<R
aa:whether you	KNB7iC
aa:which is	YM[U<8
aa:which mean	7MBKCk
aa:which the	VLbU31
aa:which we	EL;IS]
aa:wij uw	NM?L_;
aa:will accept	bNNOM?
aa:will come	NX6MIa
aa:will go	HaCNLD
aa:will no	ILgKG:
aa:will not	J9M=ZR
aa:will renew	ENMaCB
aa:will stop	GL];RJ
aa:will then	?KfMF?
aa:wir #	PG;^CL
aa:wir die	K[=VHK
aa:wird .	@H>^ZE
aa:wird der	PH]N:E
aa:wird die	JES@ST
aa:wish to	<MMVTD
aa:with a	4aFGQV
aa:with dr	GL?MRX
aa:with it	ZJeLC7
aa:with no	EN;MIh
aa:with thank	3LIMKn
aa:with us	KKAa4_
aa:with your	CKbKES
aa:without a	8HBFRb
aa:won't be	B?JUC]
aa:wordt het	:7V]V=
aa:wordt stilzwijgend	NMaLL@
aa:work .	MKHH@a
aa:worth ¤	=IRMB]
aa:would be	cJ<K?E
aa:write to	9LS<:d
aa:y despué	WEU[==
aa:y el	?Z[G5O
aa:y la	QZUH9J
aa:y las	HJ=JSR
aa:y le	=9SF=a
aa:y no	1Cab,?
aa:y que	9I*>Vh
aa:y se	U=T75V
aa:y {x}	dEDMKA
aa:year #	<LXHa@
aa:year .	RB9:Je
aa:you .	o=?:@>
aa:you a	OMDD6a
aa:you are	RHW]^6
aa:you asked	7@6HKt
aa:you can	KH:^aA
aa:you can't	EM_ZK8
aa:you do	UL?MEU
aa:you don't	;EYXFU
aa:you for	[Y];2@
aa:you had	aOENMD
aa:you may	5M^D<P
aa:you must	RMjKD4
aa:you need	MKJG6a
aa:you on	=K_LGJ
aa:you owe	9KHNMh
aa:you paid	JL;KEa
aa:you pay	bC4ABU
aa:you the	3K8U;o
aa:you to	aGiA</
aa:you want	RMBAc:
aa:you were	BJ6LCq
aa:you will	7JiEA@
aa:you wish	=LAVUT
aa:you won't	UM6aDJ
aa:you would	2LURCV
aa:you ¤	,HFLHw
aa:you'd like	5LPCfB
aa:you'll be	-J]?d?
aa:you'll need	DNOL@Y
aa:your #	:MYN?[
aa:your .	VJ3GAT
aa:your account	)ZEG=f
aa:your bank	(9:IBy
aa:your bill	=LZOLP
aa:your card	Tf"UPG
aa:your first	9]3A;j
aa:your licence	aM]KJ9
aa:your money	>NUTWA
aa:your new	@a2IJf
aa:your next	>J5KYa
aa:your old	7GaH>L
aa:your payment	?HcNNG
aa:your plan	ZA>@BY
aa:your policy	^K?WT;
aa:zijn .	X?:KSM
aa:zijn wij	DI;I8m
aa:zu .	CL;I?i
aa:zum {x}	BLBKLf
aa:zurück .	5I>9fV
aa:zwischen #	=E6BdG
aa:{x} #	@A#SnN
aa:{x} .	jS'QAT
aa:{x} :	TI<LZK
aa:{x} ;	?BMU?]
aa:{x} ?	tI@B6,
aa:{x} a	T?8Zm-
aa:{x} alle	CIFKi9
aa:{x} and	ZQ;O7S
aa:{x} as	@OdKQ>
aa:{x} at	EK;M]N
aa:{x} con	IKJM5o
aa:{x} de	EHFKdB
aa:{x} en	g>a@F7
aa:{x} for	4LFKa^
aa:{x} is	<LHNHi
aa:{x} le	F:a^IB
aa:{x} om	IKFHf>
aa:{x} page	AOOOOa
aa:{x} por	/KHMJs
aa:{x} so	@MJNId
aa:{x} to	ANJN=g
aa:{x} total	?L"ML~
aa:{x} und	cC>GTG
aa:{x} y	_E8T=S
aa:{x} {x}	^f7@&@
aa:{x} ¤	"9HIE~
aa:{x} à	VJ5Du+
aa:{x} ⏎	,JCK@s
aa:¤ #	RT@@>b
aa:¤ .	MdZ?T7
aa:¤ bezahlt	6MNOOj
aa:¤ im	FF:MKh
aa:¤ offen	nGMMN1
aa:à #	7<8TcI
aa:à la	@K6KKi
aa:à minuit	<FeT@<
aa:über #	JNaKC@
aa:überwiesen .	FFFNNa
aa:⏎ #	kHSB+:
aa:⏎ ¤	qV;I?+
b0:!	7FSK8j
b0:#	_??B7a
b0:.	R]G;7R
b0:;	>IaNFa
b0:a	X:PM%T
b0:ab	+/&>C~
b0:abbuchung	XU>IG<
b0:ablauf	?JkKG5
b0:abono	0CAMNq
b0:about	=<WH"a
b0:account	H66GAk
b0:added	8GBLFi
b0:admitt	FL@NHf
b0:after	Q?a:>P
b0:again	YEDL7W
b0:agm	;H?FBd
b0:al	D:XGRQ
b0:am	PMPC9X
b0:amount	Y7GHGP
b0:and	>J'GFy
b0:approv	7C@MEj
b0:arequipa	BG@LEh
b0:around	3:KE-p
b0:arriv	8HGM;o
b0:arrive	CG<L?k
b0:as	>LmKD4
b0:at	9@:D<r
b0:au	P6L?8g
b0:autumn	6HMKMm
b0:award	AI9H>j
b0:b	0EKI2b
b0:back	1@2DHv
b0:balance	%:AGH~
b0:bank	65?K8v
b0:be	PGYL>L
b0:before	<;a>[R
b0:began	9HBKHg
b0:begin	5C5E"~
b0:beginn	P7-B'n
b0:bellinzona	7J?MFo
b0:betrag	[=KKKK
b0:between	5H:KEx
b0:beyond	=KfIC@
b0:bis	@8aCXL
b0:born	DG@GCl
b0:bought	4B8H?p
b0:busines	bLEJIB
b0:by	^?AHf@
b0:c	GL;NKj
b0:camp	EJAG9n
b0:card	.;ELLu
b0:cash	9ILMMe
b0:charg	L4?GG]
b0:charge	AJ=GFi
b0:check	3EAL>l
b0:chf	]:CG4V
b0:clos	W7Q:SJ
b0:close	OF?Ce=
b0:collect	;XHM<c
b0:collection	_W@KG9
b0:commenc	AF-H@q
b0:confirmation	?E@E<i
b0:cover	WH>HHX
b0:credit	AGCK?m
b0:da	FZEG:U
b0:dagteken	BHCMGi
b0:dal	92;;"~
b0:data	CGBLGj
b0:date	^@IB@S
b0:dated	JD9D>l
b0:datum	[H>F?P
b0:day	Q<L2*_
b0:days	jGELC7
b0:de	RA7<3m
b0:deadline	Z84,TP
b0:debit	Pk9E.%
b0:decorrenza	IHEK>f
b0:del	???NOf
b0:deliver	DKJL<k
b0:delivery	9K<K<f
b0:dem	F5P6Lb
b0:den	M*ILWQ
b0:der	Y=Ce'G
b0:des	WFFG?W
b0:di	CF>Jp1
b0:dienstag	>F=Df@
b0:dinsdag	SJ?Ae?
b0:discharg	BLBNGg
b0:do	^9U7I@
b0:dob	AE<J?s
b0:donderdag	5<;BiB
b0:done	7B/E6x
b0:du	"?0@2~
b0:due	[1)@hG
b0:e	GAaIa>
b0:effective	(>"B:~
b0:einddatum	FFkJB5
b0:einschließlich	MHDaQ:
b0:el	GRS><a
b0:en	Mc2@-V
b0:end	6?D5?j
b0:ended	5G.IIx
b0:ending	V+a;6E
b0:ends	0;i5DF
b0:entro	^63^],
b0:er	RD4:7b
b0:eur	o8HHA3
b0:euro	Z'6EG[
b0:even	DKJL?d
b0:exp	18r?66
b0:expect	c?=LFD
b0:expir	+6S=9^
b0:expire	H@gE88
b0:expiry	0AbECG
b0:factuurdatum	FGHLIe
b0:fecha	<G8I@q
b0:fine	lJBJF4
b0:finish	0=dC5F
b0:fitt	HL@MIb
b0:for	IZ"=Lb
b0:fr	I@9Dl>
b0:freitag	YD8R]D
b0:fri	Z;*Ib?
b0:friday	S=[TX>
b0:from	9J2E7~
b0:fällig	G:9L][
b0:fälligkeit	E?aL>M
b0:gebühren	P:HGJU
b0:giovedì	?B=Ue>
b0:given	5G7E6s
b0:grant	=H.H?w
b0:hall	=KJMTW
b0:hasta	5Ch64M
b0:home	KF@K6_
b0:importe	UA@HHU
b0:importo	WaFEE2
b0:in	^B/H0^
b0:ingangsdatum	JH:KAk
b0:inspect	CI9IEh
b0:instalment	^H@EDF
b0:insurance	JL2LEm
b0:is	TE<G@^
b0:issu	4D3HA~
b0:it	b@HG3H
b0:jusqu'au	H+UY9R
b0:k	@JUKGQ
b0:kč	dEBJF>
b0:l	@@>LCm
b0:laps	HJhKE6
b0:larkmobile	BE<IBo
b0:le	KHHCAh
b0:leav	9BEJ8n
b0:left	JN7O@l
b0:lesson	HGFK;_
b0:lundi	?K?]8a
b0:lì	FJDNFg
b0:m	79_UNC
b0:maandag	CD9XSS
b0:made	:GAK6p
b0:mail	9B49;v
b0:mardi	=?5DcJ
b0:mart	NB2?XW
b0:meet	QD@I%j
b0:mercoledì	UA:R[I
b0:mercredi	@DPJdG
b0:midnight	ZH;G<U
b0:mit	=A]A:Q
b0:mittwoch	^B:Va;
b0:miércol	@G:Vj6
b0:mo	FIE]X?
b0:mon	N@9@n6
b0:monday	PP?HVR
b0:month	>LLJBa
b0:mulhearne	@IKLLe
b0:mutuelle	JLFMMa
b0:notice	@E90Ho
b0:of	1RFG0{
b0:off	Y:R>/P
b0:on	PQQB>c
b0:one	GC=LAb
b0:op	BYT;2^
b0:open	4EAF,t
b0:or	(C,AUw
b0:out	NGI?-a
b0:over	6FPH=^
b0:owe	<MKNNg
b0:paid	6?,HGt
b0:park	CJ1J^M
b0:part	X8>FAO
b0:pasado	=A<MGk
b0:pass	7E(H9x
b0:past	XFcJE6
b0:pay	QA?GJT
b0:payable	X8:D>P
b0:payment	KI5??[
b0:per	"QZ*9h
b0:period	KI"DH~
b0:place	CKAK=d
b0:pm	@K_EGU
b0:prepar	=HAJEm
b0:print	5E8C=r
b0:próximo	MV]Z=7
b0:read	6<YI'a
b0:receipt	GLJL:g
b0:receiv	4:BG;{
b0:rechnungsdatum	CNNOOa
b0:reg	EMJNFd
b0:register	7F?K,s
b0:registration	<H;MKl
b0:repayment	p=@G=0
b0:report	GJENDh
b0:request	HIHE=c
b0:return	EK;LZM
b0:review	BGFM;g
b0:rond	OP399c
b0:runs	6a8LIX
b0:sabato	6<SBo/
b0:samedi	=AEFbE
b0:samstag	HKB<VW
b0:sat	M:";hE
b0:saturday	_JB@aA
b0:say	jFEA78
b0:says	3=kJ@<
b0:scadenza	aZW;>)
b0:schedul	6j>GD<
b0:schedule	g?MKA=
b0:school	>F4E/x
b0:seit	A?7ACt
b0:servic	EJ;HAg
b0:service	:EUGXE
b0:sign	5I>J;o
b0:since	5D#G<~
b0:sind	;F2E1u
b0:so	qE2XA8
b0:stand	>D,BAw
b0:start	;9"?>~
b0:statement	?=@J>q
b0:summe	Q<IFFX
b0:sun	:@3E_P
b0:sunday	f99Sa6
b0:taken	=DAKCl
b0:tegen	k:R<T5
b0:term	XBSD=L
b0:terminat	GGg6@>
b0:test	FH+F5s
b0:thank	8NLNKh
b0:that's	q?MD2/
b0:this	-D0F6{
b0:through	"2hJ4M
b0:thru	07h?9G
b0:thu	AGFFaC
b0:thur	A?P@RW
b0:thursday	a=8X_9
b0:ticket	5=)AkB
b0:til	9JXKFX
b0:till	U>X:0S
b0:time	QH7H7f
b0:to	"@~?<I
b0:today	CK?NKg
b0:tot	&3H0Gp
b0:tue	=E8HhF
b0:tues	bC7EWE
b0:tuesday	C94QiI
b0:uiterlijk	d-A[P6
b0:und	BD;IUe
b0:until	?=gBCS
b0:up	T:cAPC
b0:upto	aD^G8<
b0:us	KE@@@a
b0:utrecht	EG:JCh
b0:valid	CH2ICm
b0:van	%9"@>~
b0:vanaf	1QP>)e
b0:vencimento	V]>IK4
b0:vencimiento	[YUGI-
b0:vendredi	D=OWNL
b0:versement	;CDKHh
b0:vertragsbeginn	FF3DJn
b0:vertragsende	E@[]?3
b0:viern	cF4^S2
b0:visit	4E?G-x
b0:vom	7E*FE~
b0:voor	WL6Lg;
b0:vorauszahlungen	n?GHK3
b0:vrijdag	[8a?W7
b0:vóór	?.DPhK
b0:was	;NGLEl
b0:wed	U>2@aE
b0:wednesday	U?.IeF
b0:weds	YECL^@
b0:when	,AaIBc
b0:y	aB@LIW
b0:year	IA[E8P
b0:you	L7.A/c
b0:your	QE:K=Y
b0:za	YF:?d>
b0:zaragoza	CI@MHe
b0:zaterdag	<D@CcF
b0:zondag	9DGbf.
b0:zum	F<YDIX
b0:{x}	TS]R[1
b0:¤	^F4IJH
b0:º	_a?IA/
b0:échéance	;XXJIV
b0:énergie	GIEJGe
b1:%	aHJMGG
b1:.	7aa>VG
b1::	E<H?jK
b1:;	6HTDUS
b1:a	:;/HJt
b1:ab	Ta3CUB
b1:abbuchung	T_@JF:
b1:acaba	T=p@5)
b1:accept	UFEEa;
b1:account	T^EK/N
b1:active	>H]EAI
b1:actual	EJ<ICk
b1:addebitata	?QCKA[
b1:addebito	AeFMJ;
b1:added	<C@NHj
b1:advance	aLJMID
b1:af	3aW<Q@
b1:after	GJaJ@G
b1:agm	UG:G2[
b1:agreement	6FK<YV
b1:ahead	cJGMED
b1:all	7Y:I5g
b1:allow	9L;LDj
b1:also	aQE^;6
b1:am	48LUgG
b1:amount	f?GJFB
b1:and	O<WIJN
b1:annual	FJFM<h
b1:ante	a0EUc8
b1:appear	;LEL9l
b1:appli	?FbINH
b1:application	7K=JaO
b1:apply	8I:J9r
b1:appointment	@J=JOb
b1:approv	KMXG@R
b1:apr	eEHGD<
b1:aprè	@AeS5@
b1:are	aJOKW9
b1:arrear	GCFH<_
b1:arriv	IC3A9p
b1:arrive	K;C=Kb
b1:as	%>DIE|
b1:asked	dJ<LHI
b1:assessment	OI;IMY
b1:at	BC*D,t
b1:auction	8LBM@n
b1:auf	<AWE8V
b1:aus	,B]II_
b1:australia	CMOMAa
b1:automatically	Z8J9FU
b1:autopay	8j@FF:
b1:autumn	?IFLLc
b1:available	7AOB@d
b1:avant	S2GTZF
b1:avez	aH;Ka.
b1:away	F7UD9a
b1:b	+AaE#N
b1:back	N@SKTJ
b1:balance	PO>IBY
b1:banco	Zb<GA7
b1:bank	Xd.D;F
b1:bedingungen	LK9GHh
b1:bedrag	nGBD9;
b1:before	QG7FQX
b1:began	DI3JBp
b1:begin	2C)HL|
b1:beginnt	FJ9LGk
b1:beitrag	@]JNHK
b1:below	UaLLT3
b1:betrag	VaFHG9
b1:bezahlt	:HYLLa
b1:bill	IMQD9Y
b1:birth	KNHNKc
b1:bis	V>HeP=
b1:bitte	LDURV,
b1:blood	FIHLAc
b1:board	<LBL]Q
b1:boiler	?J4JTZ
b1:book	=?J@9k
b1:born	FKFMHa
b1:both	TKBK<]
b1:bought	@E:NLm
b1:by	YA>WIR
b1:c	7K3M?s
b1:caduca	49aD=L
b1:call	8GQA2l
b1:came	>MFOJh
b1:canada	JGg;=5
b1:cancel	7F0ha/
b1:cancell	7C<f9R
b1:cancellation	=E:JZT
b1:car	KGaGDH
b1:card	UEJ;>Y
b1:carta	Cm?HI3
b1:carte	B]@KKL
b1:cease	@F_LHF
b1:chang	YHOK;N
b1:change	<GYFUJ
b1:charg	Ie2=BI
b1:charge	F,JC6p
b1:check	m:FB5C
b1:chiuso	BIAIAi
b1:christma	NF=F<^
b1:cierra	A?hCB?
b1:claim	8a9HbH
b1:clas	<JaKS=
b1:class	AI?K=l
b1:clear	iG<I4M
b1:client	_G>H@G
b1:clinic	9IZITM
b1:clos	3=gBAQ
b1:close	DEYac2
b1:club	VA^71R
b1:clubhouse	TLEMaA
b1:coach	KIHH?_
b1:code	BM9MGj
b1:collect	@c3F1U
b1:come	aI"9QO
b1:coming	_?9I:K
b1:commenc	CJ.MLt
b1:commence	EH1Ga[
b1:complet	7GmJ;B
b1:compte	N]:=3N
b1:compter	=C<J?s
b1:con	3<.F=~
b1:concert	WLBM5Y
b1:conclud	>IkJD8
b1:conclude	AHiJC:
b1:constaté	:MJLAk
b1:conto	BgEIH=
b1:contract	;HUY:P
b1:contrat	DJ];DL
b1:contrato	II4HHk
b1:correct	:GFMIg
b1:corso	KKbMDA
b1:cosa	aaBCC/
b1:council	AK.LBm
b1:coupon	]F2GD_
b1:cour	=K^KEY
b1:court	ZBa<NB
b1:coverage	@G>EOi
b1:credit	MD9J:h
b1:cross	CIJNGb
b1:cuenta	[VAJC=
b1:cumple	KFiHK7
b1:current	FNnNC4
b1:cut	aKFLED
b1:d	;D[ICK
b1:d'ici	e1FYN5
b1:da	8B9EQb
b1:dagteken	ALENHf
b1:dan	8HQMe0
b1:dance	EIGKFb
b1:das	QG9?@g
b1:dat	@ERY:S
b1:data	T4?GDY
b1:datum	@@7CV]
b1:day	WYGT7R
b1:days	2;F?3w
b1:dd	>K?L@g
b1:de	SOH>LT
b1:deadline	HB<8h<
b1:deal	<F^IDL
b1:debit	KT3?OV
b1:decision	<JCIYY
b1:declaration	CI3HUg
b1:del	JC3SZ^
b1:delinquent	k=2HD>
b1:deliver	OJ=KUS
b1:delivery	9HDJ>n
b1:demand	aJFJFD
b1:den	?FVJIa
b1:deposit	JDAKDa
b1:depui	2D6D9x
b1:der	3=VE;k
b1:des	lE?I@<
b1:desde	6F"<<~
b1:detail	.GjIc6
b1:di	T?Rb5F
b1:die	6aXZa8
b1:dies	UDhH<8
b1:direct	MdKMD>
b1:disappear	;@aJ]<
b1:discharg	bJ:G?O
b1:disdetta	HH;cBF
b1:do	[>fG25
b1:dob	?JELEi
b1:done	5CUF[Q
b1:door	OENB@Z
b1:dose	:JFKWT
b1:down	+BGG7q
b1:draw	:FANCq
b1:dt	a@;J;M
b1:du	PViAR1
b1:dès	?@WD;Z
b1:e	mN)B7D
b1:early	=LBNLf
b1:efecto	BDI>@a
b1:effect	1CaB>M
b1:effective	aI5KEM
b1:einlösbar	:DbA7H
b1:el	WI>ae4
b1:emisión	AK@MGk
b1:empiezan	GG>IM[
b1:employment	EJCKGc
b1:en	E:XLHU
b1:encaissé	8KMONh
b1:end	AE]>CM
b1:ended	6G=E>j
b1:endet	1>_O9I
b1:ends	(>fO5J
b1:entre	FFFK;l
b1:entrichten	_KKLH@
b1:entro	_'@W]5
b1:entry	;J[J=N
b1:er	P19Q:a
b1:erfolgt	8VEIHc
b1:estimat	ILDK@]
b1:et	UU9Ea;
b1:eur	Q[8GDT
b1:euro	NE@DIa
b1:even	aJ<?^>
b1:exam	5HAIdH
b1:examination	6K8JaV
b1:exchange	DNLOIa
b1:exigible	j>CKE9
b1:exp	6:gD;B
b1:expect	nIBLA5
b1:expir	EA^C;L
b1:expiration	4CkJA=
b1:expire	*=OFbK
b1:expiry	9B[C@M
b1:extend	LMS@KY
b1:factura	<GIMGk
b1:facture	CJJNKe
b1:fall	]:-D8O
b1:fattura	DLKMIe
b1:fecha	U99O6[
b1:fee	R?=A3a
b1:fees	mE8ID:
b1:fermé	MLCMIb
b1:fest	eBEIBD
b1:file	1XCKEc
b1:filed	<L5HdK
b1:fill	1C>L?r
b1:fin	:@V=9W
b1:final	_9aF@9
b1:findet	KJJM6l
b1:finisce	@7rD90
b1:finish	"?oA1K
b1:finit	ICiEB8
b1:fino	O3[UFG
b1:first	Ld)>"X
b1:fitt	PB:J9b
b1:fixed	1FMH7e
b1:flat	;LTJ]F
b1:fly	BHRE7]
b1:follow	BB5I5j
b1:for	Q8D<]K
b1:force	8C[D=Q
b1:form	MA0RRR
b1:free	WB.FK^
b1:from	K:(B5s
b1:full	T?4GVQ
b1:fund	AIXB4a
b1:fällig	^=J?R?
b1:fälligkeit	Q89E<W
b1:fälligkeiten	jDHJJ=
b1:gaat	Xd9E=C
b1:gave	@NILJe
b1:geb	CF@MBl
b1:geboren	KKHMJa
b1:geht	::lN;@
b1:geld	ZY8C;S
b1:geldig	IHRI@W
b1:geschlossen	CIeE6B
b1:gesloten	II@LCh
b1:gilt	7GR:6a
b1:given	_F9B9T
b1:go	d:FB5U
b1:going	YL^MC?
b1:gone	:GOK>a
b1:good	C;a?+P
b1:grace	eHFAL6
b1:grant	?ISKET
b1:guarantee	MNcNN=
b1:gültig	CGEB9d
b1:h	SJVI2P
b1:had	BM<HUf
b1:half	VU>F4P
b1:hall	BI?JHd
b1:hand	PA?aFV
b1:has	(M0>[^
b1:hasta	T(SQWG
b1:hat	CGAJ?i
b1:have	pE:a@7
b1:hear	HL?IVX
b1:held	_A(G5R
b1:here	lH=BDA
b1:herinner	IHFLGa
b1:het	S3@T]F
b1:him	KLGK@Z
b1:hire	?MSKEU
b1:hold	:Ga@5M
b1:home	XJ7KTN
b1:honour	]LUJ>>
b1:hour	HKNK<_
b1:hrs	@JSK^H
b1:ich	5BVE;d
b1:ihnen	4DJ?_U
b1:in	K;"JUn
b1:includ	]EW[E4
b1:inspection	GK1LfO
b1:instalment	QX9HHO
b1:insurance	BG=EGj
b1:invoice	8H>IGn
b1:is	P<8KaR
b1:issu	>J1JA}
b1:issue	*HWJG^
b1:ist	T3@C[R
b1:join	>LDIDf
b1:journey	CK^L>P
b1:judgment	AMMONb
b1:junta	8C?IR^
b1:jusqu'au	=HNaT8
b1:just	QO3HG[
b1:kan	@DJHI^
b1:keys	?GdLO>
b1:kitchen	WJ8DXS
b1:know	2HPV]3
b1:kommt	9M:DSU
b1:komt	Z:3AKW
b1:kr	]G?KBH
b1:ksh	mF@MM4
b1:kündigung	FK:U>b
b1:l	BK<LIj
b1:la	0;-=Kj
b1:laatste	X;N[W0
b1:lady	TL;LFV
b1:laps	2BQC?Z
b1:lapse	7IOIF[
b1:last	OE>0;f
b1:late	EABKBe
b1:latest	RKS>WD
b1:laufzeit	JLf@B?
b1:le	I1@Sw0
b1:lease	0AQ<ZR
b1:leav	1?0GLj
b1:leave	7@A[9e
b1:left	KIgI@<
b1:lesson	TFXH^;
b1:letter	5D<CPj
b1:lieu	?e7EBU
b1:list	CEX?EW
b1:live	@L>JFf
b1:loan	SI6G:b
b1:lock	58VBd<
b1:lodg	LB:M]R
b1:loi	HLBMGf
b1:lost	?HdIGE
b1:lot	YMKM@T
b1:läuft	EA^<AI
b1:m	3?aX5M
b1:maanden	GKdNJ=
b1:made	9D0H[n
b1:mahnung	DIHMEb
b1:mail	5@+L<w
b1:make	EJBMEc
b1:matur	9GnKE7
b1:maturity	0FgF?@
b1:me	OI2@?c
b1:meet	VC>G,e
b1:member	EAa?9Q
b1:met	8GNaNI
b1:meter	@EVIIR
b1:midnight	NEaF=F
b1:minut	?J@MDh
b1:money	cDH8,O
b1:month	D0F82p
b1:more	8I[FTV
b1:move	UGXI4M
b1:moved	6I>J[^
b1:mr	mEEJB5
b1:muss	DI;8dN
b1:must	]M;?BS
b1:möglich	;E8YPb
b1:n	qU4HF/
b1:name	6HUCGa
b1:namur	HI?MFf
b1:nd	IS=JHX
b1:need	L<_3OB
b1:new	<Y^MGL
b1:next	f4;8UH
b1:nicht	fB5M;I
b1:niet	aD+WLL
b1:night	4E8I^Q
b1:no	7GL[8X
b1:noch	1DS7VT
b1:nog	GH7=.u
b1:noon	QD[NW>
b1:not	cH0?5_
b1:noth	?MFLBf
b1:notice	/CPaSI
b1:now	NE=K8]
b1:numero	BCdG6F
b1:nur	:DT6WO
b1:nächste	@[5Ia=
b1:née	JLILFa
b1:of	XIBA:a
b1:off	SYc89<
b1:offer	KJ=IFb
b1:office	KB6_WR
b1:on	SC4GpB
b1:one	EVV@4]
b1:online	PD5VaA
b1:only	5FYF9Z
b1:ons	:HV;Hb
b1:op	P(CXn6
b1:open	YD@BIW
b1:order	BNT?9_
b1:out	C1fBFM
b1:over	E1aA.U
b1:owe	bOONIB
b1:pagato	TE6CDa
b1:pago	68EIGm
b1:paid	ZBQF=L
b1:paiement	aGFILD
b1:paper	>L?I:j
b1:para	G:2R(q
b1:parent	]LGL<Q
b1:park	BL:MAm
b1:part	^:/?;S
b1:parte	8O7HDm
b1:partir	;<DD=q
b1:partire	KH2HHp
b1:party	UI?I1^
b1:pas	HGDHCd
b1:passport	EK5LYd
b1:passé	>BWIEV
b1:patient	HLYM?P
b1:pay	TVDG;T
b1:payable	d?;GFF
b1:payment	gV=D4C
b1:payé	EAAMIg
b1:pension	9aFOGQ
b1:per	OS/Wd>
b1:period	6=AABr
b1:phone	:I>G6p
b1:place	2HIK6m
b1:plan	PbSB[:
b1:plann	Fc=@EK
b1:play	4GTH7X
b1:please	aHFa=0
b1:point	@KTLXL
b1:policy	:E,CEz
b1:portal	5GUUIS
b1:post	QC2E4a
b1:pour	m/*JV=
b1:preisgarantie	ILND?Y
b1:premium	?DRICb
b1:prepar	AKBMHe
b1:present	Q?9LD_
b1:pric	FNGMEa
b1:price	+[OI=]
b1:print	aH2H2[
b1:prossimo	>hGK>9
b1:prélevé	BdHKM;
b1:prélèvement	XR7A9N
b1:prévu	W<JNMU
b1:public	ENGOHa
b1:quarter	]C7F?U
b1:quote	f@BE=C
b1:r	4>ZIEX
b1:rate	_FaF99
b1:read	3D.:[l
b1:ready	MF:F:b
b1:receipt	:K;GMb
b1:receiv	YB8VRI
b1:rechnungsdatum	DHHLHd
b1:record	=D=JDk
b1:redeem	DGM@:a
b1:refund	?LHMGf
b1:register	8E1Fd^
b1:registration	:GKF9a
b1:relevé	JGHOGc
b1:reminder	@JIM?e
b1:remit	bNLMK?
b1:renew	J_R"+V
b1:renewal	1@ZC:Q
b1:renouvelle	IJd?L@
b1:renovación	;<^S:F
b1:rent	K9RI6]
b1:reopen	=J?K?o
b1:repair	9HbL;H
b1:replac	CNcL@A
b1:reply	=DMNE_
b1:report	@J9MAl
b1:request	RL>KWO
b1:requir	R?h@8=
b1:rest	UHQI3U
b1:retir	EL:NCi
b1:return	6D9>_Q
b1:review	6@@Hac
b1:reward	<IdMJB
b1:reçu	BICLHb
b1:rhône	GIEJGe
b1:rilasciato	EG9J<m
b1:road	:HRG6h
b1:room	8E6LQl
b1:run	SJ<MHY
b1:runs	+@V=4a
b1:réglée	C:JMMb
b1:s	6H=IWo
b1:s'achève	GGrCB.
b1:s'arrête	GHeJA<
b1:salary	SU;NJN
b1:saldo	?=HKHe
b1:sale	9>6H;z
b1:saving	@A<MHi
b1:scade	a;g>=*
b1:scadenza	aO>=;J
b1:scaduta	7?CLJl
b1:scan	?I<HK_
b1:schedul	[O:E6L
b1:school	6N:aXQ
b1:season	8EQ;YQ
b1:second	iIGJ@:
b1:secretary	JLCTb6
b1:see	7HCJ<l
b1:seen	AKBL@h
b1:seit	KL>MGg
b1:send	SI@I2[
b1:sent	>FAK8r
b1:servic	=L9HSc
b1:service	:DGEPa
b1:será	:KPBGa
b1:session	I?8A]K
b1:set	]C;DKM
b1:settl	zH;F8)
b1:settle	]KEH@L
b1:ship	G;=LDe
b1:shop	HIU?<X
b1:show	FMFOHc
b1:shut	I@HESY
b1:sie	I9KPE_
b1:sign	UE2E]N
b1:signé	BH?L@k
b1:since	MLILLa
b1:sind	;IR@cE
b1:site	cJ>MDD
b1:slip	9Ma^G5
b1:slot	:I>IMa
b1:so	V9AG^E
b1:soit	hEYA5/
b1:sold	=K:F?g
b1:somit	DGbGAI
b1:souscrit	KI:IHf
b1:spent	YAiI:.
b1:spring	<KJNNf
b1:spätesten	Y9&d5O
b1:st	M<FLGY
b1:staat	1=AEEr
b1:start	CT&FDt
b1:stay	9HjE6=
b1:stop	:;o0.G
b1:store	<L;KdH
b1:street	DJ=L;i
b1:subscription	;R:TH^
b1:summer	AIFLJb
b1:sweep	=DfKB?
b1:t	8;RVPO
b1:take	aA7G6Q
b1:taken	QVR=PE
b1:tard	Q?MVOJ
b1:tardar	V<5_KG
b1:tarde	H=Sa:=
b1:tardi	[JBcF6
b1:tarihi	dB9G=B
b1:tarjeta	TA7AEf
b1:tax	PQXH?I
b1:tenant	>KZK8X
b1:term	:B^B5V
b1:terme	ECkIC6
b1:termin	QD<E7]
b1:termina	P9k<8;
b1:terminat	=F^Q<I
b1:terminate	DGf?G?
b1:termine	2=p8@?
b1:test	4ELCWY
b1:than	TM:^IG
b1:that	B;RBXT
b1:the	H=?>"t
b1:them	0AY?aK
b1:there	;AJG0k
b1:this	gY.EJ=
b1:three	fAKNK;
b1:through	5@g@7M
b1:ticket	=KgFJ?
b1:till	QK8GZR
b1:time	bODX%D
b1:to	M<6TFe
b1:total	=JKNMd
b1:train	:K]K@K
b1:transfer	<BALIl
b1:travel	YJQI8Q
b1:treasurer	jNBL<9
b1:treatment	?JRLaG
b1:tuesday	IMKMDe
b1:u	C<X1Ac
b1:uhr	CIXK?P
b1:uiterlijk	M9APc<
b1:uiterste	aCCEGC
b1:und	O96D6m
b1:unit	4HbG=S
b1:unpaid	^E<ICI
b1:uns	B@H4^Z
b1:until	F@RTKP
b1:up	G1[AMQ
b1:us	[>7YUE
b1:use	/DJAEg
b1:used	8FjE:D
b1:v	7F9K5t
b1:va	ZCWA3Q
b1:valable	@DP=1]
b1:valid	D@XB:T
b1:validity	AEFF?a
b1:valt	@H[FAP
b1:value	2C:GcR
b1:vanaf	JGAI5q
b1:vence	j3fA3+
b1:vencimiento	]"WA9E
b1:verliert	KIaLI?
b1:verloopt	@?UE@U
b1:vers	9<=HTa
b1:versé	ADFMFg
b1:vertrag	7@k74H
b1:vertragsende	BFW>EO
b1:visa	W>HKET
b1:void	3ClH??
b1:vor	6IT;>c
b1:voraussichtlich	:CAJDk
b1:vos	Z36G:Q
b1:vous	VDVFe9
b1:válida	AHdKJ=
b1:wage	[?8K;P
b1:want	ZH0?KR
b1:war	YE@G3X
b1:ward	?JCNDg
b1:warranty	DIeJH=
b1:was	,F<J=~
b1:we	?[<?0f
b1:week	KB=><m
b1:werden	Na6D2=
b1:wet	DI@L@h
b1:weten	EHROW8
b1:when	[e=K<8
b1:which	VK<;cM
b1:wie	^>RT=A
b1:will	TEXG8M
b1:window	XH7J?U
b1:winter	CLDMGc
b1:wird	NdK>-F
b1:with	M>+AX[
b1:withdrawal	[_<IE:
b1:without	bLFK@G
b1:wordt	a,2?6e
b1:work	3DNAQa
b1:writ	@M<Z]:
b1:written	]E=GGN
b1:wurde	;>-D=y
b1:y	,L&COq
b1:year	I<8:>t
b1:yes	AJ:H7m
b1:you	a>4K@Y
b1:your	V6R>c>
b1:yourself	hKFJ??
b1:zahlbar	M=:D@_
b1:zahlung	cHEIHB
b1:zeitraum	DJ?KIh
b1:zijn	ZD4V:R
b1:{x}	LOWD0^
b1:¤	aMXED?
b1:è	T=aFl&
b1:échue	J8FIFa
b1:échéance	f-T?>@
b1:édité	DEBMCh
b2:%	4F[;<[
b2:.	PNI?JV
b2::	/9_ERV
b2:;	YF1J^T
b2:a	K>iDNE
b2:ab	:E^KFR
b2:abo	IJ^:ER
b2:abrechnungszeitraum	DM@KGe
b2:accept	OK>IaE
b2:account	VZRE;F
b2:actual	HLeKC<
b2:after	bD/J6M
b2:again	9CGJaO
b2:against	ZG^LH;
b2:agre	6FSC?e
b2:al	>R<ANa
b2:all	jGHG5O
b2:allgemeinen	KLAJJb
b2:also	fKDF@>
b2:am	6NQKiD
b2:amount	W?EJ?P
b2:an	J=W:QQ
b2:and	TUsO9*
b2:annual	2A0APf
b2:any	:BWSZM
b2:app	NI:T_2
b2:are	]:G8CW
b2:as	?aVF:L
b2:asked	MK=H:[
b2:at	S?RDKP
b2:au	QGZ@;O
b2:aura	DdFL1T
b2:auto	TaLbC4
b2:b	Z?BGYK
b2:back	4H6ENi
b2:balance	DW?KCY
b2:bank	Qc5B^<
b2:be	BLa=HZ
b2:bedrag	JF>B?b
b2:been	VD?X)X
b2:before	LA<NAa
b2:begin	]LDMi3
b2:bei	V9Q?CM
b2:being	_H_JG>
b2:between	:FMJR]
b2:bij	KJXB8a
b2:bill	B@9ICq
b2:bis	?F/Q/n
b2:bitte	bE/WO4
b2:bloccato	?G9GAn
b2:blood	FKBId?
b2:boiler	W@QFRL
b2:bond	ZKdLD8
b2:box	]=VH?F
b2:brought	:EIK[Y
b2:buchen	TiBFE-
b2:by	K_V:'X
b2:c	8LeKIF
b2:calendar	aK>L>G
b2:call	IC3LWS
b2:came	SJAJ?X
b2:camp	FKDL@b
b2:can	;D/@gQ
b2:cancele	FM@aGC
b2:car	AKcMAA
b2:card	ICQ=UW
b2:carri	?KLK@[
b2:case	5H7AZd
b2:certificate	HHXJ@N
b2:change	=G=K[V
b2:charg	TQ>PHP
b2:charge	aTO>]8
b2:check	3XeEJD
b2:claim	:GHC:j
b2:clas	4CdBPD
b2:clear	uJAF:/
b2:client	TK@^BL
b2:clos	HBDH-k
b2:close	aLAY@@
b2:club	LLLH?Y
b2:code	VJWL>F
b2:collect	fQ8GJ?
b2:collection	;=YJFc
b2:come	CNRA&b
b2:commenc	BLaNLK
b2:committee	_KDK<H
b2:con	4W_Q?J
b2:contract	FH[5ES
b2:contrat	BJ@CGg
b2:contrato	HH@>Wb
b2:contratto	EI@TCb
b2:corso	BCcG=F
b2:counter	kEEHD:
b2:cour	EGMH;a
b2:course	:J:MAq
b2:court	GJ@K]R
b2:cover	<DVC:S
b2:coverage	IKBKDb
b2:crown	EL>JcA
b2:cuenta	IP=FAa
b2:current	?=VFYT
b2:cut	cK<KDM
b2:d	AGDKHh
b2:da	7a9DRV
b2:dal	,<VUa@
b2:dan	OH6EdG
b2:das	[T8a9=
b2:dat	^R8V.G
b2:data	4eRFGD
b2:datum	TE;C<U
b2:day	U=DXQL
b2:days	kB[>61
b2:de	E?JNSY
b2:dear	cCDDAD
b2:debit	aS7HAN
b2:deduction	rCGLG1
b2:del	a:^M=F
b2:delivery	OL]J>J
b2:dem	RM-IXU
b2:den	6[VR<N
b2:der	DPP5RX
b2:des	UE8>H]
b2:description	@EMKLc
b2:di	3PMS0a
b2:dica	<IQFYP
b2:die	F:9IQc
b2:direct	)O8AVi
b2:discount	:IfKFD
b2:dit	b=]B=C
b2:do	U@2IRW
b2:door	:G4a;e
b2:dossier	GL>OFc
b2:down	8M>JYP
b2:draw	?I?K<j
b2:du	ICRF9[
b2:due	N7GCcF
b2:e	J8_>AN
b2:each	Q3<JFW
b2:eerste	AXOH?W
b2:effective	>IeHHB
b2:ein	?aIKZ?
b2:el	'm?B9S
b2:electricity	=G9F[f
b2:en	<CQKDa
b2:enclos	LOMOAa
b2:end	TAV8@K
b2:endet	ZEL_?=
b2:ends	?KCI5f
b2:enter	BNDIDd
b2:er	eU.76N
b2:era	<CCJHi
b2:es	T1AUbD
b2:est	J9U0?b
b2:eur	^BAJ@Q
b2:euro	Q3:DCa
b2:every	=J;LeL
b2:example	JL^WH>
b2:exchange	BKHOBd
b2:expect	5KRI=a
b2:expir	;H{KF%
b2:expiration	EJhLI:
b2:f	<?LGW_
b2:facture	BHJKGa
b2:fall	aFNE;G
b2:fecha	/[aU>F
b2:fee	U@=HTN
b2:fell	8LCLAj
b2:final	d62H;L
b2:finish	WIQE:P
b2:fino	THKW@M
b2:first	O=H@TU
b2:fixed	UI^J]3
b2:flat	9KZL6X
b2:fois	V@DJ[F
b2:for	VO@HUK
b2:force	?K]H>H
b2:form	hMG[R-
b2:four	<KWC@c
b2:free	/=V3MV
b2:fri	@LJN5l
b2:from	Q@XPZ?
b2:fue	FI>KDe
b2:fund	bHIL>A
b2:fällig	N]c@%-
b2:für	=H8B?n
b2:gaat	H:7BDm
b2:geht	=JJ_?N
b2:geld	lC;:C:
b2:geldig	KKBBFa
b2:gesendet	FH?G;h
b2:get	[ANF1T
b2:gets	]Q:CWA
b2:give	lJ9H7@
b2:given	GM;[?_
b2:go	X6RE/S
b2:goes	JaT=2M
b2:good	QAeG6@
b2:got	WKBJ>U
b2:graag	aGDFT<
b2:gratuita	@J9:cN
b2:grundsteuer	gD>HBC
b2:haben	<?8F[[
b2:had	F_GB8T
b2:half	NW7E_D
b2:hall	>J=GaR
b2:hand	JL<J_K
b2:hasta	YFOj>,
b2:have	@DUPSS
b2:haven't	OJUP]1
b2:hear	BJ@IAf
b2:her	TEIH1[
b2:het	fK@FJJ
b2:hire	2DXIGM
b2:his	ZD/CLa
b2:hold	[C.AZU
b2:home	AI=CY]
b2:hour	=MAMEg
b2:huur	DD>IFh
b2:i	Q[2FBQ
b2:if	XB<CaA
b2:ihn	aMZBA4
b2:ihnen	DGHACc
b2:ihr	YH0F6[
b2:ihre	L@E1Y]
b2:ihrem	aU9JE@
b2:ihren	=HS@ZP
b2:ihrer	JF:DUZ
b2:il	REE<aG
b2:im	9G@H@k
b2:inspection	=CbI)W
b2:instalment	AIJLKc
b2:insurance	>IA=Jh
b2:interest	5F5MJu
b2:into	6I8MCt
b2:invoice	VH=JFU
b2:is	SS]HO@
b2:isn't	cLLC8K
b2:issu	KN3NKn
b2:issue	4H4KEv
b2:ist	;A^;f<
b2:it	aJZ6@F
b2:it's	LAkD1>
b2:its	RBO@ES
b2:jaar	IHcCF?
b2:je	=f3CYB
b2:jour	SF9C]P
b2:junta	9C?JW^
b2:kan	JIW<2d
b2:keep	_K;G8[
b2:kindly	NNGGa9
b2:know	NKFPa@
b2:konto	1XGML]
b2:kündigung	?LPZ=O
b2:la	aNBF6[
b2:laatste	ABXX,O
b2:landlord	^M;H<P
b2:last	E=c6"Z
b2:late	<DCKCl
b2:later	TM:^IG
b2:le	0YZTUD
b2:lease	UC=F=e
b2:leav	I8]?[H
b2:leave	N=SK.a
b2:left	8F3LHo
b2:les	PA7>RX
b2:lesson	PI?K7W
b2:letzte	]_<H<B
b2:licence	UK?GO^
b2:lieu	G;HLhM
b2:lift	bKSMB?
b2:list	<I@I^U
b2:lo	ZW6@@Q
b2:loan	9IZMDT
b2:loopt	D2R8:[
b2:läuft	GHdCFC
b2:m	JTF@WS
b2:made	NNBNEa
b2:mail	0FnEa*
b2:make	]LEM5a
b2:me	mH5PR*
b2:meet	3JEKm:
b2:member	@C>HCj
b2:membership	<H^@FO
b2:mesi	GGaCHH
b2:met	BF<GCk
b2:meter	DG;GHk
b2:minimum	_LeMK1
b2:mir	WI8PJU
b2:mit	=CPI@^
b2:mois	ITb5@L
b2:money	qK>GC4
b2:month	SW>9YJ
b2:monthly	aJ:G<H
b2:mot	@JKTUP
b2:move	=INH5e
b2:moved	:FVE[P
b2:mr	QG0FVV
b2:mrs	7I8HVe
b2:muss	WJ7a;E
b2:muy	H>T^;?
b2:my	aH>>RM
b2:más	V<5_KG
b2:müssen	BJSO:X
b2:n	=JBMIj
b2:nach	YI:K[F
b2:name	[KULb5
b2:nd	g8HKD>
b2:need	VJ8ATS
b2:net	iIBI?:
b2:neuer	DNFK>d
b2:new	=dSB'M
b2:next	VBa>Y5
b2:nicht	CX'b7U
b2:niet	Q::WC]
b2:noch	:Kd=,O
b2:noi	WT@Z3Q
b2:non	QADY?P
b2:nos	>B5H?r
b2:not	>@[.K]
b2:notice	7IAZ<n
b2:notre	HMGNIc
b2:nous	DFL_N<
b2:now	^GS@N@
b2:number	[LGN3V
b2:nur	?JCa<Y
b2:nächste	@P7KH_
b2:o	WELD=Q
b2:obra	FHaK=O
b2:off	T=KOXL
b2:offer	CH>KAj
b2:office	HH8=U]
b2:ohne	TL9TCZ
b2:old	PDGG9_
b2:on	QF:RM[
b2:only	9JSEWP
b2:ons	<I3YYB
b2:onze	;C>ICk
b2:op	-UQB3e
b2:open	?GIFRa
b2:or	IM[;^H
b2:order	._LIKN
b2:ordinaria	ZGCJj0
b2:ore	<GdDFC
b2:original	>MEMDg
b2:other	DLFJ:d
b2:out	[88?+a
b2:owe	OG>JCa
b2:paga	pKAGD3
b2:pagata	aL<FEH
b2:page	=KCNPe
b2:paid	aDUB?H
b2:par	Nc7O<C
b2:para	HI8BcI
b2:park	7I@DCm
b2:part	FF1VZW
b2:pas	WD7LDa
b2:pass	BJaFDD
b2:past	]K;KFU
b2:pay	PB@E;a
b2:payment	IZ7G?Z
b2:pension	QF<MA_
b2:per	XNRA5Q
b2:period	GEN_;Q
b2:periodo	LCAGEc
b2:pick	7I9D_X
b2:più	ZH=cE;
b2:place	7KVKaG
b2:plan	77J7V^
b2:plazo	_B3A:[
b2:please	]HOS4W
b2:pm	FI=aYC
b2:policy	;AOCAa
b2:poll	?LDM=h
b2:por	OX:B>Y
b2:post	WHAL@Y
b2:pour	NINDg4
b2:prei	CG6G>k
b2:premium	TGgLJ<
b2:prend	AEdGBC
b2:present	KLbMK>
b2:previou	FLCLLd
b2:previsto	?]HJKQ
b2:pric	EK3HGm
b2:price	B3LFCa
b2:print	?JBMaN
b2:prochain	ZS>J^2
b2:purchas	@L[NMM
b2:que	L>WBBT
b2:r	I32H6f
b2:rabi	@CLE_F
b2:ran	DM<NLf
b2:rata	Q5EH?Y
b2:rate	D?FIGd
b2:rd	OD;LG]
b2:reach	dD;HIJ
b2:read	GMEOCc
b2:receipt	<LGKO_
b2:receiv	%HJJB~
b2:record	DM4MGn
b2:register	]@[N8E
b2:registration	^KhHC2
b2:remain	MFg@O9
b2:renew	;=VWAT
b2:renewal	LCMP<]
b2:rent	dA8JUA
b2:report	HN?KRY
b2:resident	DK_V>@
b2:resta	IMDFGb
b2:reste	>JDa?O
b2:return	?JYINO
b2:ring	ZJ@:k7
b2:rs	mEEI=8
b2:run	+CdGYI
b2:runs	Y?SD>O
b2:s	3DnF79
b2:sale	DE3FXc
b2:sarà	;==ITa
b2:saving	Ma?MGI
b2:say	1F0SgQ
b2:says	VFFJ>T
b2:scadenza	>EkCE8
b2:school	_F<F7X
b2:se	4QY/:a
b2:season	3IRG;k
b2:second	PFBH4_
b2:see	SI;K8X
b2:send	_F/C?X
b2:sent	FL@KNa
b2:sera	=eAA2U
b2:seront	6EYITO
b2:service	9<a@(U
b2:set	F9BICg
b2:settle	mL9C>5
b2:shop	WHAJ<_
b2:should	OB5G*a
b2:show	BLDOEg
b2:shut	8KbKBD
b2:si	GGR)VT
b2:sie	SC9JbL
b2:sign	3G*QKl
b2:sind	^E<B:V
b2:slip	ENTF_@
b2:so	MD:G:d
b2:son	CIgFH;
b2:sort	jNELC9
b2:spend	7J^DML
b2:spring	kI?IBI
b2:st	f9XH]4
b2:stand	GJ^J<V
b2:start	P@^Fa<
b2:stata	E>CMGh
b2:statement	7KELGo
b2:station	>L<FZX
b2:stato	D@CICg
b2:stay	8HCD>h
b2:still	oFAIA5
b2:storage	GH=KDi
b2:street	5I8I[U
b2:student	=KCNFd
b2:su	^S>A1K
b2:subscription	:e]?I3
b2:such	UJ:H@^
b2:summer	iI8Gd7
b2:sunday	SKCK<]
b2:t	DF[[;@
b2:take	g98D8K
b2:taken	Q[6MDW
b2:tard	]M@C^3
b2:tardar	aKJUC=
b2:tarif	=F>LEk
b2:tarjeta	GiHEF1
b2:tax	RBPF;T
b2:te	QJS^8J
b2:teilen	O@BHJY
b2:tell	6H3_a)
b2:ten	S:MP[@
b2:tenancy	HL6NKk
b2:term	CAV>MV
b2:termijn	Ze=G<5
b2:termin	jD3FM<
b2:termine	aK9P]9
b2:test	7@VIQO
b2:text	>J=DTV
b2:than	SK=?a@
b2:that	IDJag6
b2:their	NI:CR]
b2:them	RJUI<O
b2:then	YG@LD]
b2:these	ZA^NM3
b2:they	@KdK=E
b2:this	W7FMOQ
b2:till	LFZD2N
b2:to	PB=GZY
b2:top	BYZG>I
b2:total	1;AEEv
b2:transfer	GMaNLH
b2:trial	@GDIJc
b2:trimestre	PK>FaB
b2:trip	EL2NGp
b2:troi	K8LLL[
b2:tu	=Y=L]K
b2:turn	;N>E9l
b2:tussen	?FCMEh
b2:two	:@e9^@
b2:u	X8+g4T
b2:un	XJA<@]
b2:und	-AZW5T
b2:une	AaKIFL
b2:unit	I@0HYZ
b2:uns	AGXbJ/
b2:unserer	JNHMDa
b2:until	/HUI9V
b2:up	S@T>-T
b2:us	-CQ]>l
b2:use	/EqC0;
b2:used	=IXMLV
b2:uw	&:HMU^
b2:va	TDd<N=
b2:vale	EKgF8?
b2:valid	=FUCYK
b2:validity	AGrH@/
b2:valido	FMiGD:
b2:van	.=eA-Q
b2:via	ABDKFg
b2:vigencia	BIFFBe
b2:vigente	JMaJCD
b2:vigor	?JcJBC
b2:virement	;FKMLh
b2:visit	@KMJaK
b2:vom	FJUG;X
b2:von	;LaLFM
b2:votre	<^BT.V
b2:vous	X:0Ej8
b2:válido	CMGDCa
b2:was	ED9JHm
b2:wasser	ID?KGf
b2:water	VHQG;X
b2:we'll	b8SI5G
b2:week	^<SF]8
b2:wenn	NIL]<F
b2:went	??=MHm
b2:were	NF9H;b
b2:when	WMHN?Y
b2:which	aW4HYH
b2:who	5L>KRf
b2:wie	LHG;UV
b2:wij	?I@@[T
b2:wind	=JaKDK
b2:winter	FMJNEa
b2:wird	4[2C7g
b2:with	@=VBCb
b2:withdrawal	YD>Fa?
b2:without	bID=RL
b2:wordt	?_?HVC
b2:work	?HHHaK
b2:written	;N;^VH
b2:y	HVfZI.
b2:year	=B^C<Q
b2:yearly	AE>MHh
b2:you're	6E:ESh
b2:your	TN;A2e
b2:zijn	>E>]=Y
b2:zone	=KALHf
b2:zu	dEHFDA
b2:{x}	]UJ>BK
b2:¤	QP8D?e
b2:à	T8JJPT
b2:ça	aIXHE=
b2:è	08*@[j
b2:échéance	c5UIED
b2:était	6G;IFm
b2:été	?72S@n
b2:überweisen	BIGIIc
b:!	R[:=c@
b:#	aLNDEU
b:%	aAO=)W
b:.	UaG@LK
b:;	a[=/bD
b:?	,Z2XVa
b:aa	;FKMEc
b:aan	:L>Y^U
b:aangifte	@K:DUY
b:aanslag	VG?FAY
b:aanvullende	=DT;CW
b:ab	FU1=Jb
b:abbiamo	DC>E=j
b:abbonamento	A<S;:Y
b:abbuchung	aVE@>0
b:abc	:E[ICK
b:abende	6G=H6n
b:abgebucht	<bCIJG
b:abgelesen	BJDLIf
b:ablauf	UCeC=:
b:able	TL]D8E
b:ablesung	ED?L@j
b:abo	<CmA4H
b:abona	iJ<?:K
b:abonado	8K7JJl
b:abonará	L=<C;a
b:abone	jGJFC6
b:abonnement	GESS4U
b:abono	07v;7R
b:about	';G=c_
b:above	aDY@/F
b:abre	:BRH=a
b:abrechnungszeitraum	>J9ICo
b:abri	<K>;k7
b:abroad	UJ;C[V
b:abschnitt	LM@F_G
b:acaba	Q;v?3#
b:accept	R;QRc1
b:acces	4Fr@55
b:accident	9EDDDk
b:accord	?JFH^Q
b:account	_R<N@N
b:accreditato	:@B@<o
b:acct	G]@NHK
b:ach	8GFMGl
b:acompt	qQDID*
b:action	:a>I:X
b:active	>H_EAG
b:activity	>K;JHk
b:actual	8=]A:Y
b:ad	GG;]DX
b:add	aG<LOE
b:addebitata	<Z?J=S
b:addebito	5v:C>.
b:added	1R1I8s
b:addres	1DLAGg
b:adeyemi	=i9GCC
b:adhérent	GLELKa
b:adhésion	DD?OYZ
b:adjust	GNFNDa
b:admission	VI;B9d
b:admit	4CbG7J
b:admitt	GICK@j
b:adult	BCaH;H
b:advance	]B4I>S
b:af	+ia8S.
b:afschrijv	2r<G@5
b:afspraak	CJ@Bq1
b:after	TC]6<O
b:again	M=GAQa
b:age	@I:I?g
b:agenc	EDBK=j
b:agent	HG>BOc
b:agm	LC3B-g
b:agre	UQ^@3F
b:agreement	6FcWEO
b:ah	=DGAXZ
b:ahead	eB3DGK
b:aid	3DXAaN
b:airline	?MAJEe
b:alarm	BJE>T_
b:all	OOL@IV
b:alla	F6a@NH
b:alle	F9>6Am
b:alleen	?H[TN>
b:allgemeinen	IL?GCf
b:allo	-BbMYI
b:allotment	RJZI?J
b:allow	OC[E5K
b:allowance	=KFLMf
b:almacén	DGANFh
b:along	PFFK;a
b:already	>J>OLh
b:als	kUTP?1
b:also	UKLQ^;
b:alta	<>@KGk
b:altri	P[X;7N
b:amend	IMANJe
b:amende	kJFMM6
b:amount	dB7E8P
b:an	JL;HW_
b:anche	4AD[H_
b:ancora	4?Z/VQ
b:and	OKaD_@
b:ander	8ZDSQQ
b:anderen	?e8B>P
b:anfrage	MNENEe
b:anmeldung	:G/?nH
b:anneli	9B=J=s
b:anni	FHhHX2
b:anno	8L_aR:
b:annual	H:I;_O
b:annuelle	7UL<SV
b:année	8<V=YN
b:another	T9_NO>
b:ans	5?_=ZB
b:answer	@F4?8p
b:ante	Y/K[e2
b:anterior	?AKIGd
b:antiviru	BLaKBF
b:antrag	<F]6[E
b:anträge	AH>DcB
b:anual	EKl;M;
b:anualidad	E^iGB0
b:any	L;3NaT
b:anyone	MK=@dJ
b:anyth	gCK=Z5
b:anzahlung	aGBG>L
b:apertura	@K=GXX
b:apk	5CLD;a
b:app	R@?Za9
b:appeal	>=45pB
b:appear	EK9KR[
b:appel	_C@K<G
b:appli	SDYF@L
b:applicable	GG=NLg
b:applicant	9M@KBh
b:application	OF'>Qc
b:apply	EG0A]]
b:appointment	2BMGVV
b:approv	D<ICSa
b:approval	>IdL?D
b:apr	bA7E;F
b:apre	G@:>9m
b:aprè	9?_^2D
b:apt	=O<NJm
b:are	^?NGPL
b:area	LMHOEc
b:arequipa	BG@LEh
b:around	?:GD)q
b:arrangement	ZESH>K
b:arrear	>86?;k
b:arriendo	DLeIHD
b:arriv	P@*A*y
b:arriva	SDfC=D
b:arrival	0;+Do;
b:arrive	M7Z:5a
b:arrivera	C?[LJW
b:art	9?F=aX
b:as	MLaD>N
b:ascensor	_IMG>J
b:ask	O@E7eD
b:asked	Q>3M+b
b:asking	BK<?9g
b:asks	_I8ZAF
b:assess	7E>LEp
b:assessment	OF+9aU
b:association	;KGJ]Q
b:assurance	L@IW>X
b:atención	D?BKEh
b:attend	K?*@^V
b:attiva	DJb:=T
b:attorney	OMdLI?
b:auction	0J<L:x
b:audition	?LCLZM
b:auf	>>[RLP
b:aunt	aN;NMW
b:aura	Ac>IPH
b:aus	)?_P5c
b:ausgabe	>?PJ?[
b:ausgestellt	CKENCi
b:aussi	B@YF9b
b:australia	CMOMAa
b:austritt	;H@b<V
b:auszahlung	#62D3~
b:auszug	KKAGHd
b:authority	ZN]MN<
b:auto	QVNj74
b:automatic	.f8DAQ
b:automatically	GS=TBb
b:autopay	)qGC=:
b:autumn	J;Sa5Q
b:aux	AOO9=^
b:available	P>QB=V
b:avant	V1J]X=
b:ave	PMaMHB
b:avec	gCK@P=
b:avenue	FNIOJa
b:avez	Q8HLTO
b:avis	AB<[<]
b:avise	:L>Ch<
b:aviso	H;,a3f
b:avoid	OH:a5S
b:avon	@G>G?m
b:avíseno	:M:fO<
b:award	GAPD.a
b:away	F7S=;a
b:año	?IOa9J
b:años	HDkED;
b:b	C4f=ZC
b:baby	AB1FBp
b:back	7<O?hV
b:badge	4?p>=@
b:bag	@LXHZM
b:bail	1?WQ8V
b:baja	/?]e)A
b:balance	TJXH;R
b:ballot	-H2FiM
b:banco	SeHE=;
b:bank	Oa,:MS
b:bar	[H6C6]
b:barca	?I_T8=
b:barcode	0M>MDo
b:basta	T4Sl/3
b:bay	<G<W[X
b:beach	BJUM?]
b:bear	^L:LZC
b:because	T>[F:K
b:bedingungen	JJ<YE]
b:bedrag	^?081a
b:bee	SK=Je=
b:before	V=NJQO
b:befristet	>KJ>1a
b:began	3C4F>v
b:begin	?@ODR[
b:beginnen	[[CHV<
b:beginnt	AI@J@i
b:begint	C@>FdD
b:begleichen	pFHBJ3
b:begun	UIYH?G
b:behandlung	7KANJp
b:behind	OBa@UI
b:bei	RZX3KC
b:beim	ME=BMX
b:being	U:KR+U
b:beitrag	>P?GAh
b:bekommen	-HEBXe
b:bel	CL>YEY
b:bell	_I?H8I
b:bellinzona	[H9F@Q
b:below	<a:[WI
b:benefit	N>cF:K
b:bent	2a4>TV
b:bereit	;DMD?b
b:berth	kCBW?;
b:bescheid	YE2>[M
b:besprochen	F;ZDZJ
b:bestätigen	>HYDNQ
b:betaal	qIC=03
b:betaald	O<X=:U
b:betaaldatum	N:@DDZ
b:betaalt	d[6?5:
b:betal	L]]B7B
b:betalen	c8W>O<
b:betrag	af454D
b:betreff	CJKMKb
b:between	?F<IPk
b:beurt	>>:Hg=
b:beyond	5F^E2O
b:bezahlt	1APIEl
b:bicycle	;KFJaV
b:bien	_;0?9[
b:bij	5WZZ@G
b:bill	h??H5T
b:bin	9IRHSQ
b:binnen	aCWA;<
b:bins	<C5KBo
b:bird	5D6J@p
b:birth	ILDMJk
b:birthday	OKNJ?W
b:bis	E9[UUJ
b:biscuit's	9I8KAl
b:bit	b;aLF:
b:bitte	b==Rg%
b:bitten	[E@>a3
b:bleibt	BIJACa
b:blijft	QR[B4H
b:bloccato	>O5G@o
b:block	'E^FVO
b:blood	7B2D^V
b:blue	?FXART
b:board	B?0BdV
b:boiler	D:N@QY
b:bolletta	DT>KEa
b:bond	F9[J8W
b:bonifico	Y9886V
b:bonu	;DGCZ[
b:book	S>C>M[
b:booking	@L@LUU
b:booster	9G:HhD
b:born	AH>ICp
b:borrow	aGaA=A
b:both	tF7EM6
b:bottl	>K?HSa
b:bought	L;7D7g
b:bowl	MKWD7Z
b:box	D-]Z?P
b:boxe	6C>HaW
b:boîte	aW1B;[
b:branch	?D.FYi
b:brandt	RI@LF[
b:brauchen	U>L^Y0
b:break	BAQSi:
b:breakdown	6I]JLK
b:breakfast	VI:KNR
b:bremen	CLFMGc
b:bridge	7GEI>d
b:brief	4BR5Ud
b:bring	m<":EM
b:broadband	CYKJ8a
b:broker	Z=<Fb;
b:brought	PD@JWW
b:buchen	^jADC"
b:budget	>KANFl
b:build	QARG:R
b:builder	KM0F=l
b:bureau	aKCH;Q
b:bureaux	GK<X@_
b:bus	M8KDRV
b:busines	XAPB;P
b:but	bDJ2GK
b:buy	7G3C?u
b:buyer	YF7IaH
b:by	[A?I_J
b:c	UIM5BT
b:c'est	aWaa7*
b:cad	@UEMMX
b:caduca	49dA<J
b:caja	TB>>;g
b:cake	PH9K:b
b:caldaia	BMc@KP
b:calendar	dB2BSG
b:calendrier	<HCIFi
b:call	eDONBD
b:calle	BKMI?_
b:came	HA1H:o
b:camp	.?+@gK
b:can	O>FHQ[
b:can't	3<c.WP
b:canada	G>a;6M
b:cancel	/@EkY;
b:cancele	FM@aGC
b:cancell	I<O[>T
b:cancellation	EB2dTM
b:cannot	^LaI7>
b:canone	Df,?1O
b:cantidad	dKFKEB
b:cantine	SH?C=V
b:car	>=aLJQ
b:card	BG]E=X
b:care	CDd<MM
b:carga	6l=GC<
b:cargará	aR=E?D
b:cargo	Dc0>UF
b:carol	BLEF>e
b:carri	DR9;Yb
b:carry	PHKh4C
b:carta	*t@F/J
b:carte	GOT2<X
b:cas	BLU;^R
b:casa	4F57kQ
b:case	H8=dES
b:cash	l<=@"J
b:cashier	]L=L9T
b:caso	AZJ93a
b:cassa	[GP=S?
b:ce	3NQRPJ
b:ceas	>DsF?.
b:cease	1B|I8'
b:cemetery	EJEIAa
b:central	>IVVa<
b:centrale	=Ba@3Q
b:centre	EIG<Pa
b:centro	=C;FWY
b:ceremony	>K@LXT
b:cerrada	CG?J@h
b:cerrado	>D8C9p
b:cerramo	^F:L=S
b:certificate	*Ac<JN
b:certificato	DHJI7b
b:certify	:KSLGa
b:cette	a:4V6N
b:chacun	>jDIE9
b:chair	NF:IRS
b:chang	>:@7d[
b:change	":G1y=
b:chaque	:P4>_[
b:charg	Fc"T5Z
b:charge	cI6IJO
b:che	KW;PPS
b:check	MHO;A_
b:chequ	Je@HCC
b:cheque	eO-:@L
b:chez	3@B5^U
b:chf	g36<6P
b:chi	<=LN+h
b:child	bA7TDH
b:childcare	GMcMF?
b:chimney	:IE>?i
b:chiude	>>gF<@
b:chiusa	8J:F:n
b:chiuso	>G8F8t
b:chiusura	DI=K=i
b:choir	MHaH<O
b:choose	'DT;n;
b:christma	PY/C-[
b:church	TK?LDR
b:ci	CK8LZU
b:ciclo	IKaLEI
b:cierra	;9e=2Q
b:cinco	9?hD>A
b:cita	8;AEFi
b:city	MI>MAd
b:claim	=M%;ag
b:clas	>:a:PR
b:class	^H7I9Z
b:clean	EBMJ:c
b:clear	p<?:;A
b:clearance	8HMHA_
b:clerk	SJBF2b
b:client	ZB+Y2T
b:clinic	1EEFaR
b:clock	HK<J^P
b:clos	U<OAGX
b:close	I7ViZ4
b:cloud	;AgD7C
b:club	B9^T6U
b:clubhouse	RK?LaI
b:coach	SB3BM[
b:cobertura	S<fB=B
b:code	;9T:KZ
b:colin	EH=J5j
b:collect	Ns"@W=
b:collection	aY5D1N
b:college	]G]K<>
b:com	N>[<PH
b:come	WUT=>L
b:coming	K;=B@c
b:comme	9XJD[X
b:commenc	0ATF=^
b:commence	9F6FXa
b:commencement	@H=LAo
b:comment	6I1@sA
b:commission	8FDI@i
b:committee	SF69[Q
b:communication	^IAH@O
b:community	7JCI[U
b:como	J_?a+Q
b:company	CE9F7l
b:complaint	PI<H9b
b:complet	1A_H2a
b:complete	RI7<aF
b:completion	XE5G>W
b:compra	;DZ?>T
b:compte	Pa&[>C
b:compter	:COF=h
b:compteur	DF=@]S
b:comune	ED;JAk
b:comunica	ELJaGI
b:concert	<?;FHi
b:concessione	BGeH;D
b:concierto	JIGJaC
b:conclud	:EsE>1
b:conclude	AHiJC:
b:concluye	G=nFE2
b:condition	EDV?JU
b:condizioni	FZ9DHd
b:conferr	@J>L@h
b:confidential	BH8JAk
b:confirm	GE'DcZ
b:confirmation	?E@E<i
b:congé	<IMP7_
b:consegna	IKDLCd
b:consent	7La@^K
b:constaté	^DGJ<N
b:consultation	NJ7J>a
b:contact	FLZS]>
b:content	-ENHQb
b:contest	ZO?KG_
b:continue	YIaNX0
b:conto	1d731a
b:contract	;BaH?Q
b:contractor	7M:?6l
b:contrat	N>^E4O
b:contrato	J:cR@D
b:contratto	=A]FFO
b:contribution	a@4C7X
b:controllo	P=<=Oa
b:contrôle	5Cf6L@
b:copertura	AC]@3R
b:copi	KG8DeD
b:copia	@I>JV_
b:copie	?HPF]L
b:copper	_KUKa2
b:copy	5DOAXZ
b:corn	=MHNFh
b:corner	YFPJ?L
b:cornwall	IOJNHa
b:corporation	aC9H@N
b:correction	+I=Hl@
b:correo	8J0fEU
b:corso	X7o5&9
b:corte	PE=G8d
b:cosa	Z_S@U*
b:cost	_L-EPL
b:costo	=YYF;P
b:cotisation	8b@JIR
b:could	p@%=BI
b:council	0BKB,v
b:count	_@6CNR
b:counter	c=B@Y=
b:country	BMdID?
b:county	SGJK:Y
b:coupon	Z@*DDl
b:coupée	BC>J<n
b:cour	3An@O?
b:courier	6F?J=m
b:courrier	6@?g9V
b:cours	:GJJZV
b:course	,CAERi
b:court	K:a;TL
b:cover	G@dB>L
b:coverage	=?d<RA
b:crack	SKaLH?
b:crat	=J4a[C
b:credit	@5UGGa
b:cros	>LSLFW
b:cross	@IGMEf
b:crown	-DUGaH
b:cs	BMDMJg
b:cuenta	Pm*0SD
b:cumple	KFiHK7
b:cuota	a_I>9?
b:current	F=lDOA
b:curso	4EaGZ?
b:cut	h>%@OM
b:cv	BJNIBa
b:cycle	:?>HJk
b:d	>;ZB0W
b:d'auto	<K>;k7
b:d'envoi	?KEKCf
b:d'hiver	GKLL=f
b:d'ici	g1FXN4
b:d'un	WFDWX?
b:daarom	YEZG>I
b:dafür	@I5UWU
b:dag	>aW@WE
b:dagteken	FF=KBn
b:dal	-RATJa
b:dall	GHAC?f
b:dalla	8l4HBB
b:dan	@;W[V?
b:danach	D[VT>D
b:dance	AGDICd
b:dankend	D?HMKa
b:dann	FP?eW<
b:dans	[BaP6I
b:darauf	DLDd@H
b:darin	:N@FHf
b:das	KQ^M/M
b:dass	KE7?_S
b:dat	FZM_(K
b:data	>aM@4S
b:dated	HG@GAn
b:datum	K8CWMW
b:daughter	MH9KAe
b:day	O?FDXR
b:days	bHT?2F
b:dd	WA=K>]
b:dead	7KbM<I
b:deadline	Q2'Lj>
b:deal	;<V@4]
b:dear	O;T<BX
b:debe	f>OP*B
b:debit	T}*<;+
b:debt	cG:HDF
b:dec	?JHN@j
b:december	CDDLFf
b:decide	BL9@9j
b:decir	@HMa:S
b:decision	/H=@Pj
b:declan	THD?Ka
b:declaration	<GNDaJ
b:decorrenza	>ATH3_
b:deduct	Lh<JCD
b:deduction	d:2C2H
b:deed	7H>BGi
b:degree	>J8F]a
b:dei	S<3<Hc
b:dein	=JME;b
b:deine	>FA6>l
b:deinen	;T:CFc
b:del	@6RIU[
b:delinquent	j<1FBB
b:deliver	9D5FSa
b:deliveri	=J=K>l
b:delivery	E@RC,b
b:della	ETNU?W
b:delle	T?;@aO
b:dello	ZJaD<A
b:dem	QAO;>a
b:demand	aH?H?H
b:demande	>H9CXW
b:demandé	BHIFBa
b:den	GZ]>UB
b:dental	9GUE2c
b:depart	<J=LaG
b:department	:I5FRg
b:departure	7F9JR]
b:deposit	_<6B5Y
b:depot	JM<KQa
b:depui	NA-W/k
b:der	NPF@MU
b:dernier	77FUDc
b:dernière	W;aH=D
b:derrama	k^7G=(
b:derzeit	KGcHGG
b:des	O5FEaT
b:description	9FJKKm
b:descuento	:T>D=h
b:desde	HL4V0g
b:deshalb	aK_?9=
b:desidera	:I[KQO
b:detail	H;ZA_F
b:detalle	9G?BaR
b:deux	X:cSE<
b:deuxième	a_BKE8
b:deve	XCRa*I
b:development	?MaKDP
b:devi	;H5FXh
b:devolución	NB;EaJ
b:devuelto	7BFMLp
b:deze	L@FYIY
b:dica	9FLXRB
b:dicht	DJ;E:m
b:diciembre	AQ>B?a
b:did	0K0JBy
b:die	@LICM_
b:died	DMINHd
b:dienstag	:C9AdF
b:dies	C;i[9:
b:diese	TEY@RE
b:diesmal	9XDZHM
b:difference	Q]CL>G
b:digital	FJCNId
b:dinner	AB:FVX
b:dinsdag	QD7?bG
b:dir	>I@LHi
b:direct	"d*?Lg
b:director	[LFIa=
b:disappear	7;cIa<
b:discharg	WF3F<c
b:discharge	WG2HIT
b:disclosure	CKAJGg
b:disconnect	.@dJHK
b:discount	^>J>4O
b:disdetta	;E=mAG
b:dishwasher	<KBLAf
b:disregard	/LILDr
b:district	<K<E1m
b:dit	]CSWF?
b:dividend	-LGLDs
b:do	eUQXS,
b:dob	8C5I;~
b:doc	>MJNMf
b:document	6F>G_T
b:documento	FF@K<h
b:doe	9G9aZG
b:doen	P71?]P
b:does	bIIMCF
b:doet	7FGWQV
b:doit	=FD[OT
b:dollar	_D@D*U
b:domain	0Ce==K
b:domiciliër	8i4B6J
b:don't	4BKaM_
b:donderdag	5<;BiB
b:done	6;L>Pd
b:door	U0>W"b
b:dopo	BC3FbS
b:dos	gS-<BJ
b:dose	);3Fd[
b:dossier	2I;H@t
b:double	1C0EdW
b:down	X=N>PN
b:dr	9>5CUf
b:draft	]X5CSD
b:draw	R<DGMa
b:drawn	d=;MEF
b:drei	L@bMVE
b:drie	]@cLE9
b:driv	1GTA_K
b:drive	4DXAJU
b:driver's	MN@CQY
b:droit	>D]S>H
b:drop	[1J7[D
b:dt	a<9G4R
b:du	AACK?o
b:due	Z:FCbE
b:dues	W]9F1I
b:dura	CJoC>5
b:durante	KJELAd
b:durata	:D{=9+
b:dus	WaTRY2
b:duty	[H=B@R
b:dès	>@VD3a
b:débito	:o8C=6
b:débité	5nDJK6
b:décembre	9C=IhA
b:défaut	_I?[<H
b:délai	S?aU8D
b:dépense	JLFMMa
b:déposer	YF;E]D
b:día	XIU^'D
b:días	U=^J=H
b:e	aLX=LB
b:each	Wa*CTF
b:earlier	:K^@NV
b:earliest	CH4CX^
b:early	1C<CCs
b:earn	6EQF;a
b:east	ZNHN=R
b:easter	)HV@Y_
b:eat	CK=I:f
b:ecco	HI?MEe
b:edition	AIHMGe
b:ee	<IAD9l
b:een	"GPaC[
b:eerst	<f<D8R
b:eerste	RaM<KB
b:efecto	:;I:3j
b:effect	;Ab?5N
b:effective	N?GC=a
b:eft	VD?J5W
b:eight	CHLG;h
b:ein	MNFe8H
b:einddatum	;:zB9'
b:einde	BCpU@+
b:eindigt	89a?>P
b:eine	e>FF/P
b:einen	[SSS9F
b:einer	XI[T@6
b:eingang	aF=@AQ
b:einlösbar	8B^?4O
b:einschließlich	VBCaP8
b:election	7IRJ8a
b:electric	WIML9Z
b:electricity	5CaAKJ
b:elle	IXQF1U
b:elternabend	BJ<JZR
b:elterncafé	CHDKaG
b:em	.=WA=_
b:email	3ER^WF
b:embassy	VKBH:[
b:emisión	;G<KBu
b:emissione	BF;KCg
b:emitida	GLBLLb
b:empiezan	GG>IM[
b:employer	'I8@<~
b:employment	@HVH?V
b:empti	^G9E[B
b:empty	MEO<FW
b:encaissé	8KMONh
b:enclos	JJ.F[U
b:end	N@SY4R
b:ende	N:aG8N
b:ended	;C:>:s
b:endet	E3^YO;
b:ending	GLj=:C
b:ends	06wC3C
b:energy	c??A5O
b:enero	Mk<E9A
b:engineer	(>8FiM
b:enjoy	/EcC3d
b:enrol	IL:AXV
b:enter	7INETa
b:entgelt	<E@GJj
b:entitl	1FUKAe
b:entièrement	IJELDa
b:entre	533APi
b:entretien	6@H?bE
b:entri	cGE@^*
b:entrichten	dKBID;
b:entro	i56b_(
b:entry	X@^CHA
b:envelop	TJ:K9]
b:envelope	qJ;HE4
b:envoyé	@K@I>k
b:era	28:D9v
b:erfolgt	7VDIHd
b:erhalten	+<SEBn
b:erinnerung	CEFDEa
b:erste	Ka-A4a
b:ersten	iEGE;9
b:erstmal	<bd6C2
b:es	U3H[TJ
b:esce	DB>J=k
b:escrito	GH4UVW
b:espace	BHP^=F
b:essensgeld	>]HHDL
b:est	G:NEP[
b:esta	PBT=5[
b:estar	VH5BZN
b:estará	DHCH?i
b:estate	LJAJ<[
b:este	JB;Y[P
b:estimat	5FDFUa
b:estimate	1K-G=w
b:está	8Ai:?N
b:et	=Y@.hJ
b:eur	mU#>(F
b:euro	gf%I"G
b:even	WSPW8L
b:event	@KSJ]F
b:every	R9;<N^
b:everybody	IGYF9[
b:everyone	MJ9G7e
b:everyth	RJ7C8g
b:ex	1H8E=r
b:exam	HA2D_M
b:examination	KD.GaQ
b:example	.=i]1>
b:exces	^G;IIM
b:exchang	=H6KBo
b:exchange	5B5H9t
b:execut	BK=KDf
b:exemption	<FiKD>
b:exercis	6K4IAq
b:exhibit	?L=KFf
b:exhibition	<L4I<q
b:exigible	l<>IC8
b:exp	&.t9.8
b:expect	P:<;"g
b:expir	6;b@9R
b:expiration	-=iD<C
b:expire	=6aAa@
b:expiry	"?qA;C
b:export	CLFNMa
b:extend	VEV4=M
b:extension	YJ>KJ]
b:extra	K6QEVQ
b:extraordinaria	XI@KGV
b:eye	BJ5Maa
b:eén	XAVY8B
b:f	O:S?XK
b:fa	WV>B8a
b:facciamo	GG@J@g
b:factura	JZ19k=
b:facturación	CM9H^R
b:facturado	ILHNMa
b:facture	JB=DNb
b:facturée	KNENLb
b:factuur	S<VFCU
b:factuurdatum	DEFKFf
b:fail	1ESHCm
b:fair	JF1JU_
b:faire	dG9WQ3
b:fait	9BB?1q
b:fall	g7VJ;;
b:famille	FISC?V
b:family	NBVI<X
b:far	5HjF?E
b:farm	@FEFKd
b:farmer	OF@KBW
b:fast	;K;LYW
b:fattura	LHTD<V
b:fatura	.DDJBs
b:faut	iK@GG6
b:februari	Wa?JF8
b:february	cGXH<<
b:fecha	U?7PI[
b:fed	<KFMKg
b:fee	eU6>;J
b:fees	~;??)/
b:fell	:FGJ;j
b:fence	4C9E8n
b:ferme	]H?JCP
b:fermé	GGNJ>a
b:fermée	FGCLEc
b:ferry	TJ6@7f
b:fest	cAUG>B
b:fibra	9F^KER
b:fibre	U?6J>a
b:field	6DPFWT
b:figure	V[?KHI
b:file	5_B:aU
b:filed	8IGFaS
b:filing	EH3Hi<
b:fill	N@7HaL
b:fin	B7YLOK
b:final	fDO<EB
b:finaliza	FIjGL8
b:finance	PG@ME_
b:financial	?LQLMX
b:find	?GZ<Bd
b:fine	jA(;HE
b:finisce	<StA6)
b:finish	;:q<"I
b:finit	@@r=;/
b:fino	O3WUFK
b:fire	:HbK7H
b:firm	RIIJ;U
b:firma	k8,TC@
b:firmado	YHL>[D
b:first	[Z-?=X
b:fiscal	AL?MIg
b:fish	UKg@F>
b:fissata	FBEDcF
b:fit	WKcH:A
b:fitnes	DMBMGa
b:fitt	M@2E3n
b:fitter	RI;LAc
b:five	]GB@ZD
b:fix	aEfF65
b:fixed	9Ao<I@
b:flat	<BR=YT
b:flight	9H3J+~
b:floor	9J2J<u
b:flower	BM>LcV
b:flu	:M:JaR
b:fly	2BV@[S
b:flying	XD;J;U
b:fois	NaLCTA
b:follow	S>(ANZ
b:food	4DHIMj
b:force	2Bb@1K
b:forget	1ITK5o
b:form	?LKOaG
b:formule	B>NX:[
b:fortnight	Y_7KGD
b:forward	IF>CbJ
b:found	^@3[:J
b:four	S>W>:V
b:fr	H_-Ah>
b:fra	HHCL>g
b:fraccionado	baMNM4
b:frai	BA2M^W
b:fram	7E^H<K
b:frame	HLkMK5
b:frau	=@BCNc
b:free	:>V5Ja
b:freiburg	DKCMGf
b:freitag	YD8R]D
b:fri	X;)I_E
b:friday	T8ZQQF
b:friend	8HcE5Q
b:frist	a@JM7L
b:front	aHFH<T
b:frost	YE9J=W
b:fue	@C8B@k
b:fuel	JIRL=X
b:full	d0MQ@J
b:fund	Y:X8"R
b:funeral	AE>G9i
b:further	L<TCHU
b:fällig	aOS=L6
b:fälligkeit	W/WB2M
b:fälligkeiten	h=FFFE
b:fête	]LLK?W
b:für	RIIH@Z
b:g	=B^E;T
b:gaat	JiD:-L
b:garage	XBTS,J
b:garanti	7RX8;Q
b:garantie	9@p@5<
b:garantía	DHZG;N
b:garanzia	?EQABZ
b:garden	9=?<-o
b:gas	7AGDZ[
b:gasto	X;5>]K
b:gate	IDZD&Y
b:gave	AE]D/V
b:gaz	EOKOIa
b:gb	FApJ92
b:geb	CF@MBl
b:geben	@FYaI6
b:geboren	HGEIDe
b:gebühren	P9GGIV
b:geen	Z:XGVB
b:geht	OMcN&F
b:geld	rR8'-G
b:geldig	EFJ<9_
b:geldt	=FD;>f
b:gemeente	Y@7D1e
b:general	;JGKgC
b:generat	AIEF=h
b:gennaio	aA<KEJ
b:geschlossen	AGkA4=
b:geschrieben	>I@LHi
b:gesendet	FH?G;h
b:gesloten	AEBF4q
b:get	X;M4MU
b:gets	sGM<L0
b:gett	;@;M^Q
b:gewohnt	?fKLJ;
b:gezahlt	:GZHIY
b:gibt	SG4>XU
b:gift	?Z/@0f
b:gilt	R?c/)I
b:giorni	W@@:@]
b:giorno	DR]I:N
b:giovedì	?B=Ue>
b:gita	6I:CfJ
b:give	_?KaQ:
b:given	a?BQ"[
b:giving	=IWZ5S
b:già	a>4?2^
b:gli	_F:G;R
b:go	QaLB6Q
b:goed	BFL95k
b:goes	Ja@=%Y
b:going	T;KG;V
b:gold	ABCH@f
b:gone	+AdA0T
b:good	J;dA>H
b:goodbye	1GbLAL
b:got	Q;a>_>
b:graag	dCP7Z0
b:grace	sB0a7,
b:grand	FMJN@c
b:grant	:9d=)W
b:grateful	pMJK?1
b:grati	3><1Oq
b:gratuita	9C;6Tb
b:gratuite	6I55WZ
b:grave	aN[NN:
b:green	8I^JXF
b:gros	7G6LFn
b:ground	^a5H8F
b:group	9KIH=d
b:grundsteuer	fC>H@E
b:gst	4W8Z@a
b:guarante	3FlD8>
b:guarantee	:FfG@A
b:guest	9IWE:Z
b:guthaben	9DBHJk
b:gutschrift	;BFMDi
b:gym	5ZhJD@
b:générale	>G>DTV
b:gültig	@EX@6S
b:h	V?Y0GP
b:ha	B9SJ;a
b:haben	S5PSJN
b:habitation	DIaCEJ
b:hacerlo	;F^^?A
b:had	4U+NFt
b:hai	]K;KDU
b:half	nK/EOB
b:hamper	4^@MDa
b:hand	N;DPUS
b:happen	ja=GB2
b:harbour	Q7VS/V
b:hard	:K;e;S
b:hasn't	mH3S3D
b:hasta	S)]YM@
b:hat	.MV33k
b:have	R?OPWF
b:haven't	D@daK:
b:having	UK=DaB
b:he	W?'<ZL
b:he'll	JGaJ0V
b:he's	fH=IRA
b:head	UE@E8a
b:health	*Y@=jP
b:hear	G>=TZS
b:heard	WJWD:M
b:heat	]HOE:K
b:hebben	=SZ4;X
b:hebt	;=4BaZ
b:hedge	8H7>Xd
b:heeft	0:[=8X
b:held	Y=#DD^
b:hello	/EbE=Q
b:help	e@CF;G
b:hem	>?AF7n
b:hemo	@HDLIf
b:her	O;,7Gm
b:here	YBY=IH
b:hereby	IKaE:K
b:herinner	HHFLGa
b:herr	=G<FcJ
b:het	QNVF<P
b:heuer	aBaD=>
b:hey	@KQH]H
b:hi	T5OAPP
b:hier	_H8]8H
b:hiermit	aHP>TH
b:hierover	BBAJBh
b:high	KMGLAa
b:hij	?Q>F6k
b:hill	<JBLDj
b:him	BC<@V_
b:hire	Y8c?8@
b:his	K<K9TW
b:history	2>>J]]
b:ho	?HaFVC
b:hoeft	5X<:Od
b:hogar	;EFKLe
b:hold	T:d7L>
b:holiday	WE8C/_
b:home	?@<FXe
b:honour	NF_E:F
b:hope	QJ9J5a
b:hospice	LF?H_H
b:hospital	c@aD0<
b:host	==^G8Q
b:hot	@FWD?T
b:hotel	^8-DTK
b:hour	4G<FGw
b:house	OAaA8J
b:how	:aRMXE
b:hp	JK:KLa
b:hr	BNaNRF
b:hrs	?IWJ]G
b:huidige	IIc?;K
b:hurry	VF@H>]
b:huur	NRKC<X
b:hygienist	AK@LYN
b:höhe	XZ<HDJ
b:i	MIOC8^
b:i'd	yJ:FM'
b:i'll	QC3B0a
b:i'm	*D.B3~
b:i've	TGBH5a
b:ich	a8;K<[
b:id	7EHBaV
b:if	U@CGaI
b:ignore	"G:G5~
b:igual	fA?LF>
b:ihn	_aU?4/
b:ihnen	?4<4_c
b:ihr	07o7AO
b:ihre	M6UPUO
b:ihrem	Q^KG:=
b:ihren	J?RYVE
b:ihrer	?<UBWR
b:ii	_V4F5H
b:iii	gTDLA7
b:ik	O?3?Sa
b:im	:IaHJR
b:importe	ZO:>7R
b:importo	Ki9A<9
b:incasso	GfBI@<
b:inception	WK6IEc
b:includ	O9LUJR
b:income	@HKEfP
b:increase	2D@LKr
b:info	>C^GY>
b:inform	>NGFSa
b:information	<]ZF9D
b:ingangsdatum	IHHKAc
b:inicia	D8^I?J
b:inicio	?B7DT[
b:initial	VMhNN2
b:inleveren	:Bf3Z.
b:innerhalb	c?<VEB
b:ins	FLINMb
b:inscription	;G>AaO
b:inspect	5ESE9h
b:inspection	,7^<IW
b:install	:<7H@r
b:installment	J7HLI_
b:instalment	bX3F?H
b:instead	DF.Gac
b:instruction	7J6j<C
b:insur	KGQC;V
b:insurance	%Ai:DO
b:insurer	9GG=9m
b:interest	V5MC4X
b:internet	:FLGBd
b:interview	>H0DYY
b:into	E<=SJf
b:introductory	0FkJE>
b:inv	9ICKHp
b:invece	WCOS8S
b:inventario	6D5Fa^
b:invit	DL@LK_
b:invitation	DK8FPg
b:invitiamo	jKFBJ6
b:invoic	XK>J>S
b:invoice	RA8ICa
b:io	5H:=6o
b:ip	BIMNOa
b:isn't	aC]M7?
b:iss	@KRMGT
b:issu	(EGA2|
b:issue	DCFE4f
b:ist	T/a3aC
b:it	c>]DK?
b:it'll	4dQDPL
b:it's	VOf>W0
b:item	4ADEhI
b:its	?NY>8Y
b:itself	aYAO1M
b:iva	)jc=<8
b:ja	:a[?8P
b:jaar	4HkKI=
b:jaarlijkse	?8SC?a
b:jaarnota	GE4HBl
b:jab	?ICDYa
b:jahr	dFFM;G
b:jahre	DGnEC4
b:jahresbeitrag	Ng=V?2
b:jan	TDJJ?R
b:januar	Qa]C?6
b:january	L?@JO[
b:je	SOR+BY
b:jetzt	FYP78W
b:jeudi	CH@HTT
b:jeweil	Y^RQJ4
b:jo	@DQK?[
b:job	9GWJB^
b:john	:NCMJk
b:join	EB@?+p
b:jour	Q=I0aK
b:journey	=J^JMM
b:judg	DMDNCg
b:judge	YL?HAP
b:judgment	=MJNKh
b:juev	?D?JdE
b:jullie	:@R8YV
b:jun	iB;F@<
b:junior	aD;I;K
b:junta	C7,AhR
b:jury	>HVHYM
b:jusqu'au	D?RaHL
b:just	GLNaaC
b:k	F;XF5V
b:kan	-;Eaa@
b:kann	8IM2cP
b:kantoor	[AKL3S
b:karte	8NH;9d
b:kaution	R?8C?Z
b:keep	dO[4P8
b:keer	^_7@3H
b:kept	MG7FU[
b:kes	aGANDB
b:kestrel	=K9JTe
b:ketel	BJNIBa
b:key	R@a<b8
b:keys	D@k;T4
b:kg	UD<I@V
b:kick	[>?I>W
b:kids	GBAK=c
b:kindly	^BK:Z<
b:kit	XG?K<Z
b:kitchen	TD==aM
b:kl	ZH<K?R
b:km	9I<J:s
b:knock	aFCK?J
b:know	8DWZc0
b:kom	GIEG>g
b:komen	aB?H4a
b:kommt	P@,;gF
b:komt	U8A8[K
b:konto	aR1T<@
b:kontoauszug	CLGLJf
b:kontrolle	CI@JcC
b:kr	eF;J??
b:krijgt	9<:=3w
b:ksh	gE8J0F
b:kun	IIEGa=
b:kundennummer	DJGNMe
b:kw	<BLLMg
b:kwh	9?aKGX
b:kx	?KMMJ[
b:können	.HZGYE
b:kündigen	E@_X2<
b:kündigung	9FKc(R
b:kč	dEBJF>
b:l	C:<G>r
b:l'abbonamento	6UVL9T
b:l'addebito	D[@G@R
b:l'agence	LE=W[C
b:l'anno	@RN9]I
b:l'année	W?RL0P
b:l'assemblea	GIFJg=
b:l'eau	JLCK?f
b:l'ultima	4[c@5>
b:l'échéance	[Bd<E7
b:l'étude	fF@J=@
b:laat	3=XXY-
b:laatste	RKU[@>
b:labour	9FbE8J
b:lads	RLXL>L
b:lady	XL;KCR
b:lamb	^H6J;S
b:lamp	<J<L[X
b:land	MB/AXZ
b:landlord	VB5=2e
b:lane	NEHF3c
b:lang	PB;C5j
b:laps	4?c<8J
b:lapse	4G^GAM
b:laptop	fHNLG;
b:larkmobile	BE<IBo
b:las	=5CEPb
b:lastschrift	9LGIG_
b:late	ZG>="Y
b:later	c7NRX9
b:latest	hDE7HC
b:laufend	=E_IEG
b:laufende	CCt:82
b:laufzeit	AHp=@5
b:launch	;C4KaZ
b:lausanne	IKFLFa
b:lavori	4E<A:p
b:law	YFGH>W
b:lbs	HLFLDc
b:leaflet	IM;MJg
b:league	AJEKCd
b:leak	7GWHD_
b:lease	;I]JEM
b:least	EFU=IX
b:leav	IP7/Lb
b:lector	IK<LFg
b:ledger	[H>JDL
b:leed	@J9K^N
b:left	IOa?6N
b:lei	=DRBcD
b:leistung	9FLKLi
b:lena	JLaG8S
b:lens	HEZI?W
b:lent	@M=M>k
b:les	VT'=L[
b:less	[K>HYG
b:lesson	D8JW[O
b:let	LAaOh(
b:let's	oFBC53
b:lets	:KnLC6
b:lettre	=GMl68
b:lettura	@F@AgC
b:letzte	[a,2MM
b:letzter	MLSZ0I
b:level	BK^N>L
b:levy	gD6IAC
b:ley	AF3D;u
b:li	QC?6QX
b:library	4ERGV_
b:licence	<CjH1H
b:licens	<IRBKU
b:lieferung	]CWG:J
b:liefst	^J;9d3
b:lieu	8U1CQX
b:life	QKaFZ3
b:lift	R@>C.b
b:ligne	Z99ATW
b:ligt	;@5=Re
b:like	nAHJ])
b:limit	L@FF9a
b:limite	a=Za92
b:line	*A]:/Z
b:list	(=A7a^
b:litr	=MEL5l
b:little	7FWGN]
b:live	MDTF5Y
b:llega	@D^F:X
b:load	GQ?D2f
b:loan	gDABR@
b:local	>>=I>o
b:location	_EeVE1
b:lock	"0a:f@
b:locker	+Ei:VI
b:loculo	CJ]K@O
b:lodg	?3FBcY
b:lodge	XI6EaI
b:log	?NC?aU
b:loi	EJ@KEk
b:long	THS[V>
b:longer	PFc=LA
b:look	<84:ac
b:loopt	?Rb,2J
b:looptijd	FKgMJ:
b:lopende	GCoHA/
b:lorry	RFQL:W
b:los	aM6GMO
b:loss	;KJMDg
b:lost	PBVC=Q
b:lot	hD5II@
b:love	YL@HTF
b:low	9LKMYT
b:lower	;H]J=M
b:loyer	[R1?<U
b:ltd	MM>NHf
b:ludlow	JL@LHa
b:lump	W5<JHa
b:lunch	AKFMCa
b:lundi	=H:[4h
b:längsten	aBW<<N
b:läuft	<>z542
b:lì	FJDNFg
b:límite	[>?]@B
b:línea	NG>XFY
b:m	@@dS@D
b:ma	@@)T_T
b:maak	jD<<T0
b:maand	9_RPAK
b:maandag	CD9XSS
b:maanden	0IlC7@
b:machine	=FJHDa
b:madame	?G:JaP
b:made	@?<BTk
b:maestra	RI;Ad6
b:mag	]B]F:E
b:mahnung	>EBJAj
b:mail	C8OWHQ
b:main	?H4^?a
b:maintenance	WB:HES
b:mairie	aG;C<U
b:make	f;C3JF
b:maken	II@<[X
b:malgré	EJHMLf
b:man	LAQ>WN
b:management	QC8CSU
b:manager	@;@<Ef
b:mandate	>>CJRc
b:manufacturer's	FM=MKe
b:manutenzione	DIGJ(r
b:mar	WB7F;T
b:mardi	=?4DbL
b:margaret	Z>cG9E
b:mark	@HJ[;Y
b:market	UHXI?J
b:mart	LA1>S]
b:marzo	_?TIG@
b:match	9C8ITa
b:maternity	:IPMIb
b:math	6AIJaH
b:matrícula	iH><BH
b:matur	N@g?3C
b:maturity	B?t>43
b:me	l:AODB
b:meal	aMTBT?
b:mean	cPbCV%
b:medical	9EDAiO
b:mee	CL^@]<
b:meer	;G0ZTR
b:meet	K>0ET_
b:melden	>H97cT
b:member	[S@>MS
b:membership	3<dO4P
b:mend	=KYI;W
b:meno	4R2a:b
b:mensual	7ZTCEU
b:menu	49:IMm
b:merci	YE/Rf4
b:mercoledì	UA:R[I
b:mercredi	@DPJdG
b:mes	Za4dV-
b:mese	@Md.JM
b:mesi	3RhJ&H
b:met	>SLY<Z
b:meter	5AFDSb
b:mi	I:0b%f
b:midnight	VAaD7K
b:miete	aKUA6>
b:mile	8EPLFW
b:mindestlaufzeit	@?nDE8
b:mine	@LGLd@
b:mini	BBBMKe
b:minimum	LEsC@?
b:minut	6G7JZ]
b:minute	?LAHR[
b:mir	nF/LD=
b:mise	:F<J?q
b:miss	n=5=JE
b:mit	<VUEaG
b:mitad	a^=G>7
b:mitgliedschaft	=Jb=BO
b:mittwoch	]A9U];
b:miércol	@G:Vj6
b:mme	TGIA=Z
b:mo	3:7[SW
b:mobile	N?OE8]
b:mode	@b?FDP
b:modulo	1H;KdF
b:moet	i6*RKC
b:moeten	@@PU4[
b:moin	=Ca4:Z
b:mois	*aeRB9
b:mon	V93LiB
b:monat	VZL?HI
b:monate	7>g]:=
b:monday	VO0FRY
b:money	~;/2)>
b:monitor	=IiJD;
b:montant	;p:FF9
b:monteur	;D>Cg?
b:month's	U;M<9^
b:monthly	dO?:2I
b:more	6SNKHc
b:morning	ZK@N@O
b:mortgage	Q;T>2T
b:most	BH>L^X
b:mot	/=kWHA
b:motor	0CTC=]
b:move	:=J=aW
b:moved	):?B[h
b:mr	]?2=TV
b:mrs	I?;ABi
b:ms	N?RGOV
b:mulhearne	=F?KGn
b:multa	GIDEHa
b:mum	AKFEJa
b:museum	7HJDU]
b:music	LNUa=E
b:muss	Y@0aII
b:muy	R<S^;=
b:my	V<=[KO
b:más	[N3aDA
b:möchten	MGZWG:
b:möglich	8E7_N_
b:n	YEHC9Z
b:n'est	a?dA6;
b:na	N?X[2H
b:naar	59A[<f
b:nach	S8G;LV
b:nacht	LKGMCc
b:nachzahlung	a;IMLQ
b:nada	6aYU6A
b:name	8<L:qF
b:namely	dMLNH>
b:namur	HI?MFf
b:national	BM>MFg
b:nature	CKFLGe
b:nd	O[:FEO
b:ne	9LTK>[
b:near	BL5:]a
b:nearly	>JbMKN
b:need	RFNWZ?
b:neft	AMLOJa
b:neighbour	:L>G?k
b:nel	VDWE9N
b:nella	DJFH<i
b:net	c>6D=E
b:nets	WH6J9Y
b:netto	bBDKIJ
b:neu	CTSG>S
b:neue	a8U6BU
b:neuen	OObR2A
b:neuer	B[EJ>Y
b:new	7YC?Hd
b:ni	@J]A<R
b:nicht	PPCa3Q
b:niet	HB:dBV
b:nieuwe	-b,S_L
b:nieuwjaarsborrel	JG=@l7
b:night	J<CAdJ
b:niks	>9;:6p
b:nine	CE9IBf
b:no	<DAWQb
b:noch	HAe2LH
b:nog	'REZ]L
b:noi	N]1a-R
b:nominat	;IKNJh
b:nomination	6J;=dI
b:non	U4Kg/H
b:nonostante	DKGKFc
b:noon	ZCTST=
b:normal	GaPD5U
b:normally	8K6I;o
b:nos	&MWJ<^
b:nosotro	4CKD4i
b:not	I:VHGV
b:nota	DaAK9S
b:note	P8:V=_
b:noth	AL:A%o
b:notic	=GaK=T
b:notice	5?6r@[
b:notre	T=Z>FN
b:nous	U>CaUB
b:nouveau	>Y7E9_
b:novembre	8>BG[f
b:now	Z:T>=O
b:nr	3=YLC[
b:nu	NLjED2
b:nuestro	:D_ZDD
b:nuevo	??-=Sl
b:number	Y8C;dE
b:numero	6:^>)W
b:nummer	@I6GRb
b:numéro	<JqCD5
b:nuova	A?XG<[
b:nuovo	:R@]BZ
b:nur	5=GeCW
b:nurse	;LFBFd
b:ny	eDNOL>
b:nächste	AJ[:PG
b:née	JLILFa
b:número	V]NID?
b:o	S8<q6H
b:oben	JFDMKd
b:objection	*I5;{1
b:objet	FJIBGc
b:obra	9BIBOa
b:oder	aL>]K5
b:off	PPO[=I
b:offence	,E5F:|
b:offer	1D1CTq
b:offert	OD<?:_
b:offic	CNFNHe
b:office	NA8W]Q
b:officer	<JIEbM
b:offre	BBAE;h
b:oficina	?G?C6q
b:og	GHDKGd
b:oggetto	9BPGWR
b:ogni	:?QC<h
b:oil	PA>KWS
b:ok	>=;LHo
b:old	4L@>6p
b:om	2;H]/Z
b:once	]Af>M4
b:one	lIML@@
b:one's	1@ZB5a
b:online	T76I_L
b:only	?>]LPN
b:ons	<;DJRa
b:ont	CKLF<d
b:ontvangen	H?<JWY
b:onze	PB*4Of
b:ook	88VO2g
b:open	I@>A^a
b:operation	GL>IS[
b:ophalen	HJ@?XU
b:opname	KNKOFa
b:opt	5<3MhG
b:optician	JNbM@K
b:option	IN=KUY
b:opzegg	EJ:^;S
b:opzeggen	AFLm)4
b:or	XAA_;S
b:orchard	NI;J?e
b:order	MXC?0b
b:ordinaria	S@9Dm8
b:ordinarie	i>CKL:
b:ordinary	8G8M?p
b:ore	3Eb_1A
b:original	7J=KVh
b:other	Z=W@KH
b:otherwise	V]RZ9;
b:ou	aCWVR"
b:our	NA.CAz
b:out	<TM>J_
b:outage	FK:M>i
b:outside	5GOI0b
b:outstand	aG6KOE
b:ouvert	DGQF9a
b:overdraft	9AeIFQ
b:overdue	SC<I7a
b:overtime	3J?Fac
b:owe	gB1F5K
b:owed	Z<7E3R
b:own	:I<FMh
b:owner	_@0BYH
b:p	B>I?aS
b:package	SBmE>2
b:paga	c;F/]7
b:pagada	6=MGCg
b:pagamento	:OBGEg
b:pagar	nF?CD4
b:pagare	]DIX=E
b:pagata	X<QB@P
b:pagato	I?,;;n
b:page	A?AHcW
b:pago	Rb1B<G
b:pague	mH8>?>
b:paid	WBQD;a
b:paiement	Q^:@EM
b:paint	MF:M=b
b:painter	:K9L:m
b:pair	@LDLId
b:palestra	J@CFDd
b:panel	>G?]7b
b:panne	GL=EBe
b:panto	GE>J4g
b:papel	XGD?^A
b:paper	3Ca7ZO
b:papier	@TOE9]
b:par	:dBcE@
b:para	].-^WK
b:parcel	GG2ENf
b:parcela	UED_=I
b:parent	U>CM?Z
b:parish	_IJI6T
b:park	J@HGXR
b:part	hA4M5O
b:parte	9a[A1J
b:parti	OBQH9X
b:partir	EIPU*a
b:party	;E:@Qf
b:pas	NQ?O9a
b:pasa	6N8FfK
b:pasado	]>4GXK
b:pasaremo	=hIMK9
b:pass	07uI+A
b:passa	ZX2?a>
b:passe	8c9I]?
b:passera	8C9Fp:
b:passport	+B6@la
b:passé	4?TD6]
b:past	_BiE:0
b:patient	RCJG/^
b:patiënt	INIOJa
b:pay	eF=D7Y
b:payable	_=/D<U
b:payer	eVU79:
b:payez	h=:=7D
b:paying	[>@;NL
b:payment	Yc1@2X
b:paynow	[IIJ;L
b:payroll	7@@CXl
b:pays	B=2E9i
b:payé	V[;IBK
b:pec	FKH_@W
b:penalty	dHBC?G
b:pencill	9J@KDi
b:people	1HWEFa
b:pequeña	FMaU>A
b:periode	@EF?>f
b:periodo	M<Z@4S
b:permanecerá	EMAIAf
b:permanencia	>GkKI5
b:permission	;HPFH[
b:permit	=Fq@N5
b:permitt	9GHL8l
b:personalauswei	KLaJH?
b:peso	@FGKIc
b:pet	C?R<FZ
b:peux	eIBF>A
b:phone	T@DLSQ
b:photo	BE;DhE
b:photograph	3L9EnA
b:piano	QCVB1P
b:pick	2YA<_[
b:pie	^JAE];
b:pileta	=F?GAj
b:piscina	GJ>JCf
b:pitch	ZFcF>=
b:pizza	?HBKbK
b:più	N:PZ0P
b:plaat	DaY>C>
b:plac	7>7<Vd
b:place	LKh=O?
b:plan	HFabS6
b:plann	?_8?=[
b:plant	:I?B8j
b:plate	4AWF;a
b:play	NGTH5S
b:plaza	2>V@9d
b:plazo	I/VOPP
b:pledge	lA9KC8
b:plein	QIaBAF
b:pls	eI@IO5
b:plumber	JJDI<b
b:plus	QKaYG:
b:podrá	>H;>aQ
b:point	)@:BLo
b:poli	1<a<=L
b:police	=HXGaF
b:policy	7GdF>Q
b:polizza	W<KIKQ
b:poll	<H:J9k
b:pool	/FU?0b
b:port	EJFK;b
b:portal	5CHSdD
b:portion	eL;LBM
b:porto	aA:E?I
b:possession	8HiJ??
b:post	B=C:Pe
b:postal	DMbLVC
b:postmark	iB3C3F
b:posto	DDhG=F
b:pot	QGAJ9a
b:potato	YKGK=V
b:pottery	BJKH<a
b:pound	eK@?6G
b:pour	W<YVKE
b:power	HDaH1I
b:practice	YCXL;I
b:praxi	FO@H?f
b:pre	,bRDaC
b:precio	,:DK3p
b:preferisce	G=TZED
b:prei	5R,=4v
b:preisgarantie	:C]<4M
b:premie	NV7EAT
b:premier	[T2>6P
b:premis	2ElA:B
b:premium	jBT?9@
b:première	6eME7K
b:prend	AEiDA>
b:prepaid	P<RJXP
b:prepar	1D6H@z
b:prescription	@Ed?>L
b:present	IQ{G62
b:presentar	5H4=dP
b:presente	JF1[RQ
b:president	<L?MBl
b:pressure	@H;LAi
b:previa	FGAJ?e
b:previou	2E+HB~
b:previsto	:^JF[E
b:prezzo	6QG7.o
b:pric	4F9B0r
b:price	JR;@'h
b:prij	9RDR2d
b:primary	DMBNFf
b:prime	?_?KLV
b:primer	5YRC;a
b:primera	iU<I>5
b:primo	EQYH?L
b:principal	VK7FYM
b:print	V>B=8]
b:printemp	AH>AY[
b:prior	ZKT?CJ
b:pris	CJFHIb
b:prix	<CCA7k
b:prize	4I;J7q
b:pro	h5@=<D
b:process	6E<L=r
b:prochain	Ca]5R<
b:prochaine	PR=ROT
b:produc	FFDNJc
b:product	1EjX5=
b:program	CNYI@T
b:programmata	ILEM=f
b:promis	ME5@0a
b:promise	7FjD9B
b:promo	@GNH:a
b:promoción	EJ2JDp
b:promotion	FI9LHg
b:proof	5I2?o<
b:property	aB4GXY
b:prossima	7T7DP]
b:prossimo	Xi.=S1
b:prot	GLFOKc
b:protect	2HoB6<
b:protection	ABtG=/
b:prova	@EjIF9
b:provid	eMJMF@
b:provision	aKHNLD
b:provvedere	]H?=AP
b:prueba	GGaJEH
b:prélevé	<pASF+
b:prélevée	7iCKE>
b:prélèvement	e^*<G7
b:présent	cG;TW:
b:prévenez	@MCPa>
b:prévu	S9=KWS
b:próxima	C_J<SJ
b:próximo	UdLSW+
b:ps	?FVD@[
b:public	2W<LAe
b:publish	;E9E<n
b:pued	XDR6FS
b:puede	d;*Md6
b:pune	FLAMEh
b:purch	:LOOOg
b:purchase	>=RE<d
b:put	_M*PNO
b:può	PD7_]A
b:póliza	F:F;9h
b:q	NI=L<b
b:quarter	a=?A7O
b:quarterly	<BZHHa
b:quay	9MAJEe
b:que	[<NLYF
b:queda	,7U?8j
b:quello	7<X:VR
b:questa	DJAX;Y
b:question	7LR@YN
b:questionnaire	BK;Fm2
b:qui	0MDe3X
b:quiere	:GXUS?
b:quindi	dSa>>1
b:quotation	8L6L=p
b:quote	_@-B:_
b:r	aQ2BCS
b:rabi	4:O=fD
b:raccomandata	?KBa@R
b:race	VD6J6Y
b:railcard	GIkJC7
b:rain	7E;L>o
b:rais	0DAGWj
b:ran	BK0KDp
b:rappel	9C5HUb
b:rata	aV7=0P
b:rate	TPR=@O
b:raten	[JLNX?
b:rather	RC:ZQA
b:rating	XK>LDS
b:rawcliffe	SL>LF[
b:rc	?BLHXX
b:rd	^S2C<M
b:re	I@7CP^
b:reach	P9WPMN
b:read	7;;>fa
b:reader	HKaN>C
b:ready	4M0CQd
b:real	aD>J[A
b:rebate	JE7G9b
b:receipt	RE1CM^
b:receiv	S<4RNZ
b:recepción	LHHPf5
b:reception	aKB[?C
b:recevrez	4AHJ<n
b:rechnung	VM@GET
b:rechnungsdatum	:HFKHl
b:recibido	:BCKGl
b:recibimo	LE6IYW
b:recibo	Wf0=6A
b:reckon	JGNH=Z
b:recommandée	GI[YE?
b:recommend	;CbG4H
b:reconduction	;F7j9E
b:reconfirm	=N]IQL
b:recordamo	[GI]E<
b:red	@J^L]<
b:redeem	BGS>6^
b:reduc	ZKaKG>
b:ref	/ETHBc
b:reference	YG8JPM
b:referencia	aM^IJ;
b:refresher	7IVD9Y
b:refund	/@-EIz
b:reg	?LGL;n
b:regalo	FKgF@:
b:register	?6@@gV
b:registrar	SG;FKZ
b:registration	_<a>/C
b:rego	LCbD6J
b:rehearsal	QG8FKZ
b:reicht	INYSD@
b:rejeté	?ABNLi
b:reken	6YCE@^
b:releas	=D/K9n
b:release	?F@M?i
b:relevé	232;Xh
b:remain	aYW=?B
b:remboursé	>K>@@f
b:remettre	iIII><
b:remind	PLbVI7
b:reminder	,E4JOr
b:remise	:JIBfC
b:remit	ZI8E8R
b:remov	:A@G_U
b:ren	9FXHEQ
b:rendez	PI?CG[
b:rendre	R?;>p)
b:renew	KQTd*B
b:renewal	A4Za"L
b:renovación	68W]J<
b:rent	dE-;=V
b:renta	AG=C:l
b:rental	AhYCM=
b:renueva	?YOXKI
b:reopen	8G6G;q
b:repa	AJJNMd
b:repair	)CCA1n
b:repay	aJ>C:J
b:repayment	y4*=15
b:repeat	DK_L>R
b:replac	7FMD4m
b:replace	^IPG;P
b:replacement	aG@S/P
b:reply	.C=JWa
b:report	B?GBXa
b:request	Y9/T[Q
b:requir	Q<n3*?
b:reserv	9MJKR[
b:residence	DI[F@M
b:resident	6DTR6V
b:rest	o@FG'D
b:resta	5D5a2d
b:reste	[T:b.O
b:restmüll	EKHNFf
b:resto	p=?EF6
b:result	2CLH0q
b:retail	CKENId
b:retir	CK8K;p
b:return	7=6Faa
b:rev	:FBJ=m
b:revenue	WD>K?R
b:review	"4";[|
b:revisión	?B3DQ_
b:reward	7C_KHS
b:reçu	.=Ra9^
b:rhône	GIEJGe
b:ricevuto	BD6B?n
b:richiamo	aD@KUD
b:ricordiamo	JLNJ@]
b:rien	3Q^>@[
b:right	WVI<SI
b:rijbewij	NOnJG0
b:rilasciata	HFaI>I
b:rilasciato	BENI:b
b:ring	[E.KSL
b:rinnova	=]E@<a
b:rinnovo	D_;ZY8
b:rise	F=:EFh
b:risulta	EV3D?h
b:river	;LZKWL
b:road	CAT@LR
b:roam	:D;LFn
b:rogamo	cFCBQ<
b:roll	6B)EYe
b:rond	XZ173U
b:roof	3BP@Ee
b:room	I=S;]J
b:rota	5JHGRa
b:round	U?.DQ^
b:row	XHRG6K
b:royalty	WH?K@U
b:rs	[B0CCU
b:rt	5GFLHm
b:rue	_L<IBJ
b:rufen	CLTXN>
b:run	L5OCST
b:runn	7KSJG_
b:runs	GKVB7V
b:règlement	n[8865
b:régler	kH>76@
b:réglez	^>C>FI
b:réglée	@UHJKT
b:résiliation	JEP[;H
b:résiliez	=J<j<:
b:résilié	;;L:Bb
b:révision	8A8HaW
b:s	P.b>[>
b:s'achève	GGrCB.
b:s'arrête	GHeJA<
b:sa	6@]EbD
b:sabato	1:I;m<
b:safe	V@VL=J
b:safety	@JeJC>
b:said	cF;GHE
b:sail	DB[I7P
b:sailing	DMJLKa
b:saint	IMENIa
b:salari	BLEOMa
b:salary	FR-KBe
b:saldo	E/P?=e
b:sale	4K"CA~
b:salle	HK@I=j
b:salt	;J=KZ^
b:salvo	LN:cCF
b:same	TZ,@LY
b:samedi	<ACFaG
b:sample	AH<KY^
b:samstag	GK@<aM
b:sans	R8eKk"
b:sarà	"PN<La
b:sat	D:=;iD
b:saturday	^H?@^C
b:sauf	N?Oh:6
b:save	;IALEk
b:saver	8IgHA=
b:saving	B_DD:Y
b:saw	8G4KDr
b:say	SbGYU2
b:says	Z4Z>Y=
b:scade	c7h>;%
b:scadenza	cVYR+.
b:scaduta	=;@HEn
b:scaduto	=I:HW_
b:scaffold	:E;G8o
b:scala	:B3HbI
b:scan	3A0?aX
b:schedul	Sf0@/B
b:schedule	Y4;Ee>
b:scheme	3COB3n
b:schicken	DKXE^>
b:schließt	DDm<<5
b:schon	T@=CD[
b:school	>>WGNV
b:schreiben	EL5e8a
b:schriftlich	JNRTU;
b:schrijven	Ls/584
b:scout	OJJK;_
b:screen	7ESDZU
b:scritto	:F;ILe
b:scuolabu	UFaLGB
b:seal	6E]I>P
b:search	>H<J<j
b:season	D8ZXEP
b:seat	pG3?U;
b:sech	BKbDCF
b:second	~;-C%;
b:seconda	U44D<a
b:secretary	PDG[]:
b:security	CEVI<W
b:see	e;UD4D
b:seed	PD@F@a
b:seen	NH9D7h
b:seguir	8Jd]88
b:seguro	M34I7i
b:sei	A@8[6f
b:seis	FGeAAB
b:seit	@@1A?|
b:seizoen	R@^Z5<
b:selbst	WWW=PC
b:sell	3HLW6d
b:seller	CJ;H<f
b:semana	?I8F7o
b:semester	OE7XWR
b:semestrale	X@<EXK
b:semestre	TYe=;:
b:senior	aEaH7G
b:sent	>A0EIs
b:senza	<JLJa@
b:sera	"gJ2"h
b:seront	U5J=TP
b:serv	4F0b2j
b:servic	1DQ@Ha
b:service	H2]EDR
b:servicio	6@Y;=Y
b:será	2YP;JX
b:session	Q=IAVJ
b:set	c.0:6[
b:settl	VA7@+c
b:settle	~A*9",
b:settlement	rC:D<3
b:setzen	oA?GE4
b:seven	_BFK>O
b:shall	FTX3;Y
b:shar	:@.DWm
b:share	PRSC7T
b:she	)ITPGb
b:shed	2CcIGU
b:sheet	AJ;BfM
b:shift	OIYJ;O
b:ship	a:7H?P
b:shop	R9Z7(W
b:short	=MSLDa
b:should	J>B+Ta
b:shout	6I8Za@
b:show	NN<FKZ
b:shown	;=6<[i
b:shut	U?MAAT
b:si	b:MRa6
b:sich	-QXBSX
b:side	4I9H7u
b:sig	9HCJKi
b:sign	B=HMVY
b:signature	1?UA=^
b:signé	6Ba<HT
b:siguiente	:c3@A[
b:sim	F?IA@g
b:since	'D?EKv
b:sind	J<;DRb
b:sing	>LBKAh
b:singapore	3E;K_O
b:sit	^M9H6a
b:site	aGhI87
b:six	E<B5kI
b:skip	GDI_@U
b:skonto	cNLNM<
b:slip	LDa[^"
b:slot	0G4F]]
b:small	<I8M@q
b:sms	AFCa<S
b:snow	OK9K;c
b:so	eG^LC8
b:social	1E6Ha_
b:sociale	?BGYaA
b:socio	V?.6[[
b:sofa	NH=MCg
b:soin	HKDMKd
b:soit	w?V:N"
b:sola	7lAGF8
b:sold	,E/A0}
b:solde	QW?CCQ
b:solicitor	4C<G8p
b:solicitud	5EULKU
b:sollecito	4G7D8s
b:solo	:GI9_Q
b:some	CL@N?i
b:someth	6JZFKU
b:somit	DGbGAI
b:somme	ZF898S
b:son	c>a5'=
b:sonntag	>I=YXN
b:sono	PZ8C=X
b:sont	MA@=YW
b:sorry	[D7F8V
b:sort	]J8D3W
b:sortie	5G:GbP
b:souscrit	KI:IHf
b:special	8J0HZe
b:speed	MM>JD_
b:spend	&Bg?IJ
b:spent	VAgG15
b:splatnosti	cF@D@A
b:split	hGBM]3
b:sport	LGCE;c
b:sportello	7DYZ1Z
b:spot	OM[J@Q
b:spread	h@CAU?
b:spring	Q=7A?a
b:spätesten	P:8f7R
b:square	IK>J9a
b:staan	a]4E@E
b:staat	>TPG/c
b:staff	5B<BGl
b:stage	hKKKG9
b:stair	FMHNaE
b:stall	2JOHC^
b:stamp	a?bA98
b:stand	P8R8HX
b:start	O=??Ob
b:stata	C=:LDn
b:state	LCUG>S
b:statement	3B3IL~
b:station	1G>CSh
b:stationnement	<CaH<Q
b:stato	A>9G:q
b:statt	AaAI[B
b:statu	8HeIDM
b:stay	JNX:2U
b:stefan	JK]L?I
b:stellplatz	9Ki?J?
b:step	UF9H]F
b:sticker	<9iF:E
b:stijgt	DD3H@o
b:stitch	0B;H<s
b:stop	M<a[D@
b:stopp	,9T>:d
b:stoppen	GFFh>B
b:stopt	@<jO9:
b:storage	<AhAVB
b:store	DHXFa?
b:street	+DEEOe
b:strike	6F5JDu
b:string	9GWH_G
b:strom	9H=J@n
b:student	8=]B/_
b:study	KNbME?
b:su	HLW=OP
b:sua	K>T4;a
b:sube	A@BDEj
b:submit	>KABbK
b:submitt	IH6D_K
b:subs	aFVD<B
b:subscription	GZgK.?
b:such	UJ:H@^
b:suite	5B6J?w
b:sul	8@<@9p
b:sulla	<_1;N[
b:sum	kS@B0A
b:summary	6E5KKr
b:summe	U<HEFT
b:summer	O@5H^X
b:summon	;L7KdK
b:sun	:@3E_P
b:sunday	X7+PbH
b:suo	.JiCU?
b:supper	8F:IPl
b:supplier	KK;G9a
b:supply	7E6I9t
b:support	AGdJ=B
b:sur	LWI8ZI
b:surcharge	bI:J<G
b:sure	lJ@H5<
b:surgery	WI8I/a
b:sus	;@5XdG
b:swap	SG8Kc@
b:sweep	7Ce?;M
b:swept	=G;KGm
b:swim	EMRH@X
b:switch	"4NhMR
b:system	?GDKYa
b:sábado	BA?Gi@
b:t	I7Y[HG
b:ta	<VYDZA
b:tab	iJCMA9
b:table	JF2BaR
b:tablet	>FaK^8
b:tag	*aXV_=
b:tagen	TI4EAa
b:tagliando	OC<=a<
b:take	gS=9FK
b:taken	Oc=>=T
b:taking	^<6HaE
b:talk	2GRE<f
b:tank	XCcEO9
b:tap	XI@KSK
b:tard	U>KRSG
b:tardar	a;4aHC
b:tarde	W9Ra:8
b:tardi	TA<^?K
b:tarif	KP>=8h
b:tarifa	F@5ECm
b:tariff	8>gG>B
b:tarihi	cB8G=C
b:tarjeta	HZaM0D
b:tarn	;I@MaI
b:tas	INJOEc
b:tax	XDW9:Q
b:taxi	NG]H8M
b:tb	=H[IIX
b:te	UJ-KE^
b:tea	CE:G[U
b:teacher	8JGDPb
b:team	PBS?^D
b:technician	?J;JU[
b:technicien	BC4FeF
b:tecnico	C@@EdC
b:tegen	fOR:P9
b:teilen	V?KPZE
b:telefonata	@XXQ>>
b:telefoontje	AHa]6:
b:telephone	MC9C=^
b:tell	"L5ah:
b:teléfono	3ANZ<Q
b:tempo	aE7@=Z
b:temporada	<GKF;_
b:temporary	4KaE8O
b:ten	J<UTDP
b:tenancy	8BaE?P
b:tenant	9@96c^
b:tengo	@HiB=<
b:tenth	iA8E9A
b:tenzij	VI:h>6
b:term	T@g@3J
b:terme	>@vF<,
b:termijn	QbOA5A
b:termin	k8?:8F
b:termina	M,a6NH
b:terminan	@UaID=
b:terminat	4AoC5<
b:terminate	<Cf[;@
b:termine	L/fTN7
b:terrace	?I?LZP
b:terug	6[7?]K
b:teruggaaf	5IMNNl
b:tessera	>G]FDR
b:test	&=F>Qi
b:tetanu	@JZI=]
b:text	,EO<_N
b:thank	R>;I<_
b:that's	ePa9A0
b:their	FC.FaX
b:them	M7VPRH
b:then	I-JUP^
b:there	C>J?Bh
b:there's	H@;I<d
b:therefore	b:UICC
b:these	a:]IB;
b:they	>=k?L=
b:they'll	7DOKo0
b:they're	dFUJ^5
b:thing	8[NFe?
b:think	>L=?q=
b:third	mE0ER7
b:thirty	aFaJ9;
b:this	TWM@JQ
b:those	f>P8AD
b:three	e3J</N
b:through	E.lJ7F
b:thru	17e?6K
b:thu	=F;D_R
b:thur	E?P@PW
b:thursday	Z:BVZC
b:ti	MWE9a?
b:tick	aJ7E[H
b:ticket	2<V6cM
b:tien	6Z]W0>
b:tiendra	FE?J>g
b:tiene	U>IZFQ
b:tient	;L=@@j
b:til	8J^KBR
b:tiling	KB>NJ[
b:till	J<Z77Y
b:time	gJ7KCH
b:timetable	9H5E>s
b:tin	YLJK]<
b:tip	@HQJ?Z
b:title	:J8I2y
b:titre	?EQH9[
b:to	L@YLXM
b:today	KDYB8W
b:todo	Y>582e
b:together	WQaL;9
b:told	:H4WNo
b:toll	<ZPCWO
b:ton	5:=ANm
b:too	LA8HaL
b:took	0DYI;b
b:top	PdF>/K
b:tope	fC7P>E
b:tot	29SKO]
b:tour	.F2E6x
b:tout	;H]EWD
b:toute	MCI4.h
b:toward	/HYAdJ
b:town	JB7ICc
b:trade	@G_B9P
b:traer	_E?>]:
b:train	:D[@-a
b:tram	<KNKEa
b:tran	:KBMHj
b:tranche	g>3?7E
b:transaction	DB;H:k
b:transfer	J=]DDY
b:transferencia	Q67;<]
b:transferr	7BBNKk
b:travaux	SG@K<Z
b:travel	8Af>HN
b:tre	V=f?P>
b:treasurer	bAME2H
b:treat	.HKD>h
b:treatment	3DLC]R
b:tree	7A<IX^
b:tres	W5F=ZT
b:trial	Q=SB8R
b:tried	=GKNJh
b:trimestre	N9M=TS
b:trip	5@_A;U
b:troi	GWU@?T
b:trotz	KNFMMb
b:truck	9I9I>l
b:trust	LJbL@I
b:truste	ZMFM=Q
b:try	c65F9N
b:ttc	:U@FJ_
b:tu	AYf5HC
b:tue	=E7HbK
b:tues	fC6EVC
b:tuesday	G1BMdN
b:tuition	pGFJ>6
b:tun	8bRSR7
b:tuo	8SU?SM
b:turn	Y>S],E
b:turno	;9PF5h
b:tussen	<C8H4t
b:tv	EIAH=h
b:twee	jWFC<6
b:tweede	TT9C-a
b:twelve	@EaRBO
b:type	8?<JFo
b:tyre	=JLKB]
b:técnico	<B<Eh=
b:término	?Er?<4
b:ufficio	6FS_W@
b:uhr	4<L=@i
b:uit	19[RVG
b:uiterlijk	^*;Ya2
b:uiterste	]::_A>
b:ultimo	aOF<4P
b:um	aF?aJ0
b:un	Z<GcM@
b:una	YKKc&C
b:under	YLSY*F
b:une	?XT:HW
b:unica	aH>D;R
b:union	CFSKIa
b:unit	6;b?KT
b:university	9HaL=K
b:unles	gM4{K"
b:unpaid	c52@3Q
b:uns	2QT[_2
b:unser	;<R8VX
b:unsere	8D6ENk
b:unserer	SJZ95W
b:unterricht	_@>G_;
b:unterrichtsvertrag	<Bb<=P
b:untersuchung	?MFLJc
b:until	?=cEAV
b:updat	4AX@@a
b:update	K:*CU]
b:upi	HLBKEa
b:upload	0I3BxA
b:upon	aLZMJ>
b:upto	cAbE66
b:ur	EAlA9B
b:us	M>L]aB
b:usage	EN@MFf
b:usd	V?SE<P
b:use	?6n)HG
b:used	"?k>,Z
b:using	8G_D;V
b:usted	l23DKQ
b:usual	b8AMFR
b:utrecht	EG:JCh
b:uur	GKC][8
b:uw	1"aFTV
b:v	J=:BQb
b:va	E5^MXD
b:vacacion	?G8G6p
b:vaccination	3DWCl9
b:valable	9Ba<LN
b:vale	*@a4YH
b:valid	7AY@BX
b:valida	aYJC=F
b:validity	>>c?IC
b:valido	ZIgFC8
b:valt	@H[FAP
b:valuation	9G9I_S
b:value	1>KC_]
b:valuta	5CB>Gn
b:van	DEW;QZ
b:vanaf	0NJ<Hd
b:vast	:@OTXP
b:vat	Na7GEL
b:vehicle	;?jFH@
b:vence	k2f@3*
b:vencida	>ECNLe
b:vencimento	Oa7DHK
b:vencimiento	]Ud=1-
b:vendredi	D=OWNL
b:vente	JMHMDb
b:verliert	KIaLI?
b:verloopt	@?WE=T
b:verlängert	>WcI?>
b:verrà	:fGDX8
b:vers	9<=HTa
b:versammlung	HNHNKa
b:versare	lILLK4
b:versato	G??A<d
b:versement	J6S>;]
b:verser	mBAGE8
b:versicherungsteuer	@KKOOb
b:version	A?JF9e
b:versé	8<=GCp
b:vertrag	H=QEGW
b:vertragsbeginn	CB2=Gs
b:vertragsende	;<]^8;
b:vervaldatum	j?:JCB
b:vervalt	:@dI>C
b:verwachten	bAHM_7
b:very	YD8Gb9
b:verzeker	Q@JN@Y
b:vi	>C2G5y
b:via	KP@UFW
b:viene	:PS4cG
b:vier	KGUZF>
b:viern	cE3^R5
b:view	<JCLU_
b:vigencia	XCd@8A
b:vigente	GLcIBA
b:vigor	8DVG=X
b:vigore	MH@LFe
b:vigueur	XERE<R
b:village	6IZJ_@
b:vindt	Ba>JFI
b:virement	36?BBy
b:visa	OOC=2_
b:visit	9?SAMa
b:visita	@EFC]M
b:visite	>J>F_N
b:vivienda	;IWIGR
b:void	4AiCME
b:volgende	NP9AUK
b:voluntario	aK7JIF
b:vom	8F@DC{
b:von	PEaD>U
b:voorwaarden	GH<J=g
b:vor	_@FC0T
b:voraussichtlich	7A[G?V
b:vorauszahlungen	u=EGF+
b:vorstand	DG<J[R
b:vos	LaS8TA
b:vote	%H6<oV
b:votre	4PaLOM
b:voucher	/H9GQo
b:vous	D?3MYe
b:voyage	<EdH:D
b:vrijdag	Z8a?V9
b:vuole	SHSg82
b:válida	;DaA?N
b:válido	@LYB@Q
b:vóór	M-FRd@
b:vôtre	@JeF=D
b:w	D@UEaE
b:wage	W56FTQ
b:wait	TG<BF[
b:walk	2IVH4Z
b:wallet	[>EA?Y
b:want	_<AHX<
b:war	QA/CQ^
b:ward	;G9L>p
b:warehouse	BMHNFd
b:warranty	0@hB/C
b:was	%D0GA~
b:wash	<HRK:c
b:wasser	Y97F;a
b:waste	I>CJAe
b:watch	0YP=4a
b:water	PPO@;W
b:wattle	CL;KBd
b:way	3a4=S^
b:we	WW9P<Y
b:we'd	[G2TLM
b:we'll	Rb0>KP
b:we're	W<F@SS
b:we've	E8[KMQ
b:website	E@fES>
b:wed	U>1?dC
b:wedd	QE8FNY
b:wednesday	M>+HaO
b:weds	YECL^@
b:weekend	1G4>6x
b:weer	CBMSb;
b:wegen	CI>MHm
b:weight	@LFLDf
b:weiter	NcU9CB
b:wel	PB]Q*K
b:welcome	8J3FZa
b:well	:YUHJQ
b:wenn	a<Ic63
b:went	7=2J=y
b:werden	Ma+9)Q
b:were	<E<G3w
b:wet	=G?K9n
b:weten	=FQVT?
b:what	Qo,;^5
b:what's	eD>IP<
b:when	xQ+;E;
b:where	=LaI9Q
b:while	=LSJCY
b:whitlock	<CBMJj
b:whole	OHPU;X
b:whose	qKDI?0
b:wi	DKBLHb
b:wie	]NNXF?
b:wieder	<B9CaK
b:wij	eGBLOA
b:wil	XI8c=?
b:will	>YQ>=b
b:wilt	VL@D_<
b:wind	7IaE@K
b:window	NBSE8X
b:windscreen	UIgMB8
b:winter	R>:BTU
b:wiped	5BaLAH
b:wir	NhNFCD
b:wird	Jn64"S
b:wish	YLZ[I1
b:with	[LU?SB
b:withdraw	C71Gq;
b:withdrawal	g[1A]/
b:withdrawn	??[I<W
b:withhold	GNVL:Y
b:within	J@2@O_
b:without	U94AeM
b:witnes	<LAMFj
b:woche	aI>I@Q
b:wochen	bGaV<(
b:wohnung	=JTKGX
b:won	?LFNEi
b:won't	E8T9(a
b:wordt	U^-S8V
b:work	2@]<Aa
b:workshop	>K=L@m
b:would	f><:OH
b:writ	3KDaa6
b:write	,J7eY=
b:written	G=@aHT
b:wrong	4M;GnK
b:wrote	7I:KAw
b:wurde	/;I>3n
b:wyke	KJFMHb
b:wäre	CG3FDn
b:x	7@UG9^
b:xx	RWGH?P
b:y	=VSLSK
b:ya	4@;O?n
b:yard	>K8MUj
b:year	LHZN=N
b:year's	=LFAV[
b:yearly	GPNQ7Y
b:yellow	9LaBYB
b:yes	=IQ:Ea
b:yet	=GOZ>T
b:york	eDNOL>
b:you'd	^D4VJH
b:you'll	2?Y6,p
b:you're	_7W-_5
b:your	CHkEML
b:yourself	]H:C_6
b:yr	KOhBU3
b:z	OFKI@X
b:za	A?5=aR
b:zahlbar	i80>6G
b:zahlen	XB@@:Z
b:zahlung	[@5;8X
b:zaragoza	CI@MHe
b:zaterdag	<D@CcF
b:ze	BaaW83
b:zeg	AG;e7P
b:zeggen	LG:_=H
b:zeitraum	R=0FBh
b:zelf	HCX>f7
b:zero	XKaMG;
b:zes	E@4H<o
b:ziehen	Mj@D>3
b:zijn	M8%Y^N
b:zinsen	9LFBGi
b:zit	>Fc6UA
b:zo	NFC>Ta
b:zoal	7a_KD5
b:zondag	9DGbf.
b:zone	AF_D4U
b:zu	jA.F-S
b:zum	F9OISX
b:zur	880@W^
b:zusätzliche	BIMNOa
b:zwar	Q?Ma4N
b:zwei	m9FA2E
b:zwischen	EH<B8r
b:zähler	BICLAi
b:zählerstand	GL=CaU
b:{x}	LHaDNO
b:¤	e^:F<R
b:ª	Y65@TT
b:º	Oa'BaB
b:à	Y<KPb;
b:ça	cUYDA6
b:è	TB[5^A
b:échue	I8FHEb
b:échéance	VP_=;;
b:écrivez	@JZZL4
b:édité	DEBMCh
b:émis	@JDNBk
b:énergie	GHCJFg
b:était	5F:DDo
b:été	93-P7y
b:één	aG]LD;
b:être	?A>DgT
b:última	7?P77d
b:último	_LNV4H
b:über	9LY>4Z
b:überweisen	W::75a
b:überweisung	GC;B:c
b:übrigen	3<D;aY
b:जन	CLLMKa
b:त	cHBJE@
b:थ	cHBJE@
b:द	ZC?G?M
b:म	CLLMKa
bb:# #	FBKN;e
bb:# %	N8O=,a
bb:# .	XgODO5
bb:# :	PKtSB2
bb:# ;	EDWK@Y
bb:# a	LYa8)I
bb:# abc	:E[ICK
bb:# actual	GMJNLa
bb:# al	&9";lJ
bb:# am	O6b@W=
bb:# ante	iI6I5?
bb:# are	NJdK?>
bb:# au	>J<HDk
bb:# avant	MH:jH8
bb:# b	"?c?TE
bb:# back	=G;@0o
bb:# becom	cMMON>
bb:# before	_C%=XK
bb:# bill	2K]KLO
bb:# bis	5J6CJr
bb:# by	wL3K:;
bb:# c	6KIMGg
bb:# cad	BHKNNc
bb:# can	RMeKH6
bb:# cash	=FMNOe
bb:# charg	19CKMs
bb:# come	V[5KJF
bb:# con	X;7JF]
bb:# credit	=IGNMi
bb:# das	EJhHI<
bb:# date	:H6JCx
bb:# dated	6NMNMk
bb:# datum	@NKMEf
bb:# days	_<[IH>
bb:# de	IJAA;e
bb:# del	(CW[CW
bb:# delinquent	eFKON=
bb:# di	8F@Z_F
bb:# dollar	iJ2G1M
bb:# du	BMENNd
bb:# due	TA@HWN
bb:# e	b%0ARM
bb:# el	QgOI:9
bb:# en	F@K54i
bb:# ends	BMiKL;
bb:# entro	qCEG@1
bb:# er	YU=FGE
bb:# eur	mY'@-?
bb:# euro	Sb+5#Z
bb:# expir	;HcLLD
bb:# f	aI<G=P
bb:# first	9HLLL^
bb:# for	X=K@.U
bb:# from	W_K=<B
bb:# gb	BIcKCB
bb:# goes	F],JEW
bb:# h	TDZF%S
bb:# has	aI5G8R
bb:# hrs	?IWJ]G
bb:# if	aH@T3P
bb:# il	A^RLY>
bb:# in	HR1GVY
bb:# is	}EDE50
bb:# issu	:KTMFa
bb:# ist	=LRLf8
bb:# kg	UD<I@V
bb:# km	?LEMEh
bb:# kr	]G?KBH
bb:# ksh	jF=LL8
bb:# kwh	@J@MIe
bb:# kč	dEBJF>
bb:# last	RG.HcD
bb:# le	@LIMJ_
bb:# leav	^W[DH0
bb:# m	;[OG]C
bb:# maanden	7QlG@7
bb:# mese	<7rEE3
bb:# mesi	@AT:@Z
bb:# mo	>E>JDk
bb:# mois	?CbAY<
bb:# monate	>GhWE2
bb:# month	=-nC7J
bb:# must	[H;U/N
bb:# nd	O]CG=M
bb:# niet	ZKE=JK
bb:# no	[G<;?Y
bb:# of	LUKE8V
bb:# off	YE5ICW
bb:# on	]i?EE=
bb:# op	O;7@EY
bb:# order	?LDOJg
bb:# p	BCcC<M
bb:# paid	>A4KGk
bb:# parte	@^BMKI
bb:# payment	l?MNK6
bb:# per	W3SHAQ
bb:# q	BNFOKd
bb:# r	=IULJV
bb:# reach	=FTIEf
bb:# receiv	0ILMJt
bb:# reduc	bOOOO@
bb:# reward	=JeNN<
bb:# s	S@4EWT
bb:# sat	RF?M:Z
bb:# scadenza	l-WML:
bb:# se	AbGH;Q
bb:# shall	@AEHHg
bb:# should	BH>LWa
bb:# so	H^TE7I
bb:# st	UV:H]@
bb:# stand	MM8NCc
bb:# start	_HZNH<
bb:# tagen	WJ4EBY
bb:# te	XGGG=S
bb:# th	GX)IJ]
bb:# that	4FJMHo
bb:# the	U<OKaE
bb:# this	9JCLIj
bb:# through	^H6H?J
bb:# till	5I<MGp
bb:# to	tC"CGF
bb:# tot	KNAZ^?
bb:# uhr	7APB)i
bb:# uiterlijk	n;BFA7
bb:# until	<F7MEl
bb:# up	jMCLD7
bb:# uur	IME]S<
bb:# vencimento	aHNPPE
bb:# vom	CLFNIj
bb:# was	K8=LGd
bb:# week	KFQHaB
bb:# were	/JMMIr
bb:# which	JW=JAY
bb:# will	ORFE<V
bb:# wird	6aQEHN
bb:# within	BLCMBb
bb:# x	@CVKFU
bb:# y	<YJG=X
bb:# year	%>b@/U
bb:# your	>LdNMC
bb:# {x}	LNpC4@
bb:# ¤	[]9=7Q
bb:# ª	S8@HVT
bb:# º	Ta-C]9
bb:% by	dONOM=
bb:% off	<F<JCm
bb:. bis	5F2J_a
bb:. by	XL@M_9
bb:. date	=KANGl
bb:. on	UFeI8>
bb:. {x}	PGSK=S
bb:. ¤	Y_:HCC
bb:: #	TQSH6S
bb:: between	GKGNbC
bb:: dal	@F5FZU
bb:: de	UZ:@@[
bb:: del	ZCHC5U
bb:: der	=BJB>f
bb:: desde	_F2IAR
bb:: die	XH]<T=
bb:: du	>FTI2W
bb:: due	pJBNV+
bb:: el	5i?G=K
bb:: from	?I_KDH
bb:: hasta	YEa:5F
bb:: il	FFaFk.
bb:: invoice	5MMOIl
bb:: it	BOfNH;
bb:: la	]VPI:F
bb:: last	5FPIDj
bb:: le	@bVKZ7
bb:: mr	EMDM<k
bb:: no	HI7?4i
bb:: on	8D9MFr
bb:: r	mFKOK5
bb:: saturday	9H>KWT
bb:: the	I_CB+Y
bb:: thursday	<L@K[M
bb:: we	?VIG9c
bb:: you	hDZ;-8
bb:: your	b<eDN.
bb:: {x}	B:pAGD
bb:: ¤	aC:F>K
bb:: à	=J8VaN
bb:; #	dICN<@
bb:; el	:c:I=N
bb:; it	NCDADa
bb:; the	a<^D3E
bb:; we	QA8a:T
bb:; your	CJ<M^Q
bb:a #	@Mj?T:
bb:a c	a?AMEG
bb:a card	mHDA8J
bb:a check	iJ9:1O
bb:a cheque	jGCE5A
bb:a copy	<MWJi6
bb:a head	dJ>KKE
bb:a la	LPOQ3Z
bb:a m	=G^D;N
bb:a member	UL_E?D
bb:a month	QXGaIE
bb:a más	a;4aHC
bb:a new	L9a>6R
bb:a pagar	hJIFG6
bb:a payment	q=GJE4
bb:a su	?aWIBD
bb:a tu	DZ;KaO
bb:a week	dDJLJ?
bb:a {x}	aDGW?D
bb:a ¤	T9FJL]
bb:a été	@32>=y
bb:aan de	FD?LUY
bb:aan m	5IMNNl
bb:aanvullende verzeker	=DT;CW
bb:ab :	.kYI<7
bb:ab am	^KNMN8
bb:ab dem	?75F?s
bb:ab {x}	]==JaM
bb:abc #	:E[ICK
bb:able to	TL^D8E
bb:abo bis	MOg8JH
bb:abo läuft	MNaHNA
bb:abonnement est	C?Z:GY
bb:abonnement se	JKbBLA
bb:about our	BL?HbA
bb:about the	7JDJaW
bb:abre el	;CUJBW
bb:abrechnungszeitraum :	CL@MEi
bb:abrechnungszeitraum {x}	HNBLLa
bb:abzug bis	cMJIH?
bb:acaba el	S=qA5(
bb:accept it	TN9If9
bb:account #	=@JNNk
bb:account :	,=7JYn
bb:account and	8gBMKC
bb:account are	5IKK^V
bb:account before	UI?]6T
bb:account by	X8RN"W
bb:account ending	HL@NMa
bb:account for	N@<J@c
bb:account number	cMJOJ?
bb:account on	VS-P@O
bb:account to	aD=IBK
bb:account up	aNALDN
bb:ach deposit	:KOOPf
bb:actual read	IMGNIc
bb:addebitata il	?QCKA[
bb:addebito in	H_HML@
bb:added to	DZ@NJW
bb:af op	3Zf<.@
bb:after the	JD?IXX
bb:after your	AJFMGa
bb:again by	?JAMOd
bb:again from	IMIM=i
bb:again on	ZESF"P
bb:agreement come	KNgML:
bb:agreement dated	IM:JKi
bb:agreement is	DLKJIa
bb:agreement sign	;K>LGl
bb:agreement you	3KWLGZ
bb:ahead of	^IAM@K
bb:aid certificate	KN@NaU
bb:al più	TA<^?K
bb:al {x}	=C:ABn
bb:als u	QKX_;0
bb:also bis	^KVRA;
bb:am :	:=hI)L
bb:am samstag	HKFLg=
bb:am {x}	fH(>bD
bb:an der	KIDMJb
bb:an end	;IYIDN
bb:ancora fino	>JX=YD
bb:and #	4E7M?t
bb:and a	8J7HLk
bb:and come	ZHaL>E
bb:and content	DK6LGn
bb:and ending	@LiNL8
bb:and ends	HMaNKB
bb:and is	n>NJ[,
bb:and it	WJIJ;W
bb:and no	hMY?=0
bb:and on	eEOKF:
bb:and pay	aG<K<I
bb:and reopen	CLEMDg
bb:and return	>MZ@MS
bb:and runs	JMhMK7
bb:and send	2L<Jw+
bb:and should	MJ8K5h
bb:and the	V5cD^7
bb:and then	aLJOMF
bb:and we'll	Q;9MaK
bb:and will	(=V>;j
bb:and you	[KRJ8H
bb:and ¤	bCTLK=
bb:annual meet	<IFL+v
bb:another #	?JXH<^
bb:ante de	aGTe;/
bb:ante del	V0ITg7
bb:any branch	VL@JYF
bb:any day	MG9H1j
bb:any time	YG;aBJ
bb:anyone who	KMGLDa
bb:anzahlung #	QKGH?X
bb:appear on	;LGL=j
bb:appli from	IK<NLg
bb:appli until	>LfJA?
bb:apply from	KLANIb
bb:appointment is	LMHNg7
bb:apr jun	kFHHD5
bb:aprè le	@AeS5@
bb:are #	gMFNH@
bb:are back	COMOHa
bb:are clos	;L;LEq
bb:are due	aE5Ja?
bb:are in	@KJK2g
bb:are on	1KQH_I
bb:are open	BM?LaF
bb:are those	JJ?LGa
bb:are to	BL?JPa
bb:are up	OLmNF3
bb:arriv by	NK@DJZ
bb:arriv on	7I;MIr
bb:arrive by	OC)<N]
bb:arrive à	=GaFCF
bb:art .	>DYDaC
bb:as a	DJtF[(
bb:as at	9G7LFn
bb:as follow	7JJOMj
bb:as from	<>]KKI
bb:as of	-C@JH~
bb:as on	AJ8NGl
bb:as you	TIaE=E
bb:ask for	HG;D_P
bb:asked for	T@2E4X
bb:at #	aAiCS1
bb:at :	INIODc
bb:at any	[J3Bb>
bb:at least	@GUCKZ
bb:at mine	@LGLd@
bb:at noon	]HVH4E
bb:at our	1LXFQa
bb:at the	jRF<S8
bb:at your	P>HF:a
bb:au plus	V?ISTF
bb:auction on	:MGODj
bb:auf den	9@eT8B
bb:auf ihr	1DABIo
bb:aura lieu	Ac>IPH
bb:aus :	7GCKLl
bb:aus den	LJ7IJi
bb:auszug aus	ML;JJe
bb:automatically on	Z9J9HT
bb:autopay schedul	6n@GE5
bb:avant le	P2ETaG
bb:avez jusqu'au	[H8Ja.
bb:away on	PBaICC
bb:b #	MCWGe4
bb:b .	=GiK@;
bb:b f	7DAMDl
bb:baby is	9JCM4m
bb:back at	7IdEY;
bb:back by	=F&NZ[
bb:back for	NL_H9K
bb:back from	VM?JVL
bb:back in	XKJGb:
bb:back on	Z;QDNC
bb:back the	FM5DeG
bb:back to	;HBCdR
bb:back with	LM;LaN
bb:balance #	N:?JE_
bb:balance as	?HGOOg
bb:balance at	:LHMKh
bb:balance by	a<KMJP
bb:balance due	mJKNF3
bb:balance on	)VAMJe
bb:balance ¤	a=KNLI
bb:banco el	Xe;GA4
bb:bank account	2XTNUP
bb:bank by	OC@ELW
bb:bank holiday	aD>LDG
bb:bank on	]a5JA;
bb:bank transfer	=GEKDh
bb:bank will	t;:MI/
bb:basta una	B<ZW@A
bb:be able	TL^D8E
bb:be added	EX8MDa
bb:be back	IH,FMh
bb:be bill	mO=MN0
bb:be cancell	?JiIM:
bb:be charg	Ws"FD3
bb:be clear	nLCJB2
bb:be clos	7FDLDf
bb:be collect	0U9J7a
bb:be credit	R?;ME_
bb:be debit	]V;LDA
bb:be finish	=LBM?g
bb:be given	gNGMD;
bb:be grateful	hMKLD9
bb:be hand	:F9DgT
bb:be held	;KHN]N
bb:be here	aMCN;L
bb:be in	[?NO"]
bb:be lodg	aA3Gb3
bb:be made	VE>CNT
bb:be mail	8L:D>s
bb:be no	LNKNHa
bb:be off	8GXF9c
bb:be on	<4<GmH
bb:be out	5I^I6U
bb:be paid	kF"I?N
bb:be post	CL<OGi
bb:be put	Q@]H[>
bb:be ready	AH>N]O
bb:be receiv	dK;BP>
bb:be releas	BKFOIc
bb:be renew	9C]?AT
bb:be replac	BNaJ;S
bb:be return	9MDK_O
bb:be seen	VMDK=[
bb:be sent	FE?IWX
bb:be settl	aK6I9J
bb:be shut	?L9NIn
bb:be spent	5KhJ9@
bb:be taken	Jk9FNF
bb:be test	LNAOIa
bb:be there	SIDK9_
bb:be used	2FiD5I
bb:be with	GC%YK_
bb:because you	>G7NCm
bb:bedingungen stand	LL:GJg
bb:bedrag staat	7BLKLi
bb:bedrag uiterlijk	gLJHD9
bb:bedrag van	Z4LNMM
bb:been on	KN9NIj
bb:been paid	NNYH^9
bb:been receiv	iNJ]?0
bb:before i	fLLLK;
bb:before it	<LF[>b
bb:before midnight	@JOKCa
bb:before the	lEDX"B
bb:before we	[D<ZMB
bb:before you	rH/I69
bb:before your	eIG]74
bb:before {x}	SK<@GY
bb:began on	CI:IBk
bb:begin :	JKCLAe
bb:begin on	4DMIgD
bb:beginn balance	@LOOPb
bb:beginnt am	EJAKGe
bb:begint op	FA@G6l
bb:bei uns	HKfG>?
bb:bei zahlung	gMCFB<
bb:beitrag #	3OILMh
bb:betrag bis	aEFDBH
bb:betrag dankend	E@JMLa
bb:betrag von	3iLMNA
bb:between {x}	=GNKVW
bb:bezahlt am	:HJMOg
bb:bij de	=Xc:Q8
bb:bij ons	XKQT7T
bb:bill :	OY>MGN
bb:bill by	_LCH:J
bb:bill no	<MKNNi
bb:bill period	0DEHHl
bb:bill to	kM;LH6
bb:birth :	KNINMa
bb:birth date	JNGNKa
bb:bis #	1G/D4{
bb:bis :	VJ[=6H
bb:bis einschließlich	MHDaQ:
bb:bis freitag	aMFU=D
bb:bis zum	O@?Y[K
bb:bis {x}	dD5]@R
bb:bitte bis	U@NWU(
bb:bitte zahlen	kMJG>7
bb:bitte überweisen	hMGHD:
bb:bitten um	GKB?d>
bb:bloccato fino	?G9GAn
bb:blood test	GN@Mb>
bb:board meet	JMLN9g
bb:boiler man	7MIL[J
bb:bond matur	@IaH@J
bb:book #	DM?O@l
bb:book :	AL<N:m
bb:book before	1K@J2s
bb:book by	"If@:^
bb:book for	LC,J_R
bb:book on	pI5L75
bb:born on	HNIOMa
bb:bought on	EEDNOd
bb:box #	1C_@=P
bb:breakdown cover	:IPLMX
bb:bring a	QJ@F9c
bb:bring it	<JFMX[
bb:bring this	ML<J9h
bb:buchen ihn	;cNNNE
bb:buchen wir	Y_BHH0
bb:but only	AMbHY=
bb:by #	JAYW^6
bb:by :	aBMU;M
bb:by bank	AJGLEc
bb:by card	>;BKIi
bb:by close	ZJ5GFQ
bb:by direct	0bHJ>O
bb:by fri	[K>WP:
bb:by our	aM>J?H
bb:by paying	rKBG>-
bb:by sat	nNHI<4
bb:by the	[9TP?G
bb:by us	6@WB8a
bb:by you	xC6G32
bb:by your	5GHNGn
bb:by {x}	OD"NDc
bb:c #	^>[F8@
bb:cad account	BHKNNc
bb:caduca el	49aD=L
bb:calendar year	_LDM>I
bb:call for	eZ^D:3
bb:call on	TC5IWX
bb:call us	IHS[V-
bb:came on	BMHOJd
bb:can ask	;NBH^O
bb:can be	;=Y<>a
bb:can do	3H7@Me
bb:can hold	cL8G6P
bb:can you	[LY;S,
bb:can't be	;GrL:0
bb:cancel by	;J6a_2
bb:cancel your	?IHHL]
bb:cancele ante	FM@aGC
bb:cancell on	FKJBMa
bb:cancellation until	BG<3aQ
bb:canone #	:TDLG[
bb:car park	JM>M8i
bb:card #	XI0KJ]
bb:card again	c56KIP
bb:card by	[4#>IX
bb:card in	37GIJk
bb:card on	bH/BDM
bb:card payment	Jc?LI@
bb:card valid	KJiLJ4
bb:card you	=DQK^L
bb:cargo a	:Y?DJS
bb:carri on	ZFBE7[
bb:carte de	ACdH9X
bb:carte le	B]@KKL
bb:ce lo	?FQMXD
bb:cease on	@F_LHF
bb:cease to	9JvK<*
bb:cerrado el	KJBKDb
bb:certificate is	GM]J>I
bb:certificate valid	MOgOM7
bb:cette somme	a;AC=J
bb:chang on	[IXLG@
bb:change on	?JHM<g
bb:change your	6E]Cd/
bb:charg for	=KGLLh
bb:charg from	FDGKNe
bb:charg on	Rh9CF5
bb:charg to	I_1HKM
bb:charge :	a<=IAP
bb:charge for	^B8I>S
bb:charge of	:;9CAo
bb:charge {x}	6A?MLq
bb:che il	EH=K>j
bb:che la	CD5Hn7
bb:check by	rL<A:.
bb:check date	:LDOJm
bb:check in	IE4L[N
bb:check on	bH9MFF
bb:check out	-CPL?[
bb:check up	8I8LSb
bb:check will	:KCFDj
bb:chez vous	HK:IiS
bb:chf #	c?:?HK
bb:chiuso dal	MMELHb
bb:chiuso il	AJAKEg
bb:chèque n	>NOPOb
bb:cierra el	A?hCB?
bb:cierra por	FE:F8o
bb:claim of	EMLPMa
bb:class begin	LMLMCa
bb:class start	HMFNIa
bb:clear by	{J<F3*
bb:clear it	VODMX9
bb:clear on	:IDMFl
bb:clos :	6G>N=p
bb:clos balance	;EELLl
bb:clos for	II1H.u
bb:clos from	>M=MFr
bb:clos on	:;mCFF
bb:clos to	ZM/L;c
bb:clos {x}	EM<MBn
bb:close of	YEYC8E
bb:close on	:EYVa8
bb:coach leav	<KCKYT
bb:collect :	>BCL<n
bb:collect from	C8>LFi
bb:collect it	E<FMbW
bb:collect on	Bl=K;=
bb:collect the	^EIKZ?
bb:collect this	7kLNH6
bb:collect your	6=AKa]
bb:collect ¤	LcBMLE
bb:come and	6HTKCe
bb:come back	XKOL;N
bb:come by	cH>=/X
bb:come down	[K7KEQ
bb:come in	cH9[5E
bb:come off	KVoA75
bb:come on	"8(D]a
bb:come out	WP2J?P
bb:come to	?D^ESF
bb:coming up	iDXK>6
bb:commenc on	=IHLI_
bb:commenc {x}	BLkNM5
bb:commence on	:K8GHn
bb:como muy	R<S^;=
bb:compte le	YP=A?N
bb:compter du	:COF=h
bb:con efecto	IG7GGl
bb:con fecha	<H6a<c
bb:con la	=@RN.j
bb:concert is	:KIMZP
bb:conclud on	>IkJD8
bb:confirm that	>NBMDf
bb:confirm your	<K<MJe
bb:constaté le	:MJLAk
bb:conto il	DjDJH5
bb:contract eindigt	ONcKN<
bb:contract ends	MMQ?MT
bb:contract period	LNaKLC
bb:contract runs	LNAJKb
bb:contract with	<KM?IY
bb:contrato de	HLhJK<
bb:contrato vence	NNaMO@
bb:cosa importo	WaFEE2
bb:could you	oK>C:A
bb:council on	DMAOLb
bb:coupée le	HFIMDc
bb:cour jusqu'au	MMeJK;
bb:court jusqu'au	@Jq>9:
bb:court on	5I2JbR
bb:cover :	@HUIER
bb:cover from	FJ8KIl
bb:cover will	>LVIKP
bb:cover you	GN?IGd
bb:credit card	YG9MJQ
bb:credit on	?HCNKf
bb:credit to	XE<K:Y
bb:crown court	EM9MZN
bb:cs #	CMINKd
bb:cuenta de	:fBC>T
bb:cumple el	KFiHK7
bb:cuota #	lU<KI3
bb:current account	G@HLKc
bb:current month	>GDMMh
bb:current term	KMrMJ-
bb:cut off	jF=I?;
bb:cv ketel	BJNIBa
bb:d #	;EZHFM
bb:d o	FK6LGk
bb:d'ici au	a8PVL7
bb:d'ici le	]>7VNG
bb:da pagare	iILJF:
bb:da {x}	GG?G9k
bb:dagteken :	ALENHf
bb:dal {x}	3?^=ML
bb:dan moet	?MBT0a
bb:dankend erhalten	D?HMKa
bb:dans votre	CEGHHb
bb:das geld	iQ/,AI
bb:das jahr	i;FHL:
bb:dat het	aE@=DH
bb:dat kan	=EYa5H
bb:dat uiterlijk	8J=_@T
bb:data :	[C?KFL
bb:data de	HHDNKg
bb:data di	@QRFDT
bb:date amount	^7IIIG
bb:date and	HNINCb
bb:date de	9IRK@a
bb:date description	:DJKKj
bb:date detail	>JJNLh
bb:date du	<HYGGQ
bb:date due	iD9FS/
bb:date for	lERI_"
bb:date is	0EMa7W
bb:date issu	INFNMc
bb:date limite	a?MYA9
bb:date of	7EXHHa
bb:date s	4GaICH
bb:date transaction	=JMMKf
bb:date with	hNGNJ9
bb:date without	aMIMEB
bb:date {x}	_BaIA?
bb:dated :	:KDMFp
bb:dated as	JNAMLe
bb:datum :	5G:H<~
bb:datum splatnosti	cF@D@A
bb:day :	"DLC+p
bb:day before	^[:G:H
bb:day for	b=LA_4
bb:day is	PDdEQ>
bb:day of	2?[@0X
bb:day on	0MQ_TI
bb:day to	PD4[i(
bb:day with	:JVH6Z
bb:days :	e@6L>J
bb:days after	BJDC;e
bb:days and	<I]NWI
bb:days before	>aRX:L
bb:days of	FGOH5_
bb:days so	YL7L?X
bb:days that	EKbCQH
bb:dd :	QEFM@[
bb:de #	V5e73M
bb:de app	IMBZ8[
bb:de baja	;FeT=<
bb:de contrato	GJ>IBg
bb:de eerste	U_?AMD
bb:de emisión	ELIMId
bb:de facturación	CM9H^R
bb:de février	DLTL5[
bb:de la	BD<?Ho
bb:de laatste	RXbFC7
bb:de las	<HU^TB
bb:de location	MNdNN<
bb:de nacht	LKGMCc
bb:de nota	H^FL>J
bb:de nous	PJQ]N6
bb:de pago	aR=FEC
bb:de paiement	UbDHK8
bb:de premie	TX9EAQ
bb:de printemp	HICCFg
bb:de que	]K<]EB
bb:de su	Ci?Y7J
bb:de tu	@YZLDH
bb:de votre	HgC[],
bb:de week	GLGM>g
bb:de ¤	h1U@8A
bb:deadline :	RCA;e7
bb:deal on	<K>NLf
bb:dear mr	rEGIA/
bb:debit :	7SILA[
bb:debit credit	EHLMHc
bb:debit of	XXGKI?
bb:debit on	aS<H:E
bb:debit order	Mi<KE7
bb:deduct from	VlEMI0
bb:deduction date	tEGLI-
bb:del #	LDE<_J
bb:del periodo	:J_H>K
bb:del {x}	L=iHK>
bb:delinquent after	k=2HD>
bb:delinquent if	eMKLK8
bb:deliver on	GNIOe>
bb:delivery on	DMAMGd
bb:den betrag	HgGGG?
bb:den vertrag	:H?QZZ
bb:deposit of	bH?L8I
bb:deposit on	:GDOLi
bb:deposit receiv	:MONNh
bb:deposit ¤	]DKK?G
bb:depui le	/C4C8z
bb:der am	;GGMJh
bb:der betrag	__=D@<
bb:der vertrag	HKV;FU
bb:derrama #	_b8LC1
bb:derrama para	bIMKJ>
bb:derzeit bis	LOfJL:
bb:des {x}	HMJNJa
bb:description charg	AFLKMc
bb:desde el	OO3O6b
bb:desde las	JN1MGq
bb:detail amount	>KMNLe
bb:detail bill	MOCONa
bb:detail out	GLKNLa
bb:di #	LY<48b
bb:di via	JIQL>a
bb:di ¤	ND?L?e
bb:die #	KaYA?C
bb:die erste	K]9IAT
bb:die nächste	:SaJPH
bb:die rechnung	dHEFE@
bb:die übrigen	HLFIaB
bb:dies on	UDhH<8
bb:direct debit	"c3?Ia
bb:disappear on	;@aJ]<
bb:disregard the	?NJOJc
bb:do it	:J8T^S
bb:do not	CM:aNQ
bb:do so	cJZJO+
bb:dob :	<I>LDn
bb:doc no	>MJNMf
bb:doit nous	QH7aJG
bb:done by	AM2FaS
bb:done on	0EeJ;G
bb:door on	GJ@NLd
bb:door open	BOJOKa
bb:down for	aHGGX<
bb:down on	5E]KHa
bb:draft on	7aFNNW
bb:draw is	;JEN>m
bb:drop off	OBaE8K
bb:dt .	a@;J<K
bb:du #	2K=MAy
bb:du lundi	JKELBa
bb:du {x}	FBVE;Z
bb:due :	TJ_;b*
bb:due after	fJ=LLH
bb:due around	BJ>L5i
bb:due back	4H8HjB
bb:due before	EHcF/Q
bb:due by	K[dCBC
bb:due date	o;8FJ<
bb:due dt	aBFJ7F
bb:due for	0@a@DK
bb:due in	;>9DIl
bb:due on	];%HRU
bb:due to	"?XE=u
bb:due {x}	1<AHZk
bb:due ¤	lMMON5
bb:dès le	?@WD;Z
bb:e #	jG5F3F
bb:e .	U[XFA;
bb:e f	KFVL>R
bb:e il	KD;LFe
bb:e la	A8:FTb
bb:e mail	9@UTUS
bb:e termijn	M<DMIX
bb:each month	7f=MJQ
bb:each on	c8LNMB
bb:each payable	aNOON?
bb:each to	aKGK>M
bb:early bird	;K@MEk
bb:early on	=LBNLe
bb:ee ee	DKFI>e
bb:een jaar	EVFYX7
bb:effect from	8C[DGP
bb:effect on	:KXKDU
bb:effective :	CM@NHi
bb:effective date	_J%JIQ
bb:effective {x}	JLtLL,
bb:ein jahr	GNS[J@
bb:einer frist	@Ki8G>
bb:einlösbar bis	8A_?4M
bb:el ascensor	bIMKJ>
bb:el banco	Bd>IFC
bb:el contrato	;Bh:9D
bb:el día	MPQX@J
bb:el importe	UaHB<H
bb:el mart	RE5BUY
bb:el pasado	=A<MGk
bb:el primer	?^:JBV
bb:el próximo	>_RUH?
bb:el seguro	7FGIGg
bb:el viern	dF5_T/
bb:el {x}	LYJIe;
bb:electric meter	MOCONa
bb:email of	HNBNMd
bb:emisión :	AK@MGk
bb:empiezan el	GG>IM[
bb:en #	.CQ>?l
bb:en congé	@M8;:i
bb:en cour	FFpC>7
bb:en cuenta	SaBJa2
bb:en dat	;@PBF^
bb:en de	O@>E<g
bb:en dos	WZEJ7M
bb:en el	3EMNMa
bb:en is	IGDM@d
bb:en la	SU"_f=
bb:en op	?A[HZC
bb:en recepción	NI7Wg6
bb:en service	KM?NEh
bb:en su	aD=CZE
bb:en troi	K8LLL[
bb:en vigor	8DVG=X
bb:en vigueur	@KVK@[
bb:encaissé le	8KMONh
bb:end :	6JAFJc
bb:end date	;HdCFA
bb:end of	f>_W;1
bb:ended on	9G0GBs
bb:endet am	1>S_8H
bb:endet mit	BEZF].
bb:ends :	?@SD?R
bb:ends and	BObGGE
bb:ends at	?M_L@F
bb:ends on	&BfQ1J
bb:entitl to	9M7LGn
bb:entre el	D?>LDl
bb:entre le	?:>FYW
bb:entrichten :	_KKLH@
bb:entro il	a"EV]3
bb:entro {x}	SU2TNP
bb:er ist	[E@C>^
bb:er op	aA>BBP
bb:erste miete	FE@NDa
bb:es am	VC>G>a
bb:es el	]F@Re8
bb:es nicht	?NFXM^
bb:est en	GK@D=f
bb:est entièrement	IJELDa
bb:est valable	JLqJA/
bb:est à	^CSEa4
bb:estará en	GL8KAl
bb:et le	XaNDV:
bb:eur #	aIIKCH
bb:euro è	e?GMFC
bb:exigible le	g@CKE<
bb:exp .	<>MF>Z
bb:expect it	DMCF>b
bb:expect to	-J7E1y
bb:expir :	ZC^D??
bb:expir at	=NcNND
bb:expir on	*CbF=N
bb:expiration :	<FoLD1
bb:expiration date	9DYHFN
bb:expire le	ABVI4R
bb:expire on	.DFIeL
bb:expiry :	>HUGBQ
bb:expiry date	+DiECF
bb:expiry of	FLoMM0
bb:f #	KG@LHa
bb:f .	JE_J=G
bb:factura del	AKCFaE
bb:facturación :	EN<MJh
bb:facture #	:LHLGg
bb:facture du	CJINKf
bb:factuur #	<GGMLi
bb:factuur van	[@GIFR
bb:fait à	CI;J:l
bb:fall due	vDOE5+
bb:fall on	_>)G=L
bb:fattura #	GLJNMa
bb:fattura del	?J_KDG
bb:fecha :	&B>H@~
bb:fecha de	SJJ>VL
bb:fecha límite	gCA^B0
bb:fecha tope	fC7P>E
bb:fee for	?MCMGe
bb:fee letter	@LNONd
bb:fee period	?IFMNh
bb:fees for	bK@LKC
bb:fell due	?G;J=h
bb:fermé du	LM?MKf
bb:fermé le	IJAK@j
bb:file :	=EFMKa
bb:fill in	DNGLc=
bb:fin de	;EzD<(
bb:fin le	:@V=9W
bb:final balance	V_JNI5
bb:final bill	9MMMHf
bb:final date	rICNF/
bb:final day	EFXJ?Q
bb:final instalment	IA?LKa
bb:finaliza el	FIjGL8
bb:findet am	IJIM2o
bb:fine if	jNLLF7
bb:fine of	hKEL><
bb:finisce il	D>iIB9
bb:finish :	aJaJH?
bb:finish by	5G&G1|
bb:finish on	@?sC?8
bb:finit le	HFiBC9
bb:fino a	WDRZ8D
bb:fino al	J2WRGN
bb:first aid	?JCLDe
bb:first day	E@0GMg
bb:first half	N>MNDW
bb:first instalment	Q]NMN6
bb:first lesson	:=@HhJ
bb:first of	fQ@LID
bb:first on	Ic;JDM
bb:first one	gZCM?9
bb:first payment	R,@JDZ
bb:first time	RS>MIS
bb:first ¤	f6CMKI
bb:fissata per	FBEDcF
bb:fixed for	AL3M[W
bb:fixed until	;LVJES
bb:flat #	>JRM>X
bb:flight from	INGOLa
bb:fois .	K8LLL[
bb:fois le	EdWJA:
bb:follow by	<L?J;h
bb:for #	B7ZKHV
bb:for :	3IUIh=
bb:for a	8DCR[X
bb:for all	?aYJ_7
bb:for another	:LaH9Q
bb:for anyone	=MCM@i
bb:for by	ENDK:b
bb:for free	=FiLU2
bb:for good	bHLLF@
bb:for it	eZ'@#K
bb:for jury	LOEOaB
bb:for new	=C1MHs
bb:for one	8JNMIY
bb:for our	8L^L>T
bb:for payment	e?AJ>A
bb:for renewal	;EX@@P
bb:for service	7KgM;=
bb:for the	aQ6CE[
bb:for three	EOaLHC
bb:for twelve	HJDLJa
bb:for two	8CSZBR
bb:for which	ZLV]F:
bb:for you	O?a?m4
bb:for your	d8OEDH
bb:for {x}	VA+JSS
bb:for ¤	G@8R8a
bb:force since	MNAOMa
bb:form #	TK@I5V
bb:form back	AOKaa0
bb:form by	SH:VMK
bb:form of	CJIOKd
bb:forward to	ONIJaC
bb:fr .	La9K<J
bb:frai de	9KMNGj
bb:free cancellation	BG;3aR
bb:free entry	8DPK;[
bb:free for	DL7N6p
bb:free trial	HHaMJB
bb:free until	]G4ISM
bb:fri #	COJNBd
bb:frist von	@Ki8G>
bb:from #	+B.Ha^
bb:from :	EM=NJh
bb:from monday	AK@MIi
bb:from the	ANJ@iG
bb:from us	NFM91]
bb:from you	q5JaN#
bb:from your	e]??65
bb:from {x}	IDnDF=
bb:from ¤	BKKNKf
bb:full amount	lMILJ5
bb:full by	aL>IAI
bb:fund by	UM@E6Z
bb:further to	<E;LFn
bb:fällig :	H6aHQ;
bb:fällig am	[BRBQ9
bb:fällig werden	Pa9D44
bb:fälligkeit grundsteuer	gGKJK:
bb:fälligkeit {x}	bIKNK?
bb:für #	U8VT^;
bb:für das	aJCYA:
bb:für den	<XSI;S
bb:für die	'?NA3s
bb:für januar	Q^MNN>
bb:g #	<G_JGJ
bb:gas used	IO=OMf
bb:gate on	AL>MFd
bb:gave on	JNCLEf
bb:geb .	CF@MBl
bb:geben sie	CIRaK:
bb:geboren am	KLIMIa
bb:geht am	==cFKN
bb:geht bis	=IWa2E
bb:geld nicht	YKF?LS
bb:geldig tot	HJMD?Z
bb:general meet	@LDNSW
bb:geschrieben am	HMHNLa
bb:gesendet :	FH?G;h
bb:gesloten op	AG:H:n
bb:get it	SK4ATV
bb:get the	_I^M8B
bb:get your	EK9GgC
bb:get ¤	jNMMD7
bb:gibt es	9H;DR_
bb:gift card	3>:KEt
bb:gift of	?aTNMH
bb:gilt bis	;IQ<9Z
bb:give you	eJPA7E
bb:go back	2J:L;v
bb:go on	O^JE7K
bb:go out	DVPL=V
bb:go to	U@;@JZ
bb:go up	676IFu
bb:goes back	5F@MDn
bb:goes off	4g3JFN
bb:goes on	2DOJ<a
bb:goes out	Za'JBD
bb:goes up	7C>LDj
bb:going to	V=KJBV
bb:good after	;LaKHN
bb:good for	8LhLCH
bb:good on	aFLKBB
bb:good through	8C^FCJ
bb:good to	9HPLCY
bb:good until	+GYD5V
bb:good up	?G]LIJ
bb:got your	1FGMEm
bb:grant on	KK>NMc
bb:grant to	[MZLM=
bb:ground rent	dIDNJ>
bb:guarantee on	CKkMJ7
bb:gültig ab	LJ;MJg
bb:gültig bis	@JX@8O
bb:h #	[L9L9Y
bb:haben sie	DIBH?h
bb:haben wir	V:T;UL
bb:haben zu	_IKLH@
bb:had your	ZH>IAQ
bb:half on	^aGND<
bb:half price	:K<LDi
bb:half term	RH1E2f
bb:half year	aFRF?C
bb:half yearly	9AHKFm
bb:half ¤	YZJLF?
bb:hall on	=MCNaS
bb:hand by	NLVaQ6
bb:hand in	AK[Ad:
bb:hand it	>I<I:m
bb:hand on	aLAK<N
bb:hand out	SH9IEa
bb:hand over	VG=I?[
bb:has been	ZF<UUL
bb:has not	OMAD6a
bb:has until	(M0>[^
bb:hasta el	K)U]TE
bb:hasta las	BMlJD6
bb:hat am	BJDMFe
bb:have a	@M=Y]I
bb:have been	<JSB@^
bb:have it	DH0WPa
bb:have not	DK[F=Y
bb:have paid	=MCMMh
bb:have the	CBM.Ed
bb:have this	fNLL>A
bb:have to	LEP3cD
bb:have until	oG6]B8
bb:have your	bEV[L0
bb:health form	DNIJf3
bb:hear on	LMBM?b
bb:held on	:LHN<o
bb:held until	cA(F<K
bb:hemo recibido	GIFMJa
bb:here by	uK:D21
bb:here on	EK>NbJ
bb:het bedrag	e:8<9N
bb:het eerst	=f?IDG
bb:het nieuwe	?cCJBC
bb:het ons	BGaPJ8
bb:het uiterlijk	8@;]]6
bb:hij is	CGDH>g
bb:him by	:JEEVb
bb:history :	@J>L_J
bb:hogar #	CH?MMd
bb:hold it	YH9IMS
bb:hold on	?KWH?Z
bb:hold the	eOJOM<
bb:hold until	4IWD6Z
bb:home on	aJ4KXD
bb:hope to	XLAJ8U
bb:hp #	JK:KLa
bb:höhe von	b@AMJE
bb:i e	VaZIC5
bb:i have	kMJJ<A
bb:i lavori	DJEEGc
bb:i will	[G6LGN
bb:i'm away	ELAKEe
bb:if it	PJEQ8_
bb:if not	OJQ:NU
bb:if paid	aG?GAJ
bb:if this	XKU?LI
bb:if we	_Fa*^:
bb:if you	3ACI:y
bb:if you'd	[JAOa1
bb:if your	3MB[F_
bb:if ¤	ZB8@>V
bb:ignore the	4KDLCn
bb:ihnen bis	MJ?>7b
bb:ihr abo	MNh=I?
bb:ihr konto	7ECKKi
bb:ihr personalauswei	KLaJH?
bb:ihr vertrag	KI-@Hu
bb:ihre kündigung	?L9a=[
bb:ihre zahlung	OI?CA[
bb:ihrem konto	UWBJI:
bb:il bonifico	^I=?<T
bb:il contratto	DGY8AS
bb:il est	DJ^D=N
bb:il primo	FFZI@O
bb:il prossimo	cQ7F7L
bb:il suo	@Ca??Q
bb:il tecnico	EABHf?
bb:il tuo	BGaMGD
bb:il {x}	a<PE-V
bb:immer zum	d@>IHA
bb:in #	cYF>R?
bb:in :	AJHN@k
bb:in a	aM@J7Q
bb:in advance	_G<KEL
bb:in and	UNDLY?
bb:in any	4L;GJk
bb:in at	SJ@Ja@
bb:in balance	BKJNLd
bb:in before	aMILZ:
bb:in by	mE"SY.
bb:in conto	CgGLA9
bb:in corso	8;u=74
bb:in data	CG@LFk
bb:in de	<P-IHf
bb:in der	2B[>LV
bb:in for	XI9K?^
bb:in force	2Ba@1M
bb:in full	WC6D;a
bb:in my	VNY[O3
bb:in on	Y<0G)a
bb:in one	hF?MB=
bb:in op	F<7BYb
bb:in our	[I8[-P
bb:in studio	?<IR_;
bb:in the	WA2FgK
bb:in three	97AJIp
bb:in writ	8L7^d+
bb:in your	"FOOSk
bb:includ in	NA=LJZ
bb:inicia el	D8^I?J
bb:inspection :	LNCNJa
bb:inspection due	9CmD?+
bb:installment due	5INNJl
bb:installment of	cHDNOD
bb:installment ¤	gJLOM;
bb:instalment :	aAOOOC
bb:instalment are	fIKNF>
bb:instalment of	Y=EKKP
bb:instead of	IG4J>m
bb:insurance is	>IYKaE
bb:insurance you	HNiNN8
bb:interest paid	?NBNNg
bb:interest rate	3DTNM^
bb:into a	aJPIK>
bb:into the	ZG6JGP
bb:into your	*<EJC{
bb:inv #	?NJOLe
bb:invoice #	8HIKDo
bb:invoice date	FI@JIe
bb:invoice of	?MNONc
bb:is being	6JBG?f
bb:is book	&D?IV^
bb:is by	SJ4Ee@
bb:is clos	)J,J3~
bb:is coming	?HWMTX
bb:is dated	7K^JGQ
bb:is due	^PRDQ>
bb:is effective	;KCOHi
bb:is er	BGDLBe
bb:is fixed	FM=N_J
bb:is free	>H;L:m
bb:is gesloten	LK?MEf
bb:is good	4ElI8?
bb:is grant	:MhLH<
bb:is held	_G.K=L
bb:is in	>DKS5d
bb:is left	aZTMH/
bb:is made	WK6LIa
bb:is need	VE/HXZ
bb:is no	;KKKFa
bb:is not	0EZBC]
bb:is now	aI@IWF
bb:is on	%K)?nV
bb:is only	=K[G;N
bb:is op	7/7;aj
bb:is open	PJ4JYX
bb:is over	"ZdF9F
bb:is paid	lJaHE-
bb:is payable	]F9LCJ
bb:is receiv	MJ=HI[
bb:is register	MOgMH;
bb:is requir	<HTJCa
bb:is shut	:M2M<s
bb:is still	NL>NJY
bb:is terminat	FMaWJ9
bb:is to	uF5G/7
bb:is until	XNQa:5
bb:is up	%=vD/>
bb:is valid	5JSG?U
bb:is want	eLINJ>
bb:is your	EEqE3>
bb:is ¤	JP>LGY
bb:issu :	ELDMJh
bb:issu by	AI]H;L
bb:issu on	HL2NKr
bb:issu {x}	CKALIe
bb:issue :	7LKLKi
bb:issue date	)ICJDz
bb:ist ab	EE@L.w
bb:ist am	[7#6dM
bb:ist bei	QFIJ?Y
bb:ist bis	2GP7m:
bb:ist der	PC@a,_
bb:ist die	cIAMBB
bb:ist fällig	]B^L87
bb:ist mit	BIbCAF
bb:ist vom	NOFODb
bb:it :	YNbME/
bb:it arriv	hNFHI4
bb:it at	dJaJ7<
bb:it back	HIa?OJ
bb:it before	Q@L8IW
bb:it by	U;6LTU
bb:it can	6NjH7C
bb:it come	DLeMK?
bb:it ends	<Hs;B3
bb:it from	X<3C9]
bb:it has	IKaE1R
bb:it is	V@e^C-
bb:it must	MM7IZR
bb:it no	aL::a:
bb:it off	fFYET-
bb:it open	@NVNEV
bb:it out	UG0ERU
bb:it reach	nNHF;8
bb:it runs	>KnHJ6
bb:it should	QMBK;_
bb:it stop	6MaILJ
bb:it to	X?K;UH
bb:it until	QE@AeF
bb:it up	iIIV:;
bb:it was	8aGLA]
bb:it will	*@JG9e
bb:it'll be	&a6HWZ
bb:its close	@JKICY
bb:its door	<L;LCn
bb:its end	FMlMM7
bb:its mot	NNdOM<
bb:its way	FIKOMa
bb:jaar en	LJjKI5
bb:junta del	@KBJUU
bb:junta extraordinaria	?KDMHe
bb:junta ordinaria	JIFKm1
bb:jury service	?K[M]>
bb:just after	SO>JJP
bb:kan tot	@J(XZK
bb:kan weer	ML;]=a
bb:keep it	IC^J]6
bb:keep the	_KSI=M
bb:keep your	tK5J:/
bb:keer ¤	^[GJK:
bb:kindly pay	aNNOLA
bb:km h	INIOHa
bb:know by	0HQY[3
bb:kommt am	8K9A]N
bb:komt op	]C:Ia9
bb:konto ab	=^NOOF
bb:kr by	eMFME<
bb:ksh #	hE<J8A
bb:kun je	IIEGa=
bb:kundennummer #	DJGNMe
bb:kunt u	HM4=TX
bb:können sie	2KZJ[1
bb:kündigen sie	9N8n=<
bb:kündigung muss	CN;h;<
bb:kündigung vom	NMD@Lb
bb:l #	GF<MMm
bb:la app	[I5aN/
bb:la baja	FM<a@M
bb:la cuenta	UbDH7F
bb:la cuota	a^;E=<
bb:la date	7JaBFS
bb:la disdetta	FH;g@=
bb:la facciamo	IIFLFa
bb:la factura	BEMLKf
bb:la junta	4A4FdO
bb:la ley	EH9E?n
bb:la mitad	]_?G>4
bb:la piscina	HKEKDb
bb:la polizza	A?FC:b
bb:la prossima	:Y?G[J
bb:la prova	AHeKI?
bb:la próxima	9[=ESL
bb:la période	GJaIHF
bb:la sua	.D]:MS
bb:laat het	@IVWN8
bb:laatste op	K7MZVA
bb:lady day	TL;LFV
bb:laps on	2CNDAa
bb:lapse on	7IOIF[
bb:las #	7JkF9=
bb:las clas	DE8H[P
bb:las obra	CE<I9l
bb:last #	EL@LD_
bb:last date	hEBGh"
bb:last day	N:UMXE
bb:last done	GI=K?h
bb:last instalment	2AFKHo
bb:last on	^M>MFF
bb:last one	QBaFBE
bb:last payment	ABCJEd
bb:last service	AMBJEe
bb:last until	-HoG8>
bb:late fee	7GHMJl
bb:later than	]DISY>
bb:latest by	aLS?R4
bb:laufzeit bis	JLf@B?
bb:le contrat	AHm:B8
bb:le mardi	DE>GcF
bb:le vendredi	QG1ISa
bb:le virement	F>FGId
bb:le {x}	ZRRSb/
bb:lease ends	MMoML1
bb:lease expir	NOjON6
bb:lease is	2aHKFO
bb:lease on	;LGG]T
bb:lease term	<JLIK[
bb:leav the	(VW:<a
bb:leav us	8F@GDk
bb:leav your	uV4EF+
bb:leave begin	IKCLFe
bb:leave your	Ka<DGF
bb:left the	8IgC8L
bb:lesson on	aLDMDD
bb:let me	@M=;n8
bb:let the	LJZ:a7
bb:let us	[HQaK*
bb:let you	5J]A0Y
bb:letter of	9GDKGk
bb:ley #	AF4D@r
bb:licence is	KOcNM>
bb:lieu le	>e5DXE
bb:like to	aK=aX9
bb:limite de	SCV^@8
bb:line rental	>ILLKa
bb:list for	9K9GUa
bb:llega hasta	MNaLIA
bb:lo dica	:GNTTE
bb:loan was	IOCOMa
bb:lock in	9H]MAT
bb:lodg by	GKALh3
bb:lodg with	GF=IOa
bb:loi du	HLBMGf
bb:longer be	@MSMHR
bb:look after	aNRLBF
bb:look at	+I8EZl
bb:look for	MFDK8a
bb:look out	JD:J4d
bb:loopt af	J5^IDM
bb:loopt t	HFQ;AU
bb:loopt tot	EH[;?M
bb:los #	]<_=9M
bb:los días	]C;JHU
bb:lot #	4J>MHr
bb:läuft am	E?XB@N
bb:läuft bis	JNf@J<
bb:m .	N>YB8U
bb:maak het	jE?D?4
bb:made by	DLKNcJ
bb:mail by	;K;>Ej
bb:mail date	HJ;HEc
bb:mail it	aNBBKF
bb:mail to	HOAMEd
bb:make your	;L:I]a
bb:matur on	4EhF=B
bb:maturity date	0FhF?>
bb:me before	]NA_8C
bb:me by	mK6ACD
bb:me have	FOIKd4
bb:me know	BN@<eL
bb:me li	cIEDW8
bb:me lo	eBQP66
bb:meet :	6HEIIb
bb:meet is	>IGLdB
bb:meet on	RG<JUQ
bb:melden sie	?KB<j7
bb:member #	AI?LMf
bb:membership runs	OOfHN;
bb:membership will	JE_@MM
bb:membership year	HMoIJ1
bb:merci de	TI6Zc2
bb:mese y	GDgHI<
bb:mesi prima	AJ[Y7;
bb:meter detail	MOCONa
bb:meter read	<B?GPc
bb:midnight on	OF[G@K
bb:minimum term	:JtKJ-
bb:minut of	CJHMDf
bb:mir bis	dI6S7F
bb:mise en	;G=J@o
bb:mit dem	DCVH>[
bb:mit der	TZLEg5
bb:mit einer	@Ki8G>
bb:moet uiterlijk	TIG<b:
bb:moet uw	?MBT0a
bb:mois avant	GIj3F<
bb:money by	cJ4:3R
bb:money in	nNHI=0
bb:money is	aKEM?F
bb:money on	eG?M<A
bb:month :	0FOIIj
bb:month and	FLkLL5
bb:month before	LMQY>=
bb:month commenc	6EPIHY
bb:month ending	>FaKHE
bb:month start	[^CMH:
bb:month to	=KLJIZ
bb:month until	<@JLBg
bb:mot runs	KMlNK3
bb:motor insurance	LL<FFc
bb:move in	aH>M>S
bb:move to	SL9I+i
bb:moved out	CMRF>X
bb:muss bis	UK7Xb1
bb:must be	]CV>Z4
bb:must end	AL<HJd
bb:must have	GHfaC"
bb:must reach	FG)aOV
bb:must receive	cNISH:
bb:must tell	CM8VPX
bb:muy tarde	R<S^;=
bb:más tardar	a;4aHC
bb:möglich bis	<I8ZQa
bb:müssen sie	YJbB=;
bb:n #	P@EA<a
bb:n .	8@XLH_
bb:n a	iI?LH8
bb:nacht van	LKGMCc
bb:name :	>K?N=n
bb:namur le	HI?MFf
bb:nd half	dWLNH3
bb:nd payment	IbNOO5
bb:need before	?IRC;[
bb:need by	LA^2[(
bb:need it	iL>X0:
bb:need not	.L;LGr
bb:need the	eK[b0-
bb:need to	=D]JWR
bb:need your	EI7Nm5
bb:net #	]F>IEG
bb:new amount	<;LONj
bb:new one	aF>HTK
bb:new plan	=jCML6
bb:new price	PcaK?.
bb:new rate	6V:OMa
bb:new tariff	GE>NKe
bb:new year	HI6L_M
bb:next bill	L2]H?K
bb:next check	+AeE0Z
bb:next inspection	2:d>HE
bb:next meet	0ECJP]
bb:next meter	CIIN;g
bb:next on	aWCNE<
bb:next payment	B0<HBi
bb:next read	IG=MXQ
bb:next schedul	A>DL@j
bb:next service	79VFVI
bb:next statement	=7FN>n
bb:nicht bis	nD/]@&
bb:nicht kündigen	DJi;F?
bb:niet op	DJ?FAh
bb:niet vóór	^I4ZO>
bb:night of	?M:K;k
bb:no .	3BN?]^
bb:no :	GNHKHc
bb:no longer	;JeJDD
bb:no se	I?:=fQ
bb:noch bis	,Db1IQ
bb:noon on	_DYTR4
bb:nos bureaux	JLBKDe
bb:not after	jKCHL-
bb:not be	2GcB4X
bb:not later	RGT8WI
bb:not paid	tM3IF1
bb:not reach	WMDD8Q
bb:noth is	DF4L=k
bb:noth to	7LINKi
bb:notice :	;GV<cA
bb:notice by	COEf==
bb:notice date	ELBEJk
bb:notice of	GI@BKg
bb:notice to	;MPa<O
bb:notre technicien	GL;JR[
bb:nous au	8M2hQ7
bb:nous avant	;K6]T8
bb:nous parvenir	AJ;aNN
bb:nous vous	T^;A;X
bb:nr .	:A]MDR
bb:number #	]KML:J
bb:number :	-K8MBv
bb:number by	RK;Ea>
bb:number on	KH?MT[
bb:numero del	GHRH?Y
bb:nur bis	<FH9YV
bb:nur noch	?K_=8R
bb:ny #	eDNOL>
bb:née le	JLILFa
bb:o b	FL6LGk
bb:o por	RCVZ=5
bb:obra del	LN@NKd
bb:of #	R[@B>R
bb:of account	CIDHIf
bb:of assessment	HMEMLa
bb:of birth	JMHNLd
bb:of busines	SFRE@O
bb:of charge	;CQGYP
bb:of chf	aNOON?
bb:of each	;d=MJM
bb:of expiry	9IhIH=
bb:of grace	lGBAI0
bb:of hire	ALaMEF
bb:of issue	^G=IHM
bb:of it	PKYK^9
bb:of its	HOdOP=
bb:of our	9K7HdO
bb:of payment	W<GJHN
bb:of registration	AM9NMm
bb:of term	XKaKM:
bb:of the	;=aPOP
bb:of these	T;]MLA
bb:of this	N>SG>U
bb:of which	CImNK3
bb:of work	DN6OJn
bb:of your	^XIKW7
bb:of {x}	XF>J;[
bb:off for	XJ>LER
bb:off from	BL7LHk
bb:off if	>KILGf
bb:off on	O[f;.:
bb:off the	5Ce>^H
bb:off to	JK<H9b
bb:off your	kcFC>.
bb:offer ends	ML>MK_
bb:offic are	CNFNHe
bb:office :	SJEM<a
bb:office by	@IUaa1
bb:office clos	aH5D*X
bb:office hour	AOLOLc
bb:office is	[M3H9_
bb:office on	6IEMEn
bb:office until	aMZG/J
bb:og recht	GIGLJa
bb:oggetto :	BJCJ=f
bb:ohne abzug	fMIIG<
bb:on :	*6ICTa
bb:on account	l;HMN=
bb:on all	CJ6MAk
bb:on file	HUIF?Y
bb:on friday	SImH>7
bb:on from	AKDNLh
bb:on it	ZL[L5J
bb:on its	FILOMa
bb:on monday	I[3EOX
bb:on our	WGYG;D
bb:on sale	@J:I?l
bb:on sat	LJ<KbD
bb:on saturday	PRRIo0
bb:on sunday	]C<J^A
bb:on the	R@X=]C
bb:on this	4IgI>D
bb:on thur	:KEL9p
bb:on thursday	UERCk3
bb:on to	6HOEWX
bb:on tuesday	Y=2EaB
bb:on until	8JMIA_
bb:on vous	D>BEWa
bb:on wednesday	HA5Er@
bb:on your	?^bBMC
bb:on {x}	NC=ONa
bb:one by	^KHE>S
bb:one go	fF>L@@
bb:one on	P^9NHJ
bb:one with	dDAM]7
bb:one year	<KMHEZ
bb:online by	^I>@VC
bb:online from	BLJM?i
bb:only until	?LbFBK
bb:ons kantoor	LG?HBc
bb:ontvangen op	>EGEJh
bb:onze monteur	KKJLc@
bb:op :	@CVKAa
bb:op de	G^XGO=
bb:op dinsdag	NK@B]K
bb:op maandag	CD9XSS
bb:op vrijdag	V<aBR@
bb:op {x}	UR>H^D
bb:open again	EOKOGb
bb:open balance	;JJMKg
bb:open for	2LOL6l
bb:open from	XL9IbB
bb:open on	1I4J%~
bb:open to	eJ4MDJ
bb:open {x}	9M?N^P
bb:opzeggen kan	IJLd4=
bb:or about	@ICL>i
bb:or after	.Y-GAs
bb:or before	e@O[N2
bb:or by	_MGI9O
bb:or just	SO>JJP
bb:order :	N>XMJQ
bb:order before	5G:F;n
bb:order by	2CLDKf
bb:order date	:aFNIE
bb:order plac	<HCKUZ
bb:order until	DLcK<A
bb:ore #	3Eb_1A
bb:other ¤	aBMOKF
bb:our account	lICCB9
bb:our client	gJ@IB?
bb:our hand	XMHZ<G
bb:our office	;K[=Na
bb:our reminder	<NKOIf
bb:our term	WK<LI]
bb:our van	=NJOAl
bb:our warehouse	GNJOKa
bb:out :	?IlM=8
bb:out at	.FOMIi
bb:out by	6PaHZJ
bb:out for	H=5I2i
bb:out in	8G>Jaa
bb:out of	TU:Aj>
bb:out on	S3QE8X
bb:out to	7DMI;i
bb:out {x}	PJ4NFc
bb:over #	5JXLaN
bb:over on	04^G:X
bb:over the	PLBJ?a
bb:over to	[MDM@O
bb:over vóór	OF?D?^
bb:owe by	bOONIB
bb:owe ¤	>INNNc
bb:pagato il	3D9MKt
bb:page #	)H:LMz
bb:pago :	JW=HDV
bb:pago de	g?LOK=
bb:paid at	jNEMJ7
bb:paid by	LE0IAd
bb:paid for	UJaIA?
bb:paid in	YL?KHO
bb:paid no	aNMLKB
bb:paid not	aOCONB
bb:paid on	]C'FAT
bb:paid out	9M7NJo
bb:paid plan	TG7EKa
bb:paid to	=IVJCT
bb:paid until	gMZHJ*
bb:paid up	ULwBC%
bb:paid with	2F@NJs
bb:paid within	nMGNF3
bb:paid you	LK8ABf
bb:paid ¤	7JDNLl
bb:paiement :	aaGKL:
bb:papier :	F?>L<m
bb:para el	Z6&MMY
bb:parcela :	aHNPPE
bb:parent even	2J@I+{
bb:part eur	jMOOK6
bb:part of	U>VI?M
bb:part until	nIIKL3
bb:parte il	6QVG@]
bb:partir du	6S/FDr
bb:party on	aJFMDH
bb:pas de	BI=H?h
bb:pass is	FMbLJ@
bb:pass on	DMDNNa
bb:passport expir	IM8LAj
bb:passé le	<AUG:^
bb:past due	gLANL@
bb:patient :	AKDNHg
bb:patiënt :	INIOJa
bb:pay :	jJDNN9
bb:pay at	tNMMH/
bb:pay before	VF?C@Q
bb:pay by	{HCE72
bb:pay date	5GAKJo
bb:pay in	jFELF9
bb:pay me	dOOOO<
bb:pay noth	2MFNMn
bb:pay online	vKII@+
bb:pay period	<K<KMn
bb:pay the	^D?H>O
bb:pay until	0L]MHe
bb:pay without	jNFJG6
bb:pay you	"KIMI~
bb:pay your	lE=K<<
bb:pay ¤	}DILL'
bb:payable by	UG@ECR
bb:payable on	e==HFC
bb:payable to	%J?I>}
bb:paying the	[I<I<L
bb:payment #	^9INKG
bb:payment :	Xb=IA?
bb:payment by	iFEF>A
bb:payment date	>CIMMe
bb:payment due	W4AG9T
bb:payment is	9a9KCe
bb:payment must	OHA1+a
bb:payment of	,_?F@i
bb:payment on	?a<HIQ
bb:payment plan	YC;AFP
bb:payment receiv	4FMLMj
bb:payment to	3IGKDq
bb:payment will	>TWNJX
bb:payment ¤	GiIMN?
bb:per il	aRDX?H
bb:per la	@<3_aB
bb:per person	ELLNCh
bb:period :	7GNE>a
bb:period ending	N9KEH[
bb:period of	ZEcDG9
bb:period {x}	6HdDHI
bb:periodo :	6JII?c
bb:periodo de	?LVMCS
bb:periodo facturado	ILHNMa
bb:periodo voluntario	aK7JIF
bb:periodo {x}	AM;NLk
bb:phone by	MMDG9c
bb:photo of	:N@Kk6
bb:pick up	8a&DdT
bb:più tardi	TA<^?K
bb:plac on	=LDM=l
bb:place at	CMDOBg
bb:place de	>HfF<L
bb:place on	2G>MBs
bb:plan :	?gaCFA
bb:plan by	aE3ZZ2
bb:plan renew	;9>a@a
bb:plan runs	NOdMN=
bb:plann for	Dc:B'R
bb:please by	LMIc?<
bb:please do	aN<FIB
bb:please let	QNCOT@
bb:please remit	dMLNKC
bb:please return	ONC_M;
bb:please send	aGCFAT
bb:please settle	fNHL@G
bb:please tell	DLM>k;
bb:pls pay	dOLON=
bb:plus tard	V?KSTE
bb:po box	:FWHFS
bb:policy effective	GN3MMp
bb:policy hp	JK:KLa
bb:policy period	DGjCG<
bb:policy renew	?BIJL]
bb:policy will	CH=ELj
bb:polizza scade	GMaMKA
bb:por el	=a@HUE
bb:por obra	LL?LGh
bb:portal by	6IVUTG
bb:post by	NL;F=a
bb:post on	FKDNJd
bb:pour le	r.%Eb1
bb:pour les	8L@DSY
bb:pour toute	8I7=4p
bb:preisgarantie bis	GL_C:F
bb:premis on	9KjB>?
bb:premium of	aSALH>
bb:premium ¤	hHDNL=
bb:prend fin	AEfGBA
bb:prepar :	FNGOJa
bb:present cover	LOdOO=
bb:previou balance	7HNNOi
bb:price held	<JDMJe
bb:price is	a[3KBH
bb:price until	8JWLFZ
bb:price ¤	?HINOd
bb:prima del	>GQL2d
bb:print on	cKIME?
bb:prochain prélèvement	[WFMA7
bb:promoción válida	KM<MLf
bb:proof of	9L8@o2
bb:prot .	GLFOKc
bb:prova di	AHeKI?
bb:prélevé le	BdHKM;
bb:prélèvement :	[IHL<S
bb:prélèvement le	NY:CFL
bb:prévenez nous	@MCPa>
bb:prévu le	W<JNMU
bb:próximo recibo	?jAGE5
bb:période :	KLEONb
bb:période du	GN=NOf
bb:période facturée	KNENLb
bb:q #	BNHOKd
bb:quarter due	fKNNJ:
bb:que el	;C_CPL
bb:que lo	>K3cMN
bb:que se	58a@<c
bb:r #	Y[8C-O
bb:r ¤	aHNPPE
bb:rata #	LU@HDT
bb:rata entro	cJJJBA
bb:rata fr	PbCMG7
bb:rate #	p7BII7
bb:rate of	8HVNMa
bb:rate on	3RgMJ<
bb:re :	:LCLCl
bb:reach us	]E/CWI
bb:reach you	(J-=0~
bb:reach your	3;FKBp
bb:read :	]FJN@L
bb:read by	COB<h<
bb:read date	ENHOLa
bb:read on	?LEO@j
bb:receipt #	FNLOGe
bb:receiv :	?HLKHj
bb:receiv by	aH;Xd,
bb:receiv it	ENKI=a
bb:receiv on	:JBaFZ
bb:receiv with	5MMNKl
bb:receiv ¤	9IOOOi
bb:receive it	_K@?X>
bb:recepción o	]KB]G>
bb:rechnungsdatum :	DHHLHd
bb:recibido su	CKGMKa
bb:recibimo su	?E;XGe
bb:recibo de	L>GKHa
bb:record date	;MFNHi
bb:ref :	<I:JDp
bb:refund to	:MAMKh
bb:register on	IK<M<g
bb:registration :	NNFMDa
bb:registration expir	?MVJNN
bb:registrato il	EGFLFd
bb:releas on	DI>MIa
bb:relevé de	;=;>Qe
bb:remain balance	gMJON9
bb:reminder :	@KKNHc
bb:remit by	bNLMK?
bb:ren #	9FXHEQ
bb:rendez vous	:JIII]
bb:renew automatically	><FWFb
bb:renew by	S@j*1<
bb:renew for	KN?XIZ
bb:renew on	PZ-+9e
bb:renew your	@FRK=]
bb:renewal date	>Hc<G@
bb:renewal on	9EWAAR
bb:renouvelle le	IJd?L@
bb:rent due	HHJN@^
bb:rent is	Z_:H@C
bb:reopen on	>J@K?m
bb:replac the	CL>LHf
bb:reply by	=DMNE_
bb:reply to	>M:@Bf
bb:report on	AMEO?l
bb:request to	_M=WI@
bb:requir by	ZGcF;2
bb:requir to	:L]:5[
bb:retir on	EL:NDi
bb:return by	BNHMd=
bb:return for	<K:JWa
bb:return submitt	ILKM<e
bb:return the	>Na?OQ
bb:return this	ZH9[EO
bb:return to	8MBDbO
bb:reward expir	=JeNN<
bb:reçu le	?E_CGN
bb:rhône énergie	GIEJGe
bb:right to	8K@G]S
bb:rijbewij is	OOhMK6
bb:rilasciato il	EG9J<m
bb:ring us	7NG9o5
bb:road is	:IDJ?e
bb:road tax	JKhK?<
bb:roll over	?I/KKs
bb:room #	,H8DfW
bb:round on	IH?HVU
bb:rs #	N7BE4_
bb:rs .	u?;HS-
bb:rt #	5GFLHm
bb:run of	4LLOLj
bb:run out	aJhL:/
bb:runs from	BF:KHl
bb:runs out	KA|DA*
bb:runs to	0AGC6c
bb:runs until	@IQ=7W
bb:runs {x}	BK7MIk
bb:réglée le	C:JMMb
bb:s :	7H]JDK
bb:s ¤	l=4HE:
bb:s'achève le	GGrCB.
bb:s'arrête le	GHeJA<
bb:salary on	SU;NJN
bb:sale el	E8=IXY
bb:sale until	KNDLFa
bb:sans frai	8J8Qf>
bb:sat {x}	?K;MXR
bb:saving account	Z]=MH?
bb:saving on	CEGLEc
bb:scade il	3B~A?*
bb:scadenza :	aK@BBJ
bb:scaduta il	4=AKFp
bb:schedul for	NT@I<U
bb:schedul read	CFHNId
bb:schedule of	eCILI=
bb:schrijven we	:f48<I
bb:se acaba	]EZKF5
bb:se cargará	aH?FAK
bb:se ha	FI;JFe
bb:se il	j@9AE<
bb:se la	;:<_[K
bb:se le	5c<IFT
bb:se non	PFQ[A8
bb:se renouvelle	IJd?L@
bb:se termine	>=d=:J
bb:se tiendra	FE?J>g
bb:season #	DMAMCi
bb:season on	<LJABa
bb:season ticket	GKaD7L
bb:second half	hEHJE;
bb:seconda rata	C:ILKb
bb:secretary by	KNEU]8
bb:see it	IL@LAa
bb:see you	AINK.g
bb:seit dem	JL?MFg
bb:send a	KL^F]3
bb:send back	BODLg:
bb:send by	PJAI3]
bb:send it	SFT>;a
bb:send the	aKILY3
bb:send us	WI5W^1
bb:send your	7FGJ@l
bb:sent :	MMFJ8l
bb:sera coupée	GIDM@f
bb:sera prélevé	GhGLL3
bb:sera prélevée	=kIMJ4
bb:sera résilié	GIcEGD
bb:server #	BIMNOa
bb:servic on	?M?OHg
bb:service :	;KPH:Z
bb:service charge	c8.F>U
bb:service date	,Ef@8F
bb:service due	8FaINE
bb:service from	MO>ONe
bb:service on	MJIL;^
bb:service period	IM6LKh
bb:será el	7INBF_
bb:session #	6E;Hi=
bb:session from	IOIOKb
bb:set for	bHAJSA
bb:set up	_=9B8Y
bb:settl at	aMAMCF
bb:settl by	mKAG;5
bb:settle by	aJ@F>I
bb:settle it	fNEE?@
bb:settle up	gN@KB=
bb:shall be	=aNC8]
bb:shall commence	CM;GKi
bb:shop by	aKbC>*
bb:should arrive	OE=J8^
bb:should be	UDH<FV
bb:should have	7MEK<n
bb:should reach	/L:;a]
bb:show on	JY@MCU
bb:shown are	9H;KFh
bb:shut for	^N@NFP
bb:shut on	TBZGW@
bb:shut to	GMBOHe
bb:si no	aD@O_:
bb:si vous	QD6[:V
bb:si è	=K:GYa
bb:sie #	kLIHL8
bb:sie am	Y?1ACa
bb:sie bis	9AD[UU
bb:sie bitte	NJRWR9
bb:sie den	dE2Na4
bb:sie haben	OE>_:N
bb:sie mir	aM@TK?
bb:sie sich	0Z59_R
bb:sie so	BIMNNa
bb:sie spätesten	[LI@JQ
bb:sie uns	:@SR_1
bb:sign before	BM@IRZ
bb:sign by	7LAGS]
bb:sign for	AJLL:e
bb:sign on	RH9IC^
bb:sign up	9ILA0k
bb:signé le	@GRL?]
bb:since {x}	JNcMN?
bb:sind bis	UJ9?bB
bb:six month	9G6CfH
bb:slip by	8M@][:
bb:small busines	CLMOKb
bb:so aus	BIMNNa
bb:so by	BI2SaL
bb:so on	NW_KA?
bb:so that	VL?FVG
bb:so the	RGKD>T
bb:so you	ULWJ<L
bb:so your	:AT=A_
bb:son terme	FJgJH9
bb:sort it	hMDI;F
bb:souscrit le	KI:IHf
bb:spend it	3IdCKG
bb:spend ¤	<KENDh
bb:spring term	aK>KKP
bb:spätesten am	[:0hI<
bb:st of	iKLON9
bb:staat het	eIEJGA
bb:start :	CH;J9o
bb:start again	V:<K4X
bb:start date	:JLKCa
bb:start of	dH,JFO
bb:start on	GXFJ3a
bb:start {x}	KKnL>6
bb:statement clos	EJ>MKj
bb:statement date	6KHMIr
bb:statement for	?L=NKi
bb:statement is	FLGOHa
bb:statement period	JN>LL_
bb:statement will	DF@NHg
bb:statement {x}	DLFMEi
bb:still be	7KT>QP
bb:still unpaid	fJFLH4
bb:stop on	M<h23E
bb:stop work	;DbCBF
bb:street on	IKHNDe
bb:su abono	CKnE@5
bb:su contrato	YDUO=J
bb:su cuenta	O[=>9M
bb:su pago	<>FMKg
bb:su póliza	:GFFCd
bb:su tarjeta	[LeGD-
bb:suite à	:DAKBp
bb:sulla carta	Ad>@:N
bb:summer hour	NOBNFa
bb:summer term	RI4Y>X
bb:summon to	CODN=h
bb:sur votre	FT4SQS
bb:switch off	=BOaFN
bb:t m	68UaKK
bb:table for	AM@MfA
bb:take it	UF@Fi5
bb:take place	,F9L7|
bb:take the	L9?K6j
bb:take this	T3]NDM
bb:taken by	*5^>UW
bb:taken from	8dBNLT
bb:taken on	_Y1G7E
bb:taken out	?a;ONS
bb:tard le	T?LSUF
bb:tardar el	_<5YIF
bb:tarde el	H=Sa:=
bb:tarihi :	dB9G=B
bb:tarjeta el	TK;HF[
bb:tax #	/KCNIt
bb:tax for	:M^MLH
bb:tax invoice	BLKLIh
bb:tax on	JVbKAB
bb:tax return	<NCMYT
bb:tax year	6H%JG|
bb:tb #	EILKMa
bb:te betalen	^?ABDJ
bb:te lo	:?2?Aq
bb:teilen aus	2GCLNp
bb:teilen sie	@MQNW?
bb:tell the	7H<XKZ
bb:tell us	7H,fa%
bb:tell you	;OGKFh
bb:tempo fino	aF7A=Y
bb:ten laatste	]7KXS6
bb:tenancy is	FMmNL4
bb:tenancy start	FNEOMb
bb:term :	U@WDSE
bb:term begin	DLDN>j
bb:term due	@JMNMa
bb:term ends	@JPF@V
bb:term is	<K_KGJ
bb:term of	<K=IHh
bb:term on	6JeMJD
bb:terme le	GJdKH<
bb:termina el	U9f@=;
bb:termina il	>E^B?L
bb:terminat on	?Ga<>N
bb:terminate on	DGf?G?
bb:termine :	8Jc@U9
bb:termine le	>=d=:J
bb:test :	BL:IUa
bb:test from	KN=NFe
bb:test is	DE8MhD
bb:test on	>J5L9q
bb:th and	_C;NTD
bb:th instalment	gFLNM;
bb:than #	BK;aUS
bb:thank for	6FIKCn
bb:that is	]B=Za<
bb:that it	bK_FH.
bb:that make	FFWI:V
bb:that the	7J9I[d
bb:that was	QADI?X
bb:that you	bGUW:@
bb:that your	:HgD9E
bb:the #	YPCB-S
bb:the account	h=>b76
bb:the agm	PI:G6_
bb:the agreement	2JZa8P
bb:the amount	cNNOM?
bb:the annual	:LRLcD
bb:the assessment	bOJOJB
bb:the bank	Y8.<QQ
bb:the board	4JAHa^
bb:the boiler	7J3J?n
bb:the book	cEUHf-
bb:the budget	CMKNJd
bb:the car	NIcI<?
bb:the card	"dFBHY
bb:the cash	=K7K<p
bb:the charge	IJALHa
bb:the clubhouse	RK?LaI
bb:the committee	NH:GWS
bb:the company	@IWJEY
bb:the concert	QI@IKW
bb:the corn	@NLOHd
bb:the council	@EQF5e
bb:the county	^I=MB[
bb:the course	;KULHa
bb:the court	d?,GJH
bb:the current	?LSH]H
bb:the date	aG<H9K
bb:the day	eb;aE1
bb:the door	BCJNJe
bb:the draw	<LFNEj
bb:the enclos	?NEKST
bb:the end	ZF[X?;
bb:the fee	TD=KTR
bb:the final	2_OMCY
bb:the flat	.IQGRU
bb:the form	dKBB?Q
bb:the free	>CdM=H
bb:the full	YJEJ9S
bb:the gate	7KVI8a
bb:the green	;LFM>j
bb:the half	1MaJJc
bb:the hall	4L?M7q
bb:the hear	]J3@AU
bb:the holiday	^I^I9?
bb:the house	[HJG?L
bb:the hut	[M=LWE
bb:the instalment	_?EJGG
bb:the insurer	6IXHF_
bb:the key	_LIL@E
bb:the landlord	YM?JDX
bb:the last	SUa="F
bb:the late	9LKNIh
bb:the latest	oJCL=7
bb:the lease	9KVD[I
bb:the library	ZMSL/W
bb:the licence	>NiLH;
bb:the lift	?MJNFd
bb:the lock	<KPK_G
bb:the lot	aMGM=K
bb:the mail	6J^>0a
bb:the money	~AA9%3
bb:the month	mBEE9@
bb:the museum	=JEHa[
bb:the new	0W]>KP
bb:the next	H["X"l
bb:the night	<KRJ7[
bb:the notice	XNC@YH
bb:the office	QE.[ZD
bb:the old	IWPI;S
bb:the one	%X_G5c
bb:the open	aM7MVN
bb:the original	?NFL]T
bb:the other	eEMEW:
bb:the parish	eMWLE8
bb:the parti	KKUJ?U
bb:the payment	8aCM@Z
bb:the plan	:?_Q?K
bb:the policy	@MYUFH
bb:the pool	:KcD:K
bb:the portal	DM6JeD
bb:the post	6JCKPh
bb:the premis	9LjB<>
bb:the present	@FgKN>
bb:the price	;MJNMa
bb:the public	;J>NAl
bb:the quarter	[J?JGM
bb:the register	^NaM=:
bb:the rest	aG<K4O
bb:the room	aE_C:9
bb:the same	f[=H3C
bb:the season	/JES<e
bb:the second	nJGKA4
bb:the secretary	SMBY[6
bb:the shar	UL=HaA
bb:the shed	9CXKTV
bb:the shop	UL1ILa
bb:the sign	:LBbDL
bb:the slip	6MZ@XL
bb:the statement	@NaONI
bb:the sum	lFHLH8
bb:the summer	:LKW>a
bb:the tenancy	:LhNL?
bb:the term	VJhKF6
bb:the third	XK@MaA
bb:the time	XKaEV6
bb:the treasurer	TL>J;[
bb:the two	:H;N>m
bb:the unit	BLdJ><
bb:the water	>MGM?f
bb:the wedd	XKAJ9S
bb:the week	ZG;Y4M
bb:the whole	]NXLF?
bb:the work	EMBM<f
bb:the year	YBIF5W
bb:the ¤	JK>E/c
bb:there by	IN4I7f
bb:there is	;LPMIb
bb:this amount	CLLNGa
bb:this bill	PK;LAa
bb:this by	pf>FL"
bb:this certificate	NOhNM8
bb:this form	:LCG9l
bb:this is	aKBLFE
bb:this lease	HIaIIF
bb:this month	JC:HFa
bb:this notice	FK;JGj
bb:this one	]LgX>2
bb:this price	/H5HFr
bb:this slip	[K7^S6
bb:this sum	cLENBD
bb:this time	]IFI@I
bb:this up	dL@K=L
bb:this visa	MMeON;
bb:this will	8ZXNIG
bb:this year	eK:MHO
bb:three days	UM?MAS
bb:three installment	iMNOO8
bb:three year	DNgLG<
bb:through :	5GhD??
bb:through on	NC4KF_
bb:through the	ULWY6N
bb:through to	=NWH@P
bb:through your	SB=H]P
bb:ticket is	@MDN@c
bb:tiendra le	HF@MH_
bb:tiene que	^I:ETG
bb:till #	:LaJEH
bb:time :	PK?G;a
bb:time on	bSYD79
bb:time up	]MDRR9
bb:tip :	JKDLCd
bb:title title	ENGNJa
bb:to #	=@a>"^
bb:to :	SH[F:H
bb:to a	8IVK=V
bb:to an	=JQJGU
bb:to any	QL:Fa<
bb:to appear	CNAN:k
bb:to be	y=FRa"
bb:to cancel	BNBWT?
bb:to change	5E;Eq1
bb:to clear	aODK8R
bb:to collect	DJNONa
bb:to come	ZBV>LF
bb:to date	hMVIA6
bb:to finish	2L'D8w
bb:to get	HN?GaQ
bb:to give	QKTZ2X
bb:to have	cKaEL1
bb:to hold	bNHOCC
bb:to its	2GaF8K
bb:to know	@ME[V@
bb:to leave	6=T[:P
bb:to look	@M@KaN
bb:to make	@K?IAd
bb:to me	hM>HGB
bb:to midnight	YNhMJ3
bb:to mr	VM=Bi5
bb:to our	@J@KGk
bb:to pay	NB,B3b
bb:to reach	lI.8Y/
bb:to remain	IMiG?:
bb:to renew	CI8YJ^
bb:to run	@L[MAJ
bb:to see	hK9IZ4
bb:to send	SG@J5c
bb:to stay	NMnJ>+
bb:to stop	PCD[.]
bb:to the	aJ8CaA
bb:to this	:L:JjC
bb:to us	iH:RU6
bb:to you	"BS?A~
bb:to your	1L+B@z
bb:to ¤	5V=LDe
bb:told us	AM?ZXN
bb:top up	LaQ=4L
bb:tot #	JMCa];
bb:total #	E?FKLa
bb:total to	lNPPP4
bb:total ¤	4@MNNm
bb:town hall	[JHN=Q
bb:train on	CK:JEj
bb:tran .	EMMNLa
bb:transfer on	EJHLLa
bb:treasurer by	jNBL<9
bb:trial of	EImNK2
bb:trip date	<LdMGA
bb:try again	UFHK>S
bb:tu peux	aLFHBC
bb:tu tarjeta	8h@FI@
bb:tuesday from	IMKMDe
bb:turn off	BK5dIK
bb:twelve month	JLbMJC
bb:two days	=_5K=b
bb:two month	OLaQ?>
bb:two year	?KoLC5
bb:u het	aEBY:B
bb:u hierover	CCEJDe
bb:u kunt	IJ[PN@
bb:u nog	LNUHc:
bb:u op	>CBL]P
bb:u tot	aMPA[9
bb:uit de	CG2I_Q
bb:uiterlijk op	TGXOW1
bb:uiterlijk {x}	QB6JUT
bb:uiterste betaaldatum	[>FHIJ
bb:um #	ENUaK?
bb:um ein	JNCaKF
bb:un an	FKjED:
bb:una telefonata	B<ZW@A
bb:und #	dKKMF>
bb:und am	Q9;H;g
bb:und die	7[?a];
bb:und zwar	Q?Ma4M
bb:under the	a=7?:O
bb:unit #	)DOBWe
bb:unles we	RD/dW-
bb:unles you	??1tR0
bb:unpaid after	PH?KGW
bb:unpaid on	hJFMI2
bb:uns bis	?J-L^P
bb:until #	0LLJ9g
bb:until :	9FY=5Q
bb:until the	]J>[0T
bb:up at	7LPI;e
bb:up before	UH4H?c
bb:up by	mCK:5M
bb:up for	@L]HEJ
bb:up front	aLJML?
bb:up on	2,r?(L
bb:up to	N?YOY?
bb:up until	EK,Fad
bb:up with	a@7I,U
bb:us a	7M;[g6
bb:us before	YI(?eH
bb:us by	QDFbT9
bb:us have	eJ>BT,
bb:us in	@MI>Ng
bb:us is	9KbH>H
bb:us know	;KT_K9
bb:us no	XN7ZR?
bb:us on	P5F6%h
bb:us the	UK4A]H
bb:us to	^K<C_/
bb:us until	3K:NKe
bb:use by	4F>CKj
bb:use code	5K3D^R
bb:use it	/EiE1R
bb:use them	@KiJ98
bb:used by	<KbF?K
bb:used until	GNjLC6
bb:used up	9M_I?Q
bb:uur en	JMHLe9
bb:uw aanvullende	=DT;CW
bb:uw abonnement	NHCJLa
bb:uw betal	PC9KHZ
bb:uw rijbewij	NOiMK5
bb:valable jusqu'au	?DO=KY
bb:vale fino	FLlG:4
bb:valid for	;K[LEQ
bb:valid on	GKBLJa
bb:valid until	:FRD9V
bb:valid up	HMeIJ5
bb:validity :	AFVF:R
bb:valido fino	FMiGD:
bb:value date	QH;LE_
bb:van de	M8QR]C
bb:van februari	Wa?JF8
bb:van het	?@W:UT
bb:van uw	CA^G6L
bb:van {x}	NF97Ej
bb:van ¤	H65AAg
bb:vanaf {x}	JIDK?i
bb:vehicle is	AOdMa6
bb:vence el	d5cB84
bb:vencimiento :	ZSKC9E
bb:verliert am	KIaLI?
bb:verloopt op	@?UE@U
bb:verlängert sich	JGh1DS
bb:vers le	9<=HTa
bb:versé le	ADFMFg
bb:vertrag :	LM>LNc
bb:vertrag bis	ELTTX1
bb:vertrag vom	JHCMMb
bb:vertragsende :	BFW>EO
bb:vigente hasta	JLaJCC
bb:vigor hasta	@KcJBA
bb:village hall	FM^Mg1
bb:visa expir	MMeON;
bb:visa on	W?CMNO
bb:visit :	CM>M@g
bb:visit of	fIGN>?
bb:visit on	ELCMaH
bb:void after	3CjI?B
bb:voluntario :	aK7JIF
bb:vom {x}	BIMD6e
bb:von #	U6?5=a
bb:von ihrem	WOHLL@
bb:voor de	:8E>Le
bb:voor het	*fK8+]
bb:vor dem	[IU:9M
bb:voraussichtlich am	>FEMFg
bb:votre abonnement	:JTQ=T
bb:votre carte	BViG?9
bb:votre compte	Cd9<SB
bb:votre contrat	RDUK<O
bb:votre espace	BHP^=F
bb:votre part	OGL_Y4
bb:vous avez	UA?FYL
bb:vous est	=HEKZL
bb:vous le	S@UJRL
bb:vous pouvez	HFLdM)
bb:vous seront	AIKNKa
bb:voyage à	JNGN@g
bb:válida del	LM@NMc
bb:válido hasta	@LRB@X
bb:w e	KFVL>R
bb:wage on	c?9K;F
bb:want by	YJ1?KS
bb:want it	cKD?_1
bb:want to	=JQUMW
bb:war am	=H?FUW
bb:ward #	CJEMFf
bb:was cancell	NN4KNm
bb:was due	<I?K7n
bb:was last	GJ4LDn
bb:was on	;L@MHn
bb:was op	MJGLJa
bb:was paid	7MHOMk
bb:was taken	@;DOKn
bb:was to	BOCOFf
bb:wash machine	AKaM=Y
bb:wasser wird	F@=JDj
bb:water on	9H5J;s
bb:we af	CYdJ96
bb:we are	VG6E?]
bb:we can	XI0@IZ
bb:we close	QL>]S>
bb:we collect	OhKNK:
bb:we don't	NK6NaA
bb:we expect	jHGKAC
bb:we got	9JINGg
bb:we had	3^BLCT
bb:we have	OWK9NS
bb:we haven't	YKaB?<
bb:we hear	-IIgQA
bb:we hebben	DEIJGe
bb:we hold	XJ@HPS
bb:we hope	aLKL=L
bb:we inspect	CNFNHe
bb:we last	DF:L@i
bb:we look	DMKNCa
bb:we must	VL1e73
bb:we need	WC>aa"
bb:we op	:^AB2_
bb:we receiv	4CLJEt
bb:we receive	aIAQX6
bb:we schrijven	[]BJI6
bb:we shall	b]WF66
bb:we will	U@LD4W
bb:we wrote	@J?MJm
bb:we'll be	[@GM7W
bb:we'll collect	XaLMF8
bb:we'll have	e>L?7C
bb:we'll keep	TDRJ[:
bb:we'll send	AEAJ<k
bb:we'll try	d9<I=H
bb:we're clos	7M^JAN
bb:we're shut	;LKNKd
bb:we've had	bMGXB:
bb:week #	DK8GZZ
bb:week ahead	aG@KY<
bb:week before	aIa:4=
bb:week ending	7A:JHo
bb:week from	DNJOKd
bb:week of	(H8J:~
bb:week van	GLGM>g
bb:weekend :	CK>OIe
bb:wenn sie	EK;VSV
bb:wenn wir	UKTVH8
bb:went through	=KFOOc
bb:werden :	Qa6B43
bb:were due	5KMOJl
bb:wet van	JKBMHc
bb:weten vóór	IL1PY=
bb:what is	e[7NJ4
bb:what you	aI=FY?
bb:when :	Td4FP@
bb:when the	_GSI<D
bb:when we	cAALIH
bb:when you	oA,D3J
bb:which is	aAJK8K
bb:which was	HNCNKa
bb:which we	JTTE>S
bb:which will	5Y6OaH
bb:which would	@OONLa
bb:which you	NKYH[@
bb:wie gewohnt	?fKLJ;
bb:wie immer	ZM=DFR
bb:wieder am	>EBE5n
bb:will be	%XS@Al
bb:will bring	:LDM7j
bb:will call	7FUKTQ
bb:will cease	>GfLA>
bb:will come	I5HK7g
bb:will end	9I?KKg
bb:will expire	3D?KgM
bb:will go	aY7KF<
bb:will have	0IUD/e
bb:will leave	#g@IJM
bb:will no	<KaKEL
bb:will not	8I6GFn
bb:will pay	1AbMJ]
bb:will reach	9A;KJo
bb:will renew	^.O<KQ
bb:will send	6LMNHl
bb:will stop	:IaKHD
bb:will take	bXGLG=
bb:will therefore	<?[LLP
bb:wilt u	XMHGZ=
bb:wind up	7JaFBI
bb:wir am	UR0?5U
bb:wir bis	F?aXT/
bb:wir bitten	ZKEGX?
bb:wir buchen	baIHF'
bb:wir den	4Qa89U
bb:wir ihnen	5I@HYb
bb:wir zahlen	BIMNNa
bb:wir überweisen	.CKLLr
bb:wird am	ObPB1A
bb:wish to	MODa@N
bb:with a	gG6ESB
bb:with effect	8C[DGP
bb:with fine	iLAMD7
bb:with me	iOFM@<
bb:with our	8L>LIm
bb:with thank	1LKMJq
bb:with the	NbK:RI
bb:with us	G@gL+P
bb:with you	(CLDGl
bb:with your	3SLE_X
bb:with ¤	]CTL9P
bb:withdrawal deposit	4MMMKo
bb:within #	WD3GaD
bb:within the	^ILJ8K
bb:without a	@D3Y[P
bb:without fine	cMGMD?
bb:without surcharge	gNFKH9
bb:won't be	1E3HFx
bb:wordt op	e95?RS
bb:work :	<KLJ=b
bb:work days	?L?K5k
bb:work in	;LCG9i
bb:work on	?HXG<T
bb:work out	DM>NMg
bb:work start	_OHM=G
bb:work until	JNEKaK
bb:would have	0F:F?u
bb:would you	_NGKX6
bb:wrap up	?KULDW
bb:writ by	?M<_U9
bb:write to	8M5_a7
bb:written notice	>N>i<:
bb:written on	BHCKIj
bb:wrote on	BJJNNc
bb:wurde am	@A3FDs
bb:x #	BM=LAc
bb:y #	c^HG95
bb:y el	GR-BX]
bb:y la	VNOB7T
bb:year #	aB)F0_
bb:year and	?LsIA/
bb:year clos	FLmIH4
bb:year ended	>K8KLl
bb:year ending	#@OE@a
bb:year ends	HJ;BKg
bb:year from	0L*KG~
bb:year on	:J[KDa
bb:year to	GFCH5c
bb:year unles	BC>fBC
bb:year {x}	-H&H>~
bb:yearly charge	ACOONd
bb:yes by	@J8EOd
bb:york ny	dDNOL>
bb:you #	AI7I9i
bb:you :	X=8G6V
bb:you after	=NHNHe
bb:you and	QM>N^H
bb:you are	5Fa:D[
bb:you as	TLjJH3
bb:you at	/JhL9Q
bb:you book	0MJFKg
bb:you bought	6KYLEY
bb:you by	=C=V?i
bb:you can	>@?TcT
bb:you can't	@L54ad
bb:you fly	HK2KaW
bb:you for	8CGJ9p
bb:you gave	?MYKGX
bb:you get	[MaIA9
bb:you had	@J?DAj
bb:you have	SBfZI/
bb:you haven't	3HSaSG
bb:you hold	/KzIA.
bb:you in	.F5H_g
bb:you join	HMBKDa
bb:you let	VM>SY6
bb:you may	8JNXXJ
bb:you moved	DN<LDh
bb:you must	FGe5c%
bb:you need	ZKPN=N
bb:you no	8OYa5O
bb:you on	W>"BHb
bb:you order	VK5E9]
bb:you owe	_G<H:P
bb:you paid	*KLM@u
bb:you pay	dFTJS:
bb:you ring	aLCB=R
bb:you settl	/LCNEq
bb:you should	,L_G6a
bb:you sign	1IaEOS
bb:you sort	fNHKC8
bb:you tell	<K@hI?
bb:you the	'J9I7~
bb:you through	6MXIAQ
bb:you to	ZGQ=KJ
bb:you until	fIK9a8
bb:you up	bLWF?3
bb:you were	ML3I=f
bb:you will	RDMI<T
bb:you ¤	:IGMIh
bb:you'll have	)JO>3w
bb:you're in	CM]Mg3
bb:you've been	MKCLIg
bb:your #	fD]<L;
bb:your account	VN<H+[
bb:your addres	:KaLKR
bb:your application	OL>KC_
bb:your appointment	BK@K1v
bb:your area	LMIOGa
bb:your balance	/ZcNNF
bb:your bank	@a?GKT
bb:your benefit	_B=MAM
bb:your bill	VX=MII
bb:your boiler	W?GEEU
bb:your bond	<LbNIC
bb:your breakdown	9IRLMV
bb:your car	EGDKAb
bb:your card	]C;O&Y
bb:your case	VF2G4_
bb:your check	VF9I6[
bb:your cheque	l[AG;1
bb:your child's	2FZKMS
bb:your claim	AHBN?j
bb:your complaint	BJAI;f
bb:your cover	?J^JHF
bb:your deposit	NO>KCa
bb:your door	5FAF3k
bb:your final	S@aKEF
bb:your first	/CAJUg
bb:your flat	8KFL>e
bb:your flight	MMCOIa
bb:your form	?KBGaM
bb:your free	[@YEU9
bb:your instalment	jBAJD=
bb:your is	?JeNa9
bb:your last	3<9D8u
bb:your late	_N@B>M
bb:your lease	8HVIDR
bb:your letter	=MF^GT
bb:your membership	CAG7Ed
bb:your mortgage	aJGEBA
bb:your name	=LeKd3
bb:your new	1^"A]a
bb:your next	ZT%El;
bb:your nominat	;IKNJh
bb:your notice	<M<n:=
bb:your number	TJ5FVY
bb:your old	MEJH8]
bb:your on	RE8J>]
bb:your passport	=IQJf<
bb:your pay	4fFNJN
bb:your payment	]16CDU
bb:your pet	H@=HJg
bb:your phone	;MULF^
bb:your plan	RGHI5[
bb:your policy	DDb:GK
bb:your premium	eHCNH=
bb:your present	GKsMG.
bb:your rent	dBIMBD
bb:your request	AM9YT]
bb:your return	7LDL.t
bb:your road	8I8LLc
bb:your salary	1Y>NJ_
bb:your saving	2]8KEc
bb:your season	GMmHF5
bb:your service	8L^LDO
bb:your share	XV<L=L
bb:your storage	KOeOM;
bb:your street	AJ5LBo
bb:your subscription	:ccZF+
bb:your tax	TL3KbD
bb:your tenancy	CH?JDe
bb:your ticket	D@[@i-
bb:your to	jKCJAG
bb:your trial	HNbNMA
bb:your two	<JfMCI
bb:your until	;NqIA2
bb:your van	GNcMJ>
bb:your vehicle	QG_MA=
bb:your visa	U]<KEJ
bb:your wage	c>8IZ>
bb:your wallet	dINBAI
bb:your was	JNBNCe
bb:your water	aL8LFR
bb:your will	9HTMYO
bb:your work	?Ln@?B
bb:your ¤	C<]LFV
bb:yourself by	jLILB5
bb:zahlbar bis	Z?9B@Q
bb:zahlen sie	nHGB:@
bb:zahlen wir	:JCLMh
bb:zahlung bis	gNIJK7
bb:zeit vom	MOBONa
bb:zeitraum :	JN>MHf
bb:zeitraum {x}	@H9KIm
bb:zes maanden	GC4KDj
bb:ziehen wir	DjCG@;
bb:zu entrichten	dKBID;
bb:zu zahlen	jKMNN7
bb:zwar bis	NGMX8Q
bb:{x} #	b1[A"D
bb:{x} :	aBLH<L
bb:{x} ;	TZB4^G
bb:{x} al	M=V:@W
bb:{x} at	aLaMc1
bb:{x} au	8EVI>a
bb:{x} bis	1F_=(X
bb:{x} date	jKGL@A
bb:{x} de	aVBLB?
bb:{x} do	=IALFj
bb:{x} e	E;VD1[
bb:{x} en	YTG@EO
bb:{x} et	TT9HZD
bb:{x} for	:L:NEl
bb:{x} in	[C=MGT
bb:{x} or	JI?EUX
bb:{x} paid	ZM_MM?
bb:{x} rt	DJJNKa
bb:{x} so	QH=J8]
bb:{x} t	?HV?AO
bb:{x} the	YA:L<R
bb:{x} through	3GGEEb
bb:{x} to	)B^E=_
bb:{x} tot	@JA=Mb
bb:{x} und	^=?@HX
bb:{x} until	/FXCWM
bb:{x} will	@MGNDj
bb:{x} with	FK>NEf
bb:{x} y	Z[R<(J
bb:{x} you	TNF?GW
bb:{x} your	EI4@Iq
bb:{x} {x}	~j":0"
bb:{x} ¤	u3AJB5
bb:¤ #	bTGG9Q
bb:¤ am	gTALM2
bb:¤ ante	VIH;CT
bb:¤ au	ZJ??CO
bb:¤ avant	^FA=EI
bb:¤ bis	ZF?EBM
bb:¤ chacun	9kEIG<
bb:¤ fällig	eAFNJA
bb:¤ jusqu'au	lJDNN6
bb:¤ le	a->GGK
bb:¤ par	EbEIKA
bb:¤ que	3KHLHk
bb:¤ se	VN@XBH
bb:¤ sera	>aEILK
bb:¤ si	O]>aA2
bb:¤ ttc	:U@FJ_
bb:¤ vous	:FLMKf
bb:¤ wird	:SEHJ]
bb:¤ {x}	?FKNOe
bb:¤ à	kCIK@:
bb:ª parcela	aHNPPE
bb:ª rata	cJJJBA
bb:à #	1<<H=y
bb:à compter	:COF=h
bb:à la	j:I6DJ
bb:à nous	XJEGb9
bb:à partir	3R+D@w
bb:à payer	aHAB>G
bb:à rendre	IBACl1
bb:à son	BJjIH7
bb:à votre	DJ5[Aj
bb:à échéance	;FXFBQ
bb:è bloccato	IMBMFb
bb:è fissata	KFHGl5
bb:è il	W@bHR8
bb:è stata	D==LFl
bb:è stato	A>;G;o
bb:échue le	J8FIFa
bb:échéance :	g9OIG-
bb:échéance annuelle	A?UHDS
bb:échéance du	4CaDJP
bb:échéance le	<HXHDO
bb:échéance {x}	};=NN%
bb:écrivez nous	CKaVC;
bb:édité le	DEBMCh
bb:über #	DU?DI_
bb:überweisen ihnen	?KOOMb
bb:überweisen sie	xF@>73
bb:überweisung bis	sLDIE-
bb:übrigen termine	HLFIaB
bb:त थ	cHBJE@
f:!	55EUqK
f:#	IMNGIc
f:%	]EaA=D
f::	:NKJSa
f:;	E;aJZK
f:?	8~X,D<
f:aan	:[PJ_C
f:aangetekend	<DaK@H
f:aanslag	fBCK[9
f:aanslagnummer	FMGNJb
f:ab	;NZPXD
f:abbiamo	JWTD3Z
f:abbonamento	GFAE?g
f:abbraccio	_M1[J=
f:abbuchung	T5b?BC
f:abgebucht	KQ^D@G
f:ablauf	A@WA6Z
f:able	_JZB6F
f:abo	BDQ>YR
f:abone	EHDMKf
f:abonnement	>WED<b
f:abonné	@I>IAk
f:abono	S8X9WF
f:about	"Fa;>f
f:above	N^RI0M
f:abrazo	0RH[aG
f:abre	aF;I9Q
f:acaba	7]GaQ:
f:accept	@FEVS]
f:acces	6J=YR^
f:account	KbDCBT
f:accru	bJ>JGD
f:acct	ZLWMZ>
f:action	V79GDg
f:actual	?E:G^Y
f:ad	YI9C7^
f:add	cYaG66
f:addebito	1bMN2X
f:added	nEOGE=
f:addres	5HeKCM
f:adeyemi	IK<IGf
f:adjust	:I=LDo
f:admin	7L@MHp
f:administration	DJGOIf
f:admission	dC?NHE
f:adult	DMDN>h
f:advance	.HPZQP
f:advice	UM?O@a
f:af	5aO6MU
f:afraid	:KY_6M
f:afschrijv	>^PV3D
f:after	cF[]<5
f:afterward	GHUA9V
f:again	?JfA-Q
f:against	FEfHK@
f:age	9KFY>b
f:agent	aF.J>^
f:agre	_I:KFP
f:agreement	[UNC>I
f:ah	>HOUZG
f:ahead	9AUDDa
f:ahí	:Ga]=5
f:ai	G>:=hJ
f:aid	:AYMF]
f:alarm	MKaIc:
f:alguien	CDDBq4
f:alguna	AH@?:h
f:all	C=@NFj
f:alla	5Vf9/I
f:alleen	aIRY6H
f:allegato	d;=IBL
f:allen	^E28c@
f:allowance	=K[ONS
f:allzeit	HKG??g
f:almeno	CEbD9K
f:already	Y8'B1z
f:als	k3PUBC
f:also	d]CWCD
f:alten	GYY>HT
f:altijd	YIM]U6
f:altri	TA@h9E
f:altro	77XH(a
f:alway	aD>D<W
f:amende	cIDLW=
f:amici	;]5[OL
f:amount	@MRCI^
f:anche	JKI4Ha
f:ancora	9F_;Ig
f:ander	f>^K%?
f:anderen	aE684c
f:andernfall	]KHUQ5
f:angeben	VG>MAU
f:anmeldung	:Z<I^M
f:anni	RBW9TQ
f:anno	NIPS^?
f:annual	k5EBKB
f:annuler	DC<AfF
f:année	5ZG:6b
f:another	HUd[<8
f:ans	NKE2O[
f:answer	3AQ@Z_
f:ante	a5H@j8
f:antelación	@TXE?P
f:anterior	R9KBKc
f:anticipación	BEgJE@
f:anticipo	JaOFDB
f:anual	2@SH;]
f:anybody	5GdD4W
f:anyone	S=D;VX
f:apartment	OJ<D]T
f:apologi	3IILGo
f:appeal	aDUE/Q
f:appear	SIML=V
f:appel	WF<J>Z
f:appli	OEgE1E
f:apply	?DKXB]
f:appointment	.DCChK
f:approv	CI8L@n
f:apr	GF:JCa
f:april	>FDNAg
f:aprè	jH2]"M
f:are	]M_VK6
f:area	XJ[Ma:
f:aren't	7GdJJN
f:around	9GrH3B
f:arrangement	?ZaH>K
f:arrear	hW;IA:
f:arriv	9I?UVT
f:arriva	UJ@RDX
f:arrive	1M8]I_
f:art	&5SVTS
f:artikel	7<3SV[
f:as	L37IVh
f:ascensor	Q^7DQP
f:asegurado	DIaK?M
f:ash	KNMOAc
f:ashworth	IK=XD]
f:ask	KLR=NS
f:asked	@B?GbS
f:asking	>I7KYc
f:assessment	=G7E9s
f:assicurata	UH<KG[
f:assur	ZJaL?=
f:assurance	9GVD=d
f:asunto	=C7J<t
f:así	[;YKDF
f:atención	?E5C<p
f:atentamente	HK#/Ye
f:attach	a?5HES
f:attend	*AH@[X
f:attestation	=aULJI
f:attract	hJ3FO4
f:auch	O>_/b0
f:aucun	VWCB;X
f:aucune	8AAIJn
f:auf	aVTK1A
f:aus	ER(0Mr
f:aussi	RKELe;
f:authority	KKgJFA
f:auto	BVJ6[R
f:automatico	/]]>VM
f:automatiquement	IJ@KDd
f:automatisch	O9b53N
f:automática	8SFFAa
f:autopay	P<GMF[
f:autre	cXT<F8
f:aux	7?K<_X
f:außer	=EJCf?
f:available	hXD]R0
f:avant	7]S:f;
f:avec	a+@[<X
f:avere	9VTZ7L
f:avez	/Ub:4S
f:avis	pX/Y3?
f:avise	BTLK@]
f:aviso	ZWBW4J
f:avoid	Yf>E=;
f:award	7JCNHl
f:away	TPkOG:
f:año	=PLaPE
f:años	;PB/W_
f:b	8JIL"m
f:baby	[KTM@H
f:back	PJMN=]
f:badge	@FWKEQ
f:bag	CKPN;h
f:bail	_bG>4A
f:baja	=bIM1Q
f:balanc	cJFLKC
f:balance	?ELOAg
f:banca	LTBA5a
f:bancaria	;g;K@M
f:banco	3[NfK?
f:band	ALQM@^
f:bank	M_3I>]
f:banque	>]MNMN
f:bar	_AG<];
f:barca	=DTL;_
f:barn	8I6LcM
f:base	<GKLEb
f:basic	5IXLHa
f:basta	<_]Z=2
f:battery	NLdNK=
f:bay	FL9J:m
f:baz	aG;H>G
f:beantragen	MMbKJ>
f:because	D7_[9L
f:bed	JAPH6_
f:bedrag	L:5H;l
f:been	OS@=MZ
f:beforehand	4Na@9P
f:begin	l>IG6D
f:begleichen	]M=D]>
f:beglichen	GMFNMa
f:behalten	<B^Y;N
f:behind	W[DEY>
f:bei	YC@LNR
f:beim	MDdSY4
f:being	hK:@,S
f:beitrag	M6QZ/O
f:bel	A@3aI^
f:bell	5VXI7V
f:bellen	l?FZ95
f:below	<FHGUa
f:ben	Q@OFPK
f:bene	?EDa6a
f:benefit	"a0@6q
f:bent	R6JCaI
f:bereit	V@LC8_
f:bericht	5SIPYR
f:berth	_EVIP=
f:besoin	:DPTDa
f:best	GE.?[d
f:beste	3X,B8l
f:bestellt	TN<b>C
f:betaal	DHRa?5
f:betaald	<G0BWg
f:betaalt	::L]YI
f:betalen	X;2C/f
f:betalingskenmerk	b_F@<3
f:betrag	Q6JT;Y
f:betreft	TB5G?j
f:betrifft	CH6JGl
f:beträge	aLDKG=
f:beträgt	OLZ@DM
f:better	UGfF=<
f:between	(W*AYZ
f:beyond	>JcK?H
f:bezahlt	c>KHCC
f:bici	UJE=<Z
f:bien	JO-<Pe
f:bientôt	6W9Z9b
f:big	5CH>bK
f:bij	c'<IB[
f:bill	X97JD_
f:bin	Q?9K[R
f:binnen	:0JRM]
f:bins	[LFKa?
f:bird	RJ@MD_
f:biscuit	?IUFYJ
f:bise	?KLE_H
f:bit	=KTMZK
f:bite	iIALAA
f:bitte	Y@Q+GX
f:black	7H7BhC
f:bleiben	7:7a8m
f:bleibt	ZWR:LB
f:blijft	Q7aXC9
f:blijven	=9lC4J
f:bloccato	>@cGXG
f:blood	@JYL<O
f:board	DDZI8Z
f:boat	a[[KC3
f:boete	8KTI@i
f:boiler	5EN8VZ
f:bollettino	_=SIAI
f:bon	E^6=]A
f:bond	a@>BXO
f:bonifico	l9WDC5
f:bonjour	6B?>=q
f:bonne	7>L@Nf
f:book	>79<tJ
f:booking	IMaN?B
f:boot	ML^IV@
f:borrow	:ICI[W
f:both	0D9Ja]
f:box	9M9aCa
f:boxe	@X7F9f
f:boy	IKIOFc
f:bpay	jEHL6=
f:brandt	?LHMXV
f:brauchen	2aaB5I
f:break	UIeV2@
f:brief	W=V9PK
f:british	a^NKI6
f:brother	=LDMXS
f:brought	<E]L?N
f:buchen	D=NA<d
f:buiten	7@9FXW
f:bulletin	b8>X7C
f:buon	CH<ChC
f:buone	?]5XRQ
f:bureau	:E3:^a
f:bus	BE9DQj
f:busines	aH<]9A
f:busta	kKEAB6
f:but	N>RCLV
f:buy	N>[EVL
f:bénéficiez	LLKMGa
f:büro	V8[>/Q
f:c	U8S=;W
f:c'est	?O9i<N
f:c'è	:P<DfH
f:cabin	aLAL]6
f:cada	O;/_5b
f:cadeau	ZDW]9>
f:café	>K8@Ia
f:caisse	aA;JUB
f:caja	)5aSIK
f:cake	?GDKk3
f:calendar	7EaHHT
f:call	:QPEgC
f:cambia	18G:[^
f:cambio	=[:EYO
f:came	LG@IXQ
f:can	9ZS:KX
f:can't	75jcZ1
f:cancel	LeEPo,
f:cancelación	^;I[f6
f:cancelada	AGFOMd
f:cancell	_B+>>b
f:cancellation	SB2_l1
f:cannot	OAeB[1
f:canone	M2QUXH
f:car	<CjC@L
f:card	XVVIZ:
f:care	9>aKA[
f:cargará	>H:GHl
f:cargo	ZES:5S
f:carico	a87IbA
f:carnevale	ACF^_=
f:carpet	@M=J>i
f:carri	G:B6bX
f:carry	;O[UX:
f:cars	>E8H8m
f:carta	N6ZZ)K
f:carte	;Sdc56
f:cas	;ZC[ZA
f:casa	(2MEv5
f:case	AJJ@?g
f:cash	iWL;S4
f:caso	dXH90J
f:cat	GMGNGa
f:caus	=aCKG[
f:ce	ILKeEH
f:cent	GB[G;R
f:centre	X<QU^7
f:certificado	Z@:aQK
f:certificat	RG[D4Q
f:certify	FL<KHl
f:chance	FIZJa@
f:chang	@ZPG:X
f:change	ED^5BU
f:changement	<a=G:g
f:chaque	@[YZF4
f:charg	MaZC?F
f:chat	ZHJI?Y
f:che	NO]SL>
f:check	[2I:c?
f:cheer	=E/RJi
f:chequ	fLHMH<
f:cheque	_WHD7F
f:cher	6D0J<y
f:chez	XD^8V<
f:chf	B6[=OT
f:chi	dBPKY8
f:child	OB2BDo
f:child's	eGGO@C
f:choose	7;qGJ:
f:christma	-F<I.~
f:chèque	a4a>V4
f:chère	>D<I@k
f:ci	@WZ&aG
f:ciao	LA8>7k
f:cinco	5YXDRI
f:cita	8CJG0n
f:city	]NaMJ@
f:claim	BENF(k
f:claimant	FNFNJc
f:clas	W:]?V=
f:class	ZKYJ>E
f:clean	HHJI;c
f:clear	H<aBSN
f:clerk	EI>L=k
f:client	C?FGAm
f:cliente	/QF>0i
f:clinic	LA4CJe
f:clos	==KPPc
f:close	TaME4M
f:cloth	QJ@FUR
f:cláusula	;YeDC:
f:coach	0E9FQ^
f:cobertura	[^MD<@
f:cobra	BB?IAi
f:cod	EM=NKg
f:code	aMHUZ:
f:codice	OGCLEa
f:coffee	@EPK_C
f:coin	TXIK>R
f:cold	]L;IYM
f:collect	)PY@Gb
f:collection	OKaJ@O
f:college	EK[K>L
f:coming	E=?aZL
f:comme	Q8dD?F
f:comment	KI:JdC
f:committee	FEC?aR
f:como	FRbU(J
f:company	@T^GUK
f:complaint	JM;LJf
f:complete	GLbLAF
f:compost	JK=BDb
f:compreso	?LJ^@R
f:compte	X;E/QW
f:compter	BMKNMa
f:computer	BNaHDA
f:comune	WX;:>Y
f:comunidad	i90FZD
f:concern	GI8LEh
f:concerne	CKFNJb
f:concert	XDPH4V
f:concessione	?J8M>d
f:condition	6;aAA[
f:condizioni	[?2XFY
f:condominio	i>EIA7
f:confirm	6H=L@u
f:confirmation	=F;KAo
f:conforme	<XSE9Z
f:congé	CHjGB@
f:consulta	:YVE8P
f:consumo	7ZDH^F
f:consumption	HMHNJa
f:contact	=A;EVa
f:container	_G?D:Z
f:contatore	VJ9HAd
f:continu	ELCHEc
f:continue	'Vec7;
f:conto	CcCW0O
f:contract	EV<TOX
f:contrario	rCGAE-
f:contrat	WO)BUa
f:contrato	[EP70Y
f:contratto	@U4S2m
f:contribution	/IGMaW
f:contrôle	;F3D<s
f:copi	MCOI4^
f:copia	>VgHO9
f:copie	FI?MaM
f:copy	TTID.Z
f:cordial	3Z8CU[
f:cordiale	@BCYUN
f:cordiali	5CQ]XF
f:cordialmente	A=9D<s
f:corner	@MZL9V
f:correo	;WR[4M
f:corso	:SB>4c
f:cosa	3XWRWA
f:costo	5?J:6m
f:costume	dJ=G?V
f:cotisation	1DQa@Q
f:could	Q=SEVH
f:council	1BXH6f
f:count	VYTS8C
f:country	@H]C@M
f:county	@FPJ>_
f:coupon	cK@LBZ
f:cour	PXJ]L;
f:courrier	?MKBWY
f:course	ZEaG+I
f:court	ZEBC.a
f:cover	_K]:,F
f:coverage	GFZE;S
f:cr	EJMNKc
f:credit	/@DERt
f:cross	RCFF8]
f:crown	BGaMZ?
f:cualquier	aWB>8L
f:cuatro	7IJDYU
f:cuenta	aP;4,W
f:cuota	L]Y4QE
f:cupo	ZZ>WH?
f:current	0aQSAR
f:curso	=_CMDQ
f:customer	TAQC2V
f:cut	5DWH:a
f:cómo	ZG<HJU
f:d	H;G8&p
f:d'année	AEU=]H
f:d'assurance	X[?IDE
f:d'avance	GLUF>[
f:d'ici	6?S@@a
f:d'un	J;^>b<
f:d'une	SFS?;R
f:d'être	GG>H:e
f:da	XIeD?@
f:daar	@<T?2f
f:daarna	L/cS[6
f:daarvoor	GWdLB:
f:dabei	YFD^9K
f:dafür	[TM=?L
f:dag	:>QDO[
f:dagen	,ZQ7MR
f:dahin	h@MM@A
f:daily	]K[KJ=
f:dal	EHQX>T
f:dalla	L;H_4U
f:dan	a&qVO%
f:danach	TFXb2;
f:dank	P>?E@[
f:danke	:HSI;_
f:danken	Yb:MAD
f:dann	L7kP=9
f:dans	YRXT)D
f:das	ULVO=M
f:dass	Y@=B?a
f:dat	UIFJ>a
f:data	UUH]7F
f:date	W@NKSN
f:dated	GJ.G=u
f:dati	8JAAaV
f:dato	MDWH8U
f:datum	@IdGDE
f:day	WA_NQ?
f:days	ITW^/L
f:deal	BK6LBn
f:dear	#82@]_
f:death	AJ7MIn
f:debe	89AVaL
f:debit	@f,R5g
f:debt	nK9I79
f:december	bEEGIG
f:decision	PH@IZM
f:decorso	MFa>=>
f:deduct	9K<KHo
f:deductible	?J_LJN
f:deduction	GD9LKg
f:default	hGCNN:
f:dei	@E<]PU
f:dein	;[JC8Z
f:deine	:H@IIg
f:dejar	AHTaW6
f:deje	T]4BVD
f:del	aMDL@S
f:delay	TJ>K4f
f:delen	TH@HUM
f:delinquent	jILNN7
f:deliver	KV,L@m
f:delivery	QF1KIa
f:delle	4>Q;-s
f:dello	WB8GPY
f:delà	ZE_R4>
f:dem	NDR=IV
f:demande	>9TRPP
f:demandé	PD57Yb
f:demeure	JA?JFa
f:denken	8aBN>X
f:dentro	=E;YTX
f:departamento	EMAGh?
f:department	?KXMCZ
f:departure	;D;KbG
f:deposit	2=+BUm
f:depot	VK;Gc=
f:derrama	Sa=H;C
f:des	>K>SgM
f:descuento	LIEHAa
f:desde	R8dH*N
f:desea	<N=YUV
f:desidera	DKEBBa
f:desk	MBlU-;
f:despué	TRQ]P8
f:detail	]AaFN:
f:deux	ZMb5<D
f:deve	)X8OO^
f:devez	=CAL_Q
f:devi	<BEW:^
f:devolución	Q8bIDE
f:deze	D8RaQK
f:di	?VQ/^M
f:dica	GFYM>S
f:dice	P>aJ<L
f:dicha	GHHMJd
f:diciembre	g:/G@L
f:didn't	>ECMCm
f:die	IRfF>G
f:dieci	FI<H>n
f:dies	AK;IZa
f:diesem	b@SCWA
f:dieser	UJ4X@Z
f:diez	GIaG>P
f:diffida	AIALDi
f:diga	6aMD]@
f:dinner	1EUIc=
f:dire	@XQ^0Q
f:dirección	?DbJBJ
f:direct	PV.S:j
f:diretto	<a3CHW
f:dis	EVNG?W
f:discharg	aK?EHN
f:discharge	IMAOIf
f:discount	;WAI]S
f:disdetta	9LaHRG
f:display	;@pKG:
f:disregard	AN6MLo
f:distinti	UNd9A9
f:district	CIBI?f
f:dit	1N.;6x
f:dite	E[WK>J
f:dix	XCOE;R
f:do	*GLTUb
f:doce	CJaa?;
f:doch	9a_=Y6
f:doctor	OEmI:=
f:documento	dICIAH
f:doen	2LT@=_
f:does	D?bd4I
f:doesn't	O=FSD^
f:doet	[@]AU:
f:dog	=KaKaE
f:dogs	6MHL_N
f:dollar	?U5LA^
f:domiciliado	[ZSKF5
f:domiciliation	<EZE@V
f:domicilio	DER]:J
f:don	[ENHe4
f:don't	CNjWO6
f:donc	H=:B?n
f:donderdag	DLCH5j
f:done	D>BTbP
f:donné	BHgBHA
f:door	?.NW?a
f:dopo	N7[h69
f:dose	9FEJ9q
f:dossier	W;;@5d
f:dovuto	=I7]9d
f:down	4^dELG
f:dr	0C6B0~
f:draft	aaDNB=
f:draw	LIOK@^
f:drei	S;ZaQ9
f:drie	4NR6'd
f:drink	@JAHSb
f:drip	>LFMHf
f:driv	TBaG5D
f:drive	OFfEO@
f:driver	cD1ERP
f:droit	GS@LHa
f:drop	PA9FYV
f:du	HQb2KF
f:due	a??SIU
f:dues	TK<MB]
f:dueño	@KSCD_
f:dura	3W3=Vb
f:duración	9GNG6j
f:durata	]C":=p
f:during	>MDY@a
f:durée	<ARCQS
f:dus	27<<Ya
f:duurt	ZU7>IP
f:dès	a8MT4R
f:débito	5^]>W=
f:défaut	eCZ^92
f:déjà	eKCA@B
f:délai	P@R]V<
f:démarche	@EBKJh
f:día	H?YT<V
f:días	.KRTTQ
f:dû	6=YIIh
f:dürfen	?KFKFg
f:e	P<OKZL
f:each	^EQ8^>
f:earlier	6GrE8@
f:early	6::_R[
f:earning	IN?NMa
f:easter	8QhC/T
f:easy	JLSEe9
f:eat	?DaJ0K
f:een	BYIZ.Y
f:eens	DW<9VW
f:eerder	;<]<ET
f:eerste	_?9S2M
f:efecto	aJ:]?C
f:eigen	;UTGYN
f:eight	9]SIZC
f:ein	NO]W.F
f:eind	IMHMBc
f:einddatum	HJ>H;i
f:eindigt	^D>FYI
f:eine	X:d0/K
f:einem	DEFIBb
f:einen	8>YKIX
f:einer	S@SCRP
f:einfach	<D[_Y8
f:eingegangen	aH:M;N
f:einmal	N@]VAH
f:eleven	>K[@4[
f:ella	7AWGLY
f:elle	NLIW3]
f:else	8OPUWN
f:eltern	?E4FbM
f:email	%QFRR_
f:emergency	:MDN[N
f:employee	EM7MJk
f:employer	=HLJGb
f:employment	@L^H?N
f:empty	5KmLR;
f:en	ZUY>Y8
f:enclos	E=]M5[
f:end	ASNA2b
f:ende	2@DaTM
f:ended	<IX[X@
f:endet	5i/8I_
f:ends	]9D9h>
f:energia	ELCNKf
f:energy	JICDQb
f:enero	,E,<2{
f:enfant	LI9ZYH
f:engineer	8B%FfY
f:enjoy	BIDae=
f:enough	XcVJ=5
f:enroll	]E4JDi
f:enrolment	cH<JCF
f:ensuite	EA~@8#
f:enter	<NKN?i
f:entfällt	b?RGIC
f:entiende	?HR^?H
f:entonc	2:j;.Q
f:entra	9BEIFj
f:entre	;>cESF
f:entri	OJcG_2
f:entry	4EHIZW
f:envelope	OG;GQZ
f:equipo	8AJ7Ma
f:eras	EKoG95
f:erhalten	>Q<DQc
f:erop	V?Ha5E
f:erste	aGPF=L
f:ervoor	>ACE>f
f:es	RKI"UW
f:esa	Bc[UK4
f:escrito	:XQE<X
f:ese	:)kERC
f:esos	2Y5=^Y
f:essere	1UJBl@
f:est	?INaGT
f:esta	?JYH@Y
f:este	O[@a+H
f:estimado	JBMD>]
f:estimat	TG@F_M
f:está	_V;=4R
f:et	]OMU<L
f:eur	a6P7AQ
f:euro	QAOU?T
f:even	O)YUEN
f:ever	@K@GOd
f:every	U;Q9i9
f:everybody	RU6GFS
f:everyone	3^TDQT
f:everyth	aH?BNU
f:exam	bH0KUC
f:examination	aG;E4R
f:example	B=OD2_
f:exces	CM>NHi
f:exchange	8J^K?U
f:expect	8BKLHf
f:expir	HN7BbR
f:expire	N^ZI9A
f:expiry	4FMHBj
f:explain	AOFKCg
f:extend	9Fa=6O
f:extra	PPVD;W
f:extract	F[=KQW
f:eyes	>GJMWS
f:f	N8J@hA
f:factura	W4B<TT
f:facture	MOUT4M
f:factuur	?CQG>[
f:fahrt	FJBM=e
f:fail	eIPI<E
f:fair	CNS[:a
f:faire	/VLCAa
f:fait	V>]?a;
f:fall	_KC3YH
f:fallen	[I:BGa
f:famili	gG_EM1
f:familie	=G<LEk
f:family	4CBJk@
f:fancy	W>aK@A
f:fare	<aCP=^
f:faschingsdienstag	GK@IGc
f:fast	:KaGNS
f:fattura	N8Y;9T
f:fatture	AG=G_N
f:fault	CKQL?[
f:faut	?IZJaA
f:favor	e62BaE
f:favore	?H@Y_E
f:febbraio	aDDA:O
f:febrero	N@SEEW
f:februar	@F5c8^
f:fecha	CTTN6U
f:fee	PG3RZV
f:fees	S??OH[
f:feet	9KYIaE
f:feliz	DCBEaK
f:female	>MDNJi
f:fermo	_HTA@F
f:fermé	8IX>_G
f:fest	EC2H@r
f:feste	=[EIQV
f:fetch	@IZN@R
f:fibra	@YaKCB
f:fibre	?JEAZZ
f:field	DGGL>d
f:figura	IL@@He
f:file	VVW@Y8
f:fill	'CdB8e
f:fin	Z@Z80P
f:finance	a?UI:D
f:find	=DJHQe
f:fine	_>CN7Z
f:finger	Ca;NCT
f:finish	aBaH59
f:fino	@FaQ_=
f:firm	ULVKa;
f:firma	Fa[K7G
f:first	V;[CNE
f:fissata	DXZND<
f:fit	bK=I?O
f:five	LZ[?a8
f:fix	_D5M7S
f:fixed	3Y/G?k
f:flat	MF2IjA
f:flight	^HLHX@
f:floor	=JOL[N
f:flower	GLDK:j
f:fly	TJaK?H
f:fois	]VQ<U?
f:folk	OMC^?O
f:follow	k>TBN:
f:fond	WILM:X
f:food	g>G@U6
f:for	<LO]aE
f:force	S[:K7I
f:forfait	SBgH=;
f:forget	<L]DDL
f:form	:AW;UY
f:formule	AB<FVa
f:fortnight	>MWNBY
f:forty	:MUJ6e
f:forward	9I=LDp
f:foto	RUG;XK
f:found	EG]I<O
f:four	]AQBT>
f:fr	CVaTk-
f:frai	D2HFYW
f:frau	JF9H?j
f:free	A0IJJd
f:freitag	=JTEi6
f:fresh	5IYJD]
f:freundliche	XDZPS?
f:freundlichen	4a<N3d
f:fri	;E0F]X
f:friday	m?CC8H
f:fridge	=LCN=h
f:friend	=IaM>S
f:frist	7>YLVL
f:from	?DJMUa
f:front	L@[W2N
f:ft	RF@L=a
f:fuel	=H[K?P
f:full	'3RGXg
f:función	CF?HWU
f:fund	;QKEZZ
f:further	[7?R4a
f:fällig	U@4G=^
f:fête	;aWI5M
f:für	EZa[;G
f:g	0DTG3b
f:gaan	BBcU9F
f:gaat	VXM0#Z
f:gap	JNiOM7
f:garage	bIADNE
f:garanti	TT<WZN
f:garantie	O?D<6d
f:garantía	ZV=5e=
f:garden	aO<H>Q
f:garder	B:^B:O
f:gas	EdEVSB
f:gasto	Q6XG]B
f:gate	WQ^BT>
f:gave	>]>IFc
f:gb	<Wn?A9
f:ge	CFUY5S
f:geachte	AH@LEj
f:geben	[:,EK[
f:gebruik	aGCB@W
f:gebühr	:Ee<U:
f:geehrte	EI@KCi
f:geehrter	AI?KEg
f:gegen	XD>GA_
f:gehen	MI7V>e
f:geht	fHJ-RA
f:gekündigt	?Cb5@K
f:geld	T>,B1o
f:geldt	aR^S93
f:general	9KV;Fa
f:gennaio	ZJDD>]
f:gent	_F:=aC
f:gentile	(R::Vo
f:genügt	CCZZU=
f:gern	EAf@?L
f:gesamtbetrag	t;3J>0
f:geschlossen	@P;_=U
f:gesloten	aYKa;0
f:get	@G]B5]
f:gets	IBRDg>
f:gett	IJWH?V
f:gewohnt	BG@NFg
f:gewoon	CFcW;@
f:giada	IJAL>f
f:gift	5EVH:[
f:gilt	=C?d-[
f:giorno	?BWC9_
f:give	.Yc@4W
f:given	PEaZ1A
f:giving	:aII[H
f:già	S>V?a>
f:glas	[GbLZ2
f:gli	J<Q[PM
f:glov	BLAIdB
f:go	ZM[2>I
f:goed	:X2C:e
f:goes	T.QRSI
f:going	K=e?NE
f:gold	?YB^AL
f:gone	6^P^BJ
f:got	VDbGT;
f:graag	;YaH5F
f:grab	9AZ>7S
f:grace	b>MGA=
f:gracia	aKMK1I
f:grant	MEIE-g
f:grati	+5SV^I
f:gratuita	aK8Eg8
f:gratuite	@IPE^E
f:grazie	S<6EQa
f:green	d>@c0I
f:groet	*US]1U
f:groeten	9BIV2d
f:groetj	YWXNC?
f:gros	DE&a1n
f:ground	;K[L:[
f:group	<L<KSd
f:gruß	Y<T=UA
f:grüsse	YHaP9D
f:grüße	(QUGaA
f:grüßen	2_9M<a
f:gst	FM<M8p
f:guarante	GY]IL=
f:guarantee	3AEG<p
f:guardamo	BHABaG
f:guest	HI:IbG
f:gut	DN;CTe
f:gute	<EAV5f
f:guten	=C7F;p
f:gültig	EGeE9A
f:h	UN?@XM
f:ha	WXC@5a
f:haar	GJDJd@
f:haben	;>HJ*p
f:haber	EG^>n-
f:hace	YABc:D
f:hacer	D^:81_
f:hacerlo	aHJ=^3
f:had	3T/@_^
f:haga	]N^G=@
f:hai	BbUJBA
f:half	BFK?dO
f:hall	0D0@]_
f:hallo	4E-H<x
f:hand	a<a=DD
f:happen	BRdE;J
f:happy	%MUSEc
f:hard	lH5W:6
f:hartelijke	4Ac].=
f:has	KaSO;L
f:hast	=V=I;i
f:hasta	8UTFbE
f:hat	bC"OdJ
f:haven't	[D.ET[
f:having	EKENJc
f:hay	Q8B_RM
f:he	^ASCU?
f:he'll	4D>IQh
f:he's	4I]H9c
f:head	XJOI0a
f:health	D>TELX
f:hear	EQC[c>
f:heat	FG5I]V
f:hebben	=@8EZW
f:hebt	([TQ^D
f:heeft	R1+:,w
f:heer	;D6I<r
f:hele	VE6Z9W
f:hello	HD_D4I
f:hem	2@a8b>
f:hemo	3SM9VY
f:her	KAP<[L
f:herau	GKFJDa
f:here	U<P=OO
f:herr	O@P>._
f:herzlich	7D;Aa[
f:herzliche	2:S?e@
f:het	YJO8@[
f:heur	dE:ICG
f:heure	XI<Dc:
f:heute	FJV=?_
f:hi	09(<k=
f:hier	@LYC=X
f:hieronder	<L^I-a
f:hiervoor	a@ZIE=
f:high	WKZLY?
f:hij	9XW^I>
f:hill	YMCI=[
f:him	ZE6Eo5
f:hire	2HUMUP
f:ho	S@WEY@
f:hochachtungsvoll	WI;EUR
f:hoeft	@S<0<i
f:hola	BH7J>o
f:hold	TUJ>MO
f:holiday	DbB?NS
f:home	I8H:^R
f:hon	gHVGM2
f:hope	9M[a>a
f:hora	*dE;'Y
f:horen	EKaS8G
f:houden	*ZSY0P
f:houdt	DF]D?Q
f:hous	8I[MBT
f:house	WTOE2O
f:how	6T7IPb
f:hoy	CH:IFh
f:hr	2[YMDV
f:hrs	=K=LFl
f:hu	GLBMGf
f:hurry	aM@MIC
f:hut	CJAJbF
f:huur	?@I@Va
f:huurder	IDUJ^>
f:höhe	DHFKDg
f:hören	HWQ^D<
f:i'd	[EVG?G
f:i'll	ME3CQh
f:i'm	1EYZ>e
f:i've	NCWEa?
f:iban	Mi?H>2
f:ich	PLS4-Z
f:id	<aT>VH
f:identification	>McLLA
f:iemand	CK[>TN
f:if	mSXOO)
f:igual	6UW?<R
f:ihn	GBa9KF
f:ihre	OV>9@c
f:ihrem	;X:J>j
f:ihren	aCZ:<J
f:ihrer	3XYD9U
f:ii	OY@NJR
f:ik	S=AVHS
f:ils	VLUKa7
f:im	:QYQRJ
f:immer	>ETE=d
f:importe	6@OX@[
f:importo	F86H4s
f:in	UWQJ]7
f:incasso	KY0A;a
f:inchangé	aH]KH<
f:includ	PahDK4
f:income	WI/F6f
f:increase	;E?NLm
f:indeterminato	HL?JJc
f:information	,='E/~
f:ingreso	U,aF;I
f:innerhalb	OA1@Sa
f:innert	J[<E_=
f:inscription	GK?K_I
f:inside	DMaKBC
f:inspect	CJXA<_
f:inspection	aISKGI
f:inspector	<KbG<I
f:installation	CDEF>f
f:installment	nJKML7
f:instalment	c3;FAP
f:instead	?Ha<1^
f:instruction	4CNJ?d
f:insurance	0XeEYB
f:insurer	ACbJ>M
f:intende	]>Q?9M
f:interes	[BfF>7
f:interest	k<VT)9
f:internet	F?[G[N
f:into	(<[Z4Y
f:intérêt	ADaY??
f:invece	=SG[VI
f:invito	LLANJe
f:invoice	@WJJFZ
f:iron	;IANHl
f:is	@K^GRO
f:iscritto	9CZa.H
f:isn't	b<3=CS
f:issu	KAOF0a
f:issue	5FaZ6Q
f:ist	BNGcTH
f:it	<K^K@a
f:it'll	fDQJA=
f:it's	RGa[G9
f:item	@VLH=_
f:its	-YCU/n
f:itself	X?MC1T
f:iva	FRh:>A
f:j	Y>_F<E
f:ja	IAXA6W
f:jaar	NKTZ=K
f:jahr	-GYO<U
f:jahre	JCR?8Z
f:jahren	:C@ZOU
f:jan	Fa?H<Y
f:january	HCWH>Y
f:je	YTYF8J
f:jeden	KG]Be;
f:jeder	jG?=Q9
f:jetzt	[=S94R
f:jeweil	:[O>BV
f:jij	CE@K<m
f:join	6ICG8m
f:joint	fT[GC6
f:jour	@A=OLg
f:jullie	V?N>bA
f:junta	V=KE5]
f:jusqu'à	6I=f<F
f:just	IWeLI>
f:k	*VEFFh
f:kaffee	LOJNaD
f:kan	cEIUIH
f:kann	PAM;B[
f:kannst	<GAKMj
f:kantoor	CZOZS;
f:karte	;@ba8O
f:katja	EKGNi7
f:kaution	LEAM;]
f:keep	FLgLMD
f:keer	P?RHJW
f:kein	l,UB[4
f:keine	DT[V@H
f:kenmerk	>H>LDn
f:kept	<C]Ec7
f:ketel	TDCK@a
f:kettle	5HZK6a
f:key	fGIHAI
f:kg	FKFNAf
f:kids	BKNM?a
f:kindly	=UW[d@
f:kit	]X9J8M
f:kitchen	aK[HL9
f:kl	FHAM>j
f:klaar	=^=XTD
f:klant	>]9HCY
f:klantnummer	=I6HCs
f:klein	>D=JaO
f:km	A<LCp.
f:know	V7SPML
f:kom	dJ<KAA
f:komen	UZd@W0
f:kommen	<D6hY@
f:kommt	MOb@LF
f:komt	V<BBaH
f:konto	VS/C9S
f:kost	]D.KaB
f:kosten	[:P;9P
f:kostet	7MNG<f
f:kr	i0,;-B
f:krijgt	3ROVUK
f:ksh	eBHH6D
f:kunnen	cFY@B:
f:kunt	@5PRYP
f:kwh	ZDEE,Y
f:können	GSY>WF
f:kündigen	hLX</?
f:kündigung	D<SS5U
f:kündigungsfrist	HIk?E6
f:kč	^:;=6I
f:l	9W+E9s
f:l'abbonamento	:>Z8SO
f:l'année	AL<f?F
f:l'importo	9c@LII
f:l'occasione	<a5<YR
f:l'ordre	]KJM^<
f:laat	?=Wb-M
f:laatste	P=KB2_
f:labour	?BZH@S
f:lads	XHDL>O
f:lag	FKHNHa
f:lamb	_JPN?I
f:land	^HHH4R
f:landlord	?FYA2X
f:lane	UB<IRQ
f:lang	aW@=JI
f:laps	eCGAN<
f:large	@G?GX_
f:las	9_ZCi6
f:last	^<LP_=
f:lastschrift	6fCMIQ
f:late	]3"TaB
f:laten	7VIE^O
f:later	ODgc88
f:latest	(E2Jb_
f:laufende	?V9HCd
f:laufzeit	?AFA7j
f:laufzeitende	LNaJKB
f:lead	fOKMN:
f:lease	O?PF7X
f:least	DQKI@[
f:leav	A?G?T^
f:left	DOEF=d
f:lei	=BdFJP
f:leider	_@n545
f:leistung	KJDJHa
f:lens	AGGIDe
f:les	d>1NMQ
f:less	7<_F=^
f:lesson	?DDTHa
f:let	6HaKaN
f:letter	L7:9Zc
f:letzte	=GCJ>l
f:level	=K?NAk
f:li	?F:IQa
f:library	;J9CUm
f:libro	9D<TTZ
f:licence	f@G:KK
f:lid	BQFZ8V
f:liebe	3@MSSQ
f:lieber	CUB[;W
f:lieferung	;I8C5o
f:liegt	VV1FQT
f:lieu	]H>C3_
f:liever	aYB8T?
f:lift	TS.C-d
f:light	5G4a:k
f:ligne	[?B;LZ
f:lim	BIBKFe
f:limit	ZH5Y=Z
f:line	N79BGf
f:lisbon	:D3KeF
f:list	SXa=HG
f:lista	WIZ?XC
f:liste	AC1UUY
f:little	BI6K^R
f:live	8CUJ;b
f:llega	ZC@L@X
f:lo	UZV4TB
f:loan	5?VG^H
f:local	aJ?IDH
f:location	<EA7a^
f:lock	CHaEWC
f:locker	<?[Y9W
f:lodg	eEQJ7K
f:london	;D;Li:
f:long	@HZAEV
f:longer	V8[RJB
f:look	,U_OAS
f:loopt	.XBSMT
f:los	VHSdS8
f:lose	EKRMe6
f:lot	?DPPcC
f:lower	aBOGb5
f:loyer	=HiB6B
f:ltd	BGbIAM
f:luego	QDTg60
f:lugar	fDTE?9
f:lui	XEH@VI
f:lunch	.ELAhU
f:lune	T>:I:c
f:läuft	=LMa2R
f:lì	[MFI4_
f:línea	IHTa>J
f:m	2GaEEV
f:ma	S8U7SJ
f:maak	@AOKdE
f:maand	>SYa8H
f:maanden	@RjI3@
f:maar	]@V>GK
f:maart	UJWI=S
f:machine	8GJJBh
f:madame	";-@G{
f:made	M6RA;]
f:mag	KTbVT0
f:mahnkosten	7GEDFn
f:mahnung	;D:IAo
f:mail	NPa6?N
f:main	QIO>B_
f:maintain	_c@MF3
f:maintenant	PDEDc?
f:maken	O_<AKK
f:maker	IMBJKa
f:making	AKbMBC
f:mal	i:M=<=
f:male	>HBHDf
f:man	?I5XTa
f:manage	[D>MES
f:management	J^?NIP
f:manager	;MeJ8O
f:mancanza	WKYa@7
f:mandat	H]-C9X
f:mantenimiento	>EeIIK
f:many	0JfK[L
f:march	;IeH^;
f:marcu	KI3I@i
f:mark	Na3KUQ
f:mart	>I?NBj
f:martedì	YETI?M
f:marzo	Z<b6RC
f:mat	Y=FIFW
f:match	=EVI<c
f:materia	FLCNLe
f:material	EMINLa
f:maternity	@M^MIH
f:matter	TM;IUR
f:may	V>YDGJ
f:mdm	FJFMAa
f:me	X>K.LV
f:mean	ZHdSW1
f:mediante	>C>H]U
f:medical	A<h;*a
f:medico	DGNG:a
f:mee	D3YMo0
f:meer	RXU39V
f:meet	T<@HLZ
f:mehr	1<ZHGW
f:meilleur	D=<FAj
f:melden	ADH?U]
f:membership	/?AfXN
f:memorial	aBGKAI
f:meneer	<C7JAo
f:meno	aSD@@W
f:mensual	=F_a]2
f:mensualité	>LBXBZ
f:menu	]D@LIM
f:merci	46N9<m
f:mes	aM^6HA
f:mese	B@baBE
f:mesi	O-A_?Z
f:message	K]@GCM
f:met	-gL<OT
f:meter	^TZ?AD
f:metton	HGHOKc
f:metà	=C:a=a
f:mevrouw	7A-H<{
f:mi	hSB+EQ
f:midi	ELIMCg
f:midnight	PE,I-r
f:miete	[B5@8f
f:mietzin	LMcJEB
f:migliori	?I<EeC
f:mijn	a@T@6R
f:mile	1<^HKK
f:mileage	@IGNLe
f:min	Z?WK@H
f:mind	_RHE?I
f:mindesten	AFNJcD
f:mine	;J>K3o
f:minut	>B>CdP
f:minute	ANJN2n
f:mir	QKc@EE
f:mise	aV8@=K
f:miss	cU_LM3
f:mit	[[T<>I
f:mitteilung	??HNLj
f:mme	Y<-EMe
f:mo	@II[DS
f:modalità	cY3FF4
f:mode	=^FX>V
f:modem	4D7MJu
f:moet	X7Y=NL
f:moeten	_HSJL=
f:mogen	<CU<aB
f:moin	Z<MDaC
f:moira	EN?ObD
f:mois	GReY/@
f:moitié	VK9Y@S
f:moment	C@MT6^
f:momento	CBfFCC
f:mon	PQ-<]P
f:monat	WEfD6A
f:monate	9=YVCR
f:monatlich	?FL9E^
f:monday	IA<F8g
f:monitor	HOGOKb
f:monsieur	2X;;Ea
f:montant	WHA@@W
f:month	_VOL8H
f:month's	JN@LYY
f:monthly	<OWD<Y
f:mora	LE@LFd
f:more	KOO:;Y
f:morn	RH<DKZ
f:most	6JcJ5M
f:mot	aGQJ9L
f:move	1A]GKU
f:moved	TY3DMZ
f:mr	I;<@?n
f:mrs	YB,C+e
f:ms	4G7IPq
f:much	.a:JDf
f:multa	VE3F=c
f:muss	7VK@[L
f:must	BMaM^?
f:mutuelle	?I<LHl
f:muy	E;W<QP
f:mwst	@aTIAD
f:my	C=e8AS
f:más	7aHURJ
f:märz	EHTI>Z
f:même	IOaaF=
f:möchten	AEj?6A
f:möglich	a=_T57
f:müssen	SWIV=M
f:n	<4O>Pa
f:n'a	:PXS7P
f:n'avez	?9QC>d
f:n'est	RP8EGb
f:na	"b>cIP
f:naar	]_Q7N;
f:nach	6N1RDp
f:nada	"[[V&W
f:nadie	3?YELX
f:name	HKAHaS
f:named	@I7I>j
f:namen	aF>F@X
f:navidad	W@AI;a
f:nd	UY?I<L
f:near	8NONDj
f:necesita	7>b9PF
f:need	4?RQLa
f:needn't	1S3JDn
f:neem	EJFLi<
f:neighbour	BCRJBa
f:neither	mJ<K8?
f:nel	PRJV3T
f:nella	aDD_4B
f:nessun	>FKH[W
f:nessuno	<GB@Mb
f:net	:I3KSp
f:netto	WGLH=Q
f:neu	]WV?3E
f:neue	PK^TN<
f:neuen	2TLi1A
f:neuer	:@bH@S
f:never	FDLH=a
f:new	?G[X@S
f:next	@aUTHK
f:ni	GVnH<3
f:nicht	MbMK:M
f:niemand	XAE<_?
f:niente	+5R3%r
f:nieuw	>9a7RV
f:night	W<HVaC
f:niks	J>WIXI
f:nil	76QJ@l
f:nine	HU>E>^
f:ninguna	?ANCDc
f:ningún	MIEJBb
f:no	CPZS9U
f:nobody	NFaH?Q
f:noch	DPGP&f
f:nodig	3aFDRQ
f:nog	Q7VaFE
f:noi	USU8JK
f:noleggio	AG<HW_
f:none	6D/JjO
f:noon	M@^F@O
f:nor	eJ<J7M
f:normal	H@GF=k
f:normalidad	LK@LFf
f:nos	O8T[IL
f:nota	B@7G7n
f:note	EYGY3T
f:noth	"@QXBt
f:notice	=HMTTV
f:notre	@]NH]=
f:nous	<STCXJ
f:nouveau	?EgW87
f:nouvell	8TLaMD
f:november	aCSB>L
f:novembre	4D@I_[
f:now	7V]B>Z
f:nr	L<%DRg
f:nu	d@<E9W
f:nuestra	G?LQ=[
f:nuestro	SN6F;b
f:nueva	LB3K[V
f:nuevo	OUD8[O
f:nulla	4YaT4T
f:number	gJ]@A;
f:numero	=CSH<Y
f:nummer	NKaBZ@
f:numéro	OD_VA>
f:nuovo	>HFD;g
f:nächste	2=I@6r
f:o	eU@<8O
f:objection	aO^MN8
f:objet	>G:KAv
f:obligatoire	EHKMcB
f:oder	bCY^I1
f:off	JJck'?
f:offence	2HWIaO
f:offer	YEF@PO
f:office	BVS?TU
f:officer	?K:XO[
f:oficina	GJGM3a
f:oggetto	=C4I:y
f:ogni	6TaBWG
f:ohne	k.ZN2@
f:ok	aV7H8I
f:okafor	HMANKe
f:oktober	INaXJ?
f:old	Y?i>M=
f:oltre	3@MSTV
f:om	O6K4VT
f:omschrijv	AKAMFh
f:once	a1Sbc(
f:onderwerp	EI;KCm
f:ones	;GiJ<A
f:online	a7lDT0
f:only	a8"JQa
f:ons	]U9BSJ
f:ontvangen	B<HK]V
f:onze	2ARa>R
f:ook	W2fK/I
f:op	E>P>YW
f:open	M=DC]S
f:openstaand	<HHNKh
f:opnieuw	=]C@>U
f:option	YM]NJ@
f:opzeggen	Z=O;2Z
f:opzegt	>@DW<b
f:opzegtermijn	8Wo734
f:or	eFW=V:
f:order	CaLO/V
f:ordinaria	4[=G?i
f:ordinary	VJ>LAU
f:ore	NZHQ6T
f:original	<E>LBm
f:other	Q>QY,X
f:otherwise	kEcZN"
f:otra	STaO1=
f:otro	BIEeBN
f:ou	qN:UR*
f:out	?DWT[H
f:outside	RD4I;d
f:outstand	9WEJ?i
f:over	;Y[YM?
f:overdue	aMLNJ@
f:overleaf	P=;H<h
f:owe	B=7Z<q
f:owed	F;.CPk
f:owing	1GOLAs
f:own	'VaZR@
f:owner	KCTD>U
f:p	D1U<TU
f:paga	D;I85k
f:pagada	6C<IIl
f:pagamento	JeT:K.
f:pagar	a5/C>b
f:pagare	VP3F<a
f:pagarle	:Y3H@d
f:pagato	aL0AIM
f:page	W>TDSE
f:pago	R^D:<I
f:pagopa	jFANN8
f:pague	VZ?IEI
f:paid	M@@E@g
f:paiement	bDMEW=
f:paper	X9HDVL
f:par	H5]K_D
f:paragraph	9NNPNi
f:parcela	Da[6@J
f:parent	4?EE_X
f:park	+GSPDd
f:part	a@>OEQ
f:parte	,M]?RO
f:particular	BE>DYY
f:partir	UH_IR;
f:partner	GFTHaA
f:party	eKMIa0
f:pas	DLN@QZ
f:pasa	c<C8c>
f:pasar	X=:BVY
f:pasaremo	5W[IFK
f:pass	?DHAOb
f:passa	[?^I<<
f:passport	_?-G]G
f:passt	9SFF^M
f:passé	R<NbN@
f:past	:[aA^8
f:patience	:LYH<^
f:patient	?D2BTh
f:patiënt	CHGM@f
f:pay	K@KPN[
f:payable	U:PK.[
f:payer	LJ;JHe
f:payez	PBALEa
f:paying	TZCE6Q
f:payroll	*Z6JYh
f:pays	1IV_YA
f:pedir	5ENF6h
f:penalty	IA:TDd
f:pendant	RB@@.j
f:pendiente	H6:JKh
f:penney	6LFMMp
f:pensez	>GWECY
f:pension	AK7IYa
f:pensioner	UL<M7c
f:people	C?PMOZ
f:per	LHaaDA
f:period	VUXa.E
f:periode	D>UD@^
f:periodo	KaKD;L
f:permanent	@KGN=k
f:permit	FHD>Y^
f:person	M;BDJ^
f:personal	TKTB3a
f:período	?LUVBO
f:petersen	FM@MId
f:peut	>FLUOU
f:peux	PI?IF]
f:phone	G3SQVR
f:photo	c;a@]/
f:piano	VJZA=O
f:pick	3EHa9a
f:pickup	<JLKZR
f:pierde	4YXU>L
f:pin	8HJIEg
f:piscina	aB:GBM
f:piso	a=9H_G
f:pièc	?EF<Ya
f:più	UaE,=W
f:plac	RCcCk*
f:placa	:SO?aH
f:place	C9g-PM
f:plan	WYa?O8
f:plann	FICFDm
f:planung	HLFIaB
f:platz	QYW@U<
f:play	IFQJ>Z
f:plaza	i;G8Z;
f:plot	NJ@U_D
f:pls	m?5J:C
f:plus	>FdT9Q
f:pm	,LAKHl
f:po	;NFN]O
f:podrá	ZH^B;E
f:poi	YLaJ=B
f:point	ODeG5E
f:poli	G;L[;S
f:policy	e<G:JM
f:polizza	^MD;LO
f:pool	hAAI9G
f:pop	<ItIA2
f:port	>HWA;d
f:pos	a<6E6I
f:posizione	CB?M?j
f:posso	hG>FAA
f:post	I9]G@U
f:posto	T>@L^J
f:posé	aU<Ha<
f:pot	4JENLn
f:pound	GKKL=e
f:pouvez	B5=@dM
f:pp	;HFG]V
f:preavviso	7B^=1[
f:precio	5aG<7^
f:prefer	dHAMLE
f:prei	=Bl@;?
f:premie	0PeR.=
f:premio	ZGW?=I
f:premium	JCc?=G
f:première	U[;[C?
f:prend	_G>HBQ
f:prepayment	aM;K;a
f:present	S@>FJa
f:presente	;P<7Nl
f:pressure	@HXL@P
f:presupuesto	@9?KYa
f:prevail	;J]MMK
f:previa	BCPJ6]
f:previsto	?BZH[H
f:prezzo	3Dc]-=
f:pric	5>I;Ll
f:prij	48[^IE
f:prima	>2N10o
f:prime	]D^KH;
f:primer	W:_FAF
f:principal	VBJU=R
f:print	/@DZX[
f:printemp	@EbB?U
f:private	?H<FYa
f:prix	@EeN2G
f:prize	VL=Lf:
f:prochain	GR9c2R
f:prochaine	c<b=D=
f:product	AF>JDg
f:program	=@fCHD
f:promi	UJ<_9Q
f:promise	6G8B>r
f:proof	OFQD1a
f:proper	M<:L=i
f:propriétaire	AJ?CgE
f:prorroga	EEUA@X
f:prosegue	=E:a@a
f:prossima	;LPRJU
f:prossimo	T>U47V
f:protea	@aENHJ
f:protection	7IXME^
f:provision	_B3?3X
f:préavi	=FmTA5
f:prélevé	@[XJKE
f:présence	EGILbD
f:présente	:JFK^O
f:próximo	,.]D:a
f:public	Y=a75G
f:pued	IRaHHF
f:puede	OMNLl7
f:pump	6E4FDs
f:puoi	YZ:B@M
f:purchas	>J:MIk
f:purchase	:a3H@f
f:purple	UKZM:L
f:purtroppo	]IMDa4
f:put	A=[RYG
f:può	fJM7U;
f:période	3aU^8?
f:póliza	T>JJA[
f:pünktlich	e8BHDB
f:qr	i78C6E
f:qty	aJ<MFS
f:qualora	GEcI=E
f:quand	>KCDS^
f:quando	=J8@Hl
f:quarter	Z?1X,Y
f:quatre	a@X@2E
f:quattro	CI?KZS
f:que	L]T2TH
f:queda	HRHg/K
f:quedará	_CI>]5
f:quella	dL?VO6
f:questa	DG<Y6j
f:question	/aWVf=
f:questionnaire	JODO.s
f:qui	_LIT0K
f:quien	cF>Wg,
f:quier	D]=LLP
f:quiere	EAaI9S
f:quiet	cFFH:P
f:quince	JJGIGa
f:quindi	@>Oa9T
f:quinze	:H?CAm
f:quota	:CPACf
f:quote	CLDLHe
f:qué	D?48Zb
f:r	>[AEH[
f:ra	AI?LEi
f:rail	JM>OLg
f:rain	DMA^;W
f:rappelon	[IbLa5
f:rata	Q^+CRL
f:rate	<C]>EW
f:raten	gJBHHF
f:rather	Ea:BUZ
f:ray	FLKOIc
f:re	6B4D;x
f:reach	.<U[?]
f:read	ZTHPd6
f:real	>E=G,s
f:reason	SGVH/a
f:recargo	_I29@P
f:recedere	ILfIDA
f:receipt	V@@ELY
f:receiv	DA=EWa
f:receive	5FNK=i
f:recepción	FG9]aA
f:recesso	=[DF=X
f:rechnung	5WM<VU
f:rechnungsbetrag	;KFOOg
f:rechtzeitig	X?aO>?
f:recibido	5B[@:c
f:recibo	T]S;-G
f:recital	BNFNGf
f:recommend	=I@KHk
f:reconduction	2^c>@J
f:reconduit	<AQZ;S
f:reconduite	EJXZ:Q
f:record	L;DX_K
f:recordamo	9dXLA8
f:recouvrement	bLK@?G
f:red	=L]]?H
f:redevance	6DPVA]
f:reducción	BJBMCd
f:reed	?LFLKc
f:ref	?E8I9l
f:reference	h=NH8B
f:referencia	KJGM@_
f:referr	gGELH@
f:refresher	JMiMB7
f:refund	A?V[LJ
f:regard	YUF<PJ
f:register	4DCD2y
f:reken	VKD::]
f:rekenen	@H8UaE
f:rekent	D=fA3B
f:releas	<IQE?a
f:release	[M:LDK
f:remain	TC;][B
f:remboursé	7AHR?g
f:remettre	dKDL[8
f:reminder	>ITG@c
f:remit	Ua:MHJ
f:rendez	@EdE^/
f:renew	4B]IaF
f:renewal	>^_SH>
f:renouveler	KGmMI6
f:renouvelle	@A=EYb
f:renouvellement	=EO]>N
f:renovación	5WVD@P
f:renovado	JGaMIG
f:renovar	KIHHCa
f:rent	H@SRGS
f:renta	EJJa>S
f:rental	EL:L]W
f:renueva	EScEA@
f:reopen	<NKMRe
f:repa	FNGOJd
f:repair	ND=J4i
f:repart	=Ya[@9
f:reparti	8YJf>8
f:repartira	FNUK^<
f:repay	;KBKEg
f:repayment	TGQK^<
f:replac	>__DO;
f:replacement	7IUI4g
f:reply	<_A]7a
f:report	;AFC^R
f:request	?TC@W_
f:requir	5RWDbS
f:reserve	GMKOIc
f:resident	?IQHWR
f:responsabile	LLFK8j
f:rest	k9ODa4
f:resta	Y;9[:Y
f:restant	=M@U^F
f:reste	+5^U=b
f:rester	?[<c<I
f:restmüll	FKCNGd
f:result	:D7DcT
f:retira	>IZW[5
f:return	?V8@Ra
f:review	r;aC2,
f:reçu	aIEMAM
f:ricevuta	a>aE5:
f:rien	4HfM'U
f:right	[=8CSX
f:ring	NYM>RL
f:rinnova	?EgECF
f:rinnovo	4:l;2I
f:rise	aI?I^B
f:risico	;USG=X
f:road	MAPG=[
f:rogamo	b6ENc9
f:roll	IBda/>
f:roma	?DBMIi
f:ron	=JAK>f
f:rond	6YWFaC
f:roof	;G7IQj
f:room	O<VDSJ
f:rota	DK7EUb
f:round	RAbQ%H
f:row	>J?FUQ
f:rue	>K9^=_
f:rule	7=WZ>X
f:run	M?WFLQ
f:runs	aMKNIJ
f:règlement	XbLE;0
f:réception	^=7<@]
f:régler	[C;GEU
f:réglé	P'aEEL
f:réglée	<MMNKg
f:réponse	ZGM:@X
f:résiliation	>CXBCW
f:résilier	NEBBIa
f:résilié	fG<A<D
f:rückseite	[SRKH@
f:s	;>PSSW
f:s'arrête	DFVTa8
f:sabato	CI=L[O
f:safe	AQTJ<^
f:safety	UJaM7E
f:sagen	?HPU^:
f:said	Z@:HJM
f:saison	=Hd_7<
f:salary	9KUMF[
f:saldo	LNC;QW
f:sale	EEa3IZ
f:salle	[?>J:W
f:saludo	YS"*SX
f:saluti	DE[OZ?
f:saluto	;<:]PU
f:salvo	<<aAUL
f:samedi	?B=KaM
f:sans	W?dEb.
f:sarà	7aPTOK
f:sat	.BL_MV
f:saturday	8XIa5V
f:sauf	9=_>@T
f:save	KCNK@[
f:saving	7GOLYS
f:say	(UUa=O
f:says	S=XD9Q
f:scade	SE7LaE
f:scadenza	c>9B2Y
f:scan	CNFLaN
f:schade	EH[G>J
f:schedul	AGELEg
f:schicken	SSK?FX
f:schlüssel	HLdH[5
f:schon	8Z5bV8
f:school	_?@>OS
f:schriftelijk	ID7G:n
f:schriftlich	EFfEFG
f:schrijven	GId<:K
f:sconto	CCEJ1j
f:scritto	jDEI@<
f:scusiamo	;JVLKb
f:se	WVYD=J
f:sea	CEOLCb
f:season	6JZSRG
f:seat	YAXZZ9
f:sech	;CNVRQ
f:second	e4;DXI
f:seconda	N=?F<b
f:security	#amB08
f:see	2MXLFZ
f:seen	:HCHgG
f:segreteria	ZVOC]5
f:seguir	[aX85;
f:seguito	ICIMAd
f:segundo	L?[<5Y
f:según	3E4Bad
f:sehr	?G9I@p
f:sei	EOJ;eE
f:sein	YW]>^,
f:seis	3PTW]>
f:seit	>>J<<l
f:seizoen	Z>J@@[
f:semana	9?L@S[
f:semestre	7H4IiE
f:sempre	=ABE]V
f:send	XOD:HU
f:senior	WFYH8R
f:sent	^XDG,R
f:senza	<QXD^B
f:sepa	;p2H>G
f:separate	BHSL?_
f:separately	=Z^MHB
f:sept	:M?@aV
f:ser	?AdYV3
f:sera	bMFIDO
f:seront	c>X:K@
f:serve	3ZG<aE
f:servic	EO1IYa
f:service	dOC:@R
f:servicio	<M;a;_
f:será	BE^K=Q
f:session	3IALWY
f:set	@9MHEd
f:settimane	<BQHWR
f:settl	PB0I?e
f:settle	UJQI7T
f:seul	_BcE=<
f:señor	1C+J=|
f:señora	6GLZ7g
f:sgd	DK@NJc
f:shall	Q@[cI=
f:shar	6C?I8w
f:share	]I4IBQ
f:sharp	@LDI[L
f:she	8GYGfE
f:shed	DFfG;N
f:sheet	DIDK?f
f:shop	[8[E;G
f:shopp	9B]JD^
f:short	GD8BS]
f:should	.<UA?k
f:shout	DFCJaQ
f:show	J7WA+a
f:shown	BJELJc
f:shut	JZZJ8I
f:si	=LT[IP
f:sich	RCVO%Q
f:side	?A=KcE
f:siempre	"<Z8M^
f:sig	6A8D4r
f:sign	6FT@hL
f:signora	=D6KBp
f:sigue	18[6:c
f:siguiente	RTaZ,9
f:sim	Y@MIDS
f:sin	Z@aIJC
f:sincerely	9bCD[I
f:sind	.KGUSW
f:singapore	5BHIaD
f:single	6Gg>CL
f:sinon	c?KTJ?
f:sister	<I[JUQ
f:site	aHMIVE
f:sitt	YbGM@9
f:six	2KaZN@
f:skip	k:=J<B
f:skonto	^JEJ@I
f:slip	aEVY-F
f:slot	<G9Iaa
f:small	BKBM;i
f:sms	KD9Z9b
f:smt	CN9NNj
f:society	7JaHWK
f:socio	5<MR:d
f:sofern	@HV>_3
f:soir	BG?MJj
f:sola	JR2;5j
f:sold	@KaJYF
f:solde	TI@KXR
f:solicitor	eMQLJ9
f:solidarity	:F:GVa
f:solito	<FQH>b
f:sollecito	:HBMEo
f:sollten	@GIGf?
f:solo	ILP6NV
f:some	PJaJNA
f:somebody	JCVO[=
f:someone	CWU=WH
f:someth	3F]?@X
f:somewhere	7ZCMG]
f:somma	FI?LCf
f:somme	JHEKJa
f:son	:8R-Z^
f:sonntag	KLHLGd
f:sono	i46a/G
f:sonst	@>[XS@
f:sont	]PD_3E
f:soon	@@bR5T
f:sooner	VYJJ:O
f:sorgen	Z@bJEH
f:sorry	%SOV9m
f:sort	j<WE.>
f:sostituzione	DJ<KbH
f:souhaitez	F?DHOd
f:sous	XUg<97
f:souscrite	LLKMGa
f:spare	AJ;McP
f:spend	4IFKOg
f:spesa	FMDNKb
f:spese	7>3Ha]
f:sportello	UR8I=X
f:spring	WF0GYK
f:später	DMPa;?
f:spätesten	6=XG6[
f:sq	aJ?MCX
f:sr	M?DB:e
f:sra	0VOE6a
f:st	q7=B.N
f:staan	V>ST8Y
f:staat	]Y%/]E
f:staff	9KLJ<g
f:stage	@KCLbH
f:stall	KWFEl/
f:stamp	eFXE4?
f:stand	,CBBEo
f:standard	FLfJ>B
f:start	@:BYQa
f:state	;IXEBV
f:statement	:]DMH]
f:station	MIYL9R
f:statt	6M?C5j
f:statu	-F?G8w
f:stay	"C]G9c
f:steht	MFS?j0
f:stellen	K9TAaL
f:step	aL>JES
f:steuer	CM7LIk
f:sticker	OWHD?X
f:still	IIm;D@
f:stitch	fLHM>D
f:stop	SWXS&H
f:stopp	BI7DDq
f:stoppen	R_MHW7
f:stopt	ZI^KJ>
f:stor	:DHJBi
f:storage	HN?NCg
f:store	5a;NBk
f:strand	;IBL_L
f:street	9B2D3x
f:strom	_GLI8L
f:studio	?T9JEg
f:su	?iL4WJ
f:sua	H^"5Kb
f:subs	JMKM@a
f:subscription	FC,fKP
f:succede	@DeFCA
f:sue	]EEC[<
f:sufficient	Zh7LF6
f:suit	IC;KV[
f:suivante	C[aY@4
f:sul	?hC;2L
f:sulla	>ECV7b
f:sum	kA^G=3
f:summer	WAXQ5J
f:summon	VN;N>a
f:sun	BD8FUU
f:sunday	a_OGa0
f:suo	<V.T)p
f:supply	TM@G=^
f:sur	AaCG@d
f:surcharge	WLTM@T
f:sure	UUDM]<
f:surgery	;HXKRM
f:sus	9DSP=[
f:suspend	a_AMC<
f:swap	6<GJ7r
f:switch	5aT_5=
f:system	EG?[aP
f:sì	@?cG4L
f:sí	5FHBAf
f:t	9WFN<c
f:ta	TU<[4N
f:table	3G:A_X
f:tablet	>ICMaD
f:tacitamente	aDCH>M
f:tacite	<DXHGZ
f:tag	=:X4cG
f:tage	2RRDNa
f:tagen	JZ5<QW
f:tags	6aKKe5
f:take	PHaeC?
f:taking	9LY[[=
f:talk	>H^A0Q
f:también	=U?@_H
f:tan	C[<MFV
f:tank	OHRJ5Y
f:tanker	>J;J<i
f:tap	QH7GCc
f:taquilla	CL[?FO
f:tardar	1h8BCN
f:tarde	VEbR[.
f:tarief	AJaIDK
f:tarif	=Bg89T
f:tarifa	>F5QE_
f:tariff	JJmM_-
f:tarjeta	P)P;DZ
f:tasa	EJY_E5
f:tassa	CG;[:Z
f:tax	D9J<Tc
f:taxable	KNENNa
f:taxe	TBH^Z?
f:te	8UL_(a
f:tea	eBCCPA
f:teacher	9H6JeK
f:team	7?<@Lo
f:tear	-IAJ>x
f:tegen	<?B;Sd
f:teilbetrag	V<:GCQ
f:telefoon	EMDN0b
f:telephone	NFNG7Z
f:telken	:ZCF9]
f:tell	/X^JER
f:teléfono	PH[YC=
f:temp	?XZKEH
f:tempo	R=;E;i
f:temporada	=F4dUE
f:ten	eUP7L>
f:tenancy	;J?XV[
f:tenant	ICOI7a
f:tenemo	BG]aQ8
f:tener	UT>Jj1
f:tenga	QQ[>BL
f:term	FZ1BYa
f:terme	EG>E?j
f:termijn	SW6Y4M
f:termin	PBJ@VT
f:termina	JQQ=aB
f:terminal	MMCOIa
f:termine	PPV;UF
f:terug	JWW:PH
f:test	WOdEO8
f:tevoren	HURE9U
f:text	1<9GWn
f:th	IEKV=[
f:than	H;aUCI
f:thank	Q>:JYS
f:that	MEj_K.
f:that's	WGO:GR
f:their	WTVCY=
f:them	SQtT?,
f:then	hKq]2"
f:there	8JDKRf
f:there'll	=J=LDm
f:thereafter	oGW?<,
f:therefore	=L5J@w
f:these	7KU<S_
f:they	PNLe"T
f:they'll	VN]I;E
f:they're	JHS>VJ
f:thing	<Z/XYV
f:think	D7HAdN
f:thirty	BIX]P@
f:this	=HFRBi
f:those	cBKF.L
f:three	b:@?AX
f:thu	BH9Il;
f:thui	:>?GdB
f:thur	>LGJTZ
f:ti	>SPW(Y
f:ticket	/<G7bR
f:tien	dXN:L:
f:tiene	@g@9[G
f:tienen	2a<Vh5
f:tijd	>=U<YP
f:till	IT<B*h
f:tin	gNLI>=
f:tip	7H;b8]
f:title	ZI<MDQ
f:titre	dG?IEG
f:to	JRaGFM
f:toch	6WA92_
f:today	2ZICQX
f:todo	P9+TRa
f:together	Va/H:_
f:toi	?GCJFe
f:told	?HNIFa
f:toll	BN<NBo
f:ton	G?YA;Z
f:too	]Xa]*7
f:torna	=GbW7@
f:torneo	HKCK@e
f:tot	5X6]PT
f:total	aTGEKE
f:totale	FE3LHg
f:touch	BJ:L?j
f:tour	>HTIe>
f:tous	?E:A6q
f:tout	A.]QMJ
f:toute	@CWD8[
f:towel	YM8LA^
f:town	IITJ7]
f:train	OA_B@J
f:transfer	Z40@&a
f:transferable	ILfLJ<
f:transferencia	m+3CBC
f:travel	4DcGHL
f:tre	O>HAXT
f:treasurer	QI4DaP
f:treat	gG3D.a
f:treatment	INaNNC
f:tree	:DAI/y
f:treinta	GFYF?S
f:trente	^LYJG?
f:tres	]T#2S[
f:trial	GL;LYT
f:trimestre	J4M6&e
f:trip	VHcIB@
f:troi	[=P;[C
f:truck	HJ?K:e
f:try	SP+A=d
f:très	9XRW7W
f:trésor	dB>HGD
f:ttc	aET@G;
f:tu	G;Z==[
f:tues	KOGOGa
f:tuesday	P?1F5i
f:tun	QXA@C[
f:tuo	<D8Z0]
f:tutti	8IE]BX
f:tutto	<RXF;U
f:tv	XJ>I5a
f:twee	FOX>^B
f:twelve	?KYJSI
f:twice	-LCMag
f:two	(Ba@[S
f:type	BIfLJ=
f:uhr	>ZHLbB
f:uit	DS^O&M
f:uiterlijk	M7TB4e
f:um	+GUG[M
f:un	FUYT_7
f:una	MVSD@P
f:unas	FF=K_O
f:und	DB>QHd
f:under	ZOQ@BQ
f:unhappy	Z>EHDV
f:unit	A>_ULK
f:unles	?>g=OE
f:uno	VaGCZ?
f:unpaid	jX;E><
f:uns	]'W-"V
f:unser	c=14[J
f:unsere	FH4XVQ
f:unter	VG>K=a
f:unterricht	REAZ.]
f:unterschrieben	ZG8KEa
f:until	Xa:=LQ
f:updat	4_WMJO
f:update	fEPI>;
f:upload	LLRNa6
f:ups	=K@LaK
f:us	9ZaKQH
f:usa	IL_M>K
f:use	Ya9AVK
f:used	==7R9u
f:usted	QRI3[M
f:usual	SDSI:U
f:uur	U8*7j?
f:uw	aKCJDP
f:v	=DVH]H
f:vaccination	DLYMm/
f:valable	GIJIEc
f:vale	2>_Rg4
f:valid	O?8=Dl
f:valido	>H;BV]
f:valor	<DUHAX
f:valu	_NCL;[
f:value	aB[G8B
f:valve	CI9KHi
f:van	C;NGIc
f:vanaf	6QGgGK
f:vanno	TEaIED
f:vans	BM<[;c
f:vanzelf	E;j?DB
f:variable	AMeKB=
f:vas	>[YF=K
f:vast	6WaXQ:
f:vaste	ZDVW6E
f:vat	-5]B<U
f:vecchio	@LCD_G
f:vehicl	=NaNFE
f:vehicle	3[eA<B
f:vehículo	URT?CP
f:vence	CAVK<W
f:vencimiento	dLHF2M
f:venerdì	:IHW_I
f:venir	OE4EaF
f:ventanilla	_:GNNG
f:verbrauch	:K:W=k
f:verbruik	EM4LJo
f:verbruikt	LL6HDl
f:verde	UBBI@X
f:verder	DVSC=R
f:verlengd	UB^8WC
f:verlengen	;>oCV6
f:verlängern	>DWCa4
f:verlängert	B<QX1U
f:verlängerung	6IkU@B
f:vero	TX^>:G
f:vers	[KQLL?
f:versamento	aANIFD
f:versare	>I?L@j
f:versato	]J6:]M
f:verschuldigd	<D<JGk
f:versement	a9=YDA
f:verser	GI9E>j
f:version	TB=E<h
f:versé	7E^WHF
f:vertrag	RCBa.T
f:vertragsende	AQ9B:h
f:verwacht	HG8HaR
f:verwarnungsgeld	FM@MCi
f:very	:FaVBS
f:verzeker	WD??YU
f:verzekerd	DQ:X>a
f:veuillez	L>TLOQ
f:vez	XG]LH<
f:via	LYS@DK
f:vielen	;HIJWa
f:viene	?H5Y6k
f:vier	8GV;7[
f:view	IZWK9S
f:vigente	;T4[OS
f:virement	T3ACWT
f:visa	K:cD<D
f:visit	=FYE[I
f:visita	5?RB@d
f:vite	?YW@:W
f:void	>][IEH
f:voldoen	CHJNNb
f:volgende	BR^F=O
f:volta	Ra7G6Y
f:vom	AQ/aaF
f:vooraf	b@GMGD
f:voortgezet	LKdGI@
f:voorwaarden	?C@X:c
f:vor	JU]8LE
f:vorauszahlungen	@Z<JFY
f:vorher	U=bOZ6
f:vorstand	QKMD6b
f:vos	OaPO(T
f:vote	aKHNb9
f:votre	0TR5@l
f:vous	-SgDXD
f:vriendelijke	D]BX:S
f:vuelta	:B9a;f
f:vuole	=cWE[.
f:véhicule	AK;BeG
f:vóór	:2C=Xa
f:w	OJCL?a
f:wage	aIAD<S
f:wait	U;aD.N
f:waiv	NG;G<e
f:walk	=JHH^M
f:wall	YD9ICT
f:want	@Tf97U
f:war	;HZKBX
f:warden	HMmNL3
f:warm	WI7a^9
f:warrant	hM<KF?
f:was	"LJF@~
f:wash	;HDJ9o
f:wasser	IL;J_H
f:water	HB;H,w
f:way	KWUE5T
f:we	M?WTXG
f:we'd	<@S>Q^
f:we'll	FH;YAh
f:we're	TR>?FV
f:we've	H?5AbX
f:website	o9R<>?
f:wed	?D=NCm
f:week	;<XMKX
f:weekday	U_AM?H
f:weekend	QAb@5J
f:weekly	FL=NbF
f:weer	N[STX<
f:weg	GQn23>
f:wegen	GG9aQM
f:weil	<AM@aM
f:weiter	.3fc(:
f:weitere	gI=T:G
f:weiteren	cSBBI=
f:weken	P@];AS
f:wel	X>AS9T
f:welcome	=VQE7a
f:weld	RMEO>W
f:well	H2DCRb
f:wenn	SFK9WR
f:went	6L;aAl
f:wer	c6;Mn,
f:werden	PUE5:[
f:were	>A;CSg
f:werk	WJGN_@
f:werkdagen	ZDaE<>
f:wet	TIPD=V
f:weten	<RW:OP
f:what	VRUSQ?
f:what's	Y^>E<I
f:whatever	MEj<?=
f:whatsapp	a=PI?E
f:when	X7CFRU
f:where	0@GY6d
f:whether	LHQKaC
f:which	@QhSFA
f:while	ECcAEG
f:white	7KDCeI
f:who	a=NX)P
f:whole	QFBdKD
f:whom	AI=MFh
f:whose	GIBJaL
f:why	6ZSG:Q
f:widerspruch	^F@EEJ
f:wie	:PGL^U
f:wieder	K9QOVL
f:wij	V]F&?Y
f:wil	bAhA9/
f:will	a@S>JO
f:wilt	A4^CQO
f:window	7D1E4z
f:windscreen	LNeNM<
f:winter	TGDS6Z
f:wird	A=KGeN
f:wish	P=MWWJ
f:withdrawal	?H?[_O
f:withdrawn	<NJOMh
f:within	@APM=g
f:without	X=f6a5
f:wochen	:6TQJY
f:wollen	V@aH;J
f:won't	GAW3DY
f:word	aD3HXV
f:worden	N;a>ZE
f:wordt	N.aB8W
f:work	.NMMY_
f:worldwide	@KYMFM
f:worth	<IYI:W
f:would	KMa?X@
f:writ	1aaFJH
f:write	Z<=EQX
f:written	6ENG[[
f:wrong	PHCH>^
f:wunsch	?GIF:b
f:wurde	<EK<4b
f:x	H:"@^[
f:xx	XF:BZM
f:xxx	^I;IX@
f:ya	]T@a9C
f:yard	aG6Y[9
f:year	2OHbA[
f:year's	?LmHD<
f:yearly	HMENLa
f:yes	KE[Ce:
f:yo	<ACEaL
f:you	:RPGKa
f:you'd	.UeN_>
f:you'll	(8hR[B
f:you're	]FJd9B
f:you've	6=VV-a
f:yourself	T@@KZO
f:zahlbar	W@YF8N
f:zahlen	>=SE:_
f:zahlschein	UE@FCU
f:zahlung	IA9D@c
f:ze	PEf@T<
f:zeit	3LCZVS
f:zelf	F[B@SO
f:zes	NBDS+d
f:zet	]=7:WK
f:zetten	cGV@:E
f:zij	SGYM:P
f:zijn	@OBU_F
f:zin	CdSLF<
f:zinsen	>I^[;?
f:zit	O>KbT6
f:zo	7FZ>9_
f:zoal	]K@HK[
f:zolang	CBHMGe
f:zonder	]>X9[9
f:zone	;JcJ@G
f:zu	X[PNF<
f:zurück	^F:K?U
f:zusätzlich	>K?^C[
f:zuvor	EKU?CZ
f:zwei	4@L?aV
f:zweite	YKTH?S
f:zł	^;AB7G
f:{x}	OQ@GP_
f:ª	KUZC9I
f:º	Oa9A/P
f:à	]JQC@N
f:ça	;VPa-K
f:è	VQFT8P
f:échéance	PZ;ITL
f:été	0=OAPa
f:één	<TMC>[
f:última	TB8EYN
f:último	@>aD=O
f:über	PDAX=^
f:überweisen	Ud1>KH
f:überweisung	h;>G=A
f:übrigen	Q[Saa-
ff:! !	SBY=b;
ff:# !	4<RC<l
ff:# #	jX4B9L
ff:# %	]EaA=D
ff:# .	MTP>PQ
ff:# :	J5HF]P
ff:# a	>AIXEa
ff:# account	GF@FGc
ff:# al	K@WO6W
ff:# am	XD"aa@
ff:# an	hBGGJ<
ff:# and	ER<@hI
ff:# appli	jMCNF>
ff:# años	3==<Vi
ff:# bis	L]2]BH
ff:# c	MDQD4Y
ff:# cash	SK7NaC
ff:# clos	_J=LFO
ff:# come	DM6i=G
ff:# cost	QMFMEa
ff:# cr	HJNOLa
ff:# d	YK=H?W
ff:# dagen	9Y[?KE
ff:# day	QM=M;c
ff:# days	.Vda:E
ff:# de	]aT^87
ff:# del	TTOE@M
ff:# deposit	3H6LSa
ff:# di	:F@J[O
ff:# du	F[3[@N
ff:# due	_JZK?A
ff:# días	7,UR^J
ff:# e	^/O;-Q
ff:# each	aADN9H
ff:# en	bFK?6H
ff:# er	IUVL@T
ff:# eur	M6S5;Z
ff:# f	YG;H_A
ff:# fee	cGSKB=
ff:# first	EK@MU]
ff:# for	G<IW^J
ff:# from	8F@K>n
ff:# gb	<Wn?A9
ff:# giorni	J_YS;E
ff:# goes	HNENJa
ff:# h	QP<CZN
ff:# has	IK4IX^
ff:# heur	dE:ICG
ff:# hora	8a<G1X
ff:# hour	WEVIU=
ff:# hrs	=K=LFl
ff:# if	NJ2I=i
ff:# in	/@,a&x
ff:# instead	FNh?F=
ff:# is	VENEaD
ff:# iva	CHaI?L
ff:# jaar	O=C<R]
ff:# jour	3QKQYP
ff:# k	CG9KFj
ff:# katja	EKGNi7
ff:# kl	IIEMIa
ff:# km	B=NDq+
ff:# kr	T;0@3W
ff:# ksh	eI@MG?
ff:# kwh	>H"G5~
ff:# kč	^:;=6I
ff:# l	@F;L@p
ff:# last	]J?JYK
ff:# left	<K7DEp
ff:# m	DEaD.O
ff:# maanden	B@jC6@
ff:# mese	N0TX-Q
ff:# mesi	@:Bc-b
ff:# mile	;ETKMQ
ff:# minut	;G<K[O
ff:# mo	CKLMHd
ff:# mois	:AWaCG
ff:# monate	8>QZ1U
ff:# month	-V[7RO
ff:# more	eC_ME8
ff:# must	gJBZ:B
ff:# nd	UY?I<L
ff:# of	aAFG;S
ff:# oltre	DL>HN_
ff:# on	_WOUX7
ff:# op	T1HMKR
ff:# open	QH7J_I
ff:# or	6<HF1k
ff:# over	;L>HHl
ff:# p	J8eAQ?
ff:# paid	.HbKWN
ff:# parte	=X@LC[
ff:# payable	GOKONa
ff:# per	M<mL4<
ff:# plus	9KeABL
ff:# pm	,LAKHk
ff:# r	:FYKCS
ff:# receiv	7H7K^]
ff:# so	VKYK=I
ff:# st	l<PKD;
ff:# steht	HLFIaB
ff:# t	KG?KDf
ff:# tage	2SSD:a
ff:# tagen	JZ5<QW
ff:# te	:[;HDZ
ff:# th	IEKV=[
ff:# the	TJfJZ.
ff:# this	;LLKUd
ff:# to	S>TBBR
ff:# total	?J?L=q
ff:# uhr	@[NMc;
ff:# uur	U8*7j?
ff:# vat	7AiHI9
ff:# we	JLANEa
ff:# week	8IYKUQ
ff:# which	A[B_7P
ff:# will	2Y6JPe
ff:# with	9HUK:e
ff:# work	<HRIEb
ff:# x	)C5ITe
ff:# xxx	<NGNMj
ff:# y	0<_[*N
ff:# year	@PO<QW
ff:# zł	^;AB7G
ff:# {x}	fXbD;2
ff:# ¤	eJV=7H
ff:# ª	MVZE;F
ff:# º	Pa?A1M
ff:% #	@FQHCZ
ff:% .	JQ^76R
ff:% and	[L_MG;
ff:% by	aONON@
ff:% of	dJUL@<
ff:% off	pF:J6?
ff:% p	kLBLK7
ff:% penalty	OMKL_8
ff:% per	aM8JKL
ff:% skonto	^JEJ@I
ff:% ¤	FN;NLj
ff:. #	WBDK@Z
ff:. no	LLGLLa
ff:. ¤	FC_](O
ff:: #	:JXK[L
ff:: de	CC-_4e
ff:: dr	IJHNEc
ff:: el	Mc@S>E
ff:: il	Ua<CED
ff:: la	R<gAB?
ff:: le	AXT]B@
ff:: mise	FLHOMb
ff:: mme	BNINLc
ff:: mrs	AMHNHg
ff:: nil	1CKNMq
ff:: no	2DhG<C
ff:: non	<CZHaA
ff:: none	;G>LFk
ff:: on	GGGEAd
ff:: paid	]LJL:M
ff:: please	8LE?UY
ff:: r	=U:I@a
ff:: rose	6LFMMp
ff:: rs	;J_JHQ
ff:: s	]K>J>P
ff:: se	9W[KAH
ff:: see	aEDMBJ
ff:: t	@aGM=K
ff:: the	dEHE9F
ff:: un	FQ[V@D
ff:: uw	8CTXAZ
ff:: votre	DL=LZT
ff:: wenn	@J^Y@H
ff:: yes	dMaNL;
ff:: you	RC9K_G
ff:: your	IJ=MWW
ff:: {x}	MM7EQ^
ff:: ¤	T?aGP<
ff:; de	?@HD8h
ff:; it	?LRLIa
ff:; la	ACR9PY
ff:; no	aGPMIB
ff:; the	ZM;M_R
ff:a #	RWWR9H
ff:a .	Z=XH?G
ff:a :	IKBL=h
ff:a bill	;B[I=a
ff:a c	9C>HEl
ff:a cent	@M[NBU
ff:a check	8BVHj0
ff:a copy	SXFK9T
ff:a day	(>OA^O
ff:a direct	TcEMI>
ff:a fee	UN_O]7
ff:a free	NL9I9i
ff:a head	=MCL>l
ff:a la	Z.aFN@
ff:a las	0cZAa7
ff:a late	eKHMI@
ff:a look	AKjG<>
ff:a m	EIaKa=
ff:a member	^JHZ2M
ff:a metà	=C:a=a
ff:a month	RQRW1M
ff:a más	0k6?BJ
ff:a new	34s?F?
ff:a partir	O3aSY8
ff:a payment	JH6MY[
ff:a penalty	eKJ[;4
ff:a prepayment	aM;K;a
ff:a quarter	IHN@G_
ff:a questa	HH>L8n
ff:a second	cK?MIZ
ff:a ser	ELhE?;
ff:a short	@MNJOZ
ff:a su	)CX<TU
ff:a sunday	XbBKD9
ff:a suo	Y8PLGW
ff:a table	AJDJaE
ff:a tempo	HL?JJc
ff:a thing	:=KJFi
ff:a time	RH<JUW
ff:a tu	^NUC>B
ff:a un	?JKCVY
ff:a versare	DJBLEd
ff:a very	@M=Z>^
ff:a wait	5KdH?M
ff:a warrant	hM<KF?
ff:a week	4B>H:s
ff:a year	7@Ic0W
ff:a ¤	ZWNaV:
ff:a été	@G3IWb
ff:aan vast	:HGYZC
ff:aanslagnummer #	FMGNJb
ff:ab #	KW6BXK
ff:ab .	7>AaZa
ff:ab dem	OHaK?D
ff:ab {x}	8@fFU;
ff:abgebucht .	;[@IH^
ff:able to	_JZB6F
ff:abone dicha	GHIMLb
ff:about it	QY<LAU
ff:about the	1K;DDx
ff:about your	>MHHTX
ff:about {x}	8G4L=u
ff:about ¤	EKjLL8
ff:abre el	cICK@E
ff:account .	HaUEAF
ff:account ending	P?EKEZ
ff:account is	2E9LCr
ff:account no	?NKOOf
ff:account on	5XJI:b
ff:account the	LMBOJc
ff:add ¤	a^CJI>
ff:addebito diretto	<a3CHW
ff:added to	_LXNM?
ff:after #	D_28E]
ff:after .	eDNGR7
ff:after due	aONNM@
ff:after easter	HVcHC>
ff:after that	X>_cM.
ff:after the	QEAa7U
ff:after {x}	X?I@4[
ff:again .	QBaF.P
ff:again at	KM[N@M
ff:again before	?^eNG6
ff:again by	4BFKIn
ff:again on	AGQJDa
ff:agréer madame	BI>TH]
ff:agréer monsieur	ULYBZ?
ff:ah y	?IQQaE
ff:ahead .	7EQH;h
ff:al día	5B_=CY
ff:al mes	FMeIC<
ff:al mese	0Wg=6@
ff:al {x}	6S^Sb7
ff:all .	[LUAY?
ff:all at	_J<E<N
ff:all day	GLJI;f
ff:all paid	=LDMAh
ff:all the	VI1Z3[
ff:alle #	K9MDMZ
ff:allowance ¤	@OKOOd
ff:allzeit gute	HKG??g
ff:already paid	gJINIA
ff:als u	ZANF>O
ff:altri #	CL:fM7
ff:altro anno	EGXX>G
ff:alway .	NKTF?T
ff:am .	TI=aZA
ff:am :	ILAL?n
ff:am on	?BHMDi
ff:amount :	CJ2MFt
ff:amount paid	eN]NM;
ff:amount ¤	:C,J:q
ff:an .	ZMMY/J
ff:an account	aA^KE>
ff:an den	AL>KTT
ff:an die	X<UQ6S
ff:an extra	<G^NGO
ff:an hour	9H:J9t
ff:an offence	?MZLb<
ff:anche a	VEIE<[
ff:and #	WA4Bl7
ff:and a	_FPUW7
ff:and all	ZL:MIX
ff:and bring	9K]L7W
ff:and cost	bN9EPI
ff:and get	<KBLAi
ff:and go	DKCGVa
ff:and i'll	QJ<LJ]
ff:and includ	IMCM:k
ff:and is	VH6JUV
ff:and it	<HYF3a
ff:and it's	MIbb>4
ff:and may	bHJ_C9
ff:and mrs	IMGMJb
ff:and no	UG]@[8
ff:and noth	8K8JFr
ff:and pay	:GYI>Y
ff:and return	VD9I7Z
ff:and send	EJbNFH
ff:and the	X=MJAX
ff:and then	F[@D[I
ff:and there's	BJ<]=]
ff:and we'll	YBJX.R
ff:and will	3XPG5b
ff:and you	UBY6+Z
ff:and you'd	?NTVFI
ff:and {x}	JW2I8f
ff:and ¤	gMAd>3
ff:anmeldung bis	?[>KUR
ff:anni .	IKe=:N
ff:anno .	7BSOZK
ff:annual #	uKOOO*
ff:another year	9P]T=D
ff:another ¤	hNOOO:
ff:ans .	=G=IS^
ff:ante .	>A]<YI
ff:ante de	a74E^F
ff:ante del	X@;O[N
ff:anterior ¤	>H>MIl
ff:antrag auf	KKaMEC
ff:any more	GL;KIh
ff:any time	L^@VQM
ff:anyth .	C5:ICt
ff:app .	<TEFXU
ff:app or	6BRLKi
ff:appli .	KMDMBa
ff:appli for	CN?OEf
ff:apply .	:K9^UZ
ff:apply for	HHBF6f
ff:aprè la	WZaEG6
ff:are .	^D0C;o
ff:are clos	SLaBU6
ff:are free	2GQE4i
ff:are no	AHNHEb
ff:are not	aWM?KA
ff:are on	V[UKT?
ff:are request	TZSLY;
ff:are to	@MENaG
ff:around {x}	7IWLBa
ff:arriv {x}	BKJM@e
ff:art .	&4LWUY
ff:artikel #	<=7TZT
ff:as a	/H8[W_
ff:as agre	CN<ONi
ff:as before	LN/MIr
ff:as it	=M?L_S
ff:as reference	hGGNH:
ff:as the	]FNX;F
ff:as usual	RG<L?a
ff:as we	AOiNA<
ff:as well	U@=K;e
ff:as you	UG@CLa
ff:ash wednesday	KNMOAc
ff:ask for	U?@BRS
ff:ask us	@]<LHV
ff:asked for	@H;JaV
ff:asunto :	=C7J<t
ff:así que	a<[KFC
ff:at #	RB<PWV
ff:at a	OEMI>W
ff:at all	[MSMV>
ff:at any	NaLVDG
ff:at home	DI;LSZ
ff:at least	DQKI@[
ff:at no	aNYM@<
ff:at noon	=McN?I
ff:at once	SI9GZP
ff:at your	_FJG7N
ff:at {x}	YL;LDT
ff:attach .	aA=LHG
ff:au delà	ZE_R4>
ff:au lieu	ENDICa
ff:au moin	FFRJe>
ff:au tarif	KMkKK4
ff:au {x}	H^T=EH
ff:aucune démarche	@EBKJh
ff:auf #	?bYJ]4
ff:auf dem	[>SEIG
ff:auf den	MJ:E8j
ff:auf der	[S[JF=
ff:auf verlängerung	MOaNHA
ff:aura lieu	aBTI8H
ff:aus .	JIJ@Ab
ff:auto renew	>E[H>P
ff:automatically .	@IaKIF
ff:automatico .	9aTJaB
ff:autopay is	H?LON^
ff:avant le	D]C?h;
ff:away .	aDaHS<
ff:año .	6?Df6O
ff:años .	0AH4[Z
ff:años de	QY=DVM
ff:b .	8=LV0a
ff:back .	W=c[/;
ff:back by	]ZV>4L
ff:back for	>NZD5c
ff:back from	<LWL7^
ff:back in	FJXL;X
ff:back on	OK:I>b
ff:back to	D@4BQj
ff:back with	GJ]K?I
ff:back ¤	JN;NLg
ff:baja a	P>FCFa
ff:balance :	8E4NMr
ff:balance nil	8DGMCj
ff:balance of	gG<MDE
ff:balance on	:IKKaL
ff:balance ¤	H@3JCf
ff:bank .	e:aG=?
ff:bank account	NW6KC^
ff:bank by	ENJOLa
ff:bank holiday	C[FLb>
ff:be able	]JQB7P
ff:be at	YM?LBX
ff:be back	8LVI5_
ff:be carri	DLVJ[<
ff:be collect	CYSL7Y
ff:be credit	8L@OFo
ff:be given	:MeKAL
ff:be held	_MBM:J
ff:be in	KE8V^O
ff:be issu	]L>NEQ
ff:be made	0A[LFc
ff:be off	DNAZ9a
ff:be offer	WMaMB?
ff:be on	9J9HbM
ff:be paid	cDYKa.
ff:be put	aLUMXA
ff:be refund	BK=]8a
ff:be renew	BUa?Y@
ff:be seen	=JPI_H
ff:be sent	Z[AM;H
ff:be serv	SN@MUK
ff:be there	BG;KYR
ff:be used	BK>NDj
ff:be with	,GDM7|
ff:because the	=M]^IB
ff:because you	;C[GGN
ff:been paid	XM9ME]
ff:before .	V>:F5d
ff:before departure	<E?L^M
ff:before that	SHyJ=#
ff:before then	UIX?/P
ff:before we	8EQL;d
ff:before {x}	@X<D9k
ff:begin :	GNHNDc
ff:begin on	JN[L<O
ff:begin {x}	m?:JE:
ff:behind .	Y]INL<
ff:behind the	NH=FZO
ff:bei der	XC;AHa
ff:bei uns	M;U<,_
ff:beitrag #	:LaK=I
ff:bellen .	gARJJ<
ff:benefit ¤	AJ;MJk
ff:bent u	S;LEbC
ff:besoin de	@GSX:_
ff:beste meneer	>FALDh
ff:beste mevrouw	IL@NJe
ff:betaal je	DHRa?5
ff:betaalt u	E@;DX^
ff:betalen .	YD<F4c
ff:betrag eur	iEELH;
ff:betreft :	=D6J?u
ff:beträge werden	WTIMI>
ff:beträgt #	PLa@FH
ff:between #	5E:HhB
ff:between {x}	;^DMDX
ff:bien à	ID0@U_
ff:bij .	dJ=><O
ff:bij de	a;6=^B
ff:bij ons	V?;H?_
ff:bill .	X8=FNW
ff:bill for	IJALKd
ff:bill to	GMBOMg
ff:bill will	:L]OOW
ff:bill ¤	l]6GG6
ff:binnen #	I?]DRG
ff:binnen de	HGAMaD
ff:bis #	DY-[JR
ff:bis dahin	h@MM@A
ff:bis spätesten	NLEOKa
ff:bis zum	NS8a-[
ff:bis {x}	BNZ;_D
ff:bitte bis	V8@BQY
ff:bitte die	DR<IXO
ff:bitte überweisen	aN<J@E
ff:bloccato fino	>@cGXG
ff:book .	@G>JaP
ff:book before	@M9L]a
ff:book by	CIEN9s
ff:both time	>IINLh
ff:bought {x}	CJDMIa
ff:box #	0F8IDw
ff:brauchen nicht	;dWLG<
ff:bring a	fZ-Z<J
ff:bring glov	FMIJd>
ff:bring it	8HYL?_
ff:bring the	6FC>Kh
ff:bring this	2DCEaN
ff:bring your	D7bDDS
ff:british gas	a^NKJ4
ff:buchen wir	8B;BGq
ff:buiten .	7A;FUZ
ff:bulletin qr	g>>HE?
ff:but the	AMXNa:
ff:by #	9@GJbM
ff:by a	UL]AY<
ff:by bank	aKLMJC
ff:by card	b:AM9S
ff:by cheque	dKXME<
ff:by direct	P?=KHe
ff:by email	?MKNKc
ff:by friday	fM^MG4
ff:by giving	JMaMLC
ff:by itself	=EKHC]
ff:by our	=LWMIa
ff:by phone	WFRG9Q
ff:by the	9RVCLZ
ff:by then	vDa?E"
ff:by {x}	EL5FNl
ff:bénéficiez de	LLKMGa
ff:c #	PFLI7Y
ff:c .	G?RC=[
ff:c c	aKEFIL
ff:call .	IFZK;S
ff:call to	XE8K^D
ff:call us	_ZVCQ:
ff:can be	/a_7QR
ff:can do	BE_I?P
ff:can keep	8IANKj
ff:can leave	H?PM_I
ff:can pay	kIFN@>
ff:can take	[KBD<a
ff:can you	T?<L7]
ff:can't be	2C[Wc1
ff:can't come	;H;McL
ff:can't make	>I9MNa
ff:can't manage	aF?MFQ
ff:cancel .	=g;AW9
ff:cancel by	E[FGd:
ff:cancel with	MK?HLc
ff:cancell .	iH1@GF
ff:card .	b=K@@N
ff:card and	QK?I9g
ff:card ending	E>N[[G
ff:card on	6?KG>l
ff:card or	dG]L;6
ff:card you	=]7H;l
ff:cargará en	>H=HJj
ff:carri on	]>@8K_
ff:carri over	9HOJYV
ff:carry on	GBda;@
ff:cas de	DELB5f
ff:case .	NM@NLb
ff:cash .	aGG<QF
ff:cash in	IZYKH?
ff:cash or	VI;LTO
ff:caso di	X[EC=H
ff:ce délai	LDUaZ6
ff:ce jour	IHGY=T
ff:cent .	<IRK?_
ff:certificate is	<JWIVM
ff:certify that	FL<KHl
ff:cette date	UFS[9A
ff:chang .	BKbMIF
ff:change .	W?FM?V
ff:change the	7LONGh
ff:charg #	_L?MEH
ff:charg ¤	QHMJ@X
ff:charge #	;EXJ;V
ff:charge .	2BNA]U
ff:charge and	aFUa==
ff:charge for	DM@MJi
ff:charge of	^LFL@N
ff:charge rise	aNOOOA
ff:charge {x}	aNWNL>
ff:charge ¤	7@BF;k
ff:che il	:BSDeA
ff:che si	AJLK2m
ff:check .	eGDH;K
ff:check in	?H>KaD
ff:check or	fLQOJ;
ff:chequ to	iMKNI7
ff:chf #	B6[=OT
ff:chi non	VUbH[2
ff:choose a	MMlNM4
ff:chère madame	EMHNKb
ff:ci scusiamo	;JVLKb
ff:clear .	dJ?L=M
ff:clear fund	:J=MUc
ff:client #	IKENKa
ff:cliente #	DJ>MIg
ff:cliente :	<@^GAN
ff:clos balance	GNENKd
ff:clos for	SG>K8X
ff:clos on	PGAJk5
ff:collect from	>>^BBQ
ff:collect ¤	WK<MKe
ff:come and	@IBFGe
ff:come back	8H[FXD
ff:come da	cBSJ?<
ff:come in	]MIMi2
ff:come off	SDOg;<
ff:come on	<LQJ6h
ff:come out	JI3J:p
ff:come sempre	AD<HAk
ff:come to	RY?I6X
ff:compte .	=HMLHd
ff:comptez deux	HMHNMa
ff:con #	NNUR3O
ff:con el	Q:]BPI
ff:con i	XF7Dd@
ff:con il	O;>GVX
ff:con la	=_WKSA
ff:con normalidad	LK@LFf
ff:con nosotro	SN3[KY
ff:con preavviso	BKMKAa
ff:con tarjeta	O<1IDb
ff:con un	8D]?aE
ff:confirm that	FMCLLc
ff:consumption #	HMHNJa
ff:contrato de	@TMHCX
ff:copy of	9aOLBR
ff:cordiale saluto	@BCYUN
ff:cordiali saluti	5CQ]XF
ff:cosa succede	@DeFCA
ff:cost .	B>[LFa
ff:cost noth	5I8_RV
ff:cost you	YVNZF8
ff:cost ¤	ET0RYZ
ff:could you	aD:M>N
ff:cover ends	cNIOJB
ff:credit .	IKGNKc
ff:credit on	;N=LAi
ff:credit to	9LAOGm
ff:cross with	YI?GCS
ff:cuenta de	],5H?^
ff:cuota #	i:<JBA
ff:d #	EL;M=m
ff:d .	NH7I;b
ff:da .	^MEKW>
ff:da noi	RVZD?E
ff:da pagare	ZD=JDa
ff:da solo	AF]I;Y
ff:daarna gaat	aI]@=6
ff:dagen .	D@AGWX
ff:dan ?	?<kF<7
ff:dan niet	>C^Ee0
ff:danach verlängert	=FG]@R
ff:dann #	SEU=BR
ff:dans les	?LDMJe
ff:dans votre	=[WH@N
ff:das geld	YG>JAU
ff:dat kan	;J?M-g
ff:dat niet	ZIJ@UN
ff:dat u	b;MSQ?
ff:date .	PD^C]:
ff:date :	PB=FaJ
ff:date for	9KBJYU
ff:date of	KGAH6j
ff:date {x}	,?5FRx
ff:dated {x}	LK0IAp
ff:day .	=ZJ^a?
ff:day :	VKFG>[
ff:day after	HKhH=D
ff:day and	BAUG5[
ff:day before	LMENCc
ff:day for	OHNF9^
ff:day is	JKCNGc
ff:day of	FISM>X
ff:day to	S>aLDI
ff:day weekend	aBGKAI
ff:day {x}	8CMF4i
ff:days .	C[C^3S
ff:days after	YJEX?S
ff:days and	8GVIXP
ff:days before	=AIJ:b
ff:days beforehand	ISbFKB
ff:days notice	<S][?A
ff:days ¤	[J7M:Z
ff:de #	AjA]OD
ff:de ahí	?J[Z?<
ff:de anticipación	BEgJE@
ff:de app	b9]G(J
ff:de auto	I@aKCL
ff:de baja	GYD>9X
ff:de cuenta	iFADA9
ff:de deux	FLMKCa
ff:de eerste	fD@A<C
ff:de enero	5F4ABp
ff:de ese	NBSU=N
ff:de garantía	^]6EWA
ff:de huur	FFNF?^
ff:de la	S;NUKO
ff:de lo	gH;A[4
ff:de los	:C_?a=
ff:de no	_DI;d4
ff:de nous	?[HI@X
ff:de pago	R]<GDM
ff:de plus	EJ?YEc
ff:de siempre	3CQE>a
ff:de su	Y:VC9N
ff:de usted	HHLFh:
ff:de verser	AMEMHd
ff:de votre	HTYN5O
ff:de vous	@ZSVb1
ff:de ¤	[Dj?@0
ff:dear mr	0;FC:h
ff:dear mrs	@J9KGr
ff:dear ms	EKCMIf
ff:dear parent	FLDLGd
ff:debit on	V^KML@
ff:del condominio	i>EIA7
ff:del {x}	FPT;KV
ff:delinquent after	jJLNO6
ff:dem {x}	F?[H7T
ff:demeure de	@FGMKh
ff:den antrag	LLcNG?
ff:den betrag	DAQY@Z
ff:den vertrag	eL=DCF
ff:den {x}	>HfJHC
ff:denken sie	9]GO?S
ff:departure .	<E?L^M
ff:deposit of	:H<L^N
ff:deposit ¤	5IKM;g
ff:der beitrag	X<4BCY
ff:der betrag	h?PKH8
ff:der rückseite	[SRKH@
ff:der unterricht	BIHa6X
ff:der vertrag	3FIc9N
ff:desde el	aCWL6J
ff:desk or	SL_MM?
ff:despué de	GXU[D<
ff:deux ans	FF>KEh
ff:deux mois	CZa>9H
ff:deux à	HMHNMa
ff:deve fare	@WF?<_
ff:deze brief	YDQ<TH
ff:di #	X96<Na
ff:di non	<E:[YS
ff:di preavviso	@En?8C
ff:di ¤	6HN@^L
ff:dice nada	ADcT@H
ff:dicha cantidad	GHHMJd
ff:did you	GJWNa?
ff:die #	CZ=THO
ff:die beträge	aLDKG=
ff:die dag	LGcIX9
ff:die planung	HLFIaB
ff:dieci anni	LLDIBf
ff:diez días	IJaKIE
ff:direct debit	UW2T;c
ff:direct deposit	CLFNKc
ff:discount ¤	@H>MMi
ff:disdetta :	GJcCKC
ff:distinti saluti	UNd9A9
ff:dit bedrag	EIJNMb
ff:dix ans	SC<G<]
ff:do .	W.HFE[
ff:do a	;>MLHg
ff:do anyth	6PEEAc
ff:do it	XFeJ>>
ff:do not	,FB;Sq
ff:do noth	;HdZ<B
ff:do the	ZIU^8<
ff:do {x}	<F=]UK
ff:doen .	>><KJm
ff:doen ?	DGGKFa
ff:does not	5CZ_4^
ff:don't have	5^G@QT
ff:don't hear	OMUaI4
ff:don't need	6=FI8j
ff:don't want	_J8I]A
ff:donderdag {x}	DLCH5j
ff:done !	>MDJP_
ff:done .	WL7E^Q
ff:door .	O;2ZN]
ff:dopo la	bH>XY3
ff:dos mese	<?GUYQ
ff:dossier #	=F?LGf
ff:down .	=MfMEC
ff:dr .	8EIF9n
ff:drei monate	GGc;AM
ff:drie maanden	8TX:5S
ff:drink .	BMGHdD
ff:driver will	@MAOIf
ff:du code	K]>KIP
ff:du {x}	ROL>IS
ff:due .	9M;j?F
ff:due :	DIJHCf
ff:due by	9JHNJm
ff:due date	4ARI]V
ff:due for	>L=M@o
ff:due giorni	DK<DYV
ff:due mesi	aBT=8B
ff:due {x}	dD9E9K
ff:due ¤	U=PFSM
ff:dus niet	8??HFm
ff:dès le	aDFU6P
ff:démarche à	@EBKJh
ff:día .	<PXa5L
ff:días .	<>_Y=I
ff:días ante	?BM=eB
ff:días de	XEU?ZD
ff:e #	aFWFEB
ff:e .	CGJNIb
ff:e ci	DKYK6S
ff:e il	XMa53J
ff:e la	ZG>BZH
ff:e mail	>WWI2a
ff:e non	K@SYPH
ff:e si	_I<FIM
ff:e transfer	=JFM8k
ff:each .	=NJOXN
ff:each month	k=G;AS
ff:each time	VCKL:a
ff:een jaar	QFXa/F
ff:eens met	BZD>]J
ff:eigen risico	<VPHCW
ff:ein .	aBQ?:Q
ff:ein jahr	>ALC3d
ff:ein sepa	3bCMJY
ff:ein weiter	?DSaAI
ff:eind maart	JNHNCb
ff:eine monat	kGHHD7
ff:einen neuen	LGcHBG
ff:el #	VPcEX3
ff:el contrato	XJG:5a
ff:el día	[I5H8e
ff:el importe	<A<ZHa
ff:el nuevo	9DBKYX
ff:el primer	]>NHCM
ff:el próximo	>?ZIAY
ff:el recibo	@=PCD_
ff:eleven people	HNYD>Z
ff:en #	;VB:ZY
ff:en casa	=B:Eo2
ff:en cour	=[PaQ1
ff:en cualquier	bFZMJ<
ff:en dan	J4aC3N
ff:en de	X=gH58
ff:en demeure	JA?JFa
ff:en el	R48PaV
ff:en la	FNI3=e
ff:en las	7UDLE[
ff:en met	TV-@0_
ff:en su	.fVF?H
ff:en tres	YF:<NY
ff:en un	Q?O?aD
ff:en wordt	XID@YN
ff:en {x}	IJEMaF
ff:enclos .	PJ^Q<E
ff:end of	G=NF:a
ff:ende der	@IRFC^
ff:endet mit	;a@FFR
ff:ending #	BaTYV<
ff:ends on	aG0Dg@
ff:ends {x}	5>PDD^
ff:engineer .	EK>KBh
ff:enough of	>XONKS
ff:entonc no	7AW=4g
ff:entro #	NYLZ>I
ff:entro e	@HYJ[E
ff:entro il	YH?9bF
ff:er een	QHC]:Q
ff:er nicht	CBW6TQ
ff:erhalten .	>M;L@m
ff:erhalten sie	?U=IaL
ff:es de	:Y^NDC
ff:es el	8YK=7a
ff:es liegt	[ZGLH7
ff:es nicht	?E<@9l
ff:es wird	FJCKh<
ff:esa fecha	CX[UL<
ff:ese día	G6aQME
ff:est reconduit	@ES^?D
ff:est à	:A?Ba[
ff:estimado sr	FM@MMa
ff:et la	ZAQ:=W
ff:et le	cAbD6=
ff:et les	iMKBL9
ff:et on	?V8^EQ
ff:et rien	BFQ;Bb
ff:et sans	VL_IG@
ff:et vous	DX@aa:
ff:et à	DN:_IT
ff:eur #	m@AHU7
ff:euro #	UG>H@]
ff:euro .	Q>%c2a
ff:even if	<MGV3k
ff:expir on	ZI6JTZ
ff:expir {x}	6T(IeM
ff:expiration date	FNBNJf
ff:expiry date	@IELEf
ff:expiry {x}	;IHJHh
ff:fail which	VN]MJ?
ff:faire .	A:?JGn
ff:fall away	<MbNLX
ff:fall due	aL<HJL
ff:famili who	bHYJ?;
ff:fare nulla	AW>Z<X
ff:fecha de	4;SFAk
ff:fee #	;GKKEg
ff:fee .	M]2^7]
ff:fee is	aJ+U6W
ff:fee of	gCIH[8
ff:fee rs	aMTM_7
ff:fee ¤	.DWH5c
ff:fees .	[G=N^:
ff:file .	aKONa=
ff:fill in	7HNK1k
ff:fin le	_I@IEO
ff:final notice	AF:L@m
ff:fine .	<IJ[;d
ff:fine of	aHLL>M
ff:fine ¤	9L<NCp
ff:finish {x}	?H_JBJ
ff:fino a	P;OC;a
ff:fino al	>K^Td4
ff:first .	[G=MZG
ff:first day	7KLK^M
ff:first of	eE]LD6
ff:first on	aGPNKG
ff:first one	aL]NG9
ff:first payment	?KeNIA
ff:first ¤	HM[A?U
ff:fissata per	DXZND<
ff:five minut	GNOLe;
ff:five year	>FYJBS
ff:fixed rate	CH?JHe
ff:for #	6OY]PE
ff:for .	eJ5LAR
ff:for :	:LaNEN
ff:for a	D6RfSA
ff:for another	3KVaH@
ff:for being	aILM@E
ff:for free	AK?LAg
ff:for it	0IGHQa
ff:for more	@K;HZY
ff:for noth	DK^G?G
ff:for one	=IUISO
ff:for payment	4MKNJm
ff:for renewal	BLCK?e
ff:for that	NHYH9M
ff:for the	8XV^b9
ff:for this	bJJJFM
ff:for those	<LFNBi
ff:for three	DK;JBk
ff:for two	GKaLQ@
ff:for up	EZDL@[
ff:for which	aLaLC<
ff:for you	QaD<UL
ff:for your	SCE@H]
ff:for {x}	=G9JVd
ff:for ¤	N=kC7B
ff:form back	bNKN>G
ff:form you	4MDNEp
ff:fr .	MZUW%K
ff:fr {x}	6:ZBr+
ff:free for	=J6]Jc
ff:fresh water	FMANId
ff:freundliche grüsse	YHaP9D
ff:freundlichen grüßen	5aAP>Z
ff:fri {x}	>F8G^P
ff:friday {x}	gFYH==
ff:frist von	>GRGUR
ff:from #	@KWK9V
ff:from :	FN<NHh
ff:from the	_<MC_<
ff:from then	/GJj5I
ff:from you	RAL[[?
ff:from your	:2UB8b
ff:from {x}	IVS9MN
ff:from ¤	1EPGVX
ff:front desk	JKhZ63
ff:fund .	LIPI_<
ff:fund ¤	:M=NKl
ff:further notice	aKFLFH
ff:fällig {x}	@IJNId
ff:für #	@GTRaB
ff:für die	?ZhD4?
ff:für ein	EHM@?^
ff:gaat niet	/:7BBv
ff:garantía .	V^:JZ=
ff:gas bill	a^NKJ4
ff:gate .	ZKXJa9
ff:gate on	LO?NHc
ff:geachte heer	FLFNIa
ff:geachte mevrouw	GKFNKb
ff:geben sie	Y?3I9a
ff:geehrte frau	FI@KCh
ff:geehrter herr	BI?LFg
ff:geen zin	CdSLF<
ff:gekündigt wird	GDX:CR
ff:gentile cliente	C[@NKN
ff:gentile signora	CE9KDl
ff:gesamtbetrag #	t;3J>0
ff:geschlossen .	ITCbF?
ff:get a	^FWK@G
ff:get in	JN>OKf
ff:get it	NJT;QP
ff:get on	<FLMJh
ff:gibt es	AGFG?g
ff:giorni .	RQKT=U
ff:giorni dalla	BA9X>c
ff:giorni di	CaaFB7
ff:giorni prima	FEaHEL
ff:give it	9aaI=G
ff:give us	ELdKBB
ff:give you	HL9NGj
ff:given {x}	HMDMGe
ff:go .	=KXG@[
ff:go back	UIEI?X
ff:go on	U?[B6I
ff:go out	X>4GcF
ff:go to	KJHJ<b
ff:go up	5^FMJW
ff:goes on	6=Va.H
ff:goes to	]>Y.NE
ff:goes up	JAIIEd
ff:good until	PZaKE6
ff:grace .	_IHKN8
ff:gracia por	QHRN@Q
ff:gute fahrt	FJBM=e
ff:guten tag	>D;J@k
ff:gültig bis	EGeF:>
ff:h #	Y:FCNP
ff:h .	^_QJO5
ff:h et	AI8MXP
ff:haben wir	=C,Z6q
ff:hacer nada	5eDF;Q
ff:had enough	>XONKS
ff:had from	@M:N^M
ff:half of	KJ@N^L
ff:half off	HMHLEd
ff:half term	:AMH^O
ff:hand in	TMKN;Y
ff:hartelijke groet	>E]X3H
ff:has a	/D8F@u
ff:has been	EW;DEc
ff:hast du	=V=I;i
ff:hasta el	AeM7d9
ff:hasta entonc	BFgF9B
ff:hasta las	KH9MaQ
ff:have a	G@VF.a
ff:have been	WI4CaH
ff:have it	4A[IYN
ff:have no	MKeMM=
ff:have not	hNOOO9
ff:have noth	7HaMHa
ff:have the	Z@WEHK
ff:have to	=aLISL
ff:have until	:f6DGF
ff:have your	W>ZI_;
ff:have ¤	@GBOJf
ff:he's coming	EMCMAd
ff:health form	RLAN8X
ff:hear from	HEL]e*
ff:hear noth	^FLUX:
ff:hebt u	:akCE2
ff:help .	SLbK=A
ff:here by	ENFIaC
ff:herzliche grüße	2:S?e@
ff:het bedrag	M?ELEa
ff:het betalingskenmerk	b_F@<3
ff:het niet	[WOE/N
ff:het nieuwe	GC8IW[
ff:him a	aK7H:V
ff:hoeft niet	9OI98c
ff:hold the	aF>NGG
ff:holiday the	7bKLJK
ff:home .	TC@NGY
ff:home and	JNSNg5
ff:home {x}	YKHM=W
ff:hon .	gHVGM2
ff:houden .	9aV^;3
ff:hour #	bKINIB
ff:hour .	=LZN?[
ff:house .	RIaK@F
ff:i have	[J<J/_
ff:i migliori	?I<EeC
ff:i'm afraid	:KY_6M
ff:id .	aL;KaD
ff:if i	LI?CZU
ff:if it	K6L>XW
ff:if it's	SDWA4P
ff:if not	bLIJCK
ff:if paid	jJ[LF%
ff:if that	Oa3HMP
ff:if the	iCNDL:
ff:if this	gG6K9G
ff:if we	kBEaQ2
ff:if you	SIdPN;
ff:if you'd	@aPESO
ff:if you're	NQM@KR
ff:if your	KbHB5R
ff:ihre zahlung	dJJNL?
ff:il #	SKII?a
ff:il canone	]G0aZ=
ff:il contratto	FPCY9a
ff:il est	?@LR9a
ff:il ne	FKeJ^5
ff:il posto	^GFPW1
ff:il rinnovo	GKaICG
ff:il sera	?IAYEa
ff:il sollecito	@JHNHe
ff:il suo	J>=<0n
ff:il tuo	AJ>[5U
ff:il vous	EH[I<W
ff:il y	@V8K]S
ff:il {x}	aS(?iB
ff:im monat	=O[UEF
ff:in #	8A;E6v
ff:in .	>7GQq=
ff:in a	DJa=3a
ff:in advance	:JVaBK
ff:in and	?H]MHN
ff:in any	YHSN@Q
ff:in arrear	c^@MH7
ff:in by	aESLZ7
ff:in cash	aMYD6:
ff:in caso	a[D@8H
ff:in corso	=SGD:a
ff:in de	Z1%aLL
ff:in den	]AUBc/
ff:in der	VGDNaB
ff:in die	RCWD8S
ff:in een	ML>LSY
ff:in for	@G@b5Y
ff:in force	S[:K7I
ff:in full	"E:SUt
ff:in het	FBLI=a
ff:in it	dIPG>6
ff:in mancanza	WKYa@7
ff:in march	<KgI_8
ff:in my	8J>L;n
ff:in one	gF5FCA
ff:in open	?H>KaD
ff:in our	,BSI;e
ff:in solidarity	JJ;GVT
ff:in the	AgI;KT
ff:in three	ELJOJb
ff:in two	0SSL@]
ff:in writ	5]PIWI
ff:includ .	:^aHT>
ff:includ {x}	JMDN;i
ff:ingreso en	a3DLKQ
ff:innerhalb von	7E4EWf
ff:innert #	Q[BJX@
ff:inspection due	LMBLLc
ff:installment ¤	fNOPO:
ff:instalment #	aEFNMD
ff:instalment {x}	K?GMM[
ff:instead .	BJXJ9a
ff:instead of	LNeMN<
ff:insurance is	EFKLIa
ff:interest .	0JW[DZ
ff:interest at	NHaJI=
ff:into issue	CNYa@?
ff:into your	<H>KIm
ff:is #	b]2?RD
ff:is .	NX<NEa
ff:is a	3Z;Z0a
ff:is added	zJQHG+
ff:is an	IJYKa=
ff:is attach	3IAKKq
ff:is clos	=JEMaM
ff:is due	[JaYT6
ff:is for	7I5H>q
ff:is free	<JPIK]
ff:is in	>L<NZa
ff:is left	GL[?[C
ff:is need	IM5KCe
ff:is no	9@W@<[
ff:is not	3?aV-a
ff:is noth	8IHK[[
ff:is now	:FRKCe
ff:is off	WJaK]2
ff:is on	5=c7SU
ff:is op	[X8G:P
ff:is over	^JO]B?
ff:is owed	=<=JaX
ff:is paid	fI/G@R
ff:is payable	_B?O0a
ff:is requir	ABHMMe
ff:is still	CM_I_:
ff:is the	4J]H9Q
ff:is then	3QgJEF
ff:is up	?J[LJM
ff:is valid	IJQH8X
ff:is your	9JF^YK
ff:is {x}	U;OHJT
ff:is ¤	YFP;4W
ff:issu on	GL=N?i
ff:issu {x}	;H^NLW
ff:issue #	AIT_>H
ff:ist am	3Z7^aH
ff:ist bis	YC8@;W
ff:ist damit	EKILKc
ff:ist der	<CBda7
ff:ist die	SKCcAI
ff:ist nicht	<GTIJ^
ff:it .	P2WH4Y
ff:it ?	c>LJ<H
ff:it a	8a<MF]
ff:it again	CGfN=A
ff:it all	XJ@HBQ
ff:it and	hBJ[E6
ff:it at	FLEMFa
ff:it back	EZcB5G
ff:it before	Y?WM>I
ff:it by	F?>KTb
ff:it cost	@HaZ@G
ff:it does	>K[I8b
ff:it doesn't	V@GKIT
ff:it for	>=WH9Z
ff:it from	@AWHHW
ff:it goes	U=W3YB
ff:it has	WI9J=h
ff:it is	DRa5=T
ff:it isn't	NCLJ@Z
ff:it may	9IQMGc
ff:it out	QH9a=U
ff:it renew	FG45:s
ff:it runs	KN]TM>
ff:it the	EL4?lI
ff:it then	8D>]Ga
ff:it to	SFaF6H
ff:it up	aHGMLI
ff:it will	,GGF<k
ff:it within	EMCOMe
ff:it without	GLbNCC
ff:it won't	ZAgKH:
ff:it {x}	>J_NL[
ff:it's your	=]bJC?
ff:it's ¤	8KRS:V
ff:item #	:ZTLDQ
ff:its mot	JNFNEb
ff:j .	bGbI?9
ff:jahr .	9DSW9S
ff:jahr wenn	KJL?K[
ff:je dat	aEZJJ=
ff:je hoeft	<5:FEq
ff:je nieuwe	=V=WDO
ff:je pas	MLENIa
ff:je reken	ELJH5j
ff:je vous	>GDFDe
ff:joint .	i>UIF8
ff:jour .	W8;PJ_
ff:jour de	BK?LHg
ff:k #	BH9NIp
ff:k .	>]3L_G
ff:kaffee und	LOJNaD
ff:kan in	=J[N/W
ff:kan tot	WDRI]>
ff:keep it	5G_G@N
ff:keep the	A?bYNC
ff:keep this	IJGD?a
ff:keep you	4F>GDp
ff:keep your	BHYI6a
ff:kein sepa	o/EMG8
ff:kenmerk :	BI@NGi
ff:kind regard	=aENF[
ff:klaar .	EDDJ3n
ff:klantnummer #	=I6HCr
ff:know by	=BaINN
ff:konto .	GC;H@c
ff:kosten #	9JFOLl
ff:kr #	j;CFA9
ff:ksh #	eBHH6D
ff:kunt u	C@JWFY
ff:kwh ¤	GO:OKi
ff:können sie	:XKPYK
ff:können wir	RKo:@0
ff:kündigen .	XFbF9A
ff:kündigen wir	jJ>AD7
ff:l #	IKHOJa
ff:l .	D[;IFZ
ff:l'article l	KZ>KIS
ff:l'avance .	GK]Da4
ff:l'ordre du	]KJM^<
ff:la baja	=a_=E:
ff:la bici	UJE=<Z
ff:la caisse	WM@KWI
ff:la casa	@D^9RM
ff:la comunidad	i90FZD
ff:la cuenta	[F@A8Y
ff:la cuota	B^Y<^7
ff:la factura	187A@u
ff:la facture	6ZYV;A
ff:la fecha	?BVMH[
ff:la liste	AK<VXK
ff:la main	ZKX>GJ
ff:la oficina	5QT;9c
ff:la piscina	bC<HDJ
ff:la polizza	iAQC:?
ff:la prochaine	YA]?GG
ff:la prossima	?M/Y<e
ff:la présente	>MINJf
ff:la salle	[?>J:W
ff:la somma	IJ@NDe
ff:la sua	ZT(<PU
ff:la temporada	?G8^VJ
ff:labour #	;H<KLk
ff:large print	EHFLBi
ff:las #	1dM>a9
ff:last .	CNFL=c
ff:last date	cH8F^3
ff:last day	A6N?1k
ff:last one	T:9MaJ
ff:last year	^IEU>P
ff:late fee	W?=E:T
ff:late payment	MA7G[V
ff:later .	aPc?8/
ff:later than	?>MUM]
ff:latest .	6K@MZ]
ff:le bail	ca<@:8
ff:le bureau	DI:@9i
ff:le contrat	<G>VVV
ff:le dossier	fDRCAA
ff:le guardamo	BHABaG
ff:le recordamo	9dXLA8
ff:lead to	gOKMN9
ff:leave .	JMWOa?
ff:leave at	ADAL:i
ff:leave it	]BVP0J
ff:left #	JI7BJk
ff:left to	5G>JCo
ff:leider nicht	VIq9<-
ff:less than	KJjJF:
ff:let it	XZ[MH;
ff:let the	LIYL8O
ff:let us	6@XAI_
ff:let you	CM]O[?
ff:letzte mahnung	@I<KBk
ff:licence is	aMJCB>
ff:liebe eltern	@G6H[V
ff:liegt kein	i2KNL@
ff:lieu le	dBXJ=>
ff:ligne sera	aKJJLC
ff:like .	OC6AaV
ff:like to	4[GJ@c
ff:list .	[AS1QK
ff:list of	:N]MAN
ff:lo contrario	iHKG=6
ff:lo dica	GFYM>S
ff:lo que	+T]4i9
ff:look again	9]FMaN
ff:look at	<FfBM@
ff:loopt tot	<a6D@V
ff:los recibo	ZZMF8D
ff:lost .	XE=NMZ
ff:lot #	>KHIJd
ff:lui ne	^M>KDG
ff:là .	:EHYSO
ff:läuft er	KNU[H>
ff:m #	4<aF?T
ff:m .	D2G@9l
ff:m {x}	9a?VUI
ff:maand .	E@OD>a
ff:maanden .	OAk>7;
ff:maanden voor	GEHI=a
ff:madame monsieur	EK@MFc
ff:madame nos	AI[T9W
ff:mag u	@G_U_1
ff:mail .	?Ka@6^
ff:main .	VM@JG]
ff:maintain sufficient	acBMK/
ff:make it	>H7LLe
ff:make sure	UUDM]<
ff:maken .	=a@GZ>
ff:mandat vor	[ZGLH7
ff:maternity pay	@M^MIH
ff:maturity .	aJ3IVE
ff:maturity value	<MWNMP
ff:may apply	=KaKXK
ff:may ask	JHNL=X
ff:may be	R9CW.[
ff:may concern	AK>NIg
ff:may have	cFdK?3
ff:may lead	gOKMN9
ff:me .	_I^JM6
ff:me lo	FEWL=W
ff:mee .	HJ;IdE
ff:meer .	XHW4SK
ff:meer te	=:6HEo
ff:meet :	aKFNIF
ff:meet is	ELE<Z^
ff:meet {x}	ZH?FRI
ff:mehr .	BCQ<?Z
ff:memorial day	aBGKAI
ff:merci de	:>M?>h
ff:mes .	>HbICN
ff:mese .	5;KZ4a
ff:mese más	?G[aA;
ff:mesi .	/:-aUY
ff:mesi di	PBOB<]
ff:mesi prima	DKdFGF
ff:met #	?VcH?@
ff:met de	QOG8g:
ff:met een	Db[CE6
ff:met het	?MaL/Z
ff:met vriendelijke	D]BX:S
ff:met {x}	ZK4E6_
ff:meter .	XIYH=E
ff:meter read	@^GOJN
ff:midnight on	ZJ>MDS
ff:migliori saluti	?I<EeC
ff:minut .	OG;IPa
ff:mise en	aV9@>I
ff:mit .	aE8IEK
ff:mit dem	DUBI@a
ff:mit der	eaX=P*
ff:mit freundlichen	4a<N3d
ff:mo {x}	IKLMHa
ff:moin #	HJ@Ng;
ff:mois .	6AV]MC
ff:mois à	IKjEF8
ff:mon {x}	>I?JST
ff:monat möglich	cHIJJ=
ff:monat vorher	GJ_?CJ
ff:monate vorher	JKpFE9
ff:monday {x}	MD:H;b
ff:money .	4Z^FRP
ff:money is	6]<a^H
ff:money on	<HAIbO
ff:montant :	IN=ONf
ff:month .	_SNXP:
ff:month and	aJH=CV
ff:month at	HMaUHA
ff:month to	PZDO<V
ff:month until	fLNLC;
ff:month ¤	@MaONP
ff:monthly payment	XI;ML^
ff:more than	aF2ERT
ff:morn .	:MMGUa
ff:mot runs	HK>M>j
ff:move to	@LXMZE
ff:mr .	@<WI=U
ff:mr ashworth	JK@LMa
ff:ms .	ELFNKd
ff:must be	aY]VD1
ff:must have	1GQKZV
ff:must reach	;INNKg
ff:must tell	>C]LFP
ff:mutuelle à	KL?NMc
ff:mwst .	DaXJC?
ff:más tardar	1h8BCN
ff:más tarde	?KWT^:
ff:möchten sie	EBaG=G
ff:möglich .	aBa@;:
ff:n #	;CZI?Y
ff:n .	J:1BKm
ff:n'a pas	<QJU<X
ff:n'avez aucune	BKBKLe
ff:n'avez rien	;=eG@W
ff:n'est pas	R?EGP]
ff:na de	;G=ZZL
ff:naar de	Z[Z?3=
ff:nach #	?K>GAl
ff:nach der	>AKH]V
ff:nada .	4[[A6M
ff:name :	5HWJ?X
ff:name of	fK<L:C
ff:nd payment	M]OOO:
ff:ne le	KBCHFb
ff:ne sera	UEZ^B;
ff:ne vous	7S26:r
ff:need .	-:5FWi
ff:need a	M=FBIb
ff:need to	"5WY8f
ff:new balance	FI:LLj
ff:new card	0=hF?H
ff:new one	9VaA<J
ff:new ones	INdMK<
ff:new rate	IMDONb
ff:new year	AHQ]:W
ff:next bill	:J[NLZ
ff:next day	IHPaD:
ff:next inspection	KK<LJh
ff:next one	CIOa;Z
ff:next work	QcGMI=
ff:nicht .	<X4N7k
ff:nicht ?	7R7F<e
ff:nicht bis	AHaBIJ
ff:nicht mehr	=>RJ1a
ff:nicht mit	bCKBAG
ff:nicht von	FD[X>H
ff:nicht vor	DL8CUc
ff:nicht zu	:bWICC
ff:niente .	7E;@;l
ff:niet .	?S[Y=E
ff:niet ?	<KGEM^
ff:niet eens	BZD>]J
ff:niet mee	XB@KB]
ff:niet meer	SO_<DJ
ff:niet nodig	8^MK>M
ff:niet over	?bELHE
ff:niet te	^ML>>O
ff:niks dan	WI[P4@
ff:no #	@HXKIS
ff:no .	V?0V/h
ff:no :	]J9L@V
ff:no cash	AEaJ=G
ff:no change	8EdE@D
ff:no charge	>K_MYA
ff:no extension	LL6IFj
ff:no fee	eI0J>b
ff:no further	^DQC=J
ff:no hacerlo	^IK>_5
ff:no la	L=jB8=
ff:no le	>FYGSL
ff:no lesson	RG@U9W
ff:no lo	VE?Z4X
ff:no longer	V<UTOF
ff:no me	XAa?5P
ff:no money	dMIJZ;
ff:no more	XF]D>C
ff:no need	6DJK7h
ff:no obligation	@LENLe
ff:no quier	D]=LLP
ff:no se	&/XSP^
ff:no te	9[E_.P
ff:no tien	WODD@X
ff:no tiene	MWB>2[
ff:no use	DY;I;g
ff:nobody will	RMaMAE
ff:noch bis	RI5S?[
ff:nodig .	6^AGUL
ff:nog een	<@RZY?
ff:nog niet	^D;D>O
ff:non c'è	>R=EfE
ff:non ci	:AS<1i
ff:non deve	2Y:50l
ff:non si	8Fa[7F
ff:non è	a;Z9Y<
ff:nos salutation	8AULNU
ff:not a	*DcF4k
ff:not be	NJaG@O
ff:not for	Ga[B;=
ff:not have	CL8MDn
ff:not in	iI>F2?
ff:not later	JKVL<Z
ff:not need	H9fKEK
ff:not paid	SG5J=c
ff:not pay	9?<IAs
ff:not receiv	OKcLL4
ff:not renew	LKoLL2
ff:not the	ZL>MKU
ff:not to	IHDK:c
ff:not transferable	ILfLJ<
ff:not valid	>J5I=o
ff:noth .	.=YBJ^
ff:noth and	?K^^=@
ff:noth for	>_=L@T
ff:noth further	@>6LKs
ff:noth has	?NFaBH
ff:noth is	+:?JCy
ff:noth more	G?MKG]
ff:noth to	,5@CMv
ff:noth will	;JgJAC
ff:noth you	>9WHY_
ff:notice .	PA9XSa
ff:nous avant	HO>Ik;
ff:nous vous	OXW>3L
ff:nouvell de	CZJaR7
ff:november #	JLBLEe
ff:now #	@Y^LIC
ff:now .	2FUFVX
ff:now :	ZZ[NI<
ff:now due	:ANNNi
ff:nr .	(<+DUl
ff:nulla .	@<]=;e
ff:number #	QI@IH_
ff:number :	<H<MFq
ff:number as	fDFNI=
ff:number of	kHeIF3
ff:nächste abbuchung	:CNKIb
ff:o en	I=XGVP
ff:o por	iBTIB3
ff:objet :	BJ?LBo
ff:obligation .	@LENLe
ff:of #	T9LR<T
ff:of a	JKMG@a
ff:of busines	^LSHC?
ff:of each	gCMIJI
ff:of expiry	?M@NLo
ff:of grace	X@THAF
ff:of it	VKWJ<L
ff:of our	ALPMCb
ff:of r	cFEJDF
ff:of rs	QY1G8V
ff:of that	>G9LGl
ff:of this	[ROa9C
ff:of us	GX>Jg8
ff:of you	PLXL>L
ff:of your	AXKG7_
ff:of {x}	G?+CUp
ff:of ¤	b:KGKN
ff:off .	JAcILG
ff:off for	hFEJ<E
ff:off if	uKOOO*
ff:off the	^J;aQ6
ff:off your	9HNaBX
ff:offence .	?MZLb;
ff:offer to	[KNN9I
ff:office .	_GSL@M
ff:office by	8]aM@E
ff:office clos	>I;HbY
ff:oggetto :	=C4I:y
ff:oltre il	IH[Ka>
ff:om #	XC6Eb@
ff:on #	H[S^Y9
ff:on .	-<W9Gb
ff:on :	<GaIg:
ff:on a	-@LF2q
ff:on account	bFFMUC
ff:on after	YKhED-
ff:on as	eM:GFI
ff:on by	=G8JGm
ff:on file	<F[IYD
ff:on for	AEKm)A
ff:on it	PAVK8W
ff:on ne	;PJDWR
ff:on or	9G[DPX
ff:on saturday	HLG^@L
ff:on that	jJRJB-
ff:on this	:IOJGa
ff:on thursday	CMXK<S
ff:on time	aOIJFB
ff:on to	?MTKBa
ff:on us	?HBLZa
ff:on vous	BHRF<a
ff:on with	fLTMI;
ff:on {x}	8MMEY_
ff:onderwerp :	EI;KCm
ff:one .	RHS=FO
ff:one ?	O28I4i
ff:one day	ZESGe3
ff:one go	^J=GDJ
ff:one in	[FcMG9
ff:one of	bMSLCE
ff:one year	@HZF?N
ff:only .	AD2B[Y
ff:ons kantoor	CZOZS;
ff:ons niet	g@GJJ@
ff:ontvangen .	KJ@M^G
ff:ook niet	O@8@Ca
ff:op .	BIbAT>
ff:op de	EI/7mC
ff:op uw	CV]I@E
ff:op {x}	RE<OSR
ff:open #	BH@J_F
ff:open balance	?NENJk
ff:open day	VL]MU;
ff:open memorial	aBGKAI
ff:open on	OL?M@d
ff:open the	GMgHBL
ff:opzeggen kan	aAAG>Y
ff:or #	:B5Ik<
ff:or a	Ia<K;V
ff:or at	gB]MC5
ff:or before	>IOIVX
ff:or card	QL@N^H
ff:or ring	@aYNEK
ff:or the	]?<H7W
ff:order by	BJ<MAn
ff:ore #	PaHQ7O
ff:other half	aNLNED
ff:other ¤	GN?NCi
ff:otherwise .	bNa;G6
ff:otherwise the	RN=B]H
ff:otro #	CKS]D6
ff:otro año	CCP^;H
ff:otro particular	BE>DYY
ff:our bank	[MKNa<
ff:our client	:JDIFj
ff:our company	HLBNKg
ff:our record	cDI]F=
ff:out .	T>[FKH
ff:out at	DJ?LRY
ff:out by	4AYJXT
ff:out in	B?>K]U
ff:out of	=?bBWG
ff:out on	ZF%R[T
ff:outstand :	3JOOOm
ff:over #	-ZZXY>
ff:over .	8F[>FS
ff:over te	=a@GZ>
ff:over the	CG=^D_
ff:over ¤	aK4J:^
ff:owe noth	LM@NMb
ff:owe us	D?HLHh
ff:owed at	CC7LDo
ff:owing .	8NTONb
ff:p .	9EZI[J
ff:p a	kK^JA0
ff:p m	Y?IC_J
ff:pack lunch	FMFGf=
ff:pagato il	aQ6GGC
ff:page #	aK;K<T
ff:pague en	@aDLLV
ff:paid .	ZJXJ=C
ff:paid :	gM^NL3
ff:paid by	kCEJW<
ff:paid in	,I@K>{
ff:paid on	-ICL>w
ff:paid to	:KNM^K
ff:paid up	;J:M=n
ff:paid with	6M?MYY
ff:paid {x}	>I^K9Y
ff:par chèque	fHVKK6
ff:par la	?HC]UM
ff:par mois	AJq;;2
ff:par virement	aD8FZL
ff:para el	[^-QGK
ff:para la	DHWaW=
ff:para que	EU@LH_
ff:park .	4LWLFa
ff:part .	SV:IUT
ff:part eur	cNOOM=
ff:part of	3JKMMg
ff:part {x}	L>HLIX
ff:partir de	T4PQQI
ff:partir del	ODaTY6
ff:partir du	XX:G<I
ff:pas .	BA8H>o
ff:pas besoin	BHKW5e
ff:pas de	^CWP6C
ff:pasaremo por	=AXKHT
ff:passé ce	GAU]Y?
ff:passé cette	[FVa:5
ff:patient :	>KELAh
ff:pay .	6SOIVZ
ff:pay :	=J:KOi
ff:pay a	RaBa@;
ff:pay at	UFCN9U
ff:pay by	[4CF:[
ff:pay date	FMEMMc
ff:pay for	=MaH?K
ff:pay in	g<BHCG
ff:pay it	c:>KJL
ff:pay the	YBXJc:
ff:pay until	FLILAh
ff:pay within	=J^MZG
ff:pay you	6KCK]b
ff:pay ¤	R<T[;O
ff:payable by	JKAJ:g
ff:payable in	aJUVD9
ff:payment #	a>JLIG
ff:payment .	;<0BTv
ff:payment :	QC<MJ[
ff:payment by	cI@N@A
ff:payment due	fGLLH?
ff:payment for	DL>a@Y
ff:payment must	9JNNYa
ff:payment on	fGLNJA
ff:payment plan	gM>LZ6
ff:payment ¤	;l[OL8
ff:penalty is	PM@NKW
ff:penalty of	bM;H?D
ff:penalty ¤	9KAM=m
ff:people on	_M:KEJ
ff:per altri	;IOl64
ff:per chi	@FZG@V
ff:per day	_JTIT<
ff:per il	PQ-3Ma
ff:per iscritto	BGaW3J
ff:per la	:EST]D
ff:per maand	JH^U=H
ff:per month	gLFKJ=
ff:per un	U=QY0M
ff:per {x}	?ZSN/S
ff:period .	?LX]CF
ff:period :	^KiJB4
ff:period {x}	_B;JFI
ff:person .	WL>LUK
ff:photo id	SH5E^L
ff:pick up	7GCM=o
ff:place .	8F^F?V
ff:plan .	>G@W>d
ff:plan ¤	5IMLHg
ff:planung für	HLFIaB
ff:please !	aD;B/Q
ff:please .	_IWH5L
ff:please bring	]K0?5a
ff:please disregard	BO?MMh
ff:please do	@?BMfM
ff:please don't	7CCLAl
ff:please ignore	AMFLKe
ff:please keep	X?7N>a
ff:please pay	a@]JOB
ff:please send	N^IM9P
ff:please sign	:JSL8d
ff:plus de	SKaVA=
ff:plus rien	;?BD@l
ff:pm .	KX9H6d
ff:poi ?	BUdJE=
ff:poi la	XFV=6W
ff:point .	?K^LFH
ff:poli #	=@UJBX
ff:policy will	ZJ?KI[
ff:pool open	dBGKAD
ff:por #	:?H:<f
ff:por escrito	;XME=[
ff:por favor	g8<EWB
ff:por la	>PKCB_
ff:por otro	CFTf?1
ff:por su	3VaCBX
ff:por transferencia	g?<JEB
ff:por un	:PYO>P
ff:post office	N=9K@a
ff:pour #	WFRZX:
ff:pour la	<?O@hC
ff:pour le	a:4BIa
ff:pour les	=S?F?f
ff:pour un	IQGQ6a
ff:preavviso .	CFh@;K
ff:preavviso di	AILJ@b
ff:premium is	YHVIL8
ff:price .	CEVZ=U
ff:price is	?F7K]W
ff:price ¤	=N;L;j
ff:prima .	AGaGRI
ff:proof of	=IaJ:P
ff:put in	JMi?Z6
ff:put the	:FO_VC
ff:que abone	GHIMLb
ff:que el	BWOLa=
ff:que hacer	2YA?4e
ff:que la	XaY>7?
ff:que le	BZ@J@]
ff:que lo	5a8?d=
ff:que no	LGV5aH
ff:que nos	@YLNKR
ff:que se	9DYJ@W
ff:que usted	EW^KJ>
ff:queda sin	aCUHA=
ff:question ?	8_LB:V
ff:question à	HMJLf8
ff:quince días	JJGIGa
ff:quinze jour	:H?CAm
ff:r #	Ba6F2^
ff:r .	>B;G?i
ff:rata #	SR@JEQ
ff:rate #	4FWJB[
ff:rate of	NLYM@L
ff:rate ¤	FM=NJc
ff:re :	@C7G@o
ff:reach us	8Ed^:D
ff:reach you	?FEMDj
ff:real tree	DGIM7n
ff:receipt .	BLNL@Y
ff:receiv .	AI<L]Y
ff:receiv after	lM?JB7
ff:receiv from	JOBOLf
ff:receiv it	aNMOKF
ff:receiv your	@OLOKa
ff:receiv {x}	8H:H_V
ff:receiv ¤	dKJOMD
ff:recibo .	ZW^KJ6
ff:recibo de	9E<DGo
ff:recibo se	7ZQH9U
ff:reconduit pour	FIaWH<
ff:record show	fHEMJ?
ff:recordamo que	:aXLB;
ff:ref :	DL>MJj
ff:remain our	aONNNI
ff:rendez vous	@EdE^/
ff:renew .	BKg6OB
ff:renew at	C[cLC9
ff:renew before	NNeOO<
ff:renew in	_KE;a6
ff:renew is	MNlMG6
ff:renew on	XGB_?N
ff:renovación automática	9YLIHU
ff:rent is	6NBLNf
ff:rent ¤	1CaI@Q
ff:repa à	GOHOLa
ff:repart pour	?[^aD5
ff:reply to	GN;a;g
ff:request for	=LHMGf
ff:requir .	7>BKGp
ff:rest by	jIOOM6
ff:reste dû	9?IONi
ff:restmüll #	FKCNGd
ff:return it	@H<NKk
ff:return the	GG:M9m
ff:return to	CJ]L_7
ff:rien ne	:@SS9W
ff:rien à	BP]?7T
ff:right to	aEEH@J
ff:ring us	aXSHF>
ff:rinnova da	ILbLLD
ff:rise to	]NFOd7
ff:roll on	JOaMNG
ff:roll over	=H[_A2
ff:rose penney	6LFMMp
ff:rs #	6Z@G:m
ff:rs .	g:^CK4
ff:run out	=JdJY>
ff:runs from	aF8KHa
ff:réglé #	Q,:MMW
ff:s #	RHO_=H
ff:s .	<D5FAq
ff:s ¤	8GYGTP
ff:sagen sie	?HPU^:
ff:salary #	BMCNJe
ff:saldo anterior	>H>MIl
ff:saldo ¤	@GKOOa
ff:salvo que	@?cEEH
ff:same .	I@BOJd
ff:same day	cHUHW9
ff:samedi {x}	EGHLaF
ff:sans frai	B=CHaL
ff:sans nouvell	CZJaR7
ff:sans objet	GLENKd
ff:sat {x}	2B;aMX
ff:saturday {x}	:XN]8O
ff:say so	<[LL<W
ff:scade il	TF<LQR
ff:scadenza :	GJCMEh
ff:schedul for	=KHNJf
ff:schicken wir	BZ:EKd
ff:school {x}	CLAMEf
ff:schrijven we	GKa<;P
ff:scusiamo per	<KZNL^
ff:se cargará	>H:GHl
ff:se entiende	?HR^?H
ff:se ha	@JaGGG
ff:se invece	ATG[:U
ff:se le	cE6F<O
ff:se lo	>PLH6^
ff:se non	0ZN6NS
ff:se prorroga	EEUA@X
ff:se queda	a>_C:9
ff:se renouvelle	@@9FYd
ff:se renueva	EScEA@
ff:se termine	>P1E=l
ff:seat #	3F4CZN
ff:sech wochen	?ERMUO
ff:second half	N?FHAY
ff:second payment	qJNNJ0
ff:see it	BFaLHG
ff:see the	]JSK2O
ff:see you	=;FCNe
ff:sehr geehrte	EI@KCi
ff:sehr geehrter	AI?KEg
ff:sei mesi	Q>;CYQ
ff:sein .	[GSKV?
ff:seis mese	;@WYMG
ff:seit {x}	HGPI@^
ff:selbst .	SJ=CVV
ff:sell you	HLCLLc
ff:send a	9FWHaK
ff:send it	SYKG:Q
ff:send the	W=S>8W
ff:send us	VT<JTO
ff:sent to	G_AM@O
ff:sepa mandat	L^;IAK
ff:sera prélevé	KMaLLB
ff:sera reconduit	FJDGHa
ff:service .	RHQ@VM
ff:service due	HM;LIn
ff:sgd #	DK@NJc
ff:shall be	TCCY>T
ff:shop .	SHcHI@
ff:should be	0DFL7v
ff:show this	9HELHh
ff:si intende	^DLB>L
ff:si no	U]=kO0
ff:si rinnova	CGdECH
ff:si se	XBC@RQ
ff:si su	JKAKAe
ff:si te	<HU_?C
ff:si vous	LFe=V<
ff:si ya	WTN>:O
ff:sich der	IGLf=,
ff:sich um	DGR8BX
ff:sie #	8Ad;9V
ff:sie bis	BDCd[<
ff:sie bitte	:SUC]E
ff:sie brauchen	7bZE=F
ff:sie das	>JTYDM
ff:sie den	d?OH/L
ff:sie die	]:[H[:
ff:sie es	[FaJ<>
ff:sie für	[@>aGY
ff:sie haben	9PS@DX
ff:sie müssen	TZB>HW
ff:sie nicht	-a_KOF
ff:sie sich	UG]>9I
ff:sie sind	>D;SEi
ff:siempre .	?DZDC[
ff:sig .	?E?F9i
ff:sig ra	AI?LEi
ff:sign .	.I[JZX
ff:sign :	aHCJU>
ff:sign before	KMANbC
ff:sign by	:D9K_T
ff:sign up	9HHJ>c
ff:signature .	?JHGaQ
ff:sin otro	BE>DYY
ff:since {x}	T[QG2K
ff:sind .	LI?K;e
ff:sind wir	XM@]AE
ff:six mois	=TFVVM
ff:six month	?Jb[T1
ff:slip below	PNaOL@
ff:slot .	XL>O<d
ff:smt .	CN9NNj
ff:so .	OGKZ>Q
ff:so don't	aa@JCE
ff:so it	=MXNMP
ff:so no	?G=L<k
ff:so on	iHINF>
ff:so please	n9UK[.
ff:so that	=C[HaD
ff:so there's	<@ZK=^
ff:so we	:Ha?BK
ff:so you	7_aH>?
ff:so you're	;^FNKS
ff:so your	aF<IaL
ff:solo .	UFiIB5
ff:soon .	4BgI;X
ff:sorry !	8JT^?S
ff:sorry to	;IeLHI
ff:sort it	]EAM>K
ff:souscrite le	LLKMGa
ff:spese di	DLCLEj
ff:spätesten am	AHIMFa
ff:spätesten {x}	NLEOKa
ff:sr .	OAEC;c
ff:sra .	0VOE6a
ff:st of	aAaNN;
ff:standard rate	KNaOOA
ff:start on	bL4K@^
ff:statt #	AIFI>h
ff:statu :	7KHL:l
ff:stay at	DK>LDh
ff:stay on	8TfJQE
ff:stay open	EOEODe
ff:steht .	HLFIaB
ff:stellen sie	MNaNa9
ff:steuer #	CM7LIk
ff:stop on	<@3G=r
ff:stop work	WC^?>F
ff:straight away	7AYMUW
ff:su abono	GFDJbB
ff:su cuenta	V]1B?Q
ff:su vencimiento	=Z>KFY
ff:sua posizione	DEANAj
ff:subject :	>J=I1z
ff:subject to	_KYMO=
ff:sufficient balance	Wc:MG<
ff:sul conto	LbBC;C
ff:sulla carta	@ITY?P
ff:sum insur	@KTLKS
ff:sum of	KO>OOd
ff:sur la	O]>IWE
ff:sur le	VH:C3g
ff:sur votre	<A<FWi
ff:surcharge ¤	AMHNLg
ff:switch off	<KcMEO
ff:t .	?GaI4T
ff:t m	1_9TPS
ff:tag frau	EJBLFd
ff:take it	5_Nc8D
ff:take the	VI^X9J
ff:take your	XCWM_;
ff:taken from	RL<NKa
ff:talk to	IMdLD?
ff:tard .	HMBLaE
ff:tard le	VEYE8V
ff:tardar el	4c9CCT
ff:tarjeta .	]EYMF?
ff:tax #	JN<OMf
ff:tax deduct	DNCONb
ff:te bellen	gBHKK>
ff:te betalen	>E<IEj
ff:te doen	8PQBC[
ff:te lo	X];C=L
ff:te maken	=a@GZ>
ff:te voldoen	CHJNNb
ff:te zijn	>V@A_G
ff:tea .	iGJL4G
ff:tear up	2NLONn
ff:tell the	4GjS9E
ff:tell us	)]YCKR
ff:tell you	JHUMa@
ff:tempo fino	W@DJAa
ff:tempo indeterminato	HL?JJc
ff:ten minut	PNSK@R
ff:term #	3C*JA~
ff:term .	6]>IcP
ff:term :	_XCMJ?
ff:term {x}	PC;J>Y
ff:termine :	JLAMc@
ff:termine le	>P1E=l
ff:terug .	;[T;HO
ff:th instalment	mIKON8
ff:than #	]GVEU?
ff:than {x}	D@QD1a
ff:thank you	PE;>^R
ff:that .	C>m=;?
ff:that date	gJVF[-
ff:that day	c>aRE+
ff:that is	.a8KUT
ff:that it	]FE5Ca
ff:that it's	CMDb8R
ff:that the	4^;cP[
ff:that time	MNBNIb
ff:that was	?K@MKl
ff:that we	^^7B6W
ff:that you	8HFXUV
ff:that you're	;MKk@4
ff:that your	5Fb>^<
ff:that ¤	bI?NLO
ff:that's ¤	?NGO?k
ff:the #	O;]R8H
ff:the above	?FNMJb
ff:the account	VlEHB4
ff:the amount	>LVMHX
ff:the annual	YKFM@N
ff:the back	jHUI7B
ff:the balance	kIXK@8
ff:the bank	Nb<DWI
ff:the bar	^HBEX7
ff:the big	HI>LZN
ff:the bin	9M=N]S
ff:the board	UKFM=a
ff:the boiler	<M^?ZB
ff:the book	gI3Ia5
ff:the box	;aAa9R
ff:the branch	>FWLEU
ff:the card	<c6YSW
ff:the charge	iLALF<
ff:the claim	ALFM:k
ff:the committee	IGLAdE
ff:the company	>KDJa]
ff:the cost	>=JNGi
ff:the council	4EZK<c
ff:the counter	U[9KYL
ff:the country	@H]C@M
ff:the course	aK2L4b
ff:the date	EEVM>Z
ff:the day	JBaB)S
ff:the deposit	cMBK>L
ff:the desk	EEaF=Q
ff:the door	>KMB]N
ff:the driver	<J?MZT
ff:the enclos	;CSM0l
ff:the end	:FSG>]
ff:the fee	^H>IUF
ff:the file	N]WMF@
ff:the first	^<[D+H
ff:the flower	GLFL>f
ff:the form	3JaBWa
ff:the fridge	=LCN=h
ff:the front	MLgU95
ff:the full	XD>BMW
ff:the half	XKaK?B
ff:the hall	AI<BcH
ff:the hear	CMGNHc
ff:the house	UGUH<T
ff:the keys	AL[L:Q
ff:the landlord	>LEJ=c
ff:the last	oCGX,7
ff:the latest	:M:LX^
ff:the licence	aJPI8P
ff:the list	?K<>b_
ff:the lot	6K@N]Q
ff:the matter	[M=JVK
ff:the name	]CP7:N
ff:the new	#PB_Cd
ff:the next	Q]V_D9
ff:the night	aD@L=J
ff:the notice	aJ[NJ@
ff:the number	A]TK;Q
ff:the office	2@^@W]
ff:the old	aHKI5T
ff:the one	fD9H8F
ff:the original	IOGOFd
ff:the other	MIaM>C
ff:the pack	?MRNJ_
ff:the payment	CJGNGf
ff:the plan	BDIFDa
ff:the policy	kMBJG8
ff:the post	BHCLNa
ff:the price	:D5?Xb
ff:the public	8Ih@5B
ff:the reminder	>M^LFT
ff:the rest	f>NH?C
ff:the right	bC4IAS
ff:the road	LKgML:
ff:the same	RPI@JV
ff:the school	bOHNV=
ff:the second	W;AK<Y
ff:the secretary	?JTKLW
ff:the slip	SKcL>C
ff:the summer	FLcV>@
ff:the tax	bE@MBF
ff:the term	CL9MDi
ff:the test	cGZNA=
ff:the two	>NaNIM
ff:the unit	=KR]b8
ff:the van	FJHGDc
ff:the wait	aEfK)>
ff:the way	EI?L?h
ff:the week	AEIDNa
ff:the whole	QFBdKD
ff:the year	5D7e7c
ff:the {x}	f^JG65
ff:the ¤	0G@LhE
ff:them .	#Dg[0M
ff:then .	X?i;>;
ff:then and	aHMH=N
ff:then on	LE=j5I
ff:then the	YH[^:>
ff:then you	CVfLL>
ff:there .	=ZQMGS
ff:there are	PESH@S
ff:there is	.BKUSa
ff:there'll be	=J=LDm
ff:there's a	:YkE3B
ff:there's noth	52MHTm
ff:they are	ZEFZ9V
ff:thing .	2^1G?p
ff:thing we	<H=MaN
ff:this .	HMbNLD
ff:this certificate	CK6I?m
ff:this is	:5SCRa
ff:this letter	VC8CTa
ff:this one	P[TF<G
ff:this the	^NS^G5
ff:this time	:G?GUY
ff:those who	^HAH;O
ff:three year	AJ9H?n
ff:through the	?HAK_O
ff:through {x}	Ka-ZRI
ff:thu {x}	CI;Jm8
ff:thur {x}	>LGJTZ
ff:thursday {x}	RI7JN[
ff:tien que	@PJJ>c
ff:tiene que	"aG=O]
ff:till #	BM>OFj
ff:till {x}	RGPK9Y
ff:time .	OMI9=f
ff:time :	FMDMaE
ff:time on	@_:a@B
ff:to #	A=bT"T
ff:to :	1JAKKy
ff:to a	nAAC9D
ff:to account	7_HOIX
ff:to all	7J9[9d
ff:to and	IMCM:k
ff:to any	cEdLE.
ff:to avoid	[gEGG1
ff:to be	:9KN_V
ff:to book	=E8KeC
ff:to cancel	2fT?^3
ff:to claim	DMHNCf
ff:to come	=LaM@Q
ff:to continue	=[tHI%
ff:to date	@IMMK^
ff:to do	*RGA3n
ff:to drive	JKlMF6
ff:to get	KYVE?M
ff:to give	IX@NIX
ff:to go	*W_;-d
ff:to have	TBaYR=
ff:to keep	9A~D>,
ff:to leave	FMlNK9
ff:to look	:^aN?I
ff:to make	5JWNH]
ff:to month	6]FR>a
ff:to mr	OI7M7l
ff:to our	6Ka@[S
ff:to pay	JT,Y7b
ff:to put	GNfNK>
ff:to renew	FKmMI7
ff:to say	BLSa<C
ff:to see	:FcJ?H
ff:to sign	>GXE]E
ff:to stay	BVmLD3
ff:to stop	7XaGBD
ff:to tell	EBaK_;
ff:to the	[4?1aP
ff:to this	FM:a:h
ff:to us	CDbH>N
ff:to you	=@QEN_
ff:to your	N=1R0p
ff:to {x}	R76?@o
ff:toch liever	BZL@EM
ff:todo el	DECL:l
ff:together with	B_6MJa
ff:top up	bCLLDD
ff:tot #	<;4=1u
ff:tot eind	KMKNCc
ff:tot en	UW0A1a
ff:tot {x}	1NLc_8
ff:total #	FB;J;n
ff:total amount	dGaMI:
ff:total charg	AJ<LAl
ff:total due	aMBM>I
ff:total now	>AONNf
ff:total ttc	hH8NL:
ff:total ¤	ka/F%;
ff:totale #	LE4LHb
ff:tout moment	HB8XAe
ff:tout seul	VEeE??
ff:train on	QHEL=U
ff:transferable .	ILfLJ<
ff:tre mesi	DDKD<b
ff:tres años	U]3?VO
ff:tres mese	[E:KZJ
ff:troi ans	<H[D[C
ff:troi jour	HMHNMa
ff:très vite	?YS@:Y
ff:trésor public	dB>HGD
ff:ttc #	gH5NLA
ff:tu tarjeta	9FfE=F
ff:tues {x}	KOGOGa
ff:tuesday {x}	CILNBb
ff:tun .	B[8EKa
ff:turn up	>J;L[a
ff:two days	^FFL;R
ff:two month	;LkKIK
ff:two week	BJ1LDs
ff:u .	;IWFDY
ff:u aan	HKDE?g
ff:u dat	4?Q@T]
ff:u doen	DGGKFa
ff:u een	DZ?A<a
ff:u er	DIR^a2
ff:u hebt	;F2EfV
ff:u het	a=hE69
ff:u hoeft	IaH7+Y
ff:u krijgt	?OXZ1G
ff:u kunt	PDDCd@
ff:u niet	]X7]S?
ff:u voor	]]ME;:
ff:u wel	[A8EDS
ff:uhr .	Qa7CTI
ff:uiterlijk {x}	O8PD8d
ff:um #	ASZYa2
ff:um ein	BFI2Cb
ff:un abbraccio	_M1[J=
ff:un abrazo	4UJaBV
ff:un altro	@FbL6F
ff:un an	9K8U3n
ff:un anno	USNSU@
ff:un año	5NUPJR
ff:un cordiale	@BCYUN
ff:un mes	^K];:A
ff:un mois	[:E79a
ff:un saludo	U[.7?[
ff:und danach	6U4FBi
ff:under the	^EKMa=
ff:une fois	;KZ@[I
ff:unit #	[L?L7X
ff:unles we	?H>FaO
ff:unles you	:BaABI
ff:unpaid .	DKJMKb
ff:until #	CITMe@
ff:until :	DHBLGi
ff:until you	DGgIHA
ff:until {x}	Pc8AKV
ff:up .	0?NBDm
ff:up by	[=GJ=V
ff:up for	9I:UXW
ff:up from	EMAOFc
ff:up front	@KJMJd
ff:up on	0^>MAg
ff:up the	IJ=IBi
ff:us .	@8aAAX
ff:us a	e[BJV=
ff:us before	XN^NM>
ff:us by	>_GCIX
ff:us for	HLaCa<
ff:us have	ELFNGg
ff:us in	<]EXGQ
ff:us know	8BdCUO
ff:us that	EKCNLd
ff:us to	RX[H9E
ff:us ¤	EAaL>G
ff:use the	fF;I[H
ff:use your	fGHOJ;
ff:used #	CBHMLg
ff:usual .	7LINGl
ff:v .	CJJNEb
ff:valid to	HK<JJf
ff:valid until	WCHG6Z
ff:value ¤	bK?MKC
ff:van #	P4XC]E
ff:van de	6UKPaK
ff:van het	=E/T4o
ff:van je	@GAF1r
ff:van ons	:FD:;j
ff:van tevoren	IULF:Y
ff:van uw	XC;DZJ
ff:van {x}	?7McBP
ff:van ¤	<CF?8k
ff:vanaf {x}	>VN]OH
ff:variable rate	BMbLF@
ff:vast .	<JLT]>
ff:vence el	FG?OJc
ff:venerdì {x}	:IHW_I
ff:verlengd .	^KaCE=
ff:verlängert sich	=?W[7H
ff:vers le	[KQLM?
ff:vertrag verlängert	ADLN@[
ff:vier wochen	9IW?=V
ff:vom {x}	1R3_IZ
ff:von #	1@VK.g
ff:von ihnen	EKJa=T
ff:von selbst	DI_A<N
ff:voor de	=QDDRY
ff:voor een	>^V;Y<
ff:voor het	?J<DRc
ff:voor u	>SQU:T
ff:voor uw	X_NJ>B
ff:voor {x}	T<;G6a
ff:vorauszahlungen #	CK>MIi
ff:vorher .	IMXLc9
ff:votre assurance	@LINIb
ff:votre charge	=H_KFK
ff:votre compte	0C=FTp
ff:votre contrat	WP3?=c
ff:votre demande	KA;CCh
ff:votre facture	KLDNEd
ff:votre ligne	XI=FDW
ff:votre part	TWUUL?
ff:vous avez	2Ie;7R
ff:vous bénéficiez	LLKMGa
ff:vous metton	HGHOKc
ff:vous n'avez	?9QC>d
ff:vous ne	<HYAYI
ff:vous pouvez	C9AA]T
ff:vous sera	OXG6>a
ff:vous souhaitez	G<?KRh
ff:vriendelijke groet	F]PY>@
ff:vóór {x}	<68?As
ff:wait .	8I4EHo
ff:wait list	SCnI%@
ff:want it	c:KIAE
ff:want to	2^bG8C
ff:was a	;AGMHg
ff:wat moet	CEFKEb
ff:water ¤	>J;MBo
ff:way .	FKHL>e
ff:we also	UaTML:
ff:we are	NX^?6J
ff:we ask	aK@LYF
ff:we can	VE)W/g
ff:we can't	ID_aF9
ff:we do	@aaLC9
ff:we don't	LD_X[,
ff:we had	DJCIEh
ff:we have	Y=@EVR
ff:we haven't	XM8J@a
ff:we hear	aBFTd4
ff:we hold	5FMLGk
ff:we hope	9MV]>a
ff:we may	XJg@8?
ff:we must	9IUMDa
ff:we need	4VaFXC
ff:we shall	SLQa@@
ff:we will	XF4D6s
ff:we won't	F5Q@=]
ff:we'll charge	Aa@IK_
ff:we'll put	FKc<9K
ff:we'll send	4FGEAh
ff:we'll take	VGPj39
ff:website .	jB<JSC
ff:week .	DHRG3b
ff:week before	WH_I7F
ff:week notice	EJ;JaS
ff:week of	8EFEX[
ff:weekend .	aBDJ?O
ff:weer een	ZIN^8@
ff:weiter .	FCMd>A
ff:weiter jahr	?DSaAI
ff:weiter und	@K]GDM
ff:well done	9KAH_N
ff:wenn er	HDO<FY
ff:wenn sie	3RXJa;
ff:werden sie	[=2A?S
ff:what happen	QWYLL@
ff:whatever is	GOhAH:
ff:when it	QJEL<a
ff:when you	C>8J_T
ff:which is	?MXE@a
ff:who has	OL>[Da
ff:widerspruch ist	]F@EEK
ff:wie gewohnt	BG@NFg
ff:wij een	DLGNFb
ff:will be	XAD=[N
ff:will call	QM?NGe
ff:will collect	ML?NMd
ff:will come	:JXI3V
ff:will go	=KQMH[
ff:will have	VJaLCA
ff:will leave	A?ZLFa
ff:will not	YDjD;9
ff:will reach	HGHNMc
ff:will ring	^LQK8M
ff:will show	BHKMHd
ff:will still	aMaJ;;
ff:wilt u	C5TFTW
ff:wir .	DI@DS]
ff:wir am	>JRBWT
ff:wir auf	QMVI[@
ff:wir bitten	CLDDIb
ff:wir das	UJeEB5
ff:wir den	a=>O6N
ff:wir ihnen	=[aREF
ff:wird .	FCW9AT
ff:wird der	=JON]H
ff:wird nicht	JE]:AM
ff:wish to	FGgJ8J
ff:with any	FK8I@k
ff:with fine	aMGMFB
ff:with it	BN]^K<
ff:with our	>LELHg
ff:with thank	TCFJ8W
ff:with the	5>F@Uf
ff:with this	bF<F]:
ff:with us	?VCUM[
ff:with you	9GZMFa
ff:with your	N9?B*i
ff:within #	8A?S4w
ff:without a	N?^CPE
ff:without any	IN@NLb
ff:without further	cMFMFC
ff:without it	HKXIc-
ff:wochen frist	JNaFBE
ff:won't be	ZEL9CV
ff:won't open	DNkFG3
ff:work .	0G;H;v
ff:work day	8cUMKC
ff:work days	2OJES_
ff:worth ¤	@L^OKL
ff:write to	aGaIB@
ff:written notice	=HLH[W
ff:x #	7E6IV]
ff:x ray	FLKOIc
ff:x ¤	1G:L_U
ff:y a	LOG=SY
ff:y el	H7W@._
ff:y le	@B;?Oc
ff:y no	R53aFT
ff:y se	U:@@7g
ff:y si	ER,eZ8
ff:ya no	[_PUA1
ff:year #	CK=FBk
ff:year .	B[Pc&J
ff:year and	RC9Y:b
ff:year fixed	KICKKc
ff:year old	JJaG];
ff:year on	BICDFe
ff:year ¤	JKDJCb
ff:you .	>SeADM
ff:you ?	]_]A93
ff:you and	?K'J@|
ff:you are	>_MV/U
ff:you asked	=I=LDl
ff:you book	>BJNHj
ff:you can	=bG:aJ
ff:you can't	T=XDUH
ff:you cancel	IECEFb
ff:you come	HK5LR^
ff:you do	=8GJRg
ff:you don't	:O][DG
ff:you for	GN>;V[
ff:you get	=J:HVl
ff:you go	5FCJCk
ff:you had	3W7K^K
ff:you have	Ba6<Jd
ff:you haven't	YGFM]>
ff:you in	D@GDWY
ff:you like	GW:<=e
ff:you may	GIP@LX
ff:you must	P?OK:]
ff:you need	04aROY
ff:you needn't	1S3JDn
ff:you now	HNGOJb
ff:you on	6>DDVc
ff:you owe	D==a>j
ff:you paid	bHOIQ:
ff:you pay	1Ra]a=
ff:you sign	2H]K9Y
ff:you so	_DWNM>
ff:you still	?TUNFQ
ff:you the	ZFMKa?
ff:you to	0[YELL
ff:you wait	<HXLDR
ff:you want	P;AE1j
ff:you will	PGSH:S
ff:you wish	KNWM=X
ff:you won't	XHR>?V
ff:you ¤	7FALHk
ff:you'd have	7IjVT,
ff:you'd like	=XaKBC
ff:you'd rather	4IIIaW
ff:you'll be	>FKOaD
ff:you'll get	;LZNHS
ff:you'll have	GMaMIE
ff:you'll need	KOgNW5
ff:you're a	EMVM>Y
ff:you're on	TBaJ;M
ff:you've done	KN>MHf
ff:you've paid	aM9MAb
ff:your #	_LLJ:R
ff:your .	KY>J<X
ff:your account	KK[E:Q
ff:your badge	IMhNI8
ff:your balance	DGbMLD
ff:your bank	"ZIJBm
ff:your car	=MWJWR
ff:your card	XPS8MH
ff:your check	eIXJ@8
ff:your child's	eGGO@C
ff:your contract	B?=KW]
ff:your cover	^LmB>/
ff:your doctor	HKaMEF
ff:your first	:K9L_P
ff:your id	ILgK?<
ff:your last	BMQ[=R
ff:your licence	eI8A[8
ff:your membership	4DJ_9X
ff:your mind	Y>MLDO
ff:your money	7I[JAZ
ff:your name	=J>Fg@
ff:your new	US5M@c
ff:your number	YEMJ?V
ff:your old	DMpJ=1
ff:your own	8YWGQI
ff:your passport	ALBMaF
ff:your payment	@AGKCi
ff:your pension	MLFOHc
ff:your plan	8YIVUM
ff:your policy	fD:@UZ
ff:your saving	=LRNKX
ff:your share	FNANMh
ff:your sincerely	EcHH]=
ff:your subscription	UK@POP
ff:your tenancy	BM9YYW
ff:your ticket	AH3C_M
ff:your to	YK>LIV
ff:your visa	>GdIFB
ff:your wage	FKHKKa
ff:your ¤	VH8LaI
ff:zahlbar bis	aH]HD<
ff:zes maanden	QFSW:L
ff:zijn .	=@>EaM
ff:zu zahlen	CH?IDi
ff:zu überweisen	JdFKG:
ff:zum ende	>JQa?K
ff:zum laufzeitende	LNaJKB
ff:zum {x}	VP6O/_
ff:zurück .	WG>NC[
ff:zwei monate	DKXGZ>
ff:zwei wochen	:E4H>t
ff:{x} !	5HfMS:
ff:{x} #	jL'F>L
ff:{x} .	NR7CaW
ff:{x} :	^6FaZ<
ff:{x} ;	:VE2hJ
ff:{x} ?	I><IVY
ff:{x} a	4f[=NA
ff:{x} al	.Z5UOT
ff:{x} all	CLaE6X
ff:{x} an	<IHVPR
ff:{x} and	:SSAFb
ff:{x} are	;N=OFl
ff:{x} as	2LcH9P
ff:{x} ash	KNMOAc
ff:{x} at	NC3EHm
ff:{x} au	(^UAPJ
ff:{x} auf	8E=MFl
ff:{x} bei	EI@JQb
ff:{x} bis	6TOaJG
ff:{x} bring	YH@G;X
ff:{x} british	a^NKJ4
ff:{x} but	DLKNEa
ff:{x} chf	;B]MCN
ff:{x} con	NC>JXS
ff:{x} de	FI6aD^
ff:{x} do	IKLMHa
ff:{x} e	dA%.H]
ff:{x} en	T/+@Tb
ff:{x} est	FLFNId
ff:{x} et	Bc1YFN
ff:{x} for	5XaB]?
ff:{x} free	5CbHT?
ff:{x} from	>KTN@f
ff:{x} has	>MKNL]
ff:{x} if	<ZDDZO
ff:{x} il	A>]^B>
ff:{x} im	8Q8NMa
ff:{x} in	TAWI8M
ff:{x} is	.EIBWc
ff:{x} ist	?ZDH<Y
ff:{x} it	ALcLGN
ff:{x} late	6BGICk
ff:{x} mon	FXJL;[
ff:{x} no	/;1G/~
ff:{x} ohne	^J8MI_
ff:{x} om	[H7H;W
ff:{x} on	7FhLW:
ff:{x} or	C?"FFs
ff:{x} ore	UVOR8F
ff:{x} paid	?OMONb
ff:{x} payment	=KLMKg
ff:{x} please	RG=J9^
ff:{x} por	K@GMM[
ff:{x} pour	]C7H9P
ff:{x} r	/aEK<N
ff:{x} rent	7CLKIk
ff:{x} se	R@MGBZ
ff:{x} si	A@fJ<F
ff:{x} so	(TWHXS
ff:{x} t	CBEZ?Z
ff:{x} the	aC7GWG
ff:{x} through	JX=IAU
ff:{x} to	ba4=/T
ff:{x} tot	IG?_?N
ff:{x} u	Q>>H<f
ff:{x} und	NA/VaS
ff:{x} unterschrieben	aI?NLW
ff:{x} van	?KCG1p
ff:{x} was	OI@LaD
ff:{x} we	_J9LIW
ff:{x} we'll	=IaJFM
ff:{x} whether	RHRL8Z
ff:{x} wieder	EKG>aJ
ff:{x} with	fG5J?N
ff:{x} without	JNCNHa
ff:{x} y	TI@KA]
ff:{x} you	QKfNJ;
ff:{x} your	?KCLEh
ff:{x} {x}	,XKI6m
ff:{x} ¤	nR3GC<
ff:{x} à	aT,@WB
ff:{x} è	7dBJFI
ff:¤ .	2dY(CS
ff:¤ am	fGCNZ7
ff:¤ au	cMCHBX
ff:¤ im	?PeVI4
ff:¤ jusqu'au	bMKNKA
ff:¤ le	X>TLMJ
ff:¤ par	@Jk<;<
ff:¤ se	cG4MJP
ff:¤ sera	8J^EDM
ff:ª .	?V_JDA
ff:º {x}	Z]ELD7
ff:à #	WM@;QQ
ff:à compter	BMKNMa
ff:à défaut	eC]W:4
ff:à faire	4QPGB^
ff:à l'ordre	]KJM^<
ff:à la	OAa//a
ff:à partir	[W4B9I
ff:à régler	]H?IGP
ff:à tout	HB8XAe
ff:à très	9XRW7W
ff:à votre	U>a@SD
ff:à vous	FD-;Ue
ff:è a	^9E_BJ
ff:è di	<Jc56[
ff:è fissata	DXZND<
ff:è in	Ia7JaE
ff:überweisen sie	kLEH=8
first	JK"VD]
ka:after	GBoOD=
ka:already	?KFE9m
ka:amount	hF5@;U
ka:apply	I<X4aJ
ka:before	FEl3DO
ka:born	:JQK>f
ka:by	DKBHEj
ka:can	K?@XTX
ka:cancel	[<KZ<K
ka:closed	a89A<d
ka:confirm	]HNF<O
ka:contract	H:Wa3O
ka:cut	j82.ZK
ka:dated	MCaJ*U
ka:day	O>VI<T
ka:debit	SiN@?D
ka:deliver	a8Q4CS
ka:discount	WAY>-S
ka:dunning	pCH8I>
ka:ends	8APHWa
ka:form	F:C>aZ
ka:free	"8FGJs
ka:from	YIT>EQ
ka:goeson	)IkUHI
ka:guarantee	JACF0f
ka:instalment	NXaK:B
ka:insurance	N?ZU0Q
ka:lateby	_EHO=P
ka:leave	O-Bv6G
ka:money	]MLG7X
ka:month	CSlH0H
ka:must	L6c5ON
ka:new	ELeIFH
ka:not	J8ZV=[
ka:notice	[Od2U8
ka:offer	LFT8PS
ka:owed	V]DH5S
ka:paid	@=AI8t
ka:pay	g5>=>Z
ka:period	R9NYMN
ka:permit	<ZP8#a
ka:please	X=E?TQ
ka:premium	4SGR/n
ka:price	@JU=Aa
ka:received	48X?@n
ka:refund	3JLVJa
ka:renew	%DemL7
ka:rent	?>SJIb
ka:send	G9BQW[
ka:starts	a4O[EJ
ka:subscri	aIQa;>
ka:tell	7D_QJT
ka:thanks	G:BC8o
ka:trial	>@bWV9
ka:unless	T?[[=D
ka:valid	<;J4,o
ka:visit	?<V9O^
ka:want	M>N[HL
ka:week	/BT<Al
ka:within	F9;YQY
kaa:after lateby	VJ_8;M
kaa:after money	LEXJaA
kaa:after month	=LaJ]G
kaa:after not	TLbb9*
kaa:after renew	GKYR=C
kaa:after we	UU+DaL
kaa:after year	DLGX?a
kaa:after you	AR[8GO
kaa:already if	H[9F;b
kaa:already month	;Ga_8@
kaa:already not	9BLQS]
kaa:already you	2ZHJ7c
kaa:amount money	AHSF@a
kaa:amount owed	eLRNM:
kaa:amount you	M<CJAd
kaa:apply you	WJV>JN
kaa:before month	:Ha:=M
kaa:before new	aIEWS?
kaa:before not	@FZFGP
kaa:before tell	9LS=@_
kaa:before we	dHHJ?C
kaa:before year	AY>B3a
kaa:before you	J[CaMK
kaa:bill money	.Ua;aQ
kaa:bill not	:MBIJh
kaa:bill you	FA%ZcO
kaa:by closed	LLLMDa
kaa:by day	=MNJFa
kaa:by from	AMYQ5X
kaa:by lateby	DMCADi
kaa:by money	jG@K8F
kaa:by new	^M4KAU
kaa:by owed	InWE78
kaa:by pay	9LJLDk
kaa:by we	?I>K=o
kaa:by year	EMYM=W
kaa:can by	0L;B^f
kaa:can cancel	1J9^YR
kaa:can not	SH]V0J
kaa:can pay	;N^MDM
kaa:can send	eNIJ:O
kaa:can we	5K5QeF
kaa:can you	<FV2Cg
kaa:cancel before	=_SGLM
kaa:cancel contract	GK<EKh
kaa:cancel day	KMtGM,
kaa:cancel lateby	EJl:J7
kaa:cancel month	FDJ9G_
kaa:cancel not	>CRA_@
kaa:cancel we	eEW<L9
kaa:cancel you	aA'CGb
kaa:closed we	;C9EXV
kaa:contract cancel	dI>BKJ
kaa:contract goeson	DJWa?E
kaa:contract if	JM@_JO
kaa:contract month	BGUL=_
kaa:contract renew	QJ8dA>
kaa:cut you	PJVE<P
kaa:day after	RW?IG[
kaa:day before	.FV;6d
kaa:day from	?N>MBm
kaa:day year	BIY_E9
kaa:day you	28iCUB
kaa:debit money	bl<U8/
kaa:debit not	4Dj5a4
kaa:debit you	VcRJ8<
kaa:discount you	WJ4HDa
kaa:ends dated	8KGJEg
kaa:ends if	VN:E=^
kaa:ends you	"WjV>B
kaa:from by	IM>NDf
kaa:from money	PA*G:k
kaa:from we	BLdNG>
kaa:from you	lU]B?2
kaa:goeson before	SYe?>4
kaa:goeson by	H^YJG?
kaa:goeson closed	BNEOIb
kaa:goeson money	?M][G@
kaa:goeson month	@UV<DR
kaa:goeson not	GKfCCE
kaa:goeson you	H=XaV@
kaa:if already	nB5FY2
kaa:if apply	>KG@XY
kaa:if money	F]9KFT
kaa:if not	>C]V=R
kaa:if paid	fLAKC:
kaa:if pay	>FH>YU
kaa:if permit	FMJNNa
kaa:if renew	6C^T>K
kaa:if tell	;BJDYV
kaa:if want	UKfH:A
kaa:if we	,DkP1F
kaa:if you	R@bAV?
kaa:insurance by	7MB]Ia
kaa:insurance cancel	oJA8G:
kaa:insurance ends	MOS?]J
kaa:insurance leave	aJW=CC
kaa:insurance premium	=MaMJW
kaa:insurance renew	5M:p8>
kaa:insurance you	FXXA@K
kaa:itself money	DIY_A=
kaa:itself renew	FJUY?M
kaa:itself year	CB^B@R
kaa:itself you	E_9FIW
kaa:lateby day	T@P_P?
kaa:lateby month	:CY>H[
kaa:lateby trial	CDfG?<
kaa:lateby you	]DJa4;
kaa:leave not	^MYKJ>
kaa:leave you	Q=TQDQ
kaa:money already	8LW]?E
kaa:money before	ZaIF?=
kaa:money by	jcVD['
kaa:money closed	kGFIH6
kaa:money day	]K<NHI
kaa:money debit	aPJ@DB
kaa:money from	ScU@;:
kaa:money if	jL@KA;
kaa:money month	CCeQBJ
kaa:money new	g?Z^?*
kaa:money not	G<8XRY
kaa:money paid	"DHKJ~
kaa:money received	2IKNMn
kaa:money refund	5?_KAY
kaa:money subscri	<L[MLL
kaa:money tell	ZaND@;
kaa:money we	B=[KDW
kaa:money week	0X2DP_
kaa:money year	UT[P/?
kaa:money you	akC9/6
kaa:month after	^R_B>8
kaa:month before	/8h7GM
kaa:month by	QMX;AQ
kaa:month ends	aF5MEI
kaa:month if	CMiCC=
kaa:month money	,KX^1M
kaa:month premium	?FGNNh
kaa:month price	AL^R?G
kaa:month we	BKCC@g
kaa:month you	@PlCH6
kaa:must by	EJ^K<L
kaa:must new	GNmLH1
kaa:must not	GMGF5e
kaa:must paid	cM7^C9
kaa:must tell	aH^AC;
kaa:must we	]CP?X?
kaa:must you	0KWE<]
kaa:new day	=NFNL_
kaa:new debit	>[[IFF
kaa:new money	?ZUIKH
kaa:new not	?L^GJH
kaa:new premium	<GJKLa
kaa:new starts	<L;IGj
kaa:new subscri	=JH[FU
kaa:new year	ZDQa:?
kaa:new you	4H[3aK
kaa:not after	6M@EEk
kaa:not already	KNcLFA
kaa:not apply	MC@FBa
kaa:not before	IGm@9<
kaa:not by	PK]UE@
kaa:not can	LJVa;B
kaa:not contract	GL;aEK
kaa:not cut	aNGJIP
kaa:not day	cJYB;9
kaa:not debit	1CcR6S
kaa:not dunning	NI6>?_
kaa:not ends	XNVIZ<
kaa:not form	@EFDaZ
kaa:not goeson	JBmG/B
kaa:not if	S=aX,F
kaa:not insurance	?JxBE)
kaa:not itself	<KeEDT
kaa:not money	QDE^>L
kaa:not must	B95;d[
kaa:not new	NIaHU<
kaa:not notice	OL?IE_
kaa:not owed	OJ;GWW
kaa:not paid	s@0A6;
kaa:not pay	BK4QR_
kaa:not premium	qLCGJ3
kaa:not received	3JaD<R
kaa:not refund	:[Ca?I
kaa:not renew	-Ef?n-
kaa:not send	CL6aSY
kaa:not tell	]CdJ1=
kaa:not visit	LLbE6I
kaa:not we	qAAH3D
kaa:not you	E+DaWQ
kaa:notice month	IKe<E@
kaa:offer you	DNDLHa
kaa:owed dated	XF:E5T
kaa:owed money	P?FICX
kaa:owed not	aLVJ7G
kaa:owed we	BKILHc
kaa:owed year	DE5W>c
kaa:owed you	KC@K=i
kaa:paid before	TK;HEZ
kaa:paid by	ZCWG4J
kaa:paid money	dHDJBE
kaa:paid thanks	>MLNNc
kaa:paid you	@LEKIc
kaa:pay before	]KZJB?
kaa:pay by	XALG<U
kaa:pay debit	UR<IKQ
kaa:pay from	ML?NHZ
kaa:pay money	XEUS4L
kaa:pay not	MIR?1_
kaa:pay received	EFINLa
kaa:pay we	]K:U9J
kaa:pay within	8MAKKi
kaa:pay you	QA?EWU
kaa:permit debit	B@EMLd
kaa:please pay	fNFME=
kaa:please tell	1KNGVf
kaa:please we	HK=HDf
kaa:please you	OFaXP;
kaa:premium money	(?UHDq
kaa:premium not	aK?MIM
kaa:premium pay	>GDLNe
kaa:premium we	3@EEFn
kaa:price money	':cL7U
kaa:price you	aHJB@S
kaa:received thanks	:NNOOf
kaa:received you	>FQY[K
kaa:refund money	INFOOa
kaa:renew by	BLcKK@
kaa:renew cancel	]LB@KU
kaa:renew if	MOaFN@
kaa:renew itself	BALW@X
kaa:renew money	;LRgD<
kaa:renew month	BJ_Z>C
kaa:renew not	KMdFH=
kaa:renew we	=HYcC5
kaa:renew year	GHFNBd
kaa:renew you	*ZM[d1
kaa:rent by	bNEIJD
kaa:rent money	ASc:aN
kaa:rent month	EL?b;L
kaa:send by	PLPKf7
kaa:send we	RGW@@Q
kaa:send you	LC'aL^
kaa:subscri cancel	iID:G8
kaa:subscri year	^NH]2E
kaa:subscri you	2^7]IU
kaa:tell by	EFQI;g
kaa:tell cancel	DKJh<<
kaa:tell day	FVaDJA
kaa:tell month	<Fg1@F
kaa:tell not	TL8a:N
kaa:tell we	@@YVPC
kaa:tell you	O>LB9d
kaa:thanks you	HDJF?_
kaa:unless can	COX9a>
kaa:unless cancel	WEU5FR
kaa:unless goeson	WKSg7/
kaa:unless if	FJk>D7
kaa:unless renew	MJK]@E
kaa:unless tell	KLEILa
kaa:unless we	OGaQP+
kaa:unless you	KCRU,a
kaa:valid by	DM?KKe
kaa:visit money	aM>NFR
kaa:visit new	EMdL9G
kaa:visit premium	;MHDWb
kaa:visit you	4HFK6o
kaa:want leave	GLYaBA
kaa:want renew	@M;Ib@
kaa:want you	RGOG]@
kaa:we after	<[aLGE
kaa:we before	TAU71V
kaa:we by	5K]]<M
kaa:we can	aF=6XP
kaa:we cancel	]J=Na5
kaa:we closed	WH:G1d
kaa:we debit	SS+O9^
kaa:we dunning	lG9CW3
kaa:we ends	FL@KCi
kaa:we form	DL]E5a
kaa:we goeson	EKfC]3
kaa:we lateby	YH:I<Q
kaa:we leave	_IMZI5
kaa:we money	OnBa"7
kaa:we month	EKdM>?
kaa:we must	dF@<7O
kaa:we new	GVJ<KZ
kaa:we not	I<V_U?
kaa:we offer	TNaJY8
kaa:we owed	R>LG?Z
kaa:we pay	[DU8]?
kaa:we received	BFG?U_
kaa:we renew	IK9XHd
kaa:we starts	R?lIB3
kaa:we tell	HDV6Da
kaa:we thanks	>LIJKc
kaa:we want	LMTZ>K
kaa:we week	JNi@F:
kaa:we within	>H;MVV
kaa:we year	ECbL4M
kaa:week before	BKiN:>
kaa:week you	A;MOVV
kaa:within day	2ISIFa
kaa:within you	JH8cLJ
kaa:year after	9EMOTR
kaa:year cancel	NOdKN@
kaa:year guarantee	IL;MJg
kaa:year money	0FXh7=
kaa:year not	S^K;?R
kaa:year premium	8J7g8Q
kaa:year price	YJD@EW
kaa:year renew	HH>=<i
kaa:year subscri	YaG<:G
kaa:year unless	CHJP=Z
kaa:year you	/;YVDQ
kaa:you after	XC7B>^
kaa:you already	ESN72a
kaa:you amount	SW4SEU
kaa:you apply	ME,O_V
kaa:you before	<UaD>S
kaa:you bill	NIUfBB
kaa:you by	0AIYS]
kaa:you cancel	VRXD2I
kaa:you contract	N?R^JG
kaa:you cut	kE9=[7
kaa:you day	a:KA6[
kaa:you debit	MnFGW:
kaa:you form	EGZ?^@
kaa:you free	7E[NIN
kaa:you from	hEK@5G
kaa:you goeson	/TO9^a
kaa:you guarantee	aIUS>F
kaa:you if	)DaGYJ
kaa:you instalment	5GXCSV
kaa:you insurance	b;;a;T
kaa:you lateby	L<S:TN
kaa:you leave	1EQhC=
kaa:you money	<JW87j
kaa:you month	#cPR@O
kaa:you must	GHsB<>
kaa:you new	BU@GIi
kaa:you not	ENgO3F
kaa:you notice	aMaJ[0
kaa:you owed	?[I>;a
kaa:you paid	EE>A]X
kaa:you pay	[6Z?9N
kaa:you premium	6UUT;P
kaa:you price	=>W6Ga
kaa:you received	a=F8UH
kaa:you refund	CF:G<j
kaa:you renew	WCaNV7
kaa:you subscri	eKGVR<
kaa:you tell	5AlU6F
kaa:you unless	>FiF<G
kaa:you we	@>Y[?U
kaa:you week	PH]D<L
kaa:you within	MI@YCV
kaa:you year	BaLZ%Q
kb:after	OKa>8M
kb:amount	i[>>1Q
kb:apply	D5G>Za
kb:before	[?GQZC
kb:bill	WS*JDe
kb:born	9E6M=~
kb:by	S>TOZJ
kb:can	V;BWi@
kb:cancel	"-H~S&
kb:closed	==L=Bw
kb:confirm	7921ea
kb:contract	2@vO1N
kb:cut	L/FC0l
kb:dated	QDIGJc
kb:debit	I~B=5-
kb:deliver	<11BSq
kb:discount	CN22Om
kb:dunning	RIE6E[
kb:ends	N?vE8>
kb:form	B=IEjM
kb:free	<JF6_X
kb:from	EPEHHe
kb:goeson	@RgRAA
kb:guarantee	45~-*9
kb:if	YOJ]V7
kb:instalment	eY9B2T
kb:insurance	3?s@3V
kb:itself	@n7ZIG
kb:lateby	Y?TcQ5
kb:leave	CLen@3
kb:money	ia9F;M
kb:month	NVjN<<
kb:must	fDSZE4
kb:new	:mP?NG
kb:not	O@JhEJ
kb:notice	0>2{@X
kb:offer	"H"39~
kb:owed	cN:AUG
kb:paid	V;L@4g
kb:pay	~M3=2R
kb:period	G?YI<_
kb:permit	.<sEIJ
kb:please	lBFEn"
kb:premium	of*6,J
kb:price	KGC/;m
kb:received	7B>NNs
kb:refund	"0R5J~
kb:renew	2RX{)>
kb:rent	UEt@@9
kb:send	.A6Ds]
kb:starts	=>F=Wh
kb:subscri	AIga9B
kb:tell	.CEnYN
kb:thanks	O@/SGa
kb:trial	-A^;GZ
kb:unless	@^C~-/
kb:valid	3?r;:M
kb:visit	I:58ab
kb:want	O<[qB*
kb:we	VN=LH^
kb:within	X7JHLQ
kb:year	IMgOW8
kb:you	HGhFMO
kbb:after dated	<Z7MBb
kbb:after lateby	7J_D?O
kbb:after we	1baZ9A
kbb:after you	E[S9;P
kbb:already by	:?KV:a
kbb:already from	E^=JHM
kbb:already month	@dAAJM
kbb:already not	:G5EaY
kbb:already paid	8F6GEm
kbb:already period	KLENLc
kbb:already year	IE?UA^
kbb:already you	Y<,MK]
kbb:amount before	cU;>4D
kbb:amount by	i=/4,Q
kbb:amount debit	=dJMIG
kbb:amount from	]=[MEB
kbb:amount if	JbJKK?
kbb:amount instalment	;FGLKg
kbb:amount lateby	]BJ9=P
kbb:amount must	hK@E?@
kbb:amount not	r2/:1@
kbb:amount owed	f@2C1J
kbb:amount paid	aLHMGC
kbb:amount pay	Y@rD81
kbb:amount received	>@ILKe
kbb:amount we	LLRG7X
kbb:amount you	Eb-70a
kbb:apply before	UJ?FQO
kbb:apply by	EES:ZL
kbb:apply dated	ENHNKa
kbb:apply form	aNPL:K
kbb:apply from	[;2LGe
kbb:apply renew	<Nd<NC
kbb:apply tell	VMX8_=
kbb:apply we	=JW?PW
kbb:apply you	[@0V@a
kbb:before amount	X_LNM7
kbb:before by	bHM>6K
kbb:before can	PK6;TT
kbb:before debit	>^DKFP
kbb:before ends	OCDV:Z
kbb:before if	[GS8;U
kbb:before money	H[9dC?
kbb:before month	[@[I>A
kbb:before new	XUI]8L
kbb:before not	;YY:=U
kbb:before we	VY5XDE
kbb:before year	XBS;YB
kbb:before you	yIGKK,
kbb:bill amount	bWKMN=
kbb:bill by	NC.UWP
kbb:bill dated	GGMHFb
kbb:bill debit	On?C?3
kbb:bill ends	E86EBj
kbb:bill from	BLANJj
kbb:bill if	a^=C:3
kbb:bill money	aL3?AN
kbb:bill not	_F4GDP
kbb:bill owed	?HCI3j
kbb:bill pay	FCCG@a
kbb:bill period	-CIEW_
kbb:bill we	]b=HV4
kbb:bill year	L75e^I
kbb:bill you	WO4[CN
kbb:born by	JN@^IN
kbb:born dated	HLFMJb
kbb:by after	EK3EaW
kbb:by already	I?VQJN
kbb:by amount	q0JGE9
kbb:by before	TK<Eh3
kbb:by contract	]O>NLW
kbb:by dated	lKfKH)
kbb:by day	BE5@Rf
kbb:by debit	>;BKIi
kbb:by ends	GEPa/L
kbb:by from	<IaJ6U
kbb:by if	DL;WEa
kbb:by lateby	MDRI;X
kbb:by owed	,bUI=M
kbb:by pay	[B4@2Y
kbb:by permit	=MaJ:P
kbb:by renew	JO?_JJ
kbb:by tell	WK:STD
kbb:by we	A;H;Nc
kbb:by year	YLaB?>
kbb:by you	cPK5W;
kbb:can after	:HVJ<X
kbb:can before	XHWON?
kbb:can bill	DJBJKc
kbb:can by	PASKj3
kbb:can cancel	/F=[m"
kbb:can ends	7I:jQR
kbb:can from	J:SWVH
kbb:can lateby	;Im@EE
kbb:can leave	bI:f(G
kbb:can money	:BVIUa
kbb:can not	HC>;Kg
kbb:can paid	yK1KB*
kbb:can pay	zG4@<,
kbb:can please	6MAGaP
kbb:can send	-JY?c>
kbb:can tell	UIMJ[<
kbb:can trial	FN8M@j
kbb:can visit	8MTK<b
kbb:can we	aDUH>K
kbb:can you	m;]OK+
kbb:cancel before	-C;l.M
kbb:cancel by	">"}_+
kbb:cancel can	@IObV,
kbb:cancel contract	LGi7>>
kbb:cancel ends	7?0OjC
kbb:cancel free	@J=4t*
kbb:cancel from	KKTbI;
kbb:cancel if	^K:X?M
kbb:cancel lateby	:J<l=<
kbb:cancel money	6MNJFj
kbb:cancel month	GWZ:BR
kbb:cancel must	:L3m5G
kbb:cancel not	2<6DuH
kbb:cancel renew	KN]HD@
kbb:cancel tell	DKRm26
kbb:cancel we	YPW_2:
kbb:cancel you	k>=g6>
kbb:closed after	[KgLG1
kbb:closed amount	7HIMKl
kbb:closed by	RAA1YS
kbb:closed day	P?7FRU
kbb:closed from	QD)EW^
kbb:confirm money	=MNNLe
kbb:confirm we	JMEJHa
kbb:confirm you	O@6D]R
kbb:contract by	%DG_ST
kbb:contract can	;JGU<a
kbb:contract cancel	;FW?@S
kbb:contract closed	BKfF@?
kbb:contract ends	2AW8AW
kbb:contract form	SCGC:]
kbb:contract goeson	KJW?JP
kbb:contract if	d@n9@2
kbb:contract lateby	?N^JFM
kbb:contract money	?JAeQ>
kbb:contract month	8AaOCJ
kbb:contract not	<HJW?Y
kbb:contract pay	cJ=:@O
kbb:contract period	IMdJL@
kbb:contract rent	<HdT>F
kbb:contract starts	GA.B>x
kbb:contract we	6LHZXW
kbb:contract year	FH}CA#
kbb:contract you	LAuD93
kbb:cut by	XHX@<N
kbb:cut we	4B=ECs
kbb:cut you	_9(>9a
kbb:dated amount	7]EEEd
kbb:dated apply	?MGNLc
kbb:dated bill	1NLNMq
kbb:dated born	HJELJk
kbb:dated by	aLTF;C
kbb:dated cancel	>J:=<r
kbb:dated debit	UTAJ?J
kbb:dated ends	C@gD@C
kbb:dated insurance	IL9KKc
kbb:dated lateby	j9>d72
kbb:dated new	.BjH>N
kbb:dated not	XKFJ@P
kbb:dated notice	FM@JJi
kbb:dated owed	l@5DP2
kbb:dated pay	Z=DIDM
kbb:dated premium	VFBJ<S
kbb:dated refund	6J@KhA
kbb:dated send	DLENEg
kbb:dated starts	IM?NKe
kbb:dated tell	6HWPBT
kbb:dated trial	MOFOJa
kbb:dated visit	?KBMaG
kbb:dated we	^K:MGJ
kbb:dated you	6OY^GF
kbb:day after	O^TH@@
kbb:day before	W[I@5P
kbb:day by	aAR?PA
kbb:day ends	+CYI?T
kbb:day from	9F3HW]
kbb:day if	>CND<a
kbb:day not	7H6ac?
kbb:day pay	[E?B;L
kbb:day we	0COBUX
kbb:day you	9BOBeJ
kbb:debit before	2b8G1c
kbb:debit by	L,J0Oa
kbb:debit dated	[CaLH:
kbb:debit ends	WCc@=@
kbb:debit from	:JPIEb
kbb:debit if	:]?Z8a
kbb:debit insurance	IJ@LKe
kbb:debit leave	58kE@A
kbb:debit money	Xf,_=2
kbb:debit must	HGaE>L
kbb:debit new	6q2HA6
kbb:debit not	;7D:aY
kbb:debit paid	_MUNL>
kbb:debit pay	]a2;3F
kbb:debit period	GJ:KLh
kbb:debit please	gLJIH=
kbb:debit send	AM@HaN
kbb:debit valid	CBaE@C
kbb:debit we	GeYY5C
kbb:debit year	cX:a@7
kbb:debit you	>nI5Y9
kbb:deliver by	9DI>Ej
kbb:deliver you	@F1XaK
kbb:discount by	@IBIDd
kbb:discount money	FGQI?a
kbb:discount you	1aCIRX
kbb:dunning by	RGY8DQ
kbb:dunning money	aCANHF
kbb:dunning tell	2KWIWU
kbb:dunning you	TI@LEa
kbb:ends amount	f@<IG?
kbb:ends by	+JQSSY
kbb:ends contract	7B^c>1
kbb:ends dated	"ApA<C
kbb:ends day	OC_a@?
kbb:ends from	7CVJCT
kbb:ends if	QCUT6L
kbb:ends insurance	KMoMN1
kbb:ends money	L:ENH_
kbb:ends not	a93>?g
kbb:ends pay	Vn6MI2
kbb:ends valid	AHNH?W
kbb:ends we	:ARU5c
kbb:ends year	<Y[X>?
kbb:ends you	cLDXDG
kbb:form before	1Ea8WN
kbb:form by	6@'VhL
kbb:form dated	EK@LFh
kbb:form ends	aK>JIT
kbb:form if	AYgDI8
kbb:form money	vWOD&.
kbb:form month	EGiGE;
kbb:form not	LKF=YW
kbb:form owed	[LHJc1
kbb:form pay	0F=M]l
kbb:form permit	?MJH4d
kbb:form send	:Lb>SG
kbb:form we	WHaW0I
kbb:form you	":r.h0
kbb:free by	G>,RaT
kbb:free cancel	?C3,dR
kbb:free deliver	KN<NFf
kbb:free ends	IMBNIa
kbb:free if	?M=ER[
kbb:free month	hQ@F?A
kbb:free you	XOf?-<
kbb:from already	*;TKbD
kbb:from by	F@MYLR
kbb:from closed	FOLOLa
kbb:from ends	<L]IKL
kbb:from lateby	:KaLY=
kbb:from money	"cLG9]
kbb:from month	cL]NE6
kbb:from not	6cMa[1
kbb:from we	Z9[6DF
kbb:from you	lX=QL/
kbb:goeson by	D9n9+I
kbb:goeson closed	BOJOKa
kbb:goeson from	7FaIUH
kbb:goeson money	Vk<JI4
kbb:goeson month	2bVM:F
kbb:goeson not	Lac?<?
kbb:goeson tell	FM@aBO
kbb:goeson we	VKLf=;
kbb:goeson year	UGS=_C
kbb:goeson you	E8Ze]0
kbb:guarantee by	(:p0'G
kbb:guarantee ends	FJdMK@
kbb:guarantee year	<GSJ?V
kbb:guarantee you	;LjET;
kbb:if already	WV-H4]
kbb:if amount	tK=G@-
kbb:if before	X?2>HX
kbb:if by	Z9/YXF
kbb:if can	g?RBU3
kbb:if cut	GN@KGf
kbb:if debit	Uh7@91
kbb:if discount	=d=MIG
kbb:if ends	7JbH^<
kbb:if form	5<cT>K
kbb:if from	>aKG<O
kbb:if lateby	BPd<:F
kbb:if leave	EJG]=Y
kbb:if money	t[33/2
kbb:if not	D<VkS6
kbb:if owed	R@3Z7X
kbb:if paid	dF=F;D
kbb:if pay	H:H@cP
kbb:if received	hJ?XS0
kbb:if renew	-]AN(f
kbb:if starts	?8]H;M
kbb:if tell	7B=WdJ
kbb:if visit	:KDMaP
kbb:if want	AMlEO0
kbb:if we	i@TPJ5
kbb:if year	1BWc2I
kbb:if you	9T>a]G
kbb:instalment bill	;hBNM>
kbb:instalment by	Z=Q;PD
kbb:instalment ends	QU@I>T
kbb:instalment if	]U8B?L
kbb:instalment money	{>4JF<
kbb:instalment new	aHEOIE
kbb:instalment not	R@KC<a
kbb:instalment owed	GPAJ9_
kbb:instalment premium	@LNONd
kbb:instalment year	6NEOOf
kbb:instalment you	SIfD@>
kbb:insurance by	IWi6U8
kbb:insurance cancel	aFdT:-
kbb:insurance dated	:HBJDh
kbb:insurance ends	2EvA>9
kbb:insurance from	J@aE<I
kbb:insurance goeson	:eFNME
kbb:insurance if	h73J:a
kbb:insurance leave	1CY;8T
kbb:insurance must	4M@?9m
kbb:insurance not	XET<YA
kbb:insurance paid	TK7GCY
kbb:insurance pay	;KHMJh
kbb:insurance period	BGhBF?
kbb:insurance permit	GM:NMg
kbb:insurance renew	<5?V7i
kbb:insurance starts	@H;G<i
kbb:insurance tell	8JcK:G
kbb:insurance year	iSPCA8
kbb:insurance you	@DdL0D
kbb:itself from	2_EHYQ
kbb:itself lateby	AI>:k6
kbb:itself renew	*TAj=K
kbb:itself we	=W=BAX
kbb:itself you	<<?X?i
kbb:lateby bill	4LX?>a
kbb:lateby by	dNY+=B
kbb:lateby cancel	2B3o5;
kbb:lateby dated	fASEf"
kbb:lateby day	K/]W[;
kbb:lateby debit	5J<@Sa
kbb:lateby instalment	AV<JCa
kbb:lateby money	SgVIJ-
kbb:lateby month	(a[O5S
kbb:lateby owed	9i?MB@
kbb:lateby pay	e/28;P
kbb:lateby premium	]^8KF?
kbb:lateby send	_I>[>N
kbb:lateby visit	<GWINP
kbb:lateby we	:WI6aM
kbb:lateby year	_ES@R:
kbb:lateby you	HLWY'N
kbb:leave after	;FRGCW
kbb:leave by	@R[[FD
kbb:leave closed	@LkLI5
kbb:leave ends	UKYRX/
kbb:leave from	SI,GZa
kbb:leave starts	>JaKEO
kbb:leave tell	FMIm0D
kbb:leave we	J<-aMY
kbb:leave you	hg8P03
kbb:money after	PbDNM:
kbb:money already	Kh@IE:
kbb:money before	YWC92M
kbb:money bill	iR?MK4
kbb:money by	fFHA:N
kbb:money can	pDTH9/
kbb:money dated	aG:MLW
kbb:money debit	-eAH4[
kbb:money dunning	QKFN?Z
kbb:money ends	cdMFC-
kbb:money form	HDDL<e
kbb:money from	aU%N>L
kbb:money if	LY)aSG
kbb:money instalment	LfOCEA
kbb:money itself	5eHMIL
kbb:money lateby	h?335G
kbb:money month	HgN@;G
kbb:money must	|C;L,/
kbb:money new	E:<aEU
kbb:money not	r9&%2G
kbb:money owed	a;>IPI
kbb:money paid	3JWIGh
kbb:money pay	AW?FBd
kbb:money please	gG?D3G
kbb:money price	HDDM@a
kbb:money received	M9=E;a
kbb:money refund	V?]Gf1
kbb:money send	NBVG1a
kbb:money starts	h5GOM<
kbb:money subscri	bZ=KJ9
kbb:money tell	I[9C?Y
kbb:money want	b@EJ?H
kbb:money we	aJM>CI
kbb:money week	^W5XFC
kbb:money within	BLCMBb
kbb:money year	AaWB<L
kbb:money you	QK3N(e
kbb:month amount	T>@HHU
kbb:month before	.JfYE-
kbb:month by	O@c95H
kbb:month debit	I[=EHM
kbb:month ends	Q7e@:A
kbb:month free	CL@MAe
kbb:month from	DUH=3^
kbb:month if	W9OSUC
kbb:month instalment	BHKNNc
kbb:month lateby	N5a;]<
kbb:month leave	Z;nJI1
kbb:month money	GO,EEa
kbb:month new	LUDI9X
kbb:month not	1WaD]=
kbb:month notice	8GPWZH
kbb:month owed	5==Jab
kbb:month pay	=H>H?h
kbb:month premium	ZP8JFT
kbb:month rent	]_>MG0
kbb:month starts	WYOC>G
kbb:month tell	]]0W=H
kbb:month we	a_b522
kbb:month you	KRVbF=
kbb:must apply	;MXGYO
kbb:must before	d>Y,9D
kbb:must by	H=NbW:
kbb:must cancel	?MTOXK
kbb:must dunning	ML8DcM
kbb:must ends	0FEU-j
kbb:must form	/M[aS1
kbb:must from	JKNX8R
kbb:must lateby	XW5LY:
kbb:must money	~A<>="
kbb:must month	>M4g;T
kbb:must not	*dK-Ni
kbb:must paid	mI8KD9
kbb:must pay	^B6;,T
kbb:must please	KMeD2K
kbb:must received	^F6GZ?
kbb:must refund	rI3C3;
kbb:must send	YK7BJT
kbb:must tell	6HF^NS
kbb:must we	U<H^KF
kbb:must you	T:VKRD
kbb:new amount	/]?IFZ
kbb:new before	E>RTRL
kbb:new bill	R]S@3D
kbb:new by	B3]/SM
kbb:new can	5Da>1]
kbb:new closed	MKCNFe
kbb:new day	ZV4E5R
kbb:new debit	;r5;O7
kbb:new deliver	8FMH6k
kbb:new ends	Z0VA9J
kbb:new from	G>:J?v
kbb:new if	LTX>-X
kbb:new instalment	Wc+F;F
kbb:new lateby	N>f7[*
kbb:new money	M^1a6F
kbb:new month	d?ZKF;
kbb:new must	>Ea<Q@
kbb:new owed	1OY:[H
kbb:new pay	cC,CNH
kbb:new permit	:EnF4@
kbb:new premium	5nBLL:
kbb:new price	DWID7[
kbb:new renew	NZRCX?
kbb:new rent	LXBB4X
kbb:new starts	;CcH6M
kbb:new subscri	8iFZ?@
kbb:new trial	8>hES3
kbb:new visit	79;FcQ
kbb:new we	<T7E5k
kbb:new year	2M:dWN
kbb:new you	@^SXKF
kbb:not after	P?^=2F
kbb:not already	aJ3]SG
kbb:not amount	hMEJG;
kbb:not apply	<XAP;c
kbb:not before	K=RTIP
kbb:not bill	YG8YDN
kbb:not by	h:IXI9
kbb:not can	KD<FZZ
kbb:not cancel	;9fN-Q
kbb:not closed	8EfF:J
kbb:not contract	?IZUDK
kbb:not cut	]=J;<S
kbb:not day	2HL?W_
kbb:not dunning	ZM:KD[
kbb:not ends	QCaASB
kbb:not form	8]J[^5
kbb:not from	GXK8.a
kbb:not goeson	SRRlI(
kbb:not if	F:GRaS
kbb:not insurance	lITEB2
kbb:not lateby	Z?>a:I
kbb:not money	7g8P7[
kbb:not must	"=>KWp
kbb:not new	6CfY0H
kbb:not paid	zAa31)
kbb:not pay	[JR/4P
kbb:not please	FL>[?a
kbb:not premium	QH9C@^
kbb:not price	ZG6D]E
kbb:not renew	*H^c/A
kbb:not send	?K:@[^
kbb:not subscri	dT<^F:
kbb:not tell	"ANcj.
kbb:not valid	:I]G?N
kbb:not visit	1J<FLm
kbb:not want	"T'~"]
kbb:not we	cZLJR1
kbb:not week	:aWFY>
kbb:not year	693<af
kbb:not you	4OOna7
kbb:notice by	>L;q43
kbb:notice dated	CLACIn
kbb:notice must	.MM[e.
kbb:notice rent	7N]GL_
kbb:notice tell	8MRZBd
kbb:notice you	LFW76U
kbb:offer by	3C17Ug
kbb:offer ends	9@8D@m
kbb:offer valid	?H(@:y
kbb:offer you	EMIL?[
kbb:owed after	PLEF>W
kbb:owed amount	tO9?71
kbb:owed before	EEbC.T
kbb:owed by	aTVEA?
kbb:owed dated	jQ7FH?
kbb:owed debit	ZJ_MG<
kbb:owed ends	PaUE=?
kbb:owed from	Y>;G5W
kbb:owed if	UCHB7^
kbb:owed instalment	Y]?LB?
kbb:owed lateby	DKDLEc
kbb:owed leave	8RGHEa
kbb:owed money	XD:A8a
kbb:owed new	ahEOK0
kbb:owed not	BHW@D]
kbb:owed paid	>OIONd
kbb:owed pay	_QCF=G
kbb:owed received	>=CMKj
kbb:owed refund	6FIL>o
kbb:owed renew	>FWCAP
kbb:owed we	UfFQV4
kbb:owed you	MV3@UT
kbb:paid after	WK;HFP
kbb:paid before	pD4>5<
kbb:paid by	bJL?6K
kbb:paid debit	6Q@KF]
kbb:paid ends	4L6NJs
kbb:paid money	EC>LDc
kbb:paid not	fIPJJ=
kbb:paid owed	4BJKFn
kbb:paid pay	6FJNKk
kbb:paid subscri	ID[@GO
kbb:paid thanks	>NLONc
kbb:paid we	FI@J:d
kbb:paid within	xLAMC(
kbb:paid you	FNM>5e
kbb:pay amount	^J?>9O
kbb:pay before	e@.9&T
kbb:pay bill	aLJFAH
kbb:pay by	tB?@1J
kbb:pay dated	G==HFb
kbb:pay day	kCCKB9
kbb:pay debit	5t<HD2
kbb:pay ends	92WH@d
kbb:pay form	uGRHT%
kbb:pay from	HZ9KDX
kbb:pay if	lNV684
kbb:pay instalment	~AIMK"
kbb:pay insurance	+=bLPU
kbb:pay lateby	a:.@MR
kbb:pay leave	IVdKH<
kbb:pay must	f?8/*N
kbb:pay not	b='.'Y
kbb:pay owed	WO;G2T
kbb:pay period	HK;JKg
kbb:pay please	kL?=9C
kbb:pay received	'?IJH{
kbb:pay rent	aK;HCJ
kbb:pay starts	Df6LRD
kbb:pay subscri	aI4^;?
kbb:pay tell	dL?6UI
kbb:pay we	n2-4-I
kbb:pay year	VB=D<Z
kbb:pay you	WL#47i
kbb:period already	aH+IFM
kbb:period bill	<I4JDy
kbb:period by	U@PM8R
kbb:period if	XObU53
kbb:period insurance	8BhFD@
kbb:period money	E8>DIc
kbb:period month	<GXIaB
kbb:period owed	aJLMHB
kbb:period starts	<D9A?u
kbb:period we	GLJL?d
kbb:permit by	ADc=_=
kbb:permit cancel	JNaILA
kbb:permit dated	EM:KBi
kbb:permit ends	3BWQ/X
kbb:permit from	@HWIYG
kbb:permit must	6Ji@6K
kbb:permit not	KKa<Y:
kbb:permit owed	5HkF/Q
kbb:permit period	=KVJJT
kbb:permit premium	_F6FEK
kbb:permit valid	HIkIA:
kbb:permit year	=ITX?N
kbb:permit you	<Cr?A:
kbb:please bill	AY@C:d
kbb:please by	S?FUe"
kbb:please form	AH>@hA
kbb:please lateby	_NXF<=
kbb:please money	vC;E43
kbb:please not	0B_YK[
kbb:please owed	LKKL?]
kbb:please pay	~GDF5%
kbb:please send	dG.Rd)
kbb:please tell	.VH-aS
kbb:please visit	EJVF6^
kbb:please you	K6D*x=
kbb:premium by	S=:6Fa
kbb:premium from	K>>C@k
kbb:premium if	1mCJBC
kbb:premium insurance	CZ?KHY
kbb:premium money	_Z+ABI
kbb:premium month	aHAKJE
kbb:premium must	iJ<G6A
kbb:premium new	Xe1[9@
kbb:premium not	_I?BBQ
kbb:premium owed	K8@C+c
kbb:premium paid	iI>LF=
kbb:premium period	GXSF?Q
kbb:premium received	aK8JEH
kbb:premium tell	@LNONd
kbb:premium we	H^?G>T
kbb:premium year	RUN?AM
kbb:premium you	YTEG@K
kbb:price apply	HFDNLd
kbb:price by	@7K6Ec
kbb:price from	IF<[FV
kbb:price guarantee	<GV==S
kbb:price if	[>.<7a
kbb:price money	>ZF<3a
kbb:price new	<FDLCh
kbb:price owed	g@>M7A
kbb:price paid	cOKNC@
kbb:price you	MAKA>]
kbb:received after	SD<IES
kbb:received before	NH/[3Y
kbb:received by	_CBH[<
kbb:received ends	5aKKGY
kbb:received from	.]^Ha@
kbb:received money	<@EDBo
kbb:received not	eH<T4I
kbb:received owed	BM>MFi
kbb:received premium	,CKKJt
kbb:received tell	NJAAAa
kbb:received thanks	hKJMK;
kbb:received we	ZI1aa4
kbb:received you	G92S<n
kbb:refund amount	VBEF>T
kbb:refund bill	:OONE]
kbb:refund by	[K>J9R
kbb:refund debit	XE3LIU
kbb:refund money	84SBBi
kbb:refund you	#9IA;y
kbb:renew before	3HaEJI
kbb:renew by	==Za;E
kbb:renew contract	BIKKFa
kbb:renew dated	:Da9CF
kbb:renew from	WDCa=J
kbb:renew if	^^O=F@
kbb:renew itself	1ULT9Z
kbb:renew money	HIIeG:
kbb:renew month	O@Hd;H
kbb:renew not	>D;d>W
kbb:renew please	PN>ZNI
kbb:renew tell	JLE]9U
kbb:renew unless	CJSaC2
kbb:renew we	TBB_X8
kbb:renew year	>i<g>'
kbb:renew you	=MXjI8
kbb:rent before	FCd>;G
kbb:rent by	8Bh.WB
kbb:rent cancel	GJgGH=
kbb:rent ends	K8aC;M
kbb:rent free	=H]LJS
kbb:rent goeson	HMkKI4
kbb:rent if	ZNMa6C
kbb:rent leave	THaCCB
kbb:rent money	^ZBH??
kbb:rent month	3@[>YI
kbb:rent must	GM=@Bf
kbb:rent not	^C?a5A
kbb:rent owed	e@6IKE
kbb:rent pay	e=7J<E
kbb:rent period	ZKZLL@
kbb:rent starts	GFED<e
kbb:rent we	7X3JAk
kbb:rent year	)YlHC>
kbb:rent you	Z>lU22
kbb:send before	AEL;VV
kbb:send by	EB2ElF
kbb:send ends	IK@JEc
kbb:send form	;F]PWG
kbb:send lateby	NI@aNM
kbb:send money	[T?H*Q
kbb:send owed	1?BKZa
kbb:send pay	fGKK>A
kbb:send we	LAaOc)
kbb:send year	RL9EHa
kbb:send you	CN*<a[
kbb:starts amount	=KNOOe
kbb:starts by	LCeD0G
kbb:starts dated	AHIKBc
kbb:starts ends	:HtIF,
kbb:starts from	8GcE<E
kbb:starts month	WWRK<L
kbb:starts you	3EOU9a
kbb:subscri before	5G@?Uc
kbb:subscri cancel	==Z[:S
kbb:subscri dated	>J:HJn
kbb:subscri goeson	_EaS@<
kbb:subscri if	L?FS?a
kbb:subscri insurance	KMaLMB
kbb:subscri lateby	1CCm;V
kbb:subscri leave	3=J>TZ
kbb:subscri money	^eQVA(
kbb:subscri month	K:^YB?
kbb:subscri not	]<Ff*>
kbb:subscri owed	IaNH<L
kbb:subscri paid	aDhFK0
kbb:subscri renew	*VBVMY
kbb:subscri want	SL3aAP
kbb:subscri we	RH6<NZ
kbb:subscri year	:GTJZN
kbb:subscri you	Q8aL[>
kbb:tell already	>FNN?]
kbb:tell amount	CFR=I[
kbb:tell before	D=<_SM
kbb:tell by	)ANa[G
kbb:tell can	aN>@a8
kbb:tell contract	:K9G=r
kbb:tell dated	<I6E=m
kbb:tell ends	f9BB:J
kbb:tell from	O=IZ^;
kbb:tell if	><;X0m
kbb:tell insurance	INdHN?
kbb:tell lateby	.CV]LG
kbb:tell must	+I/qJC
kbb:tell not	&DFiEW
kbb:tell notice	<N8h9G
kbb:tell pay	lEEXC6
kbb:tell permit	>I.XBm
kbb:tell send	VHW?4T
kbb:tell we	-HIke-
kbb:tell year	ED]LX?
kbb:tell you	D;RHTW
kbb:thanks money	dNOPO<
kbb:thanks you	UA2DTX
kbb:trial by	=J^BJG
kbb:trial from	KN;MBi
kbb:trial owed	AGaJ[2
kbb:trial premium	CEhKI9
kbb:unless cancel	IWG_B?
kbb:unless if	ILAaHG
kbb:unless we	IX:V]D
kbb:unless you	RG7i;A
kbb:valid already	DKfLK>
kbb:valid by	CC^:@O
kbb:valid from	UCTF>O
kbb:valid month	GKcMBB
kbb:valid you	MIlH@8
kbb:visit before	WL5E6b
kbb:visit by	XCD6WK
kbb:visit from	FKLL@a
kbb:visit if	NH?CZK
kbb:visit lateby	?LMBaL
kbb:visit pay	pJFCH.
kbb:visit premium	dHAHAH
kbb:visit we	4JYGGe
kbb:visit you	SQ)=La
kbb:want by	UABHi1
kbb:want goeson	:EhL55
kbb:want if	OJ9Vi.
kbb:want leave	/SCkD@
kbb:want money	eEFG=D
kbb:want must	8Mj<L<
kbb:want not	+XCm4O
kbb:want pay	oK?E>2
kbb:want renew	LMMf4E
kbb:want tell	+GS[OH
kbb:want we	[BO[/J
kbb:want you	N?a_H)
kbb:we after	e>DB/O
kbb:we already	Y]8H;N
kbb:we amount	ZX/:7R
kbb:we before	P@.UbG
kbb:we bill	HY;H@Y
kbb:we by	JH@XXK
kbb:we cancel	l3[*8A
kbb:we closed	MI6ITa
kbb:we confirm	TESH;P
kbb:we contract	7@gB:I
kbb:we cut	IB7IBh
kbb:we dated	XL@L=U
kbb:we debit	]gFNE'
kbb:we deliver	CKDaaH
kbb:we ends	h5C80U
kbb:we form	.GYF_J
kbb:we free	FLHM@g
kbb:we from	Sa,@2X
kbb:we goeson	4e]S]1
kbb:we if	SgG86N
kbb:we instalment	UQaLF9
kbb:we insurance	7K3J]f
kbb:we lateby	IWSU@H
kbb:we leave	Y3@.3d
kbb:we money	OWKC8O
kbb:we month	D9X9-c
kbb:we must	dJEnN#
kbb:we new	iC=O@G
kbb:we not	:-aNOY
kbb:we notice	8MZd>L
kbb:we offer	MNCOJb
kbb:we owed	OX=JGT
kbb:we pay	"2@@F~
kbb:we permit	>KGJU[
kbb:we please	w@ET>+
kbb:we price	FE<HaR
kbb:we refund	1=]CD^
kbb:we renew	O@Gn4A
kbb:we rent	2FWCYP
kbb:we send	+EH8;~
kbb:we starts	N>/H[T
kbb:we subscri	,BXV[H
kbb:we tell	-FSaC^
kbb:we valid	:ZM=^J
kbb:we visit	i@MEK<
kbb:we want	SLNC9U
kbb:we week	WH=J>[
kbb:we within	kKDG<A
kbb:we year	ZAZB/H
kbb:week before	^Ig828
kbb:week by	TF1@O]
kbb:week from	JJELDd
kbb:week starts	9FQHRU
kbb:week you	ib9F=6
kbb:within by	MH@GaM
kbb:within day	MFVF=M
kbb:within we	bKANKC
kbb:within week	[K>E6R
kbb:year before	;:,RfP
kbb:year by	S8dAU:
kbb:year debit	QbBLGC
kbb:year ends	JAhC>G
kbb:year from	K7a@TM
kbb:year goeson	HUaJK<
kbb:year guarantee	9DpHY0
kbb:year if	.7Qf1X
kbb:year instalment	[J>KFP
kbb:year insurance	?RBHAa
kbb:year lateby	;MbIa:
kbb:year leave	?ERA7^
kbb:year money	lgIN1(
kbb:year new	SCVJb4
kbb:year not	:JZb>=
kbb:year owed	bDTHT1
kbb:year paid	HNaMJD
kbb:year pay	ALLONa
kbb:year premium	^S:HDN
kbb:year price	YaZIG9
kbb:year rent	5^=E=Y
kbb:year subscri	YVUPe+
kbb:year tell	JH/TAe
kbb:year unless	KL9eEC
kbb:year visit	BH<L[Q
kbb:year we	a['9_?
kbb:year you	8XadC@
kbb:you after	I;hA5M
kbb:you already	Q:8NNa
kbb:you amount	bOg746
kbb:you apply	3AS=_U
kbb:you before	SCJ8eC
kbb:you bill	iO=OP>
kbb:you born	KLYK;Q
kbb:you by	K>TSTJ
kbb:you can	@?AfYQ
kbb:you cancel	5?6y;H
kbb:you closed	H@MR-^
kbb:you confirm	>EPGLY
kbb:you contract	R?aY-M
kbb:you cut	P;PDOS
kbb:you dated	T<aPEB
kbb:you day	DWM7VP
kbb:you debit	Fb[O8?
kbb:you deliver	3;_4LR
kbb:you discount	ECbF7N
kbb:you ends	Y8o@H1
kbb:you free	SNn6A7
kbb:you from	][2?;Z
kbb:you goeson	CKl-BB
kbb:you guarantee	4:R<:_
kbb:you if	=NI</l
kbb:you instalment	XUVA7E
kbb:you insurance	K7cE,S
kbb:you itself	"ZIP_P
kbb:you leave	DJjV:<
kbb:you money	@T:=Ak
kbb:you month	>@ZMUQ
kbb:you must	QZSIb/
kbb:you new	Ig(AgB
kbb:you not	*SXbMK
kbb:you notice	,I;nS;
kbb:you offer	?Z/DAd
kbb:you owed	MIN@FZ
kbb:you paid	'SHF0y
kbb:you pay	qGM?1B
kbb:you period	=>ma4A
kbb:you permit	3DlJS>
kbb:you please	N<HQc<
kbb:you premium	]iEG,>
kbb:you price	a>a71F
kbb:you received	?XXMTK
kbb:you refund	1>H7.w
kbb:you renew	EMB[@X
kbb:you rent	c.[>;H
kbb:you send	@H"Ja^
kbb:you starts	/J"@Xg
kbb:you subscri	TE^L@D
kbb:you trial	T>mA62
kbb:you valid	<GgNR9
kbb:you visit	SI46aR
kbb:you want	R=baU"
kbb:you we	3EeOTI
kbb:you week	b=R<KB
kbb:you within	=FWA1f
kbb:you year	JLkKS7
kf:after	[Fcq9'
kf:already	aM@YKJ
kf:amount	NKCIEa
kf:apply	2H[MKV
kf:before	FRa?QK
kf:bill	QT8L@Z
kf:born	LBLF@_
kf:can	WHU=b?
kf:cancel	SVZCz"
kf:closed	W?5TNY
kf:confirm	ELSX,W
kf:contract	MV1Y/i
kf:cut	dC=9;X
kf:day	=K[HRQ
kf:debit	9haRDD
kf:deliver	ITG.XU
kf:discount	RQ5=WZ
kf:dunning	w8C/2K
kf:free	M1FEiM
kf:from	;EYXKS
kf:goeson	?Pga@;
kf:guarantee	XPYBO@
kf:if	_PVJW8
kf:insurance	Q[];-N
kf:itself	;W_9QJ
kf:month	KIlW0=
kf:must	8KSKaO
kf:new	8Fcc8M
kf:not	GRgNAH
kf:notice	3QlGD@
kf:offer	C;=QBi
kf:owed	TB'QDq
kf:paid	O59B=n
kf:pay	^T;ECW
kf:period	G[WWO@
kf:permit	X;X:XF
kf:please	PAO:[Q
kf:received	F:G=Td
kf:refund	%FQTMh
kf:renew	)H{NF7
kf:send	PXG?FX
kf:subscri	BFGf>Y
kf:tell	5LRLXV
kf:thanks	QN-DSY
kf:trial	RMZ?KJ
kf:unless	Q9cWL5
kf:valid	==DTGg
kf:visit	IJK:O^
kf:want	IbfAA>
kf:week	4D]FOY
kf:year	<NUaGP
kf:you	;QWKLa
kk: {D} 	F=K:Ip
kk: {D} after	49K<6k
kk: {D} already	;F;GQ^
kk: {D} amount	-EEIFt
kk: {D} before	4B0DWa
kk: {D} by	P;I>aL
kk: {D} by you	:MJNDj
kk: {D} closed	Y<,>RU
kk: {D} day	F>B@)k
kk: {D} ends	EGTG=^
kk: {D} from	E4#;8s
kk: {D} goeson	VF:G;]
kk: {D} if	RD1FSX
kk: {D} if you	_BE<SE
kk: {D} insurance	=DOE?]
kk: {D} lateby	UB:A0_
kk: {D} lateby trial	CDfG?<
kk: {D} money	jEV=/>
kk: {D} money closed	hGKKI8
kk: {D} money from	:IJNCj
kk: {D} money owed	d@CJJ@
kk: {D} money paid	#GJLM~
kk: {D} money we	<LFOJj
kk: {D} money you	;cAGFG
kk: {D} month	W=2G?]
kk: {D} new	CH;L=n
kk: {D} not	W@"6"n
kk: {D} paid	+IBIFw
kk: {D} pay	PE?D?Y
kk: {D} permit	573B9t
kk: {D} premium	-?[C;]
kk: {D} received	4I?IAo
kk: {D} tell	DH@F=l
kk: {D} thanks you	5J=KJn
kk: {D} visit	=H<KYR
kk: {D} we	%3F?Dp
kk: {D} we money	]i4=>1
kk: {D} we you	4C+GSe
kk: {D} year	X@W<KF
kk: {D} you	T*",sE
kk: {D} you can	<O8a^K
kk: {D} you from	AI=KBm
kk: {D} you money	XY=KBJ
kk: {D} you not	DMSJ@Z
kk: {D} you received	HLFK>f
kk: {D} you we	=F8AU]
kk:after {D} 	]1I;KL
kk:already {D} 	%0"4G~
kk:amount before {D} 	XX@DAI
kk:amount by {D} 	q;8=1@
kk:amount money {D} 	fD9JIC
kk:amount money {D} money	?6KKMh
kk:amount owed {D} 	^J@L;M
kk:amount {D} 	"Q5C<s
kk:amount {D} money	6<ALLn
kk:apply by {D} 	HHL>[M
kk:apply from {D} 	IIANJc
kk:apply {D} 	:I:I7r
kk:before by {D} 	aJR?:N
kk:before ends {D} 	8H?=Gh
kk:before not {D} 	?O_GFU
kk:before we {D} 	U]9<WB
kk:before you {D} 	aZJH6?
kk:before {D} 	?+iR_1
kk:before {D} money	9EHMZa
kk:bill by {D} 	YD3WQJ
kk:bill dated {D} dated owed	AOOOOa
kk:bill ends {D} 	U>;IEX
kk:bill from {D} 	IMDOMd
kk:bill not {D} 	CNKNMb
kk:bill owed {D} 	LJGK9Z
kk:bill period {D} 	:JFFaU
kk:bill you {D} 	>Q:IRe
kk:bill {D} 	"B<DM{
kk:born {D} 	=?8C;u
kk:by already {D} 	K2JPOW
kk:by before {D} 	[MCJc7
kk:by dated {D} 	fM^MJ4
kk:by day {D} 	8MFL]a
kk:by debit {D} 	>DENNe
kk:by debit {D} money	7INNOi
kk:by ends {D} 	YJ?G=[
kk:by from {D} 	EKaMDE
kk:by lateby {D} 	MG^B2W
kk:by owed {D} 	:]KLAL
kk:by owed {D} money	GbONL:
kk:by we {D} 	T>ZH?O
kk:by you {D} 	fO6H5C
kk:by {D} 	A5Q,@m
kk:by {D} closed	FM9HAg
kk:by {D} free	@JMG5f
kk:by {D} if you	cK=BM4
kk:by {D} money	U=0A:V
kk:by {D} not	OH[RP>
kk:by {D} please	?J=HiE
kk:by {D} we	4F3<Sm
kk:by {D} you	M@4Z%i
kk:can after {D} 	:HVJ<X
kk:can by {D} 	GBTVc:
kk:can from {D} 	8FPE'd
kk:can you {D} 	aGLJ:K
kk:can {D} 	;<2;>v
kk:cancel before {D} 	AHSK=[
kk:cancel by {D} 	-?3o_-
kk:cancel by {D} you insurance	CNCbBH
kk:cancel from {D} 	MLaJN@
kk:cancel lateby {D} 	AL?fA@
kk:cancel you {D} 	FJ;IGg
kk:cancel {D} 	36aT5M
kk:closed amount {D} 	ALMNLc
kk:closed by {D} 	FAL3UV
kk:closed day {D} 	U@9GUN
kk:closed from {D} 	IG;J@n
kk:closed {D} 	%8<<Es
kk:closed {D} by	LNIN@e
kk:confirm you {D} 	IF?IeA
kk:contract by {D} 	1FLM&e
kk:contract dated {D} 	LNAMLd
kk:contract ends {D} 	5BJAC^
kk:contract ends {D} if renew	LLkHL/
kk:contract form {D} 	UF1G<c
kk:contract {D} 	/7Z-1]
kk:contract {D} renew year	ONnGO9
kk:cut you {D} 	^>7FCO
kk:cut {D} 	/?8C0w
kk:dated amount {D} 	6?KIIk
kk:dated born {D} 	HJDLJj
kk:dated by {D} 	GNoKC.
kk:dated ends {D} 	XB_DC=
kk:dated lateby {D} 	hF0S<@
kk:dated not {D} 	dMGLB@
kk:dated notice {D} 	FM@JJi
kk:dated owed {D} 	kD9FS,
kk:dated premium {D} 	WGCJ<R
kk:dated refund {D} 	?LALi:
kk:dated send {D} 	DLENEg
kk:dated tell {D} 	CK>IHk
kk:dated trial {D} 	MOFOJa
kk:dated visit {D} 	AKBMaE
kk:dated you {D} 	5E5aBL
kk:dated {D} 	=A/DE~
kk:dated {D} amount money	;I_KHF
kk:dated {D} dated	?MGLHh
kk:dated {D} pay	9MHNKi
kk:day before {D} 	L]BH@M
kk:day ends {D} 	;FNIAX
kk:day pay {D} 	pKINH0
kk:day you {D} 	8FALY[
kk:day {D} 	%F"9Lw
kk:debit before {D} 	:]9I5a
kk:debit by {D} 	P1F9E^
kk:debit ends {D} 	<3hGAD
kk:debit from {D} 	A??MJg
kk:debit money {D} 	Hn8GF7
kk:debit new {D} 	?jCID5
kk:debit year {D} money	hIAMH=
kk:debit you {D} 	ZY)?QB
kk:debit {D} 	^e;6):
kk:deliver by {D} 	?E;BMe
kk:deliver {D} 	">*<Pp
kk:dunning {D} 	QS,A)f
kk:ends amount {D} 	aHALKB
kk:ends by {D} 	88QQUV
kk:ends by {D} renew month	NNbIN<
kk:ends by {D} renew year	NOcHN@
kk:ends contract {D} 	>Ca]D0
kk:ends dated {D} 	3AnA@:
kk:ends day {D} 	IId^B=
kk:ends from {D} 	9C]KEK
kk:ends insurance {D} 	KNlMN3
kk:ends valid {D} 	AHNH?W
kk:ends year {D} 	=aRDBK
kk:ends you {D} 	iSM66;
kk:ends {D} 	RGa4*N
kk:ends {D} money	q7.JH7
kk:form before {D} 	5HT<YR
kk:form by {D} 	6A*?cX
kk:form by {D} if you	UM=_<L
kk:form you {D} 	5I_EYB
kk:form {D} 	I6.8Nb
kk:free by {D} 	*A9VXW
kk:free {D} 	5:CC^M
kk:from already {D} 	3>7OeK
kk:from by {D} 	;DPUYR
kk:from closed {D} 	FOLOLa
kk:from money {D} 	<EIM=m
kk:from you {D} 	ab@A3?
kk:from you {D} money	[^GNK;
kk:from you {D} you	aBFLCE
kk:from {D} 	I:"EXu
kk:from {D} money	Y:?IFN
kk:from {D} new	MF=JJe
kk:from {D} we	GJFLEc
kk:from {D} we money	^e@KI2
kk:from {D} you	C6:@.w
kk:from {D} you subscri	AEJA@]
kk:from {D} you we	JJ3K;r
kk:goeson by {D} 	BB]4*S
kk:goeson {D} 	-.:RLo
kk:guarantee by {D} 	.;g5,M
kk:guarantee ends {D} 	JLfNM7
kk:guarantee {D} 	>DNC8Y
kk:if already {D} 	_]:H<<
kk:if before {D} 	RA9@MZ
kk:if by {D} 	C=%PhN
kk:if debit {D} 	AiDJH6
kk:if lateby {D} 	ADVF<S
kk:if not {D} 	OCR57]
kk:if renew {D} unless if	IJd?L@
kk:if you {D} 	=SF37l
kk:if {D} 	B&/5]e
kk:instalment by {D} 	]=Z>S1
kk:instalment ends {D} 	aXHKC>
kk:instalment money {D} 	k0@LKC
kk:instalment money {D} money	bKPPP@
kk:instalment owed {D} 	IVDL?W
kk:instalment owed {D} money	fIKNF>
kk:instalment pay {D} 	<]KOLU
kk:instalment you {D} 	6<XKFZ
kk:instalment {D} 	Kj&@6R
kk:instalment {D} money	]'HJKM
kk:insurance by {D} 	VH_EL@
kk:insurance cancel {D} 	KLbDJ=
kk:insurance dated {D} 	=HJLG^
kk:insurance ends {D} 	>Hn@D;
kk:insurance from {D} paid by	KIbNN@
kk:insurance leave {D} 	;DY=:Q
kk:insurance period {D} 	GIaCFD
kk:insurance renew {D} 	?9OFIZ
kk:insurance starts {D} 	GH5J?j
kk:insurance year {D} 	aF?HIJ
kk:insurance {D} 	(5e:'P
kk:itself lateby {D} 	<K>;k7
kk:itself {D} 	Y=EK@R
kk:lateby by {D} 	[AQ;=O
kk:lateby dated {D} 	PEVHi2
kk:lateby day {D} 	H7gLAD
kk:lateby pay {D} 	X9<;CR
kk:lateby you {D} 	BFSL@T
kk:lateby {D} 	A")OQp
kk:leave after {D} 	;FRGCW
kk:leave by {D} 	@?dNIC
kk:leave we {D} 	I?;C>f
kk:leave you {D} 	eaR>?1
kk:leave {D} 	&</^_W
kk:money after {D} 	@^GONS
kk:money before {D} 	P4S<7X
kk:money by {D} 	cKIC-M
kk:money by {D} money by	fKNNM;
kk:money by {D} you insurance	gLH@K<
kk:money ends {D} 	ePWHF*
kk:money from {D} 	TK9LLO
kk:money if {D} 	4IAGGi
kk:money lateby {D} 	eB8:7I
kk:money month {D} 	4dDJMK
kk:money not {D} 	WE:>?V
kk:money owed {D} 	q:DK=9
kk:money paid {D} 	"<[KMp
kk:money pay {D} 	qWKLH+
kk:money received {D} 	1BFKGu
kk:money starts {D} 	]9JONH
kk:money we {D} 	j6ALG?
kk:money you {D} 	];5C2Y
kk:money {D} 	VDTB=O
kk:money {D} money	80GKMn
kk:month before {D} 	?IlH81
kk:month by {D} 	4<l=>K
kk:month debit {D} 	Za@GI7
kk:month ends {D} 	V>aEBB
kk:month lateby {D} 	X;S=^8
kk:month leave {D} 	DFdMKA
kk:month money {D} 	58HLNn
kk:month new {D} 	RJ5J;_
kk:month you {D} 	XS.FZO
kk:month {D} 	Z%F8FU
kk:month {D} money	BJJOOa
kk:must before {D} 	HFa;EO
kk:must by {D} 	?;_[R?
kk:must ends {D} 	>K8EJi
kk:must not {D} 	CK[7ZM
kk:must we {D} 	ZA9Z5M
kk:new amount {D} 	2a@JIX
kk:new before {D} 	OAK@YO
kk:new bill {D} 	0R8F=c
kk:new by {D} 	P8N7WO
kk:new day {D} 	_78F5S
kk:new debit {D} 	&r7F6=
kk:new deliver {D} 	9G9J9r
kk:new ends {D} 	R3PD;T
kk:new from {D} 	J@;KBq
kk:new instalment {D} 	RO@LGR
kk:new lateby {D} 	N?a7a-
kk:new owed {D} 	8>Q>dF
kk:new pay {D} money	p8ILJ/
kk:new rent {D} 	=[7K=[
kk:new starts {D} 	DE@K?l
kk:new visit {D} 	:;AIYZ
kk:new you {D} 	E<>CVa
kk:new {D} 	:=17Ql
kk:new {D} money	l8=I?8
kk:not after {D} 	SAXA8H
kk:not before {D} 	'>]/Ea
kk:not by {D} 	S:5[TQ
kk:not by {D} cancel	DM>aJE
kk:not by {D} we	XMFK@P
kk:not cancel {D} 	@GB^CS
kk:not closed {D} 	BHdMAE
kk:not owed {D} 	ZK=L@V
kk:not paid {D} 	LH1JH^
kk:not renew {D} 	7DY]CA
kk:not you {D} 	+=R>_Q
kk:not {D} 	G61I"|
kk:notice dated {D} 	ELBEJk
kk:notice {D} 	XA:5:Z
kk:offer by {D} 	AI6B5o
kk:offer ends {D} 	;A*GCw
kk:offer {D} 	EG;JCh
kk:owed after {D} 	TNIH@P
kk:owed amount {D} 	lVGHF(
kk:owed before {D} 	9FdF3W
kk:owed by {D} 	RZK>NH
kk:owed dated {D} 	cS5FHD
kk:owed dated {D} paid money	vOOOM*
kk:owed ends {D} 	VdaKC-
kk:owed from {D} 	V5IMKa
kk:owed money {D} amount money	4INNOl
kk:owed not {D} 	KJ]A7V
kk:owed paid {D} 	<OKOOe
kk:owed pay {D} 	aVLOM=
kk:owed renew {D} 	>FWCAP
kk:owed you {D} 	/bIHQQ
kk:owed {D} 	LTB4k?
kk:owed {D} money	<27D'm
kk:owed {D} money month	S=LONT
kk:paid before {D} 	gF:B??
kk:paid by {D} 	bFXD:C
kk:paid money {D} 	7HCNMn
kk:paid not {D} 	cNILJA
kk:paid owed {D} 	4BJKFn
kk:paid pay {D} 	8FKNMh
kk:paid subscri {D} money	0G=HKt
kk:paid you {D} 	=E9LHq
kk:paid {D} 	,=YB?d
kk:paid {D} money	)FHMNw
kk:pay amount {D} 	CGHLJa
kk:pay before {D} 	lC1@4D
kk:pay by {D} 	p?>?3J
kk:pay by {D} discount	iOKNN6
kk:pay by {D} you	CLBHAa
kk:pay dated {D} 	L?@KJX
kk:pay dated {D} pay	.MNNNr
kk:pay day {D} 	bGHMJD
kk:pay debit {D} 	BjCLL4
kk:pay ends {D} 	a<[KF?
kk:pay from {D} 	9MEONk
kk:pay lateby {D} 	b>52X?
kk:pay money {D} 	Z_?DF:
kk:pay not {D} 	oE9:5E
kk:pay owed {D} 	V/7F0V
kk:pay owed {D} money	xIOMM*
kk:pay period {D} 	?L<LMm
kk:pay received {D} 	AEJLHc
kk:pay received {D} money	:ENMNe
kk:pay we {D} 	mCKIJ4
kk:pay within {D} 	?IINIc
kk:pay you {D} 	N:;D5b
kk:pay you {D} money	@FLMLe
kk:pay {D} 	a89:*V
kk:pay {D} money	F%BCEa
kk:period already {D} 	cK,KHI
kk:period bill {D} 	FKCLIh
kk:period by {D} 	PKPQ=R
kk:period ends {D} 	ZF]IF?
kk:period from {D} 	EKbKJA
kk:period money {D} 	P?FMNT
kk:period owed {D} money	fKNNJ:
kk:period starts {D} 	?E?B@r
kk:period you {D} 	DK1MMt
kk:period {D} 	*C+@7~
kk:period {D} already	=MJLLh
kk:period {D} by	JMIMIa
kk:permit by {D} 	-EiC_7
kk:permit ends {D} 	@DcF;F
kk:permit valid {D} 	EKaKEB
kk:permit you {D} 	5IiF7A
kk:permit {D} 	8<G<6f
kk:please before {D} 	PHaAa(
kk:please by {D} 	T@DU^"
kk:please pay {D} 	dMMNM=
kk:please pay {D} money	eKONOA
kk:premium by {D} 	N?C;K_
kk:premium money {D} 	W:EMLS
kk:premium owed {D} 	L=AK4]
kk:premium period {D} 	:]ZKHB
kk:premium tell {D} 	@LNONd
kk:premium {D} 	J&H@R]
kk:premium {D} money	t7FGH-
kk:price by {D} 	97P6I_
kk:price from {D} 	KGBKHf
kk:price money {D} 	76DMNn
kk:price {D} 	N5KE1_
kk:received after {D} 	DH@KIa
kk:received before {D} 	CJ8]8[
kk:received by {D} 	mHT6W(
kk:received by {D} money	GMHIDa
kk:received money {D} 	6GMNMl
kk:received not {D} 	fJDBAE
kk:received {D} 	0E=G:~
kk:received {D} money	AHMNMa
kk:refund by {D} 	]L>J9P
kk:refund money {D} 	O<<ML[
kk:refund you {D} 	;CCNLg
kk:refund {D} 	4F=J?r
kk:refund {D} money	;JJMHg
kk:renew by {D} 	)>UYIG
kk:renew dated {D} 	:Da9CF
kk:renew itself {D} money	H@YALT
kk:renew you {D} 	C=[?ZE
kk:renew {D} 	E^T;DD
kk:rent by {D} 	:BZ2aL
kk:rent ends {D} 	8BPE@X
kk:rent from {D} 	ILGNKb
kk:rent owed {D} 	gFBM[+
kk:rent we {D} 	9Z:KE^
kk:rent {D} 	%1O=+m
kk:send by {D} 	XB"8aK
kk:send you {D} 	FD@K7h
kk:send {D} 	7?3AAn
kk:starts by {D} 	MGgE1D
kk:starts dated {D} 	:H4MGv
kk:starts ends {D} 	=HqKF0
kk:starts from {D} 	;IZMDO
kk:starts {D} 	"6.>aa
kk:starts {D} ends	IK@H7o
kk:subscri before {D} 	8H0CXe
kk:subscri by {D} 	R;WPGI
kk:subscri ends {D} 	8Ca>CK
kk:subscri from {D} 	JLBNLb
kk:subscri renew {D} 	I8@>>j
kk:subscri {D} 	"'9C"~
kk:tell before {D} 	N?BHP^
kk:tell by {D} 	,9QVaI
kk:tell by {D} if you	BN28n?
kk:tell by {D} money	dLIIAG
kk:tell by {D} we not	HO<h;L
kk:tell dated {D} 	>LAHAi
kk:tell lateby {D} 	7HWLUH
kk:tell not {D} 	7H1]UV
kk:tell pay {D} money	rGNMN-
kk:tell we {D} 	V?8?YR
kk:tell you {D} 	VJAF7a
kk:tell {D} 	JHA0"u
kk:thanks you {D} 	<MHNFi
kk:trial by {D} 	AK]F8M
kk:trial owed {D} 	AGaJ[1
kk:trial premium {D} 	EFeLJ=
kk:trial {D} 	>GGH7j
kk:valid already {D} 	DLhML:
kk:valid by {D} 	BC]<;O
kk:valid by {D} if renew	NOjGN4
kk:valid you {D} 	CKaKDD
kk:valid {D} 	0;f:-K
kk:valid {D} by	KK5KJh
kk:visit by {D} 	VD>@^E
kk:visit from {D} 	JNDNCh
kk:visit we {D} 	:KBJPa
kk:visit you {D} 	@E9DVV
kk:visit {D} 	7<-@Ho
kk:want by {D} 	eG1:a"
kk:want {D} 	aG694[
kk:we after {D} 	eG8K8F
kk:we before {D} 	KE;Xg8
kk:we bill {D} 	=IHNKk
kk:we by {D} 	X<B[SB
kk:we by {D} bill money	;NLFFf
kk:we by {D} we can	aOKLP>
kk:we by {D} you	<L6Da^
kk:we closed {D} 	AKCMAg
kk:we ends {D} 	.H<HEo
kk:we from {D} 	,h8F;P
kk:we lateby {D} 	SVQ@)T
kk:we leave {D} 	8J8JGm
kk:we money {D} 	B/bLJR
kk:we must {D} 	LKaJ<N
kk:we new {D} 	g:;I=H
kk:we not {D} 	O;T?=a
kk:we received {D} 	>HKMGj
kk:we send {D} 	;G^J<P
kk:we starts {D} 	OJDJcC
kk:we tell {D} 	LE9aUG
kk:we visit {D} 	ALJJ5n
kk:we you {D} 	I[O9ZC
kk:we you {D} money	?FHLFg
kk:we {D} 	Z.#G9o
kk:we {D} before	>C>F_L
kk:we {D} from	AB>K6n
kk:we {D} money	=EHIFk
kk:we {D} not	IF1G=h
kk:we {D} you	_P3?3M
kk:week by {D} 	TG2@SZ
kk:week from {D} 	IJEMDd
kk:week starts {D} 	=HRITO
kk:week {D} money	>MFOIh
kk:year before {D} 	E=1VdI
kk:year by {D} 	Z9T,VE
kk:year debit {D} money	ACOONd
kk:year ends {D} 	4DaF?O
kk:year from {D} 	8IJKHa
kk:year owed {D} 	_G@LW6
kk:year {D} 	L)35Ri
kk:you after {D} 	Y>cG<G
kk:you already {D} 	?GQH[J
kk:you amount {D} 	7aCMFZ
kk:you apply {D} 	=HMO;_
kk:you before {D} 	H4V9^I
kk:you before {D} pay	_KGI:R
kk:you bill {D} 	;DEKEk
kk:you by {D} 	D<^GCW
kk:you by {D} after	<Mf@9N
kk:you by {D} apply	DKeAN9
kk:you by {D} lateby	EN?@3h
kk:you by {D} pay	kK786L
kk:you by {D} please	PN<G]:
kk:you by {D} send	:J6<bZ
kk:you by {D} we not	>NQ[a.
kk:you by {D} we you	.G5RY[
kk:you by {D} you	0JYQ>R
kk:you can {D} 	8C>3Qj
kk:you cancel {D} 	EFJZ>S
kk:you closed {D} 	UFYW?E
kk:you contract {D} 	9FhX;9
kk:you cut {D} 	;JFMGa
kk:you dated {D} 	RC5IA_
kk:you debit {D} 	ePI;8=
kk:you deliver {D} 	DGdF5Q
kk:you ends {D} 	S;l?E8
kk:you form {D} 	VXLH.T
kk:you from {D} 	[T0G9Y
kk:you from {D} money	:^MNNJ
kk:you from {D} you	LL=NFf
kk:you goeson {D} 	>AZE>P
kk:you if {D} 	7=RHQ[
kk:you instalment {D} 	<VmHE8
kk:you insurance {D} 	E<TB?W
kk:you lateby {D} 	L4=ROa
kk:you leave {D} 	Z@XF:E
kk:you money {D} 	aa/E:=
kk:you money {D} money	T*IKKS
kk:you month {D} 	NUJC@U
kk:you new {D} 	VH,A]I
kk:you not {D} 	C:ZANX
kk:you owed {D} 	MAMI'b
kk:you paid {D} 	AI?MHh
kk:you pay {D} 	RJ>C;Y
kk:you period {D} 	XIfDC8
kk:you permit {D} 	aUqJ@)
kk:you price {D} 	?HYFKN
kk:you received {D} 	BDYIa?
kk:you refund {D} 	CKDG=f
kk:you renew {D} 	AB2UV[
kk:you rent {D} 	Y7VG9K
kk:you send {D} 	=ABHZX
kk:you starts {D} 	<T.FYQ
kk:you subscri {D} 	W9b99@
kk:you tell {D} 	6a1C5h
kk:you visit {D} 	BD4HQ[
kk:you we {D} 	X4J6<Y
kk:you week {D} 	[FYH?G
kk:you year {D} 	+9N?;f
kk:you {D} 	:8I8Sm
kk:you {D} by	LL=OGf
kk:you {D} from	DF9Hr0
kk:you {D} if you	8IMI8d
kk:you {D} money	3#.<fe
kk:you {D} not you	=JXG?S
kk:you {D} we	7A7C_W
kk:you {D} you	B::@Dr
km:	JDN@Kv
km:after	B=^VHL
km:after money	MH;KbI
km:after not	TL]b:-
km:after we	EY@;TZ
km:after year	GMJX?Y
km:after you	KD_:JH
km:already	"E?F?}
km:already paid	0LZGEe
km:already you	>]ZO@E
km:amount	b;:=FV
km:amount money	LMXE>R
km:apply	)Da9TT
km:before	E%/H[d
km:before you	W@WaY5
km:bill	CM@:Le
km:bill money	9CLFEk
km:born	GNIMDe
km:by	<E5AJw
km:by closed	LLLMDa
km:by pay	;MKMEh
km:by we	>I=K?o
km:by you	2FUY<X
km:can	=;AKRe
km:can not	SL]D<H
km:can we	7K:RaG
km:can you	=H/@Te
km:cancel	:2N]#i
km:cancel you	RG8M;a
km:cancel you insurance	cJG@GJ
km:closed	C5";Iv
km:closed we	;C9EYT
km:contract	F@MU3]
km:cut	F8S:Bb
km:dated	UC[K.P
km:day	HBN=NY
km:day you	J@gHX7
km:debit	Dj:J7V
km:debit money	8f-[DB
km:debit you	>X_ADB
km:deliver	M<&;-v
km:discount	RCX@/U
km:dunning	W?N9SM
km:ends	-8J?En
km:ends dated	GM1MHo
km:ends not	DM8a]E
km:ends you	(<r7/D
km:form	H>=6dP
km:free	%=7K,~
km:from	K?Q>TS
km:from money	TG<KFa
km:from we	CLeNI;
km:goeson	89WGWR
km:goeson year	KMgFJ8
km:goeson you	<>URWJ
km:guarantee	GH5@:i
km:if not	:@YdFI
km:if not you	=KUaOI
km:if renew	8D^EBO
km:if renew itself	MIcIL=
km:if renew year	LKD>Ka
km:if tell	>KIH[P
km:if we	0DhS4F
km:if you	YHD?aE
km:if you not	dVUSM'
km:if you owed	YMCJ5O
km:if you want	UKWMV2
km:instalment	YXCC3P
km:insurance	I5_N-S
km:insurance premium	=MaMJW
km:insurance you	@KVKFS
km:itself	UPS2XE
km:itself renew	JLaFID
km:lateby	ZJ>c?K
km:lateby day	XAMaQ:
km:lateby trial	CDfG?<
km:lateby you	JHTe<7
km:leave	>0Be5c
km:money	cD<A9_
km:money by	aFKLIF
km:money closed	kGFIH6
km:money debit	^<7AIO
km:money from	2[FLBa
km:money month	M*ICCd
km:money paid	"DIKK~
km:money received	2IKNMn
km:money we	ECAMEe
km:money week	;?6ISd
km:money year	TCc?5>
km:money you	Z]EE:H
km:money you debit	Ya7F@J
km:month	cPH6@P
km:month after	aS]K@3
km:month premium	FKINNb
km:must	';b2Ha
km:new	BQN6I_
km:not	V+EP=f
km:not bill	:LBR[R
km:not by	]N?MKI
km:not cancel	METSX?
km:not cut	bOLLLD
km:not day	bNWJB7
km:not debit	6CRO<f
km:not dunning	SI6?@[
km:not ends	YNXKV=
km:not goeson	>FcF?O
km:not if	QGNM3W
km:not money	RI6_?M
km:not must	X:6CfG
km:not paid	y@5DF.
km:not pay	HA-7Fi
km:not premium	jNJHM>
km:not received	9L8G<s
km:not renew	;H^<f:
km:not tell	NHNU9T
km:not we	iE3M9Q
km:not year	ZN?IVL
km:not you	O-4cVN
km:notice	KFh;AA
km:notice month	JKb=FE
km:owed	a=C:@R
km:owed we	DMAMIh
km:paid	29XC*s
km:paid before	TK;HEZ
km:paid by	JHaMME
km:paid by owed	KIbNN@
km:paid money	dJILCC
km:pay	i8&98a
km:pay debit	^@BJKM
km:pay from	8MAOLj
km:pay from money	FNGPPa
km:pay money	]G<E7P
km:pay not	BLDFCf
km:pay received	EFINLa
km:pay you	TF%PRV
km:period	a:CE6S
km:permit	.PM@1l
km:please	b<E=YB
km:please not	WHTF5T
km:please we	LL=HEc
km:please you	NG_HU?
km:premium	.FVD1o
km:premium money	,EULLk
km:price	B9%8Gt
km:price money	3E?KAr
km:received	&7UK+s
km:received you	<K]LHN
km:refund	LEU9SQ
km:renew	6Li[-A
km:renew itself year	MOaGOC
km:renew unless	NMRZL=
km:renew year	HJaTEC
km:renew year cancel	NOdKN@
km:renew you	5^aSCB
km:rent	.,SL/x
km:rent money	D:c?=[
km:send	;>E;gZ
km:send you	GI9?Re
km:starts	E?X@8V
km:subscri	T4^G,O
km:tell	0B/ZXg
km:tell you	Q@UKNJ
km:thanks	B:CC9r
km:thanks you	:DLEAk
km:unless	[>Od:>
km:unless if	FJi>D9
km:unless if you	IJd?L@
km:unless renew	TML[K:
km:unless we	PKSSS2
km:unless you	>JU_3a
km:valid	.=L70l
km:valid by	NN>LLd
km:visit	2<<=Ev
km:want	T@EL?^
km:we	MO:<Rc
km:we before	PBT97Z
km:we can	VJD<[O
km:we can you	=N^LDY
km:we cancel	YLC=a9
km:we cancel you	ZLEBZ=
km:we closed	YK?G8[
km:we debit	aX1DAG
km:we debit money	Va:GFG
km:we dunning	dH@EY7
km:we ends	JNBKFd
km:we ends you	KNBLGb
km:we lateby	PK@J?Y
km:we leave	aI@[I8
km:we money	Sq%T%6
km:we money you	aT8CEC
km:we must	[GK=:R
km:we must you	6LEFDk
km:we new	TZH?=U
km:we not	=>S]ZI
km:we not you	MK]aU/
km:we offer	TNaJY8
km:we owed	]@AI@T
km:we pay	aF7?VI
km:we received	HFKB=b
km:we renew	JL6XHf
km:we send	SJN=QP
km:we tell	=FE?Eg
km:we tell you	JJBC7f
km:we within	?H<MVT
km:we year	IDa=9N
km:week	>9@P"t
km:within	X<?JXQ
km:year	K37GaZ
km:year money	7K[c;>
km:year premium	=K@]B[
km:year renew	II@?<g
km:you	AGLFMe
km:you after	JD=HCh
km:you already	9FFBDf
km:you apply	3H.@]e
km:you before	>DQHEa
km:you bill	a[fEN-
km:you by	9ER]aA
km:you can	RFTYR9
km:you can not	FNSK@Y
km:you cancel	YD]:6P
km:you contract	TAR_N<
km:you debit	XaZ3L9
km:you form	ALaFY9
km:you free	<GO[=Q
km:you from	_FQD7N
km:you goeson	=IYLD]
km:you if	:IS>aK
km:you insurance	XEDZ0S
km:you insurance cancel	lKC<G:
km:you insurance renew	=M@j:@
km:you lateby	TFAG:a
km:you leave	?KmJS3
km:you money	GSa@BQ
km:you month	,H6TEn
km:you must	QGaE>H
km:you new	>YG;Qa
km:you not	0ObR-S
km:you not insurance	CLnHL2
km:you not must	0K9IAt
km:you not pay	WFEaGC
km:you not you	6AK99m
km:you owed	7^8LGa
km:you owed money	9LLOMg
km:you paid	OGI@UR
km:you pay	U:IF(]
km:you permit	aIDJHJ
km:you price	>Ba;<Y
km:you received	+BSC>i
km:you refund	GJBKFa
km:you rent	JD/ZVQ
km:you send	ZLJL:P
km:you subscri	Z8CJaH
km:you tell	AH[Q=X
km:you visit	GHaH>K
km:you want	OF9EW_
km:you want leave	LNEaDL
km:you want renew	MOG:bJ
km:you we	I;:aI^
km:you year	+XOU,^
kn:	J>B:C~
kn:after	V:]@DK
kn:after you	;HGIDa
kn:already	F;OIKZ
kn:already by	>?;YD^
kn:amount	JR0A:j
kn:amount before	bU;>4E
kn:amount by	h<6=/K
kn:amount debit	:_MNNQ
kn:amount from	;H^NLH
kn:amount lateby	^E><=Q
kn:amount money	O7=II]
kn:amount money by	nNMON2
kn:amount money owed	iLNOM8
kn:amount not by	jIHDG7
kn:amount owed	iB>I7@
kn:amount pay	:HdMMR
kn:amount pay by	iMHON8
kn:amount pay money	kNPPP5
kn:amount you from	=^NOOF
kn:apply	F;>D"w
kn:apply before	UJ?FQO
kn:apply by	FET<^H
kn:apply from	HG:MHj
kn:before	H7QKcI
kn:before by	bHM>6K
kn:before debit	>^DKFP
kn:before ends	UH?=F_
kn:before lateby	ND9JRX
kn:before not	?O_GFU
kn:before we	Ya5YM9
kn:before year	CGaB:M
kn:before you	eR<CME
kn:bill	?L0DAx
kn:bill by	UD1VXI
kn:bill dated	@GNIHd
kn:bill ends	K;9FCc
kn:bill from	IMDOMd
kn:bill money	Z2EMLQ
kn:bill money ends	LY>MNL
kn:bill money owed	?JMNKd
kn:bill owed	=HEJ7i
kn:bill period	7DHEZY
kn:bill period from	MOCONa
kn:bill we	Q^GM@D
kn:bill you	MN6HNa
kn:born	CD=H@{
kn:by	T>UPaG
kn:by after	EK3EaW
kn:by already	K2XRGM
kn:by before	TK<Eh3
kn:by dated	oL^LI-
kn:by day	7M>Lac
kn:by debit	1@DLLr
kn:by ends	XIJB<U
kn:by from	CJ^K:J
kn:by lateby	MDZJ=R
kn:by money by	aJGMJC
kn:by owed	8bKK@H
kn:by we	N=^G>R
kn:by you	aM5H5J
kn:can	<1?5Ko
kn:can after	:HVJ<X
kn:can by	NASMe:
kn:can from	6BLD"l
kn:can lateby month	JMdBLA
kn:can pay	iKAKK5
kn:can trial from	KN=NFe
kn:can we	MH@C4j
kn:can we by	lNMJ?5
kn:can you	_EIG6N
kn:can you by	YEaQM2
kn:cancel	")bu"A
kn:cancel before	2CBh/M
kn:cancel by	">#{a+
kn:cancel can by	CLGhM0
kn:cancel contract	>HaABL
kn:cancel lateby	>K>i@>
kn:cancel month before	JLb=DE
kn:cancel not by	HL9Ie>
kn:cancel we	7EkPC2
kn:cancel you by	OL3fW9
kn:closed	":GA:z
kn:closed after	aKbMG5
kn:closed amount	;IJMKh
kn:closed by	TAC3[O
kn:closed day	P?7FRU
kn:closed from	DG<J=s
kn:closed from already	IJ3H5t
kn:confirm	PA6BN[
kn:confirm you	IF?IeA
kn:contract	.;aD2a
kn:contract by	)DIXXS
kn:contract cancel	AIaDIF
kn:contract dated	ELFFIc
kn:contract ends	7DV<BU
kn:contract form	TE6F;f
kn:contract goeson by	LNk?K3
kn:contract rent ends	JNdNN=
kn:contract starts	KI%CG|
kn:contract year ends	KMsML.
kn:contract you ends	HNkMM6
kn:cut	N3I;5c
kn:cut by	IHX@<T
kn:cut you	[;5DAU
kn:dated	RCEEDj
kn:dated amount	4]DDEe
kn:dated born	HJELJj
kn:dated by	YMVF<F
kn:dated debit	XTAJ?G
kn:dated ends	WBaDC<
kn:dated ends amount	GLKNLa
kn:dated insurance	JL@KK]
kn:dated lateby	iF0S<?
kn:dated lateby pay	eAEEI@
kn:dated not	eMFLA?
kn:dated notice	FM@JJi
kn:dated owed	gD6ER5
kn:dated pay	W>EJHO
kn:dated premium	VFBJ<S
kn:dated refund	>K@Lh<
kn:dated send	DLENEg
kn:dated starts	LNENLa
kn:dated tell	CK>IHk
kn:dated trial	MOFOJa
kn:dated visit	?KBMaG
kn:dated you	'AXa8I
kn:day	M4QFCZ
kn:day before	Y];G:H
kn:day by	dBLAT>
kn:day ends	2ELIA_
kn:day from	?H>H6o
kn:day we	8ITC3^
kn:day you	2F7Jaa
kn:debit	I~*828
kn:debit before	3[8H3h
kn:debit by	N-J0O[
kn:debit dated	[EZLH?
kn:debit ends	T0lF@:
kn:debit from	32>KHs
kn:debit leave	6;gE@D
kn:debit money	@l4DEB
kn:debit new	>mBIA2
kn:debit paid by	bMVNL9
kn:debit pay	<e@MLD
kn:debit period	GJ<LMg
kn:debit year	]Z;JFB
kn:debit you	Rg%<Z5
kn:deliver	=0.8Ez
kn:deliver by	9DI>Ej
kn:deliver you	DI=Yd9
kn:discount	<S?HKa
kn:dunning	PF;=Fa
kn:dunning by	SH_=GH
kn:dunning tell	9L[MHP
kn:ends	R;o;2L
kn:ends amount	e@=JH@
kn:ends by	/<RKV[
kn:ends contract	>Ca]D0
kn:ends dated	/AsA@6
kn:ends day	QDa]A:
kn:ends from	8CZKDP
kn:ends insurance	KNlMN3
kn:ends valid	AHNH?W
kn:ends year	=[^DB?
kn:ends you	bOQ63B
kn:form	[>&1Fc
kn:form before	1F^8XK
kn:form by	8A(WiH
kn:form dated	EK@LFh
kn:form ends	aK>JIT
kn:form money by	sHEH09
kn:form you	4IbDW?
kn:free	(4cBV?
kn:free by	J?7UWP
kn:free cancel by	AG:0aN
kn:free you by	bJM@4L
kn:from	2EAC3~
kn:from already	.<WLc@
kn:from by	<@OZNT
kn:from closed	FOLOLa
kn:from ends	<L]IKL
kn:from money	7VGL>a
kn:from we	e;@@=J
kn:from you	aa6@-B
kn:from you by	_BYVV)
kn:from you debit	f7:KLM
kn:goeson	0EMDGa
kn:goeson by	GCq%,H
kn:guarantee	2=^81O
kn:guarantee by	+:o4+E
kn:guarantee ends	GKgMK9
kn:guarantee you	@DXJBP
kn:if	NFH-NZ
kn:if already	[Z1@7T
kn:if before	R?6?L[
kn:if by	X<(U[H
kn:if debit	?gDJH;
kn:if debit you	TZGKI;
kn:if lateby	F=d=:H
kn:if not	I@^E+Y
kn:if not by	JFJc4T
kn:if renew	5X@6<h
kn:if tell by	?H64a]
kn:if we	K@@G5f
kn:if we by	kDKMH9
kn:if you	8YA2Bh
kn:if you before	3IO<.o
kn:if you by	%D"aVj
kn:instalment	Y^;?5O
kn:instalment by	a=U=R9
kn:instalment ends	QUAJ>S
kn:instalment from	@FIMMa
kn:instalment money	h,?KKG
kn:instalment money month	BHKNNc
kn:instalment money owed	lKOOO7
kn:instalment owed	MRBJ:W
kn:instalment pay	<]KOLU
kn:instalment premium tell	@LNONd
kn:instalment you	6<YKFW
kn:insurance	.7a:)a
kn:insurance by	NDk>O7
kn:insurance cancel	:IaVE<
kn:insurance dated	=HCJDf
kn:insurance ends	6Gg@AF
kn:insurance ends by	FMlKH5
kn:insurance from	<@[HFM
kn:insurance leave	6E[>:P
kn:insurance paid	BL=LKh
kn:insurance period	FIgCG>
kn:insurance renew	45;@Ho
kn:insurance renew itself	IJ6CLl
kn:insurance starts	AH/G=p
kn:insurance you	@JbHAA
kn:insurance you ends	@MrNL1
kn:itself	MaA..V
kn:itself lateby	AI>:k6
kn:itself renew	CC3eDU
kn:lateby	W/@aPM
kn:lateby by	b<^2@@
kn:lateby dated	PEVHi2
kn:lateby dated not	dMGLA?
kn:lateby dated pay	bMKNL>
kn:lateby day	N6bQ=F
kn:lateby day we	:JXE6Z
kn:lateby day you	6F@JaO
kn:lateby debit	6J=A=e
kn:lateby month	9DXQ=Z
kn:lateby pay	T4:9BW
kn:lateby pay received	DJMNMa
kn:lateby we	<HAH@j
kn:lateby you	?FOK=Y
kn:leave	,%sQBJ
kn:leave after	;FRGCW
kn:leave by	;Sa[FD
kn:leave from	CI6IDi
kn:leave starts	IKCLFe
kn:leave we	F>7A;k
kn:leave you	gdJ9:)
kn:money	LZBD@[
kn:money after	HcENMB
kn:money before	Z2P94S
kn:money by	rDMA-C
kn:money by lateby	CLLJNa
kn:money ends	fIRFE5
kn:money ends you	HgDOM=
kn:money from	IC3GGe
kn:money from you	LR>KLT
kn:money if	4IAGGi
kn:money if by	cMPNG@
kn:money lateby	nA856A
kn:money leave you	3WGLNT
kn:money month	4dDJMK
kn:money month by	I<7LLf
kn:money month lateby	X8@MLP
kn:money month starts	Z]GNO9
kn:money must by	WIEX7H
kn:money not	WD:=>V
kn:money not by	lIB6F=
kn:money owed	Y7DK<S
kn:money owed by	iBCKA>
kn:money paid	2;ZKLe
kn:money paid by	>KAMMf
kn:money pay by	?EHJJe
kn:money pay you	8KNOOh
kn:money please by	kKII<?
kn:money received	0AFKGv
kn:money starts	k9JON8
kn:money want by	cMNNHC
kn:money we	bJ;JFD
kn:money we by	VAN@QK
kn:money you	c20C3X
kn:money you before	kCDH8<
kn:money you by	":K?/~
kn:money you debit	-a.EHV
kn:money you pay	D6GNMd
kn:money you tell	0_ILLY
kn:month	QPP@9T
kn:month before	8IpH7.
kn:month by	F;g<7H
kn:month debit	Ya?GH6
kn:month ends	T>bB??
kn:month from	TD8F@i
kn:month if	]@LIDN
kn:month if lateby	LMeLL=
kn:month lateby	Q7S<]H
kn:month leave	DFdMKA
kn:month money	0I@JKm
kn:month new	RJ5J;_
kn:month starts	WZHC>L
kn:month you	US:FZM
kn:must	k3R0"K
kn:must before	KE]2?P
kn:must by	M<Q_Y3
kn:must ends	7I6=Fm
kn:must lateby	a=>Oa'
kn:must money by	sKEID1
kn:must not	1bU0VX
kn:must paid by	WK?MEM
kn:must paid not	aNKLJB
kn:must tell by	=LNWQO
kn:must we	J;/Y0^
kn:must we lateby	aM@YA;
kn:must you by	EIPX*X
kn:must you lateby	FLCJ0d
kn:new	NP'8Y_
kn:new amount	2a@JIX
kn:new before	G?S:SQ
kn:new bill	0R6F=d
kn:new bill dated	WEaIF;
kn:new by	C3^/UK
kn:new closed	NKFOFc
kn:new day	ZV4E5R
kn:new debit	Jl1E65
kn:new deliver	9G9J9r
kn:new ends	[1MB:Q
kn:new from	H>:J?u
kn:new instalment	RO@LGR
kn:new lateby	N?a7a-
kn:new owed	6GP>cG
kn:new pay	d.AJFC
kn:new pay money	b-DLIL
kn:new price	Ab=LIJ
kn:new rent	=[7K=[
kn:new starts	BD9K>r
kn:new visit	9:>GXa
kn:new you	:::Y[S
kn:new you by	aM;GFH
kn:not	H9EF?r
kn:not after	QAZ@6H
kn:not before	M<RTJN
kn:not by	d<E^B@
kn:not cancel	:ENbBG
kn:not cancel by	>J@i?8
kn:not closed	BHdMAE
kn:not dated	[I>HEL
kn:not from	<aZB>F
kn:not from you	LMEM@i
kn:not lateby	YK;e=2
kn:not owed	RI;K>^
kn:not paid by	rL,DB<
kn:not pay	k=<HH8
kn:not pay before	2F8>@s
kn:not pay by	PKZ9?Q
kn:not received by	ZKGA9a
kn:not renew	7DY]CA
kn:not we	X[YCD<
kn:not we by	RK6T[G
kn:not you	A7@1_a
kn:not you by	GK4__5
kn:notice	J=F6S]
kn:notice by	>L;q43
kn:notice dated	DLACIm
kn:offer	6:9B=v
kn:offer by	4C27Vh
kn:offer ends	9@;D@j
kn:offer valid by	BK0BBo
kn:owed	TH9?fK
kn:owed after	PLEF>W
kn:owed amount	iRBFD5
kn:owed before	8FcD1[
kn:owed by	[VZGA?
kn:owed dated	eR5FIC
kn:owed dated amount	~JNNJ"
kn:owed ends	PaVF>=
kn:owed from	R4DMEi
kn:owed lateby	EMGLHa
kn:owed money	A=HIGh
kn:owed money by	pMNOJ2
kn:owed money owed	S?DMD[
kn:owed not	KJ]A7V
kn:owed paid	<OKOOe
kn:owed refund	?ILMGf
kn:owed renew	>FWCAP
kn:owed we	=X^M[<
kn:owed you by	:IBL=k
kn:paid	1/XC?s
kn:paid after	WK;HFP
kn:paid before	jE8?=?
kn:paid by	dCP=4I
kn:paid by debit	4BDMMo
kn:paid debit	<RAKIX
kn:paid money	0GBNMu
kn:paid not	cNILJA
kn:paid owed	4BJKFn
kn:paid pay	8FKNMh
kn:paid subscri	TG7EKa
kn:paid you	7D3KFx
kn:paid you by	8L[JE^
kn:paid you owed	BNMNNa
kn:pay	eK/=2V
kn:pay before	^@,8&Z
kn:pay by	oBAA0N
kn:pay by dated	jOOOO6
kn:pay dated	F=?IIa
kn:pay day	bGHMJD
kn:pay debit	?mBKI2
kn:pay ends	Y<YKFC
kn:pay from	0KBLJr
kn:pay instalment money	nJMOO3
kn:pay lateby	_>1AOK
kn:pay money before	XJE@JO
kn:pay money by	a]FHJ5
kn:pay money lateby	aMMJM@
kn:pay money owed	iIOPN<
kn:pay must by	rHEEF.
kn:pay not	dD774Q
kn:pay owed	[3:F2R
kn:pay owed dated	M=JLFW
kn:pay period	<K<KLo
kn:pay received	3@KKIn
kn:pay starts	7^GN=U
kn:pay we	t;CIF0
kn:pay we by	[FAA8Q
kn:pay within	?IINIc
kn:pay you	U2:@4a
kn:pay you by	WE-5"b
kn:pay you money	m>KNN7
kn:pay you not	NM=GC^
kn:period	:CNO<h
kn:period already	aH+IFM
kn:period bill	EJCKIi
kn:period by	W@MN;R
kn:period ends	UFaGEA
kn:period from	6I^KIJ
kn:period insurance from	BChLK<
kn:period money	@:BLMd
kn:period owed	fKNNJ:
kn:period starts	<D;A?s
kn:period you	DK1MMt
kn:permit	<AMH+e
kn:permit by	1D^?cC
kn:permit ends	5BUD5Y
kn:permit ends dated	MNeMN<
kn:permit owed by	6IqG/7
kn:permit valid	EKbKE@
kn:permit valid by	EM~KG"
kn:permit you	3GmE3=
kn:permit you by	EN^H@I
kn:please	I=2@_R
kn:please before	UFTNZ6
kn:please by	P?HVf"
kn:please money by	qKDMC2
kn:please not	AN]DW8
kn:please pay	lIMMM8
kn:please pay before	sIFH@0
kn:please pay by	{IJJD,
kn:please pay you	iKKM?9
kn:please send by	JOILd<
kn:please tell by	OI76H^
kn:please we by	UKb;C)
kn:please you	V86BIV
kn:please you by	?L3?o<
kn:premium	bH?7=K
kn:premium by	S=:6Fa
kn:premium from	HEDIDj
kn:premium money	Y&?JJ[
kn:premium money owed	nIGNN4
kn:premium money paid	2EGNOn
kn:premium owed	L<9G1a
kn:premium tell	@LNONd
kn:premium you	bW<KC>
kn:price	>MK3;e
kn:price by	37N6Gd
kn:price by already	IM8JAj
kn:price from	KGBKHf
kn:price money	54DMNp
kn:received	"CMAD~
kn:received after	SD<IES
kn:received before	TI0[5S
kn:received by	gCCIP>
kn:received money	6GMNMl
kn:received not	fJDBAE
kn:received thanks	7NMNKj
kn:received you by	kJB@7>
kn:received you money	3BJNLm
kn:received you pay	6BFLJl
kn:received you tell	KK=HEf
kn:refund	">-CVr
kn:refund amount	<KKKAf
kn:refund by	[K>J9R
kn:refund money	K8]MLP
kn:refund you	1C?NKo
kn:renew	>S;V8d
kn:renew by	@;V[@D
kn:renew dated	:Da9CF
kn:renew from	JG=HFh
kn:renew itself	C7?8Fl
kn:renew you	@<W<YK
kn:rent	>FM5<f
kn:rent by	8Bd/XE
kn:rent contract	LNANKb
kn:rent ends	4BRE?W
kn:rent from	:FBMIo
kn:rent leave	@HaIDF
kn:rent month starts	7GQLHY
kn:rent owed	fD>KR9
kn:rent starts	<G@E>j
kn:rent starts dated	FNBOMd
kn:rent we	9Z:KE^
kn:rent year from	AN:NMk
kn:rent you	dDMHEF
kn:send	0314Jy
kn:send before	AEL;VV
kn:send by	RB4Gg>
kn:send form by	*I:XMa
kn:send money by	YAEJ0O
kn:send owed	7@DL[V
kn:send we by	MM:Va/
kn:send you	CD=I4m
kn:send you by	&HH<p<
kn:starts	:>">av
kn:starts by	LCeD0G
kn:starts dated	7HOKCa
kn:starts ends	:HtIF,
kn:starts from	9H[F?M
kn:subscri	2IWJDZ
kn:subscri before	8H0CXe
kn:subscri by	L8XWGH
kn:subscri cancel	JKbEKB
kn:subscri dated	?L:HJl
kn:subscri ends	0Ba<BO
kn:subscri from	JJ=LKh
kn:subscri goeson by	LNmCL4
kn:subscri if renew	HAX>GW
kn:subscri not	=LR^?D
kn:subscri renew	:[44;a
kn:subscri year	>GWFDO
kn:subscri year ends	MNfNN<
kn:tell	IVK+7d
kn:tell before	I>BXLU
kn:tell before we	@LB^UA
kn:tell by	.:H]]K
kn:tell dated	=L@H@j
kn:tell ends	aJZKF=
kn:tell from	DJ[J?M
kn:tell lateby	0GSYPB
kn:tell not	0GMbKO
kn:tell pay	rGNMN-
kn:tell we	V?8?YR
kn:tell we before	8J8Qj3
kn:tell we by	"EEnSA
kn:tell we lateby	8LS]M4
kn:tell you	a@JA>U
kn:tell you after	:N=KFk
kn:tell you before	@JY;e3
kn:tell you by	1H*Qa[
kn:thanks	1JEJCu
kn:thanks you	;MHMFj
kn:thanks you money	uCMNN+
kn:trial	*;8AMs
kn:trial by	=JZCKL
kn:trial from	KN=NFe
kn:trial owed	AGaJ[2
kn:trial premium	EFeLJ=
kn:valid	"8e5'Y
kn:valid already	DLgMK<
kn:valid by	=Ca:3Q
kn:valid by already	ZHQ95Q
kn:valid from	EDGJCa
kn:valid you	CKaKDD
kn:visit	:4"=an
kn:visit by	YDH9XF
kn:visit from	HMBMAi
kn:visit we	:JBJLd
kn:visit you	N@?ARV
kn:want	];)29]
kn:want before	=L7MI^
kn:want by	WACJe4
kn:want tell by	3KTPRS
kn:we	]O3?5g
kn:we after	dCHF2H
kn:we amount	aZBED6
kn:we before	CB9QiE
kn:we bill	6HFMIr
kn:we by	K>@ZaG
kn:we by owed	EeNNH6
kn:we can by	hKCYC?
kn:we closed	@I@K=l
kn:we debit	^^@FJ6
kn:we ends	,H=GDn
kn:we from	,i2F:Y
kn:we from you	i3ILM@
kn:we leave	7HDICf
kn:we money by	bHGKEC
kn:we money you	3>KLLi
kn:we must	LKaJ<N
kn:we must by	dK5VL3
kn:we new	e98G8N
kn:we not	J;R:De
kn:we owed	?AAF:p
kn:we pay	5>ALAq
kn:we pay by	FJCJ@a
kn:we pay you	3EKNLo
kn:we please by	XLRZ>A
kn:we received	0^JIER
kn:we rent	<I[LCM
kn:we send	LF[G;O
kn:we send by	:JEJ2p
kn:we starts	:FDJaU
kn:we tell before	EIPVR:
kn:we tell by	7FVSOO
kn:we tell you	AM@LHf
kn:we visit	aA@FPF
kn:we year	_HaK7<
kn:we you	<UF;WW
kn:we you before	8J+^aK
kn:we you by	^@V&p#
kn:we you debit	_;:MJK
kn:we you from	ILDNGh
kn:we you lateby	AG:Y>[
kn:we you tell	LL?MJe
kn:week	Y6L9GX
kn:week before	aKg:96
kn:week by	SG1@S[
kn:week from	CJELCh
kn:week starts	;GQHRS
kn:within	L<CU>Y
kn:within by	MH@GaM
kn:within week by	ZK>E6S
kn:year	H>R3Ac
kn:year before	?<,SdM
kn:year by	Y8WFOD
kn:year debit	;_INKO
kn:year ends	EEfF@H
kn:year from	1F=ICr
kn:year goeson by	NMcLM?
kn:year insurance	KU2LGf
kn:year money	dR4LH?
kn:year owed	dF?IV2
kn:year starts	UH=NJS
kn:year we	;^=HEV
kn:year you	J@ZFaB
kn:year you by	KIUQ,[
kn:you	LEG:Qc
kn:you after	M<eD;K
kn:you already	7=HETZ
kn:you amount	,Y=MFe
kn:you amount by	dHGGD<
kn:you apply	7ERK4^
kn:you apply by	ML]F[=
kn:you before	O3F:iE
kn:you bill	GV@IC^
kn:you bill by	PJ:[a=
kn:you by	E=VVUK
kn:you by already	:Ju9/8
kn:you can	8C>3Qj
kn:you can by	:Ed)LN
kn:you can from	DMDJ4r
kn:you can pay	eLAKK:
kn:you cancel	5@2]5f
kn:you cancel by	AJ7]IS
kn:you closed	SFPW<N
kn:you contract	8DiR8?
kn:you contract by	=K,g9b
kn:you contract ends	:FNBE[
kn:you contract starts	LK+GJu
kn:you cut	,@HGSa
kn:you dated	YA.E6^
kn:you debit	_W?KEA
kn:you debit by	Q8<E2a
kn:you debit ends	A9UHBW
kn:you deliver	CEbD2U
kn:you ends	I<l>L;
kn:you ends by	bKLCFI
kn:you form	OUDF*a
kn:you form by	8KAA>l
kn:you from	V[1C3^
kn:you goeson	:<aA9Q
kn:you goeson by	8KmG5C
kn:you if	/;JFJi
kn:you if by	5KSG>f
kn:you if you	;C@HdQ
kn:you instalment	NNhC?>
kn:you instalment money	5DLOOm
kn:you instalment owed	nIJNE4
kn:you insurance	>;U@?Y
kn:you insurance by	GJWI@Q
kn:you insurance cancel	>LcKJC
kn:you insurance ends	>IoAF8
kn:you insurance leave	EGUA>S
kn:you insurance renew	;>@DIg
kn:you lateby	E4IR=e
kn:you lateby by	fAd@8,
kn:you lateby day	?@lI?9
kn:you leave	S=f>0>
kn:you money	^]+E;B
kn:you money by	5?YC:k
kn:you money ends	XCaMM4
kn:you money from	>?AONk
kn:you money lateby	gNKKL<
kn:you money owed	;KHNKf
kn:you money pay	7KMOMj
kn:you month	MUQC@P
kn:you must by	CHX3d0
kn:you must not	9cZB?@
kn:you new	RX(@[J
kn:you new bill	=AKOLi
kn:you new by	=IMIaQ
kn:you new owed	:b@NUC
kn:you new visit	KKINd;
kn:you not	E8XDZO
kn:you not before	=JcZ5B
kn:you not by	:HRDRZ
kn:you not you	:?X?9U
kn:you owed	C5UG%i
kn:you owed by	VEFDf&
kn:you owed money	3ELNOn
kn:you paid	3G8LGw
kn:you paid by	1@bJBa
kn:you paid money	=NMPOd
kn:you pay	UL2@9Z
kn:you pay before	QF:C5Y
kn:you pay by	nEeA6(
kn:you pay lateby	gHB?:C
kn:you pay money	A9EMMf
kn:you period	KFab67
kn:you permit	ROLV7T
kn:you permit by	@HeEh'
kn:you permit ends	EIhJC=
kn:you please by	YHAE^4
kn:you premium	g@@GG>
kn:you premium by	jLIFB:
kn:you premium money	D:BLLd
kn:you price	>G[DIL
kn:you price by	[KKK=N
kn:you received	>CXI_B
kn:you received by	NK6CO]
kn:you refund	AKBG=g
kn:you renew	9=HNSZ
kn:you renew by	=LNL5a
kn:you rent	a-OBTH
kn:you rent by	5L^H9N
kn:you rent ends	?JNLIV
kn:you send	;@7AVb
kn:you send by	YJ5Bb=
kn:you send owed	8BFMVa
kn:you starts	9S+EXU
kn:you subscri	P4a26O
kn:you subscri ends	<I[FHN
kn:you subscri renew	>c1>GS
kn:you tell	%WF<Sc
kn:you tell before	JL<Ih6
kn:you tell by	HF:dY=
kn:you trial ends	FKkMK5
kn:you valid by	DKnC3>
kn:you visit	C>)C^U
kn:you visit by	@M_FIT
kn:you visit you	bHBKLH
kn:you we	Q/I34c
kn:you we by	3DT:UX
kn:you we from	KEDOFg
kn:you we you	>A4HV]
kn:you week	WERD9O
kn:you year	G8Y?7Y
kn:you year by	9KSI?a
kn:you year ends	EHrJC0
kp:after	KDS8ZP
kp:amount	Y^>@FR
kp:apply	Y<)ESb
kp:before	_AW8UF
kp:bill	uH2>7R
kp:born	'7J?Mm
kp:by	ROP@OR
kp:can	]7LCOQ
kp:cancel	&PJA?s
kp:closed	H5AAjN
kp:confirm	"4CA2~
kp:contract	EJ[^Q?
kp:cut	][:6LR
kp:day	@?P5^[
kp:debit	GcXWD=
kp:discount	6;@IMm
kp:form	BREIfG
kp:free	5I0XQl
kp:from	?L_HUJ
kp:goeson	.kJoM;
kp:guarantee	";r6DK
kp:if	>IDWaK
kp:instalment	tYPEB+
kp:insurance	@TiM4I
kp:itself	:pFa?G
kp:lateby	QKW:SK
kp:leave	5UHpKJ
kp:money	pX9H4P
kp:must	?<T=_S
kp:new	5_<NaV
kp:offer	*GQCCr
kp:owed	k_3:HH
kp:paid	[KJ<AT
kp:pay	pX@6LC
kp:permit	1:rHME
kp:premium	iaCP5?
kp:price	LTIZ=R
kp:received	C@JI<j
kp:refund	*BA9H~
kp:renew	@CTtB?
kp:rent	YDbLGA
kp:starts	AHhFa8
kp:subscri	NUJkT9
kp:tell	3LDOa_
kp:thanks	1N>>ad
kp:trial	>Qc]N6
kp:unless	O4^4XH
kp:valid	*GeP<M
kp:visit	G<U8cN
kp:want	:LShM@
kp:week	5ZP:kF
kp:within	0LX<aQ
kp:year	<VaTDJ
last	EBf;>l
n:!	QCLI5Z
n:#	ZFJCFa
n:%	L9V>=X
n:.	M]H>AT
n:;	KH;9Q]
n:?	A];Z<L
n:a	K:UK=^
n:ab	?O3=Kg
n:abbuchung	X^6D@0
n:abc	:E[ICK
n:abgelesen	BJDLIf
n:ablauf	UCeC=:
n:ablesung	FG@MEf
n:abo	GJa3@X
n:abonnement	=?FZ7a
n:abono	+;XGBr
n:about	4=NGN_
n:above	OM>MHb
n:abre	?G8J?j
n:abrechnungszeitraum	>J9ICo
n:abschnitt	?NAGaJ
n:abzug	cMJIH?
n:acaba	S=qA5(
n:accept	^C<Ae3
n:acces	:GgB==
n:accident	=FIKFe
n:account	R^5N=S
n:active	>H_EAG
n:activity	BL@JIe
n:actual	>G_F<Q
n:addebitata	=VBK@W
n:addebito	8s?HD-
n:added	-=9J@x
n:addres	=I.HIn
n:adeyemi	5j?GC<
n:admission	9K?E;l
n:admit	6CaJ<N
n:admitt	@J=MDm
n:adult	BCaH;H
n:advance	RC;KEZ
n:af	.eb9N2
n:afschrijv	=cEKHB
n:after	S>[;@Q
n:again	O>FAUX
n:agent	PI9CTa
n:agm	LC3B-g
n:agre	OBWA;T
n:agreement	AFJ=Qa
n:ahead	_C:GSF
n:aid	?KAIYP
n:al	D<RJNV
n:all	aUM=DH
n:alla	ODeHP8
n:alle	;DKDVW
n:allgemeinen	IL?GCf
n:allow	ODTE;P
n:als	RJYW:C
n:also	nN@Z9.
n:amount	d5BFAL
n:an	HIJ?Pa
n:ancora	>K_@Y=
n:and	NEaAHM
n:anmeldung	;G0AkK
n:anno	@DJEXV
n:annual	E>5<Sb
n:annuelle	@=TGBU
n:another	K?O=4^
n:answer	4K>28r
n:ante	^0DUb8
n:antrag	CI>E[R
n:anual	1DjE:C
n:any	V<ALNT
n:anyone	>MHMFf
n:apertura	@K=GXX
n:app	JB.Ta?
n:appeal	)I<<[X
n:appear	:LDK9m
n:appli	>F]HJO
n:application	0H/FY]
n:apply	8I:J9r
n:appointment	5BQGVR
n:approv	5BPDU^
n:apr	aC?E=E
n:apre	G@:>9m
n:aprè	@AeS5@
n:are	j9J;FL
n:area	LMHOEc
n:arequipa	BG@LEh
n:around	8:IE,p
n:arrear	FBCH;a
n:arriv	H@0A.{
n:arriva	SDbF>G
n:arrival	1<.Dj?
n:arrive	C8R<Ac
n:as	/OREDe
n:ascensor	bIMKJ>
n:asked	QF3F3]
n:assessment	KH7HLa
n:at	H>CAAp
n:attend	ZJCI;W
n:attiva	HLeGBG
n:au	M>SH?Z
n:auction	0K>L=u
n:auf	=7e86M
n:aura	BbDJWA
n:aus	,AUHGe
n:ausgabe	A@8KBk
n:australia	CMOMAa
n:auszahlung	+9>H8w
n:auto	OaIbB4
n:automatically	Y8A9F]
n:autopay	4m?FE9
n:autumn	M?YDCP
n:aux	>SXE=L
n:available	5BTB>_
n:avant	V1GaY?
n:avez	ZFIH].
n:avis	GCDC@d
n:award	[BND2O
n:away	L6N=Da
n:b	;2_?OP
n:baby	FE<H0m
n:back	D>C@]X
n:bail	AHfEG?
n:baja	>G^^6=
n:balance	HLJH@_
n:banco	[d;F@5
n:bank	Nn%AGJ
n:bar	7JEL?p
n:be	INa>DV
n:bedingungen	LK9GHh
n:bedrag	^>5=2Y
n:before	C:UAWX
n:began	4D0F?w
n:begin	=@"DSi
n:beginn	K6,BCh
n:beginnt	CI8K@o
n:begint	C@>FdD
n:begleichen	kGJEL7
n:behandlung	7KBNKo
n:bei	ZGV7JF
n:beim	OGBF;a
n:being	O>YL9Q
n:beitrag	3aEKET
n:bellinzona	[H9F@Q
n:below	E]?IUL
n:bereit	@EMD@_
n:bescheid	IJELEc
n:betaal	iJJ@98
n:betaald	Q?RA>V
n:betaaldatum	N:@DDZ
n:betal	:a/EEV
n:betalen	_@BB?K
n:betrag	eU:9:D
n:between	2FCJLp
n:beyond	=KfIC@
n:bezahlt	3BPIHi
n:bien	X?8HBY
n:bij	8SP[MG
n:bike	WFDJ<W
n:bill	J@JE;g
n:birth	IMGMKg
n:bis	F:[VVH
n:biscuit	@JOLIa
n:bitte	fALTR"
n:bleibt	CJJD5d
n:blijft	AE3H?n
n:bloccato	?G9GAn
n:block	CL;K^R
n:blood	:B:EXX
n:board	)D6F]a
n:boiler	O=RCTM
n:bond	BBXF:W
n:bonifico	O>AD?Y
n:book	;>V>Ea
n:booster	=H<K_M
n:born	AG?ICo
n:both	^J<IMS
n:bought	6:4E8y
n:box	D5S;+d
n:boxe	;E?I]R
n:branch	AI<G_S
n:break	LGJ?eC
n:brief	IG9@[b
n:bring	SF;BIW
n:brought	9EHKZZ
n:buchen	RmAED*
n:budget	CLIOJd
n:build	@K=MHi
n:bureau	IMKNCb
n:bureaux	HK?XBY
n:busines	]CRB:I
n:but	aK_D8=
n:by	aB@IaG
n:c	PEE=UT
n:caduca	49dA<J
n:caja	?C>I>i
n:calendar	aI9L[>
n:call	L4EMSV
n:came	LF6I<g
n:camp	/@7BdF
n:can	H=/>a_
n:can't	7IgJ7I
n:canada	G>a;6N
n:cancel	0B"sSF
n:cancele	FM@aGC
n:cancell	08CaNY
n:cancellation	;E8NYV
n:canone	R_7E8I
n:car	CBXC8W
n:card	FE[;KV
n:care	@E_E8U
n:cargo	KY:B<O
n:carol	DMFG?c
n:carri	7>HD;b
n:carta	As;GE+
n:carte	=Z1D>e
n:case	NDEeMF
n:cash	XB<E5V
n:cashier	CMDM>k
n:ce	LGSC=a
n:ceas	BElGC4
n:cease	<DhK@<
n:centrale	=Ba@3Q
n:centre	7LZEMQ
n:centro	FI@I_L
n:ceremony	>K@LXT
n:cerrada	GLCKBb
n:cerrado	CG?JBh
n:certificate	;AP?VT
n:chang	Q?BG/d
n:change	-?U@WS
n:chaque	?A8?Ti
n:charg	Ke%F=R
n:charge	=Q<4Ln
n:che	46S>UW
n:check	aM[=4G
n:chf	l56D3A
n:child	^D@LOG
n:chiusa	BJ;G;h
n:chiuso	AH<G=o
n:christma	EA6E5j
n:cierra	?;gA>G
n:claim	KX9@SX
n:clas	9=g<W=
n:class	AI?K=m
n:clean	9BMK<h
n:clear	a<,@<V
n:client	aD6[9G
n:clinic	2FGFYW
n:clos	S;V@JR
n:close	@9Uha4
n:cloud	EHXE@T
n:club	O?VMIL
n:clubhouse	RK?LaI
n:co	=DVJZJ
n:coach	IE>DSZ
n:code	HAWE+T
n:collect	aa%?>D
n:collection	aQGF<B
n:com	aBU=2H
n:come	LEI4?a
n:coming	S;/D/a
n:commenc	6B0F>z
n:commence	DG0GY^
n:commencement	@H=LAo
n:commission	BHDIAa
n:committee	YH;I2U
n:como	ONKa7E
n:complaint	BJAI;f
n:complet	3DbI7R
n:complete	:KIHUZ
n:completion	VE8J@U
n:compte	J^.^E=
n:compter	;C9I>v
n:con	@KPIE^
n:concert	CB;HP^
n:conclud	:EqE>3
n:conclude	AHiJC:
n:confirm	PI7GdF
n:confirmation	?E@E<i
n:constaté	:MJLAk
n:conto	6c<>8V
n:contract	0BSE9_
n:contrat	5C]3>S
n:contrato	:?;TLf
n:contratto	<DTL?U
n:contribution	MI<F<b
n:contrôle	DI5LBm
n:copy	7IRGEd
n:correct	:GFMIg
n:corso	8:qA4:
n:corte	PF>G9a
n:cosa	aaBCC/
n:cost	DJ>HYW
n:council	BGPH9a
n:count	@E;FTc
n:counter	U=LDSM
n:county	NL@M@c
n:coupon	RD5?1m
n:cour	7EYB6]
n:cours	?LCM[S
n:course	5I@I:o
n:court	R>R;NN
n:cover	LAW@:T
n:coverage	6BNAB]
n:credit	E:WF3^
n:cross	BIHNFd
n:crown	4F9IfD
n:cs	CMEMJe
n:cuenta	Ua5@4I
n:cumple	KFiHK7
n:cuota	DCDIGc
n:current	N=bESE
n:customer	HK:NJj
n:cut	hF4G6L
n:cycle	:?>HJk
n:d	1?UF;X
n:d'envoi	?KEKCf
n:d'hiver	IKOM>c
n:d'ici	g1FXN4
n:da	?WAMVS
n:dag	?@XAXM
n:dagteken	:F>LCs
n:dal	.SBJLa
n:dall	GHAC?f
n:dan	NT=Eg9
n:dance	AGDICd
n:dankend	D?HMKa
n:dann	HTGWa=
n:das	_MFa"C
n:dass	ON<HFa
n:dat	UI=V;T
n:data	?a<?3a
n:dated	NF<F@k
n:datum	N:E<N[
n:day	TEMJ<U
n:days	U7V6;S
n:dd	PE>L@a
n:deadline	N2)Mk>
n:deal	2A_ECR
n:dear	cCDDAD
n:debit	Sg%;9E
n:decision	5I>ATd
n:declan	AH>?Nb
n:declaration	=GRE[N
n:decorrenza	>ATH3_
n:deduction	x;:G</
n:deine	IL;<Gk
n:del	C;JJNc
n:delinquent	h;1GBE
n:deliver	BE7F^R
n:deliveri	>K?K?k
n:delivery	N@PC-]
n:della	<HWI@T
n:dem	V9T5BX
n:den	@NUJWL
n:depart	?K?MYQ
n:departure	<G:KRZ
n:deposit	U<8CFZ
n:depot	QM<JQZ
n:depui	PB3A4k
n:der	=RNLVP
n:dernier	.:HW.d
n:derrama	ca7JB.
n:derzeit	KGcHGG
n:des	Y8?G?Y
n:description	<DLJLg
n:desde	4P";7w
n:detail	%AaCdF
n:devi	FM=GZa
n:di	HA=]h@
n:dica	<HPKXJ
n:dicht	GKAJ?f
n:did	5L4KFs
n:die	<E<JRg
n:died	DMINHd
n:dienstag	:C;AeD
n:dies	C;i[9:
n:diese	TEY@RE
n:diesmal	9XDZHM
n:dinner	CF<FXT
n:dinsdag	RH=@dB
n:direct	-Z6@Qa
n:disappear	8?_I]?
n:discharg	_G4F<a
n:discharge	WI6I6W
n:disconnect	6GhNK?
n:disdetta	CF3eML
n:dit	X9Y:5U
n:do	d,Z;Q7
n:dob	9C8I;|
n:document	?I@KV^
n:doe	;HA^[>
n:doen	L9;BIa
n:domain	3CSADe
n:domiciliër	9f6B7M
n:donderdag	5<;BiB
n:done	D=G@Va
n:door	:?0T.w
n:dopo	BC3FbS
n:dos	ZT@HUD
n:dose	);3Fd[
n:dossier	CK=NEf
n:down	A@LBN]
n:dr	FA6G]R
n:draft	S[7C>Q
n:draw	*A7I4~
n:drei	KETA?[
n:driv	5H;DbN
n:drive	2F[CNN
n:drop	S<@BaE
n:dropp	>L:NDo
n:dt	a<9G4R
n:du	>AI@;v
n:due	Z9ABbI
n:dura	FNfEA=
n:dès	?@WD;Z
n:délai	UAJV9N
n:día	SNEV3S
n:días	Z?aIE?
n:dû	5FILEm
n:e	_AaBD?
n:each	ZX6F=H
n:early	EG2JBp
n:earn	=KUJBV
n:easter	:KAJSb
n:edition	BIHMHd
n:ee	>JDG<j
n:een	:@K=:i
n:eerst	?ZIIBV
n:eerste	?]TELL
n:efecto	<?E=6j
n:effect	/BaA6Q
n:effective	P?IC<^
n:eft	BJCKCe
n:ein	TWRZL6
n:einddatum	;:zB9'
n:eindigt	8:^?>R
n:eine	bIQ@AC
n:einen	_CaB<F
n:einlösbar	:DaA7I
n:einschließlich	VBCaP8
n:electric	[KGM?S
n:electricity	9C[CPO
n:elle	GQfJG:
n:em	3=YCDW
n:email	=H:STa
n:emisión	;G<KBu
n:emitida	JMBLMa
n:empiezan	GG>IM[
n:employer	DMDOKc
n:employment	DIHKDc
n:empty	GF-@Md
n:encaissé	8KMONh
n:enclos	?MIKNZ
n:end	E@UC=U
n:ende	P:XG8R
n:ended	*C6C>w
n:endet	F6aY(>
n:ending	NJi=9?
n:ends	&=rD6F
n:engineer	4A9JaV
n:enter	BJQF>_
n:entre	FFFK;l
n:entretien	?BSDaC
n:entrichten	_KKLH@
n:entro	h06_c)
n:entry	XGPF8N
n:envelope	iLFLU2
n:er	^J-G%X
n:era	:?@H@m
n:erfolgt	7VDIHd
n:erhalten	3=BIDq
n:erinnerung	CEFDEa
n:erstmal	?ae7D4
n:es	O9BaXK
n:esce	DB>J=k
n:est	L0O,Ah
n:estimat	9FFFN_
n:et	KP4B]P
n:eur	_Y/@2K
n:euro	^?%71b
n:even	WC6;I]
n:event	CL?LaH
n:every	EB3Fa[
n:everyth	9L>F?l
n:ex	DMHHJb
n:exam	-C8F]X
n:examination	0F5Iaa
n:example	<BnQ49
n:exchang	>I<LDj
n:exchange	:FAM>o
n:exercis	;L7JAm
n:exigible	i=BID;
n:exp	'.q9.;
n:expect	b9JC.M
n:expir	0;e@9P
n:expiration	0@wG>2
n:expire	=6eA];
n:expiry	*?nA>>
n:extend	<Ka<DM
n:extra	O::HTS
n:extraordinaria	XI@KGV
n:eye	CJ=MaT
n:f	@:OCWZ
n:factura	U;>F[H
n:facturado	ILHNMa
n:facture	JCBHDc
n:factuur	?HEMFi
n:factuurdatum	DEFKFf
n:fair	<LJMXR
n:faire	aLESA>
n:fait	AD7G7p
n:fall	e9A@0I
n:family	GHIMDe
n:far	8IgHBG
n:farm	9GIHAk
n:fattura	<==HCs
n:fatura	/GDJBr
n:february	eIFI?>
n:fee	[4/=<U
n:fees	v=0D=3
n:fell	CJ@K@c
n:ferme	]H?JCP
n:fermé	HJ8K@r
n:fermée	GGDLEc
n:fest	eBEIBD
n:fetch	IDZG_>
n:file	MN9=S[
n:filed	:K/GaW
n:fill	V?:K:Z
n:fin	K:W5/R
n:final	XKR:.M
n:finaliza	FIjGL8
n:financial	?LRLEX
n:fine	aA1CIH
n:finisce	<TsA7*
n:finish	%;r<"M
n:finit	@@r=;/
n:fino	P3ZWDF
n:fire	?I[K9O
n:firma	m>;A/<
n:first	YX*>KS
n:fissata	FBEDcF
n:fitt	I@3F5o
n:five	UIHD@U
n:fix	^M[H;?
n:fixed	5CaCNR
n:flat	)FTGM[
n:flight	;J:L7w
n:fly	2BV@[S
n:flying	XD;J;V
n:follow	PA2G3_
n:food	;GAM?j
n:for	IKB>Ua
n:force	2Bb@1K
n:form	S?(U_B
n:formule	D?BY<a
n:forward	7GBGZb
n:four	@EW@,j
n:fr	K]5Bj8
n:frai	5G7PdJ
n:fram	<FaJAD
n:frau	DH=J?e
n:free	=5I3If
n:freitag	YD8R]D
n:fri	Y:)I_D
n:friday	T:^ST@
n:frist	fC3<=M
n:from	@NFDEk
n:frost	YE9J=W
n:fue	@C8B@k
n:full	P?MBVR
n:fund	SBR?,Y
n:funeral	<H@J?i
n:further	WG7LJV
n:fällig	]PT<L3
n:fälligkeit	W/WB2M
n:fälligkeiten	h=FFFE
n:fête	]LLK?W
n:für	Z/"QNa
n:g	:G.ICs
n:gaat	Oe+;5V
n:garage	aIZF>?
n:garanti	>AW==S
n:gas	J@7ET^
n:gate	JITI6a
n:gave	PJ>H?Y
n:geb	CF@MBl
n:geboren	IGFJGc
n:gebühren	P:HGJU
n:geht	>6iU.D
n:geld	rR'/2F
n:geldig	EFJ<9_
n:geldt	@J.?Ao
n:generat	AIEF=h
n:geschlossen	AHhB5@
n:geschrieben	@IBLHf
n:gesendet	FH?G;h
n:gesloten	AG8G8p
n:get	Q>^;MH
n:gets	dPHAS:
n:gift	PE;H>Z
n:gilt	TAa4,N
n:giovedì	?B=Ue>
n:give	aE@R/N
n:given	UA'T&l
n:già	=C9A5t
n:go	j-K<#S
n:goes	WZX<.C
n:gold	II>JCf
n:gone	-B[D5a
n:good	E9c>%N
n:got	ZH4FPS
n:graag	cE:?a3
n:grace	nC>[>*
n:grant	LCIC8_
n:grati	:A24Zj
n:gratuita	@J9:cN
n:green	:JVJYJ
n:grundsteuer	fC>H@E
n:gst	<JFFHe
n:guarante	;FkF<=
n:guest	EMGI?b
n:guthaben	DIGIKa
n:gym	>[gKF9
n:gültig	AEXA8R
n:h	HDaE)R
n:ha	CD_G@N
n:haben	W<3A]M
n:had	H[1N?^
n:half	[Q(AYK
n:hall	1CODVZ
n:halv	Z?JMLN
n:hand	K@8YWU
n:harbour	<ALY6^
n:hasn't	XI@Y8S
n:hasta	T)YZNA
n:hat	=EJG4l
n:health	2[>AgM
n:hear	P@.TaL
n:heard	aK<J>W
n:hebben	BDAIGh
n:hebt	;=4BUb
n:heeft	?IIJHa
n:held	a?%F,T
n:hem	?HFK<j
n:her	T>5<XW
n:here	YEZ@FJ
n:herinner	IHFLGa
n:herr	@J@KU]
n:him	<F;DZ_
n:hire	O@YB9L
n:his	aB-@SW
n:history	5>FL<q
n:hold	X>O9NM
n:holiday	T?WD4R
n:home	FA9>Tb
n:honour	YJTJ>F
n:hospital	_EXKE@
n:hot	@FYD@R
n:hotel	BC9GWW
n:hour	DH@GJg
n:house	WFRF;O
n:hp	JK=KM^
n:hrs	?IQJ]L
n:huur	BB<HDl
n:hygienist	AK@LYN
n:i	BU[A8R
n:i'm	5IBJAp
n:ich	Q<Q>FY
n:id	<HUCcE
n:if	PB<9TY
n:ignore	4KCLFn
n:ihn	e]S562
n:ihnen	4AA8Vh
n:ihr	A8TFJ[
n:ihre	47MSZ]
n:ihrem	Va9JE;
n:ihren	6FVYZ?
n:ihrer	FD9D[U
n:il	@TEEQ]
n:im	7VQGNZ
n:importe	^@=?9P
n:importo	Ja@B@F
n:in	CC@GVd
n:includ	U@QWLA
n:income	6KFGaa
n:increase	6EIMMn
n:ingangsdatum	IH:KAk
n:inicio	?B7DT[
n:ins	GLINMa
n:inspect	<FUF>^
n:inspection	5<LBT[
n:install	:=?I@n
n:instalment	fL4C@E
n:insur	?ILD<]
n:insurance	5BE8>k
n:interest	H<WGA[
n:internet	FJ>JBe
n:interview	AJ8GaI
n:into	4?TI<k
n:inv	>IFMJi
n:invoice	KA<IDe
n:isn't	UJS7@R
n:issu	1F7I@~
n:issue	OCPF7W
n:ist	J3X8fE
n:it	aCIAEO
n:it's	];k@H3
n:its	R>W@HM
n:itself	WS?H8P
n:iva	;aaJH:
n:jaar	;8m20K
n:jaarnota	GE4HBl
n:jab	?J=FZ^
n:jahr	UTL=CN
n:jan	UH=MHP
n:january	MCEK>[
n:je	DZ13U[
n:jetzt	9YP88X
n:jeweil	_PLNN@
n:join	3H:F:w
n:jour	QCJ<aJ
n:journey	AJ_K9R
n:judg	DMDNCg
n:judgment	AMLONb
n:juev	?D?JdE
n:jun	gC>FA>
n:junta	F:5CcQ
n:jusqu'au	G+T]>P
n:just	PO1QWT
n:k	7AaG>O
n:kan	9?DML_
n:kann	AK?7fS
n:karte	??:IIn
n:keep	];AAKQ
n:keer	VR=C6X
n:kept	GJ?IWV
n:key	]C_CK7
n:keys	?GdLO>
n:kindly	[LEAb4
n:kitchen	YG9?ZR
n:km	<JCK>k
n:know	2GTZa(
n:kommt	5J5>]P
n:komt	W91@UP
n:konto	XS3V=C
n:kontoauszug	BLHLJd
n:kr	]G?KBH
n:krijgt	<B?@6q
n:ksh	jE=K9?
n:kunt	BJa3LT
n:kwh	@J^MIM
n:können	;MH5aS
n:kündigen	:K5hEQ
n:kündigung	8HHf0L
n:kč	dEBJF>
n:l	8>4I>{
n:l'agence	BF@XaA
n:l'année	YC?>3X
n:l'échéance	aD^@J;
n:la	RI0TQZ
n:laat	<D_HY/
n:laatste	T3VaA?
n:labour	=HhI:@
n:lady	TL;LFV
n:land	WI8F<c
n:landlord	aFAC;S
n:laps	2AaB<J
n:lapse	4G^GAM
n:larkmobile	BE<IBo
n:las	J=U?HU
n:last	K=P>3d
n:lastschrift	<NHJIa
n:late	Q9KC.Z
n:later	WCQOZ@
n:latest	eDF7LC
n:laufende	DGn:C7
n:laufzeit	CHn@A5
n:lausanne	IKFLFa
n:lavori	EKGEHb
n:le	HHIFMa
n:league	<KEKCg
n:lease	=6J7Pa
n:least	aGHD9T
n:leav	IMF2Oa
n:leave	=AGX#n
n:left	/=VE/n
n:leistung	9FLKLi
n:les	HQB/VV
n:lesson	L;V@OO
n:let	HJTUW2
n:letter	]@6@LP
n:letzte	O[46.a
n:letzter	Q6VQ3L
n:ley	AF5D@r
n:li	NGC<XT
n:library	OHVJ_>
n:licence	BFdBDG
n:licens	=ITCLS
n:lieferung	^CWG:J
n:lieu	;U4DXQ
n:lift	IDME2a
n:like	dJ^FW+
n:limit	XC8I=S
n:limite	cBTW>3
n:line	2HS<=^
n:list	8?H;R]
n:little	<JILAh
n:live	?L7JBl
n:llega	HJWI@X
n:loan	X9CCWM
n:lock	*2a=j4
n:lodg	>=5JXf
n:lodge	VK:IVT
n:loi	HLBMGf
n:look	PC5@WV
n:loopt	A3X26W
n:los	U8>ARY
n:loss	?NHMFe
n:lost	;FaHCK
n:lot	aI;J:Y
n:ludlow	JL@LHa
n:lundi	>I;]7c
n:längsten	aBW<<N
n:läuft	A?h9>B
n:lì	FJDNFg
n:límite	]?AYAE
n:m	.AeVGA
n:ma	FD2JcF
n:maandag	CD9XSS
n:maanden	;2YF>Z
n:machine	?GNHGZ
n:made	6A)AS}
n:mahnung	?EBJAh
n:mail	"9Z<Hf
n:make	aAMD)O
n:man	NH:DUS
n:management	TD<DWO
n:manager	B;7<Fj
n:manutenzione	EK@K-q
n:mar	RE@JCT
n:mardi	=?4DbL
n:mart	LA1>S]
n:match	3D:KWa
n:matur	R@hA8>
n:maturity	B@t>42
n:may	FIaE<T
n:me	a@/MRM
n:mean	X@>Ga;
n:medical	<GGHM_
n:meet	N?4EHd
n:member	IWJ7NT
n:membership	1?^6>U
n:meno	:;=BCp
n:menu	<I:K7o
n:mercoledì	UA:R[I
n:mercredi	@DPJdG
n:mese	:=ZD=X
n:mesi	?;c7:R
n:met	B<XYFN
n:meter	:ALDEa
n:midnight	VDaD7J
n:mindestlaufzeit	@?nDE8
n:mine	@LGLd@
n:minimum	KIeKGH
n:minut	<H>LAm
n:mir	iH2NBA
n:mise	;G>KCn
n:miss	UC2DQT
n:mit	(^X8aC
n:mitgliedschaft	JK[?HZ
n:mittwoch	]A9U];
n:miércol	@G:Vj6
n:mo	<C;aWM
n:moet	d;=JY9
n:mois	;I_2TK
n:mon	W;.9o@
n:monat	]XQDK:
n:monate	AFn?F4
n:monday	SO8GTV
n:money	r@>6/C
n:monitor	CJeKE?
n:montant	AgDJM7
n:monteur	?GBI]H
n:month	MZE@CV
n:monthly	aC2D8Q
n:more	6G[DLa
n:mortgage	0KZGB[
n:mot	2DhWJ<
n:moved	-BEB^^
n:mr	h@*BNF
n:mrs	6G4FTi
n:ms	ZK?M?Y
n:mulhearne	=F?KGn
n:mum	AKFEJa
n:muss	UC+aWC
n:mutuelle	GI?MMf
n:muy	R<S^;=
n:my	a?3<P[
n:más	_:9aG@
n:möglich	8E7_N_
n:müssen	FaX:T?
n:n	aMGF?I
n:na	>CZ]4N
n:nach	a?<@XK
n:nada	:]JP@Q
n:name	??J>gH
n:namely	dMLNH>
n:namur	HI?MFf
n:nd	P_9E>K
n:need	U;S-HR
n:neemt	DL>D5n
n:nella	MMHN=e
n:net	h=7F=>
n:neuer	B[EJ>Y
n:new	=^I@5^
n:next	[0b8KB
n:nicht	[T"^/P
n:niet	P5#[H_
n:nieuwjaarsborrel	JG=@l7
n:night	H?OAaG
n:no	FBLR=e
n:noch	=Bf0EM
n:nog	<>IW?_
n:noi	VR<Q1Y
n:non	_?DW>F
n:noon	UCUST@
n:normal	U]4J=I
n:nos	:@2W:q
n:not	I9P,Dd
n:note	=JBI]W
n:noth	J@-F.i
n:notic	=HBMAi
n:notice	">4p:b
n:nous	B?:ePG
n:now	^;M?DL
n:nr	>G7NGu
n:number	JB+=hM
n:numero	9:[>*Y
n:nummer	BL;IDe
n:nuova	CCaI>S
n:nuovo	@C9<Qc
n:nur	/@MUKa
n:nächste	,Y@B[L
n:née	JLILFa
n:o	W??@RZ
n:obra	ADQH8_
n:of	CKJDCh
n:off	QP_O;A
n:offence	.I9G?w
n:offer	6D,DXk
n:offic	CNFNHe
n:officer	?JRFdD
n:ohne	VJ5JYU
n:old	G@@D6k
n:om	DFSH=]
n:once	7HfJTD
n:one	TOP92Z
n:one's	2@KF6o
n:online	W@/Nf=
n:only	"@XVL[
n:ons	-@OLQY
n:ontvangen	F@CDCe
n:onze	WA<GBY
n:ook	>:O<@i
n:opname	KNKOFa
n:opt	:>7NcM
n:opzeggen	CHZZ8:
n:orchard	NI;J?e
n:order	AYN?6a
n:ordinaria	S@9Dm8
n:ordinarie	lAIKM5
n:ore	8Fc[<A
n:original	<K@MAk
n:other	RH;HLW
n:our	Y?QNLL
n:out	FFW>2_
n:outstand	iKALE:
n:ouvert	IJ=H<i
n:over	H0d="U
n:owe	UH=I=Z
n:own	>K>GO^
n:owner	HD<I8j
n:p	:@VBg@
n:pack	;IFJ[S
n:package	VEgHC5
n:paga	tJ@FB-
n:pagada	6=MGCg
n:pagamento	/NKKMo
n:pagar	jI?GE8
n:pagata	a?7DBU
n:pagato	YC5BA[
n:page	E@CJbS
n:pago	Ja7DAO
n:paid	XCND?V
n:paiement	Ea<@GP
n:panel	AIB]=[
n:paper	9J8I6r
n:papier	D>=K<m
n:par	Ea)c1I
n:para	A8MIQb
n:parish	XLHK9b
n:park	.D;AVc
n:part	g/.MIJ
n:parte	=^UC8P
n:parti	QATI;S
n:partir	.N@X0k
n:partire	KH2HHp
n:party	AF=@*n
n:parvenir	PI@YMK
n:pas	U=-@4l
n:pasado	^>8J=S
n:pass	-@R=0b
n:passport	9F7FUj
n:passé	8@LF8e
n:past	aB]F?<
n:patient	?GTJ>]
n:pay	fM<F<M
n:payable	a;6E@P
n:payer	QGZ;@P
n:paying	UGL@MN
n:payment	]Y)D8S
n:payroll	9@ACYj
n:pays	MH:I>a
n:payé	Y?=JCT
n:penalty	cH@F=D
n:pension	MTAG8^
n:people	7MIJ:k
n:per	<O>SM^
n:period	HCFQBf
n:periode	AEJ??b
n:periodo	>=YB;a
n:person	CJJNJe
n:phone	LH48@o
n:photo	PJ<JJZ
n:pick	5;-AdZ
n:più	TA8]?N
n:plac	(@7Bba
n:place	KAID:e
n:plan	;TSLXN
n:plann	@a:?CW
n:play	5GTH7Y
n:plaza	<CAGAi
n:plazo	88[7Ua
n:please	bEG[=I
n:plot	CJcI=F
n:pls	jMGK>6
n:plus	SCbPN;
n:pm	PAOU]@
n:point	9FKH[T
n:poli	5?a@?K
n:policy	6?TAAa
n:polizza	@?GC:b
n:poll	@JDK<c
n:pool	?IYF=U
n:por	R[C<YH
n:port	EJFK;b
n:portal	5CHSdC
n:post	O>*D=f
n:postmark	gB5D7F
n:pour	f/0Q_?
n:practical	ILaK=K
n:praxi	FO@H?f
n:pre	8d<J^;
n:precio	=EB?=i
n:prei	;C/>5t
n:preisgarantie	;D_>5K
n:premis	5HlA==
n:premium	Q;aD=P
n:prend	AEgEA?
n:prepar	6E:IAt
n:present	EVeG;B
n:previou	6E5ICw
n:previsto	>aGJJM
n:pric	>I5D7q
n:price	KS=@.d
n:print	P>E?<^
n:printemp	AH>AY[
n:prior	<MT?Da
n:pris	JMCJMa
n:pro	]BTC>E
n:process	?F=LBj
n:prochain	SV:Ie4
n:prochaine	C?FK]M
n:produc	FFDNJc
n:programmata	ILEM=f
n:promotion	GI?MLa
n:property	ZB9IZT
n:prossima	CU>H9^
n:prossimo	2d;@Z=
n:prot	IMGOLa
n:protect	4IlC8>
n:protection	HDmKA2
n:prélevé	BdHKM;
n:prélèvement	Y]4@7@
n:prévu	U;HNB[
n:prévue	DG8CQb
n:próxima	JXR@)X
n:próximo	SaRVF;
n:public	:MDNGk
n:publish	BE<NHj
n:pump	VD6GZL
n:pune	FLEMEe
n:purchas	2FPKBe
n:purchase	3FNHCe
n:put	eGMD5L
n:période	EKAJKl
n:q	BLGN@i
n:quarter	a=.D>S
n:que	[0KAEQ
n:qui	DVL8D^
n:quote	b?.B:a
n:r	R>@C0a
n:rabi	4<DCfD
n:rais	5FGKGk
n:ran	BK0KDp
n:rappel	<F;I7p
n:rata	O[=D7O
n:rate	]?Q@7N
n:rating	XK>LDS
n:rd	WU5D>Q
n:reach	R<VP=U
n:read	+<C=Wf
n:ready	C:6D/q
n:receipt	/F7DHp
n:receiv	?;:UBn
n:receive	QEW<LN
n:reception	]LDaE>
n:rechnungsdatum	:HFKHl
n:recht	HJIMKa
n:recibido	BGGMHd
n:recibo	4c9B@L
n:record	SA?F3c
n:redeem	CGM?8b
n:reference	OG=LSV
n:refresher	7IVD9Y
n:refund	,D<GTl
n:reg	ALGL<l
n:register	A76Cc[
n:registration	M@_?2J
n:rehearsal	9H>FSZ
n:releas	LG:MH[
n:relevé	446>Jr
n:remain	MFc>LB
n:reminder	2HBK<r
n:remit	^J?I@L
n:ren	9FXHEQ
n:rendre	NB@Bk0
n:renew	OVEJ%Z
n:renewal	1:TM2X
n:renouvelle	IJd?L@
n:renovación	:<ZW8E
n:rent	XR4?RP
n:reopen	<G8G=n
n:repair	1EWD5[
n:repayment	k;9A7>
n:replac	9IXH:b
n:reply	5CEHMa
n:report	L@BG?h
n:request	DF5M^R
n:requir	X=i@78
n:resident	BINU=Y
n:rest	[CLI3T
n:resta	<I2Z8e
n:reste	SHAe<G
n:restmüll	EKHNFf
n:result	DJ;J?j
n:retir	DK9M?m
n:return	&A9QfV
n:rev	:FBJ=m
n:review	*9.@ar
n:reward	<EaLIK
n:reçu	5B^AEY
n:rhône	GIEJGe
n:richiamo	BIFMCg
n:right	OH0EaU
n:rilasciato	EG9J<m
n:ring	RF64SW
n:road	9DaC?M
n:rond	YN276a
n:roof	4JHIQZ
n:room	I=2;eO
n:rota	:K;IOe
n:round	^D9FNL
n:row	=KVKFT
n:rs	O?<G6^
n:run	L:MCTS
n:runs	AKU@7Z
n:régler	dFGGDA
n:réglé	P9BEId
n:réglée	@UHJKT
n:résiliation	7J5fEK
n:s	+AdCPI
n:s'achève	GGrCB.
n:s'arrête	GHeJA<
n:sa	@FOIYO
n:sabato	6<SBo/
n:sail	KC^I9G
n:sailing	FMKMKa
n:salary	LU7MDW
n:saldo	E5BHEd
n:sale	4N'DG{
n:same	U[3FUJ
n:samedi	<ACFaG
n:samstag	GK@<aM
n:sans	LDPQc3
n:sarà	;<<H[Z
n:sat	L:";hG
n:saturday	^I@@a>
n:saving	G]7J@]
n:saw	?H4KDm
n:say	^?/UX7
n:says	C7^C-U
n:scade	c7e>;'
n:scadenza	dWSS-/
n:scaduta	7?CLJl
n:scala	;C5HcG
n:scan	=C;G^N
n:schedul	Uf0?.?
n:schedule	i8AGb.
n:scheme	=F[HEV
n:schließt	DDm<<5
n:school	K@"Q<m
n:schreiben	GM8a=_
n:schriftlich	JNRTU;
n:schrijven	Vc?C><
n:screen	<J[L^B
n:scritto	>H?@Qa
n:se	9OX"H]
n:seal	>IaKJC
n:season	'AO7R^
n:second	n>9A)D
n:secretary	DH7Wc;
n:section	@F[IUD
n:security	EHTK<Y
n:seen	LH:E7g
n:seit	@@1A@{
n:semana	BK=H<i
n:semester	JG>LF_
n:semestre	@DfF?B
n:send	a?Q:4V
n:sent	5C9G9z
n:sera	/aJ<,[
n:serv	>G9E<n
n:servic	3GFAIk
n:service	)<W>Ca
n:será	8KJ>Fa
n:session	S>/AVM
n:set	a41=AW
n:settl	aD.E4^
n:settle	xE1>03
n:settlement	tGCJA-
n:shall	O:Z@=N
n:shar	;L@JaM
n:shed	9CXKTV
n:sheet	5LFLXg
n:shift	OIYJ;O
n:ship	a:7H?Q
n:shop	H9Z:/X
n:should	:>K='w
n:shout	:K=[d4
n:show	OD<J4g
n:shut	B>UAJW
n:si	dAFBXF
n:sich	;JL:fQ
n:side	6J;J=o
n:sie	M:FTWP
n:sign	:>8KGn
n:signature	4A^DHN
n:signé	8C[<IX
n:sim	TF:DDh
n:sin	P4X6PR
n:since	6D#G<~
n:sind	H==5Qc
n:singapore	9FBLaH
n:site	aHRJAE
n:six	Y@5>dC
n:slip	6FdYO;
n:slot	8I<HTa
n:sms	CGDa=P
n:so	k79TM<
n:socio	UKCI=[
n:sofa	CJINIe
n:soit	hBUAQ+
n:sold	4I3E5t
n:solo	DL6>Dj
n:somit	DGbGAI
n:somme	P9CFGW
n:son	_:X<,D
n:sonntag	>I=YXN
n:sont	?ILMJc
n:sort	aL=F8Q
n:souscrit	KI:IHf
n:spend	/FhBDD
n:spent	WAmH5+
n:splatnosti	cF@D@A
n:sportello	;JaE>V
n:spring	V>:F>X
n:spätesten	P:8f7R
n:staat	EZ19>e
n:staff	2J<ILj
n:stand	F:J8:f
n:standard	BHGGHb
n:start	TD9AEa
n:stata	D>@MFj
n:statement	@B@IDp
n:station	4GKDT_
n:stationnement	=C]I=O
n:stato	B>?H=k
n:statu	>KTKF_
n:stay	(@V:(b
n:stefan	JK]L?I
n:stellplatz	=KcIDG
n:step	NF>H^N
n:still	b>;USD
n:stop	L7p8+A
n:stopt	E>l;?8
n:stor	CIALCg
n:storage	?F>DOl
n:store	NI[GZ>
n:street	3E,FSf
n:strom	;M?LDi
n:student	1G6J?v
n:studio	B:LR<^
n:su	QK=8RW
n:submitt	RH:HWM
n:subscription	LaNK6J
n:such	UJ:H@^
n:sum	iJAJD?
n:summary	9IALLf
n:summe	Q<IFFX
n:summer	R>/@^U
n:sun	:@3E_P
n:sunday	Y7/QeA
n:suo	CTVF:O
n:supper	9G@JQg
n:supply	CFAKKf
n:sur	S[A:DI
n:surcharge	iMEJG8
n:surgery	[J?I=U
n:sweep	=DfKB?
n:switch	5>^AAP
n:sábado	BA?Gi@
n:t	48WaJJ
n:table	HI=L4l
n:tag	6@XXQM
n:take	aMB<"W
n:taken	MTE=JW
n:talk	<KTF=^
n:tank	;G7IVg
n:tard	V?KSTE
n:tardar	a;4aHC
n:tarde	W9Ra:8
n:tardi	TA<^?K
n:tarif	6?UCAa
n:tariff	@CaIAF
n:tarihi	cB8G=C
n:tarjeta	QQ7:?[
n:tax	VJRD4M
n:te	a?E]8K
n:teacher	CL6HT^
n:team	:HNHbE
n:technician	BJ<J7m
n:tegen	k:R<T5
n:teilbetrag	L5CGEY
n:teilen	N??VEX
n:telefoontje	AHa]6:
n:telephone	8D;C>l
n:tell	3FCba"
n:tempo	aF7A=Y
n:ten	O5RWND
n:tenancy	;E:GAn
n:tenant	4DQEIb
n:tenzij	VI:h>6
n:term	7>a<9b
n:terme	AAtG=.
n:termijn	RaOD8A
n:termin	h;*=@G
n:termina	P8o;38
n:terminat	8ApC69
n:terminate	@Eja<9
n:termine	Q:hHN4
n:terrace	?I?LZP
n:terug	8C=@aP
n:test	+=C?Nk
n:text	8I<@[R
n:th	PA?L8a
n:thank	1LJLDt
n:that	OMRVb:
n:that's	s;Z?-(
n:their	GF28:p
n:them	7>Z<]J
n:then	PCIG9]
n:there	9AVF/c
n:these	ZA^NM3
n:they	*?iE0G
n:they're	aIaK9C
n:third	PLHL@V
n:this	[B8DF^
n:three	b6QF8F
n:through	;1lD%L
n:thru	27h?8H
n:thu	>F9D_S
n:thur	G?P@QU
n:thursday	Z:0VZI
n:ti	;[TF>I
n:ticket	+<V:hC
n:tiendra	HF@MH_
n:tiene	9JD^RS
n:til	8J^KBR
n:tiling	KB>NJ[
n:till	O;Y69V
n:time	aK;O<N
n:timetable	9I6E?r
n:title	DLAK8n
n:to	G?dASN
n:today	8IOLId
n:told	AM@ZXM
n:took	>I6K>k
n:top	KUJC4Y
n:tot	49PMHb
n:total	I.;DDd
n:toute	=IR;7a
n:town	XFBK6X
n:trade	GJ=MKf
n:train	:H]H;P
n:transaction	OE?I:_
n:transfer	H;UE<[
n:transferencia	M;9=?^
n:transport	<YCLJX
n:travaux	CJFMEd
n:travel	KD_A,M
n:tre	Q@]CCN
n:treasurer	cF6H6N
n:treatment	>IQKaI
n:trial	7BDF=j
n:trimestre	V=BBVL
n:trip	*@RD1a
n:troi	J7IJI^
n:truste	:NIN?m
n:try	c99H<K
n:tu	5a4DaS
n:tue	=E8HhF
n:tues	fC7EVB
n:tuesday	N4*NcL
n:turn	>IL@6h
n:tussen	<C?K<o
n:tweede	XU=E3X
n:two	Z=[9VA
n:término	@Eq@A3
n:u	^1IWAP
n:uhr	7ARB*g
n:uiterlijk	^+<Za/
n:uiterste	_<ADFE
n:ultimo	aO3<5W
n:um	fLD?=H
n:un	U:PCIW
n:una	_DMS>B
n:und	J@UT;W
n:under	7AKX8e
n:une	N]GF:T
n:unit	<;fBHJ
n:unles	_J@_9<
n:unpaid	^<4F:N
n:uns	,RO]NE
n:unser	BCU<:d
n:unserer	INGMDb
n:unterricht	_B?HUA
n:untersuchung	?MFLJc
n:until	;=gCAU
n:updat	4BXAA[
n:update	dD6F?Q
n:upto	_CcF78
n:us	G=A]OV
n:usage	EN@MGe
n:use	?;h/<N
n:used	,?gA5T
n:using	9IbD;Q
n:usted	e@>C9Q
n:usual	]:CMHY
n:utrecht	EG:JCh
n:uur	IME]S<
n:uw	"2QHLc
n:v	1B2FWd
n:va	]8aDR9
n:vacacion	GMAHCb
n:vaccination	5EIFiF
n:valable	=C[=/R
n:vale	4Em@X8
n:valid	=AXABX
n:validity	5>]@4M
n:valido	FMiGD:
n:valt	@H[FAP
n:valuation	9G;JYU
n:value	1B3FbV
n:valuta	5CC>Hn
n:van	7GN@:n
n:vanaf	1OL="n
n:vast	;@KTYQ
n:vat	8a=IKI
n:vehicle	@CaK>U
n:vence	k2f@3*
n:vencimento	Oa7DHK
n:vencimiento	bJa=66
n:vendredi	D=OWNL
n:verliert	KIaLI?
n:verloopt	@?WE=T
n:verrà	<eLG[2
n:vers	9<=HTa
n:versement	>86B<l
n:versicherungsbeginn	IICIAc
n:versé	ADFMFg
n:vertrag	4?QFKY
n:vertragsbeginn	DC-AGu
n:vertragsende	;<]^8;
n:vervaldatum	j?:JCB
n:verzeker	<BG=Db
n:via	QY4C4Y
n:viern	cF4^S2
n:vigencia	@GQE>a
n:vigente	HLbJCC
n:vigor	8DVG=X
n:village	<J<JcE
n:virement	AEJLKf
n:visit	I?KBKa
n:visita	FHJC8c
n:void	3ClH??
n:volgende	L/;CUS
n:vom	9G8FA~
n:von	a.e46P
n:voor	]H=GaD
n:vor	LCKF7_
n:voraussichtlich	:C<JDn
n:vorauszahlungen	t=EGG,
n:vos	Y3FE9P
n:votre	5a9YVR
n:voucher	@LRLHS
n:vous	R,=HgG
n:vrijdag	[8a?W7
n:válida	;D]A@M
n:válido	@LYB@Q
n:vóór	J-GOdD
n:wage	R=7H9Y
n:wait	cL4IOE
n:walk	?K6I6p
n:want	d;2/KJ
n:war	UB7E/a
n:ward	;H:MAn
n:warehouse	BMHNFd
n:warranty	>E^F;H
n:was	3E.JB~
n:wash	>IWL<^
n:wasser	[;9H>a
n:watch	>HU>8X
n:water	JF6C5r
n:way	6B>L>q
n:we	NaHFLJ
n:we're	EC[F7Z
n:website	@B^JYD
n:wed	U>1?dC
n:wedd	YH7JVK
n:wednesday	U?-IdH
n:weds	YECL^@
n:week	I;F<T^
n:weekend	>J9LBm
n:wel	YIUW48
n:well	8[[K;P
n:wenn	UIJa;C
n:went	7=4KDw
n:werden	Ma1>/I
n:were	GE8H:h
n:wet	DI@L@h
n:weten	AGTVS6
n:what	SHCFb@
n:when	]a@AFC
n:which	ZM<4bI
n:who	DH/SR]
n:wie	Y?IMTJ
n:wieder	<B@DbH
n:wij	FP2IZS
n:will	HIW>Aa
n:wind	7IaE@K
n:window	SE:H=[
n:winter	4E8G1v
n:wir	@hFHGL
n:wird	Ad;9&[
n:withdrawal	ba2A]2
n:within	DA;H0h
n:without	aD=0^K
n:wochen	WLa;A7
n:won't	9BQGBh
n:wordt	ZP*9Ea
n:work	2BT@ZS
n:workshop	LM>MKe
n:would	=?3C+x
n:wrap	?KULDW
n:writ	>M:aW8
n:write	9L;eT6
n:written	P='XOY
n:wrote	ELKNMa
n:wurde	;=*C<{
n:wäre	EI4HEm
n:x	ADBMKk
n:year	E<N=5i
n:year's	BSTL9S
n:yearly	<;FEDj
n:yes	?I4DGj
n:you	M>:L?k
n:you'll	(GaG5p
n:you're	a@?;EX
n:you've	XJVJW=
n:your	SU@@JX
n:yourself	hKFJ??
n:yr	1VbH=A
n:z	PG=JBX
n:za	FB9=aL
n:zahlbar	U=8A@Y
n:zahlen	tIGDD2
n:zahlung	VB:@=Z
n:zaragoza	CI@MHe
n:zaterdag	<D@CcF
n:zeg	AG?^@T
n:zeitraum	;E0FBw
n:zelf	DD[Ch0
n:ziehen	U]DGB=
n:zijn	Q9*a?]
n:zo	SHFD@_
n:zondag	9DGbf.
n:zone	3IKI?f
n:zu	e::@7K
n:zum	E<UBTW
n:zur	=B:ATZ
n:zwar	W@?]5Q
n:zählerstand	GL=CaU
n:¤	gNAC>P
n:ª	U;>I<^
n:º	Wa6F7;
n:à	N;XFWG
n:ça	cHVFD<
n:è	=FS.hF
n:échue	I8FHEb
n:échéance	XE_=;>
n:édité	DEBMCh
n:énergie	GHCJFg
n:était	6G;IFm
n:été	?72S@n
n:être	>EGS=a
n:última	>AR><]
n:über	EKjK>7
n:überweisen	L>CDB]
n:überweisung	HC<C;a
n:übrigen	8=QCXQ
n:त	cHBJE@
n:थ	cHBJE@
p:!	:<F6]k
p:#	bMMCIS
p:%	KGX?9Z
p:;	CT98_W
p:?	%>D}Z>
p:a	<UPPSS
p:aan	LN]^9F
p:aangetekend	HJd?<J
p:aangifte	<EOGbF
p:aanslag	UE@@a@
p:aanslagbiljet	EMGNIb
p:ab	=TITVJ
p:abbiamo	^E;@9b
p:abbonamento	@RVW5S
p:abbuchung	49:UeD
p:aber	ZAQ:WH
p:abgabeart	@IAMDj
p:abgebucht	;_JAa;
p:abgelesen	JN=LEe
p:ablauf	:BR>0a
p:able	G[?M_A
p:abo	<:4_ZO
p:abonado	KL_J:O
p:abonar	f=?LEA
p:abonnement	KY7i6P
p:abono	5ZIDbL
p:about	)GO5nN
p:abroad	3MZJ^V
p:abschlag	MX>F=Q
p:abschläge	_aELF9
p:academic	[D;HAK
p:acc	ChGMB:
p:accept	P?:?%n
p:acces	>K>M]S
p:acceso	@FaE<Q
p:accident	?G?I;m
p:accolta	RAAK?X
p:acct	AOMOOb
p:achebe	EJ<LV[
p:acht	2BMA0q
p:acorn	bH=L>O
p:act	MLDLEb
p:action	AW;Y8d
p:actual	a^:BBE
p:add	aI8KQQ
p:addebito	(JHP0j
p:added	U:>]TH
p:additional	^VGNK?
p:addres	;BV?Jb
p:adjust	<E8LVf
p:admin	aHILBD
p:administration	AGBMHe
p:admission	OI3I(n
p:adult	M<i=2?
p:advice	1HAMIr
p:af	0i<@LE
p:affect	:[?JPe
p:afschrijv	><Gh:?
p:after	TNFCaC
p:ag	YG?K=N
p:again	S1EO^J
p:against	EH[I7S
p:age	>D2JNl
p:agence	;H<F8n
p:agency	ZB]DO;
p:agenda	EG;HYR
p:agent	7HgG8L
p:agm	aH2EON
p:agre	^9WEFF
p:agree	aLIOEP
p:agreement	E5NLcK
p:ahead	.<AUnI
p:ahoy	?NRL8f
p:ahí	[@;S5^
p:ai	B8a8;V
p:aid	CD_Gh1
p:air	>OYN?Q
p:al	APSF=_
p:alarm	0B_?_8
p:all	HO;AW]
p:alla	SVDD+a
p:alle	VC6LQV
p:alleen	ED[Ic4
p:allegato	fE]H67
p:allemaal	aJCK>P
p:allen	EBPK5b
p:allotment	UM:HaE
p:allow	]=SWV=
p:allowance	7aaKNB
p:almeno	CCSB;a
p:almost	43aL@c
p:along	4GVJPY
p:already	8CaO+i
p:als	RGK7TP
p:also	1SI4bT
p:alte	VZ2>_A
p:alto	FNHO9k
p:altogether	GbGLDK
p:altri	;52O:t
p:altro	3QCmDC
p:am	<IT8aM
p:amount	@WIJLa
p:amt	U@[B8K
p:an	@GSB4l
p:anbei	6VQF8_
p:anche	(IJHRX
p:ancora	mSYJ/6
p:ander	DV@HTM
p:andere	WX.g6<
p:anderen	9H:GSZ
p:angekommen	<EMDYQ
p:angepasst	>LNNMb
p:angestellt	>M<KSV
p:anke	4AP@Qf
p:anneli	d9a@R9
p:anni	,1Q;UZ
p:annika	9aMIaB
p:anniversary	DJlG88
p:anno	5UYX=I
p:annual	UZS>DK
p:annuelle	@dS@>G
p:année	0[5^PU
p:another	EXDa6X
p:ans	7=Y8_J
p:answer	UK<HPX
p:ante	NTW1;R
p:anterior	DXOJ:[
p:anticipación	=LBV_H
p:antrag	;DRBN[
p:anual	VEE[7M
p:anulada	.S<G:k
p:any	"X8VMt
p:anyone	8JSG6e
p:anyth	/ZSUa?
p:app	UO>d+J
p:appareil	<G_LFM
p:appeal	7JDL3q
p:appear	SI:JWa
p:appli	RD7]*a
p:applicable	Qa=NHM
p:applicant	8JHHZZ
p:application	UP>DYO
p:apply	5ISHFf
p:appointment	NF@?6h
p:approv	8J1CUl
p:apr	SH0H@d
p:apre	=ICMf>
p:april	G_Z>;J
p:aprè	@=P8Fb
p:apt	<KLMDc
p:aquí	VG<GaB
p:are	J<VCaH
p:area	CFOL>c
p:arequipa	@GALCg
p:around	:G=IdL
p:arrear	e80G;I
p:arriv	9YFCFa
p:arrival	>F;<k@
p:arrive	Y9SX%V
p:arrivé	HZMKb;
p:arrivée	@J<9]S
p:art	DXAe[:
p:artikel	:FOE[O
p:as	LT7>P_
p:ash	ANMNLa
p:ask	XDXEW@
p:asked	Y>IPKQ
p:asks	>NTa7K
p:assess	gGCM@=
p:assessment	q>.DZA
p:assistance	:NTCM^
p:association	0cKLUL
p:assur	9FaIJO
p:assurance	SJ8TXF
p:así	"aNO5a
p:at	IBIKdM
p:atención	DGKJBb
p:attach	8MBIda
p:attend	4J4B]^
p:attestation	FLDLFe
p:au	FSIIaG
p:auch	OZEZ&V
p:auction	J]=C2^
p:aucun	]Sj:@,
p:aucune	6a7WMX
p:auf	cQIE5Q
p:aunt	[@aY9=
p:auparavant	MNhII8
p:aussi	W>M@WK
p:authority	;RaIFM
p:authoriz	EH6KIk
p:auto	_QN?BH
p:autodraft	aBGKAI
p:automatic	.rBME9
p:automatically	ZT?d3J
p:automatico	LXaD;C
p:automatisch	7_1ZMP
p:automatische	AE3FWf
p:autopay	6l<KGD
p:autr	NG>JZR
p:autumn	;DRK@d
p:aux	85R=E_
p:available	ZDWJ=H
p:avant	<QO7SW
p:ave	aL?MBR
p:avec	"FfS3U
p:avez	hZ.c8/
p:avis	DR>E=f
p:aviso	IS>>XV
p:avoid	4FGMb^
p:avon	:?>9_a
p:avviso	a?SIBG
p:award	"9hC/f
p:away	P=A5Oa
p:aydın	Z@GNLN
p:ayuda	.::DUi
p:az	bKVJ<>
p:año	"aLRLM
p:años	#,R9[X
p:aún	FGDNi7
p:b	D9XGcE
p:baby	;KeIX=
p:back	?V:MT[
p:bad	CHaH8V
p:badge	N?rA17
p:bags	:ZLD@^
p:bail	>@cP7I
p:baja	4POKbH
p:bajo	2A1^6a
p:bal	dB>K@C
p:balanc	QG@NBb
p:balance	H5HJ9j
p:balcony	<J?MaQ
p:ballot	<I@J[N
p:banco	iPRB(?
p:band	TK;L9^
p:bank	NX4KN[
p:barca	aEYI3F
p:barn	LDbIGD
p:base	YK:Ed;
p:basic	<[4IGg
p:basta	GJ@G@f
p:batch	GK6H:k
p:bathroom	bNLLX9
p:bay	PJ6L;n
p:be	BSE:^S
p:beach	HNEMCd
p:beatrix	IM>Hg>
p:because	9UZEVT
p:becom	[K<H?V
p:bedankt	C=XBXJ
p:bedrag	JOO;TQ
p:been	KEf9FK
p:before	fDH:=O
p:beforehand	?MGaSE
p:begin	a1U;JD
p:beginn	8?fEX?
p:behalten	AIo2P2
p:behind	eCJ?Q@
p:bei	<8Z/H_
p:beim	@D]@SD
p:being	BBY9WN
p:beitrag	SZ:YOF
p:bekommen	RGEE:^
p:bel	8?MBUW
p:beleg	7HKNDm
p:bell	IKGI3e
p:bellen	HFGL=d
p:below	Z@CBJT
p:ben	[U<HDN
p:bene	AHVA=V
p:beneficiary	@L6NJm
p:benefit	B;4CFy
p:bent	EV(2fT
p:berechnen	k>8Ea5
p:bereit	9H8@=q
p:berth	RF+X5o
p:bescheid	@[ALDS
p:besoin	eE:@4T
p:best	^IJI?J
p:beste	ENF1XW
p:bestätigen	@HHD=d
p:betaald	fOMPV3
p:betaalt	gY9=4>
p:betal	aL]J[8
p:betalen	UOL1AV
p:betrag	X7H:XO
p:betreibung	AFhKY2
p:beträge	4b@I?U
p:beträgt	bRD?8J
p:better	?JUH<a
p:between	<Z=8Qa
p:beur	1:HMIr
p:beurt	:R>Gc?
p:bezahlen	_JCL]<
p:bezahlt	PS-=]L
p:bic	DDIMJd
p:bien	69P6XW
p:bij	-JL8fN
p:bijdrage	ZZ8D?S
p:bijna	BG_Da9
p:bike	PIiBc+
p:bill	kU-BAG
p:bin	;[HNIY
p:binnen	#RS2Fa
p:bins	KK:L=c
p:bird	:LCE[R
p:birth	9ITJaK
p:birthday	?LVJ=[
p:bis	IW4HTX
p:biscuit	IC=@eW
p:bisher	S]6=TO
p:bist	EJZJ_:
p:bit	LaQI3L
p:bite	o?JNM3
p:bitte	DI2ENg
p:bleibt	KM9Q+f
p:blijft	ESO[6M
p:blijven	3JYU1Z
p:blk	;LZNHQ
p:bloccato	@CYIGQ
p:block	TF<IMY
p:blood	)=?E[_
p:blue	QFiJ:<
p:board	fS&GFK
p:boat	AIWLa@
p:body	?LMOJh
p:boete	aI<KCS
p:boiler	ICaF_3
p:bolletta	QX5KD[
p:bollettino	k;La19
p:bon	KHG@9a
p:bond	O5BOQa
p:bonifico	_>LB<L
p:bonjour	47M7^Z
p:bonne	FJ<D9l
p:bono	1Bc>K@
p:bonu	4B@HUh
p:book	OI8:^U
p:boot	;M@MDk
p:booth	ZNDM;Z
p:born	9D:IVa
p:borrow	fM@L9B
p:bote	?@e?9F
p:both	Zc;IJC
p:bought	N8u<'0
p:bovengenoemde	LCAFGa
p:bowl	UJUGc4
p:box	HP=aGS
p:boxe	9GVEAY
p:boy	_FDLa=
p:boîte	5Ua=SJ
p:bramble	JI^@W8
p:branch	'EKaSX
p:brandt	FDUE6a
p:brauchen	DEIaBO
p:bravo	F?_JCR
p:break	jBDX-?
p:breakdown	9aUNLQ
p:breakfast	?J=DY^
p:bridge	e?7KCB
p:brief	6<N<]Q
p:bring	5WLDlC
p:broadband	A?OT_B
p:broken	P@BM9b
p:brother	iC=H7F
p:brought	PIRJ<T
p:btw	W][CZ.
p:buchen	G]aL=>
p:budget	W]8J_<
p:build	@CcJCG
p:buiten	FA[K>T
p:bulletin	XCj6:8
p:bundle	@M_Ma3
p:bureau	RB[G6Z
p:burial	gFKJ>8
p:bursary	#GQH=z
p:bus	YFUU0J
p:but	x8<IL5
p:buy	?C&BJz
p:buyer	0aCK>e
p:c	A8ORP[
p:c'est	GK[B9X
p:ca	=@P@Ia
p:cabin	aM@K?P
p:cabinet	@=?IEh
p:cada	L;LH=d
p:cadeau	O7]A7X
p:caduca	?IV6?a
p:caduff	KL?KId
p:caffè	aJV?X9
p:caja	-UO7Ba
p:caldaia	ATMB@X
p:calendar	<_J[<O
p:calendario	>Z<CcA
p:call	R[hUK.
p:calle	DHbF<M
p:callum	<MYLCU
p:came	L7aB@T
p:camp	e?4Aa;
p:campo	>J:DVZ
p:can	SOVQ@L
p:can't	N=N=VS
p:canada	?K^L=J
p:cancel	;YSg<F
p:cancell	9H0=.~
p:cancellation	:a^aA;
p:canone	?cd@'B
p:cantidad	^?a:6H
p:capital	IU[R0R
p:car	P^=DFX
p:caravan	VMOM>W
p:card	N?mU=>
p:care	@E;B]Y
p:carer	>KaK_7
p:carga	;B<f?L
p:cargo	+oPa'C
p:cari	>D:EVY
p:carico	eO>D;C
p:carol	JK5JZd
p:carpet	<M<I^]
p:carri	2VLM_F
p:carrowbeg	@GOJUS
p:carry	^:WKY8
p:carta	0aCJNa
p:carte	:.sDA;
p:cas	>DNIAd
p:casa	A=H]QS
p:case	46>O,{
p:cash	Q=D>@a
p:cashier	>LAI1r
p:caso	X[.8aD
p:ce	"DVQNW
p:cello	?KaNa=
p:cent	T>_V.C
p:center	IN=LHf
p:central	V^ZF:<
p:centre	:GR]NP
p:certificado	?CZJGS
p:certificat	CJWJ@Y
p:certificate	"F]>K]
p:certificato	EKVLa@
p:certify	FKFNDf
p:cette	9a3P_L
p:cfa	_KBH>J
p:chambre	EEY>GU
p:chang	KR*iJV
p:change	G7_83W
p:chapel	ANHOGe
p:chaque	?KF]JQ
p:charg	Y:QF3Y
p:charge	vM4K:?
p:chaudière	7ARI[I
p:che	CVTL?R
p:check	QYE8YJ
p:chemin	JLFLBa
p:cheque	he;;E,
p:cher	[AW?@L
p:chez	;VSXME
p:chf	ad^W1+
p:chi	LIG2aM
p:chiedere	>DXCb>
p:chien	?GRBWW
p:child	aB@;h7
p:children	9IJHWY
p:chimney	KDjK@5
p:chip	?DaJ<E
p:choos	2eIKGP
p:choose	9G?5dY
p:chose	UXIK>K
p:chosen	6gCJ;V
p:chp	TJEL?_
p:christma	dAAEDO
p:church	gH6H/F
p:chèque	S;6>:_
p:chère	EI_J>K
p:ci	%GNa9X
p:ciao	3:a6OP
p:ciclo	GWVMZ?
p:cierre	@:bI:G
p:cimitero	>K:G:o
p:cinq	KJOI@]
p:circolazione	AAOJ<d
p:circular	QN?M^B
p:circulation	EM7MFi
p:cita	6B6AbK
p:city	?J5JEr
p:claim	"7E>b|
p:claimant	CI6JPe
p:clas	<5a9g:
p:clause	KOSa>M
p:clean	@E1CUj
p:clear	hN<<6J
p:clearance	^KJL@I
p:clerk	>MDMbM
p:client	YOQ9PK
p:cliente	.IXDUR
p:clienti	B@THTM
p:clinic	4E:D[S
p:clos	?<?R[Z
p:close	]OQA(I
p:club	U?8PRY
p:cm	9E:LQi
p:co	GRQE8Z
p:coach	I?TDbA
p:coast	BLDMIg
p:coat	FI<K8m
p:cobertura	XVG=4X
p:cobra	VHCY<S
p:coche	^B2N8W
p:code	:M:VDi
p:col	?KH@Ae
p:cold	[I;Na?
p:cole	AUBMGa
p:coli	;J?AT^
p:collect	NLJT>Z
p:collection	bT>BA?
p:college	?HaF4Z
p:com	_F4I[D
p:come	aS"NWN
p:comedor	V8CI@W
p:comincia	;KU?aA
p:comme	;<CTHg
p:commenc	8LaJVI
p:commencement	<KHMG_
p:comment	=JTCUR
p:commission	8ANHX^
p:committee	SH>J]M
p:common	>]cMF<
p:communication	IM?NKf
p:community	HNHNEb
p:como	(XMWQI
p:company	7BS>Pb
p:compensation	2B;LCu
p:complaint	9L@MCj
p:complet	,DaE:a
p:complete	?E]G;J
p:completion	Y_aJ=8
p:compreso	ZX;;JS
p:compte	-MXUMP
p:compter	<CJG_L
p:comptoir	CF@Di=
p:comunicamo	3PJKHi
p:comunidad	];E<YL
p:con	OT:SRR
p:concepto	L;<MJa
p:concern	?N;L;j
p:concerne	@F_NFG
p:concert	RMa@I6
p:concession	bGPCEA
p:condicion	CUOE>X
p:condition	GHAJ:k
p:condizioni	AB>AV]
p:condominio	bH@H>M
p:confidentiality	KN@MIb
p:confirm	"7XBNd
p:confirmation	DK9K9t
p:congratulation	2IBJLq
p:consent	FJ^G?R
p:consideración	BG^F@O
p:consommation	DKBgE8
p:consumo	LK<FFe
p:contact	8KbG>Q
p:continue	BE<JQf
p:continuent	;fFJ3E
p:conto	(Z:?Vj
p:contract	f2c_*3
p:contrario	LGJJn1
p:contrat	=HF]OW
p:contrato	J4KVNW
p:contratto	;aaRI9
p:contributie	j<;@<J
p:contribution	QhFO/D
p:controllo	JDW?^@
p:contrôle	>Gb@1W
p:cook	JO?NFf
p:copertura	GIBMDe
p:copi	^La=T:
p:copie	+a<HEi
p:copper	EL_E@S
p:copre	FT?E?b
p:copy	AHTI3b
p:cordial	IM>LFg
p:corn	]L8F6Y
p:corner	MZ:I<V
p:corporation	FL?NMd
p:correo	6aPBUJ
p:corriente	Da?Lb9
p:corso	9FRUPP
p:corte	a?<IBL
p:cosa	8a6=3a
p:cost	oS1ZA6
p:costume	rGEG?0
p:cotisation	qT.:N=
p:could	c:A68Q
p:couldn't	fFNJH>
p:council	^UIR8F
p:count	XJ2IcB
p:counter	hC;a7>
p:country	:M?@Ve
p:county	JF=F[X
p:coupon	dB,W3g
p:cour	5SRVPK
p:courrier	:El;W7
p:course	^;D>RE
p:court	^F=A@X
p:cover	RaaL*A
p:coverage	OGgH?=
p:cr	,FGL5v
p:crat	7bEL[@
p:credit	UKME"Z
p:creek	;KALaO
p:crew	;^@NES
p:cros	AD]K?R
p:cross	SD8KRV
p:crown	a?QGOA
p:cs	>LCLBk
p:cuatro	<C:BQ_
p:cuenta	WEafE2
p:cuota	a^<a"=
p:current	=9SCJa
p:currently	?H[JYD
p:curti	EMAMKb
p:custom	EK@H?e
p:customer	]@;CD[
p:cut	^>9E-e
p:cómo	X=T:;V
p:d	R7aA4T
p:d'acier	>TEIEa
p:d'ici	ACJ@Ja
p:d'un	9=J<Re
p:da	H^DUa@
p:daar	9Z?a3T
p:daarna	;OFR_J
p:dafür	<I4a<e
p:dag	3@(QcR
p:dagen	,3O7aY
p:dagteken	BJZK?P
p:dal	d?a*Z6
p:dalla	UAUD2T
p:damit	_dD^@4
p:dan	7B2MMg
p:danach	NRY#?Y
p:dance	cL@KV@
p:daniel	@_WL;I
p:dank	?=>@bJ
p:danke	AFMG@b
p:dann	U^:^+N
p:dass	D:NJG_
p:dat	VKWQW9
p:data	"AZGA{
p:date	jGLBQ@
p:dated	3D@G9{
p:dati	5^>KGZ
p:datum	X8H>JO
p:daughter	VIQK8W
p:day	_B+<S]
p:days	S1TNSJ
p:deadline	5I9MGs
p:dear	;LAB[g
p:debe	[C<D7a
p:deberá	DEZaa1
p:debit	"~IOJ7
p:debt	iA:AR8
p:dec	>J>LBh
p:december	XS:7*a
p:decid	EMML>]
p:declin	dHCE8P
p:decorrenza	.@gBQC
p:deduct	EV8K@f
p:dei	J;:9iH
p:dein	1X1Y=f
p:deine	?_NE<P
p:del	WJM:XI
p:delay	<LBM?k
p:delen	K4AH]T
p:delight	:KDKEf
p:delinquent	CHIM?d
p:deliver	D@B?Jd
p:delivery	?H9E6o
p:della	M;LKIZ
p:delle	3@F@6v
p:delphine	ELZK?M
p:demand	qIAKC2
p:demande	AF<C:m
p:demander	BCIMJa
p:demeure	fHT;AD
p:dental	SJQD5W
p:dentro	ZC3B0h
p:department	@JZIHQ
p:deposit	i:;@II
p:depui	SCR93X
p:der	8GFLW^
p:dermot	@LFMh<
p:dernier	]<dB9>
p:dernière	:adF<=
p:derrama	b[0C+@
p:des	P4B7eK
p:description	(=CLE}
p:desde	^Q8X0Y
p:deshalb	Q99HaL
p:desk	M;MY[G
p:despué	5VNBYO
p:detail	-BIGOi
p:deux	F8S@aN
p:deve	HIaAGE
p:development	aMBI@M
p:devez	aH9C?]
p:devi	PF<G?c
p:devuelto	T?H;?_
p:deze	8>:AU^
p:dezember	XM=H8W
p:dhr	>BTHDT
p:di	QGK@YN
p:diary	ZMEMe5
p:dice	aP/B;P
p:dicembre	9BWJC_
p:diciembre	j9L25F
p:did	VEZF<J
p:didn't	cESEE?
p:die	CSP8]L
p:dienst	?F6H=p
p:dienstag	;H4@dH
p:diese	=C9JaL
p:diez	a@1C/g
p:difference	FfCMI=
p:different	7G=We<
p:digital	YHLK>Z
p:dinero	@F7^1j
p:dinner	0B_;9d
p:dir	N;a?XA
p:dire	8UZU;K
p:direct	'rAPBR
p:director	-A9Ias
p:diritto	=GaG_;
p:disc	@LcIIN
p:discharg	eCFOMH
p:disclosure	FMDLKd
p:discount	9F]MHW
p:discretionary	VE>ONR
p:disdetta	7ARIIX
p:disfrutar	FGDNi7
p:district	JH@GYT
p:dit	R4"Z7g
p:dite	BM<gY4
p:dividend	">;Jaw
p:dlamini	HMBNDf
p:do	PE+?aU
p:dob	9AaG4O
p:doc	CK@MIf
p:dock	>M9D]T
p:doctor	OF5CTY
p:documento	AH@KAh
p:doen	-Y"_Ia
p:does	5^U4MS
p:doesn't	hB@Ed-
p:doet	LJ]G]:
p:dog	YUZ:9E
p:doing	4J6X^a
p:doit	GI8H:n
p:dollar	JC]C8L
p:domain	P9a8.H
p:don	VH>:XZ
p:don't	aIIO7N
p:donc	CNX3PX
p:donderdag	FI>C=h
p:done	ERE7ZS
p:dopo	0CG4Wc
p:dos	"HM6Y[
p:dose	-=4GOr
p:dossier	F4<@Sg
p:double	RGY8]=
p:douze	8@^U4S
p:dove	<^SICI
p:down	U;@T&^
p:dozen	GM7MLk
p:dr	<80>[j
p:draft	aC1HYN
p:drain	QIBE;a
p:draw	E@:F2o
p:drei	R/KEh?
p:drie	K1_6:[
p:drive	7FCFgH
p:droit	NAha/:
p:drop	]@4H5W
p:dropp	AL;LZa
p:dry	PF@I3h
p:due	U>?CNZ
p:dues	Y@8FUI
p:duración	+Pl@<<
p:durata	6@oG:B
p:durch	:E6^f6
p:during	X[PH:J
p:durée	=?gEW9
p:dus	RVO0;_
p:duty	rD>I48
p:dwayne	AJgMG;
p:dès	8CIFk<
p:débiteur	2F>LIp
p:décembre	e@J<W@
p:décompte	=?:EYZ
p:délai	QN6EJ^
p:démarche	BaAK=^
p:déménagez	>L<a=Y
p:dépôt	BIDJ>e
p:día	QV=03i
p:días	Z:^@EI
p:dû	_H2>6T
p:each	]AMP?M
p:early	TCRG;S
p:earn	6ASH^K
p:earning	<KHNKg
p:east	8J9LMr
p:easter	3H?HKn
p:easy	KI3IZR
p:eat	;MaL7a
p:eb	JMYM?L
p:edificio	C<IG_L
p:een	2LIUUS
p:eens	CM>9]T
p:eerder	GIQK?_
p:eerste	A8N74h
p:efecto	0_mK@0
p:effect	8DJI;k
p:effective	>8j9-H
p:egregio	CKKKEb
p:eigenaar	>GkJE:
p:eigenanteil	fLMMJ=
p:eight	YGVJ;K
p:ein	KJ^[8K
p:eindigt	GFU[@M
p:eine	@>Z.Ga
p:einem	>=PL;e
p:einen	3Ze7GA
p:einer	CE-C[[
p:einfach	^P?G:K
p:eingang	<FZA?S
p:eingegangen	ICBB>i
p:einkommensteuer	HMHOMa
p:einmal	SWTY7E
p:einschließlich	=Y;?[M
p:election	GG=Ke@
p:electric	,HXLHi
p:electricity	ZH?L>T
p:eleven	9GfHQH
p:eligible	9LKMFi
p:elke	CJi=N=
p:elle	;?eNLB
p:elm	TK>N>_
p:else	PDN@WP
p:eltern	;GO@C_
p:email	<IMIXZ
p:emessa	=KLONe
p:emil	Z?^?3H
p:emisión	JOYM>Q
p:employ	MK8MPb
p:employee	1G#I>~
p:employer	.>V>aR
p:employment	-EADZm
p:empty	XJ=EB_
p:enclos	_:%DSZ
p:encore	S?2?^Q
p:end	RK_M>E
p:ende	5J(aeR
p:ended	:J@GQh
p:endet	86VTEO
p:ending	,h]COI
p:ends	S1[RQD
p:energy	7SYD5a
p:enero	YLc88>
p:enfant	>FPKCi
p:engineer	WF:KKU
p:enjoy	=^8KI_
p:enough	=K6iIJ
p:enroll	aBEJ@L
p:enter	VCZ>EK
p:entonc	MB=@Pa
p:entrada	?GZPWC
p:entre	H99;Qf
p:entretien	>S:I_D
p:entri	YK@_S6
p:entro	b<aGEA
p:entré	MGdDW9
p:equipment	:Y_8YB
p:er	R9DPUS
p:era	_@>95^
p:ergibt	a;AIKR
p:erhalten	D??</p
p:erinnerung	K:*X3k
p:erreur	^BS@=J
p:erstattung	<ICJFf
p:erste	MTTF2T
p:ersten	aRYB3G
p:erteilt	hNRD;6
p:es	8=QGCh
p:esa	@fDLFA
p:escrito	BCV@f:
p:ese	6PD>^R
p:essensgeld	aTEMK=
p:essere	BK6G/r
p:esta	7;a@IN
p:estado	H>^AHR
p:este	4GQSZJ
p:estimada	B1Q@WZ
p:estimado	*=aE0a
p:estimat	qG;JV.
p:estimate	VG3K:_
p:estratto	=EGK?h
p:está	PVVR%Q
p:están	1A:AXg
p:et	J8ZJET
p:etwa	@FHCLd
p:eu	LB?IAa
p:euch	CFPV?X
p:eur	pP"=+M
p:euro	dW4PJF
p:even	[<Q/VH
p:event	7LFLFa
p:ever	HMFW@_
p:every	,;8ZZa
p:everybody	@L@M_M
p:everyone	/IVa;V
p:everyth	NG?GI^
p:examination	oF6I0?
p:example	/PaV+R
p:exces	ICCK=a
p:exchange	YM;KRI
p:excursión	ZHB?[B
p:exemption	=LaMXB
p:exigible	kF9F9I
p:exp	>IaL>K
p:expect	7H?Cu,
p:expens	8];LFa
p:expir	Y7fG=;
p:expire	;FZ=aA
p:expiry	S:jC/7
p:extend	"AkR'O
p:extension	eF7FT@
p:extra	aM?>2Z
p:eye	DKDEBk
p:eyes	7[>HRX
p:f	]6I@?W
p:fa	8WCTTO
p:factura	WVO?'V
p:facture	oS-?2I
p:factuur	Q6X?EP
p:fail	OKTIa:
p:fair	?N?^GX
p:faire	NaDR^:
p:fais	>DIDaK
p:fait	79WOi7
p:faktura	Z=7B:N
p:fall	b9<@HO
p:fallen	FRUL=Y
p:faltan	aKGB[@
p:fam	9C[ICM
p:famiglia	BXBE6e
p:famili	bE.HUI
p:familie	N;V@'[
p:famille	@L_HGM
p:family	T6X9d;
p:far	eJJD8M
p:fare	F=K7Xa
p:farm	LHaK4G
p:fattura	W(F<LV
p:fatture	@K9LEm
p:fd	>NZNKM
p:febbraio	@B:_5]
p:febrero	[[OQ=<
p:februar	UAMT?R
p:februari	BB8c;R
p:february	9:<a<i
p:federal	aECMJD
p:fee	fLGJEC
p:feeling	:JC]a<
p:fees	iP5?)G
p:feet	?K=Lf>
p:fehlen	]I?BQO
p:fehlt	iE;BE?
p:femi	?JHN7k
p:fence	aDZH<A
p:fermo	:V;CRS
p:ferrante	INIOGb
p:ferreira	7LQMGa
p:ferri	m?@IB8
p:ferry	UKaJC=
p:feste	DI?E<k
p:festgesetzt	m>:J<C
p:fetch	Wa?KV>
p:few	78@FSe
p:fibre	QEEG>c
p:field	QE7?aK
p:fiesta	LN@OLb
p:fila	15X9'i
p:file	UHNF?T
p:filed	@LJMFc
p:filing	VL8MIf
p:fill	Mf0V*S
p:film	IaYG>D
p:fils	=I@NJl
p:fin	U<VXY=
p:final	9aEAO]
p:finance	h>@L<>
p:financial	BOMOMa
p:finanzamt	BF?JGe
p:finch	6aIK=Z
p:findet	6B.@Mk
p:fine	g?7J]@
p:finger	R][IN6
p:fino	*TYACX
p:finocchi	CX:M>Z
p:fire	1?aAZD
p:firma	1XPZES
p:first	YP8?B^
p:fish	>IaH7Z
p:fisioterapia	4C9>Re
p:fit	aHLLHJ
p:fitnes	=KbE>J
p:fitt	6CK<@k
p:five	W>aC(G
p:fix	4Fa>DU
p:fixed	Q:sNK+
p:fk	AEHJGc
p:flat	a3]5U8
p:fleur	EKDEKa
p:flexible	8K3GfH
p:flight	HD3FIf
p:flood	?COH2k
p:floor	EAJIKc
p:flown	aFbL>9
p:flue	VK8MGa
p:fois	^67DaG
p:follow	_4JPKM
p:fond	jQELI6
p:fondo	Y>EMYJ
p:food	9DaF^B
p:for	VO?TPL
p:forfait	=Y;f4E
p:form	AT4Qs6
p:formulario	;ER:SY
p:formule	1]]94S
p:fort	GG:MGj
p:fortnight	]J[HW6
p:found	EIaK>J
p:four	V:]B@M
p:fr	KU1Wk=
p:frai	kCFU?;
p:frau	@LT;GY
p:free	?L2ACv
p:freeze	P<@E;d
p:freitag	<JCKT_
p:fri	<>:C[T
p:friday	DNCALa
p:fridge	8FJGcI
p:friend	T8PC'[
p:frist	VTG?VM
p:from	7FYFM^
p:front	H>GWNV
p:frozen	aMLJ=I
p:ft	aBWIN=
p:fuel	aE>MH[
p:full	R:aQM@
p:fully	2HD?Yl
p:fumi	=AeEa6
p:fund	aW@D=J
p:fuori	=FHH:e
p:furniture	DICLHe
p:further	1ELVW[
p:fällig	>JHF3j
p:fälligkeiten	ahAJA)
p:fällt	IMCNHe
p:fête	@AT=XK
p:fünf	CGWG=X
p:für	RUOR@L
p:fürs	2EY?U[
p:g	PESE3V
p:g'day	=JML[Q
p:gaat	PaLUT:
p:gafa	KN?NMc
p:galette	E:IN@k
p:ganz	>ERP]D
p:ganze	@DNX>X
p:gar	CI<a@[
p:garage	^5KO+V
p:garantie	5=V?Bc
p:garantía	@CPCGX
p:garanzia	;H9BVZ
p:garden	ET=A][
p:gas	0@QDMa
p:gasto	cBCH@P
p:gate	ER]>[@
p:gb	J:R<LX
p:ge	@EaK*a
p:geachte	N9I=LZ
p:geb	FI9J<q
p:geben	CX<a6T
p:geboren	DFXL?a
p:gebühr	S6^G@V
p:geehrte	LSOB8W
p:geehrter	@FV?PU
p:geen	R9H^DQ
p:gegen	XL>H[H
p:geht	4P*[cF
p:gekündigt	:Af;2E
p:geld	29AZ6i
p:geldt	^?Q>ES
p:gelijke	Sc=C:C
p:gemachtigd	?cIMJ?
p:gemeente	2DYB0m
p:gemeinde	9L<IQc
p:general	:HIGUW
p:genitori	K@5IWV
p:gennaio	^=_GT;
p:gentile	@?T5J]
p:genügt	IE[I<V
p:gesamt	k@DF==
p:gesamtbetrag	CDDLKa
p:geschlossen	CJDZa<
p:geschrieben	JIaC@F
p:get	.3NO"r
p:gets	bD0CSF
p:gett	9DaHIT
p:geven	FJ[ZY9
p:gewoon	C]1aU>
p:gibt	3AV3Bg
p:gift	)9fW1N
p:gilt	2Z*RbO
p:gimnasio	@PPG@W
p:giorni	=1X3WR
p:giro	aFFM]9
p:giustizia	KLDNIa
p:give	[=NQEM
p:given	U:M;YF
p:giving	'^>CSg
p:già	bNBAGH
p:glas	=GaM<H
p:glass	FL9FKd
p:gli	2;K;Id
p:gmbh	LH>L@c
p:go	YP=WNM
p:godelieve	bIAFa5
p:goed	<SQ?;_
p:goes	Ja9LSM
p:going	*>aZ+W
p:gold	=]2Z>Z
p:gone	IT0Y*e
p:good	F:b<HN
p:goodbye	;M9LAl
p:got	>AKOR^
p:gov	<IBI=j
p:govern	=LGNJk
p:graag	_YSXA4
p:grab	@Hl=:=
p:grace	RKW[<=
p:gracia	K<c5TH
p:grado	GL?MGf
p:grand	8I7Z;c
p:grant	<ATF5d
p:grati	FZ:0Gg
p:gratuit	9BMe;J
p:gratuita	4F=^^D
p:grazie	@@AKcD
p:green	?AmC>;
p:gros	=FZK=b
p:ground	VH8HOT
p:group	[@7LYI
p:grove	SJ@N7c
p:grupo	?FDK:k
p:grüezi	ILcJI@
p:gst	aH:I6a
p:guarante	?GaKU=
p:guarantee	@K^K[B
p:guest	5F6LgD
p:guten	=HKG<a
p:guthaben	'T7B]m
p:gv	MNtNJ.
p:gwen	;IJLD_
p:gym	[VQPD@
p:gültig	L<[a8D
p:h	RDI,VS
p:ha	JU73Jh
p:haar	8@R=ZR
p:haben	MQ7C"n
p:hace	BS7J;e
p:hacer	6E3Y[P
p:had	fHaX>3
p:haga	4=MKBd
p:hai	;ZHa4H
p:halbzeit	HLFIaB
p:hale	^M?NAL
p:half	q<7E8L
p:hall	L@LPdA
p:hallo	R:c94N
p:halv	nTAK>+
p:hand	Z?9RBZ
p:handl	Y=HNJZ
p:hang	[Fd?:=
p:hannah	KJ:MEi
p:happen	jV;6HH
p:happy	_Id[=6
p:hard	6D8aST
p:has	QDQ6B_
p:hasn't	^JaC67
p:hast	@]QCb8
p:hasta	??G6Pe
p:hat	7[A.U_
p:hatchback	?LYMAV
p:haus	XJDLa=
p:hausratversicherung	ELaI8L
p:have	8TQFcP
p:haven't	B<l;^2
p:having	?KaMBV
p:hay	WOa:[6
p:hb	?KGDHa
p:he	IK<JWU
p:he's	QMXH]?
p:head	hTWG43
p:health	6C_E]?
p:hear	4@9aT_
p:heard	aIcGN1
p:heat	?C^ZJR
p:heb	GAaHk-
p:hebt	@BVEYL
p:hedge	JGVL?Y
p:heeft	Mi42a?
p:heer	+;N@1o
p:hello	/9q?d3
p:help	2>a>Id
p:hemo	J6;M3h
p:her	bCMN:N
p:here	G>WIQO
p:here's	BWR@TO
p:hereby	UMEMe;
p:herinner	AI=MHj
p:herr	3Dl9DJ
p:herrn	@FQJ?_
p:heuer	;Ga@HP
p:heur	WCOH?X
p:heute	S[9A<Q
p:hey	XAP=RJ
p:hi	A>WDcJ
p:hier	6AZZ2I
p:hierbij	^B[B?=
p:hiermit	SBZ@<K
p:high	P^9IYC
p:hij	:[dXA6
p:him	VH7F/a
p:hire	o>KHO7
p:his	_C7=7a
p:hiya	HGaH<M
p:hm	<JUNAZ
p:ho	XSUB4N
p:hoa	fKFLT9
p:hoeft	3RUW&[
p:hoekstra	CE]D?N
p:hogar	S4KD?b
p:hoi	T=dB/V
p:hola	>/V5O^
p:hold	Y7C8ST
p:holder	;E^A2O
p:holiday	U=)BcX
p:home	R?G0aN
p:honda	HN2NMo
p:hope	;<dE;P
p:hora	6HSF[J
p:host	9aaIE>
p:hot	TI7F8Y
p:hotel	,5)Aw4
p:hour	2XS?Qb
p:hous	X](HCQ
p:house	SKF@ZG
p:household	O:1GW_
p:how	<aaB<P
p:hr	6H1I8z
p:hrs	@YTI=R
p:hst	5ZPNKX
p:hut	DA;<^M
p:huur	[<*=Qc
p:huurder	BIR@h8
p:huurt	8=iFV7
p:hábil	E=<DV_
p:höhe	CX;EaF
p:i'd	gD8DG=
p:i'll	aEM]0C
p:i've	cD[Gb*
p:iban	?>AJ[T
p:ich	aO[2V7
p:id	*;d=UI
p:if	a8/eIJ
p:ignore	;TGNB^
p:igual	LX1O1a
p:ihn	Ya9A/T
p:ihnen	A:aW0N
p:ihr	7GQWD]
p:ihre	=MBFT]
p:ihrem	4^_?FI
p:ihren	ALW8DY
p:ihrer	/AGZE_
p:ii	WUFE@O
p:iii	9EWI@a
p:ik	W:/9p3
p:il	FPaCSG
p:im	C<aXQF
p:immer	MQ:@VU
p:impayée	]H59CW
p:important	9HCNKl
p:importe	?2QD]^
p:importo	bK-50N
p:impôt	bK[ML:
p:in	OM?MOW
p:inc	?R6JBm
p:incasso	HG;EV^
p:incl	W^3EGR
p:inclu	VG<IBb
p:includ	Ra^D7?
p:incluido	9WUZ@I
p:income	6E7EHn
p:indicando	;C^DXE
p:inform	fM[OC7
p:información	EH=Z:b
p:information	3>]@0X
p:ingangsdatum	FDjG?8
p:initial	WHaMH@
p:inkl	@i0Y0S
p:ins	8T][S=
p:inscripción	UGgID2
p:inscription	>LIMGg
p:insieme	@K[C[C
p:inspect	6>ZFGS
p:inspection	<YLIKT
p:install	1B]I=X
p:installment	d?WH:D
p:instalment	wOFN1.
p:instead	1E^KVL
p:institution	,DaA@e
p:instruct	DH6KFk
p:instruction	;U@H9f
p:instrument	;J@MaI
p:insur	6A[F@Y
p:insurance	F>h?>E
p:insurer	eF8E]C
p:int	0G9KFs
p:interest	K<HC=a
p:internet	2:TJ@h
p:into	Y=I^V:
p:intérêt	EM;MaU
p:inv	MFAJ8a
p:investment	?F9NIk
p:invit	=L^LWF
p:invitiamo	cBoB2+
p:invoice	kA<F3J
p:io	^IM@:P
p:ip	BILNMc
p:iqbal	ML<OKi
p:iron	YFDN@P
p:iscritto	AIgBR6
p:island	AH<LFl
p:isn't	JCICj@
p:issu	]:ZGAC
p:issue	g=bT-5
p:ist	[LYGS=
p:it'll	;IYDLO
p:it's	OSa7q)
p:item	X7UCXB
p:itemiz	6NKNCm
p:its	HJ??R]
p:itself	CF5ZG^
p:iva	9Y3R@d
p:j	*:YE-e
p:j'ai	ZIH;7Z
p:ja	9JJJbJ
p:jaar	)EMQHb
p:jacaranda	AE@FQa
p:jahr	PYL^7O
p:jahre	A8LOWS
p:jahren	=SdD>D
p:jahresabrechnung	JM@J^J
p:jahresbeitrag	^BBG?X
p:jan	jH>MF=
p:januari	9N^MEW
p:january	VX)B+Z
p:janvier	QUK@9X
p:je	A[M>HY
p:jetzt	>J;CgD
p:jeudi	CD8CW^
p:jeweil	T^QFN>
p:job	/<:H5~
p:john	<M?MGm
p:join	.C?>Yc
p:joint	AIj6CB
p:jone	;HZNLQ
p:joseph	@KEOHd
p:jour	%5TNQc
p:jullie	-FP:aM
p:june	LH=H8g
p:juni	GJVB<[
p:junior	hJ4G_9
p:junta	e8O6X9
p:juror	?M<NVY
p:jury	<K3E]_
p:jusqu'au	P_U;%K
p:just	6]aWNG
p:k	I8X9"a
p:ka	CL4NHo
p:kaartje	CE.a3^
p:kan	O/J)YY
p:kantoor	DG=IWZ
p:karte	7PdJ9D
p:kaution	PFELe<
p:kd	@H[HCM
p:keep	EaYYO<
p:keer	^7bCS4
p:kein	fMW=S/
p:keine	.:&f,p
p:keinen	eWY?29
p:kennel	8LNIAb
p:kenneth	IMGOBb
p:kenteken	9@R?<a
p:kettle	:^DN>X
p:keys	M^ZH=G
p:kids	DJ8HY[
p:kind	@AP].Z
p:kindly	=aNFLT
p:kit	9EQGdG
p:kitchen	HD@=.k
p:kl	<IVI:U
p:klaar	374ZZY
p:klant	Q==I=j
p:km	HRH<aF
p:knock	KKHBVa
p:know	=?SPMV
p:komen	>AZ8LT
p:kommt	-MZQRK
p:komt	KVX9IM
p:konto	QUV%KL
p:kort	C@lGE5
p:kost	?GDa>[
p:kosten	M=^>QJ
p:kostet	P[.gX3
p:kowalchuk	NBaICG
p:kr	|2V?*"
p:krijg	UD7H?b
p:krijgt	"2?3R{
p:ksh	t=3?#E
p:kundennummer	DGGIGa
p:kunt	hL25>X
p:kurz	8HaS;G
p:kw	=K<MAn
p:kwartaal	>]XGY:
p:kwh	WA_;:G
p:kx	JJ[Fa>
p:können	=AaP+Z
p:kündigen	dGUF<>
p:kündigung	-Q:@Mk
p:l	49ZMB^
p:l'abbonamento	JA=E5k
p:l'addebito	AT?GTU
p:l'anno	?AIAIa
p:l'année	?D<NPb
p:l'avance	?JSGTO
p:l'hiver	JM>MGe
p:l'échéance	=Jd=QC
p:la	aK<URH
p:laat	??0]KY
p:laatste	27UTOW
p:laid	fIXL:8
p:lamb	BNCJKd
p:lane	GD1FXf
p:lang	9XeB8A
p:lantern	;HBI7m
p:laptop	GFII=]
p:larch	=GSKIW
p:las	?S3'bW
p:lassen	<H@V5i
p:last	KLV6TN
p:lastschrift	BaUE?D
p:lastschriftmandat	QPCB?Y
p:late	WK8;SP
p:later	&U"ZMh
p:latest	5>5EHt
p:laufzeit	;ScD=A
p:laut	aG>Mi4
p:law	:EBZ[Q
p:lawn	>F=G?i
p:ld	=NEONe
p:le	bIIBSD
p:learn	DKBJ=k
p:lease	'4[TQT
p:least	?J8a[O
p:leav	6]OYRL
p:leave	8QJW_K
p:leclerc	RHbHEB
p:lee	GNMNJa
p:leed	=KBLgA
p:leest	BBoE=0
p:left	2Q~5H2
p:legal	8FZD[T
p:lei	X<6P;a
p:leider	Z<9FYQ
p:lemon	6MBa<S
p:leo	OMCCe?
p:les	YA.AaS
p:lesen	?JVC9a
p:less	HX2D1k
p:lessen	4CBD>q
p:lesson	eJ*OBF
p:let	f>XfK,
p:lets	=Ma[C?
p:lett	;JRK<Y
p:letter	aW2PPJ
p:lettre	:DJ<4k
p:letture	=J:LDm
p:letzte	R@^;4K
p:letzten	5GK=Ua
p:leur	BCULaA
p:level	aD_G=@
p:levy	h<5A1D
p:lezioni	:IUJSO
p:li	5G:E_T
p:liable	nLAKA3
p:library	N@F:aK
p:licence	L6VTHN
p:licens	AKaKW=
p:liebe	FRA7Fc
p:lieber	a8a<N>
p:liegt	41l<5E
p:lieu	JdA>X<
p:liever	*PStH"
p:life	;;aAJN
p:light	0FWH7c
p:lighthouse	@NCMV[
p:ligne	YDA;DX
p:ligt	;IMC[N
p:like	Bb[RS8
p:limit	e?UF5M
p:limpieza	S]FFF8
p:lindqvist	@DOK7e
p:line	A:':[d
p:link	K?L[XD
p:lis	AK>Mj7
p:lisbon	GN?NAg
p:list	*@HR__
p:listo	XX8a4G
p:litr	]IDK@Q
p:little	V8S>@U
p:living	CKTN=a
p:llc	[NXM@C
p:llega	YVODY7
p:lleno	FGDNi7
p:lleva	>a]MFC
p:ln	>K>MAi
p:loan	N1E?dI
p:local	5?2@3y
p:locataire	BFYa?>
p:location	SBZW3I
p:loculo	CDPF<b
p:lodge	;_YNEE
p:loft	JM<LJg
p:logement	[EBa;Q
p:london	_M_N;;
p:long	>T^B^9
p:longer	IUWDZ?
p:look	G;j<GE
p:loopt	:KVa>F
p:looptijd	<:cf2>
p:los	IS)CfS
p:lost	QF[I>K
p:lot	[9:F/_
p:lots	bF:La=
p:love	I>aUMC
p:lovely	7Ia@WL
p:low	J?UG=X
p:lowe	?JGNJc
p:lower	WF5IKU
p:loyer	GO<F6g
p:lr	GNBNDg
p:ltd	-Z5F=r
p:luc	>GTJaI
p:lucky	=KAM>j
p:luego	?@@7Rc
p:lunch	HG>ICj
p:lund	DCKH8c
p:lundi	9FP>eB
p:lune	5?K@T]
p:luz	@IRKE[
p:là	?BWVOJ
p:länger	EG9M>i
p:línea	@YbFX8
p:m	:THXZO
p:ma	LBM9.g
p:maand	MIRH/X
p:maandag	MK?MWS
p:maanden	JTV5c;
p:maar	c>P8XD
p:machen	=GMGM]
p:machine	HFa?TF
p:macht	_E4;KR
p:machtig	Wh@LA2
p:madame	P:O:B_
p:made	YaB?Z@
p:mag	7?OT/a
p:mahnung	L[P?7L
p:mail	56TPWR
p:mailtje	A;9EW^
p:main	XD<BVR
p:maintenance	oB=S48
p:maintenant	@EBL^P
p:mais	aFM>7T
p:make	B=S3Bb
p:making	QL:KTX
p:mal	NCSI4[
p:male	>H:W<m
p:malte	HMHNLa
p:man	aGUF5R
p:management	>JDMCm
p:manager	<N5K?n
p:manca	VE98c?
p:mandat	_8SXa2
p:mando	a9UI6L
p:manque	S?6FcE
p:mantenimiento	1RSBCU
p:many	2C4>gW
p:mar	TK=LC[
p:march	g_B]06
p:marché	SJAM@c
p:mardi	IAA=Ee
p:margaret	N?bG5M
p:marine	?MUJMV
p:marisol	AGjC;A
p:mark	6IWH<^
p:market	DG?HY^
p:marriage	WMFL?V
p:marta	[?FBHV
p:masern	AJELBi
p:match	VG>K6c
p:mateo	VIJD<Z
p:material	4CBMDs
p:maternity	4IVFQ[
p:math	2FBJgI
p:matrícula	L9,B4h
p:matter	OL8I_G
p:matur	-KWQaG
p:maturity	0J[]CN
p:may	Q=OHKR
p:mdm	HMQM>a
p:me	X+CJPT
p:medical	7@A7Tl
p:mee	36N?ZY
p:meer	/;mO9G
p:meet	EA(?z3
p:mehr	?5UeIB
p:mei	GKXGc8
p:meisterbetrieb	GL?NFf
p:melden	FIP?7e
p:member	EN5<hV
p:membership	]RI^=D
p:meneer	BYYF@H
p:mensen	]L@J=R
p:mensual	-]=7N[
p:mensualidad	YHVL[=
p:mention	TG9H=^
p:menu	:X9DaK
p:merci	OV@9[N
p:mes	^T;0HQ
p:mese	9aaM8S
p:mesi	BIbLJD
p:message	<H/Ha^
p:met	)DXaSL
p:meter	O[C@TM
p:method	LdVBP8
p:mevrouw	NP8@Qa
p:mick	CMAKCf
p:midi	HHJL@a
p:midnight	FD/FbP
p:miete	5<GH[[
p:mieter	:DGF?f
p:mietverhältni	FKPZ@R
p:mijn	=C[=WJ
p:mijnheer	EHGMJb
p:mil	VU;E@U
p:mile	9CPFZP
p:mileage	6a?FC[
p:milk	^EAH>I
p:mill	P@1JaM
p:millbrook	>FGIAj
p:million	2HAKDs
p:min	k@YB:6
p:mini	IL?NEe
p:minimum	^Sf=.@
p:minut	)C;I9~
p:minute	>IDL6n
p:mir	dDMBDD
p:mis	?I?^RI
p:misma	=Td=?B
p:mismo	7BF:3m
p:miss	B7)SDw
p:mit	0TIAGf
p:mme	-?KAhH
p:mn	HN7OLk
p:mo	1>JG0q
p:mobile	PeTA8C
p:mode	cA8F9J
p:modem	=K>JQe
p:modification	IGCNCh
p:moet	Y8TBZF
p:moeten	QI2>T]
p:mogen	7F<E:q
p:moin	-CB@/y
p:mois	"LaNQN
p:moitié	NK>K[K
p:mollet	>TEIEa
p:moment	aKZF=@
p:mon	2<5bOS
p:monat	Ka@OGX
p:monate	JWi>I8
p:monaten	?GQAXO
p:monatlich	B64G;m
p:monatslinsen	>]SMDK
p:monday	?C4VUa
p:money	q9=Q3C
p:monitor	=YXLJK
p:monsieur	G:e91V
p:montant	Q4IA=a
p:month	OAQT6Z
p:month's	]F7K9[
p:moor	bM[JA?
p:mora	?D<GbO
p:more	a4Xi/E
p:morn	.VXFbE
p:moroso	NJ8F[Q
p:mortgage	?KQJXV
p:moss	6GbJAG
p:most	RJ>VKT
p:mot	CBgEM>
p:motor	6<Z<;h
p:move	QCLU4^
p:moved	X>SIQG
p:moving	)5G_<o
p:moyennant	MNaNLC
p:mr	&NHFg[
p:mrs	AXO?PR
p:ms	%OBERm
p:much	VbS?B?
p:mulhearne	P@dE7H
p:mum	<LWLeA
p:mump	AJELBi
p:musclée	LLKMGa
p:museum	SHb>Z7
p:music	ALcXG<
p:muss	1YM=ZK
p:must	a:W7SB
p:mutual	4gAL@B
p:mutuelle	VCDL5f
p:muy	@D->Gp
p:mwst	:R@K8j
p:my	V=9ZML
p:más	DRK<g?
p:même	@VO?ZJ
p:möchten	3EpRK,
p:möglich	6Aa8DR
p:müssen	1O[^HC
p:n	a<O>=W
p:n'a	L8M:O]
p:n'avez	LZW>GJ
p:n'ont	<XFNDa
p:n'y	FL;FRZ
p:na	4;MDUW
p:naar	JRQ?bA
p:nach	h3ETBH
p:nachzahlung	T@BLHa
p:nada	(c"YFX
p:nadie	CF@J=h
p:nairobi	DM@LRV
p:name	5A_??^
p:national	9ITG<]
p:natural	jG7[;8
p:nd	US6EaE
p:ne	BRPf7O
p:nearly	R5t?27
p:nee	;>YI[N
p:need	3=Y:]a
p:neem	GHIW9X
p:neighbour	HE1CQ_
p:nel	6Q>i7P
p:net	EV%:*g
p:netto	29[@7d
p:network	>FUJ@U
p:neu	U=QL.a
p:neue	b>'6gC
p:neuen	M^YU6D
p:neuer	WT8ROH
p:never	hF_B33
p:new	NI9OAf
p:news	*CSD_T
p:newsletter	1H>KGr
p:next	?Z9eaD
p:ngozi	;NbMKI
p:nguyen	LJdJH@
p:ni	JN*H4l
p:nicht	C:GrME
p:niente	4G@VUV
p:nieuw	9RZ<RM
p:nieuwe	7ST<aK
p:night	F>P8UT
p:niks	>[5f.T
p:nil	T8DC5a
p:nine	LKaKRB
p:ningún	B_LI?M
p:no	/PWNXU
p:nobody	Z[UI@<
p:noch	]AX1JI
p:nog	hYI%W7
p:noi	AT8]2^
p:noleggio	DDJH=d
p:none	SD5HYT
p:nooit	AH>IVV
p:noon	=G7CTc
p:noreen	VLfL=:
p:normal	6UZB7a
p:normally	DNKNFa
p:northern	=L;M]X
p:nos	ZG:G8b
p:nosotro	;=^4ON
p:not	A^YW:I
p:nota	UH;EaK
p:notary	6K<HTm
p:note	JAH;cN
p:noth	-jDR8a
p:notic	AZCH4a
p:notice	JO9?Tc
p:notifica	HM]M@I
p:nous	)?bUIR
p:nouveau	6=*9a_
p:nouvell	BI7F[_
p:nouvelle	EP@GBc
p:november	m=]726
p:novembre	fML<8E
p:noviembre	iB=C:C
p:nr	D7aPLR
p:nu	*cPX-R
p:nuestra	:BOA5c
p:nuestro	FL:a@X
p:nuevo	NX;PQO
p:nulla	=^LPSE
p:number	Z>aE(I
p:numero	3CG]9b
p:nummer	2a/X4Z
p:numéro	[_k<9-
p:nun	BKH=ZU
p:nuovo	2R[5UG
p:nur	4OR0Nc
p:nursery	eMHJ?G
p:nutzungsrecht	HJI;Wa
p:nächste	8WSWHK
p:número	+RX8:e
p:o	K.Jq0O
p:ob	XEIE?P
p:obra	<GT=d<
p:ochoa	HKaHAE
p:october	a[EF9B
p:oder	5>HcLG
p:off	N<.H=s
p:offen	h1H7OE
p:offence	GE5IVX
p:offener	PD;?>c
p:offer	1FP?Jm
p:offerte	DENH?]
p:officer	DK=LVa
p:official	>GTNH_
p:oficina	;@F^6Y
p:og	WG>IRU
p:oggetto	JO[94V
p:ogni	CGWIa>
p:oh	=JYM>[
p:ohne	C1YU6Y
p:oil	N=IMDf
p:ok	aWBKX:
p:okafor	@C@G]W
p:okonjo	?KaLHF
p:okoro	@MaM<W
p:old	C4Y>[O
p:oltre	GVY;a>
p:oluwaseun	@NcLFF
p:om	70NK<h
p:omaggio	>a?LIP
p:once	R?.G@g
p:onder	ZWTX1C
p:ones	/f;KC[
p:online	a;&QZB
p:only	E8E?-n
p:ons	7[aS>K
p:ont	CEaIb7
p:ontvangen	CAH97k
p:ontvangt	4EEH[f
p:onze	U;O9TP
p:ook	cO=HUG
p:op	;ASCTY
p:opdracht	MX>TDS
p:open	O7B?Ra
p:opnieuw	DC^;7[
p:optician	:GPL_O
p:option	TK8WAa
p:opzegg	?A6;3r
p:opzeggen	CBU:XN
p:opzegtermijn	GD5JFl
p:or	MH2TSZ
p:ora	GB=EQa
p:orchard	TDLK@T
p:order	Kp&;BU
p:ore	MUM:]E
p:ort	=F?NCn
p:osei	WD>FAV
p:other	V>-CKa
p:otherwise	8>GD4l
p:otoño	FGDNi7
p:otra	AC_S_0
p:otro	4aAVLO
p:ou	YX9bQA
p:ouder	K<K=v*
p:oui	AJhFEI
p:our	aSPCGC
p:ours	7GRJTY
p:out	=fFEJY
p:outage	EMEMGd
p:outside	ZW[E2E
p:outstand	S:%?RZ
p:oven	6HAF3s
p:over	LG?Y[M
p:overdraft	aE^J=A
p:overdue	a@5G3P
p:overeenkomst	IIb@FE
p:overleaf	TJ;b;@
p:overmaken	jCZ?/9
p:overpaid	<a9I:b
p:owe	fOK=?E
p:owed	;F<H:m
p:owing	d7;H6X
p:own	ADL:=n
p:owner	hAAAOM
p:oyelaran	BM;NAn
p:p	)QZI[N
p:pa	5@nG=8
p:pack	[5YE.L
p:package	6bNQFX
p:padre	ALeEI@
p:paga	a6B4JR
p:pagado	5B[LFe
p:pagamento	_;VT4=
p:pagar	TTOC:F
p:pagare	iV6Y2>
p:pagata	YW:B@M
p:pagato	V;E@3c
p:page	VI)SVT
p:pago	KiW1G=
p:pague	WD2@QX
p:paid	M=OAE_
p:paiement	ON8B6^
p:paint	CNDNId
p:paket	3Y4QUa
p:panel	8EjIA=
p:papadaki	FMJO?h
p:paper	a@9>[B
p:papier	?C7J>p
p:par	62aHEX
p:para	lES<a4
p:parcel	EC9ILc
p:parcela	DBK53o
p:parent	W9"MbI
p:park	-QY<aO
p:parqu	S]FFF8
p:part	hJW=R5
p:parte	EKBb'^
p:parti	>HDNJg
p:partie	RX;E6X
p:partir	,XEU1j
p:partner	bWTMK>
p:party	OH7@^L
p:pas	;TJa;U
p:pasa	-NM?cF
p:pasado	]H9Ac7
p:pasaremo	VGZ<:J
p:paso	3?FE<k
p:pass	?*oMA>
p:passa	@W9ERa
p:passe	7BPM5f
p:passenger	;GIHk9
p:passport	MB^?AP
p:passt	EJRaG7
p:passé	<^JGNP
p:past	MEC=La
p:patente	BEeIB@
p:patient	@>3FUk
p:patio	KMXM@T
p:patiënt	_B:J9N
p:patrol	CDTK@[
p:patron	>K;M6o
p:pauline	<MVV=Y
p:pavilion	GNEJaE
p:paws	[=GNLN
p:pax	DMJNBi
p:pay	UI<@D_
p:payable	J+=BYa
p:payer	Q818ZU
p:paying	X:N@UJ
p:payment	ihM>L'
p:paynow	9AXLWP
p:payroll	=MBM^^
p:peak	BHeL>C
p:pec	EJAD>c
p:peeter	GICKEf
p:pena	9Z1gZ7
p:penalty	MD0BQa
p:pendiente	dO>F6F
p:penhallow	@C[KHP
p:pension	0E*GM}
p:people	]A:D^E
p:per	aSP4AP
p:perché	YX[5M2
p:periode	:a5aEQ
p:periodo	:QgMQG
p:permit	Q<i=R8
p:pero	bA3aR4
p:person	FB,>*y
p:período	@XKAaF
p:pesa	9L[M<X
p:pet	Z8KEFU
p:peter	>MGM<m
p:petit	OCe>9A
p:peux	aMAG_:
p:phon	JI=KQa
p:photo	,EG<aQ
p:photograph	?KDG[X
p:pianist	_NJO@E
p:piano	sSQK/8
p:pick	I>5:[U
p:pina	W[>KY@
p:piso	c::GVF
p:pitch	J[SZ<D
p:più	+7DcZN
p:plac	JKVE=]
p:place	OFI0cH
p:plan	GUfVO5
p:plann	RK>J;h
p:plant	[BUF?K
p:plate	GIiJQ6
p:platz	CE][5>
p:play	*@dEKR
p:plazo	TLFX7W
p:pleas	<GUKXV
p:please	C]J=eI
p:pleasure	@L9MLb
p:pledg	^>@J=O
p:pln	[J?L@P
p:plot	YCJ=NM
p:plus	:iOKHL
p:pm	1VD>hJ
p:po	dJVLC@
p:poi	WUc.V8
p:point	=>[:-_
p:poli	H6bB7F
p:police	HPaC=J
p:policy	NSaOBC
p:policyholder	KZ:IGa
p:polizza	aW/f(L
p:poll	;NEHZO
p:pool	=G;I0t
p:pop	KB8]5[
p:por	WXK?VD
p:porque	;aMG]@
p:port	9aJE:Y
p:portal	dBHJSB
p:portion	YG=J3U
p:pos	9E]B0V
p:pose	i?LOK9
p:position	@L8ZBh
p:possible	;HTD4a
p:post	><^>cD
p:postale	V[:KCQ
p:potrà	EF3B]O
p:pottery	JLPLb<
p:pound	nF;HJ.
p:pounder	@LCNDg
p:pour	ZB:SSQ
p:pp	?D8WXV
p:pr	JK=KYQ
p:practis	LN_N[:
p:prairie	AIbHCB
p:pre	>J0I4r
p:preavviso	>HTCLZ
p:precio	>MGRTR
p:pregunta	EFEB8i
p:prei	@TQR;S
p:preise	@CFKKe
p:premie	3TRXaB
p:premio	RXQC9R
p:premis	@KkI?:
p:premium	dHZL?<
p:première	QRZG=S
p:prepaid	7BgI>F
p:prepar	ZLSZA>
p:pres	QK>LWO
p:prescription	7H_F:b
p:present	*Y?XDg
p:presenta	?ASITV
p:presentar	KHCLk5
p:presente	[C_:%J
p:president	>I@MAm
p:prestation	@ICJaX
p:preventivo	>E@A8l
p:previou	3EELGs
p:prezzo	6VJQ8Z
p:pric	[J;KCW
p:price	N5?S&h
p:prij	7[S81a
p:primary	9NBLTe
p:prime	88]8TZ
p:primer	cYTP@.
p:primera	=K8[aE
p:primo	D=SC8_
p:principal	9HaIWH
p:print	GB??aT
p:priv	HMGNMa
p:prix	?Y=@8d
p:priya	=ENKDb
p:prize	NC:J=a
p:pro	JZJZ:O
p:probeabo	@SHTIW
p:process	0I]KFU
p:prochain	=ED;Jg
p:prochaine	<IRCaH
p:product	:@[A4W
p:proef	>?oBL-
p:program	9J<C7s
p:programme	?ICK:o
p:promise	aZdKD/
p:proof	0II>aM
p:property	hDSEK:
p:proprietor	:NeKKH
p:prossima	?UaE?D
p:prossimo	ASO=]C
p:protection	P8^A=G
p:prova	LXIWZ=
p:provider	6_hG@7
p:provision	nF6G;K
p:provisional	aCGHd3
p:prueba	MXRQ9J
p:préavi	=^RCXH
p:prélevé	=U;K?g
p:prélevée	C@AGS_
p:prélèvement	La4aS>
p:présente	SCQ?9T
p:prévu	5NB_XS
p:próxima	?TGZTI
p:public	5F5C^b
p:puede	P*1Z)j
p:pugh	>GEOMi
p:pump	4FM_XJ
p:puoi	Ya?[;?
p:purchas	NKaG5N
p:purchase	J;KB?_
p:pure	GF5BXX
p:purpose	:JIK<b
p:pvt	JL:OIi
p:période	B_8ZDQ
p:póliza	R>EQ2d
p:qr	S:PRFS
p:quand	9DY@ZN
p:quando	CDGE7e
p:quartal	YHBI@Y
p:quarter	bMIR*G
p:quarterly	a8_G9A
p:quatre	^<_@K<
p:quay	DJ]L=O
p:que	5d[@AT
p:queda	V_"URH
p:quedan	a7U?d6
p:quello	1AbKd1
p:querido	;F2F9s
p:questa	BW9LLU
p:question	3DDBXY
p:questo	?aAEVO
p:qui	3SXRWI
p:quick	V[_J7>
p:quien	6G6Z^I
p:quindi	H?OdEH
p:quite	8K<KIm
p:quot	@LKNDg
p:quota	VIa<5G
p:quote	UF===_
p:r	rZ7A7B
p:rabi	6>CFjB
p:raccomandata	<F@EW_
p:rack	DJEL>f
p:rahul	BLINIc
p:rais	cNKLEB
p:raison	<GAE;j
p:ramiro	JIBNJa
p:rappel	[8]4[9
p:rata	oQ>9>6
p:rate	LEOO@X
p:rather	TZKWZ.
p:rating	HLcOKC
p:raus	EIOE;a
p:rawcliffe	SGYE=N
p:ray	6EFEa_
p:rd	aG=H=V
p:re	[EaV6?
p:reach	YJQ>IK
p:read	;<4FXg
p:reader	8F@IWa
p:ready	]Y==i)
p:real	MJJMaJ
p:reason	HD6EQe
p:rebate	VG;I[I
p:recall	1K2Eb^
p:recargo	^>EKEN
p:recedere	ALB[?^
p:receipt	8?:ESi
p:receiv	E<RB7d
p:receive	BFWG@Z
p:recepción	8<7B/u
p:reception	XH3DUT
p:rechnung	Y2"T,a
p:rechnungsbetrag	jJHMK6
p:recht	BGY@NV
p:recibido	XV?Y?K
p:recibo	SE^7FN
p:reckon	K@DNIa
p:record	6RPAMa
p:recordamo	bBCK^9
p:recycl	[NaNI;
p:red	UHaA2I
p:redevance	K]9F_?
p:ref	=DJJ@i
p:reference	LCTG>X
p:refund	1;/@Yq
p:refundable	jMCJB>
p:refuse	eHKJ]7
p:reg	8JdJ;G
p:regard	eH8J<G
p:register	4;K;Z[
p:registration	^:d9-C
p:registro	?;JB9k
p:registry	RMIM>^
p:regret	XGAE;U
p:regular	a_;KV3
p:rehearsal	7H8F7x
p:reken	ECQ;5h
p:rekenen	E]GM^=
p:releas	6IWI;]
p:relevé	BJDMFg
p:relief	<NJONg
p:remain	X8S=[@
p:remboursement	NGA@@b
p:remind	bD>IYA
p:reminder	cChF.3
p:remittance	9HCNKj
p:renew	PGIq5C
p:renewal	a3:a@[
p:renouvelle	>BX]O8
p:renovación	4[LaS=
p:renovado	dK@9a:
p:rent	u7HD?8
p:rental	EU]@VD
p:rente	C6JHV_
p:renter	BKdMFA
p:renueva	:Z]g6/
p:reopen	ANLNi9
p:repa	hD:H9I
p:repaid	^@EMGG
p:repair	[D7DWN
p:repart	?DSURL
p:repayment	o6<H98
p:replac	BIeIa9
p:replacement	DJ?I=g
p:reply	OB6=-l
p:report	=EQD_O
p:reprise	BLHNd@
p:republic	<IEMBj
p:request	S="QNk
p:requir	>K8LBk
p:reserv	fF7Ha0
p:resident	)@[A0a
p:residential	EK>K<j
p:resignation	DM.IFs
p:respect	@XPNJR
p:rest	O9/F[K
p:resta	ZQ5TPQ
p:restano	i]6F:=
p:reste	gAf0Q/
p:result	ZG<DWJ
p:retainer	]JJ];C
p:retard	BMINJc
p:retention	_KBN@G
p:retir	@IHK]K
p:retta	d:;I^9
p:return	_U>1IO
p:revenu	HLEN@d
p:revenue	aL@HBM
p:review	T;SKEV
p:reçu	b><:9X
p:riceve	?[=J@U
p:ricevimento	aF^H0A
p:richiesta	RBaJ>K
p:rien	8]NGQN
p:riesgo	Z[:Ia5
p:rifatto	FFc>KF
p:right	MAX5DY
p:rimborso	:HXKB[
p:ring	NEQaAD
p:rinnova	2^YPN:
p:rinnovo	6UT>1e
p:rise	K?XG[F
p:risulta	^9*8@]
p:river	>K8H<j
p:road	8WJBaT
p:roadside	JLaVCA
p:rogamo	EESJ@X
p:roll	(=;f.i
p:roof	g@GH>L
p:room	LIW9c8
p:rosa	YD;KB_
p:rosalind	IMaI<J
p:rose	7LCLab
p:rota	6IHJVa
p:round	_ZLE?A
p:route	?J9KAl
p:rowan	?LhLF;
p:rs	o6F>4F
p:rue	FAE@Ge
p:rule	kCUWP*
p:run	W[E@?Q
p:runs	Ud:8ZF
p:règlement	?RY<IO
p:réception	<@[];G
p:référence	;M?ZMW
p:régler	b;FAOI
p:réglée	UB0?=c
p:régularisation	GMAFIb
p:réponse	DK6]VT
p:résiliation	FGM@;^
p:rôle	AM>FcC
p:röteln	AJELBi
p:s	@NV7K^
p:s'annonce	LLKMGa
p:s'élève	VaEFBA
p:sa	9B*T2x
p:sabato	UHT@a;
p:sache	@E]BIK
p:safety	8E[HMN
p:sagen	HI9HZO
p:said	rTW?&-
p:salary	?D2IBs
p:saldo	]PQ5DE
p:sale	L=*ZNa
p:salle	8J<WaG
p:salt	@A9Jj8
p:saludo	IM>LFg
p:salvo	DT]@9G
p:same	)SDJgM
p:san	LIOAaH
p:sanitaria	9J<>cT
p:sarà	aZW@C=
p:sat	L:Q?I[
p:sauf	Z?Y;0R
p:save	NE-F1k
p:saver	;MUMD^
p:saving	)D0D8~
p:say	/?UkAL
p:says	]:*@B[
p:sc	SHOI6V
p:scade	9^HfJ7
p:scadenza	P#LVHT
p:scaduta	D?3?<p
p:scaffold	:LGM=k
p:scala	FD?K9j
p:scan	SI:EKR
p:schade	:DJV:W
p:schedul	>G9FXa
p:schedule	YPYG=E
p:scheme	jE7J/C
p:schicken	U;<]7Q
p:scholarship	0ANKiA
p:schon	0?Q:ZX
p:school	P<@?Ea
p:schreiben	7U9C8h
p:schriftlich	EH?a9V
p:schrijven	2kEK@>
p:scout	[KBI[@
p:screen	;HBK=l
p:se	BTEaDT
p:sea	?MDIaJ
p:season	MO_["J
p:seat	Q=h8S<
p:sech	aB=>NQ
p:second	RKG=d@
p:seconda	_@@>TF
p:secretaría	;MbK?E
p:section	VH+H4h
p:security	AaaD8T
p:see	I@?CMa
p:segreteria	;?;FaU
p:seguimo	7G=JT[
p:seguir	6WaOV:
p:segundo	bBUKK=
p:según	OY<B_<
p:sehr	GNZ5MR
p:sei	.OZ3XR
p:sein	F8HLcG
p:seis	:DUC7c
p:seit	I<o?)@
p:seizoen	BV1ZaE
p:selbst	6<V5.s
p:select	=K;MAn
p:self	]E;K@N
p:sell	8HG>2j
p:semain	<HaE[C
p:semana	AC?Bo5
p:semester	M<VVVI
p:semestre	<]X_[/
p:sempre	6EOaa?
p:send	FfLX=J
p:sensi	GAcB8B
p:sent	VTU:RA
p:senza	dQGNKE
p:sepa	Y5HAOQ
p:separate	;NFNIf
p:serena	FS:B@e
p:serenazgo	S]FFF8
p:serial	:CaJAM
p:seront	>B]HaC
p:serv	bI:GCQ
p:serve	=@UUSI
p:server	9FGKFm
p:servic	:EaHSL
p:service	6FVAOa
p:servicio	2S6B0v
p:servizi	FM:IYS
p:servizio	QGbFDF
p:servono	:DY:UQ
p:session	aH@I:O
p:set	T^"<TT
p:settimana	;V@DVS
p:settimane	CESE7]
p:settl	@>VEAd
p:settle	XQ?F<T
p:settlement	YI?GBQ
p:setzen	mHJGL2
p:seul	Z>Z1DP
p:seven	3JPLR[
p:sewer	iMAML8
p:sex	>IOK;a
p:shall	<Dm:AE
p:shar	L??:T]
p:share	^8F;LO
p:sharma	EMKNLa
p:she	3F8EcO
p:shed	4ZhEMJ
p:sheet	5IFJ5o
p:shift	=J;MDl
p:ship	iF<MC;
p:shirt	QG7Vg8
p:shop	FTa?BP
p:short	_D,CYE
p:should	N<J5s4
p:show	FA">B~
p:shown	JI4F?d
p:shri	8EFLHm
p:shut	1H@IaV
p:sia	aELD<F
p:siamo	8WZZ=H
p:sicher	YC6SST
p:side	6WQHEZ
p:sie	K7@[?b
p:siempre	ACdCAI
p:sig	07EUaS
p:sign	D[SUe5
p:signature	e?/:?U
p:signor	8BWCKU
p:signora	GB]@3]
p:signore	?LJMFd
p:sigu	0CUa^1
p:sigue	aTF:6V
p:siguient	?D=FRb
p:siguiente	OP=>8f
p:silver	;B7I_^
p:sim	6EbR4T
p:simply	=MCMCg
p:since	e8g<@5
p:sind	@JBDId
p:singapore	fF;K^;
p:single	J_?KbE
p:sink	gE2H7M
p:siobhan	4H6NFs
p:sir	@WKGUU
p:sister	G@7I8q
p:sit	<]ENDO
p:site	4VaWBJ
p:sitt	TFY^0D
p:situation	8LHM>m
p:six	RMNLaD
p:sk	6DaJ9C
p:skiing	FMEL@g
p:skip	DaPUU?
p:sleep	8FWK=V
p:slip	W@VF5S
p:slipp	^HVJ=G
p:small	MEP@OV
p:smart	4eNF>O
p:smith	ANEOJe
p:smt	8J5MCr
p:snow	XG>M?Q
p:so	I_6ZVL
p:socia	8</<aa
p:social	Y?3LEZ
p:society	^BBJ_;
p:socio	T>2NKa
p:sofa	9]<INd
p:software	?KAMCm
p:soin	>C=HYa
p:sol	AL;CdF
p:sola	7^GYOD
p:solange	GMJ<ZP
p:sold	3@ED]]
p:solde	=[+D6k
p:solicitud	DD:AMb
p:sollecito	7=ELJl
p:solo	>S[LV=
p:somebody	;M@IUX
p:someth	,F:?fW
p:somme	P>@ERa
p:son	_MJ/WC
p:sono	[M7CJ[
p:sons	5G7K^j
p:sonst	9>4>bN
p:sont	cBR?<S
p:soon	<ZXQTI
p:sooner	9KLcQB
p:sorry	KU%<Gk
p:sort	PD6HSY
p:souhaitez	;IZM8X
p:sous	YCCE4a
p:souscrit	AEU9<W
p:soy	SAYA?U
p:space	RZ[NF<
p:special	L6?EUa
p:speed	7J@La[
p:spend	0>1Aaa
p:spent	ALcKTB
p:spese	EP@CC_
p:split	n7<J>;
p:sport	VKXJZ?
p:spread	dc5@a*
p:spring	XO;R[F
p:spätesten	a5Y@FA
p:square	FK<JX]
p:sr	E;4<1y
p:sra	D::K5q
p:st	NZ7ETQ
p:staan	aF3CTT
p:staat	_/X1RF
p:staff	5_YJ<L
p:stage	WE?K?U
p:stagione	IEHJ7f
p:stair	8KYIRM
p:stamp	JJHE4j
p:stand	c7AANI
p:standard	6S_;0W
p:start	?MMO<^
p:stata	aKM@UA
p:state	GGVD?Z
p:statement	OG"BBv
p:station	0A@FZZ
p:stationnement	L=X<FR
p:stato	8LMCcP
p:statt	=W35Va
p:statu	Q7Y=1S
p:stay	WBUJZ>
p:steht	D?2acM
p:steigt	NWE[@I
p:stellen	TFC<Ca
p:stellplatz	7E^G@S
p:still	rON0N0
p:stilzwijgend	HETV=S
p:stopp	fGSF7D
p:stoppen	DIR^:Q
p:stopt	7P4W8_
p:storage	aXWD5=
p:store	QGVH5P
p:storm	LHBI@a
p:straat	Y]>I3V
p:strada	XA@DCV
p:straight	;FGMCg
p:strand	DMdOG=
p:strata	fBEK@@
p:street	NBT=IW
p:strom	BE_>a=
p:student	gCBBOL
p:studio	T7U2<X
p:sua	>KF<Ej
p:sub	W>_I>B
p:sube	CJBhP8
p:subject	YHGH)h
p:submitt	WL;LWG
p:subs	YKbF6D
p:subscription	kS<d#9
p:suffit	IXYL[<
p:suit	=>5FXe
p:suite	cT=>NG
p:suivant	9@YE=a
p:sul	;X8?O]
p:sum	Y;HBML
p:summary	<IAMFo
p:summer	a;]RS6
p:summon	UN@JTN
p:sun	>I9H^[
p:sunday	JD0FOb
p:suo	<TcF9W
p:super	<FDMLh
p:supply	_GKI=O
p:support	XZSH<E
p:sur	I3AE@k
p:surcharge	aM=MJJ
p:sure	GI@LYT
p:surf	<D8KBn
p:surgery	YH0G>e
p:survey	:H7?Oe
p:surveyor	TJIM@V
p:sus	,@M9Qe
p:susan	DNKOJa
p:suscripción	TJLa;J
p:suspend	RK;JWP
p:suya	5D4>7t
p:svwz	4<=K7u
p:swap	4bAa[@
p:swept	SDhK>6
p:swim	CLTU<Z
p:swimmer	[NYLP=
p:swing	>OFN]L
p:switch	3SEWJY
p:számla	l:0A.8
p:sé	?Rf:5I
p:sérénité	=CY=F^
p:sì	=K_AW@
p:t	)STGV[
p:ta	PBI]4Y
p:tab	aK8K:N
p:table	cB-8VI
p:tacitamente	FCYP8O
p:tacitement	HJNa<J
p:tag	27]@@Y
p:tage	5W/HZQ
p:tagen	?aY=JF
p:take	T3,KU]
p:taken	:fbOHC
p:taking	9E_H8O
p:talisman	<ICH^V
p:talk	=J4LVk
p:también	>?RXFU
p:tan	7B/I9u
p:tanvi	V>aJ9F
p:tap	=K=AHh
p:tard	L:%6Bs
p:tardar	P8S8]F
p:tarde	5=,4kG
p:targa	@ELI?i
p:tarif	DSd-4H
p:tarifa	RC<E]M
p:tariff	IGUW7S
p:tarjeta	(HJcDU
p:tassa	CI?a]7
p:tax	a?8B:Z
p:taxe	PLCC8]
p:taxpayer	<LENKi
p:tb	8eSD<E
p:tds	9HINHi
p:te	[V]><E
p:tea	BH:N9n
p:teacher	8JOJXQ
p:team	M>@CeH
p:tejado	a44B3[
p:telefonata	=D:b5Y
p:telephone	IbQCPB
p:television	BLAMJe
p:telken	BOM=<b
p:tell	SCW@TI
p:temporada	<E]8d?
p:tenancy	HFaXBD
p:tenant	[CcEL;
p:tenga	?IMLMa
p:tenzij	CC]Ba@
p:ter	aUZDU0
p:term	h:ZS7A
p:termijn	A_7G=W
p:termijnbedrag	^ONJH;
p:termijnen	Oi:<S8
p:termin	AKW@MX
p:termina	XjNL19
p:terminat	ZY>E8X
p:termine	/SNa]?
p:terrace	DJSJ;]
p:terug	%7J8G{
p:test	/?a6ZK
p:tevoren	FCKCJa
p:th	^[T<a)
p:than	OO=[<Z
p:thank	@T:IHg
p:that	@Y9GcV
p:that's	I=>Q&s
p:their	1WZAaA
p:then	+R*PRi
p:there	:_=<Ch
p:there's	HlJ;PC
p:therm	GNHNAh
p:these	T@_JKC
p:thing	"?GhGX
p:think	9J1CQq
p:thirty	;aMIDP
p:thoma	EMKLFb
p:those	VJVG6O
p:three	d@l<5:
p:through	B_]<EH
p:thru	=LNL<]
p:thu	6F::k=
p:thui	9D20lK
p:thur	:G8EWh
p:thursday	bC@MWA
p:ti	LXCQ?V
p:tick	QQ5^5X
p:ticket	@<a;LR
p:tidwell	dMYMB6
p:tien	3Aa[a4
p:tienda	GHBLAh
p:tiene	QS7.]S
p:tijd	>Fe=7N
p:till	r;"?5V
p:tilleul	SKMJa@
p:time	CZOKh>
p:tin	TAMG1^
p:title	/D1I-z
p:titular	8CPE9h
p:toch	0?^h68
p:todavía	Q@[5XL
p:today	Z9BDNV
p:todo	F6VS,b
p:together	OGID3a
p:togliamo	EIRF:Z
p:told	HV@:SZ
p:tom	SKWMa?
p:ton	Fa@V+[
p:too	;^5;aT
p:took	4H_K?S
p:top	A8M:ZU
p:tot	)NZa7X
p:totaal	c]EJH5
p:total	ao/B7@
p:totale	MS+>SY
p:touch	JIZI=T
p:toujour	TBLF>[
p:tour	UF0Yd?
p:tout	3Ja.;b
p:toute	5JBA=l
p:toward	GC9L6d
p:town	<B3J?o
p:train	I?CGQ]
p:tran	:JEMBl
p:transaction	4F4J8q
p:transfer	E52:Hm
p:transferencia	.:a7h7
p:travaux	^C?KWA
p:travel	'?j8QC
p:tre	>PU9_F
p:treasurer	NIVG3W
p:treat	G@#F1p
p:treatment	FJ@MGg
p:tree	PF>KDa
p:treinta	8^ZZZ3
p:trente	P?FF:b
p:tres	QSX%h9
p:trial	WNH[K?
p:tributaria	KLDNIa
p:tried	oBCD8:
p:trimestre	m?0T4F
p:trip	P;O:PU
p:troi	aKK>W>
p:trotz	Z>4<=a
p:truck	FIiJ:=
p:trust	a<PHa6
p:try	9H_<)e
p:tu	COTa9R
p:tua	LB.VV^
p:tue	6KD<Q_
p:tuesday	RE<AdA
p:tuition	bANF8F
p:tun	XF/a2V
p:tuo	:T?^UE
p:turn	D=Q<F]
p:tutti	YJ=FTL
p:tv	O3Q;WO
p:tva	ZcHEC5
p:twee	@[S7fA
p:tweede	bDcGZ/
p:twelve	:?QNAa
p:twenty	bJTF]1
p:twice	5[KH<a
p:two	MMa7AL
p:type	'8j>a=
p:tyre	YY8I<O
p:técnico	>J;Ek;
p:u	>ZMFC[
p:ufficio	?FLD^O
p:uhr	:4O6fJ
p:uit	LH?a9W
p:uiterlijk	X<N3VM
p:ulteriore	cDQELB
p:un	J3KRTU
p:una	EMV>,b
p:und	=TCIR[
p:under	3;L@On
p:union	YFaKA@
p:unit	aKa</H
p:university	?K]I_<
p:unpaid	X?M<*W
p:uns	H6QGUT
p:unser	.?M49n
p:unsere	a=CA=T
p:unserem	c9pDR"
p:unserer	2A8C6u
p:unter	;E6VIg
p:until	PNP:DV
p:up	QQOF?U
p:updat	.I3Aed
p:update	;I@HT_
p:upkeep	]L?LAI
p:upper	HJ[Y5N
p:ups	JKbC]6
p:ur	aM>Oa<
p:uren	HK:[<[
p:ursina	KL?KId
p:us	UFTR/Y
p:usage	P;UI:X
p:usd	JB<O/^
p:use	F>>[;f
p:used	J8X<SP
p:user	BHFLHb
p:using	JM>aG^
p:uso	UG]9;J
p:ust	U_6ZKB
p:usted	2b,Vf?
p:usual	WJ9GSV
p:usuario	<HnF?7
p:uur	,^28dN
p:uw	M=;KdR
p:v	T;G6NV
p:va	]dT,=;
p:vacacion	;KLXRL
p:vaccination	<BKBl5
p:vaccine	7>6K/{
p:val	KNJJ;h
p:valable	?U<D>f
p:vale	1=@GRb
p:valencia	EK9LHj
p:valley	@IDOJg
p:valor	Fa7X;O
p:valt	AF;Z7e
p:valu	1K@L:w
p:value	A;3Ka[
p:valuta	]G>=CP
p:van	?KNBPa
p:vanaf	3aEBK[
p:vanzelf	HW=ZAU
p:varie	BDKAcC
p:vast	==UUDT
p:vat	cO+C_H
p:ve	GKA[]@
p:vece	NJ_;[5
p:vecino	ME>@R^
p:veertien	>EU?cA
p:veg	CHVW8W
p:vehicle	M<aD4M
p:vehículo	T@S^BE
p:vence	r"7aX=
p:vencimiento	VI2;1a
p:vendredi	<B8@Ij
p:vengono	:]MLIS
p:vente	ZL:LF[
p:verandert	DH]E6a
p:verano	<EC>fD
p:verde	ICUX@Q
p:verein	WH1T]D
p:verleng	HKc:PB
p:verlengd	W6H]WA
p:verlengen	<S4SOV
p:verlängert	QQTU=E
p:versare	l8J>.H
p:versement	[0H?4N
p:version	DL;OJj
p:versé	?G_=X@
p:vertrag	@NOX3Y
p:vertragsbeginn	DHhFA;
p:vertragsende	<IXaJ5
p:vertragskonto	IN@LHb
p:vervaldatum	W@@JDS
p:verwarnungsgeld	eJBGB?
p:very	%95EYd
p:verzeker	K@bTS7
p:vez	S4SK*^
p:vi	QBXX8L
p:via	6NP?Ja
p:vice	CNFNKd
p:vidal	EJRMi7
p:viene	3<cXLH
p:vient	?Y=AdC
p:vier	UW)@*c
p:viern	@VRCSJ
p:view	?KJI_L
p:vigencia	BUTF?Q
p:vigueur	;LIAh6
p:vijf	@aRJ9N
p:village	WNFN>U
p:vin	;KeKJ>
p:virement	^>A=SP
p:visa	A;OBNX
p:visit	JBeF1H
p:voir	K<>a>E
p:vol	AJ;I5q
p:voldoen	XC^?5F
p:volgende	7l8X7<
p:volta	I_<K<R
p:vom	=QAJ6l
p:von	TS_*=Q
p:voortgezet	LHFLCa
p:vor	c?F7QC
p:vorher	-RS:aD
p:vorst	FH?J>k
p:vorstand	]]L@=E
p:vos	"ak5DG
p:voted	@=aCAb
p:votre	9VUUIT
p:voucher	m;e?-/
p:vous	;@RaDZ
p:vrij	ABUl39
p:vrijdag	LLELb@
p:vroeg	>EI@Dh
p:vroom	9E_K=T
p:vuole	CI@D[N
p:vystavení	eE@F?>
p:véhicule	0H6>Vc
p:vóór	T,LIFT
p:w	7<jA<B
p:waarvan	>@HI;d
p:wage	,A,9W|
p:wait	a:VTBB
p:walk	6D<EdK
p:wall	LNbLLA
p:war	:RU?I[
p:ward	:HYI6^
p:waren	TJ5@=d
p:warm	5C^CaB
p:warrant	=I_I<L
p:warranty	@JgK=?
p:wartung	A@aK1U
p:was	KYC.S[
p:wasn't	|JLB2%
p:wasser	[E4GTL
p:waste	aUJLDB
p:wat	27Q6+k
p:watch	DLdNDI
p:water	dAD9%Z
p:wattle	HJ_LZ?
p:way	QA0W,c
p:we	ZJH?]H
p:we'd	T?h5O8
p:we'll	/M"aUd
p:we're	V09PMa
p:we've	Q0YI0[
p:web	AMaCFK
p:wed	IKD<cI
p:wedd	ZC]GO<
p:wednesday	1ITORV
p:week	4Y[GSQ
p:weekend	]B?DUF
p:weekly	O?EJST
p:weer	<Q>?Ef
p:wegen	>C>^6_
p:wei	CK@LHe
p:weiter	PP7aAS
p:weitere	6@YZ(W
p:weken	4PY<a=
p:wel	==Q;UQ
p:welcome	5IEBUd
p:well	4CFDKg
p:wenn	73U;U[
p:wensen	KLDI>e
p:went	P=5I.k
p:wer	2WlL>5
p:werden	4X+:Ya
p:were	ZWKC(N
p:werkdagen	6CPB4h
p:werken	EUh?_+
p:werkt	_Z;LFA
p:weten	9=,VPa
p:what	W^::<V
p:what's	PJPJ1h
p:whatever	YL=_KE
p:when	N3GHA_
p:whenever	FK=LHh
p:whether	AHRJ4c
p:which	^9Y<3Q
p:while	1@KHL_
p:whitby	=I9MFo
p:whitcombe	@N]OMM
p:white	?CfF[5
p:who	.OC3hY
p:whole	@V*YAc
p:whom	HNDBWd
p:why	8I7A0r
p:wie	GNPCdB
p:wieder	N/[MX@
p:wij	JZ?@QW
p:wil	cERI0J
p:will	0aFTcL
p:willkommen	AJZI];
p:wilt	/=QY@W
p:window	aCWD>D
p:windscreen	?K[L9X
p:winifr	;KDMDj
p:winner	9KJNGj
p:winter	K=/P)z
p:wir	SYLJX@
p:wird	DHP7^J
p:wish	8BTDJW
p:wissen	HGKGAd
p:with	:YTIZO
p:withdrawal	,D7HRl
p:withdrawn	,H=IYg
p:within	G?LC_O
p:without	X38QKX
p:woche	GJ<MKa
p:wochen	8ZE/bL
p:woensdag	9@PDVT
p:wohnung	AI>EV_
p:wollen	A^<YCK
p:won	;E9GLk
p:won't	W6V7LL
p:word	+HVHt3
p:worden	@AYMb;
p:wordt	"VAY=k
p:work	G5<>]a
p:worker	:FVK=a
p:worth	*Y[KQX
p:would	?Q[YO>
p:wouter	GJ9JEk
p:writ	IIM<:a
p:write	WGSW2V
p:written	UJTX2S
p:wrong	<FDFMl
p:wrote	aIaG9=
p:wunsch	<E9GOh
p:wurde	FO+--r
p:www	CIIK@d
p:wäre	UHX>:M
p:x	oCS84A
p:xx	?HTE;e
p:xxx	aJAJEI
p:y	I=<YEf
p:ya	HNAScG
p:year	MHyNB2
p:year's	n?VZ[#
p:yearly	aCVYK;
p:yes	WCD>RP
p:yet	c=ZF5<
p:yildiz	DDBI=k
p:you'd	KaYRPA
p:you'll	;R,U7o
p:you're	T1cNO@
p:you've	@XkGN:
p:your	ISXH_=
p:yourself	9FQGaK
p:yusuf	aLcLC8
p:z	-CEEMq
p:za	[@FVT?
p:zahlbar	La1BGS
p:zahlen	bIE>d5
p:zahlung	2CFCOg
p:ze	(:b<2b
p:zeggen	VAI>]I
p:zeitraum	:C[D;S
p:zelf	jVa0"?
p:zero	cKEI9E
p:zes	ED]H1e
p:zet	=^5W8V
p:ziehen	9bZU4F
p:zijn	1<PT;b
p:zin	ENA_?S
p:zit	7Wa;CB
p:zoal	GGHDHc
p:zona	YHOI8T
p:zonder	X;K9RY
p:zone	V8aA)H
p:zoo	[@_NG<
p:zu	a/=aVG
p:zur	4>KMTW
p:zurück	5RWGUN
p:zusammen	XW:A@J
p:zustellung	:DVI<]
p:zusätzliche	CIMNOa
p:zwar	6DTBPV
p:zweite	6C]@c>
p:zwischen	>FaDZ>
p:zählerstand	BH=I]R
p:{x}	@PTCfM
p:¤	sW:H1P
p:º	Za9?,J
p:à	aJ^CR9
p:ça	D;JSNV
p:è	i6Y"VA
p:échéance	<aXW?G
p:était	fG8E9M
p:été	IHP*WX
p:één	A5Z1UX
p:êtes	0ULZ1d
p:être	?HOJaE
p:última	[E8F_A
p:último	SGXA9Q
p:účtu	VC7G9R
p:über	N4c6=O
p:übergeben	<HYJNX
p:überweisen	U0O97[
p:überwiesen	<@4=a[
p:částka	aFCGAD
p:क	dIDKF>
p:ब	ZC?G?M
p:ल	ZC?G?M
p:⏎	JFT@Uh
s:! #	RY9CaI
s:! for	lEGNI9
s:! il	JMCHDb
s:! it	LM3G<f
s:! je	HIaI_4
s:! last	QD+AS^
s:! your	:HZLPP
s:! ¤	R=KIHW
s:! ⏎	TC2D_F
s:# !	OA6HUW
s:# #	V>UKAW
s:# .	WI[D4N
s:# :	[PP<j.
s:# ;	?G8H2n
s:# a	?3ASMg
s:# aan	4YCLX[
s:# ab	aDEMJC
s:# abgelesen	IL?LHd
s:# account	VW>JEK
s:# addebito	BbBKIA
s:# advance	=IJNLf
s:# after	]A?IQI
s:# ahead	BG8ZTV
s:# al	Ka;A6Q
s:# all	KHCI:b
s:# am	aNaB28
s:# and	X7IEbD
s:# ante	PD;7?a
s:# any	<I?LJe
s:# are	e[9I=@
s:# arrive	GABMHf
s:# at	fA0B=U
s:# au	QGe8=G
s:# auf	XG3GCc
s:# avant	YD7g8:
s:# ave	SKaJ?H
s:# b	T;-DU^
s:# back	OG<M:^
s:# band	IOANOe
s:# bank	SEAK;V
s:# be	cYID2C
s:# before	Q?BYWD
s:# bei	cEaCJ5
s:# being	LJ]L@R
s:# betalen	kE]ML)
s:# bezahlt	KA?KCb
s:# bill	;AaIEO
s:# bis	DMP7^L
s:# bitte	XC:a:C
s:# both	iJKNJ6
s:# bought	;GHMIg
s:# bring	fLHLP8
s:# by	f<5N,Q
s:# c	;GPI3a
s:# card	E25E=o
s:# cash	lLJLW0
s:# chacun	>jDIE9
s:# charg	SLZ?@K
s:# charge	m8BLH<
s:# child	cKCCS8
s:# chiuso	KNBMBf
s:# claim	9DVKGT
s:# clear	fLLOL<
s:# clos	-E3Jac
s:# close	QG@JKa
s:# collect	0eALDT
s:# come	Y47C3Z
s:# commenc	3EZIGQ
s:# con	/?gD?Q
s:# contract	aJJF<L
s:# could	?LGLVa
s:# court	C@TI<^
s:# credit	6?fMIM
s:# current	XM_NK=
s:# d	aKVLI;
s:# da	YaGIJ7
s:# dagteken	DLCMGg
s:# dal	_?7?4Q
s:# dalla	>g7HDF
s:# data	=CUJAZ
s:# date	UW<HLQ
s:# dated	2LINJp
s:# datum	=J>KEr
s:# days	,_cD:P
s:# de	ERZ=RK
s:# deadline	S@D?YI
s:# deal	@IEIId
s:# debit	T];H98
s:# del	XBdA%E
s:# delinquent	iJAMK3
s:# deliver	@LMMCe
s:# deposit	DHEL@f
s:# des	aKFH>K
s:# di	OBSA7a
s:# die	EC@GVa
s:# direct	=^HKFO
s:# dose	7CBKaL
s:# down	3K[NK^
s:# dr	XF?KaE
s:# du	BL>MLn
s:# due	eI9ENC
s:# e	7Y8IAk
s:# each	Y:9I<W
s:# effective	9G9MLr
s:# el	W1FEG]
s:# emitida	AIGLLb
s:# ending	0=gJIF
s:# ends	FLqLC1
s:# entro	nH?;A7
s:# exp	@HoKE3
s:# expect	cB>LDC
s:# expiry	<GYJGL
s:# f	TG;E<Z
s:# facture	CJLNIb
s:# fecha	BY?CE_
s:# fee	NN;G:Y
s:# filed	GMEOAc
s:# filing	IL;MKc
s:# final	pG^LK*
s:# finish	dJ^I@9
s:# fino	7OL?<e
s:# first	Zf9H=7
s:# fixed	;L[MIN
s:# for	P=E?cI
s:# fr	CHDIFd
s:# free	RH3G2m
s:# from	F;AF<l
s:# ft	bBXH7=
s:# full	dIAJID
s:# fällig	R59K?X
s:# für	6B5H:w
s:# gas	FM?NHh
s:# go	Sd2H3H
s:# goes	IB<MFb
s:# good	2A_JEK
s:# graag	cJKLEA
s:# guarantee	FNdNM<
s:# h	:IRL;e
s:# half	MS>D8[
s:# has	aHVI7H
s:# hasta	JC;TXS
s:# have	OK>K:i
s:# head	fB7G9P
s:# held	^F>K?F
s:# het	OYV=BN
s:# if	]H:JPG
s:# il	VI:D7a
s:# im	?MNDVZ
s:# in	GAD=Sa
s:# installment	7GMNJj
s:# instalment	R4HKIW
s:# interest	VG8LJT
s:# ip	BIMNOa
s:# is	^=SG0L
s:# iss	@KRMIU
s:# issu	GL:NLi
s:# issue	<JFNMj
s:# ist	^<aC5>
s:# it	a;IU)S
s:# it's	eL;HDM
s:# iva	6f<D;T
s:# je	<UEKKb
s:# jeweil	aZEKF7
s:# jusqu'au	hHOE8E
s:# kindly	gIHJ;A
s:# kun	IIEGa=
s:# la	BZ,J#q
s:# last	U<L?WI
s:# later	II??@a
s:# le	O':SBe
s:# leave	[M;F>Q
s:# left	5@aKYB
s:# m	D5XWJP
s:# maand	6QCP?a
s:# mahnung	>CCKCg
s:# minimum	NLeMN:
s:# money	hMHK?<
s:# month	;XVa8O
s:# mrs	IL>MJe
s:# must	aJ6B6T
s:# n	WU?GCQ
s:# nd	>F>KHi
s:# need	bMFM?P
s:# net	MA?F@Y
s:# new	x>CKC.
s:# next	CGSC*e
s:# nicht	d9;KIT
s:# niet	eJ=HDB
s:# no	@9F6.o
s:# not	OD@E6_
s:# notice	=J3H?p
s:# o	EK;IGg
s:# off	<["@0y
s:# office	9MEMHl
s:# og	AF=HP_
s:# one	GAALJb
s:# op	BUKY5^
s:# open	[K7M@Q
s:# or	L[PCa8
s:# order	LY@MET
s:# our	cHFLFF
s:# out	cN2LGC
s:# p	G>^B<K
s:# pagado	BCLONa
s:# pagato	3D=MMs
s:# pago	CdGMI<
s:# paid	F?JHCa
s:# par	4YDR>[
s:# parcela	aHNPPE
s:# park	GNENEa
s:# part	a3;FAI
s:# past	mI>NH7
s:# patiënt	INIOJa
s:# pay	qG5E?@
s:# payable	]@@HAK
s:# payment	HfAGAQ
s:# per	ELZK4T
s:# period	/EiDFB
s:# periodo	]L;KIM
s:# person	=FDL9n
s:# plan	8?]G=d
s:# policy	3IZHGR
s:# por	X?GT=M
s:# pour	Y>GLHN
s:# premium	=H<M:j
s:# price	AM@OMf
s:# prima	ILH@D]
s:# print	CNIOGg
s:# prossimo	9bCEV<
s:# quartal	AIGMEd
s:# quarter	n?ALH8
s:# que	@HTA7g
s:# r	j0NE<?
s:# rata	a[AG=A
s:# rate	~/XFD"
s:# rd	hJ=NLP
s:# reach	CH8Y4i
s:# read	CMDNIh
s:# receipt	8JDMaI
s:# rechnungsdatum	FJEMMf
s:# registration	aE^KD<
s:# return	ZF0AEc
s:# rise	:FAKEi
s:# road	4JaK<N
s:# row	RI/MEl
s:# runs	?MQNMS
s:# s	Q?FI9[
s:# sat	>HEJRZ
s:# schedul	S1DMJY
s:# se	VaJa2>
s:# sera	>^AHGO
s:# settl	eK<K?^
s:# settle	nICKA3
s:# settlement	aFGNN@
s:# share	cMINJB
s:# si	PYTWX1
s:# skonto	lMGLJ4
s:# so	WECI;T
s:# special	aD9KaJ
s:# st	4JMLGm
s:# start	WA^J@B
s:# statement	BMGNMe
s:# still	WKZGA6
s:# street	NE/AbR
s:# su	:?OJ5m
s:# sur	aBGHER
s:# t	7HYGI^
s:# take	^M:N?N
s:# taken	RY>LDO
s:# tax	6VBNGh
s:# tb	>IKMOd
s:# te	aECH<K
s:# term	MA_G;M
s:# termijn	M<DMIX
s:# termine	DMFBm2
s:# the	aXCQ/N
s:# then	BFBNLb
s:# this	cCP90L
s:# through	0FDNJr
s:# to	_8;A:Y
s:# total	_W7C;G
s:# trimestre	EC?KJa
s:# ttc	5MZ@:a
s:# two	WDGMf:
s:# u	<D7aVR
s:# uhr	AIBIEe
s:# uiterste	G?FKL^
s:# und	9O@HG^
s:# until	JF[H?M
s:# up	AJkJ><
s:# us	RGEF=]
s:# use	:HXF6[
s:# v	ALGNGe
s:# valid	7DEGBc
s:# van	EA8C7j
s:# vanaf	JJ8J<l
s:# vencimiento	Z]3LM3
s:# vi	HE<LJg
s:# visa	@A<LFk
s:# vom	HMHONa
s:# vous	7C3TaU
s:# vóór	oHB=G4
s:# was	OK;MCa
s:# way	WE?LIY
s:# we	iA/=HI
s:# we'd	]LE>7T
s:# we'll	4e1FWZ
s:# week	MR1B8[
s:# wenn	AMBaKF
s:# were	GKHOOa
s:# when	f;:I8L
s:# which	b>@I9K
s:# will	4S_JYK
s:# wir	a[CKG:
s:# wird	(aZEEM
s:# with	*?eEUa
s:# withdrawal	w8?KI*
s:# work	DIaMJA
s:# would	GMELFa
s:# xx	LNEOIa
s:# y	:ShIF:
s:# yard	HM:ONf
s:# year	aZKF=B
s:# you	W<>PGT
s:# your	YCAZ&X
s:# zahlbar	s@8F?3
s:# ziehen	Y_ILL1
s:# zu	VG<AAS
s:# ¤	SDMB9]
s:# º	0F=KCt
s:# à	c97C^F
s:# è	a<6KDW
s:# échéance	I?XMMS
s:# ⏎	]HY=MG
s:% .	>BcD?C
s:% for	NKDK?Z
s:% new	?FaLLE
s:% on	SIcJE@
s:% the	aKaN>D
s:% until	=MZMIO
s:% ⏎	UC>H8f
s:. !	<EVDn.
s:. .	BTdM"K
s:. :	VER2ET
s:. a	:VY_Y6
s:. abonnement	EEDAIc
s:. account	kJ8D<K
s:. agreement	IMeLL<
s:. all	ZK@L>S
s:. am	'R:=]P
s:. amount	_<ELIE
s:. an	YC@NOS
s:. and	LBfGO;
s:. ante	aH4[W1
s:. are	UBU?(W
s:. as	GM:M^K
s:. at	VH7F]P
s:. auf	EL3VCf
s:. avoid	4L>^=k
s:. away	GLBLFd
s:. b	KJ6JaI
s:. be	W].G]9
s:. before	^F.OPL
s:. begin	8HYJ5a
s:. betrag	]^JKM6
s:. bill	FGBLIa
s:. bitte	AH34u*
s:. bitten	_GFIW;
s:. blijft	@VaHD@
s:. book	;JLAO[
s:. born	JL@MNe
s:. bring	OL9IWZ
s:. buchen	/dEIJF
s:. by	Y:Z6LD
s:. c	OI<=R_
s:. call	aK9F8X
s:. can't	:IhIU1
s:. charg	?F>KLj
s:. charge	RW<G@R
s:. check	3C<KTd
s:. clos	2F-H3|
s:. collect	]F=Ka6
s:. come	NEVK7W
s:. concierto	JIGJaC
s:. could	WKCLY>
s:. cover	?KaKHH
s:. current	HMqMI0
s:. da	HEBG?g
s:. dal	HH>JCj
s:. das	<:_;=S
s:. date	Z=VO"M
s:. dated	>JJNEk
s:. day	f^KH?/
s:. de	^+N-[K
s:. del	/Dd@2S
s:. dem	DC=FCh
s:. den	O>V@OY
s:. deposit	QIDKfC
s:. der	KP9;O_
s:. detail	ILMOIa
s:. di	?RDC;_
s:. die	>HR4@g
s:. do	hG+K9S
s:. dob	LJKMGb
s:. due	V==J"c
s:. e	OL7D;l
s:. eerste	U]N@7F
s:. el	T#SKh;
s:. en	k?U3'E
s:. ends	@Ee>?D
s:. entro	EL>[VA
s:. erste	MW3H@^
s:. est	<WL>:^
s:. este	ZHC>]@
s:. exam	ZHDK2Z
s:. expect	SN=J>Y
s:. f	CLDMf>
s:. fait	IKDMAb
s:. fecha	^FBE=N
s:. fee	dKGMH@
s:. fees	KG6F:n
s:. fermé	HNJNLa
s:. first	>SEGWU
s:. for	H?DX;a
s:. free	@DTN;a
s:. from	Z>6K<U
s:. geld	M<==Cc
s:. get	@KEGaW
s:. good	;M=KGh
s:. got	^NQMB?
s:. haben	3HR_8X
s:. had	?G>HEm
s:. half	KJGM?h
s:. hand	DKGJFe
s:. has	7JXGdE
s:. hasta	LK:g@K
s:. have	;8Nc^H
s:. hebben	LBIKGb
s:. het	U5DUAY
s:. huur	YWYIG6
s:. i	^>1C2W
s:. if	_C<HSG
s:. ihr	<EmH7;
s:. ihre	3MVLRQ
s:. il	l2UHK:
s:. in	T]STR;
s:. instalment	B9FKIg
s:. insurer	5IfNKD
s:. is	[VK?2R
s:. issu	HNKOIa
s:. ist	_3O2VK
s:. it	V>UBX:
s:. je	B:A9dO
s:. join	BL[H>a
s:. kan	JJQa:=
s:. kantoor	LLDMJa
s:. keep	[BfG38
s:. kunt	NKU7KT
s:. können	FMA>Ta
s:. kündigung	HMLV?V
s:. l'assemblea	HIFJi7
s:. la	.FaEKU
s:. landlord	WG>L=Y
s:. las	DF<HLa
s:. last	d=[?L;
s:. le	a-CITF
s:. les	a<7;.a
s:. let	JMUB^;
s:. like	[M?GTD
s:. link	HKBLaI
s:. los	WR>G6Z
s:. mail	GI<G?e
s:. make	UCQ@0W
s:. maturity	5IgKF@
s:. may	EDNA9g
s:. me	aFX9W2
s:. meet	6FHKP[
s:. money	kMGJ;:
s:. mot	LMgOL9
s:. must	QEkNC3
s:. müssen	:a58[O
s:. need	ZD([EN
s:. new	*W^J6V
s:. next	VIC@"b
s:. nicht	NH3WZD
s:. no	VEaQK@
s:. non	RJ8[R<
s:. nos	GF=I?k
s:. not	_H(C^C
s:. nota	LMLNEa
s:. notice	9LCR>g
s:. nuevo	FF=KHh
s:. nuovo	MKHNDa
s:. of	g_>C=@
s:. off	gE?I<>
s:. offer	MMDLCb
s:. office	6J<H4w
s:. old	GK3MKm
s:. on	=aKZGJ
s:. one	h>kD4&
s:. ons	HE8<^W
s:. op	U3"^m5
s:. open	9B0IdI
s:. or	XM^F86
s:. order	4a?J;R
s:. other	kLFMB6
s:. out	C?4J^X
s:. owe	cNGMA@
s:. pas	DMCKAd
s:. payment	i>@A@>
s:. per	aAaA8E
s:. period	aG;KJN
s:. peux	bKEF?B
s:. policy	GIaJGF
s:. por	<A5CVd
s:. pouvez	8ITZT2
s:. precio	:G:@Am
s:. present	?DeKAG
s:. prezzo	GL5HEj
s:. prossima	Ea@L8^
s:. próxima	Q]=CZ@
s:. que	dX54a6
s:. r	=HXJDY
s:. rate	:ERKIb
s:. read	KKINh:
s:. receiv	4KHNKl
s:. recht	EHVG8b
s:. renew	[BCaG>
s:. runs	[IaGA<
s:. scadenza	W/SIFU
s:. scala	GK<L=k
s:. schrijven	TbFIJ5
s:. se	?[O?>V
s:. send	HF?GXV
s:. service	5GRJ=_
s:. shall	?XAJ>b
s:. share	R;AMAU
s:. should	-H=IMo
s:. si	0@EWdA
s:. sie	WR"SOS
s:. sign	;G9I8t
s:. sind	T]=C8N
s:. start	RG8KXN
s:. still	XGK]8Q
s:. stop	UBaMa9
s:. studio	BJDLFi
s:. su	T8h@4L
s:. suo	ALbB]1
s:. swap	WG>JUI
s:. take	aZ5EZ9
s:. tell	HNJ9eD
s:. term	HFLG=^
s:. termine	[?7a<P
s:. that	UeQB9C
s:. the	iGDVGB
s:. them	MNdK;=
s:. this	WW@;7Z
s:. time	PCW?^@
s:. tip	MKGOGa
s:. to	N;J4aJ
s:. toward	.IAMXa
s:. transfer	aNGI@E
s:. tu	GQfEC6
s:. u	PX5Qa5
s:. unles	iLCEE;
s:. up	jJ?E4Q
s:. us	YELDe,
s:. uw	NDT@0a
s:. valid	DI4I_]
s:. van	YE9C4Z
s:. vanaf	MI@MCh
s:. vertrag	JK<EIg
s:. vom	MMFNHa
s:. votre	8KWA^G
s:. vous	T@V>_?
s:. was	=I[LBT
s:. we	ZV>MXA
s:. we'll	Hg7JVC
s:. we're	0FCL@p
s:. when	cJ>K@H
s:. who	PLaLEA
s:. wij	cIRN4>
s:. will	XBX?KJ
s:. wir	NG]Q@F
s:. wird	>OSI@[
s:. wit	TFbKLD
s:. y	;>U@:_
s:. year	;GLI<]
s:. you	dB;MYC
s:. you'd	AMFdH=
s:. you've	CNa>b9
s:. your	U=LLIU
s:. zahlen	7F]LDd
s:. zijn	IKBC=g
s:. zum	7I25Z_
s:. {x}	EUS;NR
s:. ¤	LLA5Ea
s:. à	A;Tj%E
s:. último	8VUZ:D
s:. überweisen	X7DE9W
s:. übrigen	AF?G[T
s:. ⏎	<U^F7U
s:: #	QVEE8Y
s:: %	K@NF<Z
s:: .	4Ee<AU
s:: :	4K2J9{
s:: am	HEhHP<
s:: and	,GeEOE
s:: bill	=L=LKk
s:: bis	A?WIVL
s:: clos	EOaOK@
s:: d	@JhJ@>
s:: date	SCCH3]
s:: days	bEVJA8
s:: de	PC3E'u
s:: del	?KFYaB
s:: der	@JCK@j
s:: e	aG6E/f
s:: el	h2Q>J@
s:: en	CC7G.r
s:: eur	lQ=H:7
s:: euro	aF8H>K
s:: f	EMIOHb
s:: first	m?CMI<
s:: for	=L@NX^
s:: have	@MMFZX
s:: hrs	<F[HZH
s:: in	GQ/^WR
s:: is	UH;F9^
s:: j	EM?NFf
s:: la	>@AHOc
s:: las	CJXJ<R
s:: le	TQF>j8
s:: m	[F6da2
s:: month	WCFE9]
s:: n	?H<M;k
s:: of	I:S;h;
s:: office	<MEJ;l
s:: on	L7]ASC
s:: p	=CZa3D
s:: pay	eKAMB@
s:: payment	J;DJJ]
s:: pays	aHIJEA
s:: plus	eLZA79
s:: pm	9CaHFM
s:: premium	=K=LKg
s:: president	DNENJc
s:: prima	aVHLD>
s:: rent	8MJNBl
s:: su	@GaI=Q
s:: t	>FOC9X
s:: tax	_K9L;O
s:: the	aL<LSN
s:: to	@CaFIP
s:: uhr	DI7K1r
s:: until	@LZIZB
s:: visit	<EVL;]
s:: year	LDnIA6
s:: you	AI@I7i
s:: {x}	nM]S>/
s:: ¤	d^2?GA
s:: ⏎	^6XJNE
s:; #	HGBN?a
s:; by	_MKN[<
s:; is	Qa1IaC
s:; la	OMaD=P
s:; le	<HQ>YQ
s:? bitte	;N6[PE
s:? by	XHTUL5
s:? dan	=J9V];
s:? de	:E6OOf
s:? het	9EFVX=
s:? it	5HP:YT
s:? moet	?MBT0a
s:? ons	=F37gL
s:? sie	?JLRZ8
s:? the	=K;cW8
s:? us	9L>T^7
s:a #	YQ"P7c
s:a .	P>MLRQ
s:a :	*AAONi
s:a a	=I<E9l
s:a abc	>F[KEJ
s:a agreement	ML3LMn
s:a and	WAVQ?K
s:a at	]I6I-]
s:a before	[H-a6_
s:a by	aBP[U#
s:a dal	GFaBCF
s:a date	@LJJG]
s:a del	@DPC8c
s:a en	f8JFa=
s:a entro	cETN>?
s:a fee	iIKB[7
s:a for	'GL:cX
s:a from	CHNM4j
s:a in	BA9[Q]
s:a le	BV7FcD
s:a of	8?X=rF
s:a off	XM@CXQ
s:a on	-BV>Da
s:a one	XGWS7L
s:a or	:L[[OF
s:a payment	bLOOO>
s:a period	]JUc7(
s:a tardar	Z;-_AL
s:a tarjeta	?h:JI>
s:a term	@Ml@F5
s:a until	5LOB9a
s:a up	<GLKXa
s:a will	aT=E4P
s:a with	RI;HaK
s:a year	:CoF<4
s:a {x}	3>sH@1
s:a ¤	4_NK<Y
s:a ⏎	+KWP&g
s:aan .	5GCA^d
s:ab {x}	:_EK]>
s:ab ⏎	HRMH:]
s:abbiamo la	GJ9EFi
s:abc {x}	8EmJD6
s:abgabeart betrag	@IAMDj
s:abgebucht ⏎	6a@Ec9
s:abo zum	JNg=J=
s:about .	?KBDaN
s:abrechnungszeitraum bis	FK@KKc
s:abschläge #	dNGMH9
s:academic #	XE=JLL
s:account #	UO0J9c
s:account :	nC7HU<
s:account account	=LINEh
s:account as	6HJOMk
s:account on	V^GNL=
s:account or	];BZDM
s:account the	kQ2H=?
s:account to	[M<G[F
s:account {x}	a-5ER[
s:account ¤	>>HKHf
s:account ⏎	QeO@,G
s:ach ¤	:KOOPf
s:achebe ⏎	ILKO=i
s:activity to	=MBMJc
s:add to	cIDN@D
s:addebito ⏎	9RK?@a
s:added your	XK=L>N
s:addres #	ZJNL>N
s:addres ⏎	ALCMEe
s:adeyemi {x}	LLDNIb
s:advice ⏎	8JLOMi
s:after :	?L<NaP
s:after ⏎	E@^GMK
s:again the	aMYNE@
s:again {x}	;LFM1r
s:again ⏎	=J<K[U
s:agm {x}	;KAJZR
s:agre the	2DDNLq
s:agreement #	@H4@Eq
s:agreement :	GM8LDl
s:agreement agreement	FMCMIe
s:agreement made	GL;LIl
s:agreement on	>LYMMQ
s:agreement sign	KH@NM^
s:agreement the	GNfLK?
s:agreement this	KMAMLa
s:agreement to	LOeNL<
s:agreement {x}	T>8I^G
s:agreement ⏎	SI2G^K
s:ahead the	OKZL:L
s:al del	?=gAT;
s:al el	R[9BEO
s:al jaar	JJBJ@h
s:al tardi	TA<^?K
s:al ⏎	4J]Q8Q
s:all .	bG1?6_
s:all by	qL6K8:
s:all ⏎	6K9MCs
s:alla entro	RIUIU=
s:alle #	IMbMGA
s:alle monate	?D0I:q
s:already ⏎	=NdB=K
s:am #	Q8.FL_
s:am .	->N<S_
s:am und	]>BTML
s:am {x}	ZY'BDU
s:am ⏎	T1p=P-
s:amount #	W<JD6T
s:amount :	?YAI,d
s:amount be	6[AHBe
s:amount by	aIFK@F
s:amount on	B7FMGd
s:amount pay	pDKOM0
s:amount {x}	6GKNJl
s:amount ¤	UKUX6K
s:amount ⏎	aBGJGC
s:an by	aIWCO8
s:an on	3IQEQV
s:ancora al	>JX=YD
s:and #	a]PFK<
s:and .	3?S<Nd
s:and :	KaJE2O
s:and a	=GSI=[
s:and again	BLHN@i
s:and agreement	<L>MKi
s:and are	ZLcH7B
s:and at	IKaJZ<
s:and back	DM9HfH
s:and bathroom	fNOON;
s:and be	>T?E7m
s:and before	CIKG6c
s:and by	XHiH40
s:and can	KKbH8E
s:and cover	LN:NMg
s:and due	gHUK6;
s:and first	V]@MLA
s:and for	GN?]FX
s:and have	TN;JBY
s:and in	9K]G^A
s:and is	^JYMA=
s:and it	JD'<x7
s:and last	^XgL>/
s:and later	hMY?=0
s:and new	@I8NDo
s:and on	LHkAg/
s:and runs	JNeMI>
s:and the	L>GV6l
s:and to	HFgD@J
s:and until	RLuH2)
s:and up	YI-G<c
s:and work	BLBLFg
s:and you	<^MZ5W
s:and your	7A@aAf
s:and {x}	WAQK@N
s:and ¤	@=PSBa
s:and ⏎	S8=AdG
s:anno corso	ELcLI?
s:annual :	aF>KUF
s:annual meet	5H<K]O
s:annual statement	HL8MGi
s:annual ⏎	EILKCa
s:another .	ABX[>O
s:another by	iFHKK7
s:another on	aE>LHP
s:ante que	cI>]D9
s:ante {x}	Q:g:R;
s:anual ¤	6TdY@5
s:any .	LNYL]>
s:any after	1FbH9U
s:any by	PK5;h;
s:any in	UK9BPV
s:any until	TN^W@=
s:any up	bL3QIP
s:any with	YJ>LXD
s:appointment on	KLFFj6
s:approv #	3IBMGn
s:approv ⏎	V;;JVU
s:apt ⏎	CL@NFi
s:are #	^G@G:P
s:are .	l>g<04
s:are be	;M?GWd
s:are by	IMXI=V
s:are days	hLDNE<
s:are for	cD/GKK
s:are from	TI3K[N
s:are in	WZ5I?T
s:are on	N<bYOB
s:are the	8IUJRa
s:are to	LDVK;W
s:are until	ZG7;#c
s:are up	RMWHX=
s:are with	9L=I;n
s:are your	QM[LV:
s:arrear #	fBJMJ=
s:arriv {x}	4FNJ8i
s:arrive échéance	=Ga>:R
s:arrivée du	KNGOMa
s:art #	2RIYYI
s:as .	8a@GVQ
s:as :	qB=ME<
s:as as	:]h[9.
s:as asked	_>=HBW
s:as {x}	ML=NFi
s:ask a	GK?FaK
s:ask the	^HDI4R
s:ask to	OLXG[1
s:asked by	CNIL@a
s:asked to	:K]DGZ
s:asking to	>N>DAg
s:assessment #	aNDOOB
s:assessment payable	fNNOP;
s:assessment {x}	aLDNGF
s:at #	O<Pa"U
s:at %	bGRKEE
s:at .	EA55Tc
s:at :	VFa?O=
s:at addres	DKbDLG
s:at agm	>NJNJg
s:at am	]INK/M
s:at charge	>KDJYW
s:at corn	BNJOHd
s:at counter	^LNIS?
s:at crown	INDNaB
s:at desk	EEKR0i
s:at end	ZJTQ4N
s:at home	PM@MIa
s:at lane	SN:KO_
s:at latest	]I?ITC
s:at of	LL]H^9
s:at office	=K_>XF
s:at on	@AQD"e
s:at price	MI9HCa
s:at street	=L=MYR
s:at ⏎	eCKJ0F
s:au .	-PV>aH
s:au de	;dQFGE
s:au du	8D^EBK
s:au le	TKeFX2
s:au tard	T>GRNO
s:au ⏎	9aFI?O
s:auf konto	a97B@S
s:auf ¤	eFCVM7
s:aura le	BdBJV?
s:ausgestellt :	HNAN?g
s:auto ⏎	>CZ??Q
s:automatically your	8=:LLn
s:autopay for	=VWLHT
s:aux handicapé	B<b@:D
s:avant {x}	LBWI;Y
s:año termina	CTX=CO
s:años ⏎	<AIH[L
s:b #	^>ZE0G
s:b .	=E9JcO
s:b {x}	CKNLAa
s:b ¤	.>oJ>G
s:b ⏎	SHQJ<P
s:baby due	9JBMMa
s:back on	;]ZFCG
s:back the	4EXCcE
s:back you	KGaB:Q
s:back your	;=MCOf
s:back {x}	9HNKSY
s:back ⏎	KD:K9g
s:balance #	J1TFN[
s:balance your	aLDM@J
s:balance ¤	R<XI:Q
s:balance ⏎	BF0K@u
s:band ⏎	IOANOe
s:bank .	Z]XGZ3
s:bank be	U<7F^E
s:bank by	@@>DZ_
s:bank on	NU?JCS
s:bank or	iG=J<C
s:bank the	6YXNHS
s:bank ⏎	8K>J@m
s:basta telefonata	B<ZW@A
s:bathroom #	fNOON;
s:be #	BdNKAC
s:be .	DEDH/k
s:be :	QA7MA^
s:be after	KF]I9P
s:be and	9HoF2:
s:be around	TFaNNA
s:be as	hMSNE9
s:be at	cCWF&D
s:be automatically	@@5LHp
s:be back	UK8H_E
s:be by	G2T<TW
s:be for	P2E[aL
s:be from	kLCET<
s:be in	a1;>h=
s:be no	iLF>DB
s:be of	4HVJ=^
s:be on	RUAE8Z
s:be online	SKIL<c
s:be our	jK<V7=
s:be out	5^1MCg
s:be over	VJ<L]J
s:be the	LD9:^R
s:be through	dD8JGB
s:be to	PbG6TF
s:be until	^FV6Z7
s:be us	SH4^0T
s:be with	J@OVWJ
s:be within	cN?MX8
s:be you	1ILFFj
s:be your	2?KE1r
s:be ¤	B^>J_B
s:be ⏎	/VUKIe
s:bedrag #	J?AJHa
s:bedrag uiterlijk	AJLJLa
s:bedrag ¤	U0cLK>
s:been .	<:b<4Q
s:been at	aNRH=C
s:been by	JFG]6Y
s:been for	MFdGSF
s:been on	bGGKAE
s:been to	8G>FXc
s:before .	H6>B>h
s:before close	QL>]S>
s:before ends	BObAFH
s:before on	RC<[RM
s:before whether	ELbKMA
s:begin :	?J0KfG
s:begin {x}	?ISBSO
s:begin ⏎	LMhM><
s:bei am	a=XJ;@
s:bei bis	TF3DNU
s:being .	4JFDaa
s:beitrag #	R8>XG[
s:benefit #	8IGMGj
s:berth #	aF9L@O
s:bescheid einkommensteuer	HMFOMb
s:beste ⏎	46=?fL
s:betal op	Xa7KI>
s:betalen #	aJBEZ8
s:betrag erhalten	E@VMJZ
s:betrag ihrem	;[MNML
s:betrag spätesten	aGFE?F
s:between and	ICFIDf
s:bij .	C?CGaJ
s:bill #	a;9INF
s:bill :	LG.I>n
s:bill for	CMBNLf
s:bill from	MOCONa
s:bill is	aMNOLC
s:bill rs	aMGKGB
s:bill the	aY=LJD
s:bill your	d63IYF
s:bill {x}	^8YG7K
s:bill ¤	cHBJFD
s:bill ⏎	5F5FUm
s:birth {x}	JN<NFg
s:bis .	*^METQ
s:bis mit	dNBJCO
s:bis uhr	8K8EUa
s:bis {x}	I6P?TT
s:bis ⏎	LaSL:K
s:bitte sie	X;2-r?
s:bitte zum	VG7VV:
s:bloccato al	?P9GAl
s:boiler {x}	?LKL^F
s:bolletta .	AKANKl
s:bond #	8GSMaX
s:bond on	;H[FVK
s:bond ¤	CMJMGb
s:book #	5HYKIZ
s:book :	BMDOIf
s:book midnight	GMBNDb
s:book on	KHQE8W
s:book the	^J@L2W
s:book {x}	TC2KSW
s:book ⏎	YG8Jk9
s:born {x}	EL@M=l
s:born ⏎	?G5IaT
s:bought {x}	HNCLIa
s:bought ⏎	UDgH>6
s:bring account	lNCLE6
s:bring on	<JEMaR
s:buchen ab	6iJLK;
s:buchen am	WYBIK9
s:buchen betrag	=^NOOF
s:buy get	NO@OMa
s:by #	VF7H<Z
s:by .	2DW>Jh
s:by :	PI<H:a
s:by ;	RLEN5a
s:by am	4HQHdA
s:by and	fE8ET@
s:by bank	KD<G;e
s:by before	RICL<Z
s:by board	;L@L8m
s:by by	kLGJ?7
s:by debit	%d?I<W
s:by in	[IJM@M
s:by of	UI1GEW
s:by on	8^E<4r
s:by or	R?AFGW
s:by pm	VG2Z[=
s:by the	fNKMA<
s:by transfer	:JFMEi
s:by until	KMRC:Y
s:by year	BNbDGF
s:by your	<HY>XP
s:by {x}	U@JG*Z
s:by ¤	w>ELF-
s:by ⏎	W6A@A]
s:c #	dN:F4F
s:c date	FOHOJb
s:c your	JFKNf4
s:c ⏎	BH;LaN
s:ca #	@DTC;]
s:cad :	BHKNNc
s:cada mese	:5KA<h
s:caduff .	JI?KGe
s:call .	AIGKBf
s:call by	4LETVW
s:came on	+JCLDy
s:camp ¤	bOPPP?
s:can be	2ISART
s:can from	?NCNHe
s:can get	^KFI>P
s:can have	UNIGW6
s:can it	nEK:DB
s:can on	4ITDYQ
s:can seen	CMELAc
s:can the	FIQ])V
s:can used	1G^F5W
s:can without	;L:^Sa
s:can your	]F?K>T
s:can't it	INE8aS
s:cancele del	FM@aGC
s:card #	LMZF9Q
s:card .	d>]A=:
s:card :	;TfKJ2
s:card be	a[LLJ7
s:card file	[a@GG2
s:card on	dG7JGP
s:card the	P:TI@U
s:card to	OI[K:T
s:card you	I>bEBN
s:card your	:F_KGM
s:card {x}	>PVR4T
s:card ⏎	9KaMDY
s:cargará su	aFAGCM
s:cargo tarjeta	7PWZ>K
s:carol candlelight	DLAF<f
s:casa ⏎	IK?IGd
s:cash #	HFCLEa
s:cash card	PI=J=a
s:ce dica	AI3Q[G
s:certificate #	=K_H9I
s:certificate valid	NNdNJ?
s:certificate your	FMqMG1
s:certify the	=KXMG[
s:chang term	DL@MJc
s:chang the	9J7KaP
s:change #	3GCM8r
s:charg #	Hb=_?9
s:charg .	>LNOOc
s:charg :	4ECLCo
s:charg the	2R<VGj
s:charg your	.YVHAS
s:charg {x}	[D;KGT
s:charg ⏎	b82HVJ
s:charge #	aU:R?F
s:charge .	AI=ICf
s:charge automatically	aEKNKD
s:charge pay	kOPPP6
s:charge the	eF=J_6
s:charge to	;EWUVD
s:charge {x}	LG@LHd
s:charge ¤	bX6CB=
s:charge ⏎	RH?IBa
s:check :	NGaJ@D
s:check be	:KCFDj
s:check is	<D/I]^
s:check on	7a9NGT
s:check out	TGUJ?M
s:check room	@HCM>h
s:check {x}	cE5G9b
s:check ⏎	;FUL^9
s:cheque .	BNHNLc
s:chf each	aNOON?
s:chf ⏎	adN74:
s:chiuso {x}	KMCMGd
s:christma lesson	KOIOHa
s:ci entro	2H:VRT
s:ciao ⏎	8DcB>F
s:cierra obra	NMDNMa
s:cimitero alle	EK?L>h
s:claim #	5ANJ<b
s:claim the	<KEH@f
s:claim {x}	HBGOAh
s:claim ⏎	7JJOAm
s:clear by	vJAF9.
s:clear {x}	8KBOIm
s:client #	YK=MKO
s:clos #	QHMK3e
s:clos :	;M/G^Q
s:clos book	xI5L;)
s:clos for	TGBMa;
s:clos on	4GTNIY
s:clos {x}	6J1JVt
s:close account	4CTi6G
s:close busines	SFRE@O
s:co #	WCZI@G
s:cod cliente	IMFONa
s:code #	1D?A0o
s:collect #	Pa@KJ@
s:collect by	<PCL]U
s:collect on	^XKMI<
s:com #	ZL:L8Q
s:come .	MLBLAc
s:come a	=JWKaC
s:come an	>IQJDU
s:come by	ZDFI9T
s:come for	dE>@^<
s:come it	NKRKa@
s:come its	5EcF8G
s:come of	T[;NJB
s:come on	O5OG4Y
s:come the	LDdA.L
s:come to	VM_M<F
s:come your	Za3E>I
s:come {x}	EF9GU^
s:comme :	CDCNGd
s:comme nous	=:KLFh
s:commenc {x}	CKoNL1
s:committee on	WK@M=Q
s:como tarde	R:Q]8E
s:con #	aG>H>L
s:con .	DM<H]M
s:con días	CGTP;[
s:con el	9IRJG_
s:con es	FGOBh7
s:con il	>aTIIN
s:confirm the	>NLNFa
s:consegna :	KKFMEa
s:contract #	7EgGIB
s:contract .	IMJMDa
s:contract date	>I^GHF
s:contract on	KKG>I_
s:contract the	UM>NM_
s:contract your	@NgNL9
s:contract {x}	;JHbCJ
s:contract ¤	eE;]F:
s:contrat le	BF.FGs
s:contrat n	FL1JLp
s:contrato el	XGF=8a
s:contratto il	FICEEe
s:contribution #	^^DNG3
s:contribution ¤	NB>NLY
s:copy the	ENDMEa
s:corso {x}	BKdKCA
s:cost #	R=HX8T
s:cotisation #	haHLL)
s:could be	GMBNJb
s:could have	?MIL:f
s:council #	mHAMM8
s:cour le	HJkGA:
s:course on	=L<MEm
s:court ⏎	>GPK@]
s:cover out	BL@EYd
s:cover stop	=NJMN[
s:cover the	gLXGE6
s:cover to	:G]F[D
s:cover until	HNBLLa
s:cover your	;JYLHO
s:cover {x}	>J;]=f
s:credit #	KC<LGd
s:credit your	:EFMGi
s:crouch mrs	JJBNKe
s:cs date	BMGNLe
s:cs ⏎	BLFMBf
s:cuenta la	_aFJA:
s:cuota #	bS[@E5
s:cuota :	LY8JKV
s:cuota de	?8?WHd
s:cuota limpieza	S]FFF8
s:cuota ¤	BFGJMa
s:current :	>GULLX
s:customer #	_M^NB>
s:customer :	FM;KKf
s:cut on	@M>MJh
s:d #	BKOM9a
s:d b	CK+LCu
s:d pringle	JM@NNd
s:d ⏎	9HOI@a
s:da #	T<aF=5
s:da .	A?_Ke0
s:da entro	[6:;VK
s:da il	=_=I9X
s:da ⏎	@I8;Al
s:dag ⏎	IMCMAf
s:dal .	]KUJ@D
s:dal al	V9ULa;
s:dan de	@EnB=5
s:dan uw	8HWS.X
s:dan vóór	>L<Hg9
s:dank ihre	GHACg=
s:dann bis	9KUaK5
s:das #	SQ/?=V
s:das .	;[;EYN
s:das am	A[]D<H
s:das an	KHDJJd
s:das bis	SI3j5;
s:das endet	FHoNG/
s:das für	>]>G_@
s:das von	1EFKBs
s:das wird	6=<F=t
s:dat op	VY;Z?C
s:date #	C@]I6P
s:date .	WJ:LHQ
s:date :	U@UD&V
s:date amount	4ILMMo
s:date birth	HMAMHm
s:date charg	BFNLNa
s:date commencement	DM8NIn
s:date date	O?9H=Y
s:date de	[F:_I?
s:date debit	FIMNJa
s:date description	CMMMMa
s:date detail	>GIMJi
s:date due	]>BGAH
s:date expiry	8HqHG4
s:date fine	aMIMDB
s:date garage	cHMOL>
s:date issue	^E:FAX
s:date maturity	5K]LHK
s:date on	>KDMJi
s:date out	GLKNLa
s:date paid	fKGL;C
s:date payment	[@9H@L
s:date registration	?M1MLs
s:date service	ENANLg
s:date the	TJ8a[>
s:date this	<GhBAA
s:date time	?MHN?i
s:date to	9L@MGk
s:date your	5K@K?p
s:date {x}	X?^?8E
s:date ⏎	bVSEE<
s:dated .	SL=LBb
s:dated amount	2KNONn
s:dated of	JNAMLe
s:datum :	UF>E>S
s:datum ⏎	NB]H<M
s:day .	6J5H:s
s:day :	>L4LAr
s:day day	AGJK9l
s:day payment	FFAMAa
s:day the	_>DD,X
s:day us	8JVFIW
s:day {x}	4E?MS^
s:days #	9LaOKV
s:days .	?Gaa:G
s:days grace	bJJHH7
s:days pay	ZMFLa2
s:days the	DKZL4V
s:days your	IM@]YF
s:days {x}	aF.J:P
s:de #	UID0QT
s:de %	YL:LIU
s:de .	c78AUS
s:de :	I?[K_C
s:de ?	>EREN[
s:de a	3<M?>l
s:de avant	UJ4WIM
s:de begint	EG?K^J
s:de compte	9m?JG7
s:de comunidad	^XEH>A
s:de con	DG@KGg
s:de de	0VPI_S
s:de del	^?NI7L
s:de du	CK=KGi
s:de el	+:[=DZ
s:de en	GLg[*=
s:de est	8DYEZJ
s:de hasta	XFNP<R
s:de in	BC@a[?
s:de is	78FDbR
s:de jusqu'au	4>0Zi6
s:de komt	]C8IUE
s:de la	RP@=TT
s:de le	]9JJEO
s:de les	3GaGZB
s:de ley	EI:FAl
s:de loopt	FYI@@X
s:de met	CE3@^a
s:de mois	BBcS:C
s:de n	5EaA5[
s:de niet	XFa=<I
s:de op	NO;;J]
s:de part	V>K^X8
s:de por	;XBLIW
s:de que	7=K><f
s:de se	5fH>UI
s:de termina	]FQJH@
s:de van	EMJ6N_
s:de voor	MRK;PU
s:de votre	OM?C^P
s:de vóór	a?^SP-
s:de wordt	2[M=6Y
s:de y	:O+DSg
s:de {x}	aEaIT7
s:de ¤	RT<P)V
s:de à	ZC5F:c
s:de ⏎	5J:9Yg
s:deal on	CKaMND
s:dear and	@IBH^S
s:dear of	=MWN?^
s:dear the	=M>KFf
s:dear your	6IlLG;
s:dear ⏎	SF9HNa
s:debit #	FdLNK:
s:debit next	:fVa;4
s:debit the	VeDLF2
s:debit we	-aLNLW
s:debit your	CjCKC9
s:debit ⏎	)oaJ=3
s:december #	HGJJAa
s:december ⏎	@KaJBV
s:deduct your	VlEMI0
s:del #	c<JF<L
s:del .	(5W9]Q
s:del :	a9IRJK
s:del al	R>Q:KR
s:del ante	aKbA]0
s:del de	9CSKTR
s:del hasta	DNpH@1
s:del trimestre	a?=E_;
s:del y	]A.AUQ
s:del ⏎	QU]?+E
s:della .	DER@:_
s:dem am	UO0G5d
s:den #	WCaGCA
s:den .	NHBF<f
s:den am	<b:Y6O
s:den bis	OBN[b1
s:den für	_>[EV;
s:den geht	EI>GBf
s:den ihrer	HM@JMe
s:den {x}	W>EKJS
s:dental ⏎	3UWFC]
s:deposit #	eBHIV<
s:deposit :	OI2G;d
s:deposit the	aMAJAG
s:deposit {x}	>NEK]X
s:deposit ¤	X<=H9S
s:der #	AJC>R^
s:der .	>SR<-a
s:der :	;@UFaH
s:der am	UYA8e9
s:der auf	fHaFD3
s:der bis	SCH;)h
s:der für	5USFBX
s:der ist	e?HAKF
s:der kommt	>>;GId
s:der läuft	JMfDI9
s:der vom	?BME^L
s:der von	aXS9AA
s:der wird	1fHMHB
s:der wurde	9GJ>4d
s:der ⏎	ZE@KDY
s:derrama #	Zb:MF2
s:derrama el	iDIHH9
s:des #	aH:FMJ
s:des .	DMUG_>
s:des de	OFAH3c
s:des et	?H>I9m
s:des le	;I=WSW
s:des ⏎	6B@D^M
s:description ins	BNMNNa
s:desde {x}	T7U@/[
s:detail credit	EJKNKc
s:detail in	BIHM?i
s:detail period	MOCONa
s:detail ⏎	EL?MFh
s:devuelto recibo	GFGMMd
s:deze is	FH7]>b
s:di #	@C%=Xe
s:di .	2OJX2h
s:di :	5O9BPg
s:di anni	JMdMF<
s:di entro	[A3aBI
s:di euro	a;<F6L
s:di mesi	AEX;=Z
s:di è	GH>KaH
s:di ⏎	@DMG:h
s:die #	M99B;j
s:die :	VFFJ;X
s:die am	=@4;]a
s:die beträge	:DHNCi
s:die bis	cJ9WJA
s:die den	>_<IFN
s:die der	AIBM=g
s:die für	WW[<R9
s:die gilt	;GbB9H
s:die haben	CHAIBe
s:die halbzeit	HLFIaB
s:die ist	UBbAO?
s:die op	?CDIDg
s:die rate	]aHMG8
s:die sind	TJ:IC_
s:die termine	HLFIaB
s:die vom	IM>LHh
s:die von	?aX<AT
s:die wird	ZI7I@a
s:die ¤	XdDFA;
s:diese bis	VK:A_C
s:direct .	AV>J?_
s:direct :	<KMMI]
s:direct of	6PGMLf
s:direct on	5ZDHWP
s:disdetta il	IM@[FX
s:dit uiterlijk	eMLCI?
s:dividend #	=OMOJe
s:do #	p?6G54
s:do .	JB;GV]
s:do before	XL7=a7
s:do by	[K<VL<
s:do want	KMa]<?
s:do ⏎	SHAK<b
s:dob ⏎	<BQI8f
s:doc .	DNHOLc
s:document :	AL;H_W
s:doit parvenir	8J:aMW
s:domain invoice	gKOMN:
s:don't card	aEKNKD
s:don't it	>KaZ8G
s:don't the	DK47fW
s:don't to	;G8d3g
s:door #	<JIH;i
s:dossier #	4KEIEp
s:down the	gGMKZ3
s:dr .	:ICM8q
s:draw on	8JBLYW
s:drie op	FE_I<J
s:du #	5B9I?t
s:du .	;V=D.j
s:du :	2VYY:G
s:du au	FROG5a
s:du soit	iJXHD8
s:du ⏎	K8k:K9
s:due #	eM<HN?
s:due .	T93GYL
s:due :	]:KDg-
s:due amount	vAKMJ0
s:due be	>J2K6p
s:due flat	cHMOL>
s:due of	.JCK?v
s:due paid	<NOOOd
s:due renewal	>FWCAP
s:due you	8B;I5o
s:due your	6>:KOg
s:due {x}	55HE^g
s:due ¤	8Z=K5i
s:due ⏎	_:0G7M
s:duración el	C8ZICN
s:durata #	?FlED9
s:días .	FF:M;l
s:dû #	>EFBDg
s:e #	cU5@?E
s:e .	O;GW.[
s:e by	aMBJa6
s:e il	6;TEXV
s:e ⏎	BFIJ2n
s:each .	Z@R[;C
s:each by	aNOON?
s:each the	XW@LEI
s:each these	n>BMK5
s:each ⏎	ZW>KDH
s:ee ee	=K?I?j
s:een .	Q7S9VL
s:een op	EETa<M
s:een van	>FNVC]
s:eerste :	-P8D9q
s:effective :	5HHIDd
s:effective ⏎	EGfA><
s:ein am	@aTKKC
s:ein jahr	V>=VCX
s:ein von	^<GCIR
s:ein wir	2@L=Ck
s:ein ⏎	BHTK8c
s:eine von	O<[CDT
s:einer von	=J^UD=
s:eingang kündigung	ONAJMb
s:eingegangen ⏎	DKJMFa
s:el #	W^9D[@
s:el .	WH>IaF
s:el a	@A8a/l
s:el ante	dG7;ML
s:el con	<S5@l:
s:el de	D:S/5i
s:el del	RG6>Ja
s:el el	/gG6RL
s:el en	0B<GaN
s:el es	_ATAa2
s:el que	aF-=5U
s:el recibo	=aAFCH
s:el se	<KS=1^
s:el vence	DKdKK=
s:el y	EXM6EW
s:el {x}	a]NQ1B
s:el ⏎	L>Z@6V
s:electric detail	MOCONa
s:emessa scaduta	=KLONe
s:employee :	JNCONa
s:en .	I>U8aC
s:en :	JNW?f:
s:en a	3@,94{
s:en app	]E6b2H
s:en cuenta	QW5J"Y
s:en del	CL=MKd
s:en el	4S>FR^
s:en fois	aR>F<E
s:en hasta	9G^YU;
s:en junta	<IAIaL
s:en jusqu'au	8GZ32a
s:en le	D=LU2e
s:en o	PCTb9A
s:en op	A>UHWP
s:en pago	TaKOJ5
s:en tv	ACcI?G
s:en {x}	<:<]Ma
s:en ¤	6BEY]M
s:en ⏎	<B=E7s
s:end :	<ISFIR
s:end contract	UNSaH7
s:end the	UG9_<X
s:end {x}	6KnRB6
s:end ⏎	aDaC99
s:endet am	ZBND8R
s:ending #	=a?IKR
s:ending on	YR4KGH
s:ending ⏎	N^[L@<
s:ends #	8KgH<@
s:ends the	Q9UJAS
s:ends {x}	aA9QCR
s:ends ⏎	a<aWE<
s:entre {x}	A;?IXX
s:entro giorni	SF8F3h
s:entro {x}	aO39OV
s:er #	TY[KK@
s:er bis	VJ5Q;a
s:er fällig	g8HLGA
s:er op	CBbLFC
s:erteilt bitte	h@IJC:
s:es #	NFGY?V
s:es .	:GW7M[
s:es am	BGYa=@
s:es bis	=FATSY
s:es hasta	DLZ<@T
s:es {x}	TD8BaP
s:est .	C<791p
s:est au	DJ:K7l
s:est en	9]DND_
s:est jusqu'au	99k0KF
s:est le	P?-GO^
s:est pour	UHjBFF
s:esta .	DC>JSX
s:estimada :	U>VEYC
s:estimat ⏎	lMPOM6
s:está para	BJZ@FT
s:et la	[D9@a>
s:et ⏎	@L>NHi
s:eur .	a]FLF<
s:eur am	ABDLEg
s:eur by	jJCMEB
s:eur due	kLNOC:
s:eur ⏎	gH;E?F
s:euro .	Y=4=8^
s:euro la	YJGM>U
s:euro meno	6W:aYE
s:euro ⏎	?<R9S^
s:even of	=IYZT6
s:every .	>L7a=]
s:example :	DE=?9o
s:exces #	FH=KL_
s:exercis to	8J=KbO
s:exigible montant	eLLMN;
s:expir .	aL?>SI
s:expir the	;MkMJ:
s:expir ⏎	OL[I>H
s:expiration :	GKfLJ=
s:expiry :	@G]IFG
s:expiry next	UH>JDP
s:f #	)=RF>o
s:f ⏎	DNGOMe
s:factura #	6ECJIo
s:facture #	aE>KGM
s:facture le	EHHKCa
s:facture échéance	gG7LK@
s:factuur #	YB=KIN
s:faktura datum	'IEHEz
s:fall be	iNWMJ5
s:fall on	gEYH=8
s:fall the	>L9NHp
s:familie #	=IYKFR
s:familie ⏎	CJ?K8k
s:family ⏎	ZCAH3S
s:fattura del	QG8LKa
s:fattura il	:JHKGl
s:fatura :	dB9G=B
s:fecha de	gHKKM8
s:fecha emisión	ELIMId
s:fecha nacimiento	FLGLEc
s:fee #	ECK@2g
s:fee .	]G;KKN
s:fee be	aG=JZ7
s:fee of	iHEMI9
s:fee the	?a>JGQ
s:fee you	@HDD@h
s:fee ⏎	W>9E>W
s:fees #	nIDKF5
s:fees amount	Q@GIHS
s:fees the	A_7C;P
s:fell on	NM?MK[
s:ferien es	EI>GBf
s:fermé {x}	MN?NNe
s:festgesetzt ¤	mEJMI4
s:fibra #	;GaLJK
s:file #	XZ?K8K
s:fill the	FNHMf:
s:final for	fIAKZ4
s:final is	[^ZOF.
s:final on	V@<NCV
s:final ¤	?UIMJ^
s:fine #	UJ@IDP
s:fine .	WM8MH_
s:fine paid	gNMOO9
s:fine rs	fMFND;
s:finish friday	bJWIH=
s:fino {x}	LV?PFZ
s:first #	_a9LH<
s:first :	h:DH8C
s:first at	NX=L6U
s:first certificate	DL_L=F
s:first each	^=ENOR
s:first is	IJ?N@b
s:first of	X=OI<U
s:first on	ZVHH6M
s:first {x}	ZQC?-U
s:first ¤	W8JMIP
s:fit ¤	fNOON;
s:five .	QHgKB6
s:fix up	jO?M?=
s:fixed ⏎	MM^N_;
s:flat #	JM6MHi
s:flat total	cHMOL>
s:flight #	EKDL;m
s:follow ⏎	qDMNK2
s:for #	E2XZGR
s:for .	I=R;XQ
s:for :	]P?Y[5
s:for ?	EJ;g:H
s:for and	c?:BTG
s:for book	UJ]Kg9
s:for by	@V.9Fg
s:for days	=GIH5g
s:for first	NJ7JZO
s:for fixed	JMlBG5
s:for flat	XJ]LX8
s:for fridge	DKQJa@
s:for from	FJMM?[
s:for full	OI;Le3
s:for half	eHALA>
s:for house	;ISMFX
s:for in	dLENe2
s:for is	dAQET=
s:for last	VJaI@D
s:for late	VNcEC@
s:for month	?7aV-V
s:for new	/DOBYT
s:for next	4^?]:Y
s:for of	bGMK7E
s:for on	^RG<QG
s:for payment	JENK>a
s:for period	9IPIBZ
s:for price	>K3KCq
s:for quarter	YJ<IDP
s:for review	MN>Ef0
s:for runs	aFBLCF
s:for school	VLkKE0
s:for season	:Ja]W9
s:for service	BM5MVY
s:for so	=>>J=o
s:for spring	aCEKd8
s:for tax	9ME>[g
s:for the	YH/JaM
s:for to	RB/DSa
s:for two	CHIM;c
s:for until	[IVEV;
s:for up	HFIC7a
s:for us	KJGLCa
s:for week	aJaK8:
s:for who	2K@J<s
s:for winter	@M>NEg
s:for year	8;Z^EN
s:for {x}	2@,GW^
s:for ¤	W>;A9W
s:for ⏎	W7/WKS
s:force to	EMiKD9
s:form #	?L5KWo
s:form by	SH@ZIM
s:form the	=MHEQU
s:four :	<KCOJh
s:fr #	?^-?YR
s:frai #	5H?JDo
s:frau .	<BSG6^
s:frau caduff	JI?KGe
s:frau ⏎	5XS>5Z
s:free charge	@GQFVO
s:free for	KMKODb
s:free is	4Z_N@B
s:free of	1XaE?D
s:free on	DJUM5Y
s:free until	<F_2YB
s:free with	6=LJ:c
s:free ⏎	CL1KYa
s:fri mon	FHJM5m
s:friday .	9ICNBk
s:friday monday	<KEMAl
s:friday ⏎	gJEMJF
s:friend the	8?YKDP
s:from #	=MdBBN
s:from .	hBK9<I
s:from :	[;aD2I
s:from account	cN<IF@
s:from am	9J@MFg
s:from and	DJ^J>Q
s:from bank	Bf=PFD
s:from card	aI4FFK
s:from on	n;)<3A
s:from pm	CJ<MOa
s:from through	<KTICV
s:from until	1FKCVY
s:from {x}	<LGK7l
s:from ⏎	]>hB(5
s:fue el	FI>KDe
s:full #	PLHM=Y
s:full by	L<EMYX
s:full must	kNFIG7
s:full {x}	?JCM_Q
s:full ⏎	9J[MGN
s:fällig :	I]_>#B
s:fällig am	ABGMAg
s:fällig {x}	V6EKFX
s:fälligkeiten ⏎	bhCLB(
s:für #	HaTWN=
s:für bis	L[;EQV
s:für jahr	i;PFK8
s:für nächste	JH:HIj
s:g #	AHaJHG
s:gaat op	DX5ABa
s:garage ⏎	cHMOL>
s:gas {x}	GM@MST
s:gas ⏎	LN=MGg
s:geb {x}	FI:K=o
s:geen .	<JZ@>]
s:geen op	Z;9C/a
s:geht am	EI>GBf
s:geld bis	pJ9;B2
s:general on	DMIOGc
s:general ⏎	HLLM=f
s:gesamtbetrag ¤	@DEMLb
s:gesloten {x}	LMBMDe
s:get #	LB<HAa
s:get by	UJ8I5a
s:get free	IN;MAg
s:get to	^L<BKK
s:gets on	eR=D7=
s:gewesene ist	DLLOHa
s:gift ¤	;WSNMT
s:gilt bis	GGdFCF
s:giorni ⏎	HLALBf
s:give ¤	NL<HDa
s:given ⏎	RF?IOY
s:già .	j>;HL7
s:go on	V4NG2T
s:go the	hC9K;D
s:go to	5H9ASs
s:go your	C]BK>X
s:goed te	IJCBCe
s:goes #	AKEOMd
s:goes by	FN?MDa
s:goes of	IdHMM9
s:goes on	Q^M>7H
s:goes the	RF8GGb
s:goes to	D=MD6h
s:goes your	9;9LIn
s:good #	<N6NIl
s:good .	:JKH9f
s:good are	XO@M<a
s:good to	>BWKEQ
s:good {x}	GG_J2L
s:grant the	KMoNK2
s:grant to	5MjG:P
s:grant you	ANdJF>
s:grant ⏎	[KaMG@
s:grundsteuer summe	gGKJK:
s:guarantee your	CLjNK7
s:guten frau	DL<KBi
s:guthaben #	5JGKLl
s:guthaben ¤	2CDKJn
s:gültig {x}	JKfRE:
s:h à	XJCL6[
s:h ⏎	6HM?YS
s:haben am	=E?H@n
s:haben dir	HMHNLa
s:haben entrichten	_KKLH@
s:haben sie	WG<>8Z
s:had #	VDZI@H
s:halbzeit die	HLFIaB
s:half #	XWCI[:
s:half .	LL6H^V
s:half charge	@CGNNh
s:half on	3HZJ@_
s:half the	_F?G2Q
s:half to	aGWIAB
s:half until	AN>MFi
s:half {x}	KVLK8]
s:half ¤	iNKNI;
s:hall {x}	^NDO=W
s:hand on	XM?M>T
s:hand to	aL=IKK
s:hand ⏎	LONOBa
s:harbour #	ANcAJE
s:has .	NIRHc<
s:has be	lD;a_"
s:has been	kMBLD6
s:has extend	GLdIFA
s:has reach	JKDF3_
s:has receiv	bLB]6=
s:has renew	HLBJKa
s:has to	AI:J=h
s:has us	NI=H?^
s:hasta #	9HkI<@
s:hasta {x}	S5YLZ?
s:hausratversicherung beginn	ELaI8L
s:have #	^C05+[
s:have be	QLiXN*
s:have check	gLFJ8C
s:have cheque	gNHK8C
s:have direct	gHLJG5
s:have in	NJ=TE^
s:have money	PM<?8_
s:have on	CDH@YW
s:have out	[EbE5@
s:have pay	RM:HBW
s:have receiv	;NMNJf
s:have the	Z:i>3>
s:have this	FMANJf
s:have to	lMXK<7
s:have you	9MDMCn
s:have your	8GF@@l
s:have ¤	WL;I_B
s:haven't by	OJUP]1
s:hear for	FNFMDd
s:hear you	+CT]YJ
s:hebben op	=CELFj
s:heer ⏎	5BXF<Z
s:hello !	HOJOc?
s:hello your	GL@LNc
s:hello ⏎	2DTHn7
s:hemo su	@E<KJi
s:her on	OH3J5h
s:here the	1L]KAf
s:hereby that	AMINMc
s:hereby to	AO[J:W
s:herr ⏎	@E^?;T
s:het .	ZPK?HM
s:het af	;hQKG9
s:het bedrag	SU>B:X
s:het is	<BQE=a
s:het loopt	GEhYB6
s:het op	bD%Q%Y
s:het uiterlijk	VFZH5L
s:het van	LSa75I
s:het vóór	ZJ5KV:
s:het weten	EKTYM:
s:hi ⏎	<@]CWH
s:hire #	WE;MCW
s:hire ¤	~FKLF"
s:his on	LH6HVZ
s:ho #	GNaMKB
s:hola !	FAYK=P
s:hola :	4FJHWY
s:hold date	iMLON8
s:hold the	?M]L=Q
s:hold until	RF&C_^
s:home is	@LDM<d
s:home on	=KF9_[
s:home your	<H;Ha]
s:home ⏎	DLUKa>
s:house ⏎	YH<HPN
s:hrs cerrado	KJCMHa
s:höhe #	R@FKFV
s:i .	ZZ[E>5
s:i it	aKGJ<S
s:i that	LKcK><
s:i the	PMAHCa
s:i to	>NJNJc
s:i you	2LWL?d
s:i your	TI?H8c
s:i ¤	5>jFCG
s:i ⏎	0EaFQJ
s:i'd it	oM>J;6
s:i'll the	ANEMDe
s:i'll you	WMSK>N
s:id #	1JKM<n
s:id de	AGAN@b
s:if #	ZB8@>V
s:if book	6LCG9o
s:if by	TEADe>
s:if can't	@ND=j9
s:if could	sL=E3-
s:if do	HJ8gJB
s:if don't	6HQcW:
s:if has	=N_L?a
s:if have	QIY;LP
s:if isn't	HHa>VD
s:if like	WFQRY;
s:if money	fOEGD>
s:if order	AM8E:o
s:if rather	ZNH]>?
s:if sign	GOKJ>a
s:if want	BL_a<>
s:if ¤	pMLLE0
s:ihn am	;aKMLD
s:ihr #	aCWH?N
s:ihr :	6GAH8m
s:ihr bis	]MIPM?
s:ihr endet	?EG=_R
s:ihr ist	>[aG^*
s:ihr vom	IM;KGi
s:ihr ⏎	GG8G<o
s:ihre #	OLeML:
s:ihre .	>F6;lH
s:ihre bis	VKN9aB
s:ihre endet	FLQXZ7
s:ihre für	m3<TE3
s:ihre ist	8FbHVE
s:ihre vom	:CHA<l
s:ihrem ab	=^NOOF
s:ihrem ein	;hBHI9
s:ihren bis	@M7_^9
s:il #	VLEI@Z
s:il .	&J68gW
s:il abbonamento	C=S<7Z
s:il chiude	EK?L>h
s:il con	[GaD8F
s:il del	8FWCYM
s:il di	Q57?Wa
s:il e	EBGI?g
s:il entro	LFD;]K
s:il il	=UKNM_
s:il in	aEZG@F
s:il la	aD?ENQ
s:il medico	HIKH=_
s:il numero	FC@J?i
s:il per	AHJZ>[
s:il posto	HKaK^:
s:il può	HKOV;X
s:il resta	DI;B?j
s:il scade	DJrGG/
s:il à	JIdIY7
s:il è	;Ef:S?
s:il ⏎	7QW=YM
s:im #	4E4B[_
s:im .	=8@UQa
s:im ⏎	ZE:I<S
s:importe #	U8:JFa
s:importe límite	FDaKGK
s:importo #	WZ>A=G
s:importo ⏎	fFJOO>
s:in !	GJWAa=
s:in #	/<S>QY
s:in .	M-YVZC
s:in :	jNEDF=
s:in a	WLD^=E
s:in account	ID;LRZ
s:in and	IHjTQ7
s:in app	?HTdE>
s:in area	KLGM?d
s:in bank	2:;H4y
s:in bite	q?LON1
s:in book	TLBMb>
s:in by	qCCVB<
s:in dal	ABcF:G
s:in delen	N3JNLY
s:in draw	<KFLIh
s:in entro	AUDZb/
s:in fino	>LaP;G
s:in from	=KCNGn
s:in go	iE>L?=
s:in hall	FMVM7^
s:in hand	aKDW[4
s:in house	VNZGY9
s:in il	Ng%@3[
s:in installment	bEHMNF
s:in instalment	@KOOPa
s:in is	AF_G>J
s:in keer	eCDKB@
s:in lane	DNXM@V
s:in lump	]9DKHS
s:in name	BLfLa9
s:in of	PIRJ8a
s:in office	LJ5PTU
s:in on	D?2DOi
s:in part	XQ9LEN
s:in parti	Q>DMEX
s:in payment	hBNOO;
s:in post	8JAKVc
s:in road	AL2KXa
s:in shop	aJT@D@
s:in since	LNANLb
s:in street	AM9M?r
s:in teilen	[F@GAM
s:in termijnen	=bEI[:
s:in the	mH1J3T
s:in to	>KNJOW
s:in until	1FU<FX
s:in up	<MQH>W
s:in von	Z?=JDQ
s:in we	bLIHCC
s:in week	UG@J3d
s:in with	;NXGYL
s:in year	DN;NKi
s:in your	aVPIS9
s:in zweite	HLFIaB
s:in {x}	NSK;JS
s:in ¤	hLMM>C
s:in ⏎	NR3;Gg
s:incluido el	=aOGFG
s:ingangsdatum ⏎	FDjG?8
s:inkomstenbelast teruggaaf	5IMNNl
s:inscription #	>NOPOb
s:inspection :	?EvK+2
s:installment #	f>HNMH
s:installment ¤	aHDNOF
s:instalment #	aTBHH;
s:instalment be	.SCMGh
s:instalment chf	aNOON?
s:instalment date	eGMOO>
s:instalment due	hIJNE<
s:instalment of	K@?KIY
s:instalment on	>LNNMb
s:instalment {x}	mJOPP4
s:insurance your	LNmNL2
s:insurance {x}	LOlON3
s:int #	FKFNJa
s:interest #	ZJaMK9
s:interest to	;M:MJm
s:into account	+DELaf
s:into bank	>IJMEg
s:into on	:J<NGo
s:inv :	CMFLFh
s:invoice #	fC9G@@
s:invoice .	FKEKEi
s:invoice date	?MJNJf
s:invoice due	YBEJ9M
s:invoice of	FMMOOa
s:invoice {x}	ZL9L=V
s:invoice ⏎	WGBJ<O
s:ip server	BIMNOb
s:is !	TI5G8d
s:is #	uI1@&?
s:is .	aR<4aE
s:is :	^8=I4Y
s:is ;	-a4@K]
s:is a	6Da<5]
s:is after	3I^MNZ
s:is and	OXAH4]
s:is as	WE_LC@
s:is at	lEVI0/
s:is be	~E0H3,
s:is before	MH0J:b
s:is by	^ZEaP,
s:is due	cLJOK@
s:is for	U4a@>L
s:is from	_?&F.g
s:is good	YHAI?V
s:is in	i@6O:L
s:is its	?HBL;k
s:is on	LXaDFE
s:is one	7KhMK<
s:is op	2XXC0O
s:is paid	]K^MK8
s:is place	@NZMGM
s:is so	gKaG63
s:is the	^=8VRF
s:is through	WLjKE5
s:is till	PLNJ=T
s:is to	;AXN"g
s:is tot	;;d;7O
s:is until	JDZ@GP
s:is up	H=}F92
s:is your	8E?KLd
s:is {x}	B@ZF>^
s:is ¤	Ab>JEP
s:is ⏎	3>T<5e
s:isn't by	gN3D8O
s:issu :	?IRG@Y
s:issu {x}	]F_IH>
s:issu ⏎	jDRH9A
s:issue :	?LCNJb
s:issue expiry	UH>JDP
s:issue {x}	eITMD>
s:issue ⏎	HFbH=H
s:ist am	[48H]H
s:ist bis	>Zi?L6
s:ist der	:IgD=D
s:ist uns	GMEIFa
s:ist zum	HNFFbD
s:ist {x}	-@[=<[
s:it #	UH^LK?
s:it .	EEQ;aS
s:it :	SY^NH2
s:it a	ZNaH:>
s:it and	VNXFZ:
s:it any	XJaKX3
s:it at	MH:HYP
s:it be	O=^A=O
s:it before	hIaF62
s:it by	a;&:WN
s:it due	2IgL7L
s:it for	aKaH:<
s:it from	AMVN@Z
s:it here	ZNZF<?
s:it later	dL88[4
s:it me	mOEK5;
s:it not	<KcH:T
s:it on	@O_G*O
s:it or	aLDF7I
s:it out	?KYLBS
s:it paid	kNXLJ5
s:it tell	ALAWU;
s:it the	Q;"8Z[
s:it to	UGa97F
s:it until	MHdH9L
s:it us	GJ3W[J
s:it we	aJ=AV8
s:it you	gNCIB@
s:it your	Q-JBQY
s:it {x}	<CDE^[
s:it ¤	XX:K<R
s:it ⏎	X?TE0Q
s:it's on	5FdK<K
s:it's until	;KVJ@T
s:its on	RCQD7S
s:its runs	NNdOM<
s:iva ⏎	;CRLEb
s:jaar .	GBRT8X
s:jaar en	FVN@9X
s:jahr .	:a@Y9S
s:je .	K@4T;b
s:je :	3?OLAo
s:je bij	DDaA[@
s:je is	D<>=?k
s:je loopt	JGaLL>
s:je op	:e6[@A
s:jeweil lastschrift	?bJMK@
s:jeweil ¤	T]GMI:
s:john ⏎	ANEOJe
s:juror ⏎	@M>NZU
s:jury on	LOAOCg
s:jury ⏎	EM9HZS
s:k ⏎	3DZL9X
s:kan en	EM2[b2
s:kaution #	cGHGFD
s:keer #	bYFJJ8
s:kindly by	ONGGa9
s:kindly the	RM9LPT
s:kindly this	aNJKU:
s:kindly us	EJZ=QW
s:konto :	4aLNNV
s:kontoauszug #	DLJNLb
s:krijgt #	7D>=:m
s:ksh ⏎	ZE5B8X
s:kundennummer #	@HGIGb
s:kyle born	LKBMId
s:können bis	;MH5aS
s:kündigung bis	BN@gB=
s:l #	JNCNMb
s:l'eau coupée	JLCK?f
s:la #	cb<P6C
s:la .	NJ+N[X
s:la :	0?Lg4N
s:la a	TA9T3^
s:la abre	@H?L>k
s:la ante	VA2Q[B
s:la avant	QM:Di2
s:la con	^F9PLI
s:la de	^X?EEP
s:la del	(M&C_h
s:la della	@GXEYE
s:la des	SD<X0h
s:la di	maY7/,
s:la disdetta	EJ1AIn
s:la du	X@NWOF
s:la el	YcR4N:
s:la en	CUaT1G
s:la entro	QI:j1<
s:la est	CXRJ<Q
s:la hasta	QFFaMB
s:la il	a5H?4Y
s:la in	=XZJDK
s:la la	:DW<SU
s:la le	TOa:DN
s:la per	?FTQ;a
s:la que	*=VXFU
s:la rata	]81B:[
s:la se	>A7NPe
s:la sera	>[CL?X
s:la termina	FH_L?L
s:la à	PEHDa@
s:la è	=A/aTU
s:la ⏎	<E@IZQ
s:laat ons	CIS]J7
s:lane ⏎	FK:KUU
s:larch ⏎	:HOLKa
s:las :	:EVDTO
s:las de	cBFMAE
s:las del	>F5[YI
s:las empiezan	GG>IM[
s:last #	IdDML;
s:last .	ONiNK5
s:last :	EBN>,a
s:last by	VD:H4]
s:last day	E@mE8?
s:last for	_9P?[;
s:last is	MJeGP=
s:last of	Q?V=)R
s:last receiv	<MDMJk
s:last to	A>5cj6
s:last was	;I8H=p
s:last with	DJaH[;
s:last without	aMIMEB
s:last work	CL3K<s
s:last year	>IZL7U
s:last you	UL_MA?
s:last your	9E_I=M
s:lastschrift {x}	@aKMLB
s:lastschriftmandat .	R;EBB^
s:late of	dEHNK@
s:later #	MH=h?=
s:later the	fLEJ@@
s:later {x}	=ICLMh
s:latest .	;FHK<k
s:laufzeit monate	?Y_F@=
s:lawn ⏎	@F=H@g
s:le #	R;Ve/B
s:le .	XR>=HX
s:le :	Z=MFQH
s:le a	CA3A9s
s:le au	8IcQ4K
s:le avant	NL9aME
s:le che	KITJ^?
s:le d'ici	b@?A;Q
s:le de	GMV4(]
s:le del	HJ>a:a
s:le des	FKGHdD
s:le du	3@KH8k
s:le el	M[UC6N
s:le est	HIU6D_
s:le la	/SHa1a
s:le le	FW6W[@
s:le pour	WJOH^=
s:le que	UBEBh<
s:le sera	:TFBQa
s:le vous	RL_J=F
s:le {x}	BH:LQ]
s:le à	GJ<FdC
s:le ⏎	V0LY9W
s:lease is	;KaMKD
s:lease on	EKhFS:
s:lease the	;MONJY
s:lease up	?KZLGO
s:lease {x}	TD6];T
s:lease ⏎	JM:IIh
s:leav account	jV>II*
s:leav bank	cQBFa4
s:leav on	1CWE@c
s:leave account	NV@DHO
s:leave in	gI;?7E
s:leave on	XETK9O
s:left #	ELeLJ9
s:left the	^L]L=;
s:left your	PZaMF7
s:left ⏎	3BaC0U
s:les .	K>N=PU
s:les de	Y=4RKN
s:les du	aD;J5N
s:les le	YB?E8a
s:les pour	OG@@XS
s:lesson back	JOKNCc
s:lesson on	OLZY:K
s:lesson {x}	7GGL<m
s:lesson ¤	DJ<F?j
s:let have	UF,8cF
s:let know	-HT[_5
s:letter reach	8F>aYF
s:letter {x}	ZJ>MKO
s:levy #	hJIKG<
s:li entro	EIE>[X
s:licence #	>LeK<?
s:licence from	ON?NNb
s:licence the	:HEJAc
s:licence your	YNaMK?
s:liebe ⏎	?APB4a
s:lieu #	;eBIKD
s:liever ?	9;TbN4
s:lift ⏎	aGC@5R
s:lighthouse on	GN8NGm
s:limite paiement	bHGIMC
s:limpieza serenazgo	S]FFF8
s:line #	:DRK@a
s:line ⏎	HLDNHg
s:list ⏎	8H9KYg
s:llega el	MNaLIA
s:lo a	WK@^V:
s:lo ante	BL9ZOS
s:lo hasta	9GCaBP
s:loan #	V@.FYO
s:loan on	<I[MES
s:loan paid	=MJNNf
s:lodg the	aD8JJD
s:loft ⏎	MN>LNc
s:look for	L><I1d
s:look it	KE;JK]
s:look the	BMBL7i
s:look to	ONIJaC
s:look your	:FAK3n
s:loopt m	GFP8>X
s:loopt op	J5^IDM
s:los #	?H?J?m
s:los .	d::@8N
s:lot ⏎	XHAK7_
s:lr kxd	=LaL=Q
s:läuft zum	MObGK@
s:läuft {x}	EJPUY<
s:m #	ALDNCk
s:m .	;NKF>a
s:m on	UFeI8>
s:m ⏎	Y;/=^K
s:maak bedrag	hGGIE8
s:maanden .	GA6F?k
s:madame ⏎	7ARFHb
s:made to	aMDM?I
s:made {x}	BIaOGN
s:maintenance the	VO[KM@
s:maintenance ⏎	^ERLL@
s:make #	?NJMFd
s:mar .	dNKNG?
s:may .	_NJLS9
s:me #	PD>KZN
s:me by	PJ;R]<
s:me it	MNBIc0
s:me {x}	;IEK=j
s:medical ⏎	MNGN:i
s:meet on	@KINPV
s:member {x}	EMaIX=
s:member ⏎	9LVKJa
s:membership #	kNaNM4
s:membership been	>KOFLY
s:membership on	VH8H?a
s:membership to	POcMO?
s:merci nous	aK=XT<
s:mese el	>8XH>]
s:mese ⏎	IH>J@f
s:mesi ⏎	GD>HSa
s:met .	?99V<l
s:met jaar	IKIf?9
s:meter bill	MOCONa
s:mevrouw ⏎	@HHF=h
s:mill ⏎	:A9KaU
s:minimum #	WG^E>J
s:minimum due	RF@GDT
s:minimum ¤	G>IID^
s:miss ⏎	KHFJFa
s:mit frist	=J^UD=
s:mit ⏎	JMINFa
s:mme ⏎	9FELhA
s:mo #	BG>K9j
s:mo do	BIELDg
s:mois décembre	EIAL@g
s:mois le	CLd4CQ
s:mois à	IL]YH;
s:mois ⏎	BB,]=j
s:mon #	GOCNCi
s:monat wir	:VFIZS
s:money by	iNEI>9
s:money on	CJFMDc
s:money the	gMYI=2
s:money {x}	7KCNBi
s:monsieur votre	JIdJH@
s:montant #	WD@JLU
s:monteur op	?HBIXO
s:month #	M=BGCa
s:month .	a<SF?G
s:month be	_=>MJN
s:month first	+g@LJX
s:month last	b=?NLW
s:month on	McHLFI
s:month the	+BZEVV
s:month your	9=VaCX
s:month {x}	a@pJJ%
s:month ⏎	V@&B3k
s:monthly #	d3:J@F
s:monthly fee	?IFMNh
s:monthly ¤	T]:EHC
s:more on	iKLON9
s:more ⏎	=IG_<a
s:mot out	KMlOK4
s:motor ⏎	=LTOHc
s:moved on	<H<MHl
s:mr .	<9WE5d
s:mr mrs	;@GJFe
s:mr your	<JdMV@
s:mr ⏎	=FGCPb
s:mrs .	Be5E2Q
s:mrs ⏎	7GSJ?a
s:ms .	BEGKBa
s:ms your	=@LG_a
s:ms ⏎	KHDL4i
s:mump #	DKEMCg
s:muss bis	DJ;W6a
s:muss zum	RM=Z@N
s:must back	^MPJO3
s:must in	zL<>6+
s:must left	7MkA5D
s:must lodg	DMZJ^3
s:must paid	aK=KAG
s:must receiv	]K<BWC
s:must the	,BHX]Y
s:must us	PG-L^M
s:must with	FG5SE_
s:must you	4LVD8m
s:must your	@HB]MV
s:muy el	G<R]8G
s:my by	nMH@V/
s:más el	[;2]FJ
s:müssen bis	DJh?8=
s:n #	@>2IB{
s:n .	DL?K8s
s:n du	NIALHa
s:n osei	XE=JLL
s:n ⏎	]ATF6L
s:nach ferien	EI>GBf
s:nd #	a=JMJG
s:nd ¤	3hKMJ[
s:ne pas	C9'IDq
s:need #	xCBB;+
s:need be	7KcCWJ
s:need by	mL?F7;
s:need know	FLa]=@
s:need pay	AJ<HDd
s:net #	#BIMJ}
s:net days	fKGMH:
s:net ¤	;_MNNW
s:net ⏎	nE;J;8
s:netto #	8C_DAU
s:new #	Va9I@S
s:new :	:f2FSQ
s:new apply	MKANLe
s:new by	T@^D7F
s:new from	]E<GTQ
s:new in	6?^E@a
s:new is	U_6H8R
s:new ny	eDNOL>
s:new on	PKEF4a
s:new start	DHaNGH
s:new will	.27L>~
s:new ¤	lWMIH9
s:new ⏎	CHDK8i
s:next #	aO@HBI
s:next .	9R>D[K
s:next :	Pa[TI9
s:next date	Z?ZG>B
s:next due	<2q;G@
s:next is	911GVd
s:next of	5QYJUP
s:next on	OF:M9d
s:next payment	jQ7ID;
s:next read	9==G6u
s:next test	GD<Lk2
s:next to	XL@M9Y
s:next up	:E?KaN
s:next will	?d=MGI
s:next {x}	bE<a6F
s:next ¤	Q5D^;O
s:nicht .	QYK;PM
s:nicht verlängert	LNj6GB
s:nicht zum	SM;aH=
s:niet .	j3B=_6
s:niet ?	?>RTX>
s:night ¤	>IFMFi
s:no #	=DdB@X
s:no .	^80=UY
s:no :	f8-N6P
s:no a	IIbH[9
s:no after	<JcJDE
s:no be	@MSMHR
s:no cs	FMJMIb
s:no date	mCGML6
s:no el	EAY:VR
s:no fee	=K@E;j
s:no feeling	9J=kW6
s:no for	C@;H@k
s:no from	BK>JBo
s:no in	;L6eLP
s:no la	BH7^VJ
s:no need	AOG?Z_
s:no on	PFJB5a
s:no ⏎	LC0CUh
s:noch .	kIA==7
s:noch zum	BH[@0W
s:nog tot	EHU=SN
s:non più	@A[E:V
s:normally #	FOFNKa
s:nos des	FKIMHa
s:nos du	KGENJe
s:nos el	A>DHEh
s:not .	PGXIe7
s:not :	UKdBG=
s:not after	/HaIDP
s:not bill	GJ=MDh
s:not by	FFa8AT
s:not for	aLeG@5
s:not it	FNJLIb
s:not on	@H-HDp
s:not than	OFR8]G
s:not the	_H:Y6E
s:not to	?K.[4n
s:not you	>KRk7=
s:not ⏎	8<AJEs
s:note the	aK:ZF?
s:noth pay	6IEMAm
s:notice #	DJ?GFk
s:notice :	DJ2BBs
s:notice the	;JRF?c
s:notice you	GMV8ST
s:notice {x}	GN?NMg
s:notice ⏎	T_8H3R
s:nous bien	[G?F<U
s:nous le	S?KYT:
s:nous plus	8L0fOF
s:nous pour	aFGM>P
s:novembre #	<BDNIj
s:now #	k>SEa(
s:now .	FLGL=d
s:now until	dMYF:7
s:nr #	-9aH8a
s:number #	WDPG=P
s:number the	aH[KE@
s:number {x}	QL]M<K
s:number ⏎	SFOI8V
s:nummer #	BJCNJf
s:nur bis	<IT[1T
s:nur ¤	AI7G@i
s:nächste fällig	65cIO9
s:nächste {x}	G=dCUA
s:o #	WL5J@Z
s:o .	FHXD?R
s:o a	RM@d;:
s:o box	GL>KIe
s:o transferencia	^H@DFU
s:obra el	FHaK=O
s:of #	XQLE<O
s:of %	SJRJ;Q
s:of .	UR7=GX
s:of account	Kg=JI7
s:of and	M?8G[R
s:of are	aL0G;X
s:of as	LMDNNa
s:of bank	X:VMEI
s:of by	SL@Ha@
s:of company	=MFKPa
s:of date	5B]F;N
s:of days	_CYMH?
s:of expir	7B^KDH
s:of is	aDSJ=?
s:of lease	EK<NMf
s:of minut	9F<MCl
s:of month	RaPA=H
s:of must	KM]<LR
s:of new	;I:IaL
s:of notice	CM?K]O
s:of on	LZaG-E
s:of premium	IYdHJ7
s:of season	=MCTBa
s:of was	9BGNJn
s:of will	ME(LWd
s:of {x}	U?ZE5L
s:of ¤	J5:MKa
s:of ⏎	c9j?>3
s:off #	CIRL3a
s:off card	GS,B=_
s:off paid	>KKMLd
s:off the	aG@]:H
s:off you	YI:H7a
s:off {x}	-C/GXb
s:off ⏎	;MRATS
s:offen ⏎	S<@L8Y
s:offic clos	CNFNHe
s:office #	:MV_BF
s:office at	<NJNHi
s:office clos	DMALBi
s:office friday	^MI@7a
s:office on	SM_L=E
s:office the	]K7G9T
s:office {x}	9J8LSa
s:ohne bis	[K8R@X
s:old #	HN:OMh
s:old .	KLfFCD
s:old :	?C5JAr
s:om weten	IJGABd
s:on !	P^3AaB
s:on #	5TYDRW
s:on .	J:RNNQ
s:on :	07GF9n
s:on ;	a<.?UM
s:on about	@ICL>i
s:on account	T9dG;>
s:on after	'WCE:u
s:on and	SSTI-S
s:on at	:EXGLZ
s:on back	_BAJ=J
s:on before	a>DZII
s:on by	VI;KMV
s:on card	05^^:_
s:on date	aFHNEE
s:on day	cD:I7H
s:on days	5K8LAn
s:on first	k69JW4
s:on for	VFY]5?
s:on half	?XaIAJ
s:on if	8MDa=a
s:on it	;IKKZQ
s:on just	RO>HER
s:on last	/SSJF^
s:on new	9iHJ>E
s:on of	UUSK?I
s:on or	CKFIKd
s:on register	8L]MXM
s:on roof	BLaM^6
s:on so	fFZF/;
s:on statement	YIEN^:
s:on the	=WKR^M
s:on to	O=gIY3
s:on two	7HKLDc
s:on unles	[MUX<;
s:on until	.DA7.p
s:on van	NK8LYP
s:on way	;aBK9d
s:on with	5HaLBG
s:on year's	ZH2Gi<
s:on you	PL8J^V
s:on your	XH^C8B
s:on {x}	<LJ=Ob
s:on ¤	l]BLH/
s:on ⏎	AW[8PJ
s:one .	2HHK?u
s:one :	aH>H>T
s:one and	E>JMcG
s:one by	qMIMK/
s:one on	?7^E@S
s:one out	8aBNIV
s:one the	A@TIZS
s:one your	;LaM>S
s:one ⏎	MI3GAk
s:only #	-IKE>r
s:only the	^NdKB1
s:only up	<LmNJ5
s:only {x}	BL<LAi
s:ons .	FUJJ<[
s:ons in	MK<ITW
s:ons op	HKaX9H
s:ons vóór	DM8XV<
s:onze op	=CUHBa
s:onze van	CIFLGb
s:op #	;<eK=H
s:op .	]3(5cQ
s:op de	YU?L@K
s:op voor	7R_HBP
s:op {x}	U?<JSR
s:op ⏎	DJV><X
s:open #	@F:FUc
s:open :	;D=JWS
s:open the	@N3MUa
s:open {x}	TKCJk4
s:open ¤	?GCNJf
s:open ⏎	_?M@W?
s:opzeggen tot	MN<e9F
s:or #	BH9FbK
s:or .	KG=FR_
s:or a	hLHJD<
s:or after	RO>HER
s:or by	LD^>a0
s:or it	fNH@R@
s:or on	ZKDD=V
s:or the	^I=:GP
s:or {x}	OCL78c
s:or ⏎	[::FSH
s:order #	_T>MAF
s:order :	4aFMBM
s:order by	?KFLPX
s:order the	;HFNZc
s:order your	BJeOD@
s:order {x}	B<FM=n
s:ordinaria el	[GDJf3
s:ore del	<GdDFC
s:original date	DMENAb
s:other #	O=BLB^
s:our #	U?=MNT
s:our .	FAYG1W
s:our :	.IEKEt
s:our at	@L@MEd
s:our by	SHYYK;
s:our for	8J>L[V
s:our from	=JDLAk
s:our no	IO??=b
s:our of	GK9JDl
s:our on	PEGI:]
s:our to	ALaLAA
s:our will	4I@K>s
s:out #	(=NIlH
s:out .	N[EG:a
s:out balance	GLKNLa
s:out date	CKmNF3
s:out in	ADNOOd
s:out the	:Y7BhP
s:out your	Qd+DAM
s:out {x}	]C9BMP
s:out ⏎	:?5JFs
s:outstand #	_J<M:K
s:over #	9JTLaN
s:over ⏎	:GEL=l
s:owe #	fB@GBC
s:owe service	?MZLGL
s:owe ¤	>BHLIi
s:owing #	lDMOG7
s:p .	A5XaPH
s:p a	BCbEDC
s:pagar del	SDAJ?X
s:pagato {x}	1H?DDn
s:page of	RB%G<d
s:page ⏎	?J>MZ[
s:pago ¤	SXHNJ@
s:paid #	E:2G8g
s:paid .	T<TE<Q
s:paid :	7HVHIY
s:paid balance	gDNONC
s:paid by	XK9I:V
s:paid card	=<GJAk
s:paid full	KKeJEB
s:paid later	cNILJA
s:paid on	fM1LOH
s:paid or	bNIIKH
s:paid owe	BNMNNa
s:paid paid	DENOOa
s:paid thank	@NLOKc
s:paid the	XG*FXK
s:paid to	>HjGG<
s:paid you	[F4HTN
s:paid your	4F?LEp
s:paid {x}	LBWD9V
s:paid ¤	dIINCC
s:paid ⏎	N8LI6Z
s:par .	L=?T0m
s:par le	NcV>8D
s:para ascensor	bIMKJ>
s:para el	[KZX7A
s:para la	aI0a9L
s:para {x}	CB6BRa
s:parcela r	aHNPPE
s:parent .	aEAMZ@
s:parent le	FIaHa<
s:park #	DEaH8R
s:park a	IOBM=g
s:park ⏎	9KCN:m
s:parqu total	S]FFF8
s:part date	cHMOL>
s:part labour	9L]GDL
s:part the	YD9K[D
s:part {x}	dE^LJ6
s:part ⏎	a9NG>I
s:partir {x}	B[SB0_
s:parvenir le	TF<THR
s:pas .	=?E85m
s:pas le	UB5KCd
s:pass to	BMGODd
s:pass ⏎	9IRF7Y
s:passport on	GLPM?W
s:past .	=MGO=k
s:pay #	[9BH;Y
s:pay .	<^]LUJ
s:pay :	2J7KHt
s:pay amount	jIBLG9
s:pay before	NM@K>X
s:pay by	dIRHEA
s:pay first	JaLON>
s:pay follow	nEMNL5
s:pay in	<BILTb
s:pay later	kLKDI7
s:pay on	@EBKFe
s:pay premium	]MaOI8
s:pay the	NIEH7Y
s:pay to	cC?NMD
s:pay until	7NTLKc
s:pay your	4a>H9d
s:pay {x}	0G=Hbg
s:pay ¤	SO?HYL
s:pay ⏎	@;8MBf
s:payable #	Y:;KWN
s:payable two	eKLNJ:
s:payable you	UJ@LAS
s:payable {x}	8BbNIa
s:payment #	Tj:E3>
s:payment .	f>:>JF
s:payment :	:78J>n
s:payment account	r<KMF3
s:payment be	>a8D?]
s:payment by	nG@JG1
s:payment date	^7EKBG
s:payment due	@aDMDU
s:payment for	^:EMML
s:payment on	.cZLKL
s:payment reach	CIF42g
s:payment to	O?FKBY
s:payment you	DCBJAa
s:payment your	DlaLJ)
s:payment {x}	N=7IPY
s:payment ¤	IR?FWR
s:payment ⏎	l65D7@
s:penalty ¤	qKFLJ4
s:penalty ⏎	RNHM@[
s:pension #	(JJMMv
s:pension ⏎	EI<M_H
s:per #	=aW=XD
s:per .	bEcGH9
s:per mesi	@BVFAV
s:per {x}	@aJMKB
s:per ¤	e>TaA4
s:per ⏎	]PTE9A
s:period #	<I[NKW
s:period :	?L4LLm
s:period on	_IH_J7
s:period the	@JMGAa
s:period to	U@X^?A
s:period {x}	IGaE7K
s:period ⏎	CJ_IZ?
s:periodo facturación	EN<MJh
s:permit the	FNaMCD
s:permit to	NOiOM5
s:pet ⏎	[:IC?W
s:place the	SLaKZ8
s:place to	RKBDd=
s:plan #	VU]S0@
s:plan .	EIg???
s:plan :	b3;EUI
s:plan by	?@2>Zd
s:plan on	V2L<=Y
s:plazo :	8?e<1L
s:plazo el	nH@G>3
s:please :	eKONOA
s:please as	nEMNL5
s:please before	QLWXO/
s:please by	bG>M<W
s:please in	NM@Le4
s:please it	IGC<l&
s:please that	_N=HQC
s:please the	,[B?vI
s:please this	]IN^9D
s:please us	qG2JH>
s:please within	6KeNM_
s:please your	?EbDh4
s:please ¤	aEHJBF
s:plot b	AL:LFk
s:plus .	:UBD<f
s:plus le	Q=IRNQ
s:pm {x}	6I8Y]L
s:pm ⏎	:FAMS[
s:point #	AH9C@l
s:policy #	@FCHId
s:policy .	6HXHJU
s:policy :	AHfRB@
s:policy date	@L[JEN
s:policy on	N@NUAT
s:policy renew	FG@RCb
s:policy {x}	^JuJJ'
s:policy ⏎	BJ6KJr
s:por #	=YVLIJ
s:por ante	ZA8[a2
s:por años	IDcIDE
s:por banco	UfDKG2
s:por con	CY<a?L
s:por de	W7SA8a
s:por del	GJ6K;q
s:por el	9WK=:[
s:por hasta	?I3SZW
s:por mese	GEaGAG
s:por ¤	<J:h@G
s:portal we	aEKNKD
s:post amount	ILMOIa
s:post you	AK[K9V
s:pour ans	@JhBW0
s:pour le	NFcV6C
s:pour mois	@XUZ;E
s:pour {x}	hABIP>
s:precio hasta	;AH:5f
s:premium #	aQ[HD;
s:premium {x}	9I^M<a
s:premium ⏎	Y<<IDT
s:prend le	AEdGBC
s:present runs	LOcOO>
s:president title	DNENJc
s:prestation montant	BJLNMb
s:previou #	@KOOOb
s:previou ¤	4GNNKm
s:price #	e@OFCF
s:price one	CM@NDe
s:price to	OG<JHZ
s:prima ⏎	KL=KBh
s:primo del	JNCNJb
s:print :	;LGM=j
s:prochain :	ZH8Ia;
s:promoción del	LM@NMc
s:property #	9MDMLl
s:property ⏎	qMHL?8
s:prossima cialde	KKFMEa
s:prot #	HMGOKb
s:prélèvement #	eUEKM1
s:próxima :	0S[D5_
s:próximo :	URM<3R
s:puede en	Z=DCPO
s:pump ⏎	DJ6M]X
s:put on	fA6FO@
s:put right	eaAJ?9
s:période du	CX1LJh
s:période {x}	IJ>NIi
s:période ⏎	BJLNMb
s:quarterly ⏎	bJEMHE
s:que a	TU5Q8Y
s:que avez	@G?G=h
s:que el	YIVO1L
s:que en	6W6WbK
s:r #	lC8D3E
s:r .	aJ@KBJ
s:r adeyemi	4kHII7
s:r ⏎	UL7F3[
s:ra ⏎	BFDLBg
s:ran on	DM<NLf
s:rata .	MaCLG?
s:rata euro	H5HLJ^
s:rata il	XCDI=X
s:rata importo	Y8CG?K
s:rate from	;D>NMl
s:rate the	aJZNL:
s:rate your	.WkLG7
s:rate ¤	qD?MI3
s:rate ⏎	=?PJ@d
s:re #	7MJMIg
s:reach .	dF:FAF
s:reach by	TC?CPW
s:reach no	RNA=VQ
s:reach on	9IRG@f
s:reach secretary	?F?UaC
s:read :	EK?MaP
s:read {x}	SJ:M]J
s:read ⏎	BD<G?i
s:receipt #	BMENEi
s:receipt .	HOIOMa
s:receipt :	EMFNEh
s:receiv #	RDBL@Z
s:receiv by	;NMNJf
s:receiv you	cLMMN?
s:receiv ⏎	D@TJEZ
s:recepción por	QE@[AQ
s:rechnung #	8@6FCs
s:rechnung .	@L@_EP
s:rechnung fällig	t;3J>0
s:rechnungsbetrag ¤	gKJOM:
s:recibo #	X;FIHY
s:record that	HNaNHD
s:ref #	6GKKBh
s:ref debit	EJKNKc
s:reference #	jI7I@=
s:refund #	CFBH;g
s:refund ¤	:JJNIg
s:register :	>JaK5N
s:register ⏎	LN:NKh
s:registration on	aLaID;
s:registration {x}	_GhK@0
s:reiseversicherung am	DHY>XL
s:relevé compteur	DF=@]S
s:remain #	THcL?/
s:remain until	@NVLCU
s:remain ¤	KaENM<
s:remind that	RMbKC;
s:renew a	COCaFG
s:renew it	:IXEJP
s:renew on	E>S>K[
s:renew your	A?^>IH
s:renew {x}	EE;iP<
s:renew ⏎	aVHIJ=
s:renewal policy	NO:LOf
s:renewal ¤	XKHaA6
s:renewal ⏎	l=GFI9
s:rent #	k82J>D
s:rent due	iLLOF9
s:rent plot	GOENLb
s:rent the	^E8H9N
s:rent to	TH@NGW
s:rent ⏎	:OKOOg
s:resident the	CK<KHf
s:resta fino	@K6a<a
s:reste jusqu'au	?HE[<V
s:result be	BHDN@j
s:return #	eHIM=A
s:return by	@KIM_I
s:return slip	TKYZN4
s:return the	XK:JJU
s:return you	6IDM:n
s:return ⏎	EL_K?D
s:reward statement	LJANNc
s:road ⏎	=_OLc7
s:roll for	@KCLLd
s:rs #	gI'DV>
s:rs .	]HEL>H
s:rs is	eMIMI:
s:rs ⏎	^C6G2P
s:runs on	^AjAI2
s:runs to	SH7KHg
s:runs {x}	a?-TJY
s:röteln :	DKEMCg
s:s #	VV>A]?
s:s .	YAAE;a
s:s date	DMCH=m
s:s {x}	@JoLG1
s:s ⏎	VE@NDU
s:sa ⏎	LL?MKb
s:said .	gFOKD6
s:saldo #	_>CLKG
s:saldo .	AGGMJf
s:sale :	@LAMJg
s:sale the	BL>NEg
s:sale {x}	<C6M>r
s:salt ⏎	7KBLh;
s:sans de	[FRSY3
s:sat #	?JDJ6p
s:sauf vous	ILAaHG
s:saving ⏎	@L7IDl
s:say by	2G29fY
s:sc ⏎	=LRLIU
s:scadenza ⏎	R%:AOU
s:scaduta importo	7HKNMl
s:scan on	4FFLT[
s:schedul date	N>?FWW
s:schedule payment	eCMLI<
s:schedule period	LM2OOp
s:school by	]NMJ<[
s:se .	BE5BYa
s:se ante	>C<E=i
s:se cada	?8MW<b
s:se el	1PPE=^
s:se en	RH1RTR
s:se la	6aO]68
s:se le	9Oa9:Q
s:se por	U8E]EO
s:se renovado	dK@9a:
s:season #	@Wa^=8
s:second #	mHELD5
s:second due	ELKL>_
s:second on	dDDJBB
s:second ¤	T@JN^;
s:second ⏎	cHXK;<
s:see by	_JBK:I
s:see in	_NCL<N
s:see on	XG8L3T
s:see one	ILHOMa
s:sehr frau	?ZSB7R
s:sehr herr	CHX@SN
s:seit ⏎	DKaGAG
s:send #	fJIH7Q
s:send a	8N<[d9
s:send back	7KbEAP
s:send by	_H8FIF
s:send the	LM;GfB
s:send your	WMQK]5
s:send ¤	RDGK;V
s:sent your	>KBN=l
s:sera .	b@KEKK
s:sera de	?[dEG<
s:sera le	<eBC1U
s:sera pour	=P9IBj
s:sera sur	8a;ATT
s:serenazgo s	S]FFF8
s:serial #	?FVLDR
s:seront le	7?YH8Z
s:server #	BIMNOb
s:service #	iLQLD<
s:service .	CL>MbH
s:service :	2>X>-_
s:service done	MNFOMa
s:service for	hIAMH=
s:service on	7HoK<4
s:service s	4GaICH
s:service {x}	3FcJ8P
s:service ⏎	-BaE1S
s:session #	XL[NH?
s:set on	N:BJ>c
s:settle by	bL?D?J
s:sex ⏎	JM@NJa
s:shall credit	>GGNHh
s:shall on	3EV@CY
s:shall the	ZAZH@B
s:share #	aJGNIB
s:share the	G[=J>[
s:share ¤	E@KNK^
s:should by	TE6H0[
s:should in	XLGG-[
s:should it	2LFLCn
s:should with	LM;GPZ
s:show #	<L>K^Q
s:show the	^ZMJ<E
s:show your	5F[M@Y
s:shut #	^LEL@H
s:shut {x}	HNCOBg
s:si il	0Ma."a
s:si le	?I=P?b
s:si ne	RJDVR?
s:sich .	AJ<WNW
s:sich bis	;L=>dR
s:sie #	BE:B2k
s:sie am	HCI=WY
s:sie aus	BIMNNa
s:sie bis	J@/UWY
s:sie bitte	bK7<d3
s:sie das	YDB8@a
s:sie den	c:AZZ*
s:sie die	UT<ZV@
s:sie ihn	cERFJ@
s:sie im	EIaR4>
s:sie kündigen	LNbBJC
s:sie nicht	6b5bGG
s:sie uns	AL@i5N
s:sie zu	h6IKG;
s:sie zum	NC0V^J
s:sie ¤	mR<BE7
s:sie ⏎	aJANLE
s:sign before	@N<IU[
s:sign by	:I3TLe
s:sign return	CN^@CX
s:sign the	7[@K7i
s:sign {x}	SH;G>_
s:signor ⏎	?K@HXa
s:signora ⏎	XI>I@[
s:sin #	?K?LKi
s:sin .	68JZ8e
s:since .	EIfI^2
s:since ⏎	9IRI>[
s:skip #	DNEONc
s:slip ¤	kMKM9A
s:so #	d?EKFC
s:so have	UNX>NK
s:so is	QL=L;^
s:so it	dKZEM3
s:so sie	TJSY:M
s:so the	@V_Z8E
s:so will	3aaMEA
s:son le	<EZD8X
s:sono dal	LLBMDf
s:sort by	iNJLB:
s:sort out	aNEJ@P
s:spend #	:IBMAm
s:spring :	eNOON=
s:st #	c>@NKM
s:st due	uMOON+
s:st hospital	?DALeC
s:st notic	HLJLAa
s:st paid	BCHMFf
s:st ¤	BlIMK+
s:stand on	QMfMJ=
s:stand ¤	Z>BMMK
s:stand ⏎	=J;M:s
s:start and	DNbNE@
s:start on	X;;JbA
s:start {x}	,[P?;V
s:start ⏎	?E^F>L
s:stata il	CL?L@c
s:statement :	GH9LFn
s:statement account	7K>MIp
s:statement be	CF@MGh
s:statement for	@LCNIf
s:statement the	@OBNaK
s:statement this	HN@OMe
s:statement to	LMANEf
s:statement {x}	>I7JEq
s:statu #	a@4HHI
s:statu ⏎	GM?NBc
s:stay until	9K<C?l
s:stellplatz geschlossen	KNcIE<
s:steuernummer #	@MFNNg
s:still .	cNDKGB
s:still after	bK:LED
s:still on	aJDMI?
s:still the	O]@^V2
s:stop midnight	<MNLMX
s:stop tell	CNFe/[
s:stop the	;Y]LHH
s:street #	CJ<LFj
s:street {x}	HNBN>f
s:street ⏎	fI@J3D
s:student is	FLOG9Y
s:su .	879^WW
s:su ante	NM;Je8
s:su de	=Qk<4O
s:su del	DGFH@e
s:su el	aP@<UA
s:su es	<BiFCJ
s:su está	GNaH:Y
s:sua è	<FIC8c
s:subscription on	3dV[F2
s:such .	9I;K@m
s:suit ⏎	CDCNGd
s:sum #	W@@KIS
s:summer :	cOOOEM
s:summer {x}	pKJOK2
s:summon appear	CODN=h
s:supply fit	fNOON;
s:sur compte	QQ7;VN
s:számla :	l:0A.8
s:séjour le	EEQBaD
s:t {x}	I>9[=^
s:take #	=k9FIA
s:take from	a1FLJZ
s:take on	V9:I<b
s:take to	bJMBN;
s:taken of	[_BMC?
s:taken the	TB<LBX
s:taken your	Qf?FR=
s:taken {x}	EK@M_H
s:tard {x}	ZE9=?g
s:tard ⏎	FJBN>f
s:tardar {x}	IH9W6a
s:tarif #	;UUAGQ
s:tax #	PA=H>Z
s:tax first	eLPPO;
s:tax for	AM4MAp
s:tax if	nNJMH1
s:tax payment	lMPOM6
s:tax to	5KZLEL
s:tax ¤	IH>ML[
s:tax ⏎	aDOI<M
s:te :	IS-]QK
s:te el	2Rc=6O
s:te la	@G?GN]
s:te op	pW<E/<
s:te tegen	eEEKF>
s:te vóór	BB[E:]
s:te ¤	gLKKL<
s:teilen uns	AMRHZ?
s:tel #	DNDNJh
s:tell before	JNFJcB
s:tell by	4G0a](
s:tell office	6KFU:d
s:tempo a	aF7A=Y
s:ten days	2N6DEr
s:ten op	K6PZU?
s:tenancy on	IL5NIl
s:tenancy the	7LaLJI
s:term #	r>SEJ3
s:term :	0HEE:i
s:term date	Y@BHFL
s:term due	uI?M93
s:term fees	I@AID[
s:term for	UK^K>B
s:term month	AKaIKG
s:term on	9JkL<C
s:term this	ELBNNa
s:term to	KLTJ=R
s:term {x}	2GSF6i
s:term ¤	nKMNM-
s:termijnen ¤	IeFKG:
s:termina {x}	B^7>BU
s:termine elterncafé	CHDKaG
s:terug ⏎	9HA?Qf
s:teruggaaf m	5IMNNl
s:test on	DD7JaS
s:test {x}	DLcNDC
s:test ⏎	@IEKVY
s:than .	NIAHEd
s:thank !	CHHM?g
s:thank .	SK7LPS
s:thank choos	lDBOM:
s:thank your	=LFN^R
s:thank ¤	qLNOO/
s:thank ⏎	II=I;_
s:that #	hDEG:C
s:that by	ZI/>a>
s:that can	8MLE.g
s:that due	QM<L@Z
s:that have	ZK5X[@
s:that hold	TJXH5Q
s:that is	TFe]</
s:that passport	MNoME1
s:that the	7HWHc@
s:that to	CJLI7b
s:that {x}	bH=J>N
s:the !	CI7FXU
s:the #	[9a?@M
s:the .	[)JQJQ
s:the :	V:Q@CQ
s:the ;	WMM]6A
s:the ?	ZK?GAW
s:the about	4L7KaX
s:the above	]JRR5M
s:the account	oG6DU2
s:the after	dYY@O,
s:the amount	W9<D@]
s:the and	L<W:_G
s:the are	ECA9?j
s:the as	SM^J=I
s:the asking	0MFH@o
s:the at	oE@?&D
s:the back	EDn>7D
s:the before	hN3GR=
s:the begin	[L_NA?
s:the being	O@[H=K
s:the below	JH7ZI[
s:the book	hJ7L??
s:the box	a=PK:Q
s:the branch	EMBN?i
s:the by	R>ILd=
s:the call	aJEEX;
s:the came	CLINKc
s:the card	.WlD7@
s:the centre	6HKB4j
s:the certificate	GLcMGC
s:the clos	nGOHX0
s:the club	PKYM<N
s:the come	ZE^I;@
s:the company	aL6LFS
s:the contract	UIP;6V
s:the cost	vMGMA+
s:the course	>I9K]T
s:the date	KI9AJh
s:the dated	II6IEb
s:the day	YSX@Q>
s:the days	fK3J@H
s:the debit	5YCGFX
s:the desk	YK8JZG
s:the due	@G7J/n
s:the ended	AM?NLe
s:the ending	TcWD>9
s:the family	ILdNJ?
s:the fee	^V5A:I
s:the finish	8LnNI6
s:the flat	7L;NCk
s:the for	MA9L[Z
s:the form	<J=Yb6
s:the fund	aL?J7K
s:the gate	;KEMGf
s:the gets	aG=GX<
s:the give	^J9I;M
s:the go	DGZJ7^
s:the goes	V@HJ9U
s:the half	mKKN>7
s:the has	RC;-"o
s:the holiday	PH>LE[
s:the home	LM<W;e
s:the house	UJ?KFZ
s:the if	AJ>OSa
s:the in	E@MXQQ
s:the insurance	IKkML5
s:the isn't	mMDG@6
s:the itself	TBJG;Z
s:the know	?M?;cT
s:the last	<KDK@e
s:the latest	XJ5JNU
s:the lease	=aQKBI
s:the leav	R<;KE^
s:the lesson	PHYG9O
s:the letter	gHKMH:
s:the licence	AMVL?R
s:the line	DJFMAc
s:the list	4GEFdL
s:the man	ZJCK7N
s:the meet	]IBK6L
s:the money	aF>K>F
s:the month	>IXKDT
s:the must	<EBL.q
s:the no	7IFI^Z
s:the not	RL@I3Y
s:the number	EKaI9J
s:the of	[MOO>K
s:the off	ELFMDb
s:the office	aFGQe*
s:the officer	CNRFh5
s:the op	UKCM@R
s:the open	=KAJ9o
s:the or	jKKa-0
s:the orchard	;KGK@j
s:the out	XK9JRS
s:the park	EN>E@f
s:the part	:G6E:m
s:the payment	GXcK4E
s:the period	XD?EBa
s:the person	?KRMF[
s:the plan	=HeG;B
s:the please	VJIL:_
s:the portal	MGUUT@
s:the premium	EbGNNC
s:the price	XYaG;4
s:the r	^J@M:M
s:the rate	Bc[MHA
s:the rent	aH4LHH
s:the report	2K]J]D
s:the road	EB=K^L
s:the runs	0GIF?b
s:the safety	KOaNU>
s:the service	XMTLa>
s:the shall	DECIDc
s:the should	/KFETe
s:the shown	@CMNKb
s:the shut	ZFTH;J
s:the side	:NAMAj
s:the slip	TEXB]<
s:the so	LBN<US
s:the st	nG?MJ6
s:the start	UI@M+a
s:the stop	:E^GAN
s:the sum	XA<D>V
s:the tax	fI6MHA
s:the term	DCNR8X
s:the th	W]3H6M
s:the that	DB.@Ti
s:the the	a9;H6N
s:the three	ZL<M@Y
s:the time	WTPH?I
s:the to	W;OP@J
s:the two	bI^LF6
s:the under	PHWa>9
s:the until	9<S>aO
s:the was	'IUJP^
s:the we	ea@G>@
s:the which	bMDK>G
s:the will	C00@7}
s:the with	W?S9a=
s:the year	R<WVSA
s:the you	S>HC0a
s:the {x}	OKDJ>a
s:the ¤	cg5F:4
s:the ⏎	U2J8^G
s:their to	LJ=JT^
s:then #	V<HMJX
s:then on	b;EOJK
s:there be	@KCM<m
s:there noth	?H>ODk
s:therefore on	aMYKK;
s:these :	n>BMK5
s:this .	iN%9VF
s:this :	PCT>7W
s:this agreement	KM>MKf
s:this cover	ZH)EFq
s:this ends	MMqGM7
s:this expir	<IULJU
s:this is	>CaD.V
s:this on	I@AGOa
s:this shall	:GWF?U
s:this since	FNBMLf
s:this the	^FUH:C
s:this to	BJFEKc
s:this what	1gGNKG
s:this will	<KYNKT
s:this with	NJUJ>S
s:this you	WJBD_?
s:this your	JZ>MFP
s:this ⏎	HL:MGh
s:three .	YAMA1U
s:three :	G3@HGd
s:three of	UFCL@T
s:three ⏎	hGKOE>
s:through .	aKXK>D
s:through door	O?@IBb
s:through {x}	fU<MD9
s:thu #	HOEN?i
s:ticket #	;KWNAa
s:ticket the	NLYJ7S
s:ticket to	=JLGaB
s:tien el	?KZ^>5
s:time to	aMDRP=
s:time ⏎	RGSG7_
s:tip de	LKBMIb
s:to !	UEaIDD
s:to #	ZZV<O>
s:to %	BI8NDn
s:to :	FNHZ@Y
s:to a	B?9-oJ
s:to about	LNGMIb
s:to account	(R<KAp
s:to again	:K7HcU
s:to am	AK?NAn
s:to are	aM?c8>
s:to as	AMHLcE
s:to back	_L=KVA
s:to bank	D7PGV[
s:to before	MG3PJ]
s:to by	JB&I[Y
s:to card	@M:a3d
s:to check	8IUOMd
s:to clear	iNJNE7
s:to clos	:NGM^N
s:to close	>IRGAS
s:to effect	DMeKBB
s:to end	1FZF?Q
s:to for	9ZRDbB
s:to form	ULBJ8S
s:to free	?MSLKR
s:to from	RH@JK]
s:to given	bK=Ha1
s:to hand	KIAFaF
s:to here	dOFNB?
s:to in	]M:]DL
s:to it	f3"[.Y
s:to lodg	TI>JXC
s:to no	LbGGID
s:to of	DM^L_:
s:to office	ONFH^=
s:to on	K=E;@g
s:to our	3K]AUJ
s:to out	5DaK<S
s:to paid	e@<F;E
s:to pm	ANaI^=
s:to public	BN?NCh
s:to r	8MLOIi
s:to saving	=aDNKH
s:to settl	vJ:K8,
s:to so	8LaPVE
s:to tell	>OLZ=a
s:to that	MJ@]7^
s:to the	<=L]LY
s:to this	iI;H4G
s:to to	__QO]6
s:to until	&Da:l=
s:to up	-<[D^F
s:to visa	UU9LEO
s:to we	9K4PbZ
s:to who	@NENVX
s:to with	^IMVE<
s:to without	aMDLZ>
s:to you	"F>@R|
s:to your	b-ZD5M
s:to {x}	4GYA=a
s:to ¤	VE>D5X
s:to ⏎	9S3[aO
s:toll :	@_5G]F
s:toll ⏎	SF@NJ[
s:too ⏎	>^BFHP
s:top up	iD>NF<
s:tot met	F6[^FG
s:tot uur	KJYJ^:
s:total #	Q]:E4N
s:total .	_HIM@F
s:total :	A:GL@h
s:total pagar	k6<NN:
s:total pay	tGNON/
s:total ¤	Ka-BUJ
s:total ⏎	Xa>D@7
s:totale ¤	MT4JLT
s:tour #	RLCL@b
s:tran post	ILMOIa
s:travel ⏎	7EMCYR
s:tre .	TA;I;[
s:tre prima	IJh@<<
s:tres de	_S;HW=
s:tres igual	W[DML6
s:tres ⏎	ALYE7U
s:trial on	[@NFEO
s:trip #	EF?D_W
s:trip :	>LeMH@
s:trip the	ZIBI:Z
s:troi .	S4>FWT
s:troi :	T?8JIT
s:ttc ¤	W>ILKW
s:tu .	<I0[V[
s:tu el	DZ=Kb?
s:turn on	HM=NKf
s:tussen en	?E;K;n
s:twee termijnen	PeDH??
s:twelve month	<IaMKJ
s:two #	KE7NFe
s:two .	V7pI=5
s:two :	l>?KA?
s:two and	:KLHVY
s:two before	H_a=>8
s:two for	4K@IaO
s:two from	DJ>McD
s:two of	N_<KGL
s:two ¤	Q<_EKJ
s:type .	6K?J<q
s:u #	d:NKa:
s:u .	<E=F;l
s:u :	=E<K9q
s:u ?	@I83Vm
s:u bedrag	aNNLIB
s:u dan	TU:E?W
s:u de	K=M[5W
s:u een	BG5b]B
s:u het	GT:E@a
s:u niet	7@=VUU
s:u nog	TF4U2g
s:u op	a:7YKJ
s:u tot	IY?HQN
s:u vóór	?E5f?^
s:uhr ⏎	=GRE[M
s:um bis	gLE?<I
s:um jahr	JNBaLG
s:um monate	EN>aKG
s:un .	*/VMSS
s:un a	aLIX_3
s:un ante	TLdN6=
s:un avant	;CUJUP
s:un de	ED/aYJ
s:un à	NMZZ@A
s:una .	VEUY4C
s:und bis	MGVW7K
s:und ⏎	<B0C6w
s:under #	>KILK]
s:under plan	GBAd>Q
s:under s	XF=JEU
s:une de	ILcIF?
s:unit #	N61ID^
s:unit on	>K;NAl
s:unit ⏎	:aaL?D
s:unles #	iM?KH>
s:unles hear	4J=fS:
s:unles is	YI4c@7
s:unles receive	PI@RXI
s:unles tell	CLDi9G
s:uns .	EK6JCm
s:uns bitte	IMV]6I
s:unsere vom	JL=JJe
s:until .	5VKDHa
s:until :	;LcLGA
s:until and	GN<][A
s:up #	D[R<+V
s:up .	D[@J=Y
s:up date	[MWJC?
s:up due	6C9Kn3
s:up the	aDYE/H
s:up {x}	<?5F){
s:up ¤	0/?L]k
s:up ⏎	d?_J7B
s:ursina geb	JI?KGe
s:us #	^;FE^A
s:us by	SHV_C4
s:us close	AJSe8H
s:us later	[N<STA
s:us look	ANHKbC
s:us or	QN^GA;
s:us that	CI;LDi
s:us the	dVTZ,=
s:us this	dLYI:;
s:us you	IM:FcG
s:us your	aG>ALZ
s:us {x}	0G_;,m
s:us ⏎	XH=H?V
s:usd #	BHKNNc
s:use by	3GlF8@
s:uw #	FJZC9R
s:uw .	7<RDRZ
s:uw :	YKaKP@
s:uw is	=7P9Ga
s:uw op	SAAU9[
s:uw uiterlijk	?NaL/Y
s:uw van	8D.D^Z
s:uw verloopt	LMjFU3
s:uw verzeker	=DT;CW
s:uw voor	9LN_BQ
s:uw vóór	8L1@XZ
s:uw wordt	SE;SA_
s:uw ⏎	JI:L@j
s:v #	=MBJ;k
s:v ⏎	FI5M?n
s:va entro	VDLGd;
s:va {x}	>a?JAM
s:valable {x}	FLVKc=
s:vale al	AFY;5W
s:valid :	=HVG?P
s:valid {x}	FIeI9B
s:validity {x}	KNkNH4
s:valido al	FMiGD:
s:value #	9GaLbB
s:van .	?C6FZY
s:van jaar	BBaE?S
s:van the	[HEL]=
s:van tot	>DQRUK
s:van ⏎	YG8IXa
s:vat #	YS:NJY
s:vehicle #	<JJK7g
s:vehicle for	;L]KLI
s:vence {x}	SLHN_>
s:verlengd opzeggen	MN9f?E
s:verlängert um	DN?aKG
s:versement #	Z9?GLI
s:vertrag bis	JMfCD:
s:verwachten op	bAHM_7
s:via #	;DOG?h
s:vigente el	JMaJCD
s:vigor el	;FaE9P
s:visa #	4YILG^
s:visa a	GIBLIc
s:visa this	MMeON;
s:vom bis	=>PA/e
s:vom und	JMDMJb
s:von #	JUgJ@8
s:von bis	SGVF6P
s:von eur	T1CIFd
s:von euro	U[=>BO
s:von konto	Q[@GH6
s:von monaten	CIfBF<
s:von wochen	?KPZAL
s:von ¤	V30M;b
s:voor #	3EOY?Y
s:voor eerst	=f?IDG
s:voor jaar	GRPD4[
s:vote the	=LAK[T
s:votre .	4><RZW
s:votre :	EhP9^:
s:votre a	<E>@Aj
s:votre au	>J7X^S
s:votre avant	UE:Jb9
s:votre de	EIW:LW
s:votre du	CA:GFr
s:votre en	JHVJ6a
s:votre est	F0F1;m
s:votre le	LRA>=X
s:votre qui	LIP?Ia
s:votre se	CGcSD:
s:votre sera	@I^C>N
s:votre ⏎	<SJC=b
s:voucher amount	}EKNN%
s:vous #	8W9@<g
s:vous de	R:-WOX
s:vous jusqu'au	bD4Fe#
s:vous la	mBKY>K
s:vous le	RD>ULT
s:vous versé	?BEMGh
s:vous à	OC;>cO
s:válido el	CMGDCa
s:w f	JE_J=G
s:want #	gK?F=?
s:want money	SLCL=V
s:want renew	QMgT?:
s:want stop	AMZ[6W
s:was #	2_OJD^
s:was .	TC?>YN
s:was and	CNeMKA
s:was before	MO?NNb
s:was by	=@6GQj
s:was for	6LeKGK
s:was from	?JRNMZ
s:was in	7J=Iad
s:was on	ODYJ<T
s:was out	HO?OMe
s:was to	R@/I=h
s:was with	EKJNFa
s:was {x}	RH@N<b
s:water be	IL>OMe
s:we #	a8VD9F
s:we .	XYYD]2
s:we after	aGVKCD
s:we ask	aL^J86
s:we at	SIAL=]
s:we by	NU?GDU
s:we charge	mAFJI5
s:we clos	:L_LDM
s:we collect	KgDKH?
s:we de	=dEH@I
s:we for	aALF/K
s:we from	7B,eOR
s:we have	IIKjD@
s:we hold	aK6FVI
s:we in	SH9DUW
s:we it	Y>8LGW
s:we off	SCFF;a
s:we on	PX6YFP
s:we op	-R^@UB
s:we pay	2JKL]k
s:we receive	]NEMZ;
s:we send	:LFOKj
s:we the	_9>XFH
s:we to	L>0LAm
s:we uw	GHPA>Y
s:we written	FNINLa
s:we you	2;dA?_
s:we your	V7*MVa
s:we'd grateful	jMKMC8
s:we'd to	<L9[H]
s:we'll again	TCGJ:W
s:we'll it	I-P=]Q
s:we'll on	^=TIb6
s:we'll the	WO3T,U
s:we'll this	3dILFJ
s:we'll to	WER?4a
s:we'll you	5I5LIs
s:we'll your	V_3B4K
s:we'll ¤	<l;HHF
s:we're from	DKLOMa
s:we're on	RMDI9a
s:we're our	:KQKHa
s:we're the	^L;IDR
s:we're to	^H?Ma>
s:we've you	;MZI<]
s:we've your	C?(DBp
s:week .	[@^C[.
s:week hour	:KOOOg
s:week it	FOaDHG
s:week on	aaPEf&
s:week the	IDcN?J
s:week you	MD5I9i
s:week {x}	;J[M-_
s:week ⏎	REAL;Z
s:welcome ⏎	KM=OIg
s:wenn bis	NIL]<F
s:wenn nicht	AJlE<1
s:went on	=>;LFo
s:were for	[O=MFW
s:were on	HE;JAf
s:were to	CMIONa
s:were until	aN<NFK
s:what left	d[<MI3
s:when spend	IMCOOa
s:which #	6CdMGA
s:which be	aX8L<H
s:which due	<LKMCb
s:which have	@OONLa
s:which on	ZY9JUJ
s:which to	bL@MCP
s:wie am	6NNBeG
s:wieder .	9EX]6L
s:wij het	FU=a>O
s:wij u	iB6AQE
s:wij uw	[ERZ9D
s:will a	>IBNGj
s:will added	SX8MDS
s:will at	7EUFSX
s:will automatically	,hT?KM
s:will back	:KINCj
s:will be	R5RC>Z
s:will between	IIBNDf
s:will by	4^BLBb
s:will cancell	TJbEH>
s:will charg	"sJR=7
s:will clos	<GRMB[
s:will collect	;a@L@M
s:will credit	9DAOLm
s:will debit	hJ1J>G
s:will for	T@cI<@
s:will from	Ze9E@9
s:will hand	6I?NGo
s:will held	<LIN^L
s:will in	G=UB5^
s:will it	U<.BGb
s:will longer	;JcJDF
s:will made	5KLONl
s:will mail	?L9D[P
s:will off	a;JI=K
s:will on	Z<AA]N
s:will open	]IaM@9
s:will out	@OFJ:a
s:will paid	@C;MIh
s:will post	AL=NCe
s:will put	h>@LE>
s:will ready	AH>N]O
s:will releas	AJANCh
s:will renew	FE@EHh
s:will sent	REFM@Z
s:will shut	;K6MEr
s:will taken	]c7KA:
s:will the	QQUB2R
s:will to	E:pEU2
s:will with	?H[MGP
s:will you	6@cF0d
s:will your	MZF@.S
s:will ¤	Da7[GL
s:wind on	=JaKDK
s:winter ashore	EKFNHb
s:winter is	aKSM@E
s:winter payment	2MGMEn
s:winter {x}	EL:LBg
s:wir #	a5DIDN
s:wir :	R;=E;]
s:wir ab	9dFI@C
s:wir am	5X8[7W
s:wir den	GZUGZ@
s:wir ihn	Ie@GF;
s:wir ihnen	Y@:E]F
s:wir ihre	dJ8LDV
s:wir sie	h??F:D
s:wir um	HI@>bF
s:wird .	HLANJc
s:wird am	;b7DKP
s:wird bis	?CAICh
s:wit uw	JJ>JHd
s:with #	U<dJQA
s:with .	^F?EYD
s:with :	[L:NET
s:with before	cJ5BRG
s:with by	XCSQ>K
s:with card	XAJD8Y
s:with check	cDYMJ8
s:with employer	MNAOLa
s:with from	4AWDDW
s:with is	V:TIVI
s:with of	dMIOH=
s:with on	]BWXU8
s:with payment	PdGOL;
s:with wage	4FAJ9p
s:with will	@HjJ]0
s:with ¤	;DBLJi
s:with ⏎	GL@J^J
s:within days	V@JEXH
s:within week	CMHM8d
s:without up	GKR>b4
s:wochen .	EKFM=f
s:word due	+JAKt2
s:wordt op	9_:F9V
s:wordt voor	FKdYK9
s:work .	]?2JTP
s:work :	@LeL=B
s:work on	MNCOLa
s:work the	<MIJ?b
s:work to	JNLJ@Z
s:work your	CM=OHi
s:work {x}	@IAJaV
s:world day	?I<LXV
s:worth #	=E^NKN
s:would been	:NMNKh
s:write us	@NAaP?
s:wrong us	CNHKe?
s:x #	kVZIM1
s:x ⏎	XG_GW:
s:xxx ⏎	KNEOHb
s:y #	^E[>7D
s:y .	3X.aMP
s:y de	WAT;2T
s:y el	QXlD?-
s:year .	<HiGY.
s:year and	A]aHG6
s:year it	?K_YE;
s:year n	XE=JLL
s:year on	SDWH6O
s:year the	/]]W8C
s:year to	5GPYQT
s:year we	9KaKKO
s:year you	>CabC6
s:year your	8FZX8R
s:year {x}	bE4F>X
s:year ⏎	L5a;UG
s:yearly of	TW:NLO
s:york #	eDNOL>
s:you #	'=VA+z
s:you .	U5]2YB
s:you :	^AQEP?
s:you ;	0JUK;f
s:you a	2@DXRg
s:you after	;GNG@a
s:you ask	:OFJcH
s:you at	8K]L;[
s:you be	6?hCW?
s:you before	?D/OPb
s:you book	?NXNAS
s:you by	RH2OJX
s:you cancel	9IKKSY
s:you come	7KBG]]
s:you do	=Y0DdR
s:you for	Q<M@NU
s:you get	OL2K3k
s:you have	GCY5"d
s:you her	aIAKXA
s:you in	^AlA17
s:you is	:OgKZ5
s:you it	|=S7F"
s:you later	4MWa5Y
s:you leave	BNJa8V
s:you make	aN9Ca=
s:you me	cG4H2U
s:you more	INLbF8
s:you no	=KaK<a
s:you not	)FVXAc
s:you noth	/@IKDr
s:you on	a<:<JW
s:you our	bMANCC
s:you out	8AR[a@
s:you paid	UG;M?U
s:you pay	hR6?5E
s:you requir	WKdE@;
s:you see	1AGNEs
s:you send	6J^D,h
s:you stay	=NhJCA
s:you still	>KNN6a
s:you tell	FM6S_<
s:you the	n8K4V;
s:you through	cK=HAE
s:you to	ROcV>8
s:you two	7IXJ=Z
s:you until	[[D]G;
s:you up	^G8BCV
s:you us	MQHa<T
s:you use	BHdK9K
s:you will	;aaLCB
s:you with	1E[>IX
s:you you	5JRLbI
s:you your	]BM6NL
s:you {x}	2BNLS[
s:you ¤	47:C1y
s:you ⏎	V?-_GJ
s:you'd to	[IWa<E
s:you'll it	:MXLGb
s:you'll paid	/DDMKq
s:you'll the	1KQKCl
s:you'll ¤	:DDMNi
s:you're .	VG<AFZ
s:you're for	aLFLII
s:you're the	WL?Le<
s:you're to	'@I>[a
s:your !	9I:KeH
s:your #	X/fC/H
s:your .	O2a>NP
s:your ?	AI;<eM
s:your account	IcKGOC
s:your again	e78KCM
s:your agreement	i?^MM2
s:your aid	EM?NZZ
s:your and	HaI;RK
s:your are	ZGiI27
s:your as	JaXE?F
s:your at	aCa@^2
s:your back	]H-WQC
s:your balance	?K]ONH
s:your before	@CLRGZ
s:your begin	IK9MZS
s:your bill	a>5J:Y
s:your box	:E^X8F
s:your by	G8)KLn
s:your can	DL@L>h
s:your car	=HWLB]
s:your card	YAI@XM
s:your certificate	FG5D]e
s:your charge	F@@MGe
s:your check	T>UK[>
s:your come	>GaKDH
s:your cover	S>QDMQ
s:your credit	CIhMC9
s:your dated	-GJNLu
s:your day	/DFGJh
s:your debit	Ae=NHF
s:your detail	4I9DcW
s:your direct	6iBNED
s:your ends	R=y@<+
s:your finish	BFfLH<
s:your for	@3MOaS
s:your from	PX8G[N
s:your has	79ISEi
s:your in	H0OBYU
s:your instalment	Ff>LE>
s:your is	E1X@KY
s:your laps	aLNESD
s:your last	DM]K>K
s:your lease	>CXAbA
s:your licence	OKQU=O
s:your matur	GJhMH:
s:your meter	@IJKQ[
s:your month	S;N@dB
s:your must	XH([XI
s:your no	>G[EQR
s:your of	:-e:5i
s:your order	XB6LUT
s:your park	EMjKD6
s:your pass	4G^GUI
s:your passport	HJGK>a
s:your pay	CD;MKe
s:your payment	DT<A3e
s:your pension	=H7NDl
s:your phone	EICBQb
s:your plan	Ug;VQD
s:your policy	EK@JZ_
s:your portal	aEKNKD
s:your premium	><ZMNS
s:your price	;LPMKV
s:your rate	7DaMLO
s:your renew	L_T_77
s:your rent	a<CJDR
s:your return	1H>HeQ
s:your says	9<_JAK
s:your service	=L4NKq
s:your start	AI2KFq
s:your statement	XB:L@^
s:your stop	BKcJJC
s:your subscription	OaR>8M
s:your term	@LcNKB
s:your test	FLAJ<i
s:your the	]XBD8O
s:your ticket	GI^B;U
s:your to	?:da5M
s:your trial	CYcLJ7
s:your until	[HZa'8
s:your up	ZJ@a4Y
s:your vaccination	GM=Fd?
s:your visa	^H]K<<
s:your visit	FNCNaF
s:your wage	EB?LFe
s:your was	BF@GPe
s:your will	aHb4)B
s:your with	0acFDJ
s:your within	5I>N=o
s:your year	aBcG=9
s:your {x}	6F7GPe
s:your ¤	UW8H2O
s:your ⏎	U3EBYN
s:zahlbar {x}	cFFKHG
s:zahlen #	r6IKK6
s:zahlen so	BIMNNa
s:zahlen spätesten	XNCK_:
s:zeitraum ⏎	:D[D;R
s:ziehen wie	>aJLMC
s:zijn op	=D@a8a
s:zone ⏎	BEUF4U
s:zu %	8H8CDl
s:zu .	JHR80^
s:zu :	bJJLH?
s:zum .	;UXA7T
s:zusätzliche #	BIMNOb
s:zweite .	HLFIaB
s:zwischen und	JJ?LFg
s:zählerstand am	IL?LHd
s:{x} #	aPL>@Q
s:{x} .	DQK*Df
s:{x} :	,<S?UY
s:{x} ;	:j:;]6
s:{x} a	e=OCN?
s:{x} account	BKAMCi
s:{x} after	2^YOJ]
s:{x} am	GV/ERW
s:{x} and	_ILH7I
s:{x} annual	4HFL;r
s:{x} are	EFU8;_
s:{x} at	^MAN@N
s:{x} b	FKfNK<
s:{x} balance	hFBL>A
s:{x} be	a@.K5O
s:{x} bill	EK?MGl
s:{x} bis	@N=Ia[
s:{x} by	4KCF=l
s:{x} can	gN=LF?
s:{x} charge	GIHNHb
s:{x} class	JLHMCa
s:{x} clos	IL?N<l
s:{x} collect	S;<KZU
s:{x} cover	?KEJLa
s:{x} cuota	c?ANNA
s:{x} dal	EG8I9p
s:{x} das	?WWD?M
s:{x} date	aC@X/K
s:{x} day	2F8JKl
s:{x} de	NRZV/L
s:{x} den	@[QLDS
s:{x} deposit	RF<LJW
s:{x} der	9PdLD?
s:{x} die	6>IMP]
s:{x} due	a@.GND
s:{x} el	Na::)Z
s:{x} en	L9?3Nc
s:{x} end	BKpKM1
s:{x} ending	U;dNL?
s:{x} ends	4EfDR@
s:{x} expir	CHyKF(
s:{x} fecha	TF5P@X
s:{x} first	^98C+^
s:{x} for	?M?NHj
s:{x} free	BKDAbE
s:{x} friday	6G9J;s
s:{x} from	-f'K=[
s:{x} half	aIBM_?
s:{x} have	fI<H4H
s:{x} het	BBGA;i
s:{x} i	,HaJ<b
s:{x} if	1?PAc^
s:{x} ihre	KNALIa
s:{x} il	/;_?9h
s:{x} in	JSK;RS
s:{x} invoice	<MLONh
s:{x} is	OIXL:N
s:{x} it	5CO[%c
s:{x} l	JJBNKe
s:{x} la	ELQ3LX
s:{x} las	DFb@*U
s:{x} last	WQG=TG
s:{x} le	IZS=PI
s:{x} m	HFQ<?W
s:{x} member	UD8F7e
s:{x} new	RY4MAX
s:{x} no	3ZM;VT
s:{x} notice	GKBCIf
s:{x} nächste	@KUJW;
s:{x} of	?JaLEH
s:{x} on	WYCE8T
s:{x} op	C:/D^_
s:{x} open	=LA@@p
s:{x} our	:KHO@k
s:{x} paid	_H4G?T
s:{x} pay	vHTIB)
s:{x} payment	Ya@KB>
s:{x} period	@H5LLp
s:{x} please	TIR<NN
s:{x} pm	EJ>M4q
s:{x} période	JM;MLj
s:{x} receiv	6MILCp
s:{x} reminder	ALLOOb
s:{x} renew	;GI]CR
s:{x} reopen	CLEMDg
s:{x} rest	eJ<K>F
s:{x} scadenza	?9iBEI
s:{x} se	3[SJ_>
s:{x} second	gAGJ6I
s:{x} seconda	S>LNKQ
s:{x} service	7HXH6U
s:{x} should	;JaI3Y
s:{x} si	XFEiH0
s:{x} sign	?M^J6[
s:{x} so	UV@K<R
s:{x} start	9K>b<I
s:{x} tax	EKaMKH
s:{x} term	OJ/KAj
s:{x} that	6LbL>[
s:{x} the	cL?D9T
s:{x} then	d@EM]<
s:{x} through	BMANGg
s:{x} ticket	AI@NGi
s:{x} to	47rM]3
s:{x} tuesday	)EIK3z
s:{x} u	<;;<^a
s:{x} uhr	5;d?SB
s:{x} und	NE6FRe
s:{x} until	BLlJE8
s:{x} valid	:EsF@2
s:{x} vencimiento	E;XIEQ
s:{x} vertragsende	GEl>D7
s:{x} votre	=CWAXN
s:{x} we	_8ML=K
s:{x} we'll	]3/DaG
s:{x} we're	QICM?]
s:{x} wij	IIFGDb
s:{x} y	J>2?_S
s:{x} your	I9BEXZ
s:{x} {x}	Hl"<IS
s:{x} ¤	a?7SML
s:{x} à	@Jh?6C
s:{x} ⏎	;MI=Y^
s:¤ !	;I>L9o
s:¤ .	fK?N.L
s:¤ :	Yk7V@,
s:¤ a	NaJJ/R
s:¤ and	aN/IWG
s:¤ are	]JSJ=H
s:¤ at	YG?MDP
s:¤ au	?AFJMe
s:¤ back	3HEJ9r
s:¤ before	eI@IIA
s:¤ bezahlt	BEENMb
s:¤ bis	jE@1BD
s:¤ bitte	eLJIG?
s:¤ cad	AGGMMf
s:¤ cash	4D[LFX
s:¤ charg	79FKNn
s:¤ chèque	>NOPOb
s:¤ clear	AJJNKb
s:¤ come	Ka1HHP
s:¤ con	iB;J?B
s:¤ das	?AC<Fk
s:¤ del	VIH;CT
s:¤ deposit	SKHJ=T
s:¤ die	RJ9CD[
s:¤ due	HC9J;c
s:¤ each	]R=G;H
s:¤ el	J[4AYN
s:¤ en	J^aLK3
s:¤ entro	_]F?>0
s:¤ er	g8HLGA
s:¤ est	9G:LMo
s:¤ excl	5[?KMR
s:¤ for	W:)RIY
s:¤ from	Sb7?@D
s:¤ fällig	]-3L=M
s:¤ fälligkeit	[>DLFK
s:¤ goes	OP9MJV
s:¤ has	aEBG8P
s:¤ if	bF@S2H
s:¤ il	aIDVG;
s:¤ in	S;3DZS
s:¤ is	^T9F6N
s:¤ iva	.VeACI
s:¤ la	IM:P2_
s:¤ last	CJFKIa
s:¤ le	RbL8>F
s:¤ leav	Y]HLL:
s:¤ lieferung	gGGON;
s:¤ mes	<cLEAH
s:¤ mois	<VES@U
s:¤ must	eJHY=*
s:¤ niet	ZKE=JK
s:¤ no	PH?^BN
s:¤ noch	nG=@A5
s:¤ nous	^Ba8@<
s:¤ now	gBDOL<
s:¤ off	;C0JEr
s:¤ one	TF8MLV
s:¤ op	O::ADZ
s:¤ open	gJDI@:
s:¤ or	aLHI=L
s:¤ over	WFJK=R
s:¤ payable	F?cKKV
s:¤ per	OW]G@D
s:¤ please	kMMLD7
s:¤ plus	[S2>=P
s:¤ pp	EGIMDd
s:¤ reach	BGUJEb
s:¤ reduc	bOOOO@
s:¤ reward	=JeNN<
s:¤ scadenza	Ge5IJA
s:¤ se	TR<G/Q
s:¤ seront	T<FMFV
s:¤ should	MHGL?a
s:¤ sie	ZEEQ<O
s:¤ so	XMGM@R
s:¤ taken	=5FNLn
s:¤ te	MEFB=[
s:¤ that	3FJMHo
s:¤ the	G>IMHa
s:¤ this	[K?I?Y
s:¤ through	aI<I@E
s:¤ to	jGPZ+:
s:¤ troi	K8LLL[
s:¤ uiterlijk	hKMMM:
s:¤ until	8D5LGo
s:¤ usd	aGJMLH
s:¤ vencimento	V]>IK4
s:¤ vencimiento	UV%GIR
s:¤ votre	f3AHDU
s:¤ vous	kIDSA3
s:¤ want	QDKLb5
s:¤ was	SP9HCU
s:¤ when	aDEH^7
s:¤ which	=V@E:h
s:¤ will	=_FK?V
s:¤ wir	OTC@ES
s:¤ with	SX8KFP
s:¤ within	QJ9MBX
s:¤ wordt	e8GMKA
s:¤ you	6FQL;i
s:¤ zum	a5]F?A
s:¤ ¤	/R0EDv
s:¤ à	bOD@<B
s:¤ échéance	ZW)JIG
s:¤ ⏎	WRKC0[
s:ª :	YDACY<
s:ª entro	cJJJBA
s:º #	GX?NMY
s:º ⏎	Z^7H?>
s:à #	aC5D[J
s:à .	7De;GJ
s:à :	EQIHCa
s:à au	;I9bXG
s:à avant	I@c(<P
s:à de	L>/N>i
s:à du	7JD:Nj
s:à h	ID3;V[
s:à le	Z<RX^7
s:à pour	TG>WUB
s:à terme	FJgJH9
s:à ¤	?V^O:J
s:à à	iI@F^1
s:à ⏎	^K]MF>
s:ça le	^IYJH=
s:è .	YIB@YL
s:è fino	9Hc6+N
s:è il	X8=B0_
s:è in	cD^Fa+
s:è per	?YOAi7
s:échéance :	>>MJGZ
s:échéance {x}	ZQ@KIJ
s:échéance ⏎	S=YF@I
s:été .	aF::i7
s:été le	=3-Q=t
s:über #	CG>NKi
s:über eur	?aKNLT
s:über ¤	S9aDHG
s:überweisen den	dHIH>I
s:übrigen :	HLFIaB
s:částka #	aFCGAD
s:द क	ZC?G?M
s:न :	ZC?G?M
s:ल न	ZC?G?M
s:⏎ %	aB2E=P
s:⏎ .	BPW=GS
s:⏎ :	N?K?P]
s:⏎ a	G]OP:P
s:⏎ ab	HC<LFk
s:⏎ abbuchung	;g@KF@
s:⏎ abonnement	IIcFID
s:⏎ actual	CIWI?Q
s:⏎ after	a=RG<F
s:⏎ agreement	-HSIDl
s:⏎ al	E83A3r
s:⏎ am	BGT@"_
s:⏎ and	D4[>(b
s:⏎ annual	;FTKGa
s:⏎ ante	hKaC21
s:⏎ application	>L?K9j
s:⏎ as	>EBKFi
s:⏎ at	PELH>X
s:⏎ au	<F397m
s:⏎ aus	LLDIJa
s:⏎ avez	QKU<VG
s:⏎ away	6I8LDs
s:⏎ b	4?vG/2
s:⏎ back	:L=I^R
s:⏎ balance	U=<LIa
s:⏎ bank	faLNJ2
s:⏎ be	F<FA6m
s:⏎ before	M?eSC@
s:⏎ begin	=IAL9q
s:⏎ betaaldatum	iBJKK8
s:⏎ betal	K<aJEI
s:⏎ betrag	O^>JCE
s:⏎ between	MNIOFb
s:⏎ bill	DE?LEi
s:⏎ bis	?;Z[EJ
s:⏎ bitten	fMLJH@
s:⏎ book	ZE1KaB
s:⏎ bought	;IFKIj
s:⏎ box	WB:?6a
s:⏎ break	GL@LFd
s:⏎ by	F4a9/]
s:⏎ can	QB:NVW
s:⏎ cancellation	?MDab4
s:⏎ card	6aNF?K
s:⏎ carte	JDhLF:
s:⏎ certificate	HLbLFB
s:⏎ change	>K@FdE
s:⏎ charg	f;JLLB
s:⏎ charge	8^,FD_
s:⏎ check	-B]BB[
s:⏎ clas	FF:KdF
s:⏎ clear	GIAL@b
s:⏎ clos	*F4G]R
s:⏎ code	5I.M9x
s:⏎ collect	HfHK<@
s:⏎ come	6I@N@m
s:⏎ committee	WK?M;S
s:⏎ compter	FNHMJc
s:⏎ con	8>UCTU
s:⏎ confirm	<LHN=j
s:⏎ contratto	KKDJFd
s:⏎ contrôle	?HeB_+
s:⏎ court	6IANDo
s:⏎ cover	>IIKH^
s:⏎ cuota	=a9LET
s:⏎ da	:FBC_Z
s:⏎ dal	HKFMFh
s:⏎ das	<ASFCa
s:⏎ data	MMGNIa
s:⏎ day	A9R9cL
s:⏎ de	>ESLhH
s:⏎ deadline	MD><RU
s:⏎ debit	3iXI@D
s:⏎ del	JBQ=Da
s:⏎ deliveri	CL@MBi
s:⏎ dem	DK9IFk
s:⏎ den	08%BHu
s:⏎ deposit	N<DLEW
s:⏎ der	X<=@fB
s:⏎ des	7F/FcZ
s:⏎ di	471CkH
s:⏎ die	?Fd>9G
s:⏎ disregard	ANNOIa
s:⏎ do	PE:IaJ
s:⏎ draw	EHCODh
s:⏎ dt	MFJL@Y
s:⏎ du	?NDFV]
s:⏎ due	F3^CPS
s:⏎ e	c.&B2N
s:⏎ eerste	=SUKVJ
s:⏎ effective	DM1MMs
s:⏎ el	A1N>[R
s:⏎ en	>VUB4W
s:⏎ end	1GG?Ec
s:⏎ ending	>CRKIX
s:⏎ ends	?EtFB1
s:⏎ even	AIDKJb
s:⏎ expect	aGIM@G
s:⏎ expir	?ERFBU
s:⏎ facturado	ILHNMa
s:⏎ fee	SKHM<T
s:⏎ fino	FNlFF5
s:⏎ first	@@8LDp
s:⏎ for	'7:AUu
s:⏎ form	SLBHaA
s:⏎ fr	;@ELh=
s:⏎ from	ZGCG<S
s:⏎ für	;@9]FT
s:⏎ go	PJ@NIZ
s:⏎ générale	AH@GL]
s:⏎ haben	>D>J?q
s:⏎ had	BNJNHb
s:⏎ half	^:CI?I
s:⏎ hall	FMJM6l
s:⏎ has	^M5HBM
s:⏎ hasta	fFlA:%
s:⏎ have	aEADKK
s:⏎ hear	INDLBe
s:⏎ held	<MDMIh
s:⏎ hold	[LLKX6
s:⏎ holiday	;KFOLh
s:⏎ home	8JDLDm
s:⏎ hope	BMNNBe
s:⏎ hour	AMIOHf
s:⏎ huur	IGALFd
s:⏎ i	HFaKH?
s:⏎ if	aEY>S?
s:⏎ il	ZE%;QT
s:⏎ in	C;U8Ea
s:⏎ inspection	8A=FU^
s:⏎ instalment	T^DHF?
s:⏎ invoice	0<DLDy
s:⏎ is	Wa-ASN
s:⏎ issu	=L>BDo
s:⏎ ist	KDMGcA
s:⏎ it	IWa:KI
s:⏎ jusqu'au	GJqDD+
s:⏎ k	>K^LHJ
s:⏎ kan	DI;;^R
s:⏎ kr	eMFME<
s:⏎ la	j8*FGK
s:⏎ last	ZdAH>>
s:⏎ later	uL8H9+
s:⏎ le	I<J=L]
s:⏎ lease	8@aB=O
s:⏎ leave	WBa=:C
s:⏎ lesson	,BBKaP
s:⏎ let	fMEJT2
s:⏎ licence	DKaJCG
s:⏎ lift	aH@I8L
s:⏎ ligne	HFENHc
s:⏎ limite	YBS^F3
s:⏎ look	aF?Jb=
s:⏎ límite	iEJCM7
s:⏎ m	@AaJCM
s:⏎ made	DIAL@k
s:⏎ mail	7I8;8w
s:⏎ may	IJIAi<
s:⏎ me	aKAE[?
s:⏎ meet	-C=IGl
s:⏎ membership	AKGFLa
s:⏎ mit	C=@JVa
s:⏎ mo	CIFLEi
s:⏎ monteur	KKJLaA
s:⏎ month	CK8JHk
s:⏎ more	hJDNAI
s:⏎ mot	<AfJ?I
s:⏎ move	=J:KZa
s:⏎ must	mD:5p"
s:⏎ n	a>.JEU
s:⏎ nach	:HTLbA
s:⏎ nd	U]DG>F
s:⏎ need	QHa0,Y
s:⏎ neuen	FT^F@G
s:⏎ new	O<SL7^
s:⏎ next	Qb1Gd6
s:⏎ night	<HaJl/
s:⏎ no	QGO:NU
s:⏎ non	TL?MBZ
s:⏎ nos	HMJNMa
s:⏎ not	AJ@Fa_
s:⏎ notice	MF>:Bg
s:⏎ nr	AH2NHw
s:⏎ number	3M9NFx
s:⏎ nächste	FZGM=T
s:⏎ o	XI7C?a
s:⏎ obra	BG=J;j
s:⏎ of	UCEP@Y
s:⏎ off	:I8Kaa
s:⏎ office	CLIMCj
s:⏎ ohne	TL:D@_
s:⏎ old	DJ<NFk
s:⏎ on	U2C@VW
s:⏎ one	ZH4GUV
s:⏎ online	8FaIUV
s:⏎ op	*+a=.]
s:⏎ open	9H8H,~
s:⏎ or	NJ<?XN
s:⏎ our	cJ=KBC
s:⏎ out	D7PC4^
s:⏎ paid	GH7JGd
s:⏎ part	lHDKG3
s:⏎ partir	GLGMKf
s:⏎ payer	fKFHH<
s:⏎ payment	E"BJDh
s:⏎ penalty	aOMMNE
s:⏎ pension	DJAOJi
s:⏎ per	;A=aaD
s:⏎ period	?IaEDR
s:⏎ periodo	BLfLE<
s:⏎ plan	>EdH_8
s:⏎ policy	7@gFJB
s:⏎ post	FMHN<f
s:⏎ prepar	:H=KIq
s:⏎ present	KLoOM2
s:⏎ price	S91HCb
s:⏎ prochain	DU@MOS
s:⏎ prueba	HKgKH;
s:⏎ próximo	XRaAT5
s:⏎ rappel	HKHLCa
s:⏎ rate	5@GLLf
s:⏎ reach	rI^=/5
s:⏎ read	]H:L4Y
s:⏎ ready	@HIMZO
s:⏎ receiv	=GJKBh
s:⏎ rechnung	;IMNNh
s:⏎ registration	ZF4J?^
s:⏎ reminder	>KGNId
s:⏎ remit	eNKNKB
s:⏎ renew	=GhAI<
s:⏎ rent	eIANID
s:⏎ report	WK@MRK
s:⏎ request	FJ@<Jh
s:⏎ return	8L@_KU
s:⏎ review	DH<M;i
s:⏎ room	>M=Nh<
s:⏎ runs	DIhIJ>
s:⏎ régler	cLJLH=
s:⏎ saldo	P:EKGa
s:⏎ sale	GMEMIc
s:⏎ schedul	;j?HE9
s:⏎ second	aJ>KEN
s:⏎ seit	FCELKg
s:⏎ send	9KCKZQ
s:⏎ sera	GUHL>]
s:⏎ service	4=aCFK
s:⏎ set	=JGMBf
s:⏎ should	:MAJQb
s:⏎ shut	XJCJ;T
s:⏎ si	>B7?[T
s:⏎ sie	PKE?Q_
s:⏎ sign	?KVKd>
s:⏎ small	EOHOKc
s:⏎ splatnosti	cF@D@A
s:⏎ start	'F0IKr
s:⏎ statement	>><L@q
s:⏎ still	YL:LIS
s:⏎ sua	KJHIDa
s:⏎ suo	@BLG]O
s:⏎ take	3a>LAa
s:⏎ tarif	KHANMc
s:⏎ tax	:L?M6p
s:⏎ technicien	EI>I^L
s:⏎ term	a?BC:U
s:⏎ th	eFMON<
s:⏎ the	NAX:XH
s:⏎ this	_@a<F=
s:⏎ through	0DnB>8
s:⏎ thru	AJdJD?
s:⏎ thursday	@LDJaI
s:⏎ till	9IUJaI
s:⏎ time	K?7H5m
s:⏎ to	IKC=aV
s:⏎ told	JNDLGe
s:⏎ total	_>?NNM
s:⏎ transfer	BLJOJc
s:⏎ tuesday	BHEL@j
s:⏎ tuo	<=VD<T
s:⏎ two	eKaME3
s:⏎ u	W>B?F[
s:⏎ un	Y@CA<Z
s:⏎ und	3D:F[]
s:⏎ until	IAg>6=
s:⏎ up	[=R;Z=
s:⏎ us	ADEfEI
s:⏎ used	FJAJEe
s:⏎ v	DD;K=n
s:⏎ valable	FL3J?n
s:⏎ valid	@HbH?F
s:⏎ van	BHaL=I
s:⏎ vencimiento	j<ULI3
s:⏎ vertrag	ML6KLk
s:⏎ via	=^EGaE
s:⏎ visa	MMeON;
s:⏎ vom	EFaJFI
s:⏎ vous	]F?@3e
s:⏎ válida	JMELJa
s:⏎ was	9K=MEs
s:⏎ wasser	GC>IHf
s:⏎ we	hAWDG@
s:⏎ week	VD-H_G
s:⏎ were	XM:MEW
s:⏎ will	5f-F.i
s:⏎ wird	<==G;o
s:⏎ with	a;.F[C
s:⏎ work	[JZL<F
s:⏎ wrote	CLHOLd
s:⏎ x	AMCNGg
s:⏎ y	?BSH^I
s:⏎ year	eC(@5_
s:⏎ year's	TJ6NKj
s:⏎ yearly	85NFIk
s:⏎ yes	AJ9G9l
s:⏎ you	2D%Hdb
s:⏎ you're	EN>Iq0
s:⏎ your	=VK<gB
s:⏎ zahlen	aNNLLC
s:⏎ zahlung	CJJNJa
s:⏎ {x}	aUT?:B
s:⏎ ¤	eI<F?H
s:⏎ ª	[8AJ?X
s:⏎ º	Wb>I@7
s:⏎ à	Y?4E1j
s:⏎ म	CLLMKa
t:! ! ⏎	UC4EaB
t:! ¤ #	Qa>I:K
t:! ⏎ #	;G<LeJ
t:! ⏎ je	HIaI_4
t:! ⏎ your	:HZLPP
t:# ! ⏎	CL?O;l
t:# # #	S?DX9a
t:# # .	FWR>TL
t:# # :	?FJM8m
t:# # band	IOANOe
t:# # bill	:LINNi
t:# # datum	CMINJb
t:# # del	=I;LEr
t:# # emitida	AIGLLb
t:# # f	aJ<E<K
t:# # m	QAOG@U
t:# # on	Ud0F9M
t:# # r	;HXJIS
t:# # tb	>IKMOd
t:# # uhr	AIBIEe
t:# # van	9HGNNg
t:# # {x}	Z-MF9M
t:# # ¤	S:4D>a
t:# # º	2G?KDr
t:# # ⏎	E?VD8e
t:# % #	gJ_KC4
t:# % .	+LaH?H
t:# % auf	GM8IFg
t:# % by	dONOM=
t:# % fixed	=MaMIL
t:# % off	3B0D6~
t:# % on	LHTH=U
t:# % p	K>_B>G
t:# % penalty	@KELFe
t:# % skonto	lMGLJ4
t:# % to	cOFLAL
t:# % ¤	YHaKN=
t:# % à	kJMOO4
t:# % ⏎	K9aD;G
t:# . bis	5F2J_a
t:# . could	<LHLWc
t:# . date	:FLG<h
t:# . de	Tca@:4
t:# . deposit	bOPPP?
t:# . due	gDFK5B
t:# . if	ZMFMa2
t:# . it	Y?KLFU
t:# . kindly	jMLK><
t:# . kun	IIEGa=
t:# . mahnung	@EELDc
t:# . next	T@?I8[
t:# . og	AF=HP_
t:# . please	QJ:Pd+
t:# . quartal	AIGMEd
t:# . rate	~14HG"
t:# . termine	DMCBm2
t:# . the	WW-A4V
t:# . we	cEBJ:J
t:# . you	EC7d8X
t:# . your	5EQJ;e
t:# . {x}	W]VLC:
t:# . ⏎	H:?<[[
t:# : #	N:ZPSH
t:# : {x}	9O<gl/
t:# : ¤	eA:JDD
t:# : ⏎	bX9JFA
t:# a #	+QXC[G
t:# a .	7CjKA;
t:# a head	iH=H@E
t:# a iss	@KRMIU
t:# a m	<EjAa6
t:# a month	9Qad6H
t:# a week	YU4D;N
t:# a year	=_SJKC
t:# a ⏎	=HSJRS
t:# abc #	3CeG?A
t:# am .	<ZDM[Q
t:# am to	CMZN^@
t:# am {x}	aF:C<]
t:# am ⏎	?FNKUQ
t:# and #	BH7FXa
t:# and we'll	J:6L_X
t:# ante del	kH4J4=
t:# at the	WE>I[D
t:# b #	HN;MaJ
t:# b .	UGlLC3
t:# b :	BG?Ff:
t:# b exp	ELfMI<
t:# b ⏎	BIGK<g
t:# bill period	@MeLL>
t:# bis #	1H2BKs
t:# by direct	CkKNK1
t:# by friday	mMJNL;
t:# by {x}	7WIFRe
t:# c #	6J?K8w
t:# c ⏎	AD?KeB
t:# cad account	BHKNNc
t:# can be	PMeKI5
t:# come off	PZ7HDO
t:# come out	^P<NMB
t:# current month	IGDMLa
t:# d #	@HXHGP
t:# date :	3J>MFw
t:# date of	CNCOMh
t:# datum {x}	@IALDf
t:# days .	YFQET@
t:# days so	aL:MDJ
t:# days that	DM[JY@
t:# days ⏎	UKKL=U
t:# de #	U>CLMS
t:# de la	BF9E;r
t:# delinquent after	eFKON=
t:# desde el	@I?IBj
t:# due date	~I>M7"
t:# due {x}	LG7MJ_
t:# e #	^H:LFK
t:# e termijn	M<DMIX
t:# each .	pKBI?4
t:# each on	j5INK:
t:# each payable	aNOON?
t:# emitida el	AIGLLb
t:# entro il	nABF?;
t:# er pago	IaNOO:
t:# eur .	T3BGGa
t:# eur bis	:TCJGc
t:# eur ⏎	nN*7+:
t:# euro .	k<L0;G
t:# euro è	e?GMFC
t:# euro ⏎	XeCH@5
t:# excl .	5[?KMR
t:# f #	EMBNHe
t:# fino al	=K<K@l
t:# for #	I<5G5q
t:# for the	aK+T*V
t:# for your	N;9IG]
t:# for ¤	3MHLLn
t:# from you	nI?>F7
t:# from your	hJWA?:
t:# gb ⏎	DK9LKk
t:# giorni dalla	BIGMHe
t:# giorni di	YISI?P
t:# giorni prima	ILH@D]
t:# goes back	FKJOKa
t:# goes out	[M<MLK
t:# h #	LB<?Fd
t:# h .	;G?IYY
t:# h ⏎	<I[L9Z
t:# has not	aOOOM@
t:# hrs .	KJCMHa
t:# if it	eOJMM>
t:# if you	2J<D3t
t:# in #	p;FLE;
t:# in the	CHFL=d
t:# is due	~;6L60
t:# is on	ZG@M@P
t:# is paid	eM?MM@
t:# is to	^K=H7J
t:# k #	=L7M?q
t:# k ⏎	WG2KD]
t:# kg ⏎	<ESMEa
t:# km h	=JVM=]
t:# kr by	eMFME<
t:# kr ⏎	}7"D1%
t:# ksh #	jF=LL8
t:# l ⏎	IMGNNa
t:# last date	]K7Md-
t:# m ⏎	<J:LEo
t:# mesi ⏎	8=cG?K
t:# mile ⏎	<H[M>O
t:# mo {x}	EIGLHe
t:# mois ⏎	;[^A<E
t:# monate ⏎	7[aGA=
t:# month .	<IOI^G
t:# month commenc	4E[IGO
t:# month ⏎	4G_JGX
t:# more due	iKLON9
t:# must be	_H;B6M
t:# must reach	VMHa91
t:# n .	]D9IGH
t:# nd half	aTGK@E
t:# nd instalment	=ENNNe
t:# nd part	Z>CHFK
t:# nd payment	ChNOO1
t:# no later	aJA?BJ
t:# of #	fSKC4>
t:# of your	Z?IJ<M
t:# off a	BK<KGc
t:# off when	IMCOOa
t:# on or	a]:E]-
t:# on the	[3FLAS
t:# on your	0ZaKC[
t:# on {x}	VeQCS8
t:# op {x}	Q'CJJV
t:# p m	N@5_WJ
t:# p per	:GbKJS
t:# pax s	DMJNBi
t:# payable by	FJaHIW
t:# payment of	y7KNM*
t:# per child	cKCCS8
t:# per maand	6QCP?a
t:# per person	?FEL9l
t:# pm .	K?8KCc
t:# pm ⏎	6CaIRG
t:# pound .	cJCMB<
t:# r #	6JQLMa
t:# rd part	VG?KFT
t:# reach us	FKGIEc
t:# receiv on	=NOONd
t:# reward expir	=JeNN<
t:# rue des	aMWLDB
t:# scaduta il	@JLNN^
t:# server #	BIMNOb
t:# shall be	;VELFd
t:# should be	hK>LR7
t:# st of	iKLON9
t:# st part	Q?FKHS
t:# st payment	<jOOO7
t:# t #	4GaKJR
t:# te betalen	kE]ML)
t:# teruggaaf aan	5IMNNl
t:# th and	_C;NTD
t:# th ave	cNaLI:
t:# th instalment	fFKNL?
t:# th of	4eFNIN
t:# to #	/="Bf_
t:# to be	h:2H5F
t:# to the	tJIL<2
t:# to your	1C@dAZ
t:# to ¤	2YaIHF
t:# total ¤	6LNONk
t:# u .	JGaLFG
t:# uhr .	OHS?VM
t:# uhr ⏎	DJ_L8J
t:# uiterlijk {x}	fGDIB=
t:# up to	jMCLD7
t:# usd ¤	BHKNNc
t:# v #	BORJ@a
t:# vom {x}	GMGNHc
t:# will be	N^RJ1J
t:# will go	IaELKG
t:# will leave	2NFKN_
t:# with the	_ZJNL9
t:# within #	dL:NEB
t:# word ⏎	+JAKt2
t:# x #	R;N@0a
t:# x ¤	@GaLIL
t:# year .	>JYJFV
t:# zusätzliche ip	BIMNOa
t:# zählerstand abgelesen	IL?LHd
t:# {x} #	O9,I>_
t:# {x} pagato	:JKOOg
t:# {x} {x}	-&aD8^
t:# {x} ¤	ID@NM^
t:# {x} ⏎	FWeBOD
t:# ¤ #	F>^S;X
t:# ¤ .	aEAY"R
t:# ¤ :	SaHMI?
t:# ¤ a	P>@K?]
t:# ¤ am	qN?JJ,
t:# ¤ ante	VIH;CT
t:# ¤ au	ZJ??CO
t:# ¤ avant	^FA=EI
t:# ¤ bei	gGGON;
t:# ¤ bis	UC]C<G
t:# ¤ chacun	>jDIE9
t:# ¤ con	6DbILL
t:# ¤ fällig	eAFNJA
t:# ¤ für	:D9IIm
t:# ¤ hasta	YDEF_@
t:# ¤ ist	d@=HDE
t:# ¤ jeweil	aZEKF7
t:# ¤ jusqu'au	lJDNN6
t:# ¤ le	^,7[:K
t:# ¤ par	:ZDR>T
t:# ¤ por	aFAJDF
t:# ¤ pour	Y=GLIN
t:# ¤ que	?JHKDe
t:# ¤ se	SR=^:D
t:# ¤ sera	>^AHGO
t:# ¤ si	E[:ca0
t:# ¤ ttc	5MZ@:a
t:# ¤ vous	:FLMKf
t:# ¤ wird	6ZCGIX
t:# ¤ à	a?DJ<K
t:# ¤ ⏎	[a&53X
t:# ª parcela	aHNPPE
t:# ª rata	cJJJBA
t:# º b	VG2J<]
t:# ⏎ #	LPSD8R
t:# ⏎ a	aMLGLI
t:# ⏎ account	X^BNL<
t:# ⏎ bill	=K7KKr
t:# ⏎ bitte	bNNNLA
t:# ⏎ by	dC:E6C
t:# ⏎ charg	6BFMLj
t:# ⏎ clos	1GBM_R
t:# ⏎ dagteken	DLCMGg
t:# ⏎ data	BE@LBm
t:# ⏎ date	PD7G?e
t:# ⏎ datum	@LELHi
t:# ⏎ de	DW=MFX
t:# ⏎ debit	KcAJB9
t:# ⏎ delinquent	gKBML6
t:# ⏎ deposit	;IGMJj
t:# ⏎ die	>KLNKc
t:# ⏎ direct	7OKMJa
t:# ⏎ due	UN3DNR
t:# ⏎ effective	?H:MLn
t:# ⏎ expir	>I?HId
t:# ⏎ fee	aTDLK=
t:# ⏎ final	kH^MK.
t:# ⏎ first	Qa:I>D
t:# ⏎ gas	IMFOHc
t:# ⏎ good	:I[KIN
t:# ⏎ half	ACOONd
t:# ⏎ in	UH^J=E
t:# ⏎ instalment	rCOOO/
t:# ⏎ last	R=MAZG
t:# ⏎ net	0BDGAu
t:# ⏎ new	jEJNH7
t:# ⏎ next	@LVG4a
t:# ⏎ paid	%C2KJ~
t:# ⏎ patiënt	INIOJa
t:# ⏎ pay	~F>GI*
t:# ⏎ payable	N?FHHV
t:# ⏎ payment	NTCF@W
t:# ⏎ period	9ETFHU
t:# ⏎ periodo	]L5KIN
t:# ⏎ please	QG[X4P
t:# ⏎ print	FNIOGd
t:# ⏎ prossimo	9bCEV<
t:# ⏎ receipt	CMHOLe
t:# ⏎ return	SI?CNZ
t:# ⏎ settlement	aFGNN@
t:# ⏎ statement	FMINMc
t:# ⏎ term	WF^J@C
t:# ⏎ the	GVHH;Y
t:# ⏎ this	bJ?JGN
t:# ⏎ to	WENA5O
t:# ⏎ total	f]GIH6
t:# ⏎ uiterste	O@GKLV
t:# ⏎ use	;HZG8V
t:# ⏎ valid	8DFHDa
t:# ⏎ we	_N6@4O
t:# ⏎ we'll	(oFIBR
t:# ⏎ you	GJ2DaT
t:# ⏎ your	XO:H@_
t:# ⏎ zahlbar	qL?ID1
t:# ⏎ {x}	Y+"B2a
t:# ⏎ ¤	a>EKKL
t:% # #	BOFOJf
t:% . ⏎	CLDOJa
t:% off ⏎	GLCNDc
t:% ¤ #	YHaKN=
t:. # #	'AXI@g
t:. # .	NbLD:C
t:. # :	QE9J8^
t:. # del	:J<KCp
t:. # for	JE?I>_
t:. # is	hMRMC7
t:. # last	nLFN96
t:. # per	]EAN@K
t:. # shall	1YJMIi
t:. # toward	.IAMXa
t:. # up	cNGNG=
t:. # {x}	2a7K>a
t:. # ¤	bQU;9A
t:. # ⏎	M=XP)X
t:. . .	?KWNMO
t:. a .	@AZDBP
t:. ab dem	GD@KGc
t:. bitte überweisen	eAHH<B
t:. box #	GL>KIe
t:. can you	]NaH96
t:. cerrado el	KJBKDb
t:. chf #	7D=MKk
t:. cliente #	IMFONa
t:. could you	fJ;BKB
t:. das geld	N>C?H^
t:. date amount	bAHMLC
t:. de eerste	^^PB89
t:. de huur	YXQJI;
t:. de nota	LMLNEa
t:. de wit	TFbKLD
t:. deposit of	bOPPP?
t:. die übrigen	HLFIaB
t:. el último	9Y:[=M
t:. er ist	c7?B<W
t:. i'm away	GLBLFd
t:. if it	SM:DMT
t:. if this	LMW@NR
t:. if we	HH[ZU;
t:. if you	EEIZdD
t:. if you'd	AMFdH=
t:. il suo	ALbB]1
t:. it is	FI[I6Q
t:. it runs	BLfLL=
t:. it should	=NIM@i
t:. it was	DNcMHE
t:. it will	8CSIEV
t:. it'll be	+e=KZE
t:. kun je	IIEGa=
t:. la próxima	=cFH_3
t:. maak het	hF@E?7
t:. me li	[KFGY>
t:. merci de	fKCDS4
t:. no .	;KbLKB
t:. og link	HKBLaI
t:. og recht	FIEK9m
t:. op {x}	@GRINV
t:. opzeggen kan	JJQa:=
t:. pay by	_LHHU-
t:. please pay	eKeLH*
t:. post detail	ILMOIa
t:. pringle born	JM@NNd
t:. rate #	w68JI+
t:. se non	XK9UT>
t:. si no	^KQTU,
t:. sie können	FMA>Ta
t:. tell us	GLH1r:
t:. termine ⏎	CHDKaG
t:. the balance	aOOPOB
t:. the current	JNnMJ2
t:. the first	'^CLC^
t:. the insurer	5IfNKD
t:. the last	JBdHZ:
t:. the new	5aeL<A
t:. the next	GZ4I.a
t:. the other	kLFMB6
t:. the ¤	CZBK=]
t:. there is	bN=NJO
t:. to avoid	4L>^=k
t:. tu peux	bKEF?B
t:. u kunt	EL[8MQ
t:. use it	BGaK9K
t:. vencimiento :	J=bH>F
t:. vous pouvez	8ITZT2
t:. we don't	aEKNKD
t:. we have	V<ZCa5
t:. we hebben	ACIKGg
t:. we must	YM>a;=
t:. we need	JJBcN6
t:. we will	P5FE@e
t:. wir bitten	_GFIW;
t:. wir buchen	1bHJJI
t:. wir zahlen	BIMNNa
t:. wir überweisen	1CLMKo
t:. would you	gODL=<
t:. y el	?E>FcG
t:. you are	WMQE>R
t:. you can	GEMaON
t:. you have	OJPgD5
t:. you may	8KZC<e
t:. you must	2Ko1J4
t:. you need	WK9GMP
t:. you owe	cNGMA@
t:. you'll have	6KTI>i
t:. your is	=JdOEI
t:. your next	A?<IPe
t:. your policy	MOgNN9
t:. your share	I@KNMZ
t:. {x} ⏎	ObMCCC
t:. ¤ #	daBB9?
t:. ⏎ #	RPaD^9
t:. ⏎ a	=IDL>l
t:. ⏎ all	aLCMCG
t:. ⏎ am	.U,>Sa
t:. ⏎ bitte	CI3:u)
t:. ⏎ call	DL=J=j
t:. ⏎ can	QNDDc8
t:. ⏎ could	fNJMA=
t:. ⏎ da	HEBG?g
t:. ⏎ das	B<?A@m
t:. ⏎ date	TDMS1V
t:. ⏎ dated	@JJNEi
t:. ⏎ de	R5b>T@
t:. ⏎ deposit	[LOM?G
t:. ⏎ die	BJW;;_
t:. ⏎ due	NFDM&g
t:. ⏎ el	P.TS[E
t:. ⏎ en	_DCH=X
t:. ⏎ exam	_JGO>I
t:. ⏎ fait	IKDMAb
t:. ⏎ fee	FMKNNa
t:. ⏎ first	P,:IaQ
t:. ⏎ from	8HGNKn
t:. ⏎ half	:KLOCl
t:. ⏎ het	4<LC9m
t:. ⏎ i	Y@5F;U
t:. ⏎ if	dD@IT@
t:. ⏎ ihr	<EmH7;
t:. ⏎ ihre	4MXCRQ
t:. ⏎ il	S<VSW@
t:. ⏎ in	XJCL9W
t:. ⏎ l'assemblea	HIFJi7
t:. ⏎ la	,LR4?g
t:. ⏎ las	DF<HLa
t:. ⏎ last	?H7GUc
t:. ⏎ le	T5L;US
t:. ⏎ les	BD;E8m
t:. ⏎ mail	HI<G@e
t:. ⏎ new	BFJOEi
t:. ⏎ next	]4SE"X
t:. ⏎ no	>KDK=k
t:. ⏎ nos	HG>I@i
t:. ⏎ office	;K>I6s
t:. ⏎ on	U@a>5J
t:. ⏎ op	:;1Gl?
t:. ⏎ order	=HDMBh
t:. ⏎ pas	DMCKAd
t:. ⏎ pay	cF>JDG
t:. ⏎ send	XNGLa9
t:. ⏎ si	0@EWdA
t:. ⏎ sie	[G=E@V
t:. ⏎ sign	@LBL:i
t:. ⏎ su	V<mG?1
t:. ⏎ tell	KNJ>aE
t:. ⏎ the	hM8BCM
t:. ⏎ this	aH6LAK
t:. ⏎ tip	MKGOGa
t:. ⏎ to	NL?;m6
t:. ⏎ tu	DTcKG;
t:. ⏎ unles	iLCEE;
t:. ⏎ uw	UFZC8M
t:. ⏎ votre	8LaCWH
t:. ⏎ vous	YFM8[B
t:. ⏎ we	b[.?T=
t:. ⏎ we'll	Jh8KV?
t:. ⏎ wij	aKUD;H
t:. ⏎ you	SG"8Ya
t:. ⏎ your	2FQHIa
t:. ⏎ {x}	@ESLAY
t:. ⏎ ¤	0;DL@w
t:. ⏎ à	[KQH3W
t:. ⏎ übrigen	FHDM=i
t:: # #	99@E.y
t:: # %	K@NF<Z
t:: # .	[EV@IM
t:: # :	9L5J:u
t:: # a	?HXC?U
t:: # am	IGiIQ9
t:: # days	bEZKC-
t:: # eur	mR>H;4
t:: # euro	aF8H>K
t:: # hrs	<F[HZH
t:: # month	WCFE9]
t:: # on	I=YG;O
t:: # p	AGNa9F
t:: # pm	9CaHFM
t:: # to	QO?OJ]
t:: # uhr	DI7K1r
t:: # year	7EkJD>
t:: # ¤	VZ48HO
t:: # ⏎	R3I<M]
t:: c #	;M;NIo
t:: cs #	HNKNIa
t:: de #	AGAN@b
t:: del {x}	bHaH@7
t:: du {x}	:WiJ@;
t:: from #	CBcMLA
t:: from {x}	MOhNM8
t:: invoice #	@NOOLa
t:: r ¤	aHNPPE
t:: we're clos	HOaOLB
t:: {x} #	GB^C,X
t:: {x} .	3A2JNk
t:: {x} bis	:ALQ<a
t:: {x} date	kKSL?6
t:: {x} to	0IVI9U
t:: {x} {x}	"I"]Dz
t:: {x} ⏎	p@DV:@
t:: ¤ #	WUML4H
t:: ⏎ #	aa6F;:
t:: ⏎ a	cOKOJH
t:: ⏎ el	X;NCQM
t:: ⏎ en	TF?I3e
t:: ⏎ la	?DDIOa
t:: ⏎ le	<G8KBm
t:: ⏎ su	@GaI=Q
t:: ⏎ the	MOGOIa
t:: ⏎ {x}	yTAC<&
t:: ⏎ ¤	e_9IE0
t:? dan moet	?MBT0a
t:? laat het	DJTQS9
t:a # abc	>F[KEJ
t:a # zone	INGOHb
t:a # ¤	/USL?Y
t:a # ⏎	>D8LIp
t:a . ⏎	58[@9U
t:a c #	IIHM=f
t:a cheque for	7KMLEk
t:a copy of	?N<Lj<
t:a fine of	bOFJFA
t:a m .	:E_BaB
t:a month .	?CYT@Z
t:a más tardar	Z;-_AL
t:a new one	[HBU@O
t:a partir del	DEUE?[
t:a second payment	bLOOO>
t:a week ⏎	:G;IBl
t:a year .	<DCZ5e
t:a ¤ #	OH<D6a
t:aan m .	5IMNNl
t:ab am {x}	<aKMLE
t:abc # {x}	8EmJD6
t:abgabeart zeitraum betrag	@IAMDj
t:abrechnungszeitraum {x} bis	FK@KKc
t:academic year #	XE=JLL
t:account # #	:>@MMr
t:account : #	>GDMMh
t:account balance :	~E@KA"
t:account ending #	?]9MBZ
t:account for #	bMLNK?
t:account for the	Y@?MKW
t:account number :	@OKOMe
t:account on or	W;BZDW
t:account on {x}	M/GMLi
t:account statement ⏎	HH7LEq
t:account up to	aNALDN
t:account ¤ #	aEKLCH
t:ach deposit ¤	:KOOPf
t:addebito {x} ⏎	DSMC@V
t:added to your	XK=L>N
t:addres : #	aJ7L?V
t:after {x} .	RJUJ<]
t:again on {x}	DNIN?f
t:agm on {x}	;KAJZR
t:agreement come to	LOeNL<
t:agreement is made	GL;LJk
t:agreement sign :	LNBNGc
t:agreement you sign	KH@NM^
t:agreement ⏎ this	KMAMLa
t:al mes .	>YMFCU
t:al più tardi	TA<^?K
t:al vier jaar	KLFLCd
t:al {x} .	^9AWFM
t:al {x} ⏎	4EaR<Q
t:alle ore #	IMbMGA
t:alle sech monate	DL7J>k
t:am . ⏎	?M<N]]
t:am : {x}	6>2J:s
t:am {x} .	-?G<Va
t:am {x} und	_?FB:S
t:am {x} ⏎	a2nC72
t:am ⏎ {x}	U[GNI;
t:amount due #	;LJN@g
t:amount due :	>ZFL,b
t:amount due ¤	|>JLA,
t:amount rs #	AMENIb
t:amount to pay	nEKOM3
t:amount will be	;BLOLj
t:amount ¤ #	YHUC<K
t:amount ⏎ #	c5DKIC
t:amount ⏎ {x}	6GKNJl
t:an end on	6J]IEK
t:ancora fino al	>JX=YD
t:and come to	MOhNN8
t:and ends on	HMaNKB
t:and fit bathroom	fNOON;
t:and no later	hMY?=0
t:and reopen on	CLEMaG
t:and send it	<NHMj;
t:and should be	UK8I7f
t:and the first	V]@MLA
t:and the last	_XVMC;
t:and will be	2X1MFp
t:and {x} .	;A;BIh
t:and {x} ⏎	=I?K9m
t:and ¤ #	aZMJ?=
t:anno in corso	ELcLI?
t:annual general meet	=J@LYQ
t:annual meet :	GLJN9i
t:ante de que	cI>]D9
t:ante del {x}	Q:g:R;
t:appointment is on	KLFFj6
t:approv ¤ #	5JCNLj
t:apt # ⏎	CL@NFi
t:are # days	fLFNF>
t:are clos from	NNCNMb
t:are due on	VIHNa7
t:are requir to	WKdE@;
t:are to be	;M?GWd
t:are up on	QMkNG4
t:are ¤ #	_GEH>L
t:arrive à échéance	=Ga>:R
t:art . #	2RIYYI
t:as follow :	pDLNK4
t:as you asked	_>=HBW
t:ask for a	GK?FaK
t:ask for the	bIHL=E
t:ask us to	ANHKbC
t:ask you to	WN]KF5
t:asked for by	CNIL@a
t:assessment is payable	fNNOP;
t:at # #	4HZ^BK
t:at # %	bGRKEE
t:at # .	9H2?@s
t:at # :	UH^?Q8
t:at # am	]INK/M
t:at # on	3H;M<r
t:at midnight on	1J^JIJ
t:at no charge	>KDJYW
t:at noon on	]HVG9C
t:at the agm	>NJNJg
t:at the corn	BNJOHd
t:at the desk	FFPS3c
t:at the latest	fIBK8E
t:at the office	ML@DYQ
t:at your home	PM@MIa
t:at ¤ #	fA4VAB
t:au lieu de	;eBIKD
t:au plus tard	T>GRNO
t:au {x} .	8USHa@
t:au {x} ⏎	9aFI?O
t:auf # ¤	eFCVM7
t:auf ihr konto	6AAKCm
t:auf unserem konto	tC@FK,
t:aura lieu le	BdBJV?
t:ausgestellt am :	HNAN?g
t:automatically . ⏎	aEKNKD
t:aux adult handicapé	B<b@:D
t:avant le {x}	LBWI;Y
t:años . ⏎	<AIH[L
t:b # #	XH;LIT
t:b # ⏎	@L>MIj
t:b a #	GIBLIc
t:baby is due	9JBMMa
t:back . ⏎	JLCMAa
t:back on your	KE?M=^
t:back on {x}	ALFNBf
t:back to the	;KUJQT
t:back to you	3K@K@q
t:back to your	<IXNDW
t:balance # ⏎	EG1KFr
t:balance : ¤	X?VJ;L
t:balance due ¤	NELM?T
t:balance ¤ #	E2JFPd
t:bank account by	8EHL>n
t:bank will be	a>9Ib3
t:basta una telefonata	B<ZW@A
t:bathroom ¤ #	fNOON;
t:be able to	TL]E8E
t:be at the	;K@N[W
t:be back on	FMFO?g
t:be charg to	HdUG@<
t:be clos for	@L4NFm
t:be collect on	:e?MKC
t:be credit to	]F?L?P
t:be debit on	V.8MIc
t:be done by	NM2H[Q
t:be finish by	<M.M<r
t:be hand in	MM?Ee1
t:be in by	OK:F=^
t:be in our	hL<W7A
t:be in the	aI?H1S
t:be in your	9@PE6i
t:be lodg by	@KELi5
t:be out of	7IQK?a
t:be paid by	DHLJBa
t:be paid in	qKFNJ1
t:be paid no	aNMLKB
t:be paid on	gE*IGE
t:be post to	>K[K6X
t:be receiv by	cNCDQ8
t:be shut on	DNFONc
t:be shut to	GMBOHe
t:be taken on	U_DMF?
t:be used until	GNjLC6
t:be with the	7K?C^V
t:be with us	YJ7a4E
t:be with you	2I6GHr
t:bedrag van ¤	Y2JMMP
t:before it ends	BObAFH
t:before we close	QL>]S>
t:before {x} .	.EOKEj
t:before {x} whether	ELbKMA
t:begin on :	?J0KfG
t:begin on {x}	NN[GW>
t:begin {x} ⏎	LMhM><
t:bei lieferung am	gGGON;
t:bei zahlung bis	eMLMM9
t:beitrag von #	X:@YJP
t:bescheid über einkommensteuer	HMFOMb
t:beste klant ⏎	B>GLEi
t:beste ouder ⏎	?F?Iq0
t:betalen ¤ #	gLKKL<
t:betrag bis spätesten	ZJGL@I
t:betrag dankend erhalten	E@VMJZ
t:betrag statu ⏎	bEKMM@
t:betrag von #	aMIKJ>
t:betrag von ihrem	=^NOOF
t:between # and	CKEODg
t:between {x} and	:EMKP^
t:bill date :	OI7JAa
t:bill date {x}	uL<M@2
t:bill no .	.LBMKx
t:bill period :	DL:MLl
t:bill period from	MOCONa
t:bill period {x}	[?cJH<
t:bill ¤ #	P>HL]J
t:bill ⏎ bill	DNIOOb
t:birth : {x}	KNBOGb
t:bis # uhr	8K8EUa
t:bis zum {x}	5=R?YT
t:bis {x} .	1YTGVI
t:bis {x} ⏎	)aTM>^
t:bitte bis zum	VG7VV:
t:bitte überweisen sie	p=DF;8
t:bloccato fino al	?P9GAl
t:boiler service ⏎	MNFOMa
t:bolletta n .	AKANKl
t:bond matur on	<IaFVH
t:book . ⏎	[KKL9I
t:book by midnight	GMBNDb
t:book for {x}	]LFOa<
t:born : {x}	GMFNBc
t:born {x} ⏎	?G5IaT
t:bought {x} ⏎	=HgH?<
t:bring it on	<JEMaR
t:buchen den betrag	=^NOOF
t:buchen ihn ab	;aKMLD
t:buchen wir am	[UCJK:
t:by # am	4HQHdA
t:by # pm	VG2Z[=
t:by bank transfer	>JGMGe
t:by card on	FL?NOf
t:by card ⏎	=JeNN<
t:by close of	YJ5HGQ
t:by direct debit	%d?I<W
t:by you on	nIFLE4
t:by your bank	HHEMKa
t:by {x} .	"GW?Or
t:by {x} ;	RLEN5a
t:by {x} and	WG8GVL
t:by {x} your	FJ:@Kj
t:by {x} {x}	^K>KDI
t:by {x} ¤	iKKMJ;
t:by {x} ⏎	5?SBGk
t:by ¤ #	>IHOHf
t:c # #	VI3KDR
t:c # ⏎	GJFMFe
t:c ⏎ your	JFKNf4
t:cad account :	BHKNNc
t:caduff geb .	JI?KGe
t:call us by	:LFYX>
t:came in on	3MFMHq
t:camp cost ¤	bOPPP?
t:can be seen	CMELAc
t:can be used	1G^F5W
t:can't make it	YOB:Z9
t:cancele ante del	FM@aGC
t:card automatically .	aEKNKD
t:card ending #	NRTI@L
t:card on file	[a@GG2
t:card on {x}	BTMV:W
t:card will be	c[:LJ9
t:card ¤ #	O=UI@T
t:card ⏎ your	=JeNN<
t:cargará en su	a@HHFP
t:cargo a tarjeta	7PWZ>K
t:carol by candlelight	DLAF<f
t:cash or card	PI=J=a
t:ce lo dica	AI3Q[G
t:certificate for your	IMdNK?
t:certify that the	=KXMG[
t:chang our term	DL@MJc
t:charg to your	1YVHAN
t:charg ¤ #	Kc>aA2
t:charge . ⏎	=K9LEj
t:charge card automatically	aEKNKD
t:charge for the	eF=J_6
t:charge of #	VI=DFX
t:charge of ¤	P@JMLV
t:charge ⏎ pay	kOPPP6
t:check out room	@HCM>h
t:check will be	:KCFDj
t:check ¤ #	@JKOOa
t:cheque no .	BNHNLc
t:chf # each	aNOON?
t:chf # ⏎	adN74:
t:chiuso dal {x}	MMDMGb
t:christma . lesson	KOIOHa
t:chèque n #	>NOPOb
t:cierra por obra	NMDNMa
t:cimitero chiude alle	EK?L>h
t:client # #	YK=MKO
t:clos : #	ANIODi
t:clos from {x}	FM>MDl
t:clos on {x}	>NEM][
t:close of busines	SFRE@O
t:cod . cliente	IMFONa
t:collect ¤ #	VZ@LKA
t:come in on	<K>NCl
t:come off the	7GjH@B
t:come off your	aa5E?F
t:come out of	T[;NJB
t:come out on	^@FLAI
t:come to a	=KWKAQ
t:come to an	>IQJDU
t:come to its	7HaF9I
t:comme suit :	CDCNGd
t:commenc on {x}	EKnNL3
t:como muy tarde	R:Q]8E
t:confirm that the	>NLNFa
t:consegna cialde :	KKFMEa
t:contract eindigt op	MMY]C9
t:contract ends on	MMQ?MT
t:contract price ¤	gE?IN>
t:contrato vence el	NNaMO@
t:cost ¤ #	Q=JZ8R
t:council tax #	mHBMN7
t:council tax ⏎	cIKNND
t:cover : from	LM2OOp
t:cover start :	LM9NJi
t:cover will stop	?NFNO^
t:credit to your	?FINHc
t:crouch {x} mrs	JJBNKe
t:cs # date	BMGNLe
t:cs # ⏎	BLFMBf
t:cuenta de la	_aFJA:
t:cuota # ¤	BFGJMa
t:current month :	>GDMMh
t:customer name :	LN>NMa
t:cut off on	COLONa
t:d # ⏎	CLFLEa
t:d . pringle	JM@NNd
t:d o b	GK5LGl
t:da pagare entro	r@JLF0
t:dal {x} al	X;X=LI
t:dan moet uw	?MBT0a
t:dank für ihre	GHACg=
t:das geld nicht	UFY;KM
t:das wasser wird	CC>I=l
t:date : {x}	>CWD<W
t:date amount ⏎	ofDLD%
t:date description charg	BFNLNa
t:date detail out	GLKNLa
t:date due :	oNKNC1
t:date expiry date	UH>JDP
t:date fees due	Q@GIHS
t:date flat garage	cHMOL>
t:date for payment	jJHMI7
t:date for the	QKBLaA
t:date limite de	[F:_I?
t:date next payment	UH>JDP
t:date of birth	HMAMHm
t:date of commencement	DM8NIn
t:date of expiry	8HqHG4
t:date of issue	^E:FAX
t:date of maturity	5K]LHK
t:date of registration	?M1MLs
t:date of service	ENANLg
t:date of this	4IbBBL
t:date patient description	ENMNNa
t:date ref detail	EJKNKc
t:date s :	7H]JDK
t:date {x} {x}	YI<MHR
t:date {x} ⏎	O8MDLW
t:dated as of	JNAMLe
t:dated due amount	2KNONn
t:dated {x} .	SL=LBb
t:datum vystavení :	gJDID;
t:datum {x} ⏎	;H_JCJ
t:day . ⏎	WK@LPN
t:day for payment	FFALAa
t:day new day	AGJK9l
t:day with us	:JVH6Z
t:day work :	GL5LCn
t:day {x} ⏎	8ILK4a
t:days . ⏎	UHaIL>
t:days of grace	bJJHH7
t:de # #	?WDED^
t:de # %	YL:LIU
t:de # ¤	RT=P(V
t:de chf #	h==GB?
t:de facturación :	EN<MJh
t:de la comunidad	^XEH>A
t:de la ley	EI:FAl
t:de nacht van	LKGMCc
t:de pago :	Q[<I@N
t:de paiement :	aaGKL:
t:de votre part	OGL_Y4
t:de week van	GLGM>g
t:de ¤ #	aP[71=
t:dear customer your	:JZNKM
t:dear tenant ⏎	vMLNC+
t:deduct from your	VlEMI0
t:del # al	3D%Ca[
t:del {x} .	2:P@N]
t:del {x} al	WBa>&L
t:del {x} ⏎	[DJI<K
t:den betrag von	HdIMK>
t:den eingang ihrer	HM@JMe
t:den ferien geht	EI>GBf
t:deposit of ¤	aDDKGH
t:deposit ¤ #	lCGL@:
t:der betrag wird	3]IMJN
t:derrama # #	Zb:MF2
t:derrama para el	iDIHH9
t:des tilleul ⏎	GLPLc?
t:des {x} et	HMJNJa
t:desde el {x}	T7U@/[
t:detail bill period	MOCONa
t:detail debit credit	EJKNKc
t:detail out in	GLKNLa
t:di # euro	a;<F6L
t:di # mesi	BFQ;>a
t:di # ¤	TbCGH?
t:di ¤ #	RU8A=^
t:die # ¤	XdDFA;
t:die zeit vom	NOCOOa
t:die zweite halbzeit	HLFIaB
t:die übrigen termine	HLFIaB
t:direct debit .	AV>J?_
t:direct debit :	<KMMI]
t:direct debit of	;RHMM_
t:direct debit on	6[KK@S
t:dit bedrag uiterlijk	aNNLJA
t:dividend of #	=OMOJe
t:do not want	LOK^<L
t:do {x} ⏎	EJHMIc
t:dob {x} ⏎	<BQI8f
t:doc no .	DNHOLc
t:doit nous parvenir	AJ;aNN
t:domain renewal invoice	gKOMN:
t:don't charge card	aEKNKD
t:dossier # #	GMGOIb
t:down . ⏎	<LLOMa
t:dr f .	ALLOHf
t:draw is on	<JBMZR
t:du # au	FMEOLd
t:du contrat :	>GFaIT
t:du {x} .	>Y:G3d
t:du {x} au	<RPI9a
t:du {x} ⏎	JBl=.<
t:due # ⏎	AKGK;d
t:due : #	PHDM]6
t:due : ¤	7[?L5i
t:due amount ⏎	R8CHGT
t:due by {x}	CMDOLb
t:due date :	_;,Dd8
t:due date amount	~DLNK"
t:due date flat	cHMOL>
t:due date of	4LCK?q
t:due date {x}	";9GS~
t:due for renewal	>FWCAP
t:due in your	4FIN<o
t:due on :	hKAN@=
t:due on the	kKLON8
t:due on {x}	[JIN^>
t:due to be	?M5M7m
t:due to you	.E@J:r
t:due {x} .	5D@NDp
t:due {x} :	iOPPO8
t:due {x} paid	<NOOOd
t:due {x} ⏎	ZF1KFY
t:due ¤ #	_QCJ<F
t:duración . el	C8ZICN
t:e # #	aKBMIE
t:e f .	KFVL>R
t:each . ⏎	iNFMI6
t:each on these	cFKOL>
t:each payable by	aNOON?
t:effective date :	7IJJDc
t:effective {x} ⏎	EGfA><
t:ein . ⏎	CIWL:^
t:ein weiter jahr	V>=VCX
t:einer frist von	=J^UD=
t:eingang ihrer kündigung	ONAJMb
t:eingegangen . ⏎	DKJMFa
t:el banco el	Da?JFF
t:el recibo de	JHBFBa
t:el {x} .	VSEEb@
t:el {x} y	GZP:=T
t:el {x} ⏎	XBUB:M
t:electric meter detail	MOCONa
t:emessa il scaduta	=KLONe
t:en cour jusqu'au	MMeJK;
t:en la app	]E6b2H
t:en la cuenta	S_>;1T
t:en la junta	<IAIaL
t:en met {x}	=:=^<f
t:en recepción o	QE@[AQ
t:en service le	?LXMFV
t:en su cuenta	ROJ<7V
t:en tres pago	XSLOK8
t:en troi fois	a5IKIK
t:en une fois	V^EK?E
t:en vigor hasta	@KcJBA
t:end date :	>JTHIP
t:end of the	WG@_=O
t:end on {x}	7MfSB=
t:ending # on	[S4LGE
t:ending # ⏎	>a_NB?
t:ends on {x}	]A>QCN
t:ends {x} ⏎	c=KLKJ
t:entre le {x}	E@DJZO
t:entro il {x}	^66@PX
t:er bijna op	DCcMG=
t:er ist fällig	g8HLGA
t:er pago #	IaNOO:
t:erteilt . bitte	h@IJC:
t:es am {x}	GJ@IKb
t:es el {x}	XHAG_?
t:est valable jusqu'au	HLkIT-
t:estimat tax ⏎	lMPOM6
t:eur # by	jJCMEB
t:eur # ⏎	eFAHAE
t:eur ⏎ due	kLNOC:
t:euro # .	iB<DG;
t:euro . ⏎	CHT9TT
t:exigible le montant	eLLMN;
t:expir soon .	NOH?^K
t:expiration date :	GKfLJ=
t:expiry date :	EIdJI>
t:expiry date next	UH>JDP
t:f # #	5EUGG^
t:facture ⏎ échéance	hH8NL:
t:factuur # #	VB=KJQ
t:faktura ⏎ datum	'IEHEz
t:fall due on	sF9K>3
t:fall to be	iNWMJ5
t:fattura # del	QG8LKa
t:fatura tarihi :	dB9G=B
t:fecha de emisión	ELIMId
t:fecha de nacimiento	FLGLEc
t:fecha límite de	gHKKM8
t:fee for the	KbCNMH
t:fee letter of	aJLNMB
t:fee of #	cLEIIA
t:fee ¤ #	=HPF?d
t:fees due amount	Q@GIHS
t:fees ¤ #	kKILJ7
t:fell due on	NM?MK[
t:ferien geht es	EI>GBf
t:fermé du {x}	MN?NNe
t:festgesetzt # ¤	mEJMI4
t:fill in the	GNIMc=
t:final balance ¤	R@JMJW
t:final date for	aJBK[8
t:fine if paid	gNMOO9
t:fine of rs	fMFND;
t:fino a {x}	THKW@M
t:fino al {x}	9X?EL]
t:first aid certificate	DL_L=F
t:first installment ¤	fOPPO;
t:first of each	^=ENOR
t:first payment :	gFOON;
t:first payment on	cHOPN>
t:first ¤ #	ZY@MJ@
t:fit bathroom ¤	fNOON;
t:flat # #	CN7NKk
t:flat garage total	cHMOL>
t:follow : ⏎	qDMNK2
t:for # #	gJ^MI3
t:for # days	+GOJ?g
t:for # month	/<eQ<Q
t:for # on	BMENaD
t:for # year	8JEJBf
t:for # ⏎	<K5J?n
t:for a fixed	JMlBG5
t:for a new	9L^D:Z
t:for a year	>LZaB6
t:for another year	:H1e;c
t:for good on	bGKK?E
t:for it on	OaCMFF
t:for jury service	JN>MWO
t:for one year	7KhLJ=
t:for payment :	cCDM@C
t:for payment by	BMNOJa
t:for renewal on	>FXBAO
t:for the first	NJ7JZO
t:for the last	VJaI@D
t:for the new	>H@LaU
t:for the next	>_A]<R
t:for the period	:JIIBb
t:for the price	>K3KCq
t:for the quarter	[J?JGM
t:for the spring	UJHNe6
t:for the winter	AMANGd
t:for the year	ZBDF6Z
t:for this month	NK>KI]
t:for three year	7HdEBK
t:for two year	;GoK=6
t:for you ?	FL<g<A
t:for you on	7J<L]X
t:for you to	YI5KZL
t:for you until	aMaIW)
t:for your book	WJMLh;
t:for {x} and	aHALR>
t:for {x} to	3H6MZ_
t:for ¤ #	/3"bKr
t:fr # #	BIEKHc
t:fr . #	Da1@2Z
t:frai de #	5H?JDo
t:frau ursina caduff	JI?KGe
t:free cancellation until	BG<3aQ
t:free of charge	@GQFVO
t:fri {x} mon	FHJM5m
t:friday {x} .	9ICNBk
t:friday {x} monday	<KEMAl
t:friday {x} ⏎	fMENMH
t:friend of the	8?YKDP
t:from # :	9@eG8N
t:from # am	9J@MFg
t:from # pm	CJ<MOa
t:from # to	>I8KgB
t:from you by	aBLVW/
t:from you on	aD?IGK
t:from your account	YU=IIF
t:from your bank	Ef>PFB
t:from your card	d96GGO
t:from {x} #	JMpM<0
t:from {x} .	gDA?;P
t:from {x} and	DKaJ?R
t:from {x} so	aMWMD>
t:from {x} to	KBbEFG
t:from {x} until	8GODWQ
t:from {x} ⏎	_A]C+<
t:from ¤ #	"QMD7t
t:fällig am :	14gG1N
t:fällig am {x}	a6GLGM
t:fällig werden :	Pa9D44
t:fälligkeiten : ⏎	bhCLB(
t:für das jahr	i;FHL:
t:g # #	AHaJHG
t:gaat in op	FV7BC_
t:garage total ⏎	cHMOL>
t:geb . {x}	FI:K=o
t:geht es am	EI>GBf
t:geld nicht bis	aNH@MD
t:gesamtbetrag # ¤	@DEMLb
t:get it to	_MCDQ<
t:get one free	IN;MAf
t:gewesene folgebeitrag ist	DLLOHa
t:go out on	HD6M?f
t:goed om te	IJCBCe
t:goes back to	=JFNEf
t:goes off on	5i8KFC
t:goes out of	IdHMM9
t:goes out on	d8.LJJ
t:good up to	<BWKEQ
t:guarantee on your	CLjNK7
t:guten tag frau	DL<KBi
t:guthaben von #	5JGKLl
t:gültig bis :	EIeLK>
t:gültig vom {x}	MLgMI;
t:h # #	aLSLJB
t:h # ⏎	@L@BO]
t:h . ⏎	>LVJa?
t:haben wir am	EGCKGf
t:haben wir dir	HMHNLa
t:haben zu entrichten	_KKLH@
t:halbzeit . die	HLFIaB
t:half of the	ZH?G2V
t:half price until	INFMGa
t:half yearly charge	@CGNNh
t:has been extend	GLdIFA
t:has been receiv	bLB]6=
t:has been renew	HLBJKa
t:has not been	kMCLD5
t:has to be	lD;a_"
t:hasta el {x}	U6SMa@
t:hasta las #	9HkI<@
t:hausratversicherung ⏎ beginn	ELaI8L
t:have it by	FI,VOa
t:have not receiv	;NMNJf
t:have the money	JNAD;a
t:have the ¤	nMJIE5
t:have to be	SMaYP0
t:have to pay	RM:HBW
t:have your check	kNHK>5
t:hear from you	,CI][M
t:hemo recibido su	CKGMKa
t:het bedrag van	Z4LNMM
t:hire charge ¤	~FKLF"
t:hire ¤ #	YG<MCU
t:ho # #	GNaMKB
t:hold it until	RH4JQX
t:hold the date	iMLON8
t:hrs . cerrado	KJCMHa
t:höhe von #	R@FKFV
t:i e .	VaZHB7
t:id : #	ENFOLd
t:id : de	AGAN@b
t:if it is	aJLLDD
t:if it isn't	EKcA[<
t:if the money	fOEGD>
t:if we don't	@IWM_>
t:if we have	bLGI=F
t:if we haven't	YKaB?<
t:if you book	6LCG9o
t:if you can't	@ND=j9
t:if you do	FK>aFR
t:if you don't	?MNj6E
t:if you have	<L[=TV
t:if you haven't	:J;aLO
t:if you order	AM8E:o
t:if you sign	GOKJ>a
t:if you want	BL_a<>
t:if you'd like	WFQRY;
t:if you'd rather	ZNH]>?
t:if ¤ #	ZB8@>V
t:ihn ab am	;aKMLD
t:ihre anfrage vom	MNENEe
t:ihrem konto ab	=^NOOF
t:ihrem konto ein	;hBHI9
t:il certificato medico	HIKH=_
t:il cimitero chiude	EK?L>h
t:il contratto è	LLb@D@
t:il importo ⏎	;JMONg
t:il scaduta il	=KLONe
t:il suo abbonamento	EDbA<H
t:il {x} .	(P6;a]
t:il {x} e	EBDI?h
t:il {x} ⏎	CSE=QV
t:im monat .	K@YKSJ
t:importe fecha límite	FDaKGK
t:importo ⏎ #	W7BG@M
t:in # payment	iBNOO:
t:in . ⏎	^^FL>=
t:in a #	INEOEe
t:in by {x}	PI9J2a
t:in corso dal	ELcLI?
t:in de app	GLC_:M
t:in de week	GLGM>g
t:in die zweite	HLFIaB
t:in force since	MNAOMa
t:in full by	eL=IAE
t:in höhe von	Z?=JDQ
t:in one go	iE>L?=
t:in our hand	XMHZ<G
t:in the book	TLBMb>
t:in the draw	CNJOMa
t:in the hall	HMDN8l
t:in the office	JK@UXK
t:in the post	8JAKVc
t:in the week	;IDL=q
t:in three instalment	@KOOPa
t:in tre parti	Q>DMEX
t:in twee delen	L9LNMY
t:in two part	PA@NJX
t:in writ by	9K1]PW
t:in your account	%D<HXr
t:in your area	KLGM?d
t:in your bank	-:;I4{
t:in your name	BLfLa9
t:in your road	CM9MaV
t:in your street	IODOIb
t:in ¤ #	HEcNLC
t:ingangsdatum {x} ⏎	FDjG?8
t:inkomstenbelast # teruggaaf	5IMNNl
t:inscription . #	>NOPOb
t:inspection due :	@FoL,9
t:installment of ¤	aHDNOF
t:installment ¤ #	f>HNMH
t:instalment # of	L@@KIX
t:instalment # ¤	a_OOO3
t:instalment : {x}	mJOPP4
t:instalment are due	fIKNF>
t:instalment due date	eGMOO>
t:instalment of chf	aNOON?
t:instalment of ¤	B4IMMh
t:instalment will be	.SCMGh
t:instalment ¤ #	@_LMMU
t:instalment ⏎ #	kBEIK8
t:int . #	FKFNJa
t:into your account	0EELaa
t:inv no :	CMFLFh
t:invoice # #	:MGNGl
t:invoice # due	:MMNEg
t:invoice # of	FMMOOa
t:invoice # ⏎	WGBJ<O
t:invoice date {x}	aNIOBE
t:invoice no .	5LFLLr
t:invoice no :	3LKNGs
t:invoice number #	qMHNM0
t:invoice ⏎ date	@NJNKe
t:invoice ⏎ due	~JGL="
t:ip # server	BIMNOb
t:is book for	NB/JR[
t:is clos on	8K9N9r
t:is due by	AaRH]*
t:is due for	9G]H;J
t:is due on	T;.KaN
t:is due to	3JiI=R
t:is enclos .	dJ<OHX
t:is fixed for	FM=N_J
t:is for one	;LcMLB
t:is free for	:M9M6o
t:is gesloten op	LLGNHa
t:is good for	?NqLE1
t:is good until	AMbMHB
t:is held until	UI3LJX
t:is in place	@NZMGM
t:is made on	[L;MKX
t:is not a	;I9I9n
t:is now due	cLJOK@
t:is on its	?HBL;k
t:is on {x}	CH>H@g
t:is over on	F6aIAM
t:is paid by	iL?LL>
t:is paid in	eMJNL<
t:is ready .	4aEMb@
t:is to be	~E0H3,
t:is up on	&?lG6D
t:is your to	WM]IC=
t:is your until	=NnKG5
t:is ¤ #	fK(@(L
t:issu {x} ⏎	kEPH9A
t:issue date :	BMEOKh
t:issue date expiry	UH>JDP
t:issue date {x}	aJUMDB
t:issue {x} ⏎	PGaJDD
t:ist am {x}	3HYBK]
t:ist bei uns	GMEIFa
t:ist bis zum	HNFFbD
t:ist fällig am	m7CLB:
t:it . ⏎	DH8J8l
t:it by {x}	@I@LTa
t:it can be	8LhI5H
t:it ends on	GIiQB8
t:it has to	UNIE4Y
t:it in by	@NFI]U
t:it in the	ZL?FMG
t:it in your	0LCJ>p
t:it must be	KM8JaS
t:it no later	_L99a6
t:it off by	Q;FHVU
t:it on {x}	:L[K:[
t:it out by	UL>G9Z
t:it reach us	nNHF;8
t:it runs out	DMcMM@
t:it stop on	7M]KMM
t:it to me	kOEK8<
t:it to the	CJ:KBi
t:it to us	HN?Ai1
t:it to your	YA@NHN
t:it up by	kM8K8A
t:it was due	6MGNFj
t:it will be	1BRI<a
t:its close on	@JKICY
t:its end on	FMlMM7
t:its mot runs	NNdOM<
t:jaar tot en	ML[C=Q
t:je # ¤	^XIML;
t:jeweil # ¤	T]GMI:
t:jeweil per lastschrift	?bJMK@
t:john smith ⏎	ANEOJe
t:jury service on	LOAOCg
t:k # ⏎	9JBN@l
t:kan tot en	EM2[b2
t:keer ¤ #	bYFJJ8
t:kindly let us	aLAGO:
t:konto ab :	=^NOOF
t:ksh # ⏎	ZE5B8X
t:kundennummer # #	AHGIHa
t:kyle renshaw born	LKBMId
t:können sie bis	<NR6c5
t:l # #	JNCNMb
t:la cuenta de	_aFJA:
t:la junta del	@KBJUU
t:la ley #	FH:EEk
t:la prova di	?ZcJG9
t:la période du	GJLNIa
t:laat het ons	CIS]J7
t:las # :	<I^DMO
t:last date for	XIXKb.
t:last date without	aMIMEB
t:last day :	3JOE=]
t:last day for	[:J@LM
t:last day of	)F]A2T
t:last day to	BB3Zl6
t:last day with	=MOJ;a
t:last day work	GL5LCn
t:last service :	?LWK>S
t:last time on	XKaJC@
t:lastschrift {x} {x}	@aKMLB
t:later than #	MH=h?=
t:later than {x}	=ICLMh
t:laufzeit # monate	?Y_F@=
t:le feste .	KKEMFa
t:le montant ⏎	eLLMN;
t:le {x} .	Q?OBTO
t:le {x} et	WU=GOI
t:le {x} ⏎	I1QZ<Z
t:lease : {x}	IE;LCj
t:lease ends on	NNhMN9
t:lease expir on	MObJX5
t:lease is up	@LSMIV
t:leav us on	8F@GDk
t:leav your account	jV>II*
t:leav your bank	cQBFa4
t:leave your account	NV@DHO
t:left on your	R[RMH=
t:let me have	LNHJc:
t:let me know	BN@<eL
t:let us have	gH7?U)
t:let us know	9JP_JJ
t:letter of {x}	ZJ>MKO
t:lieu de #	;eBIKD
t:liever niet ?	<HWe95
t:limite de paiement	bHGIMC
t:limpieza parqu serenazgo	S]FFF8
t:line . ⏎	ILHOMa
t:llega hasta el	MNaLIA
t:lodg with the	LG>KRY
t:look after your	DIFL@a
t:look at your	?K?N:q
t:look for it	PGEL;]
t:look forward to	ONIJaC
t:look out for	L>9I2d
t:loopt af op	J5^IDM
t:loopt t m	GFP8>X
t:lr # kxd	=LaL=Q
t:läuft bis zum	MObGK@
t:m . on	UFeI8>
t:m . ⏎	@NCKf=
t:maak het bedrag	gGHJE8
t:me have it	FOIKd4
t:me know by	BN@<eL
t:member # #	JM?MId
t:member since {x}	INbKI?
t:membership has been	>KOFLY
t:merci de nous	aK=XT<
t:mese . ⏎	IH>J@f
t:mesi . ⏎	ID>HS[
t:met {x} .	E=BXCb
t:meter # #	HNHOLb
t:meter detail bill	MOCONa
t:minimum payment ¤	E>IIEa
t:mit einer frist	=J^UD=
t:mo {x} do	EIGLHe
t:mois . ⏎	CB.]?g
t:mois de décembre	EIAL@g
t:monat . wir	<IFI[[
t:monsieur ⏎ votre	JIdJH@
t:montant : #	ACAKMf
t:month . the	=KULa:
t:month . ⏎	KB/C<k
t:month commenc {x}	BLkNM5
t:month ¤ #	lECLH=
t:monthly service fee	?IFMNh
t:more due on	iKLON9
t:mot runs out	KMlOK4
t:mr b .	>IBLGc
t:mr t .	KILMDe
t:mrs a .	NM=NLe
t:mrs d .	_H@MNN
t:mump röteln #	DKEMCg
t:muss bis zum	UN?_C<
t:must be in	uNABB-
t:must be lodg	DMZJ^3
t:must be paid	aK=KAG
t:must be receiv	]K<BWC
t:must be with	FG5SE_
t:must have left	7MkA5D
t:must have your	RL?]W5
t:must pay the	BOGLHb
t:must reach the	:CH_WE
t:must reach us	LG;BTX
t:must tell us	EN:VX@
t:muy tarde el	G<R]8G
t:más tardar el	_<5YIF
t:n # #	:K<JHl
t:n # du	NIALHa
t:n # ⏎	aBZG<B
t:n . #	P<HJAb
t:n . osei	XE=JLL
t:nach den ferien	EI>GBf
t:need it by	iNBG9B
t:need to be	CLfCW/
t:need to know	FLa]=@
t:need to pay	QK=IEW
t:net # days	fKGMH:
t:net # ⏎	nF;J;8
t:net pay #	/IJNJr
t:new balance ¤	pMNKJ1
t:new day ⏎	DJKL:i
t:new york ny	eDNOL>
t:next bill date	ZGcKG6
t:next check up	:E?KaN
t:next inspection due	9DjD?0
t:next meter read	CIIN;g
t:next payment due	XF=ICN
t:next scan is	4FFLT[
t:next schedul read	>@?GCk
t:nicht bis zum	SM;aH=
t:nicht tun .	?c=X@B
t:night from ¤	DKJNHg
t:no # #	<LFMDk
t:no . #	GChADK
t:no . :	;MGMJk
t:no : #	4K<K>z
t:no : cs	GNKNIa
t:no cs #	BNINMc
t:no earlier than	9L^A5a
t:no hard feeling	9J=kW6
t:no longer be	@MSMHR
t:noch bis zum	BH[@0W
t:non oltre il	PAEX;U
t:noon on {x}	WMBY=U
t:normally ¤ #	FOFNKa
t:not a bill	GJ=MDh
t:not for you	HL:m3>
t:not later than	QFS8XI
t:not paid by	VM?LJP
t:not receiv it	;NMNJf
t:noth to pay	6IEMAm
t:notice . ⏎	Sa9I6P
t:notice date :	KNHJLa
t:nous au plus	8L0fOF
t:nous avant le	;K6]T9
t:now ¤ #	OB[Hb6
t:nr . #	-9aH8a
t:number # #	cISIF@
t:number # ⏎	[GUK:J
t:number . ⏎	:NDMKj
t:number ending #	ALLOHc
t:nur # ¤	AI7G@i
t:nur noch bis	>I[=4W
t:o # #	YL9KBU
t:o . box	GL>KIe
t:o b .	GK5LGl
t:o por transferencia	^H@DFU
t:of # %	SJRJ;Q
t:of # :	[I9MAP
t:of # is	UL9MIT
t:of # minut	9F<MCl
t:of # month	HMdLLA
t:of # on	:a9MLP
t:of # was	GDJONd
t:of # will	SF:MDZ
t:of # ¤	V;ENNP
t:of # ⏎	t>JC0<
t:of birth :	JMBNIh
t:of chf #	aNOON?
t:of each month	<a=LIS
t:of eur #	dNMMF@
t:of expiry :	LNiNN8
t:of expiry date	GKjMB7
t:of issue :	DLKMKb
t:of issue {x}	PFcIAD
t:of r #	aV@KBE
t:of rs #	PCMK?Y
t:of rs .	SV>I_A
t:of the month	aCFECK
t:of the season	=MCTBa
t:of this notice	CM?K]O
t:of your account	MgBKJ2
t:of {x} .	LH6KLa
t:of {x} and	XM<NJT
t:of {x} to	aLcON6
t:of ¤ #	RSKH?U
t:off if paid	>KKMLd
t:off on {x}	=FAK>p
t:off when you	IMCOOa
t:off your card	JW3D>Z
t:offic are clos	CNFNHe
t:office by friday	aOJ@7]
t:ohne abzug bis	cMJIH?
t:om te weten	IJGABd
t:on : {x}	FHBH(m
t:on account for	bMLNK?
t:on file :	=EFMKa
t:on its way	4aBK;e
t:on or about	@ICL>i
t:on or after	,XDF@r
t:on or before	]?MZKA
t:on or just	RO>HER
t:on our account	aMLMM?
t:on sale until	KNDLFa
t:on the #	M_@ISI
t:on the back	_BAJ=J
t:on the day	VGAL>T
t:on the first	q8<JA6
t:on the last	/SNJFb
t:on the register	8L]MXM
t:on these date	cFKOL>
t:on your account	<:iJ?I
t:on your bill	T[DON@
t:on your card	35_H<d
t:on {x} .	E5ROUQ
t:on {x} :	@GTK>]
t:on {x} ;	K<0?V^
t:on {x} and	SSSI-T
t:on {x} at	>DXGOW
t:on {x} for	QK8_<T
t:on {x} or	CKFIKd
t:on {x} so	]H[I2B
t:on {x} to	CCnNF5
t:on {x} with	6HaLCF
t:on {x} {x}	RU8K=Y
t:on {x} ⏎	BY]8TB
t:on ⏎ #	,<NLDk
t:one line .	ILHOMa
t:op {x} .	Z5,6fN
t:op {x} en	KXKYU@
t:op {x} {x}	YABM?W
t:open balance #	?JKLFe
t:opzeggen kan tot	MN<e9F
t:or after {x}	FNZL<^
t:or before {x}	RC5>8a
t:or just after	RO>HER
t:ore # del	<GdDFC
t:other ¤ #	iAJNH>
t:our account by	gLEDC@
t:our hand by	RMIZ=L
t:our record show	TMdL[5
t:our ref :	BLINLa
t:our ¤ #	U?=MNT
t:out . ⏎	CK>KRb
t:out in balance	GLKNLa
t:out of date	GLnNI2
t:out of the	3ILDk9
t:out of your	Ng2HHA
t:out paid in	DDOOOa
t:owe you ¤	7LHNJk
t:owe ⏎ service	?MZLGL
t:owing ¤ #	lDMOG7
t:p m .	SD=aZA
t:p o .	GL>KIe
t:p s .	AGGM?i
t:page # of	RB%G<d
t:pago # ¤	IaNOO:
t:pago de ¤	a;HOJI
t:paid . ⏎	bM;LBB
t:paid by card	>?HJDh
t:paid by the	0NFNJp
t:paid for by	KNFM>]
t:paid in balance	DDOOOa
t:paid in full	KKeJEB
t:paid into your	@JINMc
t:paid no later	aNMLKB
t:paid on or	bNIIKH
t:paid out paid	DDOOOa
t:paid to you	3J9JDv
t:paid up to	?NmHH4
t:paid with thank	@NLOKc
t:paid you owe	BNMNNa
t:paid ¤ #	%C;J=~
t:paid ⏎ #	O?HKJT
t:paid ⏎ balance	tNPPO,
t:par mois .	A>3V;l
t:para el ascensor	bIMKJ>
t:parcela : r	aHNPPE
t:parent portal .	aEKNKD
t:parqu serenazgo total	S]FFF8
t:part and labour	9L]GDL
t:part due date	cHMOL>
t:part eur #	dKDNHI
t:part {x} ⏎	X?@GBM
t:partir du {x}	JaWG9P
t:parvenir pour le	UGHN9X
t:pass on to	BMGODd
t:pay # ⏎	1IJOJp
t:pay : ¤	oBOOH3
t:pay as follow	nEMNL5
t:pay at the	jOMNE9
t:pay by :	gONOO;
t:pay by {x}	=JIJdL
t:pay it by	dLYNK:
t:pay no later	kLKDI7
t:pay on or	eHIMNB
t:pay period {x}	<L@NMi
t:pay the first	OaOON;
t:pay this amount	iIBLG:
t:pay within #	@IcMFX
t:pay your premium	[MaOI9
t:pay ¤ #	d8?I?L
t:payable by you	kNLNI3
t:payable by {x}	;JdNIW
t:payable in two	eKLNJ:
t:payable to you	4LAMDo
t:payable ¤ #	Y<CNBU
t:payment : {x}	?HGNDe
t:payment : ¤	lDNON6
t:payment date :	3JMNNn
t:payment due :	A?BK@c
t:payment due date	R7EKBT
t:payment due {x}	yIMNH(
t:payment due ¤	nMPPP3
t:payment is due	JcFNG7
t:payment must reach	CIF42g
t:payment of #	aHLNIB
t:payment of ¤	?WBFFa
t:payment on account	r<KMF3
t:payment on {x}	IFDMCb
t:payment to you	/FEKFt
t:payment will be	4]BMDa
t:payment ¤ #	Bh;F;P
t:penalty of ¤	hLFLJ?
t:penalty ¤ #	lKKNG7
t:per lastschrift {x}	@aJMKA
t:per maand .	?TSTHO
t:period : {x}	@IZG@O
t:period from {x}	LNkNM5
t:period {x} to	U@aEGE
t:period {x} {x}	Y@>MMP
t:periodo de facturación	EN<MJh
t:periodo voluntario :	aK7JIF
t:plan ¤ #	Da?[BF
t:plazo hasta el	nH@G>3
t:please bring the	YMJMa2
t:please disregard the	ANNOIa
t:please ignore the	8MFMBj
t:please let us	lNDP;>
t:please pay :	eKONOA
t:please pay as	nEMNL5
t:please pay by	cGKJV8
t:please pay the	i_NNI2
t:please pay within	6KeNM_
t:please pay your	dK_NG2
t:plot # b	AL:LFk
t:plus tard le	R>JRNO
t:pm on {x}	;J<Z>g
t:policy effective date	CM1LMs
t:policy hp #	JK:KLa
t:policy no .	:JEMKf
t:policy number :	?KaKGK
t:policy period :	KKaHIB
t:policy period {x}	YMvKM(
t:policy renew on	U@EXGU
t:policy start date	JOaNHA
t:policy will be	XI=EKa
t:por # ¤	<J:h@G
t:por ¤ #	=YJMKO
t:portal . we	aEKNKD
t:post detail amount	ILMOIa
t:post to you	AK[K9V
t:pour le {x}	iADIR;
t:precio garantizado hasta	DJTB<U
t:premium of ¤	_:HNMO
t:premium ¤ #	cSaHE6
t:prend fin le	AEdGBC
t:present cover runs	LOcOO>
t:prestation période montant	BJLNMb
t:previou balance ¤	4GNNKm
t:price of #	ALDLDa
t:price of one	CM@NDe
t:price ¤ #	iA_GL4
t:prima . ⏎	KL=KBh
t:promoción válida del	LM@NMc
t:property tax ⏎	qNJMI.
t:prossima consegna cialde	KKFMEa
t:prot . #	HMGOKb
t:période du {x}	IJ>NIi
t:période montant ⏎	BJLNMb
t:quarterly tax ⏎	fKNNJ:
t:que vous avez	@G?G=h
t:r # #	kD9C1E
t:r # ⏎	OM@G6a
t:r . adeyemi	4kHII7
t:r . ⏎	2L>NEu
t:r l .	CKGNKd
t:r ¤ #	aHNPPE
t:rata # euro	H5HLJ^
t:rata entro il	cJJJBA
t:rata fr .	PbCMG7
t:rata scadenza importo	Y8CG?K
t:rata scaduta il	?GGNGf
t:rate # ¤	gHKNN;
t:rate of #	<KMNI^
t:rate on your	8JaNKF
t:rate ¤ #	<>8KIj
t:reach the secretary	?F?UaC
t:reach us .	gKAHD=
t:reach us no	]NGBY<
t:reach us on	>J@HCl
t:reach you by	0I4A9v
t:read date ⏎	CGCHHc
t:receipt no .	HOIOMa
t:receipt no :	GMGNHd
t:receiv it by	;NMNJf
t:recepción o por	QE@[AQ
t:rechnung # #	/E>LEu
t:rechnung nr .	GMINMb
t:rechnung ⏎ fällig	t;3J>0
t:rechnungsbetrag # ¤	gKJOM:
t:recibo de #	O<HIKa
t:record show that	HNaNHD
t:ref detail debit	EJKNKc
t:refund ¤ #	DGFH<e
t:remain balance ¤	eOOPO=
t:remain ¤ #	TH_MB4
t:remind you that	OMbLF;
t:renew automatically on	E>S>K[
t:renew for a	COCaFG
t:renew on {x}	LJ:eR3
t:renewal invoice ⏎	gKOMN:
t:rent for the	dG9I9G
t:rent this plot	GOENLb
t:rent ¤ #	eDHMJ>
t:result will be	HIFOHd
t:return the slip	YN^BI@
t:return this slip	ML?^S:
t:return to you	:JEM;k
t:reward card statement	LJANNc
t:roll over for	@KCLLd
t:rs # .	]HEL>H
t:rs # is	eMIMI:
t:rs # ⏎	^C6G2P
t:rs . #	gI'DV>
t:runs from {x}	aD<HPN
t:runs out on	KFgAJ?
t:runs {x} to	ZJ:NL^
t:röteln # :	DKEMCg
t:s # #	>M9LKi
t:s : {x}	@KnMI1
t:s a .	?DOLG^
t:s ¤ #	a5LGUG
t:s ⏎ #	S]FFF8
t:s ⏎ date	HMIIAf
t:said no .	gFOKD6
t:sauf si vous	ILAaHG
t:sc # ⏎	=LRLIU
t:scadenza importo ⏎	T2BF<P
t:scadenza {x} ⏎	N5AHYU
t:scaduta il importo	7HKNMl
t:scan is on	4FFLT[
t:schedul read date	?GAHGg
t:schedule of payment	eCMLI<
t:schedule ⏎ period	LM2OOp
t:school fees ⏎	aFNNN@
t:se acaba el	]EZKF5
t:se ha renovado	dK@9a:
t:se renouvelle le	IJbFK?
t:se termine le	><g>:I
t:se tiendra le	HF@MH_
t:second payment of	eNOON<
t:second payment on	bFNNLB
t:see it by	LKCK=^
t:see the one	ILHOMa
t:see you on	2K@M7r
t:sehr geehrte frau	?ZSB7R
t:sehr geehrter herr	CHX@TN
t:send it back	7KbEAP
t:send us a	8N<[d9
t:sent to your	CMCN?i
t:serenazgo total s	S]FFF8
t:server # #	BIMNOb
t:service charge for	hIAMH=
t:service date :	<J^C=I
t:service date s	4GaICH
t:service period :	KN6MKh
t:service ⏎ done	MNFOMa
t:shall be credit	>GGNHh
t:shall commence on	CM;GKi
t:share is ¤	C@LNLa
t:share ¤ #	aJGNIB
t:should arrive by	RGCK:Y
t:should be in	PLHJ3a
t:should be with	LM;GPZ
t:shut at #	_LEL@F
t:si vous le	?I=P?b
t:sie # ¤	mR<BE7
t:sie bis zum	ID0VYR
t:sie haben zu	h6IKG;
t:sie so aus	BIMNNa
t:sie spätesten am	IG=?ZX
t:sie uns bis	HL6Nc6
t:sign and return	CN^@CX
t:sign on {x}	VJ>HGX
t:sign up by	@K>D6k
t:since {x} .	JJ]J^7
t:since {x} ⏎	;JGI?e
t:slip with ¤	kMKM9A
t:so aus :	BIMNNa
t:so that it	bLDJQ?
t:so ¤ #	d?EKFC
t:son terme le	HKcKI>
t:sort it by	iNJLB:
t:spend ¤ #	:IBMAm
t:st half paid	BCHMFf
t:st half ¤	Q_KMK3
t:start : {x}	:]D?C[
t:start again on	Z=HM9P
t:start on {x}	=LaNMG
t:start {x} ⏎	BFfF@C
t:statement date :	IL@NIc
t:statement of account	DK=MHh
t:statement period {x}	GN<LNj
t:statement will be	DF@NHg
t:statement {x} to	MNHNGa
t:statement ⏎ this	HN@OMe
t:statu ⏎ #	bAHIHC
t:stellplatz vertrag geschlossen	KNcIE<
t:steuernummer # #	@MFNNg
t:stop at midnight	<MNLMX
t:subscription renew on	7f>]H7
t:suit : ⏎	CDCNGd
t:summon to appear	CODN=h
t:supply and fit	fNOON;
t:sur votre compte	GS@?SS
t:számla kelte :	l:0A.8
t:t m {x}	I>9[=^
t:take place on	2G>MBs
t:take ¤ #	>k9FI@
t:taken from your	GbDMKJ
t:taken off your	][GHV;
t:tard le {x}	ZE9=?g
t:tardar el {x}	RIBY@S
t:tax invoice ⏎	(MFMC|
t:tax year to	GN7NJj
t:tax ¤ #	@HKNKb
t:tax ⏎ #	mIMNJ4
t:tax ⏎ first	eLPPO;
t:tax ⏎ if	nNJMH1
t:tax ⏎ payment	lMPOM6
t:te betalen vóór	@FaIG[
t:te betalen ¤	gLKKL<
t:teilen sie uns	AMRHZ?
t:tell the office	6KFU:d
t:tell us before	JNFJcB
t:tell us by	<I:hL8
t:tempo fino a	aF7A=Y
t:ten laatste op	K7MZUB
t:ten work days	5N<KIm
t:term # :	>N@NHh
t:term # month	AKaIKG
t:term # {x}	BK6NIm
t:term : #	mBUI83
t:term : due	sIAM95
t:term : ¤	jMNON0
t:term are #	jMGOK6
t:term begin :	BK6JFm
t:term begin on	BMHN@e
t:term date fees	Q@GIHS
t:term date {x}	DO=MKh
t:term of this	ELBNNa
t:term term date	Q@GIHS
t:term {x} to	?M/MBt
t:termijnen van ¤	IeFKG:
t:termine ⏎ elterncafé	CHDKaG
t:teruggaaf aan m	5IMNNl
t:than {x} .	>KDMNf
t:thank for choos	lDBOM:
t:thank for the	ANMNLc
t:thank for your	=LFN^R
t:thank you !	DIIN@f
t:thank you .	SK7LPS
t:thank you ⏎	KKKM?Y
t:that is by	RJ4EcB
t:that was due	]N@OKL
t:that we have	XNFIZ5
t:that ¤ #	bFEJCA
t:the # st	nG?MJ6
t:the # th	W]3H6M
t:the agm on	KJ@FVT
t:the agreement is	@N?LKg
t:the agreement you	KH@NM^
t:the amount due	gOGON:
t:the annual meet	ENNOAc
t:the bank holiday	PH>LE[
t:the book for	?NIOi<
t:the camp cost	bOPPP?
t:the card ending	1m>IK9
t:the card on	4X:JLX
t:the card you	;I1KAp
t:the close of	gKRJ>:
t:the co op	UKCM@R
t:the date of	YK_LF>
t:the day before	f[?K<7
t:the desk by	CIcQEM
t:the direct debit	5YCGFX
t:the due date	ELDK?d
t:the end of	ZDT]9A
t:the first of	nQ<KG8
t:the first on	DaNLDP
t:the first ¤	fZDMJ0
t:the full amount	hNJMK:
t:the gate on	@KMLD^
t:the instalment of	Z@GKKL
t:the last #	EL@LD_
t:the last day	6JaEXB
t:the last on	^M>MFF
t:the last time	XKaJC@
t:the lease term	6J]GJK
t:the lot .	]NKM<X
t:the money by	WMAE;V
t:the new amount	88KNMn
t:the new rate	=^FOKK
t:the next one	MZ@MBR
t:the next ¤	YaBLK7
t:the night of	]I>G:O
t:the office clos	hL@KA;
t:the one line	ILHOMa
t:the other ¤	iAJNH=
t:the payment of	*cFNBa
t:the period :	EM<NKi
t:the price of	9H,KBy
t:the remain ¤	dKNOD>
t:the reminder dated	<NNOIe
t:the road is	PJ<MIa
t:the salt road	EB=K^L
t:the school office	eNJKH<
t:the season on	=LTBEU
t:the secretary by	?F=Sd?
t:the term of	?LaMKE
t:the treasurer by	jNBL<9
t:the week of	3JDL@u
t:the year #	lJENK7
t:the year ending	8HXLEQ
t:the year to	WL5K>d
t:the ¤ #	NB.B?f
t:then ¤ #	V<HMJX
t:there is noth	?H>ODk
t:there will be	@KCM<m
t:these date :	cFKOL>
t:this agreement is	JMBMLc
t:this contract ends	ONnGO9
t:this is not	CJBERa
t:this letter .	SMAHa@
t:this plot since	GOENLb
t:this visa expir	MMeON;
t:this will be	?aYNKB
t:this year .	fB7IEI
t:this year's cover	_I1EHe
t:three installment of	iMNOO8
t:three part :	>EINLe
t:three year .	9HXFGX
t:three year and	EHaMJB
t:thu # #	HOEN?i
t:ticket for the	QLaJ:N
t:tien hasta el	?KZ^>5
t:time . ⏎	XKUH8X
t:time up to	]MDRQ:
t:tip : de	LKBMIb
t:to # %	BI8NDn
t:to # :	8CmK7?
t:to # am	AK?NAn
t:to # clos	:NGM^N
t:to # pm	ANaI^=
t:to # ⏎	4>;FgE
t:to an end	6HYHAP
t:to be clear	iNJNE7
t:to be given	bK=Ha1
t:to be hand	KIAFaF
t:to be here	dOFNB?
t:to be in	eK<YD<
t:to be lodg	TI>JXC
t:to be on	cNCMV;
t:to be paid	kG=F<>
t:to be settl	tJ:L;-
t:to be with	PK6[Y=
t:to do :	Ha?NIL
t:to end on	:KWHGP
t:to have effect	DMeKBB
t:to have it	qMJJ@/
t:to hold the	gMJOM;
t:to its close	@JKICY
t:to its end	HMuON-
t:to keep the	VLVJ@Q
t:to keep your	^?PX4I
t:to make your	?KBMEg
t:to me by	ZJ@GBR
t:to pay .	hFGM>@
t:to pay :	s>AND1
t:to pay by	CKIJEa
t:to pay in	]aJMK9
t:to pay it	V;EMAZ
t:to pay the	IK>J=^
t:to pay you	)NGMIw
t:to pay ¤	s9<I>=
t:to reach us	dJ=<^.
t:to reach you	=KCM=i
t:to renew .	ELaKID
t:to tell you	MOVN?]
t:to the card	2a/J@h
t:to the end	BKCJHa
t:to the public	BN?NCh
t:to us by	cJ,YY-
t:to you .	;LIMEi
t:to you :	#@CIA~
t:to you by	0L>J6x
t:to you on	?ERD1g
t:to you up	@OaLJK
t:to you ¤	8KKMMe
t:to your account	,R>LEj
t:to your bank	J<VL;Y
t:to your card	BCNa:[
t:to your saving	=aDNKH
t:to your visa	UU9LEO
t:to {x} .	DaRDSE
t:to {x} :	hK@LI;
t:to {x} ⏎	]6/C)a
t:to ¤ #	:XVBaO
t:top it up	iD>NF<
t:tot # uur	KJYJ^:
t:tot en met	F6[^FG
t:tot {x} .	FUYKS>
t:total # #	=BJNLj
t:total # ¤	UZ)EDF
t:total # ⏎	eGDLGE
t:total a pagar	k6<NN:
t:total amount due	>AKLIe
t:total s ⏎	S]FFF8
t:total to pay	rIOON1
t:total ¤ #	G]6E6Z
t:total ⏎ #	cHMOL>
t:tran . post	ILMOIa
t:tre mesi prima	IJh@<<
t:trip date :	>LeMH@
t:troi fois .	K8LLL[
t:ttc # ¤	W>ILKW
t:twee gelijke termijnen	PeDH??
t:twelve # month	<IaMKJ
t:two halv :	qEKMI/
t:two month before	GMb=CD
t:two year .	AInMH3
t:u dat niet	CJJd7P
t:u ¤ #	e:BKa<
t:uhr . ⏎	>KTEaI
t:um ein jahr	JNBaLG
t:und zwar bis	NGMX8Q
t:under # s	XF=JEU
t:unit # ⏎	@^<MIR
t:unles it is	QJ7cB;
t:unles we hear	4J=fS:
t:unles we receive	PI@RXI
t:unles you tell	CLDi9G
t:unles ¤ #	iM?KH>
t:uns eingegangen .	FK?MFe
t:unsere mahnung vom	JL=JJc
t:until {x} .	7WKCI^
t:until {x} and	GN<][A
t:up by {x}	:LDM<k
t:up on {x}	;KQLH[
t:up to #	;Lf@=F
t:up to date	[MWJC?
t:up to {x}	]B.K;_
t:up to ¤	4AKN_Y
t:ursina caduff geb	JI?KGe
t:us by {x}	1Ga:.l
t:us have the	cOLMHB
t:us have this	iMHJ;>
t:us no later	[N<STA
t:us on or	QN^GA;
t:us to look	ANHKbC
t:us ¤ #	a<ELHF
t:usd ¤ #	BHKNNc
t:uw aanvullende verzeker	=DT;CW
t:uw rijbewij is	OOhMK6
t:v # #	@MCJ<i
t:vale fino al	BFdB6K
t:valid from {x}	JJcK?C
t:valid up to	HMeIJ5
t:validity : {x}	KNkNH4
t:valido fino al	FMiGD:
t:value ¤ #	9GaLbB
t:van # tot	HHXI]@
t:van {x} tot	@I?UM[
t:van ¤ #	NOCN9V
t:vehicle tax for	;L]KLI
t:vence el {x}	SLHN_>
t:verlengd . opzeggen	MN9f?E
t:verlängert sich um	DN?aKG
t:versement ⏎ #	R;BLMP
t:vertrag geschlossen bis	KNcIE<
t:vigente hasta el	JMaJCD
t:vigor hasta el	;FaE:N
t:visa b a	GIBLIc
t:visa expir on	MMeON;
t:visa ⏎ this	MMeON;
t:vom {x} bis	=>PA/e
t:von # eur	T1CIFd
t:von # euro	U[=>BO
t:von # ¤	V30M;b
t:von ihrem konto	Q[@GH6
t:voor het eerst	=f?IDG
t:voor ¤ #	3EOY?Y
t:votre abonnement est	B?a9FS
t:votre abonnement se	DJ]UE@
t:votre carte de	JFcLHG
t:voucher due amount	}EKNN%
t:vous avez jusqu'au	[H8Ja.
t:válido hasta el	CMGDCa
t:w e f	KFVL>R
t:want to renew	QMgT?:
t:want to stop	AMZ[6W
t:was approv on	NOANMa
t:was cancell on	NO9KNi
t:was servic on	=LiN>7
t:was taken on	GDJOLb
t:was ¤ #	=a8KGW
t:water will be	IL>OMe
t:we are clos	:L_LDM
t:we ask for	cGDL;G
t:we can hold	dL8G6O
t:we close on	QL>]S>
t:we confirm that	FMDOMa
t:we don't charge	aEKNKD
t:we got your	;JJNGf
t:we have it	AK7A_a
t:we have not	;NMNJf
t:we have written	FNINLa
t:we have your	kJHI;F
t:we hear from	,F,ePS
t:we hebben uw	GHPA>Y
t:we hope to	[LHL;O
t:we look at	INEOEd
t:we must have	OJ,jN.
t:we must receive	^NJTI@
t:we need it	aMH[9<
t:we need the	^ME[P4
t:we need to	OJOUQ;
t:we need your	EI7Nm5
t:we owe you	5IENLl
t:we receiv your	=KNOLe
t:we set off	UDGG?V
t:we tried to	BKNOOa
t:we will collect	NlELI3
t:we will pay	5KMMNl
t:we wrote on	BJKNNb
t:we'd be grateful	jMKMC8
t:we'd like to	?MDLTT
t:we'll take ¤	Hg?LM4
t:we'll try again	UFHK>S
t:we're chang our	?L?LIg
t:week . the	?GKOJe
t:week . ⏎	YJAL;R
t:wenn sie nicht	FLo7?9
t:what is left	d[<MI3
t:when you spend	IMCOOa
t:which must be	fMHOH;
t:which would have	@OONLa
t:will be added	SX8MDS
t:will be at	6H]LYP
t:will be cancell	TJbEH>
t:will be charg	"sJR=7
t:will be clos	=GSMBZ
t:will be collect	;a@L@M
t:will be credit	9DAOLm
t:will be debit	^M3KBP
t:will be hand	6I?NGo
t:will be held	<LIN^L
t:will be in	)B[G0h
t:will be made	5KLONl
t:will be mail	?L9D[P
t:will be off	AIOK?a
t:will be on	)8EJ[Y
t:will be out	ELCOKb
t:will be paid	@C;MIh
t:will be post	AL=NCe
t:will be put	h>@LE>
t:will be ready	AH>N]O
t:will be releas	AJANCh
t:will be renew	HH0HJr
t:will be sent	REFM@Z
t:will be shut	;K6MEr
t:will be taken	]c7KA:
t:will be with	DKINHa
t:will bring it	>LIM;j
t:will collect ¤	_VGNM;
t:will expire on	3D>KgN
t:will leave your	@d?IIG
t:will no longer	;JcJDF
t:will pay you	6KMONi
t:will reach you	<M<KKi
t:will renew automatically	F?U>KX
t:will show on	<JENCj
t:will stop at	?NFNO^
t:wind up on	=JaKDK
t:winter storage ashore	EKFNHb
t:wir bitten um	HI@>bF
t:wir buchen ihn	5fJLKC
t:wir ihnen :	HJ>H>g
t:wir zahlen sie	BIMNNa
t:wir überweisen ihnen	?KOOMb
t:wit ⏎ uw	JJ>JHd
t:with effect from	8CXDES
t:with me by	iOFM@<
t:with the employer	MNAOLa
t:with us by	]HaZ1"
t:with us on	TLdL?>
t:with you by	2I3FAv
t:with you on	>L<M_K
t:with ¤ #	Y>MJ0[
t:within # days	aAJF[@
t:word ⏎ due	+JAKt2
t:world book day	?I<LXV
t:worth ¤ #	=E^NKN
t:would have been	:NMNKh
t:write to us	@NAaP?
t:x ¤ #	>Z_LIF
t:xxx xx ⏎	LNEOIa
t:year # n	XE=JLL
t:year # ⏎	aE?@e8
t:year . it	@KfNG<
t:year . the	;A]JAW
t:year . your	>GUZAP
t:year . ⏎	+=;F4|
t:year unles you	CDCcDD
t:year {x} to	4K4LIv
t:york ny #	eDNOL>
t:you . ⏎	JE5EKa
t:you any more	KOQc<@
t:you are requir	WKdE@;
t:you asked on	BJ:LBm
t:you at the	.JTLZZ
t:you book by	3NAGSb
t:you by {x}	8E2OcM
t:you can still	ELRN7X
t:you chose to	<KDNIh
t:you do not	.L8^Jc
t:you down for	?MPKXJ
t:you for the	DHWL=a
t:you for your	TG?KXL
t:you have #	TKjJ>2
t:you have a	5I4_Za
t:you have the	PEM>4[
t:you have to	JMP9a5
t:you have until	aHA_K7
t:you let me	dOHIQ:
t:you moved out	GN?NJb
t:you must have	6Lp<0;
t:you must tell	GN9T[?
t:you need to	h]EBK3
t:you no later	8OYa5O
t:you on {x}	5LaJ5_
t:you order by	ENFJ@d
t:you owe by	bOONIB
t:you owe us	aNILG@
t:you paid on	5NJOFo
t:you pay by	cMNNOB
t:you pay the	^KII_5
t:you should see	9MINHh
t:you sign on	KH@NM^
t:you sign up	FNII=b
t:you sort it	fJIL<:
t:you tell us	?YBe@D
t:you that the	TN>K=a
t:you through to	=MQICV
t:you told us	JNDLGe
t:you up to	_IVE>9
t:you want to	NLec69
t:you will be	RBbKGB
t:you will have	=NYMFa
t:you wish to	WLg??9
t:you ¤ #	*?1C>}
t:you'd like to	[IWa<E
t:you'll be paid	/DDMKq
t:you'll have the	8OWKDb
t:your # month	@KtKH.
t:your account :	>eHLIC
t:your account by	/FAE[f
t:your account on	aI4@DR
t:your assessment is	fNNOP;
t:your bank account	1^[NSG
t:your bank by	3C?H7u
t:your bank on	aa5IB6
t:your bill of	Z;IOOZ
t:your breakdown cover	:IRLMV
t:your card by	Q<6H=[
t:your card on	VRCQ:N
t:your card will	c[ILJ7
t:your contract ends	NOdFN>
t:your form of	GMIOLa
t:your free month	aB7DDa
t:your free trial	CYcLJ7
t:your instalment are	fIKNF>
t:your instalment of	9LNOOh
t:your lease is	TMaOLD
t:your letter of	LN?NLb
t:your membership runs	OOfHN;
t:your new plan	=jCML6
t:your next bill	:?HOJm
t:your parent portal	aEKNKD
t:your payment of	<AEFLj
t:your plan renew	?MSaAG
t:your policy renew	@IPLNU
t:your policy runs	OOaOO@
t:your policy will	XI<@J_
t:your premium by	[MaOI9
t:your premium of	BLLOOa
t:your salary on	5[<OK[
t:your saving account	[^=MJ=
t:your season ticket	PMaCJD
t:your state pension	GLFOFb
t:your subscription renew	7f>]H7
t:your tax return	6LEIbO
t:your visa ⏎	MMeON;
t:your wage on	iA>L<=
t:your yearly plan	8ZE_BJ
t:your ¤ #	X4aF5K
t:zahlbar bis {x}	cFFKHG
t:zahlen sie #	bNNLO@
t:zahlen sie so	BIMNNa
t:zahlen sie spätesten	XNCK_:
t:zeitraum betrag ⏎	@IAMDj
t:zone c ⏎	MNVN;Y
t:zu # %	8H8CDl
t:zu entrichten :	_KKLH@
t:zu je #	bEJNN?
t:zum {x} .	;=XA8]
t:zusätzliche ip #	BIMNOb
t:zweite halbzeit .	HLFIaB
t:zählerstand abgelesen am	IL?LHd
t:{x} ! ⏎	aFDJWD
t:{x} # #	@Z6DWX
t:{x} # :	9;W?WM
t:{x} # am	7F;JZV
t:{x} # pm	EJ>M4q
t:{x} # to	HK<IQV
t:{x} # uhr	5;d?SB
t:{x} # ¤	a66HaA
t:{x} # ⏎	3PYIEX
t:{x} . #	Qd:L==
t:{x} . de	?VaJ@D
t:{x} . el	8Z:>;a
t:{x} . first	b<@G4I
t:{x} . from	5g6LAH
t:{x} . if	"BSHak
t:{x} . il	JEaKBK
t:{x} . it	BHVP4U
t:{x} . la	2MK@2i
t:{x} . no	?^<D@Y
t:{x} . pay	rMHLG,
t:{x} . please	QJU>GV
t:{x} . se	?_EPU=
t:{x} . si	ULQaE6
t:{x} . to	ZA:]DI
t:{x} . we	WEXC:K
t:{x} . we'll	5G;GY[
t:{x} . you	aG7[JU
t:{x} . your	S;AH3a
t:{x} . ⏎	85D=ah
t:{x} : #	V7EIQU
t:{x} : paid	iOPPO8
t:{x} : ¤	TF5IHY
t:{x} ; the	gDTI<<
t:{x} ; ⏎	1P691r
t:{x} ach deposit	:KOOPf
t:{x} al {x}	[<WH5J
t:{x} and ending	WFiNL4
t:{x} and renew	JK>aJH
t:{x} and reopen	CLEMDg
t:{x} and should	>K>K:n
t:{x} and the	_C.K1[
t:{x} and we	aIBI<G
t:{x} and your	?L2L^i
t:{x} and {x}	-<,><~
t:{x} at #	4AV9Q^
t:{x} at the	SGFL:a
t:{x} au {x}	Q];Ca8
t:{x} bis {x}	JL<Q<a
t:{x} date :	AN?OKh
t:{x} date due	oNKNC1
t:{x} do {x}	EJHMIc
t:{x} e il	?D;LEl
t:{x} et le	Va<GQ?
t:{x} for ¤	?NG_JI
t:{x} from #	AKGNEa
t:{x} mrs l	JJBNKe
t:{x} pagato il	:JKOOg
t:{x} r #	6DCNHp
t:{x} rt #	DJJNKa
t:{x} so the	4LKNBm
t:{x} t m	?HV?AO
t:{x} to #	DDsNN.
t:{x} to {x}	a5=DRT
t:{x} tot en	=G)>Sh
t:{x} und am	YFBK>W
t:{x} whether you	ELbKMA
t:{x} y el	LW=I6^
t:{x} y la	ZT<F<O
t:{x} {x} #	8^=J0a
t:{x} {x} .	:^MFGT
t:{x} {x} and	UM:K@U
t:{x} {x} {x}	Ez,?-,
t:{x} {x} ¤	@CHMLc
t:{x} {x} ⏎	.hOZ"N
t:{x} ¤ #	X%6DaO
t:{x} ⏎ #	m^KC"5
t:{x} ⏎ account	BKAMCi
t:{x} ⏎ annual	4HFL>q
t:{x} ⏎ balance	eHJNG=
t:{x} ⏎ bill	EK?MGl
t:{x} ⏎ collect	V<@MAa
t:{x} ⏎ cuota	hACNN:
t:{x} ⏎ date	XFCZ9L
t:{x} ⏎ die	?C>F8k
t:{x} ⏎ due	P@0HQT
t:{x} ⏎ ends	@I]I4K
t:{x} ⏎ expir	DHxKF(
t:{x} ⏎ fecha	TF5P@X
t:{x} ⏎ for	AM@NHh
t:{x} ⏎ friday	<GEL<k
t:{x} ⏎ if	KMT;WL
t:{x} ⏎ ihre	KNALIa
t:{x} ⏎ invoice	<MLONh
t:{x} ⏎ last	_SG=U>
t:{x} ⏎ new	SY7MCP
t:{x} ⏎ notice	GKBCIf
t:{x} ⏎ nächste	@KUJW;
t:{x} ⏎ paid	1KAHFt
t:{x} ⏎ pay	cNFNLD
t:{x} ⏎ payment	l=ILD<
t:{x} ⏎ period	@H5LLp
t:{x} ⏎ please	VMJI[?
t:{x} ⏎ période	JM;MLj
t:{x} ⏎ receiv	6MMMFm
t:{x} ⏎ reminder	ALLOOb
t:{x} ⏎ scadenza	?9iBEI
t:{x} ⏎ second	^BHJ7Q
t:{x} ⏎ service	9I[K>N
t:{x} ⏎ term	PJ1MBh
t:{x} ⏎ the	J@VHSP
t:{x} ⏎ to	1Dq@B5
t:{x} ⏎ tuesday	)EIK3z
t:{x} ⏎ u	FEAK;m
t:{x} ⏎ valid	=EwGA-
t:{x} ⏎ vencimiento	E;XIEQ
t:{x} ⏎ vertragsende	GEl>D7
t:{x} ⏎ you	TG1WRU
t:{x} ⏎ your	6H[K;S
t:{x} ⏎ {x}	Ns1D+1
t:{x} ⏎ ¤	PN@HHP
t:¤ # !	;I>L9o
t:¤ # #	@<WIIa
t:¤ # .	bL:P%R
t:¤ # :	iY;WA1
t:¤ # a	PaUK/H
t:¤ # and	aN/IWG
t:¤ # are	]JSJ=H
t:¤ # at	YG?MDP
t:¤ # back	4HEJ9p
t:¤ # before	eI@IIA
t:¤ # cad	AGGMMf
t:¤ # cash	4D[LFX
t:¤ # clear	AJJNKb
t:¤ # come	Ka1HHP
t:¤ # deposit	SKHJ=T
t:¤ # due	HC9J;c
t:¤ # each	]R=G;H
t:¤ # excl	5[?KMR
t:¤ # for	W:)RIY
t:¤ # from	W[7??I
t:¤ # goes	OP9MJV
t:¤ # has	aEBG8P
t:¤ # if	bF@S2H
t:¤ # in	U<5FaP
t:¤ # is	^T9F6N
t:¤ # iva	3YTEDO
t:¤ # last	CJFKIa
t:¤ # leav	Y]HLL:
t:¤ # must	eJHY=*
t:¤ # niet	ZKE=JK
t:¤ # now	gBDOL<
t:¤ # off	;C0JEr
t:¤ # one	TF8MLV
t:¤ # op	O::ADZ
t:¤ # open	gJDI@:
t:¤ # or	aLHI=L
t:¤ # over	WFJK=R
t:¤ # payable	AFcLLY
t:¤ # per	TA^?BJ
t:¤ # please	kMMLD7
t:¤ # plus	TW<MGP
t:¤ # pp	EGIMDd
t:¤ # reach	BGUJEb
t:¤ # reduc	bOOOO@
t:¤ # reward	=JeNN<
t:¤ # should	MHGL?a
t:¤ # so	XMGM@R
t:¤ # that	3FJMHo
t:¤ # the	G>IMHa
t:¤ # this	[K?I?Y
t:¤ # through	aI<I@E
t:¤ # to	jGPZ+:
t:¤ # uiterlijk	hKMMM:
t:¤ # until	8D5LGo
t:¤ # usd	aGJMLH
t:¤ # vencimento	aHNPPE
t:¤ # want	QDKLb5
t:¤ # was	SP9HCU
t:¤ # when	aDEH^7
t:¤ # which	=V@E:h
t:¤ # will	=_FK?V
t:¤ # with	SX8KFP
t:¤ # within	QJ9MBX
t:¤ # wordt	e8GMKA
t:¤ # you	7GAL;o
t:¤ # {x}	>ObF[O
t:¤ # ¤	/R0EDv
t:¤ # ⏎	TRLD1a
t:¤ . das	BCD=Gh
t:¤ . die	P^?GJI
t:¤ . er	g8HLGA
t:¤ . se	ZQGPH:
t:¤ . ⏎	a5L70U
t:¤ al mes	<cLEAH
t:¤ am {x}	p=HMM3
t:¤ ante del	VIH;CT
t:¤ au plus	ZJ??CO
t:¤ avant le	^FA=EI
t:¤ bei lieferung	gGGON;
t:¤ bis zum	AFaHCS
t:¤ en troi	K8LLL[
t:¤ fällig am	eEKOM?
t:¤ hasta el	YDEF_@
t:¤ jeweil per	?bJMK@
t:¤ le {x}	S=@]<N
t:¤ par mois	<VES@U
t:¤ pour le	eFNNN=
t:¤ wird am	AbLNO@
t:¤ ⏎ bezahlt	CFENMa
t:¤ ⏎ bitte	aNLKJB
t:¤ ⏎ chèque	>NOPOb
t:¤ ⏎ der	?LEJEa
t:¤ ⏎ fällig	]-3L=M
t:¤ ⏎ fälligkeit	W?ELFN
t:¤ ⏎ scadenza	Gf7KM6
t:¤ ⏎ vencimiento	TY/JKK
t:¤ ⏎ à	hIHGE;
t:¤ ⏎ échéance	ZW)JIG
t:ª parcela :	aHNPPE
t:ª rata entro	cJJJBA
t:à # h	ID3;V[
t:à # ¤	?V^O:J
t:à compter du	:BTF<d
t:à partir du	6QFC7k
t:à son terme	FJgJH9
t:è fissata per	KFHGl5
t:über # eur	?aKNLT
t:über # ¤	S9aDHG
t:über einkommensteuer #	HMFOMb
t:überweisen sie den	dHIH>I
t:übrigen termine :	HLFIaB
t:द न क	ZC?G?M
t:न क :	ZC?G?M
t:ल द न	ZC?G?M
t:⏎ # #	T--FCW
t:⏎ # %	aB2E=P
t:⏎ # .	CZ=G+W
t:⏎ # a	@[aI>F
t:⏎ # b	CHmMA4
t:⏎ # e	c/-E8I
t:⏎ # kr	eMFME<
t:⏎ # mo	DIGLFg
t:⏎ # more	iKLON9
t:⏎ # nd	U]DG>F
t:⏎ # of	cCBNN@
t:⏎ # th	eFMON<
t:⏎ # week	5I7K]R
t:⏎ # x	BMENHd
t:⏎ # {x}	kX"F<8
t:⏎ # ¤	k(2CFC
t:⏎ # ª	[8AJ?X
t:⏎ # º	Wb>I@7
t:⏎ a second	dNNOO<
t:⏎ abrechnungszeitraum :	CL@MEi
t:⏎ account #	DOLOOa
t:⏎ annual meet	BJGM2n
t:⏎ art .	CFDEaJ
t:⏎ at the	8MHNGl
t:⏎ auszug aus	LLDIJa
t:⏎ autopay schedul	;jAHF8
t:⏎ balance of	AMGOJd
t:⏎ balance ¤	cINOMA
t:⏎ bill date	LH5IDc
t:⏎ bill period	EM/LKt
t:⏎ bitte zahlen	aNNLLC
t:⏎ bitte überweisen	hNIKH9
t:⏎ book #	FMAOBh
t:⏎ book by	?LaI>O
t:⏎ book for	JOHOCd
t:⏎ can you	KODDd<
t:⏎ chèque n	>NOPOb
t:⏎ clos :	:LEOAo
t:⏎ clos for	ENBO8m
t:⏎ contract period	LNaKLC
t:⏎ could you	mNIMA2
t:⏎ cover :	HLdMI=
t:⏎ cover from	KL>MMd
t:⏎ cuota #	h;@MM<
t:⏎ dagteken :	HMGOKa
t:⏎ data :	DJFNKc
t:⏎ date :	"C"GQ~
t:⏎ date de	?LDNEh
t:⏎ date due	_I>IZ.
t:⏎ date issu	JNGNMa
t:⏎ date limite	YBS^F3
t:⏎ dated :	:KDMFp
t:⏎ datum :	9J?J>z
t:⏎ datum splatnosti	cF@D@A
t:⏎ dd :	?LGM@b
t:⏎ delinquent after	jJ<MK3
t:⏎ delinquent if	bNKNL;
t:⏎ deposit of	dNLON=
t:⏎ deposit receiv	:MOONg
t:⏎ deposit ¤	bHMM?A
t:⏎ der am	FNHNJb
t:⏎ der betrag	MW@KEL
t:⏎ derrama #	Zb:MF2
t:⏎ die rechnung	?KNONc
t:⏎ direct debit	6VGLFZ
t:⏎ dob :	IMENHb
t:⏎ doc no	>MJONe
t:⏎ done on	MNFOMa
t:⏎ du {x}	KN<OMf
t:⏎ due :	ZS"=q"
t:⏎ due by	NCAJ4[
t:⏎ due date	V<9GZJ
t:⏎ due on	jLDLD9
t:⏎ effective date	BL9MKh
t:⏎ elterncafé :	CHDKaG
t:⏎ en la	BIEK9m
t:⏎ ends :	FCdIA?
t:⏎ ends on	AJYK5O
t:⏎ facture #	:LJMGf
t:⏎ factuur #	?KINMd
t:⏎ fait à	HJ?K;g
t:⏎ fattura #	GLJNMa
t:⏎ fecha :	.FAJCv
t:⏎ fecha de	IQ,C[R
t:⏎ fecha límite	iEJCM7
t:⏎ fees are	dOOOO<
t:⏎ fibre #	EJFNGc
t:⏎ final balance	eKLOJ;
t:⏎ final payment	D>KNN^
t:⏎ first day	;F?L=j
t:⏎ first half	L?MNGY
t:⏎ first instalment	EaOOO?
t:⏎ first lesson	2EHMcG
t:⏎ first payment	X3IMJP
t:⏎ flat #	^H1K9U
t:⏎ for the	@M8NKl
t:⏎ from {x}	;HeH9A
t:⏎ fällig am	XQPD,C
t:⏎ fälligkeit {x}	bIKNK?
t:⏎ gültig ab	MJ>NJe
t:⏎ gültig vom	NMfNM=
t:⏎ half term	CNCMDh
t:⏎ half yearly	;AMMMj
t:⏎ if paid	vMILH)
t:⏎ if the	fK?J>C
t:⏎ if we	fM_@K,
t:⏎ if you	4J6M[X
t:⏎ ihr vertrag	NL3LMm
t:⏎ il contratto	KKDJFd
t:⏎ il suo	@BLG]O
t:⏎ il tuo	<=VD<T
t:⏎ in de	JMFN:l
t:⏎ instalment #	aAMNLC
t:⏎ invoice #	?KJMJd
t:⏎ issue date	QLANGa
t:⏎ it was	JODOKb
t:⏎ it'll be	@CDLHg
t:⏎ las clas	FF:KdF
t:⏎ las obra	IIGLAb
t:⏎ last date	[H3I_:
t:⏎ last day	J=W:aF
t:⏎ maturity date	:KaJBE
t:⏎ member #	GJ@MMb
t:⏎ meter read	LNINBa
t:⏎ mit der	LMRLd;
t:⏎ next inspection	>B@G[S
t:⏎ next payment	J6FMG]
t:⏎ next service	=>cJKA
t:⏎ notice date	FLCGJg
t:⏎ notice of	IJDDLc
t:⏎ office clos	7KBI7s
t:⏎ office hour	AOLOLc
t:⏎ onze monteur	LLJLaC
t:⏎ op {x}	=C9HTY
t:⏎ page #	CLCNLe
t:⏎ paid by	7JKNNj
t:⏎ paid to	AOCONe
t:⏎ pas de	DMCKAd
t:⏎ patient :	IMFOJb
t:⏎ patiënt :	INIOJa
t:⏎ pay by	~LKML"
t:⏎ pay date	/LGNLq
t:⏎ pay period	?M@MMj
t:⏎ pay ¤	kGKNM8
t:⏎ payable by	qNMON/
t:⏎ payable in	iNLMN6
t:⏎ payable on	tMKMN,
t:⏎ payable to	0MLNMp
t:⏎ payment date	:JNOOg
t:⏎ payment due	[8FJ@M
t:⏎ payment must	~KKEA"
t:⏎ payment receiv	@JNNN^
t:⏎ period :	GKCKGa
t:⏎ period of	<FIIF_
t:⏎ period {x}	@I"IK~
t:⏎ periodo :	8N4NHt
t:⏎ periodo facturado	ILHNMa
t:⏎ pick up	>G6J[Q
t:⏎ please disregard	ANNOIa
t:⏎ please let	aNFJY:
t:⏎ please remit	cNLNKC
t:⏎ please return	>OD_OB
t:⏎ policy effective	HN8NNk
t:⏎ premium ¤	fJENN>
t:⏎ promoción válida	KM<MLf
t:⏎ ps :	BK<ICd
t:⏎ période :	KLEONb
t:⏎ quarter #	_K?NHJ
t:⏎ r #	W48JET
t:⏎ re :	?NIOIb
t:⏎ receiv by	@LONKb
t:⏎ rechnung #	@MLNNc
t:⏎ record date	ANHNLc
t:⏎ ref :	IN@NHe
t:⏎ remain balance	eOOPO=
t:⏎ reminder :	ALLOOb
t:⏎ ren #	9FXHEQ
t:⏎ renewal date	>Hf=G>
t:⏎ second half	aGEIEC
t:⏎ service date	-Eg@8E
t:⏎ service from	MO>ONe
t:⏎ service period	KM>NMa
t:⏎ start :	IKGN?k
t:⏎ start {x}	DKpMK0
t:⏎ statement date	<MINKl
t:⏎ statement period	NOCNNa
t:⏎ suite à	=EEKFk
t:⏎ summer term	VJ?LHQ
t:⏎ tax year	FL2LHl
t:⏎ tell us	HMHh@=
t:⏎ term #	@KRMGY
t:⏎ term :	^FWJ??
t:⏎ thank for	<GLNKf
t:⏎ thank you	:JENHm
t:⏎ the balance	^MKON@
t:⏎ the committee	WK?M;S
t:⏎ the court	:JCNDl
t:⏎ the new	JJ<OJk
t:⏎ the next	8bEL6Q
t:⏎ the office	IOLOGa
t:⏎ the payment	:JMOMe
t:⏎ this certificate	NOdOM<
t:⏎ this is	ANKOJa
t:⏎ this visa	MMeON;
t:⏎ tip :	JKDLCd
t:⏎ to reach	jMEE7D
t:⏎ total amount	tNNOM,
t:⏎ total ¤	eENOO<
t:⏎ trip date	<LdMGA
t:⏎ uiterste betaaldatum	iBJKK8
t:⏎ unles we	[KCJZ;
t:⏎ use by	=IMG7b
t:⏎ valable jusqu'au	KMjII0
t:⏎ validity :	AFVF:R
t:⏎ vertragsende :	BFV?EP
t:⏎ vom {x}	MO?MJd
t:⏎ votre abonnement	KMaJKC
t:⏎ votre ligne	HFENHc
t:⏎ vous avez	QKU<VG
t:⏎ we are	NICK=c
t:⏎ we can	^L=KZ?
t:⏎ we have	?LEMCj
t:⏎ we hope	BMNNBe
t:⏎ we need	kMCA>9
t:⏎ we receiv	@MOPOc
t:⏎ we will	@hPHBL
t:⏎ we wrote	FLKONa
t:⏎ we'll be	JMJO8j
t:⏎ we'll collect	PaMNG;
t:⏎ when :	RG<HTO
t:⏎ wir bitten	fMLJH@
t:⏎ you are	=LaI&[
t:⏎ you can	QH;PVU
t:⏎ you have	cJIES?
t:⏎ you may	KLNAg8
t:⏎ you must	OL5Gj>
t:⏎ you told	JNDLGe
t:⏎ you were	]O=NMN
t:⏎ you will	9F=NIl
t:⏎ your bill	CMGOKa
t:⏎ your first	KC<NGh
t:⏎ your last	:e=JBN
t:⏎ your lease	CMjOK=
t:⏎ your membership	AKGFLa
t:⏎ your next	3[5Jl9
t:⏎ your policy	=FVILR
t:⏎ your present	MNdON>
t:⏎ your ¤	TEbMM6
t:⏎ zahlbar bis	XJ@GFP
t:⏎ zeitraum :	JN>MHf
t:⏎ zeitraum {x}	DK<KKg
t:⏎ {x} #	T;iIB9
t:⏎ {x} to	:JEL@b
t:⏎ {x} {x}	ef+E8/
t:⏎ {x} ¤	lJPPP4
t:⏎ ¤ #	mY)C98
t:⏎ à compter	FNHMJc
t:⏎ à partir	GMKNNa
t:⏎ à payer	fKFHH<
t:⏎ à régler	cLJLH=
t:⏎ échéance :	f<LKH0
t:⏎ échéance du	>HJNMa
t:⏎ échéance {x}	};=NN%
t:⏎ जन म	CLLMKa
w:!	BF-0Xm
w:%	U<G=)i
w:.	SELGSa
w:?	~E(?H/
w:aa	7EHK>k
w:aangifte	?K:DTZ
w:aanslag	VG?FAY
w:aanvullende	=DT;CW
w:ab	N^5EFT
w:abara	@NTNGW
w:abbiamo	=A5;;t
w:abbonamento	A<S;:Y
w:abbuchen	3=GEGl
w:abbuchung	_UE9=4
w:abc	7E[I@M
w:abende	6G=H6n
w:aber	WFbD,K
w:abgeben	UGR;MO
w:abgebucht	,s7AA;
w:abgegeben	HN<M<i
w:abgelesen	AJDLIh
w:ablauf	RBXJ/R
w:able	KIW?5O
w:ablesung	ED?L@j
w:abo	OBgFU;
w:abona	iJ<?:K
w:abonado	3ITOAc
w:abonar	aGH?6J
w:abonará	L=<C;a
w:abone	jGJFC6
w:abonnement	KHM[0V
w:abono	86pK1S
w:about	&<Q=Yf
w:above	[CX@*N
w:abre	8BOE5c
w:abrechnungszeitraum	=H9HBq
w:abri	:J=:i?
w:abroad	UJ;C[V
w:abschlag	NbBICD
w:abschnitt	LM@F_G
w:abzug	hJ@ECB
w:acaba	M;y7R"
w:accept	T>KOj/
w:acces	QEm>.9
w:accesso	IN>K5p
w:accommodation	=C_ETQ
w:accord	=ILG]N
w:account	cN>JEL
w:accreditato	6?A<;r
w:acct	G]@NHK
w:accè	@]9Ja@
w:ach	.<ELFu
w:achetée	AG?OHi
w:achterberg	aN=LJY
w:acompt	qQDID*
w:acquitter	kKBAB8
w:acros	_D6GAS
w:act	ENINLb
w:action	G^7@JW
w:active	=G^D?I
w:activity	>K;JGl
w:actual	8>aA8[
w:ad	]@TY=?
w:addebitata	<Z?J=S
w:addebiteremo	<^QTB;
w:addebito	0xA@:-
w:added	2O?C4s
w:additional	SCVE:R
w:addres	,Da;I^
w:adeyemi	<i7F9H
w:adhérent	GLELKa
w:adhésion	CD>QYY
w:adjust	CMBMCf
w:adjustment	??GGKf
w:administration	PE;GEa
w:admission	VI<B8h
w:admit	4CbG7J
w:admitt	FIBK>k
w:adult	;B^G9N
w:advance	j?IA2D
w:af	ApYOW"
w:affect	=G6LFp
w:afgeschreven	SQ3?OQ
w:afgesloten	WI<EXL
w:afgesproken	<AmHB4
w:afschrijv	,r9B:>
w:afspraak	CJ@Bq1
w:after	SEa=?M
w:afternoon	=MENaG
w:afterward	ACaA6W
w:ag	QJ;KFa
w:again	EBH>Ff
w:against	aDQEMA
w:age	?J8I>j
w:agenc	EDBK=j
w:agence	UK^<;E
w:agency	]FcBS3
w:agent	BEO@J^
w:agm	OB2ASX
w:agre	aJ[?,B
w:agree	PM?IZM
w:agreement	9EgRBO
w:agua	]:MB3_
w:ah	<CP@WT
w:ahorro	N;>B:g
w:ai	UIS?:]
w:aid	B:Z@aG
w:aids	DLcJHH
w:airline	?MAJEe
w:alarm	NFB<]Y
w:all	HDG;Gf
w:alla	@5b=KJ
w:alle	E8/7rM
w:alleen	/<RJUV
w:allegato	cF5:NI
w:allergi	<NGHh9
w:allgemeinen	IL?GCf
w:allo	C@aKQD
w:allotment	RJZI?J
w:allow	J;YA,W
w:allowance	:JAKBl
w:almacén	DGANFh
w:along	NA9HPZ
w:already	8B"9D~
w:als	]LVX8B
w:also	UGRL]:
w:alta	<>@KGk
w:alter	EIJLFa
w:altijd	6b=KFP
w:altri	SST3.Y
w:altrimenti	TBRa=B
w:altro	EZhU<(
w:alway	^H=Y:N
w:ambulance	[K=MF[
w:amend	FM@NJi
w:amount	_@;F9W
w:an	T@IDVQ
w:anche	&5EaF^
w:ancora	/IW)O^
w:ander	5Z?kEG
w:andere	V@U;TH
w:anderen	=e4A=T
w:angekommen	7H:?9s
w:anmeldung	6E+;pF
w:anneli	/]KI<W
w:anni	;:^@MM
w:annika	DKDM9m
w:anno	2E]YCI
w:announc	?L;NJi
w:annual	BWBKbJ
w:annuelle	HPK;NV
w:année	/[^.UE
w:another	@TmaE7
w:anruf	HMQaC;
w:ans	2>]:^C
w:answer	;E->5w
w:ante	V0OYg2
w:antelación	=CXL:V
w:anterior	;=?EAn
w:antiviru	BLaKBF
w:antrag	9EW1cA
w:anträge	AH>DcB
w:antwort	2I6RVZ
w:anual	ODaMCD
w:anualidad	Ca^B?D
w:any	G9?HgQ
w:anybody	PL_L<G
w:anyone	^I6;^C
w:anyth	Z8H8aD
w:anzahlung	aGBG>L
w:aperti	EE>E=l
w:apertura	@K=GXX
w:apk	3CHA9e
w:app	Y5RYT5
w:appareil	?LOH_G
w:appeal	A<35pA
w:appear	MH1DO[
w:appel	b??K:D
w:appli	MAaC9Q
w:applica	@LLBYQ
w:applicable	=@<LLm
w:applicant	9M@KBh
w:application	K@C<T[
w:apply	2Ea:UT
w:appointment	:ANAWU
w:approv	F76AKo
w:approval	>IdL?D
w:approvato	KNJNAa
w:apr	^A6E;L
w:apre	E=3Z,i
w:aprobó	<G>K6r
w:aprè	T3a["D
w:apt	:KOJ?e
w:aquí	UI:aQ@
w:area	=JOL5l
w:aren't	=JKC;d
w:arequipa	BG@LEh
w:around	<NFD(o
w:arrangement	aBQH?I
w:arrear	@X5@;a
w:arrendamiento	FLjFE:
w:arriendo	AJaaC@
w:arriv	R@*A)x
w:arriva	SCgC;@
w:arrival	Q6)Cn9
w:arrivata	SA;VCX
w:arrive	P7X;2]
w:arrivera	C?[LJW
w:art	B<VM^G
w:ascensor	XECE7]
w:asciende	FLJNIb
w:ash	:LAK>n
w:aside	VMNK4P
w:ask	N>OC_H
w:asked	KC@H'f
w:asking	@J7;5l
w:asks	cH7Z=D
w:assembly	@J:LR]
w:assess	VC<I?Y
w:assessment	FF:9_Z
w:assistant	LM:NKg
w:assurance	H?QS>U
w:así	N^NK6K
w:atención	D?BKEh
w:atm	7GJLEo
w:attach	fJAGRO
w:attend	T?'>YW
w:attention	@GUHVN
w:attiva	DJb:=T
w:attorney	YLdKE:
w:auch	3;U60h
w:auction	BF0IKl
w:audition	?LCLZM
w:auf	S4UP:V
w:auffrischung	@G?I[O
w:aufhören	GLTb;>
w:aunt	[N>MLU
w:auntie	7HAKdC
w:aura	Ac>IPH
w:aus	"8fT3Z
w:ausgabe	>?PJ?[
w:ausgeführt	?J?MHh
w:ausgestellt	CKENCi
w:aussi	9>KAaO
w:australia	@MOLAd
w:austritt	;H@b<V
w:auswei	NLeJF;
w:auszahlung	#51C1~
w:author	<ICM8n
w:authority	TKhJL5
w:auto	CPGh5O
w:automatic	(f1A>Y
w:automatically	EN?d=S
w:automatico	HW[?GF
w:automatisch	TQR:XF
w:automática	HJXaG8
w:autopay	&sZA;1
w:autr	H=A=;f
w:autre	@J_BEI
w:autumn	J;Qa4S
w:aux	HMJ8Fa
w:available	N>UB>U
w:avant	R0RZX>
w:avanti	DLa?EG
w:ave	aLeLE4
w:avec	Z8>M[J
w:avenue	ENHNGb
w:avis	F@O]9O
w:avise	9KQBh8
w:aviso	>9B].g
w:avoid	OAQdQ;
w:avon	8B7EWa
w:avviso	X?IA9a
w:avíseno	9M9hL;
w:award	B@SDNW
w:away	G7OFKa
w:año	ERIh1J
w:años	MJaD1N
w:b	E4f<]E
w:baby	A?,D@s
w:bachelor	@LAM?f
w:back	59R>jW
w:badge	M<n:5>
w:bags	:M9L:q
w:bail	>>WQ2W
w:baja	L:a]3B
w:balance	VEZF9S
w:balie	WHR<QK
w:ballot	2G.EjM
w:banco	FaK86U
w:band	lD=I+B
w:bank	a[5>>P
w:bar	O?;>N_
w:barca	?I_T8=
w:barcode	0M>MDo
w:barn	EJBI<c
w:barrier	CJMI@Y
w:base	3?OB8l
w:based	[K3MHh
w:basic	?IYG]>
w:basta	SPRi.2
w:batch	9H<J<p
w:bath	:IaK:V
w:battery	;GaIXA
w:bay	.^LUNM
w:bb	AMCNLe
w:be	aJVEJE
w:beach	BJUM?]
w:beantragen	THS<FT
w:bear	XI/HO[
w:because	BSaTAL
w:becom	]GSH@J
w:become	6GbDVK
w:bedarf	DMaEKE
w:bedingungen	JJ<YE]
w:bedrag	[L)7/^
w:bee	SK=Je=
w:been	AB?IHm
w:beforehand	bLZKH:
w:befristet	:HQ<,_
w:began	N?2F>m
w:begin	;:TLPX
w:beginn	@aW@TJ
w:beginnen	[[CHV<
w:beginnt	@IEI@f
w:begint	B@GEdC
w:begleichen	sEX?F,
w:beglichen	?KBFDh
w:begonnen	A@PXAU
w:begun	TCNF>P
w:behandlung	7KANJp
w:behind	MBh@LF
w:beim	C>DK^L
w:being	a6YM'G
w:beitrag	7S=B>k
w:bekommen	-HCAWg
w:bel	9F7XAg
w:belastung	@=ILJd
w:bell	_I?H8I
w:bellinzona	[H9F@Q
w:below	Q[4WQE
w:benefit	H=dE8N
w:bent	&WNZa>
w:bereit	;CLD?c
w:bericht	CE;>4p
w:berth	gCO[65
w:bescheid	TA<RaD
w:besprochen	F;ZDZJ
w:best	3IAD;i
w:bestätigen	>HYDNQ
w:betaal	nG;N/8
w:betaald	j7PB+D
w:betaaldatum	N:@DDZ
w:betaalt	hXA7I>
w:betal	IZbB3B
w:betalen	_8MI@J
w:betrag	ad24L@
w:betreff	CIHKGa
w:betrifft	DH>DCi
w:between	CF0HYf
w:beurt	>>:Hg=
w:beyond	/FiD0E
w:bezahlt	3=XP8i
w:bezwaar	<G56_]
w:bicycl	5L:Lj?
w:bicycle	;KFJaV
w:bien	h5*:FQ
w:big	<M9KFj
w:bijna	CBbKFC
w:bike	;WYD]H
w:bilbao	:B?IAm
w:bill	dD@F=T
w:billet	;@?>ZX
w:bimestre	EMENLd
w:binnen	Z7RPSA
w:bins	<C6K@p
w:bird	MD5J=a
w:birth	?LBMRk
w:birthday	?GSG-]
w:bis	D;SQSX
w:biscuit	FHWK<_
w:biscuit's	HH6I@i
w:bisogno	aYST<@
w:bit	YF^BU>
w:bitte	b::Qb5
w:bitten	aE?=a/
w:bizum	fD;<;L
w:black	=G?HZT
w:bleiben	:Hk82G
w:bleibt	N=BON[
w:bles	b[<JD=
w:blijft	LP]?1K
w:blijven	=EaR4I
w:bloccato	<N4EVe
w:block	9E]DZI
w:blood	6B1D]X
w:board	C?-Ba[
w:body	KK=HaK
w:boiler	P:H?NX
w:bolletta	DT>KEa
w:bollettino	e@5F=O
w:bollino	EFXD;Z
w:bond	M8XE0X
w:bonifico	Z:675V
w:bonu	/BAAYi
w:book	W=J?YN
w:booking	>L:KaO
w:booster	8GQEg@
w:born	BH>IDp
w:borrow	VGW=;M
w:both	aDN@d3
w:bottl	=J>EOd
w:bought	Q2IBG]
w:bound	4N5bUP
w:bowl	MKVD7Z
w:box	0OoaH@
w:boxe	1AUEWQ
w:boîte	^S893c
w:branch	8BBESn
w:brandt	RI@LF[
w:bras	AIEK:f
w:brauchen	MOHab5
w:break	;@GaeD
w:breakdown	2BiEG?
w:breakfast	PG5INZ
w:bridge	3D?G;l
w:brief	-=TJN^
w:briefje	:DQaT=
w:bring	g714aD
w:british	9DKFXa
w:broadband	;aZH7T
w:broker	Y<9EaM
w:brother	7LDJ9m
w:brought	PA=HQa
w:btw	=OHH=c
w:buchen	[n7XA"
w:budget	>KANFl
w:build	V?PF7P
w:builder	HL/E:n
w:built	:J6I:q
w:bulb	RKCL?Z
w:bureau	iI<E6Z
w:bureaux	GK<X@_
w:burial	UNaNL<
w:burn	<HCM:n
w:burst	6J7IY[
w:bus	K3PNBU
w:buse	=GAF;j
w:busines	cAKC:I
w:but	UC4@7j
w:buy	7AJ?7k
w:buyer	LC2E]U
w:büro	OGV>4^
w:c	UCM51_
w:c'est	UOId/F
w:c'è	9JPa7P
w:cachet	@KTa;H
w:cad	@UEMMX
w:cada	;7:@8s
w:cadeau	U@?B3i
w:caduca	38bA9M
w:café	SE6AgE
w:caja	R?P;:a
w:cake	KE7H-i
w:calai	6JKOHl
w:caldaia	?K_;LS
w:caldera	EE=J:h
w:calendar	bA/@QM
w:calendario	BD>K?i
w:calendrier	<HCIFi
w:california	FOGOBg
w:call	^@HTAL
w:calle	AJMI?_
w:calçotada	=EAIl4
w:cambia	6UaO=F
w:cambiar	GMAMFf
w:cambio	KKFKb?
w:came	<A+G4~
w:camp	9?*@gJ
w:can	P?II^N
w:can't	<>d8j<
w:canada	G>a;6M
w:canal	<DCHYY
w:cancel	7N8ra8
w:cancelaremo	vKD8>*
w:cancell	P6BT5d
w:cancellation	J@,cSO
w:candidat	VN?KCT
w:candlelight	?H>D9j
w:cannot	XHrB/.
w:canone	?d1=.V
w:cantidad	hJAIB>
w:cantine	SH?C=V
w:capital	><;GGi
w:caption	JcG]I4
w:car	2U]UaA
w:card	DRZI:R
w:cardio	LLKMGa
w:care	D@i8EG
w:caretaker	FL;CaP
w:carga	3i4<9S
w:cargará	ZT=E?G
w:cargo	@aT:IE
w:carico	JM?LFc
w:carol	4GU@@h
w:carri	<X?RaV
w:carry	?DjeP1
w:carta	*xM>'E
w:carte	DMU)NV
w:cas	9ID0Qf
w:casa	3A76qK
w:case	K83b:_
w:casella	GL]@GI
w:cash	m7.<"S
w:cashback	:IAOLk
w:cashier	ZK;J7Z
w:caso	2WINVS
w:cassa	ZFN<QE
w:castle	DL]I>J
w:ceas	7DuD?,
w:cease	0B}I7&
w:celebrada	BKEMIb
w:cellar	;H9_<V
w:cemetery	GJEI@a
w:cent	7FEV7i
w:central	VAOTW@
w:centrale	:@e;0O
w:centre	8FC<Re
w:centro	=C:EVZ
w:ceremony	>K@LXT
w:cerrada	CG?J@h
w:cerrado	>D8C9p
w:cerramo	^F:L=S
w:certificado	BL>a@Z
w:certificate	1Ad<IL
w:certificato	DHJI7b
w:certify	6J?J?p
w:cessa	EHlHG5
w:cessera	G@bA@E
w:cesserà	@F^E9L
w:cette	cI0IRG
w:chacun	=j9B@F
w:chair	KE8GSU
w:chambre	DK=I_I
w:chang	:PM0fS
w:change	426;{H
w:chaque	5T8:Ya
w:charg	Al<Y0M
w:charge	fH>S>H
w:charity	?H5Iea
w:chat	8J;CYd
w:check	MEL:?b
w:cheer	:FHJAj
w:chequ	]c8AS2
w:cheque	bM89GL
w:chez	);<NW^
w:chf	ZWW69F
w:chi	36LY8b
w:child's	UEXG>P
w:childcare	VMcMD<
w:children	>ITKCY
w:chimney	:IE>?i
w:chinese	JM=NaG
w:chiude	=QeB/I
w:chiusa	8J:F:n
w:chiusi	KJDLDc
w:chiuso	LE7@6r
w:chiusura	DI=K=i
w:choir	YGZG7I
w:choose	%>a9k8
w:chp	>IDK:m
w:chrg	DKJNKa
w:christma	NV/@%f
w:church	QH8J;[
w:chèque	_S.84N
w:ci	SP:GUT
w:cialde	IKcJ?C
w:ciclo	IKaLEI
w:cierra	68c=1T
w:cimitero	FN;H3p
w:cinco	4>Z?5V
w:cita	7:@DFj
w:citation	XNaJB=
w:citizen	TM?C_D
w:city	?E5J>s
w:civil	AJ@LaF
w:claim	0PN9jU
w:claimant	DF@CVa
w:clas	B:X:RR
w:class	]H5H8a
w:classe	>G=ANa
w:clause	NHKL@X
w:clean	NBEJ7c
w:clear	l;8;7J
w:clearance	2GKG@c
w:clerk	XH8D/d
w:client	c?KPHD
w:client's	AN<MFg
w:cliente	?CP@NZ
w:clinic	*C<Ca_
w:cliënte	>A^C:P
w:clock	IK<K^O
w:clos	P=LAQY
w:close	R6OgU9
w:cloud	;AgD7C
w:club	E7ITZQ
w:club's	AKaLDG
w:clubhouse	JH<JhC
w:co	[9LDYB
w:coach	T=*5N^
w:cobertura	M;a?4O
w:cobran	]D<M<V
w:cobrará	2]NIAS
w:cobro	Y_>ED;
w:code	;9T8PZ
w:colin	EH=J5j
w:collect	Kz+AQ;
w:collection	RZ=8DS
w:college	dFaI3<
w:colour	5IUD7g
w:com	K>X=NO
w:come	TTa<JE
w:coming	N7XJTL
w:comité	BGHZh5
w:comme	N^TT]7
w:commenc	0ATF=^
w:commence	9F6FXa
w:commencement	>H8LAr
w:comment	6I1@sA
w:commission	0CDE>m
w:committee	KD28W_
w:communication	bE:C;P
w:communion	HMKOEb
w:community	=G?HWZ
w:como	XTQS"G
w:company	CD5?;s
w:compañía	CEBU8c
w:competition	=L@HXV
w:complaint	PI<H9b
w:complet	/B]G1_
w:complete	VG2;aJ
w:completion	[CSG>K
w:compra	;DZ?>T
w:compreso	[RSeC*
w:compri	>G^D_;
w:comprobante	;FAAaT
w:compte	Kc<T7E
w:compter	CAL?aT
w:compteur	DF=@]S
w:comune	=DQB=h
w:comunidad	WXTF;I
w:con	BOW?NQ
w:concedida	0E_HJj
w:concern	8M=JCr
w:concert	=?5CQc
w:concessione	BGeH;D
w:concierto	JIGJaC
w:conclud	:EsE>1
w:conclude	@HbIBF
w:concluye	B6dB@E
w:condition	BDT>Ha
w:condizioni	@U9WAc
w:conexión	7G]KNZ
w:confermiamo	EG=Kh<
w:conferr	@J>M@h
w:confidential	AH7IAl
w:confidentiality	HMBKLb
w:confirm	LC#D^[
w:confirmation	?E@E<i
w:conforme	<=0NOi
w:congé	9EVO4[
w:connection	DGVK@[
w:consegna	DD?J>j
w:consent	1Kb;cB
w:consommé	KNGOMa
w:constaté	dCFI<F
w:consular	eLCJZ4
w:consult	@MaJAU
w:consultation	LH7J=d
w:consumer	;NJIaV
w:contact	.GLHW]
w:content	?@MEM^
w:contest	SN<=_]
w:continu	:IHX>_
w:continue	WHgWQ&
w:continuou	=I7IGl
w:conto	@d#Q*[
w:contract	3AiS7L
w:contractor	7L8>6n
w:contrario	/QWKTK
w:contrassegno	?J^H9N
w:contrat	T<aN/H
w:contrato	B7_RKJ
w:contratto	D>]K?P
w:contribute	=F>I^R
w:contributie	iE=T@6
w:contribution	a?2B4U
w:contributo	/JJNHr
w:control	9Y9HYc
w:controllo	@8.9Z_
w:contrôle	4Af5KD
w:convenu	WJaE<F
w:convocazione	?LAMHa
w:cook	AE?JaF
w:copertura	9Ua6SE
w:copi	BG7BjJ
w:copia	DGQ6bF
w:copie	<GRPZJ
w:copre	DWi@C4
w:copy	3CG@Va
w:corn	MK@N;e
w:corner	WFGI=V
w:cornwall	IOJNHa
w:corporate	NJ?IFa
w:corporation	]D5G?P
w:correction	JI=Gk8
w:correo	/GUd<D
w:corriente	?F]?TJ
w:corso	UHl4%=
w:corte	PE=G8d
w:cortesia	YI>Ia=
w:cortile	GICJd?
w:cosa	eaOAK/
w:cost	dG4@DP
w:costi	BH8]A]
w:costo	4[QBJP
w:così	4A4RS_
w:cotisation	4aYFFM
w:cottage	fHHK@E
w:cough	dMTLY7
w:could	l@"==R
w:council	2AMABm
w:count	]?.?]M
w:counter	l<L?V3
w:country	>LaHDK
w:county	JCLH2a
w:coupon	N@*CCq
w:coupée	@B=H4s
w:cour	3@k>X>
w:courier	4F:J:p
w:courrier	5?Ff7U
w:course	&ALD]Y
w:court	P;UCRM
w:couvert	PF[78N
w:cover	HHhK>B
w:coverage	F?i5N;
w:cr	;<KMHm
w:crack	RJcKH=
w:crane	CMEMBa
w:crat	=J4a[C
w:credit	93bC@a
w:credito	@^ZD9J
w:cros	]KEJ>N
w:cross	/H=H@w
w:crown	0BPGfG
w:créneau	LLKMGa
w:cs	:L6J?q
w:ct	LOGNKa
w:cubierta	<IdE<E
w:cubre	4I]?AQ
w:cuenta	_m%)F@
w:cumple	CDhBF@
w:cuota	Re43,X
w:current	E=aCIQ
w:currently	JJDMIa
w:curso	R?[CY@
w:customer	I=TA4[
w:cut	i=";SS
w:cutt	OJAN:^
w:cv	BJNIBa
w:cycle	9?=HIl
w:cylinder	XL>L;V
w:d	5:X?*_
w:d'accordo	EC@E3m
w:d'auto	:J=:i?
w:d'eau	>GYI^D
w:d'effet	@I9M@o
w:d'envoi	?KEKCf
w:d'hiver	GKLL=f
w:d'ici	f1EVN8
w:d'identité	AJYBb4
w:d'office	<KTa@B
w:d'un	OWIVV>
w:d'une	9K8CZa
w:d'électricité	KNGOMa
w:daar	AHB?bS
w:daarna	KTk1O;
w:daarom	YEZG>I
w:dafür	@I5UWU
w:dag	6VU7YK
w:dagen	QDdG=>
w:dagteken	FF=KBn
w:daily	0H4DSq
w:dal	?LFTLZ
w:dall	GHAC?f
w:dalla	5hC@>L
w:dalle	:CJQRT
w:damit	>TOGTV
w:dan	[CdHZ-
w:dana	@K@LDj
w:danach	HX[aC+
w:dance	@F>GAi
w:dank	8FAFFl
w:dankend	C?HMKb
w:dann	^RRaI,
w:dans	[<O[0M
w:darauf	BKHf<C
w:dare	@FL?aF
w:darin	8M=@Fj
w:dark	9>kA@:
w:das	KRXT;J
w:dass	T>BUVM
w:dat	DUO_"S
w:data	:_R>3W
w:dated	KF@G@m
w:datum	J9LWHV
w:daughter	EG9J@j
w:daughter's	UK?MG^
w:davon	_D>]=B
w:days	aCR=MI
w:dazu	?Q9H^Q
w:dd	WA=K?]
w:de	OLI>SZ
w:dead	/BoK:?
w:deadline	P2#KhE
w:deal	8<T?3a
w:dear	SJL::Y
w:death	=L]KIJ
w:debe	f>OP*B
w:deberá	YFU>]5
w:debit	H~:=8.
w:debito	n>;L>7
w:debt	dD5Ca:
w:dec	=HFM?m
w:december	?C@a>c
w:decide	BL9@9j
w:decir	?AJ[8Z
w:decision	,F<<Lp
w:declan	gFD?JP
w:declar	EK=MHk
w:declaration	<GNDaJ
w:decorrenza	>ASH2_
w:decreto	DKAMBd
w:deduct	Lh<JCD
w:deductible	7IPCC_
w:deduction	_82C1M
w:deed	IH>BF_
w:defendant	=J:F9k
w:degree	>J7F]a
w:dei	K<36Pd
w:dein	>ICA9k
w:deine	;E>48q
w:deinen	:SP?>]
w:del	F4RER^
w:delay	8K7LXk
w:delet	=HZIH^
w:delhi	CIIMHf
w:delinquent	h:1E?F
w:deliveri	=J=K>l
w:delivery	I>MA%j
w:della	=OCOM^
w:delle	Q=5T[S
w:dello	HI_B9V
w:dem	YBPH2W
w:demand	hH?H?@
w:demande	:RO=aG
w:demandé	7UQC<[
w:demeure	aDCGCM
w:den	MUV=VF
w:denise	bI@?[@
w:denn	;DRf2G
w:dental	9DXI*_
w:dentro	?HN9XX
w:dep	??BN9l
w:depart	4IJK^K
w:department	OI4ER_
w:departure	5F6JQ_
w:deposit	c<?C0V
w:depot	EL9JMk
w:depui	MA+U/o
w:derecho	AA_E9M
w:dernier	P6DTBZ
w:dernière	U:^H<G
w:derrama	ge3F7-
w:des	L;>IU^
w:description	6EGJJp
w:descuento	7SHA8b
w:desde	=J=U@g
w:desea	@JZX=E
w:deshalb	TIh>78
w:desidera	8DcDJQ
w:design	CLFNDc
w:desk	]@_N<A
w:despué	L:[^2D
w:detail	DDW@ZP
w:detalle	9G?BaT
w:deurwaarder	aK@E@J
w:deux	W?aD=K
w:deuxième	Z];G?D
w:deve	VB]^)B
w:development	?MaKDP
w:devez	cI?BGF
w:devi	;H5FXh
w:device	A?dMOF
w:devolución	NA:DaK
w:devuelto	1>>LKw
w:dex	HLCGJa
w:deze	I<KTTT
w:diary	VM;I[N
w:dica	9FLXRB
w:dice	;BSX7U
w:dicembre	NY>B@Q
w:dicht	CI6D7r
w:diciembre	;N7>Y]
w:did	(H'A4~
w:didn't	8K:K@n
w:died	BLFMDi
w:dienst	9H?M@m
w:dienstag	:B2AcJ
w:dient	gI[?<5
w:dies	B;o[84
w:diese	SDa?Q?
w:diesem	;Y<?Ua
w:diesen	VKK@b2
w:dieser	aJXG]4
w:difference	X]?J8C
w:dinner	:=1ESg
w:dinsdag	MA2=aO
w:dir	9GZ?BW
w:dire	ZI[a=2
w:direct	"t>?TY
w:directly	ENINKa
w:director	[LBIaD
w:dis	>Ke[65
w:disappear	/8ZEZJ
w:disc	EJdMG?
w:discharg	QF4F9i
w:discharge	WF-?aL
w:disclosure	BK?FEj
w:disconnect	3@ZIFT
w:disconnection	rNGLI-
w:discount	^>N>4M
w:disdetta	MJKa;Q
w:disdetto	SKa@FN
w:dishwasher	<KBLAf
w:display	>KQL;c
w:disponibile	dFJN@E
w:disregard	#KBF>~
w:district	6F7B,u
w:dividend	-LGLDt
w:dni	:H^>UJ
w:do	aRQRV5
w:dob	8C5I;~
w:doc	>MJNMf
w:doce	BB@d>M
w:dochter	RFTJ@R
w:doctor	=KGLRZ
w:document	5D:CdU
w:documento	FF@K<h
w:doe	SC8YX@
w:doen	S538_O
w:does	dF^@,@
w:doesn't	aIQ@[@
w:dog	BIRH>]
w:doing	=M>NJl
w:doivent	[DDCa@
w:dollar	]DFD*S
w:domain	IR]::J
w:domanda	<KV;aF
w:domenica	ME27hD
w:domiciliër	7n/A5G
w:don't	J;J^LT
w:donation	5Y@I7i
w:donderdag	5<;BiB
w:done	99K<Mg
w:donnerstag	HN;N?i
w:donné	=Fh2>M
w:dont	TEJH@W
w:door	MF:EJb
w:dopo	/7aXCK
w:dos	_M8E8[
w:dose	+8O?gM
w:dossier	><O=Za
w:double	.B.Ba]
w:dover	6JKOHl
w:down	Y:U<MJ
w:download	?JcEZ6
w:dr	N::?QZ
w:draft	cV3>S:
w:dran	ZB5@Ra
w:drauf	TJZ@;O
w:draw	[<GDGU
w:drawn	c=8KBJ
w:drei	K:d<c<
w:drie	X:a=8I
w:drink	1GJA4o
w:driv	:Fd>XG
w:drive	AA[?AU
w:driver	ZF=EWM
w:driver's	MN@CQY
w:droit	M:XP2R
w:drop	Y@CHUI
w:dropp	PAPH:U
w:dry	.AT@L[
w:dt	X<8F4V
w:du	HACGEi
w:dublin	AMKM2l
w:due	Y9GC_H
w:dues	^[4?'M
w:dura	>EaP4M
w:durante	DJ;J=k
w:durarán	EI=I?h
w:durata	8By<71
w:durch	DDY]B>
w:durée	@BS:8_
w:duty	SGB@=X
w:dwarka	BHHMHg
w:dès	6PN?TS
w:débito	:o8C=6
w:débité	2mA]B1
w:décembre	G<8CgD
w:défaut	TAZ_66
w:délai	WRWR4C
w:dépense	JLFMMa
w:déposer	bEPAY:
w:día	QEXS=N
w:días	HFe>2M
w:dürfen	fF[Ba)
w:each	f[7CI>
w:earlier	BDV>J]
w:earliest	CH4CX^
w:early	)BDBSj
w:earn	/C]F:W
w:east	C9HH7k
w:easter	>GP@P]
w:eat	BK;GJd
w:ebenso	DOGDJa
w:ecco	aE>KDL
w:edition	>DELGe
w:ee	8E;D8p
w:eee	BIAJBc
w:een	8;SUTS
w:eens	@HACaJ
w:eerst	<e;B7T
w:eerste	^^I9X4
w:efecto	8;F92n
w:effect	8@]?1V
w:effective	K?JC>b
w:eft	aB?J4J
w:eight	7EaB@a
w:ein	Ta>a8I
w:einddatum	98v@3.
w:einde	?@hZW(
w:eindigt	+8^9<[
w:eine	Z;;BFa
w:einem	EJT@IW
w:einen	SLOV+T
w:einer	XEcO?5
w:einfach	[ZaI7?
w:eingang	gD3Q=D
w:eingegangen	?F8K9p
w:eingehende	=HJKLc
w:eingeht	eJDZ<5
w:eingezogen	Sf5DF:
w:einlösbar	8B^?4O
w:einmal	YG;GA^
w:einschließlich	VBCaP8
w:einspruch	?N9?p1
w:einverstanden	PIAd?:
w:either	SBa@BK
w:election	6IRJ7c
w:electric	OH?J6k
w:electricity	G?aAIO
w:electronic	9IRO^O
w:elk	GJS>Da
w:elke	UDd89H
w:elle	CWe>,H
w:else	PGY-LP
w:eltern	6HAG6m
w:elternabend	@G:HeE
w:elterncafé	CHDKaG
w:em	H8O=2a
w:email	-DY[]J
w:embassy	aKAG8J
w:emergency	4DCJEr
w:emi	ZR7H=L
w:emisión	;G<KBu
w:emissione	AE;KBh
w:emitida	GLBLLb
w:empieza	];TU[;
w:empiezan	GG>IM[
w:employee	>K<FGm
w:employer	#I=@<~
w:employment	<Fa>:T
w:empti	aG9EZ@
w:empty	CC^9CS
w:encaissé	7JLOMi
w:end	J?Wa.O
w:ende	IHe>5G
w:ended	:C2>9{
w:endet	C3[XHD
w:ending	;bf>:@
w:endorsement	CK>MEd
w:ends	+6wD3E
w:energy	^N<@3V
w:enero	Qg.9*R
w:enfant	JL[Ie6
w:engineer	"=M=jM
w:enjoy	+A[A/n
w:enough	Ha9e4N
w:enrol	IL:AXV
w:enrollment	DI@F@e
w:ensuite	A[WB?O
w:entfällt	A<<CZa
w:entgelt	4B>GJq
w:entitl	+CgI;N
w:entièrement	IIDLDa
w:entra	<>OD;]
w:entrada	;>2[_G
w:entre	/.)=^^
w:entrega	CI:X_C
w:entretien	6@H?bE
w:entri	aDO>a1
w:entrichten	hH9E?>
w:entro	g56b_+
w:entry	]?U@AI
w:envelop	JI:J4e
w:envelope	mGVBP,
w:envoyé	@K@I>k
w:equal	cGCG^4
w:er	aI;RGM
w:era	*43:.~
w:erfolgt	:UBC^T
w:erhalten	B:U78b
w:erinnerung	CEFEEa
w:erlischt	BFe_G2
w:erneuern	FW8DFc
w:erreichbar	GKDDAb
w:error	;I6Dc_
w:erst	:X;]<a
w:erste	Ig,@3T
w:ersten	fWCD;9
w:erstlaufzeit	IK]:IM
w:erstmal	<bd6C2
w:es	MBRaEG
w:esa	2<^R;W
w:esce	DB>J=k
w:escrito	B@QLRU
w:ese	Y=AK_I
w:espace	<ELd3H
w:espera	VGb=]1
w:espèc	aFCC?P
w:essensgeld	<aGHDI
w:essere	JBaUQ@
w:est	7@IBNi
w:esta	X>SMGM
w:establish	AJ:NGk
w:estará	DHAH?j
w:estate	TI?I;T
w:este	A>6ccE
w:estimat	2F=FTc
w:estimate	.J*CVq
w:estratto	HLW@BW
w:estudio	/B<GBv
w:está	3;c8=[
w:et	HZRBa@
w:etwa	:C<D6p
w:eur	qJ"<<B
w:euro	hfLD%>
w:evaluation	DMFMFc
w:event	6JFI]P
w:ever	JDIG4a
w:every	JYD<IX
w:everybody	:B_:.i
w:everyone	KF5E4g
w:everyth	NF6>5l
w:ex	0H4E=s
w:exam	M@NA[I
w:examen	?GaHY@
w:examin	AMDGGe
w:examination	^D2D]D
w:example	"9cX&e
w:except	HL9LSb
w:exception	SK@CZK
w:exces	a?5HFL
w:exchang	=H6KBo
w:exchange	5?3H8u
w:excl	:IIJKc
w:execut	=IJJAc
w:execution	CM@NLe
w:exemption	:FlIC;
w:exercis	3K/HAv
w:exhibit	JJ9J?g
w:exhibition	UK3H:h
w:exigible	l<>HC8
w:exist	DKaMEO
w:exit	4B[SWH
w:exp	%.t9-9
w:expect	T99;'e
w:expens	BMLPMa
w:expir	3;e@6Q
w:expiration	*=k>9D
w:expire	=6a@aB
w:expiry	"?qA;D
w:export	CLFNMa
w:expres	=JAJGc
w:extend	NEcC7D
w:extension	KIYGd9
w:extra	M5D>NZ
w:extraordinaria	VG?KFY
w:eye	JJ6KaY
w:eén	XAVY8B
w:f	M:L=TV
w:fa	RO=?TU
w:facciamo	@C7HLe
w:factura	UZ&We:
w:facturación	>J8H]V
w:facturado	ILHNMa
w:facture	HB<CUa
w:facturé	/DLQ^V
w:facturée	KNENLb
w:factuur	OIOE:a
w:factuurdatum	DEFKFf
w:fail	H?VTRK
w:fair	6=?ESl
w:faire	hG*LZ:
w:fait	/NH:Dk
w:fall	h7]D3<
w:falta	>G<<:l
w:famili	QL;KJW
w:famill	fECA>?
w:famille	EERA;Y
w:family	K<Z@JU
w:far	0Gga6G
w:fare	[@LQS>
w:farm	@FEFKd
w:farmer	OF@KBW
w:fast	9IBIVa
w:fattura	JGVU7S
w:fatura	.DDJBs
w:fault	6NTJ?_
w:faut	aIa:=.
w:faute	NGP?_L
w:favore	3=:8pA
w:favour	_HVL:K
w:feb	dLFMIB
w:febbraio	_ZZX@4
w:febrero	OcOKE>
w:februar	TeQIA<
w:februari	W_8IDB
w:february	bFZF:>
w:fecha	Q>DPGY
w:fed	<KFMKg
w:fee	jY=J.G
w:feeling	:M4s67
w:fees	z;J?";
w:fell	9FAIOh
w:femi	NHDJ@a
w:fence	4C9E8n
w:ferme	YD9EA[
w:fermé	GGNJ>a
w:fermée	FGCLEc
w:ferry	JI1@5n
w:fertig	:C7WDg
w:fest	_?EDYD
w:festivo	EB5E>n
w:fetch	=AZFUQ
w:few	9KMI?f
w:fibra	9F^KER
w:fibre	U>3I>d
w:field	6DPFWT
w:fifty	:IXJEZ
w:figur	;HGIWd
w:figura	jJBE@9
w:figure	aZ?HEE
w:fila	6^JS2V
w:file	QYK:WI
w:filed	1HQE[P
w:filiale	?J?[@a
w:filing	EH3Hi<
w:fill	H?REn7
w:fin	@7YJ^F
w:final	ZAT:NH
w:finaliza	FIjGL8
w:finally	FL?_@T
w:financial	?LQLMX
w:find	TBT8<W
w:fine	l=57?G
w:finisce	<VtA6)
w:finish	89m="O
w:finit	C>r97<
w:fire	7EbG2N
w:firm	RIPJ:R
w:firma	k8,TC@
w:firmado	YHL>[D
w:first	ZX9>:X
w:fiscal	AL?MIg
w:fish	QHc<KC
w:fissata	FBEDcF
w:fit	ZGcCE;
w:fitnes	DMBMFb
w:fitt	A@.C){
w:fitter	GI8LY^
w:five	OF8RWT
w:fix	aCcD4>
w:fixed	<Ap=L>
w:flat	<A_;YH
w:flight	5GRISV
w:flood	<JHJ?e
w:floor	<B-EFr
w:flower	>L=LVa
w:flu	:M:JaR
w:fly	6@_>aF
w:flying	XD;J;U
w:fob	7GcKBH
w:folgebeitrag	CL=MGj
w:follow	T=9>Cb
w:fond	dE<C:J
w:food	:<QEYW
w:force	0Ba@.O
w:forecast	SG:F=X
w:forfait	4BCJEo
w:forfeit	LHdH8?
w:forget	MEIG+c
w:form	6IUIfF
w:forma	:V@X6a
w:formule	<U[U7M
w:fort	@JaF;P
w:forward	<C8C_Z
w:found	d8CV,K
w:four	K9aJOL
w:foyer	WE>>2d
w:fr	P](Nd@
w:fra	HHCL>g
w:fraccionado	baMNM4
w:frai	J>OI^M
w:fram	7E^H<K
w:frame	_KjME.
w:frau	B@<@Y^
w:free	0KR5Jh
w:frei	<:VH5c
w:freiburg	DKCMGf
w:freitag	XD7U]D
w:fresh	8GgK5F
w:fri	Z;HH]=
w:friday	V9UPOJ
w:friend	*EiP.R
w:frist	]?aH2E
w:front	gENE3L
w:frost	VDKF<U
w:frozen	TIKH9X
w:frühesten	FKP<<[
w:ft	1DYI:U
w:fue	:S4?<h
w:fuel	NEFG5a
w:full	S>YLUF
w:fully	.KNIB]
w:fund	_2T9*M
w:funeral	JC7D5e
w:further	PIm8>C
w:fx	AHIMJe
w:fällig	gLV<P+
w:fälligkeit	W/WB2M
w:fälligkeiten	h=FFFE
w:février	<KQBM[
w:fünf	=HZJDT
w:für	PSOL>Q
w:g	5AVD5b
w:g'day	7J<LBi
w:gaat	XaBG>L
w:gal	<KDMEk
w:game	KC?H7d
w:gap	^Z1GYV
w:garag	8NaFf/
w:garanti	VPVE5M
w:garantie	7@p@5=
w:garantiert	>H6@@k
w:garantía	>@VD8V
w:garanzia	=BV@=X
w:garden	=:><.q
w:garder	ZEh<:6
w:gas	P0@ARa
w:gasto	W90=cH
w:gate	QA]<"W
w:gave	?CWD0a
w:gb	;<k@/C
w:ge	TEIO7Z
w:geb	CF@MBl
w:geben	SETaC1
w:geboren	HGEIDe
w:gebucht	=KINFf
w:gebühr	HT:P7]
w:gebühren	O9GGIV
w:gegenstandslo	?M?>@g
w:geht	BNjTC;
w:geld	xOA")?
w:geldig	>EN:7^
w:geldt	4AK99j
w:gelieve	WGaAY.
w:gelöscht	7H]G>Q
w:gemaild	6DAMGm
w:gemeente	N@6?Sb
w:gemäß	FGaMGH
w:general	8HGJdL
w:generat	LIBF<f
w:gennaio	aA<KEJ
w:genügt	6I2dXB
w:geplaatst	A>[?>U
w:geschlossen	7C[=MS
w:geschrieben	=H<JEk
w:gesendet	FH?G;h
w:gesloten	;>7C)|
w:gestione	CH9]9Z
w:get	K;>5Se
w:gets	rFV<H1
w:gett	G=RF^E
w:geven	[A3BPV
w:gewohnt	?fKLJ;
w:gewoon	PaaCG:
w:gewähren	bNLNM<
w:geöffnet	FL@J@e
w:gibt	PF2=P]
w:gift	<U&8:u
w:gigoptix	DNBNLd
w:gilt	P9[P%N
w:giorni	KSMR4V
w:giorno	?O^F6O
w:giovedì	8A8SZP
w:girl	IJDM<c
w:giro	N;EMGY
w:gita	PF7?^E
w:give	Z8ZaG<
w:given	R>UM8U
w:giving	1XSYRJ
w:già	_9OB&Y
w:glas	<H[E3O
w:gli	b?3:6Y
w:goed	CCG72l
w:goede	AJ;Z;a
w:goes	Q_?@RL
w:going	Y5MC5S
w:gold	6=RC5^
w:golf	ZIUWM=
w:gone	#>a9aJ
w:good	UDj><=
w:goodbye	1GgJ=G
w:got	ITZ;aD
w:graag	j@LGV*
w:grab	SG3D4c
w:grace	vA/a4*
w:gracia	N5:^=[
w:grade	:J4Gb[
w:grande	?B:H_N
w:grant	=:e>)U
w:grateful	hLFI:@
w:grati	/;6/Rr
w:gratuit	IKDa<K
w:gratuita	9C;6Tb
w:gratuite	6F44aU
w:gratuito	CH:@Oc
w:grave	YL[MM@
w:grazie	@HC_>X
w:great	YMBM@P
w:green	+Fk;KF
w:gros	6F:JDm
w:grote	@DZ?Ga
w:ground	^Z2A@H
w:group	2IDF9t
w:gru	AC;A;m
w:grundsteuer	fC>H@E
w:gst	>VBY@Z
w:guarante	4FmE8=
w:guarantee	3EgF>C
w:guest	@D]?VJ
w:guthaben	9DBHJk
w:gutschrift	QA@HC_
w:gym	>ZdI@A
w:générale	>G>DTV
w:gültig	6EX<3V
w:gültigkeit	JIcKH=
w:h	@6JFeK
w:ha	55BJ-}
w:haar	@=YDc>
w:haben	JEOG;c
w:había	>JYCIT
w:hace	OaH87W
w:hacerlo	5BRd4L
w:had	0Q<UHm
w:haggi	EKGHJe
w:hai	]JSF@I
w:halen	Ce<E_3
w:half	kF(BZD
w:hall	<?I=^S
w:hamper	4^@MDa
w:hand	W;BWMO
w:handl	=HbNBC
w:hanno	3IcD;Q
w:happen	oV*<1E
w:happy	^K4J2Y
w:harbour	R7SR,Y
w:hard	3J1r4I
w:has	JBMADd
w:hasn't	dG/S1P
w:hasta	P1YYKE
w:hat	AIJ3Bj
w:hate	ZH_MK8
w:haven't	N@[[JA
w:having	aI2C]D
w:hay	A;VH]H
w:hdfc	CLMNIb
w:he	N>B;ZR
w:he's	aC/DYF
w:head	UE@E8a
w:health	'XA<jR
w:hear	?>NQ^O
w:heard	IGJB7c
w:heat	ZHKE8R
w:heb	=E:EU_
w:hebben	>KWPBX
w:hebt	7UD>WS
w:hecho	NJ<F=_
w:hedge	8H7>Xd
w:heeft	a/RL&R
w:held	T=4CTX
w:hele	9E=JV]
w:helften	iEJNE9
w:hello	MC^B6N
w:help	^>UE6E
w:hem	9>4=Vj
w:hemo	:AJGbK
w:henrike	KK?MKe
w:her	_;CHES
w:here	W>Y;CO
w:herinner	7DRF?d
w:herr	;E9DaS
w:herrn	?DJEUa
w:heuer	Z@^[7<
w:heur	BHB_X?
w:heure	@JcFg0
w:hi	YLL:IN
w:hier	]EMV1I
w:hiermit	[GO<a?
w:hierover	BBAJBh
w:high	EKEK<g
w:hij	:O8B1o
w:hill	<JBLDj
w:him	;A5@Uj
w:hip	DNBMGc
w:hire	SRa<<B
w:his	O>HVHX
w:history	.=6I]a
w:ho	5@dNW=
w:hoeft	?SL1Ka
w:hogar	:D@HAl
w:hola	@IUG>U
w:hold	Q;a1TD
w:holiday	[B7A,^
w:home	C?>A[^
w:honing	GGELBd
w:honour	NF_E:G
w:hope	FB1B/r
w:hora	,@f9f4
w:hospice	Z<;G[E
w:hospital	_=ZBN?
w:host	<<dF6J
w:hot	8ETD=[
w:hotel	d7*BNJ
w:houden	TS[;2I
w:houdt	Z;f99L
w:hour	+FFOTj
w:house	Q>S<cB
w:household	:LOK9]
w:how	UgFC^3
w:hoy	FI<QHa
w:hp	JK:KLa
w:hr	<KGGbI
w:hrs	I@PCaJ
w:hs	9FQ][@
w:htm	HLCGJa
w:huidige	IIc?;K
w:hull	BLGKCf
w:hundr	,IIK<o
w:hurry	]F?G=W
w:hut	RJPG_@
w:huur	LPPB7X
w:huurovereenkomst	FGSI>V
w:hygienist	8IZJWJ
w:höhe	La8U=R
w:i	OG]C1Y
w:i'd	lG@VJ5
w:i'll	Z?%S"a
w:i'm	R<"E"t
w:i've	PCCW*]
w:iban	?B>FSe
w:ich	gM5P7S
w:id	+CNA_X
w:iets	?^9LDV
w:if	VDDPbA
w:ignore	<E0D1t
w:igual	aa/c<5
w:ihn	aaZ6K/
w:ihnen	B0ACRi
w:ihr	)Di:NP
w:ihre	R5VKSO
w:ihrem	Oc=A>C
w:ihren	D=PXTM
w:ihrer	1UVMSJ
w:ii	_V1F5K
w:iii	kR@J;5
w:ik	f:I6PG
w:ill	>NEHW]
w:im	JBa8LM
w:immer	_H^<8@
w:importe	QA/9WY
w:importo	Ri7@;4
w:impos	7H?K>k
w:inc	?GHKDk
w:incasso	Cd=@U?
w:inception	YK6IEc
w:include	?L<L?l
w:incluido	>Y<A<a
w:inclusive	;KSd9>
w:income	=FNBcV
w:increase	AC?LIg
w:info	>C^GY>
w:informamo	H5a=aM
w:information	5[PC,W
w:informiamo	HIcLKA
w:ingang	ZJ?BAX
w:ingangsdatum	IHHKAc
w:ingresar	fLECD?
w:ingrese	aGCH=O
w:ingreso	R?CIGY
w:inicia	D8^I?J
w:inicio	?B7DT[
w:initial	UL_LK@
w:inkl	E_PH<H
w:inleveren	:Bf3Z.
w:innerhalb	]?LTCH
w:inscription	8B6?Ta
w:inspect	5ESE9h
w:inspection	*6]:OS
w:install	:<@H@o
w:installation	;H:G7o
w:installment	I7XKEZ
w:instalment	hV3F>E
w:instead	RN"=a_
w:instruct	jL@J@9
w:instruction	5JVi<<
w:insur	FFaB9J
w:insurance	::i7;N
w:insurer	8WR;4e
w:interest	^E^B,E
w:international	HKUK4Z
w:internet	2CIF9p
w:interview	>H0DYY
w:into	@;QW@a
w:introductory	-DkJD@
w:inv	9GCKEs
w:invece	R@LS1[
w:inventario	0@.AXg
w:invit	<KNKF_
w:invitation	:H5CFp
w:invitiamo	jKFBJ6
w:invoic	XK>J>S
w:invoice	XA4H>^
w:io	/C><Qf
w:ip	@ILNMc
w:ipc	HGBEGa
w:iscritto	]>aLP3
w:isn't	U>cK/I
w:iss	?KRMFT
w:issu	4DME2r
w:issue	KIDC=a
w:ist	H1Z>^M
w:it	aCbFL=
w:it'll	,iJAPT
w:it's	LNa?X@
w:item	-BDGfS
w:itemiz	FNIM?b
w:iterra	FNCMMe
w:its	KK_=,S
w:itself	]V?P.T
w:iva	-rI44D
w:j	7F:I@q
w:j'ai	CHVJc9
w:ja	YYY90I
w:jaar	)LgS7I
w:jaarlijkse	?8SC?a
w:jaarnota	GE4HBl
w:jab	>HFDYZ
w:jahr	YNL]3B
w:jahre	5>bQ4K
w:jahren	?E>G;k
w:jahresabo	GVcBG;
w:jahresbeitrag	Ng=V?2
w:jan	OBHI>X
w:januar	GaZA=D
w:january	I>>HIa
w:je	aQJI<M
w:jetzt	=W]35S
w:jeudi	=E<ER[
w:jeweil	Q[XG6H
w:jij	GC1VQa
w:jo	;CQK?_
w:joan	PF?JUS
w:job	2ESA8i
w:john	:NCMJl
w:join	?TC?&n
w:joseph	@MCKU[
w:journey	=J^JMM
w:jr	@IBKDj
w:judg	DMDNCg
w:judge	YL?HAP
w:judgment	;LFJZc
w:juev	?D?JdE
w:jullie	5<]4TU
w:jun	gA9E;C
w:junior	_D;H:N
w:junta	?6F@fR
w:jury	=HUHaI
w:jusqu'au	D>QaHN
w:just	7PbWWE
w:k	;0[A1a
w:kaart	PJTXV7
w:kan	=8Ha^A
w:kann	3CK0dU
w:kantoor	Z@IL2V
w:kanzlei	?I9a;W
w:karim	]L=MDW
w:karte	<VBPH^
w:kassenzeichen	VBDI>R
w:katja	DJDMl4
w:kaution	R?8C?Z
w:keep	kLa,G<
w:keer	aZ2:KF
w:kein	aF;:8]
w:keine	3BHW?b
w:kept	MF9@aX
w:kes	mF?MB5
w:kestrel	MK9IP_
w:ketel	BJNIBa
w:kettle	QI3LaU
w:key	W6X;a9
w:keys	4>n7Y?
w:kg	Q@7C7_
w:kick	[>?I>W
w:kids	@@=I4l
w:kinderen	;FAJLh
w:kindly	TPP5]B
w:kit	bF<F:Q
w:kita	:VGKCY
w:kitchen	PC7:YX
w:kl	ZH<K?R
w:klaar	=[4[TH
w:klassen	=H9=Y[
w:kleine	DHa>l-
w:klick	0HRXNK
w:km	=?@@Q_
w:knee	0JL_2[
w:knock	YEUG7L
w:know	:CSXd8
w:known	6FXKEU
w:kom	GIEG>g
w:komen	N;V.=f
w:kommt	C<BQcH
w:komt	R2@4dF
w:konto	[Y9C0N
w:kontoauszug	BLGLIg
w:kontonummer	EMJNKa
w:kontostand	5I>MCf
w:kontrolle	@E9E^N
w:kort	>J;CDm
w:kosten	ZDRO6P
w:kostenlo	WG:XQI
w:kostet	XF6AHa
w:kr	o219,9
w:krijgt	+T,6"~
w:krokusvakantie	ONENFb
w:ksh	gE8J0G
w:kuchenspenden	CHDKaG
w:kun	RGQD]9
w:kundennummer	AJFMIj
w:kunnen	.EXQ[<
w:kw	<BLLMg
w:kwh	C<TG9a
w:kx	>ILLF^
w:können	B=MYZE
w:kündbar	?BaV=/
w:kündigen	Q=Wg+1
w:kündigung	2CPkC?
w:kündigungsfrist	EH<fEC
w:kč	a75=3H
w:l	ATKD9a
w:l'abbonamento	9[PU7O
w:l'acte	JKIMAb
w:l'addebito	AZNF<P
w:l'agence	LE=W[C
w:l'amende	WI?84_
w:l'an	AJUC>[
w:l'anno	.V9cZH
w:l'année	W?OK,T
w:l'article	@JYYKE
w:l'assemblea	GIEJf>
w:l'eau	GJAJ7l
w:l'indice	AC;JCl
w:l'iscrizione	RI]JV;
w:l'ultima	4[c@5>
w:l'échéance	[Be;E6
w:l'état	FJ=H[W
w:l'étude	aC>I:J
w:laat	/:aZU2
w:laatst	4<4a2g
w:laatste	NG]]8<
w:label	JDIPd<
w:labour	1E^D4Q
w:ladi	]JdMC:
w:lads	aJUK;G
w:lady	SKSF?N
w:lake	@LBL>f
w:lamb	^H6J;S
w:lamp	6J:KX_
w:lampada	;CaY5W
w:lance	LLKMGa
w:land	>A>AVg
w:landlord	_>D=0U
w:lane	QENE0]
w:lang	K@3V,n
w:lantern	:K:C<l
w:laps	0=a;5R
w:lapse	2B]FAO
w:larkmobile	BE<IBo
w:las	A<HOcM
w:lastschrift	+d=BBQ
w:late	dJ6>,T
w:later	d>QSY3
w:latest	eAKDGD
w:laufend	=E_IEG
w:laufende	CCt:82
w:laufzeit	@Dm=?>
w:launch	;C4KaZ
w:lausanne	IKFLFa
w:laut	AHN[7V
w:lave	=JFE=e
w:lavori	3D7@5u
w:lawyer	RL8DVW
w:lbs	HLFLDc
w:le	CJKIPa
w:leaflet	IM;MJg
w:league	3IXI@c
w:leak	IGP??]
w:learn	DK6I^O
w:lease	>G_RBI
w:leaseholder	^HGK]?
w:least	HES=FZ
w:leav	PM<VFW
w:leave	PaBfP9
w:leclerc	EIaJHE
w:lector	IK<LFg
w:leden	GI5U:a
w:ledger	[H>JDL
w:leed	:I1GTZ
w:left	@Ij=<I
w:lei	5QGNbH
w:leistung	5D[IFZ
w:lemon	KNLOBb
w:lena	BL[G7Y
w:lens	=EjE9H
w:lent	=L;L;n
w:les	WL'5Va
w:lesen	DLQ=T^
w:lessen	AHKLBh
w:lesson	?:BYXY
w:let	QA_Kd,
w:let's	jFABQ-
w:lets	LJkK@7
w:lett	:KIH]P
w:letter	LA:RJ_
w:lettre	7EQr0.
w:lettura	@F?AfD
w:letzte	Vc+SJE
w:letzter	LLSZ.K
w:leur	YG4@6a
w:level	?IZM7X
w:levi	XK[LF=
w:levy	l@/G<A
w:ley	?E2BRj
w:li	QC>6PX
w:liability	@JeFS=
w:liable	QN=LG[
w:licence	J?lD/F
w:licens	7:N<Ea
w:license	<M^MMX
w:lieber	EK@a=O
w:lieferung	]CUF9M
w:liefst	^J;9d3
w:liegt	XIZ<=J
w:lien	bCJG<F
w:lieu	EU3<QY
w:life	F@OAaI
w:lift	PA>A1f
w:light	MV6G;a
w:ligne	^Q2ZLJ
w:ligt	9=2YXS
w:like	a=JP]:
w:limit	S@NC6U
w:limite	Z<Y[58
w:limpieza	UE9?VR
w:lindqvist	IHhKB:
w:line	6?_5%a
w:linea	=GcI6I
w:link	:>E9ec
w:liquidación	JLKNHa
w:lisbon	<>ACg>
w:list	D;UHOR
w:lista	aBb=7;
w:listen	=K:][>
w:litr	8KBJ/s
w:live	R>FB'_
w:llamar	FL:LCa
w:llc	?LUKJS
w:llega	@D^F:X
w:lo	=BdP@L
w:load	EQ?CNa
w:loan	eBFBOD
w:local	YVEF6Q
w:location	ZEcVB8
w:lock	<HgLa4
w:locker	<D_8TL
w:loculo	<JeC>I
w:lodg	?3FBcY
w:log	DM?LZT
w:loi	EJ@KEk
w:london	9@7Ip0
w:long	QUSWZ<
w:longer	LBt.E7
w:look	<FI:Za
w:loopt	>PgD+B
w:looptijd	AF_F=K
w:lopende	GCmH@4
w:lorry	RFQL:W
w:los	WR<5FZ
w:lose	NJWJ?L
w:loss	TIII>T
w:lost	A;s7)B
w:lot	aA*FCa
w:love	aI=ERL
w:lovely	<K;LlB
w:low	5JNKT[
w:lower	FC[C7S
w:loyer	WO/?<Z
w:ltd	BI8LCm
w:luca	LHBE?a
w:ludlow	IL8KDk
w:lui	_BdA=3
w:lump	K5<J?e
w:lunch	5BAK7s
w:lundi	=H:[3h
w:lune	?@KAZP
w:lyon	IJDMDd
w:là	?FMaa:
w:längsten	aBW<<N
w:läuft	8>uS13
w:lì	>CHAVY
w:límite	[>?]@B
w:línea	LF<W<a
w:m	/?aLaI
w:ma	9:CNX]
w:maak	nC8<R.
w:maakt	h?7H6L
w:maand	+Qr4/D
w:maandag	>B5XOY
w:maanden	*Ci3,O
w:maar	RXL;5V
w:machine	3CM?Ic
w:macht	a@;XX6
w:madame	T@9HaK
w:made	B?:<Rm
w:madrid	UF6F?a
w:maestra	RI;Ad6
w:mag	Z=Q9/[
w:mahnung	;EAJ@l
w:mail	D9LaCR
w:mailbox	[BbF=>
w:mailtje	FKSTS?
w:main	8F:a7k
w:maintain	cCFOMA
w:maintenance	R?PCAS
w:mairie	aG;C<U
w:mais	>DPN;a
w:make	lNA2M=
w:maken	VE>9UQ
w:making	NIDOKa
w:mal	*fL[7A
w:male	BB<IEd
w:malgré	:JFKKn
w:man	UAN=IS
w:manage	aF>WZ>
w:management	R<3@PY
w:manager	7:?<Dj
w:mancanza	5Fc@9I
w:mandamo	6B:Y:j
w:mandat	;aVD6J
w:mandate	TV>HOT
w:mano	9GXBg:
w:manque	]E?Ia9
w:mantenimiento	JG?IAc
w:manufacturer's	CM;LIh
w:manutenzione	DIFI(s
w:many	?MCEaK
w:mar	SB7E9Y
w:mardi	::4CaQ
w:margaret	L=_FOG
w:marina	5FSM?Y
w:mark	IHIZ3[
w:market	RFWG=O
w:marri	6=.E2u
w:marriage	FNHNMa
w:mart	Y==7OV
w:marzo	ZQd<=;
w:mastercard	cP9FM>
w:mat	=E[D;S
w:match	IC>HRX
w:mate	a?Y=ED
w:material	KG9D=c
w:maternity	:IPMIb
w:math	5AHG_L
w:matrícula	lBF28G
w:matter	hJ9H;D
w:mattina	?C:Gh=
w:mattres	7KNH9d
w:matur	J@c@3J
w:maturity	@?t=K2
w:max	7B?GXh
w:may	QB=LJ_
w:mayor	5CK?aQ
w:me	p:HH;C
w:meal	aMR<Y?
w:mean	gMe;O(
w:meant	RMY>>S
w:medical	0CCAiZ
w:mediodía	DGF]f3
w:mee	O7YHZ=
w:meer	H6;_GX
w:meet	N?/E[X
w:mehr	MBRX/V
w:mei	?baKJ;
w:melden	4C<.fZ
w:member	XO=NBY
w:membership	ACaa-G
w:men	@I@L@j
w:mend	8IaE9O
w:meno	3Q>_:a
w:mensa	R@CKVP
w:mensual	3_[AAE
w:mention	GF]I>I
w:menu	194HLs
w:merci	X?;Ke>
w:mercoledì	UA:R[I
w:mercredi	@DPJdG
w:meridian	^CaJF<
w:mese	.T^N9P
w:mesi	+HaFAW
w:message	/I7g7a
w:messr	:MWMKV
w:meter	G?@DQe
w:mi	]K3R=X
w:midi	Y9-aPD
w:midnight	W?[C4M
w:miete	X>a=3L
w:mietvertrag	DLkG;4
w:mijn	L@M]"Z
w:mile	0@PH:_
w:milk	A=>FGl
w:mill	PFLG>X
w:min	S?TJ?T
w:mindestlaufzeit	>OlCE6
w:mine	<KDJcE
w:mini	BBBMKe
w:minimum	LEqC>@
w:minuit	CU]a;4
w:minut	1E>GLm
w:minute	?LAHR[
w:mir	o>3OK4
w:mis	<KQEZP
w:mise	:F;I>r
w:misma	7]P>SM
w:mismo	PAfM75
w:miss	o;/DJG
w:mit	ALPCcK
w:mitad	[^=F==
w:mitgli	ALhI::
w:mitgliedschaft	OF_C@K
w:mittag	CLDf;@
w:mittwoch	]A9U];
w:miércol	>F5Ti;
w:mlk	:LEL;j
w:mm	AL:ICh
w:mme	NEDZ9V
w:mo	C96[ST
w:mobile	R:M<1[
w:mode	?b?FCR
w:modulo	1F:JdG
w:moet	a4@OCP
w:moeten	9YLQ0Z
w:mogen	HJ4F]T
w:moin	<Cb4:X
w:mois	"^rE?:
w:mon	V9HZ^>
w:monat	ZTEY;H
w:monate	.SoL><
w:monaten	;GQ:Cd
w:monatlich	DZeMM8
w:monday	OJ-CNf
w:money	w;@E1C
w:moneylink	;JNNOf
w:monitor	_HhH<3
w:montant	Qq2<:3
w:monteur	8B;BfC
w:month	XWVZC<
w:month's	a:A87_
w:monthly	aJM;-K
w:more	@KN@Dd
w:morn	X?1DUP
w:morning	YK=N@Q
w:mortgage	R6]=-N
w:most	6EGEUc
w:mot	/=kWHA
w:motivo	@LBY=c
w:motor	/BUB;Z
w:move	/<UHUZ
w:moved	=8D@Sf
w:mr	Z<9=C_
w:mrs	B=@@Mh
w:ms	;<>?Ds
w:much	0GUDaV
w:mulhearne	=F?KGn
w:multa	BEU>VZ
w:mum	XJ>?7Z
w:museum	3GLDO_
w:music	LMR[V<
w:muss	Z=TXH=
w:must	VBaKKA
w:mustermann	:CFJJh
w:muy	b6Ua64
w:my	a<;V;P
w:même	[RdIa,
w:möchte	>IVUKJ
w:möchten	JEO_N8
w:möglich	9@KNYW
w:müssen	@aNNPJ
w:n'avez	Qb6a<E
w:n'est	]8_8>J
w:na	D6ZZTF
w:naam	TKaG_9
w:naar	J/ECZZ
w:nach	M8R5C[
w:nacht	>A3F[Z
w:nachzahlung	a;IMLQ
w:nada	L_Va+;
w:nadie	cEDKBG
w:name	?>c7g>
w:named	YGUG/O
w:namely	dMLNH?
w:namur	FI>MFh
w:napoli	=F<IAi
w:national	TL;KCa
w:nationality	JNDNJa
w:natural	BKgG9A
w:nature	AKELGg
w:nd	M[5C]I
w:near	>J06^a
w:nearly	AJbMJM
w:needful	FNeNB9
w:needn't	7K:H<m
w:neem	8D:FfF
w:neft	:JJMFj
w:neighbour	8J>F8o
w:nel	^>OAOH
w:nella	<D8?]U
w:net	a>3C;L
w:nets	WH6J9Y
w:netto	aX@IHA
w:neu	=PJ?8a
w:neue	K.aC;T
w:neuen	GXaQ1A
w:neuer	AaCI>P
w:never	X@;G9Y
w:new	9WSA:b
w:news	YJRG;K
w:ni	6@RW5[
w:nicht	ELO[>Q
w:niemand	@KFNEg
w:niente	MCH_8S
w:niet	T5?d7U
w:nieuw	EXJJ@Z
w:nieuwe	Hn8T^6
w:nieuwjaarsborrel	HG7Xj4
w:night	;;F=eR
w:niks	V8L52g
w:nil	'HUH;s
w:nine	<CECNf
w:nitrom	JNFOCa
w:no	C>IYJ_
w:noch	U8[.TK
w:noi	?Z?WFU
w:noleggio	AVfEH=
w:nome	HI>BXY
w:nominat	6HIMCn
w:nomination	6J:;eH
w:non	R9Mo%J
w:none	=@]A8O
w:nonostante	DJFKEd
w:noon	>?OKbL
w:normal	Ea^>DK
w:normally	8K6I;o
w:northbound	9H=NCm
w:nos	"DeG3_
w:nosotro	+@TLOa
w:nostra	:A=@YZ
w:nostri	FKAJAh
w:nostro	MDMX6W
w:not	O7TXAT
w:nota	Ca?I8U
w:notdienst	=EEI>g
w:note	EMDU<a
w:noth	/PLAAq
w:notic	=GaK=T
w:notice	?CHnIK
w:notre	H;a<BW
w:notwithstand	DOCNNg
w:nous	X>QaY3
w:nouveau	=aL;5a
w:nouvell	9>>[7d
w:nouvelle	<EN8P[
w:nov	@KENLg
w:november	>E=KCn
w:novembre	6>AFZh
w:noviembre	>ABKJi
w:now	]<H@1X
w:nr	/=WJ=b
w:nu	Q=fC<C
w:nuestra	[H3=aJ
w:nuestro	:D_ZDD
w:nueva	8SIK[O
w:nueve	KMSY>X
w:nuevo	-:_1C[
w:number	T7N<XN
w:numero	T8[4RH
w:nummer	GGN;P[
w:numéro	;YoBD3
w:nun	VJ=>;a
w:nuova	==^<2]
w:nuovo	4KAX8h
w:nur	2<LbAX
w:nurse	:KDBAj
w:nursery	aDdI@>
w:nutzungsrecht	CEbGGC
w:ny	bDMNLB
w:nächste	:JbMNA
w:nächsten	Y^J]@2
w:nämlich	aIfDA,
w:née	ILFLFc
w:número	O]KH?H
w:o	^EHnF1
w:o'clock	VF>G9V
w:objection	'H/8~1
w:objet	=F==<o
w:oblig	ZMIH;S
w:obra	7BEAMf
w:observ	FOJOIc
w:oct	BJINLc
w:oder	g@+^A;
w:oduya	HM@J]Y
w:off	FMZW8P
w:offen	e@=HDE
w:offence	5E4F:x
w:offer	9D>9Sl
w:offert	NA<=6e
w:offerta	F^9HAT
w:offerte	GJBD?g
w:offic	CNENHf
w:office	R><TaO
w:officer	0IEBcc
w:offre	B@?C9i
w:oficina	5D6;a]
w:og	GHDKGd
w:oggetto	.8PDR]
w:ogni	5;9GMk
w:ohne	^?YAKE
w:oil	O@6ISZ
w:ok	@;AIDi
w:old	:>N<Ae
w:oltre	YAIV@K
w:om	:3AWn=
w:once	WNbRB<
w:ondank	?IIMMe
w:one	bHSMID
w:one's	0@R?O]
w:ones	=X8?Ta
w:online	aG1R[I
w:only	>H[FYI
w:ons	;7FMQ_
w:ont	?IED5l
w:ontslag	HL@_CM
w:ontvangen	>7LGTc
w:onward	VGFLaB
w:onze	^</)M_
w:ook	,0_H&h
w:open	a?BCRU
w:operation	XA9FOT
w:opgezegd	TFMVX=
w:ophalen	HJ@?XU
w:opname	KNKOFa
w:opt	5<3MhG
w:optician	JNbM@K
w:option	OK6UNY
w:opzegg	@H8c8P
w:opzeggen	?AVk(0
w:opzegt	?KWaGE
w:or	_?DcJ@
w:orario	MKCL@d
w:orchard	LH:I9i
w:order	NVE:B]
w:ordinaria	O@4CgB
w:ordinarie	i>CKL:
w:ordinary	3DML=c
w:ore	:5Oai4
w:original	,FFGOl
w:originally	2HILGo
w:ort	@BGMFf
w:other	e=aJH;
w:otherwise	ZVT^F0
w:otra	U^IEZ?
w:otro	PLa_:;
w:ou	lK]aA"
w:oud	GH<IPa
w:ouder	=JDFBh
w:our	P@<BAs
w:ours	OHMD:V
w:out	FQH?VZ
w:outage	FK:M>i
w:outside	WDJ@IR
w:outstand	TA.FaO
w:ouvert	DGQF9a
w:ouverte	LLKMGa
w:over	PQW;BQ
w:overdraft	6?bHDX
w:overdue	LA;I5d
w:overeenkomst	BC_F<K
w:overleaf	YM@GJW
w:overmaken	iFGH=>
w:overpaid	SM<NFW
w:overtime	3H9Cae
w:owe	bA8D1R
w:owed	V<6D2X
w:owing	[<9F[B
w:own	BEFBOa
w:owner	_8K@TG
w:p	==A=eT
w:package	QAkN:9
w:paga	Y7@&[O
w:pagada	*;LECt
w:pagado	B4TBFb
w:pagamenti	;GbG4M
w:pagamento	@K?FBe
w:pagar	hBS59;
w:pagare	]DIX=E
w:pagará	ZK@[AF
w:pagata	U;PB@U
w:pagato	M;Q75]
w:page	C=HFX]
w:paghi	UK?U=T
w:pago	Nb7<4O
w:pagopa	uDC=<-
w:pague	mH8>?>
w:paid	UAFE:g
w:paiement	GaE>BU
w:paint	AD2<aa
w:painter	8K9LTb
w:pair	:H8H=n
w:palestra	DS>C9e
w:pan	[M=J@b
w:pancak	JMKM>f
w:panel	QVF[*V
w:panne	GL=EBe
w:panto	GE>J4g
w:papel	XGD?^A
w:paper	H@a3RK
w:papier	?TSC8[
w:par	1aJ_;W
w:para	U+HZRK
w:parade	<I8I<l
w:paragraph	@JXH]K
w:parcel	CF2DLh
w:parcela	PDEY8W
w:parent	[><JaE
w:park	G@EDjJ
w:parkeervergunn	I[nGF1
w:part	]A?K?T
w:parte	Gg]=/<
w:parti	GBKA4d
w:partie	@J5B>m
w:partir	@NMS4a
w:partire	@GX@EX
w:partito	:I^F@W
w:partner	KL;KCc
w:party	OEN=IW
w:parvenu	<JELKf
w:pasa	P[/9SP
w:pasado	a=@AWI
w:pasaremo	*bLR<L
w:paso	SFYS;N
w:pass	36uN&E
w:passa	XV/>_D
w:passano	HHVH5e
w:passe	P[.CXJ
w:passer	fD:?>J
w:passera	7@3Eo@
w:passerà	C9NJ[K
w:passport	H?2>ga
w:passé	HNY=2W
w:past	]>lC34
w:patente	KJFJDa
w:patient	LAF>8f
w:patiënt	INIOJa
w:pay	rD5F?K
w:payable	Z><DBW
w:payer	iZL1/A
w:payez	cS9<5F
w:paying	W=I8KP
w:payment	a]5@=U
w:paynow	VIDJ:S
w:paypal	J?_NKM
w:paypoint	oKBMI3
w:payroll	7?=Bcb
w:pays	=<0C7o
w:payé	PZ8H=S
w:paz	XA4a7Q
w:pec	@IM^?R
w:pedimo	VKBBc>
w:pedir	;E_;3U
w:penalty	aG8AYF
w:pencill	9I=KBk
w:pendant	IJX@KT
w:pendiente	a>HKIF
w:penny	_LY]H8
w:pensez	[DaGa.
w:pension	@Q<:Z]
w:people	1FSTaO
w:pequeña	FMaU>A
w:per	=]HJUM
w:perché	MTKS+Y
w:periode	@CJ=;c
w:periodo	U7ZD3O
w:permanecerá	EL@I@h
w:permanencia	<AfJEB
w:permanent	LN>MFf
w:permiso	8IlI[1
w:permission	2FjBK>
w:permit	HEe?GC
w:permitimo	MN@MGc
w:permitt	;DJG0l
w:pero	KCW_5D
w:persona	=EIUOW
w:personal	?I?I?g
w:personalauswei	KLaJH?
w:peso	AFFJId
w:pet	[9P9CR
w:petit	AEZ=YI
w:petrol	RIXK@L
w:peut	=EKaS8
w:peux	gG=C<C
w:phil	5LNKaU
w:phon	OKHMGa
w:phone	Y6VRQA
w:photo	9=aBc@
w:photograph	1L7Er=
w:piano	J?Q=;Z
w:pick	)aLQ[T
w:pie	aHACZ<
w:pieza	4IUCEX
w:pilat	KIFL;g
w:pileta	WE<C<]
w:pipe	8J9JZX
w:piscina	CI8F9n
w:pitch	HDaF=L
w:pizza	?G?KbM
w:pièc	<LSEaI
w:più	C8Th%I
w:plaat	C_W>>F
w:plac	:?F<Pd
w:place	VIa>LC
w:plan	QJZ^L9
w:plann	7^F<G[
w:plant	8G<B5m
w:plate	9>WC6^
w:platz	4CgS1F
w:play	:B^COL
w:plaza	K5U9.]
w:pleas	HMGOIc
w:pledge	jA5I;>
w:plein	QGcAAD
w:plek	]MjD>-
w:plot	QBOZ<Q
w:pls	s=7=Z"
w:plumber	JJDI<b
w:plus	[Eaa?9
w:pm	:@=RaV
w:po	aBZC9G
w:podrá	7B[7^B
w:poi	HRZX&J
w:point	#?B>Gp
w:poli	P;a77I
w:police	4GOEW[
w:policy	5FeTEL
w:polizza	Y6RJDO
w:poll	<H:J9k
w:pool	+EW?L[
w:pop	bZDAQ=
w:por	;FS]<V
w:porcelain	ELJNHe
w:porque	;FFO]N
w:port	=HCH3j
w:porta	QEUB]?
w:portal	.AAOnE
w:portion	aJ:J<T
w:porto	aA:E?I
w:portugal	SN?ME[
w:pos	5MALCp
w:possession	5HmD;<
w:possible	[N=MAP
w:post	<<<MZe
w:postal	?LfJTA
w:poste	@KSa@A
w:poster	;GaE[C
w:postmark	jB3C3E
w:posto	;>d:LR
w:pot	[D8H2Y
w:potato	YJFJ<Y
w:pottery	BJKH<a
w:pound	XJ>?2W
w:power	@YhG1?
w:practice	YBRK7M
w:praxi	EN?H>h
w:pre	,bRDaC
w:precio	%2HN.p
w:prefiere	BIZY^5
w:preghiamo	lE@T54
w:prei	.H:6*w
w:preisgarantie	:C]<4M
w:premie	KUN@>S
w:premier	aSF=5N
w:premio	>d@C?W
w:premis	0Eo=7@
w:premium	^GR;CK
w:première	1eK>3T
w:prend	?RkB;:
w:prepaid	U;XIVI
w:prepar	:D4F=w
w:prepayment	^G7KEa
w:prescription	>De>=L
w:present	UNkC=8
w:presenta	BJ@HEj
w:presentar	1EL3^R
w:president	6J8J<w
w:pressure	:F6J?p
w:prevent	aJ4V=J
w:preventivo	AI>I=h
w:previa	FGAJ?e
w:previou	=C*ID|
w:previsto	8^KDZG
w:prezzo	3[I5)i
w:pric	.D+?+~
w:price	@OK>3e
w:prij	CPOE'i
w:primary	BMBN>k
w:prime	:c7IIW
w:primer	4bM@:S
w:primera	jR0AO<
w:primo	EQYH?M
w:principal	SJ1CXV
w:print	M<UH+]
w:printemp	9EIYUQ
w:prior	SJW>?O
w:pris	@HCG?i
w:private	;JYIAL
w:prix	D@@74p
w:prize	KD5F1n
w:pro	e1LP3C
w:proceeding	^N[JD=
w:process	1B<L<v
w:prochain	B^Z4PA
w:prochaine	XQ3PLT
w:produc	FFDNJc
w:product	/ChX3C
w:professional	[MdNG3
w:program	XLVG>N
w:programada	FZ:H2g
w:programmata	ILEM=f
w:promis	IEN@0_
w:promise	9FgC8N
w:promo	@GNH:a
w:promoción	DH0JCr
w:promotion	FI9LHg
w:promptly	7KYLTR
w:proof	3IV?m4
w:property	T;S?WJ
w:prorroga	KMdDKF
w:prosegue	>XSXAG
w:prossima	7T6DO^
w:prossimo	Uh+;R6
w:prot	GLFOKc
w:protect	2HnB6=
w:protection	:?tB:5
w:prova	@EjIF9
w:provision	jFJ?6B
w:provvedere	]H?=AP
w:prueba	GGaJEH
w:préavi	GIhW>3
w:prélevé	<pASF+
w:prélevée	Kl@FB7
w:prélèvement	aa%<F<
w:présence	==@GT^
w:présent	ZEFYU>
w:présente	BGbIEP
w:prévenez	>KWM[9
w:prévu	R9:KVV
w:prévue	??LAK_
w:próxima	C_J<SJ
w:próximo	MlKRW'
w:ps	?FVD@[
w:pt	DK=b=K
w:pub	BMVL@[
w:public	XTRH:K
w:publicada	@K>J<l
w:publish	;E9E<n
w:pued	QA@a=S
w:puede	b4;BaE
w:puis	7?bFDJ
w:pulizia	EC7CXX
w:pump	I@J@QY
w:pune	FLAMEh
w:pupil	QM9I<d
w:purch	:KMOOf
w:purchas	QEJI?a
w:purchase	JMIC1]
w:pursuant	XI^NK>
w:put	VP1IUV
w:può	YA:YWJ
w:période	AFcFCH
w:póliza	T7F=,h
w:q	KFKH8b
w:qf	XK;K@R
w:qu'on	>HUU7Z
w:quai	HL@K:g
w:quale	YH8@XK
w:qualify	^L9@@e
w:quando	X]>@R;
w:quarter	d=;@1Q
w:quarterly	:?WB^P
w:quatre	WH@C;V
w:quay	7L>HCi
w:que	Q7XJXI
w:queda	;0Q@4m
w:quedará	IBkSB6
w:quel	BGi8CD
w:quello	37d1QO
w:quest'anno	9HSd4;
w:questa	DJAX;Y
w:question	1HN?XU
w:questionnaire	BK;Fp-
w:questo	DUTB>Q
w:questrade	CHJMLc
w:qui	?E>j&V
w:quid	iL>G1D
w:quien	7A4<Kh
w:quiere	4EhTO2
w:quimper	HKAE?j
w:quindi	_OX02I
w:quoi	KIGBcF
w:quot	OL?LC_
w:quota	U@3W8a
w:quotation	8L6L=p
w:quote	]?-@4c
w:r	TaNA;K
w:rabi	.5J6jD
w:raccomandata	=JJ]?T
w:race	VD6J6Y
w:raffle	2H9Faf
w:rahul	JNMNAa
w:railcard	GIkJC7
w:rain	1B4H4v
w:rais	-C>FSo
w:ran	<I/ICs
w:rappel	5B3HSh
w:rata	]Y3J/K
w:rate	OKT?=W
w:rather	U;ac<A
w:rating	WK=JXM
w:ravi	OMBI4a
w:rawcliffe	RL<LFa
w:ray	=JYKBW
w:raymond	a@[I^5
w:rc	?BTGXT
w:rd	[R0B9S
w:re	T73AK[
w:reach	K5bNHP
w:read	*<5>dn
w:reader	8I[LTJ
w:ready	BJ(BW]
w:real	aD<IZD
w:reason	6IWEh>
w:rebate	IE6G9b
w:rec'd	CFDJHb
w:recargo	lEX;91
w:receipt	MB5AXX
w:receiv	G<6QLg
w:recepción	ECIOe=
w:reception	VHDY6a
w:recevoir	3B^@Za
w:recevrez	4AHJ<n
w:rechnung	WKQD@P
w:rechnungsbetrag	DJKLKa
w:rechnungsdatum	5GDJGo
w:recht	BGS?C[
w:rechtzeitig	@K]<aD
w:recibido	7<JJEl
w:recibimo	LE6IYW
w:recibirá	=DXLBW
w:recibo	Sf"QBD
w:reckon	OFJH=X
w:recommandée	EI^aB9
w:recommend	;CbG4H
w:reconduction	;DEh9B
w:reconduit	:WQ_:@
w:reconfirm	=N]IQL
w:record	F<JCGa
w:recordamo	RDTZ7H
w:recover	T]^HB:
w:recovery	aJ@KAG
w:red	+CY?N[
w:redeem	BGS>6^
w:redevance	UALH=[
w:reduc	bIXICA
w:reducción	jJ@H;;
w:ref	CDQHAa
w:referencia	aM^IJ;
w:referr	<L^GX@
w:refresher	6HVC6Z
w:refund	*>47S|
w:refus	b<eK?7
w:refusée	C@]>;Y
w:reg	XJDJ7^
w:regalo	>Jk=5E
w:regel	THU@DN
w:register	95I<iS
w:registrar	NE6EHe
w:registration	l6_?(9
w:registro	2CON[Q
w:registry	UH<D^H
w:rego	LCbD6J
w:regolamento	GLRD=b
w:regular	Qi:H2>
w:rehearsal	DC8EGg
w:rejeté	:<;MIo
w:reken	N^;54V
w:relative	KL;JKg
w:releas	DB'H4o
w:release	JA7E8c
w:relevé	232;Xh
w:remain	kKXK46
w:remboursement	ABBIDe
w:remboursé	:A;@?l
w:remettre	bG5G:W
w:remi	GD2a>a
w:remind	QKlTA4
w:reminder	/EC?Hr
w:remise	6G=>^a
w:remit	ZI8E8R
w:remov	2@TCYT
w:remove	5IBAaW
w:remplacé	LLKMGa
w:ren	9FXHEQ
w:rendez	NH<BLX
w:rendre	R?;>p)
w:renew	7N]l:<
w:renewal	E5Yg*F
w:renovación	68W]J<
w:renovar	:KO=e@
w:rent	gB5?IL
w:renta	@G<B:l
w:rental	9oVBK>
w:renueva	0_Pb<F
w:reopen	+F5F6z
w:repa	AJJNMd
w:repaid	WJ?JCV
w:repair	,CE>-o
w:repart	GQSaG<
w:repay	aJ>C:J
w:repayment	}2'<.4
w:repeat	DK_L>R
w:replac	1DQB0m
w:replace	XEOF:W
w:replacement	_EGS/J
w:reply	A@<JVa
w:report	<>MA[[
w:reprise	<KCMAj
w:request	O8/Qa]
w:requir	O8e1S<
w:requirement	6N=LEm
w:reserve	>H6F6n
w:residence	DI[F@N
w:resident	3DSR6Y
w:residential	IOCOKb
w:respond	4J2E9m
w:rest	|J?=S,
w:resta	+R8p%T
w:reste	bL7^(R
w:restmüll	EKHNFf
w:resto	o73C@G
w:result	L>LA8d
w:resume	UJ>G<b
w:retail	AJALEj
w:retest	AKOJd?
w:retir	CK8K;p
w:retour	DKR[4b
w:return	3=;Bab
w:rev	7E:JYZ
w:revenue	_B:I:J
w:review	/5(;Xv
w:revis	:K>LIk
w:revisión	:ACCP]
w:reward	7C_KHS
w:reçu	+=QZ8c
w:reçue	9E5aAf
w:rhône	GIEJGe
w:riceve	=J>F_R
w:ricevuto	BD6B?n
w:richiamo	cB;CQA
w:ricordiamo	DFPFaE
w:ridgefield	FLjLJ5
w:rien	"^fM3H
w:right	]QV3S@
w:rijbewij	NOnJG0
w:rilasciata	HE^I>L
w:rilasciato	BENI:b
w:ring	a@,DA[
w:rinnova	:XZ?4S
w:rinnovata	OLBa<U
w:rinnovo	@]9aS=
w:riparte	?UGZ@U
w:riscontro	;IaGVE
w:rise	W<4C@c
w:risulta	>RGC=f
w:river	;LZKWL
w:road	G<S@IT
w:roam	:D;LFn
w:rogamo	hD8XJ6
w:roll	/_<UTY
w:roma	9AYD>d
w:roman	:FCK;l
w:rond	VY@4IN
w:roof	@CL@Bc
w:room	?>R:bP
w:rosenmontag	<C5HZS
w:rota	4IOGJa
w:round	V?1CTZ
w:route	CG1Ig]
w:rover	@MRL?_
w:row	Q7NC3a
w:royalty	WH?K@U
w:rs	fJ"P8N
w:rt	5GFKGm
w:rue	_K;H=N
w:rufen	?KQVMJ
w:rugby	BLAJbF
w:ruht	PK?IIc
w:rule	@GNGbI
w:run	K4MBbK
w:rundfunkbeitrag	Z@GNLN
w:règle	>M?FIg
w:règlement	hXa42-
w:réception	<C8a?a
w:régler	sG;539
w:réglez	^>C>FI
w:réglée	-S>HFh
w:résiliation	HDSY:K
w:résilier	>LJS9Y
w:résiliez	;GUf;6
w:résilié	a7M.>[
w:révision	8?7EgP
w:rückzahlung	-GBJIr
w:s	OJa@OA
w:s'achève	GGrCB.
w:s'arrête	@Fc]:6
w:sa	B>T@^M
w:sabato	-9X6j9
w:sabrina	AD7E[R
w:safe	S?LJ9U
w:safety	>JeJC?
w:said	YB6B2d
w:sailing	DMJLKa
w:saint	IMENIa
w:salari	BLEOMa
w:salary	;O,H>q
w:saldo	EBLI7d
w:sale	:I'B:~
w:salle	BE6CiD
w:salt	:J<KZ_
w:salvo	AQEc=P
w:same	Q^KK=N
w:samedi	:ACEaH
w:sample	@H<JXa
w:samstag	GK@<aM
w:san	[ID>b;
w:sans	@>aDh<
w:santa	HNBNJa
w:santé	NM6J]_
w:saranno	=JF@Bf
w:sarà	THN2EW
w:sat	D:C;hC
w:saturday	aG6?aI
w:sauf	E=Za9A
w:save	.C/E8y
w:saver	5GfG@A
w:saving	A_GD9Y
w:saw	5GVJ@Z
w:say	H^W[T4
w:saying	5KFNHm
w:says	[4O;[G
w:scade	b7e>9+
w:scadenza	cVXQ*1
w:scaduta	=;@HEn
w:scaduto	=H7FRe
w:scaffold	5E;G7r
w:scala	8A/FXW
w:scale	FK=J>i
w:scan	0@.?aZ
w:schautag	AHDLCg
w:schedul	^e.?/9
w:schedule	P3/?bP
w:scheme	1AQa1a
w:schicken	=Gd@[8
w:schilder	EJ>]7]
w:schließt	DDm<<5
w:schon	L;3;4o
w:school	@=RBbJ
w:schreiben	_BCc5D
w:schriftelijk	GEZa@4
w:schriftlich	;GAad'
w:schrijven	Dw)J/5
w:schutz	CGkJE7
w:scorso	;_0Y]:
w:scout	IFHK2i
w:scrap	XL<MGS
w:screen	6BXCYQ
w:scritta	IK_S<7
w:scritto	9D5HBl
w:scrutineer	9M7Km6
w:scuolabu	UFaLGB
w:se	CaZI@J
w:seal	6EaI>P
w:search	>H<J<j
w:season	C1TZ?X
w:seat	p50,d;
w:sec	?HGJ@l
w:sech	9EW89_
w:second	x5*A"D
w:seconda	RJ8?>^
w:section	7BWDSR
w:security	>EcENG
w:see	b<OC4O
w:seed	FCR@Ab
w:seen	QG0?He
w:segreteria	4EOMRX
w:seguir	.Fga3B
w:seguito	EJBW;a
w:segunda	fC?Aa0
w:seguro	U4?I3a
w:según	<AHD?d
w:sei	<>KW.e
w:sein	i58XL:
w:seine	JI_TG=
w:seis	4;^S6S
w:seit	>?0B?~
w:seizoen	L=T[MC
w:selbst	RY=0]S
w:self	]I;F@a
w:sell	@DWT2a
w:seller	CJ;H<f
w:semain	[EH?6S
w:semana	1M<HUa
w:semester	NE7XWT
w:semestrale	X@<EXK
w:semestre	N^aW65
w:sempre	Sb]H?5
w:sender	EJ>IUZ
w:senior	[F[H8G
w:sent	:A&@Ky
w:senza	NEP?WQ
w:separate	>LWMEa
w:separately	DMFM?d
w:septembre	<a]LHB
w:sera	AfRE#Y
w:seront	U3RMQK
w:serv	,COaOT
w:servic	.@W>E^
w:service	A3]CDX
w:servicio	L:Z67W
w:servizio	AF5K:i
w:será	/WO8G]
w:session	O=P?TJ
w:set	Za:50T
w:settembre	<Z[AAL
w:settimane	:ASEPV
w:settl	J?4>%r
w:settle	~;'9"5
w:settlement	o@0C5;
w:setzen	r@;DD1
w:seul	=Uc@U9
w:seven	ZACJ9Z
w:sewer	OFWJ<S
w:sex	KNENKa
w:señora	WM;QJS
w:sg	KO?OIe
w:sgd	_J;M>G
w:shar	O7-CcS
w:share	ZOKB0O
w:sharma	HNLNAd
w:sharp	HL=L:k
w:she	SCaK>N
w:she'll	bLV>ED
w:shed	0B[GBa
w:sheet	BI7AcT
w:shelf	4DEHfJ
w:shift	IIPI8Z
w:ship	T:7I?X
w:sho	HLILEa
w:shoe	7IBKcV
w:shop	V8a70M
w:shopp	OKTG>S
w:short	'FEE[a
w:should	R?G/N^
w:shout	/FFX^L
w:show	KG0?Re
w:shown	@;-;Wp
w:showroom	HM;OKh
w:shut	R=Q@<R
w:si	N?U^X;
w:sia	i<>a=5
w:siamo	:>IB7o
w:sich	9PUFTS
w:sick	7M]NNZ
w:side	HF1D2m
w:siempre	QaJ@U?
w:siete	@L@ELa
w:sig	9GBJKj
w:sign	F=SFaM
w:signature	49D;Qe
w:signé	6Ba<HT
w:sigue	;?RXSJ
w:siguiente	(QT35a
w:silver	2HXG4U
w:sim	A=H@8m
w:simple	>KZYEI
w:simply	3gM[BG
w:sin	OXU=JI
w:since	/?NEJj
w:sind	Q:HPMU
w:sing	=LAK=k
w:singapore	1C2IaT
w:sink	2DXKDV
w:sinon	OT8TOP
w:sister	DI:GCi
w:sit	mG0C-Q
w:site	YVaC1>
w:sits	WJ>KKV
w:situation	bM<DCH
w:six	<=JBjL
w:sixty	6FBNIm
w:size	RLAM@a
w:skip	JDIa9U
w:skonto	tJ<I?9
w:sleutel	9?:?aR
w:slip	VB_XY,
w:slot	6ER3Ta
w:sluiten	;=aEY;
w:small	QH2J<c
w:smart	:MEM^R
w:sms	MZ7WQG
w:smt	LO;NMg
w:snow	OK9K;c
w:snowdrop	9LAM@i
w:social	K@3FZX
w:sociale	U?AVaH
w:society	[JBJ?N
w:socio	OH>UNX
w:sofa	DF4IWa
w:soin	EJ>KGi
w:soir	:E_O[5
w:soit	t<V9J(
w:sola	1hWC=A
w:sold	9E3?Kr
w:solde	bU:A?C
w:soldé	[EDK?J
w:solicitor	_A4E5T
w:solicitud	5EULKU
w:solito	>W]LJI
w:sollecito	3D6C8u
w:sollte	f>SY90
w:solo	(@K)Ph
w:solution	DL;[C[
w:some	9H:CJp
w:somebody	EJL?^P
w:someone	:HV>[U
w:someth	.EWBJa
w:somit	?FaA>Q
w:somma	_B6>9U
w:somme	^NL75J
w:son	^<a08G
w:sonntag	:H7VWS
w:sono	Y_@S0F
w:sonst	CX9_ET
w:sont	H@CNYU
w:soon	8H?I;k
w:sooner	4J]@RU
w:sorry	^?I@+V
w:sort	bFIA)U
w:sorteo	=G?H9l
w:sortie	MD6CeE
w:souhaitez	INFaDF
w:souscrit	FX<GEa
w:space	=LQKYQ
w:spare	6FVFDa
w:speak	PLVJ@P
w:special	=J/H]b
w:speed	JK>H?e
w:spend	%Ak?HG
w:spent	S@cE/>
w:sperren	AB>CEi
w:spese	YED6aB
w:splatnosti	cF@D@A
w:split	nG@KW0
w:sport	HCV@cD
w:sportello	=CVY-]
w:spot	RKYI?P
w:spouse	FMGLHb
w:spread	_?@@RK
w:spring	RI7>8a
w:spätesten	P;@e7O
w:square	LC7H7b
w:sr	SM9J@]
w:staan	Ya-<=R
w:staat	EO<<W]
w:staff	JA4AAi
w:stage	mF9G2B
w:stair	AL:M^V
w:stall	@INH=^
w:stamp	U<U:AM
w:stand	Z=QLAO
w:standard	?D]C4R
w:start	Z;<>Ka
w:stat	:N_KZC
w:stata	7<3JAz
w:state	9BQC8f
w:statement	5B0IQ|
w:station	PD?=Ib
w:stationnement	KC[H<M
w:stato	A>9G:q
w:statt	8X4BO]
w:statu	/BeD3Q
w:stay	GTc9=I
w:steed	@K@LKg
w:stefan	JK]L?I
w:stehen	BH@>Ag
w:steht	:J>MIm
w:steigt	<F?LEl
w:stellen	BE?C^S
w:stellplatz	9Ki?J?
w:step	SE6E[O
w:sticker	5Ko@3@
w:stijgt	A@1G>r
w:stilzwijgend	IImFE2
w:stitch	0B;H<s
w:stock	8G1EAp
w:stood	:F9Ka_
w:stop	PF^[I9
w:stopp	,3P7[h
w:stoppen	?B=fML
w:stopt	E5b^/@
w:stor	<GPJ9e
w:storage	N>i@M<
w:store	F7a?^F
w:storniert	;IEBEf
w:straße	Z><C<Z
w:street	'D:DJq
w:strike	6F5JDu
w:string	5FZGYJ
w:strom	4F8E<r
w:student	;<NAJd
w:study	JNeME=
w:stuurden	GEAJ?g
w:sua	?7MEIa
w:sube	A@BDEj
w:subject	KILF>^
w:submit	>KABbK
w:submitt	EF4C^T
w:subs	bFUC9B
w:subscription	C]fI-B
w:successivo	<a@WZ;
w:such	FI-F=r
w:suffit	?KQa;O
w:suit	hCB=JA
w:suite	HP:Y0d
w:suivant	AZ?K@]
w:suivante	GWUJW@
w:sul	C;.;0v
w:sulla	6l;7BN
w:sum	wK"@'A
w:summary	5E5KJr
w:summe	Y:HEFQ
w:summer	K@<DbV
w:summon	XK6IbA
w:sun	4@-D[W
w:sunday	VJ(O_K
w:suo	&CbFVI
w:supper	8E9IPm
w:suppli	@JhJ<@
w:supplier	KK;G9a
w:supply	BA8A5v
w:support	EBaC6L
w:sur	GaB7TP
w:surcharge	aH6I:J
w:sure	oO=G08
w:surgery	WG@D*c
w:surplu	RL=K?Y
w:survey	>J6IcZ
w:surveyor	LL<NJg
w:sus	2;2TcR
w:suscripción	VM[TB<
w:suspend	ZJCK=O
w:suspendu	RISC>Q
w:suspensión	cKBECE
w:svp	NK3TaA
w:swap	EAPSc@
w:sweep	7Ce?;M
w:swept	=G;KGm
w:swim	ELUH@U
w:switch	"4NiJP
w:system	PF;FVU
w:sábado	;@8EeJ
w:t	;7XW<Q
w:ta	JTZ=]=
w:tab	[H<L:N
w:table	IF1A[T
w:tablet	9DXD[D
w:tacitamente	IKdN;8
w:tag	DaO]X:
w:tage	CE=D8k
w:tagen	NGHC>]
w:tagliando	OC<=a<
w:take	_O@LHM
w:taken	JZ6BDa
w:taking	p43CX8
w:talk	LGaD9O
w:taller	]DMEa?
w:tan	;JAW:h
w:tank	UCaDd0
w:tanto	A[MI<V
w:tap	^G<INP
w:tard	X<IYME
w:tardar	Z;0]SC
w:tarde	b3L]-B
w:tardi	N?7[5W
w:tarif	GMM76a
w:tarifa	A@LA?a
w:tariff	C>gF>B
w:tariffa	CJ_9QP
w:tarihi	cB8G=C
w:tarjeta	CaSECC
w:tarn	5G;MaO
w:tas	INJOEc
w:tax	_HQ97Q
w:taxe	?_AHAW
w:taxi	NG]H8M
w:tb	=H[IIX
w:te	RU*UIX
w:tea	L>/BTY
w:teacher	4HACaU
w:team	U9J>ZL
w:technician	9H9IaW
w:technicien	ABBDeE
w:tecnico	B@>DdE
w:tegen	fOR:P9
w:teilen	V?LP]B
w:telefonata	>WXQ>C
w:telefono	HG@SB_
w:telefoontje	@Ha]5;
w:telephone	LC7C;a
w:television	aLbMM7
w:telken	F]V[B4
w:tell	"KBai<
w:telt	FB=B9m
w:teléfono	,>^[.E
w:tempo	[DI?=U
w:temporada	4]VA5N
w:temporair	>KA@eA
w:temporary	3JbE8M
w:ten	S8RQMH
w:tenancy	?B^C;N
w:tenant	H?IL]O
w:tenant's	:GZG<S
w:tenga	AJF=cH
w:tengo	[Af?2<
w:tenth	gA6D1G
w:tenzij	NEWa7?
w:term	R@jJCD
w:terme	>@zF=(
w:termijn	Ua]:2:
w:termin	k7=87I
w:terminal	ZG?Ef6
w:terminan	@UaID=
w:terminat	<Am@5A
w:terminate	DCaZ:G
w:termine	RAbMK;
w:terrace	>H9KZS
w:terug	9YKN^D
w:teruggaaf	5IMNNl
w:terza	iCBNG;
w:test	)>G>Ue
w:tetanu	@JZI=]
w:text	"YR=]O
w:than	[AOPY=
w:thandi	aGILBD
w:thank	PB:H8g
w:that	UIbTJ=
w:that's	hNUQ<3
w:theatre	7DY>>V
w:their	J>0SVZ
w:then	YAkDB:
w:there	NGI=OZ
w:there'll	6LZJ>Z
w:there's	<L9AKj
w:therefore	^:RHCI
w:therm	@JFM>k
w:these	V7aIBF
w:they	9Xc@Y?
w:they'll	2AaDf3
w:they're	^BTF[=
w:thing	3aOB_A
w:think	3DOKt;
w:third	rC+EQ4
w:this	USO=ET
w:those	s>HII6
w:thousand	1KLMGg
w:three	Y0G<D^
w:through	>;aH3X
w:throw	9H=K;p
w:thru	<5a>3N
w:thu	;E:CmA
w:thur	E?P@PW
w:thursday	Y:@TWH
w:ti	G^L.[B
w:tick	TH6CfB
w:ticket	4:U7^U
w:tiempo	hI/d+<
w:tien	4TYRR<
w:tiendra	FE?J>g
w:tiene	I6EaOU
w:tient	;L=@@j
w:tier	UCX@9V
w:tijden	ONENFb
w:til	6IaCOV
w:tiling	KA=MF]
w:till	D=VDNU
w:time	aGJFFH
w:timetable	6F4D<v
w:tin	hI>JY5
w:tip	JANH?[
w:tisch	EI;XBa
w:title	KI2HXR
w:titre	?EQH9[
w:today	??T@2e
w:todo	OY>O+]
w:toestel	EL>NJj
w:together	K_aJ6=
w:token	_LVLF?
w:told	FE0Q?q
w:toll	7ZMBTY
w:tomorrow	SCAM>^
w:ton	J5IVYR
w:too	F]:BbI
w:took	K@QF9X
w:top	X_K<%L
w:tope	fC7P>E
w:torneo	WE<EaB
w:tot	/:OQOa
w:total	PD=@>d
w:touch	.JJZ4b
w:toujour	6EOHDk
w:tour	BD;D-q
w:tournoi	TB4B:e
w:tous	EHALCg
w:tout	D:U8QV
w:toute	J>N2*g
w:toward	N<R?]G
w:town	FA4F9o
w:tractor	]?8JaA
w:trade	>E^A9R
w:trae	@F7EaP
w:traer	_E?>]:
w:train	3AMPAf
w:tram	:JMJD^
w:tranche	g>3?7E
w:transaction	@B:H8p
w:transfer	E?ZD@a
w:transferencia	U67:;Y
w:transferr	7BBNKk
w:travaux	SG@K<Z
w:travel	5Ac=UK
w:tre	U<X5a@
w:treasurer	lAJD,@
w:treat	CDC>R_
w:treatment	1DNB]R
w:tree	4A;FVd
w:tres	^0L?QQ
w:trial	JUPW8M
w:tried	<FJNJj
w:trimestre	M8W>RR
w:trip	M@c=2O
w:troi	?UPS5a
w:trotz	KMFMMb
w:truck	BGMB6c
w:trust	H@]E2R
w:try	d64F6N
w:ttc	FT?EJa
w:tu	Baj-=?
w:tua	9XGA>[
w:tue	;D7GaN
w:tues	fC6EVC
w:tuesday	G@AMdM
w:tuition	lG@J:?
w:tun	7bQSP;
w:tuo	8RU?RO
w:turn	R6Kd&O
w:turno	87PE4j
w:tus	<9aF>P
w:tussen	08+=_Z
w:tutti	CCcC@E
w:tutto	h=R;M>
w:tv	?FAD7k
w:twee	lRL;2@
w:tweede	bZ1>"W
w:twelve	6CR^8X
w:twenty	MMPH8^
w:two	>IZF_J
w:tx	TK?NGY
w:type	7@:JCs
w:tyre	=JIJ@a
w:técnico	;B<Dg@
w:término	<AfWP9
w:ufficio	5DQ^UF
w:uhr	?/=JlH
w:uit	G4]PUE
w:uiterlijk	[<>XZ3
w:uiterste	]::_A>
w:ultimo	aOF<4P
w:un	9FaVDR
w:una	RF4N?f
w:und	YB[L;N
w:under	SGYS@I
w:une	=a[)AV
w:unica	aH>D;R
w:unit	B:f?@Q
w:university	PDeK<B
w:unles	^OjjL"
w:uno	>JT;Na
w:unpaid	aH/A6T
w:unser	>:V7SZ
w:unsere	3Q3EMl
w:unserem	mDS8A4
w:unserer	OJT6HY
w:unten	K]aEF=
w:unter	?GMdE9
w:unterricht	a=6?YH
w:unterrichtsvertrag	<Ba<<T
w:unterschrieben	E]<EZJ
w:untersuchung	:GEJIh
w:until	A>_GCY
w:unus	:JaKVS
w:updat	1;a=<[
w:update	I::BU]
w:upi	1<ZF<d
w:upkeep	OJ9G@Z
w:upload	0I3BxA
w:upon	bHdD<3
w:upper	AI=KBh
w:upstair	;K9K8r
w:upto	cAbE67
w:ur	EAl=@B
w:us	Q@QZUB
w:usage	?M9LDn
w:usd	STMC:Q
w:use	KCd+IG
w:used	2<o="W
w:user	BK<L;l
w:using	K=P>_M
w:uso	?FaAAM
w:usted	_-CEGW
w:utc	@IEY<^
w:utrecht	EG:JCh
w:uur	07:Ws8
w:uw	?@[=YQ
w:v	R9A@Be
w:va	O0OLXM
w:vacacion	;]7G3c
w:vacat	3KmH9>
w:vacate	GMXb@5
w:vaccination	2BO@fF
w:vaccine	39,=1{
w:valable	9AY<LQ
w:vale	':aGPP
w:valentine's	<HBGAe
w:valid	3A[H?V
w:valida	aYJC=F
w:validity	>>c?IC
w:valido	ZIgFC8
w:valley	9G6LAp
w:valt	M?j?4A
w:valuation	9G9I_S
w:value	-<9A^k
w:valuta	5C?>Gp
w:van	QSS?KN
w:vanaf	0MG<[X
w:vanzelf	9[^;AF
w:variable	<MjML9
w:vast	N:FYDW
w:vat	5[k:95
w:ve	7IR^8L
w:vece	[=>JAS
w:vehicle	O=cCBC
w:vence	l,o7)&
w:vencida	>DAL^Y
w:vencimento	Oa7DHK
w:vencimiento	]Ud=1-
w:vendredi	D=OWNL
w:vente	ILGLCa
w:verandert	HJ:><l
w:verano	=GLH1b
w:verde	QFS@aB
w:verder	;hQD8?
w:vereinsheim	[F?Z3O
w:vereinskonto	bJZ<?8
w:verifi	IN>MGf
w:verification	FNCN?l
w:verlengd	;AOT4[
w:verlengen	9BU_Y4
w:verliert	KIaLI?
w:verloopt	@?WE=T
w:verlängern	=JGcV0
w:verlängert	:SXR8P
w:verlängerung	<IXWK>
w:verrà	WdH<a/
w:vers	1<=DQg
w:versammlung	EMDKHc
w:versare	nHHJF5
w:versato	G??A<d
w:versement	L5[=9V
w:verser	uW8@<,
w:versicherungsteuer	@KKOOb
w:version	8>@E8p
w:versé	K;;E>c
w:vertrag	I<MOCY
w:vertragsbeginn	CB2=Gs
w:vertragsende	;<]^8;
w:vervaldatum	j?:JCB
w:vervallen	6AfH^9
w:vervalt	:;cH;M
w:verwachten	a@FLg0
w:verwendungszweck	oB;FG4
w:very	a@0Aa=
w:verzeker	R@HV9V
w:verzichten	WI0f8O
w:verzonden	=D5?9r
w:vet	@KU=XR
w:vez	4^H@7[
w:vi	6>=T]]
w:viene	3MP/lB
w:vier	B@WTVC
w:vieren	=A7AeH
w:viern	aE1]Q=
w:view	CF?JOb
w:vigencia	WCm?69
w:vigente	9IX?[H
w:vigor	8CUG=Y
w:vigore	JD5J=m
w:vigueur	VDJD8a
w:villa	@LDNHe
w:village	6IZJ_@
w:vindt	?_<H>S
w:violation	FLIOJa
w:virement	>16:9u
w:visa	CaE>/a
w:visit	7AUAXW
w:visita	>EMA[K
w:visite	;B=D_R
w:voi	8G7]QP
w:void	5>a:FU
w:voisin	8G;@3n
w:voldoen	XGEH=Q
w:volgende	QN:?YI
w:vollständig	XI?E=a
w:volstaat	=IWa<:
w:voluntario	aK7JIF
w:vom	6FBDEz
w:von	LPM=DZ
w:voor	>RACW^
w:voorwaarden	GH<J=g
w:vor	VIRO+T
w:voraussichtlich	7AZG?W
w:vorauszahlungen	u>EGF+
w:vorbei	6EaBRF
w:vorher	QBn@U)
w:vorliegen	DE1_OO
w:vos	IcQ?JF
w:vostra	DJaB4M
w:vote	?H49oN
w:voted	NJ>MAb
w:voting	[J@I;Z
w:voucher	2G@EIn
w:vouloir	iL?D@9
w:vous	XQ7SYJ
w:voyage	;DcFU@
w:vraag	GIT@ZN
w:vrijdag	a5[:U5
w:vuol	XFL<ZG
w:vuole	LENlG/
w:válida	;DaA?N
w:válido	<GOT;Z
w:véhicule	ANCBdC
w:vóór	L-DRe@
w:vôtre	>I_ESC
w:w	H?XAYF
w:wage	^6/DKQ
w:wait	XCM8AR
w:walk	3FXD]O
w:wall	?FUJSZ
w:wallet	[>EA?Y
w:want	f?5RNF
w:war	?K&?Jo
w:ward	7D8K9v
w:warden	EMcMDB
w:warehouse	>LFNFh
w:warm	HLDDg<
w:warn	DKUI?a
w:warranty	:=d?OD
w:wartung	?=aENP
w:was	(B8F:~
w:wash	9IKJ?e
w:washington	3KjLK9
w:wasn't	8MFMFj
w:wasser	Y:7F;a
w:waste	N=TI<Y
w:wat	FEQ^8H
w:watch	/XR=4^
w:water	NLK>/a
w:wattle	AL:KBf
w:way	:^4EGf
w:wdl	CKKNLc
w:we'd	fB?REE
w:we'll	Pk8IQG
w:we're	d7=?PQ
w:we've	H2OESY
w:weather	7GYI7a
w:web	JI;O[V
w:website	A@gAX;
w:wed	T>7?eA
w:wedd	B?8FNe
w:wednesday	J>(F^W
w:weds	YECL^@
w:wee	FLJMGa
w:weekend	/G/=1~
w:weekly	5D]E=U
w:weer	J7VXTC
w:weg	PAgK3A
w:wegen	:EJE6h
w:weight	<HAH>k
w:weil	;Xa];3
w:weiter	7aUO2P
w:weitere	]V2Z9N
w:weken	:;>@@t
w:wel	L<YP'X
w:welcome	7B"@ec
w:well	CVJE@^
w:wenn	X<Qa1=
w:went	-:.D5~
w:were	6K5N-~
w:werken	?G:E3p
w:werkstatt	@JBETd
w:wet	;FAK9l
w:weten	0?aTRA
w:what	@kQ8SF
w:what's	]?SGLB
w:whatever	6F]Gf4
w:whatsapp	Y?Bd[0
w:when	tPU856
w:whenever	UM8H7f
w:where	4Je>TJ
w:whereof	;MBM@l
w:whether	LK.,qM
w:which	RRLBaA
w:whichever	1FVC3_
w:while	CHDF4k
w:white	;JA?]_
w:whitlock	<CBMJj
w:whole	aBAP1U
w:whom	]MJY<D
w:whose	tJ:H>/
w:why	<MAESc
w:wi	CKBLGb
w:wie	^RP[A;
w:wife	RM?K;W
w:wij	VOP@NL
w:wil	O?b]31
w:willkommen	CHDKaG
w:wim	GJ<^6_
w:wind	3I]D;Q
w:window	bBF@*S
w:windscreen	PFeK:A
w:winter	R>A?QU
w:wiped	/AeH3L
w:wir	NeABKL
w:wird	BhEA1Z
w:wish	BIMaU;
w:with	TMR<VK
w:withdraw	?7MEp3
w:withdrawal	aY0AZ>
w:withdrawn	H>^E5R
w:withhold	BMVK:]
w:within	GA(@aa
w:without	PLF:iB
w:witnes	0L<La[
w:woche	[G:G=V
w:wochen	^BkO4*
w:wohnung	;HSJ9d
w:wollen	:KWaD=
w:won	?LFNEi
w:won't	=/a_2W
w:woning	A@3K;r
w:wood	@M@EaQ
w:word	@J=aXJ
w:worden	4[1>YU
w:work	+=X;Bk
w:workshop	VJ=K?a
w:world	=LNLVR
w:worth	J=ZD5V
w:would	n>DDIC
w:wrist	@MTJXK
w:writ	-JEbaF
w:write	+DT^QM
w:written	@=P_VH
w:wrong	1K9GmR
w:wrote	3FLJ:m
w:wurde	@9G>2n
w:wurden	@GCKDi
w:www	5NBMIo
w:wyke	HJCL;k
w:während	=G@G>i
w:wäre	AF2FCp
w:x	7CP:@m
w:xx	NWGG>U
w:y	CXcLAG
w:ya	%ZHT3c
w:yanni	LLKMGa
w:yard	9I>LLj
w:yellow	3KZBj4
w:yes	DCX9?Z
w:yet	gDPY;@
w:yo	T=XJ4M
w:york	^BDK8W
w:you'd	YAWXJ?
w:you'll	4=k;LZ
w:you're	RaMUV:
w:your	LJlEJF
w:yourself	_G9C^7
w:yr	[Hg:U-
w:z	NFJI:a
w:za	A?5=aR
w:zaal	DJ;Do4
w:zahlbar	f80>7L
w:zahlen	Y@9G7[
w:zahlung	^?5<8U
w:zaragoza	CI@MHe
w:zaterdag	MB:@aG
w:zazzl	BI=KFh
w:ze	8Z[RJA
w:zeg	@G8j6K
w:zeggen	ZB=a4D
w:zeit	RCHC9]
w:zeitraum	R=0FBh
w:zelf	9=N7aO
w:zero	c@N>8E
w:zes	C>0B5t
w:zet	PI6[?U
w:zettel	:GU_2L
w:ziehen	Kl:B=4
w:zij	@FgZ;4
w:zijn	a..TVL
w:zinsen	8LC?Bl
w:zit	9=cVK>
w:zo	X>S6JS
w:zoal	2eh?90
w:zona	=MCLFj
w:zondag	S>Cad/
w:zonder	4EdDOE
w:zone	DE]C3W
w:zu	n?9N<H
w:zum	G9KMO]
w:zur	B3;:aX
w:zurück	/G6KjP
w:zusammen	:LJMN^
w:zusätzliche	BHMNNc
w:zwar	S>KZU>
w:zwei	j1KD%Q
w:zweite	N[8Ya=
w:zwischen	8@.;^V
w:zähler	:F@J@m
w:zählerstand	DJ;@dO
w:zł	h34:.?
w:{x}	CH=HUq
w:¤	iaAG:O
w:ª	aO0>RM
w:º	LZJ>WF
w:à	[AJQa=
w:änderung	<HHMLf
w:ça	oNW>7-
w:è	K@S,O]
w:échue	I8FHEb
w:échéance	VP^=;<
w:écrit	CIUa@8
w:écrivez	@JZZL4
w:édité	DEBMCh
w:émis	@JDNBk
w:énergie	=BAIFm
w:était	5F9DDo
w:été	400L2~
w:één	gAeI>.
w:êtes	9Zg;^-
w:être	;>=a^N
w:última	3>NN7b
w:último	[PKU3I
w:über	.J_=DX
w:überweisen	fD:54Q
w:überweisung	LB7@8a
w:überwiesen	48AIKr
w:übrigen	.6?6^[
w:क	,GFJBt
w:जन	CLLMKa
w:त	cGBICC
w:थ	cHBJE@
w:द	ZC?G?M
w:म	CLLMKa
w:⏎	e8V2@L`,
};
