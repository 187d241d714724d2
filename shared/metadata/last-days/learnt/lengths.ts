// Written by tools/last-days/learn.mjs.
import type { LearntTable } from '../learnt-signs.ts';

export const LENGTH_TABLE: LearntTable = {
  scale: 0.04898,
  lines: `a:!	M'/u
a:#	0BOb
a:%	>,<z
a:.	L?Jd
a::	8R#x
a:?	+VPO
a:a	Pa?K
a:aan	:KRa
a:ab	Xf?7
a:ablauf	j;AC
a:abzug	MeF<
a:after	3@4w
a:agreement	VH@Z
a:ahead	b><G
a:almeno	:MLa
a:als	:8Oj
a:am	ELl>
a:an	?LJ]
a:anche	aK?E
a:ander	QB<X
a:année	DMc?
a:ante	b(%P
a:antelación	RE>V
a:anticipo	LH@Y
a:aprè	*X'b
a:are	KC;h
a:arrive	CKg9
a:art	:NXV
a:as	BI>e
a:assureur	KLCa
a:at	@YUI
a:auf	ga:9
a:avant	a22O
a:avec	Q@EZ
a:avis	;7Dm
a:aviso	<<An
a:año	A?aK
a:back	CGCd
a:bank	IEMa
a:be	^Na=
a:before	V@/Y
a:begleichen	LiL7
a:bezorgd	MgN9
a:bij	OF:]
a:bill	K;Ki
a:binnen	Q0>j
a:bis	2Xk7
a:brief	e^<9
a:but	FC>g
a:calendario	ea@4
a:cancel	VK<U
a:carta	^H=C
a:carte	Fd;C
a:caso	O<BZ
a:ce	>q:8
a:cette	bMHC
a:charge	FCHh
a:che	aOKD
a:chi	6KUZ
a:ci	Va5I
a:cirugía	GD8i
a:claim	KEEa
a:cliente	6JLf
a:como	XA?Z
a:compter	=OMW
a:con	4P9m
a:condition	EM@d
a:condizioni	@J<f
a:contract	]D_=
a:contrario	7Z=V
a:contrato	=BYX
a:contratto	aaI=
a:così	EL@c
a:cover	AHBi
a:cualquier	?[HP
a:cumple	IKk5
a:curso	dIJ?
a:d'avance	dCT<
a:da	5bWO
a:daarna	=Vi8
a:dal	9SJT
a:dalla	,X8[
a:dan	87Zc
a:danach	YZa8
a:das	ed82
a:dat	L9QU
a:data	Z]V9
a:date	OaJA
a:de	N[:R
a:del	Na:H
a:della	Uc6D
a:delle	6HEk
a:demeure	C:Kg
a:den	lLA=
a:der	aZ/F
a:des	_T;G
a:desde	7_BK
a:despué	J:TW
a:deze	D~E%
a:di	a=@Q
a:die	X">r
a:dies	@fH>
a:disdetta	8H]Q
a:do	eF9?
a:don't	IDCd
a:donc	Y99_
a:door	IDdB
a:dopo	X;=Y
a:droit	B=Ra
a:due	H67n
a:durch	HJFa
a:dénonciation	3JR_
a:día	@W?P
a:each	>UOS
a:een	?/aS
a:ein	C67n
a:einddatum	MFbE
a:einde	ZD?L
a:eine	=BBi
a:einer	=FFg
a:el	Fe]6
a:email	AJ>g
a:end	C=T[
a:ende	cELB
a:ending	BHi:
a:entro	9=1v
a:er	SG_?
a:erbij	6DZO
a:erhalt	GjK7
a:es	A4Ne
a:est	YYT;
a:está	:FZR
a:euro	4ah8
a:fall	:FWV
a:fecha	X;@V
a:fee	DHKd
a:fin	k?K=
a:fine	fLK;
a:frist	X;GP
a:from	HL=a
a:fällig	@bDE
a:für	]>SJ
a:garantie	C@7o
a:geen	E<>j
a:gekündigt	iI:D
a:geschlossen	BIk5
a:go	>JLc
a:grati	CA:j
a:has	G@OZ
a:hasta	>3aQ
a:have	G:Ap
a:heeft	FBId
a:het	aF=J
a:hábil	/Y4Y
a:i	UaP>
a:if	F8Ib
a:ihnen	CCCh
a:ik	4GWX
a:il	<RWN
a:im	Y.3X
a:in	].IR
a:intende	[NY<
a:is	ePO9
a:issue	Iad4
a:it	T8CV
a:it's	ZH]?
a:its	K?H_
a:je	IF/a
a:jour	>a?S
a:jusqu'au	G@_H
a:kann	;^DJ
a:km	HDBe
a:kündigen	[@DK
a:l'avance	e<@B
a:l'envoi	=b?E
a:l'échéance	fU=;
a:la	MT/[
a:lang	D,ZO
a:las	6C8v
a:late	IFIc
a:later	6@Ar
a:lavorativi	Q.@j
a:le	IEgC
a:lease	YL]=
a:least	?NBf
a:les	aa<9
a:letter	;]CI
a:lettre	dJP:
a:ley	ECIb
a:lo	RR+b
a:loi	@3Eo
a:los	B24x
a:mail	^_O8
a:may	ED?g
a:me	M<0a
a:melden	C-Jq
a:mes	8JHk
a:met	U7aJ
a:mit	C@XX
a:mogen	BACj
a:moin	VI9X
a:mois	QAc>
a:moment	@G4n
a:month	@ECh
a:more	aLCD
a:move	IDJc
a:más	0W-f
a:même	>HSZ
a:na	8T1a
a:naar	T:.[
a:nach	5_3O
a:nadat	GcIA
a:natural	Qf2@
a:ne	NA0i
a:netto	A]<J
a:new	EJDb
a:niet	?@SW
a:nieuwe	TJ=T
a:no	K/:g
a:nos	<a?V
a:not	aEOE
a:notice	KK+c
a:notification	L;Je
a:nous	MN&e
a:o	XU(Z
a:oder	Y0Kk
a:of	VO:V
a:off	JDAf
a:ohne	Ba]:
a:ombudsman	IGJb
a:on	M+K]
a:ons	P75l
a:onze	ZN;L
a:op	]?k1
a:open	BD=g
a:opzegtermijn	@@>g
a:or	iW@:
a:otro	Y?b<
a:ou	Fe;E
a:oud	JJ8i
a:our	=EP[
a:out	T>TK
a:ouvrabl	E=Gf
a:ouvré	43:w
a:over	a[S:
a:par	UP]?
a:para	5j5N
a:parti	>MKa
a:partir	>BMa
a:pas	J;1m
a:pec	BJ8h
a:per	N(J^
a:period	dLY5
a:periodo	XNY@
a:período	^Ma;
a:peut	J<Bk
a:please	^WF?
a:plus	-?Dr
a:por	n*[0
a:preaviso	aG<K
a:preavviso	kE99
a:première	HDHa
a:presente	Dx@(
a:price	GK@a
a:prima	[;*U
a:prior	kKK6
a:prix	IH?d
a:provision	@VJR
a:préavi	I>:c
a:présent	G@@f
a:puis	E@WV
a:può	9>:o
a:qr	MeL;
a:que	=QJa
a:qui	[c@;
a:rate	QBb?
a:recepción	PdE;
a:recibo	IdBA
a:reconduction	<J]P
a:rekenen	?XKN
a:renew	cS^4
a:renewal	IF@b
a:rental	?KGe
a:rinnova	HKaI
a:rinnovato	[NY<
a:réception	FZ<R
a:s	e>5I
a:sa	LDIa
a:salvo	0IGo
a:same	MH6a
a:sauf	3HWZ
a:scadenza	^7JJ
a:schreiben	EgK9
a:schriftelijk	bFEB
a:schriftlich	lCT3
a:se	CRo:
a:sein	gHE<
a:senza	M^]>
a:sera	UG9a
a:service	FJFa
a:shown	DHFc
a:si	P.UQ
a:sich	_:f8
a:sie	F9RY
a:siempre	>AEh
a:siguient	@W@O
a:siguiente	YC?Z
a:sin	]bO8
a:since	E=;m
a:sofern	8IYQ
a:soit	[bA9
a:son	F;7k
a:sonst	dDBE
a:spätesten	?aAH
a:stilzwijgend	ULd8
a:su	aTHB
a:sul	kHC=
a:superada	HG8h
a:sur	F?8o
a:tacitamente	XMa;
a:tard	=J9i
a:tegen	NK6_
a:tenzij	6KEi
a:term	a>_:
a:termina	=AYK
a:termine	HEeB
a:terug	I0Eq
a:tevoren	Z87O
a:than	9LIh
a:that	^3<R
a:the	HFEa
a:them	IFKb
a:then	CFaG
a:they	^C;G
a:this	2gOC
a:tien	ED>i
a:time	CE=n
a:tot	FGbA
a:tout	JKBa
a:u	;D@h
a:um	^Aa6
a:un	cYB<
a:una	,>7|
a:und	MDz)
a:unles	%FNn
a:us	:I6k
a:usted	@:=r
a:uw	a9QK
a:va	a;WL
a:vanaf	ET;W
a:vencimiento	g]79
a:verlängert	GDbA
a:verlängerung	PJ=T
a:via	cK@B
a:von	91Ra
a:voor	R4_H
a:vooraf	J>9b
a:voorhand	gA:B
a:vorher	O28a
a:votre	W@LS
a:vous	AX7^
a:want	jI@7
a:we'll	J<Ig
a:wenn	;L?k
a:werden	;YEV
a:weten	L;;a
a:which	U>LZ
a:wieder	YaP=
a:wij	::Ao
a:will	M[[?
a:wir	aQ>J
a:wird	U4Ga
a:with	PT8V
a:without	JG>g
a:worden	W2>a
a:wordt	Z^O<
a:writ	UB7T
a:written	SD=X
a:x	F33q
a:y	3;eU
a:ya	?7Jd
a:year	gKC>
a:you	L0Jb
a:your	YN&X
a:zijn	SW=M
a:zu	:g?C
a:zugang	>fA>
a:zum	nQ=8
a:{x}	E/~5
a:¤	)ALi
a:ça	GE7l
a:è	H.Lc
a:être	K<Hh
aa:# #	NJ6]
aa:# %	A">~
aa:# euro	5Rj>
aa:# km	KICb
aa:# {x}	KA4m
aa:# ¤	96[a
aa:. #	N-]Q
aa:; in	?HVV
aa:a #	B?>n
aa:a la	fOCA
aa:a partir	E8VV
aa:aan vast	@GCg
aa:ahead .	S@BU
aa:al vencimiento	eCHC
aa:al {x}	GDaB
aa:am {x}	BHl8
aa:an .	4D>s
aa:ante .	Y=:M
aa:ante de	M@IZ
aa:anticipación a	nLK1
aa:aprè la	AW<S
aa:aprè mise	C=Kf
aa:art .	<:[]
aa:at the	@a9O
aa:at ¤	MNBa
aa:au moin	aKAG
aa:au plus	?Q<c
aa:avant .	8;@l
aa:avant l'échéance	hJE8
aa:avant la	S??U
aa:avant le	PH>V
aa:before it	DIDa
aa:before the	^F=I
aa:before {x}	gOH9
aa:begleichen .	LhM8
aa:bij u	K^[<
aa:bis {x}	>Cj;
aa:brief bij	MbN>
aa:dagteken .	N<Nd
aa:date .	fGDS
aa:date of	BnD3
aa:de #	Dcc4
aa:de antelación	SE@R
aa:de dagteken	N:Nf
aa:de garantía	IEGd
aa:de la	?R;Z
aa:de las	<ICk
aa:de preaviso	^H>H
aa:del {x}	S7Q_
aa:della presente	HnF2
aa:desde el	=eP;
aa:deze brief	JkK5
aa:di preavviso	kE:9
aa:dies schreiben	EgK9
aa:du {x}	N8?g
aa:e così	FMAa
aa:e si	EMk6
aa:einde van	YK@K
aa:einer frist	FM:g
aa:el {x}	4+q=
aa:en demeure	C:Kg
aa:en el	T4=_
aa:ende der	iG@:
aa:er nicht	:K?i
aa:es nicht	GM<h
aa:fecha de	[4I]
aa:fin de	aHEF
aa:gekündigt werden	BLMa
aa:gekündigt wird	iMK5
aa:hasta el	D<WQ
aa:het einde	ZD?L
aa:hábil .	@4Dr
aa:hábil siguient	N3Mn
aa:il {x}	5Mk9
aa:in a	IIIa
aa:in textform	gFK?
aa:in writ	YC<M
aa:invoice .	LhI9
aa:it ends	8LKh
aa:jusqu'au {x}	IJe<
aa:l'échéance .	X>AS
aa:la date	6UEY
aa:la fecha	[4I]
aa:la fin	c@@G
aa:la ley	EDIa
aa:la notification	L;Je
aa:la recepción	KeM<
aa:la réception	IY=Q
aa:las part	@MFe
aa:lavorativi .	DADk
aa:le {x}	EGo2
aa:mail .	a[I9
aa:met {x}	>JaD
aa:mise en	C:Kg
aa:mit einer	BM9i
aa:moin avant	eMJ;
aa:más .	<IGi
aa:na de	EX@O
aa:na het	I=Hf
aa:nach der	;PHW
aa:nach zugang	@hC;
aa:nadat deze	KhM8
aa:netto .	KnL1
aa:nicht mit	GM;e
aa:nicht spätesten	GMFa
aa:nicht {x}	>N?k
aa:notice .	"YAp
aa:notifica .	GAIc
aa:of this	9hA>
aa:of {x}	<SWY
aa:ohne abzug	MeF<
aa:on the	GI;g
aa:on {x}	A8W[
aa:op voorhand	gA:B
aa:op {x}	8>m7
aa:out .	a@Z>
aa:ouvré .	@AAl
aa:para cirugía	GD8i
aa:partir de	H3Em
aa:plus .	9FJl
aa:plus tard	>L=e
aa:preavviso .	oJ=2
aa:presente .	HjF5
aa:prima della	[G?L
aa:prior to	nMM2
aa:que se	RHc;
aa:que vous	8@;p
aa:ricevimento della	LhG8
aa:rinnovato per	aNV=
aa:s notice	eH??
aa:salvo disdetta	?NBe
aa:salvo que	>MHe
aa:sauf dénonciation	;MAg
aa:scadenza .	XA=P
aa:schriftlich gekündigt	aMEE
aa:se termine	TKa=
aa:sein .	aMJ@
aa:si intende	[NY<
aa:son terme	aNM@
aa:suivant la	AIMb
aa:termine le	TKa=
aa:terug .	K8Mi
aa:textform gekündigt	bOO?
aa:the date	BuB,
aa:the end	GG=c
aa:the same	:J9q
aa:the term	bJAB
aa:this letter	;VDR
aa:to the	[F<X
aa:to {x}	BKd>
aa:unles you	>MDj
aa:van de	[T7N
aa:van tevoren	Z98O
aa:vast .	>IDi
aa:vencimiento .	a?BI
aa:verlengd .	JJ2i
aa:vor ablauf	dK@A
aa:vorher .	J@D[
aa:votre assureur	KLCa
aa:wenn er	=LBg
aa:werden .	6HIm
aa:wird .	b8HN
aa:with {x}	DMJa
aa:written notice	UE?T
aa:y se	>Kk<
aa:you cancel	FNFa
aa:zu begleichen	LiL7
aa:zum ende	bIB@
aa:zum {x}	^Ka;
aa:{x} .	G:}-
aa:{x} ;	@Hh:
aa:{x} and	BJf;
aa:{x} e	NKf;
aa:{x} notice	;K8q
aa:{x} prima	?L;i
aa:{x} vor	ANAg
aa:¤ #	2EMa
aa:à l'avance	e<@B
aa:à partir	HL=a
b0:#	F>7i
b0::	kdG.
b0:a	(d<T
b0:ab	CEDd
b0:about	:CAo
b0:after	@O7^
b0:al	JDCg
b0:alle	8=4t
b0:almeno	a?;J
b0:als	)8;z
b0:altri	0U+g
b0:and	?AAl
b0:another	?I1p
b0:aprè	@==n
b0:auf	EIl5
b0:avez	BT4Y
b0:binnen	/f/O
b0:bis	AGLc
b0:bitte	?aLR
b0:by	<J?l
b0:cada	;?0u
b0:con	a0%R
b0:conservé	EFEd
b0:d	CW5^
b0:da	5X6d
b0:dan	@U4Z
b0:das	aMMA
b0:depui	C;5r
b0:di	6GgJ
b0:dopo	?6>x
b0:dura	>@g>
b0:durante	>>8s
b0:durée	<>r-
b0:duurt	ACd?
b0:en	/1+~
b0:entro	4]/T
b0:every	BG9o
b0:for	C:YV
b0:further	7b7O
b0:für	,;_Q
b0:garantie	LJ>d
b0:hasta	FGHa
b0:have	<T>X
b0:höchsten	?FBj
b0:in	2N+n
b0:innert	Cf>?
b0:is	>1Ta
b0:jeweil	,GNe
b0:jusqu'à	?ELc
b0:kündigungsfrist	mD83
b0:last	<B6t
b0:laufzeit	4<YL
b0:least	_@@K
b0:les	8Z;R
b0:los	8Q1^
b0:me	pLJ0
b0:met	9>Cj
b0:mindesten	G@Cc
b0:minsten	Z<7R
b0:mit	X:.S
b0:na	D;WT
b0:net	Ak2;
b0:nicht	iLI6
b0:noch	@?7o
b0:nog	/e,L
b0:of	2NcF
b0:ogni	=G0v
b0:on	3GFp
b0:ons	cKb/
b0:opzegtermijn	P:>V
b0:otro	2C8u
b0:over	HG:j
b0:pendant	<7Cl
b0:per	"+Ya
b0:por	%:Xa
b0:pour	"7aZ
b0:primero	HBAf
b0:résiliation	aGHB
b0:sous	<V<W
b0:term	=5v+
b0:than	KA<b
b0:tiene	AV?U
b0:to	;:?s
b0:tot	L:>d
b0:trascorsi	F7Am
b0:twelve	@IYN
b0:u	[65T
b0:uiterlijk	aD?E
b0:um	*B@t
b0:upon	MG@a
b0:vale	?<aE
b0:van	W8ZI
b0:voor	/<XS
b0:weer	=E8n
b0:weitere	=HCi
b0:wij	BIHc
b0:wir	+8/~
b0:with	BJIb
b0:within	;U<Z
b0:you	S7cA
b0:{x}	P5bD
b0:à	.o/9
b1:#	WJ5W
b1:%	I=/s
b1::	.2Hr
b1:aan	Y3<f
b1:abonnement	EKm3
b1:account	WE:^
b1:agreement	EHh9
b1:al	_F=P
b1:and	<FJe
b1:at	]=3U
b1:baja	Z@=N
b1:bedrag	MgL9
b1:conclu	DLf;
b1:contrario	hML8
b1:da	aHEG
b1:dan	CG;j
b1:dans	:Y?S
b1:de	RE9[
b1:den	AEGg
b1:despué	HCEd
b1:di	dA?E
b1:disdetta	h??9
b1:duración	CGi7
b1:durata	;@y%
b1:durée	>K?i
b1:délai	?Z?M
b1:en	BW=W
b1:es	>Bj>
b1:est	cA6C
b1:extend	;K@k
b1:for	1E.{
b1:frist	ZK3N
b1:für	<COa
b1:garantía	IJCb
b1:give	R:@W
b1:heeft	?U:Y
b1:in	G00h
b1:innerhalb	8R?W
b1:is	E@_K
b1:ist	>VIP
b1:je	<>[T
b1:jeweil	8GS[
b1:kann	CHLa
b1:kündigungsfrist	BFGc
b1:la	=9YU
b1:le	e[T3
b1:les	:LIc
b1:less	fLK;
b1:lo	iFI8
b1:los	@e9C
b1:länger	;BFh
b1:mail	S@IV
b1:moin	5=8s
b1:momento	;KJe
b1:more	DHFf
b1:más	=?:r
b1:nous	S@BR
b1:of	>L?g
b1:om	Aa9Q
b1:op	OIg8
b1:opzeggen	[B@H
b1:pay	LCJa
b1:payable	IoE2
b1:per	K:;f
b1:più	@:2t
b1:plazo	/Ml:
b1:plus	I58g
b1:por	<IYT
b1:preaviso	iEG:
b1:preavviso	XC9Q
b1:préavi	[>6O
b1:périod	9IN^
b1:que	[>6V
b1:reconduit	DLAd
b1:renew	6J:w
b1:repart	BK9l
b1:report	E?Le
b1:rinnova	BN@d
b1:se	@5;n
b1:sich	5H9t
b1:sie	a9BF
b1:sont	C@Aj
b1:telken	BK>e
b1:ten	T@EV
b1:term	<ga2
b1:termijn	a?TE
b1:termine	4M:_
b1:the	L>1i
b1:u	Hf0E
b1:um	6I>l
b1:up	96Tc
b1:vale	?CNV
b1:verlengd	8L]N
b1:verlängerung	AKHc
b1:wieder	;FCk
b1:wij	ADJe
b1:wir	[56V
b1:wird	L6Z]
b1:writ	I?Mf
b1:ya	=H?h
b1:{x}	NCi9
b1:¤	EO0a
b1:à	b?<H
b2:#	3a"c
b2:%	EYa:
b2::	?"Mk
b2:;	-AWk
b2:and	5QRV
b2:are	HT8[
b2:au	NV8Q
b2:be	:PCa
b2:by	FAJa
b2:cliente	LJFa
b2:da	C?Al
b2:danach	BMGb
b2:dat	D@Ch
b2:de	K<O[
b2:del	a>]A
b2:di	ZK4S
b2:disdetta	mKG2
b2:door	<K>h
b2:du	<<Bl
b2:e	Cc6J
b2:een	c5HL
b2:eine	SU]?
b2:en	8e-T
b2:er	D=XU
b2:es	JHDa
b2:est	64eM
b2:for	5;-~
b2:in	714~
b2:is	:OMW
b2:ist	Lda6
b2:it	UD;Z
b2:je	Se9A
b2:krijgt	<<Fj
b2:kunt	HCMc
b2:le	*ZUV
b2:moment	@ML]
b2:more	[=GM
b2:no	T>9U
b2:non	EW5[
b2:notice	mJ>7
b2:of	_8QT
b2:on	=E:q
b2:op	9G2q
b2:per	bFX:
b2:period	AMAd
b2:please	VeK8
b2:por	N?-c
b2:que	d=<D
b2:renew	ANHd
b2:se	-QWR
b2:sera	@CBh
b2:si	.8W]
b2:sich	7K?l
b2:sie	HB9f
b2:te	KS>T
b2:term	>?Nc
b2:the	cAP=
b2:to	@U6a
b2:u	OHaF
b2:una	[3]E
b2:unles	iKL7
b2:uns	hAH?
b2:va	NK7]
b2:vanno	H?If
b2:vengono	GABg
b2:verlängert	<KAk
b2:von	D?Kg
b2:voor	[C[?
b2:vous	:d.J
b2:wij	A<Ig
b2:will	;JIg
b2:wir	@A]R
b2:wordt	JKk4
b2:y	@Y9S
b2:you	M0[Z
b2:your	]0AU
b2:{x}	KT+a
b2:¤	?W4a
b2:à	?:M]
b2:è	1:Bs
b:#	<X_F
b:%	3QKT
b:;	?MFa
b:a	UaK@
b:aan	PY7O
b:aangegaan	GLi7
b:ab	1Z<]
b:ablauf	:IJh
b:abo	Y@UH
b:about	G4:o
b:account	VT7P
b:afbetalingsplan	@DBi
b:after	4P?c
b:again	J9Cn
b:agreement	ECk=
b:al	7<){
b:algemene	G=aO
b:all	::_I
b:alla	478}
b:alle	O;.l
b:almeno	]?:M
b:alor	>2dE
b:als	Y04]
b:altri	;U+c
b:ander	RD?V
b:annuo	JJ5k
b:année	]WJ@
b:another	<I1q
b:ante	307}
b:antelación	fB3@
b:any	RG@W
b:apply	8JIj
b:aprè	9G6h
b:are	+R,m
b:arrendamiento	FKd@
b:as	bIBD
b:ascensor	JC?f
b:así	3F:r
b:at	f0/N
b:au	VP@O
b:auch	NgW5
b:auf	+CaU
b:aus	9WYI
b:automatico	^I=M
b:automatisch	NK:a
b:automáticamente	NK5f
b:aux	HB4l
b:avant	0?;s
b:avanti	ZH>V
b:avez	8NZL
b:avis	j4:=
b:aviso	i7<?
b:avviene	>W>W
b:avviso	7IFl
b:back	7;?v
b:bailleur	<HDh
b:baja	]92J
b:bank	CFCf
b:be	4JPa
b:been	?C/w
b:before	>LJb
b:bei	P*2l
b:betaal	NfN;
b:betal	LcM?
b:betrag	ClI6
b:beträgt	BDeA
b:bewaar	=C8p
b:bezwaar	M7Mj
b:bill	>aFG
b:binnen	.b/S
b:bis	>;;s
b:bitte	LQ;U
b:bleibt	?F;k
b:blijft	:=6s
b:blijven	B?;o
b:bond	G<Gb
b:brauchen	dC@?
b:brief	j@B<
b:c	>JFg
b:cada	9?@n
b:can	F>TU
b:carencia	CC3n
b:carri	FMDc
b:carry	@MKd
b:carta	eIC@
b:carte	?5Ar
b:cas	<7Dp
b:caso	a69V
b:ce	VC9Y
b:certificat	HI>g
b:change	<HHi
b:chaque	aT4M
b:charg	E7Bo
b:chi	gT,@
b:ci	T]+H
b:claim	HEHe
b:client	YR7Q
b:cliente	A?4j
b:cobertura	A>9r
b:come	:;Va
b:como	7;ZY
b:complaint	K@Ke
b:compte	T=DZ
b:comptez	F=Ak
b:comunica	mK?7
b:con	j8K?
b:conclu	BJh9
b:condition	YWR?
b:condizioni	VUZ@
b:congé	k?8<
b:conservé	DECd
b:continu	]K<J
b:contrario	oJK1
b:contrat	E=aL
b:contrato	49Y[
b:contratto	3AbP
b:courrier	NF@W
b:cuando	<HHf
b:cuenta	=8?l
b:d	BR5b
b:da	HL2c
b:daarna	BT,a
b:dal	:;Va
b:dan	NC9_
b:danach	/9R_
b:dann	HX4U
b:dans	BT6Y
b:dat	aR+J
b:daten	D=Hh
b:de	;RPW
b:debe	fXA7
b:deberá	N=J]
b:del	O-V]
b:della	F>?k
b:delle	jCU7
b:dem	Z7ZK
b:demande	UD<S
b:demeure	CiG9
b:dentro	6V3X
b:denuncia	O3?o
b:deposit	H>Hd
b:deposito	HG@d
b:depui	L94q
b:der	3ANf
b:derzeit	FEAd
b:des	94=r
b:descuento	Cc8K
b:desde	?DDf
b:desistir	HLCa
b:despué	6@<q
b:deuda	L?@g
b:deux	U5:h
b:deze	??XV
b:dice	_G8O
b:die	??Ta
b:disdetta	m9H9
b:disdetto	aNFH
b:dispone	Fm?4
b:dit	@E?e
b:doce	MIe:
b:doen	EE;f
b:doet	jDB7
b:doit	a4Ed
b:donné	gA=D
b:door	5B5v
b:dopo	3/Wa
b:dos	J=?k
b:droit	>AcK
b:dura	::cE
b:duración	:@s0
b:durante	<>3v
b:durata	08q6
b:durch	=;Im
b:durée	28s6
b:duurt	;Aj9
b:défaut	QcG>
b:déjà	ECFe
b:délai	YP)S
b:dénonciation	aGGF
b:día	9EFl
b:each	@JPa
b:een	c=<R
b:eerste	M>[J
b:ein	8Z7Z
b:eine	JfV:
b:einer	Y?BP
b:einhaltung	gHK:
b:either	dKK<
b:elke	W:8a
b:elle	^;JL
b:en	HZ/[
b:end	TI=U
b:ends	NJ=a
b:ensuite	S@.c
b:entenderá	?MEe
b:entro	3^.T
b:equipment	GJGa
b:equipo	F:T_
b:er	Y9FW
b:es	a9_<
b:escrito	_I@C
b:ese	?I>k
b:essere	<<Fj
b:est	I,W[
b:esta	G1Sc
b:et	QH<X
b:etwa	>IEi
b:eur	KaCG
b:euro	7MNV
b:every	?F8q
b:extend	UH=U
b:factura	7VIQ
b:facture	DcDA
b:fall	q585
b:fare	?]CI
b:faut	gA:<
b:fermo	GH?h
b:fin	aH@F
b:fino	7<8q
b:for	>;Sc
b:frai	>aIR
b:free	7JFj
b:frist	ZK3O
b:from	a@;H
b:further	O^2L
b:für	G?QX
b:gaat	>DOZ
b:garanti	J;Aj
b:garantie	H?7q
b:garantía	FA:m
b:geef	;AIh
b:gegen	G6Jn
b:geht	gF=?
b:get	<CFk
b:gilt	T8]E
b:give	Z6=Q
b:go	MKDa
b:graag	PS;R
b:grati	HJHa
b:ha	3>^R
b:haben	:5Kg
b:hace	7/;|
b:had	Z8=P
b:has	]:@V
b:hasta	2B@w
b:hat	W>a=
b:have	XH3X
b:hear	aDED
b:hebben	7>]M
b:heeft	FaY=
b:hiermit	Ch[2
b:hire	;HbG
b:huur	7FQ_
b:huurder	H?@h
b:höchsten	>EBk
b:i	FF@a
b:ihn	aGDC
b:ihnen	.X7^
b:ihr	^<_>
b:ihre	=I6i
b:ik	a?WF
b:im	;]=L
b:inachtnem	dI<A
b:initial	CIf=
b:innerhalb	5]>M
b:innert	Cf>?
b:internet	DaY9
b:into	Y=HV
b:invitiamo	NfK9
b:is	/LP^
b:ist	+]aG
b:it's	_=4K
b:jederzeit	7FBm
b:jusqu'au	PA4]
b:jusqu'à	?ELc
b:kan	K>8b
b:kann	S?ES
b:keep	ZEa;
b:klachten	I,Eu
b:kommen	aaK;
b:komt	AF>e
b:krijgt	/c7V
b:kunnen	EIEa
b:kunt	7>Bp
b:kwijtscheld	M;Jg
b:können	O2?b
b:kündigung	NB3]
b:kündigungsfrist	b?5F
b:l'abbonamento	;AaK
b:la	@RH[
b:laat	[9?O
b:landlord	?WKX
b:las	HG)i
b:last	7;^N
b:laufzeit	G3f@
b:law	@AaR
b:le	OV;T
b:least	a?=J
b:leest	9Gp/
b:lei	;?7t
b:les	1P2i
b:less	hAI?
b:lettera	eNB=
b:lettre	YH?M
b:ligne	<ENf
b:like	LDaD
b:livraison	H3Mn
b:lo	X?*V
b:long	bMCD
b:look	JL:h
b:loopt	8CWW
b:looptijd	BGn3
b:los	1X"a
b:länger	U@DT
b:läuft	0D_N
b:maar	kH^-
b:mail	i63E
b:mancanza	a^C>
b:massimo	C@Ai
b:may	3@Du
b:me	s/08
b:mediante	fLK;
b:meet	=GAj
b:mehr	]@VD
b:meld	F@>f
b:melden	E?Hg
b:member	aIGC
b:meno	cKF?
b:merci	UaF=
b:met	R8CU
b:mezzo	lME5
b:mindesten	G@Cc
b:minimum	7=aJ
b:minsten	Z<7R
b:mismo	P<XN
b:mit	TL(W
b:moet	YU?M
b:moin	Y43Y
b:moment	1GIm
b:momento	/GEq
b:more	T;A[
b:muss	^:>L
b:must	^P;J
b:más	G35p
b:máximo	@CAf
b:médical	FI?f
b:mínimo	P>^C
b:naar	[W>F
b:nach	%Y2a
b:nada	S;C[
b:ne	V7OT
b:need	_C@H
b:net	Ak2;
b:neue	>GDi
b:new	0<aT
b:next	PF<Z
b:nicht	jDBB
b:niet	^O1M
b:no	i<BF
b:noch	T<KW
b:nog	.]*V
b:noleggio	?F^J
b:non	US?L
b:nos	aS;G
b:nosotro	<EO_
b:not	_Z:@
b:notice	o:6:
b:notificación	aJJB
b:nouveau	9G;n
b:nouvell	HLAe
b:nuevo	F=@l
b:numéro	H@[P
b:nur	MGaD
b:obra	B=8l
b:oder	]S?F
b:of	U<^G
b:off	</]^
b:oggetto	EEn2
b:ogni	;D0w
b:ohne	@Y-a
b:oltre	=UBY
b:om	>Q3[
b:once	@6Bq
b:online	7DHi
b:ons	Y9YE
b:onze	D4WV
b:ook	:;9s
b:op	@<Gg
b:opnieuw	BJ<k
b:oponerse	mML3
b:opzegg	YK?P
b:opzeggen	k>;<
b:opzegtermijn	R87V
b:otro	aA4O
b:ou	IM7^
b:our	:XJW
b:out	ABAf
b:over	4D3u
b:overeenkomst	7IgC
b:pagamento	Bh?=
b:pagare	JaFB
b:paid	GbBE
b:paiement	?NAW
b:par	jM0D
b:para	o9*F
b:part	[@;O
b:parte	<:[Y
b:parti	eJH>
b:partir	V=<Z
b:party	_YK>
b:parviendra	D?Ih
b:pas	T7PR
b:pasado	H@Jd
b:passé	Dd:K
b:pay	I?Ge
b:payable	HsD,
b:payment	AV@O
b:pec	lD:<
b:pendant	<5?q
b:per	]4KQ
b:periode	RI9_
b:periodo	/BO]
b:permanencia	9Dl;
b:período	ALHb
b:petit	RF8c
b:peut	49Cz
b:piano	D@=g
b:plan	GC?d
b:plazo	NPn2
b:please	ApB=
b:plus	R0IZ
b:podrá	6:Er
b:poi	C@SZ
b:policy	=BaM
b:por	O7YO
b:possible	;GAk
b:possono	>BKc
b:preaviso	d@B?
b:preavviso	OA4]
b:presente	AN<a
b:prezzo	<GM^
b:prima	??Na
b:primero	HBAf
b:prorroga	UH6Y
b:préavi	q5%?
b:prévenir	5FDm
b:prórroga	fFIB
b:próximo	Ze=<
b:pued	7BAn
b:puede	>6@p
b:può	;S9_
b:qualsiasi	9JHg
b:quando	5ABp
b:que	a0OP
b:queda	2;^N
b:qui	a8V?
b:raccomandata	j[D1
b:rate	Y<3^
b:rechnung	>eEA
b:recibo	BY=R
b:reclami	I?Ea
b:recommandé	vIG)
b:recommandée	hIC7
b:reconduction	NB;^
b:reconduit	aG5U
b:recour	>8Ck
b:remain	?J?m
b:rendez	??Ih
b:renew	VH8a
b:renewal	6GHl
b:renouvelé	RK9Z
b:renovado	ZL>O
b:rent	<Q<e
b:rental	@IId
b:renueva	[I7R
b:repart	OJ5e
b:report	D>Kf
b:resta	CH=k
b:reste	H?Dg
b:return	L7Fk
b:ricorso	H5Bo
b:rien	A9:n
b:rinnova	QL:[
b:rinnovato	;MEg
b:rinnovo	ME8a
b:rinuncia	fLF;
b:roll	UG-c
b:règlement	M_[8
b:réception	fHJ<
b:réclamation	I>Eg
b:résiliation	oDB1
b:s	]@9P
b:sagt	eLJ<
b:salvo	tDD/
b:same	jLD8
b:sans	6N>e
b:sarà	I6Dk
b:sauf	o@?9
b:scadenza	PG=a
b:schriftelijk	m5D?
b:seit	GAAi
b:selbst	=JVS
b:senza	IJ;c
b:sera	C40r
b:serve	bNH@
b:service	DFBg
b:servicio	_6BS
b:setzt	RK?Z
b:shall	>KEf
b:should	D6Hp
b:si	b:BO
b:sich	P83j
b:sie	aM&O
b:sigue	aH3N
b:sin	@8Bl
b:sind	1GRa
b:siniestro	C8:l
b:so	a9>K
b:sofern	aLI@
b:sola	D>Ej
b:solito	JBFb
b:solo	fB@@
b:son	a3;K
b:sono	8TbA
b:sont	2Z9U
b:sous	:U;Y
b:souscrit	JMaA
b:spese	?^CM
b:stand	F=@h
b:still	IEEd
b:stilzwijgend	XH-Z
b:stoppen	aEY9
b:su	H6M]
b:subject	D?7i
b:successive	;K8n
b:suo	DC8m
b:sur	M1Aa
b:suspension	CICd
b:take	=+Ov
b:tard	Z@CM
b:tegenbericht	ZJ@P
b:telken	[A([
b:tell	M8Ha
b:ten	PQ?T
b:tenzij	m?C;
b:term	.Mp8
b:termijn	a?QE
b:terminat	dMM=
b:termine	RZ0K
b:terug	M4Ll
b:than	L<;d
b:thank	LL@b
b:that	+_DW
b:the	W>LP
b:then	RF/c
b:they	;B?o
b:this	C;Eg
b:ti	@F=j
b:tiene	1H8k
b:time	M]=L
b:toch	M<Ad
b:tot	G97j
b:tous	K?Dh
b:tout	34>x
b:toute	a;AN
b:trascorsi	D3@q
b:tu	aAg5
b:tutto	<6Qa
b:twelve	@IYN
b:tácitamente	AL7n
b:término	GIc@
b:uiterlijk	aD=N
b:um	TU:S
b:un	_S@D
b:una	]%KS
b:und	[G.X
b:under	<ELa
b:une	Z5UP
b:unles	~M?"
b:unpaid	I[=L
b:uns	p3:=
b:unter	gFK;
b:until	QH?Y
b:upon	KG>_
b:us	a:5V
b:usted	QX6L
b:uw	16Jg
b:va	YC-[
b:vale	0)aQ
b:vanaf	QE:Y
b:vanno	C=>n
b:vanzelf	CBbB
b:vast	?DaD
b:vencimiento	>g>D
b:vengono	GABg
b:verhuurder	6HCk
b:verlengd	aFU?
b:verlängert	UF9a
b:verlängerung	0GCt
b:vertrag	A@YU
b:vez	B9Dp
b:via	>?XQ
b:vigencia	SBg8
b:vigente	<D9m
b:vincolo	?EZL
b:volta	=G8p
b:vom	:<Jh
b:voor	F6WS
b:voortgezet	OK9_
b:vos	;7Jk
b:votre	^0g7
b:vuole	mC<4
b:wait	HH:j
b:was	@8TV
b:we	X-,_
b:we'll	8]PL
b:weer	NA1k
b:weitere	=HCi
b:wel	aEGD
b:wenn	eSB>
b:wer	N=:[
b:werden	E@Dg
b:which	4FTa
b:who	RG>Z
b:wie	JQ2^
b:wieder	F?:g
b:wil	[Y?B
b:will	;F8m
b:wir	;a?W
b:wird	ScP;
b:wish	bLJ?
b:with	5?Ph
b:within	;V=Z
b:worden	>B<m
b:would	[K@M
b:writ	v>G0
b:written	jJJ8
b:wurde	6DaH
b:ya	GG;g
b:year	cDAE
b:you're	>EbD
b:your	F<kC
b:zahlung	@VHO
b:zeggen	GB;a
b:zij	9K=k
b:zijn	Tc?A
b:zit	AF>k
b:zonder	OF<^
b:zu	97;r
b:zum	a=;I
b:{x}	W=C]
b:¤	9^DP
b:à	]f-C
b:è	;IPa
b:écrit	X=ES
b:été	@=aJ
b:être	J8Fk
bb:# #	?8YU
bb:# %	9RMQ
bb:# and	@;YP
bb:# de	FAe?
bb:# die	BJg:
bb:# if	NdL=
bb:# per	FW?W
bb:# {x}	I7:o
bb:# ¤	;^AO
bb:. #	7PUT
bb:: #	[1[H
bb:: {x}	2<1{
bb:a further	1a3X
bb:a los	>'<~
bb:a mezzo	lME5
bb:a été	AFbE
bb:after that	;JLh
bb:al {x}	>J9j
bb:and renew	UJ>W
bb:and you	>IHh
bb:art .	N6PY
bb:at least	a?=J
bb:automática por	AMEc
bb:automáticamente por	EL6l
bb:avec un	;^[E
bb:avis de	c9=B
bb:aviso de	W>AR
bb:bail est	XNY?
bb:be return	LALc
bb:bedrag binnen	MgL9
bb:bei uns	eCF@
bb:bij de	K:Gi
bb:bis {x}	VF7[
bb:cas de	@CGg
bb:caso di	EDCb
bb:con preavviso	KG:^
bb:con raccomandata	a_M6
bb:con una	iCa/
bb:conclu pour	DKg:
bb:condition de	]]E;
bb:congé donné	dKD>
bb:contract ends	EMDc
bb:contrario con	hML8
bb:contratto si	HL9d
bb:dans les	=Y>T
bb:de baja	a@9K
bb:de eerste	@>[K
bb:de factuur	M3Km
bb:de la	9QcC
bb:de las	aLEI
bb:de los	@U?R
bb:de moin	AG@e
bb:de no	faI2
bb:de nous	Y_H:
bb:de overeenkomst	=KdE
bb:de régler	NaN>
bb:de votre	BZ>U
bb:del {x}	DH7l
bb:dentro de	:X6T
bb:despué de	CCBh
bb:di disdetta	iGG5
bb:donné par	dJG<
bb:duración de	FJh8
bb:durata :	@Dj5
bb:durata di	BGo2
bb:délai de	[O.M
bb:een termijn	hA=E
bb:einhaltung einer	cLL=
bb:el plazo	?a3P
bb:el servicio	a7EY
bb:el {x}	20Sb
bb:en cas	EAGf
bb:en demeure	IgJ:
bb:en el	DR;W
bb:en la	QB?T
bb:en los	=gC>
bb:en un	=7=p
bb:en wordt	PM<[
bb:ends on	BLCf
bb:er nicht	e?IG
bb:er verlängert	CMEa
bb:es de	=DVU
bb:es por	HLg:
bb:est de	a@5J
bb:euro #	HI7a
bb:extend by	=KAi
bb:for a	8DaK
bb:for another	FK5h
bb:for successive	<L;m
bb:for the	3A?u
bb:for up	KHDc
bb:for {x}	bIFB
bb:frist von	aO9I
bb:from you	iFI8
bb:garantía de	KJ@c
bb:give you	/8Ay
bb:ha durata	GLd=
bb:haben sie	C:El
bb:het binnen	?PBX
bb:if you	9/^_
bb:il contratto	;E^N
bb:il {x}	E;dA
bb:in caso	EEDa
bb:in writ	n>I8
bb:inachtnem van	dI<A
bb:innerhalb von	9Y?P
bb:is extend	=KBi
bb:is more	KCJa
bb:it is	@UBX
bb:it will	DMGc
bb:it's been	FF<h
bb:jederzeit mit	-GBt
bb:jeweil um	RL>[
bb:jusqu'au {x}	PC5a
bb:krijgt u	B5Fq
bb:kunt u	@BHk
bb:können sie	EDKc
bb:la cobertura	DEBh
bb:la prórroga	mLK2
bb:laat het	]:FM
bb:las obra	DB9i
bb:las part	kMI5
bb:laufzeit bis	^E8S
bb:le bail	:LS_
bb:le délai	RH:X
bb:le préavi	gH?<
bb:le {x}	W1^G
bb:less than	iKJ9
bb:lettre recommandée	gJC8
bb:lo contrario	eNN:
bb:los primero	HBAf
bb:länger als	;BFh
bb:mehr als	;DIj
bb:membership runs	HNFa
bb:merci de	VbI;
bb:met inachtnem	dI<A
bb:moin de	7?<o
bb:momento con	?JKb
bb:more than	@@Bn
bb:must be	@7Gq
bb:must give	@IHc
bb:más de	=>:r
bb:nicht mehr	cK[7
bb:nicht mit	lLI4
bb:not less	hKJ:
bb:o pec	jIK5
bb:of your	7KOd
bb:om de	A@9h
bb:on the	JM<e
bb:on {x}	3CWW
bb:op de	SE2d
bb:op met	OH?W
bb:op {x}	;:Oc
bb:paid within	MfN9
bb:par lettre	dLH8
bb:par écrit	^=GL
bb:pay within	LCJa
bb:payable within	LjI6
bb:per altri	4@/w
bb:per {x}	JH<b
bb:period of	2PVT
bb:periodo de	BH5n
bb:più di	@:2t
bb:plazo de	@S([
bb:please pay	McL>
bb:plus de	?5:s
bb:por otro	CH>f
bb:preaviso de	eFJ:
bb:preavviso di	XE:R
bb:prorroga por	OJ;]
bb:préavi :	kF>5
bb:préavi d	=LJe
bb:préavi de	YE@M
bb:préavi est	XG=N
bb:può essere	C?Hj
bb:que no	[A@S
bb:raccomandata o	eKK:
bb:reconduit pour	ML@]
bb:rendez vous	GFJa
bb:renew for	MI6f
bb:renew unles	fLM:
bb:renovado por	?NDf
bb:repart pour	BK9l
bb:rinnova di	NM@[
bb:runs until	@MDh
bb:salvo disdetta	aON?
bb:se ha	<F6p
bb:se non	V=AW
bb:se prorroga	QH5]
bb:se renueva	TJ8Y
bb:sera reconduit	DLEb
bb:setzt sich	AL@h
bb:si rinnova	JL:b
bb:sich um	KI8c
bb:sie können	W=KS
bb:sont conservé	HHHa
bb:stilzwijgend verlengd	DK:e
bb:successive period	@L=h
bb:suspension possible	ELFa
bb:telken met	OF:]
bb:tell us	@8Jl
bb:term :	CjJ7
bb:term of	@Al8
bb:termijn van	c@6L
bb:termine di	MO5X
bb:the contract	ENJa
bb:the last	@B9q
bb:the renewal	7LKi
bb:to be	8UDY
bb:to us	bELB
bb:to you	8R?^
bb:tous les	K?Dh
bb:tout moment	:JJd
bb:tácitamente por	AL7n
bb:u kunt	AGFa
bb:um jeweil	>J?g
bb:um {x}	cMK;
bb:un plazo	MR4V
bb:una antelación	oIB2
bb:una vez	EDFg
bb:und ist	;^JP
bb:und verlängert	@MDe
bb:unles you	mLL3
bb:unpaid for	MKCa
bb:unter einhaltung	gHK:
bb:until {x}	TK?V
bb:up to	:U=[
bb:van de	<8,t
bb:van een	aLI@
bb:verlengd met	4MaM
bb:verlängert sich	IH8g
bb:verlängerung kann	9MMg
bb:verlängerung um	?JGe
bb:vous avez	@S?W
bb:vous parviendra	D?Ih
bb:we may	AILb
bb:we need	rJL.
bb:we will	;NLe
bb:wenn er	[?JP
bb:wieder für	;FCk
bb:wordt stilzwijgend	JL:a
bb:writ within	D>Mj
bb:y a	@B6o
bb:y se	MA=_
bb:you about	>KFg
bb:you can	;JFh
bb:you give	bLM@
bb:you have	JR5[
bb:you may	@MNb
bb:your account	OP;U
bb:zahlbar innert	MaL?
bb:{x} ;	QD9W
bb:{x} and	@FHd
bb:{x} con	A:k<
bb:{x} danach	?K?h
bb:{x} de	2JHp
bb:{x} e	LF-i
bb:{x} en	S@-a
bb:{x} et	WE0a
bb:{x} kündigungsfrist	aJ>H
bb:{x} pour	B[a9
bb:{x} salvo	iMK7
bb:{x} se	ZM[=
bb:{x} und	UI;X
bb:{x} unles	rKJ-
bb:{x} y	3A9u
bb:¤ #	JX>P
bb:à la	E<Ee
bb:à tout	@KK^
bb:è di	IId>
f:!	aBUB
f:#	@KSV
f:%	><Hd
f:.	EDLb
f:?	/<Z]
f:a	:lPC
f:aan	Q_3K
f:ab	<TRW
f:abbuchung	>@e@
f:aber	Y;@P
f:ablauf	5=_N
f:abonnement	886o
f:account	3UaN
f:after	?[PK
f:again	Pd[5
f:agreement	dFAC
f:ahí	>YaC
f:al	=^SK
f:alleen	WA?T
f:almeno	EICc
f:also	:@Kb
f:altri	WC>[
f:am	aEAI
f:an	O/.l
f:anche	>3)}
f:anno	KBGa
f:annual	8O?c
f:annuelle	^GR?
f:année	P>NU
f:another	?BdB
f:ante	9FS[
f:anticipación	F=R[
f:any	?[9T
f:app	f7<K
f:are	>JNa
f:arrêter	ABe>
f:as	6Vj7
f:assureur	A??j
f:atentamente	>B4p
f:aussi	BBHd
f:avant	R3aI
f:avec	:=Lf
f:avez	6:ZT
f:año	@H:l
f:b	XL:S
f:back	KE<a
f:baja	R@TO
f:balance	U@@]
f:bank	LP>Y
f:be	?aHN
f:before	:>UV
f:beginnt	CC@f
f:bei	La:O
f:bescheid	>F9k
f:betaalt	AiU8
f:betal	:8@s
f:bien	I=9b
f:bij	E1#}
f:binnen	S<VP
f:bis	HQ8_
f:bitte	CR+a
f:bleibt	[T6M
f:blijft	KU:Y
f:bonne	M=9_
f:buon	FF:i
f:by	;47y
f:c'est	DVb;
f:cada	W1ZP
f:call	e9>@
f:cambia	AHh9
f:can	8bMH
f:can't	@XGT
f:canone	ZA9X
f:card	E+Lw
f:casa	]?5K
f:ce	S_R>
f:cette	?HPa
f:change	BLFe
f:charg	@AYU
f:chat	i?D;
f:chi	1;Hh
f:chiuso	DIFc
f:ci	D46t
f:claim	DT;V
f:client	=a9O
f:cliente	P6P[
f:clos	NG=a
f:cláusula	I<Fc
f:code	ZgB8
f:come	?:XW
f:compagnia	QW?T
f:comunidad	HB=i
f:con	=TSQ
f:conforme	CE?i
f:consommation	JIDb
f:consumer	?HZO
f:continue	TF@X
f:contract	@EYL
f:contrato	>CKa
f:contratto	=N^M
f:copie	V;Ca
f:cordiali	:;aU
f:cour	aP?J
f:cover	GaDD
f:cualquier	RD@U
f:cuenta	9R3a
f:cuota	a8=N
f:cure	[I8_
f:customer	JX>W
f:d	4SKW
f:d'hiver	6AHn
f:daarna	YYd2
f:dag	>Q8g
f:dalla	Z[]8
f:dalle	PC?b
f:dann	LR7X
f:dans	:WaA
f:dass	AIDf
f:date	ID=e
f:debit	NlL<
f:del	<6Ua
f:della	29bM
f:den	XF0X
f:derecho	G;Fg
f:des	>WHV
f:despué	Ea_>
f:deuda	PfE8
f:deux	@CTa
f:deze	.MLf
f:diciembre	P2La
f:die	O_1P
f:dies	DcJ@
f:direct	NlL<
f:diritto	AR8c
f:disdetta	E@bD
f:do	;ad8
f:don't	^5RE
f:donné	]<UL
f:dopo	]Q4M
f:dos	];a;
f:dossier	a;Na
f:drop	?UAa
f:due	DiIP
f:durante	9F[W
f:durch	>[AM
f:durée	N5M_
f:dès	>ASd
f:défaut	XmI/
f:délai	GS>V
f:día	R6bC
f:e	JlM<
f:een	OU;R
f:ein	Uc6B
f:einde	9JKb
f:eine	;O:b
f:einen	OI>^
f:elle	?TXM
f:ende	E9dH
f:ensuite	A]f2
f:er	RGh>
f:es	]Z?D
f:escrita	GFBb
f:escrito	B;i?
f:ese	DZd6
f:essere	>AGl
f:est	aVM>
f:esta	a_T4
f:está	@q=2
f:eur	1j[8
f:euro	P_T>
f:even	AZ6S
f:expir	KJaA
f:factuur	9>[Y
f:faire	B@Ic
f:fee	@UBV
f:fees	:XRW
f:fermé	QC=a
f:fianza	GC>c
f:fin	P6ZL
f:finish	P<5h
f:fino	]<ML
f:firma	Q;UU
f:first	;>[O
f:fixed	LW7Y
f:foto	E=Hg
f:frai	0f5Q
f:free	DB?f
f:freundliche	ZI@M
f:freundlichen	AFGf
f:from	H6[O
f:gaat	eSU;
f:garanti	CJDa
f:garantie	XY=G
f:geen	Y/.n
f:gegeben	D<Aj
f:gegen	I_:J
f:geht	Ba8Q
f:gekündigt	=9WV
f:geld	?@8l
f:geldig	OH7b
f:genügt	aGa9
f:gesloten	F<>p
f:gilt	^L[>
f:gli	C]=S
f:grati	9R0_
f:groet	c4>E
f:grüßen	AFGf
f:h	4MGf
f:ha	<0Aq
f:haben	70Xa
f:hai	<CbF
f:has	GF.k
f:hasta	8PXZ
f:hat	7[<Z
f:have	H1UX
f:hay	T?IV
f:hebben	AH9d
f:heeft	WS2a
f:het	"Qaa
f:hoeft	[<OJ
f:huurder	<KW^
f:if	Da6W
f:ihnen	A7Gf
f:ihr	^L6K
f:ihre	PAaF
f:il	KCi?
f:importo	F7Ed
f:innerhalb	LFAa
f:instalment	E]Z?
f:insurance	I?Ad
f:invoice	L/Ds
f:it	>Uj=
f:iva	P95k
f:jahr	We?<
f:jeweil	TCa?
f:junta	C<YQ
f:jusqu'au	f.QB
f:kan	@DHd
f:kann	?4=s
f:kantoor	F>@l
f:karte	O?7d
f:keep	<LUR
f:keer	9@Bk
f:keine	8<Y^
f:klachten	;<Ua
f:know	>ZZE
f:kosten	EX_>
f:kostet	8BFi
f:krijgt	;D6m
f:kunt	?=ZU
f:können	]XR=
f:kündigen	>?Of
f:kündigung	f?GA
f:kündigungsfrist	5Ef=
f:l	GZ;R
f:l'avance	K[_;
f:la	Ga?U
f:laatste	6Dh<
f:las	4UMZ
f:last	R=6e
f:late	HJ@f
f:le	=JVS
f:leave	;FYP
f:lei	?<bG
f:les	2[7a
f:lettre	OLa@
f:ley	<V2d
f:lieu	D>Eb
f:lo	I_?M
f:loopt	8[h6
f:los	N@]L
f:lot	LV@S
f:ltd	ACIe
f:m	L3P^
f:ma	_S5V
f:maar	DC<j
f:mail	_8QD
f:manutenzione	[@<U
f:may	aU?I
f:me	b@DG
f:melden	=aJM
f:merci	>I2j
f:met	@aVJ
f:mijn	PBBa
f:mindestlaufzeit	@Jf>
f:mit	4LYT
f:moet	DU=Z
f:moin	FDaJ
f:mois	U<PV
f:moment	V:KV
f:monitor	aJCD
f:month	@ULU
f:mora	KfF:
f:multa	N_=D
f:must	J]^;
f:más	V^W9
f:même	[>UM
f:n'avez	DKaD
f:nach	@R=Y
f:nada	R<YH
f:name	;PE_
f:ne	Mja-
f:need	@=;q
f:nel	DA8l
f:next	==XR
f:nicht	W@QO
f:noch	AU8U
f:nodig	JI?c
f:nog	fH[6
f:noi	DQ@^
f:non	8VQO
f:noth	I7Nc
f:nous	GHbF
f:nouveau	7=[T
f:novedad	IG?f
f:nuevo	GH?d
f:number	9APY
f:nuovo	G<;g
f:o	1^EW
f:oder	?da7
f:of	J1Q^
f:oficina	>DWS
f:ogni	IEEa
f:om	aX>>
f:on	KRf;
f:one	^=e6
f:onze	VV6N
f:ook	V[.M
f:op	3B[W
f:open	<4YV
f:opzeggen	Y>b>
f:opzegtermijn	RKh7
f:or	[T:I
f:ore	?IHc
f:otherwise	[K];
f:otra	C4aS
f:otro	X6VM
f:ou	?Y._
f:our	IX6V
f:out	U@aF
f:over	6KPZ
f:overeenkomst	L?P^
f:owner	7QK^
f:paga	@[5R
f:pagamento	a]<A
f:pago	?P7a
f:paid	I1:v
f:paiement	LbL?
f:para	NB7c
f:park	AO=a
f:part	W0TQ
f:partir	:2Oe
f:pas	K^Y;
f:pass	A=Bd
f:passé	NL6a
f:pay	;<Lf
f:payment	]D=Q
f:pec	Cag5
f:per	6@T^
f:period	>>aN
f:periodo	9:k:
f:período	LLc>
f:peut	9HJe
f:più	*b=P
f:place	?a<O
f:plan	>APa
f:plazo	K^7P
f:please	?DaM
f:poi	A_;M
f:policy	I^@J
f:polizza	BO;a
f:por	D8VX
f:possible	A@=j
f:pouvez	ICGa
f:precio	7=Ao
f:presente	.YPQ
f:prezzo	Q<DY
f:prij	;G]J
f:prima	7NFa
f:prix	^C];
f:prorroga	D=_I
f:prueba	P@7e
f:próxima	^>=N
f:puede	;5Ob
f:put	;GBk
f:può	RJ=Z
f:qr	;a:R
f:quand	?B@l
f:quando	UDa>
f:que	FCj?
f:queda	GY9T
f:quedamo	cKL=
f:questo	^Qb7
f:qui	8?Ih
f:r	EX@S
f:rata	?6Dh
f:recesso	I?Dc
f:rechnung	MJ>_
f:reclami	?HQZ
f:reconduit	RCd;
f:refundable	?ESY
f:remain	QcS:
f:remise	P>EZ
f:renew	=B;i
f:renewal	]R?K
f:rental	E@Aj
f:reply	;CST
f:resta	>>>p
f:reste	IBbC
f:revisión	Y;FO
f:ricevimento	6HT^
f:ricorso	Ega4
f:rien	?HbG
f:rinnovo	aIg.
f:rispondiamo	@LVT
f:roll	HGi7
f:rule	aAS>
f:résiliation	T:_H
f:s	WE8[
f:saludo	@HGe
f:saluti	Y2TJ
f:same	JDn2
f:sans	JQ/a
f:scadenza	;9RT
f:schriftelijk	8=^Q
f:sconto	8>8s
f:se	2gKL
f:seguro	F=1p
f:sein	<=<p
f:senza	AV@X
f:service	WbV8
f:servicio	XaW:
f:si	4KUW
f:sie	+OFb
f:sigue	a?EQ
f:sin	FB6l
f:sind	YJd8
f:sinistro	JK:e
f:so	9.Ao
f:son	BFbD
f:sono	aW<B
f:sont	cSHA
f:sous	<BVY
f:spese	FrE.
f:spätesten	;NQT
f:staat	PW8Q
f:stilzwijgend	LCa@
f:stop	<[BQ
f:sua	D9Cl
f:successivo	KaDD
f:sul	FE6m
f:suo	L>>l
f:sus	W<:P
f:suspendue	DbBF
f:t	9AWT
f:tacite	aMY8
f:tacitement	SIa;
f:take	LP@V
f:tale	NgL8
f:tard	7EZP
f:tarjeta	HDaE
f:te	VI:Z
f:team	BW<]
f:tell	FFf?
f:tempo	<AAi
f:ten	C>SW
f:tenzij	AIcA
f:term	HBaE
f:terme	F;SR
f:termine	=aRE
f:tevoren	;FK^
f:textform	<C^U
f:than	>[ER
f:thank	LH>^
f:the	Haa>
f:then	>^c6
f:there	AD9q
f:thing	IDIa
f:ti	1X0a
f:tiene	E4Hd
f:tient	J?Gf
f:time	5PWQ
f:to	;GQa
f:tomador	H@L[
f:toute	AQ<_
f:tutti	@DHb
f:u	PJ>]
f:uhr	_45]
f:uit	SeE<
f:uiterlijk	0?Qc
f:um	]Dh6
f:una	A8XW
f:und	4N1m
f:une	B@Gd
f:unit	CA:n
f:unles	IIi7
f:unpaid	JeE=
f:uns	W;QP
f:up	BOaE
f:us	G>gB
f:uur	Ba=K
f:va	[T=K
f:van	G?SW
f:vanaf	;M8n
f:vanno	8EPa
f:vencimiento	K8[N
f:vengono	X@EP
f:verlengd	:DPb
f:vertrag	VaR<
f:vez	I8Di
f:vi	IR@a
f:via	5<-z
f:viene	7G?p
f:vol	A=P]
f:volta	LbI>
f:vom	D^@N
f:von	?K_H
f:voor	LKeA
f:voorwaarden	?9N^
f:vor	V>NQ
f:vorher	>aJE
f:vos	QRe4
f:votre	]=9Y
f:vous	;Y[I
f:vriendelijke	ABGe
f:wait	P@B]
f:we	@QXL
f:we'll	V>UL
f:we've	aEh4
f:weer	YV?L
f:weiter	_Ca;
f:wenn	?@XV
f:werden	Q6Na
f:weten	@;WS
f:which	?WVK
f:who	DS;_
f:wie	YZ:R
f:wieder	fFD;
f:wij	iVB<
f:will	;eEO
f:with	NN*a
f:within	A8Md
f:worden	FG9d
f:wordt	5[QW
f:would	HO9a
f:wurde	E;Fi
f:y	6]g7
f:ya	:>Lk
f:year	ADcB
f:you	DJdD
f:you're	cIZ9
f:ze	D<]L
f:zelf	9L?e
f:zijn	L4RW
f:zit	aDc:
f:zugang	U8Ha
f:{x}	LBaI
f:ça	LUa@
f:è	ZTU>
f:été	EFAb
f:être	>@Fi
f:über	;RJW
ff:! !	^;DP
ff:# %	><Hd
ff:# .	:XKR
ff:# a	>F]L
ff:# eur	1e[<
ff:# euro	LaKD
ff:# h	5N7k
ff:# il	aL?M
ff:# uhr	a?6T
ff:# y	?He?
ff:# {x}	_<2P
ff:# ¤	VS@P
ff:% p	<6YM
ff:: .	5H8l
ff:: il	d:9K
ff:: la	EaID
ff:: le	D6Qh
ff:: {x}	JEt.
ff:; in	H?VY
ff:; la	PS=V
ff:a #	2YHT
ff:a .	<3XN
ff:a las	6d8H
ff:a los	:;cD
ff:a partir	D:UV
ff:a su	QT7U
ff:a {x}	>]5U
ff:ab {x}	9>ZU
ff:after that	OaT>
ff:after {x}	>AO_
ff:al {x}	X,LY
ff:alle #	W>/h
ff:am {x}	a<AV
ff:ante del	G7Va
ff:any time	>XHS
ff:at any	:WHX
ff:au plus	>>@j
ff:au {x}	2U9a
ff:avant le	A:Kd
ff:before {x}	KJ@d
ff:bent u	ZY<H
ff:betaalt u	JcM?
ff:betalen .	H>Gd
ff:binnen {x}	@AYT
ff:bis #	GB7n
ff:bonne année	EDFc
ff:cada {x}	a=IO
ff:can be	DJJc
ff:chiuso il	EJHa
ff:con la	S9YT
ff:con {x}	=/X^
ff:contratto si	LU^?
ff:cordiali saluti	;EaQ
ff:dal ricevimento	6HT^
ff:dalle #	PC?b
ff:dan bent	_aL8
ff:dans les	AbAH
ff:date .	J/Fr
ff:date :	AmJF
ff:days .	?KXT
ff:de antelación	BDDb
ff:de anticipación	F=R[
ff:de dag	?SC^
ff:de las	R5[N
ff:de los	eA=I
ff:de una	QF=_
ff:de usted	aaH9
ff:de votre	aD^:
ff:de {x}	C3>o
ff:del contrato	I8Aj
ff:del {x}	3DDj
ff:der bescheid	BI=e
ff:di {x}	J;VR
ff:direct debit	NlL<
ff:doet u	aWX<
ff:du code	KaIB
ff:du {x}	3V7^
ff:durante {x}	9F[W
ff:e il	Ua@K
ff:e le	KB>_
ff:el {x}	cM4Q
ff:en cour	b.AQ
ff:en la	S58f
ff:en {x}	JT4W
ff:ende der	7>aL
ff:ese día	ICe<
ff:est à	M:PV
ff:finish on	RH<^
ff:fino al	]<ML
ff:for a	@WNM
ff:for the	FFFa
ff:for you	[D^=
ff:frai de	FlE9
ff:freundlichen grüßen	AFGf
ff:h .	JCIa
ff:have to	:@N^
ff:if the	VC8a
ff:if we	R@VN
ff:if you	FT,b
ff:il #	e@6U
ff:il canone	UA9]
ff:il contratto	HXc8
ff:il se	IGl4
ff:il {x}	D7aS
ff:in de	c74^
ff:in der	9aSK
ff:in the	QS@P
ff:in your	=INa
ff:in {x}	Y0NV
ff:is op	?_@H
ff:je in	_LU?
ff:jeweil {x}	ZJc9
ff:jusqu'au {x}	i/KB
ff:klachten over	>AYU
ff:krijgt u	BN>a
ff:kunt u	D>YV
ff:l'avance .	L[]=
ff:la compagnia	QW?T
ff:la consommation	JIDb
ff:la junta	F>[M
ff:la polizza	BO;a
ff:la résiliation	O:YP
ff:las #	=W9V
ff:las part	F8UW
ff:last {x}	JEFb
ff:le contrat	ER;_
ff:le service	L_Z=
ff:le {x}	D,Nb
ff:les {x}	AbNE
ff:lieu le	GB>h
ff:los {x}	Oa_8
ff:m .	=<XY
ff:melden .	BaV>
ff:met een	UA<_
ff:met vriendelijke	ABGe
ff:met {x}	ATg:
ff:mit der	>CCj
ff:mit freundlichen	AFGf
ff:must be	U^Y<
ff:nach der	>9Fn
ff:nada .	H@NX
ff:nicht .	dWM9
ff:nicht mehr	CI?i
ff:niet ?	FK7i
ff:niet op	A5Bn
ff:non deve	J8Kb
ff:not for	KJb@
ff:nous vous	4=Lj
ff:of {x}	CHCf
ff:ohne kündigung	dGT6
ff:on a	<A?o
ff:on the	>fAC
ff:on {x}	LMaD
ff:op {x}	7"kI
ff:par lettre	JHa@
ff:par tacite	YM[?
ff:para que	CDBh
ff:pas de	=a:U
ff:pendant {x}	F@[R
ff:per il	Yb:>
ff:plus tard	;LAe
ff:por escrito	C;fB
ff:por otro	GKaA
ff:pour vous	ZV;O
ff:pour {x}	]6XH
ff:prima .	@>Ka
ff:può essere	AHKe
ff:que no	CB>l
ff:que vous	GBf>
ff:reconduit tacitement	ZKY@
ff:roll on	IIe;
ff:salvo que	I[a8
ff:se la	H=Cg
ff:se non	=[RK
ff:se prorroga	D=_I
ff:se termine	A;TQ
ff:seguro de	JA=d
ff:si la	FC?h
ff:si no	Da;O
ff:sie nicht	KM6b
ff:sie sich	DFGd
ff:sie uns	A@?m
ff:sous {x}	>DR^
ff:tacite reconduction	YM[?
ff:tale termine	NgL8
ff:tell us	LKc=
ff:termina el	a?HI
ff:termine le	A;TQ
ff:than {x}	E]?K
ff:thank you	LH?]
ff:that you	GH>h
ff:the agreement	DKHb
ff:the box	L@@h
ff:the last	@EEh
ff:the next	?DYN
ff:there is	JJFa
ff:to pay	AHKe
ff:to the	K<WO
ff:to {x}	W=?X
ff:to ¤	KG9j
ff:tot {x}	b.2L
ff:tout moment	GCCb
ff:u het	@>La
ff:uiterlijk {x}	9AFe
ff:until {x}	_E;K
ff:up to	9S9^
ff:us {x}	@LYM
ff:van tevoren	@JAe
ff:van ¤	TJb>
ff:verlängert sich	KWb9
ff:vom {x}	8>Au
ff:voor de	G8If
ff:vous avez	7?4r
ff:vous n'avez	DKaD
ff:vous pouvez	ICGa
ff:vriendelijke groet	ABGe
ff:we have	aE=V
ff:we may	VU?M
ff:we will	KjI;
ff:wij u	RG@[
ff:will be	L@MY
ff:wir {x}	B?Bj
ff:wird der	EBHa
ff:wird die	LT@U
ff:with the	<I@l
ff:within #	:GR^
ff:within {x}	M@J[
ff:y el	@>:k
ff:y la	IfQ7
ff:you .	AHaE
ff:you may	U9MW
ff:you pay	GB;k
ff:you tell	LKc=
ff:zum {x}	IHGb
ff:{x} #	3R=b
ff:{x} .	W;HY
ff:{x} :	L^Z@
ff:{x} ;	^S-N
ff:{x} a	<9[U
ff:{x} al	=9<t
ff:{x} and	GWaC
ff:{x} auf	;@Bk
ff:{x} avant	BAf@
ff:{x} bis	>W=T
ff:{x} dalla	[a^7
ff:{x} de	1BLe
ff:{x} di	Q@ZL
ff:{x} e	<<ZV
ff:{x} en	3MBj
ff:{x} et	Daa8
ff:{x} in	VQ9U
ff:{x} na	<W<]
ff:{x} no	G^>H
ff:{x} of	S:Ca
ff:{x} opzegtermijn	KLh8
ff:{x} per	<@Ob
ff:{x} pour	I=aK
ff:{x} prima	;?Gf
ff:{x} si	S=QR
ff:{x} van	?H8l
ff:{x} voor	=BeG
ff:{x} vor	;9Na
ff:{x} vorher	?aLD
ff:{x} y	10/~
ff:{x} zum	HYZ=
ff:{x} à	54aZ
ff:¤ .	AK9a
ff:à #	89=r
ff:à défaut	[oK*
ff:à l'avance	K[_;
ff:à tout	GCCb
form:false false false	"MUh
form:false false true	%6Xp
form:false ours	,ETn
form:false true false	^G5R
form:false true true	H<Na
form:true false false	I;5h
form:true false true	~94(
form:true ours	~5+8
form:true theirs	SG1[
form:true true false	Y8"^
form:true true true	~E6(
ka:after	7ZIU
ka:amount	3k,F
ka:apply	30Sd
ka:before	c8@T
ka:bill	>p9<
ka:by	=[f<
ka:can	/O8h
ka:closed	S4_E
ka:cut	OW7N
ka:dated	NbS<
ka:day	@[GN
ka:debit	X^2H
ka:deliver	'Z5]
ka:discount	K&Az
ka:dunning	5ZTR
ka:ends	p4j(
ka:free	KB3g
ka:from	4b;Q
ka:goeson	=4~0
ka:guarantee	HO/f
ka:if	;@cQ
ka:instalment	Q1aK
ka:insurance	[2<]
ka:itself	:Bu8
ka:leave	8P]S
ka:money	0CMe
ka:month	%.Mz
ka:must	P?UV
ka:new	@,5t
ka:not	:OUY
ka:owed	=a3R
ka:paid	6&Tl
ka:pay	8~)1
ka:period	o<b)
ka:permit	eEY7
ka:please	cI9F
ka:premium	;-<w
ka:price	?N;d
ka:received	5^QI
ka:refund	J.2v
ka:renew	H<|4
ka:rent	BGAd
ka:send	LJ5a
ka:starts	4WcB
ka:subscri	WS0T
ka:thanks	SY=K
ka:trial	9<_L
ka:valid	GDdC
ka:visit	?P5b
ka:want	Y;SF
ka:we	KZ?R
ka:within	Y5SQ
ka:year	S<bA
kaa:after bill	KoK1
kaa:after dated	MdN;
kaa:after deliver	D4Gk
kaa:after ends	H2Ip
kaa:after goeson	ILj6
kaa:after not	@SXG
kaa:after year	CHLd
kaa:already ends	fCHB
kaa:already not	^<@K
kaa:before already	nLK3
kaa:before cancel	mNK3
kaa:before contract	fMK=
kaa:before ends	kE@?
kaa:before if	dH;A
kaa:before new	4I[_
kaa:before not	C=@c
kaa:before period	eLF;
kaa:before price	?ML_
kaa:before renew	ZI:U
kaa:before tell	a@GD
kaa:before year	WB@O
kaa:before you	R5FX
kaa:by notice	=MXS
kaa:by you	9hW:
kaa:can cancel	=HTW
kaa:can not	;GDj
kaa:can you	GDCg
kaa:cancel by	DNFb
kaa:cancel goeson	lNK4
kaa:cancel not	BELb
kaa:cancel notice	?J_I
kaa:cancel tell	8KS]
kaa:contract if	L@7b
kaa:dated bill	Fv@*
kaa:dated ends	bKH@
kaa:debit you	>EBi
kaa:ends by	6MTc
kaa:ends contract	bGW<
kaa:ends not	a?MM
kaa:ends period	gMD:
kaa:ends rent	cLG>
kaa:ends tell	WI<O
kaa:ends year	aL]6
kaa:ends you	b-GR
kaa:from owed	I^<G
kaa:from we	5C8t
kaa:goeson you	>AFf
kaa:if goeson	8JaY
kaa:if lateby	TKa=
kaa:if not	?>]Q
kaa:if renew	M@w/
kaa:if tell	=EUW
kaa:if we	SW?L
kaa:if you	M6YQ
kaa:itself renew	IBm4
kaa:lateby before	7EFi
kaa:lateby cancel	UF@R
kaa:lateby tell	;KYP
kaa:money year	CG?f
kaa:not before	(HPg
kaa:not by	T>TO
kaa:not cancel	5?aM
kaa:not goeson	?Ko2
kaa:not if	<GOd
kaa:not paid	?FEg
kaa:not pay	<_:J
kaa:not refund	QH>Y
kaa:not renew	4HYe
kaa:not tell	0EdI
kaa:not you	a^G:
kaa:notice tell	>CV]
kaa:notice you	gIE<
kaa:pay rent	=]LM
kaa:pay you	;TEU
kaa:period if	ZLa=
kaa:price money	MA@^
kaa:renew contract	@MEb
kaa:renew itself	GHk<
kaa:renew year	XLk/
kaa:rent before	:M?k
kaa:tell cancel	^KU@
kaa:tell not	LD;]
kaa:tell notice	OD=a
kaa:tell pay	;RF]
kaa:tell we	9I:k
kaa:unless cancel	+INj
kaa:unless tell	;JLc
kaa:want you	1D[U
kaa:we by	IeL>
kaa:we can	MZ@M
kaa:we contract	TF@]
kaa:we tell	5GPc
kaa:within you	dCV:
kaa:year ends	YK]=
kaa:you already	7CYY
kaa:you before	4DQ]
kaa:you bill	<_IH
kaa:you can	7TGa
kaa:you cancel	98cL
kaa:you debit	XN5S
kaa:you deliver	LaMC
kaa:you ends	_-a;
kaa:you form	@ZWD
kaa:you from	:H>d
kaa:you if	<<Li
kaa:you insurance	a=8V
kaa:you not	S4WM
kaa:you pay	Jg??
kaa:you premium	V@<Z
kaa:you received	F@Q_
kaa:you renew	9KXY
kaa:you tell	=D;g
kaa:you we	V:BV
kb:after	:T6d
kb:already	K2<k
kb:amount	.i>F
kb:apply	=@Kf
kb:before	C:Ma
kb:bill	G~%(
kb:by	FO8b
kb:can	646~
kb:cancel	{<&@
kb:closed	=aQJ
kb:contract	C=|6
kb:cut	>J2h
kb:dated	?OfB
kb:day	U1.c
kb:debit	>SPO
kb:deliver	O%1y
kb:discount	<l,B
kb:dunning	UD<Z
kb:form	T&j>
kb:free	,4Jo
kb:from	CO<_
kb:goeson	Z69a
kb:guarantee	;.*~
kb:if	bE?N
kb:instalment	HE'm
kb:insurance	H,cL
kb:itself	^D1Y
kb:leave	W'DV
kb:money	>[JN
kb:month	TM-T
kb:must	d3:T
kb:not	mL9B
kb:notice	j-"K
kb:offer	8+aN
kb:owed	;_)V
kb:paid	:a;L
kb:pay	1~/"
kb:permit	M1aN
kb:please	Ou1<
kb:premium	<_BN
kb:price	"IIu
kb:received	Ja7Q
kb:refund	FJ4b
kb:renew	dD#a
kb:rent	b)d>
kb:send	L/Cj
kb:starts	..eP
kb:subscri	G>aM
kb:tell	v15I
kb:thanks	M[*U
kb:trial	77k;
kb:unless	}R/*
kb:valid	52kE
kb:want	r@>7
kb:we	]H?S
kb:week	G<aS
kb:within	5h7U
kb:year	gIJB
kbb:after by	@GNg
kbb:after ends	BGFf
kbb:after lateby	/S8k
kbb:after we	KDIa
kbb:after you	.VTU
kbb:already renew	bM?L
kbb:already you	M:Ca
kbb:amount money	@eU=
kbb:amount pay	@VHU
kbb:amount within	EjF8
kbb:apply tell	eGJF
kbb:apply you	;V[M
kbb:before ends	"F4~
kbb:before not	]H>I
kbb:before period	RJ9Z
kbb:before you	;<Nd
kbb:bill money	>aDJ
kbb:bill pay	IsE,
kbb:bill tell	Y;KS
kbb:bill within	<TBW
kbb:bill you	;^9M
kbb:by already	ND<[
kbb:by not	JU@X
kbb:by notice	gJ=>
kbb:by renew	TJ?Y
kbb:by we	8;UZ
kbb:by you	E96m
kbb:can by	KBIe
kbb:can cut	E>Dh
kbb:can from	5JGj
kbb:can not	>@Hh
kbb:can renew	9HLf
kbb:can tell	S:FS
kbb:can we	>CDj
kbb:can within	F0Ft
kbb:can you	T-6e
kbb:cancel can	dKH=
kbb:cancel contract	5I8q
kbb:cancel lateby	[H?K
kbb:cancel must	fEH=
kbb:cancel notice	IC8]
kbb:cancel renew	=KCg
kbb:cancel tell	oZD)
kbb:cancel you	bS=C
kbb:contract by	W?9U
kbb:contract goeson	?IRZ
kbb:contract if	Z>BT
kbb:contract renew	@N3k
kbb:contract you	B8=l
kbb:cut can	CKDc
kbb:dated you	:6VW
kbb:debit money	FObA
kbb:debit we	HEAh
kbb:deliver within	V:IX
kbb:ends contract	P>5^
kbb:ends if	ZI:Q
kbb:ends renew	BMCf
kbb:ends tell	XZ@D
kbb:ends we	@@Ke
kbb:ends you	H0XX
kbb:from contract	BL<h
kbb:from ends	MI?]
kbb:from you	cL3D
kbb:goeson before	aI5O
kbb:goeson by	QG=Z
kbb:goeson if	jLZ0
kbb:goeson period	]L?K
kbb:goeson you	aF<F
kbb:if bill	9O=a
kbb:if by	@]?K
kbb:if cancel	;BBh
kbb:if contract	OW^?
kbb:if goeson	aINA
kbb:if not	lPH6
kbb:if owed	HU@T
kbb:if renew	uE/?
kbb:if tell	>:X_
kbb:if want	J?=]
kbb:if we	O[=K
kbb:if you	e6:U
kbb:insurance you	>GcH
kbb:itself if	cON=
kbb:itself period	bL8N
kbb:itself renew	]V0I
kbb:itself unless	cOM<
kbb:lateby before	2LCk
kbb:lateby cancel	b?DB
kbb:lateby you	R3YL
kbb:leave you	JJ?]
kbb:money pay	HlG5
kbb:money rent	U;Jb
kbb:money send	N@La
kbb:money within	KsI,
kbb:money you	9HeE
kbb:month you	<J@g
kbb:must by	=PE[
kbb:must tell	k7>B
kbb:must we	_?;P
kbb:must within	BGDa
kbb:new rent	7H;q
kbb:new starts	?GWQ
kbb:new we	KC>a
kbb:new you	?J<m
kbb:not before	.D>y
kbb:not can	P7=a
kbb:not cancel	j<<G
kbb:not if	O2aG
kbb:not lateby	b:<L
kbb:not new	AKAh
kbb:not paid	EaID
kbb:not pay	8nC7
kbb:not received	>^>K
kbb:not refund	D?Mf
kbb:not renew	eCB@
kbb:not send	;<Km
kbb:not tell	U@6U
kbb:not want	jCB;
kbb:not we	bUB>
kbb:not within	7KE]
kbb:notice rent	aON>
kbb:owed after	IeH>
kbb:owed if	<[JO
kbb:owed you	HO?W
kbb:paid within	MfN9
kbb:pay bill	Bd>@
kbb:pay by	Bg<<
kbb:pay can	HDKd
kbb:pay lateby	?YAN
kbb:pay we	>XGO
kbb:pay within	C|@+
kbb:pay you	;q97
kbb:period if	cI>C
kbb:period not	fNL;
kbb:period unless	fKI;
kbb:permit ends	PJb;
kbb:please pay	LlK4
kbb:please within	CjD:
kbb:please you	^YE>
kbb:price you	=U7h
kbb:received you	9g<D
kbb:renew before	UL9V
kbb:renew by	WI@Q
kbb:renew can	"IJ~
kbb:renew cancel	aMLB
kbb:renew from	;RK^
kbb:renew if	rI>4
kbb:renew itself	^E&[
kbb:renew not	iEE<
kbb:renew period	aH<O
kbb:renew tell	kG?8
kbb:renew unless	yD?*
kbb:renew visit	bML>
kbb:renew year	bXG?
kbb:rent before	Paj1
kbb:rent by	UF?R
kbb:rent if	]L5N
kbb:rent money	aHGC
kbb:send we	Q=:a
kbb:send within	:-Fz
kbb:send you	=6Dp
kbb:subscri ends	RL?V
kbb:subscri not	bIIC
kbb:tell before	ZG9N
kbb:tell by	6BZU
kbb:tell cancel	FW4Z
kbb:tell lateby	P>D[
kbb:tell not	d@FC
kbb:tell we	T<1_
kbb:tell within	=?>e
kbb:thanks you	Ka=E
kbb:unless cancel	hWC1
kbb:unless tell	eKH<
kbb:unless you	qD@1
kbb:visit you	:>Hm
kbb:want goeson	8JFk
kbb:want not	bEED
kbb:want we	nH<3
kbb:want you	YW1H
kbb:we after	B@An
kbb:we amount	@<Dj
kbb:we before	9CSX
kbb:we by	HR?U
kbb:we can	9>Iq
kbb:we debit	8R_G
kbb:we from	YJ?M
kbb:we goeson	6I<o
kbb:we if	FDJd
kbb:we must	jBE9
kbb:we not	Q:@]
kbb:we please	agB2
kbb:we send	OU@O
kbb:we tell	hEAA
kbb:we within	-8>t
kbb:we you	4i7S
kbb:within lateby	<R?W
kbb:within you	W:YH
kbb:year goeson	cLH?
kbb:year if	gK?A
kbb:year tell	gID;
kbb:year we	N<<a
kbb:year you	@;4q
kbb:you after	N64n
kbb:you already	JB@a
kbb:you amount	JbJ>
kbb:you apply	G;T]
kbb:you before	H6eE
kbb:you bill	?g@B
kbb:you by	D@=m
kbb:you can	709{
kbb:you cancel	fJ2B
kbb:you contract	=Bp>
kbb:you cut	=8?r
kbb:you dated	Pa6H
kbb:you debit	>6aT
kbb:you discount	@;6o
kbb:you ends	DE+l
kbb:you form	>Ds.
kbb:you from	N9>b
kbb:you goeson	U>MR
kbb:you guarantee	A=N_
kbb:you if	7WNT
kbb:you instalment	@U>W
kbb:you itself	;?ZV
kbb:you leave	b;DF
kbb:you money	?SFW
kbb:you must	U]4I
kbb:you new	Q>,a
kbb:you not	]89V
kbb:you offer	C=M[
kbb:you owed	KN5_
kbb:you pay	<OAZ
kbb:you period	E;[R
kbb:you permit	:BS_
kbb:you please	IV?R
kbb:you premium	?Z?N
kbb:you received	=>Qb
kbb:you refund	S9Ea
kbb:you renew	P:+]
kbb:you rent	->Nl
kbb:you send	X5CV
kbb:you starts	?DId
kbb:you subscri	C:aT
kbb:you tell	E,Fg
kbb:you trial	?@^H
kbb:you valid	IJaA
kbb:you visit	>PQR
kbb:you want	s;S,
kbb:you we	W8bC
kbb:you within	7J4c
kbb:you year	^GW?
kf:after	X^Q:
kf:already	>XRO
kf:amount	?;9q
kf:apply	W]T=
kf:before	9LaQ
kf:bill	B(Vi
kf:by	K@F_
kf:can	IP@Z
kf:cancel	J8YS
kf:closed	=#Lk
kf:cut	HfQ>
kf:day	20Wa
kf:debit	V4R[
kf:discount	50:z
kf:dunning	KjE<
kf:ends	I8s7
kf:from	*KT_
kf:goeson	ZSn+
kf:guarantee	XS*R
kf:if	.^MV
kf:insurance	>U<^
kf:itself	^4q,
kf:lateby	:XaA
kf:leave	5KlC
kf:month	<JQZ
kf:new	V2KW
kf:notice	J4l>
kf:offer	V0)m
kf:owed	Ag<G
kf:paid	O0Kk
kf:pay	=aNG
kf:period	9Br8
kf:premium	^a0I
kf:price	BEaQ
kf:received	0=Wb
kf:renew	L<l?
kf:rent	S<i?
kf:subscri	0KFb
kf:tell	H_b:
kf:trial	>FcB
kf:unless	dSk'
kf:valid	OC.g
kf:visit	Y<,i
kf:want	M=SU
kf:week	BGAg
kf:within	<SYK
kk: {D} 	N5TU
kk: {D} after	H<9n
kk: {D} already	>9/u
kk: {D} by	??RT
kk: {D} from you	CL>^
kk: {D} guarantee	JC@e
kk: {D} not	FA7k
kk: {D} we	@D:k
kk: {D} you	8+dE
kk:after you {D} 	Ha;N
kk:after {D} 	E<7o
kk:already {D} 	KDEe
kk:bill {D} 	_32P
kk:by renew {D} you cancel	FNFa
kk:by {D} 	?"8~
kk:can within {D} 	J@Jd
kk:can you {D} 	=D?p
kk:can {D} 	CGEe
kk:contract renew {D} 	;J6s
kk:contract {D} 	EFcA
kk:ends {D} 	Aeb2
kk:goeson before {D} 	HK;f
kk:guarantee {D} 	A?,t
kk:if not {D} 	8JAk
kk:if not {D} before cancel	aOOA
kk:if renew {D} 	aI4N
kk:if renew {D} if not	>N<j
kk:if you {D} 	Z>^>
kk:if {D} 	R/;e
kk:insurance {D} 	B<aD
kk:lateby {D} 	.T]D
kk:must within {D} 	K:Lh
kk:new {D} 	DC<h
kk:not cancel {D} before	iNJ4
kk:not {D} 	/79t
kk:notice {D} 	q425
kk:owed within {D} bill dated	LcL>
kk:pay by {D} 	LlI3
kk:pay within {D} 	G~C"
kk:pay within {D} after bill	NiM6
kk:pay within {D} pay	NcM=
kk:pay {D} 	;x3-
kk:renew itself {D} 	8D:o
kk:renew {D} 	@H:h
kk:renew {D} if not	?LBd
kk:rent {D} 	5FWT
kk:send within {D} 	KAMa
kk:tell not {D} before ends	aOMB
kk:tell within {D} 	8&@|
kk:tell {D} 	1C<u
kk:we after {D} 	HCHe
kk:we by {D} 	H?Ig
kk:we tell {D} 	qFA3
kk:we within {D} 	>+Gz
kk:we within {D} bill dated	J:Ng
kk:we you {D} 	<8:w
kk:we {D} 	1:WX
kk:within {D} 	?G=a
kk:you contract {D} 	GJg9
kk:you goeson {D} 	JIaB
kk:you guarantee {D} 	LJ>d
kk:you lateby {D} 	R==W
kk:you not {D} 	8H@j
kk:you owed {D} 	DA=k
kk:you subscri {D} 	EJf:
kk:you {D} 	bIHE
kk:you {D} you	C<6s
km:	H?Gd
km:after	3]?U
km:after bill	KoK1
km:after dated	MdN;
km:after deliver	D4Gk
km:after ends	H2Ip
km:after not	@SXG
km:before	r7/I
km:before already	oLL2
km:before cancel	mNK3
km:before ends	zF=-
km:before ends cancel	aMJ=
km:before ends you	gMK8
km:before if	dH>@
km:before not	GD?]
km:before period	bMK<
km:before tell	eA8@
km:before you	Y77R
km:before you dated	@EJc
km:before you ends	nHE1
km:bill	9H>a
km:by	8Uq2
km:can	<;6u
km:cancel	V35X
km:closed	8;bH
km:cut	A;Ei
km:dated	UpJ-
km:debit	@aAG
km:deliver	26>q
km:discount	C-Cv
km:ends	T:n5
km:from	/g8M
km:from day	HFCa
km:from owed	I^<G
km:from received	JcC?
km:from you	7J4f
km:goeson	%=ZY
km:guarantee	@83x
km:if	4@^U
km:if not	,HXZ
km:if not before	@MCd
km:if not lateby	CMFa
km:if renew	TJq,
km:if renew itself	LNh8
km:instalment	=Cd@
km:insurance	<GRW
km:itself	+8aQ
km:itself renew	<DcE
km:lateby	R8NS
km:leave	00U^
km:money	8/]X
km:month	.@=x
km:must	H5Z]
km:new	3:2z
km:not	8Y=Z
km:not cancel	@A;m
km:not pay	Bc;C
km:not tell	:IEj
km:not you	Ea@D
km:notice	_7/S
km:notice before	;JKg
km:notice tell	ADCc
km:notice you	iJG9
km:owed	3T1_
km:pay	/x44
km:permit	BFaE
km:please	_XD@
km:premium	>?>k
km:price	9A0t
km:price money	BHCh
km:renew	)<aP
km:rent	19Mb
km:send	4A5n
km:starts	AY_?
km:subscri	@FCj
km:tell	oP.?
km:tell we	@?Ek
km:tell you	;NXP
km:trial	9<_L
km:unless	3B'{
km:unless cancel	1K3v
km:unless cancel before	=N?g
km:unless tell	<J@j
km:visit	DGGd
km:want	eH?=
km:we	EE&p
km:we you	<JSU
km:within	6>;s
km:year	,OSV
km:you	>KCa
km:you bill	Df<A
km:you cancel	@>Bp
km:you ends	R@VK
km:you insurance	N?;f
km:you tell	E@Cg
km:you we	M;4b
kn:	J-Ua
kn:after	<P5d
kn:after lateby	0VBa
kn:after you	B[0U
kn:already	E2+t
kn:already you	<=Hl
kn:amount within	EuF-
kn:apply	@1Do
kn:before	:2ZX
kn:before you	9LZU
kn:bill	QQ%U
kn:bill pay within	KpJ/
kn:by	5U.e
kn:by after	GLFa
kn:by already	DJBd
kn:by renew	5K?t
kn:by you	BK@i
kn:can	F63l
kn:can by	KBIe
kn:can from	:KGf
kn:can within	H1Gr
kn:can you	X@:T
kn:can you by	E?Lh
kn:can you within	I<Mg
kn:cancel	v41<
kn:cancel lateby	cJD?
kn:cancel must	dFL>
kn:cancel notice	QG>T
kn:cancel tell	mKG4
kn:contract	27~"
kn:contract if renew	7L7r
kn:contract renew	5I2z
kn:contract renew itself	BNJa
kn:cut	T=@^
kn:day	?=Dk
kn:debit	0:WZ
kn:deliver	X4=k
kn:discount	IlA6
kn:ends	:Ya@
kn:ends by renew	@MDh
kn:ends if renew	BLEc
kn:form	L;h;
kn:free	=;PY
kn:from	*KKh
kn:from you	hE?;
kn:goeson	";<}
kn:goeson before	@K7k
kn:guarantee	<8"~
kn:if	6IAf
kn:if cancel	;BBh
kn:if goeson	;K5n
kn:if not	JQ<V
kn:if not cancel	^NL@
kn:if not lateby	a>HP
kn:if not within	:AHg
kn:if renew	@F%q
kn:if tell	4HIn
kn:if you	j,Y9
kn:instalment	<84x
kn:insurance	W6b<
kn:itself	%@0~
kn:itself period	DM:j
kn:itself renew	1I@q
kn:lateby cancel	b?DB
kn:lateby you	C8dC
kn:leave	a9@I
kn:money	>46v
kn:money within	KqI.
kn:month	Z<<R
kn:must	[B5O
kn:must tell	nML3
kn:must we	jIE=
kn:must within	BGDa
kn:new	JaAI
kn:not	a:"[
kn:not cancel	hET8
kn:not goeson	?LVQ
kn:not lateby	k:?B
kn:not renew	bJI@
kn:not we	cIJA
kn:not within	7KE]
kn:not you	G^<I
kn:notice	h+"K
kn:notice rent	aON>
kn:offer	B:aE
kn:owed	DX)a
kn:paid within	MfN9
kn:pay	.~1/
kn:pay amount within	MgM8
kn:pay by	Dd<?
kn:pay lateby	?YAN
kn:pay within	Cu@2
kn:period	,HS_
kn:permit	hEFB
kn:please	S]6H
kn:please pay within	MhL8
kn:please within	CjD:
kn:premium	=1Gl
kn:premium money	NGBc
kn:price	;@VQ
kn:received	C2Jf
kn:refund	]7?^
kn:renew	.A"~
kn:renew by	=KAi
kn:renew if not	dNM;
kn:renew itself	.D3z
kn:renew itself period	DM:j
kn:renew period	9K<n
kn:renew tell	kLL1
kn:renew unless	dNI=
kn:renew unless cancel	aNL@
kn:rent	B2iL
kn:send	L77b
kn:send within	</Gx
kn:starts	7BeE
kn:subscri	G+s7
kn:tell	l0-K
kn:tell lateby	Q?E^
kn:tell not	aGKB
kn:tell we	UC@Q
kn:tell we within	3-Gy
kn:tell within	=?=e
kn:tell you	[UZ>
kn:trial	@Aj6
kn:unless	W<>W
kn:unless cancel	hLF8
kn:valid	-4o:
kn:visit	XIa@
kn:want	e82B
kn:we	T-6d
kn:we after	D@Bl
kn:we by	>TBW
kn:we goeson	HK>a
kn:we please	aEHA
kn:we tell	k?<<
kn:we tell you	4WDZ
kn:we within	.:?q
kn:we you	"W-n
kn:we you lateby	R[8I
kn:we you within	MeM<
kn:within	2f6Z
kn:within lateby	=R?V
kn:year	15_Q
kn:you after	KGIa
kn:you already	0DCv
kn:you amount within	McL<
kn:you before	J@i=
kn:you by	>8Fs
kn:you can	BD@k
kn:you contract	L@l5
kn:you ends	XQ@M
kn:you form	BFm4
kn:you goeson	=CVR
kn:you guarantee	HF5n
kn:you if	>ZWG
kn:you lateby	LU2U
kn:you not	WA<V
kn:you owed	@:9r
kn:you pay lateby	@XBN
kn:you period	@@_J
kn:you received	3>Sd
kn:you renew	M=2]
kn:you rent	8GTa
kn:you subscri	AEs.
kn:you tell	I82a
kn:you want	_>:G
kn:you we	R8XL
kn:you we tell	aKFB
kn:you within	<M:a
kp:after	S6D^
kp:already	HFaI
kp:amount	7d=L
kp:apply	&@Jq
kp:before	"N;w
kp:bill	Ea:S
kp:by	I@Eb
kp:can	)6@~
kp:cancel	8?'{
kp:closed	IX?V
kp:confirm	j@W6
kp:contract	a9]<
kp:cut	*BCo
kp:dated	2iHD
kp:day	-3a]
kp:deliver	,DGh
kp:discount	8;Sb
kp:dunning	S,8k
kp:ends	U<;a
kp:form	T/Bc
kp:free	?XaD
kp:from	*KV^
kp:goeson	p4;H
kp:guarantee	=3Re
kp:if	SE6_
kp:instalment	@U9[
kp:insurance	kP:D
kp:itself	u;&B
kp:lateby	;9@r
kp:leave	R-MV
kp:money	7dLI
kp:must	@>/u
kp:new	^8;Y
kp:not	MU>W
kp:notice	"4=~
kp:offer	85Wb
kp:owed	0u3D
kp:paid	GcOB
kp:pay	3fDQ
kp:period	ePQ;
kp:permit	NX;Q
kp:please	GI4g
kp:price	,QLa
kp:refund	)CEn
kp:renew	a;7S
kp:rent	H?O[
kp:send	SN@R
kp:starts	V[c1
kp:subscri	Z;SM
kp:tell	3RGb
kp:thanks	;CP^
kp:trial	H2n6
kp:unless	?S=_
kp:visit	hH(H
kp:want	5I6r
kp:week	K@*r
kp:within	0OHa
last	ZQr%
n:#	S]?G
n:%	:NQO
n:.	W]1G
n:;	<PCb
n:a	.aMP
n:aan	XA;_
n:about	:A>q
n:account	VD8a
n:after	>U/]
n:again	J9Cn
n:agreement	EHh9
n:al	LL5]
n:alle	7;2w
n:almeno	a?;J
n:alor	>2dE
n:als	U79^
n:altri	0U+g
n:an	aFV<
n:and	'ZXO
n:annuo	JJ5k
n:another	?I1p
n:antelación	hE@<
n:any	@JGf
n:aprè	=8:t
n:are	BO4d
n:at	a<2U
n:au	YP5M
n:auf	@Kh:
n:automatically	?NJe
n:automatisch	EK9g
n:automática	AMEc
n:avez	@S?W
n:aviso	a:>E
n:back	G=Bk
n:bail	BLbC
n:baja	_<5I
n:be	3O?e
n:bedrag	MgL9
n:been	CD7n
n:bei	B?;l
n:bent	JF>g
n:bezwaar	N?Na
n:bij	@<@o
n:bill	?MG^
n:binnen	.b/S
n:bis	T<5a
n:bitte	CT=Y
n:blijft	>A9n
n:blijven	EABi
n:brief	bHHD
n:by	W=9X
n:cada	:?@l
n:can	GKDd
n:cancel	aLEC
n:carencia	GE;g
n:cette	McM<
n:che	<[OK
n:ci	RZ<H
n:client	JX=S
n:comptez	F=Ak
n:con	f-HF
n:conclu	BJg:
n:congé	fF?>
n:conservé	DECd
n:contrario	jML6
n:contrat	<AaG
n:contrato	8ESW
n:contratto	<Cj?
n:d	CW5^
n:da	>P-g
n:daarna	6Z3a
n:dan	^K&Q
n:danach	2?/z
n:dann	J[;O
n:dans	9W8Y
n:dat	PM7W
n:del	Z9h8
n:demande	UD<S
n:den	;[AQ
n:dentro	7W4V
n:denuncia	O:Ai
n:deposito	HG@d
n:depui	@94u
n:der	=LWQ
n:des	CG>d
n:despué	CB>h
n:deux	W;=a
n:deve	daL7
n:dice	XH:W
n:die	@LTR
n:disdetta	s;81
n:dispone	Fm?4
n:donné	^B@O
n:door	9C6r
n:dopo	=4:x
n:du	=S7[
n:dura	=:dC
n:duración	>Au+
n:durante	>>8s
n:durata	29o5
n:durée	+8q7
n:duurt	=Bl6
n:délai	PS5S
n:een	c1IM
n:eerste	@>[K
n:eine	N]Z?
n:einhaltung	gHK:
n:el	@W8Y
n:elke	@:8u
n:en	%W"p
n:entro	3_/S
n:er	T7KX
n:es	J7dE
n:est	W%XP
n:et	<R6c
n:etwa	>IEi
n:euro	F<R]
n:every	AF8p
n:extend	:J>n
n:factura	9aKE
n:factuur	L7Ki
n:fall	b=@L
n:first	HG?d
n:for	6:Sf
n:frist	ZK3O
n:from	hIB;
n:further	1a3X
n:für	F3aQ
n:garanti	LFAc
n:garantie	IA9m
n:garantía	GHAe
n:garanzia	HI?f
n:get	=HFh
n:gilt	Y=[@
n:give	L7>^
n:ha	9DXR
n:has	^@CR
n:hasta	EGGc
n:have	FN<a
n:heeft	7gZ8
n:höchsten	>EBk
n:i	1T,c
n:ihre	BAFe
n:il	_SW;
n:in	>@"z
n:innerhalb	6P>Z
n:innert	Cf>?
n:is	8IUX
n:ist	9gP>
n:it's	aC7H
n:jeweil	%BQg
n:jusqu'à	?ELc
n:kan	AC?k
n:kann	M@FY
n:klachten	L:Kg
n:komt	AF>e
n:krijgt	1E8r
n:kunt	?>Di
n:können	L@Md
n:kündigung	MF<Z
n:kündigungsfrist	d?5D
n:laat	I<Ca
n:last	;?3x
n:laufzeit	T6d<
n:least	a?=J
n:les	+W9^
n:less	iKJ9
n:like	5EaL
n:lo	fS;<
n:loopt	<EaK
n:looptijd	BGn3
n:los	5a(W
n:länger	;BFh
n:läuft	.EgC
n:maar	iJ_/
n:mail	a;;I
n:massimo	C@Ai
n:may	7KLh
n:me	jAB9
n:melden	F@He
n:meno	bMJ?
n:met	K8Da
n:mindesten	G@Cc
n:minimum	=BaF
n:minsten	Z<7R
n:mit	V2-Z
n:moin	M:5a
n:moment	?LK_
n:momento	5JHj
n:more	U;B[
n:muss	cFE@
n:must	H9@g
n:más	646|
n:máximo	@CAf
n:mínimo	XBa=
n:na	B:VV
n:nach	9]7P
n:net	Ak2;
n:nicht	iG<B
n:no	i30F
n:noch	<=4r
n:nog	.d*P
n:non	FW3Z
n:not	[]@?
n:notice	j;7?
n:nous	_I:I
n:nuevo	GJEb
n:nur	==_N
n:o	fEFF
n:of	A<aO
n:ogni	<G0u
n:om	@Z3U
n:on	)=&~
n:once	K>Hg
n:ons	Y=_<
n:ook	@C@i
n:op	<>U]
n:opzeggen	dA@?
n:opzegtermijn	R87V
n:otro	*C7|
n:ou	;:Ao
n:over	CP0g
n:overeenkomst	=KbE
n:pagamento	FkA4
n:paid	IcCB
n:par	Z(=d
n:para	Q=1f
n:parviendra	D?Ih
n:pas	QC?V
n:pasado	H@Jd
n:payable	HsD,
n:pec	pGB4
n:pendant	<7Cl
n:per	S)ST
n:period	?OJ]
n:periodo	<DUR
n:più	:U.c
n:plan	?HGa
n:plazo	6Jm;
n:please	RqE-
n:plus	R47a
n:poi	6ICm
n:por	32Uc
n:pour	@7ZV
n:preaviso	e@C>
n:preavviso	SA7X
n:primero	HBAf
n:prorroga	IK;a
n:prorrogado	FMBd
n:préavi	u:*4
n:prévenir	5FDm
n:périod	9IN^
n:que	a05S
n:queda	<EAn
n:raccomandata	hKJ8
n:rate	VC@V
n:reclami	J?Fa
n:reconduction	<ECi
n:reconduit	HK:f
n:renew	?I9p
n:renouvelé	[M<P
n:renovado	?NDf
n:rent	BJ@j
n:renueva	>K9k
n:repart	?J6p
n:report	D>Kf
n:resta	EH=j
n:rinnova	9M;m
n:rinnovo	DI=b
n:roll	9K4p
n:régler	IgL7
n:résiliation	oDB2
n:sagt	eLJ<
n:salvo	eLL:
n:sans	@RLW
n:sauf	dECD
n:schriftelijk	e6FN
n:se	'FLl
n:seit	GAAi
n:sera	7=5s
n:si	=6Nc
n:sich	1H4z
n:sie	ZH/R
n:sigue	CJ7k
n:sind	<X1W
n:solito	DBFe
n:somme	MaLA
n:sont	<XBR
n:sous	<U;W
n:spese	?ZCR
n:still	IEEd
n:stilzwijgend	5K3t
n:su	5BWY
n:successive	;K8n
n:sur	FKEc
n:take	A8@q
n:te	Pe6B
n:telken	-E,~
n:term	(Om8
n:termijn	b?SD
n:terminat	dMM=
n:termine	Ka2L
n:than	N<;c
n:the	W.EX
n:then	QF2e
n:tiene	9L=d
n:time	:IDi
n:to	MR,Z
n:tot	K9;f
n:tous	K?Dh
n:tout	<ABi
n:trascorsi	D3@q
n:tu	WCg7
n:twelve	@IYN
n:tácitamente	EN;i
n:uiterlijk	aD?E
n:um	0X:f
n:un	^UJ@
n:una	W2VL
n:und	X[2G
n:unles	zBH%
n:unpaid	JC>h
n:uns	n:B=
n:upon	MG@a
n:us	]<?R
n:uw	>>Gf
n:va	PI1^
n:vale	46]L
n:vanaf	?IAd
n:vanno	C>>n
n:vast	?DaD
n:vengono	GABg
n:verlängert	7J<o
n:verlängerung	;HCj
n:vertrag	8AbF
n:vez	B9Dp
n:vincolo	@IPW
n:voor	F7[N
n:vos	CAFh
n:votre	.HTV
n:we	f27D
n:weer	9C2u
n:weitere	=HCi
n:wel	aEGD
n:wer	bCAE
n:werden	F2Hm
n:which	7IXV
n:wie	;@5q
n:wieder	GA:e
n:wij	>2>p
n:will	:FCk
n:wir	K&9l
n:wird	Q,Y^
n:with	8CQe
n:within	;V=Y
n:worden	@C<k
n:wordt	3SaK
n:writ	l>I:
n:wurde	9FcE
n:ya	9H<l
n:you	M/_T
n:your	Y.b@
n:zijn	V^@F
n:zit	AG>j
n:¤	7W"j
n:à	Nh@B
n:è	,3Ti
p:!	,-aZ
p:#	DaFN
p:%	+NGa
p:.	HDGf
p::	QT<U
p:;	,>5|
p:?	g"4_
p:a	I<YV
p:aangegaan	TK;Y
p:ab	BH@e
p:ablauf	GG8b
p:abonnement	?IaL
p:about	V=_B
p:accident	EF=h
p:account	B>Pa
p:addres	=ADg
p:advance	D=Dj
p:af	N>=c
p:afschrijv	K=Le
p:after	J9H_
p:alla	F5>n
p:alle	S;NR
p:almeno	H:Gh
p:als	=WUK
p:also	JCFa
p:altro	XH?P
p:an	:2Km
p:anche	;M<g
p:and	L@F^
p:anno	eFA>
p:annual	CILa
p:année	jZ;;
p:another	hDI<
p:ante	=.<w
p:antelación	=GGk
p:anual	WU:I
p:anualidad	<?Gi
p:any	3L:j
p:app	[:8Y
p:apply	CJFe
p:arrive	N>6e
p:art	S+Gb
p:artikel	L3Sg
p:artículo	I=XT
p:ascensor	XU1Y
p:assicurazione	K?:k
p:au	KQ1a
p:auch	8=Gm
p:auf	;2^[
p:auszug	LSb:
p:auto	WY;F
p:automatically	aIDA
p:automatico	h78I
p:aux	LXa<
p:avant	9@7v
p:avanti	jLM4
p:avec	8WSK
p:avez	I;Bh
p:avis	J<P]
p:año	a:8S
p:b	G;SX
p:back	7@]L
p:bail	IF=]
p:baja	7FBn
p:balance	B0T^
p:banco	JB=b
p:bank	<DIj
p:barca	J]_:
p:basta	=HVT
p:be	,DSc
p:before	+<7~
p:beginn	FEh:
p:beginnt	]JV@
p:bei	&K<o
p:beide	M<Id
p:beitrag	fI@>
p:bent	G<Hi
p:bescheid	AF@g
p:betaalt	?R=X
p:betal	aW7D
p:betalen	;Q>Y
p:betrag	GaFC
p:bien	E>Hf
p:bij	&,a^
p:bitte	@N4c
p:bleibt	jQD5
p:blijven	T]_7
p:bonjour	]1i3
p:book	AB?j
p:brauchen	8DHk
p:buiten	?AhH
p:by	U4VP
p:c	Y7QN
p:c'est	PX@N
p:cada	]?CQ
p:caduca	@EUY
p:caldaia	LB;a
p:call	=M[N
p:can	;<Jf
p:can't	ILFa
p:canone	@ABl
p:capital	B=_G
p:card	8DaF
p:carga	8;bH
p:cargo	^f49
p:carri	cTI=
p:carta	Q;Ef
p:carte	VOd8
p:cas	CCFj
p:casa	:A=m
p:caso	C@QX
p:ce	9HFd
p:cette	=.=w
p:chaque	W=IX
p:charg	9HXU
p:charge	HGDd
p:che	_/SG
p:chf	>pD:
p:chi	T5>]
p:claim	?8Ip
p:cliente	e45J
p:clos	RJ>Z
p:como	N:H^
p:compte	6@6q
p:compter	Ca7H
p:comune	;BgH
p:con	M;LZ
p:conclu	RJ9]
p:condizioni	OE?a
p:contract	@=jD
p:contrat	k/@A
p:contrato	U<TK
p:contratto	R6OQ
p:correo	U]<D
p:corte	H??h
p:courrier	9EQa
p:court	]L=M
p:cover	NGCb
p:cuenta	GF;f
p:cuota	a96O
p:customer	S@2i
p:d	T<TM
p:d'année	kJI3
p:da	^Y-E
p:daarna	f</G
p:dag	=A9r
p:dal	7IbK
p:dalla	P:Ai
p:dalle	MT<a
p:dan	GF)h
p:danach	cGHA
p:dann	^9;J
p:das	=DaO
p:dat	dN=H
p:data	I>De
p:date	;n+D
p:day	7>An
p:days	BCBm
p:dear	FDdA
p:debit	8IKj
p:dei	H7P]
p:del	J[,[
p:dem	;76x
p:demeure	@YDN
p:den	c9SE
p:depui	GJEa
p:derzeit	iJK7
p:des	47Xe
p:descuento	=?YX
p:desde	=P&e
p:despué	3a8^
p:deux	Y9UL
p:deve	MH8a
p:deze	KX3S
p:di	@HPX
p:die	U]7I
p:dies	>a@M
p:diesen	EICa
p:direct	8GIk
p:dit	_N7N
p:do	ES7[
p:doen	Sa>A
p:does	CLDc
p:doet	E:Bm
p:domain	OaGB
p:don't	W];F
p:dont	M>;g
p:door	a<MM
p:dopo	I4+m
p:dos	Dd;J
p:due	-a;V
p:dura	aR?D
p:durata	O@[J
p:dus	8XYQ
p:duur	>KUV
p:duurt	<FYX
p:délai	>^3O
p:día	@8YU
p:e	aL@K
p:een	H?7h
p:eens	89^^
p:eerder	3Y8c
p:eerste	K;=g
p:efecto	:E[^
p:ein	A?,q
p:einddatum	5<=p
p:einde	BLBf
p:eine	R_S@
p:einen	C8@p
p:einer	>5At
p:einspruch	D;Ak
p:elle	]8MO
p:ende	H.YW
p:ends	:IFk
p:ensuite	a>DG
p:entro	0'Ax
p:equipo	Q7LZ
p:er	PfP<
p:era	F>Ai
p:erstellt	ECBg
p:es	7[?[
p:escrito	BJHd
p:essere	F?Cf
p:est	U;RQ
p:está	a9=K
p:euro	Sob*
p:every	G@Hb
p:example	C[9X
p:expir	MD?a
p:f	WE=]
p:facture	;RA^
p:facturé	Q=JZ
p:factuur	^U@C
p:faire	[:KN
p:fatta	@AHa
p:faut	Ja@L
p:fecha	0/aU
p:fee	;N;^
p:fest	bVK=
p:file	LFKa
p:fin	Z7;X
p:fine	L@UR
p:finisce	_Ja8
p:fixed	8A?l
p:fois	K7cC
p:formule	aE5T
p:fr	@a^6
p:frau	95^O
p:frist	=4Vb
p:full	@BWX
p:fällig	QA?[
p:für	R]/L
p:gaan	[L?O
p:garage	TI^@
p:garantie	>>:n
p:garantía	D8Bm
p:gas	<@;m
p:gebühr	1Z@U
p:gegen	A7@o
p:geht	@_:W
p:gekündigt	@NE[
p:geld	QH;_
p:gentile	X??[
p:genügt	ICHe
p:geschlossen	QI:^
p:get	@DO[
p:gezahlt	CCGb
p:give	:FHh
p:già	[A1a
p:gli	@6;r
p:go	;>Ra
p:goed	B=Ia
p:goes	X=_>
p:good	OJ:d
p:gracia	W<KV
p:grati	?>RT
p:grazie	KV@T
p:h	.EHo
p:ha	lT-<
p:haben	?0[X
p:hace	Wd3=
p:hallo	D:@j
p:has	[M4M
p:hasta	W(0e
p:hat	>=aO
p:have	@cBK
p:hay	F=Cc
p:hebt	=Q[H
p:heeft	9Oh>
p:hello	A;Fa
p:het	HK0i
p:hoeft	[?ES
p:hora	<BFl
p:huur	>G?f
p:hábil	JCGc
p:i	6XSP
p:i'm	>W2]
p:ich	ZB;Y
p:if	XJ0R
p:ihnen	OO8W
p:ihr	Z)aF
p:ihre	aVM@
p:ihrer	O_H@
p:il	@XLU
p:im	a2CP
p:in	P>H[
p:inachtnem	:LGh
p:includ	7CGq
p:indeterminato	?HJc
p:información	F@PY
p:innerhalb	8[<S
p:instruction	LB?a
p:interest	>RCa
p:is	CP=a
p:ist	S?9^
p:iva	GiD9
p:ja	?A4o
p:jaar	WL7T
p:jahr	baD8
p:janvier	O9bI
p:jeden	EC?j
p:jeweil	k]J/
p:jullie	]J?L
p:jusqu'au	G9Dc
p:jährlich	eHV6
p:kan	D6Ka
p:kann	FA?h
p:karte	H@:f
p:keep	aG6J
p:keer	IaKB
p:keine	T>;T
p:kleine	L]2S
p:know	aE9E
p:kosten	HR7W
p:krijgt	ZR8R
p:kunt	7R2f
p:kündigung	Q@G[
p:l'abbonamento	cKBA
p:l'anno	WC=]
p:l'avance	GF@h
p:laat	Ga<K
p:lang	FD7m
p:las	T65a
p:later	>56w
p:laufende	5DaF
p:laufzeit	K@cD
p:lease	aFZ<
p:least	CKAg
p:legal	GG;i
p:lei	aE:J
p:let	aC>C
p:letter	BdSA
p:lettre	D?Ck
p:lid	baH9
p:liever	kL>A
p:like	/?Ln
p:list	RB<Y
p:lo	Hg)L
p:local	M6R[
p:loopt	T=3V
p:lopende	PK=Z
p:los	:)Ct
p:läuft	Z5:T
p:m	>PWS
p:ma	D;(y
p:maand	Ra2P
p:maar	8^8Q
p:mag	7<aO
p:mail	B8UY
p:mancanza	;6>r
p:mando	MT<U
p:mantenimiento	bMHA
p:mañana	;CHj
p:me	d:*H
p:meer	I*Lf
p:melden	TY<J
p:mensual	OaAB
p:merci	[?NM
p:mes	WaX7
p:mese	X=BV
p:met	F(_V
p:meter	DaKF
p:mindestlaufzeit	Z9FR
p:minimum	T@HS
p:mise	8VTK
p:mit	79<u
p:modem	_H=F
p:moet	GB?g
p:mogen	6GAn
p:moin	D8@q
p:mois	9DRa
p:moment	0V@e
p:mon	HIGa
p:monsieur	EaT@
p:month	]4JI
p:more	Y=QI
p:muss	DH=j
p:must	;C@n
p:muy	>>WW
p:más	laH5
p:möchte	;MKf
p:müssen	H:;i
p:na	C=Ie
p:naar	OZa>
p:nach	JY<P
p:nada	g><C
p:natural	AX5T
p:nel	EF<g
p:neu	cSB<
p:new	A*Pl
p:next	Q>EZ
p:nicht	ML&_
p:niet	aX(I
p:nieuwe	haG4
p:niks	dHX8
p:no	;MM]
p:noch	2EaP
p:nog	2^XE
p:noi	^9DK
p:non	L.L]
p:nos	JE7a
p:nostro	CA:i
p:not	.IFp
p:nota	0aIP
p:notice	:DBn
p:notre	BeI@
p:nous	S[X;
p:nu	mF;A
p:nulla	>J<h
p:number	@CAl
p:numero	;B^N
p:nur	Wa<E
p:o	&VTT
p:oder	X@?T
p:of	@HVW
p:off	-RaQ
p:offerta	8KFi
p:oficina	Za<@
p:ogni	DBDf
p:ohne	]H;O
p:oltre	>a;G
p:on	^B>O
p:once	BAMa
p:only	;A5r
p:ons	L7WN
p:onze	GZa<
p:ook	ZL9P
p:op	M;G_
p:opzeggen	7E3t
p:opzegtermijn	<A3s
p:or	LW5T
p:otro	q<55
p:ou	@NKZ
p:our	DS5a
p:over	^Z>D
p:overeenkomst	[I1S
p:p	V7;c
p:pagamento	A?Fl
p:pago	@XGN
p:paid	<:^L
p:paiement	K=Gg
p:para	S5IW
p:part	aQKB
p:partir	C?_K
p:pas	NaOA
p:pass	:FEh
p:passe	K?PY
p:passé	<HKg
p:patient	J9>i
p:pay	7=TZ
p:payment	@T@W
p:payé	IdQ;
p:pec	HCFg
p:per	J=Ce
p:period	Q<:^
p:petit	JKl5
p:peut	?FDi
p:piano	:FaR
p:pièc	W?A]
p:più	3HSY
p:place	O9KY
p:plan	U6[H
p:plazo	X3;^
p:please	?CCj
p:plus	R,TV
p:poi	gW>8
p:policy	;A<q
p:polizza	I;^L
p:por	jSA8
p:posto	RXa>
p:preaviso	/BUa
p:preavviso	D>Gb
p:preisgarantie	?BWV
p:premium	JPd;
p:presente	PR2_
p:prezzo	=IV^
p:pric	HGMa
p:price	>HJf
p:prima	5GXZ
p:prime	:XVK
p:primera	GCDc
p:print	DHFa
p:prix	D?XY
p:prorroga	cB>C
p:prélèvement	X;TL
p:próximo	EW=X
p:puede	>6=s
p:puis	a@GK
p:put	CG=i
p:può	87XW
p:période	]@>M
p:póliza	ZF:O
p:quando	8A]P
p:queda	:QJX
p:quello	dDEC
p:qui	8aUD
p:quindi	aBQC
p:r	=DId
p:rappel	GcP>
p:rata	E]@J
p:rate	M:PX
p:read	BGEc
p:recesso	AAKa
p:rechnung	RZR@
p:recibo	KU7V
p:recommandée	EKEb
p:reconduction	H<@c
p:reconduit	_G?J
p:regola	FF?g
p:reken	aN=G
p:relance	LbGB
p:remplacement	EABe
p:renew	1A<x
p:rent	OA>a
p:rental	C?Oa
p:renueva	bHBD
p:resta	AM9d
p:reste	.[=a
p:restez	A]9X
p:retard	N<Le
p:return	Y@BQ
p:rien	QW:U
p:ring	JKFb
p:rinnova	eD>?
p:rinnovo	ZA7U
p:rinuncia	ECHe
p:rond	@DSa
p:runs	aHHD
p:réception	DaQ?
p:réclamation	CJGd
p:s	S:8d
p:sale	@UYI
p:salvo	D<Jk
p:samedi	Y>AV
p:sans	K/O^
p:sarà	=;=p
p:sauf	LT?V
p:scade	UG8R
p:scadenza	A??h
p:schade	T<SP
p:schreiben	DBAh
p:schriftelijk	WG?V
p:schrijven	=EEf
p:se	SG?W
p:season	ML:g
p:sein	CH@h
p:sera	O3PU
p:serve	AF>k
p:service	P>]H
p:servicio	Ma?F
p:should	CB@g
p:sich	gY@7
p:sie	9"D{
p:siempre	W@LO
p:sigue	a6RK
p:siguiente	]4a;
p:sin	I75j
p:sind	HYc?
p:siniestro	]8BY
p:so	a_A?
p:sola	lKP4
p:solde	G;Gi
p:solo	EVa?
p:son	M<If
p:sono	XeS6
p:sonst	<MSU
p:sont	R1;j
p:sous	?GBg
p:spese	6lL=
p:spätesten	E<Gi
p:stand	ICb@
p:start	aEW?
p:statement	LDFb
p:still	>[TL
p:stoppen	@DZR
p:stopt	?AIh
p:sua	>E;j
p:sur	CE:h
p:t	>Z/_
p:tard	>6Iq
p:tarde	E@Ci
p:tarif	;AQb
p:tarifa	8>Kd
p:tarjeta	KX_;
p:team	7<?p
p:tecnico	DGBg
p:tegen	I;aO
p:telken	gH?9
p:tempo	5AFm
p:ten	HHDa
p:tenant	KK<g
p:term	LcN?
p:terme	eFBA
p:termijn	>KCi
p:termine	a<FO
p:than	174~
p:that	98Ji
p:then	jQ?9
p:they	]B9H
p:this	I8Ba
p:through	HaCD
p:ti	_U=Q
p:tiene	S@Ca
p:todo	>TEV
p:tot	QV=P
p:total	Gl.?
p:totale	ES>U
p:toujour	^fD7
p:toute	@K=i
p:transferencia	?a8Q
p:tu	a5a7
p:tácitamente	UC>V
p:término	Y==W
p:ufficio	GBEb
p:uhr	E3Hh
p:un	G)4{
p:unbestimmte	P:L^
p:und	WR+T
p:under	KS=W
p:une	E;^T
p:unit	MA8e
p:uns	NG2_
p:up	X5^D
p:us	Q58[
p:usted	=4:|
p:uur	>R)l
p:uw	>CVX
p:v	=59r
p:va	Z:@S
p:valable	9FJj
p:van	GM9d
p:vanaf	;4Dp
p:vanzelf	aIFC
p:vast	a@X>
p:vencimiento	R=<d
p:venerdì	a@EH
p:verlengd	WF?R
p:verlängert	fFJ<
p:vertrag	aNDD
p:verzeker	S9Cf
p:vez	K<;g
p:vigencia	GABb
p:vigente	cE;F
p:virement	N;M]
p:visit	RG:Z
p:visite	V>GW
p:vivienda	DFCe
p:vom	Z]N?
p:von	[U_7
p:voor	Qd8G
p:vooraf	GCKb
p:voorwaarden	:=Pf
p:vor	<QK^
p:vorher	?:Bn
p:votre	YNa?
p:vous	;RPV
p:want	CT?Y
p:was	R8<]
p:we	cPJD
p:week	IL1p
p:weer	9EAm
p:weg	]:DR
p:weiter	U0CY
p:weitere	]?CU
p:wenn	QY@J
p:werden	?W;S
p:werkdagen	C<=l
p:weten	>@Q[
p:what	Ed<D
p:when	@EU[
p:where	DIGc
p:which	_F>K
p:wieder	e6GH
p:wij	Ia3K
p:wil	BF9k
p:will	;8UY
p:wish	JJGa
p:with	+PQ[
p:within	9R;d
p:without	[??U
p:won't	;CRZ
p:worden	Z[M@
p:wordt	bV1E
p:work	9:2|
p:writ	JJDb
p:write	4DIo
p:written	@JHb
p:wurde	QB>a
p:x	H:?h
p:y	OU?P
p:ya	=0?q
p:you	;ROZ
p:your	I>YS
p:ze	9CCl
p:zelf	7R;c
p:zijn	2S6]
p:zit	RD?Y
p:zonder	^gE3
p:zu	Ld@F
p:zum	D1Ng
p:zur	aSED
p:¤	:dKH
p:º	aK;P
p:è	eF=E
p:échéance	^@1S
p:écrit	KGGa
p:été	aOW;
p:être	D>VZ
p:über	EIf@
s:# #	3NE_
s:# :	NN;]
s:# a	8Qg>
s:# days	EFGe
s:# de	7[aC
s:# der	Aa?M
s:# die	D=fC
s:# for	JFAb
s:# il	@RBU
s:# in	I>8n
s:# klachten	MBIa
s:# la	4VIa
s:# le	?aX>
s:# les	KaFB
s:# per	GB2s
s:# term	?[EL
s:# your	B5Oa
s:# {x}	=TGS
s:# ¤	>A:f
s:# à	CbBE
s:# ⏎	7a5Z
s:. #	XB4Z
s:. a	a[5H
s:. are	=XGU
s:. art	>7bI
s:. auf	KB?g
s:. cas	CFLb
s:. caso	T8;f
s:. chi	7F9o
s:. contract	8FWR
s:. contrato	<JaJ
s:. contratto	GIj8
s:. dat	IdA@
s:. de	1KO_
s:. die	5?aW
s:. el	^0>N
s:. en	DAFd
s:. est	:HO]
s:. garantie	MLCa
s:. garanzia	IJ>f
s:. i	@>aL
s:. il	A=aU
s:. in	AR<a
s:. is	?NJ]
s:. je	Mc9G
s:. krijgt	:_DO
s:. kunt	;LJh
s:. la	BaAJ
s:. law	@BEi
s:. le	6HCi
s:. lo	479y
s:. melden	EDKb
s:. no	WF@R
s:. non	[aE;
s:. nouvell	IMBc
s:. per	gGG;
s:. reclami	L7Gl
s:. se	^94J
s:. sie	YX@F
s:. su	NG=b
s:. term	<IYL
s:. the	[>XC
s:. u	=b:R
s:. votre	B@k8
s:. vous	Mhf.
s:. we	GBAa
s:. wer	QB@a
s:. wij	GVb?
s:. will	>=Gn
s:. you	GW?U
s:. {x}	;D=o
s:. ¤	Jg<?
s:. ⏎	WZ6F
s:: .	WD2Z
s:: con	;??n
s:: de	8C_P
s:: entro	?8YX
s:: sous	ICGb
s:: {x}	I99i
s:: ⏎	CZ@Z
s:; la	:JAk
s:? het	Z1>X
s:a #	Ab>G
s:a de	@;Ra
s:a del	;A?k
s:a indeterminato	;LGe
s:a of	H=^I
s:a period	=WGV
s:a prórroga	hKH9
s:a que	iNM7
s:al .	L?HZ
s:am .	aGZ<
s:an .	DFaG
s:and a	IcQ<
s:another .	aJLB
s:are for	LH>f
s:art #	C=WX
s:at time	dJK;
s:au .	<;:q
s:au de	:J5i
s:be for	AMHc
s:be in	E<Ik
s:bis .	NF>[
s:bis kündigungsfrist	aJ>H
s:bis ⏎	P?[F
s:by at	bNM=
s:chf #	GjC6
s:cliente en	KFFd
s:con antelación	oIB2
s:con de	;LGi
s:contract on	EMDc
s:contrat {x}	aGBB
s:contratto durata	@KGb
s:dan met	aKHB
s:dan u	?=XT
s:dans délai	=R?V
s:date ⏎	Fh9:
s:de #	@]ME
s:de .	?JNZ
s:de al	E@Hh
s:de binnen	M=Ld
s:de con	E?TW
s:de el	P@XP
s:de en	aa<<
s:de is	<[?T
s:de part	aD:I
s:de se	C>VU
s:de van	AIdH
s:de wordt	;VaJ
s:de y	.GXg
s:del .	BN;]
s:del al	]H;M
s:del en	>IGh
s:der und	fCH?
s:der wird	TbV:
s:des .	@JVW
s:des :	BFAf
s:di in	dC>B
s:di non	BG:j
s:die beträgt	CEg>
s:die kann	9GKh
s:die von	9FDj
s:du .	B8@o
s:du :	7=Cf
s:du de	?CTZ
s:durata il	LMf;
s:een .	aXH=
s:een van	aB>L
s:eine von	TV^<
s:el .	%RXT
s:el con	V<[K
s:el de	>KMW
s:el del	dHO@
s:el no	bJJD
s:el podrá	>?Hj
s:el puede	eNN;
s:el que	;]XL
s:el se	@L[M
s:el y	CE?e
s:el ⏎	<4VX
s:en #	>YNI
s:en .	9F[O
s:en daarna	CL<d
s:en jusqu'au	CL?b
s:en plazo	8L3b
s:en {x}	7K@m
s:en ⏎	d<a:
s:ends {x}	aKAI
s:entro {x}	=ISV
s:er mit	aOO?
s:er sich	ELBa
s:est dans	L@Gc
s:est le	B?YP
s:est par	9KP^
s:est pour	LGj5
s:est à	M8?g
s:for .	;LGh
s:for further	SH7[
s:for period	ANBf
s:for to	?D;o
s:for unles	jLL7
s:fr #	=i9;
s:ha di	CLaF
s:hasta {x}	B;8n
s:het .	=^=J
s:het binnen	1JDd
s:ihr läuft	FLHa
s:il a	@B5n
s:il di	/=>m
s:il e	fGM?
s:il in	UK_>
s:il per	@CYQ
s:il può	=CDl
s:il si	AKAe
s:il va	@VHV
s:il è	7^WQ
s:in .	aT=@
s:in :	CDh;
s:in di	PS@S
s:in e	PIa?
s:in last	ECHe
s:in momento	0HFo
s:in not	aOMB
s:in within	D>Mj
s:inachtnem een	aMJ@
s:innerhalb {x}	@iC;
s:is .	Ya/?
s:is for	?C^M
s:is than	KCJa
s:is {x}	@_7L
s:it be	CLaD
s:it for	GMBd
s:jederzeit einer	1GJo
s:jeweil {x}	hML6
s:jusqu'au .	?HRa
s:la .	bJ5H
s:la :	V>DR
s:la al	@HJc
s:la de	2=_R
s:la del	<5Yf
s:la des	9==m
s:la di	?aY=
s:la en	/]?b
s:la est	D<VT
s:la in	ACcF
s:la le	PbA?
s:la no	b7BC
s:la per	:CRV
s:la è	<D<k
s:las se	:VJZ
s:laufzeit {x}	aH<C
s:le .	F2VU
s:le avec	2FDo
s:le et	RK6[
s:le la	KaFC
s:le peut	6HHl
s:le que	?FbG
s:le si	DDFd
s:le un	>d;A
s:le {x}	DF9g
s:le ⏎	;QKZ
s:les de	J;Fi
s:lo con	KI<a
s:lo in	@HGe
s:los de	GA=j
s:los se	EBDg
s:m ⏎	:GTc
s:may this	>KKa
s:met van	bH:F
s:must it	gKG<
s:ne pas	?=WT
s:nicht .	@DDj
s:nicht einer	jMH6
s:niet .	;SFa
s:niet met	G9Jl
s:non disdetto	gOI<
s:not .	EIGb
s:not than	aDDF
s:of #	JV>S
s:of .	?>>r
s:on and	XH?X
s:op .	@>0m
s:op {x}	6=;v
s:op ⏎	b7UM
s:oponerse la	lML3
s:over factuur	M8Mh
s:par de	d@KF
s:par recommandée	cKE<
s:per .	8@/z
s:peut le	6IIk
s:please within	LfL;
s:poi avanti	aG>O
s:por con	cJD>
s:por más	gKJ8
s:préavi de	XG=N
s:que de	bLDB
s:que el	A>ZP
s:renew successive	AM@e
s:renew you	mMI4
s:runs {x}	JI>a
s:salvo de	aMM@
s:sans de	HG>i
s:sauf donné	cKF?
s:se a	Y^Z8
s:se en	4*=~
s:se par	cE<G
s:se por	=AeR
s:se prorrogado	FMBd
s:se tous	L@Eg
s:sera pour	AJ?f
s:si di	RL<Y
s:si entro	H:Gi
s:si in	JJ@a
s:si per	@MaE
s:sich {x}	dIL<
s:sofern nicht	aLI@
s:su .	Y:=a
s:su es	Q[W<
s:successive of	;K8n
s:sur compte	A;@i
s:t {x}	8E=k
s:te .	WR:R
s:termina {x}	BH>d
s:thank for	LL@b
s:that you	<ZLT
s:the for	>K@k
s:the has	jGS7
s:the is	G@O]
s:the may	9GHj
s:the period	K@VQ
s:to about	>LKd
s:to and	@aBF
s:to for	4G:v
s:tot .	DJDa
s:tot met	=KAh
s:total #	?c'K
s:total ¤	JbE@
s:u .	=DAj
s:u binnen	HADc
s:u de	7JGh
s:u niet	V<?W
s:um {x}	bNO>
s:un de	^MR?
s:un di	ZP<I
s:un se	:?Ik
s:una de	]?b:
s:und sich	]H:Q
s:unles give	jMN6
s:unles party	bML>
s:unter einer	bKL>
s:until .	:LIg
s:up {x}	AHc@
s:uw .	aT8J
s:uw is	IF6k
s:valid {x}	7LEj
s:van .	EDCf
s:vanno entro	J?Lc
s:vous de	Cba9
s:vous la	4HHl
s:we'll you	CKCe
s:wenn nicht	Z]I=
s:wij u	EfD@
s:will you	BGGh
s:wordt voor	VKk2
s:write you	9XFV
s:y de	>aYB
s:y el	<aWA
s:y prorroga	aMBF
s:year {x}	DJBf
s:year ⏎	@KAc
s:you a	E@Bi
s:your .	D=Bl
s:your for	KJ4o
s:your is	?:aJ
s:your runs	DMCf
s:zonder kosten	LbM>
s:zu .	*-7~
s:zum und	eGF>
s:{x} #	Dd[>
s:{x} .	^>?T
s:{x} :	Y@:[
s:{x} a	]CY>
s:{x} aprè	FI?c
s:{x} aviso	kHG5
s:{x} daarna	=C>h
s:{x} danach	8?YS
s:{x} de	<@aX
s:{x} durata	BFc<
s:{x} en	?@2s
s:{x} ende	CK>h
s:{x} het	9ETZ
s:{x} il	+SBo
s:{x} in	>I<g
s:{x} is	OG9b
s:{x} kündigungsfrist	eE?;
s:{x} la	7OXZ
s:{x} le	>[@]
s:{x} les	H@Ah
s:{x} opzeggen	mII1
s:{x} que	TG:Y
s:{x} renew	ZJ<S
s:{x} roll	UK6^
s:{x} se	ME5]
s:{x} si	]<<K
s:{x} the	X>+_
s:{x} then	CNIa
s:{x} u	I2S^
s:{x} una	DJg:
s:{x} uw	LY>O
s:{x} vous	8E6p
s:{x} we	=EJc
s:{x} wordt	_J;K
s:{x} you	FHCa
s:{x} {x}	a1"d
s:{x} à	DIAe
s:¤ .	>RaH
s:¤ for	DEBg
s:¤ if	JbFB
s:¤ is	JaJA
s:¤ per	@?7k
s:¤ ⏎	<cCD
s:à de	[a:?
s:à le	DLDb
s:à moment	,BBs
s:à pendant	C>Ag
s:è da	9E9m
s:è per	:INb
s:échéance {x}	FJEa
s:être dans	M>Nc
s:⏎ #	=a?H
s:⏎ .	3Sf@
s:⏎ are	KBDd
s:⏎ de	d_2=
s:⏎ der	=7Zj
s:⏎ di	aZD=
s:⏎ en	E@?h
s:⏎ in	?EZT
s:⏎ innerhalb	LBJa
s:⏎ invitiamo	NfK9
s:⏎ is	GV?P
s:⏎ kunt	AFFa
s:⏎ la	]B6P
s:⏎ no	>XCP
s:⏎ obra	ICAc
s:⏎ per	?COX
s:⏎ que	WK8X
s:⏎ term	EJg6
s:⏎ the	AFOa
s:⏎ u	J?Ce
s:⏎ you	EW9W
s:⏎ {x}	8VIS
s:⏎ ¤	IfF;
s:⏎ à	c_97
t:# # #	R6[U
t:# # ⏎	>b6N
t:# % ⏎	H>Bb
t:# . de	EVb=
t:# . le	D;U[
t:# . ⏎	@CQ]
t:# durata .	LMf;
t:# eur ⏎	?eQC
t:# euro .	P[];
t:# ¤ .	UP=T
t:# ¤ ⏎	?^.T
t:. # :	CSc?
t:. # die	CJbA
t:. # il	F?Gd
t:. # ⏎	@gB:
t:. el contrato	<JaJ
t:. en cas	CFLb
t:. il contratto	GIj8
t:. il se	cMFA
t:. in caso	IEDd
t:. sans nouvell	IMBc
t:. si el	PD@Z
t:. we will	F=Lg
t:. you must	aNIA
t:. ⏎ #	V/&f
t:. ⏎ art	>7bI
t:. ⏎ i	BCCk
t:. ⏎ il	?:Oh
t:. ⏎ la	6aHI
t:. ⏎ le	2VLa
t:. ⏎ se	Q98V
t:. ⏎ si	AAEk
t:. ⏎ the	^?Z?
t:. ⏎ votre	EAc@
t:. ⏎ vous	Dak-
t:. ⏎ we	BKHa
t:: {x} .	LG>_
t:: ¤ #	]<CY
t:? laat het	U=HV
t:a la prórroga	hKH9
t:a meno que	iNM7
t:a tempo indeterminato	;LGe
t:a term of	HId=
t:and renew for	XJ>T
t:art . #	C=WX
t:at a time	hKK6
t:bis {x} .	NF>[
t:bis {x} kündigungsfrist	aJ>H
t:bis {x} ⏎	P?[F
t:chf # #	GjC6
t:con preavviso di	JH;^
t:con una antelación	oIB2
t:con {x} de	EMIa
t:contract ends on	EMDc
t:dans un délai	?OAX
t:de las part	aKEC
t:de votre part	TE?Y
t:del {x} al	]H;M
t:durata . il	LMf;
t:een termijn van	gA<G
t:el plazo de	DS<V
t:el {x} .	*0YZ
t:el {x} y	KE@^
t:el {x} ⏎	<4VX
t:en cas de	<<Fm
t:en cour jusqu'au	CNAa
t:en el plazo	DS<V
t:en met {x}	7K@m
t:en un plazo	=6>r
t:ends on {x}	aKAI
t:entro il {x}	=ISV
t:for a further	SH7[
t:for successive period	ANBf
t:for up to	KEDe
t:for {x} .	@NMa
t:for {x} unles	jLL7
t:fr . #	=i9;
t:ha durata di	CLaF
t:hasta el {x}	1=;p
t:il {x} e	fGM?
t:in caso di	B?Bf
t:in qualsiasi momento	9JHg
t:in the last	GGLa
t:in writ not	aOMB
t:in writ within	D>Mj
t:inachtnem van een	aMJ@
t:innerhalb von {x}	@iC;
t:is more than	KCJa
t:is renew for	CLDe
t:jederzeit mit einer	1GJo
t:jeweil um {x}	hML6
t:jusqu'au {x} .	?HRa
t:laufzeit bis {x}	aH<C
t:le délai de	VK;S
t:le préavi est	XG=N
t:le {x} .	G6[N
t:le {x} et	RK6[
t:le {x} pour	FJd=
t:met inachtnem van	bH:F
t:nicht mit einer	kMJ6
t:niet eens met	I=Lg
t:not less than	hKJ:
t:of ¤ #	JV>S
t:on {x} and	YH?W
t:op {x} .	@?3j
t:oponerse a la	lML3
t:par lettre recommandée	cKE<
t:please pay within	MaL?
t:poi va avanti	aG>O
t:por {x} más	gKJ8
t:préavi est de	XG=N
t:renew for successive	AM@e
t:runs to {x}	@MJc
t:sans nouvell de	IMBc
t:se prorroga por	YJ<T
t:si rinnova di	VM?S
t:sich um {x}	dIL<
t:successive period of	@L=h
t:sur votre compte	A;@i
t:t m {x}	8E=k
t:termina el {x}	CHAb
t:thank you for	LL@b
t:to you about	>MLc
t:tot en met	=KAh
t:tot {x} .	DJDa
t:total ¤ #	?]'S
t:um jeweil {x}	bNO>
t:un délai de	[T@I
t:un plazo de	LR4X
t:unles either party	bML>
t:unles you give	jMN6
t:unter einhaltung einer	cLL=
t:until {x} .	:LIg
t:up on {x}	DLd=
t:valid until {x}	>NFe
t:van ¤ #	JU7Z
t:wenn er nicht	[?JP
t:write to you	9XFV
t:y se prorroga	aMBF
t:year . ⏎	@KAc
t:your membership runs	FMEc
t:{x} . #	5>Xa
t:{x} . daarna	LG@[
t:{x} . il	:FFg
t:{x} . la	4F]V
t:{x} . les	ICCf
t:{x} . si	H>Ea
t:{x} . then	CNIa
t:{x} . ⏎	N>OW
t:{x} al {x}	[H:P
t:{x} and is	RJ=a
t:{x} and renew	[J?Q
t:{x} en wordt	[L;N
t:{x} y se	aJ@J
t:{x} {x} #	>X@a
t:{x} ⏎ kündigungsfrist	eF?<
t:¤ # .	OLaD
t:¤ # for	DEBg
t:¤ # if	JbFB
t:¤ # is	JaJA
t:¤ # per	@?7k
t:¤ # {x}	B7Md
t:¤ # ⏎	=[BM
t:¤ . ⏎	I_R@
t:à défaut de	UeM7
t:à tout moment	,BBs
t:⏎ art .	8MYN
t:⏎ la invitiamo	NfK9
t:⏎ zahlbar innerhalb	LBJa
t:⏎ ¤ #	HU:S
unit:day	Kv"U
unit:month	W"gS
unit:week	k2.X
unit:year	"(c~
w:!	E%,|
w:#	<OTW
w:%	7>@m
w:.	GBJf
w:;	@ET[
w:aan	<WFW
w:aangegaan	GLi7
w:aangetekend	i6=M
w:aangetekende	WH?P
w:ab	=e4L
w:ablauf	^8EP
w:abo	W@UJ
w:abonnement	=>[L
w:abono	DCLc
w:about	E2Bm
w:abzug	MeF<
w:acuerdo	W?DZ
w:afbetalingsplan	@DBi
w:after	?Q1f
w:agence	I9;h
w:agreement	LKf=
w:ahead	a=:I
w:ahí	@CYT
w:al	NT<U
w:algemene	F;aR
w:alguna	a@@K
w:all	:7]N
w:alle	Q8/m
w:alleen	hJ<B
w:allow	6Y:S
w:almeno	S@BW
w:alor	81_L
w:als	])<[
w:also	=GTZ
w:altrimenti	1aDS
w:altro	aKU@
w:am	ALaK
w:amount	LdK<
w:anche	YA.[
w:ancora	OD;a
w:ander	P;NV
w:anno	mMW/
w:annuo	JJ5k
w:année	WU_8
w:another	NG0d
w:answer	IAJa
w:ante	U"&d
w:antelación	X@NL
w:anticipación	O@CX
w:anualidad	kMC6
w:any	MC<_
w:app	aEX?
w:appeal	MAKb
w:apply	=FEh
w:aprè	1T"j
w:are	PX(W
w:arrendamiento	[Ja<
w:arrendatario	[@@M
w:arriva	E?L_
w:arrive	AJf;
w:article	;NIc
w:as	[E7S
w:ascensor	JC?f
w:assureur	JKDa
w:así	T;0a
w:attention	Z:VG
w:attiron	a<WC
w:auch	JeT:
w:aufhören	aKHB
w:auszug	W@LR
w:auto	B>S[
w:automatisch	NK:b
w:automática	GGAa
w:aux	C:1s
w:avant	W-9a
w:avanti	cFS@
w:avez	8MYN
w:avis	_%DS
w:avisa	AJIa
w:aviso	g.1H
w:avviso	7IFl
w:año	[=YF
w:b	aILF
w:back	778x
w:bailleur	<HDh
w:baja	[PS?
w:balance	FL@a
w:banco	5Q2f
w:bank	@?Bm
w:basta	N^l-
w:bastano	aE>F
w:because	YFa@
w:bedrag	CV7T
w:been	JA,q
w:before	N@=^
w:begleichen	LiL7
w:behouden	WL?U
w:bei	P9,f
w:beiliegendem	NbM>
w:beim	G@RX
w:bent	7=Nf
w:bericht	7G>l
w:berth	UKa?
w:beschwerden	I?Md
w:betaal	NfN;
w:betaalt	@iIC
w:betrag	=fE@
w:beträgt	BDeA
w:bewaar	=C8p
w:bezorgd	MgN9
w:bezwaar	L2Lo
w:bij	NL@X
w:bijna	?Ee>
w:bill	BaBI
w:binnen	1_.W
w:bisogno	FGe?
w:bitte	GI9^
w:bleibt	B@6m
w:blijft	9<4u
w:blijven	B?;o
w:bond	B8aE
w:box	[[R>
w:brauchen	cA?A
w:brief	pZK/
w:but	>Y=V
w:cada	C=Jb
w:calendario	]a@:
w:call	O?Ba
w:can	V=PN
w:canone	L;2m
w:car	^C<K
w:card	EIaD
w:carencia	CC3n
w:carry	>GVY
w:carta	iE?>
w:carte	9G2g
w:cas	?-Fm
w:casa	6;8t
w:caso	N*1i
w:ce	Nj-G
w:celle	REd<
w:certificada	g<G=
w:certificat	GH=h
w:certificato	HH5o
w:cessazione	I<N_
w:change	GDEc
w:changer	WF?Z
w:chaque	aQO@
w:charg	CB=k
w:charge	P?ZN
w:check	CCBj
w:chi	^P@H
w:chiedere	H:Ck
w:chiusura	LBDf
w:ci	QaL?
w:cierre	eC@@
w:cirugía	GD8i
w:claim	B=:s
w:client	R>,h
w:cliente	3:In
w:clos	@J[N
w:close	aAGI
w:cobertura	:U6]
w:code	:PEc
w:come	C4aM
w:complaint	J?Jf
w:completion	RlI4
w:compte	aQ<I
w:compter	<NJY
w:comptez	F=Ak
w:comunica	aGa9
w:conclu	JIf?
w:condition	aYS;
w:congé	i?K<
w:conservé	??>k
w:consommation	:JGh
w:contester	J8Ck
w:continu	aHc5
w:conto	W?8]
w:contract	[Ld6
w:contrario	]T<J
w:contrato	E6ZT
w:contratto	MLd>
w:copertura	X?>W
w:correo	UBg4
w:corte	H4Il
w:costo	G<:k
w:così	LL?^
w:cover	<=Q^
w:cualquier	4YE[
w:cuando	BDCd
w:cuenta	HK:]
w:cumple	OGa@
w:cuota	?2=v
w:customer	RD<]
w:d	IO5^
w:d'année	ZM_;
w:d'avance	bCZ:
w:da	2_GZ
w:dabei	;HWQ
w:dag	aQT<
w:dal	3NKa
w:dalla	B]:P
w:damage	KBKb
w:damit	F2Za
w:dan	F8Na
w:danach	<RZN
w:data	PZa6
w:daten	D=Hh
w:dato	E:Cm
w:davon	PK@Y
w:day	OD=^
w:debe	eU]0
w:deberá	I:@e
w:della	Ma<Q
w:delle	O:A_
w:demande	PB4]
w:demeure	JkB:
w:den	jR=A
w:dentro	Da@L
w:denuncia	KM<Z
w:deposit	D>Hf
w:deposito	HG@d
w:depui	A61w
w:depósito	XaL=
w:derecho	:X>U
w:derzeit	ADaF
w:des	LI1b
w:descuento	B^8P
w:desde	9]JL
w:desistir	HLCa
w:despué	2/Eq
w:deuda	J??f
w:deux	P58k
w:devuelve	K<Ki
w:deze	:tR/
w:dice	[E2W
w:die	L1If
w:diefstal	A;Dk
w:dies	9XEQ
w:diritto	J58h
w:disdetta	aHR=
w:dispone	Dj>:
w:dispose	H<Fh
w:disposez	?^AM
w:dit	>H=d
w:do	fD3A
w:doce	MIe:
w:document	GFEe
w:doen	@82r
w:doet	pC@1
w:doit	[3Bh
w:don't	C=Bl
w:donc	W<8b
w:donné	_<MI
w:door	T9VM
w:dopo	@&Rd
w:dos	D;=p
w:dossier	EFIc
w:droit	<M_J
w:due	SK-]
w:dura	J;bB
w:duración	C@q7
w:durante	<=3w
w:durata	:7o8
w:durch	9HBh
w:durée	F7q7
w:dus	678v
w:duurt	EAi9
w:dès	QaEA
w:défaut	Hc?C
w:délai	TO(X
w:dénonciation	U@LQ
w:dépôt	HfI<
w:día	?S8_
w:dürfen	D?Kg
w:een	Y6TP
w:eerder	@>Qa
w:eerste	F=]I
w:effect	LIaC
w:eigen	:HWU
w:ein	7MEf
w:einde	ZB:Q
w:eine	IbQC
w:einer	S<>Z
w:einhaltung	eFG=
w:einmal	CFaC
w:eintrag	KCHd
w:either	eJBB
w:elk	>HSX
w:elke	W:8a
w:elle	d5Z=
w:email	UH<R
w:end	K;M[
w:ende	cELB
w:endet	OIe:
w:ending	BEp3
w:ends	IG<a
w:enough	dLL>
w:ensuite	V=;]
w:enter	=MLd
w:entonc	R>ZL
w:entrega	JAHg
w:entro	+a5V
w:equipo	E:Sa
w:er	X:UL
w:era	78aT
w:erhalt	AcIB
w:erhalten	GeI?
w:es	aN];
w:esa	FIg:
w:escrito	cCK@
w:ese	aESC
w:essere	::Qc
w:est	U=SN
w:esta	:aKE
w:este	NQ:W
w:está	7D]P
w:etwa	>IEi
w:eur	Dd=F
w:euro	=TcB
w:every	>F6t
w:expir	GIaK
w:expiration	BJDb
w:expiry	SK?V
w:extend	aG;I
w:factura	4aHG
w:facture	?m>5
w:facturé	K4Df
w:fait	WAa>
w:fall	j0K<
w:familia	=BNa
w:fare	<]@K
w:fattura	?fA=
w:faut	j>4=
w:fecha	X3QP
w:fermo	E@>l
w:fijo	;>aP
w:file	CLJa
w:fin	f6LB
w:final	AKLa
w:fine	q?>3
w:finisce	S>Bc
w:fino	GT<a
w:first	N?NW
w:fix	LDLa
w:fixed	A;cC
w:follow	L=B^
w:for	O:NZ
w:form	H<Jh
w:forma	WbB@
w:formule	@Hl5
w:fr	?g8?
w:frai	9^CR
w:free	@GBg
w:frist	]C;P
w:from	ZQ6O
w:further	SbN=
w:fällig	GfR9
w:für	W5PR
w:gaat	>BYP
w:garantie	A9.|
w:garantía	M;6n
w:geben	NE=_
w:geef	;AIh
w:geen	H9<h
w:gegen	F,Hx
w:geht	iFB<
w:geld	@<Hl
w:geschlossen	MGi5
w:get	:7<v
w:gilt	Y3b>
w:give	Y7<S
w:given	_@U>
w:gli	MZ9N
w:go	<GBh
w:goed	B96o
w:graag	PS;R
w:grati	=>7q
w:gratuitement	BB:n
w:ha	:/^W
w:haben	J0Gh
w:hace	5V:V
w:had	P5RU
w:haga	B@Cd
w:hai	:Z]B
w:half	GDCa
w:has	R5KZ
w:hasta	8IWU
w:hat	J0ZX
w:have	U?/b
w:hay	o?49
w:hear	^C?G
w:hebben	J6XY
w:hebt	7gY;
w:held	LJBb
w:herinner	CeI@
w:hiermit	Ch[2
w:hinweise	C7Bp
w:hoeft	E;ZZ
w:home	=HFh
w:hoy	L:<l
w:huur	@?Ld
w:huurder	H><h
w:hábil	-UPW
w:höchsten	<@?o
w:i	OS@S
w:ich	gEH<
w:igual	[Ia7
w:ihn	]E@G
w:ihnen	+R/i
w:ihr	[;[C
w:ihre	<ECg
w:ihrem	>JFf
w:ik	R;ZK
w:ils	LcL<
w:im	RR@O
w:immer	<ER_
w:inachtnem	cI:D
w:informe	BIFb
w:initial	MHe;
w:innert	Cf>?
w:internet	DaY9
w:into	V:[L
w:invece	hD<B
w:inviata	E9<i
w:invitiamo	NfK9
w:invoice	BZ>M
w:iscritto	fGD<
w:issu	Kca4
w:issue	HX^>
w:it's	c9NC
w:its	LU?V
w:iva	O@8e
w:ja	JCBb
w:jaar	@C_N
w:je	aVCC
w:jederzeit	7FBm
w:jetzt	:@5q
w:jour	IW>R
w:jusqu'au	O8TR
w:jusqu'à	?ELc
w:just	7IXX
w:kalenderjahr	NDBa
w:kan	N>8a
w:kann	M]?K
w:keep	XC^>
w:keine	7F>n
w:kept	IJ?e
w:klachten	I,Eu
w:km	LBAb
w:kommen	__H:
w:komt	MB<b
w:kostenlo	HEIc
w:krijgt	.Z1^
w:kun	Y:3a
w:kunnen	EIEa
w:kunt	7>Bp
w:kwijtscheld	M;Jg
w:können	O2?b
w:kündigen	Z?CL
w:kündigungsfrist	b?5F
w:l	24?v
w:l'abbonamento	9A[M
w:l'abonnement	E<Ja
w:l'anno	WA=X
w:l'app	MD9e
w:l'avance	d<KA
w:l'envoi	=b?E
w:laat	[8>P
w:landlord	9VI^
w:lang	;,]Q
w:langer	9=<n
w:las	FJ"l
w:lassen	@AGh
w:last	:7WX
w:late	CS<X
w:laten	?C>i
w:later	4@?t
w:laufzeit	R3d>
w:laut	SB@X
w:lavorativi	Q.@j
w:law	?OYP
w:lease	VHc:
w:least	VR5P
w:leest	9Gp/
w:left	A==n
w:lei	7Y5Z
w:les	8Q2h
w:let	_;VD
w:letter	EX?P
w:lettre	aEKA
w:letzten	:<;o
w:ley	Ha:L
w:licence	MIaC
w:lift	JHCd
w:ligne	<ENf
w:like	H@aG
w:limite	92Av
w:livraison	U2Jg
w:llegado	aKIB
w:lo	WI0X
w:locataire	_?AL
w:location	<CaQ
w:loi	?ODZ
w:long	aK?H
w:look	FD:m
w:loopt	a<TI
w:looptijd	YFl.
w:lopende	]HU@
w:los	/Y"d
w:luego	D??e
w:länger	Q@BY
w:läuft	G@aM
w:ma	PW:M
w:maand	MI?_
w:maar	dAZ8
w:mail	mO>8
w:make	@84q
w:mal	O=I[
w:mancanza	C[2X
w:massimo	A7?p
w:matter	BKCe
w:may	2?@{
w:me	lX>4
w:medico	DA1t
w:meer	U4>i
w:meet	=GAj
w:mehr	];RG
w:meld	=?<k
w:melden	>'Ey
w:member	ZE<P
w:meno	a@=L
w:merci	a^<7
w:mes	7CFn
w:mese	@C9j
w:met	U0OU
w:metton	LmL2
w:mi	e:R:
w:miete	YI?O
w:mijn	YD_:
w:mindesten	G>Be
w:mindestlaufzeit	NFj4
w:minimum	7;aU
w:minsten	Z<7R
w:mismo	K7UV
w:moet	W>>_
w:mogen	=?Bm
w:moin	Y4CW
w:mois	ZU^6
w:moment	-C4z
w:momento	/GEq
w:month	O=>]
w:mora	<25r
w:more	_:8Q
w:move	A?Fg
w:muss	]7<P
w:más	8H4m
w:máximo	=A:l
w:médiateur	JBHb
w:médiation	LHFa
w:médical	FI?f
w:mínimo	S>aE
w:n	SfN6
w:n'a	F>VV
w:na	5S>^
w:nach	/b*X
w:nada	L[Z>
w:nadat	GcIA
w:natural	Pf1A
w:ne	J.8m
w:need	ZB:N
w:nel	;]6P
w:net	?q14
w:netto	>a8F
w:neue	=EDk
w:new	-:aV
w:next	CA:g
w:ni	;]:O
w:nicht	dGHD
w:niente	=C>i
w:nieuwe	SH<W
w:no	]?QJ
w:noch	90Hp
w:nog	.a*a
w:noi	J?=b
w:noleggio	T?XI
w:norma	H?<m
w:nosotro	6>Gl
w:not	][;D
w:noth	QE4^
w:notice	XG7V
w:notifica	AbBB
w:notificación	MQ?T
w:notification	L;Je
w:notre	;W;X
w:nouveau	9G;n
w:nouvell	FK@g
w:nuestra	SW>M
w:nuestro	KaJB
w:nuevo	[14b
w:number	UF?X
w:numéro	H@[P
w:nuove	9KDh
w:nuovo	=D>k
w:nächste	dWC>
w:o	VV:P
w:obra	B<6n
w:oder	^7<a
w:off	9-Zc
w:offert	C<SU
w:office	e<IA
w:oggetto	>8iB
w:ogni	G:.u
w:ohne	VcJ<
w:old	EG;l
w:oltre	:b7K
w:om	4V;W
w:ombudsman	IGJc
w:on	K4XV
w:once	@MA^
w:online	5BCo
w:only	?A]I
w:ons	[-NQ
w:onze	T@PO
w:ook	D:4m
w:op	NBdB
w:open	AB;k
w:opgezegd	>H<g
w:opnieuw	?C7q
w:opzeg	dLA?
w:opzegg	_J>J
w:opzeggen	k>:<
w:opzegtermijn	M3>a
w:or	cWI=
w:other	aB<F
w:otro	[5RJ
w:ou	Dk,G
w:oud	JJ8i
w:our	2SMa
w:out	G8Ha
w:ouvrabl	A<Bi
w:ouvré	F29o
w:over	OS9W
w:overeenkomst	GGe@
w:overmaken	MaN?
w:p	?GS]
w:paga	_0?Y
w:pagamento	6b;I
w:pagar	Hm;6
w:pago	<K=a
w:paid	=V7W
w:paiement	=M<Z
w:par	eLV8
w:para	[a6D
w:park	:?Ap
w:part	Z<GP
w:parte	U6XK
w:partei	VaFB
w:parti	WA=U
w:partir	BJDa
w:partire	HAEa
w:parviendra	D?Ih
w:pas	I-Cf
w:pasado	B>R[
w:pass	K=Fh
w:passé	Dd:L
w:payable	HwD)
w:payment	AW;S
w:pendant	<5Dm
w:per	a*HU
w:periode	^H@N
w:periodo	^@UE
w:permanencia	1@fK
w:pero	=:Ka
w:person	>KFe
w:petit	JE7g
w:peut	9/9|
w:piano	<>;l
w:più	>^BR
w:plan	QS;U
w:plazo	FLn9
w:please	Np=8
w:plus	E=@g
w:podrá	I4@h
w:poli	Y>WI
w:por	i;U<
w:porque	^bX5
w:possibile	BLIa
w:possible	;FAk
w:possono	>AGe
w:posto	P_5F
w:potenza	LAHe
w:pratica	JCIb
w:preaviso	f;6D
w:preavviso	a>AE
w:premie	E6:n
w:premium	:BOa
w:première	FDFa
w:prend	HCHe
w:presentar	F9@m
w:presente	3s29
w:previo	a<?H
w:prezzo	8EKc
w:price	:ILa
w:prij	aJCE
w:prima	V:?U
w:primero	C>;m
w:primo	Z8;Z
w:prior	]I>O
w:prorogato	UI8]
w:prorrogado	XKa>
w:prossima	bEBB
w:provider	DIFd
w:provision	?QHW
w:prueba	G?SX
w:préavi	n/.D
w:présent	F?N_
w:présente	KmK2
w:prévenir	4FCn
w:próximo	Sd[5
w:ps	ADi;
w:pued	5A@p
w:puede	7H7m
w:puis	@TSN
w:put	?X:S
w:può	2L>i
w:période	:?]U
w:qr	LjL6
w:qualsiasi	9JHg
w:quando	4X:]
w:que	K8N]
w:queda	G-ZS
w:question	f9@?
w:qui	fZP4
w:quien	bGDB
w:quindi	:X5V
w:quota	Wa>G
w:qué	>EST
w:raccomandata	ZWL@
w:rappel	8T@W
w:rata	@BDg
w:rate	V8XJ
w:rather	eMH<
w:reach	NO?W
w:read	BGEb
w:recedere	ABBd
w:recepción	KcCA
w:rechnung	9iB?
w:rechnungsdatum	KlF4
w:rechtzeitig	:GEi
w:recibo	:b3M
w:reclami	I?Ea
w:recommandé	gNE<
w:recommandée	kFO1
w:reconduction	N>QT
w:reconduite	WGa9
w:record	PJ<a
w:recour	>8Ck
w:reken	aaU6
w:rekenen	?XKN
w:remain	WJ?T
w:remboursement	K;Ig
w:remplacé	GB8n
w:rendez	??Ih
w:rendu	?:Fj
w:renewal	5N=n
w:renouvelle	eK_2
w:renouvelé	TJ8W
w:renovación	R@@U
w:rent	?O;f
w:rental	IBBa
w:renueva	eGW;
w:repart	aIPD
w:report	B9Hl
w:reposición	O3Fc
w:rest	58VY
w:resta	?D:p
w:reste	E<Cj
w:return	M3Aj
w:richiesta	?9Dm
w:ricorso	H5Bo
w:rien	95Bm
w:right	@a=F
w:rinnovo	L@aM
w:rinuncia	iLF9
w:ritardo	K=Dj
w:ritiro	a6BO
w:ruht	IDLb
w:rule	OD@[
w:runs	^EW>
w:règlement	VYW<
w:réception	NU8T
w:réclamation	G;Dk
w:régler	BcC@
w:réponse	ICDd
w:résiliation	m??7
w:s	f6Z<
w:sa	QM@S
w:sagt	eLJ<
w:saisir	KC>g
w:same	cF3M
w:sans	3IFg
w:sauf	b<ND
w:save	HJEa
w:scade	RDh7
w:scadenza	V5RO
w:schade	F=Dh
w:schreiben	GfC?
w:schriftelijk	s2>9
w:schriftlich	^@TC
w:scritta	IaV>
w:se	X<VJ
w:sein	aA;S
w:seit	C>@m
w:send	GU?T
w:sera	KF'k
w:service	NA<a
w:servicio	TN9S
w:shall	KH@]
w:sich	T3RV
w:sie	YH7V
w:siempre	=;Bl
w:siguient	:[<M
w:siguiente	Q?<a
w:since	E<;n
w:sind	=FVY
w:siniestro	C8:l
w:six	UL]@
w:so	Z6GS
w:socio	bHV<
w:soin	K9Hh
w:soit	VaT7
w:sola	?WHP
w:solito	H;;l
w:solo	_:RD
w:somme	A_W@
w:son	^+:V
w:sono	5P_F
w:sonst	]V;D
w:sont	<Z8T
w:sous	MR8V
w:souscrit	JMaA
w:später	BIEc
w:staat	XB:a
w:stand	F=?i
w:standard	cGI@
w:statt	D4TZ
w:stesse	aMEC
w:still	HD=j
w:stillschweigend	aK=I
w:stilzwijgend	aFQD
w:stoppen	aBX;
w:stuurt	c<CE
w:su	K@VT
w:sua	aC_>
w:subject	D?7k
w:suffit	aGIB
w:sul	hB3J
w:suo	TB6d
w:superada	HG8h
w:sur	OC5c
w:sus	KD?]
w:suspenso	E?Hi
w:tag	EKEb
w:take	<+Nx
w:tard	NU/W
w:tardar	GC>b
w:tarif	RA:]
w:tarjeta	KGaA
w:tauschen	IEJc
w:tegen	[>4U
w:tegenbericht	ZJ@P
w:telken	Z@KM
w:tell	K7Ae
w:tempo	5UL[
w:ten	HO9^
w:tenemo	AHDe
w:tenzij	a>?K
w:term	JGp4
w:terme	aA[?
w:termijn	d>PC
w:termina	<9TW
w:terminate	<JKc
w:terug	F:Bk
w:tevoren	X83R
w:textform	]C9R
w:than	F=7m
w:thank	KI?f
w:the	K<Qa
w:them	GCHd
w:there	Ua;I
w:there's	BMFd
w:they	a:2J
w:this	7[OR
w:ti	>F<k
w:tien	A?ZL
w:tiene	3FO_
w:time	KZ3R
w:toch	M<Ad
w:told	;B?j
w:tomador	TH<S
w:ton	XCc9
w:tous	K?Dh
w:tout	=26w
w:toute	Y8WG
w:transcurrido	Ka;M
w:tras	[9BT
w:trascorsi	D3@q
w:treinta	Z?AP
w:tribunal	HO=]
w:tu	R7_F
w:tutto	V4MV
w:término	_Ba<
w:u	=ZWI
w:uit	=>Ma
w:uiterlijk	TH?V
w:un	bU?A
w:una	G;M_
w:und	VDaA
w:under	;DXU
w:unles	rIE4
w:unpaid	I[=L
w:uns	i.IE
w:unter	h>E>
w:us	U9:a
w:use	CIGf
w:uso	IBf>
w:uw	N.N^
w:va	a9>V
w:vale	:RYJ
w:van	aQLA
w:vanaf	LQ1[
w:vanno	S=>c
w:vanzelf	>?k8
w:vast	@=aG
w:vencimiento	ae,>
w:vengono	GABg
w:verhuurder	6HCk
w:verlengd	bCQ>
w:verlengen	=IVU
w:verlängerung	>B6l
w:versement	@_CF
w:verser	HuD*
w:versé	C8Fi
w:vertragsende	QB@a
w:verzug	@YJO
w:vi	XT]:
w:via	ZBZ@
w:viene	X:9a
w:vigencia	QAi7
w:vigente	:CWV
w:vigueur	JJAa
w:vincolo	?EZL
w:visit	<GFi
w:vol	Y8SS
w:voldoen	OkN5
w:volta	=G8p
w:vom	H+Qf
w:voor	R0aL
w:vooraf	JR9[
w:voorhand	gA:B
w:voortgezet	SH3_
w:vorher	N1D[
w:vos	N0Bf
w:votre	[.cA
w:vraagt	>6Eq
w:vuole	gBP7
w:vóór	QJ8^
w:wait	YH:U
w:want	iE<;
w:warn	OD@Z
w:warranty	KCAd
w:was	85Qa
w:we	T76a
w:we'll	2UaM
w:weer	M<Ca
w:weiter	K@Ia
w:weitere	MH@_
w:wenn	ZO:P
w:wer	Q<8X
w:werden	9O=d
w:weten	Q79Y
w:where	NJ?a
w:which	E;Oa
w:who	c[;=
w:wie	SL,Y
w:wij	:PHa
w:will	>NIa
w:winter	ZIf7
w:wir	@_9X
w:with	@GNa
w:within	:U=[
w:without	BW<Y
w:wollen	fII:
w:worden	M.3m
w:would	NI?Z
w:writ	a;LE
w:written	eC<E
w:wurde	NBaC
w:während	KCHd
w:x	>H1g
w:y	L@]M
w:ya	M6LZ
w:year	t@K2
w:you	A=U_
w:you're	MAaD
w:your	M?aH
w:zahlung	@VHO
w:zeggen	SW5O
w:zelf	F>Hb
w:zich	M<<d
w:zij	TJ9W
w:zijn	U^5H
w:zit	RBb>
w:zonder	KE9b
w:zu	0^3Y
w:zugang	=f>?
w:zum	rK7:
w:zur	8D?h
w:{x}	Q:jC
w:¤	/TNZ
w:à	Y];H
w:ça	MW?Z
w:è	G:Ia
w:écrit	R8UP
w:été	22]Z
w:être	G/Au
w:überweisen	<cJB`,
};
