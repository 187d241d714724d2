// Written by tools/last-days/learn.mjs.
import type { LearntTable } from '../learnt-signs.ts';

export const LENGTH_TABLE: LearntTable = {
  scale: 0.04879,
  lines: `a:!	M'/v
a:#	0BOb
a:%	=,;{
a:.	M?Jd
a::	8R"x
a:?	,VPO
a:a	Pa?L
a:aan	:KRa
a:ab	Xf?7
a:ablauf	j;BC
a:abzug	MeF<
a:after	3@4w
a:agreement	VH@[
a:ahead	b><G
a:almeno	:MLa
a:als	:8Oj
a:am	DLl>
a:an	>LK]
a:anche	aK?E
a:ander	QB<X
a:année	DMc?
a:ante	b)%O
a:antelación	RE>V
a:anticipación	VA@O
a:anticipo	LH@Y
a:aprè	*X'b
a:are	KC;h
a:arrive	CKg9
a:art	:NYV
a:as	BI>e
a:assureur	KLCa
a:at	@YUI
a:auf	ga:9
a:avant	a22O
a:avec	Q@EZ
a:avis	;7Dm
a:aviso	=<An
a:año	A?aK
a:back	CGCd
a:bank	IEMa
a:be	^Na=
a:before	V@/Y
a:begleichen	KiL7
a:bezorgd	MgN9
a:bij	OF:]
a:bill	K;Kh
a:binnen	P0>j
a:bis	1Xk6
a:brief	e^=9
a:but	FC>g
a:calendario	ea@5
a:cancel	VK<T
a:carta	_G=B
a:carte	Fd;C
a:caso	P<BZ
a:ce	=q:8
a:cette	bMHC
a:charge	FCIg
a:che	aOKD
a:chi	5KUZ
a:ci	Ua5I
a:cirugía	GD8i
a:claim	KEEa
a:cliente	6ILg
a:como	XA?Z
a:compter	=OMW
a:con	4P9l
a:condition	EM@d
a:condizioni	?J<f
a:contract	]Da=
a:contrario	7Z=V
a:contrato	=BYX
a:contratto	baI=
a:così	EL?c
a:cover	@GAi
a:cualquier	?[HP
a:cumple	IKl4
a:curso	dIJ>
a:d'avance	dCT<
a:da	4bWO
a:daarna	=Vi8
a:dal	9TJS
a:dalla	,X8[
a:dan	77Zc
a:danach	YYa9
a:das	fd82
a:dat	L9QU
a:data	Y]V9
a:date	OaKA
a:de	N[:S
a:del	Na:H
a:della	Uc6D
a:delle	6HEl
a:demeure	C:Kg
a:den	lLA<
a:der	[[/F
a:des	^T<G
a:desde	7_BK
a:despué	I:TW
a:deze	D~E#
a:di	a=@Q
a:die	W"=s
a:dies	@fH>
a:disdetta	8H]Q
a:do	eF8?
a:don't	IDCd
a:donc	Y89_
a:door	IDdB
a:dopo	X;=Y
a:droit	B=Ra
a:due	H66n
a:durch	HJFa
a:dénonciation	3IR_
a:día	@W?P
a:each	>UOS
a:een	?/aS
a:ein	B67n
a:einddatum	MFbE
a:einde	ZD?L
a:eine	<BAj
a:einer	;FFh
a:el	Fe]6
a:email	AJ>g
a:end	C=T[
a:ende	cELA
a:ending	CHi:
a:entro	9=1w
a:er	SG_?
a:erbij	6DZO
a:erhalt	GiK7
a:es	A4Ne
a:est	YYT<
a:está	:FZR
a:euro	3ah8
a:fall	8FWW
a:fecha	X;@V
a:fee	DHKd
a:fin	k>K=
a:fine	eLK;
a:frist	]9DL
a:from	GL=a
a:fällig	@bDE
a:für	]?SJ
a:garantie	B@7o
a:geen	E<>j
a:gekündigt	iI:D
a:geschlossen	AIk5
a:go	>JLc
a:grati	CA:j
a:has	F@OZ
a:hasta	>3aQ
a:have	G:Ap
a:hay	fEB?
a:heeft	FBIc
a:het	aF=J
a:hábil	/Y4Y
a:i	UaP>
a:if	F6Hc
a:ihnen	B?Ck
a:ik	4GWX
a:il	<RWN
a:im	Y/3X
a:in	]-IS
a:intende	[NY;
a:is	eQO8
a:issue	Iad4
a:it	T8CV
a:it's	ZH]?
a:its	K?H_
a:je	IF/a
a:jour	=a?S
a:jusqu'au	G@_H
a:kann	:^DJ
a:km	HDBe
a:kündigen	[@DK
a:l'avance	e=@B
a:l'envoi	=b?D
a:l'échéance	fU=;
a:la	MT/[
a:lang	D,ZO
a:las	6C8w
a:late	IFIc
a:later	6@Ar
a:lavorativi	P.@j
a:le	HEgD
a:lease	YL]=
a:least	?NBf
a:les	aa<9
a:letter	;]CI
a:lettre	dJP:
a:ley	EDIb
a:lo	SR+b
a:loi	@3Eo
a:los	B24x
a:mail	^_O8
a:may	ED?h
a:me	L<0a
a:melden	B-Jr
a:mes	8JHk
a:met	T7aJ
a:mit	A@YY
a:mogen	BACj
a:moin	VI9X
a:mois	QAc>
a:moment	@G4o
a:month	@ECh
a:more	aLCE
a:move	HAHf
a:más	0W-f
a:même	>HSZ
a:möglich	KFHb
a:na	8U1a
a:naar	T:.[
a:nach	5a3N
a:nadat	GcIA
a:natural	Qe1A
a:ne	NA0i
a:netto	A]<J
a:new	EJDb
a:niet	?@SW
a:nieuwe	UJ=T
a:no	J/:g
a:nos	<a?V
a:not	aEOE
a:notice	KK+d
a:notification	L;Je
a:nous	LN%e
a:o	YU'Z
a:oder	Y0Kk
a:of	VO:U
a:off	JEAf
a:ohne	Ba]:
a:ombudsman	IGJb
a:on	M+L]
a:ons	P75l
a:onze	ZN:L
a:op	]?k1
a:open	CD=g
a:opzegtermijn	@@>g
a:or	iV?;
a:otro	Y?b<
a:ou	Fe:E
a:oud	JJ8i
a:our	=EP[
a:out	T<TL
a:ouvrabl	E=Gf
a:ouvré	43:w
a:over	aaS:
a:par	UP]@
a:para	5j5N
a:part	GDIa
a:parti	>MKa
a:partir	>BM_
a:pas	J;1m
a:payment	EU@T
a:pec	BJ8h
a:per	N(J^
a:period	dLY5
a:periodo	XNY@
a:período	]M];
a:peut	J<Bk
a:please	^WF?
a:plus	-?Dr
a:por	o*[/
a:preaviso	aG<K
a:preavviso	kE99
a:première	HDHa
a:presente	Dx@'
a:price	GK@a
a:prima	[;)U
a:prior	kKK6
a:prix	IH?d
a:provision	@VJR
a:préavi	I>:d
a:présent	G?@f
a:puis	E@WV
a:può	9>:p
a:qr	NeL;
a:que	<QK]
a:qui	[c@;
a:rate	QBc?
a:recepción	PeE;
a:recibo	HdBA
a:reconduction	<J]P
a:rekenen	?XKN
a:renew	cS^4
a:renewal	JF@b
a:rental	?KGe
a:rinnova	HKaI
a:rinnovato	[NY;
a:réception	FZ<R
a:s	e>5I
a:sa	LDIb
a:salvo	0IGo
a:same	MH6a
a:sauf	3HXY
a:scadenza	^7KI
a:schreiben	EgK:
a:schriftelijk	bFEB
a:schriftlich	lCT3
a:se	CRo:
a:sein	fHE<
a:senza	M^]?
a:sera	UG9b
a:service	EJFa
a:shown	DHFc
a:si	P-UQ
a:sich	^:f8
a:sie	F9RY
a:siempre	>AEh
a:siguient	@W@O
a:siguiente	YD>Z
a:sin	]bO8
a:since	E=;m
a:sofern	7IYQ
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
a:termina	=AYL
a:termine	HEeB
a:terug	I0Eq
a:tevoren	Z87O
a:than	9LIh
a:that	^3<R
a:the	HGFa
a:them	IFKb
a:then	CEaG
a:they	^C;G
a:this	2gOB
a:tien	ED>j
a:time	CE=n
a:tot	FGbA
a:tout	JJBb
a:u	;D@h
a:um	^Aa6
a:un	cYB<
a:una	,>6|
a:und	KDz)
a:unles	%FNn
a:us	:I6k
a:usted	@:=r
a:uw	a9QK
a:va	a;WL
a:vanaf	ET;W
a:vencimiento	g]69
a:verlängert	EDbA
a:verlängerung	PJ=T
a:via	cK@A
a:von	70Rb
a:voor	R4_H
a:vooraf	J>9b
a:voorhand	gA:A
a:vorher	P28[
a:votre	V@LS
a:vous	AX7^
a:want	jI@7
a:we'll	K<Ig
a:wenn	:L?l
a:werden	;YEV
a:weten	L;;a
a:which	U>LZ
a:wieder	XaP=
a:wij	::Ao
a:will	L[[?
a:wir	[Q=K
a:wird	U4Ga
a:with	PT8V
a:without	JH?f
a:worden	W2>a
a:wordt	Z^O<
a:writ	UC7T
a:written	SD=W
a:x	F33q
a:y	4;eU
a:ya	?7Jd
a:year	gKD>
a:you	L0Jb
a:your	YN&X
a:zijn	SW=M
a:zu	8h?D
a:zugang	>gA=
a:zum	mQ=9
a:{x}	E/~5
a:¤	)@Li
a:ça	GE7l
a:è	H.Lc
a:être	K<Hh
aa:# #	NJ6]
aa:# %	@"=~
aa:# euro	5Rj?
aa:# km	KIDb
aa:# {x}	KB4m
aa:# ¤	96[a
aa:. #	M-]Q
aa:; in	?HVV
aa:a #	B?=n
aa:a la	fOCA
aa:a partir	E8VV
aa:aan vast	@GCg
aa:ahead .	S@BU
aa:al vencimiento	eCHB
aa:al {x}	GDaB
aa:am {x}	AHl8
aa:an .	4E?s
aa:ante .	Y=:M
aa:anticipación a	nLK1
aa:aprè la	AW<S
aa:aprè mise	C=Kf
aa:art .	<:a]
aa:at the	@a9O
aa:at ¤	MNAa
aa:au moin	aKAG
aa:au plus	?Q;c
aa:avant .	8;@m
aa:avant l'échéance	hJE8
aa:avant la	T>?U
aa:avant le	PH>V
aa:before it	DIDa
aa:before the	^F=I
aa:before {x}	hOH9
aa:begleichen .	KhM8
aa:bij u	K^[<
aa:bis {x}	=Cj:
aa:brief bij	MbN>
aa:dagteken .	N<Ne
aa:date .	fGDR
aa:date of	BnD3
aa:de #	Dcc4
aa:de antelación	TE@R
aa:de dagteken	N;Nf
aa:de garantía	IEFd
aa:de la	@R;Z
aa:de las	<ICk
aa:de preaviso	^H>H
aa:del {x}	S7Q_
aa:della presente	HnE2
aa:desde el	=eP;
aa:deze brief	JkK5
aa:di preavviso	kE:9
aa:dies schreiben	EgK:
aa:du {x}	M8?g
aa:e così	FMAa
aa:e si	EMl6
aa:einde van	YK@K
aa:einer frist	DM:g
aa:el {x}	4+r=
aa:en demeure	C:Kg
aa:en el	S0=a
aa:ende der	iG@9
aa:er nicht	:K?i
aa:es nicht	FM<h
aa:fecha de	[4I]
aa:fin de	aHEF
aa:garantie .	KKFa
aa:gekündigt werden	BLMa
aa:gekündigt wird	iMK5
aa:hasta el	D<WQ
aa:het einde	ZD?L
aa:hábil .	@4Dr
aa:hábil siguient	N3Mn
aa:il {x}	4Mk9
aa:in a	IIJa
aa:in textform	hFK>
aa:in writ	ZC<M
aa:invoice .	LhI8
aa:it ends	8LKh
aa:jusqu'au {x}	IJe<
aa:l'échéance .	X>AS
aa:la date	6UEZ
aa:la fecha	[4I]
aa:la fin	c@@G
aa:la ley	EDIa
aa:la notification	L;Je
aa:la recepción	LeL<
aa:la réception	HY<Q
aa:las part	@MFe
aa:lavorativi .	CADl
aa:le {x}	EGo2
aa:mail .	a[H9
aa:met {x}	=JaD
aa:mise en	C:Kg
aa:mit einer	AM9i
aa:moin avant	eMJ;
aa:más .	<IGi
aa:na de	EX@O
aa:na het	I=Hf
aa:nach der	;QHW
aa:nach zugang	@iC9
aa:nadat deze	KhM8
aa:netto .	KnL1
aa:nicht mit	EM;f
aa:nicht spätesten	FMFa
aa:nicht {x}	>N?k
aa:notice .	"XAp
aa:notifica .	G@Hc
aa:of this	9hA?
aa:of {x}	<SWY
aa:ohne abzug	MeF<
aa:on the	GI;g
aa:on {x}	A8X[
aa:op voorhand	gA:A
aa:op {x}	8>m7
aa:out .	a@Z>
aa:ouvré .	?AAl
aa:para cirugía	GD8i
aa:partir de	H3Em
aa:plus .	9FJl
aa:plus tard	>L<f
aa:preavviso .	oJ=2
aa:presente .	HjF6
aa:prima della	[G?L
aa:prior to	nMM2
aa:que se	RHc;
aa:que vous	8?;q
aa:ricevimento della	LhG8
aa:rinnovato per	aNV=
aa:s notice	eH??
aa:salvo disdetta	?NBe
aa:salvo que	>MHe
aa:sauf dénonciation	;MAg
aa:scadenza .	YA=O
aa:schriftlich gekündigt	aMDD
aa:se termine	TKa=
aa:sein .	aMJA
aa:si intende	[NY;
aa:son terme	aNM@
aa:suivant la	AIMb
aa:termine le	TKa=
aa:terug .	K8Mi
aa:textform gekündigt	bOO>
aa:the date	BvB+
aa:the end	GG=d
aa:the same	:I9q
aa:the term	bI@B
aa:this letter	;VDR
aa:to the	[F<X
aa:to {x}	BKd>
aa:unles you	>MDj
aa:van de	[T7N
aa:van tevoren	Z98O
aa:vast .	>IDi
aa:vencimiento .	a?BI
aa:verlengd .	JJ2i
aa:vor ablauf	dK?A
aa:vorher .	K@DZ
aa:votre assureur	KLCa
aa:wenn er	=LBg
aa:werden .	6HIm
aa:wird .	a8HN
aa:with {x}	DMJa
aa:written notice	UE?T
aa:y se	>Kk<
aa:you cancel	FNFa
aa:zu begleichen	KiL7
aa:zum ende	bIB@
aa:zum {x}	_Ka:
aa:{x} .	G:}-
aa:{x} ;	@Hh:
aa:{x} and	CJf;
aa:{x} e	NKf;
aa:{x} notice	;K8q
aa:{x} prima	?L;i
aa:{x} vor	ANAh
aa:¤ #	2EMa
aa:à l'avance	e=@B
aa:à partir	HL=a
b0:#	F?7i
b0::	kdG.
b0:a	)e<T
b0:ab	CFDd
b0:about	:CAo
b0:after	@O7]
b0:al	JDCg
b0:alle	7<4u
b0:almeno	_?;J
b0:als	(8;z
b0:altri	0U+g
b0:and	?AAk
b0:another	?I1p
b0:aprè	@==n
b0:auf	DIl4
b0:avez	BT4Y
b0:binnen	.f/O
b0:bis	AGLc
b0:bitte	>aLS
b0:by	<J?l
b0:cada	;@0u
b0:con	a0%R
b0:conservé	EFEd
b0:d	DV5^
b0:da	5X6d
b0:dan	@U4Z
b0:das	aMMA
b0:depui	C;4r
b0:di	6GgJ
b0:dopo	>5<z
b0:dura	>@g>
b0:durante	>>8s
b0:durée	:>r-
b0:duurt	ACd?
b0:en	-0+~
b0:entro	4]/T
b0:every	@C6o
b0:for	C:YV
b0:further	7b7O
b0:für	+;aR
b0:garantie	LJ>d
b0:hasta	FGHa
b0:have	<T>X
b0:höchsten	?FCj
b0:in	2M(p
b0:innert	Cf>?
b0:is	>1Ta
b0:jeweil	,GNe
b0:jusqu'à	?DLd
b0:kündigungsfrist	mD73
b0:last	<B6t
b0:laufzeit	3<YL
b0:least	a@?K
b0:les	8Z;R
b0:los	8Q1^
b0:me	pLJ0
b0:met	9>Cj
b0:mindesten	G@Cc
b0:minsten	Z<7R
b0:mit	^8)M
b0:na	D;WT
b0:net	Ak2;
b0:nicht	iLI6
b0:noch	@?7p
b0:nog	/e,L
b0:of	2NcF
b0:ogni	=G0v
b0:on	2GFp
b0:ons	cKb/
b0:opzegtermijn	Q:>U
b0:otro	1C7v
b0:over	HG:j
b0:pendant	<7Cl
b0:per	"+Za
b0:por	%:Xa
b0:pour	"7aZ
b0:primero	HBAf
b0:résiliation	aGHB
b0:sous	<V<W
b0:term	=5v+
b0:than	KA<b
b0:tiene	AV?U
b0:to	;:?s
b0:tot	L9>d
b0:trascorsi	F7Am
b0:twelve	@IYN
b0:u	[65T
b0:uiterlijk	bD?E
b0:um	)BAt
b0:unas	GGEa
b0:uns	aJJD
b0:upon	MG@a
b0:vale	?<aE
b0:van	V8ZI
b0:voor	.<XS
b0:weer	=E8n
b0:weitere	;HCj
b0:wij	AIHc
b0:wir	)8/~
b0:with	BJIb
b0:within	<U<Z
b0:you	T7cA
b0:{x}	P5bD
b0:à	-o/:
b1:#	WI3X
b1:%	H=.s
b1::	.2Hs
b1:aan	Y3<f
b1:abonnement	EKm3
b1:account	WE:^
b1:agreement	EHh9
b1:al	_F>O
b1:and	<GJe
b1:at	^=3U
b1:baja	Z@<N
b1:bedrag	MgL9
b1:conclu	DLf;
b1:contrario	hML7
b1:da	aHDG
b1:dan	CG;j
b1:dans	:Y?S
b1:de	RE9[
b1:den	AEGg
b1:despué	HCEd
b1:di	dA>D
b1:disdetta	i>?8
b1:duración	CGi7
b1:durata	;@y%
b1:durée	>K?i
b1:délai	?Z>M
b1:en	BX=W
b1:es	>Bj=
b1:est	cA5C
b1:extend	;K@k
b1:for	1E.{
b1:frist	YK4P
b1:für	;COa
b1:garantía	IJCb
b1:give	R9@W
b1:heeft	?U:Y
b1:in	G01h
b1:innerhalb	8R?W
b1:is	E@_K
b1:je	<>aT
b1:jeweil	7GSa
b1:kann	CHLa
b1:kündigungsfrist	CFGc
b1:la	=9YT
b1:le	f[T3
b1:les	:LIc
b1:less	fLK;
b1:lo	hFI9
b1:los	@e9C
b1:länger	:BFh
b1:mail	S@IV
b1:moin	5>8s
b1:momento	;KJe
b1:more	DGFf
b1:más	=?:r
b1:of	>L?h
b1:om	A[8R
b1:op	OIg8
b1:opzeggen	aB@H
b1:party	aMMA
b1:pay	LCJa
b1:payable	IoE1
b1:per	J9;g
b1:più	@92t
b1:plazo	.Ml:
b1:plus	I58g
b1:por	<IYT
b1:preaviso	iDG:
b1:preavviso	YC9Q
b1:préavi	[?6N
b1:périod	9IN^
b1:que	[>6V
b1:reconduit	DL@d
b1:renew	6J:w
b1:repart	AK9l
b1:report	E?Le
b1:rinnova	BN?d
b1:se	@7;n
b1:sich	4H9t
b1:sie	a9CG
b1:sont	C@Aj
b1:telken	BK>f
b1:ten	T@EU
b1:term	<ga1
b1:termijn	a?TE
b1:termine	4M:_
b1:the	K=1j
b1:u	Hf0F
b1:um	6I>l
b1:up	95Sd
b1:vale	?CNV
b1:verlengd	8L]N
b1:verlängerung	BKIb
b1:wieder	:FDk
b1:wij	ADJe
b1:wir	[36V
b1:wird	L6Z]
b1:writ	I?Me
b1:ya	=H?h
b1:{x}	NBi9
b1:¤	FP0_
b1:à	b><H
b2:#	3b"c
b2:%	EYb9
b2::	@"Mj
b2:;	-BWk
b2:and	4QRV
b2:are	HT8Z
b2:au	NV8Q
b2:be	:PCa
b2:by	FAJa
b2:cliente	KJFa
b2:da	C?Al
b2:danach	BMGb
b2:dat	D@Ch
b2:de	K<O[
b2:del	a>]A
b2:di	ZK4R
b2:disdetta	mKG2
b2:door	<K>h
b2:du	9<Bn
b2:e	Cc6J
b2:een	c5HL
b2:eine	TU]>
b2:either	aMMA
b2:en	8e-S
b2:er	B<XV
b2:es	IHDa
b2:est	54eM
b2:for	5;-~
b2:in	714~
b2:is	:OMW
b2:ist	Kda6
b2:it	UD;[
b2:je	Se9A
b2:krijgt	==Gi
b2:kunt	HCMc
b2:le	*ZUV
b2:may	BMNa
b2:moment	@ML]
b2:more	[=GM
b2:no	T>8U
b2:non	DW5[
b2:notice	lJ>7
b2:of	_8QS
b2:on	<E:q
b2:op	9G2q
b2:per	bFX:
b2:period	AMAd
b2:please	VeK8
b2:por	N?-c
b2:que	d=<E
b2:renew	ANHd
b2:se	-QWR
b2:sera	@CBh
b2:si	.8W]
b2:sich	7K?l
b2:sie	GB9g
b2:te	KS=T
b2:tell	EGLc
b2:term	>?Nc
b2:the	cAP=
b2:to	?U6a
b2:u	OHaE
b2:una	[3]E
b2:und	b[;:
b2:unles	iKL7
b2:uns	hAH>
b2:va	NK7]
b2:vanno	H?If
b2:vengono	GABg
b2:verlängert	;KAk
b2:von	D?Kg
b2:voor	aC[?
b2:vous	:d.J
b2:wij	A;Ih
b2:will	;JIg
b2:wir	@A]R
b2:wordt	JKk4
b2:y	?X:T
b2:you	M0aZ
b2:your	]0BT
b2:{x}	KU+a
b2:¤	?V3^
b2:à	@9N]
b2:è	1:Cr
b:#	;X^F
b:%	4QKS
b:;	?MFa
b:a	UaK@
b:aan	PY7O
b:aangegaan	GLi7
b:ab	1Z<]
b:ablauf	:IJi
b:abo	X@UH
b:about	F25s
b:account	VT6P
b:afbetalingsplan	@DBi
b:after	4P?b
b:again	J9Cn
b:agreement	ECk=
b:al	7<)|
b:algemene	F<]O
b:all	::_I
b:alla	488}
b:alle	N;-l
b:almeno	a?:M
b:alor	>2dE
b:als	X04]
b:altri	;U+d
b:ander	RD?W
b:annuo	II5k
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
b:ascensor	IC?f
b:así	4F:r
b:at	f0/N
b:au	VP@O
b:auch	MgW5
b:aus	8WYI
b:automatico	^I=M
b:automatisch	NK:b
b:automáticamente	MK5g
b:aux	HB4l
b:avant	0?:s
b:avanti	ZG>V
b:avez	8NZL
b:avis	j4:=
b:aviso	i7<?
b:avviene	>W=W
b:avviso	6BFm
b:back	7;?v
b:bailleur	<HDh
b:baja	]82J
b:bank	CFCf
b:be	4JPa
b:been	?C/w
b:before	>LJb
b:bei	P*2k
b:betaal	NfN:
b:betal	LcM?
b:betrag	BlI7
b:beträgt	BDeA
b:bewaar	=C8q
b:bezwaar	M7Mj
b:bij	P@PW
b:bill	>aFG
b:binnen	.b/T
b:bis	=;;s
b:bitte	LQ;U
b:bleibt	@G;j
b:blijft	:<5s
b:blijven	B?;o
b:bond	F<Gb
b:brauchen	eC@>
b:brief	j@B;
b:c	>IFg
b:cada	9?@n
b:can	F>TU
b:carencia	CC3n
b:carri	EMDd
b:carry	@MKd
b:carta	eID?
b:carte	?4Ar
b:cas	<6Dq
b:caso	a69V
b:ce	VC9Y
b:certificat	HI>g
b:change	<HHi
b:chaque	aT4M
b:charg	E7Bo
b:check	DBAk
b:chi	gT,@
b:ci	S]+H
b:claim	HEHd
b:client	YR7Q
b:cliente	A?4j
b:cobertura	@>9r
b:come	9<Va
b:como	7;ZY
b:complaint	K@Ke
b:compte	T=CZ
b:comptez	E=Ak
b:comunica	mK?7
b:con	k8K?
b:conclu	AJh9
b:condition	YWR?
b:condizioni	VUZ@
b:congé	l?8;
b:conservé	DECd
b:continu	aK<K
b:contrario	oJK1
b:contrat	D<aL
b:contrato	49Y[
b:contratto	2AbP
b:courrier	NF?W
b:cuando	=HHf
b:cuenta	=8?l
b:d	BR5b
b:da	IL2c
b:daarna	CT,a
b:dal	:;Va
b:dan	NC9_
b:danach	.9Sa
b:dann	HX4U
b:dans	BT6Y
b:dat	aR+J
b:daten	D=Hh
b:dato	K>Ke
b:de	;RPW
b:debe	fXA7
b:deberá	N>Ja
b:del	O-V]
b:della	F>?k
b:delle	jCU7
b:dem	Z7ZK
b:demande	UC<S
b:demeure	CiG9
b:dentro	6V3X
b:denuncia	O3?o
b:deposit	H>Hd
b:deposito	HF?d
b:depui	L94q
b:der	@@Mb
b:derzeit	FEAd
b:des	94=r
b:descuento	Cc8K
b:desde	?DDf
b:desistir	HLCa
b:despué	6@<q
b:deuda	L?@g
b:deux	U59h
b:deze	??XV
b:dice	aG8O
b:die	>?U]
b:disdetta	m9H9
b:disdetto	aNEH
b:dispone	Fm?4
b:disposez	EaBF
b:dit	@E?e
b:doce	MIe:
b:doen	EE;f
b:doet	kDB7
b:doit	a4Ed
b:donné	gA=C
b:door	4B4v
b:dopo	3.Wa
b:dos	J=?k
b:droit	>AcJ
b:dura	::bF
b:duración	:@s0
b:durante	<>3v
b:durata	08r5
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
b:eerste	M=[J
b:ein	7Z8Z
b:eine	KgV9
b:einer	W?CS
b:einhaltung	gHK9
b:einwendungen	L9Mh
b:either	dKK<
b:elke	W;8[
b:elle	];JL
b:en	HZ/[
b:end	TI=U
b:ends	MJ=a
b:ensuite	SA.c
b:entenderá	?MEf
b:entro	3^.T
b:equipment	GJGa
b:equipo	F:T^
b:er	Y9FV
b:es	a9_=
b:escrito	_I@C
b:ese	?I>k
b:essere	<<Fk
b:est	H,W[
b:esta	G1Sc
b:et	QH<X
b:etwa	>IEi
b:eur	JaCG
b:euro	7MOV
b:every	<B6q
b:extend	UH=U
b:factura	8VIQ
b:facture	DcDA
b:fall	r585
b:fare	?]DI
b:faut	gA:<
b:fermo	GH?h
b:fin	aH@E
b:fino	7<8q
b:for	>;Sc
b:frai	>aIR
b:free	7JFj
b:frist	XK3P
b:from	a@<G
b:further	N^2L
b:für	F>QX
b:gaat	>DOZ
b:garanti	J;Aj
b:garantie	H?7q
b:garantía	FA:m
b:geef	;AIi
b:gegen	G8Jm
b:geht	hG=?
b:get	;CEl
b:gilt	T7]D
b:give	Z6=P
b:go	MKDa
b:graag	PT;R
b:grati	HJHa
b:ha	2>^S
b:haben	:5Kh
b:hace	7.:|
b:had	Z8=P
b:has	]:@V
b:hasta	2B@w
b:hat	X>a=
b:have	XH3X
b:hear	aDED
b:hebben	7>]M
b:heeft	FaY=
b:hiermit	Ch[2
b:hire	;HbG
b:home	>G@j
b:huur	7FP_
b:huurder	H>@h
b:höchsten	>EBk
b:i	FF@a
b:ihn	aGDC
b:ihnen	-X7^
b:ihr	^<_>
b:ihre	;I6j
b:ik	a?WF
b:im	8a=N
b:inachtnem	dI<A
b:initial	CHf=
b:innerhalb	5]>M
b:innert	Cf>?
b:internet	CaY9
b:into	Y=GV
b:invitiamo	NfK9
b:is	/LP^
b:it's	_=4K
b:jederzeit	4FBo
b:jusqu'au	PA4]
b:jusqu'à	?DLd
b:kan	K=8b
b:kann	R>ET
b:keep	YEa<
b:klachten	I,Eu
b:kommen	[aK<
b:komt	@C=g
b:krijgt	/c7V
b:kunnen	EIEa
b:kunt	6>Bp
b:kwijtscheld	M<Kf
b:können	Q2?a
b:kündigung	NB3]
b:kündigungsfrist	c?5E
b:l'abbonamento	;AaK
b:la	@SH[
b:laat	a9?O
b:landlord	?WKY
b:las	HG(j
b:last	7;^N
b:laufzeit	F3fA
b:law	@AaR
b:le	PV;T
b:least	a?=J
b:leest	9Gp/
b:lei	;?7t
b:les	1P2h
b:less	hAI?
b:lettera	eNB=
b:lettre	YH?M
b:ligne	<ENf
b:like	LDaD
b:livraison	I3Mn
b:lo	X@*W
b:long	cMBD
b:look	JL:h
b:loopt	6BVX
b:looptijd	BGn2
b:los	1X"b
b:länger	V@DT
b:maar	kH^-
b:mail	i63E
b:mancanza	a^C>
b:massimo	C@Ai
b:may	3ADu
b:me	s/07
b:mediante	gLK:
b:meet	=GAk
b:mehr	]@VD
b:meld	FA>f
b:melden	D?Hg
b:member	aIGC
b:meno	cKF?
b:merci	UaF=
b:met	S8CU
b:mezzo	lME5
b:mindesten	G@Cc
b:minimum	7=aI
b:minsten	Z<7R
b:mismo	P<XN
b:mit	WK%U
b:moet	YV?L
b:moin	Y43Y
b:moment	1GIn
b:momento	/GCr
b:more	U;AZ
b:muss	^:>M
b:must	^O:K
b:más	G35p
b:máximo	@CAg
b:médical	FI?f
b:mínimo	O?^D
b:naar	aW>F
b:nach	#Y2a
b:nada	S:D[
b:ne	V7OS
b:need	_B>I
b:net	Ak2;
b:neue	>GDi
b:new	0<aT
b:next	PF<Z
b:nicht	jDBC
b:niet	^O1M
b:no	i:BG
b:noch	S<KX
b:nog	.]*V
b:noleggio	?F^I
b:non	UT?L
b:nos	aS;G
b:nosotro	;EOa
b:not	_Z:@
b:notice	n:6;
b:notificación	aJJB
b:nouveau	9G;n
b:nouvell	HLAe
b:nuevo	F=@l
b:numéro	I@[P
b:nur	LGaE
b:obra	@<7m
b:oder	]S?F
b:of	U<^G
b:off	</]^
b:oggetto	EEn2
b:ogni	;D0w
b:ohne	AY-a
b:oltre	=UBY
b:om	=P2a
b:on	DHIa
b:once	@6Bq
b:one	UL@Q
b:online	7DHj
b:ons	Y9YE
b:onze	D4WV
b:ook	9;9s
b:op	@=Fg
b:opnieuw	BJ<k
b:oponerse	mML3
b:opzegg	ZK?P
b:opzeggen	k>;<
b:opzegtermijn	R87V
b:otro	a@4P
b:ou	IM7]
b:our	:XJW
b:out	BCAe
b:over	3D3u
b:overeenkomst	7IgC
b:pagamento	Bh?=
b:pagare	JaEA
b:paid	GbBD
b:paiement	?NAW
b:par	jM0D
b:para	n:*F
b:part	[@;O
b:parte	<:[Y
b:parti	eJH>
b:partir	V><Y
b:party	_YK>
b:parviendra	D?Ih
b:pas	T6PR
b:pasado	H@Je
b:passé	De:K
b:pay	I?Ge
b:payable	HsD,
b:payment	AV@O
b:pec	kD:=
b:pendant	<5?q
b:per	]3KR
b:periode	RI9_
b:periodo	/BO]
b:permanencia	9Cl;
b:período	@LHc
b:petit	RF8c
b:peut	49C{
b:piano	DA=g
b:plan	HC?d
b:plazo	NPn2
b:please	ApB=
b:plus	R0IZ
b:podrá	6:Er
b:poi	C@SZ
b:policy	<BaM
b:por	O7YO
b:possible	;GAk
b:possono	=BKc
b:preaviso	d@B@
b:preavviso	OA4]
b:presente	@K<c
b:prezzo	<GM^
b:prima	??Na
b:primero	HBAf
b:prorroga	UH6Y
b:préavi	q5%>
b:prévenir	5GDm
b:prórroga	fFIA
b:próximo	Ze=<
b:pued	7BAn
b:puede	>5@p
b:può	;S9_
b:qualsiasi	9JIg
b:quando	4BBp
b:que	a0OP
b:queda	2;^N
b:qui	a8W?
b:raccomandata	j[D1
b:rate	Y<2^
b:rechnung	=eE@
b:recibo	BZ=R
b:reclami	I?Fa
b:recommandé	wIG(
b:recommandée	hIC7
b:reconduction	NA;_
b:reconduit	]G5U
b:recour	=8Ck
b:remain	?J?m
b:rendez	??Ih
b:renew	VH8]
b:renewal	6HHl
b:renouvelé	RK9Z
b:renovado	ZL>O
b:rent	<Q<e
b:rental	?IId
b:renueva	ZI7R
b:repart	NJ5e
b:report	D>Kf
b:resta	CH=k
b:reste	H?Dg
b:return	L7Fk
b:ricorso	H1Bp
b:rien	@9:n
b:rinnova	QL:[
b:rinnovato	;MEh
b:rinnovo	ME7[
b:rinuncia	fLF;
b:roll	TG-c
b:règlement	M_[8
b:réception	fHJ;
b:réclamation	I>Eg
b:résiliation	oDB1
b:s	]@9P
b:sagt	eLJ<
b:salvo	uDD.
b:same	jLD8
b:sans	6N=e
b:sarà	J6Dk
b:sauf	o@?9
b:scadenza	PG=a
b:schriftelijk	m5D@
b:seit	FAAj
b:selbst	8JVW
b:senza	GG9f
b:sera	C40s
b:serve	bNH?
b:service	EFBg
b:servicio	_6BR
b:setzt	QK?Z
b:shall	>KEf
b:should	D6Hp
b:si	b9BP
b:sich	P93j
b:sie	aM'O
b:sigue	_H3N
b:sin	?8Bl
b:sind	0GRa
b:siniestro	C8:l
b:so	a9>K
b:sofern	bLI?
b:sola	D>Ej
b:solito	JBFb
b:solo	fB@A
b:son	a3;K
b:sono	8TbA
b:sont	2Z9U
b:sous	:U;Z
b:souscrit	JMaA
b:spese	?^CM
b:stand	F=@h
b:still	IEEd
b:stilzwijgend	XH-Z
b:stoppen	aEY9
b:su	G6M^
b:subject	D?7j
b:successive	;K8n
b:suo	BC8m
b:sur	M1Aa
b:suspension	CICd
b:take	=+Ov
b:tard	Z?CM
b:tegenbericht	ZJ?P
b:telken	[A(Z
b:tell	L7Gb
b:ten	PQ?T
b:tenzij	m?C:
b:term	-Mp8
b:termijn	a?QE
b:terminat	dMM=
b:termine	SZ0K
b:terug	M4Ll
b:than	L<;d
b:thank	LL@b
b:that	+_DW
b:the	X>MP
b:then	QF/c
b:they	;B?o
b:this	C;Eg
b:ti	@F=j
b:tiene	1I8k
b:time	M]=L
b:toch	M<Ad
b:tot	G97j
b:tous	K?Dh
b:tout	34>x
b:toute	a;AN
b:trascorsi	D3@q
b:tu	aAg5
b:tutto	<5Qb
b:twelve	@IYN
b:tácitamente	AL7n
b:término	GIc@
b:uiterlijk	aD=N
b:um	TU:S
b:un	_S@D
b:una	]%KS
b:unas	GGEa
b:und	_F+S
b:under	<ELa
b:une	Z5UO
b:unit	@HPX
b:unles	~M?"
b:unpaid	Ia=L
b:uns	q3:=
b:unter	gFK:
b:until	QH?Y
b:upon	KG>_
b:us	a:5U
b:usted	PV6O
b:uw	16Jg
b:va	YD-a
b:vale	1)aQ
b:vanaf	RE:Y
b:vanno	C=>o
b:vanzelf	CBbB
b:vast	@DaD
b:vencimiento	>g>D
b:vengono	GABg
b:verhuurder	5HCk
b:verlengd	aFU?
b:verlängert	UG9a
b:verlängerung	0GCs
b:vertrag	P>VM
b:vez	B9Dp
b:via	>=WR
b:vigencia	SBg8
b:vigente	<D9n
b:vincolo	>EZL
b:volta	=G8q
b:vom	9<Jh
b:voor	F6WS
b:voortgezet	OK9_
b:vos	;7Jk
b:votre	^0g7
b:vuole	mD<4
b:wait	HH:j
b:was	@8TV
b:we	Y-,_
b:we'll	8]PL
b:weer	NA1k
b:weitere	;HCj
b:wel	aEFD
b:wenn	eTB>
b:wer	L=:a
b:werden	E@Dg
b:which	4FTa
b:who	SG>Z
b:wie	JQ2^
b:wieder	E?:h
b:wil	[Y?B
b:will	;F8m
b:wir	:a?W
b:wird	RcP;
b:wish	bLJ?
b:with	5?Qh
b:within	;V=Z
b:worden	>B<m
b:would	[K@N
b:writ	v?H0
b:written	jJJ8
b:wurde	5DbH
b:ya	GG;g
b:year	cDAE
b:you're	>DbD
b:your	F;jC
b:zahlung	@WHO
b:zeggen	GB;a
b:zij	:K=k
b:zijn	Sc?A
b:zit	AF>k
b:zonder	OF<^
b:zu	86;s
b:zum	_=;I
b:{x}	V=D]
b:¤	9^DP
b:à	^f-C
b:è	:HPa
b:écrit	X=ES
b:été	@=aJ
b:être	I8Fk
bb:# #	?8YU
bb:# %	:RMP
bb:# and	@;ZP
bb:# de	EAe?
bb:# die	AJg:
bb:# if	NeL<
bb:# per	FW?W
bb:# {x}	I7:o
bb:# ¤	;]@P
bb:. #	7QUT
bb:: #	[/ZI
bb:: {x}	2<1{
bb:a further	1a3X
bb:a los	=(<~
bb:a mezzo	lME5
bb:a été	AFbE
bb:after that	;JLh
bb:al {x}	>J9j
bb:and renew	UJ>W
bb:and you	=IHh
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
bb:bij de	L:Gi
bb:bis {x}	UF7[
bb:cas de	@CGf
bb:caso di	EDCb
bb:con preavviso	KG9^
bb:con raccomandata	a_M6
bb:con una	iCa/
bb:conclu pour	CKg:
bb:condition de	]]E;
bb:congé donné	dKD>
bb:contract ends	EMDc
bb:contrario con	hML7
bb:contratto si	HL9d
bb:dans les	=Z>T
bb:de baja	a@9K
bb:de eerste	@>[K
bb:de factuur	M3Km
bb:de la	9QcC
bb:de las	aLEI
bb:de los	@T?S
bb:de moin	AG@f
bb:de no	faI2
bb:de nous	YaH9
bb:de overeenkomst	=KdD
bb:de régler	NaN>
bb:de votre	BZ>U
bb:del {x}	DH7l
bb:dentro de	:X6T
bb:despué de	CCBh
bb:di disdetta	iGG5
bb:donné par	dJG<
bb:duración de	FJh8
bb:durata :	@Ej5
bb:durata di	BGo2
bb:délai de	[O-M
bb:een termijn	iA=E
bb:einhaltung einer	cLL=
bb:el plazo	?a3P
bb:el servicio	a7EX
bb:el {x}	31Tb
bb:en cas	EAGe
bb:en demeure	IgJ:
bb:en el	DS:W
bb:en la	RB?T
bb:en los	>gC>
bb:en un	=6=p
bb:en wordt	PM<[
bb:ends on	BLCf
bb:er nicht	e?IG
bb:er verlängert	DMEa
bb:es de	=DVU
bb:es por	HLg9
bb:est de	]@5J
bb:euro #	HI7a
bb:extend by	=KAi
bb:for a	8DbJ
bb:for another	FK6h
bb:for successive	<L;m
bb:for the	3A?t
bb:for up	KHDc
bb:for {x}	bIFA
bb:frist von	ZO:K
bb:from you	iFI8
bb:garantía de	KJ@c
bb:give you	.8Ay
bb:ha durata	GLd=
bb:haben sie	C:El
bb:has a	B@TS
bb:het binnen	@PBX
bb:if you	9/^_
bb:il contratto	:E_N
bb:il {x}	E;d@
bb:in caso	EEDa
bb:in writ	n>I8
bb:inachtnem van	dI<A
bb:innerhalb von	:Y?O
bb:is extend	=KBi
bb:is more	KCJa
bb:it is	@UBX
bb:it will	DMGc
bb:it's been	FF<h
bb:jederzeit mit	*GBv
bb:jeweil um	RL>[
bb:jusqu'au {x}	PC5a
bb:krijgt u	B5Fq
bb:kunt u	@BHk
bb:können sie	EDKd
bb:la cobertura	DEBh
bb:la prórroga	mLK2
bb:laat het	]:FM
bb:las obra	EC9h
bb:las part	kMI4
bb:laufzeit bis	^D8S
bb:le bail	9LS_
bb:le délai	RH:X
bb:le préavi	gH?<
bb:le {x}	W1^H
bb:less than	iKJ9
bb:lettre recommandée	gJC8
bb:lo contrario	eNN:
bb:los primero	HBAf
bb:länger als	:BFh
bb:mehr als	:DIk
bb:membership runs	HNFa
bb:merci de	VbI:
bb:met inachtnem	dI<A
bb:moin de	7?<o
bb:momento con	?JKb
bb:more than	@@Bn
bb:must be	@7Gq
bb:must give	@IHc
bb:más de	=>:r
bb:nicht mehr	bK[7
bb:nicht mit	lMJ3
bb:not less	hKJ:
bb:o pec	jIK5
bb:of your	7KNd
bb:om de	A?8i
bb:on the	JM<f
bb:on {x}	3CXW
bb:op de	SE2d
bb:op met	OH?W
bb:op {x}	;:Oc
bb:paid within	MfN9
bb:par lettre	dLH8
bb:par écrit	_=GL
bb:party give	aMMA
bb:pay within	LCJa
bb:payable within	LjI6
bb:per altri	3@/x
bb:per {x}	JH<b
bb:period of	2PVT
bb:periodo de	AH5n
bb:più di	@92t
bb:plazo de	AS([
bb:please pay	McL>
bb:plus de	?6:s
bb:por otro	CH>f
bb:preaviso de	eFJ:
bb:preavviso di	XE:Q
bb:prorroga por	NJ;]
bb:préavi :	kF>5
bb:préavi d	>LJe
bb:préavi de	YE?M
bb:préavi est	XG=N
bb:può essere	C?Hj
bb:que no	[A@S
bb:raccomandata o	eKK:
bb:reconduit pour	ML@]
bb:rendez vous	GFJa
bb:renew for	MI6f
bb:renew unles	fLM:
bb:renovado por	?NDf
bb:repart pour	AK9l
bb:rinnova di	NM@Z
bb:runs until	@MDh
bb:salvo disdetta	aON?
bb:se ha	<E5p
bb:se non	V=AV
bb:se prorroga	QH5]
bb:se renueva	TJ8X
bb:sera reconduit	DLEb
bb:setzt sich	AL@h
bb:si rinnova	JL9b
bb:sich um	KI8d
bb:sie können	Y=KR
bb:sont conservé	HHHa
bb:stilzwijgend verlengd	DK:e
bb:successive period	@L=h
bb:suspension possible	ELFa
bb:telken met	OF:]
bb:tell us	@7Im
bb:term :	CjJ7
bb:term of	@Al8
bb:termijn van	c@6L
bb:termine di	MO4X
bb:the contract	ENJa
bb:the last	@B9q
bb:the renewal	7LJi
bb:to be	7UDY
bb:to us	bFLB
bb:to you	8R?^
bb:tous les	K?Dh
bb:tout moment	:JJd
bb:tácitamente por	AL7n
bb:u kunt	AGFb
bb:um jeweil	>J?g
bb:um {x}	cMK;
bb:un plazo	MR4V
bb:una antelación	oIB2
bb:una vez	EDFg
bb:und ist	S]@E
bb:und verlängert	?MDe
bb:unles either	aMMA
bb:unles you	mLL3
bb:unpaid for	MKCa
bb:unter einhaltung	gHK9
bb:until {x}	TK?V
bb:up to	:T=[
bb:van de	<8,t
bb:van een	aLI@
bb:verlengd met	3MaM
bb:verlängert sich	IH8h
bb:verlängerung kann	9MMf
bb:verlängerung um	?KHe
bb:vous avez	@S?W
bb:vous disposez	EaBF
bb:vous parviendra	D?Ih
bb:we may	AILb
bb:we need	rJL.
bb:we will	;NLe
bb:wenn er	Z?JQ
bb:wieder für	:FDk
bb:wordt stilzwijgend	IL:a
bb:writ within	D>Mj
bb:y a	@B6n
bb:y se	MA=_
bb:you about	>KFg
bb:you can	;JFh
bb:you give	bLM@
bb:you have	JR5[
bb:you may	@MNb
bb:your account	OP;V
bb:zahlbar innert	MaL?
bb:{x} ;	QD9W
bb:{x} and	@FHd
bb:{x} con	A:k<
bb:{x} danach	>K?i
bb:{x} de	2JHp
bb:{x} e	LF-h
bb:{x} en	S@-a
bb:{x} et	WE0]
bb:{x} kündigungsfrist	aJ=G
bb:{x} pour	Baa9
bb:{x} salvo	iMK7
bb:{x} se	YM[=
bb:{x} und	SI;Y
bb:{x} unles	rKJ-
bb:{x} y	1@8w
bb:¤ #	KY?P
bb:à la	F<Ed
bb:à tout	@KK^
bb:è di	IIe>
f:!	aBUA
f:%	R:E]
f:.	FDLb
f:?	.<Z^
f:a	:lPC
f:aan	Q_3K
f:ab	<SRW
f:abbuchung	<@e@
f:aber	Y;@P
f:ablauf	5=_N
f:abonnement	886o
f:account	3UaN
f:after	?[PK
f:again	Pd[5
f:agreement	dFAC
f:ahí	>YaC
f:al	<^SK
f:alleen	WA?T
f:almeno	DICc
f:also	9ALb
f:altri	WC>[
f:am	aEAI
f:an	O/.l
f:anche	>3)}
f:anno	LBGa
f:annual	8O?c
f:annuelle	^GR?
f:année	P>NU
f:another	?BdB
f:ante	9FT[
f:anticipación	F=R[
f:any	?[:T
f:app	f7;K
f:are	>JNa
f:arrêter	ABe>
f:as	6Vj7
f:assureur	A??j
f:atención	F>Cj
f:atentamente	>B3p
f:aussi	BBHd
f:avant	R3aI
f:avec	9=Lf
f:avez	6:ZT
f:away	KF?h
f:año	@H:l
f:b	YL:S
f:back	KE<a
f:baja	R@TO
f:balance	U@@]
f:bank	LP>Y
f:be	?aHM
f:before	;>UU
f:beginnt	DC@f
f:bei	L[:P
f:bescheid	>F9k
f:betaalt	AiU8
f:betal	:7@s
f:bien	I=9b
f:bij	D1#}
f:binnen	S<VP
f:bis	HQ8_
f:bitte	CQ+b
f:bleibt	ZS6O
f:blijft	KU:Y
f:bonne	N=9^
f:buon	FF:i
f:by	;58y
f:c'est	DVb;
f:cada	W1ZP
f:call	e:>@
f:cambia	AHh9
f:can	7aMJ
f:can't	@XGT
f:canone	ZA9Y
f:card	F+Mv
f:casa	]?5J
f:ce	S_R>
f:cette	>GPa
f:change	BLFe
f:charg	@AYU
f:chat	i?D;
f:chi	1;Hh
f:chiuso	DIFc
f:ci	C36t
f:claim	DT;U
f:client	=a9O
f:cliente	P6Oa
f:clos	NG=a
f:cláusula	I<Gc
f:code	YhB8
f:come	?:XW
f:compagnia	QW?T
f:comunidad	HB=i
f:con	<TSQ
f:conforme	CE?i
f:consommation	JIDb
f:consumer	?H[N
f:continue	TE@X
f:contract	@EZL
f:contrato	>CKa
f:contratto	=N^M
f:copie	V;Da
f:cordiali	:;aU
f:cour	aP?J
f:cover	GaDD
f:cualquier	RD@U
f:cuenta	9R3a
f:cuota	a8=N
f:cure	ZI8a
f:customer	IX>W
f:d	3SKW
f:d'hiver	6AHo
f:daarna	YYd2
f:dag	=Q8g
f:dalla	Z[]8
f:dalle	PC?b
f:dann	LR7X
f:dans	:XaA
f:dass	@IDg
f:date	HD<e
f:debit	NlL<
f:del	;6Ta
f:della	29bM
f:den	XF0X
f:derecho	G;Fg
f:des	>WHV
f:despué	Ea_>
f:deuda	PfE8
f:deux	@CTa
f:deze	.MLf
f:diciembre	P2La
f:die	K_2R
f:dies	CcJA
f:direct	NlL<
f:diritto	AR8c
f:disdetta	E@bD
f:do	;ae8
f:don't	^5RD
f:donné	]<UL
f:dopo	]Q4L
f:dos	];a;
f:dossier	a<Na
f:drop	?UAa
f:due	CiIQ
f:durante	8F[W
f:durch	=[AN
f:durée	N5M_
f:dès	>ASd
f:défaut	XmI/
f:délai	GS=V
f:día	R6bC
f:e	IkM>
f:een	PU;Q
f:ein	Uc6B
f:einde	9JKb
f:eine	:O:c
f:einen	PI>^
f:elle	?TXM
f:ende	E8dH
f:ensuite	A]f2
f:er	RGh>
f:es	]Y@E
f:escrita	GFBb
f:escrito	B;i>
f:ese	DZd6
f:essere	>AGl
f:est	aVL>
f:esta	a_T4
f:está	@q=1
f:eur	0j[8
f:euro	P_T>
f:even	@Z6S
f:expir	KJaA
f:factuur	9>[Y
f:faire	B@Ic
f:fee	?UBV
f:fees	:XRW
f:fermé	QC=a
f:fianza	GC>c
f:fin	P6ZL
f:finish	P<5h
f:fino	];MM
f:firma	Q;UU
f:first	;?aN
f:fixed	LW7Y
f:foto	E=Hg
f:frai	0f5Q
f:free	C@;i
f:freundliche	[I@L
f:freundlichen	AFGf
f:from	H6aN
f:gaat	eTU;
f:garanti	CJDa
f:garantie	YY=G
f:geen	Y/.n
f:gegeben	E<Aj
f:gegen	C_:L
f:geht	Ba8P
f:gekündigt	<9WW
f:geld	?@8l
f:geldig	PI7b
f:genügt	aGa8
f:gesloten	F<>p
f:gilt	]M[>
f:gli	C]=R
f:goes	IF7m
f:grati	:R0_
f:groet	c4>E
f:grüßen	AFGf
f:h	4MGf
f:ha	<0Ar
f:haben	60X]
f:hacerlo	?KUS
f:hai	<CcF
f:has	GF-k
f:hasta	8PXZ
f:hat	7[<Z
f:have	H1UX
f:hay	T>HW
f:hebben	AH9d
f:heeft	WS2a
f:het	"Q]a
f:hoeft	[<OJ
f:huurder	<KW^
f:if	Da6W
f:ihnen	A6Gg
f:ihr	_L6L
f:ihre	P@aH
f:il	KCi?
f:importo	F7Ed
f:instalment	E][>
f:insurance	I?Ad
f:invoice	L/Ds
f:it	>Uk<
f:iva	O94l
f:jahr	Ve?<
f:jeweil	TCa>
f:junta	C<XS
f:jusqu'au	f.QB
f:kan	@DHd
f:kann	=4=t
f:kantoor	F>@l
f:karte	O?6f
f:keep	<LVR
f:keer	9@Bk
f:keine	8<Y^
f:klachten	;<Ua
f:know	>ZZE
f:kosten	EX_>
f:kostet	8BFi
f:krijgt	;C5m
f:kunt	?=ZT
f:können	]XR=
f:kündigen	>?Of
f:kündigung	c?GD
f:kündigungsfrist	4Ef=
f:l	GZ;S
f:l'avance	K[_;
f:la	Fa?U
f:laatste	6Dh<
f:las	4TM[
f:last	R=6e
f:late	HJ@f
f:le	=KVS
f:leave	;FYP
f:left	@PVZ
f:lei	?<bF
f:les	2[7a
f:lettre	OLa@
f:ley	<V2d
f:lieu	C>Ec
f:lo	I_?M
f:loopt	8ah6
f:los	N@]L
f:ltd	ACId
f:m	L3P^
f:ma	^S5V
f:maar	EC<j
f:mail	_8QD
f:manutenzione	[@<U
f:may	aU?I
f:me	b@DF
f:melden	<aJM
f:merci	>I2j
f:met	@aVJ
f:mijn	PBBa
f:mindestlaufzeit	@Jf>
f:mit	4LYT
f:moet	DU=Z
f:moin	EDaJ
f:mois	U<PV
f:moment	U9KV
f:monitor	aJCD
f:month	@UKV
f:mora	JfF:
f:multa	O_<D
f:must	J]^;
f:más	UaW;
f:même	[>UM
f:n'avez	CKaD
f:nach	@R=X
f:nada	R<YH
f:name	:PE_
f:ne	Mja-
f:need	A>;p
f:nel	DB8l
f:next	==XQ
f:nicht	V@QP
f:noch	?U8V
f:nodig	JI?c
f:nog	fH[5
f:noi	DQ@^
f:non	8VQO
f:noth	I7Nc
f:nous	GHbF
f:nouveau	6=[T
f:novedad	HG>g
f:nuevo	GH?d
f:number	8@PZ
f:nuovo	G<;g
f:o	0^EW
f:oder	?da7
f:of	J1Q]
f:oficina	>EWR
f:ogni	IEEa
f:om	aX>>
f:on	KRg:
f:one	^=f6
f:onze	VV6N
f:ook	V[.M
f:op	4B[W
f:open	=4YV
f:opzeggen	Y>b>
f:opzegtermijn	RKh7
f:or	[T:I
f:ore	?IHc
f:otherwise	aK];
f:otra	C4aS
f:otro	X6VM
f:ou	?Y._
f:our	IX6V
f:out	U@aF
f:over	6KPZ
f:overeenkomst	L>P^
f:owner	7QK^
f:paga	@[5R
f:pagamento	a];A
f:pago	?P7a
f:paid	I19v
f:paiement	LbL>
f:para	NB7b
f:park	AO=a
f:part	W/TQ
f:partir	92Oe
f:pas	K^Y;
f:pass	@=Be
f:passé	NL6a
f:pay	;<Lf
f:payment	]D>Q
f:pec	Cag5
f:per	6@T^
f:period	>>aN
f:periodo	99k:
f:período	LLc>
f:peut	9HJe
f:più	+b=P
f:place	?a<O
f:plan	=?Kc
f:plazo	K^7P
f:please	?DaL
f:poi	B_;M
f:policy	H^@J
f:polizza	BO;a
f:por	D8VX
f:possible	A@=j
f:pouvez	ICGa
f:precio	7>Ao
f:presente	.YPQ
f:prezzo	R<DY
f:prij	;G]J
f:prima	7NFa
f:prix	^C];
f:prorroga	C=aI
f:prueba	P@7f
f:próxima	^>=N
f:puede	;5Ob
f:put	;GBk
f:può	RK>Y
f:qr	;[9R
f:quand	>B@l
f:quando	UDa=
f:que	FCj?
f:queda	HY9T
f:quedamo	dKL=
f:questo	^Rb7
f:qui	8?Ih
f:r	EX@R
f:rata	?5Dh
f:recesso	I?Dc
f:rechnung	GJ>a
f:reclami	?HQ[
f:reconduit	QCd;
f:refundable	@ESY
f:remain	QcS:
f:remise	P>EZ
f:renew	=B;j
f:renewal	aR?K
f:rental	E@Aj
f:reply	:CSU
f:resta	=>>p
f:reste	IAbC
f:revisión	Y;EO
f:ricevimento	5HU^
f:ricorso	Eg]4
f:rien	?HbG
f:rinnovo	aIg.
f:rispondiamo	@LVT
f:roll	HGi7
f:rule	aAS>
f:résiliation	T:_H
f:s	WE8a
f:saludo	AHGe
f:saluti	Y2UJ
f:same	KDn2
f:sans	IQ/]
f:scadenza	;9RT
f:schriftelijk	7=^Q
f:sconto	7>8s
f:se	2gKL
f:seguro	F=1p
f:sein	;==q
f:senza	AV@X
f:service	WcV8
f:servicio	XaW:
f:si	5KTW
f:sie	+OFb
f:sigue	a?FR
f:sin	FC6l
f:sind	XKd8
f:sinistro	JK:e
f:sinon	^V@A
f:so	9.Ao
f:son	BFbD
f:sono	]X<B
f:sont	cSHA
f:sous	<BVY
f:spese	FsE.
f:sportello	D?WR
f:spätesten	<NQS
f:staat	PW8Q
f:stilzwijgend	MCb@
f:stop	<[BQ
f:sua	D9Cm
f:successivo	KaDD
f:sul	FE6m
f:suo	L>=l
f:sus	W<:P
f:suspendue	DbBF
f:t	9AWT
f:tacite	aMY8
f:tacitement	RIa;
f:take	KO9Z
f:tale	NgL8
f:tard	7EZP
f:tarjeta	HDbE
f:te	WI:Z
f:team	BW<]
f:tell	ECeA
f:tempo	<AAi
f:ten	C>SW
f:tenzij	AHcA
f:term	HBaE
f:terme	F;TQ
f:termine	=aRD
f:tevoren	;FK^
f:textform	9C^Z
f:than	=[ER
f:thank	LH>^
f:the	HaZ@
f:then	>^c6
f:there	AD:p
f:thing	IDIa
f:ti	1X0a
f:tiene	F4Hd
f:tient	J?Gf
f:time	5PWQ
f:to	;GQa
f:tomador	H@L[
f:toute	AQ<_
f:tutti	?DHb
f:u	PJ=]
f:uhr	a46a
f:uit	SeE;
f:uiterlijk	0?Qc
f:um	]Dh6
f:una	?7XY
f:und	4N1m
f:une	B@Gd
f:unit	CA:n
f:unles	IIi7
f:unpaid	JeE=
f:uns	W;QP
f:up	BOaE
f:us	F<gB
f:uur	Ba=K
f:va	[T=K
f:van	G?SW
f:vanaf	;M8n
f:vanno	8EQa
f:vencimiento	K8[N
f:vengono	X@EP
f:verlengd	:DPb
f:vertrag	WaR;
f:vez	I9Di
f:vi	IR@a
f:via	4<-z
f:viene	7G?p
f:vol	A=P]
f:volta	LbI>
f:von	?K_H
f:voor	MLeA
f:voorwaarden	>9N^
f:vor	V=NQ
f:vorher	>aJE
f:vos	QRe4
f:votre	]=9Y
f:vous	;Y[I
f:vriendelijke	@BGe
f:wait	P@B^
f:we	?QXM
f:we'll	V>UK
f:we've	[Eh4
f:weer	YV?L
f:weiter	aCa;
f:wenn	>@XV
f:werden	P5Na
f:weten	@:WS
f:which	?WVK
f:who	DS;_
f:wie	Y[:R
f:wieder	fFD<
f:wij	jVB<
f:will	;fEO
f:with	MM*d
f:within	A8Ld
f:worden	FG9d
f:wordt	5[QX
f:would	GO9a
f:wurde	F;Fi
f:y	5ag8
f:ya	9>Lk
f:year	AEcB
f:you	DJeD
f:you're	cIZ9
f:ze	D<]L
f:zelf	9L?e
f:zijn	L4RW
f:zit	aDc9
f:zugang	U8Ha
f:{x}	LCbI
f:ça	LUa@
f:è	YSU?
f:été	EF@b
f:être	>@Fi
f:über	;RJW
ff:! !	^;DP
ff:# %	R:E]
ff:# .	:XKS
ff:# a	>F]L
ff:# eur	0e[<
ff:# euro	KaKE
ff:# h	4N7k
ff:# il	aL?M
ff:# uhr	a?6S
ff:# y	?He?
ff:# {x}	_<1P
ff:# ¤	US@Q
ff:% p	86XN
ff:: .	5H8m
ff:: il	d99K
ff:: le	C6Qh
ff:: {x}	JEt.
ff:; in	H?WY
ff:; la	PS=V
ff:a #	2YHT
ff:a .	83XO
ff:a las	6d8I
ff:a los	:;cD
ff:a partir	D;UV
ff:a su	RT7U
ff:a {x}	=]5V
ff:ab {x}	8=ZV
ff:after that	OaT>
ff:after {x}	>AO_
ff:al {x}	W+LY
ff:alle #	W>/h
ff:am {x}	[;AW
ff:an .	AMAa
ff:ante del	G7Wa
ff:any time	>XHS
ff:at any	9WHX
ff:au plus	>>@k
ff:au {x}	2U9a
ff:avant le	A:Kd
ff:before {x}	KJ?d
ff:bent u	[Y<H
ff:betaalt u	JcM?
ff:betalen .	H?Gc
ff:binnen {x}	@AYT
ff:bis #	GB7n
ff:bonne année	EDFc
ff:cada {x}	a=IO
ff:can be	DJJc
ff:chiuso il	EKHa
ff:con la	S9ZT
ff:con {x}	=/X^
ff:contratto si	LU^?
ff:cordiali saluti	;EaQ
ff:dal ricevimento	5HU^
ff:dalle #	PC?b
ff:dan bent	__L7
ff:dans les	AcAG
ff:date .	I/Es
ff:date :	AmJF
ff:days .	?KXT
ff:de antelación	BDDb
ff:de anticipación	F=R[
ff:de dag	?SC^
ff:de las	Q5[N
ff:de los	eA=I
ff:de una	RF<_
ff:de usted	aaH9
ff:de votre	aD^:
ff:de {x}	C3>n
ff:del contrato	I8Aj
ff:del {x}	3DDj
ff:der bescheid	BI=e
ff:di {x}	J;VR
ff:direct debit	NlL<
ff:doet u	aWX<
ff:du code	KaIB
ff:du {x}	2V6_
ff:durante {x}	8F[W
ff:e il	Ub?K
ff:e le	KB>a
ff:el {x}	cM4Q
ff:en cour	b.AQ
ff:en la	S58f
ff:en {x}	IT2X
ff:ende der	7>bL
ff:ese día	ICe<
ff:est à	M:PV
ff:finish on	RH<^
ff:fino al	]<MM
ff:for a	@WNM
ff:for the	FFFa
ff:for you	[D_=
ff:frai de	ElE9
ff:freundlichen grüßen	AFGf
ff:h .	JCJa
ff:have to	:@N^
ff:if the	VC8a
ff:if we	R@VM
ff:if you	FT,b
ff:il #	d@5V
ff:il canone	U@9]
ff:il contratto	HXc8
ff:il se	IGm4
ff:il {x}	D7aS
ff:in de	c74^
ff:in der	:aSK
ff:in the	RS@P
ff:in your	=INa
ff:in {x}	Y0NU
ff:is op	?_@H
ff:je in	_LU@
ff:jeweil {x}	ZJc8
ff:jusqu'au {x}	i/KB
ff:klachten over	>AYU
ff:krijgt u	AN>a
ff:kunt u	D>YV
ff:l'avance .	La]=
ff:la compagnia	QW?T
ff:la consommation	JIDb
ff:la junta	E>ZN
ff:la polizza	BO;a
ff:la résiliation	O:YP
ff:las #	<V9W
ff:las part	F8UW
ff:last {x}	KEFb
ff:le contrat	ER;_
ff:le service	L_Z<
ff:le {x}	C,Nc
ff:les {x}	AbND
ff:lieu le	GB=i
ff:los {x}	Oa_8
ff:m .	=<XY
ff:melden .	BaV>
ff:met een	U@<_
ff:met vriendelijke	@BGe
ff:met {x}	ATg:
ff:mit der	>CCj
ff:mit freundlichen	AFGf
ff:must be	U^X<
ff:nach der	>9Fn
ff:nada .	H@NX
ff:nicht .	eWM9
ff:nicht mehr	CI?i
ff:niet ?	FK7j
ff:niet op	A5Bn
ff:no hacerlo	?KUS
ff:non deve	J7Kc
ff:not for	KJc@
ff:nous vous	4=Lj
ff:of {x}	CHCf
ff:ohne kündigung	eGS6
ff:on a	<A?o
ff:on the	>fAC
ff:on {x}	LMaC
ff:op {x}	7"kI
ff:par lettre	JHa@
ff:par tacite	XM[?
ff:para que	CDBh
ff:pas de	=a:U
ff:pendant {x}	F@[R
ff:per il	Yb:=
ff:plus tard	;LAe
ff:por escrito	C;fB
ff:por otro	GKaA
ff:pour vous	ZV;O
ff:pour {x}	]5XH
ff:prima .	@>Ka
ff:può essere	@HKe
ff:que no	CA>l
ff:que vous	GBf>
ff:reconduit tacitement	YKY@
ff:roll on	IIe;
ff:salvo que	Iaa8
ff:se la	G=Cg
ff:se non	=[RK
ff:se prorroga	C=aI
ff:se termine	B;TQ
ff:seguro de	JA=d
ff:si la	FC>h
ff:si no	Ea;O
ff:sie nicht	JM6b
ff:sie sich	DFGd
ff:sie uns	A@?m
ff:sous {x}	=DR_
ff:tacite reconduction	XM[?
ff:tale termine	NgL8
ff:tell us	JGc?
ff:termina el	a?HI
ff:termine le	B;TQ
ff:than {x}	D]?K
ff:thank you	LH>]
ff:that you	GH=h
ff:the agreement	DKHb
ff:the box	L@@h
ff:the last	@EEh
ff:the next	?CYM
ff:there is	KJGa
ff:to pay	AHKe
ff:to the	K<WN
ff:to {x}	W=?X
ff:to ¤	KG9j
ff:tot {x}	b-1N
ff:tout moment	FCCb
ff:u het	@>La
ff:uiterlijk {x}	8AFf
ff:until {x}	_E<K
ff:up to	9S9^
ff:us {x}	@LYM
ff:van tevoren	?J@e
ff:van ¤	TJb>
ff:verlängert sich	JWb9
ff:vom {x}	6>Bv
ff:voor de	G8If
ff:vous avez	7?4r
ff:vous n'avez	CKaD
ff:vous pouvez	ICGa
ff:vriendelijke groet	@BGe
ff:we have	aE=V
ff:we may	VU?M
ff:we will	KjI;
ff:will be	L?MY
ff:wir {x}	B?Bi
ff:wird der	EBHa
ff:wird die	LT@U
ff:with the	:F=m
ff:within #	:GR^
ff:y el	@?:j
ff:y la	IfQ6
ff:you .	AHaE
ff:you may	U9MW
ff:you pay	GB;l
ff:you tell	LKd=
ff:zum {x}	IHGa
ff:{x} #	2R=b
ff:{x} .	W;HY
ff:{x} :	L^Z@
ff:{x} ;	^S-N
ff:{x} a	<9[U
ff:{x} al	=9<u
ff:{x} and	GWaB
ff:{x} auf	;?Bl
ff:{x} avant	BAf@
ff:{x} bis	>W=T
ff:{x} dalla	[a^7
ff:{x} de	1BLe
ff:{x} di	Q@ZM
ff:{x} e	<<ZV
ff:{x} en	3MBj
ff:{x} et	Daa8
ff:{x} in	VQ9T
ff:{x} na	<X<a
ff:{x} no	G^<H
ff:{x} of	S:Ca
ff:{x} opzegtermijn	KLh8
ff:{x} per	<?Ob
ff:{x} pour	I=aK
ff:{x} prima	:>Gf
ff:{x} si	S>QR
ff:{x} van	?H8m
ff:{x} voor	=BeG
ff:{x} vor	;9Na
ff:{x} vorher	>aMD
ff:{x} y	11/~
ff:{x} zum	HY[=
ff:{x} à	54aZ
ff:¤ .	AJ9b
ff:à #	89=r
ff:à défaut	[oL*
ff:à l'avance	K[_;
ff:à tout	FCCb
form:false false false	"MUh
form:false false true	*6Xo
form:false ours	,ETn
form:false true false	^G5R
form:false true true	G<Na
form:true false false	I:5h
form:true false true	~94(
form:true ours	~5+8
form:true theirs	SG1Z
form:true true false	Y7"^
form:true true true	~E6(
ka:after	7ZIU
ka:amount	3k,F
ka:apply	30Se
ka:before	c8@T
ka:bill	>p9<
ka:by	=[f<
ka:can	/O8h
ka:closed	R3_E
ka:contract	TVV@
ka:cut	OW7N
ka:dated	NbS<
ka:day	?[GN
ka:debit	X^3H
ka:deliver	'Z5a
ka:discount	K&Az
ka:dunning	5ZTQ
ka:ends	o4j(
ka:free	KB3f
ka:from	5b;Q
ka:goeson	<4~0
ka:guarantee	GO/f
ka:if	;?cQ
ka:instalment	P1aK
ka:insurance	[2<]
ka:itself	:Bu8
ka:leave	8P]R
ka:money	0CMe
ka:month	%-Mz
ka:must	P?UV
ka:new	@,4u
ka:not	:OUZ
ka:owed	=a3S
ka:paid	6&Tl
ka:pay	8~)1
ka:period	o<b)
ka:permit	eEY6
ka:please	dI9F
ka:premium	;,<w
ka:price	>N;d
ka:received	4^QH
ka:refund	J.2v
ka:renew	H<|4
ka:rent	BGAd
ka:send	LJ5a
ka:starts	4WdB
ka:subscri	WT0T
ka:thanks	SY=J
ka:trial	8<_L
ka:valid	GDdC
ka:visit	?P5b
ka:want	Y;SF
ka:we	JZ?R
ka:within	X5SQ
ka:year	R=bA
kaa:after bill	KoK1
kaa:after dated	MdN;
kaa:after deliver	D4Gk
kaa:after ends	H2Hp
kaa:after goeson	HLj6
kaa:after not	@SYG
kaa:after year	CHLd
kaa:already ends	fCHA
kaa:already not	^<@K
kaa:before already	nLK2
kaa:before cancel	mNK3
kaa:before contract	fMK<
kaa:before ends	kE@>
kaa:before if	cH;A
kaa:before new	4I[_
kaa:before not	C=@c
kaa:before period	eLF;
kaa:before price	>MLa
kaa:before renew	ZI:U
kaa:before tell	a@GD
kaa:before year	XB@O
kaa:before you	R5EX
kaa:by notice	=MXS
kaa:by you	9iW9
kaa:can cancel	=HUW
kaa:can not	:GDj
kaa:can you	GDCg
kaa:cancel by	DNFb
kaa:cancel goeson	lNK4
kaa:cancel lateby	@^LK
kaa:cancel not	BELb
kaa:cancel notice	?J_H
kaa:cancel tell	8KS]
kaa:contract if	L@7b
kaa:dated bill	Ev@*
kaa:dated ends	bKH@
kaa:debit you	>EBi
kaa:ends by	6MTc
kaa:ends contract	bGW<
kaa:ends not	[?NN
kaa:ends period	gMD9
kaa:ends rent	cLG?
kaa:ends tell	WI<O
kaa:ends year	aL]6
kaa:ends you	b-GR
kaa:from owed	J^=G
kaa:from we	5C8t
kaa:goeson you	>AFf
kaa:if goeson	8JaY
kaa:if lateby	TKa=
kaa:if not	>>]Q
kaa:if renew	M@w/
kaa:if tell	<EUX
kaa:if we	SX?L
kaa:if you	M6YQ
kaa:itself renew	IBm4
kaa:lateby before	7EFi
kaa:lateby cancel	SF@T
kaa:lateby tell	:KYP
kaa:money year	CF?g
kaa:not before	(HQg
kaa:not by	U=TN
kaa:not cancel	5>aN
kaa:not goeson	?Ko2
kaa:not if	<GOd
kaa:not paid	?EEg
kaa:not pay	<_:J
kaa:not refund	RH>Y
kaa:not renew	4HYe
kaa:not tell	0EeI
kaa:not you	a^G:
kaa:notice tell	>CV]
kaa:notice you	gIE<
kaa:pay rent	=^LM
kaa:pay you	;TEU
kaa:period if	ZL]=
kaa:price money	MA@^
kaa:renew contract	AMEb
kaa:renew itself	GHk<
kaa:renew year	XLk/
kaa:rent before	:M?k
kaa:tell cancel	_KU?
kaa:tell not	LD;]
kaa:tell notice	OD=a
kaa:tell pay	;RFa
kaa:tell we	9I:k
kaa:unless cancel	,INj
kaa:unless tell	;JLc
kaa:want you	0D[U
kaa:we by	IfL>
kaa:we can	NZ@L
kaa:we contract	TF?]
kaa:we tell	5GQc
kaa:within you	eCV:
kaa:year ends	YK]<
kaa:you already	7CYY
kaa:you before	4DQ]
kaa:you bill	;_IH
kaa:you can	7TGa
kaa:you cancel	99cK
kaa:you debit	XN5S
kaa:you deliver	LaMC
kaa:you ends	_-a;
kaa:you form	@ZWD
kaa:you from	:H>d
kaa:you if	<<Li
kaa:you insurance	a=8V
kaa:you not	S5WM
kaa:you pay	Jg??
kaa:you premium	V@<[
kaa:you received	F@Q_
kaa:you renew	8KXY
kaa:you tell	>D;g
kaa:you we	V:BV
kb:after	8T6e
kb:already	K1<l
kb:amount	,i>E
kb:apply	<@Kg
kb:before	C:Ma
kb:bill	G~%(
kb:by	FO8b
kb:can	646~
kb:cancel	{<&@
kb:closed	=aQJ
kb:contract	F<|5
kb:cut	>J2g
kb:dated	?OfB
kb:day	U1.c
kb:debit	>SPN
kb:deliver	O%0y
kb:discount	;m,B
kb:dunning	UD<Z
kb:form	T%j>
kb:free	,4Jo
kb:from	CO<^
kb:goeson	a67_
kb:guarantee	;/)~
kb:if	bE@N
kb:instalment	HE'm
kb:insurance	H,cL
kb:itself	]D1Z
kb:leave	W'DV
kb:money	>[JN
kb:month	TM-S
kb:must	d3:U
kb:not	mK9B
kb:notice	j-"K
kb:offer	9+aN
kb:owed	;_)V
kb:paid	:b;L
kb:pay	1~/"
kb:permit	N1aN
kb:please	Ov1;
kb:premium	<_BN
kb:price	"IIu
kb:received	Ja7Q
kb:refund	FJ4b
kb:renew	dD#a
kb:rent	b)d>
kb:send	M/Cj
kb:starts	..dQ
kb:subscri	G>aM
kb:tell	v05I
kb:thanks	M[)U
kb:trial	86k:
kb:unless	|R/+
kb:valid	53kE
kb:want	r@>7
kb:we	]G?S
kb:week	F<aS
kb:within	5h7U
kb:year	gIJC
kbb:after by	?GNg
kbb:after ends	@GFg
kbb:after lateby	.T8k
kbb:after we	KDIa
kbb:after you	-VSU
kbb:already renew	bM?L
kbb:already you	N:Ca
kbb:amount money	@eU=
kbb:amount pay	@VHU
kbb:amount within	EjF8
kbb:apply tell	eGJF
kbb:apply you	:V[N
kbb:before ends	"F4~
kbb:before not	]H=I
kbb:before period	RJ8Z
kbb:before you	;;Nd
kbb:bill money	>aDJ
kbb:bill pay	IsE,
kbb:bill tell	Y;KS
kbb:bill within	<UBU
kbb:bill you	:^9M
kbb:by already	ND=[
kbb:by not	JU?X
kbb:by notice	hJ=>
kbb:by renew	SJ?Y
kbb:by we	7;UZ
kbb:by you	D97m
kbb:can by	JBIe
kbb:can cancel	HDBa
kbb:can cut	E>Di
kbb:can from	6JGj
kbb:can not	>@Hh
kbb:can renew	9HLf
kbb:can tell	T:FS
kbb:can we	>CDj
kbb:can within	F/Ft
kbb:can you	S-6e
kbb:cancel can	eKH=
kbb:cancel contract	4I8r
kbb:cancel lateby	[H?K
kbb:cancel must	fFH=
kbb:cancel notice	JC8]
kbb:cancel renew	=KCh
kbb:cancel tell	oZD)
kbb:cancel you	cS=C
kbb:contract by	W>9V
kbb:contract if	Z>BT
kbb:contract renew	?N4l
kbb:contract you	B8<l
kbb:cut can	CKDc
kbb:dated you	:7VW
kbb:debit money	FObA
kbb:debit we	HEAh
kbb:deliver within	V:IX
kbb:ends contract	P?5^
kbb:ends if	ZI:Q
kbb:ends renew	BMCf
kbb:ends tell	XZ@D
kbb:ends we	A@Kd
kbb:ends you	H0XX
kbb:from contract	BL<h
kbb:from ends	MI?]
kbb:from you	cL3D
kbb:goeson before	aI5O
kbb:goeson by	PG=Z
kbb:goeson if	kLZ0
kbb:goeson period	]L>K
kbb:goeson you	^F<I
kbb:if bill	9O=a
kbb:if by	@]?K
kbb:if cancel	9BBi
kbb:if contract	PW^?
kbb:if goeson	aINB
kbb:if not	mQH6
kbb:if owed	HU@T
kbb:if renew	uE/?
kbb:if tell	?:X_
kbb:if want	J@>]
kbb:if we	O[=K
kbb:if you	e5:U
kbb:insurance you	>GcH
kbb:itself if	dON=
kbb:itself period	bL8O
kbb:itself renew	^V0H
kbb:itself unless	cOM;
kbb:lateby before	2LCk
kbb:lateby cancel	b?DB
kbb:lateby you	Q3YL
kbb:leave you	IJ?^
kbb:money pay	HlG5
kbb:money rent	U;Jb
kbb:money send	N@La
kbb:money within	KsI,
kbb:money you	9HeE
kbb:month you	<J@h
kbb:must by	=PE[
kbb:must tell	k5=D
kbb:must we	_?;P
kbb:must within	AGDb
kbb:new rent	7H;r
kbb:new starts	?GXQ
kbb:new we	JC=]
kbb:new you	?J<m
kbb:not before	.D>y
kbb:not can	Q7=[
kbb:not cancel	k<=F
kbb:not if	N3aG
kbb:not lateby	b:=L
kbb:not new	AKAh
kbb:not paid	EaID
kbb:not pay	8oC7
kbb:not received	=^>K
kbb:not refund	D>Mf
kbb:not renew	eCB@
kbb:not send	;<Km
kbb:not tell	U@5U
kbb:not want	kCB;
kbb:not we	bUB>
kbb:not within	6KE]
kbb:notice rent	aON>
kbb:owed after	IeH>
kbb:owed if	<[JO
kbb:owed you	HO?W
kbb:paid within	MfN9
kbb:pay bill	Bd>@
kbb:pay by	Bg;<
kbb:pay can	HDKd
kbb:pay lateby	?YAM
kbb:pay we	>XGO
kbb:pay within	C|@+
kbb:pay you	;q97
kbb:period if	cI>B
kbb:period not	fNL;
kbb:period unless	eKI;
kbb:permit ends	OJb;
kbb:please pay	LlK4
kbb:please within	DjD:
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
kbb:rent before	Paj0
kbb:rent by	VE?R
kbb:rent if	aL5N
kbb:rent money	aGGC
kbb:send we	Q=:a
kbb:send within	:-F{
kbb:send you	>6Dp
kbb:subscri ends	SL?V
kbb:subscri not	bIIC
kbb:tell before	[G8N
kbb:tell by	5=YX
kbb:tell cancel	FW4Z
kbb:tell lateby	Q>D[
kbb:tell not	d@FC
kbb:tell we	T<1_
kbb:tell within	=?>e
kbb:thanks you	Ka=E
kbb:unless cancel	hWC1
kbb:unless tell	eKH<
kbb:unless you	qD@1
kbb:visit you	9>Gm
kbb:want goeson	8JFk
kbb:want not	bEED
kbb:want we	nH;3
kbb:want you	ZW1G
kbb:we after	B?An
kbb:we amount	?<Dk
kbb:we before	9CSX
kbb:we by	HR?U
kbb:we can	9>Iq
kbb:we debit	8R_G
kbb:we from	YJ?M
kbb:we goeson	5H<o
kbb:we if	GCJd
kbb:we must	kBE9
kbb:we not	Q:@^
kbb:we please	agB2
kbb:we send	OU?O
kbb:we tell	iEA@
kbb:we within	.7>u
kbb:we you	4j7S
kbb:within lateby	<R?W
kbb:within you	W:YH
kbb:year goeson	cLH?
kbb:year if	gK?A
kbb:year tell	gIE;
kbb:year we	O<<a
kbb:year you	@;4q
kbb:you after	N63n
kbb:you already	JB@a
kbb:you amount	JbJ>
kbb:you apply	G;T]
kbb:you before	I6eE
kbb:you bill	?g@B
kbb:you by	D?=m
kbb:you can	809{
kbb:you cancel	fJ2B
kbb:you contract	=Bp>
kbb:you cut	=8?r
kbb:you dated	Pa6H
kbb:you debit	>6aT
kbb:you discount	?;6o
kbb:you ends	EE+l
kbb:you form	>Cs.
kbb:you from	O:?a
kbb:you goeson	T>MS
kbb:you guarantee	A=N_
kbb:you if	6WNT
kbb:you instalment	AU>W
kbb:you itself	;?ZU
kbb:you leave	b;DF
kbb:you money	@SFV
kbb:you must	Ua3J
kbb:you new	Q>,a
kbb:you not	]79W
kbb:you offer	C=MZ
kbb:you owed	KO4^
kbb:you pay	=OAZ
kbb:you period	E;[R
kbb:you permit	:BS^
kbb:you please	IV?R
kbb:you premium	?Z>N
kbb:you received	=>Qb
kbb:you refund	T9E_
kbb:you renew	P9+]
kbb:you rent	->Nl
kbb:you send	X5BV
kbb:you starts	?DId
kbb:you subscri	C:aT
kbb:you tell	E,Fg
kbb:you trial	?@^H
kbb:you valid	IJaA
kbb:you visit	>PRR
kbb:you want	s;S+
kbb:you we	W8bC
kbb:you within	7J4c
kbb:you year	^GW?
kf:after	X_Q:
kf:already	=XRO
kf:amount	>;9q
kf:apply	W]T=
kf:before	9LaQ
kf:bill	A(Vi
kf:by	K@F_
kf:can	HP@[
kf:cancel	I8YT
kf:closed	=#Lj
kf:cut	GfQ?
kf:day	20Wa
kf:debit	U4Pa
kf:discount	50:z
kf:dunning	LjE<
kf:ends	I8s7
kf:from	*KT_
kf:goeson	ZSn+
kf:guarantee	YS*R
kf:if	.^MV
kf:insurance	>U;_
kf:itself	^4q,
kf:lateby	:YbA
kf:leave	5KlC
kf:month	<JQ[
kf:new	U2LW
kf:notice	J4m=
kf:offer	V0)m
kf:owed	@g<G
kf:paid	O/Kk
kf:pay	=aOF
kf:period	8As8
kf:premium	]a0J
kf:price	BEaQ
kf:received	0=Xb
kf:renew	S;k;
kf:rent	S<i?
kf:subscri	/KDd
kf:tell	H_b:
kf:trial	>FcB
kf:unless	cSk'
kf:valid	NC.h
kf:visit	Z<,i
kf:want	M=SU
kf:week	AGAg
kf:within	=SYK
kk: {D} 	N4TU
kk: {D} after	H<9n
kk: {D} already	?9/u
kk: {D} by	??RT
kk: {D} from you	CL>^
kk: {D} guarantee	JC@e
kk: {D} not	FA7l
kk: {D} we	@D:k
kk: {D} you	8*dE
kk:after you {D} 	Ha;N
kk:after {D} 	E<7o
kk:already {D} 	KEEe
kk:bill {D} 	_32P
kk:by renew {D} you cancel	FNFa
kk:by {D} 	?"8~
kk:can lateby {D} cancel	aMM@
kk:can within {D} 	I@Je
kk:can you {D} 	=D?p
kk:can {D} 	CGEe
kk:contract renew {D} 	;J6s
kk:contract {D} 	DFcB
kk:ends {D} 	Aeb2
kk:goeson before {D} 	GK;f
kk:guarantee {D} 	A?+t
kk:if not {D} 	8JAl
kk:if renew {D} 	aI4N
kk:if renew {D} if not	>N<j
kk:if you {D} 	Z>^>
kk:if {D} 	R/;f
kk:insurance {D} 	B<aD
kk:lateby {D} 	.T]D
kk:must within {D} 	J:Lh
kk:must {D} 	GBDi
kk:new {D} 	DC<h
kk:not cancel {D} before	iNJ4
kk:not {D} 	/69t
kk:notice {D} 	p426
kk:owed within {D} bill dated	LcL>
kk:pay by {D} 	LlI4
kk:pay within {D} 	G~C"
kk:pay within {D} after bill	NiM6
kk:pay within {D} pay	NcM=
kk:pay {D} 	;x3-
kk:renew itself {D} 	8D:o
kk:renew {D} 	?H:h
kk:renew {D} if not	@LBd
kk:rent {D} 	5EWT
kk:send within {D} 	KAMa
kk:tell not {D} before ends	aOMB
kk:tell within {D} 	8&@|
kk:tell {D} 	1C<v
kk:we after {D} 	HCHe
kk:we by {D} 	H>Ih
kk:we tell {D} 	qF@3
kk:we within {D} 	?+Gy
kk:we within {D} bill dated	K:Ng
kk:we you {D} 	<8;w
kk:we {D} 	0:WX
kk:within {D} 	@G=b
kk:you contract {D} 	GJg9
kk:you goeson {D} 	HHaB
kk:you guarantee {D} 	MJ>e
kk:you lateby {D} 	Q==W
kk:you not {D} 	9H@j
kk:you owed {D} 	DA=k
kk:you subscri {D} 	EJg:
kk:you {D} 	bHHF
kk:you {D} you	D<7s
km:	G?Gd
km:after	3]?U
km:after bill	KoK1
km:after dated	MdN;
km:after deliver	D4Gk
km:after ends	H2Hp
km:after not	@SYG
km:before	s6/I
km:before already	oLL1
km:before cancel	mNK3
km:before ends	{F<,
km:before ends cancel	aMJ=
km:before ends you	hMK8
km:before if	dH=@
km:before not	GD?]
km:before period	bMK<
km:before tell	eA7@
km:before you	Y77R
km:before you dated	?EJd
km:before you ends	nHE1
km:bill	9H>a
km:by	7Uq2
km:can	<<6u
km:cancel	V35X
km:closed	7;cI
km:cut	B;Ei
km:dated	UpJ-
km:debit	@aAG
km:deliver	26>q
km:discount	C-Cv
km:dunning	C@YO
km:ends	T:n5
km:from	/g8M
km:from day	HFCa
km:from owed	J^=G
km:from received	JcB@
km:from you	7J4f
km:goeson	%=[Y
km:guarantee	@83x
km:if	4@^U
km:if not	,HXZ
km:if not before	?MCd
km:if not lateby	BMFa
km:if renew	TJq+
km:if renew itself	LNh8
km:instalment	<Bd@
km:insurance	<GRW
km:itself	*8aP
km:itself renew	;DcE
km:lateby	X7KN
km:leave	00U]
km:money	7/]X
km:month	-@=x
km:must	H5[]
km:new	3:2z
km:not	7Y=Z
km:not cancel	@A;m
km:not pay	Bc;C
km:not tell	9IEk
km:not you	Da@E
km:notice	_7.S
km:notice before	;JKg
km:notice tell	ADCc
km:notice you	iJG9
km:owed	2T1_
km:pay	.x44
km:permit	BFaE
km:please	_XD@
km:premium	>?>l
km:price	9A0u
km:price money	AHCi
km:renew	(<aP
km:rent	19Mc
km:send	3A5n
km:starts	AY_?
km:subscri	@FCj
km:tell	oP.?
km:tell we	@?El
km:tell you	;NXP
km:trial	8<_L
km:unless	3B'|
km:unless cancel	1K2v
km:unless cancel before	>N?g
km:unless tell	<J@j
km:visit	DGGd
km:want	eH?=
km:we	DF&p
km:we you	;JTV
km:within	5>;t
km:year	+OSW
km:you	>KCa
km:you bill	Df<A
km:you cancel	@>Bp
km:you ends	Q@VK
km:you insurance	O?;f
km:you tell	E@Cg
km:you we	M;4b
kn:	I-Ua
kn:after	<P5d
kn:after lateby	0VBa
kn:after you	A[0U
kn:already	E/+v
kn:already you	<>Hl
kn:amount	CaFH
kn:amount within	EuF,
kn:apply	@1Ap
kn:before	;2ZX
kn:before you	9LZU
kn:bill	QQ%U
kn:bill pay within	KpJ/
kn:by	5U.e
kn:by after	FLFa
kn:by already	DJBd
kn:by renew	5K?t
kn:by you	BKAi
kn:can	F63m
kn:can by	JBIe
kn:can from	:JGf
kn:can within	H1Gr
kn:can you	W@:U
kn:can you by	E?Lh
kn:can you within	I<Mh
kn:cancel	v41=
kn:cancel lateby	cJD?
kn:cancel must	dFL>
kn:cancel notice	QG>T
kn:cancel tell	mKG5
kn:contract	17~"
kn:contract goeson	aI4F
kn:contract if renew	7L7r
kn:contract renew	4I2{
kn:contract renew itself	CNJa
kn:cut	T=@^
kn:day	?=Dk
kn:debit	0:WZ
kn:deliver	X4=k
kn:discount	ImA6
kn:ends	:Ya@
kn:ends by renew	@MDh
kn:ends if renew	BLEc
kn:form	L;h;
kn:free	=:PZ
kn:from	)KKh
kn:from you	iD?;
kn:goeson	8::v
kn:goeson before	@K7k
kn:guarantee	<8"~
kn:if	6IAf
kn:if cancel	9BBi
kn:if goeson	9K5n
kn:if not	JQ<V
kn:if not cancel	^NL@
kn:if not lateby	a>HP
kn:if not within	9AHg
kn:if renew	@F%q
kn:if tell	4HIn
kn:if you	j,Y8
kn:instalment	<83x
kn:insurance	W6b<
kn:itself	#@0~
kn:itself period	DM:j
kn:itself renew	1I@q
kn:lateby cancel	b?DB
kn:lateby you	B8dC
kn:leave	a:@I
kn:money	=35w
kn:money within	KqI.
kn:month	Z<<Q
kn:must	[B4O
kn:must tell	mMM3
kn:must we	jIE=
kn:must within	AGDb
kn:new	IaAI
kn:not	a:"[
kn:not cancel	hET8
kn:not goeson	?LVR
kn:not lateby	l:?B
kn:not renew	cJI@
kn:not we	cIIA
kn:not within	6KE]
kn:not you	G^<I
kn:notice	h+"K
kn:notice rent	aON>
kn:offer	B:aE
kn:owed	DW)a
kn:paid within	MfN9
kn:pay	-~1/
kn:pay amount within	MgM8
kn:pay by	Dd<?
kn:pay lateby	?YAM
kn:pay within	Cu@2
kn:period	,HS_
kn:permit	hEFB
kn:please	S]6H
kn:please pay within	MhL8
kn:please within	DjD:
kn:premium	<1Gm
kn:premium money	NGCc
kn:price	:@VR
kn:received	C2Jf
kn:refund	]7?^
kn:renew	-A"~
kn:renew by	=KAi
kn:renew if not	dNM;
kn:renew itself	.D3z
kn:renew itself period	DM:j
kn:renew period	8K<n
kn:renew tell	kLL1
kn:renew unless	dNI=
kn:renew unless cancel	aNL?
kn:renew visit	aMMA
kn:rent	B2iL
kn:send	L87b
kn:send within	<.Gx
kn:starts	6AeG
kn:subscri	G+s7
kn:tell	l0-K
kn:tell lateby	Q?E^
kn:tell not	bGKA
kn:tell we	VC@Q
kn:tell we within	3-Fz
kn:tell within	>?=e
kn:tell you	[UZ>
kn:trial	@@j6
kn:unless	W<>X
kn:unless cancel	hLF8
kn:valid	,4o:
kn:visit	XIa?
kn:want	f82B
kn:we	T-6d
kn:we after	E@Bl
kn:we by	=TBW
kn:we goeson	GK>b
kn:we please	aEHA
kn:we tell	k@<;
kn:we tell you	4WDZ
kn:we within	/:>r
kn:we you	"W-n
kn:we you lateby	S[8I
kn:we you within	MeM<
kn:within	1f7Z
kn:within lateby	=R>W
kn:year	15_Q
kn:you after	KGIa
kn:you already	0DCv
kn:you amount within	McL<
kn:you before	J@i=
kn:you by	>7Ft
kn:you can	BD@k
kn:you contract	L@m5
kn:you ends	XQ@L
kn:you form	BEm4
kn:you goeson	;CUS
kn:you guarantee	HF5n
kn:you if	>ZWG
kn:you lateby	LU2U
kn:you not	WB<V
kn:you owed	@:9r
kn:you pay lateby	@XBN
kn:you period	@@_J
kn:you received	3>Sd
kn:you renew	M=1]
kn:you rent	8GTa
kn:you subscri	AEs.
kn:you tell	I82a
kn:you want	_?:G
kn:you we	R8XL
kn:you we tell	aKFA
kn:you within	<M:a
kp:after	S5D^
kp:already	HFaI
kp:amount	8d>K
kp:apply	%@Jr
kp:before	"N<v
kp:bill	Ea:S
kp:by	I@Eb
kp:can	*5?~
kp:cancel	9@'z
kp:closed	IX?V
kp:confirm	j@W5
kp:contract	a:]<
kp:cut	*BCo
kp:dated	3jHC
kp:day	,3a]
kp:deliver	,DGh
kp:discount	7;Sb
kp:dunning	S+8l
kp:ends	U<:a
kp:form	T/Bc
kp:free	@XaD
kp:from	*KV^
kp:goeson	o4<I
kp:guarantee	<3Sf
kp:if	SE6_
kp:instalment	@V8[
kp:insurance	kP;C
kp:itself	u;%B
kp:lateby	;9?s
kp:leave	Q-MV
kp:money	7dMI
kp:must	?>/v
kp:new	^8;Y
kp:not	MU>W
kp:notice	"4=~
kp:offer	75Wc
kp:owed	0u3D
kp:paid	GcPA
kp:pay	2fDQ
kp:period	eOQ:
kp:permit	NX;R
kp:please	GI4f
kp:price	?PJ[
kp:refund	(CEn
kp:renew	a:7S
kp:rent	H?Oa
kp:send	SN@R
kp:starts	U[c1
kp:subscri	Z;TL
kp:tell	3RFb
kp:thanks	;CP^
kp:trial	H2n5
kp:unless	>S=a
kp:visit	hH(H
kp:want	5I6r
kp:week	K@*r
kp:within	/OHa
last	ZQr%
n:#	S]>G
n:%	;NQN
n:.	W]1G
n:;	<PCb
n:a	.aMP
n:aan	XA;_
n:abonnement	@JaI
n:about	:B?q
n:account	VD8a
n:after	>U/a
n:again	J9Cn
n:agreement	EHh9
n:al	KK5_
n:alle	6;1x
n:almeno	_?;J
n:alor	>2dE
n:als	U79^
n:altri	0U+g
n:an	aFV<
n:and	'ZXO
n:annuo	II5k
n:another	?I1p
n:antelación	hE@<
n:any	@JGf
n:aprè	=8:t
n:are	AO4d
n:at	a<2U
n:au	YP5M
n:auf	=Ki;
n:automatically	@NJe
n:automatisch	EK9g
n:automática	AMEc
n:avez	@S?W
n:aviso	a9=E
n:back	G=Bk
n:bail	BLbC
n:baja	_;5I
n:be	3O?d
n:bedrag	MgL9
n:been	CD7n
n:bei	C?;l
n:bent	JF>g
n:bezwaar	N?Nb
n:bij	@<@p
n:bill	?MG^
n:binnen	.b/T
n:bis	T<5a
n:bitte	BT=Z
n:blijft	>A8n
n:blijven	EABi
n:brief	cHHD
n:by	W=9X
n:cada	:?@l
n:can	GJDd
n:cancel	bLEC
n:carencia	GE;g
n:cette	McM<
n:che	<[OK
n:ci	QZ<I
n:client	JX=S
n:comptez	E=Ak
n:con	f-HF
n:conclu	BJg:
n:congé	fF?>
n:conservé	DECd
n:contrario	jML5
n:contrat	<AaG
n:contrato	7DSW
n:contratto	;Ck?
n:d	DV5^
n:da	?P-g
n:daarna	6Z3a
n:dan	^K&Q
n:danach	1?/z
n:dann	JZ;O
n:dans	9W8Y
n:dat	PM6W
n:del	Z9h8
n:demande	UC<S
n:den	;[AQ
n:dentro	6W4V
n:denuncia	P:Ai
n:deposito	HF?d
n:depui	@83u
n:der	9KWR
n:des	CG>d
n:despué	CB>i
n:deux	W;=a
n:deve	daL7
n:dice	XH:W
n:disdetta	s;81
n:dispone	Fm?4
n:disposez	EaBF
n:donné	^B@O
n:door	9C6r
n:dopo	<38z
n:du	9S7]
n:dura	>:dC
n:duración	>Au+
n:durante	>>8s
n:durata	39o5
n:durée	*8q7
n:duurt	=Bl6
n:délai	PS5S
n:e	Y_P@
n:een	c1IM
n:eerste	@>[K
n:eine	O^Z>
n:einhaltung	gHK9
n:either	aMMA
n:el	@W8X
n:elke	@:8u
n:en	#W"p
n:entro	3_/S
n:er	T7KW
n:es	I6dE
n:est	W#XP
n:et	<R6c
n:etwa	>IEi
n:euro	F<S]
n:every	?C6o
n:extend	:J>n
n:factura	9aKE
n:factuur	L7Kj
n:fall	b>@L
n:first	HG?c
n:for	6:Rf
n:frist	XK3P
n:from	hIC;
n:further	1a3X
n:für	E3aQ
n:garanti	LFAc
n:garantie	IA9m
n:garantía	HHAe
n:garanzia	HI?f
n:get	<GFh
n:gilt	Z=[?
n:give	L7>^
n:ha	9DXR
n:has	^@BR
n:hasta	DFGc
n:have	FO<a
n:heeft	7gZ8
n:höchsten	>EBk
n:i	1T,c
n:ihre	AAFf
n:il	_TW;
n:in	>?"{
n:innerhalb	6P?Y
n:innert	Cf>?
n:is	8IUX
n:ist	XfM7
n:it's	aD7H
n:jeweil	#BQh
n:jusqu'à	?DLd
n:kan	AB?k
n:kann	K@F[
n:klachten	L:Kg
n:komt	@C=g
n:krijgt	1E8q
n:kunt	>=Di
n:können	L@Md
n:kündigung	MF<Z
n:kündigungsfrist	e?5C
n:laat	I<Ca
n:last	;?3x
n:laufzeit	R6d<
n:least	a?=J
n:les	+W8^
n:less	iKJ9
n:like	5EaL
n:lo	eS;=
n:loopt	:EaL
n:looptijd	BGn2
n:los	5](V
n:länger	:BFh
n:läuft	*EgD
n:maar	iJ_/
n:mail	a;;I
n:massimo	C@Ai
n:may	7KLh
n:me	kAB9
n:melden	F@He
n:meno	bMJ?
n:met	L8D[
n:mindesten	G@Cc
n:minimum	=BaF
n:minsten	Z<7R
n:mit	Y1)W
n:moin	M:5a
n:moment	?LK_
n:momento	5IDk
n:more	V;BZ
n:muss	cEE@
n:must	H7?h
n:más	646|
n:máximo	@CAg
n:mínimo	WBa=
n:na	B:VV
n:nach	9]7P
n:net	Ak2;
n:nicht	iG<B
n:no	j30F
n:noch	;=4s
n:nog	.d*O
n:non	FW3Z
n:not	[]@?
n:notice	i;7@
n:nous	_I:I
n:nuevo	GJEb
n:nur	==_N
n:o	fFFE
n:oder	@_CI
n:of	A<aN
n:ogni	<G0u
n:om	@Y2V
n:on	(=&~
n:once	K>Ig
n:ons	Z=_<
n:ook	@C@i
n:op	<>U]
n:opzeggen	dA@@
n:opzegtermijn	R87V
n:otro	)C7|
n:ou	;:Ao
n:over	CP1g
n:overeenkomst	<KbE
n:pagamento	FlA4
n:paid	IcCB
n:par	Z(=d
n:para	Q<1g
n:parviendra	D?Ih
n:pas	QC?V
n:pasado	H@Je
n:payable	HsD,
n:pec	oGB5
n:pendant	<7Cl
n:per	S)ST
n:period	?OJ]
n:periodo	<DUR
n:più	:U-c
n:plan	?HGa
n:plazo	6Km;
n:please	RqE-
n:plus	R57a
n:poi	6ICm
n:por	32Uc
n:pour	?7[V
n:preaviso	e@C>
n:preavviso	SA7X
n:primero	HBAf
n:prorroga	IK;a
n:prorrogado	EMBd
n:préavi	v:*4
n:prévenir	5GDm
n:périod	9IN^
n:que	_05T
n:queda	;E@n
n:raccomandata	hKI8
n:rate	VC@V
n:reclami	J?Fa
n:reconduction	<ECi
n:reconduit	HK:f
n:renew	?I9p
n:renouvelé	[M<P
n:renovado	?NDf
n:rent	BJ@j
n:renueva	>K9k
n:repart	>J6p
n:report	D>Kf
n:resta	EH>j
n:rinnova	9M:m
n:rinnovo	DI=b
n:roll	8K4p
n:régler	IgL7
n:résiliation	oDB2
n:sagt	eLJ<
n:salvo	eLL:
n:sans	@RLX
n:sauf	dECD
n:schriftelijk	e6GO
n:se	'FLl
n:seit	FAAj
n:sera	7=5t
n:si	=6Nd
n:sich	0H4{
n:sie	ZH0R
n:sigue	BJ7k
n:sind	<W1Y
n:solito	DBFf
n:somme	MaLA
n:sont	<XBR
n:sous	<U;X
n:spese	?ZCR
n:still	IEEd
n:stilzwijgend	5K3u
n:su	5BXY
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
n:the	V/EX
n:then	QG2e
n:tiene	9L=d
n:time	:IDi
n:to	MR,Z
n:tot	K9;g
n:tous	K?Dh
n:tout	<ABi
n:trascorsi	D3@q
n:tu	WCh7
n:twelve	@IYN
n:tácitamente	EN;i
n:uiterlijk	bD?E
n:um	0X:f
n:un	^TJ@
n:una	W2VL
n:unas	GGEa
n:und	dZ->
n:unles	zBH%
n:unpaid	JC>h
n:uns	o:B<
n:upon	MG@a
n:us	^<>R
n:uw	>>Gf
n:va	PI1^
n:vale	56]K
n:vanaf	?IBc
n:vanno	C>>n
n:vast	@DaD
n:vengono	GABg
n:verlängert	6J<o
n:verlängerung	;HCi
n:vertrag	5@bG
n:vez	B9Dp
n:vincolo	?IPW
n:voor	F7[N
n:vos	CAFh
n:votre	.HTV
n:we	f17D
n:weer	9C2u
n:weitere	;HCj
n:wel	aEFD
n:wer	cCAD
n:werden	F2Hm
n:which	7IXV
n:wie	;A5q
n:wieder	FA;f
n:wij	>1>p
n:will	:FCk
n:wir	K%9l
n:wird	Q,Y^
n:with	8CQe
n:within	;V=Y
n:worden	@C<k
n:wordt	2SaK
n:writ	l>I:
n:wurde	8FcE
n:ya	9H<l
n:you	M/aT
n:your	Y.c?
n:zijn	V^@F
n:zit	AG>k
n:¤	7W"k
n:à	Nh@B
n:è	+0Tk
p:!	+-aZ
p:#	CaFO
p:%	*MGb
p:.	HDGf
p::	QT=U
p:;	,>6|
p:?	f"4_
p:a	I<ZU
p:aangegaan	TK;Y
p:ab	BH@e
p:ablauf	GG8b
p:abonnement	?IaL
p:about	W=_A
p:accident	EF=h
p:account	B>Ob
p:addres	=ADh
p:advance	E=Dj
p:af	N>=b
p:afschrijv	K=Le
p:after	K9I^
p:alla	F5>n
p:alle	R;NR
p:almeno	H;Gg
p:als	=WUK
p:also	ICFa
p:altro	XH?P
p:an	;2Km
p:anche	;M<g
p:and	L@F^
p:anno	eF@>
p:annual	CILa
p:année	jZ;;
p:another	hDI<
p:ante	=/<w
p:antelación	=GGk
p:anual	WU:I
p:anualidad	<@Gj
p:any	3L;j
p:app	Z;9Y
p:apply	CKGd
p:arrive	M>6e
p:art	S,Gb
p:artikel	L3Sg
p:artículo	I=XT
p:ascensor	XV1Y
p:assicurazione	K>9k
p:au	JQ1a
p:auch	7=Gm
p:auf	:3^[
p:auszug	LSb9
p:auto	WY;F
p:automatically	bID@
p:automatico	h78I
p:aux	LXa<
p:avant	9@7v
p:avanti	jLM4
p:avec	9XSK
p:avez	I;Bh
p:avis	J<P]
p:año	a:6T
p:b	G;SX
p:back	7@]L
p:bail	JG=a
p:baja	8EBn
p:balance	C0T]
p:banco	JB<c
p:bank	<DHj
p:barca	K]_:
p:basta	<HVT
p:be	,DSc
p:before	+<7~
p:beginn	FEh:
p:beginnt	aJV@
p:bei	%J;q
p:beide	M<Id
p:beitrag	fI@=
p:bent	G<Hj
p:bescheid	@F@g
p:betaalt	?R=X
p:betal	]X7D
p:betalen	;Q>Y
p:betrag	GaFC
p:bien	E>Hf
p:bij	&-a]
p:bitte	@N4c
p:bleibt	jQD5
p:blijven	T]_7
p:bonjour	]0i3
p:book	BB?i
p:brauchen	8DHk
p:buiten	?AhH
p:by	U5VP
p:c	Y7QN
p:c'est	OX@N
p:cada	]?CP
p:caduca	?EUY
p:caldaia	LB;a
p:call	<LZO
p:can	:<Jf
p:can't	ILFa
p:canone	@ABl
p:capital	@=_G
p:card	8DaF
p:carga	8;bG
p:cargo	^f49
p:carri	cTI=
p:carta	Q;Eg
p:carte	VOd8
p:cas	B>Bm
p:casa	:A=m
p:caso	D@QX
p:ce	9HFd
p:cette	=.=w
p:chaque	W=IX
p:charg	8CWX
p:charge	HGDd
p:che	^/SG
p:chf	>pD:
p:chi	T6>]
p:claim	@8Io
p:cliente	e45J
p:clos	RJ>Z
p:como	N:H^
p:compte	6A6q
p:compter	Ca7H
p:comune	;BgH
p:con	M:L[
p:conclu	RJ9]
p:condizioni	OD?a
p:contract	A=jD
p:contrat	k/@A
p:contrato	U<TK
p:contratto	R6OR
p:correo	U]<D
p:corte	H??h
p:courrier	9EQa
p:court	]L=M
p:cover	MGCb
p:cualquier	>a=N
p:cuenta	GF;f
p:cuota	a:6O
p:customer	S@2i
p:d	T<UM
p:d'année	kJI3
p:da	^Y,E
p:daarna	f</G
p:dag	=A9r
p:dal	7IcK
p:dalla	P;Ai
p:dalle	MT<a
p:dan	GF)h
p:danach	cGHB
p:dann	]9;L
p:das	<DaP
p:dat	dN=G
p:data	I>De
p:date	;n+D
p:day	7>An
p:days	BDBm
p:dear	FDdA
p:debit	8IKj
p:dei	H7Q]
p:del	J[,Z
p:dem	:76x
p:demeure	@YDN
p:den	c9SD
p:depui	GFDd
p:derzeit	iJK7
p:des	47Xf
p:descuento	<?YX
p:desde	<P&f
p:despué	3a8^
p:deux	Y9UL
p:deve	LH8a
p:deze	KX3S
p:di	@IQX
p:die	Ta7J
p:dies	>a@M
p:diesen	EICa
p:direct	8GIk
p:dit	_N7N
p:do	ES7a
p:doen	Sa>A
p:does	CMDc
p:doet	E:Bl
p:domain	MaGC
p:don't	W];F
p:dont	M=;g
p:door	a<MM
p:dopo	I4+m
p:dos	Dd;J
p:due	.a;V
p:dura	aR?E
p:durata	O@[J
p:dus	8XYQ
p:duur	>KUV
p:duurt	<FYX
p:délai	>^3O
p:día	?8YV
p:e	aL@K
p:een	H@8h
p:eens	89^^
p:eerder	3Y8c
p:eerste	K<=g
p:efecto	:E[^
p:ein	@?,q
p:einddatum	5<=p
p:einde	BLBf
p:einen	A8@q
p:einer	?7As
p:einspruch	E;Ak
p:elle	]8MO
p:ende	H/YW
p:endet	?KPa
p:ends	:IFk
p:ensuite	_>DH
p:entro	/&Ax
p:equipo	Q8LZ
p:er	OfP<
p:era	F?Ai
p:erstellt	ECAg
p:es	7[?[
p:escrito	BJHd
p:essere	F?Cf
p:est	U;RQ
p:está	a:=K
p:euro	Rob)
p:every	G@Hb
p:example	C[8X
p:expir	MC?a
p:f	WE=]
p:facture	;RA]
p:facturé	Q=JZ
p:factuur	^U@C
p:faire	[:KN
p:fatta	@AHa
p:faut	Ja@L
p:fecha	0.aU
p:fee	;N;^
p:fest	bVK=
p:file	LFKa
p:fin	Z7;X
p:finisce	_Ja8
p:fixed	8A?l
p:fois	K7cC
p:formule	[E5T
p:fr	@a^6
p:frau	85_P
p:frist	=6Va
p:full	?BWW
p:fällig	PA?a
p:für	Q]/L
p:gaan	[L?O
p:garantie	>>:n
p:garantía	D8Bm
p:gas	<@;m
p:gebühr	1ZAV
p:gegen	B7@o
p:geht	?_:W
p:gekündigt	@PEY
p:geld	QI<^
p:gentile	X??[
p:genügt	HCIe
p:geschlossen	PI9_
p:gezahlt	@CGc
p:gilt	@ZWF
p:give	;FHh
p:già	[A1a
p:gli	@6;r
p:go	;>Ra
p:goed	B<Ia
p:goes	W;^?
p:good	OJ:d
p:gracia	W;KV
p:grati	?>ST
p:grazie	KV?T
p:h	/EHo
p:ha	lT-<
p:haben	<0[Y
p:hace	Wd3>
p:hallo	B:@k
p:has	[M3M
p:hasta	W(0e
p:hat	;=aQ
p:have	@cBK
p:hay	E=Cc
p:hebt	<Q[H
p:heeft	9Oh?
p:hello	A;Fa
p:het	HJ0i
p:hoeft	[?ER
p:hora	<BFk
p:huur	>G?f
p:hábil	JCGc
p:i	6XSP
p:i'm	>W2]
p:ich	YA;Z
p:if	XJ0Q
p:ihnen	NO9W
p:ihr	Y)aG
p:ihre	aVM@
p:ihrer	OaI@
p:il	?XLU
p:im	_1CP
p:in	O>H[
p:inachtnem	:LGh
p:includ	7DGq
p:indeterminato	?HJc
p:información	F@OZ
p:innerhalb	8[<T
p:instruction	MB?a
p:interest	>SBa
p:is	CP>a
p:ist	R>9_
p:it	@YLR
p:iva	GiD9
p:ja	?A4o
p:jaar	WL7T
p:jahr	baD8
p:janvier	N9bJ
p:jeden	CB?k
p:jeweil	j]J0
p:jullie	]J?L
p:jusqu'au	F9Dc
p:jährlich	fHV5
p:kan	D6Ka
p:kann	F@?i
p:karte	HA:f
p:keep	aG6J
p:keer	IaKB
p:kein	aJIB
p:keine	U>;T
p:kleine	L]2R
p:know	aE9E
p:kosten	ER7W
p:krijgt	ZR8R
p:kunt	6R2f
p:kündigung	Q@GZ
p:l'abbonamento	cKBA
p:l'anno	WC=]
p:l'avance	GF@h
p:laat	Ga<K
p:lang	FD7m
p:las	S66a
p:later	?56w
p:laufende	4DaF
p:laufzeit	J@cD
p:lease	aFZ<
p:least	DKAg
p:legal	GG;i
p:lei	_E:J
p:let	aC>C
p:letter	BdSA
p:lettre	D?Ck
p:lid	baH9
p:liever	kL>A
p:like	/?Ko
p:list	RB<Y
p:lo	Hg)L
p:local	N6RZ
p:loopt	T<3V
p:lopende	QK=Z
p:los	:)Ct
p:läuft	Y6:T
p:m	=OVU
p:ma	D;'y
p:maand	Ra2P
p:maar	7_8R
p:mag	7=aO
p:mail	B8UY
p:mancanza	:6>r
p:mando	MT<U
p:mantenimiento	bMHA
p:mañana	;CHj
p:me	d:*H
p:meer	I)Le
p:melden	TX<J
p:mensual	NaAB
p:merci	[?OL
p:mes	VaX7
p:mese	X>BV
p:met	F(_V
p:meter	DaJF
p:mijn	EDBf
p:mindestlaufzeit	Z:GP
p:minimum	T@HS
p:mise	8VTK
p:mit	7:=t
p:modem	_G=F
p:moet	GC?g
p:mogen	6GAn
p:moin	D8@q
p:mois	9DRa
p:moment	0V@e
p:mon	HIGa
p:monsieur	DaT@
p:month	]4JI
p:more	Y>QI
p:muss	DG=j
p:must	;C@n
p:muy	=>WW
p:más	l]I5
p:möchte	:MKg
p:müssen	H:<i
p:na	C=Ie
p:naar	OZa>
p:nach	IW;R
p:nada	f>;D
p:natural	BX6T
p:nel	EF<g
p:neu	dSB;
p:new	A*Pl
p:next	Q>EZ
p:nicht	LM&a
p:niet	aX(I
p:nieuwe	haG3
p:niks	dHX8
p:no	;MM]
p:noch	0EaQ
p:nog	2^XD
p:noi	^8DK
p:non	K-L]
p:nos	KE7a
p:nostro	C@:i
p:not	.IFp
p:nota	0aIP
p:notice	:DBn
p:notre	BeI@
p:nous	S[X;
p:nu	nF;A
p:nulla	>J<h
p:number	@CAm
p:numero	<B^N
p:nur	Xa<E
p:o	&VUT
p:oder	X@?T
p:of	@HVX
p:off	-RaQ
p:offerta	7KFi
p:oficina	[a<@
p:ogni	DBDf
p:ohne	]H;P
p:oltre	>a;G
p:on	^B?O
p:once	BAMa
p:only	;A5r
p:ons	M7WN
p:onze	GZa<
p:ook	ZL9P
p:op	M;Ga
p:opzeggen	7E3t
p:opzegtermijn	<A3s
p:or	LW5T
p:otro	q<55
p:ou	@OKZ
p:our	DS4a
p:over	^[>D
p:overeenkomst	aI1S
p:p	V7;c
p:pagamento	@?Fl
p:pago	@YHM
p:paid	<;^L
p:paiement	K=Gg
p:para	S4HX
p:part	aQKB
p:partir	C>_K
p:pas	NaOA
p:pass	;FEg
p:passe	J?PY
p:passé	<HKf
p:patient	J9>i
p:pay	7=UY
p:payable	FT?W
p:payment	@T@W
p:payé	IdQ;
p:pec	HCFg
p:per	J>Cd
p:period	Q<9^
p:petit	JKl5
p:peut	@FDh
p:piano	:FaR
p:pièc	W?A]
p:più	2ISY
p:place	O9KY
p:plan	U6[G
p:plazo	X3;_
p:please	?CCj
p:plus	R,TV
p:poi	gW>8
p:policy	;A<q
p:polizza	I;^L
p:por	jSA8
p:posto	RXa>
p:preaviso	/BUa
p:preavviso	D>Gb
p:preisgarantie	]>QD
p:premium	IPd;
p:presente	OR2_
p:prezzo	<IW_
p:pric	GGMa
p:price	>HJg
p:prima	5GX[
p:prime	:XVK
p:primera	GCDc
p:print	DIFa
p:prix	C>XZ
p:prorroga	bA>D
p:prélèvement	X;TL
p:próximo	EW=X
p:puede	>6;t
p:puis	a@GK
p:put	CG=i
p:può	87XW
p:période	^@>M
p:póliza	ZF9O
p:quando	8@^P
p:queda	;QJW
p:quello	dDEC
p:qui	8aUD
p:quindi	aAPC
p:r	>DIc
p:rappel	GdP>
p:rata	E]@J
p:rate	M:PX
p:read	BGEc
p:recesso	@AKa
p:rechnung	SZS@
p:recibo	KU6W
p:recommandée	EKEb
p:reconduction	H<@d
p:reconduit	_G?K
p:regola	FF>g
p:reken	aN=G
p:relance	MbGB
p:remplacement	EABe
p:renew	2A<x
p:rent	OA>a
p:rental	C?Oa
p:renueva	bGBD
p:resta	AM8e
p:reste	.[=a
p:restez	A]9X
p:retard	N<Le
p:return	Y@BQ
p:rien	QW:U
p:ring	JKFb
p:rinnova	fD>?
p:rinnovo	ZA7U
p:rinuncia	ECHe
p:rond	@DSa
p:runs	aHHD
p:réception	DbQ>
p:réclamation	CJGd
p:s	S:7d
p:sale	@UYI
p:salvo	D<Jk
p:samedi	Y>AV
p:sans	K.O_
p:sarà	>;=p
p:sauf	KT?V
p:scade	UG7R
p:scadenza	@;?k
p:schade	T=TO
p:schreiben	CBAi
p:schriftelijk	WG?V
p:schrijven	=EEf
p:se	SG?X
p:season	ML:h
p:sein	CH@i
p:sera	O3PU
p:serve	AF?k
p:service	P>]G
p:servicio	Ma?F
p:should	CB@g
p:sich	hY@6
p:sie	8"D|
p:siempre	W@LO
p:sigue	a6RK
p:siguiente	]4a;
p:sin	J74i
p:sind	GYd@
p:siniestro	]8BX
p:so	a_B>
p:sola	mKP4
p:solde	G:Gi
p:solo	EVa?
p:son	N<If
p:sono	XfS6
p:sonst	;MSU
p:sont	Q.9m
p:sous	?GBh
p:spese	6lL<
p:spätesten	E<Gh
p:stand	ICb@
p:start	aEW?
p:statement	LDFb
p:still	>[TL
p:stoppen	@DZS
p:stopt	?AIh
p:sua	>E;j
p:sur	CE:h
p:t	>[._
p:tard	>6Ir
p:tarde	D@Bj
p:tarif	7AQe
p:tarifa	7>Ke
p:tarjeta	JXa;
p:team	7<?p
p:tecnico	DGBg
p:tegen	I;aO
p:telken	gH>9
p:tempo	5AFm
p:ten	IHDa
p:tenant	KK<g
p:term	KdN@
p:terme	dFBA
p:termijn	>KCi
p:termine	a<FO
p:than	184~
p:that	:8Ji
p:then	jR?9
p:they	]B9H
p:this	I6?b
p:through	HaCD
p:ti	_U<Q
p:tiene	P?Bc
p:todo	>TEV
p:tot	QV=P
p:total	Gl.?
p:totale	ES>U
p:toujour	^fD7
p:toute	@K<i
p:transferencia	?a9Q
p:tu	a5a7
p:tácitamente	UC>V
p:término	X==W
p:ufficio	GBEb
p:uhr	D3Hi
p:un	G)4{
p:unbestimmte	P<M]
p:und	_P(M
p:under	KS=V
p:une	F;^T
p:unit	M@7e
p:uns	MF2a
p:up	X5^C
p:us	R68[
p:usted	<49~
p:uur	>R)l
p:uw	=BVX
p:v	=59r
p:va	Y:AS
p:valable	9GJj
p:van	GM8d
p:vanaf	;3Dp
p:vanzelf	aIFC
p:vast	a?X>
p:vencimiento	R><d
p:venerdì	a?EH
p:verlengd	WF?R
p:verlängert	gFJ;
p:vertrag	aODD
p:verzeker	S9Df
p:vez	K;9i
p:vigencia	GABb
p:vigente	dE;F
p:virement	N;M]
p:visit	RG:Z
p:visite	V>GW
p:vivienda	DFCe
p:vom	YaM@
p:von	YU_7
p:voor	Qd8G
p:vooraf	GCKb
p:voorwaarden	:<Pf
p:vor	;QK^
p:vorher	?:Bo
p:votre	XNa?
p:vous	;RPV
p:waarde	IA<j
p:want	CU?Y
p:was	R8<]
p:we	cPJD
p:week	IL1p
p:weer	9EAn
p:weg	]:CR
p:weiter	U1CX
p:weitere	a?CV
p:wenn	RY@J
p:werden	>W;T
p:werkdagen	C<=l
p:weten	>@Q[
p:what	Ed<D
p:when	?CR^
p:where	DIGc
p:which	_F>J
p:wieder	e6GG
p:wij	Ia3K
p:wil	BF9l
p:will	<8UY
p:wish	JJGa
p:with	+PQZ
p:within	8R;d
p:without	[@?T
p:won't	;CRZ
p:worden	ZZM@
p:wordt	bV0E
p:work	9:2|
p:woz	LDIa
p:writ	JJDb
p:write	4DIo
p:written	@JHc
p:wurde	OB>^
p:x	H:?i
p:y	OU?O
p:ya	=0?q
p:year	]?MJ
p:you	:QMa
p:your	I>YS
p:ze	9CCk
p:zelf	7R;d
p:zijn	2T6]
p:zit	RD?Y
p:zonder	^gE3
p:zu	Ld@F
p:zum	A2Nh
p:zur	aSED
p:¤	9dKH
p:º	aL;P
p:è	eF<F
p:échéance	^@1S
p:écrit	KGGa
p:été	aOW;
p:être	E>VY
p:über	CIfA
s:# #	2NDa
s:# :	NN;]
s:# a	8Qg>
s:# days	EFGe
s:# de	7[bB
s:# der	?a?N
s:# die	D=gB
s:# for	JFAb
s:# il	@RBU
s:# in	I>8n
s:# klachten	MCIa
s:# la	4VJa
s:# le	?aX>
s:# les	KaFB
s:# per	GB2s
s:# term	?[EM
s:# your	B5Oa
s:# {x}	<TFS
s:# ¤	>B:f
s:# à	EbCC
s:# ⏎	6a5Z
s:. #	WB4Z
s:. a	a[6H
s:. are	<XGV
s:. art	>7bI
s:. auf	JA?h
s:. cas	CDKc
s:. caso	T8;f
s:. chi	7F9o
s:. contract	7FWR
s:. contrato	;JaJ
s:. contratto	FIj8
s:. dat	IdA?
s:. de	1KO^
s:. die	5@aW
s:. el	^0>N
s:. en	EAFd
s:. est	:HO]
s:. garanzia	IJ>g
s:. i	@>aL
s:. il	A=aU
s:. in	AR<a
s:. is	?NJa
s:. je	Mc9G
s:. krijgt	:_EN
s:. kunt	;LJi
s:. la	BaAI
s:. law	@BEi
s:. le	6HCi
s:. lo	479y
s:. melden	EDKc
s:. no	WF@Q
s:. non	[aE;
s:. nouvell	IMBc
s:. per	gFF;
s:. reclami	L7Gm
s:. se	^94J
s:. sie	YX@F
s:. su	NG=b
s:. term	;HYL
s:. the	[>XC
s:. u	=b:R
s:. votre	B@k8
s:. vous	Lhf.
s:. we	GBAa
s:. wer	RA@[
s:. wij	GVb>
s:. will	><Gn
s:. you	GW?U
s:. {x}	;D<o
s:. ¤	Ig<?
s:. ⏎	VZ6G
s:: .	VD3[
s:: con	;>?n
s:: de	8C_P
s:: entro	?7YX
s:: sous	ICGb
s:: {x}	I99i
s:: ⏎	CX@[
s:; la	:JAk
s:? het	Z1>X
s:a #	Ab>G
s:a de	@;Ra
s:a del	;@?k
s:a indeterminato	;MGe
s:a of	H=^I
s:a period	=WHV
s:a prórroga	hKH9
s:a que	iNM7
s:al .	L?HZ
s:am .	aFZ<
s:an .	CFaG
s:and a	IcQ<
s:another .	aJLB
s:are for	LH>f
s:art #	C=WX
s:at time	dJK;
s:au .	<;:q
s:au de	:J5i
s:be for	AMHd
s:be in	E=Ik
s:bis .	IF>_
s:bis kündigungsfrist	aJ=G
s:bis ⏎	P?[F
s:by at	cMM=
s:chf #	GjC6
s:cliente en	KGFc
s:con antelación	oIB2
s:con de	;LGi
s:contract on	EMDc
s:contrat {x}	aGBB
s:contratto durata	@KGb
s:dan met	aKHB
s:dan u	?=XU
s:dans délai	=R>W
s:date ⏎	Fh9:
s:de #	@^ME
s:de .	?IO[
s:de al	E@Ig
s:de binnen	L=Ld
s:de con	E@TW
s:de el	O@XP
s:de en	aa;<
s:de is	<[@T
s:de part	aD:H
s:de se	D>VU
s:de van	@IdH
s:de wordt	;WaI
s:de y	.GXg
s:del .	BN;]
s:del al	]H;M
s:del en	>IGh
s:der und	eBI?
s:der wird	TbV:
s:des .	@JVW
s:des :	BFAf
s:di entro	HO@W
s:di in	dC>B
s:di non	BG:j
s:die beträgt	DEg>
s:die kann	8GKi
s:die von	9FDj
s:du .	B7@o
s:du :	7=Dg
s:du de	?CTZ
s:durata il	LMf;
s:een .	aXH=
s:een van	aB>L
s:eine von	UV^<
s:el .	%RXT
s:el con	V;[K
s:el de	>LMW
s:el del	dHO@
s:el no	bJJD
s:el podrá	>?Ij
s:el puede	eNN;
s:el que	;]XL
s:el se	@L[M
s:el y	BC>g
s:el ⏎	;4VY
s:en #	=YNI
s:en .	:F[O
s:en daarna	CL<d
s:en jusqu'au	CL?b
s:en plazo	8L3b
s:en {x}	7K@m
s:en ⏎	d<]:
s:ends {x}	aKAI
s:entro {x}	=ITV
s:er mit	aOO?
s:er sich	FLBa
s:est dans	L@Gc
s:est le	B?YO
s:est par	9KP^
s:est pour	LGk5
s:est à	L8>g
s:for .	;LGh
s:for further	RH7a
s:for period	ANBf
s:for to	?D;o
s:for unles	jLL6
s:fr #	=j9;
s:ha di	CLaF
s:hasta {x}	A;8o
s:het .	=^=J
s:het binnen	1JDd
s:ihr läuft	ELHa
s:il a	AB5n
s:il di	/=>l
s:il e	fGM?
s:il in	UK_>
s:il per	@CYQ
s:il può	=BDl
s:il si	ALAe
s:il va	@VHV
s:il è	7^WP
s:in .	aT=@
s:in :	CDi;
s:in di	PS@S
s:in e	QIa?
s:in last	ECHe
s:in momento	0HFo
s:in not	aOMB
s:in within	D>Mj
s:inachtnem een	aMJ@
s:innerhalb {x}	AiC;
s:is .	Ya/?
s:is for	?C^M
s:is than	KCJa
s:is {x}	@_7L
s:it be	CLaD
s:it for	GMBe
s:jederzeit einer	/HJq
s:jeweil {x}	hML6
s:jusqu'au .	>IRa
s:la .	bJ5H
s:la :	V>DR
s:la al	@HJc
s:la de	2=aR
s:la del	<5Yf
s:la des	9==m
s:la di	?aY>
s:la en	/]?b
s:la est	D=VT
s:la in	ACcF
s:la le	PbA?
s:la no	b7CC
s:la per	;CRV
s:la è	<D<k
s:las se	:VJZ
s:laufzeit {x}	aH<C
s:le .	F2VU
s:le avec	2FDo
s:le et	SK6[
s:le la	KaFC
s:le peut	6HHl
s:le que	?FbG
s:le si	DDFe
s:le un	?d;A
s:le {x}	DF9g
s:le ⏎	;QKZ
s:les de	J:Fi
s:lo con	KI<a
s:lo in	@HHe
s:los de	GA=j
s:los se	EBDg
s:m ⏎	:GTd
s:may this	>KKb
s:met van	bH:F
s:must it	gKH<
s:must us	EJLa
s:ne pas	?=WT
s:nicht .	ADDj
s:nicht einer	kMH6
s:niet .	;SFa
s:niet met	G9Jk
s:non disdetto	hOI<
s:not .	EIGb
s:not than	aDDF
s:of #	JV>S
s:of .	>>>r
s:on and	XH?X
s:op .	@>0l
s:op {x}	6=;v
s:op ⏎	b7UM
s:oponerse la	lML3
s:over factuur	M8Mh
s:par de	d@KF
s:par recommandée	cKE;
s:per .	7@/{
s:peut le	5IIk
s:please within	LfL;
s:poi avanti	aG>O
s:por con	cJD>
s:por más	gKJ8
s:préavi de	XG=N
s:que de	cLDB
s:que el	B>ZP
s:renew successive	AM@f
s:renew you	mMI4
s:runs {x}	JI>b
s:salvo de	aMM@
s:sans de	HG>i
s:sauf donné	cKF?
s:se a	Z^Z8
s:se en	4*:~
s:se par	cD<G
s:se por	=AeR
s:se prorrogado	EMBd
s:se tous	L@Eg
s:sera pour	AJ?f
s:si di	RL<Y
s:si entro	H:Gi
s:si per	@MaE
s:sich {x}	eIL<
s:sofern nicht	bLI@
s:su .	Y:=a
s:su es	Q[W<
s:successive of	;K8n
s:sur compte	A;@i
s:t {x}	8E=k
s:te .	VR9R
s:termina {x}	BH>d
s:thank for	LL@b
s:that you	<[LT
s:the for	>K@k
s:the has	jGS7
s:the is	G@O]
s:the may	9GHj
s:the period	K@VQ
s:to about	>LKd
s:to and	?aBF
s:to for	4G:v
s:tot .	DJDa
s:tot met	=KAh
s:total #	?d'K
s:total ¤	JbE@
s:u .	=DAj
s:u binnen	HADc
s:u de	7JGh
s:u niet	V<?W
s:um {x}	cOO>
s:un de	^MR?
s:un di	ZP<I
s:un se	:>Ik
s:una de	]?b:
s:und sich	aH:R
s:unles give	jMN6
s:unles party	bML>
s:uns .	DGJb
s:unter einer	bKL>
s:until .	:LIg
s:up {x}	@Hd@
s:uw .	aU8J
s:uw is	IF6k
s:valid {x}	6LEj
s:van .	EDCf
s:vanno entro	J?Lc
s:vous de	Cba9
s:vous la	3HHl
s:we'll you	CKCe
s:wenn nicht	Y]I=
s:wij u	EfD@
s:will you	BFGh
s:wordt voor	VKk2
s:write you	9XFV
s:y de	?[ZB
s:y el	<aWA
s:y prorroga	aMBF
s:year {x}	DJBf
s:year ⏎	@KBc
s:you a	F@Bi
s:your .	D=Bl
s:your for	KJ4o
s:your is	?;aJ
s:your runs	DMCf
s:zonder kosten	LbM>
s:zu .	*,6~
s:zum und	dGF?
s:{x} #	Dda>
s:{x} .	^??T
s:{x} :	Z@:Z
s:{x} a	]BY>
s:{x} aprè	FI?c
s:{x} aviso	kHG5
s:{x} daarna	=C=h
s:{x} danach	8?YS
s:{x} de	<@aX
s:{x} durata	BFc<
s:{x} en	??1t
s:{x} ende	BK>h
s:{x} er	aKBI
s:{x} het	:ETZ
s:{x} il	+SCo
s:{x} in	=I<h
s:{x} is	OG9b
s:{x} kündigungsfrist	eE?;
s:{x} la	7PX[
s:{x} le	>[@]
s:{x} les	H@Ah
s:{x} opzeggen	lII2
s:{x} que	UG:Y
s:{x} renew	ZJ<S
s:{x} roll	TJ6^
s:{x} se	ME5^
s:{x} si	^<<K
s:{x} the	X>+a
s:{x} then	CNIa
s:{x} u	I2S^
s:{x} una	DJg:
s:{x} uw	LY>O
s:{x} vous	8E6p
s:{x} we	=EJc
s:{x} wordt	_J;K
s:{x} you	FHCa
s:{x} {x}	a1"d
s:{x} à	CIAe
s:¤ .	>RaH
s:¤ for	DEBg
s:¤ if	JbEB
s:¤ is	JaJA
s:¤ per	@?7k
s:¤ ⏎	<cCD
s:à de	[a;>
s:à le	CLCb
s:à moment	,BBs
s:à pendant	C>@g
s:è da	8F9n
s:è per	:JOc
s:échéance {x}	FJEa
s:être dans	M>Nc
s:⏎ #	=a?H
s:⏎ .	2Tf@
s:⏎ are	KBDe
s:⏎ de	d_2<
s:⏎ der	>6Zj
s:⏎ di	aZD=
s:⏎ en	E@@g
s:⏎ il	]9HJ
s:⏎ in	?EZS
s:⏎ innerhalb	LBJa
s:⏎ invitiamo	NfK9
s:⏎ is	GV?P
s:⏎ kunt	AFFa
s:⏎ la	]B6P
s:⏎ must	Z_H=
s:⏎ no	>YCP
s:⏎ obra	ICBa
s:⏎ per	?COX
s:⏎ que	WK8X
s:⏎ term	EJg7
s:⏎ the	AFOa
s:⏎ u	J?Ce
s:⏎ you	FW9W
s:⏎ {x}	8VIR
s:⏎ ¤	IfF;
s:⏎ à	c_97
t:# # #	R5ZU
t:# # ⏎	>b6N
t:# % ⏎	H>Bb
t:# . de	EVb=
t:# . le	D;U[
t:# . ⏎	@CQ]
t:# durata .	LMf;
t:# eur ⏎	<eQC
t:# euro .	P[];
t:# ¤ .	UP=T
t:# ¤ ⏎	?_.S
t:. # :	BSc?
t:. # die	CJbA
t:. # il	F?Gd
t:. # ⏎	@gB:
t:. der vertrag	^HS@
t:. el contrato	;JaJ
t:. en cas	CDKc
t:. il contratto	FIj8
t:. il se	cMFA
t:. in caso	IEDd
t:. sans nouvell	IMBc
t:. si el	PD@Z
t:. we will	F=Lg
t:. you must	aNIA
t:. ⏎ #	V/&f
t:. ⏎ art	>7bI
t:. ⏎ i	BCBk
t:. ⏎ il	?:Ph
t:. ⏎ la	6aIH
t:. ⏎ le	2VLa
t:. ⏎ se	Q98V
t:. ⏎ si	ABEj
t:. ⏎ the	^?[?
t:. ⏎ votre	DAc@
t:. ⏎ vous	Dak,
t:. ⏎ we	CKHa
t:: {x} .	LG>_
t:: ¤ #	^<CX
t:? laat het	U=HV
t:a la prórroga	hKH9
t:a meno que	iNM7
t:a tempo indeterminato	;MGe
t:a term of	HId=
t:and renew for	XJ>T
t:art . #	C=WX
t:at a time	hKK6
t:bis {x} .	IF>_
t:bis {x} kündigungsfrist	aJ=G
t:bis {x} ⏎	P?[F
t:chf # #	GjC6
t:con preavviso di	JH;^
t:con una antelación	oIB2
t:con {x} de	DMIa
t:contract ends on	EMDc
t:dans un délai	?O@X
t:de las part	aKEC
t:de votre part	TE?Y
t:del {x} al	]H;M
t:durata . il	LMf;
t:een termijn van	h@;G
t:el plazo de	DS<V
t:el {x} .	)0ZZ
t:el {x} y	KD?_
t:el {x} ⏎	;4VY
t:en cas de	<7Cq
t:en cour jusqu'au	CN@a
t:en el plazo	DS<V
t:en met {x}	7K@m
t:en un plazo	=6>r
t:ends on {x}	aKAI
t:entro il {x}	=ITV
t:for a further	RH7a
t:for successive period	ANBf
t:for up to	KFDe
t:for {x} .	@NMa
t:for {x} unles	jLL6
t:fr . #	=j9;
t:ha durata di	CLaF
t:hasta el {x}	1=;p
t:il {x} e	fGM?
t:in caso di	B?Bf
t:in qualsiasi momento	9JIg
t:in the last	FGLa
t:in writ not	aOMB
t:in writ within	D>Mj
t:inachtnem van een	aMJ@
t:innerhalb von {x}	AiC;
t:is more than	KCJa
t:is renew for	CLDe
t:jederzeit mit einer	/HJq
t:jeweil um {x}	hML6
t:jusqu'au {x} .	>IRa
t:laufzeit bis {x}	aH<C
t:le contrat est	VL[@
t:le délai de	VK;S
t:le préavi est	XG=N
t:le {x} .	G6[N
t:le {x} et	SK6[
t:le {x} pour	FJd<
t:met inachtnem van	bH:F
t:nicht mit einer	kMJ6
t:niet eens met	I=Lg
t:not less than	hKJ:
t:of ¤ #	JV>S
t:on {x} and	YH?W
t:op {x} .	@?3j
t:oponerse a la	lML3
t:par lettre recommandée	cKE;
t:please pay within	MaL?
t:poi va avanti	aG>O
t:por {x} más	gKJ8
t:préavi est de	XG=N
t:renew for successive	AM@f
t:runs to {x}	?MJc
t:sans nouvell de	IMBc
t:se prorroga por	YJ<S
t:si rinnova di	VM?S
t:sich um {x}	eIL<
t:successive period of	@L=h
t:sur votre compte	A;@i
t:t m {x}	8E=k
t:termina el {x}	CHAb
t:thank you for	LL@b
t:to you about	>MLc
t:tot en met	=KAh
t:tot {x} .	DJDa
t:total ¤ #	?]'S
t:um jeweil {x}	cOO>
t:un délai de	[T@I
t:un plazo de	LR4X
t:unles either party	bML>
t:unles you give	jMN6
t:unter einhaltung einer	cLL=
t:until {x} .	:LIg
t:up on {x}	DLd=
t:valid until {x}	>NFe
t:van ¤ #	JU6[
t:wenn er nicht	Z?JQ
t:write to you	9XFV
t:y se prorroga	aMBF
t:year . ⏎	@KBc
t:your membership runs	FMDc
t:{x} . #	5>Xa
t:{x} . daarna	LG@Z
t:{x} . der	CNFa
t:{x} . en	DGMa
t:{x} . il	:FGg
t:{x} . la	4F]V
t:{x} . les	IBCf
t:{x} . si	H>Ea
t:{x} . then	CNIa
t:{x} . ⏎	O>OW
t:{x} al {x}	[H:P
t:{x} and is	RJ=a
t:{x} and renew	[J>Q
t:{x} en wordt	[L;N
t:{x} y se	aJ@J
t:{x} {x} #	>X@a
t:{x} ⏎ kündigungsfrist	eF?<
t:¤ # .	OLaC
t:¤ # for	DEBg
t:¤ # if	JbEB
t:¤ # is	JaJA
t:¤ # per	@?7k
t:¤ # {x}	B7Md
t:¤ # ⏎	=[AM
t:¤ . ⏎	I_R@
t:à défaut de	UeM7
t:à tout moment	,BBs
t:⏎ art .	8MYO
t:⏎ la invitiamo	NfK9
t:⏎ zahlbar innerhalb	LBJa
t:⏎ ¤ #	HU:S
unit:day	Kv"U
unit:month	X"gS
unit:week	k2.X
unit:year	"(c~
w:!	D%,|
w:#	;OTW
w:%	7>@m
w:.	GBJf
w:;	?ET[
w:aan	<WFW
w:aangegaan	GLi7
w:aangetekend	i6=M
w:aangetekende	XH?O
w:ab	=e4L
w:ablauf	]8EQ
w:abo	V@UJ
w:abonnement	<>[L
w:abono	DCLc
w:about	D0?q
w:abzug	MeF<
w:acuerdo	W?CZ
w:afbetalingsplan	@DBi
w:after	?R1f
w:agence	J:<g
w:agreement	LKf=
w:ahead	a=:H
w:ahí	?CYU
w:al	NT<V
w:algemene	F;aR
w:alguna	_@@L
w:all	;7]N
w:alle	P8/m
w:alleen	hJ<A
w:allow	6Y:S
w:almeno	S@BW
w:alor	81_L
w:als	a)<a
w:also	<GTZ
w:altrimenti	1aDS
w:altro	]KU@
w:am	?KaL
w:amount	LdK<
w:anche	YA.[
w:ancora	OD;a
w:ander	P;NV
w:anno	mMW/
w:annuo	II5k
w:année	WU_8
w:another	MG0d
w:answer	IAJa
w:ante	T"&d
w:antelación	Y@NL
w:anticipación	O@CX
w:anualidad	kMD6
w:any	MC<a
w:app	aEX>
w:appeal	MAKb
w:apply	=FEh
w:aprè	1T"j
w:are	OX'W
w:arrendamiento	[Ja;
w:arrendatario	[@@M
w:arriva	E?L_
w:arrive	AJf;
w:article	;NIc
w:as	[E7S
w:ascensor	IC?f
w:assureur	KKCb
w:así	U;0a
w:attention	Z:VF
w:attiron	a<WC
w:auch	HeT:
w:auf	ZUV>
w:aufhören	aKHC
w:auszug	V@LS
w:auto	B>S[
w:automatisch	NK:b
w:automática	GGAa
w:aux	C:0s
w:avant	V-9a
w:avanti	dFS@
w:avez	8MYN
w:avis	_%DS
w:avisa	AJIa
w:aviso	g.1H
w:avviso	6BFm
w:año	[=XF
w:b	bILF
w:back	778y
w:bailleur	<HDh
w:baja	[PS>
w:banco	5Q2f
w:bank	@?Bm
w:basta	N^l-
w:bastano	aE>E
w:because	YGa?
w:bedrag	CV7T
w:been	JA,q
w:before	N@=^
w:begleichen	KiL7
w:behouden	WL?U
w:bei	P9,f
w:beiliegendem	NbM>
w:beim	E@RZ
w:bent	7=Nf
w:bericht	7G>l
w:berth	TKa@
w:bescheid	aJLE
w:beschwerden	I<Mg
w:betaal	NfN:
w:betaalt	@iIC
w:betrag	<fEA
w:beträgt	BDeA
w:bewaar	=C8q
w:bezorgd	MgN9
w:bezwaar	L2Lo
w:bij	NL@X
w:bijna	?Ee>
w:bill	CaBI
w:binnen	1_.W
w:bisogno	FGe?
w:bitte	GI9^
w:bleibt	C@6m
w:blijft	9<4u
w:blijven	B?;o
w:bond	B8aE
w:box	[[R>
w:brauchen	dA@@
w:brief	p[K.
w:but	>Y=V
w:cada	C=Ja
w:calendario	]a@:
w:call	N?Ba
w:can	V=PN
w:canone	L;2m
w:car	^B<K
w:card	DIaD
w:carencia	CC3n
w:carry	>GVZ
w:carta	iD?>
w:carte	9G2g
w:cas	@,Fm
w:casa	6:8t
w:caso	O*1i
w:ce	Mj-H
w:celle	REd<
w:certificada	g<G<
w:certificat	GG=i
w:certificato	HG4o
w:cessazione	I<M_
w:change	FDEd
w:changer	WF?Z
w:chaque	aQO@
w:charg	CB=k
w:charge	P?ZM
w:check	CB@m
w:chi	]Q@H
w:chiedere	H:Ck
w:chiusura	LBDf
w:ci	QaL?
w:cierre	eC@@
w:cirugía	GD8i
w:claim	B=:s
w:client	S>,g
w:cliente	3:Io
w:clos	?J[N
w:close	aAGI
w:cobertura	9U6]
w:code	9PEc
w:come	C4bL
w:complaint	J?Jf
w:completion	RlI4
w:compte	aQ;I
w:compter	<NJY
w:comptez	E=Ak
w:comunica	]Ga9
w:conclu	JIf?
w:condition	aYS;
w:congé	i?K<
w:conservé	??=k
w:consommation	:JGh
w:contester	J8Ck
w:continu	aHc6
w:conto	W?8]
w:contract	ZLd6
w:contrario	]T<J
w:contrato	E6ZT
w:contratto	LLe>
w:copertura	X?=W
w:correo	UBg4
w:corte	H4Il
w:costo	G<:k
w:così	LL?^
w:cover	<=Q^
w:cualquier	4YBa
w:cuando	BDCd
w:cuenta	HK:]
w:cumple	OGa@
w:cuota	>1=v
w:customer	RD<]
w:d	JO5]
w:d'année	ZM_;
w:d'avance	cBZ9
w:da	2_GZ
w:dabei	9IWQ
w:dag	aQU<
w:dal	3OK_
w:dalla	B]:P
w:damage	KBKb
w:damit	F2Za
w:dan	F8Na
w:danach	9QZQ
w:data	PZa6
w:daten	D=Hh
w:dato	F;Cl
w:davon	PK@Z
w:day	OD=_
w:debe	eV]0
w:deberá	H:@e
w:della	Ma<P
w:delle	O:@_
w:demande	PB4]
w:demeure	JlB:
w:den	jR=@
w:dentro	Da@L
w:denuncia	KL<Z
w:deposit	E>He
w:deposito	HF?d
w:depui	A61w
w:depósito	YaL=
w:derecho	:X>U
w:derzeit	?DaF
w:des	KJ1b
w:descuento	A^8P
w:desde	9]JL
w:desistir	HLCa
w:despué	2/Eq
w:deuda	J??f
w:deux	Q57k
w:devuelve	K<Ki
w:deze	:tR/
w:dice	[E2W
w:die	J0Ig
w:diefstal	A;Dk
w:dies	9XEQ
w:diritto	K58h
w:disdetta	aHR=
w:dispone	Ej>9
w:dispose	H;Fh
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
w:door	S8VN
w:dopo	@&Qd
w:dos	D;=o
w:dossier	EFIc
w:droit	=M_J
w:due	SK,]
w:dura	H;bC
w:duración	C@q7
w:durante	<=3w
w:durata	:7o8
w:durch	9HBh
w:durée	F7q7
w:dus	678v
w:duurt	EAi9
w:dès	QaEA
w:défaut	Gc?C
w:délai	TO'X
w:dénonciation	U@LQ
w:départ	;>El
w:dépôt	HfI<
w:día	?S8_
w:dürfen	D?Kg
w:each	@ROU
w:een	Y6TP
w:eerder	?>Qa
w:eerste	F=]I
w:effect	LIaC
w:eigen	9HWV
w:ein	6MEg
w:einde	ZB:Q
w:eine	IcQB
w:einer	P<?]
w:einhaltung	eFG=
w:einmal	AFaC
w:eintrag	JCHd
w:einwendungen	L9Mh
w:either	dJBB
w:elk	>HSX
w:elke	V96_
w:elle	d5Z=
w:email	UH<Q
w:empty	9HIk
w:end	K;M[
w:ende	cELA
w:endet	MIe:
w:ending	BDp2
w:ends	IG;a
w:enough	eLL=
w:ensuite	V>;a
w:enter	=MLd
w:entonc	R?ZK
w:entrega	JAHg
w:entro	+a5V
w:equipo	E:S_
w:er	X:UL
w:era	78aT
w:erhalt	AcIB
w:erhalten	FdI?
w:es	[N];
w:esa	GIg:
w:escrito	cCK@
w:ese	aESC
w:essere	:;Qc
w:est	U=SN
w:esta	7_KG
w:este	NR:W
w:está	8D]P
w:etwa	>IEi
w:eur	Cd=F
w:euro	>TcB
w:every	<B4s
w:expir	GHaK
w:expiration	BIDb
w:expiry	SK?V
w:extend	aG:I
w:factura	4aGG
w:facture	?n>5
w:facturé	J3Dg
w:fait	WAa=
w:fall	i0K=
w:familia	=BNa
w:fare	<]@K
w:fattura	>fA=
w:faut	k>4=
w:faute	SI]@
w:fecha	X3QP
w:fermo	E@=l
w:fijo	;>aP
w:file	CLJa
w:fin	f6LB
w:final	BKLa
w:fine	q?>3
w:finisce	S?Bc
w:fino	GT<[
w:first	N?NW
w:fix	LDLa
w:fixed	@;cC
w:follow	L=B^
w:for	O:NZ
w:form	H<Jh
w:forma	WbB@
w:formule	@Hl5
w:fr	?g7?
w:frai	:_DQ
w:free	@GBf
w:frist	_C9M
w:from	ZQ5O
w:further	SbO=
w:fällig	GfR9
w:für	V5PS
w:gaat	>BYP
w:garantie	A9.}
w:garantía	M;6n
w:geben	NE=^
w:geef	;AIi
w:geen	H9<h
w:gegen	F-Hw
w:geht	iFB<
w:geld	@<Hl
w:geschlossen	KGi5
w:get	97;v
w:gilt	X3b>
w:give	Y7<S
w:given	_@U>
w:gli	MZ9N
w:go	<GBh
w:goed	B96o
w:graag	PT;R
w:grati	=>6q
w:gratuitement	BB:o
w:ha	:/^W
w:haben	K0Gh
w:hace	5V:W
w:had	P5RU
w:haga	B@Cd
w:hai	:Z]B
w:half	HDCa
w:has	R5KZ
w:hasta	9IWU
w:hat	K0ZW
w:have	T?/c
w:hay	n>4:
w:hear	^C?G
w:hebben	J6YY
w:hebt	7gY;
w:held	LJBb
w:herinner	CeI@
w:hiermit	Ch[2
w:hinweise	C7Bp
w:hoeft	E;ZZ
w:home	=D>n
w:house	ZE@P
w:hoy	L:<l
w:huur	??Ld
w:huurder	H><h
w:hábil	-UPW
w:höchsten	<@@o
w:i	OS@S
w:ich	gEH<
w:igual	[Ia7
w:ihn	]E@H
w:ihnen	*Q0j
w:ihr	Z;[D
w:ihre	:ECh
w:ihrem	>JFf
w:ik	Q;ZK
w:ils	LcL;
w:im	RR@P
w:immer	<ER_
w:inachtnem	cI:C
w:informe	BIFc
w:initial	MHe;
w:innerhalb	@aNH
w:innert	Cf>?
w:internet	CaY9
w:into	V:[L
w:invece	hD<B
w:inviata	E9<j
w:invitiamo	NfK9
w:invoice	BZ=M
w:iscritto	fGC<
w:issu	Kca4
w:issue	GX^>
w:it's	c9NC
w:its	LU?V
w:iva	O@8e
w:ja	ICBb
w:je	aVCC
w:jederzeit	4FBo
w:jetzt	;A5q
w:jour	HW>R
w:jusqu'au	O8TR
w:jusqu'à	?DLd
w:just	7IXX
w:kalenderjahr	MCBa
w:kan	N=8a
w:kann	L^?L
w:keep	XC_>
w:keine	7F>n
w:kept	IJ?e
w:klachten	I,Eu
w:km	LBAb
w:kommen	^_H:
w:komt	M@;d
w:kostenlo	HEIc
w:krijgt	.Z1^
w:kun	Y:3a
w:kunnen	EIEa
w:kunt	6>Bp
w:kwijtscheld	M<Kf
w:können	Q2?a
w:kündbar	QG@S
w:kündigen	Z?CK
w:kündigungsfrist	c?5E
w:l	23?v
w:l'abbonamento	9A[M
w:l'abonnement	E<Ja
w:l'anno	XA=X
w:l'app	MD9e
w:l'avance	e<KA
w:l'envoi	=b?D
w:laat	a8>P
w:landlord	9VI^
w:lang	:,^P
w:langer	8=<n
w:las	EJ"m
w:lassen	@AGi
w:last	97WX
w:late	CS;X
w:laten	?D>i
w:later	4@?t
w:laufzeit	Q3d?
w:laut	RB@Y
w:lavorativi	P.@j
w:law	?OZP
w:lease	VHc:
w:least	VS5P
w:leest	9Gp/
w:left	@;<p
w:lei	7Y5Z
w:les	8Q2h
w:let	_;VC
w:letter	EX?P
w:lettre	aEKA
w:letzten	9<;p
w:ley	Ha:L
w:licence	MJaB
w:lift	JHCd
w:ligne	<ENf
w:like	H@aG
w:limite	82Av
w:livraison	V2Jg
w:llegado	aKIB
w:lo	WI/X
w:locataire	_?AK
w:location	<CaQ
w:loi	?ODZ
w:long	aK?H
w:look	FD9n
w:loopt	[;TJ
w:looptijd	YFm.
w:lopende	]HU@
w:los	/Y"d
w:luego	D??e
w:länger	Q@BY
w:läuft	S>YH
w:m	@L[M
w:ma	PW:M
w:maand	MI?_
w:maar	eAZ8
w:mail	mO>8
w:make	@84r
w:mal	O=I[
w:mancanza	C[1X
w:massimo	A7?o
w:matter	BKCe
w:may	1?@{
w:me	lY?4
w:medico	DA1t
w:meer	U3>i
w:meet	=GAk
w:mehr	];RG
w:meld	>?<k
w:melden	='Ey
w:member	ZE=P
w:meno	a@=K
w:merci	a^<7
w:mes	7BFo
w:mese	@C9j
w:met	U0OU
w:metton	LmL2
w:mi	e:R:
w:miete	ZH?N
w:mijn	YD_:
w:mindesten	G>Be
w:mindestlaufzeit	NFj4
w:minimum	7;aT
w:minsten	Z<7R
w:mismo	K7UV
w:moet	W>>_
w:mogen	=?Bm
w:moin	Y4BW
w:mois	ZU^6
w:moment	-B4z
w:momento	/GCr
w:month	O=>]
w:mora	<25r
w:more	_:8Q
w:move	A=Eg
w:muss	a7<Q
w:más	9H4m
w:máximo	=A:m
w:médiateur	JBHb
w:médiation	LHFa
w:médical	FI?f
w:mínimo	S>aE
w:möglich	GCEa
w:n	SfN6
w:n'a	F>VV
w:na	5S>^
w:nach	.b*X
w:nada	L[Z?
w:nadat	GcIA
w:natural	Pe1B
w:ne	J.8l
w:need	ZA8O
w:nel	;]6P
w:net	?q14
w:netto	>a7F
w:neue	<ECk
w:new	,:aU
w:next	CA:g
w:ni	;]:O
w:nicht	cHIE
w:niente	=C>i
w:nieuwe	TH<W
w:no	]>QJ
w:noch	90Hp
w:nog	.a*a
w:noi	J?=b
w:noleggio	U?XI
w:norma	H@<m
w:nosotro	5>Gl
w:not	]a;C
w:noth	QE3^
w:notice	XG7V
w:notifica	AaBD
w:notificación	MQ?T
w:notification	L;Je
w:notre	;W;X
w:nouveau	9G;n
w:nouvell	FK@g
w:nuestra	SW=M
w:nuestro	KbJB
w:nuevo	[04b
w:number	UF@W
w:numéro	I@[P
w:nuove	8LDh
w:nuovo	=D>k
w:nächste	dWC>
w:o	WV:P
w:obra	@;5o
w:oder	]7<b
w:off	9-Zc
w:offert	C<SU
w:office	e<HA
w:oggetto	>8iB
w:ogni	G:.v
w:ohne	VcJ<
w:old	EG;l
w:oltre	:b7K
w:om	4V:X
w:ombudsman	IGJc
w:on	K4XV
w:once	@MA^
w:online	4BCo
w:only	?A]I
w:ons	Z,NQ
w:onze	T@PO
w:ook	C:4n
w:op	NBeA
w:open	AB;k
w:opgezegd	>H<g
w:opnieuw	?C7q
w:opzeg	dLA?
w:opzegg	_J>J
w:opzeggen	k>:=
w:opzegtermijn	M3>a
w:or	cVI>
w:other	aB<F
w:otro	[5RJ
w:ou	Dk,G
w:oud	JJ8i
w:our	2SNa
w:out	H7Ga
w:ouvrabl	A<Bi
w:ouvré	G29o
w:over	OS9W
w:overeenkomst	FGe@
w:overmaken	MaN?
w:p	@GS]
w:paga	_0?X
w:pagamento	6c;H
w:pagar	Hm;6
w:pagare	IaCC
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
w:partire	HAEb
w:parviendra	D?Ih
w:pas	I-Cf
w:pasado	B=R[
w:pass	K=Fh
w:passé	Cd:L
w:payable	GwD(
w:payment	AW;S
w:pendant	<5Dm
w:per	a*HU
w:periode	^H?N
w:periodo	]@UE
w:permanencia	1@fK
w:pero	>:Ka
w:person	<F=n
w:petit	JE7g
w:peut	9/9|
w:piano	<?;l
w:più	>^BR
w:plan	QT;U
w:plazo	FLn9
w:please	Np=8
w:plus	E>@g
w:podrá	I4@g
w:poli	Y>XI
w:por	i;U<
w:porque	_bX4
w:possibile	CLIa
w:possible	;FAl
w:possono	=AGe
w:posto	P_5F
w:potenza	LBHe
w:pratica	JCIb
w:preaviso	f;6D
w:preavviso	a=AE
w:premie	D69n
w:premium	:BOa
w:première	FDFa
w:prend	HBHe
w:presentar	F:@m
w:presente	3q2<
w:previo	a<?H
w:prezzo	8EKc
w:price	9ILa
w:prij	aJBE
w:prima	V:?U
w:primero	C>;m
w:primo	[8;Z
w:prior	]I>O
w:prix	@EPZ
w:prorogato	TI7^
w:prorrogado	XJa=
w:prossima	bEBB
w:provider	DIFd
w:provision	?QHW
w:prueba	G?SX
w:préavi	n..C
w:présent	F?N_
w:présente	KmK2
w:prévenir	5FCn
w:próximo	Sda4
w:ps	@Di;
w:pued	5A@p
w:puede	7H7m
w:puis	?TSN
w:put	?X9S
w:può	2L>i
w:période	:>]U
w:qr	LjL6
w:qualsiasi	9JIg
w:quando	3X:a
w:que	K8N]
w:queda	H-ZR
w:question	f9@>
w:qui	fZP4
w:quien	aGDC
w:quindi	:X5V
w:quota	Wa>G
w:qué	>EST
w:raccomandata	ZWL@
w:rappel	8T@W
w:rata	@BDg
w:rate	V7XJ
w:rather	eMH<
w:reach	NO?W
w:read	BGEa
w:recedere	ABBd
w:recepción	KdCA
w:rechnung	8iB>
w:rechnungsdatum	KlF4
w:rechtzeitig	:GEi
w:recibo	:b3M
w:reclami	I?Fa
w:recommandé	gNE<
w:recommandée	kFO1
w:reconduction	N>PT
w:reconduite	XGa9
w:record	PJ<a
w:recour	=8Ck
w:reken	aaU6
w:rekenen	?XKN
w:remain	WJ?T
w:remboursement	K;Ig
w:remplacé	HB9n
w:rendez	??Ih
w:rendu	>:Fj
w:renewal	5N=n
w:renouvelle	fK_1
w:renouvelé	UJ8V
w:renovación	R@@U
w:rent	?O:f
w:rental	IBAa
w:renueva	eGW;
w:repart	aIPD
w:report	B9Hl
w:reposición	N3Ec
w:rest	58VY
w:resta	?D:p
w:reste	E<Cj
w:return	M3Ak
w:richiesta	>8Cm
w:ricorso	H1Bp
w:rien	85Bm
w:right	@a=E
w:rinnovo	L@aL
w:rinuncia	iLF9
w:ritardo	K=Dj
w:ritiro	a6BO
w:ruht	IDLb
w:rule	OD@[
w:runs	^EW>
w:règlement	VYW<
w:réception	OU8T
w:réclamation	G;Dk
w:régler	BcC@
w:réponse	ICDd
w:résiliation	m??7
w:s	f6Z<
w:sa	QM@T
w:sagt	eLJ<
w:saisir	KC>g
w:same	cF2M
w:sans	3IFg
w:sauf	b<ND
w:save	HJDa
w:scade	RDh6
w:scadenza	V5RO
w:schade	F=Di
w:schreiben	HfC?
w:schriftelijk	s2>9
w:schriftlich	]@TD
w:scritta	IaV>
w:se	X<VJ
w:sein	ZA;T
w:seit	B>@n
w:send	GU?T
w:sera	KF'k
w:service	NA<a
w:servicio	TN9S
w:shall	KH@]
w:sich	S3RW
w:sie	XH8V
w:siempre	=;Bl
w:siguient	:[<M
w:siguiente	Q?<a
w:since	D<;n
w:sind	<FUZ
w:siniestro	C8:l
w:six	UL]@
w:so	Z6FS
w:socio	bHV<
w:soin	K9Hh
w:soit	VaT7
w:sola	?WHP
w:solito	H;;l
w:solo	_:RD
w:somme	A_W@
w:son	]+:V
w:sono	5P_F
w:sonst	aV;E
w:sont	<Z8T
w:sous	MR8W
w:souscrit	JMaA
w:später	@IEd
w:staat	XB:a
w:stand	E=?j
w:standard	cGI?
w:statt	D3TZ
w:stesse	aMEC
w:still	HD=j
w:stillschweigend	aK>J
w:stilzwijgend	aFQD
w:stoppen	aBX;
w:stuurt	c<CE
w:su	K@VT
w:sua	aB_>
w:subject	D?7k
w:suffit	aGIB
w:sul	hB2J
w:suo	TB6e
w:superada	HG8h
w:sur	OC5c
w:sus	KD?]
w:suspenso	E@Hh
w:tag	DKEb
w:take	<*Nx
w:tard	MU.X
w:tardar	GC>b
w:tarif	SA:a
w:tarjeta	LGaA
w:tauschen	IEJc
w:tegen	[>3U
w:tegenbericht	ZJ?P
w:telken	[@KL
w:tell	J6@f
w:tempo	5VL[
w:ten	HO9]
w:tenemo	AIDe
w:tenzij	a=>K
w:term	JGp4
w:terme	aA[?
w:termijn	e>PC
w:termina	<9TW
w:terminate	<JKc
w:terug	F:Bk
w:tevoren	X82R
w:textform	]C9R
w:than	F=7m
w:thank	KI?f
w:the	K<Qa
w:them	GCHd
w:there	Ua;I
w:there's	BMFd
w:they	a:2I
w:this	7[OR
w:ti	>F=k
w:tien	A?ZL
w:tiene	3FO_
w:time	KZ3R
w:toch	M<Ad
w:told	;B?j
w:tomador	UH;R
w:ton	XCc9
w:tous	K?Dh
w:tout	=26w
w:toute	Y8WG
w:transcurrido	Ka;M
w:tras	[:BT
w:trascorsi	D3@q
w:treinta	Z?AP
w:tribunal	HO=]
w:tu	R7_F
w:tutto	V4MV
w:término	_Ba<
w:u	=ZWI
w:uit	=>Ma
w:uiterlijk	TH?V
w:un	bU?B
w:una	G;M_
w:und	[B^?
w:under	;DXU
w:unles	rIE4
w:unpaid	Ia=L
w:uns	i.IE
w:unter	g>E>
w:us	U9:a
w:use	CIGf
w:uso	IBf>
w:usted	DGDa
w:uw	N.N_
w:va	a:>V
w:vale	;RZI
w:van	aQKA
w:vanaf	LQ2[
w:vanno	S=>c
w:vanzelf	=?k8
w:vast	@=aG
w:vencimiento	ae,>
w:vengono	GABg
w:verhuurder	5HCk
w:verlengd	bCQ>
w:verlengen	<IVU
w:verlängerung	?B6k
w:versement	@_CF
w:verser	HvD*
w:versé	C8Fi
w:vertragsende	QB@a
w:verzug	@YJO
w:vi	XT]:
w:viene	X:8a
w:vigencia	QAi7
w:vigente	:CWV
w:vigueur	II@b
w:vincolo	>EZL
w:visit	<FFi
w:vol	Y8TS
w:voldoen	OkN5
w:volta	=G8q
w:vom	F+Qg
w:voor	R0aL
w:vooraf	JR9[
w:voorhand	gA:A
w:voortgezet	SH3_
w:vorher	O1DZ
w:vos	O0Af
w:votre	a.cA
w:vraagt	>6Eq
w:vuole	gBP8
w:vóór	QJ8_
w:wait	YH:U
w:want	iE<;
w:warn	PD@Z
w:warranty	KCAe
w:was	75Q]
w:we	T76a
w:we'll	2UaL
w:weer	L;Ca
w:weiter	F@Ia
w:weitere	KH@a
w:wenn	YO:Q
w:wer	P<8Y
w:werden	9O=d
w:weten	Q69Y
w:where	MJ?a
w:which	E;Oa
w:who	d[;=
w:wie	SL,Y
w:wij	:PHa
w:will	>NIa
w:winter	ZIf7
w:wir	?^9Y
w:with	@GNa
w:within	:U=[
w:without	BW<X
w:wollen	fII:
w:worden	M.4m
w:would	NI>Y
w:writ	a;LE
w:written	eC<E
w:wurde	MBaC
w:während	JCHd
w:x	>I1g
w:y	K@]N
w:ya	N6LZ
w:year	s@K2
w:you	A<U_
w:you're	MAaD
w:your	M>aH
w:zahlung	@WHO
w:zeggen	SW5O
w:zeit	XZ:D
w:zelf	F>Hb
w:zich	M<;d
w:zij	TJ9W
w:zijn	U^5H
w:zit	SBb>
w:zonder	LE9b
w:zu	.^3Z
w:zugang	=g>>
w:zum	pK7;
w:zur	8D?i
w:{x}	Q:jC
w:¤	0TNZ
w:à	Z];H
w:ça	MW?Z
w:è	G:Ib
w:écrit	R8TP
w:été	22]Z
w:être	G/Au
w:überweisen	<cJB`,
};
